namespace LanternsBelow;

/// <summary>A floor: its picture, which repeats, how steps sound on it, and how much it mirrors.</summary>
public sealed record FloorProperty(Sprite sprite, FloorType type, float shininiss = 0)
{
    public bool isShininess => shininiss > 0;
}

/// <summary>
/// How the rooms of a landscape look. A room takes one floor and one wall of it; the walls are drawn around its floor polygon.
/// A variation is a copy with some lists replaced; a single room may also have a style of its own, which names only what differs.
/// </summary>
public sealed class RoomStyle : DataAsset
{
    public FloorProperty[] floor = [];
    public Sprite[] walls = [];

    /// <summary>Which tops the walls have: the first word of their pictures.</summary>
    public string edges = "mansion";

    /// <summary>What is laid along the walls: the second word of its pictures.</summary>
    public string? rim;

    /// <summary>What its cupboards look like, in turn: names on the sheet of treasure.</summary>
    public string[] cupboards = ["cupboard", "bureau", "washstand"];

    public Template topDoor = null!, bottomDoor = null!, leftRightDoor = null!;
    public DoorLooks doors { set => (topDoor, bottomDoor, leftRightDoor) = (value.Top, value.Bottom, value.LeftRight); }

    public Dictionary<Strewn, Sprite[]> strewn = [];

    /// <summary>What may take the middle of a stretch of wall that got no door.</summary>
    public Template[]? replaceTopWith, replaceBottomWith, replaceLeftWith, replaceRightWith;

    /// <summary>What lies beyond the walls, in the dark. Without it, old bricks.</summary>
    public Sprite? ground;

    /// <summary>No roof: behind a gate the ground goes on, where elsewhere a passage begins.</summary>
    public bool isOpenAir;

    public Colour ambientLight = new(0.3f, 0.3f, 0.44f);

    public Template[]? GetDoorReplacements(DoorOrientation side) => side switch
    {
        DoorOrientation.Top => replaceTopWith,
        DoorOrientation.Bottom => replaceBottomWith,
        DoorOrientation.Left => replaceLeftWith,
        DoorOrientation.Right => replaceRightWith,
        _ => throw new ArgumentException("Wrong door orientation"),
    };

    public RoomStyle With(Action<RoomStyle> change)
    {
        var copy = (RoomStyle)MemberwiseClone();
        change(copy);
        return copy;
    }
}
