namespace Art.World;

/// <summary>Floors, walls and seats of the Realm's theatre.</summary>
public static partial class Stage
{
    static readonly Material Brass = new(Palette.Gold, Gloss: .4f, Lift: -.06f), Gilt = new(Palette.Gold, Gloss: .5f, Lift: .02f), Tin = new(Palette.Steel, .3f, Lift: -.24f),
        Velvet = new(Palette.Blood, Lift: -.02f), Oak = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Linen = new(Palette.Bone, Lift: .02f), China = new(Palette.Frost, Gloss: .3f, Lift: .1f), Bulb = new(Palette.Flame, Glow: 1, Lift: .3f),
        Dark = new(Palette.Dusk, Lift: -.3f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("boards", Surface.Paint(128, 128, Surface.Flat, (x, y) => Boards((x + 128) % 128, (y + 128) % 128))),
        ("pit", Surface.Paint(128, 128, Surface.Flat, (x, y) => Pit((x + 128) % 128, (y + 128) % 128))),
        ("rose_paper", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => RosePaper((x + 128) % 128, y))), ("flat_canvas", FlatCanvas()),
        ("black_boards", Surface.Paint(128, 128, Surface.Flat, (x, y) => BlackBoards((x + 128) % 128, (y + 128) % 128))),
        ("flat_backs", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => FlatBacks((x + 128) % 128, y))),
        ("lobby_paper", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => LobbyPaper((x + 128) % 128, y))),
        ("stage_lip", StageLip()), ("mark_cross", Mark()), ("spot_pool", SpotPool()), ("spot_beam", SpotBeam()), ("roses", Roses()),
        ("programmes", Programmes()),
        .. Following("stalls", 8, look => Stalls(3, look)), .. Following("stalls2", 8, look => Stalls(8, look)), ("hot_footlights", Footlights()), ("set_parlour", SetParlour()),
        .. Things(),
    ];

    /// <summary>The colour of old boards in purple light: cooler than the people on them.</summary>
    static readonly Ramp Plum = Palette.Wood.Under(Palette.Dusk, part: .55f);

    /// <summary>Paints boards that run towards the audience, pale where people stood.</summary>
    static Texel Boards(int x, int y)
    {
        int board = x / 16, across = x % 16, along = (y + board * 53) % 128;
        float worn = Surface.Drift(x, y, 64, 12) * .7f + Surface.Drift(x, y, 16, 13) * .3f, vein = Surface.Drift(x * 8 % 128, y, 32, 20 + board);
        if (across == 0 || along == 0) return new(Plum, .19f, Height: .1f);
        if (along is 3 or 125 && across is 4 or 11) return new(Palette.Steel, .20f);
        return new(Plum, .35f + .06f * Surface.Hash(board, 3, 5) + (vein > .74f ? -.04f : 0) + (worn > .64f ? .025f : 0), Height: .3f);
    }

    /// <summary>Paints black boards, worn by shoes.</summary>
    static Texel BlackBoards(int x, int y)
    {
        int board = x / 16, across = x % 16, along = (y + board * 37) % 128;
        if (across == 0 || along == 0) return new(Palette.Stone, .09f, Height: .1f);
        float worn = Surface.Drift(x, y, 32, 41) * .6f + Surface.Drift(x * 4 % 128, y, 16, 42) * .4f;
        if (worn > .72f) return new(Palette.Wood, .20f + .03f * Surface.Hash(board, 2, 6), Height: .2f);
        return new(Palette.Stone, .20f + .03f * Surface.Hash(board, 3, 5) + (worn > .55f ? .025f : 0), Height: .3f);
    }

    /// <summary>Paints the back of scenery: laths, canvas, and a number.</summary>
    static Texel FlatBacks(int x, int y)
    {
        int u = x % 64, flat = x / 64;
        if (u is 0 or 63) return new(Palette.Night, .04f, Height: -1);
        bool stile = u is < 6 or > 57, rail = y < 6 || y is > 36 and < 42 || y > 66;
        int corner = Math.Min(u - 6, 57 - u), up = y < 37 ? Math.Min(y - 6, 36 - y) : Math.Min(y - 42, 66 - y);
        bool brace = !stile && !rail && corner + up is > 8 and < 13;
        if (stile || rail || brace)
        {
            bool isEdge = stile && u is 5 or 58 || rail && y is 5 or 41 || brace && corner + up == 12;
            return new(Palette.Wood, (isEdge ? .26f : .46f) + .05f * Surface.Noise(stile ? x * 4 : x, stile ? y : y * 4, 20, 7) - .0012f * y, Height: 1.4f);
        }
        float weave = (x + y) % 2 == 0 ? .015f : 0, stain = Surface.Noise(x, y, 22, 9, 3) > .66f ? -.05f : 0;
        int dx = u - 26, dy = y - 15; // the number of the piece, III or IV
        if (dy is >= 0 and < 13 && dx is >= 0 and < 13 && (flat == 0 ? dx % 5 < 2 : dx < 2 || Abs(dx - 5 - dy * .25f) < 1.1f || Abs(dx - 12 + dy * .25f) < 1.1f)
            && Surface.Hash(x, y, 3) > .12f)
            return new(Palette.Blood, .34f);
        return new(Palette.Bone, .36f + weave + stain - .0014f * y);
    }

    /// <summary>Paints damask with gold fans, for the lobby.</summary>
    static Texel LobbyPaper(int x, int y)
    {
        if (y < 6) return new(Palette.Gold, y == 5 ? .16f : .56f - .05f * y, Height: 1.2f);
        if (y >= 50)
            return y is 50 or 51 ? new(Palette.Gold, y == 50 ? .60f : .34f, Height: 1)
                : new(Palette.Wood, ((x % 32) switch { < 3 => .22f, 3 or 31 => .46f, _ => .34f }) - .001f * y, x % 32 < 3 ? .2f : .8f);
        int row = (y - 6) / 11, u = (x + row % 2 * 8) % 16 - 8, v = (y - 6) % 11;
        float far = Sqrt(u * u + (v - 11) * (v - 11) * .9f);
        if (far is > 8.4f and < 9.6f) return new(Palette.Gold, .46f, Height: .4f);
        return new(Palette.Teal, (far < 8.4f && (int)(Atan2(11 - v, u) * 5) % 2 == 0 ? .34f : .26f) - .0016f * y);
    }

    /// <summary>Paints the red carpet of the pit, in the dark.</summary>
    static Texel Pit(int x, int y) => new(Palette.Blood, (x + y * 2) % 16 == 0 || (x - y * 2 + 256) % 16 == 0 ? .15f : .10f);

    /// <summary>Paints a wallpaper of roses on flats of two tiles.</summary>
    static Texel RosePaper(int x, int y)
    {
        int u = x % 64, v = y;
        if (y < 5) return new(Palette.Leather, y == 4 ? .14f : .62f - .06f * y, Height: 1.2f);
        if (u is 0 or 63) return new(Palette.Night, .05f, Height: -1);
        if (u is 1 or 62) return new(Palette.Leather, .48f, Height: .6f);
        if (y < 9) return new(Palette.Bone, y == 8 ? .30f : .66f - .05f * (y - 5), Height: 1);
        float lit = -.0016f * y + (Surface.Noise(x, y, 16, 8, 5) > .72f ? -.05f : 0);
        if (y >= 48) // painted panels with painted shadows
        {
            if (y == 48) return new(Palette.Bone, .74f, Height: 1);
            if (y < 51 || y > 67) return new(Palette.Bone, .60f + lit);
            int p = (u - 2) % 20, q = y - 51;
            bool frame = p is < 3 or > 16 || q is < 2 or > 14;
            return new(Palette.Bone, frame ? .58f + lit : p == 3 || q == 2 ? .32f : p == 16 || q == 14 ? .74f : .50f + lit);
        }
        int stripe = (u - 2) / 10;
        int cx = (u - 2) % 20 - 10, cy = (v - 9 + ((u - 2) / 20 % 2 == 0 ? 0 : 10)) % 20 - 10;
        float far = Sqrt(cx * cx + cy * cy * 1.2f);
        if (far < 4.6f) return new(Palette.Blood, far < 1.4f ? .50f : (cx + cy * 2 + 40) % 4 < 1.4f ? .58f : .74f + lit, Height: .5f);
        if (far < 7 && Abs(cx) > Abs(cy) && Abs(cy + cx / 3) < 2) return new(Palette.Moss, .50f + lit);
        return new(Palette.Skin, (stripe % 2 == 0 ? .56f : .50f) + lit);
    }

    /// <summary>Draws the stage's gilded edge.</summary>
    static Sprite StageLip() => new Canvas(256, 26).Paint((x, y) =>
    {
        if (y < 4) return new(Palette.Wood, y == 0 ? .52f : .44f, y == 0 ? 1 : .6f);
        if (y == 4 || y > 23) return new(Palette.Night, .04f);
        int u = x % 32 - 16, v = y - 14;
        if (y is 5 or 6 or 22 or 23) return new(Palette.Gold, y is 5 or 22 ? .62f : .40f, Height: 1);
        float fan = Sqrt(u * u * .6f + (v - 7) * (v - 7) * 1.3f);
        return fan < 13 && Abs(u) < 13 ? new(Palette.Gold, (int)(Atan2(v - 8, u) * 5 + 30) % 2 == 0 ? .52f : .34f, Height: .8f) : new(Palette.Blood, .22f);
    }).Done(Surface.Upright, 0, 0);

    static Sprite Mark() => new Canvas(16, 12).Paint((x, y) =>
        Abs(Abs(x - 8) - Abs(y - 6) * 1.3f) < 1.3f && Surface.Hash(x / 2, y / 2, 5) > .12f ? new(Palette.Bone, .54f) : default)
            .Done(Surface.Flat, 8, 6);

    /// <summary>Draws the hard circle of a spotlight.</summary>
    static Sprite SpotPool() => Veil(132, 84, (x, y) =>
    {
        float far = (x - 65.5f) * (x - 65.5f) / (65 * 65) + (y - 41.5f) * (y - 41.5f) / (41 * 41);
        return far < 1 ? Palette.Skin[5].WithAlpha(far > .92f ? 44 : 64) : 0;
    }, glow: .25f);

    /// <summary>Draws a spotlight's beam, full of dust.</summary>
    static Sprite SpotBeam() => Veil(132, 236, (x, y) =>
    {
        float half = y < 194 ? 18 + 47f * y / 194 : 65 * Sqrt(Max(0, 1 - (y - 194) * (y - 194) / (41f * 41))), edge = half - Abs(x - 65.5f);
        return edge > 0 ? Palette.Skin[5].WithAlpha((edge < 3 ? 12 : 22) * (.25f + .75f * y / 236)) : 0;
    }).PivotAt(66, 194);

    static Sprite Roses() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
        {
            float a = .5f + i * 2.2f;
            Vector3 at = new(.16f * Cos(a) - .04f, .1f * Sin(a), .05f), end = at + new Vector3(.26f * Cos(a + .5f), .16f * Sin(a + .5f), -.02f);
            m.Part().Limb(at, end, .018f, .018f, new Material(Palette.Moss)).Part(.02f).Ball(at, .07f, new Material(Palette.Blood, Lift: .1f))
                .Ball(at + new Vector3(.03f, -.02f, .03f), .04f, new Material(Palette.Blood, Lift: .2f));
        }
    }, size: 48);

    static Sprite Programmes() => new Canvas(30, 18).Paint((x, y) =>
    {
        for (int i = 1; i >= 0; i--)
        {
            float a = i == 0 ? .3f : -.4f,
                dx = x - 9 - i * 11,
                dy = y - 8 - i,
                u = dx * Cos(a) + dy * Sin(a),
                v = -dx * Sin(a) + dy * Cos(a);
            if (Abs(u) < 4.5f && Abs(v) < 6)
                return new(i == 0 ? Palette.Bone : Palette.Gold, Abs(v + 2) < 1 && Abs(u) < 3 ? .22f : Abs(v - 1) < 2.4f && Abs(u) < 2 ? .32f : .52f, Height: 1);
        }
        return default;
    }).Done(Surface.Flat, 15, 9);

    /// <summary>Draws five pictures whose eyes look from far left to far right; the game shows the one that looks at the hero. The plain name looks ahead.</summary>
    public static IEnumerable<(string, Sprite)> Following(string name, int tiles, Func<float, Sprite> draw) =>
        Enumerable.Range(-2, 5).Select(i => (i == 0 ? name : $"{name}_look{i + 2}", draw(i * tiles * 8)));

    /// <summary>Draws rows of people in their seats.</summary>
    /// <param name="at">where the hero is, from the middle of the picture</param>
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
                if (who == 7) continue; // an empty seat
                float edge = .40f;
                c.Disc(x, foot - 6, 10, 12, Palette.Leather, edge).Disc(x, foot - 5, 9.4f, 11.6f, Palette.Dusk, shade: .12f); // shoulders, with the light of the stage on them
                // a top hat
                if (who is 0 or 1)
                    c.Rect(x - 5, top - 8, 10, 12, Palette.Leather, edge).Rect(x - 5, top - 7, 9, 12, Palette.Dusk, shade: .10f).Rect(x - 8, top + 2, 16, 2, Palette.Dusk, .18f);
                c.Disc(x, top + 7, 7, 8, Palette.Leather, edge).Disc(x, top + 8, 6.6f, 7.6f, Palette.Dusk, shade: .12f);
                // ears
                if (who == 2)
                    c.Shape(Palette.Dusk, shade: .12f, height: 0, (x - 7, top + 4), (x - 8, top - 6), (x - 2, top + 1))
                        .Shape(Palette.Dusk, shade: .12f, height: 0, (x + 7, top + 4), (x + 8, top - 6), (x + 2, top + 1));
                // a feather
                if (who == 3)
                    c.Disc(x + 2, top - 2, 4, 4, Palette.Leather, edge).Disc(x + 2, top - 1, 3.6f, 3.6f, Palette.Dusk, shade: .12f)
                        .Shape(Palette.Violet, shade: .5f, height: 0, (x + 3, top - 2), (x + 12, top - 12), (x + 9, top - 2));
                if (who == 4) c.Disc(x, top + 1, 9, 3, Palette.Dusk, shade: .2f).Disc(x, top - 1, 6, 5, Palette.Dusk, shade: .14f);
                int eyes = who == 6 ? 3 : 2, turn = Turn(at + W / 2 - x);
                for (int e = 0; e < eyes; e++)
                {
                    int ex = x - (eyes == 3 ? 6 : 4) + e * (eyes == 3 ? 5 : 6);
                    c.Rect(ex, top + 6 - (e == 1 && eyes == 3 ? 3 : 0), 3, 3, Palette.Gold, shade: .86f, height: 0, 1)
                        .Rect(ex + 1 + turn, top + 6 - (e == 1 && eyes == 3 ? 3 : 0), 1, 2, Palette.Night, shade: .1f);
                }
                // gloves
                if (Surface.Hash(i, row, seed + 3) > .6f)
                    c.Disc(x - 2, top + 20, 3.4f, 4, Palette.Bone, shade: .72f, 1).Disc(x + 3, top + 19, 3.4f, 4, Palette.Bone, .86f, 1).Rect(x, top + 15, 1, 6, Palette.Bone, .4f);
            }
            for (int i = 0; i < 9 - row; i++) // the backs of the seats in front of them
            {
                int x = 14 + row * 11 + i * 21;
                c.Paint((px, py) =>
                {
                    float u = Abs(px - x), arch = foot - 8 + u * u * .035f;
                    if (u > 9.5f || py < arch || py > foot + 4) return default;
                    return u > 8 || py < arch + 1.6f ? new(Palette.Gold, py < arch + 1.6f ? .56f : .34f, Height: 1)
                        : new(Palette.Blood, .40f - .018f * (py - arch) + ((px + py) % 6 == 0 && (px - py + 600) % 6 == 0 ? -.12f : 0), Height: .6f);
                });
            }
        }
        return c.CutOutOfBoard(W / 2, H - 1, thick: 0);
    }

    /// <summary>Returns the side to which a pupil lies, -1, 0 or 1, when the eye looks at a hero so far to the right.</summary>
    public static int Turn(float away) => Abs(away) < 14 ? 0 : Sign(away);

    /// <summary>Draws gas lights with shells behind them.</summary>
    static Sprite Footlights() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .04f), new(3f, .34f, .08f), Tin, round: .02f);
        for (int i = 0; i < 5; i++)
        {
            float x = -1.2f + i * .6f;
            m.Flame(new(x, .12f, .2f), size: 1.5f);
            for (int k = -3; k < 4; k++)
                m.Part(.005f).Limb(new(x + k * .02f, -.14f, .05f), new(x + .2f * Sin(k * .42f), -.13f, .07f + .22f * Cos(k * .42f)), .02f, .042f, k % 2 == 0 ? Gilt : Brass);
        }
    }, size: 128, pitch: 30);

    /// <summary>Draws the scenery of a parlour.</summary>
    static Sprite SetParlour()
    {
        const int W = 112, H = 100, Foot = 94, M = 54;
        var c = new Canvas(W, H);
        c.Paint((x, y) => x is >= 6 and < 102 && y >= 12 + (x < 30 ? (30 - x) / 4 : 0)
            && y < Foot ? RosePaper((x + 30) % 62 + 1, y < 74 ? 10 + (y - 12) * 37 / 62 % 37 : 50 + (y - 74)) : default);
        c.Rect(6, 74, 96, 20, Palette.Bone, shade: .52f).Rect(6, 74, 96, 2, Palette.Bone, shade: .80f, height: 1).Rect(6, 90, 96, 4, Palette.Bone, shade: .66f, height: 1);
        c.Rect(M - 26, 50, 52, 44, Palette.Bone, shade: .78f, height: 1.4f).Rect(M - 30, 46, 60, 5, Palette.Bone, shade: .94f, 2).Rect(M - 29, 51, 58, 1, Palette.Leather, .4f)
            .Rect(M - 17, 60, 34, 34, Palette.Night, shade: .12f, height: 0);
        c.Paint((x, y) => x > M - 13 && x < M + 13 && y < 92 && y > 70 + 6 * Abs(Sin(x * .5f)) + Abs(x - M) * .6f ? new(Palette.Flame, y > 82 ? .74f : .44f, Height: .4f) : default)
            .Rect(M - 14, 89, 29, 3, Palette.Leather, shade: .36f, height: 1);
        c.Disc(M, 36, 8, 8, Palette.Gold, shade: .60f, 1.2f).Disc(M, 36, 6, 6, Palette.Bone, .96f).Rect(M, 32, 1, 5, Palette.Night, .1f).Rect(M, 36, 4, 1, Palette.Night, .1f)
            .Rect(M - 8, 43, 17, 3, Palette.Gold, shade: .5f, height: 1);
        foreach (int side in (int[])[-1, 1])
            c.Disc(M + side * 22, 42, 4, 4, Palette.Frost, .62f, 1).Rect(M + side * 22 - 1, 30, 1, 10, Palette.Moss, .5f).Disc(M + side * 22, 29, 3, 3, Palette.Blood, .72f, 1);
        c.Rect(14, 24, 14, 18, Palette.Gold, .6f, 1).Rect(16, 26, 10, 14, Palette.Frost, .56f).Disc(21, 34, 3, 4, Palette.Skin, .7f).Rect(84, 22, 12, 22, Palette.Gold, .6f, 1)
            .Rect(86, 24, 8, 18, Palette.Moss, shade: .4f).Disc(90, 32, 2.6f, 3.4f, Palette.Skin, shade: .7f);
        return c.CutOutOfBoard(M, Foot, thick: 3);
    }

    /// <summary>Draws the back of a fallen wall: canvas, and a lath each two tiles.</summary>
    static Sprite FlatCanvas() => Surface.Paint(64, 64, Surface.Flat, (x, y) => x < 4 || y < 4
        ? new(Palette.Wood, .40f + (x == 0 || y == 0 ? .14f : x == 3 || y == 3 ? -.16f : 0), Height: .6f)
            : new(Palette.Khaki, .44f + .05f * Surface.Noise(x, y, 9, 4) + ((x + y) % 3 == 0 ? .02f : 0)));
}
