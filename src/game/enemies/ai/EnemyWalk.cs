namespace LanternsBelow;

/// <summary>What all walking states share: setting out, following the hero, and noticing that the enemy is stuck.</summary>
public sealed class EnemyWalk(UnitEnemy enemy)
{
    public const float DetourTime = 3; // seconds in which an enemy walks out of a dead end

    const float NearGoal = 0.1f, NearWanderedTo = 0.15f; // tiles
    const float SpeedMesTreshold = 0.3f; // tiles: a walk that is nearly over is not stuck
    const float PathDelay = 0.5f, PathDelayJitter = 0.1f; // seconds

    readonly SpeedMeasurer speedMeasurer = new();
    Vector2 lastDest;
    float lastDestSetTime; // when it last followed the hero; lies in the future while it must not

    static float Now => (float)Time.Now;

    public bool IsArrived() => enemy.agent!.RemainingDistance < NearGoal;

    /// <summary>Whether a walk is over: the enemy is there, or stuck.</summary>
    public bool IsOver() => enemy.agent!.RemainingDistance < NearWanderedTo || IsStuck();

    /// <summary>Sets out for a place. For the first second after a new one the enemy does not count as stuck.</summary>
    public void GoTo(Vector2 goal)
    {
        enemy.agent!.SetDestination(goal);
        if (Vector2.DistanceSquared(goal, lastDest) >= 1e-10f) PauseStuckTest();
        lastDest = goal;
    }

    /// <summary>Sets out for a place to attack from, or, if no way leads there, for the hero. Returns where it goes.</summary>
    public Vector2 GoNear(Vector2 spot)
    {
        GoTo(spot);
        bool isReachable = spot == enemy.Position || enemy.agent!.RemainingDistance > 0;
        if (isReachable) return spot;
        GoTo(PlayerManager.instancePlayer!.Center);
        return lastDest;
    }

    /// <summary>Tells whether to look again where the hero is: usually twice a second. The jitter spreads the enemies over several frames.</summary>
    public bool IsTimeToFollow(float delay = PathDelay, float jitter = PathDelayJitter)
    {
        if (Now <= lastDestSetTime + delay) return false;
        lastDestSetTime = Now + Rng.Real(-jitter, jitter); // the caller follows the hero now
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
