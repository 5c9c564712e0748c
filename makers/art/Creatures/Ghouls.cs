namespace Art.Creatures;

/// <summary>Ghouls: a long jaw and two long ears.</summary>
public abstract class GhoulKind : Humanoid
{
    protected abstract Material Hide { get; }
    protected abstract uint EyeColour { get; }
    protected override Stance Stance => Stance.Claws;

    protected void Muzzle(Model m, Body b, float ears = 1)
    {
        float gape = .03f + .10f * b.Pose.Glow;
        m.Part(.04f).At(b.Head).Blob(default, new(.165f, .18f, .165f), Hide).Limb(new(0, .08f, -.02f), new(0, .27f, -.05f), .11f, .07f, Hide)
            .Part(.02f).Limb(new(0, .08f, -.11f), new(0, .24f, -.12f - gape), .075f, .045f, Hide);
        m.Mark(new(.05f, .32f, -.10f), Palette.Bone[5], 1, 2).Mark(new(-.05f, .32f, -.10f), Palette.Bone[5], 1, 2).Mark(new(.10f, .17f, .06f), EyeColour, 2, 1, glow: 1)
            .Mark(new(-.10f, .17f, .06f), EyeColour, 2, 1, glow: 1);
        if (ears > 0) foreach (float s in (float[])[-1, 1]) m.Part().Limb(new(s * .14f, -.03f, .06f), new(s * .27f, -.14f * ears, .19f * ears), .06f, .012f, Hide);
    }

    protected static void Spine(Model m, Body b)
    {
        for (int i = 0; i < 3; i++) m.Part().At(b.Chest).Limb(new(0, -.15f, .08f - i * .10f), new(0, -.20f, .09f - i * .10f), .035f, .02f, Palette.Bone);
    }
}

/// <summary>The ghoul: one squats over a bone; the other wears a stiff collar, and holds a skull.</summary>
public sealed class Ghoul(bool isCollared) : GhoulKind
{
    public static readonly Cast[] Cast = [new("ghoul", ClipNotes: "Basic Melee Jump Rage", new Ghoul(isCollared: false)),
        new("collaredghoul", ClipNotes: "Basic Melee Jump Roar Rage", new Ghoul(isCollared: true))];

    protected override Material Hide { get; } = isCollared ? new(Palette.Moss, Lift: -.16f) : new(Palette.Corpse, Lift: -.02f);
    protected override uint EyeColour => isCollared ? Palette.Blood[4] : Palette.Flame[4];
    public override float Size => isCollared ? 1.15f : 1;
    protected override Stance Stance => isCollared ? Stance.Heavy : Stance.Claws;
    protected override string Falls => isCollared ? "clutch" : "reach";
    protected override bool LeavesScratches => true;
    protected override Measures Measures { get; } = isCollared ? new(Arm: .62f, Shoulders: .23f, Hunch: .06f, Leg: .64f, Neck: .08f) : new(Arm: .64f, Shoulders: .25f,
        Hunch: .62f, Leg: .56f);

