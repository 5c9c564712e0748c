namespace Art.Creatures;

/// <summary>The acid slime: green, with bones in it.</summary>
public sealed class AcidSlime(bool small) : Blob
{
    public static readonly Cast[] Cast =
    [
        new("newslime", ClipNotes: "Idle~ Respawn Move~ Hide Attack Hit Die(OnDieEnd)", new AcidSlime(small: false)),
        new("newminislime", ClipNotes: "Idle~ Respawn Move~ Hide Attack Hit Die(OnDieEnd)", new AcidSlime(small: true)),
    ];
    static readonly Material Acid = new(Palette.Moss, Gloss: .6f, Glow: .12f, Lift: .02f), Bubble = new(Palette.Moss, .6f, .5f, .22f), White = new(Palette.Bone, .2f, .2f, .2f);

    public override float Size => small ? .62f : 1;
    protected override Material Slime => Acid;
    protected override (float, float, float, float)[] Lumps { get; } = small
        ? [(0, 0, .28f, .36f), (.12f, -.16f, .16f, .24f), (-.14f, .10f, .15f, .24f), (0, 0, .52f, .20f)]
        : [(0, 0, .32f, .40f), (.34f, .06f, .14f, .20f), (-.36f, -.04f, .15f, .22f), (.06f, .34f, .13f, .20f), (-.10f, -.32f, .16f, .24f), (.05f, 0, .64f, .25f),
            (-.14f, .04f, .50f, .22f)];

    protected override Act Moves(string motion, float t) => motion == "melee" ? small ? BeastMotions.Hop(t) : BeastMotions.Wave(t) : base.Moves(motion, t);

    protected override void Dress(Model m, Frame root, Act act, float flat)
    {
        var left = Spot(m, root, .42f, .5f * flat);
        var right = Spot(m, root, -.42f, .55f * flat);
        var mouth = Spot(m, root, 0, .28f * flat);
        if (small) m.Eye(Spot(m, root, 0, .42f * flat), .13f, White, Acid, 1 - act.Fall);
        else
        {
            m.Eye(left, .09f, White, Acid, 1 - act.Fall);
            m.Eye(right, .07f, White, Acid, 1 - act.Fall);
            m.Part().At(Spot(m, root, 1.4f, .5f * flat)).Limb(new(-.10f, .0f, -.06f), new(.10f, .02f, .10f), .03f, .03f, Palette.Bone)
                .Ball(new(.12f, .02f, .12f), .045f, Palette.Bone).Ball(new(-.12f, 0, -.08f), .045f, Palette.Bone);
            m.Part().At(Spot(m, root, -1.3f, .35f * flat)).Blob(new(0, -.02f, 0), new(.10f, .08f, .11f), Palette.Bone).Mark(new(.04f, .07f, .01f), Palette.Ink, 1, 2)
                .Mark(new(-.04f, .07f, .01f), Palette.Ink, 1, 2);
        }
        if (act.Bite > .15f) m.Maw(mouth, .16f, .05f + .12f * act.Bite);
        foreach (var (turn, up, r) in new[] { (2.4f, .5f, .06f), (-2.2f, .3f, .05f), (.9f, .25f, .045f), (-.9f, .2f, .05f) })
            m.Part().At(Spot(m, root, turn, up * flat)).Ball(default, r, Bubble);
    }

    /// <summary>Leaves the bones.</summary>
    protected override void DrawRemains(Model m, Frame root, float pool)
    {
        if (small) return;
        m.At(root).Part().Limb(new(-.30f, -.10f, .07f), new(-.02f, .22f, .07f), .03f, .03f, Palette.Bone).Ball(new(-.32f, -.12f, .07f), .05f, Palette.Bone)
            .Ball(new(0, .25f, .07f), .05f, Palette.Bone)
            .Part().Blob(new(.24f, -.16f, .10f), new(.11f, .12f, .10f), Palette.Bone).Mark(new(.28f, -.04f, .12f), Palette.Ink, 1, 2)
            .Mark(new(.20f, -.04f, .12f), Palette.Ink, 1, 2);
    }
}

