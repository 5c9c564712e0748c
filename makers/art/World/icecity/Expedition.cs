namespace Art.World;

/// <summary>Things of the expedition: all that is warm in the Ice City.</summary>
public static partial class Expedition
{
    public static readonly Sheet Sheet = new("expedition", All);
    static readonly Material Oak = new(Palette.Wood, Lift: -.02f, Grain: Workshop.Planks), Deal = new(Palette.Wood, Lift: .1f, Grain: Workshop.Planks),
        Iron = new(Palette.Steel, Gloss: .2f, Lift: -.24f), Tin = new(Palette.Steel, .3f), Brass = new(Palette.Gold, .3f, Lift: -.06f), Rope = new(Palette.Khaki, Lift: -.06f),
        Canvas = new(Palette.Khaki, Lift: -.14f, Grain: Weave), Wool = new(Palette.Blood, Lift: -.02f), Paper = new(Palette.Bone, Lift: -.04f),
        Snow = new(Palette.Snow, Lift: -.06f), Ice = new(Palette.Frost, Gloss: .5f, Glow: .08f, Lift: -.02f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .1f), Hot = new(Palette.Flame, Glow: .9f, Lift: -.3f), Lamp = new(Palette.Gold, Glow: 1, Lift: .25f),
        Dark = new(Palette.Night, Lift: -.3f);

    public static (string, Sprite)[] All() =>
    [
        ("ridge_tent", RidgeTent()), ("storm_tent", StormTent()), ("storm_tent_torn", TornTent()), ("agnes_log", Log()), ("record", Record()), ("lit_stove", Stove(isLit: true)),
        ("dead_stove", Stove(isLit: false)), ("oil_drum", OilDrum()), ("sledge", Sledge()), ("bedrolls", Bedrolls()), ("camp_table", CampTable()),
        .. Ball(),
    ];

    /// <summary>Draws what is left of a tent.</summary>
    static Sprite TornTent() => Prop(m =>
    {
        Material cloth = new(Palette.Leather, Lift: .02f, Grain: Weave);
        m.Part(.08f).Blob(new(-.3f, .1f, .06f), new(.86f, .42f, .1f), cloth).Blob(new(.5f, -.1f, .05f), new(.7f, .36f, .08f), cloth with { Lift = -.2f })
            .Part(.04f).Blob(new(.05f, -.26f, .1f), new(.5f, .16f, .07f), cloth with { Lift = -.04f });
        m.Part().Limb(new(-.9f, .2f, .06f), new(.3f, .3f, .3f), .035f, .03f, Oak).Part().Limb(new(.2f, -.4f, .05f), new(1.1f, .05f, .14f), .035f, .03f, Oak)
            .Part().Limb(new(-1.1f, -.2f, .03f), new(-.4f, -.36f, .05f), .014f, .014f, Rope);
        m.Part(.05f).Blob(new(-.8f, -.14f, .06f), new(.3f, .16f, .07f), Snow).Blob(new(.9f, .2f, .05f), new(.34f, .16f, .07f), Snow);
    });

