namespace LanternsBelow;

/// <summary>An old one has won.</summary>
public sealed class UILoseScreen : Component
{
    public static LegenderyInfoItemDatabase.BossesType currentBoss;
}

/// <summary>An old one has lost.</summary>
public sealed class UIWinScreen : Component
{
    public static LegenderyInfoItemDatabase.BossesType currentBoss;
}
