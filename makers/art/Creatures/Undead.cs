namespace Art.Creatures;

/// <summary>The label from the morgue that the skeletons and zombies wear.</summary>
public static class Label
{
    public static void ToeTag(this Model m, Body b) => m.Part().At(b.Chest).Limb(new(-.10f, .16f, .05f), new(-.07f, .19f, -.03f), .01f, .01f, Palette.Felt)
        .Part().Box(new(-.06f, .20f, -.09f), new(.08f, .03f, .11f), new Material(Palette.Bone, Lift: .1f));
}

/// <summary>The skeleton, who uses his loose left arm as a weapon.</summary>
public sealed class Skeleton : Humanoid
{
    public static readonly Cast Cast = new("skeleton", ClipNotes: "Buried~ Spawn Idle~ Move~ Hit Melee:0 Melee:1=heavy Rage Die:0 Die:1=dieback", new Skeleton());
    static readonly Material Hole = new(Palette.Night, Lift: -.7f), Shroud = new(Palette.Violet, Lift: -.12f);

    protected override Stance Stance => Stance.Heavy;
    protected override string Falls => "crumple";
    protected override Measures Measures { get; } = new(Hunch: .06f, Torso: .48f, Leg: .62f, Shoulders: .20f);

    // he waves with his torn-off arm
    protected override Pose Rest => new(HandR: new(.26f, .48f, .0f), HandL: new(-.28f, .02f, -.20f), Aim: new(0, .10f, 1))
    {
        FootR = new(.16f, -.10f, 0), FootL = new(-.16f, .10f, 0), Hips = new(0, 0, -.07f), Lean = .08f, Nod = -.05f, Tilt = .08f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var back = rest with
        {
            HandR = new(.34f, -.26f, .34f),
            Aim = new(0, -1, .25f),
            Lean = -.30f,
            Twist = -.5f,
            Hips = new(0, -.12f, -.04f),
            FootL = new(-.14f, .30f, .12f),
            Glow = .8f
        };
        var slap = rest with
        {
            HandR = new(.02f, .56f, -.10f),
            Aim = new(0, 1, -.25f),
            Lean = .46f,
            Twist = .5f,
            Hips = new(0, .18f, -.12f),
            FootL = new(-.14f, .36f, 0),
            Glow = 0
        };
        return motion switch
        {
            "idle" => Motions.Of(rest, Stance, motion, t) with { Aim = new(0, .10f + .34f * Sin(t * 2 * PI), 1), Glow = t is > .5f and < .75f ? .5f : 0 },
            "melee" => Motions.Strike(t, rest, back, slap),
            "heavy" => Blows.Of(rest, Stance, "sweep", t - .04f), // at the ankles
            "rage" => Motions.Strike(t, rest, rest with { Lean = .5f, Nod = .4f, Hips = new(0, 0, -.2f), Aim = new(0, 1, .2f) },
                rest with { HandR = new(.24f, .06f, .50f), Lean = -.2f, Nod = -.4f, Tilt = .08f * Sin(t * 75), Glow = 1 }, lands: .42f),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Bone, Palette.Bone, thick: .044f);
        m.Part(.03f).At(b.Hips).Blob(new(0, 0, .02f), new(.14f, .09f, .07f), Palette.Bone).LimbWorld(b.Hips.O, b.Chest.O, .04f, .04f, Palette.Bone);
        m.Part().At(b.Chest).Blob(new(0, 0, -.10f), new(.16f, .10f, .16f), Hole);
        for (int i = 0; i < 4; i++) m.Part().Cone(new(0, 0, -.235f + i * .085f), new(0, 0, -.20f + i * .085f), .155f + .018f * i, .155f + .018f * i, Palette.Bone, flat: .7f);
        m.Part().LimbWorld(b.ShoulderR, b.ElbowR, .05f, .042f, Palette.Bone).LimbWorld(b.ElbowR, b.HandR.O, .042f, .040f, Palette.Bone)
            .Part().LimbWorld(b.HandR.O, b.HandR.O, .062f, .062f, Palette.Bone);
        m.Part().LimbWorld(b.ShoulderL, Lerp(b.ShoulderL, b.ElbowL, .35f), .055f, .05f, Palette.Bone); // the stump of the left arm
        // the torn-off arm in his hand
        var arm = b.HeldOrDropped(b.HandR, new(.50f, .55f, .05f), yaw: .6f);
        m.Part(.01f).At(arm).Limb(new(0, -.10f, 0), new(0, .24f, 0), .046f, .036f, Palette.Bone).Ball(new(0, .25f, 0), .056f, Palette.Bone)
            .Part(.01f).Limb(new(0, .26f, 0), new(0, .50f, -.15f), .038f, .032f, Palette.Bone).Ball(new(0, .52f, -.16f), .052f, Palette.Bone);
        for (int i = -1; i <= 2; i++) m.Part().Limb(new(.02f * i, .54f, -.16f + .02f * i), new(.04f * i, .67f - .03f * Math.Abs(i), -.18f + .075f * i), .022f, .010f, Palette.Bone);
        // what is left of a shroud
        m.Part(.05f).At(b.Chest).Limb(new(-.19f, -.05f, .05f), new(.19f, -.05f, .05f), .07f, .07f, Shroud)
            .Limb(new(0, -.10f, .02f), new(b.Pose.Drag.X, -.26f + b.Pose.Drag.Y, -.46f), .12f, .05f, Shroud);
        // skull, jaw
        m.Part(.03f).At(b.Head).Blob(default, new(.18f, .19f, .185f), Palette.Bone)
            .Part(.02f).Blob(new(0, .11f, -.15f - .08f * b.Pose.Glow), new(.11f, .09f, .05f), Palette.Bone);
        m.Part().Blob(new(0, .19f, -.06f), new(.022f, .03f, .035f), Hole);
        foreach (float s in (float[])[-1, 1])
            m.Part().At(b.Head).Blob(new(s * .078f, .15f, 0), new(.055f, .05f, .06f), Hole).Mark(new(s * .078f, .22f, 0), Palette.Eerie[4], 1, 1, glow: 1);
        m.ToeTag(b);
    }
}

