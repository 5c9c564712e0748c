namespace LanternsBelow;

/// <summary>The layout of the touch controls that the player can arrange.</summary>
public sealed class TouchBattleScreenSetting
{
    public ButtonBattleScreenSetting use = new(), spell1 = new(), spell2 = new(), spell3 = new(), bag1 = new(), bag2 = new(), bag3 = new(), bag4 = new(),
        stickMove = new(), stickShoot = new();

    public ButtonBattleScreenSetting[] bags => [bag1, bag2, bag3, bag4];
}
