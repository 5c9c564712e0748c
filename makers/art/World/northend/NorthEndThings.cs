namespace Art.World;

/// <summary>Draws things of the ghouls who live under the trolley line: stoves, signals, front doors.</summary>
public static class NorthEndThings
{
    static readonly Material Painted = new(Palette.Frost, Lift: -.40f, Grain: Workshop.Planks), Copper = new(Palette.Leather, Gloss: .45f, Lift: -.02f),
        Brass = new(Palette.Gold, Gloss: .3f, Lift: -.06f), Iron = new(Palette.Steel, Gloss: .15f, Lift: -.22f),
        Brick = new(Palette.Leather, Lift: -.05f, Grain: p => NorthEnd.Bricks(p, 7, .28f)),
        Linen = new(Palette.Bone, Lift: -.16f), Dripping = new(Palette.Gold, Gloss: .3f, Lift: -.30f), Oak = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Fire = new(Palette.Flame, Glow: 1, Lift: .05f), Silver = new(Palette.Steel, Gloss: .6f, Lift: .06f), China = new(Palette.Bone, Gloss: .3f);

    public static (string, Sprite)[] All() =>
    [
        ("crossing_bell", CrossingBell()), ("grease", Grease().Centred()), ("supper_table", SupperTable()), ("organ_horn", OrganHorn()),
        ("greeting_arch", GreetingArch()), ("hat_heap", HatHeap()), ("hat_stand", HatStand()), ("dumb_waiter", DumbWaiter()),
        ("stop_sign", StopSign()), ("napkin_dresser", NapkinDresser()), ("stock_pot", StockPot()), ("rinds_stove", RindsStove()),
        ("trolley_track", TrolleyTrack().Centred()), ("place_cards", PlaceCards().Centred()),
        ("running_trolley", RunningTrolley(isGreeting: false)), ("greeting_trolley", RunningTrolley(isGreeting: true)), ("frosts_gloves", Gloves()),
    ];

    /// <summary>Draws a lit trolley with passengers, who lift their hats if it greets.</summary>
    static Sprite RunningTrolley(bool isGreeting) => Prop(m =>
    {
        Material red = new(Palette.Blood, Gloss: .2f, Lift: .04f, Grain: p => Abs(p.Z - .74f) < .03f ? .24f : 0),
            pane = new(Palette.Gold, Glow: 1, Lift: .42f),
            who = new(Palette.Night, Lift: -.3f),
            roof = new(Palette.Night, Lift: .02f);
        // wheels
        foreach (float x in (float[])[-1.3f, -.86f, .86f, 1.3f]) m.Part().Cone(new(x, -.44f, .17f), new(x, -.38f, .17f), .17f, .17f, Iron);
        m.Part().Box(new(0, 0, .30f), new(3.4f, .86f, .12f), Iron, round: .02f).Part().Box(new(0, 0, .72f), new(3.7f, .96f, .76f), red, round: .06f)
            .Part().Box(new(0, 0, 1.36f), new(3.6f, .90f, .56f), new Material(Palette.Bone, Lift: -.14f), round: .04f);
        for (int i = 0; i < 7; i++)
        {
            float x = -1.47f + i * .49f;
            // a window, and a passenger
            m.Part().Box(new(x, -.46f, 1.36f), new(.36f, .03f, .40f), pane, round: .01f);
            if (i % 3 == 1) continue;
            m.Part().Blob(new(x + .03f, -.49f, 1.34f), new(.07f, .02f, .09f), who).Blob(new(x + .03f, -.49f, 1.22f), new(.12f, .02f, .07f), who);
            Vector3 hat = isGreeting ? new(x + .13f, -.50f, 1.49f) : new(x + .03f, -.50f, 1.42f);
            m.Part().Box(hat, new(.20f, .02f, .03f), who, round: 0).Box(hat + new Vector3(0, 0, .04f), new(.11f, .02f, .07f), who, round: 0);
            if (isGreeting) m.Part().Limb(new(x + .12f, -.50f, 1.24f), hat, .02f, .02f, who);
        }
        m.Part().Box(new(0, 0, 1.72f), new(3.84f, 1.06f, .12f), roof, round: .05f).Part().Box(new(0, .06f, 1.84f), new(2.9f, .5f, .14f), Brass, round: .04f);
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Ball(new(side * 1.86f, -.10f, .80f), .12f, Fire);
    }, size: 224);

