using LanternsBelow;

/// <summary>What the heroes do with their weapons.</summary>
public sealed partial class HeroTests
{
    [TestCase(HeroType.Thief, "Open Razor", "Second Storey Hooks")]
    [TestCase(HeroType.Ghoul, "Coffin Nails", "Gate Leaf")]
    [TestCase(HeroType.Witch, "Corn Doll", "Besom")]
    public void TheHeroHoldsTheWeaponOfTheFirstSlotAndIsSeenWithIt(HeroType hero, string first, string second)
    {
        PlayAs(hero);
        var own = InHand(); // each hero has a weapon that lies in no slot
        Give(first);
        Give(second);
        var seenFirst = Seen();
        Assert.That(InHand(), Is.SameAs(Of(first)));
        Assert.That(seenFirst, Is.EqualTo(Sheet.Load("world/held/" + first).Sprites[$"{Hero.mainSprite.Sprite!.Grip!.Way}"]));

        Steps(2, Holding(Key.Q));
        Assert.That(InHand(), Is.SameAs(Of(second)));
        Assert.That(Seen(), Is.Not.Null.And.Not.EqualTo(seenFirst));

        Hero.inventory.DropItem(WeaponSlot);
        Assert.That(InHand(), Is.EqualTo(own));
        Assert.That(Seen(), Is.Null);

        static WeaponParams Of(string weapon) => ((WeaponData)DataBaseManager.GetItem(weapon)!).GetWeaponParams();
        static WeaponParams InHand() => (WeaponParams?)Hero.rangedWeapon?.parameters ?? Hero.meleeWeapon!.parameters;
        static Sprite? Seen() => Hero.mainSprite is { Held: { } held, Sprite.Grip: { } grip } ? held[grip.Way] : null;
    }

    [Test]
    public void EveryWeaponHurtsWhoStandsBeforeIt([ValueSource(typeof(Heroes), nameof(Heroes.All))] HeroType hero)
    {
        PlayAs(hero);
        List<string> harmless = [];
        foreach (var weapon in Assets.LoadAll<ItemData>("Data").OfType<WeaponData>().Where(it => ItemMask.IsHasLayer(it.heroTypeMask, (int)hero)))
        {
            Hero.inventory.AddNewItem(new() { data = weapon }, WeaponSlot);
            Hero.inventory.RefreshCurrentWeapon();
            var enemy = Room.AddEnemy(Dummy.Template, Hero.Position + Vector2.UnitX); // resists nothing
            float stood = Hero.Position.X;
            for (int i = 0; i < 240 && LostHealth(enemy) == 0; i++) Steps(1, Holding(Key.MouseLeft));
            if (LostHealth(enemy) == 0) harmless.Add(weapon.Id);
            if (Hero.rangedWeapon != null && Hero.Position.X > stood + 0.05f) harmless.Add(weapon.Id + " throws him forward");
            enemy.Object.Destroy();
            Steps(1);
        }
        Assert.That(harmless, Is.Empty);
    }

    /// <summary>The slowest gun, with two of the amulets that slow a gun down most.</summary>
    [Test]
    public void HoweverSlowAGunIsItFiresAgainAfterAPause([Values] bool isWalking)
    {
        PlayAs(HeroType.Professor);
        Give("Second Authors Rifle");
        for (int i = 0; i < 2; i++) Give("Loaders Thimble");
        Steps(2);
        int shots = 0;
        Hero.rangedWeapon!.OnShootPerform += () => shots++;
        Seconds(5, isWalking ? Holding(Key.MouseLeft, Key.W) : Holding(Key.MouseLeft));
        Assert.That(shots, Is.EqualTo(2));
    }

