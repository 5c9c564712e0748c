namespace LanternsBelow;

/// <summary>Takes in what was found or bought: onto a pile of the same kind, else where the hero wears it, else into the bag.</summary>
public sealed partial class Inventory
{
    /// <returns>false if there is no free slot</returns>
    public bool TryAddItem(LocalInventoryItem inventoryItem)
    {
        var data = inventoryItem.data!;
        if (data is UsableItemData usable && TryUseAtOnce(usable)) return true;
        if (data.isStackable) return TryAddStackable(inventoryItem);
        bool canBeWorn = !isEqualSlotType(data.slotType, InventorySlotType.None);
        if (canBeWorn && equipmentSlots.Find(it => it.isFree && Suits(data, it)) is { } place)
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

    /// <summary>Runs the effects of an item that is never carried. Returns false for other items.</summary>
    bool TryUseAtOnce(UsableItemData item)
    {
        if (item.isUsePickUpGameplayEvents && item.events.Count > 0)
        {
            foreach (var it in item.events) it.Run(this);
            return true;
        }
        if (item.effectsCount == 0) Log.Error("На предмете отстутствуют эффекты" + item.Id); // the item has no effects
        if (item.effects is not [{ activationType: EffectActivationType.OnPickUp }, ..]) return false;
        onPickUpEffect?.Invoke(item);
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

    /// <summary>Adds one piece to a certain slot, if it may lie there.</summary>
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
}
