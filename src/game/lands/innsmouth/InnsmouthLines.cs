namespace LanternsBelow;

/// <summary>Signs that can be read in Innsmouth, and lines that the heroes say about the town.</summary>
public static class InnsmouthLines
{
    public static readonly Template[] All =
    [
        .. LineSpot.Each("Innsmouth",
            ("BusTimes", Texts.TimetableEndsIn1915), ("GaleWarning", Texts.GalesHoldOnToYourHat), ("PriceBoard", Texts.Cod4Cents),
            ("KeptFish", Texts.PleaseDoNotTapOnTheGlass), ("TariffBoard", Texts.DutyTobacco10Cents), ("OrdersHymns", Texts.Hymns1313And13),
            ("HeightMarks", Texts.ChildsHeightInChalkYear), ("SmallCoats", Texts.SmallShirts),
            ("WellTally", Texts.SomebodyCountedToFour), ("ShopSign", Texts.AllHooksHalfPrice), ("SmokerNote", Texts.HamsLeft12),
            ("RefinerDiary", Texts.TheyLeaveItOnOurStep), ("ChapelSeats", Texts.PewsTheyWanted), ("HighWater", Texts.HighWater),
            ("LowWater", Texts.WaterAt215231And247), ("TinLabels", Texts.BestFamilyInOwnJuice),
            ("RoomForATail", Texts.CostumeWithRoomForATail), ("Contents", Texts.ContentsGodOne),
            ("ReadsInBed", Texts.SomebodyLivesInTheBucket), ("BootsOff", Texts.FishTookItsBootsOff), ("KeptPlace", Texts.HatKeepsThePlace),
            ("TideIn", Texts.ChoosingWhatToWear), ("CameIn", Texts.BoatCameInThroughTheWall)),
        .. LineSpot.Each("Innsmouth", "touch_metal", ("KeyOutside", Texts.KeyIsOnTheOutside), ("GoingUp", Texts.LuggageIsGoingUp)),
        .. LineSpot.Each("Innsmouth", "touch_cloth", ("Cuffs", Texts.KipperHasCuffs)),
        .. LineSpot.EachNear("Innsmouth", ("WetSlip", Texts.SlipIsWetAndTheWet), ("Meltwater", Texts.IceMeltsWhereSomebodyLeans),
            ("StiffNeck", Texts.ItTurnsLikeAManWithAStiff),
            ("LowRails", Texts.ThoseRailsWouldStopAnybody), ("LastFootprints", Texts.GoldFootprintsDown), ("BeltSide", Texts.ItCarriesAnybody)),
    ];
}
