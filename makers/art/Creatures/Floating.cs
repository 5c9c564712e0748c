namespace Art.Creatures;

/// <summary>A bag of something that whistles; four fluted horns, one for each side, as on old gramophones.</summary>
public sealed class Polyp : Hovering
{
    public static readonly Cast Cast = new("flyingpolyp", ClipNotes: "Basic Ranged()=puff", new Polyp());
    static readonly Material Skin = new(Palette.Violet, Gloss: .5f, Lift: .0f), Iris = new(Palette.Flame, Gloss: .2f, .6f, -.02f), Lid = new(Palette.Violet, .3f, Lift: -.12f),
        Rib = new(Palette.Teal, Gloss: .3f, Lift: .26f), Throat = new(Palette.Night, Lift: -.5f);

    public override float Size => 1.1f;
    protected override float Hover => .95f;

    protected override void Dress(Model m, Frame body, Act act)
    {
        // for a shot it fills itself with air (Glow grows), and then blows (Bite without Glow)
        float spent = Max(0, act.Bite - act.Glow), full = 1 + .32f * act.Glow - .16f * spent, puff = 1 + .06f * Sin(act.Phase);
        m.Part(.08f).At(body).Blob(new(0, 0, .10f), new Vector3(.34f * puff, .34f * puff, .25f * (2 - puff)) * full, Skin);
        for (int i = 0; i < 4; i++)
        {
            float blows = i == 0 ? act.Glow + spent : 0, wide = .17f + .02f * Sin(act.Phase + i * 1.6f) + .11f * blows - (i == 0 ? 0 : .05f * act.Glow);
            // those at the sides hang down, as bells do
            Horn(m, body.Turn(yaw: i * PI / 2 + .25f).Move(0, .24f * full, .08f).Turn(pitch: i switch { 0 => -.1f, 2 => -.4f, _ => .85f }), wide);
            if (i == 0 && act.Glow > .2f) m.Part().Ball(new(0, .30f, 0), .10f * act.Glow, new Material(Palette.Eerie, Glow: 1, Lift: .25f));
        }
        for (int i = 0; i < 7; i++)
            m.Tentacle(body.Move(Sin(i * .9f) * .18f, Cos(i * .9f) * .18f, -.04f).Turn(pitch: PI / 2 - .1f, yaw: i * .9f), .45f + .1f * (i % 3), .045f, .3f, 1.2f,
                act.Phase + i * 1.3f, Skin);
        foreach (var (turn, up, r) in new[] { (.75f, .24f, .06f), (-.15f, .34f, .06f), (1.5f, .20f, .075f), (-1.2f, .20f, .055f), (2.5f, .28f, .06f), (-2.4f, .24f, .05f) })
            m.Eye(m.At(body).OnSurface(new(0, 0, up * full), new(-Sin(turn), Cos(turn), .3f)), r, Iris, Lid);
    }

    /// <summary>Draws a horn: narrow where it grows, as wide as a plate where it ends, pleated, and dark inside.</summary>
    static void Horn(Model m, Frame at, float wide)
    {
        m.Part(.02f).At(at).Cone(new(0, -.06f, 0), new(0, .14f, 0), .05f, wide * .55f, Skin).Cone(new(0, .13f, 0), new(0, .23f, 0), wide * .55f, wide, Skin);
        for (int i = 0; i < 8; i++) // the pleats stand over the rim
        {
            var outwards = new Vector3(Sin(i * PI / 4), 0, Cos(i * PI / 4));
            m.Part().Limb(outwards * wide * .60f + new Vector3(0, .13f, 0), outwards * wide * 1.08f + new Vector3(0, .25f, 0), .014f, .026f, Rib);
        }
        m.Part().Cone(new(0, .225f, 0), new(0, .25f, 0), wide * .80f, wide * .80f, Throat);
    }
}

