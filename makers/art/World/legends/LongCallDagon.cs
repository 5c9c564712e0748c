namespace Art.World;

/// <summary>Dagon, a huge fish with hands on the reef and a ship's mast in his back.</summary>
public static partial class LongCall
{
    static readonly Material
        Hide = new(Palette.Teal, Gloss: .14f, Lift: -.27f, Grain: Scales), Limb = new(Palette.Teal, .16f, Lift: -.25f), Far = new(Palette.Ooze, .14f, Lift: -.10f, Grain: Scales),
        Belly = new(Palette.Pale, Gloss: .2f, Lift: -.26f), Web = new(Palette.Blood, Gloss: .1f, Lift: -.16f), Spine = new(Palette.Bone, Gloss: .2f, Lift: -.14f),
        Tooth = new(Palette.Bone, Gloss: .4f, Lift: .04f),
        Shell = new(Palette.Bone, Lift: -.22f), Maw = new(Palette.Blood, Lift: -.42f), Eye = new(Palette.Flame, Gloss: .3f, Glow: 1, .10f), Lure = new(Palette.Eerie, .3f, 1, .26f),
        Weed = new(Palette.Moss, Gloss: .2f, Lift: -.14f), Iron = new(Palette.Steel, Gloss: .4f, Lift: -.16f), Rust = new(Palette.Leather, Gloss: .3f, Lift: -.06f),
        Timber = new(Palette.Wood, Gloss: .15f, Lift: -.04f, Grain: Workshop.Planks), Sailcloth = new(Palette.Bone, Lift: -.30f), Rope = new(Palette.Khaki, Lift: -.08f);

    /// <summary>Returns the grain of Dagon's skin: rows of scales, and pale spots.</summary>
    static float Scales(Vector3 p)
    {
        float spot = Surface.Noise(p.X * 24 + 300, p.Z * 22 + p.Y * 12 + 300, 5, 4);
        return (spot switch { > .70f => .08f, < .26f => -.08f, _ => 0 }) + .05f * Sin(p.Z * 40 + 2 * Sin(p.X * 9)) * Sin(p.X * 34);
    }

    /// <summary>Returns the skin for a shape at a place, so that the scales go on from one shape to the next.</summary>
    static Material On(Vector3 at) => Hide with { Grain = p => Scales(p + at) };
    static Model Lump(this Model m, Vector3 at, Vector3 size) => m.Blob(at, size, On(at));

    static IEnumerable<(string, Sprite)> Colossus() =>
    [
        ("dagon_back", Giants.Draw(Back, 560, 420)), ("dagon_arms", Giants.Draw(Arms, 560, 340)),
        .. Enumerable.Range(0, 6).AsParallel().AsOrdered().Select(i => ($"dagon_head{i}", Giants.Draw(m => Head(m, i / 5f), 420, 380))),
        .. Giants.Strip("dagon_lure", 8, Rod, 300, 420),
    ];

    /// <summary>Draws all of Dagon, awake.</summary>
    public static Sprite Awake(float scale) => Giants.Whole(scale, Back, Arms, m => Head(m, 1));

    static void Back(Model m)
    {
        m.Part(.28f).Blob(new(0, .95f, .62f), new(1.26f, .80f, .98f), Far).Blob(new(-.92f, .62f, .56f), new(.62f, .56f, .70f), Far)
            .Blob(new(.92f, .62f, .56f), new(.62f, .56f, .70f), Far);
        Vector3[] roots = [.. Enumerable.Range(0, 11).Select(i => new Vector3((i - 5) * .20f, .86f, 1.50f - .022f * (i - 5) * (i - 5)))];
        Vector3[] tips = [.. Enumerable.Range(0, 11).Select(i => new Vector3((i - 5) * .34f, 1.02f, 2.62f - .050f * (i - 5) * (i - 5) - .10f * (i % 2)))];
        for (int i = 0; i < 10; i++) // a sail, torn between its bones
        {
            Vector3 cut = Lerp(Lerp(tips[i], tips[i + 1], .5f), Lerp(roots[i], roots[i + 1], .5f), .22f + .24f * Surface.Hash(i, 3));
            m.Part().SkinWorld(roots[i], tips[i], cut, Web with { Lift = Web.Lift - .05f * (i % 2) }, thick: .03f)
                .SkinWorld(roots[i], cut, roots[i + 1], Web with { Lift = Web.Lift - .05f * (i % 2) }, thick: .03f)
                .SkinWorld(roots[i + 1], cut, tips[i + 1], Web with { Lift = Web.Lift - .05f * (i % 2) }, thick: .03f);
        }
        for (int i = 0; i < 11; i++) m.Part().Tube(Giants.Smooth([roots[i], Lerp(roots[i], tips[i], .55f) + new Vector3(0, -.05f, 0), tips[i]], between: 3), .062f, .012f, Spine);
        // a wrecked ship's mast
        Vector3 foot = new(.98f, .50f, .94f), top = new(1.62f, .46f, 2.96f);
        Vector3 Along(float u) => Lerp(foot, top, u);
        m.Part().LimbWorld(foot, top, .085f, .05f, Timber);
        m.Part().LimbWorld(Along(.66f) + new Vector3(-.62f, 0, .22f), Along(.66f) + new Vector3(.56f, 0, -.20f), .045f, .035f, Timber);
        m.Part().Cone(Along(.84f), Along(.90f), .13f, .17f, Timber).Part(.01f);
        for (int i = 0; i < 4; i++)
        {
            Vector3 a = Along(.66f) + new Vector3(-.58f + .26f * i, -.02f, .20f - .09f * i), b = a + new Vector3(.26f, 0, -.09f);
            m.SkinWorld(a, b, Lerp(a, b, .5f) + new Vector3(.04f, -.04f, -.34f - .26f * Surface.Hash(i, 8)), Sailcloth, thick: .012f);
        }
        foreach (var (u, to) in ((float, Vector3)[])[(.95f, new(.30f, .40f, 1.54f)), (.66f, new(1.44f, .30f, .84f)), (.95f, new(1.62f, .30f, .74f))])
            m.Part().Tube(Giants.Smooth([Along(u), Lerp(Along(u), to, .5f) + new Vector3(0, 0, -.14f), to], between: 4), .014f, .014f, Rope);
    }

