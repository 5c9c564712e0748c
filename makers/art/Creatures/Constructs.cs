namespace Art.Creatures;

/// <summary>The materials and seams of the constructs, each of whom is sewn from several people.</summary>
public static class Stitches
{
    public static readonly Material Skin = new(Palette.Pale, Lift: -.04f), Grey = new(Palette.Corpse, Lift: .04f), Thread = new(Palette.Blood, Lift: -.02f),
        Iron = new(Palette.Steel, Gloss: .3f, Lift: -.10f);

    /// <summary>A seam from a to b with its cross stitches.</summary>
    public static void Seam(this Model m, Vector3 a, Vector3 b, int stitches = 4)
    {
        m.Part().Limb(a, b, .012f, .012f, Thread);
        for (int i = 0; i < stitches; i++) m.Mark(Lerp(a, b, (i + .5f) / stitches) + new Vector3(0, .03f, 0), Palette.Blood[1], 2, 1);
    }
}

/// <summary>The fast construct: thin, in an apron, with scalpels for fingers. Sometimes its head flies off when it dies.</summary>
public sealed class ConstructFast : Humanoid
{
    public static readonly Cast Cast = new("constructfast", ClipNotes: "Basic Jump Rage Headless", new ConstructFast());
    static readonly Material Apron = new(Palette.Teal, Lift: .20f);

    protected override Stance Stance => Stance.Claws;
    protected override string Falls => "spin";
    protected override Measures Measures { get; } = new(Hunch: .30f, Arm: .66f, Leg: .70f, Shoulders: .20f, Neck: .10f);

    // hands up, like a surgeon who has washed
    protected override Pose Rest => new(HandR: new(.18f, .40f, .30f), HandL: new(-.18f, .48f, .18f), Aim: new(0, .75f, -1))
    {
        FootR = new(.14f, -.20f, 0), FootL = new(-.14f, .16f, 0), Hips = new(0, -.04f, -.12f), Nod = -.05f,
    };

    protected override Pose? OwnPose(string motion, float t) => motion switch
    {
        "run" => Motions.Of(Rest, Stance, motion, t) with { HandR = new(.30f, -.34f, -.02f), HandL = new(-.30f, -.34f, -.02f), Lean = .34f },
        // head first
        "leap" => Motions.Vault(t, Rest, Rest with
        {
            HandR = new(.07f, .30f, .56f),
            HandL = new(-.07f, .34f, .54f),
            Aim = new(0, .5f, 1),
            Lean = 1.05f,
            Nod = -.7f,
            Hips = new(0, .06f, .40f),
            FootR = new(.10f, -.80f, .62f),
            FootL = new(-.10f, -.70f, .70f)
        }, Rest with { HandR = new(.20f, .50f, -.30f), HandL = new(-.20f, .50f, -.30f), Aim = new(0, 1, -.5f), Lean = .60f, Hips = new(0, .12f, -.28f) }),
        _ => null,
    };

    public override void Build(Model m, Frame root, string clip, float t)
    {
        // the head is drawn here and not in Dress, since it may have flown off the dead body
        bool isHeadless = clip == "headless";
        base.Build(m, root, isHeadless ? "die" : clip, isHeadless ? 1 : t);
        if (!isHeadless) Head(m, Solve(root, Animate(MotionOf(clip), t)));
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Felt, Stitches.Skin, thick: .062f);
        m.Part(.04f).At(b.Chest).Blob(new(0, 0, -.08f), new(.19f, .13f, .17f), Stitches.Skin).At(b.Hips).Blob(new(0, 0, .06f), new(.13f, .11f, .16f), Stitches.Grey);
        m.At(b.Chest).Seam(new(.10f, .13f, .04f), new(-.04f, .14f, -.20f), 4);
        m.Part(.03f).At(b.Chest).Limb(new(0, .10f, .0f), new(0, .12f, -.18f), .085f, .11f, Apron);
        m.Apron(b, Apron, new(0, .10f, .10f), new(0, .14f, -.22f), .12f, .13f);
        m.Part().At(b.Hips).Cone(new(0, 0, .09f), new(0, 0, .125f), .155f, .155f, Palette.Bone, .85f).Part().Blob(new(.04f, .225f, -.03f), new(.05f, .03f, .06f), Palette.Blood);
        m.Arms(b, Stitches.Skin, Stitches.Grey, thick: .052f, fist: .06f);
        m.Claws(b, new Material(Palette.Steel, Gloss: .4f, Lift: .12f), size: 1.45f);
        m.Part().At(b.Chest).Limb(new(0, 0, .04f), new(0, .01f, .11f), .06f, .055f, Stitches.Thread); // a thin neck
    }

    static void Head(Model m, Body b)
    {
        m.Head(b, Stitches.Skin, Palette.Eerie[4], .17f, 1);
        m.Part(.02f).At(b.Head).Blob(new(.05f, -.01f, .11f), new(.12f, .14f, .07f), Stitches.Iron).Seam(new(-.12f, .12f, .08f), new(.13f, .12f, .06f), 3);
        m.Part().Blob(new(0, .16f, -.10f), new(.08f, .05f, .02f + .05f * b.Pose.Glow), new Material(Palette.Night, Lift: -.5f));
    }
}

