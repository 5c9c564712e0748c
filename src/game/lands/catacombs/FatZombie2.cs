namespace LanternsBelow;

/// <summary>A slow zombie that rises out of the floor. Hits rarely stop it.</summary>
public sealed class FatZombie2 : BuriedUndead
{
    public override string voice => "hulk";

    public static readonly Template Template = new("Enemies/FatZombie2", it => it.AddEnemy(new FatZombie2
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Zombie,
        enemyBaseStats = new(health: 30, movementSpeed: 1.2f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 6)], atkSpeed = 0.7f, atkRange = 1.2f },
        hitAnimationChance = 10, specialAnimationChance = 10,
    }, size: 1.2f));
}
