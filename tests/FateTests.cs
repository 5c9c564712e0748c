using LanternsBelow;

/// <summary>Madness and death of the hero, and what follows.</summary>
public sealed class FateTests : FreshWorld
{
    [Test]
    public void EveryHeroDiesInEveryWay([Values(HeroType.Detective, HeroType.Professor, HeroType.Thief, HeroType.Witch, HeroType.Ghoul)] HeroType hero, [Values] DamageType reason)
    {
        HeroTests.PlayAs(hero);
        int reports = 0;
        Hero.OnDie += () => reports++;
        Hero.DebugDie(reason);
        Steps(400);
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
    public void MadnessInTheInventoryLeadsToTheDeathScreen([Values(HeroType.Detective, HeroType.Professor, HeroType.Thief, HeroType.Witch, HeroType.Ghoul)] HeroType hero)
    {
        HeroTests.PlayAs(hero);
        UIBattleScreen.OpenInventory();
        Steps(5);
        Hero.playerStatsManager.AddStatValue(UnitStat.Mind, -100);
        Steps(800);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
    }
}
