namespace Art.World;

/// <summary>The painted cloths on the stage in the fight against Nyarlathotep: one for each hero's double, and one for the last scene.</summary>
public static class FloorCloths
{
    const int Wide = 608, High = 288, Middle = Wide / 2, Half = High / 2;

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("cloth_detective", Cloth(Crossing)), ("cloth_professor", Cloth(Orrery)), ("cloth_thief", Cloth(Mosaic)), ("cloth_witch", Cloth(Turf)), ("cloth_ghoul", Cloth(Graves)),
        ("cloth_night", Cloth(Moon)),
    ];

    /// <summary>Draws a painted cloth with a hem, creases and worn places. It is dark, since people must be seen on it.</summary>
    static Sprite Cloth(Func<float, float, Texel> scene) => Surface.Paint(Wide, High, Surface.Flat, (x, y) =>
    {
        float edge = Min(Min(x, Wide - 1 - x), Min(y, High - 1 - y)) - 3 * Surface.Noise(x, y, 13, 3),
            worn = Surface.Noise(x, y, 26, 5) * .7f + Surface.Noise(x, y, 6, 6) * .3f;
        if (edge < 0 || worn > .80f) return default;
        if (edge < 5) return new(Palette.Gold, edge < 1.4f ? .16f : .26f, Height: .6f);
        if (Abs(edge - 9) < 1.6f && ((int)x + (int)y) % 48 < 3) return new(Palette.Gold, .46f, Height: 1);
        var t = scene(x, y);
        bool crease = (int)x % 152 == 0 || (int)y % 96 == 0;
        return t with { Shade = t.Shade + (crease ? -.045f : (int)x % 152 == 1 || (int)y % 96 == 1 ? .025f : 0) + (worn > .72f ? -.03f : 0) };
    }).PivotAt(Middle, Half);

    /// <summary>Paints a street corner at night, and the chalk outline of a man.</summary>
    static Texel Crossing(float x, float y)
    {
        float man = Min(Min(ToPoint(x, y, 330, 104) - 9, ToLine(x, y, 326, 116, 310, 150) - 12), Min(ToLine(x, y, 328, 122, 362, 132) - 5, ToLine(x, y, 322, 122, 292, 104) - 5));
        man = Min(man, Min(ToLine(x, y, 308, 154, 318, 190) - 6, ToLine(x, y, 304, 154, 276, 178) - 6));
        if (Abs(man) < 1.3f && Surface.Noise(x, y, 3, 4) > .22f) return new(Palette.Felt, .50f);
        foreach (float rail in (float[])[-9, 9])
            if (Abs(y - 144 - rail - 26 * Sin((x - 60) * .008f)) < 1.4f) return new(Palette.Steel, .30f, Height: 1);
        bool isRoad = Abs(y - Half) < 66 || Abs(x - 130) < 46;
        if (isRoad && Abs(x - 196) < 12 && (int)y / 11 % 2 == 0 && Abs(y - Half) < 62) return new(Palette.Felt, .38f); // a crossing
        if (isRoad && Surface.Noise(x, y * 1.7f, 30, 8) > .74f) return new(Palette.Steel, Abs(x - 430) < 3 + 2 * Sin(y) ? .44f : .20f, Height: 0); // puddles
        if (isRoad) return new(Palette.Night, .24f + ((int)x / 9 + (int)y / 7) % 2 * .022f);
        bool joint = (int)x % 30 == 0 || (int)(y + (int)x / 30 % 2 * 13) % 26 == 0, kerb = Abs(Abs(y - Half) - 68) < 2.4f || Abs(Abs(x - 130) - 48) < 2.4f;
        return new(Palette.Felt, kerb ? .34f : joint ? .15f : .25f, joint ? 0 : .5f);
    }

    /// <summary>Paints an orrery, with sums beside it.</summary>
    static Texel Orrery(float x, float y)
    {
        float r = ToPoint(x, y, Middle, Half), a = Atan2(y - Half, x - Middle);
        for (int i = 0; i < 4; i++)
        {
            float orbit = 30 + 29 * i, px = Middle + orbit * Cos(1.1f + i * 2.2f), py = Half + orbit * Sin(1.1f + i * 2.2f);
            if (ToPoint(x, y, px, py) < 4 + i) return new(Palette.Frost, .52f, Height: 1);
            if (Abs(r - orbit) < .9f && Surface.Noise(x, y, 4, i) > .25f) return new(Palette.Bone, .44f);
        }
        if (r < 12) return new(Palette.Gold, r > 9 ? .34f : .48f, Height: 1);
        // sums
        if (r > 128 && Abs(y % 22 - 9) < 5 && Surface.Hash((int)x / 7, (int)y / 22, 7) > .42f && Abs(x % 7 - 3 + 2 * Sin(y * (1 + (int)x / 7 % 3))) < .8f)
            return new(Palette.Bone, .36f);
        if (r < 122 && Abs(a * 12 / PI % 1) < .02f) return new(Palette.Teal, .34f);
        return new(((int)x / 32 + (int)y / 32) % 2 == 0 ? Palette.Teal : Palette.Stone, (int)x % 32 == 0 || (int)y % 32 == 0 ? .10f : .21f, Height: .4f);
    }

    /// <summary>Paints the mosaic floor of an arcade.</summary>
    static Texel Mosaic(float x, float y)
    {
        float r = ToPoint(x, y, Middle, Half), a = Atan2(y - Half, x - Middle), ray = Abs((a * 4 / PI + 8) % 1 - .5f) * 2, star = 62 + 56 * ray;
        bool joint = (int)x % 8 == 0 || (int)y % 8 == 0;
        float grain = .03f * Surface.Hash((int)x / 8, (int)y / 8, 3) - (joint ? .05f : 0);
        if (Surface.Hash((int)x / 42, (int)y / 37, 9) > .90f && ToPoint(x % 42, y % 37, 20, 18) < 3.4f) return new(Palette.Gold, .66f, Height: 1); // a cent
        if (r < 24) return new(Palette.Gold, .30f + grain);
        if (r < star) return new(((int)((a + PI) * 8 / PI) & 1) == 0 ? Palette.Blood : Palette.Leather, .29f + grain);
        if (Abs(r - 126) < 4) return new(Palette.Gold, .27f + grain);
        return new(Abs((x + 304) % 64 - 32) + Abs((y + 48) % 64 - 32) < 15 ? Palette.Blood : Palette.Felt, .23f + grain);
    }

    /// <summary>Paints grass, and a path.</summary>
    static Texel Turf(float x, float y)
    {
        float r = ToPoint(x, y, Middle, Half, 1.25f), path = Abs(x - Middle - 70 * Sin(y * .018f) - .3f * (y - Half)), blade = Surface.Noise(x * 2, y, 4, 3);
        if (r < 92)
        {
            for (int i = 0; i < 5; i++)
            {
                float a = i * 2 * PI / 5 - PI / 2, b = (i + 2) * 2 * PI / 5 - PI / 2;
                if (ToLine(x, y, Middle + 88 * Cos(a), Half + 70 * Sin(a), Middle + 88 * Cos(b), Half + 70 * Sin(b)) < 1.5f)
                    return new(Palette.Flame, .26f + .10f * blade, 0, .12f);
            }
            return r > 86 ? new(Palette.Flame, .20f, Height: 0, Glow: .08f) : new(Palette.Night, .15f + .05f * blade);
        }
        if (path < 17 + 5 * blade) return new(Palette.Leather, .24f + .04f * Surface.Noise(x, y, 5, 8));
        return new(Palette.Moss, blade > .68f ? .31f : .20f + .05f * Surface.Noise(x, y, 34, 4), Height: .4f);
    }

    /// <summary>Paints graves in two rows, one of them open.</summary>
    static Texel Graves(float x, float y)
    {
        int row = y < Half ? 0 : 1, number = (int)(x - 28) / 80;
        float u = (x - 28) % 80 - 40, v = y - (row == 0 ? 76 : 212), soil = Surface.Noise(x, y, 5, 4);
        if (Abs(y - Half) < 15 + 4 * soil) return new(Palette.Stone, .27f + .05f * soil, Height: .4f);
        if (x > 28 && number < 7 && Abs(u) < 21 && Abs(v) < 37)
        {
            bool isOpen = number == 4 && row == 1;
            if (isOpen)
            {
                if (Abs(u) > 18 || Abs(v) > 34) return new(Palette.Felt, .36f);
                return v < -16 ? new(Palette.Bone, .42f) : new(Palette.Night, .06f);
            }
            if (Abs(u) < 1.6f && Abs(v + 10) < 15 || Abs(v + 15) < 1.6f && Abs(u) < 9) return new(Palette.Bone, .36f);
            return new(Palette.Felt, .30f - .05f * Abs(u) / 21 + .04f * soil, Height: 1);
        }
        return new(soil > .6f ? Palette.Moss : Palette.Corpse, .20f + .05f * soil, Height: .3f);
    }

    /// <summary>Paints a very large moon with a face, clouds below it, and stars that hang on threads.</summary>
    static Texel Moon(float x, float y)
    {
        const float Size = 122;

        float dx = x - Middle, dy = y - Half, r = Sqrt(dx * dx + dy * dy), side = Abs(dx), stroke = Surface.Noise(r * 1.3f, 400 + 60 * Atan2(dy, dx), 9, 3);
        if (r < Size)
        {
            float lit = .365f - .055f * (dx * .8f + dy) / Size + (stroke switch { > .68f => .025f, < .28f => -.025f, _ => 0 });
            float eye = ToPoint(side, dy, 42, -22, 1.25f), lid = dy + 31 - .016f * (side - 42) * (side - 42);
            if (r > Size - 3.5f) return new(Palette.Gold, dx + dy < 0 ? .50f : .34f, Height: 1);
            if (eye < 17)
            {
                if (Abs(eye - 15.5f) < 1.6f) return new(Palette.Violet, .16f); // the rim
                if (lid < 0) return new(Palette.Ochre, .30f);
                bool isPupil = ToPoint(side, dy, 42, -15) < 7.5f, isGlint = ToPoint(dx, dy, dx < 0 ? -45 : 39, -18) < 2.2f;
                if (isPupil) return new(Palette.Violet, isGlint ? .60f : .10f);
                return new(Palette.Bone, .47f);
            }
            if (Abs(dy + 52 - .014f * (side - 40) * (side - 40)) < 2.6f && Abs(side - 42) < 19) return new(Palette.Ochre, .20f); // brows
            float mouth = ToPoint(dx, dy, 0, 52, .92f), nose = ToPoint(dx, dy, 2, 10, .8f), cheek = ToPoint(side, dy, 66, 26);
            if (mouth < 22) return mouth > 17 ? new(Palette.Blood, dy < 52 ? .30f : .42f, Height: 1) : new(Palette.Violet, dy > 58 && ToPoint(dx, dy, 0, 70) < 12 ? .26f : .12f);
            if (nose < 15 && nose > 12.5f && dy > 8 || Abs(dx + 9 - .2f * dy) < 1.2f && dy is > -26 and < 4) return new(Palette.Ochre, .25f);
            if (cheek < 17 - 4 * stroke) return new(Palette.Ochre, .36f);
            foreach (var (cx, cy, size) in ((float, float, float)[])
                [(-12, -92, 9), (24, -84, 5), (-84, -40, 7), (96, -12, 8), (-78, 62, 9), (58, 82, 11), (84, 50, 5), (-40, 96, 6)])
            {
                float crater = ToPoint(dx, dy, cx, cy, 1.15f);
                if (crater >= size) continue;
                float edge = dx - cx + dy - cy < 0 ? .12f : -.09f;
                return new(Palette.Khaki, lit - (crater < size - 1.8f ? .05f : edge));
            }
            return new(Palette.Khaki, lit);
        }
        if (r < Size + 9 && (int)((Atan2(dy, dx) + PI) * 24 / PI) % 2 == 0) return new(Palette.Gold, .30f - .012f * (r - Size)); // rays
        for (int i = 0; i < 2; i++) // two rows of clouds
        {
            float u = (x + 29 * i) % 58 - 29, top = High - 34 + 20 * i + 13 * Min(1, side / 260) * -1 + u * u * .022f;
            if (y > top) return new(Palette.Dusk, y < top + 2 ? .62f : y < top + 5 ? .36f : .46f - .02f * i, Height: 1);
        }
        int column = (int)x / 58, row = (int)y / 52;
        float sx = x % 58 - 29, sy = y % 52 - 26, from = Abs(sx) + Abs(sy), star = 6 + 5 * Surface.Hash(column, row, 8);
        bool isStar = Surface.Hash(column, row, 5) > .35f;
        if (isStar && from < star && (Abs(sx) < 1.6f || Abs(sy) < 1.6f || from < star * .5f)) return new(Palette.Gold, from < 2 ? .60f : .42f);
        if (isStar && Abs(sx) < .6f && sy < 0 && Surface.Noise(x, y, 5, 4) > .3f) return new(Palette.Violet, .40f); // the star's thread
        return new(Palette.Violet, .31f + .05f * Surface.Noise(x, y * 1.6f, 20, 7) + .03f * Surface.Noise(x * .4f, y * 3, 5, 9));
    }
}