    /// <summary>The weapon moves while the hero raises it.</summary>
    [Test]
    public void AFlameComesOutOfTheEndOfTheWeapon([Values(-2, 2)] int up)
    {
        PlayAs(HeroType.Witch);
        Give("Hearth Bellows");
        var enemy = Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(0, up));
        List<float> distances = [];
        for (int i = 0; i < 8; i++)
        {
            Steps(1, Hands.Holding(Camera.Main!.ToPixel(enemy.Position + UnitParts.Chest), Key.MouseLeft));
            if (Scene.Find<FlamethrowerFlame>() is { } flame) distances.Add(Vector2.Distance(flame.Position, GunFire.FindMuzzle(Hero.mainSprite)!.Value));
        }
        Assert.That(distances, Is.Not.Empty.And.All.LessThan(0.01f));
        Assert.That(LostHealth(enemy), Is.Positive);
    }

    /// <summary>The enemy must not land behind the hero.</summary>
    [Test]
    public void AHarpoonPullsAnEnemyInFrontOfTheHero([Values(1, 6)] int distance)
    {
        PlayAs(HeroType.Detective);
        Give("Harpoon Gun");
        var enemy = Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(distance, 0));
        Seconds(1, Holding(Key.MouseLeft));
        Assert.That(enemy.Position.X - Hero.Position.X, Is.InRange(1, 3));
    }

    /// <summary>While the player holds the trigger, each click is heard to its end, and then the next one.</summary>
    [Test]
    public void AnEmptyGunClicksAsLongAsItIsReloaded()
    {
        PlayAs(HeroType.Detective);
        var clicks = AudioClip.LoadTakes("effects/gun_empty");
        int heard = 0;
        long latest = 0;
        while (!Hero.rangedWeapon!.isReloading) Steps(1, Holding(Key.MouseLeft));
        while (Hero.rangedWeapon.isReloading)
        {
            Steps(1, Holding(Key.MouseLeft));
            long turn = clicks.Max(it => it.LastChosen);
            if (turn > latest) heard++;
            latest = turn;
        }
        Assert.That(heard, Is.InRange(2, Hero.rangedWeapon.parameters.ReloadTime / clicks.Min(it => it.Length) + 1));
    }

    [Test]
    public void EverythingThatIsThrownOrLaidHurts([Values(HeroType.Detective, HeroType.Professor, HeroType.Thief, HeroType.Witch)] HeroType hero)
    {
        PlayAs(hero);
        Hero.isInvulnerable = true; // he stands near his own mines and fires
        List<string> harmless = [];
        foreach (var thing in Assets.LoadAll<ItemData>("Data").OfType<SpecialItemData>().Where(it => ItemMask.IsHasLayer(it.heroTypeMask, (int)hero)))
        {
            Hero.inventory.AddNewItem(new() { data = thing }, Hero.inventory.GetIndexOf(Hero.inventory.specialSlot));
            Hero.playerStatsManager.PushEnergyToLimit();
            Hero.Position = Room.center;
            var enemy = Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(hero == HeroType.Professor ? 0.6f : 3, 0));
            Steps(2, Holding(Key.C));
            for (int i = 0; i < 300 && LostHealth(enemy) == 0; i++) Steps(1, Holding());
            if (LostHealth(enemy) == 0 || Hero.inventory.specialSlot.isOccupied) harmless.Add(thing.Id);
            enemy.Object.Destroy();
            Steps(40);
        }
        Assert.That(harmless, Is.Empty);
    }

    [TestCase(1, 0.1f)]
    [TestCase(0.9f, 0.8f)]
    [TestCase(-0.8f, 0.8f)]
    [TestCase(0.8f, -0.8f)]
    [TestCase(-0.7f, -0.9f)]
    public void ABladeAlsoHitsASmallEnemyInAnyDirection(float x, float y)
    {
        PlayAs(HeroType.Thief);
        var slime = Room.AddEnemy(Dummy.Small, Hero.Position + new Vector2(x, y));
        Seconds(0.5, Hands.Holding(Camera.Main!.ToPixel(slime.damageReciever.Bounds.Centre), Key.MouseLeft));
        Assert.That(LostHealth(slime), Is.Positive);
    }

    /// <summary>So he keeps up with an enemy that flees. A hero who stands or steps back stays where he wants to be.</summary>
    [TestCase(HeroType.Thief), TestCase(HeroType.Ghoul)]
    public void ABlowOnTheRunCarriesTheHeroForward(HeroType hero)
    {
        PlayAs(hero);
        Assert.That(WayWhileStriking(Key.D), Is.GreaterThan(2.5f));
        Assert.That(WayWhileStriking(), Is.Zero);
        Assert.That(WayWhileStriking(Key.A), Is.LessThan(0.1f));

        static float WayWhileStriking(params Key[] keys)
        {
            Hero.Position = Room.center;
            Steps(20);
            float from = Hero.Position.X;
            Seconds(1, Holding([Key.MouseLeft, .. keys]));
            return Hero.Position.X - from;
        }
    }

    [TestCase(HeroType.Thief), TestCase(HeroType.Ghoul)]
    public void WalkingToAndFroDoesNotMakeABladeQuicker(HeroType hero)
    {
        PlayAs(hero);
        var blade = Hero.meleeWeapon!.parameters;
        int expected = (int)(3 * blade.atkSpeed);
        Assert.That(BlowsInThreeSeconds(isWalking: false), Is.EqualTo(expected).Within(1));
        Assert.That(BlowsInThreeSeconds(isWalking: true), Is.EqualTo(expected).Within(1));

        int BlowsInThreeSeconds(bool isWalking)
        {
            var enemy = Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(0.7f, 0));
            enemy.body!.IsKinematic = true;
            for (int i = 0; i < 180; i++)
            {
                var way = i / 4 % 2 == 0 ? Key.W : Key.S;
                Steps(1, isWalking ? Holding(Key.MouseLeft, way) : Holding(Key.MouseLeft));
            }
            enemy.Object.Destroy();
            return (int)MathF.Round(LostHealth(enemy) / blade.allDamage[0].value);
        }
    }
}
