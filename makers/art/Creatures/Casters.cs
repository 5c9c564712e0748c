namespace Art.Creatures;

/// <summary>The alchemist: a beaked mask, a burnt apron, and many bottles.</summary>
public sealed class Alchemist : Humanoid
{
    public static readonly Cast Cast = new("alchemist", ClipNotes: "Basic Melee Cast Grenade", new Alchemist());
    static readonly Material Robe = new(Palette.Moss, Lift: -.18f), Apron = new(Palette.Leather, Lift: -.04f), Glass = new(Palette.Eerie, Gloss: .5f, Glow: .6f, Lift: .1f),
        Red = new(Palette.Flame, Gloss: .5f, Glow: .6f, Lift: .0f);

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => "jab";
    protected override string Falls => "clutch";
    protected override Measures Measures { get; } = new(Hunch: .18f);

    // a flask held up against the light, a knife behind his back
    protected override Pose Rest => new(HandR: new(.30f, -.22f, -.34f), HandL: new(-.16f, .56f, .14f), Aim: new(-.1f, -.75f, -.5f))
    {
        FootR = new(.10f, -.06f, 0), FootL = new(-.10f, .08f, 0), Lean = -.12f, Nod = -.30f,
    };

    // the flask flies from the other hand, as grenades do
    protected override Pose? OwnPose(string motion, float t) => motion == "throw" ? Blows.Of(Rest, Stance.Pistol, motion, t) : null;

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Felt, Palette.Leather, thick: .07f);
        m.Robe(b, Robe, Palette.Felt, Palette.Leather);
        m.Apron(b, Apron, new(0, .12f, .16f), new(0, .22f, -.28f), .12f, .13f);
        for (int i = 0; i < 4; i++)
            m.Part().At(b.Hips).Limb(new(-.17f + .115f * i, .18f - .03f * Math.Abs(i - 1.5f), .04f), new(-.17f + .115f * i, .19f - .03f * Math.Abs(i - 1.5f), .12f), .036f, .022f,
                i % 2 == 0 ? Glass : Red);
        m.Part(.04f).At(b.Head).Blob(default, new(.18f, .18f, .19f), Apron).Limb(new(0, .12f, -.03f), new(0, .38f, -.13f), .075f, .02f, Palette.Bone); // the beak
        foreach (float s in (float[])[-1, 1]) m.Part().Ball(new(s * .08f, .14f, .04f), .055f, Glass);
        m.Part().At(b.Head.Turn(pitch: -.1f)).Cone(new(0, -.01f, .13f), new(0, -.01f, .155f), .27f, .25f, Robe, flat: 1)
            .Part(.02f).Cone(new(0, -.01f, .15f), new(0, -.01f, .27f), .17f, .15f, Robe, flat: 1, round: .02f);
        m.Knife(b);
        if (!b.Pose.HasThrown)
            m.Part(.02f).At(b.HeldOrDropped(b.HandL, new(-.36f, .42f, .06f))).Ball(new(0, .10f, .02f), .085f + .03f * b.Pose.Glow, Red)
                .Limb(new(0, .10f, .08f), new(0, .10f, .17f), .035f, .03f, Palette.Steel);
        m.At(b.HandL).Anchor("muzzle", new(0, .15f, .05f));
    }
}

/// <summary>Mr. Tillinghast, a boss: a dressing gown, hair on end, and a lamp on his forehead.</summary>
public sealed class Tillinghast : Humanoid
{
    public static readonly Cast Cast = new("tillinghast", ClipNotes: "Basic RangedAttack Cast Rage", new Tillinghast());
    static readonly Material Gown = new(Palette.Violet, Lift: .2f), Lamp = new(Palette.Eerie, Glow: 1, Lift: .25f), Hair = new(Palette.Bone, Lift: .05f);

    public override float Size => 1.08f;
    protected override Stance Stance => Stance.Rifle;
    protected override string Rages => "laugh";
    protected override string Falls => "reach";
    protected override Measures Measures { get; } = new(Hunch: .12f, Leg: .64f);

