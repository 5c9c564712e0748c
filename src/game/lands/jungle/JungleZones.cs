using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of the jungle, and the groups of enemies in their rooms.</summary>
public static class JungleZones
{
    static readonly Landscape Land = new("Jungle", commonChests: 56, rareChests: 30,
    [
        ("Hatching", [.. Twice("Insects", "Spider", "Spider", "WhiteMonkey", "WhiteMonkey", "SlugParasite"), "Wyvern"]),
        ("Canopy", [.. Twice("WhiteMonkey", "WhiteMonkey", "ZoogFighter", "ZoogFighter", "ZoogMage"), "Wyvern", "GoogNormal"]),
        ("Her Children", [.. Twice("KinMage", "KinMelee", "KinMelee"), "DarkYoung", "Wyvern", "Salamandra"]),
    ])
    { bargains = [(GlobalEffectName.ShubNiggurathCurse, "Thirsty Locket"), (GlobalEffectName.DagonCurse, "Limpet")] };

    public static readonly Asset<ZoneConfig>
        Professor = Land.Zone(HeroType.Professor, chapter: 2, text: Texts.OldCastrosBayou, path: (6, 7), extra: (2, 3), secret: (1, 2), moreLatecomers: 1),
        Witch = Land.Zone(HeroType.Witch, chapter: 4, text: Texts.WoodsBehindEverything, path: (6, 7), extra: (2, 3), secret: (1, 2), moreLatecomers: 4);
}
