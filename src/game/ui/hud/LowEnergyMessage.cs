namespace LanternsBelow;

/// <summary>Tells the player that the hero has too little energy. A held key asks in each frame, so words and a sound come only now and then.</summary>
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
