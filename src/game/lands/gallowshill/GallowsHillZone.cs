namespace LanternsBelow;

/// <summary>Gallows Hill in 1692, on a harvest evening.</summary>
public static class GallowsHillZone
{
    static readonly Landscape Land = new("Graveyard", commonChests: 70, rareChests: 22,
    [
        ("Neighbours", ["NewCultistMelee", "NewCultistRifle", "NewCultistMage"]),
    ])
    { folder = "gallowshill" };

    public static readonly Asset<ZoneConfig> Witch = Land.Zone(HeroType.Witch, chapter: 0, text: 2028, path: (6, 6), extra: (3, 3), secret: (1, 1), "Graveyard_Witch_prolog");
}
