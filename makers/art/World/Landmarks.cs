namespace Art.World;

/// <summary>Landmarks: large things of which a landscape has one each.</summary>
public static partial class Landmarks
{
    public static readonly Sheet Sheet = new("landmarks", All);
    static readonly Material Oak = new(Palette.Wood, Lift: -.04f, Grain: Workshop.Planks), Pale = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Deep = new(Palette.Wood, Lift: -.12f, Grain: Workshop.Planks), Brass = new(Palette.Gold, Gloss: .3f, Lift: -.06f),
        Iron = new(Palette.Steel, Gloss: .15f, Lift: -.2f), Zinc = new(Palette.Steel, Gloss: .2f, Lift: -.06f), Rock = new(Palette.Stone, Lift: -.04f, Grain: Workshop.Worn),
        Bone = new(Palette.Bone, Lift: -.1f), Linen = new(Palette.Pale, Lift: -.08f),
        Dark = new(Palette.Night, Lift: -1), Coal = new(Palette.Night, Gloss: .1f, Lift: -.42f), Wax = new(Palette.Bone, Lift: .05f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f);

    public static (string, Sprite)[] All() =>
    [
        ("bone_organ", BoneOrgan()), ("pump", Pump()), ("pump_wheel", PumpWheel()), ("dry_cistern", DryCistern()),
        ("deposit_boxes", DepositBoxes()),
        ("covered_statue", CoveredStatue(points: false)), ("covered_statue2", CoveredStatue(points: true)), ("signal_post", SignalPost()), ("number_machine", NumberMachine()),
        ("votives", Votives()), ("supper_coffin", SupperCoffin()), ("pulpit", Pulpit()),
        ("fireplace", Fireplace()), ("dust_sheet", DustSheet()), ("dust_sheet_chair", DustSheetChair()), ("display_case", DisplayCase()), ("gramophone", Gramophone()),
        ("hanging_lamp", HangingLamp()), ("moth_0", Moth(2)), ("moth_1", Moth(1)),
        ("chalk_eye", ChalkEye()), ("chalk_names", ChalkNames()), ("chalk_arrows", ChalkArrows()), ("chalk_light", ChalkLight()), ("wall_blood", WallBlood(3)),
        ("wall_blood2", WallBlood(8)),
        ("wall_soot", WallSoot()),
    ];

    static Sprite Prop(Action<Model> build, int size = 192, float pitch = 36) => Workshop.Prop(build, size, pitch);

    static void Candle(Model m, Vector3 at, float height) => m.Part().Limb(at, at + new Vector3(0, 0, height), .045f, .04f, Wax).Flame(at + new Vector3(0, 0, height + .04f), .8f);

