namespace Art.Creatures;

/// <summary>Old Castro, a boss: an old white suit, a straw hat, and lights on a yoke. He moves slowly.</summary>
/// <param name="isSeated">whether he sits in his chair</param>
public sealed class Castro(bool isSeated = false) : Humanoid
{
    public static readonly Cast Cast = new("castro", ClipNotes: "Basic Rage Melee+11 RangedAttack Grenade Cast", new Castro());
    static readonly Material Linen = new(Palette.Bone, Lift: .0f), Skin = new(Palette.Leather, Lift: .04f), Straw = new(Palette.Gold, Lift: .04f);

    public override float Size => 1.14f;
    protected override Stance Stance => Stance.Pistol;
    protected override Measures Measures { get; } = new(Hunch: .34f, Leg: .62f, Arm: .56f, Neck: .03f);
    protected override string Rages => "chant";
    protected override string Falls => "dieback";

    protected override Pose Rest => new(HandR: new(.26f, .10f, -.46f), HandL: new(-.16f, .34f, .04f), Aim: new(0, .3f, -1))
    {
        FootR = new(.10f, .08f, 0), FootL = new(-.10f, -.08f, 0), Hips = new(0, 0, -.03f), Nod = -.06f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var back = rest with
        {
            HandR = new(.34f, -.26f, .30f),
            Aim = new(0, -.3f, 1),
            Lean = -.40f,
            Twist = -.5f,
            Hips = new(0, -.10f, .02f),
            FootL = new(-.10f, .24f, .08f)
        };
        // he hardly bends, or his hat would hide the hero in front of him
        var whip = rest with { HandR = new(.04f, .60f, .0f), Aim = new(0, 1, .05f), Lean = -.08f, Twist = .5f, Hips = new(0, .06f, -.08f), FootL = new(-.10f, .24f, 0) };
        return motion == "melee" ? Motions.Strike(t, rest, back, whip) : null;
    }

    protected override Pose Animate(string clip, float t)
    {
        var pose = base.Animate(clip, t);
        return isSeated
            ? pose with
            {
                Hips = pose.Hips + new Vector3(0, -.10f, -.30f),
                FootR = new(.13f, .34f, 0),
                FootL = new(-.13f, .30f, 0),
                HandR = new(.18f, .26f, -.34f),
                HandL = new(-.20f, .26f, -.34f)
            } : pose;
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Linen, Palette.Leather, thick: .075f);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.22f, .14f, .18f), Linen).At(b.Hips).Blob(new(0, 0, .06f), new(.17f, .13f, .18f), Linen);
        m.CoatTails(b, Linen, hem: .40f, wide: .14f);
        m.Part().At(b.Chest).Limb(new(0, .08f, .03f), new(0, .10f, -.18f), .07f, .04f, Palette.Blood);
        // teeth on a string
        for (int i = 0; i < 6; i++) m.Part().Ball(new(.11f * Sin((i - 2.5f) * .5f), .175f, .04f - .10f * Cos((i - 2.5f) * .5f)), .024f,
            i % 2 == 0 ? Palette.Bone : Palette.Eerie);
        m.Arms(b, Linen, Skin, thick: .072f, fist: .066f);
        m.Revolver(b);
        if (!isSeated) Yoke(m, b);
        m.Head(b, Skin, Palette.Moss[5], glow: 1);
        // beard
        m.Part(.03f).At(b.Head).Blob(new(0, .12f, -.16f), new(.11f, .08f, .08f), Palette.Bone)
            .Limb(new(0, .14f, -.18f), new(0, .16f + b.Pose.Drag.Y * .2f, -.36f), .08f, .02f, Palette.Bone);
        m.Part(.01f).At(b.Head.Turn(pitch: -.1f)).Cone(new(0, 0, .09f), new(0, 0, .12f), .35f, .33f, Straw)
            .Part(.02f).Cone(new(0, 0, .12f), new(0, 0, .17f), .20f, .20f, Palette.Blood).Part(.03f).Cone(new(0, 0, .17f), new(0, 0, .28f), .195f, .17f, Straw, flat: 1, .02f);
        m.HandGlow(b, Palette.Moss);
        m.Part().At(b.HandR).Anchor("muzzle", new(0, .40f, .06f));
    }

    /// <summary>Draws five jars on his yoke, two before him and three behind: they hang straight down, whatever he does.</summary>
    static void Yoke(Model m, Body b)
    {
        var over = b.HeldOrDropped(new(b.Chest.Point(new(-.13f, -.06f, .17f)), b.Root.X, b.Root.Y, Vector3.UnitZ), new(-.35f, -.1f, .05f), yaw: .3f);
        Vector3 Bow(float y) => new(0, y, .06f - .34f * y * y);
        m.Part(.01f).At(Frame.World).Tube([over.Point(Bow(-.78f)), over.Point(Bow(-.4f)), over.Point(Bow(0)), over.Point(Bow(.4f)), over.Point(Bow(.78f))], .026f, .026f,
            Palette.Wood);
        float down = .22f * (1 - b.Pose.Dropped);
        int i = 0;
        foreach (var (y, low) in new[] { (-.76f, .0f), (-.56f, .16f), (-.40f, .02f), (.74f, .0f), (.54f, .14f) })
        {
            float swing = .04f * Sin(b.Pose.Time * 2 * PI + i) + b.Pose.Drag.Y * .25f;
            Vector3 hook = over.Point(Bow(y)), jar = hook + b.Root.Y * swing - Vector3.UnitZ * (down + low * (1 - b.Pose.Dropped));
            if (b.Pose.Dropped > 0) jar = jar with { Z = Max(.09f, jar.Z) };
            m.Part().At(Frame.World).LimbWorld(hook, jar, .010f, .010f, Palette.Khaki);
            m.Part(.01f).At(Frame.World with { O = jar })
                .Blob(new(0, 0, -.05f), new(.085f, .085f, .10f), new Material(i % 2 == 0 ? Palette.Moss : Palette.Eerie, Gloss: .4f, Glow: .8f, Lift: .12f))
                .Part().Cone(new(0, 0, .03f), new(0, 0, .07f), .055f, .05f, Palette.Leather);
            i++;
        }
    }
}

