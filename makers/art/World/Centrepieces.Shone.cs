namespace Art.World;

/// <summary>Wide pieces of light, frost, water, embers and sand that lie on floors.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Shone() =>
    [
        ("fanlight", Fanlight().Centred()), ("walked_frost", WalkedFrost().Centred()), ("tide_rings", TideRings().Centred()), ("brick_light", BrickLight().Centred()),
        ("ember_grate", EmberGrate().Centred()), ("counted_hours", CountedHours().Centred()), ("eight_gutters", EightGutters().Centred()), ("wide_eye", WideEye().Centred()),
        ("creased_napkin", CreasedNapkin().Centred()), ("headlamp", Headlamp().Centred()),
    ];

    /// <summary>Draws the light that falls through the fanlight of a door, with the shadow of a man who looks in.</summary>
    static Sprite Fanlight() => Veil(316, 168, (x, y) =>
    {
        float dx = x - 157.5f, d = Oval(dx, y, 157, 167), turn = Atan2(y * .94f, dx) / PI, part = turn * 8 % 1; // 0 to 1 from the right end of the sill to the left one
        if (d > 1) return (default, 0);
        bool isBar = Abs(part - .5f) > .5f - .018f / Max(d, .12f) || d is > .30f and < .335f or > .66f and < .69f;
        if (IsLookingIn(dx + 34, y)) return (new(Palette.Night, .02f), .42f);
        return isBar ? (default, 0) : (new(Palette.Frost, .56f, Height: 0, Glow: .3f), .34f - .16f * d - .05f * Surface.Noise(x, y, 22, 6));
    });

    /// <summary>Tells whether a pixel lies in the shadow of that man, who wears a hat and has laid a hand on the glass. He is upside down, since he stands on the sill.</summary>
    static bool IsLookingIn(float x, float y)
    {
        float wide = Abs(x), dent = 4 * Exp(-x * x / 30), hand = -x - 46;
        bool isBody = y < 26 && wide < 9 + 36 * Sqrt(Max(0, 1 - y / 22)) || y < 34 && wide < 8;
        bool isHead = Oval(x, y - 42, 13, 15) < 1 || Oval(wide - 13, y - 42, 3, 4) < 1;
        bool isHat = Abs(y - 55 + wide * wide / 220) < 3 - wide / 20 && wide < 32 || y > 54 && y < 77 - dent && wide < 18 - .16f * (y - 54);
        bool isArm = y < 32 && Abs(hand + (32 - y) * .25f) < 6 || Oval(hand, y - 36, 9, 8) < 1 || Oval(hand + 11, y - 38, 5, 3) < 1;
        bool isFinger = Abs(hand) < 9 && (hand + 9) % 4.6f < 3 && y > 36 && y < 56 - Abs(hand - 1) * .7f;
        return isBody || isHead || isHat || isArm || isFinger;
    }

    /// <summary>Draws ferns of frost, and the prints of bare feet, which stop side by side.</summary>
    static Sprite WalkedFrost() => Veil(420, 260, (x, y) =>
    {
        float dx = x - 209.5f, dy = (y - 129.5f) * 1.5f, d = Oval(x - 209.5f, y - 129.5f, 209, 129), ragged = .16f * Surface.Noise(x, y, 26, 4) + .05f * Surface.Noise(x, y, 7, 5);
        if (d + ragged > 1.06f) return (default, 0);
        for (int i = 0; i < 13; i++)
        {
            float t = Min(i, 11) / 11f,
                side = i % 2 * 2 - 1,
                px = 224 + 104 * Sin(t * 2.5f) + side * 5,
                py = 16 + 190 * t + (i == 12 ? 1 : 0);
            float u = x - px, v = y - py;
            if (Oval(u, v + 4, 3.2f, 4) < 1 || Oval(u, v - 4, 4.4f, 5) < 1) return (new(Palette.Night, .02f), .75f); // heel, then sole
            if (v is > 9 and < 12 && Abs(u) < 5 && ((int)(u + 9) & 1) == 0) return (new(Palette.Night, .02f), .75f);
        }
        float far = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / Tau + 1 + .02f * Surface.Noise(x, y, 40, 3);
        float leaf = (turn * 18 % 1 - .5f) * far * .35f, along = far * .16f - Abs(leaf) * .34f; // needles lean outwards on both sides of each stem
        bool isStem = Abs(leaf) < .9f, isNeedle = along % 1 < .30f && Abs(leaf) < 2 + far * .05f;
        float thick = (1.06f - d - ragged) * 1.5f;
        return (new(Palette.Frost, isStem ? .72f : isNeedle ? .60f : .46f, isStem || isNeedle ? 1 : 0), Min(1, thick + .3f) * (isStem ? .62f : isNeedle ? .42f : .16f));
    });

    /// <summary>Draws the rings that sinking water left around three wells.</summary>
    static Sprite TideRings() => Veil(560, 236, (x, y) =>
    {
        float near = 9, next = 9;
        foreach (var (px, py) in ((int, int)[])[(94, 100), (466, 100), (280, 160)])
        {
            float d = Oval(x - px, y - py, 180, 126);
            (near, next) = d < near ? (d, near) : (near, Min(next, d));
        }
        float bent = near + .035f * Surface.Noise(x, y, 34, 5), step = bent * 9 % 1, edge = Min(Min(x, 559 - x), Min(y, 235 - y)) / 26f;
        if (bent > 1 || edge <= 0) return (default, 0);
        bool isLine = step < .17f && Surface.Noise(x, y, 9, 7) < .80f, isSeam = next - near < .018f;
        float much = (1.08f - bent) * Min(1, edge);
        return isSeam ? (new(Palette.Night, .05f), .40f * much) : isLine ? (new(Palette.Bone, .52f, Height: 1), .46f * much) : (new(Palette.Teal, .20f), .26f * much * (1 - step));
    });

    /// <summary>Draws candlelight that falls through a gap in a wall.</summary>
    static Sprite BrickLight() => Veil(250, 214, (x, y) =>
    {
        float down = y / 213f, middle = 26 + 120 * down, wide = 5 + 60 * down * down + 12 * down, u = (x - middle) / wide;
        if (Abs(u) > 1) return (default, 0);
        float dust = Surface.Noise(x - (int)(middle * .8f), y * 2, 18, 4), soft = Min(1, (1 - Abs(u)) * wide / 3);
        return (new(Palette.Gold, .72f - .10f * down, Height: 0, Glow: .35f), soft * (.92f - .52f * down - .16f * dust) * Min(1, (1 - down) * 5));
    });

    /// <summary>Draws embers under a grate, in a ring of bricks.</summary>
    static Sprite EmberGrate() => Surface.Paint(232, 156, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 115.5f, y - 77.5f, 115, 77), turn = Atan2((y - 77.5f) * 1.5f, x - 115.5f) / Tau + 1;
        if (d > 1) return default;
        if (d > .985f || d is > .835f and < .85f) return Line;
        if (d > .85f) // a ring of bricks on edge
        {
            float brick = turn * 46 % 1;
            return brick < .10f ? new(Palette.Night, .07f) : new(Palette.Leather, .20f + .10f * Surface.Hash((int)(turn * 46), 3) + (d > .95f ? -.05f : 0), Height: 1);
        }
        bool isBar = x % 13 < 3, isCross = Abs(y - 77.5f) % 34 is > 15 and < 18.5f;
        if (isBar || isCross) return new(Palette.Steel, (x % 13 == 0 && isBar ? .24f : .13f) + .03f * Surface.Noise(x, y, 8, 3), Height: 2);
        float coal = Surface.Noise(x, y, 9, 5), heat = (1 - d) * .9f + .5f * Surface.Noise(x, y, 30, 8) - .30f;
        if (heat < .12f + .3f * coal) return new(Palette.Felt, .12f + .10f * coal); // ash
        return coal > .56f ? new(Palette.Night, .05f + .05f * coal)
            : new(Palette.Flame, Math.Clamp(.04f + heat * (.56f - .6f * coal), .02f, .34f), Height: 0, Math.Clamp(.6f * heat, .1f, .45f));
    });

    /// <summary>Draws hours that were counted in sand: strokes around a middle, each fifth across four.</summary>
    static Sprite CountedHours() => Veil(400, 292, (x, y) =>
    {
        float dx = x - 199.5f, dy = y - 145.5f, d = Oval(dx, dy, 199, 145), turn = Atan2(dx, -dy * 1.37f) / Tau + 1; // clockwise from the top
        foreach (var (from, to, count) in ((float, float, int)[])[(.80f, .97f, 24), (.56f, .70f, 17), (.36f, .47f, 11)])
        {
            if (d < from || d > to) continue;
            int bundle = (int)(turn * count) % count;
            float u = turn * count % 1, v = (d - from) / (to - from), thick = .058f;
            if (count == 24 && bundle > 17) return (default, 0); // the last strokes are missing
            bool isStroke = u < .78f && Abs(u % .18f - .09f) < thick * .62f && u > .03f && v > .06f * Surface.Hash(bundle, (int)(u / .18f)),
                isFifth = Abs(u - .04f - .70f * v) < thick;
            if (isStroke || isFifth) return (new(Palette.Sand, .62f + .12f * Surface.Noise(x, y, 4, 3), Height: 2), .86f);
        }
        return d < .30f && d > .30f - .05f * Surface.Noise(x, y, 9, 4) ? (new(Palette.Sand, .55f, Height: 1), .6f) : (default, 0);
    });

    /// <summary>Draws water that runs over a square in eight arms, with suckers of foam.</summary>
    static Sprite EightGutters() => Veil(424, 250, (x, y) =>
    {
        float dx = x - 211.5f, dy = (y - 104.5f) * 1.5f, far = Sqrt(dx * dx + dy * dy), ragged = 5 * Surface.Noise(x, y, 8, 4);
        float best = 46 - far + ragged;
        bool isFoam = false;
        for (int i = 0; i < 8; i++)
        {
            float way = (i + .5f) * PI / 4, long_ = i is 1 or 2 ? 196 : 172, t = far / long_;
            if (t > 1) continue;
            float bent = way + .34f * Sin(t * 6 + i * 2.1f) * t, off = Atan2(dy, dx) - bent;
            off -= Tau * Round(off / Tau);
            float wide = 21 * (1 - t) + 3, side = off * far, inside = wide - Abs(side) + .5f * ragged;
            if (Abs(off) > 1 || inside < best) continue;
            best = inside;
            isFoam = far > 50 && Oval(side - wide * .45f, far % 17 - 8.5f, 2.4f + wide * .1f, 3.4f) is > .55f and < 1.1f;
        }
        if (best < 0) return (default, 0);
        return isFoam ? (new(Palette.Jade, .66f), .62f) : best < 2 ? (new(Palette.Jade, .50f), .50f) : (new(Palette.Teal, .26f + .10f * Surface.Noise(x + y, y, 14, 5), .5f), .58f);
    });

    /// <summary>Draws an open eye that is inlaid in a floor, with brow, tear and curl.</summary>
    static Sprite WideEye() => Surface.Paint(344, 196, Surface.Flat, (x, y) =>
    {
        float dx = x - 160, dy = y - 84, lid = (dy < 0 ? 46 : 38) * (1 - dx * dx / (122 * 122)), brow = dy + 70 - dx * dx * .0024f;
        float iris = Oval(dx, dy + 3, 36, 32), worn = .05f * Surface.Noise(x, y, 9, 4);
        float lined = Abs(Abs(dy) - lid) - 4.5f; // how far from what is drawn as a line
        if (Abs(dx) > 122) lined = 99;
        if (dx is > 112 and < 182) lined = Min(lined, Abs(dy - 2 + .0016f * (dx - 112) * (dx - 112)) - 4);
        if (dy is > 34 and < 102) lined = Min(lined, Abs(dx + 22 + .0012f * dy * dy) - 9 + .075f * (dy - 34));
        if (dx is > 26 and < 118 && dy > 26) lined = Min(lined, Abs(dy - 30 - .0068f * (dx - 26) * (dx - 26)) - 4);
        float curl = ToPoint(dx, dy, 118, 66), turn = Atan2(dy - 66, dx - 118) / Tau + 1;
        if (curl < 27) lined = Min(lined, Abs(curl - 5 - 21 * ((1.25f - turn + 1) % 1)) - 3.4f);
        if (Abs(brow) < 7 - .012f * Abs(dx) && dx is > -128 and < 166) return new(Palette.Teal, .34f - worn, Height: 2);
        if (lined < 0) return new(Palette.Ochre, (lined > -1 ? .26f : .44f) - worn, Height: 2);
        if (Abs(dx) > 122 || Abs(dy) > lid) return default;
        if (iris < .48f) return new(Palette.Night, .06f);
        return iris < 1 ? new(Palette.Teal, (iris > .92f ? .16f : .30f + .06f * Sin(Atan2(dy + 3, dx) * 22)) - worn, Height: 1) : new(Palette.Midnight, .50f - worn, Height: .5f);
    });

    /// <summary>Draws a napkin that was opened again, with the creases of a swan.</summary>
    static Sprite CreasedNapkin() => Surface.Paint(248, 170, Surface.Flat, (x, y) =>
    {
        float u = (x - 123.5f) / 123 + (y - 84.5f) / 84, v = (x - 123.5f) / 123 - (y - 84.5f) / 84, edge = 1 - Max(Abs(u), Abs(v)); // its corners point up, down and to the sides
        if (edge < 0) return default;
        if (edge < .012f) return Line;
        if (edge is > .05f and < .065f) return new(Palette.Teal, .30f);
        float crease = 1;
        foreach (var (a, b, c) in ((float, float, float)[])[(1, 1, 0), (1, -1, 0), (1, .41f, .34f), (.41f, 1, -.34f), (1, -.41f, -.52f), (-.41f, 1, .52f),
            (0, 1, .44f), (1, 0, -.44f)])
            crease = Min(crease, Abs(a * u + b * v - c) / Sqrt(a * a + b * b));
        bool isDashed = crease < .010f && (x + y) / 4 % 3 > 0;
        return new(Palette.Snow, (isDashed ? .36f : .58f + (crease < .045f ? .06f : 0)) - .05f * Surface.Noise(x, y, 20, 4), crease < .045f ? 2 : 0);
    });

    /// <summary>Draws the beam of a headlamp to the left, with the shadow of a buffer in it.</summary>
    static Sprite Headlamp() => Veil(500, 112, (x, y) =>
    {
        float far = (499 - x) / 499f, wide = 9 + 46 * far, v = (y - 55.5f) / wide;
        if (Abs(v) > 1) return (default, 0);
        bool isShadow = far > .10f && (Abs(Abs(v) - .34f) < .10f || Abs(v) < .46f && far < .16f);
        float soft = Min(1, (1 - Abs(v)) * wide / 4) * (1 - far) * (1 - .3f * Surface.Noise(x, y * 3, 26, 4));
        return isShadow ? (new(Palette.Night, .03f), .45f * soft) : (new(Palette.Ochre, .86f, Height: 0, Glow: .5f), .80f * soft);
    });
}
