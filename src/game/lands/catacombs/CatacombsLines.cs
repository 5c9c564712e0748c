namespace LanternsBelow;

/// <summary>Lines that the heroes say, once each, about the large things in the catacombs.</summary>
public static class CatacombsLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("Catacombs", ("WavingArm", Texts.OneArmSaysStop), ("HeavyHeart", Texts.HeartAgainstAFeather), ("Fare", Texts.FareIsOneName),
            ("CloserLook", Texts.PhotographerWentInForACloserLook), ("FlaggedMind", Texts.EveryThoughtHasAFlag),
            ("WholeHouse", Texts.WholeHouseStackedBySize), ("LaterGate", Texts.LaterOnTheOtherSide)),
        .. LineSpot.Each("Catacombs", "touch_metal", ("IronBank", Texts.HeBanksByTheHead), ("OldBoiler", Texts.SonsLeftHomeAsSteam),
            ("Arrivals", Texts.ArrivalsOnly), ("Bather", Texts.AskingForMoreHotWater), ("UpwardLine", Texts.TrolleyWentOnUpward)),
        .. LineSpot.Each("Catacombs", "touch_cloth", ("LongGuest", Texts.RestOfHimIsInTheNextFourDrawers), ("LeftHands", Texts.LeftHandsOnly),
            ("Pressed", Texts.OnlyWantedACrease), ("NobodyDisturbed", Texts.DoNotDisturbSaysTheCard), ("PatientNumber", Texts.WaitedSoLongThatHeHasGrown)),
        .. LineSpot.Each("Catacombs", "page_turn", ("Undelivered", Texts.AllUndeliverable), ("AdmitOne", Texts.AdmitOne)),
        .. LineSpot.Each("Catacombs", "touch_glass", ("LastGlass", Texts.HeDrankOnCredit), ("FamilyLamp", Texts.WholeFamilyHelpedWithTheLamp),
            ("FreePlace", Texts.OnePlaceInTheFamilyIsFree), ("CleanTeeth", Texts.GateWithAllItsTeeth)),
    ];
}
