using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of the Realm of Nyarlathotep, a stage set, and the groups of enemies in their rooms.</summary>
public static class NyarlathotepZones
{
    static readonly Landscape Land = new("Nyarlathotep", commonChestPercent: 42, rareChestPercent: 38,
    [
        ("Understudies",
            ["DetectiveEnemy", "ProfessorEnemy", "ThiefWithHerShadow", "WitchEnemy", "Stagehand", "Stagehand", "Stagehand", "Usher", "Fireman", "Fireman"]),
        ("Night Country", ["TwistedMount", "Ghast", "ZoogFighter", "ZoogMage", "FlyingHead"]),
        ("Court in Waiting", [.. Twice("MiGo", "NewCultistMage", "NewCultistMage"), "DarkYoung", "StarSpawn"]),
    ])
    {
        altarGifts =
        [
            (GlobalEffectName.CthulhuCurse, "weapon"), (GlobalEffectName.DagonCurse, "clothes"), (GlobalEffectName.NyarlathotepCurse, "amulet"),
            (GlobalEffectName.ShubNiggurathCurse, "HealthLimit+5"), (GlobalEffectName.AzathothCurse, "Ankh"),
        ],
    };

    public static readonly Asset<ZoneConfig>
        Thief = Land.Zone(HeroType.Thief, chapter: 4, text: Texts.NicerChildhood, pathRooms: (7, 8), sideRooms: (3, 3), secretRooms: (1, 1)),
        Ghoul = Land.Zone(HeroType.Ghoul, chapter: 4, text: Texts.CourtMusicians, pathRooms: (6, 7), sideRooms: (3, 3), secretRooms: (1, 1));
}
