namespace Art.World;

/// <summary>Furniture of Mr. Tillinghast's house, most of it with electric wires.</summary>
public static partial class TillinghastThings
{
    static readonly Material Mahogany = new(Palette.Wood, Gloss: .1f, Lift: .02f, Grain: Workshop.Planks), Brass = new(Palette.Gold, Gloss: .35f, Lift: -.06f),
        Copper = new(Palette.Leather, Gloss: .45f, Lift: .14f), Iron = new(Palette.Steel, .15f, Lift: -.2f), China = new(Palette.Bone, .3f), Linen = new(Palette.Bone, Lift: -.06f),
        Ray = new(Palette.Violet, Glow: 1, Lift: .42f), Core = new(Palette.Bone, Glow: 1, Lift: .3f), Bulb = new(Palette.Flame, Glow: 1, Lift: .28f),
        Rubber = new(Palette.Night, Gloss: .3f, Lift: .10f), Brick = new(Palette.Leather, Lift: -.10f, Grain: Bricks);

    public static (string, Sprite)[] All() =>
    [
        ("tennis_ball", Ball().Centred()), ("retriever_0", Retriever(-1)), ("retriever_1", Retriever(1)), ("great_resonator", GreatResonator()),
        ("metronome", Metronome()), ("gong", Gong()), ("boot_rack", BootRack()),
        ("bell_board", BellBoard()), ("wired_table", WiredTable()), ("tennis_net", TennisNet()), ("ball_machine", BallMachine()),
        ("tennis_balls", TennisBalls().Centred()), ("lawn", Lawn()), ("turf_edge", TurfEdge()), ("court_line", CourtLine().Centred()),
        ("twin_beds", TwinBeds()), ("reading_lamp", ReadingLamp()), ("bath_tub", BathTub()), ("lift_cage", LiftCage()), ("lamp_chair", LampChair()), ("chimney", Chimney()),
        ("rafter", Rafter()), ("live_plate", LivePlate().Centred()), ("milk_bottles", MilkBottles()),
    ];

    static float Bricks(Vector3 p)
    {
        float up = (p.Z + p.Y * .3f + 9) * 7;
        int row = (int)up;
        float along = p.X + 9 + row % 2 * .15f;
        bool isJoint = up % 1 < .16f || along % .30f < .03f;
        return isJoint ? -.14f : .07f * Surface.Hash((int)(along / .30f), row, 3);
    }

