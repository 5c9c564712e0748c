namespace LanternsBelow;

/// <summary>Number Nineteen, a boss who spits. When he dies, another boss comes out of him: Number Twenty.</summary>
public sealed class ZombieBossOctopus : SpittingBoss
{
    public static readonly Template Template = new("Enemies/NumberNineteen", it =>
    {
        it.AddBoss(new ZombieBossOctopus
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Zombie,
            enemyBaseStats = new(health: 360, movementSpeed: 2.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.4f)], atkSpeed = 0.9f, atkRange = 1.5f },
            rangedParameters = Spit.OfBoss(DamageType.Acid, damage: 5, speed: 0.8f),
            hitAnimationChance = 5, specialAnimationChance = 15, hasSuccessor = true,
            dieEvents = [Tale.Drop(items: "AidKit_Medium")], // for the second fight, which begins at once
        }, new() { name = Texts.NumberNineteen }, size: 1.6f);
    });

    public Template transmutesInto = ZombieBossSpider.Template;

    protected override UnitState MakeDeath() => new ZombieBossOctopusDeath(this);

    /// <summary>Does not call OnDie, since the fight goes on with Number Twenty.</summary>
    protected override void BeforeDeathActions()
    {
        shadow?.Enabled = false;
        body!.Velocity = default;
        foreach (var it in dieEvents) it.Run(this);
    }

    public void Transmute() => (SpawnInRoom(transmutesInto, Position) as IRespawnable)?.BeforeRespawn(!spriteRenderer.FlipX);
}

/// <summary>Falls, and lets Number Twenty out.</summary>
public sealed class ZombieBossOctopusDeath(ZombieBossOctopus boss) : CommonDeath(boss)
{
    const float DissolveTime = 0.25f; // seconds

    public override void OnDeathEnd()
    {
        if (boss.diedCompletely) return;
        base.OnDeathEnd();
        boss.Transmute();
        boss.ForgetSuccessor();
        boss.Object.DestroyAfter(DissolveTime);
        boss.StartRoutine(Wait.During(DissolveTime, t => boss.spriteRenderer.Dissolve = t));
    }
}

/// <summary>An enemy that takes the place of one that has died.</summary>
public interface IRespawnable
{
    /// <param name="flip">whether to mirror the picture, so that it faces the same way as the one before</param>
    void BeforeRespawn(bool flip);
}
