namespace Art.World;

/// <summary>Doors of R'lyeh: those between the slabs, and those of the ship.</summary>
public static class RlyehDoors
{
    static readonly Ramp Abyss = Rlyeh.Abyss;

    static readonly Material Dark = new(Palette.Night, Lift: -1), Moss = new(Palette.Moss, Lift: -.14f), Drowned = new(Abyss, Gloss: .3f, Lift: -.02f, Grain: Workshop.Worn),
        Deep = new(Abyss, Gloss: .3f, Lift: -.12f, Grain: Workshop.Worn), Eye = new(Palette.Eerie, Gloss: .4f, Glow: 1, Lift: .1f),
        Enamel = new(Palette.Bone, Gloss: .2f, Lift: -.12f), White = new(Palette.Bone, Gloss: .2f, Lift: -.04f), Brass = new(Palette.Gold, Gloss: .4f, Lift: -.06f),
        Daybreak = new(Rlyeh.Dawn, Gloss: .3f, Glow: .8f, Lift: .14f);

    public static IEnumerable<(string, Sprite)> All() => [.. Doors.Theme("slabs", Drowned, Deep, Eye, Slabs), .. Doors.Theme("promenade", Enamel, White, Brass, Promenade)];

    /// <summary>Draws a door between slabs, ajar on the side where its hinges are.</summary>
    static void Slabs(Model m, bool open)
    {
        m.Part().Box(new(0, .12f, .97f), new(1.62f, .02f, 1.94f), open ? Dark : Daybreak, round: 0);
        // steps, up or down
        for (int i = 0; i < 6 && open; i++)
            m.Part().Box(new(.04f * i, .09f, .14f + .25f * i), new(1.56f - .17f * i, .03f, .22f), new Material(Abyss, Lift: -.12f - .07f * i), round: .01f);
        m.At(Frame.World.Move(-.98f, 0, 0).Turn(roll: .09f)).Part().Box(new(0, 0, 1.1f), new(.40f, .34f, 2.3f), Drowned, round: .05f);
        m.At(Frame.World.Move(1.0f, 0, 0).Turn(roll: .05f)).Part().Box(new(0, 0, 1.14f), new(.34f, .32f, 2.36f), Drowned, round: .05f);
        if (!open)
        {
            m.At(Frame.World.Move(.13f, 0, 0).Turn(roll: .04f)).Part().Box(new(0, 0, .98f), new(1.30f, .12f, 1.9f), Deep, round: .03f)
                .Part().Box(new(0, -.07f, .98f), new(1.04f, .03f, 1.6f), Drowned, round: .04f);
            for (int i = 0; i < 20; i++) m.Part(.02f).Ball(new(.05f + .021f * i * Cos(i * .62f), -.1f, 1.04f + .026f * i * Sin(i * .62f)), .045f, Deep); // a shell
            m.Part().Ball(new(.05f, -.14f, 1.04f), .08f, Eye);
        }
        m.At(Frame.World.Move(.04f, -.02f, 2.24f).Turn(roll: -.06f)).Part().Box(default, new(2.7f, .42f, .36f), Drowned, round: .06f)
            .Part().Box(new(-.3f, -.02f, .24f), new(1.5f, .34f, .16f), Deep, round: .05f);
        m.At(Frame.World);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-1.1f + i * .13f, -.22f, 0), new(-1.14f + i * .15f, -.22f, .26f + .16f * (i % 3)), .03f, .01f, Moss);
    }

    /// <summary>Draws a white door with two portholes.</summary>
    static void Promenade(Model m, bool open)
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * .93f, 0, 1.06f), new(.22f, .22f, 2.12f), Enamel, round: .03f).Part().Box(new(side * .93f, -.02f, .10f), new(.28f, .26f, .2f), Brass, .02f);
        Gates.Behind(m);
        // a carpet behind the open door
        for (int i = 0; i < 4 && open; i++) m.Part().Box(new(0, .10f, .12f + .22f * i), new(.84f - .16f * i, .02f, .22f), new Material(Palette.Blood, Lift: -.24f - .06f * i), 0);
        if (open) m.Part().Ball(new(0, .08f, 1.42f), .09f, new Material(Palette.Gold, Gloss: .3f, Glow: .9f, Lift: .06f));
        foreach (int side in (int[])[-1, 1])
        {
            if (open)
            {
                m.Part().Box(new(side * .76f, .04f, .97f), new(.10f, .12f, 1.92f), White, round: .01f);
                continue;
            }
            m.Part().Box(new(side * .405f, 0, .97f), new(.79f, .10f, 1.94f), White, round: .02f).Part().Box(new(side * .405f, -.06f, .52f), new(.54f, .03f, .62f), Enamel, .02f)
                .Part().Box(new(side * .405f, -.07f, .12f), new(.72f, .03f, .16f), Brass, round: .01f);
            m.Part().Cone(new(side * .405f, -.04f, 1.36f), new(side * .405f, -.12f, 1.36f), .25f, .24f, Brass)
                .Part().Cone(new(side * .405f, -.10f, 1.36f), new(side * .405f, -.14f, 1.36f), .17f, .17f, Daybreak).Part().Ball(new(side * .09f, -.12f, .95f), .055f, Brass);
        }
        m.Part().Box(new(0, -.03f, 2.2f), new(2.26f, .32f, .2f), Enamel, round: .04f).Part().Box(new(0, -.05f, 2.34f), new(2.0f, .28f, .10f), Brass, round: .03f)
            .Part().Ball(new(0, -.14f, 2.42f), .13f, new Material(Palette.Gold, Gloss: .3f, Glow: .9f, Lift: .06f));
    }
}