/// <summary>The zombie: slow, in a hospital gown, with a bell.</summary>
public sealed class Zombie : Humanoid
{
    public static readonly Cast Cast = new("slowzombie", Skeleton.Cast.ClipNotes, new Zombie());
    static readonly Material Rot = new(Palette.Corpse, Lift: .03f), Gown = new(Palette.Bone, Lift: -.10f, Grain: p => Sin(p.X * 23) * Sin(p.Z * 19) > .62f ? -.2f : 0),
        Bell = new(Palette.Gold, Gloss: .5f, Glow: .15f, Lift: .08f), Rod = new(Palette.Steel, Gloss: .3f, Lift: .02f);

    protected override Stance Stance => Stance.Claws;
    protected override bool LeavesScratches => false;
    protected override string Falls => "clutch";
    protected override Measures Measures { get; } = new(Hunch: .18f);
    protected override bool Walks => true;

    // one finger up
    protected override Pose Rest => new(HandR: new(.26f, -.02f, -.48f), HandL: new(-.16f, .50f, -.12f), Aim: new(0, .2f, -1))
    {
        FootR = new(.11f, -.10f, 0), FootL = new(-.11f, .08f, 0), Nod = .30f, Lean = .04f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var up = rest with
        {
            HandR = new(.24f, .10f, .46f),
            HandL = new(-.24f, .10f, .46f),
            Aim = new(0, .3f, 1),
            Lean = -.34f,
            Nod = -.3f,
            Hips = new(0, -.12f, 0),
            Glow = .9f
        };
        // falls forward
        var fall = rest with
        {
            HandR = new(.16f, .52f, -.12f),
            HandL = new(-.16f, .52f, -.12f),
            Aim = new(0, 1, -.4f),
            Lean = .85f,
            Nod = -.2f,
            Hips = new(0, .16f, -.16f),
            FootR = new(.13f, .30f, 0)
        };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, up, fall),
            "heavy" => Blows.Of(rest, Stance, "bite", t - .04f),
            "walk" => Motions.Of(rest, Stance, motion, t) with { Lean = .16f, Tilt = .13f * Sin(t * 2 * PI), Nod = .30f + .10f * Sin(t * 4 * PI) },
            _ => null,
        };
    }

    protected override Pose Animate(string clip, float t)
    {
        var pose = base.Animate(clip, t);
        return clip == "walk" ? pose : pose with { Tilt = pose.Tilt + .08f };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Rot, Rot, thick: .085f);
        m.Torso(b, Gown);
        m.CoatTails(b, Gown, hem: .34f, wide: .15f);
        m.Part(.04f).LimbWorld(b.ShoulderR, b.ElbowR, .09f, .085f, Gown).Part(.04f).LimbWorld(b.ShoulderL, Lerp(b.ShoulderL, b.ElbowL, .5f), .09f, .09f, Gown);
        m.Arms(b, Rot, Rot, thick: .068f, fist: .08f);
        m.Anchor("tip", default);
        m.Part(.02f).At(b.Chest).Blob(new(.06f, .12f, -.14f), new(.08f, .06f, .09f), Palette.Blood); // the wound
        m.Head(b, Rot, Palette.Flame[4], glow: 1);
        m.Part(.03f).At(b.Head).Blob(new(-.06f, -.06f, .10f), new(.16f, .16f, .11f), new Material(Palette.Felt, Lift: -.2f)); // hair on one side
        m.Part().Blob(new(.02f, .165f, -.125f), new(.075f, .05f, .03f + .04f * b.Pose.Glow), new Material(Palette.Blood, Lift: -.4f));
        // a rod down his back, a spring, and the bell over his head
        var rod = b.HeldOrDropped(b.Chest.Turn(pitch: -.05f), new(.50f, -.30f, .03f), yaw: 1.45f, roll: 1.5f);
        float swing = .12f * Sin(b.Pose.Time * 2 * PI);
        Vector3 end = rod.Point(new(0, .40f, .62f));
        m.Part(.01f).At(Frame.World).Tube([rod.Point(new(0, -.20f, -.22f)), rod.Point(new(0, -.24f, .30f)), rod.Point(new(0, -.16f, .66f)), rod.Point(new(0, .14f, .82f)),
            end], .024f, .016f, Rod);
        var hung = b.Pose.Dropped > .5f ? rod with { O = end } : new Frame(end, b.Root.X, b.Root.Y, Vector3.UnitZ).Turn(pitch: swing * 2);
        m.Part(.01f).At(hung).Cone(new(0, 0, -.17f), new(0, 0, -.02f), .105f, .045f, Bell, flat: 1, round: .01f).Part().Cone(new(0, 0, -.19f), new(0, 0, -.16f), .12f, .11f, Bell)
            .Part().Ball(new(0, -swing * .4f, -.20f), .03f, Palette.Night);
        m.ToeTag(b);
    }
}

