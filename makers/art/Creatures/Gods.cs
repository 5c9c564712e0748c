namespace Art.Creatures;

/// What came with the stars, or was born in the sea, and has hands: head full of feelers, claws, wings too small to use.
public sealed class StarSpawn(bool dentist, bool reads = false) : Humanoid
{
    static readonly Material Gilt = new(Palette.Gold, .5f, .35f, .20f), Card = new(Palette.Bone, Lift: .12f);

    public static readonly Cast[] Cast =
    [
        new("starspawn", "B Melee Jump Ranged~ Rage", new StarSpawn(dentist: false)),
        new("starspawnboss", "B Melee Jump Ranged~ Rage", new StarSpawn(dentist: true)),
        new("librarian", "B Melee Jump Ranged~ Rage", new StarSpawn(dentist: false, reads: true)),
    ];

    readonly Material skin = dentist ? new(Palette.Teal, .45f, Lift: .04f) : new(Palette.Moss, .4f, Lift: -.14f),
        web = dentist ? new(Palette.Pale, Lift: .0f) : new(Palette.Teal, Lift: -.06f);

    public override float Size => dentist ? 1.7f : 1.4f;
    public override int Canvas => 260;
    protected override Stance Stance => Stance.Claws;
    protected override bool Walks => true;
    protected override Measures Measures { get; } = new(Arm: .66f, Shoulders: .32f, Hunch: .30f, Leg: .56f, Hips: .13f, Neck: .0f);

    protected override void Dress(Model m, Body b)
    {
        m.BatWings(b.Chest.Move(0, -.16f, .04f), .72f, -.1f + .6f * b.Pose.Glow, .25f, skin, web);
        m.Legs(b, skin, skin, .115f);
        m.Part(.08f).At(b.Chest).Blob(new(0, 0, -.05f), new(.31f, .22f, .23f), skin).At(b.Hips).Blob(new(0, .06f, .12f), new(.26f, .22f, .22f), skin)
            .Part(.02f).Blob(new(0, .17f, .13f), new(.18f, .14f, .17f), new Material(Palette.Bone, Lift: -.08f));
        m.Arms(b, skin, skin, .10f, .10f);
        m.Claws(b, Palette.Bone, 1.3f);
        if (dentist) // a mirror on his forehead, a bib for you
        {
            m.Part(.02f).At(b.Chest).Limb(new(0, .18f, .04f), new(0, .27f, -.22f), .13f, .15f, new Material(Palette.Bone, Lift: .16f));
            m.Part().At(b.Head).Cone(new(0, 0, .08f), new(0, 0, .12f), .235f, .235f, Palette.Leather)
                .Part().Limb(new(0, .20f, .14f), new(0, .23f, .14f), .10f, .10f, new Material(Palette.Flame, .5f, .9f, .3f));
        }
        if (reads) Librarian(m, b);
        m.Feelers(b, skin, 7, 1);
        if (reads)
        {
            foreach (int s in (int[])[-1, 1]) // pince-nez, and what is behind it
                m.Part(.004f).At(b.Head).Cone(new(s * .115f, .185f, .05f), new(s * .115f, .225f, .05f), .095f, .095f, Gilt)
                    .Part(.004f).Cone(new(s * .115f, .215f, .05f), new(s * .115f, .24f, .05f), .068f, .068f, new Material(Palette.Frost, .8f, Glow: .55f, Lift: .1f));
            m.Part(.004f).Limb(new(-.03f, .23f, .07f), new(.03f, .23f, .07f), .018f, .018f, Gilt)
                .Part(.004f).Limb(new(.20f, .19f, .03f), new(.25f, .04f, -.30f), .012f, .012f, Gilt);
        }
        m.Mark(new(.11f, .18f, .05f), dentist ? Palette.Flame[5] : Palette.Gold[4], 2, 2, 1).Mark(new(-.11f, .18f, .05f), dentist ? Palette.Flame[5] : Palette.Gold[4], 2, 2, 1);
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.1f));
    }

    /// A waistcoat that nobody has buttoned since the flood, sleeve guards, and the card index under one arm.
    static void Librarian(Model m, Body b)
    {
        Material tweed = new(Palette.Leather, Lift: .05f), guard = new(Palette.Moss, .2f, Lift: .06f);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).At(b.Chest).Limb(new(s * .17f, .12f, .12f), new(s * .20f, .15f, -.20f), .11f, .12f, tweed);
        m.Part(.02f).At(b.Chest).Limb(new(-.13f, .16f, .15f), new(.13f, .16f, .15f), .05f, .05f, Card);
        foreach (var hand in (Frame[])[b.HandL, b.HandR]) m.Part(.01f).At(hand).Cone(new(0, -.20f, 0), new(0, -.05f, 0), .125f, .115f, guard);
        m.Part(.01f).At(b.HandL).Box(new(0, .06f, .10f), new(.34f, .20f, .15f), Palette.Wood, .01f).Part(.005f).Box(new(0, .06f, .20f), new(.28f, .15f, .09f), Card, .005f);
    }
}

