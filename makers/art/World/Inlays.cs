namespace Art.World;

/// <summary>Inlays that mark the middle of a floor: dark and flat, since people fight on them.</summary>
public static class Inlays
{
    public static readonly Sheet Sheet = new("inlays", All);

    public static (string, Sprite)[] All()
    {
        foreach (var (_, sprite) in Drawn)
        {
            sprite.Centred();
        }
        return Drawn;
    }

    static readonly (string, Sprite)[] Drawn =
    [
        ("rag_rug", RagRug()), .. Rugs.All(), ("parquet_star", ParquetStar()), ("persian_rug", Rug(224, 144, Palette.Blood, Palette.Teal)),
        ("green_rug", Rug(192, 128, Palette.Moss, Palette.Leather)), ("leaves", Leaves()), ("broken_glass", BrokenGlass()), ("plaster", Plaster()), ("books", Books()),
        ("hopscotch", Hopscotch()),
        ("ledger_stone", Ledger(1)), ("ledger_stone2", Ledger(5)), ("bone_wheel", BoneWheel()), ("drawn_circle", DrawnCircle()), ("gutter", Gutter()), ("lost_slabs", LostSlabs()),
        ("moss", Moss()), ("track_plate", TrackPlate()), ("theatre_round", TheatreRound()),
        ("sunken_wheel", SunkenWheel()), ("coins", Coins()), ("weed", Weed()), .. Enumerable.Range(0, 6).Select(i => ($"ripple_{i}", Ripple(i))),
    ];

    /// <summary>Draws a compass rose of four woods in a ring with brass fillets, polished away where people walked.</summary>
    static Sprite ParquetStar() => Surface.Paint(160, 116, Surface.Flat, (x, y) =>
    {
        float dx = (x - 79.5f) / 79,
            dy = (y - 57.5f) / 57,
            d = Sqrt(dx * dx + dy * dy),
            turn = Atan2(dy, dx),
            worn = Surface.Noise(x, y, 15, 3) * .08f;
        if (d > 1) return default;
        if (d > .97f) return new(Palette.Wood, .12f);
        if (d is > .94f or > .79f and < .82f) return new(Palette.Gold, .30f - worn, Height: 1);
        if (d > .82f) return (int)((turn + PI) * 16 / PI) % 2 == 0 ? new(Palette.Leather, .46f - worn, Height: .5f) : new(Palette.Wood, .24f, Height: .5f);
        float eighth = PI / 4, sector = (turn + 8 * PI + eighth / 2) % eighth - eighth / 2; // from the middle of the nearest ray
        bool isLong = (int)((turn + 8 * PI + eighth / 2) / eighth) % 2 == 0;
        float reach = isLong ? .77f : .54f, side = Abs(sector) * Max(d, .12f) - .15f * (1 - d / reach);
        if (d < .07f) return new(Palette.Gold, .42f, Height: 1);
        if (d < reach && side < 0)
            return sector < 0 ? new(isLong ? Palette.Khaki : Palette.Leather, (isLong ? .62f : .58f) - worn, Height: .6f) : new(Palette.Wood, isLong ? .26f : .18f, Height: .6f);
        return d is > .55f and < .575f ? new(Palette.Gold, .22f, .5f) : new(Palette.Wood, (d < .55f ? .45f : .38f) + .05f * Surface.Hash((int)(x / 9f), y / 6, 4) - worn, .4f);
    });