/// <summary>The fat zombie: swollen, or a butcher with his wares.</summary>
public sealed class FatZombie(bool bursts) : Humanoid
{
    public static readonly Cast[] Cast = [new("fatzombie", Skeleton.Cast.ClipNotes, new FatZombie(bursts: true)),
        new("fatzombie2", Skeleton.Cast.ClipNotes, new FatZombie(bursts: false))];
    static readonly Material Rot = new(Palette.Corpse, Lift: -.02f), Boil = new(Palette.Moss, Gloss: .4f, Glow: .4f, Lift: .12f), Apron = new(Palette.Leather, Lift: -.06f),
        Steel = new(Palette.Steel, .4f, Lift: .06f), Meat = new(Palette.Blood, .2f, Lift: .12f), Fat = new(Palette.Bone, .1f, Lift: .06f), Stain = new(Palette.Blood, Lift: -.14f);

    public override float Size => 1.15f;
    protected override Stance Stance => bursts ? Stance.Claws : Stance.Heavy;
    protected override bool LeavesScratches => false;
    protected override bool Walks => true;
    protected override string Rages => bursts ? "stamp" : "brandish";
    protected override string Falls => bursts ? "die" : "sit";
    protected override Measures Measures { get; } = bursts ? new(Leg: .40f, Shoulders: .27f, Hips: .15f, Neck: .0f, Arm: .44f) : new(Leg: .50f, Shoulders: .32f, Hips: .14f,
        Hunch: .10f, Neck: .02f, Arm: .58f);

