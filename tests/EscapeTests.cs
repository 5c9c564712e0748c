using LanternsBelow;
using static HeroTests;

/// <summary>Rolls, leaps and teleports: how far they lead, and that they end on free floor.</summary>
public sealed class EscapeTests : FreshWorld
{
    [TestCase(HeroType.Detective, 3.4f)]
    [TestCase(HeroType.Thief, 3.8f)]
    [TestCase(HeroType.Ghoul, 3)]
    [TestCase(HeroType.Witch, 5)]
    public void AnEscapeLeadsSoFarAndTheHeroIsNotHurtMeanwhile(HeroType hero, float distance)
    {
        PlayAs(hero);
        Hero.Position -= new Vector2(3, 0);
        Steps(2, Holding());
        var start = Hero.Position;
        float energy = Energy;
        Steps(4, Holding(Key.Space));
        Assert.That(Energy, Is.LessThan(energy));

        Hero.SetDamage(new(DamageType.Physical, 5), default);
        Steps(50, Holding());
        Assert.That(Hero.Position.X - start.X, Is.EqualTo(distance).Within(0.1f));
        Assert.That(Health, Is.EqualTo(Hero.playerStatsManager.healthLimit.Value).Within(0.1f));
        Assert.That(Hero.currentState, Is.EqualTo(Hero.idleState));
        Assert.That(Hero.isInvulnerable, Is.False);
        Assert.That(Hero.circleCollider.Enabled);
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(Scene.All<WitchTeleportTrackTile>().Where(it => it.Object.IsActiveInScene), Is.Empty);
    }

    [Test]
    public void AWallEndsARoll()
    {
        PlayAs(HeroType.Detective);
        var room = Room;
        for (int i = 0; i < 8; i++)
        {
            Hero.playerStatsManager.PushMainValuesToLimits();
            Steps(3, Holding(Key.D, Key.Space));
            Steps(40, Holding(Key.D));
            Assert.That(room.IsPointWithinRoom(Hero.Position));
        }
    }

    [TestCase(HeroType.Detective, -1, 1, ExpectedResult = true, TestName = "{m}: a hero rolls along it")]
    [TestCase(HeroType.Witch, -0.2f, 1, ExpectedResult = true, TestName = "{m}: the Witch vanishes along it")]
    [TestCase(HeroType.Detective, -1, 0, ExpectedResult = false, TestName = "{m}: nobody rolls through it")]
    public bool AtAWall(HeroType hero, float x, float y)
    {
        TestZones.room = "test/effects";
        ZoneManager.isRoomTestScene = true;
        PlayAs(hero);
        Steps(200, Holding(Key.A)); // to the left wall
        var start = Hero.Position;
        var pointer = Camera.Main!.ToPixel(start + UnitParts.Chest + 2 * new Vector2(x, y));
        Steps(3, Hands.Holding(pointer, y > 0 ? [Key.A, Key.W, Key.Space] : [Key.A, Key.Space]));
        Seconds(1, Hands.Holding(pointer));
        Assert.That(Hero.Position.X, Is.EqualTo(start.X).Within(0.5f));
        return Hero.Position.Y > start.Y + 2;
    }

    [TestCase("mansion/dining_room"), TestCase("catacombs/hall_of_drawers"), TestCase("waitingroom/glass_cupboard"), TestCase("lowerlight/lower_light")]
    public void EveryRollAndTeleportEndsOnFreeFloor(string place)
    {
        PlayRoom(place);
        var room = Room;
        var floor = NavMapManager.Instance!;
        float feet = Hero.circleCollider.Radius;
        Collider[] met = new Collider[32];
        Hero.Position = new(-500, -500);
        for (int i = 0; i < 1000; i++)
        {
            var from = floor.allObstaclesMap.Pull(room.GetRandomPoint());
            var way = AngleHelper.DegreeToVector(i % 2 == 0 ? Rng.Int(0, 8) * 45 : Rng.Real(0, 360));
            var end = new TeleportCalculator(room, from, way, 5, feet, i % 3 == 0 ? TeleportMode.Teleport : TeleportMode.Flip).CalculateFinishPoint(out _);
            int count = Physics.OverlapCircle(end, feet - 0.05f, Layers.Border | Layers.Item | Layers.Wall | Layers.Gap, met);
            Assert.That(met[..count].Where(it => !it.IsTrigger).Select(it => it.Object.Name), Is.Empty, $"from {from - room.Position} along {way}");
            Assert.That(Vector2.Distance(floor.roomBoundsOnly.Pull(end), end), Is.LessThan(0.1f));
        }
    }

    [TestCase(HeroType.Detective, "Bench", true)]
    [TestCase(HeroType.Detective, "Desk", false)]
    [TestCase(HeroType.Witch, "Desk", true)]
    [TestCase(HeroType.Detective, "OpenGrave", true)]
    public void AHeroRollsOverLowThingsAndNothingStopsTheWitch(HeroType hero, string furniture, bool isBeyond)
    {
        PlayAs(hero);
        Assets.Load<Template>("Props/" + furniture)!.Instantiate(Hero.Position + new Vector2(0, -1.2f), parent: Room.Object);
        var under = Hands.Holding(Camera.Main!.ToPixel(Hero.Position + new Vector2(0, -3)), Key.S, Key.Space);
        float from = Hero.Position.Y;
        Steps(2, under);
        Seconds(1);
        Assert.That(from - Hero.Position.Y, isBeyond ? Is.GreaterThan(1.5f) : Is.LessThan(1.2f));
    }

    [Test]
    public void AHeroSurroundedInACornerCanPushHisWayOut()
    {
        PlayAs(HeroType.Detective);
        UnitPlayer.debugInvulnerability = true;
        var room = Room;
        Hero.Position = room.Position + new Vector2(0.5f, 0.5f);
        for (int i = 0; i < 6; i++) room.AddEnemy(NewCultistMelee.Template, Hero.Position + new Vector2(0.6f + i % 3 * 0.5f, i / 3 * 0.6f));
        Seconds(2);
        float x = Hero.Position.X;
        Seconds(2, Holding(Key.D));
        Assert.That(Hero.Position.X - x, Is.GreaterThan(2));
    }

    [Test]
    public void AWitchWhoseTeleportIsCutShortIsSeen()
    {
        PlayAs(HeroType.Witch);
        Steps(2, Holding(Key.Space));
        Assert.That(Hero.currentState, Is.TypeOf<WitchTeleportSpell>());
        Hero.SetIdleState(); // as a scene does
        Seconds(1);
        Assert.That(Hero.mainSprite.Enabled);
    }
}
