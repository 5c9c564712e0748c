namespace Art.Creatures;

/// <summary>The serpent guard: two gold collars, a curved sword, and a fan.</summary>
public sealed class SerpentGuard : Naga
{
    public static readonly Cast Cast = new("serpentmelee", ClipNotes: "Basic Melee Rage", new SerpentGuard());
    static readonly Material Scale = new(Palette.Moss, Gloss: .2f, Lift: -.08f, Grain: p => .05f * Sin(p.Z * 45 + p.Y * 45)), Belly = new(Palette.Bone, Lift: -.06f),
        Gold = new(Palette.Gold, Gloss: .4f), Feather = new(Palette.Blood, Lift: .08f), Quill = new(Palette.Bone, Lift: .02f);

    protected override Stance Stance => Stance.Blade;
    protected override string Strikes => "backhand";
    protected override string Falls => "spin";
    protected override string Rages => "dare";

    // the fan in front, the sword behind his back
    protected override Pose Rest => new(HandR: new(.30f, -.34f, -.06f), HandL: new(-.16f, .44f, -.24f), Aim: new(0, -.55f, .8f))
    {
        Hips = new(0, -.06f, .06f), Lean = -.10f, Nod = .02f,
    };

    protected override void Dress(Model m, Body b)
    {
        Fan(m, b);
        Tail(m, b, Scale, Belly);
        m.Torso(b, Scale, .19f);
        m.Part(.02f).At(b.Chest).Blob(new(0, .07f, -.10f), new(.13f, .09f, .15f), Belly).Part().Cone(new(0, 0, -.02f), new(0, 0, .05f), .25f, .17f, Gold, flat: .75f, round: .02f);
        m.Arms(b, Scale, Scale, thick: .066f, fist: .066f);
        foreach (var (el, ha) in new[] { (b.ElbowR, b.HandR.O), (b.ElbowL, b.HandL.O) }) m.Part().LimbWorld(Lerp(el, ha, .45f), Lerp(el, ha, .7f), .082f, .08f, Gold);
        m.Sickle(b);
        Cobra(m, b, Scale, Belly, Palette.Flame[1]);
    }

    /// <summary>Draws a fan: seven feathers on a pole, broad to the viewer from every side.</summary>
    static void Fan(Model m, Body b)
    {
        float sway = .10f * Sin(b.Pose.Time * 2 * PI);
        // he holds it upright; in death it falls flat on the floor
        var at = b.HeldOrDropped(new Frame(b.HandL.O, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ).Turn(roll: sway + .10f), new(-.60f, .20f, .05f), pitch: -1.5f, yaw: -.5f);
        m.Part().At(at).Limb(new(0, 0, -.46f), new(0, 0, .52f), .022f, .022f, Gold).Part().Ball(new(0, 0, .52f), .06f, Gold);
        for (int i = -3; i <= 3; i++)
        {
            float a = i * .40f;
            m.Part(.01f).Limb(new(.06f * Sin(a), 0, .54f + .06f * Cos(a)), new(.33f * Sin(a), 0, .54f + .34f * Cos(a)), .040f, .068f, i % 2 == 0 ? Feather : Quill);
        }
    }
}

/// <summary>The serpents' mage: dark cloth, and a staff with a snake.</summary>
public sealed class SerpentMage : Naga
{
    public static readonly Cast Cast = new("serpentmage", ClipNotes: "Basic Cast", new SerpentMage());
    static readonly Material Scale = new(Palette.Teal, Gloss: .2f, Lift: -.02f), Belly = new(Palette.Bone, Lift: -.04f), Cloth = new(Palette.Violet, Lift: -.12f),
        Gold = new(Palette.Gold, Gloss: .4f), Orb = new(Palette.Moss, Glow: 1, Lift: .2f);

    protected override Stance Stance => Stance.Staff;
    protected override string Falls => "clutch";

    // reared up as high as he goes; the staff is planted an arm's length away, and the other hand is behind his back
    protected override Pose Rest => new(HandR: new(.16f, .56f, -.26f), HandL: new(-.16f, -.26f, -.24f), Aim: new(0, .34f, 1))
    {
        Hips = new(0, -.10f, .26f), Lean = -.12f, Nod = .20f,
    };