/// <summary>The meteorite, whose cracks are its eyes.</summary>
public sealed class Meteorite : Hovering
{
    public static readonly Cast Cast = new("meteorite", ClipNotes: "Basic Rest~=still Ranged()=puff", new Meteorite());
    static readonly Material Rock = new(Palette.Stone, Lift: -.06f, Grain: p => .07f * Sin(p.X * 31) * Sin(p.Y * 27 + p.Z * 35)), Hot = new(Palette.Flame, Glow: 1, Lift: .05f);

    protected override float Hover => .72f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        if (clip == "still") Dress(m, root.Move(0, 0, .30f).Turn(roll: .2f), new Act(0) { Fall = .6f });
        else base.Build(m, root, clip, t);
    }

    protected override void Dress(Model m, Frame body, Act act)
    {
        float spent = Max(0, act.Bite - act.Glow), apart = .03f + .17f * act.Glow + .02f * Sin(act.Phase); // it opens, and shuts with a bang
        m.Part().At(body).Ball(default, .27f + .10f * act.Glow, Hot with { Glow = 1 - act.Fall, Lift = .05f - .5f * act.Fall });
        (float X, float Y, float Z, float R)[] plates = [(.2f, .2f, .1f, .2f), (-.22f, .18f, .05f, .21f), (0, .05f, .27f, .21f), (.22f, -.16f, -.02f, .21f),
            (-.2f, -.18f, .1f, .2f), (0, .16f, -.22f, .2f), (.02f, -.24f, .08f, .2f), (.05f, -.1f, -.24f, .2f)];
        foreach (var (x, y, z, r) in plates)
            m.Part().At(body.Turn(pitch: x * 2, yaw: y * 3, roll: z * 2)).Box(Vector3.Normalize(new(x, y, z)) * (.22f + apart), new(r * 1.35f, r * 1.3f, r * 1.25f), Rock, .05f);
        // crumbs that circle it
        for (int i = 0; i < 5 && act.Fall < .5f; i++)
        {
            float a = act.Phase + i * 1.26f;
            m.Part().At(body).Box(new Vector3(Sin(a), Cos(a), .2f * Sin(i * 2.4f)) * (.5f + .12f * act.Glow + .25f * spent), new(.07f, .07f, .07f), Rock, round: .02f);
        }
        m.At(body).Anchor("muzzle", new(0, .4f, 0));
    }
}

/// <summary>The flying head of a construct, with an angry face.</summary>
public sealed class FlyingHead : Hovering
{
    public static readonly Cast Cast = new("flyinghead", ClipNotes: "Idle~ Move~ Snap@29=melee Die", new FlyingHead());
    static readonly Material Rot = new(Palette.Pale, Lift: .05f), Hair = new(Palette.Felt, Lift: -.22f), Meat = new(Palette.Blood, Gloss: .3f);

    public override float Size => 1.2f;
    protected override float Hover => .74f;

    protected override void Dress(Model m, Frame body, Act act)
    {
        float gape = .035f + .07f * act.Bite + .02f * Sin(act.Phase);
        m.Part(.03f).At(body).Blob(default, new(.17f, .18f, .19f), Rot).Limb(new(0, .15f, .0f), new(0, .20f, -.05f), .03f, .045f, Rot); // a nose
        m.Part(.02f).Blob(new(0, .07f, -.17f - gape), new(.115f, .12f, .05f), Rot); // the jaw hangs
        m.Part().Blob(new(0, .10f, -.11f - gape * .5f), new(.10f, .085f, .03f + gape * .5f), new Material(Palette.Blood, Lift: -.45f));
        foreach (float x in (float[])[-.07f, 0, .07f]) m.Mark(new(x, .185f, -.115f), Palette.Bone[5], 1, 2).Mark(new(x + .03f, .18f, -.14f - gape), Palette.Bone[4]);
        m.Part(.02f).Limb(new(0, -.04f, -.17f), new(.02f * Sin(act.Phase), -.07f, -.38f), .055f, .025f, Meat);
        // a piece of spine below it
        for (int i = 0; i < 4; i++) m.Part().Ball(new(.03f * Sin(act.Phase - i * .6f), -.05f - .015f * i, -.24f - .07f * i), .04f - .006f * i, Palette.Bone);
        m.Part(.03f).Blob(new(0, -.07f, .08f), new(.185f, .16f, .145f), Hair);
        for (int i = 0; i < 5; i++)
            m.Part(.01f).Limb(new(.07f * (i - 2), -.16f, .08f), new(.08f * (i - 2), -.34f - .1f * act.Stride, .04f + .05f * Sin(act.Phase + i)), .05f, .012f, Hair);
        foreach (float s in (float[])[-1, 1]) // open eyes
            m.Part().Ball(new(s * .095f, .115f, .035f), .056f, new Material(Palette.Night, Lift: -.3f))
                .Part().Ball(new(s * .10f, .145f, .03f), .034f, new Material(Palette.Flame, Glow: 1, Lift: .25f))
                .Part().Limb(new(s * .15f, .10f, .10f), new(s * .04f, .165f, .07f), .022f, .026f, Hair);
    }
}

