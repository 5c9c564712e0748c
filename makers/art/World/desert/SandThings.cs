namespace Art.World;

/// <summary>Things that lie in the desert: roads, stones, holes, and what fell from above.</summary>
public static class SandThings
{
    static readonly Material Pole = new(Palette.Leather, Lift: .06f), Wood = new(Palette.Wood, Lift: .08f, Grain: Workshop.Planks), Ochre = new(Palette.Ochre, Lift: .04f),
        Stone = new(Palette.Sand, Lift: .06f, Grain: Workshop.Worn), Chipped = new(Palette.Sand, Lift: -.08f, Grain: Workshop.Worn), Brass = new(Palette.Gold, .5f, Lift: .06f),
        Glass = new(Palette.Night, Gloss: .8f, Lift: -.10f), Edge = new(Palette.Violet, Gloss: .6f, Lift: -.04f), Red = new(Palette.Blood, Gloss: .2f, Lift: .08f),
        Paper = new(Palette.Bone, Lift: .10f), Dark = new(Palette.Midnight, Lift: -1), Rope = new(Palette.Ochre, Lift: .02f), Leather = new(Palette.Leather, .2f, Lift: .02f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. BaseCamp.Thing("milestone", Milestone, 128, (-9, 3, 12, 5), (8, 4, 14, 4)), .. BaseCamp.Thing("black_boulder", Boulder, 160, (-16, 9, 20, 5), (20, 8, 14, 6)),
        .. BaseCamp.Thing("well_head", WellHead, 192, (-26, 10, 16, 5)), .. BaseCamp.Thing("dug_sand", DugSand, 128),
        .. BaseCamp.Thing("barber_chair", BarberChair), .. BaseCamp.Thing("empty_mirror", EmptyMirror), .. BaseCamp.Thing("camp_gong", Gong),
        .. BaseCamp.Thing("field_desk", m => FieldDesk(m, isSigned: false)), ("field_desk_book", Prop(m => FieldDesk(m, true), size: 160)), .. BaseCamp.Thing("camp_cot", CampCot),
        .. BaseCamp.Thing("tip_bowl", TipBowl, 96),
        ("sand_track", Track()), ("cross_ways", CrossWays()), ("crater_ring", CraterRing()), ("star_pool", StarPool()), ("trench", Trench(112, 46, 0)),
        ("trench2", Trench(78, 62, 1)), ("trench3", Trench(96, 54, 2)), ("swept_carpet", Carpet(100)), ("carpet_runner", Carpet(196)),
    ];

    static void Milestone(Model m)
    {
        m.Part(.05f).Box(new(.02f, 0, .50f), new(.78f, .34f, 1.04f), Stone, round: .08f).Limb(new(-.16f, 0, 1.02f), new(.22f, 0, 1.04f), .20f, .19f, Stone);
        m.Part().Box(new(.02f, -.19f, .74f), new(.56f, .03f, .46f), new Material(Palette.Sand, Lift: -.14f), round: .02f);
        foreach (var (x, z, w) in ((float, float, int)[])[(.02f, .90f, 12), (.02f, .76f, 4), (.02f, .62f, 10)]) m.Mark(new(x, -.23f, z), Palette.Midnight[1], w, 2);
        m.Mark(new(.26f, -.20f, .34f), Palette.Sand[1], 1, 6).Mark(new(.22f, -.20f, .22f), Palette.Sand[1], 1, 4);
    }

    /// <summary>Draws a stone that fell from the sky.</summary>
    static void Boulder(Model m)
    {
        void Slab(Vector3 at, Vector3 size, float turn, float lean, Material glass) =>
            m.At(new Frame(at, new(Cos(turn), Sin(turn), lean), Vector3.Normalize(new(-Sin(turn), Cos(turn), .12f)), Vector3.Normalize(new(-lean, .1f, 1))))
            .Part().Box(default, size, glass, round: .10f).At(Frame.World);
        Slab(new(-.06f, .10f, .40f), new(1.30f, .70f, .92f), .22f, .10f, Glass);
        Slab(new(-.30f, .02f, .82f), new(.62f, .50f, .84f), -.34f, .26f, Glass);
        Slab(new(.46f, -.06f, .26f), new(.72f, .54f, .62f), .60f, -.30f, new Material(Palette.Night, Gloss: .8f, Lift: -.02f));
        Slab(new(.26f, .10f, .86f), new(.34f, .30f, .46f), .9f, -.44f, Edge);
        foreach (var (x, z) in ((float, float)[])[(-.5f, 1.02f), (.1f, .62f), (.56f, .30f), (-.28f, .34f)])
            m.Mark(new(x, -.46f, z), Palette.Frost[4], 1, 4, glow: .5f).Mark(new(x + .04f, -.46f, z + .04f), Palette.Violet[4], 1, 3, glow: .3f);
    }

