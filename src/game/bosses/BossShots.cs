namespace LanternsBelow;

/// <summary>How the masters of last rooms spit: from three to nine tiles, at a wide angle, slowly enough to be seen.</summary>
public static class BossShots
{
    public static EnemyRangedWeapParams Spit(DamageType type, float damage, float speed) => new()
    {
        allDamage = [new(type, damage)], atkSpeed = speed, minShootRange = 3, atkRange = 9, shootingAngle = 40, projectileSpeed = 9, dispersionAngle = 4,
        bulletTemplate = Bullets.OfEnemies[(int)type], gunFireTemplate = null, shootSound = AudioClip.Load("effects/slime_squelch_2"),
    };
}
