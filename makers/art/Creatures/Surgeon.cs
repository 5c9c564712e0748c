namespace Art.Creatures;

/// <summary>
/// A boss: the dentist in his true shape, with tall rings of shell, shears for bones, and wings like a collar.
/// </summary>
public sealed class Surgeon : Creature
{
    public static readonly Cast Cast = new("migoboss", ClipNotes: "Basic Transform(OnTransformEnd)=rise Melee+11 Ranged~ Rage", new Surgeon());
    static readonly Material Shell = new(Palette.Skin, Gloss: .35f, Lift: -.12f), Joint = new(Palette.Blood, Gloss: .2f, Lift: -.04f), Apron = new(Palette.Bone, .2f, Lift: .10f),
        Web = new(Palette.Violet, .1f, Lift: -.02f), Steel = new(Palette.Steel, .7f, .10f, .10f), Brass = new(Palette.Gold, .5f, .1f), Glove = new(Palette.Teal, .3f, Lift: .10f);
    const int Rings = 6;
    const float Ring = .27f;

    public override float Size => 1.65f;

    static readonly Gait Scuttle = new(.95f, .45f, .13f, .26f);
    public override Gait GaitOf(string motion) => motion == "run" ? Scuttle : default;

    /// <summary>How each ring of his body leans, from the lowest to the neck: 0 is upright, forward is more.</summary>
    static readonly float[] Stands = [-.42f, -.34f, -.12f, .12f, .36f, .62f], Rears = [-.50f, -.66f, -.62f, -.40f, -.05f, .50f], Stabs = [.25f, .62f, .95f, 1.10f, 1.05f, .80f],
        Curled = [.30f, .95f, 1.65f, 2.30f, 2.95f, 3.40f], Winces = [-.70f, -.75f, -.50f, -.10f, .45f, 1.0f], Peers = [-.30f, -.05f, .25f, .50f, .62f, .30f],
        Lies = [-1.0f, -1.45f, -1.62f, -1.62f, -1.50f, -1.25f];

    /// <param name="Open">the shears</param>
    /// <param name="Reach">how far both hands hold them out</param>
    /// <param name="Fan">his wings: 0 lie on the back, 1 stand</param>
    readonly record struct Posture(float[] Spine, float Open = .25f, float Reach = .35f, float Fan = .25f, float Glow = .2f, float Forward = 0, float Fall = 0)
    {
        public static Posture Mix(Posture a, Posture b, float t) =>
            new([.. a.Spine.Zip(b.Spine, (x, y) => x + (y - x) * t)], M(a.Open, b.Open, t), M(a.Reach, b.Reach, t), M(a.Fan, b.Fan, t),
            M(a.Glow, b.Glow, t), M(a.Forward, b.Forward, t), M(a.Fall, b.Fall, t));
        static float M(float a, float b, float t) => a + (b - a) * t;
    }

    static Posture Keys(float t, params ReadOnlySpan<(float At, Posture It)> keys) => Motions.Between(t, keys, Posture.Mix);

