namespace Art.Creatures;

/// <summary>The Head of the Table, a boss: a paper crown, a napkin, and knife and fork held upright.</summary>
public sealed class HeadOfTheTable : Humanoid
{
    public static readonly Cast Cast = new("cthulhuavatarboss", ClipNotes: "Idle~ Move~ Hit Death Melee+11 Cast Rage Spell1=cast1", new HeadOfTheTable());
    static readonly Material Skin = new(Palette.Moss, Gloss: .4f, Lift: .06f), Jacket = new(Palette.Blood, Gloss: .15f, Lift: .02f), Napkin = new(Palette.Bone, Lift: .16f),
        Gold = new(Palette.Gold, Gloss: .4f, Lift: .04f),
        Silver = new(Palette.Steel, Gloss: .6f, Glow: .1f, Lift: .14f), Trousers = new(Palette.Night, Lift: .06f);

    public override float Size => 1.8f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Leg: .36f, Torso: .52f, Arm: .60f, Shoulders: .33f, Hips: .17f, Neck: .02f);

    protected override Pose Rest => new(HandR: new(.12f, -.52f, .04f), HandL: new(-.14f, .52f, -.10f), Aim: new(0, .12f, 1))
    {
        FootR = new(.16f, -.03f, 0), FootL = new(-.16f, .05f, 0), Lean = -.12f, Nod = .1f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var aim = rest with
        {
            HandR = new(.44f, -.34f, .14f),
            Aim = new(0, 1, .25f),
            HandL = new(-.24f, .50f, .20f),
            Lean = -.22f,
            Twist = -.5f,
            Hips = new(0, -.08f, 0),
            Nod = 0
        };
        var stab = aim with
        {
            HandR = new(.06f, .60f, -.10f),
            Aim = new(0, 1, -.15f),
            HandL = new(-.40f, .06f, -.10f),
            Lean = .36f,
            Twist = .4f,
            Hips = new(0, .18f, -.06f)
        };
        // he rings knife against fork over his head
        var ring = rest with { HandR = new(.22f, .10f, .52f), HandL = new(-.16f, .16f, .54f), Aim = new(-.5f, 0, 1), Lean = -.18f, Nod = -.2f, Glow = .6f };
        var serve = ring with { HandR = new(.48f, .16f, .14f), HandL = new(-.40f, .36f, .18f), Aim = new(.5f, .3f, .8f), Glow = 1, Lean = .05f };
        // the knife up, as a warning
        var carve = rest with
        {
            HandL = new(-.16f, .24f, .62f),
            HandR = new(.40f, .10f, -.26f),
            Aim = new(.1f, 0, 1),
            Lean = -.20f,
            Nod = -.3f,
            Hips = new(0, 0, .05f),
            Glow = .5f
        };
        float beat = Abs(Sin(t * 4 * PI));
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, aim, stab),
            "cast" => Motions.Strike(t, rest, ring, serve, lands: .68f),
            "cast1" => Motions.Strike(t, rest, carve, serve, lands: .68f),
            "rage" => rest with
            {
                HandR = new Vector3(.24f, .40f, -.16f) + new Vector3(.06f, 0, .34f * beat),
                HandL = rest.HandL + new Vector3(-.04f, 0, .34f * beat),
                Nod = -.25f * beat,
                Glow = .8f * Sin(PI * t),
                Hips = new(0, 0, .05f * beat)
            },
            "walk" => Motions.Of(rest, Stance, motion, t) with { Tilt = .15f * Sin(t * 2 * PI) },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Trousers, Palette.Leather, thick: .125f);
        float full = 1 + .06f * b.Pose.Glow;
        m.Part(.12f).At(b.Chest).Blob(new(0, -.02f, -.10f), new(.33f, .27f, .24f), Jacket).At(b.Hips)
            .Blob(new(0, .10f, .18f), new Vector3(.44f, .44f, .37f) * full, Jacket);
        foreach (float s in (float[])[-1, 1]) // the tails of his coat
            m.Part(.03f).At(b.Hips).Limb(new(s * .14f, -.24f, .10f), new(s * .16f + b.Pose.Drag.X, -.34f + b.Pose.Drag.Y, -.20f), .12f, .05f, Jacket);
        m.Part(.04f).At(b.Hips).Blob(new(0, .20f, .16f), new Vector3(.30f, .37f, .31f) * full, new Material(Palette.Gold, Lift: -.08f));
        for (int i = 0; i < 3; i++) m.Part().Ball(new(0, .57f - .03f * i, .26f - .13f * i), .032f, Napkin);
        m.Part(.03f).At(b.Hips);
        // the napkin on his belly
        foreach (float x in (float[])[-1, 0, 1]) m.Limb(new(x * .11f, .40f, .50f), new(x * .17f, .56f - .05f * Abs(x), .20f - .06f * (1 - Abs(x))), .085f, .07f, Napkin);
        m.Arms(b, Jacket, Skin, thick: .105f, fist: .10f);
        m.HeadWithFeelers(b, Skin, 7, .95f);
        foreach (float s in (float[])[-1, 1]) m.Part().At(b.Head).Ball(new(s * .12f, .16f, .07f), .045f, new Material(Palette.Flame, Gloss: .3f, Glow: 1, Lift: .2f))
            .Mark(new(s * .12f, .22f, .07f), Palette.Ink, 1, 2);
        // a paper crown from a cracker
        var crown = b.HeldOrDropped(b.Head.Move(0, -.04f, .05f).Turn(roll: .14f, pitch: -.22f), new(.45f, .60f, -.14f));
        m.Part(.005f).At(crown).Cone(new(0, -.02f, .17f), new(0, -.02f, .27f), .20f, .215f, Gold, flat: 1, round: .005f);
        for (int i = 0; i < 7; i++)
        {
            float a = i * 2 * PI / 7;
            m.Part(.005f).Limb(new(.20f * Sin(a), -.02f + .20f * Cos(a), .25f), new(.25f * Sin(a), -.02f + .25f * Cos(a), .45f), .07f, .012f,
                i % 2 == 0 ? Gold : Jacket with { Lift = .14f });
        }
        // a fork
        m.Part(.01f).At(b.HeldOrDropped(b.HandR, new(.80f, .10f, .05f), yaw: .5f)).Limb(new(0, -.20f, 0), new(0, .42f, 0), .034f, .026f, Silver)
            .Limb(new(0, .42f, 0), new(0, .50f, 0), .05f, .075f, Silver);
        for (int i = -1; i <= 1; i++) m.Part().Limb(new(i * .075f, .50f, i * .05f), new(i * .085f, .80f, i * .06f), .026f, .012f, Silver);
        m.Anchor("tip", new(0, .8f, 0));
        // and the knife beside it
        var left = new Frame(b.HandL.O, b.HandR.X, b.HandR.Y, b.HandR.Z);
        m.Part(.01f).At(b.HeldOrDropped(left, new(.70f, -.60f, .05f), yaw: -.9f)).Limb(new(0, -.20f, 0), new(0, .20f, 0), .036f, .032f, Silver)
            .Part(.01f).Box(new(0, .48f, .01f), new(.05f, .56f, .13f), Silver, round: .03f);
        m.HandGlow(b, Palette.Eerie);
    }
}
