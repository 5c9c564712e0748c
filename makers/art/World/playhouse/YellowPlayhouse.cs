namespace Art.World;

/// <summary>Floors, walls, curtains and lights of the playhouse.</summary>
public static partial class YellowPlayhouse
{
    public static readonly Sheet Sheet = new("playhouse", All);

    internal static readonly Material Gilt = new(Palette.Gold, Gloss: .3f, Lift: -.14f, Grain: Workshop.Worn), Iron = new(Palette.Steel, Gloss: .15f, Lift: -.22f),
        Deal = new(Palette.Wood, Lift: .04f, Grain: Workshop.Planks), Plush = new(Palette.Blood, Lift: -.10f),
        Rope = new(Palette.Khaki, Lift: -.12f), Lime = new(Palette.Flame, Glow: 1, Lift: .3f), Sack = new(Palette.Khaki, Lift: -.22f);

    const int ClothWide = 384, ClothHigh = 150;

    public static (string, Sprite)[] All() =>
    [
        .. Doors.Theme("gilt", Gilt, new(Palette.Blood, Lift: -.06f), new(Palette.Gold, Gloss: .3f), Door), .. Edges.Tops("gilt", Palette.Straw, 32, .03f),
        ("floor_stage", Stage()), ("floor_ebony", Ebony()), ("wall_silk", Drapes()), ("wall_scenery", Brick()), ("backcloth", Backcloth()), ("act_curtain", ActCurtain()),
        ("gilt_stalls", GiltStalls()), ("limelight_pool", Pool()),
        ("limelight_beam", Beam()), ("footlights", Footlights()), ("arc_light", ArcLight()),
        .. Sets(),
        .. PlayhouseThings.All(), .. PlayhouseGiants.All(), ("high_wheeler", PlayhouseBear.HighWheeler()), ("stuck_shears", PlayhouseShears.StuckShears()),
        ("fallen_chandelier", PlayhouseChandelier.FallenChandelier()),
    ];

