namespace Art.World;

/// <summary>Pictures for the fight against Cthulhu: he himself, asleep on his arms. The hall and its things are in the other file.</summary>
public static partial class SleepersHall
{
    public static readonly Sheet Sheet = new("sleepershall", All);
    static readonly Material
        Skin = new(Palette.Moss, Gloss: .20f, Lift: -.23f, Grain: Mottled), Limb = new(Palette.Moss, .22f, Lift: -.24f), Far = new(Palette.Teal, .14f, Lift: -.20f, Grain: Mottled),
        FarLimb = new(Palette.Teal, Gloss: .2f, Lift: -.14f), Sucker = new(Palette.Pale, Gloss: .2f, Lift: -.16f),
        Web = new(Palette.Teal, Gloss: .1f, Lift: -.30f), Bone = new(Palette.Bone, Gloss: .2f, Lift: -.08f), Shell = new(Palette.Bone, Lift: -.24f),
        Eye = new(Palette.Eerie, Gloss: .3f, Glow: 1, Lift: .05f), Wax = new(Palette.Bone, Glow: .25f, Lift: .06f), Flame = new(Palette.Flame, Glow: 1, Lift: .2f);

    /// <summary>Returns the grain of Cthulhu's skin: an octopus's spots, and long shallow waves.</summary>
    static float Mottled(Vector3 p)
    {
        float spot = Surface.Noise(p.X * 30 + 300, p.Z * 26 + p.Y * 14 + 300, 4.6f, 3);
        return (spot switch { > .70f => -.13f, > .62f => -.05f, _ => 0 }) + .04f * Sin(p.X * 7 + 2 * Sin(p.Z * 4));
    }

    /// <summary>Returns the skin for a shape at a place, so that the spots go on from one shape to the next.</summary>
    static Material On(Material hide, Vector3 at) => hide with { Grain = p => Mottled(p + at) };

