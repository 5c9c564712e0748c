namespace Art.Interface;

/// <summary>The pieces of the battle screen: gauges, cartridges, a boss's bar, and what lies over the edges of the screen.</summary>
public static partial class Kit
{
    /// <summary>Draws the frost at the edge of the screen when the hero is cold, longest in the corners.</summary>
    static Sprite Frost()
    {
        const int W = 84, H = 270;
        return Paint.Box(W, H, (x, y) =>
        {
            float corner = Abs(y - H / 2f) / (H / 2f), reach = 14 + 62 * corner * corner * corner, best = 0;
            for (int i = 0; i < 20; i++)
            {
                float cy = i * 14.2f,
                    off = Abs(cy - H / 2f) / (H / 2f),
                    size = 20 + 12 * Surface.Hash(i, 3) + 52 * off * off * off,
                    dx = x + 3,
                    dy = y - cy,
                    d = Sqrt(dx * dx + dy * dy);
                if (d > size) continue;
                float a = ((Atan2(dx, -dy) + Surface.Hash(i, 5)) / Tau * 7 + 14.5f) % 1 - .5f,
                    along = d * Cos(a * Tau / 7),
                    beside = Abs(d * Sin(a * Tau / 7));
                if (beside < .8f) best = Max(best, 1 - .6f * d / size);
                else if ((along - beside * .8f + 60) % 5 < 1.6f && beside < .34f * (size - along)) best = Max(best, .7f - .5f * d / size);
            }
            float haze = Max(0, .55f - .55f * x / reach);
            return Veil(best > .55f ? Palette.Frost[5] : Palette.Frost[4], Floor(8 * Max(best, haze)) / 8);
        });
    }

    /// <summary>Draws the red at the edge of the screen when the hero is hurt, deepest in the corners.</summary>
    static Sprite Wound()
    {
        const int W = 64, H = 270;
        return Paint.Box(W, H, (x, y) =>
        {
            float corner = Abs(y - H / 2f) / (H / 2f),
                reach = 16 + 42 * corner * corner + 14 * (Surface.Noise(x + 40, y + 20, 26, 4) - .5f),
                depth = 1 - x / reach;
            return depth <= 0 ? 0 : Veil(depth > .6f ? Palette.Blood[2] : Palette.Blood[3], Ceiling(5 * Min(1, depth * 1.3f)) / 5 * .85f);
        });
    }

    /// <summary>
    /// Draws the vial for the hero's health or energy; nine-slice, border 7. It is higher the higher their limit is. The game draws a full vial over an empty
    /// one, cut at the level.
    /// </summary>
    public static Sprite Vial(int h, Ramp liquid, float level) => Paint.Box(15, h, (x, y) =>
    {
        if (y < 3)
        {
            if (x is < 4 or > 10) return 0;
            return y == 0 || x is 4 or 10 ? Palette.Wood[0] : Palette.Wood[x < 7 ? 4 : 3];
        }
        if (y < 7)
        {
            if (x is < 2 or > 12) return 0;
            return y is 3 or 6 || x is 2 or 12 ? Palette.Ink : Palette.Gold[x switch { < 5 => 4, < 9 => 3, _ => 2 }];
        }
        float dx = x - 7, dy = Max(0, y - (h - 8)), d = Sqrt(dx * dx + dy * dy);
        if (d > 7.3f) return 0;
        if (d > 6.2f) return Palette.Ink;
        if (d > 5.2f) return Palette.Steel[x < 7 ? 3 : 2];
        float top = level >= 1 ? 0 : 8 + (h - 10) * (1 - level);
        if (y < top) return x == 4 ? Palette.Night[3] : Palette.Night[0];
        if (y < top + 1) return liquid[5];
        return x == 4 && y < h - 9 ? liquid[5] : x switch { < 7 => liquid[4], < 10 => liquid[3], _ => liquid[2] };
    });

    /// <summary>Draws the gauge of the mind: a photograph of the hero, who fades from it in seven pictures, from 0 (whole) to 6 (gone).</summary>
    public static Sprite Mind(Creature hero, int lost)
    {
        var face = Portraits.All[hero.Name]();
        const int w = 44, h = 50;
        var s = Paint.Box(w, h, (x, y) => Paint.Edge(x, y, w, h, 0) switch
        {
            0 => Palette.Ink,
            1 or 2 => Palette.Bone[y > h - 4 || x > w - 3 ? 3 : 4],
            _ => y >= 41 ? Palette.Bone[4] : Palette.Felt[y > 30 ? 1 : 2],
        });
        for (int y = 0; y < 38; y++)
            for (int x = 0; x < 38; x++)
            {
                if (!face.Solid(x, y)) continue;
                float hold = Surface.Noise(x, y, 7, 4) * .65f + .35f * (1 - Min(1, Sqrt((x - 20f) * (x - 20) + (y - 21f) * (y - 21)) / 26)); // the eyes dissolve last
                bool gone = lost > 0 && hold < .20f + lost * .1f || lost == 6;
                bool rim = !face.Solid(x - 1, y) || !face.Solid(x + 1, y) || !face.Solid(x, y - 1);
                uint blank = rim ? Palette.Violet[3] : Palette.Bone[lost > 3 ? 3 : 4];
                s.Set(x + 3, y + 3, gone ? blank : face.Colour[y * 38 + x], 0);
            }
        for (int i = 0; i < 6; i++) s.Fill(5 + i * 6, 44, 4, 2, i < 6 - lost ? Palette.Violet[3] : Palette.Bone[3]); // the same number as small bars
        return s;
    }

