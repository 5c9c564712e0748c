using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes of the Ice City, in any order in which the player may do things. A hero who stands on white ground grows cold, and freezes in the end.</summary>
public sealed class IceCityTests() : LandTests("icecity")
{
    const float Roll = 3; // tiles, of the hero with the shortest roll

    static bool IsWhite(Vector2 place) => Room.Object.AllBelow<WhiteGround>().Exists(it => it.IsAt(place)) && !Warmth.IsAt(place);

    [Test]
    public void TheColdIsSeenBeforeItSlowsTheHeroAndTakesNoHealth()
    {
        Enter("agnes_camp");
        float health = Health;
        var patch = Room.Object.AllBelow<WhiteGround>()[0].Position;
        bool isFlowerSeen = false, isFrostSeen = false;
        for (int i = 0; i < 600 && !Hero.isFrozen; i++)
        {
            // closes the log, which opens by itself
            if (EventDialogManager.currentDialog != null && !CanAct)
                GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
            Hero.Position = patch;
            Steps(1);
            isFlowerSeen |= Hero.Get<Cold>() is { grown: > 0 };
            isFrostSeen |= UIFrostView.reach > 0.2f;
            if (Hero.moveHandler.slowness > 0)
            {
                Assert.That(isFlowerSeen);
                Assert.That(isFrostSeen);
            }
        }
        Assert.That(Hero.isFrozen);
        Assert.That(Health, Is.EqualTo(health));
    }

    [TestCase(true, TestName = "{m}: he fights the dancers")]
    [TestCase(false, TestName = "{m}: he lets them dance to the end, and leaves before they have bowed")]
    public void TheHeroEarnsTheChestOfTheBand(bool isFight)
    {
        Enter("frozen_ballroom");
        if (isFight)
        {
            Find<FrozenBallroom>().Get<EnemySpot>()!.AttackPlayer();
            Steps(2);
            KillEnemies();
            Steps(5);
        }
        else
        {
            Find<RoomObjectTrigger>("Record").Use(Hero);
            Find<QuestCloseObject>("Gramophone").Use(Hero);
            SayTheFirst();
            Seconds(0.5);
            LeaveAndComeBack();
        }
        Assert.That(Room.Object.AllBelow<Chest>().Select(it => it.Object.Name), Has.Member("ChestOfTheBand"));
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
        int white = 0;
        for (float x = 0; x < Room.roomRect.Size.X; x += 0.5f)
            for (float y = 0; y < Room.roomRect.Size.Y; y += 0.5f)
            {
                var place = Room.Position + new Vector2(x, y);
                if (!Room.IsPointWithinRoom(place) || !IsWhite(place)) continue;
                white++;
                Assert.That(Enumerable.Range(0, 16).Any(i => IsFree(place, AngleHelper.DegreeToVector(i * 22.5f))), Is.True, $"There is no way out of the cold at {x}, {y}");
            }
        Assert.That(white, Is.GreaterThan(10));

        static bool IsFree(Vector2 from, Vector2 way)
        {
            for (float far = 0.5f; far <= Roll; far += 0.5f)
                if (Room.IsPointWithinRoom(from + way * far) && !IsWhite(from + way * far)) return true;
            return false;
        }
    }

    /// <summary>Wounds the boss of this room, who then calls a storm that makes some of the ground cold.</summary>
    static void UntilTheStormBlows()
    {
        var boss = Room.enemiesContainer.GetBelow<GrophKeh>()!;
        for (int i = 0; i < 1200 && !CanAct || i < 600; i++) Steps(1);
        boss.unitStatsManager.ChangeHealthValue(-0.4f * boss.unitStatsManager.health.Value);
        for (int i = 0; i < 1200 && !Room.Object.AllBelow<WhiteGround>().Exists(it => it.isCold); i++) Steps(1);
    }

    /// <summary>The enemies in this room sleep until they smell the breath of a hero who is warm.</summary>
    [TestCase(true, ExpectedResult = false, TestName = "{m}: a hero who is cold enough walks past them")]
    [TestCase(false, ExpectedResult = true, TestName = "{m}: a hero whose breath shows wakes them")]
    public bool GhastsWakeFromBreath(bool waitsInTheSnow)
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
        if (waitsInTheSnow) Until(() => Hero.isBreathless, "he is cold enough", seconds: 7);
        Walk(8, 6);
        Walk(10.7f, 5.7f);
        Walk(13, 6.4f);
        Walk(17, 5.6f);
        return sleepers.Exists(it => it.isSpawnedEnemy);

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
        for (int i = 0; i < 900 && !zones.isSaveZone && !(Hero?.isDead ?? false); i++) Steps(1);
        Assert.That(zones.isSaveZone, Is.EqualTo(comesHome));
        Assert.That(Hero?.isDead ?? false, Is.EqualTo(!comesHome));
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
            for (int i = 0; i < 900 && EventDialogManager.currentDialog == null; i++) Steps(1);
            var said = Array.Find(EventDialogManager.currentDialog?.answers ?? [], it => it.answerId == answer);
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
        Assert.That(Find<Crossing>().Enabled, Is.False);
        Assert.That(Found(), Is.EqualTo(before), "the penguins stand and listen");

        Attend(frames: 2400);
        Assert.That(Find<Crossing>().Enabled);
        Assert.That(Found(), Is.EqualTo(before + 1), "they have heard it all, and others cross the room");

        Attend(frames: 1500);
        Assert.That(Find<Crossing>().Enabled);
        Assert.That(Found(), Is.EqualTo(before + 1));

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
        Assert.That(stuck.isOpen, Is.False);
        Assert.That(stuck.Object.Active, "it is still stuck");

        Say(Texts.Pull);
        Seconds(0.5);
        Assert.That(CanAct, Is.False, "the camera follows it home");

        for (int i = 0; i < 1800 && !CanAct; i++) Steps(1);
        Assert.That(CanAct);
        Assert.That(nest.Object.Find("Owner")!.Active);
        Assert.That(stuck.isOpen, "it sits in its nest, and the hero can act");

        void Say(int answer)
        {
            stuck.Use(Hero);
            EventDialogManager.UseAnswer(Array.Find(EventDialogManager.currentDialog!.answers, it => it.answerId == answer)!);
            Steps(10);
        }
    }
}
