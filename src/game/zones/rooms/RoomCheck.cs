namespace LanternsBelow;

/// <summary>Finds mistakes in a room file that are easily overlooked. The room is used all the same: they are only logged, and a test looks for them.</summary>
static class RoomCheck
{
    const float Margin = 2; // tiles outside the room in which things may stand, such as lamps that hang over the edge of a wall

    public static IEnumerable<string> FaultsOf(RoomConfig room)
    {
        if (room.playerIniCoord is { } begin && !IsFloor(begin)) yield return $"the hero begins at {Write(begin)}, and there is no floor";
        if (room.portalCoord is { } portal && !IsFloor(portal)) yield return $"the portal opens at {Write(portal)}, and there is no floor";

        foreach (var enemy in room.enemies)
            if (enemy.template.Prototype.Get<UnitPlayer>() != null) yield return $"{enemy.template.Path} is a hero, and would obey the player";
            else if (!IsFloor(enemy.pos)) yield return $"{enemy.template.Name} stands at {Write(enemy.pos)}, and there is no floor";

        foreach (var (kind, count) in room.strewn)
            if (count > 0 && room.GetStrewn(kind).Length == 0) yield return $"its style has no {kind} to strew about";

        for (int i = 0; i < room.doorAreas.Length; i++)
        {
            var door = room.doorAreas[i];
            var earlierDoors = room.doorAreas[..i];
            if (Array.Find(earlierDoors, door.Overlaps) is { } other) yield return $"the doors \"{other.name}\" and \"{door.name}\" may stand in each other";
        }

        Vector2 around = new(Margin + (room.surroundWithFloor ? room.surroundingTilesWidth : 0));
        Bounds seen = new(-around, room.rect.Max + around + new Vector2(0, room.wallHeight + room.backgroundHeight));
        foreach (var thing in room.roomProps)
        {
            var size = Vector2.Max(Vector2.One, thing.template.Prototype.Get<SpriteRenderer>()?.Sprite?.Bounds.Size ?? default);
            if (!seen.Overlaps(new(thing.pos - size, thing.pos + size))) yield return $"{thing.template.Name} at {Write(thing.pos)} is outside";
        }

        bool IsFloor(Vector2 place) => room.area.IsFloor((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
    }

    /// <summary>Throws if a floor's outline does not run along tiles, or crosses itself. It may touch itself, as around a block of wall.</summary>
    public static void Outline(Vector2[] corners)
    {
        List<(Vector2 From, Vector2 To)> level = [], upright = []; // the edges, each from its lower or left end
        for (int i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            if (from != Vector2.Round(from)) throw new FormatException($"the corner {Write(from)} of the floor lies inside a tile");
            if (from.X != to.X && from.Y != to.Y) throw new FormatException($"the floor is slanted from {Write(from)} to {Write(to)}");
            (from.Y == to.Y ? level : upright).Add((Vector2.Min(from, to), Vector2.Max(from, to)));
        }
        foreach (var levelEdge in level)
            foreach (var uprightEdge in upright)
            {
                float x = uprightEdge.From.X, y = levelEdge.From.Y; // where their lines cross
                bool isOnLevelEdge = x > levelEdge.From.X && x < levelEdge.To.X;
                bool isOnUprightEdge = y > uprightEdge.From.Y && y < uprightEdge.To.Y;
                if (isOnLevelEdge && isOnUprightEdge) throw new FormatException($"the outline of the floor crosses itself at {x},{y}");
            }
    }

    static string Write(Vector2 place) => FormattableString.Invariant($"{place.X},{place.Y}");
}