/// <summary>The shoggoth: black slime that grows eyes, mouths and arms. It carries plates and a mop.</summary>
public class Shoggoth(float size, Ramp skin, Ramp eyes) : Blob
{
    public static readonly Cast[] Cast =
    [
        new("midminishoggoth", ClipNotes: "Idle~ Respawn Move~ Hide Attack Hit Die(OnDeathEnd)", new Shoggoth(.8f, Palette.Ooze, Palette.Moss)),
        new("bigshoggoth", ClipNotes: "Idle~ Respawn Move~ Hide Attack+11 Hit Attack2=shoot Division(OnDivisionEnd) Death(OnDeathEnd)",
            new Shoggoth(1.8f, Palette.Violet, Palette.Gold)),
    ];
    readonly Material slime = new(skin, Gloss: .5f, Lift: -.06f), eye = new(eyes, Gloss: .3f, Glow: .5f, Lift: .22f), lid = new(skin, Lift: .06f);

    public Shoggoth() : this(1, Palette.Ooze, Palette.Moss) { }

    public override float Size => size;
    protected override Material Slime => slime;
    protected override float Melt => .20f;
    protected override (float, float, float, float)[] Lumps { get; } =
    [
        (0, 0, .38f, .50f), (.44f, .12f, .22f, .30f), (-.46f, .05f, .24f, .32f), (.14f, .36f, .20f, .30f), (-.16f, -.36f, .24f, .34f),
        (.14f, -.05f, .80f, .32f), (-.26f, .06f, .70f, .27f), (.36f, -.22f, .52f, .26f), (-.02f, .04f, 1.14f, .21f), (-.40f, -.12f, .92f, .13f), (.34f, .06f, 1.04f, .12f),
    ];
    // turn around the heap, height, size
    static readonly (float Turn, float Up, float R)[] Eyes =
    [
        (.1f, .62f, .15f), (-.62f, .82f, .10f), (.75f, .95f, .09f), (-.1f, 1.12f, .11f), (1.15f, .55f, .13f), (-1.25f, .5f, .12f), (1.75f, .85f, .10f),
        (2.5f, .6f, .13f), (-2.1f, .8f, .12f), (3.2f, .95f, .10f), (-2.7f, .42f, .09f), (.42f, .80f, .06f), (-.95f, 1.05f, .07f), (1.6f, .35f, .07f),
    ];
    static readonly (float Turn, float Up, float W)[] Mouths =
        [(-.30f, .32f, .23f), (.58f, .36f, .15f), (2.95f, .38f, .2f), (-1.55f, .78f, .14f), (1.45f, .66f, .13f), (-1.7f, .26f, .18f), (1.95f, .28f, .17f), (.05f, .88f, .12f)];

    protected override void Dress(Model m, Frame root, Act act, float flat)
    {
        var eyes = Eyes.Select(e => Spot(m, root, e.Turn, e.Up * flat)).ToList();
        var mouths = Mouths.Select(e => Spot(m, root, e.Turn, e.Up * flat)).ToList();
        float lash = act.Bite * (act.Forward > 0 ? 1 : .3f);
        for (int i = 0; i < 9; i++) // feelers along the ground; the front ones strike
        {
            float a = i * 2 * PI / 9 + .3f, strike = i is 1 or 2 or 3 ? lash : 0;
            m.Tentacle(root.Turn(yaw: a - PI / 2).Move(0, .42f, .10f + strike * .4f), .55f + strike * .7f, .12f, .6f - strike * .7f, 1.1f, act.Phase + i * 1.7f, slime);
        }
        for (int i = 0; i < eyes.Count; i++) m.Eye(eyes[i], Eyes[i].R, eye, lid, (1 - act.Fall) * (act.Phase * 3 + i * 1.9f) % 6.28f < .5f ? .2f : 1 - act.Fall);
        for (int i = 0; i < mouths.Count; i++) m.Maw(mouths[i], Mouths[i].W, Mouths[i].W * (.42f + .2f * Sin(act.Phase + i * 2) + .35f * act.Bite) * Max(.4f, flat));
        WashUp(m, root, act, flat);
        m.At(root).Anchor("muzzle", new(0, .5f, .7f));
    }

    /// <summary>Leaves its eyes, which stay open.</summary>
    protected override void DrawRemains(Model m, Frame root, float pool)
    {
        for (int i = 0; i < 5; i++)
        {
            float far = pool * (.18f + .27f * (i % 3));
            m.Eye(Frame.Look(root.Point(new(far * Sin(i * 2.4f), far * Cos(i * 2.4f), .07f)), root.Z, root.Y), Eyes[i].R * .75f, eye, lid, i % 3 == 1 ? .4f : 1);
        }
    }