    /// <summary>Draws a door: gilt posts, and silk between them.</summary>
    static void Door(Model m, bool open)
    {
        Material silk = new(Palette.Gold, Gloss: .1f, Lift: -.10f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).Limb(new(side * .92f, 0, 0), new(side * .92f, 0, 2.2f), .12f, .10f, Gilt).Part().Box(new(side * .92f, 0, .12f), new(.32f, .30f, .24f), Gilt, round: .02f)
                .Part().Ball(new(side * .92f, -.02f, 2.44f), .11f, Gilt);
            if (open)
                m.Part(.03f).Limb(new(side * .62f, -.02f, 2.1f), new(side * .74f, -.02f, 1.1f), .2f, .07f, silk)
                    .Limb(new(side * .74f, -.02f, 1.1f), new(side * .70f, -.02f, .04f), .07f, .12f, silk).Part().Ball(new(side * .74f, -.1f, 1.1f), .07f, Plush);
            else for (int i = 0; i < 4; i++)
                m.Part(.02f).Limb(new(side * (.1f + .2f * i), -.03f * (i % 2), .05f), new(side * (.1f + .2f * i), -.03f * (i % 2), 2.1f), .115f, .1f, silk);
        }
        m.Part().Box(new(0, .14f, 1), new(1.62f, .02f, 2), new Material(Palette.Night, Lift: -1), round: 0).Part().Box(new(0, -.04f, 2.24f), new(2.2f, .28f, .22f), Gilt, .03f)
            .Part().Box(new(0, -.10f, 2.08f), new(1.7f, .1f, .12f), Plush, round: .03f);
        for (int i = -1; i <= 1; i++) m.Part().Limb(new(i * .16f, -.06f, 2.34f), new(i * .22f, -.06f, i == 0 ? 2.76f : 2.64f), .08f, .02f, Gilt);
    }

    /// <summary>Draws the boards of the stage.</summary>
    static Sprite Stage() => Surface.Ground(size: 128, (x, y) =>
    {
        int board = x / 16, iu = x % 16, along = (y + board * 47) % 128, piece = along / 64;
        if (iu == 0 || along % 64 == 0) return new(Palette.Night, .13f);
        if (along % 64 is 3 or 61 && iu is 4 or 12) return new(Palette.Night, .16f);
        float vein = Surface.Drift(x * 8 % 128, y, 32, 30 + board);
        return new(Blackened, .29f + .04f * Surface.Hash(board, piece, 6) + (vein > .82f ? -.02f : 0), Height: .2f);
    });

    /// <summary>The colour of stained boards.</summary>
    static readonly Ramp Blackened = Palette.Felt.Under(Palette.Night, part: .7f);

    /// <summary>Draws parquet of ebony.</summary>
    static Sprite Ebony() => Surface.Ground(size: 128, (x, y) =>
    {
        var (seam, board) = Mansion.Herringbone(x, y, 8, 4);
        return new(Blackened, (seam ? .21f : .28f + .06f * board) - (Surface.Stain(x, y, seed: 11) > .58f ? .03f : 0), seam ? .15f : .25f);
    });

    /// <summary>Draws a wall of black bricks with a yellow line.</summary>
    static Sprite Brick() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Straw, y == 4 ? .1f : .36f - .05f * y, Height: 1);
        int row = (y - 5) / 6, u = x + 1600 + row % 2 * 8, iu = u % 16, iv = (y - 5) % 6;
        if (iu == 0 || iv == 0) return new(Palette.Night, .06f);
        float worn = Surface.Noise(x, y, 19, 2);
        return row == 7 ? new(Palette.Straw, .34f - .10f * worn, .7f) : new(Palette.Night, (row > 7 ? .20f : .27f) + .05f * Surface.Hash(u / 16 % 8, row, 5) - .05f * worn, .7f);
    });

    /// <summary>Draws yellow silk in heavy folds.</summary>
    static Sprite Drapes() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Gold, y == 4 ? .14f : .44f - .06f * y, Height: 1);
        int fold = (x + 1600) / 16 % 8, iu = (x + 1600) % 16;
        float wide = 11 + 4 * Surface.Hash(fold, 3, 8), bulge = iu < wide ? Sin(iu / wide * PI) : 0;
        return new(Palette.Straw, .10f + .21f * bulge, 3.2f * bulge);
    });

    /// <summary>Draws the shut curtain of the stage. A person leans against it from behind.</summary>
    static Sprite ActCurtain()
    {
        const int Wide = ClothWide - 56, High = ClothHigh - 36;
        return Surface.Paint(Wide, High, Surface.Upright, (x, y) =>
        {
            float sway = x + 3 * Sin(y * .05f),
                fold = Sin(sway * .42f) + .5f * Sin(sway * .17f + 2),
                back = Abs(x - Wide * .62f) / 17 + Abs(y - High * .66f) / 44;
            if (y > High - 7) return (x + y) % 3 == 0 ? default : new(Palette.Gold, .66f - .05f * (High - y), Height: 1); // fringe
            if (y > High - 13) return new(Palette.Blood, .42f + .08f * fold, 1 + fold);
            if (y == High / 2 || y == High / 2 + 3) return new(Palette.Blood, .34f + .06f * fold, 1 + fold);
            return new(Palette.Gold, .40f + .13f * fold + (back < 1 ? .10f * (1 - back) : 0) - .0006f * (High - y), 2 * fold);
        }).PivotAt(Wide / 2, 0);
    }

    /// <summary>Draws the backcloth of the third act: a city by a lake, silk on both sides, and a shadow.</summary>
    static Sprite Backcloth()
    {
        const float Middle = ClothWide / 2f - .5f, Post = 26, Beam = 24;
        return Surface.Paint(ClothWide, ClothHigh, Surface.Upright, (x, y) =>
        {
            float u = x - Middle, side = Abs(u), edge = ClothWide / 2f - side;
            if (edge < 0) return default;
            if (Crown(u, y) is { Ramp: not null } crown) return crown;
            if (y < 10) return default;
            if (edge < Post && y >= 14) return Column(edge, y);
            if (y < 10 + Beam) return Cornice(x, y - 10);
            return Valance(u, y - 10 - Beam) ?? Silk(u, side, y) ?? Scene(u, y);
        }).PivotAt(ClothWide / 2, ClothHigh);

        static Texel Crown(float u, int y) // of plaster, gilt, over the middle
        {
            float v = y - 20, face = u * u / 120 + v * v / 150;
            if (y < 9 && Abs(u) < 13 && y > 7 - 6 * Abs(Cos(u * PI / 9))) return new(Palette.Gold, .74f - .02f * y, Height: 2);
            if (face > 1) return default;
            if (Abs(Abs(u) - 4) < 2.2f && v > -3 + Abs(Abs(u) - 4) * .5f && v < .5f || u * u / 7 + (v - 6) * (v - 6) / 5 < 1) return new(Palette.Night, .04f, Height: -1);
            return new(Palette.Gold, .66f - .22f * face, 5 * (1 - face));
        }

        static Texel Column(float edge, int y)
        {
            if (y > ClothHigh - 16) return new(Palette.Gold, y == ClothHigh - 16 || edge < 2 ? .62f : .34f, Height: 1.4f);
            if (y is 36 or 37 or 40) return new(Palette.Gold, .60f, Height: 2);
            float flute = edge % 6;
            if (edge is < 2 or > 24) return new(Palette.Gold, .20f);
            float bulge = Sin(flute / 6 * PI);
            return new(Surface.Noise(edge * 2, y, 11, 6) > .66f ? Palette.Khaki : Palette.Gold, .30f + .16f * bulge, 2 * bulge);
        }

        static Texel Cornice(int x, int v)
        {
            if (v < 3) return new(Palette.Gold, .66f - .08f * v, Height: 1.5f);
            if (v is 3 or 19) return new(Palette.Gold, .16f);
            if (v >= 20) return new(Palette.Gold, .56f - .06f * (v - 20), Height: 1.2f);
            float boss = Sqrt((x % 24 - 11.5f) * (x % 24 - 11.5f) + (v - 11f) * (v - 11f));
            return boss < 6.5f ? new(Palette.Gold, boss is > 3 and < 4.4f ? .24f : .58f - .02f * boss, Height: 2) : new(Palette.Blood, .24f, Height: .4f);
        }

        static Texel? Valance(float u, float v) // swags of silk, and a fringe on them
        {
            float swag = (u + 1600) % 56 - 28, low = 17 * Sqrt(Max(0, 1 - swag * swag / 800)) + 5;
            if (v > low + 4) return null;
            if (v > low) return new(Palette.Gold, (int)(u + 1600) % 2 == 0 ? .76f : .40f, Height: 1);
            float fold = Sin((v + swag * swag * .011f) * 1.25f);
            return new(Palette.Gold, .50f + .13f * fold - .006f * Abs(swag), 1.6f * fold);
        }

        static Texel? Silk(float u, float side, int y) // drawn aside and tied; below the cord it falls freely
        {
            const float Cord = 102;
            float t = Math.Clamp((y - 34) / (Cord - 34), 0, 1),
                open = y < Cord ? 34 + 104 * t * t * (1.35f - .35f * t) : 138 - 16 * Sqrt((y - Cord) / (ClothHigh - Cord)),
                outer = ClothWide / 2f - 26;
            if (u < 0 && Hand(u + open, y - 116) is { Ramp: not null } hand) return hand;
            if (side < open) return null;
            float part = (side - open) / Max(1, outer - open),
                fold = Sin(part * 9 * PI + (y > Cord ? .6f : 0)),
                deep = .5f + .5f * fold;
            if (Abs(y - Cord) < 3) return new(Palette.Blood, .56f - .08f * Abs(y - Cord), Height: 2);
            if (side - open < 2.2f) return new(Palette.Gold, .82f, Height: 1);
            return new(Palette.Gold, .34f + .30f * deep - (y > Cord ? .04f : 0) - .0011f * y, 3 * deep);
        }

        static Texel Hand(float u, float v) // a hand at the edge of the curtain
        {
            if (v is < -2 or >= 18 || u > 3) return default;
            int i = (int)(v + 2) / 5, at = (int)(v + 2) % 5;
            float tip = u + 11 - 1.6f * Abs(i - 1.3f) - (at is 0 or 3 ? 1 : 0);
            if (tip < -1) return default;
            if (tip < 0 || at == 4) return new(Palette.Leather, .10f); // the outline
            if (tip < 2.5f) return new(Palette.Pale, .96f, Height: 1); // a nail
            if (at == 3) return new(Palette.Pale, .50f, Height: 1);
            return new(Palette.Pale, tip is > 5 and < 6.5f ? .62f : .74f, Height: 1);
        }

        static Texel Scene(float u, int y)
        {
            var it = Painting(u, y);
            return Shadow(u, y) ? new(Palette.Night, .01f + .10f * it.Shade, Height: 0, Glow: .15f) : it;
        }

        static Texel Painting(float u, int y)
        {
            const float Shore = 112;
            if (Abs((int)(u + 1600) % 64) < 1) return new(Palette.Night, .26f, Height: -.5f); // a seam of the canvas
            float sky = .46f + .0030f * (y - 34);
            foreach (var (mx, my, r) in ((float, float, float)[])[(-34, 66, 10), (-66, 82, 5)])
            {
                float moon = ToPoint(u, y, mx, my);
                if (moon < r) return new(Palette.Gold, .92f - .02f * moon, Height: 0, Glow: .5f);
                if (moon < r + 3) return new(Palette.Ooze, sky + .12f, Height: 0, Glow: .25f);
            }
            float city = Shore;
            for (int i = 0; i < 15; i++)
            {
                float at = -112 + i * 16 + 5 * Surface.Hash(i, 2, 71),
                    wide = 3 + 4 * Surface.Hash(i, 3, 71),
                    tall = 8 + 26 * Surface.Hash(i, 4, 71) * (1 - Abs(at) / 190),
                    far = Abs(u - at);
                if (far < wide) city = Min(city, Shore - tall - Max(0, wide - 1.6f * far));
            }
            if (y > Shore) return new(Palette.Ooze, (int)(y + 1.6f * Sin(u * .21f + y)) % 5 == 0 ? .62f : .34f + .0035f * (ClothHigh - y), Height: 0, Glow: .2f);
            if (y > city)
                return (int)(u + 1600) % 7 == 2 && y % 6 == 3 && Surface.Hash((int)(u + 1600) / 7, y / 6, 5) > .62f ? new(Palette.Gold, .8f, Height: 0, Glow: .7f)
                    : new(Palette.Violet, .26f + .003f * (Shore - y), Height: 0, Glow: .1f);
            return new(Surface.Noise(u + 400, y * 3, 26, 12) > .62f ? Palette.Steel : Palette.Ooze, sky + (Surface.Noise(u + 400, y * 3, 26, 12) > .62f ? -.02f : .06f), 0, .25f);
        }

        static bool Shadow(float u, float y) // of a king with a crown and a mantle
        {
            u -= 26;
            float head = u * u / 74 + (y - 81) * (y - 81) / 104;
            if (head < 1) return true;
            if (y is > 56 and < 76 && Abs(u) < 11) return y > 72 - 13 * Abs(Cos(u * PI / 7.3f)) * (Abs(u) < 4 ? 1.15f : .9f);
            return y > 89 && Abs(u) < 8 + 22 * Sqrt(Min(1, (y - 89) / 24)) + (y > 113 ? (y - 113) * .3f : 0);
        }
    }

    /// <summary>Draws the audience in its seats, as it is seen from the stage.</summary>
    static Sprite GiltStalls()
    {
        const int W = 352, Row = 26, Rows = 3, Seat = 32;
        var s = new Sprite(W, Rows * Row + 44, W / 2, 0);
        for (int row = 0; row < Rows; row++)
            for (int i = 0; i < W / Seat - row % 2; i++)
            {
                int seed = row * 40 + i, x = i * Seat + 16 + row % 2 * 16;
                s.Draw(Guest(seed, row), x, (row + 1) * Row + 18);
            }
        return s;

        static Sprite Guest(int seed, int row)
        {
            float Chance(int k) => Surface.Hash(seed, k, 77);
            bool taken = Chance(1) > .12f, isLady = Chance(2) > .5f;
            float far = 1.25f - .20f * row, tall = 2 * Chance(3);
            return Surface.Paint(32, 48, Surface.Upright, (x, y) =>
            {
                float u = x - 15.5f, v = y - 12 + tall, back = 26 + 3 * (u / 13) * (u / 13);
                if (y >= back && Abs(u) < 14)
                {
                    if (y < back + 2) return new(Palette.Gold, .58f * far, Height: 1, Glow: .3f);
                    if (Abs(u) > 12) return new(Palette.Gold, .24f * far, Height: 1, Glow: .2f);
                    return new(Palette.Blood, (.34f - .008f * (y - back) + ((int)u % 6 == 0 && y % 7 == 3 ? -.1f : 0)) * far, Height: 1, Glow: .2f);
                }
                if (!taken) return default;
                float head = u * u / 26 + v * v / 34, shoulder = 10 * Sqrt(Math.Clamp((v - 6) / 6, 0, 1));
                bool hat = isLady ? (u - 1) * (u - 1) / 90 + (v + 4) * (v + 4) / 9 < 1 || u is > 3 and < 6 && v is > -13 and < -4 && Chance(4) > .5f
                    : Abs(u) < 5 && v is > -13 and < -3 && Chance(4) > .35f || Abs(u) < 8 && v is > -4.5f and < -2.5f && Chance(4) > .35f;
                if (head > 1 && !hat && !(v > 6 && Abs(u) < shoulder)) return default;
                float litAbove = 8.2f + u * u * .03f; // the shoulders
                if (hat) litAbove = isLady ? -5.6f : -11.5f;
                else if (head <= 1) litAbove = -4;
                if (v < litAbove) return new(Palette.Gold, .46f * far, Height: 1, Glow: .5f);
                return isLady ? new(Palette.Violet, .30f, Height: 1, Glow: .4f) : new(Palette.Night, .34f, Height: 1, Glow: .4f);
            }).PivotAt(16, 40);
        }
    }

    /// <summary>Draws the hard circle of a spotlight.</summary>
    static Sprite Pool() => Veil(176, 120, (x, y) =>
    {
        float d = Oval(x + .5f - 88, y + .5f - 60, 88, 60);
        return d < 1 ? Palette.Bone[5].WithAlpha(d > .96f ? 62 : 36) : 0;
    });

    /// <summary>Draws a spotlight's beam, full of dust.</summary>
    static Sprite Beam() => Veil(176, 230, (x, y) =>
    {
        float u = Abs(x + .5f - 88), down = Min(1, y / 170f), half = 26 + 62 * down, low = y - 170;
        if (u > half || low > 0 && u * u / (88 * 88) + low * low / 3600 > 1) return 0;
        return Palette.Bone[5].WithAlpha((u > half * .8f ? 15 : 24) * Min(1, y / 70f));
    }).PivotAt(88, 170);

    /// <summary>Draws six gas lights with shells of tin.</summary>
    static Sprite Footlights() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .05f), new(3, .26f, .1f), Iron, round: .02f);
        for (int i = 0; i < 6; i++)
        {
            float x = -1.25f + i * .5f;
            m.Part().Blob(new(x, -.04f, .13f), new(.20f, .08f, .17f), new Material(Palette.Gold, Gloss: .3f, Lift: -.24f, Grain: p => (p.X - x + 9) % .1f < .03f ? -.16f : 0));
            m.Flame(new(x, .06f, .24f), size: 1.1f);
        }
    });

    static Sprite ArcLight() => Prop(m =>
    {
        foreach (float x in (float[])[-.3f, .3f]) m.Part().Limb(new(x, -.12f, .02f), new(0, 0, .9f), .035f, .03f, Iron);
        m.Part().Limb(new(0, .24f, .02f), new(0, 0, .9f), .035f, .03f, Iron)
            .Part().Box(new(0, .04f, 1.16f), new(.46f, .5f, .46f), new Material(Palette.Night, Gloss: .2f, Lift: .06f), round: .03f)
            .Part().Cone(new(0, .04f, 1.4f), new(0, .04f, 1.58f), .13f, .09f, Iron);
        m.Part().Cone(new(0, -.2f, 1.14f), new(0, -.32f, 1.10f), .2f, .22f, Gilt).Part().Cone(new(0, -.3f, 1.11f), new(0, -.35f, 1.09f), .17f, .17f, Lime);
    });
}
