namespace LanternsBelow;

/// <summary>An undead rifleman. He does not shoot when he rages.</summary>
public sealed class LurkerRifle : NewCultistRifle
{
    public static new readonly Template Template = new("Enemies/LurkerRifle", it => it.AddEnemy(new LurkerRifle
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Undead,
        enemyBaseStats = new(health: 14, movementSpeed: 2.6f, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 1, atkRange = 1 },
        rangedParameters = Rifle(damage: 3.2f, speed: 0.75f),
        hitAnimationChance = 35, specialAnimationChance = 10,
    }));

    protected override UnitState MakeRage() => new CommonMeleeSpecialAnimation(this);
}
