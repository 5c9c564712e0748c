/*
 * Builds the templates for things to read and places where the hero speaks, and gathers them in
 * one array. Simple spots come from the LineSpot factories as pairs of a name and a text; the
 * private helpers make the rest. Notices and the cigarette stand both go through Read, so they
 * share its touch sound and single use. Texts are passed as integers, and split by HeroType where
 * the two heroes say different things.
 */
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in R'lyeh that the hero can read, and places where he says something.</summary>
public static class RlyehLines
{
    /// <summary>
    /// The spreads flatten what the factories return, so those spots and the single templates end
    /// up side by side in one list.
    /// </summary>
    public static readonly Template[] Spots =
    [
        .. LineSpot.Each("Rlyeh",
            ("SeaAbove", Texts.TideIsOut), ("Felicity", Texts.LifeRingSaysFelicityBoston), ("CornerChalk", Texts.ThisCornerIsAlsoOverThere),
            ("Catalogue", Texts.CatalogueHasOneCard), ("TwoChairs", Texts.TwoChairs), ("HouseStyle", Texts.OnTheBoard),
            ("SoupWaits", Texts.SoupStandsAHandAbove), ("SlightLeak", Texts.HisLogFor1887),
            ("DoorPlate", Texts.ItOpensInwardsOutwards), ("Shuffleboard", Texts.ChalkedOnTheDeck), ("Occupied", Texts.OccupiedSaysTheSecondHut),
            ("NotWanted", Texts.NotWantedOnVoyageSay), ("CallCard", Texts.WeShallWakeYouSaysTheCard), ("OneShort", Texts.BandPlaysWithoutPlayers),
            ("Bosun", Texts.LionelFoldedNapkinsSays),
            ("Niece", Texts.AuntDessSatOnTheBibleSays), ("Waiter", Texts.MrTapleyLeftHisPeasForLast),
            ("ToLet", Texts.AtNightYouCanHearTheSea), ("OutgrewTheHouse", Texts.OutgrewItAndTheHouse)),
        .. LineSpot.Each("Rlyeh", "touch_cloth", ("EightSleeves", Texts.CoatWithEightSleeves)),
        .. LineSpot.Each("Rlyeh", ("WetCrown", [(HeroType.Professor, Texts.HisCrownDrips), (HeroType.Ghoul, Texts.HeDripsWeOfferOurNapkin)])),
        .. LineSpot.EachNear("Rlyeh", ("RingsReach", Texts.OnTheBeatTheyReachOut), ("Groping", Texts.TheyFeelAboutForWhatever),
            ("TwoGifts", Texts.TwoGodsHaveLaidOutPresents)),
        Notice("BothUp", Texts.UpSaysTheSignAndPointsBoth), Notice("SlabNotice", Texts.KeepOffTheSlabs), Notice("BathRules", Texts.NoRunning),
        Notice("TuckedIn", Texts.TenStonesTuckedIn),
        new("Rlyeh/LitCigarette", it => Read(it, Props.Solid("rlyeh", "ash_stand", 0.3f), Texts.LitCigarette)),
        Thought("AcrossTheStairs", professor: Texts.ThreeYardsByBulletThirty, ghoul: Texts.TheyWillBeWithUsDirectly),
    ];

    static Template Notice(string name, int text) => new("Rlyeh/" + name, it => Read(it, RlyehProps.DeckNotice, text));

    /// <summary>
    /// Changes the object it is given instead of making a template, so it is called from within a
    /// template's setup lambda.
    /// </summary>
    static void Read(SceneObject it, Template thing, int text)
    {
        it.BeUsable(thing, isOnMap: false);
        it.UsedOnce(Sound("effects/touch_wood"), Line(text));
    }

    /// <summary>Makes a place where the hero says something three seconds after he came in, if there is a fight then.</summary>
    static Template Thought(string name, int professor, int ghoul) => new("Rlyeh/" + name, it =>
    {
        var thought = Line((HeroType.Professor, professor), (HeroType.Ghoul, ghoul));
        // InAFight is nested inside Later, so the fight is looked for after the wait and not on
        // entering. The empty action keeps the hero silent when there is none.
        it.EnteredOnce(Later(3, InAFight(thought, otherwise: Do(() => { }))));
    });
}
