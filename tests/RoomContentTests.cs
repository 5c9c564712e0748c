using LanternsBelow;

/// <summary>Harmless things in rooms: altars, chests, loot.</summary>
public sealed class RoomContentTests : FreshWorld
{
    /// <summary>Puts a thing into the middle of the room, or this far from it.</summary>
    internal static SceneObject Put(string template, Vector2 offset = default) =>
        Assets.Load<Template>(template)!.Instantiate(Room.center + offset, parent: Room.roomPropsContainer);

    [Test]
    public void LootAndRubbleThatWereInTheAirWhenTheHeroLeftLieThereWhenHeReturns()
    {
        PlayAlone();
        var keg = Put("Traps/ExplosiveBarrel");
        var chest = Put("Chests/CommonChest", new(3, 0)).Get<Chest>()!;
        chest.moneyAmount = 10;
        chest.intelligenceAmount = 10;
        Steps(2);
        keg.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 5), keg.Position);
        chest.Use(Hero);
        Steps(5);
        Room.Object.Active = false; // the hero leaves, and comes back
        Room.Object.Active = true;
        Assert.That(keg.Active, Is.False);

        SceneObject[] loot = [.. Room.pickableItemsContainer.Children];
        Assert.That(loot, Has.Length.EqualTo(2));
        Assert.That(loot.Select(it => it.LocalScale), Is.All.EqualTo(Vector2.One), "it has its full size");
        Assert.That(loot.Select(it => it.Get<Collider>()!.Enabled), Is.All.True, "it can be picked up");
        Assert.That(loot.Select(it => Vector2.Distance(it.Position, chest.Position)), Has.All.GreaterThan(0.45f));
    }

    [Test]
    public void AHeroWhoUsesOneAltarHasRefusedTheOthers()
    {
        PlayRoom("catacombs/two_altars");
        var altars = Room.roomPropsContainer.AllBelow<Altar>();
        float limit = Hero.playerStatsManager.healthLimit.Value;
        altars[0].Use(Hero);
        foreach (var altar in altars) altar.Use(Hero);
        Seconds(1.5);
        Assert.That(altars.Select(it => it.Activated), Is.EqualTo((bool[])[true, false, false]));
        Assert.That(altars.Select(it => it.disabled), Is.EqualTo((bool[])[false, true, true]));
        Assert.That(Hero.playerStatsManager.healthLimit.Value, Is.EqualTo(limit - 3), "the price is paid once");
        Assert.That(Room.pickableItemsContainer.Children, Has.Count.EqualTo(1), "there is one gift");
    }

    [Test]
    public void ABlessingEndsAllCursesAndLeavesOneItemForThem([Values] bool isCursed)
    {
        PlayAlone();
        var effects = Hero.GetEffectManager();
        if (isCursed)
            foreach (var curse in (GlobalEffectName[])[GlobalEffectName.DagonCurse, GlobalEffectName.AzathothCurse]) effects.SetEffect(GlobalBundles.Get(curse)!.GetCopy());
        Put("Altars/AltarBlessing").Get<Altar>()!.Use(Hero);
        Seconds(1.5);
        var slates = Room.pickableItemsContainer.Children.Select(it => it.Get<InventoryItem>()!).ToArray();
        foreach (var slate in slates) slate.Use(Hero);
        Steps(2);
        Assert.That(slates.Length, Is.EqualTo(isCursed ? 1 : 0));
        Assert.That(effects.GetGlobalEffects().Single().name, Is.EqualTo(GlobalEffectName.AnotherGodsBlessing));
    }

    [Test]
    public void AnAltarCanBeUsedAsSoonAsItIsOffered()
    {
        PlayRoom("catacombs/two_altars");
        var altar = Room.roomPropsContainer.AllBelow<Altar>()[0];
        Hero.Position = altar.Position - new Vector2(0, 0.7f);
        Until(() => altar.offer.isShown, "it shows its offer", seconds: 1);
        Assert.That(PlayerTriggerInteractiveObjects.isCanUseItem);

        Steps(2, Hands.Holding(default, Key.E));
        Assert.That(altar.isActivate);
    }

    /// <summary>The altar gives its gift, and takes its price, some frames after it was used.</summary>
    [Test]
    public void AHeroWhoLeavesBeforeAnAltarHasActedGetsItsGiftAllTheSame([Values] bool comesBack)
    {
        PlayRoom("catacombs/two_altars");
        float limit = Hero.playerStatsManager.healthLimit.Value;
        var altar = Room.roomPropsContainer.AllBelow<Altar>()[0];
        altar.Use(Hero);
        Steps(5);
        Assert.That(altar.savedState, Is.Empty, "a game that is saved now has neither gift nor price in it");

        if (!comesBack)
        {
            Scene.Load("MainMenu"); // the altar must log no error
            Steps(5);
            return;
        }
        Hero.Object.SetParent(parent: null);
        Room.Object.Active = false;
        Room.Object.Active = true;
        Steps(2);
        Assert.That(Hero.playerStatsManager.healthLimit.Value, Is.EqualTo(limit - 3));
        Assert.That(altar.savedState.Length, Is.EqualTo(1));
        Assert.That(Room.pickableItemsContainer.Children.Single().Get<Collider>()!.Enabled);
    }

    [Test]
    public void LootLiesApartAndInReachAlsoInACorner([Values] bool isInACorner)
    {
        PlayAlone();
        var chest = Put("Chests/CommonChest").Get<Chest>()!;
        if (isInACorner) chest.Object.Position = Room.Position + new Vector2(0.6f, 0.4f);
        chest.moneyAmount = 300;
        chest.intelligenceAmount = 20;
        for (int i = 0; i < 5; i++) chest.additionalItems.Add(DataBaseManager.GetItem("Chocolate")!);
        for (int i = 0; i < 2; i++) chest.Use(Hero); // the second time it is empty
        Seconds(1);
        Vector2[] places = [.. Room.pickableItemsContainer.Children.Select(it => it.Position)];
        Assert.That(places, Has.Length.EqualTo(7), "money, findings and five items");
        Assert.That(places.All(Room.IsPointWithinRoom));
        var distances = places.SelectMany((one, i) => places.Skip(i + 1).Select(other => Vector2.Distance(one, other)));
        Assert.That(distances, Is.All.GreaterThan(0.34f));
        if (!isInACorner) Assert.That(places.Count(it => Vector2.Distance(it, chest.Position) < 0.52f), Is.GreaterThan(2), "some lie close to the chest");
    }

    [Test]
    public void ThingsInACrateFallOutOnce()
    {
        PlayAlone();
        var crate = Put("Props/Crate");
        crate.Get<RoomProperty>()!.itemGroups.Single().probability = 100;
        crate.Get<RoomProperty>()!.SetDamage(new(DamageType.Physical, 50), Room.center);
        Seconds(1);
        Assert.That(Room.pickableItemsContainer.Children.Count(), Is.EqualTo(1));

        var resumed = Put("Props/Crate", new(2, 0));
        resumed.Get<StaysBroken>()!.savedState = crate.Get<StaysBroken>()!.savedState;
        Assert.That(resumed.Active, Is.False);
    }

    [Test]
    public void MistakesInARoomAreLogged()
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
            "Trunk Содержит пустые слоты под отдельные предметы", "A wave of Gate has no enemies",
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
