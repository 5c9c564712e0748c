using LanternsBelow;

/// <summary>What enemies see, when they strike, and what stops them.</summary>
public sealed class EnemyFightTests : FreshWorld
{
    [Test]
    public void BehindItsArmsAGoogResistsMoreAndNotForLonger()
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

    [TestCase(8, 2, ExpectedResult = true, TestName = "a rifle reaches him almost level")]
    [TestCase(-8, -2, ExpectedResult = true, TestName = "also to the left")]
    [TestCase(6, 4, ExpectedResult = false, TestName = "but not at a steep angle")]
    [TestCase(2, 0, ExpectedResult = false, TestName = "nor too near")]
    public bool TheShootArea(float x, float y) => MeetEnemy("Enemies/NewCultistRifle", -new Vector2(x, y)).IsPlayerInShootArea();

    [TestCase(2.5f, ExpectedResult = 1), TestCase(0, ExpectedResult = 0), TestCase(-2.5f, ExpectedResult = -1)]
    public int AGunPointsUpOrDownAtWhoeverStandsThere(float higher)
    {
        var enemy = MeetEnemy("Enemies/NewCultistRifle", -new Vector2(6, higher));
        enemy.Enabled = false;
        enemy.FlipToAttackDirection();
        enemy.anim.SetBool("RangedAttack", true);
        Steps(30);
        float Muzzle() => enemy.GetPoint("muzzle", isLeft: false).Y;
        float pointed = Muzzle();
        enemy.anim.Facing = 0;
        return MathF.Sign(pointed - Muzzle());
    }

