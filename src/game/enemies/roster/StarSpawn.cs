namespace LanternsBelow;

/// <summary>A large creature that spits, strikes and leaps.</summary>
public class StarSpawn : UnitEnemy
{
    public static readonly Template Template = new("Enemies/StarSpawn", it => it.AddEnemy(new StarSpawn
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
        enemyBaseStats = new(health: 44, movementSpeed: 2.8f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 5.4f)], atkSpeed = 0.8f, atkRange = 1.5f },
        rangedParameters = Spit.Of(DamageType.Acid, damage: 2.5f, speed: 0.8f, range: 12, angle: 180, nearest: 2, flight: 16, spread: 18),
        hitAnimationChance = 10, specialAnimationChance = 10,
    }, size: 1.5f));

    public float jumpRange = 3.5f; // tiles from the hero
    public float speedIncreaseDuringJump = 3; // tiles a second that are added to its speed in a leap
    public int meleeChance = 70, jumpChance = 40; // percent, each time that it could do so

    protected UnitState idle = null!, chase = null!, melee = null!, ranged = null!, jump = null!, rage = null!;

    protected override void InitStates()
    {
        idle = new CommonIdleState(this);
        chase = new CommonMeleeChase(this);
        melee = new CommonMeleeAttack(this, meleeChance);
        jump = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance) { OnLanded = Thud };
        ranged = new CommonPreciseRangedAttack(this);
        rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, ranged, jump, melee, idle, chase);
        chase.AddLinks(ranged, jump, melee, chase, idle);
        melee.AddLinks(rage, ranged, melee, chase, idle);
        jump.AddLinks(rage, ranged, melee, chase, idle);
        ranged.AddLinks(rage, ranged, jump, chase, melee, idle);
        rage.AddLinks(chase, ranged, melee, jump, idle);
        hit.AddLinks(chase, melee, jump, idle);
        Begin(idle);
    }

    /// <summary>Shakes the floor when it lands.</summary>
    void Thud()
    {
        Blast.Show(Blast.Dust, Position + new Vector2(-0.7f, 0.1f));
        Blast.Show(Blast.Dust, Position + new Vector2(0.7f, 0.1f));
        CameraManager.Instance?.Shake(1, time: 0.1f);
    }
}
