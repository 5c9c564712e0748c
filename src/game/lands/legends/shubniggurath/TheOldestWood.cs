using static LanternsBelow.Props;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The arena of Shub-Niggurath's night: a clearing in the snow and six hollows around it. It is placed at the lower left corner of its room.</summary>
public static class TheOldestWood
{
    const string sheet = "oldestwood";
    const float Width = 46; // tiles
    static readonly Vector2 bed = new(23, 21.4f); // where Shub-Niggurath stands
    public static readonly Bounds Clearing = new(new(15, 13), new(31, 22));

    /// <summary>The paths on the left side.</summary>
    static readonly Bounds[] paths = [new(new(13, 4), new(20, 7)), new(new(17, 7), new(20, 13)), new(new(9, 15), new(15, 18)), new(new(4, 20), new(7, 24))];

    static readonly Vector2[] snowdrifts =
    [
        new(21, 15), new(28, 19.4f), new(17, 21), new(5.6f, 2), new(10, 7.6f), new(36, 3), new(41, 7), new(24, 5.4f), new(44, 15), new(38, 17),
        new(3, 18.4f), new(11.6f, 14.6f), new(37.4f, 29), new(42.6f, 26), new(3.6f, 26), new(9, 30.6f),
    ];

    static Colour heartLight => new(0.95f, 0.6f, 1.5f);

    /// <summary>
    /// Two hollows: one on the left side of the wood, and its mirror image on the right. By chance a yew with a heart stands in one of them, and a gift lies in
    /// the other. All places are those on the left side: see <see cref="Side"/>.
    /// </summary>
    /// <param name="Tree">where the yew stands</param>
    /// <param name="Place">where the gift lies</param>
    /// <param name="Corners">where one of Shub-Niggurath's young can hide</param>
    /// <param name="Steps">where no snow lies on the way to the yew</param>
    public sealed record Hollow(Vector2 Tree, Vector2 Place, Func<Template> Gift, Vector2[] Corners, params Vector2[] Steps);

    /// <summary>The enemies that guard the hearts, from weak to strong.</summary>
    public static Template[] Keepers => [Spider.Template, WhiteMonkey.Template, DarkYoung.Template];

    public static readonly Template
        FallenYew = Solid(sheet, "fallen_yew", 3.4f, 0.5f, front: 0.25f),
        Stump = Solid(sheet, "stump", 0.7f),
        OldGraves = Solid(sheet, "old_graves", 2, 0.5f, front: 0.25f),
        WoodDrift = Flat(sheet, "wood_drift"),
        BareGround = Flat(sheet, "bare_ground", FloorType.Earth), BareSteps = Flat(sheet, "bare_steps", FloorType.Earth),
        WoodAltar = new("Props/WoodAltar", it =>
        {
            Solid(sheet, "wood_altar", 1.1f, 0.6f, front: 0.3f).Lit(new(0.5f, 0.8f), candleLight, 4.6f).Breakable(20, "stone").Extend(it);
            it.Add<KeepersAltar>();
        });

    /// <summary>A yew with a heart, two priests before it, and an altar.</summary>
    public static readonly Template HeartTree = new("Legends/HeartTree", it =>
    {
        foreach (var at in (Vector2[])[new(-1.5f, -1.8f), new(-0.2f, -1.2f)]) BareGround.Instantiate(at, parent: it);
        AddYew(it);
        foreach (int side in (int[])[-1, 1])
            ShubNiggurathPriestNPC.Template.Instantiate(new(side * 0.8f, -2.4f), parent: it).Get<SpriteRenderer>()!.FlipX = side > 0;
        WoodAltar.Instantiate(new(2.8f, -1.4f), parent: it);
        it.MetOnce(5, Line(Texts.SomebodyIsKnockingFromInsideATree));
    });

    static void AddYew(SceneObject it)
    {
        it.BeThing(sheet + "/heart_yew", new(1.5f, 0.7f));
        it.Layer = Layers.Veil; // the trunk lets shots through to the heart
        var bark = it.AddChild("Bark", new(0, 1));
        bark.Layer = Layers.Enemy;
        bark.Add(new BoxCollider { Size = new(1.7f, 2), IsTrigger = true });
        var light = it.AddChild("Light", new(0, 0.9f)).Add(new Lamp { Colour = heartLight, Radius = 5.5f, Height = 1.7f, Intensity = 1.25f, Flicker = 0.12f });
        var picture = it.Get<SpriteRenderer>()!;
        it.Add(new HeartYew
        {
            hp = 85, renderer = picture, open = Of("heart_yew_open"), empty = Of("heart_yew"), bark = bark, light = light,
            vfx = it.Add(new VFXUnitBlink { renderer = picture })
        });
    }

    static readonly Template Sledge = new("Legends/MothersSledge", it =>
    {
        Solid(sheet, "mothers_sledge", 1.4f, 0.5f, front: 0.25f).Lit(new(0.6f, 0.4f), candleLight, 5).Extend(it);
        it.UsedOnce(Drop(items: ["AidKit_Small", "Chocolate", "Chocolate"]));
        it.Add<SpriteOutline>();
    });

