namespace Art.Creatures;

/// <summary>The large shoggoth, a boss. The eyes, mouths and lumps that grow on it are enemies with pictures of their own.</summary>
public sealed class CisternBoss : Blob
{
    public static readonly Cast Cast = new("bossshoggoth",
        ClipNotes: "Buried~ Spawn(OnSpawnStart,OnSpawnEnd) Idle(OnIdleEnd) Death(OnDeathEnd)", new CisternBoss())
    { IsFront = true };
    static readonly Material Skin = new(Palette.Ooze, Gloss: .55f, Lift: -.06f, Grain: p =>
        .07f * Sin(p.X * 11 + 2 * Sin(p.Z * 5)) * Sin(p.Y * 9) - (Abs(Sin(p.Z * 13 + 2.2f * Sin(p.X * 6) + Sin(p.Y * 8))) < .13f ? .13f : 0)),
        Pale = new(Palette.Bone, Gloss: .2f, Lift: -.10f), Weed = new(Palette.Moss, Lift: -.2f);

    public override float Size => 2.2f;
    protected override Material Slime => Skin;
    protected override float Melt => .26f;
    protected override float Wobble => .05f;
    protected override (float, float, float, float)[] Lumps { get; } =
    [
        (0, 0, .30f, .62f), (.66f, .06f, .15f, .40f), (-.68f, .02f, .17f, .42f), (.34f, .42f, .10f, .32f), (-.36f, .40f, .11f, .34f), (.05f, -.46f, .22f, .48f),
        (0, .50f, .16f, .30f),
        (.16f, -.05f, .82f, .42f), (-.38f, .04f, .66f, .33f), (.52f, .02f, .58f, .31f), (-.10f, .02f, 1.20f, .34f), (.30f, .06f, 1.12f, .22f), (-.42f, -.04f, 1.06f, .19f),
        (-.04f, .20f, 1.50f, .21f), (.14f, .34f, 1.62f, .13f),
    ];

    /// <summary>Where its eyes, mouths and lumps grow: turn around the heap, height.</summary>
    static readonly (float Turn, float Up)[] Places = [(.35f, .42f), (-.50f, .36f), (-.05f, .80f), (.75f, .86f), (-.80f, .98f), (.12f, 1.26f)];

    protected override void Dress(Model m, Frame root, Act act, float flat)
    {
        for (int i = 0; i < Places.Length; i++)
        {
            Frame f = Spot(m, root, Places[i].Turn, Places[i].Up * flat);
            // a socket
            m.Part(.03f).At(f).Anchor($"part{i}", default).Cone(new(0, -.05f, 0), new(0, .015f, 0), .13f, .10f, Skin with { Lift = .02f })
                .Part().Blob(new(0, .01f, 0), new(.075f, .03f, .075f), new Material(Palette.Blood, Gloss: .3f, Lift: -.30f));
        }
        // faces under the skin
        foreach (var (turn, up, scale) in new[] { (1.05f, .48f, 1f), (-1.15f, .72f, .9f), (.42f, 1.02f, .75f), (-.34f, 1.12f, .8f), (2.4f, .7f, 1f) })
        {
            Frame f = Spot(m, root, turn, up * flat);
            m.Part(.05f).At(f).Blob(new(0, -.02f, 0), new Vector3(.10f, .05f, .13f) * scale, Pale)
                .Part().Blob(new(0, .03f, -.06f * scale), new Vector3(.03f, .025f, .025f + .03f * act.Bite) * scale, Dark)
                .Blob(new(.038f * scale, .03f, .025f), new Vector3(.024f, .02f, .03f) * scale, Dark)
                .Blob(new(-.038f * scale, .03f, .025f), new Vector3(.024f, .02f, .03f) * scale, Dark);
        }
        foreach (var (turn, up) in new[] { (.95f, 1.08f), (-.22f, .56f), (-1.25f, 1.15f), (1.5f, .55f), (-1.7f, .5f), (.05f, 1.05f) }) // hands
        {
            Frame f = Spot(m, root, turn, up * flat);
            Vector3 wrist = new(.03f * Sin(act.Phase + turn * 3), .16f, .05f + .05f * Sin(act.Phase + turn));
            m.Part(.03f).At(f).Limb(new(0, -.05f, -.05f), wrist, .045f, .03f, Pale);
            for (int i = -1; i <= 2; i++) m.Part().Limb(wrist, wrist + new Vector3(.024f * i, .045f, .06f - .01f * i * i), .014f, .009f, Pale);
        }
        for (int i = 0; i < 9; i++) // silver spoons and forks
        {
            Frame f = Spot(m, root, i * 1.37f - 1.6f, (.28f + .23f * (i * 3 % 7)) * flat).Turn(pitch: .3f * Sin(i * 5f), roll: i * 1.1f);
            if (i % 3 == 0) m.Part(.01f).At(f).Limb(new(0, -.02f, 0), new(0, .10f, .02f), .045f, .042f, Bottle).Limb(new(0, .10f, .02f), new(0, .17f, .03f), .02f, .018f, Bottle);
            else m.Part().At(f).Limb(new(0, -.02f, 0), new(0, .13f, 0), .014f, .012f, Silver)
                .Part(.005f).Limb(new(-.025f, .14f, 0), new(-.022f, .20f, 0), .012f, .006f, Silver).Limb(new(.025f, .14f, 0), new(.022f, .20f, 0), .012f, .006f, Silver)
                .Limb(new(0, .14f, 0), new(0, .20f, 0), .012f, .006f, Silver);
        }
        for (int i = 0; i < 34; i++) // it blisters where it is thin
        {
            Frame f = Spot(m, root, i * 2.399f, (.12f + i * 37 % 34 / 34f * 1.5f) * flat);
            float r = .028f + .022f * (i % 4) + .008f * Sin(act.Phase * 2 + i);
            m.Part(.03f).At(f).Blob(new(0, -r * .2f, 0), new(r, r * .8f, r), i % 5 == 0 ? Blister : Skin with { Lift = .04f });
        }
        for (int i = 0; i < 8; i++) m.Part(.02f).At(Spot(m, root, i * 1.7f, (.35f + .17f * (i % 5)) * flat)).Limb(default, new(.03f, .07f, -.20f), .028f, .01f, Weed);
        for (int i = 0; i < 13; i++)
        {
            float a = i * 2 * PI / 13 + .2f;
            m.Tentacle(root.Turn(yaw: a).Move(0, .62f, .08f), .55f + .14f * (i % 3), .10f, .35f, .9f, act.Phase + i * 1.7f, Skin);
        }
        m.At(root).Anchor("muzzle", new(0, .7f, .8f));
    }