    static Sprite Gloves() => Prop(m =>
    {
        Material kid = new(Palette.Violet, Gloss: .1f, Glow: .25f, Lift: .18f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(side * .22f, .12f, .22f), new(side * .18f, -.06f, .16f), .06f, .075f, kid);
            for (int i = 0; i < 4; i++)
                m.Part().Limb(new(side * (.12f + i * .035f), -.08f, .15f), new(side * (.09f + i * .05f), -.22f, i % 2 == 0 ? .12f : .05f), .024f, .018f, kid);
        }
    }, size: 64);

    static Sprite CrossingBell() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .14f), .26f, .18f, Iron).Part().Limb(new(0, 0, .1f), new(0, 0, 2.1f), .05f, .045f,
            new Material(Palette.Bone, Lift: -.10f, Grain: p => (p.Z + p.X * .3f) % .5f < .25f ? -.44f : 0));
        m.Part(.02f).Blob(new(0, 0, 2.18f), new(.24f, .20f, .17f), Brass).Part().Cone(new(0, 0, 2.08f), new(0, 0, 2.12f), .27f, .25f, Brass);
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(0, 0, 1.62f), new(side * .30f, -.02f, 1.62f), .03f, .03f, Iron)
                .Part().Cone(new(side * .30f, 0, 1.62f), new(side * .30f, -.08f, 1.62f), .17f, .17f, Iron)
                .Part().Ball(new(side * .30f, -.06f, 1.62f), .115f, new Material(Palette.Blood, Glow: 1, Lift: .22f));
        m.Part().Box(new(0, -.06f, 1.26f), new(.56f, .04f, .18f), Linen, round: .01f).Mark(new(0, -.1f, 1.28f), Palette.Blood[2], 12, 1);
    }, size: 128);

    /// <summary>Draws a puddle of grease.</summary>
    static Sprite Grease() => Surface.Paint(100, 58, Surface.Flat, (x, y) =>
    {
        static float Thick(float x, float y) // how thick the grease is: several drops that have run together
        {
            float sum = 0;
            foreach (var (dx, dy, size) in ((float, float, float)[])[(34, 31, 18), (64, 24, 14), (54, 43, 10), (81, 35, 8), (13, 39, 5), (91, 17, 2.6f), (22, 6, 2.6f)])
                sum += size * size / ((x - dx) * (x - dx) + (y - dy) * (y - dy) * 2.2f + 1);
            return sum;
        }

        float thick = Thick(x, y), slope = Thick(x - 1.5f, y - 1.5f) - thick; // below 0 where the grease slopes towards the light
        if (thick < 1) return default;
        if (thick < 1.12f) return new(Palette.Gold, .09f, Height: 1);
        float film = Surface.Noise(x * .7f, y * 2 + 60, 9, 12);
        bool isLit = thick is > 1.25f and < 1.55f && slope < -.05f || thick > 2.4f && Surface.Noise(x, y * 1.8f, 5, 6) > .86f;
        return new(Palette.Gold, isLit ? .46f : thick < 1.3f ? .16f : film > .62f ? .25f : .20f, Min(.7f, thick - 1), isLit ? .05f : 0);
    });

    /// <summary>Draws a table that is laid for supper.</summary>
    static Sprite SupperTable() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .68f), new(5.7f, 1.1f, .10f), Linen, round: .02f).Part().Box(new(.2f, -.54f, .50f), new(5.2f, .05f, .34f),
            new Material(Palette.Bone, Lift: -.18f, Grain: p => Sin(p.X * 12) > .6f ? -.08f : 0), round: .02f);
        foreach (float x in (float[])[-2.6f, -.9f, .9f, 2.6f]) m.Part().Limb(new(x, -.42f, .6f), new(x, -.42f, .04f), .07f, .05f, Oak);
        for (int i = 0; i < 5; i++)
        {
            float x = -2.2f + i * 1.1f;
            m.Part().Cone(new(x, -.24f, .73f), new(x, -.24f, .76f), .20f, .23f, new Material(Palette.Frost, Gloss: .3f, Lift: -.04f))
                .Part().Cone(new(x, -.24f, .76f), new(x, -.24f, .775f), .13f, .13f, China).Part().Limb(new(x - .32f, -.34f, .75f), new(x - .32f, -.12f, .75f), .02f, .02f, Silver)
                .Part().Limb(new(x + .32f, -.34f, .75f), new(x + .32f, -.12f, .75f), .02f, .02f, Silver);
            m.Part(.01f).Cone(new(x, -.22f, .78f), new(x, -.22f, .98f), .10f, .01f, Linen);
        }
        foreach (float x in (float[])[-1.64f, 1.66f])
            m.Part().Cone(new(x, .2f, .73f), new(x, .2f, .78f), .11f, .07f, Brass).Part().Limb(new(x, .2f, .78f), new(x, .2f, 1.08f), .045f, .04f, Linen).Flame(new(x, .2f, 1.12f));
        m.Part(.02f).Blob(new(-.5f, .22f, .84f), new(.26f, .18f, .12f), Dripping).Part().Limb(new(.6f, .24f, .78f), new(.6f, .24f, 1.06f), .07f, .04f,
            new Material(Palette.Moss, Gloss: .5f, Lift: .02f));
    }, size: 224);

    static Sprite OrganHorn() => Prop(m =>
    {
        Material bone = new(Palette.Bone, Gloss: .2f, Lift: -.12f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .34f, .26f, bone)
            .Part(.03f).Tube([new(0, .04f, .1f), new(.04f, .10f, .5f), new(.02f, .10f, .84f), new(0, -.04f, 1.06f)], .13f, .16f, bone)
            .Part(.02f).Cone(new(0, 0, 1.04f), new(0, -.34f, 1.20f), .16f, .44f, Brass)
            .Part().Cone(new(0, -.33f, 1.195f), new(0, -.37f, 1.215f), .38f, .39f, new Material(Palette.Violet, Glow: .4f, Lift: -.34f));
        for (int i = 0; i < 4; i++)
            m.Part().Cone(new(.01f + .01f * i, .06f + .015f * i, .22f + i * .15f), new(.01f + .01f * i, .06f + .015f * i, .27f + i * .15f), .17f, .17f, Brass);
    }, size: 128);

    /// <summary>Draws a front door: a knocker, a mat, and a card in the frame.</summary>
    static Sprite GreetingArch() => Prop(m =>
    {
        m.Part().Box(new(0, .10f, 1.04f), new(1.5f, .06f, 2.0f), new Material(Palette.Night, Lift: -.16f), round: 0);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .96f, 0, .94f), new(.36f, .5f, 1.88f), Brick, round: .02f).Part().Box(new(side * .96f, -.02f, .08f), new(.46f, .58f, .16f), Brick, round: .02f);
            m.Part().Limb(new(side * .98f, -.26f, 1.40f), new(side * .98f, -.36f, 1.46f), .025f, .025f, Brass)
                .Part(.02f).Ball(new(side * .98f, -.36f, 1.60f), .11f, new Material(Palette.Gold, Glow: 1, Lift: .26f))
                .Part().Cone(new(side * .98f, -.36f, 1.48f), new(side * .98f, -.36f, 1.52f), .05f, .08f, Brass);
        }
        for (int i = 0; i < 9; i++)
        {
            float a = PI * (i + .5f) / 9;
            m.Part().Limb(new(.80f * Cos(a), 0, 1.86f + .56f * Sin(a)), new(1.06f * Cos(a), 0, 1.86f + .82f * Sin(a)), .14f, .16f,
                i == 4 ? new Material(Palette.Bone, Lift: -.12f) : Brick);
        }
        m.Part().Box(new(-.30f, .02f, .94f), new(.86f, .07f, 1.80f), Painted, round: .02f).Part().Ball(new(.02f, -.06f, .90f), .06f, Brass)
            .Part(.01f).Cone(new(-.30f, -.02f, 1.30f), new(-.30f, -.08f, 1.30f), .13f, .13f, Brass)
            .Part().Cone(new(-.30f, -.07f, 1.30f), new(-.30f, -.1f, 1.30f), .07f, .07f, new Material(Palette.Night));
        m.Part().Box(new(-.30f, -.03f, 1.62f), new(.40f, .03f, .14f), Linen, round: 0).Mark(new(-.30f, -.06f, 1.63f), Palette.Ink, 8, 1);
        m.Part().Box(new(0, -.56f, .03f), new(1.2f, .5f, .05f), new Material(Palette.Blood, Lift: -.42f, Grain: p => Abs(p.X) > .50f || Abs(p.Y) > .18f ? .16f : 0), round: 0);
    }, size: 192);

    /// <param name="kind">0 a bowler, 1 a top hat, 2 a boater, 3 a hat with a feather</param>
    static void Hat(Model m, Vector3 at, int kind, Ramp ramp, float tilt = 0)
    {
        Material felt = new(ramp, Gloss: .1f, Lift: .06f), band = new(ramp == Palette.Blood ? Palette.Bone : Palette.Blood, Lift: -.04f);
        m.At(Frame.World.Move(at.X, at.Y, at.Z).Turn(roll: tilt));
        if (kind == 0) m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .04f), .27f, .27f, felt).Part(.02f).Blob(new(0, 0, .08f), new(.19f, .18f, .19f), felt); // bowler
        else if (kind == 1) m.Part().Cone(new(0, 0, 0), new(0, 0, .04f), .27f, .27f, felt).Part().Cone(new(0, 0, .03f), new(0, 0, .40f), .17f, .19f, felt); // topper
        // boater
        else if (kind == 2)
            m.Part().Cone(new(0, 0, 0), new(0, 0, .03f), .30f, .30f, new Material(Palette.Straw, Lift: .06f))
                .Part().Cone(new(0, 0, .02f), new(0, 0, .18f), .18f, .18f, new Material(Palette.Straw, Lift: .06f));
        // with a feather
        else m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .03f), .34f, .34f, felt).Part(.02f).Blob(new(0, 0, .06f), new(.19f, .18f, .13f), felt)
            .Part().Limb(new(.1f, -.08f, .12f), new(.30f, -.02f, .36f), .05f, .015f, new Material(Palette.Bone, Lift: .04f));
        m.Part().Cone(new(0, 0, .035f), new(0, 0, .09f), kind == 1 ? .185f : .195f, kind == 1 ? .185f : .19f, band);
        m.At(Frame.World);
    }

    static readonly Ramp[] felts = [Palette.Night, Palette.Felt, Palette.Leather, Palette.Violet, Palette.Teal, Palette.Blood, Palette.Khaki];

    static Sprite HatHeap() => Prop(m =>
    {
        for (int i = 0; i < 22; i++)
        {
            int row = i switch { < 10 => 0, < 17 => 1, < 21 => 2, _ => 3 },
                k = i - (row switch { 0 => 0, 1 => 10, 2 => 17, _ => 21 }),
                n = row switch { 0 => 10, 1 => 7, 2 => 4, _ => 1 };
            float turn = k * 2 * PI / n + row, far = row == 3 ? 0 : .86f - .26f * row;
            Hat(m, new(far * Cos(turn) * 1.1f, far * Sin(turn) * .62f, .02f + row * .22f), (i * 5 + row) % 4, felts[(i * 3 + row) % felts.Length],
                .5f * (Surface.Hash(i, 7) - .5f) - (row < 3 ? .3f * Cos(turn) : 0));
        }
    }, size: 128);

    static Sprite HatStand() => Prop(m =>
    {
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .3f), new(.30f * Cos(i * 2.1f + .5f), .26f * Sin(i * 2.1f + .5f), .03f), .035f, .03f, Oak);
        m.Part().Limb(new(0, 0, .2f), new(0, 0, 1.9f), .045f, .035f, Oak);
        foreach (var (x, z, kind) in ((float, float, int)[])[(-.34f, 1.62f, 0), (.36f, 1.72f, 1), (0, 1.96f, 2), (-.30f, 1.08f, 3), (.30f, 1.16f, 0)])
        {
            m.Part().Limb(new(0, 0, z - .12f), new(x, -.06f, z), .022f, .02f, Oak);
            Hat(m, new(x, -.08f, z), kind, felts[(int)(z * 10) % felts.Length], x * .5f);
        }
    }, size: 144);

    static Sprite DumbWaiter() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .90f), new(1.5f, .16f, 1.8f), Painted, round: .02f).Part().Box(new(0, -.05f, .80f), new(1.06f, .06f, 1.0f),
            new Material(Palette.Flame, Glow: .35f, Lift: -.52f), round: 0);
        foreach (float x in (float[])[-.18f, .18f]) m.Part().Limb(new(x, -.08f, .5f), new(x, -.08f, 1.30f), .018f, .018f, new Material(Palette.Khaki));
        m.Part().Box(new(0, -.16f, .36f), new(1.10f, .24f, .06f), Oak, round: .01f).Part(.02f).Blob(new(0, -.18f, .44f), new(.30f, .12f, .22f), Silver)
            .Part().Ball(new(0, -.2f, .68f), .045f, Brass).Part().Box(new(.36f, -.22f, .46f), new(.20f, .03f, .14f), Linen, round: 0);
        m.Part().Box(new(0, -.08f, 1.40f), new(1.14f, .08f, .22f), Oak, round: .02f).Part().Ball(new(0, -.14f, 1.38f), .05f, Brass)
            .Part().Cone(new(-.60f, -.06f, 1.62f), new(-.60f, -.12f, 1.62f), .07f, .07f, Brass)
            .Part().Box(new(.1f, -.06f, 1.64f), new(.7f, .04f, .14f), Linen, round: 0).Mark(new(.1f, -.1f, 1.65f), Palette.Ink, 14, 1);
    }, size: 96, pitch: 8);

    static Sprite StopSign() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .22f, .15f, Iron).Part().Limb(new(0, 0, .1f), new(0, 0, 2.2f), .045f, .04f, Iron)
            .Part().Box(new(0, -.04f, 1.84f), new(.92f, .06f, .64f), new Material(Palette.Blood, Gloss: .3f, Lift: .10f), round: .04f)
            .Part().Box(new(0, -.08f, 1.84f), new(.78f, .03f, .50f), new Material(Palette.Bone, Gloss: .2f, Lift: .02f), round: .02f);
        for (int i = 0; i < 3; i++) m.Mark(new(0, -.11f, 2.0f - i * .14f), i == 1 ? Palette.Blood[3] : Palette.Ink, i == 1 ? 18 : 13, i == 1 ? 3 : 2);
        m.Part().Ball(new(0, 0, 2.30f), .07f, Brass);
    }, size: 128);

    /// <summary>Draws a dresser with an open drawer of napkins.</summary>
    static Sprite NapkinDresser() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .62f), new(2.5f, .60f, 1.20f), Painted, round: .02f).Part().Box(new(0, 0, 1.25f), new(2.64f, .68f, .07f), Oak, round: .02f);
        for (int i = 0; i < 9; i++)
        {
            float x = -.82f + i % 3 * .82f, z = .24f + i / 3 * .38f, open = i == 4 ? .26f : 0;
            m.Part().Box(new(x, -.31f - open / 2, z), new(.74f, .05f + open, .32f), new Material(Palette.Frost, Lift: -.30f), round: .01f)
                .Part().Ball(new(x, -.36f - open, z), .04f, Brass).Mark(new(x, -.37f - open, z + .09f), Palette.Bone[4], 5, 2);
            if (open > 0) m.Part().Box(new(x, -.46f, z + .15f), new(.62f, .22f, .08f), China, round: .01f).Mark(new(x, -.5f, z + .2f), Palette.Blood[3], 3, 2);
        }
        foreach (var (x, n) in ((float, int)[])[(-.84f, 5), (-.2f, 3), (.9f, 6)])
            for (int i = 0; i < n; i++)
                m.Part().Box(new(x + .02f * (i % 2), -.02f, 1.31f + i * .07f), new(.42f, .34f, .055f), i % 3 == 2 ? new Material(Palette.Bone, Lift: -.2f) : China, round: .01f);
        // a napkin that is folded into a lighthouse
        m.Part(.01f).Cone(new(.36f, -.04f, 1.28f), new(.36f, -.04f, 1.66f), .11f, .05f, China)
            .Part().Cone(new(.36f, -.04f, 1.66f), new(.36f, -.04f, 1.80f), .07f, .01f, new Material(Palette.Blood, Lift: .1f));
    });

    static Sprite StockPot() => Prop(m =>
    {
        Material enamel = new(Palette.Midnight, Gloss: .35f, Lift: .04f), broth = new(Palette.Moss, Gloss: .3f, Lift: -.10f);
        m.Part().Box(new(0, 0, .12f), new(1.3f, .9f, .24f), Brick, round: .03f).Part().Box(new(0, -.44f, .13f), new(.5f, .06f, .16f), Fire, round: .03f);
        m.Part(.03f).Cone(new(0, 0, .24f), new(0, 0, 1.04f), .58f, .62f, enamel).Part().Cone(new(0, 0, 1.02f), new(0, 0, 1.09f), .67f, .67f, Silver)
            .Part().Cone(new(0, 0, 1.08f), new(0, 0, 1.11f), .56f, .56f, broth);
        foreach (int side in (int[])[-1, 1])
            m.Part().Tube([new(side * .60f, -.1f, .84f), new(side * .78f, -.1f, .84f), new(side * .78f, -.1f, .66f), new(side * .60f, -.1f, .66f)], .03f, .03f, Brass);
        foreach (var (x, y) in ((float, float)[])[(-.2f, .1f), (.16f, -.16f), (.22f, .2f)])
            m.Part().Blob(new(x, y, 1.12f), new(.12f, .1f, .05f), new Material(Palette.Bone, Lift: -.1f));
        m.Part().Limb(new(-.2f, .1f, 1.1f), new(-.56f, .2f, 1.66f), .03f, .035f, Oak);
    }, size: 128);

    /// <summary>Draws a stove with six fires.</summary>
    static Sprite RindsStove() => Prop(m =>
    {
        Material black = new(Palette.Night, Gloss: .4f, Lift: .02f);
        m.Part().Box(new(0, 0, .58f), new(4.2f, 1.1f, 1.10f), black, round: .03f).Part().Box(new(0, 0, 1.15f), new(4.4f, 1.2f, .08f), Iron, round: .02f)
            .Part().Box(new(0, .44f, 1.80f), new(4.2f, .16f, 1.2f), Brick, round: .02f).Part().Box(new(0, .36f, 2.46f), new(4.5f, .40f, .14f), Oak, round: .02f);
        for (int i = 0; i < 4; i++)
        {
            float x = -1.5f + i * 1.0f;
            m.Part().Box(new(x, -.56f, .56f), new(.82f, .06f, .62f), Iron, round: .03f).Part().Box(new(x, -.60f, .60f), new(.50f, .05f, .28f),
                i == 2 ? new Material(Palette.Flame, Glow: 1, Lift: .2f) : Fire, round: .04f);
            for (int k = -1; k <= 1; k++) m.Part().Limb(new(x + k * .13f, -.65f, .46f), new(x + k * .13f, -.65f, .74f), .018f, .018f, Iron);
            m.Part().Limb(new(x - .28f, -.62f, .86f), new(x + .28f, -.62f, .86f), .025f, .025f, Brass);
        }
        foreach (var (x, r, h, lid) in ((float, float, float, bool)[])[(-1.6f, .42f, .56f, false), (-.62f, .30f, .34f, true), (.34f, .50f, .70f, false), (1.44f, .36f, .42f, true)])
        {
            m.Part(.02f).Cone(new(x, -.06f, 1.19f), new(x, -.06f, 1.19f + h), r * .94f, r, Copper)
                .Part().Cone(new(x, -.06f, 1.18f + h), new(x, -.06f, 1.23f + h), r + .04f, r + .04f, Copper);
            if (lid) m.Part(.02f).Blob(new(x, -.06f, 1.23f + h), new(r, r, .10f), Copper).Part().Ball(new(x, -.06f, 1.36f + h), .05f, Brass);
            else m.Part().Cone(new(x, -.06f, 1.22f + h), new(x, -.06f, 1.25f + h), r - .05f, r - .05f, Dripping)
                .Part().Limb(new(x, -.02f, 1.2f + h), new(x + r * .8f, .1f, 1.7f + h), .035f, .04f, Oak);
        }
        for (int i = 0; i < 5; i++)
            m.Part().Cone(new(-1.8f + i * .42f, .30f, 2.53f), new(-1.8f + i * .42f, .30f, 2.78f), .12f, .11f, new Material(i % 2 == 0 ? Palette.Gold : Palette.Blood, Gloss: .5f,
                Glow: .25f)).Part().Cone(new(-1.8f + i * .42f, .30f, 2.78f), new(-1.8f + i * .42f, .30f, 2.83f), .13f, .10f, Linen);
        m.Part().Cone(new(1.5f, .34f, 2.5f), new(1.5f, .34f, 3.9f), .20f, .20f, Iron).Part().Cone(new(1.5f, .34f, 2.9f), new(1.5f, .34f, 2.98f), .23f, .23f, Brass);
    }, size: 256);

    /// <summary>Draws the rails on which the trolley runs.</summary>
    static Sprite TrolleyTrack() => Surface.Paint(128, 58, Surface.Flat, (x, y) =>
    {
        bool rail = y is >= 10 and < 15 or >= 41 and < 46;
        if (rail) return new(Palette.Steel, y switch { 10 or 41 => .70f, 14 or 45 => .12f, _ => .40f }, Height: 2);
        if (x % 32 is >= 6 and < 18)
            return y is < 3 or > 54 ? default : new(Palette.Wood, x % 32 == 6 || y == 3 ? .40f : .25f + (Surface.Noise(x * 3, y, 14, x / 32) > .66f ? -.05f : 0), Height: 1.5f);
        return y is > 14 and < 41 && Surface.Hash(x / 3, y / 2, 9) > .72f ? new(Palette.Stone, .24f, Height: 1) : default;
    });

    static Sprite PlaceCards() => Surface.Paint(40, 26, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 4; i++)
        {
            int cx = 3 + i * 9, cy = 3 + (int)(12 * Surface.Hash(i, 2, 91)), u = x - cx, v = y - cy;
            if (u is >= 0 and < 8 && v is >= 0 and < 6) return v is 2 or 3 && u is > 1 and < 6 ? new(Palette.Night, .2f) : new(Palette.Bone, v == 5 ? .36f : .62f, Height: 1);
        }
        return default;
    });
}
