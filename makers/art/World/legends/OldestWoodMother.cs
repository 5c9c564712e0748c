namespace Art.World;

/// <summary>Shub-Niggurath: a giant with a deer's skull, branches and six arms.</summary>
public static partial class OldestWood
{
    static void Legs(Model m)
    {
        foreach (int s in (int[])[-1, 1])
        {
            Vector3 hip = new(s * .34f, .42f, 1.00f),
                knee = new(s * 1.02f, -.02f, 1.34f),
                hock = new(s * .86f, .30f, .52f),
                hoof = new(s * .92f, -.10f, .10f);
            m.Part(.08f).Limb(hip, knee, .40f, .27f, Fur).Limb(knee, hock, .25f, .13f, Fur).Part(.04f).Limb(hock, hoof, .12f, .10f, Fur);
            // wool
            for (int i = 0; i < 9; i++)
                m.Part().Limb(Lerp(hip, knee, i / 9f) + new Vector3(0, -.24f, -.10f), Lerp(hip, knee, i / 9f) + new Vector3(s * .04f, -.26f, -.42f - .10f * (i % 3)), .085f, .010f,
                    Hair);
            for (int i = 0; i < 4; i++) m.Part().Limb(Lerp(hock, hoof, i / 4f), Lerp(hock, hoof, i / 4f) + new Vector3(s * (.08f - .05f * i), -.06f, -.24f), .08f, .010f, Hair);
            foreach (int toe in (int[])[-1, 1]) m.Part(.02f).Cone(new(s * .92f + toe * .085f, -.16f, 0), new(s * .92f + toe * .06f, -.08f, .20f), .105f, .075f, Hoof);
        }
    }

    /// <summary>Draws Shub-Niggurath's body: the ribs are branches, and behind them are three hearts.</summary>
    static void Body(Model m, float t)
    {
        m.Part(.15f).Blob(new(0, .46f, 1.08f), new(.60f, .46f, .70f), Fur).Blob(new(0, .40f, 1.86f), new(.62f, .42f, .52f), Fur)
            .Part().Blob(new(0, .06f, 1.56f), new(.36f, .10f, .50f), Pit);
        float beat = t switch { < .25f => 1, < .5f => .82f, < .75f => .94f, _ => .80f };
        foreach (var (x, z, r) in ((float, float, float)[])[(-.15f, 1.76f, .165f), (.16f, 1.55f, .155f), (-.07f, 1.30f, .145f)])
            m.Part(.02f).Blob(new(x, -.05f, z), new Vector3(r, .05f, r * 1.15f) * beat, Glow);
        for (int i = 0; i < 6; i++)
            foreach (int s in (int[])[-1, 1])
            {
                float z = 2.00f - .155f * i;
                m.Part().Tube(Giants.Smooth([new(s * .54f, .16f, z + .06f), new(s * .34f, -.12f, z + .02f), new(s * .05f, -.16f, z - .10f - .03f * (i % 2))], 3), .036f, .014f,
                    Bark);
            }
        // wool, or roots
        for (int i = 0; i < 13; i++)
            m.Part().Tube(Giants.Smooth([new((i - 6) * .08f, .14f, 1.16f), new((i - 6) * .11f + .04f * Sin(i * 2), -.12f, .66f),
                new((i - 6) * .12f + .10f * Sin(i * 3), -.10f, .30f - .10f * (i % 3))], between: 3), .075f, .012f, i % 3 == 0 ? Bark : Hair);
    }

