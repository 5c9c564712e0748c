namespace LanternsBelow;

/// <summary>The items that have keys of their own: four on the hero's belt, and one in the special slot, such as grenades, which an ability uses up.</summary>
public abstract class EquipBar : Component
{
    protected const int BeltSlots = 4;

    public EquipSlotView[] slots = [];

    Inventory? inventory;
    ItemSlot[] inventorySlots = [];

    public virtual void StartShow()
    {
        if (inventory == null && PlayerManager.instancePlayer?.inventory is { } pockets)
        {
            inventory = pockets;
            inventorySlots = [.. pockets.equipmentSlots.Where(it => it.slotType == InventorySlotType.Belt), pockets.specialSlot];
            Subscribe();
        }
        InitSlots();
    }

    void Subscribe()
    {
        inventory!.onUseItem += UpdateSlots;
        inventory.OnItemRemove += UpdateSlots;
        inventory.OnStackableChange += UpdateSlots;
        inventory.OnNewItemAdd += AddNewItem;
    }

    public void InitSlots()
    {
        for (int i = 0; i < Math.Min(inventorySlots.Length, slots.Length); i++) slots[i].Init(inventorySlots[i], inventory!.GetIndexOf(inventorySlots[i]));
    }

    public virtual void UpdateSlots(int indexItem)
    {
        foreach (var slot in slots)
            if (slot.indexSlot == indexItem) slot.UpdateInfo();
    }

    public void AddNewItem(ItemData item, int indexItem) => UpdateSlots(indexItem);

    public void ClickSlot(int slot)
    {
        if (slot is >= 0 and < BeltSlots) inventory?.UseBeltSlot(slot);
    }

    protected override void Destroyed()
    {
        if (inventory == null) return;
        inventory.onUseItem -= UpdateSlots;
        inventory.OnItemRemove -= UpdateSlots;
        inventory.OnStackableChange -= UpdateSlots;
        inventory.OnNewItemAdd -= AddNewItem;
    }
}

/// <summary>One slot of an <see cref="EquipBar"/>, with the picture and the number of its items.</summary>
public abstract class EquipSlotView : Component
{
    const float LitSeconds = 0.55f;

    public SlotFace face = null!;
    public ItemSlot? itemSlot;
    public int indexSlot;

    double litUntil;
    bool isLit;

    /// <summary>Lights the slot for a moment, to remind the player of its item.</summary>
    public void LightUp() => litUntil = Time.Now + LitSeconds;

    protected override void Frame()
    {
        bool wasLit = isLit;
        isLit = Time.Now < litUntil;
        if (isLit != wasLit) face.Look(isLit ? Appearance.Selected : Appearance.Normal);
    }

    public void Init(ItemSlot itemSlot, int index)
    {
        this.itemSlot = itemSlot;
        indexSlot = index;
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        if (itemSlot == null) return;
        var item = itemSlot.item;
        bool isActive = item?.data != null;
        if (isActive) face.Show(item!.data!.icon, ItemTable.RarityOf(item.data), item.count);
        else face.Show(null);
        SetActiveSlot(isActive);
    }

    /// <summary>Shows whether there is an item in the slot.</summary>
    public abstract void SetActiveSlot(bool isActive);
}
