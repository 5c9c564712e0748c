namespace LanternsBelow;

/// <summary>The campaign of the present hero: which zones it leads through. The one that he is in is run by <see cref="ZoneManager"/>.</summary>
public static class ZonesManager
{
    public static ZonesDatabase database { get => field ??= GetDatabaseOfHero(HeroType.Detective); private set; }

    public static ZoneConfigResources? getSaveZone => database.saveZoneResources;

    public static ZonesDatabase GetDatabaseOfHero(HeroType hero) => Campaign.All[hero < HeroType.None ? (int)hero : 0];
    public static void InitZoneDatabase(HeroType hero) => database = GetDatabaseOfHero(hero);
    public static ZoneConfigResources? GetZoneOfName(string name) => database.GetZoneOfName(name);

    /// <summary>Finds the zone of a chapter; -1 is the prologue.</summary>
    public static ZoneConfigResources? GetZoneOfChapter(int chapter) =>
        chapter == -1 ? database.prologResources : database.zonesResources.ElementAtOrDefault(chapter);

    public static ZoneConfigResources? GetPrologZone() => database.prologResources;

    /// <summary>The chapters of a hero without the last one, the final fight.</summary>
    public static string[] GetBaseZonesOfHero(HeroType hero)
    {
        var all = GetDatabaseOfHero(hero);
        return [.. all.zonesResources.Take(all.amountZonesInMission - 1).Select(it => it.name)];
    }

    /// <summary>Tells whether it is a prologue or a chapter. There the game is saved every few new rooms.</summary>
    public static bool IsCommonZone(string zoneName) => database.prologResources?.name == zoneName || database.zonesResources.Any(it => it.name == zoneName);
}