public static class DeepOnes
{
    /// A soft head with a beard of arms; `long` stretches them.
    public static void Feelers(this Model m, Body b, Material skin, int count, float longer)
    {
        float gape = b.Pose.Glow, sway = b.Pose.FootR.Y * 6 + b.Pose.Rise * 60;
        m.Part(.06f).At(b.Head).Blob(new(0, -.04f, .05f), new(.21f, .23f, .21f), skin).Blob(new(0, .06f, -.03f), new(.17f, .15f, .14f), skin);
        for (int i = 0; i < count; i++)
        {
            float x = (i - (count - 1) / 2f) / count;
            m.Tentacle(b.Head.Move(x * .30f, .14f - Abs(x) * .1f, -.10f).Turn(pitch: 1.15f - 1.1f * gape - .15f * (i % 2), yaw: -x * (1 + 1.5f * gape)),
                (.36f + .07f * (i % 3)) * longer, .050f, .5f - gape, 1.3f, sway + i * 1.7f, skin);
        }
    }
}

/// The Sleeper's Hand, and the Head of the Table: a hill in a wet robe.
public sealed class CthulhuAvatar(bool host) : Humanoid
{
    const string Clips = "Idle~ Move~ Hit Death Melee Cast Rage Spell1";
    public static readonly Cast[] Cast = [new("cthulhuavatar", Clips, new CthulhuAvatar(host: false)), new("cthulhuavatarboss", Clips, new CthulhuAvatar(host: true))];
    static readonly Material Skin = new(Palette.Moss, .4f, Lift: -.12f), Robe = new(Palette.Teal, .2f, Lift: -.12f), Web = new(Palette.Night, Lift: -.06f),
        Gold = new(Palette.Gold, .4f);

    public override float Size => 1.85f;
    public override int Canvas => 330;
    protected override Measures Measures { get; } = new(Arm: .66f, Shoulders: .34f, Hunch: .16f, Leg: .62f, Hips: .13f, Neck: .02f);
    protected override Stance Stance => Stance.Claws;
    protected override bool Walks => true;
    protected override string Falls => "topple";

