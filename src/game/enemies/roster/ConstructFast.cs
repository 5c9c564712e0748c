namespace LanternsBelow;

/// <summary>A sewn corpse. It keeps some distance from the hero and leaps at him. Sometimes its head flies on after its death.</summary>
public sealed class ConstructFast : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ConstructFast", it => it.AddEnemy(new ConstructFast
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 17, movementSpeed: 3.6f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.8f)], atkSpeed = 1.2f, atkRange = 1.1f },
        hitAnimationChance = 35, specialAnimationChance = 10,
    }));

    public float minJumpRange = 1, maxJumpRange = 3; // tiles from the hero between which it leaps
    public float speedIncreaseDuringJump = 4; // tiles a second that are added to its speed
    public int flyingHeadSpawnChance = 35; // percent

    /// <summary>Tells whether the hero is at the right distance for a leap. It may be a little too far, since he moves on meanwhile.</summary>
    public bool IsInJumpRange() => GetDistanceToPlayer() >= minJumpRange && GetDistanceToPlayer() <= 1.25f * maxJumpRange;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new ConstructFastChase(this, maxJumpRange);
        var jump = new ConstructFastJumpAttack(this, speedIncreaseDuringJump);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates(new DeathHeadSpawn(this, flyingHeadSpawnChance));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, jump);
        chase.AddLinks(jump, rage, idle);
        jump.AddLinks(rage, chase, idle);
        rage.AddLinks(jump, idle, chase);
        hit.AddLinks(chase, jump, idle, rage);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}

/// <summary>Goes to where it can leap at the hero from: as far away as its range, so it steps back from a hero who is nearer.</summary>
public sealed class ConstructFastChase(ConstructFast construct, float jumpRange) : MeleeChase(construct)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !construct.IsInJumpRange();

    public override void Update()
    {
        if (!TryRun()) return;
        enemy.anim.SetBool("Idle", enemy.agent!.MovingDirection == default); // it has arrived, and waits
        if (!enemy.IsPlayerSeen() || construct.IsInJumpRange()) ChangeStateIfPossible();
    }

    protected override void Follow()
    {
        var hero = Player!.Center;
        var fromHero = enemy.Center - hero;
        var behindIt = enemy.spriteRenderer.FlipX ? Direction2.Right : Direction2.Left;
        if (fromHero.Length() > jumpRange) walk.GoNear(hero + fromHero.Normalized() * jumpRange);
        else walk.GoNear(enemy.room.GetRandomPoint(hero, behindIt, minDistance: jumpRange));
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        base.Finish();
    }
}

/// <summary>Leaps at a hero at the right distance, even if it does not see him.</summary>
public sealed class ConstructFastJumpAttack(ConstructFast construct, float speedIncreaseDuringJump)
    : CommonJumpingMeleeAttack(construct, speedIncreaseDuringJump, jumpRange: 0, jumpChance: 100) // the range is judged by IsInJumpRange
{
    public override bool isCanTransition => !isActive && Player is { isDead: false } && construct.IsInJumpRange() && IsChosen();
    protected override bool IsMissHeard => true;
}

/// <summary>A death after which the head may fly on as another enemy. Chance decides that beforehand, since the room's doors wait for the head too.</summary>
public sealed class DeathHeadSpawn : CommonDeath
{
    public DeathHeadSpawn(UnitEnemy enemy, int flyingHeadSpawnChance) : base(enemy) => enemy.hasSuccessor = RandomHelper.Dice(flyingHeadSpawnChance);

    public override void OnDeathEnd()
    {
        if (enemy.hasSuccessor)
        {
            var neck = enemy.GetPoint("head", enemy.spriteRenderer.FlipX);
            enemy.anim.ShowEnd("Headless");
            enemy.SpawnInRoom(FlyingHead.Template, enemy.Position with { X = neck.X });
        }
        base.OnDeathEnd();
        enemy.ForgetSuccessor();
    }
}
