namespace Art.Creatures;

/// The Unclaimed: each still has the label on him.
public static class Label
{
    public static void ToeTag(this Model m, Body b) => m.Part().At(b.Chest).Limb(new(-.10f, .16f, .05f), new(-.07f, .19f, -.03f), .01f, .01f, Palette.Felt)
        .Part().Box(new(-.06f, .20f, -.09f), new(.08f, .03f, .11f), new Material(Palette.Bone, Lift: .1f));
}

public sealed class Skeleton : Humanoid
{
    public static readonly Cast Cast = new("skeleton", "Buried~ Spawn Idle~ Move~ Hit Melee:0 Melee:1=heavy Rage Die:0 Die:1=dieback", new Skeleton());
    static readonly Material Hole = new(Palette.Night, Lift: -.7f), Shroud = new(Palette.Violet, Lift: -.22f);

    protected override Stance Stance => Stance.Claws;
    protected override Measures Measures { get; } = new(Hunch: .12f);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Bone, Palette.Bone, .044f);
        m.Part(.03f).At(b.Hips).Blob(new(0, 0, .02f), new(.14f, .09f, .07f), Palette.Bone).LimbWorld(b.Hips.O, b.Chest.O, .04f, .04f, Palette.Bone);
        m.Part().At(b.Chest).Blob(new(0, 0, -.10f), new(.16f, .10f, .16f), Hole);
        for (int i = 0; i < 4; i++) m.Part().Cone(new(0, 0, -.235f + i * .085f), new(0, 0, -.20f + i * .085f), .155f + .018f * i, .155f + .018f * i, Palette.Bone, .7f);
        m.Arms(b, Palette.Bone, Palette.Bone, .044f, .06f);
        m.Claws(b, Palette.Bone, .9f);
        // what is left of a shroud
        m.Part(.05f).At(b.Chest).Limb(new(-.19f, -.05f, .05f), new(.19f, -.05f, .05f), .07f, .07f, Shroud)
            .Limb(new(0, -.10f, .02f), new(b.Pose.Drag.X, -.18f + b.Pose.Drag.Y, -.42f), .12f, .09f, Shroud);
        // skull, jaw
        m.Part(.03f).At(b.Head).Blob(default, new(.18f, .19f, .185f), Palette.Bone).Part(.02f).Blob(new(0, .11f, -.14f - .05f * b.Pose.Glow), new(.11f, .09f, .06f), Palette.Bone);
        m.Part().Blob(new(0, .19f, -.06f), new(.022f, .03f, .035f), Hole);
        foreach (float s in (float[])[-1, 1])
            m.Part().At(b.Head).Blob(new(s * .078f, .15f, 0), new(.055f, .05f, .06f), Hole).Mark(new(s * .078f, .22f, 0), Palette.Eerie[4], 1, 1, 1);
        m.ToeTag(b);
    }
}

/// Slow, in the gown that they lent him.
public sealed class Zombie : Humanoid
{
    public static readonly Cast Cast = new("slowzombie", Skeleton.Cast.Notes, new Zombie());
    static readonly Material Rot = new(Palette.Corpse, Lift: .03f), Gown = new(Palette.Bone, Lift: -.10f, Grain: p => Sin(p.X * 23) * Sin(p.Z * 19) > .62f ? -.2f : 0);

    protected override Stance Stance => Stance.Claws;
    protected override Measures Measures { get; } = new(Hunch: .28f);
    protected override bool Walks => true;

    protected override Pose Animate(string clip, float t)
    {
        var p = base.Animate(clip, t);
        return clip == "walk" ? p with { Lean = .12f, Tilt = .10f * Sin(t * 2 * PI) } : p with { Tilt = p.Tilt + .08f };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Rot, Rot, .085f);
        m.Torso(b, Gown);
        m.Tails(b, Gown, .34f, wide: .15f);
        m.Part(.04f).LimbWorld(b.ShoulderR, b.ElbowR, .09f, .085f, Gown).Part(.04f).LimbWorld(b.ShoulderL, Lerp(b.ShoulderL, b.ElbowL, .5f), .09f, .09f, Gown);
        m.Arms(b, Rot, Rot, .068f, .08f);
        m.Anchor("tip", default);
        m.Part(.02f).At(b.Chest).Blob(new(.06f, .12f, -.14f), new(.08f, .06f, .09f), Palette.Blood); // the wound
        m.Head(b, Rot, Palette.Flame[4], glow: 1);
        m.Part(.03f).At(b.Head).Blob(new(-.06f, -.06f, .10f), new(.16f, .16f, .11f), new Material(Palette.Felt, Lift: -.2f)); // hair on one side
        m.Part().Blob(new(.02f, .165f, -.125f), new(.075f, .05f, .03f + .04f * b.Pose.Glow), new Material(Palette.Blood, Lift: -.4f));
        m.ToeTag(b);
    }
}

