namespace LanternsBelow;

/// <summary>One zone of a hero's campaign, as far as it is known before it is loaded.</summary>
/// <param name="idLocName">the number of the text that is its name</param>
/// <param name="idLocDescription">the number of the text about it</param>
public sealed record ZoneConfigResources(string name, int idLocName, int idLocDescription)
{
    public string patch => "Zones/" + name; // the path of its ZoneConfig
    public bool isNight => name.StartsWith("Legend_", StringComparison.Ordinal); // whether it is the fight against a sleeping god

    /// <summary>The photograph of the zone, else of its land, else the one for places without any.</summary>
    public Sprite ico
    {
        get
        {
            string[] words = name.Split('_'); // "Desert_Witch" lies in the Desert, but "Legend_Dagon" and "Save_LowerLight" name their place last
            string land = words is ["Legend" or "Save", var lastWord] ? lastWord : words[0];
            var pictures = Sheet.Load("interface/pieces").Sprites;
            return pictures.Find("photo_" + name.ToLowerInvariant()) ?? pictures.Find("photo_" + land.ToLowerInvariant()) ?? Panels.Piece("photo_unseen");
        }
    }
}

/// <summary>The zones of one hero: the prologue, the hub, the chapters, and those that are only entered by name.</summary>
public sealed class ZonesDatabase : DataAsset
{
    public int amountZonesInMission = 1; // how many chapters a story has; the last one is the fight against a god, called a sleeper
    public ZoneConfigResources? prologResources, saveZoneResources; // the prologue and the hub
    public ZoneConfigResources[] zonesResources = []; // the chapters, in their order
    public ZoneConfigResources[] poolResources = []; // zones that are only entered by name

    /// <summary>Finds a zone by its name, also one that no hero's story leads through.</summary>
    public ZoneConfigResources? GetZoneOfName(string name)
    {
        ZoneConfigResources?[] ofHero = [.. zonesResources, .. poolResources, prologResources, saveZoneResources];
        var zone = Array.Find(ofHero, it => it?.name == name);
        if (zone != null) return zone;
        if (Assets.Load<ZoneConfig>("Zones/" + name) is { localizationZoneName: var text }) return new(name, text, idLocDescription: text + 1);
        Log.Error($"Not find {name} zone in pool database");
        return null;
    }

    /// <summary>Whether the player cannot begin a story with this zone yet.</summary>
    public static bool IsLockZone(ZoneConfigResources zone) => GameAchievemntsController.data.GetIntValue(zone.name) != 1;
    public static void UnlockZone(ZoneConfigResources zone) => GameAchievemntsController.data.SetIntValue(zone.name, 1);
}
