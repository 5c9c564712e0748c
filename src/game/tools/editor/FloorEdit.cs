namespace LanternsBelow;

/// <summary>Changes the outline of a floor, given by its corners. Each method returns the new corners, or null if they would make no valid floor.</summary>
public static class FloorEdit
{
    /// <summary>Moves a corner together with both its walls.</summary>
    public static Vector2[]? MoveCorner(Vector2[] floor, int corner, Vector2 to)
    {
        var moved = floor.ToArray();
        int before = (corner + floor.Length - 1) % floor.Length, after = (corner + 1) % floor.Length;
        bool isLevelBefore = floor[before].Y == floor[corner].Y;
        moved[corner] = to;
        moved[before] = isLevelBefore ? moved[before] with { Y = to.Y } : moved[before] with { X = to.X };
        moved[after] = isLevelBefore ? moved[after] with { X = to.X } : moved[after] with { Y = to.Y };
        return Check(moved);
    }

    /// <summary>Moves the wall between a corner and the next, in or out.</summary>
    public static Vector2[]? MoveWall(Vector2[] floor, int wall, Vector2 to)
    {
        var moved = floor.ToArray();
        int next = (wall + 1) % floor.Length;
        bool isLevel = floor[wall].Y == floor[next].Y;
        foreach (int end in (int[])[wall, next]) moved[end] = isLevel ? moved[end] with { Y = to.Y } : moved[end] with { X = to.X };
        return Check(moved);
    }

    /// <summary>
    /// Adds a niche in a wall, as wide as a door and two tiles deep. From above, with the floor below the wall:
    /// <code>
    ///      nearBack ┌───┐ farBack
    /// from ─── near ┘   └ far ─── to
    /// </code>
    /// </summary>
    public static Vector2[]? AddNotch(Vector2[] floor, int wall, Vector2 at)
    {
        const int Width = 3, Depth = 2;
        var (from, to) = (floor[wall], floor[(wall + 1) % floor.Length]);
        var along = (to - from).Normalized();
        float last = Math.Max(1, (to - from).Length() - Width - 1); // at least a tile of the wall is left on both sides
        float start = MathF.Floor(Math.Clamp(Vector2.Dot(at - from, along) - Width / 2f, 1, last));
        Vector2 near = from + along * start, far = near + along * Width;
        Vector2 outwards = new(along.Y, -along.X);
        if (LineHelper.PolyContainsPoint(floor, (near + far) / 2 + outwards / 2)) outwards = -outwards;
        Vector2 nearBack = near + outwards * Depth, farBack = far + outwards * Depth;
        return Check([.. floor[..(wall + 1)], near, nearBack, farBack, far, .. floor[(wall + 1)..]]);
    }

    static Vector2[]? Check(Vector2[] corners)
    {
        List<Vector2> floor = [.. corners];
        for (int i = 0; i < floor.Count && floor.Count > 3;) // removes corners on a straight wall, and doubled ones
        {
            var (before, it, after) = (floor[(i + floor.Count - 1) % floor.Count], floor[i], floor[(i + 1) % floor.Count]);
            if (before.X == it.X && it.X == after.X || before.Y == it.Y && it.Y == after.Y)
            {
                floor.RemoveAt(i);
                i = Math.Max(0, i - 1); // the corner before may have become needless
            }
            else i++;
        }
        const int Least = 3, Most = 48;
        var size = LineHelper.GetMinRect([.. floor]).Size;
        if (floor.Count < 4 || floor.Distinct().Count() < floor.Count || Math.Min(size.X, size.Y) < Least || Math.Max(size.X, size.Y) > Most) return null;
        try
        {
            RoomCheck.Outline([.. floor]);
            return [.. floor];
        }
        catch (FormatException)
        {
            return null;
        }
    }
}
