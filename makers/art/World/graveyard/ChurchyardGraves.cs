namespace Art.World;

/// <summary>Graves, and what stands on them and beside them.</summary>
public static partial class Churchyard
{
    static readonly int[] PegNumbers = [17, 23, 41, 56, 62, 35, 74, 12, 90, 49, 68, 31];

    static (string Name, Func<Sprite> Draw, bool IsTall)[] Graves =>
    [
        ("headstone", RoundStone, true), ("headstone2", CrossStone, true), ("headstone3", BrokenStone, true), ("headstone4", Obelisk, true),
        .. PegNumbers.Select((number, i) => ($"grave_peg{(i == 0 ? "" : i + 1)}", (Func<Sprite>)(() => Peg(number, i % 3 == 1)), true)),
        ("grave_peg88", () => Peg(88, hasRibbon: true), true), ("grave_bell", Bell, true),
        ("open_grave", OpenGrave, false), ("grave_lantern", Lantern, true), ("railing", Railing, true), ("iron_tree", IronTree, true), ("urn_angel", Angel, true),
        ("widows_bench", Bench, true), ("lych_stone", LychStone, true),
    ];

    static Sprite RoundStone() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: -.05f)).Part(.01f).Box(new(0, 0, .42f), new(.72f, .17f, .84f), Stone, .02f).Cone(new(0, -.085f, .82f), new(0, .085f, .82f), .36f, .36f, Stone);
        m.Part(.03f).Blob(new(-.05f, 0, 1.17f), new(.27f, .12f, .07f), Snow).Blob(new(-.26f, 0, 1.06f), new(.13f, .11f, .07f), Snow)
            .Blob(new(.22f, 0, 1.09f), new(.11f, .10f, .05f), Snow);
        // a skull with wings
        foreach (int s in (int[])[-1, 1])
            m.Mark(new(s * .06f, -.10f, .92f), Palette.Ink, 3, 2).Part(.01f).Limb(new(s * .08f, -.085f, .86f), new(s * .25f, -.085f, .94f), .035f, .015f, Pale);
        m.Part(.01f).Ball(new(0, -.07f, .90f), .085f, Pale).Mark(new(-.035f, -.16f, .90f), Palette.Ink, 1, 2).Mark(new(.035f, -.16f, .90f), Palette.Ink, 1, 2);
        for (int i = 0; i < 4; i++) m.Mark(new(i == 3 ? -.05f : 0, -.10f, .66f - .11f * i), Palette.Stone[1], i % 2 == 0 ? 15 : i == 3 ? 7 : 12, 1);
        m.At(Frame.World);
        Mound(m);
    });

    static Sprite CrossStone() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .11f), new(.66f, .34f, .22f), Stone, round: .02f).At(Frame.World.Turn(roll: .09f))
            .Part(.01f).Box(new(0, 0, .74f), new(.17f, .15f, 1.16f), Stone, round: .02f).Box(new(0, 0, .94f), new(.62f, .14f, .16f), Stone, round: .02f);
        for (int i = 0; i < 12; i++) m.Part(.01f).Ball(new(.23f * Cos(i * PI / 6), 0, .94f + .23f * Sin(i * PI / 6)), .045f, Stone);
        m.Part(.02f).Blob(new(0, 0, 1.34f), new(.12f, .10f, .05f), Snow).Part(.02f).Blob(new(-.23f, 0, 1.04f), new(.11f, .09f, .045f), Snow)
            .Blob(new(.24f, 0, 1.04f), new(.10f, .09f, .04f), Snow).At(Frame.World).Part(.02f).Blob(new(-.2f, -.05f, .24f), new(.16f, .12f, .05f), Snow);
        Mound(m, .42f, -.14f);
    });

    static Sprite BrokenStone() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: .13f, pitch: -.1f)).Part(.01f).Box(new(0, 0, .32f), new(.68f, .16f, .64f), Stone, round: .02f)
            .Box(new(-.18f, 0, .70f), new(.32f, .16f, .30f), Stone, round: .05f);
        for (int i = 0; i < 3; i++) m.Mark(new(-.08f, -.10f, .58f - .13f * i), Palette.Stone[1], 11 - 2 * i, 1);
        m.Part(.02f).Blob(new(-.2f, 0, .86f), new(.15f, .10f, .05f), Snow).Blob(new(.18f, 0, .65f), new(.16f, .10f, .05f), Snow)
            .At(Frame.World.Move(.38f, -.26f, .05f).Turn(yaw: .5f)).Part(.02f).Box(default, new(.36f, .3f, .13f), Stone, round: .04f).At(Frame.World);
        m.Part(.02f).Blob(new(.36f, -.25f, .13f), new(.12f, .08f, .04f), Snow);
        Mound(m, .42f, -.02f);
    });

    static Sprite Obelisk() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .10f), new(.72f, .48f, .20f), Stone, round: .02f).Part().Box(new(0, 0, .32f), new(.52f, .36f, .26f), Stone, round: .02f)
            .Mark(new(0, -.2f, .36f), Palette.Stone[1], 9, 1).Mark(new(0, -.2f, .30f), Palette.Stone[1], 6, 1);
        // an urn, and the cloth over it
        m.Part().Cone(new(0, 0, .44f), new(0, 0, .56f), .19f, .13f, Stone).Part(.03f).Blob(new(0, 0, .82f), new(.22f, .20f, .24f), Pale)
            .Cone(new(0, 0, 1.0f), new(0, 0, 1.09f), .12f, .16f, Pale).Part(.04f).Limb(new(-.17f, -.12f, 1.06f), new(.08f, -.19f, .74f), .07f, .05f, Cloth)
            .Limb(new(.08f, -.19f, .74f), new(.15f, -.17f, .5f), .05f, .035f, Cloth);
        m.Part(.02f).Blob(new(0, 0, 1.13f), new(.15f, .13f, .06f), Snow).Part(.02f).Blob(new(-.2f, -.06f, .22f), new(.14f, .12f, .05f), Snow);
        Mound(m, .48f, -.16f);
    });

    /// <summary>Draws a peg with a number, and a bell on a wire.</summary>
    static Sprite Peg(int number, bool hasRibbon) => Prop(m =>
    {
        m.Part().Limb(new(-.04f, 0, 0), new(-.02f, 0, .66f), .05f, .045f, Oak)
            .Part().Box(new(-.03f, -.05f, .52f), new(.38f, .05f, .28f), new Material(Palette.Bone, Lift: .0f), round: .01f);
        foreach (var (digit, left) in ((int, int)[])[(number / 10, -3), (number % 10, 1)])
            for (int row = 0; row < 5; row++)
                for (int column = 0; column < 3; column++)
                    if (PegDigits[digit][row][column] == '#') m.Mark(new(-.03f + (column + left) / 32f, -.09f, .60f - row / 26f), Palette.Ink);
        m.Part(.01f).Limb(new(.04f, .02f, .62f), new(.10f, .02f, .86f), .018f, .016f, Iron).Limb(new(.10f, .02f, .86f), new(.25f, .02f, .86f), .016f, .014f, Iron)
            .Part(.01f).Cone(new(.26f, .0f, .68f), new(.26f, .0f, .80f), .085f, .045f, Brass);
        m.Part(.02f).Blob(new(-.03f, -.03f, .69f), new(.19f, .07f, .045f), Snow).Part(.03f).Blob(new(-.03f, -.03f, .0f), new(.20f, .11f, .06f), Snow);
        if (hasRibbon)
            m.Part(.01f).Ball(new(-.02f, -.08f, .32f), .055f, Ribbon).Limb(new(-.04f, -.08f, .31f), new(-.14f, -.1f, .11f), .028f, .034f, Ribbon)
                .Limb(new(.0f, -.08f, .31f), new(.08f, -.1f, .14f), .028f, .034f, Ribbon);
    }, size: 64);

    /// <summary>Draws a bell whose string goes through a pipe into the ground.</summary>
    static Sprite Bell() => Prop(m =>
    {
        m.Part(.02f).Limb(new(-.16f, 0, 0), new(-.16f, 0, 1.26f), .045f, .035f, Iron).Limb(new(-.16f, 0, 1.26f), new(-.02f, 0, 1.46f), .035f, .03f, Iron)
            .Limb(new(-.02f, 0, 1.46f), new(.16f, 0, 1.40f), .03f, .025f, Iron).Part().Limb(new(-.16f, 0, .96f), new(.02f, 0, 1.40f), .02f, .02f, Iron);
        m.Part(.01f).Cone(new(.16f, 0, 1.06f), new(.16f, 0, 1.28f), .16f, .08f, Brass).Cone(new(.16f, 0, 1.03f), new(.16f, 0, 1.07f), .19f, .17f, Brass)
            .Ball(new(.16f, 0, 1.31f), .045f, Brass).Part().Ball(new(.16f, -.02f, .99f), .045f, Iron);
        m.Part().Limb(new(.16f, -.02f, .97f), new(.18f, -.02f, .2f), .012f, .012f, new Material(Palette.Bone))
            .Part().Cone(new(.18f, -.02f, 0), new(.18f, -.02f, .22f), .06f, .06f, Iron);
        m.Part(.01f).Ball(new(.17f, -.05f, .66f), .05f, Ribbon).Limb(new(.17f, -.05f, .65f), new(.08f, -.08f, .46f), .028f, .03f, Ribbon)
            .Limb(new(.18f, -.05f, .65f), new(.27f, -.08f, .49f), .028f, .03f, Ribbon).Part(.02f).Blob(new(.0f, 0, 1.50f), new(.13f, .06f, .035f), Snow);
        Mound(m, .3f, -.02f);
    });

    /// <summary>Draws an open grave from above and from the front: only the far side shows its earth and its roots.</summary>
    static Sprite OpenGrave() => Surface.Paint(72, 46, Surface.Flat, (x, y) =>
    {
        float ragged = (Surface.Noise(x + 20, y + 20, 6, 4) - .5f) * 3.4f,
            side = Math.Min(x - 6, 65 - x) + ragged,
            near = 38 - y + ragged,
            far = y - 8 + ragged,
            edge = Min(side, Min(near, far));
        if (edge < -4.5f) return default;
        if (edge < -1.5f) return new(Palette.Snow, y > 30 ? .64f : .56f, Height: 2);
        if (edge < 0) return new(Palette.Felt, .34f, Height: 1);
        int deep = y - 8;
        if (deep < 15)
        {
            bool root = Abs((x + 3 * Sin(y * .5f)) % 17 - 8) < .8f && deep < 11, stone = Surface.Hash(x / 4, y / 3, 9) > .88f;
            return deep < 3 ? new(Palette.Snow, .25f)
                : new(root ? Palette.Fur : stone ? Palette.Stone : Palette.Felt, (root ? .40f : stone ? .34f : .30f) - .016f * deep, root ? 1 : .4f);
        }
        return new(Palette.Night, deep < 19 ? .06f : .02f);
    }).PivotAt(36, 24);

    static Sprite Lantern() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .05f), new(.28f, .24f, .10f), Stone, round: .02f).Part().Cone(new(0, 0, .1f), new(0, 0, .48f), .045f, .035f, Iron)
            .Part().Box(new(0, 0, .50f), new(.25f, .22f, .04f), Iron, round: 0);
        m.Part().Box(new(0, 0, .63f), new(.19f, .17f, .23f), Amber, round: .01f);
        foreach (float x in (float[])[-.11f, 0, .11f]) m.Part().Limb(new(x, -.10f, .52f), new(x, -.10f, .76f), .014f, .014f, Iron);
        m.Part().Cone(new(0, 0, .75f), new(0, 0, .88f), .18f, .05f, Iron).Part(.02f).Blob(new(-.02f, 0, .85f), new(.13f, .11f, .05f), Snow)
            .Part().Ball(new(0, 0, .92f), .035f, Iron);
        m.Part(.03f).Blob(new(.04f, -.05f, .0f), new(.24f, .15f, .06f), Snow);
    }, size: 96);

    static Sprite Railing() => Prop(m =>
    {
        Kerb(m, -1.5f, 1.5f);
        Bars(m, -1.42f, 1.42f, .2f, .98f);
        m.Part(.01f).Ball(new(.56f, -.08f, .84f), .05f, Ribbon).Limb(new(.56f, -.08f, .83f), new(.48f, -.1f, .58f), .03f, .035f, Ribbon)
            .Limb(new(.57f, -.08f, .83f), new(.65f, -.1f, .62f), .03f, .035f, Ribbon);
    });

    static Sprite IronTree() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .16f), .24f, .18f, Stone).Part(.03f).Limb(new(0, 0, .1f), new(.03f, 0, .9f), .07f, .05f, Iron)
            .Limb(new(.03f, 0, .9f), new(-.02f, 0, 1.5f), .05f, .03f, Iron);
        for (int i = 0; i < 8; i++)
        {
            int side = i % 2 * 2 - 1;
            float z = .72f + .11f * i, reach = .48f - .035f * i;
            Vector3 from = new(.02f, 0, z),
                knee = new(side * reach * .6f, -.06f + .05f * (i % 3), z + .24f),
                tip = new(side * reach, -.08f + .06f * (i % 3), z + .20f);
            m.Part(.01f).Limb(from, knee, .035f, .028f, Iron).Limb(knee, tip, .028f, .018f, Iron).Limb(tip, tip + new Vector3(side * .05f, 0, -.10f), .018f, .012f, Iron);
            m.Part(.01f).Ball(tip + new Vector3(side * .05f, 0, -.16f), .06f, i == 3 ? Ribbon : new Material(Palette.Night, Gloss: .6f, Lift: -.06f))
                .Part(.02f).Blob(knee + new Vector3(0, 0, .045f), new(.10f, .05f, .03f), Snow);
        }
        m.Part(.02f).Blob(new(-.02f, 0, 1.55f), new(.08f, .06f, .04f), Snow);
        Mound(m, .34f, -.08f);
    });

    /// <summary>Draws an angel who holds out an urn.</summary>
    static Sprite Angel() => Prop(m =>
    {
        Material robe = new(Palette.Stone, Lift: .16f, Grain: p => .10f * Sin(p.X * 46 + p.Z * 3) + (Surface.Noise(p.X * 30 + 300, p.Z * 20 + 300, 6, 4) > .70f ? -.10f : 0)),
            skin = new(Palette.Stone, Lift: .26f);
        m.Part().Box(new(0, 0, .13f), new(.84f, .62f, .26f), Stone, round: .02f).Part().Box(new(0, 0, .33f), new(.66f, .50f, .16f), Stone, round: .02f)
            .Mark(new(0, -.33f, .14f), Palette.Stone[1], 13, 1);
        foreach (int s in (int[])[-1, 1]) // folded, and higher than her head
            for (int i = 0; i < 5; i++)
                m.Part(.02f).Limb(new(s * (.17f + .055f * i), .16f, 1.74f - .09f * i), new(s * (.20f + .05f * i), .20f, .62f + .10f * i), .075f, .045f,
                    new Material(Palette.Stone, Lift: .0f + .08f * (i % 2)));
        m.Part(.05f).Cone(new(0, 0, .40f), new(0, 0, 1.14f), .26f, .14f, robe).Blob(new(0, 0, 1.18f), new(.18f, .13f, .15f), robe)
            .Part(.03f).Blob(new(0, -.08f, 1.44f), new(.105f, .105f, .13f), skin).Part(.02f).Blob(new(0, .0f, 1.50f), new(.145f, .14f, .12f), robe)
            .Limb(new(-.13f, .02f, 1.44f), new(-.15f, .02f, 1.22f), .05f, .04f, robe).Limb(new(.13f, .02f, 1.44f), new(.15f, .02f, 1.22f), .05f, .04f, robe);
        m.Mark(new(-.04f, -.19f, 1.42f), Palette.Stone[1], 2, 1).Mark(new(.04f, -.19f, 1.42f), Palette.Stone[1], 2, 1);
        foreach (int s in (int[])[-1, 1])
            m.Part(.03f).Limb(new(s * .17f, -.02f, 1.22f), new(s * .22f, -.16f, .98f), .07f, .065f, robe)
                .Limb(new(s * .22f, -.16f, .98f), new(s * .11f, -.34f, 1.00f), .05f, .04f, skin);
        m.Part(.02f).Cone(new(0, -.36f, .82f), new(0, -.36f, 1.02f), .07f, .14f, Pale).Cone(new(0, -.36f, 1.02f), new(0, -.36f, 1.08f), .14f, .10f, Pale)
            .Cone(new(0, -.36f, 1.09f), new(0, -.36f, 1.13f), .13f, .13f, Pale);
        m.Part(.02f).Blob(new(0, .02f, 1.62f), new(.12f, .10f, .045f), Snow).Part(.02f).Blob(new(-.20f, .15f, 1.81f), new(.10f, .07f, .05f), Snow)
            .Part(.02f).Blob(new(.20f, .15f, 1.81f), new(.10f, .07f, .05f), Snow).Part(.02f).Blob(new(-.24f, -.12f, .42f), new(.13f, .12f, .05f), Snow)
            .Part(.02f).Blob(new(0, -.36f, 1.15f), new(.10f, .09f, .04f), Snow);
        Mound(m, .5f, -.22f);
    });

    /// <summary>Draws a bench, half of it swept.</summary>
    static Sprite Bench() => Prop(m =>
    {
        foreach (float x in (float[])[-.86f, .86f])
            m.Part(.02f).Limb(new(x, -.18f, 0), new(x, -.16f, .44f), .035f, .03f, Iron).Limb(new(x, .18f, 0), new(x, .24f, .92f), .035f, .03f, Iron)
                .Limb(new(x, -.2f, .62f), new(x, .2f, .66f), .03f, .03f, Iron);
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.15f + i * .15f, .44f), new(1.86f, .12f, .05f), Oak, round: .01f);
        foreach (float z in (float[])[.64f, .82f]) m.Part().Box(new(0, .22f, z), new(1.86f, .05f, .12f), Oak, round: .01f);
        m.Part(.05f).Blob(new(-.46f, 0, .49f), new(.40f, .2f, .07f), Snow).Blob(new(-.12f, .04f, .48f), new(.2f, .14f, .04f), Snow)
            .Part(.03f).Blob(new(-.2f, .22f, .90f), new(.66f, .05f, .045f), Snow);
        m.Part(.03f).Blob(new(-.9f, -.2f, 0), new(.16f, .10f, .06f), Snow).Blob(new(.9f, -.2f, 0), new(.14f, .09f, .05f), Snow);
    });

    static Sprite LychStone() => Prop(m =>
    {
        foreach (float x in (float[])[-.74f, .74f]) m.Part().Box(new(x, 0, .26f), new(.30f, .56f, .52f), Stone, round: .02f);
        m.Part().Box(new(0, 0, .60f), new(2.1f, .76f, .16f), new Material(Palette.Stone, Lift: .08f, Grain: Weathered), round: .02f);
        for (int i = 0; i < 6; i++) m.Mark(new(-.5f + i * .2f, -.40f, .60f), Palette.Stone[1], i % 3 == 0 ? 3 : 4, 2);
        m.Part(.06f).Blob(new(-.72f, .05f, .70f), new(.26f, .28f, .08f), Snow).Blob(new(-.4f, .22f, .69f), new(.3f, .12f, .05f), Snow)
            .Part(.05f).Blob(new(.78f, .08f, .70f), new(.22f, .24f, .08f), Snow).Blob(new(.4f, .24f, .69f), new(.3f, .1f, .05f), Snow);
        m.Part(.03f).Blob(new(-.80f, -.3f, 0), new(.26f, .13f, .08f), Snow).Blob(new(.78f, -.3f, 0), new(.22f, .12f, .07f), Snow);
    });
}
