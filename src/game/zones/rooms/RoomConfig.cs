namespace LanternsBelow;

/// <summary>A thing or an enemy that stands in a room.</summary>
/// <param name="rotation">degrees</param>
public sealed record RoomObject(Template template, Vector2 pos, float rotation, Vector2 localScale);

/// <summary>One tile that looks different from the rest: of the floor, or of the lower part of the wall.</summary>
public sealed record SpritedTile(int x, int y, Sprite sprite);

/// <summary>A room as it was authored: its place in a zone, its floor and doors, its looks, and what is in it. It is read once and shared.</summary>
public sealed partial class RoomConfig
{
    public string id = ""; // the path of its file below "rooms", without its ending
    public string roomName = "";

    // its place in a zone
    public RoomType type;
    public int layer; // the main path climbs through the layers from 1 on; rooms of layer 0 may come anywhere
    public int spawnPriority; // above 0 it must be in the zone; of several rooms that may come next, the highest is tried first
    public bool noDuplicates; // whether it comes at most once
    public bool isDisabled; // whether it comes only behind a door that names it
    public bool dontAttachExtraCorridors; // whether it is left out when corridors close loops
    public HeroType[] heroes = []; // the heroes in whose zones the room may be; empty for all

    public Vector2[] floorVerts = []; // the corners of the floor in whole tiles; its lower left corner is (0, 0)
    public DoorArea[] doorAreas = [];

    // its looks
    public RoomStyle baseStyle = null!;
    public RoomStyle? individualStyle; // the room's own style: whatever it names holds instead of the base style
    public SpritedTile[] floorSprites = [], wallSprites = [];
    public readonly Dictionary<Strewn, int> strewn = []; // how many of each kind are strewn about when the room is built
    public bool recyclePaintings; // whether the same picture may hang there twice, once every other does
    public Colour? light; // the light everywhere in the room, without lamps; null for that of the style
    public int wallHeight = 2; // the height of its walls in tiles; they are built of pieces that are two tiles high
    public bool hasUpperBackground; // whether a tall painted background stands behind the floor, and nothing else is drawn there
    public float backgroundHeight; // how many tiles higher the camera may look for it

    // rooms under the open sky have all three
    public bool noUpperWall; // builds no walls
    public bool invisibleFrame; // draws no edges where the floor ends
    public bool surroundWithFloor; // draws the floor further than the hero can walk
    public int surroundingTilesWidth = 3; // how much further, in tiles

    // what is in it
    public RoomObject[] roomProps = [], enemies = [];
    public bool bossRoom; // whether it is a boss's room, though none of its enemies is one
    public Vector2? playerIniCoord; // where the hero begins; null for a door
    public Vector2? portalCoord; // where the way out opens; null for the middle
    public bool dontShowPortal;
    public Vector2 labelPos; // the place of its name on the map: where most floor is around it, from its lower left corner

    /// <summary>Whether planning forgets the room when it is used. So it does with a disabled one, which comes only behind its door.</summary>
    public bool isUnique => noDuplicates || isDisabled;

    public RoomArea area => field ??= new(floorVerts, roomName); // the tiles of its floor
    public Bounds rect => LineHelper.GetMinRect(floorVerts); // the rectangle around its floor

    /// <summary>Its middle, or, where that is in a wall, the place with most floor around it.</summary>
    public Vector2 middle => LineHelper.PolyContainsPoint(floorVerts, rect.Centre) ? rect.Centre : labelPos;

    /// <summary>How many tiles of wall a door takes.</summary>
    public int GetDoorPassageSize(DoorOrientation orientation) => orientation is DoorOrientation.Top or DoorOrientation.Bottom ? Door.Width : Door.Height;

    /// <summary>The areas before which tiles for a corridor are kept free, whatever else is planned. A door that never opens has some too.</summary>
    public IEnumerable<DoorArea> GetObligatoryDoors(DoorArea? exceptArea) =>
        doorAreas.Where(it => it != exceptArea && (it.isDecorative || it.needsRoom));

    public bool IsEnemies => enemies.Length > 0;
    public int EnemyCount => enemies.Count(it => RoleOf(it) is { } role && Room.IsEnemy(role));
    public bool IsBoss => bossRoom || enemies.Any(it => RoleOf(it) is { } role && Room.IsBoss(role));

    static EnemyRole? RoleOf(RoomObject it) =>
        it.template.Prototype.Get<MonsterSpawnPoint>()?.monsterRole ?? it.template.Prototype.Get<UnitEnemy>()?.monsterRole;

    public bool hasWalls => !noUpperWall && wallHeight >= Room.PieceHeight;
    public Colour ambientLight => light ?? baseStyle.ambientLight;
    public FloorProperty[] floors => individualStyle is { floor.Length: > 0 } own ? own.floor : baseStyle.floor;
    public Sprite[] walls => individualStyle is { walls.Length: > 0 } own ? own.walls : baseStyle.walls;
    public Sprite[] GetStrewn(Strewn kind) =>
        individualStyle?.strewn.GetValueOrDefault(kind) is { Length: > 0 } own ? own : baseStyle.strewn.GetValueOrDefault(kind) ?? [];

    public bool IsTurnable(Sprite strewn) => Styles.Has(baseStyle.turnable, strewn) || individualStyle is { } own && Styles.Has(own.turnable, strewn);

    /// <summary>The templates for a wall without a door. An empty list of the room's own means: nothing here, whatever the base style has.</summary>
    public Template[] GetDoorReplacementTemplates(DoorOrientation side) =>
        individualStyle?.GetDoorReplacements(side) ?? baseStyle.GetDoorReplacements(side) ?? [];

    public Template GetDoorTemplate(DoorOrientation orientation) => orientation switch
    {
        DoorOrientation.Top => individualStyle?.topDoor ?? baseStyle.topDoor,
        DoorOrientation.Bottom => individualStyle?.bottomDoor ?? baseStyle.bottomDoor,
        DoorOrientation.Left or DoorOrientation.Right or DoorOrientation.LeftRight => individualStyle?.leftRightDoor ?? baseStyle.leftRightDoor,
        _ => throw new ArgumentException("Wrong door orientation"),
    };
}
