namespace Art.World;

/// Chests of three kinds, and what lies on the floor after they were opened: money, findings, and parcels with something in them.
public static class Treasure
{
    static readonly Material Brass = new(Palette.Gold, .3f), Iron = new(Palette.Steel, .2f, Lift: -.1f), Dark = new(Palette.Night, Lift: -1), Paper = new(Palette.Bone, Lift: -.05f);

    public static (string, Sprite)[] All() =>
    [
        .. Kind("common", new(Palette.Wood), Iron, new(Palette.Leather)), .. Kind("rare", new(Palette.Teal, .2f, Lift: -.06f), Brass, new(Palette.Gold, .4f)), .. Kind("epic", new(Palette.Violet, .3f, Lift: -.05f), new(Palette.Bone, .2f), new(Palette.Eerie, Glow: 1)),
        ("cupboard", Cupboard(false)), ("cupboard_open", Cupboard(true)), ("parcel", Parcel()),
        .. Enumerable.Range(0, 5).Select(i => ($"money_{i}", Money(i))), .. Enumerable.Range(0, 5).Select(i => ($"findings_{i}", Findings(i))),
    ];

    static IEnumerable<(string, Sprite)> Kind(string name, Material body, Material metal, Material inside) => [($"chest_{name}", Chest(body, metal, inside, false)), ($"chest_{name}_open", Chest(body, metal, inside, true))];

    static Sprite Chest(Material body, Material metal, Material inside, bool open) => Workshop.Prop(m =>
    {
        m.Part().Box(new(0, 0, .22f), new(.96f, .56f, .44f), body, .02f);
        if (open) m.Part().Box(new(0, 0, .43f), new(.82f, .42f, .05f), Dark, 0).Part(.03f).Blob(new(-.12f, 0, .42f), new(.2f, .14f, .05f), inside);
        Frame lid = Frame.World.Move(0, .27f, .44f).Turn(pitch: open ? -1.45f : 0).Move(0, -.27f, 0);
        m.Part().At(lid).Cone(new(-.48f, 0, 0), new(.48f, 0, 0), .285f, .285f, body, .9f);
        foreach (float x in (float[])[-.36f, .36f])
        {
            m.Part().At(lid).Cone(new(x - .05f, 0, 0), new(x + .05f, 0, 0), .31f, .31f, metal, .9f);
            m.Part().At(Frame.World).Box(new(x, -.02f, .21f), new(.10f, .58f, .42f), metal);
        }
        m.Part().At(Frame.World).Box(new(0, -.29f, .36f), new(.16f, .06f, .18f), metal).Mark(new(0, -.34f, .35f), Palette.Ink, 1, 2);
    });

    static Sprite Cupboard(bool open) => Workshop.Prop(m =>
    {
        Material oak = new(Palette.Wood, Lift: -.06f, Grain: Workshop.Planks), door = new(Palette.Wood, Lift: -.01f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, .55f), new(1.0f, .44f, 1.1f), oak, .02f).Part().Box(new(0, -.01f, 1.12f), new(1.1f, .5f, .07f), door, .02f);
        m.Part().Box(new(.02f, -.02f, 1.165f), new(.44f, .34f, .02f), Paper, 0).Part(.02f).Cone(new(.04f, .02f, 1.17f), new(.04f, .02f, 1.36f), .06f, .11f, new Material(Palette.Teal, .3f)).Cone(new(.04f, .02f, 1.36f), new(.04f, .02f, 1.48f), .10f, .05f, new Material(Palette.Teal, .3f)); // a vase on a doily
        m.Part().Box(new(-.35f, .03f, 1.19f), new(.24f, .2f, .07f), new Material(Palette.Blood), .01f).Part().Box(new(-.33f, .04f, 1.25f), new(.22f, .18f, .05f), new Material(Palette.Khaki), .01f);
        if (open) m.Part().Box(new(0, -.22f, .56f), new(.82f, .03f, .9f), Dark, 0).Part().Box(new(0, -.22f, .56f), new(.82f, .05f, .05f), oak, 0);
        foreach (int s in (int[])[-1, 1])
            if (open) m.Part().Box(new(s * .47f, -.42f, .56f), new(.05f, .4f, .88f), door, 0);
            else m.Part().Box(new(s * .21f, -.23f, .56f), new(.40f, .04f, .88f), door, .01f).Part().Box(new(s * .21f, -.255f, .56f), new(.26f, .02f, .62f), new Material(Palette.Wood, Lift: -.16f), .01f).Part().Ball(new(s * .06f, -.27f, .58f), .03f, Brass);
    });

    static Sprite Parcel() => Workshop.Prop(m => m.Part().Box(new(0, 0, .11f), new(.42f, .3f, .22f), new Material(Palette.Khaki, Lift: -.1f), .02f).Part().Box(new(0, -.01f, .12f), new(.05f, .33f, .24f), new Material(Palette.Blood), 0).Part().Box(new(0, 0, .12f), new(.45f, .05f, .24f), new Material(Palette.Blood), 0), 64);

    /// The more, the higher: coins, then notes in bundles.
    static Sprite Money(int much) => Workshop.Prop(m =>
    {
        for (int i = 0; i < 3 + much * 2; i++)
        {
            float x = (Surface.Hash(i, 1) - .5f) * (.26f + .1f * much), y = (Surface.Hash(i, 2) - .5f) * .2f, z = .02f + i / 5 * .03f;
            m.Part().Cone(new(x, y, z), new(x, y, z + .03f), .065f, .065f, Brass);
        }
        for (int i = 0; i < much; i++) m.Part().Box(new(-.12f + i % 2 * .24f, .04f, .07f + i / 2 * .09f), new(.26f, .15f, .08f), new Material(Palette.Moss, Lift: .02f), .01f).Part().Box(new(-.12f + i % 2 * .24f, .04f, .07f + i / 2 * .09f), new(.06f, .16f, .09f), Paper, 0);
    }, 80);

    /// Notes, photographs and rubbings of names.
    static Sprite Findings(int much) => Workshop.Prop(m =>
    {
        for (int i = 0; i <= much; i++)
        {
            float turn = Surface.Hash(i, 5) * 1.2f - .6f;
            m.Part().At(Frame.World.Move((Surface.Hash(i, 3) - .5f) * .14f, (Surface.Hash(i, 4) - .5f) * .08f, .03f + i * .05f).Turn(turn)).Box(default, new(.34f, .24f, .04f), i % 2 == 0 ? Paper : new Material(Palette.Leather, Lift: .05f), .005f);
        }
        m.At(Frame.World).Mark(new(0, -.02f, .08f + much * .05f), Palette.Violet[3], 5, 1).Mark(new(0, .06f, .08f + much * .05f), Palette.Violet[3], 4, 1);
    }, 80);
}
