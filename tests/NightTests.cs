using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>
/// Rules that hold in each of the five nights. These are the last chapters: in each, the hero sends one of five gods, the sleepers, back to sleep. He solves tasks
/// there rather than fights.
/// </summary>
public sealed partial class NightTests : FreshWorld
{
    internal static readonly string[] Sleepers = ["Dagon", "Cthulhu", "ShubNiggurath", "Nyarlathotep", "Azathoth"];

    static bool IsFree => CanAct && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.battleScreen && Time.Scale == 1;

    /// <summary>Tells whether the save says that the god of this night is beaten.</summary>
    internal static bool IsBeaten(SleepersNight night) => GameAchievemntsController.data.GetIntValue(SleepersNight.Door(night.who)) == GodIsBeaten;

    /// <param name="isPrepared">whether the hero knows all about the sleepers, so that they take nothing of his mind</param>
    internal static SleepersNight Enter(string sleeper, bool isPrepared = true)
    {
        Play("Legend_" + sleeper);
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsTalking, "somebody reads the hero's mind", seconds: 40);
        Answer();
        Until(() => IsFree, "the fight begins", seconds: 1);
        if (isPrepared) KnowEverything();
        return Scene.Find<SleepersNight>()!;
    }

    [TestCaseSource(nameof(Sleepers))]
    public void AReturnTicketLeadsBackToWhereTheHeroCameIn(string sleeper)
    {
        Enter(sleeper);
        Hero.inventory.AddNewItem(Pile("Return Ticket"), Hero.inventory.allItems.FindIndex(it => it.slotType == InventorySlotType.Belt));
        Hero.Position = Room.playerIniPos!.Value + new Vector2(3, 0);
        Hero.inventory.UseBeltSlot(0);
        Until(() => Vector2.Distance(Hero.Position, Room.playerIniPos!.Value) < 1, "he is back", seconds: 3);
        Until(() => IsFree, "he can act again", seconds: 20);
    }

    /// <summary>The hero's last shot ends the night, or begins a scene, while he falls. It counts, but the scene waits until he stands again.</summary>
    [TestCaseSource(nameof(Sleepers))]
    public void ARevivedHeroCanActAndTheNightGoesOn(string sleeper)
    {
        var night = Enter(sleeper);
        Give("Ankh");
        Steps(200);
        float before = night.getProgrees;
        UnitPlayer.debugInvulnerability = false;
        Hero.Die();
        foreach (var part in Scene.All<BossUnit>().Take(1)) part.SetDamage(new(DamageType.Physical, 500), default);
        Until(() => !Hero.isDead, "he stands up", seconds: 20);
        Assert.That(night.getProgrees, Is.LessThanOrEqualTo(before + 0.01f), "no time is lost meanwhile");

        UnitPlayer.debugInvulnerability = true;
        Seconds(1);
        Until(() => IsFree, "he can move", seconds: 30);
        Seconds(4);
        Until(() => IsFree, "he can move later", seconds: 30);
        Assert.That(IsBeaten(night), Is.False);
    }

    /// <summary>Tells whether the night has reached its second half, which has another task.</summary>
    static bool HasTurned(SleepersNight night) => night switch
    {
        DagonController => Scene.Find<DagonRadioController>()!.useCollider.Enabled,
        CthulhuController hall => hall.list.isRunning,
        ShubNigurrathController wood => wood.supper.bowls.Count > 0,
        BattleNyarlothotepController stage => stage.chorus.pretender != null,
        AzhatotController bars => bars.canon.isPlaying,
        _ => false,
    };

    /// <summary>Plays a night up to its second half.</summary>
    static SleepersNight EnterLate(string sleeper)
    {
        var night = Enter(sleeper);
        int first = night.shownTask;
        GoOn(night, () => HasTurned(night));
        Assert.That(first, Is.Positive, "the first half has a task");
        Assert.That(night.shownTask, Is.Positive.And.Not.EqualTo(first), "the second half has another one");
        Assert.That(NightNote.AdviceText(), Is.Positive, "a hero who dies now gets some advice");
        return night;
    }

    [TestCaseSource(nameof(Sleepers))]
    public void AHeroWhoIsRevivedInTheSecondHalfCanStillWin(string sleeper)
    {
        var night = EnterLate(sleeper);
        Give("Ankh");
        UnitPlayer.debugInvulnerability = false;
        Hero.Die();
        Until(() => !Hero.isDead, "he stands up", seconds: 20);
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsFree, "he can move", seconds: 30);
        Assert.That(HasTurned(night));

        Solve(night);
    }

    /// <summary>The hero sees the sleeper, or his reflection in the floor.</summary>
    [TestCaseSource(nameof(Sleepers))]
    public void WhereverTheHeroGoesHeSeesTheSleeper(string sleeper)
    {
        Enter(sleeper);
        foreach (var place in (Vector2[])[new(0.3f, 0.2f), new(0.7f, 0.2f), new(0.5f, 0.5f), new(0.5f, 0.7f)])
        {
            Hero.Position = NavMapManager.Instance!.allObstaclesMap.Pull(Room.Position + place * Room.roomRect.Size);
            Seconds(2.5);
            Until(() => IsFree, "nothing else is shown", seconds: 20);
            Seconds(1);
            var view = Camera.Main!.View;
            Assert.That(view.Contains(Hero.Position));
            Assert.That(view.Contains(CameraManager.Instance!.partner!.Position) || IsMirrored(view), $"from {Hero.Position - Room.Position}");
        }

        static bool IsMirrored(Bounds view) =>
            Scene.Find<FloorMirror>() is { } floor && floor.Get<SpriteRenderer>()!.Enabled && view.Contains(floor.Position - new Vector2(0, floor.eyes));
    }

    [TestCaseSource(nameof(Sleepers))]
    public void ANightThatIsLeftInASceneLeavesNothingBehind(string sleeper)
    {
        EnterLate(sleeper);
        Scene.Load(SceneLoader.MainMenu);
        Seconds(0.5);
        Assert.That(Scene.Name, Is.EqualTo(SceneLoader.MainMenu));
        Assert.That(Time.Scale, Is.EqualTo(1));

        Play();
        UntilPlayBegins();
        Assert.That(IsFree);
    }

    /// <summary>After each lost night the sleeper takes less of the hero's mind, but always something.</summary>
    [Test]
    public void EachLostNightWeakensThePullOnTheMind()
    {
        float first = PullOfTheNextNight();
        Assert.That(PullOfTheNextNight(), Is.EqualTo(first), "to leave a night is no loss");

        SleepersNight.Present!.CountLoss();
        float afterOneLoss = PullOfTheNextNight();
        Assert.That(afterOneLoss, Is.LessThan(first));

        GameAchievemntsController.SetForGood("LostDagon", 50); // nights
        Assert.That(PullOfTheNextNight(), Is.LessThan(afterOneLoss).And.Positive);

        static float PullOfTheNextNight()
        {
            Enter("Dagon");
            return -Scene.Find<QuestBossMindResolver>()!.mindDamage;
        }
    }

    [TestCaseSource(nameof(Sleepers))]
    public void EachNightCanBeWon(string sleeper) => Solve(Enter(sleeper));

    /// <summary>After the night of Azathoth, the hero may take up a flute and play on for him instead of going home.</summary>
    [Test]
    public void AHeroWhoStaysToPlayTheFluteIsNamedInTheSave()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        Solve(bars, bars.FlyAway);
        Assert.That(GameAchievemntsController.data.GetIntValue("ThePiper"), Is.EqualTo(1 + (int)Hero.heroType));
    }

    [Test]
    public void AHeroWhoDiesTogetherWithTheLastDoubleHasLost()
    {
        var night = Enter("Nyarlathotep");
        GoOn(night, () => Scene.Find<CopiesHero>() != null);
        Until(() => IsTalking, "the double asks a question", seconds: 5);
        Answer();
        Until(() => IsFree, "they fight", seconds: 20);
        Hero.Die();
        Scene.Find<CopiesHero>()!.Get<UnitEnemy>()!.Die();
        Until(() => Scene.Find<UILoseScreen>() != null, "the night is lost", seconds: 20);
        Scene.Find<UILoseScreen>()!.KillPlayer();
        Seconds(1);
        Assert.That(IsBeaten(night), Is.False);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
        Assert.That(Selection.Current, Is.Not.Null, "keys can go on from there");
    }

    [Test]
    public void AHeroWhoDiesAfterTheNightOfAzathothDiesAsUsual()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        GoOn(bars, () => bars.flute.Active);
        Hero.Die();
        Until(() => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dieScreen, "the usual death screen opens", seconds: 20);
    }

    /// <summary>Plays the night, without its fights, until something is so.</summary>
    static void GoOn(SleepersNight night, Func<bool> isSo)
    {
        for (int i = 0; i < 400 && !isSo(); i++)
        {
            Do(night);
            if (IsTalking) Answer();
            for (int frame = 0; frame < 60 && !isSo(); frame++) Steps(1);
        }
        Assert.That(isSo(), $"the night does not go on from task {night.shownTask}");
    }

    /// <summary>Wins a night. Nothing may kill the hero between the victory and its message.</summary>
    /// <param name="atTheFlute">what he does after the night of Azathoth; he goes home if nothing is said</param>
    static void Solve(SleepersNight night, Action? atTheFlute = null)
    {
        GoOn(night, () => IsBeaten(night));
        if (night is AzhatotController last)
        {
            Until(() => last.flute.Active && IsFree, "the flute lies there", seconds: 30);
            (atTheFlute ?? last.GoHome)();
        }
        Hero.playerStatsManager.ChangeMindRegenerationValue(-200); // as clothes do that cost mind
        PlayerManager.Inst!.parasiteMinDeathTime = PlayerManager.Inst.parasiteMaxDeathTime = 0.0001f; // seconds until the parasite kills him
        Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.Parasite).GetCopy());
        Until(() => Scene.All<UIWinScreen>().Count > 0, "a message says that the night is won", seconds: 30);
        Assert.That(Hero.isDead, Is.False);
    }

    [TestCase(HeroType.Detective, "Dagon")]
    [TestCase(HeroType.Professor, "Cthulhu")]
    [TestCase(HeroType.Witch, "ShubNiggurath")]
    [TestCase(HeroType.Thief, "Nyarlathotep")]
    [TestCase(HeroType.Ghoul, "Azathoth")]
    public void EachStoryLeadsThroughItsSleepersDoorToTheCredits(HeroType hero, string sleeper)
    {
        var door = ComeHomeFromTheLastChapter(hero, sleeper, DoorIsOpen);
        Assert.That(door.portalFX.Active, "the door is open");

        door.Teleporting();
        Steps(200);
        UntilPlayBegins();
        UnitPlayer.debugInvulnerability = true;
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Legend_" + sleeper));

        Until(() => IsTalking, "somebody reads the hero's mind", seconds: 40);
        Answer();
        Steps(5);
        KnowEverything();
        Solve(Scene.Find<SleepersNight>()!);
        Scene.Find<UIWinScreen>()!.BossKillingFinish();
        Until(() => Scene.Name == SceneLoader.MainMenu && Scene.Find<UICreditsScreen>() != null, "the credits roll", seconds: 20);
        Assert.That(StoryController.isCanContinue, Is.False);

        Seconds(2);
        Steps(2, Hands.Holding(default, Key.Escape));
        Until(() => Scene.Find<UICreditsScreen>() == null && Scene.Find<UIMainMenuScreen>() != null, "the menu comes back", seconds: 20);
    }

    [Test]
    public void ADoorThatOneStoryHasOpenedStaysOpenForTheNext()
    {
        ComeHomeFromTheLastChapter(HeroType.Witch, "ShubNiggurath", GodIsBeaten).Get<RoomObjectTrigger>()!.Use(Hero);
        Until(() => IsTalking, "he is asked whether he wants to go", seconds: 1);
        Answer();
        Until(() => Zone.zoneConfig.Id == "Legend_ShubNiggurath", "the night begins", seconds: 20);
    }

    /// <summary>Brings the hero into the hub, with only a night left to play. Returns the door to it.</summary>
    static SaveRoomLegendaryPortal ComeHomeFromTheLastChapter(HeroType hero, string sleeper, int doorState)
    {
        Play();
        UntilPlayBegins();
        int chapters = ZonesManager.GetDatabaseOfHero(hero).amountZonesInMission;
        var profile = UserProfileController.profile!;
        profile.story = new()
        {
            heroType = hero,
            caseData = new() { zoneList = new() { chaptersAmount = chapters, currentChapter = chapters - 2, isSaveZone = true, cacheCurrentZone = "Catacombs_Detective" } }
        };
        profile.globalHeroProgress!.gameAchievements.SetIntValue(SaveRoomController.FirstEnterKey, 1);
        var who = Enum.GetValues<LegenderyInfoItemDatabase.BossesType>()[Array.IndexOf(Sleepers, sleeper)];
        profile.globalHeroProgress.gameAchievements.SetIntValue(SleepersNight.Door(who), doorState);
        StoryController.ContinueStory();
        UntilPlayBegins();
        Until(() =>
        {
            if (IsTalking) Answer(); // closes a greeting
            return IsFree;
        }, "he arrives in the Lower Light", seconds: 60);
        return Scene.All<SaveRoomLegendaryPortal>().Single(it => it.zone == "Legend_" + sleeper);
    }
}
