namespace Art.World;

/// What grows in the woods behind everything, and what was left there by people from good homes.
public static partial class Jungle
{
    public static readonly Sheet Sheet = new("jungle", All);
    static readonly Material Bark = new(Palette.Bark, Lift: -.03f, Grain: Furrows), Root = new(Palette.Bark, Lift: -.05f, Grain: p => .07f * Sin(p.X * 31 + p.Z * 9)), Moss = new(Palette.Leaf, Lift: -.02f), Dark = new(Palette.Bark, Lift: -1), Wax = new(Palette.Bone, .1f, Lift: .04f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .2f), Iron = new(Palette.Steel, .2f, Lift: -.2f), Brass = new(Palette.Gold, .4f, Lift: -.04f), Board = new(Palette.Bark, Lift: -.06f, Grain: Workshop.Planks), Stone = new(Palette.Stone, Lift: .04f, Grain: p => .08f * (Surface.Noise(p.X * 30 + 300, p.Z * 26 + 300, 6, 4) - .5f)),
        Red = new(Palette.Blood, Lift: .02f), Linen = new(Palette.Pale, Lift: .02f), Rust = new(Palette.Leather, Lift: -.1f, Grain: Workshop.Worn);

    public static (string, Sprite)[] All() =>
    [
        .. Thicket.All(), .. Temple.All(), .. Belongings(),
        ("trunk", Trunk(3, false)), ("hollow_trunk", Trunk(8, true)), ("buttress", Buttress()), ("first_tree", FirstTree()), ("root_candles", RootCandles()),
        ("ferns", Ferns(5)), ("broad_leaves", BroadLeaves()), ("reeds", Reeds()), ("bough", Bough()),
        ("small_pool", Pool(76, 48, 16)), ("lily_pads", LilyPads()), ("roots", Roots(120, 60, 6, 3)), ("great_roots", Roots(300, 130, 13, 8)), ("leaf_drift", LeafDrift()), ("few_leaves", FewLeaves()), ("spoon", Spoon()), ("buttons", Buttons()), ("trail", Trail()), ("duckweed", Duckweed()), ("glints", Glints()), ("moon_coins", Coins(Palette.Frost, .46f, .13f)), ("moss_bank", MossBank()), ("sun_coins", Coins(Palette.Gold, .90f, .34f)), ("sunbeam", Sunbeam()), ("mist", Mist()),
        .. Leavings(), .. Shore(),
    ];

    static Sprite Prop(Action<Model> build, int size = 160, float pitch = 36, float scale = 1) => Workshop.Prop(build, size, pitch, scale);

    static float Furrows(Vector3 p) => Sin(p.X * 44 + 2.2f * Sin(p.Z * 3.1f) + p.Y * 20) > .45f ? -.10f : Surface.Noise(p.X * 30 + 300, p.Z * 9 + 300, 8, 4) > .66f ? .07f : 0;

    static void RootsOf(Model m, float r, float reach, int count, int seed, Material of)
    {
        for (int i = 0; i < count; i++)
        {
            float a = 2 * PI * (i + .5f * Surface.Hash(i, 1, seed)) / count, far = reach * (.75f + .5f * Surface.Hash(i, 2, seed)), turn = (Surface.Hash(i, 3, seed) - .5f) * .8f;
            m.Tube([new(r * .5f * Cos(a), r * .5f * Sin(a), .62f), new(r * 1.15f * Cos(a), r * 1.1f * Sin(a), .22f), new((r + far * .5f) * Cos(a + turn * .5f), (r + far * .45f) * Sin(a + turn * .5f), .07f), new((r + far) * Cos(a + turn), (r + far * .8f) * Sin(a + turn), -.02f)], r * .42f, .04f, of);
        }
    }

