using LanternsBelow;

/// <summary>Madness and death of the hero, and what follows.</summary>
public sealed class FateTests : FreshWorld
{
    [Test]
    public void EveryHeroDiesInEveryWay([ValueSource(typeof(Heroes), nameof(Heroes.All))] HeroType hero, [Values] DamageType reason)
    {
        HeroTests.PlayAs(hero);
        int reports = 0;
        Hero.OnDie += () => reports++;
        Hero.DebugDie(reason);
        Seconds(7);
        Assert.That(Hero.isDead);
        Assert.That(reports, Is.EqualTo(1));
    }

    [Test]
    public void AHeroWhoRanAwayMadIsRevivedInTheRoomAndObeysAgain()
    {
        HeroTests.PlayAs(HeroType.Ghoul);
        Seconds(1);
        Give("Ankh");
        Hero.DebugDie(DamageType.Mental);
        Steps(10);
        Until(() => !Hero.isDead, "he is revived", seconds: 15);
        Seconds(2);
        Assert.That(Hero.isDead, Is.False);
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(Hero.circleCollider.Enabled);
        Assert.That(Hero.body.IsKinematic, Is.False);
        Assert.That(Hero.playerStatsManager.mind.Value, Is.EqualTo(90));
        Assert.That(Room.IsPointWithinRoom(Hero.Position));
        Assert.That(CanAct);

        var start = Hero.Position;
        Seconds(0.5, HeroTests.Holding(Key.A));
        Assert.That(Hero.Position, Is.Not.EqualTo(start));
        Assert.That(Hero.anim.Playing, Is.EqualTo("Run"));
    }

    [Test]
    public void BelowTwentyTheHeroHearsThatHisMindIsSlipping()
    {
        HeroTests.PlayAs(HeroType.Detective);
        Assert.That(IsHeardAt(mind: 21), Is.False);
        Assert.That(IsHeardAt(mind: 19));
        Assert.That(IsHeardAt(mind: 5));
        Assert.That(IsHeardAt(mind: 21), Is.False);

        static bool IsHeardAt(int mind)
        {
            Hero.playerStatsManager.ChangeMindValue(mind - Hero.playerStatsManager.mind.Value);
            return Scene.All<AudioSource>().Any(it => it.IsPlaying && it.Clip?.Name.Contains("slipping") == true);
        }
    }

    [Test]
    public void ParasitesComeOutBeforeTheDeathIsReported()
    {
        HeroTests.PlayAs(HeroType.Detective);
        var tuning = PlayerManager.Inst!;
        tuning.parasiteMinDeathTime = tuning.parasiteMaxDeathTime = 1 / 60f; // one second, in minutes
        int reports = 0;
        Hero.OnDie += () => reports++;
        Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.Parasite).GetCopy());
        Steps(50);
        Assert.That(Hero.isDead, Is.False);

        Steps(130);
        Assert.That(Hero.isDead);
        Assert.That(Scene.All<SlugParasiteNPC>().Count(), Is.EqualTo(tuning.numParasitesOnDeath));
        Assert.That(reports, Is.EqualTo(0));

        Seconds(3);
        Assert.That(reports, Is.EqualTo(1));
        Assert.That(Hero.playerStatsManager.reasonDeath.reason, Is.EqualTo(DeathReasons.Parasite));
    }

    [Test]
    public void BleedingIsTheCauseOfDeathAfterAMentalHit()
    {
        HeroTests.PlayAs(HeroType.Ghoul);
        Hero.SetDamage(new(DamageType.Mental, 5), default);
        Steps(5);
        Hero.SetEffect(new Bleeding { duration = 3, value = 100 }, default);
        Steps(5);
        Assert.That(Hero.isDead);
        Assert.That(Hero.playerStatsManager.reasonDeath.reason, Is.EqualTo(DeathReasons.Wounds));
    }

    [Test]
    public void MadnessInTheInventoryLeadsToTheDeathScreen([ValueSource(typeof(Heroes), nameof(Heroes.All))] HeroType hero)
    {
        HeroTests.PlayAs(hero);
        UIBattleScreen.OpenInventory();
        Steps(5);
        Hero.playerStatsManager.AddStatValue(UnitStat.Mind, -100);
        Seconds(14);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
    }

    [Test]
    public void FireAfterDeathDoesNotChangeItsCause()
    {
        Play();
        Seconds(1);
        Give("Ankh"); // revives him
        var mind = Hero.playerStatsManager.mind;
        Hero.playerStatsManager.ChangeMindValue(4 - mind.Value);
        Hero.SetEffect(Effect("Fire 0.5*3"), default);
        Hero.SetDamage(new(DamageType.Mental, 6), default);
        Steps(10);
        Assert.That(Hero.isDead);

        Until(() => !Hero.isDead, "he is revived", seconds: 15);
        Assert.That(mind.Value, Is.EqualTo(90), "only a hero who has died of its loss gets his mind back");
    }

    [Test]
    public void ARevivedHeroKeepsOnlyHisCurses()
    {
        Play();
        Seconds(1);
        Hero.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.DagonCurse, 0, isCanBeCancelled: true, isPassive: true), default);
        Hero.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.BrokenLeg, 0, isCanBeCancelled: true, isPassive: true), default);
        Hero.SetEffect(new Stun { duration = 99, value = 50 }, default);
        Give("Ankh");
        float view = Camera.Main!.Size, regeneration = Hero.playerStatsManager.energyRegeneration.Value;
        var shield = Hero.Object.Add<Shield>();
        shield.ShieldUse();
        Hero.DebugDie(DamageType.Fire);
        Seconds(0.5);
        Assert.That(Hero.isDead);
        Assert.That(Hero.IsResurrecting());

        Until(() => !Hero.isDead, "he is revived", seconds: 10);
        Assert.That(Health, Is.EqualTo(Hero.playerStatsManager.healthLimit.Value));
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(Hero.effectsManager.GetAllEffects().Select(it => it.GetGlobalEffectName()), Is.EqualTo(new[] { GlobalEffectName.DagonCurse }));
        Assert.That(Hero.inventory.allItems.Exists(it => it.item?.data?.Id == "Ankh"), Is.False, "one charm pays for one death");
        Assert.That(Camera.Main.Size, Is.EqualTo(view), "the camera went back from his death");
        Assert.That(shield.isActive, Is.False);
        Assert.That(Hero.playerStatsManager.energyRegeneration.Value, Is.EqualTo(regeneration), "nothing is gained by dying behind a shield");
    }

    [Test]
    public void AThiefWhoDiesInvisibleRegainsEnergyAsBefore()
    {
        HeroTests.PlayAs(HeroType.Thief, "Ankh");
        float regeneration = Hero.playerStatsManager.energyRegeneration.Value;
        Steps(2, HeroTests.Holding(Key.F));
        Assert.That(Hero.isInvisible);
        Hero.Die();
        Until(() => !Hero.isDead && CanAct, "she stands up", seconds: 20);
        Seconds(5);
        Assert.That(Hero.playerStatsManager.energyRegeneration.Value, Is.EqualTo(regeneration));
    }
}
