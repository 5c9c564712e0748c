using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The small scenes of the Ghoul's first chapter, in the order in which he comes to them.</summary>
public static class NorthEndScenes
{
    /// <summary>Saved when the boss of this zone has told the hero her first name, Dora.</summary>
    public const string DoraHasAName = "DoraRind";

    public static readonly Template
        LarderBook = new("NorthEnd/LarderBook",
            it => it.EnteredOnce(Talk(Texts.LarderBook, "", Texts.No212Shelves, Answer(Texts.WeShallGoAndAsk, Help(HelpPage.Walking))))),

        /// <summary>An empty shelf. What the hero says about it changes when the boss has told him her name.</summary>
        Shelf88 = new("NorthEnd/Shelf88", it =>
        {
            NorthEndProps.ShelfEightyEight.Extend(it);
            it.Add<SpriteOutline>();
            it.Add(new RoomObjectTrigger
            {
                isReusable = true,
                gamePlayEvents = [Sound("effects/touch_wood"), Do(() => Line(IsDoraNamed() ? Texts.DoraRindLaundress : Texts.ItSmellsOfLavenderAndHymn).Run())],
            });

            static bool IsDoraNamed() =>
                ZoneManager.instance!.roomCatalog.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true))
                    .Any(it => it is { questKey: DoraHasAName, isActivate: true });
        }),

        /// <summary>A barred door that the hero has to break. It teaches the player to attack.</summary>
        BarredDoor = new("NorthEnd/BarredDoor", it =>
        {
            NorthEndProps.BarredDoor.Extend(it);
            it.Add(new Barrier
            {
                blows = 4, hitSound = AudioClip.LoadTakes("effects/hit_wood"), breakSound = AudioClip.LoadTakes("effects/break_wood"),
                remains = Sheet.Load("world/shots").Sprites["debris_wood"]
            });
            it.MetOnce(distance: 2.2f, Line(Texts.PardonUsYouAreLyingAcross));
        }),

        /// <summary>A chair where the hero reads a paper. He chooses one of two items, gets back some of his mind, and the game is saved.</summary>
        EveningPaper = new("NorthEnd/EveningPaper", it =>
        {
            it.BeUsable(NorthEndProps.ReadingChair);
            GamePlayEvent[] night = [ChangeStats("Mind+10"), Line(Texts.GoodNightAll), Save(), Later(4, Help(HelpPage.Mind))];
            it.Asks(Talk(Texts.EveningPaper, "", Texts.WeReadItAloudSinceFewOfUs,
                Answer(Texts.Seamstress, [Receive(money: 5, "Seamstress Thimble"), .. night]).Ends(),
                Answer(Texts.BoxerHeHasAskedNicely, [Receive(money: 5, "Boxers Tooth"), .. night]).Ends()));
        }),

        /// <summary>What Ardenvell, a merchant, says when the hero first comes near him.</summary>
        Ardenvell = new("NorthEnd/ArdenvellWaiting",
            it => it.MetOnce(distance: 3.5f, it.Says(Texts.IAmWaitingForTheTrolley), Later(5, it.Says(Texts.YouAskThemTheirNames)),
                Later(10, it.Says(Texts.MatchesOneDollar)))),

        /// <summary>A covered plate. The hero can eat, which heals him but costs some of his mind, or wait, which brings findings.</summary>
        Plate = new("NorthEnd/Plate", it =>
        {
            it.BeSpot();
            it.Asks(Talk(Texts.DumbWaiter, "", Texts.ItComesUpByItself,
                Answer(Texts.Eat, Sound("effects/plates"), ChangeStats("Health+1000", "Mind-15"), Line(Texts.HeTastedOfNobody)).Ends(),
                Answer(Texts.WaitUntilHeSaysWhoHeWas, Drop(findings: 40), Line(Texts.ItTakesHimAWhile)).Ends()));
        }),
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