    protected override Pose Rest => isCollared
        ? new(HandR: new(.26f, -.30f, -.20f), HandL: new(-.20f, .58f, .16f), Aim: new(0, -.5f, -.7f))
        {
            FootR = new(.10f, -.18f, 0), FootL = new(-.10f, .20f, 0), Lean = -.16f, Nod = .06f, Tilt = -.05f,
        }
        : new(HandR: new(.12f, .38f, .10f), HandL: new(-.12f, .42f, .12f), Aim: new(0, .4f, 1))
        {
            FootR = new(.20f, .10f, 0), FootL = new(-.20f, .14f, 0), Hips = new(0, -.14f, -.26f), Nod = -.10f,
        };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        if (isCollared)
        {
            var raise = rest with
            {
                HandR = new(.34f, .04f, .50f),
                HandL = new(-.22f, .56f, .18f),
                Aim = new(0, .4f, 1),
                Lean = -.28f,
                Hips = new(0, -.10f, .02f),
                Nod = -.2f,
                Glow = .8f
            };
            var stab = rest with
            {
                HandR = new(.06f, .60f, -.14f),
                HandL = new(-.24f, .50f, .22f),
                Aim = new(0, 1, -.3f),
                Lean = .16f,
                Hips = new(0, .22f, -.12f),
                FootL = new(-.12f, .40f, 0)
            };
            var speak = rest with { HandR = new(.40f, .10f, .34f), Aim = new(0, .3f, 1), Lean = -.30f, Nod = -.45f, Glow = 1 };
            return motion switch
            {
                "melee" => Motions.Strike(t, rest, raise, stab),
                "roar" or "rage" => Motions.Strike(t, rest, rest with { HandL = new(-.04f, .36f, .04f), Lean = .2f, Nod = .35f }, speak with { Tilt = .04f * Sin(t * 75) }, .42f),
                _ => null,
            };
        }
        var stand = Motions.Rest(Stance) with { Hips = new(0, -.04f, -.06f) };
        var up = stand with
        {
            HandR = new(.40f, .02f, .44f),
            HandL = new(-.40f, .02f, .44f),
            Aim = new(0, .3f, 1),
            Lean = -.62f,
            Nod = -.2f,
            Hips = new(0, -.12f, .04f),
            Glow = 1
        };
        var rake = stand with
        {
            HandR = new(.12f, .58f, -.20f),
            HandL = new(-.16f, .54f, -.10f),
            Aim = new(0, 1, -.4f),
            Lean = .16f,
            Hips = new(0, .22f, -.14f),
            FootR = new(.15f, .32f, 0)
        };
        return motion switch
        {
            "idle" => Motions.Of(rest, Stance, motion, t) with { Glow = t is > .1f and < .3f or > .45f and < .65f ? .8f : 0 }, // he chews
            "run" => Motions.Of(stand, Stance, motion, t),
            // head over heels
            "leap" => Motions.Vault(t, rest, rest with
            {
                HandR = new(.16f, .30f, -.30f),
                HandL = new(-.16f, .30f, -.30f),
                Lean = 1.1f,
                Nod = .6f,
                Hips = new(0, -.08f, -.30f),
                FootR = new(.12f, .14f, .12f),
                FootL = new(-.12f, .08f, .12f),
                Sink = -.62f
            }, rake) with
            { Tumble = t is > .32f and < .72f ? 2 * PI * (t - .32f) / .40f : 0 },
            "melee" => Motions.Strike(t, rest, up, rake),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Hide, Hide, thick: .078f);
        m.Torso(b, Hide, .20f);
        Spine(m, b);
        m.Rags(b, isCollared ? new(Palette.Felt, Lift: -.12f) : new(Palette.Blood, Lift: -.10f));
        m.Arms(b, Hide, Hide, thick: .072f, fist: .085f);
        m.Claws(b, Palette.Bone, size: 1.05f);
        Muzzle(m, b);
        if (isCollared) // a skull in his hand
        {
            var skull = b.HeldOrDropped(new Frame(b.HandL.O, b.Root.X, -b.Root.Y, Vector3.UnitZ), new(-.40f, .70f, -.02f), yaw: 1.2f);
            m.Part(.02f).At(skull).Blob(new(0, 0, .19f), new(.12f, .135f, .125f), Palette.Bone).Blob(new(0, .08f, .09f), new(.075f, .07f, .055f), Palette.Bone);
            foreach (float s in (float[])[-1, 1]) m.Part().Blob(new(s * .05f, .11f, .18f), new(.036f, .03f, .04f), new Material(Palette.Night, Lift: -.7f));
        }
        else if (b.Pose.Hips.Z < -.2f && b.Pose.Dropped == 0) // a gnawed leg in his hand
            m.Part(.01f).At(new Frame((b.HandR.O + b.HandL.O) / 2, b.Root.X, b.Root.Y, Vector3.UnitZ))
                .Limb(new(0, -.10f, .02f), new(0, .34f, .12f), .036f, .034f, Palette.Bone)
                .Ball(new(.03f, .36f, .14f), .055f, Palette.Bone).Ball(new(-.03f, .37f, .10f), .055f, Palette.Bone)
                .Part(.02f).Blob(new(0, .10f, .06f), new(.06f, .11f, .06f), Palette.Blood);
        if (isCollared) m.Part(.01f).At(b.Head).Cone(new(0, 0, -.20f), new(0, .01f, -.10f), .17f, .20f, new Material(Palette.Bone, Lift: .1f))
            .Part().Blob(new(-.07f, .20f, -.16f), new(.07f, .03f, .05f), Palette.Blood).Blob(new(.07f, .20f, -.16f), new(.07f, .03f, .05f), Palette.Blood);
    }
}

/// <summary>The ghast: pale and horned, with two huge hind legs, a strong tail, and small hands.</summary>
public sealed class Ghast : GhoulKind
{
    public static readonly Cast Cast = new("ghast", ClipNotes: "Basic Melee Jump Rage", new Ghast());

    static readonly Material Sock = new(Palette.Violet, Gloss: .1f, Lift: -.10f), Ice = new(Palette.Frost, Gloss: .4f, .3f, .04f), Nose = new(Palette.Violet, .6f, Lift: -.22f);

