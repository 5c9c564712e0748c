namespace Art.World;

/// <summary>Things of a harbour town.</summary>
public static partial class Innsmouth
{
    public static readonly Sheet Sheet = new("innsmouth", All);
    static readonly Material Drift = new(InnsmouthStreet.Drift, Lift: -.04f, Grain: Workshop.Planks), Old = new(InnsmouthStreet.Drift, Lift: -.16f, Grain: Workshop.Planks),
        Teal = new(Palette.Teal, Lift: -.25f, Grain: Peeling),
        Iron = new(Palette.Night, Gloss: .2f, Lift: -.22f, Grain: Workshop.Worn), Rust = new(Palette.Leather, Lift: -.06f, Grain: Workshop.Worn),
        Brass = new(Palette.Gold, Gloss: .35f, Lift: -.16f), Gold = new(Palette.Gold, .45f, Lift: -.08f), Verdigris = new(Palette.Teal, .3f, Lift: .06f, Grain: Workshop.Worn),
        Rope = new(Palette.Khaki, Lift: -.06f, Grain: p => .10f * Sin((p.X + p.Y + p.Z) * 70)), Weed = new(Palette.Moss, .3f, Lift: -.14f), Shell = new(Palette.Bone, Lift: -.16f),
        Sail = new(Palette.Pale, Lift: -.16f, Grain: p => .07f * Sin(p.X * 34 + p.Z * 9)), Shroud = new(Palette.Steel, Gloss: .3f, Lift: .02f),
        Fish = new(Palette.Steel, Gloss: .4f, Lift: -.14f), Dark = new(Palette.Night, Lift: -1), Kerosene = new(Palette.Gold, Glow: .95f, Lift: .42f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .2f), Phosphor = new(Palette.Eerie, Gloss: .4f, Glow: .85f, Lift: .04f), Foam = new(InnsmouthStreet.Sea, Glow: .3f, Lift: -.06f),
        Enamel = new(Palette.Bone, Gloss: .2f, Lift: -.02f),
        Red = new(Palette.Blood, Lift: -.20f, Grain: Peeling), Ice = new(Palette.Frost, Gloss: .4f, Glow: .12f, Lift: -.14f), Clear = new(Palette.Frost, Gloss: .2f, .08f, -.30f);

    public static (string, Sprite)[] All() =>
    [
        .. InnsmouthStreet.All(), .. Doors.Theme("quay", Drift, new(Palette.Teal, Lift: -.16f, Grain: Workshop.Planks), new(Palette.Fur, Lift: -.06f), Door),
        .. Edges.Tops("quay", InnsmouthStreet.Drift, InnsmouthStreet.Beam).Select(it => it.Item1 == "quay_near" ? (it.Item1, InnsmouthStreet.OnPiles(it.Item2)) : it),
        ("harbour_lamp", HarbourLamp()), ("harbour_bell", HarbourBell()), ("bollard", Bollard()), ("fish_crates", FishCrates(0)), ("fish_crates2", FishCrates(1)),
        ("fish_crates3", FishCrates(2)), ("bus_shelter", BusShelter()), .. People(),
        .. Harbour(),
        .. Things(), .. Landmarks(), .. InnsmouthGuests.All(),
    ];

    /// <summary>Returns the grain of paint that has come off in flakes, most of it near the ground.</summary>
    static float Peeling(Vector3 p) => Surface.Noise(p.X * 26 + 300, p.Z * 34 + p.Y * 20 + 300, 5, 7) + .08f * (1 - p.Z) > .72f ? .17f : (p.Z + 9) * 5.6f % 1 < .13f ? -.16f : 0;

    static Sprite HarbourLamp() => Prop(m =>
    {
        // a foot of stone, the pole, and ropes round it
        m.Part(.05f).Blob(new(0, 0, .06f), new(.21f, .17f, .10f), new Material(Palette.Stone, Lift: -.04f)).Part().Limb(new(0, 0, 0), new(.03f, 0, 2.06f), .085f, .065f, Drift);
        foreach (float z in (float[])[.38f, .46f, .54f]) m.Part().Cone(new(.005f, 0, z), new(.005f, 0, z + .06f), .115f, .115f, Rope);
        m.Part().Limb(new(.0f, -.08f, .40f), new(-.05f, -.12f, .12f), .022f, .016f, Rope);
        // shells
        for (int i = 0; i < 4; i++) m.Part(.02f).Ball(new(-.07f + .05f * i, -.12f, .14f + .05f * (i % 2)), .04f, Shell);
        // the arm, which holds a lamp
        m.Part().Tube([new(.02f, 0, 1.72f), new(.16f, 0, 2.02f), new(.36f, -.02f, 2.08f), new(.46f, -.03f, 1.98f)], .032f, .026f, Iron)
            .Part().Limb(new(.02f, 0, 1.94f), new(.30f, -.02f, 2.05f), .018f, .018f, Iron);
        m.Part().Limb(new(.46f, -.03f, 1.98f), new(.46f, -.03f, 1.88f), .016f, .016f, Iron);
        m.Part().Cone(new(.46f, -.03f, 1.72f), new(.46f, -.03f, 1.90f), .22f, .05f, Iron).Part(.02f).Cone(new(.46f, -.03f, 1.34f), new(.46f, -.03f, 1.71f), .13f, .16f, Kerosene)
            .Part().Cone(new(.46f, -.03f, 1.25f), new(.46f, -.03f, 1.34f), .17f, .17f, Iron);
        m.Part().Limb(new(.46f, -.20f, 1.32f), new(.46f, -.22f, 1.72f), .010f, .010f, Rust).Part(.01f).Limb(new(.52f, -.20f, 1.38f), new(.52f, -.20f, 1.62f), .055f, .008f, Fire);
    });

