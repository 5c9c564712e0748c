namespace Art.World;

/// <summary>Doors of every theme: in the far wall seen from the front, in the side walls along their edge, in the near wall from above.</summary>
public static class Doors
{
    public static readonly Sheet Sheet = new("doors", All);
    static readonly Material Iron = new(Palette.Steel, Gloss: .2f, Lift: -.2f), Brass = new(Palette.Gold, Gloss: .3f), Dark = new(Palette.Night, Lift: -1);

    public static (string, Sprite)[] All() =>
    [
        .. Theme("mansion", new(Palette.Wood), new(Palette.Leather, Lift: -.04f), Brass),
        .. Theme("crypt", new(Palette.Stone, Grain: p => .08f * Surface.Noise(p.X * 60 + 90, p.Z * 60, 7, 3)), new(Palette.Wood, Lift: -.08f), Iron),
        .. Edges.Tops("mansion", Palette.Wood, 32, .02f), .. Edges.Tops("crypt", Palette.Stone, 16, .06f), .. Edges.Rims("boards", Edges.Inlaid), .. Edges.Rims("kerb", Edges.Kerb),
        .. Enumerable.Range(0, 4).Select(i => ($"pentagram_{i}", Pentagram(i))),
        ("light_far", Fallen(Spill(26, 50, isSide: false, behind: 0))), ("light_far_open", Fallen(Spill(52, 50, isSide: false, behind: 0))),
        ("light_near", Spill(26, 50, isSide: false)),
        ("light_near_open", Spill(52, 50, isSide: false, behind: 44)), ("light_side", Spill(26, 48, isSide: true)), ("light_side_open", Spill(52, 48, isSide: true, behind: 44)),
        ("draught", Draught(20, 7, (x, y) => (x, y))), ("draught_steep", Draught(7, 20, (x, y) => (y, x))),
        .. Enumerable.Range(0, 4).Select(i => (i == 0 ? "boss_sign" : $"boss_sign_{i}", BossSign(i))), ("ring", Pentagram(3, isStar: false)), ("tentacle", Tentacle()),
        .. Enumerable.Range(0, 3).Select(i => ($"eyes_{i}", Eyes(i))), .. Enumerable.Range(0, 3).Select(i => ($"mouth_{i}", Mouth(i))),
        .. Enumerable.Range(0, 8).Select(i => ($"portal_{i}", Portal(i))),
    ];

    /// <summary>Returns a theme's doors: its own gate in the far wall, and the other doors in the same materials.</summary>
    public static IEnumerable<(string, Sprite)> Theme(string name, Material frame, Material leaf, Material metal, Action<Model, bool> front) =>
        [.. Far(name, front), .. Theme(name, frame, leaf, metal).Skip(2)];

    /// <summary>Returns the gates of a fence or a dune: what stands in its gap, low enough to be looked over, and turned along the other fence (`Gates.Across`).</summary>
    public static IEnumerable<(string, Sprite)> Theme(string name, Action<Model, bool> front, Action<Model, bool, bool> gap) =>
        [.. Far(name, front), .. from side in (bool[])[true, false] from open in (bool[])[false, true]
            select ($"{name}_{(side ? "side" : "bottom")}{(open ? "_open" : "")}", Prop(m => gap(m, side, open), size: 260))];

    static IEnumerable<(string, Sprite)> Far(string name, Action<Model, bool> front) =>
        [(name + "_top", Prop(m => front(m, false), size: 200, pitch: 14)), (name + "_top_open", Prop(m => front(m, true), size: 200, pitch: 14))];

    static IEnumerable<(string, Sprite)> Theme(string name, Material frame, Material leaf, Material metal) =>
    [
        ($"{name}_top", Front(frame, leaf, metal, open: false)), ($"{name}_top_open", Front(frame, leaf, metal, open: true)),
        ($"{name}_side", Side(frame, leaf, metal, open: false)), ($"{name}_side_open", Side(frame, leaf, metal, open: true)),
        ($"{name}_bottom", Near(frame, leaf, metal, open: false)), ($"{name}_bottom_open", Near(frame, leaf, metal, open: true)),
    ];

