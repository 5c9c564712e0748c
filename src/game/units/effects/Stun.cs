namespace LanternsBelow;

/// <summary>Slows a unit by some percent, an enemy's animations too, and lets stars turn above it. It ends with the unit.</summary>
public sealed class Stun : TimedEffect
{
    public float duration, value;
    public EffectAnimType effectAnimType;

    UnitEnemy? enemy;
    UnitPlayer? player;
    SpriteRenderer? unitSprite;
    SceneObject? effectAnimation;

    public override float durationTime => duration;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Stun;
    public override EffectAnimType GetEffectAnimType() => effectAnimType;
    public override SimpleEffectContainer? GetSimpleEffectContainer() => new(UnitStat.MovementSpeedCoefficient, -value / 100, SpecialEffectActivationType.Passive);

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        (enemy, player) = (unit as UnitEnemy, unit as UnitPlayer);
        if (enemy != null) enemy.OnDie += Stop;
        else if (player != null) player.OnDie += Stop;
        else
        {
            Stop();
            return;
        }
        unitSprite = enemy?.spriteRenderer ?? player?.mainSprite;
        effectAnimation = SpecialEffectsHolder.Instance?.stunEffectAnimation?.Instantiate(unit.Position, parent: unit.Object);
        Place();
    }

    public override void Tick()
    {
        if (!isActive) return;
        enemy?.anim.Speed = 1 - value / 100;
        Place();
        base.Tick();
    }

    void Place()
    {
        if (!effectAnimation.Exists() || unitSprite?.Bounds is not { } bounds) return;
        effectAnimation.Position = new(bounds.Centre.X, bounds.Max.Y);
    }

    protected override void Undo()
    {
        enemy?.OnDie -= Stop;
        enemy?.anim.Speed = 1;
        player?.OnDie -= Stop;
        effectAnimation?.Destroy();
    }
}
