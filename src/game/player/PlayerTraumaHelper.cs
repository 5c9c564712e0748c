namespace LanternsBelow;

/// <summary>The lasting injuries of one hero, one of which he may get from a heavy loss of health.</summary>
public sealed class TraumaContainer
{
    public HeroType heroType;
    public int minDamageThreshold; // the least percentage of the health limit that must be lost at once for an injury
    public int traumaChance; // the percentage of such losses that leave an injury
    public List<GlobalEffectsContainer> traumaEffects = [];
}

/// <summary>The lasting injuries of all heroes.</summary>
public sealed class PlayerTraumaHelper : DataAsset
{
    public static readonly Asset<PlayerTraumaHelper> Asset = new("Heroes/PlayerTraumaManager", () => new()
    {
        traumaSettings =
        [
            .. Heroes.All.Select(hero => new TraumaContainer
            {
                heroType = hero, minDamageThreshold = 33, traumaChance = 20,
                traumaEffects = [GlobalBundles.Get(GlobalEffectName.BrokenLeg), GlobalBundles.Get(GlobalEffectName.BrokenArm),
                    GlobalBundles.Get(GlobalEffectName.InnerBleeding)],
            }),
        ],
    });

    public List<TraumaContainer> traumaSettings = [];
}
