using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>An item that is used: eaten, drunk, opened or read.</summary>
public sealed class UsableItemData : ItemData
{
    public EffectContainer[] effects = [];

    /// <summary>Events that run when it is used; or, with <see cref="isUsePickUpGameplayEvents"/>, as soon as it is found, in place of keeping it.</summary>
    public List<GamePlayEvent> events = [];
    public bool isUsePickUpGameplayEvents, isNotDestroyOfUse;

    /// <summary>The text that the hero says when he uses it; 0 for none.</summary>
    public int bubbleTextID;

    public UsableItemData() : base(ItemType.UsableItem) => isStackable = isUsable = isSellable = true;

    public int effectsCount => effects.Length;
    public bool heals => Gives(UnitStat.Health);

    public bool Gives(UnitStat stat) => Gift(stat) > 0;

    /// <summary>How much it adds to a stat in all.</summary>
    public float Gift(UnitStat stat) => effects.Select(it => it.effectFactory).Where(it => it.value > 0).Sum(it =>
        it.stat == stat ? it.value * (it.isPeriodic ? it.duration : 1)
            : stat == UnitStat.Health && it.stat == UnitStat.HealthRegeneration ? it.value * it.duration : 0);
}
