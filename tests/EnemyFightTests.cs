using LanternsBelow;

/// <summary>What an enemy sees, when it strikes, and what stops it.</summary>
public sealed class EnemyFightTests : FreshWorld
{
    [Test]
    public void AGoogResistsMoreOnlyBehindItsArms()
    {
        var goog = MeetEnemy("Enemies/GoogNormal", new(7, 0));
        Hero.isInvulnerable = true;
        HashSet<int> felt = [];
        for (int i = 0; i < 2400; i++)
        {
            if (i % 200 == 0) Hero.Position = Room.center + new Vector2(i % 400 == 0 ? 5 : -5, 0);
            Steps(1);
            int resist = goog.unitStatsManager.GetTotalResistValue(DamageType.Physical);
            Assert.That(resist, Is.EqualTo(goog.currentState is GoogNormalDefence ? 55 : 15));
            felt.Add(resist);
        }
        Assert.That(felt, Has.Count.EqualTo(2));
    }

    [TestCase(8, 2, ExpectedResult = true, TestName = "{m}: a hero almost level is in it")]
    [TestCase(-8, -2, ExpectedResult = true, TestName = "{m}: a hero to the left is in it")]
    [TestCase(6, 4, ExpectedResult = false, TestName = "{m}: a hero at a steep angle is not in it")]
    [TestCase(2, 0, ExpectedResult = false, TestName = "{m}: a hero who is too near is not in it")]
    public bool TheAreaInWhichARifleShoots(float x, float y) => MeetEnemy("Enemies/NewCultistRifle", -new Vector2(x, y)).IsPlayerInShootArea();

    [TestCase(2.5f, ExpectedResult = 1), TestCase(0, ExpectedResult = 0), TestCase(-2.5f, ExpectedResult = -1)]
    public int AGunPointsUpOrDownToTheHero(float higher)
    {
        var enemy = MeetEnemy("Enemies/NewCultistRifle", -new Vector2(6, higher));
        enemy.Enabled = false;
        enemy.FlipToAttackDirection();
        enemy.anim.SetBool("RangedAttack", isOn: true);
        Seconds(0.5);
        float Muzzle() => enemy.GetPoint("muzzle", isLeft: false).Y;
        float pointed = Muzzle();
        enemy.anim.Facing = 0;
        return MathF.Sign(pointed - Muzzle());
    }

    /// <summary>The barrel is beside the hero's chest, and some enemies stand nearer than its end.</summary>
    [Test]
    public void AnEnemyUnderThePointerIsHitFromAllSidesAndDistances()
    {
        var enemy = MeetEnemy("Enemies/TestEnemy", new(3, 0));
        Hero.isInvulnerable = true;
        foreach (var way in (Vector2[])[new(0, -1), new(0, -2.5f), new(-0.8f, 0.7f), new(0.3f, 0.3f), new(0, 2), new(2.5f, -0.6f)])
        {
            float before = enemy.unitStatsManager.health.Value;
            for (int i = 0; i < 90; i++)
            {
                enemy.Position = Hero.Position + way;
                Scene.Step(Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
            }
            Assert.That(enemy.unitStatsManager.health.Value, Is.LessThan(before), $"{way}");
            Seconds(2.5); // the hero reloads
        }
    }

    [Test]
    public void AMageRunsAwayAfterASpellEvenIfHeCouldStrikeTheHero()
    {
        var mage = MeetEnemy("Enemies/NewCultistMage", new(5, 0));
        Hero.isInvulnerable = true;
        Until(() => mage.currentState is CommonMageCast, "the mage casts a spell");
        mage.meleeParams.atkRange = 20;
        Until(() => mage.currentState is not CommonMageCast, "the spell is cast");
        Assert.That(mage.currentState, Is.TypeOf<CommonMageRunaway>());
    }

    [Test]
    public void TheSpellsOfTheWitchsDoubleMissAHeroWhoStepsAside()
    {
        var witch = (WitchEnemy)MeetEnemy("Enemies/WitchEnemy", new(5, 0));
        witch.throwProps.grenadeChance = 0;
        bool isHurt = false;
        Hero.playerStatsManager.OnGetDamage += () => isHurt = true;
        for (int i = 0; i < 6; i++)
        {
            Hero.isInvulnerable = true;
            Until(() => witch.currentState is not CommonMageCast && !AreInTheAir(), "her last spells are gone");
            Until(() => witch.currentState is CommonMageCast, "she casts");
            Hero.Position = Room.center;
            witch.Position = Room.center + new Vector2(i % 2 == 0 ? 4 : -4, 0);
            Until(AreInTheAir, "she has cast");
            Hero.isInvulnerable = false;
            Steps(12);
            Steps(45, Hands.Holding(new(400, 130), i < 3 ? Key.W : Key.S));
        }
        Assert.That(isHurt, Is.False);

        static bool AreInTheAir() => Scene.All<Bullet>().Exists(it => it.IsRunning);
    }

    [TestCase("Ghoul"), TestCase("Ghast"), TestCase("ZoogFighter")]
    public void ALeapStrikesWhereItMeetsTheHero(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(2, 0));
        List<float> distances = [];
        Hero.playerStatsManager.OnGetDamage += () =>
        {
            if (enemy.currentState is CommonJumpingMeleeAttack) distances.Add(Vector2.Distance(enemy.Position, Hero.Position));
        };
        for (int i = 0; i < 1200; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
        }
        Assert.That(distances, Has.Count.GreaterThan(3).And.All.LessThan(0.8f));
    }

