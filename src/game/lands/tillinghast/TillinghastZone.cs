namespace LanternsBelow;

/// <summary>The zone of Mr. Tillinghast's house, who has gone electric, and the enemies that live there.</summary>
public static class TillinghastZone
{
    static readonly Landscape Land = new("Mansion", commonChests: 70, rareChests: 22,
    [
        ("What the Lamp Shows", ["FadedServant", "Insects", "FlyingPolyp"]),
    ])
    { folder = "tillinghast" };

    public static readonly Asset<ZoneConfig> Professor = Land.Zone(HeroType.Professor, chapter: 0, text: Texts.TillinghastsHouse, path: (6, 6), extra: (3, 3),
        secret: (1, 1), "Mansion_Professor_prolog");
}
