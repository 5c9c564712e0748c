namespace Art.Creatures;

/// <summary>The Midwife, a boss: half a hind and half a nurse, with wide antlers, an apron, and a child of wax in her arm.</summary>
public sealed class Midwife : Humanoid
{
    public static readonly Cast Cast = new("shubniggurathavatar",
        ClipNotes: "Idle~ Move~ Hit Death Melee+11 Attack2Start~=run2 Attack2End+11(AttackTrigger,OnAttackEnd)=heavy1 Rage Roar", new Midwife());
    static readonly Material Hide = new(Palette.Wood, Lift: .14f, Grain: p => .07f * Sin(p.Z * 34 + Sin(p.X * 25) * 2)), Skin = new(Palette.Fur, Lift: .06f),
        Horn = new(Palette.Bone, Gloss: .2f, Lift: .04f),
        Gown = new(Palette.Violet, Lift: .02f), Linen = new(Palette.Bone, Lift: .14f), Iron = new(Palette.Steel, Gloss: .4f, Lift: .08f), Wrap = new(Palette.Frost, Lift: -.04f),
        Band = new(Palette.Frost, Lift: -.36f),
        Leaf = new(Palette.Moss, Gloss: .1f, Glow: .2f, Lift: .06f);
    const float Length = .78f;

    public override float Size => 1.7f;
    protected override Stance Stance => Stance.Heavy;
    protected override Measures Measures { get; } = new(Leg: .70f, Torso: .52f, Arm: .60f, Shoulders: .20f, Hips: .10f, Neck: .08f);

