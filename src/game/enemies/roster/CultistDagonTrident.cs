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

    public Layer meleeHitMask = Layers.Wall | Layers.Border | Layers.Item; // the obstacles across which he does not strike

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var melee = new CommonMeleeAttack(this);
        var rage = new CultistTridentSpecialAnimation(this);
        var chase = new CultistTridentChase(this, meleeParams.AtkRange, meleeHitMask);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, melee);
        chase.AddLinks(melee, rage, chase, idle);
        melee.AddLinks(rage, chase, idle);
        rage.AddLinks(chase, melee, idle);
        hit.AddLinks(chase, rage);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}

/// <summary>Walks to a place to the left or right of the hero, as far from him as the trident reaches, for MaxChaseTime at most.</summary>
public sealed class CultistTridentChase(UnitEnemy enemy, float atkRange, Layer meleeHitMask) : CultistChase(enemy)
{
    const float VerticalRandomAmount = 0.15f; // tiles that the place may lie above or below the hero
    const float NearPlace = 0.1f; // tiles from the place at which he has arrived
    const float PartBeyondObstacle = 0.15f; // how far the place moves into an obstacle, as a part of its distance from the hero

    static RayHit[] hits = new RayHit[1];

    readonly float atkRangePosition = 0.85f * atkRange; // tiles from the hero: a little less than the trident reaches, since he moves
    Vector2 currentDestination; // the place to which he walks

    public override bool isCanTransition => enemy.IsPlayerSeen() && !IsInMeleeAttackPosition(GetClosestPoint());
    protected override bool IsWalkOver() => !enemy.IsPlayerSeen() || walk.IsArrived() || IsInMeleeAttackPosition(currentDestination);

    protected override void SetDestinationToPlayer()
    {
        chaseTime = 0;
        currentDestination = walk.GoNear(GetClosestPoint());
    }

    bool IsInMeleeAttackPosition(Vector2 place) => Vector2.Distance(enemy.Position, place) < NearPlace;

    /// <summary>
    /// Finds the place to strike from: on the cultist's side of the hero if the room reaches so far. Its height is chosen anew by chance each time. If an
    /// obstacle stands between the hero and the place, the place moves just into the obstacle, and the cultist walks up to that.
    /// </summary>
    Vector2 GetClosestPoint()
    {
        var hero = Player!.Position;
        bool isHeroToTheRight = hero.X > enemy.Position.X;
        var wayFromHero = new Vector2(isHeroToTheRight ? -atkRangePosition : atkRangePosition, 0);
        if (!enemy.room.IsPointWithinRoom(hero + wayFromHero)) wayFromHero = -wayFromHero;
        wayFromHero.Y = Rng.Real(-VerticalRandomAmount, VerticalRandomAmount);
        bool isBlocked = Physics.RayCast(hero, wayFromHero, wayFromHero.Length(), meleeHitMask, hits) > 0;
        return isBlocked ? hits[0].Point + PartBeyondObstacle * wayFromHero : hero + wayFromHero;
    }
}

/// <summary>A fit of rage that strikes the hero if he is near.</summary>
public sealed class CultistTridentSpecialAnimation(UnitEnemy enemy) : EnemyAct(enemy, "Rage", endAt: "OnRageEnd", actAt: "AttackTrigger")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && HasTurn && IsProvoked();
    bool HasTurn => enemy.room.HasTurn(enemy, enemy.TimeOfBlow); // the room lets enemies strike one after the other

    /// <summary>He rages by chance, and always if the hero is near.</summary>
    bool IsProvoked() => RandomHelper.Dice(enemy.specialAnimationChance) || enemy.IsPlayerInMeleeRange();

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfBlow);
        enemy.agent!.Stop();
    }

    protected override void Act()
    {
        if (!IsInReach) return;
        enemy.StrikePlayer();
        enemy.FlipToAttackDirection();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.room.GiveBackTurn(enemy);
    }
}
