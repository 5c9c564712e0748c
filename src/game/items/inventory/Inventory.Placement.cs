namespace LanternsBelow;

/// <summary>Moves items to other slots, also of another inventory. A move is always asked of the inventory that the item leaves.</summary>
public sealed partial class Inventory
{
    /// <summary>Tells whether an item may go into a slot. The bag takes all items; an equipment slot takes those of its type and its hero.</summary>
    public bool CheckIfCanPut(InventorySlotInfo? fromSlotInfo, InventorySlotInfo? toSlotInfo)
    {
        if (fromSlotInfo == null || toSlotInfo == null) return false;
        if (!Has(fromSlotInfo) || !Has(toSlotInfo))
        {
            Log.Error($"Trable for equip item {(Has(fromSlotInfo) ? fromSlotInfo.slot.item?.data.Id : fromSlotInfo.id)}");
            return false;
        }
        if (!toSlotInfo.slot.isOpen || fromSlotInfo.slot.item is not { } item) return false;
        bool isIntoBag = !toSlotInfo.inventory.IsEquipmentSlot(toSlotInfo.id);
        return isIntoBag || Suits(item.data, toSlotInfo.slot);

        static bool Has(InventorySlotInfo info) => info.id >= 0 && info.id < info.inventory.allItems.Count;
    }

    /// <summary>Tells whether an equipment slot is for items of this type and this hero.</summary>
    static bool Suits(ItemData data, ItemSlot slot) =>
        isEqualItemAndSlotHeroType(data.heroTypeMask, slot.availableHero) && isEqualSlotType(data.slotType, slot.slotType);

    /// <summary>Moves an item that was dragged from one slot to another, or lets it return.</summary>
    public void ResolveItemDrop(InventorySlotInfo fromSlotInfo, InventorySlotInfo toSlotInfo)
    {
        bool canMove = fromSlotInfo != toSlotInfo && CheckIfCanPut(fromSlotInfo, toSlotInfo);
        if (canMove && !toSlotInfo.slot.isOccupied) PutItem(fromSlotInfo.id, toSlotInfo);
        else if (!canMove || !TrySwapItems(fromSlotInfo.id, toSlotInfo)) ReturnItem(fromSlotInfo.id);
    }

    /// <summary>Moves an item into an empty slot.</summary>
    public void PutItem(int fromSlot, InventorySlotInfo toSlotInfo)
    {
        if (allItems[fromSlot].item is not { } item) return;
        EmptySlot(fromSlot, toSlotInfo);
        toSlotInfo.inventory.AddNewItem(item.Clone(), toSlotInfo.id);
        RefreshWeapons(toSlotInfo.inventory);
        if (IsEquipmentSlot(fromSlot) || toSlotInfo.inventory.IsEquipmentSlot(toSlotInfo.id)) onEquipChange();
    }

    /// <summary>Exchanges two items, if each may lie where the other does. Two piles of the same item are joined instead.</summary>
    /// <returns>false if nothing was exchanged, also after joining: what is left of the first pile may go elsewhere</returns>
    public bool TrySwapItems(int fromSlot, InventorySlotInfo toSlotInfo)
    {
        InventorySlotInfo fromSlotInfo = new(fromSlot, this);
        var other = toSlotInfo.inventory;
        if (!CheckIfCanPut(fromSlotInfo, toSlotInfo) || !CheckIfCanPut(toSlotInfo, fromSlotInfo)) return false;
        LocalInventoryItem item = fromSlotInfo.slot.item!, otherItem = toSlotInfo.slot.item!;
        bool isPutOn = other.IsEquipmentSlot(toSlotInfo.id);
        bool isTakenOff = IsEquipmentSlot(fromSlot) && !isPutOn;
        if (isTakenOff) onEquipChange(); // before the item leaves its slot, and once more when the other one is worn
        bool arePiles = item.data.Id == otherItem.data.Id && item.data.isStackable;
        if (arePiles) return PutStackableItem(fromSlot, toSlotInfo);
        bool areTwins = AreTwins(fromSlotInfo, toSlotInfo); // two guns of the same kind: see TakeTwin
        other.EmptySlot(toSlotInfo.id, fromSlotInfo, isTwinComing: areTwins);
        EmptySlot(fromSlot, toSlotInfo, isTwinComing: areTwins);
        other.AddNewItem(item.Clone(), toSlotInfo.id);
        AddNewItem(otherItem.Clone(), fromSlot);
        if (areTwins) TakeTwin((WeaponData)item.data, other);
        if (isTakenOff || isPutOn) onEquipChange();
        CallSelectItem(fromSlot);
        RefreshWeapons(other);
        return true;
    }

    /// <summary>Moves as many pieces as the other pile can take. Always false, since nothing was exchanged.</summary>
    public bool PutStackableItem(int fromSlot, InventorySlotInfo toSlotInfo)
    {
        LocalInventoryItem pile = allItems[fromSlot].item!, otherPile = toSlotInfo.slot.item!;
        for (int toMove = pile.count; toMove > 0 && otherPile.count < otherPile.limitItems; toMove--)
        {
            otherPile.count++;
            DecreaseStackable(fromSlot);
            toSlotInfo.inventory.OnStackableChange?.Invoke(toSlotInfo.id);
        }
        if (pile.count <= 0) DeleteItem(fromSlot);
        return false;
    }

    /// <summary>Tells whether an item is for the hero's body, hand or belt, and not for the bag alone.</summary>
    static bool CanBeWorn(ItemData data) => !isEqualSlotType(data.slotType, InventorySlotType.None);

    /// <summary>Tells whether an item is in a bag and the hero has a slot for it: a free one, or one whose item may go into the bag instead.</summary>
    public bool IsCanEquipItem(ItemSlot itemSlot)
    {
        bool isInBag = itemSlot.slotType == InventorySlotType.None;
        if (!isInBag || itemSlot.item?.data is not { isEquipable: true } data || !CanBeWorn(data)) return false;
        if (PlayerManager.instancePlayer?.inventory is not { } heroInventory) return false;
        InventorySlotInfo from = new(GetIndexOf(itemSlot), this);
        return heroInventory.InfosOf(heroInventory.equipmentSlots).Exists(to => CheckIfCanPut(from, to) && (to.slot.isFree || CheckIfCanPut(to, from)));
    }

    /// <summary>Equips an item from a bag, or puts an equipped one into the bag.</summary>
    /// <param name="inventory">the hero's</param>
    public bool TryEquipItem(InventorySlotInfo slotInfo, Inventory inventory)
    {
        if (slotInfo.slot.item?.data is not { } data || !CanBeWorn(data)) return false;
        bool isWorn = isEqualSlotType(data.slotType, slotInfo.slot.slotType);
        var places = inventory.InfosOf(isWorn ? inventory.bagItems : inventory.equipmentSlots).FindAll(it => CheckIfCanPut(slotInfo, it));
        if (places.Find(it => it.slot.isFree) is { } free)
        {
            slotInfo.inventory.PutItem(slotInfo.id, free);
            return true;
        }
        if (isWorn) return false;
        foreach (var place in places)
        {
            if (!slotInfo.inventory.TrySwapItems(slotInfo.id, place)) continue;
            inventory.onEquipChange(); // the exchange has told only the inventory that the item has left
            return true;
        }
        return false;
    }

    List<InventorySlotInfo> InfosOf(List<ItemSlot> slots) => slots.ConvertAll(it => new InventorySlotInfo(GetIndexOf(it), this));
}
