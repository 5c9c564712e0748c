using LanternsBelow;

/// <summary>What an enemy sees, when it strikes, and what stops it.</summary>
public sealed class EnemyFightTests : FreshWorld
{
    [Test]
    public void AGoogResistsMoreOnlyBehindItsArms()
    {
        const int Open = 15, Defended = 55; // percent of a blow that it resists
        var goog = MeetEnemy("Enemies/GoogNormal", new(7, 0));
        Hero.isInvulnerable = true;
        HashSet<int> felt = [];
        for (int i = 0; i < 2400; i++)
        {
            if (i % 200 == 0) Hero.Position = Room.center + new Vector2(i % 400 == 0 ? 5 : -5, 0); // to its other side
            Steps(1);
            int resist = goog.unitStatsManager.GetTotalResistValue(DamageType.Physical);
            Assert.That(resist, Is.EqualTo(goog.currentState is GoogNormalDefence ? Defended : Open));
            felt.Add(resist);
        }
        Assert.That(felt, Has.Count.EqualTo(2), "it has done both");
    }

    /// <param name="x">with y, where the hero stands, seen from the enemy</param>
    [TestCase(8, 2, true, TestName = "{m}: at a hero almost level with it")]
    [TestCase(-8, -2, true, TestName = "{m}: also to the left")]
    [TestCase(6, 4, false, TestName = "{m}: not at a steep angle")]
    [TestCase(2, 0, false, TestName = "{m}: not at a hero who is too near")]
    public void ARifleShootsOnlyFarAndAlmostLevel(float x, float y, bool isShot)
    {
        var enemy = MeetEnemy("Enemies/NewCultistRifle", -new Vector2(x, y));
        Assert.That(enemy.IsPlayerInShootArea(), Is.EqualTo(isShot));
    }

    /// <param name="higher">tiles by which the hero stands higher than the enemy</param>
    /// <param name="up">1: up, 0: straight on, -1: down</param>
    [TestCase(2.5f, 1)]
    [TestCase(0, 0)]
    [TestCase(-2.5f, -1)]
    public void AGunPointsUpOrDownToTheHero(float higher, int up)
    {
        var enemy = MeetEnemy("Enemies/NewCultistRifle", -new Vector2(6, higher));
        enemy.Enabled = false;
        enemy.FlipToAttackDirection();
        enemy.anim.SetBool("RangedAttack", isOn: true);
        Seconds(0.5);
        float pointed = MuzzleHeight();
        enemy.anim.Facing = 0; // straight on
        Assert.That(MathF.Sign(pointed - MuzzleHeight()), Is.EqualTo(up));

        float MuzzleHeight() => enemy.GetPoint("muzzle", isLeft: false).Y;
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
        mage.meleeParams.atkRange = 20; // he could strike from anywhere in the room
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
            Steps(12); // a player needs a fifth of a second to answer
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
        int framesWasted = 0; // in which he could strike, and only walks
        for (int i = 0; i < 330; i++)
        {
            Steps(1);
            if (cultist.IsPlayerInMeleeRange() && cultist.currentState is CultistTridentChase) framesWasted++;
        }
        Assert.That(framesWasted, Is.LessThan(130), "his walk ends after two seconds");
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
        enemy.unitStatsManager.AddStatValue(UnitStat.Sight, -12); // so that he is out of its sight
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
        int frame = 0, glintAt = 0, hurtAt = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurtAt = frame;
        for (; frame < 900 && hurtAt == 0; frame++)
        {
            Steps(1);
            if (glintAt == 0 && Scene.Find<Glint>() is { IsRunning: true }) glintAt = frame;
        }
        float seconds = (hurtAt - glintAt) / 60f;
        Assert.That(seconds, Is.InRange(0.2f, 0.4f));
    }

