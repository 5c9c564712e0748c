namespace LanternsBelow;

/// <summary>The stats of a hero. Only he has a mind, a cause of death and lasting injuries.</summary>
public sealed class PlayerStatsManager(BasePlayerStats basePlayerStats, List<DamageResist> baseDamageResists, UnitPlayer playerHero)
    : UnitStatsManager(basePlayerStats, baseDamageResists)
{
    readonly TraumaContainer trauma = PlayerTraumaHelper.Asset.Value.traumaSettings.Find(it => it.heroType == playerHero.heroType) ?? new();

    bool IsSafe => playerHero.IsInvulnerable() || UnitPlayer.debugInvulnerability || DebugProps.DebugInvulnerability;

    public float GetStatBaseValue(UnitStat stat) => basePlayerStats!.GetValueOfType(stat);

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
        bool isHurt = felt != 0 && !playerHero.isDead && !UnitPlayer.IsAtTruce;
        if (!isHurt) return; // the cause of death stays what it was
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
