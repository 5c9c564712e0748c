namespace LanternsBelow;

/// <summary>The tunnels of the North End, where the Ghoul's story begins, and the enemies in their rooms.</summary>
public static class NorthEndZone
{
    // named "Catacombs" to share the items that are found there
    static readonly Landscape Land = new("Catacombs", commonChestPercent: 70, rareChestPercent: 22,
        [("Guests", ["Ghoul", "Cousin", "Skeleton", "SlowZombie"])])
    { folder = "northend" };

    public static readonly Asset<ZoneConfig> Ghoul = Land.Zone(HeroType.Ghoul, chapter: 0, text: Texts.NorthEndTunnels, pathRooms: (6, 6),
        sideRooms: (3, 3), secretRooms: (1, 1), zoneName: "Catacombs_Ghoul_prolog");
}
