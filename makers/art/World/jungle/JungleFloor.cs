namespace Art.World;

/// <summary>Things between the trees: water, roots, leaves, and the light on them.</summary>
public static partial class Jungle
{
    static (string, Sprite)[] Underfoot() =>
    [
        ("small_pool", Pool(76, 48, 16)), ("lily_pads", LilyPads()), ("roots", Roots(120, 60, 6, 3)), ("great_roots", Roots(300, 130, 13, 8)), ("leaf_drift", LeafDrift()),
        ("few_leaves", FewLeaves()), ("spoon", Spoon()), ("buttons", Buttons()), ("trail", Trail()), ("duckweed", Duckweed()), ("glints", Glints()),
        ("moon_coins", Coins(Palette.Frost, .46f, .13f)), ("moss_bank", MossBank()), ("sun_coins", Coins(Palette.Gold, .90f, .34f)), ("sunbeam", Sunbeam()), ("mist", Mist()),
    ];

    static float FromMiddle(float x, float y, float w, float h) => Sqrt(Sq((x - w / 2) / (w / 2 - 1)) + Sq((y - h / 2) / (h / 2 - 1)));

    /// <summary>Draws lily pads, with a frog on the largest.</summary>
    static Sprite LilyPads()
    {
        var s = Pads();
        string[] frog =
        [
            "..oo.oo.",
            ".obogbo.",
            "oggggggo",
            "gGGggGgg",
            "g.gGGg.g",
        ];
        for (int y = 0; y < frog.Length; y++)
            for (int x = 0; x < frog[y].Length; x++)
                if (frog[y][x] != '.')
                    s.Set(27 + x, 13 + y, frog[y][x] switch { 'b' => Palette.Ink, 'o' => Palette.Leaf[5], 'G' => Palette.Leaf[5], _ => Palette.Leaf[4] },
                        Sprite.PackLight(Surface.Upright, glow: 0));
        return s;
    }

