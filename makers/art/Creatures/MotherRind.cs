namespace Art.Creatures;

/// <summary>Mother Rind, a boss: a ghoul bent double under a stock pot, with a spoon longer than herself.</summary>
public sealed class MotherRind : Humanoid
{
    public static readonly Cast Cast = new("motherrind",
        ClipNotes: "Basic Melee+11 Jump Roar Rage Grenade(AttackTrigger,AttackTrigger,AttackTrigger,OnAttackEnd)=melee", new MotherRind());
    static readonly Material Hide = new(Palette.Corpse, Lift: .12f),
        Print = new(Palette.Teal, Lift: .04f, Grain: p => .14f * (Sin(p.X * 60) * Sin(p.Z * 60) > .5f ? 1 : 0)),
        Apron = new(Palette.Bone, Lift: .14f), Iron = new(Palette.Night, Gloss: .5f, Lift: .04f), Spoon = new(Palette.Wood, Gloss: .1f, Lift: .16f),
        Broth = new(Palette.Moss, Gloss: .4f, Glow: .6f, Lift: .14f);

    public override float Size => 1.35f;
    protected override Stance Stance => Stance.Heavy;
    protected override string Falls => "fold";
    protected override Measures Measures { get; } = new(Arm: .60f, Shoulders: .24f, Hunch: .72f, Leg: .48f, Torso: .50f, Hips: .12f, Neck: .20f);

    /// <summary>The direction in which a thing in her hand stands upright, since she is so bent.</summary>
    static readonly Vector3 Up = new(0, -.66f, .75f);

