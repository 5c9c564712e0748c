using static LanternsBelow.Props;
using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in Mr. Tillinghast's house, which is full of wires.</summary>
public static class TillinghastStyles
{
    public static readonly Asset<RoomStyle>
        Wired = InHouse("Wired", it =>
        {
            it.floor = [new(Picture("tillinghast", "floor_waxed"), FloorType.Wood, shininiss: 0.2f)];
            it.walls = [Picture("tillinghast", "wall_wired")];
            it.ambientLight = new(0.42f, 0.40f, 0.66f);
            it.HangOnWalls("stopped_clock", "moths", "barometer");
        }),
        Tiled = new("Styles/Tiled", () => Kitchen.Value.With(it => it.ambientLight = new(0.40f, 0.45f, 0.58f))), // electric light is blue
        Attic = InHouse("Attic", it =>
        {
            it.floor = [new(Picture("playhouse", "floor_stage"), FloorType.Wood, shininiss: 0.06f)];
            it.walls = [Picture("mansion", "wall_cream")];
            it.ambientLight = new(0.42f, 0.36f, 0.60f);
            it.rim = null;
            it.HangOnWalls("moths", "pale_patch", "torn_paper");
        });
}
