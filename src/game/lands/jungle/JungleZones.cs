using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of the jungle, and the groups of enemies in their rooms.</summary>
public static class JungleZones
{
    static readonly Landscape Land = new("Jungle", commonChestPercent: 56, rareChestPercent: 30,
    [
        ("Hatching", [.. Twice("Insects", "Spider", "Spider", "WhiteMonkey", "WhiteMonkey", "SlugParasite"), "Wyvern"]),
        ("Canopy", [.. Twice("WhiteMonkey", "WhiteMonkey", "ZoogFighter", "ZoogFighter", "ZoogMage"), "Wyvern", "GoogNormal"]),
        ("Her Children", [.. Twice("KinMage", "KinMelee", "KinMelee"), "DarkYoung", "Wyvern", "Salamandra"]),
    ])
    { altarGifts = [(GlobalEffectName.ShubNiggurathCurse, "Thirsty Locket"), (GlobalEffectName.DagonCurse, "Limpet")] };

    public static readonly Asset<ZoneConfig>
        Professor = Land.Zone(HeroType.Professor, chapter: 2, text: Texts.OldCastrosBayou, pathRooms: (6, 7), sideRooms: (2, 3), secretRooms: (1, 2),
            moreLatecomers: 1),
        Witch = Land.Zone(HeroType.Witch, chapter: 4, text: Texts.WoodsBehindEverything, pathRooms: (6, 7), sideRooms: (2, 3), secretRooms: (1, 2),
            moreLatecomers: 4);
}
