namespace LanternsBelow;

/// <summary>An item that is used: eaten, drunk, opened or read.</summary>
public sealed class UsableItemData : ItemData
{
    public EffectContainer[] effects = [];

    /// <summary>Events that run when the item is used; or, with <see cref="isUsePickUpGameplayEvents"/>, as soon as it is found: then it is not kept.</summary>
    public List<GamePlayEvent> events = [];
    public bool isUsePickUpGameplayEvents;
    public bool isNotDestroyOfUse; // using the item does not use it up

    /// <summary>The text that the hero says when he uses it; 0 for none.</summary>
    public int bubbleTextID;

    public UsableItemData() : base(ItemType.UsableItem) => isStackable = isUsable = isSellable = true;

    public int effectsCount => effects.Length;

    public bool Adds(UnitStat stat) => AmountFor(stat) > 0;

    /// <summary>How much all of its effects add to a stat until they end.</summary>
    public float AmountFor(UnitStat stat)
    {
        var effectsOfEvents = events.OfType<ChangePlayerStatsEvent>().SelectMany(it => it.effects);
        float amount = 0;
        foreach (var container in effects.Concat(effectsOfEvents))
        {
            var effect = container.effectFactory;
            if (effect.stat != stat || effect.value <= 0) continue;
            amount += effect.isPeriodic ? effect.value * effect.duration : effect.value;
        }
        return amount;
    }
}
