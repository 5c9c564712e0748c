namespace Art.World;

/// <summary>Gallows Hill in 1692, on a harvest evening: things of straw, clay and split wood.</summary>
public static partial class Colony
{
    public static readonly Sheet Sheet = new("colony", All);
    static readonly Material Straw = new(Palette.Straw, Lift: -.06f,
            Grain: p => Mottled(Surface.Noise(p.X * 26 + 300, p.Z * 90 + p.Y * 60 + 300, 5, 3), (.62f, .10f), (.36f, -.10f))),
        Ear = new(Palette.Straw, Lift: .12f),
        Board = new(Palette.Felt, Lift: .02f, Grain: Workshop.Planks), Rail = new(Palette.Felt, Lift: .04f,
            Grain: p => Surface.Noise(p.X * 14 + 300, p.Y * 60 + p.Z * 60 + 300, 5, 3) > .62f ? -.10f : 0),
        Bark = new(Palette.Fur, Lift: -.06f, Grain: p => .12f * Sin(p.X * 60 + 3 * Sin(p.Z * 9))), Cut = new(Palette.Khaki, Lift: .06f),
        Iron = new(Palette.Night, Gloss: .3f, Lift: -.14f), Stone = new(Palette.Stone, Lift: .02f, Grain: Workshop.Worn), Linen = new(Palette.Bone, Lift: .10f),
        Homespun = new(Palette.Leather, Lift: -.06f), Dark = new(Palette.Night, Lift: -1),
        Flame = new(Palette.Flame, Glow: 1, Lift: -.02f), Heart = new(Palette.Flame, Glow: 1, Lift: .26f);

    /// <summary>Draws a gate with a besom over it.</summary>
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

    /// <summary>Draws a gap in the fence: split rails, laid into two posts.</summary>
    static void Gap(Model m, bool isSide, bool open)
    {
        foreach (float end in (float[])[0, 1])
        {
            Vector3 foot = Gates.Across(isSide, end, 0), top = Gates.Across(isSide, end, .98f);
            m.Part().Limb(foot, top, .12f, .10f, Board).Part().Limb(top - new Vector3(0, 0, .04f), top + new Vector3(0, 0, .02f), .11f, .09f, Cut)
                .Part().Limb(top - new Vector3(.12f, .1f, .24f), top - new Vector3(-.12f, .1f, .22f), .03f, .03f, Straw); // bound with straw
        }
        for (int i = 0; i < 3; i++)
        {
            float lean = isSide ? .34f : .04f, high = .22f + .26f * i;
            if (open) m.Part().Limb(Gates.Across(isSide, -.16f, .06f + .09f * i, .1f), Gates.Across(isSide, -.16f, .06f + .09f * i, -.9f), .05f, .045f, Rail); // they lie beside it
            else m.Part().Limb(Gates.Across(isSide, 0, high, -lean * (i - 1)), Gates.Across(isSide, 1, high + .03f, lean * (i - 1)), .055f, .05f, Rail);
        }
    }

