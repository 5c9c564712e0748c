namespace LanternsBelow;

/// <summary>A slot of an inventory on a screen. It is selected when the pointer rests on it, and the keys act on the selected slot.</summary>
public sealed class UIInventoryItemSlot : Selectable, IUIElementType, IHover
{
    public int id;
    public Inventory inventory = null!;
    public ItemSlot slot = null!;

    SlotFace face = null!;
    bool isChosen; // whether the inventory says that this slot is selected

    public event Action<UIInventoryItem?> OnChangeItemInSlot = _ => { };

    public override bool WaitsForRest => true;

    /// <summary>Which items fit into the slot; None for the bag.</summary>
    public InventorySlotType type => slot.slotType;
    public InventorySlotInfo slotInfo => new(id, inventory);
    public UIElementTypes elementType => UIElementTypes.ItemSlot;

    public UIInventoryItem? item
    {
        get => field.Living();
        set
        {
            field = value;
            face.ShowRarity(value == null ? null : ItemTable.RarityOf(value.data));
            OnChangeItemInSlot(value);
        }
    }

    /// <param name="kind">the name of the sign in the empty slot</param>
    public static UIInventoryItemSlot Build(SceneObject above, Rect at, string? kind = null)
    {
        var face = above.AddSlot(at, kind);
        var it = new UIInventoryItemSlot { face = face };
        it.Look = _ => face.Look(it.isChosen ? Appearance.Selected : Appearance.Normal);
        return face.Object.Add(it);
    }

    /// <summary>Sets which slot of an inventory is shown here. Closed slots are hidden.</summary>
    public void SetSlotSetting(int id, ItemSlot slot, Inventory inventory)
    {
        this.id = id;
        this.slot = slot;
        this.inventory = inventory;
        Object.Active = slot.isOpen;
    }

    /// <summary>Called by the view of the inventory when the inventory has selected this slot or another one.</summary>
    public void SetSelectSlot(bool isActive)
    {
        isChosen = isActive;
        Refresh();
    }

    public void Hovered(bool isOver) => face.Light(isOver);

    public override void Click() => inventory.CallSelectItem(id);

    /// <summary>Tells the inventory when the player selects the slot. The inventory tells all its views, so that they show the same selection.</summary>
    public override void Selected(bool isSelected)
    {
        base.Selected(isSelected);
        if (!isSelected)
        {
            inventory.CallHideSelectItem();
            return;
        }
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.Click);
        if (!isChosen) inventory.CallSelectItem(id);
    }
}
