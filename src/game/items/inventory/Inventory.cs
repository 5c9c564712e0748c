namespace LanternsBelow;

/// <summary>Slots and two currencies: for a hero, the storage, or the stock of a shop. The equipment slots come first, then the bag.</summary>
public sealed partial class Inventory
{
    public delegate void ItemInstanceAction(ItemData item, int slot);

    public readonly List<ItemSlot> allItems = [], equipmentSlots = [], weaponSlots = [], bagItems = [];
    public readonly List<ItemSlot> usableItems = []; // the slots of the belt, and the special one

    /// <summary>The slot for items to throw or lay; one outside the inventory if the layout has none.</summary>
    public ItemSlot specialSlot = new();

    public readonly InventorySlotsSettings invSettings;
    public readonly InventoryData inventoryData;
    public IDropInventoryItem? itemDropper;

    /// <summary>May refuse the use of an item.</summary>
    public Func<ItemData, bool>? ItemUseHandler;

    /// <summary>The weapon in hand, or null for bare hands.</summary>
    public event Action<WeaponParams?> OnSetWeapon = _ => { };
    public event Action<ItemData>? onPickUpEffect;
    public event Action onEquipChange = () => { };
    public event ItemInstanceAction? OnNewItemAdd;

    /// <summary>Raised with the number of a slot.</summary>
    public event Action<int>? onUseItem, OnStackableChange, OnItemRemove, OnItemReturn, OnSelectSlot;
    public event Action? OnHideSelectSlot;
    public event Action<int>? OnChangeMoney, OnChangeInvestigate;

    public Inventory(IDropInventoryItem? itemDropper, InventorySlotsSettings invSettings, InventoryData inventoryData)
    {
        this.itemDropper = itemDropper;
        this.invSettings = invSettings;
        this.inventoryData = inventoryData;
        foreach (var place in invSettings.equipSlots) AddEquipmentSlot(place);
        int size = Math.Max(invSettings.inventorySize, inventoryData.items.Length);
        while (allItems.Count < size)
        {
            var slot = AddSlotToBag();
            slot.isOpen = bagItems.Count <= invSettings.openBagSlots;
            slot.nameId = invSettings.bagSlotNameId;
            slot.descriptionId = invSettings.bagSlotDescriptionId;
        }
        FillInventory();
        RefreshCurrentWeapon();
    }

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

    public InventoryData getInventoryData => new()
    {
        money = money,
        investigate = investigate,
        items = [.. allItems.Select((slot, i) =>
            new ItemInventoryData
            {
                index = i, isOpen = slot.isOpen, itemId = slot.item?.data?.Id ?? "", amount = slot.item?.data == null ? 0 : slot.item.count,
            })],
    };

    public static bool isEqualSlotType(int mask, InventorySlotType type) => ItemMask.IsHasLayer(mask, (int)type);
    public static bool isEqualItemAndSlotHeroType(int maskItem, ItemHeroType maskSlot) => ItemMask.IsHasLayer(maskItem, (int)maskSlot);

    public int GetMoneyValue(ShopCurrency type) => type == ShopCurrency.Investigate ? investigate : money;

    public void SetMoneyValue(int value, ShopCurrency type)
    {
        if (type == ShopCurrency.Investigate) investigate = value;
        else money = value;
    }

    public ItemSlot AddSlotToBag()
    {
        ItemSlot slot = new() { isOpen = true };
        allItems.Add(slot);
        bagItems.Add(slot);
        return slot;
    }

    public ItemSlot[] AddSlotsToBag(int count) => [.. Enumerable.Range(0, count).Select(_ => AddSlotToBag())];

    public int CountOf(ItemData data) => allItems.Sum(it => it.item is { } item && item.data?.Id == data.Id ? item.count : 0);

    public void AddNewItem(LocalInventoryItem newItem, int toSlot)
    {
        allItems[toSlot].item = newItem;
        OnNewItemAdd?.Invoke(newItem.data!, toSlot);
    }

    public void AddNewItem(ItemData data, int count, Inventory inventory, int slot) => inventory.AddNewItem(new() { data = data, count = count }, slot);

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
    public ItemData GetItemFromSlot(int slot) => allItems[slot].item!.data!;
    public ItemData GetItemFromSlot(InventorySlotInfo slotInfo) => slotInfo.slot.item!.data!;
    public bool IsEquipmentSlot(int slot) => slot < equipmentSlots.Count;

    /// <summary>Tells whether the item in a slot can be used here: only in a hero's inventory, and only by his own type.</summary>
    public bool IsCanUseItem(ItemSlot slot) =>
        slot.item?.data is { isUsable: true } data && equipmentSlots.Count > 0
            && isEqualItemAndSlotHeroType(data.heroTypeMask, equipmentSlots[0].availableHero);

    /// <summary>Tells whether an item is in a bag and the hero has a slot for it.</summary>
    public bool IsCanEquipItem(ItemSlot itemSlot)
    {
        if (itemSlot is not { slotType: InventorySlotType.None, item.data: { isEquipable: true } data }) return false;
        if (isEqualSlotType(data.slotType, InventorySlotType.None) || PlayerManager.instancePlayer?.inventory is not { } hero) return false;
        InventorySlotInfo from = new(GetIndexOf(itemSlot), this);
        return hero.equipmentSlots.Exists(slot =>
        {
            InventorySlotInfo to = new(hero.GetIndexOf(slot), hero);
            return hero.CheckIfCanPut(from, to) && (slot.isFree || hero.CheckIfCanPut(to, from));
        });
    }

    void AddEquipmentSlot(EquipmentSlot place)
    {
        ItemSlot slot = new()
        {
            isOpen = place.isOpen, slotType = place.slotType, nameId = place.nameId, descriptionId = place.descriptionId,
            availableHero = invSettings.availableHero
        };
        allItems.Add(slot);
        equipmentSlots.Add(slot);
        if (slot.slotType == InventorySlotType.Weapon) weaponSlots.Add(slot);
        if (slot.slotType is InventorySlotType.Belt or InventorySlotType.Special) usableItems.Add(slot);
        if (slot.slotType == InventorySlotType.Special && !allItems.Contains(specialSlot)) specialSlot = slot;
    }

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
            if (saved.itemId != "" && saved.amount > 0) AddNewItem(new() { data = DataBaseManager.GetSaved(saved.itemId), count = saved.amount }, saved.index);
        }
    }
}
