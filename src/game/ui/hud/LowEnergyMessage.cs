namespace LanternsBelow;

/// <summary>
/// Tells the player that the hero is too tired for what was asked of him. His vial blinks; words and a sound come now and then, since whoever holds a key
/// asks in each frame.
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
