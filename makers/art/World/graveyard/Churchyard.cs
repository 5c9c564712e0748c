namespace Art.World;

/// What stands in Nobody's Churchyard: iron, yews and stones, all of it dark under white, fires for whoever is missing, and one red ribbon on each thing that can be used.
public static partial class Churchyard
{
    public static readonly Sheet Sheet = new("churchyard", () => [.. ChurchyardGround.All(), .. All()]);
    static readonly Material Snow = new(Palette.Snow, Lift: .10f), OldSnow = new(Palette.Snow, Lift: -.06f), Iron = new(Palette.Night, .35f, Lift: -.20f),
        Stone = new(Palette.Stone, Lift: -.02f, Grain: Weathered), Pale = new(Palette.Stone, Lift: .14f, Grain: Workshop.Worn),
        Ribbon = new(Palette.Blood, .1f, .25f, .14f), Oak = new(Palette.Wood, Lift: -.04f, Grain: Workshop.Planks),
        Bark = new(Palette.Fur, Lift: -.14f, Grain: p => .12f * Sin(p.X * 60 + 3 * Sin(p.Z * 9))), Brass = new(Palette.Gold, .4f),
        Char = new(Palette.Felt, Lift: -.26f), Ember = new(Palette.Flame, Glow: 1, Lift: -.28f), Blaze = new(Palette.Flame, Glow: 1, Lift: -.10f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .10f), Heart = new(Palette.Flame, Glow: 1, Lift: .34f), Amber = new(Palette.Flame, Glow: .95f, Lift: .12f),
        Rope = new(Palette.Khaki, Lift: -.04f), Dark = new(Palette.Night, Lift: -1), Cloth = new(Palette.Pale, Lift: .02f, Grain: p => .06f * Sin(p.X * 22));

    public static IEnumerable<(string, Sprite)> All() =>
        from it in ((string Name, Func<Sprite> Draw, bool IsTall)[])
        [
            ("festival_fire", FestivalFire, false), ("festival_ash", FestivalAsh, false), ("yew", () => Yew(1, false), true), ("yew2", () => Yew(4, false), true),
            ("yew3", () => Column(2), true), ("yew4", () => Column(5), true), ("ribbon_yew", () => Yew(7, true), true), ("yew_stump", Stump, true),
            ("headstone", RoundStone, true), ("headstone2", CrossStone, true), ("headstone3", BrokenStone, true), ("headstone4", Obelisk, true),
            ("grave_peg", () => Peg(17, false), true), ("grave_peg2", () => Peg(23, true), true), ("grave_peg3", () => Peg(41, false), true),
            ("grave_peg4", () => Peg(56, false), true), ("grave_peg5", () => Peg(88, true), true), ("grave_bell", Bell, true),
            ("open_grave", OpenGrave, false), ("grave_lantern", Lantern, true), ("railing", Railing, true), ("iron_tree", IronTree, true), ("urn_angel", Angel, true),
            ("widows_bench", Bench, true), ("lych_stone", LychStone, true),
            ("feast_table", FeastTable, true), ("coffin_stack", () => Coffins(false), true), ("coffin_stack_open", () => Coffins(true), false),
            ("crypt_entrance", () => Crypt(false), true), ("crypt_open", () => Crypt(true), false),
            ("fence", () => Fence(false), true), ("fence_post", () => Fence(true), true), ("fence_side", FenceSide, false),
            ("standing_stone", StandingStone, true), ("gallows_frame", Gallows, true), ("witch_altar", Altar, false), ("yew_throne", Throne, true), .. Parish,
        ]
        let picture = it.Draw()
        from one in it.IsTall ? (IEnumerable<(string, Sprite)>)[(it.Name, picture), (it.Name + "_shadow", Workshop.Shadow(picture, Palette.Snow[0], 140))] : [(it.Name, picture)]
        select one;

    static Sprite Prop(Action<Model> build, int size = 160) => Workshop.Prop(build, size);

    static float Weathered(Vector3 p) => Surface.Noise(p.X * 30 + 300, p.Z * 22 + 300, 6, 3) > .64f ? -.10f : Workshop.Worn(p);

