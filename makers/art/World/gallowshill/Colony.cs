namespace Art.World;

/// Gallows Hill, 1692: a harvest evening. Everything is made of straw, clay or split wood, by people who knew each other.
public static partial class Colony
{
    public static readonly Sheet Sheet = new("colony", All);
    static readonly Material Straw = new(Palette.Straw, Lift: -.06f, Grain: p => Surface.Noise(p.X * 26 + 300, p.Z * 90 + p.Y * 60 + 300, 5, 3) is var n && n > .62f ? .10f
        : n < .36f ? -.10f : 0), Ear = new(Palette.Straw, Lift: .12f),
        Board = new(Palette.Felt, Lift: .02f, Grain: Workshop.Planks), Rail = new(Palette.Felt, Lift: .04f,
            Grain: p => Surface.Noise(p.X * 14 + 300, p.Y * 60 + p.Z * 60 + 300, 5, 3) > .62f ? -.10f : 0),
            Bark = new(Palette.Fur, Lift: -.06f, Grain: p => .12f * Sin(p.X * 60 + 3 * Sin(p.Z * 9))), Cut = new(Palette.Khaki, Lift: .06f),
        Iron = new(Palette.Night, .3f, Lift: -.14f), Stone = new(Palette.Stone, Lift: .02f, Grain: Workshop.Worn), Linen = new(Palette.Bone, Lift: .10f),
        Homespun = new(Palette.Leather, Lift: -.06f), Dark = new(Palette.Night, Lift: -1),
        Flame = new(Palette.Flame, Glow: 1, Lift: -.02f), Heart = new(Palette.Flame, Glow: 1, Lift: .26f);

    /// Every gate has a besom over it, head up. It keeps her out.
    static void Gate(Model m, bool open)
    {
        Gates.Posts(m, Board, .20f, 2.0f, .02f);
        for (int i = 0; i < 5; i++)
            if (open) m.Part().Limb(new(-.74f, .06f + .05f * i, .22f + .26f * i), new(-.62f, .3f, .22f + .26f * i), .045f, .04f, Board);
            else m.Part().Limb(new(-.80f, 0, .22f + .26f * i), new(.80f, 0, .24f + .26f * i), .045f, .045f, Board);
        if (!open) m.Part().Limb(new(-.76f, -.05f, .22f), new(.74f, -.05f, 1.26f), .045f, .045f, Board);
        m.Part().Limb(new(-1.10f, -.02f, 1.94f), new(1.10f, -.02f, 2.02f), .10f, .09f, Board)
            .Part().Limb(new(-.5f, -.14f, 2.16f), new(.42f, -.14f, 2.22f), .026f, .026f, new Material(Palette.Fur, Lift: -.06f));
        for (int i = 0; i < 7; i++)
            m.Part().Limb(new(.36f, -.15f, 2.22f), new(.78f, -.16f, 2.08f + .05f * i), .03f, .012f, new Material(Palette.Gold, Lift: -.12f + .05f * (i % 2)));
        // a horseshoe
        m.Part(.01f).Tube([.. Enumerable.Range(0, 7).Select(i => new Vector3(-.72f + .10f * Cos(PI * i / 6 + PI), -.14f, 1.84f + .13f * Sin(PI * i / 6 + PI)))], .026f, .026f,
            Iron);
    }

