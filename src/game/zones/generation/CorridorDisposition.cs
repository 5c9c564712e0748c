namespace LanternsBelow.ZoneGeneration;

/// <summary>The kinds of corridors. A temporal one keeps tiles free for a later corridor, a zone entry those before a door that leads nowhere.</summary>
public enum CorridorAssignment { Straight, Temporal, ZoneEntry, Bent }

/// <summary>Where the second leg of a bent corridor goes: positive is up or to the right, negative down or to the left.</summary>
public enum BendDir { Positive, Negative }

/// <summary>A planned corridor. It is never built, since doors lead straight to each other: it keeps tiles free, so that the map can show it.</summary>
public sealed class CorridorDisposition
{
    // how many tiles are kept free in front of a door
    public const int TemporaryCorridorLength = 15; // behind which any room will follow
    public const int ImportantTemporaryCorridorLength = 10000; // behind which a certain room must follow
    public const int DecorativeCorridorLength = 10000; // that leads nowhere

    public readonly DoorDisposition prevRoomDoor;
    public readonly DoorDisposition? newRoomDoor; // the door at the other end; missing while only space is kept free
    public readonly CorridorAssignment assignment;
    public bool isAdditional; // whether it closes a loop between rooms that were joined already
    public readonly MinMaxCoord rect; // the rectangle around all of it; of a bent one, both legs and what is between them
    public readonly MinMaxCoord rect1, rect2; // the legs of a bent corridor, which overlap in its corner
    public readonly BendDir bendDir;
    public readonly MinMaxCoord[] footprint; // the tiles that nothing else may lie on

    /// <summary>Both doors, of a straight one the lower or left first; none while only space is kept free.</summary>
    public DoorDisposition[] doors { get; } = [];

    /// <summary>Makes the space that is kept free in front of a door.</summary>
    public CorridorDisposition(DoorDisposition door)
    {
        prevRoomDoor = door;
        bool isDecorative = door.area.isDecorative;
        assignment = isDecorative ? CorridorAssignment.ZoneEntry : CorridorAssignment.Temporal;
        int length = isDecorative ? DecorativeCorridorLength
            : door.area.obligRoomName != "" ? ImportantTemporaryCorridorLength : TemporaryCorridorLength;
        rect = door.rect.StretchTo(orientation, door.rect.Reach(orientation) + length);
        footprint = [isDecorative ? rect : rect.Widen(direction)];
    }

    public static CorridorDisposition Straight(DoorDisposition from, DoorDisposition to) => new(from, to);

    /// <summary>Makes a corridor straight to an area of another room, or none if a door opposite this one does not fit in there.</summary>
    public static CorridorDisposition? GetStraightCorridor(DoorDisposition baseDoor, DoorArea targetArea, RoomDisposition targetRoom)
    {
        var target = DoorDisposition.Of(targetArea, targetRoom.pos);
        var wall = baseDoor.lineDir;
        bool fits = baseDoor.point1.Along(wall) >= target.point1.Along(wall) && baseDoor.point2.Along(wall) <= target.point2.Along(wall);
        return fits ? Straight(baseDoor, baseDoor.Across(targetArea, targetRoom.pos, targetRoom)) : null;
    }

    CorridorDisposition(DoorDisposition from, DoorDisposition to)
    {
        prevRoomDoor = from;
        newRoomDoor = to;
        assignment = CorridorAssignment.Straight;
        doors = orientation is DoorOrientation.Top or DoorOrientation.Right ? [from, to] : [to, from];
        rect = Leg(from, to);
        footprint = [rect.Widen(direction)];
    }

    /// <summary>Makes a corridor with one bend. It turns up or to the right if the other door is in a lower or left wall.</summary>
    public static CorridorDisposition Bent(DoorDisposition from, DoorDisposition to) =>
        new(from, to, to.orientation is DoorOrientation.Left or DoorOrientation.Bottom ? BendDir.Positive : BendDir.Negative);

    // Here it goes out of a right wall, and up into a lower wall (bendDir is Positive). Both legs contain the corner.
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
        rect1 = Leg(from, to);
        rect2 = Leg(to, from);
        rect = rect1.Join(rect2);
        var (x, y) = cornerCoord;
        MinMaxCoord aroundCorner = new(x - 1, x + 2, y - 1, y + 2);
        footprint = [rect1.Widen(direction), rect2.Widen(secondElbowDirection), aroundCorner];
    }

    /// <summary>The tiles from a door outwards, until the other door is reached, or passed in its whole width.</summary>
    static MinMaxCoord Leg(DoorDisposition from, DoorDisposition to) => from.rect.StretchTo(from.orientation, to.rect.Reach(from.orientation));

    public DoorOrientation orientation => prevRoomDoor.orientation;

    /// <summary>How it leaves its first door. The second leg of a bent one, here called the second elbow, runs the other way.</summary>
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
    /// The tile around which some more are kept free: the outer corner, as drawn above. If the first leg runs up or down, it is no corner, but the place where
    /// the outer side of that leg begins: saved zones were planned so.
    /// </summary>
    RoomCoord cornerCoord => (orientation, bendDir) switch
    {
        (DoorOrientation.Top or DoorOrientation.Left, BendDir.Positive) => new(rect1.xMin, rect1.yMin),
        (DoorOrientation.Top, _) or (DoorOrientation.Right, BendDir.Positive) => new(rect1.xMax, rect1.yMin),
        (DoorOrientation.Bottom, BendDir.Positive) or (DoorOrientation.Left, _) => new(rect1.xMin, rect1.yMax),
        _ => new(rect1.xMax, rect1.yMax),
    };

    /// <summary>The rectangle that it takes, as far as the edge of everything planned where its end is not known yet.</summary>
    public MinMaxCoord GetMinMaxRectCoord(ZoneGenerationState state) =>
        newRoomDoor != null ? rect : rect.StretchTo(orientation, state.FindTotalMinRect().Reach(orientation));

    /// <summary>Tells whether both legs come out of the wall far enough to turn.</summary>
    public bool IsBentValid(int minGap) =>
        rect1.Length(direction) >= minGap + newRoomDoor!.width && rect2.Length(secondElbowDirection) >= minGap + width;

    public DoorDisposition GetOppositeDoor(DoorDisposition door) => doors[0] == door ? doors[1] : doors[0];

    public bool Uses(RoomDisposition room, DoorArea area) => Array.Exists(doors, it => it.roomDisposition == room && it.area == area);
}
