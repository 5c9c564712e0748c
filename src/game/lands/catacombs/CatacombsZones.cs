using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of the catacombs, where the city keeps its unclaimed dead, and the enemies that live there.</summary>
public static class CatacombsZones
{
    public static readonly Landscape Drawers = new("Catacombs", commonChestPercent: 55, rareChestPercent: 32,
    [
        ("Unclaimed", ["Skeleton", "SlowZombie", "FatZombie2", "ConstructMiddle"]),
        ("Medical School", ["ConstructFast", "ConstructMiddle", "Alchemist", "FlyingHead"]),
        ("Night Shift", [.. Twice("LurkerPick", "LurkerPick", "LurkerPick", "Rat", "Rat", "DeadLight"), "LurkerRifle", "LurkerMachineGun"]),
        ("Mourners", [.. Twice("NewCultistMelee", "NewCultistMelee", "NewCultistMage", "CultistDagonTrident"), "NewCultistFlamethrower", "NewCultistGunner"]),
        ("Out of the Drains", [.. Twice("NewSlime", "NewSlime", "Slug", "LurkerPick"), "SlimeTurret"]),
        ("Unclaimed Freight", [.. Twice("Spider", "Spider", "Spider", "DesertBug", "DesertBug", "WhiteMonkey", "FatZombie"), "Golem"]),
    ])
    { altarGifts = [(GlobalEffectName.AzathothCurse, "amulet"), (GlobalEffectName.CthulhuCurse, "weapon")] };

    public static readonly Asset<ZoneConfig>
        Detective = Drawers.Zone(HeroType.Detective, chapter: 1, text: Texts.Drawers, pathRooms: (6, 8), sideRooms: (5, 6), secretRooms: (1, 2)),
        Thief = Drawers.Zone(HeroType.Thief, chapter: 2, text: Texts.DentistsEntrance, pathRooms: (5, 7), sideRooms: (4, 5), secretRooms: (1, 2)),
        Witch = Drawers.Zone(HeroType.Witch, chapter: 2, text: Texts.AlchemistsDebt, pathRooms: (6, 7), sideRooms: (5, 6), secretRooms: (1, 2),
            moreLatecomers: 2);
}
