using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms on Gallows Hill: fields with fences outdoors, scrubbed boards indoors.</summary>
public static class GallowsHillStyles
{
    static readonly DoorLooks FieldGates = new("colony/rails");

    public static readonly Template[] Doors = FieldGates.All;

    public static readonly Asset<RoomStyle>
        Colony = GraveyardStyles.Outdoors("Colony", FieldGates, () => GallowsHill.Land, "colony", "stubble", "rails", new(1.05f, 0.78f, 0.56f),
            small: ["leaves", "leaves2"], large: ["cart_ruts"]),
        Hut = InHouse("Hut", it =>
        {
            it.floor = [new(Picture("colony", "floor_scrubbed"), FloorType.Wood)];
            it.walls = [Picture("colony", "wall_limewash")];
            it.ambientLight = new(0.42f, 0.36f, 0.36f);
            it.rim = null;
            it.cupboards = ["colony/blanket_chest"];
            it.strewn = Hung(it, "crack", "candle_shelf");
        }),
        Gaol = new("Styles/Gaol", () => Hut.Value.With(it =>
        {
            it.floor = [new(Picture("crypt", "floor"), FloorType.Stone)];
            it.walls = [Picture("colony", "wall_gaol")];
            it.ambientLight = new(0.38f, 0.32f, 0.38f);
        }));
}
