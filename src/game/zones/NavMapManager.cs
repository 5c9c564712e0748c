namespace LanternsBelow;

/// <summary>What an enemy on his way cannot pass: any obstacle (All), only high ones (Lower: he flies over lower ones), or only walls (RoomBounds).</summary>
public enum NavMapType { All, Lower, RoomBounds }

/// <summary>The maps by which units find their way in the present room, one for each <see cref="NavMapType"/>.</summary>
public sealed class NavMapManager : Component
{
    public static NavMapManager? Instance { get => field.Living() ?? (field = Scene.Find<NavMapManager>()); private set; }

    public readonly NavMap allObstaclesMap = new(); // All
    public readonly NavMap isLowerMap = new(); // Lower
    public readonly NavMap roomBoundsOnly = new(); // RoomBounds

    public NavMap GetMap(EnemyType type) => type == EnemyType.Flying ? isLowerMap : allObstaclesMap;
    public NavMap GetMap(NavMapType type) => type == NavMapType.Lower ? isLowerMap : allObstaclesMap; // nobody walks through things, so not by RoomBounds

    /// <summary>Takes in the floor of the present room, and what stands on it.</summary>
    public void AdjustNavMaps()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        var floor = Floor(room);
        var obstacles = Obstacles(room);
        allObstaclesMap.Fit(floor, obstacles);
        isLowerMap.Fit(floor, obstacles.Where(it => it.Object.GetAbove<RoomItem>() is not { isLower: true })); // what flies passes over what is low
        roomBoundsOnly.Fit(floor, []);
    }

    /// <summary>Makes a map for an enemy that is too wide for the usual ways.</summary>
    public static NavMap MakeWideMap(Room room, float margin)
    {
        NavMap map = new() { Margin = margin };
        map.Fit(Floor(room), Obstacles(room));
        return map;
    }

    static Vector2[] Floor(Room room) => [.. room.conf.floorVerts.Select(it => room.Position + it)];

    /// <summary>The colliders that enemies have to go round: those of things, and of enemies that never move.</summary>
    static List<Collider> Obstacles(Room room)
    {
        List<Collider> obstacles = [.. room.roomPropsContainer.AllBelow<Collider>().Where(it => !it.IsTrigger)];
        foreach (var enemy in room.enemiesContainer.AllBelow<UnitEnemy>())
            if (enemy.enemyBaseStats.movementSpeed == 0 && enemy.obstacleCollider is { Enabled: true } collider) obstacles.Add(collider);
        return obstacles;
    }
}
