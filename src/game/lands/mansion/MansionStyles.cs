using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in a great house: panelled, papered and carpeted.</summary>
public static class MansionStyles
{
    public static readonly Asset<RoomStyle>
        Mansion = new("Styles/Mansion", () => new()
        {
            floor = [new(Picture("mansion", "floor"), FloorType.Wood)], walls = [Picture("mansion", "wall")], rim = "boards",
            doors = WoodenDoors,
            turnable = Pictures("inlays", "plaster", "leaves", "weed", "moss", "coins"),
            strewn = new()
            {
                [Strewn.Blood] = Pictures("mansion", "blood1", "blood2"),
                [Strewn.Paintings] = [.. Pictures("mansion", "painting"),
                    .. Pictures("hangings", "mirror", "seapiece", "lady", "moths", "barometer", "claws", "torn_paper", "antlers", "pale_patch")],
                [Strewn.Soot] = Pictures("catacombs", "soot"),
                [Strewn.Small] = [.. Pictures("catacombs", "papers", "bottle"), .. Pictures("inlays", "broken_glass", "books", "leaves")],
                [Strewn.Large] = Pictures("inlays", "plaster", "leaves"),
                [Strewn.BloodWall] = OnWalls.Blood, [Strewn.SootWall] = OnWalls.Soot, [Strewn.GraffityWall] = OnWalls.Chalk,
            },
        }),
        GuestRoom = InHouse("GuestRoom", it => it.floor = [new(Picture("mansion", "floor_parquet"), FloorType.Wood, shininiss: 0.12f)]),
        DiningRoom = InHouse("DiningRoom", it =>
        {
            it.floor = GuestRoom.Value.floor;
            it.walls = [Picture("mansion", "wall_blue")];
        }),
        LinenRoom = InHouse("LinenRoom", it => it.walls = [Picture("mansion", "wall_cream")]),
        Kitchen = InHouse("Kitchen", it =>
        {
            it.floor = [new(Picture("pellam", "floor_kitchen"), FloorType.Stone, shininiss: 0.1f)];
            it.walls = [Picture("pellam", "wall_kitchen")];
            it.ambientLight = new(0.38f, 0.35f, 0.41f);
            it.rim = null;
            it.cupboards = ["cupboard"];
            it.HangOnWalls("handbill", "stopped_clock", "crack", "candle_shelf");
        }),
        Nursery = InHouse("Nursery", it =>
        {
            it.walls = [Picture("pellam", "wall_nursery")];
            it.ambientLight = new(0.33f, 0.31f, 0.49f);
        }),
        SmokingRoom = InHouse("SmokingRoom", it =>
        {
            it.walls = [Picture("pellam", "wall_green")];
            it.ambientLight = new(0.28f, 0.31f, 0.36f);
        }),
        WineCellar = InHouse("WineCellar", it =>
        {
            it.floor = [new(Picture("crypt", "floor"), FloorType.Stone, shininiss: 0.2f)];
            it.walls = [Picture("catacombs", "wall_brick")];
            it.ambientLight = new(0.33f, 0.31f, 0.38f);
            it.edges = "crypt";
            it.rim = "kerb";
            it.cupboards = ["wardrobe_trunk", "cupboard"];
            it.HangOnWalls("tallies", "roots", "crack", "ring_iron", "candle_shelf");
        }),
        Cistern = InHouse("Cistern", it =>
        {
            it.floor = [new(Picture("pellam", "floor_cistern"), FloorType.Water, shininiss: 0.45f)];
            it.walls = [Picture("pellam", "wall_cistern")];
            it.ambientLight = new(0.43f, 0.51f, 0.59f);
            it.doors = StoneDoors;
            it.edges = "crypt";
            it.rim = null;
            it.strewn = new(it.strewn) { [Strewn.Large] = Pictures("inlays", "weed", "moss", "coins") };
        });

    /// <summary>Makes a look that differs from <see cref="Mansion"/> only in what it changes, for this land and others.</summary>
    internal static Asset<RoomStyle> InHouse(string name, Action<RoomStyle> change) => new("Styles/" + name, () => Mansion.Value.With(change));
}