    /// <summary>Draws the mop behind it, and a pile of plates in front, or the last plate.</summary>
    void WashUp(Model m, Frame root, Act act, float flat)
    {
        float sway = .05f * Sin(act.Phase), up = 1.12f * flat;
        float back = Max(0, -act.Swing), on = Max(0, act.Swing), heave = act.Glow - .4f * act.Bite;
        Vector3 Moved(Vector3 rests, Vector3 drawn, Vector3 struck) => Lerp(Lerp(rests, drawn, back), struck, on) + new Vector3(0, 0, 2 * on * (1 - on)); // over its head
        Vector3 tray = new(.06f, .74f + sway - .36f * heave, up + .52f + .30f * Max(back, heave) - .24f * on),
            grip = Moved(new(-.05f, -.78f - sway, up + .30f), new(-.05f, -.62f, up + .74f), new(-.22f, .98f, up - .34f)),
            mop = Vector3.Normalize(Lerp(Lerp(new(0, -.20f, 1), new(0, -.75f, .62f), back), new(0, .72f, -.60f), on));
        void Arm(params Vector3[] joints) => m.At(root).Part(.05f).TubeWorld([.. joints.Select(root.Point)], .13f, .06f, slime);
        Arm(new(.05f, .16f, .8f * flat), new(.06f, .52f, .98f * flat), new(.06f, .80f, up + .14f), tray);
        Arm(new(-.05f, -.16f * (1 - on), .8f * flat), Moved(new(-.05f, -.52f, .92f * flat), new(-.05f, -.50f, up), new(-.16f, .34f, up + .10f)),
            Moved(new(-.05f, -.84f, up), new(-.05f, -.76f, up + .36f), new(-.20f, .72f, up + .02f)), grip);
        int plates = size > 1 ? 7 : 1;
        for (int i = 0; i < plates; i++)
        {
            var at = tray + new Vector3(0, (sway * .6f + .012f * (i * 3 % 5 - 2)) * i, .055f + .062f * i);
            m.Part(.002f).Cone(at, at + new Vector3(0, 0, .028f), .13f, .235f, China)
                .Part(.002f).Cone(at + new Vector3(0, 0, .028f), at + new Vector3(0, 0, .042f), .235f, .235f, i % 3 == 1 ? Rim : China);
        }
        var end = grip + (.53f + .25f * on) * mop;
        m.Part().Limb(grip - .20f * mop, end, .026f, .026f, Palette.Wood);
        for (int i = 0; i < 6; i++)
            m.Part(.02f).Limb(end, end + new Vector3(.13f * Sin(i * PI / 3), .13f * Cos(i * PI / 3) - sway, -.10f + .05f * (i % 2)), .055f, .045f, China);
    }

    static readonly Material China = new(Palette.Bone, Gloss: .3f, Lift: .10f), Rim = new(Palette.Teal, Gloss: .3f, Lift: .04f);
}

/// <summary>The slug: violet, on a broad foot, with eyes on stalks; it spits.</summary>
public sealed class Slug : Blob
{
    public static readonly Cast Cast = new("slug", ClipNotes: "Idle~ Respawn Move~ Hide Attack Hit Ranged~ Rage Division(OnDivisionEnd) Death(OnDeathEnd)", new Slug());
    static readonly Material Skin = new(Palette.Violet, Gloss: .5f, Lift: -.08f), Dark = new(Palette.Violet, Gloss: .4f, Lift: -.42f), Frill = new(Palette.Gold, .2f, Lift: -.02f),
        Ball = new(Palette.Bone, Gloss: .3f, Glow: .4f, Lift: .2f);

    protected override Material Slime => Skin;
    protected override float Melt => .12f;
    protected override (float, float, float, float)[] Lumps { get; } = [(0, .38f, .30f, .24f), (0, .40f, .52f, .19f), (0, .14f, .28f, .30f), (0, -.12f, .30f, .33f),
        (0, -.38f, .24f, .27f), (0, -.62f, .14f, .17f), (0, -.80f, .08f, .09f)];

    protected override Act Moves(string motion, float t) => motion == "melee" ? BeastMotions.Toss(t) : base.Moves(motion, t);

