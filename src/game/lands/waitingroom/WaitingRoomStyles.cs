using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the dentist's rooms.</summary>
public static class WaitingRoomStyles
{
    public static readonly Asset<RoomStyle>
        Surgery = InHouse("Surgery", it =>
        {
            it.floor = [new(Picture("surgery", "floor_lino"), FloorType.Stone, shininiss: 0.25f)];
            it.walls = [Picture("surgery", "wall_surgery")];
            it.ambientLight = new(0.38f, 0.45f, 0.48f);
            it.rim = null;
            it.cupboards = ["medicine", "washstand", "bureau"];
            it.strewn = new(it.strewn)
            {
                [Strewn.Paintings] = Pictures("hangings", "chart", "stopped_clock", "mirror", "moths", "barometer"),
                [Strewn.Small] = Pictures("catacombs", "papers", "label")
            };
        }),

        /// <summary>Only replaces the paintings by stopped clocks. Single rooms name it as their "own" style, besides that of the land.</summary>
        Clocks = new("Styles/Clocks", () => new() { strewn = new() { [Strewn.Paintings] = Pictures("hangings", "stopped_clock") } });
}
