using System.Numerics;
using LanternsBelow;

/// <summary>What stands and lies in rooms: traps, kegs, altars, loot.</summary>
public sealed class RoomContentTests : FreshWorld
{
    static int Hatched => Room.enemyList.OfType<Parasite>().Count();
    static float Health => Hero.playerStatsManager.health.Value;

    internal static void PlayAlone()
    {
        Play();
        RemoveEnemies();
        Steps(5);
    }

    internal static SceneObject Put(string template, Vector2 offset = default) =>
        Assets.Load<Template>(template)!.Instantiate(Room.center + offset, parent: Room.roomPropsContainer);

    [TestCase("NeedleTrap", true)]
    [TestCase("FireTrap", true)]
    [TestCase("StoneTrap", true)]
    [TestCase("MineTrap", false)]
    [TestCase("ElectroTrap", false)]
    [TestCase("Acid0", false)]
    public void ATrapHurtsEverybodyWhoStaysOnIt(string name, bool isWarning)
    {
        PlayAlone();
        Hero.Position = Room.center + new Vector2(-4, 0);
        var trap = Put("Traps/" + name);
        Hero.Position = trap.Position;
        float before = Health;
        Steps(12);
        Hero.Position = Room.center + new Vector2(-4, 0);
        Steps(120);
        if (isWarning) Assert.That(Health, Is.EqualTo(before), "Who leaves at once gets away");
        Hero.playerStatsManager.ChangeHealthValue(before - Health);

        if (!trap.Active) trap = Put("Traps/" + name); // it was for one use
        var enemy = Room.AddEnemy(NewCultistMelee.Template, trap.Position);
        enemy.isFrozen = true;
        float enemyBefore = enemy.unitStatsManager.health.Value;
        for (int i = 0; i < 400 && (Health >= before || enemy.unitStatsManager.health.Value >= enemyBefore); i++)
        {
            (Hero.Position, enemy.Position) = (trap.Position + new Vector2(-0.3f, 0), trap.Position + new Vector2(0.3f, 0));
            Steps(1);
        }
        Assert.That((Health < before, enemy.unitStatsManager.health.Value < enemyBefore), Is.EqualTo((true, true)));
    }

    /// <summary>When a clip strikes, and when a trap is ready again, is told by its clip.</summary>
    [TestCase(TrapType.SingleUse, ExpectedResult = 2)]
    [TestCase(TrapType.Cyclic, ExpectedResult = 1)]
    public int NeedlesComeAgainByTheirClipOrAfterAWhile(TrapType type)
    {
        PlayAlone();
        var trap = Put("Traps/NeedleTrap").Get<NeedleTrap>()!;
        (trap.type, trap.effects) = (type, [EffectWords.Read("Physical 1")]);
        Hero.Position = trap.Position;
        float before = Health;
        Steps(85); // a clip and a half
        return (int)(before - Health);
    }

    [Test]
    public void NeedlesThatAreSwitchedOffOnTheirWayHurtNobody()
    {
        PlayAlone();
        Hero.Position = Put("Traps/NeedleTrap").Position;
        float before = Health;
        Steps(12);
        Zone.objectsStatus.SetStatus("Traps/NeedleTrap", false);
        Steps(60);
        Assert.That(Health, Is.EqualTo(before));
    }

    /// <summary>Flames that come by a clock ask for no step.</summary>
    [Test]
    public void WhomTrapsLetPassIsSafeAlsoWhenItIsTheirTurn()
    {
        PlayAlone();
        EffectContainer lightFeet = new() { activationType = EffectActivationType.Passive, passiveEffectFactory = new() { effectType = PassiveEffectType.TrapsImmune } };
        Hero.inventory.AddNewItem(new() { data = new ClothesData { effects = [lightFeet] } }, 5);
        var trap = Put("Traps/FireTrap").Get<Trap>()!;
        var enemy = Room.AddEnemy(NewCultistMelee.Template, trap.Position);
        (trap.isLed, enemy.isFrozen, Hero.Position) = (true, true, trap.Position);
        enemy.agent!.Enabled = false; // he may have set out already
        float before = Health, enemyBefore = enemy.unitStatsManager.health.Value;
        Steps(3);
        trap.TakeTurn();
        Steps(60);
        Assert.That((Health, enemy.unitStatsManager.health.Value < enemyBefore), Is.EqualTo((before, true)));
    }

