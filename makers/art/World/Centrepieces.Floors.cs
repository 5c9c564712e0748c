namespace Art.World;

/// <summary>Floors that were laid, drawn or spilled in one room alone.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Floors() =>
    [
        ("measured_man", MeasuredMan().Centred()), ("opened_man", OpenedMan().Centred()), ("number_nine", NumberNine().Centred()), ("long_spine", LongSpine().Centred()),
        ("spilled_hand", SpilledHand().Centred()), ("rat_king", RatKing().Centred()), ("eaten_floor", EatenFloor().Centred()), ("humming_plate", HummingPlate().Centred()),
        ("lit_chest", LitChest().Centred()), ("great_gauge", GreatGauge().Centred()), ("revolve", Revolve().Centred()), ("boys_chalk", BoysChalk().Centred()),
        ("star_map", StarMap().Centred()), ("rose_light", RoseLight().Centred()), ("moon_road", MoonRoad().Centred()),
    ];

    /// <summary>Returns how far a pixel is outside of a man who lies on his back, his head to the left.</summary>
    static float Lying(float x, float y)
    {
        float far = Oval(x - 30, y, 1, 1) - 15;
        foreach (var (ax, ay, bx, by, thick) in ((float, float, float, float, float)[])
            [(44, 0, 62, 0, 7), (66, 0, 118, 0, 20), (62, 17, 132, 32, 7), (62, -17, 132, -32, 7), (132, 10, 244, 15, 10), (132, -10, 244, -15, 10), (246, 18, 250, 26, 6),
                (246, -18, 250, -26, 6)])
            far = Min(far, ToLine(x, y, ax, ay, bx, by) - thick);
        return far;
    }

    /// <summary>Draws the chalk outline of a man who lies on the floor, with his measures.</summary>
    static Sprite MeasuredMan() => Surface.Paint(300, 128, Surface.Flat, (x, y) =>
    {
        float far = Lying((x - 10) * .92f, (y - 52) * .92f), old = Surface.Noise(x, y, 7, 4);
        bool isRule = y is 108 or 109 && x > 4 || y is > 96 and < 108 && x % 10 == 4 && (x % 50 == 4 || y > 102), isMark = (x is 8 or 290) && y is > 8 and < 108 && y % 6 < 3;
        return (Abs(far) < 1.3f || isRule || isMark) && old < .74f ? new(Palette.Bone, .44f - .10f * old) : default;
    });

    /// <summary>Draws an opened man, in mosaic.</summary>
    static Sprite OpenedMan() => Surface.Paint(320, 150, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 159.5f, y - 74.5f, 159, 74), u = x - 26, v = y - 74.5f, far = Lying(u, v);
        if (d > 1) return default;
        if (d > .975f) return Line;
        if (d > .95f) return new(Palette.Gold, .32f, Height: 1);
        if (far > 1.2f) return (x + y) % 16 == 0 || (x - y + 320) % 16 == 0 ? new(Palette.Midnight, .12f) : new(Palette.Midnight, .21f);
        if (far > -.8f) return new(Palette.Gold, .34f, Height: 1);
        if (Oval(u - 88, v + 5, 8, 7) < 1) return new(Palette.Blood, .50f, Height: 2); // the heart
        if (u is > 62 and < 106 && Abs(v) < 18) // the breastbone, and the ribs on both sides
        {
            if (Abs(v) < 2) return new(Palette.Bone, .42f, Height: 2);
            return (u + Abs(v) * .3f) % 8 < 3 ? new(Palette.Bone, .40f, Height: 2) : new(Palette.Blood, .20f);
        }
        if (u is >= 106 and < 138 && Abs(v) < 17) return new(Palette.Violet, Abs((u * .5f + 5 * Sin(v * .5f)) % 6 - 3) < 1 ? .16f : .36f, Height: 1); // the guts
        if (Oval(u - 28, v, 10, 9) < 1) return new(Palette.Pale, (int)(u + 3 * Sin(v)) % 4 == 0 ? .22f : .40f, Height: 1); // the brain
        // the bones of the legs
        return Abs(Abs(v) - 12.5f) < 1.4f && u > 138 ? new(Palette.Bone, .42f, Height: 1) : new(Palette.Blood, .24f + .04f * Sin(u * .5f + v), Height: .5f);
    });

    static Sprite NumberNine() => Surface.Paint(128, 180, Surface.Flat, (x, y) =>
    {
        float ring = Oval(x - 62, y - 56, 56, 52), hole = Oval(x - 60, y - 54, 25, 23), tail = x - 92 + (y - 56) * (y - 56) * .0042f;
        bool isNine = ring < 1 && hole > 1 || y is > 56 and < 176 && Abs(tail) < 23 - (y - 56) * .07f;
        if (!isNine) return default;
        bool isSeam = x % 8 == 0 || y % 8 == 0, isGone = Surface.Hash(x / 8, y / 8, 4) > .91f;
        if (isGone) return default;
        return isSeam ? new(Palette.Night, .10f) : new(Surface.Hash(x / 8, y / 8, 6) > .93f ? Palette.Blood : Palette.Snow, .40f + .05f * Surface.Hash(x / 8, y / 8, 5), Height: 1);
    });

    /// <summary>Draws a backbone as long as the hall, with its ribs, laid in small stones.</summary>
    static Sprite LongSpine() => Surface.Paint(576, 58, Surface.Flat, (x, y) =>
    {
        float v = y - 28.5f, end = Min(x, 575 - x);
        if (Abs(v) > 26) return new(Palette.Steel, .34f, Height: 1);
        if (Abs(v) > 24) return Line;
        float size = .62f + .38f * Min(1, end / 150), bent = v - 3 * Sin(x * .022f), u = x % 18 - 8.5f, tint = Surface.Hash(x / 3, (int)(y / 3f), 6);
        bool isJoint = x % 3 == 0 || y % 3 == 0;
        float body = Oval(u, bent, 7, 5.5f * size + 1.5f * Abs(u) / 7), spike = Oval(u - 2, Abs(bent) - 8 * size, 2.4f, 4 * size);
        float rib = (x + 2 + Abs(bent) * .55f + .020f * bent * bent) % 18 - 9; // they lean back, and end before the edge
        bool isRib = Abs(rib) < 1.7f && Abs(bent) > 6 && Abs(bent) < 23 * size && end > 8;
        if (body < 1 || spike < 1 && end > 8)
            return new(Palette.Bone, (isJoint ? .20f : .27f + .06f * tint) - (body < 1 && Oval(u, bent, 2.5f, 2) < 1 ? .14f : 0), isJoint ? .5f : 1);
        return isRib ? new(Palette.Bone, isJoint ? .15f : .20f + .05f * tint, Height: .8f) : new(Palette.Midnight, isJoint ? .10f : .14f + .07f * tint);
    });

    /// <summary>Draws a liquid that was spilt in the shape of a hand, and its last drops.</summary>
    static Sprite SpilledHand() => Surface.Paint(224, 132, Surface.Flat, (x, y) =>
    {
        float far = Oval(x - 142, y - 64, 1.2f, 1) - 30;
        foreach (var (ax, ay, bx, by, thick) in ((float, float, float, float, float)[])
            [(124, 44, 58, 16, 6), (118, 56, 26, 42, 7), (118, 70, 14, 74, 7), (124, 84, 34, 108, 6), (156, 88, 138, 122, 7), (160, 62, 206, 56, 12)])
        {
            float along = Math.Clamp(((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)), 0, 1);
            float one = ToLine(x, y, ax, ay, bx, by) - thick * (1.2f - .45f * Sin(along * PI) - .1f * along), near = Max(0, 9 - Abs(far - one)); // it gathers at the tips
            far = Min(far, one) - near * near / 36;
        }
        far += 7 * (Surface.Noise(x, y, 14, 3) - .5f) + 2 * (Surface.Noise(x, y, 5, 5) - .5f);
        for (int i = 0; i < 9; i++) far = Min(far, Oval(x - 12 - 200 * Surface.Hash(i, 31), y - 10 - 112 * Surface.Hash(i, 32), 1.3f, 1) - 1 - 3 * Surface.Hash(i, 33));
        if (far > 0) return default;
        float deep = Min(1, -far / 13), sheen = Surface.Noise(x + y * .5f, y * 2.6f - x * .7f + 300, 9, 6);
        if (far > -1.2f) return new(Palette.Eerie, .06f, Height: 0, Glow: .1f);
        bool isRim = far > -2.8f && Surface.Noise(x, y, 11, 8) > .42f; // light runs along its edge, here and there
        return new(Palette.Eerie, isRim ? .36f : sheen > .70f && deep > .5f ? .29f : .19f - .08f * deep + (sheen > .55f ? .04f : 0), Min(3, -.5f * far), isRim ? .5f : .22f);
    });

    /// <summary>Draws rats whose tails are knotted together.</summary>
    static Sprite RatKing() => Surface.Paint(208, 150, Surface.Flat, (x, y) =>
    {
        float dx = (x - 103.5f) / 103, dy = (y - 74.5f) / 74, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / Tau + 1, part = turn * 12 % 1 - .5f, side = part * Tau / 12 * d;
        if (d > 1) return default;
        if (d > .975f) return new(Palette.Bone, .30f, Height: 1);
        int rat = (int)(turn * 12) % 12;
        if (Oval(d - .91f, Abs(side) - .035f, .022f, .024f) < 1) return new(Palette.Fur, .44f, Height: 1); // ears
        if (Oval(d - .86f, side, .10f, .062f) < 1) return d > .93f ? new(Palette.Pale, .40f, Height: 1) : new(Palette.Fur, .50f, Height: 2);
        float body = Oval(d - .70f, side, .17f, .10f);
        if (body < 1) return new(Palette.Fur, (body > .84f ? .20f : .42f) + .06f * Surface.Hash(rat, 3), 2 * (1 - body));
        if (d < .13f) return new(Palette.Pale, Sin(dx * 60) * Sin(dy * 46 + dx * 20) > 0 ? .40f : .24f, Height: 2);
        return d < .56f && Abs(side - .045f * Sin(d * 15 + rat)) < .014f ? new(Palette.Pale, .36f, Height: 1) : new(Palette.Night, .14f + .03f * Surface.Noise(x, y, 11, 3));
    });

    /// <summary>Draws a floor that acid has eaten.</summary>
    static Sprite EatenFloor() => Surface.Paint(216, 140, Surface.Flat, (x, y) =>
    {
        float deep = 1 - Oval(x - 108, y - 70, 106, 68) + .5f * (Surface.Noise(x, y, 26, 3) - .5f) + .16f * (Surface.Noise(x, y, 8, 5) - .5f);
        if (deep < 0) return default;
        int step = (int)(deep * 7);
        bool isEdge = deep * 7 % 1 < .12f;
        if (step > 3) return new(Palette.Moss, isEdge && step == 4 ? .52f : Surface.Noise(x, y * 2, 14, 6) > .64f ? .46f : .36f, Height: 0, Glow: .45f);
        return new(Palette.Stone, isEdge ? .48f : .26f - .04f * step, isEdge ? 1 : 0);
    });

    /// <summary>Draws a plate with the figures that sand makes when it hums.</summary>
    static Sprite HummingPlate() => Surface.Paint(288, 200, Surface.Flat, (x, y) =>
    {
        float dx = (x - 143.5f) / 143, dy = (y - 99.5f) / 99, d = Sqrt(dx * dx + dy * dy);
        if (d > 1) return default;
        if (d > .97f) return new(Palette.Gold, .30f, Height: 2);
        if (d > .955f) return Line;
        if (d < .04f) return new(Palette.Gold, .44f, Height: 2);
        float still = Abs(Cos(3 * PI * dx) * Cos(5 * PI * dy) - Cos(5 * PI * dx) * Cos(3 * PI * dy)), loose = .10f * Surface.Hash(x, y, 3);
        return still < .13f + loose && Surface.Hash(x, y, 5) > still * 2 ? new(Palette.Straw, .50f - still * .8f, Height: 1)
            : new(Palette.Steel, .19f + .03f * Surface.Noise(x * .3f, y * 3, 12, 6), Height: .3f);
    });

    /// <summary>Draws the X-ray of a chest with a keyhole for a heart, lit from below.</summary>
    static Sprite LitChest() => Surface.Paint(288, 124, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 287 - x), Math.Min(y, 123 - y));
        if (edge < 4) return new(Palette.Steel, edge switch { 0 => .12f, 3 => .20f, _ => .38f }, Height: 2);
        float u = x - 144, v = y - 61.5f, reach = 50 * Sqrt(Max(0, 1 - u * u / 14400)), bent = u + v * v * .012f;
        if (Oval(u + 26, v + 17, 5, 5) < 1 || Abs(u + 26) < 2 + (v + 17) * .14f && v is > -17 and < -4) return new(Palette.Night, .02f); // the keyhole
        if (Oval(u + 26, v + 13, 14, 16) < 1) return new(Palette.Frost, .40f, Height: 0, Glow: .4f); // the heart
        if (Abs(v) < 5 && Abs(u) < 126) return new(Palette.Frost, (int)(u + 300) % 12 < 2 ? .18f : .34f, Height: 0, Glow: .34f); // the spine
        if (Abs(v) < reach && (bent + 300) % 20 < 6.5f) return new(Palette.Frost, (bent + 300) % 20 is < 1 or > 5.4f ? .20f : .30f, Height: 0, Glow: .28f); // the ribs
        return new(Palette.Frost, .10f + .04f * Surface.Noise(x, y, 30, 2), Height: 0, Glow: .12f);
    });

    /// <summary>Draws a gauge whose needle is past the last figure.</summary>
    static Sprite GreatGauge() => Surface.Paint(240, 172, Surface.Flat, (x, y) =>
    {
        // 0 at the lower left, 1 at the lower right
        float dx = (x - 119.5f) / 119, dy = (y - 85.5f) / 85, d = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / Tau + 1.65f) % 1 / .8f;
        if (d > 1) return default;
        if (d > .96f) return new(Palette.Gold, .34f, Height: 2);
        if (d > .94f) return Line;
        float needle = (Atan2(dy, dx) - .95f) * d;
        if (d < .09f) return new(Palette.Gold, .42f, Height: 2);
        if (Abs(needle) < .03f * (1 - d) + .008f && d < .84f && dx > 0) return new(Palette.Blood, .50f, Height: 1);
        if (turn < 1 && d is > .70f and < .90f)
        {
            float tick = (turn * 40 + .5f) % 1 - .5f;
            bool isLong = (int)(turn * 40 + .5f) % 5 == 0;
            if (Abs(tick) < .10f && (isLong || d > .80f)) return new(Palette.Night, .10f);
            if (turn > .74f && d is > .76f and < .82f) return new(Palette.Blood, .38f);
        }
        return new(Palette.Bone, .27f - .06f * Surface.Noise(x, y, 27, 3) - .03f * d, Height: .3f);
    });

    /// <summary>Draws the turntable of a stage.</summary>
    static Sprite Revolve() => Surface.Paint(272, 190, Surface.Flat, (x, y) =>
    {
        float dx = (x - 135.5f) / 135, dy = (y - 94.5f) / 94, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / Tau + 1;
        if (d > (turn * 48 % 1 < .5f ? 1 : .955f)) return default;
        if (d > .92f) return new(Palette.Steel, d > .95f ? .36f : .24f, Height: 2);
        if (d is > .90f or > .52f and < .545f or > .16f and < .19f) return new(Palette.Straw, .34f, Height: 1);
        if (d < .16f) return new(Palette.Steel, .28f, Height: 1);
        float spoke = Abs(turn * 8 % 1 - .5f) * d;
        if (spoke < .010f) return Line;
        if (d is > .60f and < .84f && Abs(Abs(turn * 8 % 1 - .5f) * 3 - (d - .60f) * 2.2f - .15f) < .09f) return new(Palette.Straw, .30f); // arrows in the direction of the turn
        return new(Palette.Wood, ((int)(turn * 8) + (d > .53f ? 1 : 0)) % 2 == 0 ? .27f : .33f, (int)(d * 42) % 5 == 0 ? 0 : .5f);
    });

    /// <summary>Draws a child's chalk drawing: a house, its people, and an eye over the sea.</summary>
    static Sprite BoysChalk() => Surface.Paint(196, 88, Surface.Flat, (x, y) =>
    {
        if (Surface.Hash(x, y, 3) > .86f) return default;
        foreach (var (ax, ay, bx, by) in ((int, int, int, int)[])
            [(6, 76, 6, 36), (6, 36, 26, 18), (26, 18, 46, 36), (46, 36, 46, 76), (6, 76, 46, 76), (20, 76, 20, 58), (20, 58, 32, 58), (32, 58, 32, 76), // the house
             (66, 36, 66, 56), (66, 56, 56, 76), (66, 56, 76, 76), (56, 76, 76, 76), (66, 42, 54, 50), (66, 42, 82, 56), // the mother
             (90, 54, 90, 66), (90, 66, 85, 76), (90, 66, 95, 76), (82, 56, 98, 58)])
            if (ToLine(x, y, ax, ay, bx, by) < 1) return new(Palette.Bone, .46f);
        if (Abs(Oval(x - 66, y - 29, 7, 7) - 1) < .16f || Abs(Oval(x - 90, y - 48, 5.5f, 5.5f) - 1) < .2f) return new(Palette.Bone, .46f);
        if (x < 108) return default;
        float eye = Oval(x - 152, y - 36, 32, 17);
        if (Oval(x - 152, y - 36, 8, 14) < 1) return new(Palette.Jade, .44f);
        if (Abs(eye - 1) < .06f || eye is > 1.15f and < 1.5f && y < 34 && (Atan2(y - 36, x - 152) * 5 + 30) % 1 < .16f) return new(Palette.Jade, .40f);
        return y > 58 && Abs((y + 2.5f * Sin(x * .24f)) % 9 - 4) < 1 ? new(Palette.Frost, .40f) : default;
    });

    static Sprite StarMap() => Surface.Paint(336, 160, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 167.5f, y - 79.5f, 167, 79);
        if (d > 1) return default;
        if (d > .98f) return Line;
        if (d > .95f) return new(Palette.Jade, .26f, Height: 1);
        float u = x - 168, v = (y - 80) * 1.2f, far = Sqrt(u * u + v * v), arm = Abs((Atan2(v, u) / Tau * 5 + 5.25f) % 1 - .5f);
        if (far < 30 * (1 - 1.5f * arm) + 5) return new(Palette.Jade, .40f, Height: 1, Glow: .2f);
        var last = (X: 40f, Y: 80f);
        for (int i = 0; i < 22; i++)
        {
            var next = (X: 168 + 140 * Cos(i * 1.9f) * (.45f + .5f * Surface.Hash(i, 1, 4)), Y: 80 + 62 * Sin(i * 1.9f) * (.5f + .45f * Surface.Hash(i, 2, 4)));
            float star = Abs(x - next.X) + Abs(y - next.Y);
            if (star < 3.4f) return new(i % 3 == 0 ? Palette.Gold : Palette.Jade, .56f, Height: 1, Glow: .4f);
            if (i % 4 != 0 && ToLine(x, y, last.X, last.Y, next.X, next.Y) < .7f && far > 38) return new(Palette.Jade, .24f);
            last = next;
        }
        return Abs(d % .24f - .12f) < .004f ? new(Palette.Midnight, .30f) : new(Palette.Midnight, .17f + .05f * Surface.Noise(x, y, 22, 4));
    });

    /// <summary>Draws the moon's light on shallow water.</summary>
    static Sprite MoonRoad() => Veil(520, 316, (x, y) =>
    {
        float d = Oval(x - 259.5f, y - 157.5f, 259, 157), wave = Surface.Noise(x * .5f, y * 2.2f, 13, 4), far = d + .5f * (Surface.Noise(x, y * 1.6f, 30, 6) - .5f);
        if (far > .96f) return (default, 0);
        return wave > .70f - .16f * (1 - far) ? (new(Palette.Snow, .60f, 0, Glow: .26f), .46f) : (new(Palette.Frost, .34f, 0, .22f), far > .80f ? .20f : far > .55f ? .32f : .44f);
    });

    /// <summary>Draws the coloured light of a round window.</summary>
    static Sprite RoseLight() => Veil(224, 160, (x, y) =>
    {
        float dx = (x - 111.5f) / 111, dy = (y - 79.5f) / 79, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / Tau + 1, petal = Abs(turn * 12 % 1 - .5f);
        if (d > 1 || d is > .93f and < .96f || d is > .30f and < .34f || d > .34f && petal > .46f || d is > .64f and < .67f) return (default, 0);
        int pane = (int)(turn * 12);
        var glass = d switch
        {
            > .96f or < .12f => Palette.Gold,
            < .30f => Palette.Blood,
            < .64f => pane % 2 == 0 ? Palette.Frost : Palette.Violet,
            _ => (pane % 3) switch { 0 => Palette.Blood, 1 => Palette.Gold, _ => Palette.Teal },
        };
        return (new(glass, .56f, Height: 0, Glow: .5f), .34f - .10f * Surface.Noise(x, y, 20, 3));
    });
}
