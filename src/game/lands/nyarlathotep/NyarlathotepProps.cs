using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Things in the Realm, called after their pictures: "gold_dust" is GoldDust. <c>front</c>: how many tiles one reaches down the screen.</summary>
public static class NyarlathotepProps
{
    const string realm = "nyarlathotep";

    static readonly Colour lime = new(1.75f, 1.4f, 0.85f), bulb = new(1.5f, 1.05f, 0.5f);

    static readonly string[] centrepieces = ["taped_bedroom", "shed_skin", "boys_chalk"];
    static readonly string[] onFloors = ["dune", "dune2", "gold_dust", "stage_lip", "mark_cross", "painted_puddle", "floor_rail"];
    static readonly string[] carpets = ["ground_cloth", "ground_cloth2", "ground_cloth3", "red_carpet"];
    static readonly string[] boards = ["stage_lift", "boardwalk", "boardwalk_up"];
    static readonly string[] onWalls = ["from_life", "from_life2", "duck_paper", "tonight_you"];
    static readonly string[] standing = ["drape", "nose_bag", "shop_till"];
    static readonly string[] rowsOfEyes = ["watchers", "watchers2"], rowsOfSeats = ["stalls", "stalls2"];
    static readonly string[] sets = ["set_street", "set_wood", "set_parlour"], acts = ["act_street", "act_wood", "act_parlour"];

    public static readonly Template[] Plain =
    [
        .. centrepieces.Select(it => Flat("centrepieces", it)), .. onFloors.Select(it => Flat(realm, it)),
        .. carpets.Select(it => Flat(realm, it, FloorType.Carpet)), .. boards.Select(it => Flat(realm, it, FloorType.Wood)),
        .. onWalls.Select(it => Hung(realm, it)), .. standing.Select(it => Standing(realm, it)),
    ];
    public static readonly Template[] Audiences =
        [.. rowsOfEyes.Select(it => Flat(realm, it).Judging()), .. rowsOfSeats.Select(it => Solid(realm, it, 6, 1.4f).Judging())];
    public static readonly Template[] Scenery = [.. sets.Select(it => Painted(it, 3)), .. acts.Select(it => Painted(it, 4.8f).Sheer())];

