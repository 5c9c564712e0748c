namespace LanternsBelow;

/// <summary>A small shoggoth. Unlike other slimes it does not sink after a hit, but looks for the hero.</summary>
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
    protected override UnitState MakeDeath() => new SlimeDeath(this, endEvent: "OnDeathEnd"); // the usual death: only its clip names the end otherwise
}
