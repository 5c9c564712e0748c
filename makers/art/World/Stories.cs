namespace Art.World;

/// <summary>Things of single scenes: the dinner for thirteen, the cue cabinet, and the furniture of the Lower Light.</summary>
public static partial class Stories
{
    public static readonly Sheet Sheet = new("story", All);
    static readonly Material Oak = new(Palette.Wood, Grain: Workshop.Planks), DarkOak = new(Palette.Wood, Lift: -.14f), Brass = new(Palette.Gold, Gloss: .3f),
        OldBrass = new(Palette.Gold, Gloss: .25f, Lift: -.16f),
        Linen = new(Palette.Bone, Lift: .02f), China = new(Palette.Bone, .4f, Lift: .12f), Velvet = new(Palette.Blood, Lift: -.12f), Black = new(Palette.Night, .15f, Lift: -.02f),
        White = new(Palette.Bone, Lift: .1f), Dark = new(Palette.Night, Lift: -.6f), Silver = new(Palette.Steel, Gloss: .6f, Lift: .1f),
        Rock = new(Palette.Stone, Lift: -.04f, Grain: p => .05f * Sin(p.X * 31 + p.Z * 17)),
        Glass = new(Palette.Teal, Gloss: .6f, Glow: .12f, Lift: .06f), Rope = new(Palette.Khaki, Lift: .02f), Paper = new(Palette.Flame, Glow: .75f, Lift: .1f),
        Canvas = new(Palette.Khaki, Lift: -.08f);

    public static (string, Sprite)[] All() =>
    [
        ("table", Table()), ("chair", Chair(null)), ("chair_jacket", Chair(true)), ("chair_side", SideChair()), ("paper_lantern", PaperLantern()), ("cabinet", Cabinet(false)),
        ("cabinet_open", Cabinet(open: true)),
        .. Hub(),
        ("postbox", PostBox()), ("label_rack", LabelRack(0)), ("label_rack_full", LabelRack(3)), ("tray", Tray(isThere: false)), ("tray_man", Tray(isThere: true)),
        ("still", Still(0)), ("still_filling", Still(1)), ("still_filled", Still(2)), ("cell", Cell()), ("shield", Shield()),
        ("road", Road(lit: false)), ("road_lit", Road(lit: true)), ("lamp", HubLamp(lit: false)), ("lamp_lit", HubLamp(lit: true)), ("well", Well()), ("shutter", Shutter()),
        ("hammock", Hammock(-1)), .. new[] { "hat", "slide_rule", "cap", "apron", "napkin" }.Select((name, i) => ($"hammock_{name}", Hammock(i))),
        .. SmallStories.All(), .. Reef.All(), .. Cuts(),
    ];

    /// <summary>Draws a table with covers for twelve, and a clean patch for the thirteenth.</summary>
    static Sprite Table() => Prop(m =>
    {
        m.Part(.02f).Box(new(0, 0, .36f), new(11.6f, 1.18f, .66f), new Material(Palette.Pale, Lift: -.08f, Grain: p => .09f * Sin(p.X * 13)), round: .05f).Part()
            .Box(new(0, 0, .71f), new(11.8f, 1.3f, .06f), new Material(Palette.Pale, Lift: -.34f, Grain: p => (p.X + 9) % 1.96f < .04f || Abs(p.Y) < .02f ? -.14f : 0), .02f);
        for (int i = 0; i < 12; i++)
        {
            float x = 2 * (i % 6) - 5, y = i < 6 ? .36f : -.38f;
            m.Part().Cone(new(x, y, .75f), new(x, y, .77f), .19f, .21f, China, flat: .9f).Part().Cone(new(x, y, .775f), new(x, y, .785f), .11f, .11f,
                new(Palette.Leather, Lift: i % 3 == 0 ? -.2f : .05f), flat: .9f);
            foreach (float s in (float[])[-.27f, .27f]) m.Part().Limb(new(x + s, y - .08f, .76f), new(x + s, y + .10f, .76f), .014f, .02f, Silver);
            m.Part().Cone(new(x + .38f, y + .12f, .76f), new(x + .38f, y + .12f, .95f), .03f, .06f, i % 4 == 2 ? new(Palette.Blood, Gloss: .5f, Lift: .05f) : Glass);
        }
        foreach (float x in (float[])[-4f, 0, 4f])
        {
            m.Part(.02f).Cone(new(x, 0, .75f), new(x, 0, .80f), .14f, .10f, Brass).Limb(new(x, 0, .8f), new(x, 0, 1.2f), .03f, .025f, Brass)
                .Limb(new(x - .28f, 0, 1.14f), new(x + .28f, 0, 1.14f), .025f, .025f, Brass);
            for (int i = -1; i <= 1; i++) m.Part().Limb(new(x + .28f * i, 0, 1.16f), new(x + .28f * i, 0, 1.38f), .04f, .04f, White).Flame(new(x + .28f * i, 0, 1.42f), size: .9f);
        }
        foreach (float x in (float[])[-2f, 2f])
            m.Part().Cone(new(x, 0, .76f), new(x, 0, .79f), .42f, .42f, Silver, .55f).Part(.03f).Blob(new(x, 0, .88f), new(.27f, .15f, .12f), new(Palette.Leather, .3f, Lift: .06f))
                .Limb(new(x + .22f, 0, .9f), new(x + .42f, 0, .96f), .04f, .03f, new(Palette.Leather, Lift: .08f));
        m.Part().Cone(new(-5.6f, 0, .745f), new(-5.6f, 0, .75f), .2f, .2f, White, flat: .9f);
    }, size: 440);

