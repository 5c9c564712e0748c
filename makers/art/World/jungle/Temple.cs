namespace Art.World;

/// <summary>Walls and floors of an overgrown temple.</summary>
public static class Temple
{
    static readonly Material Dark = new(Palette.Night, Lift: -1), Moss = new(Palette.Leaf, Lift: -.04f), OldStone = new(Palette.Stone, Lift: -.06f, Grain: Workshop.Worn),
        Root = new(Palette.Bark, Lift: -.04f), Tooth = new(Palette.Bone, Lift: -.18f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("temple_floor", Surface.Paint(128, 128, Surface.Flat, (x, y) => Overgrown((x + 128) % 128, (y + 128) % 128))),
        ("temple_wall", Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => Vines((x + 128) % 128, y))),
        .. Doors.Theme("temple", OldStone, Root, Moss, Gate),
    ];

    /// <summary>Draws a gate: stairs, and at their end a mouth, open or shut.</summary>
    static void Gate(Model m, bool open)
    {
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.5f + i * .16f, .04f + i * .05f), new(1.7f - .06f * i, .18f, .08f + i * .1f), OldStone, round: .01f);
        Gates.Blocks(m, OldStone);
        Gates.Behind(m);
        if (!open)
            for (int i = 0; i < 9; i++)
                m.Part(.02f).Limb(new(-.72f + i * .18f, 0, 0), new(-.72f + i * .18f + .16f * Sin(i * 2.3f), -.03f, 1.96f), .07f + .02f * (i % 3), .05f, i % 3 == 1 ? Moss : Root);
        m.Part().Box(new(0, -.02f, 2.12f), new(2.1f, .3f, .3f), OldStone, round: .05f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .34f, -.18f, 2.15f), new(.2f, .06f, .12f), Dark, round: .01f);
            m.Part(.03f).Limb(new(side * 1.02f, -.12f, 2.3f), new(side * .86f, -.16f, 1.3f), .07f, .03f, Moss)
                .Limb(new(side * .6f, -.16f, 2.3f), new(side * .66f, -.18f, 1.72f), .06f, .02f, Moss);
        }
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-.6f + i * .3f, -.14f, 1.98f), new(-.6f + i * .3f, -.14f, 1.84f), .05f, .01f, Tooth);
    }

    /// <summary>Paints the flags of a temple, and the moss between them.</summary>
    static Texel Overgrown(int x, int y)
    {
        var (rim, tint) = Lands.Stones(x, y, 32, 61);
        float moss = Surface.Stain(x, y, seed: 64);
        if (rim < 2) return new(Palette.Leaf, .19f);
        return moss > .60f ? new(Palette.Leaf, .23f + .03f * Surface.Hash(x / 2, y / 2, 6), Height: .5f) : new(Palette.Corpse, .25f + .05f * tint, Min(.6f, rim * .12f));
    }

    /// <summary>Paints the overgrown steps of a pyramid.</summary>
    static Texel Vines(int x, int y)
    {
        float hang = 16 + 34 * Surface.Hash(x / 6, 2, 70) * Surface.Hash(x / 18, 5, 71) + 3 * Sin(x * .9f);
        bool leaf = y < hang && Surface.Hash((x + y / 3) / 3, y / 4, 72) > .28f;
        if (leaf) return new(Palette.Moss, .24f + .26f * Surface.Hash((x + y / 3) / 3, y / 4, 73) - .002f * y, Height: 1.8f);
        if (y < 6) return new(Palette.Stone, .50f - .04f * y, Height: 1);
        int step = (y - 6) / 22, iv = (y - 6) % 22, s = (x + step * 17) % 128, iu = s % 32;
        if (iv < 3) return new(Palette.Stone, .46f - .03f * step, Height: 1.4f);
        if (iu == 0 || iv == 21) return new(Palette.Night, .05f);
        float u = iu - 15.5f, v = iv - 12;
        bool mouth = Abs(v - 4) < 1.2f && Abs(u) < 6, eyes = v is > -5 and < -1 && Abs(Abs(u) - 5) < 2.2f;
        if (Surface.Hash(s / 32, step, 7) > .45f && (mouth || eyes)) return new(Palette.Night, .08f, Height: -1);
        return new(Surface.Noise(x, y, 9, 16) > .66f ? Palette.Moss : Palette.Stone, .27f + .07f * Surface.Hash(s / 32, step, 4), Height: 1);
    }
}