    static Model Lump(this Model m, Vector3 at, Vector3 size, Material hide) => m.Blob(at, size, On(hide, at));

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("cthulhu_back", Giants.Draw(Hill)), ("cthulhu_wing_left", Giants.Draw(m => Wing(m, -1))), ("cthulhu_wing_right", Giants.Draw(m => Wing(m, 1))),
        ("cthulhu_arms", Giants.Draw(Arms)),
        .. Enumerable.Range(0, 5).AsParallel().AsOrdered().Select(i => ($"cthulhu_head{i}", Giants.Draw(m => Head(m, i / 4f)))),
        .. Giants.Strip("cthulhu_beard", 12, Beard), .. Giants.Strip("cthulhu_hand", 6, Hand), ("sleepers_arm", Giants.Draw(FallenArm)),
        .. Things(),
    ];

    /// <summary>Draws all of Cthulhu, asleep.</summary>
    public static Sprite Asleep(float scale) => Giants.Whole(scale, Hill, m => Wing(m, -1), m => Wing(m, 1), Arms, m => Head(m, 0), m => Beard(m, 0), m => Hand(m, 0));

    static void Hill(Model m)
    {
        m.Part(.26f).Lump(new(0, 1.05f, .46f), new(1.22f, .72f, .90f), Far).Lump(new(-.95f, .72f, .52f), new(.60f, .52f, .62f), Far)
            .Lump(new(.95f, .72f, .52f), new(.60f, .52f, .62f), Far);
        for (int row = 0; row < 2; row++) // along his spine, and beside it
            for (int i = 0; i < 11; i++)
            {
                float x = (i - 5) * .165f, top = 1.34f - .030f * (i - 5) * (i - 5) * .8f;
                m.Part(.03f).Limb(new(x, .74f - .16f * row, top - .10f * row), new(x * 1.36f, .84f - .16f * row,
                    top + (row == 0 ? .46f : .12f) - .05f * Abs(i - 5) - .07f * (i % 2)), .085f, .012f, FarLimb with { Lift = row == 0 ? -.18f : -.12f });
            }
    }

    /// <summary>Draws a wing, folded over his back.</summary>
    static void Wing(Model m, int s)
    {
        Vector3 P(float x, float y, float z) => new(s * x, y, z);
        Vector3 shoulder = P(.72f, .74f, 1.12f), wrist = P(1.60f, .72f, 1.70f + .05f * s);
        Vector3[] tips = [P(2.14f, .50f, .86f), P(2.10f, .22f, .20f), P(1.66f, .10f, .02f), P(1.12f, .16f, .10f), P(.72f, .30f, .40f)];
        m.Part(.01f);
        for (int i = 0; i < tips.Length; i++)
        {
            Vector3 next = i < tips.Length - 1 ? tips[i + 1] : shoulder, cut = (tips[i] + next) / 2 + (wrist - (tips[i] + next) / 2) * .16f + new Vector3(0, .05f, 0);
            m.SkinWorld(wrist, tips[i], cut, Web with { Lift = Web.Lift + .05f * (i % 2) }, .03f).SkinWorld(wrist, next, cut, Web with { Lift = Web.Lift + .05f * (i % 2) }, .03f);
        }
        for (int i = 0; i < tips.Length; i++)
        {
            Vector3 knee = Lerp(wrist, tips[i], .5f) + new Vector3(s * .07f, -.03f, .06f);
            m.Part().Tube(Giants.Smooth([wrist, knee, tips[i]], between: 4), .065f, .018f, FarLimb);
        }
        m.Part(.04f).LimbWorld(shoulder, wrist, .15f, .09f, FarLimb).Part().LimbWorld(wrist, wrist + new Vector3(s * .10f, -.05f, .30f), .07f, .008f, Bone);
    }

    static void Arms(Model m)
    {
        foreach (int s in (int[])[-1, 1])
        {
            Vector3 shoulder = new(s * .66f, .50f, .96f), elbow = new(s * 1.50f, .02f, .27f), wrist = new(s * 1.02f, -.26f, .19f);
            m.At(Frame.World).Part(.10f).Limb(shoulder, elbow, .36f, .21f, Skin with { Grain = p => Min(.02f, .26f * p.Length() - .26f) })
                .Limb(elbow, Lerp(elbow, wrist, .35f), .21f, .25f, Skin).Limb(Lerp(elbow, wrist, .35f), wrist, .25f, .14f, Skin);
            for (int i = 0; i < 3; i++)
                m.Fold(Frame.World, new(s * .3f, -1, .5f), .024f, Limb with { Lift = -.30f }, new(s * (1.30f + .07f * i), -.2f, .56f - .05f * i),
                    new(s * (1.42f + .05f * i), -.2f, .42f - .05f * i), new(s * (1.40f + .05f * i), -.2f, .26f - .04f * i));
            m.Part(.01f); // a fin from the elbow
            for (int i = 0; i < 4; i++)
            {
                Vector3 root = new(s * (1.30f + .10f * i), .05f, .50f - .08f * i), tip = new(s * (1.62f + .13f * i), .02f, .78f - .22f * i);
                m.SkinWorld(root, tip, new(s * (1.40f + .10f * i), .05f, .42f - .08f * i), Web, thick: .02f).LimbWorld(root, tip, .030f, .008f, FarLimb);
            }
            for (int i = 0; i < 16; i++)
            {
                float u = i / 16f;
                Frame at = m.At(Frame.World).OnSurface(Lerp(shoulder, elbow, .25f + .75f * u) + new Vector3(s * .12f * Sin(i * 2.4f), 0, 0), new(s * .25f, -1, .7f));
                m.Part(.02f).At(at).Blob(default, new(.024f + .02f * Surface.Hash(i, 6), .020f, .024f + .014f * Surface.Hash(i, 7)),
                    i % 3 == 0 ? Limb with { Lift = -.34f } : Limb);
            }
            for (int i = 0; i < 7; i++) // sediment
            {
                Frame at = m.At(Frame.World).OnSurface(new(s * (1.00f + .42f * Surface.Hash(i, 5 + s)), -.1f, .20f + .26f * Surface.Hash(i, 8 + s)), new(0, -1, .7f));
                m.Part().At(at).Cone(default, new(0, .03f, 0), .030f + .020f * Surface.Hash(i, 3), .014f, Shell);
            }
        }
        Palm(m, -1, 0);
        foreach (var (x, h) in ((float, float)[])[(-1.16f, .13f), (-1.07f, .07f), (-.96f, .10f), (1.02f, .12f), (1.13f, .06f)]) // candles on him
        {
            Vector3 at = m.At(Frame.World).OnSurface(new(x, -.10f, .2f), Vector3.UnitZ).O;
            m.At(Frame.World).Part().Cone(at - new Vector3(0, 0, .03f), at + new Vector3(0, 0, .015f), .055f, .04f, Wax)
                .Part().Cone(at, at + new Vector3(0, 0, h), .026f, .022f, Wax).Part().Ball(at + new Vector3(0, 0, h + .035f), .030f, Flame)
                .Limb(at + new Vector3(0, 0, h + .03f), at + new Vector3(0, 0, h + .12f), .026f, .004f, Flame);
        }
    }

    /// <summary>Draws a hand with four webbed fingers. `t` is the part of a movement in which they rise one after the other.</summary>
    static void Palm(Model m, int s, float t)
    {
        m.At(Frame.World).Part(.06f).Blob(new(s * .96f, -.36f, .17f), new(.20f, .17f, .12f), Skin);
        for (int i = 0; i < 4; i++)
        {
            float up = s < 0 ? 0 : .15f * Max(0, Sin(t * 2 * PI - i * .9f));
            Vector3 root = new(s * (1.08f - i * .08f), -.42f, .18f), knuckle = new(s * (1.17f - i * .135f), -.58f, .20f + up * .6f),
                tip = new(s * (1.20f - i * .165f), -.76f + .03f * Abs(i - 1), .06f + up);
            m.Part(.02f).Limb(root, knuckle, .075f, .072f, Limb).Limb(knuckle, tip, .068f, .046f, Limb).Part().Limb(tip, tip + new Vector3(0, -.13f, -.03f), .042f, .006f, Bone);
        }
    }

    static void Hand(Model m, float t) => Palm(m, 1, t);

    static Frame Face => Frame.World.Move(0, .16f, .80f).Turn(pitch: .30f, roll: .09f);

    static void Head(Model m, float open)
    {
        Frame head = Face;
        m.Part(.14f).At(head).Lump(new(0, .16f, .30f), new(.68f, .60f, .58f), Skin).Lump(new(0, .34f, .52f), new(.56f, .52f, .42f), Skin)
            .Lump(new(0, -.16f, -.02f), new(.58f, .40f, .34f), Skin);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.05f).At(head).Blob(new(s * .34f, -.34f, .10f), new(.25f, .20f, .20f), Skin);
            // fins for ears
            for (int i = 0; i < 3; i++) m.Part(.02f).Limb(new(s * .58f, -.10f, .02f + .12f * i), new(s * (.92f - .05f * i), .02f, .02f + .22f * i), .075f, .012f, Limb);
            m.Part(.01f).SkinWorld(head.Point(new(s * .58f, -.06f, 0)), head.Point(new(s * .88f, .05f, .04f)), head.Point(new(s * .60f, -.02f, .36f)), Web, thick: .02f)
                .SkinWorld(head.Point(new(s * .80f, .05f, .44f)), head.Point(new(s * .88f, .05f, .04f)), head.Point(new(s * .60f, -.02f, .36f)), Web, thick: .02f);
            m.HeavyEye(m.At(head).OnSurface(new(s * .33f, 0, .09f), new(s * .22f, -1, .1f)), .165f, open, Eye, Limb, Palette.Ink);
            m.HeavyEye(m.At(head).OnSurface(new(s * .52f, 0, .36f), new(s * .55f, -1, .2f)), .075f, open > .5f ? open : 0, Eye, Limb, Palette.Ink);
            m.Fold(head, new(s * .2f, -1, .2f), .050f, Limb, new(s * .08f, 0, .24f), new(s * .28f, 0, .34f), new(s * .50f, 0, .25f), new(s * .60f, 0, .10f));
        }
        // a frown
        for (int i = 0; i < 3; i++)
            m.Fold(head, new(0, -1, .4f), .020f, Limb with { Lift = -.32f }, new(-.24f + .03f * i, 0, .42f + .085f * i), new(0, 0, .38f + .085f * i),
                new(.24f - .03f * i, 0, .42f + .085f * i));
        for (int i = 0; i < 34; i++) // as rough as a cliff
        {
            float a = i * 2.4f, far = .10f + .017f * i;
            Frame at = m.At(head).OnSurface(new(Sin(a) * far, 0, .62f + Cos(a) * far * .62f), new(Sin(a) * far * .6f, -1, .55f));
            if (i % 5 != 2)
                m.Part(.03f).At(at).Blob(default, new(.030f + .022f * Surface.Hash(i, 6), .022f, .028f + .018f * Surface.Hash(i, 7)),
                    i % 3 == 0 ? Limb with { Lift = -.34f } : Limb);
        }
        for (int i = 0; i < 12; i++)
        {
            Frame at = m.At(head).OnSurface(new(-.46f + .30f * Surface.Hash(i, 1), 0, .48f + .30f * Surface.Hash(i, 2)), new(-.35f, -1, .45f));
            m.Part().At(at).Cone(default, new(0, .035f, 0), .030f + .022f * Surface.Hash(i, 3), .016f, Shell);
        }
    }

    /// <summary>Draws Cthulhu's beard of feelers, which runs over his arms and down to the floor.</summary>
    static void Beard(Model m, float t)
    {
        // feelers around the mouth
        foreach (int s in (int[])[-1, 1])
            m.Part(.06f).At(Face).Blob(new(s * .15f, -.43f, -.08f), new(.17f, .12f, .12f), Limb).Blob(new(s * .34f, -.37f, -.15f), new(.15f, .13f, .10f), Limb);
        foreach (int i in (int[])[5, 0, 10, 2, 8, 4, 6, 1, 9, 3, 7])
        {
            float x = (i - 5) / 5f, ph = t * 2 * PI + i * 2.3f, far = 1 - .18f * Abs(x) - .22f * (i * 3 % 4) / 3f;
            Vector3 Sway(int k, Vector3 at) => at + new Vector3(.022f * k * Sin(ph - k * .9f) + .055f * Sin(k * 1.7f + i * 2.1f), 0,
                k > 3 ? .045f * (k - 3) * Max(0, Sin(ph - k * .7f)) : 0);
            Vector3 root = Face.Point(new(x * .40f, -.40f + .18f * x * x, -.17f - .05f * (i % 2) - .05f * x * x));
            Vector3[] way = [root, Sway(1, root + new Vector3(x * .07f, -.14f, -.06f)), Sway(2, new(x * .60f, -.54f, .38f)), Sway(3, new(x * .66f, -.64f * far - .05f, .17f)),
                Sway(4, new(x * .74f, -.86f * far - .05f, .07f)), Sway(5, new(x * .78f + .16f * Sin(i * 2f), -1.08f * far, .05f)),
                Sway(6, new(x * .78f + .30f * Sin(i * 2f), -1.02f * far, .07f)), Sway(6, new(x * .78f + .24f * Sin(i * 2f), -.90f * far, .09f))];
            var p = Giants.Smooth(way, between: 3);
            m.At(Frame.World).Part().Tube(p, .108f - .016f * (i % 3), .014f, i % 2 == 0 ? Limb : Limb with { Lift = -.24f });
            m.Part();
            for (int k = 10; k < p.Length - 1; k++)
                m.Ball(p[k] + new Vector3(.055f * (1 - k / 19f) * (i % 2 * 2 - 1), -.05f * (1 - k / 24f), .01f), .028f * (1.2f - k / 19f), Sucker);
        }
    }

    /// <summary>Draws the arm that falls on the floor in the fight.</summary>
    static void FallenArm(Model m)
    {
        m.Part(.08f).Limb(new(-.84f, .10f, .26f), new(-.20f, 0, .24f), .27f, .21f, Skin).Limb(new(-.20f, 0, .24f), new(.36f, .02f, .17f), .21f, .14f, Skin)
            .Part(.05f).Blob(new(.46f, 0, .15f), new(.20f, .19f, .13f), Skin);
        for (int i = 0; i < 4; i++)
            m.Part(.02f).Limb(new(.52f, -.12f + .08f * i, .18f), new(.70f, -.22f + .14f * i, .20f), .075f, .07f, Limb)
                .Limb(new(.70f, -.22f + .14f * i, .20f), new(.86f, -.26f + .16f * i, .06f), .068f, .045f, Limb)
                .Part().Limb(new(.86f, -.26f + .16f * i, .06f), new(.97f, -.28f + .17f * i, .03f), .04f, .006f, Bone);
        for (int i = 0; i < 4; i++) m.Part().Limb(new(-.62f + .2f * i, .06f, .46f - .02f * i), new(-.70f + .2f * i, .10f, .66f - .06f * i), .045f, .006f, FarLimb);
    }

    const int Tile = 32, HalfWidth = 512, Depth = 368;

    static readonly Material Rock = new(Palette.Teal, Gloss: .35f, Lift: -.20f, Grain: Workshop.Worn), WetRock = new(Palette.Teal, Gloss: .4f, Lift: -.10f),
        Light = new(Palette.Eerie, Gloss: .3f, Glow: 1, Lift: .24f), Iron = new(Palette.Steel, Gloss: .3f, Lift: -.20f), Copper = new(Palette.Leather, Gloss: .35f, Lift: -.06f),
        Verdigris = new(Palette.Teal, Gloss: .3f, Lift: -.02f), Red = new(Palette.Blood, Gloss: .4f, Lift: .10f), Brass = new(Palette.Gold, Gloss: .35f, Lift: -.10f);
}