    static void Arms(Model m)
    {
        m.Part(.16f).Lump(new(0, .22f, .34f), new(.98f, .52f, .62f));
        for (int i = 0; i < 4; i++) m.Part(.03f).Blob(new(0, -.26f + .03f * i, .40f - .16f * i), new(.62f - .05f * i, .12f, .10f), Belly);
        foreach (int s in (int[])[-1, 1])
        {
            Vector3 shoulder = new(s * .92f, .34f, 1.02f), elbow = new(s * 1.92f, .22f, .98f), wrist = new(s * 1.66f, -.56f, .26f), mid = Lerp(elbow, wrist, .42f);
            m.Part(.12f).Limb(shoulder, elbow, .40f, .25f, Hide with { Grain = p => Scales(p + shoulder) }).Limb(elbow, mid, .25f, .27f, Hide).Limb(mid, wrist, .27f, .17f, Hide);
            m.Part(.01f); // a fin from elbow to wrist
            for (int i = 0; i < 5; i++)
            {
                Vector3 root = Lerp(elbow, wrist, .04f + .17f * i) + new Vector3(s * .16f, 0, .06f), tip = root + new Vector3(s * (.46f - .05f * i), .02f, .34f - .14f * i),
                    next = Lerp(elbow, wrist, .21f + .17f * i) + new Vector3(s * .16f, 0, .06f);
                m.SkinWorld(root, tip, next, Web, thick: .02f).LimbWorld(root, tip, .038f, .008f, Spine);
            }
            for (int i = 0; i < 18; i++)
            {
                Frame at = m.At(Frame.World).OnSurface(Lerp(shoulder, elbow, i / 18f) + new Vector3(0, 0, .16f * Sin(i * 2.4f)), new(s * .1f, -1, .5f));
                m.Part(.02f).At(at).Blob(default, new(.030f + .022f * Surface.Hash(i, 6), .020f, .028f), i % 3 == 0 ? Limb with { Lift = -.30f } : Limb);
                if (i % 4 == 1) m.Part().Cone(default, new(0, .04f, 0), .040f, .018f, Shell);
            }
            for (int i = 0; i < 6; i++) // a net, and what it has caught
            {
                Vector3 from = Lerp(shoulder, elbow, .16f + .14f * i) + new Vector3(0, -.30f, -.02f);
                m.At(Frame.World).Part().Tube(Giants.Smooth([from, from + new Vector3(.03f * Sin(i * 2), -.06f, -.26f),
                    from + new Vector3(.06f * Sin(i * 3), -.05f, -.44f - .16f * Surface.Hash(i, 2 + s))], between: 3), .040f, .010f, i % 2 == 0 ? Weed : Rope);
            }
            Hand(m, s, wrist);
        }
    }

