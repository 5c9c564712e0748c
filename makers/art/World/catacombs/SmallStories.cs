namespace Art.World;

/// <summary>Things of the small stories in the Catacombs, and of each hero's end.</summary>
public static class SmallStories
{
    static readonly Material Oak = new(Palette.Wood, Grain: Workshop.Planks), DarkOak = new(Palette.Wood, Lift: -.14f), Brass = new(Palette.Gold, Gloss: .3f),
        OldBrass = new(Palette.Gold, Gloss: .25f, Lift: -.16f),
        Linen = new(Palette.Bone, Lift: .02f), White = new(Palette.Bone, Lift: .1f), Black = new(Palette.Night, Gloss: .25f, Lift: -.02f), Dark = new(Palette.Night, Lift: -.6f),
        Iron = new(Palette.Steel, Gloss: .35f, Lift: -.12f),
        Silver = new(Palette.Steel, Gloss: .6f, Lift: .1f), Rock = new(Palette.Stone, Lift: -.04f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f),
        Leather = new(Palette.Leather, Lift: -.04f), Slate = new(Palette.Night, Lift: .05f), Chalk = new(Palette.Bone, Lift: -.04f);

    public static (string, Sprite)[] All() =>
    [
        ("telephone", Telephone()), .. Enumerable.Range(0, 4).Select(i => ($"photograph_{i}", Easel(i))), ("visitors_book", VisitorsBook()), ("rota", Rota(isChanged: false)),
        ("rota_changed", Rota(isChanged: true)),
        ("handbell", Handbell()), ("music_box", MusicBox(isOpen: false)), ("music_box_open", MusicBox(true)), ("coffin_knocking", Coffin(false)), ("coffin_opened", Coffin(true)),
        ("weighbeam", WeighBeam(.16f)), ("weighbeam_paid", WeighBeam(-.16f)),
        .. Enumerable.Range(0, 6).Select(i => ($"chess_{i}", Chess(i))), ("window_12", Window("12")), ("window_13", Window("13")), ("drawer_way", DrawerWay()),
        ("tunnel_track", Track()), .. TrolleyCar.All(), ("darkness", Darkness()),
        ("ida", Ida(isSecond: false)), ("ida_second", Ida(isSecond: true)), ("frame", FramedPhotograph()),
        ("ending_telephone", QuayTelephone()), ("ending_page", TitlePage()), ("ending_bed", Bed()), ("ending_book", ParishBook()), ("ending_lectern", Lectern()),
    ];

    static Model Table(Model m, float wide, float high)
    {
        m.Part().Box(new(0, 0, high), new(wide, .5f, .07f), Oak, round: .02f);
        foreach (float x in (float[])[-1, 1])
            foreach (float y in (float[])[-.18f, .18f]) m.Part().Limb(new(x * (wide / 2 - .08f), y, high), new(x * (wide / 2 - .05f), y, .02f), .035f, .03f, DarkOak);
        return m;
    }

    static Sprite Telephone() => Prop(m =>
    {
        Table(m, .62f, .66f).Part(.02f).Cone(new(-.06f, 0, .7f), new(-.06f, 0, .74f), .13f, .11f, Black).Limb(new(-.06f, 0, .74f), new(-.06f, 0, 1.08f), .035f, .03f, Black);
        m.Part(.01f).Cone(new(-.06f, -.05f, 1.1f), new(-.06f, -.16f, 1.13f), .035f, .07f, Brass)
            .Part().Limb(new(.08f, 0, 1.0f), new(.1f, 0, .84f), .035f, .05f, Black).Limb(new(-.06f, 0, 1.02f), new(.08f, 0, 1.02f), .014f, .014f, Brass);
        m.Part().Box(new(.2f, .08f, .76f), new(.16f, .2f, .12f), DarkOak, round: .01f).Part().Ball(new(.17f, -.03f, .84f), .035f, Brass).Ball(new(.24f, -.03f, .84f), .035f, Brass);
    });

