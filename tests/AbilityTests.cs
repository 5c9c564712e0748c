using LanternsBelow;

/// <summary>What the hero's items and abilities do for him.</summary>
public sealed class AbilityTests : FreshWorld
{
    static EffectContainer When(EffectActivationType when, EffectFactory effect) => new() { activationType = when, effectFactory = effect };
    static EffectContainer WhileWorn(PassiveEffectFactory effect) => new() { activationType = EffectActivationType.Passive, passiveEffectFactory = effect };

    /// <summary>Puts on a new amulet with these effects.</summary>
    static void Wear(params EffectContainer[] effects) => Hero.inventory.AddNewItem(new() { data = new ClothesData { effects = effects } }, AmuletSlot);

    [Test]
    public void ClothesActWhileTheyAreWorn()
    {
        Play();
        var speed = Hero.playerStatsManager.movementSpeed;
        var gun = Hero.rangedWeapon!;
        float naked = speed.Value;
        Wear(WhileWorn(new() { effectType = PassiveEffectType.ModifyStat, modifyStat = new() { stat = UnitStat.MovementSpeed, value = 2 } }),
            WhileWorn(new() { effectType = PassiveEffectType.FreezeImmune }),
            When(EffectActivationType.OnHit, new() { effectType = SpecialEffectType.Damage, damageType = DamageType.Fire, value = 1 }));
        Steps(1);
        Assert.That(speed.Value, Is.EqualTo(naked + 2));

        Hero.SetEffect(new Freeze(5), default);
        var dummy = Dummy.InTheWay();
        gun.Shoot(UnitParts.Chest, Vector2.UnitX);
        Seconds(0.5);
        Assert.That(Hero.effectsManager.GetAllEffects(), Is.Empty, "he cannot be frozen");
        Assert.That(LostHealth(dummy), Is.EqualTo(gun.parameters.allDamage[0].value + 1), "one more by fire");

        Hero.inventory.DeleteItem(AmuletSlot);
        Steps(1);
        Assert.That(speed.Value, Is.EqualTo(naked));
    }

