using LanternsBelow;

/// <summary>Guns and blades: whom a shot or a blow hits, and how guns are reloaded.</summary>
public sealed class WeaponTests : FreshWorld
{
    static Bullet Shoot(Template template, Vector2 from, float angle, float speed, List<Damage> damage, List<EffectContainer>? effects = null)
    {
        var bullet = Bullet.Launch(template, from, angle);
        bullet.Initialize(speed, 12, damage, effects);
        return bullet;
    }

    static IEnumerable<TestCaseData> Shots()
    {
        static TestCaseData Case(string name, float speed, float height, EnemyRace race, float lost) => new TestCaseData(speed, height, race, lost).SetArgDisplayNames(name);

        foreach (float speed in new[] { 14, 30 })
        {
            string kind = speed > 15 ? "fast" : "slow";
            yield return Case($"{kind}, at the chest", speed, height: 0.75f, EnemyRace.AnyRace, lost: 4);
            yield return Case($"{kind}, over the hat", speed, height: 1.9f, EnemyRace.AnyRace, lost: 0);
            yield return Case($"{kind}, only for his race and another", speed, height: 0.75f, EnemyRace.Cultist | EnemyRace.Zoog, lost: 4);
            yield return Case($"{kind}, only for other races", speed, height: 0.75f, EnemyRace.Zoog, lost: 0);
        }
    }