    /// <summary>Draws the expedition's book, open, with a pencil on it.</summary>
    static Sprite Log() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .2f), new(.7f, .5f, .4f), Deal, round: .02f).Part().Box(new(0, -.26f, .2f), new(.5f, .01f, .08f), Oak, round: 0);
        m.Part().Box(new(0, -.02f, .43f), new(.56f, .36f, .05f), new Material(Palette.Leather), round: .01f).Part().Box(new(-.13f, -.02f, .47f), new(.25f, .32f, .04f), Paper, .01f)
            .Part().Box(new(.13f, -.02f, .47f), new(.25f, .32f, .04f), Paper with { Lift = .08f }, round: .01f);
        for (int i = 0; i < 4; i++) m.Mark(new(-.13f, -.1f + i * .07f, .5f), Palette.Night[2], 5, 1);
        m.Part().Limb(new(.04f, -.1f, .5f), new(.22f, .06f, .5f), .018f, .012f, new Material(Palette.Gold));
    }, size: 96);

    static Sprite Record() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, .02f), new(0, 0, .05f), .3f, .3f, new Material(Palette.Night, Gloss: .5f, Lift: .04f))
            .Part().Cone(new(0, 0, .05f), new(0, 0, .06f), .12f, .12f, new Material(Palette.Blood, Lift: .1f)).Mark(new(0, 0, .07f), Palette.Bone[5], 2, 1);
    }, size: 64);

    static float Weave(Vector3 p) => .04f * Sin(p.X * 9 + p.Y * 5) + .03f * Sin(p.Z * 17);

    /// <summary>Draws a tent that is lit from within, with or without the shadow of a woman who writes.</summary>
    static Sprite RidgeTent() => Prop(m =>
    {
        Vector3 along = new(Cos(.42f), Sin(.42f), 0), side = new(along.Y, -along.X, 0), up = new(0, 0, 1.62f);
        Vector3 front = -along * 1.32f, back = along * 1.32f, top = front + up, end = back + up, low = side * .98f;
        float Inner(Vector3 p) // p from the front end of the ridge
        {
            float u = Vector3.Dot(p, along),
                z = 1.62f + p.Z,
                far = Sqrt((u - 1.5f) * (u - 1.5f) + (z - .62f) * (z - .62f) * 1.4f),
                dim = .34f - .30f * far;
            bool head = (u - 1.02f) * (u - 1.02f) + (z - .98f) * (z - .98f) < .021f,
                nose = Abs(z - .95f) < .03f && u is > 1.1f and < 1.2f,
                bun = (u - .85f) * (u - .85f) + (z - 1.04f) * (z - 1.04f) < .009f,
                neck = Abs(u - .98f) < .05f && z is > .76f and < .9f;
            bool body = z is > .06f and < .8f && Abs(u - .95f) < .1f + .14f * Sqrt(.8f - z),
                arm = Abs(z - .56f + (u - 1.2f) * .25f) < .05f && u is > 1 and < 1.46f,
                table = z is > .38f and < .45f && u is > 1.3f and < 2.0f || z < .4f && Abs(u - 1.9f) < .03f;
            return head || nose || bun || neck || body || arm || table ? -.3f : dim;
        }
        Material lit = new(Palette.Gold, Gloss: 0, Glow: .62f, Lift: -.14f, Inner), shade = new(Palette.Khaki, Lift: -.22f);
        m.Part().SkinWorld(top, end, back + low, lit, thick: .03f).SkinWorld(top, back + low, front + low, lit, thick: .03f);
        m.Part().SkinWorld(top, end, back - low, shade).SkinWorld(top, back - low, front - low, shade);
        // what is seen through the slit
        m.Part().SkinWorld(front + along * .2f + up * .9f, front + along * .2f + low * .9f, front + along * .2f - low * .9f, new Material(Palette.Flame, Glow: 1, Lift: -.02f));
        m.Part().SkinWorld(top, front + low, front + low * .3f - along * .06f, new Material(Palette.Gold, Gloss: 0, Glow: .3f, Lift: -.3f), thick: .03f)
            .Part().SkinWorld(top, front - low, front - low * .24f - along * .06f, new Material(Palette.Gold, Gloss: 0, Glow: .3f, Lift: -.36f), thick: .03f);
        m.Part().Limb(top - along * .02f - up * .05f, top + new Vector3(0, 0, .28f), .035f, .03f, Oak).Part().Limb(end, end + new Vector3(0, 0, .24f), .035f, .03f, Oak);
        foreach (var (from, to) in ((Vector3, Vector3)[])[(top + new Vector3(0, 0, .16f), front - along * .75f), (end + new Vector3(0, 0, .14f), back + along * .6f)])
            m.Part().Limb(from, to, .014f, .014f, Rope).Part().Limb(to, to + new Vector3(0, 0, .14f), .035f, .02f, Oak);
        m.Part(.09f);
        for (int i = 0; i < 8; i++) m.Blob(Lerp(front, back, i / 7f) + low * 1.03f, new(.34f, .15f + .06f * Surface.Hash(i, 4), .06f + .1f * Surface.Hash(i, 3)), Snow);
        m.Part(.05f);
        for (int i = 0; i < 7; i++) m.Blob(Lerp(top, end, .16f + i * .12f) + new Vector3(0, .03f, -.02f), new(.24f, .1f, .05f + .05f * Surface.Hash(i, 5)), Snow);
    }, size: 224);

    /// <summary>Draws a tent of four poles and a cloth, which hides units behind it.</summary>
    static Sprite StormTent() => Prop(m =>
    {
        Vector3 top = new(0, 0, 2.05f);
        Vector3[] feet = [new(-1.2f, -.42f, 0), new(.5f, -.8f, 0), new(1.25f, .3f, 0), new(-.5f, .7f, 0)];
        Material lit = new(Palette.Gold, 0, .5f, -.12f, p => .26f - .42f * Sqrt((p.X + .2f) * (p.X + .2f) + (p.Z + 1.45f) * (p.Z + 1.45f)) - (Abs(p.Z + .9f) < .03f ? .12f : 0)),
            dim = new(Palette.Gold, Gloss: 0, Glow: .32f, Lift: -.3f);
        m.Part().SkinWorld(top, feet[0], feet[1], lit, thick: .03f).Part().SkinWorld(top, feet[1], feet[2], dim, thick: .03f)
            .Part().SkinWorld(top, feet[2], feet[3], Canvas).SkinWorld(top, feet[3], feet[0], Canvas);
        foreach (var foot in feet) m.Part().Limb(foot, top + (top - foot) * .12f, .035f, .03f, Oak);
        m.Part().Cone(new(-.32f, -.62f, .36f), new(-.36f, -.78f, .34f), .2f, .24f, Canvas); // the sleeve one crawls through
        m.Part().Box(new(.16f, -.5f, 1.12f), new(.2f, .03f, .18f), new Material(Palette.Blood, Lift: -.04f), round: 0);
        m.Part(.09f);
        for (int i = 0; i < 6; i++) m.Blob(Lerp(feet[0], feet[1], i / 5f) - new Vector3(0, .04f, 0), new(.3f, .15f, .06f + .1f * Surface.Hash(i, 3)), Snow);
        for (int i = 0; i < 8; i++) m.Blob(Lerp(feet[1], feet[2], i / 7f), new(.24f, .2f, .05f + .08f * Surface.Hash(i, 5)), Snow);
    }, size: 192);

    /// <summary>Draws an oil stove with a kettle. Without fire it is frozen over.</summary>
    static Sprite Stove(bool isLit) => Prop(m =>
    {
        Workshop.Legs(m, .24f, .16f, .2f, Iron, thick: .045f);
        m.Part(.03f).Cone(new(0, 0, .18f), new(0, 0, .78f), .36f, .33f, Iron).Part().Cone(new(0, 0, .76f), new(0, 0, .84f), .41f, .41f, Iron);
        m.Part().Limb(new(.12f, .14f, .84f), new(.12f, .14f, 1.5f), .075f, .075f, Iron).Limb(new(.12f, .14f, 1.5f), new(.3f, .18f, 1.76f), .075f, .075f, Iron)
            .Part().Cone(new(.3f, .18f, 1.78f), new(.32f, .19f, 1.86f), .13f, .04f, Iron);
        m.Part().Box(new(0, -.33f, .46f), new(.36f, .08f, .3f), isLit ? Fire : Dark, round: .02f);
        for (int i = -1; i < 2; i++) m.Part().Box(new(i * .1f, -.39f, .46f), new(.025f, .04f, .32f), Iron, round: 0);
        m.Part(.02f).Blob(new(-.14f, -.06f, .97f), new(.15f, .14f, .13f), Tin).Limb(new(-.26f, -.08f, .95f), new(-.38f, -.1f, 1.06f), .03f, .02f, Tin)
            .Part().Tube([new(-.24f, -.06f, 1.05f), new(-.14f, -.06f, 1.2f), new(-.04f, -.06f, 1.05f)], .018f, .018f, Iron);
        if (isLit)
        {
            m.Part().Cone(new(0, 0, .62f), new(0, 0, .66f), .352f, .35f, Hot);
            m.Part(.02f).Limb(new(-.08f, -.4f, .36f), new(-.08f, -.4f, .56f), .05f, .01f, Fire).Limb(new(.07f, -.4f, .36f), new(.07f, -.4f, .5f), .045f, .01f, Fire);
            return;
        }
        m.Part(.04f).Blob(new(0, 0, .86f), new(.36f, .34f, .07f), Snow).Blob(new(-.14f, -.06f, 1.1f), new(.14f, .12f, .05f), Snow)
            .Part(.04f).Blob(new(.1f, -.3f, .02f), new(.4f, .2f, .1f), Snow);
        for (int i = 0; i < 7; i++)
            m.Part().Limb(new(-.34f + i * .11f, -.3f - .06f * Sin(i * PI / 6), .78f),
                new(-.34f + i * .11f, -.3f - .06f * Sin(i * PI / 6), .6f - .16f * Surface.Hash(i, 3)), .035f, .006f, Ice);
    });

    static Sprite OilDrum() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .92f), .33f, .33f, new Material(Palette.Blood, Gloss: .25f, Lift: -.04f, Grain: Workshop.Worn));
        foreach (float z in (float[])[.03f, .32f, .61f, .9f]) m.Part().Cone(new(0, 0, z), new(0, 0, z + .05f), .36f, .36f, new Material(Palette.Blood, Gloss: .2f, Lift: -.1f));
        m.Part().Box(new(-.04f, -.33f, .47f), new(.28f, .05f, .2f), new Material(Palette.Gold, Lift: .05f), round: 0).Mark(new(-.04f, -.37f, .47f), Palette.Ink, 5, 2)
            .Part().Cone(new(.1f, -.08f, .95f), new(.1f, -.08f, 1.0f), .06f, .06f, Brass);
        m.Part(.04f).Blob(new(-.1f, .06f, .95f), new(.22f, .2f, .06f), Snow).Part(.04f).Blob(new(-.2f, -.28f, .02f), new(.26f, .14f, .08f), Snow);
    });

    /// <summary>Draws a loaded sledge.</summary>
    static Sprite Sledge() => Prop(m =>
    {
        foreach (float y in (float[])[-.3f, .3f])
        {
            m.Part(.02f).Tube([new(-1.15f, y, .05f), new(.7f, y, .05f), new(1.05f, y, .14f), new(1.24f, y, .36f), new(1.18f, y, .6f)], .045f, .035f, Deal);
            for (int i = 0; i < 4; i++) m.Part().Limb(new(-.95f + i * .5f, y, .06f), new(-.95f + i * .5f, y, .3f), .03f, .03f, Oak);
        }
        m.Part().Box(new(-.2f, 0, .31f), new(1.9f, .74f, .05f), Deal, round: .01f).Part().Limb(new(1.18f, -.3f, .6f), new(1.18f, .3f, .6f), .03f, .03f, Deal);
        m.Part().Box(new(-.75f, .02f, .56f), new(.62f, .58f, .46f), Oak, round: .02f).Part().Box(new(-.75f, -.28f, .58f), new(.3f, .03f, .16f), Paper, round: 0);
        m.Part(.1f).Blob(new(-.05f, .02f, .55f), new(.42f, .32f, .26f), Canvas).Blob(new(.36f, .02f, .5f), new(.34f, .3f, .2f), Canvas);
        foreach (float x in (float[])[-.1f, .3f]) m.Part().Tube([new(x, -.34f, .34f), new(x, -.27f, .68f), new(x, .02f, .84f), new(x, .3f, .66f)], .022f, .022f, Rope);
        m.Part().Limb(new(-1.0f, -.2f, .84f), new(.75f, -.14f, .86f), .03f, .02f, Deal).Part().Limb(new(-1.0f, -.08f, .84f), new(.75f, -.04f, .88f), .03f, .02f, Deal); // skis
        m.Part().Limb(new(-.55f, .25f, .8f), new(-1.15f, .2f, 1.0f), .025f, .025f, Oak).Part().Box(new(-1.24f, .2f, 1.03f), new(.24f, .05f, .26f), Tin, round: .02f);
        m.Part(.06f).Blob(new(-.8f, .1f, .8f), new(.3f, .24f, .07f), Snow).Blob(new(.1f, .1f, .8f), new(.3f, .2f, .06f), Snow)
            .Part(.06f).Blob(new(-.9f, -.36f, .02f), new(.4f, .14f, .1f), Snow).Blob(new(-.2f, -.38f, .02f), new(.4f, .12f, .07f), Snow);
    }, size: 192);

    /// <summary>Draws two bedrolls that are buttoned together.</summary>
    static Sprite Bedrolls() => Prop(m =>
    {
        m.Part(.05f).Box(new(0, 0, .05f), new(1.9f, 1.0f, .08f), new Material(Palette.Fur, Lift: -.08f), round: .04f);
        m.Part(.06f).Blob(new(.12f, .2f, .12f), new(.8f, .24f, .13f), Wool).Part(.06f).Blob(new(.12f, -.22f, .12f), new(.8f, .24f, .13f), new Material(Palette.Night, Lift: .04f));
        foreach (float y in (float[])[.22f, -.22f]) m.Part(.04f).Blob(new(-.72f, y, .15f), new(.18f, .19f, .1f), new Material(Palette.Pale, Lift: -.06f));
        for (int i = 0; i < 6; i++) m.Mark(new(-.4f + i * .22f, -.01f, .24f), Palette.Gold[4], 2, 2);
        m.Part().Box(new(.62f, .2f, .26f), new(.26f, .3f, .03f), new Material(Palette.Khaki), round: 0)
            .Part().Box(new(.4f, -.2f, .27f), new(.2f, .16f, .05f), new Material(Palette.Leather), round: 0);
    });

    /// <summary>Draws a table with two cups, of which one steams.</summary>
    static Sprite CampTable() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .62f, -.2f, .02f), new(s * .5f, .2f, .62f), .03f, .03f, Oak).Part().Limb(new(s * .62f, .2f, .02f), new(s * .5f, -.2f, .62f), .03f, .03f, Oak);
        m.Part().Box(new(0, 0, .66f), new(1.56f, .66f, .06f), Deal, round: .01f).Part().Box(new(-.2f, .02f, .7f), new(.8f, .46f, .02f), Paper, round: 0);
        m.Mark(new(-.4f, .06f, .72f), Palette.Frost[2], 6, 2).Mark(new(-.14f, -.02f, .72f), Palette.Blood[3], 2, 2).Mark(new(-.26f, .02f, .72f), Palette.Leather[2], 4, 1)
            .Mark(new(-.02f, .1f, .72f), Palette.Leather[2], 3, 1);
        foreach (float x in (float[])[.28f, .5f])
            m.Part().Cone(new(x, -.14f, .69f), new(x, -.14f, .84f), .07f, .085f, new Material(Palette.Frost, Gloss: .3f, Lift: .1f))
                .Part().Cone(new(x, -.14f, .84f), new(x, -.14f, .845f), .06f, .06f, new Material(Palette.Leather, Lift: -.1f));
        m.Part().Cone(new(.6f, .18f, .69f), new(.6f, .18f, .75f), .09f, .09f, Iron).Part().Cone(new(.6f, .18f, .75f), new(.6f, .18f, .98f), .065f, .05f, Lamp)
            .Part().Cone(new(.6f, .18f, .98f), new(.6f, .18f, 1.05f), .09f, .03f, Iron);
        m.Part().Box(new(-.66f, -.14f, .74f), new(.16f, .24f, .09f), new Material(Palette.Leather), round: .01f);
        m.Part().Box(new(-.3f, -.62f, .3f), new(.42f, .34f, .05f), Canvas, round: .01f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(-.3f + s * .18f, -.76f, .02f), new(-.3f - s * .18f, -.5f, .3f), .02f, .02f, Oak);
    });
}
