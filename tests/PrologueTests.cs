using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Each hero's prologue: its lessons, its special rule, and doors that stay shut while enemies are still to come.</summary>
public sealed class PrologueTests : FreshWorld
{
    static bool AreDoorsShut => Room.isLiveMonsters || Room.isBlockedDoorInRoom;

    static void Enter(HeroType hero, string room)
    {
        DebugProps._hero = true;
        DebugProps.hero = hero;
        PlayRoom(room);
        UnitPlayer.debugInvulnerability = true;
        Steps(2);
    }

    /// <summary>Switches the lessons on, but leaves only the one at the door in this room.</summary>
    static DoorLesson KeepTheDoorLesson()
    {
        TutorialController.enable = true;
        foreach (var other in Scene.All<EnterToRoomEventTrigger>()) other.Object.Destroy(); // other lessons, and letters
        return Scene.Find<DoorLesson>()!;
    }

    [TestCase(HeroType.Detective, "mansion/porch_hall")]
    [TestCase(HeroType.Professor, "tillinghast/doorstep")]
    [TestCase(HeroType.Thief, "playhouse/stage_door")]
    [TestCase(HeroType.Witch, "gallowshill/gaol")]
    [TestCase(HeroType.Ghoul, "northend/larder")]
    public void ThePageAboutAbilitiesOpensAtTheFirstDoorOnceItIsOpen(HeroType hero, string room)
    {
        Enter(hero, room);
        Hero.Position = KeepTheDoorLesson().Position;
        Seconds(1);
        if (AreDoorsShut) Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.Not.EqualTo(GamePlayUI.helpScreen), "too early");

