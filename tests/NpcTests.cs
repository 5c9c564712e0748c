using LanternsBelow;

/// <summary>Story persons who are hurt, or who walk to a place.</summary>
public sealed class NpcTests : FreshWorld
{
    static readonly Template Witness = new("Test/Witness", it =>
    {
        it.Add<SpriteRenderer>();
        it.Add(new DieNPC { animator = it.Add(new Animator(new("creatures/testenemy") { { "IsDead", "Die" } })) });
    });
    static readonly Template Sleeper = new("Test/Sleeper", it => it.Add(new EnemyNPC { enemy = NewCultistMelee.Template }));
    static readonly Template Walker = new("Test/Walker", it =>
        it.AddEnemy(new MovingNPC { monsterRole = EnemyRole.NPC, hitAnimationChance = 100 }, new("creatures/newcultistmelee")));

    [Test]
    public void AWitnessDiesOnceAndStaysDead()
    {
        Play();
        var witness = Witness.Instantiate<DieNPC>(Room.center, parent: Room.Object);
        int deaths = 0;
        witness.OnDie += () => deaths++;
        for (int i = 0; i < 2; i++) witness.SetDamage(new(DamageType.Fire, 1), default);
        witness.Object.Active = false; // the hero leaves, and comes back
        witness.Object.Active = true;
        Assert.That(deaths, Is.EqualTo(1));
        Assert.That(witness.isActivate);
        Assert.That(witness.animator.Playing, Is.EqualTo("IsDead"));
    }

    [Test]
    public void ASleepingEnemyWakesOnce()
    {
        Play();
        var sleeper = Sleeper.Instantiate<EnemyNPC>(Room.center, parent: Room.Object);
        int before = Room.enemyList.Count;
        for (int i = 0; i < 2; i++) sleeper.SetDamage(new(DamageType.Fire, 1), default);
        sleeper.Object.Active = true; // the hero comes back
        Assert.That(Room.enemyList, Has.Count.EqualTo(before + 1));
        Assert.That(sleeper.Object.Active, Is.False);
    }

    [Test]
    public void APersonWhoIsSentSomewhereArrivesAlsoAfterAHitAndOneNeverSentStays()
    {
        Play();
        RemoveEnemies(); // enemies would push him
        var walker = Walker.Instantiate<MovingNPC>(Room.center, parent: Room.Object);
        walker.SetDamage(new(DamageType.Physical, 1), default);
        Seconds(2);
        Assert.That(Vector2.Distance(walker.Position, Room.center), Is.LessThan(0.1f));

        int arrivals = 0;
        var goal = Room.center + new Vector2(2, 0);
        walker.MoveToPoint(goal, () => arrivals++);
        Seconds(0.5);
        walker.SetDamage(new(DamageType.Physical, 1), default);
        Seconds(5);
        walker.SetDamage(new(DamageType.Physical, 1), default); // he stands at his goal, so he arrives again at once
        Seconds(2);
        Assert.That(arrivals, Is.EqualTo(2));
        Assert.That(Vector2.Distance(walker.Position, goal), Is.LessThan(0.2f));
    }
}
