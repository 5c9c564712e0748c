namespace LanternsBelow;

/// <summary>Runs after the hero until he is within reach. Kinds differ in how they give up.</summary>
public abstract class MeleeChase(UnitEnemy enemy) : EnemyState(enemy)
{
    protected const float RemainingPathTreshold = 0.1f;

    /// <summary>The distance from which it runs, and how much faster that is: the last steps it walks, so that a blow is still seen coming.</summary>
    const float RunDistance = 3.5f, RunSpeedFactor = 1.4f;

    /// <summary>How far beyond their reach masters still run.</summary>
    const float MastersRunDistance = 0.4f;

    /// <summary>How many places around the hero it looks at, and how near to him they are, as a part of its reach.</summary>
    const int Sides = 8;
    const float PlaceDistance = 0.85f;

    /// <summary>Seconds within reach after which he strikes from where he is, if there is no place for him alone.</summary>
    const float SecondsToFindPlace = 0.5f;

    protected readonly EnemyWalk walk = new(enemy);
    protected bool isMoving;
    float within;

    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerWithinBlow();

    protected bool IsThere =>
        walk.IsArrived(RemainingPathTreshold)
            || enemy.IsPlayerWithinBlow() && (HasNoCompany || within > SecondsToFindPlace || enemy.agent!.IsAlone(enemy.Position));

    /// <summary>Whether it need not look for a free place at the hero: nobody stands in its way, or he runs.</summary>
    bool HasNoCompany => enemy.monsterRole == EnemyRole.BigBoss || enemy.room.enemyList.Count < 2 || Player!.body.Velocity.LengthSquared() > 1;

    public override void Start()
    {
        Follow();
        isMoving = true;
        enemy.anim.Speed = 1;
        BeginRun();
    }

    public override void Finish()
    {
        EndRun();
        Hasten(1);
    }

    void Hasten(float pace)
    {
        enemy.agent!.pace = pace;
        enemy.anim.Speed = pace;
    }

    /// <summary>How many times as fast it is on its way.</summary>
    protected virtual float Pace => 1;

    protected virtual bool IsTimeToFollow() => walk.IsTimeToFollow();
    protected virtual void Follow() => walk.GoTo(FindSide());

    /// <summary>Finds the way to the hero; where others stand around him, to the nearest side of him that is free.</summary>
    Vector2 FindSide()
    {
        var hero = enemy.HeadOff();
        if (HasNoCompany || enemy.GetDistanceToPlayer() > RunDistance) return hero;
        var (side, nearest) = (hero, float.MaxValue);
        for (int i = 0; i < Sides; i++)
        {
            var place = AngleHelper.GetPos(hero, i * 360f / Sides, PlaceDistance * enemy.meleeParams.AtkRange);
            float way = Vector2.DistanceSquared(place, enemy.Position);
            if (way < nearest && enemy.agent!.Map?.IsOnFloor(place) != false && enemy.agent.IsAlone(place))
            {
                side = place;
                nearest = way;
            }
        }
        return side;
    }

    /// <summary>
    /// Runs after the hero or out of a dead end, and looks where it goes. False when it has just turned back, and does nothing else in this frame.
    /// </summary>
    protected bool Run()
    {
        if (IsTimeToFollow()) Follow();
        enemy.FlipToMovement();
        within = enemy.IsPlayerWithinBlow() ? within + Time.Delta : 0;
        float runsFrom = enemy.foresight != null ? enemy.meleeParams.AtkRange + MastersRunDistance : RunDistance;
        Hasten(enemy.GetDistanceToPlayer() > runsFrom ? Pace * RunSpeedFactor : Pace);
        if (!walk.IsStuck()) return true;
        TurnBack();
        return false;
    }

    protected virtual void TurnBack() => walk.TurnBack();

    /// <summary>Stands, and is seen to.</summary>
    protected void Halt()
    {
        if (isMoving) EndRun();
        isMoving = false;
    }
}

/// <summary>Runs after the hero and never gives up.</summary>
public sealed class CommonMeleeChase(UnitEnemy enemy) : MeleeChase(enemy)
{
    public override void Update()
    {
        if (isMoving && enemy.IsPlayerSeen() && (!Run() || !IsThere)) return;
        Halt();
        ChangeStateIfPossible();
    }
}
