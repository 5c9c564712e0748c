using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of Innsmouth, a harbour town, and the groups of enemies in its rooms.</summary>
public static class InnsmouthZones
{
    static readonly Landscape Land = new("Innsmouth", commonChestPercent: 54, rareChestPercent: 32,
    [
        ("Choir", ["CultistDagonTrident", "NewCultistRifle", "NewCultistMage", "SlugParasite"]),
        ("Catch of the Day", [.. Twice("NewSlime", "NewSlime", "NewMiniSlime", "Slug", "CultistDagonTrident", "CultistDagonTrident"), "SlimeTurret"]),
        ("Harbour Watch",
            [.. Twice("NewCultistMelee", "NewCultistMelee", "CultistDagonTrident"), "NewCultistGunner", "NewCultistShotgun", "NewCultistRifle"]),
    ])
    { altarGifts = [(GlobalEffectName.DagonCurse, "EnergyLimit+7"), (GlobalEffectName.CthulhuCurse, "Lead Chesterfield")] };

    public static readonly Asset<ZoneConfig>
        Detective = Land.Zone(HeroType.Detective, chapter: 3, text: Texts.Innsmouth, pathRooms: (8, 9), sideRooms: (2, 3), secretRooms: (1, 2)),
        Thief = Land.Zone(HeroType.Thief, chapter: 1, text: Texts.HalfpennyHouse, pathRooms: (7, 8), sideRooms: (2, 3), secretRooms: (1, 2));
}
