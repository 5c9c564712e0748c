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

/// <summary>The stats of a hero. Only he has a mind, a cause of death and lasting injuries.</summary>
public sealed class PlayerStatsManager(BasePlayerStats basePlayerStats, List<DamageResist> baseDamageResists, UnitPlayer playerHero)
    : UnitStatsManager(basePlayerStats, baseDamageResists)
{
    readonly TraumaContainer trauma = PlayerTraumaHelper.Asset.Value.traumaSettings.Find(it => it.heroType == playerHero.heroType) ?? new();

    bool IsSafe => playerHero.IsInvulnerable() || UnitPlayer.debugInvulnerability || DebugProps.DebugInvulnerability;

    public float GetStatBaseValue(UnitStat stat) => basePlayerStats?.GetValueOfType(stat) ?? 0;

    /// <summary>Hurts the hero; the value is negative.</summary>
    public override void ResolveGetDamage(DamageType type, DamageMethod method, float value)
    {
        if (value > 0)
        {
            Log.Error("Damage value is positive for unit");
            return;
        }
        if (value == 0) return; // PERF: lasting damage is 0 in most frames
        float felt = GetDamageValueUsingResists(type, method, value);
        if (felt == 0 || playerHero.isDead || UnitPlayer.IsAtTruce) return; // no harm was felt, so the cause of death stays what it was
        reasonDeath = new(type);
        if (type == DamageType.Mental) ChangeMindValue(felt);
        else if (!IsSafe) LoseHealth(felt);
    }

    /// <summary>Changes the health without damage, by bleeding or as a price. If the hero dies of it, the cause is his wounds.</summary>
    public override void ChangeHealthValue(float delta)
    {
        if (delta >= 0) base.ChangeHealthValue(delta);
        else if (!IsSafe)
        {
            if (!playerHero.isDead) reasonDeath = new(DeathReasons.Wounds);
            LoseHealth(delta);
        }
    }

    /// <summary>Takes health. A large loss at once may leave a lasting injury.</summary>
    void LoseHealth(float delta)
    {
        var injuries = trauma.traumaEffects;
        bool isLarge = -delta >= healthLimit.Value * trauma.minDamageThreshold / 100;
        if (isLarge && injuries.Count > 0 && RandomHelper.Dice(trauma.traumaChance))
            playerHero.SetEffect(injuries[Rng.Int(0, injuries.Count)].GetCopy(), playerHero.Center);
        base.ChangeHealthValue(delta);
    }

    public override void ChangeHealthLimitValue(float delta)
    {
        if (delta > 0 || !IsSafe) base.ChangeHealthLimitValue(delta);
    }

    /// <summary>Changes the mind, which nothing protects.</summary>
    public override void ChangeMindValue(float delta)
    {
        float old = GetStatMainValue(UnitStat.Mind);
        SetStatValue(UnitStat.Mind, old + delta);
        LimitMindValue();
        CheckMind();
        if (GetStatMainValue(UnitStat.Mind) != old) mind.Refresh();
    }

    protected override void CheckMind()
    {
        base.CheckMind();
        if (mind.Value <= 0 && PlayerManager.instancePlayer is { } player)
            StorePlatfroms.StorePlatformManager.achievementResolver.PlayerDeadOfMind(player.heroType);
    }

    public override void ChangeMindLimitValue(float delta)
    {
        if (!Change(UnitStat.MindLimit, delta, lowest: 0)) return;
        LimitMindValue();
        if (delta < 0) CheckMind();
    }

    public override void ChangeMindRegenerationValue(float delta) => Change(UnitStat.MindRegeneration, delta);
}
