namespace Art.World;

/// The doors of the lands further away. What bars the way there says who lives behind it.
public static class Gates
{
    static readonly Material Dark = new(Palette.Night, Lift: -1), Stone = new(Palette.Stone, Grain: p => .08f * Surface.Noise(p.X * 60 + 90, p.Z * 60, 7, 3)), Iron = new(Palette.Steel, .25f, Lift: -.16f),
        Drift = new(Palette.Ooze, Lift: .12f, Grain: Workshop.Planks), Tar = new(Palette.Ooze, Grain: Workshop.Planks), Rope = new(Palette.Fur, Lift: -.06f), Barnacle = new(Palette.Bone, Lift: -.18f),
        Sandstone = new(Palette.Khaki, Lift: -.06f, Grain: Workshop.Worn), Slab = new(Palette.Khaki, Lift: -.2f), Gold = new(Palette.Gold, .3f, Lift: -.08f), Blue = new(Palette.Teal, .2f),
        Moss = new(Palette.Moss, Lift: -.14f), OldStone = new(Palette.Stone, Lift: -.06f, Grain: Workshop.Worn), Root = new(Palette.Wood, Lift: -.04f),
        Frost = new(Palette.Steel, .3f, Lift: .12f), BlueIce = new(Palette.Night, .5f, Lift: .16f), Clear = new(Palette.Steel, .5f, .2f, .2f),
        Drowned = new(Palette.Teal, .35f, Lift: -.04f), Deep = new(Palette.Teal, .5f, Lift: -.24f), Slime = new(Palette.Eerie, .4f, .5f, -.12f), Eye = new(Palette.Eerie, .4f, 1, .1f),
        Obsidian = new(Palette.Violet, .5f, Lift: -.2f), Velvet = new(Palette.Blood, Lift: -.04f, Grain: p => .16f * Sin(p.X * 34)), Gilt = new(Palette.Gold, .4f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Doors.Theme("graveyard", Stone, Iron, Iron, Graveyard), .. Edges.Tops("graveyard", Palette.Stone, 16, .1f), .. Doors.Theme("innsmouth", Drift, Tar, Rope, Innsmouth), .. Edges.Tops("innsmouth", Palette.Ooze, 16, .08f),
        .. Doors.Theme("desert", Sandstone, Slab, Gold, Desert), .. Edges.Tops("desert", Palette.Khaki, 32, .04f), .. Doors.Theme("jungle", OldStone, Root, Moss, Jungle), .. Edges.Tops("jungle", Palette.Moss, 8, .1f),
        .. Doors.Theme("icecity", Frost, BlueIce, Clear, IceCity), .. Edges.Tops("icecity", Palette.Steel, 32, .04f), .. Doors.Theme("rlyeh", Drowned, Deep, Slime, Rlyeh), .. Edges.Tops("rlyeh", Palette.Teal, 32, .08f),
        .. Doors.Theme("nyarlathotep", Obsidian, Velvet, Gilt, Nyarlathotep), .. Edges.Tops("nyarlathotep", Palette.Violet, 32, .02f),
    ];

    static void Posts(Model m, Material stone, float width = .24f, float height = 2.04f, float lean = 0)
    {
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Limb(new(side * .9f, 0, 0), new(side * (.9f - lean), 0, height), width / 2 + .03f, width / 2, stone);
    }

