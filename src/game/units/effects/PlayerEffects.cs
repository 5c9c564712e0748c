namespace LanternsBelow;

/// <summary>Nobody sees the hero.</summary>
public sealed class Invisibility : TimedEffect
{
    public int duration;

    public override float durationTime => duration;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invisibility;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        Hide(true);
    }

    public override void Tick()
    {
        if (!isActive) return;
        Hide(true); // another cover may have ended meanwhile
        base.Tick();
    }

    protected override void Undo() => Hide(false);

    void Hide(bool isHidden) => (target as UnitPlayer ?? PlayerManager.instancePlayer)?.isInvisible = isHidden;
}

/// <summary>Nothing hurts the hero.</summary>
public sealed class Invulnerability : TimedEffect
{
    public int duration;

    public override float durationTime => duration;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invulnerability;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        Protect(true);
    }

    public override void Tick()
    {
        if (!isActive) return;
        Protect(true); // a roll that ended has switched it off
        base.Tick();
    }

    protected override void Undo() => Protect(false);

    void Protect(bool isProtected) => (target as UnitPlayer)?.isInvulnerable = isProtected;
}

/// <summary>Lets a picture fade with its owner's invisibility; templates wire its two calls.</summary>
public sealed class SpriteInvisibilityHandler : Component
{
    public void BeginInvisibility()
    {
        if (Get<SpriteRenderer>() is { } sprite) sprite.Colour = sprite.Colour with { A = sprite.Colour.A / 2 };
    }

    public void EndInvisibility() => Get<SpriteRenderer>()?.Colour = Colour.White;
}