    static readonly Template Spring = new("Legends/WarmSpring", it =>
    {
        Flat(sheet, "warm_spring", FloorType.Water).Lit(new(0, 0), new(0.5f, 1.1f, 1), 4).Sparking(new(0, 0.2f), new(0.9f, 1, 1, 0.4f), 2).Extend(it);
        it.MetOnce(1.1f, Sound("effects/heal"), ChangeStats("Energy+100", "Mind+15"), Line(Texts.BathDrawnAThousandYearsAgo));
    });

    /// <summary>A pack with an aid kit, under a tree that is a sleeping enemy.</summary>
    static readonly Template HuntersPack = new("Legends/HuntersPack", it =>
    {
        var pack = it.AddChild("Pack", new(0.4f, -1.2f));
        pack.BeUsable("catacombs/sacks", new(1, 0.4f));
        pack.UsedOnce(Drop(findings: 80, items: ["AidKit_Medium"]));
        it.BeThing(sheet + "/snow_yew2", new(1, 0.6f));
        it.Layer = Layers.Enemy;
        it.AddHitBox();
        it.Add(new Sleeper { enemy = DarkYoung.Template, wakesWithin = 1.8f });
        it.MetOnce(4.5f, Line(Texts.ThisOneSnores));
    });

    /// <summary>A sleeping enemy that looks like one of Shub-Niggurath's young. No noise wakes it, only steps nearby.</summary>
    public static readonly Template Snorer = new("Legends/Snorer", it =>
    {
        it.BeThing(sheet + "/young_yew", new(0.6f, 0.4f));
        it.Add(new Sleeper { enemy = DarkYoung.Template, wakesWithin = 1.3f, wakesFor = Wakes.Step });
        it.MetOnce(3, Line(Texts.ThisOneSnores));
    });

    public static readonly Hollow[] Hollows =
    [
        new(Tree: new(8, 6.4f), Place: new(8, 5), Gift: () => Sledge, Corners: [new(4.2f, 1), new(7.4f, 1.4f), new(12, 2.2f)],
            new(19.4f, 14.6f), new(18.4f, 12.4f), new(18.6f, 10), new(18.4f, 7.4f), new(16.6f, 5.4f), new(14.4f, 5)),
        new(new(4.5f, 18.2f), new(4.4f, 16.2f), () => Spring, [new(1, 13.8f), new(4.4f, 13.6f), new(7.8f, 13.8f)],
            new(15.4f, 16.8f), new(13, 16.4f), new(10.4f, 16.7f)),
        new(new(6, 30), new(6, 28.4f), () => HuntersPack, [new(2, 25.2f), new(9.8f, 25.2f), new(10, 29.6f)],
            new(15.6f, 16.2f), new(12.4f, 16.9f), new(9.6f, 17.4f), new(6.8f, 18.6f), new(5.6f, 21), new(5.4f, 23.4f)),
    ];

    public static readonly Template Template = new("Legends/OldestWood", it =>
    {
        it.Add(new Treeline
        {
            from = new(-7, -7), to = new(53, 38),
            tall = [Of("snow_yew"), Of("snow_yew2"), Of("snow_yew3")], young = [Of("young_yew")], low = [Of("snow_bush"), Of("snow_bush2")],
            shade = Of("tree_shade"),
        });
        foreach (var at in snowdrifts) WoodDrift.Instantiate(at, parent: it);
        WoodAltar.Instantiate(new(18, 19.6f), parent: it);
        Atmosphere.Snowfall.Instantiate(parent: it);
        var hooves = it.AddChild("Hooves", bed);
        hooves.Layer = Layers.Border;
        hooves.Add(new BoxCollider { Size = new(6, 1.4f), Offset = new(0, 0.4f) });
        var bowl = it.AddChild("In his hands").Add(new SpriteRenderer { Sprite = Bowl, SortingLayer = Sorting.Effects, Glow = 0.3f, Enabled = false });
        var lap = it.AddChild("Her lap", bed - new Vector2(0, 1));
        it.AddNight(new ShubNigurrathController
        {
            arm = SleepersArm.Add(it, Of("feeling_hand"), half: new(1.5f, 0.8f)),
            supper = it.Add(new MothersSupper { inHands = bowl, lap = lap }), game = it.Add(new HideAndSeek { lap = lap }),
            who = LegenderyInfoItemDatabase.BossesType.Shubnigurat, shubNiggurath = ShubNiggurath.Template.Instantiate<ShubNiggurath>(bed, parent: it),
            snCamMagnet = it.AddChild("Before her", bed + new Vector2(0, 4.8f)),
            timeBar = it.Add(new DrawHealthBossHelper { property = new() { name = Texts.ShubNiggurath, color = UIBossHealth.Violet } }),
            roots = it.Add(new WoodRoots { paths = [.. paths, .. paths.Select(Mirrored)] }),
        });
    });

    public static Sprite Bowl => Of("milk_bowl");

    static Bounds Mirrored(Bounds path) => new(new(Width - path.Max.X, path.Min.Y), new(Width - path.Min.X, path.Max.Y));

    /// <summary>Returns a place of the left side, or its mirror image on the right side.</summary>
    public static Vector2 Side(Vector2 place, bool isRight) => isRight ? place with { X = Width - place.X } : place;

    static Sprite Of(string picture) => Picture($"{sheet}/{picture}");
}
