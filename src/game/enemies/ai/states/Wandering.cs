namespace LanternsBelow;

/// <summary>Ways that lead nowhere in particular.</summary>
public static class Wanderlust
{
    const int Tries = 10;
    const float Sight = 25, MinDistance = 1.5f, DistanceToObstacle = 0.5f;

    static RayHit[] hits = new RayHit[10];

    /// <summary>Up to whatever is in the way in some direction; false where there is no room to go.</summary>
    public static bool SetOutAnywhere(this UnitEnemy enemy, Layer obstacles)
    {
        for (int i = 0; i < Tries; i++)
        {
            var way = Rng.InsideCircle();
            int count = Physics.RayCast(enemy.Position, way, Sight, obstacles, hits), first = Array.FindIndex(hits, 0, count, it => !it.Collider.IsTrigger); // what stops only shots is no obstacle
            if (first < 0 || hits[first].Distance < MinDistance) continue;
            enemy.agent!.SetDestination(hits[first].Point - way.Normalized() * DistanceToObstacle);
            return true;
        }
        return false;
    }
}

/// <summary>Walks towards a place for a while, then towards another.</summary>
public sealed class WanderingState(UnitEnemy enemy, Layer runAwayMask, float timeRunAwayLimit) : EnemyState(enemy)
{
    float runAwayTime;
    bool isMoving;

    public override bool isCanTransition => true;

    public override void Start() => isMoving = enemy.SetOutAnywhere(runAwayMask);

    public override void Update()
    {
        if (!isMoving)
        {
            ChangeStateIfPossible();
            return;
        }
        bool isThere = enemy.agent!.RemainingDistance < 0.1f;
        enemy.anim.SetBool("Move", !isThere); // he sits down and looks at it until he has had enough
        if (!isThere) enemy.FlipToMovement();
        if ((runAwayTime += Time.Delta) > timeRunAwayLimit) (isMoving, runAwayTime) = (false, 0);
    }

    public override void Finish()
    {
        enemy.anim.Speed = 1;
        enemy.agent!.Stop();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "Step") enemy.sfx?.PlaySound(SoundClipType.Hit);
    }
}
