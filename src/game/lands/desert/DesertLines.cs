namespace LanternsBelow;

/// <summary>Lines that the heroes say about things in the desert, each placed where the thing stands.</summary>
public static class DesertLines
{
    public static readonly Template[]
        Things =
        [
            .. LineSpot.Each("Desert", ("ElevenNames", Texts.TwelveTentsElevenNames), ("FiveToTwelve", Texts.MyWatchSaysFiveToTwelve),
                ("TwoCots", Texts.TwoCotsOneMadeOneNever), ("ShortBoards", Texts.KeepToTheBoards), ("WalkWhereSeen", Texts.ItSaysWalkWhereYouAreSeen),
                ("HandingOver", Texts.TheyHandOverHatsMostly), ("NapkinOn", Texts.NapkinBeforeTheScalesSettle),
                ("ThreeTrenches", Texts.TrenchATrenchBTrenchAgain), ("ComesOutEven", Texts.HeDigsHereAndFillsThere),
                ("PackedForTwo", Texts.LadysBootsSideBySide), ("LengthOfRoom", Texts.LengthOfRoom), ("StillWet", Texts.FreshMortar),
                ("StarsByDay", Texts.FromTheBottomOfAWell), ("SevenKings", Texts.SevenKingsAndAnEmptyPlinth), ("HeGetsDown", Texts.WornAtTheFront),
                ("SignedFor", Texts.HereLiesTheQuartermaster), ("LastStamp", Texts.LastThingHeStamped),
                ("FourThousandYears", Texts.LeaseOfOneTombFourThousand), ("OurStreet", Texts.ThatsOurStreetWithTheSun),
                ("GoodStone", Texts.ThreeMilesToEverywhere), ("MilesHome", Texts.ItSaysHome0Miles), ("WalkingBackwards", Texts.TwoSetsOfPrints),
                ("FiveCamels", Texts.FiveCamelsAsleep), ("EmptyFrame", Texts.FrameWithNoGlass), ("SinkingGrand", Texts.PianoInItsSecondMovement),
                ("OneWay", Texts.SignsUsedToDisagree), ("FirstFinger", Texts.OneFingerACentury), ("Ladder", Texts.LadderToBeHeard)),
            .. LineSpot.Each("Desert", ("OurCampAgain", [(HeroType.Professor, Texts.OurCampFromTheOtherSide)])),
        ],

        /// <summary>Lines that are said as soon as the hero is near.</summary>
        Passing =
        [
            .. LineSpot.EachNear("Desert", ("LittleRedFlags", Texts.LittleRedFlagsOneToAMine), ("SweptDesert", Texts.RedCarpetFromNowhere),
                ("ByAppointment", Texts.SunComesDownAHole), ("SecondAct", Texts.ParasolIndoors), ("OnePeg", Texts.OnePegHoldsAllOfIt),
                ("LightByTheHour", Texts.LightByTheHour), ("KnownBricks", Texts.NewBricksBehindTheCards)),
        ];
}