    static Sprite Pads() => Surface.Paint(54, 30, Surface.Flat, (x, y) =>
    {
        foreach (var (cx, cy, r, notch) in ((float, float, float, float)[])[(12, 11, 9, .4f), (30, 19, 10, 2.2f), (44, 9, 7, 4), (22, 5, 4, 1)])
        {
            float dx = x - cx, dy = (y - cy) * 1.55f, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) + PI;
            if (d < r && Abs(turn - notch) > .26f) return new(Palette.Leaf, d > r - 1.4f ? .60f : .42f + (Sin(turn * 7) > .8f ? .06f : 0), Height: 1);
        }
        return default;
    }).Centred();

    /// <summary>Draws roots that spread downwards from the middle of the upper edge.</summary>
    static Sprite Roots(int w, int h, int count, int seed)
    {
        var high = new float[w, h]; // how high each pixel lies
        for (int i = 0; i < count; i++)
        {
            float turn = PI * (.10f + .80f * (i + .3f * Surface.Hash(i, 1, seed)) / count),
                x = w / 2f - 26 * Cos(turn),
                y = 4,
                thick = 3.2f + 2.6f * Surface.Hash(i, 2, seed),
                length = (h - 6) / Max(.35f, Sin(turn)) * (.62f + .36f * Surface.Hash(i, 3, seed));
            length = Min(length, w * .44f / Max(.1f, Abs(Cos(turn))));
            for (float t = 0; t < 1; t += .4f / length)
            {
                float way = turn + .55f * Sin(t * 7 + i * 2.3f) * (.3f + t), r = thick * Pow(1 - t, .8f) + .5f;
                (x, y) = (x - Cos(way) * .4f, y + Sin(way) * .4f * .8f);
                for (int v = (int)-r - 1; v <= r + 1; v++)
                    for (int u = (int)-r - 1; u <= r + 1; u++)
                    {
                        int px = (int)x + u, py = (int)y + v;
                        if (px >= 0 && py >= 0 && px < w && py < h && u * u + v * v < r * r) high[px, py] = Max(high[px, py], Sqrt(r * r - u * u - v * v));
                    }
            }
        }
        float At(int x, int y) => x >= 0 && y >= 0 && x < w && y < h ? high[x, y] : 0;
        return Surface.Paint(w, h, Surface.Flat, (x, y) =>
        {
            float up = At(x, y);
            if (up > 0) return new(Surface.Noise(x, y, 8, 5) > .60f ? Palette.Leaf : Palette.Bark, .28f + .02f * up, up);
            return At(x, y - 2) + At(x - 1, y - 1) > 0 ? new(Palette.Leaf, .06f) : default; // a shadow
        }).PivotAt(w / 2, 0);
    }

    static Sprite LeafDrift()
    {
        var s = new Sprite(96, 52, 48, 26);
        for (int i = 0; i < 90; i++)
        {
            float a = 6.3f * Surface.Hash(i, 1, 5), r = Sqrt(Surface.Hash(i, 2, 5));
            s.Leaf(48 + 41 * r * Cos(a), 26 + 20 * r * Sin(a), 6.3f * Surface.Hash(i, 3, 5), 6, width: 3.4f, i % 6 == 0 ? Palette.Khaki : Thicket.Mould,
                .26f + .10f * Surface.Hash(i, 4, 5));
        }
        return s;
    }

    /// <summary>Draws a trodden path, which runs up the picture, piece after piece.</summary>
    static Sprite Trail()
    {
        var s = Surface.Paint(96, 128, Surface.Flat, (x, y) =>
        {
            float middle = 48 + 11 * Sin(y * 2 * PI / 128),
                half = 23 + 7 * (Surface.Drift(y, 5, 16, 3) - .5f) * 2 + 5 * (Surface.Noise(x, (y + 128) % 128, 5, 4) - .5f),
                d = Abs(x - middle) / half;
            if (d > 1) return default;
            float worn = Surface.Noise(x, (y + 128) % 128, 11, 6);
            return new(Thicket.Mould, (d > .8f ? .25f : .30f) + (worn switch { > .62f => .03f, < .3f => -.02f, _ => 0 }), .5f * (1 - d));
        });
        for (int i = 0; i < 26; i++) // grass leans over the path from both sides
        {
            float y = 128 * Surface.Hash(i, 1, 4), side = i % 2 * 2 - 1, x = 48 + 11 * Sin(y * 2 * PI / 128) + side * 24;
            s.Leaf(x, y, PI / 2 + side * (.5f + .6f * Surface.Hash(i, 2, 4)), 6 + 4 * Surface.Hash(i, 3, 4), width: 2, Thicket.Shade, .26f + .06f * Surface.Hash(i, 5, 4), 1);
        }
        return s.Centred();
    }

    /// <summary>Draws light on open water.</summary>
    static Sprite Glints() => Surface.Paint(150, 60, Surface.Flat, (x, y) =>
    {
        float stroke = Surface.Noise(x, y * 6, 20, 3) - .45f * FromMiddle(x, y, 150, 60);
        return stroke switch { > .50f => new(Palette.Ooze, stroke > .58f ? .58f : .40f, Height: 0, Glow: .08f), > .40f => new(Palette.Teal, .17f), _ => default };
    }).Centred();

    static Sprite Duckweed()
    {
        var s = new Sprite(90, 38, 45, 19);
        for (int i = 0; i < 210; i++)
        {
            float a = 2.4f * i, r = Pow(Surface.Hash(i, 2, 3), .7f) * (.75f + .25f * Sin(2 * a + 1));
            int x = (int)(45 + 42 * r * Cos(a)), y = (int)(19 + 16 * r * Sin(a));
            for (int k = 0; k < 4; k++) s.Set(x + k % 2, y + k / 2, Palette.Leaf.Soft(k switch { 0 => .50f, 3 => .26f, _ => .36f }), Sprite.PackLight(Surface.Flat, glow: 0));
        }
        return s;
    }

    static Sprite FewLeaves()
    {
        var s = new Sprite(40, 24, 20, 12);
        for (int i = 0; i < 7; i++)
            s.Leaf(6 + 28 * Surface.Hash(i, 1, 6), 5 + 14 * Surface.Hash(i, 2, 6), 6.3f * Surface.Hash(i, 3, 6), 6, width: 3.2f, i % 3 == 0 ? Palette.Khaki : Palette.Bark,
                .32f + .10f * Surface.Hash(i, 4, 6));
        return s;
    }

    /// <summary>Draws a clean spoon.</summary>
    static Sprite Spoon() => Surface.Paint(13, 8, Surface.Flat, (x, y) =>
        Sq((x - 2.5f) / 2.8f) + Sq((y - 2) / 1.8f) < 1 ? new(Palette.Steel, x is 2 or 3 && y == 2 ? .46f : .66f, Height: 1)
            : x is > 4 and < 12 && y == 2 + (x - 3) / 3 ? new(Palette.Steel, .60f, Height: 1) : default).Centred();

    static Sprite Buttons() => Surface.Paint(20, 10, Surface.Flat, (x, y) =>
    {
        foreach (var (cx, cy, ramp) in ((int, int, Ramp)[])[(3, 3, Palette.Bone), (10, 6, Palette.Gold), (16, 3, Palette.Teal)])
            if (Math.Abs(x - cx) + Math.Abs(y - cy) < 2) return new(ramp, x == cx && y == cy ? .14f : .54f, Height: 1);
        return default;
    }).Centred();

    /// <summary>Draws a patch of grass.</summary>
    static Sprite MossBank()
    {
        var s = new Sprite(120, 70, 60, 36);
        for (int i = 0; i < 230; i++)
        {
            float a = 2.4f * i, r = Sqrt(Surface.Hash(i, 2, 9)) * (.8f + .2f * Sin(3 * a)), y = 38 + 26 * r * Sin(a);
            s.Leaf(60 + 54 * r * Cos(a), y, PI / 2 + (Surface.Hash(i, 3, 9) - .5f) * 1.3f, 4 + 4 * Surface.Hash(i, 4, 9), width: 1.8f, Thicket.Shade,
                .20f + .13f * (1 - r) + .07f * Surface.Hash(i, 5, 9));
        }
        return s;
    }

    /// <summary>Draws a flat spot in one colour.</summary>
    /// <param name="strength">how opaque a pixel is, from 0 to 1</param>
    static Sprite Soft(int w, int h, Ramp ramp, float shade, Func<int, int, float> strength, float glow = 1) =>
        Veil(w, h, (x, y) => strength(x, y) is > .01f and var a ? ramp.Soft(shade).WithAlpha(Min(1, a) * 255) : 0, glow);

    /// <summary>Draws spots of light on the ground.</summary>
    static Sprite Coins(Ramp ramp, float shade, float most) => Soft(112, 72, ramp, shade, (x, y) =>
    {
        float sum = 0;
        for (int i = 0; i < 17; i++)
        {
            float a = 6.3f * Surface.Hash(i, 1, 3),
                r = Sqrt(Surface.Hash(i, 2, 3)),
                size = 3 + 7 * Surface.Hash(i, 3, 3),
                dx = (x - 56 - 42 * r * Cos(a)) / size,
                dy = (y - 36 - 26 * r * Sin(a)) / size * 1.5f;
            if (dx * dx + dy * dy < 1) sum += most * (dx * dx + dy * dy < .6f ? .56f : .28f);
        }
        return Min(most, sum);
    });

    static Sprite Sunbeam() => Soft(150, 190, Palette.Gold, .95f, (x, y) =>
    {
        float u = x - 92 + y * .34f, sum = 0; // it leans to the left
        foreach (var (at, half, strength) in ((float, float, float)[])[(6, 12, .15f), (-2, 4, .10f), (28, 5, .13f), (44, 9, .09f), (-18, 3, .09f)])
            if (Abs(u - at) < half * (1 + y / 400f)) sum += strength;
        return sum * Min(1, y / 50f) * Min(1, (190 - y) / 60f);
    });

    static Sprite Mist() => Soft(128, 34, Palette.Teal, .62f, (x, y) => .30f * Sq(Max(0, 1 - FromMiddle(x, y, 128, 34))) * (.5f + Surface.Noise(x, y * 2, 22, 4)), .25f);

    /// <summary>Draws black water with the trees' reflections.</summary>
    static Sprite Pool(int w, int h, int seed)
    {
        float Depth(int x, int y) => 1 - FromMiddle(x, y, w, h) * .97f + .16f * (Surface.Noise(x, y, w * .14f, seed) - .5f) + .05f * (Surface.Noise(x, y, 8, seed + 1) - .5f);
        float pixel = 2f / h; // by how much the depth grows within a pixel
        int bank = Math.Min(7, h / 12); // pixels of the far bank, which is seen from the front
        var s = Surface.Paint(w, h, Surface.Flat, (x, y) =>
        {
            float d = Depth(x, y);
            if (d < 0) return default;
            if (d < pixel * 1.4f) return new(Palette.Leaf, y < h / 2 ? .32f : .27f, Height: 1);
            if (Depth(x, y - bank) < pixel * 1.2f) return new(Palette.Bark, Depth(x, y - bank / 2) < pixel ? .27f : .20f, Height: .6f);
            if (d < pixel * 3.6f) return new(Palette.Leaf, .16f);
            float trunk = Surface.Noise(x + 1.5f * Sin(y * .5f), 3, 9, seed + 5), stroke = Surface.Noise(x, y * 5, w * .12f, seed + 6);
            if (stroke > .74f) return new(Palette.Ooze, stroke > .80f ? .66f : .48f, Height: 0, Glow: .08f); // a reflection of the sky
            return trunk > .58f && y < h * .66f ? new(Palette.Leaf, .05f) : new(Palette.Teal, stroke > .62f ? .17f : .09f);
        });
        for (int i = 0; i < w / 3; i++) // duckweed
        {
            int x = (int)(w * Surface.Hash(i, 1, 6)), y = (int)(h * Surface.Hash(i, 2, 6));
            if (Depth(x, y) is > .09f and < .26f && Depth(x, y - 9) > .05f)
                for (int k = 0; k < 3; k++) s.Set(x + k % 2, y + k / 2, Palette.Leaf.Soft(.54f - .08f * k), Sprite.PackLight(Surface.Flat, glow: 0));
        }
        return s.Centred();
    }
}
