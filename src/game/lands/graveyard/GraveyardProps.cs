using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>
/// Furniture of Nobody's Churchyard. Most things cast a long shadow on the snow. <c>front</c>: how many tiles a thing reaches down the screen from its place.
/// </summary>
public static class GraveyardProps
{
    const string churchyard = "churchyard";

    static Colour bonfire => new(2, 1.12f, 0.14f);

    public static readonly Template
        FestivalFire = Solid(churchyard, "festival_fire", 1.5f, 0.9f, front: 0.45f).Lit(new(0, 0.9f), bonfire, 6.2f)
            .Sparking(new(0, 1.2f), ember, 0.8f).Smoking(new(0, 1.9f)),
        Pyre = Solid(churchyard, "pyre", 4.2f, 1.4f, front: 0.7f).Lit(new(0, 1.6f), bonfire, 10).Sparking(new(-0.8f, 2.4f), ember, 0.8f)
            .Sparking(new(0.8f, 2.4f), ember, 0.8f).Smoking(new(0, 3.4f))
            .With(it => it.Get<Sheer>()!.opacity = 0.85f),
        FestivalAsh = Solid(churchyard, "festival_ash", 1.5f, 0.9f, front: 0.45f),
        Yew = Solid(churchyard, "yew", 0.8f, 0.5f, front: 0.2f).Shadowed().Covering().Varied("yew", "yew3", "yew2", "yew4").With(it => it.Add<BurningYew>()),
        RibbonYew = Solid(churchyard, "ribbon_yew", 0.8f, 0.5f, front: 0.2f).Shadowed(),
        Headstone = Solid(churchyard, "headstone", 0.8f).Shadowed().Breakable(6, of: "stone").Varied("headstone", "headstone2", "headstone3", "headstone4"),
        GravePeg = Standing(churchyard, "grave_peg").Shadowed().Varied(["grave_peg", .. Enumerable.Range(2, 11).Select(it => $"grave_peg{it}")]).Buried(),
        GravePeg88 = Standing(churchyard, "grave_peg88").Shadowed().Buried(),
        GraveBell = Solid(churchyard, "grave_bell", 0.4f, 0.3f).Shadowed(),
        OpenGrave = Gap(churchyard, "open_grave", 1.7f, 0.8f).With(it => it.Add<Pit>()),
        GraveLantern = Solid(churchyard, "grave_lantern", 0.3f, 0.3f).Lit(new(0, 0.6f), new(1.45f, 0.86f, 0.36f), 4),
        Railing = Solid(churchyard, "railing", 3, 0.3f).Shadowed(),
        IronTree = Solid(churchyard, "iron_tree", 0.5f, 0.4f, front: 0.2f).Shadowed(),
        UrnAngel = Solid(churchyard, "urn_angel", 0.9f, 0.6f, front: 0.3f).Covering(),
        WidowsBench = Solid(churchyard, "widows_bench", 1.9f, 0.5f, front: 0.2f).Shadowed(),
        LychStone = Solid(churchyard, "lych_stone", 2.2f, 0.7f, front: 0.35f).Shadowed(),
        SnowDrift = Flat(churchyard, "snow_drift", FloorType.Snow),
        FeastTable = Solid(churchyard, "feast_table", 9.8f, 1, front: 0.5f).Lit(new(-2.6f, 1.1f), candleLight, 4)
            .Lit(new(2.4f, 1.1f), candleLight, 4).Shadowed(),
        CoffinStack = Solid(churchyard, "coffin_stack", 2, 0.6f, front: 0.3f).Shadowed().Covering(),
        CryptEntrance = Solid(churchyard, "crypt_entrance", 2.2f, 1.2f, front: 0.3f).Shadowed().Lit(new(0.1f, 0.6f), candleLight, 2),
        StandingStone = Solid(churchyard, "standing_stone", 0.9f, 0.5f, front: 0.2f).Shadowed().Covering(),
        GallowsFrame = Solid(churchyard, "gallows_frame", 0.6f, 0.4f).Shadowed(),
        WitchAltar = Solid(churchyard, "witch_altar", 3, 1.6f, front: 0.8f).Lit(new(0, 0.7f), candleLight, 5),
        YewThrone = Solid(churchyard, "yew_throne", 2.2f, 0.9f, front: 0.4f).Shadowed(),