    // one holds his belly, hands in the small of his back; the other carries a piece of meat
    protected override Pose Rest => bursts
        ? new(HandR: new(.34f, -.26f, -.30f), HandL: new(-.34f, -.26f, -.30f), Aim: new(0, -.3f, -1))
        {
            FootR = new(.14f, .0f, 0), FootL = new(-.14f, .04f, 0), Lean = -.26f, Nod = .30f, Hips = new(0, .04f, 0),
        }
        : new(HandR: new(.28f, .56f, -.14f), HandL: new(-.30f, .10f, -.16f), Aim: new(0, 1, .45f)) { FootR = new(.16f, -.08f, 0), FootL = new(-.15f, .08f, 0) };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        if (motion == "walk") return Motions.Of(rest, Stance, motion, t) with { Lean = rest.Lean + .04f, Tilt = (bursts ? .20f : .12f) * Sin(t * 2 * PI) };
        if (bursts)
        {
            // a blow with the belly
            var draw = rest with { Lean = .34f, Nod = .1f, Hips = new(0, -.22f, -.10f), HandR = new(.44f, -.20f, .02f), HandL = new(-.44f, -.20f, .02f), Glow = .5f };
            var bump = rest with
            {
                Lean = -.55f,
                Nod = .5f,
                Hips = new(0, .34f, .02f),
                FootR = new(.14f, .26f, 0),
                HandR = new(.46f, -.14f, .20f),
                HandL = new(-.46f, -.14f, .20f),
                Glow = .2f
            };
            // he falls forward with all his weight
            var tower = rest with { Lean = -.50f, Nod = -.2f, Hips = new(0, -.16f, .06f), HandR = new(.40f, .06f, .46f), HandL = new(-.40f, .06f, .46f), Glow = 1 };
            var flop = rest with
            {
                Lean = 1.05f,
                Nod = -.4f,
                Hips = new(0, .34f, -.20f),
                FootR = new(.15f, -.12f, .04f),
                FootL = new(-.15f, -.06f, .04f),
                HandR = new(.46f, .20f, .10f),
                HandL = new(-.46f, .20f, .10f)
            };
            return motion switch { "melee" => Motions.Strike(t, rest, draw, bump), "heavy" => Motions.Strike(t, rest, tower, flop, lands: .6f), _ => null };
        }
        var up = rest with { HandR = new(.30f, -.06f, .50f), Aim = new(0, -.6f, .8f), Lean = -.24f, Hips = new(0, -.10f, .02f), Nod = -.1f, Glow = .6f };
        var chop = rest with { HandR = new(.10f, .54f, -.28f), Aim = new(0, .8f, -.7f), Lean = .50f, Hips = new(0, .14f, -.14f), FootR = new(.15f, .26f, 0) };
        return motion switch { "melee" => Motions.Strike(t, rest, up, chop), "heavy" => Blows.Of(rest, Stance.Blade, "sweep", t - .04f), _ => null };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Night, Rot, thick: .12f);
        float breath = (1 + .15f * b.Pose.Glow) * (bursts ? 1.18f : 1);
        m.Part(.12f).At(b.Chest).Blob(new(0, 0, -.06f), new(.30f, .22f, .20f), Rot).At(b.Hips)
            .Blob(new(0, .08f, .16f), new(.31f * breath, .30f * breath, .27f * breath), Rot);
        if (bursts)
            foreach (var (x, y, z, r) in new[] { (.12f, .33f, .20f, .08f), (-.14f, .32f, .10f, .10f), (.02f, .36f, .05f, .06f), (-.27f, .14f, .24f, .07f), (.27f, .12f, .12f, .08f),
                (.20f, -.16f, .24f, .08f), (-.18f, -.20f, .18f, .09f), (.29f, .20f, .22f, .10f), (-.30f, .20f, .02f, .09f), (.22f, .28f, .02f, .07f),
                (-.24f, .27f, .26f, .07f) })
                m.Part(.02f).At(b.Hips).Ball(new(x * breath, y * breath, z), r * (.9f + .4f * b.Pose.Glow), Boil);
        else
        {
            m.Part(.05f).At(b.Hips).Limb(new(0, .20f, .30f), new(0, .30f, .12f), .14f, .17f, Apron);
            m.Apron(b, Apron, new(0, .30f, .12f), new(0, .20f, -.24f), .17f, .16f);
            m.Part().Blob(new(.06f, .415f, .16f), new(.08f, .05f, .06f), Stain).Part().Blob(new(-.08f, .34f, -.06f), new(.05f, .05f, .06f), Stain);
        }
        m.Arms(b, Rot, Rot, thick: .105f, fist: .10f);
        if (bursts) m.At(b.Hips).Anchor("tip", new(0, .40f, .16f));
        else Trade(m, b);
        m.Head(b, Rot, Palette.Flame[4], .17f, 1);
        // chins
        m.Part(.05f).At(b.Head).Blob(new(0, .04f, -.16f), new(.19f, .17f, .09f), Rot).Part().Blob(new(0, .17f, -.10f), new(.075f, .05f, .025f + .04f * b.Pose.Glow),
            new Material(Palette.Blood, Lift: -.4f));
        if (bursts) m.Part(.03f).At(b.Head).Ball(new(.08f, -.02f, .13f), .07f, Boil).Ball(new(-.11f, .05f, .08f), .05f, Boil);
        else m.Part(.03f).At(b.Head.Turn(pitch: -.1f)).Cone(new(0, 0, .09f), new(0, 0, .17f), .17f, .19f, Palette.Pale, flat: 1, round: .03f); // a butcher's cap
    }

    /// <summary>Draws what the butcher carries: a cleaver as long as his forearm, and half a pig.</summary>
    static void Trade(Model m, Body b)
    {
        m.Part().At(b.HeldOrDropped(b.HandR, new(.62f, .40f, .05f), yaw: -.7f, roll: 1.5f)).Limb(new(0, -.12f, 0), new(0, .12f, 0), .034f, .034f, Palette.Wood)
            .Part(.005f).Box(new(0, .32f, .07f), new(.035f, .40f, .25f), Steel, round: .01f).Mark(new(.04f, .45f, .13f), Palette.Ink, 1, 1).Anchor("tip", new(0, .5f, .1f));
        var side = b.HeldOrDropped(b.Chest.Move(-.04f, -.32f, -.16f).Turn(pitch: -1.25f), new(.55f, -.50f, .14f), yaw: .3f);
        m.Part(.05f).At(side).Limb(new(0, .20f, 0), new(0, -.26f, .03f), .13f, .17f, Meat).Limb(new(0, -.26f, .03f), new(0, -.48f, -.02f), .15f, .07f, Meat)
            .Part(.01f).Limb(new(0, -.50f, -.02f), new(0, -.66f, -.05f), .036f, .045f, Palette.Bone);
        for (int i = 0; i < 4; i++) m.Part().Cone(new(0, .14f - .12f * i, .01f), new(0, .18f - .12f * i, .01f), .155f + .008f * i, .155f + .008f * i, Fat);
    }
}
