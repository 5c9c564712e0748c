namespace Art.World;

/// <summary>Pictures for the fight against Azathoth: he himself, the galaxy below, and the round floor with its things.</summary>
public static class LastBars
{
    public static readonly Sheet Sheet = new("lastbars", All);
    static readonly Material
        Arm = new(Palette.Violet, Gloss: .2f, Lift: -.12f), DarkArm = new(Palette.Violet, Gloss: .1f, Lift: -.27f), Hide = new(Palette.Violet, Gloss: .2f, Lift: -.24f),
        Fold = new(Palette.Violet, Gloss: .25f, Lift: -.12f), Lid = new(Palette.Violet, Gloss: .22f, Lift: -.06f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .12f), Ember = new(Palette.Flame, Glow: 1, Lift: -.22f), White = new(Palette.Flame, Glow: 1, Lift: .5f),
        Void = new(Palette.Night, Glow: 1, Lift: -1), Eye = new(Palette.Gold, Glow: 1, Lift: .25f),
        Iron = new(Palette.Steel, Gloss: .3f, Lift: -.14f), Paper = new(Palette.Bone, Glow: .2f, Lift: .08f), Brass = new(Palette.Gold, Gloss: .35f, Lift: -.06f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Enumerable.Range(0, 3).AsParallel().AsOrdered().Select(i => ($"azathoth_arm{i}", Giants.Draw(m => Tentacle(m, i), 460, 460, 0))),
        .. Enumerable.Range(0, 6).AsParallel().AsOrdered().Select(i => ($"azathoth_core{i}", Giants.Draw(m => Core(m, i / 5f), 400, 400, 8))),
        .. Enumerable.Range(0, 4).Select(i => ($"azathoth_eye{i}", Giants.Draw(m => SmallEye(m, i / 3f), 80, 80, 8))),
        ("galaxy", Galaxy()), ("void", Surface.Paint(128, 128, Surface.Flat, (x, y) => Surface.Hash(x, y, 9) > .9988f ? new(Palette.Violet, .5f, Height: 0, Glow: 1)
            : new(Palette.Night, 0, Height: 0, Glow: .6f))), ("galaxy_stars", Stars()), ("round_floor", Floor()), ("rim_lamp", RimLamp(true)), ("rim_lamp_out", RimLamp(false)),
        ("star_portal", Portal().Centred()), ("iron_stand", Stand()), ("warm_pipe", Pipe()),
        .. new[] { "detective", "professor", "thief", "witch", "ghoul" }.Select((hero, i) => ("kept_" + hero, Kept(i))),
    ];

    /// <summary>Draws one of Azathoth's arms, upright. The game turns copies of it around his middle.</summary>
    static void Tentacle(Model m, int kind)
    {
        float length = 2.2f - .30f * kind, bend = 1.0f + .35f * kind;
        Vector3[] p = [.. Enumerable.Range(0, 20).Select(i => i / 19f).Select(u => new Vector3(Sin(bend * u * u * 1.05f) * u * length * .80f, -.10f * Sin(u * 3),
            Cos(bend * u * u * .95f) * u * length))];
        m.Part().Tube(p, .26f - .03f * kind, .012f, kind == 2 ? Arm : DarkArm);
        for (int i = 4; i < 18; i++) // stars
        {
            float r = (.26f - .03f * kind) * (1 - i / 19f);
            if (i % 2 == kind % 2)
                m.Part().Ball(p[i] + new Vector3(-r * .35f, -r * .9f, .02f), .012f + r * .13f, i % 3 == 0 ? Eye : new Material(Palette.Violet, Glow: .9f, Lift: .3f));
        }
    }

