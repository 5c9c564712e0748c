using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Lines that the heroes say about things in the churchyard, each placed where the thing stands.</summary>
public static class GraveyardLines
{
    public static readonly Template[]
        All =
        [
            .. LineSpot.Each("Graveyard", ("LychVerse", Texts.StoneToPutACoffinDownOn), ("GateRule", Texts.ShutTheGate),
                ("WindKnows", Texts.WindKnowsEverybodyHere), ("SixtyHymnBooks", Texts.SixtyHymnBooksAllOpen), ("References", Texts.CryptToLet),
                ("QueueTicket", Texts.TooFrozenToDig), ("HalfPrice", Texts.BlankStonesHalfPrice), ("HereLies", Texts.HereLiesHeStoppedThere),
                ("Thimbles", Texts.TeachersThimblesCome), ("Sampler", Texts.NobodyIsNobody), ("PoundBoard", Texts.LostOneEwe),
                ("Ribbons", Texts.RibbonForEachWish), ("DoNotFeed", Texts.PleaseDoNotFeed), ("EmptyChairs", Texts.NameOnEveryChair),
                ("TwelveGraves", Texts.TwelveGravesAndAHole), ("BackInFive", Texts.BackInFiveMinutes), ("CutLetter", Texts.OneLetterInTheBark),
                ("LookingAngel", Texts.AngelMustHaveDroppedSomething), ("LitRopes", Texts.LightOnEveryRope), ("NearlyOut", Texts.RamHasNearlyGotOut),
                ("UnfinishedFace", Texts.StopWhenRecognized), ("NoHorse", Texts.PassengerMustHavePushed), ("OtherSeason", Texts.SummerThroughTheHole)),
            .. LineSpot.Each("Graveyard", "touch_metal", ("BittenApple", Texts.SomebodyLeftATooth), ("LastToll", Texts.TolledForEverybodyElse),
                ("Deposits", Texts.NoWithdrawalsSince1915), ("ShroudByTheYard", Texts.NobodyToldItToStop)),
            .. LineSpot.Each("Graveyard", "touch_cloth", ("HoldingSleeves", Texts.NightshirtsHoldingSleeves), ("ToWhom", Texts.ToWhomItMayConcern),
                ("LastYearsRabbit", Texts.ItWasARabbitLastYear)),
            .. LineSpot.Each("Graveyard", "page_turn", ("RubbedOut", Texts.BornMarriedRubbedOut)),
            .. LineSpot.Each("Graveyard",
                ("PegNumbers",
                    [(HeroType.Detective, Texts.NumbersOnPegs), (HeroType.Witch, Texts.NumbersOnPegs), (HeroType.Ghoul, Texts.RowFourWeHadMostOfRowFour)]),
                ("TullsShovel", [(HeroType.Detective, Texts.ShovelMarkedTull), (HeroType.Witch, Texts.ShovelMarkedTull), (HeroType.Ghoul, Texts.OurShovel)])),
        ],

        /// <summary>Lines about the bosses of the churchyard, said as soon as the hero is near.</summary>
        AboutBosses = [.. LineSpot.EachNear("Graveyard", ("SewnTogether", Texts.SewnTogetherFromEverybody), ("HairLace", Texts.SheMakesLaceFromWhatPeople))];

    /// <summary>A crow that stays when the others fly off, since it knows the hero.</summary>
    public static readonly Template HatCrow = new("Graveyard/HatCrow", it =>
    {
        LivingProps.Crow.Extend(it);
        it.Get<Crow>()!.shyness = 0;
        it.Add(new BoxCollider { Size = new(1, 1), IsTrigger = true });
        it.Add<SpriteOutline>();
        it.UsedOnce(Sound("effects/crow"), Line((HeroType.Detective, Texts.OneCrowStays), (HeroType.Witch, Texts.InMyDayTheyOnlyCame),
            (HeroType.Ghoul, Texts.ItBowsWeKnewItsGrandmother)));
    });
}
