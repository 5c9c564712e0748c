namespace LanternsBelow;

/// <summary>Slows a unit by some percent, an enemy's animations too, and shows stars above it. It ends when the unit dies.</summary>
public sealed class Stun : TimedEffect
{
    public float duration; // seconds
    public float value; // percent
    public EffectAnimType effectAnimType;

    IMortal? mortal;
    Animator? slowed;
    SpriteRenderer? unitSprite;
    SceneObject? effectAnimation; // the stars

    public override float durationTime => duration;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Stun;
    public override EffectAnimType GetEffectAnimType() => effectAnimType;
    public override SimpleEffectContainer? GetSimpleEffectContainer() =>
        new(UnitStat.MovementSpeedCoefficient, -value / 100, SpecialEffectActivationType.Passive);

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        mortal = unit as IMortal;
        if (mortal == null)
        {
            Stop();
            return;
        }
        mortal.OnDie += Stop;
        if (unit.type == UnitType.Enemy) slowed = unit.Get<Animator>();
        unitSprite = unit.Get<SpriteRenderer>();
        effectAnimation = SpecialEffectsHolder.Instance?.stunEffectAnimation?.Instantiate(unit.Position, parent: unit.Object);
        PlaceStars();
    }

    public override void Tick()
    {
        if (!isActive) return;
        slowed?.Speed = 1 - value / 100;
        PlaceStars();
        base.Tick();
    }

    void PlaceStars()
    {
        if (!effectAnimation.Exists() || unitSprite?.Bounds is not { } bounds) return;
        effectAnimation.Position = new(bounds.Centre.X, bounds.Max.Y);
    }

    protected override void Undo()
    {
        mortal?.OnDie -= Stop;
        slowed?.Speed = 1;
        effectAnimation?.Destroy();
    }
}
