namespace Art.Creatures;

/// <summary>The sleeping god Cthulhu: head on his arms, wings for a blanket. The number in the clip's name is how often he has turned over; after the fifth he is awake.</summary>
public sealed class SleepingCthulhu : Creature
{
    public static readonly Cast Cast = new("cthulhu",
        ClipNotes: "Idle~=stage0 Stage:1~=stage1 Stage:2~=stage2 Stage:3~=stage3 Stage:4~=stage4 Stage:5~=stage5 Next(ReturnCameraToPlayer)=turnover Shogot(FinshKillCthulhu)=die",
        new SleepingCthulhu())
    { IsFront = true };
    static readonly Material Skin = new(Palette.Moss, Gloss: .35f, Lift: -.14f, Grain: p =>
        .06f * Sin(p.X * 9 + 2 * Sin(p.Z * 5)) * Sin(p.Y * 8) - (Abs(Sin(p.Z * 9 + 2 * Sin(p.X * 5))) < .10f ? .10f : 0));
    static readonly Material Web = new(Palette.Teal, Gloss: .1f, Lift: -.14f), Bone = new(Palette.Bone, Gloss: .1f, Lift: -.10f), Eye = new(Palette.Eerie, Gloss: .3f, 1, .1f),
        Lid = new(Palette.Moss, Gloss: .3f, Lift: -.04f);

    public override float Size => 1.15f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        int stage = clip[^1] is >= '0' and <= '9' ? clip[^1] - '0' : 0;
        float ph = t * 2 * PI,
            breath = .05f * Sin(ph),
            over = clip == "turnover" ? Sin(t * PI) : 0,
            end = clip == "die" ? Min(1, t * 1.2f) : 0;
        float awake = stage / 5f * (1 - end) + .35f * over, lift = .65f * awake * awake;
        // his back
        m.At(root).Part(.30f).Blob(new(0, -.55f, .55f + breath), new(1.35f, .75f, .75f + breath), Skin).Blob(new(-.75f, -.45f, .40f), new(.80f, .65f, .55f), Skin)
            .Blob(new(.80f, -.45f, .42f), new(.80f, .65f, .57f), Skin);
        foreach (float s in (float[])[-1, 1])
        {
            // a wing, which lies over him and is lifted when he wakes
            Vector3 P(float x, float y, float z) => root.Point(new(s * x, y, z + breath));
            Vector3 shoulder = P(.45f, -.55f, 1.25f),
                elbow = P(1.35f + .3f * awake, -.45f, 1.35f + .8f * awake),
                hand = P(2.05f + .25f * awake, -.25f, .85f + 1.1f * awake);
            Vector3[] tips = [P(2.5f, .0f, .05f + 1.3f * awake), P(1.9f, .15f, .0f + .4f * awake), P(1.25f, .2f, .02f), P(.55f, .10f, .10f)];
            Vector3[] from = [hand, hand, elbow, shoulder];
            m.Part(.01f);
            for (int i = 0; i < 3; i++)
            {
                Vector3 cut = (tips[i] + tips[i + 1]) / 2 + ((from[i] + from[i + 1]) / 2 - (tips[i] + tips[i + 1]) / 2) * .15f;
                m.SkinWorld(from[i], tips[i], cut, Web, thick: .03f).SkinWorld(from[i + 1], tips[i + 1], cut, Web, thick: .03f)
                    .SkinWorld(from[i], from[i + 1] + new Vector3(0, 0, .001f), cut, Web, thick: .03f);
            }
            m.Part().LimbWorld(hand, tips[1], .05f, .02f, Skin).Part().LimbWorld(elbow, tips[2], .05f, .02f, Skin)
                .Part(.03f).LimbWorld(shoulder, elbow, .12f, .09f, Skin).LimbWorld(elbow, hand, .09f, .06f, Skin).LimbWorld(hand, tips[0], .06f, .02f, Skin);
            // forearms under the chin; the further he wakes, the higher he props himself up
            Vector3 sh = new(s * .80f, -.05f, .85f + .5f * lift),
                el = new(s * (1.25f - .2f * awake), .55f, .22f),
                ha = new(s * (-.10f + .85f * awake), .95f, .20f);
            m.Part(.10f).At(root).Limb(sh, el, .30f, .24f, Skin).Limb(el, ha, .23f, .19f, Skin);
            for (int i = 0; i < 4; i++)
                m.Part(.02f).Limb(ha + new Vector3(s * (.10f * i - .18f), .04f, 0), ha + new Vector3(s * (.13f * i - .22f), .26f, -.10f), .065f, .05f, Skin)
                    .Part().Limb(ha + new Vector3(s * (.13f * i - .22f), .26f, -.10f), ha + new Vector3(s * (.14f * i - .24f), .38f, -.15f), .04f, .01f, Bone);
        }
        Frame head = root.Move(.12f * over, .66f, .92f - .20f * awake + lift + breath * .6f - .2f * end)
            .Turn(pitch: -.15f + .10f * awake + .3f * end, roll: .16f * (1 - awake) + .25f * over);
        m.Part(.14f).At(head).Blob(new(0, -.12f, .22f), new(.66f, .62f, .58f), Skin).Blob(new(0, .12f, -.05f), new(.52f, .42f, .36f), Skin);
        foreach (float s in (float[])[-1, 1])
        {
            Frame at = m.At(head).OnSurface(new(s * .32f, 0, .12f), new(s * .55f, 1, .15f));
            m.Eye(at, .125f, Eye, Lid, Max(.05f, awake * 1.1f));
            m.Eye(m.At(head).OnSurface(new(s * .44f, 0, .30f), new(s * .9f, 1, .2f)), .075f, Eye, Lid, awake > .5f ? awake : .05f);
            m.Part(.04f).At(head).Limb(new(s * .15f, .42f, .30f), new(s * .50f, .34f, .34f), .07f, .05f, Skin); // brows
        }
        for (int i = -1; i <= 1; i++) m.Part(.05f).At(head).Limb(new(i * .20f, .36f, .62f), new(i * .30f, -.10f, .80f - .06f * i * i), .035f, .075f, Lid); // ridges over his skull
        for (int i = 0; i < 11; i++)
        {
            float x = (i - 5) / 5f;
            m.Tentacle(head.Move(x * .42f, .34f - Abs(x) * .12f, -.20f).Turn(pitch: 1.25f - .35f * awake - .12f * (i % 2), yaw: -x * (.5f + .6f * awake)),
                .84f + .12f * (i % 3) + .13f * awake, .115f, .45f - .6f * awake, 1.1f, ph + i * 1.7f, Skin, Palette.Pale);
        }
    }
}

