using LanternsBelow;

/// <summary>Things that heroes and enemies throw.</summary>
public sealed class ThrownTests : FreshWorld
{
    /// <summary>Makes a thing to throw, without a hero who has it.</summary>
    static SceneObject Make(string item) => Zone.pool.GetObject(((SpecialItemData)DataBaseManager.GetItem(item)!).template!);

    [Test]
    public void WallsKeepAGrenadeInTheRoom([Values(0, 45, 90, 180, 200, 270, 330)] int angle, [Values] bool isInCorner)
    {
        Play();
        for (int throws = 0; throws < 4; throws++) // each throw bounces in another way
        {
            if (isInCorner) Hero.Position = Room.Position + Room.roomRect.Max - new Vector2(0.3f, 0.4f);
            var grenade = Make("Grenade");
            grenade.Get<IThrowable>()!.Throw(AngleHelper.DegreeToVector(angle), 15);
            var picture = grenade.Find("Sprite")!.Get<SpriteRenderer>()!;
            Until(() => !picture.Enabled, "the grenade bursts", seconds: 3);
            Assert.That(Room.IsPointWithinRoom(grenade.Position));

            Seconds(3.5);
            Assert.That(grenade.Active, Is.False); // the next throw uses the same object
        }
    }

    /// <summary>The player needs the mark, since the thrower may be outside of the picture.</summary>
    [Test]
    public void AMarkShowsWhereAThingThrownByAnEnemyWillLand()
    {
        PlayAlone();
        Hero.Position = Room.center - new Vector2(0, 3);
        MeetEnemy("Enemies/Rat", new(0, 2)).Throw(EnemyThrows.Stone, Hero.Position, spread: 0);
        var stone = Scene.Find<GrenadeProp>()!;
        Steps(2);
        var mark = stone.Object.AllBelow<Line>().Single(it => it.Enabled).Position;
        Assert.That(Vector2.Distance(stone.Position, mark), Is.GreaterThan(2));

        while (stone.isAboutToExplode) Steps(1);
        Assert.That(Vector2.Distance(stone.Position, mark), Is.LessThan(0.02f));
    }

    [Test]
    public void TheDetectiveThrowsWhatIsInHisSpecialSlot()
    {
        Play();
        GameUIMessages.OnDisplayText += (text, _) => told.Add(text);
        Steps(20, Hands.Holding(default, Key.C));
        Assert.That(told, Has.Count.EqualTo(1), "a message says that the slot is empty");

        Give("Grenade", 2);
        Steps(20, Hands.Holding(default, Key.C));
        Seconds(1);
        Assert.That(Hero.inventory.specialSlot.item!.count, Is.EqualTo(1));

        Steps(20, Hands.Holding(default, Key.C, Key.D)); // thrown while running
        Assert.That(Hero.inventory.specialSlot.isOccupied, Is.False);
    }

    [TestCase(HeroType.Detective, "Grenade", 5)]
    [TestCase(HeroType.Witch, "BoneLeg", 3)]
    public void AThrownThingFliesAsFarAsItCanHoweverNearTheMouseIs(HeroType hero, string thing, float range)
    {
        HeroTests.PlayAs(hero, thing);
        var pointer = Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest + new Vector2(1.2f, 0));
        Steps(2, Hands.Holding(pointer, Key.C));
        Until(() => Scene.All<GrenadeProp>().Exists(it => it.Object.IsActiveInScene && Math.Abs(it.Position.X - Hero.Position.X - range) < 0.1f), "it lands there", seconds: 2);
    }

    [Test]
    public void ArrowKeysAimAThrowWhileTheGunIsEmpty()
    {
        PlayAlone();
        Hero.rangedWeapon!.parameters.currentAmmoCount = 0;
        Give("Grenade");
        Steps(20, Hands.Holding(Camera.Picture, Key.Left));
        Steps(20, Hands.Holding(Camera.Picture, Key.Left, Key.C));
        Assert.That(Hero.faceDirection, Is.EqualTo(Direction4.Left));
    }

    [TestCase("Throwing Knives", 13.6f)]
    [TestCase("Exploding Cigar", 18)]
    public void CharmsForBlowsRaiseTheDamageOfThrownKnivesButNotOfExplosives(string thing, float damage)
    {
        HeroTests.PlayAs(HeroType.Thief, thing);
        foreach (string charm in (string[])["Glass Heart", "Box of Matches"]) Give(charm);
        var dummy = Dummy.InTheWay();
        Steps(2, HeroTests.Holding(Key.C));
        Seconds(1, HeroTests.Holding());
        Assert.That(LostHealth(dummy), Is.EqualTo(damage).Within(0.0005f));
    }
}