    /// <summary>The barrel is beside the hero's chest, and reaches further than some enemies stand.</summary>
    [Test]
    public void WhoeverIsAimedAtIsHitFromEverySideAndDistance()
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
            Steps(150); // loads again
        }
    }

    [Test]
    public void WhoeverHasSungRunsAlsoFromAHeroWithinHisReach()
    {
        var mage = MeetEnemy("Enemies/NewCultistMage", new(5, 0));
        Hero.isInvulnerable = true;
        Until(() => mage.currentState is CommonMageCast, "he sings");
        mage.meleeParams.atkRange = 20;
        Until(() => mage.currentState is not CommonMageCast, "he has sung");
        Assert.That(mage.currentState, Is.TypeOf<CommonMageRunaway>());
    }

    [Test]
    public void TheWitchsDoubleCastsFireOrFrostAndNeverBothAtOnce()
    {
        var witch = MeetEnemy("Enemies/WitchEnemy", new(5, 0));
        Hero.isInvulnerable = true;
        int casts = 0, most = 0;
        for (int i = 0; i < 3600 && casts < 8; i++)
        {
            var before = Scene.All<Bullet>();
            Steps(1);
            int sent = Scene.All<Bullet>().Except(before).Count();
            casts += sent;
            most = Math.Max(most, sent);
        }
        Assert.That((casts >= 8, most), Is.EqualTo((true, 1)));
    }

    [Test]
    public void WhereBlowsAreKeptApartEachHasHisTurn()
    {
        UnitEnemy[] both = [MeetEnemy("Enemies/NewCultistMelee", new(1, 0)), Room.AddEnemy(Assets.Load<Template>("Enemies/Rat")!, Hero.Position - new Vector2(0.6f, 0))];
        ZoneManager.instance!.zoneConfig.blowsApart = 0.9f;
        Hero.isInvulnerable = true;
        List<(int Frame, int Who)> blows = [];
        int[] struck = new int[2];
        for (int i = 0; i < 2; i++)
        {
            int who = i;
            both[i].anim.Raised += it => struck[who] += it == "AttackTrigger" ? 1 : 0;
        }
        var before = new UnitState?[2];
        for (int frame = 0; frame < 900; frame++)
        {
            Steps(1);
            for (int i = 0; i < 2; i++)
                if (before[i] != (before[i] = both[i].currentState) && before[i] is CommonMeleeAttack) blows.Add((frame, i));
        }
        Assert.That(blows.Zip(blows.Skip(1), (one, next) => next.Frame - one.Frame), Has.All.GreaterThanOrEqualTo(54));
        Assert.That(struck, Has.All.GreaterThanOrEqualTo(4));
    }

    /// <summary>Whoever falls has seen what felled him: leaps, blows and shots come one after the other.</summary>
    [TestCase("Ghoul", "Ghoul", "Ghoul"), TestCase("Ghoul", "Skeleton", "LurkerRifle"), TestCase("CultistDagonTrident", "CultistDagonTrident", "CultistDagonTrident")]
    public void NoTwoHitHimInOneMoment(params string[] kinds)
    {
        TestZones.room = "test/arena";
        PlayAlone();
        ZoneManager.instance!.zoneConfig.blowsApart = 0.4f;
        for (int i = 0; i < kinds.Length; i++) Room.AddEnemy(Assets.Load<Template>("Enemies/" + kinds[i])!, AngleHelper.GetPos(Hero.Position, 120 * i, 4));
        List<int> hits = [];
        int frame = 0;
        Hero.playerStatsManager.OnGetDamage += () => hits.Add(frame);
        for (; frame < 1800; frame++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
        }
        Assert.That(hits, Has.Count.GreaterThan(15));
        Assert.That(hits.Zip(hits.Skip(1), (one, next) => next - one), Has.All.GreaterThan(12));
    }

    [TestCase("Ghoul"), TestCase("Ghast"), TestCase("ZoogFighter")]
    public void ALeapStrikesWhereItMeetsHim(string kind)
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
    public void WhateverDriftsAboutShootsOneAfterTheOther()
    {
        UnitEnemy[] swarm = [MeetEnemy("Enemies/FlyingPolyp", new(5, 0)), .. new[] { -3, 3 }.Select(y => Room.AddEnemy(FlyingPolyp.Template, Room.center + new Vector2(2, y)))];
        Hero.isInvulnerable = true;
        var before = new UnitState?[swarm.Length];
        List<(int Frame, int Who)> shots = [];
        for (int frame = 0; frame < 1200; frame++)
        {
            Steps(1);
            for (int i = 0; i < swarm.Length; i++)
                if (before[i] != (before[i] = swarm[i].currentState) && before[i] is DriftingShot) shots.Add((frame, i));
        }
        Assert.That(shots.Zip(shots.Skip(1), (one, next) => next.Frame - one.Frame), Has.All.GreaterThanOrEqualTo(29));
        Assert.That(shots.CountBy(it => it.Who).Select(it => it.Value), Has.Exactly(3).GreaterThanOrEqualTo(3));
    }

    [Test]
    public void ATridentNeedsNoRoomBesideWhoeverStandsInAGap()
    {
        var cultist = MeetEnemy("Enemies/CultistDagonTrident", new(0, 4));
        foreach (int side in (int[])[-1, 1]) Chest.Furniture.Instantiate(Hero.Position + new Vector2(1.2f * side, 0), parent: Room.roomPropsContainer);
        ZoneManager.instance!.AdjustNavMaps();
        Hero.isInvulnerable = true;
        int idle = 0;
        for (int i = 0; i < 330; i++) // he knows the hero only later
        {
            Steps(1);
            if (cultist.IsPlayerInMeleeRange() && cultist.currentState is CultistTridentChase) idle++;
        }
        Assert.That(idle, Is.LessThan(30));
    }

    [Test]
    public void TheHeroKnowsWhoHurtHimMost()
    {
        var (rat, giant) = (MeetEnemy("Enemies/Rat", new(5, 0)), Room.AddEnemy(Assets.Load<Template>("Enemies/FatZombie")!, Room.center));
        foreach (var enemy in (UnitEnemy[])[rat, giant, rat]) enemy.meleeWeapon.AttackUnit(Hero, enemy.meleeParams);
        Assert.That(Hero.assailants.Pictures, Is.EqualTo(new[] { giant.spriteRenderer.Sprite, rat.spriteRenderer.Sprite }));
    }

    [TestCase("NewCultistMage"), TestCase("SerpentMage"), TestCase("WitchEnemy")]
    public void TheHeroKnowsWhoCastASpellAtHim(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(4, 0));
        Until(() => enemy.currentState is MageCast, "somebody casts");
        Until(() => Hero.assailants.Pictures.Any(), "he knows whose it was", 20);
    }

    [TestCase("MagicCreature"), TestCase("ProfessorEnemy")]
    public void TheHeroKnowsWhoShotHim(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(5, 0));
        Until(() => Hero.assailants.Pictures.Any(), "he knows whose shot it was", 60);
    }

    /// <summary>Or he would blame the last one who bit him.</summary>
    [TestCase("Traps/NeedleTrap"), TestCase("Traps/StoneTrap"), TestCase("Traps/FireTrap"), TestCase("Traps/ExplosiveBarrel"), TestCase("Traps/TentacleTrap")]
    [TestCase("Props/Hoist"), TestCase("Effects/Icicle")]
    public void TheHeroKnowsWhatHurtHim(string thing)
    {
        PlayAlone();
        var it = RoomContentTests.Put(thing, default);
        Hero.Position = it.Position + (it.Get<Falls>()?.area.Centre ?? default);
        it.Get<ExplosiveItem>()?.Explode();
        it.Get<Falls>()?.Fall();
        Until(() => Hero.playerStatsManager.health.Value < Hero.playerStatsManager.healthLimit.Value, "it hurts him");
        Assert.That(Hero.assailants.Pictures.Count(), Is.EqualTo(1));
    }

    [Test]
    public void WhoHidesFromOneIsSeenByTheOthers()
    {
        var deceived = MeetEnemy("Enemies/NewCultistRifle", new(5, 0));
        var other = Room.AddEnemy(Assets.Load<Template>("Enemies/NewCultistRifle")!, deceived.Position + new Vector2(0, 1));
        Steps(1);
        Hero.Hide("disguise", 100, from: it => it == deceived);
        Assert.That((deceived.IsPlayerSeen(), other.IsPlayerSeen()), Is.EqualTo((false, true)));
    }

    [Test]
    public void WhoeverIsShotFromOutOfSightSeesTheHeroFromThenOn()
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
    public void ABlowIsAnnouncedWhetherItIsSlowOrQuick(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(3, 0));
        int now = 0, flash = 0, hurt = 0;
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
    public void WhoeverWasBlownThroughAWallComesBack(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(3, 0));
        enemy.Position = Room.center + new Vector2(0, 14);
        Steps(430);
        Assert.That(Room.IsPointWithinRoom(enemy.Position));
    }

    [Test]
    public void WhoeverStandsBehindACupboardCanRunAway()
    {
        var mage = MeetEnemy("Enemies/NewCultistMage", new(3, 0));
        Chest.Furniture.Instantiate(mage.Position - new Vector2(0, 0.4f), parent: Room.roomPropsContainer);
        Assert.That(mage.SetOutAnywhere(Layers.Wall | Layers.Border | Layers.Item));
    }

    /// <summary>He would toss in each frame of his rest, until it is his end.</summary>
    [Test]
    public void AFatZombieLivesThroughTheRestAfterABlow()
    {
        var enemy = MeetEnemy("Enemies/FatZombie", new(2, 0));
        enemy.restsUntil = Time.Now + 6;
        Steps(300);
        Assert.That((enemy.IsPlayerInMeleeRange(), enemy.isDead), Is.EqualTo((true, false)));
    }

    /// <summary>Its chance is asked once for each blow, and not in each frame of a rest.</summary>
    [TestCase(1, 0, true, TestName = "whoever knows the hero strikes more often than he rages")]
    [TestCase(3, 0.9f, false, TestName = "so does whoever waits for his turn")]
    public void ARageIsAnEvent(int count, float blowsApart, bool isForeseen)
    {
        MeetEnemy("Enemies/NewCultistMelee", new(2, 0));
        for (int i = 1; i < count; i++) Room.AddEnemy(NewCultistMelee.Template, Hero.Position - new Vector2(2, i));
        ZoneManager.instance!.zoneConfig.blowsApart = blowsApart;
        Hero.isInvulnerable = true;
        int blows = 0, rages = 0;
        foreach (var enemy in Room.enemyList)
        {
            if (isForeseen) enemy.Object.Add<Foresight>();
            enemy.anim.Raised += name =>
            {
                blows += (name == "AttackTrigger" ? 1 : 0);
                rages += (name == "OnRageEnd" ? 1 : 0);
            };
        }
        Steps(3000);
        Assert.That((blows > 15, rages < blows / 2), Is.EqualTo((true, true)), $"{blows} blows, {rages} fits of rage");
    }

    [Test]
    public void WhoeverStandsStillBreathesAlsoWhenTheHeroIsNear()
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
        Assert.That((enemy.IsPlayerInMeleeRange(), seen.Count > 1), Is.EqualTo((true, true)));
    }

    [TestCase("NewCultistMelee"), TestCase("Ghoul"), TestCase("Skeleton"), TestCase("NewCultistRifle"), TestCase("CultistDagonTrident")]
    public void NobodyWalksOnTheSpotWhileHeWaitsForOthers(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(2, 0));
        for (int i = 1; i < 4; i++) Room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, Hero.Position - new Vector2(2, i));
        ZoneManager.instance!.zoneConfig.blowsApart = 0.9f;
        Hero.isInvulnerable = true;
        int[] stood = new int[4];
        int longest = 0;
        for (int frame = 0; frame < 1200; frame++)
        {
            Steps(1);
            for (int i = 0; i < 4; i++)
            {
                var enemy = Room.enemyList[i];
                stood[i] = enemy.anim.Playing == "Move" && enemy.body!.Velocity.Length() < 0.3f ? stood[i] + 1 : 0;
                longest = Math.Max(longest, stood[i]);
            }
        }
        Assert.That(longest, Is.LessThan(20));
    }

    [Test]
    public void NobodyStrikesAHeroWhoStandsInTheIce()
    {
        MeetEnemy("Enemies/Ghast", new(2, 0));
        for (int i = 1; i < 4; i++) Room.AddEnemy(Assets.Load<Template>("Enemies/Ghast")!, Hero.Position - new Vector2(2, i));
        var stats = Hero.playerStatsManager;
        for (int i = 0; i < 900 && GamePlayStateManager.IsHeroFree; i++)
        {
            stats.PushMainValuesToLimits();
            Hero.Betray();
            Steps(1);
        }
        Assert.That(GamePlayStateManager.IsHeroFree, Is.False, "one of them has frozen him");
        Steps(2); // what froze him also hurts
        float health = stats.health.Value;
        for (int i = 0; i < 180 && !GamePlayStateManager.IsHeroFree; i++) Steps(1);
        Assert.That((GamePlayStateManager.IsHeroFree, stats.health.Value), Is.EqualTo((true, health)));
    }

    [Test]
    public void ABlowDoesNotThawWhoeverStandsInTheIce()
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

    [TestCase("NewCultistMelee", ExpectedResult = true, TestName = "whoever walks into a bullet is a step further back for it")]
    [TestCase("GoogNormal", ExpectedResult = false, TestName = "but not who is heavy")]
    [TestCase("Tillinghast", ExpectedResult = false, TestName = "nor a master")]
    public bool ABulletStops(string kind)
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

    [Test]
    public void NobodyStandsBeforeAHeroWhoHasFallen()
    {
        TestZones.room = "test/arena";
        MeetEnemy("Enemies/Ghast", new(0, -0.4f));
        for (int i = -1; i < 2; i += 2) Room.AddEnemy(Ghast.Template, Hero.Position + new Vector2(0.2f * i, -0.5f));
        Hero.Die();
        Steps(120);
        Assert.That(Room.enemyList.Select(it => it.Position - Hero.Position).Where(it => it.Y is < 0 and > -1 && MathF.Abs(it.X) < 0.5f), Is.Empty);
    }

    /// <summary>Each is seen, and so is the hero.</summary>
    [TestCase("GoogNormal"), TestCase("NewCultistMelee")]
    public void ThreeWhoComeOneAboveTheOtherAreNoHeap(string kind)
    {
        const int Frames = 600;
        TestZones.room = "test/arena";
        var first = MeetEnemy("Enemies/" + kind, new(3, 0));
        for (int i = -1; i < 2; i += 2) Room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, first.Position + new Vector2(0, i));
        Steps(120);
        float heap = 0, veil = 0;
        for (int i = 0; i < Frames; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
            Bounds[] seen = [.. Room.enemyList.Select(it => it.damageReciever.Bounds)];
            heap += (Common(seen[0], seen[1]) + Common(seen[1], seen[2]) + Common(seen[0], seen[2])) / Frames;
            if (Hero.mainSprite.Edge.A > 0.5f) veil += 1f / Frames;
        }
        Assert.That(heap, Is.LessThan(0.3f));
        Assert.That(veil, Is.LessThan(0.3f));

        static float Common(in Bounds a, in Bounds b)
        {
            var both = Vector2.Max(default, Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min));
            return both.X * both.Y / Math.Min(a.Size.X * a.Size.Y, b.Size.X * b.Size.Y);
        }
    }
}
