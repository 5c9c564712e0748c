using LanternsBelow;

/// <summary>Makes the hero wear the best that he has, and put aid kits into his belt.</summary>
static class Wardrobe
{
    public const string SecondLife = "Ankh"; // revives the hero
    const float LeastHealth = 18; // with a lower limit, he wears nothing that lowers it more

    public static void WearBest(Inventory inventory)
    {
        foreach (var slot in inventory.equipmentSlots)
            if (CostsTooMuchHealth(slot.item?.data, inventory) && inventory.bagItems.Find(it => it.isFree) is { } free)
                inventory.ResolveItemDrop(PlaceOf(slot, inventory), PlaceOf(free, inventory));
        foreach (var slot in inventory.bagItems)
        {
            if (slot.item?.data is not { } item) continue;
            bool isForTheBelt = Medicine.Heals(item) || item.Id == SecondLife;
            var place = isForTheBelt ? FindPlaceOnBelt(item, inventory) : FindPlaceFor(item, inventory);
            if (place != null) inventory.ResolveItemDrop(PlaceOf(slot, inventory), PlaceOf(place, inventory));
        }
        if (inventory.weaponSlots is [var inHand, { isOccupied: true } other] && WorthOf(other) > WorthOf(inHand)) inventory.TrySwapWeapon();
    }

    /// <summary>Returns the slot where the hero would wear an item: an empty one, or one with an item of less value.</summary>
    public static ItemSlot? FindPlaceFor(ItemData item, Inventory inventory)
    {
        if (!item.isEquipable || CostsTooMuchHealth(item, inventory) || IsWorn(item, inventory)) return null;
        float worth = Worth.Of(item, PlayerManager.instancePlayer!);
        return inventory.equipmentSlots.Where(it => Fits(item, it) && WorthOf(it) < worth).MinBy(WorthOf);
    }

    /// <summary>Returns the belt slot for an item that heals or revives: one with another kind of item, or for a reviving one also one with an aid kit.</summary>
    static ItemSlot? FindPlaceOnBelt(ItemData item, Inventory inventory)
    {
        var belt = Medicine.Belt(inventory);
        if (item.Id == SecondLife && belt.Exists(it => it.item?.data == item)) return null;
        return belt.Find(it => !Medicine.Heals(it.item?.data) && it.item?.data?.Id != SecondLife) ?? (item.Id == SecondLife ? belt[^1] : null);
    }

    static bool Fits(ItemData item, ItemSlot slot) => slot.isOpen && slot.slotType is not (InventorySlotType.Belt or InventorySlotType.Special)
        && Inventory.isEqualSlotType(item.slotType, slot.slotType) && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, slot.availableHero);

    /// <summary>The value of what is in a slot. With an empty weapon slot the hero uses his own weapon.</summary>
    static float WorthOf(ItemSlot slot)
    {
        var hero = PlayerManager.instancePlayer!;
        return slot is { isOccupied: false, slotType: InventorySlotType.Weapon } ? Worth.OfOwnWeapon(hero) : Worth.Of(slot.item?.data, hero);
    }

    /// <summary>Tells whether an item lowers the health limit too much.</summary>
    static bool CostsTooMuchHealth(ItemData? item, Inventory inventory)
    {
        if (item is not ClothesData clothes) return false;
        var price = Array.Find(clothes.effects, it => it.passiveEffectFactory.modifyStat is { stat: UnitStat.HealthLimit, value: < 0 });
        if (price == null) return false;
        float limit = PlayerManager.instancePlayer!.playerStatsManager.healthLimit.Value;
        return limit + (IsWorn(item, inventory) ? 0 : price.passiveEffectFactory.modifyStat.value) < LeastHealth;
    }

    static bool IsWorn(ItemData item, Inventory inventory) => inventory.equipmentSlots.Exists(it => it.item?.data == item);
    static InventorySlotInfo PlaceOf(ItemSlot slot, Inventory inventory) => new(inventory.GetIndexOf(slot), inventory);
}
