namespace Art.World;

/// <summary>Things for long evenings: lace, wreaths and candles.</summary>
public static partial class Churchyard
{
    static (string Name, Func<Sprite> Draw, bool IsTall)[] Tools =>
    [
        ("sewing_table", SewingTable, false), ("lace_thread", LaceThread, false), ("webs", () => Webs(2), false), ("webs2", () => Webs(5), false), ("webs3", () => Webs(8), false),
        ("spoil_heap", SpoilHeap, true), ("chest_tomb", ChestTomb, true), ("tall_cross", TallCross, true), ("kerb_plot", () => KerbPlot(0), false),
        ("kerb_plot2", () => KerbPlot(1), false), ("kerb_plot3", () => KerbPlot(2), false), ("kerb_plot4", () => KerbPlot(3), false), ("wreaths", Wreaths, true),
        ("pew", Pew, false), ("falling_candelabra", () => Candelabra(isLit: true), false), ("cold_candelabra", () => Candelabra(false), false), ("lace_pillow", LacePillow, false),
        ("saw_on_hook", Saw, false), ("tool_box", () => ToolBox(open: false), false), ("tool_box_open", () => ToolBox(open: true), false),
    ];

    static Sprite SewingTable() => Prop(m =>
    {
        Workshop.Legs(m, 1.42f, .32f, .46f, Oak, thick: .05f);
        m.Part().Box(new(0, 0, .50f), new(3.1f, .86f, .08f), new Material(Palette.Wood, Lift: .06f, Grain: Workshop.Planks), round: .01f);
        m.Part(.02f).Box(new(-.2f, -.04f, .555f), new(1.7f, .60f, .03f), new Material(Palette.Pale, Lift: .10f,
            Grain: p => (p.X + p.Y + 18) % .16f < .035f || (p.X - p.Y + 18) % .16f < .035f ? -.22f : 0), round: 0);
        for (int i = 0; i < 9; i++) m.Part(.01f).Limb(new(-1.0f + i * .19f, -.40f, .56f), new(-1.0f + i * .19f + .03f * (i % 2), -.46f, .30f + .04f * (i % 3)), .026f, .02f, Lace);
        foreach (var (x, y, s) in ((float, float, Material)[])[(.86f, .12f, Ribbon), (1.04f, -.12f, new Material(Palette.Night, Lift: .1f)), (1.24f, .14f, Lace)])
            m.Part(.01f).Cone(new(x, y, .54f), new(x, y, .72f), .075f, .075f, s).Cone(new(x, y, .71f), new(x, y, .74f), .095f, .095f, Oak);
        for (int i = 0; i < 8; i++) m.Mark(new(-1.36f + .09f * (i % 4), .12f - .14f * (i / 4), .58f), Palette.Gold[4], 1, 2);
        m.Part(.01f).Limb(new(1.30f, -.28f, .56f), new(1.44f, -.16f, .56f), .02f, .012f, Iron).Limb(new(1.30f, -.16f, .56f), new(1.44f, -.28f, .56f), .02f, .012f, Iron);
    }, size: 160);

    /// <summary>Draws a tight thread, a hand above the boards.</summary>
    static Sprite LaceThread() => Surface.Paint(128, 9, Surface.Flat, (x, y) =>
    {
        float sag = 4 + 1.2f * Sin(x * PI / 64);
        if (x is < 3 or > 124 && Abs(y - 4) < 4) return new(Palette.Gold, .66f, Height: 1);
        if ((int)sag == y) return new(Palette.Snow, x % 9 < 2 ? 1 : .78f, Height: 0, Glow: .35f);
        if ((int)sag + 2 == y) return new(Palette.Night, .06f);
        return x % 16 == 8 && Abs(y - 4) == 1 ? new(Palette.Snow, .7f, Height: 0, Glow: .2f) : default;
    }).Centred();

    static Sprite Webs(int seed)
    {
        var brush = new Brush(76, 50, 38, 25);
        int Spokes = 8 + seed % 4;
        Vector2 End(int i, float part) => new((24 + 12 * Surface.Hash(i % Spokes, seed)) * part * Cos((i + .3f * seed) * 2 * PI / Spokes),
            (14 + 9 * Surface.Hash(i % Spokes, seed)) * part * Sin((i + .3f * seed) * 2 * PI / Spokes));
        void Line(Vector2 a, Vector2 b, int tone, float glow)
        {
            int steps = (int)Max(1, Vector2.Distance(a, b) * 1.4f);
            for (int k = 0; k <= steps; k++) brush.Dot(a.X + (b.X - a.X) * k / steps, a.Y + (b.Y - a.Y) * k / steps, Palette.Snow, tone, glow);
        }
        for (int i = 0; i < Spokes; i++)
        {
            for (float part = .22f; part < .9f; part += .17f)
                if (Surface.Hash(i, (int)(part * 9), seed) > .16f) Line(End(i, part), End(i + 1, part) * .98f, tone: 2, glow: 0);
            Line(default, End(i, 1), tone: 3, glow: .03f);
        }
        return brush.Done;
    }

