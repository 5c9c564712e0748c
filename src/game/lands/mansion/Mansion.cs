using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The first hour: the house where the Detective begins, and the lighthouse below it, to which everybody comes home.</summary>
public static class Mansion
{
    static readonly Landscape House = new("Mansion", commonChests: 70, rareChests: 22, [("The Consoled", ["NewCultistMelee", "NewCultistRifle", "NewCultistShotgun"])]);

    public static readonly Asset<ZoneConfig>
        Detective = House.Zone(HeroType.Detective, chapter: 0, text: Texts.PellamHouse, path: (6, 6), extra: (3, 3), secret: (1, 1), zoneName: "Mansion_Detective_prolog"),
        LowerLight = new("Zones/Save_LowerLight", () => new()
        {
            localizationZoneName = Texts.LowerLight, isSaveZone = true, rooms = [RoomConfig.Load("lowerlight/lower_light")], songs = [AudioClip.Load("music/explore_light")],
        }),
        SmallRoom = new("Zones/Secret_Nursery",
            () => new()
            {
                localizationZoneName = Texts.SmallRoom, landscape = "Mansion", rooms = [RoomConfig.Load("secret/small_room")],
                songs = [AudioClip.Load("music/explore_mansion_4")]
            });

    /// <summary>Chests of which one knows what is in them.</summary>
    public static readonly Template[] Chests =
    [
        StoryThings.Gift("House/GalleryChest", Chest.Common, 30, [Help(2)], "AidKit_Small"),
        StoryThings.Gift("House/Pantry", Chest.Furniture, 0, [], "Chocolate", "Chocolate", "Molotov"),
        StoryThings.Gift("House/GunCase", Chest.Rare, 0, [], "Deer Rifle", "Bandage"),
    ];
}