    /// Chairs, a coffin lid, the old hymn board: everybody has brought something.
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
            m.Part(.06f).Limb(new(-.42f + i * .14f, .12f, .46f), new(-.36f + i * .12f + .06f * Sin(i * 2.2f), .12f, 1.14f + .52f * Sin((i + .6f) * PI / 7.4f) + .15f * (i % 2)),
                .23f, .02f, Blaze);
        for (int i = 0; i < 5; i++)
            m.Part(.06f).Limb(new(-.30f + i * .15f, -.12f, .42f), new(-.24f + i * .12f + .05f * Sin(i * 3.1f), -.12f, .92f + .40f * Sin((i + .7f) * PI / 5.6f) + .13f * (i % 2)),
                .20f, .02f, Fire);
        for (int i = 0; i < 3; i++) m.Part(.06f).Limb(new(-.15f + i * .15f, -.30f, .36f), new(-.11f + i * .11f, -.30f, .78f + .22f * (i % 2)), .16f, .015f, Heart);
    }, 192);

    static void Hearth(Model m)
    {
        for (int i = 0; i < 15; i++)
        {
            float a = i * PI / 7.5f, s = .10f + .03f * Surface.Hash(i, 3);
            m.Part(.01f).Blob(new(.82f * Cos(a), .56f * Sin(a), s * .6f), new(s * 1.2f, s, s), new Material(Palette.Stone, Lift: -.06f - .05f * (i % 3)));
        }
        m.Part().Blob(new(0, 0, .02f), new(.74f, .50f, .05f), Char);
    }

    /// Who sang here lies beside it.
    static Sprite FestivalAsh() => Prop(m =>
    {
        Hearth(m);
        m.Part(.05f).Blob(new(0, 0, .06f), new(.5f, .34f, .12f), new Material(Palette.Night, Lift: .06f)).Part(.04f).Blob(new(-.1f, .06f, .16f), new(.3f, .2f, .07f), Snow);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(.5f * Cos(i * 1.1f), .34f * Sin(i * 1.1f), .08f), new(.12f * Cos(i * 1.1f), .1f * Sin(i * 1.1f), .2f), .06f, .04f, Char);
    });

    /// Older than the wall around it, wider than high, and hollow. Nothing lies beneath one but its own needles.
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
                Surface.Noise(p.X * 36 + 300 + i * 9, p.Z * 70 + p.Y * 40 + 300, 4, seed) is var n && n > .64f ? .13f : n < .36f ? -.07f : 0);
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
    }, 192);

    /// It has burnt down to where it was hollow, and glows there.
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
    }, 96);

    /// Planted in pairs, to stand guard. They have closed ranks.
    static Sprite Column(int seed) => Prop(m =>
    {
        float Any(int i, int of) => Surface.Hash(i, of, seed) - .5f;
        for (int i = 0; i < 3; i++) m.Part(.05f).Limb(new((i - 1) * .13f, -.02f, 0), new((i - 1) * .10f, 0, .6f), .09f, .07f, Bark);
        for (int i = 0; i < 64; i++) // upright sprays, the far ones first
        {
            float part = i / 63f, a = i * 2.4f, z = .42f + 1.90f * (i * 23 % 64) / 63f, wide = .46f * Sqrt(Max(.05f, 1 - MathF.Pow(Abs(z - 1.1f) / 1.5f, 2.2f)));
            float x = wide * Cos(a) * (.85f + .3f * Any(i, 2)), y = .3f - .6f * part;
            Material needles = new(Palette.Moss, Lift: -.46f + .05f * z + .09f * Any(i, 3),
                Grain: p => Surface.Noise(p.X * 80 + 300 + i * 9, p.Z * 34 + 300, 4, seed) is var n && n > .64f ? .13f : n < .36f ? -.07f : 0);
            m.Part(.02f).Limb(new(x * 1.02f, y, z - .10f), new(x * .80f, y * .9f, z + .26f), .105f, .03f, needles);
            if (Any(i, 5) > .05f) m.Part(.02f).Blob(new(x * .86f - .03f, y - .03f, z + .21f), new(.085f, .07f, .05f), Snow);
        }
        m.Part(.03f).Blob(new(0, -.1f, 2.56f), new(.09f, .08f, .06f), Snow);
    }, 192);

    /// Older than the church. Someone scrubs it.
    static Sprite StandingStone() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: .07f)).Part(.10f).Box(new(0, 0, .80f), new(.74f, .40f, 1.6f), Stone, .12f).Box(new(.08f, 0, 1.56f), new(.42f, .34f, .5f), Stone, .12f);
        for (int i = 0; i < 9; i++) m.Part(.01f).Ball(new(.17f * Cos(i * PI / 4.5f), -.20f, 1.12f + .20f * Sin(i * PI / 4.5f)), .032f, Pale);
        m.Part(.01f).Limb(new(0, -.20f, .84f), new(0, -.20f, .5f), .03f, .03f, Pale).Part(.04f).Blob(new(.06f, .02f, 1.82f), new(.20f, .15f, .06f), Snow).At(Frame.World);
        Mound(m, .5f, -.12f);
    });

    /// It has not been used since, and is kept in good repair.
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
    }, 224);

    /// She lay on it for two hundred and thirty-four years, and has left a dent.
    static Sprite Altar() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
            m.Part().Box(new(0, -.10f + .12f * i, .10f + .18f * i), new(3.0f - .44f * i, 1.7f - .34f * i, .20f),
                new Material(Palette.Stone, Lift: -.10f + .04f * i, Grain: p => (p.X + 9) % .62f < .035f ? -.2f : Weathered(p)), .02f);
        foreach (float x in (float[])[-.66f, .66f]) m.Part().Box(new(x, .16f, .74f), new(.34f, .62f, .34f), Stone, .02f);
        m.Part().Box(new(0, .16f, 1.0f), new(2.0f, .80f, .18f), new Material(Palette.Stone, Lift: .08f, Grain: Weathered), .03f)
            .Part(.05f).Blob(new(0, .18f, 1.08f), new(.90f, .34f, .07f), new Material(Palette.Moss, Lift: -.18f,
            Grain: p => Surface.Noise(p.X * 40 + 300, p.Y * 40 + 300, 4, 6) > .6f ? .1f : 0))
            .Part(.05f).Blob(new(.02f, .18f, 1.135f), new(.62f, .16f, .03f), new Material(Palette.Moss, Lift: -.40f));
        for (int i = 0; i < 7; i++) m.Mark(new(-.6f + i * .2f, -.25f, 1.0f), Palette.Stone[1], 3, 3);
        foreach (float x in (float[])[-1.2f, -1.02f, 1.06f, 1.24f])
            m.Part().Limb(new(x, -.42f, .3f), new(x, -.42f, .46f + .08f * Abs(x % .3f)), .045f, .045f, new Material(Palette.Bone, Lift: .1f))
                .Flame(new(x, -.42f, .50f + .08f * Abs(x % .3f)), .9f);
        m.Part(.01f).Limb(new(.72f, -.26f, 1.06f), new(.60f, -.30f, .66f), .035f, .04f, Ribbon).Limb(new(.72f, -.26f, 1.06f), new(.82f, -.30f, .74f), .035f, .04f, Ribbon)
            .Part(.05f).Blob(new(-1.2f, .3f, .2f), new(.3f, .3f, .08f), Snow).Blob(new(1.25f, .34f, .2f), new(.26f, .3f, .08f), Snow)
            .Part(.05f).Blob(new(-.86f, .42f, 1.1f), new(.2f, .12f, .05f), Snow);
    }, 192);

    /// A throne that turns out to be sitting.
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
        m.Part(.06f).Box(new(0, .18f, 1.2f), new(.94f, .2f, 1.7f), Bark, .08f).Part(.05f).Box(new(0, -.14f, .52f), new(1.0f, .66f, .24f), Bark, .08f)
            .Part(.04f).Blob(new(0, -.16f, .66f), new(.42f, .26f, .06f), new Material(Palette.Blood, Lift: -.04f));
        for (int i = 0; i < 22; i++)
        {
            float a = PI * i / 21, x = -1.06f * Cos(a) * (1 + .16f * Any(i, 4)), z = 1.70f + .86f * Sin(a) + .2f * Any(i, 5);
            m.Part(.05f).Blob(new(x, .34f, z), new(.30f, .2f, .24f), new Material(Palette.Moss, Lift: -.34f,
                Grain: p => Surface.Noise(p.X * 36 + 300 + i * 9, p.Z * 70 + 300, 4, 8) is var n && n > .64f ? .13f : n < .36f ? -.07f : 0));
            if (i % 2 == 0) m.Part(.03f).Blob(new(x, .36f, z + .2f), new(.22f, .14f, .07f), Snow);
        }
        foreach (int s in (int[])[-1, 1]) m.Mark(new(s * .14f, .02f, 1.66f), Palette.Moss[5], 3, 1, .9f);
        m.Part(.05f).Blob(new(-.8f, -.3f, 0), new(.34f, .2f, .1f), Snow).Blob(new(.86f, -.26f, 0), new(.3f, .2f, .09f), Snow);
    }, 224);

    static void Mound(Model m, float wide = .46f, float y = -.05f) => m.Part(.05f).Blob(new(-.06f, y, .02f), new(wide, .22f, .11f), Snow)
        .Blob(new(wide * .55f, y - .05f, .01f), new(wide * .45f, .16f, .07f), OldSnow);

    static Sprite RoundStone() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: -.05f)).Part(.01f).Box(new(0, 0, .42f), new(.72f, .17f, .84f), Stone, .02f).Cone(new(0, -.085f, .82f), new(0, .085f, .82f), .36f, .36f, Stone);
        m.Part(.03f).Blob(new(-.05f, 0, 1.17f), new(.27f, .12f, .07f), Snow).Blob(new(-.26f, 0, 1.06f), new(.13f, .11f, .07f), Snow)
            .Blob(new(.22f, 0, 1.09f), new(.11f, .10f, .05f), Snow);
        // a skull with wings
        foreach (int s in (int[])[-1, 1])
            m.Mark(new(s * .06f, -.10f, .92f), Palette.Ink, 3, 2).Part(.01f).Limb(new(s * .08f, -.085f, .86f), new(s * .25f, -.085f, .94f), .035f, .015f, Pale);
        m.Part(.01f).Ball(new(0, -.07f, .90f), .085f, Pale).Mark(new(-.035f, -.16f, .90f), Palette.Ink, 1, 2).Mark(new(.035f, -.16f, .90f), Palette.Ink, 1, 2);
        for (int i = 0; i < 4; i++) m.Mark(new(i == 3 ? -.05f : 0, -.10f, .66f - .11f * i), Palette.Stone[1], i % 2 == 0 ? 15 : i == 3 ? 7 : 12, 1);
        m.At(Frame.World);
        Mound(m);
    });

    static Sprite CrossStone() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .11f), new(.66f, .34f, .22f), Stone, .02f).At(Frame.World.Turn(roll: .09f))
            .Part(.01f).Box(new(0, 0, .74f), new(.17f, .15f, 1.16f), Stone, .02f).Box(new(0, 0, .94f), new(.62f, .14f, .16f), Stone, .02f);
        for (int i = 0; i < 12; i++) m.Part(.01f).Ball(new(.23f * Cos(i * PI / 6), 0, .94f + .23f * Sin(i * PI / 6)), .045f, Stone);
        m.Part(.02f).Blob(new(0, 0, 1.34f), new(.12f, .10f, .05f), Snow).Part(.02f).Blob(new(-.23f, 0, 1.04f), new(.11f, .09f, .045f), Snow)
            .Blob(new(.24f, 0, 1.04f), new(.10f, .09f, .04f), Snow).At(Frame.World).Part(.02f).Blob(new(-.2f, -.05f, .24f), new(.16f, .12f, .05f), Snow);
        Mound(m, .42f, -.14f);
    });

    static Sprite BrokenStone() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: .13f, pitch: -.1f)).Part(.01f).Box(new(0, 0, .32f), new(.68f, .16f, .64f), Stone, .02f)
            .Box(new(-.18f, 0, .70f), new(.32f, .16f, .30f), Stone, .05f);
        for (int i = 0; i < 3; i++) m.Mark(new(-.08f, -.10f, .58f - .13f * i), Palette.Stone[1], 11 - 2 * i, 1);
        m.Part(.02f).Blob(new(-.2f, 0, .86f), new(.15f, .10f, .05f), Snow).Blob(new(.18f, 0, .65f), new(.16f, .10f, .05f), Snow)
            .At(Frame.World.Move(.38f, -.26f, .05f).Turn(yaw: .5f)).Part(.02f).Box(default, new(.36f, .3f, .13f), Stone, .04f).At(Frame.World);
        m.Part(.02f).Blob(new(.36f, -.25f, .13f), new(.12f, .08f, .04f), Snow);
        Mound(m, .42f, -.02f);
    });

    static Sprite Obelisk() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .10f), new(.72f, .48f, .20f), Stone, .02f).Part().Box(new(0, 0, .32f), new(.52f, .36f, .26f), Stone, .02f)
            .Mark(new(0, -.2f, .36f), Palette.Stone[1], 9, 1).Mark(new(0, -.2f, .30f), Palette.Stone[1], 6, 1);
        // an urn, and the cloth over it
        m.Part().Cone(new(0, 0, .44f), new(0, 0, .56f), .19f, .13f, Stone).Part(.03f).Blob(new(0, 0, .82f), new(.22f, .20f, .24f), Pale)
            .Cone(new(0, 0, 1.0f), new(0, 0, 1.09f), .12f, .16f, Pale).Part(.04f).Limb(new(-.17f, -.12f, 1.06f), new(.08f, -.19f, .74f), .07f, .05f, Cloth)
            .Limb(new(.08f, -.19f, .74f), new(.15f, -.17f, .5f), .05f, .035f, Cloth);
        m.Part(.02f).Blob(new(0, 0, 1.13f), new(.15f, .13f, .06f), Snow).Part(.02f).Blob(new(-.2f, -.06f, .22f), new(.14f, .12f, .05f), Snow);
        Mound(m, .48f, -.16f);
    });

    /// A number on a stick, and a bell on a wire, in case. On some, somebody has tied something.
    static Sprite Peg(int number, bool hasRibbon) => Prop(m =>
    {
        m.Part().Limb(new(-.04f, 0, 0), new(-.02f, 0, .66f), .05f, .045f, Oak).Part().Box(new(-.03f, -.05f, .52f), new(.38f, .05f, .28f), new Material(Palette.Bone, Lift: .0f),
            .01f);
        for (int i = 0; i < 30; i++)
            if ((Digits[i < 15 ? number / 10 : number % 10] >> 14 - i % 15 & 1) == 1)
                m.Mark(new(-.03f + (i % 15 % 3 - 3 + i / 15 * 4) / 32f, -.09f, .60f - i % 15 / 3 / 26f), Palette.Ink);
        m.Part(.01f).Limb(new(.04f, .02f, .62f), new(.10f, .02f, .86f), .018f, .016f, Iron).Limb(new(.10f, .02f, .86f), new(.25f, .02f, .86f), .016f, .014f, Iron)
            .Part(.01f).Cone(new(.26f, .0f, .68f), new(.26f, .0f, .80f), .085f, .045f, Brass);
        m.Part(.02f).Blob(new(-.03f, -.03f, .69f), new(.19f, .07f, .045f), Snow).Part(.03f).Blob(new(-.03f, -.03f, .0f), new(.20f, .11f, .06f), Snow);
        if (hasRibbon)
            m.Part(.01f).Ball(new(-.02f, -.08f, .32f), .055f, Ribbon).Limb(new(-.04f, -.08f, .31f), new(-.14f, -.1f, .11f), .028f, .034f, Ribbon)
                .Limb(new(.0f, -.08f, .31f), new(.08f, -.1f, .14f), .028f, .034f, Ribbon);
    }, 64);

    /// Three wide and five high, row by row.
    static readonly int[] Digits = [0b111_101_101_101_111, 0b010_110_010_010_111, 0b111_001_111_100_111, 0b111_001_011_001_111, 0b101_101_111_001_001, 0b111_100_111_001_111,
        0b111_100_111_101_111, 0b111_001_010_010_010, 0b111_101_111_101_111, 0b111_101_111_001_111];

    /// The string goes through a pipe into the ground, in case one is buried too soon.
    static Sprite Bell() => Prop(m =>
    {
        m.Part(.02f).Limb(new(-.16f, 0, 0), new(-.16f, 0, 1.26f), .045f, .035f, Iron).Limb(new(-.16f, 0, 1.26f), new(-.02f, 0, 1.46f), .035f, .03f, Iron)
            .Limb(new(-.02f, 0, 1.46f), new(.16f, 0, 1.40f), .03f, .025f, Iron).Part().Limb(new(-.16f, 0, .96f), new(.02f, 0, 1.40f), .02f, .02f, Iron);
        m.Part(.01f).Cone(new(.16f, 0, 1.06f), new(.16f, 0, 1.28f), .16f, .08f, Brass).Cone(new(.16f, 0, 1.03f), new(.16f, 0, 1.07f), .19f, .17f, Brass)
            .Ball(new(.16f, 0, 1.31f), .045f, Brass).Part().Ball(new(.16f, -.02f, .99f), .045f, Iron);
        m.Part().Limb(new(.16f, -.02f, .97f), new(.18f, -.02f, .2f), .012f, .012f, new Material(Palette.Bone))
            .Part().Cone(new(.18f, -.02f, 0), new(.18f, -.02f, .22f), .06f, .06f, Iron);
        m.Part(.01f).Ball(new(.17f, -.05f, .66f), .05f, Ribbon).Limb(new(.17f, -.05f, .65f), new(.08f, -.08f, .46f), .028f, .03f, Ribbon)
            .Limb(new(.18f, -.05f, .65f), new(.27f, -.08f, .49f), .028f, .03f, Ribbon).Part(.02f).Blob(new(.0f, 0, 1.50f), new(.13f, .06f, .035f), Snow);
        Mound(m, .3f, -.02f);
    });

    /// Seen from above and from the front: the far side shows its earth and its roots, the near one nothing.
    static Sprite OpenGrave()
    {
        var hole = Surface.Paint(72, 46, Surface.Flat, (x, y) =>
        {
            float ragged = (Surface.Noise(x + 20, y + 20, 6, 4) - .5f) * 3.4f, side = Math.Min(x - 6, 65 - x) + ragged, near = 38 - y + ragged, far = y - 8 + ragged,
                edge = Min(side, Min(near, far));
            if (edge < -4.5f) return default;
            if (edge < -1.5f) return new(Palette.Snow, y > 30 ? .64f : .56f, 2);
            if (edge < 0) return new(Palette.Felt, .34f, 1);
            int deep = y - 8;
            if (deep < 15)
            {
                bool root = Abs((x + 3 * Sin(y * .5f)) % 17 - 8) < .8f && deep < 11, stone = Surface.Hash(x / 4, y / 3, 9) > .88f;
                return deep < 3 ? new(Palette.Snow, .25f) : new(root ? Palette.Fur : stone ? Palette.Stone : Palette.Felt, (root ? .40f : stone ? .34f : .30f) - .016f * deep,
                    root ? 1 : .4f);
            }
            return new(Palette.Night, deep < 19 ? .06f : .02f);
        });
        (hole.PivotX, hole.PivotY) = (36, 24);
        return hole;
    }

    static Sprite Lantern() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .05f), new(.28f, .24f, .10f), Stone, .02f).Part().Cone(new(0, 0, .1f), new(0, 0, .48f), .045f, .035f, Iron)
            .Part().Box(new(0, 0, .50f), new(.25f, .22f, .04f), Iron, 0);
        m.Part().Box(new(0, 0, .63f), new(.19f, .17f, .23f), Amber, .01f);
        foreach (float x in (float[])[-.11f, 0, .11f]) m.Part().Limb(new(x, -.10f, .52f), new(x, -.10f, .76f), .014f, .014f, Iron);
        m.Part().Cone(new(0, 0, .75f), new(0, 0, .88f), .18f, .05f, Iron).Part(.02f).Blob(new(-.02f, 0, .85f), new(.13f, .11f, .05f), Snow)
            .Part().Ball(new(0, 0, .92f), .035f, Iron);
        m.Part(.03f).Blob(new(.04f, -.05f, .0f), new(.24f, .15f, .06f), Snow);
    }, 96);

    static void Bars(Model m, float from, float to, float foot, float top, int every = 5)
    {
        int count = (int)Round((to - from) / .17f);
        for (int i = 0; i <= count; i++)
        {
            float x = from + (to - from) * i / count, high = i % every == 0 ? top + .10f : top;
            m.Part().Limb(new(x, 0, foot), new(x, 0, high), i % every == 0 ? .032f : .022f, .02f, Iron).Limb(new(x, 0, high), new(x, 0, high + .12f), .04f, .006f, Iron);
        }
        foreach (float z in (float[])[foot + .12f, top - .10f]) m.Part().Box(new((from + to) / 2, -.02f, z), new(to - from, .04f, .045f), Iron, 0);
    }

    static void Kerb(Model m, float from, float to, float high = .20f)
    {
        m.Part().Box(new((from + to) / 2, 0, high / 2), new(to - from, .24f, high), new Material(Palette.Stone, Lift: -.08f,
            Grain: p => (p.X + 9) % .5f < .04f ? -.2f : Weathered(p)), 0);
        for (float x = from + .12f; x < to - .1f; x += .26f)
            if (Surface.Hash((int)(x * 50 + 200), 4) > .12f)
                m.Part(.06f).Blob(new(x, -.02f, high + .01f), new(.17f, .12f, .05f + .03f * Surface.Hash((int)(x * 50 + 200), 6)), Snow);
    }

    static Sprite Railing() => Prop(m =>
    {
        Kerb(m, -1.5f, 1.5f);
        Bars(m, -1.42f, 1.42f, .2f, .98f);
        m.Part(.01f).Ball(new(.56f, -.08f, .84f), .05f, Ribbon).Limb(new(.56f, -.08f, .83f), new(.48f, -.1f, .58f), .03f, .035f, Ribbon)
            .Limb(new(.57f, -.08f, .83f), new(.65f, -.1f, .62f), .03f, .035f, Ribbon);
    });

    /// The bounds of the plots, a tile of them. Every fourth has a stone pillar.
    static Sprite Fence(bool hasPost)
    {
        var s = Prop(m =>
        {
            Kerb(m, -.7f, .7f, .24f);
            Bars(m, -1.02f, 1.02f, .24f, .90f, 3);
            if (!hasPost) return;
            m.Part().Box(new(0, -.02f, .62f), new(.34f, .32f, 1.24f), new Material(Palette.Stone, Lift: .0f, Grain: p => (p.Z + 9) % .31f < .035f ? -.2f : Weathered(p)), .02f)
                .Part().Box(new(0, -.02f, 1.27f), new(.46f, .42f, .10f), Stone, .02f).Part(.03f).Blob(new(0, -.02f, 1.35f), new(.22f, .19f, .09f), Snow)
                .Ball(new(.02f, 0, 1.42f), .09f, Snow);
        });
        return hasPost ? s.Crop(s.PivotX - 16, 0, 32, s.H) : s.Crop(s.PivotX - 16, 0, 32, s.H);
    }

    /// Along the sides one sees it from its end: the snow on the wall, and one point behind the other.
    static Sprite FenceSide()
    {
        var s = Surface.Paint(15, 56, Surface.Flat, (x, y) =>
        {
            int u = x - 7, iv = (y + 2) % 8;
            if (y < 46 && (Math.Abs(u) <= (iv is 2 or 3 ? 2 : iv is 1 or 4 ? 1 : 0) || u is 0 or 1))
                return new(Palette.Night, iv == 2 && u < 0 ? .44f : iv is 1 or 2 && u == 0 ? .36f : .12f);
            if (y < 20 || Math.Abs(u) > 6) return default;
            if (Math.Abs(u) == 6 || y == 55) return new(Palette.Night, .08f);
            return y > 52 ? new(Palette.Stone, .3f) : new(Palette.Snow, u < -2 + Surface.Hash(y / 3, 4) * 2 ? .70f : u > 3 ? .42f : .58f);
        });
        (s.PivotX, s.PivotY) = (7, 38);
        return s;
    }

    /// It bears every year.
    static Sprite IronTree() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .16f), .24f, .18f, Stone).Part(.03f).Limb(new(0, 0, .1f), new(.03f, 0, .9f), .07f, .05f, Iron)
            .Limb(new(.03f, 0, .9f), new(-.02f, 0, 1.5f), .05f, .03f, Iron);
        for (int i = 0; i < 8; i++)
        {
            int side = i % 2 * 2 - 1;
            float z = .72f + .11f * i, reach = .48f - .035f * i;
            Vector3 from = new(.02f, 0, z), knee = new(side * reach * .6f, -.06f + .05f * (i % 3), z + .24f), tip = new(side * reach, -.08f + .06f * (i % 3), z + .20f);
            m.Part(.01f).Limb(from, knee, .035f, .028f, Iron).Limb(knee, tip, .028f, .018f, Iron).Limb(tip, tip + new Vector3(side * .05f, 0, -.10f), .018f, .012f, Iron);
            m.Part(.01f).Ball(tip + new Vector3(side * .05f, 0, -.16f), .06f, i == 3 ? Ribbon : new Material(Palette.Night, .6f, Lift: -.06f))
                .Part(.02f).Blob(knee + new Vector3(0, 0, .045f), new(.10f, .05f, .03f), Snow);
        }
        m.Part(.02f).Blob(new(-.02f, 0, 1.55f), new(.08f, .06f, .04f), Snow);
        Mound(m, .34f, -.08f);
    });

    /// She holds out an urn, and has been holding it for a long time.
    static Sprite Angel() => Prop(m =>
    {
        Material robe = new(Palette.Stone, Lift: .16f, Grain: p => .10f * Sin(p.X * 46 + p.Z * 3) + (Surface.Noise(p.X * 30 + 300, p.Z * 20 + 300, 6, 4) > .70f ? -.10f : 0)),
            skin = new(Palette.Stone, Lift: .26f);
        m.Part().Box(new(0, 0, .13f), new(.84f, .62f, .26f), Stone, .02f).Part().Box(new(0, 0, .33f), new(.66f, .50f, .16f), Stone, .02f)
            .Mark(new(0, -.33f, .14f), Palette.Stone[1], 13, 1);
        foreach (int s in (int[])[-1, 1]) // folded, and higher than her head
            for (int i = 0; i < 5; i++)
                m.Part(.02f).Limb(new(s * (.17f + .055f * i), .16f, 1.74f - .09f * i), new(s * (.20f + .05f * i), .20f, .62f + .10f * i), .075f, .045f,
                    new Material(Palette.Stone, Lift: .0f + .08f * (i % 2)));
        m.Part(.05f).Cone(new(0, 0, .40f), new(0, 0, 1.14f), .26f, .14f, robe).Blob(new(0, 0, 1.18f), new(.18f, .13f, .15f), robe)
            .Part(.03f).Blob(new(0, -.08f, 1.44f), new(.105f, .105f, .13f), skin).Part(.02f).Blob(new(0, .0f, 1.50f), new(.145f, .14f, .12f), robe)
            .Limb(new(-.13f, .02f, 1.44f), new(-.15f, .02f, 1.22f), .05f, .04f, robe).Limb(new(.13f, .02f, 1.44f), new(.15f, .02f, 1.22f), .05f, .04f, robe);
        m.Mark(new(-.04f, -.19f, 1.42f), Palette.Stone[1], 2, 1).Mark(new(.04f, -.19f, 1.42f), Palette.Stone[1], 2, 1);
        foreach (int s in (int[])[-1, 1])
            m.Part(.03f).Limb(new(s * .17f, -.02f, 1.22f), new(s * .22f, -.16f, .98f), .07f, .065f, robe)
                .Limb(new(s * .22f, -.16f, .98f), new(s * .11f, -.34f, 1.00f), .05f, .04f, skin);
        m.Part(.02f).Cone(new(0, -.36f, .82f), new(0, -.36f, 1.02f), .07f, .14f, Pale).Cone(new(0, -.36f, 1.02f), new(0, -.36f, 1.08f), .14f, .10f, Pale)
            .Cone(new(0, -.36f, 1.09f), new(0, -.36f, 1.13f), .13f, .13f, Pale);
        m.Part(.02f).Blob(new(0, .02f, 1.62f), new(.12f, .10f, .045f), Snow).Part(.02f).Blob(new(-.20f, .15f, 1.81f), new(.10f, .07f, .05f), Snow)
            .Part(.02f).Blob(new(.20f, .15f, 1.81f), new(.10f, .07f, .05f), Snow).Part(.02f).Blob(new(-.24f, -.12f, .42f), new(.13f, .12f, .05f), Snow)
            .Part(.02f).Blob(new(0, -.36f, 1.15f), new(.10f, .09f, .04f), Snow);
        Mound(m, .5f, -.22f);
    });

    /// One side of it has been swept.
    static Sprite Bench() => Prop(m =>
    {
        foreach (float x in (float[])[-.86f, .86f])
            m.Part(.02f).Limb(new(x, -.18f, 0), new(x, -.16f, .44f), .035f, .03f, Iron).Limb(new(x, .18f, 0), new(x, .24f, .92f), .035f, .03f, Iron)
                .Limb(new(x, -.2f, .62f), new(x, .2f, .66f), .03f, .03f, Iron);
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.15f + i * .15f, .44f), new(1.86f, .12f, .05f), Oak, .01f);
        foreach (float z in (float[])[.64f, .82f]) m.Part().Box(new(0, .22f, z), new(1.86f, .05f, .12f), Oak, .01f);
        m.Part(.05f).Blob(new(-.46f, 0, .49f), new(.40f, .2f, .07f), Snow).Blob(new(-.12f, .04f, .48f), new(.2f, .14f, .04f), Snow)
            .Part(.03f).Blob(new(-.2f, .22f, .90f), new(.66f, .05f, .045f), Snow);
        m.Part(.03f).Blob(new(-.9f, -.2f, 0), new(.16f, .10f, .06f), Snow).Blob(new(.9f, -.2f, 0), new(.14f, .09f, .05f), Snow);
    });

    static Sprite LychStone() => Prop(m =>
    {
        foreach (float x in (float[])[-.74f, .74f]) m.Part().Box(new(x, 0, .26f), new(.30f, .56f, .52f), Stone, .02f);
        m.Part().Box(new(0, 0, .60f), new(2.1f, .76f, .16f), new Material(Palette.Stone, Lift: .08f, Grain: Weathered), .02f);
        for (int i = 0; i < 6; i++) m.Mark(new(-.5f + i * .2f, -.40f, .60f), Palette.Stone[1], i % 3 == 0 ? 3 : 4, 2);
        m.Part(.06f).Blob(new(-.72f, .05f, .70f), new(.26f, .28f, .08f), Snow).Blob(new(-.4f, .22f, .69f), new(.3f, .12f, .05f), Snow)
            .Part(.05f).Blob(new(.78f, .08f, .70f), new(.22f, .24f, .08f), Snow).Blob(new(.4f, .24f, .69f), new(.3f, .1f, .05f), Snow);
        m.Part(.03f).Blob(new(-.80f, -.3f, 0), new(.26f, .13f, .08f), Snow).Blob(new(.78f, -.3f, 0), new(.22f, .12f, .07f), Snow);
    });

    /// Laid for the whole parish, and one more.
    static Sprite FeastTable() => Prop(m =>
    {
        const float Half = 4.9f;
        Material meat = new(Palette.Leather, .5f, Lift: .14f), glass = new(Palette.Moss, .6f, Lift: -.14f), wax = new(Palette.Bone, Lift: .1f),
            crust = new(Palette.Gold, .2f, Lift: -.10f);
        m.Part().Box(new(0, 0, .64f), new(2 * Half, 1.06f, .08f), new Material(Palette.Pale, Lift: .0f), .02f)
            .Part().Box(new(0, -.54f, .44f), new(2 * Half - .02f, .04f, .44f), new Material(Palette.Pale, Lift: -.12f,
            Grain: p => .07f * Sin(p.X * 13 + 2 * Sin(p.X * 3.1f)) + (p.Z < -.15f ? .07f : 0)), .02f);
        for (int i = 0; i < 8; i++) m.Part().Limb(new(-4.6f + i * 1.314f, -.4f, 0), new(-4.6f + i * 1.314f, -.4f, .3f), .06f, .05f, Oak);
        m.Part().Box(new(0, 0, .69f), new(2 * Half, .28f, .02f), new Material(Palette.Blood, Lift: -.10f), 0);
        for (int i = 0; i < 17; i++)
            foreach (int side in (int[])[-1, 1])
            {
                float x = -4.6f + i * .575f;
                if (i == 11 && side < 0) continue; // a chair has been kept for somebody
                m.Part().Cone(new(x, side * .34f, .69f), new(x, side * .34f, .71f), .15f, .16f, new Material(Palette.Steel, .2f, Lift: .06f));
                if (Surface.Hash(i, side + 2) > .3f) m.Part(.01f).Ball(new(x + .02f, side * .34f, .73f), .065f, i % 3 == 0 ? meat : crust);
                if ((i + side) % 2 == 0) m.Part().Cone(new(x + .26f, side * .30f, .69f), new(x + .26f, side * .30f, .83f), .035f, .05f, Brass);
            }
        foreach (float x in (float[])[-2.7f, 2.2f])
            // goose
            m.Part(.05f).Blob(new(x, 0, .74f), new(.46f, .17f, .05f), new Material(Palette.Steel, .5f))
                .Part(.06f).Blob(new(x - .04f, 0, .90f), new(.32f, .18f, .18f), meat).Blob(new(x + .22f, 0, .88f), new(.15f, .13f, .12f), meat)
                .Part(.02f).Limb(new(x - .20f, -.14f, .86f), new(x - .44f, -.16f, 1.0f), .07f, .03f, meat).Ball(new(x - .46f, -.16f, 1.02f), .04f, wax);
        // a pie, and it has been looked into
        m.Part(.03f).Cone(new(-.1f, 0, .69f), new(-.1f, 0, .86f), .26f, .30f, crust).Part(.03f).Blob(new(-.1f, 0, .88f), new(.29f, .22f, .08f), meat)
            .Mark(new(-.1f, -.1f, .96f), Palette.Ink, 3, 1);
        foreach (float x in (float[])[-3.8f, -1.4f, 1.1f, 3.7f])
        {
            m.Part(.01f).Cone(new(x, 0, .69f), new(x, 0, .74f), .12f, .06f, Brass).Limb(new(x, 0, .72f), new(x, 0, 1.16f), .03f, .025f, Brass)
                .Limb(new(x - .24f, 0, 1.12f), new(x + .24f, 0, 1.12f), .02f, .02f, Brass);
            foreach (float dx in (float[])[-.24f, 0, .24f]) m.Part().Limb(new(x + dx, 0, 1.14f), new(x + dx, 0, 1.30f), .03f, .03f, wax).Flame(new(x + dx, 0, 1.32f), 1);
        }
        foreach (float x in (float[])[-2.0f, -.7f, .55f, 3.1f, 4.4f])
            m.Part(.02f).Cone(new(x, .04f, .69f), new(x, .04f, .90f), .08f, .07f, glass).Limb(new(x, .04f, .90f), new(x, .04f, 1.04f), .035f, .03f, glass);
        foreach (float x in (float[])[-4.5f, 4.62f]) m.Part(.05f).Blob(new(x, .3f, .70f), new(.3f, .2f, .05f), Snow);
    }, 352);

    /// They queue until April, each with its ticket.
    static Sprite Coffins(bool isOpen) => Prop(m =>
    {
        void One(float x, float y, float z, float turn, float lift)
        {
            m.At(Frame.World.Move(x, y, z).Turn(yaw: turn)).Part().Box(new(0, 0, .18f), new(1.9f, .58f, .34f),
                new Material(Palette.Wood, Lift: lift - .08f, Grain: Workshop.Planks), .03f)
                .Part().Box(new(0, 0, .38f), new(1.98f, .66f, .08f), new Material(Palette.Wood, Lift: lift, Grain: Workshop.Planks), .03f);
            foreach (float at in (float[])[-.6f, 0, .6f]) m.Part().Limb(new(at - .09f, -.32f, .2f), new(at + .09f, -.32f, .2f), .024f, .024f, Brass);
            m.Part().Box(new(-.66f, -.36f, .30f), new(.2f, .02f, .26f), new Material(Palette.Bone, Lift: .06f), 0).Mark(new(-.66f, -.39f, .30f), Palette.Blood[3], 2, 3)
                .At(Frame.World);
        }
        One(0, .02f, 0, 0, -.02f);
        One(.06f, .04f, .43f, .05f, .04f);
        if (isOpen)
        {
            m.Part().Box(new(0, .06f, .88f), new(1.7f, .40f, .02f), Dark, 0); // he has got up
            m.At(Frame.World.Move(.2f, -.62f, .30f).Turn(yaw: .1f, pitch: .9f)).Part().Box(default, new(1.98f, .66f, .08f),
                new Material(Palette.Wood, Lift: .02f, Grain: Workshop.Planks), .03f).At(Frame.World);
            return;
        }
        One(-.08f, .04f, .86f, -.07f, .0f);
        m.Part(.05f).Blob(new(-.3f, .08f, 1.30f), new(.5f, .2f, .06f), Snow).Blob(new(.3f, .12f, 1.29f), new(.34f, .16f, .05f), Snow);
    });

    /// To let.
    static Sprite Crypt(bool isOpen) => Prop(m =>
    {
        Material block = new(Palette.Stone, Lift: -.04f, Grain: p => (p.Z + 9) % .34f < .035f || ((p.X + 9 + ((int)((p.Z + 9) / .34f) % 2) * .27f) % .54f < .035f) ? -.2f
            : Weathered(p));
        m.Part().Box(new(0, -.42f, .06f), new(1.7f, .34f, .12f), Stone, .02f).Part().Box(new(0, .3f, .95f), new(2.2f, 1.1f, 1.9f), block, .02f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.01f).Cone(new(s * .78f, -.34f, .1f), new(s * .78f, -.34f, 1.62f), .13f, .11f, Pale).Box(new(s * .78f, -.34f, 1.66f), new(.34f, .30f, .10f), Pale, .02f)
                .Box(new(s * .78f, -.34f, .12f), new(.34f, .30f, .12f), Pale, .02f);
        m.Part().Box(new(0, -.25f, .78f), new(1.06f, .08f, 1.42f), Dark, 0);
        if (!isOpen) foreach (int s in (int[])[-1, 1])
        {
            m.Part().Box(new(s * .25f, -.30f, .74f), new(.48f, .06f, 1.32f), new Material(Palette.Teal, .3f, Lift: -.16f), .01f);
            foreach (float z in (float[])[.36f, .78f, 1.18f]) m.Part().Box(new(s * .25f, -.34f, z), new(.34f, .03f, .30f), new Material(Palette.Teal, .3f, Lift: -.05f), .01f);
        }
        if (!isOpen) m.Part().Box(new(.08f, -.37f, .80f), new(.10f, .03f, .16f), Brass, .01f).Mark(new(.08f, -.40f, .80f), Palette.Flame[4], 2, 3, 1);
        m.Part().Box(new(0, -.32f, 1.80f), new(2.3f, .36f, .18f), Stone, .02f).Part(.01f).SkinWorld(new(-1.14f, -.44f, 1.92f), new(1.14f, -.44f, 1.92f), new(0, -.44f, 2.46f),
            Stone, .05f).Part(.01f).Ball(new(0, -.5f, 2.1f), .10f, Pale).Mark(new(-.035f, -.62f, 2.1f), Palette.Ink, 1, 2).Mark(new(.035f, -.62f, 2.1f), Palette.Ink, 1, 2);
        m.Part(.04f).Limb(new(-1.16f, -.36f, 1.98f), new(-.04f, -.36f, 2.52f), .09f, .10f, Snow).Limb(new(.04f, -.36f, 2.52f), new(1.16f, -.36f, 1.98f), .10f, .09f, Snow)
            .Part(.06f).Blob(new(0, .3f, 2.0f), new(1.0f, .5f, .14f), Snow);
        m.Part().Box(new(0, -.4f, 1.52f), new(.62f, .03f, .20f), new Material(Palette.Bone, Lift: .04f), 0).Mark(new(0, -.43f, 1.55f), Palette.Ink, 13, 1)
            .Mark(new(0, -.43f, 1.50f), Palette.Blood[3], 9, 1);
        m.Part(.05f).Blob(new(-1.0f, -.3f, 0), new(.34f, .3f, .16f), Snow).Blob(new(1.06f, -.3f, 0), new(.3f, .3f, .13f), Snow);
    }, 224);
}
