namespace Art.Creatures;

/// <summary>
/// The Ten O'Clock Appointment, a boss who is a dentist: a white tunic, a mirror on his forehead, a watch in one hand, and a drill in the other whose motor is
/// on his back.
/// </summary>
public sealed class Dentist : Humanoid
{
    public static readonly Cast Cast = new("starspawnboss", ClipNotes: "Basic Melee+11 Jump Ranged~ Rage", new Dentist());
    static readonly Material Skin = new(Palette.Teal, Gloss: .45f, Lift: .06f), Tunic = new(Palette.Bone, Lift: .12f), Trim = new(Palette.Blood, Lift: .02f),
        Iron = new(Palette.Steel, Gloss: .5f, Lift: .02f),
        Brass = new(Palette.Gold, Gloss: .5f, Glow: .1f, Lift: .04f), Lamp = new(Palette.Flame, Gloss: .5f, Glow: .9f, Lift: .3f);

    public override float Size => 1.7f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "dieback";
    protected override Measures Measures { get; } = new(Leg: .76f, Torso: .50f, Arm: .64f, Shoulders: .21f, Hips: .08f, Neck: .10f);

    protected override Pose Rest => new(HandR: new(.22f, .50f, -.20f), HandL: new(-.16f, .46f, -.06f), Aim: new(0, 1, -.15f))
    {
        FootR = new(.09f, 0, 0), FootL = new(-.09f, 0, 0), Nod = .22f, Look = .12f, Lean = -.04f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var raise = rest with
        {
            HandR = new(.30f, -.22f, .50f),
            Aim = new(0, -.35f, 1),
            HandL = new(-.14f, .54f, .04f),
            Lean = -.24f,
            Nod = .3f,
            Hips = new(0, -.04f, .04f),
            Look = 0,
            Glow = .6f
        };
        var drill = rest with
        {
            HandR = new(.04f, .58f, -.16f),
            Aim = new(0, .8f, -.6f),
            HandL = new(-.28f, .30f, -.30f),
            Lean = .52f,
            Nod = .1f,
            Hips = new(0, .16f, -.10f),
            FootR = new(.10f, .30f, 0),
            FootL = new(-.10f, -.18f, 0),
            Look = 0,
            Drag = new(0, -.12f, 0),
        };
        // head back, then forward
        var gargle = rest with { Lean = -.34f, Nod = -.6f, HandL = new(-.06f, .24f, .24f), HandR = new(.34f, .0f, -.36f), Aim = new(.2f, .3f, -1), Glow = .4f, Look = 0 };
        var spit = gargle with { Lean = .45f, Nod = -.05f, HandL = new(-.34f, .02f, -.20f), Glow = 1, Hips = new(0, .08f, -.06f) };
        var outrage = rest with { HandR = new(.44f, .06f, .36f), Aim = new(.3f, .2f, 1), HandL = new(-.40f, .16f, .40f), Lean = -.12f, Nod = -.2f, Look = 0, Glow = 1 };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, raise, drill),
            "shoot" => Motions.Strike(t, rest, gargle, spit, lands: .5f),
            "rage" => Motions.Strike(t, rest, rest with { HandL = new(-.06f, .24f, .14f), Nod = .4f },
                outrage with { HandL = outrage.HandL + new Vector3(.04f * Sin(t * 60), 0, 0) }, lands: .42f),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, new Material(Palette.Teal, Lift: -.16f), Palette.Leather, thick: .062f);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.205f, .15f, .19f), Tunic).Limb(new(-.18f, 0, 0), new(.18f, 0, 0), .085f, .085f, Tunic).At(b.Hips)
            .Blob(new(0, 0, .08f), new(.15f, .125f, .18f), Tunic);
        bool isDown = b.Pose.Tumble != 0 || b.Pose.Hips.Z < -.2f;
        m.CoatTails(b, Tunic, hem: .30f, isDown ? null : Trim, wide: .15f); // on a tunic that lies on the legs, the trim would be a ring around each of them
        m.Part().At(b.Hips).Cone(new(0, 0, .08f), new(0, 0, .13f), .185f, .18f, Trim, flat: .88f);
        for (int i = 0; i < 4; i++) m.Part().At(b.Chest).Ball(new(.10f, .155f, .06f - .085f * i), .024f, Brass); // it buttons at the side
        m.Part(.02f).At(b.Chest).Cone(new(0, .02f, .06f), new(0, .02f, .15f), .10f, .09f, Tunic);
        m.Arms(b, Tunic, Skin, thick: .066f, fist: .07f);
        m.HeadWithFeelers(b, Skin, 7, .85f);
        m.Part().At(b.Head).Cone(new(0, 0, .09f), new(0, 0, .13f), .235f, .235f, Palette.Leather)
            .Part().Cone(new(.03f, .20f, .16f), new(.05f, .25f, .17f), .15f, .15f, Iron).Part().Cone(new(.05f, .25f, .17f), new(.055f, .27f, .175f), .105f, .105f, Lamp);
        m.Mark(new(.11f, .18f, .04f), Palette.Flame[5], 2, 2, glow: 1).Mark(new(-.11f, .18f, .04f), Palette.Flame[5], 2, 2, glow: 1);
        // the drill: a motor on his back, a mast, a boom over his head, and a cord down to the hand
        // the boom ends over his hand, and never lower than the mast
        Vector3 back = b.Chest.Point(new(.06f, -.24f, -.06f)),
            mast = b.Chest.Point(new(.06f, -.40f, .76f)),
            boom = Lerp(mast, b.HandR.O + b.Root.Y * .22f, .92f) with { Z = Max(mast.Z, b.HandR.O.Z) + .14f },
            tool = b.HandR.Point(new(0, -.05f, .02f));
        m.Part(.01f).At(b.Chest).Box(new(.02f, -.24f, -.08f), new(.30f, .17f, .32f), Iron, round: .03f);
        m.Part().At(Frame.World).LimbWorld(back, mast, .034f, .028f, Iron).Part().LimbWorld(mast, boom, .028f, .024f, Iron)
            .Part().LimbWorld(boom, tool, .014f, .014f, Palette.Leather);
        foreach (var wheel in (Vector3[])[mast, boom]) m.Part().At(Frame.World with { O = wheel }).Cone(new(0, -.04f, .02f), new(0, .04f, -.02f), .10f, .10f, Brass)
            .Mark(new(0, -.07f, .03f), Palette.Gold[1], 2, 2);
        m.Part().At(b.HandR).Limb(new(0, -.08f, 0), new(0, .16f, 0), .04f, .034f, Iron)
            .Part().Limb(new(0, .16f, 0), new(0, .40f, 0), .026f, .006f, Iron with { Lift = .2f, Glow = .3f })
            .Anchor("tip", new(0, .4f, 0));
        // a watch that shows ten o'clock, with a dial on both sides
        var dial = Frame.Look(b.HeldOrDropped(Frame.World with { O = b.HandL.O }, new(.25f, .75f, -.02f)).O + new Vector3(0, -.06f, .12f), new(0, -1, .55f), Vector3.UnitZ);
        m.Part().At(dial).Cone(new(0, -.03f, 0), new(0, .03f, 0), .145f, .145f, Brass)
            .Part().Cone(new(0, -.045f, 0), new(0, .045f, 0), .105f, .105f, Tunic with { Glow = .5f })
            .Part().Limb(new(0, 0, .15f), new(0, 0, .19f), .03f, .03f, Brass);
        m.Mark(new(0, .06f, .03f), Palette.Ink, 1, 3).Mark(new(.035f, .06f, -.015f), Palette.Ink, 2, 1);
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.1f));
    }
}
