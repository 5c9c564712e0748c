namespace LanternsBelow;

/// <summary>Gives a room its doors, clears the way before them, and fills the stretches of wall that got none.</summary>
public sealed partial class Room
{
    /// <summary>Builds a door somewhere in its area.</summary>
    public Door AddDoor(DoorArea area)
    {
        int lastShift = Math.Max(0, area.length - conf.GetDoorPassageSize(area.orientation));
        int shift = RandomHelper.Int(0, lastShift); // both ends are possible, unlike those of Rng.Int
        return AddDoor(area, area.points[0].MovedAlong(area.lineDir, shift));
    }

    /// <summary>Builds a door whose lowest or leftmost tile is this one.</summary>
    public Door AddDoor(DoorArea area, RoomCoord at)
    {
        var door = (area.template ?? conf.GetDoorTemplate(area.orientation)).Instantiate<Door>(parent: doorContainer);
        door.Init(new(this, area, at));
        ReplaceWall(door);
        ClearWay(WayThrough(door), area.lineDir);
        allDoors.Add(door);
        return door;
    }

    /// <summary>Takes the pieces of wall and frame away where the door stands, and leaves them to the door.</summary>
    void ReplaceWall(Door door)
    {
        var tiles = door.GetFullTileset();
        bool isInSideFence = conf.surroundWithFloor && door.props.area.lineDir == LineDir.Vertical;
        if (isInSideFence) tiles = tiles.SkipLast(1); // a fence is lower than a wall, so it goes on at the upper tile
        foreach (var tile in tiles)
        {
            if (wallPieces.Remove(tile, out var wall)) door.ShowWhileSecret(wall);
            if (borderPieces.Remove(tile, out var border)) door.ShowWhileSecret(border);
        }
    }

    /// <summary>The area around a door, on both sides of the wall, in which nothing may stand.</summary>
    Bounds WayThrough(Door door)
    {
        const float Depth = 3.4f; // tiles, half of them before the wall
        const float SideWidth = 2; // tiles, at doors in side walls
        const float MoreAbove = 0.7f; // tiles, since the picture of an upper door is higher
        bool isSideDoor = door.props.area.lineDir == LineDir.Vertical;
        var way = Around(door.position - Position, isSideDoor ? new(Depth, SideWidth) : new(door.pictureWidth, Depth));
        return door.props.orientation == DoorOrientation.Top ? way with { Max = way.Max + new Vector2(0, MoreAbove) } : way;
    }

    /// <summary>Clears the way through a door: removes furniture, and traps that would hurt the hero at once. What must not be lost is moved aside.</summary>
    void ClearWay(Bounds way, LineDir wall)
    {
        foreach (var thing in roomPropsContainer.Children)
        {
            if (thing.IsDestroyed) continue;
            if (thing.Get<Furniture>()?.Area is { } area)
            {
                if (area.Overlaps(way)) RemoveFurniture(thing, area);
                continue;
            }
            bool isTrap = thing.Get<UnitEnemy>() is { monsterRole: EnemyRole.Trap };
            if (isTrap && Around(thing.LocalPosition, new(2)).Overlaps(way)) thing.Destroy();
            else if (thing.Get<IMakesWay>() != null && Around(thing.LocalPosition, Vector2.One).Overlaps(way))
                thing.LocalPosition = FindPlaceBeside(way, wall, thing);
        }
    }

    /// <summary>Removes a piece of furniture, and what belongs to it, such as a person who sits there.</summary>
    void RemoveFurniture(SceneObject furniture, Bounds area)
    {
        furniture.Destroy();
        foreach (var other in roomPropsContainer.Children)
            if (other.Get<GoesWithFurniture>() != null && Around(other.LocalPosition, new(0.2f)).Overlaps(area)) other.Destroy();
    }

