namespace LanternsBelow;

/// <summary>Checks that all doors and enemies of a built room can be reached from its first door.</summary>
public static class RoomWalk
{
    /// <param name="Place">what cannot be reached, in tiles of the room</param>
    /// <param name="From">the first door</param>
    /// <param name="IsBlocked">whether something stands at the place itself</param>
    public readonly record struct Fault(Vector2 Place, Vector2 From, bool IsBlocked)
    {
        public override string ToString() => IsBlocked ? $"something stands at {Place}" : $"no way from {From} to {Place}";
    }

    /// <summary>Finds the faults of the room that the hero is in.</summary>
    public static List<Fault> FaultsOf(Room room)
    {
        ZoneManager.instance!.AdjustNavMaps();
        var config = room.conf;
        var map = NavMapManager.Instance!.allObstaclesMap;
        List<Vector2> places = [.. room.allDoors.Select(it => it.GetPlayerPosition()),
            .. room.enemiesContainer.AllBelow<MonsterSpawnPoint>().Select(it => it.Position)];
        if (config.type == RoomType.First) places.Add(room.playerIniPos ?? room.GetPlayerSpawnPointDoor()?.GetPlayerPosition() ?? room.middle);
        if (config is { type: RoomType.Final, dontShowPortal: false }) places.Add(room.GetPortalCoord());
        List<Fault> faults = [];
        List<Vector2> way = [];
        foreach (var place in places)
        {
            bool isBlocked = !map.IsOnFloor(place);
            map.FindWay(place, places[0], way);
            if (isBlocked || way.Count == 0) faults.Add(new(place - room.Position, places[0] - room.Position, isBlocked));
        }
        return faults;
    }
}
