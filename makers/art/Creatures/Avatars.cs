namespace Art.Creatures;

/// <summary>The Harbour Master, a boss: an upright fish in uniform, who leans on his anchor.</summary>
public sealed class DagonAvatar : Humanoid
{
    const string ClipNotes = "Idle~ Move~ Hit Death Melee+11 Attack2Start(Phase1End)=sink Attack2End@16(Phase2Start,AttackTrigger,Phase2End)=rise Rage Spell1";
    public static readonly Cast Cast = new("dagonavatar", ClipNotes, new DagonAvatar());
    static readonly Material Scale = new(Palette.Teal, Gloss: .4f, Lift: .02f, Grain: p => .06f * Sin(p.Z * 42) * Sin(p.X * 36)), Belly = new(Palette.Teal, Gloss: .3f, Lift: .14f),
        Fin = new(Palette.Flame, Gloss: .2f, Lift: -.34f), Gold = new(Palette.Gold, Gloss: .4f), Coat = new(Palette.Bone, Lift: -.10f);

    public override float Size => 1.8f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "salute";
    protected override Measures Measures { get; } = new(Arm: .60f, Shoulders: .32f, Hunch: -.04f, Leg: .50f, Hips: .13f, Neck: .04f);

    protected override Pose Rest => new(HandR: new(.28f, .62f, -.24f), HandL: new(-.30f, -.28f, -.26f), Aim: new(0, .16f, -1))
    {
        FootR = new(.15f, .0f, 0), FootL = new(-.15f, .04f, 0), Lean = -.14f, Nod = .06f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        // pulls the anchor up, hand over hand
        var heave = rest with
        {
            HandR = new(.30f, -.16f, .44f),
            HandL = new(-.10f, .10f, .40f),
            Aim = new(0, -.9f, .45f),
            Lean = -.34f,
            Nod = -.15f,
            Twist = -.3f,
            Hips = new(0, -.12f, .02f),
            FootL = new(-.15f, .24f, .06f)
        };
        var drop = rest with
        {
            HandR = new(.08f, .56f, -.22f),
            HandL = new(-.10f, .50f, -.26f),
            Aim = new(0, .9f, -.5f),
            Lean = .58f,
            Hips = new(0, .20f, -.14f),
            FootL = new(-.15f, .32f, 0),
            Drag = new(0, -.14f, 0)
        };
        var call = rest with { HandL = new(-.06f, .34f, .34f), Lean = -.30f, Nod = -.45f, Hips = new(0, -.04f, .03f), Glow = 1 }; // a hand to his mouth
        var salute = rest with { HandR = new(.16f, .26f, .46f), HandL = new(-.26f, .02f, -.50f), Lean = -.10f, Nod = -.08f };
        float roll = Sin(t * 2 * PI);
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, heave, drop),
            // stays stiff, and falls in one piece
            "salute" => Motions.Keys(t, (0, rest with { Lean = -.34f, Nod = -.3f, Hips = new(0, -.10f, -.08f) }), (.22f, salute), (.38f, salute),
                (.95f, salute with { Sink = 2.4f }), (1, salute with { Sink = 2.4f })),
            "rage" => Motions.Strike(t, rest, rest with { Lean = .16f, Nod = .3f, Hips = new(0, 0, -.10f) }, call with { Tilt = .04f * Sin(t * 75) }, lands: .42f),
            "walk" => Motions.Of(rest, Stance, motion, t) with
            {
                Tilt = .15f * roll,
                Lean = -.06f,
                HandR = new(.30f, .42f, .10f),
                HandL = rest.HandL,
                Aim = new(0, .45f + .15f * roll, -1)
            },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Coat, Scale, thick: .11f);
        m.Part(.08f).At(b.Chest).Blob(new(0, -.01f, -.05f), new(.32f, .23f, .24f), Coat).At(b.Hips).Blob(new(0, .06f, .12f), new(.30f, .29f, .25f), Coat);
        m.Part(.02f).At(b.Hips).Blob(new(0, .20f, .15f), new(.20f, .19f, .22f), Belly);
        m.CoatTails(b, Coat, hem: .36f, Gold, wide: .19f);
        for (int i = 0; i < 4; i++) foreach (float s in (float[])[-1, 1]) m.Part().At(b.Chest).Ball(new(s * .13f, .21f, .04f - .09f * i), .026f, Gold);
        foreach (float s in (float[])[-1, 1]) m.Part(.02f).At(b.Chest).Blob(new(s * .31f, 0, .06f), new(.11f, .12f, .04f), Gold);
        m.Arms(b, Coat, Scale, thick: .10f, fist: .10f);
        var iron = new Material(Palette.Steel, Gloss: .3f, Lift: -.08f); // an anchor
        m.Part(.01f).At(b.HeldOrDropped(b.HandR, new(.62f, .10f, .08f), yaw: .9f, roll: 1.5f)).Limb(new(0, -.18f, 0), new(0, .70f, 0), .045f, .055f, iron);
        foreach (float s in (float[])[-1, 1])
            m.Limb(new(0, .70f, 0), new(0, .62f, s * .22f), .06f, .05f, iron).Limb(new(0, .62f, s * .22f), new(0, .42f, s * .36f), .05f, .035f, iron)
                .Limb(new(0, .46f, s * .24f), new(0, .40f, s * .40f), .03f, .012f, iron);
        m.Part(.01f).Limb(new(0, .12f, -.19f), new(0, .12f, .19f), .036f, .036f, Palette.Wood);
        for (int i = 0; i < 6; i++) m.Part().Ball(new(0, -.25f + .075f * Cos(i * PI / 3), .075f * Sin(i * PI / 3)), .03f, iron); // its ring
        m.Anchor("blunt", new(0, .65f, 0));
        float gape = .03f + .10f * b.Pose.Glow;
        m.Part(.06f).At(b.Head).Blob(new(0, -.02f, -.02f), new(.22f, .22f, .19f), Scale).Limb(new(0, .10f, -.05f), new(0, .22f, -.06f), .16f, .13f, Scale)
            .Part(.03f).Limb(new(-.09f, .20f, -.16f - gape), new(.09f, .20f, -.16f - gape), .07f, .07f, Belly)
            .Part().Blob(new(0, .26f, -.12f - gape * .4f), new(.14f, .08f, .012f + gape * .6f), new Material(Palette.Blood, Lift: -.4f));
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Ball(new(s * .18f, .10f, .05f), .075f, new Material(Palette.Gold, Gloss: .4f, Glow: .7f, Lift: .15f)).Mark(new(s * .19f, .20f, .05f), Palette.Ink, 2, 2);
            for (int i = 0; i < 3; i++)
                m.Part().At(Frame.World).SkinWorld(b.Head.Point(new(s * .17f, -.04f, .04f - .07f * i)), b.Head.Point(new(s * .38f, -.14f, .12f - .10f * i)),
                    b.Head.Point(new(s * .18f, -.08f, -.04f - .07f * i)), Fin);
            m.At(b.Head);
        }
        m.Part(.02f).Cone(new(0, 0, .13f), new(0, -.02f, .26f), .20f, .33f, Coat, flat: 1, round: .02f).Blob(new(0, .20f, .12f), new(.16f, .13f, .025f), Palette.Night)
            .Part().Cone(new(0, 0, .12f), new(0, 0, .15f), .21f, .21f, Gold).Part().Ball(new(0, .23f, .18f), .04f, Gold);
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.12f));
    }
}

