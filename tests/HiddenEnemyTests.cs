using LanternsBelow;

/// <summary>An enemy under the floor can neither be seen nor hit, whatever happens above. It goes there when it cannot see the hero, so he is invisible here.</summary>
public sealed class HiddenEnemyTests : FreshWorld
{
    /// <summary>An enemy goes on burning under the floor. If that brings it up, it must be seen and hit.</summary>
    [TestCase("NewSlime")]
    [TestCase("MidMiniShoggoth")]
    [TestCase("SlimeTurret")]
    public void ABurningEnemyUnderTheFloorStaysThereOrCanBeHit(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(3, 0));
        enemy.hitAnimationChance = 100;
        Hero.isInvulnerable = true;
        Seconds(2);
        Hero.isInvisible = true;
        Until(() => !enemy.damageReciever.Enabled, "it goes under the floor", seconds: 5);

        enemy.SetEffect(Effect("Fire 0.1*3"), enemy.Position);
        for (int i = 0; i < 240; i++)
        {
            Hero.isInvisible = i < 60; // for a second
            Steps(1);
            Assert.That(enemy.spriteRenderer.Enabled, Is.EqualTo(enemy.damageReciever.Enabled), $"seen and hit, or neither, in {enemy.currentState}");
        }
        if (enemy is SlimeTurret turret) Assert.That(turret.lumps.Select(it => it.spriteRenderer.Enabled), Has.All.True, "its lumps come up with it");
    }

    /// <summary>Enemies take turns, so one that has risen beside the hero may have to wait with its first blow.</summary>
    [Test]
    public void AnUndeadThatRisesWhileOthersStrikeAttacksAfterThem()
    {
        var undead = MeetEnemy("Enemies/Skeleton", new(0.7f, 0));
        Hero.isInvulnerable = true;
        for (int i = 0; i < 180; i++)
        {
            if (i < 90) Room.TakeTurn(undead, undead.TimeOfBlow); // as if another enemy struck at the same time
            Steps(1);
        }
        Assert.That(undead.currentState, Is.Not.InstanceOf<SkeletonZombieHidden>());
    }

    [TestCase("SlowZombie")]
    [TestCase("DesertBug")]
    [TestCase("NewSlime")]
    [TestCase("SlimeTurret")]
    public void AnEnemyUnderTheFloorStaysThereWhenTheHeroDies(string kind)
    {
        var enemy = MeetEnemy("Enemies/" + kind, new(3, 0));
        Hero.isInvisible = true;
        var lying = enemy.currentState;
        Steps(5);
        enemy.EndGame();
        Assert.That(enemy.currentState, Is.EqualTo(lying));
        Assert.That(enemy.damageReciever.Enabled, Is.False);
    }

    /// <summary>Also if its room is left meanwhile: it comes up first, and bites then.</summary>
    [Test]
    public void AWormIsAboveTheFloorWhenItBites()
    {
        var worm = (Worm)MeetEnemy("Enemies/Worm", new(5, 0));
        Hero.isInvulnerable = true;
        Until(() => worm.isUnderground, "it goes down");
        worm.Object.Active = false;
        Hero.Position = worm.Position + new Vector2(0.8f, 0);
        worm.Object.Active = true;
        Until(() => worm.currentState is CommonMeleeAttack, "it bites");
        Assert.That(worm.isUnderground, Is.False);
        Assert.That(worm.damageReciever.Enabled);
    }

    /// <summary>The arms pull everybody into the water. An enemy that they pulled out of the floor could be seen, but not hit.</summary>
    [Test]
    public void WaterArmsDoNotPullOutAnEnemyUnderTheFloor()
    {
        var slime = MeetEnemy("Enemies/NewSlime", new(3, 0));
        Hero.isInvisible = true;
        JungleFights.WaterArms.Instantiate(slime.Position + new Vector2(0.5f, 0), parent: Room.Object);
        Seconds(4);
        Assert.That(slime.currentState, Is.InstanceOf<SlimeAwaitSpawn>());
        Assert.That(slime.spriteRenderer.Enabled, Is.False);
    }
}