    public static readonly Template
        // the street, and what lies around it
        NightSky = Make(realm, "night_sky", Sorting.Floor, 3, it => it.Get<SpriteRenderer>()!.Tiled = new(48, 150 / 32f)),
        Glitter = new("Props/Glitter", it => it.Add(new Particles // grains that shine
        {
            Rate = 16, Lifetime = (3, 7), Speed = (0.08f, 0.3f), Direction = 90, Spread = 40, Area = new(28, 10), Scale = (1, 1),
            Colour = new(1, 0.85f, 0.45f, 0.9f), EndColour = new(0.6f, 0.7f, 1, 0), Glow = 1, SortingLayer = Sorting.Effects,
        })),
        RealDoor = Solid(realm, "real_door", 1.4f).Shadowed().Lit(new(0, 1.7f), bulb, 4),
        PicketFence = Solid(realm, "picket_fence", width: 2, depth: 0.25f).Breakable(3),
        PaintedSun = Painted("painted_sun", 0.5f), PaintedCar = Painted("painted_car", 2.9f), PaintedExit = Painted("painted_exit", 2),
        PaintedPit = Flat("centrepieces", "painted_pit", FloorType.Carpet), LostShoe = Flat("centrepieces", "lost_shoe", FloorType.Metal),
        FlatBack = Solid(realm, "flat_back", 3).Shadowed(),
        GreatGate = Standing(realm, "great_gate").Shadowed().Posts(4.2f, 1.4f),
        NameInLights = Standing(realm, "name_in_lights").Posts(2.3f, 0.5f).Lit(new(0, 2), bulb, 7),
        Carousel = Solid(realm, "carousel", 4.4f, 2.2f, front: 1.1f).Shadowed().Lit(new(0, 1.6f), bulb, 7),
        // the mount yard
        StableRoof = new("Props/StableRoof", it =>
        {
            foreach (float y in (float[])[-1.1f, 1.1f]) Standing(realm, "stable_posts").Posts(2.3f, 0.3f).Instantiate(new(0, y), parent: it);
            it.AddChild("Roof", new(0, -0.1f)).Add(new ClearsOverhead { size = new(5, 2.4f), roof = Sheet.Load("world/" + realm).Sprites["stable_roof"] });
        }),
        StageStraw = Flat(realm, "stage_straw", FloorType.Earth),
        MountingBlock = Solid(realm, "mounting_block", 1, 0.5f, front: 0.2f).Shadowed(),
        Saddles = Solid(realm, "saddles", 2.1f).Shadowed(),
        // the stage
        Limelight = Solid(realm, "limelight", 0.7f).Shadowed().Lit(new(0, 1.15f), lime, 5.8f).Dusty().Breakable(4, of: "metal"),
        SpotPool = Flat(realm, "spot_pool").Lit(new(0, 0.4f), new(1.5f, 1.2f, 1.15f), 4).Beaming(),
        HotFootlights = Standing(realm, "hot_footlights").Lit(new(0, 0.5f), new(1.5f, 0.85f, 0.4f), 5),
        GhostLight = Solid(realm, "ghost_light", 0.4f).Lit(new(0, 1.5f), new(0.5f, 1.35f, 1.2f), 5.5f),
        BulbString = Hung(realm, "bulb_string").Lit(new(0, -0.2f), bulb, 5),
        StageWeights = Solid(realm, "stage_weights", 0.7f), CallBell = Solid(realm, "call_bell", 0.4f), RopeStand = Solid(realm, "rope_stand", 1.6f, 0.3f),
        CallersBox = Solid(realm, "callers_box", 1.6f, 0.7f, front: 0.35f).Lit(new(0, 1), bulb, 3),
        LabelledStrings = Standing(realm, "labelled_strings"), StageBush = Standing(realm, "stage_bush"),
        WallOfHands = Standing(realm, "hands_wall").Named("Props/WallOfHands"),
        GlovesCarpet = Flat("carpets", "gloves_carpet", FloorType.Carpet), FacelessCarpet = Flat("carpets", "faceless_carpet", FloorType.Carpet),
        // its audience
        TheatreSeats = Solid(realm, "theatre_seats", 3), SeatBacks = Solid(realm, "seat_backs", 3.7f),
        TallHatLady = Solid(realm, "tall_hat_lady", 3.2f, 0.9f, front: 0.5f).Covering().Lit(new(0, 0.6f), bulb, 3.5f),
        Jury = Solid(realm, "jury", 4.6f, 0.8f, front: 0.4f).Lit(new(0, 1.4f), bulb, 4.4f),
        GodsView = Hung(realm, "gods_view").Lit(new(0, 0.4f), bulb, 6.5f),
        PennyGlasses = Solid(realm, "penny_glasses", 0.4f),
        // rooms for clothes and things
        BoxOffice = Solid(realm, "box_office", 2, 0.7f).Lit(new(0, 1.8f), bulb, 4),
        BulbMirror = Solid(realm, "bulb_mirror", 1.5f).Lit(new(0, 1), bulb, 4),
        RollingRack = Solid(realm, "rolling_rack", 2.7f).Sheer(), WornCoat = Solid(realm, "worn_coat", 0.5f),
        HollowGentleman = Solid("centrepieces", "hollow_gentleman", 1.4f, 0.5f, front: 0.25f),
        SprungJack = Solid(realm, "sprung_jack", 1.9f, 1.2f, front: 0.55f).Covering().Lit(new(0.6f, 1.6f), bulb, 4),
        PretenderShadow = Flat(realm, "pretender_shadow"),
        LargeJar = Solid(realm, "large_jar", 1.9f, 0.9f, front: 0.45f), SweetJars = Solid(realm, "sweet_jars", 1.8f),
        // the parlour and the bedroom
        LaidTable = Solid(realm, "laid_table", 5.9f, 0.9f, front: 0.4f).Lit(new(0, 1.3f), candleLight, 5.5f),
        EggRug = Flat("centrepieces", "egg_rug", FloorType.Carpet), HappyPhoto = Solid(realm, "happy_photo", 0.5f),
        // Pickman's cave
        PickmanRock = Solid(realm, "pickman_rock", 1.9f, 0.8f, front: 0.3f),
        PickmanCave = Standing(realm, "pickman_cave").Posts(1.15f, 0.8f),
        PickmanEasel = Solid(realm, "pickman_easel", 0.9f), PaintTable = Solid(realm, "paint_table", 1.6f, 0.5f, front: 0.2f),
        ModelsAltar = Solid(realm, "models_altar", 2, 0.8f, front: 0.4f).Lit(new(0, 0.9f), candleLight, 4.5f),
        // the orchestra
        StaffLine = Flat(realm, "staff_line", FloorType.Metal),
        PlayingStand = Solid(realm, "playing_stand", 0.5f).Lit(new(0.2f, 1.2f), new(0.8f, 1.1f, 0.6f), 2.4f),
        OrchestraChair = Solid(realm, "orchestra_chair", 0.5f).Breakable(3), CelloCase = Solid(realm, "cello_case", 0.7f).Breakable(6),
        Kettledrum = Solid(realm, "kettledrum", 1.1f, 0.7f),
        TallMetronome = Solid(realm, "metronome_0", 2.1f, 0.8f, front: 0.4f).With(it => it.Add(new Flickering
        {
            pictures = [.. Enumerable.Range(0, 5).Select(i => Sheet.Load("world/" + realm).Sprites[$"metronome_{i}"])],
            order = [0, 0, 1, 3, 4, 4, 3, 1], picturesPerSecond = 6,
        })).Named("Props/TallMetronome"),
        ThroneOfStands = Solid(realm, "magic_creature_throne", 2.5f, 0.9f, front: 0.4f).Lit(new(0, 1.2f), bulb, 4).Named("Props/ThroneOfStands");