    /// <summary>Draws an easel with a photograph of the room.</summary>
    static Sprite Easel(int state) => Prop(m =>
    {
        foreach (float x in (float[])[-.34f, .34f]) m.Part().Limb(new(x * .3f, .05f, 1.5f), new(x, -.06f, .02f), .03f, .035f, DarkOak);
        m.Part().Limb(new(0, .1f, 1.45f), new(0, .45f, .02f), .03f, .03f, DarkOak).Part().Box(new(0, -.03f, .5f), new(.8f, .14f, .06f), Oak, round: .01f);
        m.Part().Box(new(0, -.03f, .93f), new(.86f, .06f, .78f), OldBrass, round: .02f).Part().Box(new(0, -.07f, .93f), new(.7f, .02f, .62f), new(Palette.Bone, Lift: -.22f), 0)
            .Part().Box(new(0, -.085f, .76f), new(.7f, .01f, .26f), new(Palette.Leather, Lift: -.12f), round: 0);
        m.Part().Box(new(.2f, -.09f, 1.0f), new(.14f, .01f, .3f), Dark, round: 0); // its door
        if (state == 1) m.Part().Box(new(.2f, -.1f, .98f), new(.07f, .01f, .2f), new(Palette.Felt, Lift: -.05f), round: 0).Part().Ball(new(.2f, -.11f, 1.1f), .035f, Palette.Skin);
        if (state == 2)
            m.Part().Box(new(-.04f, -.1f, .84f), new(.26f, .01f, .42f), new(Palette.Night, Lift: -.2f), round: .01f).Part().Ball(new(-.04f, -.12f, 1.1f), .085f, Palette.Skin)
                .Part().Box(new(-.04f, -.14f, 1.17f), new(.24f, .02f, .05f), Leather, round: 0);
        if (state == 3)
            foreach (float x in (float[])[-.16f, .06f])
                m.Part().Box(new(x, -.1f, .84f), new(.15f, .01f, .3f), x < 0 ? Leather : new(Palette.Felt, Lift: -.02f), round: .01f)
                    .Part().Ball(new(x, -.12f, 1.05f), .06f, Palette.Skin);
        if (state == 3) m.Part().Limb(new(.13f, -.12f, .92f), new(.22f, -.12f, 1.1f), .025f, .025f, Palette.Skin);
    });