    [TestCase(false, false, false, TestName = "{m}: refused at full health")]
    [TestCase(true, false, true, TestName = "{m}: used when wounded")]
    [TestCase(false, true, true, TestName = "{m}: used at full health against bleeding")]
    public void ABandageIsUsedOnlyIfItHelps(bool isWounded, bool isBleeding, bool isAllowed)
    {
        Play();
        var bandage = new UsableItemData
        {
            effects = [When(EffectActivationType.OnUse, new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.Health, value = 3, isInstant = true })],
            events = [new LanternsBelow.GamePlayEvents.RemoveCommonEffectEvent { type = EffectVisualType.Bleeding }],
        };
        if (isWounded) Hero.playerStatsManager.ChangeHealthValue(-5);
        if (isBleeding) Hero.SetEffect(new Bleeding { duration = 9, value = 0 }, default);
        Assert.That(Hero.effectsManager.CheckEffect(bandage), Is.EqualTo(isAllowed));
    }

    [Test]
    public void AnItemThatShowsTheMapForSomeOfTheMindIsRefusedWhenTheMapIsKnown()
    {
        Play();
        Zone.isMapRevealed = true;
        Assert.That(Hero.effectsManager.CheckEffect(DataBaseManager.GetItem("Azatoths Eye")), Is.False);
    }

    [Test]
    public void EverythingOnTheBeltIsGoodForSomething()
    {
        Play("Catacombs_Detective");
        Seconds(1);
        Zone.roomCatalog.Find(it => it != Zone.actualRoom)!.isVisited = true;
        int place = Hero.inventory.GetIndexOf(Hero.inventory.usableItems.Find(it => it.slotType == InventorySlotType.Belt)!);
        List<string> useless = [];
        foreach (var thing in Assets.LoadAll<ItemData>("Data").OfType<UsableItemData>().Where(it => it.isUsable && ItemMask.IsHasLayer(it.slotType, (int)InventorySlotType.Belt)))
        {
            BeInNeedOfEverything();
            Hero.inventory.AddNewItem(new() { data = thing }, place);
            Hero.inventory.UseBeltSlot(0);
            bool isLeft = Hero.inventory.allItems[place].isOccupied;
            if (isLeft != thing.isNotDestroyOfUse) useless.Add(thing.Id);
            Seconds(2.5); // fails if an error is logged
        }
        log.Remove("Current Story is empty. Cannot save progress"); // one of the things saves the story
        Assert.That(useless, Is.Empty);
        Assert.That(Hero.isDead, Is.False);

        static void BeInNeedOfEverything()
        {
            Hero.playerStatsManager.ChangeHealthValue(4 - Health);
            Hero.playerStatsManager.ChangeMindValue(50 - Hero.playerStatsManager.mind.Value);
            Hero.playerStatsManager.ChangeEnergyValue(-5);
            Zone.isMapRevealed = false;
            if (!Room.isLiveMonsters) Room.AddEnemy(DeadLight.Template, Room.center);
        }
    }

    [TestCase("AidKit_Small", ExpectedResult = false, TestName = "{m}: an aid kit is refused")]
    [TestCase("Splint", ExpectedResult = false, TestName = "{m}: a splint is refused without a fracture")]
    [TestCase("Splint", GlobalEffectName.BrokenLeg, ExpectedResult = true, TestName = "{m}: a splint is used on a fracture")]
    [TestCase("Funeral Cake", ExpectedResult = true, TestName = "{m}: cake is eaten, since it helps the mind too")]
    [TestCase("Bottled Tide", ExpectedResult = true, TestName = "{m}: a drink that curses is not refused")]
    [TestCase("Cold Coffee", ExpectedResult = true, TestName = "{m}: coffee is drunk, since only health can be too full")]
    [TestCase("Ice Cart Bell", ExpectedResult = true, TestName = "{m}: a bell may be rung in an empty room")]
    [TestCase("Return Ticket", ExpectedResult = false, TestName = "{m}: a ticket is refused while there is no quiet room to go to")]
    public bool AtFullHealth(string thing, GlobalEffectName? wound = null)
    {
        PlayAlone();
        if (wound is { } it) Hero.effectsManager.SetEffect(GlobalBundles.Get(it));
        return Hero.effectsManager.CheckEffect(DataBaseManager.GetItem(thing));
    }

    /// <summary>Food heals once a second, so that a hero with nearly full health may eat it too.</summary>
    [TestCase("Funeral Cake", 6)]
    [TestCase("Ginger Biscuits", 3)]
    [TestCase("Honeycomb", 6)]
    [TestCase("Bottled Tide", 12)]
    [TestCase("Bottled Spring", 12)]
    [TestCase("Funeral Cake", 12, 2)] // the second is eaten while the first still heals
    public void FoodHealsAsMuchAsItPromises(string thing, float gain, int pieces = 1)
    {
        PlayAlone();
        Hero.playerStatsManager.ChangeHealthValue(-15);
        float hurt = Health;
        Hero.inventory.AddNewItem(Pile(thing, pieces), BeltSlot);
        for (int i = 0; i < pieces; i++)
        {
            Hero.inventory.UseBeltSlot(0);
            Steps(20);
        }
        Seconds(13);
        Assert.That(Health - hurt, Is.EqualTo(gain));

        float promised = ((UsableItemData)DataBaseManager.GetItem(thing)!).AmountFor(UnitStat.Health);
        Assert.That(pieces * promised, Is.EqualTo(gain));
    }

    /// <summary>Inner bleeding lowers the limit of the health. The kit that cures it also gives back the health that was cut off.</summary>
    [Test]
    public void WhatHealsAWoundFillsWhatTheWoundTook()
    {
        Play();
        Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.InnerBleeding).GetCopy());
        Steps(2);
        Hero.playerStatsManager.ChangeHealthValue(-8);
        Hero.inventory.AddNewItem(Pile("AidKit_Big"), BeltSlot);
        Hero.inventory.UseBeltSlot(0);
        Steps(2);
        Assert.That(Health, Is.EqualTo(18)); // of 20
    }

    [Test]
    public void ClothesThatTakeMoreHealthThanHeHasLeaveTheHeroALittle()
    {
        Play();
        Wear(WhileWorn(new() { effectType = PassiveEffectType.ModifyStat, modifyStat = new() { stat = UnitStat.HealthLimit, value = -99 } }));
        Steps(5);
        Assert.That(Health, Is.EqualTo(1));
        Assert.That(Hero.isDead, Is.False);
    }

    [Test]
    public void WhatClothesGaveBeyondTheLimitGoesWithThem()
    {
        PlayAlone();
        float limit = Hero.playerStatsManager.energyLimit.Value;
        void Dress() => Wear(WhileWorn(new() { effectType = PassiveEffectType.ModifyStat, modifyStat = new() { stat = UnitStat.EnergyLimit, value = 9 } }));
        Dress();
        Steps(2);
        Hero.playerStatsManager.PushEnergyToLimit();
        Hero.inventory.RemoveItem(AmuletSlot);
        Steps(2);
        Dress();
        Steps(2);
        Assert.That(Hero.playerStatsManager.energy.Value, Is.EqualTo(limit).Within(1));
    }

    [Test]
    public void ADazedHeroWalksSlowerByItsPercent()
    {
        PlayAlone();
        Walk(); // he gets up speed
        float free = Walk();
        Hero.SetEffect(new Stun { duration = 5, value = 60 }, default);
        Steps(2);
        float dazed = Walk();
        Assert.That(dazed / free, Is.EqualTo(0.4f).Within(0.1f));

        static float Walk()
        {
            var from = Hero.Position;
            Seconds(0.5, Hands.Holding(default, Key.D));
            return Vector2.Distance(Hero.Position, from);
        }
    }

    [Test]
    public void AGunThatWasGivenAwayIsOutOfTheHand()
    {
        Play();
        var own = Hero.rangedWeapon!.parameters;
        Hero.inventory.AddNewItem(Pile("Elephant Gun"), WeaponSlot);
        Hero.inventory.RefreshCurrentWeapon();
        Assert.That(Hero.rangedWeapon.parameters, Is.Not.SameAs(own));
        Hero.inventory.RemoveItem(WeaponSlot);
        Assert.That(Hero.rangedWeapon.parameters, Is.SameAs(own));
    }

    [Test]
    public void ASleepersSceneHurtsNoHeroWithoutInput()
    {
        Play();
        Seconds(1);
        Room.Object.AddChild("Director").Add<BossCatSceneHelper>();
        GamePlayStateManager.Inst!.DisableInput();
        Assert.That(IsHurtByABlow(), Is.False);
        GamePlayStateManager.Inst.EnableInput();
        Assert.That(IsHurtByABlow());

        static bool IsHurtByABlow()
        {
            Steps(2);
            Hero.SetDamage(new(DamageType.Physical, 2), default);
            Steps(2);
            return Health < Hero.playerStatsManager.healthLimit.Value;
        }
    }

    [Test]
    public void TheShieldPaysWithEnergyAsLongAsThereIsAny()
    {
        Play();
        var shield = Hero.Object.Add<Shield>();
        float regeneration = Hero.playerStatsManager.energyRegeneration.Value;
        shield.ShieldUse();
        Damage first = new(DamageType.Physical, 12), second = new(DamageType.Physical, 12), fire = new(DamageType.Fire, 5);
        foreach (var damage in new[] { first, second, fire }) shield.ResolveDamage(damage);
        Assert.That(first.value, Is.EqualTo(0));
        Assert.That(second.value, Is.EqualTo(4), "20 energy is paid for 20 damage, and the rest gets through");
        Assert.That(fire.value, Is.EqualTo(5));
        Assert.That(shield.isActive, Is.False);
        Assert.That(Hero.playerStatsManager.energy.Value, Is.EqualTo(0));
        Assert.That(Hero.playerStatsManager.energyRegeneration.Value, Is.EqualTo(regeneration));
        Assert.That(Hero.isKillsParasites, Is.False);

        shield.ShieldUse();
        Hero.playerStatsManager.ResetPlayerStats(); // as a revived hero does
        shield.ShieldUse();
        Assert.That(Hero.playerStatsManager.energyRegeneration.Value, Is.EqualTo(regeneration));
    }

    /// <summary>The two guns shoot in different ways.</summary>
    [TestCase("Repeating Rifle"), TestCase("Lightning Jar")]
    public void ACharmAgainstTheUndeadHurtsNobodyElse(string gun)
    {
        HeroTests.PlayAs(HeroType.Professor);
        Give(gun);
        float harm = HarmOfAShot();
        Assert.That(harm, Is.Positive);
        Give("Salt Cellar");
        Assert.That(HarmOfAShot(), Is.EqualTo(harm));

        static float HarmOfAShot()
        {
            var dummy = Dummy.InTheWay(right: 1.5f);
            Hero.rangedWeapon!.Shoot(UnitParts.Chest, Vector2.UnitX);
            Seconds(1);
            return LostHealth(dummy);
        }
    }
}