    /// <summary>
    /// Finds a place for a thing beside the way through a door, as far from the wall as it was. The nearest places are tried first, and of two the one towards
    /// the middle of the room. If all are taken, it stands just beside the way.
    /// </summary>
    Vector2 FindPlaceBeside(Bounds way, LineDir wall, SceneObject thing)
    {
        const float Step = 0.5f, Farthest = 6; // tiles
        var along = wall == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        if (Vector2.Dot(way.Centre - localCenter, along) >= 0) along = -along; // towards the middle of the room
        // the place in the middle of the way that is as far from the wall as the thing, and the step from there to just beside the way
        var inTheWay = wall == LineDir.Horizontal ? thing.LocalPosition with { X = way.Centre.X } : thing.LocalPosition with { Y = way.Centre.Y };
        var aside = along * (way.Size / 2 + new Vector2(0.6f));
        var solidThings = roomPropsContainer.Children.Where(it => it != thing && !it.IsDestroyed && it.Get<BoxCollider>() is { IsTrigger: false });
        Bounds[] taken = [.. solidThings.Select(AreaOfPicture).OfType<Bounds>()];
        for (float further = 0; further < Farthest; further += Step)
            foreach (var place in (Vector2[])[inTheWay + aside + further * along, inTheWay - aside - further * along])
                if (IsFree(place)) return place;
        return inTheWay + aside;

        bool IsFree(Vector2 place)
        {
            Bounds area = new(place - new Vector2(0.7f, 0.1f), place + new Vector2(0.7f, 0.9f)); // a thing of usual size, measured from its foot
            Vector2 lowerLeft = area.Min, lowerRight = new(area.Max.X, area.Min.Y);
            bool isOnFloor = IsPointWithinRoom(Position + lowerLeft) && IsPointWithinRoom(Position + lowerRight);
            return isOnFloor && !Array.Exists(taken, it => it.Overlaps(area));
        }
    }

    /// <summary>Puts something on each stretch of wall that got no door, if the room or its style has something for that.</summary>
    public void ReplaceAbsentDoorsWithTemplates(IEnumerable<DoorArea> unused)
    {
        foreach (var area in unused)
        {
            var templates = conf.GetDoorReplacementTemplates(area.orientation);
            if (area.replaceEmptyWithWall) templates = [];
            if (area.replaceEmptyWith is { } own) templates = [own];
            if (templates.Length == 0) continue;
            var thing = templates[Rng.Int(0, templates.Length)].Instantiate(parent: roomPropsContainer);
            var others = roomPropsContainer.Children.Where(it => it != thing && !it.IsDestroyed);
            Bounds[] taken = [.. others.Select(AreaOfPicture).OfType<Bounds>()];
            if (!TryPlace(thing, area, taken)) thing.Destroy();
        }
    }

    /// <summary>Places a thing on its stretch of wall, as near to the middle as other things allow. False if there is no place.</summary>
    static bool TryPlace(SceneObject thing, DoorArea area, Bounds[] taken)
    {
        const float Step = 0.5f; // tiles
        var along = area.lineDir == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        var furniture = thing.Get<Furniture>()!;
        float length = Vector2.Dot(furniture.Area.Size, along);
        float farthest = Math.Max(0, (area.length - length) / 2); // from the middle to where it ends with the stretch
        for (float shift = 0; shift <= farthest; shift += Step)
            foreach (var direction in (Vector2[])[along, -along])
            {
                thing.LocalPosition = PixelHelper.SnapToPixel(area.Center + shift * direction);
                var covered = furniture.Area; // follows the thing
                if (!Array.Exists(taken, it => it.Overlaps(covered))) return true;
            }
        return false;
    }

    /// <summary>The area that the picture of a thing covers in the room; null for a thing without one.</summary>
    static Bounds? AreaOfPicture(SceneObject thing)
    {
        var look = thing.Get<SpriteRenderer>() ?? thing.AllBelow<SpriteRenderer>().Find(part => part.SortingLayer == Sorting.Walls);
        if (look?.Sprite is not { } picture) return null;
        var placeInRoom = look.Position - thing.Position + thing.LocalPosition;
        return new(placeInRoom + picture.Bounds.Min, placeInRoom + picture.Bounds.Max);
    }
}
