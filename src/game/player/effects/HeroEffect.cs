namespace LanternsBelow;

/// <summary>An effect that changes something about the hero for some seconds, and then undoes it.</summary>
public abstract class HeroEffect : TimedEffect
{
    public int duration; // seconds

    public override float durationTime => duration;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        Set(true);
    }

    protected override void Undo() => Set(false);

    /// <summary>Begins the change, or undoes it.</summary>
    protected abstract void Set(bool isOn);
}
