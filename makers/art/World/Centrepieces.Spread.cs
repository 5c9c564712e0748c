namespace Art.World;

/// <summary>Wide things that lie on the middle of one floor alone.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Spread() =>
    [
        ("brides_lace", BridesLace().Centred()), ("roof_light", RoofLight().Centred()), ("sheet_for_five", SheetForFive().Centred()),
        ("evening_gallows", EveningGallows().Centred()),
        ("burnt_branches", BurntBranches().Centred()), ("danced_ring", DancedRing().Centred()), ("lost_shoe", LostShoe().Centred()), ("bath_plug", BathPlug().Centred()),
        ("painted_pit", PaintedPit().Centred()), ("dish_water", DishWater().Centred()),
    ];

    /// <summary>Draws a veil of lace.</summary>
    static Sprite BridesLace() => Veil(452, 300, (x, y) =>
    {
        float d = Oval(x - 225.5f, y - 149.5f, 225, 149), turn = Atan2((y - 149.5f) * 1.5f, x - 225.5f) / Tau + 1;
        if (d > .93f + .07f * Abs(Sin(turn * 28 * PI)) || Surface.Noise(x, y, 22, 5) > .86f) return (default, 0);
        foreach (var (from, to, count) in ((float, float, int)[])[(.84f, .95f, 56), (.63f, .78f, 32), (.42f, .56f, 24)])
        {
            if (d < from || d > to) continue;
            float u = (turn * count % 1 - .5f) * 2, v = (d - from) / (to - from) * 2 - 1, eye = Sqrt(u * u + v * v);
            return eye is > .62f and < .92f || eye < .2f ? Thread(.42f) : (default, 0);
        }
        float leg = Abs(turn * 8 % 1 - .5f) * d, bent = Abs((turn + .05f * Sin(d * 14)) * 8 % 1 - .5f) * d;
        if (d < .09f || Oval(x - 225.5f, y - 171, 13, 11) < 1) return Thread(.52f);
        if (d < .38f && bent < .028f) return Thread(.52f);
        bool isRing = (d * 22 + .5f * Cos(turn * 16 * PI)) % 2 < .34f;
        return isRing || leg < .008f ? Thread(.34f) : (new(Palette.Bone, .40f), .05f);

        (Texel, float) Thread(float much) => (new(Palette.Bone, .62f - .12f * Surface.Noise(x, y, 14, 3)), much);
    });

    /// <summary>Draws moonlight through a roof of glass, with the shadow of a swimmer in it.</summary>
    static Sprite RoofLight() => Veil(300, 140, (x, y) =>
    {
        float u = x - 150 + (y - 70) * .34f, v = y - 70, pane = (u + 120) % 48;
        if (Abs(u) > 120 || Abs(v) > 64 || pane < 4 || Abs(v) < 2.5f) return (default, 0);
        float bell = Oval(u + 26, v + 10, 52, 30), arms = 99;
        for (int i = 0; i < 6; i++) arms = Min(arms, Abs(v + 16 - i * 9 - 7 * Sin(u * .07f + i * 1.7f)) - 3.4f * (1 - (u - 10) / (70 + 14 * (i % 3))));
        bool isSwimmer = bell < 1 && (u < 8 || v < 14) || u is > 0 and < 96 && arms < 0;
        float edge = Min(120 - Abs(u), 64 - Abs(v));
        return isSwimmer ? Oval(u + 48, v + 14, 6, 5) < 1 ? (new(Palette.Violet, .70f, Height: 0, Glow: .5f), .6f) : (new(Palette.Night, .02f), .34f)
            : (new(Palette.Frost, .54f, Height: 0, Glow: .3f), (edge < 4 ? .5f : 1) * (.30f - .05f * Surface.Noise(x, y, 26, 6)));
    });

    /// <summary>Draws a sheet with five corners.</summary>
    static Sprite SheetForFive() => Surface.Paint(268, 176, Surface.Flat, (x, y) =>
    {
        float dx = (x - 133.5f) / 133,
            dy = (y - 91.5f) / 88,
            d = Sqrt(dx * dx + dy * dy),
            turn = Atan2(dx, -dy) / Tau + 1,
            arm = Abs(turn * 5 % 1 - .5f) * 2; // 1 along each arm
        float reach = .50f + .47f * arm * arm * (2 - arm), far = reach - d + .016f * Sin(turn * 90);
        if (far < 0) return default;
        if (far < .018f) return Line;
        float fold = Sin(d * 9 + 5 * Surface.Noise(x, y, 40, 3)) * (.3f + d), crease = (1 - arm) * d;
        bool isHem = far is > .05f and < .068f && (x + y) % 5 < 3, isStripe = far is > .09f and < .125f;
        return new(isStripe ? Palette.Teal : Palette.Snow, (isHem ? .30f : isStripe ? .38f : .48f + .07f * fold) - (crease < .012f ? .08f : 0), 1 + 2 * fold);
    });

    /// <summary>Draws the shadow of a gallows.</summary>
    static Sprite EveningGallows() => Veil(330, 210, (x, y) =>
    {
        float down = y / 209f, u = (x - 165 - 40 * (down - .5f)) / (104 + 48 * down), edge = Min(1 - Abs(u), Min(down, 1 - down) * 1.6f);
        if (edge < 0) return (default, 0);
        bool isPost = Abs(u + .52f) < .045f && down > .12f,
            isBeam = Abs(down - .17f) < .026f && u is > -.62f and < .56f,
            isBrace = Abs(u + .52f - (.36f - down)) < .035f && down is > .17f and < .38f,
            isRope = Abs(u - .40f) < .012f && down is > .17f and < .50f,
            isNoose = Oval((u - .40f) * 100, (down - .58f) * 100, 8.5f, 9) is > .66f and < 1,
            isFoot = down > .93f && u is > -.74f and < -.3f;
        return isPost || isBeam || isBrace || isRope || isNoose || isFoot ? (new(Palette.Night, .02f), .42f)
            : (new(Palette.Flame, .56f, Height: 0, Glow: .2f), (edge < .04f ? .5f : 1) * (.24f - .10f * down));
    });

    /// <summary>Draws the branched burns that lightning leaves.</summary>
    static Sprite BurntBranches()
    {
        const int W = 640, H = 200;
        var burnt = new float[W, H];
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++) Grow(W / 2, 6, side * (.12f + .62f * i), 230 + 70 * i, 5, i + 5 * side + 9);
        return Veil(W, H, (x, y) =>
        {
            float much = x < 0 || y < 0 || x >= W || y >= H ? 0 : burnt[x, y];
            return much switch { > .8f => (new(Palette.Violet, .62f, Height: 0, Glow: .7f), .62f), > 0 => (new(Palette.Night, .02f), .30f + .35f * much), _ => (default, 0) };
        });

        // turn: from straight down, in radians
        void Grow(float x, float y, float turn, float far, float wide, int seed)
        {
            for (int i = 0; i < far && wide > .5f; i++)
            {
                turn += (Surface.Hash(i / 5, seed, 3) - .5f) * .34f;
                (x, y) = (x + Sin(turn) * 1.5f, y + Cos(turn) * .8f);
                for (int v = (int)-wide; v <= wide; v++)
                    for (int u = (int)-wide; u <= wide; u++)
                        if (x + u is > 0 and < W - 1 && y + v is > 0 and < H - 1 && Oval(u, v, wide, wide * .7f) is < 1 and var near)
                            burnt[(int)x + u, (int)y + v] = Max(burnt[(int)x + u, (int)y + v], near < .3f && wide > 1.6f ? 1 : .7f * (1 - near) + .1f);
                if (i % 26 == 25) Grow(x, y, turn + (i / 26 % 2 == 0 ? .7f : -.7f), (far - i) * .7f, wide * .68f, seed * 7 + i);
                wide *= .9955f;
            }
        }
    }

    /// <summary>Draws a ring that was trodden into rye by dancers.</summary>
    static Sprite DancedRing() => Veil(280, 176, (x, y) =>
    {
        float dx = (x - 139.5f) / 139,
            dy = (y - 87.5f) / 87,
            d = Sqrt(dx * dx + dy * dy),
            turn = Atan2(dy, dx) / Tau + 1 + d * .10f,
            ragged = .04f * Surface.Noise(x, y, 5, 7);
        if (d > .99f - ragged || d is > .20f and < .56f) return (default, 0);
        float stalk = Surface.Hash((int)(d * 46), (int)(turn * (40 + 60 * d) + (int)(d * 46) * .37f), 5);
        return stalk > .86f ? (default, 0) : (new(Palette.Straw, .30f + .22f * stalk), d is > .96f or < .58f and > .5f ? .45f : .72f);
    });

    /// <summary>Draws a giant horseshoe.</summary>
    static Sprite LostShoe() => Surface.Paint(236, 160, Surface.Flat, (x, y) =>
    {
        // 0 at the toe, 1 at the open end
        float dx = (x - 117.5f) / 110,
            dy = (y - 78f) / 74,
            d = Sqrt(dx * dx + dy * dy),
            turn = Atan2(dx, -dy) / PI,
            drift = Surface.Noise(x, y, 24, 5);
        float thin = .62f + .10f * Abs(turn), sand = y - 112 - 26 * drift;
        if (d > 1 || d < thin || Abs(turn) > .86f || sand > 0) return default;
        if (d > .975f || d < thin + .03f || Abs(turn) > .845f || sand > -2) return Line;
        float part = Abs(turn) * 6.4f, groove = (thin + 1.02f) / 2;
        if (Abs(d - groove) < .055f && part is > .6f and < 5 && Abs(part % 1 - .5f) < .19f) return new(Palette.Night, .05f); // nails, seven on a shoe
        return Abs(d - groove) < .07f ? new(Palette.Steel, .22f, 1) : new(Palette.Steel, (d > groove ? .42f : .34f) - .10f * Surface.Noise(x, y, 11, 3) + (d > .94f ? .10f : 0), 3);
    });

    static Sprite BathPlug() => Surface.Paint(250, 96, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 46, y - 50, 45, 34), top = Oval(x - 46, y - 45, 36, 26);
        if (d < 1)
            return d > .95f ? Line : Oval(x - 46, y - 44, 11, 8) is > .6f and < 1 ? new(Palette.Gold, .46f, Height: 2) : top > 1 ? new(Palette.Night, .16f)
                : new(Palette.Blood, (top > .93f ? .40f : .27f) - .05f * Surface.Noise(x, y, 10, 3), Height: 1);
        for (int i = 0; i < 17; i++) // the chain, a link of which lies flat, and the next on its edge
        {
            float u = 62 + i * 11, v = 44 + 24 * Sin(i * .62f) - i * .4f, link = Oval(x - u, y - v, 7.5f, i % 2 == 0 ? 5.5f : 2.6f);
            if (link < 1 && (i % 2 != 0 || link > .45f)) return new(Palette.Steel, link > .86f ? .14f : y < v ? .58f : .38f, Height: 1);
        }
        return default;
    });

    static Sprite PaintedPit() => Surface.Paint(256, 148, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 255 - x), Math.Min(y, 147 - y));
        float d = Oval(x - 127.5f, y - 76, 106, 58) + .10f * Surface.Noise(x, y, 16, 4);
        if (edge < 1 || edge < 4 && Surface.Hash(x / 3, y / 3, 2) > .8f) return default;
        if (edge < 2) return Line;
        if (edge < 9) return new(Palette.Canvas, .52f - (edge == 8 ? .16f : 0) + (x % 22 < 2 && edge is 4 or 5 ? -.25f : 0), Height: 1);
        if (d > 1) return new(Palette.Dusk, .34f + .07f * Surface.Noise(x + 20 * Sin(y * .05f), y * 3, 12, 8), Height: .4f); // the floor itself, painted on it
        foreach (var (ex, ey, size) in ((int, int, float)[])[(70, 70, 1), (104, 92, 1.3f), (128, 60, .8f), (150, 84, 1.5f), (186, 72, 1), (92, 48, .7f), (168, 48, .6f)])
        {
            float eye = Oval(Abs(x - ex) - 6 * size, y - ey, 3.1f * size, 2.2f * size);
            if (eye < 1) return new(Palette.Moss, eye < .4f ? .2f : .84f, Height: 0, Glow: .35f);
            if (Oval(x - ex, y - ey - 3 * size, 15 * size, 13 * size) < 1) return new(Palette.Corpse, .13f + .05f * Surface.Noise(x, y, 4, 2) + (y < ey - 5 * size ? .06f : 0));
        }
        return d > .90f ? new(Palette.Ochre, (x + y) / 5 % 3 == 0 ? .30f : .40f, Height: 1) : new(Palette.Night, .03f + .14f * d * d);
    });

    /// <summary>Draws dishwater that runs to a drain.</summary>
    static Sprite DishWater() => Veil(440, 270, (x, y) =>
    {
        float d = Oval(x - 219.5f, y - 134.5f, 219, 134),
            turn = Atan2((y - 134.5f) * 1.6f, x - 219.5f) / Tau + 1,
            ragged = .12f * Surface.Noise(x, y, 30, 4) + .03f * Surface.Noise(x, y, 7, 6);
        if (d + ragged > 1) return (default, 0);
        if (d + ragged > .985f) return (new(Palette.Jade, .56f), .34f);
        float arm = (turn * 5 + 1.5f * d) % 1, thick = .10f + .12f * d;
        if (arm < thick && d > .16f)
        {
            int cx = x / 11, cy = y / 9;
            float size = 3 + 3 * Surface.Hash(cx, cy, 5), bubble = Oval(x - cx * 11 - 5.5f, y - cy * 9 - 4.5f, size, size * .8f);
            return bubble switch { > .7f and < 1 => (new(Palette.Snow, .66f), .62f), < .7f => (new(Palette.Jade, .44f), .34f), _ => (new(Palette.Snow, .50f), .24f) };
        }
        bool isGleam = Abs(arm - .62f) < .012f && Surface.Noise(x, y, 16, 8) > .4f;
        return isGleam ? (new(Palette.Jade, .62f), .40f) : (new(Palette.Jade, .24f), .34f);
    });
}
