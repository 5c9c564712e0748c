namespace LanternsBelow;

/// <summary>The Yellow Playhouse, the first zone of the Thief's story, and its enemies.</summary>
public static class PlayhouseZone
{
    // named "Mansion" to share the items that are found there
    static readonly Landscape Land = new("Mansion", commonChestPercent: 70, rareChestPercent: 22,
        [("The Consoled", ["Stagehand", "Usher", "Fireman"])])
    { folder = "playhouse" };

    public static readonly Asset<ZoneConfig> Thief = Land.Zone(HeroType.Thief, chapter: 0, text: Texts.YellowPlayhouse, pathRooms: (6, 6),
        sideRooms: (3, 3), secretRooms: (1, 1), zoneName: "Mansion_Thief_prolog");
}
