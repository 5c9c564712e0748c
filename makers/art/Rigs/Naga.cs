namespace Art;

/// <summary>Bodies that are human down to the hips and a snake from there: legs are replaced by a tail that winds over the floor.</summary>
public abstract class Naga : Humanoid
{
    protected override Measures Measures { get; } = new(Leg: .52f, Shoulders: .23f);

    /// <summary>Draws the tail: wound on the floor while the body stands on it, and in one line with the body when that lies.</summary>
    protected static void Tail(Model m, Body b, Material scale, Material belly, float thick = .17f, float length = 1.3f)
    {
        // from standing on it to lying in one line with it
        float sway = (b.Pose.FootR.Y - b.Pose.FootL.Y) * 2.2f,
            falls = Math.Clamp(Abs(b.Pose.Tumble) * 1.1f, 0, 1),
            lies = falls * falls * (3 - 2 * falls);
        Vector3 hips = b.Hips.Point(new(0, 0, .06f)), bend = b.Root.Point(new(b.Pose.Hips.X, b.Pose.Hips.Y + .10f, .30f - b.Pose.Sink));
        var p = new List<Vector3> { hips, Lerp(bend, b.Hips.Point(new(.06f, 0, -.10f * length)), lies) };
        for (int i = 1; i < 9; i++)
        {
            var wound = b.Root.Point(new((.10f + .13f * Min(1, i / 3f)) * Sin(i * 1.05f + sway), .16f - i * .125f * length, Max(.4f * thick, .13f - .02f * i) - b.Pose.Sink));
            var at = Lerp(wound, b.Hips.Point(new(.14f * Sin(i * 1.1f), 0, -.10f - i * .13f * length)), lies);
            p.Add(at with { Z = Max(at.Z, Min(wound.Z, .06f)) }); // the floor holds it up
        }
        m.Part(.05f).TubeWorld(p, thick, .025f, scale);
        if (lies < .5f) m.Part(.02f).LimbWorld(p[0] + b.Root.Y * .06f, p[1] + b.Root.Y * .07f, thick * .78f, thick * .78f, belly);
    }

    /// <summary>Draws a cobra's head: a long jaw, and a hood of skin behind it.</summary>
    protected static void Cobra(Model m, Body b, Material scale, Material belly, uint eyes, float hood = 1)
    {
        float gape = .10f * b.Pose.Glow;
        m.Part(.04f).At(b.Head).Blob(new(0, -.06f, -.08f), new(.23f * hood, .07f, .22f), scale).Part(.02f).Blob(new(0, -.01f, -.09f), new(.16f * hood, .05f, .17f), belly);
        m.Part(.04f).Blob(new(0, .02f, .03f), new(.13f, .15f, .115f), scale).Limb(new(0, .10f, .03f), new(0, .26f, 0), .09f, .065f, scale)
            .Part(.02f).Limb(new(0, .08f, -.05f), new(0, .22f, -.06f - gape), .065f, .045f, belly);
        foreach (float s in (float[])[-1, 1]) m.Mark(new(s * .115f, .15f, .055f), eyes, 2, 2, glow: 1);
        if (gape > .03f) m.Part().Limb(new(0, .24f, -.04f), new(0, .40f, -.06f), .014f, .01f, Palette.Blood);
    }
}
