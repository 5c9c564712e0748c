namespace LanternsBelow;

/// <summary>Sends enemies in a random direction.</summary>
public static class RandomRuns
{
    const int Tries = 10;
    const float Farthest = 25, MinDistance = 1.5f, DistanceToObstacle = 0.5f; // tiles

    static RayHit[] hits = new RayHit[10];

    /// <summary>Sends the enemy to the next obstacle in a random direction. False if there is no room to go anywhere.</summary>
    public static bool SetOutAnywhere(this UnitEnemy enemy, Layer obstacles)
    {
        for (int i = 0; i < Tries; i++)
        {
            var direction = Rng.InsideCircle();
            int count = Physics.RayCast(enemy.Position, direction, Farthest, obstacles, hits);
            int first = Array.FindIndex(hits, 0, count, it => !it.Collider.IsTrigger); // triggers stop only shots
            if (first < 0 || hits[first].Distance < MinDistance) continue;
            enemy.agent!.SetDestination(hits[first].Point - direction.Normalized() * DistanceToObstacle);
            return true;
        }
        return false;
    }
}
