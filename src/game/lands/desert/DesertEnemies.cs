namespace LanternsBelow;

/// <summary>Members of a rival expedition: cultists who fight like any others, but wear khaki, and say other things.</summary>
public static class DesertEnemies
{
    public static readonly Colour Khaki = new(0.95f, 0.88f, 0.68f); // of what they say

    public static readonly Template
        Digger = Dress(NewCultistMelee.Template, "ExpeditionDigger"), Rifle = Dress(NewCultistRifle.Template, "ExpeditionRifle"),
        Gunner = Dress(NewCultistGunner.Template, "ExpeditionGunner"), Mage = Dress(NewCultistMage.Template, "ExpeditionMage");

    static Template Dress(Template kind, string name) => kind.DressedAs(name).With(it => it.Speaks(Khaki,
        onSight: [Texts.TrespassersInTrenchB, Texts.ThatIsOurNoon, Texts.YouAreStandingOnTheNinth, Texts.NoVisitorsBeforeTheLecture],
        inBattle: [Texts.LabelItLater, Texts.NotOnTheMosaic, Texts.BrushFirstThenBullets, Texts.WhoHasTheGoodTrowel],
        dying: [Texts.CatalogueMe, Texts.OhItWasOnlyASpoon, Texts.PutMeInWithTheBeads, Texts.IHadATheory, Texts.WhoSignsForMe]));
}
