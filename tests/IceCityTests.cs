using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Scenes of the Ice City, in any order in which the player may do things.</summary>
public sealed class IceCityTests() : LandTests("icecity")
{
    const float Roll = 3; // tiles, of the hero with the shortest roll

    static bool IsWhite(Vector2 place) => Room.Object.AllBelow<WhiteGround>().Exists(it => it.IsAt(place)) && !Warmth.IsAt(place);

    [Test]
    public void TheColdIsSeenBeforeItBitesAndTakesNoHealth()
    {
        Enter("agnes_camp");
        float health = Hero.playerStatsManager.health.Value;
        var patch = Room.Object.AllBelow<WhiteGround>()[0].Position;
        bool isFlowerSeen = false, isFrostSeen = false;
        for (int i = 0; i < 600 && !Hero.isFrozen; i++)
        {
            // closes the log, which opens by itself
            if (EventDialogManager.currentDialog != null && GamePlayStateManager.Inst!.getInputState == InputCharacterState.Disable)
                GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
            Hero.Position = patch;
            Steps(1);
            isFlowerSeen |= Hero.Get<Cold>() is { grown: > 0 };
            isFrostSeen |= UIFrostView.reach > 0.2f;
            if (Hero.moveHandler.slowness > 0) Assert.That((isFlowerSeen, isFrostSeen), Is.EqualTo((true, true)));
        }
        Assert.That((Hero.isFrozen, Hero.playerStatsManager.health.Value), Is.EqualTo((true, health)));
    }

    [TestCase("fights the dancers")]
    [TestCase("has them finish the figure, and does not wait for the bow")]
    public void TheBandsChestIsForWhoever(string does)
    {
        Enter("frozen_ballroom");
        if (does.StartsWith("fights", StringComparison.Ordinal))
        {
            Find<FrozenBallroom>().Get<EnemySpot>()!.AttackPlayer();
            Steps(2);
            foreach (var enemy in Room.enemyList.ToArray()) enemy.Die();
            Steps(5);
        }
        else
        {
            Room.Object.AllBelow<RoomObjectTrigger>().Find(it => it.Object.Name == "Record")!.Use(Hero);
            Room.Object.AllBelow<QuestCloseObject>().Find(it => it.Object.Name == "Gramophone")!.Use(Hero);
            EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
            Steps(30);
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
                if (from + way * far is var there && Room.IsPointWithinRoom(there) && !IsWhite(there)) return true;
            return false;
        }
    }

    static void UntilTheStormBlows()
    {
        var master = Room.enemiesContainer.GetBelow<GrophKeh>()!;
        for (int i = 0; i < 1200 && GamePlayStateManager.Inst!.getInputState == InputCharacterState.Disable || i < 600; i++) Steps(1);
        master.unitStatsManager.ChangeHealthValue(-0.4f * master.unitStatsManager.health.Value);
        for (int i = 0; i < 1200 && !Room.Object.AllBelow<WhiteGround>().Exists(it => it.isCold); i++) Steps(1);
    }

    [TestCase(true, ExpectedResult = false, TestName = "who is cold enough walks past them to the chest and on")]
    [TestCase(false, ExpectedResult = true, TestName = "whose breath shows wakes those whom he passes")]
    public bool GhastsSmellBreath(bool waitsInTheSnow)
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
        for (int i = 0; i < 400 && waitsInTheSnow && !Hero.isBreathless; i++) Steps(1);
        Walk(8, 6);
        Walk(10.7f, 5.7f);
        Walk(13, 6.4f);
        Walk(17, 5.6f);
        return sleepers.Exists(it => it.isSpawnedEnemy);

