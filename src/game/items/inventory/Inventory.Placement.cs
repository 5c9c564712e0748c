namespace LanternsBelow;

/// <summary>Adding, moving and removing items.</summary>
public sealed partial class Inventory
{
    /// <summary>Adds an item that was picked up or bought. False if there is no free slot.</summary>
    public bool TryAddItem(LocalInventoryItem inventoryItem)
    {
        var data = inventoryItem.data!;
        if (data is UsableItemData usable && TryUseAtOnce(usable)) return true;
        if (data.isStackable) return TryAddStackable(inventoryItem);
        if (!isEqualSlotType(data.slotType, InventorySlotType.None) && equipmentSlots.Find(it => it.isFree && Suits(data, it)) is { } place)
        {
            AddNewItem(inventoryItem, GetIndexOf(place));
            onEquipChange();
            RefreshCurrentWeapon();
            return true;
        }
        if (GetEmptySlotOfType(bagItems) is not { } bagPlace) return false;
        AddNewItem(inventoryItem, GetIndexOf(bagPlace));
        return true;
    }

    /// <summary>Adds one piece to the smallest pile of the same item, with equipment slots before the bag; without a pile, into a free slot.</summary>
    public bool TryAddStackable(LocalInventoryItem newItem)
    {
        var data = newItem.data!;
        List<ItemSlot> piles = equipmentSlots.FindAll(it => HasRoom(it) && isEqualSlotType(data.slotType, it.slotType));
        if (piles.Count == 0) piles = bagItems.FindAll(HasRoom);
        if (piles.Count > 0)
        {
            AddExistingStackable(piles);
            return true;
        }
        var place = GetEmptySlotOfType(equipmentSlots, data.slotType);
        if (place != null && !isEqualItemAndSlotHeroType(data.heroTypeMask, place.availableHero)) place = null;
        if ((place ?? GetEmptySlotOfType(bagItems)) is not { } free) return false;
        AddNewItem(newItem, GetIndexOf(free));
        return true;

        bool HasRoom(ItemSlot slot) => slot.item is { } item && item.data?.Id == data.Id && item.count < item.limitItems;
    }

    public void AddExistingStackable(List<ItemSlot> slotsWithItem)
    {
        var smallest = slotsWithItem.MinBy(it => it.item!.count)!;
        smallest.item!.count++;
        OnStackableChange?.Invoke(GetIndexOf(smallest));
    }

    public ItemSlot? GetEmptySlotOfType(List<ItemSlot> bag, int maskSlotType) => bag.Find(it => it.isFree && isEqualSlotType(maskSlotType, it.slotType));
    public ItemSlot? GetEmptySlotOfType(List<ItemSlot> bag) => bag.Find(it => it.isFree);

    /// <summary>Tells whether an item may go into a slot. The bag takes all items; an equipment slot takes those of its type and its hero.</summary>
    public bool CheckIfCanPut(InventorySlotInfo? fromSlotInfo, InventorySlotInfo? toSlotInfo)
    {
        if (fromSlotInfo?.inventory == null || toSlotInfo?.inventory == null) return false;
        if (!Has(fromSlotInfo) || !Has(toSlotInfo))
        {
            Log.Error($"Trable for equip item {(Has(fromSlotInfo) ? fromSlotInfo.slot.item?.data?.Id : fromSlotInfo.id)}");
            return false;
        }
        return toSlotInfo.slot.isOpen && fromSlotInfo.slot.item?.data is { } data
            && (!toSlotInfo.inventory.IsEquipmentSlot(toSlotInfo.id) || Suits(data, toSlotInfo.slot));

        static bool Has(InventorySlotInfo info) => info.id >= 0 && info.id < info.inventory.allItems.Count;
    }

