namespace LanternsBelow;

/// <summary>Comes to an arm's length and a trident, stands still for a moment, and lunges.</summary>
public sealed class CultistDagonTrident : UnitEnemy
{
    public static readonly Template Template = new("Enemies/CultistDagonTrident", it => it.AddEnemy(new CultistDagonTrident
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Ice, 30)],
        enemyBaseStats = new(health: 20, movementSpeed: 2.9f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4.5f)], atkSpeed = 0.9f, atkRange = 1.8f },
        hitAnimationChance = 30, specialAnimationChance = 15,
    }));

    public Layer meleeHitMask = Layers.Wall | Layers.Border | Layers.Item | Layers.Player;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var specialAnimation = new CultistTridentSpecialAnimation(this);
        var chasePlayer = new CultistTridentChase(this, meleeParams.AtkRange, meleeHitMask);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, chasePlayer, idle);
        specialAnimation.AddLinks(chasePlayer, meleeAttack, idle);
        hit.AddLinks(chasePlayer, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
