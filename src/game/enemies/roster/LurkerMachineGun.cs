namespace LanternsBelow;

/// <summary>An undead machine gunner.</summary>
public sealed class LurkerMachineGun : NewCultistGunner
{
    public static new readonly Template Template = new("Enemies/LurkerMachineGun", it => it.AddEnemy(new LurkerMachineGun
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Undead,
        enemyBaseStats = new(health: 21, movementSpeed: 2, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 0.9f, atkRange = 1.1f },
        rangedParameters = MachineGun(damage: 0.65f, spread: 8),
        hitAnimationChance = 15, specialAnimationChance = 20,
    }));

    protected override bool RagesAnytime => false;
}