/// <summary>The middle construct: one arm of a docker, and a flask of acid on its back.</summary>
public sealed class ConstructMiddle : Humanoid
{
    public static readonly Cast Cast = new("constructmiddle", ClipNotes: "Basic Melee RangedAttack(AttackTrigger,OnAttackEnd) Rage", new ConstructMiddle());
    static readonly Material Acid = new(Palette.Moss, Gloss: .4f, Glow: .75f, Lift: .12f), Docker = new(Palette.Skin, Lift: -.10f), Jersey = new(Palette.Midnight, Lift: -.10f),
        Hook = new(Palette.Steel, Gloss: .4f, Lift: .10f);

    public override float Size => 1.18f;
    protected override Stance Stance => Stance.Claws;
    protected override string Falls => "die";
    protected override bool LeavesScratches => false;
    protected override Measures Measures { get; } = new(Hunch: .26f, Arm: .70f, Leg: .50f, Shoulders: .29f, Hips: .12f, Neck: .01f);

    // one arm raised to strike, the other one held close
    protected override Pose Rest => new(HandR: new(.34f, .50f, .20f), HandL: new(-.30f, -.20f, -.10f), Aim: new(.1f, .45f, 1))
    {
        FootR = new(.14f, -.16f, 0), FootL = new(-.13f, .04f, 0), Lean = .12f, Tilt = .14f, Nod = -.08f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        // the hook goes up behind him, and comes down
        var high = rest with
        {
            HandR = new(.30f, -.22f, .46f),
            Aim = new(.1f, -.5f, 1),
            Lean = -.26f,
            Twist = -.5f,
            Tilt = .2f,
            Hips = new(0, -.12f, -.02f),
            FootL = new(-.13f, .16f, 0),
        };
        var haul = rest with
        {
            HandR = new(.16f, .56f, .20f),
            Aim = new(-.2f, 1, .30f),
            Lean = .36f,
            Twist = .5f,
            Tilt = -.1f,
            Hips = new(0, .18f, -.10f),
            FootR = new(.14f, .26f, 0),
        };
        // sucks acid out of the flask, and spits it
        var draw = rest with { HandR = new(.46f, -.10f, .10f), HandL = new(-.16f, .10f, .10f), Lean = -.34f, Nod = -.35f, Hips = new(0, -.10f, .02f), Glow = 1 };
        var spit = rest with { HandR = new(.50f, -.26f, .06f), HandL = new(-.34f, -.30f, -.16f), Lean = .46f, Nod = .05f, Hips = new(0, .12f, -.12f), FootL = new(-.13f, .24f, 0) };
        return motion switch { "melee" => Motions.Strike(t, rest, high, haul), "shoot" => Motions.Strike(t, rest, draw, spit, lands: .5f), _ => null };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Felt, Stitches.Grey, thick: .10f);
        m.Part(.08f).At(b.Chest).Blob(new(.03f, 0, -.06f), new(.29f, .19f, .21f), Stitches.Skin).At(b.Hips).Blob(new(0, .02f, .10f), new(.21f, .17f, .19f), Stitches.Grey);
        m.At(b.Chest).Seam(new(-.03f, .19f, .08f), new(.02f, .20f, -.22f), 5);
        m.Seam(new(.06f, .19f, -.06f), new(.24f, .12f, -.04f), 3);
        Arm(m, b);
        m.Part(.04f).LimbWorld(b.ShoulderL, b.ElbowL, .07f, .06f, Stitches.Skin).LimbWorld(b.ElbowL, b.HandL.O, .06f, .05f, Stitches.Skin)
            .Part().LimbWorld(b.HandL.O, b.HandL.O, .065f, .065f, Stitches.Skin);
        m.Part().At(b.Chest).Cone(new(-.10f, -.24f, -.18f), new(-.10f, -.24f, .12f), .12f, .12f, Acid)
            .Part().Cone(new(-.10f, -.24f, .10f), new(-.10f, -.24f, .16f), .13f, .11f, Stitches.Iron)
            .Cone(new(-.10f, -.24f, -.22f), new(-.10f, -.24f, -.16f), .13f, .13f, Stitches.Iron);
        m.Part().Limb(new(-.10f, -.22f, .16f), new(-.16f, .06f, .18f), .026f, .026f, Acid);
        m.Head(b, Stitches.Skin, Palette.Moss[5], .165f, 1);
        m.Part(.02f).At(b.Head).Box(new(0, .15f, -.12f), new(.20f, .10f, .10f), Stitches.Iron, round: .03f); // a jaw that does not fit
        m.Seam(new(-.10f, .13f, .11f), new(.10f, .13f, .10f), 3);
        m.At(b.Head).Anchor("muzzle", new(0, .25f, -.1f));
    }

    /// <summary>Draws the arm that is not his own: a blue jersey rolled up to the elbow, a wrist strap, a fist with knuckles, and the hook that came with it.</summary>
    static void Arm(Model m, Body b)
    {
        m.Part(.03f).LimbWorld(b.ShoulderR, b.ElbowR, .145f, .125f, Jersey)
            .Part().LimbWorld(Lerp(b.ElbowR, b.ShoulderR, .14f), Lerp(b.ElbowR, b.ShoulderR, .02f), .150f, .150f, Jersey with { Lift = .2f });
        m.Part(.03f).LimbWorld(b.ElbowR, Lerp(b.ElbowR, b.HandR.O, .45f), .095f, .115f, Docker).LimbWorld(Lerp(b.ElbowR, b.HandR.O, .45f), b.HandR.O, .115f, .075f, Docker)
            .Part().LimbWorld(Lerp(b.ElbowR, b.HandR.O, .74f), Lerp(b.ElbowR, b.HandR.O, .82f), .098f, .098f, Stitches.Iron);
        m.Part(.02f).At(b.HandR).Box(new(0, .02f, 0), new(.18f, .17f, .20f), Docker, round: .05f);
        for (int i = 0; i < 4; i++) m.Part().Ball(new(-.075f + .05f * i, .11f, -.04f), .034f, Docker with { Lift = .02f });
        Vector3[] bow = [new(0, .08f, 0), new(0, .30f, 0), new(0, .42f, .08f), new(0, .42f, .22f), new(0, .32f, .29f), new(0, .22f, .24f)];
        m.Part(.01f);
        for (int i = 1; i < bow.Length; i++) m.Limb(bow[i - 1], bow[i], .038f - .004f * i, .034f - .004f * i, Hook);
        m.Anchor("tip", new(0, .40f, .1f));
    }
}

