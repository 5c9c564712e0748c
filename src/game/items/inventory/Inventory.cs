namespace LanternsBelow;

/// <summary>Slots and two currencies: of a hero, of the storage, or of a shop. The equipment slots come first, then the bag.</summary>
public sealed partial class Inventory
{
    public delegate void ItemInstanceAction(ItemData item, int slot);

    // Lists of slots, also where the name says items
    public readonly List<ItemSlot> allItems = [], equipmentSlots, weaponSlots, bagItems = [];
    public readonly List<ItemSlot> usableItems; // the slots of the belt, and the special one
    public readonly ItemSlot specialSlot; // for items to throw or to lay; an empty one outside the inventory if the layout has none

    public readonly InventorySlotsSettings invSettings;
    public readonly InventoryData inventoryData; // what it was made from
    public IDropInventoryItem? itemDropper;
    public Func<ItemData, bool>? ItemUseHandler; // may refuse the use of an item

    // Raised with the number of the slot in allItems
    public event ItemInstanceAction? OnNewItemAdd;
    public event Action<int>? OnStackableChange, OnItemRemove, onUseItem;
    public event Action<int>? OnItemReturn; // a dragged item goes back to its slot
    public event Action<int>? OnSelectSlot; // asks the screens to select the slot
    public event Action? OnHideSelectSlot; // asks them to select none

    public event Action<int>? OnChangeMoney, OnChangeInvestigate; // with the new amount
    public event Action<ItemData>? onPickUpEffect; // an item that acts as soon as it is picked up was found
    public event Action onEquipChange = () => { }; // the hero wears something else
    public event Action<WeaponParams?> OnSetWeapon = _ => { }; // with the weapon in the hero's hand; null is his own

    public Inventory(IDropInventoryItem? itemDropper, InventorySlotsSettings invSettings, InventoryData inventoryData)
    {
        this.itemDropper = itemDropper;
        this.invSettings = invSettings;
        this.inventoryData = inventoryData;
        equipmentSlots = [.. invSettings.equipSlots.Select(MakeEquipmentSlot)];
        weaponSlots = equipmentSlots.FindAll(it => it.slotType == InventorySlotType.Weapon);
        usableItems = equipmentSlots.FindAll(it => it.slotType is InventorySlotType.Belt or InventorySlotType.Special);
        specialSlot = equipmentSlots.Find(it => it.slotType == InventorySlotType.Special) ?? new();
        allItems.AddRange(equipmentSlots);
        int slotCount = Math.Max(invSettings.inventorySize, inventoryData.items.Length); // a storage that has grown has more slots than its layout
        while (allItems.Count < slotCount)
        {
            var slot = AddSlotToBag();
            slot.isOpen = bagItems.Count <= invSettings.openBagSlots;
            slot.nameId = invSettings.bagSlotNameId;
            slot.descriptionId = invSettings.bagSlotDescriptionId;
        }
        FillInventory();
        RefreshCurrentWeapon();
    }

    ItemSlot MakeEquipmentSlot(EquipmentSlot layout) => new()
    {
        isOpen = layout.isOpen, slotType = layout.slotType, nameId = layout.nameId, descriptionId = layout.descriptionId,
        availableHero = invSettings.availableHero,
    };

    public ItemSlot AddSlotToBag()
    {
        ItemSlot slot = new() { isOpen = true };
        allItems.Add(slot);
        bagItems.Add(slot);
        return slot;
    }

    public ItemSlot[] AddSlotsToBag(int count) => [.. Enumerable.Range(0, count).Select(_ => AddSlotToBag())];

    /// <summary>Puts in what was saved.</summary>
    void FillInventory()
    {
        money = inventoryData.money;
        investigate = inventoryData.investigate;
        foreach (var saved in inventoryData.items)
        {
            if (saved.index < 0 || saved.index >= allItems.Count)
            {
                Log.Warning($"There is no slot {saved.index} for {saved.amount} {saved.itemId}");
                continue;
            }
            allItems[saved.index].isOpen = saved.isOpen;
            bool hasItem = saved.itemId != "" && saved.amount > 0;
            if (hasItem) AddNewItem(new() { data = DataBaseManager.GetSaved(saved.itemId), count = saved.amount }, saved.index);
        }
    }

    /// <summary>What is saved of the inventory.</summary>
    public InventoryData getInventoryData => new()
    {
        money = money,
        investigate = investigate,
        items = [.. allItems.Select((slot, i) =>
            new ItemInventoryData { index = i, isOpen = slot.isOpen, itemId = slot.item?.data.Id ?? "", amount = slot.item?.count ?? 0 })],
    };

    public int money
    {
        get;
        set
        {
            if (value < 0) Log.Message("You tried to give the money a negative amount");
            field = Math.Max(0, value);
            OnChangeMoney?.Invoke(field);
        }
    }

    /// <summary>The second currency: findings, with which the hero pays for information.</summary>
    public int investigate
    {
        get;
        set
        {
            if (value < 0) Log.Message("You tried to give the investigate a negative amount");
            field = Math.Max(0, value);
            OnChangeInvestigate?.Invoke(field);
        }
    }

    public int GetMoneyValue(ShopCurrency type) => type == ShopCurrency.Investigate ? investigate : money;

    public void SetMoneyValue(int value, ShopCurrency type)
    {
        if (type == ShopCurrency.Investigate) investigate = value;
        else money = value;
    }

    /// <summary>Puts an item or a pile into a slot, whatever was there.</summary>
    public void AddNewItem(LocalInventoryItem newItem, int toSlot)
    {
        allItems[toSlot].item = newItem;
        OnNewItemAdd?.Invoke(newItem.data, toSlot);
    }

    [UnusedButFixed]
    public void AddNewItem(ItemData data, int count, Inventory inventory, int slot) => inventory.AddNewItem(new() { data = data, count = count }, slot);

    /// <summary>Empties a slot, and does no more. <see cref="EmptySlot"/> also sees to the cartridges of a gun.</summary>
    public void DeleteItem(int fromSlot)
    {
        allItems[fromSlot].item = null;
        OnItemRemove?.Invoke(fromSlot);
    }

    /// <summary>Takes one piece off a pile. If it was the last, the caller has to delete the item.</summary>
    public void DecreaseStackable(int fromSlot)
    {
        allItems[fromSlot].item!.count--;
        OnStackableChange?.Invoke(fromSlot);
    }

    public void ReturnItem(int slot) => OnItemReturn?.Invoke(slot);
    public void CallSelectItem(int slot) => OnSelectSlot?.Invoke(slot);
    public void CallHideSelectItem() => OnHideSelectSlot?.Invoke();

    public int GetIndexOf(ItemSlot slot) => allItems.IndexOf(slot);
    public bool IsEquipmentSlot(int slot) => slot < equipmentSlots.Count;
    public int CountOf(ItemData data) => allItems.Sum(it => it.item is { } item && item.data.Id == data.Id ? item.count : 0);
    [UnusedButFixed] public ItemData GetItemFromSlot(int slot) => allItems[slot].item!.data;
    [UnusedButFixed] public ItemData GetItemFromSlot(InventorySlotInfo slotInfo) => slotInfo.slot.item!.data;

    public static bool isEqualSlotType(int mask, InventorySlotType type) => ItemMask.IsHasLayer(mask, (int)type);
    public static bool isEqualItemAndSlotHeroType(int maskItem, ItemHeroType maskSlot) => ItemMask.IsHasLayer(maskItem, (int)maskSlot);
}