    static Sprite VisitorsBook() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .3f, .26f, Iron).Part().Limb(new(0, 0, .05f), new(0, 0, .86f), .05f, .045f, Iron);
        Frame top = Frame.World.Move(0, 0, .95f).Turn(pitch: -.55f);
        m.Part().At(top).Box(default, new(.92f, .6f, .05f), DarkOak, round: .02f);
        foreach (float s in (float[])[-1, 1]) m.Part().At(top).Box(new(s * .2f, 0, .06f), new(.38f, .48f, .06f), Linen, round: .02f);
        for (int line = 0; line < 4; line++) m.Part().At(top).Box(new(-.2f, .15f - .09f * line, .1f), new(.26f, .025f, .01f), Slate, round: 0);
        m.Part().At(top).Limb(new(.1f, -.08f, .12f), new(.34f, .1f, .2f), .014f, .02f, Brass); // the pen is on a chain
        m.Part().At(Frame.World).Cone(new(.5f, 0, .74f), new(.5f, 0, .82f), .06f, .05f, Black);
    });

    /// <summary>Draws a rota in chalk.</summary>
    static Sprite Rota(bool isChanged) => Prop(m =>
    {
        foreach (float x in (float[])[-.5f, .5f])
            m.Part().Limb(new(x * .8f, .04f, 1.66f), new(x, -.1f, .02f), .035f, .035f, DarkOak).Part().Limb(new(x * .8f, .06f, 1.6f), new(x, .4f, .02f), .03f, .03f, DarkOak);
        m.Part().Box(new(0, -.02f, 1.1f), new(1.06f, .07f, .96f), Oak, round: .02f).Part().Box(new(0, -.06f, 1.1f), new(.94f, .02f, .84f), Slate, round: 0)
            .Part().Box(new(0, -.1f, .6f), new(1.0f, .12f, .05f), Oak, round: .01f).Part().Limb(new(.2f, -.13f, .65f), new(.3f, -.13f, .65f), .022f, .022f, White);
        m.Part().Box(new(0, -.075f, 1.4f), new(.5f, .01f, .05f), Chalk, round: 0);
        float[] lines = isChanged ? [.62f, .34f, .7f, .5f] : [.5f, .7f, .44f, .62f];
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.38f + lines[i] / 2, -.075f, 1.25f - .14f * i), new(lines[i], .01f, .035f), Chalk, round: 0);
        if (isChanged) m.Part().Blob(new(.2f, -.075f, 1.02f), new(.2f, .01f, .14f), new(Palette.Night, Lift: .13f)); // the dusted place
    });

    static Sprite Handbell() => Prop(m =>
    {
        Table(m, .56f, .62f).Part(.01f).Cone(new(0, 0, .67f), new(0, 0, .9f), .17f, .07f, Brass).Part().Limb(new(0, 0, .9f), new(0, 0, 1.14f), .035f, .045f, DarkOak)
            .Part().Box(new(.0f, -.21f, .72f), new(.3f, .02f, .14f), White, round: 0);
        m.Mark(new(-.05f, -.23f, .73f), Palette.Ink, 4, 1);
    });

    static Sprite MusicBox(bool isOpen) => Prop(m =>
    {
        Table(m, .6f, .56f).Part().Box(new(0, 0, .7f), new(.42f, .32f, .2f), new(Palette.Blood, Gloss: .3f, Lift: -.04f), round: .02f)
            .Part().Box(new(0, -.165f, .7f), new(.34f, .01f, .04f), Brass, round: 0).Part().Limb(new(.22f, 0, .7f), new(.3f, 0, .7f), .02f, .02f, Brass)
            .Ball(new(.31f, 0, .74f), .03f, Brass);
        if (!isOpen) m.Part().Box(new(0, 0, .82f), new(.44f, .34f, .04f), new(Palette.Blood, Gloss: .3f, Lift: .04f), round: .01f);
        else m.Part().Box(new(0, .18f, .94f), new(.44f, .05f, .3f), new(Palette.Blood, .3f, Lift: .02f), .01f).Part().Cone(new(0, 0, .8f), new(0, 0, .96f), .07f, .03f, White)
            .Part().Ball(new(0, 0, 1.0f), .035f, Palette.Skin).Limb(new(-.08f, 0, .98f), new(.08f, 0, .93f), .012f, .012f, Palette.Skin);
    });

    /// <summary>Draws a coffin that stands on end.</summary>
    static Sprite Coffin(bool isOpened) => Prop(m =>
    {
        void Plank(float y, float flat, Material wood, float shrink) => m
            .Part(.01f).Cone(new(0, y, .04f), new(0, y, 1.24f), .26f - shrink, .43f - shrink, wood, flat, round: .01f)
                .Cone(new(0, y, 1.24f), new(0, y, 1.78f), .43f - shrink, .27f - shrink, wood, flat, round: .01f);
        Plank(.1f, .5f, DarkOak, 0);
        if (isOpened)
        {
            Plank(-.02f, .4f, Dark, .07f);
            m.Part().Box(new(.62f, -.12f, .07f), new(.5f, .9f, .08f), Oak, round: .03f); // the lid
            return;
        }
        Plank(-.03f, .45f, Oak, .02f);
        m.Part().Box(new(0, -.23f, 1.3f), new(.06f, .02f, .5f), OldBrass, round: 0).Part().Box(new(0, -.23f, 1.38f), new(.26f, .02f, .06f), OldBrass, round: 0);
        foreach (var (x, z) in ((float, float)[])[(-.18f, 1.64f), (.18f, 1.64f), (-.32f, 1.22f), (.32f, 1.22f), (-.19f, .2f), (.19f, .2f)])
            m.Part().Ball(new(x, -.18f, z), .03f, Silver);
    });

    /// <summary>Draws a weighing machine with a beam.</summary>
    static Sprite WeighBeam(float tilt) => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .34f, .26f, Iron).Part().Limb(new(0, 0, .1f), new(0, 0, 1.4f), .055f, .04f, OldBrass).Ball(new(0, 0, 1.46f), .07f, Brass);
        m.Part().Limb(new(-.62f, 0, 1.32f + tilt), new(.62f, 0, 1.32f - tilt), .03f, .03f, Brass);
        foreach (float s in (float[])[-1, 1])
        {
            float x = s * .62f, top = 1.32f - s * tilt, pan = top - .62f;
            foreach (float d in (float[])[-.18f, .18f]) m.Part().Limb(new(x, 0, top), new(x + d, 0, pan), .01f, .01f, Silver);
            m.Part().Cone(new(x, 0, pan - .05f), new(x, 0, pan), .12f, .24f, Brass);
            if (s > 0 && tilt > 0)
                for (int i = 0; i < 3; i++)
                    m.Part().Cone(new(x - .08f + .08f * i, -.05f + .03f * i, pan), new(x - .08f + .08f * i, -.05f + .03f * i, pan + .05f + .03f * i), .055f, .055f,
                        new(Palette.Gold, Gloss: .5f, Lift: .1f));
        }
        m.Part().Box(new(0, -.2f, .34f), new(.5f, .03f, .22f), White, round: 0).Mark(new(-.1f, -.23f, .38f), Palette.Ink, 6, 1).Mark(new(-.1f, -.23f, .31f), Palette.Ink, 4, 1);
    });

    /// <summary>Draws a chess table, whose board is tilted towards the player, so that he can tell the pieces apart.</summary>
    static Sprite Chess(int state) => Prop(m =>
    {
        const float Square = .22f;
        m.Part().Cone(new(0, .05f, 0), new(0, .05f, .06f), .26f, .2f, DarkOak).Limb(new(0, .05f, .05f), new(0, .05f, .5f), .07f, .05f, DarkOak);
        Frame top = Frame.World.Move(0, 0, .66f).Turn(pitch: -.5f);
        m.Part().At(top).Box(default, new(4 * Square + .12f, 4 * Square + .12f, .07f), Oak, round: .02f);
        for (int x = 0; x < 4; x++)
            for (int y = 0; y < 4; y++)
                m.Part().At(top).Box(new((x - 1.5f) * Square, (y - 1.5f) * Square, .04f), new(Square, Square, .01f), (x + y) % 2 == 0 ? DarkOak : White, round: 0);
        if (state == 5) // both kings in the box
        {
            m.Part().At(top).Box(new(0, 0, .1f), new(.5f, .3f, .13f), Leather, round: .02f).Part().At(top).Box(new(0, -.16f, .1f), new(.06f, .01f, .06f), Brass, round: 0);
            return;
        }
        void Piece(int x, int y, bool white)
        {
            Vector3 foot = new((x - 1.5f) * Square, (y - 1.5f) * Square, .05f);
            Material paint = white ? new(Palette.Flame, Lift: .1f) : new(Palette.Blood, Lift: -.05f);
            m.Part(.01f).At(top).Cone(foot, foot + new Vector3(0, 0, .12f), .07f, .035f, paint).Ball(foot + new Vector3(0, 0, .15f), .045f, paint);
        }
        for (int i = 0; i < 4; i++)
        {
            if (!(state >= 2 && i == 1)) Piece(i, i < state ? 1 : 0, white: true);
            if (!(state >= 3 && i == 0)) Piece(i, i > 0 && i < state ? 2 : 3, white: false);
        }
    });

    /// <summary>Draws a counter's barred window, with the number that is served.</summary>
    static Sprite Window(string number) => Prop(m =>
    {
        m.Part().Box(new(0, .06f, 1.0f), new(1.5f, .16f, 2.0f), DarkOak, round: .02f).Part().Box(new(0, -.03f, 1.12f), new(1.02f, .03f, .74f),
            number == "13" ? new(Palette.Flame, Glow: .7f, Lift: -.1f) : Dark, round: 0).Part().Box(new(0, -.12f, .7f), new(1.36f, .3f, .07f), Oak, round: .01f);
        for (int i = -2; i <= 2; i++) m.Part().Limb(new(.2f * i, -.06f, .74f), new(.2f * i, -.06f, 1.5f), .018f, .018f, Brass);
        m.Part().Box(new(0, -.05f, 1.76f), new(.62f, .05f, .34f), Black, round: .01f);
        for (int i = 0; i < 2; i++) Digit(number[i], -.15f + .3f * i);
        void Digit(char digit, float x)
        {
            (int X, int Y, int W, int H)[] strokes = digit switch
            {
                '1' => [(1, 0, 1, 5)],
                '2' => [(0, 4, 3, 1), (2, 3, 1, 1), (0, 2, 3, 1), (0, 1, 1, 1), (0, 0, 3, 1)],
                _ => [(0, 4, 3, 1), (2, 3, 1, 1), (0, 2, 3, 1), (2, 1, 1, 1), (0, 0, 3, 1)]
            };
            foreach (var (sx, sy, w, h) in strokes) m.Part().Box(new(x + .05f * (sx + w / 2f - 1.5f), -.09f, 1.64f + .05f * (sy + h / 2f)), new(.05f * w, .01f, .05f * h), Fire, 0);
        }
    }, size: 160, pitch: 14);

    /// <summary>Draws an open drawer that is a passage.</summary>
    static Sprite DrawerWay() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .5f), new(1.0f, .5f, .98f), Iron, round: .03f).Part().Box(new(0, -.1f, .52f), new(.8f, .03f, .74f), Dark, round: 0)
            .Part().Box(new(0, -.36f, .16f), new(.82f, .5f, .07f), new(Palette.Steel, Gloss: .2f, Lift: -.04f), round: .01f);
        m.Part().Box(new(0, -.64f, .28f), new(.86f, .05f, .34f), OldBrass, round: .02f).Part().Box(new(0, -.68f, .3f), new(.3f, .02f, .1f), White, round: 0)
            .Part().Limb(new(-.1f, -.7f, .2f), new(.1f, -.7f, .2f), .02f, .02f, Silver);
        m.Part().Ball(new(0, -.12f, .62f), .05f, new(Palette.Eerie, Glow: .9f)); // a light inside
    });

    /// <summary>Draws a drawing of Ida and an empty place beside her, pinned to the Register.</summary>
    static Sprite Ida(bool isSecond) => Surface.Paint(14, 16, Surface.Upright, (x, y) =>
    {
        if (isSecond)
            return ToPoint(x, y, 9, 5) < 1.6f ? new(Palette.Skin, .6f, Height: 0) : y is > 6 and < 12 && Math.Abs(x - 9) < 2.4f ? new(Palette.Felt, .22f, Height: 0)
                : y == 3 && Math.Abs(x - 9) < 2.6f ? new(Palette.Leather, .3f, Height: 0) : default;
        if (x is 0 or 13 || y is 0 or 15 || y > 12) return new(Palette.Bone, .78f, Height: 0);
        if (ToPoint(x, y, 4.5f, 5.5f) < 1.5f) return new(Palette.Skin, .62f, Height: 0);
        if (y is > 6 and < 12 && Math.Abs(x - 4.5f) < 1 + (y - 6) * .3f) return new(Palette.Teal, .3f, Height: 0);
        return ToPoint(x, y, 4.5f, 4.5f) < 2 ? new(Palette.Leather, .25f, Height: 0) : new(Palette.Bone, .42f, Height: 0);
    });

    /// <summary>Draws a photograph of a room with a man in it.</summary>
    static Sprite FramedPhotograph() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(.56f, .05f, .5f), OldBrass, round: .02f).Part().Box(new(0, -.04f, .3f), new(.44f, .02f, .38f), new(Palette.Bone, Lift: -.2f), round: 0)
            .Part().Box(new(.02f, -.06f, .24f), new(.16f, .01f, .2f), Leather, round: .01f).Part().Ball(new(.02f, -.07f, .39f), .05f, Palette.Skin);
        m.Part().Limb(new(0, .04f, .5f), new(0, .26f, .04f), .02f, .02f, OldBrass);
    }, size: 64);

    /// <summary>Draws a telephone on a post by the water.</summary>
    static Sprite QuayTelephone() => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .9f), new(.24f, .2f, 1.8f), DarkOak, .03f).Part().Box(new(0, -.04f, 1.3f), new(.56f, .22f, .74f), new(Palette.Blood, .3f, Lift: -.02f), .04f)
            .Part().Box(new(0, .0f, 1.78f), new(.8f, .5f, .07f), new(Palette.Blood, Gloss: .2f, Lift: -.12f), round: .02f);
        foreach (float x in (float[])[-.11f, .11f]) m.Part().Ball(new(x, -.17f, 1.54f), .065f, Brass);
        m.Part(.01f).Cone(new(0, -.15f, 1.26f), new(0, -.28f, 1.28f), .04f, .08f, Black).Part().Limb(new(-.33f, -.06f, 1.4f), new(-.35f, -.08f, 1.16f), .04f, .06f, Black)
            .Part().Limb(new(-.34f, -.08f, 1.14f), new(-.1f, -.12f, .98f), .012f, .012f, Leather);
        m.Part().Ball(new(0, -.05f, 1.98f), .07f, Fire).Part().Cone(new(0, 0, 0), new(0, 0, .08f), .34f, .3f, Rock);
    });

    static Sprite TitlePage() => Prop(m =>
    {
        Table(m, 1.1f, .72f).Part().Box(new(0, -.02f, .8f), new(.4f, .44f, .09f), Linen, round: .01f).Part().Box(new(0, -.02f, .86f), new(.38f, .42f, .02f), White, round: 0);
        m.Part().Box(new(0, .08f, .875f), new(.24f, .04f, .01f), Slate, round: 0).Part().Box(new(0, -.1f, .875f), new(.2f, .025f, .01f), Slate, round: 0);
        m.Part().Cone(new(.36f, .04f, .76f), new(.36f, .04f, .84f), .06f, .05f, Black).Part().Limb(new(.36f, .04f, .84f), new(.46f, .1f, 1.12f), .012f, .035f, White);
        m.Part().Cone(new(-.38f, .06f, .76f), new(-.38f, .06f, .8f), .1f, .1f, Brass).Limb(new(-.38f, .06f, .8f), new(-.38f, .06f, .98f), .03f, .03f, White)
            .Flame(new(-.38f, .06f, 1), size: .8f);
    });

    static Sprite Bed() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .34f), new(1.5f, .74f, .16f), Oak, round: .02f).Part().Box(new(0, 0, .46f), new(1.44f, .7f, .14f), Linen, round: .05f)
            .Part(.03f).Box(new(.2f, -.02f, .53f), new(1.0f, .74f, .12f), new(Palette.Teal, Lift: .02f), .05f).Part().Blob(new(-.54f, 0, .58f), new(.17f, .26f, .08f), White);
        foreach (float x in (float[])[-.76f, .76f]) m.Part().Box(new(x, 0, .5f), new(.07f, .8f, x < 0 ? 1.0f : .72f), DarkOak, round: .02f);
        // two shoes
        foreach (float x in (float[])[.06f, .26f]) m.Part(.02f).Blob(new(x, -.56f, .07f), new(.07f, .12f, .06f), Leather).Blob(new(x, -.46f, .12f), new(.06f, .06f, .08f), Leather);
    });

    static Sprite ParishBook() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .36f), new(1.0f, .56f, .7f), Rock, round: .04f).Part().Box(new(0, .04f, .73f), new(1.12f, .66f, .08f), Rock, round: .03f);
        foreach (float s in (float[])[-1, 1]) m.Part().Box(new(s * .21f, .02f, .83f), new(.4f, .46f, .1f), Linen, round: .03f);
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.21f, .16f - .09f * i, .89f), new(.28f, .025f, .01f), Slate, round: 0);
        m.Part().Box(new(0, .02f, .79f), new(.88f, .52f, .04f), Leather, round: .02f).Part().Limb(new(.46f, .1f, .78f), new(.46f, .1f, .98f), .045f, .04f, White)
            .Flame(new(.46f, .1f, 1), size: .8f);
    });

    static Sprite Lectern() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .4f, .34f, new(Palette.Violet, Gloss: .2f, Lift: -.1f)).Part().Limb(new(0, 0, .08f), new(0, 0, .98f), .08f, .06f, OldBrass);
        m.Part().At(Frame.World.Move(0, 0, 1.08f).Turn(pitch: -.6f)).Box(default, new(.86f, .56f, .06f), new(Palette.Violet, Gloss: .2f, Lift: -.04f), round: .02f)
            .Box(new(0, -.26f, .06f), new(.86f, .05f, .07f), Brass, round: .01f);
        foreach (float x in (float[])[-.5f, .5f]) m.Part().At(Frame.World).Limb(new(x, 0, 0), new(x, 0, 1.16f), .03f, .025f, OldBrass).Ball(new(x, 0, 1.24f), .055f, Fire);
    });

    /// <summary>Draws the tunnel's floor, four tiles long and wide: gravel, and a sleeper for each tile.</summary>
    static Sprite Track() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        bool sleeper = y % 32 is > 4 and < 13;
        float stone = Surface.Hash(x / 3, y / 3, 9);
        if (sleeper) return new(Palette.Wood, .13f + .05f * Surface.Noise(x, y / 32 * 40, 18, 4) + (y % 32 == 5 ? .08f : 0), Height: .3f);
        return new(Palette.Stone, .08f + .1f * stone, Height: .1f);
    });

    static Sprite Darkness() => Surface.Paint(32, 32, Surface.Flat, (x, y) => new(Palette.Night, 0, Height: 0));
}
