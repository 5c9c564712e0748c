namespace Art.Creatures;

/// <summary>The Black Pharaoh, a boss: black skin, everything else gold.</summary>
public sealed class BlackPharaoh : Humanoid
{
    public static readonly Cast Cast = new("blackpharaoh", ClipNotes: "Basic Spell1 Spell2", new BlackPharaoh());
    static readonly Material Skin = new(Palette.Night, Gloss: .5f, Lift: -.16f), Gold = new(Palette.Gold, Gloss: .5f, Lift: .02f), Linen = new(Palette.Bone, Lift: .02f),
        Blue = new(Palette.Violet, Gloss: .2f, Lift: -.02f), Crimson = new(Palette.Blood, Gloss: .2f, Lift: .06f);

    public override float Size => 1.25f;
    protected override Stance Stance => Stance.Staff;
    protected override string Falls => "bow";
    protected override Measures Measures { get; } = new(Leg: .72f, Arm: .60f, Shoulders: .24f, Neck: .10f);

    // one hand beckons, the other one forbids
    protected override Pose Rest => new(HandR: new(.26f, .52f, -.02f), HandL: new(-.30f, -.46f, .16f), Aim: new(0, .02f, 1))
    {
        FootR = new(.08f, -.20f, 0), FootL = new(-.08f, .22f, 0), Nod = -.06f, Lean = -.02f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var raise = rest with { HandR = new(.22f, .16f, .50f), HandL = new(-.30f, .34f, .40f), Lean = -.20f, Nod = -.3f, Hips = new(0, -.04f, .03f), Glow = .8f };
        var strike = rest with
        {
            HandR = new(.18f, .56f, .06f),
            HandL = new(-.30f, -.36f, .20f),
            Aim = new(0, .55f, 1),
            Lean = .18f,
            Hips = new(0, .14f, -.06f),
            FootL = new(-.08f, .36f, 0),
            Glow = 1
        };
        // a bow
        var bow = rest with
        {
            HandL = new(-.02f, .26f, -.20f),
            Lean = .62f,
            Nod = .35f,
            Hips = new(0, -.08f, -.04f),
            FootR = new(.08f, -.12f, 0),
            FootL = new(-.08f, .20f, 0)
        };
        var low = bow with { Hips = new(0, -.06f, -.42f), Lean = .90f, Nod = .5f, HandR = new(.20f, .30f, -.10f), FootR = new(.10f, -.34f, .02f), FootL = new(-.12f, .14f, 0) };
        return motion switch
        {
            // a bow that ends on the floor
            "bow" => Motions.Keys(t, (0, rest with { Lean = -.30f, Nod = -.3f, Hips = new(0, -.08f, -.06f) }), (.26f, bow), (.42f, bow), (.72f, low), (1, low)),
            "cast" or "cast1" or "cast2" => Motions.Keys(t, (0, rest), (.22f, raise), (.5f, raise with { Glow = 1 }), (.62f, strike), (.74f, strike), (.86f, bow),
                (.92f, bow), (1, rest)),
            // he glides
            "run" or "walk" => Motions.Of(rest, Stance, "walk", t) with { HandR = rest.HandR, HandL = rest.HandL, Lean = -.03f, Twist = 0 },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Skin, Gold, thick: .07f);
        m.Torso(b, Skin, .19f);
        m.CoatTails(b, Linen, hem: .26f, Gold, wide: .14f);
        m.Part(.02f).At(b.Hips).Limb(new(0, .14f, .08f), new(b.Pose.Drag.X, .24f + b.Pose.Drag.Y * .5f, -.30f), .05f, .07f, Blue);
        m.Part().Cone(new(0, 0, .08f), new(0, 0, .13f), .195f, .195f, Gold, flat: .85f);
        m.Part().At(b.Chest).Cone(new(0, 0, -.04f), new(0, 0, .06f), .27f, .15f, Gold, flat: .75f, .02f).Part().Cone(new(0, 0, -.07f), new(0, 0, -.03f), .285f, .28f, Blue, .75f);
        m.Arms(b, Skin, Skin, thick: .066f, fist: .066f);
        foreach (var (el, ha) in new[] { (b.ElbowR, b.HandR.O), (b.ElbowL, b.HandL.O) }) m.Part().LimbWorld(Lerp(el, ha, .5f), Lerp(el, ha, .72f), .08f, .08f, Gold);
        m.Part().At(b.Held).Limb(new(0, -.56f, 0), new(0, .46f, 0), .026f, .026f, Gold).Part(.02f).Limb(new(0, .46f, 0), new(0, .52f, .12f), .035f, .02f, Gold)
            .Part().Ball(new(0, .55f, .02f), .05f + .03f * b.Pose.Glow, new Material(Palette.Flame, Glow: 1, Lift: .2f));
        m.Part(.03f).At(b.Head).Blob(default, new(.155f, .17f, .18f), Skin).Blob(new(0, .11f, -.10f), new(.09f, .07f, .08f), Skin);
        m.Part(.04f).Blob(new(0, -.05f, .05f), new(.20f, .17f, .17f), Gold).Limb(new(.17f, -.02f, -.02f), new(.20f, .04f, -.26f), .07f, .055f, Gold)
            .Limb(new(-.17f, -.02f, -.02f), new(-.20f, .04f, -.26f), .07f, .055f, Gold);
        for (int i = 0; i < 3; i++) m.Part().Cone(new(0, -.03f, .02f + i * .07f), new(0, -.03f, .045f + i * .07f), .205f - .025f * i, .20f - .025f * i, Blue);
        m.Part().Limb(new(0, .15f, .12f), new(0, .20f, .22f), .025f, .015f, Gold).Part().Limb(new(0, .15f, -.17f), new(0, .17f, -.30f), .028f, .02f, Gold);
        // both crowns, one in the other
        m.Part(.03f).Cone(new(0, -.06f, .15f), new(0, -.16f, .54f), .15f, .075f, Linen, flat: 1, round: .03f).Part(.02f).Ball(new(0, -.16f, .56f), .085f, Linen)
            .Part(.01f).Cone(new(0, -.05f, .14f), new(0, -.07f, .27f), .19f, .205f, Crimson).Limb(new(0, -.20f, .22f), new(0, -.27f, .58f), .06f, .035f, Crimson);
        m.Mark(new(.055f, .18f, .01f), Palette.Flame[5], 2, 1, glow: 1).Mark(new(-.055f, .18f, .01f), Palette.Flame[5], 2, 1, glow: 1);
        m.HandGlow(b, Palette.Flame);
        m.Part().At(b.HandR).Anchor("muzzle", new(0, .55f, 0));
    }
}