/// <summary>Cassilda, a boss: a yellow gown, a white mask, and roses.</summary>
public sealed class Cassilda : Humanoid
{
    public static readonly Cast Cast = new("cassilda", ClipNotes: "Basic Cast", new Cassilda());
    static readonly Material Silk = new(Palette.Gold, Gloss: .25f, Lift: .0f), Lace = new(Palette.Bone, Lift: -.12f), White = new(Palette.Bone, Gloss: .2f, Lift: .16f),
        Hair = new(Palette.Night, Gloss: .2f, Lift: -.14f);

    public override float Size => 1.12f;
    protected override Stance Stance => Stance.Heavy;
    protected override string Falls => "swan";
    protected override Measures Measures { get; } = new(Shoulders: .19f, Leg: .66f, Neck: .09f);

    // one hand raised in front, the other held out behind
    protected override Pose Rest => new(HandR: new(.20f, .50f, .30f), HandL: new(-.26f, -.44f, -.12f), Aim: new(0, 1, .6f)) { Lean = -.16f, Nod = -.14f, Tilt = .05f };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var gather = rest with
        {
            HandR = new(.04f, .20f, -.08f),
            HandL = new(-.04f, .22f, -.12f),
            Aim = new(0, 1, 0),
            Lean = .42f,
            Nod = .4f,
            Hips = new(0, -.02f, -.12f),
            Tilt = 0,
            Glow = .7f
        };
        var declaim = rest with
        {
            HandR = new(.22f, .50f, .24f),
            HandL = new(-.26f, .42f, .34f),
            Aim = new(0, 1, .6f),
            Lean = -.10f,
            Nod = -.3f,
            Hips = new(0, .10f, .04f),
            Tilt = 0,
            Glow = 1,
            Drag = new(0, -.12f, 0)
        };
        var faint = rest with { HandR = new(.06f, .20f, .36f), HandL = new(-.42f, -.10f, .10f), Lean = -.34f, Nod = -.3f, Hips = new(0, -.04f, -.04f) };
        var swan = rest with { HandR = new(.10f, .08f, .50f), HandL = new(-.18f, -.04f, .46f), Lean = 1.15f, Nod = .6f, Tilt = 0, Hips = new(0, -.12f, -.52f) };
        return motion switch
        {
            // a dying swan
            "swan" =>
                Motions.Keys(t, (0, rest), (.14f, faint), (.30f, faint with { Tilt = -.14f, Look = -.4f }), (.52f, faint with { Hips = new(0, -.06f, -.44f), Lean = -.10f }),
                    (.80f, swan), (1, swan)),
            "cast" => Motions.Keys(t, (0, rest), (.28f, gather), (.55f, gather with { Glow = 1, Lean = .48f }), (.66f, declaim), (.86f, declaim), (1, rest with { Glow = .2f })),
            "run" or "walk" => Motions.Of(rest, Stance, motion, t) with { Lean = .02f, HandR = rest.HandR },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Part(.05f).At(b.Chest).Blob(new(0, .01f, -.08f), new(.165f, .13f, .16f), Silk);
        // the train lies round her when she is down
        float down = Math.Clamp((-b.Pose.Hips.Z - .15f) / .35f, 0, 1), high = 1 - .8f * down, wide = 1 + .35f * down;
        m.Part(.05f).At(b.Hips).Cone(new(0, 0, .12f), new(b.Pose.Drag.X, b.Pose.Drag.Y, -.28f * high), .12f, .26f * wide, Silk, flat: .9f, round: .03f);
        Vector3 upper = new(b.Pose.Drag.X, b.Pose.Drag.Y, -.24f * high), hem = new(b.Pose.Drag.X * 1.6f, -.10f + b.Pose.Drag.Y * 1.8f, -.58f * high);
        for (int i = 0; i < 3; i++) // three flounces, and lace on each
        {
            Vector3 from = Lerp(upper, hem, i / 3f), to = Lerp(upper, hem, (i + 1) / 3f);
            float narrow = (.25f + .05f * i) * wide, broad = (.32f + .05f * i) * wide;
            m.Part(.01f).Cone(from, to, narrow, broad, Silk with { Lift = -.10f * (i % 2) }, flat: 1, round: .01f)
                .Part(.004f).Cone(Lerp(from, to, .78f), to, broad * .97f, broad * 1.03f, Lace, flat: 1, round: .01f);
        }
        // roses
        for (int i = 0; i < 7; i++)
        {
            float a = i * .9f;
            m.Part().At(b.Hips).Ball(new(Sin(a) * .27f * wide + b.Pose.Drag.X, Cos(a) * .25f * wide + b.Pose.Drag.Y, -.27f * high), .045f, Palette.Blood);
        }
        m.Arms(b, White, White, thick: .048f, fist: .052f);
        foreach (var ha in new[] { b.HandR, b.HandL }) m.Part().At(ha).Limb(new(0, .02f, 0), new(0, .16f, .03f), .022f, .008f, White);
        // mask
        m.Part(.04f).At(b.Head).Blob(new(0, -.03f, .02f), new(.185f, .18f, .19f), Hair).Blob(new(0, -.12f, .12f), new(.13f, .12f, .12f), Hair)
            .Part(.02f).Blob(new(0, .09f, -.02f), new(.125f, .10f, .16f), White);
        // a painted tear
        m.Mark(new(.05f, .205f, .02f), Palette.Ink, 1, 2).Mark(new(-.05f, .205f, .02f), Palette.Ink, 1, 2).Mark(new(0, .205f, -.09f), Palette.Blood[3], 2, 1)
            .Mark(new(.05f, .205f, -.03f), Palette.Ink, 1, 1);
        // stage crown
        for (int i = -2; i <= 2; i++)
            m.Part().At(b.Head).Limb(new(i * .07f, .04f, .16f), new(i * .10f, .03f, .31f - .03f * Math.Abs(i)), .022f, .008f, new Material(Palette.Gold, Gloss: .5f, .2f, .1f));
        m.HandGlow(b, Palette.Flame);
    }
}

