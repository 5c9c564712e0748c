using static LanternsBelow.MansionStyles;
using static LanternsBelow.Props;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Nobody's Churchyard, and Gallows Hill: no walls, no roof, but a fence, and the land behind it.</summary>
public static class GraveyardStyles
{
    static readonly DoorLooks CemeteryGates = new("churchyard/iron"), FieldGates = new("colony/rails");

    public static readonly Template[] GraveyardDoors = [.. CemeteryGates.All, .. FieldGates.All];

    public static readonly Asset<RoomStyle>
        Graveyard = Outdoors("Graveyard", CemeteryGates, () => Churchyard.Land, "churchyard", "snow", "iron", new(0.31f, 0.38f, 0.56f),
            small: ["footprints", "crow_steps", "twigs", "crow_steps", "lost_ribbon", "footprints"], large: ["wreath", "footprints"]),
        Colony = Outdoors("Colony", FieldGates, () => GallowsHill.Land, "colony", "stubble", "rails", new(1.05f, 0.78f, 0.56f), small: ["leaves", "leaves2"], large: ["cart_ruts"]),
        Hut = InHouse("Hut", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("colony", "floor_scrubbed"), FloorType.Wood)], [Picture("colony", "wall_limewash")], new(0.42f, 0.36f, 0.36f));
            (it.rim, it.cupboards, it.strewn) = (null, ["colony/blanket_chest"], Hung(it, "crack", "candle_shelf"));
        }),
        Gaol = new("Styles/Gaol",
            () => Hut.Value.With(it =>
                (it.floor, it.walls, it.ambientLight) = ([new(Picture("crypt", "floor"), FloorType.Stone)], [Picture("colony", "wall_gaol")], new(0.38f, 0.32f, 0.38f)))),
        Chapel = new("Styles/Chapel",
            () => CatacombsStyles.Catacombs.Value.With(it =>
                (it.floor, it.walls, it.ambientLight) = ([new(Picture("crypt", "floor"), FloorType.Stone)], [Picture("crypt", "wall_ashlar")], new(0.40f, 0.44f, 0.56f))));

    static Asset<RoomStyle> Outdoors(string name, DoorLooks doors, Func<OpenLand> land, string sheet, string ground, string edges, Colour light, string[] small, string[] large) =>
        new("Styles/" + name, () => new()
        {
            floor = [new(Picture(sheet, ground), FloorType.Earth)], walls = [Picture("lands", "railings")], ground = Picture(sheet, ground), doors = doors,
            edges = $"{sheet}/{edges}", ambientLight = light, isOpenAir = true, cupboards = [sheet == "colony" ? "colony/blanket_chest" : "churchyard/tool_box"],
            land = land().Lie, path = land().Tread, fence = land().Fence, strewn = new() { [Strewn.Small] = Pictures(sheet, small), [Strewn.Large] = Pictures(sheet, large) },
        });
}
