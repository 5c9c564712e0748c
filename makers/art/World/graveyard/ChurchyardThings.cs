namespace Art.World;

/// <summary>Tools and stones of the parish.</summary>
public static partial class Churchyard
{
    static readonly Material Lace = new(Palette.Pale, Lift: .16f), Blank = new(Palette.Stone, Lift: .20f), Wax = new(Palette.Bone, Lift: .12f),
        Wool = new(Palette.Fur, Lift: .02f, Grain: p => Mottled(Surface.Noise(p.X * 60 + 300, p.Z * 60 + p.Y * 30 + 300, 4, 3), (.6f, .12f), (.4f, -.10f)));

    static readonly (string, Func<Sprite>, bool)[] Parish =
    [
        ("lych_gate", LychGate, true), ("scrubbed_stone", () => ScrubbedStone(3), true), ("scrubbed_stone2", () => ScrubbedStone(5), true),
        ("scrubbed_stone3", () => ScrubbedStone(8), true), ("wash_tub", WashTub, true), ("sign_board", SignBoard, true), ("hoist", () => Hoist(isLoaded: true), true),
        ("hoist_cut", () => Hoist(false), true), ("half_ton", HalfTon, false), ("urn", Urn, false), ("stone_candle", StoneCandle, false), ("blank_stones", BlankStones, true),
        ("hurdle", Hurdle, true), ("ewe", Ewe, true), ("tillys_stone", TillysStone, true), ("lectern", Lectern, true), ("shovel_rack", ShovelRack, false),
        .. Tools,
    ];

    /// <summary>Draws a roofed gate with a bell.</summary>
    static Sprite LychGate() => Prop(m =>
    {
        Material tile = new(Palette.Felt, Lift: -.12f, Grain: p => (p.Y + 9) % .17f < .035f ? -.2f : .05f * Surface.Hash((int)((p.X + 9) * 5), (int)((p.Y + 9) * 6)));
        foreach (int s in (int[])[-1, 1])
        {
            foreach (float y in (float[])[.52f, -.52f])
            {
                m.Part().Box(new(s * 1.66f, y, .12f), new(.42f, .36f, .24f), Stone, round: .02f).Part().Box(new(s * 1.66f, y, 1.1f), new(.20f, .20f, 1.9f), Oak, round: .01f);
                m.Part().Limb(new(s * 1.62f, y, 1.5f), new(s * 1.16f, y, 2.06f), .07f, .07f, Oak);
            }
            m.Part().Box(new(s * 1.66f, 0, .62f), new(.12f, .92f, .10f), Oak, round: .01f);
            m.Part(.04f).Blob(new(s * 1.7f, -.66f, .02f), new(.36f, .16f, .10f), Snow);
        }
        m.Part().Box(new(0, .52f, 2.10f), new(3.6f, .16f, .18f), Oak, round: .01f);
        m.Part().Limb(new(0, 0, 2.3f), new(0, 0, 1.98f), .03f, .03f, Iron).Part(.02f).Cone(new(0, 0, 1.74f), new(0, 0, 2.02f), .20f, .09f, Brass)
            .Ball(new(0, -.02f, 1.70f), .06f, Iron).Part().Limb(new(.02f, -.06f, 1.72f), new(.05f, -.1f, .86f), .026f, .026f, Rope)
            .Part(.01f).Limb(new(.05f, -.1f, 1.04f), new(.05f, -.1f, .84f), .05f, .05f, Ribbon);
        m.Part().Box(new(0, -.52f, 2.10f), new(3.6f, .16f, .18f), Oak, round: .01f);
        Frame slope = Frame.World.Move(0, -.44f, 2.62f).Turn(pitch: -.70f);
        m.At(slope).Part().Box(default, new(4.2f, 1.40f, .10f), tile, round: .01f);
        m.Part(.08f).Box(new(0, .30f, .07f), new(4.1f, .74f, .08f), Snow, round: .04f);
        for (int i = 0; i < 14; i++) m.Blob(new(-1.92f + i * .295f, -.06f - .07f * (i * 5 % 4), .07f), new(.21f, .13f + .03f * (i * 3 % 5), .05f), Snow);
        m.At(Frame.World).Part(.04f).Limb(new(-2.1f, .06f, 3.12f), new(2.1f, .06f, 3.12f), .10f, .10f, Snow);
        foreach (int s in (int[])[-1, 1]) m.Part(.01f).Limb(new(s * 2.1f, .02f, 3.12f), new(s * 2.14f, 0, 3.40f), .05f, .03f, Oak);
        m.Part(.01f).Limb(new(-1.2f, -.54f, 2.0f), new(-1.2f, -.54f, 1.82f), .016f, .016f, Iron).Part().Box(new(-1.2f, -.54f, 1.70f), new(.17f, .15f, .22f), Amber, round: .01f)
            .Part().Cone(new(-1.2f, -.54f, 1.80f), new(-1.2f, -.54f, 1.90f), .14f, .04f, Iron);
    }, size: 256);

