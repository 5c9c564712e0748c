namespace Art.World;

/// <summary>Draws things of the Realm's street, and the one real door in it.</summary>
public static partial class Realm
{
    /// <summary>Draws a long, hard shadow.</summary>
    static Sprite Shadow(Sprite of, int tallest = 999) => Workshop.Shadow(of, Palette.Dusk[0], 190, tallest);

    static Sprite RedCarpet()
    {
        const int W = 96, H = 150;
        return new Canvas(W, H).Paint((x, y) =>
        {
            float sides = Min(x, W - 1 - x),
                ends = Min(y, H - 1 - y),
                drift = Surface.Noise(x, y, 23, 4) * .55f + Surface.Noise(x, y, 7, 5) * .15f + .62f * Max(0, 1 - ends / 26) + .3f * Max(0, 1 - sides / 12);
            if (ends < 3 + 4 * Surface.Noise(x, 3, 9, 7)) return default;
            if (drift > .74f) return drift > .90f ? default : new(Palette.Dusk, drift > .80f ? .34f : .52f, Height: .8f);
            if (sides is < 2 or >= 5 and < 6) return new(Palette.Gold, .40f, Height: 1);
            if (sides < 5) return new(Palette.Blood, .22f, Height: .6f);
            float fold = Sin(y * .13f + Surface.Noise(x, y, 31, 8) * 3);
            return new(Palette.Blood, .36f + (fold switch { > .93f => .045f, < -.93f => -.05f, _ => 0 }), Height: .4f);
        }).Done(Surface.Flat, W / 2, H / 2);
    }

