namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// The kinds of corridors. Straight and Bent ones join two doors. The others start at one door and only keep tiles free: Temporal ones until a room is planned
/// behind that door, ZoneEntry ones for good, since their door leads nowhere.
/// </summary>
public enum CorridorAssignment { Straight, Temporal, ZoneEntry, Bent }

/// <summary>Where the second leg of a bent corridor goes: positive is up or to the right, negative down or to the left.</summary>
public enum BendDir { Positive, Negative }

/// <summary>
/// A planned corridor. It is never built: the hero comes out of one door as soon as he goes through the other. But the map shows corridors, so their tiles are
/// kept free in the plan.
/// </summary>
public sealed class CorridorDisposition
{
    // How many tiles are kept free in front of a door
    public const int TemporaryCorridorLength = 15; // if any room may follow there
    public const int ImportantTemporaryCorridorLength = 10000; // if a certain room must follow there
    public const int DecorativeCorridorLength = 10000; // if the door leads nowhere

    public readonly CorridorAssignment assignment;
    public readonly DoorDisposition prevRoomDoor; // the door that it starts from
    public readonly DoorDisposition? newRoomDoor; // the door at the other end; null for a corridor that only keeps tiles free
    public bool isAdditional; // whether it joins two rooms between which there was another way already
    public readonly MinMaxCoord rect; // the rectangle around the whole corridor
    public readonly MinMaxCoord rect1, rect2; // the two legs of a bent corridor; both contain the corner
    public readonly BendDir bendDir; // of a bent corridor
    public readonly MinMaxCoord[] footprint; // the tiles that no room and no other corridor may lie on

    /// <summary>Both doors. Those of a straight corridor are in order: the lower or left one is the first. Empty if it only keeps tiles free.</summary>
    public DoorDisposition[] doors { get; } = [];

    /// <summary>Makes a corridor that only keeps the tiles in front of a door free.</summary>
    public CorridorDisposition(DoorDisposition door)
    {
        prevRoomDoor = door;
        bool isDecorative = door.area.isDecorative;
        assignment = isDecorative ? CorridorAssignment.ZoneEntry : CorridorAssignment.Temporal;
        int length = TemporaryCorridorLength;
        if (isDecorative) length = DecorativeCorridorLength;
        else if (door.area.obligRoomName != "") length = ImportantTemporaryCorridorLength;
        rect = door.rect.StretchTo(orientation, door.rect.Reach(orientation) + length);
        footprint = [isDecorative ? rect : rect.Widen(direction)];
    }

    public static CorridorDisposition Straight(DoorDisposition from, DoorDisposition to) => new(from, to);

    /// <summary>Makes a corridor straight ahead to an area of another room. Null if that area does not reach along the whole width of this door.</summary>
    public static CorridorDisposition? GetStraightCorridor(DoorDisposition baseDoor, DoorArea targetArea, RoomDisposition targetRoom)
    {
        var wholeArea = DoorDisposition.Of(targetArea, targetRoom.pos);
        var wall = baseDoor.lineDir;
        bool beginsBefore = wholeArea.point1.Along(wall) <= baseDoor.point1.Along(wall);
        bool endsBehind = wholeArea.point2.Along(wall) >= baseDoor.point2.Along(wall);
        return beginsBefore && endsBehind ? Straight(baseDoor, baseDoor.Across(targetArea, targetRoom.pos, targetRoom)) : null;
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

    /// <summary>The tiles from a door straight out of its wall, as far as the other door reaches in that direction.</summary>
    static MinMaxCoord Leg(DoorDisposition from, DoorDisposition to) => from.rect.StretchTo(from.orientation, to.rect.Reach(from.orientation));

    public int width => prevRoomDoor.width;

    /// <summary>The wall that the corridor starts from, and so the side to which it goes.</summary>
    public DoorOrientation orientation => prevRoomDoor.orientation;

    /// <summary>How it leaves its first door: upright or level. The second leg of a bent one, here called the second elbow, runs the other way.</summary>
    public LineDir direction => prevRoomDoor.lineDir == LineDir.Horizontal ? LineDir.Vertical : LineDir.Horizontal;
    public LineDir secondElbowDirection => prevRoomDoor.lineDir;

    public DoorOrientation secondElbowOrientation => (direction, bendDir) switch
    {
        (LineDir.Horizontal, BendDir.Positive) => DoorOrientation.Top,
        (LineDir.Horizontal, _) => DoorOrientation.Bottom,
        (_, BendDir.Positive) => DoorOrientation.Right,
        _ => DoorOrientation.Left,
    };

    /// <summary>
    /// The tile around which some more are kept free: the outer corner, as drawn above. If the first leg runs up or down, it is the place where the outer side
    /// of that leg begins instead. That was a mistake, but saved zones were planned with it, and have to be planned the same again.
    /// </summary>
    RoomCoord cornerCoord => (orientation, bendDir) switch
    {
        (DoorOrientation.Top or DoorOrientation.Left, BendDir.Positive) => new(rect1.xMin, rect1.yMin),
        (DoorOrientation.Top, _) or (DoorOrientation.Right, BendDir.Positive) => new(rect1.xMax, rect1.yMin),
        (DoorOrientation.Bottom, BendDir.Positive) or (DoorOrientation.Left, _) => new(rect1.xMin, rect1.yMax),
        _ => new(rect1.xMax, rect1.yMax),
    };

    /// <summary>The rectangle around it. If it only keeps tiles free, it ends at the edge of the plan as it is now, since nothing lies beyond.</summary>
    public MinMaxCoord GetMinMaxRectCoord(ZoneGenerationState state) =>
        newRoomDoor != null ? rect : rect.StretchTo(orientation, state.FindTotalMinRect().Reach(orientation));

    /// <summary>Tells whether a bent corridor runs straight for some tiles at both doors before it turns.</summary>
    /// <param name="minGap">the number of these tiles</param>
    public bool IsBentValid(int minGap) =>
        rect1.Length(direction) >= minGap + newRoomDoor!.width && rect2.Length(secondElbowDirection) >= minGap + width;

    public DoorDisposition GetOppositeDoor(DoorDisposition door) => doors[0] == door ? doors[1] : doors[0];

    public bool Uses(RoomDisposition room, DoorArea area) => Array.Exists(doors, it => it.roomDisposition == room && it.area == area);
}
