namespace Art.World;

/// <summary>Large things of single rooms in the catacombs: lost luggage, vehicles and gates.</summary>
public static partial class Catacombs
{
    static (string, Sprite)[] Lost() =>
    [
        ("belongings", Belongings()), ("glove_hand", GloveHand()), ("ferry_boat", FerryBoat()), ("long_slide", LongSlide()), ("signal_arms", SignalArms()),
        ("bath_crane", BathCrane()), ("jaw_gate", JawGate()), ("platform_edge", PlatformEdge()), ("pilaster", Pilaster()),
    ];

    static Sprite PlatformEdge() => Surface.Paint(128, 14, Surface.Flat, (x, y) =>
    {
        int stone = (x + 128) % 32;
        // a white line, mostly worn off
        if (y < 6) return stone == 0 ? new(Palette.Stone, .14f) : new(Palette.Bone, y == 0 ? .20f : Surface.Noise(x, y, 7, 3) > .60f ? .22f : .32f, Height: .8f);
        if (y < 9) return new(Palette.Stone, stone == 0 ? .10f : y == 6 ? .46f : .30f, Height: 1);
        return new(Palette.Night, y < 12 ? .02f : .06f);
    });

    /// <summary>Draws a pillar between a brick wall and a tiled one.</summary>
    static Sprite Pilaster() => Surface.Paint(18, 72, Surface.Upright, (x, y) =>
    {
        int u = Math.Min(x, 17 - x);
        if (y is < 7 or > 63) return new(Palette.Stone, y switch { 0 or 64 => .56f, 6 or 71 => .12f, _ => .38f }, Height: 2);
        return u < 2 ? default : new(Palette.Stone, u == 2 ? .12f : x == 3 ? .50f : y % 14 == 0 ? .16f : x > 11 ? .26f : .34f, Height: 1.5f);
    }).PivotAt(9, 72);

