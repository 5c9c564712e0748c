namespace Art.World;

/// <summary>Large things that the town has built.</summary>
public static partial class Colony
{
    static Sprite GreatStocks() => Prop(m =>
    {
        Material old = new(Palette.Felt, Lift: .08f, Grain: Workshop.Planks), raw = new(Palette.Khaki, Lift: .04f, Grain: Workshop.Planks);
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * 2.36f, 0, 1.26f), new(.36f, .40f, 2.52f), Board, round: .03f).Part().Box(new(s * 2.36f, 0, 2.56f), new(.48f, .52f, .12f), Board, round: .02f)
                .Part().Limb(new(s * 2.36f, -.12f, .9f), new(s * 2.36f, -.74f, .04f), .09f, .09f, Rail);
        m.Part().Box(new(0, 0, .82f), new(4.40f, .24f, .90f), Board, round: .02f);
        m.Part().Box(new(-.72f, 0, 1.76f), new(2.96f, .24f, .94f), old, round: .02f); // the upper board, as far as it goes
        m.Part().At(Frame.World.Move(1.78f, -.10f, 1.98f).Turn(roll: -.42f)).Box(default, new(.94f, .22f, .80f), old, round: .02f).At(Frame.World);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(.70f, -.02f, 1.38f + i * .13f), new(.98f + .22f * Surface.Hash(i, 3), -.06f, 1.36f + i * .14f), .06f, .01f, raw)
            .Part().Limb(new(1.44f, -.10f, 1.56f + i * .11f), new(1.18f - .10f * Surface.Hash(i, 5), -.16f, 1.60f + i * .10f), .05f, .01f, raw);
        foreach (var (x, r) in ((float, float)[])[(-1.62f, .36f), (-.28f, .54f), (1.08f, .36f)])
            m.Part().Cone(new(x, -.13f, 1.28f), new(x, -.15f, 1.28f), r + .07f, r + .07f, Iron).Part().Cone(new(x, -.15f, 1.28f), new(x, -.17f, 1.28f), r, r, Dark);
        for (int i = 0; i < 7; i++)
            m.Part().Tube([.. Enumerable.Range(0, 7).Select(k => new Vector3(1.10f + i * .19f + .09f * Cos(k * PI / 3), -.66f - .06f * i + .06f * Sin(k * PI / 3), .05f))],
                .026f, .026f, Iron);
        // a lost shoe
        Material shoe = new(Palette.Night, Gloss: .4f, Lift: .02f);
        m.Part(.06f).Limb(new(-1.50f, -.86f, .20f), new(-.62f, -1.0f, .16f), .22f, .20f, shoe).Limb(new(-1.56f, -.84f, .24f), new(-1.56f, -.82f, .48f), .24f, .25f, shoe)
            .Part().Blob(new(-1.56f, -.84f, .70f), new(.19f, .14f, .05f), Dark)
                .Part().Box(new(-1.10f, -1.12f, .32f), new(.30f, .10f, .24f), new Material(Palette.Gold, Gloss: .5f, Lift: .02f), round: .03f)
                .Part().Box(new(-1.10f, -1.15f, .32f), new(.16f, .10f, .11f), shoe, round: .01f);
    }, size: 224);

    /// <summary>Draws the Witch's effigy on its pyre.</summary>
    static Sprite Effigy() => Prop(m =>
    {
        for (int i = 0; i < 18; i++)
        {
            float a = i * PI / 9, r = 1.24f;
            m.Part().Limb(new(r * Cos(a), r * .72f * Sin(a), .05f), new(.26f * Cos(a + .3f), .20f * Sin(a + .3f), 1.06f + .16f * Surface.Hash(i, 4)), .095f, .07f,
                i % 3 == 0 ? Bark : i % 3 == 1 ? Rail : Cut);
        }
        for (int i = 0; i < 7; i++) m.Part(.04f).Blob(new(-1.0f + i * .33f, -.84f + .10f * Abs(i - 3), .12f), new(.26f, .16f, .16f), Straw);
        m.Part().Limb(new(0, .14f, .6f), new(0, .14f, 3.3f), .09f, .08f, Bark).Part().Limb(new(-1.16f, .10f, 2.66f), new(1.16f, .10f, 2.74f), .06f, .06f, Bark);
        Material apron = new(Palette.Violet, Lift: -.02f, Grain: p => .08f * Sin(p.X * 22));
        m.Part(.06f).Cone(new(0, -.02f, 1.02f), new(0, .0f, 2.10f), .64f, .30f, apron).Part(.05f).Blob(new(0, -.02f, 2.42f), new(.36f, .28f, .42f), Straw);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(s * .26f, -.02f, 2.62f), new(s * 1.04f, .02f, 2.70f), .16f, .13f, Straw);
            for (int i = 0; i < 5; i++) m.Part().Limb(new(s * 1.06f, .0f, 2.70f), new(s * 1.36f, -.04f, 2.54f + .08f * i), .04f, .012f, Ear);
            m.Part().Cone(new(s * .94f, .02f, 2.70f), new(s * 1.0f, .02f, 2.70f), .16f, .16f, Homespun);
        }
        m.Part().Cone(new(0, -.02f, 2.16f), new(0, -.02f, 2.24f), .34f, .34f, Homespun).Part(.03f).Blob(new(0, -.06f, 3.12f), new(.31f, .27f, .36f), Linen);
        foreach (int s in (int[])[-1, 1]) m.Mark(new(s * .13f, -.32f, 3.18f), Palette.Ink, 3, 3);
        m.Mark(new(0, -.32f, 2.98f), Palette.Ink, 7, 1).Mark(new(-.06f, -.32f, 3.0f), Palette.Ink, 1, 3).Mark(new(.08f, -.32f, 3.0f), Palette.Ink, 1, 3);
        Material hat = new(Palette.Night, Gloss: .1f, Lift: .02f);
        m.Part().Cone(new(0, .08f, 3.44f), new(0, .08f, 3.49f), .62f, .58f, hat, flat: .6f).Part(.03f).Cone(new(0, .08f, 3.48f), new(.06f, .10f, 3.94f), .32f, .17f, hat)
            .Limb(new(.07f, .10f, 3.92f), new(.30f, .12f, 4.22f), .16f, .03f, hat)
            .Part().Cone(new(0, .08f, 3.49f), new(.01f, .08f, 3.59f), .335f, .31f, new Material(Palette.Violet, Lift: .10f));
        foreach (float z in (float[])[1.56f, 2.34f]) m
            .Part().Cone(new(0, .02f, z), new(0, .02f, z + .07f), z < 2 ? .46f : .38f, z < 2 ? .45f : .38f, new Material(Palette.Straw, Lift: .06f));
    }, size: 288);

    /// <summary>Draws a wheel that holds eight open books.</summary>
    static Sprite BookWheel() => Prop(m =>
    {
        const float High = 1.86f, Far = 1.22f;
        Material oak = new(Palette.Leather, Lift: .0f, Grain: Workshop.Planks), page = new(Palette.Bone, Lift: .02f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .98f, .34f, 0), new(0, .34f, High), .09f, .08f, Board)
            .Part().Box(new(s * .98f, .14f, .07f), new(.30f, 1.0f, .14f), Board, round: .02f);
        m.Part().Limb(new(-.98f, .34f, .16f), new(.98f, .34f, .16f), .07f, .07f, Board);
        Vector3 At(float turn, float r, float y) => new(r * Sin(turn), y, High + r * Cos(turn));
        foreach (float y in (float[])[.20f, -.20f])
        {
            m.Part().Tube([.. Enumerable.Range(0, 25).Select(i => At(i * PI / 12, Far, y))], .065f, .065f, y > 0 ? oak with { Lift = -.14f } : oak);
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => At(i * PI / 6, .34f, y))], .05f, .05f, oak);
            for (int i = 0; i < 4; i++) m
                .Part().Limb(At(i * PI / 4 + .39f, Far, y), At(i * PI / 4 + .39f + PI, Far, y), .04f, .04f, y > 0 ? oak with { Lift = -.14f } : oak);
        }
        m.Part().Cone(new(0, -.36f, High), new(0, .34f, High), .12f, .12f, Iron);
        for (int i = 0; i < 8; i++)
        {
            var at = At(i * PI / 4, Far, -.30f);
            bool isLast = i == 7;
            m.Part().Box(at - new Vector3(0, 0, .20f), new(.56f, .34f, .06f), oak, round: .01f).Part()
                .Box(at + new Vector3(0, .02f, -.02f), new(.68f, .05f, .34f), new(i % 3 == 0 ? Palette.Blood : i % 3 == 1 ? Palette.Teal : Palette.Felt, .2f, Lift: -.06f), .02f);
            foreach (int s in (int[])[-1, 1])
                m.Part(.01f).Blob(at + new Vector3(s * .15f, -.07f, .02f), new(.17f, .06f, .16f), isLast ? new(Palette.Eerie, Glow: .7f, Lift: -.02f) : page)
                    .Box(at + new Vector3(s * .15f, -.05f, .0f), new(.29f, .04f, .28f), isLast ? new(Palette.Eerie, Glow: .7f, Lift: -.02f) : page, round: .01f);
            m.Mark(at + new Vector3(0, -.16f, .01f), Palette.Ink, 1, 8);
            m.Mark(at + new Vector3(-.13f, -.16f, .06f), isLast ? Palette.Ink : Palette.Felt[2], 4, 1)
                .Mark(at + new Vector3(.13f, -.16f, .02f), isLast ? Palette.Ink : Palette.Felt[2], 4, 1)
                .Mark(at + new Vector3(-.13f, -.16f, -.02f), isLast ? Palette.Ink : Palette.Felt[2], 3, 1);
        }
    }, size: 192);

    static Sprite LongScarf()
    {
        const int Long = 548, High = 166;
        Ramp[] wools = [Palette.Blood, Palette.Bone, Palette.Teal, Palette.Straw, Palette.Violet];
        static float Way(float x) => 112 + 25 * Sin(x * .0215f) + 9 * Sin(x * .051f + 1) - .0062f * Max(0, x - 430) * Max(0, x - 430);
        return Surface.Paint(Long, High, Surface.Flat, (x, y) =>
        {
            float slope = Way(x + 1) - Way(x), across = (y - Way(x)) / Sqrt(1 + slope * slope), along = x + across * slope;
            if (Abs(across) > 7.5f || along < 12 && (int)(across + 40) % 3 == 0 || along is < 4 or > Long - 4) return default;
            int stripe = (int)(along / 17);
            float shade = .50f - (stripe % 5 is 1 or 3 ? .06f : 0) - (Abs(across) > 6 ? .14f : 0) - ((int)(along + 2 * Abs(across)) % 4 == 0 ? .08f : 0);
            return new(along < 12 ? Palette.Bone : wools[stripe % 5], shade, 2 * (1 - Abs(across) / 8));
        }).Centred();
    }
}
