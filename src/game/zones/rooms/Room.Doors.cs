namespace LanternsBelow;

/// <summary>Gives a room its doors, clears the way before them, and fills the stretches of wall that got none.</summary>
public sealed partial class Room
{
    /// <summary>Builds a door somewhere in its area.</summary>
    public Door AddDoor(DoorArea area)
    {
        int shift = RandomHelper.Int(0, Math.Max(0, area.length - conf.GetDoorPassageSize(area.orientation))); // unlike Rng.Int, it can give the last place too
        return AddDoor(area, area.points[0].MovedAlong(area.lineDir, shift));
    }

    /// <summary>Builds a door with its lower left tile there.</summary>
    public Door AddDoor(DoorArea area, RoomCoord at)
    {
        var door = (area.template ?? conf.GetDoorTemplate(area.orientation)).Instantiate<Door>(parent: doorContainer);
        door.Init(new(this, area, at));
        ReplaceWall(door);
        MakeWay(WayThrough(door), area.lineDir);
        allDoors.Add(door);
        return door;
    }

    void ReplaceWall(Door door)
    {
        bool isInFence = conf.surroundWithFloor && door.props.area.lineDir == LineDir.Vertical; // a fence is lower than a wall, so its upper tile stays
        foreach (var tile in isInFence ? door.GetFullTileset().SkipLast(1) : door.GetFullTileset())
            foreach (var pieces in (Dictionary<RoomCoord, SceneObject>[])[wallPieces, borderPieces])
                if (pieces.Remove(tile, out var piece)) door.ShowWhileSecret(piece);
    }

    /// <summary>The area on both sides of the wall in which nothing may bar the way.</summary>
    Bounds WayThrough(Door door)
    {
        const float Depth = 3.4f, MoreAbove = 0.7f; // tiles; the picture of an upper door is higher
        bool isLevel = door.props.area.lineDir == LineDir.Horizontal;
        var way = Around(door.position - Position, isLevel ? new(door.pictureWidth, Depth) : new(Depth, 2));
        return door.props.orientation == DoorOrientation.Top ? way with { Max = way.Max + new Vector2(0, MoreAbove) } : way;
    }

    /// <summary>Clears the way before a door: removes furniture, and traps that would hurt the hero at once; what must not be lost moves aside.</summary>
    void MakeWay(Bounds way, LineDir wall)
    {
        foreach (var it in roomPropsContainer.Children)
        {
            if (it.IsDestroyed) continue;
            bool isTrap = it.Get<UnitEnemy>() is { monsterRole: EnemyRole.Trap };
            if (it.Get<Furniture>()?.Area is { } area)
            {
                if (area.Overlaps(way)) RemoveFurniture(it, area);
            }
            else if (isTrap && Around(it.LocalPosition, new(2)).Overlaps(way)) it.Destroy();
            else if (it.Get<IMakesWay>() != null && Around(it.LocalPosition, Vector2.One).Overlaps(way)) it.LocalPosition = Beside(way, wall, it);
        }
    }

    void RemoveFurniture(SceneObject furniture, Bounds area)
    {
        furniture.Destroy();
        foreach (var other in roomPropsContainer.Children)
            if (other.Get<GoesWithFurniture>() != null && Around(other.LocalPosition, new(0.2f)).Overlaps(area)) other.Destroy();
    }

    /// <summary>
    /// Finds a place for a thing beside the way before a door, as far from the wall as it was. Places nearer to the way are tried first, and of two the one
    /// towards the middle of the room.
    /// </summary>
    Vector2 Beside(Bounds way, LineDir wall, SceneObject it)
    {
        const float Step = 0.5f, Farthest = 6; // tiles
        var along = wall == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        if (Vector2.Dot(way.Centre - localCenter, along) >= 0) along = -along; // towards the middle of the room
        var inTheWay = wall == LineDir.Horizontal ? it.LocalPosition with { X = way.Centre.X } : it.LocalPosition with { Y = way.Centre.Y };
        var aside = along * (way.Size / 2 + new Vector2(0.6f)); // from there to just beside the way
        var solid = roomPropsContainer.Children.Where(other => other != it && !other.IsDestroyed && other.Get<BoxCollider>() is { IsTrigger: false });
        Bounds[] taken = [.. solid.Select(AreaOfPicture).OfType<Bounds>()];
        for (float more = 0; more < Farthest; more += Step)
            foreach (var place in (Vector2[])[inTheWay + aside + more * along, inTheWay - aside - more * along])
                if (IsFree(new(place - new Vector2(0.7f, 0.1f), place + new Vector2(0.7f, 0.9f)))) return place;
        return inTheWay + aside;

        bool IsFree(Bounds area) => !Array.Exists(taken, other => other.Overlaps(area))
            && IsPointWithinRoom(Position + area.Min) && IsPointWithinRoom(Position + area.Min + new Vector2(area.Size.X, 0));
    }

    /// <summary>Fills stretches of wall without a door with what the room or its style has for them.</summary>
    public void ReplaceAbsentDoorsWithTemplates(IEnumerable<DoorArea> unused)
    {
        foreach (var area in unused)
        {
            var templates = conf.GetDoorReplacementTemplates(area.orientation);
            if (area.replaceEmptyWithWall) templates = [];
            if (area.replaceEmptyWith is { } own) templates = [own];
            if (templates.Length == 0) continue;
            var it = templates[Rng.Int(0, templates.Length)].Instantiate(parent: roomPropsContainer);
            Bounds[] taken = [.. roomPropsContainer.Children.Where(other => other != it && !other.IsDestroyed).Select(AreaOfPicture).OfType<Bounds>()];
            if (!TryPlace(it, area, taken)) it.Destroy();
        }
    }

    /// <summary>Places a thing on its stretch of wall, as near to the middle as other things allow.</summary>
    static bool TryPlace(SceneObject it, DoorArea area, Bounds[] taken)
    {
        const float Step = 0.5f; // tiles
        var along = area.lineDir == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        var furniture = it.Get<Furniture>()!;
        float free = (area.length - Vector2.Dot(furniture.Area.Size, along)) / 2; // to each side of it, if it stands in the middle
        for (float shift = 0; shift <= Math.Max(0, free); shift += Step)
            foreach (var way in (Vector2[])[along, -along])
            {
                it.LocalPosition = PixelHelper.SnapToPixel(area.Center + shift * way);
                var place = furniture.Area;
                if (!Array.Exists(taken, other => other.Overlaps(place))) return true;
            }
        return false;
    }

    /// <summary>The area that the picture of a thing covers in the room; null for a thing without one.</summary>
    static Bounds? AreaOfPicture(SceneObject it)
    {
        var look = it.Get<SpriteRenderer>() ?? it.AllBelow<SpriteRenderer>().Find(part => part.SortingLayer == Sorting.Walls);
        if (look?.Sprite is not { } picture) return null;
        var placeInRoom = look.Position - it.Position + it.LocalPosition;
        return new(placeInRoom + picture.Bounds.Min, placeInRoom + picture.Bounds.Max);
    }
}
