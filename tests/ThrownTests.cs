using LanternsBelow;

public sealed class ThrownTests : FreshWorld
{
    static SceneObject Take(string item) => Zone.pool.GetObject(((SpecialItemData)DataBaseManager.GetItem(item)!).template!);

    [Test]
    public void WallsKeepAGrenadeInTheRoom([Values(0, 45, 90, 180, 200, 270, 330)] int angle, [Values] bool isInCorner)
    {
        Play();
        for (int throws = 0; throws < 4; throws++) // each throw bounces in another way
        {
            if (isInCorner) Hero.Position = Room.Position + Room.roomRect.Max - new Vector2(0.3f, 0.4f);
            var grenade = Take("Grenade");
            grenade.Get<IThrowable>()!.Throw(AngleHelper.DegreeToVector(angle), 15);
            var picture = grenade.Find("Sprite")!.Get<SpriteRenderer>()!;
            for (int i = 0; i < 200 && picture.Enabled; i++) Steps(1);
            Assert.That((picture.Enabled, Room.IsPointWithinRoom(grenade.Position)), Is.EqualTo((false, true)));
            Steps(200);
            Assert.That(grenade.Active, Is.False); // the next throw uses the same object
        }
    }

    /// <summary>The mark is needed since the thrower may be outside of the picture.</summary>
    [Test]
    public void WhatEnemiesThrowShowsFromTheThrowOnWhereItWillLand()
    {
        PlayAlone();
        Hero.Position = Room.center - new Vector2(0, 3);
        MeetEnemy("Enemies/Rat", new(0, 2)).Throw(EnemyThrows.Stone, Hero.Position, spread: 0);
        var stone = Scene.Find<GrenadeProp>()!;
        Steps(2);
        var (seen, landing, away) = (stone.Object.AllBelow<Line>().Single(it => it.Enabled).Position, stone.landing, Vector2.Distance(stone.Position, stone.landing));
        while (stone.isAboutToExplode) Steps(1);
        Assert.That((Vector2.Distance(seen, landing) < 0.01f, away > 2, Vector2.Distance(stone.Position, landing) < 0.01f), Is.EqualTo((true, true, true)));
    }

    [Test]
    public void TheDetectiveThrowsWhatIsInHisSpecialSlot()
    {
        Play();
        List<string> said = [];
        GameUIMessages.OnDisplayText += (text, _) => said.Add(text);
        Steps(20, Hands.Holding(default, Key.C));
        Assert.That(said, Has.Count.EqualTo(1));
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Grenade"), count = 2 });
        Steps(20, Hands.Holding(default, Key.C));
        Steps(60);
        Assert.That(Hero.inventory.specialSlot.item!.count, Is.EqualTo(1));
        Steps(20, Hands.Holding(default, Key.C, Key.D)); // thrown while running
        Assert.That(Hero.inventory.specialSlot.isOccupied, Is.False);
    }

    /// <summary>However near the mouse is.</summary>
    [TestCase(HeroType.Detective, "Grenade", 5), TestCase(HeroType.Witch, "BoneLeg", 3)]
    public void WhatHeThrowsFliesItsWholeWay(HeroType hero, string thing, float range)
    {
        HeroTests.PlayAs(hero, thing);
        var pointer = Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest + new Vector2(1.2f, 0));
        Steps(2, Hands.Holding(pointer, Key.C));
        Until(() => Scene.All<GrenadeProp>().Exists(it => it.Object.IsActiveInScene && Math.Abs(it.Position.X - Hero.Position.X - range) < 0.1f), "it lies there", 2);
    }

    [Test]
    public void ArrowKeysAimAThrowWhileTheGunIsEmpty()
    {
        PlayAlone();
        Hero.rangedWeapon!.parameters.currentAmmoCount = 0;
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Grenade") });
        Steps(20, Hands.Holding(Camera.Picture, Key.Left));
        Steps(20, Hands.Holding(Camera.Picture, Key.Left, Key.C));
        Assert.That(Hero.faceDirection, Is.EqualTo(Direction4.Left));
    }

    /// <summary>A charge has a damage of its own.</summary>
    [TestCase("Throwing Knives", ExpectedResult = 13.6f), TestCase("Exploding Cigar", ExpectedResult = 18)]
    public float CharmsCountForWhatTheThiefThrows(string knives)
    {
        HeroTests.PlayAs(HeroType.Thief, knives);
        foreach (string charm in (string[])["Glass Heart", "Box of Matches"]) ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem(charm) });
        var dummy = Dummy.InTheWay();
        Steps(2, HeroTests.Holding(Key.C));
        Steps(60, HeroTests.Holding());
        return MathF.Round(dummy.unitStatsManager.healthLimit.Value - dummy.unitStatsManager.health.Value, 3);
    }
}
