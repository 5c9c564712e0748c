namespace LanternsBelow;

/// <summary>A zone in progress: the seed from which it is generated again, and what has changed in its rooms.</summary>
public sealed class ZoneSaveData
{
    public string zoneName = "";
    public int seed;
    public bool isShowAllMap;
    public RoomSaveData[] rooms = [];

    /// <summary>Rooms that the hero has not seen yet. They are saved too, since their chests were filled by what he carried when he entered the zone.</summary>
    public RoomSaveData[] unseenRooms = [];
    public PlayerSaveData playerData = new();
    public List<string> questsActivated = [];

    /// <summary>What is done in rooms that the hero has not seen: an update of the game may have moved a small story there after he was done with it.</summary>
    public List<string> unseenQuestsActivated = [];

    public RebuildSaveData[] rebuilds = []; // each rebuilding of the whole zone since it was generated from that seed

    public string[] plan = []; // the files of all its rooms. After an update of the game the seed may give others, and the zone begins anew.

    public string company = ""; // the name of the list of enemies that live there now
}

/// <summary>One rebuilding of a whole zone, in which all rooms but one were replaced.</summary>
public sealed class RebuildSaveData
{
    public int seed;
    public int preservedRoom; // the number that the room had before
    public string[] seenSecretRooms = [];
}

/// <summary>What has changed in one room.</summary>
public sealed class RoomSaveData
{
    public int number;
    public bool isVisited;
    public bool isLiveMonsters; // whether enemies live there
    public bool isActivateDisposableStorage; // whether its post box was used, and stays shut
    public int[] chestsOpened = []; // the places of the open chests in the room's list of chests
    public PickableItemData[] pickableItems = [];
    public bool miniQuestActivated;
    public ThingSaveData[] things = [];
}

/// <summary>The state of an <see cref="ISavedThing"/>.</summary>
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
    public Vector3 playerLocalPosition; // saves have a Z, which is always 0
}

/// <summary>Something that lay on the floor of a room.</summary>
public sealed class PickableItemData
{
    public enum TypeItem { Money, Intelligenc, Item }

    public TypeItem typeItem;
    public int amount; // how much money, how many findings, or how many of an item; 0 for a single item
    public string itemId = "";
    public Vector3 itemLocalPosition; // Z is always 0
}
