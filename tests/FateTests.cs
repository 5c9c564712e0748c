using LanternsBelow;

/// <summary>Madness and death of the hero, and what follows.</summary>
public sealed class FateTests : FreshWorld
{
    [Test]
    public void EveryHeroDiesInEveryWay([Values(HeroType.Detective, HeroType.Professor, HeroType.Thief, HeroType.Witch, HeroType.Ghoul)] HeroType hero, [Values] DamageType reason)
    {
        HeroTests.PlayAs(hero);
        int told = 0;
        Hero.OnDie += () => told++;
        Hero.DebugDie(reason);
        Steps(400);
        Assert.That((Hero.isDead, told), Is.EqualTo((true, 1)));
    }

    [Test]
    public void AHeroWhoRanAwayMadIsRevivedInTheRoomAndObeysAgain()
    {
        HeroTests.PlayAs(HeroType.Ghoul);
        Steps(60);
        Give("Ankh");
        Hero.DebugDie(DamageType.Mental);
        Steps(10);
        for (int i = 0; i < 900 && Hero.isDead; i++) Steps(1);
        Steps(120);
        Assert.That((Hero.isDead, Hero.mainSprite.Enabled, Hero.circleCollider.Enabled, Hero.body.IsKinematic), Is.EqualTo((false, true, true, false)));
        Assert.That((Room.IsPointWithinRoom(Hero.Position), CanAct), Is.EqualTo((true, true)));
        var start = Hero.Position;
        Steps(30, HeroTests.Holding(Key.A));
        Assert.That(Hero.Position, Is.Not.EqualTo(start));
        Assert.That((Hero.playerStatsManager.mind.Value, Hero.anim.Playing), Is.EqualTo((90f, "Run")));
    }

    [Test]
    public void BelowTwentyTheHeroHearsThatHisMindIsSlipping()
    {
        HeroTests.PlayAs(HeroType.Detective);
        List<bool> heard = [];
        foreach (int mind in new[] { 21, 19, 5, 21 })
        {
            Hero.playerStatsManager.ChangeMindValue(mind - Hero.playerStatsManager.mind.Value);
            heard.Add(Scene.All<AudioSource>().Any(it => it.IsPlaying && it.Clip?.Name.Contains("slipping") == true));
        }
        Assert.That(heard, Is.EqualTo(new[] { false, true, true, false }));
    }

    [Test]
    public void ParasitesComeOutBeforeTheDeathIsReported()
    {
        HeroTests.PlayAs(HeroType.Detective);
        var tuning = PlayerManager.Inst!;
        tuning.parasiteMinDeathTime = tuning.parasiteMaxDeathTime = 1 / 60f; // one second, in minutes
        int told = 0;
        Hero.OnDie += () => told++;
        Hero.effectsManager.SetEffect(GlobalBundles.Get(GlobalEffectName.Parasite).GetCopy());
        Steps(50);
        Assert.That(Hero.isDead, Is.False);
        Steps(130);
        Assert.That((Hero.isDead, told, Scene.All<SlugParasiteNPC>().Count()), Is.EqualTo((true, 0, tuning.numParasitesOnDeath)));
        Steps(180);
        Assert.That((told, Hero.playerStatsManager.reasonDeath.reason), Is.EqualTo((1, DeathReasons.Parasite)));
    }

    [Test]
    public void BleedingIsTheCauseOfDeathAfterAMentalHit()
    {
        HeroTests.PlayAs(HeroType.Ghoul);
        Hero.SetDamage(new(DamageType.Mental, 5), default);
        Steps(5);
        Hero.SetEffect(new Bleeding { duration = 3, value = 100 }, default);
        Steps(5);
        Assert.That((Hero.isDead, Hero.playerStatsManager.reasonDeath.reason), Is.EqualTo((true, DeathReasons.Wounds)));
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
