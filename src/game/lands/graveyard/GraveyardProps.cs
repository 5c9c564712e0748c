using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of Nobody's Churchyard. Most things cast a long shadow on the snow.</summary>
public static partial class GraveyardProps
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
        YewThrone = Solid(churchyard, "yew_throne", 2.2f, 0.9f, front: 0.4f).Shadowed();

    /// <summary>Adds the mound of a grave.</summary>
    static Template Buried(this Template peg) => peg.With(it =>
    {
        it.AddChild("Mound", at: new(0.02f, -0.06f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + churchyard).Sprites["grave_mound"], SortingLayer = Sorting.Floor, Order = 6 });
    });

    static Template Varied(this Template one, params string[] sprites) => one.With(it => it.Add(new PropVariation { sheet = churchyard, sprites = sprites }));

    static Template Smoking(this Template fire, Vector2 at) => fire.With(it =>
    {
        it.AddChild("Smoke", at).Add(new Particles
        {
            Sprites = [Sheet.Load("world/" + churchyard).Sprites["smoke"], Sheet.Load("world/" + churchyard).Sprites["smoke2"]], Rate = 4, Lifetime = (2, 3.6f),
            Speed = (0.5f, 0.9f), Direction = 76, Spread = 12, Area = new(0.4f, 0.2f),
            Scale = (0.6f, 0.9f), EndScale = 2, Colour = new(0.8f, 0.75f, 0.8f, 0.22f), EndColour = new(0.5f, 0.6f, 0.9f, 0), SortingLayer = Sorting.Effects,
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
        string name = sprites[(int)(OpenLand.Chance(Position, 3) * sprites.Length)];
        Get<SpriteRenderer>()!.Sprite = all[name];
        if (Object.Find("Shadow")?.Get<SpriteRenderer>() is { } shadow) shadow.Sprite = all[name + "_shadow"];
    }
}