    [TestCase("NewCultistMelee")]
    [TestCase("Wyvern")]
    [TestCase("BrownJenkin")]
    public void AnEnemyOutsideOfTheRoomComesBack(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(3, 0));
        enemy.Position = Room.center + new Vector2(0, 14); // behind the wall
        Steps(430);
        Assert.That(Room.IsPointWithinRoom(enemy.Position));
    }

    /// <summary>All shots of a fan hit who stands close by. Each with the full damage, they would kill a healthy hero.</summary>
    [Test]
    public void AFanFromCloseByHurtsLittleMoreThanOneShot()
    {
        var wyvern = MeetEnemy("Enemies/Wyvern", default);
        float oneShot = HarmOf(Bullets.OfEnemies[(int)DamageType.Poison]);
        Assert.That(HarmOf(Bullets.Fan), Is.GreaterThanOrEqualTo(oneShot).And.LessThan(1.5f * oneShot));

        float HarmOf(Template shot)
        {
            Hero.Position = Room.center;
            wyvern.Position = Room.center + new Vector2(0.6f, 0);
            float before = Health;
            wyvern.rangedParameters.bulletTemplate = shot;
            wyvern.Shoot(isLeft: true, isPrecise: false);
            Steps(3);
            return before - Health;
        }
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
        enemy.unitStatsManager.ChangeHealthValue(1 - enemy.unitStatsManager.health.Value); // the next shot kills it
        var last = enemy.Position;
        for (int i = 0; i < 600 && !enemy.isDead; i++)
        {
            last = enemy.Position;
            Steps(1, Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
        }
        Seconds(1);
        Assert.That(enemy.isDead);
        Assert.That(Vector2.Distance(enemy.Position, last), Is.LessThanOrEqualTo(0.1f));
    }

    /// <summary>These shots come without a warning, but are slow enough to be dodged.</summary>
    [TestCase("NewCultistFlamethrower", 2.5f), TestCase("FlyingPolyp", 4), TestCase("Meteorite", 4), TestCase("NewCultistGunner", 6.5f)]
    public void AShotWithoutAWarningCanBeDodged(string kind, float distance)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(distance, 0));
        int hurts = 0;
        Hero.playerStatsManager.OnGetDamage += () => hurts++;
        Until(() => Scene.Find<Bullet>() != null, "it shoots");
        Steps(12); // a player needs a fifth of a second to answer
        Steps(24, Hands.Holding(default, Key.W));
        Assert.That(hurts, Is.Zero);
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
        Assert.That(seen, Has.Count.GreaterThan(1), "pictures of it");
    }

    [Test]
    public void ABlowDoesNotThawAFrozenEnemy()
    {
        var enemy = MeetEnemy("Enemies/NewCultistMelee", new(2, 0));
        enemy.hitAnimationChance = 100;
        enemy.SetEffect(new Freeze(4), enemy.Position);
        Until(() => enemy.anim.Speed == 0, "the ice stops it", seconds: 4);
        Assert.That(enemy.isFrozen);

        while (enemy.isFrozen)
        {
            enemy.DisplayDamage(); // as after a blow
            Steps(1);
            if (enemy.isFrozen) Assert.That(enemy.anim.Speed, Is.Zero);
        }
    }

    [TestCase("NewCultistMelee", true, TestName = "{m}: a common enemy")]
    [TestCase("GoogNormal", false, TestName = "{m}: a heavy one walks on")]
    [TestCase("Tillinghast", false, TestName = "{m}: a boss walks on")]
    public void ABulletThrowsAnEnemyBackThatWalksIntoIt(string kind, bool isThrownBack)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(6, 0));
        enemy.hitAnimationChance = 0;
        Hero.isInvulnerable = true;
        Until(() => enemy.body!.Velocity.X < -1, "it comes from the right");
        float health = enemy.unitStatsManager.health.Value;
        while (enemy.unitStatsManager.health.Value == health) Steps(1, Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
        float struckAt = enemy.Position.X;
        Steps(8);
        Assert.That(enemy.Position.X > struckAt, Is.EqualTo(isThrownBack));
    }
}