    /// <summary>Draws an enamel shade on a flex. It hangs over the middle of a room, so high that people pass below it.</summary>
    static Sprite HangingLamp()
    {
        const int W = 25, H = 76, Shade = 62, High = 74;
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            int u = Math.Abs(x - W / 2), down = y - Shade;
            if (down < 0) return u == 0 ? new(Palette.Night, y % 4 == 0 ? .44f : .24f) : default;
            if (down < 3) return u < 3 ? new(Palette.Steel, .34f, Height: 1) : default;
            int half = 2 + (down - 2) * 2;
            if (down < 8) return u <= Math.Min(half, 11) ? new(Palette.Teal, down == 7 ? .62f : x < W / 2 - half / 3 ? .44f : .26f, Height: 1) : default;
            if (down == 8) return u < 10 ? new(Palette.Flame, u < 6 ? 1 : .84f, Height: 0, Glow: 1) : default;
            return u < 5 - (down - 9) ? new(Palette.Flame, 1, Height: 0, Glow: 1) : default;
        });
        s.PivotAt(W / 2, H + High);
        return Workshop.FadeUp(s, Shade - 8);
    }

    static Sprite Moth(int wings) => Surface.Paint(3, 2, Surface.Upright, (x, y) => x is < 0 or > 2 || y is < 0 or > 1 || (x != 1 && y != wings - 1) ? default
        : new(Palette.Bone, x == 1 ? .5f : .8f, Height: 0, Glow: .3f));

    /// <summary>Draws an organ with thigh bones for pipes and teeth for keys.</summary>
    static Sprite BoneOrgan() => Prop(m =>
    {
        m.Part().Box(new(0, .12f, .5f), new(2.9f, .6f, 1.0f), Deep, round: .03f);
        for (int i = 0; i < 13; i++)
        {
            float x = -1.32f + i * .22f, top = 1.75f + .95f * Sin(i * PI / 12) + (i % 2 == 0 ? .1f : 0);
            m.Part(.02f).Limb(new(x, .16f, .95f), new(x, .16f, top), .075f, .085f, Bone).Ball(new(x - .05f, .14f, top + .03f), .075f, Bone)
                .Ball(new(x + .05f, .14f, top + .03f), .075f, Bone).Mark(new(x, .04f, 1.16f), Palette.Ink, 2, 3);
        }
        m.Part().Box(new(0, -.34f, .72f), new(1.7f, .42f, .1f), Oak, round: .02f).Part().Box(new(0, -.42f, .79f), new(1.5f, .2f, .05f), Wax, round: .01f);
        for (int i = 0; i < 12; i++) m.Mark(new(-.68f + i * .124f, -.53f, .82f), Palette.Ink, 1, i % 3 == 1 ? 1 : 3);
        foreach (float x in (float[])[-1.26f, 1.26f]) Workshop.SkullAt(m, new(x, -.12f, 1.0f), 1.3f);
        m.Part().Box(new(0, -.95f, .26f), new(1.0f, .3f, .08f), Oak, round: .02f);
        Workshop.Legs(m, .42f, .1f, .24f, Oak);
        for (int i = 0; i < 16; i++) m.Part().Box(new(-1.3f + i * .173f, -.2f, .26f), new(.1f, .05f, .44f), i % 2 == 0 ? Bone : new Material(Palette.Bone, Lift: -.24f), .02f);
    }, size: 256);

    /// <summary>Draws a pump without its wheel, which turns.</summary>
    static Sprite Pump() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(3.0f, 1.1f, .24f), Rock, round: .03f).Part().Cone(new(-.85f, .1f, .2f), new(-.85f, .1f, 1.5f), .38f, .38f, Iron)
            .Part().Cone(new(-.85f, .1f, 1.5f), new(-.85f, .1f, 1.62f), .46f, .46f, Brass);
        foreach (float z in (float[])[.5f, 1.0f]) m.Part().Cone(new(-.85f, .1f, z), new(-.85f, .1f, z + .07f), .41f, .41f, Brass);
        m.Part().Limb(new(-.85f, .1f, 1.6f), new(-.85f, .1f, 2.3f), .06f, .06f, Zinc).Part().Limb(new(-.95f, .1f, 2.3f), new(.95f, .1f, 2.14f), .12f, .1f, Iron);
        foreach (float x in (float[])[-.16f, .16f]) m.Part().Limb(new(x, .3f, .2f), new(0, .1f, 2.2f), .07f, .06f, Iron);
        m.Part().Tube([new(-1.2f, -.1f, .5f), new(-1.5f, -.3f, .4f), new(-1.5f, -.5f, .1f)], .1f, .1f, new Material(Palette.Leather, Lift: -.1f))
            .Part().Cone(new(-.85f, -.3f, 1.2f), new(-.85f, -.36f, 1.2f), .15f, .15f, Wax).Mark(new(-.82f, -.4f, 1.23f), Palette.Blood[3], 1, 3);
    }, size: 224);

    /// <summary>Draws the pump's wheel, turned about its hub.</summary>
    static Sprite PumpWheel()
    {
        Vector3 hub = new(0, 0, 1);
        return OnWall(m =>
        {
            for (int i = 0; i < 16; i++)
            {
                float a = i * PI / 8, b = a + PI / 8;
                m.Part().Limb(hub + new Vector3(Cos(a) * .78f, 0, Sin(a) * .78f), hub + new Vector3(Cos(b) * .78f, 0, Sin(b) * .78f), .09f, .09f,
                    i == 3 ? new Material(Palette.Blood, Lift: -.05f) : Iron);
            }
            for (int i = 0; i < 6; i++) m.Part().Limb(hub, hub + new Vector3(Cos(i * PI / 3) * .74f, 0, Sin(i * PI / 3) * .74f), .05f, .045f, Iron);
            m.Part().Cone(hub + new Vector3(0, .05f, 0), hub - new Vector3(0, .12f, 0), .16f, .16f, Brass);
        }, 96).Centred();
    }

    /// <summary>Draws an empty cistern with a ladder.</summary>
    static Sprite DryCistern() => Prop(m =>
    {
        for (int i = 0; i < 14; i++)
        {
            float a = i * PI / 7 + .1f, high = .42f + .1f * Surface.Hash(i, 3);
            m.Part()
                .Box(new(Cos(a) * 1.05f, Sin(a) * .8f, high / 2), new(.44f, .38f, high), i % 3 == 1 ? new Material(Palette.Stone, Lift: -.1f, Grain: Workshop.Worn) : Rock, .04f);
        }
        m.Part().Blob(new(0, 0, .16f), new(.9f, .66f, .03f), Dark);
        foreach (float x in (float[])[.2f, .48f]) m.Part().Limb(new(x, .3f, .1f), new(x, .62f, 1.0f), .035f, .035f, Oak);
        for (int i = 0; i < 4; i++) m.Part().Limb(new(.2f, .36f + i * .08f, .26f + i * .2f), new(.48f, .36f + i * .08f, .26f + i * .2f), .025f, .025f, Oak);
        m.Part().Box(new(-.1f, -.99f, .26f), new(.36f, .04f, .18f), Brass, round: .01f).Mark(new(-.1f, -1.03f, .26f), Palette.Gold[1], 5, 2);
    });

    /// <summary>Draws thirty small doors of brass, one of them open.</summary>
    static Sprite DepositBoxes() => Prop(m =>
    {
        m.Part().Box(new(0, .12f, 1.0f), new(2.3f, .5f, 2.0f), Deep, round: .02f);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 6; i++)
            {
                float x = -.9f + i * .36f, z = .22f + row * .38f;
                if (row == 3 && i == 4)
                {
                    m.Part().Box(new(x, -.14f, z), new(.3f, .04f, .32f), Dark, round: 0).Part().Box(new(x + .2f, -.28f, z), new(.04f, .3f, .3f), Brass, round: 0);
                    continue;
                }
                m.Part().Box(new(x, -.15f, z), new(.31f, .05f, .33f), new Material(Palette.Gold, Gloss: .3f, Lift: -.16f - .08f * Surface.Hash(i, row, 2)), round: .02f)
                    .Mark(new(x, -.2f, z + .05f), Palette.Ink, 2, 1).Mark(new(x + .06f, -.2f, z - .07f), Palette.Ink);
            }
    });

    /// <summary>Draws a statue under a sheet, pointing or not.</summary>
    static Sprite CoveredStatue(bool points) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .14f), new(.9f, .8f, .28f), Rock, round: .03f).Part(.12f).Cone(new(0, 0, .26f), new(0, 0, 1.3f), .40f, .22f, Linen)
            .Blob(new(0, 0, 1.36f), new(.27f, .2f, .16f), Linen).Ball(new(0, -.02f, 1.66f), .15f, Linen);
        if (points) m.Part(.06f).Limb(new(-.2f, -.04f, 1.36f), new(-.78f, -.12f, 1.48f), .1f, .06f, Linen).Limb(new(-.62f, -.1f, 1.4f), new(-.6f, -.1f, 1.0f), .08f, .03f, Linen);
        for (int i = 0; i < 7; i++)
            m.Part().Limb(new(-.3f + i * .1f, -.36f + .02f * Abs(i - 3), .3f), new(-.13f + i * .043f, -.2f, 1.2f), .035f, .02f,
                new Material(Palette.Pale, Lift: i % 2 == 0 ? -.2f : -.04f));
        m.Part().Tube([new(-.32f, -.12f, 1.0f), new(0, -.31f, .96f), new(.32f, -.12f, 1.0f)], .025f, .025f, new Material(Palette.Khaki, Lift: -.1f));
    }, size: 160);

    static Sprite SignalPost() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .08f), new(.5f, .4f, .16f), Rock, round: .02f).Part().Limb(new(0, 0, .1f), new(0, 0, 2.2f), .06f, .05f, Iron)
            .Part().Box(new(0, -.08f, 1.75f), new(.34f, .16f, .7f), Iron, round: .04f);
        m.Part().Cone(new(0, -.15f, 1.93f), new(0, -.2f, 1.93f), .11f, .11f, new Material(Palette.Blood, Glow: 1, Lift: .2f))
            .Part().Cone(new(0, -.15f, 1.6f), new(0, -.2f, 1.6f), .11f, .11f, new Material(Palette.Moss, Lift: -.3f));
        m.Part().Limb(new(.1f, 0, 2.12f), new(.72f, -.02f, 2.26f), .07f, .07f, new Material(Palette.Blood, Lift: -.02f)).Part().Ball(new(.66f, -.02f, 2.25f), .075f, Wax);
    }, size: 160);

    static Sprite NumberMachine() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .5f), new(.56f, .44f, 1.0f), Deep, round: .04f).Part().Box(new(0, -.02f, 1.2f), new(.62f, .46f, .5f), Brass, round: .08f)
            .Part().Box(new(0, -.28f, 1.2f), new(.44f, .06f, .36f), new Material(Palette.Bone, Glow: .6f), round: .01f);
        m.Mark(new(-.09f, -.34f, 1.2f), Palette.Ink, 1, 5).Mark(new(.06f, -.34f, 1.27f), Palette.Ink, 3, 1).Mark(new(.06f, -.34f, 1.2f), Palette.Ink, 3, 1)
            .Mark(new(.06f, -.34f, 1.13f), Palette.Ink, 3, 1).Mark(new(.1f, -.34f, 1.2f), Palette.Ink, 1, 5);
        m.Part().Tube([new(0, -.24f, 1.02f), new(0, -.32f, .98f), new(.02f, -.33f, .6f), new(.1f, -.4f, .3f)], .05f, .05f, Wax)
            .Part().Limb(new(.32f, 0, 1.2f), new(.46f, -.02f, 1.4f), .03f, .03f, Iron).Ball(new(.47f, -.02f, 1.43f), .05f, new Material(Palette.Blood));
    }, size: 128);

    static Sprite Votives() => Prop(m =>
    {
        for (int i = 0; i < 13; i++) Candle(m, new((Surface.Hash(i, 1) - .5f) * 1.3f, (Surface.Hash(i, 2) - .5f) * .5f, 0), .1f + .34f * Surface.Hash(i, 3));
    }, size: 96);

    /// <summary>Draws a coffin that is laid for supper.</summary>
    static Sprite SupperCoffin() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(2.3f, .76f, .6f), Oak, round: .05f).Part().Box(new(0, 0, .63f), new(2.4f, .84f, .08f), Pale, round: .04f)
            .Part(.03f).Box(new(0, -.02f, .69f), new(1.5f, .9f, .05f), Linen, round: .03f).Box(new(0, -.45f, .54f), new(1.5f, .05f, .3f), Linen, round: .02f);
        m.Part().Cone(new(0, -.12f, .71f), new(0, -.12f, .74f), .24f, .26f, Wax).Part().Blob(new(0, -.12f, .78f), new(.12f, .09f, .05f), new Material(Palette.Blood, Gloss: .3f))
            .Part().Limb(new(-.34f, -.26f, .73f), new(-.34f, .02f, .73f), .02f, .025f, Zinc).Part().Limb(new(.34f, -.26f, .73f), new(.34f, .02f, .73f), .02f, .015f, Zinc);
        m.Part().Cone(new(.52f, .1f, .72f), new(.52f, .1f, .92f), .03f, .09f, new Material(Palette.Blood, Gloss: .5f, Glow: .15f))
            .Part().Box(new(-.56f, -.1f, .74f), new(.2f, .26f, .04f), Wax, round: .01f);
        foreach (float x in (float[])[-.9f, .9f]) Candle(m, new(x, .1f, .67f), .34f);
        m.Mark(new(0, -.43f, .3f), Palette.Gold[3], 9, 2);
    });

    static Sprite Pulpit() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .5f), .3f, .22f, Oak).Part().Cone(new(0, 0, .5f), new(0, 0, 1.2f), .5f, .6f, Deep)
            .Part().Cone(new(0, 0, 1.2f), new(0, 0, 1.28f), .66f, .66f, Oak).Part().Blob(new(0, .05f, 1.28f), new(.5f, .48f, .03f), Dark);
        for (int i = -1; i < 2; i++)
            m.Part().Box(new(i * .34f, -.52f + .1f * Abs(i), .86f), new(.26f, .06f, .44f), Oak, round: .03f).Mark(new(i * .34f, -.6f + .1f * Abs(i), .88f), Palette.Gold[2], 3, 3);
        m.Part().Box(new(0, -.5f, 1.36f), new(.5f, .3f, .07f), Pale, round: .02f).Part().Box(new(0, -.52f, 1.42f), new(.42f, .24f, .04f), Wax, round: .01f)
            .Mark(new(-.08f, -.66f, 1.44f), Palette.Ink, 3, 1).Mark(new(.1f, -.66f, 1.44f), Palette.Ink, 3, 1);
        for (int i = 0; i < 3; i++) m.Part().Box(new(.7f + i * .14f, .1f, .5f - i * .16f), new(.24f, .5f, .08f), Oak, round: .01f);
    }, size: 160);

    static Sprite Fireplace() => Prop(m =>
    {
        Material marble = new(Palette.Stone, Gloss: .15f, Lift: .02f, Grain: Workshop.Worn);
        m.Part().Box(new(0, .1f, .7f), new(2.5f, .4f, 1.4f), marble, round: .02f).Part().Box(new(0, -.06f, 1.44f), new(2.8f, .56f, .12f), marble, round: .03f)
            .Part().Box(new(0, -.12f, .55f), new(1.4f, .06f, 1.0f), Dark, round: .06f).Part().Box(new(0, -.42f, .04f), new(2.2f, .56f, .08f), marble, round: .02f);
        foreach (float x in (float[])[-.98f, .98f])
            m.Part().Box(new(x, -.14f, .7f), new(.32f, .12f, 1.36f), marble, round: .03f).Part(.03f).Blob(new(x, -.22f, 1.14f), new(.12f, .06f, .14f), Bone);
        foreach (float x in (float[])[-.28f, .02f, .3f]) m.Part().Limb(new(x - .3f, -.24f, .16f), new(x + .3f, -.2f, .2f), .08f, .07f, Deep);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.42f + i * .14f, -.24f, .22f), new(-.38f + i * .13f, -.2f, .5f + .34f * Surface.Hash(i, 4)), .1f, .02f, Fire);
        for (int i = 0; i < 9; i++) m.Part().Limb(new(-.6f + i * .15f, -.42f, .08f), new(-.6f + i * .15f, -.42f, .34f), .015f, .015f, Brass);
        m.Part().Box(new(0, -.06f, 1.68f), new(.36f, .2f, .4f), Deep, round: .05f).Part().Cone(new(0, -.15f, 1.7f), new(0, -.18f, 1.7f), .12f, .12f, Wax)
            .Mark(new(0, -.22f, 1.73f), Palette.Ink, 1, 3);
        Candle(m, new(-.9f, -.06f, 1.5f), .22f);
        m.Part().Cone(new(.85f, -.06f, 1.5f), new(.85f, -.06f, 1.78f), .1f, .13f, new Material(Palette.Teal, Gloss: .3f));
    }, size: 224);

    /// <summary>Draws a sofa under a sheet.</summary>
    static Sprite DustSheet() => Prop(m =>
    {
        m.Part(.14f).Box(new(0, -.04f, .3f), new(1.9f, .66f, .5f), Linen, .12f).Box(new(0, .22f, .62f), new(1.8f, .2f, .5f), Linen, .1f).Ball(new(-.84f, 0, .6f), .17f, Linen)
            .Ball(new(.84f, 0, .6f), .17f, Linen);
        for (int i = 0; i < 10; i++)
            m.Part().Limb(new(-.9f + i * .2f, -.42f, .06f), new(-.86f + i * .19f, -.36f, .46f), .04f, .015f, new Material(Palette.Pale, Lift: i % 2 == 0 ? -.2f : -.02f));
    }, size: 160);

    /// <summary>Draws a chair under a sheet.</summary>
    static Sprite DustSheetChair() => Prop(m =>
    {
        m.Part(.1f).Box(new(0, -.02f, .3f), new(.72f, .6f, .56f), Linen, round: .1f).Box(new(0, .2f, .8f), new(.62f, .18f, .9f), Linen, .1f).Ball(new(0, .1f, 1.28f), .17f, Linen)
            .Ball(new(-.18f, -.3f, .58f), .1f, Linen).Ball(new(.18f, -.3f, .58f), .1f, Linen);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.32f + i * .16f, -.36f, .05f), new(-.28f + i * .14f, -.34f, .5f), .035f, .015f, new Material(Palette.Pale, Lift: i % 2 == 0 ? -.2f : -.02f));
    }, size: 128);

    static Sprite DisplayCase() => Prop(m =>
    {
        Workshop.Legs(m, .7f, .22f, .6f, Deep, thick: .05f);
        m.Part().Box(new(0, 0, .68f), new(1.7f, .66f, .18f), Deep, .02f).Part().Box(new(0, 0, .84f), new(1.62f, .58f, .16f), new Material(Palette.Teal, .6f, .12f, -.12f), .02f);
        Ramp[] wings = [Palette.Blood, Palette.Gold, Palette.Violet, Palette.Moss, Palette.Gold];
        for (int i = 0; i < 5; i++)
            if (i != 3)
                m.Part().Blob(new(-.6f + i * .3f - .06f, 0, .93f), new(.07f, .11f, .015f), new Material(wings[i], Glow: .15f))
                    .Blob(new(-.6f + i * .3f + .06f, 0, .93f), new(.07f, .11f, .015f), new Material(wings[i], Glow: .15f));
        foreach (float x in (float[])[-.84f, .84f]) m.Part().Limb(new(x, -.3f, .76f), new(x, -.3f, .94f), .025f, .025f, Brass);
        m.Part().Limb(new(-.84f, -.31f, .94f), new(.84f, -.31f, .94f), .02f, .02f, Brass);
    }, size: 160);

    static Sprite Gramophone() => Prop(m =>
    {
        Workshop.Legs(m, .3f, .2f, .5f, Deep);
        m.Part().Box(new(0, 0, .64f), new(.8f, .56f, .28f), Oak, round: .02f).Part().Cone(new(-.05f, -.04f, .79f), new(-.05f, -.04f, .82f), .25f, .25f, Coal)
            .Part().Cone(new(-.05f, -.04f, .82f), new(-.05f, -.04f, .83f), .08f, .08f, new Material(Palette.Blood));
        m.Part().Tube([new(.28f, .16f, .8f), new(.34f, .2f, 1.05f), new(.2f, .16f, 1.24f)], .04f, .06f, Brass)
            .Part().Cone(new(.2f, .16f, 1.24f), new(-.22f, -.2f, 1.5f), .07f, .42f, Brass)
            .Part().Blob(new(-.23f, -.22f, 1.5f), new(.26f, .06f, .26f), new Material(Palette.Leather, Lift: -.2f));
        m.Part().Limb(new(.42f, 0, .62f), new(.56f, -.02f, .62f), .02f, .02f, Iron);
    }, size: 128);
}
