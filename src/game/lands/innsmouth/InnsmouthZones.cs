namespace LanternsBelow;

/// <summary>Zones of Innsmouth, a town that keeps the hours of the sea, and the enemies that live there.</summary>
public static class InnsmouthZones
{
    static readonly Landscape Land = new("Innsmouth", commonChests: 54, rareChests: 32,
    [
        ("Choir", ["CultistDagonTrident", "NewCultistRifle", "NewCultistMage", "SlugParasite"]),
        ("Catch of the Day", ["NewSlime", "NewSlime", "NewMiniSlime", "Slug", "one SlimeTurret", "CultistDagonTrident", "CultistDagonTrident"]),
        ("Harbour Watch",
            ["NewCultistMelee", "NewCultistMelee", "CultistDagonTrident", "one NewCultistGunner", "one NewCultistShotgun", "one NewCultistRifle"]),
    ])
    { bargains = [(GlobalEffectName.DagonCurse, "EnergyLimit+7"), (GlobalEffectName.CthulhuCurse, "Lead Chesterfield")] };

    public static readonly Asset<ZoneConfig>
        Detective = Land.Zone(HeroType.Detective, chapter: 3, text: Texts.Innsmouth, path: (8, 9), extra: (2, 3), secret: (1, 2)),
        Thief = Land.Zone(HeroType.Thief, chapter: 1, text: Texts.HalfpennyHouse, path: (7, 8), extra: (2, 3), secret: (1, 2));
}
