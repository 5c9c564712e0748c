using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>What must hold in each of the five nights, whoever plays.</summary>
public sealed class NightTests : FreshWorld
{
    internal static readonly string[] Sleepers = ["Dagon", "Cthulhu", "ShubNiggurath", "Nyarlathotep", "Azathoth"];

    static Damage Blow => new(DamageType.Physical, 60);

    static bool IsFree => CanAct && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.battleScreen && Time.Scale == 1;
    static int Flag(SleepersNight night) => GameAchievemntsController.data.GetIntValue(SleepersNight.Door(night.who));

    /// <summary>Nobody's mind is read.</summary>
    internal static void KnowEverything()
    {
        foreach (var it in LegenderyInfoItemDatabase.Asset.Value.data) GameAchievemntsController.data.SetIntValue(it.item + "Item", 1);
    }

    static SleepersNight Enter(string sleeper)
    {
        Play("Legend_" + sleeper);
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsTalking, "somebody reads the hero's mind", 40);
        Answer();
        Until(() => IsFree, "the fight begins", 1);
        KnowEverything();
        return Scene.Find<SleepersNight>()!;
    }

    internal static void Answer()
    {
        var offered = Array.FindAll(EventDialogManager.currentDialog!.answers, it => it.IsOffered(Hero.heroType, Hero.inventory));
        EventDialogManager.UseAnswer(Array.Find(offered, it => it.callback == "Right") ?? offered[0]);
    }

    /// <summary>His last shot ends the night while he falls, or shows something: it waits until he stands again, and counts.</summary>
    [TestCaseSource(nameof(Sleepers))]
    public void WhoFallsAndIsStoodUpAgainHasHisHandsBackAndTheNightGoesOn(string sleeper)
    {
        var night = Enter(sleeper);
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Ankh") });
        Steps(200);
        float before = night.getProgrees;
        UnitPlayer.debugInvulnerability = false;
        Hero.Die();
        foreach (var part in Scene.All<BossUnit>().Take(1)) part.SetDamage(new(DamageType.Physical, 500), default);
        Until(() => !Hero.isDead, "he stands up", 20);
        Assert.That(night.getProgrees, Is.LessThanOrEqualTo(before + 0.01f), "no time is lost meanwhile");
        UnitPlayer.debugInvulnerability = true;
        Steps(60);
        Until(() => IsFree, "he can move", 30);
        Steps(240);
        Until(() => IsFree, "he can move later", 30);
        Assert.That(Flag(night), Is.Zero);
    }

    /// <summary>When it seems won, each night asks something else.</summary>
    static bool HasTurned(SleepersNight night) => night switch
    {
        DagonController reef => reef.boat.isUnderWay,
        CthulhuController hall => hall.list.isTalking,
        ShubNigurrathController wood => wood.supper.bowls.Count > 0,
        BattleNyarlothotepController stage => stage.chorus.pretender != null,
        AzhatotController bars => bars.canon.isPlaying,
        _ => false,
    };

    static SleepersNight EnterLate(string sleeper)
    {
        var night = Enter(sleeper);
        int wish = night.wish;
        for (int i = 0; i < 300 && !HasTurned(night); i++)
        {
            Do(night);
            if (IsTalking) Answer();
            for (int frame = 0; frame < 60 && !HasTurned(night); frame++) Steps(1);
        }
        Assert.That(HasTurned(night), "it never asked anything else");
        Assert.That((wish > 0, night.wish > 0, night.wish != wish), Is.EqualTo((true, true, true)), "what it wants is told");
        return night;
    }

    [TestCaseSource(nameof(Sleepers))]
    public void WhoFallsLaterOnGoesOnFromThereAndCanStillWin(string sleeper)
    {
        var night = EnterLate(sleeper);
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Ankh") });
        UnitPlayer.debugInvulnerability = false;
        Hero.Die();
        Until(() => !Hero.isDead, "he stands up", 20);
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsFree, "he can move", 30);
        Assert.That(HasTurned(night));
        Solve(night);
    }

    /// <summary>Himself, or what the floor gives back of him.</summary>
    [TestCaseSource(nameof(Sleepers))]
    public void WhereverTheHeroGoesHeSeesTheSleeper(string sleeper)
    {
        Enter(sleeper);
        foreach (var place in (Vector2[])[new(0.3f, 0.2f), new(0.7f, 0.2f), new(0.5f, 0.5f), new(0.5f, 0.7f)])
        {
            Hero.Position = NavMapManager.Instance!.allObstaclesMap.Pull(Room.Position + place * Room.roomRect.Size);
            Steps(150);
            Until(() => IsFree, "nothing else is shown", 20);
            Steps(60);
            var view = Camera.Main!.View;
            bool isSeen = view.Contains(CameraManager.Instance!.partner!.Position) || Scene.Find<FloorMirror>() is { } floor && floor.Get<SpriteRenderer>()!.Enabled && view.Contains(floor.Position - new Vector2(0, floor.eyes));
            Assert.That((view.Contains(Hero.Position), isSeen), Is.EqualTo((true, true)), $"from {Hero.Position - Room.Position}");
        }
    }

    [TestCaseSource(nameof(Sleepers))]
    public void WhoLeavesWhileSomethingIsShownTakesNothingOfItAlong(string sleeper)
    {
        EnterLate(sleeper);
        Scene.Load(SceneLoader.MainMenu);
        Steps(30);
        Assert.That((Scene.Name, Time.Scale), Is.EqualTo((SceneLoader.MainMenu, 1f)));
        Play();
        UntilPlayBegins();
        Assert.That(IsFree);
    }

    /// <summary>Nobody falls before him for ever, and nobody is left in peace.</summary>
    [Test]
    public void EachNightBeforeThisOneLoosensHisHold()
    {
        float Hold()
        {
            Enter("Dagon");
            return -Scene.Find<QuestBossMindResolver>()!.mindDamage;
        }
        float first = Hold(), second = Hold();
        GameAchievemntsController.SetForGood("SeenDagon", 50);
        Assert.That((second < first, Hold() is var last && last < second, last > 0), Is.EqualTo((true, true, true)));
    }

    [Test]
    public void WhoWakesASleepwalkerHasAnotherToLeadAndWhoKneelsAgainSleepsOn()
    {
        var hall = (CthulhuController)Enter("Cthulhu");
        var walkers = hall.sleepwalkers;
        Until(() =>
        {
            if (IsFree) Do(hall);
            return walkers.areUp && IsFree;
        }, "everybody is up", 300);
        var (first, awake) = (walkers.next!, Room.enemyList.Count);
        first.SetDamage(new(DamageType.Physical, 1), default);
        Until(() => Room.enemyList.Count > awake && walkers.next is { } it && it != first, "he is awake, and somebody else walks", 10);
        var second = walkers.next!;
        Assert.That(second.lamp, Is.SameAs(first.lamp));
        Until(() =>
        {
            if (IsFree) Do(hall);
            return second.isHome || !second.Object.Active;
        }, "he comes home", 60);
        Assert.That(second.isHome, "nothing has woken him on his way");
        Assert.That(Physics.OverlapCircle(second.Position, 0.5f, Layers.Enemy, new Collider[4]), Is.Zero, "no shot meets him there");
    }

    [Test]
    public void SupperIsNotServedAgainToWhoeverIsStoodUpAfterIt()
    {
        var wood = (ShubNigurrathController)Enter("ShubNiggurath");
        var supper = wood.supper;
        PlayOn(wood, () => supper.bowls.Count > 0);
        PlayOn(wood, () => supper.bowls.Count == 0);
        Until(() => IsFree, "she lets go of him", 30);
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Ankh") });
        UnitPlayer.debugInvulnerability = false;
        Hero.Die();
        Until(() => !Hero.isDead, "he stands up", 20);
        UnitPlayer.debugInvulnerability = true;
        Steps(120);
        Assert.That(supper.bowls, Is.Empty);
    }

    [Test]
    public void WhoeverStrikesAChildHasToLookForItElsewhere()
    {
        var wood = (ShubNigurrathController)EnterLate("ShubNiggurath");
        PlayOn(wood, () => IsFree && wood.game.missing.Any());
        var child = wood.game.missing.First();
        Steps(600); // it runs and hides
        var place = child.Position;
        child.SetDamage(new(DamageType.Physical, 5), default);
        Steps(900);
        Assert.That((child.isFound, Vector2.Distance(child.Position, place) > 10), Is.EqualTo((false, true)));
    }

    [Test]
    public void WhoeverFindsHerAtOnceHasToLookElsewhereFirst()
    {
        var wood = (ShubNigurrathController)EnterLate("ShubNiggurath");
        PlayOn(wood, () => IsFree && wood.game.next != null);
        Hero.Position = wood.supper.lap.Position;
        Steps(60);
        Assert.That((wood.game.next != null, wood.isDrowsy, Hero.mainSprite.Enabled), Is.EqualTo((true, false, true)));
        PlayOn(wood, () => wood.isDrowsy);
    }

    static void PlayOn(SleepersNight night, Func<bool> isSo) => Until(() =>
    {
        if (!isSo() && IsFree) Do(night);
        return isSo();
    }, "the night goes on", 120);

    [Test]
    public void NoShotReachesAnEchoButHeSeesIt()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        Until(() =>
        {
            if (IsFree && !bars.echo.isHeard) Do(bars);
            return IsFree && Room.enemyList.Exists(it => it.Object.Active && bars.echo.IsEcho(it));
        }, "the echo of four dances comes", 240);
        var echoes = Room.enemyList.ToArray();
        for (int i = 0; i < 150; i++) Steps(1, Hands.Holding(Camera.Main!.ToPixel(echoes[0].Position + UnitParts.Chest), i % 20 < 10 ? [Key.MouseLeft] : []));
        Assert.That(echoes, Has.All.Property(nameof(Unit.isDead)).False);
        Until(() => bars.azhatot.isLooking, "he looks", 10);
        Until(() => Array.TrueForAll(echoes, it => it.isDead), "he has seen them all", 30);
    }

    /// <summary>Who follows the missing bar and once comes too late, need not begin again.</summary>
    [Test]
    public void APiperWhoWasMissedIsCaughtInTheNextRound()
    {
        var canon = ((AzhatotController)EnterLate("Azathoth")).canon;
        int struck = 0;
        DieNPC? missed = null;
        Until(() =>
        {
            if (canon.next is { } piper && piper.Get<PipersTune>()!.isWaiting && (struck != 3 || (missed ??= piper) != piper))
            {
                piper.PlayDie();
                struck++;
            }
            return !canon.isPlaying;
        }, "all five are silent", 60);
        Assert.That(struck, Is.EqualTo(5));
    }

    static BattleNyarlothotepController EnterStage(Predicate<BattleNyarlothotepController> isSo)
    {
        var stage = (BattleNyarlothotepController)Enter("Nyarlathotep");
        for (int i = 0; i < 300 && !isSo(stage); i++)
        {
            Do(stage);
            for (int frame = 0; frame < 60 && !isSo(stage); frame++) Steps(1);
        }
        Assert.That(isSo(stage));
        return stage;
    }

    [Test]
    public void WhoeverIsNotInTheEmptyPlaceIsMissed()
    {
        var stage = EnterStage(it => it.chorus.vacancy != null);
        Hero.Position = Room.Position + new Vector2(14, 1);
        Until(() => Room.enemyList.Exists(it => !it.isDead), "somebody asks where he was", 10);
        Assert.That(stage.chorus.vacancy, Is.Null);
        foreach (var it in Room.enemyList.ToArray()) it.Die();
        Steps(1);
        Assert.That(stage.chorus.vacancy, Is.Not.Null, "they hang there again");
        Solve(stage);
    }

    [Test]
    public void TheHeroesOwnAltarMindsOnlyWhoeverStandsOppositeHim()
    {
        var stage = EnterStage(it => it.mark != null);
        Until(() => IsFree, "he can move", 20);
        float whole = stage.middle.hp;

        float Left(Vector2 place)
        {
            Hero.Position = place;
            Steps(90);
            Hero.Betray();
            Steps(30);
            return stage.middle.hp;
        }
        stage.middle.SetDamage(new(DamageType.Physical, 60), default);
        Assert.That(stage.middle.hp, Is.EqualTo(whole), "his own blow");
        Assert.That(Left(stage.mark!.Value + new Vector2(4, 0)), Is.EqualTo(whole), "beside the place");
        Assert.That(Left(stage.mark!.Value), Is.LessThan(whole));
    }

    [TestCaseSource(nameof(Sleepers))]
    public void WhoeverUnderstandsItIsWrittenDownOnceAndComesToTheLastPage(string sleeper)
    {
        var night = Enter(sleeper);
        Solve(night);
    }

    [Test]
    public void SomebodyMayStayToPlay()
    {
        var bars = (AzhatotController)Enter("Azathoth");
        Solve(bars, bars.FlyAway);
        Assert.That(GameAchievemntsController.data.GetIntValue("ThePiper"), Is.EqualTo(1 + (int)Hero.heroType));
    }

    static void Solve(SleepersNight night, Action? atTheFlute = null)
    {
        for (int i = 0; i < 400 && Flag(night) < 3; i++)
        {
            Do(night);
            Steps(60);
            if (IsTalking) Answer();
        }
        Assert.That(Flag(night), Is.EqualTo(3));
        if (night is AzhatotController last)
        {
            Until(() => last.flute.Active && IsFree, "the flute lies there", 30);
            (atTheFlute ?? last.GoHome)();
        }
        Until(() => Scene.All<UIWinScreen>().Count > 0, "somebody says that it is won", 30);
    }

    [TestCase(HeroType.Detective, "Dagon")]
    [TestCase(HeroType.Professor, "Cthulhu")]
    [TestCase(HeroType.Witch, "ShubNiggurath")]
    [TestCase(HeroType.Thief, "Nyarlathotep")]
    [TestCase(HeroType.Ghoul, "Azathoth")]
    public void EachStoryLeadsThroughItsSleepersDoorToTheCredits(HeroType hero, string sleeper)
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
        profile.globalHeroProgress.gameAchievements.SetIntValue(SleepersNight.Door(Enum.GetValues<LegenderyInfoItemDatabase.BossesType>()[Array.IndexOf(Sleepers, sleeper)]), 2);
        StoryController.ContinueStory();
        UntilPlayBegins();
        Until(() =>
        {
            if (IsTalking) Answer(); // somebody greets him
            return IsFree;
        }, "he arrives in the Lower Light", 60);
        var door = Scene.All<SaveRoomLegendaryPortal>().Single(it => it.zone == "Legend_" + sleeper);
        Assert.That(door.portalFX.Active, "the door is open");
        door.Teleporting();
        Steps(200);
        UntilPlayBegins();
        UnitPlayer.debugInvulnerability = true;
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Legend_" + sleeper));
        Until(() => IsTalking, "somebody reads the hero's mind", 40);
        Answer();
        Steps(5);
        KnowEverything();
        Solve(Scene.Find<SleepersNight>()!);
        Scene.Find<UIWinScreen>()!.BossKillingFinish();
        Until(() => Scene.Name == SceneLoader.MainMenu && Scene.Find<UICreditsScreen>() != null, "the credits roll", 20);
        Assert.That(StoryController.isCanContinue, Is.False);
        Steps(120);
        Steps(2, Hands.Holding(default, Key.Escape));
        Until(() => Scene.Find<UICreditsScreen>() == null && Scene.Find<UIMainMenuScreen>() != null, "the menu comes back", 20);
    }

    /// <summary>The steps of each night, without the fights.</summary>
    internal static void Do(SleepersNight night)
    {
        foreach (var enemy in Room.enemyList.ToArray())
            if (night is not BattleNyarlothotepController || Scene.All<NyarlothotepAltar>().TrueForAll(it => it.player != enemy || it.isDie)) enemy.Die();
        switch (night)
        {
            case DagonController reef: LeadHome(reef); break;
            case CthulhuController hall: WalkInHisDream(hall); break;
            case ShubNigurrathController wood: PlayBeforeBed(wood); break;
            case BattleNyarlothotepController stage: Perform(stage); break;
            case AzhatotController bars: SilencePipers(bars); break;
        }
    }

    /// <summary>First the lamps that shine for Dagon, then those who fell overboard, then the boat.</summary>
    static void LeadHome(DagonController reef)
    {
        if (Scene.All<DagonCrystal>().Find(it => !it.isDie) is { } lamp) lamp.SetDamage(Blow, default);
        else if (reef.overboard.adrift.FirstOrDefault() is { } lost)
        {
            reef.overboard.Take(reef.flotsam.Find(lost.own)!);
            Hero.Position = lost.Position - new Vector2(0, 1.5f);
        }
        else if (reef.flame is { isDark: true, isCarried: false }) Hero.Position = reef.flame.keeper.Position - new Vector2(0, 1);
        else if (reef.boat.isUnderWay)
            Hero.Position = (Array.Find(reef.boat.lights, it => it.isGuttering) ?? Array.Find(reef.boat.lights, it => !it.isLit) ?? reef.boat.lights[0]).Position - new Vector2(0, 1);
        else if (reef.watch.Active) reef.watch.Get<QuestDialogObject>()!.Use(Hero);
        else if (Scene.Find<DagonRadioController>()!.useCollider.Enabled) Scene.Find<DagonRadioController>()!.Get<QuestCloseObject>()!.Use(Hero);
    }

    /// <summary>Lamps and wheels, then those who walk in their sleep, and his list.</summary>
    static void WalkInHisDream(CthulhuController hall)
    {
        foreach (var it in Scene.All<CultistNpc>())
            if (it is not Sleepwalker) it.SetDamage(Blow, default);
        foreach (var it in Scene.All<CthulhuCrystal>()) it.SetDamage(Blow, default);
        if (Array.Find(hall.wheels, it => it.isFree && !it.isDone) is { } wheel) Hero.Position = wheel.Position + new Vector2(0, 1);
        if (hall.sleepwalkers.next is { } sleeper)
        {
            var ahead = Vector2.Lerp(sleeper.Position, sleeper.place, Math.Min(1, 3 / Vector2.Distance(sleeper.Position, sleeper.place)));
            Hero.Position = sleeper.isLed && !hall.arm.Threatens(ahead) ? ahead : sleeper.Position;
        }
        if (hall.list.isTalking) Hero.Position = (hall.list.next ?? hall.middle.Position) - new Vector2(0, 1);
    }

    /// <summary>The hearts, her supper, and one more game.</summary>
    static void PlayBeforeBed(ShubNigurrathController wood)
    {
        foreach (var it in wood.beating.Take(1).ToArray())
            if (it.heart == null) it.SetDamage(Blow, default);
            else it.heart.SetDamage(Blow, default);
        if (wood.supper.carried != null) Hero.Position = wood.supper.lap.Position;
        else if (wood.supper.bowls.Count > 0) wood.supper.bowls[0].Get<QuestDialogObject>()!.Use(Hero);
        else if (wood.game.missing.FirstOrDefault() is { } child) Hero.Position = child.Position;
        else if (Scene.All<HeartYew>().Find(it => it.hollow != null) is { } free) free.hollow!.Get<QuestDialogObject>()!.Use(Hero);
        else if (wood.game.next is { } elsewhere) Hero.Position = elsewhere;
    }

    /// <summary>Whoever only pretends, and where somebody is missing.</summary>
    static void Perform(BattleNyarlothotepController stage)
    {
        stage.chorus.pretender?.SetDamage(Blow, default);
        if (stage.chorus.vacancy is { } place) Hero.Position = place;
        if (stage.mark is { } mark) Hero.Position = mark;
        Hero.Betray();
        foreach (var altar in Scene.All<NyarlothotepAltar>())
        {
            if (altar.player is UnitEnemy { isDead: false } player && !altar.isDie) player.Position = Room.Position + new Vector2(14, 1.5f);
            altar.SetDamage(Blow, default);
        }
    }

    static void SilencePipers(AzhatotController bars)
    {
        if ((bars.canon.next ?? bars.spawner.lastPiper) is { } piper && piper.Get<PipersTune>()!.isWaiting) piper.SetDamage(Blow, default);
    }
}
