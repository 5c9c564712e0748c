using static LanternsBelow.Props;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Where three stories begin: a theatre, a house full of wires, and a larder under the trolley line.</summary>
public static class PrologueStyles
{
    static readonly DoorLooks SilkCurtains = new("playhouse/gilt");

    public static readonly Template[] PrologueDoors = SilkCurtains.All;

    public static readonly Asset<RoomStyle>
        Playhouse = InHouse("Playhouse", it =>
        {
            (it.floor, it.walls, it.ambientLight) = (GuestRoom.Value.floor, [Picture("playhouse", "wall_plush")], new(0.46f, 0.4f, 0.5f));
            (it.doors, it.edges, it.rim) = (SilkCurtains, "playhouse/gilt", null);
            it.strewn = new(it.strewn) { [Strewn.Paintings] = [] };
        }),
        GreenRoom = new("Styles/GreenRoom", () => Playhouse.Value.With(it => (it.walls, it.ambientLight) = ([Picture("pellam", "wall_green")], new(0.38f, 0.42f, 0.42f)))),
        Backstage = InHouse("Backstage", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("playhouse", "floor_stage"), FloorType.Wood, 0.08f)], [Picture("catacombs", "wall_brick")], new(0.42f, 0.38f, 0.44f));
            (it.rim, it.cupboards, it.strewn) = (null, ["wardrobe_trunk", "cupboard"], Hung(it, "handbill", "mirror", "stopped_clock", "torn_paper"));
        }),
        Stage = new("Styles/Stage", () => Playhouse.Value.With(it => it.floor = [new(Picture("playhouse", "floor_stage"), FloorType.Wood, 0.08f)])),
        Wired = InHouse("Wired", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("tillinghast", "floor_waxed"), FloorType.Wood, 0.2f)], [Picture("tillinghast", "wall_wired")], new(0.42f, 0.40f, 0.66f));
            it.strewn = Hung(it, "stopped_clock", "moths", "barometer");
        }),
        Tiled = new("Styles/Tiled", () => Kitchen.Value.With(it => it.ambientLight = new(0.40f, 0.45f, 0.58f))), // a house with so much electricity is cold
        Attic = InHouse("Attic", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("playhouse", "floor_stage"), FloorType.Wood, 0.06f)], [Picture("mansion", "wall_cream")], new(0.42f, 0.36f, 0.60f));
            (it.rim, it.strewn) = (null, Hung(it, "moths", "pale_patch", "torn_paper"));
        }),
        Larder = InHouse("Larder", it =>
        {
            (it.floor, it.walls, it.ambientLight) = ([new(Picture("northend", "floor_larder"), FloorType.Stone, 0.12f)], [Picture("northend", "wall_larder")], new(0.40f, 0.40f, 0.50f));
            (it.edges, it.rim, it.strewn) = ("crypt", null, Hung(it, "stopped_clock", "candle_shelf", "handbill"));
        }),
        TullsParlour = new("Styles/TullsParlour", () => Larder.Value.With(it => it.walls = [Picture("mansion", "wall_cream")]));
}
