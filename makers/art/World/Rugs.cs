namespace Art.World;

/// <summary>Rugs of each land. All are dark, since people fight on them.</summary>
public static class Rugs
{
    const int W = 128, H = 78;

    public static (string, Sprite)[] All() =>
    [
        ("reed_mat", ReedMat()), ("rope_mat", RopeMat()), ("cow_hide", CowHide()), ("quilt", Quilt()), ("stage_rug", StageRug()),
        ("woven_rug", Woven(Palette.Midnight, Palette.Violet, Palette.Pale)), ("woven_rug2", Woven(Palette.Moss, Palette.Felt, Palette.Bone)),
    ];

    static Sprite ReedMat() => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y)), torn = (int)(3 * Surface.Hash((x + y) / 3, 4));
        if (edge < torn) return default;
        if (edge < 6) return new(Palette.Leaf, (x + y) % 5 == 0 ? .18f : .38f, Height: 1);
        int u = (x + y) / 8, v = (x - y + 800) / 8, inner = (u + v) % 2 == 0 ? (x + y) % 8 : (x - y + 800) % 8;
        return new((u * 3 + v) % 7 == 0 ? Palette.Moss : Palette.Khaki, inner switch { 0 or 7 => .16f, 3 or 4 => .34f, _ => .27f }, inner is 0 or 7 ? 0 : 1);
    });

    /// <summary>Draws a mat of old rope, laid in a knot.</summary>
    static Sprite RopeMat() => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        float dx = (x - 63.5f) / 62, dy = (y - 38.5f) / 37, best = 9, along = 0;
        for (int i = 0; i < 220; i++)
        {
            float t = i * Tau / 220, px = .80f * Sin(3 * t + .5f) + .12f * Sin(9 * t), py = .80f * Sin(4 * t), d = (dx - px) * (dx - px) * 2.8f + (dy - py) * (dy - py);
            if (d < best)
            {
                best = d;
                along = i;
            }
        }
        best = Sqrt(best);
        return best > .155f ? default : best > .128f ? new(Palette.Night, .04f) : new(Palette.Khaki, (along * 1.3f + best * 30) % 5 < 1.6f ? .20f : .36f - best, Height: 1);
    });

    /// <summary>Draws a hide as it comes off the cow: neck, four legs, and the tail.</summary>
    static Sprite CowHide() => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        float dx = x - 62.5f, dy = y - 38.5f, far = 99;
        foreach (var (ax, ay, bx, by, from, to) in ((float, float, float, float, float, float)[])
            [(-24, 0, 24, 0, 21, 23), (-40, 0, -57, 0, 13, 5), (-30, -12, -45, -33, 10, 4), (-30, 12, -45, 33, 10, 4), (30, -14, 47, -33, 11, 4), (30, 14, 47, 33, 11, 4),
                (44, 0, 62, 7, 4, 1.6f)])
        {
            float along = Math.Clamp(((dx - ax) * (bx - ax) + (dy - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)), 0, 1);
            float one = Oval(dx - ax - along * (bx - ax), dy - ay - along * (by - ay), 1, 1) - from - along * (to - from), near = Max(0, 7 - Abs(far - one));
            far = Min(far, one) - near * near / 28; // skin, which spans between the limbs
        }
        far += 2.4f * Surface.Noise(x * 2, y * 2, 3, 4);
        if (far > 0) return default;
        float spots = Surface.Noise(x + 7, y * 1.2f, 21, 12) + .16f * (Surface.Noise(x * .6f, y * 2, 3, 5) - .5f); // the hair runs over their edges
        bool isBrown = spots > .50f;
        float hair = Surface.Noise(x * .5f, y * 2 + Abs(dy) * .2f, 3, 8);
        float shade = (isBrown ? .22f : .44f) + (hair switch { > .66f => .05f, < .30f => -.05f, _ => 0 }) - (far > -2 ? .10f : 0) - (Abs(dy) < 1 ? .06f : 0);
        return new(isBrown ? Palette.Leather : Palette.Felt, shade, Min(1.5f, -far * .5f));
    });

    /// <summary>Draws a quilt of thirty patches.</summary>
    static Sprite Quilt() => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y)), u = (x - 4) / 20, v = (y - 4) / 14, iu = (x - 4) % 20, iv = (y - 4) % 14;
        if (edge < 1) return new(Palette.Night, .05f);
        if (edge < 4) return new(Palette.Violet, .28f, Height: 1);
        if (iu == 0 || iv == 0) return new(Palette.Night, (x + y) % 4 < 2 ? .34f : .14f);
        var cloth = ((Ramp[])[Palette.Teal, Palette.Violet, Palette.Midnight, Palette.Blood, Palette.Pale, Palette.Moss])[(int)(Surface.Hash(u, v, 8) * 6)];
        int print = (int)(Surface.Hash(u, v, 9) * 4);
        bool isPrinted = print switch { 0 => iu % 4 == 0, 1 => (iu + iv) % 5 == 0, 2 => iu % 5 == 2 && iv % 4 == 2, _ => Abs(iu - 10) + Abs(iv - 7) is 4 or 5 };
        return new(cloth, isPrinted ? .38f : .26f, Height: .8f);
    });

    /// <summary>Draws a rug that was cut out of a curtain.</summary>
    static Sprite StageRug() => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        int sides = Math.Min(y, H - 1 - y), ends = Math.Min(x, W - 1 - x), edge = Math.Min(ends - 5, sides);
        if (edge < 0) return ends < 5 && y % 3 != 0 ? new(Palette.Gold, .34f, Height: 1) : default;
        if (edge is < 2 or 7) return new(Palette.Gold, edge == 7 ? .26f : .38f, Height: 1);
        if (edge < 7) return new(Palette.Blood, (x + y) % 8 < 4 ? .18f : .26f, Height: .5f);
        float dx = Abs(x - 63.5f), dy = y - 38.5f, mask = dx * dx / 484 + dy * dy / (dy < 0 ? 200 : 440); // who laughs on the left weeps on the right
        if (mask < 1)
        {
            bool isLeft = x < 64;
            float mouth = dy - 9 - (isLeft ? -1 : 1) * (dx * dx * .035f - 4);
            bool isHole = Abs(dx - 9) < 5 && Abs(dy + 3 + (isLeft ? -.2f : .2f) * dx) < 1.8f || Abs(mouth) < 2 && dx < 14;
            return isHole ? new(Palette.Night, .08f) : new(Palette.Gold, mask > .86f ? .24f : isLeft ? .40f : .33f, Height: 1);
        }
        return new(Palette.Blood, x % 9 < 2 ? .22f : .30f, Height: .5f);
    });

    /// <summary>Draws a rug in stripes.</summary>
    static Sprite Woven(Ramp first, Ramp second, Ramp third) => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        if (y is < 7 or > H - 8) return default;
        if (x is < 6 or > W - 7) return y % 4 < 2 ? new(Palette.Bone, .30f) : default;
        int band = (x - 6) / 6, stripe = (int)(Surface.Hash(Math.Min(band, 19 - band), 5, 2) * 5);
        var yarn = stripe switch { < 2 => first, < 4 => second, _ => third };
        bool isZigzag = stripe == 1 && Abs((y % 12) - 6) == (x - 6) % 6;
        return new(isZigzag ? third : yarn, y is 7 or H - 8 ? .14f : isZigzag ? .36f : (x + y) % 2 == 0 ? .27f : .32f, Height: .6f);
    });
}
