namespace LanternsBelow.ZoneGeneration;

/// <summary>The kinds of corridors. A temporal one keeps tiles free for a later corridor, a zone entry those before a door that leads nowhere.</summary>
public enum CorridorAssignment { Straight, Temporal, ZoneEntry, Bent }

/// <summary>Where the second leg of a bent corridor goes: positive is up or to the right, negative down or to the left.</summary>
public enum BendDir { Positive, Negative }

/// <summary>A planned corridor. It is never built, since doors lead straight to each other: it keeps tiles free, so that the map can show it.</summary>
public sealed class CorridorDisposition
{
    public const int DecorativeCorridorLength = 10000, TemporaryCorridorLength = 15, ImportantTemporaryCorridorLength = 10000;

    public readonly DoorDisposition prevRoomDoor;
    public readonly DoorDisposition? newRoomDoor; // the opening at the other end; missing while only space is kept free
    public readonly CorridorAssignment assignment;
    public bool isAdditional; // whether it closes a loop between rooms that were joined already
    public readonly MinMaxCoord rect; // the rectangle around all of it; of a bent one, both legs and what is between them
    public readonly MinMaxCoord rect1, rect2; // the legs of a bent corridor, which overlap in its corner
    public readonly BendDir bendDir;
    public readonly MinMaxCoord[] footprint; // the tiles that nothing else may lie on

    /// <summary>Both openings, of a straight one the lower or left first; none while only space is kept free.</summary>
    public DoorDisposition[] doors { get; } = [];

    /// <summary>Makes the space that is kept free in front of an opening.</summary>
    public CorridorDisposition(DoorDisposition door)
    {
        prevRoomDoor = door;
        bool isDecorative = door.area.isDecorative;
        assignment = isDecorative ? CorridorAssignment.ZoneEntry : CorridorAssignment.Temporal;
        int length = TemporaryCorridorLength;
        if (door.area.obligRoomName != "") length = ImportantTemporaryCorridorLength;
        if (isDecorative) length = DecorativeCorridorLength;
        var (a, b) = (door.point1, door.point2);
        rect = door.orientation switch
        {
            DoorOrientation.Top => new(a.x, b.x, a.y, a.y + length),
            DoorOrientation.Bottom => new(a.x, b.x, a.y - length, a.y),
            DoorOrientation.Left => new(a.x - length, a.x, a.y, b.y),
            DoorOrientation.Right => new(a.x, a.x + length, a.y, b.y),
            _ => throw new ArgumentException("Wrong door orientation"),
        };
        footprint = [isDecorative ? rect : rect.Widen(direction)];
    }

    /// <summary>Makes a straight corridor.</summary>
    CorridorDisposition(DoorDisposition from, DoorDisposition to)
    {
        prevRoomDoor = from;
        newRoomDoor = to;
        assignment = CorridorAssignment.Straight;
        bool isLevel = direction == LineDir.Horizontal;
        bool goesUp = isLevel ? from.point1.x <= to.point1.x : from.point1.y <= to.point1.y; // or to the right
        doors = goesUp ? [from, to] : [to, from];
        RoomCoord start = doors[0].point1, startEnd = doors[0].point2, end = doors[1].point1;
        rect = isLevel ? new(start.x, end.x, start.y, startEnd.y) : new(start.x, startEnd.x, start.y, end.y);
        footprint = [rect.Widen(direction)];
    }

    // A bent corridor out of a right wall, up into a lower wall (bendDir is Positive). The first leg, rect1, passes the whole width of the other opening;
    // the second one, rect2, leads into that opening. Both contain the corner.
    //
    //                  to1___to2
    //                    |   |
    //     from2__________|   |
    //          |         :   |
    //     from1|_________:___|  <- cornerCoord
    CorridorDisposition(DoorDisposition from, DoorDisposition to, BendDir bendDir)
    {
        prevRoomDoor = from;
        newRoomDoor = to;
        assignment = CorridorAssignment.Bent;
        this.bendDir = bendDir;
        doors = [from, to];
        RoomCoord from1 = from.point1, from2 = from.point2, to1 = to.point1, to2 = to.point2;
        rect1 = orientation switch
        {
            DoorOrientation.Top => new(from1.x, from2.x, from1.y, to2.y),
            DoorOrientation.Bottom => new(from1.x, from2.x, to1.y, from1.y),
            DoorOrientation.Left => new(to1.x, from1.x, from1.y, from2.y),
            DoorOrientation.Right => new(from1.x, to2.x, from1.y, from2.y),
            _ => throw new ArgumentException("Wrong door orientation"),
        };
        rect2 = secondElbowOrientation switch
        {
            DoorOrientation.Right => new(from1.x, to1.x, to1.y, to2.y),
            DoorOrientation.Left => new(to1.x, from2.x, to1.y, to2.y),
            DoorOrientation.Top => new(to1.x, to2.x, from1.y, to1.y),
            _ => new(to1.x, to2.x, to1.y, from2.y),
        };
        rect = rect1.Join(rect2);
        var corner = cornerCoord;
        footprint = [rect1.Widen(direction), rect2.Widen(secondElbowDirection), new(corner.x - 1, corner.x + 2, corner.y - 1, corner.y + 2)];
    }