    protected override void Dress(Model m, Body b)
    {
        m.BatWings(b.Chest.Move(0, -.18f, .08f), 1.05f, .15f + .5f * b.Pose.Glow, .1f, Skin, Web);
        m.Legs(b, Skin, Skin, .13f);
        m.Part(.08f).At(b.Chest).Blob(new(0, 0, -.05f), new(.34f, .24f, .25f), Skin).At(b.Hips).Blob(new(0, .04f, .12f), new(.26f, .22f, .23f), Skin);
        m.Tails(b, Robe, .14f, host ? Gold : new Material(Palette.Eerie, .2f, .35f, -.2f), .21f);
        m.Part(.04f).At(b.Chest).Cone(new(0, -.02f, -.12f), new(0, -.02f, .12f), .39f, .21f, Robe, .74f, .03f);
        m.Sleeves(b, Robe, Skin, .15f);
        m.Claws(b, Palette.Bone, 1.5f);
        m.Feelers(b, Skin, 9, 1.25f);
        foreach (float s in (float[])[-1, 1])
            for (int i = 0; i < 3; i++) m.Part().At(b.Head).Ball(new(s * (.10f + .035f * i), .16f - .05f * i, .07f + .045f * i), .034f, new Material(Palette.Eerie, .3f, 1, .2f));
        if (host)
        {
            // a paper crown
            for (int i = -2; i <= 2; i++)
                m.Part(.01f).At(b.Head.Turn(roll: .12f)).Limb(new(i * .075f, .02f, .21f), new(i * .10f, .02f, .38f - .03f * Math.Abs(i)), .045f, .01f,
                    i % 2 == 0 ? Gold : Palette.Blood);
            m.Part(.02f).At(b.Chest).Limb(new(0, .22f, .02f), new(0, .30f, -.24f), .12f, .16f, new Material(Palette.Bone, Lift: .14f)); // his napkin
        }
        else m.Part().At(b.Chest).Ball(new(0, .27f, -.03f), .075f, new Material(Palette.Eerie, .4f, 1, .1f + .2f * b.Pose.Glow));
        m.HandGlow(b, Palette.Eerie);
        m.Part().At(b.HandR).Anchor("tip", new(0, .2f, 0));
    }
}

/// The Harbour Master and the Night Porter: a fish, standing up, in uniform.
public sealed class DagonAvatar(bool porter) : Humanoid
{
    const string Clips = "Idle~ Move~ Hit Death Melee Attack2Start(Phase1End)=sink Attack2End(Phase2Start,AT,Phase2End)=rise Rage Spell1";
    public static readonly Cast[] Cast = [new("dagonavatar", Clips, new DagonAvatar(porter: false)), new("dagonavatarboss", Clips, new DagonAvatar(porter: true))];
    static readonly Material Scale = new(Palette.Teal, .4f, Lift: .02f, Grain: p => .06f * Sin(p.Z * 42) * Sin(p.X * 36)), Belly = new(Palette.Bone, .2f, Lift: -.02f),
        Fin = new(Palette.Flame, .2f, Lift: -.34f), Gold = new(Palette.Gold, .4f);
    readonly Material coat = porter ? new(Palette.Blood, Lift: -.02f) : new(Palette.Night, Lift: -.06f);

