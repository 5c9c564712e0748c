using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in Innsmouth: the quay, and several kinds of indoor rooms.</summary>
public static class InnsmouthStyles
{
    static readonly DoorLooks HarbourDoors = new("innsmouth/quay");

    public static readonly Template[] InnsmouthDoors = HarbourDoors.All;

    public static readonly Asset<RoomStyle>
        Innsmouth = new("Styles/Innsmouth", () => new()
        {
            floor = [new(Picture("innsmouth", "planks"), FloorType.Wood, shininiss: 0.3f)], walls = [Picture("innsmouth", "street")],
            ground = Picture("innsmouth", "sea"), groundLight = Colour.White,
            doors = HarbourDoors, edges = "innsmouth/quay", shallows = "innsmouth/shallows", isOpenAir = true, hasSkyline = true, cupboards = ["sea_chest"],
            ambientLight = new(0.27f, 0.37f, 0.49f),
            turnable = Pictures("innsmouth", "weed_drift", "weed_drift2", "net_scrap"),
            strewn = new()
            {
                [Strewn.Large] = Pictures("innsmouth", "weed_drift", "wet_boards", "net_scrap", "weed_drift2", "wet_boards2"),
                [Strewn.Small] = Pictures("innsmouth", "fish_bones", "corks", "wet_shoe", "fish_bones"),
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"),
            },
        }),
        InnsmouthChapel = new("Styles/InnsmouthChapel", () => Innsmouth.Value.With(it =>
        {
            it.isOpenAir = false;
            it.hasSkyline = false;
            it.groundLight = new(0.55f, 0.55f, 0.6f);
            it.ambientLight = new(0.38f, 0.45f, 0.52f);
            it.edges = "crypt";
            it.floor = [new(Picture("innsmouth", "chapel_floor"), FloorType.Stone, shininiss: 0.3f)];
            it.walls = [Picture("innsmouth", "chapel_wall")];
        })),
        InnsmouthHall = new("Styles/InnsmouthHall", () => InnsmouthChapel.Value.With(it =>
        {
            it.ambientLight = new(0.62f, 0.74f, 0.86f);
            it.floor = [new(Picture("innsmouth", "hall_floor"), FloorType.Stone, shininiss: 0.35f)];
            it.walls = [Picture("innsmouth", "hall_wall")];
            it.HangOnWalls("barometer", "seapiece", "handbill", "ring_iron", "candle_shelf");
            it.strewn[Strewn.Soot] = Pictures("catacombs", "soot");
            it.strewn[Strewn.SootWall] = OnWalls.Soot;
        })),
        InnsmouthLoft = new("Styles/InnsmouthLoft", () => InnsmouthHall.Value.With(it =>
        {
            it.floor = Innsmouth.Value.floor;
            it.walls = [Picture("innsmouth", "loft_wall")];
            it.ambientLight = new(0.36f, 0.38f, 0.46f);
        })),
        InnsmouthCellar = new("Styles/InnsmouthCellar", () => InnsmouthHall.Value.With(it =>
        {
            it.floor = [new(Picture("crypt", "floor"), FloorType.Stone, shininiss: 0.3f)];
            it.walls = [Picture("innsmouth", "cellar_wall")];
            it.ambientLight = new(0.32f, 0.43f, 0.47f);
        })),

        // styles of single rooms
        SmokeBricks = new("Styles/SmokeBricks", () => new() { walls = [Picture("catacombs", "wall_brick")] }),
        PictureWalls = new("Styles/PictureWalls", () => new() { walls = [Picture("mansion", "wall")] }),
        Lodgings = new("Styles/Lodgings", () => new()
        {
            walls = [Picture("mansion", "wall_cream")],
            strewn = new() { [Strewn.Paintings] = Pictures("hangings", "seapiece", "lady", "barometer", "mirror", "stopped_clock") }
        });
}