    static Sprite HarbourBell() => Prop(m =>
    {
        // posts and braces
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .52f, 0, 0), new(s * .44f, 0, 1.92f), .075f, .06f, Drift).Part().Limb(new(s * .50f, -.02f, 1.36f), new(s * .24f, -.02f, 1.78f), .04f, .04f, Old);
        m.Part().Box(new(0, 0, 1.84f), new(1.12f, .14f, .12f), Drift, round: .02f);
        foreach (int s in (int[])[-1, 1]) // the roof
            for (int i = 0; i < 3; i++)
                m.Part().At(Frame.World.Move(s * (.13f + .19f * i), 0, 2.20f - .15f * i).Turn(roll: s * .66f))
                    .Box(default, new(.27f, .62f, .05f), new Material(InnsmouthStreet.Fog, Lift: -.20f + .04f * i, Grain: Workshop.Planks), round: .01f);
        m.At(Frame.World).Part().Limb(new(0, -.32f, 2.31f), new(0, .32f, 2.31f), .045f, .045f, Drift);
        // the bell, and two bands on it
        m.Part(.04f).Cone(new(0, -.02f, 1.06f), new(0, -.02f, 1.16f), .36f, .29f, Brass).Cone(new(0, -.02f, 1.14f), new(0, -.02f, 1.58f), .28f, .17f, Brass)
            .Blob(new(0, -.02f, 1.58f), new(.18f, .18f, .12f), Brass);
        m.Part().Cone(new(0, -.02f, 1.22f), new(0, -.02f, 1.26f), .285f, .28f, Verdigris).Part().Cone(new(0, -.02f, 1.48f), new(0, -.02f, 1.51f), .215f, .21f, Verdigris);
        // the clapper and its rope
        m.Part().Ball(new(0, -.06f, 1.0f), .085f, Iron).Part().Tube([new(0, -.08f, .94f), new(.03f, -.1f, .7f), new(-.02f, -.1f, .5f)], .024f, .024f, Rope)
            .Ball(new(-.02f, -.1f, .46f), .05f, Rope);
    });

    static Sprite Bollard() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .08f), .27f, .24f, Iron).Cone(new(0, 0, .08f), new(0, 0, .40f), .17f, .15f, Iron)
            .Blob(new(0, 0, .46f), new(.25f, .22f, .10f), Iron);
        // three turns of rope, and its end
        for (int i = 0; i < 3; i++)
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(k => new Vector3(Cos(k * PI / 6) * .20f, Sin(k * PI / 6) * .19f, .13f + i * .085f))], .045f, .045f, Rope);
        m.Part().Tube([new(-.16f, -.12f, .16f), new(-.34f, -.22f, .05f), new(-.46f, -.36f, .02f), new(-.40f, -.56f, .02f)], .045f, .04f, Rope);
    }, size: 96);

    /// <param name="looks">whether its eye shines</param>
    static void Cod(Model m, Vector3 at, float turn, float size = 1, bool looks = false)
    {
        var way = new Vector3(Cos(turn), Sin(turn) * .6f, .12f * Sin(turn * 3));
        m.Part(.04f).Limb(at - way * .15f * size, at + way * .10f * size, .085f * size, .055f * size, Fish)
            .Limb(at + way * .10f * size, at + way * .24f * size, .05f * size, .02f * size, Fish);
        m.Part().SkinWorld(at + way * .22f * size, at + way * .36f * size + new Vector3(0, 0, .09f), at + way * .36f * size - new Vector3(0, .03f, .06f),
            new Material(Palette.Steel, Lift: -.08f));
        m.Mark(at - way * .17f * size + new Vector3(0, -.09f * size, .03f), looks ? Palette.Gold[4] : Palette.Ink, looks ? 2 : 1, looks ? 2 : 1, looks ? .8f : 0);
    }

    static void FishBox(Model m, Vector3 at, float wide, int seed, Material wood, bool full = true)
    {
        m.Part().Box(at + new Vector3(0, 0, .02f), new(wide, .56f, .05f), Old, round: 0);
        foreach (float y in (float[])[.27f, -.27f])
            for (int i = 0; i < 2; i++) m.Part().Box(at + new Vector3(0, y, .11f + i * .17f), new(wide, .045f, .14f), wood, round: .01f);
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(at + new Vector3(s * (wide / 2 - .02f), 0, .19f), new(.05f, .56f, .34f), wood, round: .01f)
                .Mark(at + new Vector3(s * (wide / 2 - .06f), -.31f, .12f), Palette.Steel[4]).Mark(at + new Vector3(s * (wide / 2 - .06f), -.31f, .28f), Palette.Steel[4]);
        if (!full) return;
        m.Part().Box(at + new Vector3(0, 0, .26f), new(wide - .08f, .48f, .06f), Clear, round: .02f);
        for (int i = 0; i < (int)(wide * 8); i++)
            Cod(m, at + new Vector3((Surface.Hash(i, 1, seed) - .5f) * (wide - .34f), (Surface.Hash(i, 2, seed) - .5f) * .34f, .33f + .05f * Surface.Hash(i, 3, seed)),
                Surface.Hash(i, 4, seed) * 2 * PI, .9f, i == 2 && seed == 5);
    }

    /// <summary>Draws one of three stacks of fish crates. One fish has an eye that shines.</summary>
    static Sprite FishCrates(int which) => Prop(m =>
    {
        if (which == 0)
        {
            FishBox(m, new(-.38f, .05f, 0), .82f, 1, Drift, full: false);
            FishBox(m, new(.46f, 0, 0), .76f, 5, Teal);
            FishBox(m, new(-.34f, .05f, .37f), .80f, 3, Drift, full: false);
            FishBox(m, new(-.30f, .02f, .74f), .78f, 4, Red);
        }
        if (which == 1)
        {
            FishBox(m, new(-.42f, .04f, 0), .80f, 5, Red);
            // a barrel of fish
            m.Part().Cone(new(.42f, 0, 0), new(.42f, 0, .38f), .30f, .35f, Drift).Cone(new(.42f, 0, .38f), new(.42f, 0, .74f), .35f, .31f, Drift)
                .Part().Cone(new(.42f, 0, .16f), new(.42f, 0, .21f), .345f, .35f, Rust).Part().Cone(new(.42f, 0, .56f), new(.42f, 0, .61f), .35f, .345f, Rust)
                .Part().Cone(new(.42f, 0, .70f), new(.42f, 0, .75f), .27f, .27f, Clear);
            for (int i = 0; i < 5; i++) Cod(m, new(.42f + .15f * Cos(i * 1.3f), .10f * Sin(i * 1.3f), .82f), i * 1.3f + .4f);
        }
        if (which != 2) return;
        FishBox(m, new(0, .06f, 0), 1.5f, 7, Drift, full: false);
        FishBox(m, new(-.32f, .04f, .37f), .84f, 8, Teal);
        // a net with its floats
        m.Part(.06f).Blob(new(.46f, -.02f, .46f), new(.30f, .26f, .16f), new Material(Palette.Khaki, Lift: -.22f,
            Grain: p => ((int)((p.X + p.Z + 9) * 16) + (int)((p.X - p.Z + 9) * 16)) % 2 == 0 ? .14f : -.08f))
            .Blob(new(.62f, -.22f, .22f), new(.14f, .12f, .22f), new Material(Palette.Khaki, Lift: -.22f,
            Grain: p => ((int)((p.X + p.Z + 9) * 16) + (int)((p.X - p.Z + 9) * 16)) % 2 == 0 ? .14f : -.08f));
        for (int i = 0; i < 4; i++) m.Part().Ball(new(.28f + .12f * i, -.25f, .44f + .05f * (i % 2)), .055f, Red);
    }, size: 128);

    static Sprite BusShelter() => Prop(m =>
    {
        // the back wall
        for (int i = 0; i < 13; i++) m.Part().Box(new(-1.5f + i * .25f, .42f, 1.02f), new(.235f, .05f, 1.98f), i is 4 or 9 ? Old : Teal, round: .01f);
        // sides and posts
        foreach (float x in (float[])[-1.62f, 1.62f])
        {
            m.Part().Box(new(x, .0f, .34f), new(.07f, .84f, .68f), Teal, round: .01f).Part().Limb(new(x, -.42f, 0), new(x, -.42f, 2.0f), .065f, .06f, Drift)
                .Part().Limb(new(x, .42f, 0), new(x, .42f, 2.1f), .065f, .06f, Drift);
            m.Part().Limb(new(x * .98f, -.42f, 1.62f), new(x * .80f, -.44f, 1.94f), .035f, .035f, Drift);
        }
        // a bench
        Workshop.Legs(m, 1.2f, .08f, .40f, Old, thick: .04f);
        m.Part().Box(new(0, .14f, .44f), new(2.9f, .34f, .06f), Drift, round: .01f);
        for (int i = 0; i < 4; i++) // the roof leans forward, and two of its shingles have gone
            for (int k = 0; k < 12; k++)
                if (i != 1 || k is not (7 or 8))
                    m.Part().Box(new(-1.74f + k * .316f, -.46f + i * .27f, 2.02f + i * .07f + .012f * (k % 3)), new(.31f, .31f, .05f),
                        new Material(InnsmouthStreet.Fog, Lift: -.30f + .06f * Surface.Hash(i, k, 4)), round: .01f);
        // a sign with four letters
        m.Part().Box(new(0, -.62f, 1.96f), new(3.6f, .06f, .12f), Drift, round: .01f).Part().Box(new(0, -.67f, 1.96f), new(.90f, .03f, .22f), Enamel, round: .01f);
        for (int i = 0; i < 4; i++) m.Mark(new(-.28f + i * .18f, -.71f, 1.96f), Palette.Night[1], 3, 3);
        // a hat on the seat
        m.Part(.02f).Cone(new(.72f, .10f, .47f), new(.72f, .10f, .50f), .19f, .18f, new Material(Palette.Night, Lift: -.02f))
            .Blob(new(.72f, .10f, .55f), new(.12f, .12f, .09f), new Material(Palette.Night, Lift: .02f));
        // a lamp
        m.Part().Limb(new(-1.28f, -.3f, 1.98f), new(-1.28f, -.3f, 1.74f), .01f, .01f, Iron).Part().Cone(new(-1.28f, -.3f, 1.48f), new(-1.28f, -.3f, 1.70f), .085f, .10f, Kerosene)
            .Part().Cone(new(-1.28f, -.3f, 1.69f), new(-1.28f, -.3f, 1.78f), .14f, .03f, Rust);
        // weed that hangs from the roof
        for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(-1.5f + i * .46f, -.64f, 1.98f), new(-1.48f + i * .46f, -.66f, 1.80f - .06f * (i % 2)), .026f, .012f, Weed);
    }, size: 224);

    /// <summary>Draws the door of a net shed: two leaves with portholes, and a lamp over them.</summary>
    static void Door(Model m, bool open)
    {
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Box(new(s * .92f, 0, 1.0f), new(.19f, .20f, 2.0f), Drift, round: .02f);
            if (open) { m.Part().Box(new(s * .76f, .04f, .94f), new(.10f, .10f, 1.88f), Teal, round: .01f); continue; }
            for (int i = 0; i < 3; i++) m.Part().Box(new(s * (.14f + .265f * i), 0, .94f), new(.255f, .09f, 1.88f), Teal, round: .01f);
            foreach (float z in (float[])[.30f, 1.66f]) m.Part().Box(new(s * .42f, -.07f, z), new(.70f, .05f, .10f), Rust, round: .01f);
            m.Part().Cone(new(s * .41f, -.04f, 1.22f), new(s * .41f, -.10f, 1.22f), .19f, .19f, Brass)
                .Part().Cone(new(s * .41f, -.09f, 1.22f), new(s * .41f, -.12f, 1.22f), .13f, .13f, new Material(Palette.Eerie, Gloss: .4f, Glow: .6f, Lift: -.20f));
            m.Part().Ball(new(s * .09f, -.10f, .86f), .045f, Brass);
        }
        if (open) m.Part().Box(new(0, .14f, .95f), new(1.62f, .02f, 1.9f), Dark, round: 0);
        m.Part().Limb(new(-1.10f, -.02f, 2.06f), new(1.10f, -.02f, 2.10f), .12f, .12f, Drift);
        // a roof over the door
        for (int i = 0; i < 9; i++)
            m.Part().Box(new(-1.06f + i * .265f, -.16f, 2.26f + .01f * (i % 2)), new(.25f, .40f, .06f), new Material(InnsmouthStreet.Fog, Lift: -.20f + .05f * (i % 3)), .01f);
        // a lamp
        m.Part().Cone(new(0, -.3f, 1.92f), new(0, -.3f, 2.06f), .06f, .075f, Kerosene).Part().Cone(new(0, -.3f, 2.05f), new(0, -.3f, 2.13f), .13f, .04f, Rust);
    }
}
