using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.ZoneGeneration;

/// <summary>Scenes of the desert, in any order in which the player may do things.</summary>
public sealed class DesertTests() : LandTests("desert")
{
    [TestCase("Desert_Professor"), TestCase("Desert_Witch")]
    public void TheHammerIsFoundWithoutPassingTheWallThatWantsIt(string name)
    {
        var zone = Assets.Load<ZoneConfig>("Zones/" + name)!;
        int planned = 0;
        for (int seed = 0; seed < 300; seed++)
        {
            ZoneGenerationState plan;
            try
            {
                plan = ZonePlanner.Plan(zone, seed);
            }
            catch (ZonePlanException)
            {
                continue; // no plan for this seed: the next one is tried
            }
            planned++;
            Assert.That(plan.rooms.Exists(it => it.config.id == "desert/bricked_up_guest"));
            Assert.That(ZonePlanTests.Reachable(plan, closed: "desert/bricked_up_guest").Any(it => it.config.id == "desert/sandglass_room"), $"seed {seed}");
        }
        Assert.That(planned, Is.GreaterThan(250));
    }

    /// <summary>Dot Malloy, one of the heroes, is walled up in the desert. The player frees her, and she joins him when she is thanked.</summary>
    [TestCase("", TestName = "{m}: thanked at once"), TestCase("leave", TestName = "{m}: the hero leaves while she shakes off the dust"),
        TestCase("resume", TestName = "{m}: the game ends before she is thanked")]
    public void DotMalloyJoinsOnce(string between)
    {
        Enter("bricked_up_guest");
        var wall = Find<Immured>();
        Assert.That(Burglar.IsFree, Is.False);

        wall.OnSuccessfulQuestEvent();
        Steps(10);
        if (between == "leave") LeaveAndComeBack();
        if (between == "resume") Resume("bricked_up_guest");
        if (between == "") Seconds(3);
        else Find<Burglar>().Use(Hero);
        SayTheFirst();
        for (int i = 0; i < 240; i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default); // closes the window that says who has joined
        Assert.That(Burglar.IsFree);
        Assert.That(Find<Burglar>().Object.Active, Is.False);

        LeaveAndComeBack();
        Assert.That(Find<Burglar>().Object.Active, Is.False);

        Resume("bricked_up_guest");
        Assert.That(Find<Immured>().isOpen);
        Assert.That(Find<Burglar>().Object.Active, Is.False, "a hole, and no Dot");
    }

    [Test]
    public void AHeroWhoLeavesBeforeTheProcessionComesIsFree()
    {
        Enter("avenue_of_kings");
        Room.KillAllEnemies();
        Seconds(1);
        Find<RoomObjectTrigger>("KingsWalk").Use(Hero);
        Seconds(0.5);
        Room.Object.Active = false;
        Steps(200);
        Assert.That(CanAct);
    }

    /// <summary>The walk of the kings to the wall of their kitchen is a scene.</summary>
    [TestCase(false), TestCase(true, TestName = "{m}: the room is left while they walk")]
    public void KingsLeadTheCameraAndGiveItBack(bool isBrokenOff)
    {
        Enter("avenue_of_kings");
        Room.KillAllEnemies();
        Seconds(2);
        Find<RoomObjectTrigger>("KingsWalk").Use(Hero);
        Seconds(3);
        Assert.That(CanAct, Is.False);
        Assert.That(Hero.IsInvulnerable());
        Assert.That(Vector2.Distance(Camera.Main!.Position, Hero.Position), Is.GreaterThan(2), "the camera has gone with them");

        if (isBrokenOff) LeaveAndComeBack();
        else Seconds(20);
        Seconds(2);
        Assert.That(CanAct);
        Assert.That(Hero.IsInvulnerable(), Is.False);
        Assert.That(Vector2.Distance(Camera.Main!.Position, Hero.Position), Is.LessThan(2));
        Assert.That(Find<KitchenWall>().isActivate, Is.False, "the kings are at home now, so the wall can be used");
    }

