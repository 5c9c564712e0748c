using LanternsBelow;

/// <summary>An enemy that stands and does nothing. It has 100 health.</summary>
public sealed class Dummy : UnitEnemy
{
    public static readonly Template Template = Make("Dummy", 1), Small = Make("SmallDummy", 0.6f);

    sealed class Standing : UnitState;

    static Template Make(string name, float size) =>
        new("Test/" + name, it => it.AddEnemy(new Dummy { enemyBaseStats = new(health: 100, movementSpeed: 2, sight: 0) }, new("creatures/newcultistrifle"), size));

    /// <summary>Adds one to the right of the hero, and removes all other enemies.</summary>
    public static Dummy InTheWay(float right = 3)
    {
        var room = ZoneManager.instance!.actualRoom!;
        foreach (var other in room.enemyList.ToArray()) other.Object.Destroy();
        return (Dummy)room.AddEnemy(Template, PlayerManager.instancePlayer!.Position + new Vector2(right, 0));
    }

    protected override void InitStates()
    {
        currentState = new Standing();
        hit = new Standing();
        death = new Standing();
    }
}

public sealed class EffectTests : FreshWorld
{
    static IEnumerable<TestCaseData> Wounds()
    {
        static TestCaseData Case(string name, ISpecialEffect effect, float lost, DamageResist? resist = null) =>
            new TestCaseData(effect, lost, resist).SetArgDisplayNames(name);

        yield return Case("a hit", new Damage(DamageType.Physical, 5), lost: 5);
        yield return Case("a hit through a resistance", new Damage(DamageType.Fire, 10), lost: 7, resist: new(DamageType.Fire, 30));
        yield return Case("a hit on the immune", new Damage(DamageType.Poison, 10), lost: 0, resist: new(DamageType.Poison, 100));
        yield return Case("a periodic hit: one second less than it lasts", new Damage(DamageType.Acid, 2) { duration = 4, isPeriodic = true }, lost: 6);
        yield return Case("a lasting hit that is not periodic", new Damage(DamageType.Ice, 2) { duration = 4 }, lost: 2);
        yield return Case("bleeding, past all resistances", new Bleeding { duration = 4, value = 3 }, lost: 9, resist: new(DamageType.Physical, 100));
        yield return Case("a change for a while is taken back", new ModifyStat { stat = UnitStat.Health, value = -7, duration = 2 }, lost: 0);
        yield return Case("a change without end stays", new ModifyStat { stat = UnitStat.Health, value = -7, duration = -1 }, lost: 7);
        yield return Case("healing stops at the limit", new ModifyStat { stat = UnitStat.Health, value = 7, duration = 4, isInstant = true, isPeriodic = true }, lost: 0);
    }

    [TestCaseSource(nameof(Wounds))]
    public void AnEffectTakesSoMuchHealthInTenSeconds(ISpecialEffect effect, float lost, DamageResist? resist)
    {
        Play();
        var dummy = Dummy.InTheWay();
        if (resist != null) dummy.unitStatsManager.AddResistValue(resist);
        dummy.SetEffect(effect, default);
        Seconds(10);
        Assert.That(LostHealth(dummy), Is.EqualTo(lost).Within(1e-3));
        bool isEndless = effect is ModifyStat { duration: -1 };
        Assert.That(dummy.GetEffectManager().GetAllEffects(), Has.Count.EqualTo(isEndless ? 1 : 0), "an effect that is over is removed");
    }

    [Test]
    public void AHitDoesNotChangeTheAttackersDamage()
    {
        Play();
        var dummy = Dummy.InTheWay();
        var blow = new Damage(DamageType.Fire, 2) { duration = 3, isPeriodic = true };
        for (int i = 0; i < 2; i++)
        {
            dummy.SetDamage(blow, default);
            Hero.SetDamage(blow, default);
            Seconds(3.5);
        }
        Assert.That(blow.GetSimpleEffectContainer()!.Value.value, Is.EqualTo(0));
        Assert.That(blow.value, Is.EqualTo(2));
        Assert.That(blow.IsActive());
        Assert.That(LostHealth(dummy), Is.EqualTo(2 * 2 * 2).Within(1e-3), "two blows, each of which burns twice");
    }

