using LanternsBelow;

/// <summary>What each of the five heroes can do.</summary>
public sealed partial class HeroTests : FreshWorld
{
    internal static float Energy => Hero.playerStatsManager.energy.Value;

    /// <summary>Puts this hero into the middle of an empty room. He gets five pieces of an item that is named.</summary>
    internal static void PlayAs(HeroType type, string? special = null)
    {
        DebugProps._hero = true;
        DebugProps.hero = type;
        Play();
        RemoveEnemies();
        Hero.Position = Room.center;
        if (special != null) Give(special, 5);
        Steps(10);
    }

    /// <summary>Holds keys, while the mouse is far to the right of the hero.</summary>
    internal static Hands Holding(params Key[] keys) => Hands.Holding(new(1700, Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest).Y), keys);

    /// <summary>Adds an enemy to the right of the hero.</summary>
    static UnitEnemy AddEnemy(float distance)
    {
        var enemy = Room.AddEnemy(TestEnemy.Template, Hero.Position + new Vector2(distance, 0));
        Steps(1);
        return enemy;
    }

    [Test]
    public void HeUsesWhatIsAtHandAndNothingFurtherAway()
    {
        PlayAlone();
        var chest = Chest.Common.Instantiate(Hero.Position + new Vector2(2.5f, 0), parent: Room.roomPropsContainer);
        Steps(5);
        Assert.That(PlayerTriggerInteractiveObjects.isCanUseItem, Is.False);
        Hero.Position = chest.Position - new Vector2(0.9f, 0);
        Steps(5);
        Assert.That(PlayerTriggerInteractiveObjects.isCanUseItem);
    }

    [TestCase(Key.A, 20, true, TestName = "{m}: to the left")]
    [TestCase(Key.D, 460, false, TestName = "{m}: to the right")]
    public void HeLooksWhereHeGoesAndAims(Key way, float pointer, bool isMirrored)
    {
        PlayAlone();
        Seconds(0.5, Hands.Holding(new(pointer, 135), way, Key.MouseLeft));
        Assert.That(Hero.mainSprite.FlipX, Is.EqualTo(isMirrored));
    }

    [TestCase(HeroType.Detective, 3, Key.MouseLeft, TestName = "{m}: the Detective's gun")]
    [TestCase(HeroType.Detective, 0.9f, Key.F, TestName = "{m}: the Detective's punch")]
    [TestCase(HeroType.Detective, 5, Key.C, "Grenade", TestName = "{m}: the Detective's grenade")]
    [TestCase(HeroType.Professor, 3, Key.MouseLeft, TestName = "{m}: the Professor's gun")]
    [TestCase(HeroType.Professor, 3, Key.Space, TestName = "{m}: the Professor's great shot")]
    [TestCase(HeroType.Professor, 3, Key.C, "Copper Mine", TestName = "{m}: the Professor's mine")]
    [TestCase(HeroType.Thief, 1, Key.MouseLeft, TestName = "{m}: the Thief's blade")]
    [TestCase(HeroType.Thief, 3, Key.C, "Hatpins", TestName = "{m}: the Thief's hatpins")]
    [TestCase(HeroType.Witch, 3, Key.MouseLeft, TestName = "{m}: the Witch's wand")]
    [TestCase(HeroType.Witch, 1, Key.C, TestName = "{m}: the Witch's fire")]
    [TestCase(HeroType.Witch, 3, Key.C, "BoneSkull", TestName = "{m}: the Witch's bone")]
    [TestCase(HeroType.Witch, 1, Key.F, TestName = "{m}: the Witch's ice")]
    [TestCase(HeroType.Ghoul, 1, Key.MouseLeft, TestName = "{m}: the Ghoul's claws")]
    [TestCase(HeroType.Ghoul, 1, Key.C, TestName = "{m}: the Ghoul's power strike")]
    [TestCase(HeroType.Ghoul, 1.5f, Key.Space, TestName = "{m}: the Ghoul's roll")]
    public void EachAttackHurts(HeroType hero, float distance, Key key, string? special = null)
    {
        PlayAs(hero, special);
        var enemy = AddEnemy(distance);
        float health = enemy.unitStatsManager.health.Value;
        Steps(2, Holding(key));
        Steps(40, Holding());
        if (special == "Copper Mine") enemy.Position = Hero.Position + new Vector2(0.5f, 0); // onto the mine
        for (int i = 0; i < 240 && enemy.unitStatsManager.health.Value == health; i++) Steps(1, Holding());
        Assert.That(enemy.unitStatsManager.health.Value, Is.LessThan(health));
    }

    /// <summary>Returns how often an ability is used in three seconds by a hero who always has enough energy.</summary>
    [TestCase(HeroType.Professor, Key.Space, ExpectedResult = 1, TestName = "{m}: the great gun loads for four seconds")]
    [TestCase(HeroType.Witch, Key.F, ExpectedResult = 6, TestName = "{m}: the Witch draws breath for half a second")]
    public int AHeldKeyActsAsOftenAsItMay(HeroType hero, Key key)
    {
        PlayAs(hero);
        int times = 0;
        for (int i = 0; i < 180; i++)
        {
            Hero.playerStatsManager.PushEnergyToLimit();
            float full = Energy;
            Steps(1, Holding(key));
            if (Energy < full - 0.5f) times++;
        }
        return times;
    }

    [TestCase(HeroType.Detective, Key.MouseLeft)]
    [TestCase(HeroType.Detective, Key.F)]
    [TestCase(HeroType.Detective, Key.C, "Grenade")]
    [TestCase(HeroType.Professor, Key.Space)]
    [TestCase(HeroType.Thief, Key.C, "Hatpins")]
    [TestCase(HeroType.Witch, Key.C)]
    [TestCase(HeroType.Witch, Key.F)]
    [TestCase(HeroType.Ghoul, Key.F)]
    public void WhoAttacksIsNoLongerHidden(HeroType hero, Key key, string? special = null)
    {
        PlayAs(hero, special);
        Hero.Hide("rye", 100);
        Assert.That(Hero.isInvisible);
        Steps(2, Holding(key));
        Steps(40, Holding());
        Assert.That(Hero.isInvisible, Is.False);
        Hero.Hide("rye", 100);
        Assert.That(Hero.isInvisible, Is.False, "he cannot hide again so soon");
    }

    [Test, Combinatorial]
    public void AShotIsFiredWithinThreeFrames([Values(HeroType.Detective, HeroType.Professor, HeroType.Witch)] HeroType hero, [Values(0, 90, 180, 270)] float angle)
    {
        PlayAs(hero);
        var pointer = Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest + AngleHelper.DegreeToVector(angle) * 4);
        Steps(2, Hands.Holding(pointer));
        int loaded = Hero.rangedWeapon!.parameters.currentAmmoCount;
        Steps(3, Hands.Holding(pointer, Key.MouseLeft));
        Assert.That(Hero.rangedWeapon.parameters.currentAmmoCount, Is.EqualTo(loaded - 1));
    }

    [TestCase(3, 0)]
    [TestCase(-3, 0)]
    [TestCase(0, -2.5f)]
    public void AMineIsLaidWhereAnEnemyStepsOnItToReachTheHero(float x, float y)
    {
        Vector2 enemyFrom = new(x, y);
        PlayAs(HeroType.Professor, "Copper Mine");
        Hero.isInvulnerable = true;
        var pointer = Camera.Main!.ToPixel(Hero.Position + UnitParts.Chest + 3 * Vector2.Normalize(enemyFrom));
        Steps(1, Hands.Holding(pointer + Vector2.One));
        Steps(3, Hands.Holding(pointer)); // he turns to it
        Steps(2, Hands.Holding(pointer, Key.C));
        Seconds(0.5, Hands.Holding(pointer));
        var enemy = Room.AddEnemy(FatZombie.Template, Hero.Position + enemyFrom);
        Until(() => LostHealth(enemy) > 0, "the enemy steps on the mine", seconds: 20, Hands.Holding(pointer));
    }

    [TestCase(0.5f, false, ExpectedResult = true, TestName = "{m}: a lamp in his way leads him past it")]
    [TestCase(2.5f, false, ExpectedResult = false, TestName = "{m}: a table stops him")]
    [TestCase(0.5f, true, ExpectedResult = false, TestName = "{m}: a thing that is there to be struck stops him")]
    public bool WalkingStraightAtSomething(float height, bool wantsBlow)
    {
        PlayAlone();
        Hero.Position = Room.center - Vector2.UnitX;
        new Template("Test/Post", it =>
        {
            it.Layer = Layers.Item;
            it.Add(new BoxCollider { Size = new(0.5f, height) });
            if (wantsBlow) it.Add<Struck>();
        }).Instantiate(Hero.Position + new Vector2(1, 0), parent: Room.Object);
        Seconds(1.5, Hands.Holding(default, Key.D));
        return Hero.Position.X > Room.center.X + 0.5f;
    }

    [Test]
    public void AHeroWhoShootsOneWayAndWalksAnotherLooksWhereHeShotForTwoSeconds()
    {
        PlayAs(HeroType.Detective);
        Steps(10, Holding(Key.A));
        Assert.That(Hero.faceDirection, Is.EqualTo(Direction4.Left));
        Assert.That(Hero.anim.Playing, Is.EqualTo("Run"));

        Seconds(0.5, Holding(Key.A, Key.MouseLeft)); // to the right, where the mouse is
        float x = Hero.Position.X;
        Steps(20, Holding(Key.A));
        Assert.That(Hero.faceDirection, Is.EqualTo(Direction4.Right));
        Assert.That(Hero.anim.Playing, Is.EqualTo("BackwardsRun"));
        Assert.That(Hero.Position.X, Is.LessThan(x), "he goes on to the left");

        Steps(130, Holding(Key.A));
        Assert.That(Hero.faceDirection, Is.EqualTo(Direction4.Left));
    }

    [TestCase(HeroType.Detective, Key.F)]
    [TestCase(HeroType.Ghoul, Key.C)]
    [TestCase(HeroType.Thief, Key.C, "Hatpins")]
    public void AnAbilityHitsWhatTheMouseIsOnHoweverNear(HeroType hero, Key key, string? special = null)
    {
        PlayAs(hero, special);
        Steps(5, Holding(Key.A)); // he looks the other way
        var enemy = AddEnemy(distance: 0.9f);
        var onEnemy = Camera.Main!.ToPixel(enemy.damageReciever.Bounds.Centre);
        Steps(2, Hands.Holding(onEnemy, key));
        Seconds(0.5, Hands.Holding(onEnemy));
        Assert.That(LostHealth(enemy), Is.Positive);
    }

    [Test]
    public void AGamepadHitsWhatItNearlyAimsAt()
    {
        PlayAs(HeroType.Detective);
        var enemy = Room.AddEnemy(Dummy.Template, Hero.Position + new Vector2(5, 0));
        PadHands pad = PadHands.Holding() with { RightStick = new(1, 0.19f) }; // passes the enemy by a tile
        for (int i = 0; i < 60; i++) Scene.Step(new Hands { Pad = pad });
        Assert.That(LostHealth(enemy), Is.Positive);
    }

    [Test]
    public void ARollDuringAPunchWaitsForTheBlowAndComesRightAfterIt()
    {
        PlayAs(HeroType.Detective);
        var enemy = AddEnemy(distance: 0.9f);
        Steps(2, Holding(Key.F));
        Steps(3, Holding());
        Steps(2, Holding(Key.Space));
        Assert.That(Hero.currentState, Is.InstanceOf<SpellMeleePlayer>());

        Steps(11, Holding());
        Assert.That(Hero.currentState, Is.InstanceOf<SpellFlipPlayer>());
        Assert.That(LostHealth(enemy), Is.Positive, "the blow has landed");

        Seconds(1, Holding());
        Assert.That(Hero.currentState, Is.EqualTo(Hero.idleState), "he rolls only once");
    }

    [Test]
    public void TheShieldPaysForBlowsOnly()
    {
        PlayAs(HeroType.Professor);
        Steps(40, Holding(Key.F));
        Steps(20);
        float health = Health, energy = Energy;
        Hero.SetImunForDamge(isImun: true);
        Hero.SetDamage(new(DamageType.Physical, 5), default);
        Hero.SetImunForDamge(isImun: false);
        Hero.SetDamage(new(DamageType.Physical, 5, DamageMethod.MinePlayer), default);
        Hero.SetDamage(new(DamageType.Physical, 5), default);
        Steps(1);
        Assert.That(Health, Is.EqualTo(health));
        Assert.That(Energy, Is.EqualTo(energy - 5), "only for the last blow: he was immune to the first, and the second was his own mine");

        Hero.SetDamage(new(DamageType.Fire, 5), default);
        Steps(1);
        Assert.That(Health, Is.EqualTo(health - 5), "no shield stops fire");
        Assert.That(Energy, Is.EqualTo(energy - 5));
    }

    [Test]
    public void TheThiefIsInvisibleInHerSmokeUntilHerEnergyIsSpent()
    {
        PlayAs(HeroType.Thief);
        float regeneration = Hero.playerStatsManager.energyRegeneration.Value;
        Steps(2, Holding(Key.F));
        Steps(110);
        Assert.That(Hero.isInvisible);
        Assert.That(Hero.currentState, Is.EqualTo(((Thief)Hero).spell1), "she needs two seconds to make the smoke");

        Steps(470);
        Assert.That(Hero.isInvisible, "for ten seconds");
        Assert.That(Hero.mainSprite.Colour.A, Is.EqualTo(0.5f));
        Assert.That(Energy, Is.EqualTo(0), "no new energy comes meanwhile");

        Seconds(0.5);
        Assert.That(Hero.isInvisible, Is.False);
        Assert.That(Hero.mainSprite.Colour.A, Is.EqualTo(1));
        Assert.That(Hero.playerStatsManager.energyRegeneration.Value, Is.EqualTo(regeneration));
    }

    /// <summary>Even in all the clothes that give her energy, the Thief is seen a fifth of the time.</summary>
    [Test]
    public void TheThiefCannotStayInvisibleForEver()
    {
        PlayAs(HeroType.Thief);
        foreach (string clothes in (string[])["Wedding Dress", "Dancing Shoes", "Night Whistle", "Night Whistle", "Paper Crown"]) Give(clothes);
        Seconds(1);
        Hero.playerStatsManager.PushEnergyToLimit();
        int unseen = 0;
        for (int i = 0; i < 3600; i++)
        {
            Steps(1, i % 20 == 0 ? Holding(Key.F) : default);
            if (Hero.isInvisible) unseen++;
        }
        Assert.That(unseen / 3600f, Is.InRange(0.4f, 0.8f));
    }

    [TestCase(0.4f, true, ExpectedResult = 3, TestName = "{m}: hard blows break an arm, a leg and more in the end")]
    [TestCase(0.4f, false, ExpectedResult = 3, TestName = "{m}: the same loss in another way breaks as much")]
    [TestCase(0.2f, true, ExpectedResult = 0, TestName = "{m}: lighter blows break nothing")]
    public int BrokenBones(float partOfHealth, bool isBlow)
    {
        PlayAs(HeroType.Detective);
        for (int i = 0; i < 100; i++)
        {
            float lost = partOfHealth * Hero.playerStatsManager.healthLimit.Value;
            if (isBlow) Hero.SetDamage(new(DamageType.Physical, lost), Hero.Center);
            else Hero.playerStatsManager.ChangeHealthValue(-lost);
            Steps(1);
            Hero.playerStatsManager.PushHealthToLimit();
        }
        return Hero.effectsManager.GetGlobalEffects().Count;
    }

    [Test]
    public void AMarketThatIsPaidInHealthBreaksNoBonesAndNeverKills()
    {
        PlayAs(HeroType.Detective);
        for (int i = 0; i < 60; i++)
        {
            ZoogMarket.Bleed();
            Assert.That(Health, Is.LessThan(0.7f * Hero.playerStatsManager.healthLimit.Value));
            Hero.playerStatsManager.PushHealthToLimit();
        }
        Assert.That(Hero.effectsManager.GetGlobalEffects(), Is.Empty);
        for (int i = 0; i < 5; i++) ZoogMarket.Bleed();
        Assert.That(Hero.isDead, Is.False);
    }

    [TestCase(Key.Keypad1, EffectVisualType.Fire)]
    [TestCase(Key.Keypad2, EffectVisualType.Ice)]
    [TestCase(Key.Keypad4, EffectVisualType.Acid)]
    [TestCase(Key.Keypad5, EffectVisualType.Heal)]
    [TestCase(Key.Keypad6, EffectVisualType.Invisibility)]
    [TestCase(Key.Keypad7, EffectVisualType.Freeze)]
    [TestCase(Key.Keypad8, EffectVisualType.Stun)]
    public void ADeveloperPutsAnEffectOnTheHeroByItsKey(Key key, EffectVisualType effect)
    {
        PlayAs(HeroType.Detective);
        foreach (bool isDebug in (bool[])[false, true])
        {
            DebugProps.debug = isDebug;
            Steps(2, Holding(key));
            Assert.That(Hero.effectsManager.GetAllEffects().Exists(it => it.GetEffectVisualType() == effect), Is.EqualTo(isDebug));
            Steps(2);
        }
    }

    [Test]
    public void AfterAnyKeysAndEffectsTheHeroStandsAsUsual([ValueSource(typeof(Heroes), nameof(Heroes.All))] HeroType hero)
    {
        PlayAs(hero);
        Key[] keys = [Key.A, Key.W, Key.S, Key.D, Key.Space, Key.C, Key.F, Key.MouseLeft, Key.Q, Key.R];
        string[] troubles = ["Freeze~3", "Stun 60~2", "Push 400", "Invisibility~1", "Invulnerability~1"];
        for (int round = 0; round < 40; round++)
        {
            Hero.playerStatsManager.PushMainValuesToLimits();
            for (int i = 0; i < 12; i++)
            {
                Steps(Rng.Int(1, 14), Hands.Holding(new(Rng.Int(0, 480), Rng.Int(0, 270)), [.. keys.Where(_ => Rng.Int(0, 5) == 0)]));
                if (i == 8) Hero.SetEffect(Effect(troubles[round % troubles.Length]), Hero.Position);
            }
            Seconds(10.5);

            Assert.That(Hero.currentState, Is.EqualTo(Hero.idleState));
            Assert.That(Hero.circleCollider.Enabled);
            Assert.That(Hero.mainSprite.Enabled);
            Assert.That(Hero.mainSprite.Colour.A, Is.EqualTo(1));
            Assert.That(Hero.anim.Speed, Is.EqualTo(1));
            Assert.That(Hero.isInvulnerable, Is.False);
            Assert.That(Hero.isInvisible, Is.False);
            Assert.That(Hero.isFrozen, Is.False);
        }
    }

    [Test]
    public void AHeroWhoIsHitTurnsRedForAMomentAndHasAnOutlineBehindOthers()
    {
        var enemy = MeetEnemy("Enemies/GoogNormal", new(6, 0));
        enemy.isFrozen = true;
        Hero.SetDamage(new(DamageType.Physical, 1), Hero.Position);
        Steps(16);
        Assert.That(Hero.mainSprite.Colour.R, Is.EqualTo(1));
        Assert.That(Hero.mainSprite.Colour.G, Is.LessThan(0.1f));

        Steps(24);
        Assert.That(Hero.mainSprite.Colour, Is.EqualTo(Colour.White));
        Assert.That(Hero.mainSprite.Edge.A, Is.EqualTo(0));

        enemy.Position = Hero.Position - new Vector2(0, 0.5f);
        Steps(1);
        Assert.That(Hero.mainSprite.Edge.A, Is.GreaterThan(0.9f));
    }
}
