namespace LanternsBelow;

/// <summary>Runs at the hero and strikes.</summary>
public sealed class NewCultistMelee : UnitEnemy
{
    public static readonly Template Template = new("Enemies/NewCultistMelee", it => it.AddEnemy(new NewCultistMelee
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist,
        enemyBaseStats = new(health: 14, movementSpeed: 3.1f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1.1f, atkRange = 1.1f },
        hitAnimationChance = 40, specialAnimationChance = 10,
    }));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CommonMeleeChase(this);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, meleeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
