namespace LanternsBelow;

/// <summary>Smoke around the hero, which makes him invisible.</summary>
public sealed class SmokeEffect : GlobalEffectsContainer, IDurationEffect
{
    UnitPlayer? hero;

    public float durationTime => duration;

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        hero = unit as UnitPlayer;
        hero?.hiddenBy.Set(this, true);
    }

    public override void Stop()
    {
        hero?.hiddenBy.Set(this, false);
        base.Stop();
    }
}
