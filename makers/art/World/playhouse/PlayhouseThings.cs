namespace Art.World;

/// <summary>Things in the playhouse: instruments, ropes, a poster, a winch and a paper dragon. The staff and the furniture are in the other file.</summary>
public static partial class PlayhouseThings
{
    static readonly Material Gilt = YellowPlayhouse.Gilt, Iron = YellowPlayhouse.Iron, Deal = YellowPlayhouse.Deal, Plush = YellowPlayhouse.Plush, Rope = YellowPlayhouse.Rope,
        Lime = YellowPlayhouse.Lime, Sack = YellowPlayhouse.Sack,
        Walnut = new(Palette.Wood, Gloss: .12f, Lift: -.08f, Grain: Workshop.Planks), Copper = new(Palette.Leather, .5f, Lift: -.02f), Paper = new(Palette.Bone, Lift: -.02f),
        Hide = new(Palette.Bone, Lift: -.22f), Black = new(Palette.Night, Gloss: .2f, Lift: .04f),
        Bulb = new(Palette.Flame, Glow: 1, Lift: .26f);

    public static (string, Sprite)[] All() =>
    [
        ("costume_rack", CostumeRack(1)), ("costume_rack2", CostumeRack(4)), ("tall_mirror", TallMirror()), ("dressing_table", DressingTable(10, hasJewels: true)),
        .. Enumerable.Range(0, 10).Select(bulbs => ($"dressing_table_lit{bulbs}", DressingTable(bulbs, hasJewels: false))), ("music_stand", MusicStand()), ("podium", Podium()),
        ("timpani", Timpani()),
        ("cloak_counter", CloakCounter()), ("coat_rail", CoatRail()), ("stage_rail", StageRail()), ("batten", Batten()), ("box_seats", BoxSeats()),
        ("poster", Poster().Centred()), ("cue_whisper", CueWhisper()), ("stage_winch", StageWinch()), ("paper_dragon", PaperDragon()), ("double_bass", DoubleBass()),
        ("rope_bolt", RopeBolt()), ("doorkeeper", Doorkeeper()), ("doorkeeper_clap", Awake(0)), ("doorkeeper_clap2", Awake(1)), ("prompter", Prompter()),
    ];

