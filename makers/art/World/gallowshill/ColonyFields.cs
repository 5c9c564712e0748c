namespace Art.World;

/// <summary>Things on the fields of the hill.</summary>
public static partial class Colony
{
    /// <summary>The colour of the fields: straw in the shade, so that people stand out.</summary>
    static readonly Ramp Field = Palette.Straw.Under(Palette.Felt, part: .42f);

    /// <summary>The earth of the ways: browner than the fields, and darker.</summary>
    static readonly Ramp Soil = Palette.Fur.Under(Palette.Straw, part: .30f);

    /// <summary>Draws stubble: clumps in rows, straws that were left lying, and worn places between them.</summary>
    static Sprite Stubble() => Surface.Ground(size: 256, (x, y) =>
    {
        float swell = Surface.Drift(x, y, 64, 3, 256);
        float worn = .60f * Surface.Drift(x, y, 64, 5, 256) + .26f * Surface.Drift(x, y, 16, 6, 256) + .14f * Surface.Drift(x, y, 8, 7, 256);
        int bent = (y + (int)(3 * Sin(x * PI / 64) + 4 * Sin(x * PI / 128 + 1)) + 256) % 256, row = bent / 8, up = 7 - bent % 8;
        int clump = x / 4, stalk = (int)(Surface.Hash(clump, row, 11) * 4), tall = 1 + (int)(Surface.Hash(clump, row, 12) * 3.4f);
        bool grows = Surface.Hash(clump, row, 13) < 1.9f * (worn - .34f);
        if (grows && up >= 2 && up < 2 + tall && (x % 4 == stalk || x % 4 == (stalk + 2) % 4 && up < 1 + tall)) return new(Field, up == 1 + tall ? .62f : .54f, swell * 6);
        if (grows && up == 1 && x % 4 >= stalk) return new(Field, .36f, swell * 6); // its shadow
        int u = x / 16, v = y / 16;
        float along = x % 16 - 8 + 6 * (Surface.Hash(u, v, 21) - .5f), across = y % 16 - 8 - along * (Surface.Hash(u, v, 22) - .5f) * 1.4f;
        if (Surface.Hash(u, v, 23) > .62f && Abs(along) < 5 && Abs(across) < .6f) return new(Field, .58f, swell * 6);
        return new(Field, worn > .60f ? .50f : .46f, swell * 6);
    });

