namespace Art.World;

/// <summary>Carpets of which there is only one, each in one room.</summary>
public static class Carpets
{
    public static readonly Sheet Sheet = new("carpets", All);

    public static (string, Sprite)[] All() =>
    [
        ("lamp_carpet", Woven(224, 144, Palette.Midnight, Palette.Ochre, Palette.Gold, Lamp)),
        ("gloves_carpet", Woven(224, 144, Palette.Dusk, Palette.Blood, Palette.Bone, Gloves)),
        ("twin_suns", Woven(224, 144, Palette.Dusk, Palette.Straw, Palette.Gold, TwinSuns)), ("fish_carpet", Woven(448, 128, Palette.Midnight, Palette.Blood, Palette.Bone, Fish)),
        ("tentacle_carpet", Woven(420, 144, Palette.Teal, Palette.Night, Palette.Violet, Tentacles)),
        ("faceless_carpet", Woven(448, 136, Palette.Midnight, Palette.Teal, Palette.Gold, Portraits)),
        ("handshake_runner", Woven(480, 80, Palette.Midnight, Palette.Violet, Palette.Bone, Handshakes)),
        ("grinning_rug", Woven(192, 128, Palette.Night, Palette.Teal, Palette.Bone, Grin)),
        ("molar_rug", Woven(192, 128, Palette.Night, Palette.Blood, Palette.Bone, Molar)), ("paced_rug", Woven(224, 144, Palette.Violet, Palette.Night, Palette.Khaki, Paced)),
        ("score_carpet", Woven(448, 144, Palette.Night, Palette.Straw, Palette.Gold, Score)), ("ticket_fourteen", Ticket().Centred()), ("cut_pattern", CutPattern().Centred()),
    ];