    [TestCaseSource(nameof(Shots))]
    public void AShotHurtsTheEnemyWhereThePictureShowsIt(float speed, float height, EnemyRace race, float lost)
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.monsterRace = EnemyRace.Cultist;
        Shoot(Bullets.BulletOfHero, Hero.Position + new Vector2(0.5f, height), angle: 0, speed, [new(DamageType.Physical, 4) { race = race }]);
        Steps(60);
        Assert.That(LostHealth(dummy), Is.EqualTo(lost));
    }

    [Test]
    public void AFastShotMissesAnEnemyThatHasLeftAndHitsOneThatHasCome()
    {
        Play();
        Dummy left = Dummy.InTheWay(right: 6), came = (Dummy)Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(3, 3));
        Shoot(Bullets.BulletOfHero, Hero.Position + new Vector2(0.5f, 0.75f), angle: 0, speed: 20, [new(DamageType.Physical, 4)]);
        Steps(2);
        came.Position = Hero.Position + new Vector2(4, 0);
        left.Position += new Vector2(0, 3);
        Steps(60);
        Assert.That((LostHealth(left), LostHealth(came)), Is.EqualTo((0f, 4f)));
    }

    static IEnumerable<TestCaseData> OddShots()
    {
        yield return new TestCaseData(Bullets.Lump, 180f).SetArgDisplayNames("a lump");
        yield return new TestCaseData(Bullets.Fan, 180f).SetArgDisplayNames("the first of a fan");
        yield return new TestCaseData(Bullets.Homing, 90f).SetArgDisplayNames("a shot that turns to the hero");
        yield return new TestCaseData(Bullets.Mortar, 90f).SetArgDisplayNames("a shot that falls on the hero");
    }

    [TestCaseSource(nameof(OddShots))]
    public void EachKindOfShotReachesTheHero(Template template, float angle)
    {
        Play();
        RemoveEnemies();
        for (int i = 0; i < 4; i++) Shoot(template, Hero.Position + new Vector2(2, 0.75f), angle, speed: 9, [new(DamageType.Physical, 2)]);
        Steps(120);
        Assert.That(Health, Is.LessThan(Hero.playerStatsManager.healthLimit.Value));
        Assert.That(Scene.All<Bullet>().Where(it => it.Object.IsActiveInScene), Is.Empty);
    }

    [Test]
    public void AFanSharesTheDamageAndSpendsOneCartridge()
    {
        Play();
        var dummy = Dummy.InTheWay(right: 1.2f);
        Hero.rangedWeapon!.parameters = new()
        {
            allDamage = [new(DamageType.Physical, 12)], projectileAmount = 4, projectileSpeed = 30, shotRange = 5, atkSpeed = 2, magazineSize = 2, currentAmmoCount = 2,
            bulletTemplate = Bullets.Nail,
        };
        ClothesData burnsTargets = new() { effects = [EffectWords.Read("Fire 1", EffectActivationType.OnHit)] };
        Hero.inventory.AddNewItem(new() { data = burnsTargets }, AmuletSlot);
        Hero.rangedWeapon!.Shoot(UnitParts.Chest, Vector2.UnitX);
        Assert.That(Hero.rangedWeapon!.IsCanAttack(), Is.False);
        Steps(31);
        Assert.That((LostHealth(dummy), Hero.rangedWeapon!.parameters.currentAmmoCount, Hero.rangedWeapon!.IsCanAttack()), Is.EqualTo((13f, 1, true)));
        Assert.That(Hero.rangedWeapon!.parameters.allDamage[0].value, Is.EqualTo(12));
    }

    [TestCase(Device.Gamepad, 4), TestCase(Device.Keyboard, 0)]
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
        for (int i = 0; i < 60; i++)
        {
            runner.body!.Velocity = new(0, 1.5f);
            if (i == 0) Hero.rangedWeapon.Shoot(UnitParts.Chest, Vector2.UnitX);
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
        int InFourSeconds()
        {
            gun.parameters.currentAmmoCount = 30;
            shots = 0;
            Steps(240, HeroTests.Holding(Key.MouseLeft));
            return shots;
        }
        int before = InFourSeconds();
        Give("Trigger Finger");
        Assert.That(InFourSeconds(), Is.GreaterThan(before));
    }

    /// <summary>Empties the gun, does something else while it is reloaded, and returns the cartridges in it.</summary>
    [TestCase("pockets", ExpectedResult = 6, TestName = "{m}: whoever looks into his pockets goes on loading")]
    [TestCase("door", ExpectedResult = 2, TestName = "{m}: who walks through a door stops loading")]
    [TestCase("half", ExpectedResult = 3, TestName = "{m}: cartridges go in evenly")]
    [TestCase("tap", ExpectedResult = 6, TestName = "{m}: pulling the trigger does not end it")]
    [TestCase("roll", ExpectedResult = 6, TestName = "{m}: who asks for it in a roll loads after it")]
    [TestCase("twin", ExpectedResult = 5, TestName = "{m}: the other gun of the same kind has its own cartridges")]
    [TestCase("drag", ExpectedResult = 5, TestName = "{m}: a gun of the same kind from the bag has its own cartridges")]
    [TestCase("early", ExpectedResult = 4, TestName = "{m}: what is still in the gun stays there")]
    [TestCase("punch", ExpectedResult = 6, TestName = "{m}: who strikes right after the last shot loads as soon as he stands")]
    public int CartridgesAfterLoading(string meanwhile)
    {
        Play();
        RemoveEnemies();
        var gun = Hero.rangedWeapon!;
        var fire = Hands.Holding(new(400, 130), Key.MouseLeft);
        void ShootUntilItIsReloaded()
        {
            while (!gun.isReloading) Steps(1, fire);
        }
        switch (meanwhile)
        {
            case "early":
                gun.parameters.currentAmmoCount = 4;
                gun.StartReload();
                Steps(10);
                break;
            case "roll":
                gun.parameters.currentAmmoCount = 1;
                Steps(3, Hands.Holding(default, Key.Space));
                Steps(2, Hands.Holding(default, Key.R));
                Steps(120);
                break;
            case "punch":
                while (gun.parameters.currentAmmoCount > 0) Steps(1, fire);
                Steps(2, Hands.Holding(new(400, 130), Key.F));
                Steps(240);
                break;
            case "twin" or "drag":
                for (int i = 0; i < 3; i++) Give("Snub Revolver");
                ShootUntilItIsReloaded();
                if (meanwhile == "twin") Steps(2, Hands.Holding(default, Key.Q));
                else Hero.inventory.ResolveItemDrop(new(Hero.inventory.GetIndexOf(Hero.inventory.bagItems[0]), Hero.inventory), new(WeaponSlot, Hero.inventory));
                Steps(20);
                break;
            case "half":
                ShootUntilItIsReloaded();
                Steps((int)(60 * gun.parameters.ReloadTime * 0.55f));
                break;
            case "tap":
                ShootUntilItIsReloaded();
                for (int i = 0; i < 60 * gun.parameters.ReloadTime * 0.8f; i++) Steps(1, i % 6 < 3 ? default : fire);
                while (gun.isReloading) Steps(1);
                break;
            default:
                ShootUntilItIsReloaded();
                while (gun.parameters.currentAmmoCount < 2) Steps(1);
                Assert.That(gun.isReloading);
                if (meanwhile == "door") Hero.ChangeRoom();
                else
                {
                    GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.inventoryWindow);
                    Steps(20);
                    UIGameCommonButtons.ReturnToButtleScreen();
                }
                Steps(120);
                break;
        }
        return gun.parameters.currentAmmoCount;
    }

    [TestCase(1.9f, 0, Direction4.Right, 5, 1.6f), TestCase(0.5f, 0, Direction4.Right, 0, 1.6f)] // a weapon that only hits from 1.6 tiles on
    [TestCase(1.2f, 0, Direction4.Right, 5), TestCase(-1.2f, 0.4f, Direction4.Left, 5), TestCase(0, 1.5f, Direction4.Up, 5), TestCase(0, -1.5f, Direction4.Down, 5)]
    [TestCase(-1.2f, 0, Direction4.Right, 0), TestCase(3, 0, Direction4.Right, 0)]
    public void ABlowStrikesOnceAnEnemyWithinReach(float x, float y, Direction4 direction, float lost, float nearest = 0.3f)
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.Position = Hero.Position + new Vector2(x, y);
        var blade = Hero.Object.Add(new MeleeWeapon
        {
            parameters = new()
            {
                allDamage = [new(DamageType.Physical, 5)], atkSpeed = 2, minAtkRange = nearest,
                atkRange = 1.3f, hitRadius = 0.25f
            }
        });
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
        Steps(60);
        Assert.That(dummy.Position.X - from, Is.EqualTo(0.6f).Within(0.2f));
    }

    /// <summary>Each piece of a ring has the full damage for whomever it meets.</summary>
    [Test]
    public void AnEnemyInTheMiddleOfARingOfShotsIsHurtBySeveral()
    {
        Play();
        var dummy = Dummy.InTheWay();
        Shoot(Bullets.RingOfHero, dummy.damageReciever.Bounds.Centre, angle: 0, speed: 13, [new(DamageType.Electrical, 4)]);
        Steps(30);
        Assert.That(LostHealth(dummy), Is.AtLeast(8).And.AtMost(32));
    }

    [TestCase(90, ExpectedResult = 5, TestName = "{m}: a rocket that rises into a wall bursts there")]
    [TestCase(0, ExpectedResult = 0, TestName = "{m}: a rocket that meets nothing goes out")]
    public float HarmOfARocket(float angle)
    {
        Play();
        var dummy = Dummy.InTheWay();
        if (angle > 0) dummy.Position = new(Room.center.X, Room.Position.Y + Room.roomRect.Max.Y - 0.7f);
        var rocket = Bullet.Launch(Bullets.Rocket, dummy.Position + new Vector2(-1, angle > 0 ? -1 : 0.75f), angle);
        rocket.Initialize(11, angle > 0 ? 9 : 0.3f, [new(DamageType.Physical, 5), new(DamageType.Fire, 3)]);
        Steps(60);
        return LostHealth(dummy);
    }

    /// <summary>The floor of this room has corners.</summary>
    [Test]
    public void NoShotLeavesTheRoom()
    {
        Play();
        RemoveEnemies();
        var room = Room;
        for (int i = 0; i < 200; i++)
        {
            var bullet = Bullet.Launch(Bullets.BulletOfHero, room.GetRandomPoint() + UnitParts.Chest, i * 37 % 360);
            bullet.Initialize(i % 2 == 0 ? 14 : 30, 100, []);
            var last = bullet.Position;
            for (int step = 0; step < 600 && bullet.IsRunning; step++)
            {
                last = bullet.Position;
                Steps(1);
            }
            Assert.That(bullet.IsRunning, Is.False);
            Vector2[] around = [default, new(0.5f, 0), new(-0.5f, 0), new(0, 0.5f), new(0, -1.3f), new(0.5f, -1.3f), new(-0.5f, -1.3f)]; // walls are 1.3 tiles high
            Assert.That(around.Any(it => room.IsPointWithinRoom(last + it)), $"{last - room.Position} at {i * 37 % 360} degrees");
        }
    }
}
