namespace Art.World;

/// <summary>Things higher than a man. A room is named after each.</summary>
public static partial class Centrepieces
{
    static readonly Material Copper = new(Palette.Leather, Gloss: .45f, Lift: .02f, Grain: Workshop.Worn), Zinc = new(Palette.Steel, Gloss: .3f, Lift: -.14f, Grain: Workshop.Worn),
        Card = new(Palette.Bone, Gloss: .1f, Lift: -.06f);

    static (string, Sprite)[] Upright() =>
    [
        ("tall_trophy", TallTrophy()), ("live_delivery", LiveDelivery()), ("supper_clock", SupperClock()), ("mincer", Mincer()), ("paper_moon", PaperMoon()),
        ("pale_mask", PaleMask()),
        ("grown_salts", GrownSalts()), ("glass_tongue", GlassTongue()), ("ear_trumpet", EarTrumpet()),
    ];

    /// <summary>Draws a stuffed giraffe without its head.</summary>
    static Sprite TallTrophy() => Workshop.FadeUp(Prop(m =>
    {
        static float Patches(Vector3 p) // fields, and light lines between them
        {
            float u = (p.X + 20) * 4.2f, v = (p.Z + p.Y * .4f + 20) * 3.8f;
            var nearest = new Nearest();
            for (int i = -1; i < 2; i++)
                for (int j = -1; j < 2; j++)
                {
                    int cu = (int)u + i, cv = (int)v + j;
                    float du = cu + .2f + .6f * Surface.Hash(cu, cv, 1) - u,
                        dv = cv + .2f + .6f * Surface.Hash(cu, cv, 2) - v,
                        d = Sqrt(du * du + dv * dv);
                    nearest.Add(d);
                }
            return nearest.Rim < .20f ? .06f : -.24f;
        }
        Material hide = new(Palette.Straw, Lift: -.04f, Grain: Patches),
            plain = new(Palette.Straw, Lift: -.10f),
            mane = new(Palette.Leather, Lift: -.08f);
        m.Part().Box(new(0, 0, .10f), new(2.7f, 1.2f, .20f), Oak, round: .03f).Part().Box(new(0, -.62f, .10f), new(.74f, .04f, .13f), Brass, round: .01f);
        foreach (var (x, y, up) in ((float, float, float)[])[(-.62f, .26f, 2.2f), (.72f, .26f, 1.9f), (-.74f, -.26f, 2.2f), (.62f, -.26f, 1.9f)])
            m.Part(.03f).Limb(new(x, y, up), new(x, y, 1.14f), .22f, .11f, hide).Limb(new(x, y, 1.14f), new(x, y, .34f), .10f, .075f, plain)
                .Part(.01f).Cone(new(x, y, .20f), new(x, y, .36f), .12f, .09f, new Material(Palette.Felt, Lift: -.2f));
        m.Part(.16f).Blob(new(-.42f, 0, 2.36f), new(.62f, .42f, .56f), hide).Blob(new(.36f, 0, 2.12f), new(.70f, .40f, .46f), hide)
            .Limb(new(-.72f, 0, 2.6f), new(-1.34f, 0, 5.6f), .34f, .19f, hide);
        m.Part(.02f).Limb(new(-.48f, 0, 2.86f), new(-1.13f, 0, 5.6f), .09f, .07f, mane);
        m.Part(.02f).Tube([new(1.0f, 0, 2.24f), new(1.18f, 0, 1.9f), new(1.16f, 0, 1.44f)], .05f, .03f, plain)
            .Part(.02f).Limb(new(1.16f, 0, 1.44f), new(1.18f, 0, 1.16f), .05f, .09f, mane);
    }, size: 400), rows: 40);

