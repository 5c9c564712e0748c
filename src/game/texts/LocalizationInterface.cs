namespace LanternsBelow.Localization;

/// <summary>Finds the numbers of the texts that name causes of death, actions and difficulties.</summary>
public static class LocalizationInterface
{
    public static int GetDeathReasonTextId(DeathReasons reason) => reason switch
    {
        DeathReasons.Ice => Texts.Froze,
        DeathReasons.Fire => Texts.Burned,
        DeathReasons.Mental => Texts.ForgotWhoTheyWere,
        DeathReasons.Poison => Texts.Poisoned,
        DeathReasons.Acid => Texts.Dissolved,
        DeathReasons.Electrical => Texts.StruckByCurrent,
        DeathReasons.Parasite => Texts.EatenFromWithin,
        _ => Texts.DiedOfWounds,
    };

    /// <summary>What an action is called among the key settings.</summary>
    public static int GetLocIdActionInputName(string actionName)
    {
        if (!Enum.TryParse(actionName, out InputActionType action)) return Texts.Unknown;
        if (action == InputActionType.Legend) return Texts.Legend;
        const int FirstAction = 302; // the texts of the actions up to ZoomOut follow each other in the order of the enum
        return action <= InputActionType.ZoomOut ? FirstAction + (int)action : Texts.Unknown;
    }

    public static int GetNotEnoughEnergy(HeroType hero) => hero is HeroType.Professor or HeroType.Witch ? Texts.TooLittleEnergyForThat : Texts.TooTiredForThat;

    public static int GetDifficultyType(GameDifficultyType difficulty) => difficulty switch
    {
        GameDifficultyType.Easy => Texts.Easy,
        GameDifficultyType.Normal => Texts.Normal,
        _ => Texts.Hard,
    };
}
