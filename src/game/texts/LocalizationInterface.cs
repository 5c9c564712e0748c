namespace LanternsBelow.Localization;

/// <summary>Texts that code calls by name, and those that belong to values of the game.</summary>
public static class LocalizationInterface
{
    public const int back = 7, moneyPickup = 59, infoPickup = 60, inventoryFull = 63, noMoney = 80, fundsSpent = 81, receivedFunds = 82, chapter = 96, dieInZone = 100,
        fullHealth = 115, noSafeRooms = 116, specialSlotEmpty = 118, mindDeath = 148, storageSlotName = 218, storageSlotDescription = 219, prolog = 222, choose = 339,
        failLoadZone = 358, lostFile = 537, chapterAgain = 538, noWayThere = 359, checkPoint = 430, nothingHappened = 465, questSlotName = 471, questSlotDescription = 472,
        sorting = 473, findedRooms = 480, findedSecretRooms = 481,
        findedMiniQuest = 482, continueDetailsInfo = 500, notFindItem = 503, canFindInfoIntStory = 504, canFindInfoIntLocation = 505, cantFindInfo = 506,
        loadSaveFileRequest = 524, threeDots = 30039;

    const int unknown = 1, firstAction = 302, legend = 444;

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
        InputActionType.Legend => legend,
        <= InputActionType.ZoomOut => firstAction + (int)action,
        _ => unknown,
    } : unknown;

    public static int GetNotEnoughEnergy(HeroType hero) => hero is HeroType.Professor or HeroType.Witch ? Texts.ShapeWillNotHoldYet : Texts.TooTiredForThat;

    public static int GetDifficultyType(GameDifficultyType difficulty) => difficulty switch
    {
        GameDifficultyType.Easy => Texts.Easy,
        GameDifficultyType.Normal => Texts.Normal,
        _ => Texts.Hard,
    };
}
