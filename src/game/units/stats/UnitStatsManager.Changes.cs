namespace LanternsBelow;

/// <summary>Changes of the stats, and what follows: limits, damage events and death.</summary>
public partial class UnitStatsManager
{
    /// <summary>Sets a main value. Neither limits are checked nor listeners told.</summary>
    public void SetStatValue(UnitStat stat, float value) => currentStatValues[(int)stat] = value;
    public void SetIniHealth(float value) => SetStatValue(UnitStat.Health, value);

    /// <summary>Changes a stat for good. Those that are missing here, such as resistances, change only while an item or an effect lasts.</summary>
    public void AddStatValue(UnitStat stat, float value)
    {
        if (value == 0) return;
        switch (stat)
        {
            case UnitStat.Health: ChangeHealthValue(value); break;
            case UnitStat.HealthLimit: ChangeHealthLimitValue(value); break;
            case UnitStat.HealthRegeneration: ChangeHealthRegenerationValue(value); break;
            case UnitStat.Energy: ChangeEnergyValue(value); break;
            case UnitStat.EnergyLimit: ChangeEnergyLimitValue(value); break;
            case UnitStat.EnergyRegeneration: Change(stat, value); break;
            case UnitStat.Mind: ChangeMindValue(value); break;
            case UnitStat.MindLimit: ChangeMindLimitValue(value); break;
            case UnitStat.MindRegeneration: ChangeMindRegenerationValue(value); break;
            case UnitStat.MovementSpeed: Change(stat, value, lowest: LowestSpeed); break;
            case UnitStat.MovementSpeedCoefficient: Change(stat, value, lowest: 0, highest: 1); break;
            case UnitStat.Sight: Change(stat, value, lowest: 0); break;
            case >= UnitStat.MeleeAtkDamage and <= UnitStat.RangedReloadSpeed: Change(stat, value); break;
        }
    }

    public virtual void ChangeHealthValue(float delta)
    {
        float old = GetStatMainValue(UnitStat.Health);
        SetStatValue(UnitStat.Health, old + delta);
        LimitHealthValue();
        float now = GetStatMainValue(UnitStat.Health);
        if (now != old) health.Refresh();
        bool isHurt = now < old;
        if (!isHurt) return;
        OnGetDamage();
        CheckHealth();
    }

    public virtual void ChangeHealthLimitValue(float delta)
    {
        if (Change(UnitStat.HealthLimit, delta, lowest: 0)) LimitHealthValue();
    }

    public virtual void ChangeHealthRegenerationValue(float delta) => Change(UnitStat.HealthRegeneration, delta);

    public void ChangeEnergyValue(float delta)
    {
        SetStatValue(UnitStat.Energy, GetStatMainValue(UnitStat.Energy) + delta);
        LimitEnergyValue();
    }

    void ChangeEnergyLimitValue(float delta)
    {
        if (Change(UnitStat.EnergyLimit, delta, lowest: 0)) LimitEnergyValue();
    }

    // Only heroes have a mind
    public virtual void ChangeMindValue(float delta) { }
    public virtual void ChangeMindLimitValue(float delta) { }
    public virtual void ChangeMindRegenerationValue(float delta) { }

    /// <summary>Changes a main value within its limits, and tells whether it has changed.</summary>
    protected bool Change(UnitStat stat, float delta, float lowest = float.NegativeInfinity, float highest = float.PositiveInfinity)
    {
        float old = GetStatMainValue(stat), now = Math.Clamp(old + delta, lowest, highest);
        if (now == old) return false;
        SetStatValue(stat, now);
        containers[(int)stat].Refresh();
        return true;
    }

    /// <summary>Takes over the sums of all changes by effects and items in this frame. A lower sum can hurt and kill the unit.</summary>
    public virtual void SetStatValueModifiers(float[] newStatValueModifiers)
    {
        for (int i = 0; i < statValueModifiers.Length; i++)
        {
            float old = statValueModifiers[i], now = newStatValueModifiers[i];
            if (now == old) continue;
            statValueModifiers[i] = now;
            containers[i].Refresh();
            if (now > old) continue;
            switch ((UnitStat)i)
            {
                case UnitStat.Health:
                    OnGetDamage();
                    CheckHealth();
                    break;
                case UnitStat.HealthLimit: LimitHealthValue(); break;
                case UnitStat.EnergyLimit: LimitEnergyValue(); break;
                case UnitStat.Mind: CheckMind(); break;
                case UnitStat.MindLimit: LimitMindValue(); break;
            }
        }
    }

    public void LimitValues()
    {
        LimitHealthValue();
        LimitEnergyValue();
        LimitMindValue();
    }

    protected void LimitHealthValue()
    {
        if (Limit(health, healthLimit)) CheckHealth();
    }

    void LimitEnergyValue()
    {
        if (GetStatMainValue(UnitStat.Energy) < 0) SetStatValue(UnitStat.Energy, 0);
        if (!Limit(energy, energyLimit)) energy.Refresh(); // its changes leave that to this method
    }

    protected void LimitMindValue()
    {
        if (Limit(mind, mindLimit)) CheckMind();
    }

    /// <summary>
    /// Lowers the main value if the total is over its limit, and tells whether it was. A negative modifier leaves room for more: with a limit of 20 and a
    /// modifier of -5, the main value may be 25.
    /// </summary>
    bool Limit(UnitStatContainer stat, UnitStatContainer limit)
    {
        if (stat.ValueUnclamped <= limit.Value) return false;
        SetStatValue(stat.StatType, limit.Value - Math.Min(0, GetStatModifer(stat.StatType)));
        stat.Refresh();
        return true;
    }

    public void CheckHealth()
    {
        if (health.Value <= 0) OnDie();
    }

    protected virtual void CheckMind()
    {
        if (!IsHero || mind.Value > 0) return;
        reasonDeath.reason = DeathReasons.Mental;
        OnDie();
    }

    // Fill a stat up to its limit at once
    public void PushHealthToLimit() => Fill(health, healthLimit);
    public void PushEnergyToLimit() => Fill(energy, energyLimit);
    public void PushMindToLimit() => Fill(mind, mindLimit);

    public void PushMainValuesToLimits()
    {
        PushHealthToLimit();
        PushEnergyToLimit();
        PushMindToLimit();
    }

    void Fill(UnitStatContainer stat, UnitStatContainer limit)
    {
        SetStatValue(stat.StatType, limit.Value);
        stat.Refresh();
    }

    public void RefreshAllStats()
    {
        foreach (var container in containers) container.Refresh();
    }
}
