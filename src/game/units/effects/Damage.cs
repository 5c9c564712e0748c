namespace LanternsBelow;

/// <summary>The kinds of damage. Other lists are in the same order: resistances, causes of death, templates of shots.</summary>
public enum DamageType { Physical, Acid, Fire, Poison, Mental, Electrical, Ice }

/// <summary>How the hit was delivered.</summary>
public enum DamageMethod { Unspecified, Melee, Ranged, Magic, MinePlayer }

/// <summary>One hit, as part of a weapon or as an effect on a unit: each unit gets a clone of it.</summary>
public sealed class Damage(DamageType type, float value, DamageMethod method = DamageMethod.Unspecified) : TimedEffect
{
    public DamageType type = type;
    public DamageMethod method = method;
    public EnemyRace race = EnemyRace.AnyRace; // the enemies whom it hurts; in an enemy's own attack, the attacker's race, which heroes do not check
    public float value = value;
    public float duration; // seconds
    public EffectAnimType effectAnimType;
    public bool isPeriodic; // whether it hurts again every second
    public Component? from; // who or what causes it, such as an enemy or a trap

    float currentValue; // the hit that the unit has not felt yet, as a negative number; 0 for none
    bool isFirstHitPending; // until then the damage must not end

    public Damage() : this(DamageType.Physical, 0) { }

    public override float durationTime => duration - 1; // the first hit is at the beginning, so the last is a second before the end
    protected override bool IsOver => !isFirstHitPending && base.IsOver;

    public Damage Clone() => With(method, value);

    /// <summary>Makes a copy with another method and value. A weapon does so for each hit.</summary>
    public Damage With(DamageMethod method, float value, EnemyRace? race = null) =>
        new(type, value, method) { race = race ?? this.race, duration = duration, effectAnimType = effectAnimType, isPeriodic = isPeriodic, from = from };

    /// <summary>Tells whether it hurts a unit: some damage hurts only some races of enemies.</summary>
    public bool IsMeantFor(Unit target) => race == EnemyRace.AnyRace || target.IsOf(race);

    public override EffectVisualType GetEffectVisualType() => DamageToEffectHelper.GetEffectType(type);
    public override EffectAnimType GetEffectAnimType() => effectAnimType;

    public override SimpleEffectContainer? GetSimpleEffectContainer() => new(UnitStat.Health, TakePendingHit(), SpecialEffectActivationType.Instant);

    /// <summary>Returns the hit that the unit has not felt yet, as a negative number. After that there is none until the next second.</summary>
    public float TakePendingHit()
    {
        float hit = currentValue;
        currentValue = 0;
        isFirstHitPending = false;
        return hit;
    }

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        if (value <= 0) return;
        currentValue = -value;
        isFirstHitPending = true;
    }

    protected override void EachSecond()
    {
        if (isPeriodic) currentValue = -value;
    }
}

/// <summary>Gives the visual type for a kind of damage.</summary>
public static class DamageToEffectHelper
{
    public static EffectVisualType GetEffectType(DamageType type) => type switch
    {
        DamageType.Acid => EffectVisualType.Acid,
        DamageType.Fire => EffectVisualType.Fire,
        DamageType.Poison => EffectVisualType.Poison,
        DamageType.Mental => EffectVisualType.Mental,
        DamageType.Electrical => EffectVisualType.Electrical,
        DamageType.Ice => EffectVisualType.Ice,
        _ => EffectVisualType.None,
    };
}

/// <summary>Tells which resistance protects from a kind of damage.</summary>
public static class DamageToResist
{
    public static UnitStat GetUnitResistStat(DamageType damage) =>
        damage is >= DamageType.Physical and <= DamageType.Ice ? UnitStat.PhysicalResist + (int)damage : UnitStat.None;
}
