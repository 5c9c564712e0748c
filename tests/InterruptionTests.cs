using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Scenes that are cut short: afterwards the player has input, camera and screen again, also at a second visit.</summary>
public sealed class InterruptionTests() : LandTests("")
{
    const int Parts = 8; // the rooms are shared among so many tests, which run at the same time
    const int Patience = 900; // frames

    /// <summary>After how many frames of a scene it is cut short.</summary>
    static readonly int[] moments = [2, 70, 200];

    static bool IsInZone => GamePlayStateManager.Inst is { isInitialize: true };

    /// <summary>Whether a scene plays, in which the hero does not obey.</summary>
    static bool IsWatching => IsInZone && Time.Scale > 0 && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.battleScreen
        && !Hero.isDead && !(CanAct && GameplayUIView.Inst!.isActive);

    /// <summary>Whether all is as in usual play: the hero, the screen, the pace and the camera.</summary>
    static bool IsFree => CanAct && !Hero.isDead && GameplayUIView.Inst!.isActive && Time.Scale == 1 && Hero.mainSprite.Enabled && !Hero.isInvulnerable
        && Vector2.Distance(CameraManager.Instance!.Position, CameraManager.Instance.GetCenterOnPlayer(noAdjustmentForBackground: false)) < 2;

    /// <summary>Plays one frame, answers open dialogs and closes open pages.</summary>
    static void Step(int frame)
    {
        if (IsTalking) SayTheLast();
        bool isInTheWay = GameplayUIManager.Inst?.currentActiveelement is not (null or GamePlayUI.battleScreen or GamePlayUI.dialogWindow);
        Steps(1, isInTheWay && frame % 20 == 19 ? Hands.Holding(default, Key.Enter) : default);
    }

    /// <summary>Returns what may begin a scene: to be in the room, to beat all enemies, and to use each thing.</summary>
    static IEnumerable<Action> Beginnings()
    {
        yield return () => { };
        yield return KillEnemies;
        foreach (var it in Room.Object.AllBelow<IInteractiveItem>().Where(it => it is not (Door or PickableObject or Chest or Seller or Altar)))
            yield return () =>
            {
                if (it.isActivate || it is not Component { IsRunning: true }) return; // used up, or not there yet
                Hero.Position = it.position - new Vector2(0, 0.8f);
                it.Use(Hero);
            };
    }

    void Interrupt(string how, string room)
    {
        switch (how)
        {
            case "leaves":
                Hero.Object.SetParent(parent: null);
                Room.Object.Active = false;
                Zone.CallChangeRoom();
                Seconds(1.5);
                Assert.That(IsFree, $"{room}: whoever {how} is free. {State()}");
                Room.Object.Active = true;
                Hero.Object.SetParent(Room.Object);
                Zone.CallChangeRoom();
                break;
            case "dies and stands up again":
                Hero.inventory.TryAddItem(Pile("Ankh"));
                Hero.Die();
                break;
            case "quits and goes on": Resume(room); break;
        }
    }

    static string State() =>
        $"The input is {GamePlayStateManager.Inst!.getInputState}, the screen {GameplayUIManager.Inst!.currentActiveelement}, seen {GameplayUIView.Inst!.isActive}, "
        + $"the pace {Time.Scale}, the hero {Hero.currentState.GetType().Name}, invulnerable {Hero.isInvulnerable}, camera {CameraManager.Instance!.Position - Hero.Position}";

    [Test]
    public void AHeroWhoIsTakenOutOfASceneCanActAndIsSeenAgain([Range(0, Parts - 1)] int part)
    {
        Play();
        string[] rooms = [.. RoomFiles.All.Where((_, i) => i % Parts == part)
            .Where(id => !id.StartsWith("test/", StringComparison.Ordinal) && !id.StartsWith("legends/", StringComparison.Ordinal)
                && RoomConfig.Load(id).roomProps.Any(it => it.template.Prototype.GetBelow<CutScene>(inactiveToo: true) != null))];
        int cuts = 0;
        foreach (string room in rooms)
            foreach (string how in (string[])["leaves", "dies and stands up again", "quits and goes on"]) cuts += CutScenesIn(room, how);
        TestContext.Out.WriteLine($"{rooms.Length} rooms, {cuts} cuts: {string.Join(' ', rooms)}");
        Forgive();
    }

