namespace LanternsBelow;

/// <summary>A floor.</summary>
/// <param name="sprite">its picture, which repeats</param>
/// <param name="type">decides how steps sound on it</param>
/// <param name="shininiss">how much it mirrors, from 0 to 1</param>
public sealed record FloorProperty(Sprite sprite, FloorType type, float shininiss = 0)
{
    public bool isShininess => shininiss > 0;
}

/// <summary>
/// How the rooms of a land look. A room takes one of its floors and one of its walls. A variation is a copy in which some things are replaced (With). A single
/// room may also have a style of its own, which names only what differs.
/// </summary>
public sealed class RoomStyle : DataAsset
{
    public FloorProperty[] floor = [];
    public Sprite[] walls = [];

    /// <summary>The edges that the walls have: the first word of their pictures. Those of a land are on a sheet of its own: "jungle/thicket".</summary>
    public string edges = "mansion";
    public string? rim; // the rim of the floor along the walls, named in the same way; null for none

    /// <summary>What its cupboards look like, in turn: names on the sheet of treasure, or on that of a land ("churchyard/tool_box").</summary>
    public string[] cupboards = ["cupboard", "bureau", "washstand"];

    public Template topDoor = null!, bottomDoor = null!, leftRightDoor = null!;
    public DoorLooks doors { set => (topDoor, bottomDoor, leftRightDoor) = (value.Top, value.Bottom, value.LeftRight); }

    public Dictionary<Strewn, Sprite[]> strewn = [];
    public Sprite[] turnable = []; // the strewn things that may lie lengthwise too: they have no upper end, and no side that is lit

    /// <summary>The templates that may take the middle of a stretch of wall that got no door.</summary>
    public Template[]? replaceTopWith, replaceBottomWith, replaceLeftWith, replaceRightWith;
    public Sprite? ground; // the picture of what lies beyond the walls, in the dark; without it, old bricks

    /// <summary>How much is seen of that ground: all, where it is open water, or sand under the sun.</summary>
    public Colour groundLight = new(0.2f, 0.19f, 0.26f);

    /// <summary>The floor under water, such as "innsmouth/shallows", which ripples, splashes and has shores. Pictures of shores begin with its name.</summary>
    public string? shallows;
    public bool isOpenAir; // whether it has no roof: behind a gate the ground goes on, where elsewhere a passage begins

    /// <summary>Whether its walls are a row of houses, or hills: they are as high as their picture, and go on beyond the room.</summary>
    public bool hasSkyline;

    /// <summary>Whether the sun stands high: nothing is darker along the walls, lamps are hardly seen, and units have a sharp shadow beside them.</summary>
    public bool isNoon;
    public Action<Room>? addToRoom; // adds what all rooms of the land have, such as weather and a view
    public Action<Room, Door>? path; // draws a path to a door; secret ones get none

    /// <summary>Builds the fence that such a land has instead of walls: on the border tile (x, y), whose object is the second argument.</summary>
    public Action<RoomArea, SceneObject, int, int>? fence;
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
