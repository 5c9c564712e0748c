namespace LanternsBelow;

/// <summary>The left side of <see cref="UIQuestInventoryScreen"/>: what is asked for, and slots for the items.</summary>
public sealed class UIQuestInventoryWindow : LocalInventoryUIManager, IDropInventoryItem
{
    // The thing for which the items are wanted
    public SceneObject roomItemPortret = null!; // the frame of its picture
    public Image roomItemIco = null!;
    public Label roomItemName = null!, description = null!;

    public Button buttonAtivate = null!;

    QuestInventoryData data = null!;
    object? senderData; // the thing itself, or whatever has opened the screen

    static Inventory Pockets => PlayerManager.instancePlayer!.inventory;

    /// <summary>The items that are still missing. Each needs a slot of its own; how many lie in it does not count.</summary>
    public List<ItemData> missing
    {
        get
        {
            List<ItemData> wanted = [.. data.items];
            foreach (var slot in inventory.allItems)
                if (slot.item?.data is { } given) wanted.Remove(given);
            return wanted;
        }
    }

    public void StartShow(QuestInventoryData data, object? sender)
    {
        this.data = data;
        senderData = sender;
        roomItemName.Text = LocalizationManager.GetText(data.roomItemName);
        description.Text = LocalizationManager.GetText(data.description);
        description.StandBelow(roomItemName);
        roomItemIco.Sprite = data.roomItemIco;
        roomItemPortret.Active = data.roomItemIco != null;
        buttonAtivate.SetWords(data.activateButtonName);
        Initialize(new(this, QuestInventory.slotSetting, new()));
        inventory.OnItemRemove += _ => CheckActivateButton();
        inventory.OnNewItemAdd += (_, _) => CheckActivateButton();
        ActiveButton(true);
        CheckActivateButton();
    }

    public override void Disable()
    {
        ActiveButton(false);
        base.Disable();
    }

    public void ActiveButton(bool isActive) => buttonAtivate.Object.Active = isActive;
    void CheckActivateButton() => buttonAtivate.IsInteractable = inventory.allItems.Exists(it => it.item?.data != null);

    /// <summary>Called by the button: hands over the items in the slots, if they are what is asked for.</summary>
    public void Activate()
    {
        if (missing.Count > 0) Fail();
        else Succeed();
    }

    void Succeed()
    {
        CloseScreen(data.isDropItem);
        RunEvents(data.successfulEvents);
        (senderData as ISuccessfulQuestEvent)?.OnSuccessfulQuestEvent();
    }

    void Fail()
    {
        bool isFull = inventory.allItems.TrueForAll(it => it.item?.data != null);
        RemoveAllItems(isDrop: true);
        (senderData as IFailedQuestEvent)?.OnFailedQuestEvent();
        UIQuestInventoryScreen.Close();
        GameUIMessages.DisplayText(isFull ? Texts.ThatIsNotWhatIsAskedFor : Texts.SomethingIsStillMissing, Colour.White);
        UISoundsManager.Instance?.PlayRefusal();
        RunEvents(data.failedEvents);
    }

    void CloseScreen(bool isDropItems)
    {
        RemoveAllItems(isDropItems);
        UIQuestInventoryScreen.Close();
    }

    void RunEvents(GamePlayEvent?[] events)
    {
        foreach (var it in events) it?.Run(senderData);
    }

    /// <param name="isDrop">whether all items fall to the floor; otherwise one from each slot is used up, and only the rest falls</param>
    public void RemoveAllItems(bool isDrop)
    {
        foreach (var slot in inventory.allItems)
        {
            if (slot.item is not { data: { } item, count: var count }) continue;
            slot.item = null;
            for (int i = isDrop ? 0 : 1; i < count; i++)
                ItemDroperHelper.DropItem(item, ZoneManager.instance!.actualRoom!, PlayerManager.instancePlayer!.Position);
        }
    }

    public override void UseItem(int slot) => DropSelectItem();

    /// <summary>Called when items are dropped from the slots: puts them back into the hero's inventory, as far as there is room.</summary>
    /// <returns>how many are left</returns>
    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount)
    {
        for (int left = itemCount; left > 0; left--)
            if (!Pockets.TryAddItem(new() { data = testItem.data })) return left;
        return 0;
    }
}
