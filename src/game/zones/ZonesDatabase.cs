namespace LanternsBelow;

/// <summary>One zone of a hero's campaign: its name, its texts, and where its configuration is.</summary>
public sealed record ZoneConfigResources(string name, int idLocName, int idLocDescription)
{
    public string patch => "Zones/" + name;

    /// <summary>The photograph of the place, if anybody has taken one.</summary>
    public Sprite ico
    {
        get
        {
            string[] words = name.Split('_');
            string place = words is ["Legend" or "Save", var whose] ? whose : words[0];
            return Sheet.Load("interface/pieces").Sprites.TryGetValue("photo_" + place.ToLowerInvariant(), out var photograph) ? photograph : Panels.Piece("photo_unseen");
        }
    }
}

/// <summary>The zones of one hero, from the prologue to those that only doors with a name lead to.</summary>
public sealed class ZonesDatabase : DataAsset
{
    /// <summary>How many chapters a story has; the last one is the sleeper.</summary>
    public int amountZonesInMission = 1;
    public ZoneConfigResources? prologResources, saveZoneResources;
    public ZoneConfigResources[] zonesResources = [], poolResources = [];

    /// <summary>Finds a zone by its name, also one of a new land, through which nobody's story leads yet.</summary>
    public ZoneConfigResources? GetZoneOfName(string name)
    {
        var found = zonesResources.Concat(poolResources).Append(prologResources).Append(saveZoneResources).FirstOrDefault(it => it?.name == name)
            ?? (Assets.Load<ZoneConfig>("Zones/" + name) is { localizationZoneName: var text } ? new(name, text, text + 1) : null);
        if (found == null) Log.Error($"Not find {name} zone in pool database");
        return found;
    }

    public static bool IsLockZone(ZoneConfigResources zone) => GameAchievemntsController.data.GetIntValue(zone.name) != 1;
    public static void UnlockZone(ZoneConfigResources zone) => GameAchievemntsController.data.SetIntValue(zone.name, 1);
}

/// <summary>The campaign of the present hero.</summary>
public static class ZonesManager
{
    public static ZonesDatabase database { get => field ??= GetDatabaseOfHero(HeroType.Detective); private set; }

    public static ZoneConfigResources? getSaveZone => database.saveZoneResources;

    public static ZonesDatabase GetDatabaseOfHero(HeroType hero) => Campaign.All[Math.Min((int)hero, Campaign.All.Length - 1)];
    public static void InitZoneDatabase(HeroType hero) => database = GetDatabaseOfHero(hero);
    public static ZoneConfigResources? GetZoneOfName(string name) => database.GetZoneOfName(name);

    /// <summary>Finds the zone of a chapter. Who died in the prologue begins it again as chapter -1.</summary>
    public static ZoneConfigResources? GetZoneOfChapter(int chapter) => chapter == -1 ? database.prologResources : database.zonesResources.ElementAtOrDefault(chapter);

    public static ZoneConfigResources? GetPrologZone() => database.prologResources;

    /// <summary>The chapters of a hero without the sleeper.</summary>
    public static string[] GetBaseZonesOfHero(HeroType hero)
    {
        var all = GetDatabaseOfHero(hero);
        return [.. all.zonesResources.Take(all.amountZonesInMission - 1).Select(it => it.name)];
    }

    /// <summary>Tells whether it is a prologue or a chapter: a zone that saves by itself.</summary>
    public static bool IsCommonZone(string zoneName) => database.prologResources?.name == zoneName || database.zonesResources.Any(it => it.name == zoneName);
}
