namespace Art.World;

/// <summary>Things of the expedition's ball.</summary>
public static partial class Expedition
{
    static (string, Sprite)[] Ball() =>
    [
        ("tibbet_lantern", PaperLantern()), ("second_cup", SecondCup()), ("frozen_couple", Couple(0)), ("frozen_couple2", Couple(1)), ("frozen_couple3", Couple(2)),
        ("specimen_ice", Specimen()), ("bandstand", Bandstand()), ("paper_chains", PaperChains()), ("cold_punch", Punch()),
        ("flag_pole", FlagPole()), ("cairn", Cairn()), ("sledge_dogs", Dogs()), ("mitten", Mitten()), ("tin", OldTin()), ("thaw", Thaw()), ("flower_boot", Boot()),
    ];

    static Sprite PaperLantern() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, .5f), new(0, 0, .72f), .012f, .012f, Rope).Part().Cone(new(0, 0, .44f), new(0, 0, .5f), .1f, .07f, Iron);
        m.Part().Blob(new(0, 0, .25f), new(.21f, .21f, .23f), new Material(Palette.Gold, Gloss: 0, Glow: 1, Lift: .18f, p => (p.Z + 2) % .11f < .025f ? -.22f : 0))
            .Part().Cone(new(0, 0, 0), new(0, 0, .05f), .09f, .1f, Iron).Mark(new(-.03f, -.22f, .24f), Palette.Blood[3], 5, 1);
    }, size: 96);

    /// <summary>Draws a cup on a folded blanket.</summary>
    static Sprite SecondCup() => Prop(m =>
    {
        Material wool = new(Palette.Blood, Lift: -.06f), enamel = new(Palette.Bone, Gloss: .3f), tea = new(Palette.Leather, Lift: -.14f);
        m.Part(.02f).Box(new(0, 0, .04f), new(.72f, .46f, .08f), wool, round: .03f).Part(.02f).Box(new(.03f, .02f, .11f), new(.6f, .4f, .06f), wool, round: .03f);
        m.Part().Cone(new(0, -.04f, .14f), new(0, -.04f, .4f), .13f, .16f, enamel).Part().Cone(new(0, -.04f, .4f), new(0, -.04f, .405f), .12f, .12f, tea);
        m.Part().Limb(new(.15f, -.06f, .35f), new(.25f, -.06f, .31f), .026f, .026f, enamel).Limb(new(.25f, -.06f, .31f), new(.15f, -.06f, .21f), .026f, .026f, enamel);
    }, size: 96);

    /// <summary>Draws a frozen couple that dances.</summary>
    static Sprite Couple(int which) => Prop(m =>
    {
        Ramp suit = ((Ramp[])[Palette.Night, Palette.Leather, Palette.Khaki])[which].Under(Palette.Frost, part: .42f),
            dress = ((Ramp[])[Palette.Blood, Palette.Gold, Palette.Violet])[which].Under(Palette.Frost, part: .22f),
            skin = Palette.Skin.Under(Palette.Frost, part: .6f),
            hair = ((Ramp[])[Palette.Leather, Palette.Blood, Palette.Night])[which].Under(Palette.Frost, part: .35f);
        float yaw = ((float[])[.25f, -.5f, .7f])[which], lean = ((float[])[.1f, -.08f, .14f])[which];
        Material cloth = new(suit, Gloss: .2f, Lift: .02f),
            silk = new(dress, Gloss: .3f, Lift: .04f, Grain: p => .12f * Sin(Atan2(p.Y, p.X) * 9)),
            face = new(skin, Gloss: .2f, Lift: .06f),
            curls = new(hair, Gloss: .2f),
            rime = new(Palette.Frost, Gloss: .3f, Glow: .1f, Lift: .2f);
        m.At(Frame.World.Turn(yaw: yaw));
        // the man
        m.Part(.03f).Limb(new(-.3f, .06f, .05f), new(-.25f, .02f, .62f), .085f, .1f, cloth).Part(.03f).Limb(new(-.12f, -.06f, .05f), new(-.2f, -.02f, .62f), .085f, .1f, cloth);
        m.Part(.05f).Cone(new(-.28f, 0, .42f), new(-.22f + lean, 0, 1.02f), .21f, .17f, cloth, flat: .8f).Blob(new(-.2f + lean, 0, 1.06f), new(.19f, .2f, .12f), cloth);
        m.Part(.03f).Ball(new(-.17f + lean, 0, 1.36f), .185f, face).Part(.02f).Blob(new(-.22f + lean, .01f, 1.45f), new(.2f, .2f, .13f), curls);
        // the woman and her skirt
        m.Part(.06f).Cone(new(.34f, -.02f, .03f), new(.2f + lean, 0, .82f), .44f, .13f, silk).Blob(new(.52f, -.06f, .16f), new(.3f, .32f, .13f), silk)
            .Part(.04f).Limb(new(.2f + lean, 0, .8f), new(.17f + lean, 0, 1.04f), .125f, .14f, silk);
        m.Part(.03f).Ball(new(.19f + lean, -.02f, 1.3f), .175f, face).Part(.03f).Blob(new(.24f + lean, .01f, 1.37f), new(.19f, .19f, .15f), curls)
            .Ball(new(.39f + lean, .03f, 1.38f), .1f, curls);
        // hands
        m.Part(.02f).Limb(new(-.14f + lean, -.2f, 1.06f), new(.02f, -.5f, 1.14f), .065f, .055f, cloth)
            .Part(.02f).Limb(new(.16f + lean, -.14f, 1.02f), new(.04f, -.5f, 1.15f), .05f, .045f, face)
            .Part(.02f).Limb(new(-.12f + lean, -.12f, 1.04f), new(.27f + lean, -.14f, .93f), .06f, .05f, cloth);
        // a paper hat
        if (which == 1) m.Part().Cone(new(-.18f + lean, 0, 1.52f), new(-.14f + lean, 0, 1.86f), .13f, .01f, new Material(Palette.Gold.Under(Palette.Frost, .15f), Lift: .06f));
        if (which == 2)
            m.Part().Cone(new(-.2f + lean, 0, 1.5f), new(-.2f + lean, 0, 1.56f), .28f, .27f, curls).Cone(new(-.2f + lean, 0, 1.54f), new(-.2f + lean, 0, 1.74f), .16f, .17f, curls);
        foreach (var at in (Vector3[])[new(-.22f + lean, 0, which == 0 ? 1.58f : 1.48f), new(.26f + lean, .02f, 1.52f), new(-.22f + lean, 0, 1.17f), new(.02f, -.5f, 1.21f)])
            m.Part(.03f).Blob(at, new(.13f, .11f, .045f), rime);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.1f + .05f * i, -.25f - .06f * i, 1.03f), new(-.1f + .05f * i, -.25f - .06f * i, .86f - .1f * Surface.Hash(i, which)), .03f, .005f, rime);
        for (int i = 0; i < 9; i++) // ice around their feet
        {
            float a = Tau * i / 9 + which, r = .5f + .1f * Surface.Hash(i, 4);
            m.Part().Limb(new(.05f + Cos(a) * r, Sin(a) * r * .8f, 0), new(.05f + Cos(a) * r * 1.16f, Sin(a) * r * .95f, .14f + .16f * Surface.Hash(i, 7)), .07f, .01f, Ice);
        }
    });

    /// <summary>Draws a man in the ice, with a label.</summary>
    static Sprite Specimen()
    {
        var block = Prop(m =>
        {
            m.Part().Box(new(0, .02f, .82f), new(1.5f, .6f, 1.64f), new Material(Palette.Frost, Gloss: .4f, Glow: .08f, Lift: -.1f, p => Abs(p.X) > .69f ? .2f : .1f * p.Z), .05f)
                .Part(.05f).Blob(new(-.3f, 0, 1.64f), new(.4f, .24f, .07f), Snow).Blob(new(.3f, .05f, 1.63f), new(.4f, .22f, .06f), Snow);
            m.Part(.05f).Blob(new(-.7f, -.3f, .02f), new(.3f, .16f, .12f), Snow).Part(.05f).Blob(new(.5f, -.34f, .02f), new(.4f, .12f, .08f), Snow);
            m.Part().Box(new(.5f, -.31f, .5f), new(.3f, .03f, .18f), Brass, round: 0).Mark(new(.5f, -.34f, .52f), Palette.Ink, 6, 1).Mark(new(.5f, -.34f, .47f), Palette.Ink, 4, 1);
        });
        var man = Prop(m =>
        {
            Material coat = new(Palette.Leather, Lift: .06f), trousers = new(Palette.Night), skin = new(Palette.Skin);
            m.Part(.03f).Limb(new(-.1f, 0, .2f), new(-.1f, 0, .7f), .09f, .11f, trousers).Part(.03f).Limb(new(.14f, 0, .26f), new(.1f, 0, .7f), .09f, .11f, trousers)
                .Part(.06f).Cone(new(0, 0, .55f), new(0, 0, 1.1f), .24f, .2f, coat).Blob(new(0, 0, 1.1f), new(.26f, .16f, .12f), coat);
            m.Part(.02f).Limb(new(-.24f, 0, 1.1f), new(-.44f, -.05f, 1.42f), .08f, .07f, coat).Ball(new(-.46f, -.05f, 1.5f), .08f, skin)
                .Part(.02f).Limb(new(.24f, 0, 1.1f), new(.4f, -.02f, .74f), .08f, .07f, coat).Ball(new(.42f, 0, .68f), .08f, skin);
            m.Part(.02f).Ball(new(0, -.02f, 1.36f), .18f, skin).Part(.02f).Blob(new(0, .02f, 1.46f), new(.2f, .19f, .1f), new Material(Palette.Felt))
                .Mark(new(-.06f, -.2f, 1.34f), Palette.Ink, 2, 2).Mark(new(.06f, -.2f, 1.34f), Palette.Ink, 2, 2);
        });
        for (int y = 0; y < man.H; y++)
            for (int x = 0; x < man.W; x++)
            {
                int tx = x - man.PivotX + block.PivotX, ty = y - man.PivotY + block.PivotY;
                if (!man.Solid(x, y) || !block.Solid(tx, ty)) continue;
                int i = ty * block.W + tx;
                bool glare = (tx + ty) % 44 is > 2 and < 9 or 12; // light on the ice
                block.Colour[i] = Rgba.Mix(man.Colour[y * man.W + x], glare ? Palette.Frost[3] : Palette.Frost[1], glare ? .6f : .34f);
            }
        return block;
    }

    /// <summary>Draws a stage of ration boxes.</summary>
    static Sprite Bandstand() => Prop(m =>
    {
        for (int i = 0; i < 6; i++)
            m.Part().Box(new(-1.65f + i * .66f, 0, .17f), new(.64f, 1.1f, .34f), i % 2 == 0 ? Oak : Deal, .02f).Mark(new(-1.65f + i * .66f, -.56f, .2f), Palette.Wood[1], 9, 2);
        for (int i = 0; i < 13; i++)
            m.Part().SkinWorld(new(-1.95f + i * .3f, -.6f, .4f), new(-1.65f + i * .3f, -.6f, .4f), new(-1.8f + i * .3f, -.62f, .1f),
                new Material((i % 3) switch { 0 => Palette.Blood, 1 => Palette.Gold, _ => Palette.Pale }, Lift: -.02f));
        // a double bass
        m.Part(.08f).Blob(new(-1.25f, .1f, .68f), new(.32f, .14f, .32f), new Material(Palette.Leather, Gloss: .3f))
            .Blob(new(-1.2f, .12f, 1.08f), new(.24f, .12f, .24f), new Material(Palette.Leather, Gloss: .3f))
            .Part().Limb(new(-1.2f, .06f, 1.2f), new(-1.12f, .1f, 1.95f), .05f, .04f, Dark).Ball(new(-1.11f, .1f, 1.98f), .07f, Oak);
        foreach (int s in (int[])[-1, 1]) m.Mark(new(-1.23f + s * .14f, -.04f, .84f), Palette.Ink, 1, 4);
        // a drum
        m.Part().Cone(new(0, .22f, .86f), new(0, -.14f, .86f), .48f, .48f, Wool).Part().Cone(new(0, -.14f, .86f), new(0, -.17f, .86f), .44f, .44f, Paper)
            .Part().Cone(new(0, -.14f, .86f), new(0, -.15f, .86f), .5f, .5f, Brass);
        m.Mark(new(0, -.19f, .95f), Palette.Blood[2], 12, 2).Mark(new(0, -.19f, .8f), Palette.Blood[2], 8, 2);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * 1.9f, .4f, .3f), new(s * 1.9f, .4f, 2.5f), .035f, .03f, Deal);
        Vector3 Line(float t) => new(-1.9f + 3.8f * t, .4f, 2.45f - 1.2f * t * (1 - t));
        for (int i = 0; i < 12; i++) m.Part().Limb(Line(i / 12f), Line((i + 1) / 12f), .012f, .012f, Rope);
        for (int i = 0; i < 5; i++)
            m.Part().Blob(Line((i + .5f) / 5) - new Vector3(0, .02f, .2f), new(.15f, .15f, .17f),
                new Material(i % 2 == 0 ? Palette.Gold : Palette.Flame, Gloss: 0, Glow: 1, i % 2 == 0 ? .2f : .02f, p => (p.Z + 2) % .1f < .025f ? -.2f : 0));
        // a horn on a chair
        m.Part().Box(new(1.2f, .1f, .74f), new(.46f, .4f, .05f), Oak, round: .01f).Part().Box(new(1.2f, .3f, 1.06f), new(.46f, .05f, .6f), Oak, round: .02f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(1.2f + s * .19f, -.06f, .34f), new(1.2f + s * .19f, -.06f, .74f), .03f, .03f, Oak);
        m.Part(.02f).Tube([new(1.08f, -.02f, .8f), new(1.34f, -.02f, .84f), new(1.36f, 0, 1.08f), new(1.14f, -.02f, 1.1f)], .05f, .05f, Brass)
            .Part().Cone(new(1.14f, -.04f, 1.08f), new(.94f, -.16f, 1.36f), .05f, .22f, Brass);
        m.Part(.05f).Blob(new(0, .06f, 1.34f), new(.26f, .14f, .06f), Snow).Part(.05f).Blob(new(-1.5f, -.4f, .36f), new(.36f, .2f, .06f), Snow)
            .Blob(new(.7f, -.3f, .36f), new(.4f, .24f, .06f), Snow).Part(.04f).Blob(new(1.2f, .3f, 1.38f), new(.22f, .07f, .05f), Snow);
    }, size: 224);

    /// <summary>Draws chains that are cut from charts.</summary>
    static Sprite PaperChains() => Surface.Paint(168, 34, Surface.Upright, (x, y) =>
    {
        for (int chain = 0; chain < 2; chain++)
        {
            float span = chain == 0 ? 84 : 56,
                at = (x + (chain == 0 ? 0 : 28)) % span / span * 2 - 1,
                hang = 3 + (chain == 0 ? 20 : 11) * (1 - at * at),
                off = Abs(y - hang);
            int link = (x + (chain == 0 ? 0 : 28)) / 5;
            Ramp paper = ((Ramp[])[Palette.Blood, Palette.Gold, Palette.Teal, Palette.Pale, Palette.Violet])[link % 5];
            if (off < 2.6f) return x % 5 == 0 ? new(Palette.Night, .14f) : off < 1.1f && x % 5 is 2 or 3 ? new(paper, .24f) : new(paper, y < hang - 1 ? .66f : .48f, Height: 1);
            if (x % 17 == 4 && y > hang && y < hang + 7 && chain == 0) return new(Palette.Frost, .6f, Height: 1, Glow: .06f);
        }
        return default;
    }).Centred();

    static Sprite Punch() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .36f), new(1.3f, .62f, .72f), new Material(Palette.Pale, Lift: -.1f, Grain: p => .1f * Sin(p.X * 26)), round: .03f);
        m.Part().Cone(new(0, 0, .72f), new(0, 0, 1.0f), .14f, .34f, Ice).Part().Cone(new(0, 0, .96f), new(0, 0, 1.0f), .29f, .29f, new Material(Palette.Blood, .4f, .15f, .08f))
            .Part().Limb(new(.08f, 0, 1.0f), new(.3f, .06f, 1.4f), .025f, .025f, Tin);
        for (int i = 0; i < 4; i++)
            m.Part().Cone(new(-.5f + (i > 1 ? .72f : 0) + i % 2 * .2f, -.16f, .72f), new(-.5f + (i > 1 ? .72f : 0) + i % 2 * .2f, -.16f, .86f), .05f, .07f, Ice);
        for (int i = 0; i < 8; i++) m.Part().Limb(new(-.58f + i * .166f, -.32f, .72f), new(-.58f + i * .166f, -.33f, .52f - .2f * Surface.Hash(i, 3)), .035f, .006f, Ice);
    });

    static Sprite FlagPole() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(.1f, 0, 2.9f), .045f, .035f, Deal).Part().Ball(new(.1f, 0, 2.94f), .06f, Brass);
        Vector3 At(int i, float z) => new(.1f + i * .17f, .08f * Sin(i * 1.4f), z + .06f * Sin(i * 1.1f) - .015f * i * i);
        for (int i = 0; i < 6; i++)
            m.Part().SkinWorld(At(i, 2.82f), At(i + 1, 2.82f), At(i, 2.16f + .03f * i), new Material(Palette.Pale, Lift: i % 2 == 0 ? -.04f : -.14f), thick: .02f)
                .SkinWorld(At(i + 1, 2.82f), At(i, 2.16f + .03f * i), At(i + 1, 2.16f + .03f * (i + 1)), new Material(Palette.Pale, Lift: i % 2 == 0 ? -.04f : -.14f), thick: .02f);
        m.Part(.08f).Blob(new(-.1f, -.05f, .06f), new(.34f, .26f, .2f), Snow).Blob(new(.2f, -.1f, .02f), new(.26f, .2f, .12f), Snow);
    }, size: 224);

    static Sprite Cairn() => Prop(m =>
    {
        for (int i = 0; i < 17; i++)
        {
            int row = i switch { < 7 => 0, < 12 => 1, < 15 => 2, _ => 3 },
                first = row switch { 0 => 0, 1 => 7, 2 => 12, _ => 15 },
                count = row switch { 0 => 7, 1 => 5, 2 => 3, _ => 2 };
            float a = Tau * (i - first) / count + row * .5f, r = .5f - .15f * row;
            m.Part().Blob(new(Cos(a) * r, Sin(a) * r * .7f, .14f + row * .25f), new(.24f, .2f, .15f), new Material(Palette.Steel, Lift: -.1f - .08f * Surface.Hash(i, 2)));
        }
        m.Part().Limb(new(0, 0, 1.0f), new(0, 0, 1.75f), .03f, .03f, Deal).Part().Limb(new(-.2f, -.02f, 1.52f), new(.2f, -.02f, 1.5f), .03f, .03f, Deal)
            .Part().Box(new(0, -.36f, .46f), new(.4f, .05f, .2f), Brass, round: 0);
        m.Part(.05f).Blob(new(0, 0, 1.02f), new(.24f, .2f, .1f), Snow).Blob(new(-.3f, -.1f, .62f), new(.2f, .14f, .07f), Snow)
            .Part(.06f).Blob(new(0, -.42f, .02f), new(.6f, .2f, .12f), Snow);
    });

    /// <summary>Draws sleeping dogs: a nose, two ears, and a tail over it all.</summary>
    static Sprite Dogs() => Prop(m =>
    {
        void Dog(float x, float y, Ramp coat, float way)
        {
            Material fur = new(coat, Lift: .04f), light = new(Palette.Pale, Lift: .02f);
            m.Part(.08f).Blob(new(x, y, .17f), new(.42f, .32f, .24f), fur);
            m.Part(.04f).Blob(new(x - way * .3f, y - .2f, .2f), new(.17f, .15f, .15f), fur)
                .Limb(new(x - way * .28f, y - .3f, .15f), new(x - way * .1f, y - .36f, .1f), .085f, .06f, light);
            foreach (float e in (float[])[-.09f, .09f]) m.Part().Cone(new(x - way * .32f + e, y - .17f, .31f), new(x - way * .34f + e * 1.3f, y - .16f, .48f), .06f, .008f, fur);
            m.Mark(new(x - way * .06f, y - .43f, .11f), Palette.Ink, 2, 2).Mark(new(x - way * .27f, y - .37f, .21f), Palette.Ink, 3, 1);
            m.Part(.05f).Tube([new(x + way * .38f, y - .1f, .16f), new(x + way * .3f, y - .32f, .16f), new(x + way * .05f, y - .4f, .13f)], .12f, .08f, light);
            m.Part(.04f).Blob(new(x + way * .08f, y + .04f, .40f), new(.26f, .18f, .05f), Snow);
        }
        Dog(-.78f, .18f, Palette.Night, 1);
        Dog(.12f, .22f, Palette.Fur, -1);
        Dog(.86f, -.02f, Palette.Felt, 1);
        Dog(-.3f, -.34f, Palette.Leather, 1);
        m.Part(.05f).Blob(new(-.9f, -.3f, .01f), new(.4f, .14f, .08f), Snow).Blob(new(.7f, -.52f, .01f), new(.5f, .14f, .07f), Snow);
    });

    static Sprite Mitten() => Prop(m => m.Part(.03f).Blob(new(0, 0, .05f), new(.12f, .08f, .05f), Wool).Limb(new(.02f, -.06f, .05f), new(.08f, -.11f, .05f), .03f, .03f, Wool)
        .Part().Cone(new(-.1f, 0, .05f), new(-.17f, 0, .05f), .07f, .07f, Paper), size: 64);
    static Sprite OldTin() => Prop(m => m.Part().Cone(new(-.08f, 0, .07f), new(.1f, .03f, .07f), .075f, .075f, Tin)
        .Part().Cone(new(-.03f, .01f, .07f), new(.06f, .02f, .07f), .08f, .08f, Wool).Part().Cone(new(-.1f, -.06f, .02f), new(-.11f, -.05f, .1f), .07f, .07f, Tin), size: 64);

    /// <summary>Draws wet ice, through which one sees what lies there.</summary>
    static Sprite Thaw()
    {
        var s = new Sprite(150, 100, 75, 50);
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
            {
                float dx = (x - 75) / 75f, dy = (y - 50) / 50f, d = Sqrt(dx * dx + dy * dy) + .2f * (Surface.Noise(x + 7, y * 1.5f + 7, 17, 3) - .5f);
                if (d < .9f) s.Set(x, y, Palette.Frost[0].WithAlpha(d < .68f ? 56 : 28), Sprite.PackLight(Surface.Flat, glow: 0));
            }
        return s;
    }

    static Sprite Boot()
    {
        var s = new Sprite(64, 64, 32, 52);
        s.Draw(Prop(m =>
        {
            Material leather = new(Palette.Leather, Gloss: .25f, Lift: .04f);
            m.Part(.05f).Cone(new(.1f, 0, .1f), new(.13f, .02f, .72f), .15f, .18f, leather).Blob(new(-.1f, -.03f, .13f), new(.28f, .14f, .13f), leather)
                .Part().Box(new(-.03f, -.02f, .03f), new(.52f, .27f, .06f), Dark, .02f).Part().Cone(new(.13f, .02f, .70f), new(.13f, .02f, .78f), .2f, .2f, new(Palette.Pale));
            for (int i = 0; i < 4; i++) m.Mark(new(-.06f, -.17f, .3f + i * .1f), Palette.Khaki[4], 4, 1);
            m.Part(.05f).Blob(new(0, -.06f, 0), new(.56f, .34f, .05f), new Material(Palette.Frost, Lift: .06f));
        }, size: 96), 32, 52);
        foreach (var (fx, fy, size, turn) in ((int, int, float, float)[])[(-15, -2, 5.5f, .1f), (13, -3, 6.5f, .6f), (-8, -13, 4.5f, .3f), (8, -27, 7.5f, .9f)])
            for (int y = -8; y <= 8; y++)
                for (int x = -8; x <= 8; x++)
                    if (IceCity.Flower(x, y, size, turn) is { Ramp: { } ramp } it)
                        s.Set(s.PivotX + fx + x, s.PivotY + fy + y, ramp.Soft(it.Shade), Sprite.PackLight(Surface.Upright, it.Glow));
        return s.Trim();
    }
}
