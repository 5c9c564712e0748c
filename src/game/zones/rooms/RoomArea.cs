namespace LanternsBelow;

/// <summary>Which tiles of a room are floor. Each row is a number with a bit for every tile, so that whole rooms are compared quickly.</summary>
public sealed class RoomArea
{
    const int EdgeBits = 8; // how many bits at both ends of each row are left free, for the margin around the floor
    public readonly int width, height;
    readonly ulong[] rows;
    readonly Dictionary<int, ulong[]> wider = []; // what Widened has worked out, by the gap

    public RoomArea(Vector2[] floorVerts, string roomName)
    {
        var size = LineHelper.GetMinRect(floorVerts).Max; // its lower left corner is (0, 0)
        width = (int)size.X;
        height = (int)size.Y;
        if (width <= 0) Log.Error($"Floor width is 0 for room {roomName}");
        if (height <= 0) Log.Error($"Floor height is 0 for room {roomName}");
        if (width > 64 - 2 * EdgeBits) throw new ArgumentException($"Room {roomName} is wider than {64 - 2 * EdgeBits} tiles");
        rows = new ulong[Math.Max(0, height)];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                if (LineHelper.PolyContainsPoint(floorVerts, new(x + 0.5f, y + 0.5f))) rows[y] |= 1ul << (x + EdgeBits);
    }

    public bool IsFloor(int x, int y) => x >= 0 && x < width && y >= 0 && y < height && (rows[y] >> (x + EdgeBits) & 1) != 0;

    /// <summary>Tells whether a place is in a column of the room, with no floor from there upwards.</summary>
    public bool IsAboveAllFloor(int x, int y)
    {
        if (x < 0 || x >= width) return false;
        while (y < height && !IsFloor(x, y)) y++;
        return y >= height;
    }

    /// <summary>Tells whether a tile of floor lies within so many tiles, also across corners.</summary>
    public bool IsTileOccupied(int x, int y, int gap) =>
        x >= -gap && x < width + gap && y >= -gap && y < height + gap && (Widened(gap)[y + gap] >> (x + EdgeBits) & 1) != 0;

    /// <summary>Tells whether another room's floor comes nearer than the gap, if its lower left corner is moved by (dx, dy) from this one's.</summary>
    public bool Overlaps(RoomArea other, int dx, int dy, int gap)
    {
        if (dx >= width + gap || dx + other.width <= -gap) return false;
        var mine = Widened(gap);
        int top = Math.Min(other.height, height + gap - dy);
        for (int y = Math.Max(0, -gap - dy); y < top; y++)
        {
            ulong moved = dx >= 0 ? other.rows[y] << dx : other.rows[y] >> -dx;
            if ((mine[y + dy + gap] & moved) != 0) return true;
        }
        return false;
    }

    /// <summary>Tells whether floor lies in the rectangle, or within the gap of it.</summary>
    public bool Overlaps(in ZoneGeneration.MinMaxCoord tiles, int gap)
    {
        int left = Math.Max(tiles.xMin, -gap), right = Math.Min(tiles.xMax, width + gap), top = Math.Min(tiles.yMax, height + gap);
        if (left >= right) return false;
        ulong columns = ((1ul << (right - left)) - 1) << (left + EdgeBits); // a bit for each column from left to right
        var mine = Widened(gap);
        for (int y = Math.Max(tiles.yMin, -gap); y < top; y++)
            if ((mine[y + gap] & columns) != 0) return true;
        return false;
    }

    /// <summary>The rows of a floor that reaches so many tiles further on all sides. Row y of the room is row y + gap here.</summary>
    ulong[] Widened(int gap)
    {
        if (wider.TryGetValue(gap, out var known)) return known;
        var wide = new ulong[height + 2 * gap];
        for (int y = 0; y < height; y++)
        {
            ulong row = 0;
            for (int shift = 0; shift <= gap; shift++) row |= rows[y] << shift | rows[y] >> shift; // to the right and to the left
            for (int near = 0; near <= 2 * gap; near++) wide[y + near] |= row; // from gap rows below to gap rows above
        }
        return wider[gap] = wide;
    }
}
