namespace LanternsBelow;

/// <summary>A small, quick enemy that may come out of a hole.</summary>
public class Rat : MeleeFighter, IRat
{
    public static readonly Template Template = new("Enemies/Rat", it => it.AddEnemy(new Rat
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 4, movementSpeed: 4.6f, sight: 10),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.5f)], atkSpeed = 1.2f, atkRange = 0.8f },
        hitAnimationChance = 60, specialAnimationChance = 5,
    }, size: 0.5f));

    UnitState spawn = null!;

    public void InitRat() => ChangeState(spawn);

    protected override void InitStates()
    {
        spawn = new RatSpawn(this);
        base.InitStates();
        spawn.AddLinks(idle, melee, chase);
    }
}
