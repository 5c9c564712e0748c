namespace Art.World;

/// <summary>Shadows that five paper lanterns throw on a wall.</summary>
public static partial class Stories
{
    static (string, Sprite)[] Cuts() => [.. ((Func<float, float, bool>[])[Ship, Cat, Stars, Lighthouses, TwoPeople]).Select((cut, i) => ($"cut_{i + 1}", Thrown(cut)))];

    /// <summary>Draws light through a hole: brightest in the middle, and with a soft edge.</summary>
    static Sprite Thrown(Func<float, float, bool> cut) => Veil(76, 58, (x, y) =>
    {
        float u = x + .5f - 38, v = 29 - y - .5f;
        if (cut(u, v)) return Palette.Flame[u * u + v * v < 260 ? 5 : 4].WithAlpha(205);
        bool isNear = cut(u - 1.5f, v) || cut(u + 1.5f, v) || cut(u, v - 1.5f) || cut(u, v + 1.5f);
        return isNear ? Palette.Flame[3].WithAlpha(96) : 0;
    }, glow: 1);

    static bool Disc(float u, float v, float x, float y, float r) => (u - x) * (u - x) + (v - y) * (v - y) < r * r;
    static bool Block(float u, float v, float x, float y, float wide, float high) => Abs(u - x) < wide / 2 && Abs(v - y) < high / 2;

    static bool Ship(float u, float v) =>
        v is > -15 and < -6 && Abs(u) < 22 + (v + 15) * .8f && !(Disc(u, v, -10, -10, 2) || Disc(u, v, 0, -10, 2) || Disc(u, v, 10, -10, 2)) || Block(u, v, 0, 8, 2.4f, 27)
        || u > 2.4f && v is > -3 and < 19 && u < 2.4f + (19 - v) * .8f || u < -2.4f && v is > -3 and < 16 && u > -2.4f - (16 - v) * .6f
        || v is > 19 and < 24 && u is > 0 and < 9 || Abs(v + 20 - 1.6f * Sin(u * .45f)) < 1.1f && Abs(u) < 32;

    static bool Cat(float u, float v)
    {
        if (Disc(u, v, 17, 11, 8)) return !(Disc(u, v, 14.4f, 12, 1.3f) || Disc(u, v, 20, 12, 1.3f) || Block(u, v, 17.4f, 8, 4, 1));
        foreach (float ear in (float[])[12, 22]) if (v is > 16 and < 24 && Abs(u - ear) < (24 - v) * .5f) return true;
        if (u * u / 300 + (v + 1) * (v + 1) / 62 < 1) return true;
        foreach (float leg in (float[])[-13, -7, -.5f, 6, 12.5f]) if (Block(u, v, leg, -13, 3.2f, 14)) return true; // five legs
        return u < -14 && v is > -2 and < 22 && Abs(u + 19 - 4 * Sin(v * .25f)) < 1.7f;
    }

    static bool Stars(float u, float v)
    {
        return Star(u + 10, v - 1, 20) || u < 22 && Star(u - 22, v + 4, 14);

        static bool Star(float u, float v, float size)
        {
            float a = Atan2(u, v) / (2 * PI) * 5, part = Abs(a - Floor(a) - .5f) * 2;
            return Sqrt(u * u + v * v) < size * (.40f + .60f * part * part);
        }
    }

    static bool Lighthouses(float u, float v)
    {
        if (v > 0) return Tower(u, v) || v is > 17 and < 23 && Abs(u) is > 7 and < 32 && Abs(v - 20) < Abs(u) * .10f;
        return Tower(u, -v) && !Tower(u * 1.35f, -v * 1.08f + .8f); // in pencil

        static bool Tower(float u, float v) => v is > 1 and < 16 && Abs(u) < 7 - v * .18f && (int)(v / 3.8f) % 2 == 0 || v is >= 16 and < 17.5f && Abs(u) < 7
            || v is >= 17.5f and < 23 && Abs(u) < 3.4f || v is >= 23 and < 27 && Abs(u) < (27 - v) * 1.4f;
    }

    static bool TwoPeople(float u, float v) =>
        Disc(u, v, -7, 15, 4.4f) || Block(u, v, -7, 19.5f, 13, 1.8f) || Block(u, v, -7, 22, 7, 4) || v is > -8 and < 10 && Abs(u + 7) < 5 + (10 - v) * .12f
        || Block(u, v, -10, -15, 3, 14) || Block(u, v, -4, -15, 3, 14) || Disc(u, v, 13, -1, 4) || Disc(u, v, 8.5f, 0, 1.8f) || Disc(u, v, 17.5f, 0, 1.8f)
        || v is > -17 and < -5 && Abs(u - 13) < 2 + (-5 - v) * .5f || Block(u, v, 11, -19.5f, 2, 5) || Block(u, v, 15, -19.5f, 2, 5)
        || u is > -3 and < 11 && Abs(v - (4 - (u + 3) * .85f)) < 1.3f; // hand in hand
}
