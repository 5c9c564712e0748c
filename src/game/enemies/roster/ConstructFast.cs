namespace LanternsBelow;

/// <summary>Sewn together by students. It keeps at leaping distance and leaps; sometimes its head goes on without it.</summary>
public sealed class ConstructFast : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ConstructFast", it => it.AddEnemy(new ConstructFast
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 17, movementSpeed: 3, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4)], atkSpeed = 1.2f, atkRange = 1.1f },
        hitAnimationChance = 35, specialAnimationChance = 10,
    }));

    public float minJumpRange = 1, maxJumpRange = 3, speedIncreaseDuringJump = 4;
    public int flyingHeadSpawnChance = 35;

    public bool IsInJumpRange() => GetDistanceToPlayer() is var distance && distance >= minJumpRange && distance <= 1.25f * maxJumpRange;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new ConstructFastChase(this, maxJumpRange);
        var meleeAttack = new ConstructFastJumpAttack(this, speedIncreaseDuringJump, 100);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        (hit, death, endGame) = (new CommonHit(this), new DeathHeadSpawn(this, flyingHeadSpawnChance, FlyingHead.Template), new CommonIdleState(this, -1));

        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, idle);
        meleeAttack.AddLinks(specialAnimation, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, idle, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
