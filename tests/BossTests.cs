using LanternsBelow;

public sealed class BossTests : FreshWorld
{
    static T Meet<T>(Template template) where T : UnitEnemy
    {
        Play();
        RemoveEnemies();
        Hero.isInvulnerable = true;
        return (T)Room.AddEnemy(template, Room.center);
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
        var boss = Meet<BossShoggoth>(BossShoggoth.Template);
        boss.monsterSpawnTime = float.MaxValue;
        boss.healthRegainSpeed = 0;
        Steps(5);
        boss.DebugActivate();
        Seconds(2.5);
        Assert.That(boss.currentBodyParts, Is.EqualTo(6));

        List<int> parts = [];
        foreach (int lost in (int[])[32, 16, 80, 39]) // less than a share; more; two shares at once, which count as one; less again, since the rest does not count
        {
            Hurt(boss, lost);
            parts.Add(boss.currentBodyParts);
        }
        Assert.That(parts, Is.EqualTo([6, 5, 4, 4]));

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
        var boss = Meet<BossShoggoth>(BossShoggoth.Template);
        boss.monsterSpawnTime = float.MaxValue;
        boss.DebugActivate();
        Seconds(2.5);
        Hurt(boss, health: 85);
        for (int i = 0; i < 600 && !Scene.All<GroundThorn>().Any(it => it.push > 0); i++) Steps(1);
        Assert.That(boss.damageReciever.Enabled, Is.False);

        var hero = Hero;
        float before = hero.playerStatsManager.health.Value;
        hero.isInvulnerable = false;
        if (goesAway) hero.Position = boss.Position + 5 * (Room.center - boss.Position + new Vector2(0.1f, 0)).Normalized();
        for (int i = 0; i < 300 && !boss.damageReciever.Enabled; i++) Steps(1);
        Assert.That(boss.damageReciever.Enabled);
        Assert.That(hero.playerStatsManager.health.Value < before, Is.EqualTo(!goesAway));
    }

    [Test]
    public void AZoneAlsoRaisesTheDamageOfBossesThatComesFromNoWeapon()
    {
        Play();
        ZoneManager.instance!.zoneConfig.bossDamage = 2;
        var boss = (BossShoggoth)Room.AddEnemy(BossShoggoth.Template, Room.center);
        var violin = (MagicCreature)Room.AddEnemy(MagicCreature.Template, Room.center);
        var (usualBoss, usualViolin) = (BossShoggoth.Template.Prototype.Get<BossShoggoth>()!, MagicCreature.Template.Prototype.Get<MagicCreature>()!);
        float[] usual = [usualBoss.armDamage.value, usualBoss.risingDamage.value, usualViolin.fireDamage[0].value];
        Assert.That((float[])[boss.armDamage.value, boss.risingDamage.value, violin.fireDamage[0].value], Is.EqualTo(usual.Select(it => 2 * it)));
    }

    [TestCase("TheCreditor", TestName = "{m}: the boss of a last room leaves a purse")]
    [TestCase("BigShoggoth", TestName = "{m}: a boss that may divide leaves one too")]
    [TestCase("NumberNineteen", TestName = "{m}: a boss who becomes another leaves only one")]
    public void MastersLeaveAPurse(string boss)
    {
        Play("Catacombs_Witch");
        Room.JumpToBossRoom();
        Seconds(1);
        RemoveEnemies();
        Hero.isInvulnerable = true;
        Room.AddEnemy(Assets.Load<Template>("Enemies/" + boss)!, Room.center);
        for (int i = 0; i < 10; i++)
        {
            Seconds(1);
            KillEnemies();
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
        var hero = Hero;
        hero.isInvulnerable = false;
        ShoggothBossRoomEnter.Template.Instantiate(hero.Position, parent: Room.roomPropsContainer);
        Seconds(0.5);
        Assert.That(CanAct, Is.False);
        Assert.That(hero.isInvulnerable);
        Assert.That(boss.currentBodyParts, Is.Zero);

        GamePlayStateManager.Inst!.EnableInput();
        Steps(2);
        Assert.That(CanAct, Is.False);

        Seconds(15);
        Assert.That(CanAct);
        Assert.That(hero.isInvulnerable, Is.False);
        Assert.That(hero.isInvisible, Is.False);
        Assert.That(boss.currentBodyParts, Is.EqualTo(6));

        Room.Object.Active = false;
        Room.Object.Active = true;
        Steps(2);
        Assert.That(UIBossHealth.Inst!.isActiveHealth, "also after the hero has fled and come back");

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
        float Strike()
        {
            float health = Health;
            GroundThorn.Roots.Instantiate<GroundThorn>(Hero.Position, parent: Room.Object).Inititalize([new(DamageType.Physical, 2)], 1);
            Seconds(1);
            return health - Health;
        }
        boss.Die();
        float justWon = Strike();
        Seconds(1);
        Assert.That(justWon, Is.Zero);
        Assert.That(Strike(), Is.GreaterThan(0));
    }

    [Test]
    public void TheCreditorIsHurtOnlyWhileAGasTapShowsHim()
    {
        var boss = Meet<EldrichHorror>(EldrichHorror.Template);
        var tap = GasTap.Template.Instantiate<GasTap>(Room.center, parent: Room.roomPropsContainer);
        Damage shot = new(DamageType.Physical, 40);
        float Hit()
        {
            float before = boss.unitStatsManager.health.Value;
            boss.SetDamage(shot, boss.Position);
            Steps(2);
            return before - boss.unitStatsManager.health.Value;
        }
        Steps(2);
        Assert.That(Hit(), Is.EqualTo(1));
        Assert.That(shot.value, Is.EqualTo(40));

        tap.Use(Hero);
        Seconds(1);
        Assert.That(Hit(), Is.EqualTo(40));
        Assert.That(tap.isActivate);

        Seconds(11);
        Assert.That(Hit(), Is.EqualTo(1));
        Assert.That(tap.isActivate, Is.False);

        for (int i = 0; i < 8; i++) Hit();
        Assert.That(Scene.All<UIUnitMessage>().Select(it => it.textView.Text), Has.Some.Contains("gas taps"), "a hint after some useless shots");
    }

    [Test]
    public void TheStarSpawnComesThroughItsGateAndIsNotThereBefore()
    {
        var boss = Meet<StarSpawnBoss>(StarSpawnBoss.Template);
        Seconds(0.5);
        Room.Object.Active = false;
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
