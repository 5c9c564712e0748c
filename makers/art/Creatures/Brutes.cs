namespace Art.Creatures;

/// <summary>The white monkey: white fur, a red face, and a stone to throw.</summary>
public sealed class WhiteMonkey : Humanoid
{
    public static readonly Cast Cast = new("whitemonkey", ClipNotes: "Basic Rage Melee1 Melee2 Ranged(OnAttackBegin,AttackTrigger,OnAttackEnd)=throw", new WhiteMonkey());
    static readonly Material Fur = new(Palette.Bone, Lift: -.10f, Grain: p => .07f * Sin(p.Z * 46 + Sin(p.X * 30) * 2)), Mane = new(Palette.Pale, Lift: .06f),
        Back = new(Palette.Felt, Lift: .02f), Skin = new(Palette.Blood, Gloss: .1f, Lift: .04f), Cheek = new(Palette.Frost, Gloss: .2f, Lift: -.16f);

    public override float Size => 1.12f;
    protected override Stance Stance => Stance.Claws;
    protected override string Falls => "dieback";
    protected override Measures Measures { get; } = new(Arm: .74f, Shoulders: .28f, Hunch: .40f, Leg: .42f, Hips: .11f, Neck: .02f);

    // on both feet and one hand; the other hand scratches behind its ear
    protected override Pose Rest => new(HandR: new(.36f, -.10f, .34f), HandL: new(-.20f, .50f, -.34f), Aim: new(0, .8f, .3f))
    {
        FootR = new(.16f, .02f, 0), FootL = new(-.16f, .10f, 0), Hips = new(0, -.10f, -.14f), Nod = -.10f, Tilt = -.08f,
    };

    protected override Pose? OwnPose(string motion, float t) => motion switch
    {
        "idle" => Motions.Of(Rest, Stance, motion, t).Then(p => p with { HandR = p.HandR + new Vector3(0, .05f * Sin(t * 8 * PI), 0) }),
        "run" => Motions.Of(Motions.Rest(Stance), Stance, motion, t),
        _ => null,
    };

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Fur, Skin, thick: .095f);
        m.Part(.08f).At(b.Chest).Blob(new(0, -.02f, -.05f), new(.26f, .19f, .23f), Fur).At(b.Hips).Blob(new(0, -.02f, .08f), new(.19f, .17f, .18f), Fur)
            .Part(.03f).At(b.Chest).Blob(new(0, .14f, -.08f), new(.14f, .08f, .13f), Mane);
        m.Part(.04f).At(b.Chest).Limb(new(0, -.15f, .10f), new(0, -.20f, -.28f), .10f, .07f, Back); // a dark saddle
        m.Arms(b, Fur, Skin, thick: .088f, fist: .088f);
        m.Claws(b, Palette.Bone, size: .8f);
        float gape = .02f + .07f * b.Pose.Glow;
        for (int i = 0; i < 9; i++) // the mane stands off in tufts, and blows back
        {
            float a = (i - 4) * .62f, x = Sin(a), z = Cos(a);
            m.Part(.03f).At(b.Head).Limb(new(x * .12f, -.03f, z * .12f), new(x * .29f + b.Pose.Drag.X * .5f, -.10f + b.Pose.Drag.Y * .6f, z * .27f), .085f, .02f, Mane);
        }
        m.Part(.03f).Blob(new(0, .06f, .01f), new(.135f, .13f, .15f), new Material(Palette.Night, Lift: -.1f));
        foreach (float s in (float[])[-1, 1]) m.Part(.02f).Limb(new(s * .055f, .17f, .02f), new(s * .045f, .24f, -.08f), .045f, .04f, Cheek);
        m.Part(.02f).Limb(new(0, .18f, .06f), new(0, .27f, -.07f), .026f, .04f, Skin);
        m.Part().Blob(new(0, .22f, -.11f), new(.07f, .04f, gape), new Material(Palette.Blood, Lift: -.4f)).Mark(new(.045f, .28f, -.10f), Palette.Bone[5], 1, 2)
            .Mark(new(-.045f, .28f, -.10f), Palette.Bone[5], 1, 2).Mark(new(.065f, .23f, .06f), Palette.Flame[4], 1, 1, glow: 1)
                .Mark(new(-.065f, .23f, .06f), Palette.Flame[4], 1, 1, glow: 1);
        var tail = b.Hips.Move(0, -.14f, 0);
        m.Tentacle(Abs(b.Pose.Tumble) < .8f ? tail.Turn(-.3f, PI) : new(tail.O, -b.Root.X, -b.Root.Y, b.Root.Z), .85f, .05f, -1.1f, .8f, b.Pose.FootR.Y * 4, Fur);
    }
}

