using LanternsBelow;

/// <summary>What single bosses do: how they come in, lose parts, change, and die.</summary>
public sealed class BossTests : FreshWorld
{
    /// <summary>Puts a hero who cannot be hurt into a room with this boss alone.</summary>
    static T Meet<T>(Template template) where T : UnitEnemy
    {
        Play();
        RemoveEnemies();
        Hero.isInvulnerable = true;
        return (T)Room.AddEnemy(template, Room.center);
    }

    /// <summary>Meets the Shoggoth, a heap of up to six parts. It calls no others here.</summary>
    static BossShoggoth MeetShoggoth()
    {
        var boss = Meet<BossShoggoth>(BossShoggoth.Template);
        boss.monsterSpawnTime = float.MaxValue;
        return boss;
    }

    static void Hurt(UnitEnemy boss, float health)
    {
        boss.unitStatsManager.AddStatValue(UnitStat.Health, -health);
        boss.DamageCombiner();
        Steps(20);
    }

    [Test]
    public void TheShoggothLosesAPartWithEachShareOfItsHealthAndGrowsItAgain()
    {
        var boss = MeetShoggoth();
        boss.healthRegainSpeed = 0;
        Steps(5);
        boss.DebugActivate();
        Seconds(2.5);
        Assert.That(boss.currentBodyParts, Is.EqualTo(6));

        List<int> parts = [];
        foreach (int lost in (int[])[32, 16, 80, 39]) // of 240; a share is 40
        {
            Hurt(boss, lost);
            parts.Add(boss.currentBodyParts);
        }
        Assert.That(parts, Is.EqualTo([6, 5, 4, 4]), "two shares at once count as one, and what was left of them is forgotten");

        Seconds(35); // no part grows while it dives
        Assert.That(boss.currentBodyParts, Is.EqualTo(6));

        boss.Die();
        Steps(400);
        Assert.That(boss.diedCompletely);
        Assert.That(boss.currentBodyParts, Is.Zero);
        Assert.That(Room.isComplete);
        Assert.That(boss.activeTentacles.TrueForAll(it => it.isDead));
    }

    [Test]
    public void PartsGrowAlsoWhileItDives([Range(1, 6)] int seed)
    {
        var boss = Meet<BossShoggoth>(BossShoggoth.Template);
        Rng.Seed(seed);
        boss.DebugActivate();
        Steps(12);
        Hurt(boss, health: 85);
        Steps(400);
        Assert.That(boss.currentBodyParts, Is.GreaterThanOrEqualTo(5)); // one is lost with its health
    }

    [TestCase(false)]
    [TestCase(true)]
    public void AfterAThirdOfItsHealthTheShoggothDivesAndComesUpUnderAHeroWhoStays(bool goesAway)
    {
        var boss = MeetShoggoth();
        boss.DebugActivate();
        Seconds(2.5);
        Hurt(boss, health: 85);
        Until(() => Scene.All<GroundThorn>().Any(it => it.push > 0), "the floor shows where it will come up", seconds: 10);
        Assert.That(boss.damageReciever.Enabled, Is.False, "it cannot be hit under the floor");

        float before = Health;
        Hero.isInvulnerable = false;
        if (goesAway)
        {
            var toTheMiddle = (Room.center - boss.Position + new Vector2(0.1f, 0)).Normalized();
            Hero.Position = boss.Position + 5 * toTheMiddle;
        }
        Until(() => boss.damageReciever.Enabled, "it comes up", seconds: 5);
        Assert.That(Health < before, Is.EqualTo(!goesAway));
    }

    [Test]
    public void AZoneAlsoRaisesTheDamageOfBossesThatComesFromNoWeapon()
    {
        Play();
        ZoneManager.instance!.zoneConfig.bossDamage = 2;
        var shoggoth = (BossShoggoth)Room.AddEnemy(BossShoggoth.Template, Room.center);
        var violinist = (MagicCreature)Room.AddEnemy(MagicCreature.Template, Room.center);
        var usualShoggoth = BossShoggoth.Template.Prototype.Get<BossShoggoth>()!;
        var usualViolinist = MagicCreature.Template.Prototype.Get<MagicCreature>()!;
        Assert.That(shoggoth.armDamage.value, Is.EqualTo(2 * usualShoggoth.armDamage.value));
        Assert.That(shoggoth.risingDamage.value, Is.EqualTo(2 * usualShoggoth.risingDamage.value));
        Assert.That(violinist.fireDamage[0].value, Is.EqualTo(2 * usualViolinist.fireDamage[0].value));
    }

    [TestCase("TheCreditor", TestName = "{m}: a common boss")]
    [TestCase("BigShoggoth", TestName = "{m}: one that may divide")]
    [TestCase("NumberNineteen", TestName = "{m}: one who becomes another")]
    public void TheBossOfALastRoomLeavesOnePurse(string boss)
    {
        Play("Catacombs_Witch");
        Room.JumpToBossRoom();
        Seconds(1);
        RemoveEnemies();
        Hero.isInvulnerable = true;
        Room.AddEnemy(Assets.Load<Template>("Enemies/" + boss)!, Room.center);
        for (int second = 0; second < 10; second++)
        {
            Seconds(1);
            KillEnemies(); // some leave others
        }
        Assert.That(Room.pickableItemsContainer.AllBelow<Money>(), Has.Count.EqualTo(1));
    }

    [Test]
    public void ATentacleComesBackUntilTheBodyIsDead()
    {
        var boss = Meet<BossShoggoth>(BossShoggoth.Template);
        boss.DebugActivate();
        var arm = boss.activeTentacles[0];
        arm.SetDamage(new(DamageType.Physical, 100), arm.Position);
        Seconds(13);
        Assert.That(arm.isDead);
        Assert.That(arm.spriteRenderer.Enabled, Is.False);

        Seconds(1.5);
        Assert.That(arm.isDead, Is.False);
        Assert.That(arm.spriteRenderer.Enabled);

        boss.Die();
        Seconds(16);
        Assert.That(arm.isDead);
    }

