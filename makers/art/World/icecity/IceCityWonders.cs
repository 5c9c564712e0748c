namespace Art.World;

/// <summary>Large things of single rooms in the Ice City.</summary>
public static class IceCityWonders
{
    static readonly Material Paint = new(Palette.Blood, Gloss: .1f, Lift: -.18f, Grain: Workshop.Worn), Iron = new(Palette.Steel, Gloss: .2f, Lift: -.24f),
        Tin = new(Palette.Steel, Gloss: .4f, Lift: -.04f),
        Brass = new(Palette.Gold, Gloss: .4f, Lift: -.04f), Snow = new(Palette.Snow, Lift: .02f), Shade = new(Palette.Snow, Lift: -.16f), Pin = new(Palette.Bone, .4f, Lift: .06f),
        Jade = new(Palette.Jade, Gloss: .4f, Glow: .8f, Lift: .06f), Dark = new(Palette.Night, Lift: -1), Oak = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Hot = new(Palette.Flame, Glow: .95f, Lift: -.10f);

    public static (string, Sprite)[] All() => [("opened_tractor", OpenedTractor()), ("snow_professor", SnowProfessor()), ("plate_stack", PlateTowers()),
        ("wind_organ", WindOrgan()), ("door_tongue", DoorTongue()), ("marked_mammoth", MarkedMammoth())];

    /// <summary>Draws a tractor that was taken apart, with its engine glowing.</summary>
    static Sprite OpenedTractor() => Prop(m =>
    {
        m.Part(.02f).Limb(new(-1.66f, -.30f, .34f), new(1.30f, -.30f, .34f), .33f, .33f, Iron)
            .Part().Limb(new(-1.66f, -.52f, .34f), new(1.30f, -.52f, .34f), .21f, .21f, Dark);
        for (int i = 0; i < 5; i++) m.Part().Cone(new(-1.62f + i * .73f, -.62f, .34f), new(-1.62f + i * .73f, -.70f, .34f), .22f, .22f, Tin)
            .Part().Cone(new(-1.62f + i * .73f, -.70f, .34f), new(-1.62f + i * .73f, -.74f, .34f), .07f, .07f, Brass);
        for (int i = 0; i < 15; i++) m.Part().Box(new(-1.74f + i * .225f, -.44f, .68f), new(.11f, .50f, .05f), Tin with { Lift = -.22f }, round: .01f);
        m.Part(.03f).Box(new(-.72f, .12f, 1.16f), new(2.20f, .80f, .94f), Paint, round: .08f).Part(.03f).Box(new(1.04f, .12f, 1.42f), new(1.10f, .86f, 1.44f), Paint, round: .06f)
            .Part().Box(new(1.04f, -.31f, 1.76f), new(.76f, .06f, .50f), new Material(Palette.Frost, Gloss: .6f, Glow: .1f, Lift: -.20f), round: .02f)
                .Part().Box(new(1.04f, .10f, 2.18f), new(1.30f, 1.04f, .10f), Shade, round: .04f);
        m.Part().Box(new(-.72f, -.28f, 1.16f), new(1.90f, .06f, .74f), Dark, round: .02f); // the flank is open
        m.Part(.05f).Blob(new(-.50f, -.36f, 1.18f), new(.26f, .10f, .28f), Hot).Blob(new(-.36f, -.36f, 1.32f), new(.18f, .10f, .18f), Hot);
        foreach (var (x, z, to) in ((float, float, float)[])[(-.68f, 1.36f, -1.40f), (-.70f, 1.14f, -1.50f), (-.28f, 1.36f, .10f), (-.30f, 1.06f, .08f)])
            m.Part().Tube([new(x, -.38f, z), new((x + to) / 2, -.42f, z + .10f), new(to, -.38f, z - .06f)], .055f, .045f,
                new Material(x < -.6f ? Palette.Blood : Palette.Violet, Gloss: .4f, Glow: .1f, Lift: .04f));
        for (int i = 0; i < 3; i++) m.Part().Limb(new(-1.52f + i * .20f, -.36f, .92f), new(-1.52f + i * .20f, -.36f, 1.10f), .07f, .07f, Brass);
        void Flap(float x, float dx, float z, float dz) // drawn back, and pinned down
        {
            Vector3 a = new(x, -.32f, z),
                b = a + new Vector3(dx == 0 ? 1.70f : 0, 0, dx == 0 ? 0 : .70f),
                out1 = new(dx, -.30f, dz);
            m.Part().SkinWorld(a, b, b + out1, Paint with { Lift = -.04f }, thick: .035f).SkinWorld(a, a + out1, b + out1, Paint with { Lift = -.04f }, thick: .035f);
            foreach (var at in (Vector3[])[a + out1 * .9f + (b - a) * .12f, b + out1 * .9f - (b - a) * .12f]) m
                .Part().Limb(at + new Vector3(0, -.04f, 0), at + new Vector3(dx * .2f, -.30f, .34f), .025f, .02f, Pin).Ball(at + new Vector3(dx * .2f, -.30f, .36f), .065f, Jade);
        }
        Flap(-1.58f, 0, 1.56f, .46f);
        Flap(-1.68f, -.56f, .82f, .06f);
        m.Part().Cone(new(-1.30f, .2f, 1.62f), new(-1.30f, .2f, 2.20f), .08f, .07f, Iron)
            .Part().Cone(new(-1.96f, .02f, 1.30f), new(-1.88f, .02f, 1.30f), .18f, .18f, Brass);
        for (int i = 0; i < 5; i++) // organs, in order of size
            m.Part().Cone(new(-1.66f + i * .62f, -1.10f, .02f), new(-1.66f + i * .62f, -1.10f, .10f), .22f - .03f * i, .20f - .03f * i, i % 2 == 0 ? Brass : Tin)
                .Part().Cone(new(-1.66f + i * .62f, -1.10f, .09f), new(-1.66f + i * .62f, -1.10f, .13f), .08f, .07f, Dark);
        m.Part(.05f).Blob(new(1.06f, .12f, 2.26f), new(.58f, .44f, .08f), Snow).Blob(new(.3f, .2f, 1.64f), new(.34f, .30f, .06f), Snow);
    }, size: 224);

