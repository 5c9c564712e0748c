namespace LanternsBelow;

/// <summary>A machine gunner of the night shift: slow, and never short of ammunition.</summary>
public sealed class LurkerMachineGun : UnitEnemy
{
    public static readonly Template Template = new("Enemies/LurkerMachineGun", it => it.AddEnemy(new LurkerMachineGun
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Undead,
        enemyBaseStats = new(health: 21, movementSpeed: 2, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 0.9f, atkRange = 1.1f },
        rangedParameters = new()
        {
            allDamage = [new(DamageType.Physical, 1.1f)], atkSpeed = 4, minShootRange = 5, atkRange = 10, shootingAngle = 20, projectileSpeed = 12, dispersionAngle = 8,
            shootSound = AudioClip.Load("effects/pistol_1"),
        },
        hitAnimationChance = 15, specialAnimationChance = 20,
    }));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CultistGunnerChase(this);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var rangedAttack = new CultistRangedAttack(this);
        var specialAnimation = new CultistSpecialAnimation(this);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(idle, rangedAttack, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(rangedAttack, meleeAttack, chasePlayer, idle);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, rangedAttack, meleeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(idle, chasePlayer, meleeAttack, rangedAttack);
        hit.AddLinks(chasePlayer, meleeAttack, rangedAttack);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
