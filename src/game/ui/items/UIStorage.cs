namespace LanternsBelow;

/// <summary>The screen "Storage": the storage that all stories share, and the hero's inventory.</summary>
public sealed class UIStorage : PocketsScreen
{
    public UIStorageInventory storageInventory = null!;
    public UIPlayerStorageInventory playerInventory = null!;

    /// <summary>Called once, when the screen closes.</summary>
    public static Action? OnCloseWindow { get; set; }

    protected override LocalInventoryUIManager Theirs => storageInventory;
    protected override LocalInventoryUIManager Own => playerInventory;

    public static void Build(SceneObject it)
    {
        var panel = BuildPanel(it, UIElementTypes.UIBackground);
        panel.AddTitle(Texts.LostProperty, Rect.At(new(0, 1), new(56, -56), new(776, 48)));
        var scroll = panel.AddScroll(Rect.At(new(0, 1), new(80, -148), new(768, 352)));
        var shelves = scroll.Content!.Object.AddElement("Shelves", new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, FitsHeight = true });
        shelves.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(8), Columns = 6 });
        scroll.Object.Add(new UIInputScrollFocusHelper { scrollRect = scroll });
        var pockets = PocketsPanel.Build(it);
        var screen = new UIStorage
        {
            pockets = pockets, slotsGroup = it.Add<UISelectionInputGroup>(),
            storageInventory = shelves.Add(new UIStorageInventory
            {
                gridCommonSlot = shelves, paranetCanvas = it.Get<Canvas>()!,
                infoWindow = UIItemInfoWindow.Build<UIStorageItemInfoWindow>(panel, new(48, -528), 792)
            }),
            playerInventory = pockets.panel.Add(new UIPlayerStorageInventory
            {
                gridCommonSlot = pockets.bag, paranetCanvas = it.Get<Canvas>()!,
                infoWindow = UIItemInfoWindow.Build<UIPlayerStorageItemInfo>(panel, new(48, -528), 792)
            }),
        };
        it.Add(new ScreenKeys { Apply = screen.storageInventory.Sorting, Hints = { new(ActionDescriptionInputType.Apply, Texts.Sort) } });
        it.Add(screen);
    }

    public override void Init()
    {
        storageInventory.Initialize(PlayerInventoryManager.GetCurrentStorageInventory());
        storageInventory.OnGrow += slotsGroup.AddControl;
        base.Init();
    }

    public override void StartShow()
    {
        storageInventory.StartShow(playerInventory.inventory);
        storageInventory.CheckSizeBag();
        playerInventory.StartShow(storageInventory.inventory);
        storageInventory.Object.GetAbove<Scroll>()!.MoveTo(default); // further down there may be nothing but empty shelves
        Open();
    }

    /// <summary>Called at every change of screens, also while this one is closed. The hero takes up the weapon that lies in his slot by now.</summary>
    public override void Disable()
    {
        base.Disable();
        if (playerInventory.inventory == null) return;
        var whenClosed = OnCloseWindow;
        OnCloseWindow = null;
        whenClosed?.Invoke();
        playerInventory.inventory.RefreshCurrentWeapon();
    }
}

/// <summary>One of the two inventories on the screen. What is dropped from it goes into the other one instead of to the floor.</summary>
public abstract class StorageSide : LocalInventoryUIManager, IDropInventoryItem
{
    protected Inventory other = null!; // that on the other side

    public void StartShow(Inventory other)
    {
        this.other = other;
        inventory.itemDropper = this;
        SetActiveInfoWindow(false);
    }

    /// <summary>Moves one item into the other inventory, if there is room. Returns how many stay in the slot.</summary>
    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount) =>
        other.TryAddItem(new() { data = testItem.data }) ? itemCount - 1 : itemCount;
}

/// <summary>The shared storage. There are always thirty empty slots.</summary>
public sealed class UIStorageInventory : StorageSide
{
    /// <summary>Raised when a slot was added.</summary>
    public event Action<SceneObject> OnGrow = _ => { };

    public override void AddNewItem(ItemData itemData, int toSlot)
    {
        base.AddNewItem(itemData, toSlot);
        CheckSizeBag();
    }

    /// <summary>Adds slots until as many are free as there should always be.</summary>
    internal void CheckSizeBag()
    {
        int missing = Math.Max(0, PlayerInventoryManager.getStorageSetting.bagSlotCount - inventory.bagItems.Count(it => !it.isOccupied));
        foreach (var slot in inventory.AddSlotsToBag(missing))
        {
            slot.nameId = inventory.invSettings.bagSlotNameId;
            slot.descriptionId = inventory.invSettings.bagSlotDescriptionId;
            CreateSlot(inventory.GetIndexOf(slot), slot);
            OnGrow(allItemSlots[^1].Object);
        }
    }

    /// <summary>Called for a double click: the hero takes the item along.</summary>
    public override void UseItem(int slot) => PlayRefusalUnless(inventory.DropItem(slot));

    Inventory playerStorageInventory => other; // the hero's
    public override void EquipSelectItem() => Equip(currentSelectSlot!.slotInfo, playerStorageInventory);

    /// <summary>Sorts the items: first those that are used, then clothes, then the rest, each by name.</summary>
    public void Sorting()
    {
        List<LocalInventoryItem> taken = []; // out of their slots
        for (int i = 0; i < inventory.allItems.Count; i++)
        {
            if (inventory.allItems[i].item is not { data: not null } item) continue;
            taken.Add(item.Clone());
            inventory.DeleteItem(i);
        }
        foreach (var item in taken.OrderBy(it => RankOf(it.data!)).ThenBy(it => it.data!.Id, StringComparer.Ordinal))
            for (int i = 0; i < item.count; i++) inventory.TryAddItem(new() { data = item.data });

        static int RankOf(ItemData data)
        {
            if (data.isUsable) return 0;
            return data is ClothesData ? 1 : 2;
        }
    }
}

/// <summary>The hero's inventory beside the storage.</summary>
public sealed class UIPlayerStorageInventory : StorageSide;

/// <summary>A label on this screen. It says of things that the hero cannot use for whom they are.</summary>
public abstract class StorageLabel : UIItemInfoWindow
{
    protected override string GetPreface(ItemData data) => WornNow.OnlyFor(data) is var heroes and not "" ? heroes + "\n" : "";
}

/// <summary>The label of an item in the storage, with the keys to put it on or take it along.</summary>
public sealed class UIStorageItemInfoWindow : StorageLabel
{
    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        var hero = PlayerManager.instancePlayer!.inventory.allItems[0].availableHero; // the same in each slot of a hero
        if (slot.item!.data is { isEquipable: true } data && Inventory.isEqualItemAndSlotHeroType(data.heroTypeMask, hero))
            yield return new(ActionDescriptionInputType.Use, Texts.PutOn, inventoryUIWindow.EquipSelectItem);
        yield return new(ActionDescriptionInputType.Space, Texts.TakeAlong, inventoryUIWindow.DropSelectItem);
    }
}

/// <summary>The label of the hero's own items beside the storage.</summary>
public sealed class UIPlayerStorageItemInfo : StorageLabel
{
    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        if (slot.isWorn) yield return new(ActionDescriptionInputType.Use, Texts.TakeOff, inventoryUIWindow.TakeOffSelectItem);
        else if (PlayerManager.instancePlayer!.inventory.IsCanEquipItem(slot))
            yield return new(ActionDescriptionInputType.Use, Texts.PutOn, inventoryUIWindow.EquipSelectItem);
        yield return new(ActionDescriptionInputType.Space, Texts.LeaveHere, inventoryUIWindow.DropSelectItem);
    }
}
