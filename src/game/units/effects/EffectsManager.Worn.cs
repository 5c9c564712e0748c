namespace LanternsBelow;

/// <summary>What the hero's clothes, amulets and weapons do while he wears them: to his stats, against effects, and to units that he hits.</summary>
public sealed partial class EffectsManager
{
    readonly List<Damage> onHitEffects = [];
    readonly List<IPassiveEffect> allPassiveEffects = []; // stays empty: the answer of GetPassiveEffects if nothing that is worn has such an effect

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
        foreach (var it in item.GetAllEffects())
        {
            if (it.activationType != EffectActivationType.Passive || it.passiveEffectFactory.effectType != PassiveEffectType.ModifyStat) continue;
            var change = it.passiveEffectFactory.modifyStat;
            if (change.stat != UnitStat.None) newStatValueModifiers[(int)change.stat] += change.value;
        }
    }

    /// <summary>Finds the passive effects of one type of all worn items. PERF: without any it makes no list, since it is asked often.</summary>
    public List<IPassiveEffect>? GetPassiveEffects(PassiveEffectType type)
    {
        if (inventory == null) return null;
        List<IPassiveEffect>? found = null;
        foreach (var slot in inventory.equipmentSlots)
            if (slot.item?.data is IEquippable worn)
                foreach (var it in worn.GetAllEffects())
                    if (it.activationType == EffectActivationType.Passive && it.passiveEffectFactory.effectType == type)
                        (found ??= []).Add(it.passiveEffectFactory.GetEffect()!);
        return found ?? allPassiveEffects;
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

    /// <summary>Makes the damage that clothes add to each of the hero's hits. The list is reused.</summary>
    public List<Damage>? GetAllOnHitEffects()
    {
        if (inventory == null) return null;
        onHitEffects.Clear();
        foreach (var slot in inventory.equipmentSlots)
            if (slot.item?.data is ClothesData clothes)
                foreach (var it in clothes.effects)
                    if (it.activationType == EffectActivationType.OnHit && it.effectFactory.GetEffect() is Damage damage) onHitEffects.Add(damage);
        return onHitEffects;
    }
}
