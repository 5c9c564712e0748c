using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>Doors stay shut while an enemy lives who has to be killed, in whatever order enemies come, die and leave.</summary>
public sealed class DoorOrderTests : FreshWorld
{
    const int Slowest = 200; // frames until the last enemy has come out of an egg or a body, and the sign on the door has faded

    /// <summary>Enemies that leave others behind, lie hidden, or come and go in another unusual way.</summary>
    static readonly Template[] Comers =
    [
        EnemyLegacyTests.Headstrong, EnemyLegacyTests.Splitter, ZombieBossOctopus.Template,
        RatGenerator.Template, Parasite.Template, NewSlime.Template, Skeleton.Template, SlimeTurret.Template,
        ZombieGenerator.Template, CultistTurret.Template, Worm.Template, TwistedMount.Template, ThiefEnemy.Template, WitchEnemy.Template, Meteorite.Template,
    ];

    static readonly Template[] Dangers = [Hazards.ParasiteEggsTrap, Hazards.BeeEggsTrap, Hazards.ExplosiveBarrel];

    /// <summary>Moves the hero into a room of the catacombs that has a door in this wall, and returns the door.</summary>
    static Door GoToDoor(DoorOrientation side)
    {
        ZoneGenerator.useSeed = 3;
        Play("Catacombs_Detective");
        var door = Zone.roomCatalog.SelectMany(it => it.allDoors).First(it => it.props.orientation == side && it.connectedDoor != null && !it.IsSecret());
        if (door.props.room != Room) Zone.JumpToRoom(door.props.room);
        return door;
    }

    /// <summary>A story keeps the doors shut, and no enemy.</summary>
    [Test]
    public void DoorsThatAStoryShutsOpenWhenItUnlocksThem()
    {
        ZoneGenerator.useSeed = 3;
        Play("Catacombs_Detective");
        var story = new Template("Test/Story", it => it.Add<QuestLockDoor>()).Instantiate<QuestLockDoor>(Room.center, parent: Room.roomPropsContainer);
        var door = Room.allDoors.Find(it => it.CanBeOpened())!;
        door.Use(Hero);
        Hero.Position = 2 * door.position - door.GetPlayerPosition(); // on his way out
        story.Lock();
        Assert.That(IsShut());
        Assert.That(IsLightViolet());
        Assert.That(Room.IsPointWithinRoom(Hero.Position), "he was put back into the room");

        story.Unlock();
        Steps(Slowest);
        Assert.That(IsShut(), Is.False);
        Assert.That(IsLightViolet(), Is.False);

        static bool IsShut() => Room.allDoors.Exists(it => it.state == DoorState.MagicallyClosed);

        bool IsLightViolet()
        {
            var light = door.Object.AllBelow<SpriteRenderer>().Find(it => it.Object.Name == "Spill")!.Colour;
            return light.B > light.R;
        }
    }

    /// <summary>A hero who has just come in stands close to the door, and must not be hurt.</summary>
    [Test]
    public void AShutDoorHurtsOnlyAHeroWhoLeansOnIt([Values(DoorOrientation.Top, DoorOrientation.Bottom, DoorOrientation.Left, DoorOrientation.Right)] DoorOrientation side)
    {
        var door = GoToDoor(side);
        for (int i = 0; i < 180; i++) // until the hero has come in
        {
            RemoveEnemies();
            Steps(1);
        }
        door.SpellLock();
        var entry = door.GetPlayerPosition();
        var atTheDoor = door.position + 0.3f * (entry - door.position).Normalized();
        Assert.That(HarmAt(entry), Is.LessThanOrEqualTo(0));
        Assert.That(HarmAt(atTheDoor), Is.Positive);

        // how much of his health and mind three seconds at this place take
        static float HarmAt(Vector2 place)
        {
            var stats = Hero.playerStatsManager;
            float before = stats.health.Value + stats.mind.Value;
            for (int i = 0; i < 180; i++)
            {
                Hero.Position = place;
                RemoveEnemies(); // so that only the door can hurt him
                Steps(1);
            }
            return before - stats.health.Value - stats.mind.Value;
        }
    }

    /// <summary>The gun throws the hero back, and a shut door takes some of his mind when he touches it.</summary>
    [Test]
    public void TheRecoilOfAGunDoesNotThrowTheHeroAgainstTheDoorBehindHim([Values(DoorOrientation.Top, DoorOrientation.Left)] DoorOrientation side)
    {
        var door = GoToDoor(side);
        Give("Elephant Gun");
        RemoveEnemies();
        Seconds(2);
        door.SpellLock();
        Hero.Position = door.GetPlayerPosition();
        float before = Hero.playerStatsManager.mind.Value;
        for (int i = 0; i < 180; i++)
        {
            RemoveEnemies();
            Steps(1, Hands.Holding(Camera.Main!.ToPixel(Hero.Position + new Vector2(4, -1.5f)), Key.MouseLeft));
        }
        Assert.That(Hero.playerStatsManager.mind.Value, Is.EqualTo(before));
    }

