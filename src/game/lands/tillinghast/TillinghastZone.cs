namespace LanternsBelow;

/// <summary>Mr. Tillinghast's house, the first zone of the Professor's story, and its enemies.</summary>
public static class TillinghastZone
{
    // named "Mansion" to share the items that are found there
    static readonly Landscape Land = new("Mansion", commonChestPercent: 70, rareChestPercent: 22,
        [("What the Lamp Shows", ["FadedServant", "Insects", "FlyingPolyp"])])
    { folder = "tillinghast" };

    public static readonly Asset<ZoneConfig> Professor = Land.Zone(HeroType.Professor, chapter: 0, text: Texts.TillinghastsHouse, pathRooms: (6, 6),
        sideRooms: (3, 3), secretRooms: (1, 1), zoneName: "Mansion_Professor_prolog");
}