    /// <summary>Draws a heap of luggage.</summary>
    static Sprite Belongings() => Prop(m =>
    {
        Material red = new(Palette.Leather, Gloss: .1f, Lift: -.02f),
            green = new(Palette.Teal, Gloss: .1f, Lift: -.16f),
            blue = new(Palette.Night, Gloss: .1f, Lift: .0f),
            cloth = new(Palette.Pale, Lift: -.16f);
        void Case(float x, float y, float z, float w, float h, float lean, Material of)
        {
            m.At(Frame.World.Move(x, y, z).Turn(roll: lean)).Part().Box(default, new(w, .56f, h), of, round: .03f);
            foreach (int side in (int[])[-1, 1])
                m.Part().Box(new(side * w * .3f, 0, 0), new(.08f, .59f, h + .02f), Rust, round: 0).Mark(new(side * w * .3f, -.34f, 0), Palette.Gold[4], 2, 2);
            m.At(Frame.World);
        }
        void Chair(Vector3 at, float lean, float back)
        {
            m.At(Frame.World.Move(at.X, at.Y, at.Z).Turn(pitch: back, roll: lean)).Part().Box(new(0, 0, .46f), new(.50f, .46f, .07f), Oak, round: .01f)
                .Part().Box(new(0, .21f, .98f), new(.46f, .05f, .12f), Oak, round: .01f);
            foreach (int side in (int[])[-1, 1])
                m.Part().Limb(new(side * .21f, .21f, 0), new(side * .21f, .23f, 1.04f), .035f, .03f, Oak)
                    .Limb(new(side * .21f, -.19f, 0), new(side * .21f, -.19f, .44f), .035f, .03f, Oak);
            m.At(Frame.World);
        }
        // a wardrobe with a mirror
        m.Part().Box(new(.12f, .42f, 1.16f), new(1.5f, .6f, 2.3f), Oak, round: .03f)
            .Part().Box(new(.12f, .40f, 2.34f), new(1.66f, .72f, .12f), new Material(Palette.Wood, Lift: -.02f), round: .03f)
            .Part().Box(new(.12f, .10f, 1.5f), new(.66f, .04f, 1.2f), Glass with { Lift = -.16f }, round: .04f);
        m.Part().Box(new(1.36f, .3f, .5f), new(.7f, .4f, 1.0f), Rust, round: .03f);
        Case(-1.15f, -.2f, .28f, 1.0f, .52f, 0, red); Case(.0f, -.36f, .24f, 1.1f, .46f, .03f, blue); Case(1.15f, -.16f, .30f, .96f, .56f, -.02f, green);
        Case(-.62f, -.12f, .76f, 1.06f, .42f, -.05f, green); Case(.56f, -.16f, .78f, 1.0f, .46f, .06f, red); Case(-.1f, .02f, 1.22f, .92f, .40f, .08f, blue);
        // a clock
        m.At(Frame.World.Move(-1.22f, .10f, .5f).Turn(roll: -.20f)).Part().Box(new(0, 0, .86f), new(.52f, .36f, 1.72f), Oak, round: .02f)
            .Part().Box(new(0, 0, 1.80f), new(.66f, .44f, .20f), Oak, round: .05f)
            .Part().Cone(new(0, -.17f, 1.42f), new(0, -.21f, 1.42f), .20f, .20f, Enamel with { Lift = .06f }).Part().Box(new(0, -.19f, .66f), new(.28f, .03f, .70f), Dark, .02f)
            .Part().Limb(new(0, -.21f, 1.0f), new(.06f, -.21f, .56f), .015f, .015f, Brass).Ball(new(.06f, -.22f, .5f), .07f, Brass)
            .Mark(new(0, -.26f, 1.45f), Palette.Ink, 1, 4).Mark(new(.05f, -.26f, 1.42f), Palette.Ink, 3, 1).At(Frame.World);
        Chair(new(1.12f, .06f, .58f), .30f, -.1f);
        Chair(new(.66f, .34f, 3.30f), 2.72f, .1f); // on its head
        Case(-.18f, .40f, 2.60f, .86f, .38f, .04f, green); Case(-.22f, .40f, 2.94f, .60f, .28f, -.05f, red);
        // the wheel of a pram
        m.Part(.01f).Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(1.54f + .40f * Sin(i * PI / 8), -.46f, .42f + .40f * Cos(i * PI / 8)))], .035f, .035f, Iron);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(1.54f + .38f * Sin(i * PI / 5), -.46f, .42f + .38f * Cos(i * PI / 5)),
                new(1.54f - .38f * Sin(i * PI / 5), -.46f, .42f - .38f * Cos(i * PI / 5)), .012f, .012f, Zinc);
        // a horn without its gramophone
        m.Part(.04f).Limb(new(.10f, -.20f, 1.46f), new(-.28f, -.52f, 1.72f), .05f, .30f, Brass)
            .Part().Blob(new(-.30f, -.56f, 1.73f), new(.20f, .05f, .20f), new Material(Palette.Leather, Lift: -.3f));
        foreach (var (i, c) in ((Material[])[cloth, red, cloth]).Index()) m.Part(.04f).Blob(new(.46f + .22f * i, -.30f, 1.10f + .03f * i), new(.24f, .20f, .09f), c);
        // an umbrella
        m.Part().Limb(new(-.52f, -.44f, .50f), new(-.10f, -.60f, 1.28f), .05f, .018f, blue)
            .Part().Tube([new(-.10f, -.60f, 1.28f), new(-.04f, -.60f, 1.42f), new(.06f, -.60f, 1.40f)], .018f, .018f, Oak);
        m.Part().Cone(new(-.26f, .36f, 3.08f), new(-.26f, .36f, 3.14f), .17f, .12f, Brass).Part().Limb(new(-.26f, .36f, 3.1f), new(-.27f, .36f, 3.56f), .035f, .03f, Brass)
            .Part().Cone(new(-.27f, .36f, 3.48f), new(-.27f, .36f, 3.84f), .36f, .18f, new Material(Palette.Gold, Glow: .85f, Lift: .12f)); // a reading lamp, lit
    }, size: 256);

    /// <summary>Draws a hand that is made of gloves.</summary>
    static Sprite GloveHand() => Prop(m =>
    {
        Ramp[] colours = [Palette.Blood, Palette.Teal, Palette.Pale, Palette.Leather, Palette.Gold, Palette.Night, Palette.Violet, Palette.Moss, Palette.Felt];
        Material inside = new(Palette.Night, Lift: -.34f);
        int sewn = 0;
        void Glove(Vector3 at, float turn, float size)
        {
            Material leather = new(colours[sewn * 4 % colours.Length], Gloss: .1f, Lift: -.06f);
            sewn++;
            m.At(Frame.World.Move(at.X, at.Y, at.Z).Turn(roll: turn)).Part(.02f).Blob(default, new Vector3(.13f, .07f, .14f) * size, leather);
            for (int i = 0; i < 4; i++)
                m.Limb(new Vector3(-.085f + .057f * i, 0, .08f) * size, new Vector3(-.12f + .08f * i, -.01f, .26f - .02f * Abs(i - 1.5f)) * size, .034f * size, .028f * size,
                    leather);
            m.Limb(new Vector3(-.10f, 0, -.02f) * size, new Vector3(-.20f, -.02f, .08f) * size, .036f * size, .03f * size, leather).At(Frame.World);
        }
        (Vector3 From, Vector3 To, float Thick)[] fingers = [(new(-.46f, 0, 1.75f), new(-.80f, -.06f, 2.50f), .17f), (new(-.16f, 0, 1.90f), new(-.26f, 0, 2.86f), .18f),
            (new(.16f, 0, 1.90f), new(.24f, 0, 2.90f), .18f), (new(.46f, 0, 1.78f), new(.72f, -.04f, 2.56f), .16f),
            (new(.56f, -.06f, 1.08f), new(1.16f, -.24f, 1.62f), .19f)];
        m.Part(.1f).Blob(new(0, .05f, 1.34f), new(.62f, .24f, .62f), inside).Limb(new(0, .05f, 0), new(0, .05f, .9f), .42f, .40f, inside);
        foreach (var (from, to, thick) in fingers)
        {
            m.Part(.05f).Limb(from, to, thick, thick * .8f, inside);
            float way = Atan2(to.X - from.X, to.Z - from.Z);
            for (int i = 0; i < 4; i++) Glove(Lerp(from, to, .08f + .29f * i) + new Vector3(0, -thick * .85f, 0), way + .4f * (Surface.Hash(i, sewn) - .5f), 1.12f - .08f * i);
        }
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 5 - row % 2; i++)
            {
                float wide = row < 3 ? .20f : .26f, x = (i - (4 - row % 2) / 2f) * wide;
                Glove(new(x, (row < 4 ? -.44f : -.27f) + .5f * x * x, .16f + .25f * row), (Surface.Hash(i, row, 3) - .5f) * .9f, 1.05f);
            }
        for (int i = 0; i < 9; i++) Glove(new(-1.0f + .25f * i, -.42f - .12f * (i % 3), .07f), i * 1.9f, .95f);
    }, size: 224);

    static Sprite FerryBoat() => Prop(m =>
    {
        Material plank = new(Palette.Wood, Lift: -.06f, Grain: Workshop.Planks),
            wet = new(Palette.Ooze, Gloss: .2f, Lift: -.02f, Grain: Workshop.Planks),
            coat = new(Palette.Night, Lift: -.06f);
        Vector3 Rib(float t, int side, float up) =>
            new(1.85f * t, side * (.34f + .24f * up) * Sqrt(Max(0, 1 - t * t)), .10f + .52f * up + .46f * t * t * t * t * up + .14f * t * t);
        m.Part(.05f).Blob(new(0, 0, .30f), new(1.5f, .40f, .08f), Dark);
        foreach (int side in (int[])[1, -1])
            for (int strake = 0; strake < 5; strake++)
                m.Part(.01f).Tube([.. Enumerable.Range(0, 13).Select(i => Rib(-1 + i / 6f, side, strake / 4f))], .085f, .085f,
                    strake < 2 ? wet : strake == 4 ? new Material(Palette.Wood, Lift: .08f) : plank);
        foreach (float x in (float[])[-.7f, .5f]) m.Part().Box(new(x, 0, .52f), new(.30f, .98f, .07f), plank, round: .01f);
        m.Part().Limb(new(-1.62f, 0, .7f), new(-1.78f, 0, 2.72f), .06f, .05f, plank)
            .Part().Limb(new(-1.78f, 0, 2.66f), new(-2.22f, -.04f, 2.58f), .035f, .03f, Iron).Limb(new(-2.22f, -.04f, 2.58f), new(-2.22f, -.04f, 2.34f), .02f, .02f, Iron)
            .Part().Box(new(-2.22f, -.04f, 2.12f), new(.26f, .24f, .38f), new Material(Palette.Gold, Glow: 1, Lift: .20f), round: .04f)
            .Part().Cone(new(-2.22f, -.04f, 2.32f), new(-2.22f, -.04f, 2.46f), .20f, .05f, Iron).Part().Box(new(-2.22f, -.04f, 1.92f), new(.32f, .30f, .05f), Iron, round: .01f);
        m.Part().Limb(new(.98f, .1f, .5f), new(1.34f, .16f, 2.70f), .055f, .05f, plank).Part(.04f).Blob(new(1.38f, .16f, 2.86f), new(.14f, .05f, .34f), plank); // the oar
        m.Part(.08f).Blob(new(1.18f, .02f, 1.76f), new(.34f, .20f, .24f), coat).Cone(new(1.12f, .0f, .72f), new(1.18f, .02f, 1.8f), .44f, .26f, coat, flat: .6f)
            .Part(.03f).Limb(new(.90f, -.04f, 1.74f), new(.70f, -.12f, 1.02f), .10f, .09f, coat)
            .Part(.03f).Limb(new(1.46f, -.04f, 1.74f), new(1.56f, -.12f, 1.04f), .10f, .09f, coat);
        m.Part(.03f).Cone(new(1.26f, .06f, 2.14f), new(1.26f, .06f, 2.20f), .48f, .46f, new Material(Palette.Straw, Lift: -.04f))
            .Part(.04f).Blob(new(1.27f, .07f, 2.26f), new(.26f, .25f, .20f), new Material(Palette.Straw, Lift: -.08f));
        Workshop.SkullAt(m, new(-.62f, -.06f, .56f), 1.5f); // a skull with coins on its eyes
        m.Mark(new(-.70f, -.32f, .74f), Palette.Gold[4], 3, 2, glow: .5f).Mark(new(-.54f, -.32f, .74f), Palette.Gold[4], 3, 2, glow: .5f);
    }, size: 256);

    /// <summary>Draws a slide with a worn groove.</summary>
    static Sprite LongSlide() => Workshop.FadeUp(Prop(m =>
    {
        Vector3 top = new(-.1f, 1.0f, 4.9f), foot = new(0, -.60f, .26f), way = foot - top;
        Material sheet = new(Palette.Steel, Gloss: .3f, Lift: -.22f, Grain: p => Abs(p.X) < .30f ? .13f : (p.Y + 9) % .9f < .04f ? -.14f : Workshop.Worn(p)),
            rim = new(Palette.Leather, Lift: -.08f, Grain: Workshop.Worn),
            day = new(Palette.Snow, Glow: .8f, Lift: .04f);
        m.At(Frame.Look((top + foot) / 2, Vector3.Normalize(way), new(0, -.9f, .3f))).Part().Box(default, new(1.44f, way.Length(), .10f), sheet, round: .02f);
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .74f, 0, .12f), new(.12f, way.Length() + .04f, .34f), rim, round: .02f);
        for (int i = 0; i < 5; i++) m.Part().Box(new(0, -1.9f + .9f * i, -.02f), new(1.62f, .10f, .14f), rim, round: .01f);
        m.At(Frame.World.Move(0, -.98f, .17f).Turn(pitch: .10f)).Part(.02f).Box(default, new(1.44f, .84f, .10f), sheet with { Lift = -.20f }, round: .02f);
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .74f, 0, .08f), new(.12f, .86f, .22f), rim, round: .02f);
        m.At(Frame.World).Part().Box(top + new Vector3(0, .1f, -.05f), new(1.24f, .10f, .8f), day, round: 0);
        foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(side * .86f, .1f, 0), new(side * .80f, .36f, 2.4f), .07f, .06f, Iron);
        m.Part().Box(new(0, -.30f, 2.30f), new(1.26f, .06f, .52f), Enamel with { Lift = .04f }, round: .03f); // a sign, and below it the marks of what hit it
        for (int i = 0; i < 3; i++) m.Mark(new(-.24f, -.36f, 2.43f - .13f * i), Palette.Ink, i == 2 ? 9 : 14, 2);
        m.Mark(new(.40f, -.36f, 2.40f), Palette.Blood[3], 3, 3).Mark(new(.40f, -.36f, 2.27f), Palette.Blood[3], 5, 4).Mark(new(.47f, -.36f, 2.16f), Palette.Blood[3], 8, 2);
        for (int i = 0; i < 54; i++)
        {
            float at = (Surface.Hash(i, 1) - .5f) * 3.5f,
                far = Surface.Hash(i, 2),
                high = .52f * Max(0, 1 - Abs(Abs(at) - .95f)) * (1 - far * .6f),
                size = .12f + .10f * Surface.Hash(i, 3);
            if (Abs(at) < .92f) at += at < 0 ? -.86f : .86f;
            m.Part()
                .Blob(new(at, -.30f - .62f * far, high * .8f + .06f), new(size, size * .9f, size * .8f),
                    i % 6 == 0 ? new Material(Palette.Night, Gloss: .5f, Lift: -.12f) : new Material(Palette.Night, Gloss: .2f, Lift: -.30f));
        }
        // helmets in a heap
        m.Part(.02f).Cone(new(1.0f, -.62f, .46f), new(1.02f, -.64f, .49f), .25f, .24f, new Material(Palette.Felt, Lift: -.02f))
            .Part(.03f).Blob(new(1.02f, -.62f, .55f), new(.15f, .15f, .11f), new Material(Palette.Felt, Lift: -.02f));
    }, size: 400), rows: 40);

    /// <summary>Draws signals with human arms.</summary>
    static Sprite SignalArms() => Prop(m =>
    {
        Material sleeve = new(Palette.Midnight, Gloss: .1f, Lift: .02f),
            glove = new(Palette.Bone, Gloss: .1f, Lift: .06f),
            red = new(Palette.Blood, Glow: 1, Lift: .24f),
            green = new(Palette.Jade, Glow: 1, Lift: -.04f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * 2.1f, 0, .10f), new(.44f, .44f, .20f), Rock, round: .02f).Part().Limb(new(side * 2.1f, 0, .1f), new(side * 2.1f, 0, 3.1f), .085f, .075f, Iron)
                .Part().Limb(new(side * 2.1f, 0, 2.5f), new(side * 1.5f, 0, 3.0f), .05f, .05f, Iron);
        m.Part().Box(new(0, 0, 3.06f), new(4.6f, .34f, .14f), Iron, round: .02f).Part().Tube([new(-2.2f, -.15f, 3.4f), new(2.2f, -.15f, 3.4f)], .025f, .025f, Iron);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-2.0f + .8f * i, -.15f, 3.1f), new(-2.0f + .8f * i, -.15f, 3.4f), .022f, .022f, Iron);
        foreach (var (i, (x, high, elbow, hand)) in (((float, float, Vector3, Vector3)[])[(-1.36f, 4.1f, new(-.52f, 0, .02f), new(-1.06f, 0, .02f)),
                (.10f, 4.5f, new(-.44f, 0, -.22f), new(-.86f, 0, -.48f)), (1.46f, 4.0f, new(.46f, 0, .06f), new(.66f, 0, .58f))])
            .Index())
        {
            Vector3 shoulder = new(x, -.12f, high);
            m.Part().Limb(new(x, 0, 3.1f), new(x, 0, high + .22f), .055f, .05f, Iron).Part().Ball(new(x, 0, high + .28f), .08f, Brass);
            m.Part(.04f).Limb(shoulder, shoulder + elbow, .15f, .12f, sleeve).Limb(shoulder + elbow, shoulder + Lerp(elbow, hand, .8f), .12f, .115f, sleeve)
                .Part().Ball(shoulder + Lerp(elbow, hand, .84f), .125f, new Material(Palette.Gold, Gloss: .3f)).Part(.02f).Ball(shoulder + hand, .10f, glove);
            var on = Vector3.Normalize(hand - elbow);
            Vector3 across = new(on.Z, 0, -on.X);
            for (int k = 0; k < 4; k++)
                m.Limb(shoulder + hand + across * (.055f * (k - 1.5f)), shoulder + hand + on * .25f + across * ((i == 2 ? .12f : .06f) * (k - 1.5f)), .036f, .028f, glove);
            m.Part().Cone(new(x, -.10f, high - .42f), new(x, -.20f, high - .42f), .13f, .13f, Iron)
                .Part().Cone(new(x, -.19f, high - .42f), new(x, -.23f, high - .42f), .10f, .10f, i == 1 ? green : red);
        }
        for (int i = 0; i < 9; i++) m.Part().Limb(new(1.94f, -.16f, .3f + .32f * i), new(2.26f, -.16f, .3f + .32f * i), .022f, .022f, Iron);
    }, size: 288);

    /// <summary>Draws a skeleton in a bathtub that hangs from a crane.</summary>
    static Sprite BathCrane() => Prop(m =>
    {
        Material tin = new(Palette.Steel, Gloss: .35f, Lift: -.04f),
            rope = new(Palette.Khaki, Lift: -.06f),
            foam = new(Palette.Pale, Lift: .12f),
            cap = new(Palette.Blood, Gloss: .2f, Lift: .08f);
        Vector3 top = new(0, .1f, 4.1f);
        foreach (var foot in (Vector3[])[new(-1.62f, -.1f, 0), new(1.62f, -.1f, 0), new(.2f, 1.2f, 0)]) m.Part().Limb(foot, top + (top - foot) * .05f, .085f, .065f, Oak);
        m.Part(.01f).Limb(top - new Vector3(.16f, .05f, .12f), top + new Vector3(.16f, -.05f, -.12f), .09f, .09f, rope)
            .Part().Cone(new(0, .0f, 3.72f), new(0, -.10f, 3.72f), .21f, .21f, Iron).Part().Cone(new(0, -.09f, 3.72f), new(0, -.12f, 3.72f), .07f, .07f, Brass)
            .Part().Limb(new(0, .05f, 4.0f), new(0, -.04f, 3.72f), .03f, .03f, Iron);
        m.Part().Limb(new(.19f, -.05f, 3.72f), new(1.32f, -.14f, .92f), .022f, .022f, rope).Part().Cone(new(1.24f, -.12f, .86f), new(1.46f, -.12f, .86f), .15f, .15f, Oak)
            .Part().Limb(new(1.48f, -.12f, .86f), new(1.60f, -.20f, 1.08f), .03f, .03f, Iron);
        m.Part().Limb(new(-.19f, -.05f, 3.72f), new(-.04f, -.05f, 2.92f), .022f, .022f, rope);
        foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(-.04f, -.05f, 2.92f), new(side * .82f - .04f, -.05f, 1.92f), .022f, .022f, rope);
        m.At(Frame.World.Move(-.04f, -.05f, 1.56f).Turn(roll: .09f)).Part(.05f).Blob(new(0, 0, .02f), new(.86f, .46f, .40f), tin)
            .Part(.02f).Cone(new(0, 0, .16f), new(0, 0, .28f), .90f, .93f, tin, flat: .54f, round: .03f).Part().Blob(new(0, 0, .28f), new(.78f, .38f, .06f), foam);
        foreach (var (x, y, r) in ((float, float, float)[])[(-.5f, -.1f, .14f), (-.26f, -.22f, .11f), (.5f, -.12f, .13f), (.66f, .04f, .10f)])
            m.Part(.03f).Ball(new(x, y, .33f), r, foam);
        Workshop.SkullAt(m, new(.12f, .04f, .44f), 1.7f, -.4f);
        m.Part(.03f).Blob(new(.13f, .06f, .80f), new(.25f, .23f, .14f), cap);
        m.Part(.01f).Limb(new(.34f, -.06f, .34f), new(.62f, -.10f, .66f), .045f, .04f, Bone).Limb(new(.62f, -.10f, .66f), new(.44f, -.14f, .98f), .04f, .035f, Bone)
            .Part().Limb(new(.52f, -.16f, .78f), new(.30f, -.16f, 1.36f), .03f, .03f, Oak)
            .Part().Box(new(.28f, -.18f, 1.42f), new(.15f, .10f, .24f), new Material(Palette.Straw), round: .03f);
        foreach (int side in (int[])[-1, 1])
            m.Part(.01f).Limb(new(-.62f, side * .10f, .30f), new(-.94f, side * .12f - .1f, .46f), .05f, .04f, Bone)
                .Limb(new(-.94f, side * .12f - .1f, .46f), new(-.98f, side * .12f - .1f, .60f), .05f, .035f, Bone);
        m.At(Frame.World);
    }, size: 288);

    static Sprite JawGate() => Prop(m =>
    {
        Material jaw = new(Palette.Bone, Gloss: .1f, Lift: -.12f, Grain: p => Surface.Noise(p.X * 16 + 200, p.Z * 12 + 200, 7, 3) > .66f ? -.10f : 0),
            tooth = new(Palette.Bone, Gloss: .3f, Lift: .04f),
            gum = new(Palette.Leather, Lift: -.16f);
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 At(float t) => new(side * (1.72f + .34f * Sin(t * PI) - 1.62f * t * t * t), .05f, 4.05f * t);
            m.Part(.06f).Tube([.. Enumerable.Range(0, 15).Select(i => At(i / 14f))], .30f, .13f, jaw);
            m.Part(.06f).Blob(new(side * 1.84f, -.06f, .16f), new(.46f, .36f, .24f), jaw);
            for (int i = 0; i < 9; i++)
            {
                Vector3 root = At(.14f + .092f * i),
                    way = Vector3.Normalize(new Vector3(-side * 1, 0, .16f - .10f * i)),
                    thick = new(side * -.16f, -.14f, 0);
                m.Part(.02f).Ball(root + thick * .9f, .11f - .005f * i, gum).Part().Limb(root + thick, root + thick + way * (.42f - .02f * i), .12f - .006f * i, .014f, tooth);
            }
        }
        for (int i = 0; i < 5; i++) Workshop.SkullAt(m, new(-2.2f + .3f * i + (i > 1 ? 2.9f : 0), -.34f - .07f * (i % 2), 0), 1.1f, i - 2);
    }, size: 288);
}
