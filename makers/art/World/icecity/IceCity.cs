namespace Art.World;

/// <summary>The walls and floors of the Ice City, in patterns of five, under snow and ice.</summary>
public static partial class IceCity
{
    public static readonly Sheet Sheet = new("icecity", All);
    static readonly Ramp Stone = Palette.Steel.Under(Palette.Snow, part: .35f), Glacier = Palette.Frost.Under(Palette.Snow, .38f), Sunk = Palette.Jade.Under(Palette.Frost, .4f);

    static readonly Material Rock = new(Stone, Gloss: .1f, Lift: -.1f, Grain: Workshop.Worn), Deep = new(Stone, Gloss: .1f, Lift: -.26f, Grain: Workshop.Worn),
        Dark = new(Palette.Night, Lift: -1), Ice = new(Palette.Frost, Gloss: .5f, Glow: .1f, Lift: -.06f), Blue = new(Glacier, Gloss: .3f, Glow: .03f, Lift: -.26f),
        Snow = new(Palette.Snow, Lift: -.06f), Light = new(Palette.Jade, Gloss: .3f, Glow: .85f, Lift: .1f), Dim = new(Palette.Jade, Gloss: .2f, Glow: .4f, Lift: -.1f);

    public static (string, Sprite)[] All() =>
    [
        .. Bounds(),
        ("floor", Tile(Slabs)), ("floor_snow", Tile(Open)), ("floor_ice", Tile(Clear)), ("floor_fives", Tile(Mosaic)),
        ("wall_ice", Surface.Paint(256, Workshop.WallHeight, Surface.Upright, (x, y) => Sheer((x + 256) % 256, y))),
        ("wall_fives", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => Reliefs((x + 128) % 128, y))),
        ("wall", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => Wall((x + 128) % 128, y))),
        ("star_column", StarColumn()), ("glow_stone", GlowStone()), ("star_mosaic", StarMosaic()),
        .. ((string[])["one", "two", "three", "four", "five"]).Select((name, i) => ("five_door_" + name, Prop(m => Gate(m, open: false, i + 1), size: 200, pitch: 14))),
        .. Ground(),
        .. IceCityRooms.All(), .. IceCityWonders.All(), ("tenth_kennel", IceCityKennel.TenthKennel()),
    ];

    /// <summary>Returns doors, the tops of the walls, and the snow along their feet.</summary>
    static IEnumerable<(string, Sprite)> Bounds() =>
        [.. Doors.Theme("five", Rock, Blue, Dim, (m, open) => Gate(m, open, 0)), ("five_top_lintel", Gates.Around((m, open) => Gate(m, open, 0))),
            .. Edges.Tops("five", Palette.Steel, Coping), .. Edges.Rims("drift", Blown)];

    static Sprite Tile(Func<int, int, Texel> texel) => Surface.Paint(128, 128, Surface.Flat, (x, y) => texel((x + 128) % 128, (y + 128) % 128));

    static readonly (float X, float Y)[] Middles = [(.183f, .317f), (-.317f, .183f), (-.183f, -.317f), (.317f, -.183f)];

    /// <summary>Lays slabs with five corners that leave no gap: returns how far it is to the next joint, whether that lies above, and which slab this is.</summary>
    static (float Rim, bool IsAbove, int Slab) Five(float x, float y, int size)
    {
        int count = 128 / size, slab = 0;
        float near = 1e9f, next = 1e9f, nearY = 0, nextY = 0;
        for (int i = -1; i <= 1; i++)
            for (int j = -1; j <= 1; j++)
                for (int k = 0; k < 4; k++)
                {
                    int u = (int)Floor(x / size) + i, v = (int)Floor(y / size) + j;
                    float dx = x - (u + .5f + Middles[k].X) * size,
                        dy = y - (v + .5f + Middles[k].Y) * size,
                        d = dx * dx + dy * dy;
                    if (d < near)
                    {
                        next = near;
                        near = d;
                        nextY = nearY;
                        nearY = dy;
                        slab = k + 4 * ((u + count) % count + count * ((v + count) % count));
                    }
                    else if (d < next)
                    {
                        next = d;
                        nextY = dy;
                    }
                }
        return ((next - near) / (2 * size * .5176f), nextY > nearY, slab);
    }

    static Texel Slabs(int x, int y)
    {
        var (rim, isAbove, slab) = Five(x + .5f, y + .5f, 64);
        float own = Surface.Hash(slab, 4);
        if (rim < 1) return new(Palette.Frost, own > .5f ? .12f : .08f); // the rim is dark
        if (own > .86f) return new(Glacier, rim < 2.2f && isAbove ? .33f : .25f); // glazed
        return new(Stone, .27f + .06f * Surface.Hash(slab, 7) + (rim < 2.2f && isAbove ? .06f : 0));
    }

    /// <summary>Paints the ice under the open sky, combed by the wind.</summary>
    static Texel Open(int x, int y)
    {
        for (int i = 0; i < 14; i++)
        {
            float dx = (x - 128 * Surface.Hash(i, 1, 33) + 192) % 128 - 64,
                dy = (y - 9.1f * i + 192) % 128 - 64,
                long_ = 9 + 16 * Surface.Hash(i, 3, 33),
                crest = dy + 2 * Sin(dx * .12f + i);
            if (Abs(dx) < long_ && Abs(crest) < 1.6f * (1 - dx * dx / (long_ * long_))) return new(Palette.Snow, crest < 0 ? .64f : .45f);
        }
        return new(Palette.Snow, .54f);
    }

    /// <summary>Paints clear ice.</summary>
    static Texel Clear(int x, int y)
    {
        float deep = Surface.Stain(x, y, seed: 41), crack = Abs(Surface.Drift(x, y, 32, 44) - .5f), fine = Abs(Surface.Drift(x, y, 16, 47) - .5f);
        if (crack < .008f && deep > .5f) return new(Palette.Frost, .36f);
        return new(Glacier, (fine < .008f && deep > .44f ? .32f : .25f) + .05f * Surface.Drift(x, y, 64, 43) + (deep > .62f ? .04f : 0));
    }

    /// <summary>Paints a polished floor with a pale seam in every joint.</summary>
    static Texel Mosaic(int x, int y)
    {
        var (rim, isAbove, slab) = Five(x + .5f, y + .5f, 64);
        if (rim < 1.2f) return new(Palette.Night, .10f);
        if (rim is > 4 and < 5) return new(Sunk, .235f);
        return new(Palette.Teal, .19f + .04f * Surface.Hash(slab, 7) + (rim < 2.4f && isAbove ? .05f : 0) + .03f * (Surface.Drift(x, y, 32, 27) - .5f));
    }

    static readonly Ramp Numb = Palette.Pale.Under(Palette.Frost, part: .55f);

    /// <summary>Paints the face of the glacier, with men and things in it.</summary>
    static Texel Sheer(int across, int y)
    {
        int x = across % 128;
        if (y < 3) return new(Palette.Snow, .62f - .07f * y, Height: 1);
        float foot = Workshop.WallHeight - 4 - 6 * Surface.Drift(x, 3, 32, 19);
        if (y > foot) return new(Palette.Snow, y < foot + 1.5f ? .5f : .36f, Height: 1.6f);
        float fringe = 2 + .8f * Fringe(x, 8);
        if (y < fringe) return new(Glacier, .62f - .1f * (y / fringe), Height: 1.2f, Glow: .05f);
        float band = (y + 5 * Surface.Drift(x, 0, 64, 21)) % 17, crack = Abs(Surface.Drift(x, y, 32, 24) - .5f);
        if (crack < .010f) return new(Palette.Frost, .62f, Height: .4f, Glow: .05f);
        // two of them wave
        foreach (var (at, high, reach, coat) in ((int, int, int, Ramp)[])[(34, 30, 1, Palette.Khaki), (98, 36, -1, Palette.Blood), (166, 34, -1, Palette.Teal),
            (222, 29, 1, Palette.Violet)])
        {
            float dx = across - at,
                dy = y - high,
                head = dx * dx / 13 + dy * dy / 17,
                body = dy switch { > 3 and < 26 => Abs(dx) / (4 + .12f * (dy - 3)), >= 26 and < 31 => Abs(Abs(dx) - 2.6f) / 1.7f, _ => 9 },
                arm = Abs(dy - 9 + reach * (dx - 4 * reach) * (at is 34 or 166 ? .9f : -.9f)) + (dx * reach is > 2 and < 14 ? 0 : 9);
            Ramp cloth = coat.Under(Palette.Midnight, part: .55f);
            if (head < 1) return dy < -1 ? new(Palette.Steel, .14f) : new(Numb, dy < 1 && Abs(Abs(dx) - 1.6f) < .8f ? .14f : .42f);
            if (arm < 2) return dx * reach > 11 ? new(Numb, .38f) : new(cloth, .30f);
            if (body < 1) return new(dy < 26 ? cloth : Palette.Midnight, dy >= 26 ? .22f : Abs(dx) < .6f ? .18f : dx < 0 ? .38f : .28f);
            if (Min(head, body) < 1.35f) return new(Glacier, .24f);
        }
        return new(Glacier, (band < 1.5f ? .46f : .36f) - .0016f * y + .07f * (Surface.Drift(x, y, 16, 23) - .5f), Height: .6f, Glow: .03f);
    }

    /// <summary>Paints reliefs in rows.</summary>
    static Texel Reliefs(int x, int y)
    {
        if (y < 3) return new(Palette.Snow, .6f - .07f * y, Height: 1);
        if (y < 3 + .5f * Fringe(x, 6)) return new(Glacier, .5f, Height: 1.2f, Glow: .05f);
        if (y is < 12 or > 60) return new(Stone, y is 11 or 61 ? .12f : x % 32 == 0 ? .14f : .36f - .002f * y, Height: 1.4f);
        int row = (y - 12) / 24, u = (x + row * 16) % 32 - 16, v = (y - 12) % 24 - 12;
        float d = Sqrt(u * u + v * v * 1.1f), arm = Abs((Atan2(u, -v) / Tau * 5 + 10.5f) % 1 - .5f) * 2;
        if (d < 1.8f) return new(Palette.Gold, .5f, Height: 1, Glow: .15f);
        if (d < 10.5f - 6.5f * arm) return new(Sunk, v < 0 ? .40f : .32f, Height: 1.6f);
        return new(Stone, .17f + .04f * Surface.Hash((x + row * 16) % 128 / 32, row, 5) + (Abs(u) > 14 ? -.05f : 0), Height: .4f);
    }

    /// <summary>Returns how far down icicles hang there.</summary>
    static float Fringe(int x, int seed)
    {
        float far = 0;
        for (int i = x / 8 - 1; i <= x / 8 + 1; i++)
        {
            float h = Surface.Hash((i + 16) % 16, 2, seed), at = i * 8 + 4 + 3 * (Surface.Hash((i + 16) % 16, 3, seed) - .5f);
            far = Max(far, (4 + 22 * h * h) * (1 - Abs(x - at) / (1.6f + 2 * h)));
        }
        return far;
    }

    /// <summary>Paints a wall of blind doors with five corners, full of ice.</summary>
    static Texel Wall(int x, int y)
    {
        const int High = Workshop.WallHeight;
        if (y < 3) return new(Palette.Snow, .6f - .07f * y, Height: 1);
        float foot = High - 3 - 5 * Surface.Drift(x, 3, 32, 9) - 5 * Max(0, 1 - Abs(x - 101) / 22f);
        if (y > foot) return new(Palette.Snow, y < foot + 1.5f ? .5f : .36f, Height: 1.6f);
        // a frozen waterfall
        foreach (var (at, wide, long_) in ((float, float, float)[])[(101, 6.5f, 90), (91, 4.5f, 58), (111, 5, 66), (84, 3.5f, 34), (118, 3.5f, 40), (96, 3, 80), (106.5f, 3, 84)])
        {
            float down = (y - 3) / long_,
                half = wide * (1 - .75f * down * down) + .5f * Sin(y * .4f + at),
                off = (x - at) / half;
            if (down < 1 && Abs(off) < 1) return new(Glacier, (off switch { < -.45f => .55f, < .25f => .42f, _ => .27f }) - .08f * (y / (float)High), Height: 0, Glow: .04f);
        }
        float fringe = 3 + Fringe(x, 5) * (x is > 12 and < 60 ? .45f : .8f);
        if (y < fringe) return new(Glacier, y < 6 ? .58f : .44f + .12f * (y / fringe), Height: 1.2f, Glow: .05f);
        float u = x - 36,
            v = (High - 4 - y) / 58f,
            half_ = v < .6f ? 14 + 9 * v / .6f : 23 * (1 - v) / .4f,
            into = half_ - Abs(u);
        if (v > 0 && into > 0)
        {
            if (into < 1.5f) return new(Palette.Steel, .08f, Height: -1);
            if (into < 5) return new(Stone, u < 0 ? .16f : .26f, Height: -1);
            float level = .30f + .02f * Sin(u * .5f);
            return v < level ? new(Glacier, v > level - .04f ? .44f : Abs(u + v * 40 - 5) < 1.2f ? .36f : .18f + .10f * v, Height: 0)
                : new(Palette.Jade, .02f + .12f * Max(0, .62f - v), Height: 0, Glow: .05f);
        }
        if (v > -.05f && into > -4.5f) return new(Stone, .40f - .0018f * y, Height: 1.8f);
        for (int i = 0; i < 5; i++) // tallies
        {
            float ex = x - 70.5f - 5 * Sin(Tau * i / 5), ey = y - 34.5f + 5 * Cos(Tau * i / 5);
            if (ex * ex + ey * ey < 2.6f) return new(Palette.Jade, .56f, Height: 1, Glow: .6f);
        }
        int row = (y - 3) / 23, s = (x + row % 2 * 30) % 128, iu = s % 64;
        if (iu == 0 || (y - 3) % 23 == 0) return new(Palette.Steel, .07f);
        return new(Stone, .23f + .06f * Surface.Hash(s / 64, row, 3) + (iu < 3 || (y - 3) % 23 == 1 ? .05f : 0), Height: 1);
    }

    /// <summary>Paints the tops of the walls, under snow.</summary>
    static Texel Coping(int out_, int along)
    {
        float end = 8.5f + Sin(along * Tau / 32);
        return out_ switch
        {
            < 0 => new(Palette.Snow, .5f),
            0 => new(Glacier, .42f, Height: .4f),
            1 => new(Stone, .16f),
            >= 15 => new(Palette.Night, .04f),
            _ => out_ < end ? new(Palette.Snow, out_ < 4 ? .40f : .29f, out_ < 4 ? .8f : .5f) : new(Stone, (along % 16 == 0 ? .12f : .22f) - .012f * (out_ - 8), Height: .3f),
        };
    }

    static Texel Blown(int far, int along)
    {
        float end = 4.2f + .7f * Sin(along * Tau / 16 + 1);
        return far > end + 1 ? default : new(Palette.Snow, far > end ? .2f : far > end - 1.4f ? .38f : .3f, far > end ? 0 : .5f);
    }

    /// <summary>Draws a gate that is widest at half its height, shut by five plates with a stone in their middle.</summary>
    /// <param name="lit">how many plates have been counted</param>
    static void Gate(Model m, bool open, int lit)
    {
        Vector3 middle = new(0, -.06f, .96f), back = new(0, .04f, 0);
        Vector3[] corners = [new(-.54f, -.06f, .02f), new(-.84f, -.06f, 1.14f), new(0, -.06f, 1.9f), new(.84f, -.06f, 1.14f), new(.54f, -.06f, .02f)];
        Material joint = new(Palette.Night, Lift: -.6f);
        m.Part().Box(new(0, .1f, 1.1f), new(2.08f, .2f, 2.2f), Deep with { Lift = -.32f }, round: .02f);
        for (int course = 1; course < 4; course++) m.Part().Box(new(0, -.01f, .55f * course), new(2.06f, .03f, .055f), joint, round: 0); // as in the wall around it
        foreach (var (x, z) in ((float, float)[])[(-.9f, .82f), (.9f, .82f), (-.55f, 1.92f), (.62f, 1.92f), (-.8f, .3f),
            (.8f, .3f)]) m.Part().Box(new(x, -.01f, z), new(.05f, .03f, .5f), joint, round: 0);
        foreach (int side in (int[])[-1, 1]) m.Part(.04f).Box(new(side * .88f, -.02f, .06f), new(.32f, .2f, .16f), Snow with { Lift = -.2f }, round: .05f);
        for (int i = 0; i < 5; i++)
        {
            Vector3 a = corners[i], b = corners[(i + 1) % 5];
            if (open) m.Part().SkinWorld(middle, a, b, Dark);
            else m.Part().SkinWorld(middle + back, a, b, new Material(Glacier, Gloss: .3f, Glow: 0, i % 2 == 0 ? -.40f : -.34f)).Part().Limb(middle + back, a, .035f, .05f, Rock);
            if (i < 4) m.Part(.02f).Limb(a - back, b - back, .11f, .11f, Rock);
            if (open && i < 4) m.Part().SkinWorld(Lerp(a, middle, .3f), a, Lerp(a, b, .4f), Blue);
        }
        if (!open) m.Part().Ball(middle - new Vector3(0, .04f, 0), .13f, Rock).Part().Ball(middle - new Vector3(0, .12f, 0), .08f, lit == 0 ? Light : Deep);
        for (int i = 0; i < 5 && !open && lit > 0; i++)
        {
            var at = (middle + 1.1f * (corners[(i + 1) % 5] + corners[(i + 2) % 5])) / 3.2f;
            m.Part().Ball(at, .13f, Deep).Part().Ball(at - back * 2, .095f, i < lit ? Light : Dark);
        }
        m.Part(.04f).Box(new(0, -.02f, 2.2f), new(2.2f, .34f, .12f), Snow, round: .05f);
        for (int i = 0; i < 12; i++)
            m.Part().Limb(new(-.96f + i * .175f, -.17f, 2.14f), new(-.96f + i * .175f, -.17f, 2.02f - .36f * Surface.Hash(i, 4) * Surface.Hash(i, 6)), .045f, .006f, Ice);
    }

    /// <summary>Draws a column of five ribs on two steps.</summary>
    static Sprite StarColumn() => Workshop.FadeUp(Prop(m =>
    {
        Material pale = new(Stone, Gloss: .1f, Lift: -.04f), cut = new(Stone, Gloss: .1f, Lift: -.14f);
        Vector3 At(float i, float z, float r) => new(Sin(Tau * i / 5 + PI) * r, -Cos(Tau * i / 5 + PI) * r, z);
        for (int i = 0; i < 5; i++)
        {
            m.Part(.04f).Limb(At(i, .1f, .3f), At(i, .1f, .84f), .26f, .12f, cut).Part(.04f).Limb(At(i, .3f, .26f), At(i, .3f, .64f), .22f, .1f, pale); // two steps, each a star
            m.Part(.06f).Blob(At(i, .2f, .8f), new(.2f, .15f, .08f), Snow);
        }
        m.Part(.10f).Cone(new(0, 0, .3f), new(0, 0, 4.6f), .36f, .30f, cut);
        for (int i = 0; i < 5; i++) m.Limb(At(i, .36f, .42f), At(i, 4.6f, .33f), .12f, .09f, pale);
        foreach (float z in (float[])[1.9f, 3.3f])
            m.Part(.02f).Cone(new(0, 0, z), new(0, 0, z + .16f), .52f, .56f, pale).Part(.05f).Blob(new(-.06f, -.04f, z + .2f), new(.5f, .44f, .06f), Snow);
        for (int i = 0; i < 9; i++)
            m.Part().Limb(new(-.48f + i * .12f, -.5f * Sin(PI * (i + .5f) / 9), 1.92f),
                new(-.48f + i * .12f, -.5f * Sin(PI * (i + .5f) / 9), 1.72f - .5f * Surface.Hash(i, 4) * Surface.Hash(i, 8)), .05f, .006f, Ice);
        for (int k = 0; k < 5; k++)
            m.Mark(new(0, -.6f, .72f + k * .19f), Palette.Jade[3], 3, 3, glow: .9f).Mark(new(0, -.6f, 2.3f + k * .17f), Palette.Jade[k < 3 ? 3 : 1], 3, 3, k < 3 ? .9f : 0);
        m.Part(.06f).Blob(new(-.5f, -.42f, .02f), new(.44f, .2f, .12f), Snow).Blob(new(.46f, -.5f, .02f), new(.3f, .16f, .08f), Snow);
    }, size: 360), rows: 34);

    /// <summary>Draws a glowing stone that is held by five stone fingers.</summary>
    static Sprite GlowStone() => Prop(m =>
    {
        m.Part().Cone(new(0, .06f, .18f), new(0, -.1f, .18f), .2f, .13f, Rock);
        m.Part(.02f).Limb(new(0, -.2f, .1f), new(0, -.2f, .42f), .12f, .15f, Light).Limb(new(0, -.2f, .42f), new(0, -.2f, .6f), .13f, .02f, Light)
            .Limb(new(0, -.2f, .1f), new(0, -.2f, -.08f), .1f, .01f, Light);
        for (int i = -2; i <= 2; i++)
            m.Part().Tube([new(i * .05f, -.12f, .06f), new(i * .11f, -.26f + .03f * i * i, .12f), new(i * .1f, -.3f + .04f * i * i, .34f)], .04f, .02f, Rock);
    }, size: 128, pitch: 8);

    /// <summary>Draws a star with five arms, laid in green and blue, worn hollow in its middle.</summary>
    static Sprite StarMosaic() => Surface.Paint(168, 124, Surface.Flat, (x, y) =>
    {
        float dx = (x + .5f - 84) / 83,
            dy = (y + .5f - 62) / 61,
            d = Sqrt(dx * dx + dy * dy),
            a = Atan2(dx, -dy) / Tau + 1,
            arm = Abs(a * 5 % 1 - .5f) * 2,
            star = .2f + .58f * arm * arm * arm;
        if (d > 1 || Surface.Noise(x, y, 21, 6) > .84f) return default; // some of it is lost
        int ring = (int)(d * 14), parts = Math.Max(5, ring * 5);
        float piece = a * parts % 1, joint = Min(piece, 1 - piece) / parts * Tau * d * 83;
        if (d > .93f || d is > .82f and < .86f) return new(Stone, .42f, Height: .5f);
        if (joint < .6f || d * 14 % 1 < .14f) return new(Stone, .13f);
        float own = Surface.Hash(ring, (int)(a * parts) % parts, 3);
        return d < star ? new(Palette.Jade, .25f + .12f * own + .1f * arm, Height: .6f, Glow: .10f) : new(Glacier, .22f + .09f * own, Height: .6f);
    }).Centred();

    /// <summary>Returns how deep a pixel lies in a flower with five petals.</summary>
    public static Texel Flower(float dx, float dy, float size, float turn)
    {
        float d = Sqrt(dx * dx + dy * dy), petal = Abs(Cos((Atan2(dx, -dy) + turn) * 2.5f)), reach = size * (.3f + .7f * Sqrt(petal));
        if (d < size * .2f) return new(Palette.Gold, .62f, Height: 1, Glow: .3f);
        if (d < reach) return new(Palette.Frost, d > reach - 1.2f ? .78f : petal < .35f ? .7f : .98f, Height: 1, .4f);
        return d < reach + 1.3f ? new(Palette.Frost, .26f) : default;
    }
}