    protected override void Dress(Model m, Body b)
    {
        Tail(m, b, Scale, Belly, .14f);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.08f), new(.21f, .145f, .19f), Cloth).At(b.Hips)
            .Cone(new(0, 0, .14f), new(b.Pose.Drag.X, b.Pose.Drag.Y, -.20f), .16f, .25f, Cloth, flat: .9f, round: .02f);
        m.Part().Cone(new(0, 0, .10f), new(0, 0, .14f), .185f, .185f, Gold, flat: .85f);
        m.Sleeves(b, Cloth, Scale, .12f);
        m.Staff(b, Palette.Gold, Orb);
        m.HandGlow(b, Palette.Moss);
        m.Part().At(b.HandR).Anchor("muzzle", new(0, .54f, 0));
        Cobra(m, b, Scale, Belly, Palette.Flame[3], 1.2f);
        // a crest behind his head, which is seen from the side
        m.Part(.03f).At(b.Head).Limb(new(0, -.12f, .06f), new(0, -.26f, -.10f), .05f, .07f, Scale).Limb(new(0, -.26f, -.10f), new(0, -.14f, -.30f), .07f, .05f, Scale);
        m.Part(.02f).At(b.Head).Cone(new(0, 0, .12f), new(0, 0, .16f), .13f, .13f, Gold).Limb(new(0, .10f, .14f), new(0, .13f, .27f), .03f, .012f, Gold);
    }
}

/// <summary>The Previous Tenant, a boss: a serpent queen twice a man's height with an axe she was buried with.</summary>
public sealed class SerpentQueen : Naga
{
    public static readonly Cast Cast = new("serpentbig", ClipNotes: "Basic Melee+11 MeleeHeavy+11 Rage", new SerpentQueen());
    static readonly Material Scale = new(Palette.Blood, Gloss: .25f, Lift: .0f, Grain: p => .05f * Sin(p.Z * 45 + p.Y * 45)), Belly = new(Palette.Gold, Gloss: .1f, Lift: .02f),
        Gold = new(Palette.Gold, Gloss: .4f), Linen = new(Palette.Bone, Lift: -.04f);

    public override float Size => 1.9f;
    protected override Stance Stance => Stance.Heavy;
    protected override string Strikes => "sweep";
    protected override Measures Measures { get; } = new(Leg: .62f, Shoulders: .25f, Arm: .56f);

    // the axe on her shoulder, one open hand
    protected override Pose Rest => new(HandR: new(.24f, .04f, .04f), HandL: new(-.16f, .56f, -.20f), Aim: new(0, -.70f, .72f))
    {
        Lean = -.06f, Nod = .06f, Hips = new(0, -.04f, .04f),
    };

    protected override void Dress(Model m, Body b)
    {
        Tail(m, b, Scale, Belly, .17f, 1.5f);
        m.Torso(b, Scale, .19f);
        for (int i = 0; i < 3; i++) m.Part().At(b.Chest).Cone(new(0, 0, -.20f + i * .07f), new(0, 0, -.17f + i * .07f), .215f, .22f, Linen, flat: .72f);
        m.Part().Cone(new(0, 0, .0f), new(0, 0, .07f), .27f, .16f, Gold, flat: .75f, .02f).Part().Ball(new(0, .19f, .02f), .04f, new Material(Palette.Eerie, Gloss: .3f, .8f));
        m.Arms(b, Scale, Scale, thick: .062f, fist: .058f);
        m.Claws(b, Gold, size: 1.25f);
        foreach (var (elbow, hand) in ((Vector3, Vector3)[])[(b.ElbowR, b.HandR.O), (b.ElbowL, b.HandL.O)])
            m.Part().LimbWorld(Lerp(elbow, hand, .45f), Lerp(elbow, hand, .72f), .080f, .086f, Gold);
        m.Part().At(b.Held).Limb(new(0, -.42f, 0), new(0, .62f, 0), .03f, .03f, Palette.Wood);
        var blade = new Material(Palette.Steel, Gloss: .4f, Lift: .05f);
        foreach (float s in (float[])[-1, 1]) // two crescents
        {
            m.Part(.05f);
            for (int i = -2; i <= 2; i++) m.Limb(new(0, .50f, s * .05f), new(0, .50f + .085f * i, s * (.27f - .018f * i * i)), .030f, .040f, blade);
        }
        m.Anchor("tip", new(0, .55f, .2f));
        Cobra(m, b, Scale, Belly, Palette.Eerie[4], 1.3f);
        for (int i = -2; i <= 2; i++) m.Part().At(b.Head).Limb(new(i * .06f, 0, .12f), new(i * .10f, -.02f, .30f - .03f * Math.Abs(i)), .028f, .01f, Gold); // a crown of rays
    }
}

