using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes of the Ice City, in any order in which the player may do things. A hero who stands on white ground grows cold, and freezes in the end.</summary>
public sealed class IceCityTests() : LandTests("icecity")
{
    const float RollDistance = 3; // tiles, of the hero with the shortest roll

    static bool IsWhite(Vector2 place) => Room.Object.AllBelow<WhiteGround>().Exists(it => it.IsAt(place)) && !Warmth.IsAt(place);

    [Test]
    public void TheColdIsSeenBeforeItSlowsTheHeroAndTakesNoHealth()
    {
        Enter("agnes_camp");
        float health = Health;
        var coldPlace = Room.Object.AllBelow<WhiteGround>()[0].Position;
        bool isFlowerSeen = false, isFrostSeen = false;
        for (int i = 0; i < 600 && !Hero.isFrozen; i++)
        {
            bool isLogOpen = EventDialogManager.currentDialog != null && !CanAct; // the log of the camp opens by itself
            if (isLogOpen) GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
            Hero.Position = coldPlace;
            Steps(1);
            isFlowerSeen |= Hero.Get<Cold>() is { grown: > 0 };
            isFrostSeen |= UIFrostView.reach > 0.2f;
            bool isSlowed = Hero.moveHandler.slowness > 0;
            if (isSlowed) Assert.That(isFlowerSeen, "a flower of ice grows on him before");
            if (isSlowed) Assert.That(isFrostSeen, "frost covers the edges of the screen before");
        }
        Assert.That(Hero.isFrozen);
        Assert.That(Health, Is.EqualTo(health));
    }

    static IEnumerable<string> Chests => Room.Object.AllBelow<Chest>().Select(it => it.Object.Name);

    [Test]
    public void AHeroWhoBeatsTheDancersEarnsTheChestOfTheBand()
    {
        Enter("frozen_ballroom");
        Find<FrozenBallroom>().Get<EnemySpot>()!.AttackPlayer();
        Steps(2);
        KillEnemies();
        Steps(5);
        Assert.That(Chests, Has.Member("ChestOfTheBand"));
    }

    /// <summary>He lets them dance to the end, and leaves before they have bowed.</summary>
    [Test]
    public void AHeroWhoPlaysForTheDancersEarnsTheChestOfTheBand()
    {
        Enter("frozen_ballroom");
        Find<RoomObjectTrigger>("Record").Use(Hero);
        Find<QuestCloseObject>("Gramophone").Use(Hero);
        SayTheFirst();
        Seconds(0.5);
        LeaveAndComeBack();
        Assert.That(Chests, Has.Member("ChestOfTheBand"));
    }

    [TestCase("agnes_camp")]
    [TestCase("ninth_cairn")]
    [TestCase("crevasse")]
    [TestCase("penguin_crossing")]
    [TestCase("laundry")]
    [TestCase("meat_safe")]
    [TestCase("frozen_ballroom")]
    [TestCase("scullery")]
    [TestCase("windbreak")]
    public void AWayOutOfTheColdIsNeverFurtherThanARoll(string room)
    {
        Enter(room);
        Hero.isInvulnerable = true;
        if (room == "windbreak") UntilTheStormBlows();
        int whitePlaces = 0;
        for (float x = 0; x < Room.roomRect.Size.X; x += 0.5f)
            for (float y = 0; y < Room.roomRect.Size.Y; y += 0.5f)
            {
                var place = Room.Position + new Vector2(x, y);
                if (!Room.IsPointWithinRoom(place) || !IsWhite(place)) continue;
                whitePlaces++;
                var directions = Enumerable.Range(0, 16).Select(i => AngleHelper.DegreeToVector(i * 22.5f));
                Assert.That(directions.Any(way => LeadsOut(place, way)), $"There is no way out of the cold at {x}, {y}");
            }
        Assert.That(whitePlaces, Is.GreaterThan(10));

        static bool LeadsOut(Vector2 from, Vector2 way)
        {
            for (float far = 0.5f; far <= RollDistance; far += 0.5f)
                if (Room.IsPointWithinRoom(from + way * far) && !IsWhite(from + way * far)) return true;
            return false;
        }
    }

