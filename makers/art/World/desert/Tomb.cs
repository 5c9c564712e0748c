namespace Art.World;

/// <summary>The tomb below the sand: blue, with painted walls.</summary>
public static partial class Tomb
{
    static readonly Material Rock = new(Palette.Midnight, Lift: .06f, Grain: Workshop.Worn), Pale = new(Palette.Midnight, Lift: .18f, Grain: Workshop.Worn),
        Deep = new(Palette.Midnight, Lift: -.06f), Ochre = new(Palette.Ochre, Lift: .08f, Grain: Flaked), Gold = new(Palette.Gold, Gloss: .4f),
        Plaster = new(Palette.Sand, Lift: .02f, Grain: Flaked),
        Brass = new(Palette.Gold, .5f, Lift: -.04f), Red = new(Palette.Blood, Lift: .10f), Glass = new(Palette.Midnight, .5f, Lift: .06f), Grains = new(Palette.Sand, Lift: -.10f),
        Dark = new(Palette.Midnight, Lift: -1);

    /// <summary>Returns the grain of paint that has come off.</summary>
    static float Flaked(Vector3 p) => Surface.Noise(p.X * 30 + 200, p.Z * 34 + p.Y * 20 + 200, 6, 8) > .70f ? -.20f : 0;

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Bounds(),
        ("floor_slabs", Surface.Paint(512, 512, Surface.Flat, (x, y) => Slabs((x + 512) % 512, (y + 512) % 512))),
        ("wall_queue", Surface.Paint(512, Workshop.WallHeight, Surface.Upright, (x, y) => Wall((x + 512) % 512, y))),
        ("sun_patch", Patch()), ("sun_beam", Beam()), ("sand_heap", Heap(0)), ("sun_heap", Heap(.9f)), ("drift", Drift(3, 92, 22)), ("drift2", Drift(8, 64, 18)),
        ("drift3", Drift(12, 120, 30)), ("lost_hat", LostHat()), ("lost_shoe", LostShoe()), ("shards", Shards()),
        ("blue_pillar", Prop(Pillar, size: 224)), ("king_statue", Prop(King, size: 224)), ("empty_plinth", Prop(m => Plinth(m, isEmpty: true))),
        ("painted_jar", Prop(Jar)), ("queue_rail", Prop(Rail, size: 192)), ("glass_upright", Prop(Upright)), ("great_glass", Prop(m => GreatGlass(m, 1), size: 288)),
        .. Enumerable.Range(0, 4).Select(i => ($"glass_runs_{i}", Prop(m => GreatGlass(m, (i + .3f) / 4, runs: true), size: 288))),
        ("queue_panel", Panel()),
    ];

    static IEnumerable<(string, Sprite)> Bounds() => [.. Doors.Theme("tomb", Pale, new(Palette.Ochre, Lift: .04f, Grain: Flaked), Gold, Gate),
        .. Edges.Tops("tomb", Palette.Midnight, 32, .04f)];

    /// <summary>Paints the floor: slabs of many sizes, sand in the joints and over whole corners.</summary>
    static Texel Slabs(int x, int y)
    {
        int course = 0, top = 0;
        while (y >= top + Courses[course])
        {
            top += Courses[course];
            course++;
        }
        int count = 6 + course % 3,
            width = 512 / count,
            u = (x + course * 37) % 512,
            slab = Math.Min(u / width, count - 1),
            iu = u - slab * width,
            iv = y - top;
        float sand = .62f * Surface.Drift(x, y, 64, 21, 512) + .26f * Surface.Drift(x, y, 16, 22, 512) + .12f * Surface.Drift(x, y, 8, 23, 512),
            tint = Surface.Hash(slab, course, 5);
        if (iu == 0 || iv == 0) return new(sand > .50f ? Palette.Sand : Palette.Midnight, sand > .50f ? .34f : .30f);
        if (iu + iv < 4 + 9 * Surface.Hash(slab, course, 9) * Surface.Hash(slab, course, 10)) return new(Palette.Midnight, .38f);
        bool isCracked = Surface.Hash(slab, course, 12) > .86f && Abs(iu - width * .4f - iv * .5f + 5 * Abs((iv + 3 * slab) % 18 / 9f - 1)) < .6f && iv > 6;
        return new(Palette.Midnight, isCracked ? .42f : .52f + .11f * tint - (iv == 1 || iu == 1 ? -.05f : 0), Height: .4f);
    }

    const int Wide = 116;

    /// <summary>Draws sunlight on the floor, with hard edges.</summary>
    static Sprite Patch()
    {
        const int H = 66;
        return Veil(Wide, H, (x, y) =>
        {
            float u = (x + .5f) / Wide * 2 - 1, v = (y + .5f) / H * 2 - 1, d = u * u + v * v;
            return d > 1 ? default : (new(Palette.Sand, 1), d switch { > .88f => .08f, > .7f => .17f, _ => .28f });
        }).PivotAt(Wide / 2, H / 2);
    }

    /// <summary>Draws a beam of sunlight, as upright as a pillar.</summary>
    static Sprite Beam()
    {
        const int H = 240;
        return Veil(Wide, H, (x, y) =>
        {
            float u = (x + .5f) / Wide * 2 - 1, v = (y - H + 33) / 33f;
            if (v > 0 && u * u + v * v > 1) return default;
            if (Abs(x - Wide / 2) < 2 && v < -.3f && Surface.Hash(x, y / 5, 42) > .3f) return (new(Palette.Sand, .97f, 0, .9f), .5f * Min(1, (y + 8) / 60f)); // trickling sand
            float streak = Surface.Noise(x, 3, 9, 41) * .10f, side = Abs(u) switch { > .92f => .3f, > .74f => .65f, _ => 1 };
            return (new(Palette.Sand, 1, Height: 0, Glow: .8f), (.17f + streak) * side * Min(1, (y + 8) / 60f));
        }).PivotAt(Wide / 2, H - 33);
    }

    static Sprite Heap(float glow)
    {
        const int W = 62, H = 34;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float u = (x + .5f - W / 2f) / (W / 2f),
                up = H - 9 - y,
                top = 24 * Pow(1 - Abs(u), 1.25f),
                low = -8 * Sqrt(Max(0, 1 - u * u));
            if (up > top || up < low || Abs(u) >= 1) return default;
            float ridge = .06f + .10f * Sin(up * .3f);
            return up > top - 1.2f && u < ridge ? new(Palette.Sand, glow > 0 ? .97f : .72f, Height: 0, glow)
                : new(Palette.Sand, (u < ridge ? .80f : u < ridge + .3f ? .62f : .50f) - (glow > 0 ? 0 : .16f), Height: 0, glow);
        }).PivotAt(W / 2, H - 9);
    }

    /// <summary>Draws sand that came in by a crack.</summary>
    static Sprite Drift(int seed, int w, int h) => Veil(w, h, (x, y) =>
    {
        float u = (x + .5f) / w * 2 - 1,
            v = (y + .5f) / h * 2 - 1,
            d = u * u + v * v + .6f * (Surface.Noise(x + 30, y * 2, 14, seed) - .5f) + .3f * (Surface.Noise(x, y, 5, seed) - .5f);
        return d > .84f ? default : (new(Palette.Sand, (y + 2 * Sin(x * .25f) + 40) % 6 < 1.1f && d < .5f ? .42f : .50f), d > .62f ? .30f : .52f);
    }).PivotAt(w / 2, h / 2);

    static Sprite LostHat() => Prop(m => m.Part().Cone(new(0, 0, .02f), new(0, 0, .06f), .24f, .22f, Palette.Felt, flat: .8f)
        .Part(.02f).Blob(new(0, 0, .12f), new(.15f, .13f, .13f), new Material(Palette.Felt, Lift: .1f))
        .Part().Cone(new(0, 0, .07f), new(0, 0, .11f), .155f, .155f, Red, flat: .9f), size: 48);
    static Sprite LostShoe() => Prop(m => m.Part(.03f).Blob(new(0, 0, .07f), new(.15f, .07f, .06f), Palette.Leather)
        .Blob(new(.10f, 0, .13f), new(.06f, .06f, .10f), Palette.Leather), size: 48);
    static Sprite Shards() => Prop(m =>
    {
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(-.3f + i * .15f, .12f * Sin(i * 2.4f), .04f), new(.14f, .10f, .05f), i % 2 == 0 ? Ochre : new Material(Palette.Midnight, Lift: .3f), round: .01f);
    }, size: 48);

    /// <summary>Draws a pillar: a bundle of reeds in stone, bound with painted rings, and a flower on top.</summary>
    static void Pillar(Model m)
    {
        m.Part().Box(new(0, 0, .10f), new(1.12f, 1.0f, .20f), new Material(Palette.Midnight, Lift: -.12f), round: .03f);
        m.Part().Cone(new(0, 0, .2f), new(0, 0, 2.5f), .40f, .34f, new Material(Palette.Midnight, Lift: .14f,
            Grain: p => (Atan2(p.Y, p.X) + 7) % .52f < .09f ? -.12f : Workshop.Worn(p)));
        foreach (var (z, r, band) in ((float, float, Material)[])[(.42f, .42f, Ochre), (.60f, .41f, Plaster), (1.90f, .385f, Ochre), (2.05f, .38f, Plaster), (2.20f, .375f, Ochre)])
            m.Part().Cone(new(0, 0, z), new(0, 0, z + .11f), r, r, band);
        m.Part(.02f).Cone(new(0, 0, 2.44f), new(0, 0, 2.92f), .36f, .60f, Rock);
        for (int i = 0; i < 7; i++)
            m.Part().Limb(new(-.34f * Cos(i * PI / 6), -.34f * Sin(i * PI / 6), 2.48f), new(-.56f * Cos(i * PI / 6), -.56f * Sin(i * PI / 6), 2.86f), .05f, .09f,
                i % 2 == 0 ? Ochre : Pale);
        m.Part().Box(new(0, 0, 3.02f), new(1.06f, .9f, .20f), new Material(Palette.Midnight, Lift: -.20f, Grain: Workshop.Worn), round: .03f);
    }

    static void Plinth(Model m, bool isEmpty)
    {
        m.Part().Box(new(0, 0, .26f), new(1.08f, .84f, .52f), Rock, round: .03f).Part().Box(new(0, 0, .56f), new(1.20f, .96f, .12f),
            new Material(Palette.Midnight, Lift: -.12f, Grain: Workshop.Worn), round: .03f).Part().Box(new(0, -.43f, .28f), new(.72f, .03f, .24f), Ochre, round: .01f);
        for (int i = 0; i < 5; i++) m.Mark(new(-.26f + i * .13f, -.46f, .29f), Palette.Midnight[0], i % 2 == 0 ? 2 : 1, 4);
        if (isEmpty) m.Part().Blob(new(-.16f, -.10f, .62f), new(.11f, .19f, .015f), Deep).Blob(new(.18f, -.02f, .62f), new(.11f, .19f, .015f), Deep); // a gap in the dust
    }

    /// <summary>Draws a stone king.</summary>
    static void King(Model m)
    {
        m.Part().Box(new(0, 0, .18f), new(1.10f, .90f, .36f), new Material(Palette.Midnight, Lift: -.12f, Grain: Workshop.Worn), round: .03f)
            .Part().Box(new(0, -.46f, .18f), new(.80f, .03f, .16f), Ochre, round: .01f);
        Material cloth = new(Palette.Ochre, Lift: -.04f, Grain: p => (p.Z + 9) % .15f < .07f ? -.34f : 0),
            kilt = new(Palette.Ochre, Lift: .04f, Grain: p => (p.X + 9) % .12f < .04f ? -.20f : 0),
            skin = new(Palette.Midnight, Lift: .16f, Grain: Workshop.Worn);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Limb(new(s * .19f, -.06f, .36f), new(s * .18f, 0, 1.20f), .15f, .17f, skin);
        m.Part(.04f).Cone(new(0, 0, 1.02f), new(0, 0, 1.64f), .44f, .31f, kilt, flat: .8f)
            .Part().SkinWorld(new(-.15f, -.32f, 1.60f), new(.15f, -.32f, 1.60f), new(0, -.42f, .98f), new Material(Palette.Sand, Lift: -.04f), thick: .03f);
        m.Part(.07f).Blob(new(0, 0, 1.94f), new(.39f, .24f, .40f), skin).Limb(new(-.44f, 0, 2.20f), new(.44f, 0, 2.20f), .16f, .16f, skin);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(s * .52f, 0, 2.14f), new(s * .50f, -.14f, 1.74f), .13f, .11f, skin)
                .Limb(new(s * .50f, -.14f, 1.74f), new(s * -.08f, -.32f, 1.92f), .11f, .09f, skin);
        m.Part().Limb(new(.10f, -.40f, 1.80f), new(-.28f, -.34f, 2.30f), .035f, .035f, Brass).Part().Limb(new(-.10f, -.40f, 1.80f), new(.28f, -.34f, 2.30f), .035f, .035f, Brass);
        m.Part(.06f).Blob(new(0, .06f, 2.70f), new(.38f, .26f, .36f), cloth).Limb(new(-.32f, -.04f, 2.60f), new(-.37f, -.14f, 2.16f), .13f, .11f, cloth)
            .Limb(new(.32f, -.04f, 2.60f), new(.37f, -.14f, 2.16f), .13f, .11f, cloth);
        m.Part(.03f).Blob(new(0, -.14f, 2.64f), new(.23f, .16f, .26f), new Material(Palette.Midnight, Lift: .34f))
            .Part().Limb(new(0, -.30f, 2.40f), new(0, -.34f, 2.18f), .05f, .04f, Brass).Part().Limb(new(0, -.26f, 2.86f), new(0, -.32f, 3.06f), .035f, .06f, Brass);
        m.Mark(new(-.09f, -.31f, 2.67f), Palette.Ink, 4, 1).Mark(new(.10f, -.31f, 2.67f), Palette.Ink, 4, 1).Mark(new(0, -.32f, 2.52f), Palette.Midnight[1], 5, 1);
    }

    static void Jar(Model m)
    {
        m.Part(.03f).Blob(new(0, 0, .42f), new(.30f, .28f, .36f), new Material(Palette.Ochre, Lift: .04f,
            Grain: p => p.Z is > .00f and < .13f && (Atan2(p.Y, p.X) + 7) % .5f < .25f ? -.34f : p.Z is > .14f and < .18f or > -.20f and < -.15f ? -.30f : 0))
            .Part().Cone(new(0, 0, .72f), new(0, 0, .86f), .15f, .19f, Ochre).Part(.03f).Blob(new(0, 0, .98f), new(.17f, .16f, .15f), Rock)
            .Limb(new(-.09f, 0, 1.06f), new(-.13f, 0, 1.24f), .055f, .015f, Rock).Limb(new(.09f, 0, 1.06f), new(.13f, 0, 1.24f), .055f, .015f, Rock);
        m.Mark(new(-.06f, -.16f, .99f), Palette.Ink, 2, 1).Mark(new(.07f, -.16f, .99f), Palette.Ink, 2, 1);
    }

    /// <summary>Draws a rail for a queue, down the screen.</summary>
    static void Rail(Model m)
    {
        const float Half = 1.9f;
        foreach (float y in (float[])[Half, 0, -Half])
            m.Part().Box(new(0, y, .28f), new(.30f, .30f, .56f), Deep, .03f).Part().Box(new(0, y, .60f), new(.36f, .36f, .10f), new Material(Palette.Midnight, Lift: -.08f), .02f)
                .Part().Ball(new(0, y, .72f), .09f, new Material(Palette.Ochre, Lift: -.04f));
        foreach (float y in (float[])[Half / 2, -Half / 2])
            m.Part().Box(new(0, y, .44f), new(.18f, Half - .3f, .14f), new Material(Palette.Midnight, Lift: -.16f, Grain: Workshop.Worn), round: .03f);
    }

    static void Upright(Model m) => m.Part().Cone(new(0, 0, 0), new(0, 0, .16f), .32f, .26f, Rock).Part().Cone(new(0, 0, .16f), new(0, 0, 1.9f), .13f, .11f, Brass)
        .Part().Ball(new(0, 0, 2.0f), .19f, Brass).Part().Cone(new(0, 0, .9f), new(0, 0, 1.0f), .17f, .17f, Brass);

    /// <summary>Draws an hourglass, higher than a man.</summary>
    /// <param name="below">how much of its sand has run down</param>
    static void GreatGlass(Model m, float below, bool runs = false)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .22f), 1.30f, 1.22f, Rock, flat: .8f).Part().Cone(new(0, 0, .22f), new(0, 0, .34f), 1.06f, 1.04f,
            new Material(Palette.Midnight, Lift: -.04f), flat: .8f);
        m.Part(.16f).Blob(new(0, .1f, 1.16f), new(.86f, .66f, .82f), Glass).Blob(new(0, .1f, 2.90f), new(.86f, .66f, .82f), Glass);
        Sand(1.16f, below);
        Sand(2.90f, 1 - below);
        if (runs) m.Part().Limb(new(0, -.58f, .5f + 1.2f * below), new(0, -.58f, 2.3f), .045f, .045f, Grains);
        m.Part().Cone(new(0, 0, 3.66f), new(0, 0, 3.80f), 1.12f, 1.12f, Brass, flat: .8f).Part().Cone(new(0, 0, 3.80f), new(0, 0, 3.94f), 1.2f, 1.0f, Rock, flat: .8f);
        foreach (var (x, y) in ((float, float)[])[(-1.0f, -.2f), (1.0f, -.2f), (-.56f, .72f), (.56f, .72f)])
            m.Part().Limb(new(x, y, .3f), new(x, y, 3.7f), .06f, .06f, Brass).Part().Ball(new(x, y, 2.02f), .11f, Brass);
        for (int i = 0; i < 5; i++)
            m.Mark(new(-.52f + .02f * i, -.5f, 3.2f - .09f * i), Palette.Midnight[5], 2, 2, glow: .5f)
                .Mark(new(-.52f + .02f * i, -.5f, 1.66f - .06f * i), Palette.Midnight[5], 2, 1, glow: .5f);

        void Sand(float middle, float part) // in a bulb, up to its level
        {
            const float Height = .82f, Layer = .08f;
            m.Part(.04f);
            for (float z = -Height + Layer; z < -Height + 1.5f * Height * part; z += Layer)
                m.Cone(new(0, .1f, middle + z), new(0, .1f, middle + z + Layer), Width(z), Width(z + Layer), Grains, flat: .77f);

            static float Width(float z) => .03f + .86f * Sqrt(Max(0, 1 - z * z / (Height * Height)));
        }
    }

    /// <summary>Draws a gate: a painted slab, let down between blocks, under a disc.</summary>
    static void Gate(Model m, bool open)
    {
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++) m.Part().Box(new(side * .93f, 0, (i + .5f) * .51f), new(i % 2 == 0 ? .32f : .26f, .28f, .50f), i % 2 == 0 ? Pale : Rock, round: .03f);
        m.Part().Box(new(0, .14f, 1.0f), new(1.62f, .02f, 2.0f), Dark, round: 0);
        m.Part().Box(new(0, .02f, open ? 1.88f : .99f), new(1.6f, .12f, open ? .22f : 1.96f), Ochre, round: .01f);
        if (!open)
        {
            m.Part().Box(new(0, -.06f, 1.0f), new(1.24f, .04f, 1.62f), new Material(Palette.Ochre, Lift: -.10f, Grain: Flaked), round: .02f);
            foreach (int side in (int[])[-1, 1]) // two statues beside the door
                m.Part().Ball(new(side * .30f, -.10f, 1.52f), .085f, Deep).Part().Box(new(side * .30f, -.10f, 1.22f), new(.26f, .04f, .34f), Plaster, round: .02f)
                    .Part().Box(new(side * .30f, -.10f, .88f), new(.20f, .04f, .30f), Deep, .02f).Part().Box(new(side * .24f, -.10f, .56f), new(.06f, .04f, .36f), Plaster, 0)
                    .Part().Box(new(side * .37f, -.10f, .56f), new(.06f, .04f, .36f), Plaster, round: 0);
        }
        m.Part().Box(new(0, -.02f, 2.14f), new(2.2f, .30f, .24f), Rock, round: .02f).Part().Box(new(0, -.06f, 2.33f), new(2.42f, .40f, .14f), Pale, round: .04f);
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++)
                m.Part().Limb(new(side * .12f, -.20f, 2.18f - .04f * i), new(side * (.84f - .14f * i), -.20f, 2.22f - .07f * i), .035f, .02f, i == 1 ? Plaster : Gold);
        m.Part().Ball(new(0, -.19f, 2.16f), .13f, new Material(Palette.Blood, Gloss: .3f, Glow: .2f, Lift: .16f));
    }
}
