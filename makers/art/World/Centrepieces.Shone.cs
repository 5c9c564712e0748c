namespace Art.World;

/// <summary>What light, frost and water have drawn on floors. One walks over it, and the room is known by it.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Shone() =>
    [
        ("fanlight_moon", Middle(FanlightMoon())), ("walked_frost", Middle(WalkedFrost())), ("tide_rings", Middle(TideRings())), ("brick_light", Middle(BrickLight())),
        ("ember_grate", Middle(EmberGrate())),
    ];

    /// <summary>The moon comes in through the fanlight of the front door, past somebody who looks in. It is ten feet up.</summary>
    static Sprite FanlightMoon() => Sands.Veil(316, 168, (x, y) =>
    {
        float dx = x - 157.5f, d = Far(dx, y, 157, 167), turn = Atan2(y * .94f, dx) / PI, part = turn * 8 % 1; // 0 to 1 from the right end of the sill to the left one
        if (d > 1) return (default, 0);
        bool isBar = Abs(part - .5f) > .5f - .018f / Max(d, .12f) || d is > .30f and < .335f or > .66f and < .69f;
        float u = dx + 34; // a hat, a head and two shoulders, which stand on the sill and so upside down
        bool isSomebody = Far(u, y, 44, 26) < 1 || Far(u, y - 36, 15, 19) < 1 || Far(u, y - 50, 33, 5) < 1 || Abs(u) < 17 - .08f * (y - 50) && y is > 50 and < 74;
        if (isSomebody) return (new(Palette.Night, .02f), .42f);
        return isBar ? (default, 0) : (new(Palette.Frost, .56f, 0, .3f), .34f - .16f * d - .05f * Surface.Noise(x, y, 22, 6));
    });

    /// <summary>Bare feet have gone from the open drawer through the frost. They stop side by side, and have not gone back.</summary>
    static Sprite WalkedFrost() => Sands.Veil(420, 260, (x, y) =>
    {
        float dx = x - 209.5f, dy = (y - 129.5f) * 1.5f, d = Far(x - 209.5f, y - 129.5f, 209, 129), ragged = .16f * Surface.Noise(x, y, 26, 4) + .05f * Surface.Noise(x, y, 7, 5);
        if (d + ragged > 1.06f) return (default, 0);
        for (int i = 0; i < 13; i++)
        {
            float t = Min(i, 11) / 11f, side = i % 2 * 2 - 1, px = 224 + 104 * Sin(t * 2.5f) + side * 5, py = 16 + 190 * t + (i == 12 ? 1 : 0);
            float u = x - px, v = y - py;
            if (Far(u, v + 4, 3.2f, 4) < 1 || Far(u, v - 4, 4.4f, 5) < 1) return (new(Palette.Night, .02f), .75f); // heel, then sole: he walked towards us
            if (v is > 9 and < 12 && Abs(u) < 5 && ((int)(u + 9) & 1) == 0) return (new(Palette.Night, .02f), .75f);
        }
        float far = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / Tau + 1 + .02f * Surface.Noise(x, y, 40, 3);
        float leaf = (turn * 18 % 1 - .5f) * far * .35f, along = far * .16f - Abs(leaf) * .34f; // needles lean outwards on both sides of each stem
        bool isStem = Abs(leaf) < .9f, isNeedle = along % 1 < .30f && Abs(leaf) < 2 + far * .05f;
        float thick = (1.06f - d - ragged) * 1.5f;
        return (new(Palette.Frost, isStem ? .72f : isNeedle ? .60f : .46f, isStem || isNeedle ? 1 : 0), Min(1, thick + .3f) * (isStem ? .62f : isNeedle ? .42f : .16f));
    });

    /// <summary>Each year the water stood a little lower. What goes down by itself leaves rings; here are three sets, and they meet.</summary>
    static Sprite TideRings() => Sands.Veil(560, 236, (x, y) =>
    {
        float near = 9, next = 9;
        foreach (var (px, py) in ((int, int)[])[(94, 100), (466, 100), (280, 160)])
        {
            float d = Far(x - px, y - py, 180, 126);
            (near, next) = d < near ? (d, near) : (near, Min(next, d));
        }
        float bent = near + .035f * Surface.Noise(x, y, 34, 5), step = bent * 9 % 1, edge = Min(Min(x, 559 - x), Min(y, 235 - y)) / 26f;
        if (bent > 1 || edge <= 0) return (default, 0);
        bool isLine = step < .17f && Surface.Noise(x, y, 9, 7) < .80f, isSeam = next - near < .018f;
        float much = (1.08f - bent) * Min(1, edge);
        return isSeam ? (new(Palette.Night, .05f), .40f * much) : isLine ? (new(Palette.Bone, .52f, 1), .46f * much) : (new(Palette.Teal, .20f), .26f * much * (1 - step));
    });

    /// <summary>Behind the new wall there is a candle, and one brick is missing.</summary>
    static Sprite BrickLight() => Sands.Veil(250, 214, (x, y) =>
    {
        float down = y / 213f, middle = 26 + 120 * down, wide = 5 + 60 * down * down + 12 * down, u = (x - middle) / wide;
        if (Abs(u) > 1) return (default, 0);
        float dust = Surface.Noise(x - (int)(middle * .8f), y * 2, 18, 4), soft = Min(1, (1 - Abs(u)) * wide / 3);
        return (new(Palette.Gold, .72f - .10f * down, 0, .35f), soft * (.92f - .52f * down - .16f * dust) * Min(1, (1 - down) * 5));
    });

    /// <summary>Oak and juniper, since the autumn. Whoever tends it sleeps beside it.</summary>
    static Sprite EmberGrate() => Surface.Paint(232, 156, Surface.Flat, (x, y) =>
    {
        float d = Far(x - 115.5f, y - 77.5f, 115, 77), turn = Atan2((y - 77.5f) * 1.5f, x - 115.5f) / Tau + 1;
        if (d > 1) return default;
        if (d > .985f || d is > .835f and < .85f) return Line;
        if (d > .85f) // a ring of bricks on edge
        {
            float brick = turn * 46 % 1;
            return brick < .10f ? new(Palette.Night, .07f) : new(Palette.Leather, .20f + .10f * Surface.Hash((int)(turn * 46), 3) + (d > .95f ? -.05f : 0), 1);
        }
        bool isBar = x % 13 < 3, isCross = Abs(y - 77.5f) % 34 is > 15 and < 18.5f;
        if (isBar || isCross) return new(Palette.Steel, (x % 13 == 0 && isBar ? .24f : .13f) + .03f * Surface.Noise(x, y, 8, 3), 2);
        float coal = Surface.Noise(x, y, 9, 5), heat = (1 - d) * .8f + .55f * Surface.Noise(x, y, 30, 8) - .18f;
        return coal > .56f ? new(Palette.Night, .05f + .05f * coal) : new(Palette.Flame, Math.Clamp(.08f + heat * (.62f - .7f * coal), .03f, .38f), 0, Math.Clamp(.7f * heat, .15f, .55f));
    });
}
