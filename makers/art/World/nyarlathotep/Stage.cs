namespace Art.World;

/// Indoors in the Realm: a parlour with three walls. Where the fourth should be, somebody sits and watches.
public static class Stage
{
    static readonly Material Brass = new(Palette.Gold, .4f, Lift: -.06f), Gilt = new(Palette.Gold, .5f, Lift: .02f), Tin = new(Palette.Steel, .3f, Lift: -.24f),
        Velvet = new(Palette.Blood, Lift: -.02f), Plush = new(Palette.Blood, Lift: -.16f), Oak = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Linen = new(Palette.Bone, Lift: .02f), China = new(Palette.Frost, .3f, Lift: .1f), Glove = new(Palette.Bone, Lift: .06f), Bulb = new(Palette.Flame, Glow: 1, Lift: .3f),
        Dark = new(Palette.Dusk, Lift: -.3f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("boards", Surface.Paint(128, 128, Surface.Flat, (x, y) => Boards((x + 128) % 128, (y + 128) % 128))),
        ("pit", Surface.Paint(128, 128, Surface.Flat, (x, y) => Pit((x + 128) % 128, (y + 128) % 128))),
        ("rose_paper", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => RosePaper((x + 128) % 128, y))), ("flat_canvas", FlatCanvas()),
        ("stage_lip", StageLip()), ("mark_cross", Mark(true)), ("mark_corner", Mark(false)), ("spot_pool", SpotPool()), ("spot_beam", SpotBeam()), ("roses", Roses()),
        ("programmes", Programmes()),
        .. Following("stalls", 8, look => Stalls(3, look)), .. Following("stalls2", 8, look => Stalls(8, look)), ("hot_footlights", Footlights()), ("set_parlour", SetParlour()),
        ("rope_stand", RopeStand()), ("bulb_mirror", BulbMirror()), ("hands_wall", HandsWall()), ("laid_table", LaidTable()), ("rolling_rack", RollingRack()), ("drape", Drape()),
        ("box_office", BoxOffice()), ("other_you", OtherYou(0)), ("other_you2", OtherYou(1)), ("other_you3", OtherYou(2)), ("other_you4", OtherYou(3)),
        ("other_you5", OtherYou(4)), ("other_you_back", BackOfYou()), ("worn_coat", WornCoat()), ("kettledrum", Kettledrum()), ("playing_stand", PlayingStand()),
        ("theatre_seats", TheatreSeats()), ("call_bell", CallBell()),
    ];

    /// They run towards the house. Where everybody stood to be seen, they are pale.
    static Texel Boards(int x, int y)
    {
        int board = x / 16, across = x % 16, along = (y + board * 53) % 128;
        float worn = Surface.Drift(x, y, 64, 12) * .7f + Surface.Drift(x, y, 16, 13) * .3f, vein = Surface.Drift(x * 8 % 128, y, 32, 20 + board);
        if (across == 0 || along == 0) return new(Palette.Wood, .19f, .1f);
        if (along is 3 or 125 && across is 4 or 11) return new(Palette.Steel, .20f);
        return new(Palette.Wood, .35f + .06f * Surface.Hash(board, 3, 5) + (vein > .74f ? -.04f : 0) + (worn > .64f ? .025f : 0), .3f);
    }

    /// A carpet that was red while the lights were on.
    static Texel Pit(int x, int y) => new(Palette.Blood, (x + y * 2) % 16 == 0 || (x - y * 2 + 256) % 16 == 0 ? .15f : .10f);

    /// Roses on flats of two tiles. The joints are where the wallpaper was in a hurry.
    static Texel RosePaper(int x, int y)
    {
        int u = x % 64, v = y;
        if (y < 5) return new(Palette.Leather, y == 4 ? .14f : .62f - .06f * y, 1.2f);
        if (u is 0 or 63) return new(Palette.Night, .05f, -1);
        if (u is 1 or 62) return new(Palette.Leather, .48f, .6f);
        if (y < 9) return new(Palette.Bone, y == 8 ? .30f : .66f - .05f * (y - 5), 1);
        float lit = -.0016f * y + (Surface.Noise(x, y, 16, 8, 5) > .72f ? -.05f : 0);
        if (y >= 48) // panels that are paint, shadows and all
        {
            if (y == 48) return new(Palette.Bone, .74f, 1);
            if (y < 51 || y > 67) return new(Palette.Bone, .60f + lit);
            int p = (u - 2) % 20, q = y - 51;
            bool frame = p is < 3 or > 16 || q is < 2 or > 14;
            return new(Palette.Bone, frame ? .58f + lit : p == 3 || q == 2 ? .32f : p == 16 || q == 14 ? .74f : .50f + lit);
        }
        int stripe = (u - 2) / 10;
        int cx = (u - 2) % 20 - 10, cy = (v - 9 + ((u - 2) / 20 % 2 == 0 ? 0 : 10)) % 20 - 10;
        float far = Sqrt(cx * cx + cy * cy * 1.2f);
        if (far < 4.6f) return new(Palette.Blood, far < 1.4f ? .50f : (cx + cy * 2 + 40) % 4 < 1.4f ? .58f : .74f + lit, .5f);
        if (far < 7 && Abs(cx) > Abs(cy) && Abs(cy + cx / 3) < 2) return new(Palette.Moss, .50f + lit);
        return new(Palette.Skin, (stripe % 2 == 0 ? .56f : .50f) + lit);
    }

    /// Gold leaf where it is seen from below.
    static Sprite StageLip() => new Canvas(256, 26).Over((x, y) =>
    {
        if (y < 4) return new(Palette.Wood, y == 0 ? .52f : .44f, y == 0 ? 1 : .6f);
        if (y == 4 || y > 23) return new(Palette.Night, .04f);
        int u = x % 32 - 16, v = y - 14;
        if (y is 5 or 6 or 22 or 23) return new(Palette.Gold, y is 5 or 22 ? .62f : .40f, 1);
        float fan = Sqrt(u * u * .6f + (v - 7) * (v - 7) * 1.3f);
        return fan < 13 && Abs(u) < 13 ? new(Palette.Gold, (int)(Atan2(v - 8, u) * 5 + 30) % 2 == 0 ? .52f : .34f, .8f) : new(Palette.Blood, .22f);
    }).Done(Surface.Upright, 0, 0);

    static Sprite Mark(bool cross) => new Canvas(16, 12).Over((x, y) =>
        (cross ? Abs(Abs(x - 8) - Abs(y - 6) * 1.3f) < 1.3f : x < 3 || y < 3) && Surface.Hash(x / 2, y / 2, 5) > .12f ? new(cross ? Palette.Bone : Palette.Frost, .54f) : default)
            .Done(Surface.Flat, 8, 6);

    /// A hard circle, as it falls on boards from far above.
    static Sprite SpotPool()
    {
        const int W = 132, H = 84;
        var s = new Sprite(W, H, W / 2, H / 2);
        for (int y = 0; y < H; y++)
            for (int x = 0; x < W; x++)
                if ((x - 65.5f) * (x - 65.5f) / (65 * 65) + (y - 41.5f) * (y - 41.5f) / (41 * 41) is var far && far < 1)
                    s.Set(x, y, Palette.Skin[5] & 0xffffff | (far > .92f ? 44u : 64u) << 24, Sprite.PackLight(Surface.Flat, .25f));
        return s;
    }

    /// The way it comes, full of dust.
    static Sprite SpotBeam()
    {
        const int W = 132, H = 236;
        var s = new Sprite(W, H, W / 2, H - 42);
        for (int y = 0; y < H; y++)
            for (int x = 0; x < W; x++)
            {
                float half = y < H - 42 ? 18 + 47f * y / (H - 42) : 65 * Sqrt(Max(0, 1 - (y - H + 42) * (y - H + 42) / (41f * 41))), edge = half - Abs(x - 65.5f);
                if (edge > 0) s.Set(x, y, Palette.Skin[5] & 0xffffff | (uint)((edge < 3 ? 12 : 22) * (.25f + .75f * y / H)) << 24, 0);
            }
        return s;
    }

    static Sprite Roses() => Workshop.Prop(m =>
    {
        for (int i = 0; i < 3; i++)
        {
            float a = .5f + i * 2.2f;
            Vector3 at = new(.16f * Cos(a) - .04f, .1f * Sin(a), .05f), end = at + new Vector3(.26f * Cos(a + .5f), .16f * Sin(a + .5f), -.02f);
            m.Part().Limb(at, end, .018f, .018f, new Material(Palette.Moss)).Part(.02f).Ball(at, .07f, new Material(Palette.Blood, Lift: .1f))
                .Ball(at + new Vector3(.03f, -.02f, .03f), .04f, new Material(Palette.Blood, Lift: .2f));
        }
    }, 48);

    static Sprite Programmes() => new Canvas(30, 18).Over((x, y) =>
    {
        for (int i = 1; i >= 0; i--)
        {
            float a = i == 0 ? .3f : -.4f, dx = x - 9 - i * 11, dy = y - 8 - i, u = dx * Cos(a) + dy * Sin(a), v = -dx * Sin(a) + dy * Cos(a);
            if (Abs(u) < 4.5f && Abs(v) < 6)
                return new(i == 0 ? Palette.Bone : Palette.Gold, Abs(v + 2) < 1 && Abs(u) < 3 ? .22f : Abs(v - 1) < 2.4f && Abs(u) < 2 ? .32f : .52f, 1);
        }
        return default;
    }).Done(Surface.Flat, 15, 9);

    /// Five pictures, from looking quite to the left to quite to the right: whoever has eyes here keeps them on the hero. The plain name looks straight ahead.
    public static IEnumerable<(string, Sprite)> Following(string name, int tiles, Func<float, Sprite> draw) =>
        Enumerable.Range(-2, 5).Select(i => (i == 0 ? name : $"{name}_look{i + 2}", draw(i * tiles * 8)));

    /// They have paid. Nobody has seen how they came in.
    /// <param name="at">where the hero is, from their middle</param>
    static Sprite Stalls(int seed, float at)
    {
        const int W = 200, H = 62;
        var c = new Canvas(W, H);
        for (int row = 0; row < 2; row++)
        {
            int foot = 36 + row * 20;
            for (int i = 0; i < 9 - row; i++)
            {
                int x = 14 + row * 11 + i * 21, who = (int)(Surface.Hash(i, row, seed) * 8), top = foot - 28 - (int)(4 * Surface.Hash(i, row, seed + 1));
                if (who == 7) continue; // late
                float edge = .40f;
                c.Disc(x, foot - 6, 10, 12, Palette.Leather, edge).Disc(x, foot - 5, 9.4f, 11.6f, Palette.Dusk, .12f); // shoulders, with the light of the stage on them
                // a top hat
                if (who is 0 or 1)
                    c.Rect(x - 5, top - 8, 10, 12, Palette.Leather, edge).Rect(x - 5, top - 7, 9, 12, Palette.Dusk, .10f).Rect(x - 8, top + 2, 16, 2, Palette.Dusk, .18f);
                c.Disc(x, top + 7, 7, 8, Palette.Leather, edge).Disc(x, top + 8, 6.6f, 7.6f, Palette.Dusk, .12f);
                // ears
                if (who == 2)
                    c.Shape(Palette.Dusk, .12f, 0, (x - 7, top + 4), (x - 8, top - 6), (x - 2, top + 1))
                        .Shape(Palette.Dusk, .12f, 0, (x + 7, top + 4), (x + 8, top - 6), (x + 2, top + 1));
                // a feather
                if (who == 3)
                    c.Disc(x + 2, top - 2, 4, 4, Palette.Leather, edge).Disc(x + 2, top - 1, 3.6f, 3.6f, Palette.Dusk, .12f)
                        .Shape(Palette.Violet, .5f, 0, (x + 3, top - 2), (x + 12, top - 12), (x + 9, top - 2));
                if (who == 4) c.Disc(x, top + 1, 9, 3, Palette.Dusk, .2f).Disc(x, top - 1, 6, 5, Palette.Dusk, .14f);
                int eyes = who == 6 ? 3 : 2, turn = Turn(at + W / 2 - x);
                for (int e = 0; e < eyes; e++)
                {
                    int ex = x - (eyes == 3 ? 6 : 4) + e * (eyes == 3 ? 5 : 6);
                    c.Rect(ex, top + 6 - (e == 1 && eyes == 3 ? 3 : 0), 3, 3, Palette.Gold, .86f, 0, 1)
                        .Rect(ex + 1 + turn, top + 6 - (e == 1 && eyes == 3 ? 3 : 0), 1, 2, Palette.Night, .1f);
                }
                // gloves
                if (Surface.Hash(i, row, seed + 3) > .6f)
                    c.Disc(x - 2, top + 20, 3.4f, 4, Palette.Bone, .72f, 1).Disc(x + 3, top + 19, 3.4f, 4, Palette.Bone, .86f, 1).Rect(x, top + 15, 1, 6, Palette.Bone, .4f);
            }
            for (int i = 0; i < 9 - row; i++) // the seats before them
            {
                int x = 14 + row * 11 + i * 21;
                c.Over((px, py) =>
                {
                    float u = Abs(px - x), arch = foot - 8 + u * u * .035f;
                    if (u > 9.5f || py < arch || py > foot + 4) return default;
                    return u > 8 || py < arch + 1.6f ? new(Palette.Gold, py < arch + 1.6f ? .56f : .34f, 1)
                        : new(Palette.Blood, .40f - .018f * (py - arch) + ((px + py) % 6 == 0 && (px - py + 600) % 6 == 0 ? -.12f : 0), .6f);
                });
            }
        }
        return c.Sawn(W / 2, H - 1, 0);
    }

    /// Which way a pupil lies whose owner sees somebody so far to the right.
    public static int Turn(float away) => Abs(away) < 14 ? 0 : Sign(away);

    /// Gas, and shells behind it, so that the house sees only what it has paid for.
    static Sprite Footlights() => Workshop.Prop(m =>
    {
        m.Part().Box(new(0, .04f, .04f), new(3f, .34f, .08f), Tin, .02f);
        for (int i = 0; i < 5; i++)
        {
            float x = -1.2f + i * .6f;
            m.Flame(new(x, .12f, .2f), 1.5f);
            for (int k = -3; k < 4; k++)
                m.Part(.005f).Limb(new(x + k * .02f, -.14f, .05f), new(x + .2f * Sin(k * .42f), -.13f, .07f + .22f * Cos(k * .42f)), .02f, .042f, k % 2 == 0 ? Gilt : Brass);
        }
    }, 128, 30);

    /// Home, one inch deep: the fire is red paper, and the clock is always right.
    static Sprite SetParlour()
    {
        const int W = 112, H = 100, Foot = 94, M = 54;
        var c = new Canvas(W, H);
        c.Over((x, y) => x is >= 6 and < 102 && y >= 12 + (x < 30 ? (30 - x) / 4 : 0)
            && y < Foot ? RosePaper((x + 30) % 62 + 1, y < 74 ? 10 + (y - 12) * 37 / 62 % 37 : 50 + (y - 74)) : default);
        c.Rect(6, 74, 96, 20, Palette.Bone, .52f).Rect(6, 74, 96, 2, Palette.Bone, .80f, 1).Rect(6, 90, 96, 4, Palette.Bone, .66f, 1);
        c.Rect(M - 26, 50, 52, 44, Palette.Bone, .78f, 1.4f).Rect(M - 30, 46, 60, 5, Palette.Bone, .94f, 2).Rect(M - 29, 51, 58, 1, Palette.Leather, .4f)
            .Rect(M - 17, 60, 34, 34, Palette.Night, .12f, 0);
        c.Over((x, y) => x > M - 13 && x < M + 13 && y < 92 && y > 70 + 6 * Abs(Sin(x * .5f)) + Abs(x - M) * .6f ? new(Palette.Flame, y > 82 ? .74f : .44f, .4f) : default)
            .Rect(M - 14, 89, 29, 3, Palette.Leather, .36f, 1);
        c.Disc(M, 36, 8, 8, Palette.Gold, .60f, 1.2f).Disc(M, 36, 6, 6, Palette.Bone, .96f).Rect(M, 32, 1, 5, Palette.Night, .1f).Rect(M, 36, 4, 1, Palette.Night, .1f)
            .Rect(M - 8, 43, 17, 3, Palette.Gold, .5f, 1);
        foreach (int side in (int[])[-1, 1])
            c.Disc(M + side * 22, 42, 4, 4, Palette.Frost, .62f, 1).Rect(M + side * 22 - 1, 30, 1, 10, Palette.Moss, .5f).Disc(M + side * 22, 29, 3, 3, Palette.Blood, .72f, 1);
        c.Rect(14, 24, 14, 18, Palette.Gold, .6f, 1).Rect(16, 26, 10, 14, Palette.Frost, .56f).Disc(21, 34, 3, 4, Palette.Skin, .7f).Rect(84, 22, 12, 22, Palette.Gold, .6f, 1)
            .Rect(86, 24, 8, 18, Palette.Moss, .4f).Disc(90, 32, 2.6f, 3.4f, Palette.Skin, .7f);
        return c.Sawn(M, Foot, 3);
    }

    static Sprite RopeStand() => Workshop.Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Cone(new(side * .68f, 0, 0), new(side * .68f, 0, .07f), .17f, .12f, Brass).Limb(new(side * .68f, 0, .05f), new(side * .68f, 0, .78f), .035f, .03f, Brass)
                .Part().Ball(new(side * .68f, 0, .86f), .075f, Gilt);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(-.66f + i * .165f, -.03f, .74f - .30f * Sin(i * PI / 8)))], .055f, .055f, Velvet);
    }, 96);

    /// Whoever sits before it is already in it.
    static Sprite BulbMirror() => Workshop.Prop(m =>
    {
        m.Part().Box(new(0, 0, .62f), new(1.5f, .5f, .08f), new Material(Palette.Bone, Lift: -.08f), .03f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * .54f, 0, .3f), new(.38f, .44f, .58f), new Material(Palette.Bone, Lift: -.16f), .02f)
                .Part().Box(new(side * .54f, -.23f, .4f), new(.3f, .03f, .2f), new Material(Palette.Bone, Lift: -.06f), .01f)
                .Part().Ball(new(side * .54f, -.27f, .4f), .03f, Brass);
        m.Part().Box(new(0, .16f, 1.28f), new(1.32f, .08f, 1.2f), Gilt, .06f).Part().Box(new(0, .1f, 1.28f), new(1.04f, .04f, .92f), new Material(Palette.Frost, .4f, Lift: -.34f),
            0);
        m.Part().Blob(new(.05f, .07f, 1.08f), new(.26f, .02f, .2f), Dark).Blob(new(.05f, .07f, 1.36f), new(.12f, .02f, .15f), Dark)
            .Mark(new(0, .04f, 1.38f), Palette.Gold[5], 2, 2, 1).Mark(new(.11f, .04f, 1.38f), Palette.Gold[5], 2, 2, 1);
        for (int i = 0; i < 5; i++) foreach (int side in (int[])[-1, 1]) m.Part().Ball(new(side * .6f, .08f, .84f + i * .22f), .055f, Bulb);
        for (int i = 0; i < 4; i++) m.Part().Ball(new(-.36f + i * .24f, .08f, 1.82f), .055f, Bulb);
        m.Part().Cone(new(-.4f, -.1f, .66f), new(-.4f, -.1f, .8f), .08f, .08f, new Material(Palette.Skin))
            .Part().Blob(new(-.16f, -.12f, .7f), new(.09f, .07f, .04f), new Material(Palette.Blood))
            .Part().Cone(new(.42f, -.08f, .66f), new(.42f, -.08f, .88f), .05f, .04f, new Material(Palette.Violet, .4f));
    }, 128, 24);

    /// They have clapped all evening, and are in the way.
    static Sprite HandsWall()
    {
        const int W = 140, H = 92;
        var c = new Canvas(W, H);
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 8 - row % 2; i++)
            {
                int x = 12 + row % 2 * 8 + i * 16 + (int)(3 * Surface.Hash(i, row, 1)), y = 26 + row * 17 + (int)(4 * Surface.Hash(i, row, 2));
                float lean = (Surface.Hash(i, row, 3) - .5f) * .5f, tone = .58f + .08f * row;
                // a sleeve
                c.Over((px, py) => Abs(px - x - (py - y) * lean * .4f) < 4.4f && py > y + 5 && py < y + 26 ? new(Palette.Night, .20f - .004f * (py - y), .6f) : default);
                c.Rect(x - 4, y + 5, 9, 3, Palette.Bone, tone - .14f, 1).Disc(x, y + 1, 5.4f, 5.4f, Palette.Night, .05f).Disc(x, y + 1, 4.8f, 4.8f, Palette.Bone, tone, 1);
                for (int f = 0; f < 4; f++)
                {
                    float fx = x - 4 + f * 2.7f + lean * 5, tall = f is 1 or 2 ? 10 : 8;
                    c.Over((px, py) => py <= y && py > y - tall && px >= fx - lean * (y - py) * -.3f - .2f
                        && px < fx + lean * (y - py) * .3f + 2 ? new(Palette.Bone, tone + .06f - (py == (int)(y - tall / 2) ? .12f : 0), 1) : default);
                }
                int thumb = (i + row) % 2 == 0 ? 1 : -1;
                c.Shape(Palette.Bone, tone - .04f, 1, (x + thumb * 3, y + 3), (x + thumb * 8, y - 3), (x + thumb * 9, y - 1), (x + thumb * 5, y + 6));
            }
        return c.Cut((x, y) => y > 88).Sawn(W / 2, 88, 0);
    }

    /// For four. Three of the cups are painted.
    static Sprite LaidTable() => Workshop.Prop(m =>
    {
        foreach (float x in (float[])[-2.6f, 2.6f]) foreach (float y in (float[])[-.36f, .36f]) m.Part().Limb(new(x, y, 0), new(x, y, .5f), .05f, .07f, Oak);
        Material cloth = new(Palette.Bone, Lift: .0f, Grain: p => p.Z < .66f ? .10f * Sin(p.X * 11) - .05f : 0);
        m.Part().Box(new(0, 0, .52f), new(5.9f, 1.1f, .34f), cloth, .05f).Part().Box(new(0, 0, .71f), new(5.84f, 1.04f, .04f), Linen, .02f)
            .Part().Box(new(0, 0, .735f), new(5.6f, .34f, .02f), new Material(Palette.Blood, Lift: .04f), 0);
        for (int i = 0; i < 24; i++) m.Mark(new(-2.9f + i * .252f, -.58f, .37f), Palette.Blood[3], 3, 1);
        m.Part().Cone(new(0, 0, .74f), new(0, 0, .8f), .14f, .05f, China).Limb(new(0, 0, .78f), new(0, 0, 1.24f), .03f, .03f, Brass)
            .Part().Cone(new(0, 0, .92f), new(0, 0, .95f), .42f, .44f, China).Part().Cone(new(0, 0, 1.2f), new(0, 0, 1.23f), .27f, .29f, China);
        foreach (float x in (float[])[-.26f, .02f, .26f])
            m.Part().Box(new(x, -.16f, 1.03f), new(.2f, .22f, .13f), new Material(Palette.Skin, Lift: .08f), .02f)
                .Part().Box(new(x, -.16f, 1.11f), new(.21f, .23f, .05f), Linen, .02f).Part().Ball(new(x, -.16f, 1.17f), .04f, new Material(Palette.Blood, .3f));
        m.Part(.03f).Ball(new(0, 0, 1.3f), .1f, new Material(Palette.Skin, Lift: .1f)).Part().Ball(new(0, -.02f, 1.42f), .05f, new Material(Palette.Blood, .3f));
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Cone(new(side * 1.1f, 0, .74f), new(side * 1.1f, 0, .8f), .1f, .05f, Brass).Limb(new(side * 1.1f, 0, .78f), new(side * 1.1f, 0, 1.06f), .03f, .03f, Brass)
                .Part().Limb(new(side * 1.1f, 0, 1.06f), new(side * 1.1f, 0, 1.3f), .035f, .035f, Linen);
            m.Flame(new(side * 1.1f, 0, 1.3f));
            foreach (float x in (float[])[1.7f, 2.4f])
                m.Part().Cone(new(side * x, -.26f, .74f), new(side * x, -.26f, .77f), .19f, .2f, China)
                    .Part().Cone(new(side * x, -.26f, .77f), new(side * x, -.26f, .9f), .06f, .09f, China);
        }
        m.Part(.03f).Ball(new(-.62f, -.2f, .87f), .13f, China).Tube([new(-.5f, -.2f, .84f), new(-.38f, -.22f, .96f)], .03f, .02f, China)
            .Part().Ball(new(-.62f, -.2f, 1.02f), .035f, Gilt);
    }, 224);

    /// Tonight's company, and some of them are in it.
    static Sprite RollingRack() => Workshop.Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * 1.3f, -.24f, .1f), new(side * 1.3f, .24f, .1f), .035f, .035f, Tin)
                .Limb(new(side * 1.3f, 0, .1f), new(side * 1.3f, 0, 1.62f), .035f, .035f, Tin)
                .Part().Ball(new(side * 1.3f, -.24f, .06f), .06f, Dark).Ball(new(side * 1.3f, .24f, .06f), .06f, Dark);
        m.Part().Limb(new(-1.3f, 0, 1.62f), new(1.3f, 0, 1.62f), .035f, .035f, Brass);
        Material[] cloth = [new(Palette.Khaki, Lift: -.04f), new(Palette.Violet, Lift: .04f), new(Palette.Blood), new(Palette.Bone, Lift: -.04f), new(Palette.Teal),
            new(Palette.Night, Lift: .08f), new(Palette.Gold, Lift: -.1f), new(Palette.Leather)];
        for (int i = 0; i < 8; i++)
        {
            float x = -1.06f + i * .3f, low = .34f + .22f * Surface.Hash(i, 4);
            m.Part().Tube([new(x, 0, 1.62f), new(x + .03f, 0, 1.54f), new(x, -.02f, 1.5f)], .015f, .015f, Tin);
            m.Part(.04f).Limb(new(x - .07f, -.05f, 1.40f), new(x + .07f, -.05f, 1.40f), .08f, .08f, cloth[i])
                .Cone(new(x, -.05f, 1.42f), new(x, -.05f, low), .13f, .19f, cloth[i], .8f)
                .Part(.02f).Limb(new(x + .12f, -.16f, 1.34f), new(x + .14f, -.2f, .82f), .06f, .05f, cloth[i]);
            // this one has feet
            if (i is 2 or 6)
                foreach (int foot in (int[])[-1, 1])
                    m.Part(.02f).Blob(new(x + foot * .07f, -.12f, .05f), new(.055f, .1f, .05f), Dark)
                        .Limb(new(x + foot * .07f, -.06f, .06f), new(x + foot * .06f, -.05f, low), .04f, .05f, new Material(Palette.Night));
        }
    }, 160);

    /// Half a curtain, held back for somebody.
    static Sprite Drape() => Workshop.Prop(m =>
    {
        for (int i = 0; i < 6; i++)
        {
            float x = -.56f + i * .2f, waist = -.50f + i * .09f, foot = -.56f + i * .13f, y = -.06f * (i % 2);
            m.Part(.03f).Limb(new(x, y, 2.9f), new(waist, y, 1.1f), .13f, .08f, Velvet).Limb(new(waist, y, 1.1f), new(foot, y, .08f), .08f, .12f, Velvet);
        }
        m.Part().Cone(new(-.28f, -.05f, 1.03f), new(-.28f, -.05f, 1.17f), .36f, .36f, Gilt, .6f).Part().Limb(new(-.02f, -.22f, 1.06f), new(.02f, -.24f, .72f), .03f, .07f, Gilt);
        for (int i = 0; i < 9; i++) m.Mark(new(-.66f + i * .1f, -.16f, .06f), Palette.Gold[4], 2, 2);
    }, 224, 16);

    /// The man in it has sold you already.
    static Sprite BoxOffice() => Workshop.Prop(m =>
    {
        m.Part().Box(new(0, 0, .46f), new(1.9f, .8f, .92f), new Material(Palette.Blood, Lift: -.04f), .03f).Part().Box(new(0, -.04f, .94f), new(2.04f, .94f, .08f), Gilt, .02f);
        for (int i = -1; i < 2; i++)
            m.Part().Box(new(i * .6f, -.41f, .46f), new(.46f, .04f, .6f), Gilt, .02f).Part().Box(new(i * .6f, -.43f, .46f), new(.38f, .04f, .52f),
                new Material(Palette.Blood, Lift: .04f), .02f);
        m.Part().Box(new(0, .14f, 1.5f), new(1.7f, .4f, 1.04f), Dark, .02f);
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .86f, -.1f, 1.5f), new(.14f, .5f, 1.06f), Gilt, .03f);
        m.Part(.03f).Ball(new(0, -.06f, 1.42f), .17f, new Material(Palette.Dusk, Lift: .02f))
            .Blob(new(0, -.04f, 1.14f), new(.32f, .1f, .18f), new Material(Palette.Dusk, Lift: .02f)).Mark(new(-.07f, -.24f, 1.44f), Palette.Gold[4], 2, 2, 1)
            .Mark(new(.06f, -.24f, 1.44f), Palette.Gold[4], 2, 2, 1);
        for (int i = 0; i < 7; i++) if (i != 3) m.Part().Limb(new(-.66f + i * .22f, -.26f, 1.0f), new(-.66f + i * .22f, -.26f, 2.0f), .018f, .018f, Brass);
        m.Part().Box(new(0, -.06f, 2.06f), new(2.0f, .62f, .14f), Gilt, .03f).Part(.02f).Cone(new(0, 0, 2.12f), new(0, 0, 2.5f), .98f, .12f,
            new Material(Palette.Blood, Lift: .02f, Grain: p => (int)((Atan2(p.Y, p.X) + 4) * 3.2f) % 2 == 0 ? .26f : 0), .5f).Part().Ball(new(0, 0, 2.56f), .1f, Gilt);
        for (int i = 0; i < 8; i++) m.Part().Ball(new(-.84f + i * .24f, -.38f, 2.06f), .045f, Bulb);
    }, 192, 24);

    /// The hero in a better life: in fur, with a family, with a book in its ninth printing, with a mayor. They look up when somebody comes in. The fifth wears a very good coat,
    /// and looks at your hands.
    /// The back of a wall, when it lies: canvas, and a lath each two tiles.
    static Sprite FlatCanvas() => Surface.Paint(64, 64, Surface.Flat, (x, y) => x < 4 || y < 4
        ? new(Palette.Wood, .40f + (x == 0 || y == 0 ? .14f : x == 3 || y == 3 ? -.16f : 0), .6f)
            : new(Palette.Khaki, .44f + .05f * Surface.Noise(x, y, 9, 4) + ((x + y) % 3 == 0 ? .02f : 0)));

    /// Turned to the wall. Somebody has written on it what it cost.
    static Sprite BackOfYou()
    {
        const int W = 46, H = 62, M = 22;
        var c = new Canvas(W, H).Rect(2, 2, 41, 56, Palette.Wood, .34f, 1).Rect(4, 4, 37, 52, Palette.Wood, .50f, 1.6f).Rect(8, 8, 29, 44, Palette.Khaki, .58f, .4f);
        c.Glaze((x, y, it) => it.Height < .5f ? it with { Shade = it.Shade - .12f * Surface.Noise(x, y, 9, 4) } : it);
        c.Rect(8, 28, 29, 4, Palette.Wood, .44f, 1.4f).Rect(M - 1, 8, 3, 44, Palette.Wood, .40f, 1.2f).Rect(11, 36, 9, 1, Palette.Night, .2f).Rect(11, 39, 6, 1, Palette.Night, .2f)
            .Rect(27, 41, 7, 7, Palette.Bone, .86f, .8f).Rect(29, 43, 3, 1, Palette.Blood, .5f);
        for (int x = 9; x < 36; x++) c.Rect(x, 13 + (int)(3 * Sin((x - 9) * PI / 27)), 1, 1, Palette.Steel, .7f, 1.8f); // the wire it hangs on
        return c.Sawn(M, 50, 1);
    }

    static Sprite OtherYou(int life)
    {
        const int W = 46, H = 62, M = 22;
        var c = new Canvas(W, H);
        c.Rect(2, 2, 41, 56, Palette.Gold, .46f, 1).Rect(3, 3, 39, 54, Palette.Gold, .68f, 2).Rect(6, 6, 33, 48, Palette.Gold, .36f, .6f)
            .Rect(7, 7, 31, 46, life == 1 ? Palette.Teal : life == 2 ? Palette.Blood : life == 3 ? Palette.Frost : life == 4 ? Palette.Violet : Palette.Moss, .30f);
        c.Glaze((x, y, it) => it.Height == 0 ? it with { Shade = it.Shade + .10f * (1 - Sqrt((x - 18f) * (x - 18f) + (y - 22f) * (y - 22f)) / 26) }
            : (x + y) % 7 == 0 && it.Height == 2 ? it with { Shade = .86f } : default);
        Ramp coat = life == 0 ? Palette.Fur : life is 1 or 3 ? Palette.Night : life == 4 ? Palette.Leather : Palette.Khaki;
        c.Over((x, y) => y is > 33 and < 53 && Abs(x - M) < 8 + (y - 34) * .4f ? new(coat, .50f + (x < M ? .08f : -.06f) + (life == 0 ? .12f * Surface.Hash(x / 2, y / 2, 3) : 0),
            .4f) : default);
        c.Shape(Palette.Bone, .86f, 0, (M - 3, 34), (M + 4, 34), (M + 1, 43)).Rect(M, 36, 1, 6, Palette.Blood, .6f).Disc(M, 25, 6.4f, 8, Palette.Skin, .70f, .6f)
            .Over((x, y) => x > M + 2 && (x - M) * (x - M) / 41f + (y - 25) * (y - 25) / 64f <= 1 ? new(Palette.Skin, .54f, .6f) : default);
        c.Over((x, y) => y < 22 + (Abs(x - M) > 4 ? 4 : 0) && (x - M) * (x - M) / 56f + (y - 24) * (y - 24) / 90f <= 1 ? new(Palette.Leather, .44f + (x < M ? .12f : 0), .6f)
            : default);
        foreach (int side in (int[])[-1, 1])
            c.Rect(M + side * 3 - (side < 0 ? 1 : 0), 25, 2, 2, Palette.Bone, .98f).Rect(M + side * 3 - (side < 0 ? 0 : 1) + (side > 0 ? 1 : 0), life is 2 or 4 ? 26 : 25, 1, 2,
                Palette.Night, .1f);
        c.Rect(M - 2, 30, 5, 1, Palette.Blood, .5f);
        if (life == 1)
            c.Disc(12, 45, 4, 5, Palette.Skin, .66f).Disc(12, 41, 4, 3, Palette.Gold, .6f).Disc(33, 46, 4, 5, Palette.Skin, .62f).Disc(33, 42, 4, 3, Palette.Leather, .5f)
                .Rect(10, 45, 1, 1, Palette.Night, .1f).Rect(13, 45, 1, 1, Palette.Night, .1f).Rect(31, 46, 1, 1, Palette.Night, .1f).Rect(34, 46, 1, 1, Palette.Night, .1f);
        if (life == 2) c.Rect(M - 7, 44, 15, 8, Palette.Blood, .66f, 1).Rect(M, 44, 1, 8, Palette.Bone, .9f, 1).Rect(M - 5, 46, 4, 1, Palette.Gold, .8f);
        // they shake hands, for ever
        if (life == 3)
            c.Disc(11, 48, 7, 8, Palette.Blood, .46f).Disc(11, 34, 5, 6, Palette.Skin, .64f).Rect(6, 24, 10, 6, Palette.Night, .24f).Rect(4, 30, 14, 2, Palette.Night, .3f)
                .Rect(9, 34, 1, 2, Palette.Night, .1f).Rect(13, 34, 1, 2, Palette.Night, .1f).Disc(11, 46, 3, 3, Palette.Gold, .86f).Rect(16, 46, 8, 3, Palette.Skin, .74f);
        // its eyes are cast down
        if (life == 4)
            c.Shape(Palette.Night, .34f, 1, (M - 8, 35), (M - 2, 34), (M - 1, 50), (M - 6, 44)).Shape(Palette.Night, .26f, 1, (M + 9, 35), (M + 3, 34), (M + 1, 50), (M + 6, 44))
                .Rect(M - 5, 24, 4, 2, Palette.Skin, .56f).Rect(M + 2, 24, 4, 2, Palette.Skin, .50f).Rect(M + 3, 48, 2, 2, Palette.Gold, .9f);
        c.Rect(M - 7, 55, 15, 4, Palette.Gold, .82f, 2.4f).Rect(M - 5, 57, 11, 1, Palette.Leather, .3f);
        return c.Sawn(M, 50, 1);
    }

    /// It has feet.
    static Sprite WornCoat() => Workshop.Prop(m =>
    {
        Material tweed = new(Palette.Leather, Lift: -.06f, Grain: p => (int)((p.X + 9) * 20) % 3 == 0 || (int)((p.Z + 9) * 20) % 4 == 0 ? .07f : 0);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Blob(new(side * .1f, -.08f, .05f), new(.07f, .13f, .06f), new Material(Palette.Night, .4f, Lift: .04f))
                .Limb(new(side * .1f, 0, .08f), new(side * .08f, 0, .4f), .05f, .05f, new Material(Palette.Night));
        m.Part(.05f).Cone(new(0, 0, .3f), new(0, 0, 1.2f), .27f, .19f, tweed, .75f).Limb(new(-.17f, 0, 1.2f), new(.17f, 0, 1.2f), .1f, .1f, tweed);
        foreach (int side in (int[])[-1, 1]) m.Part(.03f).Limb(new(side * .25f, -.02f, 1.16f), new(side * .3f, -.05f, .62f), .075f, .07f, tweed);
        m.Part().Box(new(0, -.17f, .8f), new(.03f, .04f, .84f), Dark, 0).Part().Blob(new(0, -.02f, 1.29f), new(.11f, .09f, .04f), Dark)
            .Part().Limb(new(0, 0, 1.3f), new(0, 0, 1.42f), .015f, .015f, Tin).Part().Tube([new(0, 0, 1.42f), new(.05f, 0, 1.48f), new(0, 0, 1.53f), new(-.05f, 0, 1.49f)], .015f,
            .015f, Tin);
        for (int i = 0; i < 3; i++) m.Mark(new(.06f, -.2f, .66f + i * .18f), Palette.Gold[3], 1, 1);
    }, 96);

    static Sprite Kettledrum() => Workshop.Prop(m =>
    {
        Workshop.Legs(m, .34f, .26f, .5f, Tin, .03f);
        m.Part().Blob(new(0, 0, .62f), new(.56f, .54f, .48f), new Material(Palette.Leather, .7f, Lift: .08f)).Part().Cone(new(0, 0, .66f), new(0, 0, .8f), .59f, .59f, Brass)
            .Part().Cone(new(0, 0, .79f), new(0, 0, .83f), .54f, .54f, new Material(Palette.Bone, Lift: .04f));
        for (int i = 0; i < 6; i++)
            m.Part().Limb(new(Cos(i * 1.05f + .5f) * .6f, Sin(i * 1.05f + .5f) * .6f, .62f), new(Cos(i * 1.05f + .5f) * .6f, Sin(i * 1.05f + .5f) * .6f, .9f), .025f, .025f, Gilt);
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * .3f, -.2f, .86f), new(side * .04f, .16f, .87f), .018f, .018f, Oak).Ball(new(side * .04f, .16f, .88f), .055f, Linen);
    }, 96);

    /// The page turns by itself. It has never been seen to turn back.
    static Sprite PlayingStand() => Workshop.Prop(m =>
    {
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .2f), new(.26f * Cos(i * 2.1f + .5f), .2f * Sin(i * 2.1f + .5f), .03f), .025f, .03f, Brass);
        m.Part().Limb(new(0, 0, .16f), new(0, 0, .92f), .03f, .025f, Brass).Part().Ball(new(0, 0, .5f), .05f, Gilt);
        Frame desk = Frame.World.Move(0, -.02f, 1.1f).Turn(pitch: -.35f);
        m.Part().At(desk).Box(default, new(.66f, .04f, .46f), Brass, .02f).Part().Box(new(-.15f, -.04f, .02f), new(.28f, .02f, .38f), Linen, 0)
            .Part().Box(new(.15f, -.04f, .02f), new(.28f, .02f, .38f), Linen, 0);
        for (int row = 0; row < 3; row++)
            foreach (int side in (int[])[-1, 1])
                m.Mark(new(side * .15f, -.06f, .12f - row * .11f), Palette.Night[1], 6, 1).Mark(new(side * .15f + .04f * (row - 1), -.06f, .15f - row * .11f), Palette.Ink, 1, 2);
        m.At(Frame.World).Part().Tube([new(.3f, -.05f, 1.3f), new(.34f, -.1f, 1.46f), new(.2f, -.16f, 1.5f)], .018f, .018f, Brass)
            .Part().Cone(new(.12f, -.18f, 1.44f), new(.24f, -.16f, 1.5f), .1f, .05f, new Material(Palette.Moss, Glow: .7f, Lift: .06f));
    }, 96);

    /// A card on each.
    static Sprite TheatreSeats() => Workshop.Prop(m =>
    {
        for (int i = 0; i < 4; i++)
        {
            float x = -1.08f + i * .72f;
            m.Part(.03f).Box(new(x, .14f, .62f), new(.6f, .14f, .62f), Velvet, .07f).Blob(new(x, .14f, .9f), new(.28f, .08f, .12f), Velvet)
                .Part().Box(new(x, .08f, .62f), new(.44f, .08f, .44f), new Material(Palette.Blood, Lift: .08f), .04f);
            m.Part().Box(new(x, -.12f, .38f), new(.58f, .44f, .14f), new Material(Palette.Blood, Lift: .06f), .06f)
                .Part().Box(new(x + .04f, -.16f, .465f), new(.2f, .13f, .02f), Linen, 0).Mark(new(x + .04f, -.17f, .48f), Palette.Ink, 4, 1);
        }
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(-1.44f + i * .72f, -.06f, .34f), new(.09f, .5f, .66f), Gilt, .03f).Part().Box(new(-1.44f + i * .72f, -.1f, .68f), new(.12f, .46f, .07f), Oak, .02f);
    }, 128);

    static Sprite CallBell() => Workshop.Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .2f, .14f, Tin).Limb(new(0, 0, .06f), new(0, 0, 1.2f), .035f, .03f, Tin)
            .Limb(new(0, 0, 1.2f), new(.16f, -.02f, 1.3f), .03f, .03f, Tin);
        m.Part(.02f).Cone(new(.16f, -.04f, 1.02f), new(.16f, -.04f, 1.24f), .19f, .07f, Gilt).Part().Ball(new(.16f, -.06f, 1.0f), .05f, Dark)
            .Part().Limb(new(.16f, -.06f, .98f), new(.16f, -.06f, .7f), .015f, .015f, new Material(Palette.Blood)).Ball(new(.16f, -.06f, .68f), .045f, Velvet);
    }, 96);
}
