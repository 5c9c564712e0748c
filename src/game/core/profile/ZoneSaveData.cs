namespace LanternsBelow;

/// <summary>A zone in progress. It grows again from its seed; this is what has changed in the rooms the hero has seen.</summary>
public sealed class ZoneSaveData
{
    public string zoneName = "";
    public int seed;

    /// <summary>How it has changed since it grew from that seed.</summary>
    public RebuildSaveData[] rebuilds = [];

    /// <summary>The files of all its rooms. After an update of the game the seed may give others; then the zone begins anew.</summary>
    public string[] plan = [];
    public bool isShowAllMap;
    public RoomSaveData[] rooms = [];
    public PlayerSaveData playerData = new();
    public List<string> questsActivated = [];

    /// <summary>The things in each chest of the zone, opened or not: which they are depends on what the hero carried and knew when he first came.</summary>
    public string[][] chestItems = [];
}

/// <summary>Once, everything but one room became another place.</summary>
public sealed class RebuildSaveData
{
    public int seed;

    /// <summary>The number that the room had before.</summary>
    public int preservedRoom;
    public string[] seenSecretRooms = [];
}

public sealed class RoomSaveData
{
    public int number;
    public bool isVisited, isLiveMonsters, isActivateDisposableStorage;

    /// <summary>One of its altars was chosen, so the others have gone out.</summary>
    public bool isAltarUsed;

    /// <summary>Places in the room's lists of chests and of doors.</summary>
    public int[] chestsOpened = [], doorsOpened = [];

    /// <summary>Of each lock that the story can put on the doors, whether it holds.</summary>
    public bool[] doorsBlocked = [];

    /// <summary>What each seller has laid out; nothing before the hero has asked.</summary>
    public string[][] shopItems = [];
    public PickableItemData[] pickableItems = [];
    public bool miniQuestActivated;
}

public sealed class PlayerSaveData
{
    public int RoomNumber;
    public Vector3 playerLocalPosition;
}

public sealed class PickableItemData
{
    public enum TypeItem { Money, Intelligenc, Item }

    public TypeItem typeItem;
    public int amount;
    public string itemId = "";
    public Vector3 itemLocalPosition;
}
