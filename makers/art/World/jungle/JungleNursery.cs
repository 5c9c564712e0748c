namespace Art.World;

/// <summary>Things of the nursery and the sickroom.</summary>
public static partial class Jungle
{
    /// <summary>Draws a pram with a young tree creature in it.</summary>
    static Sprite SaplingPram() => Prop(m =>
    {
        Material cane = new(Palette.Straw, Gloss: .1f, Lift: -.02f, Grain: p => Sin(p.X * 44) * Sin(p.Z * 44) > .2f ? -.12f : .04f),
            hood = new(Palette.Blood, Gloss: .1f, Lift: .0f, Grain: p => .08f * Sin(p.X * 30)),
            wheel = new(Palette.Steel, Gloss: .5f, Lift: .0f),
            bark = new(Palette.Bark, Gloss: .1f, Lift: .06f, Grain: p => .10f * Sin(p.X * 40 + 3 * Sin(p.Z * 8))),
            lace = new(Palette.Bone, Gloss: .1f, Lift: .10f),
            leaf = new(Palette.Leaf, Gloss: .1f, Lift: .14f),
            dark = new(Palette.Night, Lift: -1),
            blanket = new(Palette.Teal, Gloss: .1f, Lift: .06f);
        // two wheels
        foreach (var (x, r) in ((float, float)[])[(-.96f, .52f), (.92f, .62f)])
        {
            m.Part(.01f).Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(x + r * Sin(i * PI / 8), -.66f, r + .04f + r * Cos(i * PI / 8)))], .055f, .055f, wheel)
                .Part().Ball(new(x, -.68f, r + .04f), .10f, Brass);
            for (int i = 0; i < 4; i++)
                m.Part().Limb(new(x + r * Sin(i * PI / 4), -.66f, r + .04f + r * Cos(i * PI / 4)),
                    new(x - r * Sin(i * PI / 4), -.66f, r + .04f - r * Cos(i * PI / 4)), .022f, .022f, wheel);
        }
        // basket, lining and blanket
        m.Part(.08f).Blob(new(0, 0, 1.16f), new(1.56f, .70f, .52f), cane).Part().Cone(new(0, 0, 1.36f), new(0, 0, 1.48f), 1.54f, 1.58f, hood, flat: .46f, round: .03f)
            .Part(.05f).Blob(new(.24f, 0, 1.52f), new(1.10f, .56f, .20f), blanket);
        for (int i = 0; i < 6; i++) // the raised hood
        {
            float a = .1f + i * .30f;
            m.Part(.06f).Tube([.. Enumerable.Range(0, 9).Select(k => new Vector3(-.62f - 1.02f * Cos(a), .70f * Cos(k * PI / 8), 1.46f + 1.16f * Sin(a) * Sin(k * PI / 8)))],
                .13f, .13f, hood);
        }
        for (int i = 0; i < 9; i++) m.Part().Ball(new(-.62f + .05f * Sin(i * 2), -.68f * Cos((i + .5f) * PI / 9), 1.46f + 1.20f * Sin((i + .5f) * PI / 9)), .10f, lace);
        m.Part(.02f).Tube([new(1.4f, -.4f, 1.4f), new(1.9f, -.4f, 1.9f), new(2.1f, 0, 2.0f), new(1.9f, .4f, 1.9f)], .05f, .05f, wheel);
        // the young tree, which sits up and stretches out three arms
        m.Part(.12f).Limb(new(.02f, -.04f, 1.4f), new(.14f, -.1f, 2.3f), .32f, .27f, bark).Ball(new(.15f, -.12f, 2.44f), .36f, bark);
        foreach (var (x, y, z, to) in ((float, float, float, Vector3)[])[(-.1f, -.24f, 2.0f, new(-.42f, -.62f, 2.5f)), (.36f, -.2f, 2.0f, new(.96f, -.5f, 2.34f)),
            (.30f, -.1f, 1.86f, new(1.1f, -.3f, 1.80f))])
            m.Part(.05f).Tube([new(x, y, z), Lerp(new(x, y, z), to, .6f) + new Vector3(0, 0, -.14f), to], .11f, .05f, bark).Part().Ball(to, .08f, leaf);
        // its face: a mouth with teeth, and three eyes
        m.Part(.02f).Blob(new(.16f, -.44f, 2.40f), new(.20f, .06f, .11f), dark);
        for (int i = 0; i < 4; i++) m.Mark(new(.04f + .08f * i, -.52f, 2.47f - .10f * (i % 2)), Palette.Bone[5], 2, 2);
        foreach (var (x, z) in ((float, float)[])[(.02f, 2.60f), (.30f, 2.62f), (.16f, 2.70f)])
            m.Part().Ball(new(x, -.42f, z), .065f, new Material(Palette.Gold, Glow: .8f, Lift: .2f)).Mark(new(x, -.52f, z), Palette.Ink);
        for (int i = 0; i < 12; i++) m.Part().Ball(new(.15f + .46f * Cos(i * PI / 11), -.10f, 2.46f + .46f * Sin(i * PI / 11)), .11f, lace); // a bonnet
        // leaves on its head
        m.Part(.05f).Blob(new(.15f, .06f, 2.60f), new(.40f, .30f, .34f), hood);
        for (int i = 0; i < 5; i++) m.Part(.01f).Limb(new(.15f, .0f, 2.9f), new(.15f + .34f * Sin((i - 2) * .6f), -.02f, 2.92f + .34f * Cos((i - 2) * .6f)), .08f, .02f, leaf);
    }, size: 288);

    /// <summary>Draws a giant mosquito in bed, under a net.</summary>
    static Sprite FeverGuest()
    {
        const int W = 138, H = 112;
        var net = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - W / 2f + .5f, v = y, half = v < 16 ? 9 + v * .5f : 17 + 46 * Sqrt(Min(1, (v - 16) / 70));
            if (Abs(u) > half || v > 103 + 2 * Sin(x * .5f)) return default;
            if (Abs(u) > half - 1.6f || v is > 14 and < 17) return new(Palette.Bone, .66f, Height: 1, Glow: .4f);
            // the mosquito, dark before the lamp behind the net
            float a = Abs(u), wing = Oval(a - 26, v - 50 - a * .20f, 24, 8), low = Oval(a - 20, v - 66 - a * .34f, 17, 6);
            bool isBody = Oval(u, v - 46, 6, 8) < 1 || Oval(u, v - 61, 8, 9) < 1 || Oval(u, v - 82, 6, 15) < 1,
                isNeedle = Abs(u) < 1 && v is > 26 and < 40 || Oval(u, v - 39, 4.4f, 4.4f) < 1;
            bool isLeg = Abs(a - 8 - Abs((v - 62) * .62f) - (v > 78 ? (v - 78) * .3f : 0)) < 1 && v is > 40 and < 98 || Abs(v - 40 + (a - 4) * .9f) < 1 && a is > 4 and < 15;
            if (isBody || isNeedle || isLeg) return new(Palette.Night, .10f, Height: 0, Glow: .1f);
            if (v is > 84 and < 97 && a < 46) return new(Palette.Pale, v < 87 ? .50f : .36f, Height: 0, Glow: .3f); // the sheet, drawn up to its chin
            float light = Max(0, 1 - Oval(u - 6, v - 56, 58, 54)), mesh = x % 4 == 0 || y % 4 == 0 ? -.05f : 0;
            if (wing < 1 || low < 1) return new(Palette.Ochre, (wing < 1 ? wing > .84f : low > .84f) || (int)(a + v) % 9 == 0 ? .30f : .44f + .16f * light + mesh, Height: 0, .5f);
            return new(Palette.Gold, .36f + .50f * light + mesh, Height: 0, .35f + .5f * light);
        });
        net.PivotAt(W / 2, H - 6);
        var s = new Sprite(180, 170, 90, 150);
        s.Draw(Prop(m =>
        {
            foreach (int side in (int[])[-1, 1])
                m.Part().Limb(new(side * 1.7f, -.1f, 0), new(side * 1.7f, -.1f, .62f), .08f, .08f, White).Part().Ball(new(side * 1.7f, -.1f, .68f), .12f, White);
            m.Part().Box(new(0, 0, .34f), new(3.5f, .9f, .14f), White, round: .03f).Part().Limb(new(0, 0, 3.7f), new(0, 0, 5.2f), .03f, .03f, Rope);
        }, size: 340), 90, 150);
        s.Draw(net, 90, 150);
        return Workshop.FadeUp(s.Trim(), rows: 24);
    }
}
