namespace Art.World;

/// <summary>Trees and bushes of the jungle.</summary>
public static partial class Jungle
{
    public static readonly Sheet Sheet = new("jungle", All);
    static readonly Material Bark = new(Palette.Bark, Lift: -.03f, Grain: Furrows), Root = new(Palette.Bark, Lift: -.05f, Grain: p => .07f * Sin(p.X * 31 + p.Z * 9)),
        Moss = new(Palette.Leaf, Lift: -.02f), Dark = new(Palette.Bark, Lift: -1), Wax = new(Palette.Bone, Gloss: .1f, Lift: .04f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .2f), Iron = new(Palette.Steel, Gloss: .2f, Lift: -.2f), Brass = new(Palette.Gold, Gloss: .4f, Lift: -.04f),
        Board = new(Palette.Bark, Lift: -.06f, Grain: Workshop.Planks), Stone = new(Palette.Stone, Lift: .04f,
        Grain: p => .08f * (Surface.Noise(p.X * 30 + 300, p.Z * 26 + 300, 6, 4) - .5f)),
        Red = new(Palette.Blood, Lift: .02f), Linen = new(Palette.Pale, Lift: .02f), Rust = new(Palette.Leather, Lift: -.1f, Grain: Workshop.Worn);

    public static (string, Sprite)[] All() =>
    [
        .. Thicket.All(), .. Temple.All(), .. Belongings(),
        ("trunk", Trunk(3, isHollow: false)), ("trunk2", Trunk(12, false, .5f)), ("trunk3", Trunk(21, false, -.42f)), ("hollow_trunk", Trunk(8, true)), ("buttress", Buttress()),
        ("first_tree", FirstTree()), ("root_candles", RootCandles()), ("ferns", Ferns(5)), ("broad_leaves", BroadLeaves()), ("reeds", Reeds()), ("bough", Bough()),
        .. Underfoot(),
        .. Leavings(), .. Shore(),
    ];

    // the grain of bark
    static float Furrows(Vector3 p) => Sin(p.X * 44 + 2.2f * Sin(p.Z * 3.1f) + p.Y * 20) > .45f ? -.10f : Surface.Noise(p.X * 30 + 300, p.Z * 9 + 300, 8, 4) > .66f ? .07f : 0;

    /// <summary>Adds roots to a trunk of the radius r, all round it.</summary>
    static void RootsOf(Model m, float r, float reach, int count, int seed, Material of)
    {
        for (int i = 0; i < count; i++)
        {
            float a = 2 * PI * (i + .5f * Surface.Hash(i, 1, seed)) / count,
                far = reach * (.75f + .5f * Surface.Hash(i, 2, seed)),
                turn = (Surface.Hash(i, 3, seed) - .5f) * .8f;
            m.Tube([new(r * .5f * Cos(a), r * .5f * Sin(a), .62f), new(r * 1.15f * Cos(a), r * 1.1f * Sin(a), .22f),
                new((r + far * .5f) * Cos(a + turn * .5f), (r + far * .45f) * Sin(a + turn * .5f), .07f), new((r + far) * Cos(a + turn), (r + far * .8f) * Sin(a + turn), -.02f)],
                r * .42f, .04f, of);
        }
    }

