namespace LanternsBelow;

/// <summary>What all walking states share: setting out, following the hero, and noticing that the enemy is stuck.</summary>
public sealed class EnemyWalk(UnitEnemy enemy)
{
    public const float DetourTime = 3; // seconds in which an enemy walks out of a dead end

    const float NearGoal = 0.1f; // tiles from the goal at which it has arrived
    const float NearWanderedTo = 0.15f; // the same when it only wanders about
    const float SpeedMesTreshold = 0.3f; // tiles: an enemy so near to its goal is not stuck, but slows down
    const float PathDelay = 0.5f; // seconds after which it looks again where the hero is
    const float PathDelayJitter = 0.1f; // seconds by which that comes sooner or later

    readonly SpeedMeasurer speedMeasurer = new();
    Vector2 lastDest; // where it last set out for
    float lastDestSetTime; // when it last looked where the hero is; in the future while it must not follow him

    static float Now => (float)Time.Now;

    public bool IsArrived() => enemy.agent!.RemainingDistance < NearGoal;

    /// <summary>Whether a walk is over: the enemy is there, or stuck.</summary>
    public bool IsOver() => enemy.agent!.RemainingDistance < NearWanderedTo || IsStuck();

    /// <summary>Sets out for a place. For the first second after a new one the enemy does not count as stuck.</summary>
    public void GoTo(Vector2 goal)
    {
        enemy.agent!.SetDestination(goal);
        bool isNewGoal = Vector2.DistanceSquared(goal, lastDest) >= 1e-10f;
        if (isNewGoal) PauseStuckTest();
        lastDest = goal;
    }

    /// <summary>Sets out for a place to attack from, or, if no way leads there, for the hero. Returns where it goes.</summary>
    public Vector2 GoNear(Vector2 place)
    {
        GoTo(place);
        bool isReachable = place == enemy.Position || enemy.agent!.RemainingDistance > 0;
        if (isReachable) return place;
        GoTo(PlayerManager.instancePlayer!.Center);
        return lastDest;
    }

    /// <summary>
    /// Tells whether it is time to look again where the hero is, usually twice a second. If so, the caller does it now, and the delay begins anew. The jitter
    /// keeps many enemies from looking in the same frame.
    /// </summary>
    public bool IsTimeToFollow(float delay = PathDelay, float jitter = PathDelayJitter)
    {
        if (Now <= lastDestSetTime + delay) return false;
        lastDestSetTime = Now + Rng.Real(-jitter, jitter);
        return true;
    }

    public bool IsStuck() => enemy.agent!.RemainingDistance > SpeedMesTreshold && speedMeasurer.IsStopped(enemy.Position);

    public void Wander() => GoToRandomPoint(Direction2.None);

    /// <summary>Walks out of a dead end, to a place behind the enemy. For three seconds it does not follow the hero.</summary>
    public void TurnBack()
    {
        GoToRandomPoint(enemy.spriteRenderer.FlipX ? Direction2.Right : Direction2.Left);
        lastDestSetTime = Now + DetourTime;
    }

    void GoToRandomPoint(Direction2 direction)
    {
        GoTo(enemy.room.GetRandomPoint(enemy.Position, direction, minDistance: 1));
        PauseStuckTest(); // also if the room has no place there, and sends it to its middle again
    }

    void PauseStuckTest()
    {
        speedMeasurer.Reset();
        speedMeasurer.Pause();
    }
}