    static Sprite SnowProfessor() => Prop(m =>
    {
        m.Part(.05f).Blob(new(0, .05f, .52f), new(1.02f, .80f, .66f), Snow).Blob(new(-.7f, -.1f, .06f), new(.60f, .40f, .12f), Shade)
            .Blob(new(.8f, .0f, .06f), new(.50f, .40f, .12f), Shade);
        m.Part(.04f).Blob(new(0, .05f, 1.48f), new(.74f, .60f, .56f), Snow).Part(.04f).Blob(new(0, .02f, 2.30f), new(.50f, .44f, .44f), Snow);
        m.Part(.02f).Limb(new(-.02f, -.38f, 2.18f), new(-.26f, -.92f, 2.06f), .13f, .02f, new Material(Palette.Flame, Gloss: .2f, Lift: -.16f))
            .Part().Limb(new(-.02f, -.38f, 2.08f), new(-.18f, -.74f, 2.00f), .07f, .02f, new Material(Palette.Flame, Lift: -.30f));
        foreach (float x in (float[])[-.20f, .20f])
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(x + .13f * Cos(i * PI / 6), -.44f, 2.42f + .13f * Sin(i * PI / 6)))], .028f, .028f, Brass)
                .Mark(new(x, -.50f, 2.34f), Palette.Ink, 3, 3);
        m.Part().Cone(new(0, .10f, 2.74f), new(0, .10f, 2.80f), .56f, .46f, new Material(Palette.Canvas, Lift: .06f), flat: .8f)
            .Part(.03f).Blob(new(0, .10f, 2.86f), new(.40f, .34f, .28f), new Material(Palette.Canvas, Lift: .10f))
            .Part().Cone(new(0, .10f, 2.80f), new(0, .10f, 2.87f), .42f, .41f, new Material(Palette.Leather, Lift: .04f))
                .Part(.03f).Blob(new(.04f, .12f, 3.12f), new(.26f, .22f, .07f), Snow);
        m.Part(.03f).Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(.50f * Cos(PI + i * PI / 8), .04f - .48f * Sin(i * PI / 8), 1.94f))], .11f, .11f,
            new Material(Palette.Blood, Lift: .02f))
            .Limb(new(.24f, -.46f, 1.88f), new(.34f, -.62f, 1.32f), .10f, .12f, new Material(Palette.Blood, Lift: .02f));
        m.Part().Limb(new(.62f, -.06f, 1.62f), new(1.30f, -.30f, 2.10f), .05f, .03f, Oak)
            .Limb(new(1.30f, -.30f, 2.10f), new(1.66f, -.36f, 2.52f), .03f, .02f, Oak); // a pointing hand
        m.Part().Limb(new(-.62f, -.10f, 1.56f), new(-1.02f, -.36f, 1.30f), .05f, .035f, Oak)
            .Part().Box(new(-1.04f, -.44f, 1.42f), new(.40f, .12f, .46f), new Material(Palette.Leather, Lift: .02f), round: .02f)
            .Part().Box(new(-1.03f, -.46f, 1.42f), new(.32f, .13f, .40f), Pin, round: 0);
        for (int i = 0; i < 3; i++) m.Part().Ball(new(.02f, -.55f - .10f * (i == 2 ? 1 : 0), 1.62f - .26f * i), .055f, Dark with { Lift = -.2f });
        for (int i = 0; i < 4; i++) m
            .Part(.01f).Limb(new(-.6f + i * .40f, -.94f + .08f * (i % 2), .04f), new(-.42f + i * .40f, -.96f + .08f * (i % 2), .05f), .07f, .02f,
            new Material(Palette.Steel, Gloss: .6f, Lift: .06f)); // a fish
    }, size: 224);

    static Sprite PlateTowers() => Prop(m =>
    {
        foreach (var (x, y, high, lean) in ((float, float, int, float)[])[(.40f, .22f, 27, .10f), (-.42f, .10f, 34, -.13f), (.10f, -.26f, 15, .05f)])
            for (int i = 0; i < high; i++)
            {
                float t = i / (float)high,
                    at = x + lean * t * t * 2.2f + .025f * Sin(i * 2.1f + x * 9),
                    wide = .34f - .06f * t + .035f * Surface.Hash(i, high, 3);
                m.Part().Cone(new(at, y, .03f + i * .088f), new(at, y, .08f + i * .088f), wide * .66f, wide,
                    new Material(Surface.Hash(i, high, 5) switch { > .86f => Palette.Blood, > .72f => Palette.Jade, > .5f => Palette.Frost, _ => Palette.Pale }, Gloss: .3f,
                        Lift: (Surface.Hash(i, high, 5) > .72f ? -.10f : .04f) - i % 2 * .08f));
            }
        m.Part().Cone(new(.12f, -.26f, 1.36f), new(.12f, -.26f, 1.52f), .10f, .13f, new Material(Palette.Frost, Gloss: .3f, Lift: .1f));
    }, size: 160);

    /// <summary>Draws an organ that the wind plays.</summary>
    static Sprite WindOrgan() => Prop(m =>
    {
        Material ice = new(Palette.Frost, Gloss: .5f, Glow: .10f, Lift: -.16f, p => (p.Z + 9) * 2.6f % 1 < .08f ? .12f : 0),
            back = new(Palette.Frost, Gloss: .4f, Glow: .06f, Lift: -.30f),
            rime = new(Palette.Snow, Lift: .02f);
        m.Part(.04f).Box(new(0, .16f, .46f), new(3.3f, .80f, .92f), back, round: .08f).Part(.05f).Blob(new(-1.4f, -.1f, .06f), new(.62f, .42f, .16f), rime)
            .Blob(new(1.4f, -.1f, .06f), new(.62f, .42f, .16f), rime);
        for (int i = 0; i < 9; i++)
        {
            float x = -1.44f + i * .36f,
                high = 1.50f + .46f * Abs(i - 4) + (i % 2 == 0 ? .14f : 0),
                wide = .135f + .008f * Abs(i - 4);
            var pipe = ice with { Lift = i % 2 == 0 ? -.02f : -.20f };
            m.Part(.02f).Cone(new(x, .16f, .90f), new(x, .16f, 1.12f), wide * .5f, wide, pipe).Cone(new(x, .16f, 1.12f), new(x, .16f, high + .5f), wide, wide, pipe);
            m.Part().Cone(new(x, .16f, high + .48f), new(x, .16f, high + .53f), wide * .72f, wide * .72f, Dark with { Lift = -.3f })
                .Mark(new(x, .16f - wide - .03f, 1.24f), Palette.Ink, 4, 2).Mark(new(x, .16f - wide - .03f, 1.36f), Palette.Jade[4], 2, 1, glow: .8f);
        }
        m.Part().Limb(new(-1.60f, .06f, 1.58f), new(1.60f, .06f, 1.58f), .05f, .05f, Brass);
        m.Part().Box(new(0, -.38f, .86f), new(1.70f, .40f, .10f), ice, round: .02f).Part().Box(new(0, -.42f, .93f), new(1.56f, .28f, .04f), Pin, round: 0);
        for (int i = 0; i < 10; i++) if (i % 5 != 2) m.Part().Box(new(-.68f + i * .15f, -.36f, .97f), new(.06f, .16f, .04f), Dark with { Lift = -.2f }, round: 0);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Blob(new(s * .34f, -.50f, 1.03f), new(.14f, .12f, .08f), new Material(Palette.Blood, Lift: .04f))
            .Limb(new(s * .24f, -.48f, 1.04f), new(s * .18f, -.54f, 1.02f), .05f, .04f, new Material(Palette.Blood, Lift: .04f))
            .Limb(new(s * .36f, -.42f, 1.05f), new(s * .40f, -.34f, 1.10f), .11f, .12f, new Material(Palette.Bone, Lift: -.02f));
        m.Part().Box(new(0, -1.0f, .42f), new(1.0f, .32f, .08f), Oak, round: .02f);
        foreach (float x in (float[])[-.42f, .42f]) m.Part().Limb(new(x, -1.0f, 0), new(x, -1.0f, .40f), .05f, .05f, Oak);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-1.5f + i * .5f, -.26f, .86f), new(-1.5f + i * .5f, -.28f, .56f - .10f * (i % 3)), .06f, .01f, rime);
    }, size: 224);

    /// <summary>Draws a forked tongue that hangs out of a door.</summary>
    static Sprite DoorTongue()
    {
        const int Wide = 92, Long = 196;
        return Surface.Paint(Wide, Long, Surface.Flat, (x, y) =>
        {
            float bend = 45.5f + 7 * Sin(y * .028f), half = 23 + 7 * y / Long, end = Long - 62;
            float dx = (x - bend) / half, tip = Math.Max(0, (y - end) / (float)(Long - end)), d = Abs(dx);
            if (tip > 0) d = Abs(d - .50f - .55f * tip) / (.50f * Sqrt(1 - tip)); // forked
            if (d > 1) return default;
            if (d > .93f) return new(Palette.Violet, .14f);
            float groove = Abs(x - bend - 1.5f * Sin(y * .07f));
            if (groove < 1.6f && y < end) return new(Palette.Blood, .16f);
            bool isBud = Surface.Hash(x / 4, y / 4, 6) > .80f && x % 4 < 2 && y % 4 < 2;
            float fold = (y + 3 * dx * dx * 8) % 26 / 26;
            return new(Palette.Blood, (isBud ? .44f : .33f) - (d > .78f ? .08f : 0) - (fold < .08f && y < end ? .06f : 0) + (dx is > -.62f and < -.48f ? .09f : 0), 3 * (1 - d));
        }).PivotAt(Wide / 2, 0);
    }

    /// <summary>Draws a frozen mammoth with its cuts marked.</summary>
    static Sprite MarkedMammoth() => Prop(m =>
    {
        Material wool = new(Palette.Fur, Gloss: .1f, Lift: -.04f, Grain: p => Surface.Noise(p.X * 34 + 300, p.Z * 12 + p.Y * 9 + 300, 4, 5) is > .62f ? -.14f : 0),
            dark = new(Palette.Fur, Lift: -.20f),
            tusk = new(Palette.Bone, Gloss: .4f, Lift: .04f),
            rime = new(Palette.Snow, Lift: .02f);
        foreach (var (x, y) in ((float, float)[])[(-.86f, .34f), (1.02f, .34f), (-.98f, -.30f), (.94f, -.30f)])
            m.Part(.08f).Limb(new(x, y, 1.20f), new(x, y, .20f), .36f, .28f, y > 0 ? dark : wool).Part().Cone(new(x, y, 0), new(x, y, .12f), .31f, .30f, dark);
        m.Part(.16f).Blob(new(.16f, 0, 1.72f), new(1.58f, .78f, .92f), wool).Blob(new(-.70f, 0, 2.24f), new(.74f, .60f, .62f), wool)
            .Part(.12f).Blob(new(-1.72f, -.06f, 2.26f), new(.66f, .56f, .70f), wool).Blob(new(-1.66f, 0, 2.86f), new(.36f, .34f, .28f), wool);
        for (int i = 0; i < 11; i++) m
            .Part(.03f).Limb(new(-1.0f + i * .24f, -.56f, 1.24f), new(-1.02f + i * .24f, -.60f, .74f + .10f * (i % 3)), .13f, .03f, i % 2 == 0 ? dark : wool);
        m.Part(.05f).Tube(Giants.Smooth([new(-2.20f, -.18f, 2.12f), new(-2.62f, -.26f, 1.50f), new(-2.56f, -.32f, .84f), new(-2.84f, -.36f, .46f),
            new(-3.10f, -.36f, .66f)], between: 4), .27f, .10f, wool);
        foreach (float y in (float[])[.12f, -.58f])
            m.Part().Tube(Giants.Smooth([new(-2.02f, y, 1.86f), new(-2.50f, y - .14f, 1.18f), new(-3.10f, y - .20f, 1.12f), new(-3.46f, y - .14f, 1.66f),
                new(-3.34f, y, 2.16f)], between: 5), .15f, .03f, tusk);
        m.Part(.03f).Blob(new(-1.30f, -.62f, 2.30f), new(.26f, .08f, .34f), dark).Mark(new(-1.96f, -.58f, 2.38f), Palette.Ink, 3, 2)
            .Mark(new(-1.92f, -.60f, 2.42f), Palette.Bone[5], 1, 1);
        void Cut(params (float X, float Z)[] way) // whitewash, in dashes
        {
            for (int i = 0; i < way.Length - 1; i++)
                for (int k = 0; k < 4; k += 2)
                {
                    Vector3 At(float t) => m.OnSurface(new(float.Lerp(way[i].X, way[i + 1].X, t), 0, float.Lerp(way[i].Z, way[i + 1].Z, t)), new(0, -1, 0)).O;
                    m.Part().Limb(At(k / 4f), At((k + 1.2f) / 4f), .045f, .045f, tusk);
                }
        }
        Cut((-.98f, 2.76f), (-1.06f, 2.2f), (-.92f, 1.6f), (-.70f, 1.20f));
        Cut((-.10f, 2.60f), (-.14f, 2.0f), (-.04f, 1.5f), (.04f, 1.10f));
        Cut((.78f, 2.46f), (.72f, 2.0f), (.80f, 1.5f), (.76f, 1.10f));
        Cut((-.08f, 1.76f), (.36f, 1.72f), (.76f, 1.76f));
        var cross = m.OnSurface(new(1.20f, 0, 1.84f), new(0, -1, 0)).O;
        m.Part().Limb(cross + new Vector3(-.20f, -.04f, .20f), cross + new Vector3(.20f, -.04f, -.20f), .05f, .05f, new Material(Palette.Blood, Lift: .08f))
            .Limb(cross + new Vector3(.20f, -.04f, .20f), cross + new Vector3(-.20f, -.04f, -.20f), .05f, .05f, new Material(Palette.Blood, Lift: .08f));
        m.Part(.05f).Blob(new(.2f, .05f, 2.62f), new(1.0f, .46f, .08f), rime).Blob(new(-1.66f, .05f, 3.12f), new(.30f, .26f, .07f), rime)
            .Part(.03f).Limb(new(1.70f, .1f, 2.0f), new(1.92f, .05f, 1.36f), .07f, .05f, dark);
    }, size: 256);
}
