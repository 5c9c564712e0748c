namespace LanternsBelow;

/// <summary>
/// Tells the player that the hero is too tired for what was asked of him. His vial blinks, and now and then it is heard, since whoever holds a key asks in
/// each frame. It is said once in a while only: words would stand over the whole fight.
/// </summary>
public static class LowEnergyMessage
{
    const float HeardAgain = 2, SaidAgain = 12;

    static double heardAt = double.NegativeInfinity, saidAt = double.NegativeInfinity;

    public static event Action OnTired = () => { };

    public static void Send(HeroType hero)
    {
        OnTired();
        if (Time.Now < heardAt + HeardAgain) return;
        heardAt = Time.Now;
        UISoundsManager.Instance?.PlayRefusal();
        if (Time.Now < saidAt + SaidAgain) return;
        saidAt = Time.Now;
        GameUIMessages.DisplayText(Localization.LocalizationInterface.GetNotEnoughEnergy(hero), Colour.White);
    }
}