    static readonly OpenGround.Cover Cover = new(new(Palette.Straw, .50f), new(Palette.Straw, .30f), default, Depth: 1);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Doors.Theme("rails", Board, Board, Iron, Gate), .. Edges.Tops("rails", Palette.Wood, 32, .02f),
        ("stubble", Stubble()), .. OpenGround.Hollows("small", 44, 28, 3, Cover, ("grass", Grass)),
        .. OpenGround.Hollows("wide", 84, 50, 6, Cover, ("grass", Grass), ("path", Trodden)),
        ("swell", Swath(96, 18, 3)), ("swell2", Swath(128, 20, 8)), ("tuft", OpenGround.Tuft(2, Palette.Straw, 3)), ("tuft2", OpenGround.Tuft(7, Palette.Moss, 3)),
        ("leaves", Leaves(3)), ("leaves2", Leaves(7)), ("cart_ruts", Ruts()),
        ("fog", OpenGround.Fog(240, 54, 3, Palette.Straw[4])), ("fog2", OpenGround.Fog(300, 64, 9, Palette.Violet[4])),
        .. from it in ((string Name, Func<Sprite> Draw)[])
        [
            ("stook", () => Stook(2)), ("stook2", () => Stook(5)), ("hay_cart", HayCart), ("hay_stack", HayStack), ("tall_rye", TallRye), ("scarecrow", Scarecrow), ("well", Well),
            ("woodpile", Woodpile), ("pitch_torch", Torch), ("split_fence", SplitFence),
            ("pear_tree", () => PearTree(3)), ("pear_tree2", () => PearTree(8)), ("cow", Cow), ("stocks", Stocks), ("hay_net", () => HayNet(true)),
            ("hay_net_cut", () => HayNet(false)), ("fallen_net", FallenNet), ("cottage", () => Cottage(true)), ("dark_cottage", () => Cottage(false)),
            ("fence", () => Fence(false)), ("fence_post", () => Fence(true)), ("fence_side", FenceSide), .. Homestead,
        ]
        let picture = it.Draw()
        from one in it.Name == "fence_side" ? (IEnumerable<(string, Sprite)>)[(it.Name, picture)]
            : [(it.Name, picture), (it.Name + "_shadow", Workshop.Shadow(picture, Palette.Violet[0], 120))]
        select one,
        ("straw_heap", StrawHeap()), .. Indoors,
    ];

    static Sprite Prop(Action<Model> build, int size = 160) => Workshop.Prop(build, size);

    /// What the scythes have left, in their rows.
    static Sprite Stubble() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128; y = (y + 128) % 128;
        int bent = (y + (int)(2.4f * Sin(x * PI / 64)) + 128) % 128, row = bent / 8, iv = bent % 8;
        float thick = Surface.Hash(x / 2, row, 4);
        if (iv is 2 or 3 && thick > .58f && x % 2 == 0) return new(Palette.Straw, iv == 2 ? .58f : .52f);
        return new(Palette.Straw, iv == 4 && thick > .66f ? .40f : .46f);
    });

    static Texel Grass(int x, int y)
    {
        int cell = y / 6, lean = (int)(Surface.Hash(x / 4, cell, 5) * 3) - 1, iv = y % 6;
        bool blade = (x + 90 + lean * iv / 3) % 4 == 0 && Surface.Hash((x + lean * iv / 3) / 4, cell, 7) > .42f;
        return new(Palette.Moss, blade ? iv < 2 ? .50f : .42f : Surface.Noise(x, y, 15, 4) > .6f ? .32f : .36f);
    }

    /// Clay, baked hard since June.
    static Texel Trodden(int x, int y)
    {
        int u = (x + 90) / 9, v = (y + 90) / 7;
        float dx = x + 90 - (u + .2f + .6f * Surface.Hash(u, v, 41)) * 9, dy = (y + 90 - (v + .2f + .6f * Surface.Hash(u, v, 51)) * 7) * 1.4f, size = Surface.Hash(u, v, 31);
        if (size > .80f && dx * dx + dy * dy < 1 + 9 * (size - .8f)) return new(Palette.Felt, dy < 0 ? .50f : .42f);
        return new(Palette.Fur, size < .12f && Abs(dy) < .7f ? .40f : .46f);
    }

    /// Straw that was never gathered, in a long line.
    static Sprite Swath(int w, int h, int seed) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        float dx = (x - w / 2f) / (w / 2f), dy = y - h / 2f - 2 * Sin(x * .05f + seed), half = (1 - dx * dx) * (h * .30f) * (.5f + 1f * Surface.Noise(x + 9, 4, 5, seed));
        if (Abs(dy) > half) return default;
        float strand = Surface.Noise(x * .35f + y * .9f, y * 2 - x * .2f + 40, 2, seed);
        return dy > half - 1.3f ? new(Palette.Straw, .32f) : new(Palette.Straw, strand > .64f ? .62f : strand < .34f ? .44f : .54f);
    });

    static Sprite Leaves(int seed)
    {
        var brush = new Brush(44, 24, 22, 12);
        for (int i = 0; i < 11; i++)
        {
            float x = -19 + 38 * Surface.Hash(i, 1, seed), y = -9 + 18 * Surface.Hash(i, 2, seed);
            var ramp = i % 3 == 0 ? Palette.Blood : Palette.Gold;
            brush.Dot(x, y, ramp, 3, 0).Dot(x + 1, y, ramp, 4, 0).Dot(x + 1, y + 1, ramp, 3, 0).Dot(x, y - 1, Palette.Wood, 1, 0);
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

    /// Sheaves that lean on each other until they are dry.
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
    }, 96);

    static void Hay(Model m, float wide, float deep, float foot, float top, int seed)
    {
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        for (int i = 0; i < 46; i++) // forkfuls, the far and low ones first
        {
            float part = i / 45f, a = i * 2.4f, r = Sqrt(1 - part * .82f), high = top - foot;
            Vector3 at = new(wide * .46f * r * Cos(a), deep * .34f * r * Sin(a), foot + high * (.16f + .66f * part));
            Material hay = new(Palette.Straw, Lift: -.16f + .08f * Any(i, 1), Grain: p =>
                Surface.Noise(p.X * 20 + p.Z * 34 + 400 + i * 7, p.Z * 80 - p.X * 40 + 400, 4, seed) is var n && n > .62f ? .14f : n < .36f ? -.13f : 0);
            m.Part(.05f).Blob(at, new Vector3(wide * .17f, deep * .24f, high * .15f) * (1 + .5f * Any(i, 2)), hay);
            if (i % 2 == 0)
                m.Part().Limb(at + new Vector3(.1f * Any(i, 3), -deep * .2f, .02f), at + new Vector3(.34f * Any(i, 4), -deep * .30f, high * .2f * Any(i, 5)), .014f, .01f, Ear);
        }
    }

    static Sprite HayCart() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .60f), new(2.2f, .86f, .10f), Board, .01f);
        Hay(m, 2.0f, .9f, .62f, 1.86f, 3);
        foreach (float z in (float[])[.72f, .92f]) m.Part().Box(new(0, -.46f, z), new(2.2f, .05f, .09f), Board, .01f);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-1.02f + i * .41f, -.47f, .56f), new(-1.06f + i * .425f, -.54f, 1.10f), .032f, .026f, Rail);
        foreach (float x in (float[])[-.62f, .66f])
        {
            for (int i = 0; i < 16; i++) m.Part(.01f).Limb(On(x, i), On(x, i + 1), .05f, .05f, Rail);
            for (int i = 0; i < 8; i++) m.Part().Limb(new(x, -.58f, .40f), On(x, i * 2), .024f, .024f, Rail);
            m.Part().Ball(new(x, -.62f, .40f), .08f, Iron);
        }
        m.Part().Limb(new(1.1f, -.22f, .56f), new(1.74f, -.26f, .10f), .04f, .034f, Rail).Part().Limb(new(1.1f, .22f, .56f), new(1.74f, .18f, .10f), .04f, .034f, Rail);
        m.Part().Limb(new(-.5f, -.3f, 1.5f), new(-.86f, -.42f, 2.34f), .026f, .024f, Cut); // his fork is still in it

        static Vector3 On(float x, int i) => new(x + .38f * Cos(i * PI / 8), -.58f, .40f + .38f * Sin(i * PI / 8));
    }, 192);

    static Sprite HayStack() => Prop(m =>
    {
        Hay(m, 1.5f, 1.1f, 0, 1.5f, 6);
        Hay(m, .9f, .7f, .9f, 2.0f, 8);
        m.Part().Limb(new(.02f, 0, 1.7f), new(.05f, 0, 2.3f), .04f, .03f, Rail);
    }, 192);

    static Sprite StrawHeap()
    {
        var s = Surface.Paint(70, 36, Surface.Flat, (x, y) =>
        {
            float dx = (x - 35) / 31f, dy = (y - 18) / 14f, d = dx * dx + dy * dy + .5f * (Surface.Noise(x, y, 5, 3) - .5f);
            int slant = (x * (y / 4 % 2 == 0 ? 2 : 3) + y * 3 + (int)(9 * Surface.Hash(x / 7, y / 3, 5))) % 9;
            return d > 1 ? default : d > .84f && dy > 0 ? new(Palette.Straw, .32f) : new(Palette.Straw, slant < 2 ? .66f : slant < 5 ? .46f : .56f, 3 * (1 - d));
        });
        (s.PivotX, s.PivotY) = (35, 18);
        return s;
    }

    /// Who is inside is unseen, until he strikes.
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

    /// In her other apron. It looks well in it.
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
        // a crow that is not impressed
        m.Part(.02f).Limb(new(.58f, -.03f, 1.32f), new(.68f, -.05f, 1.34f), .06f, .04f, Iron).Limb(new(.58f, -.03f, 1.32f), new(.44f, -.02f, 1.27f), .05f, .015f, Iron)
            .Ball(new(.70f, -.06f, 1.42f), .05f, Iron);
    });

    static Sprite Well() => Prop(m =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 12; i++)
            {
                float a = (i + row * .5f) * PI / 6;
                m.Part(.01f).Blob(new(.62f * Cos(a), .46f * Sin(a), .12f + row * .19f), new(.19f, .15f, .11f),
                    new Material(Palette.Stone, Lift: -.02f + .07f * Surface.Hash(i, row, 3)));
            }
        m.Part().Blob(new(0, 0, .56f), new(.48f, .34f, .04f), Dark);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .74f, 0, .1f), new(s * .70f, 0, 1.72f), .06f, .055f, Rail);
        m.Part().Limb(new(-.72f, 0, 1.30f), new(.86f, 0, 1.30f), .055f, .055f, Bark).Part().Limb(new(.86f, 0, 1.30f), new(.92f, -.1f, 1.08f), .026f, .026f, Iron)
            .Part().Limb(new(.06f, -.05f, 1.26f), new(.06f, -.05f, .98f), .016f, .016f, Cut)
            .Part().Cone(new(.06f, -.05f, .72f), new(.06f, -.05f, .94f), .11f, .14f, Board).Cone(new(.06f, -.05f, .80f), new(.06f, -.05f, .84f), .14f, .14f, Iron);
        for (int i = 0; i < 4; i++)
            m.Part().Box(new(0, -.40f + i * .13f, 1.66f + i * .12f), new(1.86f, .20f, .05f),
                new Material(Palette.Felt, Lift: .02f + .05f * (i % 2), Grain: p => (p.X + 9 + i * .1f) % .23f < .03f ? -.2f : 0), .01f);
        m.Part().Limb(new(-.94f, .06f, 2.10f), new(.94f, .06f, 2.10f), .06f, .06f, Rail);
    });

    static Sprite Woodpile() => Prop(m =>
    {
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 8 - row; i++)
            {
                float x = -.74f + row * .105f + i * .212f, z = .11f + row * .185f, r = .092f + .018f * Surface.Hash(i, row, 3);
                m.Part().Limb(new(x, .34f, z), new(x, -.24f, z), r, r, Bark).Part().Cone(new(x, -.36f, z), new(x, -.33f, z), r * .92f, r * .92f, Cut)
                    .Mark(new(x, -.38f, z), Palette.Khaki[2], 1, 1);
            }
        m.Part().Limb(new(.74f, -.4f, .1f), new(.98f, -.42f, .86f), .03f, .03f, Cut).Part(.01f).Box(new(.98f, -.42f, .86f), new(.26f, .06f, .15f), Iron, .02f);
    });

    static Sprite Torch() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(.03f, 0, 1.02f), .045f, .05f, Bark).Part(.02f).Cone(new(.03f, 0, .96f), new(.03f, 0, 1.18f), .09f, .12f, Iron);
        for (int i = 0; i < 4; i++) m.Part(.05f).Limb(new(-.06f + i * .06f, .02f * i, 1.18f), new(-.03f + i * .05f, 0, 1.52f + .12f * (i % 2)), .095f, .012f, Flame);
        m.Part(.05f).Limb(new(.03f, -.08f, 1.18f), new(.04f, -.08f, 1.42f), .085f, .012f, Heart);
        for (int i = 0; i < 4; i++) m.Part(.01f).Blob(new(.16f * Cos(i * 1.6f), .1f * Sin(i * 1.6f), .03f), new(.09f, .07f, .06f), Stone);
    }, 128);

    static void Rails(Model m, float from, float to, int seed)
    {
        foreach (var (z, lean) in ((float, float)[])[(.28f, .03f), (.54f, -.04f), (.80f, .02f)])
            m.Part(.01f).Limb(new(from, 0, z - lean), new(to, .02f, z + lean), .055f, .048f,
                new Material(Palette.Felt, Lift: .02f + .07f * Surface.Hash((int)(z * 9), seed),
                Grain: p => Surface.Noise(p.X * 16 + 300, p.Z * 80 + 300, 5, 3) > .62f ? -.10f : 0));
    }

    static Sprite SplitFence() => Prop(m =>
    {
        Rails(m, -1.0f, 1.0f, 3);
        foreach (float x in (float[])[-.86f, .86f])
            m.Part().Limb(new(x - .12f, -.12f, 0), new(x + .06f, .02f, 1.06f), .05f, .045f, Rail)
                .Part().Limb(new(x + .12f, -.10f, 0), new(x - .06f, .02f, 1.06f), .05f, .045f, Rail);
    });

    static Sprite Fence(bool hasPost)
    {
        var s = Prop(m =>
        {
            Rails(m, -.9f, .9f, 5);
            if (hasPost) m.Part().Limb(new(-.14f, -.14f, 0), new(.07f, .02f, 1.08f), .06f, .05f, Rail).Part().Limb(new(.14f, -.12f, 0), new(-.07f, .02f, 1.08f), .06f, .05f, Rail);
        });
        return s.Crop(s.PivotX - 16, 0, 32, s.H);
    }

    static Sprite FenceSide() => Prop(m =>
    {
        foreach (float z in (float[])[.28f, .54f, .80f]) m.Part().Limb(new(0, -.66f, z), new(0, .66f, z), .055f, .055f, Rail);
        m.Part().Limb(new(-.10f, -.2f, 0), new(.05f, -.16f, 1.04f), .05f, .045f, Rail).Part().Limb(new(.10f, -.22f, 0), new(-.05f, -.18f, 1.04f), .05f, .045f, Rail);
    });

    /// Two initials are cut into it, the second with the left hand.
    static Sprite PearTree(int seed) => Prop(m =>
    {
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        m.Part(.06f).Limb(new(0, 0, 0), new(.07f, 0, .72f), .16f, .12f, Bark).Limb(new(.07f, 0, .72f), new(-.02f, 0, 1.3f), .12f, .07f, Bark);
        for (int i = 0; i < 4; i++) m.Part(.05f).Limb(new(0, -.02f, .1f), new(.24f * Cos(i * 1.1f - .3f), -.12f, 0), .08f, .03f, Bark);
        for (int i = 0; i < 6; i++) m.Part(.02f).Limb(new(.05f, 0, .8f + .08f * i), new((i % 2 * 2 - 1) * (.5f - .03f * i), -.06f, 1.22f + .12f * i), .06f, .03f, Bark);
        for (int i = 0; i < 15; i++) // boughs, the far ones first; it turns from one side
        {
            float a = i * 2.4f, z = 1.16f + 1.14f * (i * 7 % 15) / 14f, wide = .58f * Sqrt(Max(.08f, 1 - MathF.Pow((z - 1.62f) / .92f, 2)));
            Vector3 at = new(wide * Cos(a), .30f - .62f * i / 14f, z);
            var ramp = at.X > .22f ? Palette.Leather : at.X < -.34f && z < 1.7f ? Palette.Moss : Palette.Gold;
            Material leaves = new(ramp, Lift: (ramp == Palette.Moss ? -.08f : -.18f) + .05f * Any(i, 3),
                Grain: p => Surface.Noise(p.X * 60 + 300 + i * 9, p.Z * 70 + p.Y * 30 + 300, 3, seed) is var n && n > .60f ? .16f : n < .38f ? -.13f : 0);
            m.Part(.03f);
            for (int k = 0; k < 7; k++)
                m.Blob(at + new Vector3(.46f * Any(i * 7 + k, 4), .10f * Any(i * 7 + k, 5), .30f * Any(i * 7 + k, 6)),
                    new Vector3(.17f, .13f, .11f) * (1 + .5f * Any(i * 7 + k, 7)), leaves);
            if (i % 3 == 1)
                m.Part(.01f).Ball(at + new Vector3(.05f, -.17f, -.17f), .05f, new Material(Palette.Moss, .3f, Lift: .14f))
                    .Ball(at + new Vector3(.05f, -.17f, -.10f), .03f, new Material(Palette.Moss, .3f, Lift: .14f));
        }
    }, 192);

    /// She was called as a witness, and said nothing.
    static Sprite Cow() => Prop(m =>
    {
        Material hide = new(Palette.Wood, Lift: -.02f), pale = new(Palette.Pale, Lift: -.02f), horn = new(Palette.Bone, Lift: .1f);
        foreach (var (x, y, s) in ((float, float, Material)[])[(-.50f, .13f, hide), (.34f, .13f, hide), (-.56f, -.13f, hide), (.40f, -.13f, pale)])
            m.Part(.02f).Limb(new(x, y, .5f), new(x + .01f, y, .12f), .10f, .06f, s).Limb(new(x + .01f, y, .12f), new(x + .01f, y, .04f), .055f, .06f, Iron);
        m.Part(.10f).Blob(new(-.08f, 0, .74f), new(.64f, .26f, .28f), hide).Blob(new(-.54f, 0, .82f), new(.22f, .23f, .22f), hide)
            .Blob(new(.42f, 0, .80f), new(.24f, .22f, .25f), hide).Limb(new(.56f, 0, .88f), new(.80f, -.04f, .98f), .15f, .12f, hide);
        m.Part(.03f).Blob(new(-.16f, -.13f, .80f), new(.24f, .17f, .20f), pale).Part(.03f).Blob(new(.36f, -.14f, .72f), new(.16f, .12f, .17f), pale)
            .Part(.03f).Blob(new(-.58f, -.12f, .90f), new(.12f, .13f, .10f), pale);
        m.Part(.04f).Blob(new(.90f, -.06f, 1.00f), new(.16f, .12f, .13f), hide).Limb(new(.96f, -.08f, .96f), new(1.10f, -.12f, .88f), .10f, .08f, pale)
            .Mark(new(.92f, -.20f, 1.04f), Palette.Ink, 2, 2).Mark(new(1.13f, -.2f, .88f), Palette.Ink, 1, 1);
        foreach (int s in (int[])[-1, 1])
            m.Part(.01f).Limb(new(.86f + .03f * s, -.05f + .09f * s, 1.10f), new(.86f + .10f * s, -.05f + .15f * s, 1.26f), .035f, .012f, horn)
                .Part(.01f).Limb(new(.80f, -.05f + .12f * s, 1.04f), new(.70f, -.05f + .22f * s, 1.02f), .05f, .03f, hide);
        m.Part(.02f).Blob(new(-.34f, -.02f, .47f), new(.15f, .12f, .09f), new Material(Palette.Skin, Lift: .04f))
            .Part(.01f).Limb(new(-.76f, 0, .90f), new(-.84f, -.02f, .48f), .03f, .02f, hide).Ball(new(-.84f, -.02f, .42f), .05f, Iron)
            .Part(.01f).Cone(new(.70f, -.18f, .66f), new(.70f, -.18f, .76f), .07f, .04f, new Material(Palette.Gold, .4f));
    });

    /// For two, so that nobody is lonely.
    static Sprite Stocks() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * .98f, 0, .62f), new(.16f, .18f, 1.24f), Board, .02f).Part().Box(new(s * .98f, 0, 1.26f), new(.22f, .24f, .06f), Board, .01f);
        m.Part().Box(new(0, 0, .46f), new(1.84f, .10f, .28f), Board, .01f).Part().Box(new(0, 0, .77f), new(1.84f, .10f, .28f),
            new Material(Palette.Felt, Lift: .08f, Grain: Workshop.Planks), .01f);
        foreach (float x in (float[])[-.66f, -.34f, .34f, .66f]) m.Part().Cone(new(x, -.07f, .61f), new(x, -.05f, .61f), .09f, .09f, Dark);
        m.Part().Box(new(.0f, -.07f, .62f), new(.12f, .05f, .20f), Iron, .01f).Part().Box(new(0, -.44f, .26f), new(1.7f, .22f, .07f), Board, .01f);
        foreach (float x in (float[])[-.7f, .7f]) m.Part().Limb(new(x, -.44f, 0), new(x, -.44f, .24f), .04f, .04f, Rail);
        // an egg, and one that has arrived
        m.Part(.02f).Blob(new(-.24f, -.62f, .05f), new(.08f, .07f, .06f), Linen).Part(.01f).Blob(new(.14f, -.66f, .02f), new(.12f, .08f, .02f),
            new Material(Palette.Gold, .3f, Lift: .1f));
    });

    /// What hangs comes down.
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
    }, 192);

    /// It holds whoever stood there, and a good deal of hay.
    static Sprite FallenNet() => Prop(m =>
    {
        m.Part(.10f).Blob(new(0, 0, .10f), new(.95f, .62f, .22f), Net).Blob(new(-.3f, .1f, .22f), new(.40f, .3f, .2f), Net).Blob(new(.36f, -.08f, .18f), new(.36f, .3f, .18f), Net);
        for (int i = 0; i < 12; i++) m.Part().Limb(new(-.8f + i * .14f, -.5f, .05f), new(-.86f + i * .15f, -.62f, .02f + .04f * (i % 3)), .016f, .01f, Ear);
    });

    static readonly Material Net = new(Palette.Straw, Lift: -.08f, Grain: p => (p.X + p.Z + 18) % .17f < .035f || (p.X - p.Z + 18) % .17f < .035f ? -.26f
        : Surface.Noise(p.X * 60 + 300, p.Z * 60 + 300, 5, 3) > .6f ? .10f : 0);

    /// One window has been left alight.
    static Sprite Cottage(bool isAwake) => Prop(m =>
    {
        Material clap = new(Palette.Felt, Lift: -.06f, Grain: p => (p.Z + 9) % .15f < .03f ? -.2f : Surface.Noise(p.X * 12 + 300, p.Z * 60 + 300, 6, 4) > .64f ? -.08f : 0),
            shingle = new(Palette.Fur, Lift: -.10f, Grain: p => (p.Y + 9) % .16f < .035f || (p.X + 9 + (int)((p.Y + 9) / .16f) % 2 * .1f) % .2f < .02f ? -.2f
            : .06f * Surface.Hash((int)((p.X + 9) * 5), (int)((p.Y + 9) * 6)));
        m.Part().Box(new(0, .5f, .74f), new(3.6f, 1.3f, 1.48f), clap, .01f);
        m.At(Frame.World.Move(0, .06f, 1.78f).Turn(pitch: -.62f)).Part().Box(default, new(4.0f, 1.5f, .10f), shingle, .01f).At(Frame.World);
        m.Part().Box(new(.3f, .72f, 2.4f), new(.62f, .5f, 1.0f), new Material(Palette.Wood, Lift: -.02f, Grain: p => (p.Z + 9) % .13f < .03f ? -.18f : 0), .01f);
        m.Part().Box(new(.1f, -.17f, .58f), new(.60f, .06f, 1.14f), Board, .01f).Part().Ball(new(.28f, -.22f, .56f), .035f, Iron);
        foreach (float x in (float[])[-1.2f, 1.2f])
        {
            m.Part().Box(new(x, -.17f, .84f), new(.60f, .06f, .56f), Rail, .01f).Part().Box(new(x, -.20f, .84f), new(.48f, .04f, .44f),
                x < 0 && isAwake ? new Material(Palette.Flame, Glow: .9f, Lift: .0f) : new Material(Palette.Night, .4f, Lift: -.1f), 0);
            m.Part().Limb(new(x, -.23f, .62f), new(x, -.23f, 1.06f), .016f, .016f, Rail).Limb(new(x - .24f, -.23f, .84f), new(x + .24f, -.23f, .84f), .016f, .016f, Rail);
        }
        m.Part(.02f).Blob(new(-1.7f, -.3f, .12f), new(.3f, .2f, .22f), new Material(Palette.Moss, Lift: -.08f))
            .Blob(new(1.72f, -.3f, .1f), new(.34f, .2f, .18f), new Material(Palette.Moss, Lift: -.08f));
    }, 256);
}