    /// <summary>Draws a real door with a step and a lamp.</summary>
    static Sprite RealDoor() => Prop(m =>
    {
        Material paint = new(Palette.Blood, Gloss: .25f, Lift: -.02f), frame = new(Palette.Bone, Lift: -.06f);
        m.Part().Box(new(0, -.16f, .05f), new(1.5f, .62f, .1f), new Material(Palette.Stone, Lift: .06f), round: .02f)
            .Part().Box(new(0, -.02f, .14f), new(1.3f, .42f, .1f), new Material(Palette.Stone, Lift: .1f), round: .02f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * .55f, .06f, 1.05f), new(.17f, .2f, 1.9f), frame, round: .02f).Part().Box(new(side * .55f, .0f, .3f), new(.23f, .26f, .26f), frame, round: .02f)
                .Part().Box(new(side * .55f, .0f, 1.9f), new(.23f, .26f, .14f), frame, round: .02f);
        m.Part().Box(new(0, .1f, 1.02f), new(.94f, .1f, 1.72f), paint, round: .01f);
        foreach (int side in (int[])[-1, 1])
            foreach (var (z, h) in ((float, float)[])[(.56f, .5f), (1.28f, .66f)])
                m.Part().Box(new(side * .22f, .035f, z), new(.32f, .03f, h), new Material(Palette.Blood, Gloss: .25f, Lift: -.18f), round: .01f)
                    .Part().Box(new(side * .22f, .015f, z), new(.22f, .03f, h - .12f), paint, round: .02f);
        m.Part().Ball(new(.36f, -.04f, .94f), .055f, Gilt).Part().Box(new(0, -.0f, .92f), new(.24f, .03f, .05f), Brass, round: .01f).Part().Ball(new(0, -.03f, 1.42f), .07f, Gilt);
        m.Part().Box(new(0, .04f, 2.05f), new(1.44f, .36f, .14f), frame, round: .03f).Part(.02f).Limb(new(-.7f, 0, 2.14f), new(0, 0, 2.42f), .07f, .08f, frame)
            .Limb(new(0, 0, 2.42f), new(.7f, 0, 2.14f), .08f, .07f, frame).Part().Box(new(0, .06f, 2.2f), new(.9f, .1f, .2f), new Material(Palette.Bone, Lift: -.2f), round: .02f);
        m.Part().Limb(new(0, -.06f, 2.1f), new(0, -.24f, 2.06f), .025f, .025f, Iron).Part().Cone(new(0, -.24f, 1.98f), new(0, -.24f, 2.08f), .12f, .05f, Iron)
            .Part().Ball(new(0, -.24f, 1.9f), .1f, Lens);
    }, size: 192, pitch: 20);

    static Sprite PicketFence()
    {
        var c = new Canvas(70, 34);
        c.Rect(2, 14, 66, 3, Palette.Bone, shade: .62f, height: .6f).Rect(2, 24, 66, 3, Palette.Bone, shade: .56f, height: .6f);
        for (int i = 0; i < 8; i++)
        {
            int x = 2 + i * 8 + (i == 5 ? 1 : 0), top = i == 5 ? 9 : 4;
            if (i == 3) continue; // one is missing
            c.Shape(Palette.Bone, shade: .88f, 1.4f, (x, 32), (x, top + 3), (x + 3, top - 1), (x + 6, top + 3), (x + 6, 32)).Rect(x + 5, top + 3, 1, 29 - top, Palette.Bone, .6f, 1)
                .Rect(x + 2, 15, 1, 1, Palette.Steel, shade: .3f);
        }
        c.Paint((x, y) => c[x, y].Ramp != null && y > 27 + 2 * Sin(x * .5f) ? new(Palette.Moss, .48f + .1f * Surface.Hash(x, y, 3), Height: 1) : default);
        return c.CutOutOfBoard(35, 32, thick: 1);
    }

    /// <summary>Draws a sun of painted board.</summary>
    static Sprite PaintedSun()
    {
        const int W = 84, H = 96, X = 41, Y = 38;
        var c = new Canvas(W, H);
        c.Rect(X - 2, Y, 5, 54, Palette.Leather, shade: .5f, height: 1).Shape(Palette.Leather, shade: .42f, height: 1, (X - 16, 93), (X - 2, 74), (X + 2, 74), (X - 12, 93))
            .Shape(Palette.Leather, shade: .36f, height: 1, (X + 17, 93), (X + 3, 74), (X - 1, 74), (X + 13, 93));
        c.Paint((x, y) =>
        {
            float dx = x - X,
                dy = y - Y,
                far = Sqrt(dx * dx + dy * dy),
                turn = (Atan2(dy, dx) / PI + 1) * 8,
                ray = Abs(turn % 1 - .5f) * 2,
                long_ = (int)turn % 2 == 0 ? 36 : 30;
            return far < 22 + (long_ - 22) * (1 - ray) ? new(Palette.Gold, (int)turn % 2 == 0 ? .72f : .58f, Height: .8f) : default;
        }).Disc(X, Y, 22, 22, Palette.Leather, shade: .42f, height: 1).Disc(X, Y, 20.6f, 20.6f, Palette.Gold, shade: .84f, height: 1.6f);
        c.Glaze((x, y, it) => it.Height == 1.6f && (x - X + 6) * (x - X + 6) + (y - Y + 6) * (y - Y + 6) > 420 ? new(Palette.Gold, .68f, Height: 1.6f) : default);
        foreach (int side in (int[])[-1, 1]) // eyes that look to one side
            c.Disc(X + side * 8, Y - 3, 4.6f, 3.4f, Palette.Bone, shade: .98f).Disc(X + side * 8 + 1.6f, Y - 3, 2, 2.6f, Palette.Night, shade: .1f)
                .Rect(X + side * 8 - 4, Y - 9, 9, 1, Palette.Leather, shade: .4f).Disc(X + side * 13, Y + 5, 3.4f, 2.4f, Palette.Blood, shade: .72f);
        c.Paint((x, y) => Abs(x - X) < 11 && Abs(y - Y - 10 + (x - X) * (x - X) * .05f) < 1.6f ? new(Palette.Blood, .46f) : default);
        c.Rect(X + 12, Y - 20, 2, 9, Palette.Leather, shade: .5f); // a crack
        return c.CutOutOfBoard(X, 93, thick: 2);
    }

    /// <summary>Draws the back of a piece of scenery.</summary>
    static Sprite FlatBack()
    {
        const int W = 108, H = 104, Foot = 98;
        var c = new Canvas(W, H);
        c.Rect(6, 8, 94, 90, Palette.Bone, shade: .42f).Glaze((x, y, it) => new(Palette.Bone,
            .40f + .08f * Surface.Noise(x, y, 15, 3) - (Surface.Noise(x, y, 7, 5) > .74f ? .06f : 0) + (x % 3 == 0 && y % 2 == 0 ? .02f : 0)));
        foreach (int x in (int[])[6, 50, 94]) c.Rect(x, 8, 6, 90, Palette.Leather, shade: .56f, height: 1.4f).Rect(x + 5, 8, 1, 90, Palette.Leather, shade: .34f, height: 1);
        foreach (int y in (int[])[8, 50, 92]) c.Rect(6, y, 94, 6, Palette.Leather, shade: .60f, height: 1.6f).Rect(6, y + 5, 94, 1, Palette.Leather, shade: .34f, height: 1);
        c.Shape(Palette.Leather, shade: .50f, height: 2, (12, 50), (46, 14), (50, 18), (16, 54)).Shape(Palette.Leather, shade: .50f, 2, (58, 92), (94, 56), (97, 60), (62, 96));
        foreach (var (x, y) in ((int, int)[])[(6, 8), (50, 8), (94, 8), (6, 50), (50, 50), (94, 50), (6, 92), (50, 92), (94, 92)])
            c.Rect(x + 1, y + 1, 1, 1, Palette.Steel, shade: .8f).Rect(x + 4, y + 4, 1, 1, Palette.Steel, shade: .8f);
        string[] noon =
        [
            "#  #  ##   ##  #  #",
            "## # #  # #  # ## #",
            "# ## #  # #  # # ##",
            "#  # #  # #  # #  #",
            "#  #  ##   ##  #  #",
        ];
        c.Paint((x, y) => x is >= 58 and < 96 && y is >= 24 and < 34 && noon[(y - 24) / 2][(x - 58) / 2] == '#' ? new(Palette.Night, .24f) : default);
        c.Shape(Palette.Night, shade: .26f, height: 0, (29, 62), (37, 72), (32, 72), (32, 84), (27, 84), (27, 72), (22, 72)); // an arrow
        c.Paint((x, y) => x == 56 && y is > 14 and < 92 ? new(Palette.Khaki, y % 4 < 2 ? .7f : .5f, Height: 2) : default); // a rope
        return c.CutOutOfBoard(54, Foot, thick: 3);
    }

    /// <summary>Draws a strong theatre lamp on three legs.</summary>
    static Sprite Limelight() => Prop(m =>
    {
        foreach (var (x, y) in ((float, float)[])[(-.34f, -.2f), (.34f, -.2f), (0, .3f)]) m.Part().Limb(new(x, y, .03f), new(0, 0, .82f), .035f, .035f, Iron);
        m.Part().Ball(new(0, 0, .84f), .08f, Brass).Part().Limb(new(0, 0, .84f), new(0, 0, 1.0f), .045f, .045f, Iron);
        m.At(Frame.World.Move(0, 0, 1.22f).Turn(yaw: .6f, pitch: -.08f));
        m.Part(.02f).Cone(new(0, .34f, 0), new(0, -.18f, 0), .20f, .28f, Black).Part().Cone(new(0, .06f, 0), new(0, .0f, 0), .27f, .27f, Brass)
            .Part().Cone(new(0, -.16f, 0), new(0, -.24f, 0), .32f, .32f, Brass).Part().Cone(new(0, -.22f, 0), new(0, -.27f, 0), .25f, .25f, Lens);
        m.Part().Cone(new(0, .1f, .24f), new(0, .1f, .42f), .07f, .1f, Black).Part().Cone(new(0, .1f, .42f), new(0, .1f, .48f), .15f, .06f, Black);
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .38f, -.32f, 0), new(.03f, .26f, .46f), Black, round: .01f);
        m.At(Frame.World);
        m.Part().Tube([new(0, .2f, 1.1f), new(.2f, .3f, .5f), new(.4f, .1f, .04f), new(.62f, .05f, .03f)], .025f, .025f, new Material(Palette.Leather));
    }, size: 128, pitch: 24);

    static Sprite StageWeights() => Prop(m =>
    {
        foreach (var (x, y, z, turn) in ((float, float, float, float)[])[(-.25f, .03f, .12f, .25f), (.25f, .04f, .12f, -.35f), (.0f, -.02f, .33f, .05f)])
            m.At(Frame.World.Move(x, y, z).Turn(yaw: turn)).Part(.07f).Blob(new(-.06f, 0, 0), new(.22f, .18f, .14f), Jute).Blob(new(.08f, 0, -.01f), new(.18f, .17f, .12f), Jute)
                .Part().Cone(new(.25f, 0, .03f), new(.35f, 0, .1f), .035f, .085f, Jute).Mark(new(.25f, -.06f, .04f), Palette.Blood[3], 1, 3)
                .Mark(new(-.06f, -.19f, .02f), Palette.Night[1], 3, 2).At(Frame.World);
    }, size: 64);

    /// <summary>Draws a gate ten tiles wide.</summary>
    static Sprite GreatGate() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            float x = side * 4.2f;
            // a post with a capital
            m.Part().Box(new(x, 0, .16f), new(1.5f, .8f, .32f), Marble, round: .03f).Part().Box(new(x, 0, .42f), new(1.26f, .66f, .2f), Gilt, round: .04f);
            m.Part().Cone(new(x, 0, .5f), new(x, 0, 3.3f), .46f, .40f, Marble, flat: .7f);
            for (int i = -2; i < 3; i++) m.Part().Limb(new(x + i * .17f, -.32f + .03f * i * i, .56f), new(x + i * .15f, -.28f + .03f * i * i, 3.2f), .03f, .025f, Gilt);
            m.Part().Cone(new(x, 0, 3.26f), new(x, 0, 3.56f), .42f, .62f, Gilt, flat: .7f).Part().Box(new(x, 0, 3.64f), new(1.4f, .7f, .16f), Marble, round: .02f);
            // a raised hand
            m.Part(.03f).Ball(new(x, -.38f, 2.0f), .17f, Gilt).Limb(new(x - .13f, -.4f, 2.1f), new(x - .17f, -.42f, 2.36f), .05f, .04f, Gilt)
                .Limb(new(x - .05f, -.42f, 2.14f), new(x - .06f, -.44f, 2.44f), .05f, .04f, Gilt).Limb(new(x + .04f, -.42f, 2.14f), new(x + .05f, -.44f, 2.42f), .05f, .04f, Gilt)
                .Limb(new(x + .12f, -.4f, 2.1f), new(x + .15f, -.42f, 2.34f), .045f, .04f, Gilt)
                .Limb(new(x + side * .14f, -.4f, 1.96f), new(x + side * .28f, -.42f, 2.08f), .05f, .04f, Gilt);
            // curtains at the post
            for (int i = 0; i < 4; i++)
                m.Part(.03f).Limb(new(side * (3.52f - .17f * i), -.05f * (i % 2), 3.5f), new(side * (3.62f - .07f * i), -.04f * (i % 2), 1.5f), .13f, .07f, Velvet)
                    .Limb(new(side * (3.62f - .07f * i), -.04f * (i % 2), 1.5f), new(side * (3.7f - .13f * i), -.04f * (i % 2), .06f), .07f, .12f, Velvet);
            m.Part().Cone(new(side * 3.54f, -.06f, 1.42f), new(side * 3.54f, -.06f, 1.56f), .26f, .26f, Gilt);
        }
        m.Part().Box(new(0, 0, 3.86f), new(10, .6f, .34f), Marble, round: .03f).Part().Box(new(0, -.04f, 4.08f), new(10.2f, .5f, .12f),
            new Material(Palette.Gold, Lift: -.46f, Grain: Workshop.Worn), round: .03f).Part().Box(new(0, -.28f, 3.74f), new(8, .06f, .08f), Gilt, round: .01f);
        for (int i = -4; i < 5; i++) // a row of eyes along the beam
            if (i != 0) m.Part().Blob(new(i * 1.02f, -.30f, 3.87f), new(.22f, .04f, .10f), Gilt).Part().Blob(new(i * 1.02f, -.33f, 3.87f), new(.07f, .03f, .08f), Black);
        for (int i = 0; i < 8; i++) // swags between the posts
        {
            float from = -3.4f + i * .85f;
            m.Part(.03f).Tube([.. Enumerable.Range(0, 6).Select(k => new Vector3(from + k * .17f, -.16f, 3.62f - .34f * Sin(k * PI / 5)))], .15f, .15f, Velvet)
                .Part().Cone(new(from, -.26f, 3.34f), new(from, -.26f, 3.6f), .05f, .03f, Gilt);
        }
        m.Part(.04f).Blob(new(0, -.3f, 4.06f), new(.56f, .16f, .62f), Gilt).Blob(new(0, -.44f, 4.0f), new(.09f, .08f, .18f), Gilt); // a face, half of which smiles
        m.Part().Blob(new(-.2f, -.43f, 4.12f), new(.12f, .05f, .06f), Black).Blob(new(.2f, -.43f, 4.12f), new(.12f, .05f, .06f), Black)
            .Part().Tube([new(-.26f, -.40f, 3.82f), new(0, -.46f, 3.74f), new(.26f, -.40f, 3.66f)], .035f, .035f, Black);
    }, size: 400, pitch: 20);
}
