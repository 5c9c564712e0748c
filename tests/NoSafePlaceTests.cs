using LanternsBelow;

/// <summary>An enemy that fights hurts the hero wherever he stands.</summary>
public sealed class NoSafePlaceTests : FreshWorld
{
    [Test]
    public void AHeroBehindASlabOfStoneIsShot()
    {
        MeetEnemy("Enemies/NewCultistRifle", new(6, 0));
        CatacombsProps.SlabCovered.Instantiate(Hero.Position + new Vector2(0.44f, 0.41f), parent: Room.roomPropsContainer);
        ZoneManager.instance!.AdjustNavMaps();
        float before = Health;
        Seconds(20);
        Assert.That(Health, Is.LessThan(before));
    }

    /// <summary>The enemy was frozen when the hero died, and thaws after the hero's revival.</summary>
    [TestCase("MiGo")]
    [TestCase("Worm")]
    public void AnEnemyFightsOnWhenTheHeroHasBeenRevived(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(6, 0)).EndGame();
        AssertHeIsHurt();
    }

    [Test]
    public void AnEnemyFightsOnAfterAFlinchBesideTheHero()
    {
        var castro = MeetEnemy("Enemies/Castro", new(0.9f, 0));
        castro.ChangeState(castro.hit);
        AssertHeIsHurt();
    }

    /// <summary>It runs after the hero only if he is out of its reach.</summary>
    [Test]
    public void AnIdleSalamanderBitesAHeroWithinItsReach()
    {
        MeetEnemy("Enemies/Salamandra", new(0.9f, 0));
        AssertHeIsHurt();
    }

    /// <summary>The colossus strikes less far upwards, so it has to come nearer.</summary>
    [Test]
    public void TheColossusAlsoHurtsAHeroAboveIt()
    {
        MeetEnemy("Enemies/ConstructBig", new(0, -1.2f));
        AssertHeIsHurt();
    }

    [Test]
    public void AnEnemyWithoutRoomOnItsSideShootsFromTheOther()
    {
        TestZones.room = "test/arena";
        var enemy = MeetEnemy("Enemies/MigoBoss", new(6, 0));
        enemy.Position = Room.Position + new Vector2(1.5f, 6.5f);
        Hero.Position = Room.Position + new Vector2(enemy.rangedParameters.minShootRange + 0.15f, 6.5f);
        AssertHeIsHurt();
    }

    static void AssertHeIsHurt()
    {
        bool isHurt = false;
        Hero.playerStatsManager.OnGetDamage += () => isHurt = true;
        Until(() => isHurt, "he is hurt", seconds: 15);
    }

    /// <summary>Counts how often the hero is hurt in so many seconds. He cannot die of it.</summary>
    static int CountHurts(int seconds, int enough)
    {
        int hurts = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurts++;
        for (int i = 0; i < 60 * seconds && hurts < enough; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
        }
        return hurts;
    }

    [TestCase("ConstructFast", 1.3f), TestCase("ZoogFighter", 1.3f), TestCase("Spider", 1.3f), TestCase("Ghast", 1.5f)]
    public void ALeapingEnemyHurtsAHeroWhoStandsBesideIt(string kind, float distance)
    {
        MeetEnemy("Enemies/" + kind, new(distance, 0.1f));
        Assert.That(CountHurts(seconds: 20, enough: 4), Is.GreaterThan(3));
    }

    /// <summary>A hero who stands still among six enemies is hurt more often than by one, also in a corner.</summary>
    [TestCase("NewCultistMelee"), TestCase("Rat"), TestCase("NewMiniSlime"), TestCase("FadedServant"), TestCase("Salamandra")]
    public void ACrowdIsWorseThanOne(string kind)
    {
        int one = Besiege(1, isCorner: false);
        int two = Besiege(2, isCorner: false);
        int six = Besiege(6, isCorner: false);
        int cornered = Besiege(6, isCorner: true);
        Assert.Multiple(() =>
        {
            Assert.That(two, Is.GreaterThan(one));
            Assert.That(six, Is.GreaterThan(3 * one));
            Assert.That(cornered, Is.GreaterThan(3 * one));
        });

        int Besiege(int count, bool isCorner)
        {
            StartAgain();
            TestZones.room = "test/arena";
            PlayAlone();
            var place = Hero.Position = isCorner ? Room.Position + new Vector2(0.6f) : Room.center;
            for (int i = 0; i < count; i++)
                Room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, AngleHelper.GetPos(place, isCorner ? 15 + 10 * i : 60 * i, 4)).alwaysSeePlayer = true;
            return CountHurts(seconds: 30, enough: int.MaxValue);
        }
    }

    /// <summary>An enemy outside of the picture comes into it before it attacks.</summary>
    [TestCase("NewCultistRifle"), TestCase("NewCultistGunner"), TestCase("MiGo"), TestCase("NewCultistMage"), TestCase("Alchemist"), TestCase("WitchEnemy"), TestCase("Wyvern")]
    public void AnEnemyThatAttacksFromAfarIsInThePicture(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(9.5f, 0));
        enemy.alwaysSeePlayer = true;
        UnitState? last = null; // what it did in the frame before
        int strikes = 0;
        for (int i = 0; i < 1200; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
            // shots and spells: their states wait for the event of the clip that strikes, and then for its end
            if (enemy.currentState != last && enemy.currentState is CultistRangedAttack or EnemyState { WaitsFor: [{ Events: [.., "AttackTrigger" or "CastTrigger", _] }, ..] })
            {
                strikes++;
                Assert.That(Camera.Main!.View.Contains(enemy.Position));
            }
            last = enemy.currentState;
        }
        Assert.That(strikes, Is.GreaterThan(1));
    }

    /// <param name="heroX">with heroY, where the hero stands in the room</param>
    /// <param name="x">with y, where the enemy begins</param>
    [TestCase("nyarlathotep/row_t", "ProfessorEnemy", 10.8f, 3.6f, 1.5f, 2.8f)]
    [TestCase("nyarlathotep/row_t", "DetectiveEnemy", 10.8f, 3.6f, 1.5f, 2.8f)]
    [TestCase("icecity/skylight", "FlyingPolyp", 16.3f, 1.7f, 6.5f, 2.7f)]
    [TestCase("icecity/door_that_likes_sweets", "ElderThing", 3.5f, 1, 6.5f, 7.7f)]
    [TestCase("graveyard/woodcutters_shed", "NewCultistFlamethrower", 6.3f, 6.7f, 0.6f, 2.8f)]
    [TestCase("graveyard/woodcutters_shed", "NewCultistShotgun", 6.3f, 6.7f, 0.6f, 2.8f)]
    public void AShootingEnemyAlsoHurtsAHeroInACorner(string room, string kind, float heroX, float heroY, float x, float y)
    {
        PlayAlone(room);
        Hero.Position = Room.Position + new Vector2(heroX, heroY);
        Room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, Room.Position + new Vector2(x, y));
        Assert.That(CountHurts(seconds: 30, enough: 3), Is.GreaterThan(2));
    }

    /// <summary>The hero and the enemy stand anywhere in rooms full of things. Kinds that only help others, or never move, are left out.</summary>
    [TestCase("graveyard/maggot_lane"), TestCase("catacombs/waiting_corridor"), TestCase("tillinghast/tennis_gallery"), TestCase("innsmouth/net_lofts"),
        TestCase("jungle/monkey_stair"), TestCase("icecity/skylight")]
    public void EveryKindHurtsAHeroWhoStandsStill(string place)
    {
        PlayAlone(place);
        var map = NavMapManager.Instance!.allObstaclesMap;
        var hero = Hero;
        Random dice = new(7);
        int hurts = 0;
        hero.playerStatsManager.OnGetDamage += () => hurts++;
        List<string> harmless = [];
        foreach (var kind in Roster())
        {
            RemoveEnemies();
            Vector2 here = Anywhere(), there = Anywhere();
            hero.Position = here;
            for (int i = 0; i < 60; i++, hero.playerStatsManager.ChangeHealthValue(100)) Steps(1); // shots may still be in the air
            hurts = 0;
            hero.playerStatsManager.ChangeMindValue(100);
            float mind = hero.playerStatsManager.mind.Value;
            UnitEnemy? enemy = null;
            for (int i = 0; i < 18000 && !IsHurt(); i++) // kinds that run about at random need so long
            {
                if (enemy is not { isDead: false }) (enemy = Room.AddEnemy(kind, there)).alwaysSeePlayer = true; // a trap may have killed the enemy before
                Steps(1);
            }
            if (!IsHurt()) harmless.Add($"{kind.Path} from {there - Room.Position} to {here - Room.Position}");
            hero.playerStatsManager.ChangeHealthValue(100);

            bool IsHurt() => hurts > 0 || hero.playerStatsManager.mind.Value < mind - 0.5f;
        }
        Assert.That(harmless, Is.Empty);

        Vector2 Anywhere()
        {
            List<Vector2> way = [];
            while (true)
            {
                var spot = Room.center + new Vector2(dice.NextSingle() - 0.5f, dice.NextSingle() - 0.5f) * 24;
                if (!map.IsOnFloor(spot)) continue;
                map.FindWay(hero.Position, spot, way);
                if (way.Count > 0) return spot;
            }
        }
    }

    static IEnumerable<Template> Roster() =>
        from template in Assets.LoadAll<Template>("Enemies")
        let enemy = template.Prototype.Get<UnitEnemy>()
        where enemy is { monsterRole: EnemyRole.Common, enemyBaseStats.movementSpeed: > 0 } and not (DeadLight or ZoogMage or Meteorite)
        select template;
}
