namespace Art.World;

/// <summary>The five painted canvases behind the stage in the fight against Nyarlathotep: one for each hero, whose double comes before it.</summary>
public static class Backdrops
{
    const int Wide = 704, High = 168;

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("backdrop_detective", Canvas(City)), ("backdrop_professor", Canvas(Laboratory)), ("backdrop_thief", Canvas(Arcade)), ("backdrop_witch", Canvas(Hill)),
        ("backdrop_ghoul", Canvas(Churchyard)),
    ];

    /// <summary>Draws a painted canvas with battens around it.</summary>
    static Sprite Canvas(Func<float, float, Texel> scene) => Surface.Paint(Wide, High, Surface.Upright, (x, y) =>
    {
        if (x < 5 || x > Wide - 6 || y < 4) return new(Palette.Wood, .40f, Height: 1);
        var t = scene(x, y);
        float stroke = Surface.Noise(x * .4f + y * .3f, y, 9, 3);
        return t with { Shade = t.Shade + (t.Glow > 0 ? 0 : stroke switch { > .64f => .04f, < .3f => -.04f, _ => 0 }) };
    });

    /// <summary>Paints the Detective's street: towers in the rain, a clock, and one lit window.</summary>
    static Texel City(float x, float y)
    {
        if (ToPoint(x, y, 352, 46) < 27) return Clock(x, y);
        foreach (float at in (float[])[96, 610]) // two lamps, and what they light
        {
            if (ToLine(x, y, at, 92, at, 168) < 2.5f || ToLine(x, y, at - 8, 92, at + 8, 92) < 2) return new(Palette.Steel, .16f, Height: 1);
            if (ToPoint(x, y, at, 84) < 7) return new(Palette.Gold, .86f, Height: 0, Glow: 1);
            if (y > 90 && Abs(x - at) < (y - 86) * .55f && Abs(x - at) > 2.5f) return new(Palette.Khaki, .40f - .0022f * (y - 90));
        }
        bool rain = (int)(x + y * .34f + 600) % 23 == 0 && Surface.Hash((int)(x + y * .34f) / 23, (int)y / 19, 4) > .35f;
        for (int row = 1; row >= 0; row--)
        {
            float wide = row == 1 ? 46 : 64;
            int house = (int)((x + row * 20) / wide);
            float hx = (x + row * 20) % wide, top = row == 1 ? 44 + 54 * Surface.Hash(house, 11) : 20 + 60 * Surface.Hash(house, 12);
            if (house is 5 && row == 0) top = 14; // the house with the clock
            if (y < top || y < top + 12 && (hx < 8 || hx > wide - 8)) continue;
            int wx = (int)hx / 8, wy = (int)(y - top) / 11;
            bool window = hx % 8 is > 2 and < 7 && (y - top) % 11 is > 4 and < 10 && hx > 6 && hx < wide - 6 && row == 1;
            if (row == 1)
            {
                if (window && Surface.Hash(wx + house * 9, wy, 13) > .80f) return new(Palette.Gold, .62f, Height: 0, Glow: .7f);
                return rain ? new(Palette.Steel, .40f) : new(Palette.Night, window ? .05f : .20f);
            }
            return rain ? new(Palette.Steel, .44f) : new(Palette.Khaki, .13f);
        }
        return rain ? new(Palette.Steel, .50f) : new(Palette.Khaki, .33f - .0011f * y);
    }

    static Texel Clock(float x, float y)
    {
        float far = ToPoint(x, y, 352, 46);
        if (far > 24) return new(Palette.Gold, .42f, Height: 2); // the rim
        bool isHand = ToLine(x, y, 352, 46, 352, 30) < 1.6f || ToLine(x, y, 352, 46, 363, 52) < 1.8f;
        if (isHand) return new(Palette.Night, .06f);
        bool isHour = far is > 19 and < 22 && (int)(Atan2(y - 46, x - 352) * 6 / PI + 12.5f) % 3 == 0;
        return isHour ? new(Palette.Night, .1f) : new(Palette.Bone, .78f, Height: 0, Glow: .8f);
    }

    /// <summary>Paints a laboratory: shelves, two coils with lightning between them, and a blackboard.</summary>
    static Texel Laboratory(float x, float y)
    {
        foreach (float at in (float[])[232, 472])
        {
            if (ToPoint(x, y, at, 40) < 20) return new(Palette.Gold, .46f + .012f * (at - x) - .006f * (y - 40), Height: 2);
            if (Abs(x - at) < 9 && y is > 56 and < 140) return new(Palette.Gold, (int)y % 6 < 2 ? .16f : .40f - .02f * Abs(x - at), Height: 1);
            if (Abs(x - at) < 24 && y >= 140) return new(Palette.Wood, .22f, Height: 2);
        }
        for (int i = 0; i < 8; i++) // lightning
        {
            float from = 252 + i * 25,
                a = i == 0 ? 40 : 40 + 26 * (Surface.Hash(i, 21) - .5f),
                b = i == 7 ? 40 : 40 + 26 * (Surface.Hash(i + 1, 21) - .5f),
                far = ToLine(x, y, from, a, from + 25, b);
            if (far < 1.3f) return new(Palette.Frost, .95f, Height: 0, Glow: 1);
            if (far < 3.5f) return new(Palette.Frost, .55f, Height: 0, Glow: .5f);
        }
        if (x is > 270 and < 434 && y is > 70 and < 150)
        {
            if (x < 274 || x > 430 || y < 74 || y > 146) return new(Palette.Wood, .42f, Height: 2);
            float ring = Sqrt((x - 322) * (x - 322) + (y - 110) * (y - 110) * 3), second = Sqrt((x - 322) * (x - 322) * 3 + (y - 110) * (y - 110));
            bool sum = x is > 366 and < 422 && (int)y % 12 is > 3 and < 6 && Surface.Hash((int)x / 3, (int)y / 12, 22) > .35f;
            return Abs(ring - 34) < 1.4f || Abs(second - 30) < 1.2f || ToPoint(x, y, 322, 110) < 4 || sum ? new(Palette.Bone, .72f) : new(Palette.Moss, .16f);
        }
        int shelf = (int)(y - 22) / 36, bottle = (int)x / 17;
        float sy = (y - 22) % 36, bx = x % 17 - 8, tall = 12 + 14 * Surface.Hash(bottle, shelf, 23);
        if (x is < 200 or > 504 && y is > 22 and < 166)
        {
            if (sy > 32) return new(Palette.Wood, .34f, Height: 1);
            bool neck = sy > 32 - tall && Abs(bx) < 2, belly = sy > 32 - tall * .6f && Abs(bx) < 6;
            if ((neck || belly) && Surface.Hash(bottle, shelf, 24) > .2f)
                return new(Surface.Hash(bottle, shelf, 25) > .6f ? Palette.Moss : Palette.Teal, bx < -2 ? .72f : .50f, Height: 1, Glow: .5f);
            return new(Palette.Teal, .08f);
        }
        return new(Palette.Teal, (int)(x + 8) / 44 % 2 == 0 ? .20f : .17f);
    }

    /// <summary>Paints an arcade of shut shops, with an open window above the roofs.</summary>
    static Texel Arcade(float x, float y)
    {
        float moon = ToPoint(x, y, 120, 30), bite = ToPoint(x, y, 130, 25);
        int shop = (int)x / 88, kind = shop % 4;
        float hx = x % 88 - 44;
        if (y > 66)
        {
            // awnings
            if (y < 84)
                return y > 80 && Abs(hx % 14) is > 5 and < 9 ? new(Palette.Night, .05f)
                    : new((int)(hx + 88) / 11 % 2 == 0 ? Palette.Blood : Palette.Bone, .50f - .009f * (y - 66), Height: 2);
            if (Abs(hx) > 38) return new(Palette.Wood, .26f, Height: 1);
            if (y > 150) return new(Palette.Wood, .18f);
            float sx = hx, sy = y - 118;
            bool goods = kind switch
            {
                0 => Abs(ToPoint(sx, sy, 0, 4) - 14) < 3 || ToPoint(sx, sy, 0, -14) < 5, // a ring
                1 => ToPoint(sx, sy, 0, 0) < 16 && ToLine(sx, sy, 0, 0, 0, -10) > 1.5f && ToLine(sx, sy, 0, 0, 7, 3) > 1.5f, // a watch
                2 => Abs(sx) < 20 - Abs(sy) * .4f && sy is > -6 and < 14 || Abs(ToPoint(sx, sy, 0, -8) - 8) < 2, // a bag
                _ => ToPoint(sx, sy, -9, -2) < 9 || ToPoint(sx, sy, 9, -2) < 9 || Abs(sx) < 12 && Abs(sy + 2) < 2, // spectacles
            };
            return goods ? new(Palette.Violet, .10f) : new(Palette.Gold, .66f - .0034f * Abs(sx) - .002f * Abs(sy), Height: 0, Glow: .7f);
        }
        int house = (int)(x + 30) / 58;
        float top = 34 + 20 * Surface.Hash(house, 31), gx = (x + 30) % 58 - 29;
        if (house == 7 && Abs(gx) < 9 && y is > 48 and < 64) // the open window
        {
            if (Abs(gx) > 7) return new(Palette.Bone, .5f, Height: 1);
            return gx > 2 ? new(Palette.Night, .02f) : new(Palette.Flame, .70f, Height: 0, Glow: .8f);
        }
        float roof = top + Abs(gx) * .5f;
        bool isChimney = gx is > 12 and < 20 && y > top - 8;
        if (y > roof || isChimney)
        {
            if (y < roof + 3) return new(Palette.Violet, .36f);
            return new(Palette.Violet, (int)(y * .5f) % 3 == 0 ? .16f : .20f); // tiles
        }
        if (moon < 18 && bite > 15) return new(Palette.Gold, .84f, Height: 0, Glow: .6f);
        return new(Palette.Violet, .44f - .003f * y);
    }

    /// <summary>The tree on the hill: its trunk, and boughs that fork.</summary>
    static readonly (float X, float Y, float ToX, float ToY)[] Boughs =
    [
        (520, 130, 512, 74), (512, 92, 478, 58), (478, 58, 452, 60), (494, 75, 480, 40), (512, 74, 536, 42),
        (536, 42, 566, 36), (524, 58, 548, 66), (512, 74, 506, 34), (536, 42, 532, 22), (478, 58, 466, 40),
    ];

    /// <summary>Paints the hill, a tree, and a moon.</summary>
    static Texel Hill(float x, float y)
    {
        float moon = ToPoint(x, y, 352, 70), hill = 150 - 74 * Exp(-(x - 352) * (x - 352) / 26000) + 5 * Surface.Noise(x, 0, 22, 41);
        for (int i = 0; i < Boughs.Length; i++)
        {
            float thickness = i switch { 0 => 6, 1 => 3.4f, _ => 1.9f };
            if (ToLine(x, y, Boughs[i].X, Boughs[i].Y, Boughs[i].ToX, Boughs[i].ToY) < thickness) return new(Palette.Night, .04f);
        }
        for (int i = 0; i < 5; i++) // crows, two strokes each
        {
            float cx = 130 + 46 * i + 20 * Surface.Hash(i, 42), cy = 26 + 34 * Surface.Hash(i, 43);
            if (ToLine(x, y, cx, cy, cx - 9, cy - 5) < 1.6f || ToLine(x, y, cx, cy, cx + 9, cy - 4) < 1.6f) return new(Palette.Night, .03f);
        }
        float fire = ToPoint(x, y * .7f, 180, 84);
        if (fire < 15 - 6 * Surface.Hash((int)x / 3, 44) && y < 130) return new(Palette.Flame, .92f - .03f * fire, Height: 0, Glow: 1);
        if (y > hill) return new(Palette.Violet, y < hill + 3 ? .40f : .15f + Math.Max(0, .16f - .002f * ToPoint(x, y, 180, 130)));
        if (moon < 58)
        {
            bool isEye = ToPoint(x, y, 334, 60) < 6 || ToPoint(x, y, 372, 58) < 6, isMouth = Abs(ToPoint(x, y, 352, 74) - 14) < 2.4f && y > 78;
            return isEye || isMouth ? new(Palette.Blood, .36f) : new(Palette.Bone, moon > 54 ? .56f : .74f, Height: 0, Glow: .5f);
        }
        return new(Palette.Blood, .20f + .22f * Exp(-Math.Max(0, moon - 58) / 70) + .0006f * y);
    }

    /// <summary>Paints a churchyard with a lit chapel.</summary>
    static Texel Churchyard(float x, float y)
    {
        bool rail = y is > 118 and < 168 && (x % 14 < 2.4f && y > 122 || Abs(y - 128) < 1.6f || Abs(y - 156) < 1.6f || x % 14 < 4 && y < 122 + Abs(x % 14 - 1.2f) * 2);
        if (rail) return new(Palette.Night, .07f, Height: 1);
        float cx = x - 352; // the chapel
        bool wall = Abs(cx) < 62 && y > 84 || Abs(cx) < 74 - (84 - y) * 1.5f && y is > 34 and <= 84,
            tower = Abs(cx - 70) < 15 && y > 40 || Abs(cx - 70) < (y - 6) * .44f && y is > 6 and <= 40;
        if (wall || tower)
        {
            float window = ToPoint(x, y, 352, 76);
            if (window < 13) return window > 11 || Abs(cx) < 1.2f || Abs(y - 76) < 1.2f ? new(Palette.Stone, .30f, Height: 1) : new(Palette.Flame, .66f, Height: 0, Glow: .9f);
            if (Abs(cx) < 10 && y > 118 - 6) return new(Palette.Flame, .52f - .01f * Abs(cx), Height: 0, Glow: .7f);
            return new(Palette.Stone, y < 84 && !tower ? .14f : ((int)y / 7 + (int)(x / 13 + (int)y / 7 % 2 * .5f)) % 3 == 0 ? .26f : .22f);
        }
        for (int row = 2; row >= 0; row--) // rows of gravestones, the nearest first
        {
            float wide = 34 + 13 * row, ground = 104 + 20 * row;
            int stone = (int)((x + row * 15) / wide);
            float sx = (x + row * 15) % wide - wide / 2 + (y - ground) * (Surface.Hash(stone, row, 51) - .5f) * .5f,
                half = 7 + 3 * row,
                tall = half * (1.8f + Surface.Hash(stone, row, 52));
            bool cross = Surface.Hash(stone, row, 53) > .72f;
            bool isStone = cross ? Abs(sx) < half * .26f && y > ground - tall * 1.2f || Abs(sx) < half * .8f && Abs(y - ground + tall * .85f) < half * .24f
                : Abs(sx) < half && y > ground - tall || ToPoint(sx, y, 0, ground - tall) < half;
            if (isStone && y < ground) return new(Palette.Corpse, .22f + .07f * row + (sx < -half * .6f ? .08f : 0), Height: 1);
            if (y > ground && (row == 2 || y < ground + 20)) return new(Palette.Moss, .13f + .035f * row);
        }
        return new(Palette.Teal, .38f - .0024f * y + .10f * Surface.Noise(x, y * 3, 70, 54));
    }
}