/// <summary>Two bosses, called Mother, as Promised, and the Man with the Book: both tall and courteous, with a mask for a face.</summary>
public sealed class NyarlathotepAvatar(bool mother) : Humanoid
{
    const string ClipNotes = "Idle~ Move~ Hit Death Attack1Start@40(PhaseOneEnd)=throw Attack1End+11(AttackTrigger,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast "
        + "Attack2End@40(OnSpellCastEnd)=cast Rage Spell1";
    public static readonly Cast[] Cast = [new("nyarlathotepavatar", ClipNotes, new NyarlathotepAvatar(mother: true)),
        new("nyarlathotepavatarboss", ClipNotes, new NyarlathotepAvatar(mother: false))];
    static readonly Material Void = new(Palette.Night, Gloss: .3f, Lift: -.24f), Red = new(Palette.Blood, Gloss: .2f, Glow: .7f, Lift: .16f);
    readonly Material dress = mother ? new(Palette.Khaki, Lift: .02f) : new(Palette.Night, Lift: -.08f);

    public override float Size => 1.6f;
    protected override Stance Stance => Stance.Claws;
    protected override bool Walks => true;
    protected override Measures Measures { get; } = mother ? new(Leg: .80f, Torso: .52f, Arm: .92f, Shoulders: .22f, Hunch: .30f, Neck: .12f)
        : new(Leg: .86f, Torso: .54f, Arm: .80f, Shoulders: .20f, Neck: .20f);
    protected override string Falls => mother ? "dieback" : "close";

