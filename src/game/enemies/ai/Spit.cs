namespace LanternsBelow;

/// <summary>How enemies spit: slowly enough to be seen coming, in the colour of the harm.</summary>
public static class Spit
{
    /// <param name="speed">shots a second</param>
    /// <param name="preferred">how far from him it likes to stand, if that is further than the nearest</param>
    /// <param name="angle">how far above or below them the hero may stand</param>
    public static EnemyRangedWeapParams Of(DamageType type, float damage, float speed, float range = 8, float angle = 25, float nearest = 3,
        Template? shot = null, float preferred = 0, float flight = 9, float spread = 4, params string[] effects) => new()
        {
            allDamage = [new(type, damage)], specialEffects = [.. effects.Select(it => EffectWords.Read(it))], atkSpeed = speed, minShootRange = nearest,
            preferredShootingRange = preferred, atkRange = range, shootingAngle = angle, projectileSpeed = flight, dispersionAngle = spread,
            bulletTemplate = shot ?? Bullets.OfEnemies[(int)type], gunFireTemplate = null, shootSound = AudioClip.Load("effects/slime_squelch_1"),
        };

    /// <summary>The spit of masters of last rooms. It spreads so far that a hero who only runs is hit by some of it.</summary>
    public static EnemyRangedWeapParams OfMaster(DamageType type, float damage, float speed) =>
        Of(type, damage, speed, range: 12, angle: 50, nearest: 1.8f, flight: 15, spread: 16);
}