    /// <summary>Draws a hand: four fingers and a thumb on the edge of the reef.</summary>
    static void Hand(Model m, int s, Vector3 wrist)
    {
        Vector3 palm = wrist + new Vector3(-s * .05f, -.20f, -.06f);
        m.At(Frame.World).Part(.07f).Blob(palm, new(.25f, .20f, .13f), Limb);
        Vector3? before = null;
        for (int i = 0; i < 5; i++)
        {
            float a = (i - 2) * .34f - s * .10f;
            Vector3 way = new(Sin(a), -Cos(a), 0), knuckle = palm + way * .34f + new Vector3(0, 0, .08f), tip = palm + way * .66f + new Vector3(0, 0, -.12f);
            if (before is { } other) m.Part(.01f).SkinWorld(palm, Lerp(palm, other, .86f), Lerp(palm, tip, .80f), Web with { Lift = -.24f }, thick: .03f);
            m.Part(.02f).Limb(palm + way * .08f, knuckle, .105f, .092f, Limb).Limb(knuckle, tip, .090f, .058f, Limb)
                .Part().Limb(tip, tip + way * .17f + new Vector3(0, 0, -.06f), .052f, .006f, Tooth);
            before = tip;
        }
    }

    static Frame Face => Frame.World.Move(0, -.16f, .86f).Turn(pitch: .12f);