    // she bends down with open hands; he reads aloud, one hand behind his back
    protected override Pose Rest => mother
        ? new(HandR: new(.30f, .54f, -.24f), HandL: new(-.30f, .58f, -.06f), Aim: new(0, 1, .35f))
        {
            FootR = new(.10f, -.10f, 0), FootL = new(-.10f, .12f, 0), Lean = .12f, Nod = .18f, Tilt = .07f,
        }
        : new(HandR: new(.20f, -.34f, -.26f), HandL: new(-.12f, .46f, .02f), Aim: new(0, -.5f, -.8f))
        {
            FootR = new(.08f, .02f, 0), FootL = new(-.08f, -.02f, 0), Lean = -.10f, Nod = .16f,
        };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        // opens both arms wide, and closes them
        var openArms = rest with
        {
            HandR = new(.50f, -.10f, .40f),
            HandL = new(-.50f, .10f, .40f),
            Aim = new(.3f, .2f, 1),
            Lean = -.34f,
            Nod = -.1f,
            Hips = new(0, -.12f, .04f),
            Glow = .3f
        };
        var closedArms = rest with
        {
            HandR = new(.04f, .62f, -.10f),
            HandL = new(-.04f, .60f, -.20f),
            Aim = new(0, 1, -.4f),
            Lean = .42f,
            Nod = .2f,
            Hips = new(0, .18f, -.10f),
            FootR = new(.10f, .30f, 0)
        };
        // raises both hands
        var raise = rest with { HandR = new(.30f, .02f, .56f), HandL = new(-.20f, .30f, .42f), Lean = -.24f, Nod = -.25f, Hips = new(0, -.06f, .03f), Glow = .3f };
        var point = rest with
        {
            HandR = new(.06f, .64f, -.04f),
            HandL = new(-.36f, -.06f, .0f),
            Aim = new(0, 1, -.1f),
            Lean = .30f,
            Nod = 0,
            Hips = new(0, .18f, -.06f),
            FootR = new(.10f, .34f, 0)
        };
        // he bows with the book shut
        var bow = rest with { HandR = new(.08f, .36f, -.16f), HandL = new(-.06f, .38f, -.12f), Lean = .34f, Nod = .3f, Hips = new(0, -.06f, -.08f) };
        return motion switch
        {
            "close" => Motions.Keys(t, (0, rest with { Lean = -.34f, Nod = -.3f, HandL = new(-.40f, .20f, .20f) }), (.24f, bow), (.36f, bow),
                (.9f, bow with { Sink = 2.4f }), (1, bow with { Sink = 2.4f })),
            "melee" => mother ? Motions.Strike(t, rest, openArms, closedArms) : Motions.Strike(t, rest, raise, point),
            "walk" => Motions.Of(rest, Stance, motion, t) with { HandR = rest.HandR, HandL = rest.HandL, Lean = rest.Lean + .04f },
            "dieback" when mother => Deaths.Of(rest, motion, t).Then(p => // with open arms
            {
                float u = Act.Curve(t, (.2f, 0), (.6f, 1));
                return p with { HandR = Lerp(p.HandR, new(.12f, .06f, .56f), u), HandL = Lerp(p.HandL, new(-.18f, .10f, .44f), u) };
            }),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Void, Void, thick: .058f);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.20f, .14f, .19f), dress).At(b.Hips).Blob(new(0, 0, .08f), new(.15f, .12f, .18f), dress);
        m.CoatTails(b, dress, mother ? .20f : .26f, mother ? new(Palette.Bone, Lift: .02f) : new Material(Palette.Blood, Lift: -.04f), mother ? .17f : .15f);
        m.Part(.03f).LimbWorld(b.Chest.Point(new(0, .02f, .05f)), b.Head.Point(new(0, 0, -.12f)), .055f, .05f, Void); // a long neck
        m.Arms(b, mother ? dress : Void, Void, thick: .046f, fist: .055f);
        m.Claws(b, Void with { Lift = -.08f }, size: 1.7f);
        m.Part(.03f).At(b.Head).Blob(default, new(.135f, .14f, .185f), Void);
        if (mother)
        {
            // an apron
            m.Apron(b, new Material(Palette.Bone, Lift: .10f), new(0, .11f, .12f), new(0, .22f, -.36f), .10f, .14f);
            // hair in a bun
            m.Part(.03f).At(b.Head).Blob(new(0, -.04f, .07f), new(.165f, .15f, .15f), new Material(Palette.Leather, Lift: .08f))
                .Ball(new(0, -.15f, .16f), .085f, new Material(Palette.Leather, Lift: .08f));
            // a mask in front of the face, which comes off
            m.Part(.01f).At(b.HeldOrDropped(b.Head, new(.16f, .62f, .04f), pitch: -1.1f)).Blob(new(0, .09f, -.03f), new(.105f, .07f, .13f), new Material(Palette.Skin, Lift: .12f));
            m.Mark(new(.045f, .175f, .02f), Palette.Ink, 1, 2).Mark(new(-.045f, .175f, .02f), Palette.Ink, 1, 2).Mark(new(0, .175f, -.08f), Palette.Blood[3], 4, 1)
                .Mark(new(.07f, .165f, -.055f), Palette.Blood[3], 1, 1).Mark(new(-.07f, .165f, -.055f), Palette.Blood[3], 1, 1);
        }
        else
        {
            // a frock coat, buttoned up, and a preacher's bands
            m.Part(.06f).LimbWorld(b.Hips.Point(new(0, 0, .02f)), b.Chest.Point(new(0, 0, -.06f)), .14f, .155f, dress);
            for (int i = 0; i < 4; i++) m.Part().At(b.Chest).Ball(new(.03f, .155f - .006f * i, -.02f - .09f * i), .020f, Red);
            foreach (float s in (float[])[-1, 1])
                m.Part().At(b.Chest).Limb(new(s * .03f, .12f, .12f), new(s * .055f, .17f, -.03f), .030f, .038f, new Material(Palette.Bone, Lift: .1f));
            // the hat stays on the ground when he sinks into it
            var hat = b.Head.Turn(pitch: -.08f);
            m.Part().At(hat with { O = hat.O with { Z = Max(hat.O.Z, -.10f) } }).Cone(new(0, 0, .12f), new(0, 0, .14f), .30f, .29f, dress, flat: 1)
                .Part(.02f).Cone(new(0, 0, .14f), new(0, 0, .44f), .155f, .115f, dress, flat: 1, .02f).Part().Cone(new(0, 0, .16f), new(0, 0, .22f), .178f, .170f, Palette.Blood);
            foreach (var (x, z) in new[] { (-.07f, .03f), (.07f, .03f), (0f, -.06f) }) m.Part().At(b.Head).Ball(new(x, .125f, z), .042f, Red); // three lobes of one eye
            m.Part(.01f).At(b.HeldOrDropped(b.HandL, new(-.30f, .62f, -.04f), pitch: -PI / 2))
                .Box(new(0, .10f, .05f), new(.34f, .08f, .36f), new Material(Palette.Blood, Lift: -.06f), round: .02f)
                .Part().Box(new(0, .145f, .05f), new(.27f, .03f, .29f), Palette.Bone);
        }
        // tentacles come out while it glows
        if (b.Pose.Glow > .4f)
            for (int i = 0; i < 4; i++)
                m.Tentacle(b.Chest.Move((i - 1.5f) * .10f, -.12f, .04f).Turn(pitch: -1.2f, yaw: (i - 1.5f) * -.5f), .8f * b.Pose.Glow, .05f, -.7f, 1.2f,
                    b.Pose.Glow * 6 + i, Void);
        m.HandGlow(b, Palette.Flame);
    }
}