/// <summary>The salamander: a lizard that keeps its own fire along the back.</summary>
public sealed class Salamander : Quadruped
{
    public static readonly Cast Cast = new("salamandra", ClipNotes: "Basic Melee Ranged~", new Salamander());
    static readonly Material Hot = new(Palette.Flame, Gloss: .3f, Lift: -.42f), Cold = new(Palette.Blood, Gloss: .3f, Lift: -.12f), Belly = new(Palette.Ochre, Lift: -.10f),
        Spots = new(Palette.Night, Gloss: .3f, Lift: -.1f), Fire = new(Palette.Flame, Glow: 1, Lift: .12f);

    public override float Size => 1.15f;
    protected override float Length => .62f;
    protected override float Leg => .26f;
    protected override float Wide => .27f;

    protected override Act Moves(string motion, float t) => motion == "melee" ? BeastMotions.Whip(t) : base.Moves(motion, t);

    protected override void Dress(Model m, Beast b)
    {
        Material skin = b.Act.Fall > .9f ? Cold : Hot with { Lift = Hot.Lift - .34f * b.Act.Fall }; // it goes out
        for (int i = 0; i < 4; i++) m.Part(.03f).LimbWorld(b.Hocks[i], b.Paws[i].O, .085f, .05f, skin).Part().At(b.Paws[i]).Blob(new(0, .05f, 0), new(.075f, .09f, .035f), Spots);
        m.Tentacle(b.Rump.Move(0, -.20f, .0f).Turn(.15f, PI), .95f, .13f, .15f, b.Sway * 2 + .5f, b.Act.Phase, skin);
        m.Part(.10f).At(b.Rump).Blob(new(0, .02f, .02f), new(.21f, .30f, .16f), skin).At(b.Chest).Blob(new(0, -.08f, .02f), new(.21f, .28f, .17f), skin);
        m.Part(.02f).At(b.Rump).Blob(new(0, .06f, -.05f), new(.15f, .26f, .12f), Belly).At(b.Chest).Blob(new(0, -.08f, -.05f), new(.15f, .24f, .13f), Belly);
        m.Part(.05f).At(b.Head).Blob(new(0, .08f, .0f), new(.17f, .20f, .11f), skin).Limb(new(0, .16f, .02f), new(0, .34f, 0), .12f, .08f, skin)
            .Part(.02f).Limb(new(0, .12f, -.07f), new(0, .32f, -.08f - .14f * b.Bite), .09f, .06f, Spots);
        for (int i = 0; i < 6; i++)
        {
            Vector3 at = Lerp(b.Rump.Point(new(0, -.18f, .14f)), b.Chest.Point(new(0, .08f, .16f)), i / 5f);
            float h = (.12f + .05f * Sin(b.Act.Phase * 2 + i * 2) + .10f * b.Act.Glow) * (1 - .8f * b.Act.Fall);
            m.Part(.02f).LimbWorld(at, at + Vector3.UnitZ * h - b.Root.Y * (.05f + .08f * b.Act.Stride), .05f, .01f, Fire);
        }
        foreach (float s in (float[])[-1, 1])
            m.Part().At(b.Chest).Ball(new(s * .17f, -.10f, .10f), .045f, Spots).Ball(new(s * .15f, -.26f, .12f), .035f, Spots).At(b.Head)
                .Mark(new(s * .13f, .20f, .08f), Palette.Eerie[4], 2, 1, glow: 1);
        if (b.Act.Glow > .2f) m.Part().At(b.Head).Ball(new(0, .36f, -.05f), .04f + .06f * b.Act.Glow, Fire);
    }
}

