/*
 * Derives three R'lyeh enemies from existing cultist templates by passing each through one helper,
 * which gives it a new name and a shared set of spoken lines.
 */
namespace LanternsBelow;

/// <summary>Cultists in R'lyeh who are dressed as passengers of a ship.</summary>
public static class RlyehEnemies
{
    static readonly Colour Linen = new(0.95f, 0.9f, 0.76f);

    public static readonly Template
        Trident = Dress("PassengerTrident", CultistDagonTrident.Template),
        Mage = Dress("PassengerMage", NewCultistMage.Template),
        Gunner = Dress("PassengerGunner", NewCultistGunner.Template);

    /// <summary>
    /// Nothing in these lists depends on the name or kind, so a line added here can be spoken by
    /// all three.
    /// </summary>
    static Template Dress(string name, Template kind) => kind.DressedAs(name).With(it => it.Speaks(Linen,
        onSight: [Texts.IsThisSeatTaken, Texts.FirstClassIThinkYoullFind, Texts.IsThisYourFirstTimeDown],
        inBattle: [Texts.WePaidForPeaceAndQuiet, Texts.StewardHeIsStillHere], dying: [Texts.ItDoesntFloat, Texts.SendMyTrunkOn]));
}
