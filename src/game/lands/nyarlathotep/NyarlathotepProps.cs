using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the Realm, a stage set. Painted things cast no shadow. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class NyarlathotepProps
{
    const string realm = "nyarlathotep";

    static readonly Colour lime = new(1.75f, 1.4f, 0.85f), bulb = new(1.5f, 1.05f, 0.5f);

    public static readonly Template
        EggRug = Flat("centrepieces", "egg_rug", FloorType.Carpet),
        LostShoe = Flat("centrepieces", "lost_shoe", FloorType.Metal), PaintedPit = Flat("centrepieces", "painted_pit", FloorType.Carpet),
        NightSky = Make(realm, "night_sky", Sorting.Floor, 3, it => it.Get<SpriteRenderer>()!.Tiled = new(48, 150 / 32f)),
        GroundCloth = Flat(realm, "ground_cloth", FloorType.Carpet),
        GroundCloth2 = Flat(realm, "ground_cloth2", FloorType.Carpet),
        GroundCloth3 = Flat(realm, "ground_cloth3", FloorType.Carpet),
        Dune = Flat(realm, "dune"),
        Dune2 = Flat(realm, "dune2"),
        GoldDust = Flat(realm, "gold_dust"),
        RealDoor = Solid(realm, "real_door", 1.4f).Shadowed().Lit(new(0, 1.7f), bulb, 4),
        PicketFence = Solid(realm, "picket_fence", width: 2, depth: 0.25f).Breakable(3),
        PaintedSun = Painted("painted_sun", 0.5f),
        FlatBack = Solid(realm, "flat_back", 3).Shadowed(),
        Limelight = Solid(realm, "limelight", 0.7f).Shadowed().Lit(new(0, 1.15f), lime, 5.8f).Dusty().Breakable(4, of: "metal"),
        StageWeights = Solid(realm, "stage_weights", 0.7f),
        GreatGate = Standing(realm, "great_gate").Shadowed().Posts(4.2f, 1.4f),

        StageLip = Flat(realm, "stage_lip"),
        SpotPool = Flat(realm, "spot_pool").Lit(new(0, 0.4f), new(1.5f, 1.2f, 1.15f), 4).Beaming(),
        MarkCross = Flat(realm, "mark_cross"),
        Stalls = Solid(realm, "stalls", 6, 1.4f).Judging(),
        Stalls2 = Solid(realm, "stalls2", 6, 1.4f).Judging(),
        HotFootlights = Standing(realm, "hot_footlights").Lit(new(0, 0.5f), new(1.5f, 0.85f, 0.4f), 5),
        Drape = Standing(realm, "drape"),
        SetParlour = Painted("set_parlour", 3),
        RopeStand = Solid(realm, "rope_stand", 1.6f, 0.3f),
        BulbMirror = Solid(realm, "bulb_mirror", 1.5f).Lit(new(0, 1), bulb, 4),
        WallOfHands = Standing(realm, "hands_wall").Named("Props/WallOfHands"),
        LaidTable = Solid(realm, "laid_table", 5.9f, 0.9f, front: 0.4f).Lit(new(0, 1.3f), candleLight, 5.5f),
        RollingRack = Solid(realm, "rolling_rack", 2.7f).Sheer(), BoxOffice = Solid(realm, "box_office", 2, 0.7f).Lit(new(0, 1.8f), bulb, 4),
        WornCoat = Solid(realm, "worn_coat", 0.5f),
        HollowGentleman = Solid("centrepieces", "hollow_gentleman", 1.4f, 0.5f, front: 0.25f),
        Kettledrum = Solid(realm, "kettledrum", 1.1f, 0.7f),
        PlayingStand = Solid(realm, "playing_stand", 0.5f).Lit(new(0.2f, 1.2f), new(0.8f, 1.1f, 0.6f), 2.4f),
        TheatreSeats = Solid(realm, "theatre_seats", 3),
        CallBell = Solid(realm, "call_bell", 0.4f),
        Watchers = Flat(realm, "watchers").Judging(),
        Watchers2 = Flat(realm, "watchers2").Judging(),
        GlovesCarpet = Flat("carpets", "gloves_carpet", FloorType.Carpet),
        FacelessCarpet = Flat("carpets", "faceless_carpet", FloorType.Carpet),
        TapedBedroom = Flat("centrepieces", "taped_bedroom"),
        ShedSkin = Flat("centrepieces", "shed_skin"),
        BoysChalk = Flat("centrepieces", "boys_chalk"),
        RedCarpet = Flat(realm, "red_carpet", FloorType.Carpet),
        PaintedPuddle = Flat(realm, "painted_puddle"),

        StaffLine = Flat(realm, "staff_line", FloorType.Metal),
        StageLift = Flat(realm, "stage_lift", FloorType.Wood),
        Boardwalk = Flat(realm, "boardwalk", FloorType.Wood),
        BoardwalkUp = Flat(realm, "boardwalk_up", FloorType.Wood),
        StageStraw = Flat(realm, "stage_straw", FloorType.Earth),
        PretenderShadow = Flat(realm, "pretender_shadow"),
        SetStreet = Painted("set_street", 3), ActStreet = Painted("act_street", 4.8f).Sheer(), ActWood = Painted("act_wood", 4.8f).Sheer(),
        ActParlour = Painted("act_parlour", 4.8f).Sheer(), NameInLights = Standing(realm, "name_in_lights").Posts(2.3f, 0.5f).Lit(new(0, 2), bulb, 7),
        TallHatLady = Solid(realm, "tall_hat_lady", 3.2f, 0.9f, front: 0.5f).Covering().Lit(new(0, 0.6f), bulb, 3.5f),
        SprungJack = Solid(realm, "sprung_jack", 1.9f, 1.2f, front: 0.55f).Covering().Lit(new(0.6f, 1.6f), bulb, 4),
        SeatBacks = Solid(realm, "seat_backs", 3.7f),
        GodsView = Hung(realm, "gods_view").Lit(new(0, 0.4f), bulb, 6.5f),
        SetWood = Painted("set_wood", 3),
        PaintedExit = Painted("painted_exit", 2),
        LabelledStrings = Standing(realm, "labelled_strings"),
        PennyGlasses = Solid(realm, "penny_glasses", 0.4f),
        CallersBox = Solid(realm, "callers_box", 1.6f, 0.7f, front: 0.35f).Lit(new(0, 1), bulb, 3),
        PickmanRock = Solid(realm, "pickman_rock", 1.9f, 0.8f, front: 0.3f),
        PickmanCave = Standing(realm, "pickman_cave").Posts(1.15f, 0.8f),
        PickmanEasel = Solid(realm, "pickman_easel", 0.9f),
        PaintTable = Solid(realm, "paint_table", 1.6f, 0.5f, front: 0.2f),
        ModelsAltar = Solid(realm, "models_altar", 2, 0.8f, front: 0.4f).Lit(new(0, 0.9f), candleLight, 4.5f),
        FromLife = Hung(realm, "from_life"),
        FromLife2 = Hung(realm, "from_life2"),
        StableRoof = new("Props/StableRoof", it =>
        {
            foreach (float y in (float[])[-1.1f, 1.1f]) Standing(realm, "stable_posts").Posts(2.3f, 0.3f).Instantiate(new(0, y), parent: it);
            it.AddChild("Roof", new(0, -0.1f)).Add(new ClearsOverhead { size = new(5, 2.4f), roof = Sheet.Load("world/" + realm).Sprites["stable_roof"] });
        }),
        StageBush = Standing(realm, "stage_bush"),
        NoseBag = Standing(realm, "nose_bag"),
        LargeJar = Solid(realm, "large_jar", 1.9f, 0.9f, front: 0.45f),
        Jury = Solid(realm, "jury", 4.6f, 0.8f, front: 0.4f).Lit(new(0, 1.4f), bulb, 4.4f),
        TallMetronome = Solid(realm, "metronome_0", 2.1f, 0.8f, front: 0.4f).With(it => it.Add(new Flickering
        {
            pictures = [.. Enumerable.Range(0, 5).Select(i => Sheet.Load("world/" + realm).Sprites[$"metronome_{i}"])],
            order = [0, 0, 1, 3, 4, 4, 3, 1], picturesPerSecond = 6,
        })).Named("Props/TallMetronome"),
        Carousel = Solid(realm, "carousel", 4.4f, 2.2f, front: 1.1f).Shadowed().Lit(new(0, 1.6f), bulb, 7),
        MountingBlock = Solid(realm, "mounting_block", 1, 0.5f, front: 0.2f).Shadowed(),
        Saddles = Solid(realm, "saddles", 2.1f).Shadowed(),
        SweetJars = Solid(realm, "sweet_jars", 1.8f),
        ShopTill = Standing(realm, "shop_till"),
        HappyPhoto = Solid(realm, "happy_photo", 0.5f),
        DuckPaper = Hung(realm, "duck_paper"),
        CelloCase = Solid(realm, "cello_case", 0.7f).Breakable(6),
        OrchestraChair = Solid(realm, "orchestra_chair", 0.5f).Breakable(3),
        ThroneOfStands = Solid(realm, "magic_creature_throne", 2.5f, 0.9f, front: 0.4f).Lit(new(0, 1.2f), bulb, 4).Named("Props/ThroneOfStands"),
        PaintedCar = Painted("painted_car", 2.9f), FloorRail = Flat(realm, "floor_rail"),
        TonightYou = Hung(realm, "tonight_you"),
        BulbString = Hung(realm, "bulb_string").Lit(new(0, -0.2f), bulb, 5),
        GhostLight = Solid(realm, "ghost_light", 0.4f).Lit(new(0, 1.5f), new(0.5f, 1.35f, 1.2f), 5.5f),

        Glitter = new("Props/Glitter", it => it.Add(new Particles // grains that shine
        {
            Rate = 16, Lifetime = (3, 7), Speed = (0.08f, 0.3f), Direction = 90, Spread = 40, Area = new(28, 10), Scale = (1, 1),
            Colour = new(1, 0.85f, 0.45f, 0.9f), EndColour = new(0.6f, 0.7f, 1, 0), Glow = 1, SortingLayer = Sorting.Effects,
        }));

    public static readonly Template[]
        HouseFronts = [Painted("house_front", 3.8f).Open(0.56f), Painted("house_front2", 3.8f).Open(0.88f), Painted("house_front3", 3.8f).Open(-0.31f)],
        Pretenders = [Painted("pretender", 0.9f), Painted("pretender2", 0.9f), Painted("pretender3", 0.9f), Painted("pretender4", 0.8f),
            Painted("pretender5", 0.8f), Painted("pretender6", 0.9f)],
        OtherYous = [.. ((string[])["other_you", "other_you2", "other_you3", "other_you4", "other_you5"]).Select(it => Hung(realm, it))];

    /// <summary>Makes a painted thing. It stops units and shots like a real one.</summary>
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

/// <summary>A roof that turns clear while a unit is under it.</summary>
public sealed class ClearsOverhead : Component
{
    const float ClearAlpha = 0.32f, FadeSpeed = 4, LookInterval = 0.15f;

    public Vector2 size;
    public Sprite? roof;

    SpriteRenderer? picture;
    float timeToLook;
    bool isUnitBelow, coversHero;

    protected override void FirstFrame() =>
        // sorted by its front edge
        picture = Object.Add(new SpriteRenderer { Sprite = roof, SortingLayer = Sorting.Player, Order = SpriteOrder.OrderAt(Position.Y - size.Y / 2 - 0.1f) });

    protected override void Frame()
    {
        timeToLook -= Time.Delta;
        if (timeToLook < 0)
        {
            timeToLook = LookInterval;
            isUnitBelow = Scene.All<Unit>().Exists(it => it.type != UnitType.Item && !it.isDead && Covers(it.Position));
            TellHero();
        }
        float now = picture!.Colour.A, step = FadeSpeed * Time.Delta;
        picture.Colour = picture.Colour with { A = isUnitBelow ? Math.Max(ClearAlpha, now - step) : Math.Min(1, now + step) };
    }

    protected override void SwitchedOff() => PlayerManager.instancePlayer?.isUnderRoof = false;

    /// <summary>Tells the hero only when he comes under this roof or leaves it: in between, another roof may have told him that he is under it.</summary>
    void TellHero()
    {
        if (PlayerManager.instancePlayer is not { } hero || coversHero == Covers(hero.Position)) return;
        coversHero = !coversHero;
        hero.isUnderRoof = coversHero;
    }

    bool Covers(Vector2 place) => MathF.Abs(place.X - Position.X) < size.X / 2 && MathF.Abs(place.Y - Position.Y) < size.Y / 2 + 0.2f;
}
