namespace Art.World;

/// <summary>Things behind the Realm's scenery.</summary>
public static partial class Backstage
{
    static readonly Material Brass = new(Palette.Gold, Gloss: .4f, Lift: -.06f), Gilt = new(Palette.Gold, Gloss: .5f, Lift: .02f), Tin = new(Palette.Steel, .3f, Lift: -.24f),
        Velvet = new(Palette.Blood, Lift: -.02f), Oak = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks), Deal = new(Palette.Leather, Lift: .0f, Grain: Workshop.Planks),
        Linen = new(Palette.Bone, Lift: .02f), Dark = new(Palette.Dusk, Lift: -.3f), Rope = new(Palette.Khaki, Lift: -.04f), Glow = new(Palette.Flame, Glow: 1, Lift: .2f),
        Slate = new(Palette.Dusk, Gloss: .3f, Lift: -.04f, Grain: p => Abs(Surface.Noise(p.X * 16 + 300, p.Z * 20 + p.Y * 9 + 300, 9, 4) - .5f) < .035f ? -.16f
        : Surface.Noise(p.X * 30 + 90, p.Z * 30 + 200, 7, 6) > .72f ? .06f : 0);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("staff_line", StaffLine()), ("set_street", SetStreet()), ("set_wood", SetWood()), ("painted_exit", PaintedExit()), ("stage_lift", StageLift()),
        ("labelled_strings", LabelledStrings()), ("penny_glasses", PennyGlasses()), ("callers_box", CallersBox()),
        .. Studio(), .. Stores(),
        ("boardwalk", Boardwalk(up: false)), ("boardwalk_up", Boardwalk(up: true)), ("stage_straw", StageStraw()), ("saddles", Saddles()), ("bulb_string", BulbString()),
        ("ghost_light", GhostLight()), ("tonight_you", TonightYou()), ("painted_car", PaintedCar()), ("floor_rail", FloorRail()),
    ];

    /// <summary>Draws a car of painted board, with its driver.</summary>
    static Sprite PaintedCar()
    {
        const int W = 110, H = 62, Foot = 56;
        var c = new Canvas(W, H);
        // body, roof and bonnet
        c.Shape(Palette.Blood, shade: .58f, height: 1, (6, 44), (8, 30), (38, 27), (42, 30), (66, 30), (72, 26), (98, 29), (103, 36), (103, 46))
            .Shape(Palette.Blood, shade: .76f, height: 1, (8, 31), (38, 28), (38, 30), (8, 33)).Shape(Palette.Blood, shade: .76f, height: 1, (72, 27), (98, 30), (98, 32), (72, 29))
            .Rect(6, 42, 97, 5, Palette.Blood, shade: .40f, height: 1);
        // wheels
        foreach (int x in (int[])[24, 84])
            c.Disc(x, 42, 15, 13, Palette.Blood, shade: .34f, height: 1).Disc(x, 46, 10, 10, Palette.Night, shade: .20f, height: 1.4f).Disc(x, 46, 6, 6, Palette.Bone, .80f, 1.4f)
                .Disc(x, 46, 2, 2, Palette.Gold, shade: .7f, height: 2);
        for (int i = 0; i < 5; i++) c.Rect(76 + i * 4, 32, 2, 7, Palette.Blood, shade: .32f, height: 1);
        // windscreen, lamp and bumper
        c.Shape(Palette.Frost, shade: .82f, height: 1, (64, 30), (69, 12), (72, 12), (69, 30)).Disc(103, 35, 4, 4, Palette.Gold, .9f, 1.4f).Rect(48, 34, 1, 9, Palette.Blood, .3f)
            .Rect(51, 36, 4, 1, Palette.Gold, shade: .84f, height: 1.4f);
        // the driver
        c.Rect(46, 20, 14, 10, Palette.Leather, shade: .56f, height: .8f).Disc(53, 14, 6, 7, Palette.Skin, shade: .76f, height: .8f).Disc(53, 9, 7, 4, Palette.Bone, shade: .88f, 1)
            .Rect(47, 10, 17, 2, Palette.Bone, shade: .72f, 1).Rect(54, 13, 1, 2, Palette.Night, .1f).Rect(57, 13, 1, 2, Palette.Night, .1f).Rect(53, 17, 5, 1, Palette.Blood, .5f);
        c.Shape(Palette.Leather, shade: .60f, height: 1, (46, 24), (36, 11), (39, 9), (50, 22)).Disc(36, 7, 3.4f, 3.6f, Palette.Skin, shade: .8f, height: 1); // a raised arm
        return c.CutOutOfBoard(54, Foot, thick: 3);
    }

    /// <summary>Draws a rail in the floor, for a rack on wheels.</summary>
    static Sprite FloorRail() => new Canvas(128, 9).Paint((x, y) => y switch
    {
        0 or 8 => new(Palette.Night, .06f),
        1 or 7 => new(Palette.Steel, .44f, Height: .6f),
        2 or 6 => new(Palette.Steel, .22f),
        _ => x % 16 < 3 ? new(Palette.Wood, .24f) : new(Palette.Night, .08f),
    }).Done(Surface.Flat, 64, 4);

    /// <summary>Draws a path of planks over sand.</summary>
    static Sprite Boardwalk(bool up)
    {
        const int Long = 128, Wide = 44;
        return new Canvas(up ? Wide : Long, up ? Long : Wide).Paint((px, py) =>
        {
            var (x, y) = up ? (py, px) : (px, py);
            int plank = x / 13, across = x % 13;
            float from = 3 + 5 * Surface.Hash(plank, 1, 31),
                to = Wide - 3 - 5 * Surface.Hash(plank, 2, 31),
                sand = Surface.Noise(x, y, 21, 33) * .6f + Surface.Noise(x, y, 7, 34) * .2f + .30f * Abs(y - Wide / 2f) / (Wide / 2);
            if (y < from || y > to || across == 12 || sand > .80f) return default;
            if (sand > .74f) return new(Palette.Dusk, .50f, Height: .6f);
            return new(Palette.Wood, (across switch { 0 => .56f, 11 => .22f, _ => .40f }) + .06f * Surface.Hash(plank, 3, 31)
                - (Surface.Noise(x * .6f + 40, y * 2, 9, plank) > .7f ? .05f : 0), Height: .5f);
        }).Done(Surface.Flat, (up ? Wide : Long) / 2, (up ? Long : Wide) / 2);
    }

    /// <summary>Draws a heap of straw, cut from gold paper.</summary>
    static Sprite StageStraw() => new Canvas(120, 66).Paint((x, y) =>
    {
        float far = Sqrt((x - 60f) * (x - 60f) / 3500 + (y - 33f) * (y - 33f) / 1050) + .35f * (Surface.Noise(x, y, 13, 5) - .5f);
        if (far > .92f) return default;
        int stroke = (int)(x + y * (Surface.Hash(x / 7, y / 4, 3) * 6 - 3) + 400 + 7 * Surface.Hash(x / 7, y / 4, 4)) % 7;
        return far > .7f && stroke > 2 ? default : new(Palette.Khaki, stroke switch { 0 => .58f, < 3 => .42f, _ => .28f }, stroke == 0 ? .8f : .2f);
    }).Done(Surface.Flat, 60, 33);

    public static Sprite Saddles() => Prop(m =>
    {
        // the rack
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * 1.0f, -.26f, .03f), new(side * .9f, 0, .8f), .04f, .04f, Deal).Limb(new(side * 1.0f, .26f, .03f), new(side * .9f, 0, .8f), .04f, .04f, Deal);
        m.Part().Limb(new(-1.1f, 0, .8f), new(1.1f, 0, .8f), .05f, .05f, Deal);
        Material[] hide = [new(Palette.Leather, Gloss: .3f, Lift: .04f), new(Palette.Blood, Gloss: .2f), new(Palette.Violet, Gloss: .2f, Lift: .02f)];
        for (int i = 0; i < 3; i++)
        {
            float x = -.64f + i * .64f;
            m.Part(.05f).Blob(new(x, 0, .9f), new(.25f, .24f, .1f), hide[i]).Blob(new(x, -.2f, .72f), new(.22f, .06f, .2f), hide[i]).Ball(new(x - .2f, 0, 1.02f), .07f, hide[i])
                .Part().Limb(new(x + .04f, -.26f, .62f), new(x + .04f, -.28f, .36f), .02f, .02f, Tin)
                .Part().Cone(new(x + .04f, -.28f, .30f), new(x + .04f, -.28f, .36f), .09f, .07f, Brass);
            if (i == 1) m.Part(.02f).Ball(new(x + .16f, 0, 1.02f), .07f, hide[i]).Ball(new(x, 0, 1.04f), .07f, hide[i]); // the middle saddle has two more pommels
        }
    }, size: 128);

    static Sprite BulbString()
    {
        const int W = 134, H = 30;
        float Sag(int x) => 5 + 13 * Sin(x % 64 / 64f * PI);
        var c = new Canvas(W, H).Paint((x, y) => x is > 2 and < 131 && Abs(y - Sag(x - 2)) < .9f ? new(Palette.Leather, .34f, Height: 1) : default);
        for (int i = 0; i < 11; i++)
        {
            int x = 8 + i * 12, y = (int)Sag(x - 2) + 3;
            Ramp bulb = i == 4 ? Palette.Night : (i % 3) switch { 0 => Palette.Blood, 1 => Palette.Flame, _ => Palette.Gold };
            c.Rect(x - 1, y - 2, 2, 2, Palette.Night, shade: .3f, height: 1).Disc(x - .5f, y + 2, 2.2f, 2.8f, bulb, shade: .78f, height: 1, i == 4 ? 0 : 1)
                .Rect(x - 1, y + 1, 1, 1, bulb, shade: .99f, height: 1, i == 4 ? 0 : 1);
        }
        return c.Done(Surface.Upright, 67, 14);
    }

    /// <summary>Draws a lamp on a stand, which lights an empty stage.</summary>
    static Sprite GhostLight() => Prop(m =>
    {
        // the pole
        m.Part().Cone(new(0, 0, 0), new(0, 0, .07f), .26f, .2f, Tin).Limb(new(0, 0, .05f), new(0, 0, 1.34f), .035f, .03f, Tin)
            .Part().Cone(new(0, 0, 1.32f), new(0, 0, 1.42f), .08f, .08f, Brass);
        // the bulb, and a cage round it
        m.Part(.02f).Ball(new(0, 0, 1.54f), .13f, new Material(Palette.Eerie, Glow: 1, Lift: .2f))
            .Cone(new(0, 0, 1.40f), new(0, 0, 1.48f), .07f, .1f, new Material(Palette.Eerie, Glow: 1, Lift: .1f));
        for (int i = 0; i < 4; i++)
            m.Part().Tube([new(.16f * Cos(i * 1.57f + .4f), .16f * Sin(i * 1.57f + .4f), 1.38f), new(.22f * Cos(i * 1.57f + .4f), .22f * Sin(i * 1.57f + .4f), 1.56f),
                new(0, 0, 1.78f)], .016f, .016f, Tin);
        m.Part().Tube([new(0, -.1f, .1f), new(.24f, -.2f, .03f), new(.5f, -.1f, .03f)], .022f, .022f, new Material(Palette.Night, Lift: .06f));
    }, size: 96, pitch: 22);

    /// <summary>Draws a poster with the hero's hat.</summary>
    static Sprite TonightYou()
    {
        const int W = 44, H = 62, M = 21;
        var c = new Canvas(W, H).Rect(2, 2, 38, 56, Palette.Bone, shade: .74f, height: .6f).Rect(4, 4, 34, 52, Palette.Blood, shade: .50f).Rect(4, 4, 34, 12, Palette.Gold, .84f);
        string[] you =
        [
            "# #  #  # #",
            "# # # # # #",
            " #  # # # #",
            " #  # # # #",
            " #   #  ###",
        ];
        c.Paint((x, y) => x is >= 10 and < 32 && y is >= 5 and < 15 && you[(y - 5) / 2][(x - 10) / 2] == '#' ? new(Palette.Night, .16f) : default);
        c.Paint((x, y) => x is >= 4 and < 38 && y is > 16 and < 50 && (int)((Atan2(y - 32, x - M) / PI + 1) * 8) % 2 == 0 ? new(Palette.Blood, .62f) : default)
            .Disc(M, 44, 11, 9, Palette.Night, .14f).Disc(M, 31, 6, 7, Palette.Night, .14f).Rect(M - 10, 26, 21, 2, Palette.Night, .14f).Rect(M - 6, 19, 13, 8, Palette.Night, .14f)
            .Rect(4, 47, 34, 9, Palette.Gold, shade: .84f).Rect(8, 49, 26, 1, Palette.Night, shade: .2f).Rect(11, 52, 20, 1, Palette.Night, shade: .2f);
        c.Disc(M - 2, 31, 1, 1, Palette.Gold, shade: .95f, height: 0, 1).Disc(M + 3, 31, 1, 1, Palette.Gold, shade: .95f, height: 0, 1).Erase((x, y) => x + y > 94 || x - y > 36);
        return c.CutOutOfBoard(M, 30, thick: 1);
    }

    /// <summary>Draws five lines of brass with notes, let into the floor.</summary>
    static Sprite StaffLine() => new Canvas(128, 7).Paint((x, y) =>
    {
        if (y is 0 or 6) return new(Palette.Night, .10f);
        if (y == 5) return new(Palette.Gold, .26f);
        if (x % 64 == 0) return new(Palette.Gold, .16f);
        if (x % 64 is 4 or 60 && y == 3) return new(Palette.Leather, .3f);
        return new(Palette.Gold, (y == 1 ? .74f : .56f) + .08f * Surface.Hash(x / 3, y, 5), Height: .6f, Glow: .22f);
    }).Done(Surface.Flat, 64, 3);

    /// <summary>Draws the scenery of a street: three houses side by side.</summary>
    static Sprite SetStreet()
    {
        const int W = 112, H = 104, Foot = 98;
        var c = new Canvas(W, H);
        c.Paint((x, y) => x is > 5 and < 103 && y < Foot && y > 15 + 5 * Sin(x * .09f) ? new(Palette.Frost, .60f + .0018f * y, Height: .3f) : default)
            .Disc(26, 29, 9, 5, Palette.Frost, shade: .95f).Disc(34, 26, 7, 5, Palette.Frost, shade: .95f);
        Ramp[] wall = [Palette.Gold, Palette.Bone, Palette.Skin],
            roof = [Palette.Blood, Palette.Violet, Palette.Teal],
            door = [Palette.Teal, Palette.Blood, Palette.Violet];
        for (int i = 0; i < 3; i++)
        {
            int x = 7 + i * 32, top = 40 + i % 2 * 7;
            c.Rect(x, top, 31, Foot - top, wall[i], shade: .74f, height: .5f)
                .Paint((u, v) => u >= x && u < x + 31 && v >= top && v < Foot && (v % 6 == 0 || u > x + 28) ? new(wall[i], .58f) : default);
            c.Shape(roof[i], .54f, 1, (x - 2, top + 2), (x + 15, top - 17), (x + 33, top + 2)).Shape(roof[i], .38f, 1, (x + 15, top - 17), (x + 33, top + 2), (x + 22, top + 2))
                .Rect(x - 2, top + 1, 35, 2, Palette.Bone, shade: .92f, height: 1);
            c.Rect(x + 4, top + 8, 10, 13, Palette.Bone, shade: .94f, height: 1).Rect(x + 5, top + 9, 8, 11, Palette.Frost, .40f).Rect(x + 8, top + 9, 1, 11, Palette.Bone, .9f)
                .Rect(x + 18, top + 8, 9, 13, Palette.Bone, shade: .94f, 1).Rect(x + 19, top + 9, 7, 11, Palette.Frost, .44f).Rect(x + 22, top + 9, 1, 11, Palette.Bone, .9f);
            c.Rect(x + 9, 72, 13, 26, Palette.Bone, shade: .94f, height: 1).Rect(x + 11, 74, 9, 24, door[i], shade: .50f).Rect(x + 18, 86, 1, 2, Palette.Gold, shade: .9f)
                .Rect(x + 7, 95, 17, 3, Palette.Stone, shade: .74f, height: 1);
        }
        c.Rect(37, 56, 2, 42, Palette.Night, shade: .2f, height: 2).Rect(34, 48, 8, 9, Palette.Gold, .86f, 2).Rect(33, 46, 10, 2, Palette.Night, .2f, 2); // a lit street lamp
        c.Disc(73, 93, 4, 4, Palette.Night, .16f, 1).Disc(73, 87, 3, 3, Palette.Night, .16f, 1).Rect(71, 83, 1, 3, Palette.Night, .16f).Rect(75, 83, 1, 3, Palette.Night, .16f)
            .Rect(72, 87, 1, 1, Palette.Gold, shade: .9f).Rect(74, 87, 1, 1, Palette.Gold, shade: .9f);
        return c.CutOutOfBoard(54, Foot, thick: 3);
    }

    /// <summary>Draws the scenery of a wood, with two names carved into a tree.</summary>
    static Sprite SetWood()
    {
        const int W = 112, H = 104, Foot = 98;
        var c = new Canvas(W, H);
        c.Paint((x, y) => x is > 8 and < 100 && y > 62 + 5 * Sin(x * .12f) && y < Foot ? new(Palette.Moss, .44f + (Surface.Noise(x, y, 7, 3) > .6f ? .08f : 0)) : default);
        (int X, int Y, int R, float Tone)[] crowns = [(26, 32, 22, .48f), (82, 30, 22, .44f), (54, 24, 23, .60f), (38, 46, 16, .54f), (70, 46, 16, .50f)];
        foreach (var (x, _, _, tone) in crowns.AsSpan(0, 3))
            c.Shape(Palette.Leather, tone + .06f, height: .8f, (x - 7, Foot), (x - 4, 50), (x + 4, 50), (x + 8, Foot))
                .Shape(Palette.Leather, tone - .10f, height: .8f, (x + 2, Foot), (x + 2, 50), (x + 4, 50), (x + 8, Foot));
        foreach (var (x, y, r, tone) in crowns)
            c.Paint((u, v) =>
            {
                float far = ToPoint(u, v, x, y) + 2.4f * Sin(Atan2(v - y, u - x) * 9),
                    lit = (u - x + v - y) * .008f;
                return far > r ? default : new(Palette.Moss, far > r - 2.4f ? tone - .18f : tone - lit + (Surface.Hash(u / 4, v / 3, x) > .78f ? .12f : 0), Height: .6f);
            });
        foreach (var (x, y) in ((int, int)[])[(20, 28), (33, 40), (50, 16), (62, 30), (78, 22), (88, 38), (70, 50)])
            c.Disc(x, y, 2.6f, 2.6f, Palette.Blood, shade: .72f, height: 1).Rect(x - 1, y - 1, 1, 1, Palette.Bone, shade: .9f);
        c.Shape(Palette.Blood, shade: .56f, height: 1, (51, 74), (48, 70), (51, 68), (54, 70), (57, 68), (60, 70), (54, 79))
            .Paint((x, y) => x is > 10 and < 98 && y > Foot - 7 - 5 * Abs(Sin(x * .5f)) && y < Foot ? new(Palette.Moss, .66f, Height: 1) : default);
        return c.CutOutOfBoard(54, Foot, thick: 3);
    }

    /// <summary>Draws a painted door with EXIT over it.</summary>
    public static Sprite PaintedExit()
    {
        const int W = 76, H = 100, Foot = 94, M = 36;
        var c = new Canvas(W, H);
        c.Rect(5, 10, 62, 84, Palette.Bone, shade: .60f, height: .4f).Glaze((x, y, it) => new(Palette.Bone, .56f + .10f * Surface.Noise(x * .4f, y * 2, 7, 4), Height: .4f))
            .Rect(M - 18, 30, 37, 64, Palette.Blood, shade: .32f, height: 1).Rect(M - 15, 33, 31, 61, Palette.Blood, shade: .52f, height: .6f);
        foreach (int side in (int[])[-1, 1])
            c.Rect(M + side * 7 - 5, 38, 11, 22, Palette.Blood, shade: .38f).Rect(M + side * 7 - 4, 39, 10, 21, Palette.Blood, shade: .58f)
                .Rect(M + side * 7 - 5, 65, 11, 22, Palette.Blood, shade: .38f).Rect(M + side * 7 - 4, 66, 10, 21, Palette.Blood, shade: .58f);
        c.Disc(M + 12, 63, 2.4f, 2.4f, Palette.Gold, shade: .84f, height: 1).Rect(M - 18, 15, 37, 12, Palette.Teal, shade: .40f, height: 1.4f);
        string[] exit =
        [
            "### # # # ###",
            "#   # # #  # ",
            "##   #  #  # ",
            "#   # # #  # ",
            "### # # #  # ",
        ];
        c.Paint((x, y) => x >= M - 12 && x < M + 14 && y is >= 17 and < 27 && exit[(y - 17) / 2][(x - M + 12) / 2] == '#' ? new(Palette.Bone, .96f, Height: 1.4f) : default);
        c.Paint((x, y) => (x is 24 or 47) && y > 92 - x % 3 * 2 || x == 30 && y is > 86 and < 94 ? new(Palette.Blood, .52f) : default); // paint that has run
        return c.CutOutOfBoard(M, Foot, thick: 2);
    }

    /// <summary>Draws a lift in the floor, marked with a cross.</summary>
    static Sprite StageLift() => new Canvas(66, 46).Paint((x, y) =>
    {
        float edge = Min(Min(x, 65 - x), Min(y, 45 - y));
        if (edge < 2) return new(Palette.Night, .06f);
        if (edge < 5) return new(Palette.Gold, edge == 2 ? .68f : (x + y) % 6 < 3 ? .56f : .20f, Height: 1, Glow: .1f);
        return new(Palette.Wood, y % 9 == 0 ? .16f : .40f + .08f * Surface.Noise(x, y, 9, 4) - (Abs(x - 32) < 1 ? .2f : 0), Height: .4f);
    }).Paint((x, y) => Abs(x - 32.5f) < 11 && Abs(y - 23) < 7 && Abs(Abs(x - 32.5f) * .64f - Abs(y - 23)) < 1.2f ? new(Palette.Bone, .70f) : default).Done(Surface.Flat, 33, 23);

    /// <summary>Draws strings with labels, the last one worn.</summary>
    static Sprite LabelledStrings() => Workshop.FadeUp(Prop(m =>
    {
        Ramp[] card = [Palette.Gold, Palette.Frost, Palette.Leather, Palette.Blood];
        for (int i = 0; i < 4; i++)
        {
            float x = -.66f + i * .44f, low = .34f + .18f * Surface.Hash(i, 3);
            m.Part().Limb(new(x, 0, low), new(x, 0, 2.7f), .022f, .022f, Rope).Part(.02f).Cone(new(x, 0, low - .16f), new(x, 0, low + .08f), .10f, .05f, i == 3 ? Gilt : Velvet)
                .Part().Ball(new(x, 0, low + .12f), .05f, Rope);
            m.Part().Box(new(x, -.05f, low + .52f), new(.34f, .03f, .26f), new Material(card[i], Lift: .1f), round: .01f).Mark(new(x, -.09f, low + .56f), Palette.Ink, 6, 1)
                .Mark(new(x - .02f, -.09f, low + .48f), Palette.Ink, 4, 1);
        }
    }, size: 192), rows: 30);

    static Sprite PennyGlasses() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .24f, .16f, Tin).Limb(new(0, 0, .08f), new(0, 0, .96f), .05f, .04f, Brass)
            .Part().Box(new(0, -.04f, .74f), new(.2f, .16f, .24f), Velvet, round: .02f).Mark(new(0, -.14f, .78f), Palette.Ink, 1, 3);
        foreach (int side in (int[])[-1, 1])
            m.Part().Cone(new(side * .11f, .2f, 1.14f), new(side * .11f, -.14f, 1.1f), .11f, .08f, Gilt)
                .Part().Cone(new(side * .11f, -.12f, 1.1f), new(side * .11f, -.17f, 1.1f), .07f, .07f, Dark);
        m.Part().Tube([new(.12f, -.1f, 1.0f), new(.24f, -.14f, .8f), new(.2f, -.12f, .6f), new(.06f, -.08f, .62f)], .018f, .018f, Tin);
    }, size: 96);

    /// <summary>Draws the prompter's hood over a hole in the stage, with a lamp and a script in it.</summary>
    internal static void PromptHood(Model m, Material boards)
    {
        m.Part().Box(new(0, .05f, .07f), new(1.7f, 1.0f, .14f), boards, .02f).Part().Blob(new(0, .16f, .12f), new(.76f, .42f, .84f), new Material(Palette.Blood, Lift: -.16f));
        // the script
        for (int i = 0; i < 6; i++) m.Part().Box(new(0, -.29f, .19f + .11f * i), new(1.24f * Sqrt(1 - i * i / 38f), .04f, .12f), new Material(Palette.Night, Lift: -1), round: 0);
        m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(-.66f * Cos(i * PI / 12), -.32f, .14f + .70f * Sin(i * PI / 12)))], .075f, .075f, Gilt)
            .Part().Ball(new(0, -.34f, .92f), .11f, Gilt);
        // a page on each side
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * .15f, -.44f, .19f), new(.28f, .24f, .05f), Linen, round: .01f).Mark(new(side * .15f, -.44f, .23f), Palette.Leather[2], 5, 1)
                .Mark(new(side * .09f - .02f, -.36f, .52f), Palette.Flame[5], 2, 1);
        m.Part().Ball(new(.42f, -.36f, .26f), .07f, Glow);
    }

    /// <summary>Draws a box with a glove on its edge.</summary>
    static Sprite CallersBox() => Prop(m =>
    {
        PromptHood(m, Oak);
        m.Part(.02f).Limb(new(.26f, -.34f, .34f), new(.80f, -.42f, .66f), .08f, .07f, Velvet)
            .Part(.02f).Ball(new(.86f, -.42f, .76f), .1f, Linen).Limb(new(.86f, -.44f, .80f), new(.80f, -.46f, 1.04f), .035f, .03f, Linen)
            .Limb(new(.92f, -.42f, .76f), new(1.02f, -.42f, .82f), .035f, .03f, Linen);
        m.Part().Cone(new(-.62f, -.36f, .42f), new(-.98f, -.42f, .70f), .05f, .2f, Brass).Part().Cone(new(-.98f, -.42f, .70f), new(-1, -.425f, .715f), .15f, .15f, Dark);
    }, size: 96);

    public static Sprite MountingBlock() => Prop(m =>
    {
        m.Part().Box(new(-.24f, 0, .15f), new(1.1f, .66f, .3f), new Material(Palette.Bone, Lift: -.2f, Grain: Workshop.Worn), round: .03f)
            .Part().Box(new(.12f, .04f, .42f), new(.62f, .58f, .28f), new Material(Palette.Bone, Lift: -.14f, Grain: Workshop.Worn), round: .03f)
            .Part().Box(new(.12f, -.02f, .57f), new(.5f, .46f, .03f), Velvet, round: .01f);
    }, size: 64);
}
