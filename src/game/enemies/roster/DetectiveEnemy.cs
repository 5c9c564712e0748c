using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>The Detective's double: six shots, a left hook, a roll, and what he throws.</summary>
public sealed class DetectiveEnemy : UnitEnemy
{
    public override UnitMessages? barks => Barks.Understudy(HeroType.Detective);

    public static readonly Template Template = new("Enemies/DetectiveEnemy", it =>
    {
        it.AddEnemy(new DetectiveEnemy
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 22, movementSpeed: 3.4f, sight: 14),
            meleeParams = new()
            {
                allDamage = [new(DamageType.Physical, 3.5f)], specialEffects = [EffectWords.Read("Push 220")], atkSpeed = 1.1f, atkRange = 1.1f,
            },
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 2.6f)], atkSpeed = 0.9f, minShootRange = 3, atkRange = 9, shootingAngle = 20,
                projectileSpeed = 13, dispersionAngle = 3, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/pistol_1"),
            },
            hitAnimationChance = 15,
        });
        it.SpeakAs("detective");
    });

    public ThrowUniversalState.ThrowProps throwProps = new()
    {
        grenades = [EnemyThrows.Pineapple], grenadeChance = 12, grenadeDispersion = 6, grenadeMaxRange = 7
    };

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chasePlayer = new CultistGunnerChase(this);
        var meleeAttack = new CommonMeleeAttack(this, 100, "Melee");
        var rangedAttack = new DoubleShot(this, 100, magazine: 6, reloadTime: 1.6f);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        var throwGrenade = new ThrowUniversalState(this, throwProps);
        var roll = new DoubleRoll(this, distance: 3.4f, speed: 9);
        AddCommonStates();

        idle.AddLinks(idle, rangedAttack, meleeAttack, chasePlayer, changeShootingPosition);
        chasePlayer.AddLinks(throwGrenade, rangedAttack, meleeAttack, chasePlayer, idle, changeShootingPosition);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle, changeShootingPosition);
        rangedAttack.AddLinks(throwGrenade, meleeAttack, rangedAttack, chasePlayer, idle, changeShootingPosition);
        changeShootingPosition.AddLinks(throwGrenade, meleeAttack, rangedAttack, chasePlayer, idle, changeShootingPosition);
        hit.AddLinks(chasePlayer, rangedAttack, changeShootingPosition);
        throwGrenade.AddLinks(chasePlayer, rangedAttack, idle, changeShootingPosition);
        roll.AddLinks(rangedAttack, meleeAttack, chasePlayer, changeShootingPosition);
        endGame.AddLinks(idle);
        Begin(idle);
        this.WhenHurt(coolDown: 5, () => ChangeState(roll));
    }
}