    /// <summary>Draws the large resonator in the attic.</summary>
    static Sprite GreatResonator() => Workshop.FadeUp(Prop(m =>
    {
        m.Part().Box(new(0, 0, .16f), new(2.5f, 1.4f, .32f), Mahogany, round: .04f).Part().Box(new(0, 0, .42f), new(2.1f, 1.1f, .24f), Mahogany, round: .03f)
            .Part().Box(new(0, 0, .55f), new(2.2f, 1.2f, .05f), new Material(Palette.Gold, Gloss: .2f, Lift: -.28f), round: .02f);
        for (int i = 0; i < 5; i++)
            m.Part().Cone(new(-.8f + i * .4f, -.54f, .43f), new(-.8f + i * .4f, -.60f, .43f), .10f, .10f, China)
                .Mark(new(-.78f + i * .4f, -.64f, .46f), i == 4 ? Palette.Blood[4] : Palette.Ink, 1, 2);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(new(side * .78f, .06f, .56f), new(side * .78f, .06f, 1.5f), .06f, .05f, Brass);
            for (int i = 0; i < 8; i++) m.Part().Cone(new(side * .78f, .06f, .64f + i * .09f), new(side * .78f, .06f, .69f + i * .09f), .21f - .010f * i, .21f - .010f * i, Copper);
            m.Part(.04f).Ball(new(side * .78f, .06f, 1.66f), .20f, Ray).Part().Ball(new(side * .78f - .03f, -.10f, 1.70f), .07f, Core);
            m.Part(.02f).Tube([new(side * .98f, .1f, .56f), new(side * 1.18f, .1f, 1.3f), new(side * 1.06f, .1f, 2.4f), new(side * .56f, .1f, 3.0f)], .05f, .03f, Brass)
                .Part().Ball(new(side * .52f, .1f, 3.04f), .09f, Core);
            m.Part().Tube([new(side * .78f, .06f, 1.9f), new(side * 1.0f, .1f, 3.2f), new(side * 1.3f, .1f, 5f)], .03f, .03f, Copper);
        }
        for (int i = 0; i < 7; i++) m.Part().Cone(new(0, 0, .60f + i * .13f), new(0, 0, .68f + i * .13f), .44f - .03f * i, .44f - .03f * i, Copper);
        m.Part().Cone(new(0, 0, 1.46f), new(0, 0, 1.64f), .20f, .30f, Brass).Part(.06f).Ball(new(0, 0, 2.12f), .56f, Ray).Part().Ball(new(-.08f, -.40f, 2.22f), .20f, Core);
    }, size: 352), rows: 50);

    static Sprite Metronome() => Prop(m =>
    {
        Material maple = new(Palette.Leather, Gloss: .2f, Lift: .12f), ivory = new(Palette.Bone, Gloss: .2f, Glow: .25f, Lift: .06f);
        m.Part().Box(new(0, 0, .10f), new(1.06f, .66f, .20f), Mahogany, .03f).Part().Ball(new(-.4f, -.34f, .10f), .05f, Brass).Part().Ball(new(.4f, -.34f, .10f), .05f, Brass);
        for (int i = 0; i < 7; i++) m.Part(.01f).Box(new(0, .04f, .30f + i * .20f), new(.90f - i * .09f, .50f - i * .05f, .22f), maple, round: .02f);
        for (int i = 0; i < 6; i++)
            m.Part(.01f).Box(new(0, -.23f + i * .024f, .34f + i * .19f), new(.40f - i * .025f, .05f, .20f), ivory, round: 0)
                .Mark(new(0, -.28f + i * .024f, .36f + i * .19f), Palette.Ink, 5 - i / 2, 1);
        m.Part().Ball(new(0, .04f, 1.72f), .09f, Brass).Part().Limb(new(-.02f, -.34f, .30f), new(.52f, -.26f, 1.86f), .04f, .03f, Brass)
            .Part().Box(new(.30f, -.34f, 1.24f), new(.24f, .09f, .18f), Brass, round: .02f).Part().Ball(new(.54f, -.26f, 1.94f), .13f, Ray);
    }, size: 128);

    static Sprite Gong() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * .56f, 0, .04f), new(side * .52f, 0, 1.66f), .05f, .045f, Mahogany).Part().Box(new(side * .56f, 0, .05f), new(.12f, .6f, .09f), Mahogany, .02f);
        m.Part().Limb(new(-.66f, 0, 1.66f), new(.66f, 0, 1.66f), .055f, .055f, Mahogany);
        foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(side * .22f, 0, 1.62f), new(side * .22f, 0, 1.36f), .016f, .016f, Linen);
        m.Part().Cone(new(0, .02f, .94f), new(0, -.05f, .94f), .47f, .47f, Brass).Part().Cone(new(0, -.05f, .94f), new(0, -.08f, .94f), .38f, .36f,
            new Material(Palette.Gold, Gloss: .6f, Lift: .06f, Glow: .15f)).Part().Blob(new(0, -.08f, .94f), new(.14f, .06f, .14f),
            new Material(Palette.Gold, Gloss: .8f, Lift: .16f, Glow: .3f));
    }, size: 128);

    /// <summary>Draws two pairs of rubber boots.</summary>
    static Sprite BootRack() => Prop(m =>
    {
        foreach (float x in (float[])[-.62f, .62f]) m.Part().Box(new(x, 0, .22f), new(.08f, .46f, .44f), Mahogany, round: .02f);
        m.Part().Box(new(0, 0, .16f), new(1.2f, .42f, .05f), Mahogany, round: .01f);
        foreach (var (x, s) in ((float, float)[])[(-.44f, 1), (-.20f, 1), (.16f, .72f), (.36f, .72f)])
            m.Part(.04f).Limb(new(x, .02f, .24f), new(x, .04f, .24f + .54f * s), .095f * s, .115f * s, Rubber)
                .Limb(new(x, .02f, .24f), new(x, -.18f * s, .23f), .09f * s, .08f * s, Rubber)
                .Part().Cone(new(x, .04f, .24f + .55f * s), new(x, .04f, .24f + .62f * s), .125f * s, .125f * s,
                s < 1 ? new Material(Palette.Violet, Lift: .2f) : new Material(Palette.Blood, Lift: .06f));
    }, size: 96);

    /// <summary>Draws a board with the rooms' bells.</summary>
    static Sprite BellBoard() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .50f), new(2.3f, .08f, 1.0f), Mahogany, round: .02f);
        for (int i = 0; i < 8; i++)
        {
            float x = -.84f + i % 4 * .56f, z = i < 4 ? .74f : .26f;
            m.Part().Tube([new(x - .1f, -.04f, z + .16f), new(x - .06f, -.12f, z + .20f), new(x + .03f, -.14f, z + .10f)], .018f, .018f, Iron)
                .Part().Cone(new(x + .03f, -.14f, z - .04f), new(x + .03f, -.14f, z + .11f), .11f, .04f,
                i is 1 or 4 or 6 ? new Material(Palette.Gold, Gloss: .6f, Glow: .5f, Lift: .14f) : Brass).Part().Ball(new(x + .03f, -.15f, z - .06f), .03f, Iron);
            m.Mark(new(x + .02f, -.1f, z - .14f), Palette.Bone[4], 11, 3).Mark(new(x + .02f, -.12f, z - .14f), Palette.Felt[1], 7, 1);
        }
    }, size: 128, pitch: 8);

    /// <summary>Draws a table for two, with a small resonator in its middle.</summary>
    static Sprite WiredTable() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .70f), new(5.5f, 1.3f, .10f), Linen, round: .02f).Part().Box(new(0, -.62f, .52f), new(5.5f, .05f, .36f),
            new Material(Palette.Bone, Lift: -.16f, Grain: p => Sin(p.X * 11) > .6f ? -.08f : 0), round: .02f);
        foreach (float x in (float[])[-2.5f, 2.5f]) m.Part().Limb(new(x, -.5f, .4f), new(x, -.5f, .04f), .08f, .05f, Mahogany);
        m.Part().Box(new(0, -.02f, .76f), new(5.3f, .46f, .02f), new Material(Palette.Violet, Lift: -.08f), round: 0);
        foreach (int side in (int[])[-1, 1])
        {
            float x = side * 1.5f;
            m.Part().Cone(new(x, -.30f, .76f), new(x, -.30f, .79f), .24f, .27f, China).Part().Cone(new(x, -.30f, .79f), new(x, -.30f, .81f), .15f, .16f,
                new Material(Palette.Frost, Gloss: .3f, Lift: -.1f)).Part().Limb(new(x - .36f, -.38f, .78f), new(x - .36f, -.20f, .78f), .018f, .018f, Iron)
                .Part().Limb(new(x + .36f, -.38f, .78f), new(x + .36f, -.20f, .78f), .018f, .018f, Iron);
            m.Part().Limb(new(x + .42f, .02f, .76f), new(x + .42f, .02f, .94f), .02f, .02f, China)
                .Part().Cone(new(x + .42f, .02f, .94f), new(x + .42f, .02f, 1.10f), .05f, .08f, new Material(Palette.Blood, Gloss: .6f, Glow: .2f, Lift: .1f));
            m.Part().Box(new(x, -.02f, .84f), new(.20f, .03f, .13f), China, round: 0).Mark(new(x, -.05f, .85f), Palette.Ink, 3, 1);
            foreach (float at in (float[])[.62f, 2.24f]) // bulbs among the flowers
                m.Part().Cone(new(side * at, .20f, .76f), new(side * at, .20f, .88f), .07f, .05f, Brass).Part().Ball(new(side * at, .20f, .97f), .10f, Bulb);
            m.Part().Tube([new(side * 2.7f, .30f, .78f), new(side * 2.0f, .34f, .80f), new(side * 1.2f, .24f, .79f), new(side * .4f, .30f, .80f), new(0, .22f, .82f)], .03f, .03f,
                Copper).Part().Tube([new(side * 2.7f, .30f, .78f), new(side * 2.86f, .3f, .5f), new(side * 2.84f, -.2f, .03f)], .03f, .03f, Copper);
        }
        // a soup tureen
        m.Part(.03f).Blob(new(0, -.10f, .90f), new(.34f, .26f, .17f), China).Part().Blob(new(0, -.10f, 1.02f), new(.28f, .22f, .09f), new Material(Palette.Frost, .3f, Lift: .02f))
            .Part().Ball(new(0, -.10f, 1.13f), .045f, Brass);
    }, size: 224);

    static Sprite TwinBeds() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            float x = side * .80f;
            m.Part(.02f).Box(new(x, .62f, .66f), new(1.30f, .10f, 1.20f), Mahogany, round: .10f).Part().Ball(new(x - .60f, .62f, 1.28f), .07f, Brass)
                .Part().Ball(new(x + .60f, .62f, 1.28f), .07f, Brass).Part().Box(new(x, -.72f, .36f), new(1.30f, .10f, .66f), Mahogany, round: .06f);
            m.Part().Box(new(x, -.04f, .40f), new(1.20f, 1.34f, .26f), Linen, round: .06f).Part(.03f).Box(new(x, -.22f, .47f), new(1.26f, 1.00f, .24f),
                new Material(Palette.Frost, Lift: -.34f, Grain: p => Abs((p.X - x) % .3f) < .02f || Abs((p.Y + 5) % .3f) < .02f ? .12f : 0), round: .08f)
                .Part().Box(new(x, .30f, .57f), new(1.22f, .16f, .08f), Linen, round: .03f);
            m.Part(.04f).Blob(new(x, .46f, .62f), new(.42f, .17f, .12f), China).Mark(new(x, .40f, .70f), Palette.Bone[3], side < 0 ? 9 : 5, 1);
            // a hot-water bottle
            m.Part(.03f).Box(new(x + .1f, -.30f, .63f), new(.30f, .42f, .10f), new Material(side < 0 ? Palette.Violet : Palette.Blood, Gloss: .2f, Lift: .04f), round: .05f)
                .Part().Ball(new(x + .1f, -.06f, .64f), .05f, Iron);
        }
        m.Part().Box(new(0, .50f, .30f), new(.26f, .30f, .58f), Mahogany, round: .02f);
    }, size: 160);

    static Sprite ReadingLamp() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .07f), .24f, .17f, Brass).Part().Tube([new(0, 0, .06f), new(.02f, 0, .7f), new(-.02f, -.02f, 1.26f)], .03f, .025f, Brass)
            .Part(.02f).Cone(new(0, -.03f, 1.16f), new(0, -.03f, 1.50f), .32f, .15f, new Material(Palette.Violet, Glow: .9f, Lift: .18f))
            .Part().Cone(new(0, -.03f, 1.10f), new(0, -.03f, 1.17f), .33f, .33f, new Material(Palette.Gold, Glow: .4f));
        m.Part().Ball(new(0, -.03f, 1.54f), .05f, Brass).Part().Limb(new(.14f, -.1f, 1.12f), new(.14f, -.1f, .88f), .012f, .012f, Copper)
            .Part().Ball(new(.14f, -.1f, .86f), .03f, Core);
    }, size: 128);

    static Sprite BathTub() => Prop(m =>
    {
        Material enamel = new(Palette.Bone, Gloss: .5f, Lift: .02f);
        foreach (float x in (float[])[-.8f, .8f]) m.Part().Limb(new(x, -.34f, .2f), new(x * 1.08f, -.42f, .05f), .08f, .07f, Brass);
        m.Part(.05f).Blob(new(-.04f, 0, .46f), new(1.18f, .54f, .36f), enamel).Box(new(-.04f, 0, .62f), new(2.1f, .92f, .16f), enamel, round: .40f)
            .Part().Box(new(-.04f, 0, .73f), new(1.96f, .80f, .04f), new Material(Palette.Frost, Gloss: .5f, Lift: -.12f), round: .36f);
        for (int i = 0; i < 11; i++) m.Part(.03f).Ball(new(-.76f + i * .15f, .16f * Sin(i * 2.3f), .76f), .11f + .05f * Surface.Hash(i, 4), China);
        // the cap of the invisible plumber, above the bath
        m.Part(.02f).Blob(new(-.60f, .06f, 1.36f), new(.22f, .19f, .10f), new Material(Palette.Frost, Lift: -.34f))
            .Part().Box(new(-.46f, -.10f, 1.31f), new(.26f, .18f, .04f), new Material(Palette.Frost, Lift: -.5f), round: .02f);
        m.Part().Tube([new(1.06f, .2f, .04f), new(1.10f, .2f, 1.04f), new(.96f, .1f, 1.10f), new(.82f, .04f, .98f)], .045f, .045f, Brass)
            .Part().Limb(new(1.02f, .2f, .90f), new(1.22f, .16f, .90f), .03f, .03f, Brass).Part().Ball(new(1.24f, .16f, .90f), .05f, China);
        m.Part().Limb(new(.46f, -.10f, .82f), new(.58f, -.14f, .98f), .06f, .045f, new Material(Palette.Frost, Gloss: .4f, Glow: .2f, Lift: .2f)); // his toe
    }, size: 128);

    static Sprite LiftCage() => Prop(m =>
    {
        m.Part().Box(new(0, .34f, 1.26f), new(1.9f, .06f, 2.4f), new Material(Palette.Blood, Glow: .25f, Lift: -.02f, Grain: p => Abs((p.X + 9) % .5f - .25f) < .02f ? .14f : 0), 0)
            .Part().Box(new(0, 0, .05f), new(2.1f, .9f, .1f), Brass, round: .02f);
        foreach (float x in (float[])[-1.0f, 1.0f]) m.Part().Box(new(x, -.06f, 1.30f), new(.14f, .70f, 2.5f), Brass, round: .03f);
        m.Part().Box(new(0, -.06f, 2.56f), new(2.3f, .78f, .20f), new Material(Palette.Gold, Gloss: .2f, Lift: -.30f), round: .04f)
            .Part(.02f).Cone(new(0, -.40f, 2.80f), new(0, -.46f, 2.80f), .30f, .30f, China)
            .Part().Limb(new(0, -.50f, 2.72f), new(.14f, -.50f, 2.96f), .02f, .015f, new Material(Palette.Blood, Lift: .2f));
        for (int i = 0; i < 4; i++) // the gate, half open
        {
            float x = .16f + i * .22f;
            m.Part().Limb(new(x, -.36f, .1f), new(x, -.36f, 2.44f), .022f, .022f, Brass);
            for (int k = 0; k < 5; k++)
                m.Part().Limb(new(x, -.36f, .2f + k * .46f), new(x + .20f, -.36f, .42f + k * .46f), .014f, .014f, Brass)
                    .Part().Limb(new(x + .20f, -.36f, .2f + k * .46f), new(x, -.36f, .42f + k * .46f), .014f, .014f, Brass);
        }
        m.Part().Ball(new(-.3f, .16f, 2.26f), .11f, Bulb).Part().Box(new(-.44f, .30f, 1.2f), new(.20f, .06f, .44f), Brass, round: .02f);
        for (int i = 0; i < 3; i++) m.Mark(new(-.44f, .24f, 1.34f - i * .13f), i == 2 ? Palette.Violet[5] : Palette.Bone[5], 2, 2, glow: .8f);
        m.Part().Box(new(-.50f, .12f, .30f), new(.56f, .26f, .08f), new Material(Palette.Gold, Lift: -.2f), round: .02f);
    }, size: 224);

    /// <summary>Draws an armchair with a lamp.</summary>
    static Sprite LampChair() => Prop(m =>
    {
        Material hide = new(Palette.Teal, Gloss: .25f, Lift: -.06f);
        Workshop.Legs(m, .36f, .30f, .42f, Mahogany, thick: .05f);
        m.Part(.03f).Box(new(0, .28f, .98f), new(.86f, .16f, 1.04f), hide, round: .10f).Part().Box(new(0, -.04f, .48f), new(.84f, .66f, .18f), hide, round: .07f);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Limb(new(side * .46f, .2f, .80f), new(side * .46f, -.34f, .76f), .055f, .06f, Mahogany)
                .Part().Limb(new(side * .46f, -.32f, .74f), new(side * .44f, -.32f, .46f), .035f, .035f, Mahogany)
                .Part().Cone(new(side * .46f, -.14f, .80f), new(side * .46f, -.14f, .86f), .09f, .09f, Copper);
        for (int i = 0; i < 6; i++) m.Mark(new(-.24f + i % 3 * .24f, .18f, 1.30f - i / 3 * .26f), Palette.Gold[4], 1, 1);
        m.Part().Tube([new(.36f, .40f, .4f), new(.44f, .42f, 1.8f), new(.30f, .2f, 2.12f), new(.04f, .04f, 2.06f)], .035f, .03f, Brass)
            .Part(.02f).Cone(new(0, .02f, 1.84f), new(0, .02f, 2.06f), .26f, .09f, Brass).Part().Ball(new(0, .0f, 1.82f), .13f, Ray)
            .Part().Ball(new(-.02f, -.1f, 1.83f), .055f, Core);
    }, size: 144);

    static Sprite Chimney() => Prop(m =>
    {
        m.Part().Box(new(0, 0, 1.06f), new(1.36f, .90f, 2.12f), Brick, round: .01f).Part().Box(new(0, 0, .08f), new(1.50f, 1.02f, .16f), Brick, round: .01f)
            .Part().Box(new(0, 0, 2.16f), new(1.54f, 1.06f, .20f), Brick, round: .01f);
        m.Part().Box(new(.08f, -.46f, .64f), new(.44f, .05f, .40f), Iron, round: .02f).Part().Ball(new(.22f, -.50f, .64f), .04f, Brass);
        foreach (float x in (float[])[-.36f, .30f])
            m.Part().Cone(new(x, 0, 2.24f), new(x, 0, 2.72f), .20f, .16f, new Material(Palette.Leather, Lift: .12f))
                .Part().Cone(new(x, 0, 2.68f), new(x, 0, 2.78f), .20f, .20f, new Material(Palette.Leather, Lift: .12f))
                .Part().Cone(new(x, 0, 2.77f), new(x, 0, 2.79f), .13f, .13f, new Material(Palette.Night, Lift: -.3f));
        m.Part().Tube([new(-.80f, -.3f, .03f), new(-.72f, -.50f, .9f), new(-.70f, -.50f, 1.9f)], .035f, .035f, Copper);
    }, size: 192);

    /// <summary>Draws a low rafter that lies across the way.</summary>
    static Sprite Rafter() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .34f), new(3.2f, .26f, .28f), Mahogany, round: .02f);
        foreach (float x in (float[])[-1.3f, 1.3f]) m.Part().Box(new(x, 0, .12f), new(.26f, .50f, .24f), Mahogany, round: .02f);
        m.Part().Tube([new(-1.5f, -.14f, .46f), new(-.6f, -.16f, .40f), new(.2f, -.16f, .47f), new(1.5f, -.15f, .42f)], .028f, .028f, Copper);
        foreach (float x in (float[])[-.9f, .5f]) m.Part().Cone(new(x, -.12f, .40f), new(x, -.2f, .40f), .06f, .05f, China);
    }, size: 144);

    /// <summary>Draws a copper mat with a wire to it.</summary>
    static Sprite LivePlate() => Surface.Paint(70, 46, Surface.Flat, (x, y) =>
    {
        float edge = Min(Min(x, 69 - x), Min(y, 45 - y));
        if (edge < 0 || Min(x, 69 - x) + Min(y, 45 - y) < 4) return default;
        if (edge < 2) return new(Palette.Leather, .30f, Height: 1);
        if (edge is > 4 and < 6) return new(Palette.Gold, .44f, Height: 1);
        return (x + y) % 9 < 2 ? new(Palette.Leather, .44f, Height: 1) : new(Palette.Leather, .34f, Height: .5f);
    });

    /// <summary>Draws nine bottles of milk.</summary>
    static Sprite MilkBottles() => Prop(m =>
    {
        for (int i = 0; i < 9; i++)
        {
            float x = -.36f + i % 5 * .18f + i / 5 * .08f, y = .12f - i / 5 * .22f;
            m.Part(.02f).Limb(new(x, y, .10f), new(x, y, .26f), .075f, .07f, China).Limb(new(x, y, .26f), new(x, y, .40f), .045f, .04f, China)
                .Part().Cone(new(x, y, .41f), new(x, y, .45f), .05f, .05f, new Material(Palette.Steel, Gloss: .6f, Lift: .2f));
        }
    }, size: 64);
}
