namespace LanternsBelow;

/// <summary>What the dreamer has put there for his guests.</summary>
public static partial class Props
{
    const string rlyeh = "rlyeh";

    static readonly Colour deepLight = new(0.3f, 1.1f, 0.85f), bubbleLight = new(1.5f, 0.92f, 0.48f), dawnLight = new(1.1f, 0.72f, 0.84f);

    public static readonly Template
        DeckChair = Solid(rlyeh, "deck_chair", 0.9f, 0.7f, front: 0.5f).OneOf("deck_chair", "deck_chair2", "deck_chair3").Breakable(2), BubbleLamp = Solid(rlyeh, "bubble_lamp", 0.4f).Lit(new(0, 1.2f), bubbleLight, 6.2f).Bubbling(new(0, 1.4f)),
        LeaningSlab = Solid(rlyeh, "leaning_slab", 1.6f, 0.7f, front: 0.3f).OneOf("leaning_slab", "leaning_slab2").Lit(new(0.1f, 0.5f), deepLight, 3.4f),
        PulseJoint = Flat(rlyeh, "pulse_joint").Lit(new(0, -0.1f), deepLight, 4.6f).Pulsing().Bubbling(new(0, 0), 2.6f),
        DinnerWeed = Standing(rlyeh, "dinner_weed"), SeeSaw = Flat(rlyeh, "see_saw"), IdolOfCthulhu = Solid(rlyeh, "idol_of_cthulhu", 0.8f, 0.5f, front: 0.25f), DivingSuit = Solid(rlyeh, "diving_suit", 0.7f),
        DrownedTable = Solid(rlyeh, "drowned_table", 12, 2.4f, front: 1.2f).Lit(new(-3.8f, 1.2f), candleLight, 6), TidePool = Flat(rlyeh, "tide_pool", FloorType.Water).Mirroring(), TeaTrolley = Solid(rlyeh, "tea_trolley", 1.1f),
        DawnGap = Hung(rlyeh, "dawn_gap").Lit(new(0, -1.6f), dawnLight, 7.5f), DawnGapWide = Hung(rlyeh, "dawn_gap_wide").Lit(new(0, -1.9f), dawnLight, 10), SunkenLiner = Hung(rlyeh, "sunken_liner"), SeaShoal = Hung(rlyeh, "sea_shoal"), DeckSkylight = Flat(rlyeh, "deck_skylight").Lit(new(0, 0), bubbleLight, 4), DeckPrism = Flat(rlyeh, "deck_prism").Lit(new(0, 0), dawnLight, 1.6f),
        Shuffleboard = Flat(rlyeh, "shuffleboard"),
        ClockworkDuck = Solid(rlyeh, "clockwork_duck", 0.4f), RisingTrunk = Solid(rlyeh, "rising_trunk", 1.5f, 0.7f, front: 0.4f), RisingTrunkLate = Solid(rlyeh, "rising_trunk_late", 1.5f, 0.7f, front: 0.4f),
        StoneFinger = Solid(rlyeh, "stone_finger", 1.1f, 0.8f, front: 0.4f), StoneFingerDown = Solid(rlyeh, "stone_finger_down", 5, 0.9f, front: 0.45f), StarCot = Solid(rlyeh, "star_cot", 1.4f, 0.7f, front: 0.35f).Lit(new(-0.2f, 0.6f), deepLight, 2.4f),
        Steward = Solid(rlyeh, "steward", 0.5f, front: 0.2f),
        WhaleShadow = new("Props/WhaleShadow", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + rlyeh).Sprites["whale_shadow"], SortingLayer = Sorting.Floor, Order = 95 });
            it.Add<SwimsOverhead>();
        }),
        DawnLight = new("Props/DawnLight", it => it.AddChild("Light").Add(new Lamp { Colour = new(0.8f, 0.46f, 0.6f), Radius = 6, Height = 1.2f, HasShadows = false })),
        RisingDrops = new("Props/RisingDrops", it => Rise(it, default, new(24, 12), 14));

    /// <summary>Small bubbles leave it, and whatever else would like to be above.</summary>
    static Template Bubbling(this Template still, Vector2 at, float width = 0.3f) => new(still.Path, it =>
    {
        still.Extend(it);
        Rise(it, at, new(width, 0.2f), width > 1 ? 3 : 1.2f);
    });

    /// <summary>Here drops fall upwards.</summary>
    static void Rise(SceneObject it, Vector2 at, Vector2 area, float rate) => it.AddChild("Drops", at).Add(new Particles
    {
        Rate = rate, Lifetime = (1.6f, 3.2f), Speed = (0.5f, 1.3f), Direction = 90, Spread = 6, Area = area, Scale = (1, 2), Pull = new(0, 0.35f), Colour = new(0.62f, 0.95f, 0.85f, 0.8f), EndColour = new(0.9f, 0.75f, 0.8f, 0), Glow = 0.8f, SortingLayer = Sorting.Effects,
    });

    static Template Pulsing(this Template joint) => new(joint.Path, it =>
    {
        joint.Extend(it);
        it.AddChild("Rays").Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + rlyeh).Sprites["pulse_rays"], SortingLayer = Sorting.Effects, Glow = 1 });
    });
}

/// <summary>Crosses the room from right to left, is away for a while, and comes again.</summary>
public sealed class SwimsOverhead : Component
{
    const float Reach = 24, Seconds = 40;

    float middle;

    protected override void FirstFrame() => middle = Object.LocalPosition.X;

    protected override void Frame()
    {
        float way = (float)(Time.Now / Seconds + 0.5) % 1;
        Object.LocalPosition = PixelHelper.SnapToPixel(new(middle + Reach * (1 - 2 * way), Object.LocalPosition.Y));
    }
}