    /// <summary>Wounds the boss of this room, who then calls a storm that makes some of the ground cold.</summary>
    static void UntilTheStormBlows()
    {
        var boss = Room.enemiesContainer.GetBelow<GrophKeh>()!;
        Seconds(10);
        Until(() => CanAct, "his entrance is over", seconds: 10);
        boss.unitStatsManager.ChangeHealthValue(-0.4f * boss.unitStatsManager.health.Value);
        Until(() => Room.Object.AllBelow<WhiteGround>().Exists(it => it.isCold), "the storm blows", seconds: 20);
    }

    /// <summary>The enemies in this room sleep until they smell the breath of a hero who is warm.</summary>
    [TestCase(true, TestName = "{m}: he has waited in the snow, and walks past them")]
    [TestCase(false, TestName = "{m}: he is warm, and wakes them")]
    public void GhastsWakeUnlessTheHeroIsTooColdToBreatheOut(bool isCold)
    {
        Enter("meat_safe");
        Room.KillAllEnemies(); // the hero starts among the enemies and wakes them
        Hero.Position = Room.Position + new Vector2(1, 4.4f);
        var sleepers = Room.Object.AllBelow<Sleeper>(inactiveToo: true);
        foreach (var it in sleepers)
        {
            it.savedState = [];
            it.Object.Active = true;
        }
        Steps(2);
        Walk(4.6f, 4.3f);
        if (isCold) Until(() => Hero.isBreathless, "he is cold enough", seconds: 7);
        Walk(8, 6);
        Walk(10.7f, 5.7f);
        Walk(13, 6.4f);
        Walk(17, 5.6f);
        Assert.That(sleepers.Exists(it => it.isSpawnedEnemy), Is.EqualTo(!isCold));

        static void Walk(float x, float y)
        {
            const float Pace = 3.8f / 60; // tiles in a frame
            var goal = Room.Position + new Vector2(x, y);
            while (Vector2.Distance(Hero.Position, goal) > Pace)
            {
                Hero.Position += (goal - Hero.Position).Normalized() * Pace;
                Steps(1);
            }
        }
    }

    /// <summary>A god has invited the hero to tea. A guest with bad manners is eaten.</summary>
    [TestCase(true, Texts.ThankYouHowKindOfYou, Texts.NoThankYou, Texts.AndHowIsYourFamily, Texts.WeMustNotKeepYou, TestName = "{m}: no mistake")]
    [TestCase(true, Texts.IsThereAnythingToEat, Texts.ForgiveUsThankYouThatWasPlenty, Texts.AndHowIsYourFamily, Texts.WeMustNotKeepYou, TestName = "{m}: hungry once, and sorry")]
    [TestCase(true, Texts.ThankYouHowKindOfYou, Texts.JustASmallPiece, Texts.OnSecondThoughtsNo, Texts.WeMustNotKeepYou, TestName = "{m}: a second helping, and sorry")]
    [TestCase(true, Texts.ThankYouHowKindOfYou, Texts.NoThankYou, Texts.ItHasBeenAVeryLongWay, Texts.ForgiveUsAndYourFamily, Texts.WeMustNotKeepYou,
        TestName = "{m}: talks of himself once, and asks after all")]
    [TestCase(false, Texts.IsThereAnythingToEat, Texts.IsThereAnythingToEat, Texts.ForgiveUsThankYouThatWasPlenty, Texts.AndHowIsYourFamily, TestName = "{m}: hungry twice")]
    [TestCase(false, Texts.ThankYouHowKindOfYou, Texts.JustASmallPiece, Texts.JustASmallPiece, Texts.OnSecondThoughtsNo, TestName = "{m}: always another piece")]
    [TestCase(false, Texts.ThankYouHowKindOfYou, Texts.NoThankYou, Texts.ItHasBeenAVeryLongWay, Texts.WhereWereWe, TestName = "{m}: talks of himself all evening")]
    [TestCase(true, Texts.ThankYouHowKindOfYou, Texts.WeMustNotKeepYou, TestName = "{m}: leaves early")]
    public void OneMistakeAtTeaIsForgivenAndTheSecondKillsTheHero(bool comesHome, params int[] answers)
    {
        var zones = HaveTea(answers);
        Until(() => zones.isSaveZone || IsHeroDead(), "the tea is over", seconds: 15);
        Assert.That(zones.isSaveZone, Is.EqualTo(comesHome));
        Assert.That(IsHeroDead(), Is.EqualTo(!comesHome));

        static bool IsHeroDead() => PlayerManager.instancePlayer is { isDead: true }; // there is no hero between two zones
    }

