namespace Art.World;

/// <summary>Chests of three kinds, and what lies on the floor after they were opened: money, findings, and parcels.</summary>
public static class Treasure
{
    public static readonly Sheet Sheet = new("treasure", All);
    static readonly Material Brass = new(Palette.Gold, Gloss: .3f), Iron = new(Palette.Steel, Gloss: .2f, Lift: -.1f), Dark = new(Palette.Night, Lift: -1),
        Paper = new(Palette.Bone, Lift: -.05f);

    public static (string, Sprite)[] All() =>
    [
        .. Kind("common", new(Palette.Wood), Iron, new(Palette.Leather)), .. Kind("rare", new(Palette.Teal, Gloss: .2f, Lift: -.06f), Brass, new(Palette.Gold, Gloss: .4f)),
        .. Kind("epic", new(Palette.Violet, Gloss: .3f, Lift: -.05f), new(Palette.Bone, Gloss: .2f), new(Palette.Eerie, Glow: 1)),
        .. Pair("cupboard", Cupboard), .. Pair("bureau", Bureau), .. Pair("washstand", Washstand), .. Pair("locker", Locker), .. Pair("medicine", Medicine),
        .. Pair("wardrobe_trunk", WardrobeTrunk), .. Cupboards.All(), ("parcel", Parcel()),
        .. Enumerable.Range(0, 5).Select(i => ($"money_{i}", Money(i))), .. Enumerable.Range(0, 5).Select(i => ($"findings_{i}", Findings(i))),
    ];

    static IEnumerable<(string, Sprite)> Kind(string name, Material body, Material metal, Material inside) =>
        [($"chest_{name}", Chest(body, metal, inside, open: false)), ($"chest_{name}_open", Chest(body, metal, inside, open: true))];

