namespace LanternsBelow;

/// <summary>Small, quick, and never the only one.</summary>
public class Rat : UnitEnemy, IRat
{
    public static readonly Template Template = new("Enemies/Rat", it => it.AddEnemy(new Rat
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 4, movementSpeed: 3.9f, sight: 10),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.3f)], atkSpeed = 1.4f, atkRange = 0.8f },
        hitAnimationChance = 60, specialAnimationChance = 5,
    }, size: 0.5f));

    UnitState spawn = null!;

    public void InitRat() => ChangeState(spawn);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonMeleeChase(this);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        (hit, death, endGame, spawn) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1), new RatSpawn(this));

        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, meleeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, specialAnimation, idle);
        spawn.AddLinks(idle, meleeAttack, chasePlayer);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
