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

    public float minJumpRange = 1, maxJumpRange = 3, speedIncreaseDuringJump = 4;
    public int flyingHeadSpawnChance = 35;

    public bool IsInJumpRange() => GetDistanceToPlayer() >= minJumpRange && GetDistanceToPlayer() <= 1.25f * maxJumpRange; // more, since the hero moves on

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new ConstructFastChase(this, maxJumpRange);
        var meleeAttack = new ConstructFastJumpAttack(this, speedIncreaseDuringJump);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates(new DeathHeadSpawn(this, flyingHeadSpawnChance));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, idle);
        meleeAttack.AddLinks(specialAnimation, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, idle, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}

/// <summary>Goes to where it can leap at the hero from, and stands there.</summary>
public sealed class ConstructFastChase(ConstructFast construct, float jumpRange) : MeleeChase(construct)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !construct.IsInJumpRange();

    public override void Update()
    {
        if (!TryRun()) return;
        bool isWaiting = enemy.agent!.MovingDirection == default; // at the right distance
        enemy.anim.SetBool("Idle", isWaiting);
        if (!enemy.IsPlayerSeen() || construct.IsInJumpRange()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        base.Finish();
    }

    protected override void Follow()
    {
        var hero = Player!.Center;
        var fromHero = enemy.Center - hero;
        var behind = enemy.spriteRenderer.FlipX ? Direction2.Right : Direction2.Left;
        if (fromHero.Length() > jumpRange) walk.GoNear(hero + fromHero.Normalized() * jumpRange);
        else walk.GoNear(enemy.room.GetRandomPoint(hero, behind, minDistance: jumpRange)); // too near to leap: it steps back
    }
}

/// <summary>Leaps at a hero at the right distance, even if it does not see him.</summary>
public sealed class ConstructFastJumpAttack(ConstructFast construct, float speedIncreaseDuringJump)
    : CommonJumpingMeleeAttack(construct, speedIncreaseDuringJump, jumpRange: 0, jumpChance: 100) // the range is judged by IsInJumpRange
{
    protected override bool IsMissHeard => true;
    public override bool isCanTransition => !isActive && Player is { isDead: false } && construct.IsInJumpRange() && IsChosen();
}

/// <summary>A death after which the head may fly on as another enemy. Chance decides that when the state is made, since the room must know it.</summary>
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