    // pointing
    protected override Pose Rest => new(HandR: new(.28f, .06f, -.32f), HandL: new(-.16f, .52f, .30f), Aim: new(0, .9f, -.3f))
    {
        FootR = new(.13f, -.16f, 0), FootL = new(-.12f, .16f, 0), Lean = -.10f, Nod = -.18f,
    };

    protected override Pose? OwnPose(string motion, float t) =>
        motion == "idle" ? Motions.Of(Rest, Stance, motion, t).Then(p => p with { HandL = p.HandL + new Vector3(0, 0, .05f * Sin(t * 4 * PI)) }) : null;

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Night, Palette.Blood);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.22f, .15f, .18f), Gown).At(b.Hips).Blob(new(0, 0, .08f), new(.17f, .14f, .18f), Gown);
        m.CoatTails(b, Gown, hem: .20f, new Material(Palette.Gold, Lift: -.08f));
        m.Part().At(b.Hips).Cone(new(0, 0, .09f), new(0, 0, .135f), .20f, .20f, Palette.Gold, flat: .85f);
        m.Part().At(b.Chest).Limb(new(0, .09f, .04f), new(0, .11f, -.14f), .07f, .03f, Palette.Bone);
        m.Sleeves(b, Gown, Palette.Skin, .10f);
        m.CoilRifle(b);
        m.Head(b, Palette.Skin, Palette.Violet[5], glow: 1);
        for (int i = 0; i < 9; i++)
        {
            float a = i * .7f;
            m.Part(.02f).At(b.Head).Limb(new(Sin(a) * .12f, -.06f + Cos(a) * .10f, .10f), new(Sin(a) * .25f, -.10f + Cos(a) * .16f, .28f + .05f * (i % 2)), .06f, .012f, Hair);
        }
        m.Part().At(b.Head).Cone(new(0, 0, .06f), new(0, 0, .10f), .20f, .20f, Palette.Leather).Part().Limb(new(0, .14f, .13f), new(0, .19f, .15f), .06f, .10f, Palette.Leather)
            .Part().Ball(new(0, .22f, .155f), .09f + .02f * b.Pose.Glow, Lamp);
        m.HandGlow(b, Palette.Violet);
        m.Part().At(b.HandR).Anchor("muzzle", new(0, .76f, .08f));
    }
}

/// <summary>The cultist with a trident: scales over a red robe, and a hat like the open mouth of a fish.</summary>
public sealed class CultistTrident : Humanoid
{
    public static readonly Cast[] Cast =
        [new("cultistdagontrident", ClipNotes: "Basic Melee Rage(AttackTrigger,OnRageEnd)", new CultistTrident()),
            new("passengertrident", ClipNotes: "Basic Melee Rage(AttackTrigger,OnRageEnd)", new CultistTrident { IsPassenger = true })];

    static readonly Material Scales = new(Palette.Teal, Gloss: .25f, Lift: .0f, Grain: p => .07f * Sin(p.Z * 50) * Sin(p.X * 40)), Steel = new(Palette.Gold, .4f, Lift: .02f);

    public bool IsPassenger { get; init; }
    protected override Stance Stance => Stance.Heavy;
    protected override string Rages => "chant";
    protected override string Falls => "dieback";