    /// <summary>Moves an item that was dragged from one slot to another.</summary>
    public void ResolveItemDrop(InventorySlotInfo fromSlotInfo, InventorySlotInfo toSlotInfo)
    {
        if (fromSlotInfo == toSlotInfo)
        {
            fromSlotInfo.inventory.ReturnItem(fromSlotInfo.id);
            return;
        }
        if (CheckIfCanPut(fromSlotInfo, toSlotInfo))
        {
            if (!toSlotInfo.slot.isOccupied)
            {
                PutItem(fromSlotInfo.id, toSlotInfo);
                return;
            }
            if (TrySwapItems(fromSlotInfo.id, toSlotInfo)) return;
        }
        ReturnItem(fromSlotInfo.id);
    }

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
        if (fromSlotInfo.slot.item is not { } mine || toSlotInfo.slot.item is not { } theirs) return false;
        bool isTakenOff = IsEquipmentSlot(fromSlot) && !other.IsEquipmentSlot(toSlotInfo.id);
        if (isTakenOff) onEquipChange(); // before the item leaves its slot, and once more when the other one is worn
        if (mine.data!.Id == theirs.data!.Id && mine.data.isStackable && theirs.data.isStackable) return PutStackableItem(fromSlot, toSlotInfo);
        // two guns of one kind share one WeaponData: if one of them is in hand, only their cartridges change places
        bool areTwins = mine.data is WeaponData && mine.data == theirs.data && fromSlotInfo.isInHand != toSlotInfo.isInHand;
        other.EmptySlot(toSlotInfo.id, fromSlotInfo, isTwinComing: areTwins);
        EmptySlot(fromSlot, toSlotInfo, isTwinComing: areTwins);
        other.AddNewItem(mine.Clone(), toSlotInfo.id);
        AddNewItem(theirs.Clone(), fromSlot);
        if (areTwins)
        {
            OnSetWeapon(null); // ends the loading of the first gun
            other.OnSetWeapon(null);
            ((WeaponData)mine.data).TakeOther();
        }
        if (isTakenOff || other.IsEquipmentSlot(toSlotInfo.id)) onEquipChange();
        CallSelectItem(fromSlot);
        RefreshWeapons(other);
        return true;
    }

    /// <summary>Empties a slot. If the gun in hand leaves and one of its kind stays, their common WeaponData changes to the cartridges of that one.</summary>
    /// <param name="isTwinComing">the other gun comes into this slot at once, and the caller changes the data</param>
    void EmptySlot(int slot, InventorySlotInfo? to = null, bool isTwinComing = false)
    {
        bool leavesHand = new InventorySlotInfo(slot, this).isInHand && to?.slot.slotType != InventorySlotType.Weapon && !isTwinComing;
        var gun = leavesHand ? allItems[slot].item?.data as WeaponData : null;
        DeleteItem(slot);
        if (gun != null && allItems.Exists(it => it.item?.data == gun)) gun.TakeOther();
    }

    /// <summary>Moves as many pieces as the other pile can take. Always false, since nothing was exchanged.</summary>
    public bool PutStackableItem(int fromSlot, InventorySlotInfo toSlotInfo)
    {
        LocalInventoryItem mine = allItems[fromSlot].item!, theirs = toSlotInfo.slot.item!;
        for (int toMove = mine.count; toMove > 0 && theirs.count < theirs.limitItems; toMove--)
        {
            theirs.count++;
            DecreaseStackable(fromSlot);
            toSlotInfo.inventory.OnStackableChange?.Invoke(toSlotInfo.id);
        }
        if (mine.count <= 0) DeleteItem(fromSlot);
        return false;
    }

    /// <summary>Equips an item from a bag, or puts an equipped one into the bag.</summary>
    /// <param name="inventory">the hero's</param>
    public bool TryEquipItem(InventorySlotInfo slotInfo, Inventory inventory)
    {
        if (slotInfo.slot.item?.data is not { } data || isEqualSlotType(data.slotType, InventorySlotType.None)) return false;
        bool isWorn = isEqualSlotType(data.slotType, slotInfo.slot.slotType);
        var places = isWorn ? inventory.bagItems : inventory.equipmentSlots;
        if (places.Find(it => it.isFree && CheckIfCanPut(slotInfo, PlaceOf(it))) is { } free)
        {
            slotInfo.inventory.PutItem(slotInfo.id, PlaceOf(free));
            return true;
        }
        if (isWorn) return false;
        foreach (var place in places.Select(PlaceOf))
        {
            if (!CheckIfCanPut(slotInfo, place)) continue;
            if (!slotInfo.inventory.TrySwapItems(slotInfo.id, place)) continue;
            inventory.onEquipChange();
            inventory.RefreshCurrentWeapon();
            return true;
        }
        return false;

        InventorySlotInfo PlaceOf(ItemSlot slot) => new(inventory.GetIndexOf(slot), inventory);
    }

    /// <summary>Removes one piece. An emptied slot of the belt is filled from the bag.</summary>
    public void RemoveItem(int fromSlot)
    {
        if (allItems[fromSlot].item is not { data: { } data, count: > 0 } item) return;
        if (data.isStackable && item.count > 1)
        {
            DecreaseStackable(fromSlot);
            return;
        }
        DeleteItem(fromSlot);
        InventoryAutoSlotHelper.FindAndAddItem(data, new(fromSlot, this));
        if (allItems[fromSlot].slotType == InventorySlotType.Weapon) RefreshCurrentWeapon();
    }

    /// <summary>Drops all pieces of a slot on the floor. Without a dropper they are lost.</summary>
    /// <returns>false if there was no room for any piece</returns>
    public bool DropItem(int fromSlot)
    {
        if (allItems[fromSlot].item is not { } item) return true;
        int count = item.count, rest = itemDropper?.DropInventoryItems(item, count) ?? 0;
        if (rest > 0)
        {
            item.count = rest;
            OnStackableChange?.Invoke(fromSlot);
        }
        else EmptySlot(fromSlot);
        RefreshCurrentWeapon();
        return rest < count;
    }

    public ItemData SellItem(InventorySlotInfo slotInfo, ShopCurrency corrency)
    {
        var item = slotInfo.slot.item!;
        item.count--;
        if (item.count <= 0) EmptySlot(slotInfo.id);
        else OnStackableChange?.Invoke(slotInfo.id);
        if (slotInfo.slot.slotType == InventorySlotType.Weapon) RefreshCurrentWeapon();
        return item.data!;
    }

    public bool TryPutItemToSlot(LocalInventoryItem item, int slot)
    {
        var place = allItems[slot];
        if (!place.isOpen || place.slotType != InventorySlotType.None && !isEqualSlotType(item.data!.slotType, place.slotType)) return false;
        if (!place.isOccupied)
        {
            AddNewItem(item, slot);
            return true;
        }
        if (place.item is not { data: { isStackable: true } data } pile || data != item.data || pile.count >= data.limitItemsInPack) return false;
        pile.count++;
        OnStackableChange?.Invoke(slot);
        return true;
    }

    public void UseSlot(int slot)
    {
        if (allItems[slot].item?.data is { } data && ItemUseHandler?.Invoke(data) != false) onUseItem?.Invoke(slot);
    }

    public void UseBeltSlot(int slot)
    {
        if (allItems.Where(it => it.slotType == InventorySlotType.Belt).ElementAtOrDefault(slot) is { } place) UseSlot(GetIndexOf(place));
    }

    /// <summary>Exchanges the two weapon slots. With only one weapon, the hero holds it or has bare hands in turn.</summary>
    public void TrySwapWeapon()
    {
        if (weaponSlots.Count < 2) return;
        InventorySlotInfo first = new(GetIndexOf(weaponSlots[0]), this), second = new(GetIndexOf(weaponSlots[1]), this);
        bool hasFirst = first.slot.isOccupied, hasSecond = second.slot.isOccupied;
        if (hasFirst && hasSecond)
        {
            bool isSwapped = TrySwapItems(first.id, second);
            if (!isSwapped)
            {
                Log.Warning("Weapon swapping failed");
                return;
            }
        }
        else if (hasFirst) ResolveItemDrop(first, second);
        else if (hasSecond) ResolveItemDrop(second, first);
        RefreshCurrentWeapon();
    }

    /// <summary>Tells the hero which weapon is in the first weapon slot: the one that he holds.</summary>
    public void RefreshCurrentWeapon()
    {
        var held = weaponSlots.FirstOrDefault()?.item?.data;
        if (held is null or WeaponData or UnknownItem) OnSetWeapon((held as WeaponData)?.GetWeaponParams());
        else Log.Error("Not a weapon in weapon slot");
    }

    /// <summary>Updates the held weapon in both inventories, since an item from a shelf may go straight into a weapon slot.</summary>
    void RefreshWeapons(Inventory other)
    {
        RefreshCurrentWeapon();
        if (other != this) other.RefreshCurrentWeapon();
    }

    static bool Suits(ItemData data, ItemSlot slot) =>
        isEqualItemAndSlotHeroType(data.heroTypeMask, slot.availableHero) && isEqualSlotType(data.slotType, slot.slotType);

    /// <summary>Runs the effects of an item that is never carried. Returns false for other items.</summary>
    bool TryUseAtOnce(UsableItemData item)
    {
        if (item.isUsePickUpGameplayEvents && item.events.Count > 0)
        {
            foreach (var it in item.events) it.Run(this);
            return true;
        }
        if (item.effectsCount == 0) Log.Error("На предмете отстутствуют эффекты" + item.Id);
        if (item.effects is not [{ activationType: EffectActivationType.OnPickUp }, ..]) return false;
        onPickUpEffect?.Invoke(item);
        return true;
    }
}