/// <summary>Magistrate Beelzebeth, a boss: a wig, a collar, and the ropes that he hangs from.</summary>
public sealed class Beelzebeth : Humanoid
{
    public static readonly Cast Cast = new("beelzebeth", ClipNotes: "Basic Ranged~ Spell1 Rage@8", new Beelzebeth());
    static readonly Material Black = new(Palette.Night, Gloss: .1f, Lift: -.12f), Wig = new(Palette.Pale, Lift: .06f), Fly = new(Palette.Moss, Gloss: .3f, Glow: .4f, Lift: -.05f),
        Rope = new(Palette.Khaki, Lift: .02f), Wing = new(Palette.Frost, Gloss: .5f, Glow: .15f, Lift: .02f);

    public override float Size => 1.35f;
    protected override Stance Stance => Stance.Pistol;
    protected override Measures Measures { get; } = new(Shoulders: .27f, Arm: .56f, Hips: .11f, Leg: .50f, Hunch: .26f, Neck: .06f);
    protected override string Falls => "clutch"; // on his side, so that the wings are seen

    // he rubs his hands
    protected override Pose Rest => new(HandR: new(.14f, .42f, -.22f), HandL: new(-.08f, .44f, -.14f), Aim: new(0, .95f, -.45f))
    {
        FootR = new(.15f, -.06f, 0), FootL = new(-.15f, .08f, 0), Hips = new(0, -.03f, -.04f), Nod = -.10f,
    };

