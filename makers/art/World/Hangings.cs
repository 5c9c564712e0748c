namespace Art.World;

/// <summary>Things that hang on walls, grow through them or were scratched into them, small enough for chance to find a place.</summary>
public static class Hangings
{
    public static readonly Sheet Sheet = new("hangings", All);

    public static (string, Sprite)[] All() =>
    [
        ("mirror", Mirror()), ("seapiece", Seapiece()), ("lady", Lady()), ("moths", Moths()), ("barometer", Barometer()), ("claws", Claws(Palette.Bone)),
        ("torn_paper", TornPaper()), ("antlers", Antlers()), ("pale_patch", PalePatch()), ("bricked_door", BrickedDoor()),
        ("banner", Banner()), ("tallies", Tallies()), ("roots", Roots()), ("grille", Grille()), ("crack", Crack()), ("ring_iron", IronRing()), ("candle_shelf", CandleShelf()),
        ("chart", Chart()), ("stopped_clock", StoppedClock()), ("fuse_box", FuseBox()), ("enamel_sign", EnamelSign()), ("handbill", Handbill()),
    ];

    static Sprite On(int w, int h, Func<int, int, Texel> texel) => Surface.Paint(w, h, Surface.Upright, texel);

    /// <summary>Draws a gilt frame around a picture.</summary>
    static Sprite Framed(int w, int h, Ramp frame, Func<int, int, Texel> picture) => On(w, h, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, w - 1 - x), Math.Min(y, h - 1 - y));
        return edge switch { < 0 => default, 0 => new(frame, .30f), 1 => new(frame, y < h / 2 ? .66f : .46f, 1), 2 => new(frame, .20f), _ => picture(x - 3, y - 3) };
    });

    static Sprite Mirror() => On(24, 34, (x, y) =>
    {
        float d = Oval(x, y, 11.5f, 17, 12, 17);
        if (d > 1) return default;
        if (d > .80f) return new(Palette.Gold, d > .92f ? .34f : .56f, Height: 1);
        bool crack = Abs(x - 15 + (y - 10) * .4f) < .6f && y > 9 || Abs(y - 15 - (x - 12) * .7f) < .6f && x > 11;
        return new(Palette.Steel, crack ? .12f : (x + y) % 17 is < 3 ? .62f : .30f + .006f * (34 - y), Height: 0, Glow: .05f);
    });

    /// <summary>Draws a painted ship.</summary>
    static Sprite Seapiece() => Framed(38, 26, Palette.Gold, (x, y) =>
    {
        bool hull = y is 11 or 12 && Abs(x - 15) < 6 - (y - 11), sail = y is > 3 and < 11 && x - 15 > -5 && x - 15 < (y - 3) * .6f - 1;
        if (hull) return new(Palette.Wood, .30f);
        if (sail) return new(Palette.Bone, .56f);
        return y > 12 ? new(Palette.Teal, (x + y * 3) % 7 < 2 ? .50f : .28f) : new(Palette.Violet, y switch { < 5 => .20f, < 9 => .34f, _ => .48f });
    });

    static Sprite Lady() => Framed(22, 30, Palette.Gold, (x, y) =>
    {
        float face = Oval(x, y, 7.5f, 8, 3.4f, 4), hair = Oval(x, y, 7.5f, 7.4f, 5.4f, 5.6f);
        if (face < 1) return y == 8 && x is 6 or 9 && y == 8 ? new(Palette.Night, .02f) : new(Palette.Skin, .62f);
        if (hair < 1) return new(Palette.Leather, .30f);
        return y > 12 && Abs(x - 7.5f) < 3 + (y - 12) * .7f ? new(Palette.Teal, y == 13 ? .62f : .34f) : new(Palette.Felt, .20f);
    });

    /// <summary>Draws eleven moths under glass, and a pin without one.</summary>
    static Sprite Moths() => Framed(34, 26, Palette.Wood, (x, y) =>
    {
        int i = x / 7, j = y / 7, u = Math.Abs(x % 7 - 3), v = y % 7 - 3;
        if (i > 3 || j > 2) return new(Palette.Bone, .50f);
        if (i == 2 && j == 1) return u == 0 && v == 0 ? new(Palette.Steel, .8f) : new(Palette.Bone, .50f);
        if (u == 0 && Abs(v) < 3) return new(Palette.Leather, .20f);
        return u is 1 or 2 && v > -u && v < 2 ? new((i + j) % 3 == 0 ? Palette.Moss : (i + j) % 3 == 1 ? Palette.Leather : Palette.Violet, .42f) : new(Palette.Bone, .50f);
    });

    static Sprite Barometer() => On(13, 34, (x, y) =>
    {
        float dial = Oval(x, y, 6, 24, 6.4f, 6.4f);
        if (dial < 1) return dial > .74f ? new(Palette.Gold, .56f, Height: 1) : Abs(x - 6 - (24 - y) * .6f) < .6f && y < 25 ? new(Palette.Blood, .5f) : new(Palette.Bone, .66f);
        return Abs(x - 6) < 3 && y < 19 ? x is 6 && y > 3 ? new(Palette.Blood, .46f) : new(Palette.Wood, x < 6 ? .44f : .28f, Height: 1) : default;
    });

    static Sprite Claws(Ramp below) => On(26, 28, (x, y) =>
    {
        for (int i = 0; i < 4; i++)
        {
            float at = 4 + i * 5.4f + y * .12f + Sin(y * .3f + i), half = 1.3f * Sin(PI * Math.Clamp((y - i) / 25f, 0, 1));
            if (Abs(x - at) < half) return new(below, x < at ? .10f : .30f, Height: -1);
        }
        return default;
    });

    /// <summary>Draws paper that hangs down from the wall, and older paper behind it.</summary>
    static Sprite TornPaper() => On(24, 32, (x, y) =>
    {
        float left = 2 + 3 * Surface.Noise(x, y, 6, 3), right = 19 - 9 * y / 32f + 4 * Surface.Noise(x, y, 5, 8);
        if (x < left || x > right + 4 || y < 1 + x % 3) return default;
        if (x > right && y > 6) return new(Palette.Bone, .44f, Height: 2); // the back of the strip
        return x > right ? default : (x / 4 + y / 4) % 2 == 0 ? new(Palette.Khaki, .20f) : new(Palette.Khaki, .28f);
    });

    static Sprite Antlers() => On(36, 26, (x, y) =>
    {
        int u = Math.Abs(x - 18);
        if (y > 13 && Oval(x, y, 18, 19, 6, 6.5f) < 1) return new(Palette.Wood, .40f, Height: 1);
        bool beam = Abs(u - 3 - (15 - y) * .75f) < 1.2f && y is > 1 and < 16, tine = y is > 1 and < 9 && u is 8 or 12 or 15 && y > (16 - u) * .2f && y < 15 - u * .7f + 2;
        return beam || tine ? new(Palette.Bone, x < 18 ? .56f : .42f, Height: 1) : default;
    });

    /// <summary>Draws the pale patch that a picture leaves on a wall.</summary>
    static Sprite PalePatch() => On(26, 32, (x, y) => x == 13 && y == 1 ? new(Palette.Steel, .6f, Height: 1) : y > 4 && (x is 0 or 25 || y is 5 or 31) ? new(Palette.Felt, .14f)
        : y > 5 && x is 1 or 24 ? new(Palette.Bone, .26f) : default);

    static Sprite BrickedDoor() => On(52, 58, (x, y) =>
    {
        int u = Math.Abs(2 * x - 51) / 2, arch = u * u / 40, row = y / 6;
        if (y < arch) return default;
        if (u > 19 || y < arch + 7) return new(Palette.Stone, (u > 19 ? y % 11 == 0 : (x + 3) % 9 == 0) ? .16f : .38f + .08f * Surface.Noise(x, y, 5, 3), Height: 1.5f);
        bool isJoint = y % 6 == 0 || (x + row % 2 * 6) % 12 == 0, isGone = Surface.Noise((x + row % 2 * 6) / 12, row, 1, 8) > .86f;
        return isGone ? new(Palette.Night, .05f) : isJoint ? new(Palette.Night, .15f) : new(Palette.Leather, .24f + .1f * Surface.Noise(x, y, 3, 5), Height: .8f);
    });

    static Sprite Banner() => On(26, 46, (x, y) =>
    {
        if (y < 3) return new(Palette.Wood, y == 0 ? .44f : .24f, Height: 1);
        int tail = 44 - (int)(4 * Surface.Noise(x, 3, 4, 6)) - (Math.Abs(x - 13) < 6 ? 6 - Math.Abs(x - 13) : 0);
        if (x is < 2 or > 23 || y > tail) return default;
        float fold = .06f * Sin(x * .75f), eye = Abs(y - 20) / (5.5f * (1 - (x - 12.5f) * (x - 12.5f) / 72) + .01f);
        if (Abs(x - 12.5f) < 8 && eye < 1) return Oval(x, y, 12.5f, 20, 2.4f, 3.6f) < 1 ? new(Palette.Night, .04f) : new(Palette.Gold, .60f + fold);
        if (Math.Abs(x - 12) < 9 && (y is 10 or 30) || x is 3 or 22) return new(Palette.Gold, .36f);
        return new(Palette.Blood, .34f + fold - .002f * y, Height: 1);
    });

    static Sprite Tallies() => On(34, 22, (x, y) =>
    {
        int group = x / 12, u = x % 12, row = y / 11, v = y % 11;
        if (row == 1 && group == 2) return u is 1 && v is > 1 and < 9 ? new(Palette.Bone, .46f) : default;
        return v is > 1 and < 9 && u is 1 or 3 or 5 or 7 && v is > 1 and < 9 || v is > 1 and < 9 && Abs(v - 8 + u * .8f) < .6f
            && u < 9 ? new(Palette.Bone, .30f + .2f * Surface.Hash(x, y, 4)) : default;
    });

    static Sprite Roots() => On(40, 44, (x, y) =>
    {
        for (int i = 0; i < 7; i++)
        {
            float at = 4 + i * 5.2f + 3 * Sin(y * .16f + i * 2) + 1.4f * Sin(y * .4f + i),
                end = 14 + 30 * Surface.Hash(i, 5),
                half = 1.9f * (1 - y / end);
            if (y < end && Abs(x - at) < Max(.6f, half)) return new(Palette.Wood, x < at ? .42f : .20f, Height: 1.5f);
        }
        return default;
    });

    static Sprite Grille() => On(28, 26, (x, y) =>
    {
        if (x is < 3 or > 24 || y is < 3 or > 22) return new(Palette.Stone, x < 3 || y < 3 ? .48f : .34f, Height: 1);
        if (x % 5 == 3 || y == 12) return new(Palette.Steel, x % 5 == 3 && y < 12 ? .42f : .30f, Height: 1);
        return (x is 10 or 16) && y == 16 ? new(Palette.Eerie, .7f, Height: 0, Glow: 1) : new(Palette.Night, .02f); // eyes
    });

    static Sprite Crack() => On(30, 48, (x, y) =>
    {
        float at = 14 + 6 * Surface.Noise(y, 1, 6, 3) - 3 + 3 * Sin(y * .3f), branch = at + (y - 20) * .7f;
        bool wide = Abs(x - at) < 1.9f * (1 - y / 48f), thin = y is > 20 and < 34 && Abs(x - branch) < .7f;
        return wide || thin ? new(Palette.Night, .02f, Height: -1) : Abs(x - at - 2) < .6f && y < 34 ? new(Palette.Stone, .46f) : default;
    });

    static Sprite IronRing() => On(14, 20, (x, y) => Abs(Oval(x, y, 6.5f, 12, 6, 6.6f) - .86f) < .15f ? new(Palette.Steel, x < 7 ? .48f : .28f, Height: 1)
        : y < 7 && Abs(x - 6.5f) < 3 ? new(Palette.Steel, .34f, Height: 1) : default);

    static Sprite CandleShelf() => On(32, 22, (x, y) =>
    {
        if (y is > 15 and < 19) return new(Palette.Wood, y == 16 ? .50f : .28f, Height: 1);
        if (y > 18) return x is 4 or 27 ? new(Palette.Wood, .24f) : default;
        int i = x / 8, u = x % 8 - 3, top = 7 + 2 * (i * 3 % 4);
        if (Math.Abs(u) < 2 && y >= top) return new(Palette.Bone, u < 0 ? .62f : .44f, Height: 1);
        return u == 0 && y < top && y > top - 5 || Math.Abs(u) == 1 && y == top - 2 ? new(Palette.Flame, y > top - 3 ? .85f : .62f, Height: 0, Glow: 1) : default;
    });

    /// <summary>Draws an anatomical chart with parts that people do not have.</summary>
    static Sprite Chart() => On(26, 42, (x, y) =>
    {
        if (y is < 2 or > 39) return new(Palette.Wood, y is 0 or 40 ? .46f : .24f, Height: 1);
        if (x is 0 or 25) return default;
        float u = Abs(x - 12.5f);
        bool head = Oval(x, y, 12.5f, 8, 2.8f, 3.4f) < 1,
            trunk = y is > 11 and < 23 && u < 4.4f - (y - 12) * .12f,
            arms = y is > 12 and < 25 && Abs(u - 4.5f - (y - 12) * .3f) < 1,
            legs = y is > 22 and < 36 && Abs(u - 2.2f) < 1.2f,
            more = y is > 17 and < 29 && Abs(u - 7 - 2 * Sin(y * .6f)) < .6f;
        if (head || trunk || arms || legs) return new(Palette.Blood, (x + y) % 3 == 0 ? .74f : .52f);
        return more ? new(Palette.Night, .2f) : new(Palette.Bone, y % 9 == 4 && u > 9 ? .36f : .60f);
    });

    static Sprite StoppedClock() => On(20, 20, (x, y) =>
    {
        float d = Oval(x, y, 9.5f, 9.5f, 9.8f, 9.8f);
        if (d > 1) return default;
        if (d > .80f) return new(Palette.Wood, y < 9 ? .50f : .30f, Height: 1);
        if (x is 9 or 10 && y is > 3 and < 11 || y is 10 && x is > 9 and < 14) return new(Palette.Night, .04f);
        return d > .68f && (x is 9 or 10 || y is 9 or 10) ? new(Palette.Night, .2f) : new(Palette.Bone, .74f);
    });

    static Sprite FuseBox() => On(26, 40, (x, y) =>
    {
        if (y < 10) return x is 6 or 7 or 18 or 19 ? new(Palette.Steel, x is 6 or 18 ? .40f : .24f, Height: 1) : default;
        if (x is 0 or 25 || y is 10 or 39) return new(Palette.Steel, .20f);
        if (y is > 14 and < 24 && x % 7 is > 1 and < 6) return new(x / 7 == 2 ? Palette.Blood : Palette.Bone, y < 17 ? .66f : .42f, Height: 1);
        return y is 30 or 31 && x is > 5 and < 20 ? new(Palette.Gold, .56f, Height: 1) : new(Palette.Steel, x < 3 ? .46f : .32f, Height: 1);
    });

    static Sprite EnamelSign() => On(42, 18, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 41 - x), Math.Min(y, 17 - y));
        if (Oval(x, y, 36, 3, 6, 4) + .5f * Surface.Noise(x, y, 3, 3) < 1) return new(Palette.Leather, .24f); // rust
        if (edge == 0) return new(Palette.Steel, .30f);
        if (edge == 2) return new(Palette.Bone, .66f);
        return y is > 5 and < 12 && x is > 6 and < 35 && x % 5 != 1 && (Surface.Hash(x / 5, y / 2, 9) > .4f || x % 5 == 2) ? new(Palette.Bone, .74f) : new(Palette.Teal, .30f, 1);
    });

    static Sprite Handbill() => On(18, 24, (x, y) =>
    {
        if (x + y < 4 || x - y > 15 || y > 21 + x % 3) return default;
        if (y is 3 or 4 or 5 && x is > 2 and < 15) return new(Palette.Blood, .44f);
        if (Oval(x, y, 8.5f, 11, 3.4f, 3.8f) < 1) return new(Palette.Night, .24f);
        return y > 16 && y % 2 == 0 && x is > 2 and < 15 && Surface.Hash(x / 3, y, 3) > .2f ? new(Palette.Felt, .4f) : new(Palette.Bone, .58f, Height: 1);
    });
}