    /// <summary>Draws the left half of a round floor: white tiles in rings, and channels that lead away from a slab.</summary>
    static Sprite TheatreRound() => Surface.Paint(224, 320, Surface.Flat, (x, y) =>
    {
        float dx = (223.5f - x) / 223, dy = (y - 159.5f) / 159, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / PI + .5f;
        if (d > 1) return default;
        if (d is > .985f or > .92f and < .932f) return new(Palette.Gold, .26f, Height: 1.2f);
        if (d > .92f) return (int)(turn * 60) % 2 == 0 ? new(Palette.Teal, .24f, Height: .5f) : new(Palette.Stone, .40f, Height: .5f);
        float channel = Abs((turn * 6 + .5f) % 1 - .5f) * d; // three on each side
        if (d > .2f && channel < .016f) return channel < .008f ? new(Palette.Night, .08f) : new(Palette.Steel, .34f, Height: 1);
        float course = d * 11.5f,
            stones = 3 + 3 * Floor(course),
            along = turn * stones + .5f * (Floor(course) % 2),
            seam = (along - Floor(along)) / stones * d;
        if (course % 1 < .085f || seam < .0022f) return new(Palette.Night, .21f);
        bool isDark = ((int)course + (int)along) % 2 == 0;
        return new(isDark ? Palette.Night : Palette.Stone, (isDark ? .36f : .44f) - (Surface.Noise(x, y, 17, 4) > .62f ? .05f : 0), Height: .6f);
    });