    /// <summary>Draws a door in the far wall: two leaves, two tiles wide, and behind them steps that lead up.</summary>
    static Sprite Front(Material frame, Material leaf, Material metal, bool open)
    {
        const int Half = 21, Step = 7;
        var s = Gate(frame, leaf, metal, open);
        for (int up = 1; up < 7 * Step && open; up++)
            for (int x = -Half + up / Step; x < Half - up / Step; x++)
                s.Set(s.PivotX + x, s.PivotY - up, frame.Ramp.Soft((up % Step > Step - 3 ? .58f : .34f) - .07f * (up / Step)),
                    Sprite.PackLight(up % Step > Step - 3 ? Surface.Flat : Surface.Upright, glow: 0));
        return s;
    }

    static Sprite Gate(Material frame, Material leaf, Material metal, bool open) => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .90f, 0, 1.02f), new(.20f, .20f, 2.04f), frame, round: .02f);
            if (open)
            {
                m.Part().Box(new(side * .75f, .06f, .96f), new(.10f, .10f, 1.92f), leaf, round: .01f); // a leaf that has swung away
                continue;
            }
            m.Part().Box(new(side * .40f, 0, .97f), new(.78f, .10f, 1.94f), leaf, round: .01f);
            for (int i = 1; i < 4; i++) m.Part().Box(new(side * .40f + (i - 2) * .2f, -.055f, .97f), new(.015f, .02f, 1.9f), new Material(leaf.Ramp, Lift: -.35f), round: 0);
            foreach (float z in (float[])[.42f, 1.55f]) m.Part().Box(new(side * .44f, -.07f, z), new(.66f, .05f, .09f), metal, round: .01f);
            m.Part().Ball(new(side * .10f, -.12f, .95f), .05f, metal);
        }
        if (open) m.Part().Box(new(0, .12f, .97f), new(1.6f, .02f, 1.94f), Dark, round: 0);
        m.Part().Box(new(0, -.02f, 2.14f), new(2.10f, .26f, .26f), frame, round: .02f);
    }, size: 160, pitch: 14);

    // pixels
    const int In = 3, Out = 18; // how far a door reaches from the edge of the floor into the room, and away from it
    const int Passage = 56, Face = 40; // the length of the gap in a side wall, and the height at which its far end is seen
    const int Post = 7, Leaf = 9; // the width of a post, and how far out the leaves stand

    /// <summary>Draws a door in the near wall: a gap, a worn threshold, and the leaves far out.</summary>
    static Sprite Near(Material frame, Material leaf, Material metal, bool open) =>
        Surface.Paint(64, In + Out, Surface.Flat, (x, y) => Gap(y - In, x, 64, frame, leaf, metal, open)).PivotAt(0, In);

    /// <summary>Draws a door in the left wall. At its far end the gap is seen from the front, as high as the passage.</summary>
    static Sprite Side(Material frame, Material leaf, Material metal, bool open) => Surface.Paint(In + Out, Passage + Face, Surface.Flat, (x, y) =>
    {
        int away = Out - 1 - x, up = Passage + Face - 1 - y, above = up - Passage;
        if (above < 0) return Gap(away, up, Passage + Post, frame, leaf, metal, open);
        if (above >= Face - Post) return Gap(away, Face - 1 - above, 64, frame, leaf, metal, open);
        if (away < 0 || away >= Out - 2) return default;
        if (!open && away >= Leaf) return Of(leaf, away >= Out - 3 ? .02f : away == Leaf ? .34f : .20f);
        return Of(frame, away == 0 || above == 0 ? .06f : .30f - .004f * above, 0);
    }).PivotAt(Out, Passage + Face);

    /// <param name="away">how far behind the edge of the floor</param>
    static Texel Gap(int away, int along, int wide, Material frame, Material leaf, Material metal, bool open)
    {
        int beside = Math.Min(along, wide - 1 - along), middle = Math.Abs(2 * along + 1 - wide) / 2;
        if (beside < Post)
        {
            if (away is -In or Out - 1 || beside == 0 || beside == Post - 1) return Of(frame, .03f);
            return Of(frame, away == 1 - In ? .82f : beside == 1 ? .44f : .60f, 1);
        }
        if (open || away < 0 || away >= Out - 2) return default;
        if (away < Leaf) return Of(frame, away == 0 ? .50f : .28f - (beside < Post + 3 ? .14f : 0) + (middle < 14 ? .06f : 0));
        if (away >= Out - 3 || middle == 0) return Of(leaf, .02f);
        if (beside is > Post + 3 and < Post + 7) return Of(metal, away == Leaf ? .6f : .36f, 1);
        return Of(leaf, away == Leaf ? .62f : along % 8 == 3 ? .18f : .38f, 1);
    }

    static Texel Of(Material it, float shade, float height = 0) => new(it.Ramp, shade + it.Lift * .5f, height);

    /// <summary>Draws the light that falls in through a door, or under it, ever wider and fainter. The game dyes it.</summary>
    static Sprite Spill(int deep, int wide, bool isSide, int behind = Leaf)
    {
        int all = wide + deep;
        var s = isSide ? new Sprite(deep + behind, all, behind, all / 2) : new Sprite(all, deep + behind, all / 2, deep);
        for (int far = -behind; far < deep; far++)
            for (int along = 0; along < all; along++)
            {
                float u = Abs(along + .5f - all / 2f), edge = wide / 2f + Max(0, far) * .45f - u;
                float lost = far < 0 ? Max(0, -far - Leaf) / (float)behind : (far + 7 * u * u / (wide * wide / 4f)) / deep;
                if (edge < 0 || lost > 1) continue;
                uint strength = (uint)(96 * (1 - Floor(lost * 6) / 6)) / (edge < 2 ? 2u : 1);
                var (x, y) = isSide ? (far + behind, along) : (along, deep - 1 - far);
                s.Set(x, y, 0xffffff | strength << 24, Sprite.PackLight(Vector3.UnitZ, glow: .6f));
            }
        return s;
    }

    /// <summary>Turns that light round, for a door in the far wall.</summary>
    static Sprite Fallen(Sprite light)
    {
        var s = new Sprite(light.W, light.H, light.PivotX, 0);
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
                if (light.Solid(x, s.H - 1 - y)) s.Set(x, y, light.Colour[(s.H - 1 - y) * s.W + x], light.Light[(s.H - 1 - y) * s.W + x]);
        return s;
    }

    /// <summary>Draws the lock of a fight, line by line.</summary>
    static Sprite Pentagram(int step, bool isStar = true)
    {
        const int R = 15;
        return Surface.Paint(2 * R + 2, 2 * R + 2, Surface.Upright, (x, y) =>
        {
            float dx = x - R - .5f, dy = R + .5f - y, d = Sqrt(dx * dx + dy * dy), turn = (Atan2(dx, dy) / (2 * PI) + 1) % 1;
            if (turn * 4 > step + 1) return default;
            bool on = Abs(d - R + 1) < .8f || Abs(d - R + 4) < .5f;
            for (int i = 0; i < 5 && !on && isStar; i++)
            {
                float a = i * 4 * PI / 5, b = (i + 1) * 4 * PI / 5, r = R - 4;
                var (ax, ay, bx, by) = (Sin(a) * r, Cos(a) * r, Sin(b) * r, Cos(b) * r);
                float t = Math.Clamp(((dx - ax) * (bx - ax) + (dy - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)), 0, 1);
                float u = dx - ax - t * (bx - ax), v = dy - ay - t * (by - ay);
                on = u * u + v * v < .45f;
            }
            return on ? new(Palette.Violet, .72f + .2f * Surface.Hash(x, y, step), Height: 0, Glow: 1) : default;
        }).PivotAt(R + 1, R + 1);
    }

    /// <summary>Draws the burning skull on a boss's door.</summary>
    static Sprite BossSign(int frame) => Surface.Paint(17, 17, Surface.Upright, (x, y) =>
    {
        float dx = x - 8, dy = y - 7, d = Sqrt(dx * dx + dy * dy * 1.1f);
        if (y == (frame == 2 ? 9 : 8) && Abs(dx + (frame == 3 ? 1 : 0)) == 3) return new(Palette.Flame, .5f + .1f * (frame & 1), Height: 0, Glow: 1);
        if (y is 8 or 9 && Abs(dx) is >= 2 and <= 4 || y == 11 && dx == 0) return new(Palette.Night, .02f);
        if (d < 6.6f || y is > 11 and < 16 && Abs(dx) < 4) return new(Palette.Blood, y > 12 && (int)Abs(dx) % 2 == 1 ? .2f : .74f - .04f * d, Height: 1);
        return Abs(dx) > 5 && y < 6 - Abs(dx) * .1f && y > 9 - Abs(dx) * 1.1f ? new(Palette.Bone, .6f) : default;
    });

    /// <summary>Draws an arm that holds a locked door from the other side.</summary>
    static Sprite Tentacle() => Surface.Paint(12, 30, Surface.Upright, (x, y) =>
    {
        float along = y / 29f, middle = 6 + 2.6f * Sin(along * 5), half = .7f + 3.4f * along, u = (x + .5f - middle) / half;
        if (Abs(u) > 1) return default;
        return u < -.2f && y % 4 == 1 ? new(Palette.Violet, .72f, Height: 1) : new(Palette.Violet, .22f + .2f * (1 - Abs(u)), 1.5f * (1 - Abs(u)), Glow: .15f);
    }).PivotAt(7, 29);

    /// <summary>Draws three eyes, closed, half open, open.</summary>
    static Sprite Eyes(int open) => Surface.Paint(27, 17, Surface.Upright, (x, y) =>
    {
        foreach (var (ex, ey, r) in ((int, int, float)[])[(7, 6, 4), (19, 6, 4.4f), (13, 12, 3)])
        {
            float dx = x - ex, dy = (y - ey) * (open switch { 2 => 1.3f, 1 => 2.2f, _ => 6 }), d = Sqrt(dx * dx + dy * dy);
            if (d > r) continue;
            if (open > 0 && Abs(dx) < 1.2f) return new(Palette.Night, .02f);
            return d < r * .55f && open > 0 ? new(Palette.Eerie, .7f, Height: 0, Glow: 1) : new(Palette.Violet, open == 0 ? .2f : .82f, Height: 0, Glow: .6f);
        }
        return default;
    }).Centred();

    static Sprite Mouth(int open) => Surface.Paint(27, 15, Surface.Upright, (x, y) =>
    {
        float dx = (x - 13) / 13f, lip = (1 - dx * dx) * (2 + 2.4f * open), dy = y - 7 - 2 * dx * dx;
        if (Abs(dy) > lip + 1) return default;
        if (Abs(dy) > lip - .4f) return new(Palette.Violet, .5f, Height: 1, Glow: .3f);
        return Abs(dy) > lip - 2.6f && (x + (dy > 0 ? 2 : 0)) % 4 != 0 ? new(Palette.Bone, .72f, Height: 1) : new(Palette.Blood, .12f, Height: 0);
    }).Centred();

    /// <summary>Draws dust that moves in a draught.</summary>
    static Sprite Draught(int w, int h, Func<int, int, (int Along, int Across)> turn) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        var (along, across) = turn(x, y);
        return Abs(across - 3 - 2 * Sin(along * .5f)) < .6f && Surface.Hash(along, across, 5) > .3f ? new(Palette.Bone, .55f - .02f * Abs(along - 10), Height: 0, .5f) : default;
    });

    /// <summary>Draws a portal that opens in the floor (0 to 3) and then turns (4 to 7).</summary>
    static Sprite Portal(int frame)
    {
        const int W = 64, H = 40;
        float size = Min(1, .25f + frame * .25f), spin = frame * PI / 8; // four arms: after a quarter of a turn they lie where they lay
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x + .5f - W / 2f) / (W / 2f),
                dy = (y + .5f - H / 2f) / (H / 2f),
                d = Sqrt(dx * dx + dy * dy) / size,
                turn = Atan2(dy, dx) + spin;
            float tongue = .02f * Sin(turn * 4) + .025f * Sin(turn * 12 + 1) + .015f * Sin(turn * 20),
                deep = (.93f + tongue - d) / .93f; // 0 at the edge, 1 in the middle
            if (deep < 0) return Sin(turn * 8 + d * 30) > .93f && deep > -.14f ? new(Palette.Eerie, .45f, Height: 0, Glow: .8f) : default; // sparks
            if (deep < .07f) return new(Palette.Eerie, .78f, Height: 0, Glow: 1);
            if (deep < .15f) return new(Palette.Eerie, .46f, Height: 0, Glow: 1);
            float arm = Sin(turn * 4 - 7 * Sqrt(d) - 2), thread = Sin(turn * 8 - 13 * d);
            return new(Palette.Eerie, arm > .75f ? .46f - .4f * deep : arm > .2f ? .30f - .25f * deep : thread > .88f && deep < .7f ? .26f : .10f - .1f * deep, Height: 0, .9f);
        }).Centred();
    }
}
