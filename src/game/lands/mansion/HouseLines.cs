namespace LanternsBelow;

/// <summary>What the hero says about the things of Pellam House and of the Lower Light, each once.</summary>
public static class HouseLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("House",
            ("CoatHooks", Texts.ThirteenHooksTwelveCoats), ("FrontDoor", Texts.LockedBehindMe), ("HonestClock", Texts.OnlyHonestClockIHaveMet),
            ("PellamsPortrait", Texts.Pellams1915), ("OtherPortrait", Texts.SameHoleOtherPicture), ("ThirdPortrait", Texts.NobodyPaintedHimOut),
            ("Covers", Texts.CoversFor12), ("CisternRule", Texts.DoNotFeedTheCisternAfter), ("SoupPots", Texts.FourSoups), ("GameBook", Texts.No1915Pheasant40Hare11Guests),
            ("Trophies", Texts.BrassPlatesWithNames), ("ChildsBed", Texts.ChildsBedFreshlyMade), ("RockingHorse", Texts.ItRocksThereIsNoDraught),
            ("BallRack", Texts.FourteenBallsInFifteen), ("Diary", Texts.TheyAllSayWeWereTwelve),
            ("Telephone", Texts.TelephoneRingsInAnother), ("EmptyArmour", Texts.NobodyInIt), ("Roast", Texts.RoastForTwelveAKnifeForOne), ("SixthGun", Texts.FiveGunsSixPlaces),
            ("LitWindow", Texts.OneWindowIsLit), ("Bear", Texts.BearHasBeenToldToWait), ("Claret", Texts.OverTheClaretInChalk), ("DampChalk", Texts.SomebodyWasWinning),
            ("ThirteenSheets", Texts.SheetsForThirteenBeds), ("NobodysCart", Texts.LampASuitcaseASack), ("MadeBed", Texts.SomebodyHidHereLongEnough),
            ("ColdLamp", Texts.LampNobodyBroke)),
        .. LineSpot.Each("Hub", ("FortyUmbrellas", Texts.FortyUmbrellas), ("KeepersCap", Texts.KeepersChair), ("TurningLens", Texts.OldLensItTurnsALittle),
            ("TwoCups", Texts.TwoCupsOneWarm), ("ThirdTide", Texts.HighTideLowTideAndAColumn), ("LostBear", Texts.LostOneBear)),
        .. LineSpot.EachNear("House", ("Napkin", Texts.NapkinFolded), ("Footprint", Texts.WetFootprintOnDryLinen), ("RatHole", Texts.TheyComeOutOfThatHole)),
    ];
}