/// <summary>The Paupers' Colossus, a boss: sewn from many dead, and dragging their gravestone.</summary>
public sealed class ConstructBig : Humanoid
{
    public static readonly Cast Cast = new("constructbig", ClipNotes: "Basic Melee+11 Ranged AOE Rage Spawn@9", new ConstructBig());
    static readonly Material Stone = new(Palette.Stone, Lift: .06f), Moss = new(Palette.Moss, Lift: -.16f);

    public override float Size => 2.1f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Hunch: .22f, Arm: .66f, Leg: .54f, Shoulders: .33f, Hips: .14f, Neck: .02f);

    protected override Pose Rest => new(HandR: new(.36f, -.16f, -.58f), HandL: new(-.22f, .46f, -.30f), Aim: new(0, -.80f, -.62f))
    {
        FootR = new(.17f, -.16f, 0), FootL = new(-.16f, .18f, 0), Lean = .14f, Nod = -.04f, Hips = new(0, .03f, -.05f),
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var up = rest with
        {
            HandR = new(.20f, -.10f, .50f),
            HandL = new(-.12f, .0f, .48f),
            Aim = new(0, -.35f, 1),
            Lean = -.32f,
            Nod = -.2f,
            Hips = new(0, -.12f, .03f),
            Glow = .7f
        };
        // brings the gravestone down, and falls forward with it
        var bury = rest with
        {
            HandR = new(.16f, .62f, -.10f),
            HandL = new(-.06f, .60f, -.16f),
            Aim = new(0, 1, -.45f),
            Lean = .46f,
            Nod = 0,
            Hips = new(0, .18f, -.20f),
            FootR = new(.17f, .30f, 0)
        };
        float haul = Sin(t * 4 * PI);
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, up, bury),
            // all heads shout
            "rage" => Motions.Strike(t, rest, rest with { Lean = .40f, Nod = .2f, Hips = new(0, -.02f, -.16f) }, up with { Tilt = .05f * Sin(t * 60) }, lands: .42f),
            "walk" => Motions.Of(rest, Stance, motion, t) with
            {
                HandR = rest.HandR + new Vector3(0, .05f * haul, 0),
                HandL = rest.HandL,
                Lean = .26f + .08f * haul,
                Tilt = .08f * Sin(t * 2 * PI)
            },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Stitches.Grey, Palette.Felt, thick: .115f);
        m.Part(.08f).At(b.Chest).Blob(new(0, -.02f, -.05f), new(.34f, .22f, .23f), Stitches.Skin).At(b.Hips).Blob(new(0, .02f, .10f), new(.24f, .19f, .20f), Stitches.Grey);
        m.Part(.03f).At(b.Hips).Cone(new(0, 0, .04f), new(b.Pose.Drag.X, b.Pose.Drag.Y * .6f, -.24f), .22f, .26f, new Material(Palette.Felt, Lift: -.06f), flat: .85f, round: .02f);
        m.At(b.Chest).Seam(new(-.14f, .20f, .08f), new(.05f, .23f, -.16f), 5);
        m.Seam(new(.22f, .15f, .06f), new(.04f, .22f, -.12f), 4);
        foreach (var (sh, el, ha, r, skin) in new[] { (b.ShoulderR, b.ElbowR, b.HandR.O, .125f, Stitches.Grey), (b.ShoulderL, b.ElbowL, b.HandL.O, .12f, Stitches.Skin) })
            m.Part(.05f).LimbWorld(sh, el, r * 1.1f, r * .9f, skin).LimbWorld(el, ha, r * .9f, r, skin).Part().LimbWorld(ha, ha, r * 1.05f, r * 1.05f, skin)
                .Part().LimbWorld(Lerp(sh, el, .5f), Lerp(sh, el, .56f), r * 1.1f, r * 1.1f, Stitches.Thread);
        foreach (var (hand, skin) in new[] { (b.HandR, Stitches.Grey), (b.HandL, Stitches.Skin) })
            for (int i = -1; i <= 2; i++) // fists of different sizes
                m.Part(.01f).At(hand).Limb(new(.065f * i - .03f, .10f, .05f), new(.060f * i - .03f, .16f, -.06f), .044f, .036f, skin with { Lift = skin.Lift + .03f * (i & 1) });
        foreach (var (x, y, z, r, tilt) in new[] { (-.24f, .06f, .17f, .10f, .5f), (.25f, .04f, .16f, .095f, -.5f), (.10f, -.16f, .20f, .09f, -.2f) }) // more heads
        {
            Frame head = b.Chest.Move(x, y, z).Turn(roll: -tilt);
            m.Part(.03f).At(head).Blob(default, new Vector3(.95f, 1, 1.1f) * r, Stitches.Grey)
                .Part().Blob(new(0, r * .85f, -r * .4f), new(r * .4f, r * .3f, r * (.15f + .3f * b.Pose.Glow)), new Material(Palette.Night, Lift: -.5f))
                .Mark(new(r * .4f, r * 1.05f, r * .2f), Palette.Flame[4], 1, 1, glow: 1).Mark(new(-r * .4f, r * 1.05f, r * .2f), Palette.Flame[4], 1, 1, glow: 1);
        }
        m.Head(b, Stitches.Skin, Palette.Flame[4], .155f, 1);
        m.At(b.Head).Seam(new(-.03f, .15f, .13f), new(.04f, .16f, -.10f), 4);
        m.Part(.02f).At(b.HeldOrDropped(b.HandR, new(.80f, -.30f, .08f), yaw: .4f)).Limb(new(0, -.16f, 0), new(0, .20f, 0), .035f, .035f, Palette.Wood)
            .Part(.03f).Box(new(0, .44f, 0), new(.38f, .56f, .12f), Stone, round: .06f)
            .Part().Box(new(0, .46f, .06f), new(.20f, .03f, .02f), Palette.Night).Box(new(0, .38f, .06f), new(.20f, .03f, .02f), Palette.Night)
            .Part(.02f).Blob(new(.10f, .64f, .03f), new(.09f, .07f, .05f), Moss);
        m.Anchor("blunt", new(0, .66f, 0));
    }
}