    static IEnumerable<TestCaseData> Pairs()
    {
        static TestCaseData Case(string name, ISpecialEffect first, ISpecialEffect second, bool isFirstIn, bool isSecondIn) =>
            new TestCaseData(first, second, isFirstIn, isSecondIn).SetArgDisplayNames(name);
        static ModifyStat Faster() => new() { stat = UnitStat.MovementSpeed, value = 1, duration = 9 };
        static Damage Poison(float seconds) => new(DamageType.Poison, 1) { duration = seconds, isPeriodic = true };

        yield return Case("new lasting poison takes the place of the old", Poison(seconds: 5), Poison(seconds: 5), isFirstIn: false, isSecondIn: true);
        yield return Case("single hits stand beside it", Poison(seconds: 5), Poison(seconds: 0), isFirstIn: true, isSecondIn: true);
        yield return Case("a new daze takes the place of the old", new Stun { duration = 5 }, new Stun { duration = 5 }, isFirstIn: false, isSecondIn: true);
        yield return Case("nobody is frozen twice", new Freeze(5), new Freeze(5), isFirstIn: true, isSecondIn: false);
        yield return Case("the same number is raised once", Faster(), Faster(), isFirstIn: false, isSecondIn: true);
        yield return Case("another number beside it", Faster(), new ModifyStat { stat = UnitStat.Sight, value = 1, duration = 9 }, isFirstIn: true, isSecondIn: true);
        yield return Case("a change of mind ends a lasting wound", new Damage(DamageType.Physical, 1) { duration = 5, isPeriodic = true },
            new ModifyStat { stat = UnitStat.Mind, value = -1, duration = 9 }, isFirstIn: false, isSecondIn: true);
        yield return Case("curses of two names", new GlobalEffectsContainer([], GlobalEffectName.DagonCurse, 9, isCanBeCancelled: true, isPassive: true),
            new GlobalEffectsContainer([], GlobalEffectName.CthulhuCurse, 9, isCanBeCancelled: true, isPassive: true), isFirstIn: true, isSecondIn: true);
    }

