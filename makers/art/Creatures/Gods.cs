namespace Art.Creatures;

/// <summary>A head that several creatures of the sea have.</summary>
public static class DeepOnes
{
    /// <summary>Draws a soft head with a beard of arms; `longer` stretches them.</summary>
    public static void HeadWithFeelers(this Model m, Body b, Material skin, int count, float longer)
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

/// <summary>One of Shub-Niggurath's young: a tree that stamps, with more mouths than leaves.</summary>
public sealed class DarkYoung : Creature
{
    public static readonly Cast Cast = new("darkyoung", ClipNotes: "Basic Rage Melee1 Melee2 Ranged~ Thorns=heavy1", new DarkYoung());
    static readonly Material Bark = new(Palette.Wood, Lift: .0f, Grain: p => .08f * Sin(p.Y * 34 + Sin(p.Z * 20) * 2)), Branch = new(Palette.Felt, Gloss: .2f, Lift: -.08f),
        Moss = new(Palette.Moss, Lift: -.06f);

    public override float Size => 1.35f;

    static readonly Gait Stamp = new(1, .45f, .2f, .30f);

    public override Gait GaitOf(string motion) => motion == "run" ? Stamp : default;

    /// <summary>Returns how it moves: it lashes with its ropes, stamps with all its hooves, or plants itself.</summary>
    static Act Moves(string motion, float t) => motion switch
    {
        "melee" => new(t * 4) { Rear = Act.Curve(t, (0, 0), (.46f, .5f), (.55f, -.7f), (.72f, -.6f), (1, 0)), Bite = Act.Curve(t, (0, 0), (.3f, 1), (.5f, 1), (.6f, 0), (1, 0)) },
        "heavy" => new(t * 4)
        {
            Up = Act.Curve(t, (0, 0), (.28f, 0), (.44f, .62f), (.54f, .66f), (.60f, 0), (1, 0)),
            Flat = Act.Curve(t, (0, 1), (.26f, .45f), (.44f, 1.2f), (.60f, .42f), (.80f, .60f), (1, 1)), Bite = Act.Curve(t, (0, 0), (.4f, 1), (.56f, 1), (.64f, .2f), (1, 0)),
        },
        "heavy1" => new(t * 4) { Flat = Act.Curve(t, (0, 1), (.50f, 1.3f), (.60f, .5f), (.84f, .5f), (1, 1)), Bite = Act.Curve(t, (0, 0), (.4f, 1), (.84f, 1), (1, 0)) },
        "rage" => BeastMotions.Drum(t),
        _ => Act.Of(motion, t)
    };

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Moves(clip, t);
        // ropes: drawn back and thrown forward; or all of them, into the ground
        float lash = clip == "melee" ? Act.Curve(t, (0, 0), (.30f, -.9f), (.46f, -1), (.55f, 1), (.72f, .9f), (1, 0)) : 0,
            plunge = clip == "heavy1" ? Act.Curve(t, (0, 0), (.30f, -.35f), (.50f, -.45f), (.60f, 1), (.84f, 1), (1, 0)) : 0;
        float ph = act.Phase, h = .55f * (.6f + .4f * act.Flat) * (1 - .7f * act.Fall) + act.Up + .04f * act.Stride * Abs(Sin(ph)) - act.Sink * 2;
        Frame trunk = root.Move(.03f * act.Shake, act.Forward, h).Turn(pitch: -act.Rear * .35f + .05f * Sin(ph) * act.Stride + act.Fall * .9f,
            roll: .06f * Sin(ph) * act.Stride + .5f * act.Fall);
        for (int i = 0; i < 3; i++) // three legs, three hooves
        {
            float a = i * 2 * PI / 3 + .5f, step = ph + i * 2 * PI / 3;
            var stride = Stamp.Foot(m.Way, step / (2 * PI), out bool isDown) * act.Stride;
            m.Soles.Add(isDown ? stride : null);
            Vector3 hip = trunk.Point(new(Sin(a) * .14f, Cos(a) * .14f, -.04f)),
                foot = root.Point(new(Sin(a) * .38f, Cos(a) * .34f + act.Forward * .6f, .05f + act.Up)) + stride,
                knee = (hip + foot) / 2 + (foot - hip with { Z = foot.Z }) * .35f + Vector3.UnitZ * .10f;
            m.Part(.05f).LimbWorld(hip, knee, .15f, .10f, Bark).LimbWorld(knee, foot, .10f, .07f, Bark)
                .Part().At(Frame.World with { O = foot }).Cone(new(0, 0, -.06f), new(0, 0, .06f), .11f, .08f, Palette.Night);
        }
        m.Part(.10f).At(trunk).Cone(new(0, 0, -.10f), new(0, 0, .62f), .26f, .20f, Bark, flat: 1, round: .05f).Blob(new(0, 0, .08f), new(.31f, .29f, .24f), Bark)
            .Blob(new(0, 0, .62f), new(.25f, .24f, .16f), Bark);
        foreach (var (turn, up, w) in new[] { (0f, .32f, .16f), (.9f, .52f, .10f), (-1f, .12f, .11f), (1.7f, .15f, .12f), (-1.9f, .45f, .11f), (-.5f, .60f, .08f) })
            m.Maw(m.At(trunk).OnSurface(new(0, 0, up), new(-Sin(turn), Cos(turn), .05f)), w, w * (.3f + .1f * Sin(ph + turn * 5) + .45f * Max(act.Bite, act.Glow)));
        for (int i = 0; i < 9; i++) // a crown of ropes
        {
            float a = i * .7f, front = i is < 3 or > 6 ? 1 : .3f, reach = Max(Max(0, lash) * front, Max(0, plunge));
            m.Tentacle(trunk.Move(Sin(a) * .14f, Cos(a) * .14f, .68f)
                .Turn(pitch: -1.25f + .25f * (i % 3) + 1.25f * lash * front + 1.9f * plunge, yaw: -a * (1 - .6f * Max(0, lash) * front)),
                .70f + .08f * (i % 4) + .45f * reach, .075f, (-.5f - .3f * (i % 2)) * (1 - reach) - .7f * Max(0, plunge), 1.1f * (1 - .7f * reach), ph + i * 1.9f, Branch);
        }
        for (int i = 0; i < 5; i++) m.Part(.02f).At(trunk).Blob(new(Sin(i * 1.3f) * .20f, Cos(i * 1.3f) * .20f, .66f), new(.09f, .09f, .05f), Moss);
        m.At(trunk).Anchor("muzzle", new(0, .35f, .35f)).Anchor("head", new(0, 0, .7f));
        if (act.Glow > .2f) m.Part().Ball(new(0, .36f, .34f), .04f + .09f * act.Glow, new Material(Palette.Flame, Glow: 1, Lift: .2f));
    }
}

