using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the Ice City, and of the ice around it.</summary>
public static class IceCityStyles
{
    static readonly DoorLooks IceDoors = new("icecity/five"), FieldGates = new("icecity/field");

    public static readonly Template[] IceCityDoors = [.. IceDoors.All, .. FieldGates.All];

    public static readonly Asset<RoomStyle>
        IceCity = new("Styles/IceCity", () => new()
        {
            floor = [new(Picture("icecity", "floor"), FloorType.Stone, shininiss: 0.12f)], walls = [Picture("icecity", "wall")],
            ground = Picture("icecity", "floor"), doors = IceDoors, edges = "icecity/five", rim = "icecity/drift", cupboards = ["ration_chest"],
            ambientLight = new(0.4f, 0.5f, 0.74f), turnable = Pictures("icecity", "boot_tracks", "ice_crack"),
            strewn = new()
            {
                [Strewn.Small] = [.. Pictures("expedition", "mitten", "tin"), .. Pictures("icecity", "snow_lump"), .. Pictures("catacombs", "label")],
                [Strewn.Large] = Pictures("icecity", "drift", "boot_tracks", "drift2", "ice_crack"),
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"), [Strewn.GraffityWall] = OnWalls.Chalk,
            },
        }),
        Glacier = new("Styles/Glacier", () => IceCity.Value.With(it =>
        {
            it.floor = [new(Picture("icecity", "floor_ice"), FloorType.Stone, shininiss: 0.3f)];
            it.walls = [Picture("icecity", "wall_ice")];
            it.ground = Picture("icecity", "floor_ice");
            it.ambientLight = new(0.44f, 0.56f, 0.74f);
        })),

        /// <summary>The old halls of the city, paved and walled with patterns of five.</summary>
        Gallery = new("Styles/Gallery", () => IceCity.Value.With(it =>
        {
            it.floor = [new(Picture("icecity", "floor_fives"), FloorType.Stone, shininiss: 0.22f)];
            it.walls = [Picture("icecity", "wall_fives")];
            it.ground = Picture("icecity", "floor_fives");
            it.ambientLight = new(0.46f, 0.54f, 0.6f);
        })),
        IceField = new("Styles/IceField", () => new() { floor = [new(Picture("icecity", "floor_snow"), FloorType.Snow)], doors = FieldGates });
}
