namespace LanternsBelow;

/// <summary>An enemy that copies one of the heroes, the Detective. He shoots straight ahead, strikes, rolls and throws grenades.</summary>
public sealed class DetectiveEnemy : UnitEnemy
{
    public override UnitMessages? barks => Barks.OfDouble(HeroType.Detective);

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
                allDamage = [new(DamageType.Physical, 2.6f)], atkSpeed = 0.9f, minShootRange = 3, atkRange = 9, shootingAngle = 4,
                projectileSpeed = 13, dispersionAngle = 3, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/pistol_1"),
            },
            hitAnimationChance = 15,
        });
        it.SpeakAs("detective");
    });

    public ThrowUniversalState.ThrowProps throwProps = new()
    {
        grenades = [EnemyThrows.WeakGrenade], grenadeChance = 12, grenadeDispersion = 6, grenadeMaxRange = 7
    };

    protected override bool ShootsLevel => true;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = new CommonFirearmsShot(this, isPrecise: false, shootingChance: 100);
        var throwGrenade = new ThrowUniversalState(this, throwProps);
        var roll = new DoubleRoll(this, distance: 3.4f, speed: 9);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, ranged, melee, chase);
        chase.AddLinks(throwGrenade, ranged, melee, chase, idle);
        melee.AddLinks(melee, ranged, chase, idle);
        ranged.AddLinks(throwGrenade, melee, ranged, chase, idle);
        hit.AddLinks(chase, ranged, melee); // without melee he would do nothing beside the hero
        throwGrenade.AddLinks(chase, ranged, melee, idle);
        roll.AddLinks(ranged, melee, chase, idle);
        Begin(idle);
        this.WhenHurt(coolDown: 5, () => ChangeState(roll));
    }
}
