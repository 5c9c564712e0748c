namespace Art.World;

/// <summary>Things of the room where the hero plays tennis against a machine, and of the dog that brings him a ball.</summary>
public static partial class TillinghastThings
{
    /// <summary>Draws the net, which runs from the top of the picture to its bottom.</summary>
    static Sprite TennisNet()
    {
        const int W = 42, H = 124;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float slack = 3 * Sin(Math.Clamp((y - 6) / 78f, 0, 1) * PI), band = 8 + slack * .4f;
            if (x is >= 6 and < 10 && (y is >= 2 and < 30 || y is >= 84 and < 112)) return new(Palette.Wood, x == 6 ? .66f : .46f, Height: 1); // posts
            if (y < 4) return default;
            if (Abs(x - band) < 2.2f && y is > 3 and < 88) return new(Palette.Bone, x < band ? .86f : .70f, Height: 1);
            float u = x - band, v = y - u * 1.2f; // the net hangs to the side, since from above it would only be a line
            if (u is < 2 or > 27 || v is < 4 or > 86) return default;
            if (u > 25.4f) return new(Palette.Bone, .46f);
            bool isCord = (int)(v + 400) % 6 == 0 || (int)(u + 40) % 5 == 0;
            return isCord ? new(Palette.Felt, .74f) : default;
        }).PivotAt(9, H - 16);
    }

    /// <summary>Draws the machine that shoots the balls.</summary>
    static Sprite BallMachine() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Cone(new(.16f, side * .44f, .34f), new(.16f, side * .50f, .34f), .33f, .33f, Iron)
                .Part().Cone(new(.16f, side * .50f, .34f), new(.16f, side * .53f, .34f), .10f, .09f, Brass);
        }
        m.Part().Box(new(.06f, 0, .62f), new(1.2f, .74f, .60f), Mahogany, round: .05f).Part().Box(new(.06f, -.38f, .62f), new(1.0f, .04f, .34f), Brass, round: .02f);
        for (int i = 0; i < 3; i++)
            m.Part().Cone(new(-.24f + i * .3f, -.40f, .62f), new(-.24f + i * .3f, -.44f, .62f), .11f, .11f, China).Mark(new(-.22f + i * .3f, -.47f, .65f), Palette.Blood[3], 1, 3);
        m.Part(.03f).Cone(new(-.46f, -.02f, .74f), new(-1.06f, -.06f, .92f), .20f, .17f, Copper).Part().Cone(new(-1.04f, -.06f, .91f), new(-1.12f, -.07f, .935f), .22f, .22f, Brass)
            .Part().Cone(new(-1.10f, -.07f, .93f), new(-1.13f, -.07f, .94f), .15f, .15f, new Material(Palette.Night, Lift: -.2f));
        m.Part().Cone(new(.14f, 0, .94f), new(.14f, 0, 1.36f), .22f, .50f, Brass);
        for (int i = 0; i < 7; i++) m.Part().Ball(new(.14f + .27f * Cos(i * .9f), .27f * Sin(i * .9f), 1.38f), .12f, Linen); // balls
        m.Part().Ball(new(.14f, 0, 1.48f), .12f, Linen);
        m.Part().Tube([new(.66f, .1f, .6f), new(.92f, .1f, .5f), new(.96f, 0, .03f)], .035f, .035f, Copper).Part().Ball(new(.52f, -.1f, 1.0f), .07f, Ray);
    });

    /// <summary>Draws a ball in flight.</summary>
    static Sprite Ball() => Prop(m =>
    {
        m.Part().Ball(new(0, 0, .2f), .17f, new Material(Palette.Bone, Glow: .5f, Lift: .14f, Grain: p => Abs(p.X * p.X * 9 - p.Z + .16f) < .05f ? -.5f : 0));
    }, size: 48);

    /// <summary>Draws a dog with many legs, which brings the balls.</summary>
    static Sprite Retriever(int wag)
    {
        Material hide = new(Palette.Violet, Gloss: .2f, Glow: .45f, Lift: .06f),
            far = new(Palette.Violet, Glow: .3f, Lift: -.14f),
            eye = new(Palette.Eerie, Glow: 1, Lift: .3f);
        return Prop(m =>
        {
            for (int i = 0; i < 7; i++)
                foreach (int side in (int[])[1, -1])
                {
                    float x = -1.15f + i * .34f, step = .12f * Sin(i * 2.2f + side);
                    m.Part().Tube([new(x, side * .2f, .7f), new(x + step, side * .34f, .36f), new(x + step * .4f, side * .34f, .06f)], .09f, .07f, side > 0 ? far : hide)
                        .Part().Blob(new(x + step * .4f + .05f, side * .36f, .06f), new(.13f, .09f, .06f), side > 0 ? far : hide);
                }
            m.Part(.12f).Blob(new(-.75f, 0, .86f), new(.55f, .30f, .32f), hide).Blob(new(.1f, 0, .88f), new(.65f, .28f, .30f), hide)
                .Blob(new(.85f, 0, .96f), new(.42f, .32f, .36f), hide);
            m.Part().Tube([new(-1.2f, 0, .95f), new(-1.5f, 0, 1.25f), new(-1.5f + wag * .24f, -.1f, 1.7f)], .09f, .04f, hide);
            m.Part(.08f).Ball(new(1.32f, -.05f, 1.38f), .34f, hide).Blob(new(1.68f, -.08f, 1.26f), new(.26f, .2f, .16f), hide);
            m.Part().Ball(new(1.92f, -.1f, 1.34f), .07f, new Material(Palette.Night, Gloss: .4f))
                .Part(.02f).Blob(new(1.66f, -.24f, 1.02f), new(.09f, .05f, .2f), new Material(Palette.Blood, Gloss: .4f, Glow: .5f, Lift: .24f));
            foreach (float x in (float[])[1.08f, 1.4f]) m.Part(.03f).Tube([new(x, -.24f, 1.66f), new(x - .14f, -.38f, 1.5f), new(x - .12f, -.4f, 1.16f)], .07f, .11f, far);
            foreach (var (x, z, r) in ((float, float, float)[])[(1.5f, 1.52f, .07f), (1.34f, 1.42f, .05f), (1.64f, 1.46f, .045f), (1.44f, 1.66f, .04f), (1.26f, 1.6f, .035f)])
                m.Part().Ball(new(x, -.36f, z), r, eye);
        }, size: 192, pitch: 20).SeeThrough(215);
    }

    static Sprite TennisBalls() => Surface.Paint(40, 24, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 5; i++)
        {
            float cx = 5 + 30 * Surface.Hash(i, 1, 44),
                cy = 5 + 14 * Surface.Hash(i, 2, 44),
                d = ToPoint(x, y, cx, cy),
                shade = Sqrt((x - cx - 2) * (x - cx - 2) + (y - cy - 2) * (y - cy - 2));
            if (d < 3.4f) return new(Palette.Bone, d > 2.6f ? .46f : x < cx ? .90f : .74f, Height: 2);
            if (shade < 3.2f) return new(Palette.Night, .06f);
        }
        return default;
    });

    /// <summary>Draws a floor of grass.</summary>
    static Sprite Lawn() => Surface.Paint(128, 128, Surface.Flat, (x, y) => Grass((x + 128) % 128, (y + 128) % 128));

    static Texel Grass(int x, int y)
    {
        float blade = Surface.Hash(x, y / 3 + x % 2 * 7, 5), worn = Surface.Stain(x, y, seed: 41);
        return new(Palette.Leaf, (x / 32 % 2 == 0 ? .30f : .23f) + (blade switch { > .90f => .07f, < .10f => -.05f, _ => 0 }) + (worn > .66f ? -.04f : 0), blade > .90f ? 1 : 0);
    }

    static Sprite TurfEdge() => Surface.Paint(18, 224, Surface.Flat, (x, y) => x < 5 + 6 * Surface.Noise(3, y, 7, 3) + 4 * Surface.Hash(y / 2, 3) ? Grass(x, y) : default)
        .PivotAt(0, 112);

    /// <summary>Draws a worn line of chalk.</summary>
    static Sprite CourtLine() => Surface.Paint(128, 5, Surface.Flat, (x, y) => Surface.Hash(x / 2, y, 7) > .24f
        && y is > 0 and < 4 ? new(Palette.Bone, .40f + .08f * Surface.Hash(x / 3, 2, 4)) : default);
}
