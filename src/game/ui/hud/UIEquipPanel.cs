namespace LanternsBelow;

/// <summary>What is at hand: the belt, and whatever the hero keeps for his trade. One bar has keys on it, the other is for fingers.</summary>
public sealed class UIEquipPanel : Component
{
    public UIEquip equip = null!;
    public UIEquipMobile mobile = null!;

    public static UIEquipPanel Build(SceneObject screen)
    {
        var it = screen.AddElement("Belt", Rect.Fill());
        return it.Add(new UIEquipPanel { equip = UIEquip.Build(it), mobile = UIEquipMobile.Build(it) });
    }

    public void StartShow() => CheckcurrentDevice(GlobalInputManager.currentInputDeviceType);

    public void CheckcurrentDevice(InputDeviceType device)
    {
        bool isTouch = device == InputDeviceType.Touch;
        (equip.Object.Active, mobile.Object.Active) = (!isTouch, isTouch);
        if (isTouch) mobile.StartShow();
        else equip.StartShow();
    }

    /// <summary>Makes whatever gives more of a number beat like a heart, since the hero has little of it.</summary>
    public void Beat(UnitStat stat)
    {
        foreach (var slot in (equip.Object.Active ? (EquipBar)equip : mobile).slots)
            if (slot.itemSlot?.item?.data is UsableItemData data && data.Gives(stat)) slot.Beat();
    }

    protected override void SwitchedOn() => GlobalInputManager.OnChangeInputDevice += CheckcurrentDevice;
    protected override void SwitchedOff() => GlobalInputManager.OnChangeInputDevice -= CheckcurrentDevice;
}

/// <summary>Shows the belt's slots and the one for the trade, and follows what happens to them while it is seen.</summary>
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

    protected override void SwitchedOn()
    {
        if (inventory == null) return;
        InitSlots();
        Subscribe();
    }

    protected override void SwitchedOff() => Unsubscribe();

    void Subscribe()
    {
        Unsubscribe();
        inventory!.onUseItem += UpdateSlots;
        inventory.OnItemRemove += UpdateSlots;
        inventory.OnStackableChange += UpdateSlots;
        inventory.OnNewItemAdd += AddNewItem;
    }

    void Unsubscribe()
    {
        if (inventory == null) return;
        inventory.onUseItem -= UpdateSlots;
        inventory.OnItemRemove -= UpdateSlots;
        inventory.OnStackableChange -= UpdateSlots;
        inventory.OnNewItemAdd -= AddNewItem;
    }
}

/// <summary>One quick slot: what is in it, and how many.</summary>
public abstract class EquipSlotView : Component
{
    const float BeatSeconds = 0.55f;

    public SlotFace face = null!;
    public ItemSlot? itemSlot;
    public int indexSlot;

    double beatEnd;
    bool isBeating;

    public void Beat() => beatEnd = Time.Now + BeatSeconds;

    protected override void Frame()
    {
        if (isBeating == Time.Now < beatEnd) return;
        isBeating = !isBeating;
        face.Look(isBeating ? Appearance.Selected : Appearance.Normal);
    }

    public void Init(ItemSlot itemSlot, int index)
    {
        (this.itemSlot, indexSlot) = (itemSlot, index);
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

    public abstract void SetActiveSlot(bool isActive);
}
