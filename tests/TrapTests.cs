using LanternsBelow;
using static RoomContentTests;

/// <summary>Things in rooms that hurt: traps, electric coils, stoves, eggs with parasites, powder kegs.</summary>
public sealed class TrapTests : FreshWorld
{
    static int Hatched => Room.enemyList.OfType<Parasite>().Count();

    [TestCase("NeedleTrap", true)]
    [TestCase("FireTrap", false)]
    [TestCase("StoneTrap", true)]
    [TestCase("MineTrap", false)]
    [TestCase("ElectroTrap", false)]
    [TestCase("Acid0", false)]
    public void ATrapHurtsEverybodyWhoStaysOnIt(string name, bool isWarning)
    {
        PlayAlone();
        var farAway = Room.center + new Vector2(-4, 0);
        Hero.Position = farAway;
        var trap = Put("Traps/" + name);
        float before = Health;
        Hero.Position = trap.Position;
        Steps(12);
        Hero.Position = farAway;
        Seconds(2);
        if (isWarning) Assert.That(Health, Is.EqualTo(before), "a hero who leaves at once is not hurt");
        Hero.playerStatsManager.ChangeHealthValue(before - Health);

        if (!trap.Active) trap = Put("Traps/" + name); // some traps work only once
        var enemy = Room.AddEnemy(NewCultistMelee.Template, trap.Position);
        enemy.isFrozen = true;
        for (int i = 0; i < 400 && (Health >= before || LostHealth(enemy) <= 0); i++)
        {
            Hero.Position = trap.Position - new Vector2(0.3f, 0);
            enemy.Position = trap.Position + new Vector2(0.3f, 0);
            Steps(1);
        }
        Assert.That(Health, Is.LessThan(before));
        Assert.That(LostHealth(enemy), Is.Positive);
    }

    [TestCase(TrapType.SingleUse, 2)]
    [TestCase(TrapType.Cyclic, 1)]
    public void OnlyACyclicTrapMakesAPauseBeforeItStrikesAgain(TrapType type, int strikes)
    {
        PlayAlone();
        var trap = Put("Traps/NeedleTrap").Get<NeedleTrap>()!;
        trap.type = type;
        trap.effects = [EffectWords.Read("Physical 1")];
        Hero.Position = trap.Position;
        float before = Health;
        Steps(85); // one and a half times the length of its clip
        Assert.That((int)(before - Health), Is.EqualTo(strikes));
    }

    [Test]
    public void NeedlesThatAreSwitchedOffWhileTheyComeUpHurtNobody()
    {
        PlayAlone();
        Hero.Position = Put("Traps/NeedleTrap").Position;
        float before = Health;
        Steps(12);
        Zone.objectsStatus.SetStatus("Traps/NeedleTrap", isActive: false);
        Seconds(1);
        Assert.That(Health, Is.EqualTo(before));
    }

    /// <summary>Flames that are led by a timer strike without a step on the trap.</summary>
    [Test]
    public void AnImmuneHeroIsSafeAlsoFromTrapsThatATimerLeads()
    {
        PlayAlone();
        EffectContainer lightFeet = new() { activationType = EffectActivationType.Passive, passiveEffectFactory = new() { effectType = PassiveEffectType.TrapsImmune } };
        Hero.inventory.AddNewItem(new() { data = new ClothesData { effects = [lightFeet] } }, AmuletSlot);
        var trap = Put("Traps/FireTrap").Get<Trap>()!;
        var enemy = Room.AddEnemy(NewCultistMelee.Template, trap.Position);
        trap.isLed = true;
        enemy.isFrozen = true;
        Hero.Position = trap.Position;
        enemy.agent!.Enabled = false; // so that the enemy does not walk off the trap
        float before = Health;
        Steps(3);
        trap.TakeTurn();
        Seconds(1);
        Assert.That(Health, Is.EqualTo(before));
        Assert.That(LostHealth(enemy), Is.Positive);

        Hero.Position = Put("Traps/ElectroTrap").Position;
        Seconds(5);
        Assert.That(Health, Is.EqualTo(before), "an electric coil does not hurt him either");
    }