    /// <summary>Draws a gravestone, scrubbed or not.</summary>
    static Sprite ScrubbedStone(int seed) => Prop(m =>
    {
        float lean = .08f * (Surface.Hash(seed, 1) - .5f);
        m.At(Frame.World.Turn(roll: lean)).Part(.02f).Box(new(0, 0, .46f), new(.72f, .20f, .9f), Blank, .03f).Cone(new(0, -.10f, .90f), new(0, .10f, .90f), .36f, .36f, Blank);
        for (int i = 0; i < 6; i++)
            m.Part(.005f).Limb(new(-.24f + .05f * i, -.115f, 1.0f - .09f * i), new(.02f + .05f * i, -.115f, 1.06f - .11f * i), .010f, .006f,
                new Material(Palette.Stone, Lift: .32f));
        m.At(Frame.World).Part().Box(new(0, -.24f, .04f), new(.80f, .34f, .10f), Stone, round: .02f).Part(.01f).Cone(new(0, -.30f, .09f), new(0, -.30f, .12f), .13f, .14f, Iron)
            .Part().Limb(new(0, -.30f, .10f), new(0, -.30f, .26f), .045f, .045f, Wax).Mark(new(0, -.30f, .31f), Palette.Ink, 1, 1);
        m.Part(.04f).Blob(new(-.42f, -.1f, 0), new(.22f, .16f, .07f), Snow).Blob(new(.44f, -.06f, 0), new(.2f, .14f, .06f), Snow);
    }, size: 96);

    static Sprite WashTub() => Prop(m =>
    {
        m.Part(.01f).Cone(new(0, 0, 0), new(0, 0, .46f), .42f, .54f, new Material(Palette.Wood, Lift: .02f, Grain: p => (Atan2(p.Y, p.X) + 9) % .32f < .05f ? -.2f : 0));
        foreach (float z in (float[])[.10f, .36f]) m.Part().Cone(new(0, 0, z), new(0, 0, z + .05f), .455f + .2f * z, .46f + .2f * z, Iron);
        m.Part().Blob(new(0, 0, .46f), new(.46f, .42f, .03f), new Material(Palette.Frost, Gloss: .4f, Lift: -.02f));
        for (int i = 0; i < 7; i++) m.Part(.03f).Ball(new(.28f * Cos(i * 1.7f) - .05f, .22f * Sin(i * 1.7f), .50f), .06f + .03f * (i % 2), Snow);
        m.Part(.01f).Limb(new(.22f, -.36f, .50f), new(.66f, -.22f, .62f), .035f, .03f, Oak).Box(new(.16f, -.38f, .47f), new(.26f, .12f, .08f), Wax, round: .01f);
        m.Part(.03f).Limb(new(-.42f, -.30f, .50f), new(-.56f, -.42f, .10f), .09f, .07f, Lace)
            .Part(.03f).Blob(new(.62f, -.34f, .08f), new(.20f, .16f, .10f), new Material(Palette.Sand, Lift: -.1f));
    }, size: 96);

