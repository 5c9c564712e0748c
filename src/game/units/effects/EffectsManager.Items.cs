using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The effects of items that the hero picks up or uses.</summary>
public sealed partial class EffectsManager
{
    static readonly GlobalEffectName[] traumas = // that some items heal
        [GlobalEffectName.Parasite, GlobalEffectName.BrokenArm, GlobalEffectName.BrokenLeg, GlobalEffectName.InnerBleeding];

    /// <summary>The effects that hurt or hinder the hero.</summary>
    static readonly EffectVisualType[] damagingEffects =
    [
        EffectVisualType.Bleeding, EffectVisualType.Acid, EffectVisualType.Electrical, EffectVisualType.Fire, EffectVisualType.Freeze, EffectVisualType.Ice,
        EffectVisualType.Mental, EffectVisualType.Poison, EffectVisualType.Stun,
    ];

    public Inventory? inventory; // the hero's; null for other units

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

    /// <summary>Applies the effects of an item that acts when it is picked up. Unlike with <see cref="SetEffect"/>, they are neither seen nor heard.</summary>
    void ResolveOnPickUpEffects(ItemData itemData)
    {
        if (itemData is not UsableItemData usable)
        {
            Log.Error($"Предмет отмечен как активируемый при поднятии, однако таковым не является. {itemData.Id}"); // should act when picked up, but cannot
            return;
        }
        foreach (var container in usable.effects)
        {
            if (container.activationType != EffectActivationType.OnPickUp || container.effectFactory.GetEffect() is not { } effect) continue;
            if (!AddEffect(effect)) return;
            effect.OnEffectStop += RemoveEffectFromActiveList;
            effect.Begin(unit, isPartOfGlobal: false);
            CallAddSpecialEffect(effect);
        }
    }

    /// <summary>Tells whether an item may be used. If it would be wasted, the hero says why not.</summary>
    public bool CheckEffect(ItemData? item)
    {
        if (item is not UsableItemData usable) return true;
        bool isHealthy = unitStatsManager.health.Value >= unitStatsManager.healthLimit.Value;
        foreach (var container in usable.effects)
        {
            int refusal = container.effectFactory.GetEffect()?.GetEffectVisualType() switch // the number of his remark
            {
                EffectVisualType.OpenMap when ZoneManager.instance is { isMapRevealed: true } => Texts.NothingHappens,
                EffectVisualType.Teleport when !SafeRoomEscape.HasWayOut => Texts.NoQuietRoomToRunTo,
                EffectVisualType.Heal when isHealthy && !CanUseHealingEvent(usable.events) => Texts.YouAreAsWellAsYouGet,
                _ => 0,
            };
            if (refusal == 0) continue;
            Say(refusal);
            return false;
        }
        return true;
    }

    /// <summary>Lets the item in a slot act, and uses it up.</summary>
    void ResolveOnUseEffects(int slot)
    {
        if (inventory!.allItems[slot].item?.data is not UsableItemData { isUsable: true } item) return;
        foreach (var container in item.effects)
            if (container.activationType == EffectActivationType.OnUse) SetEffect(container.effectFactory.GetEffect());
        foreach (var usage in item.events) usage.Run(this);
        if (item.bubbleTextID > 0) Say(item.bubbleTextID);
        if (!item.isNotDestroyOfUse) inventory.RemoveItem(slot);
        StorePlatformManager.achievementResolver.CheckUseItem(item);
        OnUseItem?.Invoke(item);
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
