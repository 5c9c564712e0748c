using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Look of the Lower Light, the hub: a lighthouse below the ground.</summary>
public static class LowerLightStyles
{
    public static readonly Asset<RoomStyle>
        LowerLight = InHouse("LowerLight", it =>
        {
            it.floor = [new(Picture("lowerlight", "floor"), FloorType.Stone, shininiss: 0.25f)];
            it.walls = [Picture("lowerlight", "wall")];
            it.ambientLight = new(0.36f, 0.41f, 0.5f);
            it.doors = StoneDoors;
            it.edges = "crypt";
            it.rim = "kerb";
        });
}