/// <summary>The god Tsathoggua: fur, a belly, and half-closed eyes.</summary>
public sealed class Toad : Creature
{
    public static readonly Cast Cast = new("tsathoggua",
        ClipNotes: "Idle~ State:0(EndSpecialAnim)=stage0 State:1(EndSpecialAnim)=stage1 State:2(EndSpecialAnim)=stage2 State:3(EndSpecialAnim)=stage3", new Toad())
    { IsFront = true };
    static readonly Material Fur = new(Palette.Fur, Lift: -.02f, Grain: p => .07f * Sin(p.Z * 30 + Sin(p.X * 20) * 2)), Skin = new(Palette.Moss, Gloss: .3f, Lift: -.10f),
        Belly = new(Palette.Bone, Gloss: .1f, Lift: -.10f), China = new(Palette.Bone, Gloss: .5f, Lift: .16f);

    public override float Size => 1.5f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        bool isSpeaking = clip is "stage0" or "stage1", isYawning = clip == "stage2", isLicking = clip == "stage3"; // he licks his eyes
        float ph = t * 2 * PI,
            breath = .03f * Sin(ph),
            arc = Sin(t * PI),
            gape = arc * (isSpeaking ? .05f * Abs(Sin(t * 20)) : isYawning ? .22f : isLicking ? .40f : 0),
            raise = isSpeaking ? arc : 0;
        m.At(root).Part(.18f).Blob(new(0, 0, .55f + breath), new(.88f, .66f, .60f), Fur).Blob(new(0, -.05f, .95f + breath), new(.62f, .46f, .42f), Fur)
            .Part(.05f).Blob(new(0, .34f, .50f + breath), new(.60f, .38f, .44f), Belly);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part(.08f).At(root).Limb(new(s * .62f, .10f, .40f), new(s * .92f, .48f, .32f), .27f, .19f, Fur)
                .Limb(new(s * .92f, .48f, .32f), new(s * .70f, .78f, .08f), .16f, .12f, Skin);
            for (int i = -1; i <= 1; i++) m.Part(.02f).Limb(new(s * .70f, .80f, .06f), new(s * (.70f + .16f * i), 1.04f, .03f), .07f, .05f, Skin);
            Vector3 hand = s > 0 ? new(.42f, .72f, .70f + .35f * raise) : new(-.30f, .70f, .55f);
            m.Part(.06f).At(root).Limb(new(s * .58f, .10f, .98f), new(s * .78f, .42f, .68f), .17f, .13f, Fur).Limb(new(s * .78f, .42f, .68f), hand, .13f, .10f, Skin);
            // a cup of tea
            if (s > 0)
                m.Part(.01f).Cone(hand + new Vector3(0, .08f, .06f), hand + new Vector3(0, .08f, .20f), .07f, .12f, China)
                    .Part().Limb(hand + new Vector3(.12f, .08f, .10f), hand + new Vector3(.15f, .08f, .16f), .025f, .025f, China)
                    .Part().Cone(hand + new Vector3(0, .08f, .185f), hand + new Vector3(0, .08f, .205f), .10f, .10f, Palette.Leather);
        }
        Frame head = root.Move(0, .22f, 1.38f + breath).Turn(pitch: .10f - .25f * gape + .12f * raise);
        m.Part(.08f).At(head).Blob(default, new(.56f, .44f, .32f), Fur).Part(.05f).Blob(new(0, .16f, -.10f), new(.55f, .36f, .18f), Skin)
            .Part(.03f).Blob(new(0, .18f, -.22f - gape * .5f), new(.50f, .33f, .11f), Belly);
        m.Part().Blob(new(0, .26f, -.16f - gape * .25f), new(.47f, .30f, .015f + gape * .35f), new Material(Palette.Blood, Lift: -.35f));
        if (isLicking && arc > .05f) Lick(m, head, Abs(Sin(ph)), t < .5f ? 1 : -1);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part(.04f).At(head).Ball(new(s * .34f, .10f, .26f), .17f, Skin).Part().Blob(new(s * .35f, .20f, .25f), new(.115f, .10f, isYawning || isLicking ? .11f : .045f),
                new Material(Palette.Gold, Gloss: .4f, Glow: .7f, Lift: .12f)).Mark(new(s * .35f, .33f, .25f), Palette.Ink, 5, 2);
            m.Part(.02f).At(head).Limb(new(s * .48f, -.10f, .18f), new(s * .74f, -.14f, .34f), .09f, .03f, Fur); // a bat's ears
        }
        var napkin = root.Move(0, .70f, .80f + breath).Turn(pitch: -.35f).Turn(roll: PI / 4); // hung up by one corner
        m.Part().At(napkin).Box(default, new(.40f, .03f, .40f), China, round: .01f).Part();
        for (int i = 0; i < 8; i++)
            m.Box(new(-.15f + .10f * (i % 4), .012f, i % 2 * .10f + i / 4 * .20f - .15f), new(.10f, .03f, .10f), new Material(Palette.Blood, Lift: .04f), round: 0);
    }

    /// <summary>Draws his flat, forked tongue, with which he wipes his eyes.</summary>
    static void Lick(Model m, Frame head, float far, float side)
    {
        Material skin = new(Palette.Violet, Gloss: .3f, Lift: .06f);
        Vector3[] way = [new(side * .12f, .48f, -.24f), new(side * .30f, .66f, -.24f), new(side * .46f, .68f, -.10f), new(side * .50f, .58f, .10f), new(side * .42f, .46f, .28f),
            new(side * .24f, .42f, .40f)];
        float reach = far * (way.Length - 1);
        Vector3 At(float u) => Lerp(way[(int)u], way[Math.Min((int)u + 1, way.Length - 1)], u - (int)u);
        m.At(head).Part(.015f);
        for (float u = 0; u < reach; u += .1f)
        {
            Vector3 here = At(u),
                along = At(Min(u + .2f, way.Length - 1)) - At(Max(0, u - .2f)),
                across = Vector3.Normalize(Vector3.Cross(along, new(0, 1, .3f))) * (.095f - .006f * u);
            m.Limb(here - across, here + across, .030f, .030f, skin);
        }
        Vector3 tip = At(reach),
            on = Vector3.Normalize(tip - At(Max(0, reach - .3f)) + new Vector3(0, 0, .001f)),
            apart = Vector3.Normalize(Vector3.Cross(on, new(0, 1, .3f)));
        foreach (float s in (float[])[-1, 1]) m.Limb(tip, tip + (on * .16f + apart * (s * .10f)) * Min(1, far * 3), .040f, .014f, skin);
    }
}