    [Test]
    public void ACoilThatBreaksStrikesOnceMoreAndIsQuiet()
    {
        PlayAlone();
        var coil = Put("Traps/ElectroTrap");
        Hero.Position = coil.Position + new Vector2(1, 0);
        float before = Health;
        coil.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 10), coil.Position);
        Seconds(5);
        Assert.That(Health, Is.LessThan(before));
        Assert.That(coil.Active, Is.False);
    }

    [Test]
    public void AStoveHurtsAHeroWhoTouchesItOnceASecond()
    {
        PlayAlone();
        Hero.Position = Put("Traps/HotStove").Position - new Vector2(0, 1);
        float before = Health;
        Seconds(1.5, Hands.Holding(default, Key.W)); // he walks against it
        Assert.That(before - Health, Is.EqualTo(2));
    }

    [Test]
    public void AcidHurtsAHeroWhoStandsInItOnceASecond()
    {
        PlayAlone();
        Hero.Position = Put("Traps/Acid0").Position;
        float before = Health;
        Seconds(1.5);
        Assert.That(before - Health, Is.EqualTo(3));
    }

    [Test]
    public void WindBlowsAwayFromItsMouth()
    {
        PlayAlone();
        var mouth = Put("Traps/WindRight").Position;
        Hero.Position = mouth + new Vector2(1, 0);
        Seconds(1);
        Assert.That(Hero.Position.X, Is.GreaterThan(mouth.X + 2));
    }

    [Test]
    public void BeatenTentaclesDoNotStrikeForTenSeconds()
    {
        PlayAlone();
        var trap = Put("Traps/TentacleTrap").Get<TentacleTrap>()!;
        Hero.Position = trap.Position + new Vector2(1, 0.5f);
        float before = Health;
        Seconds(4);
        Assert.That(Health, Is.LessThan(before));

        trap.SetDamage(new(DamageType.Physical, 100), trap.Position); // more than they can bear
        Seconds(1);
        before = Health;
        Seconds(4);
        Assert.That(Health, Is.EqualTo(before));
        Assert.That(trap.isUp, Is.False);
        Assert.That(trap.unitStatsManager.health.Value, Is.EqualTo(30), "they have all their health again");

        Seconds(8);
        Assert.That(Health, Is.LessThan(before));
    }

    [Test]
    public void TentaclesNoticeTheHeroOnlyWhenHeStepsInAndStrikeOnceASecondThen()
    {
        PlayAlone();
        var trap = Put("Traps/TentacleTrap").Get<TentacleTrap>()!;
        Assert.That(BlowsAfterAStepIn(isInvisible: true), Is.Empty, "he becomes visible only when he stands there");
        Assert.That(trap.isUp, Is.False);

        int[] blows = BlowsAfterAStepIn(isInvisible: false);
        Assert.That(trap.isUp);
        Assert.That(blows, Has.Length.GreaterThan(3));
        Assert.That(blows.Zip(blows.Skip(1), (one, next) => next - one), Is.All.InRange(59, 62));

        // the frames in which the hero is hurt
        int[] BlowsAfterAStepIn(bool isInvisible)
        {
            Hero.Position = trap.Position + new Vector2(4, 0);
            Steps(2);
            Hero.isInvisible = isInvisible;
            Hero.Position = trap.Position + new Vector2(1, 0.5f);
            Steps(2);
            Hero.isInvisible = false;
            List<int> blows = [];
            for (int frame = 0; frame < 400; frame++)
            {
                float before = Health;
                Steps(1);
                if (Health < before) blows.Add(frame);
            }
            return [.. blows];
        }
    }

    [TestCase("", 3, TestName = "{m}: it is whole")]
    [TestCase("Physical 9", 0, TestName = "{m}: it was broken by a blow")]
    [TestCase("Stun 60~1", 0, TestName = "{m}: it was broken by a shock")]
    public void ParasitesHatchOnlyFromAWholeEggWhenTheHeroComesNear(string effect, int parasites)
    {
        PlayAlone();
        Hero.Position = Room.center + new Vector2(-5, 0);
        var egg = Put("Traps/ParasiteEggsTrap");
        Seconds(1);
        Assert.That(Hatched, Is.Zero);

        if (effect != "") egg.Get<UnitEnemy>()!.SetEffect(Effect(effect), egg.Position);
        Hero.Position = egg.Position + new Vector2(-1, 0);
        Seconds(1.5);
        Assert.That(Hatched, Is.EqualTo(parasites));
    }

    /// <summary>Notes in which seconds it warns and strikes.</summary>
    sealed class InTurn(string name, List<string> told) : Component, ITakesTurns
    {
        readonly double begun = Time.Now;

        public bool isLed { get; set; }
        public void Warn() => Tell("warns");
        public void TakeTurn() => Tell("strikes");

        void Tell(string what) => told.Add($"{name} {what} {Math.Round(Time.Now - begun)}");
    }

    [Test]
    public void TrapsInTurnAreFollowedByARest()
    {
        PlayAlone();
        PutTrap("right", x: 3);
        PutTrap("left", x: -3);
        Rhythm rhythm = new() { beat = 2, rest = 3, warning = 1 }; // seconds
        new Template("Test/Rhythm", it => it.Add(rhythm)).Instantiate(Room.center, parent: Room.roomPropsContainer);
        Seconds(10);
        Assert.That(string.Join(", ", told), Is.EqualTo(
            "left warns 0, left strikes 1, right warns 2, right strikes 3, left warns 7, left strikes 8, right warns 9, right strikes 10"));

        void PutTrap(string name, float x) =>
            new Template("Test/Trap", it => it.Add(new InTurn(name, told))).Instantiate(Room.center + new Vector2(x, 0), parent: Room.roomPropsContainer);
    }

    [Test]
    public void ABlastHurtsTheHeroLessTheFurtherOffHeIs()
    {
        PlayAlone();
        float edge = Hazards.ExplosiveBarrel.Prototype.Get<ExplosiveItem>()!.radius;
        Assert.That(HarmAt(0.7f), Is.GreaterThan(HarmAt(1.3f) + 1));
        Assert.That(HarmAt(edge - 0.02f), Is.GreaterThan(0.89f), "at the edge it still takes about a point");

        static float HarmAt(float distance)
        {
            var keg = Put("Traps/ExplosiveBarrel");
            keg.Get<ExplosiveItem>()!.damage = new(DamageType.Fire, 8);
            Hero.Position = keg.Position + new Vector2(distance, 0);
            float before = Health;
            keg.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 5), keg.Position);
            Steps(2);
            float harm = before - Health;
            Seconds(2); // until the fire is out
            return harm;
        }
    }

    [Test]
    public void ABlastHurtsAllWhomItReachesOnceAndSetsOffTheNextKeg()
    {
        PlayAlone();
        Hero.Position = Room.center + new Vector2(-6, 0);
        var first = Put("Traps/ExplosiveBarrel");
        var second = Put("Traps/ExplosiveBarrel", new(1.5f, 0));
        UnitEnemy[] near = [.. Enumerable.Range(0, 3).Select(i => Room.AddEnemy(NewCultistMelee.Template, first.Position + new Vector2(-1, i * 0.7f - 0.7f)))];
        foreach (var enemy in near) enemy.isFrozen = true;
        first.Get<ExplosiveItem>()!.damage = new(DamageType.Fire, 5);
        Steps(2);
        first.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 5), first.Position);
        Steps(2);
        float[] lost = Array.ConvertAll(near, LostHealth);
        Assert.That(lost, Has.All.EqualTo(lost[0]).Within(0.01f));
        Assert.That(lost[0], Is.InRange(4, 6));

        Seconds(1);
        Assert.That(first.Active, Is.False);
        Assert.That(second.Active, Is.False, "the second one has blown up too");
    }
}
