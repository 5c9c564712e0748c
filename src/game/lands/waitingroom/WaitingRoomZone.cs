namespace LanternsBelow;

/// <summary>The dentist's rooms, a zone behind a door in the catacombs, and its enemies.</summary>
public static class WaitingRoomZone
{
    public static readonly Asset<ZoneConfig> Thief = (CatacombsZones.Drawers with
    {
        folder = "waitingroom",
        lists = [("Practice", ["MiGo", "ConstructFast", "FlyingPolyp"])],
    })
        .Zone(HeroType.Thief, chapter: 2, text: Texts.WaitingRoom, pathRooms: (3, 3), sideRooms: (2, 2), secretRooms: (0, 0), zoneName: "Annex_WaitingRoom");
}