/// Swollen and about to burst, or in an apron and merely heavy.
public sealed class FatZombie(bool bursts) : Humanoid
{
    public static readonly Cast[] Cast = [new("fatzombie", Skeleton.Cast.Notes, new FatZombie(bursts: true)), new("fatzombie2", Skeleton.Cast.Notes, new FatZombie(bursts: false))];
    static readonly Material Rot = new(Palette.Corpse, Lift: -.02f), Boil = new(Palette.Moss, .4f, .4f, .12f), Apron = new(Palette.Leather, Lift: -.06f);

    public override float Size => 1.15f;
    protected override Stance Stance => Stance.Claws;
    protected override bool Rakes => false;
    protected override bool Walks => true;
    protected override Measures Measures { get; } = new(Leg: .46f, Shoulders: .31f, Hips: .15f, Hunch: .14f, Neck: .02f);

    protected override Pose Animate(string clip, float t) => base.Animate(clip, t) is var p && clip == "walk" ? p with { Lean = .05f, Tilt = .14f * Sin(t * 2 * PI) } : p;

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Palette.Night, Rot, .12f);
        float breath = 1 + .15f * b.Pose.Glow;
        m.Part(.12f).At(b.Chest).Blob(new(0, 0, -.06f), new(.30f, .22f, .20f), Rot).At(b.Hips).Blob(new(0, .08f, .16f), new(.31f * breath, .30f * breath, .27f * breath), Rot);
        if (bursts)
            foreach (var (x, y, z,
                r) in new[] { (.12f, .33f, .20f, .08f), (-.14f, .32f, .10f, .10f), (.02f, .36f, .05f, .06f), (-.27f, .14f, .24f, .07f), (.27f, .12f, .12f, .08f),
                (.20f, -.16f, .24f, .08f), (-.18f, -.20f, .18f, .09f), (.29f, .20f, .22f, .10f), (-.30f, .20f, .02f, .09f), (.22f, .28f, .02f, .07f), (-.24f, .27f, .26f, .07f) })
                m.Part(.02f).At(b.Hips).Ball(new(x * breath, y * breath, z), r * (.9f + .4f * b.Pose.Glow), Boil);
        else
        {
            m.Part(.05f).At(b.Hips).Limb(new(0, .20f, .30f), new(0, .30f, .12f), .14f, .17f, Apron)
                .Limb(new(0, .30f, .12f), new(b.Pose.Drag.X, .20f + b.Pose.Drag.Y, -.24f), .17f, .16f, Apron);
            m.Part().Blob(new(.05f, .43f, .14f), new(.08f, .05f, .07f), Palette.Blood).Part().Blob(new(-.08f, .36f, -.06f), new(.05f, .05f, .06f), Palette.Blood);
        }
        m.Arms(b, Rot, Rot, .105f, .10f);
        m.Anchor("tip", default);
        m.Head(b, Rot, Palette.Flame[4], .17f, 1);
        // chins
        m.Part(.05f).At(b.Head).Blob(new(0, .04f, -.16f), new(.19f, .17f, .09f), Rot).Part().Blob(new(0, .17f, -.10f), new(.075f, .05f, .025f + .04f * b.Pose.Glow),
            new Material(Palette.Blood, Lift: -.4f));
        if (bursts) m.Part(.03f).At(b.Head).Ball(new(.08f, -.02f, .13f), .07f, Boil).Ball(new(-.11f, .05f, .08f), .05f, Boil);
        else m.Part(.03f).At(b.Head.Turn(pitch: -.1f)).Cone(new(0, 0, .09f), new(0, 0, .17f), .17f, .19f, Palette.Pale, 1, .03f); // a butcher's cap
    }
}
