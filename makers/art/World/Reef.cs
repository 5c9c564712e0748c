namespace Art.World;

/// <summary>Things on the reef.</summary>
public static class Reef
{
    static readonly Material Rock = new(Palette.Stone, Gloss: .35f, Lift: -.14f, Grain: p => .06f * Sin(p.X * 27 + p.Z * 13)), Weed = new(Palette.Moss, Gloss: .3f, Lift: -.08f),
        Brass = new(Palette.Gold, Gloss: .3f), OldBrass = new(Palette.Gold, Gloss: .25f, Lift: -.16f), Iron = new(Palette.Steel, Gloss: .45f, Lift: -.18f),
        Planks = new(Palette.Wood, Lift: -.12f, Grain: p => .06f * Sin(p.X * 40)), Black = new(Palette.Night, Gloss: .3f, Lift: -.02f),
        Sea = new(Palette.Teal, Glow: .9f, Lift: .1f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f);

    public static (string, Sprite)[] All() =>
        [("reef_lamp", Lamp(isWhole: true, Sea)), ("reef_lamp_cracked0", Lamp(isWhole: true, Sea, 1)), ("reef_lamp_cracked1", Lamp(isWhole: true, Sea, 2)),
        ("reef_lamp_broken", Lamp(isWhole: false, Sea)), ("wireless", Wireless(isOn: false)),
        ("wireless_on", Wireless(isOn: true)), ("submarine", Submarine()), ("lifebelt", Lifebelt()), ("sailors_cap", SailorsCap()),
        ("tied_mug", TiedMug())];

    static Sprite Lamp(bool isWhole, Material glass, int cracks = 0) => Prop(m =>
    {
        m.Part(.08f).Blob(new(0, 0, .16f), new(.52f, .42f, .24f), Rock).Blob(new(-.26f, .08f, .1f), new(.28f, .26f, .18f), Rock)
            .Part(.03f).Blob(new(.2f, -.28f, .18f), new(.2f, .08f, .1f), Weed);
        m.Part().Limb(new(0, 0, .3f), new(isWhole ? 0 : .08f, 0, 1.06f), .07f, .055f, OldBrass);
        if (isWhole)
            m.Part().Cone(new(0, 0, 1.06f), new(0, 0, 1.12f), .22f, .24f, Brass).Part().Cone(new(0, 0, 1.14f), new(0, 0, 1.56f), .19f, .21f, glass)
                .Part().Cone(new(0, 0, 1.58f), new(0, 0, 1.8f), .27f, .05f, Brass).Cracks(new(0, -.22f, 1.35f), .17f, cracks);
        else m.Part().Cone(new(.08f, 0, 1.06f), new(.09f, 0, 1.12f), .22f, .24f, OldBrass)
            .Part().Limb(new(-.04f, 0, 1.12f), new(-.06f, 0, 1.3f), .02f, .01f, Iron).Limb(new(.2f, 0, 1.12f), new(.24f, 0, 1.24f), .02f, .01f, Iron);
    });

    static Sprite Lifebelt() => Prop(m =>
    {
        for (int i = 0; i < 16; i++)
        {
            float a = i * PI / 8;
            m.Part(.06f).Ball(new(.34f * Cos(a), .3f * Sin(a), .1f + .08f * Sin(a)), .13f, i % 4 == 0 ? new(Palette.Blood, Lift: .1f) : new(Palette.Bone, Lift: -.02f));
        }
        m.Part().Limb(new(.4f, -.2f, .05f), new(.8f, -.3f, .02f), .02f, .02f, Planks);
    });

    static Sprite SailorsCap() =>
        Prop(m => m.Part().Cone(new(0, 0, .02f), new(0, 0, .14f), .22f, .24f, Black).Part().Cone(new(0, 0, .14f), new(.02f, 0, .24f), .34f, .26f, new(Palette.Bone))
        .Part().Limb(new(.2f, -.1f, .06f), new(.46f, -.26f, .02f), .03f, .02f, Black));

