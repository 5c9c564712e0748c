namespace LanternsBelow.GamePlayEvents;

/// <summary>
/// A request for items. A screen shows one slot for each. If the hero hands in the right ones, the successful events run, otherwise the failed ones.
/// </summary>
public sealed class QuestInventoryData
{
    public int roomItemName;
    public Sprite? roomItemIco;
    public int description, activateButtonName;

    /// <summary>Whether the hero gets the right items back.</summary>
    public bool isDropItem;
    public ItemData[] items = [];
    public GamePlayEvent?[] successfulEvents = [], failedEvents = [];

    public int GetAmountSlots() => items.Length;
}

/// <summary>The request that is open, or was last, and the object that made it: this is told how it ended.</summary>
public static class QuestInventory
{
    public static QuestInventoryData? questData { get; set; }
    public static object? questSender { get; set; }

    /// <summary>One slot for each item that is asked for.</summary>
    public static InventorySlotsSettings slotSetting
    {
        get
        {
            int count = questData?.GetAmountSlots() ?? 0;
            return new()
            {
                bagSlotCount = count, openBagSlots = count, bagSlotNameId = Texts.EmptyPlace, bagSlotDescriptionId = Texts.PutHereWhatIsAskedFor,
            };
        }
    }

    public static void ShowQuestInventory(QuestInventoryData data, object? sender)
    {
        questData = data;
        questSender = sender;
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.questInventory);
    }
}

/// <summary>Opens a request for items.</summary>
public sealed class QuestInventoryEvent : GamePlayEvent
{
    public QuestInventoryData data = new();

    public override void Run(object? sender) => QuestInventory.ShowQuestInventory(data, sender);
}

/// <summary>A thing that asks for items, and is told when the right ones were handed in.</summary>
public interface ISuccessfulQuestEvent
{
    void OnSuccessfulQuestEvent();
}

/// <summary>A thing that asks for items, and is told when others were handed in.</summary>
public interface IFailedQuestEvent
{
    void OnFailedQuestEvent();
}
