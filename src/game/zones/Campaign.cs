namespace LanternsBelow;

/// <summary>Which zones each hero goes through, in their order. Numbers of texts: see WORLD.md.</summary>
public static class ZonesDatabases
{
    static readonly ZoneConfigResources Hub = new("Save_LowerLight", 2048, 2049);

    static readonly ZoneConfigResources[] Sleepers =
    [
        new("Legend_Dagon", 2050, 2051), new("Legend_Cthulhu", 2052, 2053), new("Legend_ShubNiggurath", 2054, 2055),
        new("Legend_Nyarlathotep", 2056, 2057), new("Legend_Azathoth", 2058, 2059),
    ];

    public static readonly Asset<ZonesDatabase>[] All =
    [
        Hero(HeroType.Detective, 2000, "Mansion_Detective_prolog", "Catacombs_Detective", "Graveyard_Detective", "Innsmouth_Detective"),
        Hero(HeroType.Professor, 2008, "Mansion_Professor_prolog", "Desert_Professor", "Jungle_Professor", "IceCity_Professor", "Rlyeh_Professor"),
        Hero(HeroType.Thief, 2018, "Mansion_Thief_prolog", "Innsmouth_Thief", "Catacombs_Thief", "Desert_Thief", "Nyarlathotep_Thief"),
        Hero(HeroType.Witch, 2028, "Graveyard_Witch_prolog", "Graveyard_Witch", "Catacombs_Witch", "Desert_Witch", "Jungle_Witch"),
        Hero(HeroType.Ghoul, 2038, "Catacombs_Ghoul_prolog", "Graveyard_Ghoul", "IceCity_Ghoul", "Rlyeh_Ghoul", "Nyarlathotep_Ghoul"),
    ];

    /// <param name="text">the number of the prologue's name; its description and the other zones follow</param>
    static Asset<ZonesDatabase> Hero(HeroType hero, int text, string prologue, params string[] chapters) => new($"ZonesDatabase/{hero}", () => new()
    {
        amountZonesInMission = chapters.Length + 1,
        prologResources = new(prologue, text, text + 1),
        saveZoneResources = Hub,
        zonesResources = [.. chapters.Select((name, i) => new ZoneConfigResources(name, text + 2 * i + 2, text + 2 * i + 3)),
            Sleepers[(int)hero switch { 0 => 0, 1 => 1, 2 => 3, 3 => 2, _ => 4 }]],
        poolResources =
        [
            .. Sleepers, new("Secret_Nursery", 2062, 2063), new("Annex_WaitingRoom", 2060, 2061), new("Catacombs_LastTrolley", 2064, 2065),
            new("Mansion_Detective_prolog", 2000, 2001), // the console leads anybody through Pellam House
        ],
    });
}