    public override float Size => porter ? 1.6f : 1.8f;
    public override int Canvas => 290;
    protected override Stance Stance => porter ? Stance.Claws : Stance.Heavy;
    protected override bool Walks => true;
    protected override Measures Measures { get; } = new(Arm: .62f, Shoulders: .32f, Hunch: .24f, Leg: .56f, Hips: .12f, Neck: -.02f);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, coat, Scale, .11f);
        m.Part(.08f).At(b.Chest).Blob(new(0, -.01f, -.05f), new(.32f, .23f, .24f), coat).At(b.Hips).Blob(new(0, .06f, .12f), new(.27f, .23f, .22f), coat);
        m.Part(.02f).At(b.Hips).Blob(new(0, .16f, .15f), new(.17f, .16f, .20f), Belly);
        m.Tails(b, coat, .36f, Gold, .19f);
        for (int i = 0; i < 4; i++) foreach (float s in (float[])[-1, 1]) m.Part().At(b.Chest).Ball(new(s * .13f, .21f, .04f - .09f * i), .026f, Gold);
        foreach (float s in (float[])[-1, 1]) m.Part(.02f).At(b.Chest).Blob(new(s * .31f, 0, .06f), new(.11f, .12f, .04f), Gold);
        m.Arms(b, coat, Scale, .10f, .10f);
        if (porter)
        {
            m.Claws(b, Palette.Bone, 1.2f);
            m.Part().At(b.Hips).Cone(new(.24f, .10f, .02f), new(.24f, .10f, .05f), .08f, .08f, Gold).Part().Limb(new(.24f, .12f, -.03f), new(.26f, .13f, -.15f), .02f, .02f, Gold)
                .Part().Limb(new(.20f, .13f, -.03f), new(.17f, .14f, -.13f), .02f, .02f, Palette.Steel);
        }
        else
        {
            var iron = new Material(Palette.Steel, .3f, Lift: -.08f); // an anchor
            m.Part(.01f).At(b.HandR).Limb(new(0, -.34f, 0), new(0, .62f, 0), .04f, .045f, iron).Limb(new(0, .62f, 0), new(0, .44f, .27f), .05f, .03f, iron)
                .Limb(new(0, .62f, 0), new(0, .44f, -.27f), .05f, .03f, iron).Limb(new(0, -.20f, -.14f), new(0, -.20f, .14f), .03f, .03f, iron).Anchor("tip", new(0, .65f, 0));
        }
        float gape = .03f + .10f * b.Pose.Glow;
        m.Part(.06f).At(b.Head).Blob(new(0, -.02f, -.02f), new(.22f, .22f, .19f), Scale).Limb(new(0, .10f, -.05f), new(0, .22f, -.06f), .16f, .13f, Scale)
            .Part(.03f).Limb(new(-.09f, .20f, -.16f - gape), new(.09f, .20f, -.16f - gape), .07f, .07f, Belly)
            .Part().Blob(new(0, .26f, -.12f - gape * .4f), new(.14f, .08f, .012f + gape * .6f), new Material(Palette.Blood, Lift: -.4f));
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Ball(new(s * .18f, .10f, .05f), .075f, new Material(Palette.Gold, .4f, .7f, .15f)).Mark(new(s * .19f, .20f, .05f), Palette.Ink, 2, 2);
            for (int i = 0; i < 3; i++)
                m.Part().At(Frame.World).SkinWorld(b.Head.Point(new(s * .17f, -.04f, .04f - .07f * i)), b.Head.Point(new(s * .38f, -.14f, .12f - .10f * i)),
                    b.Head.Point(new(s * .18f, -.08f, -.04f - .07f * i)), Fin);
            m.At(b.Head);
        }
        if (porter)
            m.Part(.01f).Cone(new(.03f, -.02f, .16f), new(.04f, -.02f, .27f), .12f, .12f, coat).Part().Cone(new(.03f, -.02f, .16f), new(.03f, -.02f, .19f), .125f, .125f, Gold);
        else m.Part(.02f).Cone(new(0, 0, .13f), new(0, -.01f, .22f), .20f, .25f, coat, 1, .02f).Blob(new(0, .19f, .12f), new(.15f, .10f, .025f), Palette.Night)
            .Part().Cone(new(0, 0, .12f), new(0, 0, .15f), .21f, .21f, Gold).Part().Ball(new(0, .23f, .18f), .04f, Gold);
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.12f));
    }
}

/// Mother, as Promised, and the Man with the Book. Tall, courteous, and the face is an estimate.
public sealed class NyarlathotepAvatar(bool mother) : Humanoid
{
    const string Clips = "Idle~ Move~ Hit Death Attack1Start(PhaseOneEnd)=throw Attack1End(AT,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast Attack2End(OnSpellCastEnd)=cast Rage Spell1";
    public static readonly Cast[] Cast = [new("nyarlathotepavatar", Clips, new NyarlathotepAvatar(mother: true)),
        new("nyarlathotepavatarboss", Clips, new NyarlathotepAvatar(mother: false))];
    static readonly Material Void = new(Palette.Night, .3f, Lift: -.24f), Red = new(Palette.Blood, .2f, .7f, .16f);
    readonly Material dress = mother ? new(Palette.Khaki, Lift: .02f) : new(Palette.Night, Lift: -.08f);

