using LanternsBelow;

/// <summary>Guns and blades: whom a shot or a blow hits, and how hard.</summary>
public sealed class WeaponTests : FreshWorld
{
    const float SlowShot = 14, FastShot = 30; // tiles a second; over 15 a shot casts rays instead of touching

    static void Shoot(Template kind, Vector2 from, float angle, float speed, params List<Damage> damage) =>
        Bullet.Launch(kind, from, angle).Initialize(speed, shotRange: 12, damage);

    /// <summary>Shoots to the right, out of the hero's hands or from another height above his feet.</summary>
    static void ShootAsHero(float speed, Damage damage, float height = 0.75f) =>
        Shoot(Bullets.BulletOfHero, Hero.Position + new Vector2(0.5f, height), angle: 0, speed, damage);

    static IEnumerable<TestCaseData> Shots()
    {
        const float Chest = 0.75f, OverTheHat = 1.9f;
        foreach (float speed in new[] { SlowShot, FastShot })
        {
            string kind = speed == FastShot ? "fast" : "slow";
            yield return Case("at the chest", Chest, EnemyRace.AnyRace, lost: 4);
            yield return Case("over the hat", OverTheHat, EnemyRace.AnyRace, lost: 0);
            yield return Case("only for his race and another", Chest, EnemyRace.Cultist | EnemyRace.Zoog, lost: 4);
            yield return Case("only for other races", Chest, EnemyRace.Zoog, lost: 0);

            TestCaseData Case(string name, float height, EnemyRace race, float lost) => new TestCaseData(speed, height, race, lost).SetArgDisplayNames($"{kind}, {name}");
        }
    }

    [TestCaseSource(nameof(Shots))]
    public void AShotHurtsTheEnemyWhereThePictureShowsIt(float speed, float height, EnemyRace race, float lost)
    {
        Play();
        var cultist = Dummy.InTheWay();
        cultist.monsterRace = EnemyRace.Cultist;
        ShootAsHero(speed, new(DamageType.Physical, 4) { race = race }, height);
        Seconds(1);
        Assert.That(LostHealth(cultist), Is.EqualTo(lost));
    }