    /// <summary>Draws a mug that is tied to a plank.</summary>
    static Sprite TiedMug() =>
        Prop(m => m.Part().Box(new(0, 0, .05f), new(.9f, .26f, .08f), Planks, round: .02f).Part().Cone(new(0, -.02f, .1f), new(0, -.02f, .36f), .12f, .13f, new(Palette.Bone))
        .Part().Ball(new(.16f, -.02f, .23f), .06f, new(Palette.Bone)).Part().Limb(new(-.14f, -.1f, .14f), new(.14f, -.12f, .16f), .025f, .025f, new(Palette.Blood)));

    /// <summary>Draws a wireless in what is left of a hut.</summary>
    static Sprite Wireless(bool isOn) => Prop(m =>
    {
        foreach (var (x, z) in ((float, float)[])[(-1.1f, 1.5f), (-.72f, 1.9f), (-.34f, 1.3f), (.34f, 1.7f), (.72f, 2.1f), (1.1f, 1.2f)])
            m.Part().Box(new(x, .5f, z / 2), new(.34f, .08f, z), Planks, round: .01f);
        m.Part().Box(new(0, .44f, .9f), new(2.4f, .06f, .1f), Planks, round: .01f).Part().Limb(new(1.16f, .5f, 0), new(1.16f, .5f, 2.9f), .04f, .02f, Iron);
        m.Part().Box(new(0, 0, .5f), new(1.3f, .56f, .08f), Planks, round: .02f);
        foreach (float x in (float[])[-.56f, .56f]) m.Part().Limb(new(x, 0, .5f), new(x, 0, .02f), .05f, .05f, Planks);
        m.Part().Box(new(-.1f, .04f, .84f), new(.9f, .4f, .6f), Black, round: .03f);
        for (int i = 0; i < 3; i++) m.Part().Cone(new(-.36f + .26f * i, -.17f, .72f), new(-.36f + .26f * i, -.2f, .72f), .075f, .075f, Brass);
        m.Part().Box(new(-.1f, -.17f, .98f), new(.6f, .02f, .16f), isOn ? Fire : new(Palette.Flame, Glow: .3f, Lift: -.2f), round: 0)
            .Part(.01f).Cone(new(.52f, -.06f, .56f), new(.52f, -.06f, .6f), .09f, .08f, Brass).Limb(new(.52f, -.06f, .6f), new(.52f, -.06f, .84f), .02f, .02f, Brass)
            .Ball(new(.52f, -.08f, .9f), .07f, Brass);
        if (isOn) m.Part().Ball(new(1.16f, .5f, 2.96f), .07f, Fire);
    }, size: 200, pitch: 24);

    static Sprite Submarine() => Prop(m =>
    {
        m.Part(.1f).Blob(new(0, 0, .1f), new(3.0f, .5f, .34f), Iron).Part(.04f).Cone(new(-.2f, 0, .3f), new(-.2f, 0, 1.3f), .62f, .5f, Iron, flat: .6f)
            .Part().Cone(new(-.2f, 0, 1.3f), new(-.2f, 0, 1.38f), .56f, .56f, OldBrass, flat: .6f);
        m.Part().Limb(new(-.4f, 0, 1.3f), new(-.4f, 0, 2.3f), .05f, .04f, Iron).Limb(new(-.4f, 0, 2.3f), new(-.24f, -.08f, 2.34f), .05f, .04f, Iron)
            .Part().Limb(new(.1f, 0, 1.3f), new(.1f, 0, 1.9f), .03f, .03f, Iron);
        m.Part().Ball(new(.1f, -.06f, 1.98f), .12f, Fire).Part().Cone(new(1.5f, 0, .3f), new(1.5f, 0, .52f), .16f, .14f, Iron)
            .Part().Limb(new(1.5f, 0, .5f), new(2.1f, 0, .62f), .045f, .04f, Iron);
        for (int i = 0; i < 3; i++) m.Part().Ball(new(-.46f + .24f * i, -.34f, .86f), .05f, Fire);
    }, size: 260, pitch: 18);
}