    protected override Pose? OwnPose(string motion, float t) => motion switch
    {
        "idle" => Motions.Of(Rest, Stance, motion, t).Then(p => p with { HandL = p.HandL + new Vector3(0, .05f * Sin(t * 4 * PI), 0) }),
        "shoot" or "barrage" or "cast" or "cast1" => Motions.Of(Rest, Stance, motion.TrimEnd('1'), t).Upright(.26f, motion, t),
        "run" or "walk" => Motions.Of(Rest, Stance, motion, t) with { HandL = Rest.HandL, Nod = -.10f + .10f * Sin(t * 8 * PI) },
        _ => null,
    };

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Wig, Black, thick: .085f);
        m.Part(.06f).At(b.Chest).Blob(new(0, 0, -.07f), new(.27f, .18f, .20f), Black).At(b.Hips).Blob(new(0, .05f, .11f), new(.24f, .20f, .20f), Black);
        m.CoatTails(b, Black, hem: .22f, new Material(Palette.Blood, Lift: -.05f), wide: .18f);
        // an abdomen under the gown, and two wings that shiver while he glows
        float shiver = .05f * Sin(b.Pose.Time * 8 * PI) + .30f * b.Pose.Glow;
        m.Part(.05f).At(b.Hips).Blob(new(0, -.30f, .04f), new(.24f, .32f, .23f), Black).Blob(new(0, -.56f, -.06f), new(.17f, .22f, .16f), Black);
        for (int i = 0; i < 3; i++)
            m.Part().Cone(new(0, -.34f - .13f * i, .03f - .04f * i), new(0, -.37f - .13f * i, .02f - .04f * i), .25f - .035f * i, .245f - .035f * i, Fly, flat: .95f);
        Vector3 Lie(Vector3 at, float aside, float high) => Lerp(at, at with { Z = high } + b.Chest.Z with { Z = 0 } * aside, b.Pose.Dropped); // lies down with him
        foreach (float s in (float[])[-1, 1])
        {
            Vector3 root = b.Chest.Point(new(s * .12f, -.16f, .04f)),
                tip = b.Chest.Point(new(s * (.40f + shiver), -.94f, .20f + shiver * 1.4f)),
                low = b.Chest.Point(new(s * (.34f + shiver), -.80f, -.22f + shiver));
            tip = Lie(tip, s * .50f, .20f);
            low = Lie(low, s * -.06f, .10f);
            m.Part().At(Frame.World).SkinWorld(root, tip, low, Wing).Part().LimbWorld(root, tip, .024f, .012f, Fly).LimbWorld(root, Lerp(tip, low, .5f), .014f, .008f, Fly);
        }
        // bands
        m.Part(.02f).At(b.Chest).Limb(new(-.05f, .16f, .05f), new(-.07f, .20f, -.10f), .05f, .055f, Wig)
            .Limb(new(.05f, .16f, .05f), new(.07f, .20f, -.10f), .05f, .055f, Wig);
        m.Arms(b, Black, Palette.Skin, thick: .09f, fist: .075f);
        // a blunderbuss
        m.Part().At(b.Held).Limb(new(0, -.04f, 0), new(0, .28f, .03f), .035f, .05f, Palette.Wood).Limb(new(0, .26f, .03f), new(0, .32f, .03f), .055f, .07f, Palette.Gold)
            .Anchor("tip", new(0, .3f, 0)).Anchor("muzzle", new(0, .38f, .03f));
        m.Part(.03f).At(b.Head).Blob(default, new(.16f, .17f, .18f), new Material(Palette.Corpse, Lift: .08f));
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Ball(new(s * .095f, .12f, .05f), .085f, Fly).Mark(new(s * .12f, .21f, .08f), Palette.Moss[5], 1, 1, glow: 1); // a fly's eyes
            for (int i = 0; i < 5; i++) m.Part(.01f).At(b.Head).Ball(new(s * (.17f + .012f * i), -.01f, .10f - .095f * i), .068f, Wig);
        }
        m.Part(.03f).Blob(new(0, -.04f, .13f), new(.18f, .17f, .10f), Wig).Part().Limb(new(0, .16f, -.08f), new(0, .26f, -.16f), .03f, .015f, Black);
        m.Part().At(b.Chest).Cone(new(0, 0, .07f), new(0, 0, .115f), .135f, .135f, Rope);
    }
}
