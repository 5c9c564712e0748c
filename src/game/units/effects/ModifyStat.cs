namespace LanternsBelow;

/// <summary>Changes one stat of a unit: for good, once or every second, or only while it lasts. With the duration -1 it has no end.</summary>
public sealed class ModifyStat : TimedEffect
{
    const float WithoutEnd = -1;

    public UnitStat stat;
    public float value;
    public float duration; // seconds
    public int message; // the number of a text that goes with the change
    public EffectAnimType effectAnimType;
    public bool isInstant; // whether it changes the stat for good
    public bool isPeriodic; // whether it does so again every second

    float currentValue; // what it adds to the stat now; 0 after a change for good, until the next one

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
        if (stat == UnitStat.Mind && target is { isCharacter: true }) ShowMindChange(target);
    }

    void ShowMindChange(Unit unit)
    {
        var holder = SpecialEffectsHolder.Instance;
        var animation = value < 0 ? holder?.loseMindEffectAnimation : holder?.gainMindEffectAnimation;
        animation?.Instantiate(unit.Position, parent: unit.Object);
    }
}