    protected override Pose Rest => new(new(.18f, .80f, .22f), new(-.10f, .10f, -.40f), Up) { FootR = new(.13f, -.04f, 0), FootL = new(-.13f, .06f, 0), Nod = -.30f };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var up = rest with
        {
            HandR = new(.30f, -.20f, .52f),
            Aim = new(.1f, -1, .35f),
            HandL = new(-.30f, .34f, .10f),
            Lean = -.62f,
            Nod = 0,
            Hips = new(0, -.04f, .10f),
            Twist = -.3f
        };
        var rap = rest with
        {
            HandR = new(.06f, .52f, .20f),
            Aim = new(0, .9f, .35f),
            HandL = new(-.30f, .0f, -.10f),
            Lean = .15f,
            Hips = new(0, .16f, -.08f),
            Twist = .25f,
            FootR = new(.13f, .26f, 0)
        };
        var breath = rest with { HandR = new(.40f, .16f, .14f), HandL = new(-.40f, .16f, .04f), Lean = -.60f, Nod = -.35f, Hips = new(0, 0, .08f), Glow = 1 };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, up, rap),
            // she leaps with the pot held up
            "leap" => Motions.Vault(t, rest,
                up with { Lean = -.30f, Hips = new(0, .10f, .50f), FootR = new(.16f, .30f, .66f), FootL = new(-.16f, .34f, .60f), Drag = new(0, 0, .16f) },
                rap with { Hips = new(0, .06f, -.20f), Lean = .25f }),
            "roar" or "rage" => Motions.Strike(t, rest, breath with { Glow = .55f }, breath with { Lean = .05f, Tilt = .05f * Sin(t * 75), Nod = -.5f }, lands: .42f),
            "run" => Motions.Of(rest, Stance, "walk", t) with
            {
                Tilt = .12f * Sin(t * 2 * PI),
                HandR = rest.HandR + new Vector3(0, .14f * Sin(t * 2 * PI), .06f * Max(0, Cos(t * 2 * PI)))
            },
            "fold" => Motions.Keys(t, (0, up with { Nod = -.4f }), (.35f, rest with { Hips = new(0, 0, -.16f), Lean = .2f }),
                (.7f, rest with { Hips = new(0, .02f, -.34f), Lean = .55f, Nod = .5f, Aim = new(.9f, .2f, .1f), HandR = new(.42f, .3f, .1f) }),
                (1, rest with { Hips = new(0, .02f, -.36f), Lean = .62f, Nod = .6f, Aim = new(.9f, .2f, .1f), HandR = new(.42f, .3f, .1f) })), // the pot stays up when she falls
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        float air = b.Pose.Glow;
        m.Legs(b, Hide, Palette.Leather, thick: .08f);
        m.Part(.08f).At(b.Chest).Blob(new(0, 0, -.06f), new(.24f, .19f, .21f), Print).At(b.Hips).Blob(new(0, .0f, .10f), new(.21f, .19f, .19f), Print);
        m.Part(.03f).At(b.Hips).Cone(new(0, 0, .12f), new(b.Pose.Drag.X, b.Pose.Drag.Y * .6f, Max(-.40f, -.32f - b.Pose.Hips.Z)), .20f, .28f, Print, flat: .92f, round: .02f);
        // her apron, which rises before she roars
        m.Part(.03f).At(b.Hips).Limb(new(0, .20f, .14f), new(b.Pose.Drag.X, .30f + .26f * air + b.Pose.Drag.Y * .5f, -.16f + .30f * air), .12f, .15f, Apron);
        m.Part(.02f).Cone(new(0, 0, .10f), new(0, 0, .15f), .26f, .26f, Apron, flat: .95f);
        m.Arms(b, Print, Hide, thick: .075f, fist: .08f);
        // a full pot that never tips
        var pot = new Frame(b.Chest.Point(new(0, -.36f, -.16f)), b.Root.X, b.Root.Y, Vector3.UnitZ).Turn(pitch: -.35f + .2f * b.Pose.Lean, roll: -b.Pose.Tilt);
        m.Part(.01f).At(pot).Cone(new(0, 0, -.14f), new(0, 0, .20f), .22f, .26f, Iron, flat: 1, round: .04f)
            .Part(.01f).Cone(new(0, 0, .18f), new(0, 0, .24f), .29f, .29f, Iron with { Lift = .16f })
            .Part().Cone(new(0, 0, .23f), new(0, 0, .26f), .235f, .235f, Broth).Part(.02f).Ball(new(.06f, .05f, .26f), .06f, Broth)
                .Part().Limb(new(-.08f, -.05f, .22f), new(-.16f, -.10f, .44f), .036f, .03f, Palette.Bone)
            .Ball(new(-.18f, -.08f, .46f), .042f, Palette.Bone);
        foreach (float s in (float[])[-1, 1]) m.Part().Limb(new(s * .25f, -.06f, .10f), new(s * .25f, .06f, .10f), .045f, .045f, Iron with { Lift = .16f });
        m.Part().At(b.HeldOrDropped(b.HandR, new(.52f, -.30f, .05f), yaw: .3f)).Limb(new(0, -.34f, 0), new(0, 1.10f, 0), .032f, .030f, Spoon)
            .Part(.02f).Blob(new(0, 1.24f, 0), new(.15f, .19f, .08f), Spoon)
            .Part().Blob(new(0, 1.24f, .06f), new(.10f, .13f, .04f), Spoon with { Lift = -.1f })
            .Anchor("blunt", new(0, 1.3f, 0));
        float gape = .03f + .13f * air;
        m.Part(.04f).At(b.Head).Blob(default, new(.17f, .18f, .17f), Hide).Limb(new(0, .08f, -.02f), new(0, .28f, -.05f), .12f, .08f, Hide)
            .Part(.02f).Limb(new(0, .08f, -.12f), new(0, .25f, -.13f - gape), .085f, .055f, Hide);
        foreach (float s in (float[])[-1, 1]) m.Mark(new(s * .10f, .18f, .06f), Palette.Gold[4], 2, 1, glow: 1).Mark(new(s * .05f, .34f, -.10f), Palette.Bone[5], 1, 2);
        // a mob cap
        m.Part(.05f).Blob(new(0, -.10f, .15f), new(.21f, .20f, .15f), Apron).Part(.02f).Cone(new(0, -.06f, .07f), new(0, -.08f, .11f), .24f, .22f, Apron)
            .Part().Cone(new(0, -.08f, .10f), new(0, -.09f, .135f), .21f, .21f, Palette.Blood);
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.1f));
    }
}