        static void Walk(float x, float y)
        {
            const float Pace = 3.8f / 60;
            for (var to = Room.Position + new Vector2(x, y); Vector2.Distance(Hero.Position, to) > Pace; Steps(1)) Hero.Position += (to - Hero.Position).Normalized() * Pace;
        }
    }

    /// <summary>The answers are numbers of texts.</summary>
    [TestCase("16502 16505 16508 16511", true, TestName = "thanks, then no, then the family")]
    [TestCase("16503 16515 16508 16511", true, TestName = "hungry once, and sorry")]
    [TestCase("16502 16506 16518 16511", true, TestName = "a second helping, and sorry")]
    [TestCase("16502 16505 16509 16520 16511", true, TestName = "talks of himself once, and asks after all")]
    [TestCase("16503 16503 16515 16508", false, TestName = "hungry twice")]
    [TestCase("16502 16506 16506 16518", false, TestName = "always another piece")]
    [TestCase("16502 16505 16509 16521", false, TestName = "talks of himself all evening")]
    [TestCase("16502 16511", true, TestName = "leaves early")]
    public void OneSlipAtTeaIsForgivenAndTheSecondIsDinner(string answers, bool comesHome)
    {
        var zones = HaveTea(answers);
        for (int i = 0; i < 900 && !zones.isSaveZone && !(Hero?.isDead ?? false); i++) Steps(1);
        Assert.That((zones.isSaveZone, Hero?.isDead ?? false), Is.EqualTo((comesHome, !comesHome)));
    }

    [Test]
    public void WhoHasLeftSomethingInTheOtherRoomCanGoAndFetchIt()
    {
        var zones = HaveTea("16502 16505 16508 16512");
        Steps(60);
        var place = Hero.Position;
        Steps(30, Hands.Holding(default, Key.D));
        Assert.That((zones.isSaveZone, Hero.mainSprite.Enabled, Hero.Position.X > place.X + 0.5f), Is.EqualTo((false, true, true)));
    }

    static ZonesList HaveTea(string answers)
    {
        Play();
        UserProfileController.profile!.story = new()
        {
            heroType = HeroType.Ghoul,
            caseData = new() { zoneList = new() { chaptersAmount = 4, currentChapter = 2, cacheCurrentZone = "IceCity_Ghoul" } }
        };
        StoryController.ContinueStory();
        UntilPlayBegins();
        TsathogguaController.Template.Instantiate(Room.center, parent: Room.Object);
        Hero.ChangeRoom(); // the hero may still be walking in through the door
        foreach (string answer in answers.Split(' '))
        {
            for (int i = 0; i < 900 && EventDialogManager.currentDialog == null; i++) Steps(1);
            var said = Array.Find(EventDialogManager.currentDialog?.answers ?? [], it => it.answerId == int.Parse(answer));
            Assert.That(said, Is.Not.Null, $"He cannot say {answer}");
            EventDialogManager.currentDialog = null;
            EventDialogManager.UseAnswer(said!);
        }
        return StoryController.currentStory!.caseData.zoneList;
    }

    [Test]
    public void TheEyeIsLulledOnce()
    {
        Enter("echo_stair");
        Room.KillAllEnemies();
        Steps(60);
        for (int i = 0; i < 600; i++)
        {
            Hero.Position = Find<EyeBelow>().Position;
            Steps(1);
        }
        Assert.That(Room.pickableItemsContainer.Children.Count(), Is.EqualTo(1), "One find lies there, and not one for each frame");
    }

    [Test]
    public void TheLectureIsHeldOnceAndWhoLeavesItMayBeginAgain()
    {
        Enter("penguin_crossing");
        Room.KillAllEnemies();
        Steps(120);
        int before = Found();
        Attend(900);
        Assert.That((Find<Crossing>().Enabled, Found()), Is.EqualTo((false, before)), "They listen");
        Attend(2400);
        Assert.That((Find<Crossing>().Enabled, Found()), Is.EqualTo((true, before + 1)), "They have gone home, and others come");
        Attend(1500);
        Assert.That((Find<Crossing>().Enabled, Found()), Is.EqualTo((true, before + 1)));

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
    public void ThePenguinCanBeLeftPulledAndFollowed()
    {
        Enter("penguin_crossing");
        Room.KillAllEnemies();
        Steps(120);
        var stuck = Room.Object.AllBelow<StackPenguine>()[0].Get<QuestCloseObject>()!;
        var nest = Room.Object.AllBelow<Cave>()[0];
        Say(16403);
        Assert.That((stuck.isOpen, stuck.Object.Active), Is.EqualTo((false, true)), "He waits");
        Say(16402);
        Steps(30);
        Assert.That(GamePlayStateManager.Inst!.getInputState, Is.EqualTo(InputCharacterState.Disable), "Everybody looks at him");
        for (int i = 0; i < 1800 && GamePlayStateManager.Inst.getInputState == InputCharacterState.Disable; i++) Steps(1);
        Assert.That((GamePlayStateManager.Inst.getInputState, nest.Object.Find("Owner")!.Active, stuck.isOpen), Is.EqualTo((InputCharacterState.Enable, true, true)),
            "He is at home, and the hero has his hands back");

        void Say(int answer)
        {
            stuck.Use(Hero);
            EventDialogManager.UseAnswer(Array.Find(EventDialogManager.currentDialog!.answers, it => it.answerId == answer)!);
            Steps(10);
        }
    }
}