    /// <summary>Draws a chair from the front, or from behind with a dinner jacket on it.</summary>
    static Sprite Chair(bool? jacket) => Prop(m =>
    {
        bool back = jacket == true;
        float y = back ? -.22f : .2f;
        m.Part().Box(new(0, 0, .42f), new(.56f, .5f, .1f), Velvet, round: .03f);
        foreach (float x in (float[])[-.24f, .24f])
        {
            m.Part().Limb(new(x, -.2f, .4f), new(x, -.2f, .03f), .035f, .03f, DarkOak).Part().Limb(new(x, y, .03f), new(x, y, 1.3f), .04f, .035f, DarkOak)
                .Ball(new(x, y, 1.34f), .05f, Brass);
        }
        m.Part().Box(new(0, y, 1.02f), new(.44f, .06f, .5f), back ? DarkOak : Velvet, round: .03f).Part().Box(new(0, y, 1.29f), new(.5f, .07f, .08f), DarkOak, round: .02f);
        if (!back) return;
        m.Part(.05f).Blob(new(0, -.04f, .98f), new(.31f, .17f, .36f), Black).Limb(new(-.26f, 0, 1.2f), new(-.42f, .12f, .82f), .09f, .07f, Black)
            .Limb(new(.26f, 0, 1.2f), new(.44f, .06f, .92f), .09f, .07f, Black);
        m.Part().Cone(new(0, -.02f, 1.3f), new(0, -.02f, 1.4f), .11f, .12f, White).Part().Cone(new(0, -.02f, 1.385f), new(0, -.02f, 1.41f), .08f, .085f, Dark);
        m.Part().Ball(new(.45f, .06f, .98f), .05f, White).Part().Limb(new(.45f, .02f, .98f), new(.45f, .02f, 1.3f), .014f, .014f, Silver)
            .Box(new(.45f, .02f, 1.33f), new(.09f, .02f, .09f), Silver);
    });

