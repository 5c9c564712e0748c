using static LanternsBelow.Landscape;

namespace LanternsBelow;

/// <summary>Zones of R'lyeh, a sunken city that is also a ship, and their enemies.</summary>
public static class RlyehZones
{
    static readonly Landscape Land = new("Rlyeh", commonChestPercent: 46, rareChestPercent: 36,
    [
        ("Spawn", [.. Twice("NewSlime", "NewSlime", "FlyingPolyp"), "StarSpawn", "Slug"]),
        ("Pilgrims", ["PassengerTrident", "PassengerMage", "PassengerGunner", "Parasite"]),
        ("Wrong Sky", [.. Twice("FlyingPolyp", "PaperSwarm", "PaperSwarm"), "Meteorite", "MiGo", "ElderThing"]),
    ])
    { altarGifts = [(GlobalEffectName.CthulhuCurse, "weapon"), (GlobalEffectName.DagonCurse, "AcidResist+30")] };

    public static readonly Asset<ZoneConfig>
        Professor = Land.Zone(HeroType.Professor, chapter: 4, text: Texts.Rlyeh, pathRooms: (6, 7), sideRooms: (3, 4), secretRooms: (1, 2), moreLatecomers: 2),
        Ghoul = Land.Zone(HeroType.Ghoul, chapter: 3, text: Texts.GuestsOfTheDreamer, pathRooms: (6, 7), sideRooms: (3, 4), secretRooms: (1, 2));
}