/// <summary>A flame in the shape of a man who holds up an empty lantern.</summary>
public sealed class DeadLight : Hovering
{
    public static readonly Cast Cast = new("deadlight", ClipNotes: "Idle~(OnIdleEnd) Move~ Die", new DeadLight());
    static readonly Material Core = new(Palette.Eerie, Glow: 1, Lift: .34f), Veil = new(Palette.Eerie, Glow: .9f, Lift: .02f), Edge = new(Palette.Eerie, Glow: .7f, Lift: -.26f),
        Iron = new(Palette.Leather, Gloss: .2f, Lift: -.02f);

    public override float Size => 1.15f;
    protected override float Hover => .80f;

    protected override void Dress(Model m, Frame body, Act act)
    {
        float life = 1 - 1.15f * act.Fall, lean = -.03f - .13f * act.Stride;
        Vector3 hand = new(.15f, .30f, .12f + .03f * Sin(act.Phase));
        if (life > .1f) Burn(m, body, act, life, lean, hand);
        var hangs = body.Point(hand) + new Vector3(0, 0, -.15f - act.Fall);
        var lamp = Frame.World with { O = hangs with { Z = Max(.12f, hangs.Z) } }; // an empty lantern
        m.Part().At(lamp).Cone(new(0, 0, .07f), new(0, 0, .13f), .085f, .03f, Iron).Part().Cone(new(0, 0, -.11f), new(0, 0, -.07f), .085f, .085f, Iron);
        for (int i = 0; i < 4; i++)
            m.Part().Limb(new(.066f * Sin(i * PI / 2 + .5f), .066f * Cos(i * PI / 2 + .5f), -.08f),
                new(.066f * Sin(i * PI / 2 + .5f), .066f * Cos(i * PI / 2 + .5f), .08f), .014f, .014f, Iron);
    }

    static void Burn(Model m, Frame body, Act act, float life, float lean, Vector3 hand)
    {
        Vector3 Hem(int i, float x, float down) => new(x + .03f * Sin(act.Phase + i * 1.9f) * down, lean * down * 2, .08f - .56f * down * life);
        foreach (int i in (int[])[0, 4, 1, 3, 2]) // a coat of flames, the longest in the middle
        {
            float x = .062f * (i - 2), length = 1 - .16f * Math.Abs(i - 2) + .10f * Sin(act.Phase * 2 + i * 2.3f);
            m.Part(.03f).At(body).Limb(new(x, 0, .08f), Hem(i, x * 1.5f, .55f * length), .07f * life, .06f * life, i is 0 or 4 ? Edge : Veil)
                .Limb(Hem(i, x * 1.5f, .55f * length), Hem(i + 1, x * 1.3f, length), .06f * life, .008f, i is 0 or 4 ? Edge : Veil);
        }
        foreach (var (x, high, i) in new[] { (-.07f, .15f, 0), (.07f, .18f, 1), (0f, .30f, 2) }) // it burns from the hair
            m.Part(.04f).Limb(new(x, -.04f, .27f), new(x * 1.5f + .04f * Sin(act.Phase * 2 + i * 2), -.06f + lean, .30f + high * life * (1 + .15f * Sin(act.Phase * 2 + i))),
                .085f * life, .008f, i == 2 ? Veil : Edge);
        m.Part(.02f).Blob(new(0, .02f, .25f), new Vector3(.13f, .14f, .15f) * life, Core);
        if (life > .5f) m.Mark(new(.085f, .13f, .27f), Palette.Night[0], 2, 3).Mark(new(-.085f, .13f, .27f), Palette.Night[0], 2, 3);
        m.Part(.02f).Limb(new(.12f, .02f, .10f), hand, .045f * life, .034f * life, Veil).Part(.02f).Limb(new(-.12f, .02f, .08f), new(-.20f, .06f, -.14f), .045f * life, .02f, Veil);
    }
}