/// <summary>The golem, made of a tomb's masonry.</summary>
public sealed class Golem : Humanoid
{
    public static readonly Cast Cast = new("golem", ClipNotes: "Idle~ Move~ Melee1 Ranged(OnAttackBegin,AttackTrigger,OnAttackEnd)=throw Die", new Golem());
    static readonly Material Stone = new(Palette.Khaki, Lift: -.10f, Grain: p => .05f * Sin(p.X * 33) * Sin(p.Z * 29)), Dark = new(Palette.Felt, Lift: -.02f),
        Rune = new(Palette.Eerie, Glow: 1, Lift: .05f);

    public override float Size => 1.35f;
    protected override Stance Stance => Stance.Claws;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override bool LeavesScratches => false;
    protected override Measures Measures { get; } = new(Hunch: .12f, Arm: .62f, Leg: .46f, Shoulders: .34f, Hips: .14f, Neck: -.04f);

    // he holds a lintel over his head
    protected override Pose Rest => new(HandR: new(.30f, .10f, .52f), HandL: new(-.30f, .10f, .52f), Aim: new(0, 1, 0))
    {
        FootR = new(.17f, -.10f, 0), FootL = new(-.17f, .10f, 0), Hips = new(0, 0, -.03f), Nod = .10f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var back = rest with { HandR = new(.28f, -.24f, .44f), HandL = new(-.28f, -.24f, .44f), Lean = -.26f, Hips = new(0, -.12f, -.02f), Nod = -.2f };
        // strikes down with the lintel
        var down = rest with { HandR = new(.24f, .56f, -.26f), HandL = new(-.24f, .56f, -.26f), Lean = .50f, Hips = new(0, .14f, -.14f), FootR = new(.17f, .22f, 0) };
        return motion == "melee" ? Motions.Strike(t, rest, back, down) : null;
    }

