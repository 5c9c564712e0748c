namespace LanternsBelow;

/// <summary>A flying creature that spits electricity.</summary>
public sealed class FlyingPolyp : Drifter
{
    public override string voice => "polyp";

    public static readonly Template Template = new("Enemies/FlyingPolyp", it => it.AddEnemy(new FlyingPolyp
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Alien,
        enemyBaseStats = new(health: 18, movementSpeed: 2.6f, sight: 12),
        rangedParameters = Spit.Of(DamageType.Electrical, damage: 1.7f, speed: 0.8f, range: 9, angle: 45, nearest: 1, preferred: 4),
        hitAnimationChance = 25,
    }));
}
