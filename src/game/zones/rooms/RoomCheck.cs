namespace LanternsBelow;

/// <summary>Finds mistakes in a room file that are easily overlooked. The room is used all the same: they are only logged, and a test looks for them.</summary>
static class RoomCheck
{
    const float Margin = 2; // how far lamps and fittings may hang over the edge of what they are on

    public static IEnumerable<string> FaultsOf(RoomConfig room)
    {
        bool IsFloor(Vector2 place) => room.area.IsFloor((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
        foreach (var (what, place) in ((string, Vector2?)[])[("the hero begins", room.playerIniCoord), ("the portal opens", room.portalCoord)])
            if (place is { } at && !IsFloor(at)) yield return $"{what} at {Write(at)}, and there is no floor";
        foreach (var it in room.enemies)
            if (it.template.Prototype.Get<UnitPlayer>() != null) yield return $"{it.template.Path} is a hero, and would obey the player";
            else if (!IsFloor(it.pos)) yield return $"{it.template.Name} stands at {Write(it.pos)}, and there is no floor";
        foreach (var (kind, count) in room.strewn)
            if (count > 0 && room.GetStrewn(kind).Length == 0) yield return $"its style has no {kind} to strew about";
        foreach (var (door, i) in room.doorAreas.Select((it, i) => (it, i)))
            if (Array.Find(room.doorAreas[..i], door.Overlaps) is { } other)
                yield return $"the doors \"{other.name}\" and \"{door.name}\" may stand in each other";
        Vector2 around = new(Margin + (room.surroundWithFloor ? room.surroundingTilesWidth : 0));
        Bounds seen = new(-around, room.rect.Max + around + new Vector2(0, room.wallHeight + room.backgroundHeight));
        foreach (var it in room.roomProps)
        {
            var size = Vector2.Max(Vector2.One, it.template.Prototype.Get<SpriteRenderer>()?.Sprite?.Bounds.Size ?? default);
            if (!seen.Overlaps(new(it.pos - size, it.pos + size))) yield return $"{it.template.Name} at {Write(it.pos)} is outside";
        }
    }

    /// <summary>Checks that a floor's outline runs along tiles and never crosses itself. It may touch itself, as around a block of wall.</summary>
    public static void Outline(Vector2[] corners)
    {
        List<(Vector2 From, Vector2 To)> level = [], upright = [];
        for (int i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            if (from != Vector2.Round(from)) throw new FormatException($"the corner {Write(from)} of the floor lies inside a tile");
            if (from.X != to.X && from.Y != to.Y) throw new FormatException($"the floor is slanted from {Write(from)} to {Write(to)}");
            (from.Y == to.Y ? level : upright).Add((Vector2.Min(from, to), Vector2.Max(from, to)));
        }
        foreach (var a in level)
            foreach (var b in upright)
                if (b.From.X > a.From.X && b.From.X < a.To.X && a.From.Y > b.From.Y && a.From.Y < b.To.Y)
                    throw new FormatException($"the outline of the floor crosses itself at {b.From.X},{a.From.Y}");
    }

    static string Write(Vector2 place) => FormattableString.Invariant($"{place.X},{place.Y}");
}
