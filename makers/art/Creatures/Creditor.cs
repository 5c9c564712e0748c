namespace Art.Creatures;

/// <summary>The Creditor, a boss: heavy, in a greatcoat of 1690, with scales and a chained ledger.</summary>
public sealed class Creditor : Humanoid
{
    public static readonly Cast Cast = new("eldrichhorror", ClipNotes: "Basic Roar Melee+11 Ranged~", new Creditor());
    static readonly Material Void = new(Palette.Violet, Gloss: .4f, Lift: -.10f, Grain: p => .08f * Sin(p.X * 14 + Sin(p.Z * 9) * 2) * Sin(p.Y * 12)),
        Coat = new(Palette.Violet, Gloss: .1f, Lift: .04f), Hat = new(Palette.Dusk, Gloss: .3f, Lift: .02f), Brass = new(Palette.Gold, Gloss: .5f, Glow: .2f, Lift: .06f),
        Eye = new(Palette.Eerie, Gloss: .3f, Glow: .9f, Lift: .1f),
        Cover = new(Palette.Blood, Gloss: .1f, Glow: .1f, Lift: .06f), Pages = new(Palette.Bone, Lift: .10f);

    public override float Size => 1.8f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Leg: .42f, Torso: .56f, Arm: .66f, Shoulders: .30f, Hips: .16f, Neck: -.02f, Hunch: .10f);

    protected override Pose Rest => new(HandR: new(.36f, .04f, -.20f), HandL: new(-.10f, .60f, .22f), Aim: new(0, .35f, -1))
    {
        FootR = new(.16f, -.03f, 0), FootL = new(-.16f, .05f, 0), Lean = -.06f, Nod = .12f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var lift = rest with
        {
            HandR = new(.30f, -.18f, .50f),
            Aim = new(.1f, -.7f, .7f),
            HandL = new(-.34f, .34f, -.10f),
            Lean = -.26f,
            Twist = -.4f,
            Hips = new(0, -.06f, .02f),
            Nod = -.1f
        };
        var slam = rest with
        {
            HandR = new(.08f, .56f, -.20f),
            Aim = new(0, .9f, -.45f),
            HandL = new(-.42f, .02f, .10f),
            Lean = .45f,
            Twist = .3f,
            Hips = new(0, .14f, -.12f),
            Drag = new(0, -.12f, 0)
        };
        // holds up the scales
        var weigh = rest with { HandL = new(-.20f, .34f, .50f), HandR = new(.30f, .34f, .0f), Aim = new(0, 1, .2f), Lean = -.16f, Nod = -.2f, Glow = .8f };
        var spit = weigh with { Lean = .34f, Nod = -.1f, HandL = new(-.36f, .30f, .20f), HandR = new(.36f, .20f, -.1f), Glow = 1, Hips = new(0, .08f, -.06f) };
        var swell = rest with
        {
            HandR = new(.50f, .06f, .26f),
            HandL = new(-.50f, .12f, .28f),
            Aim = new(.6f, 0, .6f),
            Lean = -.24f,
            Nod = -.4f,
            Hips = new(0, 0, .08f),
            Glow = 1
        };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, lift, slam),
            "shoot" => Motions.Strike(t, rest, weigh, spit, lands: .5f),
            "roar" or "rage" => Motions.Strike(t, rest, rest with { Lean = .4f, Hips = new(0, 0, -.14f), Nod = .3f }, swell with { Tilt = .05f * Sin(t * 75) }, lands: .42f),
            "walk" => Motions.Of(rest, Stance, motion, t) with { Tilt = .13f * Sin(t * 2 * PI) },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Void, Hat, thick: .13f);
        bool lies = b.Pose.Tumble != 0;
        Vector3 drag = b.Pose.Drag;
        // a bell of a coat, with a cape on it
        m.Part(.10f).At(b.Chest).Blob(new(0, -.02f, -.08f), new(.32f, .27f, .25f), Coat).At(b.Hips).Blob(new(0, .05f, .12f), new(.41f, .38f, .30f), Coat);
        if (!lies) m.Part(.04f).At(b.Hips).Cone(new(0, .04f, .10f), new(drag.X, .02f + drag.Y * .6f, -.29f - Min(0, b.Pose.Hips.Z)), .38f, .47f, Coat, flat: .9f, round: .03f);
        else m.Part(.06f).At(b.Hips).Blob(new(0, 0, -.08f), new(.38f, .32f, .24f), Coat);
        m.Part(.03f).At(b.Chest).Cone(new(0, -.02f, -.16f), new(0, -.01f, .10f), .42f, .18f, Void, flat: .84f, round: .03f)
            .Part().Cone(new(0, -.02f, -.19f), new(0, -.02f, -.15f), .435f, .43f, Brass, flat: .84f);
        for (int i = 0; i < 4; i++) m.Part().At(b.Hips).Ball(new(0, .42f - .02f * i, .24f - .12f * i), .034f, Brass);
        m.Arms(b, Coat, Void, thick: .105f, fist: .095f);
        // many eyes, one hat
        m.Part(.05f).At(b.Head).Blob(new(0, .06f, -.05f), new(.19f, .20f, .18f), Void with { Lift = -.16f });
        foreach (var (x, y, z, r) in new[] { (.0f, .22f, .01f, .07f), (.14f, .16f, .04f, .05f), (-.14f, .16f, .04f, .05f), (.09f, .20f, -.10f, .044f),
            (-.09f, .20f, -.11f, .05f) })
            m.Part().Ball(new(x, y, z - .03f), r, Eye).Mark(new(x, y + r + .02f, z - .03f), Palette.Ink, 1, 2);
        var crown = b.HeldOrDropped(b.Head.Move(0, -.03f, .05f).Turn(pitch: -.16f, roll: .06f), new(.20f, .95f, .16f), roll: 1.5f);
        m.Part(.01f).At(crown).Cone(new(0, 0, .07f), new(0, 0, .11f), .25f, .24f, Hat).Part(.01f).Cone(new(0, 0, .10f), new(0, -.02f, .60f), .145f, .18f, Hat, flat: 1, round: .02f)
            .Part().Cone(new(0, 0, .12f), new(0, 0, .19f), .165f, .165f, Cover);
        Scales(m, b);
        // the ledger, on its chain
        Vector3 hand = b.HandR.O, down = b.HandR.Y;
        for (int i = 0; i < 3; i++) m.Part().LimbWorld(hand + down * (.08f + .07f * i), hand + down * (.11f + .07f * i), .03f, .03f, Brass);
        m.Part(.005f).At(b.HeldOrDropped(b.HandR, new(.75f, -.20f, .10f), yaw: -.5f, roll: 1.5f)).Box(new(0, .47f, 0), new(.14f, .52f, .40f), Cover, round: .015f)
            .Part(.005f).Box(new(0, .51f, .02f), new(.10f, .47f, .42f), Pages, round: .005f)
            .Part().Box(new(0, .50f, -.10f), new(.165f, .10f, .10f), Brass).Anchor("blunt", new(0, .7f, 0));
        m.At(b.Head).Anchor("muzzle", new(0, .3f, -.05f));
    }

    /// <summary>Draws his scales: they hang from his left hand, whatever he does with it, and are never even.</summary>
    static void Scales(Model m, Body b)
    {
        var hand = new Frame(b.HandL.O, b.Root.X, b.Root.Y, Vector3.UnitZ);
        float sway = .10f * Sin(b.Pose.FootR.Y * 9 + b.Pose.Rise * 60) + .07f;
        Vector3 top = new(0, .02f, -.06f);
        m.Part().At(hand).Limb(new(0, .02f, .04f), top, .022f, .022f, Brass);
        foreach (float s in (float[])[-1, 1])
        {
            Vector3 end = top + new Vector3(0, s * .32f, -s * sway), pan = end - new Vector3(0, 0, .27f);
            m.Part().Limb(top, end, .028f, .022f, Brass);
            foreach (float k in (float[])[-1, 1]) m.Part().Limb(end, pan + new Vector3(0, k * .10f, 0), .009f, .009f, Brass);
            m.Part(.01f).Cone(pan - new Vector3(0, 0, .055f), pan, .06f, .135f, Brass);
            if (s > 0) m.Part(.02f).Ball(pan + new Vector3(0, 0, .04f), .07f, Eye); // an eye in one pan
        }
    }
}