    /// <summary>Draws a chair that is turned towards the table.</summary>
    static Sprite SideChair() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .42f), new(.5f, .56f, .1f), Velvet, round: .03f).Part().Box(new(-.24f, 0, 1.0f), new(.07f, .5f, .56f), Velvet, round: .03f)
            .Part().Box(new(-.24f, 0, 1.3f), new(.08f, .56f, .08f), DarkOak, round: .02f);
        foreach (float y in (float[])[-.24f, .24f])
            m.Part().Limb(new(.2f, y, .4f), new(.2f, y, .03f), .035f, .03f, DarkOak).Part().Limb(new(-.24f, y, .03f), new(-.24f, y, 1.3f), .04f, .035f, DarkOak)
                .Ball(new(-.24f, y, 1.34f), .05f, Brass);
        m.Part().Ball(new(.02f, -.3f, .09f), .085f, new(Palette.Flame, Gloss: .8f, Lift: .02f)).Mark(new(.02f, -.4f, .1f), Palette.Bone[4], 2, 2);
    });

    static Sprite PaperLantern() => Prop(m =>
    {
        foreach (float x in (float[])[-.16f, .16f])
            m.Part().Limb(new(x, -.1f, .3f), new(x * 1.3f, -.14f, .02f), .03f, .03f, Oak).Part().Limb(new(x, .1f, .3f), new(x * 1.3f, .14f, .02f), .03f, .03f, Oak);
        m.Part().Cone(new(0, 0, .3f), new(0, 0, .35f), .25f, .25f, Oak);
        m.Part().Cone(new(0, 0, .37f), new(0, 0, .72f), .15f, .17f, Paper).Part().Cone(new(0, 0, .72f), new(0, 0, .76f), .18f, .18f, Oak)
            .Part().Cone(new(0, 0, .35f), new(0, 0, .38f), .17f, .17f, Oak);
        m.Part().Limb(new(-.14f, 0, .76f), new(0, 0, .95f), .012f, .012f, Rope).Limb(new(0, 0, .95f), new(.14f, 0, .76f), .012f, .012f, Rope);
        m.Mark(new(-.05f, -.2f, .55f), Palette.Ink, 1, 3).Mark(new(.05f, -.2f, .58f), Palette.Ink, 2, 1).Mark(new(.02f, -.2f, .48f), Palette.Ink, 1, 2); // a house, or a cat
    });

    /// <summary>Draws a cabinet with cues behind glass, and a padlock.</summary>
    static Sprite Cabinet(bool open) => Prop(m =>
    {
        m.Part().Box(new(0, .08f, .95f), new(1.3f, .3f, 1.9f), Oak, round: .02f).Part().Box(new(0, -.08f, 1.0f), new(1.12f, .05f, 1.62f), Dark, round: 0)
            .Part().Box(new(0, .02f, 1.94f), new(1.46f, .44f, .1f), Oak, round: .02f);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.42f + .21f * i, -.12f, .3f), new(-.42f + .21f * i, -.12f, 1.66f), .03f, .018f, i % 2 == 0 ? new(Palette.Leather, Gloss: .3f, Lift: .1f) : Oak)
                .Part().Limb(new(-.42f + .21f * i, -.12f, 1.66f), new(-.42f + .21f * i, -.12f, 1.72f), .018f, .018f, White);
        if (open)
        {
            foreach (float s in (float[])[-1, 1]) m.Part().Box(new(s * .72f, -.34f, 1.0f), new(.07f, .54f, 1.66f), DarkOak, round: .01f);
            return;
        }
        foreach (float x in (float[])[-.56f, 0, .56f]) m.Part().Box(new(x, -.16f, 1.0f), new(.1f, .05f, 1.66f), Oak, round: .01f);
        foreach (float z in (float[])[.2f, 1.0f, 1.8f]) m.Part().Box(new(0, -.16f, z), new(1.2f, .05f, .09f), Oak, round: .01f);
        m.Part().Cone(new(0, -.17f, .98f), new(0, -.25f, .98f), .17f, .17f, Brass).Part().Cone(new(0, -.255f, .98f), new(0, -.26f, .98f), .095f, .095f, Dark);
    });

    /// <summary>Draws a strip of glass lenses between two brass rails.</summary>
    static Sprite Road(bool lit) => Surface.Paint(32, 32, Surface.Flat, (x, y) =>
    {
        if (x is 4 or 5 or 26 or 27) return new(Palette.Gold, x is 4 or 26 ? .40f : .26f, Height: 1);
        float dx = x - 15.5f, dy = y % 16 - 7.5f, far = Sqrt(dx * dx + dy * dy * 1.8f);
        return far > 5.6f ? default : far > 4 ? new(Palette.Gold, dy < 0 ? .36f : .24f, Height: 1.5f)
            : new(lit ? Palette.Flame : Palette.Steel, lit ? .95f - .1f * far : .28f - .02f * far, Height: 1, lit ? 1 : 0);
    });

    static Sprite HubLamp(bool lit) => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .1f), .26f, .2f, Rock).Limb(new(0, 0, .08f), new(0, 0, 1.15f), .045f, .04f, OldBrass);
        m.Part().Cone(new(0, 0, 1.15f), new(0, 0, 1.2f), .2f, .2f, Brass).Part().Cone(new(0, 0, 1.2f), new(0, 0, 1.55f), .15f, .17f,
            lit ? new(Palette.Flame, Glow: 1, Lift: .14f) : Glass).Part().Cone(new(0, 0, 1.55f), new(0, 0, 1.72f), .22f, .04f, Brass);
    });

    /// <summary>Draws a dry well, roped off with a notice.</summary>
    static Sprite Well() => Prop(m =>
    {
        for (int i = 0; i < 12; i++)
        {
            float a = i * PI / 6;
            m.Part().Box(new(Cos(a) * .72f, Sin(a) * .72f, .26f), new(.42f, .42f, .5f + .04f * (i % 3)), Rock, round: .06f);
        }
        m.Part().Cone(new(0, 0, .3f), new(0, 0, .46f), .58f, .58f, Dark);
        foreach (var (x, y) in ((float, float)[])[(-1.15f, -.75f), (1.15f, -.75f)])
            m.Part().Cone(new(x, y, 0), new(x, y, .06f), .16f, .14f, Brass).Part().Limb(new(x, y, .05f), new(x, y, .8f), .03f, .03f, Brass).Ball(new(x, y, .84f), .06f, Brass);
        for (int i = 0; i < 8; i++)
        {
            float a = -1.15f + 2.3f * i / 8, b = a + 2.3f / 8;
            m.Part(.02f).Limb(new(a, -.75f, .5f + .16f * a * a), new(b, -.75f, .5f + .16f * b * b), .035f, .035f, Velvet);
        }
    });

    /// <summary>Draws the lifting door of the way down.</summary>
    static Sprite Shutter() => Prop(m =>
    {
        for (int i = 0; i < 9; i++) m.Part().Box(new(0, 0, .13f + .25f * i), new(2.6f, .14f, .22f), new(Palette.Steel, Gloss: .25f, Lift: i % 2 == 0 ? -.2f : -.26f), round: .03f);
        foreach (float x in (float[])[-1.2f, 1.2f]) m.Part().Box(new(x, -.05f, 1.1f), new(.1f, .12f, 2.2f), OldBrass, round: .02f);
        m.Part().Limb(new(-.2f, -.12f, .3f), new(.2f, -.12f, .3f), .035f, .035f, Brass);
    }, size: 160, pitch: 14);

    static Sprite Hammock(int whose) => Prop(m =>
    {
        static float Sag(float x) => .40f + .66f * x * x;
        static float Half(float x) => .36f * (1 - x * x * x * x * 2.2f) + .03f;
        void Across(float x, float up, float thick, float part, Material cloth) => m.Limb(new(x, -Half(x) * part, Sag(x) + up + .07f), new(x, Half(x) * part, Sag(x) + up + .07f),
            thick, thick, cloth);
        foreach (float x in (float[])[-.98f, .98f])
        {
            m.Part().Limb(new(x, 0, 0), new(x, 0, 1.5f), .06f, .05f, DarkOak).Part().Cone(new(x, 0, 0), new(x, 0, .05f), .16f, .14f, Rock);
            for (int i = -1; i < 2; i++) m.Part().Limb(new(x, 0, 1.16f), new(x * .76f, i * Half(.76f) * .9f, Sag(.76f) + .08f), .018f, .018f, Canvas);
        }
        m.Part(.07f);
        for (int i = -9; i <= 9; i++) Across(i * .083f, 0, .05f, 1, new(Palette.Khaki, Lift: -.24f));
        Ramp[] blankets = [Palette.Teal, Palette.Leather, Palette.Blood, Palette.Violet, Palette.Moss];
        if (whose >= 0)
        {
            m.Part(.06f);
            for (int i = 0; i <= 7; i++) Across(-.06f + i * .085f, .05f, .055f, .94f, new(blankets[whose], Lift: -.24f));
        }
        m.Part().Blob(new(-.46f, 0, Sag(-.46f) + .13f), new(.15f, .17f, .07f), White);
        Vector3 peg = new(.98f, -.1f, 1.5f);
        switch (whose)
        {
            case 0:
                m.Part().Cone(peg, peg + new Vector3(0, 0, .03f), .2f, .2f, new(Palette.Leather, Lift: -.1f))
                .Part().Cone(peg, peg + new Vector3(0, 0, .17f), .12f, .1f, new(Palette.Leather, Lift: -.1f)); break;
            case 1: m.Part().Box(peg - new Vector3(0, 0, .25f), new(.1f, .04f, .5f), White).Part().Box(peg - new Vector3(0, .03f, .2f), new(.11f, .03f, .08f), Glass); break;
            case 2:
                m.Part(.03f).Blob(peg + new Vector3(0, 0, .04f), new(.15f, .14f, .08f), new(Palette.Steel, Lift: -.1f))
                .Part().Box(peg + new Vector3(0, -.14f, .01f), new(.2f, .12f, .03f), new(Palette.Steel, Lift: -.15f)); break;
            case 3: m.Part(.03f).Box(peg - new Vector3(0, 0, .3f), new(.34f, .05f, .44f), White, .04f).Limb(peg, peg - new Vector3(.12f, 0, .1f), .015f, .015f, White); break;
            case 4:
                m.Part(.02f).Box(peg - new Vector3(0, 0, .16f), new(.24f, .04f, .3f), Linen, round: .03f)
                .Part().Limb(peg + new Vector3(-.11f, -.05f, -.28f), peg + new Vector3(.11f, -.05f, -.28f), .012f, .012f, Velvet); break;
        }
    });

    static Sprite PostBox() => Prop(m =>
    {
        Material green = new(Palette.Moss, Gloss: .2f, Lift: -.04f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .32f, .28f, Rock).Part().Box(new(0, 0, .62f), new(.56f, .46f, 1.0f), green, round: .04f);
        m.Part().Cone(new(-.28f, 0, 1.12f), new(.28f, 0, 1.12f), .24f, .24f, green, flat: .9f).Part().Box(new(0, -.22f, 1.02f), new(.4f, .05f, .08f), Dark, round: .01f);
        m.Part().Box(new(0, -.24f, .68f), new(.3f, .03f, .3f), Linen, round: .01f).Mark(new(-.05f, -.27f, .74f), Palette.Ink, 3, 1).Mark(new(-.05f, -.27f, .66f), Palette.Ink, 2, 1)
            .Part().Ball(new(.2f, -.25f, .45f), .035f, Brass);
    });

    /// <summary>Draws six hooks, some with labels.</summary>
    static Sprite LabelRack(int hung) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .7f), new(1.7f, .1f, .9f), DarkOak, round: .02f).Part().Box(new(0, -.03f, 1.18f), new(1.8f, .16f, .08f), Oak, round: .01f);
        for (int i = 0; i < 6; i++)
        {
            float x = -.55f + .55f * (i % 3), z = i < 3 ? .92f : .5f;
            m.Part().Limb(new(x, -.06f, z + .12f), new(x, -.12f, z + .12f), .02f, .02f, Silver);
            if (i % 2 == 0 || hung == 3) m.Part().Box(new(x, -.1f, z), new(.3f, .03f, .17f), Brass, round: .02f).Mark(new(x, -.14f, z), Palette.Ink, 3, 1);
        }
    }, size: 96, pitch: 14);

    /// <summary>Draws a pulled-out drawer, with or without somebody in it.</summary>
    static Sprite Tray(bool isThere) => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .42f), new(1.0f, 2.2f, .1f), new(Palette.Steel, Gloss: .2f, Lift: -.1f), round: .02f);
        foreach (float x in (float[])[-.48f, .48f])
            m.Part().Box(new(x, .1f, .52f), new(.06f, 2.2f, .14f), OldBrass, round: .01f).Part().Limb(new(x * .9f, -.9f, .4f), new(x * .9f, -.9f, .02f), .035f, .035f, Silver);
        m.Part().Box(new(0, -.02f, .50f), new(.86f, 1.9f, .05f), new(Palette.Pale, Lift: -.14f), round: .03f);
        if (!isThere)
        {
            m.Part(.04f).Blob(new(-.1f, -.6f, .56f), new(.3f, .24f, .07f), new(Palette.Pale, Lift: -.06f))
                .Blob(new(.16f, -.4f, .56f), new(.2f, .3f, .06f), new(Palette.Pale, Lift: -.06f));
            return;
        }
        m.Part(.06f).Blob(new(0, -.2f, .62f), new(.32f, .72f, .14f), new(Palette.Pale, Lift: -.05f))
            .Blob(new(-.13f, -.82f, .66f), new(.09f, .1f, .16f), new(Palette.Pale, Lift: -.05f)).Blob(new(.13f, -.82f, .66f), new(.09f, .1f, .16f), new(Palette.Pale, Lift: -.05f));
        m.Part(.03f).Blob(new(0, .5f, .62f), new(.3f, .16f, .13f), Palette.Skin).Blob(new(0, .76f, .70f), new(.15f, .17f, .15f), Palette.Skin)
            .Part(.03f).Blob(new(0, .88f, .76f), new(.16f, .1f, .12f), new(Palette.Leather, Lift: -.14f));
        m.Mark(new(-.05f, .70f, .84f), Palette.Ink, 2, 1).Mark(new(.06f, .70f, .84f), Palette.Ink, 2, 1);
    });

    static Sprite Still(int state) => Prop(m =>
    {
        Material reagent = new(Palette.Eerie, Gloss: .4f, Glow: .9f, Lift: .08f);
        m.Part().Box(new(0, 0, .44f), new(1.9f, .6f, .86f), DarkOak, .02f).Part().Box(new(0, -.02f, .9f), new(2.0f, .7f, .06f), new(Palette.Steel, Gloss: .3f, Lift: -.06f), .01f);
        m.Part(.03f).Ball(new(-.55f, .05f, 1.25f), .28f, state == 2 ? Glass : reagent).Limb(new(-.55f, .05f, 1.5f), new(-.5f, .05f, 1.75f), .07f, .05f, Glass);
        m.Part(.03f).Limb(new(-.5f, .05f, 1.75f), new(.1f, .05f, 1.6f), .045f, .04f, Brass).Limb(new(.1f, .05f, 1.6f), new(.35f, 0, 1.35f), .04f, .03f, Brass);
        m.Part().Limb(new(.62f, 0, .93f), new(.62f, 0, 1.5f), .03f, .03f, Silver).Limb(new(.62f, 0, 1.2f), new(.4f, -.02f, 1.2f), .025f, .025f, Silver);
        if (state > 0)
            m.Part().Limb(new(.36f, -.05f, 1.02f), new(.36f, -.05f, 1.25f), .05f, .05f, state == 2 ? reagent : Glass)
                .Part().Limb(new(.36f, -.05f, 1.0f), new(.36f, -.05f, .93f), .012f, .008f, Silver);
        if (state == 1) m.Part().Ball(new(.36f, -.05f, 1.32f), .035f, reagent);
        m.Part().Cone(new(-.55f, .05f, .93f), new(-.55f, .05f, .98f), .16f, .16f, Brass).Flame(new(-.55f, .05f, .99f), size: .7f);
    });

    /// <summary>Draws the floor of the cell, and its four lamps.</summary>
    static Sprite Cell() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), 1.0f, .95f, new(Palette.Steel, Gloss: .2f, Lift: -.22f), flat: .8f)
            .Part().Cone(new(0, 0, .1f), new(0, 0, .12f), .8f, .8f, new(Palette.Teal, Gloss: .2f, Lift: -.16f), flat: .8f);
        foreach (float x in (float[])[-.85f, .85f])
            m.Part().Limb(new(x, .1f, .05f), new(x, .1f, 2.0f), .05f, .04f, OldBrass).Ball(new(x, .1f, 2.08f), .09f, new(Palette.Eerie, Glow: 1, Lift: .1f));
    });

    /// <summary>Draws the shield of the cell.</summary>
    static Sprite Shield() => Surface.Paint(56, 76, Surface.Upright, (x, y) =>
    {
        float dx = (x - 27.5f) / 27, dy = (y - 40) / 38f, far = Sqrt(dx * dx + dy * dy);
        if (far > 1) return default;
        bool line = (y + (int)(3 * Sin(x * .25f))) % 9 == 0;
        return far > .9f || line && Surface.Hash(x, y, 4) > .3f ? new(Palette.Eerie, far > .9f ? .8f : .55f, Height: 0) : default;
    });
}
