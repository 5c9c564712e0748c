namespace LanternsBelow;

/// <summary>It keeps its distance, aims well with something that hums, and has claws for those who come near.</summary>
public class MiGo : UnitEnemy
{
    public static readonly Template Template = new("Enemies/MiGo", it => it.AddEnemy(new MiGo
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Migo,
        enemyBaseStats = new(health: 20, movementSpeed: 3, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1.1f, atkRange = 1.1f },
        rangedParameters = Spark(damage: 1.4f, range: 10),
        hitAnimationChance = 30, specialAnimationChance = 15,
    }));

    protected static EnemyRangedWeapParams Spark(float damage, float range, float speed = 1.4f) => new()
    {
        allDamage = [new(DamageType.Electrical, damage)], atkSpeed = speed, minShootRange = 4, atkRange = range, shootingAngle = 20, projectileSpeed = 12, dispersionAngle = 4,
        bulletTemplate = Bullets.OfEnemies[(int)DamageType.Electrical], gunFireTemplate = null, shootSound = AudioClip.Load("effects/current_1"),
    };

    protected override void InitStates() => Begin(MakeStates());

    /// <returns>the state that it rests in</returns>
    protected UnitState MakeStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CultistGunnerChase(this);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var rangedAttack = new CommonPreciseRangedAttack(this, 100, "Ranged");
        var specialAnimation = new CultistSpecialAnimation(this);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, rangedAttack, meleeAttack, chasePlayer);
        chasePlayer.AddLinks(rangedAttack, meleeAttack, chasePlayer, idle);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, meleeAttack, rangedAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer, rangedAttack);
        hit.AddLinks(chasePlayer, rangedAttack, meleeAttack);
        endGame.AddLinks(idle);
        return idle;
    }
}
