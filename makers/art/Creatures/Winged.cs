namespace Art.Creatures;

/// <summary>The mi-go: a pink shell, a head like a mushroom that glows, and a weapon in its claws.</summary>
public sealed class MiGo : Hovering
{
    public static readonly Cast Cast = new("migo", ClipNotes: "Basic Melee Ranged~ Rage", new MiGo());
    static readonly Material Shell = new(Palette.Skin, Gloss: .35f, Lift: .02f), Web = new(Palette.Violet, Gloss: .1f, Lift: -.04f), Mind = new(Palette.Eerie, .2f, .75f, .04f);

    public override float Size => 1.05f;
    protected override float Hover => .80f;

    protected override Act Moves(string motion, float t) => motion switch { "melee" => BeastMotions.Dive(t), "rage" => BeastMotions.Drum(t), _ => base.Moves(motion, t) };

    protected override void Dress(Model m, Frame body, Act act)
    {
        m.BatWings(body.Move(0, -.12f, .22f).Spread(act.Fall), span: .95f, act.WingBeat, fold: 0, Shell, Web);
        for (int i = 0; i < 4; i++) m.Part(.02f).At(body).Blob(new(0, .02f - .03f * i, .14f - .13f * i), new(.17f - .022f * i, .15f - .02f * i, .095f), Shell); // rings of the body
        for (int i = 0; i < 3; i++)
            foreach (float s in (float[])[-1, 1]) // legs hang
                m.Part(.01f).Limb(new(s * .10f, 0, -.05f - .10f * i), new(s * .24f, .06f + .03f * Sin(act.Phase + i), -.18f - .10f * i), .034f, .028f, Shell)
                    .Limb(new(s * .24f, .06f, -.18f - .10f * i), new(s * .17f, .02f - .1f * act.Stride, -.36f - .10f * i), .028f, .008f, Shell);
        Vector3 grip = new(.06f, .38f + .04f * act.Bite, .05f);
        foreach (float s in (float[])[-1, 1])
        {
            Vector3 hand = s > 0 ? grip : new(-.16f - .10f * act.Bite, .36f + .12f * act.Bite, .06f + .1f * act.Bite);
            m.Part(.02f).At(body).Limb(new(s * .15f, .02f, .16f), new(s * .28f, .14f, .02f), .05f, .04f, Shell).Limb(new(s * .28f, .14f, .02f), hand, .04f, .045f, Shell);
            if (s < 0) m.Part().Limb(hand, hand + new Vector3(-.03f, .15f, .05f), .045f, .01f, Shell).Limb(hand, hand + new Vector3(.05f, .14f, -.04f), .035f, .01f, Shell);
        }
        m.Part().At(body).Limb(grip - new Vector3(0, .14f, .02f), grip + new Vector3(0, .18f, .02f), .045f, .04f, Palette.Steel)
            .Part().Ball(grip + new Vector3(0, .22f, .02f), .05f + .04f * act.Glow, Mind).Anchor("muzzle", grip + new Vector3(0, .3f, .02f));
        Frame head = body.Move(0, .09f, .36f).Turn(pitch: .15f - .3f * act.Rear);
        m.Part(.05f).At(head).Blob(default, new(.17f, .16f, .135f), Mind with { Glow = .35f + .5f * act.Glow })
            .Blob(new(0, -.02f, .08f), new(.12f, .12f, .09f), Mind with { Glow = .35f + .5f * act.Glow });
        for (int i = 0; i < 7; i++)
        {
            float a = i * .9f;
            m.Part().Limb(new(Sin(a) * .12f, Cos(a) * .12f, .03f), new(Sin(a) * .25f, Cos(a) * .24f, .10f + .04f * Sin(act.Phase + i)), .022f, .01f, Shell);
        }
    }
}

/// <summary>The wyvern: a snake with wings.</summary>
public sealed class Wyvern : Hovering
{
    public static readonly Cast Cast = new("wyvern", ClipNotes: "Basic Attack1=shoot Attack2=shoot", new Wyvern());
    static readonly Material Scale = new(Palette.Teal, Gloss: .3f, Lift: -.02f, Grain: p => .05f * Sin(p.Z * 40 + p.Y * 40)), Belly = new(Palette.Bone, Lift: -.06f),
        Web = new(Palette.Blood, Lift: -.02f);

    public override float Size => 1.2f;
    protected override float Hover => .85f;