    public static readonly Template[]
        HouseFronts = [Painted("house_front", 3.8f).Open(0.56f), Painted("house_front2", 3.8f).Open(0.88f), Painted("house_front3", 3.8f).Open(-0.31f)],
        Pretenders = [Painted("pretender", 0.9f), Painted("pretender2", 0.9f), Painted("pretender3", 0.9f), Painted("pretender4", 0.8f),
            Painted("pretender5", 0.8f), Painted("pretender6", 0.9f)],
        OtherYous = [.. ((string[])["other_you", "other_you2", "other_you3", "other_you4", "other_you5"]).Select(it => Hung(realm, it))];

    /// <summary>Makes a painted thing. It stops units and shots like a real one, but casts no shadow.</summary>
    static Template Painted(string sprite, float width) => Make(realm, sprite, Sorting.Player, 0, it =>
    {
        it.Add<SpriteOrder>();
        it.Add<Furniture>();
        var board = it.AddChild("Board");
        board.Layer = Layers.Item;
        board.Add(new BoxCollider { Size = new(width, 0.35f), Offset = new(0, 0.1f) });
    });

    /// <summary>Adds a window with warm light on the floor before it. A unit that stands there is spared when the front falls.</summary>
    static Template Open(this Template front, float x) => front.With(it =>
    {
        it.AddChild("Patch", new(x, -0.3f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + realm).Sprites["window_patch"], SortingLayer = Sorting.Floor, Order = 102, Glow = 0.35f });
        it.AddChild("Light", new(x, -0.4f)).Add(new Lamp { Colour = bulb, Radius = 3.2f, Height = 0.8f, HasShadows = false });
    });

    static Template Judging(this Template eyes) => eyes.With(it => it.Add<Audience>());

    static Template Beaming(this Template pool) => pool.With(it =>
    {
        it.Add<LightPatch>();
        it.AddChild("Beam").Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + realm).Sprites["spot_beam"], SortingLayer = Sorting.Effects, Glow = 0.8f });
    });

    static Template Dusty(this Template lamp) => lamp.With(it => it.AddDust(new(3.4f, 2.2f), new(1, 0.9f, 0.6f, 0.7f)));
}