    [Test]
    public void ACultistWithATridentAttacksAHeroInAGap()
    {
        var cultist = MeetEnemy("Enemies/CultistDagonTrident", new(0, 4));
        foreach (int side in (int[])[-1, 1]) Chest.Furniture.Instantiate(Hero.Position + new Vector2(1.2f * side, 0), parent: Room.roomPropsContainer);
        ZoneManager.instance!.AdjustNavMaps();
        Hero.isInvulnerable = true;
        int idle = 0;
        for (int i = 0; i < 330; i++)
        {
            Steps(1);
            if (cultist.IsPlayerInMeleeRange() && cultist.currentState is CultistTridentChase) idle++;
        }
        Assert.That(idle, Is.LessThan(130), "frames in which he could strike and only walks: his walk ends after two seconds");
    }

    [Test]
    public void AHeroHiddenFromOneEnemyIsSeenByOthers()
    {
        var deceived = MeetEnemy("Enemies/NewCultistRifle", new(5, 0));
        var other = Room.AddEnemy(Assets.Load<Template>("Enemies/NewCultistRifle")!, deceived.Position + new Vector2(0, 1));
        Steps(1);
        Hero.Hide("disguise", 100, from: it => it == deceived);
        Assert.That(deceived.IsPlayerSeen(), Is.False);
        Assert.That(other.IsPlayerSeen());
    }

    [Test]
    public void AnEnemyThatWasShotFromOutOfSightSeesTheHeroFromThenOn()
    {
        var enemy = MeetEnemy("Enemies/NewCultistRifle", new(6, 0));
        enemy.unitStatsManager.AddStatValue(UnitStat.Sight, -12);
        Assert.That(enemy.IsPlayerSeen(), Is.False);

        enemy.SetDamage(new(DamageType.Physical, 1, DamageMethod.Ranged), enemy.Position);
        Steps(2);
        Assert.That(enemy.IsPlayerSeen());

        Hero.isInvisible = true;
        Assert.That(enemy.IsPlayerSeen(), Is.False);
    }