        LychGate = Standing(churchyard, "lych_gate").Shadowed().Posts(1.66f, 0.4f).Lit(new(-1.2f, 0.6f), new(1.05f, 0.62f, 0.25f), 5.5f),
        SignBoard = Solid(churchyard, "sign_board", 1.1f, 0.3f).Shadowed(),
        WashTub = Solid(churchyard, "wash_tub", 1, 0.6f, front: 0.3f).Shadowed(),
        BlankStones = Solid(churchyard, "blank_stones", 1.8f, 0.6f, front: 0.25f).Shadowed().Covering(),
        Hoist = Solid(churchyard, "hoist", 1, 0.5f, front: 0.2f).Shadowed()
            .Loose(at: new(0, 0.65f), size: new(1.2f, 1.4f), () => new()
            {
                rope = 3.5f, height = 1, bare = Picture("hoist_cut"), falling = Picture("half_ton"),
                effects = [EffectWords.Read("Physical 14"), EffectWords.Read("Stun 60~1")], // slows by 60 percent for a second
                toHero = [EffectWords.Read("Physical 5"), EffectWords.Read("Stun 60~1")],
            }),
        Hurdle = Solid(churchyard, "hurdle", 2, 0.3f).Shadowed(),
        Ewe = Solid(churchyard, "ewe", 1, 0.4f, front: 0.2f).Shadowed(),
        ScrubbedStone = Scrubbed("scrubbed_stone"), ScrubbedStone2 = Scrubbed("scrubbed_stone2"), ScrubbedStone3 = Scrubbed("scrubbed_stone3"),
        TillysStone = Solid(churchyard, "tillys_stone", 0.9f, 0.3f).Shadowed().Lit(new(0.24f, 0.9f), new(1.6f, 1, 0.42f), 5),
        Lectern = Solid(churchyard, "lectern", 0.6f, 0.4f, front: 0.2f),
        SpoilHeap = Solid(churchyard, "spoil_heap", 1.5f, 0.6f, front: 0.3f).Shadowed(),
        ChestTomb = Solid(churchyard, "chest_tomb", 1.9f, 0.7f, front: 0.35f).Shadowed().Covering(),
        TallCross = Solid(churchyard, "tall_cross", 1, 0.6f, front: 0.3f).Shadowed().Covering(),
        KerbPlot = Flat(churchyard, "kerb_plot", FloorType.Earth).Varied("kerb_plot", "kerb_plot2", "kerb_plot3", "kerb_plot4"),
        Wreaths = Solid(churchyard, "wreaths", 1.9f, 0.3f).Shadowed(),
        ShovelRack = Solid(churchyard, "shovel_rack", 1.5f, 0.3f),
        SewingTable = Solid(churchyard, "sewing_table", 3.1f, 0.8f, front: 0.4f),
        LaceThread = Flat(churchyard, "lace_thread"),
        Webs = Flat(churchyard, "webs").Varied("webs", "webs2", "webs3"),
        Pew = Solid(churchyard, "pew", 2.8f, 0.6f, front: 0.2f).Breakable(8),
        FallingCandelabra = Solid(churchyard, "falling_candelabra", 0.4f, 0.3f).Lit(new(0, 1.3f), candleLight, 5.5f),
        ColdCandelabra = Solid(churchyard, "cold_candelabra", 0.4f, 0.3f),
        StoneCandle = Standing(churchyard, "stone_candle").Lit(new(0, 0.35f), new(1.6f, 1, 0.45f), 4.5f),
        LacePillow = Solid(churchyard, "lace_pillow", 1, 0.5f, front: 0.2f),
        FallenAngel = Solid(churchyard, "fallen_angel", 3.6f, 0.8f, front: 0.4f).Covering(),
        RamSkull = Solid(churchyard, "ram_skull", 2.6f, 0.8f, front: 0.4f).Covering(),
        SewingMachine = Solid(churchyard, "sewing_machine", 3.5f, 1.2f, front: 0.6f).Covering().Lit(new(0, 1.4f), candleLight, 4.5f),
        ClippedGoat = Solid(churchyard, "clipped_goat", 4.3f, 1.3f, front: 0.55f).Shadowed().Covering().Lit(new(0, 2.2f), candleLight, 5),
        HalfAFace = Solid(churchyard, "half_a_face", 2.4f, 1, front: 0.4f).Shadowed().Covering(),
        FallenBell = Solid(churchyard, "fallen_bell", 2.8f, 0.9f, front: 0.4f).Covering(),
        Hearse = Solid(churchyard, "hearse", 3.4f, 0.9f, front: 0.4f).Shadowed().Covering().Lit(new(-1.36f, 0.9f), new(1.45f, 0.86f, 0.36f), 5),
        HoledStone = Solid(churchyard, "holed_stone", 1.5f, 0.6f, front: 0.3f).Shadowed().Covering().Lit(new(0, 0.4f), new(0.55f, 0.8f, 1.3f), 5),
        VeiledWidow = Solid(churchyard, "veiled_widow", 1.8f, 0.9f, front: 0.4f).Shadowed().Covering().Lit(new(0, 0.6f), new(1.45f, 0.86f, 0.36f), 5),
        HangingOak = Solid(churchyard, "hanging_oak", 1.1f, 0.6f, front: 0.3f).Shadowed().Covering(),
        FrozenWashing = Standing(churchyard, "frozen_washing").Shadowed().Posts(2.5f, 0.2f),
        LandlordsHand = Solid(churchyard, "landlords_hand", 1.7f, 0.8f, front: 0.4f).Shadowed().Covering(),
        IronAppleTree = Solid(churchyard, "iron_apple_tree", 1.3f, 0.7f, front: 0.35f).Shadowed().Covering().Lit(new(0, 1.4f), new(1.5f, 0.62f, 0.28f), 7),
        WakeWreath = Solid("centrepieces", "wake_wreath", 1.5f, 0.6f, front: 0.25f).Lit(new(0, 1.4f), candleLight, 3.5f),
        BridesLace = Flat("centrepieces", "brides_lace"),
        VaultLight = Flat("centrepieces", "vault_light"),
        VaultDoor = Solid(churchyard, "vault_door", 4.2f, 1, front: 0.5f).Covering().Lit(new(-0.5f, 0.9f), new(0.6f, 0.85f, 1.35f), 6),
        LateHusband = Hung("centrepieces", "late_husband"),
        ParishRegister = Solid("centrepieces", "parish_register", 2.6f, 1, front: 0.4f).Lit(new(0, 0.9f), candleLight, 4),
        ThousandRings = Flat("centrepieces", "thousand_rings"),
        SawOnHook = Hung(churchyard, "saw_on_hook");

