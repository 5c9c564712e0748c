namespace Art.World;

/// <summary>Things on the Realm's stage.</summary>
public static partial class Stage
{
    static (string, Sprite)[] Things() =>
    [
        ("rope_stand", RopeStand()), ("bulb_mirror", BulbMirror()), ("hands_wall", HandsWall()), ("hands_folded", HandsFolded()), ("laid_table", LaidTable()),
        ("rolling_rack", RollingRack()), ("drape", Drape()),
        ("box_office", BoxOffice()), ("other_you", OtherYou(0, Dot)), ("other_you2", OtherYou(1, Dot)), ("other_you3", OtherYou(2, Dot)), ("other_you4", OtherYou(3, Dot)),
        ("other_you5", OtherYou(4, Dot)), ("other_tull", OtherYou(0, Tull)), ("other_tull2", OtherYou(1, Tull)), ("other_tull3", OtherYou(2, Tull)),
        ("other_tull4", OtherYou(3, Tull)), ("other_tull5", OtherYou(4, Tull)), ("other_you_back", BackOfYou()), ("worn_coat", WornCoat()), ("kettledrum", Kettledrum()),
        ("playing_stand", PlayingStand()),
        ("theatre_seats", TheatreSeats()), ("call_bell", CallBell()), ("stage_hand", StageHand(0)), ("stage_hand_shut", StageHand(1)),
    ];

    /// <summary>Draws a giant hand in a glove that comes down from above, open or shut.</summary>
    static Sprite StageHand(float grip)
    {
        Material cloth = new(Palette.Night, Lift: .06f);
        var s = Prop(m =>
        {
            UnderstudyStage.Hand(m, 1, 0, grip);
            m.At(Frame.World).Part(.04f).Limb(new(.1f, .02f, 1.36f), new(.1f, .1f, 7), .27f, .40f, cloth);
        }, size: 440, scale: 1.35f);
        return Workshop.FadeUp(s.PivotY > 220 ? s.Crop(0, s.PivotY - 220, s.W, s.H - s.PivotY + 220) : s, rows: 110);
    }

