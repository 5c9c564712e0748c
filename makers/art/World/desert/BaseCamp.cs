namespace Art.World;

/// <summary>The tents of the expedition and their things. Each has a short blue shadow with hard edges, as at noon.</summary>
public static partial class BaseCamp
{
    static readonly Material Cloth = new(Palette.Canvas, Lift: .02f, Grain: Weave), Patch = new(Palette.Canvas, Lift: .14f), Rope = new(Palette.Ochre, Lift: .04f),
        Pole = new(Palette.Leather, Lift: .06f), Wood = new(Palette.Wood, Lift: .06f, Grain: Workshop.Planks), Ochre = new(Palette.Ochre, Lift: .04f),
        Red = new(Palette.Blood, Lift: .12f), Inside = new(Palette.Midnight, Lift: -.22f), Stone = new(Palette.Sand, Lift: .13f, Grain: Workshop.Worn),
        Chipped = new(Palette.Sand, Lift: -.06f, Grain: Workshop.Worn), Iron = new(Palette.Night, Gloss: .3f, Lift: -.04f),
        Brass = new(Palette.Gold, Gloss: .5f, Lift: .06f), Paper = new(Palette.Bone, Lift: .06f), Blue = new(Palette.Midnight, Lift: .10f), Hide = new(Palette.Leather, Lift: .10f),
        HideDark = new(Palette.Leather, Lift: -.12f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f), Bone = new(Palette.Bone);