    static readonly OpenGround.Cover Cover = new(new(Field, .50f), new(Field, .30f), default, Depth: 1);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Doors.Theme("rails", Gate, Gap), .. Edges.Tops("rails", Palette.Wood, 32, .02f),
        ("stubble", Stubble()), .. OpenGround.Hollows("small", 44, 28, 3, Cover, ("grass", Grass)),
        .. OpenGround.Hollows("wide", 84, 50, 6, Cover, ("grass", Grass), ("path", Trodden)),
        ("swell", Swath(96, 18, 3)), ("swell2", Swath(128, 20, 8)), ("tuft", OpenGround.Tuft(2, Palette.Straw, 3)), ("tuft2", OpenGround.Tuft(7, Palette.Moss, 3)),
        ("leaves", Leaves(3)), ("leaves2", Leaves(7)), ("cart_ruts", Ruts()),
        ("fog", OpenGround.Fog(240, 54, 3, Palette.Straw[4])), ("fog2", OpenGround.Fog(300, 64, 9, Palette.Violet[4])),
        .. from it in ((string Name, Func<Sprite> Draw)[])
        [
            ("stook", () => Stook(2)), ("stook2", () => Stook(5)), ("hay_cart", HayCart), ("hay_stack", HayStack), ("tall_rye", TallRye), ("scarecrow", Scarecrow), ("well", Well),
            ("woodpile", Woodpile), ("pitch_torch", Torch), ("split_fence", SplitFence),
            ("pear_tree", () => PearTree(3)), ("pear_tree2", () => PearTree(8)), ("cow", Cow), ("stocks", Stocks), ("great_stocks", GreatStocks), ("effigy", Effigy),
            ("book_wheel", BookWheel), ("hay_net", () => HayNet(isLoaded: true)),
            ("hay_net_cut", () => HayNet(isLoaded: false)), ("fallen_net", FallenNet), ("cottage", () => Cottage(isAwake: true)), ("dark_cottage", () => Cottage(isAwake: false)),
            ("fence", () => Fence(hasPost: false)), ("fence_post", () => Fence(hasPost: true)), ("fence_side", FenceSide), ("fence_corner", () => Fence(true, false)), .. Homestead,
        ]
        let picture = it.Draw()
        from one in it.Name is "fence_side" or "fence_corner" ? (IEnumerable<(string, Sprite)>)[(it.Name, picture)]
            : [(it.Name, picture), (it.Name + "_shadow", Workshop.Shadow(picture, Palette.Violet[0], 120))]
        select one,
        ("straw_heap", StrawHeap()), ("long_scarf", LongScarf()), .. Indoors,
    ];

    static Texel Grass(int x, int y)
    {
        int cell = y / 6, lean = (int)(Surface.Hash(x / 4, cell, 5) * 3) - 1, iv = y % 6;
        bool blade = (x + 90 + lean * iv / 3) % 4 == 0 && Surface.Hash((x + lean * iv / 3) / 4, cell, 7) > .42f;
        return new(Palette.Moss, blade ? iv < 2 ? .50f : .42f : Surface.Noise(x, y, 15, 4) > .6f ? .32f : .36f);
    }

    /// <summary>Paints the ground: clay, baked hard, with pebbles, cracks and what fell from the carts.</summary>
    static Texel Trodden(int x, int y)
    {
        int u = (x + 90) / 9, v = (y + 90) / 7;
        float dx = x + 90 - (u + .2f + .6f * Surface.Hash(u, v, 41)) * 9, dy = (y + 90 - (v + .2f + .6f * Surface.Hash(u, v, 51)) * 7) * 1.4f, size = Surface.Hash(u, v, 31);
        if (size > .80f && dx * dx + dy * dy < 1 + 11 * (size - .8f)) return new(Palette.Felt, dy < 0 ? .54f : .42f, Height: 1);
        if (size < .16f && Abs(dy - dx * .3f) < .6f) return new(Field, .56f); // a straw
        float dust = Surface.Noise(x + 90, y * 1.8f + 90, 11, 4) + .4f * (Surface.Noise(x + 90, y * 1.5f + 90, 4, 5) - .5f);
        return Abs(Surface.Noise(x + 90, y + 90, 7, 9) - .5f) < .018f ? new(Soil, .30f) : new(Soil, dust switch { > .68f => .46f, < .30f => .37f, _ => .41f });
    }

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
                new Material(Palette.Felt, Lift: .02f + .05f * (i % 2), Grain: p => (p.X + 9 + i * .1f) % .23f < .03f ? -.2f : 0), round: .01f);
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
        m.Part().Limb(new(.74f, -.4f, .1f), new(.98f, -.42f, .86f), .03f, .03f, Cut).Part(.01f).Box(new(.98f, -.42f, .86f), new(.26f, .06f, .15f), Iron, round: .02f);
    });

    static Sprite Torch() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(.03f, 0, 1.02f), .045f, .05f, Bark).Part(.02f).Cone(new(.03f, 0, .96f), new(.03f, 0, 1.18f), .09f, .12f, Iron);
        for (int i = 0; i < 4; i++) m.Part(.05f).Limb(new(-.06f + i * .06f, .02f * i, 1.18f), new(-.03f + i * .05f, 0, 1.52f + .12f * (i % 2)), .095f, .012f, Flame);
        m.Part(.05f).Limb(new(.03f, -.08f, 1.18f), new(.04f, -.08f, 1.42f), .085f, .012f, Heart);
        for (int i = 0; i < 4; i++) m.Part(.01f).Blob(new(.16f * Cos(i * 1.6f), .1f * Sin(i * 1.6f), .03f), new(.09f, .07f, .06f), Stone);
    }, size: 128);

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

    /// <summary>Draws rails that go on in the next tile: they wind once in each, and no knot lies on its edge.</summary>
    static void RunningRails(Model m)
    {
        foreach (var (z, wind, row) in ((float, float, int)[])[(.28f, .011f, 1), (.54f, -.014f, 2), (.80f, .009f, 3)])
        {
            Material wood = new(Palette.Felt, Lift: .02f + .07f * Surface.Hash(row, 5),
                Grain: p => Abs(p.X) < .42f && Surface.Noise(p.X * 16 + 300, p.Z * 80 + 300, 5, 3) > .62f ? -.10f : 0);
            m.Part(.01f);
            for (int i = -12; i < 12; i++) m.Limb(On(i), On(i + 1), .052f, .052f, wood);

            Vector3 On(int i) => new(i / 12f, .01f, z + wind * Sin(i * PI / 6 + row));
        }
    }

    static Sprite Fence(bool hasPost, bool hasRails = true)
    {
        var s = Prop(m =>
        {
            if (hasRails) RunningRails(m);
            if (hasPost) m.Part().Limb(new(-.14f, -.14f, 0), new(.07f, .02f, 1.08f), .06f, .05f, Rail).Part().Limb(new(.14f, -.12f, 0), new(-.07f, .02f, 1.08f), .06f, .05f, Rail);
        });
        return hasRails ? s.Crop(s.PivotX - 16, 0, 32, s.H) : s;
    }

    static Sprite FenceSide() => Prop(m =>
    {
        foreach (float z in (float[])[.28f, .54f, .80f]) m.Part().Limb(new(0, -.66f, z), new(0, .66f, z), .055f, .055f, Rail);
        m.Part().Limb(new(-.10f, -.2f, 0), new(.05f, -.16f, 1.04f), .05f, .045f, Rail).Part().Limb(new(.10f, -.22f, 0), new(-.05f, -.18f, 1.04f), .05f, .045f, Rail);
    });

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
            .Part(.01f).Cone(new(.70f, -.18f, .66f), new(.70f, -.18f, .76f), .07f, .04f, new Material(Palette.Gold, Gloss: .4f));
    }, scale: 1.4f);

    static Sprite Stocks() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * .98f, 0, .62f), new(.16f, .18f, 1.24f), Board, round: .02f).Part().Box(new(s * .98f, 0, 1.26f), new(.22f, .24f, .06f), Board, round: .01f);
        m.Part().Box(new(0, 0, .46f), new(1.84f, .10f, .28f), Board, round: .01f).Part().Box(new(0, 0, .77f), new(1.84f, .10f, .28f),
            new Material(Palette.Felt, Lift: .08f, Grain: Workshop.Planks), round: .01f);
        foreach (float x in (float[])[-.66f, -.34f, .34f, .66f]) m.Part().Cone(new(x, -.07f, .61f), new(x, -.05f, .61f), .09f, .09f, Dark);
        m.Part().Box(new(.0f, -.07f, .62f), new(.12f, .05f, .20f), Iron, round: .01f).Part().Box(new(0, -.44f, .26f), new(1.7f, .22f, .07f), Board, round: .01f);
        foreach (float x in (float[])[-.7f, .7f]) m.Part().Limb(new(x, -.44f, 0), new(x, -.44f, .24f), .04f, .04f, Rail);
        // an egg, and a broken one
        m.Part(.02f).Blob(new(-.24f, -.62f, .05f), new(.08f, .07f, .06f), Linen).Part(.01f).Blob(new(.14f, -.66f, .02f), new(.12f, .08f, .02f),
            new Material(Palette.Gold, Gloss: .3f, Lift: .1f));
    });

    /// <summary>Darkens the lower end of each row of shingles, of which no two are cut alike.</summary>
    static float Shingles(Vector3 p)
    {
        const float Row = .19f, Wide = .17f;
        int row = (int)((p.Y + 9) / Row);
        float up = (p.Y + 9) / Row - row, along = (p.X + 9) / Wide + .37f * row + .3f * Surface.Hash(row, 3, 7);
        float tone = Surface.Hash((int)along, row, 5);
        if (up < .2f + .16f * tone) return -.22f;
        return up < .62f && along % 1 < .14f ? -.12f : .14f * (tone - .5f) + (up > .8f ? -.05f : 0);
    }

    /// <summary>Draws a cottage with one lit window.</summary>
    static Sprite Cottage(bool isAwake) => Prop(m =>
    {
        Material clap = new(Palette.Felt, Lift: -.06f, Grain: p => (p.Z + 9) % .15f < .03f ? -.2f : Surface.Noise(p.X * 12 + 300, p.Z * 60 + 300, 6, 4) > .64f ? -.08f : 0),
            shingle = new(Palette.Fur, Lift: -.10f, Grain: Shingles);
        m.Part().Box(new(0, .5f, .95f), new(3.6f, 1.3f, 1.90f), clap, round: .01f);
        m.At(Frame.World.Move(0, .06f, 2.20f).Turn(pitch: -.62f)).Part().Box(default, new(4.0f, 1.5f, .10f), shingle, round: .01f).At(Frame.World);
        m.Part().Box(new(.3f, .72f, 2.8f), new(.62f, .5f, 1.0f), new Material(Palette.Wood, Lift: -.02f, Grain: p => (p.Z + 9) % .13f < .03f ? -.18f : 0), round: .01f);
        m.Part().Box(new(.1f, -.17f, .80f), new(.70f, .06f, 1.58f), Board, round: .01f).Part().Ball(new(.28f, -.22f, .56f), .035f, Iron);
        foreach (float x in (float[])[-1.2f, 1.2f])
        {
            m.Part().Box(new(x, -.17f, .84f), new(.60f, .06f, .56f), Rail, round: .01f).Part().Box(new(x, -.20f, .84f), new(.48f, .04f, .44f),
                x < 0 && isAwake ? new Material(Palette.Flame, Glow: .9f, Lift: .0f) : new Material(Palette.Night, Gloss: .4f, Lift: -.1f), round: 0);
            m.Part().Limb(new(x, -.23f, .62f), new(x, -.23f, 1.06f), .016f, .016f, Rail).Limb(new(x - .24f, -.23f, .84f), new(x + .24f, -.23f, .84f), .016f, .016f, Rail);
        }
        m.Part(.02f).Blob(new(-1.7f, -.3f, .12f), new(.3f, .2f, .22f), new Material(Palette.Moss, Lift: -.08f))
            .Blob(new(1.72f, -.3f, .1f), new(.34f, .2f, .18f), new Material(Palette.Moss, Lift: -.08f));
    }, size: 320, scale: 1.2f);
}