    static Template Scrubbed(string picture) => Solid(churchyard, picture, 0.8f, 0.3f, front: 0.2f).Shadowed();

    static Sprite Picture(string name) => Sheet.Load("world/" + churchyard).Sprites[name];

    static Template Buried(this Template peg) => peg.With(it =>
    {
        it.AddChild("Mound", at: new(0.02f, -0.06f))
            .Add(new SpriteRenderer { Sprite = Picture("grave_mound"), SortingLayer = Sorting.Floor, Order = 6 });
    });

    static Template Varied(this Template one, params string[] sprites) => one.With(it => it.Add(new PropVariation { sheet = churchyard, sprites = sprites }));

    static Template Smoking(this Template fire, Vector2 at) => fire.With(it =>
    {
        it.AddChild("Smoke", at).Add(new Particles
        {
            Sprites = [Picture("smoke"), Picture("smoke2")], Rate = 4, Lifetime = (2, 3.6f), Speed = (0.5f, 0.9f), Direction = 76, Spread = 12,
            Area = new(0.4f, 0.2f), Scale = (0.6f, 0.9f), EndScale = 2, Colour = new(0.8f, 0.75f, 0.8f, 0.22f), EndColour = new(0.5f, 0.6f, 0.9f, 0),
            SortingLayer = Sorting.Effects,
        });
    });
}

/// <summary>Shows one of several pictures, always the same at the same place, and its shadow with it.</summary>
public sealed class PropVariation : Component
{
    public string sheet = "";
    public string[] sprites = [];

    protected override void FirstFrame()
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        string name = sprites[(int)(OpenLand.Chance(Position, seed: 3) * sprites.Length)];
        Get<SpriteRenderer>()!.Sprite = all[name];
        Object.Find("Shadow")?.Get<SpriteRenderer>()!.Sprite = all[name + "_shadow"];
    }
}
