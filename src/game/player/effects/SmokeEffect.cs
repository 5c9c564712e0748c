namespace LanternsBelow;

/// <summary>Smoke around the hero, which makes him invisible.</summary>
public sealed class SmokeEffect : GlobalEffectsContainer, IDurationEffect
{
    Unit? hidden;

    public float durationTime => duration;

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        hidden = unit;
        Hide(true);
    }

    public override void Stop()
    {
        Hide(false);
        base.Stop();
    }

    void Hide(bool isHidden) => (hidden as UnitPlayer)?.hiddenBy.Set(this, isHidden);
}
