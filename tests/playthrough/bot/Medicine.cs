using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Uses the items that heal the hero, restore his mind, and cure him.</summary>
static class Medicine
{
    public const string Chocolate = "Chocolate"; // for the mind

    public static List<ItemSlot> Belt(Inventory inventory) => inventory.equipmentSlots.FindAll(it => it.slotType == InventorySlotType.Belt);

    /// <summary>Tells whether an item heals. Chocolate does not count, since it is for the mind.</summary>
    public static bool Heals(ItemData? item) => item is UsableItemData kit && kit.Adds(UnitStat.Health) && item.Id != Chocolate;

    /// <summary>Uses an aid kit from the belt if the health is below this part of its limit. Returns false if it is not, or without one.</summary>
    public static bool TryHeal(UnitPlayer hero, float below, KeyPresser keys)
    {
        var stats = hero.playerStatsManager;
        if (stats.health.Value >= below * stats.healthLimit.Value) return false;
        int slot = Belt(hero.inventory).FindIndex(it => Heals(it.item?.data));
        if (slot < 0) return false;
        keys.Press(Key.Digit1 + slot, pause: 120);
        return true;
    }

    public static void EatChocolate(Inventory inventory)
    {
        if (inventory.allItems.FindIndex(it => it.item?.data?.Id == Chocolate) is >= 0 and var slot) inventory.UseSlot(slot);
    }

    /// <summary>Uses the first item that cures the hero.</summary>
    public static void Cure(UnitPlayer hero)
    {
        if (hero.inventory.allItems.FindIndex(it => Cures(it.item?.data, hero)) is >= 0 and var slot) hero.inventory.UseSlot(slot);
    }

    /// <summary>Tells whether an item removes an effect that the hero has now.</summary>
    public static bool Cures(ItemData? item, UnitPlayer hero) =>
        item is UsableItemData cure && Survives(hero, cure)
            && cure.events.Exists(it => it is RemoveGlobalEffectEvent { name: var name } && hero.effectsManager.IsGlobalEffect(name));

    /// <summary>Tells whether the hero survives the use of an item, which may cost health or mind.</summary>
    public static bool Survives(UnitPlayer hero, UsableItemData item)
    {
        foreach (var it in item.effects)
            if (it.effectFactory is { effectType: SpecialEffectType.ModifyStat, stat: UnitStat.Health or UnitStat.Mind, value: < 0 } price
                && hero.playerStatsManager.GetStatTotalValue(price.stat) + price.value <= 0)
                return false;
        return true;
    }
}