    protected override Material Hide { get; } = new(Palette.Pale, Gloss: .1f, Lift: .0f, Grain: p => Sin(p.Y * 20 + p.Z * 9) > .55f ? -.20f : 0);
    protected override uint EyeColour => Palette.Blood[3];
    public override float Size => 1.3f;
    protected override string Rages => "stamp";
    protected override string Falls => "crumple";
    protected override Measures Measures { get; } = new(Arm: .34f, Shoulders: .17f, Hunch: .55f, Leg: .74f, Torso: .46f, Hips: .12f, Neck: .08f);

    protected override Pose Rest => new(HandR: new(.16f, .30f, -.26f), HandL: new(-.16f, .34f, -.22f), Aim: new(0, 1, -.6f))
    {
        Hips = new(0, -.04f, -.14f), FootR = new(.13f, .04f, 0), FootL = new(-.13f, .10f, 0), Nod = -.1f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        // on its tail
        var rear = rest with { Lean = -.62f, Nod = -.1f, Hips = new(0, -.16f, .04f), FootR = new(.13f, .36f, .34f), HandR = new(.30f, .20f, .0f), Glow = .8f };
        var kick = rest with { Lean = -.40f, Hips = new(0, .16f, -.04f), FootR = new(.10f, .74f, .30f), FootL = new(-.13f, -.10f, 0), Glow = 0 };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, rear, kick),
            // both feet first
            "leap" => Motions.Vault(t, rest, rest with { Lean = -.50f, Hips = new(0, .06f, .52f), FootR = new(.11f, .50f, .62f), FootL = new(-.11f, .56f, .66f), Glow = .8f },
                rest with { Lean = .10f, Hips = new(0, -.10f, -.26f), FootR = new(.13f, .30f, 0), FootL = new(-.13f, .34f, 0) }),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        foreach (var (hip, knee, foot) in new[] { (b.HipR, b.KneeR, b.FootR.O), (b.HipL, b.KneeL, b.FootL.O) })
        {
            Vector3 stifle = Lerp(hip, knee, .75f) + b.Root.Y * .10f, hock = Lerp(knee, foot, .45f) - b.Root.Y * .20f;
            m.Part(.05f).LimbWorld(hip, stifle, .15f, .11f, Hide).LimbWorld(stifle, hock, .095f, .05f, Hide).Part(.02f).LimbWorld(hock, foot, .055f, .05f, Sock)
                .LimbWorld(foot - b.Root.Y * .04f, foot + b.Root.Y * .24f - Vector3.UnitZ * .02f, .065f, .04f, Sock);
        }
        m.Part(.06f).At(b.Chest).Blob(new(0, 0, -.08f), new(.18f, .15f, .18f), Hide).At(b.Hips).Blob(new(0, -.02f, .06f), new(.20f, .19f, .19f), Hide);
        Vector3 rump = b.Hips.Point(new(0, -.12f, .02f));
        bool lies = b.Pose.Tumble != 0;
        Vector3 Tail(float y, float z, float x = 0)
        {
            if (!lies) return b.Root.Point(new(x + b.Pose.Drag.X, y, z));
            var place = b.Hips.Point(new(x, y * .6f, z - .4f));
            return place with { Z = Max(.06f, place.Z) };
        }
        m.Part(.04f).At(Frame.World).Tube([rump, Tail(-.36f, .40f), Tail(-.62f, .16f, .03f), Tail(-.90f, .07f, .06f), Tail(-1.16f, .12f, .02f)], .13f, .03f, Hide);
        Spine(m, b);
        m.Part(.04f).LimbWorld(b.Chest.O, b.Head.O, .09f, .08f, Hide);
        // spikes of ice along its back
        for (int i = 0; i < 5; i++)
        {
            Vector3 at = Lerp(b.Head.Point(new(0, -.12f, .06f)), rump, i / 4f);
            m.Part(.01f).LimbWorld(at, at + new Vector3(0, 0, .20f - .02f * Abs(i - 1)) - b.Root.Y * .15f, .055f, .008f, Ice);
        }
        m.Arms(b, Hide, Sock, thick: .045f, fist: .055f);
        m.Claws(b, Palette.Bone, size: .8f);
        Muzzle(m, b, ears: 0);
        m.Part().At(b.Head).Ball(new(0, .36f, -.03f), .062f, Nose); // a large nose
        foreach (float s in (float[])[-1, 1])
            m.Part(.01f).At(b.Head).Limb(new(s * .09f, .0f, .13f), new(s * .17f, -.16f, .28f), .045f, .03f, Palette.Bone)
                .Limb(new(s * .17f, -.16f, .28f), new(s * .19f, -.40f, .30f), .03f, .006f, Palette.Bone);
    }
}