    protected override void Dress(Model m, Body b)
    {
        foreach (var (hip, knee, foot) in new[] { (b.HipR, b.KneeR, b.FootR), (b.HipL, b.KneeL, b.FootL) })
            m.Part(.02f).LimbWorld(hip, knee, .12f, .11f, Dark).Part().At(Frame.Look(Lerp(knee, foot.O, .55f), b.Root.Y, Vector3.UnitZ))
                .Box(default, new(.22f, .24f, .26f), Stone, round: .04f);
        m.Part(.02f).At(b.Hips).Box(new(0, 0, .07f), new(.36f, .26f, .20f), Dark, round: .05f);
        m.Part(.02f).At(b.Chest).Box(new(0, 0, -.06f), new(.62f, .36f, .38f), Stone, round: .07f)
            .Part().Box(new(0, .185f, -.05f), new(.05f, .03f, .20f), Rune).Box(new(0, .185f, .0f), new(.18f, .03f, .04f), Rune)
            .Box(new(0, .185f, -.10f), new(.12f, .03f, .04f), Rune);
        foreach (var (sh, el, ha) in new[] { (b.ShoulderR, b.ElbowR, b.HandR), (b.ShoulderL, b.ElbowL, b.HandL) })
        {
            m.Part().LimbWorld(sh, el, .11f, .10f, Dark).Part().At(Frame.Look(sh, el - sh, b.Chest.Y)).Box(new(0, .06f, 0), new(.24f, .24f, .24f), Stone, round: .05f);
            m.Part().At(Frame.Look(ha.O, ha.O - el, b.Chest.Z)).Box(new(0, -.06f, 0), new(.24f, .32f, .24f), Stone, round: .05f)
                .Part().Box(new(0, -.02f, .125f), new(.05f, .14f, .02f), Rune);
        }
        var lintel = b.HeldOrDropped(Frame.Look((b.HandR.O + b.HandL.O) / 2 + b.Chest.Z * .14f, b.Chest.Y, b.Chest.Z), new(.10f, .86f, .10f), yaw: .3f);
        m.Part().At(lintel).Box(default, new(.34f, 1.16f, .20f), Stone, round: .03f).Anchor("blunt", new(0, .58f, 0));
        foreach (float s in (float[])[-1, 1]) m.Part().Box(new(s * .175f, 0, 0), new(.02f, .70f, .045f), Rune);
        m.Part(.02f).At(b.Head).Box(new(0, .04f, -.04f), new(.26f, .24f, .26f), Stone, round: .05f)
            .Part().Box(new(0, .165f, -.02f), new(.18f, .02f, .05f), new Material(Palette.Night, Lift: -.6f));
        m.Mark(new(.05f, .19f, -.02f), Palette.Eerie[4], 2, 1, glow: 1).Mark(new(-.05f, .19f, -.02f), Palette.Eerie[4], 2, 1, glow: 1);
    }
}
