namespace LanternsBelow;

/// <summary>Sends enemies in a random direction.</summary>
public static class RandomRuns
{
    const int Tries = 10; // directions that are tried
    const float Farthest = 25; // tiles in which an obstacle is looked for
    const float MinDistance = 1.5f; // tiles to the obstacle: otherwise the run is not worth it
    const float DistanceToObstacle = 0.5f; // tiles before it at which the run ends

    static RayHit[] hits = new RayHit[10];

    /// <summary>Sends the enemy to the next obstacle in a random direction. False if there is no room to go anywhere.</summary>
    public static bool SetOutAnywhere(this UnitEnemy enemy, Layer obstacles)
    {
        for (int i = 0; i < Tries; i++)
        {
            var direction = Rng.InsideCircle();
            int count = Physics.RayCast(enemy.Position, direction, Farthest, obstacles, hits);
            int nearest = Array.FindIndex(hits, 0, count, it => !it.Collider.IsTrigger); // triggers stop only shots
            if (nearest < 0 || hits[nearest].Distance < MinDistance) continue;
            enemy.agent!.SetDestination(hits[nearest].Point - direction.Normalized() * DistanceToObstacle);
            return true;
        }
        return false;
    }
}
