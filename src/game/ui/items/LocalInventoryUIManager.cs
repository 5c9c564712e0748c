namespace LanternsBelow;

/// <summary>Shows one inventory on a screen, and follows its events, since other screens may show and change the same inventory.</summary>
public class LocalInventoryUIManager : Component, IScreenDisable
{
    public Canvas paranetCanvas = null!; // that of the screen
    public UIInventoryItemSlot[] equipmentSlots = []; // those for worn items, which the screen has placed. They come first in the inventory
    public SceneObject gridCommonSlot = null!; // holds the slots of the bag, which Initialize makes
    public UIItemInfoWindow infoWindow = null!; // the label with the texts about the selected item

    public readonly List<UIInventoryItemSlot> allItemSlots = [];
    public Inventory inventory { get; private set; } = null!;
    public UIInventoryItemSlot? currentSelectSlot { get; private set; }

    /// <summary>Raised before the label of the selected item opens, so that the screen can close the label of its other inventory.</summary>
    public event Action OnShowInfoWindow = () => { };

    public void Initialize(Inventory inventory)
    {
        Unbind();
        foreach (var slot in allItemSlots.Except(equipmentSlots)) slot.Object.Destroy();
        foreach (var slot in equipmentSlots) slot.item?.Object.Destroy();
        allItemSlots.Clear();
        currentSelectSlot = null;
        this.inventory = inventory;
        Bind();
        for (int i = 0; i < inventory.allItems.Count; i++)
            if (i < equipmentSlots.Length)
            {
                equipmentSlots[i].SetSlotSetting(i, inventory.allItems[i], inventory);
                allItemSlots.Add(equipmentSlots[i]);
            }
            else CreateSlot(i, inventory.allItems[i]);
        for (int i = 0; i < inventory.allItems.Count; i++) // only now: the storage may add empty slots here, which must come last
            if (inventory.allItems[i].item?.data is { } data) AddNewItem(data, i);
        infoWindow.inventoryUIWindow = this;
        SetActiveInfoWindow(false);
    }

    public void CreateSlot(int slotId, ItemSlot itemSlot)
    {
        var slot = UIInventoryItemSlot.Build(gridCommonSlot, new());
        slot.SetSlotSetting(slotId, itemSlot, inventory);
        allItemSlots.Add(slot);
    }

    protected override void Destroyed() => Unbind();

    void Bind()
    {
        inventory.OnNewItemAdd += AddNewItem;
        inventory.OnSelectSlot += SelectSlot;
        inventory.OnHideSelectSlot += HideSelectedSlot;
        inventory.OnItemRemove += RemoveItem;
        inventory.OnStackableChange += ChangeStackable;
        inventory.OnItemReturn += ReturnItem;
    }

    void Unbind()
    {
        if (inventory == null) return;
        inventory.OnNewItemAdd -= AddNewItem;
        inventory.OnSelectSlot -= SelectSlot;
        inventory.OnHideSelectSlot -= HideSelectedSlot;
        inventory.OnItemRemove -= RemoveItem;
        inventory.OnStackableChange -= ChangeStackable;
        inventory.OnItemReturn -= ReturnItem;
    }

    // Events of the inventory

    public virtual void AddNewItem(ItemData itemData, int toSlot)
    {
        var slot = allItemSlots[toSlot];
        slot.item?.Object.Destroy();
        var item = UIInventoryItem.Build(slot, itemData);
        item.OnDrop = DropItem;
        item.OnKlick = SelectSlot;
        item.OnUse = UseItem;
        slot.item = item;
        ChangeStackable(toSlot);
        if (currentSelectSlot == slot && infoWindow.Object.Active) ShowInfoItemSlot(toSlot);
    }

    void RemoveItem(int fromSlot)
    {
        if (allItemSlots[fromSlot].item is not { } item) return;
        item.Object.Destroy();
        allItemSlots[fromSlot].item = null;
        if (currentSelectSlot?.id == fromSlot) ShowInfoItemSlot(fromSlot);
    }

    void ChangeStackable(int slot) => allItemSlots[slot].item?.SetCount(inventory.allItems[slot].item?.count ?? 0);
    void ReturnItem(int slot) => allItemSlots[slot].item?.ResetPositionAndSize();

    void SelectSlot(int slot)
    {
        HideSelectedSlot();
        currentSelectSlot = allItemSlots[slot];
        currentSelectSlot.SetSelectSlot(true);
        ShowInfoItemSlot(slot);
    }

    public void HideSelectedSlot() => currentSelectSlot?.SetSelectSlot(false);

    // Clicks and drags

    /// <summary>Called for a double click: puts the item on, or takes it off.</summary>
    public virtual void UseItem(int slot)
    {
        if (inventory.IsEquipmentSlot(slot) || inventory.IsCanEquipItem(inventory.allItems[slot])) Equip(new(slot, inventory), inventory);
    }

    /// <summary>Called when an item was dragged onto something.</summary>
    public virtual void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target) Move(item, target);
        else if (toObject.elementType == UIElementTypes.World) inventory.DropItem(item.currentSlot);
    }

    /// <summary>Moves an item into another slot, of this inventory or of the one beside it, if the item fits there.</summary>
    protected void Move(UIInventoryItem item, UIInventoryItemSlot target)
    {
        if (target.type != InventorySlotType.None && !Inventory.isEqualSlotType(item.data.slotType, target.type)) return;
        inventory.ResolveItemDrop(item.slot.slotInfo, target.slotInfo);
        target.Select();
        target.Click(); // shows the label even if the slot was selected before
    }

    // Keys, which act on the selected slot. Equip puts a carried item on, and takes a worn one off

    public virtual void DropSelectItem() => PlayRefusalUnless(inventory.DropItem(currentSelectSlot!.id));
    public virtual void EquipSelectItem() => Equip(currentSelectSlot!.slotInfo, inventory);
    public virtual void TakeOffSelectItem() => EquipSelectItem();
    public virtual void UseSelectItem() => inventory.UseSlot(currentSelectSlot!.id);

    /// <summary>Puts an item on, or takes it off. If only a part of a pile can be moved, that counts as moved.</summary>
    protected static void Equip(InventorySlotInfo from, Inventory hero)
    {
        int count = CountIn(from);
        bool isDone = from.inventory.TryEquipItem(from, hero);
        PlayRefusalUnless(isDone || CountIn(from) < count);

        static int CountIn(InventorySlotInfo place) => place.slot.item?.count ?? 0;
    }

    protected static void PlayRefusalUnless(bool isMoved)
    {
        if (!isMoved) UISoundsManager.Instance?.PlayRefusal();
    }

    // The label

    public void ShowInfoItemSlot(int slot)
    {
        if (!paranetCanvas.Enabled) return;
        SetActiveInfoWindow(true);
        infoWindow.ShowInfo(inventory.allItems[slot]);
    }

    public virtual void SetActiveInfoWindow(bool isActive)
    {
        if (isActive) OnShowInfoWindow();
        infoWindow.Object.Active = isActive;
        if (!isActive) HideSelectedSlot();
    }

    /// <summary>Puts an item that is being dragged back into its slot.</summary>
    public virtual void Disable()
    {
        foreach (var slot in allItemSlots) slot.item?.ResetPositionAndSize();
        SetActiveInfoWindow(false);
    }
}
