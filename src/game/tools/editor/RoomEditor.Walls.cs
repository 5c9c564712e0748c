namespace LanternsBelow;

/// <summary>The outline of the floor, and the stretches of it where doors may be.</summary>
public sealed partial class RoomEditor
{
    const float GripDistance = 0.35f; // tiles from a corner or wall within which the mouse takes hold of it

    int? chosenDoor;
    double lastClickAt; // on a wall

    bool PressCorner()
    {
        var floor = config.floorVerts;
        int corner = Array.FindIndex(floor, it => Vector2.Distance(it, pointed) < GripDistance);
        if (corner >= 0) Drag((it, to) => MoveFloor(it, FloorEdit.MoveCorner(floor, corner, Vector2.Round(to))));
        return corner >= 0;
    }

    bool PressWall()
    {
        var floor = config.floorVerts;
        int wall = FindWall();
        if (wall >= 0 && !TryNotch(wall)) Drag((it, to) => MoveFloor(it, FloorEdit.MoveWall(floor, wall, Vector2.Round(to))));
        return wall >= 0;
    }

    int FindWall()
    {
        var floor = config.floorVerts;
        return Enumerable.Range(0, floor.Length).FirstOrDefault(i => IsOnWall(floor[i], floor[(i + 1) % floor.Length]), -1);
    }

    /// <summary>Adds a niche to a wall, if this click is the second of a double click.</summary>
    bool TryNotch(int wall)
    {
        const double DoubleClick = 0.35; // seconds
        bool isSecond = Time.RealNow - lastClickAt < DoubleClick;
        lastClickAt = Time.RealNow;
        if (!isSecond || FloorEdit.AddNotch(config.floorVerts, wall, pointed) is not { } notched) return false;
        bool isAdded = Change(it => it.SetFloor(notched));
        if (isAdded) view -= LineHelper.GetMinRect(notched).Min; // a niche to the left or below moves all places of the room
        return isAdded;
    }

    bool IsOnWall(Vector2 from, Vector2 to)
    {
        Bounds wall = new(Vector2.Min(from, to) - new Vector2(GripDistance / 2), Vector2.Max(from, to) + new Vector2(GripDistance / 2));
        return wall.Contains(pointed);
    }

    /// <summary>Begins to drag the stretch for a door that is under the pointer: along its wall, or together with the wall. False if there is none.</summary>
    bool PressDoor()
    {
        var (floor, doors, start) = (config.floorVerts, config.doorAreas, pointed); // as they are before the drag
        int door = Array.FindIndex(doors, it => IsOnWall(it.points[0].ToVector2(), it.points[1].ToVector2()));
        if (door < 0) return false;
        Choose();
        int wall = FindWall();
        if (TryNotch(wall)) return true;
        chosenDoor = door;
        RefreshPanels();
        bool isLevel = doors[door].lineDir == LineDir.Horizontal;
        Drag((it, place) =>
        {
            var way = place - start;
            var (along, across) = isLevel ? (way.X, way.Y) : (way.Y, way.X);
            if (MathF.Abs(across) > MathF.Abs(along)) MoveFloor(it, FloorEdit.MoveWall(floor, wall, Vector2.Round(place)));
            else MoveDoor(it, doors, door, isLevel ? start.X : start.Y, (int)MathF.Round(along));
        });
        return true;
    }

    /// <summary>Moves one end of a stretch for a door, if the drag began there, or else all of it.</summary>
    /// <param name="start">where along the wall the drag began</param>
    void MoveDoor(RoomText it, DoorArea[] doors, int door, float start, int steps)
    {
        const float EndLength = 0.6f; // tiles from each end
        drag!.Corner = default; // the floor is as it was before the drag
        if (steps == 0) return;
        var (first, last) = (Along(doors[door].points[0]), Along(doors[door].points[1]));
        bool isAtFirst = start - first < EndLength, isAtLast = last - start < EndLength;
        if (!isAtLast) first += steps;
        if (!isAtFirst) last += steps;
        if (IsTaken(doors, doors[door], first, last)) throw new FormatException("two doors of one wall stand a tile apart");
        WriteDoors(it);
        it.SetLine("doors", door, (DoorLine.Read(it.LinesOf("doors").ElementAt(door)) with { From = first, To = last }).ToString());

        int Along(RoomCoord point) => doors[door].lineDir == LineDir.Horizontal ? point.x : point.y;
    }

