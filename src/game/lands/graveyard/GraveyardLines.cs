using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the heroes have to say about the churchyard. Each is placed where the thing stands that it is about.</summary>
public static class GraveyardLines
{
    static readonly (HeroType, int)[] Crow = [(HeroType.Detective, Texts.OneCrowStays), (HeroType.Witch, Texts.InMyDayTheyOnlyCame),
        (HeroType.Ghoul, Texts.ItBowsWeKnewItsGrandmother)];

    public static readonly Template[]
        All =
        [
            .. LineSpot.Each("Graveyard", ("LychVerse", Texts.StoneToPutACoffinDownOn), ("GateRule", Texts.ShutTheGate), ("WindKnows", Texts.WindKnowsEverybodyHere),
                ("SixtyHymnBooks", Texts.SixtyHymnBooksAllOpen), ("References", Texts.CryptToLet),
                ("QueueTicket", Texts.TooFrozenToDig), ("HalfPrice", Texts.BlankStonesHalfPrice), ("HereLies", Texts.HereLiesHeStoppedThere),
                ("Thimbles", Texts.TeachersThimblesCome), ("Sampler", Texts.NobodyIsNobody), ("PoundBoard", Texts.LostOneEwe), ("Ribbons", Texts.RibbonForEachWish),
                ("DoNotFeed", Texts.PleaseDoNotFeed), ("EmptyChairs", Texts.NameOnEveryChair), ("TwelveGraves", Texts.TwelveGravesAndAHole),
                ("BackInFive", Texts.BackInFiveMinutes), ("CutLetter", Texts.OneLetterInTheBark)),
            .. LineSpot.Each("Graveyard",
                ("PegNumbers", [(HeroType.Detective, Texts.NumbersOnPegs), (HeroType.Witch, Texts.NumbersOnPegs), (HeroType.Ghoul, Texts.RowFourWeHadMostOfRowFour)]),
                ("TullsShovel", [(HeroType.Detective, Texts.ShovelMarkedTull), (HeroType.Witch, Texts.ShovelMarkedTull), (HeroType.Ghoul, Texts.OurShovel)])),
        ],
        Masters = [.. LineSpot.EachNear("Graveyard", ("SewnTogether", Texts.SewnTogetherFromEverybody), ("HairLace", Texts.SheMakesLaceFromWhatPeople))];

    /// <summary>The others have flown. This one has seen somebody whom it knows.</summary>
    public static readonly Template HatCrow = new("Graveyard/HatCrow", it =>
    {
        LivingProps.Crow.Extend(it);
        it.Get<Crow>()!.shyness = 0;
        it.Add(new BoxCollider { Size = new(1, 1), IsTrigger = true });
        it.Add<SpriteOutline>();
        it.UsedOnce(Sound("effects/crow"), Line(Crow));
    });
}