    static readonly Material Blister = new(Palette.Eerie, Gloss: .5f, Glow: .55f, Lift: -.14f);
    static readonly Material Silver = new(Palette.Steel, Gloss: .5f, Lift: .12f), Bottle = new(Palette.Moss, Gloss: .5f, Lift: -.08f), Dark = new(Palette.Night, Lift: -.5f);
}

/// <summary>What grows on <see cref="CisternBoss"/>: an eye or a mouth.</summary>
public sealed class CisternPart(bool eye) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("bossshoggotheye", "Grow=rise Idle~ Death(OnDeathEnd)", new CisternPart(eye: true)) { IsFront = true },
        new("bossshoggothmouth", "Grow=rise Idle~ Death(OnDeathEnd)", new CisternPart(eye: false)) { IsFront = true },
    ];
    static readonly Material Skin = new(Palette.Ooze, Gloss: .5f, Lift: .0f), Ball = new(Palette.Moss, Gloss: .4f, Glow: .6f, Lift: .2f);

    public override float Size => 1.25f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float grow = clip switch
        {
            "rise" => Act.Curve(t, (0, .05f), (.7f, 1.15f), (1, 1)),
            "die" => Act.Curve(t, (0, 1), (.15f, 1.25f), (.5f, .2f), (1, .02f)),
            _ => 1,
        };
        float blink = clip switch { "idle" when t > .86f => .25f, "die" => 1 - t, _ => 1 };
        float ph = t * 2 * PI;
        Frame f = Frame.World.Turn(yaw: PI).Move(0, 0, .24f);
        m.Part(.06f).At(f).Blob(new(0, -.04f, 0), new Vector3(.26f, .14f, .25f) * grow, Skin);
        if (eye)
        {
            m.Part().Blob(new(0, .05f * grow, 0), new Vector3(.18f, .15f, .18f * blink + .01f) * grow, Ball);
            if (blink > .5f && grow > .5f) m.Mark(new(.02f * Sin(ph), .22f * grow, .0f), Palette.Ink, 3, 6).Mark(new(-.07f, .21f * grow, .08f), Palette.Bone[5], 2, 2, glow: 1);
            for (int i = 0; i < 7; i++)
                m.Part().At(f).Limb(new(.055f * (i - 3) * grow, .08f * grow, (.20f - .012f * (i - 3) * (i - 3)) * grow),
                    new(.075f * (i - 3) * grow, .14f * grow, (.30f - .014f * (i - 3) * (i - 3)) * grow), .018f, .006f, Skin);
        }
        else
        {
            float gape = (.07f + .05f * Sin(ph) + .03f * Sin(ph * 3)) * grow;
            m.Maw(f.Move(0, .08f * grow, 0), .20f * grow, gape);
            m.Part().At(f).Limb(new(0, .12f * grow, -.02f - gape * .5f), new(.03f * Sin(ph), .20f * grow, -.06f - gape * .5f), .05f * grow, .03f * grow,
                new Material(Palette.Blood, Gloss: .4f, Lift: .15f));
        }
    }
}
