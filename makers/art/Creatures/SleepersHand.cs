namespace Art.Creatures;

/// <summary>The Sleeper's Hand, a boss: a nightshirt's cuff on two webbed feet, and a hand with an eye.</summary>
public sealed class SleepersHand : Humanoid
{
    public static readonly Cast Cast = new("cthulhuavatar", ClipNotes: "Idle~ Move~ Hit Death Melee+11 Cast Rage Spell1=cast1", new SleepersHand());
    static readonly Material Skin = new(Palette.Pale, Gloss: .35f, Lift: .10f, Grain: p => .05f * Sin(p.X * 26) * Sin(p.Z * 22)), Web = new(Palette.Violet, Gloss: .2f, Lift: .08f),
        Nail = new(Palette.Teal, Gloss: .5f, Lift: .06f),
        Cuff = new(Palette.Bone, Lift: .10f), Stripe = new(Palette.Blood, Lift: .06f), Eye = new(Palette.Eerie, Gloss: .5f, Glow: 1, Lift: .1f);

    public override float Size => 1.85f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override Measures Measures { get; } = new(Leg: .46f, Torso: .50f, Shoulders: .2f, Hips: .13f, Neck: 0);

    /// <summary>How the hand rests. Nothing is held here, so Aim tells how the fingers are: X how far bent, Z how far spread. Look turns the wrist.</summary>
    protected override Pose Rest => new(HandR: default, HandL: default, Aim: new(.12f, 1, .95f)) { FootR = new(.14f, -.03f, 0), FootL = new(-.14f, .05f, 0), Lean = -.08f };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        // ahead: how far the wrist moves forward
        Pose Bent(float lean, float curl, float spread, float up = 0, float glow = 0, float ahead = 0) =>
            rest with { Lean = lean, Aim = new(curl, 1, spread), Hips = new(0, ahead, up), Glow = glow, Nod = lean * .4f };
        Pose drawn = Bent(-.70f, curl: .05f, spread: .8f, ahead: -.10f),
            slap = Bent(1.30f, curl: .0f, spread: .9f, up: -.08f, ahead: .22f),
            fist = Bent(.25f, curl: 1, spread: .1f, up: -.10f, glow: .6f),
            open = Bent(-.20f, curl: -.12f, spread: 1.1f, up: .06f, glow: 1),
            beckons = Bent(.55f, curl: .55f, spread: .3f, up: -.14f, glow: .6f),
            beckoned = Bent(-.05f, curl: .45f, spread: .1f, up: .10f, glow: 1);
        return motion switch
        {
            "idle" => rest with { Aim = new(.12f + .09f * Sin(t * 2 * PI), 1, .95f), Tilt = .03f * Sin(t * 2 * PI) },
            "walk" => Motions.Of(rest, Stance, motion, t) with { Aim = new(.22f + .12f * Sin(t * 4 * PI), 1, .8f), Tilt = .10f * Sin(t * 2 * PI) },
            "hit" => Motions.Keys(t, (0, Bent(-.5f, curl: .7f, spread: .2f)), (1, rest)),
            "melee" => Motions.Strike(t, rest, drawn, slap),
            "cast" => Motions.Strike(t, rest, fist, open, lands: .68f),
            "cast1" => Motions.Strike(t, rest, beckons, beckoned, lands: .68f),
            "rage" => Motions.Strike(t, rest, fist, open with { Tilt = .07f * Sin(t * 75) }, lands: .42f),
            // it stretches its fingers, and falls on the palm
            "die" => Motions.Keys(t, (0, Bent(-.5f, curl: 0, spread: 1)), (.3f, Bent(-.3f, curl: .2f, spread: 1.1f, up: .04f)),
                (.65f, Bent(1.45f, curl: .3f, spread: .9f, up: -.30f, ahead: .15f)), (1, Bent(1.50f, curl: 1, spread: .3f, up: -.34f, ahead: .15f))),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        foreach (var (hip, foot) in new[] { (b.HipR, b.FootR), (b.HipL, b.FootL) })
        {
            m.Part(.04f).LimbWorld(hip, foot.O, .10f, .075f, Skin);
            for (int i = -1; i <= 1; i++) m.Part(.03f).At(foot).Limb(default, new(i * .10f, .20f, -.03f), .07f, .04f, Skin);
        }
        // the cuff: wide at the floor, buttoned at the wrist
        Vector3 wrist = b.Hips.Point(new(0, 0, .20f)), drag = new(b.Pose.Drag.X, b.Pose.Drag.Y * .6f, 0);
        float hem = Max(-.24f, -.40f - b.Pose.Hips.Z); // it stays on the floor when the wrist sinks
        m.Part(.03f).At(b.Hips).Cone(new(0, 0, .24f), drag + new Vector3(0, 0, hem), .22f, .36f, Cuff with { Grain = Pleats }, flat: .92f, .02f)
            .Part(.01f).Cone(new(0, 0, .20f), new(0, 0, .27f), .25f, .25f, Stripe)
                .Part(.01f).Cone(drag * .8f + new Vector3(0, 0, -.14f), drag * .9f + new Vector3(0, 0, -.19f), .345f, .36f, Stripe, flat: .92f);
        m.Part().Ball(new(.06f, .24f, .235f), .045f, Palette.Gold);
        // the palm is turned half towards the hero, half towards the viewer
        var side = Vector3.Normalize(b.Root.Y - Vector3.UnitY * 1.25f);
        var up = Vector3.Normalize(b.Chest.Z);
        var x = Vector3.Normalize(Vector3.Cross(side, up));
        var palm = new Frame(b.Chest.O + up * .04f, x, Vector3.Cross(up, x), up);
        float curl = b.Pose.Aim.X, spread = b.Pose.Aim.Z;
        m.Part(.08f).At(palm).LimbWorld(wrist, b.Chest.Point(new(0, 0, -.04f)), .15f, .145f, Skin).Blob(new(0, 0, .20f), new(.29f, .15f, .28f), Skin);
        Finger(palm.Move(-.24f, .03f, .05f).Turn(roll: -.95f - .2f * spread, pitch: .3f), .22f, .085f, curl * .7f); // the thumb
        for (int i = 0; i < 4; i++)
            Finger(palm.Move(-.20f + .135f * i, 0, .40f - .03f * Abs(i - 1.3f)).Turn(roll: (i - 1.5f) * .30f * spread), .235f - .025f * Abs(i - 1.2f), .078f, curl + .04f * i);
        m.Part(.02f).At(palm).Blob(new(.0f, .12f, .20f), new(.15f, .06f, .105f), Web).Part().Blob(new(0, .15f, .20f), new(.115f, .05f, .075f + .02f * b.Pose.Glow), Eye)
            .Part().Blob(new(0, .19f, .20f), new(.026f, .025f, .07f), Palette.Night);
        if (b.Pose.Glow > .5f) m.Part().Ball(new(0, .34f, .24f), .13f * b.Pose.Glow, new Material(Palette.Eerie, Glow: 1, Lift: .3f));
        m.Anchor("muzzle", new(0, .30f, .24f)).Anchor("blunt", new(0, .1f, .70f)).Anchor("head", new(0, 0, .30f));

        void Finger(Frame f, float bone, float thick, float bend)
        {
            m.Part(.03f);
            for (int i = 0; i < 3; i++)
            {
                var next = f.Move(0, 0, bone * (1 - .12f * i));
                m.LimbWorld(f.O, next.O, thick * (1 - .10f * i), thick * (.96f - .12f * i), Skin);
                f = next.Turn(bend * 1.25f);
            }
            m.Part(.01f).LimbWorld(f.O - f.Z * .02f, f.O + f.Z * .10f, .05f, .012f, Nail);
        }
    }

    static float Pleats(Vector3 p) => .08f * Sin(Atan2(p.Y, p.X) * 11);
}
