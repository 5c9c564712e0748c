using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Things in the Ice City, called after their pictures: "ice_hole" is IceHole. <c>front</c>: how many tiles one reaches down the screen.</summary>
public static class IceCityProps
{
    const string icecity = "icecity", expedition = "expedition";

    static Colour paraffin => new(1.32f, 0.92f, 0.58f);
    public static Colour starlight => new(0.55f, 0.98f, 0.9f);

    static readonly string[] centrepieces = ["under_ice", "star_map", "butchers_chart", "dish_water"];
    static readonly string[] onFloors =
        ["star_mosaic", "stone_bridge", "clear_ice", "steps", "ice_hole", "guest_cushion", "straw_bed", "open_grave_ice", "corner_snow", "corner_snow_low"];
    static readonly string[] onWalls =
    [
        "five_door_one", "five_door_two", "five_door_three", "five_door_four", "five_door_five",
        "cave", "meat_hooks", "breath_notice", "coat_pegs", "sweet_sign", "harness", "apron_of_fives",
    ];
    static readonly string[] standing = ["floes", "floes2", "seracs", "seracs2", "nunatak", "nine_bowls"];
    static readonly string[] murals = ["mural_left", "mural_middle", "mural_gap", "mural_right"];

    public static readonly Template[] Plain =
    [
        .. centrepieces.Select(it => Flat("centrepieces", it)), .. onFloors.Select(it => Flat(icecity, it)),
        .. onWalls.Select(it => Hung(icecity, it)), .. standing.Select(it => Standing(icecity, it)),
    ];
    public static readonly Template[] Murals = [.. murals.Select(it => Hung(icecity, it).Lit(new(0, -0.9f), starlight, 3))];