    /// <summary>Darkens the upper end of a trunk, since its crown is too high to be seen.</summary>
    static Sprite IntoTheDark(Sprite s, int rows)
    {
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < s.W; x++)
                if (s.Solid(x, y)) s.Colour[y * s.W + x] = Rgba.Mix(s.Colour[y * s.W + x], Palette.Leaf[0], .8f * (1 - y / (float)rows));
        return Workshop.FadeUp(s, rows * 2 / 3);
    }

    /// <summary>Cuts a trunk off at a height that lies above the picture.</summary>
    static Sprite CutAt(Sprite s, int up) => s.PivotY > up ? s.Crop(0, s.PivotY - up, s.W, s.H - s.PivotY + up) : s;

    /// <summary>Adds the lowest leaves of a crown, as far as a lamp reaches up to them.</summary>
    static Sprite Crowned(Sprite trunk, int wide, int seed)
    {
        var s = trunk.Grown(Math.Max(0, wide - trunk.PivotX + 12), 16, Math.Max(0, wide - (trunk.W - trunk.PivotX) + 12), 0);
        for (int i = 0; i < wide * 2; i++)
        {
            float depth = i / (wide * 2f), u = Surface.Hash(i, 1, seed) * 2 - 1, y = 5 + 22 * depth * (1 - .5f * u * u);
            s.Leaf(s.PivotX + u * wide, y, -PI / 2 + .7f * u + (Surface.Hash(i, 3, seed) - .5f), 10 + 5 * Surface.Hash(i, 4, seed), width: 6, Palette.Leaf,
                .12f + .26f * depth * depth + .05f * Surface.Hash(i, 5, seed), 1);
        }
        return IntoTheDark(s, 26);
    }

    static Sprite Trunk(int seed, bool isHollow, float lean = 0)
    {
        var s = CutAt(Prop(m =>
        {
            m.Part(.12f).Limb(new(0, 0, .1f), new(.05f + lean, 0, 2.2f), .42f + lean * .1f, .33f, Bark)
                .Limb(new(.05f + lean, 0, 2.2f), new(-.06f - lean * .6f, .05f, 6), .33f, .30f, Bark);
            if (lean != 0) m.Limb(new(.05f + lean * .8f, 0, 1.8f), new(-lean * 1.9f, -.05f, 3.2f), .20f, .10f, Bark); // the stump of a second stem
            RootsOf(m, .38f, .55f, 7, seed, Bark);
            if (!isHollow) return;
            // the hollow and its rim
            m.Part(.05f).Blob(new(.02f, -.36f, 1.0f), new(.21f, .14f, .52f), Dark).Part(.03f);
            for (int i = 0; i < 8; i++)
                m.Limb(new(.02f + .25f * Cos(i * PI / 4), -.37f, 1 + .56f * Sin(i * PI / 4)),
                    new(.02f + .25f * Cos((i + 1) * PI / 4), -.37f, 1 + .56f * Sin((i + 1) * PI / 4)), .06f, .06f, Root);
        }, size: 256), 112).Overgrow(isHollow ? .12f : .24f, seed);
        s = s.Grown(14, 0, 14, 3);
        for (int i = 0; i < 4; i++) s.Liana(s.PivotX - 13 + 8 * i, 0, 40 + 30 * Surface.Hash(i, seed), Palette.Leaf, .40f, i + seed);
        for (int i = 0; i < 4; i++) s.Frond(s.PivotX - 15, s.PivotY + 4, PI * (.18f + .2f * i), 14, Palette.Leaf, .38f, 4);
        return Crowned(s, 25, seed);
    }

    /// <summary>Draws a tree with roots like walls.</summary>
    static Sprite Buttress()
    {
        var s = CutAt(Prop(m =>
        {
            m.Part(.15f).Limb(new(0, .1f, .1f), new(0, .1f, 7), .66f, .50f, Bark);
            foreach (var (x, y, h) in ((float, float, float)[])[(-1.55f, .05f, 2.7f), (-.95f, -.95f, 2.0f), (.25f, -1.15f, 2.2f), (1.05f, -.85f, 1.8f), (1.6f, .1f, 2.9f)])
            {
                Vector3 trunk = new(x * .25f, .1f + (y - .1f) * .25f, 0),
                    top = trunk + new Vector3(0, 0, h),
                    knee = new(x * .58f, .1f + (y - .1f) * .58f, h * .30f),
                    end = new(x, y, 0);
                m.Part(.10f).SkinWorld(trunk, top, knee, Bark, .075f).SkinWorld(trunk, knee, end, Bark, .07f).Limb(knee, end, .10f, .05f, Bark).Limb(top, knee, .08f, .10f, Bark);
            }
        }, size: 288), 124).Overgrow(.24f, seed: 5);
        s = s.Grown(12, 0, 12, 5);
        for (int i = 0; i < 6; i++) s.Liana(s.PivotX - 26 + 10 * i, 0, 44 + 34 * Surface.Hash(i, 5), Palette.Leaf, .40f, i);
        for (int i = 0; i < 10; i++) s.Frond(s.PivotX + (i < 5 ? -46 : 50), s.PivotY + 2, PI * (.14f + .18f * (i % 5)), 13, Palette.Leaf, .40f, 5);
        return Crowned(s, 44, 4);
    }

    /// <summary>Draws the oldest tree, with a candle in its hollow.</summary>
    static Sprite FirstTree()
    {
        Material deep = new(Palette.Gold, Glow: .5f);
        var bare = Prop(m =>
        {
            m.Part(.22f).Limb(new(0, .2f, .2f), new(-.1f, .2f, 2.6f), 1.16f, .88f, Bark).Limb(new(-.1f, .2f, 2.6f), new(.1f, .2f, 9), .88f, 1.1f, Bark);
            m.Tube([new(.2f, .2f, 3.2f), new(1.5f, .2f, 4.3f), new(2.3f, .1f, 4.5f), new(3.3f, 0, 5.3f)], .42f, .12f, Bark)
                .Tube([new(-.3f, .2f, 2.9f), new(-1.6f, .1f, 3.8f), new(-2.5f, 0, 4.4f), new(-3.2f, 0, 4.4f)], .44f, .12f, Bark)
                .Tube([new(1.5f, .2f, 4.3f), new(1.9f, .2f, 5.2f), new(2.6f, .2f, 6.4f)], .2f, .1f, Bark);
            RootsOf(m, 1.0f, 1.35f, 11, 4, Bark);
            m.Part(.1f).Blob(new(0, -.90f, 1.3f), new(.50f, .22f, .94f), deep).Part(.05f);
            for (int i = 0; i < 9; i++) // the rim of the hollow
            {
                float a = PI * (i - .3f) / 7.4f, b = PI * (i + .7f) / 7.4f;
                m.Limb(new(.56f * Cos(a), -.96f, 1.22f + 1.05f * Sin(a)), new(.56f * Cos(b), -.96f, 1.22f + 1.05f * Sin(b)), .12f, .12f, Root);
            }
            // candles
            m.Part(.02f).Cone(new(0, -1.22f, .5f), new(0, -1.22f, .98f), .10f, .085f, Wax).Flame(new(0, -1.22f, 1.02f), size: 1.6f);
            foreach (var (x, y, z) in ((float, float, float)[])[(-1.2f, -.92f, .34f), (-.80f, -1.24f, .24f), (1.05f, -1.12f, .26f), (1.5f, -.7f, .3f), (.62f, -1.36f, .16f)])
                m.Part(.02f).Cone(new(x, y, z - .1f), new(x, y, z + .14f), .06f, .05f, Wax).Flame(new(x, y, z + .16f), size: .8f);
        }, size: 480);
        Sprite Dress(Sprite it)
        {
            var r = Lit(CutAt(it, 190)).Overgrow(.14f, seed: 8).Grown(20, 0, 20, 6);
            int x = r.PivotX;
            foreach (var (at, up) in ((int, int)[])[(-106, 122), (106, 140), (-66, 108), (70, 118), (84, 168)])
                r.Tuft(x + at, r.PivotY - up, 24, 12, 46, 12, Palette.Leaf, .40f, at + 200);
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
        m.Part(.06f).Tube([new(-.46f, .05f, 0), new(-.2f, -.02f, .16f), new(.12f, .04f, .18f), new(.46f, -.06f, 0)], .09f, .06f, Root)
            .Tube([new(-.1f, .2f, 0), new(.05f, 0, .16f), new(.2f, -.2f, 0)], .07f, .05f, Root);
        foreach (var (x, y, h) in ((float, float, float)[])[(-.2f, -.06f, .16f), (.04f, -.02f, .28f), (.26f, -.06f, .10f)])
            m.Part(.02f).Cone(new(x, y, .14f), new(x, y, .2f + h), .065f, .05f, Wax).Flame(new(x, y, .23f + h), size: .85f);
    }, size: 80);

    static Sprite Ferns(int seed)
    {
        var s = new Sprite(76, 56, 38, 46);
        foreach (var (turn, length, shade) in ((float, float, float)[])[(.56f, 30, .24f), (.40f, 30, .26f), (.72f, 30, .30f), (.26f, 31, .32f), (.12f, 29, .38f), (.88f, 29, .36f),
            (.48f, 22, .46f), (.66f, 22, .50f), (.30f, 23, .52f)])
            s.Frond(38, 46, turn * PI, length - 3 * Surface.Hash((int)length, seed), Palette.Leaf, shade, 15 * Abs(Cos(turn * PI)) + 2);
        return s.Trim();
    }

    /// <summary>Draws a bush of very large leaves.</summary>
    static Sprite BroadLeaves()
    {
        var s = new Sprite(96, 90, 48, 78);
        foreach (var (turn, length, shade, droop) in ((float, float, float, float)[])[(.42f, 50, .24f, 4), (.60f, 50, .22f, 4), (.28f, 46, .32f, 12), (.74f, 46, .30f, 12),
            (.5f, 44, .38f, 2), (.16f, 38, .44f, 20), (.86f, 38, .40f, 20), (.36f, 34, .54f, 14), (.66f, 32, .50f, 14)])
        {
            float x = 48 + 9 * Cos(turn * PI), y = 76 - 14 * Sin(turn * PI);
            for (float t = 0; t < 1; t += .04f) s.Set((int)(48 + (x - 48) * t), (int)(78 + (y - 78) * t), Palette.Leaf.Soft(.40f), Sprite.PackLight(Surface.Upright, glow: 0));
            s.Leaf(x, y, turn * PI, length, width: 13, Palette.Leaf, shade, droop);
        }
        return s.Trim();
    }

    static Sprite Reeds()
    {
        var s = new Sprite(52, 60, 26, 56);
        for (int i = 0; i < 20; i++)
            s.Leaf(10 + 32 * Surface.Hash(i, 1, 7), 56, PI / 2 + (Surface.Hash(i, 2, 7) - .5f) * .7f, 26 + 22 * Surface.Hash(i, 3, 7), width: 2.6f, Palette.Leaf, .24f + .012f * i,
                4 * Surface.Hash(i, 4, 7));
        for (int i = 0; i < 4; i++) s.Leaf(14 + 8 * i, 20 + 5 * Surface.Hash(i, 8), PI / 2, 8, width: 4, Palette.Bark, .46f);
        return s.Trim();
    }

    /// <summary>Draws a dark bough that hangs in front of the room.</summary>
    static Sprite Bough()
    {
        var s = new Sprite(170, 96, 85, 96);
        for (int i = 0; i < 9; i++) s.Leaf(30 + 14 * i, 98, PI * (.82f - .08f * i) + .2f * (Surface.Hash(i, 4) - .5f), 46 + 30 * Surface.Hash(i, 5), 17, Palette.Leaf, .10f, 18);
        for (int i = 0; i < 3; i++) s.Frond(44 + 36 * i, 98, PI * (.68f - .18f * i), 74, Palette.Leaf, .08f, 22, .3f);
        return s.Trim();
    }

    /// <summary>Adds a stone face: eyes, nose, and a mouth with teeth.</summary>
    static void Face(Model m, float y, float z, float s)
    {
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Blob(new(side * .17f * s, y, z + .12f * s), new(.12f * s, .05f, .08f * s), Stone)
                .Part().Blob(new(side * .17f * s, y - .045f, z + .12f * s), new(.07f * s, .03f, .035f * s), Dark);
        m.Part(.02f).Blob(new(0, y - .03f, z - .02f * s), new(.07f * s, .08f, .12f * s), Stone)
            .Part().Box(new(0, y - .02f, z - .24f * s), new(.42f * s, .06f, .11f * s), Dark, round: .01f);
        for (int i = 0; i < 4; i++) m.Part().Box(new((i - 1.5f) * .10f * s, y - .05f, z - .21f * s), new(.06f * s, .05f, .07f * s), new Material(Palette.Corpse, Lift: .1f), .01f);
    }
}