    static Posture Acts(string motion, float t)
    {
        Posture rest = new(Stands),
            curl = new(Curled, Open: 0, Reach: 0, Fan: 0, Glow: 0),
            rear = new(Rears, Open: 1, Reach: .5f, Fan: 1, Glow: .7f, Forward: -.18f),
            cut = new(Stabs, Open: 0, Reach: 1, Fan: .1f, Glow: .3f, Forward: .30f),
            look = new(Peers, Open: .1f, Reach: .1f, Fan: .5f, Glow: 1);
        float sway = Sin(t * 2 * PI);
        return motion switch
        {
            "idle" => rest with { Spine = [.. Stands.Select((a, i) => a + .045f * Sin(t * 2 * PI - i * .7f))], Open = .25f + .10f * sway, Glow = .25f + .10f * sway },
            "run" => rest with { Spine = [.. Stands.Select((a, i) => a + .10f + .07f * Sin(t * 4 * PI - i * .8f))], Reach = .5f, Fan = .15f },
            "rise" => Keys(t, (0, curl), (.18f, curl), (.55f, rest with { Fan = 0 }), (.72f, rear), (.86f, rear with { Open = .2f }), (1, rest)),
            "melee" => Keys(t, (0, rest), (.26f, rear), (.47f, rear with { Forward = -.24f, Open = 1.1f }), (.56f, cut), (.74f, cut with { Forward = .32f }), (1, rest)),
            "shoot" => Keys(t, (0, rest), (.22f, look with { Glow = .5f }), (.46f, look with { Forward = -.08f }),
                (.53f, look with { Spine = Winces, Glow = .1f, Forward = -.14f }), (1, rest)),
            "rage" when t is > .42f and < .85f => rear with { Open = .5f + .5f * Sin(t * 75) }, // the shears open and shut
            "rage" => Keys(t, (0, rest), (.3f, look with { Fan = 0, Glow = .2f }), (.42f, rear), (.85f, rear), (1, rest)),
            "hit" => Keys(t, (0, rest with { Spine = Winces, Open = .8f, Fan = .8f, Forward = -.12f }), (1, rest)),
            "die" => Keys(t, (0, rear), (.22f, rear with { Spine = Winces, Open = .9f }), (.40f, rest with { Spine = Peers, Fan = .7f, Fall = .1f }),
                (.68f, new(Lies, .8f, .2f, .2f, .1f, -.1f, 1)),
                (.78f, new([.. Lies.Select(a => a + .12f)], .8f, .2f, .3f, 0, -.1f, 1)), (1, new(Lies, .8f, .2f, .1f, 0, -.1f, 1))),
            _ => rest,
        };
    }

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Acts(clip, t);
        float run = clip == "run" ? 1 : 0, u = act.Fall;
        var seat = root.Move(0, act.Forward - .06f, .30f - .14f * u);
        for (int i = 0; i < 6; i++) // three pairs of legs, out of step
        {
            float s = i % 2 == 0 ? 1 : -1, at = .20f - .20f * (i / 2);
            var step = Scuttle.Foot(m.Way, t + (i + i / 2) % 2 * .5f, out bool isDown) * run;
            m.Soles.Add(isDown && run > 0 ? step : null);
            Vector3 hip = seat.Point(new(s * .12f, at, 0)), foot = Lerp(root.Point(new(s * .30f, at * 1.9f, .02f)) + step, seat.Point(new(s * .20f, at * 1.5f, .36f)), u);
            Vector3 knee = (hip + foot) / 2 + root.Dir(new(s * .14f, at * .5f, .16f));
            m.Part(.02f).LimbWorld(hip, knee, .06f, .045f, Shell).LimbWorld(knee, foot, .045f, .016f, Joint);
        }
        m.Part(.05f).At(seat).Blob(new(0, 0, .02f), new(.19f, .30f, .14f), Shell).Blob(new(0, -.30f, .04f), new(.12f, .16f, .09f), Shell);

        var joint = seat.Move(0, -.10f, .06f);
        var rings = new Frame[Rings];
        for (int i = 0; i < Rings; i++)
        {
            var way = seat.Turn(pitch: act.Spine[i]);
            rings[i] = way with { O = joint.O };
            joint = rings[i].Move(0, 0, Ring);
            float wide = .215f - .022f * Abs(i - 3);
            m.Part(.01f).At(rings[i]).Limb(new(0, 0, .02f), new(0, 0, Ring), wide * .62f, wide * .62f, Joint)
                .Part(.02f).Blob(new(0, -.02f, Ring * .55f), new(wide, wide * .92f, Ring * .52f), Shell);
        }
        // an apron that bends with his body
        m.Part(.03f).At(Frame.World).Tube([.. rings[..5].Select(it => it.Point(new(0, .085f, Ring * .4f)))], .185f, .145f, Apron);
        m.Part(.01f).At(rings[2]).Cone(new(0, 0, .06f), new(0, 0, .11f), .225f, .225f, Apron with { Lift = -.16f });

        var chest = rings[4];
        float flutter = clip is "rage" or "melee" ? .12f * Sin(t * 60) : .06f * Sin(t * 2 * PI);
        m.BatWings(chest.Move(0, -.15f, .05f).Turn(pitch: -.4f - .5f * act.Fan), span: .62f + .34f * act.Fan,
            beat: .35f + .75f * act.Fan + flutter, fold: .85f * (1 - act.Fan), Shell, Web);
        Act.DrawBite(m, Shears(m, seat, chest, act), clip, t, 1.5f);

