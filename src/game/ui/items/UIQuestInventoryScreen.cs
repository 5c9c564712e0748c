namespace LanternsBelow;

/// <summary>The screen "QuestInventory", in which the hero hands over items for a quest. What is left in its slots falls to the floor.</summary>
public sealed class UIQuestInventoryScreen : PocketsScreen
{
    public UIQuestInventoryWindow questWindow = null!;
    public UIQuestPlayerInventory playerInventory = null!;

    protected override LocalInventoryUIManager Theirs => questWindow;
    protected override LocalInventoryUIManager Own => playerInventory;
    protected override int defaultActiveSlot => 12; // the first of the bag

    public static void Build(SceneObject it)
    {
        var panel = BuildPanel(it, UIElementTypes.World);
        var frame = panel.AddPaper(Rect.At(new(0, 1), new(48, -48), new(184, 184)));
        var ground = frame.AddImage("Ground", null, new() { Size = new(152, 152) });
        ground.Colour = Tone.Field;
        var picture = frame.AddImage("Picture", null, new() { Size = new(136, 136) });
        picture.KeepsShape = true;
        var slots = panel.AddElement("Slots", Rect.At(new(0, 1), new(56, -396), new(0, 112)));
        slots.Add(new Row { Spacing = 8 });
        slots.Get<Rect>()!.FitsWidth = true;
        var pockets = PocketsPanel.Build(it);
        var window = new UIQuestInventoryWindow
        {
            gridCommonSlot = slots, paranetCanvas = it.Get<Canvas>()!, infoWindow = UIItemInfoWindow.Build<UIQuestItemInfo>(panel, new(48, -656), 792),
            roomItemPortret = frame, roomItemIco = picture,
            roomItemName = panel.AddTitle("", Rect.At(new(0, 1), new(272, -48), new(560, Words.TwoTitles * Canvas.Pixel))),
            description = panel.AddWords("", Rect.At(new(0, 1), new(272, -132), new(560, 240)), Tone.Second),
        };
        window.buttonAtivate = panel.AddButton(Texts.HandOver, Rect.At(new(0, 1), new(56, -540), default), window.Activate, ActionDescriptionInputType.Apply);
        slots.Add(window);
        it.Add(new UIQuestInventoryScreen
        {
            questWindow = window, pockets = pockets,
            slotsGroup = it.Add<UISelectionInputGroup>(), playerInventory = pockets.panel.Add(new UIQuestPlayerInventory
            {
                gridCommonSlot = pockets.bag, paranetCanvas = it.Get<Canvas>()!,
                infoWindow = UIItemInfoWindow.Build<UIQuestItemInfo>(panel, new(48, -656), 792)
            }),
        });
        window.ActiveButton(false);
    }

    public override void StartShow()
    {
        if (QuestInventory.questData is not { } data) return;
        questWindow.StartShow(data, QuestInventory.questSender);
        playerInventory.request = questWindow;
        Open(data.items.FirstOrDefault());
    }

    public override void Disable()
    {
        if (questWindow.inventory != null) questWindow.RemoveAllItems(isDrop: true);
        base.Disable();
    }
}

/// <summary>The left side of the screen: what is asked for, and slots for the items.</summary>
public sealed class UIQuestInventoryWindow : LocalInventoryUIManager, IDropInventoryItem
{
    public Label roomItemName = null!, description = null!;
    public Image roomItemIco = null!;
    public SceneObject roomItemPortret = null!;
    public Button buttonAtivate = null!;

    QuestInventoryData data = null!;
    object? senderData;

    static Inventory Pockets => PlayerManager.instancePlayer!.inventory;

    /// <summary>The items that are still missing. Each needs a slot of its own; how many lie in it does not count.</summary>
    public List<ItemData> missing
    {
        get
        {
            List<ItemData> wanted = [.. data.items];
            foreach (var given in inventory.allItems) wanted.Remove(given.item?.data!);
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

    public void ActiveButton(bool isActive) => buttonAtivate.Object.Active = isActive;

    public override void Disable()
    {
        ActiveButton(false);
        base.Disable();
    }

    /// <summary>Called by the button: hands over the items in the slots, if they are what is asked for.</summary>
    public void Activate()
    {
        if (missing.Count > 0)
        {
            Fail();
            return;
        }
        CloseScreen(data.isDropItem);
        RunEvents(data.successfulEvents);
        (senderData as ISuccessfulQuestEvent)?.OnSuccessfulQuestEvent();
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
    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount)
    {
        for (int left = itemCount; left > 0; left--)
            if (!Pockets.TryAddItem(new() { data = testItem.data })) return left;
        return 0;
    }

    void CheckActivateButton() => buttonAtivate.IsInteractable = inventory.allItems.Exists(it => it.item?.data != null);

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
}

/// <summary>The hero's own inventory. Items cannot be dropped on the floor here.</summary>
public sealed class UIQuestPlayerInventory : LocalInventoryUIManager
{
    public UIQuestInventoryWindow request = null!;

    /// <summary>Puts one of the selected items into the slots of the quest, and selects another one that is still missing, or the button.</summary>
    public override void DropSelectItem()
    {
        if (currentSelectSlot?.item?.data is not { } item) return;
        bool isTaken = request.inventory.TryAddItem(new() { data = item });
        if (!isTaken) return;
        inventory.RemoveItem(currentSelectSlot.id);
        var missing = request.missing;
        if (missing.Count > 0) allItemSlots.Find(it => it.item != null && missing.Contains(it.item.data))?.Select();
        else
        {
            SetActiveInfoWindow(false); // its key now belongs to the button
            request.buttonAtivate.Select();
        }
    }

    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target) Move(item, target);
    }
}

/// <summary>The label of an item on either side of the screen. Its key moves the item to the other side.</summary>
public sealed class UIQuestItemInfo : UIItemInfoWindow
{
    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        int words = inventoryUIWindow is UIQuestInventoryWindow ? Texts.TakeBack : Texts.HandOver;
        yield return new(ActionDescriptionInputType.Use, words, inventoryUIWindow.DropSelectItem);
    }
}