    /// <param name="figure">how light the thread is that many pixels from the middle; 0 leaves the field as it is</param>
    static Sprite Woven(int w, int h, Ramp field, Ramp border, Ramp thread, Func<float, float, float> figure) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        int ends = Math.Min(x, w - 1 - x), sides = Math.Min(y, h - 1 - y), edge = Math.Min(ends - 4, sides);
        // a fringe at both ends, a border 12 pixels wide, the figure, a triangle in each corner, and the field
        if (edge < 0) return ends is >= 0 and < 4 && sides > 0 && y % 3 == 0 ? new(Palette.Bone, .28f) : default;
        float old = .07f * Surface.Noise(x, y, 26, 8);
        if (edge is 0 or 11) return new(border, .12f, Height: 1);
        if (edge is 1 or 10) return new(thread, .32f - old, Height: 1);
        if (edge < 10) return (x + (sides < ends ? 0 : y)) / 4 % 3 == edge / 4 ? new(thread, .26f - old, Height: .6f) : new(border, .26f - old, Height: .6f);
        float u = x - w / 2f + .5f, v = y - h / 2f + .5f, seen = figure(u, v);
        if (seen > 0) return new(thread, seen - old, Height: 1);
        if (figure(u - 1, v) > 0 || figure(u + 1, v) > 0 || figure(u, v - 1) > 0 || figure(u, v + 1) > 0) return new(field, .14f); // each figure has a dark thread around it
        int corner = Math.Min(ends - 4, w) + Math.Min(sides, h), inner = Math.Min(ends - 4, sides) - 12;
        if (corner is > 24 and < 44 && inner >= 0 && (corner is 25 or 43 || (ends + sides) % 6 == 0 && (ends - sides + 600) % 6 < 3)) return new(thread, .22f - old, Height: .6f);
        return new(field, (x / 2 + 2 * (y / 2)) % 11 == 0 ? .22f : .27f - old * .4f, Height: .5f);
    }).Centred();

    static float Lamp(float u, float v)
    {
        if (v < -26) return Abs(v + 34 + 5 * Sin(u * .09f)) < 1.2f && Abs(u) < 74 || Abs(v + 45 + 4 * Sin(u * .07f + 2)) < 1 && Abs(u) < 56 ? .28f : 0;
        v -= 14;
        if (Oval(u + 78, v + 28, 5, 9) < 1) return .50f;
        if (v is > -24 and < -11 && Abs(u) < (v + 26) * 1.5f || v is > 13 and < 20 && Abs(u) < v) return .36f;
        if (Oval(u, v, 41, 15) < 1) return Abs(v) < 1.2f || v > 1 && (int)(u + 96) % 12 == 0 ? .20f : .38f;
        return u is > -77 and < -32 && Abs(v - (u + 34) * .4f) < 3 + (u + 77) * .1f || Oval(u - 50, v + 3, 18, 14) is > .62f and < 1 ? .35f : 0;
    }

    static float Gloves(float u, float v)
    {
        float x = Abs(u) - 36, across = x * .88f + v * .47f, along = v * .88f - x * .47f, d = Sqrt(u * u + v * v * 1.8f);
        if (along is > 20 and < 31 && Abs(across) < 13) return (int)along % 4 == 0 ? .20f : .42f;
        if (Oval(across, along - 7, 13, 15) < 1) return Abs(Abs(across) - 4) < .6f ? .24f : .38f;
        for (int i = 0; i < 4; i++) if (Abs(across + 10 - 6.7f * i) < 2.8f && along > (i is 1 or 2 ? -32 : -26) && along < 4) return .38f;
        if (across is > -27 and < -9 && Abs(along - 8 - (across + 10) * .7f) < 3) return .36f;
        return d is > 80 and < 92 && (Atan2(v, u) * 9 / PI + 18) % 1 < .22f ? .30f : 0;
    }

    static float TwinSuns(float u, float v)
    {
        foreach (int at in (int[])[-31, 31])
        {
            float d = Oval(u - at, v + 16, 19, 19);
            if (d < 1) return d > .84f ? .22f : .46f;
            if (d is > 1.14f and < 1.6f && (Atan2(v + 16, u - at) * 8 / PI + 16) % 1 < .36f) return .32f;
        }
        if (v > 16) return Abs((v + 3 * Sin(u * .12f) + 90) % 9 - 4) < 1.1f ? .32f : 0;
        float x = (u + 198) % 22 - 11, y = (v + 198) % 18 - 9;
        return Surface.Hash((int)(u + 198) / 22, (int)(v + 198) / 18, 5) > .5f && Abs(x) + Abs(y) < 2.4f && v < 8 ? .12f : 0;
    }

    static float Fish(float u, float v)
    {
        float eye = Oval(u + 178, v + 9, 7, 7);
        if (eye < 1) return eye < .55f ? .08f : .46f;
        if (Oval(u + 166, v, 36, 32) < 1) return u < -186 && Abs(v - 10) < -186 - u || Abs(u + 142) < 1.5f ? 0 : .36f;
        if (u is > 144 and < 198) return Abs(v) < (u - 138) * .68f && Abs(v) > (u - 156) * .5f ? .34f : 0;
        if (u is < -132 or > 150) return 0;
        if (Abs(v) < 3.4f) return (int)(u + 420) % 14 == 0 ? .14f : .38f;
        return Abs(v) < 42 * Sin((u + 140) / 290 * PI * .86f + .34f) && (u - Abs(v) * .5f + 420) % 14 < 4 ? .34f : 0;
    }

    static float Tentacles(float u, float v)
    {
        float eye = Oval(Abs(u) - 15, v + 8, 8, 6), head = Oval(u, v, 38, 48);
        if (eye < 1) return eye < .5f ? .06f : .62f;
        if (head < 1) return head > .93f ? .12f : .36f;
        for (int i = 0; i < 4; i++)
        {
            float at = (i - 1.5f) * 27 + 9 * Sin(Abs(u) * .045f + i * 1.7f),
                thick = 11 * (1 - Abs(u) / 206),
                off = v - at;
            if (Abs(off) < thick) return Abs(off) > thick - 1.4f ? .12f : off > 0 && (int)Abs(u) % 12 < 5 ? .52f : .34f;
        }
        return 0;
    }

    static float Portraits(float u, float v)
    {
        float x = (u + 42 + 840) % 84 - 42, d = Oval(x, v, 32, 45);
        if (d > 1) return 0;
        if (d > .88f) return .40f;
        if (Oval(x, v + 8, 11, 14) < 1) return .05f;
        if (v is > -36 and < -20 && Abs(x) < (v < -25 ? 10 + (v + 25) * .15f : 18)) return v is > -28 and < -25 ? .14f : .30f;
        if (v > 9 && Abs(x) < 7 - (v - 9) * .28f) return Abs(x) < 1.6f ? .20f : .44f; // a collar, and a tie
        if (Abs(x) < 6 && v is > 4 and < 12) return .10f;
        return Oval(x, v - 46, 27, 35) < 1 ? Abs(x) > 18 && v > 24 ? .22f : .28f : 0;
    }

    /// <summary>Weaves people who shake hands: the one from the right takes the other's.</summary>
    static float Handshakes(float u, float v)
    {
        static float Finger(float x, float y, float ax, float ay, float bx, float by)
        {
            float t = Math.Clamp(((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)), 0, 1);
            return Oval(x - ax - t * (bx - ax), y - ay - t * (by - ay), 1, 1);
        }

        float x = (u + 48 + 960) % 96 - 48;
        if (Abs(x) > 31) return Abs(x) < 46 && Abs(v) < 11 + (Abs(x) - 31) * .15f ? Abs(Abs(x) - 37) < 1.2f && Abs(v - 6) < 1.2f ? .44f : .21f : 0; // sleeves
        if (Abs(x) > 25) return Abs(v) < 10 ? .46f : 0;
        float thumb = Finger(x, v, 9, -8, -9, -12);
        if (thumb < 3.4f) return thumb > 2.5f ? .16f : .42f;
        for (int i = 0; i < 4; i++)
        {
            float finger = Finger(x, v, 7, -4 + 4.4f * i, -13 + Abs(i - 1) * 1.6f, -5 + 4.7f * i);
            if (finger < 2.7f) return finger > 1.9f ? .18f : .42f - .02f * i;
        }
        if (Oval(x - 13, v, 14, 9.5f) < 1) return v > 6 ? .34f : .41f;
        return Oval(x + 13, v, 14, 9.5f) < 1 || x < 0 && Abs(v) < 7 ? v > 5 ? .25f : .31f : 0;
    }

    static float Grin(float u, float v)
    {
        float off = v - 16 + u * u * .0085f, half = 18 * (1 - u * u / 4600);
        if (half < 0 || Abs(off) > half + 3) return 0;
        return Abs(off) > half ? .16f : Abs(off) < 1 || (int)(u + 390) % 13 == 0 ? .08f : .42f;
    }

    static float Molar(float u, float v)
    {
        if (Oval(Abs(u) - 14, v + 16, 17, 17) < 1 || Abs(u) < 29 && v is > -18 and < 8)
            return Abs(u) < 1.2f && v < -16 || Oval(u - 12, v + 8, 6, 5) < 1 ? .10f : u < -18 ? .46f : .38f;
        return v is >= 8 and < 44 && Abs(Abs(u) - 17 - (v - 8) * .08f) < 11 - (v - 8) * .26f ? .34f : 0;
    }

    /// <summary>Weaves a worn path that goes round in rings.</summary>
    static float Paced(float u, float v)
    {
        float near = 99;
        for (int i = 0; i < 64; i++)
        {
            float t = i * Tau / 64;
            near = Min(near, (u - 74 * Sin(t)) * (u - 74 * Sin(t)) + (v - 36 * Sin(2 * t)) * (v - 36 * Sin(2 * t)));
        }
        return near < 52 + 40 * Surface.Noise(u + 200, v + 200, 6, 4) ? (int)(v + 200) % 3 == 0 ? .26f : .34f : 0;
    }

    /// <summary>Weaves a score in rings around the middle.</summary>
    static float Score(float u, float v)
    {
        float d = Sqrt(u * u + (v + 74) * (v + 74) * 2.2f), turn = Atan2(v + 74, u) / PI;
        if (d < 44) return d > 38 ? .36f : 0;
        int staff = (int)((d - 50) / 46);
        float high = (d - 50) % 46;
        if (d < 50 || high > 24) return 0;
        float count = 9 + 8 * staff, along = (turn * count % 1 - .5f) / count * PI * d, at = 4 + 16 * Surface.Hash((int)(turn * count), staff, 6);
        if (Oval(along, high - at, 4.4f, 3) < 1 || Abs(along - 3.8f) < .8f && high - at is > 0 and < 13) return .46f;
        return high % 5 < 1.1f ? .27f : 0;
    }

    /// <summary>Draws half of a torn ticket.</summary>
    static Sprite Ticket() => Surface.Paint(164, 92, Surface.Flat, (x, y) =>
    {
        if (Oval(Math.Min(x, 163 - x), Math.Min(y, 91 - y), 12, 12) < 1 || x > 158 - (int)(4 * Surface.Hash(y / 4, 2))) return default;
        int edge = Math.Min(Math.Min(x, 158 - x), Math.Min(y, 91 - y));
        float old = .06f * Surface.Noise(x, y, 21, 3);
        bool isOne = x is > 46 and < 56 && y is > 20 and < 72 || Abs(x - 42 + (y - 26) * .8f) < 4 && y is > 20 and < 34 && x < 50,
            isFour = x is > 104 and < 114 && y is > 20 and < 72 || y is > 50 and < 59 && x is > 74 and < 124 || Abs(x - 104 + (y - 20) * .86f) < 6 && y is > 20 and < 54;
        if (isOne || isFour || edge is 5 or 7 || x == 140 && y % 6 < 3) return new(Palette.Night, .12f);
        return new(Palette.Straw, (edge < 1 ? .16f : .33f) - old, Height: .6f);
    });

    /// <summary>Draws the parts of a suit before they are cut: two sleeves, a back, a collar, and something with six fingers.</summary>
    static Sprite CutPattern() => Surface.Paint(236, 150, Surface.Flat, (x, y) =>
    {
        foreach (var (left, top, wide, high, seed) in ((int, int, int, int, int)[])[(4, 8, 104, 132, 1), (112, 2, 62, 84, 2), (178, 10, 54, 90, 3), (114, 92, 116, 54, 4)])
        {
            float u = (x - left) / (float)wide, v = (y - top) / (float)high;
            if (u is < 0 or > 1 || v is < 0 or > 1) continue;
            float cut = seed switch // how far inside the line it is
            {
                1 => Min(.44f - Abs(u - .5f) - .10f * Sin(v * 3), Min(v - .06f, .94f - v)) + (v < .16f && Abs(u - .5f) < .12f ? -.2f : 0),
                2 or 3 => Min(.40f - .12f * v - Abs(u - .5f), Min(v - .08f - .5f * (u - .5f) * (u - .5f), .93f - v)),
                _ => Hand(u * wide, v * high) * .02f,
            };
            bool isPin = (x * 7 + y * 3) % 97 == 0 && Abs(cut) < .05f,
                isLine = Abs(cut) < .016f && (x + y) % 7 < 4,
                isFold = cut > .05f && seed < 4 && Abs(u - .5f) < .01f && y % 9 < 5;
            if (isPin) return new(Palette.Steel, .8f);
            return isLine || isFold ? new(Palette.Night, .12f) : new(Palette.Bone, (cut > 0 ? .35f : .27f) - .05f * Surface.Noise(x, y, 17, seed), Height: .5f);
        }
        return default;

        static float Hand(float x, float y)
        {
            float inside = 15 - Oval(x - 30, y - 27, 1, 1);
            for (int i = 0; i < 6; i++) inside = Max(inside, x is > 36 and < 104 ? Min(3.2f - Abs(y - 5 - i * 8.6f), 100 - 5 * Abs(i - 2.5f) - x) : -9);
            return inside;
        }
    });
}
