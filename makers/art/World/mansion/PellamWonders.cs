namespace Art.World;

/// <summary>Draws large things that stand in single rooms of the mansion.</summary>
static class PellamWonders
{
    static readonly Material Oak = new(Palette.Wood, Gloss: .15f, Lift: .0f, Grain: Workshop.Planks), Brass = new(Palette.Gold, Gloss: .45f, Lift: -.04f);

    public static (string, Sprite)[] All() => [("globe_bar", GlobeBar()), ("blackbird_pie", BlackbirdPie()), ("group_portrait", GroupPortrait())];

    /// <summary>Draws a globe that opens as a bar.</summary>
    static Sprite GlobeBar() => Prop(m =>
    {
        Material sea = new(Palette.Teal, Gloss: .4f, Lift: -.02f, Grain: Land), inside = new(Palette.Gold, Glow: .8f, Lift: .0f), dark = new(Palette.Wood, Lift: -.20f);
        static float Land(Vector3 p)
        {
            float high = Surface.Noise(p.X * 5 + 90, p.Z * 5 + p.Y * 3 + 90, 3, 5);
            if (high > .58f) return high > .62f ? .20f : -.16f; // land, and its coast
            return Abs((p.Z + 9) * 2.4f % 1) < .05f ? -.08f : 0;
        }
        for (int i = 0; i < 4; i++)
            m.Part(.02f).Limb(new(.9f * Cos(i * PI / 2 + .78f), .6f * Sin(i * PI / 2 + .78f), .05f),
                new(.7f * Cos(i * PI / 2 + .78f), .5f * Sin(i * PI / 2 + .78f), 1.1f), .09f, .08f, Oak);
        m.Part().Box(new(0, 0, .30f), new(1.2f, .8f, .08f), Oak, round: .02f);
        m.Part(.10f).Cone(new(0, 0, .36f), new(0, 0, .76f), .60f, 1.08f, sea, flat: .8f, round: .08f).Cone(new(0, 0, .74f), new(0, 0, 1.26f), 1.08f, 1.30f, sea, flat: .8f, .06f);
        m.Part().Cone(new(0, 0, 1.20f), new(0, 0, 1.36f), 1.52f, 1.52f, Oak, flat: .8f, round: .02f).Part().Cone(new(0, 0, 1.35f), new(0, 0, 1.39f), 1.30f, 1.30f, dark, flat: .78f)
            .Part().Cone(new(0, -.02f, 1.38f), new(0, -.02f, 1.41f), 1.16f, 1.16f, inside, flat: .76f);
        // bottles
        foreach (var (x, y, high, of) in ((float, float, float, Ramp)[])[(-.62f, .2f, .62f, Palette.Moss), (-.26f, .34f, .76f, Palette.Blood), (.12f, .36f, .56f, Palette.Ochre),
            (.46f, .26f, .70f, Palette.Violet), (-.44f, -.26f, .50f, Palette.Frost), (.0f, -.1f, .62f, Palette.Jade)])
        {
            Material glass = new(of, Gloss: .7f, Glow: .25f, Lift: .08f);
            m.Part(.03f).Limb(new(x, y, 1.44f), new(x, y, 1.40f + high * .6f), .105f, .10f, glass).Limb(new(x, y, 1.40f + high * .6f), new(x, y, 1.44f + high), .045f, .04f, glass)
                .Part().Box(new(x, y - .10f, 1.56f), new(.15f, .04f, .12f), new Material(Palette.Bone, Lift: .04f), round: .01f);
        }
        // glasses
        foreach (float x in (float[])[.34f, .60f]) m.Part(.02f).Cone(new(x, -.36f, 1.42f), new(x, -.36f, 1.60f), .05f, .09f, new Material(Palette.Frost, Gloss: .9f, .3f, .2f));
        // the open half of the globe
        m.At(Frame.World.Move(0, .72f, 1.44f).Turn(pitch: -.30f)).Part(.03f).Blob(new(0, .56f, .92f), new(1.26f, .56f, .98f), sea)
            .Part().Cone(new(0, .10f, .92f), new(0, -.04f, .92f), 1.22f, 1.22f, Oak, flat: .78f, round: .02f)
            .Part().Cone(new(0, -.03f, .92f), new(0, -.08f, .92f), 1.08f, 1.08f, new Material(Palette.Midnight, Glow: .3f, Lift: .10f), flat: .78f, round: .02f);
        for (int i = 0; i < 15; i++) m.Mark(new(-.8f + 1.6f * Surface.Hash(i, 1), -.14f, .40f + 1.1f * Surface.Hash(i, 2)), Palette.Gold[4], 1 + i % 2, 1 + i % 2, glow: 1);
        m.At(Frame.World);
        m.Part().Limb(new(-1.54f, -.1f, 1.3f), new(-1.54f, -.1f, 2.0f), .04f, .04f, Brass).Part().Ball(new(-1.54f, -.1f, 2.06f), .09f, Brass);
    }, size: 256);

