namespace Art.World;

/// <summary>The fronts of the street's houses.</summary>
public static partial class Realm
{
    static (string, Sprite)[] Fronts() =>
    [
        ("house_front", HouseFront(0, Palette.Bone, Palette.Blood, Palette.Teal)), ("house_front2", HouseFront(1, Palette.Gold, Palette.Teal, Palette.Blood)),
        ("house_front3", HouseFront(2, Palette.Skin, Palette.Violet, Palette.Moss)), ("house_behind", HouseFront(0, Palette.Bone, Palette.Blood, Palette.Teal, isBehind: true)),
        ("house_behind2", HouseFront(1, Palette.Gold, Palette.Teal, Palette.Blood, isBehind: true)),
        ("house_behind3", HouseFront(2, Palette.Skin, Palette.Violet, Palette.Moss, isBehind: true)),
    ];

    /// <summary>Draws one of three painted house fronts with an open window, from before or from behind.</summary>
    static Sprite HouseFront(int kind, Ramp wall, Ramp roof, Ramp door, bool isBehind = false)
    {
        const int W = 140, H = 136, Foot = 130, Middle = 68;
        const float Pale = .80f;
        var c = new Canvas(W, H);
        // a piece of sky above it
        c.Paint((x, y) =>
        {
            float top = 24 - 9 * Sin(x * .052f + kind * 2) - 6 * Sin(x * .13f + kind), side = Min(x - 4, 131 - x) - 3 * Sin(y * .1f + kind);
            if (y < top || side < 0 || y > Foot - 8 || side + (y - top) < 8) return default;
            float stroke = Surface.Noise(x * .35f, y * 2.2f, 6, kind + 3);
            return new(Palette.Frost, .58f + .0016f * y + (stroke > .62f ? .07f : 0), Height: .3f);
        });
        foreach (var (x, y, r) in kind == 1 ? (ReadOnlySpan<(float, float, float)>)[(24, 46, 10), (36, 42, 12), (48, 47, 8), (112, 30, 8), (120, 33, 6)]
            : kind == 2 ? [(104, 40, 11), (116, 44, 9), (92, 45, 8), (26, 28, 7), (34, 30, 6)] : [(18, 52, 8), (28, 47, 10), (112, 42, 10), (122, 47, 7), (102, 46, 7)])
            c.Glaze((u, v, it) => (u - x) * (u - x) + (v - y) * (v - y) * 1.5f < r * r && v < y + r * .5f ? new(Palette.Frost, v > y + r * .2f ? .86f : .98f, .6f) : default);
        // walls
        int left = kind == 1 ? 16 : 22, right = kind == 1 ? 120 : 114, eaves = kind == 2 ? 62 : 66;
        c.Paint((x, y) =>
        {
            if (x < left || x > right || y < eaves || y >= Foot) return default;
            bool seam = kind == 2 ? y % 7 == 0 || (x + y / 7 % 2 * 6) % 12 == 0 : y % 5 == 0, isShaded = y < eaves + 6 || x > right - 5;
            return new(wall, Pale - (seam ? .13f : 0) - (isShaded ? .20f : 0) - (Surface.Noise(x, y, 17, kind + 8) > .7f ? .06f : 0), seam ? 0 : .5f);
        });
        // the roof, with a gable or with dormers
        (float, float)[] outline = kind == 0 ? [(14, 70), (68, 20), (122, 70)] : kind == 1 ? [(8, 70), (24, 34), (112, 34), (128, 70)]
            : [(14, 66), (30, 40), (68, 22), (106, 40), (122, 66)];
        c.Paint((x, y) =>
        {
            if (!Canvas.Contains(outline, x, y)) return default;
            int row = y / 6;
            bool seam = y % 6 == 0 || (x + row % 2 * 4) % 8 == 0;
            return new(roof, (seam ? .36f : .58f) + (x < Middle ? .05f : -.04f) + .05f * Surface.Hash((x + row % 2 * 4) / 8, row, 4), seam ? 0 : .8f);
        });
        if (kind != 1) // a gable within the gable, boarded, with a round window
        {
            (float, float)[] gable = kind == 0 ? [(30, 70), (68, 34), (106, 70)] : [(34, 66), (44, 48), (68, 36), (92, 48), (102, 66)];
            c.Paint((x, y) => Canvas.Contains(gable, x, y) ? new(wall, Pale - .04f - (x % 6 == 0 ? .14f : 0) - (Canvas.Contains(gable, x, y - 4) ? 0 : .18f), .5f) : default);
            c.Disc(Middle, 56, 7, 7, Palette.Bone, shade: .95f, height: 1).Disc(Middle, 56, 5, 5, Palette.Frost, shade: .46f).Rect(Middle, 51, 1, 11, Palette.Bone, shade: .9f)
                .Rect(Middle - 5, 56, 11, 1, Palette.Bone, shade: .9f).Rect(Middle - 3, 53, 2, 2, Palette.Frost, shade: .95f);
        }
        else
            foreach (int x in (int[])[42, 94]) // dormers
                c.Shape(wall, shade: .86f, height: 1, (x - 11, 66), (x - 11, 48), (x, 38), (x + 12, 48), (x + 12, 66)).Rect(x - 6, 50, 13, 13, Palette.Bone, shade: .95f, height: 1)
                    .Rect(x - 5, 51, 11, 11, Palette.Frost, shade: .44f).Rect(x, 51, 1, 11, Palette.Bone, shade: .9f).Rect(x - 4, 52, 3, 2, Palette.Frost, shade: .9f);
        c.Rect(left - 6, eaves + 3, right - left + 13, 3, Palette.Bone, shade: .94f, height: 1.4f).Rect(left - 5, eaves + 6, right - left + 11, 1, Palette.Leather, shade: .3f);
        int stack = kind == 0 ? 94 : 100; // a chimney with painted smoke
        c.Rect(stack, kind == 1 ? 22 : 26, 10, kind == 1 ? 14 : 22, Palette.Blood, shade: .56f, height: .8f).Rect(stack + 6, 28, 4, kind == 1 ? 8 : 18, Palette.Blood, shade: .42f)
            .Rect(stack - 1, kind == 1 ? 20 : 24, 12, 3, Palette.Bone, shade: .84f, height: 1);
        // the door, and a step in perspective
        int way = kind switch { 1 => 62, 2 => 84, _ => 44 };
        c.Rect(way - 11, 86, 23, 44, Palette.Bone, shade: .95f, height: 1.4f).Rect(way - 8, 89, 17, 41, door, shade: .52f, height: .4f);
        foreach (int x in (int[])[way - 6, way + 2])
            c.Rect(x, 100, 5, 9, door, shade: .38f).Rect(x + 1, 101, 4, 8, door, shade: .60f).Rect(x, 113, 5, 12, door, shade: .38f).Rect(x + 1, 114, 4, 11, door, shade: .60f);
        c.Rect(way - 6, 91, 13, 6, Palette.Frost, shade: .6f).Rect(way, 91, 1, 6, Palette.Bone, shade: .9f).Rect(way + 6, 111, 2, 2, Palette.Gold, shade: .9f)
            .Shape(Palette.Bone, shade: .72f, height: 1, (way - 14, Foot), (way - 11, Foot - 4), (way + 12, Foot - 4), (way + 16, Foot));
        // a painted window with a flowerpot
        int sham = kind switch { 1 => 32, 2 => 36, _ => -1 };
        if (sham > 0)
            c.Rect(sham - 10, 86, 21, 24, Palette.Bone, shade: .95f, height: 1.2f).Rect(sham - 8, 88, 17, 19, Palette.Frost, shade: .42f)
                .Shape(Palette.Bone, shade: .86f, 0, (sham - 8, 88), (sham - 1, 88), (sham - 8, 102)).Shape(Palette.Bone, .80f, 0, (sham + 9, 88), (sham + 2, 88), (sham + 9, 102))
                .Rect(sham - 8, 97, 17, 1, Palette.Bone, shade: .9f).Disc(sham, 105, 5, 3, Palette.Moss, shade: .6f).Rect(sham - 3, 103, 2, 2, Palette.Blood, shade: .72f)
                .Rect(sham + 2, 104, 2, 2, Palette.Blood, shade: .78f);
        // a real window
        int open = kind switch { 1 => 96, 2 => 58, _ => 86 };
        c.Rect(open - 13, 82, 27, 29, Palette.Leather, shade: .46f, 2).Rect(open - 11, 84, 23, 24, Palette.Flame, .80f, 0, .9f).Rect(open - 11, 84, 23, 2, Palette.Leather, .2f)
            .Rect(open - 11, 84, 2, 24, Palette.Leather, shade: .26f);
        c.Rect(open, 84, 1, 24, Palette.Leather, shade: .4f).Rect(open - 11, 95, 23, 1, Palette.Leather, shade: .4f).Rect(open - 15, 110, 31, 3, Palette.Bone, shade: .92f, 2);
        // a painted hedge
        c.Paint((x, y) =>
        {
            if (Abs(x - way) < 15 || x < 8 || x > 128) return default;
            float top = Foot - 11 - 3 * Abs(Sin(x * .24f + kind)) - 2 * Sin(x * .07f);
            if (y < top || y >= Foot) return default;
            bool bloom = Surface.Hash(x / 3, y / 3, kind + 40) > .90f;
            return bloom ? new(x / 3 % 2 == 0 ? Palette.Blood : Palette.Bone, .78f, Height: 1) : new(Palette.Moss,
                (y < top + 2 ? .72f : .50f) - .014f * (y - top) + (Surface.Hash(x / 2, y / 2, 3) > .6f ? .07f : 0), Height: 1);
        });
        // a hole in the canvas with a lath behind it; the torn piece hangs from a nail
        var (tx, ty) = kind switch { 0 => (117, 62), 1 => (121, 48), _ => (14, 54) };
        (float, float)[] hole = [(tx - 5, ty - 9), (tx + 5, ty - 8), (tx + 4, ty - 1), (tx + 6, ty + 9), (tx - 4, ty + 8), (tx - 6, ty)],
            rag = [(tx - 4, ty + 8), (tx + 6, ty + 9), (tx + 5, ty + 18), (tx + 1, ty + 14), (tx - 2, ty + 20)];
        bool IsTorn(int x, int y) => Canvas.Contains(hole, x, y);
        c.Glaze((x, y, it) =>
        {
            if (!IsTorn(x, y)) return default;
            if (!IsTorn(x - 1, y) || !IsTorn(x + 1, y) || !IsTorn(x, y - 1)) return new(Palette.Bone, .98f, Height: 1); // the edge of the hole
            if (Abs(y - ty - 2 - (x - tx) * .4f) < 1.6f) return new(Palette.Leather, .50f, Height: 1); // a lath behind it
            return (x * 7 + y * 5) % 23 == 0 ? new(Palette.Gold, .9f, Height: 0, Glow: 1) : new(Palette.Dusk, .10f); // stars
        });
        c.Glaze((x, y, it) => Canvas.Contains(rag, x, y) ? new(Palette.Bone, (x + y / 3) % 4 == 0 ? .54f : .70f, Height: 1.6f)
            : Canvas.Contains(rag, x - 1, y - 2) ? it with { Shade = it.Shade - .2f } : default);
        return (isBehind ? Behind(c, open) : c).CutOutOfBoard(Middle, Foot, thick: 3);
    }

    /// <summary>Paints the back of a house front, which is seen when it has fallen: canvas, laths, and a hole where the window is.</summary>
    static Canvas Behind(Canvas c, int open)
    {
        c.Glaze((x, y, _) => new(Palette.Bone, .36f + .08f * Surface.Noise(x, y, 15, 3) - (Surface.Noise(x, y, 7, 5) > .74f ? .06f : 0)));
        c.Glaze((x, y, _) => x % 40 is > 13 and < 19 || y is > 73 and < 79 or > 118 and < 124 ? new(Palette.Leather, x % 40 == 18 || y is 78 or 123 ? .30f : .50f, 1.4f) : default);
        c.Glaze((x, y, _) => Abs(y - 112 + (x - 18) * .9f) < 3 && x is > 18 and < 54 || Abs(y - 44 - (x - 60) * .8f) < 3 && x is > 58 and < 94 ? new(Palette.Leather, .44f, 1.8f)
            : default);
        return c.Rect(open - 14, 81, 29, 30, Palette.Leather, shade: .54f, height: 2).Erase((x, y) => Abs(x - open) < 11 && y is > 84 and < 107);
    }
}
