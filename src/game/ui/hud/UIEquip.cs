namespace LanternsBelow;

/// <summary>One quick slot: what is in it, how many, and the key that uses it.</summary>
public sealed class UIEquipSlot : Component
{
    const float disableAlpha = 0.5f;

    public SlotFace face = null!;
    public Label keyNameView = null!;
    public Group canvasGroup = null!;
    public Button button = null!;
    public ItemSlot? itemSlot;
    public int indexSlot;

    public static UIEquipSlot Build(SceneObject above, Vector2 anchor, Vector2 offset, string kind, Action clicked)
    {
        var face = above.AddSlot(Rect.At(anchor, offset, default), kind);
        var slot = new UIEquipSlot { face = face, canvasGroup = face.Object.Add<Group>(), button = face.Object.Add<Button>() };
        slot.button.Clicked += clicked;
        slot.button.Clicked += UIDeselectElement.DeselctCurrentElement;
        slot.keyNameView = above.AddKeyCap(Rect.At(anchor, offset + new Vector2(anchor.X == 0 ? -8 : 8, 92), default));
        return face.Object.Add(slot);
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
        canvasGroup.Alpha = isActive ? 1 : disableAlpha;
        if (isActive) face.Show(item!.data!.icon, UIInventoryItem.RarityOf(item.data), item.count);
        else face.Show(null);
        CheckActiveTouchButton();
    }

    public void SetKeyName(string keyName) => keyNameView.Text = keyName;

    /// <summary>A mouse has better things to do in a fight.</summary>
    public void CheckActiveTouchButton() => button.Enabled = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
}

/// <summary>The belt, and beside the weapon whatever the hero keeps for his trade.</summary>
public sealed class UIEquip : Component
{
    const int BeltSlots = 4;

    public UIEquipSlot[] slots = [];

    Inventory? inventory;
    ItemSlot[] inventorySlots = [];

    public static UIEquip Build(SceneObject above)
    {
        var it = above.AddElement("Belt", Rect.Fill());
        var belt = new UIEquip();
        belt.slots =
        [
            .. Enumerable.Range(0, BeltSlots).Select(i => UIEquipSlot.Build(it, Vector2.Zero, new(24 + 124 * i, 24), "belt", () => belt.ClickSlot(i))),
            UIEquipSlot.Build(it, new(1, 0), new(-24, 180), "special", () => belt.ClickSlot(BeltSlots)),
        ];
        return it.Add(belt);
    }

    public void StartShow()
    {
        if (inventory == null && PlayerManager.instancePlayer?.inventory is { } pockets)
        {
            inventory = pockets;
            inventorySlots = [.. pockets.equipmentSlots.Where(it => it.slotType == InventorySlotType.Belt), pockets.specialSlot];
            Subscribe();
        }
        InitSlots();
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    public void InitSlots()
    {
        for (int i = 0; i < Math.Min(inventorySlots.Length, slots.Length); i++) slots[i].Init(inventorySlots[i], inventory!.GetIndexOf(inventorySlots[i]));
    }

    public void UpdateSlots(int indexItem)
    {
        foreach (var slot in slots)
            if (slot.indexSlot == indexItem) slot.UpdateInfo();
    }

    public void AddNewItem(ItemData item, int indexItem) => UpdateSlots(indexItem);

    public void ClickSlot(int slot)
    {
        if (slot is >= 0 and < BeltSlots) inventory?.UseBeltSlot(slot);
    }

    public void ChangeDevice(InputDeviceType device)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            bool isOnlyCarried = i == BeltSlots && PlayerManager.instancePlayer?.heroType == HeroType.Ghoul; // he throws nothing
            slots[i].keyNameView.Object.Parent!.Active = device != InputDeviceType.Touch && !isOnlyCarried;
            slots[i].SetKeyName(GetKey(device, i));
            slots[i].CheckActiveTouchButton();
        }
    }

    /// <summary>What is written on the cap of a slot, of the belt's four or the one for the hero's trade.</summary>
    public static string GetKey(InputDeviceType device, int slot)
    {
        var keys = GlobalInputManager.playerActions;
        InputAction[] actions = [keys.belt1, keys.belt2, keys.belt3, keys.belt4, keys.spell1];
        string name = InputActionKeyName.GetCap(device, actions[slot]);
        return name.Length > 5 ? name[..5] : name;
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
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
    }

    void Unsubscribe()
    {
        GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
        if (inventory == null) return;
        inventory.onUseItem -= UpdateSlots;
        inventory.OnItemRemove -= UpdateSlots;
        inventory.OnStackableChange -= UpdateSlots;
        inventory.OnNewItemAdd -= AddNewItem;
    }
}
