namespace Art.World;

/// <summary>Furniture and walls of the hill's houses.</summary>
public static partial class Colony
{
    static readonly Material Tallow = new(Palette.Bone, Lift: .08f), Pine = new(Palette.Khaki, Lift: -.12f, Grain: Workshop.Planks), Rope = new(Palette.Straw, Lift: -.10f),
        Mossy = new(Palette.Moss, Lift: -.16f, Grain: p => Surface.Noise(p.X * 40 + 300, p.Y * 40 + 300, 4, 6) > .6f ? .10f : 0);

    static readonly (string, Func<Sprite>)[] Homestead = [("ducking_stool", () => DuckingStool(isAtRest: true)), ("ducking_post", () => DuckingStool(isAtRest: false)),
        .. Enumerable.Range(0, ArmPictures).Select(i => ($"ducking_arm {i}", (Func<Sprite>)(() => DuckingArm(Tau * i / ArmPictures)))),
        ("gibbet_frame", Gibbet), ("rope_post", RopePost), ("constances_window", HerWindow),
        ("stone_bed", StoneBed), ("pumpkins", Pumpkins), ("cider_kegs", CiderKegs), ("scythes", Scythes), ("harvest_table", HarvestTable)];

    static IEnumerable<(string, Sprite)> Indoors =>
    [
        ("floor_scrubbed", ScrubbedBoards()), ("wall_limewash", Limewash()), ("wall_gaol", GaolWall()), ("duck_pond", DuckPond()), ("rush_light", RushLight()),
        ("high_pulpit", Pulpit()), ("meeting_bench", MeetingBench()), ("dipping_rack", DippingRack()), ("tallow_vat", Vat()), ("candle_bench", CandleBench()),
        ("gaol_candle", GaolCandle()), ("barred_window", BarredWindow()), ("warrant", Warrant()), ("till", Till()), ("moulds", Moulds()), ("confession", Confession()),
        ("blanket_chest", BlanketChest(open: false)), ("blanket_chest_open", BlanketChest(open: true)),
    ];

    static readonly Ramp Sanded = Palette.Fur.Under(Palette.Night, part: .4f);

    /// <summary>Draws a floor of wide pine boards.</summary>
    static Sprite ScrubbedBoards() => Surface.Ground(size: 128, (x, y) =>
    {
        int board = y / 16, iv = y % 16, joint = (x + (int)(128 * Surface.Hash(board, 3, 7))) % 128;
        if (iv == 0 || joint == 0) return new(Palette.Wood, .14f);
        if (iv is 4 or 12 && joint is 3 or 124) return new(Palette.Night, .16f);
        float vein = Surface.Noise(x * .22f + 40 * board, iv * 1.7f + 60, 2, 5);
        return new(Sanded, .29f + .035f * Surface.Hash(board, 1, 4) + (vein > .70f ? -.035f : 0), iv == 15 ? 0 : .4f);
    });

