using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes of the story, played in the order in which the hero does things.</summary>
public sealed class SceneTests : FreshWorld
{
    static readonly Damage LightBlow = new(DamageType.Physical, 1);

    /// <summary>Starts a room without enemies, and puts a thing into it, this far from the hero.</summary>
    internal static SceneObject Meet(string template, Vector2 offset = default)
    {
        Play();
        RemoveEnemies();
        var it = Build(template, offset);
        Steps(3);
        Room.CheckComplete();
        return it;
    }

    /// <summary>Puts another thing into the hero's room.</summary>
    static SceneObject Build(string template, Vector2 offset = default) =>
        Assets.Load<Template>(template)!.Instantiate(Hero.Position + offset, parent: Room.roomPropsContainer);

    static void PressUse() => Steps(3, Hands.Holding(default, Key.E));

    internal static void UntilHeCanAct() => Until(() => CanAct, "the hero can act", seconds: 70);

    static bool IsUnlocked(HeroType hero) => UserProfileController.profile!.globalHeroProgress!.IsUnlocked(hero);

    /// <summary>A dinner party asks the hero to sit down. That heals him, costs some of his mind, and opens the doors without a fight.</summary>
    [Test]
    public void AHeroWhoSitsDownAtTheDinnerMayGoOnInPeace()
    {
        var dinner = Meet("House/Dinner", new(6, 0));
        var stats = Hero.playerStatsManager;
        stats.ChangeHealthValue(-1);
        Assert.That(Room.isBlockedDoorInRoom);

        dinner.GetBelow<UnitNPC_Old>()!.Use(Hero);
        Say(Texts.WhoseChairIsThat);
        Say(Texts.SitDown);
        Seconds(1);
        Assert.That(stats.health.Value, Is.EqualTo(stats.healthLimit.Value));
        Assert.That(stats.mind.Value, Is.EqualTo(85), "it costs some of his mind");
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
        Assert.That(Room.enemyList, Is.Empty);
    }

    [Test]
    public void AHeroWhoRefusesAChairFightsTheWholeDinnerParty() => AssertTheWholePartyFights((_, host) =>
    {
        host.Use(Hero);
        Say(Texts.IdRatherStand);
    });

    [Test]
    public void AHeroWhoShootsAGuestFightsTheWholeDinnerParty() =>
        AssertTheWholePartyFights((dinner, _) => dinner.AllBelow<EnemyNPC>()[3].SetDamage(LightBlow, default));

    [Test]
    public void AHeroWhoShootsTheHostFightsTheWholeDinnerParty() =>
        AssertTheWholePartyFights((_, host) => host.SetDamage(LightBlow, default));

    static void AssertTheWholePartyFights(Action<SceneObject, UnitNPC_Old> disturb)
    {
        var dinner = Meet("House/Dinner", new(6, 0));
        var host = dinner.GetBelow<UnitNPC_Old>()!;
        var place = host.Position = Hero.Position + new Vector2(0, 1.5f);
        Zone.AdjustNavMaps(); // as when the room was entered
        Assert.That(NavMapManager.Instance!.allObstaclesMap.IsOnFloor(place), Is.False, "the host is an obstacle");

        disturb(dinner, host);
        Steps(2);
        Assert.That(Room.enemyList, Has.Count.EqualTo(7));
        Assert.That(dinner.AllBelow<Unit>(), Is.Empty, "nobody sits at the table any more");
        Assert.That(NavMapManager.Instance.allObstaclesMap.IsOnFloor(place), "the host can walk away from his place");

        KillEnemies();
        Seconds(1);
        Assert.That(Room.isComplete);
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
    }

    [Test]
    public void ARemarkIsMadeOnceForAllThingsOfItsKind()
    {
        List<string> said = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) => said.Add(text);
        Meet("House/HonestClock");
        var secondClock = Build("House/HonestClock");
        Steps(3);

