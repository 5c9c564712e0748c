namespace LanternsBelow;

/// <summary>What the hero says about things in the mansion, each once.</summary>
public static class MansionLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("House", ("FrontDoor", Texts.LockedBehindMe), ("HonestClock", Texts.OnlyHonestClockIHaveMet), ("PellamsPortrait", Texts.Pellams1915),
            ("OtherPortrait", Texts.HereHeIsMissingAgain), ("ThirdPortrait", Texts.NobodyPaintedHimOut), ("Trophies", Texts.BrassPlatesWithNames),
            ("Telephone", Texts.TelephoneRingsInAnother), ("DampChalk", Texts.SomebodyHasChalkedThisCue), ("FallenStairs", Texts.UpHasFallenIn),
            ("CutOutGuest", Texts.TwelveFacesAndOneCutOut), ("Blackbirds", Texts.BlackbirdsInAPie), ("Giraffe", Texts.SomebodyShotAGiraffe),
            ("GlobeBar", Texts.WorldOpensOnABar), ("LiveDelivery", Texts.HoldsUpItsOwnLabel), ("Confessional", Texts.TwoLegBonesUnderTheCurtain)),
        .. LineSpot.Each("House", "touch_metal", ("Covers", Texts.CoversFor12), ("SoupPots", Texts.FourSoups), ("EmptyArmour", Texts.NobodyInIt),
            ("Roast", Texts.RoastForTwelveAKnifeForOne), ("SixthGun", Texts.FiveGunsSixPlaces), ("NobodysCart", Texts.LampASuitcaseASack)),
        .. LineSpot.Each("House", "touch_cloth", ("CoatHooks", Texts.ThirteenHooksTwelveCoats), ("ChildsBed", Texts.ChildsBedFreshlyMade),
            ("Bear", Texts.BearHasBeenToldToWait), ("ThirteenSheets", Texts.SheetsForThirteenBeds), ("MadeBed", Texts.SomebodyHidHereLongEnough)),
        .. LineSpot.Each("House", "page_turn", ("CisternRule", Texts.DoNotFeedTheCisternAfter), ("GameBook", Texts.No1915Pheasant40Hare11Guests),
            ("Diary", Texts.TheyAllSayWeWereTwelve)),
        .. LineSpot.Each("House", "touch_glass", ("LitWindow", Texts.OneWindowIsLit), ("Claret", Texts.OverTheClaretInChalk),
            ("ClaretUphill", Texts.ClaretRunsUphill), ("ColdLamp", Texts.LampNobodyBroke)),
        .. LineSpot.Each("House", "creak", ("RockingHorse", Texts.ItRocksThereIsNoDraught)),
        .. LineSpot.Each("House", "billiard", ("BallRack", Texts.FourteenBallsInFifteen)),
        .. LineSpot.EachNear("House", ("Napkin", Texts.NapkinFolded), ("Footprint", Texts.WetFootprintOnDryLinen), ("RatHole", Texts.TheyComeOutOfThatHole),
            ("Onlooker", Texts.WhoeverLooksInUpThere)),
    ];
}
