namespace LanternsBelow;

/// <summary>The numbers of spits: slow shots in the colour of their damage.</summary>
public static class Spit
{
    /// <param name="speed">shots a second</param>
    /// <param name="nearest">tiles from the hero: the enemy does not shoot at him when he is nearer</param>
    /// <param name="preferred">tiles from the hero that the enemy goes to, if more than <paramref name="nearest"/></param>
    /// <param name="flight">speed of the shot in tiles a second</param>
    /// <param name="angle">degrees that the hero may be above or below the line to the side</param>
    public static EnemyRangedWeapParams Of(DamageType type, float damage, float speed, float range = 8, float angle = 25, float nearest = 3,
        Template? shot = null, float preferred = 0, float flight = 9, float spread = 4, params string[] effects) => new()
        {
            allDamage = [new(type, damage)], specialEffects = [.. effects.Select(it => EffectWords.Read(it))], atkSpeed = speed, minShootRange = nearest,
            preferredShootingRange = preferred, atkRange = range, shootingAngle = angle, projectileSpeed = flight, dispersionAngle = spread,
            bulletTemplate = shot ?? Bullets.OfEnemies[(int)type], gunFireTemplate = null, shootSound = AudioClip.Load("effects/slime_squelch_1"),
        };

    /// <summary>The spit of bosses. It spreads so far that some of it hits a hero who only runs.</summary>
    public static EnemyRangedWeapParams OfBoss(DamageType type, float damage, float speed) =>
        Of(type, damage, speed, range: 12, angle: 50, nearest: 1.8f, flight: 15, spread: 16);
}