    protected override void Dress(Model m, Frame root, Act act, float flat)
    {
        for (int i = 0; i < 9 && act.Fall + act.Sink < .6f; i++) // a frill along the foot
            foreach (float s in (float[])[-1, 1]) // a clear edge where it touches the floor
                m.Part().At(root with { O = root.O with { Z = Max(-.02f, root.O.Z) } })
                    .Ball(new(s * (.30f - .02f * Math.Abs(i - 4)), .44f - i * .13f, .06f), .06f + .015f * Sin(act.Phase * 2 + i), Frill);
        if (act.Fall + act.Sink < .8f)
            for (int i = 0; i < 7; i++) // spots down its sides, each with a pale middle
            {
                Frame spot = m.At(root).OnSurface(new(0, .22f - (i + 1) / 2 * .21f, .26f * flat), new(i % 2 * 2 - 1, 0, .8f));
                m.At(spot).Part().Blob(default, new(.085f, .03f, .07f), Dark).Mark(new(0, .05f, 0), Palette.Gold[4], 2, 1);
            }
        // a crest
        for (int i = 0; i < 6; i++)
            m.Part(.01f).At(root)
                .Limb(new(0, .14f - i * .14f, (.56f - .035f * i) * flat), new(0, .04f - i * .14f, (.74f - .06f * i + .02f * Sin(act.Phase + i)) * flat), .05f, .012f, Frill);
        foreach (float s in (float[])[-1, 1])
        {
            var tip = new Vector3(s * (.17f + .02f * Sin(act.Phase + s)), .56f - .1f * act.Fall, (.92f - .1f * act.Bite) * flat);
            m.Part().At(root).Limb(new(s * .08f, .44f, .62f * flat), tip, .045f, .035f, Skin).Part().Ball(tip, .075f, Ball).Mark(tip + new Vector3(0, .09f, 0), Palette.Ink, 1, 2);
        }
        if (act.Fall + act.Sink < .15f) m.Maw(m.At(root).OnSurface(new(0, .4f, .42f * flat), new(0, 1, 0)), .10f + .04f * act.Bite, .03f + .10f * act.Bite);
        m.At(root).Anchor("muzzle", new(0, .65f, .45f));
    }
}

/// <summary>The mother of slimes: a heap with hot sacs in it that open to let something out.</summary>
public sealed class SlimeMother : Blob
{
    public static readonly Cast Cast = new("shoggothgenerator", ClipNotes: "Idle(OnIdleEnd) Cast Hit Die(OnDeathEnd)", new SlimeMother());
    static readonly Material Skin = new(Palette.Ooze, Gloss: .5f, Lift: -.04f), Sac = new(Palette.Flame, Gloss: .3f, Glow: .75f, Lift: .0f);

    public override float Size => 1.35f;
    protected override Material Slime => Skin;
    protected override float Melt => .22f;
    protected override (float, float, float, float)[] Lumps { get; } = [(0, 0, .26f, .52f), (.45f, 0, .12f, .30f), (-.45f, .05f, .13f, .30f), (.1f, .42f, .12f, .28f),
        (0, -.4f, .16f, .32f), (.02f, 0, .62f, .34f), (0, 0, .90f, .20f)];

    protected override void Dress(Model m, Frame root, Act act, float flat)
    {
        var spots = new[] { (.0f, .55f, .17f), (.8f, .42f, .14f), (-.8f, .45f, .15f), (1.6f, .5f, .13f), (-1.6f, .5f, .13f), (.4f, .85f, .09f), (-.5f, .9f, .08f),
            (2.6f, .5f, .15f), (-2.5f, .6f, .13f) };
        var at = spots.Select(s => Spot(m, root, s.Item1, s.Item2 * flat)).ToList();
        for (int i = 0; i < at.Count; i++)
        {
            float r = spots[i].Item3 * (1 + .10f * Sin(act.Phase + i * 1.3f) + .35f * act.Glow * (i == 0 ? 1 : .3f)) * (1 - .6f * act.Fall);
            m.At(at[i]).Part().Ball(new(0, -.03f, 0), r * 1.2f, Skin).Part().Blob(new(0, r * .45f, 0), new(r * .95f, r * .9f, r * .95f), act.Fall > .5f ? Skin : Sac);
            if (act.Fall < .5f && r > .11f) // a small body inside, curled up
                m.Mark(new(-.02f, r * 1.4f, .01f), Palette.Blood[1], 4, 2).Mark(new(.04f, r * 1.4f, -.03f), Palette.Blood[1], 2, 3)
                    .Mark(new(-.01f, r * 1.4f, -.05f), Palette.Blood[1], 2, 1);
        }
        // roots
        for (int i = 0; i < 6; i++)
            m.Part(.05f).At(root).Limb(new(Sin(i * 1.05f) * .40f, Cos(i * 1.05f) * .40f, .2f), new(Sin(i * 1.05f + .2f) * .85f, Cos(i * 1.05f + .2f) * .85f, .02f), .12f, .05f,
                Skin);
        m.At(root).Anchor("muzzle", new(0, .6f, .5f));
    }
}

