namespace LanternsBelow;

/// <summary>Number Nineteen of the operating theatre. He does not stay dead: what gets up is Number Twenty.</summary>
public sealed class ZombieBossOctopus : UnitEnemy
{
    public static readonly Template Template = new("Enemies/NumberNineteen", it =>
    {
        it.AddEnemy(new ZombieBossOctopus
        {
            monsterRole = EnemyRole.BigBoss, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Zombie, effectImmunity = EffectImmunity.Stun | EffectImmunity.Freeze,
            enemyBaseStats = new(health: 230, movementSpeed: 2.2f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5)], atkSpeed = 0.9f, atkRange = 1.5f },
            rangedParameters = BossShots.Spit(DamageType.Acid, damage: 3, speed: 0.8f),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, size: 1.6f);
        it.Add(new DrawHealthUI { property = new() { name = 2501 } });
    });

    public int meleeChance = 80, chaseInterruptChance = 60;
    public RangedFloat chaseTime = new(1.5f, 3);
    public Template transmutesInto = ZombieBossSpider.Template;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chase = new CommonInterruptedChase(this, chaseTime, chaseInterruptChance);
        var rage = new CommonMeleeSpecialAnimation(this);
        var melee = new CommonMeleeAttack(this, meleeChance, "Melee");
        var ranged = new CommonPreciseRangedAttack(this, 100, "Ranged");
        (hit, death, endGame) = (new CommonHit(this), new ZombieBossOctopusDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(rage, melee, ranged, chase, idle);
        chase.AddLinks(melee, ranged, rage, chase, idle);
        rage.AddLinks(chase, ranged, melee, idle);
        melee.AddLinks(rage, melee, chase, idle);
        ranged.AddLinks(rage, melee, ranged, chase, idle);
        hit.AddLinks(chase, idle, melee, ranged);
        endGame.AddLinks(idle);
        Begin(idle);
        isLeavingSomebody = true;
    }

    /// <summary>Whoever waits for his death has to wait a little longer.</summary>
    protected override void BeforeDeathActions()
    {
        shadow?.Enabled = false;
        body!.Velocity = default;
        foreach (var it in dieEvents) it.Run(this);
    }

    public void Transmute() => (BringForth(transmutesInto, Position) as IRespawnable)?.BeforeRespawn(spriteRenderer.FlipX);
}

public sealed class ZombieBossOctopusDeath(ZombieBossOctopus boss) : CommonDeath(boss)
{
    const float DestroyDelayTime = 0.25f;

    public override void OnDeathEnd()
    {
        if (boss.diedCompletely) return;
        base.OnDeathEnd();
        boss.Transmute();
        boss.EndLegacy();
        boss.Object.DestroyAfter(DestroyDelayTime);
    }
}

/// <summary>Takes the place of another.</summary>
public interface IRespawnable
{
    void BeforeRespawn(bool flip);
}