    protected override Pose Rest => new(HandR: new(.30f, .26f, -.02f), HandL: new(-.02f, .24f, -.24f), Aim: new(.1f, .35f, 1))
    {
        FootR = new(.10f, .04f, 0), FootL = new(-.10f, -.04f, 0), Nod = .22f, Look = .2f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var reach = rest with { HandR = new(.34f, -.16f, .44f), Aim = new(0, -.2f, 1), Lean = -.24f, Nod = -.1f, Twist = -.4f, Hips = new(0, -.12f, .06f), Look = 0 };
        var pull = rest with
        {
            HandR = new(.02f, .56f, -.20f),
            Aim = new(0, .9f, -.5f),
            Lean = .55f,
            Twist = .3f,
            Hips = new(0, .20f, -.12f),
            Look = 0,
            FootR = new(.10f, .32f, 0),
            Drag = new(0, -.1f, 0)
        };
        // up on her hind legs
        var rear = rest with
        {
            HandR = new(.34f, .10f, .50f),
            Aim = new(.1f, .1f, 1),
            Lean = -.30f,
            Nod = -.2f,
            Hips = new(0, -.18f, .34f),
            FootR = new(.10f, .26f, .52f),
            FootL = new(-.10f, .34f, .40f),
            Look = 0,
            Glow = .8f,
        };
        var stamp = pull with { Hips = new(0, .16f, -.20f), FootR = new(.14f, .30f, 0), FootL = new(-.14f, .26f, 0) };
        var low = rest with
        {
            Hips = new(0, 0, -.30f),
            Lean = .35f,
            Nod = .5f,
            FootR = new(.14f, .24f, 0),
            FootL = new(-.14f, .16f, 0),
            HandR = new(.30f, .2f, -.30f),
            Aim = new(.4f, .9f, -.1f)
        };
        // all four legs out from under her
        var fallen = low with { Hips = new(0, .04f, -.57f), Lean = 1.15f, Tilt = .4f, FootR = new(.52f, .42f, .02f), FootL = new(-.52f, .10f, .02f) };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, reach, pull),
            "heavy1" => Motions.Strike(t, rest, rear, stamp, lands: .6f),
            "rage" or "roar" => Motions.Strike(t, rest, rest with { Lean = .3f, Nod = .5f, Hips = new(0, 0, -.08f) }, rear with { Tilt = .04f * Sin(t * 75), Glow = 1 }, .42f),
            // antlers first
            "run2" => Motions.Of(rest, Stance, "run", t) with
            {
                Lean = .75f,
                Nod = .55f,
                HandR = new(.30f, .10f, -.20f),
                Aim = new(0, 1, .1f),
                Look = 0
            },
            "die" => Motions.Keys(t, (0, rest with { Lean = -.3f, Nod = -.4f }), (.35f, low), (.5f, low),
                (.8f, fallen with { Hips = new(0, .04f, -.53f), Lean = 1.1f }), (1, fallen)),
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        // the hind part
        float crouches = Math.Clamp(-b.Pose.Hips.Z * .9f, 0, .5f),
            rears = Math.Clamp(b.Pose.Hips.Z, 0, .4f),
            isDead = Math.Clamp(crouches * 5 - 1.5f, 0, 1);
        Vector3 back = -b.Root.Y * Length,
            rump = b.Root.Point(new(b.Pose.Hips.X, b.Pose.Hips.Y * .5f - Length, .66f - crouches - rears * .5f)),
            fore = b.Hips.Point(new(0, -.02f, .0f));
        // dead, she has her hind legs stretched out on both sides
        Vector3 Aside(float x, float y) => (rump + b.Root.X * x + b.Root.Y * y) with { Z = .05f };
        // alive, each hind foot moves with the front foot of the other side
        Vector3 Behind(Vector3 foot, float across)
        {
            var front = b.Root.Inverse(foot);
            return b.Root.Point(front with { Z = Min(front.Z, .07f + .25f * (1 - rears * 3)) } + new Vector3(across, -Length - b.Pose.Hips.Y * .4f, 0));
        }
        foreach (var (hip, foot, isHind) in new[] { (b.Hips.Point(new(.12f, .02f, -.04f)), b.FootR.O, false), (b.Hips.Point(new(-.12f, .02f, -.04f)), b.FootL.O, false),
            (rump + b.Root.X * .13f, Lerp(Behind(b.FootL.O, .20f), Aside(.60f, .30f), isDead), true),
            (rump - b.Root.X * .13f, Lerp(Behind(b.FootR.O, -.20f), Aside(-.60f, .10f), isDead), true) })
        {
            Vector3 hock = Lerp(hip, foot, .52f) + b.Root.Y * (isHind ? -.11f : .05f);
            m.Part(.04f).LimbWorld(hip, hock, isHind ? .15f : .11f, .058f, Hide).LimbWorld(hock, foot, .055f, .04f, Skin)
                .Part().At(Frame.World with { O = foot }).Cone(new(0, 0, -.06f), new(0, 0, .04f), .068f, .045f, Palette.Night);
        }
        m.Part(.10f).At(Frame.World).LimbWorld(fore, Lerp(fore, rump, .5f) - Vector3.UnitZ * .03f, .22f, .23f, Hide)
            .LimbWorld(Lerp(fore, rump, .5f) - Vector3.UnitZ * .03f, rump, .23f, .24f, Hide);
        m.Part(.02f).LimbWorld(rump + back * .26f + Vector3.UnitZ * .10f, rump + back * .40f + Vector3.UnitZ * .04f, .07f, .03f, Linen); // a white tail
        for (int i = 0; i < 5; i++) m.Mark(Lerp(fore, rump, .3f + .16f * i) + b.Root.Dir(new(.1f, 0, .22f)), Palette.Bone[4]);
        // the upper body of a nurse
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.20f, .15f, .19f), Gown).At(b.Hips).Blob(new(0, .02f, .10f), new(.20f, .19f, .20f), Gown);
        // the apron, with a straight hem
        Vector3 Hem(float x, float y, float z) => b.Hips.Point(new(x + b.Pose.Drag.X, y + b.Pose.Drag.Y * .4f, z));
        Vector3 right = b.Chest.Point(new(.10f, .14f, .02f)),
            left = b.Chest.Point(new(-.10f, .14f, .02f)),
            endR = Hem(.17f, .22f, -.08f),
            endL = Hem(-.17f, .22f, -.08f);
        m.Part(.01f).At(Frame.World).SkinWorld(right, left, endR, Linen, thick: .03f).SkinWorld(left, endL, endR, Linen, .03f).Part(.01f).LimbWorld(endR, endL, .034f, .034f, Band);
        m.Arms(b, Gown, Skin, thick: .072f, fist: .068f);
        m.Part(.03f).LimbWorld(b.Chest.Point(new(0, .02f, .04f)), b.Head.O, .075f, .07f, Skin);
        float gape = .02f + .08f * b.Pose.Glow;
        m.Part(.04f).At(b.Head).Blob(default, new(.14f, .16f, .15f), Skin).Limb(new(0, .08f, -.03f), new(0, .32f, -.10f), .095f, .06f, Skin)
            // the lower jaw, and a cap
            .Part(.02f).Limb(new(0, .08f, -.11f), new(0, .23f, -.15f - gape), .05f, .035f, Skin).Part(.03f).Blob(new(0, -.05f, .07f), new(.16f, .14f, .11f), Linen);
        m.Mark(new(.10f, .13f, .03f), Palette.Gold[5], 2, 1, glow: 1).Mark(new(-.10f, .13f, .03f), Palette.Gold[5], 2, 1, glow: 1);
        foreach (float s in (float[])[-1, 1])
        {
            Vector3 P(float x, float y, float z) => b.Head.Point(new Vector3(s * x, y + s * .75f * Max(0, z - .12f), z) * .92f);
            // one antler leans forward and one back, so that both are seen from every side
            m.Part(.015f).At(Frame.World).Tube([P(.08f, -.02f, .12f), P(.20f, -.06f, .28f), P(.32f, -.08f, .50f), P(.40f, -.04f, .72f), P(.42f, .0f, .92f)], .055f, .016f, Horn);
            foreach (var (from, to) in new[] { (P(.28f, -.07f, .42f), P(.30f, s * .34f - .06f, .52f)), (P(.38f, -.05f, .66f), P(.40f, s * .34f - .04f, .82f)),
                (P(.34f, -.07f, .56f), P(.36f, -s * .26f - .06f, .74f)) })
                m.Part(.01f).LimbWorld(from, to, .038f, .012f, Horn);
            m.Part(.01f).LimbWorld(P(.12f, -.02f, .04f), P(.28f, -.04f, .02f), .05f, .015f, Skin)
                .Part().LimbWorld(P(.30f, s * .34f - .06f, .50f), P(.30f, s * .34f - .06f, .42f), .055f, .03f, Leaf)
                .Part().LimbWorld(P(.42f, 0, .93f), P(.42f, 0, .93f), .05f, .05f, Leaf);
        }
        // the tongs
        foreach (float s in (float[])[-1, 1])
            m.Part(.01f).At(b.Held).Limb(new(s * .05f, -.14f, 0), new(-s * .02f, .16f, 0), .024f, .024f, Iron)
                .Limb(new(-s * .02f, .16f, 0), new(s * .11f, .32f, 0), .024f, .028f, Iron)
                .Limb(new(s * .11f, .32f, 0), new(s * .03f, .52f, 0), .028f, .016f, Iron);
        // a swaddled child with a face, lit
        m.At(new(b.HandL.O, b.Root.X, b.Root.Y, Vector3.UnitZ));
        Vector3 end = new(-.04f, .04f, -.12f), neck = new(.0f, .12f, .14f);
        m.Part(.03f).Limb(end, neck, .07f, .105f, Wrap);
        for (int i = 0; i < 3; i++) m.Part(.004f).Cone(Lerp(end, neck, .12f + .3f * i), Lerp(end, neck, .22f + .3f * i), .092f + .010f * i, .096f + .010f * i, Band);
        m.Part(.01f).Ball(neck + new Vector3(0, .03f, .11f), .085f, Palette.Bone).Mark(neck + new Vector3(.04f, .12f, .12f), Palette.Ink)
            .Mark(neck + new Vector3(-.04f, .12f, .12f), Palette.Ink)
            .Part(.01f).Limb(neck + new Vector3(0, .02f, .20f), neck + new Vector3(0, .02f, .32f), .045f, .01f, new Material(Palette.Flame, Glow: 1, Lift: .2f));
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.12f));
    }
}
