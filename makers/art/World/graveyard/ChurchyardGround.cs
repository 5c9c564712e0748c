namespace Art.World;

/// <summary>The ground of the churchyard: snow, and what shows where it has been trodden, kept off or melted.</summary>
public static class ChurchyardGround
{
    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Doors.Theme("iron", Gate, Gap), .. Edges.Tops("iron", Palette.Stone, 16, .1f).Select(it => (it.Item1, Snowed(it.Item2))),
        ("snow", Snow()), .. OpenGround.Hollows("small", 44, 28, 3, Cover, ("grass", Grass)), .. OpenGround.Hollows("wide", 84, 50, 6, Cover, ("grass", Grass), ("path", Gravel)),
        .. OpenGround.Hollows("ring", 150, 100, 1, Cover, ("thaw", Thaw)),
        ("swell", Swell(110, 40, 5)), ("swell2", Swell(150, 54, 8)), ("spindrift", Spindrift(52, 9, (x, y) => (x, y))),
        ("spindrift_steep", Spindrift(9, 52, (x, y) => (51 - y, x))), ("footprints", Footprints()), ("crow_steps", CrowSteps()), ("twigs", Twigs()), ("lost_ribbon", LostRibbon()),
        ("wreath", Wreath()), ("snow_drift", Drift()), ("grave_mound", GraveMound()), ("tuft", OpenGround.Tuft(1, Palette.Corpse, 2)),
        ("tuft2", OpenGround.Tuft(6, Palette.Corpse, 2)),
        ("smoke", OpenGround.Smoke(13, 2)), ("smoke2", OpenGround.Smoke(18, 5)), ("fog", OpenGround.Fog(240, 54, 3, Palette.Snow[3])),
        ("fog2", OpenGround.Fog(300, 64, 9, Palette.Snow[3])),
    ];

    static readonly Material Wrought = new(Palette.Night, Gloss: .35f, Lift: -.18f), Powder = new(Palette.Snow, Lift: .10f),
        GateStone = new(Palette.Stone, Lift: .06f, Grain: p => (p.Z + 9) % .31f < .07f ? -.2f : Workshop.Worn(p));

    /// <summary>Draws an iron gate.</summary>
    static void Gate(Model m, bool open)
    {
        Gates.Blocks(m, GateStone, 1.86f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .91f, 0, 1.90f), new(.38f, .36f, .10f), GateStone, round: .02f)
                .Part(.03f).Blob(new(side * .92f, 0, 1.98f), new(.19f, .17f, .08f), Powder).Ball(new(side * .91f, .02f, 2.06f), .09f, Powder);
            for (int i = 0; i < 4; i++)
            {
                float x = open ? side * (.76f - i * .035f) : side * (.12f + i * .19f), top = open ? 1.62f : 1.78f - i * .07f;
                m.Part().Limb(new(x, open ? i * .05f : 0, .05f), new(x, open ? i * .05f : 0, top), .024f, .024f, Wrought)
                    .Limb(new(x, 0, top), new(x, 0, top + .13f), .042f, .004f, Wrought);
            }
            if (open) continue;
            foreach (float z in (float[])[.28f, .96f, 1.42f]) m.Part().Box(new(side * .42f, -.02f, z), new(.74f, .04f, .06f), Wrought, round: 0);
            m.Part(.02f).Blob(new(side * .42f, -.03f, 1.01f), new(.30f, .05f, .035f), Powder);
        }
        for (int i = 0; i < 10; i++)
            m.Part().Limb(Arch(i), Arch(i + 1), .035f, .035f, Wrought).Limb(Arch(i) + new Vector3(0, 0, .16f), Arch(i + 1) + new Vector3(0, 0, .16f), .03f, .03f, Wrought);
        for (int i = 1; i < 10; i++) m.Part().Limb(Arch(i), Arch(i) + new Vector3(0, 0, .30f), .02f, .008f, Wrought);
        foreach (int i in (int[])[2, 3, 6, 7]) m.Part(.03f).Limb(Arch(i) + new Vector3(0, -.02f, .21f), Arch(i + 1) + new Vector3(0, -.02f, .21f), .045f, .04f, Powder);
        // a lamp
        m.Part().Limb(new(0, -.04f, 2.36f), new(0, -.04f, 2.12f), .014f, .014f, Wrought)
            .Part().Box(new(0, -.06f, 1.98f), new(.17f, .15f, .22f), new Material(Palette.Flame, Glow: .95f, Lift: .12f), round: .02f)
            .Part().Cone(new(0, -.06f, 2.09f), new(0, -.06f, 2.18f), .15f, .04f, Wrought).Part().Box(new(0, -.06f, 1.86f), new(.20f, .18f, .03f), Wrought, round: 0);

        static Vector3 Arch(int i) => new(-.9f + .18f * i, 0, 2.04f + .34f * Sin(i * PI / 10));
    }

    /// <summary>Draws a lower gate: stone posts with caps of snow, and spikes between them.</summary>
    static void Gap(Model m, bool isSide, bool open)
    {
        foreach (float end in (float[])[0, 1])
        {
            var foot = Gates.Across(isSide, end, 0);
            m.Part().Box(foot + new Vector3(0, 0, .36f), new(.30f, .28f, .72f), GateStone, .02f).Part().Box(foot + new Vector3(0, 0, .75f), new(.38f, .36f, .08f), GateStone, .02f)
                .Part(.03f).Blob(foot + new Vector3(0, 0, .82f), new(.18f, .16f, .08f), Powder);
        }
        for (int i = 1; i < 10; i++)
        {
            float t = i / 10f, turn = t < .5f ? t : 1 - t; // of two wings, which are a little ajar
            var at = open ? Gates.Across(isSide, t < .5f ? .10f : .90f, 0, -1.5f * turn) : Gates.Across(isSide, t, 0, isSide ? -.7f * turn : 0);
            float high = .52f + .22f * turn;
            m.Part().Limb(at, at + new Vector3(0, 0, high), .024f, .024f, Wrought).Limb(at + new Vector3(0, 0, high), at + new Vector3(0, 0, high + .12f), .042f, .004f, Wrought);
        }
        foreach (float z in (float[])[.16f, .46f])
            for (int side = 0; side < 2; side++)
            {
                float end = side, to = open ? .10f + .8f * side : .5f;
                m.Part().Limb(Gates.Across(isSide, end, z), Gates.Across(isSide, to, z, open ? -.75f : isSide ? -.35f : 0), .026f, .026f, Wrought);
            }
    }

    static readonly OpenGround.Cover Cover = new(new(Palette.Snow, .60f), new(Palette.Snow, .34f), new(Palette.Snow, .44f), Depth: 3);

    /// <summary>Draws snow without anything that the eye could find again four tiles further on.</summary>
    static Sprite Snow() => Surface.Ground(size: 128, (x, y) =>
    {
        float swell = Surface.Drift(x, y, 64, 3), grain = Surface.Hash(x, y, 17);
        return new(Palette.Snow, grain switch { > .9985f => .72f, < .0022f => .46f, _ => .52f }, swell * 11);
    });

    /// <summary>Paints dry grass, stiff with frost.</summary>
    static Texel Grass(int x, int y)
    {
        int cell = y / 6, lean = (int)(Surface.Hash(x / 4, cell, 5) * 3) - 1, iv = y % 6;
        bool blade = (x + 90 + lean * iv / 3) % 4 == 0 && Surface.Hash((x + lean * iv / 3) / 4, cell, 7) > .42f;
        float old = Surface.Noise(x, y, 15, 4);
        return blade ? new(Palette.Corpse, iv < 2 ? .40f : .31f, Height: .8f) : new(Palette.Corpse, old > .6f ? .20f : .24f);
    }

    /// <summary>Paints trodden snow, and here and there the gravel that comes through.</summary>
    static Texel Gravel(int x, int y)
    {
        float near = 99, tint = 0;
        for (int j = -1; j <= 1; j++)
            for (int i = -1; i <= 1; i++)
            {
                int u = (x + 90) / 6 + i, v = (y + 90) / 5 + j;
                float dx = x + 90 - (u + Surface.Hash(u, v, 41)) * 6,
                    dy = (y + 90 - (v + Surface.Hash(u, v, 51)) * 5) * 1.3f,
                    d = Sqrt(dx * dx + dy * dy) - (Surface.Hash(u, v, 31) is var size && size > .92f ? 1.8f : size > .72f ? .8f : 0);
                if (d < near)
                {
                    near = d;
                    tint = Surface.Hash(u, v, 61);
                }
            }
        if (near < 0) return new(Palette.Night, tint > .5f ? .46f : .41f);
        return new(Palette.Snow, .43f);
    }

    /// <summary>Paints where a fire has burnt: ashes, mud, and water that shines.</summary>
    static Texel Thaw(int x, int y)
    {
        float dx = x - 75,
            dy = (y - 50) * 1.5f,
            far = Sqrt(dx * dx + dy * dy) + 13 * (Surface.Noise(x + 40, y * 1.4f + 40, 12, 3) - .5f),
            pool = Surface.Noise(x + 80, y * 2.4f + 40, 21, 6);
        if (far < 33) return new(Palette.Night, Surface.Noise(x, y, 3, 5) > .66f ? .22f : .15f);
        if (far < 58 && pool > .70f) return new(Palette.Ooze, pool switch { > .80f => .50f, > .73f => .36f, _ => .20f });
        if (far < 58) return new(Palette.Stone, Surface.Noise(x, y * 1.6f, 6, 8) > .60f ? .33f : .26f, Height: .3f);
        return Grass(x, y);
    }

    /// <summary>Draws a ridge of snow: its light side and its dark side.</summary>
    static Sprite Swell(int w, int h, int seed) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        float dx = (x - w / 2f) / (w / 2f),
            crest = h * .5f + 5 * Sin(x * .045f + seed) + 3 * (Surface.Noise(x + 9, 5, 15, seed) - .5f),
            thick = (1 - dx * dx) * h * .16f,
            dy = y - crest;
        if (dy < 0 && dy > -thick * .8f) return new(Palette.Snow, .60f);
        return dy >= 0 && dy < thick * (.7f + .6f * Surface.Noise(x + 9, 9, 9, seed)) ? new(Palette.Snow, .44f) : default;
    });

    /// <summary>Draws snow on the wind: two threads that curl up at their ends.</summary>
    static Sprite Spindrift(int w, int h, Func<int, int, (int Along, int Across)> turn) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        var (along, across) = turn(x, y);
        bool isLong = across == (along switch { > 44 => 2, > 38 => 3, _ => 4 }) && along is > 1 and < 50, isShort = across == (along > 33 ? 6 : 7) && along is > 12 and < 38;
        return isLong || isShort ? new(Palette.Snow, .55f + .4f * along / 52, Height: 0, Glow: .45f) : default;
    });

    static Sprite Footprints() => Surface.Paint(74, 20, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 7; i++)
        {
            float dx = x - 5 - i * 10.5f, dy = y - 10 - (i % 2 == 0 ? -3 : 3) - 2 * Sin(i * .8f);
            if (dx * dx / 9 + dy * dy / 3.4f < 1) return new(Palette.Snow, dy < -.4f ? .20f : .30f);
            if (dx * dx / 16 + (dy - 1) * (dy - 1) / 7f < 1 && dy > 0) return new(Palette.Snow, .62f);
        }
        return default;
    });

    static Sprite CrowSteps() => Surface.Paint(46, 16, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 5; i++)
        {
            int dx = x - 4 - i * 9, dy = y - 8 - (i % 2 == 0 ? -2 : 2);
            if (dy == 0 && dx is >= -2 and <= 3 || dx is 1 or 2 && Math.Abs(dy) == dx) return new(Palette.Snow, .26f);
        }
        return default;
    });

    static Sprite Twigs() => new Brush(30, 16, 15, 8).Line(-12, -2, 8, 3, Palette.Wood, tone: 1, 0).Line(-4, 0, 2, 6, Palette.Wood, 1, 0).Line(2, 1, 10, -3, Palette.Wood, 2, 0)
        .Dot(9, 3, Palette.Wood, tone: 2, glow: 0).Dot(3, 6, Palette.Wood, tone: 2, glow: 0).Done;
    static Sprite LostRibbon() => new Brush(24, 14, 12, 7).Line(-8, -1, -3, 2, Palette.Blood, 3, 0).Line(-3, 2, 2, -1, Palette.Blood, 4, 0).Line(2, -1, 7, 1, Palette.Blood, 3, 0)
        .Line(-8, -2, -3, 1, Palette.Blood, tone: 2, glow: 0).Line(2, -2, 7, 0, Palette.Blood, tone: 2, glow: 0).Done;

    static Sprite Wreath() => Prop(m =>
    {
        for (int i = 0; i < 12; i++)
            m.Part(.02f).Ball(new(.24f * Cos(i * PI / 6), .24f * Sin(i * PI / 6), .07f), .085f, new Material(Palette.Moss, Lift: i % 2 == 0 ? -.14f : -.24f));
        m.Part(.01f).Ball(new(.05f, -.26f, .14f), .06f, new Material(Palette.Blood, Lift: .1f))
            .Limb(new(.05f, -.26f, .12f), new(.14f, -.42f, .03f), .03f, .035f, new Material(Palette.Blood, Lift: .06f))
            .Limb(new(.03f, -.26f, .12f), new(-.05f, -.44f, .03f), .03f, .035f, new Material(Palette.Blood, Lift: .06f));
    }, size: 64);

    /// <summary>Draws snow that has piled up behind something, with one sharp edge.</summary>
    static Sprite Drift() => Surface.Paint(96, 34, Surface.Flat, (x, y) =>
    {
        float dx = (x - 40) / (x < 40 ? 38f : 54f),
            crest = 9 + 9 * dx * dx + 1.5f * Sin(x * .11f),
            foot = 28 - 10 * dx * dx + 2 * (Surface.Noise(x, 4, 11, 3) - .5f),
            up = (y - crest) / (foot - crest);
        if (foot <= crest + 1 || up < 0 || up > 1) return default;
        return new(Palette.Snow, up < .40f + .12f * Sin(x * .17f) ? .60f : up > .72f + .1f * Sin(x * .23f) ? .45f : .52f);
    }).PivotAt(42, 20);

    /// <summary>Draws a fresh grave: frozen clods under a blanket.</summary>
    static Sprite GraveMound() => Surface.Paint(46, 56, Surface.Flat, (x, y) =>
    {
        float In(float ax, float ay, float half, float rough)
        {
            float dx = (x - ax) / half, dy = Max(0, Abs(y - ay) - 11) / half;
            return 1 - dx * dx - dy * dy + rough * (Surface.Noise(x + 30, y + 30, 5, 3) - .5f);
        }
        float earth = In(22, 26, 14, .7f), snow = In(19.5f, 23.5f, 12.5f, .5f);
        if (snow > 0) return new(Palette.Snow, snow < .34f && x < 18 ? .66f : snow < .30f ? .45f : .59f);
        if (earth > 0) return new(Palette.Felt, Surface.Noise(x + 50, y * 1.2f + 50, 4, 5) is var clod && clod > .60f ? .46f : clod > .34f ? .34f : .24f);
        return In(26, 29, 14, .3f) > 0 ? new(Palette.Snow, .40f) : default;
    }).PivotAt(21, 1);

    /// <summary>Adds snow to the top of a wall.</summary>
    public static Sprite Snowed(Sprite s)
    {
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
                if (s.Solid(x, y) && Surface.Noise(x + 9, y + 9, 7, 5) > .14f && s.Colour[y * s.W + x] != Palette.Night.Soft(.04f))
                    s.Set(x, y, Palette.Snow.Soft(Surface.Noise(x + 30, y + 30, 6, 2) > .5f ? .56f : .50f), s.Light[y * s.W + x]);
        return s;
    }
}
