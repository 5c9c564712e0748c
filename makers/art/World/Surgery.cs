namespace Art.World;

/// <summary>Things of the dentist's surgery.</summary>
public static class Surgery
{
    public static readonly Sheet Sheet = new("surgery", All);
    static readonly Material Enamel = new(Palette.Bone, Gloss: .25f, Lift: .02f), Brass = new(Palette.Gold, Gloss: .3f, Lift: -.04f), Iron = new(Palette.Steel, .15f, Lift: -.2f),
        Zinc = new(Palette.Steel, Gloss: .25f, Lift: -.04f), Dark = new(Palette.Night, Lift: -1), Oak = new(Palette.Wood, Lift: -.06f, Grain: Workshop.Planks),
        Deep = new(Palette.Wood, Lift: -.12f, Grain: Workshop.Planks), Bone = new(Palette.Bone, Lift: -.1f),
        Copper = new(Palette.Leather, Gloss: .4f, Lift: .08f), Leather = new(Palette.Leather, Gloss: .2f, Lift: -.1f), Linen = new(Palette.Pale, Lift: -.04f),
        Lit = new(Palette.Eerie, Glow: 1, Lift: .1f), Brain = new(Palette.Pale, Gloss: .2f, Glow: .25f, Lift: -.12f);

    public static (string, Sprite)[] All() =>
    [
        ("surgery_door", Door(open: false)), ("surgery_door_open", Door(open: true)), ("brain_machine", Machine(on: false)), ("brain_machine_on", Machine(on: true)),
        ("ear_stand", Stand(on: false, ear: true)), ("ear_stand_on", Stand(on: true, ear: true)), ("tongue_stand", Stand(false, false)), ("tongue_stand_on", Stand(true, false)),
        ("doctor", Doctor()), ("xray", XRay()), ("folding_screen", FoldingScreen()), ("cylinders", Cylinders()), ("instruments", Instruments()), ("reception", Reception()),
        ("floor_lino", Lino()), ("wall_surgery", Wall()),
        ("specimen", Specimen()), ("anatomy", Anatomy()), ("waiting_chairs", WaitingChairs()), ("magazine_table", MagazineTable()), ("tooth_sign", ToothSign()),
        ("dentists_chair", DentistsChair()), ("first_molar", FirstMolar.Molar()),
    ];

    static Sprite Door(bool open) => Prop(m =>
    {
        m.Part().Box(new(0, 0, 1.05f), new(1.4f, .16f, 2.1f), Enamel, round: .02f).Part().Box(new(0, -.02f, 2.12f), new(1.56f, .2f, .12f), Enamel, round: .02f);
        if (open)
        {
            // a corridor behind it
            m.Part().Box(new(0, -.06f, 1.0f), new(1.08f, .08f, 1.94f), new Material(Palette.Eerie, Glow: .55f, Lift: -.36f), round: .01f)
                .Part().Box(new(0, -.11f, .5f), new(.34f, .03f, .9f), new Material(Palette.Eerie, Glow: .9f, Lift: -.1f), round: .02f);
            m.Part().Box(new(-.58f, -.36f, 1.0f), new(.08f, .6f, 1.9f), Linen, round: .01f);
            return;
        }
        m.Part().Box(new(0, -.05f, .98f), new(1.08f, .12f, 1.92f), Linen, round: .01f)
            .Part().Box(new(0, -.12f, 1.45f), new(.74f, .05f, .7f), new Material(Palette.Teal, Gloss: .3f, Glow: .3f, Lift: -.1f), round: .02f);
        m.Part().Box(new(0, -.13f, .86f), new(.6f, .05f, .26f), Brass, .01f).Mark(new(0, -.18f, .9f), Palette.Gold[1], 11, 1).Mark(new(0, -.18f, .82f), Palette.Gold[1], 7, 1)
            .Part().Ball(new(.42f, -.16f, 1.0f), .06f, Brass);
    }, size: 160, pitch: 14);