/// <summary>A king without feet, one of seven.</summary>
public sealed class FootlessKing : Humanoid
{
    public static readonly Cast Cast = new("footlessking", ClipNotes: "Basic Rage=special", new FootlessKing());
    static readonly Material Stone = new(Palette.Midnight, Gloss: .2f, Lift: .16f), Face = new(Palette.Midnight, Gloss: .2f, Lift: .28f), Gold = new(Palette.Gold, .5f, Lift: .02f),
        Ochre = new(Palette.Ochre, Lift: .04f), Mist = new(Palette.Frost, Glow: .35f, Lift: -.1f);

    public override float Size => 1.16f;
    protected override Measures Measures { get; } = new(Leg: .62f, Shoulders: .25f);

    protected override void Dress(Model m, Body b)
    {
        var (dx, dy) = (b.Pose.Drag.X, b.Pose.Drag.Y);
        // below the hips the body thins out into mist
        m.Part(.05f).At(b.Hips).Cone(new(0, 0, .14f), new(dx * .6f, dy * .6f, -.28f), .20f, .17f, Stone, flat: .9f)
            .Part(.04f).Cone(new(dx * .6f, dy * .6f, -.26f), new(dx * 1.5f, dy * 1.6f - .05f, -.54f), .165f, .02f, Mist, flat: .9f);
        m.Part().Cone(new(0, 0, .06f), new(0, 0, .13f), .215f, .21f, Ochre, flat: .9f);
        m.Torso(b, Stone, .20f);
        m.Part().At(b.Chest).Cone(new(0, 0, -.02f), new(0, 0, .08f), .28f, .16f, Ochre, flat: .75f, round: .02f)
            .Part().Cone(new(0, 0, -.05f), new(0, 0, -.01f), .29f, .285f, Gold, flat: .75f);
        foreach (int s in (int[])[-1, 1]) // folded arms
            m.Part(.02f).At(b.Chest).Limb(new(s * .24f, .02f, .04f), new(s * .20f, .14f, -.16f), .07f, .065f, Stone)
                .Limb(new(s * .20f, .14f, -.16f), new(-s * .10f, .22f, -.04f), .065f, .055f, Stone)
                .Part().Limb(new(-s * .10f, .25f, -.10f), new(-s * .26f, .24f, .22f), .022f, .022f, Gold);
        m.Part(.03f).At(b.Head).Blob(default, new(.15f, .16f, .18f), Face).Part(.04f).Blob(new(0, -.05f, .05f), new(.20f, .17f, .17f), Ochre)
            .Limb(new(.17f, -.02f, -.02f), new(.20f, .04f, -.26f), .07f, .055f, Ochre).Limb(new(-.17f, -.02f, -.02f), new(-.20f, .04f, -.26f), .07f, .055f, Ochre);
        m.Part().Limb(new(0, .14f, -.17f), new(0, .16f, -.30f), .028f, .02f, Gold).Part().Limb(new(0, .15f, .12f), new(0, .20f, .24f), .03f, .016f, Gold);
        m.Mark(new(.055f, .17f, .01f), Palette.Frost[5], 2, 1, glow: 1).Mark(new(-.055f, .17f, .01f), Palette.Frost[5], 2, 1, glow: 1);
    }
}