    [Test]
    public void TheEntranceShowsTheBossAndGivesTheHeroHisHandsBack()
    {
        var boss = Meet<BossShoggoth>(BossShoggoth.Template);
        Hero.isInvulnerable = false;
        ShoggothBossRoomEnter.Template.Instantiate(Hero.Position, parent: Room.roomPropsContainer);
        Seconds(0.5);
        Assert.That(CanAct, Is.False);
        Assert.That(Hero.isInvulnerable);
        Assert.That(boss.currentBodyParts, Is.Zero, "it is still under the floor");

        GamePlayStateManager.Inst!.EnableInput();
        Steps(2);
        Assert.That(CanAct, Is.False, "nobody else gives the input back during the entrance");

        Seconds(15);
        Assert.That(CanAct);
        Assert.That(Hero.isInvulnerable, Is.False);
        Assert.That(Hero.isInvisible, Is.False);
        Assert.That(boss.currentBodyParts, Is.EqualTo(6));

        Room.Object.Active = false; // the hero flees, and comes back
        Room.Object.Active = true;
        Steps(2);
        Assert.That(UIBossHealth.Inst!.isActiveHealth);

        Hurt(boss, boss.unitStatsManager.health.Value / 2);
        Assert.That(UIBossHealth.Inst.Fill, Is.EqualTo(0.5f).Within(0.05f));
    }

    /// <summary>These are the names of the two bosses: the second one comes out of the first one's body.</summary>
    [Test]
    public void NumberNineteenGetsUpAsNumberTwentyAndTheRoomWaitsForBoth()
    {
        var boss = Meet<ZombieBossOctopus>(ZombieBossOctopus.Template);
        Steps(5);
        boss.Die();
        for (int i = 0; i < 200; i++)
        {
            Steps(1);
            Assert.That(Room.isComplete, Is.False);
        }
        Assert.That(boss.Exists(), Is.False);
        Assert.That(Room.enemyList.Single() is ZombieBossSpider { spriteRenderer.Enabled: true });
        Assert.That(Room.pickableItemsContainer.AllBelow<PickableObject>(), Is.Not.Empty, "there is help between the two fights");

        Room.enemyList[0].Die();
        Steps(2);
        Assert.That(Room.isComplete);
    }

    [Test]
    public void AHeroWhoWasPushedThroughAWallComesBackIntoTheRoom()
    {
        Meet<ConstructBig>(ConstructBig.Template);
        Hero.Position = Room.Position - new Vector2(3, 3);
        Seconds(8);
        Assert.That(Room.IsPointWithinRoom(Hero.Position));
    }

    [Test]
    public void ThornsOfADeadBossDoNotHurtForAMoment()
    {
        var boss = Meet<ConstructBig>(ConstructBig.Template);
        Hero.isInvulnerable = false;
        boss.Die();
        Assert.That(HarmOfAThorn(), Is.Zero);

        Seconds(1);
        Assert.That(HarmOfAThorn(), Is.Positive);

        static float HarmOfAThorn()
        {
            float before = Health;
            GroundThorn.Roots.Instantiate<GroundThorn>(Hero.Position, parent: Room.Object).Inititalize([new(DamageType.Physical, 2)], 1);
            Seconds(1);
            return before - Health;
        }
    }

    [Test]
    public void TheCreditorIsHurtOnlyWhileAGasTapShowsHim()
    {
        var boss = Meet<EldrichHorror>(EldrichHorror.Template);
        var tap = GasTap.Template.Instantiate<GasTap>(Room.center, parent: Room.roomPropsContainer);
        Damage shot = new(DamageType.Physical, 40);
        Steps(2);
        Assert.That(HarmOfAShot(), Is.EqualTo(1));
        Assert.That(shot.value, Is.EqualTo(40), "the shot itself has not become weaker");

        tap.Use(Hero);
        Seconds(1);
        Assert.That(HarmOfAShot(), Is.EqualTo(40));
        Assert.That(tap.isActivate, "it burns");

        Seconds(11);
        Assert.That(HarmOfAShot(), Is.EqualTo(1));
        Assert.That(tap.isActivate, Is.False, "it has gone out");

        for (int i = 0; i < 8; i++) HarmOfAShot();
        Assert.That(Scene.All<UIUnitMessage>().Select(it => it.textView.Text), Has.Some.Contains("gas taps"), "a hint after some useless shots");

        float HarmOfAShot()
        {
            float before = boss.unitStatsManager.health.Value;
            boss.SetDamage(shot, boss.Position);
            Steps(2);
            return before - boss.unitStatsManager.health.Value;
        }
    }

    [Test]
    public void TheStarSpawnComesThroughItsGateAndIsNotThereBefore()
    {
        var boss = Meet<StarSpawnBoss>(StarSpawnBoss.Template);
        Seconds(0.5);
        Room.Object.Active = false; // the hero leaves, and comes back
        Room.Object.Active = true;
        Assert.That(boss.spriteRenderer.Enabled, Is.False);
        Assert.That(boss.damageReciever.Enabled, Is.False);

        BossRoomTeleport.Template.Instantiate(Room.center, parent: Room.roomPropsContainer);
        BossRoomEnter.Template.Instantiate(Hero.Position, parent: Room.roomPropsContainer);
        Seconds(10);
        Assert.That(boss.spriteRenderer.Enabled);
        Assert.That(boss.currentState, Is.Not.InstanceOf<StarSpawnBossIdleState>());
        Assert.That(CanAct);
    }
}
