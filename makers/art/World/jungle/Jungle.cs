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
        ("track", Track(false)), ("sunk_track", Track(true)), ("lagoon", Pool(250, 138, 3)), ("semaphore", Semaphore()), ("ironed_cap", IronedCap()), ("growth_post", GrowthPost()), ("tea_wagon", TeaWagon()), ("suitcase", Suitcase()), ("parrot", Parrot()), ("platform", Platform()), ("cradle", Cradle()), ("bee_eggs", BeeEgg(false)), ("oldest_egg", BeeEgg(true)), ("skep", Skep()), ("terrace", Terrace(96)), ("terrace_end", Terrace(64)), ("monkey_throne", MonkeyThrone()),
        ("floor_boards", Boards()), ("quay", Quay()), ("houseboat", Houseboat()), ("firefly_jar", FireflyJar()), ("mooring_post", MooringPost()), ("net_bed", NetBed(false)), ("net_front", NetBed(true)), ("cypress", Cypress()),
        ("idol_tallest", IdolTallest(1)), ("idol_winged", IdolWinged(1)), ("idol_arms", IdolArms(1)), ("idol_winged_once", IdolWinged(.58f)), ("idol_arms_once", IdolArms(.85f)), ("idol_smallest", IdolSmallest(1)), ("idol_tallest_once", IdolTallest(.30f)), ("idol_smallest_once", IdolSmallest(2.5f)), .. Inhabitants(),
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

    /// Rails that nobody has used for longer than there have been trains; then they go under.
    static Sprite Track(bool isSunk)
    {
        const int W = 128, H = 46;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float water = isSunk ? Min(1, .35f + x / 90f) : 0, dim = 1 - .74f * water;
            int v = y - 6, tie = (x + 4) / 16;
            if (isSunk && x > 96 + 20 * Surface.Noise(x, y, 9, 3)) return default;
            if (v is 4 or 5 or 6 or 25 or 26 or 27) return Surface.Noise(x, v / 9, 11, 7) > .72f ? new(Palette.Leather, (v is 4 or 25 ? .50f : .26f) * dim, 2) : new(Palette.Steel, (v is 4 or 25 ? .66f : .24f) * dim, 2);
            bool isTie = (x + 4) % 16 < 8 && v > (int)(3 * Surface.Hash(tie, 1, 5)) - 2 && v < 32 - (int)(3 * Surface.Hash(tie, 2, 5)) && Surface.Hash(tie, 3, 5) > .12f;
            if (isTie) return new(Surface.Noise(x, y, 5, 8) > .64f ? Palette.Leaf : Palette.Bark, (.36f + .08f * Surface.Hash(x / 8, v / 3, 4)) * dim, 1.2f);
            return v is > 1 and < 31 && Surface.Noise(x, y, 4, 9) > .60f && !isSunk ? new(Palette.Bark, .24f + .12f * Surface.Hash(x / 2, y / 2, 6), .6f) : default; // ballast
        });
        for (int i = 0; i < 9 && !isSunk; i++)
            for (int k = 0; k < 4; k++) s.Leaf(6 + 14 * i + 6 * Surface.Hash(i, 7), 18 + 18 * Surface.Hash(i, 8), PI * (.26f + .16f * k), 8 + 3 * Surface.Hash(i, k), 2.2f, Palette.Leaf, .34f + .04f * k, 2);
        return Centred(s);
    }

    /// Flags with a line that nobody was to step over, and an edge that the wood has begun to take back. Its place is the lower left corner.
    static Sprite Platform()
    {
        const int W = 300, H = 158, Face = 11, Foot = 5;
        static float End(float y) => W - 8 - 26 * Surface.Noise(3, y, 17, 3) - 10 * Surface.Noise(9, y, 5, 4) - Max(0, 50 - y) * .5f;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float end = End(y), below = y - (H - Face - Foot);
            if (below >= Face) return x < end - 2 ? new(Palette.Leaf, .03f) : default; // its shadow
            int row = y / 24, u = x + row % 2 * 19 + (int)(9 * Surface.Hash(row, 4)), flag = u / 38;
            if (below >= 0) return x > end ? default : x % 38 is 0 or 1 || below >= Face - 1 ? new(Palette.Leaf, .06f) : new(Surface.Noise(x, y, 8, 4) > .56f ? Palette.Leaf : Palette.Corpse, .34f - .014f * below + .05f * Surface.Hash(x / 38, 2), .8f);
            float moss = .68f * Surface.Noise(x, y, 27, 12) + .32f * Surface.Noise(x, y, 6, 13) + Max(0, .3f - (end - x) / 90f);
            bool isGone = Surface.Hash(flag, row, 8) > .90f || x > end;
            if (isGone) return x > end ? default : u % 38 < 2 || y % 24 < 2 ? new(Palette.Leaf, .07f) : new(Palette.Bark, .22f + .05f * Surface.Noise(x, y, 5, 6));
            if (below >= -3) return new(Palette.Corpse, u % 38 == 0 ? .30f : .58f - .03f * (below + 3), 1);
            if (u % 38 == 0 || y % 24 == 0) return new(Palette.Leaf, .15f, -.4f);
            if (moss > .64f) return new(Palette.Leaf, moss > .70f ? .27f : .25f, .6f);
            if (below is >= -13 and < -9 && Surface.Noise(x, y, 7, 15) < .66f) return new(Palette.Khaki, .62f - .16f * Surface.Noise(x, y, 5, 16), .8f);
            return new(Palette.Corpse, .31f + .05f * Surface.Hash(flag, row, 5) - (Surface.Noise(x, y, 12, 17) > .62f ? .03f : 0), u % 38 is 1 or 37 || y % 24 is 1 or 23 ? .4f : .8f);
        });
        (s.PivotX, s.PivotY) = (0, H);
        return s;
    }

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

    /// At danger since 1915. The only thing here that is red, besides what bites.
    static Sprite Semaphore() => Prop(m =>
    {
        Material white = new(Palette.Bone, Lift: -.06f, Grain: p => p.Z < -.5f ? -.16f : 0);
        m.Part().Limb(new(0, 0, -.1f), new(0, 0, 3.3f), .075f, .06f, white).Part().Limb(new(0, 0, 3.34f), new(0, 0, 3.52f), .05f, .02f, Iron);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(.13f, .04f, .3f + .36f * i), new(.30f, .04f, .3f + .36f * i), .018f, .018f, Iron);
        m.Part().Limb(new(.30f, .04f, .1f), new(.30f, .04f, 2.7f), .02f, .02f, Iron);
        m.Part().Box(new(-.52f, -.08f, 3.04f), new(.92f, .05f, .22f), new Material(Palette.Blood, Lift: .10f), .01f).Part().Box(new(-.78f, -.115f, 3.04f), new(.09f, .02f, .22f), new Material(Palette.Bone, Lift: .1f), 0);
        m.Part().Box(new(.05f, -.1f, 2.72f), new(.24f, .2f, .30f), Iron, .02f).Part().Ball(new(.05f, -.22f, 2.72f), .105f, new Material(Palette.Blood, Glow: 1, Lift: .06f)).Mark(new(.02f, -.34f, 2.75f), Palette.Blood[5], 2, 2, 1);
    }, 200).Overgrow(.10f, 4);

    static Sprite IronedCap() => Prop(m =>
    {
        m.Part(.04f).Limb(new(0, 0, 0), new(.04f, 0, 1.5f), .08f, .055f, Bark).Limb(new(.04f, 0, 1.4f), new(.34f, -.04f, 2.05f), .05f, .035f, Bark).Limb(new(.02f, 0, 1.2f), new(-.34f, 0, 1.9f), .045f, .03f, Bark);
        m.Part(.03f).Blob(new(.36f, -.08f, 2.16f), new(.27f, .24f, .13f), new Material(Palette.Night, Lift: .18f)).Part().Cone(new(.36f, -.08f, 2.04f), new(.36f, -.08f, 2.11f), .25f, .26f, Red).Part().Blob(new(.34f, -.32f, 2.03f), new(.20f, .13f, .035f), new Material(Palette.Night, .6f, Lift: .05f)).Part().Ball(new(.35f, -.33f, 2.14f), .045f, Brass);
    });

    static Sprite GrowthPost() => Prop(m =>
    {
        m.Part().Box(new(0, 0, 1.05f), new(.26f, .2f, 2.1f), new Material(Palette.Bark, Lift: .02f, Grain: Workshop.Planks), .02f).Part().Box(new(0, 0, 2.14f), new(.34f, .28f, .08f), Board, .02f);
        foreach (float z in (float[])[.62f, .98f, 1.22f, 1.86f]) m.Mark(new(.02f, -.14f, z), Palette.Bone[5], 6, 1).Mark(new(-.05f, -.14f, z + .07f), Palette.Bone[4], 2, 1);
    });

    static Sprite TeaWagon() => Prop(m =>
    {
        foreach (float x in (float[])[-.6f, .6f])
            foreach (float y in (float[])[-.22f, .26f]) m.Part().Limb(new(x, y, .12f), new(x, y, .92f), .03f, .03f, Brass).Part().Cone(new(x, y - .03f, .1f), new(x, y + .03f, .1f), .1f, .1f, Iron);
        m.Part().Box(new(0, 0, .34f), new(1.3f, .56f, .05f), Board, .01f).Part().Box(new(0, 0, .82f), new(1.36f, .62f, .06f), new Material(Palette.Leather, Lift: .02f), .02f).Part().Box(new(-.1f, -.02f, .86f), new(.86f, .6f, .03f), Linen, .01f).Part().Box(new(-.1f, -.33f, .74f), new(.86f, .02f, .2f), Linen, 0);
        m.Part(.02f).Cone(new(.42f, .04f, .86f), new(.42f, .04f, 1.24f), .15f, .19f, Brass).Cone(new(.42f, .04f, 1.24f), new(.42f, .04f, 1.36f), .19f, .06f, Brass).Ball(new(.42f, .04f, 1.4f), .04f, Brass).Part().Limb(new(.42f, -.16f, 1.0f), new(.42f, -.26f, .96f), .025f, .02f, Iron).Part().Ball(new(.42f, -.1f, .86f), .06f, Fire);
        for (int i = 0; i < 3; i++) m.Part().Cone(new(-.42f + .24f * i, -.1f + .12f * (i % 2), .88f), new(-.42f + .24f * i, -.1f + .12f * (i % 2), .98f), .05f, .075f, new Material(Palette.Bone, .4f, Lift: .1f)).Mark(new(-.42f + .24f * i, -.18f + .12f * (i % 2), .94f), Palette.Blood[3], 2, 1);
        m.Part().Blob(new(-.3f, 0, .46f), new(.2f, .16f, .1f), new Material(Palette.Khaki, Lift: .06f)).Part().Box(new(.24f, 0, .44f), new(.34f, .3f, .16f), new Material(Palette.Blood, Lift: -.06f), .02f);
    }, 96);

    static Sprite Suitcase() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .27f), new(.86f, .26f, .5f), new Material(Palette.Leather, Lift: .02f), .05f).Part().Limb(new(-.12f, 0, .58f), new(.12f, 0, .58f), .035f, .035f, new Material(Palette.Wood));
        foreach (float x in (float[])[-.26f, .26f]) m.Part().Box(new(x, 0, .27f), new(.07f, .29f, .53f), new Material(Palette.Wood, Lift: -.04f), .02f).Part().Box(new(x, -.15f, .36f), new(.07f, .03f, .07f), Brass, 0);
        m.Mark(new(.02f, -.16f, .22f), Palette.Bone[4], 5, 3).Mark(new(.02f, -.17f, .22f), Palette.Blood[3], 3, 1);
    }, 64);

    /// It announces the four-ten.
    static Sprite Parrot() => Prop(m =>
    {
        Material green = new(Palette.Leaf, .2f, Lift: .22f), gold = new(Palette.Gold, .2f);
        m.Part().Limb(new(0, 0, 0), new(0, 0, 1.02f), .05f, .04f, Bark).Part().Limb(new(-.26f, 0, 1.04f), new(.26f, 0, 1.04f), .035f, .035f, Bark).Part().Cone(new(.2f, -.03f, .82f), new(.2f, -.03f, .94f), .08f, .03f, Brass);
        m.Part(.05f).Limb(new(-.02f, -.02f, 1.18f), new(.03f, -.04f, 1.42f), .13f, .10f, green).Part(.03f).Ball(new(.05f, -.07f, 1.52f), .115f, gold).Part().Limb(new(.15f, -.12f, 1.53f), new(.18f, -.14f, 1.44f), .05f, .015f, new Material(Palette.Night, .3f, Lift: .05f));
        m.Part(.02f).Limb(new(-.1f, -.08f, 1.38f), new(-.14f, -.04f, 1.0f), .07f, .03f, new Material(Palette.Teal, .2f, Lift: .12f)).Part(.02f).Limb(new(-.04f, .04f, 1.08f), new(-.12f, .06f, .72f), .05f, .02f, gold).Mark(new(.08f, -.2f, 1.55f), Palette.Ink, 1, 1);
    }, 96);

    /// It hangs from a bough that nobody sees, and rocks.
    static Sprite Cradle()
    {
        var s = Prop(m =>
        {
            foreach (float x in (float[])[-.36f, .36f]) m.Part().Limb(new(x, 0, 1.1f), new(x * .4f, 0, 3.2f), .02f, .02f, new Material(Palette.Khaki, Lift: -.1f));
            m.Part(.03f).Blob(new(0, 0, .96f), new(.48f, .26f, .22f), new Material(Palette.Khaki, Lift: -.06f, Grain: p => .12f * Sin(p.X * 40) * Sin(p.Z * 50))).Part(.02f).Blob(new(-.02f, -.06f, 1.1f), new(.38f, .2f, .1f), Linen).Part().Blob(new(.3f, 0, 1.18f), new(.18f, .24f, .22f), new Material(Palette.Khaki, Lift: .02f, Grain: p => .12f * Sin(p.X * 40) * Sin(p.Z * 50)));
            for (int i = 0; i < 3; i++) m.Part(.02f).Limb(new(-.2f + .14f * i, -.12f, 1.14f), new(-.26f + .16f * i, -.2f, 1.3f), .03f, .015f, Moss);
        });
        return Workshop.FadeUp(s, 24);
    }

    /// A landing stage, laid by one man out of whatever came by; through the gaps one sees the water.
    static Sprite Boards() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128; y = (y + 128) % 128;
        int board = x / 16, iu = x % 16, shift = (int)(128 * Surface.Hash(board, 3)), v = (y + shift) % 128, piece = v / 64;
        bool isNew = Surface.Hash(board, piece, 5) > .86f;
        if (iu == 0 || iu == 15 && Surface.Hash(board, y / 9, 8) > .5f || v % 64 == 0) return new(Palette.Ooze, .08f);
        if (v % 64 is 3 or 61 && iu is 4 or 11) return new(Palette.Bark, .12f);
        float vein = Surface.Drift(x * 4 % 128, y, 16, 40 + board), wet = Surface.Stain(x, y, 44);
        return new(Palette.Bark, (isNew ? .40f : .33f) + .05f * Surface.Hash(board, piece, 6) - (vein > .60f ? .04f : 0) - (wet > .62f ? .05f : wet > .54f ? .025f : 0), iu is 1 or 14 ? .4f : .8f);
    });

    /// The near edge of that stage, on its posts. Its place is the upper left corner.
    static Sprite Quay() => Surface.Paint(128, 30, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128;
        int board = x / 16, end = 5 + (int)(3 * Surface.Hash(board, 2));
        if (y < end) return x % 16 == 0 ? new(Palette.Ooze, .08f) : new(Palette.Bark, y < end - 3 ? .40f : .24f, 1);
        int u = x % 64 - 26;
        if (u is >= 0 and < 9 && y < 22) return new(y > 15 ? Palette.Leaf : Palette.Bark, (u < 3 ? .36f : .22f) - .008f * y, 2);
        if (y is 22 or 23 && u is >= -4 and < 13) return new(Palette.Ooze, .56f, 0, .1f);
        return y < 13 ? new(Palette.Ooze, .06f) : default;
    });

    /// Curtains, a porch, a chair that rocks. There is a light on; there has been since 1907.
    static Sprite Houseboat()
    {
        Material paint = new(Palette.Bone, Lift: .02f, Grain: p => (p.Z + 9) % .19f < .035f ? -.15f : Surface.Noise(p.X * 22 + 300, p.Z * 30 + 300, 6, 4) > .70f ? -.13f : 0), hull = new(Palette.Bark, Lift: -.06f, Grain: p => (p.Z + 9) % .15f < .03f ? -.12f : 0), deck = new(Palette.Bark, Lift: -.28f, Grain: p => (p.X + 9) % .3f < .04f ? -.12f : 0), tin = new(Palette.Leather, Lift: -.24f, Grain: p => (p.X + 9) % .24f < .05f ? -.14f : Surface.Noise(p.X * 16 + 300, p.Y * 24 + 300, 7, 5) > .62f ? .09f : 0),
            trim = new(Palette.Teal, Lift: .08f), glass = new(Palette.Gold, Glow: .9f, Lift: .16f);
        var s = Prop(m =>
        {
            m.Part(.04f).Box(new(0, 0, .2f), new(5.7f, 1.5f, .60f), hull, .14f).Part().Box(new(0, -.02f, .52f), new(5.9f, 1.64f, .08f), deck, .02f);
            m.Part().Box(new(-.75f, .22f, 1.55f), new(3.6f, .9f, 2.0f), paint, .02f).Part().Box(new(-.75f, -.245f, .64f), new(3.64f, .04f, .16f), trim, 0);
            foreach (float x in (float[])[-2.02f, -1.12f, .58f])
            {
                m.Part().Box(new(x, -.25f, 1.72f), new(.62f, .03f, .80f), trim, .01f).Part().Box(new(x, -.28f, 1.72f), new(.50f, .03f, .68f), glass, 0).Part().Limb(new(x, -.31f, 1.38f), new(x, -.31f, 2.06f), .018f, .018f, trim).Part().Limb(new(x - .25f, -.31f, 1.74f), new(x + .25f, -.31f, 1.74f), .018f, .018f, trim);
                foreach (int side in (int[])[-1, 1]) m.Part(.01f).Limb(new(x + side * .20f, -.32f, 2.02f), new(x + side * .23f, -.32f, 1.44f), .06f, .035f, Linen);
                m.Part().Box(new(x, -.34f, 1.24f), new(.6f, .14f, .12f), hull, .01f);
                for (int i = 0; i < 4; i++) m.Part().Ball(new(x - .21f + .14f * i, -.38f, 1.34f), .07f, i % 2 == 0 ? Moss : new Material(Palette.Pale, Lift: .1f));
            }
            m.Part().Box(new(-.27f, -.25f, 1.40f), new(.64f, .04f, 1.68f), trim, .01f).Part().Box(new(-.27f, -.28f, 1.86f), new(.34f, .02f, .42f), glass, 0).Part().Ball(new(-.05f, -.30f, 1.36f), .035f, Brass);
            m.Part().Box(new(-.75f, .36f, 2.66f), new(4.0f, .76f, .10f), tin, .02f).Part().Box(new(-.75f, -.22f, 2.56f), new(4.1f, .64f, .08f), tin, .02f);
            m.Part().Limb(new(-1.9f, .3f, 2.6f), new(-1.9f, .3f, 3.2f), .09f, .09f, Iron).Part().Cone(new(-1.9f, .3f, 3.2f), new(-1.9f, .3f, 3.34f), .17f, .04f, Iron);
            foreach (float x in (float[])[1.5f, 2.7f]) m.Part().Limb(new(x, -.6f, .55f), new(x, -.6f, 2.46f), .05f, .05f, trim).Part().Limb(new(x, .5f, .55f), new(x, .5f, 2.46f), .05f, .05f, trim);
            m.Part().Box(new(2.08f, -.06f, 2.50f), new(1.74f, 1.34f, .08f), tin, .02f).Part().Limb(new(2.7f, -.62f, 1.18f), new(2.7f, .5f, 1.18f), .03f, .03f, trim);
            m.Part().Limb(new(1.5f, -.62f, 2.3f), new(1.5f, -.80f, 2.26f), .018f, .018f, Iron).Part(.02f).Cone(new(1.5f, -.80f, 1.84f), new(1.5f, -.80f, 2.12f), .12f, .10f, new Material(Palette.Flame, Glow: 1, Lift: .1f)).Part().Cone(new(1.5f, -.80f, 2.12f), new(1.5f, -.80f, 2.22f), .15f, .03f, Iron);
            m.Part().Box(new(.9f, -1.14f, .36f), new(.8f, 1.0f, .06f), deck, .01f);
        }, 320).Overgrow(.02f, 6).Grown(4, 4, 4, 2);
        for (int i = 0; i < 6; i++) s.Liana(s.PivotX - 84 + 26 * i + 9 * Surface.Hash(i, 4), s.PivotY - 66, 12 + 18 * Surface.Hash(i, 3), Palette.Leaf, .46f, i);
        return s;
    }

    static Sprite FireflyJar() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(0, 0, 1.5f), .06f, .05f, Bark).Part().Limb(new(0, 0, 1.46f), new(.26f, -.04f, 1.52f), .03f, .025f, Bark).Part().Limb(new(.25f, -.05f, 1.5f), new(.25f, -.05f, 1.36f), .012f, .012f, Iron);
        m.Part(.02f).Cone(new(.25f, -.05f, 1.02f), new(.25f, -.05f, 1.26f), .13f, .12f, new Material(Palette.Moss, .5f, .75f, .02f)).Part().Cone(new(.25f, -.05f, 1.28f), new(.25f, -.05f, 1.34f), .10f, .10f, Brass);
        foreach (var (x, z) in ((float, float)[])[(.19f, 1.1f), (.29f, 1.18f), (.27f, 1.06f), (.22f, 1.2f)]) m.Mark(new(x, -.2f, z), Palette.Flame[5], 1, 1, 1);
    }, 96);

    static Sprite MooringPost() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, -.1f), new(0, 0, .74f), .21f, .19f, Bark).Part().Cone(new(0, 0, .74f), new(0, 0, .82f), .24f, .22f, Rust);
        for (int i = 0; i < 3; i++) m.Part().Cone(new(0, 0, .30f + .1f * i), new(.01f, 0, .38f + .1f * i), .25f, .25f, new Material(Palette.Khaki, Lift: -.06f - .03f * i, Grain: p => .10f * Sin(p.X * 60 + p.Z * 40)), round: .03f);
        m.Part().Tube([new(.2f, -.14f, .34f), new(.42f, -.24f, .08f), new(.7f, -.2f, .04f)], .04f, .04f, new Material(Palette.Khaki, Lift: -.1f));
    }, 80).Overgrow(.02f, 3);

    /// Made this morning. Nothing that flies has found the way in.
    /// <param name="isFront">only the net, which hangs before whoever lies in it</param>
    static Sprite NetBed(bool isFront)
    {
        var s = Prop(m =>
        {
            foreach (float x in (float[])[-.95f, .95f])
                foreach (float y in (float[])[-.4f, .4f]) m.Part().Limb(new(x, y, 0), new(x, y, x < 0 ? .86f : .62f), .035f, .035f, Brass).Part().Ball(new(x, y, x < 0 ? .9f : .66f), .05f, Brass);
            m.Part().Box(new(0, 0, .34f), new(1.84f, .84f, .2f), Linen, .04f).Part(.03f).Box(new(.24f, -.01f, .44f), new(1.36f, .9f, .12f), new Material(Palette.Teal, Lift: .06f, Grain: p => (p.X + 9) % .3f < .05f ? .12f : 0), .05f).Part().Box(new(-.36f, -.01f, .49f), new(.2f, .9f, .07f), Linen, .03f).Part().Blob(new(-.68f, 0, .5f), new(.18f, .32f, .11f), Linen);
        }).Grown(6, 40, 6, 4);
        if (!isFront) return s.Trim();
        s = new(s.W, s.H, s.PivotX, s.PivotY);
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
            {
                float up = (s.PivotY + 10 - y) / 74f, half = up > 1 ? 0 : 3 + 34 * Pow(1 - up, .55f), u = (x - s.PivotX) / half;
                if (up < 0 || up > 1 || Abs(u) > 1) continue;
                bool isFold = Abs(Abs(u) - .97f) < .05f || Sin(u * 13) > .82f, isMesh = (x + y) % 3 == 0;
                float much = isFold ? .50f : isMesh ? .26f : .14f;
                s.Set(x, y, Palette.Pale[4] & 0xffffff | (uint)(255 * much) << 24, Sprite.PackLight(Surface.Upright, 0));
            }
        return s;
    }

    /// It stands in the water on its own knees.
    static Sprite Cypress()
    {
        var s = CutAt(Prop(m =>
        {
            m.Part(.14f).Limb(new(0, 0, 1.2f), new(.04f, 0, 7), .36f, .32f, Bark).Cone(new(0, 0, 0), new(0, 0, 1.4f), .86f, .36f, Bark);
            for (int i = 0; i < 7; i++) m.Limb(new(.84f * Cos(i * .9f), .7f * Sin(i * .9f), 0), new(.3f * Cos(i * .9f), .3f * Sin(i * .9f), 1.3f), .16f, .10f, Bark);
            foreach (var (x, y, h) in ((float, float, float)[])[(-1.2f, -.3f, .5f), (1.15f, -.4f, .62f), (.7f, -.74f, .36f), (-.74f, -.72f, .3f)]) m.Part(.03f).Limb(new(x, y, 0), new(x * .98f, y, h), .13f, .06f, Bark);
        }, 288), 124).Overgrow(.16f, 9).Grown(12, 0, 12, 3);
        for (int i = 0; i < 6; i++) s.Liana(s.PivotX - 26 + 10 * i, 0, 40 + 34 * Surface.Hash(i, 6), Palette.Corpse, .40f, i); // Spanish moss
        return IntoTheDark(s, 56);
    }

    static void Face(Model m, float y, float z, float s)
    {
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Blob(new(side * .17f * s, y, z + .12f * s), new(.12f * s, .05f, .08f * s), Stone).Part().Blob(new(side * .17f * s, y - .045f, z + .12f * s), new(.07f * s, .03f, .035f * s), Dark);
        m.Part(.02f).Blob(new(0, y - .03f, z - .02f * s), new(.07f * s, .08f, .12f * s), Stone).Part().Box(new(0, y - .02f, z - .24f * s), new(.42f * s, .06f, .11f * s), Dark, .01f);
        for (int i = 0; i < 4; i++) m.Part().Box(new((i - 1.5f) * .10f * s, y - .05f, z - .21f * s), new(.06f * s, .05f, .07f * s), new Material(Palette.Corpse, Lift: .1f), .01f);
    }

    /// Three faces, one on the other; each thinks it is the top one.
    /// They were white when they were new.
    static Material Hewn(float scale) => scale == 1 ? Stone : new(Palette.Bone, .3f, .25f, .10f);

    /// <param name="scale">he was not always the tallest</param>
    static Sprite IdolTallest(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.1f, .86f, .24f), Stone, .04f);
        for (int i = 0; i < 3; i++)
        {
            float w = .86f - .13f * i, z = .62f + .82f * i;
            m.Part(.04f).Box(new(0, 0, z), new(w, .62f - .06f * i, .74f), Stone, .07f).Part().Box(new(0, -.01f, z + .40f), new(w + .12f, .70f - .06f * i, .09f), Stone, .03f);
            Face(m, -.32f + .03f * i, z + .02f, .98f - .12f * i);
        }
        foreach (int side in (int[])[-1, 0, 1]) m.Part(.02f).Limb(new(side * .12f, 0, 2.7f), new(side * .30f, 0, 3.1f - .1f * Abs(side)), .10f, .05f, Hewn(scale));
    }, 192, scale: scale).Overgrow(scale == 1 ? .03f : -1, 3);

    static Sprite IdolWinged(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.1f, .86f, .24f), Stone, .04f).Part(.1f).Blob(new(0, 0, .72f), new(.40f, .32f, .54f), Hewn(scale)).Blob(new(0, -.03f, 1.44f), new(.30f, .28f, .30f), Hewn(scale));
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(side * .30f, .12f, 1.12f), new(side * (.70f - .04f * i), .14f, 2.14f - .32f * i), .09f, .06f, Hewn(scale));
        foreach (int side in (int[])[-1, 1]) m.Part().Blob(new(side * .12f, -.28f, 1.54f), new(.085f, .05f, .085f), Dark).Part().Limb(new(side * .14f, -.3f, .3f), new(side * .2f, -.44f, .26f), .08f, .05f, Hewn(scale));
        m.Part(.02f).Limb(new(0, -.26f, 1.44f), new(0, -.46f, 1.26f), .09f, .03f, Hewn(scale));
    }, 160, scale: scale).Overgrow(scale == 1 ? .03f : -1, 5);

    static Sprite IdolArms(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.1f, .86f, .24f), Stone, .04f).Part(.08f).Blob(new(0, 0, .46f), new(.48f, .36f, .28f), Hewn(scale)).Blob(new(0, 0, .92f), new(.30f, .25f, .42f), Hewn(scale)).Blob(new(0, -.02f, 1.52f), new(.25f, .24f, .27f), Hewn(scale));
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++) m.Part(.02f).Tube([new(side * .24f, 0, 1.14f), new(side * (.58f - .05f * i), -.06f, .92f + .22f * i), new(side * (.52f - .08f * i), -.16f, 1.2f + .30f * i)], .085f, .06f, Hewn(scale)).Part().Ball(new(side * (.52f - .08f * i), -.17f, 1.24f + .30f * i), .085f, Hewn(scale));
        Face(m, -.24f, 1.54f, .62f);
    }, 160, scale: scale).Overgrow(scale == 1 ? .03f : -1, 7);

    /// No higher than a knee. Somebody has left him a button.
    static Sprite IdolSmallest(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .08f), new(.72f, .6f, .16f), Stone, .03f).Part(.05f).Blob(new(0, 0, .38f), new(.27f, .24f, .25f), Hewn(scale)).Blob(new(0, -.03f, .66f), new(.25f, .22f, .19f), Hewn(scale));
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Ball(new(side * .15f, -.12f, .86f), .11f, Hewn(scale)).Part().Ball(new(side * .15f, -.20f, .87f), .065f, Dark).Mark(new(side * .15f + .02f, -.30f, .89f), Palette.Gold[4], 1, 1, .6f);
        m.Part().Box(new(0, -.25f, .60f), new(.30f, .04f, .035f), Dark, 0).Part().Ball(new(.2f, -.3f, .18f), .05f, Brass);
    }, (int)(80 * scale), scale: scale).Overgrow(scale == 1 ? -.02f : -1, 9);

    /// Red, warm, and not a bee's. The oldest is grey, and hums in tune.
    static Sprite BeeEgg(bool isOldest)
    {
        Material shell = new(isOldest ? Palette.Felt : Palette.Blood, .55f, Lift: isOldest ? .10f : .08f, Grain: p => Abs(Sin(p.X * 9 + 2 * Sin(p.Z * 7)) * Sin(p.Z * 8 + p.X * 4)) > .93f ? .16f : 0), straw = new(Palette.Khaki, Lift: -.12f, Grain: p => .14f * Sin(p.X * 47 + p.Y * 31));
        float r = isOldest ? 1.25f : 1;
        return Prop(m =>
        {
            m.Part(.02f);
            for (int i = 0; i < 14; i++) m.Limb(new(.36f * r * Cos(i * .45f), .28f * r * Sin(i * .45f), .04f), new(.42f * r * Cos(i * .45f + .6f), .33f * r * Sin(i * .45f + .6f), .12f), .05f, .03f, straw);
            m.Part(.05f).Blob(new(0, 0, .36f * r), new(.30f * r, .27f * r, .37f * r), shell).Blob(new(0, 0, .52f * r), new(.22f * r, .20f * r, .28f * r), shell);
            if (isOldest) for (int i = 0; i < 3; i++) m.Part(.02f).Blob(new(-.16f + .15f * i, -.30f, .30f + .13f * (i % 2)), new(.06f, .05f, .13f), new Material(Palette.Gold, .6f, .35f, .06f)); // honey
        }, 96);
    }

    static Sprite Skep() => Prop(m =>
    {
        Material straw = new(Palette.Khaki, Lift: .02f, Grain: p => .10f * Sin(p.X * 34 + p.Z * 12));
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .46f, .46f, Board);
        for (int i = 0; i < 7; i++) m.Part().Cone(new(0, 0, .12f + .11f * i), new(0, 0, .24f + .11f * i), .40f * Sqrt(1 - Sq(i / 7.4f)), .37f * Sqrt(1 - Sq((i + .4f) / 7.4f)), straw, round: .04f);
        m.Part().Ball(new(0, 0, .96f), .06f, straw).Part().Blob(new(0, -.40f, .22f), new(.10f, .06f, .08f), Dark);
    }, 80);

    /// A step too high for anybody: field stones in earth, and what grows over the edge. Its place is the middle of its foot.
    static Sprite Terrace(int w)
    {
        const int H = 44, Top = 11, Foot = 36;
        var s = Surface.Paint(w, H, Surface.Flat, (x, y) =>
        {
            if (y < Top - 5 + 3 * Surface.Noise(x, 3, 9, 4) || y > Foot + 5) return default;
            if (y < Top) return new(Palette.Leaf, .30f, 1);
            if (y > Foot) return new(Palette.Leaf, .04f);
            float near = 99, next = 99, tint = 0;
            for (int i = 0; i < w / 4; i++)
            {
                float dx = (x - w * Surface.Hash(i, 1, 8)) / 1.4f, dy = y - Top - 2 - 22 * Surface.Hash(i, 2, 8), d = Sqrt(dx * dx + dy * dy);
                if (d < near) (next, near, tint) = (near, d, Surface.Hash(i, 3, 8));
                else if (d < next) next = d;
            }
            float rim = next - near;
            if (rim < 1.1f) return new(Palette.Bark, .10f);
            return tint > .8f ? new(Palette.Bark, .26f, .6f) : new(tint < .25f ? Palette.Leaf : Palette.Stone, (tint < .25f ? .28f : .38f) + .12f * tint - .007f * (y - Top), Min(2.4f, rim * .7f));
        });
        for (int i = 0; i < w / 4; i++) s.Leaf(i * 4 + 3 * Surface.Hash(i, 1), Top - 5 + 3 * Surface.Hash(i, 5), -PI / 2 + (Surface.Hash(i, 2) - .5f) * 1.5f, 6 + 11 * Surface.Hash(i, 3) * Surface.Hash(i, 6), 4.2f, Palette.Leaf, .28f + .16f * Surface.Hash(i, 4), 1);
        (s.PivotX, s.PivotY) = (w / 2, Foot);
        return s;
    }

    /// Of spectacles, most of them reading ones. He cannot see a thing.
    static Sprite MonkeyThrone()
    {
        Material rim = new(Palette.Gold, .5f, Lift: .02f), lens = new(Palette.Frost, .7f, .25f, -.06f);
        return Prop(m =>
        {
            m.Part(.05f).Blob(new(0, .1f, .3f), new(.86f, .56f, .36f), new Material(Palette.Bark, Lift: -.2f)).Box(new(0, .34f, 1.0f), new(1.3f, .26f, 1.5f), new Material(Palette.Bark, Lift: -.2f), .1f);
            for (int i = 0; i < 46; i++)
            {
                float u = Surface.Hash(i, 1, 5) * 2 - 1, v = Surface.Hash(i, 2, 5);
                Vector3 at = i < 26 ? new(.62f * u, .16f, .62f + 1.1f * v) : new(.80f * u, -.42f * Sqrt(1 - .8f * u * u) + .04f, .12f + .42f * v);
                m.Part().Cone(at, at + new Vector3(0, -.05f, .01f), .105f, .105f, i % 4 == 0 ? Iron : rim).Part().Cone(at + new Vector3(0, -.05f, 0), at + new Vector3(0, -.065f, .01f), .07f, .07f, lens);
            }
            m.Part(.04f).Blob(new(0, -.12f, .62f), new(.44f, .3f, .07f), Red);
        }, 128);
    }
}
