namespace LanternsBelow.Localization;

/// <summary>Finds the numbers of the texts that name causes of death, actions and difficulties.</summary>
public static class LocalizationInterface
{
    const int unknown = 1, firstAction = 302;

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
    public static int GetLocIdActionInputName(string actionName) => Enum.TryParse(actionName, out InputActionType action) ? action switch
    {
        InputActionType.Legend => Texts.Legend,
        <= InputActionType.ZoomOut => firstAction + (int)action,
        _ => unknown,
    } : unknown;

    public static int GetNotEnoughEnergy(HeroType hero) => hero is HeroType.Professor or HeroType.Witch ? Texts.TooLittleEnergyForThat : Texts.TooTiredForThat;

    public static int GetDifficultyType(GameDifficultyType difficulty) => difficulty switch
    {
        GameDifficultyType.Easy => Texts.Easy,
        GameDifficultyType.Normal => Texts.Normal,
        _ => Texts.Hard,
    };
}