    public override float Size => 1.6f;
    public override int Canvas => 300;
    protected override Stance Stance => Stance.Claws;
    protected override bool Walks => true;
    protected override Measures Measures { get; } = new(Leg: .80f, Torso: .52f, Arm: .92f, Shoulders: .22f, Hunch: .12f, Neck: .12f);

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Void, Void, .058f);
        m.Part(.05f).At(b.Chest).Blob(new(0, 0, -.07f), new(.20f, .14f, .19f), dress).At(b.Hips).Blob(new(0, 0, .08f), new(.15f, .12f, .18f), dress);
        m.Tails(b, dress, mother ? .20f : .30f, mother ? new Material(Palette.Bone, Lift: .02f) : null, mother ? .17f : .145f);
        m.Part(.03f).LimbWorld(b.Chest.Point(new(0, .02f, .05f)), b.Head.Point(new(0, 0, -.12f)), .055f, .05f, Void); // a long neck
        m.Arms(b, mother ? dress : Void, Void, .046f, .055f);
        m.Claws(b, Void with { Lift = -.08f }, 1.7f);
        m.Part(.03f).At(b.Head).Blob(default, new(.135f, .14f, .185f), Void);
        if (mother)
        {
            m.Part(.02f).At(b.Hips).Limb(new(0, .11f, .12f), new(b.Pose.Drag.X, .22f + b.Pose.Drag.Y * .5f, -.36f), .10f, .14f, new Material(Palette.Bone, Lift: .10f)); // an apron
            // hair in a bun
            m.Part(.03f).At(b.Head).Blob(new(0, -.04f, .07f), new(.165f, .15f, .15f), new Material(Palette.Leather, Lift: .08f))
                .Ball(new(0, -.15f, .16f), .085f, new Material(Palette.Leather, Lift: .08f));
            m.Part(.01f).At(b.Head).Blob(new(0, .09f, -.03f), new(.105f, .07f, .13f), new Material(Palette.Skin, Lift: .12f)); // a face, held in front
            m.Mark(new(.045f, .175f, .02f), Palette.Ink, 1, 2).Mark(new(-.045f, .175f, .02f), Palette.Ink, 1, 2).Mark(new(0, .175f, -.08f), Palette.Blood[3], 4, 1)
                .Mark(new(.07f, .165f, -.055f), Palette.Blood[3], 1, 1).Mark(new(-.07f, .165f, -.055f), Palette.Blood[3], 1, 1);
        }
        else
        {
            // a preacher's hat
            m.Part().At(b.Head.Turn(pitch: -.08f)).Cone(new(0, 0, .12f), new(0, 0, .145f), .28f, .27f, dress, 1)
                .Part(.02f).Cone(new(0, 0, .14f), new(0, 0, .36f), .15f, .13f, dress, 1, .02f).Part().Cone(new(0, 0, .15f), new(0, 0, .19f), .155f, .155f, Palette.Blood);
            foreach (var (x, z) in new[] { (-.06f, .02f), (.06f, .02f), (0f, -.07f) }) m.Part().At(b.Head).Ball(new(x, .12f, z), .036f, Red); // three lobes of one eye
            m.Part(.01f).At(b.HandL).Box(new(0, .10f, .05f), new(.26f, .08f, .32f), new Material(Palette.Blood, Lift: -.12f), .02f)
                .Part().Box(new(0, .145f, .05f), new(.20f, .03f, .25f), Palette.Bone);
        }
        // it forgets itself
        if (b.Pose.Glow > .4f)
            for (int i = 0; i < 4; i++)
                m.Tentacle(b.Chest.Move((i - 1.5f) * .10f, -.12f, .04f).Turn(pitch: -1.2f, yaw: (i - 1.5f) * -.5f), .8f * b.Pose.Glow, .05f, -.7f, 1.2f, b.Pose.Glow * 6 + i, Void);
        m.HandGlow(b, Palette.Flame);
    }
}

/// The Midwife and the Ewe in the Yews: horns, hooves, bark, and milk.
public sealed class ShubAvatar(bool ewe) : Humanoid
{
    const string Clips = "Idle~ Move~ Hit Death Melee Attack2Start~=run Attack2End(AT,AE)=heavy Rage Roar";
    public static readonly Cast[] Cast = [new("shubniggurathavatar", Clips, new ShubAvatar(ewe: false)), new("shubniggurathavatarboss", Clips, new ShubAvatar(ewe: true))];
    readonly Material hide = ewe ? new(Palette.Bone, Lift: -.02f, Grain: p => .09f * Sin(p.X * 40) * Sin(p.Z * 38))
        : new(Palette.Wood, Lift: .04f, Grain: p => .07f * Sin(p.Z * 34 + Sin(p.X * 25) * 2)), skin = ewe ? new(Palette.Night, Lift: -.08f) : new(Palette.Felt, Lift: .02f);
    static readonly Material Horn = new(Palette.Bone, .2f, Lift: -.06f), Leaf = new(Palette.Moss, Lift: -.06f);

