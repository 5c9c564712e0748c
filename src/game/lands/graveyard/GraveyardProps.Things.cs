using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>More furniture of Nobody's Churchyard, for outdoors and indoors.</summary>
public static partial class GraveyardProps
{
    public static readonly Template
        LychGate = Standing(churchyard, "lych_gate").Shadowed().Posts(1.66f, 0.4f).Lit(new(-1.2f, 0.6f), new(1.05f, 0.62f, 0.25f), 5.5f),
        SignBoard = Solid(churchyard, "sign_board", 1.1f, 0.3f).Shadowed(),
        WashTub = Solid(churchyard, "wash_tub", 1, 0.6f, front: 0.3f).Shadowed(),
        BlankStones = Solid(churchyard, "blank_stones", 1.8f, 0.6f, front: 0.25f).Shadowed().Covering(),
        Hoist = Solid(churchyard, "hoist", 1, 0.5f, front: 0.2f).Shadowed()
            .Loose(new(0, 0.65f), new(1.2f, 1.4f), () => new()
            {
                rope = 3.5f, height = 1, bare = Picture("hoist_cut"), remains = Picture("half_ton"),
                effects = [EffectWords.Read("Physical 14"), EffectWords.Read("Stun 60~1")],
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
}
