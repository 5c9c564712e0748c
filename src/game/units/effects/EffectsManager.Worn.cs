namespace LanternsBelow;

/// <summary>What the hero's clothes, amulets and weapons do while he wears them: to his stats, against effects, and to units that he hits.</summary>
public sealed partial class EffectsManager
{
    readonly List<Damage> onHitEffects = []; // the last answer of GetAllOnHitEffects
    readonly List<IPassiveEffect> allPassiveEffects = []; // always empty: the answer of GetPassiveEffects if nothing that is worn has such an effect

    /// <summary>Adds how all that is worn changes the stats in this frame.</summary>
    void ResolvePassiveEffects()
    {
        if (inventory == null) return;
        foreach (var slot in inventory.equipmentSlots)
            if (slot.item?.data is IEquippable worn) AddPassiveEffects(worn);
    }

    /// <summary>Adds the changes by one item. PERF: reads the factories and makes no effects, since this happens in every frame.</summary>
    void AddPassiveEffects(IEquippable item)
    {
        foreach (var container in item.GetAllEffects())
        {
            if (!IsPassive(container, PassiveEffectType.ModifyStat)) continue;
            var change = container.passiveEffectFactory.modifyStat;
            if (change.stat != UnitStat.None) newStatValueModifiers[(int)change.stat] += change.value;
        }
    }

    static bool IsPassive(EffectContainer container, PassiveEffectType type) =>
        container.activationType == EffectActivationType.Passive && container.passiveEffectFactory.effectType == type;

    /// <summary>Returns the passive effects of one type of all worn items; null for units without an inventory.</summary>
    public List<IPassiveEffect>? GetPassiveEffects(PassiveEffectType type)
    {
        if (inventory == null) return null;
        List<IPassiveEffect>? passiveEffects = null; // PERF: made only if there are any, since this is asked often
        foreach (var slot in inventory.equipmentSlots)
        {
            if (slot.item?.data is not IEquippable worn) continue;
            foreach (var container in worn.GetAllEffects())
            {
                if (!IsPassive(container, type)) continue;
                passiveEffects ??= [];
                passiveEffects.Add(container.passiveEffectFactory.GetEffect()!);
            }
        }
        return passiveEffects ?? allPassiveEffects;
    }

    public bool IsImuneToHarmEffectsFromAmulets(EffectVisualType effectType) => effectType switch
    {
        EffectVisualType.Bleeding => Wears(PassiveEffectType.BleedingImmune),
        EffectVisualType.Stun => Wears(PassiveEffectType.StunImmune),
        EffectVisualType.Freeze => Wears(PassiveEffectType.FreezeImmune),
        _ => false,
    };

    public bool IsImuneToTraumaEffectsFromAmulets(GlobalEffectName effectType) => effectType switch
    {
        GlobalEffectName.BrokenLeg => Wears(PassiveEffectType.BrokenLegImmune),
        GlobalEffectName.BrokenArm => Wears(PassiveEffectType.BrokenArmImmune),
        GlobalEffectName.InnerBleeding => Wears(PassiveEffectType.InnerBleedingImmune),
        _ => false,
    };

    bool Wears(PassiveEffectType type) => GetPassiveEffects(type) is { Count: > 0 };

    bool IsProtectedByItems(ISpecialEffect effect) =>
        IsImuneToHarmEffectsFromAmulets(effect.GetEffectVisualType()) || IsImuneToTraumaEffectsFromAmulets(effect.GetGlobalEffectName());

    /// <summary>Makes the damage that clothes add to a hit of the hero; null for units without an inventory. The list is reused, the damage is new.</summary>
    public List<Damage>? GetAllOnHitEffects()
    {
        if (inventory == null) return null;
        onHitEffects.Clear();
        foreach (var slot in inventory.equipmentSlots)
        {
            if (slot.item?.data is not ClothesData clothes) continue;
            foreach (var container in clothes.effects)
                if (container.activationType == EffectActivationType.OnHit && container.effectFactory.GetEffect() is Damage damage) onHitEffects.Add(damage);
        }
        return onHitEffects;
    }
}
