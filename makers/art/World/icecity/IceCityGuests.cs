namespace Art.World;

/// <summary>Things of the rooms where guests are received, and buried.</summary>
public static partial class IceCityRooms
{
    static (string, Sprite)[] Guests() =>
    [
        ("toad_dais", Dais()), ("guest_cushion", Cushion()), ("tea_things", Tea()), ("spent_plates", Plates(2)), ("fat_candle", Candle()),
        ("back_stairs", BackStairs()), ("guest_book", GuestBook()),
        ("nine_bowls", Bowls()), ("harness", Harness()), ("straw_bed", Straw()),
        ("big_grate", Grate()), ("steam_cock", Cock()), ("stone_sink", Sink()), ("dish_rack", Rack()), ("apron_of_fives", Apron()),
        ("open_grave_ice", Grave()), ("cairn_named", Headstone()), ("spades", Spades()), ("sweet_tin", SweetTin()),
        ("fallen_column", FallenColumn()), ("ice_spikes", Spikes()), ("snow_path", Path()), ("corner_snow", Corner(92, 58)), ("corner_snow_low", Corner(46, 29)),
    ];

    static Sprite Dais() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .14f), 1.9f, 1.86f, Deep, flat: .6f).Part(.04f).Cone(new(0, .04f, .13f), new(0, .04f, .28f), 1.66f, 1.62f, Pale, flat: .58f);
        m.Part(.08f).Blob(new(0, .06f, .34f), new(1.46f, .78f, .15f), new Material(Palette.Violet, Gloss: .1f, Lift: -.02f, Grain: p => .1f * Sin(Atan2(p.Y, p.X) * 14)));
        for (int i = 0; i < 9; i++) { float a = PI + PI * i / 8; m.Part().Ball(new(Cos(a) * 1.46f, .06f + Sin(a) * .8f, .3f), .07f, Brass); }
        for (int i = 0; i < 7; i++) { float a = PI + PI * (i + 1) / 8; m.Mark(new(Cos(a) * 1.9f, Sin(a) * 1.16f, .1f), Palette.Jade[3], 3, 2, glow: .6f); }
    }, size: 192);

    static Sprite Cushion() => Prop(m =>
    {
        m.Part(.05f).Blob(new(0, 0, .08f), new(.54f, .38f, .12f), new Material(Palette.Blood, Gloss: .1f, Lift: .04f, Grain: p => .08f * Sin(Atan2(p.Y, p.X) * 8)));
        foreach (var (x, y) in ((float, float)[])[(-.46f, -.2f), (.46f, -.2f), (-.4f, .26f), (.4f, .26f)]) m.Part().Ball(new(x, y, .07f), .06f, Brass);
    }, size: 96);

    static Sprite Tea() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, .3f), new(0, 0, .38f), .52f, .54f, Pale, flat: .8f).Cone(new(0, 0, 0), new(0, 0, .32f), .26f, .12f, Rock);
        m.Part(.03f).Blob(new(-.12f, .06f, .54f), new(.18f, .16f, .15f), new Material(Palette.Frost, Gloss: .4f, Lift: .06f))
            .Limb(new(-.26f, .04f, .52f), new(-.4f, .02f, .64f), .035f, .025f, new Material(Palette.Frost, .4f, Lift: .06f)).Part().Ball(new(-.12f, .06f, .71f), .04f, Brass);
        foreach (var (x, y) in ((float, float)[])[(.2f, -.12f), (.3f, .14f)])
            m.Part().Cone(new(x, y, .39f), new(x, y, .5f), .06f, .09f, new Material(Palette.Pale, Gloss: .4f, Lift: .1f))
                .Part().Cone(new(x, y, .495f), new(x, y, .505f), .07f, .07f, new Material(Palette.Leather, Lift: -.1f));
        m.Part().Limb(new(-.2f, -.28f, .4f), new(.02f, -.3f, .4f), .02f, .04f, Blade);
    }, size: 128);

    static Sprite Plates(int stacks) => Prop(m =>
    {
        for (int s = 0; s < (stacks > 2 ? 3 : 2); s++)
        {
            float x = stacks > 2 ? -.36f + s * .36f : -.2f + s * .42f, y = s == 1 ? .1f : -.06f;
            int high = stacks > 2 ? ((int[])[8, 11, 6])[s] : ((int[])[5, 2])[s];
            for (int i = 0; i < high; i++)
                m.Part().Cone(new(x + .02f * Sin(i * 2 + s), y, .03f + i * .085f), new(x + .02f * Sin(i * 2 + s), y, .075f + i * .085f), .16f, .25f,
                    new Material(i % 4 == 2 ? Palette.Frost : Palette.Pale, Gloss: .3f, Lift: .1f - (i % 2) * .05f));
            if (stacks == 2)
                m.Part(.03f).Limb(new(x - .1f, y - .04f, .1f + high * .085f), new(x + .12f, y + .04f, .1f + high * .085f), .04f, .04f, Wax)
                    .Ball(new(x - .12f, y - .05f, .12f + high * .085f), .055f, Wax);
        }
    }, size: 112);

    static Sprite Candle() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .34f, .3f, Rock).Part(.05f).Cone(new(0, 0, .1f), new(0, 0, .66f), .22f, .18f, Wax)
            .Blob(new(-.17f, -.06f, .3f), new(.07f, .07f, .22f), Wax).Blob(new(.14f, -.12f, .22f), new(.07f, .06f, .2f), Wax)
            .Blob(new(.02f, -.19f, .4f), new(.05f, .05f, .2f), Wax);
        m.Flame(new(0, 0, .68f), size: 1.3f);
    }, size: 96);

    static Sprite BackStairs() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .9f), new(1.5f, .1f, 1.8f), Dark, round: .02f);
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(.1f * i - .1f, .1f - .02f * i, 1.06f - i * .22f), new(1.04f - .02f * i, .12f, .2f), new Material(Stone, Gloss: .1f, Lift: -.42f + .07f * i), .01f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.03f).Limb(new(s * .7f, 0, .04f), new(s * .78f, 0, 1.2f), .12f, .12f, Rock).Limb(new(s * .78f, 0, 1.2f), new(0, 0, 1.86f), .12f, .12f, Rock);
        m.Part().Ball(new(.06f, .02f, 1.34f), .07f, new Material(Palette.Gold, Glow: 1, Lift: .2f)).Part(.05f).Blob(new(.1f, -.02f, 1.98f), new(.3f, .14f, .06f), Snow);
    }, size: 128, pitch: 20);

    static Sprite GuestBook() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .1f), .3f, .26f, Deep).Limb(new(0, 0, .1f), new(0, 0, .8f), .08f, .07f, Rock);
        m.At(Frame.World.Move(0, -.04f, .9f).Turn(pitch: .45f)).Part().Box(default, new(.78f, .5f, .06f), Oak, round: .02f)
            .Part().Box(new(-.17f, 0, .05f), new(.33f, .42f, .05f), new Material(Palette.Bone, Lift: .06f), round: .02f)
            .Part().Box(new(.17f, 0, .05f), new(.33f, .42f, .05f), new Material(Palette.Bone, Lift: .1f), round: .02f).At(Frame.World);
        for (int i = 0; i < 3; i++) m.Mark(new(-.17f, -.16f + i * .1f, .96f + i * .06f), Palette.Leather[1], 6, 1);
        m.Part().Limb(new(.3f, .1f, 1.02f), new(.46f, .16f, 1.4f), .015f, .05f, Linen);
    }, size: 112);

    /// <summary>Draws seven bowls with labels, one of them full.</summary>
    static Sprite Bowls() => Prop(m =>
    {
        for (int i = 0; i < 9; i++)
        {
            float x = -1.32f + i * .33f, y = .08f * Sin(i * 2.1f);
            m.Part().Cone(new(x, y, 0), new(x, y, .16f), .16f, .12f, new Material(i == 8 ? Palette.Gold : Palette.Steel, Gloss: .4f, Lift: .04f))
                .Part().Cone(new(x, y, .14f), new(x, y, .17f), .1f, .1f, i == 8 ? Meat : Dark).Mark(new(x, y - .15f, .07f), i == 8 ? Palette.Blood[3] : Palette.Bone[4], 3, 1);
        }
    });

    static Sprite Harness() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
        {
            float x = -.6f + i * .6f;
            m.Part().Limb(new(x, .02f, .62f), new(x, -.14f, .68f), .035f, .04f, Brass).Part().Tube([new(x, -.12f, .64f), new(x - .2f, -.14f, .4f), new(x - .16f, -.16f, .04f),
                new(x + .02f, -.18f, -.08f), new(x + .18f, -.16f, .06f), new(x + .18f, -.14f, .42f), new(x, -.12f, .62f)], .04f, .04f,
                new Material(i == 1 ? Palette.Blood : Palette.Leather, Gloss: .2f, Lift: .12f)).Part().Ball(new(x + .02f, -.22f, -.1f), .055f, Brass);
        }
    }, size: 128, pitch: 10);

    static Sprite Straw() => Prop(m =>
    {
        m.Part(.1f).Blob(new(0, 0, .03f), new(.92f, .58f, .12f), new Material(Palette.Straw, Lift: -.04f, Grain: p => .12f * Sin(p.X * 41 + p.Y * 27)))
            .Part(.06f).Blob(new(.05f, .06f, .1f), new(.5f, .3f, .06f), new Material(Palette.Straw, Lift: -.18f));
        for (int i = 0; i < 22; i++)
        {
            float a = Tau * i / 22, r = .8f + .2f * Surface.Hash(i, 3);
            m.Part().Limb(new(Cos(a) * r * .9f, Sin(a) * r * .56f, .06f), new(Cos(a + .3f) * r * 1.12f, Sin(a + .3f) * r * .7f, .03f), .018f, .01f,
                new Material(Palette.Straw, Lift: .1f * (i % 2)));
        }
        m.Part(.04f).Blob(new(-.42f, -.1f, .16f), new(.3f, .2f, .07f), Wool);
    }, size: 128);

    /// <summary>Draws a grate in the floor, with a breath of warm air.</summary>
    static Sprite Grate() => Surface.PaintWhole(72, 50, Surface.Flat, (x, y) =>
    {
        if ((x is < 3 or > 68) && (y is < 3 or > 46)) return default;
        if (x is < 6 or > 65 || y is < 6 or > 43) return new(Stone, x is < 2 or > 69 || y is < 2 or > 47 ? .2f : .46f, Height: 2);
        if ((x - 6) % 10 is < 3 || Abs(y - 24.5f) < 2) return new(Palette.Steel, (x - 6) % 10 == 0 || (int)y == 23 ? .56f : .3f, Height: 2.5f);
        float deep = Surface.Noise(x, y, 9, 5);
        return deep > .62f ? new(Palette.Jade, .24f, Height: 0, Glow: .34f) : new(Palette.Ooze, .08f + .1f * deep);
    }).Centred();

    /// <summary>Draws a tap.</summary>
    static Sprite Cock() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, .06f, 0), new(0, .06f, .16f), .3f, .24f, Deep)
            .Part().Tube([new(0, .06f, .1f), new(0, .06f, 1.12f), new(0, -.16f, 1.26f), new(0, -.36f, 1.1f)], .11f, .1f, new Material(Palette.Gold, Gloss: .4f, Lift: -.14f))
            .Part().Cone(new(0, -.36f, 1.12f), new(0, -.4f, .98f), .13f, .16f, Brass);
        m.Part().Limb(new(0, -.06f, .78f), new(0, -.26f, .8f), .05f, .05f, Brass);
        for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(0, -.28f, .8f), new(Sin(Tau * i / 5) * .24f, -.28f, .8f + Cos(Tau * i / 5) * .24f), .04f, .055f, Wool);
        m.Part().Ball(new(0, -.3f, .8f), .06f, Brass).Mark(new(0, -.2f, .46f), Palette.Blood[4], 5, 3);
        m.Part(.06f).Blob(new(.1f, -.5f, .02f), new(.3f, .16f, .03f), new Material(Palette.Ooze, Gloss: .5f, Lift: .1f));
    }, size: 112);

    static Sprite Sink() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .36f), new(2.3f, .66f, .72f), Rock, round: .04f).Part().Box(new(0, 0, .75f), new(2.44f, .76f, .1f), Pale, round: .03f)
            .Part().Box(new(-.2f, -.02f, .79f), new(1.5f, .5f, .03f), new Material(Palette.Jade, Gloss: .5f, Glow: .16f, Lift: -.2f), round: .02f);
        for (int i = 0; i < 9; i++)
            m.Part().Ball(new(-.8f + i * .15f, -.02f + .14f * Sin(i * 2.3f), .82f), .05f + .05f * Surface.Hash(i, 3), new Material(Palette.Snow, Gloss: .5f, Glow: .04f, .04f));
        foreach (float x in (float[])[-.5f, .06f])
            m.At(Frame.World.Move(x, .04f, .92f).Turn(roll: .4f)).Part().Cone(new(0, -.03f, 0), new(0, .03f, 0), .24f, .2f, new Material(Palette.Pale, Gloss: .4f, Lift: .12f))
                .At(Frame.World);
        m.Part().Tube([new(.8f, .3f, .78f), new(.8f, .3f, 1.3f), new(.6f, .1f, 1.38f), new(.46f, .0f, 1.24f)], .06f, .05f, Brass);
        for (int i = 0; i < 5; i++) m.Mark(new(-.8f + i * .4f, -.36f, .4f), Palette.Jade[3], 3, 3, glow: .5f);
        m.Part(.03f).Limb(new(1.0f, -.36f, .76f), new(1.0f, -.4f, .3f), .12f, .14f, Linen);
    }, size: 192);

    static Sprite Rack() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .8f, 0, .04f), new(s * .8f, .1f, 1.6f), .06f, .05f, Oak);
        foreach (float z in (float[])[.3f, .86f, 1.42f])
        {
            m.Part().Box(new(0, .04f, z - .02f), new(1.7f, .34f, .05f), Oak, round: .01f);
            for (int i = 0; i < 7 && z < 1.4f; i++)
                m.Part().Cone(new(-.62f + i * .2f, .02f, z + .22f), new(-.57f + i * .2f, .02f, z + .22f), .22f, .17f,
                    new Material(i % 3 == 1 ? Palette.Frost : Palette.Pale, Gloss: .4f, Lift: .1f));
        }
        foreach (float x in (float[])[-.5f, -.1f, .4f]) m.Part().Cone(new(x, .04f, 1.44f), new(x, .04f, 1.64f), .09f, .14f, new Material(Palette.Pale, Gloss: .4f, Lift: .06f));
    }, size: 144, pitch: 28);

    static Sprite Apron() => Prop(m =>
    {
        m.Part().Limb(new(0, .02f, .9f), new(0, -.14f, .96f), .035f, .045f, Brass).Part(.04f).Cone(new(0, -.1f, .86f), new(0, -.1f, -.1f), .14f, .4f, Linen, flat: .3f);
        for (int i = 0; i < 5; i++)
            m.Part(.02f).Limb(new(-.2f + i * .1f, -.14f, .56f), new(-.5f + i * .25f, -.18f, .06f + .07f * (i % 2)), .05f, .06f, new Material(Palette.Bone, Lift: -.02f));
        m.Mark(new(.1f, -.26f, .16f), Palette.Moss[3], 3, 2).Mark(new(-.12f, -.26f, .3f), Palette.Leather[2], 2, 2);
    }, size: 112, pitch: 10);

    /// <summary>Draws an open grave, dug to measure.</summary>
    static Sprite Grave() => Surface.PaintWhole(92, 62, Surface.Flat, (x, y) =>
    {
        if (x is > 14 and < 78 && y is > 14 and < 46)
        {
            if (x is 15 or 77 || y is 15 or 45) return new(Palette.Frost, .7f, Height: 1);
            if (y < 30) return new(Glacier, .44f - .022f * (y - 15) + ((x + y) % 13 == 0 ? .06f : 0)); // the far wall of it
            return x < 21 ? new(Glacier, .1f) : new(Palette.Night, .03f + (y > 41 ? .06f : 0));
        }
        float d = Max(Abs(x - 46) / 46f, Abs(y - 30) / 31f) + .22f * (Surface.Noise(x, y, 11, 4) - .5f);
        if (d > .94f) return default;
        foreach (var (hx, hy) in ((float, float)[])[(34, 51), (56, 52)]) // the prints of hands
            if (Oval(x, y, hx, hy, 4, 3) || Abs(Abs(x - hx) - 2) < 1 && y > hy - 6 && y < hy) return new(Palette.Snow, .34f, Height: -1);
        return new(Palette.Snow, d > .86f ? .42f : .56f + .08f * Surface.Noise(x, y, 8, 6), 6 * (.94f - d));
    }).Centred();

    static Sprite Headstone() => Prop(m =>
    {
        for (int i = 0; i < 11; i++)
        {
            float a = Tau * i / 7, r = i < 7 ? .52f : .26f;
            m.Part().Blob(new(Cos(a) * r, .1f + Sin(a) * r * .66f, i < 7 ? .14f : .38f), new(.23f, .19f, .15f),
                new Material(Palette.Steel, Lift: -.1f - .08f * Surface.Hash(i, 2)));
        }
        m.Part(.02f).Box(new(0, -.18f, .62f), new(.7f, .14f, 1.0f), Pale, round: .08f);
        m.Mark(new(0, -.28f, .9f), Palette.Ink, 10, 1).Mark(new(0, -.28f, .78f), Palette.Ink, 14, 1).Mark(new(0, -.28f, .58f), Palette.Ink, 8, 1)
            .Part().Limb(new(.24f, -.34f, .02f), new(.24f, -.34f, .12f), .06f, .06f, new Material(Palette.Steel, Gloss: .3f)).Mark(new(.24f, -.42f, .08f), Palette.Blood[3], 3, 2);
        m.Part(.06f).Blob(new(0, -.16f, 1.14f), new(.36f, .12f, .07f), Snow).Part(.06f).Blob(new(-.1f, -.4f, .02f), new(.56f, .18f, .1f), Snow);
    });

    /// <summary>Draws spades that are stuck in the snow.</summary>
    static Sprite Spades() => Prop(m =>
    {
        m.Part(.1f).Blob(new(0, 0, .04f), new(.94f, .34f, .26f), Snow).Blob(new(.5f, .04f, .04f), new(.5f, .3f, .2f), Snow);
        for (int i = 0; i < 5; i++)
        {
            float x = -.72f + i * .34f, lean = .14f * Sin(i * 2.2f);
            m.Part().Limb(new(x, 0, .2f), new(x + lean, .04f, 1.14f + .08f * (i % 2)), .03f, .03f, Oak)
                .Part().Limb(new(x + lean - .1f, .04f, 1.16f + .08f * (i % 2)), new(x + lean + .1f, .04f, 1.16f + .08f * (i % 2)), .035f, .035f, Oak)
                .Part().Box(new(x, -.01f, .28f), new(.2f, .05f, .24f), Blade, round: .02f);
        }
    });

    static Sprite SweetTin() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .15f), new(.74f, .5f, .3f), Oak, .02f).Part().Box(new(0, 0, .38f), new(.46f, .32f, .16f), new Material(Palette.Blood, Gloss: .4f, Lift: .08f), .03f)
            .Part().Box(new(.04f, .17f, .54f), new(.46f, .05f, .26f), new Material(Palette.Blood, Gloss: .4f, Lift: -.02f), round: .02f);
        for (int i = 0; i < 3; i++) m.Part().Box(new(-.13f + i * .12f, -.03f, .47f), new(.1f, .2f, .05f), new Material(Palette.Leather, Lift: .02f * i), round: .01f);
        m.Mark(new(0, -.18f, .38f), Palette.Gold[4], 7, 2);
    }, size: 96);

    static Sprite FallenColumn() => Prop(m =>
    {
        m.Part(.06f).Limb(new(-1.3f, .04f, .24f), new(.5f, -.02f, .24f), .2f, .22f, new Material(Stone, Gloss: .1f, Lift: -.14f));
        foreach (var (y, z) in ((float, float)[])[(-.16f, .16f), (-.08f, .4f), (.14f, .42f)]) m.Limb(new(-1.3f, .04f + y, z), new(.5f, -.02f + y, z), .06f, .07f, Rock);
        foreach (float x in (float[])[-.9f, .1f]) m.Part(.02f).Cone(new(x, .02f, .24f), new(x + .14f, .02f, .24f), .3f, .3f, Pale);
        m.Part(.06f).Limb(new(.92f, .02f, .2f), new(1.3f, -.1f, .2f), .2f, .2f, Rock).Part().Blob(new(.68f, -.2f, .06f), new(.12f, .09f, .08f), Rock)
            .Blob(new(.74f, .1f, .06f), new(.1f, .08f, .07f), Deep);
        for (int k = 0; k < 5; k++) m.Mark(new(-.62f + k * .13f, -.24f, .24f), Palette.Jade[k < 2 ? 3 : 1], 3, 3, k < 2 ? .8f : 0);
        m.Part(.06f).Blob(new(-.6f, .04f, .47f), new(.5f, .14f, .06f), Snow).Blob(new(1.1f, -.02f, .4f), new(.22f, .12f, .05f), Snow)
            .Part(.06f).Blob(new(-.4f, -.26f, .01f), new(.9f, .14f, .08f), Snow);
    });

    /// <summary>Draws icicles that grow from the floor.</summary>
    static Sprite Spikes() => Prop(m =>
    {
        foreach (var (x, y, h, r) in ((float, float, float, float)[])[(-.1f, .1f, 1.25f, .2f), (.28f, .02f, .8f, .17f), (-.44f, -.02f, .66f, .15f), (.08f, -.2f, .46f, .13f),
            (.56f, -.12f, .36f, .11f), (-.62f, -.16f, .26f, .1f)])
            m.Part(.04f).Limb(new(x, y, .02f), new(x + .02f, y, h * .45f), r, r * .62f, Blue).Limb(new(x + .02f, y, h * .45f), new(x + .05f, y, h), r * .6f, .015f, Ice);
        m.Part(.08f).Blob(new(0, -.1f, 0), new(.8f, .32f, .1f), Snow);
    });

    /// <summary>Draws a path that people trod one behind the other.</summary>
    static Sprite Path() => Surface.PaintWhole(176, 46, Surface.Flat, (x, y) =>
    {
        float bow = 4 * Sin(x * .05f),
            half = 13 + 13 * (Surface.Noise(x, 3, 11, 4) - .5f) - 12 * Max(0, Abs(x - 88) / 88f - .6f) / .4f,
            off = Abs(y - 23 - bow) + 9 * (Surface.Noise(x, y, 7, 5) - .5f);
        foreach (int way in (int[])[-1, 1])
        {
            int step = (x + (way > 0 ? 6 : 0)) / 13;
            float dx = (x + (way > 0 ? 6 : 0)) % 13 - 6.5f, dy = y - 23 - bow - way * 5.5f - (step % 2 == 0 ? 2.4f : -2.4f);
            if (dx * dx / 17 + dy * dy / 4.5f < 1 && Abs(dx + way) > .8f && Surface.Hash(step, way + 3) > .12f)
                return new(Palette.Snow, off > half ? .56f : dy < 0 ? .24f : .3f, Height: -1);
        }
        return off > half ? default : new(Palette.Snow, off > half - 2 ? .46f : .54f + .06f * Surface.Noise(x, y, 13, 7));
    }).SeeThrough(150).Centred(); // the slabs are seen through the snow

    /// <summary>Draws snow that fills a corner.</summary>
    static Sprite Corner(int w, int h) => Surface.PaintWhole(w, h, Surface.Flat, (x, y) =>
    {
        float u = x / (float)w, v = (h - 1 - y) / (float)h, d = Sqrt(u * u + v * v) + .5f * Min(u, v) + .26f * (Surface.Noise(x, y * 1.4f, 15, 6) - .5f);
        return d > .82f ? default : new(Palette.Snow, d switch { > .78f => .34f, > .6f => .46f, _ => .54f }, 7 * Sqrt(.82f - d));
    }).PivotAt(0, h);
}