    /// <summary>Draws a long line of straw.</summary>
    static Sprite Swath(int w, int h, int seed) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        float dx = (x - w / 2f) / (w / 2f), dy = y - h / 2f - 2 * Sin(x * .05f + seed), half = (1 - dx * dx) * (h * .30f) * (.5f + 1f * Surface.Noise(x + 9, 4, 5, seed));
        if (Abs(dy) > half) return default;
        float strand = Surface.Noise(x * .35f + y * .9f, y * 2 - x * .2f + 40, 2, seed);
        return dy > half - 1.3f ? new(Field, .32f) : new(Field, strand switch { > .64f => .62f, < .34f => .44f, _ => .54f });
    });

    static Sprite Leaves(int seed)
    {
        var brush = new Brush(44, 24, 22, 12);
        for (int i = 0; i < 11; i++)
        {
            float x = -19 + 38 * Surface.Hash(i, 1, seed), y = -9 + 18 * Surface.Hash(i, 2, seed);
            var ramp = i % 3 == 0 ? Palette.Blood : Palette.Gold;
            brush.Dot(x, y, ramp, tone: 3, glow: 0).Dot(x + 1, y, ramp, tone: 4, glow: 0).Dot(x + 1, y + 1, ramp, tone: 3, glow: 0).Dot(x, y - 1, Palette.Wood, tone: 1, glow: 0);
        }
        return brush.Done;
    }

    static Sprite Ruts() => Surface.Paint(110, 22, Surface.Flat, (x, y) =>
    {
        float bend = 2 * Sin(x * .05f), fade = Min(x, 109 - x) / 18f;
        foreach (int rut in (int[])[5, 16])
            if (Abs(y - rut - bend) < 1.5f && Surface.Noise(x, rut, 6, 4) < fade) return new(Palette.Wood, y - rut - bend < 0 ? .32f : .42f);
        return default;
    });

    /// <summary>Draws sheaves that lean on each other.</summary>
    static Sprite Stook(int seed) => Prop(m =>
    {
        for (int i = 0; i < 7; i++)
        {
            float a = i * 2.1f + seed, x = .34f * Cos(a), y = .22f * Sin(a);
            m.Part(.03f).Cone(new(x, y, 0), new(x * .42f, y * .42f, .66f), .17f, .095f, Straw)
                .Cone(new(x * .42f, y * .42f, .66f), new(x * .66f, y * .6f, 1.06f), .09f, .17f, Straw);
            for (int k = 0; k < 5; k++)
                m.Part().Limb(new(x * .6f, y * .6f, .94f), new(x * .75f + (k - 2) * .07f, y * .7f, 1.10f + .07f * Surface.Hash(i, k, seed)), .026f, .02f, Ear);
            m.Part(.01f).Cone(new(x * .43f, y * .43f, .62f), new(x * .41f, y * .41f, .69f), .108f, .108f, Homespun);
        }
    }, size: 96);

    static void Hay(Model m, float wide, float deep, float foot, float top, int seed)
    {
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        for (int i = 0; i < 46; i++) // forkfuls, the far and low ones first
        {
            float part = i / 45f, a = i * 2.4f, r = Sqrt(1 - part * .82f), high = top - foot;
            Vector3 at = new(wide * .46f * r * Cos(a), deep * .34f * r * Sin(a), foot + high * (.16f + .66f * part));
            Material hay = new(Palette.Straw, Lift: -.16f + .08f * Any(i, 1), Grain: p =>
                Mottled(Surface.Noise(p.X * 20 + p.Z * 34 + 400 + i * 7, p.Z * 80 - p.X * 40 + 400, 4, seed), (.62f, .14f), (.36f, -.13f)));
            m.Part(.05f).Blob(at, new Vector3(wide * .17f, deep * .24f, high * .15f) * (1 + .5f * Any(i, 2)), hay);
            if (i % 2 == 0)
                m.Part().Limb(at + new Vector3(.1f * Any(i, 3), -deep * .2f, .02f), at + new Vector3(.34f * Any(i, 4), -deep * .30f, high * .2f * Any(i, 5)), .014f, .01f, Ear);
        }
    }

    static Sprite HayCart() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .60f), new(2.2f, .86f, .10f), Board, round: .01f);
        Hay(m, 2.0f, .9f, .62f, 1.86f, 3);
        foreach (float z in (float[])[.72f, .92f]) m.Part().Box(new(0, -.46f, z), new(2.2f, .05f, .09f), Board, round: .01f);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-1.02f + i * .41f, -.47f, .56f), new(-1.06f + i * .425f, -.54f, 1.10f), .032f, .026f, Rail);
        foreach (float x in (float[])[-.62f, .66f])
        {
            for (int i = 0; i < 16; i++) m.Part(.01f).Limb(On(x, i), On(x, i + 1), .05f, .05f, Rail);
            for (int i = 0; i < 8; i++) m.Part().Limb(new(x, -.58f, .40f), On(x, i * 2), .024f, .024f, Rail);
            m.Part().Ball(new(x, -.62f, .40f), .08f, Iron);
        }
        m.Part().Limb(new(1.1f, -.22f, .56f), new(1.74f, -.26f, .10f), .04f, .034f, Rail).Part().Limb(new(1.1f, .22f, .56f), new(1.74f, .18f, .10f), .04f, .034f, Rail);
        m.Part().Limb(new(-.5f, -.3f, 1.5f), new(-.86f, -.42f, 2.34f), .026f, .024f, Cut); // a fork

        static Vector3 On(float x, int i) => new(x + .38f * Cos(i * PI / 8), -.58f, .40f + .38f * Sin(i * PI / 8));
    }, size: 192);

    static Sprite HayStack() => Prop(m =>
    {
        Hay(m, 1.5f, 1.1f, 0, 1.5f, 6);
        Hay(m, .9f, .7f, .9f, 2.0f, 8);
        m.Part().Limb(new(.02f, 0, 1.7f), new(.05f, 0, 2.3f), .04f, .03f, Rail);
    }, size: 192);

    static Sprite StrawHeap() => Surface.Paint(70, 36, Surface.Flat, (x, y) =>
    {
        float dx = (x - 35) / 31f, dy = (y - 18) / 14f, d = dx * dx + dy * dy + .5f * (Surface.Noise(x, y, 5, 3) - .5f);
        int slant = (x * (y / 4 % 2 == 0 ? 2 : 3) + y * 3 + (int)(9 * Surface.Hash(x / 7, y / 3, 5))) % 9;
        return d > 1 ? default : d > .84f && dy > 0 ? new(Palette.Straw, .32f) : new(Palette.Straw, slant switch { < 2 => .66f, < 5 => .46f, _ => .56f }, 3 * (1 - d));
    }).Centred();

    /// <summary>Draws rye, high enough to hide in.</summary>
    static Sprite TallRye() => Prop(m =>
    {
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 22; i++)
            {
                float Any(int of) => Surface.Hash(i, row, of);
                float x = -1.52f + i * .142f + .07f * (row % 2) + .07f * Any(1), y = .46f - row * .23f, ends = Min(1, Min(i + 1, 22 - i) * .28f),
                    high = (.92f + .34f * Any(2)) * (.62f + .38f * ends), lean = .10f + .16f * Any(3);
                Material stalk = new(Palette.Straw, Lift: -.22f + .04f * row + .08f * Any(4)), ear = new(Palette.Straw, Lift: -.04f + .04f * row + .12f * Any(5));
                m.Part(.01f).Limb(new(x, y, 0), new(x + lean * .4f, y, high), .042f, .026f, stalk).Limb(new(x + .05f, y, 0), new(x + .02f, y, high * .8f), .034f, .02f, stalk);
                m.Part(.01f).Limb(new(x + lean * .4f, y - .01f, high - .04f), new(x + lean, y - .02f, high + .16f), .055f, .045f, ear)
                    .Limb(new(x + lean, y - .02f, high + .16f), new(x + lean + .13f, y - .03f, high + .15f), .045f, .012f, ear);
            }
    });

    /// <summary>Draws a scarecrow in an apron.</summary>
    static Sprite Scarecrow() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(0, 0, 1.5f), .045f, .04f, Rail).Part().Limb(new(-.72f, 0, 1.22f), new(.72f, 0, 1.16f), .036f, .036f, Rail);
        m.Part(.04f).Cone(new(0, 0, .40f), new(0, 0, 1.22f), .34f, .16f, new Material(Palette.Violet, Lift: -.14f, Grain: p => .08f * Sin(p.X * 34)))
            .Limb(new(-.14f, 0, 1.2f), new(-.54f, 0, 1.16f), .11f, .10f, new Material(Palette.Violet, Lift: -.14f))
            .Limb(new(.14f, 0, 1.2f), new(.54f, 0, 1.12f), .11f, .10f, new Material(Palette.Violet, Lift: -.14f));
        m.Part(.03f).Limb(new(0, -.20f, 1.08f), new(0, -.30f, .50f), .12f, .17f, Linen);
        foreach (int s in (int[])[-1, 1])
            for (int k = 0; k < 5; k++) m.Part().Limb(new(s * .58f, 0, 1.14f), new(s * (.74f + .03f * k), -.02f, 1.24f - .08f * k), .018f, .012f, Ear);
        m.Part(.02f).Blob(new(0, -.02f, 1.54f), new(.17f, .16f, .18f), new Material(Palette.Khaki, Lift: .04f)).Mark(new(-.06f, -.2f, 1.56f), Palette.Ink, 2, 2)
            .Mark(new(.06f, -.2f, 1.56f), Palette.Ink, 2, 2).Mark(new(0, -.2f, 1.46f), Palette.Ink, 5, 1);
        m.Part(.02f).Cone(new(0, 0, 1.64f), new(0, 0, 1.68f), .33f, .30f, Iron).Cone(new(0, 0, 1.68f), new(.05f, 0, 2.02f), .17f, .06f, Iron)
            .Part().Cone(new(0, 0, 1.69f), new(0, 0, 1.74f), .18f, .17f, Homespun);
        // a crow
        m.Part(.02f).Limb(new(.58f, -.03f, 1.32f), new(.68f, -.05f, 1.34f), .06f, .04f, Iron).Limb(new(.58f, -.03f, 1.32f), new(.44f, -.02f, 1.27f), .05f, .015f, Iron)
            .Ball(new(.70f, -.06f, 1.42f), .05f, Iron);
    });

    /// <summary>Draws a pear tree with two initials in its bark.</summary>
    static Sprite PearTree(int seed) => Prop(m =>
    {
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        m.Part(.06f).Limb(new(0, 0, 0), new(.07f, 0, .72f), .16f, .12f, Bark).Limb(new(.07f, 0, .72f), new(-.02f, 0, 1.3f), .12f, .07f, Bark);
        for (int i = 0; i < 4; i++) m.Part(.05f).Limb(new(0, -.02f, .1f), new(.24f * Cos(i * 1.1f - .3f), -.12f, 0), .08f, .03f, Bark);
        for (int i = 0; i < 6; i++) m.Part(.02f).Limb(new(.05f, 0, .8f + .08f * i), new((i % 2 * 2 - 1) * (.5f - .03f * i), -.06f, 1.22f + .12f * i), .06f, .03f, Bark);
        for (int i = 0; i < 15; i++) // boughs, the far ones first; it turns from one side
        {
            float a = i * 2.4f, z = 1.16f + 1.14f * (i * 7 % 15) / 14f, up = (z - 1.62f) / .92f, wide = .58f * Sqrt(Max(.08f, 1 - up * up));
            Vector3 at = new(wide * Cos(a), .30f - .62f * i / 14f, z);
            var ramp = at.X > .22f ? Palette.Leather : at.X < -.34f && z < 1.7f ? Palette.Moss : Palette.Gold;
            Material leaves = new(ramp, Lift: (ramp == Palette.Moss ? -.08f : -.18f) + .05f * Any(i, 3),
                Grain: p => Mottled(Surface.Noise(p.X * 60 + 300 + i * 9, p.Z * 70 + p.Y * 30 + 300, 3, seed), (.60f, .16f), (.38f, -.13f)));
            m.Part(.03f);
            for (int k = 0; k < 7; k++)
                m.Blob(at + new Vector3(.46f * Any(i * 7 + k, 4), .10f * Any(i * 7 + k, 5), .30f * Any(i * 7 + k, 6)),
                    new Vector3(.17f, .13f, .11f) * (1 + .5f * Any(i * 7 + k, 7)), leaves);
            if (i % 3 == 1)
                m.Part(.01f).Ball(at + new Vector3(.05f, -.17f, -.17f), .05f, new Material(Palette.Moss, Gloss: .3f, Lift: .14f))
                    .Ball(at + new Vector3(.05f, -.17f, -.10f), .03f, new Material(Palette.Moss, Gloss: .3f, Lift: .14f));
        }
    }, size: 192);

    /// <summary>Draws a net of hay that hangs.</summary>
    static Sprite HayNet(bool isLoaded) => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .78f, .06f, 0), new(s * .06f, .02f, 2.34f), .055f, .045f, Rail);
        m.Part().Limb(new(.1f, .5f, 0), new(0, .04f, 2.30f), .05f, .04f, Rail).Part(.01f).Ball(new(0, 0, 2.32f), .09f, Cut)
            .Part().Limb(new(0, -.04f, 2.3f), new(0, -.06f, 1.9f), .024f, .024f, Cut);
        if (isLoaded)
        {
            m.Part(.08f).Blob(new(0, -.06f, 1.42f), new(.46f, .36f, .42f), Net).Blob(new(0, -.06f, 1.76f), new(.22f, .2f, .22f), Net);
            for (int i = 0; i < 8; i++) m.Part().Limb(new(-.32f + i * .09f, -.34f, 1.22f), new(-.36f + i * .10f, -.40f, 1.02f + .05f * (i % 3)), .014f, .01f, Ear);
        }
        m.Part().Limb(new(.03f, .02f, 2.32f), new(.92f, -.2f, .34f), .018f, .018f, Cut).Part().Limb(new(.92f, -.2f, 0), new(.92f, -.2f, .36f), .05f, .045f, Rail)
            .Part(.01f).Ball(new(.92f, -.24f, .30f), .07f, Cut);
    }, size: 192);

    /// <summary>Draws the net on the floor, with the hay around it.</summary>
    static Sprite FallenNet() => Prop(m =>
    {
        m.Part(.10f).Blob(new(0, 0, .10f), new(.95f, .62f, .22f), Net).Blob(new(-.3f, .1f, .22f), new(.40f, .3f, .2f), Net).Blob(new(.36f, -.08f, .18f), new(.36f, .3f, .18f), Net);
        for (int i = 0; i < 12; i++) m.Part().Limb(new(-.8f + i * .14f, -.5f, .05f), new(-.86f + i * .15f, -.62f, .02f + .04f * (i % 3)), .016f, .01f, Ear);
    });

    static readonly Material Net = new(Palette.Straw, Lift: -.08f, Grain: p => (p.X + p.Z + 18) % .17f < .035f || (p.X - p.Z + 18) % .17f < .035f ? -.26f
        : Surface.Noise(p.X * 60 + 300, p.Z * 60 + 300, 5, 3) > .6f ? .10f : 0);

    static Sprite Pumpkins() => Prop(m =>
    {
        foreach (var (x, y, z, r) in ((float, float, float, float)[])[(-.34f, .16f, .20f, .27f), (.30f, .18f, .18f, .24f), (0, .08f, .44f, .20f), (-.06f, -.16f, .17f, .23f),
            (.52f, -.14f, .12f, .16f)])
        {
            for (int k = 0; k < 7; k++)
                m.Part(.01f).Blob(new(x + r * .5f * Cos(k * .9f), y + r * .4f * Sin(k * .9f), z), new(r * .56f, r * .56f, r * .80f),
                    new Material(Palette.Flame, Lift: -.22f + .05f * (k % 2)));
            m.Part().Limb(new(x, y, z + r * .7f), new(x + .05f, y, z + r * 1.06f), .03f, .02f, Mossy);
        }
        m.Part(.03f).Limb(new(-.5f, -.2f, .03f), new(-.86f, -.1f, .04f), .03f, .02f, Mossy).Blob(new(-.78f, -.16f, .06f), new(.13f, .1f, .03f), Mossy);
    }, size: 96);

    static Sprite CiderKegs() => Prop(m =>
    {
        foreach (float x in (float[])[-.62f, 0, .62f]) m.Part().Box(new(x, 0, .12f), new(.12f, .74f, .24f), Board, round: .01f);
        foreach (var (x, z) in ((float, float)[])[(-.36f, .46f), (.36f, .46f), (0, .94f)])
        {
            m.Part(.02f).Cone(new(x, -.38f, z), new(x, 0, z), .25f, .30f, new Material(Palette.Leather, Lift: -.04f,
                Grain: p => (Atan2(p.Z - z, p.X - x) + 9) % .40f < .05f ? -.2f : 0)).Cone(new(x, 0, z), new(x, .38f, z), .30f, .25f, Board);
            m.Part().Cone(new(x, -.34f, z), new(x, -.30f, z), .275f, .28f, Iron).Part(.01f).Limb(new(x, -.40f, z - .12f), new(x, -.54f, z - .13f), .03f, .025f, Cut);
        }
        m.Part(.01f).Cone(new(.36f, -.54f, 0), new(.36f, -.54f, .16f), .13f, .15f, Iron);
    }, size: 128);

    static Sprite Scythes() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .66f, 0, 0), new(s * .60f, 0, 1.02f), .05f, .045f, Rail);
        m.Part().Limb(new(-.72f, 0, .96f), new(.72f, 0, .96f), .045f, .045f, Rail);
        for (int i = 0; i < 3; i++)
        {
            float x = -.40f + i * .38f;
            m.Part().Limb(new(x + .05f, -.24f, 0), new(x, -.03f, 1.40f), .028f, .026f, Cut).Part(.01f).Limb(new(x, -.12f, .78f), new(x + .12f, -.18f, .80f), .022f, .02f, Cut);
            m.Part(.01f).Tube([new(x, -.04f, 1.42f), new(x - .18f, -.06f, 1.54f), new(x - .40f, -.08f, 1.52f), new(x - .58f, -.1f, 1.40f)], .05f, .012f,
                new Material(Palette.Steel, Gloss: .5f, Lift: .10f));
        }
    }, size: 128);

    /// <summary>Draws a table for the harvest supper.</summary>
    static Sprite HarvestTable() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * 1.0f, -.30f, 0), new(s * .86f, .24f, .62f), .05f, .05f, Rail).Part().Limb(new(s * 1.0f, .30f, 0), new(s * .86f, -.24f, .62f), .05f, .05f, Rail);
        m.Part().Box(new(0, 0, .68f), new(2.5f, .78f, .09f), Pine, round: .01f).Part(.01f).Box(new(0, -.02f, .735f), new(1.5f, .84f, .02f), Linen, round: 0);
        m.Part(.02f).Blob(new(-.74f, .02f, .82f), new(.24f, .16f, .12f), new Material(Palette.Leather, Lift: .06f))
            .Part(.01f).Cone(new(.04f, .06f, .74f), new(.04f, .06f, .98f), .11f, .08f, Homespun).Part(.01f).Cone(new(.44f, -.08f, .74f), new(.44f, -.08f, .80f), .20f, .24f, Board);
        for (int i = 0; i < 5; i++)
            m.Part(.005f).Ball(new(.44f + .10f * Cos(i * 1.3f), -.08f + .09f * Sin(i * 1.3f), .86f), .07f,
                new Material(i % 2 == 0 ? Palette.Blood : Palette.Moss, Gloss: .2f, Lift: .06f));
        m.Part(.01f).Cone(new(.92f, .1f, .74f), new(.92f, .1f, .78f), .13f, .15f, Iron).Part(.01f).Cone(new(-.30f, -.16f, .74f), new(-.30f, -.16f, .77f), .13f, .15f, Iron);
    }, size: 128);
}