    static Sprite Chest(Material body, Material metal, Material inside, bool open) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .22f), new(.96f, .56f, .44f), body, round: .02f);
        if (open) m.Part().Box(new(0, 0, .43f), new(.82f, .42f, .05f), Dark, round: 0).Part(.03f).Blob(new(-.12f, 0, .42f), new(.2f, .14f, .05f), inside);
        Frame lid = Frame.World.Move(0, .27f, .44f).Turn(pitch: open ? -1.45f : 0).Move(0, -.27f, 0);
        m.Part().At(lid).Cone(new(-.48f, 0, 0), new(.48f, 0, 0), .285f, .285f, body, flat: .9f);
        foreach (float x in (float[])[-.36f, .36f])
        {
            m.Part().At(lid).Cone(new(x - .05f, 0, 0), new(x + .05f, 0, 0), .31f, .31f, metal, flat: .9f);
            m.Part().At(Frame.World).Box(new(x, -.02f, .21f), new(.10f, .58f, .42f), metal);
        }
        m.Part().At(Frame.World).Box(new(0, -.29f, .36f), new(.16f, .06f, .18f), metal).Mark(new(0, -.34f, .35f), Palette.Ink, 1, 2);
    });

    static Sprite Cupboard(bool open) => Prop(m =>
    {
        Material oak = new(Palette.Wood, Lift: -.06f, Grain: Workshop.Planks), door = new(Palette.Wood, Lift: -.01f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, .55f), new(1.0f, .44f, 1.1f), oak, round: .02f).Part().Box(new(0, -.01f, 1.12f), new(1.1f, .5f, .07f), door, round: .02f);
        // a vase on a doily
        m.Part().Box(new(.02f, -.02f, 1.165f), new(.44f, .34f, .02f), Paper, round: 0).Part(.02f).Cone(new(.04f, .02f, 1.17f), new(.04f, .02f, 1.36f), .06f, .11f,
            new Material(Palette.Teal, Gloss: .3f)).Cone(new(.04f, .02f, 1.36f), new(.04f, .02f, 1.48f), .10f, .05f, new Material(Palette.Teal, Gloss: .3f));
        m.Part().Box(new(-.35f, .03f, 1.19f), new(.24f, .2f, .07f), new Material(Palette.Blood), round: .01f)
            .Part().Box(new(-.33f, .04f, 1.25f), new(.22f, .18f, .05f), new Material(Palette.Khaki), round: .01f);
        if (open) m.Part().Box(new(0, -.22f, .56f), new(.82f, .03f, .9f), Dark, round: 0).Part().Box(new(0, -.22f, .56f), new(.82f, .05f, .05f), oak, round: 0);
        foreach (int s in (int[])[-1, 1])
            if (open) m.Part().Box(new(s * .47f, -.42f, .56f), new(.05f, .4f, .88f), door, round: 0);
            else m.Part().Box(new(s * .21f, -.23f, .56f), new(.40f, .04f, .88f), door, round: .01f)
                .Part().Box(new(s * .21f, -.255f, .56f), new(.26f, .02f, .62f), new Material(Palette.Wood, Lift: -.16f), .01f).Part().Ball(new(s * .06f, -.27f, .58f), .03f, Brass);
    });

    static IEnumerable<(string, Sprite)> Pair(string name, Func<bool, Sprite> draw) => [(name, draw(false)), (name + "_open", draw(true))];

    /// <summary>Draws a bureau with three drawers and a sloping lid.</summary>
    static Sprite Bureau(bool open) => Prop(m =>
    {
        Material oak = new(Palette.Leather, Lift: -.10f, Grain: Workshop.Planks), front = new(Palette.Leather, Lift: -.02f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, .40f), new(1.06f, .46f, .8f), oak, round: .02f).Part().Box(new(0, .12f, 1.02f), new(1.0f, .22f, .5f), oak, round: .02f)
            .Part().Box(new(0, .12f, 1.29f), new(1.08f, .28f, .05f), front, round: .01f);
        for (int i = 0; i < 3; i++)
        {
            bool isOut = open && i < 2;
            m.Part().Box(new(0, isOut ? -.36f : -.24f, .18f + i * .24f), new(.92f, isOut ? .3f : .04f, .19f), front, round: .01f);
            if (isOut) m.Part().Box(new(0, -.35f, .28f + i * .24f), new(.8f, .2f, .01f), Dark, round: 0);
            foreach (float x in (float[])[-.26f, .26f]) m.Part().Ball(new(x, isOut ? -.53f : -.28f, .18f + i * .24f), .03f, Brass);
        }
        m.Part().Box(new(0, -.08f, .83f), new(.98f, .34f, .05f), front, round: .01f).Part().Box(new(-.14f, -.1f, .87f), new(.34f, .2f, .01f), Paper, round: 0)
            .Part().Cone(new(.3f, -.06f, .86f), new(.3f, -.06f, .96f), .05f, .04f, new Material(Palette.Night, Gloss: .4f));
        // pigeonholes
        for (int i = 0; i < 4; i++)
            m.Part().Box(new(-.36f + i * .24f, 0, 1.08f), new(.18f, .04f, .24f), Dark, round: 0)
                .Part().Box(new(-.38f + i * .24f, -.02f, 1.03f), new(.05f + .03f * (i % 2), .03f, .14f), i % 2 == 0 ? Paper : new(Palette.Blood), round: 0);
    });

    static Sprite Washstand(bool open) => Prop(m =>
    {
        Material pine = new(Palette.Wood, Lift: .04f, Grain: Workshop.Planks),
            china = new(Palette.Pale, Gloss: .4f, Lift: .04f),
            marble = new(Palette.Steel, Gloss: .1f, Lift: .02f);
        m.Part().Box(new(0, 0, .46f), new(.98f, .44f, .78f), pine, round: .02f).Part().Box(new(0, -.01f, .88f), new(1.08f, .5f, .06f), marble, round: .01f)
            .Part().Box(new(0, .21f, 1.04f), new(1.04f, .05f, .28f), marble, round: .01f);
        m.Part(.01f).Cone(new(-.14f, -.02f, .91f), new(-.14f, -.02f, 1.04f), .13f, .25f, china)
            .Part().Cone(new(-.14f, -.02f, 1.04f), new(-.14f, -.02f, 1.05f), .21f, .21f, new Material(Palette.Teal, Lift: -.05f));
        m.Part(.02f).Blob(new(.32f, .04f, 1.06f), new(.11f, .11f, .14f), china).Cone(new(.32f, .04f, 1.14f), new(.32f, .04f, 1.28f), .06f, .09f, china)
            .Part().Limb(new(.42f, .02f, 1.22f), new(.42f, .02f, 1.04f), .02f, .02f, china);
        if (open)
            m.Part().Box(new(0, -.22f, .46f), new(.84f, .03f, .62f), Dark, round: 0).Part().Box(new(.46f, -.40f, .46f), new(.05f, .38f, .62f), pine, round: 0)
                .Part().Box(new(-.46f, -.40f, .46f), new(.05f, .38f, .62f), pine, round: 0);
        else foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .22f, -.23f, .46f), new(.40f, .04f, .62f), pine, .01f).Part().Ball(new(s * .07f, -.27f, .48f), .03f, china);
        m.Part().Limb(new(-.5f, -.2f, .84f), new(-.5f, -.24f, .42f), .05f, .06f, new Material(Palette.Blood, Lift: .02f)); // a towel
    });

    static Sprite Locker(bool open) => Prop(m =>
    {
        Material steel = new(Palette.Ooze, Gloss: .2f, Lift: .04f, Grain: Workshop.Worn), door = new(Palette.Ooze, Gloss: .2f, Lift: .10f, Grain: Workshop.Worn);
        m.Part().Box(new(0, 0, .72f), new(.96f, .42f, 1.44f), steel, round: .02f);
        foreach (int s in (int[])[-1, 1])
        {
            bool isOpen = open && s > 0;
            if (isOpen)
                m.Part().Box(new(.23f, -.21f, .72f), new(.40f, .03f, 1.28f), Dark, round: 0).Part().Limb(new(.24f, -.24f, 1.2f), new(.24f, -.25f, .6f), .08f, .13f,
                    new Material(Palette.Khaki, Lift: -.1f)).Part().Box(new(.45f, -.40f, .72f), new(.04f, .38f, 1.3f), door, round: 0);
            else
            {
                m.Part().Box(new(s * .23f, -.22f, .72f), new(.43f, .04f, 1.32f), door, round: .01f).Part().Box(new(s * .23f, -.25f, .92f), new(.18f, .02f, .10f), Brass, round: 0)
                    .Part().Box(new(s * .23f + s * -.15f, -.26f, .66f), new(.04f, .04f, .14f), Iron, round: 0);
                for (int i = 0; i < 3; i++) m.Part().Box(new(s * .23f, -.25f, 1.14f + i * .07f), new(.26f, .02f, .025f), Dark, round: 0);
            }
        }
        m.Part(.01f).Cone(new(-.2f, 0, 1.45f), new(-.2f, 0, 1.47f), .22f, .21f, new Material(Palette.Felt))
            .Part(.02f).Cone(new(-.2f, 0, 1.47f), new(-.2f, 0, 1.63f), .14f, .12f, new Material(Palette.Felt))
            .Part().Cone(new(-.2f, 0, 1.48f), new(-.2f, 0, 1.51f), .145f, .142f, new Material(Palette.Violet));
    });

    /// <summary>Draws a medicine chest: white enamel, and a red cross.</summary>
    static Sprite Medicine(bool open) => Prop(m =>
    {
        Material enamel = new(Palette.Bone, Gloss: .2f, Lift: -.14f, Grain: Workshop.Worn),
            cross = new(Palette.Blood, Lift: .02f),
            glass = new(Palette.Teal, Gloss: .5f, Glow: .2f, Lift: .05f);
        foreach (float x in (float[])[-.4f, .4f]) m.Part().Limb(new(x, -.12f, 0), new(x, -.12f, .3f), .03f, .03f, Iron);
        m.Part().Box(new(0, 0, .76f), new(.94f, .38f, .96f), enamel, round: .03f);
        if (open)
        {
            m.Part().Box(new(0, -.19f, .76f), new(.8f, .03f, .8f), Dark, round: 0).Part().Box(new(0, -.2f, .76f), new(.8f, .06f, .04f), enamel, round: 0)
                .Part().Box(new(.47f, -.38f, .76f), new(.04f, .38f, .86f), enamel, round: 0);
            for (int i = 0; i < 5; i++)
                m.Part().Cone(new(-.3f + i * .14f, -.24f, i % 2 == 0 ? .4f : .8f), new(-.3f + i * .14f, -.24f, i % 2 == 0 ? .56f : .94f), .05f, .04f, i % 3 == 0 ? cross : glass);
        }
        else m.Part().Box(new(0, -.20f, .76f), new(.84f, .04f, .86f), enamel, round: .01f).Part().Box(new(0, -.23f, .8f), new(.34f, .02f, .11f), cross, round: 0)
            .Part().Box(new(0, -.235f, .8f), new(.11f, .02f, .34f), cross, round: 0).Part().Box(new(.35f, -.24f, .72f), new(.04f, .04f, .14f), Iron, round: 0);
        m.Part().Cone(new(-.24f, 0, 1.24f), new(-.24f, 0, 1.42f), .08f, .08f, glass).Part().Cone(new(-.24f, 0, 1.42f), new(-.24f, 0, 1.47f), .04f, .05f, Dark)
            .Part(.02f).Box(new(.16f, 0, 1.28f), new(.36f, .24f, .08f), Iron, round: .03f).Part().Limb(new(.06f, -.02f, 1.34f), new(.3f, .02f, 1.34f), .015f, .015f,
            new Material(Palette.Steel, Gloss: .4f, Lift: .2f));
    });

    static Sprite WardrobeTrunk(bool open) => Prop(m =>
    {
        Material hide = new(Palette.Moss, Lift: -.14f, Grain: Workshop.Worn), strap = new(Palette.Leather, Lift: .02f);
        m.Part().Box(new(0, 0, .6f), new(.9f, .46f, 1.2f), hide, round: .04f);
        if (open)
            m.Part().Box(new(0, -.23f, .6f), new(.74f, .03f, 1.04f), Dark, round: 0).Part().Limb(new(-.16f, -.25f, 1.0f), new(-.16f, -.26f, .3f), .09f, .14f,
                new Material(Palette.Violet, Lift: .04f)).Part().Limb(new(.16f, -.25f, 1.0f), new(.16f, -.26f, .3f), .09f, .13f, new Material(Palette.Pale, Lift: -.1f))
                .Part().Box(new(.47f, -.42f, .6f), new(.1f, .4f, 1.14f), hide, round: .02f);
        else
        {
            foreach (float z in (float[])[.28f, .92f]) m.Part().Box(new(0, -.01f, z), new(.94f, .5f, .07f), strap, round: .01f);
            // the labels
            m.Part().Box(new(0, -.25f, .6f), new(.05f, .03f, 1.1f), Brass, round: 0).Part().Box(new(-.2f, -.245f, .62f), new(.24f, .02f, .17f), Paper, round: 0)
                .Part().Box(new(.2f, -.245f, .5f), new(.2f, .02f, .2f), new(Palette.Blood, Lift: .06f), round: 0)
                .Part().Box(new(.24f, -.245f, .74f), new(.22f, .02f, .13f), new(Palette.Teal, Lift: .06f), round: 0);
        }
        foreach (float x in (float[])[-.42f, .42f]) foreach (float z in (float[])[.04f, 1.16f]) m.Part().Box(new(x, -.2f, z), new(.12f, .12f, .12f), Brass, round: .01f);
        m.Part().Tube([new(-.12f, 0, 1.21f), new(-.1f, 0, 1.3f), new(.1f, 0, 1.3f), new(.12f, 0, 1.21f)], .025f, .025f, strap);
    });

    static Sprite Parcel() => Prop(m => m.Part().Box(new(0, 0, .11f), new(.42f, .3f, .22f), new Material(Palette.Khaki, Lift: -.1f), round: .02f).Part().Box(new(0, -.01f, .12f),
        new(.05f, .33f, .24f), new Material(Palette.Blood), round: 0).Part().Box(new(0, 0, .12f), new(.45f, .05f, .24f), new Material(Palette.Blood), round: 0), size: 64);

    /// <summary>Draws money: the more, the higher.</summary>
    static Sprite Money(int much) => Prop(m =>
    {
        for (int i = 0; i < 3 + much * 2; i++)
        {
            float x = (Surface.Hash(i, 1) - .5f) * (.26f + .1f * much),
                y = (Surface.Hash(i, 2) - .5f) * .2f,
                z = .02f + i / 5 * .03f;
            m.Part().Cone(new(x, y, z), new(x, y, z + .03f), .065f, .065f, Brass);
        }
        for (int i = 0; i < much; i++)
            m.Part().Box(new(-.12f + i % 2 * .24f, .04f, .07f + i / 2 * .09f), new(.26f, .15f, .08f), new Material(Palette.Moss, Lift: .02f), round: .01f)
                .Part().Box(new(-.12f + i % 2 * .24f, .04f, .07f + i / 2 * .09f), new(.06f, .16f, .09f), Paper, round: 0);
    }, size: 80);

    /// <summary>Draws notes, photographs and rubbings of names.</summary>
    static Sprite Findings(int much) => Prop(m =>
    {
        for (int i = 0; i <= much; i++)
        {
            float turn = Surface.Hash(i, 5) * 1.2f - .6f;
            m.Part().At(Frame.World.Move((Surface.Hash(i, 3) - .5f) * .14f, (Surface.Hash(i, 4) - .5f) * .08f, .03f + i * .05f).Turn(turn))
                .Box(default, new(.34f, .24f, .04f), i % 2 == 0 ? Paper : new Material(Palette.Leather, Lift: .05f), round: .005f);
        }
        m.At(Frame.World).Mark(new(0, -.02f, .08f + much * .05f), Palette.Violet[3], 5, 1).Mark(new(0, .06f, .08f + much * .05f), Palette.Violet[3], 4, 1);
    }, size: 80);
}