    public static readonly Template
        // snow and ice
        FrostFlowers = Flat(icecity, "frost_flowers").With(WhiteGround.Add),
        SnowPath = Flat(icecity, "snow_path", FloorType.Snow), TroddenSnow = Flat(icecity, "trodden_snow", FloorType.Snow),
        SnowBank = Solid(icecity, "snow_bank", 3, 0.4f, front: 0.2f),
        GlacierBlock = Solid(icecity, "glacier_block", 1.6f, 0.6f, front: 0.3f).Melting(10),
        PressureRidge = Solid(icecity, "pressure_ridge", 4, 0.6f, front: 0.3f).OneOf("pressure_ridge", "pressure_ridge2"),
        IceSpikes = Solid(icecity, "ice_spikes", 1.2f, 0.4f, front: 0.2f), Crevasse = Gap(icecity, "crevasse", 2, 2),
        IceBridge = Flat(icecity, "ice_bridge"), DanceFloorIce = Flat(icecity, "dance_floor_ice").Mirroring(),
        PenguinNest = Standing(icecity, "penguin_nest"), StuckPenguin = Solid(icecity, "stuck_penguin", 0.6f, front: 0.2f),
        CrossingSign = Solid(icecity, "crossing_sign", 0.3f, 0.3f),
        // the city
        StarColumn = Solid(icecity, "star_column", 0.9f, 0.7f, front: 0.35f), FallenColumn = Solid(icecity, "fallen_column", 2.8f, 0.4f, front: 0.2f),
        TerraceEdge = Solid(icecity, "terrace_edge", 3, 0.4f, front: 0.2f).ShotOver(),
        GlowStone = Hung(icecity, "glow_stone").Lit(new(0, -0.2f), starlight, 5),
        LightDownwards = Solid(icecity, "light_downwards", 1.5f, 0.7f, front: 0.35f).Lit(new(0, 0.5f), paraffin, 5),
        WindGate = Solid(icecity, "wind_gate", 0.9f, 0.5f, front: 0.25f),
        WindOrgan = Solid(icecity, "wind_organ", 3.2f, 0.9f, front: 0.4f).Lit(new(0, 1.3f), starlight, 4.4f),
        StarStool = Solid(icecity, "star_stool", 0.7f),
        StarRota = Hung(icecity, "star_rota").Lit(new(0, -0.3f), starlight, 2.5f),
        DoorTongue = Flat(icecity, "door_tongue", FloorType.Carpet), DoormatOfFives = Flat(icecity, "doormat_of_fives", FloorType.Carpet),
        SheetForFive = Flat("centrepieces", "sheet_for_five", FloorType.Carpet),
        // its dissecting room and meat safe
        DissectingTable = Solid(icecity, "dissecting_table", 2, 0.7f, front: 0.35f),
        LongScalpels = Solid(icecity, "long_scalpels", 1.5f, 0.4f, front: 0.2f),
        SpecimenShelf = Solid(icecity, "specimen_shelf", 2).Lit(new(0, 0.9f), starlight, 3.5f),
        SpecimenIce = Solid(expedition, "specimen_ice", 1.6f, 0.6f, front: 0.3f),
        SpecimenIceEmpty = Solid(icecity, "specimen_ice_empty", 1.6f, 0.6f, front: 0.3f),
        LabLamp = new("Props/LabLamp", it => // the lamp hangs too high to be seen
            it.AddChild("Light", at: new(0, 0.4f)).Add(new Lamp { Colour = starlight, Radius = 4.5f, Height = 2.4f, Intensity = 1.3f, Flicker = 0.03f })),
        MarkedMammoth = Solid(icecity, "marked_mammoth", 3.6f, 1, front: 0.5f),
        Carcass = Solid(icecity, "carcass", 0.8f, 0.5f, front: 0.25f).OneOf("carcass", "carcass2"),
        // its laundry and scullery
        Vat = Solid(icecity, "vat", 2, 1.2f, front: 0.6f).Lit(new(0, 1), starlight, 4.5f).Sparking(new(0, 1.1f), new(0.6f, 0.9f, 0.8f), 1.2f)
            .With(it => it.Add<Warmth>()),
        SheetLine = Veil(icecity, "sheet_line", 3), FoldedPile = Solid(icecity, "folded_pile", 0.9f), Mangle = Solid(icecity, "mangle", 1.5f, 0.5f),
        BigGrate = Flat(icecity, "big_grate", FloorType.Metal).Lit(new(0, 0), new(0.4f, 0.95f, 0.7f), 2.4f),
        SteamCock = Solid(icecity, "steam_cock", 0.6f, 0.5f, front: 0.25f).With(it =>
        {
            it.Add<SpriteOutline>();
            it.Add<SteamCock>();
        }),
        StoneSink = Solid(icecity, "stone_sink", 2.4f, 0.6f), DishRack = Solid(icecity, "dish_rack", 1.8f),
        PlateStack = Solid(icecity, "plate_stack", 1.1f, 0.5f, front: 0.25f).Breakable(2, "glass"),
        // the toad's parlour
        ToadDais = Flat(icecity, "toad_dais"), TeaThings = Solid(icecity, "tea_things", 1, 0.5f, front: 0.25f),
        SpentPlates = Solid(icecity, "spent_plates", 0.8f),
        FatCandle = Solid(icecity, "fat_candle", 0.5f).Lit(new(0, 0.9f), candleLight, 5),
        BackStairs = Hung(icecity, "back_stairs").Lit(new(0, -0.4f), paraffin, 3),
        GuestBook = Solid(icecity, "guest_book", 0.6f),
        // what an expedition has left
        Aeroplane = Standing(icecity, "aeroplane").Lit(new(-1.6f, -0.2f), paraffin, 5.5f),
        OpenedTractor = Solid(icecity, "opened_tractor", 3.8f, 1, front: 0.5f).Lit(new(-0.5f, 0.8f), new(1.6f, 0.62f, 0.3f), 4.6f),
        RidgeTent = Solid(expedition, "ridge_tent", 3, 1.2f, front: 0.8f).Lit(new(-0.9f, -0.3f), paraffin, 6.5f),
        StormTent = Solid(expedition, "storm_tent", 2.4f, 1, front: 0.6f).Lit(new(-0.4f, -0.5f), paraffin, 4).Breakable(20, "cloth")
            .With(it => it.Get<RoomProperty>()!.remnants = Sheet.Load("world/expedition").Sprites["storm_tent_torn"]),
        LitStove = Solid(expedition, "dead_stove", 0.7f, front: 0.2f).Stove("LitStove", isLit: true),
        DeadStove = Solid(expedition, "dead_stove", 0.7f, front: 0.2f).Stove("DeadStove", isLit: false),
        OilDrum = Solid(expedition, "oil_drum", 0.7f, front: 0.2f).Burning(),
        Sledge = Solid(expedition, "sledge", 2, 0.6f, front: 0.3f), SledgeDogs = Solid(expedition, "sledge_dogs", 1.8f, 0.6f, front: 0.3f),
        TenthKennel = Solid(icecity, "tenth_kennel", 3.3f, 1.9f, front: 0.6f).Covering().Lit(new(-0.4f, 0.4f), new(0.85f, 1, 1.25f), 6),
        Bedrolls = Flat(expedition, "bedrolls"),
        CampTable = Solid(expedition, "camp_table", 1.6f, 0.5f, front: 0.25f).Lit(new(0.6f, 0.8f), paraffin, 3.5f),
        TibbetLantern = Standing(expedition, "tibbet_lantern").Lit(new(0, 0.2f), new(1.5f, 1, 0.5f), 4.5f),
        SecondCup = Standing(expedition, "second_cup").Lit(new(0, 0.7f), new(0.9f, 0.62f, 0.4f), 2.8f).Sparking(new(0, 0.55f), new(0.8f, 0.9f, 1, 0.7f), 0.12f),
        SweetTin = Solid(icecity, "sweet_tin", 0.7f), SnowProfessor = Solid(icecity, "snow_professor", 1.9f, 0.9f, front: 0.45f),
        FlagPole = Solid(expedition, "flag_pole", 0.4f, 0.3f), FlowerBoot = Standing(expedition, "flower_boot"),
        Spades = Solid(icecity, "spades", 1.6f, 0.4f, front: 0.2f), Cairn = Solid(expedition, "cairn", 1.2f, 0.6f, front: 0.3f),
        CairnNamed = Solid(icecity, "cairn_named", 1.2f, 0.6f, front: 0.3f),
        Bandstand = Solid(expedition, "bandstand", 3.9f, 1, front: 0.5f).Lit(new(0, 1.2f), paraffin, 5.5f),
        PaperChains = Hung(expedition, "paper_chains"),
        ColdPunch = Solid(expedition, "cold_punch", 1.3f, 0.5f, front: 0.25f);
}