    /// <summary>Begins each scene of the room, and cuts each short a little later than the one before.</summary>
    int CutScenesIn(string room, string how)
    {
        Forgive();
        StartAgain();
        Enter(room);
        UnitPlayer.debugInvulnerability = true;
        int cuts = 0;
        foreach (var begin in Beginnings().ToArray())
        {
            if (!IsInZone) break; // this one has led out of the zone
            begin();
            for (int i = 0; i < Patience / 3 && !IsWatching; i++) Step(i);
            if (!IsWatching) continue;
            Forgive();
            for (int i = 0; i < moments[cuts]; i++) Step(i);
            Interrupt(how, room);
            cuts++;
            for (int i = 0; i < 4 * Patience && !IsFree && IsInZone; i++) Step(i);
            if (!IsInZone) break;
            Assert.That(IsFree, $"{room}: whoever {how} in the middle of a scene gets on. {State()}");
            if (cuts == moments.Length || how == "quits and goes on") break; // a zone that goes on is built anew, without these things
        }
        return cuts;
    }

    /// <summary>The hero dies in the first scene, in each between the acts, and in the last, but not while time stands still.</summary>
    [TestCaseSource(typeof(NightTests), nameof(NightTests.Sleepers))]
    public void AHeroWhoFallsInTheScenesOfANightIsRevivedAndCanStillWin(string sleeper)
    {
        Play("Legend_" + sleeper);
        UnitPlayer.debugInvulnerability = true;
        var night = Scene.Find<SleepersNight>()!;
        bool IsWon() => Scene.All<UIWinScreen>().Count > 0;
        int cuts = 0, cutsAfterVictory = 0;
        for (int i = 0; i < 400 * 60 && !IsWon(); i++)
        {
            Steps(1);
            if (IsTalking) NightTests.Answer();
            else if (IsWatching)
            {
                Steps(moments[cuts % 2]);
                if (!IsWatching) continue;
                cuts++;
                if (IsOver(night)) cutsAfterVictory++;
                Interrupt("dies and stands up again", sleeper);
                Until(() =>
                {
                    if (IsTalking) NightTests.Answer();
                    return IsFree || IsWon();
                }, $"whoever falls in scene {cuts} gets on", seconds: 60);
                NightTests.KnowEverything();
            }
            else if (night is AzhatotController { flute.Active: true } bars && IsFree) bars.GoHome(); // after this victory the scene waits for the hero's choice
            else if (i % 60 == 0 && IsFree) NightTests.Do(night);
        }
        TestContext.Out.WriteLine($"{cuts} scenes cut, {cutsAfterVictory} of them at the end");
        Assert.That(IsWon(), State());
        Assert.That(cuts, Is.GreaterThan(cutsAfterVictory), "he fell before the last scene");
        Assert.That(cutsAfterVictory, Is.Positive, "he fell in the last scene");
    }

    /// <summary>Begins a story whose last chapter is this sleeper's night.</summary>
    static void BeginNight(string sleeper)
    {
        Play();
        UntilPlayBegins();
        int chapters = ZonesManager.GetDatabaseOfHero(HeroType.Detective).amountZonesInMission;
        ZonesList zones = new()
        {
            chaptersAmount = chapters, currentChapter = chapters - 2, lastChapterSaveZone = chapters - 2, isConrete = true, cacheCurrentZone = "Legend_" + sleeper,
        };
        UserProfileController.profile!.story = new() { caseData = new() { zoneList = zones } };
        Continue();
    }

    static void Continue()
    {
        StoryController.ContinueStory();
        Steps(200);
        UntilPlayBegins();
        UnitPlayer.debugInvulnerability = true;
    }

    /// <summary>Tells whether the night was won or lost: no task is shown any more.</summary>
    static bool IsOver(SleepersNight night) => night.shownTask == 0;

    /// <summary>Plays a night until it is won, or until so many scenes and tasks have begun or ended.</summary>
    /// <returns>what is seen and heard when the hero can act for the first time, or nothing if he never could</returns>
    static string PlayNight(int changes = int.MaxValue)
    {
        var night = Scene.Find<SleepersNight>()!;
        string beginning = "";
        (bool, int) last = default;
        foreach (var it in Scene.All<Lightning>(inactiveToo: true)) it.strikeTime = 0; // lightning would change the light that is compared
        for (int i = 0; i < 400 * 60 && Scene.All<UIWinScreen>().Count == 0; i++)
        {
            Steps(1);
            if (IsTalking) NightTests.Answer();
            bool isPausedForAScene = Time.Scale == 0 && !GameplayUIView.Inst!.isActive;
            var now = (IsWatching || isPausedForAScene, night.shownTask);
            if (now != last)
            {
                if (changes == 0) break;
                changes--;
                last = now;
            }
            if (!IsFree) continue;
            if (beginning == "")
            {
                NightTests.KnowEverything();
                beginning = $"{SoundManager.Instance!.heardMusic.Clip?.Name} {Lamp.Ambient} {night.shownTask} {Camera.Main!.Size} {GlobalInputManager.currentCursorType} "
                    + $"{Hero.playerStatsManager.GetStatTotalValue(UnitStat.Health)} {night.getProgrees:0.0}";
            }
            if (night is AzhatotController { flute.Active: true } bars) bars.GoHome();
            else if (i % 60 == 0) NightTests.Do(night);
        }
        return beginning;
    }

