namespace LanternsBelow;

/// <summary>A thing that stands in a room.</summary>
public sealed record RoomObject(Template template, Vector2 pos, float rotation, Vector2 localScale);

/// <summary>One tile that looks different from the rest: of the floor, or of the lower part of the wall.</summary>
public sealed record SpritedTile(int x, int y, Sprite sprite);

/// <summary>A room as it was authored: its floor, where doors may go, how it looks and what stands in it. It is read once and shared.</summary>
public sealed class RoomConfig
{
    static Dictionary<string, RoomConfig> loaded = [];
    public string id = ""; // the path of its file below "rooms", without its ending
    public string roomName = "";
    public RoomType type;
    public int layer; // the layer from which it comes: the main path climbs through them from 1 on; rooms of layer 0 may come anywhere

    /// <summary>How much the room is wanted. Above 0 it must be in the zone; of several candidates the highest is tried first.</summary>
    public int spawnPriority;
    public bool noDuplicates, isDisabled, bossRoom, dontAttachExtraCorridors;
    public HeroType[] heroes = []; // the heroes in whose zones the room may be; empty for all
    public Vector2[] floorVerts = []; // the corners of the floor in whole tiles; its lower left corner is (0, 0)
    public DoorArea[] doorAreas = [];
    public RoomStyle baseStyle = null!;
    public RoomStyle? individualStyle; // the room's own style: whatever it names holds instead of the base style
    public SpritedTile[] floorSprites = [], wallSprites = [];

    // rooms under the open sky have all three
    public bool noUpperWall; // builds no walls
    public bool invisibleFrame; // draws no edges where the floor ends
    public bool surroundWithFloor; // draws the floor further than the hero can walk
    public int surroundingTilesWidth = 3;
    public int wallHeight = 2; // the height of its walls in tiles; they are built of pieces that are two tiles high

    /// <summary>Whether a tall painted background stands behind the floor: nothing else is drawn there, and the camera may look so much higher.</summary>
    public bool hasUpperBackground;
    public float backgroundHeight;
    public Colour? light;

    public RoomObject[] roomProps = [], enemies = [];
    public Vector2? playerIniCoord, portalCoord;
    public bool dontShowPortal;
    public Vector2 labelPos; // the place of its name on the map: where most floor is around it, from its lower left corner
    public bool recyclePaintings; // whether the same picture may hang there twice, once every other does
    public readonly Dictionary<Strewn, int> strewn = []; // how many of each kind are strewn about when the room is built

    public bool hasWalls => !noUpperWall && wallHeight >= Room.PieceHeight;
    public RoomArea area => field ??= new(floorVerts, roomName);
    public Bounds rect => LineHelper.GetMinRect(floorVerts);

    /// <summary>Its middle, or, where that is in a wall, the place with most floor around it.</summary>
    public Vector2 middle => LineHelper.PolyContainsPoint(floorVerts, rect.Centre) ? rect.Centre : labelPos;
    public Colour ambientLight => light ?? baseStyle.ambientLight;
    public bool IsEnemies => enemies.Length > 0;
    public int EnemyCount => enemies.Count(it => RoleOf(it) is { } role && Room.IsEnemy(role));
    public bool IsBoss => bossRoom || enemies.Any(it => RoleOf(it) is { } role && Room.IsBoss(role));
    public bool isUnique => noDuplicates || isDisabled; // a disabled room does not go back into the lists either: it comes only behind the door that names it

    static EnemyRole? RoleOf(RoomObject it) =>
        it.template.Prototype.Get<MonsterSpawnPoint>()?.monsterRole ?? it.template.Prototype.Get<UnitEnemy>()?.monsterRole;

    public static RoomConfig Load(string id) => loaded.TryGetValue(id, out var config) ? config : loaded[id] = RoomFile.Read(id);

    /// <summary>Reads a room again, since its author may have changed the file, and logs what looks wrong. PERF: in play rooms are not checked.</summary>
    public static RoomConfig LoadAnew(string id)
    {
        var room = loaded[id] = RoomFile.Read(id);
        foreach (string fault in RoomCheck.FaultsOf(room)) Log.Error($"The room {RoomFiles.PathOf(id)}: {fault}");
        return room;
    }

    /// <summary>The rooms of a folder that may be in a hero's zone, in the order of their names.</summary>
    public static RoomConfig[] LoadAll(string folder, HeroType hero)
    {
        string path = Assets.FullPath($"rooms/{folder}");
        string[] files = Directory.Exists(path) ? Directory.GetFiles(path, "*.json") : [];
        if (files.Length == 0) Log.Error($"There are no rooms in {path}");
        return [.. files.Order(StringComparer.Ordinal).Select(file => TryLoad($"{folder}/{Path.GetFileNameWithoutExtension(file)}")).OfType<RoomConfig>()
            .Where(it => it.heroes.Length == 0 || it.heroes.Contains(hero))];
    }

    /// <summary>Reads a room, or gives null for a broken file, without which a zone does.</summary>
    static RoomConfig? TryLoad(string id)
    {
        try
        {
            return Load(id);
        }
        catch (InvalidDataException e)
        {
            Log.Error(e.Message);
            return null;
        }
    }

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

    /// <summary>Makes the same room with other places for doors.</summary>
    public RoomConfig WithDoors(DoorArea[] areas)
    {
        var copy = (RoomConfig)MemberwiseClone();
        copy.doorAreas = areas;
        for (int i = 0; i < areas.Length; i++) areas[i].idx = i;
        return copy;
    }

    /// <summary>Makes the same room in the style of another land.</summary>
    public RoomConfig In(RoomStyle land)
    {
        var copy = (RoomConfig)MemberwiseClone();
        copy.baseStyle = land;
        copy.light = null;
        return copy;
    }

    /// <summary>The quick check in play: logs what is wrong, and the room is used all the same. For authors, RoomCheck looks further.</summary>
    public void Check()
    {
        if (roomName == "") Log.Error("Room name is empty");
        if (floorVerts.Length < 4) Err("contains less than 4 floor verts");
        if (baseStyle == null) Err("contains no base style");
        if (doorAreas.Where((it, i) => it.idx != i).Any()) Err("wrong indexes of door areas");
    }

    void Err(string text) => Log.Error($"Room {roomName}: {text}");

    /// <summary>How many tiles of wall a door takes.</summary>
    public int GetDoorPassageSize(DoorOrientation orientation) => orientation is DoorOrientation.Top or DoorOrientation.Bottom ? Door.Width : Door.Height;

    /// <summary>The stretches before which space for a corridor is kept free, whatever else is planned: also for a door that never opens.</summary>
    public IEnumerable<DoorArea> GetObligatoryDoors(DoorArea? exceptArea) =>
        doorAreas.Where(it => it != exceptArea && (it.isDecorative || it.isObligatory || it.obligState != DoorState.None));
}
