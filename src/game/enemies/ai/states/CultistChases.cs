using LanternsBelow.Sounds;

namespace LanternsBelow;

/// <summary>A short walk to a place beside the hero to attack from. Kinds differ in the place, and in what ends the walk.</summary>
public abstract class CultistChase(UnitEnemy enemy) : EnemyState(enemy)
{
    protected const float RemainingPathTreshold = 0.1f, MaxChaseTime = 2;

    protected readonly EnemyWalk walk = new(enemy);
    protected float chaseTime;
    protected bool isMoving;

    protected abstract bool IsThere { get; }

    public override void Start()
    {
        SetDestinationToPlayer();
        isMoving = true;
        enemy.anim.SetBool("Move", true);
        StartLoop(SoundClipType.Chase);
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            chaseTime += Time.Delta;
            if (chaseTime > MaxChaseTime) (isMoving, chaseTime) = (false, 0);
            if (walk.IsStuck() && !IsStuckForGood()) return;
            if (IsThere)
            {
                enemy.agent!.Stop();
                isMoving = false;
            }
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Move", false);
        enemy.agent!.Stop();
        StopLoop();
    }

    protected abstract void SetDestinationToPlayer();

    /// <summary>Ends the walk; or finds a way out of the dead end, and answers no.</summary>
    protected virtual bool IsStuckForGood()
    {
        enemy.agent!.Stop();
        isMoving = false;
        return true;
    }

    protected void GoToShootFrom(float distance)
    {
        chaseTime = 0;
        walk.GoNear(enemy.GetClosestShootingPoint(distance));
    }
}

/// <summary>Comes as near as the flame asks for.</summary>
public sealed class CultistFlamethrowerChase(UnitEnemy enemy) : CultistChase(enemy)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();
    protected override bool IsThere => enemy.IsPlayerInShootArea() || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen() || walk.IsArrived(RemainingPathTreshold);

    protected override void SetDestinationToPlayer() => GoToShootFrom(0.85f * enemy.rangedParameters.AtkRange);

    protected override bool IsStuckForGood()
    {
        walk.TurnBack();
        chaseTime = -3;
        return false;
    }
}

/// <summary>Comes no nearer than the gun allows, and stops as soon as it can shoot.</summary>
public class CultistGunnerChase(UnitEnemy enemy) : CultistChase(enemy)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea() && !enemy.IsPlayerInMeleeRange();

    protected override bool IsThere =>
        !enemy.IsPlayerSeen() || walk.IsArrived(RemainingPathTreshold) || enemy.IsPlayerInMeleeRange() || enemy.IsPlayerInShootArea();

    protected override void SetDestinationToPlayer() => GoToShootFrom(enemy.rangedParameters.PreferredShootingRange);

    protected override bool IsStuckForGood()
    {
        walk.TurnBack();
        chaseTime = 0;
        return false;
    }
}

/// <summary>Changes its place: at least for a moment, even if it could shoot at once.</summary>
/// <param name="checkPlayerPosition">only when the hero is out of the line of fire</param>
public class CultistRifleChase(UnitEnemy enemy, bool checkPlayerPosition) : CultistChase(enemy)
{
    protected const float MinRunningTime = 0.75f;

    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    protected override bool IsThere => !enemy.IsPlayerSeen() || walk.IsArrived(RemainingPathTreshold) || enemy.IsPlayerInMeleeRange()
        || chaseTime > MinRunningTime && enemy.IsPlayerInShootArea();

    protected override void SetDestinationToPlayer() => GoToShootFrom(enemy.rangedParameters.PreferredShootingRange);
}

/// <summary>To an arm's length beside the hero, or to this side of whatever stands there.</summary>
public sealed class CultistTridentChase(UnitEnemy enemy, float atkRange, Layer meleeHitMask) : CultistChase(enemy)
{
    const float VerticalRandomAmount = 0.15f;

    static RayHit[] hits = new RayHit[1];

    readonly float atkRangePosition = 0.85f * atkRange;
    Vector2 currentDestination;

    public override bool isCanTransition
    {
        get
        {
            currentDestination = default; // a place that was found when it did not set out is its own, and would be right for ever
            return enemy.IsPlayerSeen() && !IsInMeleeAttackPosition();
        }
    }

    protected override bool IsThere => !enemy.IsPlayerSeen() || walk.IsArrived(RemainingPathTreshold) || IsInMeleeAttackPosition()
        || enemy.foresight != null && enemy.IsPlayerWithinBlow();

    public override void Finish()
    {
        base.Finish();
        currentDestination = default;
    }

    protected override void SetDestinationToPlayer()
    {
        chaseTime = 0;
        currentDestination = walk.GoNear(GetClosestPoint());
    }

    bool IsInMeleeAttackPosition()
    {
        if (currentDestination == default) currentDestination = GetClosestPoint();
        return Vector2.Distance(enemy.Position, currentDestination) < 0.1f;
    }

    Vector2 GetClosestPoint()
    {
        var player = enemy.HeadOff();
        float side = player.X > enemy.Position.X ? -atkRangePosition : atkRangePosition;
        var spot = new Vector2(side, Rng.Real(-VerticalRandomAmount, VerticalRandomAmount));
        if (!enemy.room.IsPointWithinRoom(player + spot)) spot.X = -side;
        if (Physics.RayCast(player + spot, -spot, 10, meleeHitMask, hits) == 0 || hits[0].Object.Tag == "Player") return player + spot;
        return Physics.RayCast(player, spot, 10, meleeHitMask, hits) == 0 ? player + spot : hits[0].Point + VerticalRandomAmount * spot;
    }
}