    /// <summary>Draws a music stand with its page.</summary>
    static Sprite MusicStand() => Prop(m =>
    {
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .26f), new(.24f * Cos(i * 2.1f + .5f), .22f * Sin(i * 2.1f + .5f), .03f), .025f, .03f, Iron);
        m.Part().Limb(new(0, 0, .2f), new(0, 0, .98f), .03f, .025f, Iron).Part().Box(new(0, -.04f, 1.02f), new(.66f, .10f, .44f), Black, round: .02f)
            .Part().Box(new(-.14f, -.11f, 1.04f), new(.26f, .03f, .34f), Paper, round: 0).Part().Box(new(.14f, -.11f, 1.04f), new(.26f, .03f, .34f), Paper, round: 0);
        for (int i = 0; i < 4; i++)
            m.Mark(new(-.14f, -.14f, 1.16f - i * .08f), Palette.Felt[i % 2 == 0 ? 1 : 2], 6, 1).Mark(new(.14f, -.14f, 1.16f - i * .08f), Palette.Felt[i % 2 == 0 ? 2 : 1], 6, 1);
        m.Part().Tube([new(0, .02f, 1.22f), new(0, -.04f, 1.36f), new(0, -.14f, 1.36f)], .02f, .02f, Iron)
            .Part().Cone(new(-.12f, -.16f, 1.33f), new(.12f, -.16f, 1.33f), .05f, .05f, Gilt).Part().Limb(new(-.09f, -.18f, 1.29f), new(.09f, -.18f, 1.29f), .03f, .03f, Lime);
    }, size: 96);

    static Sprite Podium() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .10f), new(1.5f, .9f, .20f), Gilt, round: .03f).Part().Box(new(0, .04f, .26f), new(1.26f, .72f, .16f), Walnut, round: .03f)
            .Part().Box(new(0, .04f, .35f), new(1.10f, .60f, .04f), Plush, round: .02f);
        for (int i = -2; i <= 2; i++) m.Part().Ball(new(i * .28f, -.46f, .11f), .05f, Gilt);
        m.Part().Limb(new(.1f, -.02f, .40f), new(.42f, .1f, .41f), .02f, .014f, Paper).Part().Ball(new(.09f, -.02f, .40f), .035f, Sack);
    }, size: 96);

    static Sprite Timpani() => Prop(m =>
    {
        foreach (var (x, y, r) in ((float, float, float)[])[(.50f, .10f, .50f), (-.48f, -.08f, .44f)])
        {
            foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(x + side * r * .5f, y - .14f, .30f), new(x + side * r * .8f, y - .2f, .03f), .035f, .03f, Iron);
            m.Part(.03f).Blob(new(x, y, .62f), new(r, r * .96f, .46f), Copper).Part().Cone(new(x, y, .70f), new(x, y, .78f), r + .04f, r + .04f, Gilt)
                .Part().Cone(new(x, y, .77f), new(x, y, .81f), r - .03f, r - .03f, Hide);
            for (int i = 0; i < 6; i++)
                m.Part().Limb(new(x + (r + .05f) * Cos(i * 1.05f), y + (r + .05f) * Sin(i * 1.05f), .70f),
                    new(x + (r + .05f) * Cos(i * 1.05f), y + (r + .05f) * Sin(i * 1.05f), .88f), .02f, .025f, Gilt);
        }
        m.Part().Limb(new(-.62f, -.2f, .86f), new(-.16f, .02f, .88f), .016f, .016f, Deal).Part().Ball(new(-.64f, -.21f, .87f), .06f, Paper)
            .Part().Limb(new(.34f, .0f, .86f), new(.8f, .2f, .88f), .016f, .016f, Deal).Part().Ball(new(.32f, -.01f, .87f), .06f, Paper);
    }, size: 128);

    static Sprite StageRail() => Prop(m =>
    {
        Material brass = new(Palette.Gold, Gloss: .4f, Lift: -.16f);
        for (int i = 0; i < 3; i++)
            m.Part().Cone(new(-1.4f + i * 1.4f, 0, 0), new(-1.4f + i * 1.4f, 0, .07f), .13f, .10f, brass)
                .Part().Limb(new(-1.4f + i * 1.4f, 0, .06f), new(-1.4f + i * 1.4f, 0, .96f), .04f, .04f, brass).Part().Ball(new(-1.4f + i * 1.4f, 0, 1.04f), .08f, brass);
        for (int i = 0; i < 2; i++) // velvet ropes
        {
            float from = -1.4f + i * 1.4f;
            m.Part().Tube([.. Enumerable.Range(0, 8).Select(k => new Vector3(from + k * .2f, -.02f, .90f - .32f * Sin(k * PI / 7)))], .055f, .055f, Plush);
        }
    });

    /// <summary>Draws a rope that bars a side door, from wall to post and back.</summary>
    static Sprite RopeBolt() => Prop(m =>
    {
        foreach (float y in (float[])[-.72f, .72f]) m.Part().Limb(new(0, y, 0), new(0, y, 1.06f), .07f, .06f, Deal).Part().Ball(new(0, y, 1.12f), .09f, Iron);
        for (int i = 0; i < 3; i++)
            m.Part().Tube([.. Enumerable.Range(0, 8).Select(k => new Vector3(.26f * (i - 1) * Sin(k * PI / 7), -.72f + k * .206f, .92f - .26f * i - .18f * Sin(k * PI / 7)))],
                .06f, .06f, Rope);
        m.Part().Ball(new(.02f, .02f, .62f), .11f, Rope).Part().Limb(new(.02f, .02f, .62f), new(.12f, -.08f, .26f), .04f, .05f, Rope);
    });

    /// <summary>Draws a rolled-up backcloth on its pole, low enough to be stepped over.</summary>
    static Sprite Batten() => Prop(m =>
    {
        Material sky = new(Palette.Ooze, Lift: .10f, Grain: p => (p.X * .9f + 20) % 1.3f < .10f ? .16f : Surface.Noise(p.X * 14 + 300, p.Z * 30 + 60, 9, 4) > .68f ? .10f : 0);
        m.Part().Limb(new(-2.0f, 0, .30f), new(2.0f, 0, .30f), .055f, .055f, Deal).Part(.02f).Limb(new(-1.74f, 0, .28f), new(1.74f, 0, .28f), .20f, .20f, sky);
        for (int i = 0; i < 4; i++) m.Part().Cone(new(-1.38f + i * .92f, 0, .28f), new(-1.32f + i * .92f, 0, .28f), .215f, .215f, Rope);
        foreach (float x in (float[])[-1.9f, 1.9f]) m.Part().Box(new(x, 0, .11f), new(.14f, .50f, .22f), Deal, round: .02f);
    }, size: 192);

    static Sprite Poster() => Surface.Paint(34, 46, Surface.Upright, (x, y) =>
    {
        float u = x - 16.5f, edge = Min(Min(x, 33 - x), Min(y, 45 - y)), mask = u * u / 52 + (y - 20f) * (y - 20f) / 76;
        if (edge < 1 && Surface.Hash(x, y, 5) > .7f) return default;
        if (edge is > 1 and < 3) return new(Palette.Blood, .46f);
        if (y is > 5 and < 12 && Abs(u) < 8 && y > 11 - 5 * Abs(Cos(u * PI / 5.4f))) return new(Palette.Night, .10f); // a crown
        if (mask < 1)
        {
            bool isEye = Abs(Abs(u) - 3) < 1.3f && y is > 16 and < 21, isMouth = y is > 24 and < 26 && Abs(u) < 3;
            return isEye || isMouth ? new(Palette.Gold, .62f, Height: 0, Glow: .1f) : new(Palette.Night, .12f);
        }
        if (y is 32 or 33 or 34 && Abs(u) < 11 && x % 4 != 0) return new(Palette.Blood, .40f);
        if (y is 37 or 40 && Abs(u) < (y == 37 ? 9 : 6) && x % 3 != 1) return new(Palette.Night, .22f);
        return new(Palette.Gold, .66f - .006f * y, Height: .6f, Glow: .1f);
    });

    /// <summary>Draws a speaking tube with a brass mouth.</summary>
    static Sprite CueWhisper() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .06f), .15f, .11f, Iron).Part().Tube([new(0, 0, .04f), new(.02f, 0, .4f), new(0, 0, .74f), new(0, -.1f, .86f)], .035f, .04f, Gilt)
            .Part().Cone(new(0, -.08f, .86f), new(0, -.26f, .92f), .05f, .15f, Gilt).Part().Cone(new(0, -.24f, .915f), new(0, -.275f, .925f), .11f, .12f,
            new Material(Palette.Night, Lift: -.2f));
    }, size: 96);

    static Sprite StageWinch() => Workshop.FadeUp(Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(new(side * 1.0f, -.4f, .04f), new(side * 1.0f, 0, 1.14f), .08f, .07f, Deal)
                .Limb(new(side * 1.0f, .4f, .04f), new(side * 1.0f, 0, 1.14f), .08f, .07f, Deal).Part().Box(new(side * 1.0f, 0, .08f), new(.2f, 1.1f, .14f), Deal, round: .02f);
            for (int i = 0; i < 6; i++)
                m.Part().Limb(new(side * 1.2f, 0, 1.0f), new(side * 1.2f, .56f * Cos(i * 1.047f + .3f), 1.0f + .56f * Sin(i * 1.047f + .3f)), .035f, .04f, Gilt);
        }
        m.Part().Limb(new(-1.24f, 0, 1.0f), new(1.24f, 0, 1.0f), .07f, .07f, Iron).Part().Cone(new(-.86f, 0, 1.0f), new(.86f, 0, 1.0f), .34f, .34f, Deal);
        for (int i = 0; i < 9; i++) m.Part().Cone(new(-.60f + i * .13f, 0, 1.0f), new(-.50f + i * .13f, 0, 1.0f), .385f, .385f, Rope);
        foreach (float x in (float[])[-.42f, .30f]) m.Part().Limb(new(x, -.3f, 1.1f), new(x, .1f, 4.2f), .03f, .03f, Rope);
    }, size: 256), rows: 60);

    /// <summary>Draws a paper dragon, with the shoes of the two men in it.</summary>
    static Sprite PaperDragon() => Prop(m =>
    {
        Material skin = new(Palette.Moss, Gloss: .1f, Lift: -.20f, Grain: p => Sin(p.X * 26) * Sin((p.Z + p.Y) * 30) > .3f ? -.12f : 0),
            belly = new(Palette.Gold, Gloss: .1f, Lift: -.06f);
        for (int i = 0; i < 5; i++)
        {
            float x = .34f + i * .40f, z = .52f + .20f * Sin(i * 1.3f + .5f), r = .42f - .045f * i;
            m.Part().Cone(new(x - .17f, 0, z), new(x + .20f, 0, z + .02f), r, r * .9f, skin)
                .Part().Limb(new(x, 0, z + r * .9f), new(x + .08f, 0, z + r + .24f), .07f, .015f, Plush);
        }
        m.Part().Limb(new(2.2f, 0, .5f), new(2.66f, -.1f, .84f), .12f, .03f, skin).Part().Cone(new(2.6f, -.1f, .80f), new(2.82f, -.1f, 1.0f), .12f, .01f, Plush);
        m.Part(.06f).Blob(new(-.30f, -.04f, .98f), new(.44f, .36f, .32f), skin).Limb(new(-.5f, -.06f, 1.02f), new(-1.02f, -.12f, .94f), .25f, .17f, skin)
            .Part(.04f).Limb(new(-.46f, -.08f, .70f), new(-.96f, -.14f, .58f), .15f, .09f, skin);
        m.Part().Box(new(-.76f, -.12f, .76f), new(.5f, .2f, .12f), new Material(Palette.Flame, Glow: .9f, Lift: -.05f), round: .03f);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-.98f + i * .11f, -.28f, .84f), new(-.98f + i * .11f, -.29f, .72f), .035f, .01f, Paper);
        foreach (float y in (float[])[-.20f, .14f])
            m.Part().Ball(new(-.36f, y - .06f, 1.26f), .12f, new Material(Palette.Gold, Gloss: .4f, Glow: .7f, Lift: .2f))
                .Part().Limb(new(-.16f, y, 1.24f), new(.18f, y, 1.60f), .07f, .02f, belly);
        m.Mark(new(-.40f, -.40f, 1.28f), Palette.Ink, 2, 3);
        foreach (float x in (float[])[.30f, 1.34f])
            m.Part().Limb(new(x, -.16f, .36f), new(x - .04f, -.18f, .06f), .08f, .07f, Black)
                .Part().Limb(new(x - .04f, -.18f, .06f), new(x - .16f, -.22f, .05f), .06f, .05f, Black);
    }, size: 224);

    static Sprite DoubleBass() => Prop(m =>
    {
        Material wood = new(Palette.Leather, Gloss: .4f, Lift: .02f);
        m.Part(.10f).Blob(new(0, 0, .48f), new(.36f, .15f, .34f), wood).Blob(new(.02f, .02f, .96f), new(.27f, .13f, .28f), wood)
            .Part().Limb(new(.02f, -.04f, 1.1f), new(.05f, .06f, 1.92f), .045f, .035f, Black).Part(.02f).Ball(new(.05f, .06f, 1.98f), .07f, wood);
        m.Part().Box(new(0, -.15f, .56f), new(.20f, .04f, .05f), Paper, round: 0).Mark(new(-.17f, -.15f, .64f), Palette.Ink, 1, 4).Mark(new(.18f, -.15f, .64f), Palette.Ink, 1, 4);
        for (int i = 0; i < 2; i++) m.Part().Limb(new(-.03f + i * .06f, -.17f, .34f), new(.02f + i * .04f, -.02f, 1.8f), .008f, .008f, Paper);
        m.Part().Limb(new(.42f, -.16f, .04f), new(.26f, -.06f, 1.0f), .016f, .016f, Deal);
    }, size: 128);
}
