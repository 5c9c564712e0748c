namespace LanternsBelow;

/// <summary>A slow zombie. It lies under the floor until it sees the hero, even if he leaves the room before that and comes back.</summary>
public sealed class SlowZombie : BuriedUndead
{
    public static readonly Template Template = new("Enemies/SlowZombie", it => it.AddEnemy(new SlowZombie
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Zombie,
        enemyBaseStats = new(health: 20, movementSpeed: 1.4f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4)], atkSpeed = 0.8f, atkRange = 1.1f },
        hitAnimationChance = 25, specialAnimationChance = 10,
    }));

    protected override bool StaysBuried => true;
}
