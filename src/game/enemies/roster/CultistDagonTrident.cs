namespace LanternsBelow;

/// <summary>A cultist who comes as near as his trident needs, and strikes.</summary>
public sealed class CultistDagonTrident : UnitEnemy
{
    public static readonly Template Template = new("Enemies/CultistDagonTrident", it => it.AddEnemy(new CultistDagonTrident
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Ice, 30)],
        enemyBaseStats = new(health: 20, movementSpeed: 2.9f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4.5f)], atkSpeed = 0.9f, atkRange = 1.8f },
        hitAnimationChance = 30, specialAnimationChance = 15,
    }));

    public Layer meleeHitMask = Layers.Wall | Layers.Border | Layers.Item; // the layers of the obstacles that he does not strike across

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var meleeAttack = new CommonMeleeAttack(this);
        var specialAnimation = new CultistTridentSpecialAnimation(this);
        var chasePlayer = new CultistTridentChase(this, meleeParams.AtkRange, meleeHitMask);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, chasePlayer, idle);
        specialAnimation.AddLinks(chasePlayer, meleeAttack, idle);
        hit.AddLinks(chasePlayer, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}

/// <summary>Walks to a place beside the hero that suits the trident, for two seconds at most.</summary>
public sealed class CultistTridentChase(UnitEnemy enemy, float atkRange, Layer meleeHitMask) : CultistChase(enemy)
{
    const float VerticalRandomAmount = 0.15f; // tiles
    const float PartBeyondObstacle = 0.15f; // part of the way from the hero to the place

    static RayHit[] hits = new RayHit[1];

    readonly float atkRangePosition = 0.85f * atkRange;
    Vector2 currentDestination;

    public override bool isCanTransition => enemy.IsPlayerSeen() && !IsInMeleeAttackPosition(GetClosestPoint());
    protected override bool IsWalkOver() =>
        !enemy.IsPlayerSeen() || walk.IsArrived() || IsInMeleeAttackPosition(currentDestination);

    protected override void SetDestinationToPlayer()
    {
        chaseTime = 0;
        currentDestination = walk.GoNear(GetClosestPoint());
    }

    bool IsInMeleeAttackPosition(Vector2 place) => Vector2.Distance(enemy.Position, place) < 0.1f;

    /// <summary>
    /// Finds the place to strike from: to the left or right of the hero, on the cultist's side if the room reaches so far. If an obstacle stands between the
    /// hero and the place, the place moves nearer to him, just into the obstacle.
    /// </summary>
    Vector2 GetClosestPoint()
    {
        var player = Player!.Position;
        var spot = new Vector2(player.X > enemy.Position.X ? -atkRangePosition : atkRangePosition, 0);
        if (!enemy.room.IsPointWithinRoom(player + spot)) spot = -spot;
        spot.Y = Rng.Real(-VerticalRandomAmount, VerticalRandomAmount);
        bool isBlocked = Physics.RayCast(player, spot, spot.Length(), meleeHitMask, hits) > 0;
        return isBlocked ? hits[0].Point + PartBeyondObstacle * spot : player + spot;
    }
}

/// <summary>A fit of rage that strikes the hero if he is near.</summary>
public sealed class CultistTridentSpecialAnimation(UnitEnemy enemy) : EnemyAct(enemy, "Rage", endAt: "OnRageEnd", actAt: "AttackTrigger")
{
    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.room.HasTurn(enemy, enemy.TimeOfBlow)
            && (RandomHelper.Dice(enemy.specialAnimationChance) || enemy.IsPlayerInMeleeRange());

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfBlow);
        enemy.agent!.Stop();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.room.GiveBackTurn(enemy);
    }

    protected override void Act()
    {
        if (!enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen()) return;
        enemy.StrikePlayer();
        enemy.FlipToAttackDirection();
    }
}
