namespace Art.Creatures;

/// <summary>A polite ghoul: upright, in his burial clothes, with his hat in his hand.</summary>
public sealed class CousinGhoul : GhoulKind
{
    public static readonly Cast Cast = new("cousin", ClipNotes: "Basic Melee Jump Roar Rage", new CousinGhoul());
    static readonly Material Suit = new(Palette.Violet, Lift: .06f), Shirt = new(Palette.Bone, Lift: .12f), Hat = new(Palette.Felt, Gloss: .2f, Lift: .06f);

    protected override Material Hide { get; } = new(Palette.Moss, Lift: .0f);
    protected override uint EyeColour => Palette.Gold[5];
    public override float Size => 1.15f;
    protected override Stance Stance => Stance.Heavy;
    protected override string Falls => "spin";
    protected override Measures Measures { get; } = new(Arm: .58f, Shoulders: .21f, Leg: .66f, Torso: .46f, Hunch: .10f);

    protected override Pose Rest => new(HandR: new(.28f, .58f, .24f), HandL: new(-.02f, .20f, -.14f), Aim: new(0, .30f, 1))
    {
        FootR = new(.09f, .06f, 0), FootL = new(-.09f, -.06f, 0), Lean = .04f, Nod = .06f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var back = rest with { HandR = new(.40f, -.30f, .24f), HandL = new(-.20f, .42f, .10f), Aim = new(0, -.4f, 1), Lean = -.24f, Twist = -.6f, Hips = new(0, -.08f, 0) };
        var cuff = rest with
        {
            HandR = new(.04f, .58f, -.06f),
            HandL = new(-.34f, -.10f, -.20f),
            Aim = new(0, 1, 0),
            Lean = .42f,
            Twist = .4f,
            Hips = new(0, .16f, -.08f),
            FootR = new(.12f, .30f, 0)
        };
        var inhale = rest with
        {
            HandR = new(.40f, .0f, .0f),
            HandL = new(-.40f, .0f, -.10f),
            Aim = new(.6f, 0, .8f),
            Lean = -.36f,
            Nod = -.35f,
            Hips = new(0, 0, .05f),
            Glow = .4f
        };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, back, cuff),
            "leap" => Motions.Vault(t, rest,
                rest with
                {
                    HandR = new(.24f, .16f, .54f),
                    HandL = new(-.40f, -.16f, .10f),
                    Hips = new(0, .10f, .46f),
                    FootR = new(.09f, .70f, .52f),
                    FootL = new(-.09f, -.66f, .50f),
                    Nod = -.2f
                },
                cuff with { Lean = .2f, Hips = new(0, .06f, -.24f), FootL = new(-.10f, -.34f, 0) }),
            "roar" or "rage" => Motions.Strike(t, rest, inhale, inhale with { Lean = .30f, Nod = -.40f, Glow = 1, Tilt = .05f * Sin(t * 75) }, lands: .42f),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Suit with { Lift = -.08f }, Hide, thick: .068f);
        m.Jacket(b, Suit, Shirt, Palette.Blood);
        foreach (float s in (float[])[-1, 1]) m.Part(.03f).At(b.Hips)
            .Limb(new(s * .10f, -.10f, .04f), new(s * .13f + b.Pose.Drag.X, -.24f + b.Pose.Drag.Y, -.36f), .09f, .02f, Suit);
        m.Arms(b, Suit, Hide, thick: .062f, fist: .068f);
        Muzzle(m, b);
        m.Part(.01f).At(b.Head).Cone(new(0, 0, -.22f), new(0, .01f, -.12f), .13f, .15f, Shirt);
        m.Part(.01f).At(b.HeldOrDropped(b.HandR, new(.46f, .60f, -.02f), pitch: -1.57f)).Cone(new(0, .04f, 0), new(0, .08f, 0), .24f, .23f, Hat)
            .Part(.02f).Cone(new(0, .07f, 0), new(0, .36f, 0), .145f, .165f, Hat, flat: 1, round: .02f)
            .Part().Cone(new(0, .10f, 0), new(0, .16f, 0), .162f, .162f, Palette.Blood);
    }
}
