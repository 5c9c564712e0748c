using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Plants, buildings and furniture of the jungle. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class JungleProps
{
    const string jungle = "jungle";

    static readonly Colour noon = new(1.2f, 0.98f, 0.52f), motes = new(0.95f, 0.95f, 0.5f, 0.8f);

    public static readonly Template
        Trunk = Solid(jungle, "trunk", width: 0.9f, depth: 0.6f, front: 0.3f).OneOf("trunk", "trunk2", "trunk3"),
        HollowTrunk = Solid(jungle, "hollow_trunk", 0.9f, 0.6f, front: 0.3f).Breakable(12),
        Buttress = Solid(jungle, "buttress", 2.2f, 0.8f, front: 0.4f),
        FirstTree = Solid(jungle, "first_tree", 3.8f, 1.2f, front: 0.7f).Lit(flame: new(0, 0.9f), candleLight, radius: 8).Sparking(new(0, 1.2f), ember),
        RootCandles = Standing(jungle, "root_candles").Lit(new(0, 0.3f), candleLight, 3.6f),
        Ferns = Standing(jungle, "ferns"), BroadLeaves = Standing(jungle, "broad_leaves"), Reeds = Standing(jungle, "reeds"),
        Bough = Make(jungle, "bough", Sorting.Effects, 50), // hangs in front of everything else in the room
        SmallPool = Flat(jungle, "small_pool", FloorType.Water).Mirroring(),
        LilyPads = Flat(jungle, "lily_pads"), Roots = Flat(jungle, "roots"), GreatRoots = Flat(jungle, "great_roots"),
        LeafDrift = Flat(jungle, "leaf_drift", FloorType.Earth),
        Honeycomb = Flat("centrepieces", "honeycomb"),
        MossBank = Flat(jungle, "moss_bank", FloorType.Earth),
        Track = Flat(jungle, "track", FloorType.Metal), SunkTrack = Flat(jungle, "sunk_track"),
        Platform = Flat(jungle, "platform", FloorType.Stone),
        Lagoon = Flat(jungle, "lagoon", FloorType.Water).Mirroring().Rippling((-2, 0.5f), (0.5f, -0.8f), (2.2f, 0.6f), (0.2f, 1.1f)),
        Semaphore = Solid(jungle, "semaphore", 0.4f).Lit(new(0.05f, 2.2f), new(1.25f, 0.16f, 0.12f), 3.1f),
        IronedCap = Standing(jungle, "ironed_cap"),
        GrowthPost = Solid(jungle, "growth_post", 0.4f),
        TeaWagon = Solid(jungle, "tea_wagon", 1.4f).Breakable(4).Lit(new(0.4f, 0.6f), ember, 2.2f).Steaming(new(0.42f, 1.15f)),
        Suitcase = Solid(jungle, "suitcase", 0.8f), Parrot = Solid(jungle, "parrot", 0.4f),
        Cradle = Standing(jungle, "cradle"),
        SunCoins = Flat(jungle, "sun_coins").Sunlit(),
        Trail = Flat(jungle, "trail", FloorType.Earth),
        Duckweed = Flat(jungle, "duckweed"), Glints = Flat(jungle, "glints"),
        MoonCoins = Flat(jungle, "moon_coins").With(it =>
            it.AddChild("Light").Add(new Lamp { Colour = new(0.42f, 0.62f, 0.95f), Radius = 4.4f, Height = 2.6f, HasShadows = false })),
        Fireflies = new("Props/Fireflies", it => it.Add(new Particles
        {
            Rate = 2.5f, Lifetime = (1.2f, 2.6f), Speed = (0.1f, 0.4f), Spread = 180, Area = new(6, 4), Scale = (1, 2),
            Colour = new(0.85f, 1, 0.35f), EndColour = new(0.5f, 0.8f, 0.2f, 0), Glow = 1, SortingLayer = Sorting.Effects,
        })),
        Mist = new("Props/Mist", it =>
        {
            foreach (var (x, y, seconds) in ((float, float, float)[])[(-2.2f, 0.5f, 23), (0.4f, -0.4f, 31), (2.4f, 0.3f, 27)])
            {
                var patch = it.AddChild("Patch", new(x, y));
                patch.Add(new SpriteRenderer { Sprite = Sheet.Load("world/jungle").Sprites["mist"], SortingLayer = Sorting.Effects });
                patch.Add(new Swaying { reach = 1.4f, seconds = seconds });
            }
        }),

        SaplingPram = Solid(jungle, "sapling_pram", 3.2f, 1, front: 0.6f).Covering().Lit(new(0.2f, 1.4f), candleLight, 3.5f),
        FeverGuest = Solid(jungle, "fever_guest", 3.4f, 0.8f, front: 0.4f).Lit(new(0, 0.9f), candleLight, 6),
        ShirtMoth = Solid(jungle, "shirt_moth", 3.6f, 1, front: 0.5f).Lit(new(0, 1.8f), new(0.75f, 1.1f, 0.55f), 6),
        OldestEgg = Solid(jungle, "oldest_egg", 0.8f),
        Skep = Solid(jungle, "skep", 0.8f).Breakable(3),
        Terrace = Solid(jungle, "terrace", 3, 0.8f).Low(),
        TerraceEnd = Solid(jungle, "terrace_end", 2, 0.8f).Low(),
        UmbrellaBelfry = Solid(jungle, "umbrella_belfry", 1.9f, 0.8f, front: 0.4f),
        MonkeyThrone = Solid(jungle, "monkey_throne", 2.8f, 1.2f, front: 0.6f),
        DeepWater = new("Props/DeepWater", it =>
        {
            it.Layer = Layers.Gap;
            it.Add(new RoomItem { isLower = true });
            it.Add(new BoxCollider { Size = new(4, 2) });
        }),
        Quay = Flat(jungle, "quay"), QuaySide = Flat(jungle, "quay_side"), QuayFar = Flat(jungle, "quay_far"),
        Houseboat = Solid(jungle, "houseboat", 5.8f, 1.2f, front: 0.6f).Lit(new(-0.6f, 0.5f), candleLight, 7).Steaming(new(-1.9f, 2.5f)),
        FireflyJar = Standing(jungle, "firefly_jar").Lit(new(0.25f, 0.9f), new(0.8f, 1.0f, 0.35f), 3.2f),
        MooringPost = Solid(jungle, "mooring_post", 0.6f),
        Cypress = Solid(jungle, "cypress", 1.6f, 0.8f, front: 0.4f),
        IdolTallest = Solid(jungle, "idol_tallest", 1, 0.6f, front: 0.3f),
        IdolWinged = Solid(jungle, "idol_winged", 1, 0.6f, front: 0.3f),
        IdolArms = Solid(jungle, "idol_arms", 1, 0.6f, front: 0.3f),
        IdolSmallest = Solid(jungle, "idol_smallest", 0.7f),

        DryStone = Flat(jungle, "dry_stone", FloorType.Stone).OneOf("dry_stone", "dry_stone2", "dry_stone3"),
        NoticePost = Solid(jungle, "notice_post", 0.4f),
        LogRun = Solid(jungle, "log_run", 1.3f, 0.7f, front: 0.35f),
        ZoogStall = Solid(jungle, "zoog_stall", 2, 0.7f, front: 0.4f).Breakable(5).OneOf("zoog_stall", "zoog_stall_shoes", "zoog_stall_tins")
            .Lit(new(0.8f, 0.4f), new(0.8f, 0.5f, 0.26f), 2.6f),
        ZoogMarket = Solid(jungle, "zoog_market", 1.4f, 0.6f, front: 0.3f),
        Seedlings = Solid(jungle, "seedlings", 2.4f, 0.3f, front: 0.15f).Low().Breakable(2, of: "cloth"),
        WateringCan = Standing(jungle, "watering_can"),
        SleepingParent = Solid(jungle, "sleeping_parent", 1.8f, 0.8f, front: 0.4f),
        CocoaKettle = Solid(jungle, "cocoa_kettle", 2.1f, 0.9f, front: 0.45f).Lit(new(0, 0.2f), new(1.2f, 0.6f, 0.2f), 3.6f).Steaming(new(0, 1.6f)).Covering(),
        CocoaTree = Solid(jungle, "cocoa_tree", 0.5f), Hammock = Solid(jungle, "hammock", 2.4f), MonkeyHammock = Solid(jungle, "monkey_hammock", 2.4f),
        Bather = Standing(jungle, "bather"), Bather2 = Standing(jungle, "bather2"),
        LeechPool = Flat(jungle, "leech_pool", FloorType.Water).Mirroring().Steaming(new(-0.6f, 0.3f)),
        StumpPew = Solid(jungle, "stump_pew", 0.7f, 0.5f, front: 0.2f), ForgivenAxe = Solid(jungle, "forgiven_axe", 1.7f, 0.8f, front: 0.4f).Covering(),
        RainBucket = Solid(jungle, "rain_bucket", 0.4f).Breakable(2), RoofFund = Hung(jungle, "roof_fund"), FeverChart = Hung(jungle, "fever_chart"),
        OperaSeats = Solid(jungle, "opera_seats", 1.9f, 0.5f, front: 0.2f), VelvetRail = Solid(jungle, "velvet_rail", 2.4f, 0.3f),
        CoatHanger = Standing(jungle, "coat_hanger"), ShipRail = Solid(jungle, "ship_rail", 2, 0.2f),
        PaddleBox = Solid(jungle, "paddle_box", 2.8f, 0.8f, front: 0.4f),
        Funnel = Solid(jungle, "funnel", 1.1f, 0.9f, front: 0.45f).Lit(new(0, 0.5f), new(1.4f, 0.7f, 0.3f), 4.5f).Sparking(new(0, 2.4f), ember)
            .Steaming(new(0, 2.5f)),
        SteamWhistle = Solid(jungle, "steam_whistle", 0.5f),
        Scratches = Flat(jungle, "scratches"), Hull = Flat(jungle, "hull"),
        StoneSteps = Flat(jungle, "stone_steps", FloorType.Stone),
        Necronomicon = Solid(jungle, "necronomicon", 1.6f, 0.8f, front: 0.4f).Lit(new(1.2f, 1.5f), candleLight, 5.5f),
        TreeLantern = Standing(jungle, "tree_lantern").Lit(new(0.05f, 0.8f), candleLight, 4.5f),
        Shears = Flat(jungle, "shears");

    public static readonly Template Grace = Altars.Kind("Jungle/AltarGrace", "jungle/altar_grace", GlobalEffectName.OldOnesBlessing, name: Texts.GraceForOne);

    static Template Rippling(this Template water, params (float X, float Y)[] places) => water.With(it =>
    {
        var pictures = Enumerable.Range(0, 6).Select(i => Sheet.Load("world/inlays").Sprites[$"ripple_{i}"]).ToArray();
        foreach (var (x, y) in places)
        {
            var ripple = it.AddChild("Ripple", new(x, y));
            ripple.Add(new SpriteRenderer { Sprite = pictures[5], SortingLayer = Sorting.Floor, Order = 6 });
            var pause = Enumerable.Repeat(5, 27); // the last picture is empty
            ripple.Add(new Flickering { pictures = pictures, picturesPerSecond = 7, order = [0, 1, 2, 3, 4, .. pause] });
        }
    });

    static Template Sunlit(this Template coins) => coins.With(it =>
    {
        it.AddChild("Light").Add(new Lamp { Colour = noon, Radius = 4.2f, Height = 2.4f, Intensity = 1.15f, HasShadows = false });
        it.AddChild("Beam", new(0.4f, 2.6f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/jungle").Sprites["sunbeam"], SortingLayer = Sorting.Effects, Glow = 0.6f });
        it.AddChild("Motes", new(0.2f, 1.4f)).Add(new Particles
        {
            Rate = 4, Lifetime = (3, 6), Speed = (0.05f, 0.2f), Direction = 250, Spread = 70, Area = new(2.4f, 2.6f), Scale = (1, 1), Colour = motes,
            EndColour = motes with { A = 0 }, Glow = 1, SortingLayer = Sorting.Effects,
        });
    });

    static Template Steaming(this Template hot, Vector2 from) => hot.With(it =>
    {
        it.AddChild("Steam", from).Add(new Particles
        {
            Rate = 5, Lifetime = (0.8f, 1.6f), Speed = (0.25f, 0.5f), Direction = 90, Spread = 20, Area = new(0.08f, 0), Scale = (1, 2), EndScale = 2.4f,
            Colour = new(0.8f, 0.85f, 0.8f, 0.35f), EndColour = new(0.8f, 0.85f, 0.8f, 0), SortingLayer = Sorting.Effects,
        });
    });
}