    static void Blocks(Model m, Material stone, float height = 2.04f)
    {
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++) m.Part().Box(new(side * .91f, 0, (i + .5f) * height / 4), new(i % 2 == 0 ? .26f : .22f, .24f, height / 4 - .01f), stone, .03f);
    }

    static void Behind(Model m, float height = 1.94f) => m.Part().Box(new(0, .14f, height / 2), new(1.62f, .02f, height), Dark, 0);

    /// Iron, and open to whoever wants in. It is meant for the others.
    static void Graveyard(Model m, bool open)
    {
        Blocks(m, Stone, 1.9f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .91f, 0, 1.94f), new(.34f, .32f, .1f), Stone, .02f).Part(.02f).Ball(new(side * .91f, 0, 2.1f), .13f, Stone);
            for (int i = 0; i < 4; i++)
            {
                float x = open ? side * (.76f - i * .035f) : side * (.12f + i * .19f), top = open ? 1.62f : 1.78f - i * .07f;
                m.Part().Limb(new(x, open ? i * .05f : 0, .05f), new(x, open ? i * .05f : 0, top), .022f, .022f, Iron).Limb(new(x, 0, top), new(x, 0, top + .12f), .035f, .004f, Iron);
            }
            if (!open) foreach (float z in (float[])[.28f, .96f, 1.42f]) m.Part().Box(new(side * .42f, -.02f, z), new(.74f, .04f, .06f), Iron, 0);
        }
        for (int i = 0; i < 8; i++) m.Part().Limb(Arch(i), Arch(i + 1), .03f, .03f, Iron);
        Workshop.SkullAt(m, new(0, -.04f, 2.28f), 1.1f);

        static Vector3 Arch(int i) => new(-.9f + .225f * i, 0, 2.06f + .24f * Sin(i * PI / 8));
    }

    /// What the sea brought, nailed together by somebody in a hurry. The nails are on the inside.
    static void Innsmouth(Model m, bool open)
    {
        Posts(m, Drift, .22f, 2.1f, -.03f);
        if (open)
        {
            Behind(m);
            m.Part().Box(new(-.74f, .04f, .9f), new(.1f, .1f, 1.8f), Tar, .01f);
        }
        else
        {
            Behind(m);
            for (int i = 0; i < 6; i++) m.Part().Limb(new(-.68f + i * .27f, 0, .02f), new(-.68f + i * .27f + .03f * Sin(i * 5), 0, 1.76f + .13f * Sin(i * 3.1f)), .125f, .12f, Tar);
            m.Part().Limb(new(-.74f, -.12f, .5f), new(.74f, -.12f, .62f), .07f, .07f, Drift).Part().Limb(new(-.72f, -.12f, 1.42f), new(.74f, -.12f, 1.22f), .07f, .07f, Drift);
            m.Part().Cone(new(.3f, -.18f, .98f), new(.3f, -.22f, .98f), .1f, .1f, Rope);
        }
        m.Part().Limb(new(-1.06f, -.02f, 2.1f), new(1.08f, -.02f, 2.2f), .13f, .12f, Drift);
        for (int i = 0; i < 5; i++) m.Part(.02f).Ball(new(-.92f + .03f * Sin(i * 4), -.13f, .14f + i * .13f), .05f + .012f * (i % 3), Barnacle).Ball(new(.93f, -.13f, .1f + i * .1f), .045f, Barnacle);
        for (int i = 0; i < 4; i++) m.Part().Limb(new(-.8f + i * .5f, -.14f, 2.12f), new(-.78f + i * .5f, -.14f, 1.86f - .08f * (i % 2)), .02f, .012f, Moss);
    }

    /// One slab that has been lowered once too often, under the disc that never sets here.
    static void Desert(Model m, bool open)
    {
        Blocks(m, Sandstone);
        Behind(m);
        m.Part().Box(new(0, .02f, open ? 1.86f : .97f), new(1.6f, .12f, open ? .2f : 1.94f), Slab, .01f);
        if (!open)
        {
            m.Part().Box(new(0, -.06f, 1f), new(.5f, .04f, 1.3f), Sandstone, .02f);
            for (int i = 0; i < 5; i++) m.Part().Box(new(i % 2 * .1f - .05f, -.1f, .52f + i * .23f), new(.24f - i % 3 * .05f, .03f, .07f), i % 2 == 0 ? Blue : Gold, 0);
        }
        m.Part().Box(new(0, -.02f, 2.12f), new(2.1f, .26f, .2f), Sandstone, .02f).Part().Box(new(0, -.04f, 2.28f), new(2.3f, .34f, .12f), Sandstone, .04f);
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++) m.Part().Limb(new(side * .1f, -.18f, 2.16f - .04f * i), new(side * (.72f - .12f * i), -.18f, 2.2f - .07f * i), .035f, .02f, i == 1 ? Blue : Gold);
        m.Part().Ball(new(0, -.17f, 2.15f), .12f, new Material(Palette.Blood, .3f, .2f, .1f));
    }

    /// Stairs, and at their end a mouth. The forest keeps it shut when it has eaten.
    static void Jungle(Model m, bool open)
    {
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.5f + i * .16f, .04f + i * .05f), new(1.7f - .06f * i, .18f, .08f + i * .1f), OldStone, .01f);
        Blocks(m, OldStone);
        Behind(m);
        if (!open)
            for (int i = 0; i < 9; i++) m.Part(.02f).Limb(new(-.72f + i * .18f, 0, 0), new(-.72f + i * .18f + .16f * Sin(i * 2.3f), -.03f, 1.96f), .07f + .02f * (i % 3), .05f, i % 3 == 1 ? Moss : Root);
        m.Part().Box(new(0, -.02f, 2.12f), new(2.1f, .3f, .3f), OldStone, .05f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .34f, -.18f, 2.15f), new(.2f, .06f, .12f), Dark, .01f);
            m.Part(.03f).Limb(new(side * 1.02f, -.12f, 2.3f), new(side * .86f, -.16f, 1.3f), .07f, .03f, Moss).Limb(new(side * .6f, -.16f, 2.3f), new(side * .66f, -.18f, 1.72f), .06f, .02f, Moss);
        }
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-.6f + i * .3f, -.14f, 1.98f), new(-.6f + i * .3f, -.14f, 1.84f), .05f, .01f, Barnacle);
    }

    /// Taller than it is wide at the top, for somebody with five of everything.
    static void IceCity(Model m, bool open)
    {
        Posts(m, Frost, .26f, 2.06f, .14f);
        Behind(m);
        if (!open)
            foreach (int side in (int[])[-1, 1])
                m.Part().Box(new(side * .37f, 0, .97f), new(.72f, .12f, 1.94f), BlueIce, .02f).Part().Limb(new(side * .1f, -.08f, .3f), new(side * .6f, -.08f, 1.1f), .02f, .01f, Clear).Part().Limb(new(side * .3f, -.08f, 1.2f), new(side * .56f, -.08f, 1.6f), .015f, .01f, Clear);
        m.Part().Box(new(0, -.02f, 2.14f), new(2.06f, .28f, .26f), Frost, .04f);
        for (int i = 0; i < 9; i++) m.Part().Limb(new(-.8f + i * .2f, -.14f, 2.06f), new(-.8f + i * .2f, -.14f, 1.92f - .16f * (i * 5 % 4) / 3f), .045f, .004f, Clear);
        for (int i = 0; i < 5; i++) m.Part().Ball(new(-.3f + .15f * i, -.17f, 2.15f), .04f, BlueIce);
    }

    /// The angle is right from where it looks.
    static void Rlyeh(Model m, bool open)
    {
        m.Part(.03f).Limb(new(-.98f, 0, 0), new(-.8f, 0, 2.1f), .17f, .11f, Drowned).Part(.03f).Limb(new(.84f, 0, 0), new(1.02f, 0, 2.24f), .12f, .17f, Drowned);
        Behind(m);
        if (!open)
        {
            m.Part(.02f).Limb(new(-.36f, 0, .3f), new(-.28f, 0, 1.7f), .38f, .36f, Deep).Part(.02f).Limb(new(.38f, .02f, .3f), new(.46f, .02f, 1.76f), .38f, .34f, Deep);
            for (int i = 0; i < 5; i++) m.Part(.03f).Limb(new(.04f, -.34f, 1.1f), new(.04f + .44f * Sin(i * 1.26f), -.36f, 1.1f + .5f * Cos(i * 1.26f)), .07f, .02f, Drowned);
            m.Part().Ball(new(.04f, -.4f, 1.1f), .12f, Eye).Mark(new(.04f, -.54f, 1.12f), Palette.Ink, 2, 5);
        }
        m.Part(.02f).Limb(new(-1f, -.02f, 2.04f), new(1.14f, -.02f, 2.3f), .14f, .17f, Drowned);
        for (int i = 0; i < 4; i++) m.Part().Limb(new(-.7f + i * .42f, -.16f, 2.06f + i * .05f), new(-.7f + i * .42f, -.16f, 1.8f - .1f * (i % 2)), .035f, .02f, Slime);
    }

    /// Curtain up.
    static void Nyarlathotep(Model m, bool open)
    {
        Posts(m, Obsidian, .2f, 2.4f);
        Behind(m, 2.1f);
        foreach (int side in (int[])[-1, 1])
            if (open) m.Part(.03f).Limb(new(side * .66f, -.02f, 2.2f), new(side * .74f, -.02f, 1.1f), .2f, .07f, Velvet).Limb(new(side * .74f, -.02f, 1.1f), new(side * .7f, -.02f, .04f), .07f, .12f, Velvet).Part().Ball(new(side * .74f, -.1f, 1.1f), .07f, Gilt);
            else
                for (int i = 0; i < 4; i++) m.Part(.02f).Limb(new(side * (.1f + .2f * i), -.02f * (i % 2), .05f), new(side * (.1f + .2f * i), -.02f * (i % 2), 2.2f), .115f, .1f, Velvet);
        if (!open) m.Part().Box(new(0, -.12f, .1f), new(1.6f, .05f, .07f), Gilt, .01f);
        m.Part().Box(new(0, -.04f, 2.42f), new(2.2f, .3f, .2f), Obsidian, .03f).Part().Box(new(0, -.14f, 2.3f), new(2.0f, .1f, .07f), Gilt, .01f);
        m.Part(.02f).Blob(new(0, -.24f, 2.48f), new(.2f, .1f, .25f), Gilt).Mark(new(-.08f, -.36f, 2.52f), Palette.Ink, 3, 2).Mark(new(.08f, -.36f, 2.52f), Palette.Ink, 3, 2).Mark(new(0, -.36f, 2.38f), Palette.Ink, 6, 1);
    }
}
