namespace Art.World;

/// <summary>Planks, cobbles and the edge of the sea.</summary>
public static partial class InnsmouthStreet
{
    static (string, Sprite)[] Waterfront() =>
    [
        ("planks", Planks()), ("cobbles", Cobbles()), ("sea", Waves()), ("shallows", Shallows()), ("shallows_far", Shore(0, -1)), ("shallows_near", Shore(0, 1)),
        ("shallows_left", Shore(-1, 0)), ("shallows_right", Shore(1, 0)), ("kerb", Kerb()), ("slip", Slip()), ("fog", FogBank()),
    ];

    /// <summary>Draws boards towards the sea, grey where they are dry, and shining where they are wet.</summary>
    static Sprite Planks() => Surface.Ground(size: 128, (x, y) =>
    {
        int board = x / 16, iu = x % 16, along = (y + board * 44) % 128, length = along / 64, end = Math.Min(along % 64, 63 - along % 64);
        if (iu == 0) return new(Palette.Night, .07f);
        if (along % 64 == 0) return new(Palette.Night, .12f);
        if (end == 4 && iu is 4 or 12) return new(Palette.Steel, .20f);
        float vein = Surface.Drift(x * 4 % 128, y, 16, 40 + board), shade = .36f + .045f * Surface.Hash(board, length, 6) + (vein > .72f ? -.035f : 0);
        bool wet = Surface.Hash(board, length, 9) > .70f, streak = iu is 5 or 6 && end > 9 + 3 * iu % 7 || iu == 10 && end > 20;
        return wet ? new(Palette.Ooze, shade + (streak ? .20f : .10f), Height: .3f) : new(Drift, shade, iu is 1 or 15 ? .5f : .8f);
    });

    /// <summary>Draws cobbles, polished by carts.</summary>
    static Sprite Cobbles() => Surface.Ground(size: 128, (x, y) =>
    {
        var (rim, tint) = Lands.Stones(x, y, 16, 71);
        float wet = Surface.Stain(x, y, seed: 74);
        if (rim < 1.5f) return new(Palette.Ooze, .22f);
        return new(Palette.Ooze, .43f + .075f * tint + (wet > .6f ? .04f : 0), Min(1.1f, rim * .26f));
    });

