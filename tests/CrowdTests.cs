using LanternsBelow;

/// <summary>Enemies that fight side by side: each has its turn and its place.</summary>
public sealed class CrowdTests : FreshWorld
{
    /// <summary>The chance of a rage is thrown once for each blow, and not in each frame.</summary>
    [TestCase(1), TestCase(3)]
    public void RagesAreRarerThanBlows(int count)
    {
        MeetEnemy("Enemies/NewCultistMelee", new(2, 0));
        for (int i = 1; i < count; i++) Room.AddEnemy(NewCultistMelee.Template, Hero.Position - new Vector2(2, i));
        Hero.isInvulnerable = true;
        int blows = 0, rages = 0;
        foreach (var enemy in Room.enemyList)
        {
            enemy.anim.Raised += name =>
            {
                if (name == "AttackTrigger") blows++;
                if (name == "OnRageEnd") rages++;
            };
        }
        Seconds(50);
        Assert.That(blows, Is.GreaterThan(15));
        Assert.That(rages, Is.LessThan(blows / 2));
    }

    [TestCase("NewCultistMelee"), TestCase("Ghoul"), TestCase("Skeleton"), TestCase("NewCultistRifle"), TestCase("CultistDagonTrident")]
    public void AnEnemyThatWaitsForOthersDoesNotWalkOnTheSpot(string kind)
    {
        MeetEnemy("Enemies/" + kind, new(2, 0));
        for (int i = 1; i < 4; i++) Room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, Hero.Position - new Vector2(2, i));
        Hero.isInvulnerable = true;
        int[] stood = new int[4]; // for how many frames each one has walked without moving
        int longest = 0;
        for (int frame = 0; frame < 1200; frame++)
        {
            Steps(1);
            for (int i = 0; i < 4; i++)
            {
                var enemy = Room.enemyList[i];
                stood[i] = enemy.anim.Playing == "Move" && enemy.body!.Velocity.Length() < 0.3f ? stood[i] + 1 : 0;
                longest = Math.Max(longest, stood[i]);
            }
        }
        Assert.That(longest, Is.LessThan(20));
    }

    /// <summary>A fat zombie chooses between a blow and its death. If it could not wait for its turn, it would nearly always die.</summary>
    [Test]
    public void AFatZombieDoesNotDieBecauseOthersStrike()
    {
        var zombie = (FatZombie)MeetEnemy("Enemies/FatZombie", new(1, 0));
        Hero.isInvulnerable = true;
        zombie.SkipRising();
        for (int i = 0; i < 120; i++)
        {
            Room.TakeTurn(zombie, zombie.TimeOfBlow); // as if another enemy struck at the same time
            Steps(1);
        }
        Assert.That(zombie.isDead, Is.False);

        Until(() => zombie.isDead || zombie.currentState is MeleeAttackMultiAnim, "it chooses");
    }

    [Test]
    public void EnemiesDoNotStrikeAFrozenHero()
    {
        MeetEnemy("Enemies/Ghast", new(2, 0));
        for (int i = 1; i < 4; i++) Room.AddEnemy(Assets.Load<Template>("Enemies/Ghast")!, Hero.Position - new Vector2(2, i));
        var stats = Hero.playerStatsManager;
        for (int i = 0; i < 900 && GamePlayStateManager.IsHeroFree; i++)
        {
            stats.PushMainValuesToLimits();
            Hero.NoteAttack(); // the ice must hide him even if he has just attacked
            Steps(1);
        }
        Assert.That(GamePlayStateManager.IsHeroFree, Is.False, "one of them has frozen him");

        Steps(2); // the effect that froze him also hurts
        float health = stats.health.Value;
        Until(() => GamePlayStateManager.IsHeroFree, "he thaws", seconds: 3);
        Assert.That(stats.health.Value, Is.EqualTo(health));
    }

    [Test]
    public void EnemiesDoNotCoverADeadHero()
    {
        TestZones.room = "test/arena";
        MeetEnemy("Enemies/Ghast", new(0, -0.4f));
        for (int i = -1; i < 2; i += 2) Room.AddEnemy(Ghast.Template, Hero.Position + new Vector2(0.2f * i, -0.5f));
        Hero.Die();
        Seconds(2);
        Assert.That(Room.enemyList.Select(it => it.Position - Hero.Position).Where(it => it.Y is < 0 and > -1 && MathF.Abs(it.X) < 0.5f), Is.Empty);
    }

    /// <summary>They cover neither each other nor the hero.</summary>
    [TestCase("GoogNormal"), TestCase("NewCultistMelee")]
    public void ThreeEnemiesThatComeOneAboveTheOtherCanBeToldApart(string kind)
    {
        const int Frames = 600;
        TestZones.room = "test/arena";
        var first = MeetEnemy("Enemies/" + kind, new(3, 0));
        for (int i = -1; i < 2; i += 2) Room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, first.Position + new Vector2(0, i));
        Seconds(2);
        float overlap = 0, heroCovered = 0; // shares, on average over all frames
        for (int i = 0; i < Frames; i++)
        {
            Steps(1);
            Hero.playerStatsManager.ChangeHealthValue(100);
            Bounds[] seen = [.. Room.enemyList.Select(it => it.damageReciever.Bounds)];
            overlap += (Common(seen[0], seen[1]) + Common(seen[1], seen[2]) + Common(seen[0], seen[2])) / Frames;
            if (Hero.mainSprite.Edge.A > 0.5f) heroCovered += 1f / Frames; // a covered hero has a bright outline
        }
        Assert.That(overlap, Is.LessThan(0.3f));
        Assert.That(heroCovered, Is.LessThan(0.3f));

        static float Common(in Bounds a, in Bounds b)
        {
            var both = Vector2.Max(default, Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min));
            return both.X * both.Y / Math.Min(a.Size.X * a.Size.Y, b.Size.X * b.Size.Y);
        }
    }
}