    /// <summary>A door that is marked with "once" in the room's file stays shut behind the hero, also after the fight.</summary>
    [Test]
    public void ADoorThatLetsInOnceIsNoWayOut()
    {
        ZoneGenerator.useSeed = 3;
        Play("Catacombs_Detective");
        var way = Room.allDoors.Find(it => it.CanBeOpened() && it.connectedDoor is { props.room.conf.IsEnemies: true })!;
        var entry = way.connectedDoor!;
        entry.props = entry.props with
        {
            area = RoomFile.Read("test/once", $$"""{ "name": "Once", "style": "Catacombs", "floor": "16x12", "doors": ["{{entry.props.orientation}} once"] }""").doorAreas[0],
        };
        way.Use(Hero);
        Room.ExitDoor(way);
        Steps(Slowest);
        Assert.That(Room, Is.EqualTo(entry.props.room));
        Assert.That(entry.state, Is.EqualTo(DoorState.MagicallyClosed));

        while (Room.isLiveMonsters) // some leave other enemies when they die
        {
            KillEnemies();
            Steps(Slowest);
        }
        entry.Use(Hero);
        Assert.That(Room.isSafe);
        Assert.That(entry.state, Is.EqualTo(DoorState.Decorative));
    }

    [Test]
    public void DoorsAreShutForAsLongAsSomebodyHasToBeKilled([Range(0, 9)] int seed)
    {
        ZoneGenerator.useSeed = seed;
        Play("Catacombs_Detective");
        Hero.isInvulnerable = true;
        Random dice = new(seed);
        for (int i = 1; i <= 60; i++)
        {
            told.Add(Happen(dice));
            Steps(dice.Next(60)); // a fade may be running
            if (i % 3 > 0) continue; // the doors are looked at after every third event
            for (int wait = 0; wait < 600 && Hero.isDead; wait++) Steps(1);
            Steps(Slowest);
            var alive = Room.enemiesContainer.AllBelow<UnitEnemy>().Concat(Hero.Object.AllBelow<Parasite>().Where(it => it.room == Room))
                .Where(it => Room.IsEnemy(it.monsterRole) && !it.isDead).ToArray();
            string story = $"{Room.roomName}: {string.Join(", ", told)}";
            Assert.That(Room.enemyList.Where(it => !it.isDead), Is.EquivalentTo(alive), story);
            var doors = Room.allDoors.Where(it => it.state is DoorState.Open or DoorState.Closed or DoorState.MagicallyClosed);
            Assert.That(doors.Select(it => it.state == DoorState.MagicallyClosed), Has.All.EqualTo(alive.Length > 0 || Room.isBlockedDoorInRoom), story);
        }
    }

    /// <summary>Lets something happen that chance chooses, and returns what it was.</summary>
    static string Happen(Random dice)
    {
        T? Any<T>(IReadOnlyList<T> some) => some.Count == 0 ? default : some[dice.Next(some.Count)];
        var enemies = Room.enemyList.ToArray();
        switch (dice.Next(10))
        {
            case 0:
                foreach (var it in enemies) it.Die();
                return "all fall";
            case 1 or 2:
                Any(enemies)?.Die();
                return "one falls";
            case 3:
                foreach (var it in enemies) it.SetEffect(Effect("Fire 30*3"), it.Position);
                return "all burn";
            case 4:
                return $"{Room.AddEnemy(Any(Comers)!, Room.center).Object.Name} comes";
            case 5:
                var danger = Any(Dangers)!.Instantiate<Unit>(Hero.Position + new Vector2(1, 0), parent: Room.enemiesContainer);
                danger.SetDamage(new(DamageType.Physical, dice.Next(2) * 100), Hero.Position);
                return $"{danger.Object.Name} lies there";
            case 6:
                foreach (var it in Room.allDoors) if (!it.isActivate) it.Use(Hero);
                if (Any(Room.allDoors.FindAll(it => it.connectedDoor != null && it.state == DoorState.Open)) is { } way) Room.ExitDoor(way);
                return "he goes on";
            case 7:
                if (SafeRoomEscape.HasWayOut) Hero.GetEffectManager().SetEffect(new SafeRoomEscape());
                return "he escapes";
            case 8:
                Give("Ankh");
                Hero.isInvulnerable = false;
                Hero.DebugDie(DamageType.Fire);
                Steps(2);
                Hero.isInvulnerable = true;
                return "he dies, and a charm brings him back";
            default:
                if (Any(Zone.roomCatalog.FindAll(it => it.IsAvailForMapJump)) is { } known) Zone.JumpToRoom(known);
                return "he looks at his map";
        }
    }
}