    static Sprite SignBoard() => Prop(m =>
    {
        foreach (float x in (float[])[-.40f, .40f]) m.Part().Limb(new(x, 0, 0), new(x, 0, 1.26f), .055f, .05f, Oak);
        m.Part().Box(new(0, -.06f, .92f), new(1.14f, .07f, .58f), new Material(Palette.Wood, Lift: .10f, Grain: Workshop.Planks), round: .02f);
        foreach (var (i, (x, w)) in (((float, int)[])[(-.04f, 25), (.02f, 19), (-.06f, 22)]).Index()) m.Mark(new(x, -.11f, 1.08f - .15f * i), Palette.Wood[0], w, i == 0 ? 2 : 1);
        m.Part(.03f).Blob(new(-.1f, -.03f, 1.24f), new(.50f, .07f, .05f), Snow).Part(.04f).Blob(new(-.4f, -.04f, 0), new(.2f, .12f, .07f), Snow)
            .Blob(new(.4f, -.04f, 0), new(.18f, .12f, .06f), Snow);
    }, size: 96);

    /// <summary>Draws a hoist: a load on one rope, tied to a ribbon.</summary>
    static Sprite Hoist(bool isLoaded) => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .78f, -.12f, 0), new(s * .05f, 0, 2.72f), .07f, .05f, Oak);
        m.Part().Limb(new(.06f, .62f, 0), new(0, .04f, 2.72f), .065f, .05f, Oak).Part(.01f).Ball(new(0, 0, 2.70f), .11f, Iron)
            .Part().Cone(new(0, -.08f, 2.40f), new(0, .04f, 2.40f), .12f, .12f, Iron);
        m.Part().Limb(new(0, -.04f, 2.4f), new(0, -.06f, 1.86f), .022f, .022f, Rope);
        if (isLoaded) Load(m, 1.30f);
        m.Part().Limb(new(.02f, .02f, 2.42f), new(.70f, -.16f, .44f), .02f, .02f, Rope)
            .Part(.01f).Ball(new(.70f, -.18f, .50f), .06f, Ribbon).Limb(new(.70f, -.18f, .48f), new(.62f, -.2f, .22f), .028f, .03f, Ribbon)
            .Limb(new(.71f, -.18f, .48f), new(.80f, -.2f, .26f), .028f, .03f, Ribbon);
        m.Part(.04f).Blob(new(-.8f, -.14f, 0), new(.2f, .13f, .07f), Snow).Blob(new(.8f, -.14f, 0), new(.2f, .13f, .07f), Snow);
    }, size: 224);

    /// <summary>Draws the load after it fell.</summary>
    static Sprite HalfTon() => Prop(m => Load(m, .30f), size: 96);

    static void Load(Model m, float z)
    {
        m.Part().Box(new(0, -.06f, z), new(.84f, .46f, .60f), Blank, round: .03f).Part().Box(new(-.26f, -.06f, z), new(.06f, .50f, .64f), Rope, round: 0)
            .Part().Box(new(.26f, -.06f, z), new(.06f, .50f, .64f), Rope, round: 0).Part(.03f).Blob(new(0, -.06f, z + .31f), new(.30f, .16f, .05f), Snow);
        if (z > 1)
            m.Part(.01f).Limb(new(-.30f, -.06f, z + .26f), new(0, -.06f, z + .60f), .02f, .02f, Rope).Limb(new(.30f, -.06f, z + .26f), new(0, -.06f, z + .60f), .02f, .02f, Rope);
    }

    static Sprite StoneCandle() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .05f), .12f, .10f, Brass)
        .Part().Limb(new(0, 0, .05f), new(0, 0, .26f), .055f, .05f, Wax).Flame(new(0, 0, .34f), size: 1.1f), size: 48);

    static Sprite Urn() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .13f, .09f, Pale).Part(.02f).Blob(new(0, 0, .26f), new(.19f, .19f, .18f), Pale)
        .Part().Cone(new(0, 0, .40f), new(0, 0, .47f), .10f, .15f, Pale), size: 64);

    /// <summary>Draws gravestones without names.</summary>
    static Sprite BlankStones() => Prop(m =>
    {
        foreach (var (i, (x, y, lean)) in (((float, float, float)[])[(-.52f, .18f, -.10f), (.06f, .12f, .02f), (.58f, .16f, .12f), (-.22f, -.14f, .16f), (.36f, -.18f, -.14f)])
            .Index())
        {
            Material slab = new(Palette.Stone, Lift: .04f + .05f * (i % 3), Grain: Workshop.Worn);
            m.At(Frame.World.Move(x, y, 0).Turn(roll: lean)).Part(.02f).Box(new(0, 0, .40f), new(.60f, .13f, .80f), slab, round: .02f);
            if (i % 2 == 0) m.Cone(new(0, -.06f, .80f), new(0, .06f, .80f), .30f, .30f, slab);
            m.Part(.03f).Blob(new(0, 0, i % 2 == 0 ? 1.09f : .82f), new(.18f, .06f, .04f), Snow).At(Frame.World);
        }
        m.Part(.01f).Limb(new(.74f, -.36f, .04f), new(1.0f, -.30f, .12f), .03f, .03f, Oak).Box(new(.70f, -.37f, .07f), new(.16f, .13f, .12f), Iron, round: .02f)
            .Part(.03f).Blob(new(-.6f, -.26f, 0), new(.3f, .14f, .06f), Snow);
    }, size: 128);

    /// <summary>Draws a woven hurdle.</summary>
    static Sprite Hurdle() => Prop(m =>
    {
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.93f + i * .31f, 0, 0), new(-.93f + i * .31f, 0, .82f), .034f, .03f, Bark);
        for (int row = 0; row < 6; row++)
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(-.99f + i * .165f, (i + row) % 2 * .09f - .06f, .14f + row * .11f))], .042f, .04f,
                new Material(Palette.Leather, Lift: -.06f + .05f * (row % 2)));
        for (int i = 0; i < 4; i++) m.Part(.04f).Blob(new(-.7f + i * .46f, 0, .78f), new(.22f, .08f, .05f), Snow);
    }, size: 96);

    static Sprite Ewe() => Prop(m =>
    {
        foreach (var (x, y) in ((float, float)[])[(-.36f, .12f), (.28f, .12f), (-.40f, -.12f), (.32f, -.12f)])
            m.Part(.02f).Limb(new(x, y, .42f), new(x + .01f, y, .05f), .07f, .05f, Char);
        for (int i = 0; i < 16; i++)
            m.Part(.06f).Blob(new(.48f * Cos(i * 2.4f) * Sqrt(i / 16f) - .06f, .16f - .34f * i / 15f, .66f + .22f * Sin(i * 2.4f)), new(.24f, .20f, .20f), Wool);
        m.Part(.03f).Limb(new(.42f, -.06f, .78f), new(.60f, -.12f, .90f), .15f, .13f, Wool)
            .Part(.03f).Blob(new(.68f, -.16f, .92f), new(.13f, .12f, .14f), Char).Limb(new(.70f, -.2f, .88f), new(.80f, -.26f, .74f), .09f, .06f, Char);
        m.Mark(new(.70f, -.30f, .96f), Palette.Moss[5], 2, 1, glow: .9f).Mark(new(.82f, -.26f, .95f), Palette.Moss[5], 1, 1, glow: .9f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.01f).Tube([new(.64f + .05f * s, -.12f + .06f * s, 1.04f), new(.60f + .20f * s, -.10f + .1f * s, 1.18f), new(.62f + .32f * s, -.14f + .1f * s, 1.04f),
                new(.68f + .26f * s, -.2f + .08f * s, .90f)], .055f, .02f, new Material(Palette.Bone, Lift: -.10f, Grain: p => .14f * Sin(p.X * 70)));
        m.Part(.01f).Limb(new(.46f, -.26f, .74f), new(.58f, -.28f, .66f), .035f, .035f, Ribbon).Ball(new(.56f, -.32f, .60f), .055f, Brass);
    }, size: 128);

    static Sprite TillysStone() => Prop(m =>
    {
        m.Part(.02f).Box(new(0, 0, .28f), new(.56f, .18f, .54f), Blank, round: .02f).Cone(new(0, -.09f, .56f), new(0, .09f, .56f), .28f, .28f, Blank)
            .Mark(new(0, -.12f, .56f), Palette.Stone[1], 9, 1).Mark(new(0, -.12f, .44f), Palette.Stone[1], 7, 1);
        m.Part().Limb(new(.44f, -.05f, 0), new(.50f, -.05f, 1.16f), .03f, .025f, Bark).Limb(new(.50f, -.05f, 1.14f), new(.26f, -.14f, 1.24f), .025f, .02f, Bark);
        m.Part(.01f).Box(new(.24f, -.16f, .96f), new(.24f, .22f, .34f),
                new Material(Palette.Flame, Glow: .9f, Lift: .20f, Grain: p => (p.X + p.Z + 9) % .12f < .025f ? -.26f : 0), round: .03f)
            .Part().Cone(new(.24f, -.16f, 1.13f), new(.24f, -.16f, 1.19f), .13f, .05f, Char).Part().Box(new(.24f, -.16f, .78f), new(.18f, .16f, .03f), Char, round: 0);
        m.Part(.04f).Blob(new(-.1f, 0, .86f), new(.16f, .08f, .04f), Snow).Blob(new(-.3f, -.1f, 0), new(.22f, .14f, .06f), Snow);
        for (int i = 0; i < 5; i++) m.Part(.01f).Ball(new(-.2f + .09f * i, -.24f - .03f * (i % 2), .06f), .04f, i % 2 == 0 ? Ribbon : Wax);
    }, size: 96);

    static Sprite Lectern() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .12f), .30f, .20f, Oak).Part().Cone(new(0, 0, .1f), new(0, 0, .84f), .07f, .06f, Oak).Part(.01f).Ball(new(0, 0, .46f), .10f, Oak);
        m.At(Frame.World.Move(0, 0, .98f).Turn(pitch: .62f)).Part().Box(default, new(.74f, .52f, .06f), Oak, round: .01f);
        foreach (int s in (int[])[-1, 1]) m.Part(.01f).Box(new(s * .16f, .01f, .06f), new(.30f, .40f, .05f), Wax, round: .01f);
        for (int i = 0; i < 4; i++) m.Mark(new(-.16f, .12f - .08f * i, .09f), Palette.Bone[2], 7, 1).Mark(new(.16f, .12f - .08f * i, .09f), Palette.Bone[2], i == 2 ? 3 : 7, 1);
        m.At(Frame.World).Part(.01f).Limb(new(.05f, -.24f, .86f), new(.06f, -.28f, .60f), .022f, .026f, Ribbon);
    }, size: 96);

    static Sprite ShovelRack() => Prop(m =>
    {
        foreach (float z in (float[])[.34f, 1.02f]) m.Part().Box(new(0, .06f, z), new(1.5f, .10f, .10f), Oak, round: .01f);
        foreach (float x in (float[])[-.72f, .72f]) m.Part().Box(new(x, .06f, .62f), new(.10f, .12f, 1.24f), Oak, round: .01f);
        for (int i = 0; i < 4; i++)
        {
            float x = -.48f + i * .32f;
            m.Part().Limb(new(x, -.08f, .30f), new(x + .03f, .0f, 1.34f), .028f, .028f, new Material(Palette.Khaki, Lift: -.06f))
                .Part(.01f).Limb(new(x - .07f, 0, 1.36f), new(x + .13f, 0, 1.36f), .03f, .03f, Oak);
            m.Part(.01f).Box(new(x, -.12f, .20f), new(.22f, .05f, .34f), i == 2 ? new Material(Palette.Steel, Gloss: .5f, Lift: .12f) : Iron, round: .03f);
        }
    }, size: 96);
}