    /// <summary>Draws black waves with some light on them.</summary>
    static Sprite Waves() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        float bend = 5 * Sin(x * 2 * PI / 128) + 2.5f * Sin(x * 2 * PI / 42.667f + 1), swell = Sin((y + bend) * 2 * PI / 32);
        int line = (int)Floor((y + bend + 256) / 8) % 16, part = (x + line * 29 + 256) % 128 / 32, iu = (x + line * 29 + 256) % 32;
        float length = 34 * Surface.Hash(part, line, 4) - 12, mid = Abs(iu - 16);
        bool crest = (int)Floor(y + bend + 256) % 8 == 0 && mid < length / 2;
        if (crest) return Surface.Hash(part, line, 6) > .88f ? new(Palette.Eerie, mid < 3 ? .55f : .36f, Height: 0, Glow: .5f) : new(Sea, mid < length / 5 ? .66f : .5f, 0, .12f);
        return new(Sea, .37f + .09f * swell, .4f * swell);
    });

    /// <summary>Draws the sea a hand deep, with the paving seen below.</summary>
    static Sprite Shallows() => Surface.Ground(size: 256, (x, y) =>
    {
        float bend = 3 * Sin(x * 2 * PI / 128 + y * 2 * PI / 64), drift = Surface.Drift(x, y, 64, 21, 256);
        int u = (int)(x + 1.6f * Sin(y * 2 * PI / 32)),
            row = y / 32,
            iu = (u + row % 2 * 32 + 256) % 64,
            iv = y % 32,
            stone = (u + row % 2 * 32 + 256) % 256 / 64;
        int line = (int)Floor(y + bend + 256) % 16, part = (int)(y + bend + 256) / 16 % 16;
        float reach = 30 * Surface.Hash(part, x / 64, 31) - 9, mid = Abs(x % 64 - 32);
        if (line == 0 && mid < reach) return new(Sea, mid < reach / 2 ? .74f : .62f, Height: 0, Glow: .10f); // light on the water
        bool seam = iu is < 2 or > 62 || iv is < 2;
        float shade = .50f + .09f * (Surface.Hash(stone, row, 23) - .5f) - .16f * drift + .03f * Sin((y + bend) * 2 * PI / 16);
        if (seam) return new(Sea, shade - .12f);
        if (Surface.Drift(x, y, 16, 25, 256) > .80f) return new(Palette.Moss, shade - .24f); // weed
        return new(Sea, shade + (iv == 2 || iu == 2 ? .05f : 0));
    });

    /// <summary>Draws the kerb between planks and cobbles.</summary>
    static Sprite Kerb() => Surface.Paint(128, 15, Surface.Flat, (x, y) =>
    {
        int u = (x + 1280) % 64;
        if (y < 0 || y > 14) return default;
        if (y is 0 or 14) return new(Palette.Night, .1f);
        if (u == 0) return new(Palette.Night, .14f);
        if (y > 9) return new(Palette.Stone, .24f - .02f * (y - 9), Height: 0);
        return new(Palette.Stone, (y == 1 ? .52f : .42f) + .04f * Surface.Hash((x + 1280) / 64 % 2, 1, 3) - (Surface.Noise(x, y, 7, 4) > .7f ? .07f : 0), u is 1 or 63 ? .3f : 1);
    });

    /// <summary>Draws planks that go down into the water: four tiles wide, three long.</summary>
    static Sprite Slip() => Surface.Paint(128, 96, Surface.Flat, (x, y) =>
    {
        float shore = 44 + 4 * Sin(x * .09f) + 2 * Sin(x * .23f + 1), under = y - shore;
        bool rail = Abs(x - 64) is > 33 and < 38;
        int board = y / 9, iv = y % 9;
        if (Abs(under) < 1.3f) return new(Sea, .80f, Height: 0, Glow: .3f);
        if (Abs(under - 7 - 2 * Sin(x * .13f)) < .8f && Surface.Noise(x, 2, 9, 3) > .42f) return new(Sea, .58f, Height: 0, Glow: .2f);
        if (under > 0)
        {
            if (under > 36 + 5 * Sin(x * .17f)) return default;
            if (iv == 0) return new(Sea, .20f);
            return rail ? new(Sea, .42f - .005f * under, Height: .4f) : new(Sea, .36f - .0034f * under + .03f * Surface.Hash(board, x / 40, 3));
        }
        if (rail) return new(Palette.Leather, Abs(x - 64) == 34 ? .46f : .28f, Height: 2);
        if (iv == 0) return new(Palette.Night, .06f);
        float weed = Surface.Noise(x, y, 10, 6) + (y - 20) * .012f;
        return weed > .78f ? new(Palette.Moss, .22f + (iv == 1 ? .05f : 0), .8f) : new(Drift, .36f - .0024f * y + .05f * Surface.Hash(board, x / 50, 4), iv is 1 or 8 ? .5f : .9f);
    });

    /// <summary>Draws a bank of fog in five steps of transparency. Its right edge fits its left one.</summary>
    static Sprite FogBank() => Veil(512, 128, (x, y) =>
    {
        float at = .52f * Surface.Drift(x / 4f, y, 32, 3) + .30f * Surface.Drift(x / 4f, y, 16, 4) + .18f * Surface.Drift(x / 4f, y, 8, 5);
        int step = (int)(Math.Clamp((at - .44f) * 3.6f, 0, 1) * 5);
        return step > 0 ? Fog[5].WithAlpha(step * 46) : 0;
    }).PivotAt(0, 0);

    /// <summary>Draws the shore: a stone edge with foam at its foot, four tiles long, to be laid over the water.</summary>
    static Sprite Shore(int right, int down) => Surface.Paint(right == 0 ? 128 : 32, right == 0 ? 32 : 128, Surface.Flat, (x, y) =>
    {
        int along = (right == 0 ? x + 128 : y + 128) % 128, far = right switch { < 0 => x, > 0 => 31 - x, _ => down < 0 ? y : 31 - y };
        if (x < 0 || y < 0 || far < 0) return default;
        float foam = 1.6f * Sin(along * 2 * PI / 32) + 1.2f * Sin(along * 2 * PI / 18.29f + 1);
        int stone = right == 0 && down < 0 ? 13 : 3; // the further edge shows its face
        if (far < stone)
        {
            if (stone == 3) return new(Palette.Stone, far switch { 0 => .50f, 1 => .34f, _ => .10f }, far == 0 ? 1 : 0);
            bool joint = along % 32 == (far < 7 ? 4 : 20) || far == 7;
            return new(far > 9 ? Palette.Moss : Palette.Stone, joint ? .08f : far == 0 ? .62f : far > 9 ? .20f : .36f - .014f * far + .05f * Surface.Hash(along / 32, far / 7, 6),
                joint ? 0 : 1);
        }
        float off = far - stone - 1.5f - foam * .5f;
        if (Abs(off) < 1) return new(Sea, down < 0 ? .80f : .68f, Height: 0, Glow: .12f);
        if (Abs(off - 5 - foam) < .8f && Surface.Noise(along, 3, 8, 12) > .45f) return new(Sea, .60f, 0, .06f);
        return off < -.9f ? new(Sea, .30f) : default;
    });
}
