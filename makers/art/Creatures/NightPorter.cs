namespace Art.Creatures;

/// <summary>The Night Porter, a boss: luggage on his back, a lamp, and a case to strike with.</summary>
public sealed class NightPorter : Humanoid
{
    public static readonly Cast Cast = new("dagonavatarboss",
        ClipNotes: "Idle~ Move~ Hit Death Melee+11 Attack2Start(Phase1End)=sink Attack2End@16(Phase2Start,AttackTrigger,Phase2End)=rise Rage Spell1", new NightPorter());
    static readonly Material Scale = new(Palette.Teal, Gloss: .4f, Lift: .06f, Grain: p => .06f * Sin(p.Z * 42) * Sin(p.X * 36)), Belly = new(Palette.Bone, .2f, Lift: -.02f),
        Coat = new(Palette.Blood, Lift: .04f),
        Fin = new(Palette.Flame, Gloss: .2f, Lift: -.24f), Gold = new(Palette.Gold, Gloss: .4f, Lift: .04f), Trunk = new(Palette.Leather, Gloss: .1f, Lift: .10f),
        Case = new(Palette.Canvas, Lift: .04f), Hatbox = new(Palette.Ochre, Lift: .02f),
        Light = new(Palette.Flame, Glow: 1, Lift: .3f);