    [TestCase(true, ExpectedResult = true, TestName = "{m}: once both blinds are down")]
    [TestCase(false, ExpectedResult = false, TestName = "{m}: not while a way round is open")]
    public bool TheCatIsCaught(bool isCornered)
    {
        Enter("hall_of_invitations");
        var cat = Find<GuestCat>();
        var puss = cat.Object.Find("Cat")!;
        Assert.That(puss.Get<Animator>()!.Playing, Is.EqualTo("Idle"), "she sits until the hero is near");

        Seconds(1); // she runs from the hero when he comes in
        Hero.Position = cat.Position + new Vector2(puss.LocalPosition.X > 0 ? -4 : 4, -2.5f); // on her side of the row of kings, as far from her as possible
        Seconds(1);
        if (isCornered)
            foreach (var blind in Room.Object.AllBelow<ReedBlind>()) blind.Use(Hero);
        bool IsCaught() => Room.Object.AllBelow<QuestStatusHelper>().Exists(it => it is { questKey: "CatCaught", isActivate: true });
        for (int i = 0; i < 540 && !IsCaught(); i++) // follows her at the hero's own speed
        {
            Hero.Position = Hero.Position.Towards(puss.Position, 3.6f / 60);
            Steps(1);
        }
        return IsCaught();
    }

    [Test]
    public void AResumedSandglassRunsOutAndOpensTheDoors()
    {
        Enter("sandglass_room");
        Find<Sandglass>().Turn();
        Seconds(5);
        Resume("sandglass_room");
        Assert.That(Find<Sandglass>().isRunning);
        Assert.That(Room.isBlockedDoorInRoom);

        for (int i = 0; i < 2700; i += 60)
        {
            Hero.isInvulnerable = true;
            KillEnemies();
            Seconds(1);
        }
        Assert.That(Find<Sandglass>().isRunning, Is.False);
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
        Assert.That(Room.pickableItemsContainer.AllBelow<InventoryItem>().Exists(it => it.item?.data?.Id == "Mason's Hammer"));
    }

    [Test]
    public void TheStoneDoorTakesItsKeyOnceAndStaysOpen()
    {
        Play("Desert_Professor");
        StoneDoor Door() => Zone.roomCatalog.Find(it => it.conf.id == "desert/the_dig")!.allDoors.OfType<StoneDoor>().Single();
        var door = Door();
        door.saveEvent = null; // it would save a story, and there is none
        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Closed));
        Assert.That(QuestInventory.questSender, Is.EqualTo(door));

        door.OnSuccessfulQuestEvent();
        QuestInventory.questSender = null;
        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
        Assert.That(QuestInventory.questSender, Is.Null);

        string[] kept = door.savedState;
        StartAgain();
        Play("Desert_Professor");
        door = Door();
        door.savedState = kept;
        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
        Assert.That(QuestInventory.questSender, Is.Null);
    }

    [TestCase("leave"), TestCase("resume")]
    public void TheStarFallsOnce(string how)
    {
        static int Stars() => Room.enemyList.Count(it => it is Meteorite { isDead: false });
        Enter("the_crater");
        var scene = Find<MeteoritController>();
        Assert.That(scene.isActive);
        Assert.That(Stars(), Is.Zero, "the meteorite is on its way");

        Seconds(15);
        Assert.That(CanAct);
        Assert.That(Stars(), Is.EqualTo(1));

        if (how == "leave") LeaveAndComeBack();
        else Resume("the_crater");
        Assert.That(Stars(), Is.EqualTo(1));

        Hero.isInvulnerable = true;
        Seconds(15);
        Assert.That(Stars(), Is.EqualTo(1));

        Room.enemyList.Find(it => it is Meteorite)!.Die();
        Seconds(15);
        scene = Find<MeteoritController>();
        Assert.That(scene.isDry);
        Assert.That(scene.bucket.Active);
        Assert.That(CanAct);

        Resume("the_crater");
        Seconds(10);
        Assert.That(Stars(), Is.Zero);
        Assert.That(Find<MeteoritController>().bucket.Active);
    }
}
