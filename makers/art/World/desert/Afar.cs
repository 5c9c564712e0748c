namespace Art.World;

/// <summary>Landmarks far away over the dunes, each seen from one place alone.</summary>
public static class Afar
{
    const int None = 0, Shade = 1, Sun = 2, Dark = 3;

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("afar_king", Seen(190, 88, King)), ("afar_steamer", Seen(230, 84, Steamer)), ("afar_hotel", Seen(236, 92, Hotel)), ("afar_city", Seen(230, 84, City)),
        ("afar_poles", Seen(220, 70, Poles)), ("afar_camp", Seen(210, 70, OwnCamp)), ("afar_ribs", Seen(230, 80, Ribs)), ("afar_viaduct", Seen(250, 76, Viaduct)),
        ("afar_horns", Seen(190, 84, Horns)), ("afar_trail", Seen(200, 92, Trail)),
        ("haze", Veil(512, 44, (_, y) => (new(Palette.Sand, .80f), Max(0, 1 - y / 44f)))),
    ];

    /// <param name="at">from its middle and up from the horizon</param>
    static Sprite Seen(int w, int h, Func<float, float, int> at) => Surface.Paint(w, h, Surface.Flat, (x, y) => at(x - w / 2f + .5f, h - y) switch
    {
        Shade => new(Palette.Sand, .58f),
        Sun => new(Palette.Sand, .74f),
        Dark => new(Palette.Sand, .42f),
        _ => default,
    }).PivotAt(w / 2, h);

    /// <summary>Paints a stone king far away: buried in sand up to his chin.</summary>
    static int King(float u, float up)
    {
        if (up > 70 && up < 84 - Abs(u) * .5f && Abs(u) < 12) return u < 2 ? Sun : Shade;
        float cloth = 34 + (72 - up) * .52f;
        if (Oval(u, up - 34, 25, 34) < 1)
        {
            bool isEye = Abs(Abs(u) - 10) < 5 && Abs(up - 42) < 1.8f,
                isMouth = Abs(u) < 9 && Abs(up - 19 - u * u * .02f) < 1.2f,
                isNose = u is > 0 and < 4 && up is > 25 and < 40;
            return isEye || isMouth ? Dark : isNose || u > 11 ? Shade : Sun;
        }
        return up < 74 && Abs(u) < Min(cloth, 30 + up * .9f + 20) && Abs(u) < cloth ? (int)(up + Abs(u) * .4f) % 9 < 3 ? Shade : u < 0 ? Sun : Shade : None;
    }

    /// <summary>Paints a steamer far away.</summary>
    static int Steamer(float u, float up)
    {
        float v = up - u * .10f; // on its side
        if (v is > 0 and < 26 && u > -92 + (26 - v) * .7f && u < 88 - (26 - v) * .3f) return v > 22 ? Sun : (int)(u + 200) % 12 < 4 && v is > 12 and < 16 ? Dark : Shade;
        if (v is >= 26 and < 38 && u is > -50 and < 52) return (int)(u + 200) % 9 < 3 && v is > 30 and < 34 ? Dark : Sun;
        foreach (int at in (int[])[-26, 4, 34]) if (v is >= 38 and < 62 && Abs(u - at + (v - 38) * .12f) < 6) return v > 54 ? Dark : u < at - (v - 38) * .12f ? Sun : Shade;
        return v < 70 && v > 20 && (Abs(u + 70) < 1 || Abs(u - 70) < 1) || Abs(v - 68 + Abs(u) * .14f) < .6f && Abs(u) < 70 ? Shade : None;
    }

    /// <summary>Paints a hotel far away: a pyramid with a terrace and awnings.</summary>
    static int Hotel(float u, float up)
    {
        if (up > 78) return Abs(u) < 1 || u is > 0 and < 14 && up > 83 && up < 91 - u * .3f ? Dark : None;
        float half = (80 - up) * 1.4f;
        if (Abs(u) > half) return None;
        int floor = (int)(up / 12);
        if (up % 12 < 1.6f) return Dark;
        bool isWindow = up % 12 is > 4 and < 9 && (int)(u + 208) % 13 is > 3 and < 8 && Abs(u) < half - 6;
        return isWindow ? floor == 1 ? Sun : Dark : u < half * .2f ? Sun : Shade;
    }

    /// <summary>Paints a city far away, upside down.</summary>
    static int City(float u, float up)
    {
        float down = 80 - up;
        int house = (int)((u + 230) / 15);
        float x = (u + 230) % 15 - 7.5f, high = 16 + 26 * Surface.Hash(house, 3) - Abs(u) * .12f;
        if (down < 4) return Abs(u) < 104 ? Shade : None;
        if (Abs(u) > 100) return None;
        if (house % 4 == 1) return down < high + 22 && Abs(x) < 3 || Oval(x, down - high - 18, 5, 6) < 1 ? x < 0 ? Sun : Shade : None;
        if (house % 4 == 3 && Oval(x, down - high, 9, 9) < 1) return x < 0 ? Sun : Shade;
        return down < high && Abs(x) < 7 ? (int)down % 8 is > 3 and < 6 && (int)(x + 20) % 5 < 2 ? Dark : x < 0 ? Sun : Shade : None;
    }

    /// <summary>Paints telephone poles far away.</summary>
    static int Poles(float u, float up)
    {
        for (int i = 0; i < 7; i++)
        {
            float at = -98 + 210 * (1 - Pow(.72f, i)),
                high = 62 * Pow(.76f, i),
                next = -98 + 210 * (1 - Pow(.72f, i + 1)),
                low = 62 * Pow(.76f, i + 1),
                t = (u - at) / (next - at);
            if (Abs(u - at) < 1.6f - .15f * i && up < high || Abs(up - high * .90f) < 1.2f && Abs(u - at) < 9 * Pow(.76f, i)) return Dark;
            if (t is > 0 and < 1 && Abs(up - (high + (low - high) * t) * .90f + 9 * Pow(.76f, i) * 4 * t * (1 - t)) < .6f) return Shade;
        }
        return None;
    }

    /// <summary>Paints the camp far away, upside down.</summary>
    static int OwnCamp(float u, float up)
    {
        float down = 66 - up;
        foreach (var (at, wide, high) in ((int, int, int)[])[(-72, 20, 26), (-34, 16, 22), (8, 34, 40), (50, 17, 23), (82, 19, 26)])
            if (down is > 2 && Abs(u - at) < wide * (1 - down / high)) return Abs(u - at) < 3 && down < high * .5f ? Dark : u < at ? Sun : Shade;
        if (Oval(u - 30, down - 14, 2, 3) < 1 || Abs(u - 30) < 1.6f && down < 12 || Abs(u - 33 - (down - 10) * .4f) < .8f && down is > 9 and < 19) return Dark;
        return down is > 0 and <= 2 && Abs(u) < 100 ? Shade : None;
    }

    /// <summary>Paints ribs far away.</summary>
    static int Ribs(float u, float up)
    {
        for (int i = 0; i < 9; i++)
        {
            float at = -92 + i * 21, high = 74 * Sin((i + 1.2f) / 10.4f * PI), x = u - at - 15 * Sin(Min(1, up / high) * PI * .5f);
            if (up < high && Abs(x) < 3.4f - 2 * up / high) return x < 0 ? Sun : Shade;
        }
        return Oval(u + 96, up - 8, 19, 16) < 1 ? Oval(u + 102, up - 10, 5, 5) < 1 ? Dark : Sun : None;
    }

    /// <summary>Paints a viaduct far away, with a train on it.</summary>
    static int Viaduct(float u, float up)
    {
        float x = (u + 125) % 30 - 15;
        if (up < 38) return Abs(x) > 10 || up > 24 && Oval(x, up - 24, 10, 11) > 1 ? x is < 0 and > -13 || x > 13 ? Sun : Shade : None;
        if (up < 42) return Sun;
        if (up < 56 && u is > -64 and < 62) return (int)(u + 126) % 21 < 2 ? up < 45 ? Dark : None : up is > 47 and < 52 && (int)(u + 126) % 7 < 4 ? Sun : Dark;
        if (u is >= 62 and < 88 && up < 54 || u is > 78 and < 83 && up < 62) return Dark;
        return Oval(u - 64 + (up - 66) * 1.5f, up - 66, 26, 5) < 1 ? Shade : None;
    }

    /// <summary>Paints two gramophone horns far away.</summary>
    static int Horns(float u, float up)
    {
        float x = Abs(u) - 44;
        float bell = Oval(x - 10, up - 58, 26, 24);
        if (bell < 1) return bell > .84f ? Sun : Oval(x - 10, up - 58, 9, 8) < 1 ? Dark : Shade;
        return Abs(x + 4 - (up - 40) * .3f) < 4 + up * .06f && up < 44 ? x < -4 ? Sun : Shade : Abs(Abs(x) - (44 - up) * .4f) < 1.2f && up < 36 ? Dark : None;
    }

    /// <summary>Paints the trail of a falling star.</summary>
    static int Trail(float u, float up)
    {
        float at = -84 + up * 1.7f + 4 * Sin(up * .3f), wide = 3 + up * .10f + 3 * Surface.Noise(u + 200, up, 9, 4);
        return Abs(u - at) < wide ? u < at - wide * .2f ? Sun : Shade : None;
    }
}
