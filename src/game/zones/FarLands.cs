namespace LanternsBelow;

/// <summary>
/// The lands of the later chapters. Until one has rooms of its own, those of the Catacombs are played there: they look and sound as that land does, its
/// creatures live in them and its things lie in their chests.
/// </summary>
public static class FarLands
{
    static readonly Landscape[] All =
    [
        Land("Mansion", 55, 32,
        [
            ("The Consoled", ["NewCultistMelee", "NewCultistRifle", "NewCultistShotgun"]),
            ("What the Lamp Shows", ["FlyingHead", "Insects", "Slug", "NewMiniSlime"]),
        ]),
        Land("Graveyard", 58, 30,
        [
            ("Up Before the Bell", ["SlowZombie", "FatZombie", "Skeleton", "Spider"]),
            ("Mourners", ["NewCultistMelee", "NewCultistShotgun", "NewCultistFlamethrower", "NewCultistMage"]),
            ("Guests", ["Ghoul", "WildGhoul", "Insects", "LurkerRifle"]),
        ]),
        Land("Innsmouth", 54, 32,
        [
            ("Choir", ["CultistDagonTrident", "NewCultistRifle", "NewCultistMage", "SlugParasite"]),
            ("Catch of the Day", ["NewSlime", "NewSlime", "NewMiniSlime", "NewMiniSlime", "Slug", "SlimeTurret"]),
            ("Harbour Watch", ["NewCultistGunner", "NewCultistShotgun", "CultistTurret", "CultistDagonTrident"]),
        ]),
        Land("Desert", 52, 33,
        [
            ("Buried", ["DesertBug", "Worm", "Skeleton", "Golem"]),
            ("Court of Scales", ["SerpentMelee", "SerpentMage", "Salamandra", "Wyvern"]),
            ("The Other Expedition", ["NewCultistRifle", "NewCultistGunner", "NewCultistMage", "CultistTurret"]),
        ]),
        Land("Jungle", 56, 30,
        [
            ("Hatching", ["Insects", "Spider", "Parasite", "SlugParasite"]),
            ("Canopy", ["WhiteMonkey", "ZoogFighter", "ZoogFighter", "ZoogMage", "GoogNormal"]),
            ("Her Children", ["DarkYoung", "NewCultistMage", "NewCultistMelee", "NewCultistMelee", "Salamandra"]),
        ]),
        Land("IceCity", 50, 34,
        [
            ("Old Tenants", ["ElderThing", "FlyingPolyp", "MidMiniShoggoth", "MidMiniShoggoth", "MiGo", "ShoggothGenerator"]),
            ("The Expedition That Stayed", ["SlowZombie", "LurkerPick", "LurkerRifle", "ConstructMiddle"]),
            ("Cold Sleepers", ["Ghast", "GoogNormal", "Wyvern", "MiGo"]),
        ]),
        Land("Rlyeh", 46, 36,
        [
            ("Spawn", ["StarSpawn", "Slug", "Slug", "NewSlime", "NewSlime", "FlyingPolyp"]),
            ("Pilgrims", ["CultistDagonTrident", "NewCultistMage", "NewCultistGunner", "Parasite"]),
            ("Wrong Sky", ["Meteorite", "FlyingPolyp", "MiGo", "ElderThing"]),
        ]),
        Land("Nyarlathotep", 42, 38,
        [
            ("Understudies", ["DetectiveEnemy", "ProfessorEnemy", "ThiefEnemy", "WitchEnemy"]),
            ("Night Country", ["TwistedMount", "Ghast", "ZoogMage", "FlyingHead"]),
            ("Court in Waiting", ["DarkYoung", "StarSpawn", "MiGo", "MiGo", "NewCultistMage", "NewCultistMage"]),
        ]),
    ];

    /// <summary>Who waits in the last room, where it is not the one who waits there in the Catacombs.</summary>
    static Dictionary<string, Template> Masters => new() { ["Mansion_Professor_prolog"] = Tillinghast.Template, ["Desert_Thief"] = BlackPharaoh.Template, ["IceCity_Ghoul"] = BigShoggoth.Template };

    static Landscape Land(string name, int commonChests, int rareChests, (string Name, string[] Monsters)[] lists) =>
        new(name, commonChests, rareChests, lists) { folder = "catacombs", music = name.ToLowerInvariant() };

    /// <summary>A zone of the campaign that nobody has built yet: it is as hard and as rich as that one will be, and is saved under its name.</summary>
    public static ZoneConfig StandIn(ZoneConfigResources zone, HeroType hero, int chapter)
    {
        string land = zone.name.Split('_')[0];
        ZoneConfig config = (Array.Find(All, it => it.name == land) ?? Catacombs.Drawers).Zone(hero, chapter, zone.idLocName, path: (5, 7), extra: (3, 4), secret: (1, 2), zone.name);
        var last = Catacombs.Detective.Value.rooms.Single(it => it.type == RoomType.Final); // the hero may be a beginner
        config.rooms = [.. config.rooms.Where(it => it.type != RoomType.Final), Masters.TryGetValue(zone.name, out var master) ? last.WithMaster(master) : last];
        if (config.zonePossibleMonsters.Where(it => it.zonePossibleMonsters.Distinct().Count() > 1).ToArray() is { Length: > 0 } varied) config.zonePossibleMonsters = varied; // some of the others are still to come
        config.land = (zone.name == "Mansion_Thief_prolog" ? Styles.Playhouse : land == "Mansion" ? Styles.Illuminated : Array.Find(Styles.FarLands, it => it.Name == land))?.Value;
        return config;
    }
}
