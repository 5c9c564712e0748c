using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of the desert, and the groups of enemies in their rooms.</summary>
public static class DesertZones
{
    static readonly Landscape Land = new("Desert", commonChestPercent: 52, rareChestPercent: 33,
    [
        ("Buried", [.. Twice("DesertBug", "Worm", "Worm", "Skeleton"), "Golem"]),
        ("Court of Scales", [.. Twice("SerpentMelee", "SerpentMelee", "SerpentMage", "DesertBug"), "Salamandra", "Wyvern"]),
        ("The Other Expedition", [.. Twice("ExpeditionDigger", "ExpeditionRifle", "ExpeditionMage"), "ExpeditionGunner", "CultistTurret"]),
    ])
    { altarGifts = [(GlobalEffectName.NyarlathotepCurse, "Second Copy"), (GlobalEffectName.AzathothCurse, "RangedAtkDamage+0.6")] };

    public static readonly Asset<ZoneConfig>
        Professor = Land.Zone(HeroType.Professor, chapter: 1, text: Texts.BorrowedTomb, pathRooms: (6, 7), sideRooms: (3, 3), secretRooms: (1, 2),
            moreLatecomers: 1),
        Thief = Land.Zone(HeroType.Thief, chapter: 3, text: Texts.PharaohAtHome, pathRooms: (6, 7), sideRooms: (3, 3), secretRooms: (1, 2), moreLatecomers: 1),
        Witch = Land.Zone(HeroType.Witch, chapter: 3, text: Texts.ManWithTheBook, pathRooms: (6, 7), sideRooms: (3, 3), secretRooms: (1, 2), moreLatecomers: 2);
}
