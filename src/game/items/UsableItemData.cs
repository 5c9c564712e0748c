using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Something to eat, drink, open or read.</summary>
public sealed class UsableItemData : ItemData
{
    public EffectContainer[] effects = [];

    /// <summary>What happens besides, when it is used, or instead of keeping it, when it is picked up.</summary>
    public List<GamePlayEvent> events = [];
    public bool isUsePickUpGameplayEvents, isNotDestroyOfUse;

    /// <summary>What the hero says to it; 0 for nothing.</summary>
    public int bubbleTextID;

    public UsableItemData() : base(ItemType.UsableItem) => isStackable = isUsable = isSellable = true;

    public int effectsCount => effects.Length;
    public bool heals => Gives(UnitStat.Health);

    public bool Gives(UnitStat stat) => Gift(stat) > 0;

    /// <summary>How much it gives of something, in the end.</summary>
    public float Gift(UnitStat stat) => effects.Select(it => it.effectFactory).Where(it => it.value > 0).Sum(it =>
        it.stat == stat ? it.value * (it.isPeriodic ? it.duration : 1)
            : stat == UnitStat.Health && it.stat == UnitStat.HealthRegeneration ? it.value * it.duration : 0);
}
