namespace Art.World;

/// <summary>The kitchen.</summary>
public static partial class PellamHouse
{
    static (string, Sprite)[] Kitchen() =>
    [
        ("kitchen_table", KitchenTable()), ("range", Range()), ("pans", Pans()), ("slate", Slate()), ("sink", Sink()), ("soup_pots", SoupPots()), ("dresser", Dresser()),
    ];

    static Sprite KitchenTable() => Prop(m =>
    {
        Legs(m, 2.2f, .55f, .62f, Pale, thick: .08f);
        m.Part().Box(new(0, 0, .68f), new(4.9f, 1.5f, .12f), Pale, round: .02f);
        // the roast
        m.Part().Blob(new(-1.5f, .1f, .84f), new(.44f, .26f, .2f), new Material(Palette.Leather, Gloss: .3f, Lift: .05f))
            .Limb(new(-1.15f, 0, .85f), new(-.92f, -.1f, .95f), .08f, .05f, new Material(Palette.Leather, Gloss: .3f, Lift: .05f));
        // a board with a knife and a fork
        m.Part().Box(new(.3f, -.2f, .77f), new(.8f, .5f, .05f), Oak, round: .02f).Part().Limb(new(.1f, -.3f, .82f), new(.5f, -.12f, .82f), .03f, .03f, Zinc)
            .Part().Limb(new(.5f, -.12f, .82f), new(.66f, -.05f, .82f), .035f, .035f, Dark);
        // vegetables
        for (int i = 0; i < 5; i++) m.Part().Ball(new(1.2f + i % 3 * .2f, .3f - i / 3 * .22f, .80f), .09f, new Material(i == 3 ? Palette.Blood : Palette.Moss, Gloss: .2f));
        m.Part().Cone(new(2.0f, -.2f, .74f), new(2.0f, -.2f, .96f), .16f, .2f, China).Part().Cone(new(-.4f, .4f, .74f), new(-.4f, .4f, .9f), .1f, .1f, Copper);
    }, size: 224);

    static Sprite Range() => Prop(m =>
    {
        m.Part().Box(new(0, .05f, .5f), new(2.6f, .7f, 1.0f), Dark, round: .02f).Part().Box(new(0, 0, 1.02f), new(2.7f, .8f, .08f), Iron, round: .02f);
        // oven doors
        foreach (float x in (float[])[-.85f, .85f])
            m.Part().Box(new(x, -.32f, .48f), new(.7f, .05f, .56f), Iron, round: .02f).Part().Limb(new(x - .2f, -.38f, .66f), new(x + .2f, -.38f, .66f), .02f, .02f, Brass);
        // the fire, and bars before it
        m.Part().Box(new(0, -.32f, .42f), new(.6f, .05f, .44f), Fire, round: .02f);
        for (int i = -2; i < 3; i++) m.Part().Box(new(i * .12f, -.36f, .42f), new(.03f, .04f, .46f), Iron, round: 0);
        // the flue, and a kettle
        m.Part().Limb(new(-1.0f, .2f, 1.05f), new(-1.0f, .2f, 2.3f), .12f, .12f, Iron)
            .Part().Cone(new(.1f, 0, 1.06f), new(.1f, 0, 1.26f), .17f, .19f, Copper).Tube([new(.28f, 0, 1.12f), new(.4f, 0, 1.24f)], .04f, .03f, Copper);
    }, size: 192);

    static Sprite Pans() => OnWall(m =>
    {
        m.Part().Limb(new(-1.1f, -.04f, 1.1f), new(1.1f, -.04f, 1.1f), .03f, .03f, Iron);
        for (int i = 0; i < 6; i++)
        {
            float x = -.95f + i * .38f, r = .19f - .018f * i;
            m.Part().Limb(new(x, -.07f, 1.08f), new(x, -.07f, .86f), .02f, .025f, Iron).Part().Cone(new(x, -.05f, .84f - r), new(x, -.12f, .84f - r), r, r * .9f,
                i % 3 == 2 ? Iron : Copper);
        }
    });

    static Sprite Slate() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, .6f), new(.9f, .07f, 1.0f), Pale, round: .02f).Part().Box(new(0, -.04f, .6f), new(.74f, .04f, .84f), new Material(Palette.Night, Lift: -.12f), 0);
        // the third line is rubbed out
        for (int i = 0; i < 4; i++) m.Mark(new(-.1f + .04f * (i % 2), -.09f, .86f - i * .13f), i == 2 ? Palette.Steel[2] : Palette.Bone[4], 9 - i % 3 * 2, 1);
    });

    static Sprite Sink() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .36f), new(1.4f, .5f, .72f), Deep, round: .02f).Part().Box(new(0, 0, .76f), new(1.5f, .6f, .2f), China, round: .04f)
            .Part().Box(new(0, -.02f, .85f), new(1.2f, .38f, .04f), new Material(Palette.Teal, Lift: -.1f), round: 0);
        m.Part().Tube([new(.3f, .25f, .85f), new(.3f, .22f, 1.2f), new(.3f, 0, 1.16f)], .03f, .03f, Brass); // the tap
        m.Part().Box(new(-.1f, -.26f, .3f), new(.5f, .04f, .44f), Dark, .04f); // a hole that something has gnawed
    });

    static Sprite SoupPots() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(1.9f, .5f, .08f), Pale, round: .02f);
        Legs(m, .85f, .18f, .3f, Pale);
        Ramp[] soups = [Palette.Moss, Palette.Blood, Palette.Khaki, Palette.Ooze];
        for (int i = 0; i < 4; i++)
            m.Part().Cone(new(-.68f + i * .45f, 0, .34f), new(-.68f + i * .45f, 0, .64f), .18f, .19f, i % 2 == 0 ? Copper : Zinc)
                .Part().Cone(new(-.68f + i * .45f, 0, .64f), new(-.68f + i * .45f, 0, .66f), .16f, .16f, new Material(soups[i], Gloss: .2f));
    });

    static Sprite Dresser() => Prop(m =>
    {
        m.Part().Box(new(0, .08f, .4f), new(1.8f, .5f, .8f), Oak, round: .02f).Part().Box(new(0, .2f, 1.4f), new(1.7f, .2f, 1.2f), Deep, round: .02f);
        for (int s = 0; s < 3; s++)
        {
            m.Part().Box(new(0, .08f, .92f + s * .36f), new(1.74f, .26f, .05f), Oak, round: .01f);
            for (int i = 0; i < 6; i++)
                if (s * 6 + i != 9) // one plate is missing
                    m.Part().Cone(new(-.7f + i * .28f, .10f, 1.07f + s * .36f), new(-.7f + i * .28f, .05f, 1.07f + s * .36f), .12f, .12f,
                        i % 3 == s ? new Material(Palette.Teal, Gloss: .2f, Lift: .1f) : China);
        }
        foreach (float x in (float[])[-.45f, .45f]) m.Part().Box(new(x, -.19f, .4f), new(.78f, .04f, .62f), Pale, round: .02f).Part().Ball(new(x, -.23f, .5f), .035f, Brass);
    });
}