    static Sprite BlackbirdPie() => Prop(m =>
    {
        Material dish = new(Palette.Snow, Gloss: .5f, Lift: -.02f),
            crust = new(Palette.Ochre, Gloss: .1f, Lift: .04f, Grain: p => Surface.Noise(p.X * 14 + 200, p.Y * 14 + 200, 6, 5) > .62f ? -.10f : 0),
            brown = new(Palette.Ochre, Gloss: .1f, Lift: -.08f), bird = new(Palette.Night, Gloss: .3f, Lift: .0f), beak = new(Palette.Gold, Gloss: .3f, Glow: .2f, Lift: .10f),
            hole = new(Palette.Blood, Lift: -.26f);
        Workshop.Legs(m, 1.2f, .6f, .7f, Oak, thick: .08f);
        m.Part().Box(new(0, 0, .74f), new(3.2f, 1.7f, .14f), Oak, round: .03f).Part(.02f).Cone(new(0, 0, .82f), new(0, 0, 1.16f), 1.16f, 1.44f, dish, flat: .62f, round: .04f);
        m.Part(.08f).Blob(new(0, 0, 1.16f), new(1.36f, .84f, .44f), crust);
        for (int i = 0; i < 26; i++) m.Part(.02f).Ball(new(1.42f * Cos(i * Tau / 26), .88f * Sin(i * Tau / 26), 1.20f), .14f, i % 2 == 0 ? crust : brown);
        foreach (var (x, y, look, up) in ((float, float, int, float)[])[(-.86f, .04f, -1, .30f), (-.40f, .36f, 1, .42f), (.14f, .40f, -1, .36f), (.72f, .22f, 1, .44f),
            (-.34f, -.30f, -1, .34f), (.30f, -.34f, 1, .46f), (.98f, -.16f, 1, .22f)])
        {
            float z = 1.16f + .44f * Sqrt(Max(.05f, 1 - x * x / 1.85f - y * y / .7f));
            m.Part(.01f).Blob(new(x, y, z), new(.23f, .17f, .05f), hole)
                .Part(.06f).Limb(new(x, y, z - .04f), new(x + .02f * look, y - .02f, z + up), .125f, .10f, bird).Ball(new(x + .05f * look, y - .04f, z + up + .10f), .145f, bird)
                .Part().Limb(new(x + .16f * look, y - .08f, z + up + .10f), new(x + .34f * look, y - .12f, z + up + .07f), .05f, .012f, beak)
                .Mark(new(x + .08f * look, y - .20f, z + up + .14f), Palette.Gold[5], 1, 1, glow: 1);
        }
        // a pastry star
        for (int i = 0; i < 5; i++) m.Part(.01f).Limb(new(-.10f, -.66f, 1.36f), new(-.10f + .26f * Sin(i * PI * .4f), -.70f, 1.36f + .17f * Cos(i * PI * .4f)), .06f, .02f, brown);
        m.Part().Limb(new(1.2f, -.62f, .84f), new(1.52f, -.50f, .84f), .05f, .05f, Oak)
            .Part().SkinWorld(new(1.2f, -.66f, .85f), new(.66f, -.80f, .85f), new(1.18f, -.56f, .85f), new Material(Palette.Steel, Gloss: .7f, Lift: .1f), thick: .02f);
    }, size: 224);

