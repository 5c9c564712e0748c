using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of Gallows Hill in 1692, room by room. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class GallowsHillProps
{
    const string colony = "colony";

    static Colour tallowLight => new(1.5f, 0.98f, 0.46f);

    public static readonly Template
        // in many rooms and fields
        Well = Field("well", width: 1.6f, depth: 1), PearTree = Field("pear_tree", 0.6f, 0.4f),
        Woodpile = Field("woodpile", 1.8f, 0.7f).Covering(), HayCart = Field("hay_cart", 2.4f, 0.8f).Covering(),
        Stook = Field("stook", 1, 0.5f).Covering(), SplitFence = Field("split_fence", 2, 0.3f),
        StandingRye = Standing(colony, "tall_rye").Shadowed().Sheer(),
        Pumpkins = Field("pumpkins", 1.1f, 0.5f).Breakable(3), CiderKegs = Field("cider_kegs", 1.4f, 0.7f).Breakable(8),
        Scythes = Field("scythes", 1.4f, 0.3f), HarvestTable = Field("harvest_table", 2.4f, 0.7f),
        MeetingBench = Solid(colony, "meeting_bench", 2.7f, 0.5f, front: 0.25f).Breakable(8),
        PitchTorch = Field("pitch_torch", 0.3f, 0.3f).Lit(flame: new(0, 1.1f), new(1.1f, 0.72f, 0.3f), radius: 4).Sparking(new(0, 1.2f), ember, 0.2f),
        RushLight = Solid(colony, "rush_light", 0.3f, 0.3f).Lit(new(0.12f, 0.8f), tallowLight, 4.4f),
        StrawHeap = Flat(colony, "straw_heap", FloorType.Earth), Warrant = Hung(colony, "warrant"),
        // the Gaol
        GaolCandle = Solid(colony, "gaol_candle", 0.9f, 0.6f, front: 0.3f).Lit(new(0, 1.9f), tallowLight, 6.5f),
        BarredWindow = Hung(colony, "barred_window").Lit(new(0, -0.6f), new(1.5f, 0.7f, 0.3f), 4).With(it =>
        {
            // the light of the low sun on the floor, with the shadows of the bars
            it.AddChild("LastSun", at: new(0.1f, -2.9f)).Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/effects").Sprites["moonlight"], Colour = new(2.6f, 1.05f, 0.4f), SortingLayer = Sorting.Floor, Order = 85,
            });
            it.AddDust(new(1.6f, 2), new(1, 0.7f, 0.4f, 0.7f));
        }),
        TalliedFloor = Flat("centrepieces", "tallied_floor"),
        // the Common
        HayNet = Standing(colony, "hay_net").Shadowed(), Cow = Field("cow", 2.1f, 0.7f),
        Effigy = Field("effigy", 2.4f, 1.2f).Covering(),
        // the Stocks
        Stocks = Field("stocks", 2.2f, 0.5f).Covering(), GreatStocks = Field("great_stocks", 4.9f, 0.6f).Covering(),
        // the Meeting House
        HighPulpit = Solid(colony, "high_pulpit", 1.6f, 0.7f).Covering().Lit(new(0.5f, 1.7f), tallowLight, 5),
        EveningGallows = Flat("centrepieces", "evening_gallows").Lit(new(0, 1), new(1, 0.5f, 0.24f), 6),
        // the Ducking Pond
        DuckPond = Gap(colony, "duck_pond", 6.2f, 3.1f).Mirroring(), DuckingStool = Field("ducking_stool", 0.8f, 0.5f),
        // the Rye
        Scarecrow = Field("scarecrow", 0.5f, 0.3f), DancedRing = Flat("centrepieces", "danced_ring"),
        // Mother's Lane
        CottageFront = Field("cottage", 4.5f, 1.6f).Lit(new(-1.4f, 0.7f), candleLight, 3),
        ConstancesWindow = Field("constances_window", 4.3f, 1.6f).Lit(new(0.7f, 0.7f), new(2, 1.25f, 0.5f), 7),
        LongScarf = Flat(colony, "long_scarf", FloorType.Carpet),
        // the Tallow Shop
        TallowVat = Solid(colony, "tallow_vat", 1.4f, 0.8f, front: 0.4f).Lit(new(0, 0.2f), ember, 5),
        DippingRack = Solid(colony, "dipping_rack", 2.3f, 0.5f).Covering(), CandleBench = Solid(colony, "candle_bench", 2.4f, 0.7f, front: 0.3f),
        Till = Solid(colony, "till", 1.9f, 0.6f), Moulds = Solid(colony, "moulds", 1.3f, 0.6f, front: 0.3f),
        WaxFlood = Flat("centrepieces", "wax_flood"),
        // the Parson's Study
        Confession = Solid(colony, "confession", 1.9f, 0.7f, front: 0.35f).Lit(new(-0.7f, 1), tallowLight, 5),
        BookWheel = Solid(colony, "book_wheel", 2.1f, 0.7f, front: 0.2f).Lit(new(-0.8f, 2.2f), new(0.3f, 0.9f, 0.75f), 2.6f),
        LongConfession = Flat("centrepieces", "long_confession"),
        // the Gibbet
        GibbetFrame = Standing(colony, "gibbet_frame").Shadowed().Posts(2.7f, 0.7f),
        RopePost = Field("rope_post", 0.4f, 0.3f), StoneBed = Field("stone_bed", 2.2f, 0.7f);

    static Template Field(string sprite, float width, float depth) => Solid(colony, sprite, width, depth, front: depth / 2).Shadowed();
}
