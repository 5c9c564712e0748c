namespace LanternsBelow;

/// <summary>Where signs stand on the map, so that they can all be seen.</summary>
public sealed partial class MiniMap
{
    /// <summary>Adds a sign, which has the same size at every scale.</summary>
    /// <param name="room">the room whose lines and other signs the new sign must not cover; null if it may cover anything</param>
    SceneObject AddSign(string name, SceneObject above, Vector2 tile, Room? room = null) => AddSign(Panels.Piece("map_" + name), above, () => tile, () => room);

    /// <summary>Adds a sign that may move: <paramref name="tile"/> and <paramref name="room"/> are asked anew each time that the sign is placed.</summary>
    SceneObject AddSign(Sprite picture, SceneObject above, Func<Vector2> tile, Func<Room?>? room = null)
    {
        var sign = AddPart(above, Colour.White, () => default);
        sign.Sprite = picture;
        Vector2 size = Canvas.SizeOf(sign.Sprite), half = Canvas.Snap(size / 2);
        var piece = sign.Get<MapPiece>()!;
        piece.isSign = true;
        piece.place = () =>
        {
            var corner = Place(tile()) - half;
            if (room?.Invoke() is { } around) corner = BesideSigns(around, sign.Object, corner, size);
            return new(corner, corner + size);
        };
        piece.Lay();
        return sign.Object;
    }

    /// <summary>Finds the nearest place for a sign where it covers no earlier one, or as little of them as possible.</summary>
    Vector2 BesideSigns(Room room, SceneObject sign, Vector2 corner, Vector2 size)
    {
        if (!rooms.TryGetValue(room, out var mapped)) return corner;
        Bounds[] earlier = [.. from it in mapped.container.Children.TakeWhile(it => it != sign)
            where it.Get<MapPiece>() is { isSign: true }
            let area = it.Get<Rect>()!
            select new Bounds(area.Offset, area.Offset + area.Size)];
        var places = earlier.SelectMany(CornersBeside).Prepend(corner).Select(it => KeepInside(room, it, size));
        return places.MinBy(it => (earlier.Sum(other => Covered(other, it)), Vector2.Distance(it, corner))); // the distance decides between equally good ones

        // the sign's lower left corner if it stands left of another sign, right of it, below it, or above it
        Vector2[] CornersBeside(Bounds other) =>
            [new(other.Min.X - size.X, corner.Y), new(other.Max.X, corner.Y), new(corner.X, other.Min.Y - size.Y), new(corner.X, other.Max.Y)];

        // how much of another sign this one would cover
        float Covered(in Bounds other, Vector2 at)
        {
            var both = Vector2.Max(default, Vector2.Min(other.Max, at + size) - Vector2.Max(other.Min, at));
            return both.X * both.Y;
        }
    }

    /// <summary>Moves the lower left corner of a sign so that the sign does not lie on the lines around its room.</summary>
    Vector2 KeepInside(Room room, Vector2 corner, Vector2 size)
    {
        var low = Place(room.Position) + new Vector2(2 * Line);
        var high = Place(room.Position + room.roomRect.Max) - size - new Vector2(2 * Line);
        return Vector2.Max(low, Vector2.Min(corner, high));
    }

    static Vector2 MiddleOf(RoomCoord tile) => tile.ToVector2() + new Vector2(0.5f);

    /// <summary>Finds the tile of floor that is nearest to a place.</summary>
    static RoomCoord Snap2FloorTile(Room room, Vector2 place)
    {
        var area = room.conf.area;
        var corner = new RoomCoord((int)room.Position.X, (int)room.Position.Y);
        var nearest = corner;
        float least = float.MaxValue;
        for (int x = 0; x < area.width; x++)
            for (int y = 0; y < area.height; y++)
            {
                var tile = corner + new RoomCoord(x, y);
                float distance = Vector2.DistanceSquared(MiddleOf(tile), place);
                if (distance < least && area.IsFloor(x, y))
                {
                    nearest = tile;
                    least = distance;
                }
            }
        return nearest;
    }
}