    public override float Size => 1.8f;
    public override int Canvas => 320;
    protected override Stance Stance => Stance.Claws;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Leg: .66f, Arm: .64f, Shoulders: .32f, Hunch: .34f, Hips: .14f, Neck: .06f);

    protected override void Dress(Model m, Body b)
    {
        foreach (var (hip, knee, foot) in new[] { (b.HipR, b.KneeR, b.FootR.O), (b.HipL, b.KneeL, b.FootL.O) }) // a goat's legs bend back
        {
            Vector3 stifle = Lerp(hip, knee, .7f) + b.Root.Y * .08f, hock = Lerp(knee, foot, .45f) - b.Root.Y * .16f;
            m.Part(.05f).LimbWorld(hip, stifle, .15f, .11f, hide).LimbWorld(stifle, hock, .11f, .065f, hide).LimbWorld(hock, foot, .06f, .05f, skin)
                .Part().At(Frame.World with { O = foot }).Cone(new(0, 0, -.07f), new(0, 0, .04f), .085f, .06f, Palette.Night);
        }
        m.Part(.09f).At(b.Chest).Blob(new(0, -.02f, -.05f), new(.33f, .24f, .25f), hide).At(b.Hips).Blob(new(0, .02f, .10f), new(.27f, .23f, .23f), hide);
        if (!ewe) foreach (var (x, z) in new[] { (-.10f, -.02f), (.10f, -.02f), (-.08f, -.18f), (.08f, -.18f) }) m.Part(.03f).At(b.Chest).Ball(new(x, .21f, z), .075f, skin);
        else for (int i = 0; i < 9; i++) m.Part(.03f).At(b.Chest).Ball(new(.07f * (i % 5 - 2), .17f - .05f * (i / 5), .08f - .13f * (i / 5)), .10f, hide);
        m.Arms(b, hide, skin, .095f, .09f);
        m.Claws(b, Horn, 1.35f);
        float gape = .02f + .09f * b.Pose.Glow;
        m.Part(.05f).At(b.Head).Blob(default, new(.15f, .17f, .17f), skin).Limb(new(0, .08f, -.04f), new(0, .29f, -.12f), .105f, .075f, skin)
            .Part(.02f).Limb(new(0, .08f, -.13f), new(0, .26f, -.19f - gape), .07f, .05f, skin);
        foreach (float s in (float[])[-1, 1])
        {
            Vector3[] curl = ewe ? [new(s * .11f, 0, .12f), new(s * .25f, -.06f, .17f), new(s * .32f, -.06f, .04f), new(s * .28f, .06f, -.06f), new(s * .21f, .12f, .01f)]
                : [new(s * .09f, 0, .13f), new(s * .20f, -.08f, .28f), new(s * .33f, -.05f, .40f), new(s * .36f, .02f, .56f)];
            m.Part(.02f).At(Frame.World).Tube([.. curl.Select(b.Head.Point)], .07f, .018f, Horn);
            if (!ewe)
                m.Part(.01f).At(b.Head).Limb(new(s * .22f, -.07f, .30f), new(s * .14f, -.12f, .44f), .035f, .01f, Horn)
                    .Part().Ball(new(s * .35f, .02f, .50f), .06f, Leaf).Ball(new(s * .17f, -.10f, .42f), .05f, Leaf);
            m.Part(.01f).At(b.Head).Limb(new(s * .14f, -.02f, .04f), new(s * .31f, -.06f, -.03f), .05f, .015f, skin);
            m.Mark(new(s * .10f, .17f, .04f), ewe ? Palette.Gold[5] : Palette.Blood[5], 2, 1, 1).Mark(new(s * .06f, .15f, .10f), ewe ? Palette.Gold[5] : Palette.Blood[5], 1, 1, 1);
        }
        m.At(b.Head).Anchor("muzzle", new(0, .35f, -.12f));
    }
}

