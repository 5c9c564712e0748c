namespace Art.World;

/// <summary>Things in Nobody's Churchyard: iron, yews and stones, all dark under white, and a red ribbon on each that can be used.</summary>
public static partial class Churchyard
{
    public static readonly Sheet Sheet = new("churchyard", () => [.. ChurchyardGround.All(), .. All()]);
    static readonly Material Snow = new(Palette.Snow, Lift: .10f), OldSnow = new(Palette.Snow, Lift: -.06f), Iron = new(Palette.Night, Gloss: .35f, Lift: -.20f),
        Stone = new(Palette.Stone, Lift: -.02f, Grain: Weathered), Pale = new(Palette.Stone, Lift: .14f, Grain: Workshop.Worn),
        Ribbon = new(Palette.Blood, Gloss: .1f, Glow: .25f, Lift: .14f), Oak = new(Palette.Wood, Lift: -.04f, Grain: Workshop.Planks),
        Bark = new(Palette.Fur, Lift: -.14f, Grain: p => .12f * Sin(p.X * 60 + 3 * Sin(p.Z * 9))), Brass = new(Palette.Gold, Gloss: .4f),
        Char = new(Palette.Felt, Lift: -.26f), Ember = new(Palette.Flame, Glow: 1, Lift: -.28f), Blaze = new(Palette.Flame, Glow: 1, Lift: -.10f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .10f), Heart = new(Palette.Flame, Glow: 1, Lift: .34f), Amber = new(Palette.Flame, Glow: .95f, Lift: .12f),
        Rope = new(Palette.Khaki, Lift: -.04f), Dark = new(Palette.Night, Lift: -1), Cloth = new(Palette.Pale, Lift: .02f, Grain: p => .06f * Sin(p.X * 22));

    public static IEnumerable<(string, Sprite)> All() =>
        from it in ((string Name, Func<Sprite> Draw, bool IsTall)[])
        [
            ("festival_fire", FestivalFire, false), ("festival_ash", FestivalAsh, false), ("pyre", Pyre, false), ("yew", () => Yew(1, hasRibbon: false), true),
            ("yew2", () => Yew(4, hasRibbon: false), true),
            ("yew3", () => Column(2), true), ("yew4", () => Column(5), true), ("ribbon_yew", () => Yew(7, hasRibbon: true), true), ("yew_stump", Stump, true),
            .. Graves,
            .. Feast,
            ("standing_stone", StandingStone, true), ("gallows_frame", Gallows, true), ("witch_altar", Altar, false), ("yew_throne", Throne, true), .. Parish, .. Giants,
        ]
        let picture = it.Draw()
        from one in it.IsTall ? (IEnumerable<(string, Sprite)>)[(it.Name, picture), (it.Name + "_shadow", Workshop.Shadow(picture, Palette.Snow[0], 140))] : [(it.Name, picture)]
        select one;

    static float Weathered(Vector3 p) => Surface.Noise(p.X * 30 + 300, p.Z * 22 + 300, 6, 3) > .64f ? -.10f : Workshop.Worn(p);

    /// <summary>Draws a fire of chairs, a coffin lid and a hymn board.</summary>
    static Sprite FestivalFire() => Prop(m =>
    {
        Hearth(m);
        for (int i = 0; i < 11; i++)
        {
            float a = i * 2.4f, far = .58f - .03f * (i % 3);
            m.Part().Limb(new(far * Cos(a), far * .8f * Sin(a), .06f), new(.10f * Cos(a + .5f), .08f * Sin(a), .92f + .12f * (i % 3)), .085f, .06f,
                i % 3 == 0 ? Char : new Material(Palette.Wood, Lift: -.02f));
        }
        // the back of a chair
        m.Part().Limb(new(.52f, -.34f, .08f), new(.18f, -.12f, 1.2f), .03f, .03f, Oak).Limb(new(.66f, -.24f, .06f), new(.32f, -.04f, 1.16f), .03f, .03f, Oak)
            .Limb(new(.42f, -.22f, .55f), new(.54f, -.15f, .53f), .025f, .025f, Oak).Limb(new(.32f, -.16f, .85f), new(.44f, -.09f, .83f), .025f, .025f, Oak);
        for (int i = 0; i < 7; i++) m.Part(.05f).Ball(new(.36f * Cos(i * .9f), -.24f + .1f * Sin(i * 2), .16f + .05f * (i % 2)), .10f, Ember);
        for (int i = 0; i < 7; i++)
            m.Part(.06f).Limb(new(-.42f + i * .14f, .12f, .46f),
                new(-.36f + i * .12f + .06f * Sin(i * 2.2f), .12f, 1.14f + .52f * Sin((i + .6f) * PI / 7.4f) + .15f * (i % 2)), .23f, .02f, Blaze);
        for (int i = 0; i < 5; i++)
            m.Part(.06f).Limb(new(-.30f + i * .15f, -.12f, .42f),
                new(-.24f + i * .12f + .05f * Sin(i * 3.1f), -.12f, .92f + .40f * Sin((i + .7f) * PI / 5.6f) + .13f * (i % 2)), .20f, .02f, Fire);
        for (int i = 0; i < 3; i++) m.Part(.06f).Limb(new(-.15f + i * .15f, -.30f, .36f), new(-.11f + i * .11f, -.30f, .78f + .22f * (i % 2)), .16f, .015f, Heart);
    }, size: 192);

