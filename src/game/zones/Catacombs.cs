namespace LanternsBelow;

/// <summary>The drawers under the city, where the unclaimed are kept.</summary>
public static class Catacombs
{
    static readonly ZoneMonstersList NightShift = new("Night Shift", NewCultistRifle.Template);

    public static readonly Asset<ZoneConfig> Detective = new("Zones/Catacombs_Detective", () => new()
    {
        localizationZoneName = 2002, pathRoomsRange = (5, 7), extraRoomsRange = (2, 4), secretRoomsRange = (1, 2), zeroLayerRooms = 1,
        rooms = RoomConfig.LoadAll("catacombs", HeroType.Detective), zonePossibleMonsters = [NightShift], exit = PortalExit.Home,
    });
}
