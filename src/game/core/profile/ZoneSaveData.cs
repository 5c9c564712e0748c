namespace LanternsBelow;

/// <summary>A zone in progress. It grows again from its seed; this is what has changed in the rooms the hero has seen.</summary>
public sealed class ZoneSaveData
{
    public string zoneName = "";
    public int seed;
    public bool isShowAllMap;
    public RoomSaveData[] rooms = [];
    public PlayerSaveData playerData = new();
    public List<string> questsActivated = [];
}

public sealed class RoomSaveData
{
    public int number;
    public bool isVisited, isLiveMonsters, isActivateDisposableStorage;

    /// <summary>Places in the room's list of chests.</summary>
    public int[] chestsOpened = [];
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