    [Test]
    public void AHeroWhoSaysThatHeLeftSomethingBehindMayWalkBack()
    {
        var zones = HaveTea(Texts.ThankYouHowKindOfYou, Texts.NoThankYou, Texts.AndHowIsYourFamily, Texts.SomethingWasLeftInTheOther);
        Seconds(1);
        var place = Hero.Position;
        Seconds(0.5, Hands.Holding(default, Key.D));
        Assert.That(zones.isSaveZone, Is.False);
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(Hero.Position.X, Is.GreaterThan(place.X + 0.5f));
    }

    /// <summary>Plays the tea with these answers, and returns where the hero's story stands.</summary>
    static ZonesList HaveTea(params int[] answers)
    {
        Play();
        var story = PlayStory(HeroType.Ghoul, new() { chaptersAmount = 4, currentChapter = 2, cacheCurrentZone = "IceCity_Ghoul" });
        TsathogguaController.Template.Instantiate(Room.center, parent: Room.Object);
        Hero.ChangeRoom(); // the hero may still be walking in through the door
        foreach (int answer in answers)
        {
            Until(() => EventDialogManager.currentDialog != null, "the god speaks", seconds: 15);
            var said = Array.Find(EventDialogManager.currentDialog!.answers, it => it.answerId == answer);
            Assert.That(said, Is.Not.Null, $"the hero can say: {LocalizationManager.GetText(answer)}");
            EventDialogManager.currentDialog = null;
            EventDialogManager.UseAnswer(said!);
        }
        return story.caseData.zoneList;
    }

    [Test]
    public void AHeroWhoStandsOnTheEyeBelowTheIceIsRewardedOnce()
    {
        Enter("echo_stair");
        Room.KillAllEnemies();
        Seconds(1);
        for (int i = 0; i < 600; i++)
        {
            Hero.Position = Find<EyeBelow>().Position;
            Steps(1);
        }
        Assert.That(Room.pickableItemsContainer.Children.Count(), Is.EqualTo(1), "one thing lies there, and not one for each frame");
    }

    /// <summary>Penguins listen to a hero who stands on their way long enough.</summary>
    [Test]
    public void TheLectureForPenguinsIsRewardedOnceAndCanBeBegunAgain()
    {
        Enter("penguin_crossing");
        Room.KillAllEnemies();
        Seconds(2);
        int before = Found();
        Attend(frames: 900);
        Assert.That(Find<Crossing>().Enabled, Is.False, "the penguins stand and listen");
        Assert.That(Found(), Is.EqualTo(before));

        Attend(frames: 2400);
        Assert.That(Find<Crossing>().Enabled, "they have heard it all, and others cross the room");
        Assert.That(Found(), Is.EqualTo(before + 1));

        Attend(frames: 1500);
        Assert.That(Find<Crossing>().Enabled);
        Assert.That(Found(), Is.EqualTo(before + 1), "the second lecture is not rewarded");

        void Attend(int frames)
        {
            Room.Object.Active = false;
            Steps(2);
            Room.Object.Active = true;
            Hero.Position = Room.Position + new Vector2(10.5f, 3.7f);
            Steps(frames);
        }

        static int Found() => Room.pickableItemsContainer.AllBelow<PickableObject>().Count;
    }

    [Test]
    public void APenguinThatIsStuckCanBeLeftThereOrPulledOut()
    {
        Enter("penguin_crossing");
        Room.KillAllEnemies();
        Seconds(2);
        var stuck = Room.Object.AllBelow<StackPenguine>()[0].Get<QuestCloseObject>()!;
        var nest = Room.Object.AllBelow<Cave>()[0];
        Say(Texts.LeaveHimHisDignity);
        Assert.That(stuck.isOpen, Is.False, "it is still stuck");
        Assert.That(stuck.Object.Active);

        Say(Texts.Pull);
        Seconds(0.5);
        Assert.That(CanAct, Is.False, "the camera follows it home");

        Until(() => CanAct, "the hero can act again", seconds: 30);
        Assert.That(nest.Object.Find("Owner")!.Active, "it sits in its nest");
        Assert.That(stuck.isOpen);

        void Say(int answer)
        {
            stuck.Use(Hero);
            EventDialogManager.UseAnswer(Array.Find(EventDialogManager.currentDialog!.answers, it => it.answerId == answer)!);
            Steps(10);
        }
    }
}
