using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Signs that can be read in the jungle, and lines that the heroes say about things there.</summary>
public static class JungleLines
{
    const string Land = "Jungle";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land, ("NoStanding", Texts.NoStanding), ("OnePairOfFootprintsGoes", Texts.OnePairOfFootprintsGoes),
            ("HushTheyAreNearlyDone", Texts.HushTheyAreNearlyDone), ("RootedTrunkStoppedIt", Texts.RootedTrunkStoppedIt),
            ("ThroneOfSpectacles", Texts.ThroneOfSpectacles), ("WaterDaily", Texts.WaterDaily), ("ThisTreeHasKnees", Texts.ThisTreeHasKnees),
            ("HeSleepsInHisHat", Texts.HeSleepsInHisHat), ("RoofHasElevenHoles", Texts.RoofHasElevenHoles), ("Mothballs", Texts.Mothballs),
            ("CastInOrderOfDisappearance", Texts.CastInOrderOfDisappearance), ("IntervalSince1897", Texts.IntervalSince1897),
            ("WingsStopAtTheNet", Texts.WingsStopAtTheNet), ("PlanksAreScratched", Texts.PlanksAreScratched), ("TuesdayTrees", Texts.TuesdayTrees),
            ("NineCradlesAllRocking", Texts.NineCradlesAllRocking), ("LeftHandedShears", Texts.LeftHandedShears), ("LeafyHandle", Texts.HandleWasOneOfThem)),
        .. LineSpot.Each(Land, "touch_cloth", ("KeptIn", Texts.NetKeepsItIn), ("ButtonsUp", Texts.ManyShirtsThatItButtons),
            ("DryBell", Texts.CongregationBroughtTheirOwn), ("MothersRoots", Texts.ItHasItsMothersRoots)),
        .. LineSpot.Each(Land, ("EndOfTheRailway", ByHero(Texts.EndOfTheRailway, Texts.AnIronRoadStopsForAPuddle)),
            ("IronedTheCreases", ByHero(Texts.EveryOneWasIronedThisMorning, Texts.PressedAndHungUpToAir)),
            ("FourHeightsFourDates", ByHero(Texts.SomebodysHeightsByDate, Texts.HisChildrenHadShrunk)),
            ("OneGloveReturned", ByHero(Texts.OneGloveReturned, Texts.ItGivesTheGlovesBack)),
            ("ItKnocksBack", ByHero(Texts.ItKnocksBack, Texts.OneDoesNotShoutBesideACradle)),
            ("ThatIsMyUmbrella", ByHero(Texts.ThatIsMyUmbrella, Texts.MyOwnCandleMold)),
            ("TheyTurnToTheLight", ByHero(Texts.TheyTurnToTheLight, Texts.StaredAtByABetterCrowd)),
            ("TheobromaFoodOfTheGods", ByHero(Texts.TheobromaFoodOfTheGods, Texts.NoAltarNoPrice)),
            ("PewsAreStumps", ByHero(Texts.PewsAreStumps, Texts.IWasMarriedInWorse)),
            ("NormalNormalNormalGone", ByHero(Texts.NormalNormalNormalGone, Texts.FeverWillowBark))),
        .. LineSpot.EachNear(Land, ("OneCandleAtTheBack", Texts.OneCandleAtTheBack), ("FirstVisitFree", Texts.FirstVisitFree), ("InTheWater", Texts.InTheWater),
            ("YellowFlameSoundWood", Texts.YellowFlameSoundWood)),
        new($"{Land}/TheyThrowFromAfar", it => it.MetOnce(distance: 2, Line(ByHero(Texts.TheyThrowFromAfar, Texts.BoysOnAWall)))),
    ];

    internal static (HeroType, int)[] ByHero(int professor, int witch) => [(HeroType.Professor, professor), (HeroType.Witch, witch)];
}
