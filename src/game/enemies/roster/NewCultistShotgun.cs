namespace LanternsBelow;

/// <summary>A cultist who comes near, and shoots a shotgun straight to his left or right.</summary>
public sealed class NewCultistShotgun : Gunner
{
    public static readonly Template Template = new("Enemies/NewCultistShotgun", it => it.AddEnemy(new NewCultistShotgun
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Cultist,
        enemyBaseStats = new(health: 18, movementSpeed: 3.4f, sight: 11),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 0.9f, atkRange = 1.1f },
        rangedParameters = new()
        {
            allDamage = [new(DamageType.Physical, 5.4f)], projectileAmount = 5, atkSpeed = 0.7f, minShootRange = 2, atkRange = 5.5f, shootingAngle = 25,
            projectileSpeed = 12, dispersionAngle = 12,
            shellTemplate = Shells.Shotgun, shootSound = AudioClip.Load("effects/shotgun_1"),
        },
        hitAnimationChance = 30, specialAnimationChance = 20,
    }));

    protected override bool ShootsLevel => true;

    protected override UnitState MakeShot() => new CommonFirearmsShot(this, isPrecise: false, shootingChance: 100);
}
