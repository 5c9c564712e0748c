namespace LanternsBelow;

/// <summary>The zones that each hero goes through: a prologue, some chapters, and the fight against one of the five sleeping gods.</summary>
public static class Campaign
{
    static readonly ZoneConfigResources
        Hub = new("Save_LowerLight", Texts.LowerLight, Texts.LighthouseBuiltDownwards),
        Dagon = new("Legend_Dagon", Texts.LongCall, Texts.ReefATideAndAWireless),
        Cthulhu = new("Legend_Cthulhu", Texts.SleepersHall, Texts.HeTurnsOverFiveTimes),
        ShubNiggurath = new("Legend_ShubNiggurath", Texts.OldestWood, Texts.TenMinutesToDawn),
        Nyarlathotep = new("Legend_Nyarlathotep", Texts.Understudy, Texts.FivePeopleAreWaiting),
        Azathoth = new("Legend_Azathoth", Texts.LastBars, Texts.LullabyWithAnEnd);

    public static readonly Asset<ZonesDatabase>[] All =
    [
        Hero(HeroType.Detective, Dagon, Texts.PellamHouse, "Mansion_Detective_prolog", "Catacombs_Detective", "Graveyard_Detective", "Innsmouth_Detective"),
        Hero(HeroType.Professor, Cthulhu, Texts.TillinghastsHouse, "Mansion_Professor_prolog", "Desert_Professor", "Jungle_Professor",
            "IceCity_Professor", "Rlyeh_Professor"),
        Hero(HeroType.Thief, Nyarlathotep, Texts.YellowPlayhouse, "Mansion_Thief_prolog", "Innsmouth_Thief", "Catacombs_Thief",
            "Desert_Thief", "Nyarlathotep_Thief"),
        Hero(HeroType.Witch, ShubNiggurath, Texts.GallowsHill1692, "Graveyard_Witch_prolog", "Graveyard_Witch", "Catacombs_Witch",
            "Desert_Witch", "Jungle_Witch"),
        Hero(HeroType.Ghoul, Azathoth, Texts.NorthEndTunnels, "Catacombs_Ghoul_prolog", "Graveyard_Ghoul", "IceCity_Ghoul",
            "Rlyeh_Ghoul", "Nyarlathotep_Ghoul"),
    ];

    /// <param name="sleeper">the last zone, with that fight</param>
    /// <param name="text">the first of the texts about the zones, which follow each other: prologue, its description, first chapter, its description …</param>
    static Asset<ZonesDatabase> Hero(HeroType hero, ZoneConfigResources sleeper, int text, string prologue, params string[] chapters) =>
        new($"ZonesDatabase/{hero}", () => new()
        {
            amountZonesInMission = chapters.Length + 1,
            prologResources = new(prologue, text, text + 1),
            saveZoneResources = Hub,
            zonesResources = [.. chapters.Select((name, i) => new ZoneConfigResources(name, text + 2 * i + 2, text + 2 * i + 3)), sleeper],
            poolResources =
            [
                Dagon, Cthulhu, ShubNiggurath, Nyarlathotep, Azathoth,
                new("Secret_Nursery", Texts.SmallRoom, Texts.SomebodySleptHere), new("Annex_WaitingRoom", Texts.WaitingRoom, Texts.ItIsNotOnAnyFloor),
                new("Catacombs_LastTrolley", Texts.LastTrolley, Texts.ItNeverArrives),
                new("Mansion_Detective_prolog", Texts.PellamHouse, Texts.TheyGaveADinnerHereIn1915), // here too, so that the console can start it with any hero
            ],
        });
}