        // small hands hold the lamp: it is what he shoots with
        Vector3 lamp = rings[3].Point(new(0, .44f + .12f * act.Glow, .10f + .12f * act.Glow));
        foreach (float s in (float[])[-1, 1])
        {
            var elbow = rings[3].Point(new(s * .26f, .22f, -.02f));
            m.Part(.01f).LimbWorld(rings[3].Point(new(s * .14f, .04f, .12f)), elbow, .038f, .032f, Shell).LimbWorld(elbow, lamp, .032f, .034f, Glove);
        }
        m.Part()
            .At(chest with { O = lamp }).Ball(default, .055f + .07f * act.Glow, new Material(Palette.Eerie, Gloss: .3f, .6f + .4f * act.Glow, .05f + .2f * act.Glow))
            .Anchor("muzzle", new(0, .12f, 0));

        // a head that is all brain, and a mirror on it
        var head = joint.Move(0, .06f, .05f);
        head = new Frame(head.O, seat.X, seat.Y, seat.Z).Turn(pitch: .15f + (act.Spine[^1] - .8f) * .35f);
        var mind = new Material(Palette.Flame, Gloss: .2f, .35f + .4f * act.Glow, Lift: -.02f);
        m.Part(.05f).At(head).Blob(new(0, 0, .04f), new(.22f, .25f, .19f), mind);
        for (int i = 0; i < 5; i++)
            m.Part(.02f).Limb(new(-.12f + .06f * i, -.15f, .12f), new(-.10f + .05f * i, .12f, .15f), .05f, .04f, mind with { Lift = i % 2 == 0 ? .10f : -.10f });
        for (int i = 0; i < 6; i++)
            m.Part().Limb(new(.10f * Sin(i * 2.2f), .15f, -.06f), new(.18f * Sin(i * 2.2f), .27f + .03f * Sin(t * 2 * PI + i), -.26f - .03f * (i % 3)), .028f, .010f, Shell);
        m.Part(.005f).Cone(new(0, .19f, .15f), new(0, .23f, .16f), .115f, .115f, Steel).Part().Ball(new(0, .23f, .16f), .035f, new Material(Palette.Night, Lift: -.4f))
            .Part().Cone(new(0, 0, .07f), new(0, 0, .11f), .215f, .215f, Joint).Anchor("head", new(0, 0, .1f));
    }

    /// <summary>Draws his long shears. Returns where their points are.</summary>
    static Frame Shears(Model m, Frame seat, Frame chest, Posture act)
    {
        float open = .10f + .55f * act.Open;
        var middle = Lerp(chest.Point(new(.06f, .34f, .16f)), chest.O + seat.Dir(new(0, .72f, .02f)), act.Reach);
        if (act.Fall > 0) middle = Lerp(middle, seat.Point(new(.3f, .75f, -.10f)), act.Fall);
        var pivot = new Frame(middle, seat.X, seat.Y, seat.Z).Turn(pitch: (.10f - .75f * (1 - act.Reach) * (1 - act.Fall)) * (1 + .2f * act.Open));
        foreach (float s in (float[])[-1, 1])
        {
            var blade = pivot.Turn(pitch: s * open);
            Vector3 grip = blade.Point(new(s * .02f, -.34f, 0)),
                shoulder = chest.Point(new(s * .18f, .02f, .14f)),
                elbow = (shoulder + grip) / 2 + chest.Dir(new(s * .20f, -.06f, -.10f));
            m.Part(.01f).At(blade).Limb(new(s * .02f, -.30f, 0), new(s * .02f, .10f, 0), .035f, .05f, Brass).Part(.006f)
                .SkinWorld(blade.Point(new(s * .02f, .02f, s * -.07f)), blade.Point(new(s * .02f, .10f, s * .13f)), blade.Point(new(s * .02f, .92f, s * -.02f)), Steel, .03f);
            m.Part(.01f).Limb(new(s * .02f, -.34f, -.06f), new(s * .02f, -.34f, .06f), .05f, .05f, Brass);
            if (act.Fall < .3f) m.Part(.02f).LimbWorld(shoulder, elbow, .065f, .05f, Shell).LimbWorld(elbow, grip, .05f, .065f, Glove);
            else m.Part(.02f).LimbWorld(shoulder, shoulder + seat.Dir(new(s * .25f, .1f, .05f)), .06f, .03f, Shell);
        }
        m.Part().At(pivot).Ball(new(.05f, .05f, 0), .05f, Brass);
        return pivot.Move(0, .80f, 0);
    }
}
