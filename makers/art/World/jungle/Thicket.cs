namespace Art.World;

/// <summary>A clearing: earth, the trees around it, and the crowns beyond them. All of it goes on after four tiles.</summary>
public static class Thicket
{
    const int Tiles = 128, Edge = 16; // pixels
    const int Over = 12; // pixels by which bushes lean over the floor

    public static IEnumerable<(string, Sprite)> All() => [("floor_earth", Earth()), ("floor_water", Water()), ("wall_thicket", Trunks()), ("crowns", Crowns()),
        .. Doors.Theme("thicket", new(Palette.Bark, Lift: .02f, Grain: Workshop.Planks), new(Palette.Leaf, Lift: -.04f), new(Palette.Leaf, Lift: .1f), Gate),
        .. Doors.Theme("bayou", Gate, Gap), .. Tops()];

    /// <summary>Draws the bushes and crowns that stand where other rooms have the tops of their walls: see Edges.</summary>
    static IEnumerable<(string, Sprite)> Tops() =>
    [
        ("thicket_far", Canopy().PivotAt(0, 40)), ("thicket_near", Bushes(Tiles, Edge + Over, 1).PivotAt(0, Edge + Over)), ("thicket_left", Hedge(1).PivotAt(0, Tiles)),
        ("thicket_right", Hedge(-1).PivotAt(Over, Tiles)),
        ("thicket_near_left", Clump(3, 0)), ("thicket_near_right", Clump(5, 8)), ("thicket_far_left", Clump(7, 0)), ("thicket_far_right", Clump(9, 8)),
        ("thicket_sill", new Sprite(64, 11, 0, 11)),
    ];

    /// <summary>Draws a gate in the water: two stakes, and what has grown between them.</summary>
    static void Gap(Model m, bool isSide, bool open)
    {
        Material bark = new(Palette.Bark, Lift: .06f, Grain: Workshop.Planks),
            leaf = new(Palette.Leaf, Lift: .04f),
            wax = new(Palette.Bone, Lift: .04f);
        foreach (float end in (float[])[0, 1])
        {
            Vector3 foot = Gates.Across(isSide, end, 0), top = Gates.Across(isSide, end, 1.05f) + new Vector3(.10f * (end - .5f), 0, 0);
            m.Part(.02f).Limb(foot, top, .10f, .07f, bark).Limb(Lerp(foot, top, .6f), top + new Vector3(.18f - .36f * end, 0, -.06f), .05f, .03f, bark)
                .Part(.01f).Blob(top + new Vector3(0, 0, .02f), new(.09f, .09f, .05f), wax);
            for (int i = 0; i < 4; i++) m.Part(.02f).Blob(foot + new Vector3(.16f * Sin(i * 2), -.08f * (i % 2), .05f), new(.10f, .08f, .06f), leaf);
        }
        for (int i = 0; i < 10 && !open; i++)
        {
            m.Part().Limb(Vine(i / 10f), Vine((i + 1) / 10f), .035f, .035f, leaf);
            m.Part(.01f).Blob(Vine((i + .5f) / 10) + (isSide ? new Vector3(.13f, 0, -.02f) : new(0, -.05f, -.12f)), isSide ? new(.12f, .07f, .03f) : new(.06f, .03f, .11f), leaf);
        }

        Vector3 Vine(float t) => Gates.Across(isSide, t, .84f - 1.2f * t * (1 - t) + .05f * Sin(t * 19), isSide ? .9f * t * (1 - t) : 0);
    }