    /// <summary>Draws Azathoth's middle, which is an eye.</summary>
    /// <param name="open">how far it is open, from 0 to 1</param>
    static void Core(Model m, float open)
    {
        m.Part(.1f).Blob(default, new(.92f, .46f, .80f), Hide);
        Frame world = Frame.World;
        for (int i = 0; i < 13; i++)
        {
            float a = i * 2 * PI / 13;
            Vector3 At(float r, float turn) => new(Sin(a + turn) * r * 1.1f, 0, Cos(a + turn) * r * .94f);
            m.Fold(world, -Vector3.UnitY, .062f - .012f * (i % 2), i % 2 == 0 ? Fold : Arm, At(.80f, 0), At(.72f, .35f), At(.62f, .72f), At(.54f, 1.15f));
        }
        Vector3 On(float x, float z, float out_ = 0) => new(x * .56f, -.44f - .10f * Sqrt(Max(0, 1 - x * x * .8f - z * z * .5f)) - out_, z * .46f);
        m.At(world).Part(.03f).Blob(new(0, -.26f, 0), new(.62f, .30f, .50f), Lid);
        if (open > .05f)
        {
            m.Part().Blob(new(0, -.33f, 0), new(.55f, .28f, .44f * open), open > .9f ? White : Fire);
            if (open > .3f)
                m.Part().Blob(new(0, -.50f, 0), new(.23f, .13f, Min(.23f, .38f * open)), Ember).Part().Blob(new(0, -.57f, 0), new(.13f, .09f, Min(.13f, .3f * open)), Void)
                    .Part().Ball(new(-.05f, -.66f, .04f * open), .02f, White);
        }
        float[] across = [.. Enumerable.Range(0, 15).Select(i => (i - 7) / 7f)];
        float Lower(float x) => (-.34f - .50f * open) * (1 - x * x);
        if (open <= .05f) m.Part().Tube([.. across.Select(x => On(x, Lower(x) + .01f, .02f))], .030f, .030f, Fire);
        m.Part(.02f).Tube([.. across.Select(x => On(x * 1.05f, (open <= .05f ? .10f : .95f * open + .1f) * (1 - x * x) + .02f))], .062f, .062f, Fold with { Lift = .02f });
        for (int i = 0; i < 11; i++) // lashes
        {
            float x = (i - 5) / 5.4f;
            Vector3 root = On(x, Lower(x) - .05f, .02f);
            m.Part().Tube(Giants.Smooth([root, root + new Vector3(x * .06f, -.05f, -.10f), root + new Vector3(x * .16f + .03f, -.05f, -.20f - .05f * (i % 2))], 3), .026f, .006f,
                Fold);
        }
    }

    static void SmallEye(Model m, float open)
    {
        m.Part().Blob(default, new(.17f, .09f, .15f), Hide).Part().Blob(new(0, -.02f, 0), new(.145f, .09f, .125f), Lid);
        if (open > .1f) m.Part().Blob(new(0, -.05f, 0), new(.125f, .08f, .105f * open), Eye).Part().Blob(new(0, -.12f, 0), new(.035f, .03f, .07f * open), Void);
        else m.Part().Tube([.. Enumerable.Range(0, 7).Select(i => (i - 3) / 3f).Select(x => new Vector3(x * .115f, -.12f + .03f * x * x, -.055f * (1 - x * x)))], .014f, .014f,
            Eye);
    }

    const int Reach = 736;

    /// <summary>Draws a quarter of a galaxy: the other three are the same, turned.</summary>
    static Sprite Galaxy() => Surface.Paint(Reach, Reach, Surface.Flat, (x, y) =>
    {
        float dx = x + .5f, dy = Reach - y - .5f, r = Sqrt(dx * dx + dy * dy) / Reach, a = Atan2(dy, dx) / (PI / 2);
        if (r > 1) return default;
        float turn = a - 1.15f * Log(r + .05f), arm = .5f + .5f * Cos(turn * 2 * PI), along = Log(r + .06f) * 90 + 900;
        float cloud = .6f * Surface.Drift((turn + 9) * 128, along, 16, 3) + .4f * Surface.Drift((turn + 9) * 128, along * 2, 8, 5),
            light = (arm * arm * .75f + .22f) * (1 - r * .86f) * (.45f + 1.0f * cloud) + .34f * Max(0, 1 - r * 7);
        float star = Surface.Hash(x, y, 3);
        if (star > 1 - .0012f - .010f * light * light) return new(star > .9994f ? Palette.Bone : Palette.Violet, star > .9994f ? .9f : .78f, Height: 0, Glow: 1);
        float heat = 1 - r * 4.6f + .34f * (cloud - .5f); // the bright middle
        if (heat > .30f) return new(Palette.Flame, heat > .46f ? .56f : .40f, Height: 0, Glow: 1);
        if (heat > .18f) return new(Palette.Gold, .46f, Height: 0, Glow: 1);
        if (heat > .08f) return new(Palette.Gold, .34f, Height: 0, Glow: .9f);
        if (heat > 0) return new(Palette.Violet, .62f, Height: 0, Glow: .8f);
        float tone = light switch { < .12f => .02f, < .20f => .12f, < .29f => .20f, < .38f => .28f, < .48f => .36f, < .58f => .44f, _ => .52f };
        return tone < .1f ? default : new(Palette.Violet, tone, Height: 0, Glow: .72f);
    });

    /// <summary>Draws the nearer stars.</summary>
    static Sprite Stars() => Surface.Paint(420, 420, Surface.Flat, (x, y) =>
    {
        float n = Surface.Hash(x / 3, y / 3, 7);
        if (n < .9955f || x * x + (420 - y) * (420 - y) > 176000) return default;
        int u = x % 3, v = y % 3;
        bool isLarge = n > .9985f; // a cross instead of a point
        if (u == 1 && v == 1) return new(Palette.Bone, .95f, Height: 0, Glow: 1);
        return isLarge && (u == 1 || v == 1) ? new(Palette.Violet, .72f, Height: 0, Glow: 1) : default;
    });