        PressUse();
        Steps(3);
        PressUse();
        Assert.That(said, Is.EqualTo(new[] { LocalizationManager.GetText(Texts.OnlyHonestClockIHaveMet) }));
        Assert.That(secondClock.Get<RoomObjectTrigger>()!.isUsed);
    }

    [Test]
    public void AfterTheFightInTheCisternADialogOpensAndALampShowsTheWay()
    {
        Meet("House/LastWords");
        var lamp = Build("House/FifthLamp", new(0, 3));
        Seconds(5);
        Assert.That(EventDialogManager.currentDialog, Is.Null, "there was no fight yet");
        Assert.That(lamp.Active, Is.False);

        var slime = Room.AddEnemy(NewMiniSlime.Template, Hero.Position + new Vector2(5, 0));
        Steps(2);
        slime.Die();
        Seconds(1);
        Assert.That(EventDialogManager.currentDialog, Is.Null, "the dialog leaves the hero a moment");

        Seconds(4);
        Say(Texts.FollowTheLightDown);
        Assert.That(lamp.Active);
    }

    /// <summary>A man in a drawer of the morgue wants his syringe filled. The machine that fills it starts a fight. He thanks with a written statement.</summary>
    [Test]
    public void TheManInTheDrawerGivesHisStatementForAFullSyringe()
    {
        IInteractiveItem man = Meet("Catacombs/IntactDeadBody", new(2, 0)).Get<IntactDeadBody>()!;
        IInteractiveItem machine = Build("Catacombs/ReagentFillMachine", new(0, 3)).Get<ReagentFillMachine>()!;
        man.Use(Hero);
        Say(Texts.IllTakeTheSyringe);
        TakeAll();

        machine.Use(Hero);
        Say(Texts.FillIt);
        Seconds(2);
        Assert.That(Room.isLiveMonsters);

        TakeAll();
        man.Use(Hero);
        Say(Texts.GiveHimTheNeedle);
        Say(Texts.GoodLuckSailor);
        Assert.That(UnlockInfoEvent.currentInfo!.item!.Id, Is.EqualTo("Statement of Drawer Nine"));
        Assert.That(man.isActivate, "he has nothing more to say");
        Assert.That(machine.isActivate, "it has nothing more to fill");
        Assert.That(Hero.inventory.allItems.Exists(it => it.isOccupied), Is.False, "the syringe is gone");

        static void TakeAll()
        {
            foreach (var it in Scene.All<InventoryItem>()) it.Use(Hero);
            Steps(2);
        }
    }

    /// <summary>The Debtor, an enemy, calls helpers out of a bottle.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void HelpersOfTheDebtorComeUntilHeOrHisBottleIsBroken(bool breaksBottle)
    {
        var bottle = Meet("Catacombs/DebtorsBottle", new(3, 0));
        var debtor = Room.AddEnemy(Assets.Load<Template>("Enemies/TheDebtor")!, Room.center);
        Steps(70);
        Assert.That(Room.enemyList.Count(it => it is ConstructFast), Is.EqualTo(1), "his first helper has come");

        if (breaksBottle) bottle.GetBelow<RoomProperty>()!.Die();
        Assert.That(IsAHelperAlive(), Is.EqualTo(!breaksBottle));

        debtor.Die();
        for (int second = 0; second < 10; second++)
        {
            KillEnemies(); // heads that have come off the bodies
            Seconds(1);
            Assert.That(IsAHelperAlive(), Is.False);
        }
        Assert.That(Room.isComplete);
        Assert.That(Scene.All<InventoryItem>().Single().itemId, Is.EqualTo("Alchemist's Funnel"));

        static bool IsAHelperAlive() => Room.enemyList.Exists(it => it is ConstructFast { isDead: false });
    }

    /// <summary>Mr. Tull is the Ghoul, one of the heroes. He joins when he gets a toe tag with a name.</summary>
    [Test]
    public void TheGhoulJoinsForAToeTag()
    {
        var tull = Meet("Catacombs/MrTull", new(2, 0));
        var wish = tull.Get<QuestCloseObject>()!;
        Give("Toe Tag");
        wish.Use(Hero);
        Say(Texts.IHaveBroughtYouAName);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.questInventory));
        Assert.That(QuestInventory.questSender, Is.EqualTo(wish));

        wish.OnSuccessfulQuestEvent(); // as when the tag is put into its slot
        Say(Texts.ShallWe);
        Assert.That(IsUnlocked(HeroType.Ghoul));
        Assert.That(tull.Active, Is.False);
    }

    [Test]
    public void OneOfFourLeversFreesTheProfessor()
    {
        Meet("Catacombs/CellLever", new(0, 2));
        for (int x = 1; x <= 3; x++) Build("Catacombs/CellLever", new(x, 2));
        var cell = Build("Catacombs/ProfessorCell", new(4, 0)).Get<ProfessorUnlock>()!;
        Steps(3);

        foreach (var lever in Scene.All<SwitcherRoomObject>())
        {
            bool isFound = !cell.isActivate || !CanAct; // a scene shows the cell
            if (isFound) break;
            lever.Use(Hero);
            Steps(3);
        }
        UntilHeCanAct();
        Assert.That(cell.isActivate, Is.False, "the cell can be used now");
        Assert.That(Hero.isInvulnerable, Is.False);

        cell.Use(Hero);
        Say(Texts.YouMayComeOutNow);
        Assert.That(CanAct, Is.False, "the hero has to wait while the Professor comes out");

        Seconds(4);
        Assert.That(IsUnlocked(HeroType.Professor));
        Assert.That(cell.Run.Active, Is.False);

        Assert.That(Build("Catacombs/ProfessorCell", new(0, 3)).Get<RoomItem>()!.isQuestObject, Is.False, "in later zones the cell is empty");
        Assert.That(Build("Catacombs/CellLever", new(0, 3)).Get<SwitcherRoomObject>()!.isActivate, "and its lever does nothing");
    }

    [TestCase("Hub/Register", GamePlayUI.InfoBoard)]
    [TestCase("Hub/CastingBench", GamePlayUI.ItemUnlockBoard)]
    [TestCase("Hub/LostProperty", GamePlayUI.Storage)]
    [TestCase("Hub/OddyBell", GamePlayUI.dialogWindow)]
    [TestCase("House/CueCabinet", GamePlayUI.questInventory)]
    public void WhatIsUsedOpensItsScreenAndTheInputComesBack(string thing, string screen)
    {
        Meet(thing, new(0, 0.8f));
        PressUse();
        Seconds(0.5);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(screen));

        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
        Steps(10);
        Assert.That(CanAct);
        Assert.That(Time.Scale, Is.EqualTo(1));
    }

    /// <param name="after">frames from the beginning of the scene until the player skips it</param>
    [TestCase("rlyeh/open_door", 20, TestName = "{m}: before the camera has reached the boss")]
    [TestCase("rlyeh/open_door", 150, TestName = "{m}: while the boss comes in")]
    [TestCase("innsmouth/reef_stairs", 150, TestName = "{m}: before the boss has come up")]
    public void AfterASkippedEntranceTheBossFights(string room, int after)
    {
        PlayRoom(room);
        Steps(after);
        Assert.That(CanAct, Is.False);

        Steps(2, Hands.Holding(default, Key.Escape));
        Steps(10);
        var boss = Room.enemyList.Find(it => it.monsterRole == EnemyRole.BigBoss)!;
        Assert.That(CanAct);
        Assert.That(Time.Scale, Is.EqualTo(1), "the press that skips the scene does not pause the game");
        Assert.That(boss.spriteRenderer.Enabled);
        Assert.That(boss.spriteRenderer.Colour.A, Is.EqualTo(1));
    }

    /// <summary>A scene that a test writes itself.</summary>
    sealed class OwnScene : CutScene
    {
        public void Begin(IEnumerable<Wait> steps) => Show(steps);
    }

    static OwnScene NewScene() => Place(it => it.Add<OwnScene>()).Get<OwnScene>()!;

    static IEnumerable<Wait> Wait1000Frames() => Enumerable.Repeat(Wait.Frame, 1000);

    /// <summary>No step is left out.</summary>
    [Test]
    public void ASkippedSceneRunsFastToItsEnd()
    {
        PlayAlone();
        int secondsSeen = 0;
        NewScene().Begin(EightSeconds());
        Steps(5);
        for (int picture = 0; picture < 60 && !CanAct; picture++) Scene.Play(picture < 2 ? Hands.Holding(default, Key.Escape) : default);
        Assert.That(CanAct, "it is over within a second");
        Assert.That(secondsSeen, Is.EqualTo(8));
        Assert.That(Scene.Pace, Is.EqualTo(1));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));

        IEnumerable<Wait> EightSeconds()
        {
            while (secondsSeen < 8)
            {
                yield return Wait.Seconds(1);
                secondsSeen++;
            }
        }
    }

    [Test]
    public void ASceneClosesTheMap()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
        NewScene().Begin(Wait1000Frames());
        Steps(9);
        Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
        Assert.That(CanAct, Is.False);
    }

    /// <summary>Begins a scene. A screen closes at the same time, which must not give the input back.</summary>
    static void BeginWhileAScreenCloses(OwnScene scene, IEnumerable<Wait> steps)
    {
        scene.Begin(steps);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
    }

    static void AssertTheHeroWaits()
    {
        for (int i = 0; i < 9; i++)
        {
            Steps(1);
            Assert.That(CanAct, Is.False);
        }
    }

    static void AssertTheHeroIsFreeAfterASecond()
    {
        Seconds(1);
        Assert.That(CanAct);
        Assert.That(Hero.isInvulnerable, Is.False);
    }

    [Test]
    public void ASceneGoesOnWhenAScreenCloses()
    {
        Play();
        BeginWhileAScreenCloses(NewScene(), Wait1000Frames());
        AssertTheHeroWaits();
        Seconds(1);
        Assert.That(CanAct, Is.False);
        Assert.That(Hero.isInvulnerable);
    }

    [Test]
    public void TheInputComesBackWhenASceneFails()
    {
        Play();
        BeginWhileAScreenCloses(NewScene(), Fail());
        AssertTheHeroWaits();
        AssertTheHeroIsFreeAfterASecond();
        log.RemoveAll(it => it.Contains("a fault"));

        static IEnumerable<Wait> Fail()
        {
            yield return Wait.RealSeconds(0.3f);
            throw new InvalidOperationException("a fault");
        }
    }

    [Test]
    public void TheInputComesBackWhenTheRoomOfASceneIsLeft()
    {
        Play();
        var scene = NewScene();
        BeginWhileAScreenCloses(scene, Wait1000Frames());
        AssertTheHeroWaits();
        scene.Object.Active = false;
        AssertTheHeroIsFreeAfterASecond();
    }

    [Test]
    public void ASceneInARoomThatWasLeftDoesNotTakeTheInput()
    {
        Play();
        var scene = NewScene();
        scene.Object.Active = false;
        BeginWhileAScreenCloses(scene, Wait1000Frames());
        AssertTheHeroIsFreeAfterASecond();
    }
}