    protected override void Dress(Model m, Frame body, Act act)
    {
        m.BatWings(body.Move(0, -.08f, .12f).Spread(act.Fall), span: 1.15f, act.WingBeat, fold: 0, Scale, Web);
        var tail = Tentacles.Curve(body.Move(0, -.12f, -.04f).Spread(act.Fall).Turn(pitch: .5f * (1 - act.Fall), yaw: PI), 1.3f, -.9f * (1 - act.Fall), 1.2f, act.Phase, 9);
        m.Part(.04f).TubeWorld(tail, .15f, .02f, Scale);
        for (int i = 1; i < tail.Length - 1; i += 2) // a crest all along it, and a barb with two hooks at its end
            m.Part(.01f).LimbWorld(tail[i], tail[i] + new Vector3(0, 0, .36f - .024f * i) + (tail[i + 1] - tail[i]) * .5f, .07f, .008f, Web);
        Vector3 last = tail[^1], on = Vector3.Normalize(last - tail[^2]), aside = Vector3.Normalize(Vector3.Cross(on, new(.01f, 0, 1)) + Vector3.UnitZ * .6f);
        m.Part(.01f).SkinWorld(last + on * .20f, last - on * .06f + aside * .13f, last, Web, .018f).SkinWorld(last + on * .20f, last - on * .06f - aside * .13f, last, Web, .018f);
        m.Part(.06f).At(body).Blob(new(0, .04f, 0), new(.17f, .24f, .17f), Scale).Part(.02f).Blob(new(0, .10f, -.06f), new(.12f, .18f, .13f), Belly);
        Frame head = body.Move(0, .42f + .1f * act.Forward, .30f - .1f * act.Fall).Turn(pitch: .1f - .4f * act.Rear);
        m.Part(.04f).At(Frame.World).TubeWorld([body.Point(new(0, .12f, .04f)), body.Point(new(0, .30f, .10f)), body.Point(new(0, .33f, .24f)), head.O], .13f, .08f, Scale);
        m.Part(.03f).At(head).Blob(default, new(.10f, .12f, .085f), Scale).Limb(new(0, .08f, .01f), new(0, .24f, 0), .075f, .05f, Scale)
            .Part(.02f).Limb(new(0, .04f, -.06f), new(0, .21f, -.06f - .13f * act.Bite), .05f, .035f, Belly);
        foreach (float s in (float[])[-1, 1])
            m.Part().Limb(new(s * .06f, -.05f, .06f), new(s * .12f, -.20f, .15f), .032f, .008f, Palette.Bone).Mark(new(s * .09f, .09f, .05f), Palette.Flame[5], 2, 1, glow: 1);
        if (act.Glow > .2f) m.Part().Ball(new(0, .24f, -.03f), .04f + .05f * act.Glow, new Material(Palette.Moss, Glow: 1, Lift: .3f));
        m.Anchor("muzzle", new(0, .3f, -.03f));
    }
}

/// <summary>The mount: like a horse, with two wings.</summary>
public sealed class Mount(bool hunter) : Hovering
{
    static string ClipNotes(string blow) => $"Basic Takeoff(TakeoffAnimEnd) Fly~ Touchdown(TouchdownAnimEnd) {blow} Ranged~ Rage";
    public static readonly Cast[] Cast = [new("twistedmount", ClipNotes("Melee"), new Mount(hunter: false)), new("nighthunter", ClipNotes("Melee+11"), new Mount(hunter: true))];
    readonly Material hide = hunter ? new(Palette.Night, Gloss: .3f, Lift: -.14f) : new(Palette.Ooze, Gloss: .35f, Lift: .06f),
        web = hunter ? new(Palette.Blood, Lift: -.12f) : new(Palette.Violet, Lift: -.06f);

    public override float Size => hunter ? 1.5f : 1.4f;
    protected override float Hover => .62f;
    protected override bool Walks => true;
    protected override bool Bites => false;

    static readonly Gait Gallop = new(1.4f, .38f, .18f, .30f);

    public override Gait GaitOf(string motion) => motion == "run" ? Gallop : default;

    /// <summary>Strikes up on its hind legs, and down with both hooves.</summary>
    protected override Act Moves(string motion, float t) => motion != "melee" ? Act.Of(motion, t) : Act.Of(motion, t) with
    {
        Rear = Act.Curve(t, (0, 0), (.28f, 1.1f), (.48f, 1.2f), (.56f, -.25f), (.74f, -.15f), (1, 0)),
        Flat = 1,
        Up = Act.Curve(t, (0, 0), (.28f, .18f), (.48f, .19f), (.56f, 0), (1, 0)),
    };