    /// <summary>Returns the grain of tent cloth: seams, and where the sun has bleached it.</summary>
    static float Weave(Vector3 p) => (p.Y + p.X * .2f + 9) % .56f < .035f ? -.14f : Surface.Noise(p.X * 14 + 200, p.Z * 10 + 200, 7, 4) > .66f ? .07f : 0;

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("mess_tent", Prop(MessTent, size: 288)), ("mess_tent_shadow", Shadow(Roof, 352)),
        .. Thing("expedition_tent", m => Tent(m, isTwelfth: false), 192, (-33, 14, 20, 8), (34, 14, 14, 6)), .. Thing("twelfth_tent", m => Tent(m, true), 192, (34, 14, 18, 7)),
        .. Thing("long_tent", LongTent, 192, (-28, 14, 19, 7), (20, 15, 24, 5)), .. Thing("roster_board", RosterBoard), .. Thing("stew_pot", StewPot),
        .. Thing("sandbags", Sandbags), .. Thing("tiffin_table", TiffinTable),
        .. Thing("map_trunk", MapTrunk), .. Thing("red_flag", RedFlag, 64), .. Thing("sand_sign", SandSign, 96, (1, 2, 10, 4)),
        .. Landmarks(),
    ];

    public static IEnumerable<(string, Sprite)> Thing(string name, Action<Model> build, int size = 160, params (int X, int Y, int Wide, int High)[] drifts) =>
        [(name, Bury(Prop(build, size), drifts)), (name + "_shadow", Shadow(build, size + 64))];

    /// <summary>Adds heaps of sand that the wind has blown against it, without a line around them. Places are pixels from the pivot, y down.</summary>
    public static Sprite Bury(Sprite s, params (int X, int Y, int Wide, int High)[] drifts)
    {
        if (drifts.Length == 0) return s;
        var all = new Sprite(s.W + 80, s.H + 40, s.PivotX + 40, s.PivotY + 10);
        all.Draw(s, all.PivotX, all.PivotY);
        foreach (var (cx, cy, wide, high) in drifts)
            for (int y = -high; y <= high / 2; y++)
                for (int x = -wide; x <= wide; x++)
                {
                    float side = (float)x / wide,
                        top = high * (1 - side * side) * (.86f + .14f * Sin(x * .45f + cx)),
                        low = high * .5f * (1 - side * side);
                    if (-y > top || y > low) continue;
                    all.Set(all.PivotX + cx + x, all.PivotY + cy + y, Palette.Sand.Soft(-y > top - 1.3f && side < .5f ? .80f : side > .3f + .2f * Sin(y) ? .63f : .71f),
                        Sprite.PackLight(Surface.Flat, glow: 0));
                }
        return all.Trim();
    }

    /// <summary>Draws a shadow on the ground.</summary>
    public static Sprite Shadow(Action<Model> build, int size, float scale = 1)
    {
        var m = new Model();
        build(m);
        var all = m.Prims.ToArray();
        Vector3 sun = Vector3.Normalize(new(-.52f, .24f, .84f));
        float flat = Sin(36 * PI / 180); // the ground is seen from 36 degrees above, as are the things on it
        var s = new Sprite(size, size, size / 2, size / 2);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                Vector3 ground = new((x + .5f - size / 2) / 32f / scale, (size / 2 - y - .5f) / 32f / scale / flat, .01f);
                for (float far = .02f; far < 5;) // goes from the ground towards the sun: where something is in the way there is shadow
                {
                    float free = DistanceField.At(all, ground + sun * far);
                    if (free < .012f)
                    {
                        s.Set(x, y, Palette.Sand[1].WithAlpha(120), 0);
                        break;
                    }
                    far += Max(.02f, free * .9f);
                }
            }
        return s.Trim();
    }

    static void Sheet(Model m, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Material cloth) => m.SkinWorld(a, b, c, cloth).SkinWorld(a, c, d, cloth);

    static void Guy(Model m, Vector3 from, Vector3 to) => m.Part().Limb(from, to, .016f, .016f, Rope).Part().Limb(to, to + new Vector3(0, 0, .13f), .035f, .03f, Pole);

    /// <summary>Draws a tent, open and made up, or left in a hurry.</summary>
    static void Tent(Model m, bool isTwelfth)
    {
        Vector3 front = new(0, -.72f, 1.86f),
            back = new(.06f, .95f, 1.70f),
            left = new(-1.14f, -.72f, 0),
            right = new(1.14f, -.72f, 0),
            backLeft = new(-1.06f, .95f, 0),
            backRight = new(1.16f, .95f, 0);
        m.Part();
        Sheet(m, front, left, backLeft, back, Cloth);
        Sheet(m, front, right, backRight, back, new Material(Palette.Canvas, Lift: -.10f, Grain: Weave));
        m.Part().SkinWorld(front + new Vector3(0, .08f, -.06f), left + new Vector3(.05f, .08f, 0), right + new Vector3(-.05f, .08f, 0), Inside);
        if (isTwelfth)
        {
            m.Part().SkinWorld(front, left, new(-.62f, -.76f, 0), Patch).SkinWorld(front, right, new(.62f, -.76f, 0), new Material(Palette.Canvas, Lift: .06f));
            m.Part().Box(new(0, -.70f, .26f), new(.74f, .20f, .12f), new Material(Palette.Blood, Lift: .10f), round: .03f)
                .Part().Box(new(-.20f, -.70f, .35f), new(.26f, .18f, .10f), new Material(Palette.Bone, Lift: .14f), round: .04f)
                .Part().Ball(new(0, -.74f, 1.06f), .075f, new Material(Palette.Flame, Glow: 1, Lift: .2f));
        }
        else m.Part().SkinWorld(front, left, new(-.10f, -.78f, 0), Patch).SkinWorld(front, right, new(.34f, -.80f, 0), new Material(Palette.Canvas, Lift: .04f))
            .Part().Limb(new(.30f, -.84f, .62f), new(.66f, -.80f, .70f), .035f, .035f, Ochre);
        m.Part().Limb(front + new Vector3(0, -.02f, -.1f), front + new Vector3(0, -.02f, .16f), .04f, .035f, Pole)
            .Part().Limb(back, back + new Vector3(0, 0, .14f), .035f, .03f, Pole);
        Guy(m, front + new Vector3(-.02f, 0, 0), new(-.5f, -1.5f, 0));
        Guy(m, new(-.6f, .4f, .86f), new(-1.62f, .3f, 0));
        Guy(m, new(.62f, .4f, .86f), new(1.66f, .3f, 0));
        m.Part().Box(new(-.56f, .1f, .98f), new(.02f, .30f, .26f), Ochre, round: 0);
    }

    /// <summary>Draws a tent from its long side.</summary>
    static void LongTent(Model m)
    {
        Vector3 left = new(-1.06f, .1f, 1.50f), right = new(1.06f, .1f, 1.54f), low = new(0, -.06f, 1.36f);
        Vector3[] ridge = [left, new(-.56f, 0, 1.42f), low, new(.54f, 0, 1.43f), right];
        float[] folds = [.20f, .03f, .14f, -.07f]; // how the cloth takes the sun
        m.Part();
        for (int i = 0; i < 4; i++)
        {
            Vector3 a = new(-1.28f + i * .64f, -.66f, 0), b = new(-.64f + i * .64f, -.66f, 0);
            m.SkinWorld(ridge[i], a, b, new(Palette.Canvas, Lift: folds[i])).SkinWorld(ridge[i], b, ridge[i + 1], new(Palette.Canvas, Lift: folds[i] + .10f));
        }
        foreach (var (x, y, z, ramp) in ((float, float, float, Ramp)[])[(-.56f, -.36f, .56f, Palette.Ochre), (.50f, -.24f, .86f, Palette.Midnight)])
        {
            m.Mark(new(x, y - .1f, z), ramp[2], 12, 9).Mark(new(x, y - .1f, z), ramp[3], 10, 7);
            for (int i = -1; i <= 1; i++)
                m.Mark(new(x + i * .13f, y - .12f, z + .18f), Palette.Canvas[5], 1, 2).Mark(new(x + i * .13f, y - .12f, z - .15f), Palette.Canvas[5], 1, 2);
        }
        foreach (var end in (Vector3[])[left, right]) m.Part().Limb(end - new Vector3(0, 0, .1f), end + new Vector3(0, 0, .18f), .045f, .04f, Pole);
        Guy(m, left, new(-2.0f, -.3f, 0));
        Guy(m, right, new(2.0f, -.3f, 0));
        foreach (float x in (float[])[-1.2f, 0, 1.2f]) Guy(m, new(x, -.66f, .05f), new(x * 1.06f, -1.0f, 0));
    }

    /// <summary>Draws the mess tent: three peaks, and a long table.</summary>
    static void MessTent(Model m)
    {
        Vector3[] ridge = [new(-2.5f, .5f, 2.62f), new(-1.7f, .5f, 3.06f), new(-.85f, .5f, 2.84f), new(0, .5f, 3.60f), new(.85f, .5f, 2.84f), new(1.7f, .5f, 3.06f),
            new(2.5f, .5f, 2.62f)];
        for (int i = 0; i < ridge.Length - 1; i++)
        {
            Vector3 a = ridge[i], b = ridge[i + 1];
            float low = 2.1f, fromX = a.X * 1.06f, toX = b.X * 1.06f;
            var cloth = i % 2 == 0 ? new Material(Palette.Canvas, Lift: .10f, Grain: Weave) : new Material(Palette.Ochre, Lift: .02f, Grain: Weave);
            m.Part();
            Sheet(m, a, new(fromX, -.72f, low), new(toX, -.72f, low), b, cloth);
            for (int k = 0; k < 3; k++) // scallops
            {
                float x = fromX + (toX - fromX) * (k + .5f) / 3;
                m.Part().SkinWorld(new(x - .145f, -.74f, low), new(x + .145f, -.74f, low), new(x, -.74f, low - .27f), (i * 3 + k) % 2 == 0 ? Ochre : Patch, thick: .02f);
            }
        }
        Sheet(m.Part(), ridge[0], new(-2.6f, 1.04f, 2.1f), new(2.6f, 1.04f, 2.1f), ridge[^1], Cloth);
        m.Part().Box(new(0, .9f, 1.1f), new(5.2f, .04f, 2.2f), Inside, round: 0); // the back wall, in the shade
        Sheet(m.Part(), new(-2.62f, .9f, 2.2f), new(-2.62f, .9f, 0), new(-2.62f, -.6f, 0), new(-2.62f, -.7f, 2.1f), Cloth);
        foreach (float x in (float[])[-2.6f, -.9f, .9f, 2.6f]) m.Part().Limb(new(x, -.72f, 0), new(x, -.72f, 2.14f), .045f, .045f, Pole);
        foreach (int i in (int[])[1, 3, 5]) // the peaks; that in the middle has the larger flag
        {
            m.Part().Limb(ridge[i], ridge[i] + new Vector3(0, 0, i == 3 ? .55f : .34f), .035f, .03f, Pole);
            m.Part().SkinWorld(ridge[i] + new Vector3(.03f, 0, i == 3 ? .55f : .34f), ridge[i] + new Vector3(.03f, 0, i == 3 ? .25f : .14f),
                ridge[i] + new Vector3(i == 3 ? .62f : .36f, 0, i == 3 ? .36f : .20f), Red, thick: .02f);
        }
        foreach (float x in (float[])[-1.7f, 0, 1.7f]) m.Part().Limb(new(x, -.1f, 0), new(x, .1f, .6f), .04f, .04f, Pole);
        m.Part().Box(new(0, .1f, .62f), new(3.9f, .62f, .07f), Wood, round: .01f).Part().Box(new(0, -.2f, .50f), new(3.7f, .03f, .24f),
            new Material(Palette.Bone, Lift: .02f, Grain: p => (p.X + 9) % .31f < .05f ? -.14f : 0), round: .01f);
        for (int i = 0; i < 6; i++)
            m.Part().Cone(new(-1.6f + i * .62f, -.06f, .66f), new(-1.6f + i * .62f, -.06f, .70f), .11f, .13f, i == 3 ? Brass : Paper)
                .Part().Cone(new(-1.34f + i * .62f, .16f, .66f), new(-1.34f + i * .62f, .16f, .82f), .05f, .06f, i % 2 == 0 ? Blue : Brass);
        m.Part().Limb(new(0, 0, 2.1f), new(0, 0, 1.6f), .012f, .012f, Iron).Part(.02f).Blob(new(0, 0, 1.48f), new(.12f, .11f, .14f),
            new Material(Palette.Flame, Glow: 1, Lift: .14f)).Part().Cone(new(0, 0, 1.60f), new(0, 0, 1.68f), .12f, .04f, Brass);
        Guy(m, new(-2.62f, -.72f, 2.1f), new(-3.3f, -1.2f, 0));
        Guy(m, new(2.62f, -.72f, 2.1f), new(3.3f, -1.2f, 0));
        m.Part().Limb(new(3.3f, -1.2f, 0), new(3.34f, -1.2f, .3f), .07f, .055f, Ochre);
    }

    /// <summary>Draws the roof that keeps the sun from the mess.</summary>
    static void Roof(Model m)
    {
        m.Part().Box(new(0, .1f, 1.05f), new(5.3f, 1.7f, 2.1f), Cloth);
        foreach (int side in (int[])[-1, 1]) Guy(m, new(side * 2.62f, -.72f, 2.1f), new(side * 3.3f, -1.2f, 0));
    }

    static void RosterBoard(Model m)
    {
        foreach (float x in (float[])[-.42f, .42f]) m.Part().Limb(new(x * 1.2f, -.1f, 0), new(x * .8f, .05f, 1.72f), .04f, .035f, Pole);
        m.Part().Limb(new(0, .5f, 0), new(0, .08f, 1.6f), .035f, .03f, Pole).Part().Box(new(0, -.04f, 1.08f), new(1.02f, .06f, .98f), Wood, round: .02f)
            .Part().Box(new(0, -.08f, 1.08f), new(.88f, .03f, .84f), new Material(Palette.Bone, Lift: .42f), round: 0);
        for (int i = 0; i < 6; i++)
            m.Mark(new(-.20f, -.11f, 1.40f - i * .125f), Palette.Midnight[2], i % 2 == 0 ? 10 : 8, 1)
                .Mark(new(.24f, -.11f, 1.40f - i * .125f), i == 5 ? Palette.Blood[3] : Palette.Midnight[3], i == 5 ? 9 : i % 2 == 0 ? 7 : 9, 1);
    }

    static void StewPot(Model m)
    {
        for (int i = 0; i < 10; i++)
            m.Part().Ball(new(.52f * Cos(i * PI / 5), .40f * Sin(i * PI / 5), .06f), .115f, i % 2 == 0 ? Chipped : new Material(Palette.Stone, Lift: .04f));
        foreach (float x in (float[])[-.72f, .72f])
            m.Part().Limb(new(x, 0, 0), new(x, 0, 1.34f), .045f, .035f, Pole).Part().Limb(new(x, 0, 1.30f), new(x * 1.16f, 0, 1.46f), .03f, .025f, Pole);
        m.Part().Limb(new(-.86f, 0, 1.36f), new(.86f, 0, 1.38f), .032f, .032f, Pole);
        for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(-.28f + i * .14f, -.12f, .06f), new(-.29f + i * .145f, -.12f, .38f + .10f * (i % 2)), .09f, .012f, Fire);
        m.Part().Limb(new(-.24f, 0, .96f), new(0, 0, 1.34f), .014f, .014f, Iron).Limb(new(.24f, 0, .96f), new(0, 0, 1.34f), .014f, .014f, Iron);
        m.Part(.02f).Blob(new(0, 0, .70f), new(.36f, .32f, .28f), Iron).Part().Cone(new(0, 0, .92f), new(0, 0, .98f), .32f, .34f, new Material(Palette.Night, Lift: .14f))
            .Part().Cone(new(0, 0, .97f), new(0, 0, 1.0f), .26f, .26f, new Material(Palette.Leather, Gloss: .3f, Lift: .10f))
            .Part().Limb(new(.08f, -.05f, .98f), new(.38f, -.1f, 1.24f), .028f, .035f, Wood);
    }

    static void Sandbags(Model m)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row % 2 - (row == 2 ? 1 : 0); i++)
                m.Part(.03f).Blob(new(-.72f + row % 2 * .24f + (row == 2 ? .34f : 0) + i * .48f, .02f * (i % 2), .13f + row * .21f), new(.27f, .20f, .135f),
                    new Material(Palette.Canvas, Lift: -.10f + .06f * ((i + row) % 2), Grain: p => Abs(p.X) > .19f ? -.10f : 0))
                    .Mark(new(-.72f + row % 2 * .24f + (row == 2 ? .34f : 0) + i * .48f + .2f, -.2f, .15f + row * .21f), Palette.Gold[2], 1, 2);
    }

    static void TiffinTable(Model m)
    {
        foreach (float x in (float[])[-.66f, .66f])
            m.Part().Limb(new(x - .1f, -.2f, 0), new(x + .1f, .2f, .66f), .03f, .03f, Pole).Part().Limb(new(x + .1f, -.2f, 0), new(x - .1f, .2f, .66f), .03f, .03f, Pole);
        m.Part().Box(new(0, 0, .70f), new(1.8f, .58f, .06f), Wood, round: .01f).Part().Box(new(.1f, 0, .74f), new(1.0f, .62f, .03f),
            new Material(Palette.Bone, Lift: .08f, Grain: p => Abs(p.X) > .42f ? -.2f : 0), round: 0)
            .Part().Box(new(.1f, -.31f, .62f), new(1.0f, .02f, .22f), new Material(Palette.Bone, Lift: -.02f), round: 0);
        m.Part(.02f).Blob(new(0, 0, .89f), new(.15f, .14f, .13f), Brass).Limb(new(.12f, 0, .88f), new(.27f, -.02f, 1.0f), .035f, .02f, Brass)
            .Part().Ball(new(0, 0, 1.04f), .035f, Brass);
        foreach (float x in (float[])[-.28f, .42f]) m.Part().Cone(new(x, -.12f, .75f), new(x, -.12f, .84f), .05f, .075f, Paper).Mark(new(x, -.2f, .80f), Palette.Midnight[3], 3, 1);
        for (int i = 0; i < 3; i++) m.Part().Cone(new(-.68f, .06f, .73f + i * .13f), new(-.68f, .06f, .85f + i * .13f), .13f, .13f, i == 1 ? Blue : Brass);
    }

    static void MapTrunk(Model m)
    {
        m.Part().Box(new(0, .1f, .28f), new(1.3f, .62f, .56f), new Material(Palette.Leather, Lift: .02f), round: .04f);
        foreach (float x in (float[])[-.42f, .42f])
            m.Part().Box(new(x, .1f, .29f), new(.09f, .66f, .60f), HideDark, round: .02f).Part().Box(new(x, -.25f, .40f), new(.12f, .04f, .12f), Brass, round: .01f);
        m.Part().Box(new(-.06f, .08f, .58f), new(1.0f, .60f, .02f), new Material(Palette.Bone, Lift: .10f), round: 0)
            .Part().Limb(new(.46f, -.2f, .62f), new(.46f, .36f, .62f), .05f, .05f, Paper).Part().Ball(new(-.42f, 0, .64f), .07f, Brass);
        m.Mark(new(-.2f, 0, .6f), Palette.Gold[2], 6, 1).Mark(new(.06f, .1f, .6f), Palette.Gold[2], 1, 4).Mark(new(.18f, .02f, .6f), Palette.Blood[3], 2, 2)
            .Mark(new(-.1f, .24f, .6f), Palette.Midnight[3], 8, 1);
    }

    static void RedFlag(Model m) => m.Part().Limb(new(0, 0, 0), new(.02f, 0, .74f), .022f, .018f, Pole)
        .Part().SkinWorld(new(.03f, 0, .74f), new(.03f, 0, .48f), new(.42f, -.04f, .62f), Red, thick: .02f);

    static void SandSign(Model m)
    {
        m.Part().Limb(new(0, 0, 0), new(.03f, 0, 1.0f), .045f, .04f, Pole).Part().Box(new(.02f, -.05f, .88f), new(.92f, .05f, .40f), Wood, round: .02f)
            .Part().Box(new(.05f, -.06f, .52f), new(.70f, .05f, .20f), Wood, round: .02f);
        foreach (var (x, z, w) in ((float, float, int)[])[(-.16f, .97f, 12), (.24f, .97f, 6), (-.08f, .86f, 16), (0, .76f, 10), (.04f, .52f, 12)])
            m.Mark(new(x, -.09f, z), Palette.Bone[4], w, 1);
    }
}