    [TestCaseSource(nameof(Pairs))]
    public void ASecondEffectReplacesJoinsOrIsRefusedByTheFirst(ISpecialEffect first, ISpecialEffect second, bool isFirstIn, bool isSecondIn)
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.SetEffect(first, default);
        Steps(10);
        dummy.SetEffect(second, default);
        var acting = dummy.GetEffectManager().GetAllEffects();
        Assert.That(acting.Contains(first), Is.EqualTo(isFirstIn));
        Assert.That(acting.Contains(second), Is.EqualTo(isSecondIn));
    }

    [Test]
    public void LastingEffectsOnTheHeroAreDescribedCompletely()
    {
        UserProfileController.Initialize();
        LanternsBelow.Localization.LocalizationManager.ChangeLanguage(LanternsBelow.Localization.GameLanguage.English);
        Assert.That(StatWords.Of(GlobalBundles.Get(GlobalEffectName.DagonCurse, "HealthLimit+4")), Is.EqualTo("−0.5 energy a second, +4 health"));
        foreach (var name in Enum.GetValues<GlobalEffectName>())
        {
            var bundle = GlobalBundles.Get(name);
            Assert.That(StatWords.Of(bundle).Split(", ", StringSplitOptions.RemoveEmptyEntries), Has.Length.EqualTo(bundle.effects.Length), name.ToString());
        }
    }

    [Test]
    public void ANewBargainWithTheSameGodEndsTheEarlierOne()
    {
        PlayAlone();
        var stats = Hero.playerStatsManager;
        float energy = stats.energyLimit.Value, health = stats.healthLimit.Value;
        foreach (string gift in (string[])["EnergyLimit+7", "HealthLimit+4"]) Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.DagonCurse, gift).GetCopy());
        Steps(2);
        Assert.That(stats.energyLimit.Value, Is.EqualTo(energy));
        Assert.That(stats.healthLimit.Value, Is.EqualTo(health + 4));
    }

    [Test]
    public void TheSamePotionNeverStacks()
    {
        Play();
        var dummy = Dummy.InTheWay();
        foreach (string potion in (string[])["MeleeAtkDamage+1~9", "MovementSpeed+1~9", "MovementSpeed+1~9", "MovementSpeed+1~9"])
            dummy.SetEffect(Effect(potion), default);
        Steps(2);
        Assert.That(dummy.unitStatsManager.movementSpeed.Value, Is.EqualTo(2 + 1), "his own speed, and one potion");
    }

    [Test]
    public void FrozenEnemiesStandAndThaw()
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.SetEffect(new Freeze(4, percentWeakenEnemies: 30), default);
        Seconds(1.5);
        Assert.That(dummy.isFrozen);
        Assert.That(dummy.unitStatsManager.movementSpeedCoefficient.Value, Is.EqualTo(0));
        Assert.That(dummy.anim.Speed, Is.EqualTo(0));
        Assert.That(dummy.unitStatsManager.GetTotalResistValue(DamageType.Fire), Is.EqualTo(-30));

        Seconds(3);
        Assert.That(dummy.isFrozen, Is.False);
        Assert.That(dummy.unitStatsManager.movementSpeedCoefficient.Value, Is.EqualTo(1));
        Assert.That(dummy.anim.Speed, Is.EqualTo(1));
        Assert.That(dummy.unitStatsManager.GetTotalResistValue(DamageType.Fire), Is.Zero);
    }

    [Test]
    public void AThawedHeroCanActUnlessHeIsDead([Values] bool dies)
    {
        Play();
        Seconds(1);
        Hero.SetEffect(new Freeze(2), default);
        Steps(45);
        Assert.That(Hero.isFrozen);
        Assert.That(CanAct, Is.False);

        if (dies) Hero.HardDie();
        Steps(100); // the two seconds are over
        Assert.That(Hero.isFrozen, Is.False);
        Assert.That(CanAct, Is.EqualTo(!dies));
    }

    [Test]
    public void TheIceOfAnEnemyThatDiedFrozenIsUsedForTheNextOne()
    {
        Play();
        var first = Dummy.InTheWay();
        first.SetEffect(new Freeze(12), default);
        Seconds(1);
        var ice = first.Object.GetBelow<FreezeAnimatorController>()!;
        first.unitStatsManager.AddStatValue(UnitStat.Health, -1000);
        Seconds(8);
        Assert.That(ice.Object.Active, Is.False);

        var second = Dummy.InTheWay();
        second.SetEffect(new Freeze(12), default);
        Seconds(1);
        Assert.That(ice.Object.Parent, Is.EqualTo(second.Object));

        Seconds(3);
        Assert.That(ice.Object.Parent, Is.EqualTo(second.Object));
    }

    [TestCase("Fire 1*20", ExpectedResult = true, TestName = "{m}: fire burns on")]
    [TestCase("MovementSpeed-1~20", ExpectedResult = false, TestName = "{m}: a weakness is not shown any more")]
    public bool IsSeenOnTheDead(string effect)
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.SetEffect(Effect(effect), default);
        Seconds(1);
        var seen = dummy.Object.GetBelow<EffectAnim>()!.Get<SpriteRenderer>()!;
        Assert.That(seen.Enabled, "it is seen on the living");

        dummy.Die();
        Steps(2);
        return seen.Enabled;
    }

    [Test]
    public void ATemporaryLossOfHealthCanKill()
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.unitStatsManager.SetIniHealth(15);
        dummy.SetEffect(new ModifyStat { stat = UnitStat.Health, value = -20, duration = 5 }, default);
        Steps(2);
        Assert.That(dummy.isDead);
        Assert.That(dummy.unitStatsManager.GetStatMainValue(UnitStat.Health), Is.EqualTo(15), "his health without the loss");
    }

    [Test]
    public void WhoIsHealedAsHeIsHitSurvives()
    {
        PlayAlone();
        Hero.playerStatsManager.SetIniHealth(3);
        Hero.SetEffect(new ModifyStat { stat = UnitStat.Health, value = 8, isInstant = true }, default);
        Hero.SetDamage(new(DamageType.Physical, 5), default);
        Steps(2);
        Assert.That(Hero.isDead, Is.False);
        Assert.That(Health, Is.EqualTo(3 + 8 - 5));
    }

    [Test]
    public void ABlowCountsAlsoIfItsTargetIsSwitchedOffAndOnAtThatMoment()
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.SetDamage(new(DamageType.Physical, 5), default);
        dummy.Object.Active = false;
        dummy.Object.Active = true;
        Steps(2);
        Assert.That(LostHealth(dummy), Is.EqualTo(5));
    }

    [Test]
    public void ABlowCountsAlsoIfOtherEffectsArriveInTheSameFrame()
    {
        Play();
        var dummy = Dummy.InTheWay();
        dummy.SetDamage(new(DamageType.Physical, 5), default);
        dummy.SetEffect(new ModifyStat { stat = UnitStat.Mind, value = -1, isInstant = true }, default);
        dummy.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.Common, 1, isCanBeCancelled: true, isPassive: false), default);
        Steps(2);
        Assert.That(LostHealth(dummy), Is.EqualTo(5));
    }
}