    [Test]
    public void WhateverWasInTheAirWhenTheHeroLeftHasComeDownWhenHeReturns()
    {
        PlayAlone();
        var keg = Put("Traps/ExplosiveBarrel");
        var chest = Put("Chests/CommonChest", new(3, 0)).Get<Chest>()!;
        (chest.moneyAmount, chest.intelligenceAmount) = (10, 10);
        Steps(2);
        keg.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 5), keg.Position);
        chest.Use(Hero);
        Steps(5);
        Room.Object.Active = false;
        Room.Object.Active = true;
        Assert.That(keg.Active, Is.False);
        var loot = Room.pickableItemsContainer.Children;
        Assert.That(loot.Select(it => (it.LocalScale, it.Get<Collider>()!.Enabled)), Is.EqualTo(Enumerable.Repeat((Vector2.One, true), 2)));
        Assert.That(loot.Select(it => Vector2.Distance(it.Position, chest.Position)), Has.All.GreaterThan(0.45f));
    }

    [Test]
    public void ACoilThatBreaksStrikesOnceMoreAndIsQuiet()
    {
        PlayAlone();
        var coil = Put("Traps/ElectroTrap");
        Hero.Position = coil.Position + new Vector2(1, 0);
        float before = Health;
        coil.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 10), coil.Position);
        Steps(300);
        Assert.That((Health < before, coil.Active), Is.EqualTo((true, false)));
    }

    [Test]
    public void AHotStoveBurnsWhoLeansOnItOnceASecond()
    {
        PlayAlone();
        var stove = Put("Traps/HotStove");
        Hero.Position = stove.Position + new Vector2(0, -1);
        float before = Health;
        Steps(90, Hands.Holding(default, Key.W));
        Assert.That(before - Health, Is.EqualTo(2));
    }

    [Test]
    public void ArmsOutOfTheFloorLeaveWhoBeatsThemInPeace()
    {
        PlayAlone();
        var trap = Put("Traps/TentacleTrap").Get<TentacleTrap>()!;
        Hero.Position = trap.Position + new Vector2(1, 0.5f);
        float before = Health;
        Steps(240);
        Assert.That(Health, Is.LessThan(before));
        trap.SetDamage(new(DamageType.Physical, 100), trap.Position);
        Steps(60);
        before = Health;
        Steps(240);
        Assert.That((Health, trap.isUp, trap.unitStatsManager.health.Value), Is.EqualTo((before, false, 30f)));
        Steps(480);
        Assert.That(Health, Is.LessThan(before));
    }

    [TestCase("", ExpectedResult = 3)]
    [TestCase("Physical 9", ExpectedResult = 0)]
    [TestCase("Stun 60~1", ExpectedResult = 0)]
    public int AnEggReleasesWhatIsInItUnlessItWasBroken(string by)
    {
        PlayAlone();
        Hero.Position = Room.center + new Vector2(-5, 0);
        var egg = Put("Traps/ParasiteEggsTrap");
        Steps(60);
        Assert.That(Hatched, Is.Zero);
        if (by != "") egg.Get<UnitEnemy>()!.SetEffect(EffectWords.Read(by).effectFactory.GetEffect()!, egg.Position);
        Hero.Position = egg.Position + new Vector2(-1, 0);
        Steps(90);
        return Hatched;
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
        float[] before = [.. near.Select(it => it.unitStatsManager.health.Value)];
        first.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 5), first.Position);
        Steps(2);
        float[] lost = [.. near.Zip(before, (it, health) => health - it.unitStatsManager.health.Value)];
        Assert.That(lost, Has.All.EqualTo(lost[0]).Within(0.01f));
        Assert.That(lost[0], Is.InRange(4, 6));
        Steps(60);
        Assert.That((first.Active, second.Active), Is.EqualTo((false, false)));
    }

    [Test]
    public void WhoTakesOneOfferHasRefusedTheOthers()
    {
        (TestZones.room, ZoneManager.isRoomTestScene) = ("catacombs/two_altars", true);
        Play();
        var altars = Room.roomPropsContainer.AllBelow<Altar>();
        float limit = Hero.playerStatsManager.healthLimit.Value;
        altars[0].Use(Hero);
        foreach (var altar in altars) altar.Use(Hero);
        Steps(90);
        Assert.That(altars.Select(it => (it.Activated, it.disabled)), Is.EqualTo(new[] { (true, false), (false, true), (false, true) }));
        Assert.That(Hero.playerStatsManager.healthLimit.Value, Is.EqualTo(limit - 3));
        Assert.That(Room.pickableItemsContainer.Children, Has.Count.EqualTo(1));
    }

    [Test]
    public void ABlessingWashesOffWhatWasSigned([Values] bool isCursed)
    {
        PlayAlone();
        var effects = Hero.GetEffectManager();
        if (isCursed)
            foreach (var curse in (GlobalEffectName[])[GlobalEffectName.DagonCurse, GlobalEffectName.AzathothCurse]) effects.SetEffect(GlobalBundles.Get(curse)!.GetCopy());
        Put("Altars/AltarBlessing").Get<Altar>()!.Use(Hero);
        Steps(90);
        var slates = Room.pickableItemsContainer.Children.Select(it => it.Get<InventoryItem>()!).ToArray();
        foreach (var slate in slates) slate.Use(Hero);
        Steps(2);
        Assert.That((slates.Length, effects.GetGlobalEffects().Single().name), Is.EqualTo((isCursed ? 1 : 0, GlobalEffectName.AnotherGodsBlessing)));
    }

    [Test]
    public void WhoTakesAnOfferAndIsGoneHasItAllTheSame([Values] bool comesBack)
    {
        (TestZones.room, ZoneManager.isRoomTestScene) = ("catacombs/two_altars", true);
        Play();
        float limit = Hero.playerStatsManager.healthLimit.Value;
        var altar = Room.roomPropsContainer.AllBelow<Altar>()[0];
        altar.Use(Hero);
        Steps(5);
        Assert.That(altar.kept, Is.Empty, "a game that is saved now has neither gift nor price in it");
        if (!comesBack)
        {
            Scene.Load("MainMenu"); // and no error in the log
            Steps(5);
            return;
        }
        Hero.Object.SetParent(null);
        Room.Object.Active = false;
        Room.Object.Active = true;
        Steps(2);
        Assert.That((Hero.playerStatsManager.healthLimit.Value, altar.kept.Length), Is.EqualTo((limit - 3, 1)));
        Assert.That(Room.pickableItemsContainer.Children.Single().Get<Collider>()!.Enabled);
    }

    [Test]
    public void LootLiesApartAndInReachAlsoInACorner([Values(0, 1)] int corner)
    {
        PlayAlone();
        var chest = Put("Chests/CommonChest").Get<Chest>()!;
        if (corner == 1) chest.Object.Position = Room.Position + new Vector2(0.6f, 0.4f);
        (chest.moneyAmount, chest.intelligenceAmount) = (300, 20);
        for (int i = 0; i < 5; i++) chest.additionalItems.Add(DataBaseManager.GetItem("Chocolate")!);
        chest.Use(Hero);
        chest.Use(Hero);
        Steps(60);
        Vector2[] places = [.. Room.pickableItemsContainer.Children.Select(it => it.Position)];
        Assert.That(places, Has.Length.EqualTo(7));
        Assert.That(places.All(Room.IsPointWithinRoom));
        Assert.That(places.SelectMany((a, i) => places.Skip(i + 1).Select(b => Vector2.Distance(a, b))).Min(), Is.GreaterThan(0.5f));
    }

    [Test]
    public void WhatSomebodyKeptInACrateFallsOutOnce()
    {
        PlayAlone();
        var crate = Put("Props/Crate");
        crate.Get<RoomProperty>()!.itemGroups.Single().probability = 100;
        crate.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 50), Room.center);
        Steps(60);
        Assert.That(Room.pickableItemsContainer.Children.Count(), Is.EqualTo(1));
        var resumed = Put("Props/Crate", new(2, 0));
        resumed.Get<StaysBroken>()!.kept = crate.Get<StaysBroken>()!.kept;
        Assert.That(resumed.Active, Is.False);
    }

    [Test]
    public void TheLogNamesWhatABuilderForgot()
    {
        PlayAlone();
        Template stray = NewCultistMelee.Template;
        stray.Instantiate(Room.center);
        Steps(1);
        RandomChest place = new() { epic = [] };
        Room.roomPropsContainer.AddChild("Niche").Add(place);
        Assert.That(place.Initialize(ChestType.EpicChest), Is.Null);
        Chest chest = new() { itemSlots = [new() { probability = 100 }], itemGroups = [new()] };
        Room.roomPropsContainer.AddChild("Trunk").Add(chest);
        chest.InitLoot();
        BossEnemySpawner gate = new() { wave = [new(toProgress: 1, waitSpawnSeconds: 0)] };
        Room.roomPropsContainer.AddChild("Gate").Add(gate);
        gate.StartSpawn(new HalfWay());
        Steps(2);
        ItemDroperHelper.DropItem([new("Feather")], Room, Room.center);
        ItemDroperHelper.DropItem([.. Enumerable.Range(0, 90).Select(_ => ChestItemUtility.MakeMoney(1))], Room, Room.center, dropper: "Trunk");
        Assert.That(log[..^1], Is.EqualTo(new[]
        {
            $"Enemy {stray.Name} is generated in scene root", "Chest list is empty for EpicChest on RandomChest Niche", "Trunk",
                "Trunk Содержит пустые слоты под отдельные предметы", "Nobody comes in a wave of Gate",
            "DroppableObject is not found in Feather",
        }));
        Assert.That(log[^1], Does.Match("^No room to drop [0-9]+ items for Trunk$"));
        log.Clear();
    }

    sealed class HalfWay : BossProgress
    {
        public override float getProgrees => 0.5f;
    }
}