    static Sprite Pew() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .34f), new(2.7f, .42f, .07f), Oak, round: .01f).Part().Box(new(0, -.10f, .40f), new(2.72f, .08f, .78f),
            new Material(Palette.Wood, Lift: -.02f, Grain: p => (p.X + 9) % .54f < .04f ? -.18f : Workshop.Planks(p)), round: .01f)
            .Part().Box(new(0, -.12f, .82f), new(2.84f, .16f, .07f), new Material(Palette.Wood, Lift: .06f), round: .02f);
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Box(new(s * 1.38f, .06f, .40f), new(.10f, .62f, .80f), Oak, round: .04f).Part().Ball(new(s * 1.38f, -.14f, .90f), .08f, Oak);
        m.Part(.01f).Box(new(-.5f, -.14f, .87f), new(.22f, .15f, .05f), new Material(Palette.Blood, Lift: -.08f), round: 0);
    }, size: 128);

    static Sprite Candelabra(bool isLit) => Prop(m =>
    {
        Material iron = new(Palette.Night, Gloss: .35f, Lift: -.04f);
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .2f), new(.28f * Cos(i * 2.1f + .5f), .24f * Sin(i * 2.1f + .5f), 0), .035f, .03f, iron);
        m.Part().Limb(new(0, 0, .16f), new(0, 0, 1.56f), .045f, .035f, iron).Part(.01f).Ball(new(0, 0, .84f), .08f, iron);
        for (int i = -2; i <= 2; i++)
        {
            float x = i * .20f, z = 1.42f + .10f * (2 - Abs(i));
            if (i != 0) m.Part(.01f).Tube([new(0, 0, 1.16f), new(x * .7f, 0, 1.18f), new(x, 0, z - .04f)], .028f, .024f, iron);
            m.Part().Cone(new(x, 0, z), new(x, 0, z + .03f), .07f, .08f, iron).Part().Limb(new(x, 0, z + .03f), new(x, 0, z + .22f), .036f, .036f, Wax);
            if (isLit) m.Flame(new(x, 0, z + .26f), size: .9f);
        }
    }, size: 128);

    /// <summary>Draws a pillow for lace, with finger bones as bobbins.</summary>
    static Sprite LacePillow() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .5f, -.2f, 0), new(s * .3f, .1f, .56f), .04f, .04f, Oak).Limb(new(s * .5f, .24f, 0), new(s * .3f, .06f, .56f), .04f, .04f, Oak);
        m.Part(.03f).Limb(new(-.46f, 0, .70f), new(.46f, 0, .70f), .27f, .27f, new Material(Palette.Blood, Lift: -.10f))
            .Part(.01f).Box(new(0, -.20f, .76f), new(.56f, .12f, .40f), new Material(Palette.Pale, Lift: .1f,
            Grain: p => (p.X + p.Z + 18) % .12f < .03f || (p.X - p.Z + 18) % .12f < .03f ? -.24f : 0), round: .04f);
        for (int i = 0; i < 9; i++)
            m.Part(.01f).Limb(new(-.24f + .06f * i, -.30f, .60f), new(-.36f + .09f * i, -.34f, .34f + .03f * (i % 3)), .010f, .010f, Lace)
                .Limb(new(-.36f + .09f * i, -.34f, .34f + .03f * (i % 3)), new(-.37f + .09f * i, -.35f, .20f + .03f * (i % 3)), .026f, .02f, Wax);
    }, size: 128);

    static Sprite Saw() => Prop(m =>
    {
        m.Part().Limb(new(0, .1f, .96f), new(0, -.06f, .90f), .03f, .02f, Iron).Part(.01f).Box(new(.02f, -.05f, .42f), new(.30f, .04f, .92f),
            new Material(Palette.Steel, Gloss: .5f, Lift: .04f), round: .02f);
        for (int i = 0; i < 9; i++) m.Part(.005f).Ball(new(.18f, -.06f, .04f + .10f * i), .035f, new Material(Palette.Steel, Gloss: .6f, Lift: .16f));
        m.Part(.01f).Box(new(0, -.08f, 1.0f), new(.44f, .14f, .24f), new Material(Palette.Blood, Gloss: .2f, Lift: -.02f), round: .04f)
            .Part(.01f).Limb(new(-.24f, -.1f, 1.0f), new(-.20f, -.1f, 1.22f), .03f, .03f, Iron).Limb(new(-.20f, -.1f, 1.22f), new(.2f, -.1f, 1.22f), .03f, .03f, Iron)
            .Mark(new(.06f, -.1f, .3f), Palette.Blood[3], 3, 7);
    }, size: 96, pitch: 8);

    static Sprite ToolBox(bool open) => Prop(m =>
    {
        Material paint = new(Palette.Moss, Lift: -.24f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, .24f), new(.98f, .50f, .48f), paint, round: .02f);
        foreach (float x in (float[])[-.40f, .40f]) m.Part().Box(new(x, 0, .24f), new(.07f, .53f, .50f), Iron, round: 0);
        if (open)
            m.Part().Box(new(0, 0, .47f), new(.84f, .38f, .04f), Dark, round: 0).Part(.01f).Limb(new(-.3f, .04f, .5f), new(.16f, -.04f, .58f), .03f, .03f, Oak)
                .Part(.01f).Limb(new(.1f, .1f, .5f), new(.34f, .04f, .62f), .02f, .02f, Iron).At(Frame.World.Move(0, .27f, .5f).Turn(pitch: -1.3f))
                .Part().Box(new(0, -.27f, 0), new(1.04f, .56f, .07f), paint, round: .01f).At(Frame.World);
        else m.Part().Box(new(0, 0, .52f), new(1.04f, .56f, .08f), paint, round: .01f).Part().Box(new(0, -.27f, .42f), new(.14f, .05f, .16f), Brass, round: .01f)
            .Part(.05f).Blob(new(-.12f, .04f, .57f), new(.38f, .2f, .07f), Snow);
        m.Part(.04f).Blob(new(-.46f, -.22f, 0), new(.2f, .1f, .06f), Snow).Blob(new(.44f, -.24f, 0), new(.22f, .1f, .06f), Snow);
    }, size: 96);

    /// <summary>Draws a heap of earth with a shovel.</summary>
    static Sprite SpoilHeap() => Prop(m =>
    {
        Material clay = new(Palette.Fur, Lift: -.14f,
            Grain: p => Mottled(Surface.Noise(p.X * 40 + 300, p.Z * 40 + p.Y * 30 + 300, 4, 3), (.62f, .12f), (.36f, -.10f)));
        for (int i = 0; i < 12; i++)
            m.Part(.07f).Blob(new(.62f * Cos(i * 2.4f) * Sqrt(i / 12f), .30f * Sin(i * 2.4f) * Sqrt(i / 12f), .16f + .20f * (1 - i / 12f)), new(.34f, .26f, .24f), clay);
        for (int i = 0; i < 6; i++) m.Part(.01f).Ball(new(-.8f + .31f * i, -.34f - .05f * (i % 2), .04f), .06f + .02f * (i % 2), clay);
        m.Part(.04f).Blob(new(-.16f, .10f, .56f), new(.30f, .18f, .06f), Snow).Part().Limb(new(.30f, -.04f, .40f), new(.52f, -.02f, 1.26f), .032f, .03f,
            new Material(Palette.Khaki, Lift: -.06f)).Part(.01f).Limb(new(.42f, -.02f, 1.28f), new(.62f, -.02f, 1.24f), .035f, .035f, Oak);
    }, size: 96);

    /// <summary>Draws a tomb in the shape of a chest.</summary>
    static Sprite ChestTomb() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .07f), new(2.0f, .90f, .14f), Stone, round: .02f).Part().Box(new(0, 0, .40f), new(1.66f, .66f, .54f),
            new Material(Palette.Stone, Lift: .02f, Grain: p => (p.X + 9) % .55f < .05f ? -.16f : Weathered(p)), round: .02f)
            .Part().Box(new(0, 0, .72f), new(1.94f, .86f, .13f), new Material(Palette.Stone, Lift: .10f, Grain: Weathered), round: .03f);
        foreach (float x in (float[])[-.55f, 0, .55f])
            m.Part(.005f).Ball(new(x, -.33f, .44f), .08f, Pale).Mark(new(x - .03f, -.42f, .46f), Palette.Ink, 1, 1).Mark(new(x + .04f, -.42f, .46f), Palette.Ink, 1, 1);
        m.Part(.06f).Blob(new(-.42f, .08f, .79f), new(.46f, .28f, .08f), Snow).Blob(new(.36f, .16f, .79f), new(.42f, .20f, .06f), Snow)
            .Part(.04f).Blob(new(-.9f, -.36f, .02f), new(.3f, .14f, .08f), Snow).Blob(new(.92f, -.32f, .02f), new(.26f, .14f, .07f), Snow);
    }, size: 128);

    static Sprite TallCross() => Prop(m =>
    {
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, 0, .09f + .17f * i), new(1.16f - .26f * i, .74f - .14f * i, .18f), Stone, round: .02f);
        m.Part(.02f).Box(new(0, 0, 1.36f), new(.26f, .20f, 1.8f), Stone, round: .02f).Box(new(0, 0, 1.78f), new(1.02f, .18f, .24f), Stone, round: .02f);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(.36f * Cos(i * PI / 8), 0, 1.78f + .36f * Sin(i * PI / 8)))], .055f, .055f, Pale);
        for (int i = 0; i < 5; i++) m.Part(.005f).Ball(new(.04f * (i % 2 * 2 - 1), -.11f, .74f + .18f * i), .05f, Pale);
        m.Part(.03f).Blob(new(0, 0, 2.28f), new(.15f, .10f, .05f), Snow).Blob(new(-.40f, 0, 1.91f), new(.13f, .09f, .04f), Snow)
            .Blob(new(.40f, 0, 1.91f), new(.13f, .09f, .04f), Snow).Part(.05f).Blob(new(-.36f, -.12f, .20f), new(.24f, .16f, .06f), Snow)
            .Blob(new(.38f, -.1f, .2f), new(.2f, .16f, .06f), Snow);
    }, size: 160);

    /// <summary>Draws a plot of gravel within a kerb, three tiles by two.</summary>
    static Sprite KerbPlot(int whose)
    {
        const int W = 62, H = 42;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y));
            bool isGone = whose == 0 ? x is > 40 and < 47 && y > H - 6 : whose == 2 && x < 5 && y is > 20 and < 30;
            if (edge < 4 && !isGone) return new(y < 4 || x < 4 ? Palette.Snow : Palette.Stone, edge is 0 or 3 ? .22f : y < 4 || x < 4 ? .60f : .46f, edge is 1 or 2 ? 2 : 0);
            float drift = Surface.Noise(x, y, 13, 5 + whose) + .30f * Max(0, 1 - (whose switch { 0 => x + y, 1 => W - x + y, 2 => 2 * (H - y), _ => 2 * y }) / 44f);
            if (whose == 1 && Surface.Noise(x, y, 6, 9) > .70f) return new(Palette.Moss, (x + y) % 3 == 0 ? .40f : .26f, Height: 1.5f); // ivy
            // fresh flowers
            if (whose == 3 && Abs(x - 31) < 15 && Abs(y - 22) < 8 && Surface.Hash(x / 3, y / 3, 2) > .66f)
                return new((x / 3 + y / 3) % 3 == 0 ? Palette.Blood : Palette.Moss, (x + y) % 3 == 0 ? .56f : .34f, Height: 1);
            if (drift > .72f) return new(Palette.Snow, drift > .78f ? .50f : .36f, Height: 1);
            return new(Palette.Night, Surface.Hash(x / 2, y / 2, 4) > .7f ? .46f : Surface.Hash(x, y, 6) > .7f ? .24f : .34f, .4f * Surface.Hash(x / 2, y / 2, 4));
        }).Centred();
    }

    /// <summary>Draws three wreaths and a free hook.</summary>
    static Sprite Wreaths() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .92f, .04f, 0), new(s * .86f, 0, 1.40f), .05f, .045f, Oak);
        m.Part().Limb(new(-1.0f, 0, 1.32f), new(1.0f, 0, 1.32f), .045f, .045f, Oak);
        for (int i = 0; i < 4; i++)
        {
            float x = -.66f + i * .44f;
            m.Part(.005f).Limb(new(x, -.05f, 1.30f), new(x, -.09f, 1.20f), .022f, .018f, Iron);
            if (i == 3) continue;
            for (int k = 0; k < 9; k++)
                m.Part(.01f).Blob(new(x + .17f * Cos(k * PI / 4.5f), -.1f, .98f + .18f * Sin(k * PI / 4.5f)), new(.075f, .06f, .075f),
                    new Material(Palette.Moss, Lift: -.30f + .08f * (k % 2)));
            m.Part(.01f).Limb(new(x - .02f, -.17f, .82f), new(x - .07f, -.18f, .56f), .028f, .03f, Ribbon)
                .Limb(new(x + .03f, -.17f, .82f), new(x + .09f, -.18f, .60f), .028f, .03f, Ribbon).Ball(new(x, -.18f, .83f), .04f, Ribbon);
        }
        m.Part(.03f).Blob(new(-.1f, 0, 1.38f), new(.7f, .07f, .04f), Snow).Part(.01f).Cone(new(.70f, -.24f, 0), new(.70f, -.24f, .20f), .10f, .10f,
            new Material(Palette.Steel, Gloss: .4f)).Mark(new(.70f, -.34f, .20f), Palette.Ink, 4, 1);
    }, size: 128);
}