/// <summary>The lump: a mouth on a stalk that grows out of something larger.</summary>
public sealed class Lump(bool turret) : Blob
{
    public static readonly Cast[] Cast =
    [
        new("newlump", ClipNotes: "Idle(OnIdleEnd) Hide Attack@4 Hit Respawn(OnRespawnEnd) Die(OnDeathEnd)", new Lump(turret: false)),
        new("slimeturret", ClipNotes: "Idle~ Respawn Attack~() Hit Hide Die(OnDieEnd)", new Lump(turret: true)),
    ];
    static readonly Material Shell = new(Palette.Bone, Gloss: .1f, Lift: -.14f), Pit = new(Palette.Night, Lift: -.5f);
    readonly Material skin = turret ? new(Palette.Teal, Gloss: .5f, Lift: -.02f) : new(Palette.Ooze, Gloss: .5f, Lift: .04f);

    public override float Size => turret ? 1.25f : .8f;
    protected override Material Slime => skin;
    protected override (float, float, float, float)[] Lumps { get; } = turret
        ? [(0, 0, .22f, .46f), (.3f, .1f, .10f, .26f), (-.3f, -.1f, .10f, .28f), (0, 0, .55f, .30f), (.03f, 0, .85f, .24f)]
        : [(0, 0, .10f, .26f), (0, 0, .30f, .20f), (.02f, .04f, .52f, .24f)];

    protected override bool IsRooted => true;

    protected override void Dress(Model m, Frame root, Act act, float flat)
    {
        float gape = .06f + .14f * Max(act.Bite, act.Glow) + .02f * Sin(act.Phase);
        if (turret)
            for (int i = 0; i < 4; i++)
            {
                float a = i * PI / 2 + .5f;
                var spot = Spot(m, root, a, (.45f + .12f * (i % 2)) * flat);
                // barnacles, through which it spits
                m.Part(.01f).At(spot).Cone(new(0, -.05f, 0), new(0, .13f, 0), .15f, .085f, Shell);
                for (int k = 0; k < 6; k++)
                    m.Part().Limb(new(.15f * Sin(k * 1.05f), -.02f, .15f * Cos(k * 1.05f)), new(.08f * Sin(k * 1.05f), .16f, .08f * Cos(k * 1.05f)), .022f, .016f,
                        Shell with { Lift = .06f });
                m.Part().Cone(new(0, .12f, 0), new(0, .145f, 0), .06f, .06f, Pit);
            }
        if (turret && act.Fall + act.Sink < .2f)
            // moss
            foreach (var (turn, up, r) in new[] { (.2f, .30f, .055f), (-.5f, .22f, .07f), (1.1f, .62f, .045f), (-1.2f, .68f, .05f), (1.3f, .25f, .06f),
                (-1.5f, .30f, .05f), (2.4f, .5f, .07f),
                (-2.5f, .75f, .05f) })
                m.Part().At(Spot(m, root, turn, up * flat)).Ball(default, r, new Material(Palette.Moss, Gloss: .5f, Lift: -.02f));
        if (!turret && act.Fall + act.Sink < .3f)
            for (int i = 0; i < 7; i++) // a collar of thorns
                m.Part().At(Spot(m, root, i * .9f, .34f * flat)).Limb(new(0, -.04f, 0), new(0, .17f, .09f), .045f, .008f, Shell);
        var mouth = Spot(m, root, 0, (turret ? .88f : .54f) * flat);
        m.Maw(mouth, turret ? .18f : .15f, gape * Max(.3f, flat));
        m.Eye(Spot(m, root, .75f, (turret ? 1.0f : .62f) * flat), .06f, new(Palette.Gold, Gloss: .3f, Glow: .5f, Lift: .2f), skin, 1 - act.Fall);
        m.Eye(Spot(m, root, -.8f, (turret ? .95f : .60f) * flat), .05f, new(Palette.Gold, Gloss: .3f, Glow: .5f, Lift: .2f), skin, 1 - act.Fall);
        m.At(root).Anchor("muzzle", new(0, .4f, turret ? .88f : .55f));
    }
}
