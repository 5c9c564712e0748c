namespace Art.Creatures;

/// <summary>The nursemaid: a starched apron, a drum gun, and a pram with a child in it.</summary>
public sealed class Nursemaid : Humanoid
{
    public static readonly Cast Cast = new("nursemaid",
        ClipNotes: "Basic Melee RangedAttack~(OnRangedAttackEnd)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,OnRageEnd)", new Nursemaid());

    static readonly Material Grey = new(Palette.Night, Lift: .10f), White = new(Palette.Bone, Lift: .14f), Ribbon = new(Palette.Skin, Lift: .02f),
        Pram = new(Palette.Violet, Gloss: .2f, Lift: -.10f), Iron = new(Palette.Steel, Gloss: .3f), Tyre = new(Palette.Night, Lift: -.3f);

    public override float Size => 1.1f;
    protected override Stance Stance => Stance.Rifle;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Shoulders: .24f, Hips: .12f, Arm: .54f);

    // both hands on the handle
    protected override Pose Rest => new(HandR: new(.14f, .36f, -.34f), HandL: new(-.14f, .36f, -.34f), Aim: new(0, 1, 0))
    {
        FootR = new(.11f, -.10f, 0), FootL = new(-.11f, .06f, 0), Lean = .12f, Nod = .18f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        Pose Push(float forward, float lean) => rest with
        {
            HandR = rest.HandR + new Vector3(0, forward, .04f),
            HandL = rest.HandL + new Vector3(0, forward, .04f),
            Lean = lean,
            Hips = new(0, forward * .8f, -.05f)
        };
        float kick = t * 2 % 1 < .5f ? 1 : 0;
        return motion switch
        {
            "idle" => Motions.Of(rest, Stance, motion, t).Then(p => p with { HandR = p.HandR + Rock(t), HandL = p.HandL + Rock(t) }),
            "melee" => Motions.Strike(t, rest, Push(-.26f, -.22f), Push(.18f, .42f) with { Hips = new(0, .46f, -.12f), FootR = new(.11f, .62f, 0), FootL = new(-.11f, -.06f, 0) }),
            "barrage" => Push(-.12f * kick, .30f - .14f * kick) with { Nod = .05f - .12f * kick, Glow = .4f * kick },
            // both arms up
            "rage" =>
                Motions.Strike(t, rest, Push(.10f, .46f) with { Nod = .3f },
                    Push(-.16f, -.24f) with { Nod = -.45f, Tilt = .07f * Sin(t * 75), Look = .25f * Sin(t * 20), Glow = 1 }, lands: .42f),
            _ => null,
        };
    }

    static Vector3 Rock(float t) => new(0, .05f * Sin(t * 2 * PI), 0);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, White, Palette.Leather, thick: .07f);
        m.Torso(b, Grey, .19f);
        m.Skirt(b, Grey, .16f, flare: .30f, trim: White);
        m.Arms(b, Grey, Palette.Skin);
        m.Part(.02f).At(b.Chest).Limb(new(0, .15f, .03f), new(0, .20f, -.18f), .13f, .15f, White); // the bib
        m.Apron(b, White, new(0, .17f, .10f), new(0, .24f, -.26f), .17f, .20f);
        foreach (int s in (int[])[-1, 1]) m.Part(.01f).At(b.Chest).Limb(new(s * .12f, .14f, .04f), new(s * .15f, 0, .15f), .045f, .045f, White);
        m.Part(.03f).At(b.Hips).Ball(new(-.06f, -.20f, .12f), .08f, White).Ball(new(.06f, -.20f, .12f), .08f, White); // its bow
        m.Head(b, Palette.Skin, hair: Palette.Leather);
        m.Part(.03f).At(b.Head).Blob(new(0, -.06f, .13f), new(.21f, .19f, .13f), White).Part(.02f).Cone(new(0, -.01f, .08f), new(0, 0, .12f), .25f, .22f, White, flat: 1)
            .Part(.01f)
            .Limb(new(-.06f, .18f, .15f), new(.06f, .18f, .15f), .03f, .03f, Ribbon);
        var hands = (b.HandR.O + b.HandL.O) / 2;
        float rears = Math.Clamp(Max(-3.2f * b.Pose.Lean, .6f * b.Pose.Glow), 0, .55f); // when she leans back or the gun fires, the pram stands on its hind wheels
        var pram = b.HeldOrDropped(b.Root.Move(0, b.Root.Inverse(hands).Y + .17f, 0).Turn(pitch: -rears).Move(0, .17f, 0), new(.30f, 1.0f, .17f), roll: 1.7f);
        DrawPram(m, pram);
        if (b.Pose.Dropped > 0) return; // in death she lets go of the handle
        foreach (int s in (int[])[-1, 1]) m.Part().At(Frame.World).LimbWorld(pram.Point(new(s * .14f, -.24f, .47f)), hands, .018f, .018f, Iron);
    }

    /// <summary>Draws the pram, with a gun that looks out in front.</summary>
    static void DrawPram(Model m, Frame pram)
    {
        m.At(pram);
        foreach (int s in (int[])[-1, 1])
            foreach (float y in (float[])[-.17f, .19f])
                m.Part().Cone(new(s * .15f, y, .115f), new(s * .19f, y, .115f), .115f, .115f, Tyre)
                    .Part().Cone(new(s * .16f, y, .115f), new(s * .20f, y, .115f), .075f, .075f, Iron);
        m.Part(.03f).Blob(new(0, .02f, .36f), new(.19f, .31f, .13f), Pram).Box(new(0, .02f, .42f), new(.34f, .52f, .12f), Pram, round: .05f)
            .Part().Box(new(0, .02f, .49f), new(.37f, .56f, .03f), White, round: .01f)
            .Part(.03f).Blob(new(0, -.13f, .56f), new(.185f, .19f, .20f), Pram).Part().Blob(new(0, -.03f, .57f), new(.14f, .12f, .14f), Tyre);
        m.Part().Limb(new(0, -.04f, .57f), new(0, .36f, .61f), .050f, .042f, Iron).Part().Cone(new(-.05f, .08f, .53f), new(.05f, .08f, .53f), .10f, .10f, Brass)
            .Anchor("muzzle", new(0, .42f, .61f));
    }

    static readonly Material Brass = new(Palette.Gold, Gloss: .3f, Lift: -.12f);
}
