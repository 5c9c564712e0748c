using static LanternsBelow.Props;
using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the playhouse: those for the audience, and those behind the stage.</summary>
public static class PlayhouseStyles
{
    static readonly DoorLooks SilkCurtains = new("playhouse/gilt");

    public static readonly Template[] PlayhouseDoors = SilkCurtains.All;

    public static readonly Asset<RoomStyle>
        Playhouse = InHouse("Playhouse", it =>
        {
            it.floor = [new(Picture("playhouse", "floor_ebony"), FloorType.Wood, shininiss: 0.16f)];
            it.walls = [Picture("playhouse", "wall_silk")];
            it.ambientLight = new(0.46f, 0.38f, 0.6f);
            it.doors = SilkCurtains;
            it.edges = "playhouse/gilt";
            it.rim = null;
            it.strewn = new(it.strewn) { [Strewn.Paintings] = [] };
        }),
        GreenRoom = new("Styles/GreenRoom", () => Playhouse.Value.With(it =>
        {
            it.walls = [Picture("pellam", "wall_green")];
            it.ambientLight = new(0.38f, 0.42f, 0.42f);
        })),
        Backstage = InHouse("Backstage", it =>
        {
            it.floor = [new(Picture("playhouse", "floor_stage"), FloorType.Wood, shininiss: 0.08f)];
            it.walls = [Picture("playhouse", "wall_scenery")];
            it.ambientLight = new(0.42f, 0.38f, 0.56f);
            it.rim = null;
            it.cupboards = ["costume_skip"];
            it.HangOnWalls("handbill", "mirror", "stopped_clock", "torn_paper");
        }),
        Stage = new("Styles/Stage", () => Playhouse.Value.With(it => it.floor = [new(Picture("playhouse", "floor_stage"), FloorType.Wood, shininiss: 0.08f)]));
}
