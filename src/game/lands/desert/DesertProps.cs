using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the camps above the desert's sand, and of the tombs below it. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class DesertProps
{
    const string desert = "desert";

    public static readonly Template
        MessTent = Solid(desert, "mess_tent", 4.2f, 0.9f, front: 0.2f).Shadowed(),
        ExpeditionTent = Solid(desert, "expedition_tent", 2.2f, 1.1f, front: 0.5f).Shadowed().Breakable(12, of: "cloth"),
        TwelfthTent = Solid(desert, "twelfth_tent", 2.2f, 1.1f, front: 0.5f).Shadowed(),
        LongTent = Solid(desert, "long_tent", 2.5f, 1, front: 0.4f).Shadowed().Breakable(12, of: "cloth"),
        RosterBoard = Solid(desert, "roster_board", 1, 0.3f).Shadowed(),
        StewPot = Solid(desert, "stew_pot", 0.8f, 0.5f, front: 0.25f).Shadowed().Lit(new(0, 0.3f), new(1.4f, 0.7f, 0.3f), 3.5f).Sparking(new(0, 0.4f), ember),
        Sandbags = Solid(desert, "sandbags", 1.8f, 0.5f, front: 0.2f).Shadowed(),
        TiffinTable = Solid(desert, "tiffin_table", 1.8f, 0.5f, front: 0.2f).Shadowed().Breakable(4),
        MapTrunk = Solid(desert, "map_trunk", 1.3f, 0.5f).Shadowed(),
        RedFlag = Standing(desert, "red_flag").Shadowed(),
        SandSign = Solid(desert, "sand_sign", 0.3f, 0.3f).Shadowed(),
        SunkenKing = Solid(desert, "sunken_king", 1.8f, 0.8f, front: 0.3f).Shadowed(),
        SleepingCamel = Solid(desert, "sleeping_camel", 2.3f, 0.8f, front: 0.4f).Shadowed(),
        DeadThorn = Solid(desert, "dead_thorn", 0.4f, 0.3f).Shadowed(),
        Parasols = Standing(desert, "parasols").Shadowed(),
        OxSkull = Standing(desert, "ox_skull").Shadowed(), SunHelmet = Standing(desert, "sun_helmet").Shadowed(),
        SandPlanks = Flat(desert, "sand_planks", FloorType.Wood), SandPrints = Flat(desert, "sand_prints"),

        // seen on the horizon, beyond the floor
        AfarKing = Flat(desert, "afar_king"), AfarSteamer = Flat(desert, "afar_steamer"), AfarHotel = Flat(desert, "afar_hotel"),
        AfarCity = Flat(desert, "afar_city"),
        AfarPoles = Flat(desert, "afar_poles"), AfarCamp = Flat(desert, "afar_camp"), AfarRibs = Flat(desert, "afar_ribs"),
        AfarViaduct = Flat(desert, "afar_viaduct"), AfarHorns = Flat(desert, "afar_horns"), AfarTrail = Flat(desert, "afar_trail"),

        BluePillar = Solid(desert, "blue_pillar", 0.9f, 0.7f, front: 0.35f),
        KingStatue = Solid(desert, "king_statue", 0.9f, 0.7f, front: 0.35f),
        SunKeeper = Solid(desert, "sun_keeper", 2.4f, 1.2f, front: 0.9f).Covering().Lit(new(0, 1.6f), new(1.05f, 0.66f, 0.3f), 7.5f),
        TallestKing = Solid(desert, "tallest_king", 4.5f, 2.6f, front: 1.4f),
        EmptyPlinth = Solid(desert, "empty_plinth", 0.9f, 0.6f, front: 0.3f),
        PaintedJar = Solid(desert, "painted_jar", 0.6f).Breakable(2).Holding("Bandage"),
        QueueRail = Solid(desert, "queue_rail", 0.4f, 2.4f, front: 1.2f).ShotOver(),
        QueuePanel = Hung(desert, "queue_panel"),
        GlassUpright = Solid(desert, "glass_upright", 0.7f, 0.5f, front: 0.25f),
        GreatGlass = Solid(desert, "great_glass", 2.4f, 1.2f, front: 0.6f),
        GreatInvitation = Flat("centrepieces", "great_invitation"), MeasuredFloor = Flat("centrepieces", "measured_floor"),
        LastImprint = Flat("centrepieces", "last_imprint"), GreatStamp = Solid("centrepieces", "great_stamp", 2.1f, 1, front: 0.5f).Covering(),
        SandHeap = Flat(desert, "sand_heap", FloorType.Sand),
        Drift = Flat(desert, "drift3", FloorType.Earth),
        SunShaft = Flat(desert, "sun_patch").Shining(), CountedHours = Flat("centrepieces", "counted_hours", FloorType.Sand),
        WideEye = Flat("centrepieces", "wide_eye"), BrickLight = Flat("centrepieces", "brick_light").Glowing(new(0.9f, 0.62f, 0.3f)),

        CandleHand = Solid(desert, "candle_hand", 2, 1, front: 0.4f).Shadowed().Lit(new(-1, 3.3f), candleLight, 6),
        StoneEar = Solid(desert, "stone_ear", 3, 1, front: 0.4f).Shadowed(),
        SandPiano = Solid(desert, "sand_piano", 3.4f, 1.2f, front: 0.6f).Shadowed().Lit(new(-1.1f, 1.5f), candleLight, 5.5f),
        AllOneWay = Solid(desert, "all_one_way", 0.6f, 0.4f, front: 0.2f).Shadowed(),
        GreatBalance = Solid(desert, "great_balance", 4.6f, 1, front: 0.4f).Lit(new(-1.4f, 1.2f), new(1.6f, 0.95f, 0.7f), 6.4f),
        Milestone = Solid(desert, "milestone", 0.8f, 0.5f, front: 0.25f).Shadowed(),
        BlackBoulder = Solid(desert, "black_boulder", 1.5f, 0.9f, front: 0.45f).Shadowed(),
        WellHead = Solid(desert, "well_head", 1.9f, 1, front: 0.5f).Shadowed(),
        DugSand = Solid(desert, "dug_sand", 1.4f, 0.7f, front: 0.35f).Shadowed(),
        BarberChair = Solid(desert, "barber_chair", 0.8f, 0.7f, front: 0.35f).Shadowed(),
        EmptyMirror = Solid(desert, "empty_mirror", 1.2f, 0.3f).Shadowed(),
        CampGong = Solid(desert, "camp_gong", 1.5f, 0.4f, front: 0.2f).Shadowed(),
        FieldDesk = Solid(desert, "field_desk", 1.8f, 0.7f, front: 0.35f).Shadowed().Lit(new(-0.7f, 1.1f), candleLight, 4),
        CampCot = Solid(desert, "camp_cot", 1.8f, 0.6f, front: 0.3f).Shadowed().Breakable(4),
        TipBowl = Solid(desert, "tip_bowl", 0.5f, 0.4f, front: 0.2f).Shadowed(),
        SandTrack = Flat(desert, "sand_track"), CrossWays = Flat(desert, "cross_ways"),
        CraterRing = Flat(desert, "crater_ring", FloorType.Stone),
        StarPool = Flat(desert, "star_pool", FloorType.Water).Mirroring().Lit(new(0, 0.2f), new(0.4f, 0.7f, 1.4f), 4.5f),
        Trench = Flat(desert, "trench", FloorType.Earth), Trench2 = Flat(desert, "trench2", FloorType.Earth),
        Trench3 = Flat(desert, "trench3", FloorType.Earth), LampCarpet = Flat("carpets", "lamp_carpet", FloorType.Carpet),
        SweptCarpet = Flat(desert, "swept_carpet", FloorType.Carpet), CarpetRunner = Flat(desert, "carpet_runner", FloorType.Carpet),

        PeggedShelf = Solid(desert, "pegged_shelf", 2, 0.5f),
        ScrollShelf = Solid(desert, "scroll_shelf", 1.9f),
        ReedBlind = Standing(desert, "reed_blind"),
        BronzeMirror = Solid(desert, "bronze_mirror", 0.6f, 0.5f, front: 0.25f),
        HeatLock = Solid(desert, "heat_lock", 1, 0.5f).Lit(new(0, 0.5f), new(1.1f, 0.5f, 0.25f), 2.4f),
        PharaohThrone = Solid(desert, "pharaoh_throne", 1.9f, 0.9f, front: 0.45f),
        RoyalLitter = Solid(desert, "royal_litter", 2.4f, 0.9f, front: 0.45f),
        KingStele = Solid(desert, "king_stele", 0.9f, 0.5f, front: 0.2f),
        MortarTrough = Solid(desert, "mortar_trough", 1.6f, 0.5f, front: 0.2f),
        PaperNest = Solid(desert, "paper_nest", 2.1f, 0.9f, front: 0.45f).Lit(new(0, 0.5f), new(0.3f, 0.9f, 0.6f), 3),
        SurveyTable = Solid(desert, "survey_table", 3, 1.6f, front: 0.5f).Lit(new(-1.2f, 1), candleLight, 5),
        LadysBoots = Standing(desert, "ladys_boots"),
        StoresGrave = Solid(desert, "stores_grave", 2, 0.9f, front: 0.45f),
        StoneBasin = Solid(desert, "stone_basin", 1.5f, 0.8f, front: 0.4f).Lit(new(0, 0.8f), new(0.45f, 0.8f, 1.2f), 4),
        GreatSphinx = Solid(desert, "great_sphinx", 5.4f, 4.4f, front: 2.4f),
        LampRack = Solid(desert, "lamp_rack", 1.8f, 0.5f, front: 0.2f).Lit(new(0, 0.9f), new(1.3f, 0.95f, 0.7f), 4.5f),
        CardWall = Hung(desert, "card_wall"),
        HangingLights = Hung(desert, "hanging_lights").Lit(new(0, -0.6f), new(1.2f, 0.9f, 0.75f), 5),
        FramedLease = Hung(desert, "framed_lease"), SurveySheet = Hung(desert, "survey_sheet"),
        StreetView = Hung(desert, "street_view").Lit(new(0, -2.6f), new(1.1f, 1, 0.75f), 7), SandFall = Hung(desert, "sand_fall");

    /// <summary>Adds a shaft of sunlight to a bright patch of floor, with sand that trickles through the hole in the roof.</summary>
    static Template Shining(this Template patch) => new("Props/SunShaft", it =>
    {
        patch.Extend(it);
        var pictures = Sheet.Load("world/desert").Sprites;
        it.AddChild("Heap").Add(new SpriteRenderer { Sprite = pictures["sun_heap"], SortingLayer = Sorting.Floor, Order = 95 });
        it.AddChild("Beam").Add(new SpriteRenderer { Sprite = pictures["sun_beam"], Colour = new(1, 0.92f, 0.72f, 0.6f), SortingLayer = Sorting.Effects });
        it.AddChild("Light", at: new(0, 0.4f))
            .Add(new Lamp { Colour = new(1.5f, 1.26f, 0.86f), Radius = 5, Height = 2.2f, Intensity = 0.5f, HasShadows = false });
        it.AddChild("Sand", at: new(0, 6)).Add(new Particles
        {
            Rate = 46, Lifetime = (0.85f, 0.95f), Speed = (4, 4.4f), Direction = 270, Spread = 0.6f, Pull = new(0, -4), Area = new(0.12f, 0.1f),
            Colour = new(1, 0.94f, 0.78f, 0.9f), EndColour = new(1, 0.94f, 0.78f, 0.7f), Glow = 0.8f, SortingLayer = Sorting.Effects,
        });
        it.AddChild("Dust", at: new(0, 2.4f)).Add(new Particles
        {
            Rate = 9, Lifetime = (2, 5), Speed = (0.05f, 0.2f), Direction = 80, Spread = 60, Area = new(3.2f, 4.5f), Colour = new(1, 0.95f, 0.8f, 0.9f),
            EndColour = new(1, 0.95f, 0.8f, 0), Glow = 1, SortingLayer = Sorting.Effects,
        });
    });
}
