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
        const string Wall = "desert/bricked_up_guest", Hammer = "desert/sandglass_room"; // the rooms in which they are
        int plans = 0;
        for (int seed = 0; seed < 300; seed++)
            try
            {
                var plan = ZonePlanner.Plan(zone, seed);
                plans++;
                Assert.That(plan.rooms.Exists(it => it.config.id == Wall));
                Assert.That(ZonePlanTests.Reachable(plan, closed: Wall).Any(it => it.config.id == Hammer), $"seed {seed}");
            }
            catch (ZonePlanException)
            {
                // no plan for this seed: the game tries the next one
            }
        Assert.That(plans, Is.GreaterThan(250));
    }

    /// <summary>Dot Malloy, one of the heroes, is walled up in the desert. The hero breaks the wall, and she joins him when she is thanked.</summary>
    [Test]
    public void DotMalloyJoinsWhenSheIsThankedAtOnce()
    {
        BreakHerWall();
        Seconds(3); // she speaks to him by herself
        AssertThatSheJoinsOnce();
    }

    [Test]
    public void DotMalloyJoinsAHeroWhoHasLeftWhileSheShookOffTheDust()
    {
        BreakHerWall();
        LeaveAndComeBack();
        Find<Burglar>().Use(Hero);
        AssertThatSheJoinsOnce();
    }

    [Test]
    public void DotMalloyJoinsWhenTheGameHasEndedBeforeSheWasThanked()
    {
        BreakHerWall();
        Resume("bricked_up_guest");
        Find<Burglar>().Use(Hero);
        AssertThatSheJoinsOnce();
    }

    void BreakHerWall()
    {
        Enter("bricked_up_guest");
        Assert.That(Burglar.IsFree, Is.False);

        Find<Immured>().OnSuccessfulQuestEvent();
        Steps(10);
    }

    void AssertThatSheJoinsOnce()
    {
        SayTheFirst();
        for (int i = 0; i < 240; i++) Steps(1, i % 30 == 0 ? Hands.Holding(default, Key.Enter) : default); // closes the window that says who has joined
        Assert.That(Burglar.IsFree);
        Assert.That(Find<Burglar>().Object.Active, Is.False);

        LeaveAndComeBack();
        Assert.That(Find<Burglar>().Object.Active, Is.False);

        Resume("bricked_up_guest");
        Assert.That(Find<Immured>().isOpen, "the hole is still there");
        Assert.That(Find<Burglar>().Object.Active, Is.False);
    }

    [Test]
    public void AHeroWhoLeavesBeforeTheProcessionComesIsFree()
    {
        Enter("avenue_of_kings");
        Room.KillAllEnemies();
        Seconds(1);
        Find<RoomObjectTrigger>("KingsWalk").Use(Hero);
        Seconds(0.5);
        Room.Object.Active = false; // the hero leaves
        Steps(200);
        Assert.That(CanAct);
    }

    /// <summary>The walk of the kings to the wall of their kitchen is a scene.</summary>
    [TestCase(false, TestName = "{m}: after their walk")]
    [TestCase(true, TestName = "{m}: when the hero leaves while they walk")]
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
        Assert.That(Vector2.Distance(Camera.Main!.Position, Hero.Position), Is.LessThan(2), "the camera is back");
        Assert.That(Find<KitchenWall>().isActivate, Is.False, "the kings are at home now, so the wall can be used");
    }

    /// <summary>She runs round a row of stone kings. Two blinds shut the ways round it.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void TheCatIsCaughtOnlyOnceBothBlindsAreDown(bool areBlindsDown)
    {
        Enter("hall_of_invitations");
        var cat = Find<GuestCat>();
        var puss = cat.Object.Find("Cat")!;
        Assert.That(puss.Get<Animator>()!.Playing, Is.EqualTo("Idle"), "she sits until the hero is near");

        Seconds(1); // she runs from the hero when he comes in
        Hero.Position = cat.Position + new Vector2(puss.LocalPosition.X > 0 ? -4 : 4, -2.5f); // on her side of the row, as far from her as possible
        Seconds(1);
        if (areBlindsDown)
            foreach (var blind in Room.Object.AllBelow<ReedBlind>()) blind.Use(Hero);

        const float HerosPace = 3.6f / 60; // tiles in a frame
        for (int i = 0; i < 540 && !IsCaught(); i++)
        {
            Hero.Position = Hero.Position.Towards(puss.Position, HerosPace);
            Steps(1);
        }
        Assert.That(IsCaught(), Is.EqualTo(areBlindsDown));

        static bool IsCaught() => Room.Object.AllBelow<QuestStatusHelper>().Exists(it => it is { questKey: "CatCaught", isActivate: true });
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

        for (int second = 0; second < 45; second++)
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
        Assert.That(QuestInventory.questSender, Is.EqualTo(door), "it asks for its key");

        door.OnSuccessfulQuestEvent();
        QuestInventory.questSender = null;
        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
        Assert.That(QuestInventory.questSender, Is.Null, "it does not ask again");

        string[] kept = door.savedState;
        StartAgain();
        Play("Desert_Professor");
        door = Door();
        door.savedState = kept;
        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
        Assert.That(QuestInventory.questSender, Is.Null);
    }

    /// <summary>A star falls beside a pool, and fights. When it is beaten, the pool runs out, and a bucket is left.</summary>
    [TestCase(false, TestName = "{m}: when the hero leaves and comes back")]
    [TestCase(true, TestName = "{m}: when the game is left and continued")]
    public void TheStarFallsOnce(bool isGameLeft)
    {
        Enter("the_crater");
        Assert.That(Find<MeteoritController>().isActive);
        Assert.That(Stars(), Is.Zero, "it is on its way");

        Seconds(15);
        Assert.That(CanAct);
        Assert.That(Stars(), Is.EqualTo(1));

        if (isGameLeft) Resume("the_crater");
        else LeaveAndComeBack();
        Assert.That(Stars(), Is.EqualTo(1));

        Hero.isInvulnerable = true;
        Seconds(15);
        Assert.That(Stars(), Is.EqualTo(1), "no second one falls");

        Room.enemyList.Find(it => it is Meteorite)!.Die();
        Seconds(15);
        var scene = Find<MeteoritController>();
        Assert.That(scene.isDry);
        Assert.That(scene.bucket.Active);
        Assert.That(CanAct);

        Resume("the_crater");
        Seconds(10);
        Assert.That(Stars(), Is.Zero);
        Assert.That(Find<MeteoritController>().bucket.Active);

        static int Stars() => Room.enemyList.Count(it => it is Meteorite { isDead: false });
    }
}
