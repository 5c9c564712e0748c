using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Scenes of the Realm.</summary>
public sealed class RealmTests() : LandTests("nyarlathotep")
{
    protected override void Enter(string room)
    {
        base.Enter(room);
        Hero.isInvulnerable = true;
    }

    static new void Say(int answer)
    {
        Until(() => EventDialogManager.currentDialog != null && IsTalking, "somebody asks");
        FreshWorld.Say(answer);
    }

    static bool IsWayFree(Vector2 from, Vector2 to)
    {
        List<Vector2> way = [];
        NavMapManager.Instance!.allObstaclesMap.FindWay(Room.Position + from, Room.Position + to, way);
        return way.Count > 0 && Vector2.Distance(way[^1], Room.Position + to) < 0.5f;
    }

    [Test]
    public void TheHandsRiseAndFallTogetherAndNobodyIsLockedInBehindThem()
    {
        Enter("gate_of_hands");
        Vector2 below = new(6, 4), above = new(6, 10);
        Assert.That(IsWayFree(below, above), Is.False, "they stand in the way");
        HandsWall.Lower().Run();
        Steps(60);
        Assert.That((Room.Object.AllBelow<HandsWall>().TrueForAll(it => it.isNotActive), IsWayFree(below, above)), Is.EqualTo((true, true)));

        Hero.Position = Room.Position + new Vector2(4, 6.9f); // where the hands will rise
        HandsWall.Raise().Run();
        Steps(60);
        Assert.That((IsWayFree(below, above), MathF.Abs(Hero.Position.Y - Room.Position.Y - 6.9f) > 0.6f), Is.EqualTo((false, true)), "he was handed over");
        var wall = Room.Object.GetBelow<HandsWall>()!;
        foreach (float side in (float[])[-1, 1])
        {
            Hero.Position = wall.Position + new Vector2(0, side);
            wall.Use(Hero);
            Say(18164);
        }
        wall.Use(Hero);
        Say(18162);
        Until(() => IsWayFree(below, above), "a shaken hand lets him through");
    }

    [TestCase(true)]
    [TestCase(false)]
    public void PickmanSitsTalksAndRisesAsHeIsTreated(bool isStruck)
    {
        Enter("pickmans_studio");
        var pickman = Room.Object.GetBelow<PickmanRoomController>()!;
        var hands = Room.Object.GetBelow<HandsWall>()!;
        Assert.That((hands.isNotActive, pickman.pickmanDoll.Object.Active), Is.EqualTo((false, false)));
        Say(18504); // another time
        Assert.That((hands.isNotActive, pickman.pickmanDoll.Object.Active, GamePlayStateManager.Inst!.getInputState), Is.EqualTo((true, true, InputCharacterState.Enable)));
        if (!isStruck)
        {
            pickman.pickmanDoll.Get<QuestCloseObject>()!.Use(Hero);
            Say(18502);
            Say(18509);
            Assert.That(pickman.pickmanDoll.Get<QuestCloseObject>()!.isOpen);
            return;
        }
        Hero.Position = Room.Position + new Vector2(14, 11.2f); // behind the hands
        pickman.pickmanDoll.SetDamage(new(DamageType.Physical, 1), default);
        Steps(60);
        Assert.That((Room.isLiveMonsters, hands.isNotActive, Hero.Position.Y < hands.Position.Y), Is.EqualTo((true, false, true)),
            "he is up, they are up, and the hero stands before them");
        Room.KillAllEnemies();
        HandsWall.Lower().Run();
        Steps(60);
        Room.Object.AllBelow<QuestCloseObject>().Find(it => it.Object.Name == "Unfinished")!.Use(Hero);
        Say(18514);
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
        Until(() => !shot.Object.Active || shot.Position.Y > Room.Position.Y + 8, "it flies on", seconds: 2);
        Assert.That((shot.Position - Room.Position).X, Is.EqualTo(19).Within(0.1f));
    }

    /// <summary>The riddle is solved during a fight, which shuts the door again. After the fight the door has to open.</summary>
    [Test]
    public void ADoorThatWasWonInAFightIsADoorAfterIt()
    {
        Enter("hall_of_your_portraits");
        Room.KillAllEnemies();
        var door = (StoneDoor)Room.allDoors.First(it => it is StoneDoor);
        UnitEnemy[] enemies = [.. Enumerable.Range(0, 2).Select(_ => Room.AddEnemy(NewCultistMelee.Template, Room.middle))];
        Steps(60);
        door.OnSuccessfulQuestEvent();
        foreach (var it in enemies)
        {
            Steps(60);
            it.Die();
        }
        Steps(90);
        Assert.That(door.isActivate, Is.EqualTo(door.state == DoorState.Open), $"it is {door.state}");
        door.Use(Hero);
        Assert.That(door.state, Is.EqualTo(DoorState.Open));
    }

    /// <summary>The right one of the five looks at his hands.</summary>
    [Test]
    public void OnlyOneOfFivePortraitsOpensThePaintedDoor()
    {
        Enter("hall_of_your_portraits");
        var door = (StoneDoor)Room.allDoors.First(it => it is StoneDoor);
        for (int life = 1; life <= 5; life++)
        {
            Assert.That(door.firstOpened, Is.False);
            Room.Object.AllBelow<QuestCloseObject>().Find(it => it.Object.Name == "OtherYou" + (life == 1 ? "" : life))!.Use(Hero);
            Say(18106);
            Steps(150);
            Assert.That(Room.isLiveMonsters, Is.False, "no door shuts for whoever steps down");
        }
        Assert.That(door.firstOpened);
    }
}
