using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in Nobody's Churchyard, which have a fence and the land behind it instead of walls and a roof.</summary>
public static class GraveyardStyles
{
    static readonly DoorLooks CemeteryGates = new("churchyard/iron");

    public static readonly Template[] GraveyardDoors = CemeteryGates.All;

    public static readonly Asset<RoomStyle>
        Graveyard = Outdoors("Graveyard", CemeteryGates, () => Churchyard.Land, "churchyard", "snow", "iron", new(0.31f, 0.38f, 0.56f),
            small: ["footprints", "crow_steps", "twigs", "crow_steps", "lost_ribbon", "footprints"], large: ["wreath", "footprints"]),
        Chapel = new("Styles/Chapel", () => CatacombsStyles.Catacombs.Value.With(it =>
        {
            it.floor = [new(Picture("crypt", "floor"), FloorType.Stone)];
            it.walls = [Picture("crypt", "wall_ashlar")];
            it.ambientLight = new(0.40f, 0.44f, 0.56f);
        }));

    internal static Asset<RoomStyle> Outdoors(string name, DoorLooks doors, Func<OpenLand> land, string sheet, string ground, string edges, Colour light,
        string[] small, string[] large) =>
        new("Styles/" + name, () => new()
        {
            floor = [new(Picture(sheet, ground), FloorType.Earth)], walls = [Picture("lands", "railings")], ground = Picture(sheet, ground), doors = doors,
            edges = $"{sheet}/{edges}", ambientLight = light, isOpenAir = true,
            cupboards = [sheet == "colony" ? "colony/blanket_chest" : "churchyard/tool_box"],
            land = land().DrawGround, path = land().DrawPath, fence = land().BuildFence, flat = Pictures(sheet, large),
            strewn = new() { [Strewn.Small] = Pictures(sheet, small), [Strewn.Large] = Pictures(sheet, large) },
        });
}