        foreach (var barrier in Room.Object.AllBelow<DoorBlocker>()) barrier.isBlocked = false;
        Seconds(1);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.helpScreen));
        Assert.That(Scene.Find<UITutorial>()?.currentState, Is.EqualTo((int?)HelpPage.Abilities));
    }

    /// <summary>Hints below the hero name his abilities, until he has tried each. Those that use up an item are not named while there is no enemy.</summary>
    [TestCase(HeroType.Detective, "Roll, Punch")]
    [TestCase(HeroType.Professor, "Shield, Lower the shield, The great shot")]
    [TestCase(HeroType.Thief, "Roll, Smoke")]
    [TestCase(HeroType.Witch, "Be elsewhere, Ice, Fire")]
    [TestCase(HeroType.Ghoul, "Roll, Roar, Heavy blows")]
    public void EachAbilityIsNamedUntilItHasBeenTried(HeroType hero, string abilities)
    {
        DebugProps._hero = true;
        DebugProps.hero = hero;
        PlayAlone();
        foreach (string thing in (string[])["Molotov", "Copper Mine", "Throwing Knives"]) Give(thing);
        TutorialController.enable = true;
        TutorialController.Remember((int)HelpPage.Walking);
        List<string> named = [];
        for (int i = 0; i < 900; i++)
        {
            Steps(1);
            bool isHintShown = AbilityHints.Inst!.Area != null;
            if (!isHintShown) continue;
            string name = AbilityHints.Inst.Object.AllBelow<Label>()[^1].Text;
            named.Add(name);
            int ability = Array.FindIndex(UITutorialSwitcher.AbilitiesOf(hero), it => LocalizationManager.GetText(it.Name) == name);
            var itsKey = ability switch { 0 => Key.C, 1 => Key.Space, _ => Key.F };
            Steps(3, Hands.Holding(default, itsKey));
            Seconds(1);
        }
        Assert.That(string.Join(", ", named), Is.EqualTo(abilities));
    }

    /// <summary>A throw on the run is over within one frame, and has to count too: otherwise the key would be shown in every fight.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void AThrowIsNamedInAFightUntilItHasBeenTried(bool isRunning)
    {
        MeetEnemy("Enemies/SlowZombie", new(5, 0));
        Hero.isInvulnerable = true;
        Give("Molotov");
        TutorialController.enable = true;
        TutorialController.Remember((int)HelpPage.Walking);
        Steps(5);
        Assert.That(AbilityHints.Inst!.Area, Is.Not.Null, "the throw is named");

        Key[] way = isRunning ? [Key.A] : [];
        Steps(5, Hands.Holding(default, way));
        Steps(3, Hands.Holding(default, [.. way, Key.C]));
        Seconds(0.5, Hands.Holding(default, way));
        Give("Molotov");
        Steps(5);
        Assert.That(AbilityHints.Inst.Area, Is.Null, "it is not named again");
    }

    /// <summary>The hint below the hero's feet is enough: the page would only interrupt him.</summary>
    [Test]
    public void AHeroWhoHasUsedAnAbilityGetsNoPageAboutThem()
    {
        Enter(HeroType.Detective, "mansion/porch_hall");
        var lesson = KeepTheDoorLesson();
        TutorialController.Remember((int)HelpPage.Walking);
        Steps(5);
        Steps(3, Hands.Holding(default, Key.Space)); // he rolls
        Hero.Position = lesson.Position;
        Seconds(1.5);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
    }

    /// <summary>A lamp, the resonator, makes invisible enemies appear. While it is out, they are not there.</summary>
    [Test]
    public void EnemiesThatALampShowsComeAndGoWithItsLightAndStayWounded()
    {
        Enter(HeroType.Professor, "tillinghast/aquarium");
        var lamp = Scene.Find<Resonator>()!;
        var polyp = Room.enemyList[0];
        polyp.SetDamage(new(DamageType.Physical, 5), polyp.Position);
        Steps(2);
        float wounded = polyp.unitStatsManager.health.Value;
        Assert.That(Room.enemyList, Has.Count.EqualTo(3));
        Assert.That(AreDoorsShut);

        lamp.Use(Hero);
        Steps(5);
        Assert.That(Room.enemyList, Is.Empty, "the lamp is out");
        Assert.That(AreDoorsShut, Is.False);
        Assert.That(polyp.Object.Active, Is.False);

        lamp.Use(Hero);
        Steps(5);
        Assert.That(Room.enemyList, Has.Count.EqualTo(3));
        Assert.That(AreDoorsShut);
        Assert.That(polyp.unitStatsManager.health.Value, Is.EqualTo(wounded));

        lamp.Get<Struck>()!.SetDamage(new(DamageType.Physical, 6), lamp.Position);
        Seconds(11);
        Assert.That(lamp.isLit, Is.False);

        Seconds(2);
        Assert.That(lamp.isLit, "after a shot it goes on again by itself");
        Assert.That(Room.enemyList, Has.Count.EqualTo(3));
    }

    [Test]
    public void TheBossTillinghastIsDazedWhenHisLampIsPutOut()
    {
        Enter(HeroType.Professor, "tillinghast/attic");
        var boss = Scene.Find<Tillinghast>()!;
        var lamp = Scene.Find<Resonator>()!;
        Until(() => lamp.isLit, "the lamp lights up after the boss's entrance", seconds: 20);
        Assert.That(boss.currentState, Is.Not.InstanceOf<Dazed>());

        lamp.Get<Struck>()!.SetDamage(new(DamageType.Physical, 6), lamp.Position);
        Seconds(2);
        Assert.That(lamp.isLit, Is.False);
        Assert.That(boss.currentState, Is.InstanceOf<Dazed>());

        Seconds(3);
        Assert.That(boss.currentState is Dazed, Is.False);
    }

    /// <summary>Cousins are ghouls who draw breath for a roar. If the hero roars first, they bow and are dazed.</summary>
    [TestCase(true, TestName = "{m}: the hero roars while he draws breath")]
    [TestCase(false, TestName = "{m}: the hero does nothing")]
    public void ACousinWhoIsRoaredAtFirstBowsInsteadOfRoaring(bool isPolite)
    {
        Enter(HeroType.Ghoul, "test/arena");
        var cousin = (Cousin)Room.AddEnemy(Cousin.Template, Hero.Position + new Vector2(1.5f, 0));
        bool hasRoared = false, hasBowed = false;
        cousin.breath.OnRoar = () => hasRoared = true;
        cousin.breath.OnGreeted = () => hasBowed = true;
        var roar = Hands.Holding(new(1700, 540), Key.F);
        for (int i = 0; i < 20 * 60 && !hasRoared && !hasBowed; i++)
        {
            bool drawsBreath = cousin.currentState == cousin.breath;
            Steps(1, isPolite && drawsBreath ? roar : default);
        }
        Assert.That(hasRoared, Is.EqualTo(!isPolite));
        Assert.That(hasBowed, Is.EqualTo(isPolite));
        Assert.That(cousin.currentState is Dazed, Is.EqualTo(isPolite));
    }

    [Test]
    public void DoorsWaitForLateEnemies()
    {
        const int FirstAt = 2, LastAt = 4; // seconds
        var stagehand = PlayhouseEnemies.Stagehand;
        Enter(HeroType.Thief, "test/arena");
        Latecomers late = new() { coming = [new(FirstAt, stagehand, new Vector2(2, 0)), new(LastAt, stagehand, new Vector2(-2, 0), new Vector2(0, 2))] };
        late.OnWarn = it => told.Add($"{it.places.Length} at {it.when}");
        late.OnOver = () => told.Add("over");
        new Template("Test/Bell", it => it.Add(late)).Instantiate(Room.center, parent: Room.roomPropsContainer);
        late.Begin();
        for (int i = 0; i < LastAt * 60 - 2; i++)
        {
            Steps(1);
            Assert.That(AreDoorsShut, $"after {i} frames");
            KillEnemies();
        }
        Steps(10);
        KillEnemies();
        Steps(2);
        Assert.That(string.Join(", ", told), Is.EqualTo("1 at 2, 2 at 4, over"));
        Assert.That(AreDoorsShut, Is.False);

        var kept = late.savedState;
        late.savedState = kept; // as in a resumed zone
        Assert.That(AreDoorsShut, Is.False, "nobody comes again");
    }

    [Test]
    public void TheWayDownOpensAfterTheBossesLastWords()
    {
        Enter(HeroType.Detective, "mansion/cistern");
        RemoveEnemies();
        Hero.Position = Room.Position + new Vector2(12, 2);
        Seconds(4);
        for (int page = 0; page < 3; page++) Press(Key.E, wait: 50);
        var way = Room.Object.GetBelow<PortalExit>()!;
        bool wasShown = false;
        for (int i = 0; i < 7 * 60; i++)
        {
            Steps(1);
            wasShown |= Camera.Main!.View.Contains(way.Position);
        }
        Assert.That(wasShown, "the camera has gone to the way down");
        Assert.That(MiniMap.instance!.IsMarked(way.Object));
        Assert.That(Camera.Main!.View.Contains(Hero.Position), "and come back to the hero");
        Assert.That(CanAct);
    }

    /// <param name="enemyX">with enemyY, how far the enemy stands from the thing, in tiles</param>
    [TestCase("mansion/gun_room", 3, -3)]
    [TestCase("mansion/billiard_room", 0, 2)]
    public void LoadedThingsGoOffOnceAndHurtOnlyEnemies(string room, float enemyX, float enemyY)
    {
        Enter(HeroType.Detective, room);
        UnitPlayer.debugInvulnerability = false;
        RemoveEnemies();
        var thing = Room.Object.GetBelow<GoesOff>()!;
        Hero.Position = thing.Position - new Vector2(0, 2);
        var enemy = Room.AddEnemy(NewCultistMelee.Template, thing.Position + new Vector2(enemyX, enemyY));
        enemy.SetEffect(new Stun { duration = 5, value = 100 }, default);
        float health = Health;
        thing.Get<Struck>()!.SetDamage(new(DamageType.Physical, 1), thing.Position);
        Seconds(2);
        Assert.That(LostHealth(enemy), Is.Positive);
        Assert.That(Health, Is.EqualTo(health));
        Assert.That(thing.GoOff(), Is.False, "it is not loaded any more");
    }

    [TestCase(0, -1.9f, TestName = "{m}: from right below it, where the shot begins inside of it")]
    [TestCase(2.2f, 0, TestName = "{m}: from its side")]
    public void TheCandleThatShutsTheGaolBreaksFromWhereverTheWitchShoots(float x, float y)
    {
        Enter(HeroType.Witch, "gallowshill/gaol");
        var candle = Room.Object.GetBelow<LanternsBelow.Barrier>()!;
        Hero.Position = candle.Position + new Vector2(x, y);
        for (int i = 0; i < 5 * 60 && candle.isBlocked; i++)
        {
            var flame = candle.Position + new Vector2(0, 0.8f);
            Steps(1, Hands.Holding(Camera.Main!.ToPixel(flame), Key.MouseLeft));
        }
        Assert.That(candle.isBlocked, Is.False);
    }

    /// <summary>A man lives in the paintings, and runs from one to the next when the hero comes near.</summary>
    [Test]
    public void TheManInThePaintingsRunsUntilHeIsCaughtAndStaysThen()
    {
        Enter(HeroType.Detective, "mansion/long_gallery");
        var guest = Room.Object.GetBelow<GuestInThePictures>()!;
        var candle = guest.Object.GetBelow<Lamp>(inactiveToo: true)!;
        Seconds(4);
        Assert.That(candle.Enabled, Is.False, "he does not show himself during a fight");

        RemoveEnemies();
        Until(() => candle.Enabled, "his candle is lit");
        HashSet<float> places = [];
        Until(() =>
        {
            places.Add(candle.Position.X);
            Hero.Position = new(candle.Position.X, Room.Position.Y + 6.5f);
            return guest.savedState.Length > 0;
        }, "he gives up");
        Assert.That(places, Has.Count.GreaterThan(2));

        // as in a room that was not entered since the game was resumed
        Assert.That(new GuestInThePictures { savedState = guest.savedState }.savedState, Is.EqualTo(guest.savedState));
    }

    [Test]
    public void TheInvisibleDogIsSeenWhenItBringsTheBall()
    {
        Enter(HeroType.Professor, "tillinghast/tennis_gallery");
        Seconds(4);
        var machine = Room.Object.GetBelow<BallMachine>()!;
        var dog = Room.Object.GetBelow<Retriever>()!;
        var ball = dog.Object.Find("Ball")!;
        Assert.That(machine.Enabled, "the match goes on during a fight");
        Assert.That(ball.Find("Picture")!.Active, Is.False);

        RemoveEnemies();
        Until(() =>
        {
            bool isBroughtToHim = ball.Find("Picture")!.Active && Vector2.Distance(ball.Position, Hero.Position) < 1.6f;
            if (isBroughtToHim) Hero.Position = ball.Position; // he takes it, and throws it
            return dog.savedState is ["played"];
        }, "the hero has thrown the ball three times");
        Steps(1);
        Assert.That(machine.Enabled, Is.False);
        Assert.That(ball.Find("Dog")!.Get<SpriteRenderer>()!.Enabled);
    }

    [Test]
    public void AStarTrapCarriesNobodyBackWhoOnlyStandsStill()
    {
        Enter(HeroType.Thief, "playhouse/below_stage");
        RemoveEnemies();
        var place = Scene.Find<StarTrap>()!.Position;
        Hero.Position = place;
        Seconds(2);
        Assert.That(Vector2.Distance(Hero.Position, place), Is.GreaterThan(2), "it has carried him to another trap");

        place = Hero.Position;
        Seconds(10);
        Assert.That(Hero.Position, Is.EqualTo(place));

        Hero.Position = Room.center;
        Steps(5);
        Hero.Position = place;
        Seconds(2);
        Assert.That(Vector2.Distance(Hero.Position, place), Is.GreaterThan(2), "but whoever steps on it again");
    }
}