    /// <summary>
    /// Quits a little later each time. A night that is not won begins anew, without traces of the old one; of a won night only the last page is left.
    /// </summary>
    [TestCaseSource(typeof(NightTests), nameof(NightTests.Sleepers))]
    public void ANightThatWasQuitBeginsAnewUnlessItIsWon(string sleeper)
    {
        BeginNight(sleeper);
        string first = "";
        int cuts = 0;
        while (!NightTests.IsBeaten(Scene.Find<SleepersNight>()!))
        {
            string beginning = PlayNight(changes: cuts * (cuts + 1) / 2); // 0, 1, 3, 6 …
            Steps(moments[cuts % moments.Length]);
            cuts++;
            if (first == "") first = beginning;
            if (beginning != "") Assert.That(beginning, Is.EqualTo(first), $"after {cuts} cuts");
            GamePlayStateManager.Inst!.SaveCurrentZoneProgress(); // as a Keeper's Match does
            GamePlayStateManager.Inst.ReturnMainMenu();
            Seconds(1);
            Assert.That(Time.Scale, Is.EqualTo(1));
            Assert.That(StoryController.isCanContinue);
            Continue();
            Assert.That(Zone.isResumed, Is.False, "the night begins anew");
        }
        Assert.That(cuts, Is.GreaterThan(3));

        PlayNight();
        Assert.That(Scene.All<UIWinScreen>(), Is.Not.Empty, State());

        Scene.Find<UIWinScreen>()!.BossKillingFinish();
        Until(() => Scene.Name == SceneLoader.MainMenu && Scene.Find<UICreditsScreen>() != null, "the credits roll", seconds: 20);
    }

    static IEnumerable<TestCaseData> Defeats() => from sleeper in NightTests.Sleepers
                                                  from how in (string[])["falls", "is too slow and falls meanwhile", "is too slow and quits"]
                                                  where how == "falls" || sleeper != "Nyarlathotep" // his night has no time limit
                                                  select new TestCaseData(sleeper, how);

    [TestCaseSource(nameof(Defeats))]
    public void AHeroWhoLosesANightIsToldSoAndCanTryAgain(string sleeper, string how)
    {
        BeginNight(sleeper);
        string first = PlayNight(changes: 4);
        var night = Scene.Find<SleepersNight>()!;
        if (how == "falls")
        {
            UnitPlayer.debugInvulnerability = false;
            Hero.Die();
        }
        else Until(() =>
        {
            if (IsTalking) NightTests.Answer();
            Hero.playerStatsManager.AddStatValue(UnitStat.Mind, 1); // the songs must not drive the hero mad before the time is up
            return IsOver(night);
        }, "the time is over", seconds: 900);
        if (how.EndsWith("quits"))
        {
            Steps(100);
            GamePlayStateManager.Inst!.ReturnMainMenu();
            Seconds(1);
            Continue();
        }
        else
        {
            Steps(100);
            if (how.EndsWith("meanwhile")) Interrupt("dies and stands up again", sleeper);
            Until(() => Scene.All<UILoseScreen>().Count > 0, "the player is told", seconds: 60);
            Scene.Find<UILoseScreen>()!.KillPlayer();
            Until(() => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dieScreen, "the death screen offers a new try", seconds: 20);
            UIGameCommonButtons.RestartGamePlay();
            Steps(200);
            UntilPlayBegins();
        }
        Assert.That(PlayNight(changes: 4), Is.EqualTo(first));
        Assert.That(NightTests.IsBeaten(night), Is.False);
    }

    /// <summary>Ardenvell speaks when five lanterns are lit. The first two were lit before the game was left.</summary>
    [Test]
    public void LanternsLitBeforeTheGameWasLeftCountForArdenvell()
    {
        PlayAlone();
        TillysRoom.Ardenvell.Instantiate(Room.center, Room.roomPropsContainer);
        foreach (var (i, template) in TillysRoom.Lanterns.Index())
        {
            var lantern = template.Instantiate(Room.center + new Vector2(i - 2, 1), Room.roomPropsContainer);
            Seconds(5);
            Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
            if (i < 2) lantern.Get<QuestStatusHelper>()!.ActivateQuest();
            else lantern.Get<RoomObjectTrigger>()!.Use(Hero);
        }
        Seconds(5);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dialogWindow));
    }

    /// <summary>Removes errors that come from the test itself, which has no story to save and no next zone.</summary>
    void Forgive() => log.RemoveAll(it => it.StartsWith("Current Story is empty", StringComparison.Ordinal) || it.StartsWith("We're in the test zone", StringComparison.Ordinal));
}