    /// <param name="open">how far mouth and eyes are open, from 0 to 1</param>
    static void Head(Model m, float open)
    {
        float gape = .05f + .42f * open;
        Frame head = Face.Turn(pitch: -.16f * open);
        m.At(head).Part().Blob(new(0, -.22f, -.10f - gape * .45f), new(.70f, .34f, .08f + gape * .62f), Maw);
        if (open > .3f) m.Part().Blob(new(0, -.30f, -.12f - gape * .5f), new(.40f * open, .22f, .20f * open), Lure with { Lift = -.5f, Glow = .5f * open });
        // the upper half of the head
        m.Part(.14f).Lump(new(0, .16f, .34f), new(.88f, .70f, .50f)).Lump(new(0, -.28f, .10f), new(.78f, .42f, .24f)).Lump(new(0, .46f, .52f), new(.66f, .56f, .42f));
        foreach (int s in (int[])[-1, 1]) m.Lump(new(s * .50f, -.12f, .38f), new(.32f, .32f, .30f));
        // the lower jaw
        m.Part(.12f).Lump(new(0, -.24f, -.30f - gape), new(.84f, .50f, .20f)).Lump(new(0, .10f, -.24f - gape * .7f), new(.80f, .46f, .26f));
        m.Part(.05f).TubeWorld([.. Enumerable.Range(0, 11).Select(i => (i - 5) / 5f).Select(x => head.Point(new(x * .82f, -.70f + .46f * x * x, -.17f - gape + .10f * x * x)))],
            .075f, .075f, Limb with { Lift = -.06f });
        m.Part(.05f)
            .TubeWorld([.. Enumerable.Range(0, 11).Select(i => (i - 5) / 5f).Select(x => head.Point(new(x * .80f, -.66f + .44f * x * x, -.05f + .05f * x * x)))], .070f, .070f,
                Limb with { Lift = -.08f });
        for (int i = 0; i < 15; i++) // crooked teeth, as thin as needles
        {
            float x = (i - 7) / 7.6f, long_ = .15f + .26f * Surface.Hash(i, 4) + (i % 5 == 2 ? .16f : 0);
            Vector3 low = new(x * .80f, -.72f + .46f * x * x, -.14f - gape + .10f * x * x), high = new(x * .78f, -.69f + .44f * x * x, -.07f + .05f * x * x);
            m.Part().Limb(low, low + new Vector3(.05f * Sin(i * 3f), -.04f, long_), .036f, .005f, Tooth);
            if (i % 2 == 0) m.Part().Limb(high, high + new Vector3(.05f * Sin(i * 5f), -.03f, -long_ * (.45f + .55f * open)), .034f, .005f, Tooth);
        }
        foreach (int s in (int[])[-1, 1])
        {
            m.HeavyEye(m.At(head).OnSurface(new(s * .52f, -.10f, .36f), new(s * .30f, -1, .22f)), .175f, .34f + .56f * open, Eye, Limb, Palette.Ink);
            m.HeavyEye(m.At(head).OnSurface(new(s * .76f, .10f, .20f), new(s * .9f, -1, .1f)), .080f, open > .5f ? 1 : 0, Eye, Limb, Palette.Ink);
            for (int i = 0; i < 5; i++) // gills behind the jaw
            {
                Vector3 root = new(s * .78f, .10f, .32f - .16f * i), tip = new(s * (1.30f + .10f * open - .06f * Abs(i - 1)), .22f, .66f - .30f * i + .10f * open),
                    next = new(s * .78f, .10f, .16f - .16f * i);
                m.At(head).Part(.01f).SkinWorld(head.Point(root), head.Point(tip), head.Point(next), Web, thick: .02f)
                    .SkinWorld(head.Point(tip), head.Point(next), head.Point(Lerp(tip, new(s * (1.30f - .06f * Abs(i)), .22f, .36f - .30f * i), .5f) * new Vector3(.93f, 1, 1)),
                        Web, thick: .02f)
                    .Part().Limb(root, tip, .048f, .010f, Spine);
            }
            foreach (float up in (float[])[0, .11f]) // a frown
                m.Fold(head, new(s * .15f, -1, .35f), .088f - .2f * up, Limb with { Lift = -.32f + .6f * up }, new(s * .20f, 0, .32f + up), new(s * .36f, 0, .47f + up),
                    new(s * .54f, 0, .56f + up));
            for (int i = 0; i < 3; i++) // barbels
            {
                Vector3 root = head.Point(new(s * (.16f + .22f * i), -.62f + .10f * i, -.40f - gape));
                m.At(Frame.World)
                    .Part()
                    .Tube(Giants.Smooth([root, root + new Vector3(s * .04f, -.10f, -.16f), root + new Vector3(s * (.12f + .05f * i), -.14f, -.34f - .05f * i)], 4), .046f, .010f,
                        Limb with { Lift = -.24f });
            }
        }
        for (int i = 0; i < 30; i++)
        {
            float a = i * 2.4f, far = .06f + .015f * i;
            Frame at = m.At(head).OnSurface(new(Sin(a) * far * 1.3f, 0, .62f + Cos(a) * far * .5f), new(Sin(a) * far, -.8f, .8f));
            m.Part(.02f).At(at).Blob(default, new(.032f + .020f * Surface.Hash(i, 6), .022f, .030f), i % 3 == 0 ? Limb with { Lift = -.32f } : Limb);
            if (i % 4 == 0) m.Part().Cone(default, new(0, .05f, 0), .045f, .020f, Shell);
        }
        // harpoons that stick in the head
        foreach (var (x, z, lean) in ((float, float, float)[])[(-.30f, .74f, -.5f), (.22f, .80f, .25f)])
        {
            Frame at = m.At(head).OnSurface(new(x, 0, z), new(x, -.6f, 1));
            m.At(Frame.World).Part().LimbWorld(at.O, at.O + new Vector3(lean * .6f, -.10f, .58f), .026f, .020f, Iron)
                .Part().Tube(Giants.Smooth([at.O + new Vector3(lean * .6f, -.10f, .56f), at.O + new Vector3(lean * 1.1f, -.22f, .20f),
                    at.O + new Vector3(lean * 1.3f, -.30f, -.18f)], between: 4), .014f, .014f, Rope);
        }
        // an anchor through the lip
        Vector3 lip = head.Point(new(.58f, -.52f, -.24f - gape));
        for (int i = 0; i < 5; i++) m.At(Frame.World).Part().Ball(lip + new Vector3(.01f * (i % 2), -.05f, -.07f * i), .040f, Rust);
        Vector3 ring = lip + new Vector3(0, -.06f, -.36f);
        m.Part(.01f).LimbWorld(ring, ring + new Vector3(0, 0, -.34f), .034f, .036f, Rust)
            .Tube([.. Enumerable.Range(0, 7).Select(i => (i - 3) / 3f).Select(x => ring + new Vector3(x * .21f, 0, -.34f + .14f * x * x))], .034f, .022f, Rust)
            .LimbWorld(ring + new Vector3(-.11f, 0, -.05f), ring + new Vector3(.11f, 0, -.05f), .022f, .022f, Rust);
    }

    /// <summary>Draws the lamp on Dagon's brow.</summary>
    static void Rod(Model m, float t)
    {
        float sway = Sin(t * 2 * PI), late = Sin(t * 2 * PI - 1);
        Vector3 root = Face.Point(new(0, .30f, .86f)), bulb = new(.20f + .10f * sway, -.96f, 1.96f + .03f * late);
        var p = Giants.Smooth([root, root + new Vector3(-.16f + .01f * sway, .04f, .52f), new(-.06f + .04f * sway, -.40f, 2.62f), new(.16f + .08f * late, -.84f, 2.44f), bulb], 5);
        m.Part().Tube(p, .060f, .022f, Limb with { Lift = -.06f });
        m.Part(.02f).Ball(bulb - new Vector3(0, 0, .10f), .150f, Lure);
        for (int i = 0; i < 5; i++)
            m.Part().Tube(Giants.Smooth([bulb + new Vector3((i - 2) * .05f, 0, -.22f), bulb + new Vector3((i - 2) * .10f + .03f * late, 0, -.36f),
                bulb + new Vector3((i - 2) * .12f + .06f * sway, 0, -.50f + .04f * Abs(i - 2))], between: 3), .022f, .006f, Lure with { Lift = -.1f });
    }
}