    /// <summary>Draws a crate with something alive in it.</summary>
    static Sprite LiveDelivery() => Prop(m =>
    {
        Material deal = new(Palette.Wood, Lift: .04f,
                Grain: p => (p.Z + 9) * 3.3f % 1 < .08f ? -.26f : .05f * (Surface.Hash((int)((p.Z + 9) * 3.3f), 2) - .5f)
                    + (Surface.Noise(p.X * 9 + 90, (p.Z + 9) * 60, 7, 3) > .7f ? -.07f : 0)),
            edge = new(Palette.Wood, Lift: -.04f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, 1.22f), new(2.3f, 1.4f, 2.3f), deal, round: .02f)
            .Part().Box(new(0, 0, 2.39f), new(2.36f, 1.46f, .06f), new Material(Palette.Wood, Lift: -.12f, Grain: p => (p.Y + 9) * 3.3f % 1 < .10f ? -.2f : 0), round: 0);
        foreach (float x in (float[])[-1.08f, 1.08f]) m.Part().Box(new(x, -.72f, 1.22f), new(.22f, .08f, 2.36f), edge, round: .01f);
        foreach (float z in (float[])[.16f, 2.28f]) m.Part().Box(new(0, -.73f, z), new(2.36f, .08f, .22f), edge, round: .01f);
        foreach (float x in (float[])[-.8f, .8f]) m.Part().Box(new(x, 0, .03f), new(.3f, 1.5f, .10f), edge, round: 0);
        m.Part().Tube([new(-1.2f, -.80f, .62f), new(1.2f, -.80f, .62f)], .045f, .045f, Iron).Part().Tube([new(-1.2f, -.78f, 2.0f), new(1.2f, -.78f, 2.0f)], .045f, .045f, Iron);
        // a missing board, with eyes behind it
        m.Part().Box(new(.05f, -.72f, 1.58f), new(1.42f, .05f, .58f), Dark, round: .03f)
            .Part(.02f).Blob(new(.20f, -.72f, 1.58f), new(.44f, .10f, .27f), new Material(Palette.Gold, Gloss: .2f, Glow: .8f, Lift: .10f));
        m.Mark(new(.20f, -.90f, 1.66f), Palette.Ink, 2, 3).Mark(new(.20f, -.90f, 1.58f), Palette.Ink, 4, 4).Mark(new(.20f, -.90f, 1.49f), Palette.Ink, 2, 3)
            .Mark(new(.07f, -.92f, 1.68f), Palette.Bone[5], 2, 2, glow: 1);
        m.Part(.02f).Limb(new(-.52f, -.78f, 1.42f), new(-.50f, -.86f, 1.26f), .07f, .03f, new Material(Palette.Ooze, Gloss: .4f, Lift: .1f))
            .Limb(new(-.38f, -.78f, 1.42f), new(-.35f, -.86f, 1.22f), .07f, .03f, new Material(Palette.Ooze, Gloss: .4f, Lift: .1f))
            .Limb(new(-.24f, -.78f, 1.42f), new(-.20f, -.86f, 1.26f), .07f, .03f, new Material(Palette.Ooze, Gloss: .4f, Lift: .1f));
        for (int i = 0; i < 7; i++) m.Mark(new(.58f, -.8f, 1.16f - .06f * i), Palette.Ink, i < 4 ? 2 : 11 - 4 * (i - 4), 2); // an arrow that points down
        m.Part().Box(new(-.50f, -.74f, .92f), new(.56f, .03f, .36f), Card, .01f).Mark(new(-.50f, -.78f, .99f), Palette.Ink, 9, 1).Mark(new(-.54f, -.78f, .91f), Palette.Ink, 6, 1)
            .Mark(new(-.36f, -.78f, .84f), Palette.Blood[3], 3, 2);
        m.Part().Cone(new(.9f, -1.14f, 0), new(.9f, -1.14f, .16f), .20f, .27f, Zinc).Part().Blob(new(.9f, -1.14f, .15f), new(.21f, .19f, .03f), Dark);
    }, size: 224);

    /// <summary>Draws a street clock with a fork and a knife as its hands.</summary>
    static Sprite SupperClock() => Prop(m =>
    {
        Vector3 hub = new(0, -.20f, 3.0f);
        Material silver = new(Palette.Night, Gloss: .5f, Lift: -.26f), green = new(Palette.Teal, Gloss: .2f, Lift: -.30f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .22f), .62f, .50f, green).Part().Cone(new(0, 0, .2f), new(0, 0, .62f), .30f, .16f, green)
            .Part().Limb(new(0, 0, .5f), new(0, 0, 2.2f), .12f, .10f, green).Part().Cone(new(0, 0, 1.3f), new(0, 0, 1.42f), .20f, .20f, Brass);
        foreach (int side in (int[])[-1, 1])
            m.Part(.01f).Tube([new(0, 0, 1.5f), new(side * .42f, 0, 1.62f), new(side * .62f, 0, 1.92f), new(side * .44f, 0, 2.12f)], .05f, .04f, green);
        m.Part().Cone(new(0, .20f, 3.0f), new(0, -.12f, 3.0f), 1.10f, 1.10f, green).Part().Cone(new(0, -.10f, 3.0f), new(0, -.16f, 3.0f), 1.02f, 1.02f, Brass)
            .Part().Cone(new(0, -.14f, 3.0f), new(0, -.18f, 3.0f), .90f, .90f, new Material(Palette.Bone, Glow: .7f, Lift: .26f));
        for (int i = 0; i < 12; i++) m.Mark(hub + new Vector3(.76f * Sin(i * PI / 6), -.04f, .76f * Cos(i * PI / 6)), Palette.Ink, i % 3 == 0 ? 3 : 2, i % 3 == 0 ? 3 : 2);
        Vector3 Out(float turn, float far, float aside = 0) => hub + new Vector3(Sin(turn) * far + Cos(turn) * aside, -.05f, Cos(turn) * far - Sin(turn) * aside);
        const float Fork = .62f, Knife = -1.75f;
        m.Part(.01f).Limb(Out(Fork, -.26f), Out(Fork, .34f), .065f, .045f, silver).Limb(Out(Fork, .40f, -.13f), Out(Fork, .40f, .13f), .055f, .055f, silver);
        foreach (float aside in (float[])[-.15f, 0, .15f]) m.Limb(Out(Fork, .40f, aside), Out(Fork, .80f, aside), .035f, .028f, silver);
        m.Part(.01f).Limb(Out(Knife, -.24f), Out(Knife, .18f), .075f, .06f, silver).Limb(Out(Knife, .22f, -.02f), Out(Knife, .64f, -.02f), .11f, .05f, silver)
            .Part().Ball(Out(0, 0) + new Vector3(0, -.02f, 0), .07f, Brass);
        m.Part(.03f).Blob(new(0, 0, 4.14f), new(.34f, .26f, .10f), green).Part().Limb(new(0, 0, 4.1f), new(0, 0, 4.48f), .05f, .02f, Brass);
    }, size: 300);

    /// <summary>Draws a mincer with somebody's legs in its funnel.</summary>
    static Sprite Mincer() => Prop(m =>
    {
        Material tallow = new(Palette.Bone, Gloss: .1f, Lift: -.02f),
            trousers = new(Palette.Night, Lift: -.04f),
            boot = new(Palette.Leather, Gloss: .3f, Lift: -.10f);
        m.Part().Box(new(0, .1f, .16f), new(1.9f, 1.3f, .32f), Oak, round: .03f).Part(.06f).Limb(new(0, .2f, .3f), new(0, .2f, 1.0f), .44f, .34f, Zinc);
        m.Part(.10f).Cone(new(0, .7f, 1.42f), new(0, -.46f, 1.42f), .66f, .62f, Zinc, flat: 1, round: .05f).Cone(new(0, .16f, 1.8f), new(0, .16f, 2.30f), .40f, .46f, Zinc)
            .Part(.03f).Cone(new(0, .16f, 2.24f), new(0, .16f, 2.86f), .50f, 1.10f, Zinc).Part().Cone(new(0, .16f, 2.84f), new(0, .16f, 2.92f), 1.14f, 1.14f, Iron)
            .Part().Blob(new(0, .16f, 2.93f), new(.98f, .98f, .03f), Dark);
        m.Part().Cone(new(0, -.44f, 1.42f), new(0, -.60f, 1.42f), .74f, .74f, Iron)
            .Part().Cone(new(0, -.58f, 1.42f), new(0, -.64f, 1.42f), .58f, .58f, new Material(Palette.Steel, Gloss: .4f, Lift: .0f));
        foreach (var (x, z, long_) in ((float, float, float)[])[(-.34f, 1.56f, .5f), (-.12f, 1.72f, 0), (.14f, 1.70f, .62f), (.36f, 1.54f, .3f), (-.40f, 1.30f, .7f),
            (-.16f, 1.42f, .84f), (.08f, 1.44f, .7f), (.32f, 1.30f, .84f), (-.22f, 1.16f, .56f), (.02f, 1.12f, .74f), (.24f, 1.10f, .4f)])
        {
            m.Mark(new(x, -.70f, z), Palette.Ink, 2, 2);
            if (long_ > 0) m.Part(.01f).Tube([new(x, -.66f, z), new(x, -.80f, z - .06f), new(x, -.84f, z - long_)], .06f, .055f, tallow);
        }
        m.Part().Cone(new(0, -.98f, 0), new(0, -.98f, .30f), .52f, .60f, Copper, flat: .7f).Part(.03f).Blob(new(0, -.98f, .30f), new(.50f, .34f, .08f), tallow);
        m.Part().Limb(new(.6f, .3f, 1.42f), new(1.12f, .3f, 1.42f), .09f, .09f, Iron).Part().Limb(new(1.14f, .3f, 1.42f), new(1.26f, .1f, .76f), .08f, .07f, Iron)
            .Part().Limb(new(1.24f, .1f, .76f), new(1.62f, .1f, .76f), .10f, .12f, Oak);
        foreach (var (x, lean, up) in ((float, float, float)[])[(-.34f, -.34f, .72f), (.26f, .30f, .52f)]) // going in
        {
            Vector3 from = new(x, .2f, 2.8f), ankle = new(x + lean, .14f, 2.9f + up);
            m.Part(.02f).Limb(from, ankle, .20f, .15f, trousers)
                .Part(.03f).Limb(ankle + new Vector3(0, 0, .02f), ankle + new Vector3(lean * .25f, 0, .18f), .14f, .13f, boot)
                .Limb(ankle + new Vector3(lean * .25f, 0, .20f), ankle + new Vector3(lean * 1.15f, -.16f, .30f), .13f, .11f, boot);
        }
    }, size: 256);

    static Sprite PaperMoon() => Workshop.FadeUp(Prop(m =>
    {
        Material moon = new(Palette.Gold, Glow: .5f, Lift: .02f, Grain: p => Surface.Noise(p.X * 12 + 90, p.Z * 12 + 90, 9, 3) > .70f ? -.10f : 0),
            line = new(Palette.Felt, Lift: -.2f),
            rope = new(Palette.Khaki, Lift: -.14f),
            star = new(Palette.Bone, Glow: .6f, Lift: .08f);
        Frame hung = Frame.World.Move(0, 0, 1.62f).Turn(roll: .24f);
        void Line(float thick, params Vector3[] points) => m.Part().TubeWorld([.. points.Select(hung.Point)], thick, thick * .8f, line);
        m.At(hung).Part(.10f);
        Vector3 Edge(float turn) => new(-1.12f * Cos(turn) * (1 + .10f * Sin(turn / 2)) + .12f, 0, 1.36f * Sin(turn));
        for (int i = 0; i < 22; i++) // horns above and below, and a belly to the left
        {
            float from = -1.92f + i * 3.84f / 22, to = from + 3.84f / 22;
            float Thick(float turn) => .05f + .42f * Pow(Max(0, Cos(turn * .80f)), 1.4f);
            m.Limb(Edge(from), Edge(to), Thick(from), Thick(to), moon);
        }
        // a nose, a cheek
        m.Part(.05f).Limb(new(-.70f, -.12f, .16f), new(-.30f, -.18f, .02f), .12f, .11f, moon).Part(.04f).Blob(new(-.66f, -.36f, -.22f), new(.22f, .10f, .12f), moon);
        Line(.042f, new(-1.02f, -.46f, .34f), new(-.86f, -.49f, .24f), new(-.66f, -.44f, .32f)); // asleep
        Line(.042f, new(-.88f, -.44f, -.44f), new(-.70f, -.46f, -.48f), new(-.52f, -.36f, -.38f));
        Line(.032f, new(-1.04f, -.42f, .58f), new(-.86f, -.46f, .64f), new(-.68f, -.38f, .56f));
        m.At(Frame.World);
        m.Part().Limb(new(.62f, .05f, 2.86f), new(.42f, .05f, 6.2f), .022f, .022f, rope).Part().Limb(new(-.72f, .05f, 2.5f), new(-.50f, .05f, 6.2f), .022f, .022f, rope);
        m.Part().Box(new(.44f, -.04f, .86f), new(.86f, .34f, .06f), Oak, round: .01f).Part().Limb(new(.80f, 0, .88f), new(.66f, .02f, 2.7f), .016f, .016f, rope); // the seat
        foreach (var (x, z, r) in ((float, float, float)[])[(1.22f, 2.9f, .22f), (.86f, 1.86f, .15f), (1.46f, 1.20f, .18f)])
        {
            m.Part().Limb(new(x, .1f, z), new(x, .1f, 6.2f), .012f, .012f, rope).Part(.02f);
            for (int i = 0; i < 5; i++) m.Limb(new(x, 0, z), new(x + r * 1.5f * Sin(i * PI * .4f), 0, z + r * 1.5f * Cos(i * PI * .4f)), r * .42f, .015f, star);
        }
    }, size: 400), rows: 44);

    /// <summary>Draws a fallen mask, larger than a man.</summary>
    static Sprite PaleMask() => Prop(m =>
    {
        Material face = new(Palette.Pale, Gloss: .2f, Lift: .02f, Grain: p => Abs(p.X - .34f - .10f * Sin(p.Z * 7)) < .016f && p.Z > .1f ? -.34f : 0),
            gold = new(Palette.Gold, Gloss: .4f, Lift: .0f),
            hollow = new(Palette.Night, Lift: -1),
            plaster = new(Palette.Pale, Lift: -.20f, Grain: Workshop.Worn);
        Frame fallen = Frame.World.Move(0, .1f, -.30f).Turn(pitch: .10f, roll: .13f);
        m.At(fallen).Part(.14f).Blob(new(0, 0, 1.62f), new(1.02f, .46f, 1.10f), face).Blob(new(0, -.06f, .84f), new(.70f, .40f, .74f), face);
        m.Part(.06f).Limb(new(0, -.44f, 1.84f), new(0, -.64f, 1.22f), .09f, .15f, face);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).Blob(new(side * .42f, -.40f, 1.66f), new(.26f, .12f, .13f), hollow)
                .Part(.04f).Limb(new(side * .16f, -.48f, 1.92f), new(side * .46f, -.48f, 2.06f), .06f, .06f, face)
                .Limb(new(side * .46f, -.48f, 2.06f), new(side * .78f, -.34f, 1.90f), .06f, .04f, face);
            // tears
            m.Part(.01f).Limb(new(side * .44f, -.50f, 1.54f), new(side * .46f, -.50f, 1.16f), .035f, .045f, gold)
                .Limb(new(side * .46f, -.50f, 1.16f), new(side * .42f, -.46f, .88f), .045f, .05f, gold).Ball(new(side * .42f, -.55f, .84f), .07f, gold);
        }
        m.Part(.02f).Blob(new(0, -.48f, .74f), new(.24f, .10f, .09f), hollow);
        for (int i = 0; i < 9; i++) // a crown of laths
        {
            float a = PI * (i - 4) / 9.5f;
            m.Part(.01f)
                .Limb(new(1.0f * Sin(a), -.02f, 1.68f + 1.06f * Cos(a)), new((1.34f + .14f * (i % 2)) * Sin(a), .0f, 1.68f + (1.42f + .18f * (i % 2)) * Cos(a)), .10f, .02f, gold);
        }
        m.At(Frame.World);
        for (int i = 0; i < 12; i++)
        {
            float size = .10f + .12f * Surface.Hash(i, 3);
            m.At(Frame.World.Move(-1.1f + .2f * i, -.12f - .44f * Surface.Hash(i, 1), .05f).Turn(roll: Surface.Hash(i, 5) - .5f, yaw: i))
                .Part().Box(default, new(size * 1.8f, size * 1.2f, size), plaster, round: .02f);
        }
    }, size: 256);

    /// <summary>Draws a bathtub that is overgrown with salts.</summary>
    static Sprite GrownSalts() => Prop(m =>
    {
        Material tub = new(Palette.Bone, Gloss: .4f, Lift: -.04f), foot = new(Palette.Gold, Gloss: .4f, Lift: -.06f);
        Ramp[] kinds = [Palette.Frost, Palette.Violet, Palette.Frost, Palette.Dusk];
        foreach (float x in (float[])[-.86f, .86f]) m.Part(.02f).Limb(new(x, -.34f, .34f), new(x * 1.06f, -.48f, .06f), .09f, .07f, foot);
        m.Part(.05f).Blob(new(0, 0, .58f), new(1.36f, .62f, .42f), tub).Part().Cone(new(0, 0, .70f), new(0, 0, .82f), 1.40f, 1.44f, tub, flat: .47f, round: .03f);
        for (int i = 0; i < 17; i++)
        {
            float at = i / 16f,
                x = -1.08f + 2.16f * at,
                high = .7f + 1.9f * Max(0, 1 - Abs(x + .1f) * .82f) * (.60f + .5f * Surface.Hash(i, 2)),
                lean = x * .42f + .3f * (Surface.Hash(i, 3) - .5f),
                thick = .13f + .13f * Surface.Hash(i, 4),
                y = .22f - .40f * (i * 7 % 5 / 4f);
            Vector3 foot_ = new(x, y, .70f), top = new(x + lean * high * .5f, y - .06f, .70f + high);
            Material salt = new(kinds[i % 4], Gloss: .7f, Glow: .28f, .02f - .05f * (i % 3), p => p.X > 0 ? -.16f : .05f);
            m.Part().Cone(foot_, Lerp(foot_, top, .84f), thick, thick * .92f, salt, flat: 1, round: 0).Cone(Lerp(foot_, top, .84f), top, thick * .92f, .015f, salt, flat: 1, 0);
        }
        foreach (var (x, y, h) in ((float, float, float)[])[(-1.5f, -.3f, .4f), (-1.3f, -.5f, .24f), (1.46f, -.4f, .34f), (.5f, -.72f, .22f), (.68f, -.70f, .36f)])
            m.Part().Cone(new(x, y, 0), new(x + .05f, y, h), .10f, .015f, new Material(Palette.Frost, Gloss: .7f, Glow: .25f, Lift: -.04f), flat: 1, round: 0);
        m.Part(.02f).Limb(new(1.10f, -.50f, .80f), new(1.18f, -.62f, .44f), .09f, .07f, new Material(Palette.Skin, Lift: -.10f)); // a hand over the edge
        for (int i = 0; i < 4; i++) m.Limb(new(1.18f, -.62f, .46f), new(1.10f + .055f * i, -.66f, .26f), .032f, .026f, new Material(Palette.Skin, Lift: -.10f));
    }, size: 224);

    /// <summary>Draws a tongue under a bell jar.</summary>
    static Sprite GlassTongue() => Prop(m =>
    {
        Material meat = new(Palette.Blood, Gloss: .5f, Glow: .12f, Lift: .16f, p => Surface.Hash((int)(p.X * 26 + 900), (int)(p.Z * 26 + 900), 4) > .84f ? .08f : 0),
            glass = new(Palette.Jade, Gloss: .6f, Glow: .45f, Lift: -.04f),
            gum = new(Palette.Blood, Gloss: .4f, Lift: -.04f),
            tooth = new(Palette.Bone, Gloss: .4f, Lift: .04f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .34f), 1.16f, 1.04f, Oak, flat: .84f, .03f).Part().Cone(new(0, 0, .32f), new(0, 0, .40f), 1.12f, 1.12f, Brass, flat: .84f, .02f)
            .Part().Cone(new(0, 0, .38f), new(0, 0, .43f), 1.0f, 1.0f, new Material(Palette.Teal, Lift: -.30f), flat: .84f, round: 0)
            .Part().Box(new(0, -.96f, .18f), new(.66f, .06f, .17f), Brass, round: .01f);
        foreach (var (z, way) in ((float, float)[])[(.62f, 1), (2.12f, -1)]) // a whole set of teeth, wide open
            for (int i = 0; i < 15; i++)
            {
                float a = PI * i / 14, wide = .74f - (way < 0 ? .05f : 0);
                Vector3 at = new(-wide * Cos(a), .24f - .66f * Sin(a), z - way * .02f * Sin(a));
                if (i > 0) m.Part(.04f).Limb(new(-wide * Cos(a - PI / 14), .24f - .66f * Sin(a - PI / 14), at.Z), at, .13f, .13f, gum);
                if (i is > 0 and < 14)
                    m.Part().Box(at + new Vector3(0, -.02f, way * .16f), new(.13f, .12f, i is > 4 and < 10 ? .24f : .18f), i == 9 && way > 0 ? Brass : tooth, round: .03f);
            }
        m.Part().Blob(new(0, .26f, 2.14f), new(.66f, .60f, .07f), new Material(Palette.Blood, Lift: -.26f));
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Limb(new(side * .74f, .30f, .62f), new(side * .80f, .56f, 1.38f), .05f, .05f, Iron)
                .Limb(new(side * .80f, .56f, 1.38f), new(side * .70f, .30f, 2.12f), .05f, .05f, Iron);
        Vector3[] spine = [new(0, .36f, .66f), new(0, .16f, 1.16f), new(.02f, -.22f, 1.30f), new(.05f, -.58f, 1.08f), new(.08f, -.74f, .70f), new(.09f, -.78f, .40f)];
        m.Part(.12f);
        for (int i = 1; i < spine.Length; i++)
            foreach (float aside in (float[])[-1, 0, 1])
                m.Limb(spine[i - 1] + new Vector3(aside * .24f, 0, 0), spine[i] + new Vector3(aside * (i < 5 ? .24f : .13f), 0, 0), .16f, i < 5 ? .15f : .12f, meat);
        m.Part(.01f).Tube([.. spine[2..].Select(it => it + new Vector3(0, -.15f, .03f))], .028f, .02f, new Material(Palette.Blood, Lift: -.04f));
        for (int i = 0; i < 14; i++) // of glass one sees only the edge
        {
            float a = PI * i / 14, b = PI * (i + 1) / 14;
            Vector3 At(float t) => new(1.02f * Cos(t), -.1f, 1.70f + 1.02f * Sin(t));
            m.Part().Limb(At(a), At(b), .030f, .030f, glass);
        }
        foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(side * 1.02f, -.1f, .40f), new(side * 1.02f, -.1f, 1.72f), .030f, .030f, glass);
        m.Part().Tube([new(-.78f, -.5f, .9f), new(-.80f, -.5f, 1.7f), new(-.64f, -.5f, 2.16f)], .035f, .022f, new Material(Palette.Jade, Gloss: .6f, Glow: .6f, Lift: .1f))
            .Part(.02f).Ball(new(0, -.1f, 2.84f), .13f, glass);
    }, size: 224);

    static Sprite EarTrumpet() => Prop(m =>
    {
        Vector3 mouth = new(-.62f, -.36f, 2.18f), neck = new(.62f, .30f, 1.56f), way = Vector3.Normalize(mouth - neck);
        foreach (var foot in (Vector3[])[new(-.55f, -.5f, 0), new(.75f, -.45f, 0), new(.15f, .62f, 0)])
            m.Part().Limb(foot, new(.10f, .04f, 1.62f), .06f, .07f, Oak).Part().Ball(foot + new Vector3(0, 0, .05f), .09f, Brass);
        m.Part().Ball(new(.10f, .04f, 1.64f), .17f, Brass);
        m.Part(.03f).Cone(neck, Lerp(neck, mouth, .56f), .15f, .40f, Copper).Cone(Lerp(neck, mouth, .54f), mouth, .39f, 1.04f, Copper);
        m.Part().Cone(mouth - way * .03f, mouth + way * .05f, 1.08f, 1.08f, Brass)
            .Part().Cone(mouth + way * .03f, mouth + way * .07f, .95f, .95f, new Material(Palette.Leather, Gloss: .2f, Lift: -.20f))
            .Part().Cone(mouth + way * .05f, mouth + way * .09f, .58f, .58f, new Material(Palette.Leather, Lift: -.34f))
            .Part().Cone(mouth + way * .07f, mouth + way * .11f, .24f, .24f, Dark);
        m.Part(.02f).Tube([neck, new(.98f, .42f, 1.40f), new(1.24f, .30f, 1.52f), new(1.30f, .1f, 1.86f), new(1.12f, -.02f, 2.06f), new(.96f, -.04f, 1.88f),
            new(1.10f, -.08f, 1.50f), new(1.30f, -.2f, .80f), new(1.26f, -.36f, .34f)], .13f, .07f, Copper);
        // an ear
        m.Part(.03f).Blob(new(1.24f, -.44f, .24f), new(.19f, .10f, .23f), new Material(Palette.Skin, Gloss: .1f, Lift: -.04f))
            .Part(.01f)
            .Tube([new(1.15f, -.54f, .33f), new(1.28f, -.55f, .36f), new(1.33f, -.54f, .22f), new(1.22f, -.55f, .14f)], .03f, .02f, new Material(Palette.Skin, Lift: -.20f));
    }, size: 224);
}