    static void Fingers(Model m, Vector3 palm, Vector3 way, float length, float spread, float curl, Material skin)
    {
        Vector3 side = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitY));
        m.Part(.02f).Ball(palm, .070f, skin);
        for (int i = 0; i < 5; i++)
        {
            Vector3 to = Vector3.Normalize(way + side * (i - 2) * spread),
                knuckle = palm + to * length * .5f,
                tip = knuckle + Vector3.Normalize(to + new Vector3(0, -curl, -curl * .4f)) * length * .6f;
            m.Part().Limb(palm, knuckle, .040f, .036f, skin).Limb(knuckle, tip, .034f, .006f, skin);
        }
    }

    /// <summary>Draws the two pairs of arms behind: one holds up the branches, one leans on the trees.</summary>
    static void Arms(Model m)
    {
        foreach (int s in (int[])[-1, 1])
        {
            Reach(m, new(s * .46f, .44f, 2.02f), new(s * 1.20f, .40f, 2.16f), new(s * 1.60f, .28f, 2.78f), Vector3.Normalize(new(s * .25f, 0, 1)));
            Reach(m, new(s * .50f, .36f, 1.86f), new(s * 1.40f, .26f, 1.74f), new(s * 1.78f, .02f, 1.02f), Vector3.Normalize(new(s * .1f, -.1f, -1)));
        }
    }

    /// <summary>Draws the hand that falls on the hero. Its arm fades out upwards.</summary>
    static Sprite FeelingHand() => Workshop.FadeUp(Giants.Draw(m =>
        Reach(m, new(.56f, .60f, 4.70f), new(.40f, .40f, 2.30f), new(0, 0, .60f), Vector3.Normalize(new(0, -.35f, -1)), .62f, .8f), 460, 600), rows: 120);

    static void Reach(Model m, Vector3 shoulder, Vector3 elbow, Vector3 wrist, Vector3 way, float fingers = .46f, float spread = .34f)
    {
        m.Part(.03f).Limb(shoulder, elbow, .17f, .085f, Sleeve);
        for (int i = 1; i < 7; i++)
            m.Part().Limb(Lerp(shoulder, elbow, i / 7f), Lerp(shoulder, elbow, i / 7f) + new Vector3(.03f * (i % 3 - 1), -.05f, -.22f - .06f * (i % 2)), .07f, .008f, Hair);
        m.Part(.02f).Ball(elbow, .088f, Arm).Tube(Giants.Smooth([elbow, Lerp(elbow, wrist, .5f) + new Vector3(0, -.04f, .03f), wrist], between: 3), .070f, .038f, Arm);
        Fingers(m, wrist, way, fingers, spread, .35f, Hand);
    }

    /// <summary>Draws the pair of hands in front, which rocks.</summary>
    static void Hands(Model m, float t)
    {
        float sway = Sin(t * 2 * PI);
        foreach (int s in (int[])[-1, 1])
        {
            Vector3 elbow = new(s * .98f, -.20f, 1.30f + .03f * s * sway), wrist = new(s * .34f + .07f * sway, -.50f, .98f + .05f * s * sway);
            Reach(m, new(s * .54f, .16f, 2.00f), elbow, wrist, Vector3.Normalize(new(-s * .9f, -.2f, -.25f + .2f * s * sway)));
        }
    }

    static void Head(Model m, float open)
    {
        Frame head = Frame.World.Move(0, .02f, 2.46f).Turn(pitch: .10f, roll: -.08f);
        for (int i = 0; i < 15; i++) // a mane down to her hands
        {
            float a = (i - 7) / 7f;
            m.Part().At(Frame.World).Tube(Giants.Smooth([head.Point(new(a * .24f, .10f, .12f)), head.Point(new(a * .44f, .02f, -.16f)), new(a * .62f, .02f, 1.94f - .10f * Abs(a)),
                new(a * .70f + .05f * Sin(i * 2.2f), 0, 1.62f + .22f * (i % 3) - .16f * Abs(a))], between: 3), .10f, .012f, Hair);
        }
        m.At(head).Part(.06f).Blob(new(0, 0, .06f), new(.27f, .27f, .27f), Skull).Limb(new(0, -.10f, -.04f), new(0, -.34f, -.42f), .19f, .12f, Skull)
            .Part(.03f).Limb(new(0, -.14f, -.18f), new(0, -.30f, -.50f), .12f, .08f, Skull with { Lift = -.16f });
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.02f).At(head).Limb(new(s * .22f, .02f, .06f), new(s * .56f, -.02f, -.08f), .10f, .020f, Fur); // ears
            m.Part().At(head).Blob(new(s * .155f, -.24f, .01f), new(.085f, .06f, .065f), Pit);
            if (open > 0) m.Part().Blob(new(s * .155f, -.29f, .01f), new(.070f, .03f, .052f * open), Glow).Mark(new(s * .155f, -.33f, .01f), Palette.Ink, 3, 1);
            else m.Part().TubeWorld([.. Enumerable.Range(0, 5).Select(i => head.Point(new(s * .155f + (i - 2) * .034f, -.305f, .022f - .012f * (4 - (i - 2) * (i - 2)))))],
                .014f, .014f, Glow);
            m.Part().Blob(new(s * .055f, -.46f, -.40f), new(.022f, .03f, .035f), Pit);
            Vector3[] beam = Giants.Smooth([.. ((Vector3[])[new(s * .13f, 0, .24f), new(s * .42f, .08f, .46f), new(s * .84f, .06f, .50f), new(s * 1.16f, 0, .76f),
                new(s * 1.22f, -.04f, 1.12f)]).Select(head.Point)], between: 4);
            m.Part().At(Frame.World).Tube(beam, .115f, .020f, Horn);
            for (int i = 0; i < 6; i++) // antlers, or a crown of branches
            {
                Vector3 from = beam[3 + 2 * i], up = new(s * (.10f + .05f * i) * (i % 2 == 0 ? 1 : -.4f), 0, .34f + .12f * (i % 3));
                m.Part().Tube(Giants.Smooth([from, from + up * .5f + new Vector3(-s * .05f, 0, 0), from + up], between: 3), .055f, .010f, Horn);
                if (i % 2 == 0) m.Part().Limb(from + up * .55f, from + up * .55f + new Vector3(-s * .14f, 0, .18f), .028f, .006f, Horn);
                m.Part(.02f).Limb(from + new Vector3(-.06f, -.01f, .095f - .008f * i), from + new Vector3(.07f, -.01f, .095f - .008f * i), .042f, .035f, Snow);
            }
        }
        // birds
        foreach (var (x, z) in ((float, float)[])[(-.70f, 3.10f), (-.60f, 3.10f), (.88f, 3.16f)])
            m.At(Frame.World).Part(.01f).Blob(new(x, -.10f, z), new(.045f, .03f, .04f), Pit).Limb(new(x, -.10f, z), new(x + .075f, -.08f, z - .03f), .018f, .006f, Pit)
                .Ball(new(x - .03f, -.11f, z + .04f), .024f, Pit);
    }
}
