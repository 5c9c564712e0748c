namespace LanternsBelow;

/// <summary>A rifleman of the night shift: takes aimed shots and changes his place after each.</summary>
public sealed class LurkerRifle : UnitEnemy
{
    public static readonly Template Template = new("Enemies/LurkerRifle", it => it.AddEnemy(new LurkerRifle
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Undead,
        enemyBaseStats = new(health: 14, movementSpeed: 2.6f, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 1, atkRange = 1 },
        rangedParameters = new()
        {
            allDamage = [new(DamageType.Physical, 3.2f)], atkSpeed = 0.75f, minShootRange = 5, atkRange = 12, shootingAngle = 20, projectileSpeed = 11, dispersionAngle = 2,
            shootSound = AudioClip.Load("effects/rifle_1"),
        },
        hitAnimationChance = 35, specialAnimationChance = 10,
    }));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CultistRifleChase(this, checkPlayerPosition: true);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var rangedAttack = new CommonFirearmsShot(this, isPrecise: true, shootingChance: 100);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        chasePlayer.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, changeShootingPosition, meleeAttack, rangedAttack, idle);
        changeShootingPosition.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        specialAnimation.AddLinks(changeShootingPosition, meleeAttack, rangedAttack, idle);
        hit.AddLinks(chasePlayer, meleeAttack, rangedAttack, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
