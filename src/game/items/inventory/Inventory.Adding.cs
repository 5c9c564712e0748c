namespace LanternsBelow;

/// <summary>Takes in what was found or bought: onto a pile of the same kind, else where the hero wears it, else into the bag.</summary>
public sealed partial class Inventory
{
    /// <returns>false if there is no free slot</returns>
    public bool TryAddItem(LocalInventoryItem inventoryItem)
    {
        var data = inventoryItem.data;
        if (data is UsableItemData usable && TryUseAtOnce(usable)) return true;
        if (data.isStackable) return TryAddStackable(inventoryItem);
        if (CanBeWorn(data) && equipmentSlots.Find(it => it.isFree && Suits(data, it)) is { } place)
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

    /// <summary>
    /// Adds one piece to the smallest pile of the same item, with equipment slots before the bag: whoever has several adds one after the other. Without such a
    /// pile, all go into a free slot.
    /// </summary>
    public bool TryAddStackable(LocalInventoryItem newItem)
    {
        var data = newItem.data;
        var piles = equipmentSlots.FindAll(it => HasPileFor(data, it) && isEqualSlotType(data.slotType, it.slotType));
        if (piles.Count == 0) piles = bagItems.FindAll(it => HasPileFor(data, it));
        if (piles.Count > 0)
        {
            AddExistingStackable(piles);
            return true;
        }
        var place = IsForThisHero(data) ? GetEmptySlotOfType(equipmentSlots, data.slotType) : null;
        if ((place ?? GetEmptySlotOfType(bagItems)) is not { } free) return false;
        AddNewItem(newItem, GetIndexOf(free));
        return true;
    }

    /// <summary>Tells whether a slot has a pile of an item to which one more piece can be added.</summary>
    static bool HasPileFor(ItemData data, ItemSlot slot) => slot.item is { } pile && pile.data.Id == data.Id && pile.count < pile.limitItems;

    /// <summary>Adds one piece to the smallest of some piles.</summary>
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
        bool isForIt = place.slotType == InventorySlotType.None || isEqualSlotType(item.data.slotType, place.slotType);
        if (!place.isOpen || !isForIt) return false;
        if (!place.isOccupied) AddNewItem(item, slot);
        else if (HasPileFor(item.data, place)) AddExistingStackable([place]);
        else return false;
        return true;
    }
}
