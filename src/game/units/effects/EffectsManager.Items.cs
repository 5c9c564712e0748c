using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The effects of the hero's items: while worn, when picked up or used, and on units that he hits.</summary>
public sealed partial class EffectsManager
{
    static readonly GlobalEffectName[] traumas =
        [GlobalEffectName.Parasite, GlobalEffectName.BrokenArm, GlobalEffectName.BrokenLeg, GlobalEffectName.InnerBleeding];
    static readonly EffectVisualType[] damagingEffects =
    [
        EffectVisualType.Bleeding, EffectVisualType.Acid, EffectVisualType.Electrical, EffectVisualType.Fire, EffectVisualType.Freeze, EffectVisualType.Ice,
        EffectVisualType.Mental, EffectVisualType.Poison, EffectVisualType.Stun,
    ];

    public Inventory? inventory; // the hero's inventory; null for other units

    readonly List<Damage> onHitEffects = [];
    readonly List<IPassiveEffect> allPassiveEffects = []; // always empty: what GetPassiveEffects returns if no worn item has such an effect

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

    bool Wears(PassiveEffectType type) => GetPassiveEffects(type) is { Count: > 0 };

    void AddListeners()
    {
        if (inventory == null) return;
        RemoveListeners();
        inventory.onUseItem += ResolveOnUseEffects;
        inventory.onPickUpEffect += ResolveOnPickUpEffects;
        inventory.ItemUseHandler = CheckEffect;
    }

    void RemoveListeners()
    {
        inventory?.onUseItem -= ResolveOnUseEffects;
        inventory?.onPickUpEffect -= ResolveOnPickUpEffects;
    }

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

    /// <summary>Applies the effects of an item that acts when it is picked up. Unlike with <see cref="SetEffect"/>, they are neither seen nor heard.</summary>
    void ResolveOnPickUpEffects(ItemData itemData)
    {
        if (itemData is not UsableItemData usable)
        {
            Log.Error($"Предмет отмечен как активируемый при поднятии, однако таковым не является. {itemData.Id}"); // should act when picked up, but cannot
            return;
        }
        foreach (var slot in usable.effects)
        {
            if (slot.activationType != EffectActivationType.OnPickUp || slot.effectFactory.GetEffect() is not { } effect) continue;
            if (!AddEffect(effect)) return;
            effect.OnEffectStop += RemoveEffectFromActiveList;
            effect.Begin(unit, effect is GlobalEffectsContainer);
            CallAddSpecialEffect(effect);
        }
    }

    void ResolveOnUseEffects(int slot)
    {
        if (inventory!.allItems[slot].item?.data is not UsableItemData { isUsable: true } item) return;
        foreach (var it in item.effects)
            if (it.activationType == EffectActivationType.OnUse) SetEffect(it.effectFactory.GetEffect());
        foreach (var it in item.events) it.Run(this);
        if (item.bubbleTextID > 0) Say(item.bubbleTextID);
        if (!item.isNotDestroyOfUse) inventory.RemoveItem(slot);
        StorePlatformManager.achievementResolver.CheckUseItem(item);
        OnUseItem?.Invoke(item);
    }

    /// <summary>Tells whether an item may be used. If it would be wasted, the hero says why not.</summary>
    public bool CheckEffect(ItemData? item)
    {
        if (item is not UsableItemData usable) return true;
        foreach (var slot in usable.effects)
        {
            int refusal = slot.effectFactory.GetEffect()?.GetEffectVisualType() switch
            {
                EffectVisualType.OpenMap when ZoneManager.instance is { isMapRevealed: true } => Texts.NothingHappens,
                EffectVisualType.Teleport when !SafeRoomEscape.HasWayOut => Texts.NoQuietRoomToRunTo,
                EffectVisualType.Heal when unitStatsManager.health.Value >= unitStatsManager.healthLimit.Value && !CanUseHealingEvent(usable.events) =>
                    Texts.YouAreAsWellAsYouGet,
                _ => 0,
            };
            if (refusal == 0) continue;
            Say(refusal);
            return false;
        }
        return true;
    }

    /// <summary>Tells whether one of the events removes an effect that the hero has.</summary>
    bool CanUseHealingEvent(List<GamePlayEvent> events) => events.Exists(it => it switch
    {
        RemoveGlobalEffectEvent { name: var name } => traumas.Contains(name) && IsGlobalEffect(name),
        RemoveCommonEffectEvent { type: var type } => damagingEffects.Contains(type) && allEffects.Exists(effect => effect.GetEffectVisualType() == type),
        _ => false,
    });

    void Say(int text) => GameUIMessages.DisplayBubbleText(text, unit.Position + UnitParts.OverHead);
}