    /// <summary>Draws a well: a winch and a rope.</summary>
    static void WellHead(Model m)
    {
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 12; i++)
            {
                float a = (i + row * .5f) * PI / 6;
                m.Part().Box(new(.80f * Cos(a), .52f * Sin(a), .15f + row * .26f), new(.42f, .26f, .25f), (i + row) % 3 == 0 ? Chipped : Stone, round: .06f);
            }
        m.Part().Cone(new(0, 0, .40f), new(0, 0, .44f), .66f, .66f, Dark, flat: .64f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .92f, 0, .1f), new(s * .84f, 0, 1.66f), .06f, .05f, Pole);
        m.Part().Limb(new(-1.0f, 0, 1.44f), new(1.14f, 0, 1.44f), .06f, .06f, Wood).Part().Limb(new(1.14f, 0, 1.44f), new(1.16f, -.04f, 1.16f), .03f, .03f, Pole)
            .Part().Limb(new(-.22f, 0, 1.44f), new(.20f, 0, 1.44f), .12f, .12f, Rope).Part().Limb(new(.02f, -.06f, 1.4f), new(.02f, -.06f, .42f), .02f, .02f, Rope);
        m.Part().SkinWorld(new(-1.1f, -.5f, 1.62f), new(1.1f, -.5f, 1.62f), new(0, .1f, 2.1f), new Material(Palette.Canvas, Lift: .06f), thick: .02f)
            .SkinWorld(new(-1.1f, -.5f, 1.62f), new(-1.0f, .3f, 1.9f), new(0, .1f, 2.1f), new Material(Palette.Canvas, Lift: .12f), thick: .02f)
            .SkinWorld(new(1.1f, -.5f, 1.62f), new(1.0f, .3f, 1.9f), new(0, .1f, 2.1f), new Material(Palette.Canvas, Lift: -.04f), thick: .02f);
    }

    /// <summary>Draws a heap of sand that was dug out there.</summary>
    static void DugSand(Model m)
    {
        Material sand = new(Palette.Sand, Lift: -.02f, Grain: p => Surface.Noise(p.X * 20 + 90, p.Z * 20 + p.Y * 12 + 90, 5, 3) > .68f ? -.08f : 0);
        m.Part(.12f).Cone(new(-.06f, 0, 0), new(-.10f, .04f, .66f), .74f, .05f, sand, flat: .66f).Cone(new(.42f, -.06f, 0), new(.40f, -.04f, .36f), .42f, .05f, sand, flat: .66f);
        m.Part().Limb(new(.20f, -.10f, .40f), new(.52f, .02f, 1.28f), .03f, .03f, Pole).Part().Limb(new(.42f, .02f, 1.30f), new(.62f, .02f, 1.24f), .035f, .035f, Pole)
            .Part().Box(new(.17f, -.12f, .40f), new(.22f, .05f, .26f), new Material(Palette.Steel, Gloss: .4f), round: .02f);
        m.Part().Box(new(-.34f, -.34f, .16f), new(.18f, .10f, .10f), new Material(Palette.Midnight, Lift: .14f), round: .03f)
            .Part().Box(new(-.02f, -.42f, .10f), new(.12f, .08f, .08f), Ochre, round: .03f);
    }

    static void BarberChair(Model m)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .10f), .42f, .36f, Brass, flat: .8f).Part().Cone(new(0, 0, .1f), new(0, 0, .48f), .10f, .10f,
            new Material(Palette.Steel, Gloss: .5f, Lift: .1f));
        m.Part(.04f).Box(new(0, 0, .56f), new(.80f, .62f, .18f), Red, round: .07f).Part(.04f).Box(new(0, .30f, 1.04f), new(.76f, .16f, .86f), Red, round: .08f)
            .Part(.04f).Box(new(0, .32f, 1.60f), new(.42f, .14f, .22f), Red, round: .06f);
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .46f, .22f, .86f), new(s * .46f, -.28f, .86f), .06f, .06f, Leather)
                .Part().Limb(new(s * .46f, -.20f, .84f), new(s * .42f, -.18f, .56f), .03f, .03f, Brass);
        // a cleaning cloth
        m.Part().Box(new(0, -.48f, .20f), new(.50f, .22f, .06f), Brass, round: .02f)
            .Part().SkinWorld(new(-.30f, -.06f, .68f), new(.34f, -.06f, .68f), new(.10f, -.44f, .40f), Paper, thick: .03f);
        for (int i = 0; i < 3; i++) m.Mark(new(-.2f + i * .2f, .20f, 1.1f), Palette.Blood[2], 1, 8);
    }

    static void EmptyMirror(Model m)
    {
        for (int i = 0; i < 14; i++)
        {
            Vector3 At(int k) => new(.46f * Cos(k * PI / 7), .02f, 1.24f + .68f * Sin(k * PI / 7));
            m.Part().Limb(At(i), At(i + 1), .065f, .065f, Brass);
        }
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .62f, .02f, .06f), new(s * .58f, .02f, 1.36f), .045f, .035f, Pole)
                .Part().Limb(new(s * .62f, -.26f, .03f), new(s * .62f, .26f, .03f), .05f, .05f, Pole).Part().Ball(new(s * .58f, .02f, 1.42f), .06f, Brass);
        m.Part().Limb(new(-.62f, .02f, .34f), new(.62f, .02f, .34f), .035f, .035f, Pole).Part().Ball(new(0, 0, 1.98f), .09f, Brass);
    }

    static void Gong(Model m)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .72f, 0, 0), new(s * .66f, 0, 1.78f), .06f, .05f, Pole).Part().Limb(new(s * .72f, -.28f, .04f), new(s * .72f, .28f, .04f), .05f, .05f, Pole);
        m.Part().Limb(new(-.86f, 0, 1.74f), new(.86f, 0, 1.74f), .06f, .06f, Pole);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .28f, 0, 1.74f), new(s * .26f, 0, 1.44f), .016f, .016f, Rope);
        m.Part().Cone(new(0, .02f, 1.02f), new(0, -.06f, 1.02f), .52f, .52f, Brass).Part().Cone(new(0, -.07f, 1.02f), new(0, -.09f, 1.02f), .40f, .40f,
            new Material(Palette.Gold, Gloss: .4f, Lift: -.10f)).Part().Ball(new(0, -.08f, 1.02f), .11f, Brass);
        m.Part().Limb(new(.62f, -.14f, 1.2f), new(.60f, -.16f, .62f), .025f, .025f, Pole).Part().Ball(new(.60f, -.16f, .56f), .085f, Red);
        m.Part().Box(new(0, -.04f, .30f), new(.52f, .04f, .22f), Paper, round: .01f).Mark(new(-.13f, -.08f, .30f), Palette.Ink, 3, 4).Mark(new(0, -.08f, .30f), Palette.Ink, 3, 4)
            .Mark(new(.13f, -.08f, .30f), Palette.Ink, 3, 4);
    }

    /// <summary>Draws a desk with an open book.</summary>
    static void FieldDesk(Model m, bool isSigned)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * .62f, 0, .36f), new(.34f, .56f, .72f), Wood, round: .02f).Part().Ball(new(s * .62f, -.30f, .50f), .035f, Brass)
                .Part().Ball(new(s * .62f, -.30f, .24f), .035f, Brass).Mark(new(s * .62f, -.30f, .37f), Palette.Wood[1], 8, 1);
        m.Part().Box(new(0, 0, .76f), new(1.80f, .72f, .08f), new Material(Palette.Wood, Gloss: .2f, Lift: .14f, Grain: Workshop.Planks), round: .02f)
            .Part().Box(new(0, -.02f, .81f), new(1.2f, .56f, .02f), new Material(Palette.Blood, Lift: -.06f), round: 0);
        foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .22f, -.04f, .87f), new(.42f, .46f, .07f), Paper, round: .02f);
        for (int i = 0; i < 4; i++) m.Mark(new(-.22f, .10f - i * .09f, .92f), Palette.Midnight[2], i % 2 == 0 ? 8 : 6, 1);
        if (isSigned) m.Mark(new(.16f, -.10f, .92f), Palette.Ink, 5, 1).Mark(new(.16f, -.10f, .92f), Palette.Ink, 1, 5); // a signature
        else m.Mark(new(.22f, .10f, .92f), Palette.Blood[3], 7, 1).Mark(new(.22f, -.10f, .92f), Palette.Ink, 9, 1);
        m.Part().Cone(new(.66f, .12f, .8f), new(.66f, .12f, .90f), .07f, .05f, new Material(Palette.Night, Gloss: .5f))
            .Part().Limb(new(.66f, .12f, .9f), new(.84f, .2f, 1.28f), .014f, .045f, Paper);
        m.Part().Cone(new(-.68f, .10f, .8f), new(-.68f, .10f, .86f), .10f, .08f, Brass)
            .Part().Cone(new(-.68f, .10f, .86f), new(-.68f, .10f, 1.14f), .055f, .05f, Paper).Flame(new(-.68f, .10f, 1.16f));
    }

    /// <summary>Draws a camp bed, made.</summary>
    static void CampCot(Model m)
    {
        foreach (float x in (float[])[-.78f, 0, .78f])
            m.Part().Limb(new(x - .12f, -.28f, 0), new(x + .12f, .28f, .36f), .028f, .028f, Pole)
                .Part().Limb(new(x + .12f, -.28f, 0), new(x - .12f, .28f, .36f), .028f, .028f, Pole);
        m.Part(.02f).Box(new(0, 0, .40f), new(1.84f, .66f, .09f), new Material(Palette.Canvas, Lift: .02f), round: .04f)
            .Part(.03f).Box(new(.20f, -.02f, .47f), new(1.36f, .70f, .07f), new Material(Palette.Midnight, Lift: .16f,
            Grain: p => Abs(p.X + .5f) < .05f || Abs(p.X + .38f) < .025f ? .34f : 0), round: .03f).Part(.04f).Blob(new(-.70f, 0, .52f), new(.21f, .27f, .09f), Paper);
    }

    /// <summary>Draws a bowl with money.</summary>
    static void TipBowl(Model m)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .06f), .26f, .22f, Ochre).Part().Cone(new(0, 0, .06f), new(0, 0, .62f), .08f, .08f, Ochre)
            .Part().Cone(new(0, 0, .62f), new(0, 0, .68f), .28f, .30f, Ochre);
        m.Part().Cone(new(0, 0, .68f), new(0, 0, .86f), .16f, .34f, new Material(Palette.Steel, Gloss: .8f, Lift: .12f))
            .Part().Cone(new(0, 0, .86f), new(0, 0, .88f), .29f, .29f, new Material(Palette.Gold, Gloss: .5f, Lift: .1f));
        for (int i = 0; i < 5; i++) m.Part().Ball(new(-.16f + i * .08f, .06f * Sin(i * 2.2f), .91f), .055f, Brass);
    }

    static float Ragged(int x, int y, int seed) => Surface.Noise(x + 300, y + 300, 13, seed) - .5f + .5f * (Surface.Noise(x + 300, y + 300, 5, seed) - .5f);

    /// <summary>Paints what wheels and hooves have done to sand, across a way of that many pixels; u is along it.</summary>
    static (Texel, float) Trodden(float u, float v, int seed, float half, float end)
    {
        float wander = 3 * Sin(u * .045f + seed), off = v - wander, side = Abs(off) / half + .5f * Ragged((int)u, (int)v, seed);
        if (side > 1 || end <= 0) return default;
        float strong = Min(1, end) * (side > .82f ? .5f : 1);
        float rut = Abs(Abs(off) - half * .46f);
        float blown = Surface.Noise(u + 500, off > 0 ? 30 : 3, 23, seed);
        if (rut < 2.2f && blown > .28f) return (new(Palette.Sand, rut < .8f && blown > .44f ? .55f : .63f), .8f * strong);
        if (rut < 3.2f && blown > .28f) return (new(Palette.Sand, .92f), .6f * strong);
        int hoof = (int)(u + 600) / 11;
        float hu = (u + 600) % 11 - 5, hv = off - (hoof % 2 == 0 ? 3.4f : -3.4f) - 1.4f * Sin(hoof * 2.1f);
        if (hu * hu / 5 + hv * hv / 2.2f < 1) return (new(Palette.Sand, .54f), .8f * strong);
        return (new(Palette.Sand, .80f), .42f * strong);
    }

    /// <summary>Draws six tiles of a road.</summary>
    static Sprite Track()
    {
        const int W = 208, H = 58;
        return Veil(W, H, (x, y) => Trodden(x, y - H / 2 + .5f, 3, 20, Min(x, W - 1 - x) / 26f + Ragged(x, y, 9))).PivotAt(W / 2, H / 2);
    }

    /// <summary>Draws two roads that cross.</summary>
    static Sprite CrossWays()
    {
        const int W = 272;
        return Veil(W, W, (x, y) =>
        {
            float u = x - W / 2 + .5f, v = y - W / 2 + .5f, end = (W / 2 - Max(Abs(u), Abs(v))) / 34f;
            var (across, a) = Trodden(u + 160, v, 3, 24, end + Ragged(x, y, 9));
            var (down, b) = Trodden(v + 160, u, 5, 24, end + Ragged(x, y, 8));
            return across.Ramp != null && (down.Ramp == null || across.Shade < down.Shade) ? (across, Max(a, b)) : (down, Max(a, b));
        }).PivotAt(W / 2, W / 2);
    }

    /// <summary>Draws a crater: a wall of sand, a floor of black glass, and cracks that run from the middle.</summary>
    static Sprite CraterRing()
    {
        const int W = 320, H = 268;
        return Veil(W, H, (x, y) =>
        {
            float u = (x + .5f) / W * 2 - 1,
                v = (y + .5f) / H * 2 - 1,
                d = Sqrt(u * u + v * v),
                a = Atan2(v, u) + 7,
                ragged = .5f * Ragged(x, y, 12);
            float ray = Surface.Noise(a * 60, 5, 9, 14);
            if (d > .74f + .26f * ray) return default;
            if (d > .74f + ragged * .1f) return (new(Palette.Night, .34f), .34f * (1 - (d - .74f) / .28f)); // soot, thrown far
            if (d > .68f + ragged * .08f) return (new(Palette.Sand, .80f + .17f * Sin(a + .8f) * 1.2f), .9f);
            if (d > .61f + ragged * .08f) return (new(Palette.Sand, .58f + .16f * Sin(a + .8f)), .85f);
            float turn = a * 9 / Tau + 20 + .55f * Ragged(x, y, 21) * Min(1, d * 3), crack = Abs(turn % 1 - .5f) * Tau / 9 * d * 130; // in pixels
            if (crack < 1.1f && d > .05f && d < .28f + .38f * Surface.Hash((int)turn, 6, 2))
                return d < .22f ? (new(Palette.Violet, .58f, Height: 0, Glow: .5f), .9f) : (new(Palette.Night, .10f), .9f);
            float slab = Surface.Noise(x, y, 22, 31);
            return (new(Palette.Night, .36f + (slab switch { > .62f => .07f, < .36f => -.05f, _ => 0 }) + .06f * (1 - d), Height: .8f), .80f);
        }).PivotAt(W / 2, H / 2);
    }

    /// <summary>Draws a pool in which stars are seen.</summary>
    static Sprite StarPool()
    {
        const int W = 124, H = 72;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float u = (x + .5f) / W * 2 - 1, v = (y + .5f) / H * 2 - 1, d = Sqrt(u * u + v * v) + .16f * Ragged(x, y, 4);
            if (d > .97f) return default;
            if (d > .88f) return new(Palette.Night, v < 0 ? .34f : .62f, Height: 1);
            if (d > .84f) return new(Palette.Frost, v < 0 ? .20f : .66f, Height: 0, v < 0 ? .2f : .6f);
            float star = Surface.Hash(x / 3, y / 3, 17);
            if (star > .955f && x % 3 == 1 && y % 3 == 1) return new(Palette.Frost, .98f, Height: 0, Glow: 1);
            if (star > .985f && (x % 3 == 1 || y % 3 == 1)) return new(Palette.Frost, .74f, Height: 0, Glow: 1);
            bool way = Abs(v + .5f * u - .1f) < .20f + .2f * Ragged(x, y, 6) && Surface.Hash(x, y, 18) > .88f;
            return new(way ? Palette.Frost : Palette.Midnight, way ? .52f : .22f + .10f * (1 - d), Height: 0, way ? .7f : .35f);
        }).Centred();
    }

    /// <summary>Draws a straight trench with strings along it, and numbers pinned to the finds.</summary>
    /// <param name="shape">a long one, a square one with a corner left standing, or a round one</param>
    static Sprite Trench(int wide, int high, int shape) => Surface.Paint(wide, high, Surface.Flat, (x, y) =>
    {
        int u = Math.Min(x, wide - 1 - x), v = Math.Min(y, high - 1 - y);
        float edge = Math.Min(u, v) + 2.6f * Ragged(x, y, 5);
        if (shape == 1) edge = Math.Min(edge, Math.Max(wide - 30 - x, high - 24 - y));
        if (shape == 2)
            edge = Math.Min(edge, 26 * (1 - Sqrt((x - wide / 2f) * (x - wide / 2f) * 4 / wide / wide + (y - high / 2f) * (y - high / 2f) * 4 / high / high)) + Ragged(x, y, 5));
        if (edge < 1.4f) return default;
        bool isNear = y > high / 2 && edge < 9;
        if (edge < 3.2f) return isNear ? new(Palette.Sand, .74f) : new(Palette.Sand, Surface.Noise(x, y, 12, 6) > .46f ? .92f : .78f); // what fell beside the sieve
        if (isNear) return new(Palette.Midnight, edge < 5 ? .40f : .56f); // below the near edge it is dark
        if (y < 20 && edge > 3) // its wall, in layers
        {
            float layer = y + 1.6f * Sin(x * .11f) + 1.2f * Sin(x * .05f + 2);
            if (layer < 7) return new(Palette.Sand, .70f);
            if (layer < 9.5f) return new(Palette.Ochre, .52f);
            if (layer < 13) return new(Palette.Sand, .62f);
            if (layer < 14.5f) return new(Palette.Midnight, .60f);
            return layer < 18 ? new(Palette.Ochre, .44f) : new(Palette.Sand, .46f);
        }
        int ladder = x - wide + 26;
        if (ladder is > 0 and < 10 && shape != 1 && y < 33) return ladder is 1 or 9 || y % 4 == 0 ? new(Palette.Leather, .74f) : new(Palette.Sand, .50f); // a ladder
        // the rim of a jar, and the jar is full of sand
        if (x is > 24 and < 36 && y is > 27 and < 34)
            return (x - 30) * (x - 30) / 30f + (y - 31) * (y - 31) / 9f < 1 ? new(Palette.Ochre, x < 30 ? .66f : .50f, Height: 2) : new(Palette.Sand, .56f);
        if (y is > 31 and < 36 && x is > 58 and < 70 && (x + y) % 5 != 0) return new(Palette.Midnight, .56f, Height: 1);
        if (y is > 23 and < 27 && x is 44 or 45 or 72 or 73 && y > 23 && y < 28) return new(Palette.Bone, .94f, Height: 1); // numbers
        return new(Palette.Sand, y < 25 + (x - 20) % 3 * .4f || x < 11 ? .48f : Surface.Noise(x, y * 2, 9, 3) > .64f ? .63f : .70f);
    }).Centred();

    /// <summary>Draws a carpet with a sun.</summary>
    static Sprite Carpet(int W)
    {
        const int H = 68;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            int u = Math.Min(x, W - 1 - x), v = Math.Min(y, H - 1 - y);
            if (u < 4) return y % 3 == 0 || u == 3 ? new(Palette.Ochre, .70f) : default; // fringes
            if (v < 1 || u < 5) return new(Palette.Blood, .30f);
            if (u < 8 || v < 4) return new(Palette.Blood, .46f, Height: 1);
            if (u < 11 || v < 7) return new(Palette.Ochre, (x + y) % 6 < 3 ? .72f : .58f, Height: 1);
            if (u < 13 || v < 9) return new(Palette.Midnight, .34f, Height: 1);
            float a = (x + (96 - W % 96) / 2 + 46.5f) % 96 - 47.5f, b = y - H / 2 + .5f, sun = Sqrt(a * a + b * b); // a sun every three tiles
            if (sun < 9) return new(Palette.Ochre, sun < 7 ? .76f : .54f, Height: 1);
            if (sun is > 11 and < 19 && Abs((Atan2(b, a) + 7) * 12 / Tau % 1 - .5f) < .16f) return new(Palette.Ochre, .66f, Height: 1);
            return new(Palette.Blood, .52f + (y % 4 == 0 ? -.05f : 0) + (Surface.Noise(x, y * 2, 11, 5) > .64f ? .05f : 0), Height: 1);
        }).Centred();
    }
}
