using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The effects of items that the hero picks up or uses.</summary>
public sealed partial class EffectsManager
{
    static readonly GlobalEffectName[] traumas =
        [GlobalEffectName.Parasite, GlobalEffectName.BrokenArm, GlobalEffectName.BrokenLeg, GlobalEffectName.InnerBleeding];
    static readonly EffectVisualType[] damagingEffects = // also those that only hinder him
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
        foreach (var slot in usable.effects)
        {
            if (slot.activationType != EffectActivationType.OnPickUp || slot.effectFactory.GetEffect() is not { } effect) continue;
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

    /// <summary>Tells whether one of the events removes an effect that the hero has.</summary>
    bool CanUseHealingEvent(List<GamePlayEvent> events) => events.Exists(it => it switch
    {
        RemoveGlobalEffectEvent { name: var name } => traumas.Contains(name) && IsGlobalEffect(name),
        RemoveCommonEffectEvent { type: var type } => damagingEffects.Contains(type) && allEffects.Exists(effect => effect.GetEffectVisualType() == type),
        _ => false,
    });

    void Say(int text) => GameUIMessages.DisplayBubbleText(text, unit.Position + UnitParts.OverHead);
}