    public DoorOrientation orientation => prevRoomDoor.orientation;

    /// <summary>The line on which it leaves its first door; the second leg of a bent one runs the other way.</summary>
    public LineDir direction => prevRoomDoor.lineDir == LineDir.Horizontal ? LineDir.Vertical : LineDir.Horizontal;
    public LineDir secondElbowDirection => prevRoomDoor.lineDir;
    public int width => prevRoomDoor.width;

    public DoorOrientation secondElbowOrientation => (direction, bendDir) switch
    {
        (LineDir.Horizontal, BendDir.Positive) => DoorOrientation.Top,
        (LineDir.Horizontal, _) => DoorOrientation.Bottom,
        (_, BendDir.Positive) => DoorOrientation.Right,
        _ => DoorOrientation.Left,
    };

    /// <summary>
    /// The point around which some more tiles are kept free: the outer corner, as drawn above; but if the first leg runs up or down, the beginning of its outer
    /// side. With another point the same seed would give another zone, and saved zones would be lost.
    /// </summary>
    RoomCoord cornerCoord => (orientation, bendDir) switch
    {
        (DoorOrientation.Top or DoorOrientation.Left, BendDir.Positive) => new(rect1.xMin, rect1.yMin),
        (DoorOrientation.Top, _) or (DoorOrientation.Right, BendDir.Positive) => new(rect1.xMax, rect1.yMin),
        (DoorOrientation.Bottom, BendDir.Positive) or (DoorOrientation.Left, _) => new(rect1.xMin, rect1.yMax),
        _ => new(rect1.xMax, rect1.yMax),
    };

    /// <summary>The rectangle that it takes, as far as the edge of everything planned where its end is not known yet.</summary>
    public MinMaxCoord GetMinMaxRectCoord(ZoneGenerationState state)
    {
        if (newRoomDoor != null) return rect;
        var all = state.FindTotalMinRect();
        return orientation switch
        {
            DoorOrientation.Top => rect with { yMax = all.yMax },
            DoorOrientation.Bottom => rect with { yMin = all.yMin },
            DoorOrientation.Left => rect with { xMin = all.xMin },
            _ => rect with { xMax = all.xMax },
        };
    }

    public static CorridorDisposition Straight(DoorDisposition from, DoorDisposition to) => new(from, to);

    /// <summary>Makes a corridor with one bend. It turns up or to the right if the other opening is in a lower or left wall.</summary>
    public static CorridorDisposition Bent(DoorDisposition from, DoorDisposition to) =>
        new(from, to, to.orientation is DoorOrientation.Left or DoorOrientation.Bottom ? BendDir.Positive : BendDir.Negative);

    /// <summary>Makes a corridor straight to an area of another room, or none if the opening does not fit in there.</summary>
    public static CorridorDisposition? GetStraightCorridor(DoorDisposition baseDoor, DoorArea targetArea, RoomDisposition targetRoom)
    {
        RoomCoord from = targetRoom.pos + targetArea.points[0], to = targetRoom.pos + targetArea.points[1];
        bool fits = baseDoor.lineDir == LineDir.Horizontal
            ? baseDoor.point1.x >= from.x && baseDoor.point2.x <= to.x
            : baseDoor.point1.y >= from.y && baseDoor.point2.y <= to.y;
        return fits ? Straight(baseDoor, baseDoor.Across(targetArea, targetRoom.pos, targetRoom)) : null;
    }

    /// <summary>Tells whether both legs come out of the wall far enough to turn.</summary>
    public bool IsBentValid(int minGap)
    {
        int first = direction == LineDir.Horizontal ? rect1.width : rect1.height, second = direction == LineDir.Horizontal ? rect2.height : rect2.width;
        return first >= minGap + newRoomDoor!.width && second >= minGap + width;
    }

    public DoorDisposition GetOppositeDoor(DoorDisposition door) => doors[0] == door ? doors[1] : doors[0];

    public bool Uses(RoomDisposition room, DoorArea area)
    {
        foreach (var door in doors)
            if (door.roomDisposition == room && door.area == area) return true;
        return false;
    }
}
