namespace LanternsBelow;

/// <summary>A short walk to a place beside the hero to attack from. Kinds differ in the place, and in what ends the walk.</summary>
public abstract class CultistChase(UnitEnemy enemy) : EnemyState(enemy)
{
    protected const float MaxChaseTime = 2; // seconds after which the walk ends

    protected readonly EnemyWalk walk = new(enemy);
    protected float chaseTime; // seconds for which it has walked
    protected bool isMoving;

    /// <summary>Whether it sees the hero, but can neither shoot nor strike him from where it is.</summary>
    protected bool HasToMove => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea() && !enemy.IsPlayerInMeleeRange();

    /// <summary>Called at most once in a frame, since some kinds count the time in it.</summary>
    protected virtual bool IsWalkOver() => !enemy.IsPlayerSeen() || walk.IsArrived() || enemy.IsPlayerInMeleeRange();

    /// <summary>Seconds after which the walk ends wherever it is.</summary>
    protected virtual float LongestTime => MaxChaseTime;

    public override void Start()
    {
        SetDestinationToPlayer();
        isMoving = true;
        BeginRun();
    }

    public override void Update()
    {
        if (isMoving && TryWalk()) return;
        EndRun(); // if no state can follow yet, since other enemies strike just now, it waits standing
        ChangeStateIfPossible();
    }

    /// <summary>Walks on for one frame. False if the walk is over.</summary>
    bool TryWalk()
    {
        enemy.FlipToMovement();
        chaseTime += Time.Delta;
        bool hasTimeLeft = chaseTime <= LongestTime;
        bool isStuck = walk.IsStuck();
        if (isStuck && GetsOutOfDeadEnd())
        {
            isMoving = hasTimeLeft; // if not, the walk ends in the next frame
            return true;
        }
        isMoving = hasTimeLeft && !isStuck && !IsWalkOver();
        return isMoving;
    }

    public override void Finish() => EndRun();

    protected virtual void SetDestinationToPlayer() => GoToShootFrom(enemy.rangedParameters.PreferredShootingRange);

    /// <summary>Called when the enemy is stuck. Returns whether it walks on, to another place.</summary>
    protected virtual bool GetsOutOfDeadEnd() => false;

    protected void GoToShootFrom(float distance)
    {
        chaseTime = 0;
        walk.GoNear(enemy.GetClosestShootingPoint(distance));
    }
}

/// <summary>Comes no nearer than the gun allows, and stops as soon as it can shoot.</summary>
public class CultistGunnerChase(UnitEnemy enemy) : CultistChase(enemy)
{
    public override bool isCanTransition => HasToMove;

    protected override bool IsWalkOver() => base.IsWalkOver() || enemy.IsPlayerInShootArea();

    protected override bool GetsOutOfDeadEnd()
    {
        walk.TurnBack();
        chaseTime = 0;
        return true;
    }
}

/// <summary>Runs to another place to shoot from. It does not shoot before it has run for a moment.</summary>
/// <param name="checkPlayerPosition">whether it sets out only if it has to move; otherwise always</param>
public class CultistRifleChase(UnitEnemy enemy, bool checkPlayerPosition) : CultistChase(enemy)
{
    protected const float MinRunningTime = 0.75f; // seconds before which it does not shoot

    public override bool isCanTransition => !checkPlayerPosition || HasToMove;
    protected override bool IsWalkOver() => base.IsWalkOver() || chaseTime > MinRunningTime && enemy.IsPlayerInShootArea();
}

/// <summary>A fit of rage, with shots at the ceiling.</summary>
public sealed class CultistSpecialAnimation(UnitEnemy enemy) : CommonMeleeSpecialAnimation(enemy)
{
    int timesAsked; // since it came last

    /// <summary>Decided by chance at first. When another state asks for the second time, it comes for certain.</summary>
    public override bool isCanTransition
    {
        get
        {
            timesAsked++;
            return RandomHelper.Dice(enemy.specialAnimationChance) || timesAsked > 1;
        }
    }

    public override void Start()
    {
        base.Start();
        timesAsked = 0;
    }

    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName != "RageFireTrigger") return;
        enemy.PlayShootSound();
        enemy.rangedWeapon.ShowFlash(enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX), AngleHelper.Direction2EulerZ(Direction4.Up));
    }
}
