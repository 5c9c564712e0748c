namespace LanternsBelow;

/// <summary>The outline of the floor, and the stretches of it where doors may be.</summary>
public sealed partial class RoomEditor
{
    int FindWall()
    {
        var floor = config.floorVerts;
        return Enumerable.Range(0, floor.Length).FirstOrDefault(i => IsOnWall(floor[i], floor[(i + 1) % floor.Length]), -1);
    }

    /// <summary>Adds a niche to a wall at a double click.</summary>
    bool TryNotch(int wall)
    {
        bool isSecond = Time.RealNow - lastClickAt < 0.35;
        lastClickAt = Time.RealNow;
        if (!isSecond || FloorEdit.AddNotch(config.floorVerts, wall, pointed) is not { } notched || !Change(it => it.SetFloor(notched))) return false;
        view -= LineHelper.GetMinRect(notched).Min;
        return true;
    }

    bool IsOnWall(Vector2 from, Vector2 to)
    {
        Bounds wall = new(Vector2.Min(from, to) - new Vector2(GripDistance / 2), Vector2.Max(from, to) + new Vector2(GripDistance / 2));
        return wall.Overlaps(new(pointed, pointed));
    }

    /// <summary>Begins to drag a stretch for a door. Along the wall, one end moves, or all of it; across, the wall itself moves.</summary>
    bool PressDoor()
    {
        for (int i = 0; i < config.doorAreas.Length; i++)
        {
            var area = config.doorAreas[i];
            Vector2 from = area.points[0].ToVector2(), to = area.points[1].ToVector2();
            if (!IsOnWall(from, to)) continue;
            Choose();
            int door = i, wall = FindWall();
            if (TryNotch(wall)) return true;
            var floor = config.floorVerts;
            var areas = config.doorAreas;
            bool isLevel = area.lineDir == LineDir.Horizontal;
            float Along(Vector2 place) => isLevel ? place.X : place.Y;
            var (low, high, start) = ((int)Along(from), (int)Along(to), pointed);
            bool isLow = Along(pointed) - low < 0.6f, isHigh = high - Along(pointed) < 0.6f;
            chosenDoor = door;
            RefreshPanels();
            Drag((it, place) =>
            {
                var drawn = place - start;
                int steps = (int)MathF.Round(Along(drawn));
                if (MathF.Abs(isLevel ? drawn.Y : drawn.X) > MathF.Abs(Along(drawn)))
                {
                    MoveFloor(it, FloorEdit.MoveWall(floor, wall, Vector2.Round(place)));
                    return;
                }
                dragFloor = floor;
                if (steps == 0) return;
                var (first, last) = (isHigh ? low : low + steps, isLow ? high : high + steps);
                if (IsTaken(areas, area, first, last)) throw new FormatException("two doors of one wall stand a tile apart");
                WriteDoors(it);
                it.SetLine("doors", door, (DoorLine.Read(it.LinesOf("doors").ElementAt(door)) with { From = first, To = last }).ToString());
            });
            return true;
        }
        return false;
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

    /// <summary>Adds a stretch for a door, as long as it needs, around the pointer.</summary>
    void AddDoor(Vector2 from, Vector2 to)
    {
        bool isLevel = from.Y == to.Y;
        var inside = (from + to) / 2 + (isLevel ? new Vector2(0, 0.5f) : new(0.5f, 0));
        bool isNear = LineHelper.PolyContainsPoint(config.floorVerts, inside);
        int first = (int)MathF.Round((isLevel ? pointed.X : pointed.Y) - 1.5f);
        var side = (isLevel, isNear) switch
        {
            (true, true) => DoorOrientation.Bottom,
            (true, false) => DoorOrientation.Top,
            (false, true) => DoorOrientation.Left,
            _ => DoorOrientation.Right,
        };
        Change(it =>
        {
            if (IsTaken(config.doorAreas, new() { orientation = side, points = [new((int)from.X, (int)from.Y), default] }, first, first + 3))
                throw new FormatException("there may be a door already; draw at its ends to make room for another");
            WriteDoors(it);
            it.AddLine("doors", $"{side.ToString().ToLowerInvariant()} {first}-{first + 3}");
        });
    }

    /// <summary>Writes all stretches for doors into the file. Most rooms name none, but as soon as one is changed, all have to be named.</summary>
    void WriteDoors(RoomText it)
    {
        if (it["doors"] != "") return;
        foreach (var area in config.doorAreas) it.AddLine("doors", area.name);
    }

    void MoveFloor(RoomText it, Vector2[]? floor)
    {
        dragFloor = floor ?? throw new FormatException("no floor comes of that"); // the corner stays at the last valid place
        TakeAlong(it, RoomFile.Floor(it["floor"]), floor);
        it.SetFloor(floor);
    }

    /// <summary>Moves things that stand at a wall, or hang there, together with it.</summary>
    static void TakeAlong(RoomText it, Vector2[] before, Vector2[] after)
    {
        if (before.Length != after.Length) return;
        foreach (var thing in it.Things.ToArray())
        {
            Vector2 way = default;
            for (int i = 0; i < before.Length; i++)
            {
                Vector2 from = before[i], to = before[(i + 1) % before.Length], moved = after[i] - from;
                bool isLevel = from.Y == to.Y, isUpper = isLevel && LineHelper.PolyContainsPoint(before, (from + to) / 2 - new Vector2(0, 0.5f));
                Vector2 margin = isLevel ? new(0, isUpper ? 1 : 0.9f) : new(0.9f, 0), above = new(0, isUpper ? 3 : 0);
                if (!new Bounds(Vector2.Min(from, to) - margin, Vector2.Max(from, to) + margin + above).Overlaps(new(thing.Place, thing.Place))) continue;
                way = isLevel ? way with { Y = moved.Y } : way with { X = moved.X };
            }
            if (way != default) it.Move(thing, thing.Place + way);
        }
    }
}
