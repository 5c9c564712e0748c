using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes in the realm of Nyarlathotep.</summary>
public sealed class RealmTests() : LandTests("nyarlathotep")
{
    protected override void Enter(string room)
    {
        base.Enter(room);
        Hero.isInvulnerable = true;
    }

    /// <summary>Waits for the next question, and answers it.</summary>
    static new void Say(int answer)
    {
        Until(() => EventDialogManager.currentDialog != null && IsTalking, "a dialog opens");
        FreshWorld.Say(answer);
    }

    static bool IsWayFree(Vector2 from, Vector2 to)
    {
        List<Vector2> way = [];
        NavMapManager.Instance!.allObstaclesMap.FindWay(Room.Position + from, Room.Position + to, way);
        return way.Count > 0 && Vector2.Distance(way[^1], Room.Position + to) < 0.5f;
    }

    /// <summary>A row of hands stands in this room like a fence. A hero who shakes one may pass.</summary>
    [Test]
    public void TheHandsRiseAndFallTogetherAndNobodyIsLockedInBehindThem()
    {
        Enter("gate_of_hands");
        Vector2 below = new(6, 4), above = new(6, 10);
        Assert.That(IsWayFree(below, above), Is.False, "the hands stand in the way");

        HandsWall.Lower().Run();
        Seconds(1);
        Assert.That(Room.Object.AllBelow<HandsWall>().TrueForAll(it => it.isNotActive));
        Assert.That(IsWayFree(below, above));

        var amongTheHands = Room.Position + new Vector2(4, 6.9f);
        Hero.Position = amongTheHands;
        HandsWall.Raise().Run();
        Seconds(1);
        Assert.That(IsWayFree(below, above), Is.False);
        Assert.That(MathF.Abs(Hero.Position.Y - amongTheHands.Y), Is.GreaterThan(0.6f), "the hands moved the hero to one side");

        var wall = Room.Object.GetBelow<HandsWall>()!;
        foreach (float side in (float[])[-1, 1])
        {
            Hero.Position = wall.Position + new Vector2(0, side);
            wall.Use(Hero);
            Say(Texts.NotYetTheBow);
        }
        wall.Use(Hero);
        Say(Texts.ShakeIt);
        Until(() => IsWayFree(below, above), "a shaken hand lets him through");
    }

    [Test]
    public void AMotherWhoIsSentAwayStaysAwayEvenIfTheHeroLeavesMeanwhile()
    {
        Enter("your_bedroom");
        var mother = Find<WrongMother>();
        mother.Leave();
        Seconds(0.5);
        LeaveAndComeBack();
        Assert.That(mother.Object.Active, Is.False);
    }

    /// <summary>Pickman's picture of the hero, which can be taken along when he was struck before it was finished.</summary>
    static QuestCloseObject Unfinished => Room.Object.AllBelow<QuestCloseObject>(inactiveToo: true).Find(it => it.Object.Name == "Unfinished")!;

    static HandsWall Fence => Room.Object.GetBelow<HandsWall>()!;

    /// <summary>The painter Pickman sits on a chair behind a row of hands. They fall when the hero has greeted him. Returns Pickman on his chair.</summary>
    Unit GreetPickman()
    {
        Enter("pickmans_studio");
        var pickman = Room.Object.GetBelow<PickmanRoomController>()!.pickmanDoll;
        Assert.That(Fence.isNotActive, Is.False);
        Assert.That(pickman.Object.Active, Is.False);

        Say(Texts.AnotherTimeMrPickman);
        Assert.That(Fence.isNotActive);
        Assert.That(pickman.Object.Active);
        Assert.That(CanAct);
        return pickman;
    }

    [Test]
    public void PickmanPaintsTheHeroOnce()
    {
        var pickman = GreetPickman();
        pickman.Get<QuestCloseObject>()!.Use(Hero);
        Say(Texts.PaintMeAsIWas);
        Say(Texts.ItIsAVeryGoodCollar);
        Assert.That(pickman.Get<QuestCloseObject>()!.isOpen);

        pickman.SetDamage(new(DamageType.Physical, 1), default);
        Seconds(1);
        Assert.That(Unfinished.Object.Active, Is.False, "there is no second picture");
    }

    [Test]
    public void PickmanFightsWhenHeIsStruckAndLeavesAnUnfinishedPicture()
    {
        var pickman = GreetPickman();
        Hero.Position = Room.Position + new Vector2(14, 11.2f); // behind the hands
        pickman.SetDamage(new(DamageType.Physical, 1), default);
        Seconds(1);
        Assert.That(Room.isLiveMonsters);
        Assert.That(Fence.isNotActive, Is.False, "the hands have risen");
        Assert.That(Hero.Position.Y, Is.LessThan(Fence.Position.Y), "the hero was moved to Pickman's side of them");

        Room.KillAllEnemies();
        HandsWall.Lower().Run();
        Seconds(1);
        Unfinished.Use(Hero);
        Say(Texts.TakeItAlongUnfinished);
    }

    /// <summary>The fastest shots cross the gate within one step.</summary>
    [TestCase(8)]
    [TestCase(40)]
    public void AShotThatGoesInAtTheLeftGateComesOutAtTheRight(float speed)
    {
        Enter("great_gates");
        Room.KillAllEnemies();
        var shot = Bullet.Launch(Bullets.OfHero[0], Room.Position + new Vector2(7, 4), 90);
        shot.Initialize(speed, 7, [new(DamageType.Physical, 1)]);
        Until(() => !shot.Object.Active || shot.Position.Y > Room.Position.Y + 8, "the shot flies on", seconds: 2);
        Assert.That((shot.Position - Room.Position).X, Is.EqualTo(19).Within(0.1f));
    }

    [Test]
    public void ADoorThatARiddleOpensDuringAFightCanBeUsedAfterIt()
    {
        Enter("hall_of_your_portraits");
        Room.KillAllEnemies();
        var door = (StoneDoor)Room.allDoors.First(it => it is StoneDoor);
        UnitEnemy[] enemies = [.. Enumerable.Range(0, 2).Select(_ => Room.AddEnemy(NewCultistMelee.Template, Room.middle))];
        Seconds(1);
        door.OnSuccessfulQuestEvent();
        foreach (var it in enemies)
        {
            Seconds(1);
            it.Die();
        }
        Seconds(1.5);
        Assert.That(door.isActivate, Is.EqualTo(door.state == DoorState.Open), $"it is {door.state}");

        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
    }

    /// <summary>The hero turns five portraits to the wall. The last one here is the right one.</summary>
    [Test]
    public void OnlyOneOfFivePortraitsOpensThePaintedDoor()
    {
        Enter("hall_of_your_portraits");
        var door = (StoneDoor)Room.allDoors.First(it => it is StoneDoor);
        for (int life = 1; life <= 5; life++)
        {
            Assert.That(door.firstOpened, Is.False);
            Find<QuestCloseObject>("OtherYou" + (life == 1 ? "" : life)).Use(Hero);
            Say(Texts.TurnItToTheWall);
            Seconds(2.5);
            Assert.That(Room.isLiveMonsters, Is.False, "a wrong portrait starts a fight, which does not go on");
        }
        Assert.That(door.firstOpened);
    }
}
