namespace Art;

/// <summary>Bodies with many jointed legs, such as spiders and beetles. Subclasses draw body and head.</summary>
public abstract class Arachnid : Creature
{
    protected virtual int Pairs => 4;
    protected virtual float Stand => .34f;   // height of the body
    protected virtual float Reach => .72f;   // feet from the middle
    protected virtual float Thick => .05f;
    protected virtual float RollInDeath => .95f;   // dead ones lie on their backs; 0.5 is on one side
    protected abstract Material Legs { get; }

    static readonly Gait Scuttle = new(1.21f, .38f, .14f, .30f);

    public override Gait GaitOf(string motion) => motion == "run" ? Scuttle : default;

    protected abstract void Dress(Model m, Frame body, Act act);

    /// <summary>Returns how it moves: it leaps high, on a thread, and with all legs at once.</summary>
    protected virtual Act Moves(string motion, float t) => motion switch
    {
        "leap" => Act.Of(motion, t) with
        {
            Up = Act.Curve(t, (0, 0), (.26f, 0), (.48f, 1.05f), (.60f, .95f), (.75f, 0), (1, 0)),
            Stride = 0,
            Rear = Act.Curve(t, (0, 0), (.16f, .45f), (.27f, .55f), (.45f, -.30f), (.60f, .25f), (.76f, -.10f), (1, 0)),
        },
        // comes down on a thread, head first, and turns over at its end
        "land" => Act.Of(motion, t) with
        {
            Up = Act.Curve(t, (0, 2.6f), (.35f, 1.3f), (.72f, .35f), (.84f, 0), (1, 0)),
            Rear = Act.Curve(t, (0, -1.2f), (.6f, -.9f), (.84f, .2f), (1, 0))
        },
        _ => Act.Of(motion, t),
    };

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Moves(clip, t);
        root = root.Turn(yaw: act.Turn);
        float ph = act.Phase, over = act.Fall * PI * RollInDeath;
        float h = Stand * act.Flat + act.Up - act.Sink * 1.2f + (clip == "idle" && t is >= .25f and < .75f ? Motions.Pixel : 0) + .25f * Sin(act.Fall * PI) - .12f * act.Fall
            + .16f * Max(0, act.Rear);
        Frame body = root.Move(.03f * act.Shake, act.Forward, h).Turn(pitch: -act.Rear, roll: over);
        bool free = act.Fall > .05f || act.Up > .12f || act.Sink > .02f;
        for (int i = 0; i < Pairs * 2; i++)
        {
            float s = i % 2 == 0 ? 1 : -1, pair = i / 2, u = Pairs == 1 ? 0 : pair / (Pairs - 1); // u: 0 in front, 1 at the back
            float a = .45f + u * 2.1f, step = ph * (act.Stride > 0 ? 1 : 0) + (i + pair) % 2 * PI; // angle from the front, alternate gait
            var stride = Scuttle.Foot(m.Way, step / (2 * PI), out bool isDown) * act.Stride;
            m.Soles.Add(isDown ? stride : null);
            var hip = body.Point(new(s * .12f, .14f - .26f * u, 0));
            Vector3 foot = root.Point(new(s * Sin(a) * Reach, Cos(a) * Reach + act.Forward * .6f, 0)) + stride;
            if (free) foot = body.Point(new(s * Reach * (.75f + .40f * act.Bite * (1 - act.Fall) - .68f * act.Fall),
                (.5f - u) * Reach * (1 + .5f * act.Bite) * (1 - .6f * act.Fall),
                -.22f - .06f * act.Fall)); // like a net that comes down
            // the front pair strikes
            else if (pair == 0 && act.Bite > .1f) foot = Lerp(foot, body.Point(new(s * .34f, .62f, .30f + .60f * Max(0, act.Rear))), Min(1, act.Bite * 1.2f));
            // in death they fold over the belly
            var knee = (hip + foot) / 2 + body.Z * (.30f * Reach + .06f) * (1 - 1.5f * act.Fall) + (foot - hip) * .04f + (body.X * (s * .48f) + body.Y * ((.5f - u) * .75f))
                * (act.Fall * Reach);
            m.Part(Thick * .4f).LimbWorld(hip, knee, Thick, Thick * .85f, Legs).LimbWorld(knee, foot, Thick * .85f, Thick * .3f, Legs);
        }
        m.At(body).Anchor("head", new(0, .35f, .1f)).Anchor("muzzle", new(0, .5f, .05f));
        Dress(m, body, act);
        Act.DrawBite(m, body.Move(0, .40f, .06f), clip, t, 1.1f);
    }
}
