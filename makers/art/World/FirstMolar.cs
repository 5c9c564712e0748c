namespace Art.World;

/// <summary>A molar as large as a cupboard.</summary>
static class FirstMolar
{
    public static Sprite Molar() => Prop(m =>
    {
        Material enamel = new(Palette.Bone, Gloss: .7f, Glow: .10f, Lift: .10f, Workshop.Worn),
            root = new(Palette.Straw, Gloss: .3f, Lift: .06f),
            gold = new(Palette.Gold, Gloss: .8f, Glow: .2f, Lift: .04f),
            green = new(Palette.Teal, Gloss: .3f, Lift: -.14f),
            brass = new(Palette.Gold, Gloss: .5f, Lift: -.06f),
            plush = new(Palette.Blood, Gloss: .1f, Lift: -.02f),
            rot = new(Palette.Night, Lift: -.3f),
            eye = new(Palette.Jade, Glow: 1, Lift: .16f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .26f), 1.36f, 1.24f, green, flat: .62f, round: .03f).Part().Cone(new(0, 0, .24f), new(0, 0, .32f), 1.28f, 1.28f, brass, flat: .62f)
            .Part(.05f).Blob(new(0, 0, .40f), new(1.12f, .64f, .20f), plush);
        foreach (var (x, y, lean) in ((float, float, float)[])[(-.52f, .16f, -.16f), (.50f, .18f, .18f), (-.34f, -.24f, -.10f), (.40f, -.22f, .12f)])
            m.Part(.12f).Limb(new(x, y, 1.5f), new(x + lean, y, .46f), .36f, .12f, root);
        m.Part(.18f).Blob(new(0, 0, 1.92f), new(.98f, .64f, .62f), enamel);
        foreach (var (x, y) in ((float, float)[])[(-.50f, .22f), (.48f, .22f), (-.46f, -.22f)]) m.Part(.12f).Blob(new(x, y, 2.40f), new(.40f, .32f, .30f), enamel);
        m.Part(.10f).Blob(new(.46f, -.22f, 2.40f), new(.44f, .36f, .32f), gold).Limb(new(.62f, -.40f, 2.3f), new(.66f, -.42f, 1.9f), .24f, .14f, gold);
        // a furnished room in the hole
        m.Part(.02f).Blob(new(-.36f, -.60f, 1.94f), new(.24f, .10f, .28f), rot).Part().Ball(new(-.42f, -.66f, 1.98f), .05f, eye).Ball(new(-.28f, -.66f, 1.98f), .05f, eye);
        m.Part().Box(new(0, -.84f, .15f), new(.60f, .05f, .16f), brass, round: .01f).Mark(new(0, -.90f, .15f), Palette.Ink, 8, 1);
    }, size: 224);
}
