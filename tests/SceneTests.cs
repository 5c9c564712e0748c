using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes of the story, played in the order in which the hero does things.</summary>
public sealed class SceneTests : FreshWorld
{
    /// <summary>Removes all enemies, and puts a thing next to the hero.</summary>
    internal static SceneObject Meet(string template, Vector2 offset = default)
    {
        Play();
        RemoveEnemies();
        var it = Assets.Load<Template>(template)!.Instantiate(Hero.Position + offset, parent: Room.roomPropsContainer);
        Steps(3);
        Room.CheckComplete();
        return it;
    }

    static void Use() => Steps(3, Hands.Holding(default, Key.E));

    /// <summary>A dinner party asks the hero to sit down. That heals him, costs some of his mind, and opens the doors without a fight.</summary>
    [Test]
    public void AHeroWhoSitsDownAtTheDinnerMayGoOnInPeace()
    {
        var dinner = Meet("House/Dinner", new(6, 0));
        Assert.That(Room.isBlockedDoorInRoom);

        Hero.playerStatsManager.ChangeHealthValue(-1);
        dinner.GetBelow<UnitNPC_Old>()!.Use(Hero);
        Say(Texts.WhoseChairIsThat);
        Say(Texts.SitDown);
        Steps(60);
        var stats = Hero.playerStatsManager;
        Assert.That(stats.health.Value, Is.EqualTo(stats.healthLimit.Value));
        Assert.That(stats.mind.Value, Is.EqualTo(85));
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
        Assert.That(Room.enemyList, Is.Empty);
    }

    [TestCase("a word")]
    [TestCase("a shot at a guest")]
    [TestCase("a shot at the host")]
    public void WhoeverDisturbsTheDinnerFightsTheWholeParty(string reason)
    {
        var dinner = Meet("House/Dinner", new(6, 0));
        var host = dinner.GetBelow<UnitNPC_Old>()!;
        var place = host.Position = Hero.Position + new Vector2(0, 1.5f);
        Zone.AdjustNavMaps(); // as when the room was entered
        Assert.That(NavMapManager.Instance!.allObstaclesMap.IsOnFloor(place), Is.False);

        switch (reason)
        {
            case "a word": host.Use(Hero); Say(Texts.IdRatherStand); break;
            case "a shot at a guest": dinner.AllBelow<EnemyNPC>()[3].SetDamage(new(DamageType.Physical, 1), default); break;
            default: host.SetDamage(new(DamageType.Physical, 1), default); break;
        }
        Steps(2);
        Assert.That(Room.enemyList, Has.Count.EqualTo(7));
        Assert.That(dinner.AllBelow<Unit>(), Is.Empty);
        Assert.That(NavMapManager.Instance.allObstaclesMap.IsOnFloor(place), "the host can walk away from his place, which was an obstacle");

        KillEnemies();
        Steps(60);
        Assert.That(Room.isComplete);
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
    }