/// <summary>A leech: flat and striped, with a sucker at each end.</summary>
public sealed class Leech : Creature
{
    public static readonly Cast Cast = new("slugparasite", Parasite.Cast.ClipNotes, new Leech());
    static readonly Material Skin = new(Palette.Moss, Gloss: .5f, Lift: -.10f), Stripe = new(Palette.Gold, Gloss: .3f, .3f, -.06f), Sucker = new(Palette.Bone, .2f, Lift: -.02f);

    const int Rings = 11;

    public override float Size => .6f;

    /// <summary>Lets it move like a looper: the tail comes up to the head, and then the head goes on.</summary>
    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = clip == "melee1" ? BeastMotions.Gnaw(t) : Act.Of(clip, t);
        if (act.Sink > 1) return; // it is under the floor
        float walk = act.Stride * (.5f - .5f * Cos(act.Phase)), life = 1 - act.Fall;
        float loop = Max(walk, Math.Clamp(1.6f * Abs(act.Rear) + 2 * Max(0, -act.Forward), 0, 1)) * life,
            length = 1.15f - .42f * loop + .3f * Max(0, act.Forward);
        var p = new Vector3[Rings];
        for (int i = 0; i < Rings; i++)
        {
            float u = i / (Rings - 1f), wave = clip == "idle" ? .05f * Sin(act.Phase - u * 5) : .03f * Sin(act.Phase * 2 - u * 6) * life;
            float winding = .16f * Sin(u * 5.5f + act.Phase * .5f) * (1 - loop), hump = (.10f + .50f * loop) * Sin(u * PI) * life, rearing = .5f * act.Rear * u * u;
            p[i] = root.Point(new(winding + .05f * act.Shake, (u - .5f) * length + act.Forward * .5f, .07f + act.Up + hump + wave * u + rearing));
        }
        m.Part(.05f);
        Frame Ring(int i) => Frame.Look(p[i], p[Math.Min(i + 1, Rings - 1)] - p[Math.Max(i - 1, 0)], Vector3.UnitZ);
        float Wide(int i) => .10f + .17f * Sin(PI * (.12f + .80f * i / (Rings - 1f)));
        for (int i = 0; i < Rings; i++) m.At(Ring(i)).Blob(default, new(Wide(i), .11f, .075f), Skin);
        foreach (float s in (float[])[-1, 0, 1])
        {
            m.Part();
            for (int i = 1; i < Rings - 1; i++)
                m.LimbWorld(Ring(i - 1).Point(new(s * Wide(i - 1) * .62f, 0, .062f)), Ring(i).Point(new(s * Wide(i) * .62f, 0, .062f)), .028f, .028f,
                    Stripe with { Lift = s == 0 ? -.2f : -.02f });
        }
        foreach (int end in (int[])[0, Rings - 1]) // the mouth opens; the other end only holds on
        {
            float open = end > 0 ? .06f * act.Bite : 0;
            var at = Ring(end).Turn(pitch: end > 0 ? .5f - act.Bite * .5f : PI - .6f).Move(0, .06f, 0);
            m.Part().At(at).Cone(new(0, 0, 0), new(0, .05f, 0), .10f, .19f + open, Sucker)
                .Part().Cone(new(0, .045f, 0), new(0, .065f, 0), .12f + open, .12f + open, new Material(Palette.Blood, Lift: -.3f));
            if (end == 0) continue;
            foreach (float a in (float[])[.5f, 2.6f, 4.7f]) m.Mark(new(Sin(a) * .08f, .09f, Cos(a) * .08f), Palette.Bone[5]);
        }
        m.At(Ring(Rings - 1)).Anchor("head", default).Anchor("muzzle", new(0, .3f, 0));
    }
}