    /// <summary>Draws limewash between dark timbers.</summary>
    static Sprite Limewash() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 1280) % 128;
        int post = x % 64;
        float brace = Abs(x % 128 - 64 - (y - 8) * .62f - 6);
        if (y < 6 || y is > 43 and < 49 || y > 67 || post < 6 || brace < 2.6f && x > 70 && y < 44)
            return new(Palette.Wood, y is 0 or 44 || post == 0 ? .34f : (x + y * 7) % 23 == 0 ? .14f : .22f, Height: 1.6f);
        if (y >= 49) return new(Palette.Fur, x % 9 == 0 ? .12f : .27f + .03f * Surface.Hash(x / 9, 4, 3), Height: .6f);
        float patch = Surface.Noise(x + (x > 100 ? -128 : 0) + 300, y, 17, 6);
        return new(Palette.Bone, patch > .76f ? .32f : .43f + (patch < .3f ? .025f : 0) - .0014f * y, Height: .4f);
    });

    /// <summary>Draws a wall of field stones.</summary>
    static Sprite GaolWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 1280) % 128;
        int row = y / 12, wide = 16, u = (x + row % 2 * 8) % 128, stone = u / wide;
        float cx = u % wide - 7.5f - 2 * (Surface.Hash(stone, row, 5) - .5f), cy = y % 12 - 5.5f, d = cx * cx / 58 + cy * cy / 29;
        if (d > 1) return new(Palette.Felt, .15f);
        return new(Surface.Hash(stone, row, 8) > .78f ? Palette.Felt : Palette.Stone, .25f + .08f * Surface.Hash(stone, row, 3) - .05f * d, 2.4f * (1 - d));
    });

    static readonly (int X, int Y, int Size)[] Pads =
        [(58, 44, 10), (74, 38, 7), (50, 58, 6), (168, 90, 11), (186, 82, 7), (176, 104, 6), (150, 101, 5), (178, 46, 6), (60, 92, 7)];

    static Sprite DuckPond()
    {
        const int W = 230, H = 132;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x - W / 2f) / (W / 2f - 4),
                dy = (y - H / 2f) / (H / 2f - 4),
                a = Atan2(dy, dx),
                d = Sqrt(dx * dx + dy * dy) * (1 + .045f * Sin(a * 3 + 1) + .03f * Sin(a * 7));
            if (d > 1) return default;
            if (d > .93f) return new(Palette.Moss, Surface.Noise(x, y, 4, 3) > .5f ? .42f : .30f, Height: 2);
            if (d > .86f) return new(Palette.Fur, dy < 0 ? .20f : .34f, 1.4f * (d - .86f) / .07f);
            if (d > .82f) return new(Palette.Teal, .06f); // the bank hangs over
            foreach (var (px, py, size) in Pads)
            {
                float u = (x - px) / (float)size, v = (y - py) * 1.5f / size, far = u * u + v * v;
                if (far > 1 || u > 0 && Abs(v) < u * .35f) continue;
                return new(Palette.Moss, far > .72f ? .20f : u + v < -.4f ? .46f : .37f, Height: .5f);
            }
            float ripple = Surface.Noise(x * .35f, y * 1.6f + 30, 6, 4);
            return new(Palette.Teal, (ripple switch { > .74f => .36f, < .26f => .22f, _ => .27f }) + (d > .7f ? -.05f : 0) + .04f * (dy < -.2f ? 1 : 0), Height: .3f);
        }).Centred();
    }

    const int ArmPictures = 24; // DuckingStool.cs counts on it

    static Sprite DuckingStool(bool isAtRest) => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .30f, -.16f, 0), new(s * .10f, 0, 1.0f), .07f, .06f, Rail).Part().Limb(new(s * .30f, .26f, 0), new(s * .10f, .05f, 1.0f), .06f, .05f, Rail);
        m.Part(.01f).Cone(new(0, -.14f, 1.0f), new(0, .14f, 1.0f), .11f, .11f, Iron);
        if (!isAtRest) return;
        m.Part().Limb(new(-1.42f, -.1f, .66f), new(1.62f, .12f, 1.34f), .075f, .06f, Bark);
        m.Part().Blob(new(-1.42f, -.1f, .58f), new(.20f, .16f, .20f), Stone).Part(.01f).Limb(new(-1.42f, -.1f, .84f), new(-1.42f, -.1f, .40f), .02f, .02f, Rope);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(1.58f, .12f, 1.34f), new(1.58f + s * .24f, .08f, .96f), .018f, .018f, Rope);
        m.Part().Box(new(1.58f, .06f, .60f), new(.56f, .42f, .06f), Board, round: .01f).Part().Box(new(1.58f, .26f, .84f), new(.56f, .06f, .50f), Board, round: .01f);
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(1.58f + s * .26f, -.12f, .36f), new(1.58f + s * .26f, -.12f, .80f), .032f, .032f, Rail)
                .Part().Limb(new(1.58f + s * .26f, -.14f, .80f), new(1.58f + s * .26f, .24f, .82f), .03f, .03f, Rail);
        m.Part(.01f).Limb(new(1.32f, -.14f, .74f), new(1.84f, -.14f, .74f), .028f, .028f, Homespun);
    }, size: 192);

    /// <summary>Draws the stool's arm while it sweeps round. It is seen equally long in all directions, since it strikes so far in each.</summary>
    static Sprite DuckingArm(float turn) => Prop(m =>
    {
        const float Length = 4.2f, Foreshortening = .588f, High = 1;
        Vector3 way = new(Cos(turn), Sin(turn) / Foreshortening, 0), aside = new(-Sin(turn), Cos(turn), 0), end = way * (Length - .3f) + new Vector3(0, 0, High);
        m.Part().Limb(way * -1.1f + new Vector3(0, 0, High), end, .09f, .07f, Bark).Part().Blob(way * -1.1f + new Vector3(0, 0, High - .1f), new(.22f, .18f, .22f), Stone);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(end, end + aside * (s * .26f) + new Vector3(0, 0, -.42f), .02f, .02f, Rope);
        m.Part().Box(end + new Vector3(0, 0, -.46f), new(.60f, .46f, .07f), Board, round: .01f).Part().Box(end + new Vector3(0, .22f, -.22f), new(.60f, .06f, .48f), Board, .01f);
    }, size: 416);

    /// <summary>Draws a gibbet for four ropes.</summary>
    static Sprite Gibbet() => Prop(m =>
    {
        Material beam = new(Palette.Wood, Lift: -.08f, Grain: Workshop.Planks);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Box(new(s * 2.7f, 0, .10f), new(.9f, .5f, .20f), beam, round: .02f).Part().Limb(new(s * 2.7f, 0, 0), new(s * 2.7f, 0, 3.2f), .14f, .12f, beam);
            m.Part().Limb(new(s * 2.66f, 0, 2.3f), new(s * 1.9f, 0, 3.08f), .08f, .08f, beam).Part().Limb(new(s * 2.7f, -.02f, .7f), new(s * 3.14f, -.1f, .1f), .07f, .07f, beam);
        }
        m.Part().Limb(new(-3.1f, 0, 3.12f), new(3.1f, 0, 3.12f), .13f, .13f, beam);
        foreach (float x in (float[])[-1.65f, -.55f, .55f, 1.65f])
        {
            m.Part(.01f).Limb(new(x - .07f, -.02f, 3.12f), new(x + .07f, -.02f, 3.12f), .16f, .16f, Rope).Part().Limb(new(x, -.1f, 3.02f), new(x, -.1f, 2.36f), .03f, .03f, Rope);
            m.Part(.01f).Tube([.. Enumerable.Range(0, 11).Select(i => new Vector3(x + .13f * Sin(i * PI / 5), -.1f, 2.16f + .17f * Cos(i * PI / 5)))], .028f, .028f, Rope);
        }
        m.Part(.02f).Limb(new(2.2f, -.04f, 3.34f), new(2.34f, -.06f, 3.38f), .09f, .06f, Iron).Ball(new(2.38f, -.08f, 3.48f), .06f, Iron)
            .Limb(new(2.2f, -.04f, 3.34f), new(2.02f, -.02f, 3.26f), .06f, .02f, Iron);
    }, size: 288);

    static Sprite RopePost() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(-.04f, 0, 1.30f), .12f, .10f, Rail).Part().Limb(new(-.24f, -.06f, .92f), new(.20f, -.06f, .96f), .04f, .04f, Iron);
        for (int i = 0; i < 5; i++) m.Part(.005f).Cone(new(-.02f, 0, .56f + .07f * i), new(-.02f, 0, .61f + .07f * i), .15f, .15f, Rope);
        m.Part().Limb(new(-.06f, -.02f, 1.26f), new(.30f, .3f, 1.74f), .028f, .02f, Rope);
        m.Part(.01f)
            .Tube([.. Enumerable.Range(0, 14).Select(i => new Vector3(.24f + (.20f - .006f * i) * Cos(i * .9f), -.2f + .14f * Sin(i * .9f), .04f + .01f * i))], .035f, .03f, Rope);
    }, size: 96);

    /// <summary>Draws a lit window.</summary>
    static Sprite HerWindow() => Prop(m =>
    {
        Material clap = new(Palette.Leather, Lift: -.10f, Grain: p => (p.Z + 9) % .15f < .03f ? -.2f : 0),
            shingle = new(Palette.Fur, Lift: -.10f, Grain: p => (p.Y + 9) % .16f < .035f ? -.2f : .06f * Surface.Hash((int)((p.X + 9) * 5), (int)((p.Y + 9) * 6)));
        m.Part().Box(new(0, .5f, .95f), new(3.4f, 1.3f, 1.90f), clap, round: .01f).At(Frame.World.Move(0, .06f, 2.20f).Turn(pitch: -.62f))
            .Part().Box(default, new(3.8f, 1.5f, .10f), shingle, round: .01f).At(Frame.World);
        m.Part().Box(new(-1.0f, .72f, 2.8f), new(.62f, .5f, 1.0f), Stone, round: .01f).Part().Box(new(-1.0f, -.17f, .80f), new(.70f, .06f, 1.58f), Board, round: .01f)
            .Part().Ball(new(-.82f, -.22f, .56f), .035f, Iron);
        m.Part().Box(new(.62f, -.17f, .86f), new(1.12f, .06f, .72f), Rail, round: .01f).Part().Box(new(.62f, -.20f, .86f), new(.98f, .04f, .60f),
            new Material(Palette.Flame, Glow: .95f, Lift: .10f), round: 0);
        foreach (float x in (float[])[.30f, .62f, .94f]) m.Part().Limb(new(x, -.23f, .58f), new(x, -.23f, 1.14f), .014f, .014f, Rail);
        m.Part().Box(new(.62f, -.30f, .50f), new(1.24f, .24f, .08f), Board, round: .01f).Part().Limb(new(.62f, -.30f, .54f), new(.58f, -.30f, .80f), .05f, .05f, Tallow)
            .Flame(new(.57f, -.30f, .84f), size: 1.3f);
        for (int i = 0; i < 5; i++)
            m.Part(.02f).Ball(new(1.4f + .08f * (i % 2), -.34f, .10f + .11f * i), .10f, Mossy)
                .Ball(new(1.42f - .05f * (i % 2), -.42f, .14f + .11f * i), .04f, new Material(Palette.Blood, Lift: .14f));
    }, size: 320, scale: 1.2f);

    static Sprite StoneBed() => Prop(m =>
    {
        foreach (float x in (float[])[-.8f, .8f]) m.Part().Box(new(x, 0, .18f), new(.34f, .76f, .36f), Stone, round: .03f);
        m.Part().Box(new(0, 0, .44f), new(2.3f, .96f, .18f), new Material(Palette.Stone, Lift: .08f, Grain: Workshop.Worn), round: .04f)
            .Part(.04f).Blob(new(.05f, 0, .53f), new(.84f, .32f, .05f), Mossy).Part(.03f).Blob(new(-.74f, 0, .56f), new(.20f, .28f, .08f), Linen);
    }, size: 128);

    static Sprite RushLight() => Prop(m =>
    {
        m.Part(.01f).Cone(new(0, 0, 0), new(0, 0, .10f), .17f, .13f, Board).Part().Limb(new(0, 0, .08f), new(0, 0, .66f), .025f, .022f, Iron)
            .Part(.005f).Limb(new(-.10f, 0, .62f), new(.10f, 0, .70f), .026f, .026f, Iron);
        m.Part().Limb(new(-.16f, -.02f, .54f), new(.14f, -.02f, .86f), .020f, .018f, Rope).Flame(new(.15f, -.02f, .90f), size: 1.0f);
    }, size: 64);

    static Sprite Pulpit() => Prop(m =>
    {
        m.Part().Cone(new(0, .1f, 0), new(0, .1f, .80f), .30f, .22f, Board);
        for (int i = 0; i < 4; i++) m.Part().Box(new(.98f - .15f * i, .2f, .16f + .20f * i), new(.34f, .5f, .08f), Pine, round: .01f);
        m.Part().Limb(new(1.22f, -.06f, .82f), new(.58f, -.06f, 1.56f), .04f, .04f, Board).Part().Limb(new(1.20f, -.06f, 0), new(1.20f, -.06f, .84f), .045f, .04f, Board);
        m.Part(.02f).Cone(new(0, .1f, .76f), new(0, .1f, 1.50f), .62f, .70f, new Material(Palette.Wood, Lift: .04f,
            Grain: p => (Atan2(p.Y - .1f, p.X) + 9) % .785f < .07f || p.Z is < .86f or > 1.42f ? -.14f : 0)).Part().Cone(new(0, .1f, 1.50f), new(0, .1f, 1.58f), .76f, .76f, Board);
        m.Part().Box(new(0, .62f, 1.9f), new(.92f, .10f, 1.4f), Board, round: .01f).Part(.02f).Cone(new(0, .2f, 2.54f), new(0, .2f, 2.66f), .82f, .74f, Board)
            .Cone(new(0, .2f, 2.66f), new(0, .2f, 2.90f), .44f, .08f, Board);
        m.At(Frame.World.Move(0, -.34f, 1.66f).Turn(pitch: .5f)).Part().Box(default, new(.50f, .34f, .07f), Homespun, round: .02f)
            .Part(.01f).Box(new(0, 0, .05f), new(.44f, .28f, .05f), Linen, round: .01f).At(Frame.World)
            .Part(.01f).Limb(new(.52f, -.36f, 1.58f), new(.52f, -.36f, 1.74f), .035f, .035f, Tallow).Flame(new(.52f, -.36f, 1.78f), size: .9f);
    }, size: 192);

    /// <summary>Draws a bench without a back.</summary>
    static Sprite MeetingBench() => Prop(m =>
    {
        foreach (float x in (float[])[-1.1f, 0, 1.1f]) m.Part().Box(new(x, 0, .20f), new(.08f, .40f, .40f), Board, round: .01f);
        m.Part().Box(new(0, 0, .44f), new(2.7f, .46f, .08f), Pine, round: .01f).Part(.01f).Box(new(.72f, .02f, .50f), new(.24f, .18f, .05f), Homespun, round: .01f)
            .Part(.03f).Blob(new(-.66f, 0, .53f), new(.16f, .12f, .09f), new Material(Palette.Violet, Lift: -.06f))
            .Limb(new(-.74f, -.02f, .58f), new(-.56f, -.1f, .66f), .014f, .010f, Tallow).Limb(new(-.58f, -.02f, .58f), new(-.74f, -.1f, .68f), .014f, .010f, Tallow);
    }, size: 128);

    static Sprite DippingRack() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            foreach (float y in (float[])[-.16f, .20f]) m.Part().Limb(new(s * 1.12f, y * 1.6f, 0), new(s * 1.08f, y * .6f, 1.40f), .045f, .04f, Board);
        foreach (var (y, z) in ((float, float)[])[(.14f, 1.36f), (-.12f, 1.02f)])
        {
            m.Part().Limb(new(-1.14f, y, z), new(1.14f, y, z), .035f, .035f, Pine);
            for (int i = 0; i < 12; i++)
                if ((i * 7 + (int)(z * 9)) % 11 != 3)
                    m.Part(.005f).Limb(new(-.98f + i * .178f, y - .03f, z - .02f), new(-.98f + i * .178f, y - .03f, z - .12f), .012f, .012f, Linen)
                        .Limb(new(-.98f + i * .178f, y - .03f, z - .14f), new(-.98f + i * .178f, y - .03f, z - .38f - .06f * (i % 3)), .034f, .048f,
                        i % 5 == 0 ? new Material(Palette.Gold, Lift: .06f) : Tallow);
        }
        m.Part(.02f).Blob(new(-.3f, -.18f, .02f), new(.5f, .14f, .03f), Tallow);
    }, size: 128);

    static Sprite Vat() => Prop(m =>
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 12; i++)
                m.Part(.01f).Blob(new(.66f * Cos((i + row * .5f) * PI / 6), .46f * Sin((i + row * .5f) * PI / 6), .10f + row * .15f), new(.19f, .15f, .09f),
                    new Material(Palette.Leather, Lift: -.12f + .08f * Surface.Hash(i, row, 3)));
        m.Part(.02f).Blob(new(0, -.52f, .18f), new(.24f, .10f, .16f), Flame).Blob(new(0, -.58f, .14f), new(.13f, .07f, .09f), Heart);
        m.Part(.01f).Cone(new(0, 0, .44f), new(0, 0, .92f), .52f, .64f, Iron).Cone(new(0, 0, .90f), new(0, 0, .96f), .69f, .69f, Iron)
            .Part().Blob(new(0, 0, .95f), new(.58f, .54f, .03f), new Material(Palette.Gold, Gloss: .3f, Lift: .04f));
        for (int i = 0; i < 5; i++) m.Part(.01f).Ball(new(.30f * Cos(i * 2.1f), .26f * Sin(i * 2.1f), .98f), .05f, Tallow);
        m.Part().Limb(new(.16f, .05f, .96f), new(.52f, .22f, 1.52f), .028f, .028f, Pine).Part(.03f).Limb(new(-.54f, -.36f, .92f), new(-.58f, -.42f, .52f), .05f, .03f, Tallow);
    }, size: 128);

    static Sprite CandleBench() => Prop(m =>
    {
        Workshop.Legs(m, 1.06f, .28f, .56f, Board, thick: .05f);
        m.Part().Box(new(0, 0, .60f), new(2.4f, .80f, .09f), Pine, round: .01f);
        for (int i = 0; i < 13; i++)
            m.Part(.005f).Limb(new(-1.02f + i * .095f, -.20f, .69f), new(-1.02f + i * .095f, .20f, .69f), .038f, .034f,
                i % 4 == 1 ? new Material(Palette.Gold, Lift: .06f) : Tallow);
        m.Part(.01f).Cone(new(.50f, .10f, .64f), new(.50f, .10f, .86f), .15f, .18f, Iron).Part().Limb(new(.74f, -.22f, .66f), new(1.02f, -.08f, .66f), .02f, .016f, Iron)
            .Part(.01f).Ball(new(.92f, .18f, .74f), .12f, Linen);
        m.Part(.02f).Blob(new(-.3f, -.36f, .04f), new(.34f, .10f, .04f), Tallow);
    }, size: 128);

    /// <summary>Draws a candle as thick as an arm.</summary>
    static Sprite GaolCandle() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, .06f, 0), new(0, .06f, .30f), .40f, .47f, Board).Cone(new(0, .06f, .30f), new(0, .06f, .60f), .47f, .40f, Board);
        foreach (float z in (float[])[.12f, .46f]) m.Part().Cone(new(0, .06f, z), new(0, .06f, z + .05f), .48f, .48f, Iron);
        m.Part(.05f).Cone(new(0, .04f, .58f), new(0, .04f, 2.02f), .33f, .28f, Tallow).Blob(new(0, .04f, .62f), new(.46f, .40f, .12f), Tallow);
        foreach (var (x, from, to) in ((float, float, float)[])[(-.27f, 1.92f, 1.0f), (-.12f, 1.96f, 1.50f), (.16f, 1.96f, 1.62f), (.28f, 1.86f, .84f), (-.34f, .74f, .34f),
            (.22f, .70f, .20f)])
            m.Part(.02f).Limb(new(x, -.14f - .16f * (1 - Abs(x) * 2), from), new(x * 1.12f, -.24f - .18f * (1 - Abs(x) * 2), to), .06f, .075f, Tallow);
        m.Flame(new(0, .02f, 2.06f), size: 2.3f);
        foreach (var (x, z, width, height) in ((float, float, int, int)[])[(0, 1.42f, 8, 8), (0, 1.10f, 2, 14), (.08f, .90f, 4, 2), (.06f, .78f, 3, 2)])
            m.Mark(new(x, -.60f, z - .12f), Palette.Wood[0], width, height); // the key
        m.Mark(new(0, -.60f, 1.30f), Palette.Bone[3], 4, 4);
    }, size: 128);

    static Sprite BarredWindow() => Prop(m =>
    {
        m.Part().Box(new(0, .02f, .50f), new(1.30f, .14f, 1.0f), Stone, round: .03f).Part().Box(new(0, -.06f, .50f), new(1.02f, .05f, .74f),
            new Material(Palette.Flame, Glow: .85f, Lift: -.02f, Grain: p => (p.Z - .5f) * .5f), round: 0);
        m.Part(.02f).Blob(new(-.26f, -.09f, .22f), new(.12f, .03f, .16f), Dark).Blob(new(.06f, -.09f, .18f), new(.13f, .03f, .15f), Dark)
            .Blob(new(.34f, -.09f, .21f), new(.11f, .03f, .16f), Dark).Part(.01f).Cone(new(.06f, -.09f, .30f), new(.06f, -.09f, .44f), .09f, .06f, Dark);
        foreach (float x in (float[])[-.34f, -.11f, .12f, .35f]) m.Part().Limb(new(x, -.14f, .12f), new(x, -.14f, .90f), .030f, .030f, Iron);
        m.Part().Limb(new(-.50f, -.15f, .52f), new(.50f, -.15f, .52f), .024f, .024f, Iron);
    }, size: 96, pitch: 8);

    static Sprite Warrant() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .34f), new(.46f, .04f, .60f), Linen, round: .02f).Part(.01f).Ball(new(.08f, -.05f, .12f), .06f, new Material(Palette.Blood, Gloss: .2f))
            .Part(.005f).Ball(new(0, -.05f, .61f), .03f, Iron);
        for (int i = 0; i < 5; i++) m.Mark(new(i == 4 ? -.05f : 0, -.05f, .54f - .08f * i), Palette.Bone[1], i switch { 0 => 9, 4 => 6, _ => 11 }, 1);
    }, size: 64, pitch: 8);

    static Sprite Till() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .44f), new(1.9f, .62f, .88f), new Material(Palette.Wood, Lift: .02f, Grain: p => (p.X + 9) % .38f < .035f ? -.18f : 0), round: .01f)
            .Part().Box(new(0, 0, .92f), new(2.06f, .78f, .08f), Pine, round: .01f);
        m.Part(.01f).Box(new(.46f, .06f, 1.05f), new(.54f, .36f, .20f), Board, round: .02f).Part().Box(new(.46f, -.20f, 1.01f), new(.46f, .24f, .09f), Dark, round: .01f)
            .Mark(new(.40f, -.26f, 1.06f), Palette.Gold[4], 2, 1).Part(.01f).Limb(new(-.62f, 0, .96f), new(-.62f, 0, 1.28f), .02f, .02f, Iron)
            .Limb(new(-.86f, 0, 1.28f), new(-.38f, 0, 1.24f), .018f, .018f, Iron).Cone(new(-.86f, 0, 1.06f), new(-.86f, 0, 1.09f), .08f, .12f, Iron)
            .Cone(new(-.38f, 0, 1.02f), new(-.38f, 0, 1.05f), .08f, .12f, Iron);
        m.Part(.01f).Box(new(-.30f, -.46f, .06f), new(.44f, .28f, .10f), Board, round: .02f).Mark(new(-.1f, -.62f, .02f), Palette.Gold[3], 2, 1)
            .Mark(new(.2f, -.6f, .02f), Palette.Gold[3], 2, 1);
    }, size: 128);

    static Sprite Moulds() => Prop(m =>
    {
        m.Part(.01f).Box(new(0, .06f, .26f), new(1.3f, .60f, .52f), Board, round: .02f).Part().Box(new(0, .06f, .53f), new(1.14f, .46f, .03f), Dark, round: 0);
        for (int i = 0; i < 8; i++)
            m.Part(.01f).Limb(new(-.44f + .12f * i, .2f - .1f * (i % 3), .48f), new(-.48f + .14f * i, .1f - .08f * (i % 2), .78f + .08f * (i % 3)), .035f, .03f, Tallow)
                .Ball(new(-.48f + .14f * i, .1f - .08f * (i % 2), .80f + .08f * (i % 3)), .055f, Tallow);
        Workshop.SkullAt(m, new(.34f, -.32f, 0), 1, -1);
        for (int i = 0; i < 4; i++) m.Part(.01f).Limb(new(-.52f, -.26f, .06f + .001f * i), new(-.2f - .06f * i, -.44f + .06f * i, .06f), .03f, .026f, Tallow);
    }, size: 96);

    /// <summary>Draws a written confession without a name.</summary>
    static Sprite Confession() => Prop(m =>
    {
        Workshop.Legs(m, .82f, .30f, .66f, Board, thick: .045f);
        m.Part().Box(new(0, 0, .70f), new(1.9f, .82f, .09f), Pine, round: .01f).Part().Box(new(.46f, -.36f, .58f), new(.60f, .06f, .16f), Board, round: .01f)
            .Mark(new(.46f, -.42f, .58f), Palette.Night[4], 2, 1);
        m.Part(.01f).Box(new(-.12f, -.06f, .76f), new(.56f, .46f, .03f), Linen, round: 0);
        for (int i = 0; i < 5; i++) m.Mark(new(-.14f, .10f - .08f * i, .78f), Palette.Bone[1], i == 4 ? 5 : 13, 1);
        m.Part(.01f).Cone(new(.40f, .12f, .74f), new(.40f, .12f, .86f), .08f, .06f, Iron).Limb(new(.40f, .12f, .86f), new(.62f, .18f, 1.18f), .012f, .03f, Linen)
            .Part(.01f).Cone(new(-.70f, .14f, .74f), new(-.70f, .14f, .78f), .12f, .13f, Iron).Limb(new(-.70f, .14f, .78f), new(-.70f, .14f, .98f), .045f, .045f, Tallow)
            .Flame(new(-.70f, .14f, 1.02f), size: 1);
        m.Part(.01f).Box(new(.72f, -.06f, .80f), new(.30f, .36f, .12f), Homespun, round: .02f);
    }, size: 128);

    static Sprite BlanketChest(bool open) => Prop(m =>
    {
        Material paint = new(Palette.Blood, Lift: -.16f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, .28f), new(1.06f, .54f, .46f), paint, round: .01f).Part().Box(new(0, 0, .04f), new(1.10f, .58f, .08f), Board, round: .01f);
        foreach (float x in (float[])[-.28f, .28f])
            m.Part(.005f).Box(new(x, -.28f, .30f), new(.34f, .02f, .28f), Pine, round: .01f).Mark(new(x, -.30f, .30f), Palette.Moss[2], 3, 3)
                .Mark(new(x, -.30f, .34f), Palette.Blood[4], 1, 1);
        if (open)
            m.Part(.03f).Box(new(-.1f, 0, .52f), new(.76f, .38f, .10f), Linen, round: .04f).Part(.02f).Box(new(.1f, -.04f, .58f), new(.50f, .30f, .06f),
                new Material(Palette.Violet, Lift: -.04f), round: .03f).At(Frame.World.Move(0, .28f, .52f).Turn(pitch: -1.3f))
                .Part().Box(new(0, -.28f, 0), new(1.12f, .58f, .07f), paint, round: .01f).At(Frame.World);
        else m.Part().Box(new(0, 0, .54f), new(1.12f, .60f, .07f), paint, round: .01f).Part(.02f).Box(new(.22f, .04f, .60f), new(.42f, .36f, .06f), Linen, round: .03f);
    }, size: 96);
}
