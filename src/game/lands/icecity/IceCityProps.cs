using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the Ice City, and what an expedition has left there.</summary>
public static class IceCityProps
{
    const string icecity = "icecity", expedition = "expedition";

    static Colour paraffin => new(1.32f, 0.92f, 0.58f);
    public static Colour starlight => new(0.55f, 0.98f, 0.9f);

    public static readonly Template
        StarColumn = Solid(icecity, "star_column", 0.9f, 0.7f, front: 0.35f),
        GlowStone = Hung(icecity, "glow_stone").Lit(new(0, -0.2f), starlight, 5),
        UnderIce = Flat("centrepieces", "under_ice"),
        StarMap = Flat("centrepieces", "star_map"), ButchersChart = Flat("centrepieces", "butchers_chart"),
        DishWater = Flat("centrepieces", "dish_water"),
        SheetForFive = Flat("centrepieces", "sheet_for_five", FloorType.Carpet),
        StarMosaic = Flat(icecity, "star_mosaic"),
        FiveDoorOne = Hung(icecity, "five_door_one"),
        FiveDoorTwo = Hung(icecity, "five_door_two"),
        FiveDoorThree = Hung(icecity, "five_door_three"),
        FiveDoorFour = Hung(icecity, "five_door_four"),
        FiveDoorFive = Hung(icecity, "five_door_five"),
        FrostFlowers = White(Flat(icecity, "frost_flowers"), new(3.1f, 2.1f)),
        SnowBank = Solid(icecity, "snow_bank", 3, 0.4f, front: 0.2f),
        GlacierBlock = Solid(icecity, "glacier_block", 1.6f, 0.6f, front: 0.3f).Melting(10),
        PressureRidge = Solid(icecity, "pressure_ridge", 4, 0.6f, front: 0.3f).OneOf("pressure_ridge", "pressure_ridge2"),
        Aeroplane = Standing(icecity, "aeroplane").Lit(new(-1.6f, -0.2f), paraffin, 5.5f),
        Floes = Standing(icecity, "floes"), Floes2 = Standing(icecity, "floes2"), Seracs = Standing(icecity, "seracs"), Seracs2 = Standing(icecity, "seracs2"),
        Nunatak = Standing(icecity, "nunatak"),
        DanceFloorIce = Flat(icecity, "dance_floor_ice").Mirroring(), TroddenSnow = Flat(icecity, "trodden_snow", FloorType.Snow),

