namespace LanternsBelow;

/// <summary>The Yellow Playhouse, the first zone of the Thief's story, and its enemies.</summary>
public static class PlayhouseZone
{
    static readonly Landscape Land = new("Mansion", commonChests: 70, rareChests: 22,
    [
        ("The Consoled", ["Stagehand", "Usher", "Fireman"]),
    ])
    { folder = "playhouse" };

    public static readonly Asset<ZoneConfig> Thief = Land.Zone(HeroType.Thief, chapter: 0, text: Texts.YellowPlayhouse, path: (6, 6),
        extra: (3, 3), secret: (1, 1), "Mansion_Thief_prolog");
}
