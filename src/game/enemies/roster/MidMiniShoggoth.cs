namespace LanternsBelow;

/// <summary>A small shoggoth. Hurt, it does not go under as other slimes do: it looks for who did it.</summary>
public sealed class MidMiniShoggoth : Slime
{
    public static readonly Template Template = new("Enemies/MidMiniShoggoth", it => it.AddEnemy(new MidMiniShoggoth
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Shoggoth,
        enemyBaseStats = new(health: 22, movementSpeed: 3.4f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Acid, 4)], atkSpeed = 0.9f, atkRange = 1.1f },
        hitAnimationChance = 20, maxHideTime = 8,
    }, size: 1.1f));

    protected override bool SinksAfterHit => false;
    protected override UnitState MakeDeath() => new SlimeDeath(this, "OnDeathEnd");
}