    /// <summary>Tells whether another door is too near: two doors of one wall stand a tile apart.</summary>
    static bool IsTaken(DoorArea[] areas, DoorArea mine, int first, int last)
    {
        const int Gap = 1;
        bool isLevel = mine.lineDir == LineDir.Horizontal;
        return Array.Exists(areas, it => it != mine && it.orientation == mine.orientation && Across(it) == Across(mine)
            && Along(it.points[0]) < last + Gap && Along(it.points[1]) > first - Gap);

        int Along(RoomCoord point) => isLevel ? point.x : point.y;
        int Across(DoorArea door) => isLevel ? door.points[0].y : door.points[0].x;
    }

    /// <summary>Adds a stretch for a door, as long as it needs, to the wall under the pointer.</summary>
    void AddDoor()
    {
        const int Length = 3;
        int wall = FindWall();
        if (wall < 0) return;
        Vector2 from = config.floorVerts[wall], to = config.floorVerts[(wall + 1) % config.floorVerts.Length];
        bool isLevel = from.Y == to.Y;
        var beyond = (from + to) / 2 + (isLevel ? new Vector2(0, 0.5f) : new(0.5f, 0)); // above the wall, or to the right of it
        bool isFloorBeyond = LineHelper.PolyContainsPoint(config.floorVerts, beyond);
        int first = (int)MathF.Round((isLevel ? pointed.X : pointed.Y) - Length / 2f);
        var side = (isLevel, isFloorBeyond) switch
        {
            (true, true) => DoorOrientation.Bottom,
            (true, false) => DoorOrientation.Top,
            (false, true) => DoorOrientation.Left,
            _ => DoorOrientation.Right,
        };
        Change(it =>
        {
            DoorArea added = new() { orientation = side, points = [new((int)from.X, (int)from.Y), default] }; // tells only in which wall it is
            if (IsTaken(config.doorAreas, added, first, first + Length))
                throw new FormatException("there may be a door already; draw at its ends to make room for another");
            WriteDoors(it);
            it.AddLine("doors", $"{side.ToString().ToLowerInvariant()} {first}-{first + Length}");
        });
    }

    /// <summary>Writes all stretches for doors into the file. Most rooms name none, but as soon as one is changed, all have to be named.</summary>
    void WriteDoors(RoomText it)
    {
        if (it["doors"] != "") return;
        foreach (var area in config.doorAreas) it.AddLine("doors", area.name);
    }

    /// <summary>Gives the floor other corners in the middle of a drag.</summary>
    void MoveFloor(RoomText it, Vector2[]? floor)
    {
        if (floor == null) throw new FormatException("no floor comes of that");
        drag!.Corner = LineHelper.GetMinRect(floor).Min;
        MoveThings(it, RoomFile.Floor(it["floor"]), floor);
        it.SetFloor(floor);
    }

    /// <summary>Moves things that stand at a wall, or hang there, together with it.</summary>
    static void MoveThings(RoomText it, Vector2[] before, Vector2[] after)
    {
        if (before.Length != after.Length) return;
        foreach (var thing in it.Things.ToArray())
        {
            Vector2 way = default;
            for (int i = 0; i < before.Length; i++)
            {
                Vector2 from = before[i], to = before[(i + 1) % before.Length], moved = after[i] - from;
                if (!AreaAtWall(before, from, to).Contains(thing.Place)) continue;
                if (from.Y == to.Y) way.Y = moved.Y;
                else way.X = moved.X;
            }
            if (way != default) it.Move(thing, thing.Place + way);
        }
    }

    /// <summary>Where the things of a wall are: up to a tile away from it. On an upper wall, which is seen from the front, they also hang.</summary>
    static Bounds AreaAtWall(Vector2[] floor, Vector2 from, Vector2 to)
    {
        const float Beside = 0.9f, BelowUpper = 1, AboveUpper = 4; // tiles
        Vector2 min = Vector2.Min(from, to), max = Vector2.Max(from, to);
        if (from.Y != to.Y) return new(min - new Vector2(Beside, 0), max + new Vector2(Beside, 0));
        bool isUpper = LineHelper.PolyContainsPoint(floor, (from + to) / 2 - new Vector2(0, 0.5f));
        if (isUpper) return new(min - new Vector2(0, BelowUpper), max + new Vector2(0, AboveUpper));
        return new(min - new Vector2(0, Beside), max + new Vector2(0, Beside));
    }
}
