namespace LanternsBelow;

/// <summary>An effect that switches something on for some seconds.</summary>
public abstract class HeroEffect : TimedEffect
{
    public int duration;

    public override float durationTime => duration;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        Set(true);
    }

    protected override void Undo() => Set(false);
    protected abstract void Set(bool isOn);
}
