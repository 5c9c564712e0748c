using static LanternsBelow.Props;
using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in the tunnels of the North End.</summary>
public static class NorthEndStyles
{
    public static readonly Asset<RoomStyle>
        Larder = InHouse("Larder", it =>
        {
            it.floor = [new(Picture("northend", "floor_larder"), FloorType.Stone, shininiss: 0.12f)];
            it.walls = [Picture("northend", "wall_larder")];
            it.ambientLight = new(0.32f, 0.42f, 0.54f);
            it.edges = "crypt";
            it.rim = null;
            it.HangOnWalls("stopped_clock", "candle_shelf", "handbill");
        }),
        RindsKitchen = new("Styles/RindsKitchen", () => Larder.Value.With(it =>
            it.floor = [new(Picture("northend", "floor_rind"), FloorType.Stone, shininiss: 0.2f)])),
        TullsParlour = new("Styles/TullsParlour", () => Larder.Value.With(it => it.walls = [Picture("mansion", "wall_cream")]));
}