    public override float Size => 1.6f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Arm: .62f, Shoulders: .26f, Hunch: .34f, Leg: .56f, Hips: .11f, Neck: -.02f);

    protected override Pose Rest => new(HandR: new(.34f, .06f, -.40f), HandL: new(-.10f, .56f, .18f), Aim: new(0, .5f, -1))
    {
        FootR = new(.14f, -.08f, 0), FootL = new(-.14f, .12f, 0), Nod = -.1f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var swing = rest with
        {
            HandR = new(.40f, -.44f, .10f),
            Aim = new(.2f, -1, .3f),
            HandL = new(-.30f, .30f, -.10f),
            Lean = -.22f,
            Twist = -.7f,
            Hips = new(0, -.10f, -.02f)
        };
        var hurl = rest with
        {
            HandR = new(.02f, .62f, .10f),
            Aim = new(-.1f, 1, .1f),
            HandL = new(-.40f, .10f, .10f),
            Lean = .20f,
            Twist = .5f,
            Hips = new(0, .16f, -.10f),
            FootR = new(.13f, .30f, 0)
        };
        // the lamp held out
        var lamp = rest with { HandL = new(-.12f, .36f, .60f), Lean = -.34f, Nod = -.1f, Glow = 1, Hips = new(0, 0, .04f) };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, swing, hurl),
            "cast" => Motions.Strike(t, rest, rest with { HandL = new(-.10f, .30f, -.30f), Lean = .25f, Nod = .2f, Glow = .2f }, lamp, lands: .68f),
            "rage" => Motions.Strike(t, rest, rest with { Lean = .3f, Hips = new(0, 0, -.12f) },
                lamp with { HandR = new(.42f, .1f, .2f), Aim = new(.4f, .2f, .9f), Tilt = .05f * Sin(t * 75) }, lands: .42f),
            "walk" => Motions.Of(rest, Stance, motion, t) with { Tilt = .09f * Sin(t * 2 * PI) },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, new Material(Palette.Night, Lift: .08f), Scale, thick: .095f);
        m.Part(.08f).At(b.Chest).Blob(new(0, -.01f, -.05f), new(.27f, .20f, .23f), Coat).At(b.Hips).Blob(new(0, .04f, .12f), new(.22f, .19f, .21f), Coat);
        m.CoatTails(b, Coat, hem: .34f, trim: b.Pose.Tumble != 0 ? null : Gold, wide: .165f); // on a fallen coat the trim would be a ring around each leg
        for (int i = 0; i < 4; i++) foreach (float s in (float[])[-1, 1]) m.Part().At(b.Chest).Ball(new(s * .11f, .19f, .04f - .09f * i), .026f, Gold);
        m.Arms(b, Coat, Scale, thick: .085f, fist: .09f);
        foreach (var (el, ha) in new[] { (b.ElbowR, b.HandR.O), (b.ElbowL, b.HandL.O) }) m.Part().LimbWorld(Lerp(el, ha, .66f), Lerp(el, ha, .74f), .10f, .10f, Gold);
        float gape = .03f + .10f * b.Pose.Glow;
        m.Part(.06f).At(b.Head).Blob(new(0, -.02f, -.02f), new(.20f, .21f, .18f), Scale).Limb(new(0, .10f, -.05f), new(0, .24f, -.06f), .15f, .12f, Scale)
            .Part(.03f).Limb(new(-.09f, .22f, -.15f - gape), new(.09f, .22f, -.15f - gape), .07f, .07f, Belly)
            .Part().Blob(new(0, .28f, -.12f - gape * .4f), new(.14f, .08f, .012f + gape * .6f), new Material(Palette.Blood, Lift: -.4f));
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Ball(new(s * .17f, .10f, .05f), .075f, new Material(Palette.Gold, Gloss: .4f, Glow: .7f, Lift: .15f)).Mark(new(s * .18f, .20f, .05f), Palette.Ink, 2, 2);
            m.Part().SkinWorld(b.Head.Point(new(s * .16f, -.04f, .02f)), b.Head.Point(new(s * .32f, -.18f, .02f)), b.Head.Point(new(s * .17f, -.08f, -.12f)), Fin);
        }
        m.Part(.01f).Cone(new(.03f, .04f, .15f), new(.05f, .05f, .28f), .125f, .12f, Coat).Part().Cone(new(.03f, .04f, .15f), new(.03f, .04f, .19f), .135f, .135f, Gold);
        Luggage(m, b);
        // a case in his hand
        m.Part().At(b.HeldOrDropped(b.HandR, new(.75f, -.10f, .10f), yaw: .4f, roll: 1.5f)).Limb(new(0, .04f, -.07f), new(0, .04f, .07f), .022f, .022f, Palette.Leather)
            .Part(.005f).Box(new(0, .25f, 0), new(.17f, .34f, .50f), Trunk, round: .02f).Part().Box(new(0, .25f, -.14f), new(.185f, .355f, .05f), Gold)
                .Part().Box(new(0, .25f, .14f), new(.185f, .355f, .05f), Gold)
            .Anchor("blunt", new(0, .4f, 0));
        // and the lamp
        var hand = b.HeldOrDropped(Frame.World with { O = b.HandL.O }, new(.20f, .80f, .41f));
        m.Part().At(hand).Limb(new(0, 0, -.05f), new(0, 0, -.14f), .014f, .014f, Gold).Part().Cone(new(0, 0, -.18f), new(0, 0, -.13f), .11f, .05f, Gold)
            .Part().Cone(new(0, 0, -.37f), new(0, 0, -.18f), .085f, .085f, Light).Part().Cone(new(0, 0, -.41f), new(0, 0, -.36f), .11f, .11f, Gold)
                .Anchor("lantern", new(0, 0, -.27f));
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.12f));
    }

    /// <summary>Draws two trunks, a hatbox and an umbrella, strapped to his back. They sway a little later than he does.</summary>
    static void Luggage(Model m, Body b)
    {
        float late = b.Pose.Drag.X * .8f - b.Pose.Tilt * .5f;
        // he stoops, and the rack leans only half as far as his back; when he falls it lies flat on it
        var rack = b.Pose.Tumble != 0 ? b.Chest.Move(0, -.20f, -.20f)
            : new Frame(b.Chest.Point(new(0, -.20f, -.20f)), b.Chest.X, Vector3.Normalize(b.Chest.Y + b.Root.Y), Vector3.Normalize(b.Chest.Z + b.Root.Z)).Turn(roll: late);
        m.Part(.005f).At(rack).Box(new(0, -.16f, .06f), new(.56f, .34f, .36f), Trunk, round: .02f).Part().Box(new(-.16f, -.16f, .06f), new(.05f, .36f, .38f), Gold)
            .Part().Box(new(.16f, -.16f, .06f), new(.05f, .36f, .38f), Gold);
        rack = rack.Turn(roll: late + .05f, yaw: .10f);
        m.Part(.005f).At(rack).Box(new(.02f, -.17f, .38f), new(.48f, .38f, .26f), Case, round: .02f).Part().Box(new(.02f, -.17f, .38f), new(.50f, .06f, .27f), Coat)
            .Mark(new(.28f, -.05f, .40f), Palette.Flame[4], 3, 2);
        rack = rack.Turn(roll: late - .08f, yaw: -.2f);
        m.Part(.005f).At(rack).Cone(new(0, -.16f, .52f), new(0, -.16f, .74f), .20f, .20f, Hatbox, flat: 1, round: .01f)
            .Part().Cone(new(0, -.16f, .71f), new(0, -.16f, .78f), .22f, .21f, Case with { Lift = .12f }, flat: 1, round: .01f);
        m.Part().Limb(new(-.10f, -.40f, -.10f), new(.06f, -.42f, .62f), .035f, .014f, Palette.Violet);
    }
}
