namespace Art.World;

/// <summary>Chalk drawings, blood and soot on walls.</summary>
public static partial class Landmarks
{
    static Sprite On(int w, int h, Func<int, int, Texel> texel) => Surface.Paint(w, h, Surface.Upright, texel);

    static Texel Chalk(int x, int y, float tone = .62f) => Surface.Hash(x, y, 5) > .8f ? default : new(Palette.Bone, tone - .12f * Surface.Noise(x, y, 5, 2));

    /// <summary>Draws an open eye, drawn over itself several times.</summary>
    static Sprite ChalkEye() => On(40, 26, (x, y) =>
    {
        float dx = (x - 19.5f) / 19, dy = (y - 12.5f) / (11 * (1 - dx * dx * .8f) + .5f), ball = ToPoint(x, y, 19.5f, 12.5f);
        bool lid = Abs(dx) < 1 && (Abs(Abs(dy) - .94f) < .09f || Abs(Abs(dy + .1f) - .80f) < .05f), ring = Abs(ball - 6.5f + .8f * Sin(x * .9f)) < .7f || ball < 2.4f;
        return lid || ring || (y < 6 && x % 7 == 3 && y > 1 + Abs(x - 20) / 5) ? Chalk(x, y) : default;
    });

    /// <summary>Draws a list of names, each crossed out.</summary>
    static Sprite ChalkNames() => On(44, 34, (x, y) =>
    {
        int row = y / 6, inRow = y % 6, length = 20 + (int)(22 * Surface.Hash(row, 3));
        if (x < 2 || x > length) return default;
        if (row < 5 && Abs(inRow - 2 - .06f * (x - 20)) < .6f) return Chalk(x, y, .5f);
        return inRow is > 0 and < 4 && x % 5 != 4 && Surface.Hash(x, inRow, row) > .45f ? Chalk(x, y, .44f) : default;
    });

    static Sprite ChalkArrows() => On(44, 30, (x, y) =>
    {
        if (y < 14) return y % 7 < 5 && x % 5 != 4 && x < (y < 7 ? 44 : 34) && Surface.Hash(x, y % 7, y / 7) > .42f ? Chalk(x, y) : default;
        int off = Math.Abs((y - 14) % 8 - 4), tip = 38 - x;
        return off == 0 && x is > 3 and < 39 || off < 4 && tip >= 0 && tip - off is 0 or 1 ? Chalk(x, y, .72f) : default;
    });

    /// <summary>Draws a lighthouse, upside down.</summary>
    static Sprite ChalkLight() => On(30, 40, (x, y) =>
    {
        float half = 8.5f - y * .14f, u = Abs(x - 14.5f);
        if (y < 28) return Abs(u - half) < .7f || u < half && (y is 0 or 9 or 18 or 27) ? Chalk(x, y) : default;
        if (y < 34) return u < 3.4f ? new(Palette.Gold, .62f, Height: 0, Glow: .25f) : Abs(u - 5) < .7f ? Chalk(x, y) : default;
        float ray = Atan2(y - 31, x - 14.5f);
        return Abs(ray * 4 - Round(ray * 4)) < .12f && y > 35 ? new(Palette.Gold, .5f, Height: 0, Glow: .15f) : default;
    });

    static Sprite WallBlood(int seed) => On(30, 34, (x, y) =>
    {
        float dx = (x - 14.5f) / 13,
            dy = (y - 10f) / 9,
            d = Sqrt(dx * dx + dy * dy) + 1.1f * (Surface.Noise(x, y, 6, seed) - .5f),
            run = 12 + 20 * Surface.Hash(x / 3, seed);
        bool drip = x % 3 == seed % 3 && y > 9 && y < run && Abs(dx) < .7f;
        return d < .62f || drip ? new(Palette.Blood, d < .4f ? .18f : .26f, drip ? 1 : 0) : d < .95f && Surface.Hash(x, y, seed) > .86f ? new(Palette.Blood, .24f) : default;
    });

    static Sprite WallSoot() => On(28, 40, (x, y) =>
        Abs(x - 13.5f) / (3 + (40 - y) * .26f) + .5f * Surface.Noise(x, y, 7, 4) < .62f && Surface.Hash(x / 2, y / 2, 6) > .2f + y * .006f ? new(Palette.Night, .09f) : default);
}
