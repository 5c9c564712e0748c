using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms on Gallows Hill in 1692: fields with fences on a harvest evening, and scrubbed boards indoors.</summary>
public static class GallowsHillStyles
{
    static readonly Template Chaff = new("Air/Chaff", it =>
    {
        it.AddChild("Chaff").Add(new Particles
        {
            Rate = 16, Lifetime = (4, 7), Speed = (0.3f, 0.9f), Direction = 10, Spread = 30, Area = new(26, 16), Scale = (1, 1),
            Colour = new(1.5f, 1.15f, 0.6f, 0.9f), EndColour = new(1.4f, 0.9f, 0.4f, 0), Glow = 0.5f, SortingLayer = Sorting.Effects,
        });
        it.Add<FollowToCamera>();
    });

    static readonly OpenLand Land = new("colony")
    {
        // things that stand on a patch of bare ground: its size and its picture
        hollows = new() { ["PearTree"] = ("wide", "grass"), ["Well"] = ("wide", "path"), ["Woodpile"] = ("wide", "grass") },
        // "" leaves a place empty, and a picture that is named twice comes twice as often
        beyond = ["stook", "stook2", "stook", "stook2", "stook", "hay_stack", "tall_rye", "tall_rye", "pear_tree", "pear_tree2", "", "", "", "", "", ""],
        worn = 0.2f, sky = new(0.7f, 0.42f, 0.12f), dusk = new(0.13f, 0.04f, 0.10f, 0.10f), weather = Chaff,
    };

    static readonly DoorLooks FieldGates = new("colony/rails");

    public static readonly Template[] Doors = FieldGates.All;

    public static readonly Asset<RoomStyle>
        Colony = GraveyardStyles.Outdoors("Colony", FieldGates, Land, "colony", "stubble", "rails", new(1.05f, 0.78f, 0.56f),
            small: ["leaves", "leaves2"], large: ["cart_ruts"], cupboard: "colony/blanket_chest"),
        Hut = InHouse("Hut", it =>
        {
            it.floor = [new(Picture("colony", "floor_scrubbed"), FloorType.Wood)];
            it.walls = [Picture("colony", "wall_limewash")];
            it.ambientLight = new(0.42f, 0.36f, 0.36f);
            it.rim = null;
            it.cupboards = ["colony/blanket_chest"];
            it.HangOnWalls("crack", "candle_shelf");
        }),
        Gaol = new("Styles/Gaol", () => Hut.Value.With(it =>
        {
            it.floor = [new(Picture("crypt", "floor"), FloorType.Stone)];
            it.walls = [Picture("colony", "wall_gaol")];
            it.ambientLight = new(0.38f, 0.32f, 0.38f);
        }));
}