    /// <summary>Draws a boss's eyes in a brass ring. They close while he loses the upper half of his health.</summary>
    public static Sprite Eyes(Ramp colour, float level)
    {
        var s = Paint.Box(21, 21, (x, y) => Sqrt((x - 10f) * (x - 10) + (y - 10f) * (y - 10)) switch
        {
            > 10.4f => 0,
            > 9.3f => Palette.Ink,
            > 8.2f => Palette.Gold[x + y < 20 ? 3 : 2],
            > 7.2f => Palette.Ink,
            _ => level > .5f ? colour[0] : Palette.Ink
        });
        s.Draw(Signs.Small(level switch { > .75f => "eyes", > .5f => "tired", _ => "shut" }, colour), 5, 7);
        return s;
    }

    /// <summary>Draws the empty bar for a boss's health; nine-slice, border 3.</summary>
    static Sprite Tube(int w) => Paint.Box(w, 11, (x, y) => TubeAt(x, y, w));

    static uint TubeAt(int x, int y, int w) => Paint.Edge(x, y, w, 11, 2) switch { < 0 => 0, 1 => Palette.Gold[y < 3 ? 3 : 2], _ => Palette.Ink };

    /// <summary>Draws the same bar broken into pieces, at its full size.</summary>
    static Sprite BrokenTube()
    {
        int[] breaks = [34, 79, 121, 178], jags = [0, 2, 1, 3, 1, 0, 2, 4, 2, 3, 1];
        return Paint.Box(220, 11, (x, y) => Array.Exists(breaks, it => x - it - jags[(y + it) % 11] is >= 0 and < 4) ? 0 : TubeAt(x, y, 220));
    }

    /// <summary>Draws the halo around a boss's eyes. It is white; the game gives it the boss's colour.</summary>
    static Sprite Halo() => Paint.Box(33, 33, (x, y) => Sqrt((x - 16f) * (x - 16) + (y - 16f) * (y - 16)) switch
    {
        > 16 or < 10 => 0,
        > 14 => (x + y) % 4 == 0 ? Palette.Bone[5] : 0,
        > 12 => (x + y) % 2 == 0 ? Palette.Bone[5] : 0,
        _ => Palette.Bone[5]
    });

    /// <summary>Draws the bar's content, 5 high.</summary>
    static Sprite Content(int w, Ramp colour) => Paint.Box(w, 5, (_, y) => y == 0 ? colour[5] : colour[y < 4 ? 3 : 2]);

    static readonly (string Name, Ramp Ramp)[] Charges =
        [("fire", Palette.Flame), ("ice", Palette.Teal), ("electrical", Palette.Gold), ("acid", Palette.Moss), ("poison", Palette.Moss), ("mental", Palette.Violet),
            ("physical", Palette.Bone)];

    /// <summary>Draws a cartridge of paper and brass.</summary>
    static Sprite Shell() => Paint.Box(5, 12, (x, y) =>
    {
        if (x is 0 or 4 && y is 0 or 11) return 0; // round corners
        if (x is 0 or 4 || y is 0 or 11) return Palette.Ink;
        return y < 8 ? Palette.Blood[5 - x] : Palette.Gold[y == 9 ? 2 : 6 - x];
    });

    /// <summary>Draws a charge, which is shown in place of a cartridge for weapons without any.</summary>
    static Sprite Charge(Ramp ramp) =>
        Paint.Box(5, 12, (x, y) => (Math.Abs(x - 2) * 2.2f + Math.Abs(y - 5.5f)) switch { > 6.2f => 0, > 4.8f => Palette.Ink, > 3 => ramp[3], > 1.6f => ramp[4], _ => ramp[5] });

    static readonly (string Name, Ramp Ramp)[] Bosses = [("red", Palette.Blood), ("green", Palette.Moss), ("violet", Palette.Violet), ("flame", Palette.Flame),
        ("teal", Palette.Teal)];
}
