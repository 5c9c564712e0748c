namespace LanternsBelow;

/// <summary>Smoke around the hero, which makes him invisible.</summary>
public sealed class SmokeEffect : GlobalEffectsContainer, IDurationEffect
{
    Unit? hidden;

    public float durationTime => duration;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        hidden = unit;
        SetHidden(true);
    }

    public override void Stop()
    {
        SetHidden(false);
        base.Stop();
    }

    void SetHidden(bool isHidden) => (hidden as UnitPlayer)?.hiddenBy.Set(this, isHidden);
}
