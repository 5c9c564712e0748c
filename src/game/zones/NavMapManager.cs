namespace LanternsBelow;

public enum NavMapType { All, Lower, RoomBounds }

/// <summary>The maps by which walkers find their way in the present room.</summary>
public sealed class NavMapManager : Component
{
    public static NavMapManager? Instance { get => field.Living() ?? (field = Scene.Find<NavMapManager>()); private set; }

    public readonly NavMap allObstaclesMap = new(), isLowerMap = new(), roomBoundsOnly = new();

    public NavMap GetMap(EnemyType type) => type == EnemyType.Flying ? isLowerMap : allObstaclesMap;
    public NavMap GetMap(NavMapType type) => type == NavMapType.Lower ? isLowerMap : allObstaclesMap;
    public NavMap GetMapForPlayer() => roomBoundsOnly;

    /// <summary>Takes in the floor of the present room, and what stands on it.</summary>
    public void AdjustNavMaps()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        Vector2[] floor = [.. room.conf.floorVerts.Select(it => room.Position + it)];
        var obstacles = room.roomPropsContainer.AllBelow<Collider>().FindAll(it => !it.IsTrigger);
        allObstaclesMap.Fit(floor, obstacles);
        isLowerMap.Fit(floor, obstacles.Where(it => it.Object.GetAbove<RoomItem>() is not { isLower: true })); // what flies passes over what is low
        roomBoundsOnly.Fit(floor, []);
    }
}