/// <summary>The sleeping god Azathoth: arms like those of a galaxy, and many eyes. He has no clips, since only the game's opening shows him.</summary>
public sealed class Azathoth : Creature
{
    static readonly Material Dark = new(Palette.Night, Gloss: .2f, Lift: -.2f), Violet = new(Palette.Violet, .3f, Glow: .35f, -.06f), Fire = new(Palette.Flame, Glow: 1, Lift: .0f),
        Eye = new(Palette.Gold, Gloss: .3f, Glow: .9f, Lift: .2f);

    public override float Size => 1.5f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        Frame f = root.Move(0, 0, 1.35f);
        m.At(f).Part().Ball(default, .34f, Fire);
        for (int i = 0; i < 15; i++) // arms of a galaxy, all bent the same way
        {
            float a = i * 2 * PI / 15 + .12f * Sin(i), far = .95f + .26f * (i % 3);
            var arm = new Vector3[9];
            for (int k = 0; k < 9; k++)
            {
                float u = k / 8f, bend = a + 1.15f * u * u + .10f * Sin(i * 2 - u * 5) * u;
                arm[k] = f.Point(new(Sin(bend) * (.22f + far * u), -.10f + .12f * (i % 2), Cos(bend) * (.22f + far * u * .82f)));
            }
            m.Part(.05f).TubeWorld(arm, .17f - .02f * (i % 3), .012f, i % 3 == 0 ? Violet : Dark);
        }
        for (int i = 0; i < 11; i++)
        {
            float a = i * 2.4f, far = .20f + .04f * i;
            Frame at = f.Move(Sin(a) * far, .34f, Cos(a) * far);
            bool isShut = i * 1.9f % 6.28f < .6f;
            if (i % 3 == 2) m.Maw(at, .11f, .04f + .03f * Sin(i));
            else m.Eye(at, .075f + .03f * (i % 3), Eye, Dark, isShut ? .1f : .75f);
        }
    }
}

/// <summary>A cultist who kneels and holds up a light.</summary>
public sealed class Kneeler : Cultist
{
    public static readonly Cast[] Cast =
    [
        new("cultistnpc", ClipNotes: "Idle~=kneel StandUp(SpawnEnemy)=standup Move~=walk Wait~=idle", new Kneeler()),
        new("shubniggurathpriestnpc", ClipNotes: "Idle~(OnIdleEnd)=kneel Cast(OnCastEnd)=kneel Die", new Kneeler()),
    ];

    /// <summary>Lets him walk and stand like a sleepwalker, his hands held out before him.</summary>
    protected override Pose Animate(string clip, float t)
    {
        var pose = base.Animate(clip, t);
        return clip is "walk" or "idle" ? pose with { HandR = new(.13f, .46f, .02f), HandL = new(-.13f, .46f, -.02f), Nod = .3f } : pose;
    }

    protected override void Wear(Model m, Body b) => m.Hood(b, Red, Palette.Flame[4], b.Pose.Hips.Z < -.2f ? 0 : 1);
}