    static void Hearth(Model m)
    {
        for (int i = 0; i < 15; i++)
        {
            float a = i * PI / 7.5f, s = .10f + .03f * Surface.Hash(i, 3);
            m.Part(.01f).Blob(new(.82f * Cos(a), .56f * Sin(a), s * .6f), new(s * 1.2f, s, s), new Material(Palette.Stone, Lift: -.06f - .05f * (i % 3)));
        }
        m.Part().Blob(new(0, 0, .02f), new(.74f, .50f, .05f), Char);
    }

    /// <summary>Draws the ashes of the fire.</summary>
    static Sprite FestivalAsh() => Prop(m =>
    {
        Hearth(m);
        m.Part(.05f).Blob(new(0, 0, .06f), new(.5f, .34f, .12f), new Material(Palette.Night, Lift: .06f)).Part(.04f).Blob(new(-.1f, .06f, .16f), new(.3f, .2f, .07f), Snow);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(.5f * Cos(i * 1.1f), .34f * Sin(i * 1.1f), .08f), new(.12f * Cos(i * 1.1f), .1f * Sin(i * 1.1f), .2f), .06f, .04f, Char);
    });

    /// <summary>Draws a hollow yew, wider than high, and its needles below it.</summary>
    static Sprite Yew(int seed, bool hasRibbon) => Prop(m =>
    {
        int side = seed % 2 * 2 - 1;
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        (float X, float Y, float Z, float Wide)[] pads = [(.10f, .30f, 1.98f, .50f), (-.50f, .22f, 1.66f, .50f), (.62f, .16f, 1.52f, .46f), (.02f, .0f, 1.62f, .46f),
            (-.74f, -.04f, 1.22f, .40f), (.34f, -.12f, 1.20f, .40f), (.84f, -.08f, 1.10f, .32f), (-.30f, -.20f, 1.08f, .34f)];
        Vector3 fork = new(side * .06f, 0, .62f);
        for (int i = 0; i < 5; i++)
            m.Part(.07f).Limb(new(side * (i - 2) * .13f, -.06f * (i % 2), 0), fork + new Vector3(side * (i - 2) * .055f, -.03f * (i % 2), 0), .15f, .11f, Bark)
                .Limb(new(side * (i - 2) * .13f, -.04f, .06f), new(side * (i - 2) * .25f, -.12f, -.02f), .08f, .03f, Bark);
        m.Part(.02f).Blob(new(side * .05f, -.17f, .36f), new(.06f, .05f, .17f), Dark);
        foreach (var (i, pad) in pads.Index())
        {
            Vector3 at = new(side * pad.X + .10f * Any(i, 1), pad.Y, pad.Z + .14f * Any(i, 2));
            m.Part(.04f).Limb(fork, Lerp(fork, at, .55f) + new Vector3(0, 0, -.10f), .085f, .06f, Bark)
                .Limb(Lerp(fork, at, .55f) + new Vector3(0, 0, -.10f), at + new Vector3(0, 0, -.08f), .06f, .035f, Bark);
            Material needles = new(Palette.Moss, Lift: -.47f + .04f * at.Z, Grain: p =>
                Mottled(Surface.Noise(p.X * 36 + 300 + i * 9, p.Z * 70 + p.Y * 40 + 300, 4, seed), (.64f, .13f), (.36f, -.07f)));
            for (int k = 0; k < 5; k++) // each a flat cloud of its own, and it hangs at its ends
            {
                float along = (k - 2) * .42f * pad.Wide, droop = .10f * Abs(k - 2) * pad.Wide + .06f * Any(i * 5 + k, 3);
                m.Part(.05f).Blob(at + new Vector3(along, .05f * (k % 2), -droop), new Vector3(.50f, .46f, .36f + .08f * Any(i * 5 + k, 4)) * pad.Wide, needles)
                    .Blob(at + new Vector3(along * 1.15f, -.06f, -droop - .13f), new Vector3(.28f, .26f, .24f) * pad.Wide, needles);
                if (k % 2 == 1 || Any(i * 5 + k, 5) > .1f)
                    m.Part(.05f).Blob(at + new Vector3(along - .02f, .06f, -droop + .30f * pad.Wide), new Vector3(.42f, .34f, .11f) * pad.Wide, Snow);
            }
        }
        if (!hasRibbon) return;
        m.Part(.01f).Limb(new(-.19f, -.18f, .42f), new(.24f, -.18f, .50f), .05f, .05f, Ribbon)
            .Part(.01f).Ball(new(.04f, -.26f, .47f), .08f, Ribbon).Limb(new(.03f, -.27f, .45f), new(-.10f, -.30f, .10f), .045f, .055f, Ribbon)
            .Limb(new(.06f, -.27f, .45f), new(.19f, -.30f, .16f), .045f, .055f, Ribbon);
    }, size: 192);

    /// <summary>Draws a burning stump.</summary>
    static Sprite Stump() => Prop(m =>
    {
        for (int i = 0; i < 5; i++)
        {
            float x = (i - 2) * .11f, tall = .34f + .22f * Surface.Hash(i, 4);
            m.Part(.05f).Limb(new(x, -.05f * (i % 2), 0), new(x * 1.1f, 0, tall), .13f, .07f, Char).Limb(new(x, -.04f, .06f), new(x * 2.3f, -.14f, -.02f), .08f, .03f, Char)
                .Limb(new(x * 1.1f, 0, tall), new(x * 1.25f, .02f, tall + .13f), .05f, .012f, Char);
        }
        m.Part(.02f).Blob(new(.02f, -.15f, .26f), new(.07f, .05f, .13f), Ember).Part(.01f).Blob(new(-.17f, -.13f, .12f), new(.04f, .03f, .05f), Ember);
        m.Part(.05f).Blob(new(.30f, -.12f, .02f), new(.20f, .10f, .04f), new Material(Palette.Night, Lift: .04f))
            .Blob(new(-.34f, -.04f, .02f), new(.16f, .09f, .03f), new Material(Palette.Night, Lift: .04f));
    }, size: 96);

    /// <summary>Draws a column of a pair.</summary>
    static Sprite Column(int seed) => Prop(m =>
    {
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        for (int i = 0; i < 3; i++) m.Part(.05f).Limb(new((i - 1) * .13f, -.02f, 0), new((i - 1) * .10f, 0, .6f), .09f, .07f, Bark);
        for (int i = 0; i < 64; i++) // upright sprays, the far ones first
        {
            float part = i / 63f, a = i * 2.4f, z = .42f + 1.90f * (i * 23 % 64) / 63f, wide = .46f * Sqrt(Max(.05f, 1 - Pow(Abs(z - 1.1f) / 1.5f, 2.2f)));
            float x = wide * Cos(a) * (.85f + .3f * Any(i, 2)), y = .3f - .6f * part;
            Material needles = new(Palette.Moss, Lift: -.46f + .05f * z + .09f * Any(i, 3),
                Grain: p => Mottled(Surface.Noise(p.X * 80 + 300 + i * 9, p.Z * 34 + 300, 4, seed), (.64f, .13f), (.36f, -.07f)));
            m.Part(.02f).Limb(new(x * 1.02f, y, z - .10f), new(x * .80f, y * .9f, z + .26f), .105f, .03f, needles);
            if (Any(i, 5) > .05f) m.Part(.02f).Blob(new(x * .86f - .03f, y - .03f, z + .21f), new(.085f, .07f, .05f), Snow);
        }
        m.Part(.03f).Blob(new(0, -.1f, 2.56f), new(.09f, .08f, .06f), Snow);
    }, size: 192);

    static Sprite StandingStone() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: .07f)).Part(.10f).Box(new(0, 0, .80f), new(.74f, .40f, 1.6f), Stone, round: .12f).Box(new(.08f, 0, 1.56f), new(.42f, .34f, .5f), Stone, .12f);
        for (int i = 0; i < 9; i++) m.Part(.01f).Ball(new(.17f * Cos(i * PI / 4.5f), -.20f, 1.12f + .20f * Sin(i * PI / 4.5f)), .032f, Pale);
        m.Part(.01f).Limb(new(0, -.20f, .84f), new(0, -.20f, .5f), .03f, .03f, Pale).Part(.04f).Blob(new(.06f, .02f, 1.82f), new(.20f, .15f, .06f), Snow).At(Frame.World);
        Mound(m, .5f, -.12f);
    });

    static Sprite Gallows() => Prop(m =>
    {
        Material beam = new(Palette.Wood, Lift: -.12f, Grain: Workshop.Planks);
        m.Part().Limb(new(0, 0, 0), new(0, 0, 2.62f), .10f, .09f, beam).Part().Limb(new(-.22f, 0, 2.58f), new(2.2f, 0, 2.58f), .09f, .08f, beam)
            .Part().Limb(new(.02f, 0, 1.86f), new(.72f, 0, 2.54f), .06f, .06f, beam).Part().Limb(new(.02f, 0, .6f), new(-.4f, -.1f, .0f), .06f, .06f, beam)
            .Part().Limb(new(.02f, 0, .6f), new(.42f, -.1f, .0f), .06f, .06f, beam);
        foreach (var (x, low) in ((float, float)[])[(1.22f, 1.72f), (1.92f, 1.62f)])
        {
            m.Part(.01f).Limb(new(x, 0, 2.56f), new(x, 0, low + .22f), .024f, .024f, Rope).Part(.01f).Limb(new(x, 0, low + .30f), new(x, 0, low + .18f), .045f, .045f, Rope);
            m.Part(.01f).Tube([.. Enumerable.Range(0, 11).Select(i => new Vector3(x + .12f * Sin(i * PI / 5), 0, low + .02f + .16f * Cos(i * PI / 5)))], .026f, .026f, Rope);
        }
        m.Part(.01f).Ball(new(1.92f, -.05f, 1.86f), .05f, Ribbon).Limb(new(1.92f, -.05f, 1.84f), new(1.84f, -.06f, 1.52f), .026f, .03f, Ribbon)
            .Limb(new(1.93f, -.05f, 1.84f), new(2.02f, -.06f, 1.56f), .026f, .03f, Ribbon);
        for (int i = 0; i < 6; i++) m.Part(.04f).Blob(new(i * .40f, 0, 2.68f), new(.26f, .09f, .05f + .02f * (i % 2)), Snow);
        m.Part(.05f).Blob(new(0, -.06f, .02f), new(.4f, .2f, .10f), Snow);
    }, size: 224);

    /// <summary>Draws an altar with the dent of a body in its moss.</summary>
    static Sprite Altar() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
            m.Part().Box(new(0, -.10f + .12f * i, .10f + .18f * i), new(3.0f - .44f * i, 1.7f - .34f * i, .20f),
                new Material(Palette.Stone, Lift: -.10f + .04f * i, Grain: p => (p.X + 9) % .62f < .035f ? -.2f : Weathered(p)), round: .02f);
        foreach (float x in (float[])[-.66f, .66f]) m.Part().Box(new(x, .16f, .74f), new(.34f, .62f, .34f), Stone, round: .02f);
        m.Part().Box(new(0, .16f, 1.0f), new(2.0f, .80f, .18f), new Material(Palette.Stone, Lift: .08f, Grain: Weathered), round: .03f)
            .Part(.05f).Blob(new(0, .18f, 1.08f), new(.90f, .34f, .07f), new Material(Palette.Moss, Lift: -.18f,
            Grain: p => Surface.Noise(p.X * 40 + 300, p.Y * 40 + 300, 4, 6) > .6f ? .1f : 0))
            .Part(.05f).Blob(new(.02f, .18f, 1.135f), new(.62f, .16f, .03f), new Material(Palette.Moss, Lift: -.40f));
        for (int i = 0; i < 7; i++) m.Mark(new(-.6f + i * .2f, -.25f, 1.0f), Palette.Stone[1], 3, 3);
        foreach (float x in (float[])[-1.2f, -1.02f, 1.06f, 1.24f])
            m.Part().Limb(new(x, -.42f, .3f), new(x, -.42f, .46f + .08f * Abs(x % .3f)), .045f, .045f, new Material(Palette.Bone, Lift: .1f))
                .Flame(new(x, -.42f, .50f + .08f * Abs(x % .3f)), size: .9f);
        m.Part(.01f).Limb(new(.72f, -.26f, 1.06f), new(.60f, -.30f, .66f), .035f, .04f, Ribbon).Limb(new(.72f, -.26f, 1.06f), new(.82f, -.30f, .74f), .035f, .04f, Ribbon)
            .Part(.05f).Blob(new(-1.2f, .3f, .2f), new(.3f, .3f, .08f), Snow).Blob(new(1.25f, .34f, .2f), new(.26f, .3f, .08f), Snow)
            .Part(.05f).Blob(new(-.86f, .42f, 1.1f), new(.2f, .12f, .05f), Snow);
    }, size: 192);

    /// <summary>Draws a throne of roots.</summary>
    static Sprite Throne() => Prop(m =>
    {
        float Any(int i, int of) => Surface.Hash(i, of, 3) - .5f;
        foreach (int s in (int[])[-1, 1])
        {
            for (int i = 0; i < 4; i++)
                m.Part(.05f).Tube([new(s * (.52f + .14f * i), .1f - .06f * i, 0), new(s * (.64f + .10f * i), .14f, .8f), new(s * (.58f + .14f * i), .2f, 1.6f + .1f * i),
                    new(s * (.30f + .22f * i), .2f, 2.3f + .1f * Any(i, 2))], .13f, .05f, Bark);
            m.Part(.04f).Tube([new(s * .50f, -.1f, .72f), new(s * .56f, -.42f, .74f), new(s * .50f, -.52f, .5f), new(s * .54f, -.5f, 0)], .10f, .08f, Bark);
            // horns, or roots
            m.Part(.02f).Tube([new(s * .26f, .16f, 2.2f), new(s * .62f, .1f, 2.62f), new(s * .96f, .04f, 2.54f), new(s * 1.04f, 0, 2.24f)], .10f, .02f,
                new Material(Palette.Bone, Lift: -.14f, Grain: p => .12f * Sin(p.X * 50)));
        }
        m.Part(.06f).Box(new(0, .18f, 1.2f), new(.94f, .2f, 1.7f), Bark, round: .08f).Part(.05f).Box(new(0, -.14f, .52f), new(1.0f, .66f, .24f), Bark, round: .08f)
            .Part(.04f).Blob(new(0, -.16f, .66f), new(.42f, .26f, .06f), new Material(Palette.Blood, Lift: -.04f));
        for (int i = 0; i < 22; i++)
        {
            float a = PI * i / 21, x = -1.06f * Cos(a) * (1 + .16f * Any(i, 4)), z = 1.70f + .86f * Sin(a) + .2f * Any(i, 5);
            m.Part(.05f).Blob(new(x, .34f, z), new(.30f, .2f, .24f), new Material(Palette.Moss, Lift: -.34f,
                Grain: p => Mottled(Surface.Noise(p.X * 36 + 300 + i * 9, p.Z * 70 + 300, 4, 8), (.64f, .13f), (.36f, -.07f))));
            if (i % 2 == 0) m.Part(.03f).Blob(new(x, .36f, z + .2f), new(.22f, .14f, .07f), Snow);
        }
        foreach (int s in (int[])[-1, 1]) m.Mark(new(s * .14f, .02f, 1.66f), Palette.Moss[5], 3, 1, glow: .9f);
        m.Part(.05f).Blob(new(-.8f, -.3f, 0), new(.34f, .2f, .1f), Snow).Blob(new(.86f, -.26f, 0), new(.3f, .2f, .09f), Snow);
    }, size: 224);

    static void Mound(Model m, float wide = .46f, float y = -.05f) => m.Part(.05f).Blob(new(-.06f, y, .02f), new(wide, .22f, .11f), Snow)
        .Blob(new(wide * .55f, y - .05f, .01f), new(wide * .45f, .16f, .07f), OldSnow);

    /// <summary>The digits on the pegs, each in five rows. Their 3 and their 7 differ from those of <see cref="Digits"/>.</summary>
    static readonly string[][] PegDigits =
    [
        ["###", "# #", "# #", "# #", "###"], [" # ", "## ", " # ", " # ", "###"],
        ["###", "  #", "###", "#  ", "###"], ["###", "  #", " ##", "  #", "###"],
        ["# #", "# #", "###", "  #", "  #"], ["###", "#  ", "###", "  #", "###"],
        ["###", "#  ", "###", "# #", "###"], ["###", "  #", " # ", " # ", " # "],
        ["###", "# #", "###", "# #", "###"], ["###", "# #", "###", "  #", "###"],
    ];
}