    /// <summary>Draws a rug: a border of hooks, a field with a medallion, fringes at both ends, and a burn.</summary>
    static Sprite Rug(int w, int h, Ramp field, Ramp second) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        int ends = Math.Min(x, w - 1 - x), sides = Math.Min(y, h - 1 - y), edge = Math.Min(ends - 4, sides);
        if (edge < 0) return ends < 4 && y % 3 == 0 && Surface.Hash(x / 4, y, 3) > .15f ? new(Palette.Bone, .30f) : default;
        float old = Surface.Noise(x, y, 26, 8) * .10f;
        if (Oval(x, y, w * .78f, h * .3f, 7, 5) + Surface.Noise(x, y, 4, 2) * .5f < 1) return new(Palette.Night, .05f);
        if (edge is 0 or 1 or 15 or 16) return new(second, .20f - old * .5f, Height: 1);
        if (edge is 2 or 14) return new(Palette.Gold, .34f - old, Height: 1);
        if (edge < 14) return (x + (sides < ends ? 0 : y)) / 5 % 2 == (edge / 4) % 2 ? new(second, .36f - old, Height: .6f) : new(field, .18f, Height: .6f);
        float d = Abs(x - w / 2f + .5f) / (w * .36f) + Abs(y - h / 2f + .5f) / (h * .34f), corner = Abs(x - w / 2f) / (w * .5f) + Abs(y - h / 2f) / (h * .5f);
        if (d is < 1 and > .95f || d is < .5f and > .44f || corner is > 1.30f and < 1.34f) return new(Palette.Gold, .32f - old, Height: 1);
        if (d < .44f) return (x / 3 + y / 3) % 4 == 0 ? new(Palette.Gold, .24f, Height: .5f) : new(field, .30f - old, Height: .5f);
        if (d < .95f || corner > 1.34f) return (x + y) / 4 % 5 == 0 && (x - y + 900) / 4 % 5 == 0 ? new(Palette.Gold, .26f, Height: .5f) : new(second, .24f - old * .6f, .5f);
        return (x / 2 + 2 * (y / 2)) % 11 == 0 ? new(field, .42f - old, Height: .5f) : new(field, .26f - old, Height: .5f);
    });

    /// <summary>Draws thirteen squares of chalk, the last one apart from the others.</summary>
    static Sprite Hopscotch() => Surface.Paint(176, 40, Surface.Flat, (x, y) =>
    {
        if (Surface.Noise(x, y, 6, 4) > .76f || Surface.Hash(x, y, 3) > .88f) return default;
        int step = x / 16, u = x % 16, v = y - 12;
        bool pair = step is 2 or 5 or 8;
        if (step < 9)
            return (u == 0 || pair && y is 4 or 19 or 34 || !pair && v is 0 or 15 || x == 143) && (pair ? y is >= 4 and <= 34 : v is >= 0 and <= 15)
                || !pair && u == 8 && v is > 4 and < 11 ? new(Palette.Bone, .50f) : default;
        float dx = x - 160, d = Sqrt(dx * dx + (y - 14) * (y - 14));
        if (Abs(d - 9) < .7f || y is 12 or 13 && x is 157 or 163) return new(Palette.Violet, .74f);
        return y is > 22 and < 38 && x is > 150 and < 170 && Abs((x + 2 * Sin(y * .7f)) % 4 - 2) < .8f ? new(Palette.Violet, .66f) : default;
    });

    static Sprite Scattered(int w, int h, int count, Func<int, float, float, Texel> piece, float size) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < count; i++)
        {
            float turn = Surface.Hash(i, 7) * 6.3f,
                dx = x - size - Surface.Hash(i, 1) * (w - 2 * size),
                dy = y - size - Surface.Hash(i, 2) * (h - 2 * size);
            var found = piece(i, dx * Cos(turn) + dy * Sin(turn), dy * Cos(turn) - dx * Sin(turn));
            if (found.Ramp != null) return found;
        }
        return default;
    });

    static Sprite Leaves() => Scattered(60, 34, 13, (i, u, v) => Abs(u) < 3.4f && Abs(v) < 1.7f * (1 - Abs(u) / 4)
        ? new((i % 3) switch { 0 => Palette.Gold, 1 => Palette.Leather, _ => Palette.Blood }, Abs(v) < .5f ? .22f : .36f, Height: 1) : default, 4);
    static Sprite BrokenGlass() => Scattered(44, 26, 16, (i, u, v) => u is > -2 and < 2.4f
        && Abs(v) < (2.4f - u) * .4f ? new(Palette.Steel, i % 4 == 0 ? .82f : .46f, Height: 1, i % 4 == 0 ? .2f : 0) : default, 3);
    static Sprite Plaster() => Scattered(52, 30, 15, (i, u, v) => Abs(u) < 1 + 3 * Surface.Hash(i, 4)
        && Abs(v) < 1 + 2 * Surface.Hash(i, 5) ? new(Palette.Bone, .30f + .12f * Surface.Hash(i, 6), Height: 1.5f) : default, 5);

    static Sprite Books() => Surface.Paint(46, 28, Surface.Flat, (x, y) =>
    {
        foreach (var (left, top, turn, cover) in ((float, float, float, Ramp?)[])[(31, 12, .14f, null), (12, 19, -.25f, Palette.Blood), (14, 9, .5f, Palette.Teal)])
        {
            float dx = x - left,
                dy = y - top,
                u = dx * Cos(turn) + dy * Sin(turn),
                v = dy * Cos(turn) - dx * Sin(turn),
                w = cover == null ? 10 : 5,
                h = 6.5f,
                edge = Math.Max(Abs(u) - w, Abs(v) - h);
            if (edge > 1) continue;
            if (edge > 0) return new(Palette.Night, .04f);
            if (cover != null) return u > w - 1.6f ? new(Palette.Bone, .34f, Height: 1) : new(cover, Abs(v) is > 3 and < 4 || u < 1 - w ? .46f : .30f, Height: 2);
            return Abs(u) < .6f ? new(Palette.Bone, .20f) : edge > -1 ? new(Palette.Leather, .40f, Height: 1)
                : new(Palette.Bone, (int)(v + 9) % 2 == 0 && Abs(v) < 4.4f && Abs(u) is > 2 and < 7.5f ? .32f : .50f, Height: 1);
        }
        return default;
    });

    /// <summary>Draws a gravestone in the floor, trodden until only a border, a skull and half a name are left.</summary>
    static Sprite Ledger(int seed) => Surface.Paint(60, 92, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 59 - x), Math.Min(y, 91 - y));
        float worn = Surface.Noise(x, y, 14, seed), shade = .34f - .12f * worn;
        if (edge == 0) return new(Palette.Night, .03f);
        if (x + y < 9 * seed % 16 || Abs(x - 38 + seed * 3 - 4 * Sin(y * .22f + seed)) < .6f && y > 30) return new(Palette.Night, .06f); // a corner gone, a crack
        if (edge == 5) return new(Palette.Stone, shade - .12f);
        float skull = Oval(x, y, 29.5f, 22, 8, 8), jaw = Oval(x, y, 29.5f, 30, 4.6f, 5);
        if (skull < 1 || jaw < 1)
            return (y is 22 or 23 or 24 && Abs(x - 29.5f) is > 2 and < 5.4f) || (y > 31 && x % 3 == 0) ? new(Palette.Night, .08f) : new(Palette.Stone, shade + .10f, Height: 2);
        bool line = y is > 44 and < 80 && (y - 44) % 7 < 3 && x is > 11 and < 48 && worn < .62f && Surface.Hash(x / 2, y / 7, seed) > .32f;
        return new(Palette.Stone, line ? .14f : shade, line ? 0 : 1);
    });

    /// <summary>Draws a wheel with long bones as spokes and skulls as a rim.</summary>
    static Sprite BoneWheel() => Surface.Paint(164, 118, Surface.Flat, (x, y) =>
    {
        float dx = (x - 81.5f) / 81, dy = (y - 58.5f) / 58, d = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / (2 * PI) + 1) % 1;
        if (d > 1) return default;
        if (d is > .97f or > .74f and < .77f or > .27f and < .30f) return new(Palette.Night, .04f);
        if (d > .77f)
        {
            float u = turn * 36 % 1 - .5f, v = (d - .87f) / .1f, s = Sqrt(u * u * 5 + v * v * .9f);
            if (Abs(v + .1f) < .28f && Abs(u) is > .1f and < .27f) return new(Palette.Night, .05f);
            return s < 1 ? new(Palette.Bone, .36f - .12f * s + .05f * Surface.Hash((int)(turn * 36), 3), 2 - s) : new(Palette.Night, .04f);
        }
        if (d > .30f)
        {
            float u = Abs(turn * 18 % 1 - .5f), knob = d is < .36f or > .68f ? .40f : .20f;
            return u < knob && Surface.Hash((int)(turn * 18), 9) > .12f ? new(Palette.Bone, .30f - .25f * u, 1.5f - 3 * u) : new(Palette.Felt, .08f);
        }
        return new(Palette.Felt, Surface.Noise(x, y, 5, 4) > .6f ? .16f : .10f);
    });

    /// <summary>Draws a scuffed circle of chalk and blood.</summary>
    static Sprite DrawnCircle() => Surface.Paint(150, 108, Surface.Flat, (x, y) =>
    {
        float dx = (x - 74.5f) / 74,
            dy = (y - 53.5f) / 53,
            d = Sqrt(dx * dx + dy * dy),
            turn = (Atan2(dy, dx) / (2 * PI) + 1) % 1,
            old = Surface.Noise(x, y, 15, 6);
        if (old > .82f) return default; // the trace of something that was dragged
        float chalk = old > .66f ? .24f : .36f;
        if (Abs(d - .965f) < .018f || Abs(d - .75f) < .016f) return new(Palette.Bone, chalk);
        if (d is > .80f and < .92f) // letters, each of two or three strokes
        {
            float u = turn * 28 % 1, v = (d - .80f) / .12f;
            int sign = (int)(turn * 28);
            bool stroke = u is > .2f and < .8f && (Surface.Hash(sign, 1) > .4f && Abs(u - .3f) < .1f || Surface.Hash(sign, 2) > .4f && Abs(v - .5f) < .17f
                || Surface.Hash(sign, 3) > .5f && Abs(u - v) < .13f || Surface.Hash(sign, 4) > .6f && v > .78f);
            return stroke ? new(Palette.Blood, .46f) : default;
        }
        for (int i = 0; i < 7; i++)
        {
            float a = i * 6 * PI / 7,
                b = (i + 1) * 6 * PI / 7,
                ax = .75f * Sin(a),
                ay = .75f * Cos(a),
                bx = .75f * Sin(b),
                by = .75f * Cos(b);
            if (d < .75f && Abs((bx - ax) * (ay - dy) - (ax - dx) * (by - ay)) / ToPoint(bx, by, ax, ay) < .014f)
                return new(Palette.Bone, chalk - .06f);
        }
        return default;
    });

    /// <summary>Draws a channel that runs to a drain in its middle.</summary>
    static Sprite Gutter() => Surface.Paint(224, 40, Surface.Flat, (x, y) =>
    {
        float fromDrain = Oval(x, y, 111.5f, 19.5f, 19, 19), stain = Surface.Noise(x * .5f, y * 2, 12, 3);
        if (fromDrain < 1) return fromDrain > .84f ? new(Palette.Steel, .34f, Height: 2) : x % 5 < 2 ? new(Palette.Steel, .24f, Height: 1) : new(Palette.Night, .01f);
        if (y is < 15 or > 24) return Abs(y - 19.5f) < 5 + 7 * stain && stain > .55f ? new(Palette.Blood, .14f) : default;
        return y is 15 or 24 ? new(Palette.Steel, y == 24 ? .36f : .14f, Height: 2) : new(stain > .5f ? Palette.Blood : Palette.Night, stain > .5f ? .20f : .08f);
    });

    /// <summary>Draws the ground where slabs were taken up.</summary>
    static Sprite LostSlabs() => Surface.Paint(74, 46, Surface.Flat, (x, y) =>
    {
        if ((x < 26 && y > 30) || (x > 52 && y < 15)) return default;
        bool edge = x is 0 or 73 || y is 0 or 45 || x == 26 && y > 30 || y == 30 && x < 26 || x == 52 && y < 15 || y == 15 && x > 52;
        if (edge) return new(Palette.Night, .02f);
        float stone = Surface.Noise(x, y, 5, 8);
        return stone > .70f ? new(Palette.Felt, .30f, Height: 3) : new(Palette.Leather, .09f + .13f * Surface.Noise(x, y, 9, 3), stone * 2);
    });

    static Sprite Moss() => Surface.Paint(58, 36, Surface.Flat, (x, y) => Oval(x, y, 29, 18, 29, 18) + 1.1f * Surface.Noise(x, y, 8, 4) is var d && d < 1
        ? new(Palette.Moss, Surface.Hash(x, y, 3) > .8f ? .38f : d < .7f ? .26f : .18f, Height: 1) : default);

    /// <summary>Draws a turntable for trolleys.</summary>
    static Sprite TrackPlate() => Surface.Paint(150, 108, Surface.Flat, (x, y) =>
    {
        float d = Oval(x, y, 74.5f, 53.5f, 74, 53);
        if (d > 1) return default;
        if (d > .94f) return new(Palette.Steel, .26f, Height: 2);
        if (y is > 34 and < 39 or > 68 and < 73) return new(Palette.Steel, y is 35 or 69 ? .52f : .24f, Height: 2);
        if (d > .88f) return new(Palette.Night, .05f);
        bool rivet = x % 12 == 6 && y % 12 == 6, rust = Surface.Noise(x, y, 13, 4) > .6f;
        return new(rust ? Palette.Leather : Palette.Steel, rivet ? .40f : x % 36 == 0 || y % 54 == 0 ? .07f : (x + y) % 6 < 1 ? .25f : .18f, rivet ? 2 : 1);
    });

    /// <summary>Draws a wheel of brass with an eye in its middle, seen through water.</summary>
    static Sprite SunkenWheel() => Surface.Paint(288, 200, Surface.Flat, (x, y) =>
    {
        float wave = 1.6f * Sin(y * .35f + 2 * Sin(x * .05f)),
            dx = (x + wave - 143.5f) / 141,
            dy = (y - 99.5f) / 99,
            d = Sqrt(dx * dx + dy * dy),
            turn = (Atan2(dy, dx) / (2 * PI) + 1) % 1;
        if (d > 1) return default;
        float silt = Surface.Noise(x, y, 24, 5);
        if (silt + .25f * Surface.Noise(x, y, 5, 7) > .93f && d > .4f) return new(Palette.Ooze, .17f); // mud
        if (d is > .96f or > .77f and < .80f or > .33f and < .36f) return new(Palette.Gold, .34f - .14f * silt, Height: 1, Glow: .05f);
        if (d > .80f) // letters of no alphabet
        {
            float u = turn * 40 % 1;
            int sign = (int)(turn * 40);
            bool stroke = u is > .2f and < .8f && d is > .83f and < .93f && (Surface.Hash(sign, (int)(u * 5), 1) > .5f && (int)((d - .83f) * 40) % 2 == 0
                || Surface.Hash(sign, (int)((d - .83f) * 30), 2) > .62f);
            return stroke ? new(Palette.Eerie, .34f, Height: 0, Glow: .75f) : new(Palette.Ooze, .20f, Height: 1);
        }
        float arm = (turn * 5 + d * .9f) % 1;
        if (d > .36f)
            return Abs(arm - .5f) < .05f / d ? new(Palette.Gold, .32f - .14f * silt, Height: 1, .05f) : new(Palette.Ooze, Abs(arm - .5f) < .08f / d ? .08f : .22f + .06f * silt, 0);
        float eye = Abs(dy) / (.20f * (1 - dx * dx / .09f) + .001f);
        if (Abs(dx) < .3f && eye < 1) return Abs(dx) < .035f ? new(Palette.Night, .02f) : d < .16f ? new(Palette.Eerie, .40f, Height: 0, .7f) : new(Palette.Teal, .36f, 1, .15f);
        return new(Palette.Ooze, .12f);
    });

    static Sprite Coins() => Scattered(40, 24, 9, (i, u, v) => u * u + v * v < 3.2f ? new(Palette.Gold, u + v < 0 ? .66f : .42f, Height: 1, Glow: .1f) : default, 3);

    static Sprite Ripple(int moment) => Surface.Paint(34, 5, Surface.Flat, (x, y) =>
    {
        float from = moment < 3 ? 2 : (moment - 2) * 9, to = Min(33, 6 + moment * 9);
        return moment < 5 && y == 2 + (int)Round(1.4f * Sin(x * .28f)) && x >= from && x <= to ? new(Palette.Teal, x < from + 3 || x > to - 3 ? .38f : .56f, 0, .25f) : default;
    });

    /// <summary>Draws long leaves from one root, all combed the way the water runs.</summary>
    static Sprite Weed() => Surface.Paint(62, 38, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 8; i++)
        {
            float length = 34 + 22 * Surface.Hash(i, 2),
                part = (x - 4f) / length,
                middle = 19 + (i - 3.5f) * 4.2f * Sqrt(Max(0, part)) + 1.6f * Sin(part * 9 + i * 1.3f),
                half = 1.8f * (1 - part) + .4f;
            if (part is > 0 and < 1 && Abs(y - middle) < half) return new(i % 3 == 0 ? Palette.Moss : Palette.Teal, y < middle ? .30f : .19f, Height: 1);
        }
        return default;
    });

    /// <summary>Draws a round rug that is plaited from rags.</summary>
    static Sprite RagRug() => Surface.Paint(128, 78, Surface.Flat, (x, y) =>
    {
        float dx = (x - 63.5f) / 64, dy = (y - 38.5f) / 39, d = Sqrt(dx * dx + dy * dy) * 13, turn = Atan2(dy, dx);
        if (d > 12.9f) return default;
        int ring = (int)d, rag = (int)(Surface.Hash(ring, (int)((turn + 4) * (1 + ring / 3)), 4) * 6);
        float plait = d % 1, strand = (turn * (ring + 2) * 1.6f + plait + 40) % 1;
        return new(((Ramp[])[Palette.Blood, Palette.Teal, Palette.Pale, Palette.Violet, Palette.Khaki, Palette.Night])[rag],
            plait < .14f || strand < .16f ? .20f : rag is 2 or 4 ? .33f : .37f, plait < .14f ? 0 : .8f);
    });
}