    /// <summary>Draws a cabinet of dials with somebody in its middle.</summary>
    static Sprite Machine(bool on) => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .45f), new(2.4f, .7f, .9f), Iron, round: .04f).Part().Box(new(0, .1f, .93f), new(2.5f, .8f, .08f), Brass, round: .02f);
        foreach (float x in (float[])[-.85f, .85f])
        {
            m.Part().Cone(new(x, .1f, .95f), new(x, .1f, 1.5f), .22f, .22f, Copper).Part().Cone(new(x, .1f, 1.5f), new(x, .1f, 1.6f), .26f, .2f, Brass)
                .Part().Tube([new(x, .1f, 1.6f), new(x * .8f, .1f, 1.95f), new(x * .3f, .1f, 1.9f)], .05f, .05f, Copper);
            m.Part().Cone(new(x, -.24f, .5f), new(x, -.3f, .5f), .2f, .2f, Enamel).Mark(new(x + (on ? .05f : -.04f), -.34f, .54f), Palette.Blood[3], 1, 4);
        }
        m.Part().Cone(new(0, .05f, .95f), new(0, .05f, 1.75f), .36f, .36f, new Material(Palette.Eerie, Gloss: .4f, on ? .8f : .3f, on ? -.3f : -.46f))
            .Part().Cone(new(0, .05f, 1.75f), new(0, .05f, 1.88f), .4f, .34f, Brass);
        m.Part(.03f).Blob(new(-.1f, -.22f, 1.42f), new(.14f, .1f, .16f), Brain).Blob(new(.1f, -.22f, 1.42f), new(.14f, .1f, .16f), Brain)
            .Part().Tube([new(0, -.24f, 1.28f), new(.03f, -.26f, 1.1f)], .04f, .03f, Brain);
        for (int i = -2; i < 3; i++) m.Mark(new(i * .05f, -.36f, 1.42f + i % 2 * .06f), Palette.Leather[3], 1, 2);
        for (int i = 0; i < 7; i++) m.Mark(new(-.36f + i * .12f, -.3f, .72f), on && i % 2 == 0 ? Palette.Eerie[4] : Palette.Night[2], 2, 2, on && i % 2 == 0 ? 1 : 0);
        m.Part().Box(new(0, -.27f, .36f), new(.7f, .05f, .3f), Dark, round: .02f);
        for (int i = 0; i < 5; i++) m.Part().Box(new(0, -.31f, .26f + i * .06f), new(.66f, .03f, .02f), Brass, round: 0);
    }, size: 224);

    static Sprite Stand(bool on, bool ear) => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .28f, .2f, Iron).Limb(new(0, 0, .1f), new(0, 0, .95f), .04f, .035f, Iron)
            .Part().Tube([new(-.12f, -.02f, .95f), new(-.14f, -.02f, 1.16f), new(.14f, -.02f, 1.16f), new(.12f, -.02f, .95f)], .025f, .025f, Brass);
        if (!on) return;
        if (ear)
            m.Part(.04f).Blob(new(0, -.08f, 1.1f), new(.17f, .07f, .24f), Copper).Blob(new(.02f, -.13f, 1.1f), new(.08f, .05f, .13f), new Material(Palette.Leather, Lift: -.2f));
        else m.Part(.04f).Limb(new(0, -.02f, 1.18f), new(0, -.14f, .9f), .1f, .08f, new Material(Palette.Eerie, Gloss: .6f, Glow: .7f, Lift: -.12f));
    }, size: 96);

    /// <summary>Draws the doctor, who sits.</summary>
    static Sprite Doctor() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .5f, .42f, Iron).Part().Cone(new(0, 0, .1f), new(0, 0, .5f), .14f, .12f, Zinc)
            .Part(.04f).Box(new(0, -.04f, .56f), new(.74f, .66f, .16f), Leather, round: .06f).Box(new(0, .34f, .95f), new(.66f, .16f, .74f), Leather, round: .06f)
            .Ball(new(0, .36f, 1.42f), .17f, Leather);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(s * .13f, 0, .74f), new(s * .16f, -.42f, .7f), .12f, .1f, Linen)
                .Limb(new(s * .16f, -.44f, .68f), new(s * .15f, -.46f, .24f), .09f, .07f, new Material(Palette.Night))
                .Part(.03f).Limb(new(s * .27f, .1f, 1.2f), new(s * .42f, -.1f, .9f), .09f, .08f, Linen).Limb(new(s * .42f, -.1f, .9f), new(s * .4f, -.3f, .88f), .07f, .05f, Linen)
                .Ball(new(s * .4f, -.36f, .88f), .06f, new Material(Palette.Pale, Lift: .04f));
        }
        m.Part(.06f).Blob(new(0, .08f, 1.02f), new(.25f, .18f, .32f), Linen).Part(.02f).Blob(new(0, .04f, 1.5f), new(.16f, .16f, .2f), new Material(Palette.Pale, .3f, Lift: .06f))
            .Part().Blob(new(0, .1f, 1.62f), new(.17f, .16f, .1f), new Material(Palette.Felt, Lift: -.1f));
        m.Part().Cone(new(.04f, -.12f, 1.64f), new(.04f, -.16f, 1.64f), .1f, .1f, new Material(Palette.Steel, .6f, Glow: .3f, .1f)).Mark(new(-.06f, -.15f, 1.5f), Palette.Ink, 2, 1)
            .Mark(new(.07f, -.15f, 1.5f), Palette.Ink, 2, 1).Mark(new(0, -.16f, 1.38f), Palette.Blood[2], 5, 1).Mark(new(0, -.2f, 1.12f), Palette.Teal[3], 1, 4);
    });

    /// <summary>Draws a chest on a lit plate, with one rib more than there should be.</summary>
    static Sprite XRay() => Surface.Paint(34, 40, Surface.Upright, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 33 - x), Math.Min(y, 39 - y));
        if (edge < 2) return new(Palette.Steel, edge == 0 ? .22f : .46f, Height: 1);
        float u = Abs(x - 16.5f), rib = (y - 8 + u * u * .035f) % 4.4f;
        bool spine = u < 1.4f && y % 3 != 0,
            cage = y is > 8 and < 32 && u < 11 - Abs(y - 20) * .25f && rib < 1.3f && u > 1.6f,
            odd = Abs(x - 22 - 2 * Sin(y * .5f)) < .8f && y is > 16 and < 35;
        return odd ? new(Palette.Eerie, .95f, Height: 0, Glow: 1) : spine || cage ? new(Palette.Eerie, .72f, Height: 0, Glow: .9f) : new(Palette.Eerie, .22f, Height: 0, .45f);
    });

    static Sprite FoldingScreen() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
        {
            float x = -.62f + i * .62f, y = i == 1 ? .12f : -.04f;
            m.Part().Box(new(x, y, .95f), new(.58f, .04f, 1.5f), new Material(Palette.Teal, Lift: i == 1 ? -.02f : .06f,
                Grain: p => .05f * Surface.Noise(p.X * 60 + 300, 3, 5, 2)), round: 0);
            foreach (float s in (float[])[-.3f, .3f]) m.Part().Limb(new(x + s, y, .04f), new(x + s, y, 1.76f), .03f, .03f, Zinc);
            m.Part().Limb(new(x - .3f, y, 1.74f), new(x + .3f, y, 1.74f), .025f, .025f, Zinc);
        }
    });

    /// <summary>Draws a shelf of metal cylinders.</summary>
    static Sprite Cylinders() => Prop(m =>
    {
        m.Part().Box(new(0, .05f, .3f), new(2.0f, .5f, .08f), Zinc, round: .02f).Part().Box(new(0, .05f, 1.12f), new(2.0f, .46f, .06f), Zinc, round: .02f);
        foreach (float x in (float[])[-.96f, .96f]) m.Part().Box(new(x, .05f, .85f), new(.06f, .46f, 1.7f), Zinc, round: 0);
        for (int i = 0; i < 5; i++)
            foreach (float z in (float[])[.36f, 1.16f])
                if (i != 3 || z > 1)
                    m.Part().Cone(new(-.74f + i * .37f, 0, z), new(-.74f + i * .37f, 0, z + .5f), .14f, .14f, i % 2 == 0 ? Copper : new Material(Palette.Gold, .4f, Lift: -.12f))
                        .Mark(new(-.74f + i * .37f, -.17f, z + .3f), Palette.Eerie[4], 2, 2, glow: 1);
    });

    static Sprite Instruments() => Prop(m =>
    {
        foreach (float x in (float[])[-.34f, .34f]) m.Part().Limb(new(x, 0, .03f), new(x, 0, .72f), .03f, .03f, Zinc);
        m.Part().Box(new(0, 0, .76f), new(.9f, .5f, .06f), Enamel, round: .02f).Part().Box(new(0, 0, .28f), new(.8f, .4f, .05f), Zinc, round: .02f);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.34f + i * .11f, -.14f, .81f), new(-.32f + i * .11f, .14f - i % 3 * .05f, .81f), .015f, .02f, i == 4 ? Brass : Zinc);
    }, size: 96);

    static Sprite Reception() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .46f), new(3.0f, .56f, .92f), Oak, round: .03f).Part().Box(new(0, -.02f, .96f), new(3.16f, .7f, .08f), Enamel, round: .02f);
        for (int i = 0; i < 5; i++) m.Part().Box(new(-1.16f + i * .58f, -.3f, .46f), new(.46f, .04f, .7f), new Material(Palette.Teal, Lift: -.1f), round: .02f);
        m.Part().Box(new(-.4f, -.04f, 1.03f), new(.64f, .4f, .05f), Linen, .01f).Mark(new(-.54f, -.2f, 1.06f), Palette.Ink, 5, 1).Mark(new(-.28f, -.2f, 1.06f), Palette.Ink, 5, 1)
            .Part(.02f).Cone(new(.4f, -.1f, 1.0f), new(.4f, -.1f, 1.1f), .13f, .06f, Brass).Ball(new(.4f, -.1f, 1.12f), .03f, Brass);
        m.Part().Limb(new(1.1f, .06f, 1.0f), new(1.1f, .06f, 1.3f), .03f, .03f, Brass).Part().Cone(new(1.1f, .04f, 1.28f), new(1.1f, .04f, 1.46f), .24f, .12f, Lit);
    }, size: 224);

    /// <summary>Draws something in a jar.</summary>
    static Sprite Specimen() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(.8f, .6f, .6f), Deep, round: .03f).Part().Box(new(0, -.32f, .34f), new(.4f, .03f, .14f), Brass, round: 0);
        m.Part().Cone(new(0, 0, .62f), new(0, 0, 1.5f), .34f, .34f, new Material(Palette.Eerie, .4f, .55f, -.42f)).Part().Cone(new(0, 0, 1.5f), new(0, 0, 1.6f), .37f, .33f, Iron);
        m.Part(.05f).Ball(new(0, -.26f, 1.14f), .17f, new Material(Palette.Corpse, Gloss: .3f, Glow: .35f))
            .Tube([new(-.04f, -.28f, 1.02f), new(-.14f, -.3f, .84f), new(-.04f, -.31f, .7f)], .05f, .02f, new Material(Palette.Corpse, Gloss: .3f, Glow: .35f))
            .Tube([new(.06f, -.28f, 1.02f), new(.13f, -.3f, .88f), new(.2f, -.28f, .78f)], .05f, .02f, new Material(Palette.Corpse, Gloss: .3f, Glow: .35f));
        m.Mark(new(.02f, -.45f, 1.16f), Palette.Gold[5], 3, 3, glow: 1).Mark(new(.02f, -.46f, 1.16f), Palette.Ink, 1, 3);
    }, size: 128);

    static Sprite Anatomy() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .3f, .24f, Iron).Limb(new(0, .08f, .1f), new(0, .08f, 1.9f), .025f, .025f, Iron);
        Workshop.SkullAt(m, new(0, 0, 1.58f), 1.25f);
        m.Part().Limb(new(0, 0, .95f), new(0, 0, 1.56f), .035f, .03f, Bone);
        for (int i = 0; i < 4; i++) m.Part().Tube([new(-.17f, 0, 1.18f + i * .09f), new(0, -.13f, 1.14f + i * .09f), new(.17f, 0, 1.18f + i * .09f)], .022f, .022f, Bone);
        m.Part(.03f).Blob(new(0, 0, .92f), new(.17f, .09f, .08f), Bone);
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .1f, 0, .88f), new(s * .13f, -.02f, .5f), .035f, .03f, Bone).Part().Limb(new(s * .13f, -.02f, .48f), new(s * .12f, 0, .14f), .03f, .03f, Bone)
                .Part().Limb(new(s * .22f, 0, 1.46f), new(s * .3f, -.02f, 1.14f), .03f, .025f, Bone)
                .Part().Limb(new(s * .3f, -.02f, 1.12f), new(s * .28f, -.1f, .82f), .025f, .02f, Bone);
    }, size: 128);

    static Sprite WaitingChairs() => Prop(m =>
    {
        for (int i = -1; i < 2; i++)
        {
            float x = i * .72f;
            m.Part().Box(new(x, 0, .4f), new(.58f, .5f, .1f), i == 0 ? Leather : new Material(Palette.Teal, Gloss: .2f, Lift: -.14f), round: .05f)
                .Part().Box(new(x, .24f, .8f), new(.58f, .09f, .56f), i == 0 ? Leather : new Material(Palette.Teal, Gloss: .2f, Lift: -.14f), round: .06f);
            foreach (float s in (float[])[-.26f, .26f]) m.Part().Limb(new(x + s, -.2f, .02f), new(x + s, -.2f, .38f), .03f, .03f, Iron);
        }
        m.Part().Limb(new(-1.0f, .3f, .5f), new(1.0f, .3f, .5f), .03f, .03f, Iron);
    }, size: 160);

    static Sprite MagazineTable() => Prop(m =>
    {
        Workshop.Legs(m, .4f, .2f, .38f, Deep);
        m.Part().Box(new(0, 0, .42f), new(1.0f, .6f, .07f), Oak, round: .03f);
        Ramp[] covers = [Palette.Blood, Palette.Teal, Palette.Gold, Palette.Violet, Palette.Moss];
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(-.32f + i * .16f, .06f - i % 2 * .14f, .47f + i * .015f), new(.24f, .3f, .02f), new Material(covers[i], Lift: .05f), round: 0)
                .Mark(new(-.32f + i * .16f, -.02f - i % 2 * .14f, .5f + i * .015f), Palette.Bone[5], 3, 1);
    }, size: 96);

    static Sprite ToothSign() => OnWall(m =>
    {
        m.Part().Limb(new(-.5f, 0, 1.3f), new(.1f, -.2f, 1.3f), .03f, .03f, Iron).Part(.07f).Blob(new(0, -.2f, .92f), new(.25f, .14f, .2f), new Material(Palette.Gold, .4f, .35f))
            .Limb(new(-.13f, -.2f, .84f), new(-.13f, -.2f, .56f), .1f, .035f, new Material(Palette.Gold, Gloss: .4f, Glow: .35f))
            .Limb(new(.13f, -.2f, .84f), new(.13f, -.2f, .56f), .1f, .035f, new Material(Palette.Gold, Gloss: .4f, Glow: .35f));
        m.Part().Limb(new(0, -.2f, 1.1f), new(0, -.2f, 1.3f), .015f, .015f, Iron);
    }, 96);

    static Sprite DentistsChair() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .5f, .42f, Iron).Part().Cone(new(0, 0, .1f), new(0, 0, .5f), .14f, .12f, Zinc)
            .Part(.04f).Box(new(0, -.04f, .56f), new(.74f, .66f, .16f), Leather, round: .06f).Box(new(0, .34f, .95f), new(.66f, .16f, .74f), Leather, round: .06f)
            .Ball(new(0, .36f, 1.42f), .17f, Leather);
        m.Part().Box(new(0, -.56f, .28f), new(.5f, .34f, .08f), Zinc, round: .02f);
        // straps
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * .42f, 0, .78f), new(.1f, .56f, .08f), Zinc, round: .03f)
                .Part().Tube([new(s * .5f, -.1f, .8f), new(s * .44f, -.1f, .88f), new(s * .36f, -.1f, .8f)], .03f, .03f, Leather);
        m.Part().Tube([new(.7f, .3f, .1f), new(.7f, .3f, 1.7f), new(.4f, .1f, 1.95f), new(.1f, -.05f, 1.8f)], .035f, .03f, Zinc)
            .Part().Cone(new(.08f, -.06f, 1.84f), new(.04f, -.1f, 1.68f), .08f, .2f, new Material(Palette.Eerie, Glow: .9f));
    }, size: 160);

    static Sprite Lino() => Surface.Ground(size: 128, (x, y) =>
    {
        int u = x / 32, v = y / 32, iu = x % 32, iv = y % 32;
        float worn = Surface.Stain(x, y, seed: 3) > .66f ? .04f : 0;
        if (iu == 0 || iv == 0) return new(Palette.Night, .19f);
        return iu is 15 or 16 && iv is 15 or 16 ? new(Palette.Teal, .34f) : new(Palette.Teal, ((u + v) % 2 == 0 ? .34f : .26f) - worn, Height: .6f);
    });

    /// <summary>Paints a wall of glass tiles to the shoulder, and above them a paper with small, regular teeth.</summary>
    static Sprite Wall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Bone, y == 4 ? .16f : .5f - .05f * y, Height: 1);
        if (y < 40)
        {
            int u = (x + 1600) % 12 - 6, v = (y + 6 * ((x + 1600) / 12 % 2)) % 12 - 6;
            bool tooth = Math.Abs(u) < 3 && v is > -4 and < 1 || Math.Abs(u) == 2 && v is 1 or 2 && Math.Abs(u) == 2;
            return new(Palette.Bone, (tooth ? .46f : .36f) - .08f * Surface.Noise(x, y, 18, 5));
        }
        if (y < 43) return new(Palette.Steel, .5f - .08f * (y - 40), Height: 1);
        if (y >= Workshop.WallHeight - 4) return new(Palette.Night, .2f, Height: 1);
        return (x + 1600) % 8 == 0 || (y - 43) % 8 == 0 ? new(Palette.Night, .14f) : new(Palette.Teal,
            .36f + .05f * Surface.Hash((x + 1600) / 8 % 16, y / 8, 3) - .004f * (y - 43), Height: 1);
    });
}
