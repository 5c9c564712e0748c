using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What there is to read in the jungle, and what is said about it. Each stands where the thing stands that it is about, and is called after its first number.</summary>
public static class JungleLines
{
    const string Land = "Jungle";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land, ("L15020", 15020), ("L15023", 15023), ("L15040", 15040), ("L15062", 15062), ("L15063", 15063), ("L15100", 15100),
            ("L15120", 15120), ("L15123", 15123), ("L15162", 15162), ("L15183", 15183),
            ("L15221", 15221), ("L15240", 15240), ("L15241", 15241), ("L15302", 15302), ("L15322", 15322), ("L15323", 15323), ("L15282", 15282), ("L15141", 15141)),
        .. LineSpot.Each(Land, Both(15000), Both(15002), Both(15004), Both(15021), Both(15041), Both(15080), Both(15121), Both(15160), Both(15201), Both(15300)),
        .. LineSpot.EachNear(Land, ("L15280", 15280), ("L15345", 15345)),
        Passing(15060), Passing(15281, 15281),
    ];

    /// <summary>The Professor's words, and in the next line the Witch's.</summary>
    internal static (HeroType, int)[] ByHero(int text) => [(HeroType.Professor, text), (HeroType.Witch, text + 1)];

    /// <summary>What a wrong answer costs.</summary>
    internal static GamePlayEvent BeWrong() => Feel("Mind-10");

    static (string, (HeroType, int)[]) Both(int text) => ($"L{text}", ByHero(text));

    static Template Passing(int professor, int? witch = null) =>
        new($"{Land}/L{professor}", it => it.MetOnce(2, Line((HeroType.Professor, professor), (HeroType.Witch, witch ?? professor + 1))));
}
