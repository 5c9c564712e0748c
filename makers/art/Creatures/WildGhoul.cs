namespace Art.Creatures;

/// <summary>The wild ghoul: shaggy, on all fours.</summary>
public sealed class WildGhoul : GhoulKind
{
    public static readonly Cast Cast = new("wildghoul", ClipNotes: "Basic Melee Jump Roar Rage", new WildGhoul());
    static readonly Material Mane = new(Palette.Ochre, Lift: -.10f);

    protected override Material Hide { get; } = new(Palette.Moss, Lift: -.02f);
    protected override uint EyeColour => Palette.Blood[5];
    public override float Size => 1.15f;
    protected override string Falls => "dieback";
    protected override Measures Measures { get; } = new(Arm: .62f, Shoulders: .22f, Hunch: 1.12f, Leg: .52f, Torso: .52f, Neck: .04f, Hips: .10f);

    protected override Pose Rest => new(HandR: new(.13f, .54f, .14f), HandL: new(-.13f, .56f, .26f), Aim: new(0, .5f, .9f))
    {
        Hips = new(0, -.12f, -.06f), FootR = new(.12f, -.12f, 0), FootL = new(-.12f, .0f, 0), Nod = -.35f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var up = rest with
        {
            Lean = -1.0f,
            HandR = new(.36f, .10f, .34f),
            HandL = new(-.36f, .10f, .34f),
            Aim = new(0, .4f, 1),
            Nod = -.2f,
            Hips = new(0, -.10f, 0),
            Glow = .9f
        };
        var bite = rest with
        {
            Lean = -.20f,
            HandR = new(.20f, .56f, .30f),
            HandL = new(-.20f, .56f, .30f),
            Hips = new(0, .22f, -.10f),
            FootR = new(.12f, -.34f, 0),
            FootL = new(-.12f, -.28f, 0)
        };
        float swing = Cos(t * 2 * PI);
        return motion switch
        {
            "run" or "walk" => Motions.Of(rest, Stance, motion, t) with
            {
                Lean = .06f * Sin(t * 4 * PI),
                Hips = new(0, -.06f, -.06f + .05f * Sin(t * 4 * PI)),
                HandR = new(.13f, .50f - .10f * swing, .10f + .26f * swing),
                HandL = new(-.13f, .50f + .10f * swing, .10f - .26f * swing),
            },
            "melee" => Motions.Strike(t, rest, up, bite),
            // stretched out in the air
            "leap" => Motions.Vault(t, rest, rest with
            {
                HandR = new(.14f, .40f, .52f),
                HandL = new(-.14f, .36f, .56f),
                Lean = .10f,
                Nod = -.5f,
                Hips = new(0, .14f, .40f),
                FootR = new(.12f, -.66f, .52f),
                FootL = new(-.12f, -.58f, .44f),
                Glow = 1
            }, bite),
            "roar" or "rage" => Motions.Strike(t, rest, rest with { Lean = .1f, Nod = .2f, Hips = new(0, -.1f, -.14f) },
                rest with { Lean = -.40f, Nod = -.75f, Glow = 1, Tilt = .05f * Sin(t * 75) }, lands: .42f),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Hide, Hide, thick: .085f);
        m.Part(.06f).At(b.Chest).Blob(new(0, 0, -.08f), new(.22f, .17f, .21f), Hide).At(b.Hips).Blob(new(0, .04f, .10f), new(.15f, .14f, .18f), Hide);
        for (int i = 0; i < 12; i++) // a mane down to the tail
        {
            float y = i / 3, x = i % 3 - 1;
            m.Part(.02f).At(b.Chest).Limb(new(.07f * x, -.11f, .12f - .13f * y), new(.13f * x, -.36f + .04f * y, .16f - .16f * y + b.Pose.Drag.Y * .3f), .085f, .016f, Mane);
        }
        m.Arms(b, Hide, Hide, thick: .07f, fist: .08f);
        m.Claws(b, Palette.Bone, size: .9f);
        Muzzle(m, b);
        m.Part(.02f).At(b.Head).Limb(new(0, -.06f, .12f), new(0, -.26f, .14f), .11f, .04f, Mane).Part().Blob(new(0, .27f, -.10f), new(.06f, .05f, .03f), Palette.Blood);
    }
}
