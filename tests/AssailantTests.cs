using LanternsBelow;

/// <summary>The death screen shows who or what has hurt the hero.</summary>
public sealed class AssailantTests : FreshWorld
{
    [Test]
    public void TheHeroKnowsWhoHurtHimMost()
    {
        var rat = MeetEnemy("Enemies/Rat", new(5, 0));
        var zombie = Room.AddEnemy(Assets.Load<Template>("Enemies/FatZombie")!, Room.center);
        foreach (var enemy in (UnitEnemy[])[rat, zombie, rat]) enemy.meleeWeapon.AttackUnit(Hero, enemy.meleeParams);
        Sprite?[] worstFirst = [zombie.spriteRenderer.Sprite, rat.spriteRenderer.Sprite]; // a blow of the zombie takes more than two of the rat
        Assert.That(Hero.assailants.Pictures, Is.EqualTo(worstFirst));
    }

    [TestCase("NewCultistMage"), TestCase("SerpentMage"), TestCase("WitchEnemy")]
    public void TheHeroKnowsWhoCastASpellAtHim(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(4, 0));
        Until(() => enemy.currentState is MageCast, "somebody casts");
        Until(() => Hero.assailants.Pictures.Any(), "he knows whose it was", seconds: 20);
    }

    [TestCase("MagicCreature"), TestCase("ProfessorEnemy")]
    public void TheHeroKnowsWhoShotHim(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(5, 0));
        Until(() => Hero.assailants.Pictures.Any(), "he knows whose shot it was", seconds: 60);
    }

    /// <summary>Without an entry for the trap, the death screen would show the last enemy.</summary>
    [TestCase("Traps/NeedleTrap"), TestCase("Traps/StoneTrap"), TestCase("Traps/FireTrap"), TestCase("Traps/ExplosiveBarrel"), TestCase("Traps/TentacleTrap")]
    [TestCase("Props/Hoist"), TestCase("Effects/Icicle")]
    public void TheHeroKnowsWhatHurtHim(string thing)
    {
        PlayAlone();
        var it = RoomContentTests.Put(thing, default);
        Hero.Position = it.Position + (it.Get<Falls>()?.area.Centre ?? default);
        it.Get<ExplosiveItem>()?.Explode();
        it.Get<Falls>()?.Fall();
        Until(() => Health < Hero.playerStatsManager.healthLimit.Value, "it hurts him");
        Assert.That(Hero.assailants.Pictures.Count(), Is.EqualTo(1));
    }
}