    const int Radius = 400;

    /// <summary>Draws a quarter of the floor, with five lines that run round it, and notes on them.</summary>
    static Sprite Floor() => Surface.Paint(Radius, Radius, Surface.Flat, (x, y) =>
    {
        float dx = x + .5f, dy = Radius - y - .5f, r = Sqrt(dx * dx + dy * dy), a = Atan2(dy, dx) / (PI / 2);
        if (r > Radius - 1) return default;
        if (r > Radius - 4) return new(Palette.Pale, .50f, Height: 1);
        if (r > Radius - 26) // the rim, with a seat for each lamp
            return r < Radius - 23 ? new(Palette.Pale, .06f) : new(Palette.Pale, a * 9 % 1 * r < 9 ? .10f : .27f + .05f * Surface.Hash((int)(a * 9), 4), Height: 2);
        float[] rings = [0, 46, 104, 168, 238, 306, 380];
        int ring = 0;
        while (ring < 5 && r > rings[ring + 1]) ring++;
        int[] slabs = [1, 3, 5, 7, 9, 11];
        float s = (a + .03f * ring) % 1 * slabs[ring],
            side = Min(s % 1, 1 - s % 1) / slabs[ring] * PI / 2 * r,
            edge = Min(r - rings[ring], rings[ring + 1] - r);
        if (ring > 0 && side < 1.1f || edge < 1.3f && ring != 4) return new(Palette.Pale, .08f, Height: -1);
        float tint = Surface.Hash((int)s, ring, 2), grain = Surface.Drift(a * 128, r, 16, 4);
        if (r is > 246 and < 298) // a stave
        {
            float line = (r - 250) % 11;
            int beat = (int)(a * 14);
            float high = 255.5f + 5.5f * (int)(Surface.Hash(beat, 5) * 7),
                off = (a * 14 % 1 - .5f) / 14 * PI / 2 * r,
                d = off * off / 30 + (r - high) * (r - high) / 17;
            bool note = Surface.Hash(beat, 9) > .2f && (d < 1 || off is > 4.2f and < 5.8f && r > high && r < high + 24);
            if (note) return new(Palette.Gold, .42f, Height: .6f, Glow: .12f);
            if (line < 1.3f) return new(Palette.Gold, .30f, Height: .4f);
            if (a * 7 % 2 * r < 3 && r < 295) return new(Palette.Gold, .30f, Height: .4f);
        }
        if (ring == 0) return new(Palette.Pale, r < 30 && r > 25 ? .12f : Abs(dx * dy) < 34 && r < 24 ? .42f : .30f, Height: 1);
        return new(Palette.Pale, .30f + .08f * (tint - .5f) + (grain > .76f ? .02f : 0), edge < 3 || side < 2.5f ? .4f : 1);
    });

