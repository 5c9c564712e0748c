using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of Nobody's Churchyard, and the enemies that live there.</summary>
public static class GraveyardZones
{
    static readonly Landscape Land = new("Graveyard", commonChestPercent: 58, rareChestPercent: 30,
    [
        ("Up Before the Bell", [.. Twice("SlowZombie", "FatZombie", "Skeleton", "Skeleton", "Spider", "Spider"), "LurkerRifle"]),
        ("Mourners", [.. Twice("NewCultistMelee", "NewCultistMelee", "NewCultistMage"), "NewCultistShotgun", "NewCultistFlamethrower"]),
        ("Guests", [.. Twice("Ghoul", "Insects", "Insects"), "WildGhoul", "LurkerRifle"]),
    ])
    { altarGifts = [(GlobalEffectName.ShubNiggurathCurse, "HealthLimit+4"), (GlobalEffectName.NyarlathotepCurse, "MovementSpeed+0.6")] };

    public static readonly Asset<ZoneConfig>
        Detective = Land.Zone(HeroType.Detective, chapter: 2, text: Texts.NobodysChurchyard, pathRooms: (7, 8), sideRooms: (2, 3), secretRooms: (1, 2)),
        Witch = Land.Zone(HeroType.Witch, chapter: 1, text: Texts.WhatTheParishForgot, pathRooms: (6, 8), sideRooms: (2, 3), secretRooms: (1, 2),
            moreLatecomers: 4),
        Ghoul = Land.Zone(HeroType.Ghoul, chapter: 1, text: Texts.EmptyPlot, pathRooms: (6, 8), sideRooms: (2, 3), secretRooms: (1, 2));
}
