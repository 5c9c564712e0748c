using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Scenes of Mr. Tull's first chapter, in the order in which he comes to them. Its fights and the kitchen have files of their own.</summary>
public static class NorthEndScenes
{
    public const string DoraHasAName = "DoraRind";

    public static readonly Template
        LarderBook = new("NorthEnd/LarderBook",
            it => it.EnteredOnce(Talk(Texts.LarderBook, "", Texts.No212Shelves, Answer(Texts.WeShallGoAndAsk, Help(HelpPage.Walking))))),

        /// <summary>The empty shelf of Mrs. Frost. Once Dora Rind has been named, it is hers.</summary>
        Shelf88 = new("NorthEnd/Shelf88", it =>
        {
            NorthEndProps.ShelfEightyEight.Extend(it);
            it.Add<SpriteOutline>();
            it.Add(new RoomObjectTrigger
            {
                isReusable = true,
                gamePlayEvents = [Sound("effects/touch_wood"), Do(() => Line(IsTaken() ? Texts.DoraRindLaundress : Texts.ItSmellsOfLavenderAndHymn).Run())],
            });

            static bool IsTaken() =>
                ZoneManager.instance!.roomCatalog.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true))
                    .Any(it => it is { questKey: DoraHasAName, isActivate: true });
        }),

        /// <summary>A barred door: the first lesson, for his claws.</summary>
        BarredDoor = new("NorthEnd/BarredDoor", it =>
        {
            NorthEndProps.BarredDoor.Extend(it);
            it.Add(new Barrier
            {
                blows = 4, hitSound = AudioClip.LoadTakes("effects/hit_wood"), breakSound = AudioClip.LoadTakes("effects/break_wood"),
                remains = Sheet.Load("world/shots").Sprites["debris_wood"]
            });
            it.MetOnce(2.2f, Line(Texts.PardonUsYouAreLyingAcross));
        }),

        /// <summary>A chair where he reads the evening paper. He chooses one of two keepsakes, feels better, and the game is saved.</summary>
        EveningPaper = new("NorthEnd/EveningPaper", it =>
        {
            it.BeUsable(NorthEndProps.ReadingChair);
            GamePlayEvent[] night = [ChangeStats("Mind+10"), Line(Texts.GoodNightAll), Save(), Later(4, Help(HelpPage.Mind))];
            it.Asks(Talk(Texts.EveningPaper, "", Texts.WeReadItAloudSinceFewOfUs,
                Answer(Texts.Seamstress, [Receive(money: 5, "Seamstress Thimble"), .. night]).Ends(),
                Answer(Texts.BoxerHeHasAskedNicely, [Receive(money: 5, "Boxers Tooth"), .. night]).Ends()));
        }),

        Ardenvell = new("NorthEnd/ArdenvellWaiting",
            it => it.MetOnce(3.5f, it.Says(Texts.IAmWaitingForTheTrolley), Later(5, it.Says(Texts.YouAskThemTheirNames)),
                Later(10, it.Says(Texts.MatchesOneDollar)))),

        /// <summary>A covered plate without a name. He can eat what is there, or ask it politely who it was.</summary>
        Plate = new("NorthEnd/Plate", it =>
        {
            it.BeSpot();
            it.Asks(Talk(Texts.DumbWaiter, "", Texts.ItComesUpByItself,
                Answer(Texts.Eat, Sound("effects/plates"), ChangeStats("Health+1000", "Mind-15"), Line(Texts.HeTastedOfNobody)).Ends(),
                Answer(Texts.WaitUntilHeSaysWhoHeWas, Drop(findings: 40), Line(Texts.ItTakesHimAWhile)).Ends()));
        }),

        /// <summary>A dish on which the cousins have left nothing but her gloves.</summary>
        CoveredDish = new("NorthEnd/GlovesUnderCover", it =>
        {
            it.BeUsable(NorthEndProps.CoveredDish);
            it.UsedOnce(Sound("effects/plates"), Line(Texts.OnlyHerGloves));
        }),
        TheirChest = StoryThings.Gift("NorthEnd/WaitingRoomChest", Chest.Common, money: 30, [ExplainPockets()], "AidKit_Small", "Funeral Cake");

    public static readonly Template[]
        Hints =
        [
            KeyHints.Hint("Slide", ActionDescriptionInputType.Spell2, Texts.Roll, line: Texts.FloorIsBeefDripping),
            KeyHints.Hint("PowerStrike", ActionDescriptionInputType.Spell1, Texts.HeavyBlows),
            KeyHints.Hint("RoarAtIt", ActionDescriptionInputType.Spell3, Texts.Roar),
            KeyHints.Hint("Greet", ActionDescriptionInputType.Spell3, Texts.Roar, line: Texts.WhenHeFillsHisLungsWeSay),
            KeyHints.Hint("Cling", ActionDescriptionInputType.Spell3, Texts.Roar, line: Texts.ThatBowlerIsNotOurs),
        ],
        Lines =
        [
            .. LineSpot.Each("NorthEnd", ("FishFork", Texts.FishForkLayReady), ("Timetable", Texts.EveryNineMinutes),
                ("Mixed", Texts.MixedSaysTheVat), ("HymnBoard", Texts.Hymn88SheAlwaysLikedItLoud), ("OneCup", Texts.OneChairOneCup211Opinions),
                ("Etiquette", Texts.WhoSaysGoodEveningFirst), ("WindyCorner", Texts.EveryHatThatWasEverLost),
                ("AllCars", Texts.AllCarsStopHere), ("Napkins", Texts.No213Napkins212Names), ("Folded", Texts.FoldedIntoLighthouses),
                ("BareTwig", Texts.TagsAndABareTwig), ("WipedFeet", Texts.HatWithTheLightsOn)),
            .. LineSpot.Each("NorthEnd", "touch_metal", ("NobodyMinced", Texts.NoOneInParticularComesOut), ("NearlySupper", Texts.AlwaysNearlySupper)),
            .. LineSpot.Each("NorthEnd", "touch_glass", ("PoliteSoup", Texts.FingersOnTheRim)),
            .. LineSpot.Each("NorthEnd", "touch_cloth", ("Unfolded", Texts.WouldNotDreamOfUnfoldingHer), ("WholeFamily", Texts.UmbrellaForAWholeFamily)),
            .. LineSpot.EachNear("NorthEnd", ("CrossingRule", Texts.TwoRingsStandBack)),
        ];
}
