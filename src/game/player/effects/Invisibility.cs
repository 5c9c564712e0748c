namespace LanternsBelow;

/// <summary>Makes the hero invisible to all enemies.</summary>
public sealed class Invisibility : HeroEffect
{
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invisibility;
    protected override void Set(bool isOn) => PlayerManager.instancePlayer?.hiddenBy.Set(this, isOn);
}

/// <summary>Makes a sprite half transparent while its owner is invisible.</summary>
public sealed class SpriteInvisibilityHandler : Component
{
    public void BeginInvisibility()
    {
        if (Get<SpriteRenderer>() is { } sprite) sprite.Colour = sprite.Colour with { A = sprite.Colour.A / 2 };
    }

    public void EndInvisibility() => Get<SpriteRenderer>()?.Colour = Colour.White;
}