    /// <summary>Draws a group portrait with a gap in the front row.</summary>
    static Sprite GroupPortrait()
    {
        const int W = 132, H = 98;
        var c = new Canvas(W, H + 10);
        c.Rect(0, 0, W, H, Palette.Gold, shade: .56f, height: 1)
            .Glaze((x, y, it) => Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y)) switch // pixels from the edge
            {
                0 => new(Palette.Gold, .26f),
                2 or 7 => new(Palette.Gold, .74f, Height: 2),
                4 or 5 when (x + y) % 7 < 3 => new(Palette.Gold, .38f, Height: 1),
                _ => it,
            });
        var frame = new Canvas(W, H + 10).Paint((x, y) => c[x, y]);
        c.Paint((x, y) => x is >= 9 and < W - 9 && y is >= 9 and < H - 9
            ? new(Palette.Moss, .22f + .18f * Max(0, 1 - Oval(x - W / 2f, y - 30, 62, 40)) + .04f * Surface.Noise(x, y, 8, 3), Height: .2f) : default);
        Ramp[] coats = [Palette.Night, Palette.Violet, Palette.Blood, Palette.Midnight, Palette.Teal, Palette.Night, Palette.Leather, Palette.Violet],
            hairs = [Palette.Leather, Palette.Night, Palette.Felt, Palette.Straw];
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 6; i++) // twelve people, and a gap
            {
                int x = row == 0 ? 21 + i * 18 : i < 3 ? 20 + i * 15 : 82 + (i - 3) * 15, y = row == 0 ? 30 + i % 3 * 2 : 54 + i % 2 * 3;
                Sit(c, x, y, coats[(i * 3 + row * 5) % 8].Under(Palette.Felt, part: .3f), hairs[(i * 3 + row) % 4], isLady: (i + row) % 2 == 1, hasBeard: i % 4 == 2);
            }
        c.Glaze((x, y, it) => it with { Shade = it.Shade * (1.04f - .42f * Min(1, Oval(x - W / 2f + 8, y - 40, 74, 62))) }); // old varnish
        c.Paint((x, y) => x is < 9 or >= W - 9 || y < 9 ? frame[x, y] : default);
        c.Paint((x, y) => y >= H - 9 ? y >= H ? new(Palette.Night, .02f) : new(Palette.Gold, y == H - 1 ? .26f : y is H - 3 or H - 8 ? .74f : .56f, Height: 1) : default)
            .Erase((_, y) => y >= H);
        // a man is cut out with scissors
        c.Paint((x, y) =>
        {
            float u = Abs(x - 66.5f), v = y - 46;
            bool isHole = v is >= 0 and < 6 && u < 6 || v is >= 6 and < 9 && u < 11 || v is >= 9 and < 20 && u < 5.5f || v is >= 20 and < 44 && u < 8 + (v - 20) * .16f;
            bool isRim = v is >= -1 and < 7 && u < 7 || v is >= 5 and < 10 && u < 12 || v is >= 9 and < 20 && u < 6.5f || v is >= 19 and < 44 && u < 9 + (v - 19) * .16f;
            return isHole ? new(Palette.Night, .02f) : isRim ? new(Palette.Bone, .88f, Height: 1) : default;
        });
        c.Rect(W / 2 - 20, H - 7, 40, 6, Palette.Gold, shade: .84f, height: 2).Paint((x, y) => y == H - 4 && Abs(x - W / 2) < 16 && x % 4 != 0 ? new(Palette.Night, .2f) : default);
        foreach (int x in (int[])[14, W - 20]) c.Rect(x, H, 6, 9, Palette.Wood, shade: .50f, height: 1);
        return c.CutOutOfBoard(W / 2, H + 7, thick: 4);
    }

    /// <summary>Paints one of the people, lit from the left.</summary>
    static void Sit(Canvas c, int x, int y, Ramp coat, Ramp hair, bool isLady, bool hasBeard)
    {
        c.Shape(coat, shade: .40f, height: 1, (x - 8, y + 44), (x - 8, y + 16), (x - 6, y + 12), (x - 2, y + 9), (x + 3, y + 9), (x + 7, y + 12), (x + 9, y + 16), (x + 9, y + 44))
            .Shape(coat, shade: .24f, height: 1, (x + 4, y + 44), (x + 4, y + 11), (x + 7, y + 12), (x + 9, y + 16), (x + 9, y + 44))
            .Shape(coat, shade: .54f, height: 1, (x - 8, y + 22), (x - 8, y + 16), (x - 6, y + 12), (x - 3, y + 10), (x - 5, y + 15), (x - 6, y + 22));
        if (isLady)
            c.Disc(x + .5f, y, 6.4f, 7, hair, .34f, 1).Shape(Palette.Skin, .54f, 1, (x - 3, y + 9), (x + 4, y + 9), (x + 1, y + 14)).Rect(x - 1, y + 10, 4, 1, Palette.Bone, .8f);
        else c.Shape(Palette.Bone, shade: .66f, height: 1, (x - 2, y + 8), (x + 4, y + 8), (x + 1, y + 18)).Rect(x, y + 10, 2, 6, Palette.Night, shade: .2f);
        c.Paint((u, v) => Oval(u - x - .5f, v - y - 2, 4.6f, 6) > 1 ? default
            : v < y - 1 - (u < x ? 0 : 1) ? new(hair, u < x + 2 ? .46f : .28f, Height: 1)
            : hasBeard && !isLady && v > y + 4 ? new(hair, u < x + 2 ? .42f : .26f, Height: 1)
            : new(Palette.Skin, u > x + 2 ? .46f : v > y + 5 ? .54f : .66f, Height: 1));
        foreach (int eye in (int[])[x - 1, x + 2]) c.Rect(eye, y + 1, 1, 1, Palette.Night, shade: .1f);
        c.Rect(x + 1, y + 3, 1, 1, Palette.Skin, shade: .40f).Rect(x, y + 5, 2, 1, Palette.Blood, isLady ? .56f : .36f);
    }
}