/// One of her young: a tree that stamps, with more mouths than leaves.
public sealed class DarkYoung : Creature
{
    public static readonly Cast Cast = new("darkyoung", "B Rage Melee1 Melee2 Ranged~ Thorns", new DarkYoung());
    static readonly Material Bark = new(Palette.Wood, Lift: .0f, Grain: p => .08f * Sin(p.Y * 34 + Sin(p.Z * 20) * 2)), Branch = new(Palette.Felt, .2f, Lift: -.08f),
        Moss = new(Palette.Moss, Lift: -.06f);

    public override float Size => 1.35f;
    public override int Canvas => 250;

    static readonly Gait Stamp = new(1, .45f, .2f, .30f);

    public override Gait Going(string motion) => motion == "run" ? Stamp : default;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        float ph = act.Phase, h = .55f * (.6f + .4f * act.Flat) * (1 - .7f * act.Fall) + act.Up + .04f * act.Stride * Abs(Sin(ph)) - act.Sink * 2;
        Frame trunk = root.Move(.03f * act.Shake, act.Forward, h).Turn(pitch: -act.Rear * .35f + .05f * Sin(ph) * act.Stride + act.Fall * .9f,
            roll: .06f * Sin(ph) * act.Stride + .5f * act.Fall);
        for (int i = 0; i < 3; i++) // three legs, three hooves
        {
            float a = i * 2 * PI / 3 + .5f, step = ph + i * 2 * PI / 3;
            var stride = Stamp.Foot(m.Way, step / (2 * PI), out bool isDown) * act.Stride;
            m.Soles.Add(isDown ? stride : null);
            Vector3 hip = trunk.Point(new(Sin(a) * .14f, Cos(a) * .14f, -.04f)), foot = root.Point(new(Sin(a) * .38f, Cos(a) * .34f + act.Forward * .6f, .05f)) + stride,
                knee = (hip + foot) / 2 + (foot - hip with { Z = foot.Z }) * .35f + Vector3.UnitZ * .10f;
            m.Part(.05f).LimbWorld(hip, knee, .15f, .10f, Bark).LimbWorld(knee, foot, .10f, .07f, Bark)
                .Part().At(Frame.World with { O = foot }).Cone(new(0, 0, -.06f), new(0, 0, .06f), .11f, .08f, Palette.Night);
        }
        m.Part(.10f).At(trunk).Cone(new(0, 0, -.10f), new(0, 0, .62f), .26f, .20f, Bark, 1, .05f).Blob(new(0, 0, .08f), new(.31f, .29f, .24f), Bark)
            .Blob(new(0, 0, .62f), new(.25f, .24f, .16f), Bark);
        foreach (var (turn, up, w) in new[] { (0f, .32f, .16f), (.9f, .52f, .10f), (-1f, .12f, .11f), (1.7f, .15f, .12f), (-1.9f, .45f, .11f), (-.5f, .60f, .08f) })
            m.Maw(m.At(trunk).Skin(new(0, 0, up), new(-Sin(turn), Cos(turn), .05f)), w, w * (.3f + .1f * Sin(ph + turn * 5) + .45f * Max(act.Bite, act.Glow)));
        for (int i = 0; i < 9; i++) // a crown of ropes
        {
            float a = i * .7f, strike = i is 0 or 8 or 1 ? act.Bite : 0;
            m.Tentacle(trunk.Move(Sin(a) * .14f, Cos(a) * .14f, .68f).Turn(pitch: -1.25f + .25f * (i % 3) + strike * 1.1f, yaw: -a), .70f + .08f * (i % 4) + .25f * strike, .075f,
                -.5f - .3f * (i % 2) + strike, 1.1f, ph + i * 1.9f, Branch);
        }
        for (int i = 0; i < 5; i++) m.Part(.02f).At(trunk).Blob(new(Sin(i * 1.3f) * .20f, Cos(i * 1.3f) * .20f, .66f), new(.09f, .09f, .05f), Moss);
        m.At(trunk).Anchor("muzzle", new(0, .35f, .35f)).Anchor("head", new(0, 0, .7f));
        if (act.Glow > .2f) m.Part().Ball(new(0, .36f, .34f), .04f + .09f * act.Glow, new Material(Palette.Flame, Glow: 1, Lift: .2f));
    }
}

