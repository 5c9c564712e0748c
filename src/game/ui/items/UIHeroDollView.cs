namespace LanternsBelow;

/// <summary>Shows the hero as he stands among his things.</summary>
public sealed class UIHeroDollView : Component
{
    public Image icon = null!;

    public void Init() => icon.Sprite = HeroPropertyManager.GetHeroProperty(PlayerManager.instancePlayer?.heroType ?? HeroType.Detective)?.selectHero;
}