    static Sprite RopeStand() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Cone(new(side * .68f, 0, 0), new(side * .68f, 0, .07f), .17f, .12f, Brass).Limb(new(side * .68f, 0, .05f), new(side * .68f, 0, .78f), .035f, .03f, Brass)
                .Part().Ball(new(side * .68f, 0, .86f), .075f, Gilt);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(-.66f + i * .165f, -.03f, .74f - .30f * Sin(i * PI / 8)))], .055f, .055f, Velvet);
    }, size: 96);

    /// <summary>Draws a mirror with bulbs around it.</summary>
    static Sprite BulbMirror() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .62f), new(1.5f, .5f, .08f), new Material(Palette.Bone, Lift: -.08f), round: .03f);
        foreach (int side in (int[])[-1, 1])
            // posts and feet
            m.Part().Box(new(side * .54f, 0, .3f), new(.38f, .44f, .58f), new Material(Palette.Bone, Lift: -.16f), round: .02f)
                .Part().Box(new(side * .54f, -.23f, .4f), new(.3f, .03f, .2f), new Material(Palette.Bone, Lift: -.06f), round: .01f)
                .Part().Ball(new(side * .54f, -.27f, .4f), .03f, Brass);
        m.Part().Box(new(0, .16f, 1.28f), new(1.32f, .08f, 1.2f), Gilt, round: .06f)
            .Part().Box(new(0, .1f, 1.28f), new(1.04f, .04f, .92f), new Material(Palette.Frost, Gloss: .4f, Lift: -.34f), round: 0);
        // somebody in the mirror
        m.Part().Blob(new(.05f, .07f, 1.08f), new(.26f, .02f, .2f), Dark).Blob(new(.05f, .07f, 1.36f), new(.12f, .02f, .15f), Dark)
            .Mark(new(0, .04f, 1.38f), Palette.Gold[5], 2, 2, glow: 1).Mark(new(.11f, .04f, 1.38f), Palette.Gold[5], 2, 2, glow: 1);
        // bulbs
        for (int i = 0; i < 5; i++) foreach (int side in (int[])[-1, 1]) m.Part().Ball(new(side * .6f, .08f, .84f + i * .22f), .055f, Bulb);
        for (int i = 0; i < 4; i++) m.Part().Ball(new(-.36f + i * .24f, .08f, 1.82f), .055f, Bulb);
        // make-up
        m.Part().Cone(new(-.4f, -.1f, .66f), new(-.4f, -.1f, .8f), .08f, .08f, new Material(Palette.Skin))
            .Part().Blob(new(-.16f, -.12f, .7f), new(.09f, .07f, .04f), new Material(Palette.Blood))
            .Part().Cone(new(.42f, -.08f, .66f), new(.42f, -.08f, .88f), .05f, .04f, new Material(Palette.Violet, Gloss: .4f));
    }, size: 128, pitch: 24);

    /// <summary>Draws a wall of hands in white gloves.</summary>
    static Sprite HandsWall()
    {
        const int W = 140, H = 92;
        var c = new Canvas(W, H);
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 8 - row % 2; i++)
            {
                int x = 12 + row % 2 * 8 + i * 16 + (int)(3 * Surface.Hash(i, row, 1)), y = 26 + row * 17 + (int)(4 * Surface.Hash(i, row, 2));
                float lean = (Surface.Hash(i, row, 3) - .5f) * .5f, tone = .58f + .08f * row;
                // a sleeve
                c.Paint((px, py) => Abs(px - x - (py - y) * lean * .4f) < 4.4f && py > y + 5 && py < y + 26 ? new(Palette.Night, .20f - .004f * (py - y), Height: .6f) : default);
                c.Rect(x - 4, y + 5, 9, 3, Palette.Bone, tone - .14f, height: 1).Disc(x, y + 1, 5.4f, 5.4f, Palette.Night, .05f).Disc(x, y + 1, 4.8f, 4.8f, Palette.Bone, tone, 1);
                for (int f = 0; f < 4; f++)
                {
                    float fx = x - 4 + f * 2.7f + lean * 5, tall = f is 1 or 2 ? 10 : 8;
                    c.Paint((px, py) => py <= y && py > y - tall && px >= fx - lean * (y - py) * -.3f - .2f
                        && px < fx + lean * (y - py) * .3f + 2 ? new(Palette.Bone, tone + .06f - (py == (int)(y - tall / 2) ? .12f : 0), Height: 1) : default);
                }
                int thumb = (i + row) % 2 == 0 ? 1 : -1;
                c.Shape(Palette.Bone, tone - .04f, height: 1, (x + thumb * 3, y + 3), (x + thumb * 8, y - 3), (x + thumb * 9, y - 1), (x + thumb * 5, y + 6));
            }
        return c.Erase((x, y) => y > 88).CutOutOfBoard(W / 2, 88, thick: 0);
    }

    /// <summary>Draws the same hands as they lie folded on the floor, in pairs.</summary>
    static Sprite HandsFolded() => new Canvas(140, 22).Paint((x, y) =>
    {
        for (int i = 0; i < 7; i++)
            for (int side = 1; side >= -1; side -= 2)
            {
                float u = (x - 11 - i * 19.4f - 2 * Surface.Hash(i, 1)) * side, v = y - (i % 2 == 0 ? 13 : 8) + side + (Surface.Hash(i, 2) - .5f) * .3f * u * side;
                if (u is > 4 and < 6 && Abs(v) < 3) return new(Palette.Bone, .46f, Height: 1);
                if (u is >= 6 and < 9 && Abs(v) < 2.4f) return new(Palette.Night, .20f, Height: .5f);
                if (u is > -5 and <= 4 && Abs(v) < (u < -3 ? 2.2f : 3)) return new(Palette.Bone, u < 0 && (int)(v + 9) % 2 == 0 ? .54f : side > 0 ? .84f : .66f, Height: 1);
                if (u is > -6 and <= 4 && Abs(v) < 4) return new(Palette.Night, .05f);
            }
        return default;
    }).Done(Surface.Flat, 70, 12);

    /// <summary>Draws a table that is laid for four.</summary>
    static Sprite LaidTable() => Prop(m =>
    {
        foreach (float x in (float[])[-2.6f, 2.6f]) foreach (float y in (float[])[-.36f, .36f]) m.Part().Limb(new(x, y, 0), new(x, y, .5f), .05f, .07f, Oak);
        Material cloth = new(Palette.Bone, Lift: .0f, Grain: p => p.Z < .66f ? .10f * Sin(p.X * 11) - .05f : 0);
        m.Part().Box(new(0, 0, .52f), new(5.9f, 1.1f, .34f), cloth, round: .05f).Part().Box(new(0, 0, .71f), new(5.84f, 1.04f, .04f), Linen, round: .02f)
            .Part().Box(new(0, 0, .735f), new(5.6f, .34f, .02f), new Material(Palette.Blood, Lift: .04f), round: 0);
        for (int i = 0; i < 24; i++) m.Mark(new(-2.9f + i * .252f, -.58f, .37f), Palette.Blood[3], 3, 1);
        // a cake stand
        m.Part().Cone(new(0, 0, .74f), new(0, 0, .8f), .14f, .05f, China).Limb(new(0, 0, .78f), new(0, 0, 1.24f), .03f, .03f, Brass)
            .Part().Cone(new(0, 0, .92f), new(0, 0, .95f), .42f, .44f, China).Part().Cone(new(0, 0, 1.2f), new(0, 0, 1.23f), .27f, .29f, China);
        // cakes
        foreach (float x in (float[])[-.26f, .02f, .26f])
            m.Part().Box(new(x, -.16f, 1.03f), new(.2f, .22f, .13f), new Material(Palette.Skin, Lift: .08f), round: .02f)
                .Part().Box(new(x, -.16f, 1.11f), new(.21f, .23f, .05f), Linen, round: .02f).Part().Ball(new(x, -.16f, 1.17f), .04f, new Material(Palette.Blood, Gloss: .3f));
        m.Part(.03f).Ball(new(0, 0, 1.3f), .1f, new Material(Palette.Skin, Lift: .1f)).Part().Ball(new(0, -.02f, 1.42f), .05f, new Material(Palette.Blood, Gloss: .3f));
        // candles, cups and plates
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Cone(new(side * 1.1f, 0, .74f), new(side * 1.1f, 0, .8f), .1f, .05f, Brass).Limb(new(side * 1.1f, 0, .78f), new(side * 1.1f, 0, 1.06f), .03f, .03f, Brass)
                .Part().Limb(new(side * 1.1f, 0, 1.06f), new(side * 1.1f, 0, 1.3f), .035f, .035f, Linen);
            m.Flame(new(side * 1.1f, 0, 1.3f));
            foreach (float x in (float[])[1.7f, 2.4f])
                m.Part().Cone(new(side * x, -.26f, .74f), new(side * x, -.26f, .77f), .19f, .2f, China)
                    .Part().Cone(new(side * x, -.26f, .77f), new(side * x, -.26f, .9f), .06f, .09f, China);
        }
        // a teapot
        m.Part(.03f).Ball(new(-.62f, -.2f, .87f), .13f, China).Tube([new(-.5f, -.2f, .84f), new(-.38f, -.22f, .96f)], .03f, .02f, China)
            .Part().Ball(new(-.62f, -.2f, 1.02f), .035f, Gilt);
    }, size: 224);

    /// <summary>Draws a rack of costumes on wheels.</summary>
    static Sprite RollingRack() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * 1.3f, -.24f, .1f), new(side * 1.3f, .24f, .1f), .035f, .035f, Tin)
                .Limb(new(side * 1.3f, 0, .1f), new(side * 1.3f, 0, 1.62f), .035f, .035f, Tin)
                .Part().Ball(new(side * 1.3f, -.24f, .06f), .06f, Dark).Ball(new(side * 1.3f, .24f, .06f), .06f, Dark);
        m.Part().Limb(new(-1.3f, 0, 1.62f), new(1.3f, 0, 1.62f), .035f, .035f, Brass);
        Material[] cloth = [new(Palette.Khaki, Lift: -.04f), new(Palette.Violet, Lift: .04f), new(Palette.Blood), new(Palette.Bone, Lift: -.04f), new(Palette.Teal),
            new(Palette.Night, Lift: .08f), new(Palette.Gold, Lift: -.1f), new(Palette.Leather)];
        for (int i = 0; i < 8; i++)
        {
            float x = -1.06f + i * .3f, low = .34f + .22f * Surface.Hash(i, 4);
            m.Part().Tube([new(x, 0, 1.62f), new(x + .03f, 0, 1.54f), new(x, -.02f, 1.5f)], .015f, .015f, Tin);
            m.Part(.04f).Limb(new(x - .07f, -.05f, 1.40f), new(x + .07f, -.05f, 1.40f), .08f, .08f, cloth[i])
                .Cone(new(x, -.05f, 1.42f), new(x, -.05f, low), .13f, .19f, cloth[i], flat: .8f)
                .Part(.02f).Limb(new(x + .12f, -.16f, 1.34f), new(x + .14f, -.2f, .82f), .06f, .05f, cloth[i]);
            // these two have feet
            if (i is 2 or 6)
                foreach (int foot in (int[])[-1, 1])
                    m.Part(.02f).Blob(new(x + foot * .07f, -.12f, .05f), new(.055f, .1f, .05f), Dark)
                        .Limb(new(x + foot * .07f, -.06f, .06f), new(x + foot * .06f, -.05f, low), .04f, .05f, new Material(Palette.Night));
        }
    }, size: 160);

    /// <summary>Draws half a curtain, held back.</summary>
    static Sprite Drape() => Prop(m =>
    {
        for (int i = 0; i < 6; i++)
        {
            float x = -.56f + i * .2f, waist = -.50f + i * .09f, foot = -.56f + i * .13f, y = -.06f * (i % 2);
            m.Part(.03f).Limb(new(x, y, 2.9f), new(waist, y, 1.1f), .13f, .08f, Velvet).Limb(new(waist, y, 1.1f), new(foot, y, .08f), .08f, .12f, Velvet);
        }
        m.Part().Cone(new(-.28f, -.05f, 1.03f), new(-.28f, -.05f, 1.17f), .36f, .36f, Gilt, .6f).Part().Limb(new(-.02f, -.22f, 1.06f), new(.02f, -.24f, .72f), .03f, .07f, Gilt);
        for (int i = 0; i < 9; i++) m.Mark(new(-.66f + i * .1f, -.16f, .06f), Palette.Gold[4], 2, 2);
    }, size: 224, pitch: 16);

    /// <summary>Draws a ticket office with a man in it.</summary>
    static Sprite BoxOffice() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .46f), new(1.9f, .8f, .92f), new Material(Palette.Blood, Lift: -.04f), .03f).Part().Box(new(0, -.04f, .94f), new(2.04f, .94f, .08f), Gilt, .02f);
        for (int i = -1; i < 2; i++)
            m.Part().Box(new(i * .6f, -.41f, .46f), new(.46f, .04f, .6f), Gilt, round: .02f).Part().Box(new(i * .6f, -.43f, .46f), new(.38f, .04f, .52f),
                new Material(Palette.Blood, Lift: .04f), round: .02f);
        m.Part().Box(new(0, .14f, 1.5f), new(1.7f, .4f, 1.04f), Dark, round: .02f);
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .86f, -.1f, 1.5f), new(.14f, .5f, 1.06f), Gilt, round: .03f);
        m.Part(.03f).Ball(new(0, -.06f, 1.42f), .17f, new Material(Palette.Dusk, Lift: .02f))
            .Blob(new(0, -.04f, 1.14f), new(.32f, .1f, .18f), new Material(Palette.Dusk, Lift: .02f)).Mark(new(-.07f, -.24f, 1.44f), Palette.Gold[4], 2, 2, glow: 1)
            .Mark(new(.06f, -.24f, 1.44f), Palette.Gold[4], 2, 2, glow: 1);
        for (int i = 0; i < 7; i++) if (i != 3) m.Part().Limb(new(-.66f + i * .22f, -.26f, 1.0f), new(-.66f + i * .22f, -.26f, 2.0f), .018f, .018f, Brass);
        m.Part().Box(new(0, -.06f, 2.06f), new(2.0f, .62f, .14f), Gilt, round: .03f).Part(.02f).Cone(new(0, 0, 2.12f), new(0, 0, 2.5f), .98f, .12f,
            new Material(Palette.Blood, Lift: .02f, Grain: p => (int)((Atan2(p.Y, p.X) + 4) * 3.2f) % 2 == 0 ? .26f : 0), flat: .5f).Part().Ball(new(0, 0, 2.56f), .1f, Gilt);
        for (int i = 0; i < 8; i++) m.Part().Ball(new(-.84f + i * .24f, -.38f, 2.06f), .045f, Bulb);
    }, size: 192, pitch: 24);

    /// <summary>Draws a coat with feet.</summary>
    static Sprite WornCoat() => Prop(m =>
    {
        Material tweed = new(Palette.Leather, Lift: -.06f, Grain: p => (int)((p.X + 9) * 20) % 3 == 0 || (int)((p.Z + 9) * 20) % 4 == 0 ? .07f : 0);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Blob(new(side * .1f, -.08f, .05f), new(.07f, .13f, .06f), new Material(Palette.Night, Gloss: .4f, Lift: .04f))
                .Limb(new(side * .1f, 0, .08f), new(side * .08f, 0, .4f), .05f, .05f, new Material(Palette.Night));
        m.Part(.05f).Cone(new(0, 0, .3f), new(0, 0, 1.2f), .27f, .19f, tweed, flat: .75f).Limb(new(-.17f, 0, 1.2f), new(.17f, 0, 1.2f), .1f, .1f, tweed);
        foreach (int side in (int[])[-1, 1]) m.Part(.03f).Limb(new(side * .25f, -.02f, 1.16f), new(side * .3f, -.05f, .62f), .075f, .07f, tweed);
        m.Part().Box(new(0, -.17f, .8f), new(.03f, .04f, .84f), Dark, round: 0)
            .Part().Blob(new(0, -.02f, 1.29f), new(.11f, .09f, .04f), Dark).Part().Limb(new(0, 0, 1.3f), new(0, 0, 1.42f), .015f, .015f, Tin)
            .Part().Tube([new(0, 0, 1.42f), new(.05f, 0, 1.48f), new(0, 0, 1.53f), new(-.05f, 0, 1.49f)], .015f, .015f, Tin);
        for (int i = 0; i < 3; i++) m.Mark(new(.06f, -.2f, .66f + i * .18f), Palette.Gold[3], 1, 1);
    }, size: 96);

    static Sprite Kettledrum() => Prop(m =>
    {
        Workshop.Legs(m, .34f, .26f, .5f, Tin, thick: .03f);
        m.Part().Blob(new(0, 0, .62f), new(.56f, .54f, .48f), new Material(Palette.Leather, Gloss: .7f, Lift: .08f)).Part().Cone(new(0, 0, .66f), new(0, 0, .8f), .59f, .59f, Brass)
            .Part().Cone(new(0, 0, .79f), new(0, 0, .83f), .54f, .54f, new Material(Palette.Bone, Lift: .04f));
        for (int i = 0; i < 6; i++)
            m.Part().Limb(new(Cos(i * 1.05f + .5f) * .6f, Sin(i * 1.05f + .5f) * .6f, .62f), new(Cos(i * 1.05f + .5f) * .6f, Sin(i * 1.05f + .5f) * .6f, .9f), .025f, .025f, Gilt);
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * .3f, -.2f, .86f), new(side * .04f, .16f, .87f), .018f, .018f, Oak).Ball(new(side * .04f, .16f, .88f), .055f, Linen);
    }, size: 96);

    /// <summary>Draws a music stand that turns its own page.</summary>
    static Sprite PlayingStand() => Prop(m =>
    {
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .2f), new(.26f * Cos(i * 2.1f + .5f), .2f * Sin(i * 2.1f + .5f), .03f), .025f, .03f, Brass);
        m.Part().Limb(new(0, 0, .16f), new(0, 0, .92f), .03f, .025f, Brass).Part().Ball(new(0, 0, .5f), .05f, Gilt);
        Frame desk = Frame.World.Move(0, -.02f, 1.1f).Turn(pitch: -.35f);
        m.Part().At(desk).Box(default, new(.66f, .04f, .46f), Brass, round: .02f).Part().Box(new(-.15f, -.04f, .02f), new(.28f, .02f, .38f), Linen, round: 0)
            .Part().Box(new(.15f, -.04f, .02f), new(.28f, .02f, .38f), Linen, round: 0);
        for (int row = 0; row < 3; row++)
            foreach (int side in (int[])[-1, 1])
                m.Mark(new(side * .15f, -.06f, .12f - row * .11f), Palette.Night[1], 6, 1).Mark(new(side * .15f + .04f * (row - 1), -.06f, .15f - row * .11f), Palette.Ink, 1, 2);
        m.At(Frame.World).Part().Tube([new(.3f, -.05f, 1.3f), new(.34f, -.1f, 1.46f), new(.2f, -.16f, 1.5f)], .018f, .018f, Brass)
            .Part().Cone(new(.12f, -.18f, 1.44f), new(.24f, -.16f, 1.5f), .1f, .05f, new Material(Palette.Moss, Glow: .7f, Lift: .06f));
    }, size: 96);

    /// <summary>Draws seats with a card on each.</summary>
    static Sprite TheatreSeats() => Prop(m =>
    {
        for (int i = 0; i < 4; i++)
        {
            float x = -1.08f + i * .72f;
            m.Part(.03f).Box(new(x, .14f, .62f), new(.6f, .14f, .62f), Velvet, round: .07f).Blob(new(x, .14f, .9f), new(.28f, .08f, .12f), Velvet)
                .Part().Box(new(x, .08f, .62f), new(.44f, .08f, .44f), new Material(Palette.Blood, Lift: .08f), round: .04f);
            m.Part().Box(new(x, -.12f, .38f), new(.58f, .44f, .14f), new Material(Palette.Blood, Lift: .06f), round: .06f)
                .Part().Box(new(x + .04f, -.16f, .465f), new(.2f, .13f, .02f), Linen, round: 0).Mark(new(x + .04f, -.17f, .48f), Palette.Ink, 4, 1);
        }
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(-1.44f + i * .72f, -.06f, .34f), new(.09f, .5f, .66f), Gilt, .03f).Part().Box(new(-1.44f + i * .72f, -.1f, .68f), new(.12f, .46f, .07f), Oak, .02f);
    }, size: 128);

    static Sprite CallBell() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .2f, .14f, Tin).Limb(new(0, 0, .06f), new(0, 0, 1.2f), .035f, .03f, Tin)
            .Limb(new(0, 0, 1.2f), new(.16f, -.02f, 1.3f), .03f, .03f, Tin);
        m.Part(.02f).Cone(new(.16f, -.04f, 1.02f), new(.16f, -.04f, 1.24f), .19f, .07f, Gilt).Part().Ball(new(.16f, -.06f, 1.0f), .05f, Dark)
            .Part().Limb(new(.16f, -.06f, .98f), new(.16f, -.06f, .7f), .015f, .015f, new Material(Palette.Blood)).Ball(new(.16f, -.06f, .68f), .045f, Velvet);
    }, size: 96);
}
