namespace LanternsBelow;

/// <summary>Something that is true of the hero for some seconds.</summary>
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

/// <summary>Makes the hero invisible to all.</summary>
public sealed class Invisibility : HeroEffect
{
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invisibility;
    protected override void Set(bool isOn) => (target as UnitPlayer ?? PlayerManager.instancePlayer)?.hiddenBy.Set(this, isOn);
}

/// <summary>Keeps all harm from the hero, and a line of light around him says so.</summary>
public sealed class Invulnerability : HeroEffect
{
    static readonly Colour Light = new(1.2f, 1.05f, 0.6f);

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invulnerability;

    protected override void Set(bool isOn)
    {
        if (target is not UnitPlayer player) return;
        player.unhurtBy.Set(this, isOn);
        player.mainSprite.Outline = isOn ? Light : null;
    }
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
