namespace LanternsBelow;

/// <summary>The zone of Gallows Hill in 1692, the Witch's prologue, and the enemies that live there.</summary>
public static class GallowsHillZone
{
    /// <summary>The only items that are found here: those that fit the year 1692.</summary>
    public static readonly string[] Old =
    [
        "Bandage", "Funeral Cake", "Honeycomb", "Sacrament Wine", "BoneFoot", "BoneHand", "BoneArm", "BoneLeg", "BoneHipbone", "BoneSpine",
        "BoneRibCage", "BoneSkull", "Hazel Switch", "Tallow Dip", "Besom", "Corn Doll", "Her Own Rope", "Constances Candle", "Weather Vane", "Thick Petticoats",
        "Wedding Dress", "Rabbits Foot", "Salt Cellar", "Gold Tooth", "Wedding Ring",
    ];

    // named "Graveyard" to share the items that are found there, as far as they are in the list above
    static readonly Landscape Land = new("Graveyard", commonChestPercent: 70, rareChestPercent: 22,
        [("Neighbours", ["Buckled", "Musket", "Goodwife"])])
    {
        folder = "gallowshill",
        only = Old,
        supplies = [new("Bandage", 2, 5), new("Funeral Cake", 1, 3), new("BoneFoot", 2, 4), new("BoneHand", 2, 4)],
    };

    public static readonly Asset<ZoneConfig> Witch = Land.Zone(HeroType.Witch, chapter: 0, text: Texts.GallowsHill1692, pathRooms: (6, 6),
        sideRooms: (3, 3), secretRooms: (1, 1), zoneName: "Graveyard_Witch_prolog");
}
