namespace LanternsBelow;

/// <summary>Shows the hero in his inventory, with the weapon in his hand.</summary>
public sealed class UIHeroDollView : Component
{
    public Image icon = null!;

    string? shownInHand;

    protected override void LateFrame()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        bool isShown = icon.Sprite != null && hero.inHand == shownInHand;
        if (isShown) return;
        shownInHand = hero.inHand;
        var withWeapon = Sheet.Load("people").Sprites.Find($"figure_{hero.heroType.ToString().ToLowerInvariant()} {hero.inHand}");
        var figure = withWeapon ?? HeroPropertyManager.GetHeroProperty(hero.heroType)!.selectHero!;
        icon.Sprite = figure;
        icon.Rect.Size = Canvas.SizeOf(figure);
    }
}