    /// <summary>Draws a gate: two trees above a stair, grown together or open.</summary>
    static void Gate(Model m, bool open)
    {
        Material bark = new(Palette.Bark, Lift: .02f, Grain: p => Sin(p.X * 44 + 2 * Sin(p.Z * 4)) > .5f ? -.10f : 0),
            leaf = new(Palette.Leaf, Lift: .02f),
            dark = new(Palette.Ooze, Lift: -1),
            wax = new(Palette.Bone, Lift: .04f);
        m.Part().Box(new(0, .16f, 1.05f), new(1.7f, .02f, 2.1f), dark, round: 0);
        for (int i = 0; i < 4 && open; i++)
            m.Part().Box(new(0, .1f - .1f * i, .62f - .19f * i), new(1.32f + .08f * i, .16f, .2f), new Material(Palette.Corpse, Lift: -.30f + .07f * i), round: .02f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.06f).Limb(new(side * .96f, 0, 0), new(side * .86f, 0, 1.1f), .19f, .13f, bark).Limb(new(side * .86f, 0, 1.1f), new(side * .92f, 0, 1.9f), .13f, .14f, bark)
                .Limb(new(side * .92f, 0, 1.9f), new(side * .3f, -.02f, 2.34f), .13f, .09f, bark)
                .Limb(new(side * .3f, -.02f, 2.34f), new(-side * .4f, -.06f, 2.22f), .09f, .05f, bark);
            m.Limb(new(side * .96f, -.05f, .16f), new(side * 1.24f, -.16f, 0), .09f, .03f, bark).Limb(new(side * .9f, -.05f, .16f), new(side * .72f, -.2f, 0), .08f, .03f, bark);
            m.Part(.02f).Cone(new(side * 1.1f, -.24f, 0), new(side * 1.1f, -.24f, .16f), .055f, .045f, wax).Flame(new(side * 1.1f, -.24f, .19f), size: .8f);
        }
        for (int i = 0; i < 8 && !open; i++)
            m.Part(.02f).Tube([new(-.70f + i * .2f, -.03f * (i % 2), 0), new(-.70f + i * .2f + .16f * Sin(i * 2.3f), -.10f + .06f * (i % 3), .7f),
                new(-.70f + i * .2f - .16f * Sin(i * 1.7f), -.03f * (i % 3), 1.4f), new(-.66f + i * .19f, 0, 2.1f)], .085f, .06f, i % 3 == 1 ? leaf : bark);
    }

    /// <summary>Draws the same again beyond each edge, so that the picture can be repeated.</summary>
    static void Around(bool isFlat, Action<int, int> draw)
    {
        for (int dy = isFlat ? -Tiles : 0; dy <= (isFlat ? Tiles : 0); dy += Tiles)
            for (int dx = -Tiles; dx <= Tiles; dx += Tiles) draw(dx, dy);
    }

    /// <summary>The colours of leaves and earth in the shade: both are nearly blue, so that creatures stand out.</summary>
    internal static readonly Ramp Shade = Palette.Leaf.Under(Palette.Midnight, part: .30f), Mould = Palette.Bark.Under(Palette.Midnight, part: .42f);

    /// <summary>Draws black earth with moss and old leaves.</summary>
    static Sprite Earth()
    {
        const int Wide = 512; // pixels: in a narrower picture the moss would be seen to repeat
        var s = Surface.Ground(Wide, (x, y) =>
        {
            float Drift(int size, int seed) => Surface.Drift(x, y, size, seed, Wide);
            float moss = .30f * Drift(64, 30) + .36f * Drift(32, 31) + .22f * Drift(8, 32) + .12f * Drift(4, 33),
                fine = Drift(4, 36),
                soft = .7f * Drift(16, 35) + .3f * fine;
            if (moss > .53f) return new(Shade, soft > .58f ? .24f : .20f, Height: .2f); // neighbouring patches differ by half a tone
            return soft > .60f ? new(Shade, .18f) : new(Mould, soft < .36f ? .17f : .20f, .15f * fine);
        });
        for (int i = 0; i < 90; i++)
            s.Leaf(6 + (Wide - 12) * Surface.Hash(i, 1, 41), 6 + (Wide - 12) * Surface.Hash(i, 2, 41), 6.3f * Surface.Hash(i, 3, 41), 4.5f, width: 2.4f, Mould, .26f);
        return s;
    }

    /// <summary>Draws black water.</summary>
    static Sprite Water() => Surface.Ground(Tiles, (x, y) =>
    {
        float stroke = .72f * Surface.Drift(x, y * 4 % Tiles, 32, 51) + .28f * Surface.Drift(x, y * 4 % Tiles, 16, 52);
        return new(Palette.Leaf, stroke > .60f ? .10f : .05f);
    });

    /// <summary>Draws trunks before trunks, lianas between them, and ferns at their feet.</summary>
    static Sprite Trunks()
    {
        const int H = Workshop.WallHeight;
        (float At, float Half, int Row)[] all = [.. Enumerable.Range(0, 11).Select(i => (i * 11.6f + 5 * Surface.Hash(i, 1, 61), 2.6f + 2 * Surface.Hash(i, 2, 61), 0)),
            .. Enumerable.Range(0, 6).Select(i => (i * 21.3f + 9 * Surface.Hash(i, 3, 62) + 4, 5.5f + 4.5f * Surface.Hash(i, 4, 62), 1))];
        var s = Surface.Paint(Tiles, H, Surface.Upright, (x, y) =>
        {
            Texel found = new(Palette.Leaf, .04f + (y > H - 8 ? .05f : 0), Height: -1);
            foreach (var (at, half, row) in all)
            {
                float foot = row == 1 ? Max(0, y - (H - 16)) : 0,
                    wide = half + foot * foot * .035f,
                    lean = 1.5f * Sin(y * .06f + at),
                    u = ((x - at - lean + Tiles * 1.5f) % Tiles - Tiles / 2) / wide;
                if (Abs(u) >= 1) continue;
                float furrow = Sin(u * 7 + .5f * Sin(y * .21f + at)) > .55f ? -.07f : 0, high = 1 - y / (float)H; // the crowns keep the light from above
                found = row == 0 ? new(Palette.Leaf, .15f - .07f * u * u, 2 * Sqrt(1 - u * u))
                    : new(u < -.2f && Surface.Stain(x, y, 66) > .52f ? Palette.Leaf : Palette.Bark, .44f - .17f * u * u - .09f * u + furrow - .20f * high, 5 * Sqrt(1 - u * u));
            }
            return found;
        });
        for (int i = 0; i < 7; i++) Around(isFlat: false, (dx, _) => s.Liana(8 + i * 18.3f + dx, 0, 18 + 36 * Surface.Hash(i, 5, 63), Palette.Leaf, .30f, i));
        for (int i = 0; i < 30; i++)
            Around(false, (dx, _) => s.Leaf(i * 4.27f + dx, 4 * Surface.Hash(i, 6, 63) - 3, -PI / 2 + (Surface.Hash(i, 7, 63) - .5f) * 1.7f, 10 + 10 * Surface.Hash(i, 8, 63), 6,
                Palette.Leaf, .20f + .18f * Surface.Hash(i, 9, 63), 2));
        for (int i = 0; i < 9; i++)
            for (int k = 0; k < 5; k++)
                Around(false, (dx, _) => s.Frond(6 + i * 14.2f + 5 * Surface.Hash(i, 1, 64) + dx, H + 1, PI * (.16f + .17f * k), 13 + 6 * Surface.Hash(i, k, 65), Palette.Leaf,
                    .25f + .09f * Surface.Hash(i, k, 66), 5));
        return s;
    }

    /// <summary>Draws the wood from above: one crown beside the other.</summary>
    static Sprite Crowns()
    {
        var s = Surface.Paint(Tiles, Tiles, Surface.Flat, (_, _) => new(Palette.Leaf, .05f));
        for (int i = 0; i < 12; i++)
        {
            float x = i % 4 * 32 + 20 * Surface.Hash(i, 1, 71),
                y = i / 4 * 43 + 24 * Surface.Hash(i, 2, 71),
                size = 20 + 9 * Surface.Hash(i, 3, 71);
            for (int k = 0; k < 22; k++)
            {
                float turn = k * 2.4f, far = size * (1 - k / 30f);
                Around(isFlat: true, (dx, dy) => s.Leaf(x + dx, y + dy, turn, far, width: 6.5f, Palette.Leaf, .20f + .012f * k, 3));
            }
        }
        return s;
    }

    /// <summary>Draws what hangs out of the crowns, above the trunks.</summary>
    static Sprite Canopy()
    {
        var s = new Sprite(Tiles, 40);
        for (int i = 0; i < 90; i++)
        {
            float depth = i / 90f, x = Tiles * Surface.Hash(i, 1, 81), y = 8 + 30 * depth - 8 * Surface.Hash(i, 2, 81);
            Around(isFlat: false, (dx, _) => s.Leaf(x + dx, y, -PI / 2 + (Surface.Hash(i, 3, 81) - .5f) * 2.6f, 9 + 8 * Surface.Hash(i, 4, 81), width: 6, Palette.Leaf,
                .10f + .26f * depth * depth + .06f * Surface.Hash(i, 5, 81), 1));
        }
        return s;
    }

    /// <summary>Draws the bushes below a room. They are dark, since the light is behind them.</summary>
    static Sprite Bushes(int w, int h, int seed)
    {
        var s = new Sprite(w, h);
        for (int i = 0; i < 70; i++)
        {
            float depth = i / 70f, x = w * Surface.Hash(i, 1, seed + 90), y = 12 + (h - 10) * depth;
            float turn = PI / 2 + (Surface.Hash(i, 3, seed + 90) - .5f) * 2.2f;
            Around(isFlat: false,
                (dx, _) => s.Leaf(x + dx, y, turn, 9 + 5 * Surface.Hash(i, 4, seed + 90), width: 5, Palette.Leaf, .30f - .24f * depth + .05f * Surface.Hash(i, 5, seed + 90), 3));
        }
        return s;
    }

    /// <summary>Draws the bushes beside a room; on the left they lean to the right.</summary>
    static Sprite Hedge(int way)
    {
        const int W = Edge + Over;
        var s = new Sprite(W, Tiles);
        for (int i = 0; i < 150; i++)
        {
            float depth = i / 150f,
                inward = (Edge + 2) * Surface.Hash(i, 1, 95 + way),
                x = way > 0 ? inward : W - 1 - inward,
                y = Tiles * depth;
            float turn = (way > 0 ? 0 : PI) - way * (.5f + (Surface.Hash(i, 3, 95) - .5f) * 1.8f);
            for (int dy = -Tiles; dy <= Tiles; dy += Tiles)
                s.Leaf(x, y + dy, turn, 7 + 5 * Surface.Hash(i, 4, 95), width: 5, Palette.Leaf, .09f + .014f * inward + .07f * Surface.Hash(i, 5, 95), 2);
        }
        return s;
    }

    static Sprite Clump(int seed, int over)
    {
        var s = new Sprite(Edge + 8, Edge + 8, over, Edge + 8);
        return s.Tuft(12, 13, 10, 9, 46, 8, Palette.Leaf, .24f, seed);
    }
}