/// A barrel with five of everything; the head is a starfish and it is reading you.
public sealed class ElderThing : Creature
{
    public static readonly Cast Cast = new("elderthing", "B Rage Ranged~", new ElderThing());
    static readonly Material Barrel = new(Palette.Corpse, .3f, Lift: .06f), Arm = new(Palette.Violet, .3f, Lift: .04f), Star = new(Palette.Gold, .3f, Lift: .0f),
        Web = new(Palette.Teal, Lift: .02f);

    public override float Size => 1.15f;
    public override int Canvas => 200;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        float ph = act.Phase, h = .30f + act.Up + .03f * Sin(ph) * act.Stride - act.Sink * 2;
        Frame body = root.Move(.03f * act.Shake, act.Forward, h + .05f * act.Fall).Turn(pitch: .12f * act.Stride - act.Rear * .3f + act.Fall * 1.4f);
        for (int i = 0; i < 5; i++) // a starfish for a foot
        {
            float a = i * 2 * PI / 5;
            m.Part(.04f).LimbWorld(body.Point(new(0, 0, -.02f)), (act.Fall > .1f ? body : root.Move(0, act.Forward, 0))
                .Point(new(Sin(a) * .36f, Cos(a) * .33f, act.Fall > .1f ? -.14f : .05f + .07f * act.Stride * Max(0, Sin(ph * 2 + i * 2.5f)))), .10f, .035f, Star);
        }
        float swell = 1 + .04f * Sin(ph) + .10f * act.Glow;
        m.Part(.04f).At(body).Blob(new(0, 0, .42f), new(.25f * swell, .24f * swell, .38f), Barrel);
        // ridges
        for (int i = 0; i < 5; i++)
            m.Part().At(body.Turn(yaw: i * 2 * PI / 5 + .3f)).Limb(new(0, .225f * swell, .20f), new(0, .225f * swell, .64f), .035f, .035f, Barrel with { Lift = .16f });
        foreach (float s in (float[])[-1, 1]) // fans that open
            for (int i = 0; i < 3; i++)
                m.Part().At(Frame.World).SkinWorld(body.Point(new(s * .20f, -.08f, .50f)), body.Point(new(s * (.48f + .12f * act.Flap * Sin(ph)), -.20f, .86f - .24f * i)),
                    body.Point(new(s * (.46f + .12f * act.Flap * Sin(ph)), -.20f, .66f - .24f * i)), Web);
        for (int i = 0; i < 5; i++) // five arms, each with too many ends
        {
            Frame side = body.Turn(yaw: i * 2 * PI / 5).Move(0, .22f, .42f);
            float aim = Cos(i * 2 * PI / 5) > .2f ? act.Bite + act.Glow : 0;
            m.Tentacle(side.Turn(pitch: .5f - .7f * Min(1, aim)), .50f + .1f * aim, .05f, -.6f * Min(1, aim) + .4f, .8f, ph + i, Arm);
        }
        m.Part(.03f).At(body).Limb(new(0, 0, .76f), new(0, .02f, .90f), .085f, .075f, Arm);
        for (int i = 0; i < 5; i++)
        {
            float a = i * 2 * PI / 5 + .62f;
            Vector3 tip = new(Sin(a) * .26f, .04f + Cos(a) * .24f, 1.00f + .05f * Sin(ph + i) + .06f * act.Glow);
            m.Part(.03f).Limb(new(0, .03f, .94f), tip, .085f, .04f, Star).Part().Ball(tip, .045f, new Material(Palette.Blood, .4f, .9f, .2f));
        }
        m.Anchor("muzzle", new(0, .3f, .95f)).Anchor("head", new(0, 0, .95f));
        if (act.Glow > .2f) m.Part().Ball(new(0, .05f, 1.08f), .03f + .08f * act.Glow, new Material(Palette.Eerie, Glow: 1, Lift: .25f));
    }
}