    [TestCase("NewCultistMelee")]
    [TestCase("SlowZombie")]
    [TestCase("Rat")]
    [TestCase("BrownJenkin")]
    public void AGlintAnnouncesEachBlowAQuarterOfASecondBefore(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(3, 0));
        int now = 0, flash = 0, hurt = 0; // in frames
        Hero.playerStatsManager.OnGetDamage += () => hurt = now;
        for (; now < 900 && hurt == 0; now++)
        {
            Steps(1);
            if (flash == 0 && Scene.Find<Glint>() is { IsRunning: true }) flash = now;
        }
        Assert.That((hurt - flash) / 60f, Is.InRange(0.2f, 0.4f));
    }

    [TestCase("NewCultistMelee")]
    [TestCase("Wyvern")]
    [TestCase("BrownJenkin")]
    public void AnEnemyOutsideOfTheRoomComesBack(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(3, 0));
        enemy.Position = Room.center + new Vector2(0, 14);
        Steps(430);
        Assert.That(Room.IsPointWithinRoom(enemy.Position));
    }

    /// <summary>All shots of a fan hit who stands close by. Each with the full damage, they would kill a healthy hero.</summary>
    [Test]
    public void AFanFromCloseByHurtsLittleMoreThanOneShot()
    {
        var wyvern = MeetEnemy("Enemies/Wyvern", default);
        float Harm(Template shot)
        {
            (Hero.Position, wyvern.Position) = (Room.center, Room.center + new Vector2(0.6f, 0));
            float before = Hero.playerStatsManager.health.Value;
            wyvern.rangedParameters.bulletTemplate = shot;
            wyvern.Shoot(isLeft: true, isPrecise: false);
            Steps(3);
            return before - Hero.playerStatsManager.health.Value;
        }
        float one = Harm(Bullets.OfEnemies[(int)DamageType.Poison]);
        Assert.That(Harm(Bullets.Fan), Is.GreaterThanOrEqualTo(one).And.LessThan(1.5f * one));
    }

    [Test]
    public void AMageBehindACupboardCanRunAway()
    {
        var mage = MeetEnemy("Enemies/NewCultistMage", new(3, 0));
        Chest.Furniture.Instantiate(mage.Position - new Vector2(0, 0.4f), parent: Room.roomPropsContainer);
        Assert.That(mage.SetOutAnywhere(Layers.Wall | Layers.Border | Layers.Item));
    }

    [Test]
    public void ABodyLiesWhereTheEnemyStood()
    {
        var enemy = MeetEnemy("Enemies/NewCultistMelee", new(6, 0));
        Until(() => enemy.body!.Velocity.X < -1, "the enemy comes");
        enemy.unitStatsManager.ChangeHealthValue(1 - enemy.unitStatsManager.health.Value);
        var last = enemy.Position;
        for (int i = 0; i < 600 && !enemy.isDead; i++)
        {
            last = enemy.Position;
            Steps(1, Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
        }
        Seconds(1);
        Assert.That((enemy.isDead, Vector2.Distance(enemy.Position, last)), Is.EqualTo((true, 0f)).Within(0.1f));
    }

    /// <summary>These shots come without a warning, but are slow enough to be dodged.</summary>
    [TestCase("NewCultistFlamethrower", 2.5f), TestCase("FlyingPolyp", 4), TestCase("Meteorite", 4), TestCase("NewCultistGunner", 6.5f)]
    public void AShotWithoutAWarningCanBeDodged(string kind, float distance)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(distance, 0));
        int hurts = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurts++;
        Until(() => Scene.Find<Bullet>() != null, "it shoots");
        for (int i = 0; i < 36; i++) Steps(1, i < 12 ? default : Hands.Holding(default, Key.W)); // a player needs a fifth of a second to answer
        Assert.That(hurts, Is.EqualTo(0));
    }

    [Test]
    public void AStandingEnemyIsAnimatedAlsoWhenTheHeroIsNear()
    {
        var enemy = MeetEnemy("Enemies/ShoggothGenerator", new(2, 1.5f)); // too far up for its blow
        enemy.GetSpells().Clear();
        Hero.isInvulnerable = true;
        HashSet<Sprite?> seen = [];
        for (int i = 0; i < 120; i++)
        {
            Steps(1);
            seen.Add(enemy.spriteRenderer.Sprite);
        }
        Assert.That(enemy.IsPlayerInMeleeRange());
        Assert.That(seen.Count, Is.GreaterThan(1));
    }

    [Test]
    public void ABlowDoesNotThawAFrozenEnemy()
    {
        var enemy = MeetEnemy("Enemies/NewCultistMelee", new(2, 0));
        enemy.hitAnimationChance = 100;
        enemy.SetEffect(new Freeze(4), enemy.Position);
        for (int i = 0; i < 240 && enemy.anim.Speed > 0; i++) Steps(1);
        Assert.That(enemy.isFrozen);

        bool isMoving = false;
        while (enemy.isFrozen)
        {
            enemy.DisplayDamage();
            Steps(1);
            isMoving |= enemy.isFrozen && enemy.anim.Speed > 0;
        }
        Assert.That(isMoving, Is.False);
    }

    [TestCase("NewCultistMelee", ExpectedResult = true, TestName = "{m}: an enemy that walks into it is thrown back a little")]
    [TestCase("GoogNormal", ExpectedResult = false, TestName = "{m}: a heavy enemy walks on")]
    [TestCase("Tillinghast", ExpectedResult = false, TestName = "{m}: a boss walks on")]
    public bool ABulletThrowsBack(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(6, 0));
        enemy.hitAnimationChance = 0;
        Hero.isInvulnerable = true;
        while (enemy.body!.Velocity.X > -1) Steps(1);
        float health = enemy.unitStatsManager.health.Value;
        while (enemy.unitStatsManager.health.Value == health) Steps(1, Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
        float before = enemy.Position.X;
        Steps(8);
        return enemy.Position.X > before;
    }
}