/// <summary>A swarm of insects, or of scraps of paper.</summary>
public sealed class Swarm(bool ofPaper = false) : Hovering
{
    public static readonly Cast[] Cast = [new("insects", ClipNotes: "Basic Attack~(AttackTrigger)", new Swarm()),
        new("paperswarm", ClipNotes: "Basic Attack~(AttackTrigger)", new Swarm(ofPaper: true))];

    static readonly Material Page = new(Palette.Bone, Glow: .12f, Lift: .12f), Turned = new(Palette.Bone, Lift: -.06f);

    static readonly Material Back = new(Palette.Gold, Gloss: .3f, Lift: -.04f), Belly = new(Palette.Night, Lift: -.2f), Wing = new(Palette.Steel, Glow: .2f, Lift: .15f);

    protected override float Hover => .72f;
    protected override bool Bites => false;

    protected override void Dress(Model m, Frame body, Act act)
    {
        for (int i = 0; i < 19; i++) // each has a place in the cloud and flies rings around it
        {
            float turn = i * 2.4f,
                up = 1 - 2 * (i + .5f) / 19,
                far = Sqrt(1 - up * up) * (.24f + .12f * (i % 3)) * (1 - .4f * act.Bite),
                a = (i % 2 == 0 ? act.Phase : -act.Phase) + i;
            Vector3 at = new(Sin(turn) * far + .10f * Sin(a), Cos(turn) * far + .10f * Cos(a) + .3f * act.Bite, (up * .38f + .05f * Sin(act.Phase + i * 2)) * (1 - .6f * act.Bite));
            if (act.Fall > .02f) at = new(at.X * 1.5f, at.Y * 1.5f, at.Z * (1 - act.Fall) - .1f * act.Fall);
            Frame one = body.Move(at.X, at.Y, at.Z).Turn(yaw: a * .5f);
            float size = i % 4 == 0 ? 1.9f : 1.3f;
            if (ofPaper)
            {
                Scrap(m, one.Turn(pitch: .7f * Sin(a + i), roll: .9f * Cos(a * 1.3f + i)), size, i);
                continue;
            }
            m.Part().At(one).Blob(default, new Vector3(.032f, .050f, .032f) * size, i % 3 == 0 ? Belly : Back)
                .Blob(new Vector3(0, .045f, 0) * size, new Vector3(.024f, .028f, .024f) * size, Belly);
            if ((i + (int)(act.Phase * 6)) % 2 == 0)
                m.Part().Limb(new Vector3(0, 0, .025f) * size, new Vector3(.07f, -.03f, .06f) * size, .014f, .01f, Wing)
                    .Limb(new Vector3(0, 0, .025f) * size, new Vector3(-.07f, -.03f, .06f) * size, .014f, .01f, Wing);
        }
    }

    /// <summary>Draws a corner of a page, with a line or two on it, folded so that it bites.</summary>
    static void Scrap(Model m, Frame at, float size, int i)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part(.002f).At(at.Turn(roll: s * .45f)).Box(new Vector3(s * .036f, 0, 0) * size, new Vector3(.072f, .105f, .012f) * size, s > 0 ? Page : Turned, round: 0);
        if (i % 3 == 0) m.At(at).Mark(new(.03f * size, 0, .02f), Palette.Ink, 2, 1);
    }
}