    // bent forward, the trident raised
    protected override Pose Rest => new(HandR: new(.32f, .02f, .34f), HandL: new(-.20f, .52f, -.06f), Aim: new(0, 1, -.42f))
    {
        FootR = new(.13f, -.18f, 0), FootL = new(-.13f, .18f, 0), Hips = new(0, 0, -.05f), Lean = .04f, Nod = .12f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var back = rest with { HandR = new(.34f, -.36f, .26f), HandL = new(-.18f, .54f, .12f), Aim = new(0, 1, -.05f), Lean = -.32f, Twist = -.5f, Hips = new(0, -.14f, -.04f) };
        var stab = rest with
        {
            HandR = new(.04f, .56f, .16f),
            HandL = new(-.34f, -.10f, .0f),
            Aim = new(0, 1, .22f),
            Lean = .46f,
            Twist = .4f,
            Hips = new(0, .22f, -.12f),
            FootL = new(-.13f, .38f, 0)
        };
        return motion == "melee" ? Motions.Strike(t, rest, back, stab) : null;
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Night, Palette.Leather, thick: .07f);
        m.Robe(b, new Material(Palette.Blood, Lift: -.10f), Steel, new Material(Palette.Corpse, Lift: .05f));
        m.Part(.04f).At(b.Chest).Cone(new(0, 0, -.16f), new(0, 0, .08f), .285f, .15f, Scales, flat: .74f, round: .03f);
        if (IsPassenger) m.LifeBelt(b);
        // an open fish's mouth for a hat
        m.Part(.04f).At(b.Head).Blob(new(0, -.01f, 0), new(.18f, .18f, .19f), Scales).Limb(new(0, -.01f, .12f), new(0, .02f, .34f), .15f, .05f, Scales)
            .Limb(new(0, 0, -.16f), new(0, 0, -.2f), .18f, .20f, Scales);
        m.Part().Blob(new(0, .12f, -.03f), new(.115f, .09f, .12f), new Material(Palette.Night, Lift: -.7f)).Mark(new(.05f, .22f, -.01f), Palette.Eerie[4], 1, 1, glow: 1)
            .Mark(new(-.05f, .22f, -.01f), Palette.Eerie[4], 1, 1, glow: 1);
        foreach (float s in (float[])[-1, 1])
            m.Part().Ball(new(s * .13f, .05f, .17f), .045f, Palette.Bone).Mark(new(s * .16f, .08f, .17f), Palette.Ink, 1, 1)
                .Part().Limb(new(s * .13f, -.03f, .05f), new(s * .24f, -.12f, .08f), .05f, .01f, new Material(Palette.Teal, Lift: .12f));
        m.Part().At(b.Held).Limb(new(0, -.44f, 0), new(0, .52f, 0), .026f, .026f, Palette.Wood).Part(.01f).Limb(new(0, .50f, -.13f), new(0, .50f, .13f), .03f, .03f, Steel);
        for (int i = -1; i <= 1; i++) m.Limb(new(0, .50f, i * .12f), new(0, .72f + (i == 0 ? .05f : 0), i * .13f), .026f, .006f, Steel);
    }
}

/// <summary>The heroes' doubles: their shapes and clothes without a face.</summary>
public sealed class Understudy(Creature hero) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("detectiveenemy", ClipNotes: "Basic Melee RangedAttack Grenade Flip(OnFlipEnd)", new Understudy(new Detective())),
        new("professorenemy", ClipNotes: "Basic RangedAttack", new Understudy(new Professor())),
        new("thiefenemy", ClipNotes: "Basic Melee Ranged EnterInvis(OnAnimEnd)=vanish Flip(OnFlipEnd)", new Understudy(new Thief())),
        new("witchenemy", ClipNotes: "Basic Cast Grenade", new Understudy(new Witch())),
    ];
    static readonly Dictionary<Ramp, Ramp> faded = [];

    public override float Size => hero.Size;
    public override Gait GaitOf(string motion) => hero.GaitOf(motion);

    public override void Build(Model m, Frame root, string clip, float t)
    {
        hero.Build(m, root, clip, t);
        foreach (ref var p in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(m.Prims)) p.Mat = p.Mat with { Ramp = Faded(p.Mat.Ramp) };
        for (int i = 0; i < m.Dots.Count; i++) m.Dots[i] = m.Dots[i] with { Colour = Palette.Blood[4], Glow = 1 };
    }

    static Ramp Faded(Ramp ramp)
    {
        lock (faded)
        {
            if (faded.TryGetValue(ramp, out var done)) return done;
            var shadow = ramp == Palette.Skin || ramp == Palette.Corpse ? Palette.Steel : Palette.Violet;
            return faded[ramp] = new(ramp.Name, string.Join(' ', ramp.Colours.Select((c, i) =>
                Hex(Rgba.Mix(c, shadow[Math.Max(0, i - 1)], shadow == Palette.Steel ? .9f : .62f)))));
        }
        static string Hex(uint c) => $"#{c & 255:x2}{c >> 8 & 255:x2}{c >> 16 & 255:x2}";
    }
}
