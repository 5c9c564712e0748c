namespace LanternsBelow;

/// <summary>A zone in progress. It grows again from its seed; this is what has changed in its rooms.</summary>
public sealed class ZoneSaveData
{
    public string zoneName = "";
    public int seed;
    public bool isShowAllMap;
    public RoomSaveData[] rooms = [];

    /// <summary>Rooms that the hero has not seen yet: what lies in their chests depends on what he carried and knew when he came into the zone.</summary>
    public RoomSaveData[] unseenRooms = [];
    public PlayerSaveData playerData = new();
    public List<string> questsActivated = [];

    /// <summary>Each change of the whole zone since it grew from that seed.</summary>
    public RebuildSaveData[] rebuilds = [];

    /// <summary>The files of all its rooms. After an update of the game the seed may give others; then the zone begins anew.</summary>
    public string[] plan = [];

    /// <summary>The name of the list of enemies that live there now.</summary>
    public string company = "";
}

/// <summary>One change of a whole zone, in which everything but one room became another place.</summary>
public sealed class RebuildSaveData
{
    public int seed;

    /// <summary>The number that the room had before.</summary>
    public int preservedRoom;
    public string[] seenSecretRooms = [];
}

/// <summary>What has changed in one room.</summary>
public sealed class RoomSaveData
{
    public int number;
    public bool isVisited, isLiveMonsters, isActivateDisposableStorage;

    /// <summary>The places of the open chests in the room's list of chests.</summary>
    public int[] chestsOpened = [];
    public PickableItemData[] pickableItems = [];
    public bool miniQuestActivated;
    public ThingSaveData[] things = [];
}

/// <summary>What something in a room has written down about itself; see <see cref="IKept"/>.</summary>
public sealed class ThingSaveData
{
    public string kind = "";
    public Vector2 place;
    public string[] kept = [];
}

/// <summary>Where the hero was when the zone was saved.</summary>
public sealed class PlayerSaveData
{
    public int RoomNumber;
    public Vector3 playerLocalPosition;
}

/// <summary>Something that lay on the floor of a room.</summary>
public sealed class PickableItemData
{
    public enum TypeItem { Money, Intelligenc, Item }

    public TypeItem typeItem;

    /// <summary>How much money or how many findings; of a thing only if there are several.</summary>
    public int amount;
    public string itemId = "";
    public Vector3 itemLocalPosition;
}
