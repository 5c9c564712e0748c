namespace LanternsBelow;

/// <summary>A creature that shoots electricity from afar, and strikes with claws from near.</summary>
public class MiGo : Gunner
{
    public static readonly Template Template = new("Enemies/MiGo", it => it.AddEnemy(new MiGo
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Migo,
        enemyBaseStats = new(health: 20, movementSpeed: 3, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1.1f, atkRange = 1.1f },
        rangedParameters = Spark(damage: 1.4f, range: 10),
        hitAnimationChance = 30, specialAnimationChance = 15,
    }));

    /// <param name="speed">shots a second</param>
    protected static EnemyRangedWeapParams Spark(float damage, float range, float speed = 1.4f) => new()
    {
        allDamage = [new(DamageType.Electrical, damage)], atkSpeed = speed, minShootRange = 4, atkRange = range, shootingAngle = 20,
        projectileSpeed = 12, dispersionAngle = 4,
        bulletTemplate = Bullets.OfEnemies[(int)DamageType.Electrical], gunFireTemplate = null, shootSound = AudioClip.Load("effects/current_1"),
    };

    protected override UnitState MakeShot() => new CommonPreciseRangedAttack(this);
}
