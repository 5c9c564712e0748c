namespace LanternsBelow;

/// <summary>Shows the hero in his inventory, with the weapon in his hand.</summary>
public sealed class UIHeroDollView : Component
{
    public Image icon = null!;

    string? shownInHand;

    protected override void LateFrame()
    {
        if (PlayerManager.instancePlayer is not { } hero || icon.Sprite != null && hero.inHand == shownInHand) return;
        shownInHand = hero.inHand;
        var own = HeroPropertyManager.GetHeroProperty(hero.heroType)!.selectHero!;
        var seen = Sheet.Load("people").Sprites.Find($"figure_{hero.heroType.ToString().ToLowerInvariant()} {hero.inHand}") ?? own;
        icon.Sprite = seen;
        icon.Rect.Size = new Vector2(seen.Width, seen.Height) * Canvas.Pixel;
    }
}
