namespace LanternsBelow;

/// <summary>Changes one stat of a unit: for good, once or every second, or only while it lasts. With the duration -1 it has no end.</summary>
public sealed class ModifyStat : TimedEffect
{
    const float WithoutEnd = -1;

    public UnitStat stat;
    public float value;
    public float duration; // seconds
    public int message;
    public EffectAnimType effectAnimType;
    public bool isPeriodic, isInstant;

    float currentValue; // 0 once a change for good has been handed over, until it comes again

    public override float durationTime => duration;
    public override EffectAnimType GetEffectAnimType() => effectAnimType;

    public override EffectVisualType GetEffectVisualType() => stat switch
    {
        UnitStat.Mind => EffectVisualType.None,
        UnitStat.Health => value >= 0 ? EffectVisualType.Heal : EffectVisualType.None,
        _ => value >= 0 ? EffectVisualType.Improvement : EffectVisualType.Debuff,
    };

    /// <summary>Returns the change. One for good is returned only once, or once a second if it is periodic.</summary>
    public override SimpleEffectContainer? GetSimpleEffectContainer()
    {
        var change = new SimpleEffectContainer(stat, currentValue,
            isInstant ? SpecialEffectActivationType.Instant : SpecialEffectActivationType.Passive, message);
        if (isInstant) currentValue = 0;
        return change;
    }

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        Change();
    }

    public override void Tick()
    {
        if (duration != WithoutEnd) base.Tick();
    }

    protected override void EachSecond()
    {
        if (isPeriodic) Change();
    }

    void Change()
    {
        currentValue = value;
        if (stat != UnitStat.Mind || target is not { isCharacter: true } || SpecialEffectsHolder.Instance is not { } holder) return;
        (value < 0 ? holder.loseMindEffectAnimation : holder.gainMindEffectAnimation)?.Instantiate(target.Position, parent: target.Object);
    }
}