    [Test]
    public void AFastShotMissesAnEnemyThatHasLeftAndHitsOneThatHasCome()
    {
        Play();
        var leaving = Dummy.InTheWay(right: 6);
        var coming = Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(3, 3));
        ShootAsHero(speed: 20, new(DamageType.Physical, 4));
        Steps(2);
        coming.Position = Hero.Position + new Vector2(4, 0);
        leaving.Position += new Vector2(0, 3);
        Seconds(1);
        Assert.That(LostHealth(leaving), Is.EqualTo(0));
        Assert.That(LostHealth(coming), Is.EqualTo(4));
    }

    static IEnumerable<TestCaseData> OddShots()
    {
        const float ToTheLeft = 180, Up = 90;
        yield return new TestCaseData(Bullets.Lump, ToTheLeft).SetArgDisplayNames("a lump");
        yield return new TestCaseData(Bullets.Fan, ToTheLeft).SetArgDisplayNames("the first of a fan");
        yield return new TestCaseData(Bullets.Homing, Up).SetArgDisplayNames("a shot that turns to the hero");
        yield return new TestCaseData(Bullets.Mortar, Up).SetArgDisplayNames("a shot that falls on the hero");
    }

    [TestCaseSource(nameof(OddShots))]
    public void EachKindOfShotReachesTheHero(Template kind, float angle)
    {
        PlayAlone();
        for (int i = 0; i < 4; i++) Shoot(kind, Hero.Position + new Vector2(2, 0.75f), angle, speed: 9, new Damage(DamageType.Physical, 2));
        Seconds(2);
        Assert.That(Health, Is.LessThan(Hero.playerStatsManager.healthLimit.Value));
        Assert.That(Scene.All<Bullet>().Where(it => it.Object.IsActiveInScene), Is.Empty);
    }

    [Test]
    public void AFanSharesTheDamageAndSpendsOneCartridge()
    {
        Play();
        var dummy = Dummy.InTheWay(right: 1.2f);
        var gun = Hero.rangedWeapon!;
        gun.parameters = new()
        {
            allDamage = [new(DamageType.Physical, 12)], projectileAmount = 4, projectileSpeed = 30, shotRange = 5, atkSpeed = 2, magazineSize = 2, currentAmmoCount = 2,
            bulletTemplate = Bullets.Nail,
        };
        ClothesData burnsTargets = new() { effects = [EffectWords.Read("Fire 1", EffectActivationType.OnHit)] };
        Hero.inventory.AddNewItem(new() { data = burnsTargets }, AmuletSlot);

        gun.Shoot(UnitParts.Chest, Vector2.UnitX);
        Assert.That(gun.IsCanAttack(), Is.False);

        Steps(31); // it shoots twice a second
        Assert.That(gun.IsCanAttack());
        Assert.That(gun.parameters.currentAmmoCount, Is.EqualTo(1));
        Assert.That(LostHealth(dummy), Is.EqualTo(12 + 1), "by four nails together, and by fire");
        Assert.That(gun.parameters.allDamage[0].value, Is.EqualTo(12), "the gun itself stays as it was");
    }

    [TestCase(Device.Gamepad, 4)]
    [TestCase(Device.Keyboard, 0)]
    public void OnlyAGamepadHelpsToHitARunningEnemy(Device device, float lost)
    {
        Play();
        var runner = Dummy.InTheWay(right: 7);
        if (device == Device.Gamepad) Steps(2, HoldingPad(Pad.LeftStickButton));
        Hero.rangedWeapon!.parameters = new()
        {
            allDamage = [new(DamageType.Physical, 4)], projectileAmount = 1, projectileSpeed = 10, shotRange = 9, atkSpeed = 2, magazineSize = 2, currentAmmoCount = 2,
            bulletTemplate = Bullets.BulletOfHero,
        };
        runner.body!.Velocity = new(0, 1.5f);
        Hero.rangedWeapon.Shoot(UnitParts.Chest, Vector2.UnitX);
        for (int i = 0; i < 60; i++)
        {
            runner.body.Velocity = new(0, 1.5f);
            Steps(1);
        }
        Assert.That(LostHealth(runner), Is.EqualTo(lost));
    }

    [Test]
    public void AShotLeavesTheMuzzleOfTheGunThatIsInHandNow()
    {
        HeroTests.PlayAs(HeroType.Detective);
        MuzzlePoints muzzle = new(Hero);
        var own = muzzle.Of(Direction4.Right, isMoving: false);
        Give("Deer Rifle");
        Assert.That(muzzle.Of(Direction4.Right, isMoving: false), Is.Not.EqualTo(own));
    }

    /// <summary>The time between two shots is shortened by less than a frame.</summary>
    [Test]
    public void AnItemThatQuickensAGunGivesMoreShots()
    {
        HeroTests.PlayAs(HeroType.Detective);
        Give("Drum Gun");
        var gun = Hero.rangedWeapon!;
        int shots = 0;
        gun.OnShootPerform += () => shots++;
        int before = ShotsInFourSeconds();
        Give("Trigger Finger");
        Assert.That(ShotsInFourSeconds(), Is.GreaterThan(before));

        int ShotsInFourSeconds()
        {
            gun.parameters.currentAmmoCount = 30;
            shots = 0;
            Seconds(4, HeroTests.Holding(Key.MouseLeft));
            return shots;
        }
    }

    [TestCase(1.2f, 0, Direction4.Right, 5, TestName = "{m}: on his right")]
    [TestCase(-1.2f, 0.4f, Direction4.Left, 5, TestName = "{m}: on his left and a little higher")]
    [TestCase(0, 1.5f, Direction4.Up, 5, TestName = "{m}: above him")]
    [TestCase(0, -1.5f, Direction4.Down, 5, TestName = "{m}: below him")]
    [TestCase(-1.2f, 0, Direction4.Right, 0, TestName = "{m}: not behind him")]
    [TestCase(3, 0, Direction4.Right, 0, TestName = "{m}: not too far away")]
    [TestCase(1.9f, 0, Direction4.Right, 5, 1.6f, TestName = "{m}: at the end of a long weapon")]
    [TestCase(0.5f, 0, Direction4.Right, 0, 1.6f, TestName = "{m}: not nearer than a long weapon hits")]
    public void ABlowStrikesOnceAnEnemyWithinReach(float x, float y, Direction4 direction, float lost, float nearest = 0.3f)
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.Position = Hero.Position + new Vector2(x, y);
        PlayerMeleeParams blow = new() { allDamage = [new(DamageType.Physical, 5)], atkSpeed = 2, minAtkRange = nearest, atkRange = 1.3f, hitRadius = 0.25f };
        var blade = Hero.Object.Add(new MeleeWeapon { parameters = blow });
        blade.AttackToDirection(AngleHelper.Direction2Vector(direction));
        Steps(3);
        Assert.That(LostHealth(dummy), Is.EqualTo(lost));
    }

    [Test]
    public void APushMovesAnEnemyThatWalksTheOtherWay()
    {
        Play();
        var dummy = Dummy.InTheWay();
        float from = dummy.Position.X;
        dummy.body!.Velocity = new(-1, 0);
        dummy.SetEffect(new Push { value = 400, useVector = true, vector = Vector2.UnitX }, default);
        Seconds(1);
        Assert.That(dummy.Position.X - from, Is.EqualTo(0.6f).Within(0.2f));
    }

    /// <summary>Each of the eight pieces of a ring has the full damage for whomever it meets.</summary>
    [Test]
    public void AnEnemyInTheMiddleOfARingOfShotsIsHurtBySeveral()
    {
        Play();
        var dummy = Dummy.InTheWay();
        Shoot(Bullets.RingOfHero, dummy.damageReciever.Bounds.Centre, angle: 0, speed: 13, new Damage(DamageType.Electrical, 4));
        Seconds(0.5);
        Assert.That(LostHealth(dummy), Is.InRange(2 * 4, 8 * 4));
    }

    [Test]
    public void ARocketThatRisesIntoAWallBurstsThere()
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.Position = new(Room.center.X, Room.Position.Y + Room.roomRect.Max.Y - 0.7f);
        LaunchRocket(dummy.Position + new Vector2(-1, -1), angle: 90, range: 9);
        Assert.That(LostHealth(dummy), Is.EqualTo(5), "a burst has only the damage of the weapon itself");
    }

    [Test]
    public void ARocketThatMeetsNothingGoesOut()
    {
        Play();
        var dummy = Dummy.InTheWay();
        LaunchRocket(dummy.Position + new Vector2(-1, 0.75f), angle: 0, range: 0.3f);
        Assert.That(LostHealth(dummy), Is.EqualTo(0));
    }

    /// <summary>Launches a rocket of a weapon with 5 damage, whose owner wears something that adds fire, and waits until it is gone.</summary>
    static void LaunchRocket(Vector2 from, float angle, float range)
    {
        Bullet.Launch(Bullets.Rocket, from, angle).Initialize(speed: 11, range, [new(DamageType.Physical, 5), new(DamageType.Fire, 3)]);
        Seconds(1);
    }

    /// <summary>The floor of this room has corners.</summary>
    [Test]
    public void NoShotLeavesTheRoom()
    {
        const float WallHeight = 1.3f, Near = 0.5f;
        Vector2[] around = [default, new(Near, 0), new(-Near, 0), new(0, Near), new(0, -WallHeight), new(Near, -WallHeight), new(-Near, -WallHeight)];
        PlayAlone();
        for (int i = 0; i < 200; i++)
        {
            int angle = i * 37 % 360;
            var bullet = Bullet.Launch(Bullets.BulletOfHero, Room.GetRandomPoint() + UnitParts.Chest, angle);
            bullet.Initialize(i % 2 == 0 ? SlowShot : FastShot, shotRange: 100, []);
            var last = bullet.Position;
            Until(() =>
            {
                if (bullet.IsRunning) last = bullet.Position;
                return !bullet.IsRunning;
            }, "the shot ends", seconds: 10);
            Assert.That(around.Any(it => Room.IsPointWithinRoom(last + it)), $"{last - Room.Position} at {angle} degrees");
        }
    }
}
