namespace LanternsBelow;

/// <summary>
/// Tells the player that the hero has too little energy for an ability. The vial with his energy blinks each time. Words and a sound come only every two
/// seconds, since a held key asks for the ability in each frame.
/// </summary>
public static class LowEnergyMessage
{
    const float TIME_WAIT = 2;

    static double lastTimeSend;

    public static event Action OnTired = () => { };

    public static void Send(HeroType hero)
    {
        OnTired();
        if (Time.Now < lastTimeSend + TIME_WAIT) return;
        lastTimeSend = Time.Now;
        UISoundsManager.Instance?.PlayRefusal();
        GameUIMessages.DisplayText(Localization.LocalizationInterface.GetNotEnoughEnergy(hero), Colour.White);
    }
}