/// <summary>The elder thing: a barrel with five of everything, and a starfish for a head.</summary>
public sealed class ElderThing : Creature
{
    public static readonly Cast Cast = new("elderthing", ClipNotes: "Basic Rage Ranged~", new ElderThing());
    static readonly Material Barrel = new(Palette.Corpse, Gloss: .3f, Lift: .06f), Arm = new(Palette.Violet, Gloss: .3f, Lift: .04f), Star = new(Palette.Gold, .3f, Lift: .0f),
        Web = new(Palette.Teal, Lift: .02f);

    public override float Size => 1.15f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        float ph = act.Phase, h = .30f + act.Up + .03f * Sin(ph) * act.Stride - act.Sink * 2;
        Frame body = root.Move(.03f * act.Shake, act.Forward, h + .05f * act.Fall).Turn(pitch: .12f * act.Stride - act.Rear * .9f + act.Fall * 1.4f);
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
            float open = 1 + .35f * act.Glow; // a bowl for what it will throw
            Vector3 tip = new(Sin(a) * .26f * open, .04f + Cos(a) * .24f * open, 1.00f + .05f * Sin(ph + i) + .12f * act.Glow);
            m.Part(.03f).Limb(new(0, .03f, .94f), tip, .085f, .04f, Star).Part().Ball(tip, .045f, new Material(Palette.Blood, Gloss: .4f, Glow: .9f, Lift: .2f));
        }
        m.Anchor("muzzle", new(0, .3f, .95f)).Anchor("head", new(0, 0, .95f));
        if (act.Glow > .2f) m.Part().Ball(new(0, .05f, 1.12f), .04f + .11f * act.Glow, new Material(Palette.Eerie, Glow: 1, Lift: .25f));
    }
}