    protected override void Dress(Model m, Frame body, Act act)
    {
        bool flying = act.Up > .2f || act.Sink > 0;
        m.BatWings(body.Move(0, .06f, .18f).Spread(act.Fall), span: 1.2f, act.WingBeat,
            fold: flying ? 0 : (.8f - .75f * act.Bite) * (1 - act.Fall), hide, web);
        m.Part(.08f).At(body).Blob(new(0, .18f, .02f), new(.19f, .24f, .21f), hide).Blob(new(0, -.22f, 0), new(.17f, .24f, .18f), hide);
        for (int i = 0; i < 4; i++)
        {
            float s = i % 2 == 0 ? 1 : -1, y = i < 2 ? .28f : -.34f, p = act.Phase + (i < 2 ? 0 : PI * .8f) + s * .5f;
            var stride = body.Inverse(body.O + Gallop.Foot(m.Way, p / (2 * PI), out bool isDown)) * act.Stride;
            m.Soles.Add(isDown ? body.Dir(stride) : null);
            Vector3 foot = flying || act.Fall > .1f ? new(s * .13f, y - .10f, -.42f + .08f * Sin(p)) : new Vector3(s * .14f, y, -.58f) + stride;
            if (i < 2 && act.Rear > .25f) foot = new(s * .15f, y + .25f, -.20f);
            Vector3 knee = new(s * .14f, (y + foot.Y) / 2 + (i < 2 ? .07f : -.10f), -.26f);
            knee = Lerp(knee, new(s * .34f, y + (i < 2 ? .10f : -.16f), .02f), act.Fall);
            foot = Lerp(foot, OnFloor(new(s * .56f, y + (i < 2 ? .26f : .04f), 0)), act.Fall);
            m.Part(.03f).Limb(new(s * .11f, y, -.04f), knee, .085f, .055f, hide).Limb(knee, foot, .055f, .045f, hide)
                .Part().Cone(foot - new Vector3(0, 0, .03f), foot + new Vector3(0, 0, .04f), .065f, .045f, Palette.Bone);
        }
        Vector3 OnFloor(Vector3 place) => body.Inverse(body.Point(place) with { Z = .05f });
        m.Tentacle(body.Move(0, -.42f, .06f).Turn(pitch: .3f, yaw: PI), .7f, .05f, -.6f, 1.2f, act.Phase, hide);
        Frame head = body.Move(0, .56f + .08f * act.Bite + .14f * act.Fall, .42f - .38f * act.Fall).Turn(pitch: .55f - .6f * act.Rear - .45f * act.Fall);
        m.Part(.05f).At(Frame.World).TubeWorld([body.Point(new(0, .28f, .08f)), body.Point(new(0, .44f, .24f)), head.O], .15f, .10f, hide);
        m.Part(.03f).At(head).Blob(default, new(.095f, .13f, .10f), hide).Limb(new(0, .08f, 0), new(0, .30f, -.02f), .075f, .055f, hide)
            .Part(.02f).Limb(new(0, .06f, -.07f), new(0, .26f, -.07f - .14f * act.Bite), .045f, .035f, hide);
        // a mane of skin
        for (int i = 0; i < 5; i++)
            m.Part().At(Frame.World).LimbWorld(Lerp(body.Point(new(0, .22f, .20f)), head.Point(new(0, -.08f, .08f)), i / 4f),
                Lerp(body.Point(new(0, .08f, .34f)), head.Point(new(0, -.26f, .20f)), i / 4f), .04f, .008f, web);
        foreach (float s in (float[])[-1, 1])
        {
            // horns, and no face
            if (hunter)
                m.Part(.01f).At(head).Limb(new(s * .06f, -.04f, .08f), new(s * .20f, -.10f, .22f), .035f, .025f, Palette.Bone)
                    .Limb(new(s * .20f, -.10f, .22f), new(s * .17f, .04f, .34f), .025f, .006f, Palette.Bone);
            else m.At(head).Mark(new(s * .09f, .09f, .05f), Palette.Flame[4], 2, 2, glow: 1);
        }
        m.At(head).Anchor("muzzle", new(0, .36f, -.05f));
    }
}
