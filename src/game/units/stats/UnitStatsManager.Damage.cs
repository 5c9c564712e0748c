namespace LanternsBelow;

/// <summary>Reduces damage by resistances, and takes it from the health.</summary>
public partial class UnitStatsManager
{
    /// <summary>The unit's own resistance, without items and effects.</summary>
    public int GetCharacterResistValue(DamageType type) => allDamageResists.Find(it => it.type == type)?.value ?? 0;

    public int GetTotalResistValue(DamageType type) =>
        Math.Min(100, GetCharacterResistValue(type) + (int)GetStatTotalValue(DamageToResist.GetUnitResistStat(type)));

    /// <summary>Adds to a resistance of an enemy, who has one to each type of damage. To remove it again, add the negative value.</summary>
    public void AddResistValue(DamageResist resist)
    {
        if (allDamageResists.Find(it => it.type == resist.type) is { } mine) mine.value += resist.value;
    }

    /// <summary>Raises or lowers all resistances by so many percent, which GetStatTotalValue adds, until it is called again or reset.</summary>
    public void ModifyDamageResists(int value) => damageResistModifier = value;
    public void ResetDamageResistsModifier() => damageResistModifier = 0;

    /// <summary>Hurts the unit; the value is negative.</summary>
    public virtual void ResolveGetDamage(DamageType type, DamageMethod method, float value)
    {
        if (value > 0)
        {
            Log.Error($"Damage value is positive for unit {unitName}");
            return;
        }
        if (type == DamageType.Physical) OnGetPhysicalDamage();
        if (method == DamageMethod.Ranged) OnDamageFromRangedAttack();
        if (value == 0) return; // PERF: lasting damage is 0 in most frames
        float felt = GetDamageValueUsingResists(type, method, value);
        if (felt < 0) ChangeHealthValue(felt);
    }

    protected float GetDamageValueUsingResists(DamageType type, DamageMethod method, float value)
    {
        int resist = GetTotalResistValue(type);
        if (resist > 0) value *= 1 - resist / 100f;
        if (method == DamageMethod.Melee && meleeResist > 0) value *= 1 - meleeResist / 100f;
        if (value <= 0) return value;
        Log.Error($"Resist gave positive damage value for unit {unitName}");
        return 0;
    }
}
