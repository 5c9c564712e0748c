using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of Gallows Hill in 1692, most of it for the fields.</summary>
public static partial class GallowsHillProps
{
    const string colony = "colony";

    public static readonly Template
        HayCart = Field("hay_cart", 2.4f, 0.8f).Covering(),
        Well = Field("well", 1.6f, 1),
        Woodpile = Field("woodpile", 1.8f, 0.7f).Covering(),
        SplitFence = Field("split_fence", 2, 0.3f),
        StandingRye = Standing(colony, "tall_rye").Shadowed().Sheer(),
        Stocks = Field("stocks", 2.2f, 0.5f).Covering(),
        GreatStocks = Field("great_stocks", 4.9f, 0.6f).Covering(),
        BookWheel = Solid(colony, "book_wheel", 2.1f, 0.7f, front: 0.2f).Lit(new(-0.8f, 2.2f), new(0.3f, 0.9f, 0.75f), 2.6f),
        Effigy = Field("effigy", 2.4f, 1.2f).Covering(),
        PearTree = Field("pear_tree", 0.6f, 0.4f),
        Scarecrow = Field("scarecrow", 0.5f, 0.3f),
        Cow = Field("cow", 2.1f, 0.7f),
        HayNet = Standing(colony, "hay_net").Shadowed(),
        CottageFront = Field("cottage", 4.5f, 1.6f).Lit(new(-1.4f, 0.7f), candleLight, 3),
        PitchTorch = Field("pitch_torch", 0.3f, 0.3f).Lit(new(0, 1.1f), new(1.1f, 0.72f, 0.3f), 4).Sparking(new(0, 1.2f), ember, 0.2f),
        LongConfession = Flat("centrepieces", "long_confession"),
        LongScarf = Flat(colony, "long_scarf", FloorType.Carpet),
        StrawHeap = Flat(colony, "straw_heap", FloorType.Earth);

    static Template Field(string sprite, float width, float depth) => Solid(colony, sprite, width, depth, front: depth / 2).Shadowed();
}
