namespace LanternsBelow;

/// <summary>How the wall of a door runs, like <see cref="LineDir"/>: upper and lower walls are Horizontal, side walls Vertical.</summary>
public enum DoorGroup { None, Vertical, Horizontal }

/// <summary>A stretch of a room's wall where a door may be built, and what must or must not be behind it.</summary>
public sealed class DoorArea
{
    public string name = ""; // its line in the room file
    public int idx; // its place in the list of its room
    public RoomCoord[] points = [default, default]; // both ends of the stretch, in tiles of the room, the lower or left one first
    public DoorOrientation orientation;

    // the room behind it
    public bool isObligatory; // whether there must be one
    public string obligRoomName = ""; // the one that it must be; empty for any
    public DoorState obligState; // Secret if it must be a secret one; None for any

    // the door
    public bool isDecorative; // whether it always stands here, and never opens
    public bool isPlayerSpawnPoint; // whether the hero enters the zone by it
    public bool neverUnlocksAfterBattle; // whether it is a way in only: behind the hero it shuts for good
    public Template? template; // a door unlike those of its style; null for one of those

    // what stands here if no door was built. With neither of these, the style of the room decides
    public Template? replaceEmptyWith; // this thing
    public bool replaceEmptyWithWall; // nothing but wall

    /// <summary>Whether there must be a room behind it.</summary>
    public bool needsRoom => isObligatory || obligState != DoorState.None;

    /// <summary>Whether a certain room belongs behind it, so that the main path must not use it.</summary>
    public bool isReserved => obligRoomName != "" || obligState == DoorState.Secret;
    public RoomConfig? obligRoom => obligRoomName == "" ? null : RoomConfig.Load(obligRoomName);
    public LineDir lineDir => orientation is DoorOrientation.Top or DoorOrientation.Bottom ? LineDir.Horizontal : LineDir.Vertical;
    public DoorGroup group => lineDir == LineDir.Horizontal ? DoorGroup.Horizontal : DoorGroup.Vertical;
    public int length => points[1].Along(lineDir) - points[0].Along(lineDir); // tiles

    public Vector2 Center => (points[0].ToVector2() + points[1].ToVector2()) / 2;

    /// <summary>Makes a copy that is only as wide as the door that stands there.</summary>
    public DoorArea Around(RoomCoord at, int width)
    {
        var area = (DoorArea)MemberwiseClone();
        area.points = [at, at.MovedAlong(lineDir, width)];
        return area;
    }

    /// <summary>Tells whether two stretches are on the same wall, and have some of it in common.</summary>
    public bool Overlaps(DoorArea other)
    {
        bool isOnSameWall = orientation == other.orientation && WallCoordinate == other.WallCoordinate;
        return isOnSameWall && points[0].Along(lineDir) < other.points[1].Along(lineDir) && other.points[0].Along(lineDir) < points[1].Along(lineDir);
    }

    int WallCoordinate => lineDir == LineDir.Horizontal ? points[0].y : points[0].x; // the one that all places on its wall have in common

    /// <summary>Tells whether a corridor can lead straight from here to another stretch: they are in opposite walls, as left and right.</summary>
    public bool IsPair(DoorArea other) => orientation == other.orientation switch
    {
        DoorOrientation.Top => DoorOrientation.Bottom,
        DoorOrientation.Bottom => DoorOrientation.Top,
        DoorOrientation.Left => DoorOrientation.Right,
        DoorOrientation.Right => DoorOrientation.Left,
        _ => throw new ArgumentException("Wrong door orientation"),
    };
}