    /// The crown is too high to be seen: towards it the trunk is lost in the dark.
    static Sprite IntoTheDark(Sprite s, int rows)
    {
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < s.W; x++)
                if (s.Solid(x, y)) s.Colour[y * s.W + x] = Rgba.Mix(s.Colour[y * s.W + x], Palette.Leaf[0], .8f * (1 - y / (float)rows));
        return Workshop.FadeUp(s, rows * 2 / 3);
    }

    /// What is above that height has no end that anybody sees.
    static Sprite CutAt(Sprite s, int up) => s.PivotY > up ? s.Crop(0, s.PivotY - up, s.W, s.H - s.PivotY + up) : s;

    /// The lowest leaves of a crown, as far as a lamp reaches up to them.
    static Sprite Crowned(Sprite trunk, int wide, int seed)
    {
        var s = trunk.Grown(Math.Max(0, wide - trunk.PivotX + 12), 16, Math.Max(0, wide - (trunk.W - trunk.PivotX) + 12), 0);
        for (int i = 0; i < wide * 2; i++)
        {
            float depth = i / (wide * 2f), u = Surface.Hash(i, 1, seed) * 2 - 1, y = 5 + 22 * depth * (1 - .5f * u * u);
            s.Leaf(s.PivotX + u * wide, y, -PI / 2 + .7f * u + (Surface.Hash(i, 3, seed) - .5f), 10 + 5 * Surface.Hash(i, 4, seed), 6, Palette.Leaf, .12f + .26f * depth * depth + .05f * Surface.Hash(i, 5, seed), 1);
        }
        return IntoTheDark(s, 26);
    }

    static Sprite Trunk(int seed, bool isHollow)
    {
        var s = CutAt(Prop(m =>
        {
            m.Part(.12f).Limb(new(0, 0, .1f), new(.05f, 0, 2.2f), .42f, .33f, Bark).Limb(new(.05f, 0, 2.2f), new(-.06f, .05f, 6), .33f, .30f, Bark);
            RootsOf(m, .38f, .55f, 7, seed, Bark);
            if (!isHollow) return;
            m.Part(.05f).Blob(new(.02f, -.36f, 1.0f), new(.21f, .14f, .52f), Dark).Part(.03f);
            for (int i = 0; i < 8; i++) m.Limb(new(.02f + .25f * Cos(i * PI / 4), -.37f, 1 + .56f * Sin(i * PI / 4)), new(.02f + .25f * Cos((i + 1) * PI / 4), -.37f, 1 + .56f * Sin((i + 1) * PI / 4)), .06f, .06f, Root);
        }, 256), 112).Overgrow(isHollow ? .12f : .24f, seed);
        s = s.Grown(14, 0, 14, 3);
        for (int i = 0; i < 4; i++) s.Liana(s.PivotX - 13 + 8 * i, 0, 40 + 30 * Surface.Hash(i, seed), Palette.Leaf, .40f, i + seed);
        for (int i = 0; i < 4; i++) s.Frond(s.PivotX - 15, s.PivotY + 4, PI * (.18f + .2f * i), 14, Palette.Leaf, .38f, 4);
        return Crowned(s, 25, seed);
    }

    /// Roots like walls: one can stand in a room of them.
    static Sprite Buttress()
    {
        var s = CutAt(Prop(m =>
        {
            m.Part(.15f).Limb(new(0, .1f, .1f), new(0, .1f, 7), .66f, .50f, Bark);
            foreach (var (x, y, h) in ((float, float, float)[])[(-1.55f, .05f, 2.7f), (-.95f, -.95f, 2.0f), (.25f, -1.15f, 2.2f), (1.05f, -.85f, 1.8f), (1.6f, .1f, 2.9f)])
            {
                Vector3 trunk = new(x * .25f, .1f + (y - .1f) * .25f, 0), top = trunk + new Vector3(0, 0, h), knee = new(x * .58f, .1f + (y - .1f) * .58f, h * .30f), end = new(x, y, 0);
                m.Part(.10f).SkinWorld(trunk, top, knee, Bark, .075f).SkinWorld(trunk, knee, end, Bark, .07f).Limb(knee, end, .10f, .05f, Bark).Limb(top, knee, .08f, .10f, Bark);
            }
        }, 288), 124).Overgrow(.24f, 5);
        s = s.Grown(12, 0, 12, 5);
        for (int i = 0; i < 6; i++) s.Liana(s.PivotX - 26 + 10 * i, 0, 44 + 34 * Surface.Hash(i, 5), Palette.Leaf, .40f, i);
        for (int i = 0; i < 10; i++) s.Frond(s.PivotX + (i < 5 ? -46 : 50), s.PivotY + 2, PI * (.14f + .18f * (i % 5)), 13, Palette.Leaf, .40f, 5);
        return Crowned(s, 44, 4);
    }

    /// The oldest. In its hollow burns a candle that was lit in 1692.
    static Sprite FirstTree()
    {
        Material deep = new(Palette.Gold, Glow: .5f);
        var bare = Prop(m =>
        {
            m.Part(.22f).Limb(new(0, .2f, .2f), new(-.1f, .2f, 2.6f), 1.16f, .88f, Bark).Limb(new(-.1f, .2f, 2.6f), new(.1f, .2f, 9), .88f, 1.1f, Bark);
            m.Tube([new(.2f, .2f, 3.2f), new(1.5f, .2f, 4.3f), new(2.3f, .1f, 4.5f), new(3.3f, 0, 5.3f)], .42f, .12f, Bark).Tube([new(-.3f, .2f, 2.9f), new(-1.6f, .1f, 3.8f), new(-2.5f, 0, 4.4f), new(-3.2f, 0, 4.4f)], .44f, .12f, Bark).Tube([new(1.5f, .2f, 4.3f), new(1.9f, .2f, 5.2f), new(2.6f, .2f, 6.4f)], .2f, .1f, Bark);
            RootsOf(m, 1.0f, 1.35f, 11, 4, Bark);
            m.Part(.1f).Blob(new(0, -.90f, 1.3f), new(.50f, .22f, .94f), deep).Part(.05f);
            for (int i = 0; i < 9; i++) // the lips that have grown around it
            {
                float a = PI * (i - .3f) / 7.4f, b = PI * (i + .7f) / 7.4f;
                m.Limb(new(.56f * Cos(a), -.96f, 1.22f + 1.05f * Sin(a)), new(.56f * Cos(b), -.96f, 1.22f + 1.05f * Sin(b)), .12f, .12f, Root);
            }
            m.Part(.02f).Cone(new(0, -1.22f, .5f), new(0, -1.22f, .98f), .10f, .085f, Wax).Flame(new(0, -1.22f, 1.02f), 1.6f);
            foreach (var (x, y, z) in ((float, float, float)[])[(-1.2f, -.92f, .34f), (-.80f, -1.24f, .24f), (1.05f, -1.12f, .26f), (1.5f, -.7f, .3f), (.62f, -1.36f, .16f)]) m.Part(.02f).Cone(new(x, y, z - .1f), new(x, y, z + .14f), .06f, .05f, Wax).Flame(new(x, y, z + .16f), .8f);
        }, 480);
        Sprite Dress(Sprite it)
        {
            var r = Lit(CutAt(it, 190)).Overgrow(.14f, 8).Grown(20, 0, 20, 6);
            int x = r.PivotX;
            foreach (var (at, up) in ((int, int)[])[(-106, 122), (106, 140), (-66, 108), (70, 118), (84, 168)]) r.Tuft(x + at, r.PivotY - up, 24, 12, 46, 12, Palette.Leaf, .40f, at + 200);
            for (int i = 0; i < 17; i++) r.Liana(x - 112 + 14 * i, Abs(i - 8) < 3 ? 0 : r.PivotY - 118 - i % 3 * 7, 26 + 44 * Surface.Hash(i, 9), Palette.Leaf, .42f, i);
            for (int i = 0; i < 18; i++) r.Frond(x + (i / 6 - 1) * 62 + (i / 6 == 1 ? -26 : 0), r.PivotY + 3, PI * (.1f + .16f * (i % 6)), 17, Palette.Leaf, .40f, 5);
            return IntoTheDark(r, 66);
        }
        static Sprite Lit(Sprite s) // the hollow is brightest around the flame
        {
            for (int y = 0; y < s.H; y++)
                for (int x = 0; x < s.W; x++)
                    if (s.Solid(x, y) && (s.Light[y * s.W + x] >> 16 & 255) is > 90 and < 200)
                    {
                        float dx = x - s.PivotX, dy = (y - s.PivotY + 12) * .8f, far = Sqrt(dx * dx + dy * dy) / 30 + .05f * Sin(x * .9f);
                        s.Set(x, y, Palette.Gold.Soft(Max(.12f, .74f - .75f * far)), Sprite.PackLight(Surface.Upright, Max(.25f, .95f - far)));
                    }
            return s;
        }
        var dressed = Dress(bare);
        dressed.Flames = [.. bare.Flames.Select(Dress)];
        return dressed;
    }

    static Sprite RootCandles() => Prop(m =>
    {
        m.Part(.06f).Tube([new(-.46f, .05f, 0), new(-.2f, -.02f, .16f), new(.12f, .04f, .18f), new(.46f, -.06f, 0)], .09f, .06f, Root).Tube([new(-.1f, .2f, 0), new(.05f, 0, .16f), new(.2f, -.2f, 0)], .07f, .05f, Root);
        foreach (var (x, y, h) in ((float, float, float)[])[(-.2f, -.06f, .16f), (.04f, -.02f, .28f), (.26f, -.06f, .10f)]) m.Part(.02f).Cone(new(x, y, .14f), new(x, y, .2f + h), .065f, .05f, Wax).Flame(new(x, y, .23f + h), .85f);
    }, 80);

    static Sprite Ferns(int seed)
    {
        var s = new Sprite(76, 56, 38, 46);
        foreach (var (turn, length, shade) in ((float, float, float)[])[(.56f, 30, .24f), (.40f, 30, .26f), (.72f, 30, .30f), (.26f, 31, .32f), (.12f, 29, .38f), (.88f, 29, .36f), (.48f, 22, .46f), (.66f, 22, .50f), (.30f, 23, .52f)])
            s.Frond(38, 46, turn * PI, length - 3 * Surface.Hash((int)length, seed), Palette.Leaf, shade, 15 * Abs(Cos(turn * PI)) + 2);
        return s.Trim();
    }

    /// As large as an umbrella, and used as one.
    static Sprite BroadLeaves()
    {
        var s = new Sprite(96, 90, 48, 78);
        foreach (var (turn, length, shade, droop) in ((float, float, float, float)[])[(.42f, 50, .24f, 4), (.60f, 50, .22f, 4), (.28f, 46, .32f, 12), (.74f, 46, .30f, 12), (.5f, 44, .38f, 2), (.16f, 38, .44f, 20), (.86f, 38, .40f, 20), (.36f, 34, .54f, 14), (.66f, 32, .50f, 14)])
        {
            float x = 48 + 9 * Cos(turn * PI), y = 76 - 14 * Sin(turn * PI);
            for (float t = 0; t < 1; t += .04f) s.Set((int)(48 + (x - 48) * t), (int)(78 + (y - 78) * t), Palette.Leaf.Soft(.40f), Sprite.PackLight(Surface.Upright, 0));
            s.Leaf(x, y, turn * PI, length, 13, Palette.Leaf, shade, droop);
        }
        return s.Trim();
    }

    static Sprite Reeds()
    {
        var s = new Sprite(52, 60, 26, 56);
        for (int i = 0; i < 20; i++) s.Leaf(10 + 32 * Surface.Hash(i, 1, 7), 56, PI / 2 + (Surface.Hash(i, 2, 7) - .5f) * .7f, 26 + 22 * Surface.Hash(i, 3, 7), 2.6f, Palette.Leaf, .24f + .012f * i, 4 * Surface.Hash(i, 4, 7));
        for (int i = 0; i < 4; i++) s.Leaf(14 + 8 * i, 20 + 5 * Surface.Hash(i, 8), PI / 2, 8, 4, Palette.Bark, .46f);
        return s.Trim();
    }

    /// Between the eye and the room, out of the light.
    static Sprite Bough()
    {
        var s = new Sprite(170, 96, 85, 96);
        for (int i = 0; i < 9; i++) s.Leaf(30 + 14 * i, 98, PI * (.82f - .08f * i) + .2f * (Surface.Hash(i, 4) - .5f), 46 + 30 * Surface.Hash(i, 5), 17, Palette.Leaf, .10f, 18);
        for (int i = 0; i < 3; i++) s.Frond(44 + 36 * i, 98, PI * (.68f - .18f * i), 74, Palette.Leaf, .08f, 22, .3f);
        return s.Trim();
    }

    static float Far(float x, float y, float w, float h) => Sqrt(Sq((x - w / 2) / (w / 2 - 1)) + Sq((y - h / 2) / (h / 2 - 1)));
    static float Sq(float v) => v * v;

    static Sprite Centred(Sprite s)
    {
        (s.PivotX, s.PivotY) = (s.W / 2, s.H / 2);
        return s;
    }

    /// On the largest sits one who would stop singing first.
    static Sprite LilyPads()
    {
        var s = Pads();
        string[] frog = ["..oo.oo.", ".obogbo.", "oggggggo", "gGGggGgg", "g.gGGg.g"];
        for (int y = 0; y < frog.Length; y++)
            for (int x = 0; x < frog[y].Length; x++)
                if (frog[y][x] != '.') s.Set(27 + x, 13 + y, frog[y][x] switch { 'b' => Palette.Ink, 'o' => Palette.Leaf[5], 'G' => Palette.Leaf[5], _ => Palette.Leaf[4] }, Sprite.PackLight(Surface.Upright, 0));
        return s;
    }

    static Sprite Pads() => Centred(Surface.Paint(54, 30, Surface.Flat, (x, y) =>
    {
        foreach (var (cx, cy, r, notch) in ((float, float, float, float)[])[(12, 11, 9, .4f), (30, 19, 10, 2.2f), (44, 9, 7, 4), (22, 5, 4, 1)])
        {
            float dx = x - cx, dy = (y - cy) * 1.55f, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) + PI;
            if (d < r && Abs(turn - notch) > .26f) return new(Palette.Leaf, d > r - 1.4f ? .60f : .42f + (Sin(turn * 7) > .8f ? .06f : 0), 1);
        }
        return default;
    }));

    /// They run over the earth as if somebody had spilled them: from a tree that stands above, to all sides.
    static Sprite Roots(int w, int h, int count, int seed)
    {
        var high = new float[w, h];
        for (int i = 0; i < count; i++)
        {
            float turn = PI * (.10f + .80f * (i + .3f * Surface.Hash(i, 1, seed)) / count), x = w / 2f - 26 * Cos(turn), y = 4, thick = 3.2f + 2.6f * Surface.Hash(i, 2, seed), length = (h - 6) / Max(.35f, Sin(turn)) * (.62f + .36f * Surface.Hash(i, 3, seed));
            length = Min(length, w * .44f / Max(.1f, Abs(Cos(turn))));
            for (float t = 0; t < 1; t += .4f / length)
            {
                float way = turn + .55f * Sin(t * 7 + i * 2.3f) * (.3f + t), r = thick * Pow(1 - t, .8f) + .5f;
                (x, y) = (x - Cos(way) * .4f, y + Sin(way) * .4f * .8f);
                for (int v = (int)-r - 1; v <= r + 1; v++)
                    for (int u = (int)-r - 1; u <= r + 1; u++)
                        if ((int)x + u is var px && (int)y + v is var py && px >= 0 && py >= 0 && px < w && py < h && u * u + v * v < r * r) high[px, py] = Max(high[px, py], Sqrt(r * r - u * u - v * v));
            }
        }
        float At(int x, int y) => x >= 0 && y >= 0 && x < w && y < h ? high[x, y] : 0;
        var s = Surface.Paint(w, h, Surface.Flat, (x, y) => At(x, y) is var up and > 0 ? new(Surface.Noise(x, y, 8, 5) > .60f ? Palette.Leaf : Palette.Bark, .28f + .02f * up, up) : At(x, y - 2) + At(x - 1, y - 1) > 0 ? new(Palette.Leaf, .06f) : default);
        (s.PivotX, s.PivotY) = (w / 2, 0);
        return s;
    }

    static Sprite LeafDrift()
    {
        var s = new Sprite(96, 52, 48, 26);
        for (int i = 0; i < 90; i++)
        {
            float a = 6.3f * Surface.Hash(i, 1, 5), r = Sqrt(Surface.Hash(i, 2, 5));
            s.Leaf(48 + 41 * r * Cos(a), 26 + 20 * r * Sin(a), 6.3f * Surface.Hash(i, 3, 5), 6, 3.4f, i % 6 == 0 ? Palette.Gold : i % 3 == 0 ? Palette.Khaki : Palette.Bark, .28f + .14f * Surface.Hash(i, 4, 5));
        }
        return s;
    }

    /// Trodden by few, for long. It runs up the picture, and is laid piece after piece.
    static Sprite Trail()
    {
        var s = Surface.Paint(96, 128, Surface.Flat, (x, y) =>
        {
            float middle = 48 + 11 * Sin(y * 2 * PI / 128), half = 23 + 7 * (Surface.Drift(y, 5, 16, 3) - .5f) * 2 + 5 * (Surface.Noise(x, (y + 128) % 128, 5, 4) - .5f), d = Abs(x - middle) / half;
            if (d > 1) return default;
            float worn = Surface.Noise(x, (y + 128) % 128, 11, 6);
            return new(Palette.Bark, (d > .8f ? .25f : .29f) + (worn > .62f ? .03f : worn < .3f ? -.02f : 0), .5f * (1 - d));
        });
        for (int i = 0; i < 26; i++) // grass leans over it from both sides
        {
            float y = 128 * Surface.Hash(i, 1, 4), side = i % 2 * 2 - 1, x = 48 + 11 * Sin(y * 2 * PI / 128) + side * 24;
            s.Leaf(x, y, PI / 2 + side * (.5f + .6f * Surface.Hash(i, 2, 4)), 6 + 4 * Surface.Hash(i, 3, 4), 2, Palette.Leaf, .28f + .08f * Surface.Hash(i, 5, 4), 1);
        }
        return Centred(s);
    }

    /// What is left of the sky, on open water.
    static Sprite Glints() => Centred(Surface.Paint(150, 60, Surface.Flat, (x, y) =>
    {
        float stroke = Surface.Noise(x, y * 6, 20, 3) - .45f * Far(x, y, 150, 60);
        return stroke > .50f ? new(Palette.Ooze, stroke > .58f ? .58f : .40f, 0, .08f) : stroke > .40f ? new(Palette.Teal, .17f) : default;
    }));

    static Sprite Duckweed()
    {
        var s = new Sprite(90, 38, 45, 19);
        for (int i = 0; i < 210; i++)
        {
            float a = 2.4f * i, r = Pow(Surface.Hash(i, 2, 3), .7f) * (.75f + .25f * Sin(2 * a + 1));
            int x = (int)(45 + 42 * r * Cos(a)), y = (int)(19 + 16 * r * Sin(a));
            for (int k = 0; k < 4; k++) s.Set(x + k % 2, y + k / 2, Palette.Leaf.Soft(k == 0 ? .50f : k == 3 ? .26f : .36f), Sprite.PackLight(Surface.Flat, 0));
        }
        return s;
    }

    static Sprite FewLeaves()
    {
        var s = new Sprite(40, 24, 20, 12);
        for (int i = 0; i < 7; i++) s.Leaf(6 + 28 * Surface.Hash(i, 1, 6), 5 + 14 * Surface.Hash(i, 2, 6), 6.3f * Surface.Hash(i, 3, 6), 6, 3.2f, i % 3 == 0 ? Palette.Khaki : Palette.Bark, .32f + .10f * Surface.Hash(i, 4, 6));
        return s;
    }

    /// Where they come from is not known. They are always clean.
    static Sprite Spoon() => Centred(Surface.Paint(13, 8, Surface.Flat, (x, y) =>
        Sq((x - 2.5f) / 2.8f) + Sq((y - 2) / 1.8f) < 1 ? new(Palette.Steel, x is 2 or 3 && y == 2 ? .46f : .66f, 1) : x is > 4 and < 12 && y == 2 + (x - 3) / 3 ? new(Palette.Steel, .60f, 1) : default));

    static Sprite Buttons() => Centred(Surface.Paint(20, 10, Surface.Flat, (x, y) =>
    {
        foreach (var (cx, cy, ramp) in ((int, int, Ramp)[])[(3, 3, Palette.Bone), (10, 6, Palette.Gold), (16, 3, Palette.Teal)])
            if (Math.Abs(x - cx) + Math.Abs(y - cy) < 2) return new(ramp, x == cx && y == cy ? .14f : .54f, 1);
        return default;
    }));

    /// Grass, where a little light falls.
    static Sprite MossBank()
    {
        var s = new Sprite(120, 70, 60, 36);
        for (int i = 0; i < 230; i++)
        {
            float a = 2.4f * i, r = Sqrt(Surface.Hash(i, 2, 9)) * (.8f + .2f * Sin(3 * a)), y = 38 + 26 * r * Sin(a);
            s.Leaf(60 + 54 * r * Cos(a), y, PI / 2 + (Surface.Hash(i, 3, 9) - .5f) * 1.3f, 4 + 4 * Surface.Hash(i, 4, 9), 1.8f, Palette.Leaf, .20f + .13f * (1 - r) + .07f * Surface.Hash(i, 5, 9));
        }
        return s;
    }

    static Sprite Soft(int w, int h, Ramp ramp, float shade, Func<int, int, float> strength, float glow = 1)
    {
        var s = new Sprite(w, h, w / 2, h / 2);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
                if (strength(x, y) is var a and > .01f) s.Set(x, y, ramp.Soft(shade) & 0xffffff | (uint)(Min(1, a) * 255) << 24, Sprite.PackLight(Surface.Flat, glow));
        return s;
    }

    /// What gets through the leaves, thrown on the ground like change.
    static Sprite Coins(Ramp ramp, float shade, float most) => Soft(112, 72, ramp, shade, (x, y) =>
    {
        float sum = 0;
        for (int i = 0; i < 17; i++)
        {
            float a = 6.3f * Surface.Hash(i, 1, 3), r = Sqrt(Surface.Hash(i, 2, 3)), size = 3 + 7 * Surface.Hash(i, 3, 3), dx = (x - 56 - 42 * r * Cos(a)) / size, dy = (y - 36 - 26 * r * Sin(a)) / size * 1.5f;
            if (dx * dx + dy * dy < 1) sum += most * (dx * dx + dy * dy < .6f ? .56f : .28f);
        }
        return Min(most, sum);
    });

    static Sprite Sunbeam() => Soft(150, 190, Palette.Gold, .95f, (x, y) =>
    {
        float u = x - 92 + y * .34f, sum = 0; // it leans to the left
        foreach (var (at, half, strength) in ((float, float, float)[])[(6, 12, .15f), (-2, 4, .10f), (28, 5, .13f), (44, 9, .09f), (-18, 3, .09f)]) if (Abs(u - at) < half * (1 + y / 400f)) sum += strength;
        return sum * Min(1, y / 50f) * Min(1, (190 - y) / 60f);
    });

    static Sprite Mist() => Soft(128, 34, Palette.Teal, .62f, (x, y) => .30f * Sq(Max(0, 1 - Far(x, y, 128, 34))) * (.5f + Surface.Noise(x, y * 2, 22, 4)), .25f);

    /// Black water in the ground. The trees stand in it upside down.
    static Sprite Pool(int w, int h, int seed)
    {
        float Depth(int x, int y) => 1 - Far(x, y, w, h) * .97f + .16f * (Surface.Noise(x, y, w * .14f, seed) - .5f) + .05f * (Surface.Noise(x, y, 8, seed + 1) - .5f);
        float pixel = 2f / h; // as deep as that is one pixel further in
        int bank = Math.Min(7, h / 12); // seen from the front, the far one is high
        var s = Surface.Paint(w, h, Surface.Flat, (x, y) =>
        {
            float d = Depth(x, y);
            if (d < 0) return default;
            if (d < pixel * 1.4f) return new(Palette.Leaf, y < h / 2 ? .32f : .27f, 1);
            if (Depth(x, y - bank) < pixel * 1.2f) return new(Palette.Bark, Depth(x, y - bank / 2) < pixel ? .27f : .20f, .6f);
            if (d < pixel * 3.6f) return new(Palette.Leaf, .16f);
            float trunk = Surface.Noise(x + 1.5f * Sin(y * .5f), 3, 9, seed + 5), stroke = Surface.Noise(x, y * 5, w * .12f, seed + 6);
            if (stroke > .74f) return new(Palette.Ooze, stroke > .80f ? .66f : .48f, 0, .08f); // what is left of the sky
            return trunk > .58f && y < h * .66f ? new(Palette.Leaf, .05f) : new(Palette.Teal, stroke > .62f ? .17f : .09f);
        });
        for (int i = 0; i < w / 3; i++) // duckweed
        {
            int x = (int)(w * Surface.Hash(i, 1, 6)), y = (int)(h * Surface.Hash(i, 2, 6));
            if (Depth(x, y) is > .09f and < .26f && Depth(x, y - 9) > .05f)
                for (int k = 0; k < 3; k++) s.Set(x + k % 2, y + k / 2, Palette.Leaf.Soft(.54f - .08f * k), Sprite.PackLight(Surface.Flat, 0));
        }
        return Centred(s);
    }

    static void Face(Model m, float y, float z, float s)
    {
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Blob(new(side * .17f * s, y, z + .12f * s), new(.12f * s, .05f, .08f * s), Stone).Part().Blob(new(side * .17f * s, y - .045f, z + .12f * s), new(.07f * s, .03f, .035f * s), Dark);
        m.Part(.02f).Blob(new(0, y - .03f, z - .02f * s), new(.07f * s, .08f, .12f * s), Stone).Part().Box(new(0, y - .02f, z - .24f * s), new(.42f * s, .06f, .11f * s), Dark, .01f);
        for (int i = 0; i < 4; i++) m.Part().Box(new((i - 1.5f) * .10f * s, y - .05f, z - .21f * s), new(.06f * s, .05f, .07f * s), new Material(Palette.Corpse, Lift: .1f), .01f);
    }
}
