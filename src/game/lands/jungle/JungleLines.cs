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
        .. LineSpot.Each(Land, Both("EndOfTheRailway", Texts.EndOfTheRailway), Both("IronedTheCreases", Texts.EveryOneWasIronedThisMorning),
            Both("FourHeightsFourDates", Texts.SomebodysHeightsByDate), Both("OneGloveReturned", Texts.OneGloveReturned),
            Both("ItKnocksBack", Texts.ItKnocksBack), Both("ThatIsMyUmbrella", Texts.ThatIsMyUmbrella), Both("TheyTurnToTheLight", Texts.TheyTurnToTheLight),
            Both("TheobromaFoodOfTheGods", Texts.TheobromaFoodOfTheGods), Both("PewsAreStumps", Texts.PewsAreStumps),
            Both("NormalNormalNormalGone", Texts.NormalNormalNormalGone)),
        .. LineSpot.EachNear(Land, ("OneCandleAtTheBack", Texts.OneCandleAtTheBack), ("FirstVisitFree", Texts.FirstVisitFree), ("InTheWater", Texts.InTheWater),
            ("YellowFlameSoundWood", Texts.YellowFlameSoundWood)),
        new($"{Land}/TheyThrowFromAfar", it => it.MetOnce(distance: 2, Line(ByHero(Texts.TheyThrowFromAfar)))),
    ];

    /// <summary>Returns the Professor's line and the one after it, which is the Witch's.</summary>
    internal static (HeroType, int)[] ByHero(int text) => [(HeroType.Professor, text), (HeroType.Witch, text + 1)];

    static (string, (HeroType, int)[]) Both(string name, int text) => (name, ByHero(text));
}
