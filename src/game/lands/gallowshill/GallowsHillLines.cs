using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What Prudence Wick, the Witch, can read and use in her prologue, and what she says about it.</summary>
public static class GallowsHillLines
{
    public static readonly Template[]
        Things = [.. LineSpot.Each("GallowsHill", ("Prices", Texts.OwedOnePoundOfTallowSince), ("Initials", Texts.PWAndCWTheSecondWasCut),
            ("MeantToBeMe", Texts.MeantToBeMe), ("Preacher", Texts.NotToSeeWhomHeMeans), ("Giantess", Texts.StocksForAGiantess)),
            .. LineSpot.Each("GallowsHill", "page_turn", ("EightBooks", Texts.StillFoundOnlyTheOneVerse))],

        /// <summary>Lines that are said as soon as she is near.</summary>
        Passing = [.. LineSpot.EachNear("GallowsHill", ("PuffedOut", Texts.TheyBlowTheirCandlesOut), ("FloatsOrSinks", Texts.IfISinkIAmHonest),
            ("FourRopes", Texts.FourRopes))];

    public static readonly Template
        Warrant = OnWall(GallowsHillProps.Warrant, isOnMap: true,
            it => it.Asks(Talk(Texts.Warrant, "", Texts.PrudenceWickWidowCandle, Answer(Texts.TheyCanSpellItThen).Ends()))),
        BarredWindow = OnWall(GallowsHillProps.BarredWindow, isOnMap: false, it =>
        {
            it.UsedOnce(Line(Texts.TheyHaveAllCome));
            it.EnteredOnce(Help(HelpPage.Walking));
        }),
        Abilities = new("GallowsHill/Abilities", it => it.Add(new RoomQuietTrigger { delay = 1, gamePlayEvents = [Help(HelpPage.Abilities)] })),

        FirstChest = StoryThings.Gift("GallowsHill/FirstChest", Chest.Common, money: 30, [ExplainPockets()], "Bandage", "BoneHand", "BoneHand"),

        Cow = Usable(GallowsHillProps.Cow, it => it.UsedOnce(Line(Texts.CowWasCalledAsAWitness))),
        Till = Usable(GallowsHillProps.Till,
            it => it.Asks(Talk(Texts.Till, "", Texts.TheyTookThePennies, Answer(Texts.PayMyself, Drop(money: 60)).Ends()))),
        Moulds = Usable(GallowsHillProps.Moulds, it => it.UsedOnce(Line(Texts.BonesForGlue), Drop(items: ["BoneHand", "BoneHand"]))),
        Confession = Usable(GallowsHillProps.Confession, it => it.Asks(Talk(Texts.Confession, "", Texts.ItIsWrittenAlready,
            Answer(Texts.SignIt, ChangeStats("Mind-15"), Drop(money: 80), Line(Texts.IBroughtMeIn)).Ends(),
            Answer(Texts.CorrectTheSpelling, ChangeStats("Mind+5"), Line(Texts.ElevenMistakesAndOneOfThem)).Ends()))),

        GoodmanTarbox = new("GallowsHill/GoodmanTarbox", it =>
        {
            var man = it.AddChild("Tarbox", new(0, 0.24f));
            man.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
            man.Add<SpriteOrder>();
            man.Add(new Animator(new("creatures/goodman")));
            it.BeUsable(GallowsHillProps.Stocks);
            var gone = it.MarkDone(restore: () => man.Active = false, "TarboxFree");
            it.Asks(Talk(Texts.GoodmanTarbox, "tarbox", Texts.IOnlySaidThatYouMadeGood,
                Answer(Texts.LetHimOut, Sound("effects/creak"), gone, Do(() => man.Active = false), Drop(money: 40), Line(Texts.HeWentByTheDitch)).Ends(),
                Answer(Texts.IllTellHerThatYouAreWell)));
        }),

        /// <summary>The window of the Witch's daughter, where a candle burns for her. To say good night saves the game.</summary>
        ConstancesWindow = Usable(GallowsHillProps.ConstancesWindow, it => it.Asks(Talk(Texts.ConstancesWindow, "", Texts.OneIsBurning,
            Answer(Texts.GoodNightConstance, Sound("effects/heal"), ChangeStats("Mind+10"), Save(), Later(4, Help(HelpPage.Mind))).Ends())));

    static Template Usable(Template furniture, Action<SceneObject> story) => new("GallowsHill/" + furniture.Name, it =>
    {
        it.BeUsable(furniture);
        story(it);
    });

    static Template OnWall(Template hung, bool isOnMap, Action<SceneObject> story) => new("GallowsHill/" + hung.Name, it =>
    {
        hung.Extend(it);
        it.BeUsableWithin(new(1.2f, 2.6f), offset: new(0, -0.9f), isOnMap);
        story(it);
    });
}