    static Sprite RimLamp(bool isOn) => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .10f), .15f, .12f, Brass).Part().Limb(new(0, 0, .1f), new(0, 0, .26f), .03f, .03f, Brass)
            .Part().Ball(new(0, 0, .38f), .125f, isOn ? new Material(Palette.Flame, Glow: 1, Lift: .25f) : new Material(Palette.Violet, Gloss: .5f, Lift: -.2f))
            .Part().Cone(new(0, 0, .49f), new(0, 0, .55f), .07f, .02f, Brass);
    }, size: 64);

    /// <summary>Draws the portal by which enemies come.</summary>
    static Sprite Portal() => Surface.Paint(72, 58, Surface.Flat, (x, y) =>
    {
        float dx = (x - 35.5f) / 35,
            dy = (y - 28.5f) / 28,
            r = Sqrt(dx * dx + dy * dy),
            a = Atan2(dy, dx),
            swirl = .5f + .5f * Sin(a * 3 + 9 * r);
        if (r > .80f + .17f * swirl) return default;
        if (r < .20f) return new(Palette.Night, 0, Height: 0, Glow: 1);
        if (swirl > .86f) return new(Palette.Violet, .84f - .3f * r, Height: 0, Glow: 1);
        return swirl > .5f ? new(Palette.Violet, .56f - .2f * r, Height: 0, Glow: 1) : new(Palette.Violet, .24f * r, Height: 0, Glow: .8f);
    });

    static Sprite Stand() => Prop(m =>
    {
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .22f), new(Cos(i * 2.1f + .5f) * .32f, Sin(i * 2.1f + .5f) * .28f, .03f), .035f, .04f, Iron);
        m.Part().Limb(new(0, 0, .2f), new(0, 0, .86f), .04f, .035f, Iron).Part().At(Frame.World.Move(0, -.02f, 1.02f).Turn(pitch: .42f))
            .Box(default, new(.86f, .05f, .54f), Iron, round: .02f).Part().Box(new(-.19f, -.04f, .02f), new(.36f, .02f, .46f), Paper, round: 0)
            .Part().Box(new(.19f, -.04f, .03f), new(.36f, .02f, .46f), Paper, round: 0).Part().Box(new(0, -.07f, -.26f), new(.88f, .08f, .05f), Iron, round: .01f);
        for (int row = 0; row < 4; row++)
            foreach (float x in (float[])[-.19f, .19f]) m.Mark(new(x, -.06f, .17f - .10f * row), Palette.Violet[1], 8, 1);
        m.Mark(new(-.26f, -.06f, .12f), Palette.Ink, 2, 2).Mark(new(.14f, -.06f, .02f), Palette.Ink, 2, 2).Mark(new(.28f, -.06f, -.08f), Palette.Ink, 2, 2);
    }, size: 96);

    static Sprite Pipe() => Prop(m =>
    {
        m.Part().Limb(new(-.42f, 0, .06f), new(.42f, .08f, .06f), .05f, .045f, new Material(Palette.Bone, Gloss: .3f, Glow: .3f, Lift: .1f));
        for (int i = 0; i < 5; i++) m.Mark(new(-.16f + .11f * i, -.05f, .10f), Palette.Ink);
    }, size: 64);

    /// <summary>Draws a stool on which a hero has left something.</summary>
    static Sprite Kept(int hero) => Prop(m =>
    {
        foreach (float x in (float[])[-.22f, .22f])
            m.Part().Limb(new(x * 1.3f, -.1f, 0), new(x, -.04f, .42f), .04f, .035f, Iron).Part().Limb(new(x * 1.1f, .16f, 0), new(x * .8f, .1f, .42f), .04f, .035f, Iron);
        m.Part().Cone(new(0, 0, .42f), new(0, 0, .50f), .36f, .36f, new Material(Palette.Wood, Gloss: .1f, Lift: .08f));
        Vector3 top = new(0, 0, .52f);
        switch (hero)
        {
            case 0: // the Detective's hat
                m.Part().Cone(top, top + new Vector3(0, 0, .04f), .34f, .33f, Palette.Khaki)
                    .Part().Cone(top + new Vector3(0, 0, .03f), top + new Vector3(0, 0, .27f), .21f, .17f, Palette.Khaki)
                    .Part().Cone(top + new Vector3(0, 0, .05f), top + new Vector3(0, 0, .10f), .215f, .21f, Palette.Leather);
                break;
            case 1: // the Professor's slide rule
                m.Part().Box(top + new Vector3(0, 0, .05f), new(.74f, .16f, .08f), Palette.Bone, round: .01f)
                    .Part().Box(top + new Vector3(.12f, -.02f, .08f), new(.14f, .2f, .09f), new Material(Palette.Frost, Gloss: .5f, Glow: .3f), round: .01f);
                for (int i = 0; i < 6; i++) m.Mark(top + new Vector3(-.3f + .12f * i, -.1f, .06f), Palette.Ink, 1, 2);
                break;
            case 2: // the Thief's cap
                m.Part(.03f).Blob(top + new Vector3(0, 0, .09f), new(.26f, .22f, .11f), Palette.Leather)
                    .Part().Box(top + new Vector3(0, -.22f, .04f), new(.32f, .18f, .04f), Palette.Leather, round: .02f)
                    .Part().Ball(top + new Vector3(0, 0, .20f), .035f, Palette.Leather);
                break;
            case 3: // the Witch's bonnet
                m.Part(.04f).Box(top + new Vector3(0, 0, .05f), new(.56f, .34f, .09f), Palette.Bone, round: .04f)
                    .Part().Box(top + new Vector3(.02f, -.02f, .12f), new(.46f, .28f, .06f), Palette.Bone, round: .03f)
                    .Part().Limb(top + new Vector3(.2f, -.16f, .06f), top + new Vector3(.42f, -.2f, -.22f), .02f, .016f, Palette.Violet);
                break;
            default: // the Ghoul's napkin
                m.Part(.03f).Cone(top, top + new Vector3(0, 0, .36f), .20f, .03f, Palette.Bone, flat: .8f)
                    .Part().Limb(top + new Vector3(-.18f, -.14f, .07f), top + new Vector3(.18f, -.14f, .07f), .018f, .018f, Palette.Blood);
                break;
        }
    }, size: 96);
}
