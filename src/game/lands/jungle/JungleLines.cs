using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What there is to read in the jungle, and what is said about it. Each stands where the thing stands that it is about, and is called after its first number.</summary>
public static class JungleLines
{
    const string Land = "Jungle";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land, ("L15020", Texts.NoStanding), ("L15023", Texts.OnePairOfFootprintsGoes), ("L15040", Texts.HushTheyAreNearlyDone),
            ("L15062", Texts.RootedTrunkStoppedIt), ("L15063", Texts.ThroneOfSpectacles), ("L15100", Texts.InTheWater),
            ("L15120", Texts.WaterDaily), ("L15123", Texts.ThisTreeHasKnees), ("L15162", Texts.HeSleepsInHisHat), ("L15183", Texts.RoofHasElevenHoles),
            ("L15221", Texts.Mothballs), ("L15240", Texts.CastInOrderOfDisappearance), ("L15241", Texts.IntervalSince1897), ("L15302", Texts.WingsStopAtTheNet),
            ("L15322", Texts.PlanksAreScratched), ("L15323", Texts.TuesdayTrees), ("L15282", Texts.NineCradlesAllRocking), ("L15141", Texts.LeftHandedShears)),
        .. LineSpot.Each(Land, Both(Texts.EndOfTheRailway), Both(Texts.IronedTheCreases), Both(Texts.FourHeightsFourDates), Both(Texts.OneGloveReturned), Both(Texts.ItKnocksBack),
            Both(Texts.ThatIsMyUmbrella), Both(Texts.TheyTurnToTheLight), Both(Texts.TheobromaFoodOfTheGods), Both(Texts.PewsAreStumps), Both(Texts.NormalNormalNormalGone)),
        .. LineSpot.EachNear(Land, ("L15280", Texts.OneCandleAtTheBack), ("L15345", Texts.FirstVisitFree)),
        Passing(Texts.TheyThrowFromAfar), Passing(Texts.YellowFlameSoundWood, Texts.YellowFlameSoundWood),
    ];

    /// <summary>The Professor's words, and in the next line the Witch's.</summary>
    internal static (HeroType, int)[] ByHero(int text) => [(HeroType.Professor, text), (HeroType.Witch, text + 1)];

    /// <summary>What a wrong answer costs.</summary>
    internal static GamePlayEvent BeWrong() => Feel("Mind-10");

    static (string, (HeroType, int)[]) Both(int text) => ($"L{text}", ByHero(text));

    static Template Passing(int professor, int? witch = null) =>
        new($"{Land}/L{professor}", it => it.MetOnce(2, Line((HeroType.Professor, professor), (HeroType.Witch, witch ?? professor + 1))));
}
