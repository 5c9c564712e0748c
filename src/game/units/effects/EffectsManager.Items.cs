using LanternsBelow.GamePlayEvents;
using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>What the hero's things do: by being worn, picked up or used, and to those he hits.</summary>
public sealed partial class EffectsManager
{
    /// <summary>The hero's inventory; nobody else wears anything.</summary>
    public Inventory? inventory;

    readonly List<Damage> onHitEffects = [];
    readonly List<IPassiveEffect> allPassiveEffects = [];

    /// <summary>The effects of one kind that what is worn has, made anew; without anything, the same empty list each time.</summary>
    public List<IPassiveEffect>? GetPassiveEffects(PassiveEffectType type)
    {
        if (inventory == null) return null;
        var found = allPassiveEffects;
        foreach (var slot in inventory.equipmentSlots)
            if (slot.item?.data is IEquippable worn)
                foreach (var it in worn.GetAllEffects())
                    if (it.activationType == EffectActivationType.Passive && it.passiveEffectFactory.effectType == type)
                    {
                        if (found == allPassiveEffects) found = [];
                        found.Add(it.passiveEffectFactory.GetEffect()!);
                    }
        return found;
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

    /// <summary>What clothes add to each of the hero's hits, made anew. The list is reused.</summary>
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

    /// <summary>Adds up what worn things do to the numbers. PERF: read from the recipes, as this happens in every frame.</summary>
    void ResolvePassiveEffects()
    {
        if (inventory == null) return;
        foreach (var slot in inventory.equipmentSlots)
            if (slot.item?.data is IEquippable worn)
                foreach (var it in worn.GetAllEffects())
                    if (it is
                        {
                            activationType: EffectActivationType.Passive,
                            passiveEffectFactory: { effectType: PassiveEffectType.ModifyStat, modifyStat: { stat: not UnitStat.None } change }
                        })
                        newStatValueModifiers[(int)change.stat] += change.value;
    }

    void ResolveOnPickUpEffects(ItemData itemData)
    {
        if (itemData is not UsableItemData usable)
        {
            Log.Error($"Предмет отмечен как активируемый при поднятии, однако таковым не является. {itemData.Id}");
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

    /// <summary>Tells whether a thing may be used. It refuses what would be wasted or kill him, and says why.</summary>
    public bool CheckEffect(ItemData? item)
    {
        if (item is not UsableItemData usable) return true;
        if (Array.Exists(usable.effects, it => IsDeadly(it.effectFactory)))
        {
            Say(Texts.ThatWouldBeTheEnd);
            return false;
        }
        if (IsForEnemies(usable) && ZoneManager.instance is not { actualRoom.isLiveMonsters: true })
        {
            Say(Texts.NothingHappens);
            return false;
        }
        int refusal = 0;
        foreach (var slot in usable.effects)
        {
            int reason = ReasonAgainst(slot.effectFactory);
            if (reason == 0 && !IsPrice(slot.effectFactory)) return true;
            if (refusal == 0) refusal = reason;
        }
        if (refusal == 0 || usable.events.Exists(IsOfUse)) return true;
        Say(refusal);
        return false;
    }

    /// <summary>Tells whether a thing does something to all enemies in the room, and nothing that he might want besides.</summary>
    static bool IsForEnemies(UsableItemData usable) =>
        usable.events.Exists(it => it is RoomEffectEvent) && !usable.events.Exists(it => it is ChangePlayerStatsEvent);

    int ReasonAgainst(EffectFactory effect) => effect switch
    {
        { effectType: SpecialEffectType.OpenMap } when ZoneManager.instance is { isMapRevealed: true } => Texts.NothingHappens,
        { effectType: SpecialEffectType.SafeRoomTeleport } when !SafeRoomEscape.HasWayOut => Texts.NoQuietRoomToRunTo,
        { effectType: SpecialEffectType.ModifyStat, isInstant: true, value: > 0 } when IsFull(effect.stat) => Texts.YouAreAsWellAsYouGet,
        _ => 0,
    };

    /// <summary>Tells whether an effect is what a thing costs, which is no reason to use it.</summary>
    static bool IsPrice(EffectFactory effect) => effect is { effectType: SpecialEffectType.ModifyStat, value: < 0 };

    bool IsDeadly(EffectFactory effect) =>
        IsPrice(effect) && effect.stat is UnitStat.Health or UnitStat.Mind && unitStatsManager.GetStatTotalValue(effect.stat) + effect.value <= 0;

    bool IsFull(UnitStat stat) => stat switch
    {
        UnitStat.Health => unitStatsManager.health.Value >= unitStatsManager.healthLimit.Value,
        UnitStat.Energy => unitStatsManager.energy.Value >= unitStatsManager.energyLimit.Value,
        UnitStat.Mind => unitStatsManager.mind.Value >= unitStatsManager.mindLimit.Value,
        _ => false,
    };

    /// <summary>Tells whether an event is good for something: a cure if there is something to cure, madness never. A curse is, for whoever wants it.</summary>
    bool IsOfUse(GamePlayEvent it) => it switch
    {
        RemoveGlobalEffectEvent { name: var name } => IsGlobalEffect(name),
        RemoveCommonEffectEvent { type: var type } => allEffects.Exists(effect => effect.GetEffectVisualType() == type),
        ChangePlayerStatsEvent { globalEffect.name: GlobalEffectName.Madness } => false,
        _ => true,
    };

    void Say(int text) => GameUIMessages.DisplayVFXText(text, Colour.White, unit.Position + UnitParts.OverHead); // once, however often he tries
}
