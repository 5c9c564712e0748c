using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The mansion, where the Detective's story begins. It is the first zone of a new player.</summary>
public static class MansionZone
{
    static readonly Landscape House = new("Mansion", commonChestPercent: 70, rareChestPercent: 22,
        [("The Consoled", ["NewCultistMelee", "NewCultistRifle", "NewCultistShotgun"])])
    { altarGifts = [(GlobalEffectName.DagonCurse, "amulet")] };

    public static readonly Asset<ZoneConfig> Detective = House.Zone(HeroType.Detective, chapter: 0, text: Texts.PellamHouse, pathRooms: (6, 6),
        sideRooms: (3, 3), secretRooms: (1, 1), zoneName: "Mansion_Detective_prolog");

    /// <summary>The creatures of this zone. In a new checkout their picture files are made before all others, so that the player need not wait long.</summary>
    public static string[] Inhabitants =>
    [
        "testenemy", "detective", "detectivebare", "mrsoddy", "ardenvell", "pellam", "butler", "cook", "footman", "gamekeeper", "dinnerguest", "dinnerlady",
        "rat", "ratgenerator", "wanderingunit", "environmentunit", "newlump", "newminislime", "newcultistmelee", "newcultistrifle", "newcultistshotgun",
        "newcultistflamethrower", "tentacle", "bossshoggoth", "bossshoggotheye", "bossshoggothmouth",
    ];

    /// <summary>The picture files in "world" that this zone needs. They are made first, too.</summary>
    public static string[] Furniture =>
    [
        "bits", "carpets", "catacombs", "centrepieces", "crypt", "doors", "effects", "hangings", "held", "hud", "inlays", "landmarks", "lowerlight", "mansion",
        "pellam", "shots", "statuses", "story", "tells", "traps", "treasure", "visuals",
    ];

    /// <summary>Chests that always hold the same.</summary>
    public static readonly Template[] Chests =
    [
        StoryThings.Gift("House/GalleryChest", Chest.Common, money: 30, [ExplainPockets()], "AidKit_Small"),
        StoryThings.Gift("House/Pantry", Chest.Furniture, money: 0, [], "Chocolate", "Chocolate", "Molotov"),
        StoryThings.Gift("House/GunCase", Chest.Rare, money: 0, [], "Deer Rifle", "Bandage"),
    ];
}
