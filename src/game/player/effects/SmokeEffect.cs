namespace LanternsBelow;

/// <summary>Smoke around the hero, which makes him invisible.</summary>
public sealed class SmokeEffect : GlobalEffectsContainer, IDurationEffect
{
    UnitPlayer? hidden;

    public float durationTime => duration;

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        hidden = unit as UnitPlayer;
        hidden?.hiddenBy.Set(this, true);
    }

    public override void Stop()
    {
        hidden?.hiddenBy.Set(this, false);
        base.Stop();
    }
}