/// <summary>Number Nineteen, a boss: a drowned man who hangs from tentacles on his back.</summary>
public sealed class ZombieOctopus : Humanoid
{
    public static readonly Cast Cast = new("zombiebossoctopus", ClipNotes: "Basic Rage Melee+11 Ranged~ Lie~=lie Spawn@12=getup", new ZombieOctopus());
    static readonly Material Rot = new(Palette.Corpse, Gloss: .15f, Lift: -.03f, Grain: p => Sin(p.X * 17 + 1) * Sin(p.Y * 13) * Sin(p.Z * 15 + 2) > .28f ? -.17f : 0),
        Arm = new(Palette.Violet, Gloss: .4f, Lift: -.02f), Sheet = new(Palette.Snow, Lift: -.14f), Seam = new(Palette.Blood, Gloss: .2f, Lift: -.12f),
        Pyjamas = new(Palette.Night, Lift: .02f, Grain: p => Sin(p.X * 44) > .35f ? .30f : 0); // the hospital's stripes

    public override float Size => 1.65f;
    protected override Stance Stance => Stance.Claws;
    protected override bool LeavesScratches => false;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Arm: .62f, Shoulders: .30f, Hunch: .0f, Leg: .54f, Hips: .13f, Neck: .04f);

    protected override Pose Rest => new(HandR: new(.28f, .04f, -.52f), HandL: new(-.28f, .10f, -.50f), Aim: new(0, .1f, -1))
    {
        FootR = new(.11f, -.06f, 0), FootL = new(-.10f, .08f, 0), Nod = .60f, Lean = .10f, Tilt = .06f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        // pulled up by the shoulders, and let go
        var hung = rest with
        {
            HandR = new(.40f, -.20f, -.36f),
            HandL = new(-.40f, -.20f, -.36f),
            Lean = -.42f,
            Nod = .1f,
            Hips = new(0, -.14f, .16f),
            FootR = new(.11f, .02f, .14f),
            FootL = new(-.10f, .10f, .18f),
            Glow = .55f
        };
        var thrown = rest with
        {
            HandR = new(.20f, .56f, .04f),
            HandL = new(-.20f, .56f, .12f),
            Aim = new(0, 1, -.2f),
            Lean = .62f,
            Nod = -.1f,
            Hips = new(0, .20f, -.12f),
            FootR = new(.12f, .30f, 0),
            Glow = 1
        };
        var vomit = rest with { Lean = .50f, Nod = -.55f, Hips = new(0, -.06f, -.08f), Glow = 1 };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, hung, thrown),
            "shoot" => Motions.Strike(t, rest, hung with { Nod = -.5f, Hips = new(0, -.10f, 0), FootR = rest.FootR, FootL = rest.FootL }, vomit, lands: .5f),
            "rage" => Motions.Strike(t, rest, rest with { Lean = .4f, Nod = .8f, Hips = new(0, 0, -.18f) }, hung with { Nod = -.7f, Glow = 1, Tilt = .07f * Sin(t * 75) }, .42f),
            "walk" => Motions.Of(rest, Stance, motion, t) with
            {
                Tilt = .12f * Sin(t * 2 * PI),
                HandR = rest.HandR + new Vector3(0, -.14f * Cos(t * 2 * PI - .9f), 0),
                HandL = rest.HandL + new Vector3(0, .14f * Cos(t * 2 * PI - .9f), 0)
            },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        float ph = b.Pose.Time * 2 * PI, spread = b.Pose.Glow;
        for (int i = 0; i < 6; i++) // they fan out behind his shoulders, and come forward over them
        {
            float s = i % 2 == 0 ? 1 : -1, up = i / 2;
            m.Tentacle(b.Chest.Move(s * .13f, -.16f, .12f - .13f * up).Turn(pitch: -1.9f + .55f * up + .9f * spread, yaw: -s * (.35f + .30f * up) * (1 - spread)),
                1.05f + .15f * spread, .10f,
                (.75f - .35f * up) * (1 - 1.2f * spread), .9f, ph + i * 1.4f, Arm, Palette.Pale);
        }
        m.Legs(b, Pyjamas, Rot, thick: .11f);
        m.Part(.08f).At(b.Chest).Blob(new(0, 0, -.05f), new(.31f, .21f, .22f), Rot).At(b.Hips).Blob(new(0, .05f, .13f), new(.27f, .23f, .21f), Pyjamas);
        if (b.Pose.Tumble == 0) m.Part(.03f).At(b.Hips).Cone(new(0, 0, .06f), new(b.Pose.Drag.X, b.Pose.Drag.Y * .6f, -.22f), .25f, .26f, Pyjamas, flat: .9f, round: .02f);
        else m.Part(.05f).At(b.Hips).Blob(new(0, 0, -.02f), new(.25f, .20f, .17f), Pyjamas);
        // a sheet, worn like a toga
        m.Part(.05f).At(b.Chest).Limb(new(-.26f, .02f, .12f), new(.02f, .20f, -.10f), .10f, .09f, Sheet)
            .Limb(new(.02f, .20f, -.10f), new(.20f, .16f, -.30f), .09f, .10f, Sheet)
            .Limb(new(-.26f, .0f, .12f), new(.06f, -.22f, -.14f), .10f, .12f, Sheet);
        foreach (float s in (float[])[-1, 1]) // stitches
            for (int i = 0; i < 4; i++)
                m.Part().At(b.Chest)
                    .Limb(new(s * (.20f - .05f * i), .14f + .02f * i, .09f - .04f * i), new(s * (.15f - .05f * i), .16f + .02f * i, .05f - .04f * i), .018f, .018f, Seam);
        m.Arms(b, Rot, Rot, thick: .10f, fist: .10f);
        foreach (var (elbow, hand) in new[] { (b.ElbowR, b.HandR.O), (b.ElbowL, b.HandL.O) })
            for (int i = 0; i < 3; i++) m.Part().LimbWorld(Lerp(elbow, hand, .25f + .2f * i), Lerp(elbow, hand, .31f + .2f * i), .112f, .112f, Sheet); // bandages
        m.Claws(b, Palette.Bone, size: 1.1f);
        m.Head(b, Rot, Palette.Flame[4], .18f, 1);
        m.Part(.02f).At(b.Head).Limb(new(-.12f, .15f, .055f), new(.12f, .15f, .055f), .035f, .035f, new Material(Palette.Corpse, Lift: -.12f)); // a heavy brow
        m.Part(.02f).Limb(new(-.13f, .06f, .13f), new(.13f, .03f, .14f), .03f, .03f, Seam); // the lid of his skull sits loosely
        for (int i = 0; i < 3; i++)
            m.Tentacle(b.Head.Move((i - 1) * .07f, -.02f, .15f).Turn(pitch: -1.2f, yaw: (1 - i) * .8f), .26f + .16f * spread, .045f, .8f, 1, ph + i * 2, Arm);
        // a beard of tentacles
        for (int i = -2; i <= 2; i++)
            m.Part(.02f).At(b.Head).Limb(new(i * .05f, .15f, -.10f), new(i * .08f, .22f + .1f * spread, -.30f - .04f * (2 - Math.Abs(i)) + .12f * spread), .045f, .014f, Arm);
        // his brass label: 19
        m.Part().At(b.Chest).Limb(new(.12f, .19f, .05f), new(.14f, .21f, -.03f), .01f, .01f, Palette.Felt)
            .Part().Box(new(.14f, .22f, -.10f), new(.13f, .03f, .15f), new Material(Palette.Gold, Lift: .05f)).Mark(new(.14f, .25f, -.10f), Palette.Ink, 3, 2);
        m.At(b.Head).Anchor("muzzle", new(0, .3f, -.1f));
    }
}
