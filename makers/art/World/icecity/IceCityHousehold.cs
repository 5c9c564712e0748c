namespace Art.World;

/// <summary>Things of the penguins' household, the laundry and the larder.</summary>
public static partial class IceCityRooms
{
    static (string, Sprite)[] Household() =>
    [
        ("cave", Cave()), ("penguin_nest", Nest()), ("stuck_penguin", Penguin()), ("ice_hole", IceHole()), ("crossing_sign", Sign()),
        ("vat", Vat()), ("vat_lid", Lid()), ("sheet_line", Sheets()), ("folded_pile", Folded()), ("mangle", Mangle()), ("wind_gate", WindGate()),
        ("wind_streak", WindStreak(52, 7, (x, y) => (x, y))), ("wind_streak_up", WindStreak(7, 52, (x, y) => (y, x))),
        ("carcass", Carcass(0)), ("carcass2", Carcass(1)), ("meat_hooks", Hooks()), ("breath_notice", Notice()),
        ("coat_pegs", Coats()), ("sweet_sign", SweetSign()), ("doormat_of_fives", Doormat()),
    ];

    /// <summary>Draws the low mouth of a cave.</summary>
    static Sprite Cave() => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .7f), new(2.3f, .1f, 1.4f), Dark, round: 0);
        for (int i = 0; i < 11; i++)
        {
            float a = PI * i / 10, r = 1.02f + .1f * Surface.Hash(i, 4);
            m.At(Frame.World.Move(-Cos(a) * r, 0, .1f + Sin(a) * 1.28f).Turn(roll: a)).Part().Box(default, new(.44f, .4f, .42f + .2f * Surface.Hash(i, 6)),
                i % 3 == 0 ? Ice : Blue, round: .04f).At(Frame.World);
        }
        m.Part(.08f).Blob(new(-.2f, -.06f, 1.66f), new(.7f, .24f, .12f), Snow).Blob(new(.6f, -.06f, 1.5f), new(.4f, .22f, .1f), Snow)
            .Part(.08f).Blob(new(-1.1f, -.2f, .04f), new(.4f, .2f, .16f), Snow).Blob(new(1.1f, -.2f, .04f), new(.36f, .2f, .18f), Snow);
        m.Mark(new(-.2f, .02f, .5f), Palette.Gold[4], 2, 2, glow: .8f).Mark(new(.02f, .02f, .5f), Palette.Gold[4], 2, 2, .8f).Mark(new(.5f, .02f, .34f), Palette.Gold[4], 2, 1, .6f)
            .Mark(new(.64f, .02f, .34f), Palette.Gold[4], 2, 1, glow: .6f);
    }, size: 160, pitch: 14);

    /// <summary>Draws a nest of pebbles, a barometer and two chronometers.</summary>
    static Sprite Nest() => Prop(m =>
    {
        for (int i = 0; i < 13; i++)
            m.Part().Blob(new(Cos(Tau * i / 13) * .5f, Sin(Tau * i / 13) * .36f, .08f), new(.13f, .11f, .1f),
                new Material(i % 4 == 0 ? Palette.Bone : Palette.Stone, Lift: .04f * (i % 3)));
        m.Part().Cone(new(-.16f, -.02f, .08f), new(-.14f, -.05f, .16f), .17f, .17f, Brass)
            .Part().Cone(new(-.14f, -.05f, .16f), new(-.14f, -.06f, .17f), .13f, .13f, new Material(Palette.Bone, Lift: .1f)).Mark(new(-.14f, -.08f, .2f), Palette.Ink, 1, 3);
        m.Part().Cone(new(.2f, .06f, .06f), new(.2f, .04f, .14f), .13f, .13f, Brass).Part().Cone(new(.2f, .04f, .14f), new(.2f, .03f, .15f), .1f, .1f,
            new Material(Palette.Bone, Lift: .1f)).Part().Box(new(.08f, -.2f, .12f), new(.3f, .08f, .05f), Oak, round: 0);
    }, size: 96);

    static Sprite Lid() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, .02f), new(0, 0, .1f), .86f, .8f, Iron, flat: .72f).Part(.02f).Cone(new(0, 0, .09f), new(0, 0, .14f), .6f, .5f, Brass, flat: .72f)
            .Part().Tube([new(-.2f, 0, .12f), new(-.14f, 0, .3f), new(.14f, 0, .3f), new(.2f, 0, .12f)], .05f, .05f, Brass);
    }, size: 112);

    static Sprite Penguin() => Prop(m =>
    {
        Material coat = new(Palette.Night, Gloss: .2f, Lift: .02f), shirt = new(Palette.Pale, Lift: .1f), felt = new(Palette.Leather, Lift: .1f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .11f, -.06f, .03f), new(s * .14f, -.2f, .03f), .06f, .05f, new Material(Palette.Gold));
        m.Part(.06f).Blob(new(0, 0, .42f), new(.3f, .26f, .42f), coat).Part(.03f).Blob(new(.02f, -.12f, .38f), new(.22f, .18f, .33f), shirt);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .27f, 0, .62f), new(s * .42f, -.04f, .3f), .075f, .03f, coat);
        m.Part().Cone(new(0, -.02f, .74f), new(0, -.02f, .78f), .46f, .44f, felt, flat: .85f).Part(.04f).Cone(new(0, 0, .78f), new(0, 0, 1.06f), .29f, .24f, felt, flat: .9f)
            .Part().Cone(new(0, 0, .79f), new(0, 0, .87f), .3f, .295f, Wool, flat: .9f);
        m.Part(.04f).Blob(new(-.04f, 0, 1.08f), new(.2f, .16f, .05f), Snow);
    }, size: 96);

    static Sprite IceHole() => Surface.Paint(76, 46, Surface.Flat, (x, y) =>
    {
        float dx = (x - 38) / 38f, dy = (y - 23) / 23f, d = Sqrt(dx * dx + dy * dy) + .2f * (Surface.Noise(x + 9, y * 1.5f + 9, 9, 4) - .5f);
        if (d > .9f) return default;
        if (d > .72f) return new(Palette.Snow, d > .84f ? .46f : .62f, 4 * (.9f - d) * 5);
        return d > .64f ? new(Palette.Frost, y < 23 ? .3f : .6f, Height: .5f) : new(Palette.Ooze, (x + y * 3) % 31 is > 2 and < 6 && d > .2f ? .3f : .1f);
    }).Centred();

    static Sprite Sign() => Prop(m =>
    {
        m.Part().Limb(new(0, .02f, 0), new(.03f, .02f, 1.5f), .045f, .04f, Oak);
        m.At(Frame.World.Move(.03f, -.05f, 1.42f).Turn(roll: .06f)).Part().Box(default, new(.74f, .06f, .62f), new Material(Palette.Gold, Lift: .02f, Grain: Workshop.Planks), .02f)
            .At(Frame.World);
        m.Mark(new(0, -.1f, 1.5f), Palette.Ink, 5, 5).Mark(new(0, -.1f, 1.34f), Palette.Ink, 7, 7).Mark(new(.02f, -.12f, 1.33f), Palette.Pale[4], 3, 4)
            .Mark(new(.14f, -.1f, 1.52f), Palette.Blood[3], 3, 1);
        m.Part(.06f).Blob(new(.03f, 0, 1.77f), new(.3f, .07f, .05f), Snow).Part(.06f).Blob(new(0, -.04f, .03f), new(.26f, .18f, .12f), Snow);
    }, size: 128);

    static Sprite Vat() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .2f), .86f, .94f, Deep, flat: .78f).Cone(new(0, 0, .18f), new(0, 0, .86f), .94f, 1.0f, Rock, flat: .78f)
            .Part().Cone(new(0, 0, .84f), new(0, 0, .96f), 1.08f, 1.08f, Pale, flat: .78f);
        m.Part().Cone(new(0, 0, .94f), new(0, 0, .975f), .9f, .9f, new Material(Palette.Jade, Gloss: .4f, Glow: .35f, Lift: -.16f), flat: .78f);
        foreach (var (x, y, r) in ((float, float, float)[])[(-.4f, .1f, .2f), (.1f, -.2f, .26f), (.46f, .16f, .17f), (-.1f, .3f, .14f)])
            m.Part().Blob(new(x, y, .98f), new(r, r * .8f, r * .7f), new Material(Palette.Jade, Gloss: .6f, Glow: .4f, Lift: .02f));
        m.Part(.03f).Blob(new(-.62f, -.34f, 1.0f), new(.26f, .2f, .09f), Linen).Limb(new(-.74f, -.5f, .96f), new(-.8f, -.66f, .5f), .14f, .08f, Linen);
        for (int i = 0; i < 5; i++) m.Mark(new(-.5f + i * .25f, -.8f + .04f * Abs(i - 2), .5f), Palette.Jade[3], 3, 3, glow: .8f);
        m.Part().Limb(new(.5f, -.2f, .8f), new(.9f, -.3f, 1.7f), .04f, .04f, Oak);
    }, size: 192);

    /// <summary>Draws sheets on a line.</summary>
    static Sprite Sheets() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * 1.5f, .1f, 0), new(s * 1.46f, .1f, 1.9f), .05f, .04f, Oak).Part(.05f).Blob(new(s * 1.5f, .04f, .03f), new(.22f, .16f, .1f), Snow);
        Vector3 Line(float t) => new(-1.46f + 2.92f * t, .1f, 1.84f - .5f * t * (1 - t));
        for (int i = 0; i < 10; i++) m.Part().Limb(Line(i / 10f), Line((i + 1) / 10f), .016f, .016f, Rope);
        foreach (var (from, to, low, cloth) in ((float, float, float, Ramp)[])[(.04f, .36f, .34f, Palette.Pale), (.39f, .66f, .5f, Palette.Bone), (.69f, .96f, .28f, Palette.Snow)])
        {
            const int Folds = 7;
            for (int i = 0; i < Folds; i++)
            {
                Vector3 a = Line(from + (to - from) * i / Folds), b = Line(from + (to - from) * (i + 1) / Folds);
                Material of = new(cloth, Lift: (i % 2 == 0 ? .04f : -.1f));
                Vector3 Foot(Vector3 top, int k) => new(top.X + .03f * Sin(k * 2), .1f - .09f * (k % 2), low + .05f * Sin(k * 1.7f + from * 9));
                m.Part(.02f).SkinWorld(a, b, Foot(a, i), of, thick: .02f).SkinWorld(b, Foot(a, i), Foot(b, i + 1), of, thick: .02f);
            }
        }
        // a shirt that hangs as if somebody were in it
        m.Part(.08f).Blob(new(.05f, -.02f, 1.16f), new(.2f, .1f, .24f), new Material(Palette.Bone, Lift: 0))
            .Blob(new(.02f, .0f, 1.46f), new(.12f, .08f, .12f), new Material(Palette.Bone, Lift: .02f));
    }, size: 192);

    static Sprite Folded() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(.92f, .56f, .24f), Rock, round: .03f);
        for (int i = 0; i < 6; i++)
            m.Part(.02f).Box(new(.03f * Sin(i * 2), 0, .3f + i * .115f), new(.74f - .02f * i, .46f, .11f),
                new Material(((Ramp[])[Palette.Pale, Palette.Bone, Palette.Snow])[i % 3], Lift: .02f * (i % 2)), round: .05f);
        m.Part(.03f).Limb(new(.3f, -.2f, .5f), new(.42f, -.32f, .3f), .05f, .03f, Linen).Mark(new(-.1f, -.26f, .66f), Palette.Ink, 2, 1)
            .Mark(new(.08f, -.26f, .66f), Palette.Ink, 2, 1);
    }, size: 96);

    static Sprite Mangle() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part(.03f).Limb(new(s * .66f, -.2f, .04f), new(s * .62f, 0, 1.5f), .09f, .07f, Rock).Limb(new(s * .66f, .24f, .04f), new(s * .62f, 0, 1.2f), .08f, .07f, Rock);
        m.Part().Limb(new(-.6f, 0, 1.34f), new(.6f, 0, 1.34f), .15f, .15f, Pale).Part().Limb(new(-.6f, 0, .98f), new(.6f, 0, .98f), .15f, .15f, Pale)
            .Part().Box(new(0, -.16f, .62f), new(1.2f, .5f, .07f), Oak, round: .02f);
        m.Part(.03f).SkinWorld(new(-.34f, -.12f, 1.18f), new(.3f, -.12f, 1.18f), new(-.3f, -.42f, .66f), Linen, thick: .03f)
            .SkinWorld(new(.3f, -.12f, 1.18f), new(-.3f, -.42f, .66f), new(.34f, -.42f, .66f), Linen, thick: .03f);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(.8f, 0, 1.34f), new(.8f, -.02f + Sin(Tau * i / 5) * .3f, 1.34f + Cos(Tau * i / 5) * .3f), .035f, .05f, Iron);
    }, size: 128);

    /// <summary>Draws a gate with five leaves of stone.</summary>
    static Sprite WindGate() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .95f), new(.98f, .3f, 1.9f), Deep, round: .03f);
        for (int i = 0; i < 5; i++)
            m.At(Frame.World.Move(0, -.14f, .34f + i * .31f).Turn(pitch: .5f)).Part().Box(default, new(.76f, .08f, .24f), i == 2 ? Blue : Pale, round: .02f).At(Frame.World);
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Limb(new(s * .46f, -.12f, .05f), new(s * .46f, -.12f, 1.86f), .09f, .09f, Rock);
        m.Part().Ball(new(0, -.2f, 1.9f), .12f, Light).Part(.06f).Blob(new(-.1f, 0, 1.98f), new(.5f, .2f, .08f), Snow);
        // icicles, drawn aside by the wind
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-.4f + i * .16f, -.26f, .06f), new(-.46f + i * .16f, -.56f - .3f * Surface.Hash(i, 4), .03f), .05f, .008f, Ice);
    }, size: 128, pitch: 30);

    /// <summary>Draws snow that the wind carries along.</summary>
    static Sprite WindStreak(int w, int h, Func<int, int, (int Along, int Across)> turn) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        var (along, across) = turn(x, y);
        float thin = 1 - Abs(along - 26) / 26f;
        if (across == 3 && Surface.Hash(along / 5, 1, 4) < .35f + thin) return new(Palette.Frost, .45f + .4f * thin, Height: 0, Glow: .3f);
        return Surface.Hash(along, across, 6) > .965f ? new(Palette.Frost, .9f, Height: 0, Glow: .3f) : default;
    });

    /// <summary>Draws a carcass on a hook.</summary>
    static Sprite Carcass(int which) => Workshop.FadeUp(Prop(m =>
    {
        m.Part().Limb(new(0, 0, 2.1f), new(0, 0, 3.6f), .03f, .03f, Iron)
            .Part().Tube([new(0, 0, 2.14f), new(.12f, -.04f, 2.0f), new(.08f, -.06f, 1.86f), new(-.06f, -.04f, 1.9f)], .035f, .02f, Iron);
        m.Part(.12f).Blob(new(0, 0, 1.5f), new(.27f, .22f, .44f), Meat).Blob(new(.02f, 0, .92f), new(.4f, .27f, .44f), Meat)
            .Limb(new(-.1f, 0, 1.8f), new(-.04f, 0, 2.02f), .13f, .07f, Meat);
        m.Part(.05f).Blob(new(.16f, -.06f, 1.16f), new(.3f, .24f, .5f), Fat);
        for (int i = 0; i < 5; i++) m.Part(.02f).Tube([new(-.3f, -.14f, .84f + i * .16f), new(-.14f, -.27f, .8f + i * .16f), new(.04f, -.28f, .82f + i * .16f)], .038f, .022f, Wax);
        int limbs = which == 0 ? 5 : 3;
        for (int i = 0; i < limbs; i++)
            m.Part(.05f).Limb(new(-.26f + .52f * i / (limbs - 1), -.04f, .66f), new(-.34f + .68f * i / (limbs - 1), -.1f, .34f - .08f * (i % 2)), .09f, .045f,
                i % 2 == 0 ? Meat : Fat);
        m.Part(.05f).Blob(new(-.06f, -.02f, 1.92f), new(.17f, .13f, .07f), Snow).Blob(new(-.22f, -.08f, 1.3f), new(.12f, .1f, .14f), Snow);
        m.Part().Box(new(.26f, -.32f, .74f), new(.17f, .02f, .12f), new Material(Palette.Bone), round: 0).Mark(new(.26f, -.34f, .74f), Palette.Ink, 3, 1);
        if (which == 0) m.Part(.06f).Blob(new(0, -.04f, .0f), new(.34f, .2f, .03f), new Material(Palette.Blood, Gloss: .3f, Lift: -.16f));
    }, size: 288), rows: 30);

    static Sprite Hooks() => Prop(m =>
    {
        m.Part().Limb(new(-1.4f, -.14f, .5f), new(1.4f, -.14f, .5f), .045f, .045f, Iron);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * 1.3f, 0, .6f), new(s * 1.3f, -.14f, .5f), .05f, .05f, Rock);
        for (int i = 0; i < 6; i++)
        {
            float x = -1.1f + i * .44f;
            m.Part().Tube([new(x, -.16f, .5f), new(x, -.18f, .16f), new(x + .1f, -.2f, .04f), new(x + .18f, -.2f, .16f)], .032f, .016f, Blade);
            if (i is 1 or 4) m.Part(.05f).Blob(new(x + .06f, -.22f, -.18f), new(.15f, .1f, .26f), Meat).Blob(new(x + .1f, -.25f, -.2f), new(.08f, .07f, .2f), Fat);
        }
    }, size: 160, pitch: 10);

    static Sprite Notice() => Surface.PaintWhole(26, 30, Surface.Upright, (x, y) =>
    {
        if (x is 0 or 25 || y is 0 or 29) return new(Palette.Leather, .2f);
        if (y == 2 && x is 3 or 22) return new(Palette.Blood, .5f, Height: 1); // the pins
        if (y is 6 or 7 && x is > 3 and < 22 && x % 5 != 0) return new(Palette.Blood, .34f); // the headline
        bool isText = y > 10 && y < 26 && y % 4 == 0 && x > 3 && x < 20 + y % 5 && x % 6 != 1;
        return isText ? new(Palette.Leather, .16f) : new(Palette.Bone, .68f - .004f * y);
    }).Centred();

    /// <summary>Draws three coats on their pegs, and a free one.</summary>
    static Sprite Coats() => Prop(m =>
    {
        m.Part().Box(new(0, 0, 1.02f), new(2.5f, .1f, .2f), Oak, round: .02f);
        Ramp[] cloth = [Palette.Leather, Palette.Night, Palette.Moss];
        for (int i = 0; i < 4; i++)
        {
            float x = -.96f + i * .64f;
            m.Part().Limb(new(x, -.04f, 1.04f), new(x, -.2f, 1.1f), .035f, .045f, Brass);
            if (i == 3) continue;
            Material of = new(cloth[i], Lift: .1f), lining = new(cloth[i], Lift: -.08f);
            m.Part(.05f).Cone(new(x, -.14f, .98f), new(x, -.13f, .1f), .15f, .29f, of, flat: .5f).Blob(new(x, -.13f, .95f), new(.23f, .1f, .11f), of);
            foreach (int s in (int[])[-1, 1]) m.Part(.03f).Limb(new(x + s * .2f, -.14f, .92f), new(x + s * .29f, -.16f, .36f), .075f, .065f, of);
            m.Part().Limb(new(x, -.26f, .88f), new(x + .02f, -.28f, .16f), .018f, .022f, lining)
                .Part().Box(new(x + .08f, -.27f, .74f), new(.16f, .02f, .12f), new Material(Palette.Bone, Lift: .08f), round: 0).Mark(new(x + .08f, -.3f, .74f), Palette.Ink, 3, 1);
            m.Part(.04f).Blob(new(x - .05f, -.12f, 1.06f), new(.19f, .09f, .045f), Snow);
        }
    }, size: 160, pitch: 10);

    static Sprite SweetSign() => Surface.PaintWhole(46, 28, Surface.Upright, (x, y) =>
    {
        if (x is < 2 or > 43 || y is < 2 or > 25) return new(Palette.Wood, .3f, Height: 1);
        if (x is 4 or 41 && y is 4 or 23) return new(Palette.Gold, .6f, Height: 1); // the screws
        if (y is > 6 and < 11 && x is > 7 and < 38 && (x % 6 is not 0 and not 3 || y == 8)) return new(Palette.Bone, .72f); // large letters
        if (y is > 14 and < 18 && x is > 10 and < 34 && x % 5 != 0) return new(Palette.Bone, .5f); // small letters
        return new(Palette.Wood, .46f + .05f * Surface.Noise(x, y * 4, 12, 3));
    }).Centred();

    /// <summary>Draws a doormat with five footprints in a row.</summary>
    static Sprite Doormat() => Surface.PaintWhole(76, 40, Surface.Flat, (x, y) =>
    {
        if ((x is 0 or 75 || y is 0 or 39) && (x + y) % 2 == 0) return default;
        for (int i = 0; i < 5; i++)
            if (Oval(x, y, 14 + i * 12, 20 + (i % 2 == 0 ? 4 : -4), 4, 6)) return new(Palette.Leather, .14f, Height: -1);
        return x is < 4 or > 71 || y is < 4 or > 35 ? new(Palette.Blood, .38f, Height: 1) : new(Palette.Felt, .50f + ((x + y) % 3 == 0 ? .1f : 0), Height: 1);
    }).Centred();
}
