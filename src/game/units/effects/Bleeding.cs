namespace LanternsBelow;

/// <summary>Takes health every second, past all resistances, and leaves a trail under a hero.</summary>
public sealed class Bleeding : TimedEffect
{
    public float duration; // seconds
    public float value; // health that is lost each second
    public EffectAnimType effectAnimType;

    float currentValue; // the loss that the unit has not felt yet; below 0

    public override float durationTime => duration - 1; // the first loss is at the beginning, so the last is a second before the end
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Bleeding;
    public override EffectAnimType GetEffectAnimType() => effectAnimType;

    /// <summary>Returns the loss that the unit has not felt yet. After that there is none until the next second.</summary>
    public override SimpleEffectContainer? GetSimpleEffectContainer()
    {
        var loss = new SimpleEffectContainer(UnitStat.Health, currentValue, SpecialEffectActivationType.Instant);
        currentValue = 0;
        return loss;
    }

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        currentValue = -value;
    }

    protected override void EachSecond()
    {
        if (!target.Exists())
        {
            Stop();
            return;
        }
        currentValue = -value;
        if (target.type == UnitType.Player && ZoneManager.instance?.actualRoom is { } room)
            target.GetEffectManager()?.vfxSystem?.ShowGroundStain(target.Position, room);
    }
}
