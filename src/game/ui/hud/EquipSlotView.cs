namespace LanternsBelow;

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
