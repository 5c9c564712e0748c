namespace LanternsBelow;

/// <summary>Sends enemies in a random direction.</summary>
public static class Wanderlust
{
    const int Tries = 10;
    const float Sight = 25, MinDistance = 1.5f, DistanceToObstacle = 0.5f;

    static RayHit[] hits = new RayHit[10];

    /// <summary>Sends the enemy to the next obstacle in a random direction. False if there is no room to go anywhere.</summary>
    public static bool SetOutAnywhere(this UnitEnemy enemy, Layer obstacles)
    {
        for (int i = 0; i < Tries; i++)
        {
            var way = Rng.InsideCircle();
            // what stops only shots is no obstacle
            int count = Physics.RayCast(enemy.Position, way, Sight, obstacles, hits), first = Array.FindIndex(hits, 0, count, it => !it.Collider.IsTrigger);
            if (first < 0 || hits[first].Distance < MinDistance) continue;
            enemy.agent!.SetDestination(hits[first].Point - way.Normalized() * DistanceToObstacle);
            return true;
        }
        return false;
    }
}