    [Test]
    public void ARemarkIsMadeOnceForAllThingsOfItsKind()
    {
        List<string> said = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) => said.Add(text);
        Meet("House/HonestClock");
        var copy = Assets.Load<Template>("House/HonestClock")!.Instantiate(Hero.Position, parent: Room.roomPropsContainer);
        Steps(3);
        Use();
        Steps(3);
        Use();
        Assert.That(said, Is.EqualTo(new[] { LocalizationManager.GetText(Texts.OnlyHonestClockIHaveMet) }));
        Assert.That(copy.Get<RoomObjectTrigger>()!.isUsed);
    }

    [Test]
    public void AfterTheFightInTheCisternADialogOpensAndALampShowsTheWay()
    {
        Meet("House/LastWords");
        var lamp = Assets.Load<Template>("House/FifthLamp")!.Instantiate(Hero.Position + new Vector2(0, 3), parent: Room.roomPropsContainer);
        Steps(300);
        Assert.That(EventDialogManager.currentDialog, Is.Null);
        Assert.That(lamp.Active, Is.False);

        var slime = Room.AddEnemy(NewMiniSlime.Template, Hero.Position + new Vector2(5, 0));
        Steps(2);
        slime.Die();
        Steps(60);
        Assert.That(EventDialogManager.currentDialog, Is.Null);

        Steps(240);
        Say(Texts.FollowTheLightDown);
        Assert.That(lamp.Active);
    }

    /// <summary>A man in a drawer of the morgue wants his syringe filled. The machine that fills it starts a fight. He thanks with a written statement.</summary>
    [Test]
    public void TheManInTheDrawerGivesHisStatementForAFullSyringe()
    {
        var drawer = Meet("Catacombs/IntactDeadBody", new(2, 0));
        var still = Assets.Load<Template>("Catacombs/ReagentFillMachine")!.Instantiate(Hero.Position + new Vector2(0, 3), parent: Room.roomPropsContainer);
        IInteractiveItem man = drawer.Get<IntactDeadBody>()!, machine = still.Get<ReagentFillMachine>()!;
        man.Use(Hero);
        Say(Texts.IllTakeTheSyringe);
        TakeAll();
        machine.Use(Hero);
        Say(Texts.FillIt);
        Steps(120);
        Assert.That(Room.isLiveMonsters);

        TakeAll();
        man.Use(Hero);
        Say(Texts.GiveHimTheNeedle);
        Say(Texts.GoodLuckSailor);
        Assert.That(man.isActivate);
        Assert.That(machine.isActivate);
        Assert.That(UnlockInfoEvent.currentInfo!.item!.Id, Is.EqualTo("Statement of Drawer Nine"));
        Assert.That(Hero.inventory.allItems.Exists(it => it.isOccupied), Is.False);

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
        Assert.That(Room.enemyList.Count(it => it is ConstructFast), Is.EqualTo(1));

        if (breaksBottle) bottle.GetBelow<RoomProperty>()!.Die();
        Assert.That(Room.enemyList.Exists(it => it is ConstructFast { isDead: false }), Is.Not.EqualTo(breaksBottle));

        debtor.Die();
        for (int i = 0; i < 10; i++)
        {
            KillEnemies(); // heads that have come off the bodies
            Steps(60);
            Assert.That(Room.enemyList.Exists(it => it is ConstructFast { isDead: false }), Is.False);
        }
        Assert.That(Room.isComplete);
        Assert.That(Scene.All<InventoryItem>().Single().itemId, Is.EqualTo("Alchemist's Funnel"));
    }

    /// <summary>Mr. Tull is the Ghoul, one of the heroes. He joins when he gets a toe tag with a name.</summary>
    [Test]
    public void TheGhoulJoinsForAToeTag()
    {
        var tull = Meet("Catacombs/MrTull", new(2, 0));
        Give("Toe Tag");
        tull.Get<QuestCloseObject>()!.Use(Hero);
        Say(Texts.IHaveBroughtYouAName);
        Assert.That(QuestInventory.questSender, Is.EqualTo(tull.Get<QuestCloseObject>()));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.questInventory));

        tull.Get<QuestCloseObject>()!.OnSuccessfulQuestEvent();
        Say(Texts.ShallWe);
        Assert.That(UserProfileController.profile!.globalHeroProgress!.IsUnlocked(HeroType.Ghoul));
        Assert.That(tull.Active, Is.False);
    }

    [Test]
    public void OneOfFourLeversFreesTheProfessor()
    {
        Meet("Catacombs/CellLever", new(0, 2));
        foreach (float x in (float[])[1, 2, 3]) Assets.Load<Template>("Catacombs/CellLever")!.Instantiate(Hero.Position + new Vector2(x, 2), parent: Room.roomPropsContainer);
        var cell = Assets.Load<Template>("Catacombs/ProfessorCell")!.Instantiate(Hero.Position + new Vector2(4, 0), parent: Room.roomPropsContainer).Get<ProfessorUnlock>()!;
        Steps(3);
        foreach (var lever in Scene.All<SwitcherRoomObject>())
        {
            if (!cell.isActivate || !CanAct) break;
            lever.Use(Hero);
            Steps(3);
        }
        UntilHeCanAct();
        Assert.That(cell.isActivate, Is.False);
        Assert.That(Hero.isInvulnerable, Is.False);

        cell.Use(Hero);
        Say(Texts.YouMayComeOutNow);
        Assert.That(CanAct, Is.False, "the hero has to wait while the Professor comes out");

        Steps(240);
        Assert.That(UserProfileController.profile!.globalHeroProgress!.IsUnlocked(HeroType.Professor));
        Assert.That(cell.Run.Active, Is.False);

        SceneObject Again(string part) => Assets.Load<Template>("Catacombs/" + part)!.Instantiate(Hero.Position + new Vector2(0, 3), parent: Room.roomPropsContainer);
        Assert.That(Again("ProfessorCell").Get<RoomItem>()!.isQuestObject, Is.False);
        Assert.That(Again("CellLever").Get<SwitcherRoomObject>()!.isActivate, "in later zones the cell is empty, and its lever does nothing");
    }

    internal static void UntilHeCanAct() => Until(() => CanAct, "the hero can act", seconds: 70);

    [TestCase("Hub/Register", GamePlayUI.InfoBoard)]
    [TestCase("Hub/CastingBench", GamePlayUI.ItemUnlockBoard)]
    [TestCase("Hub/LostProperty", GamePlayUI.Storage)]
    [TestCase("Hub/OddyBell", GamePlayUI.dialogWindow)]
    [TestCase("House/CueCabinet", GamePlayUI.questInventory)]
    public void WhatIsUsedOpensItsScreenAndTheInputComesBack(string thing, string screen)
    {
        Meet(thing, new(0, 0.8f));
        Use();
        Steps(30);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(screen));

        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
        Steps(10);
        Assert.That(CanAct);
        Assert.That(Time.Scale, Is.EqualTo(1));
    }

    /// <summary>A scene that a test writes itself.</summary>
    sealed class Show : CutScene
    {
        public void Begin(IEnumerable<Wait> steps) => Show(steps);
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
        Assert.That(Time.Scale, Is.EqualTo(1));
        Assert.That(boss.spriteRenderer is { Enabled: true, Colour.A: 1 }, "the press that skips the scene does not pause the game");
    }

    /// <summary>All its steps happen, and a dialog in the middle of it gets an answer.</summary>
    [Test]
    public void ASkippedSceneRunsFastToItsEnd()
    {
        PlayAlone();
        List<int> seen = [];
        Place(it => it.Add<Show>()).Get<Show>()!.Begin(Seconds());
        Steps(5);
        for (int i = 0; i < 60 && !CanAct; i++) Scene.Play(i < 2 ? Hands.Holding(default, Key.Escape) : default);
        Assert.That(seen, Has.Count.EqualTo(8));
        Assert.That(CanAct);
        Assert.That(Scene.Pace, Is.EqualTo(1));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));

        IEnumerable<Wait> Seconds()
        {
            for (int i = 0; i < 8; i++)
            {
                yield return Wait.Seconds(1);
                seen.Add(i);
            }
        }
    }

    [Test]
    public void ASceneClosesTheMap()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
        Place(it => it.Add<Show>()).Get<Show>()!.Begin(Enumerable.Repeat(Wait.Frame, 1000));
        Steps(9);
        Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
        Assert.That(CanAct, Is.False);
    }

    [TestCase("it fails")]
    [TestCase("its room is left")]
    [TestCase("its room was left before")]
    [TestCase("a screen closes meanwhile")]
    public void TheInputComesBackWhenASceneIsCutShort(string how)
    {
        Play();
        var scene = Place(it => it.Add<Show>()).Get<Show>()!;
        bool isLate = how == "its room was left before";
        scene.Object.Active = !isLate;
        scene.Begin(how == "it fails" ? Fail() : Long());
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        for (int i = 0; i < 9 && !isLate; i++)
        {
            Steps(1);
            Assert.That(CanAct, Is.False);
        }
        if (how == "its room is left") scene.Object.Active = false;
        Steps(60);
        bool isOver = how != "a screen closes meanwhile";
        Assert.That(CanAct, Is.EqualTo(isOver));
        Assert.That(Hero.isInvulnerable, Is.EqualTo(!isOver));

        if (how == "it fails") log.RemoveAll(it => it.Contains("a fault"));

        static IEnumerable<Wait> Long() => Enumerable.Repeat(Wait.Frame, 1000);

        static IEnumerable<Wait> Fail()
        {
            yield return Wait.RealSeconds(0.3f);
            throw new InvalidOperationException("a fault");
        }
    }
}