        RidgeTent = Solid(expedition, "ridge_tent", 3, 1.2f, front: 0.8f).Lit(new(-0.9f, -0.3f), paraffin, 6.5f),
        StormTent = Torn(Solid(expedition, "storm_tent", 2.4f, 1, front: 0.6f).Lit(new(-0.4f, -0.5f), paraffin, 4).Breakable(20, "cloth")),
        LitStove = Solid(expedition, "dead_stove", 0.7f, front: 0.2f).Stove("LitStove", isLit: true),
        DeadStove = Solid(expedition, "dead_stove", 0.7f, front: 0.2f).Stove("DeadStove", isLit: false),
        WindOrgan = Solid(icecity, "wind_organ", 3.2f, 0.9f, front: 0.4f).Lit(new(0, 1.3f), starlight, 4.4f),
        DoorTongue = Flat(icecity, "door_tongue", FloorType.Carpet),
        MarkedMammoth = Solid(icecity, "marked_mammoth", 3.6f, 1, front: 0.5f),
        OpenedTractor = Solid(icecity, "opened_tractor", 3.8f, 1, front: 0.5f).Lit(new(-0.5f, 0.8f), new(1.6f, 0.62f, 0.3f), 4.6f),
        SnowProfessor = Solid(icecity, "snow_professor", 1.9f, 0.9f, front: 0.45f),
        OilDrum = Solid(expedition, "oil_drum", 0.7f, front: 0.2f).Burning(),
        Sledge = Solid(expedition, "sledge", 2, 0.6f, front: 0.3f),
        SledgeDogs = Solid(expedition, "sledge_dogs", 1.8f, 0.6f, front: 0.3f),
        Bedrolls = Flat(expedition, "bedrolls"),
        CampTable = Solid(expedition, "camp_table", 1.6f, 0.5f, front: 0.25f).Lit(new(0.6f, 0.8f), paraffin, 3.5f),
        TibbetLantern = Standing(expedition, "tibbet_lantern").Lit(new(0, 0.2f), new(1.5f, 1, 0.5f), 4.5f),
        SecondCup = Standing(expedition, "second_cup").Lit(new(0, 0.7f), new(0.9f, 0.62f, 0.4f), 2.8f).Sparking(new(0, 0.55f), new(0.8f, 0.9f, 1, 0.7f), 0.12f),
        SpecimenIce = Solid(expedition, "specimen_ice", 1.6f, 0.6f, front: 0.3f),
        Bandstand = Solid(expedition, "bandstand", 3.9f, 1, front: 0.5f).Lit(new(0, 1.2f), paraffin, 5.5f),
        Crevasse = Gap(icecity, "crevasse", 2, 2),
        IceBridge = Flat(icecity, "ice_bridge"),
        StoneBridge = Flat(icecity, "stone_bridge"),
        ClearIce = Flat(icecity, "clear_ice"),
        TerraceEdge = Solid(icecity, "terrace_edge", 3, 0.4f, front: 0.2f).ShotOver(),
        Steps = Flat(icecity, "steps"),
        SpecimenIceEmpty = Solid(icecity, "specimen_ice_empty", 1.6f, 0.6f, front: 0.3f),
        DissectingTable = Solid(icecity, "dissecting_table", 2, 0.7f, front: 0.35f),
        LongScalpels = Solid(icecity, "long_scalpels", 1.5f, 0.4f, front: 0.2f),
        SpecimenShelf = Solid(icecity, "specimen_shelf", 2).Lit(new(0, 0.9f), starlight, 3.5f),
        LabLamp = LightFromAbove("LabLamp"),
        MuralLeft = Hung(icecity, "mural_left").Lit(new(0, -0.9f), starlight, 3),
        MuralMiddle = Hung(icecity, "mural_middle").Lit(new(0, -0.9f), starlight, 3),
        MuralGap = Hung(icecity, "mural_gap").Lit(new(0, -0.9f), starlight, 3),
        MuralRight = Hung(icecity, "mural_right").Lit(new(0, -0.9f), starlight, 3),
        LightDownwards = Solid(icecity, "light_downwards", 1.5f, 0.7f, front: 0.35f).Lit(new(0, 0.5f), paraffin, 5),
        StarStool = Solid(icecity, "star_stool", 0.7f),
        StarRota = Hung(icecity, "star_rota").Lit(new(0, -0.3f), starlight, 2.5f),
        Cave = Hung(icecity, "cave"),
        PenguinNest = Standing(icecity, "penguin_nest"),
        StuckPenguin = Solid(icecity, "stuck_penguin", 0.6f, front: 0.2f),
        IceHole = Flat(icecity, "ice_hole"),
        CrossingSign = Solid(icecity, "crossing_sign", 0.3f, 0.3f),
        Vat = Solid(icecity, "vat", 2, 1.2f, front: 0.6f).Lit(new(0, 1), starlight, 4.5f).Sparking(new(0, 1.1f), new(0.6f, 0.9f, 0.8f), 1.2f)
            .With(it => it.Add<Warmth>()),
        SheetLine = Veil(icecity, "sheet_line", 3),
        FoldedPile = Solid(icecity, "folded_pile", 0.9f),
        Mangle = Solid(icecity, "mangle", 1.5f, 0.5f),
        WindGate = Solid(icecity, "wind_gate", 0.9f, 0.5f, front: 0.25f),
        Carcass = Solid(icecity, "carcass", 0.8f, 0.5f, front: 0.25f).OneOf("carcass", "carcass2"),
        MeatHooks = Hung(icecity, "meat_hooks"),
        BreathNotice = Hung(icecity, "breath_notice"),
        CoatPegs = Hung(icecity, "coat_pegs"), SweetSign = Hung(icecity, "sweet_sign"), DoormatOfFives = Flat(icecity, "doormat_of_fives", FloorType.Carpet),
        ToadDais = Flat(icecity, "toad_dais"),
        GuestCushion = Flat(icecity, "guest_cushion"),
        TeaThings = Solid(icecity, "tea_things", 1, 0.5f, front: 0.25f),
        SpentPlates = Solid(icecity, "spent_plates", 0.8f),
        FatCandle = Solid(icecity, "fat_candle", 0.5f).Lit(new(0, 0.9f), candleLight, 5),
        BackStairs = Hung(icecity, "back_stairs").Lit(new(0, -0.4f), paraffin, 3),
        GuestBook = Solid(icecity, "guest_book", 0.6f),
        TenthKennel = Solid(icecity, "tenth_kennel", 3.3f, 1.9f, front: 0.6f).Covering().Lit(new(-0.4f, 0.4f), new(0.85f, 1, 1.25f), 6),
        NineBowls = Standing(icecity, "nine_bowls"), Harness = Hung(icecity, "harness"), StrawBed = Flat(icecity, "straw_bed"),
        BigGrate = Flat(icecity, "big_grate", FloorType.Metal).Lit(new(0, 0), new(0.4f, 0.95f, 0.7f), 2.4f),
        SteamCock = Solid(icecity, "steam_cock", 0.6f, 0.5f, front: 0.25f).With(it =>
        {
            it.Add<SpriteOutline>();
            it.Add<SteamCock>();
        }),
        StoneSink = Solid(icecity, "stone_sink", 2.4f, 0.6f),
        DishRack = Solid(icecity, "dish_rack", 1.8f),
        PlateStack = Solid(icecity, "plate_stack", 1.1f, 0.5f, front: 0.25f).Breakable(2, "glass"),
        ApronOfFives = Hung(icecity, "apron_of_fives"),
        OpenGraveIce = Flat(icecity, "open_grave_ice"),
        CairnNamed = Solid(icecity, "cairn_named", 1.2f, 0.6f, front: 0.3f),
        Spades = Solid(icecity, "spades", 1.6f, 0.4f, front: 0.2f),
        SweetTin = Solid(icecity, "sweet_tin", 0.7f),
        FallenColumn = Solid(icecity, "fallen_column", 2.8f, 0.4f, front: 0.2f),
        IceSpikes = Solid(icecity, "ice_spikes", 1.2f, 0.4f, front: 0.2f),
        SnowPath = Flat(icecity, "snow_path", FloorType.Snow),
        CornerSnow = Flat(icecity, "corner_snow"),
        CornerSnowLow = Flat(icecity, "corner_snow_low"),
        PaperChains = Hung(expedition, "paper_chains"),
        ColdPunch = Solid(expedition, "cold_punch", 1.3f, 0.5f, front: 0.25f),
        FlagPole = Solid(expedition, "flag_pole", 0.4f, 0.3f),
        Cairn = Solid(expedition, "cairn", 1.2f, 0.6f, front: 0.3f),
        FlowerBoot = Standing(expedition, "flower_boot");

    /// <summary>Adds the light of a lamp that hangs too high to be seen.</summary>
    static Template LightFromAbove(string name) =>
        new("Props/" + name,
            it => it.AddChild("Light", at: new(0, 0.4f)).Add(new Lamp { Colour = starlight, Radius = 4.5f, Height = 2.4f, Intensity = 1.3f, Flicker = 0.03f }));

    /// <summary>Leaves the torn canvas on the floor when the tent is destroyed.</summary>
    static Template Torn(Template tent) => tent.With(it => it.Get<RoomProperty>()!.remnants = Sheet.Load("world/expedition").Sprites["storm_tent_torn"]);

    /// <summary>Makes the ground white, where the hero grows cold: see <see cref="Cold"/>.</summary>
    static Template White(Template ground, Vector2 size) => ground.With(it => WhiteGround.Add(it, size));
}
