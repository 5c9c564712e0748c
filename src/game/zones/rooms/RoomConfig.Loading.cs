namespace LanternsBelow;

/// <summary>Loads rooms from their files, checks them, and makes variations of them.</summary>
public sealed partial class RoomConfig
{
    static Dictionary<string, RoomConfig> loaded = [];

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
        var ids = files.Order(StringComparer.Ordinal).Select(file => $"{folder}/{Path.GetFileNameWithoutExtension(file)}");
        var rooms = ids.Select(TryLoad).OfType<RoomConfig>();
        return [.. rooms.Where(it => it.heroes.Length == 0 || it.heroes.Contains(hero))];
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

    /// <summary>The quick check in play: logs what is wrong, and the room is used all the same. For authors, RoomCheck looks further.</summary>
    public void Check()
    {
        if (roomName == "") Log.Error("Room name is empty");
        if (floorVerts.Length < 4) Err("contains less than 4 floor verts");
        if (baseStyle == null) Err("contains no base style");
        if (doorAreas.Where((it, i) => it.idx != i).Any()) Err("wrong indexes of door areas");
    }

    void Err(string text) => Log.Error($"Room {roomName}: {text}");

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
}
