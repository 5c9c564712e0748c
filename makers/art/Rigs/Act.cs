namespace Art;

/// <summary>The state of a body without a human shape: a few numbers that each build turns into legs, wings, slime or feelers.</summary>
/// <param name="Phase">the angle of what sways or steps by itself: 2 PI is once there and back</param>
public readonly record struct Act(float Phase)
{
    public float Stride { get; init; }  // 1 while it moves along
    public float Forward { get; init; } // how far it leans or leaps ahead
    public float Up { get; init; }      // off the ground
    public float Rear { get; init; }    // front lifted, radians
    public float Flat { get; init; } = 1; // pressed down below 1, stretched above
    public float Bite { get; init; }    // jaws, claws, feelers: 0 at rest, 1 wide open
    public float Glow { get; init; }    // how much it has gathered for a shot or a spell
    public float Fall { get; init; }    // 1 is dead
    public float Sink { get; init; }    // 1 is gone into the ground
    public float Shake { get; init; }
    public float Flap { get; init; } = 1; // how hard wings beat; 0 is folded
    public float Swing { get; init; }   // what it holds: -1 is drawn back, 1 has struck
    public float Tumble { get; init; }  // turned over in the air, radians
    public float Turn { get; init; }    // round its own middle, to the left, radians

    /// <summary>Where the wings are, from -1 (down) to 1 (up).</summary>
    public float WingBeat => Sin(Phase * 2) * Min(1, Flap) * (1 - Fall);

    /// <summary>Returns the state at a moment of a motion, from 0 to 1.</summary>
    public static Act Of(string motion, float t)
    {
        float ph = t * 2 * PI, shiver = Sin(t * 75);
        var still = new Act(ph);
        return motion switch
        {
            "run" => still with { Stride = 1, Up = .03f * Abs(Sin(ph)), Flap = 1.3f },
            "fly" => still with { Stride = 1, Up = .9f, Flap = 1.8f },
            "takeoff" => new(t * 9)
            {
                Up = Curve(t, (0, 0), (.25f, 0), (1, .9f)), Flat = Curve(t, (0, 1), (.2f, .78f), (.4f, 1.1f), (1, 1)),
                Rear = Curve(t, (0, 0), (.3f, .35f), (1, 0)), Flap = 1.8f
            },
            "land" => new(t * 9)
            {
                Up = Curve(t, (0, .9f), (.7f, 0), (1, 0)), Flat = Curve(t, (0, 1), (.65f, 1), (.78f, .78f), (1, 1)),
                Rear = Curve(t, (0, 0), (.5f, .3f), (1, 0)), Flap = 1.8f - t
            },
            "melee" => new(t * 4) // first draws back and makes itself small, as a warning
            {
                Forward = Curve(t, (0, 0), (.30f, -.22f), (.47f, -.30f), (.56f, .54f), (.70f, .46f), (1, 0)),
                Flat = Curve(t, (0, 1), (.26f, .74f), (.42f, .80f), (.56f, 1.16f), (.68f, .86f), (.80f, 1), (1, 1)),
                Bite = Curve(t, (0, 0), (.3f, .5f), (.5f, 1), (.57f, .05f), (.7f, .3f), (1, 0)), Up = Curve(t, (0, 0), (.47f, 0), (.54f, .18f), (.66f, 0), (1, 0)),
                Rear = Curve(t, (0, 0), (.20f, -.08f), (.40f, .52f), (.48f, .56f), (.57f, -.20f), (.72f, -.06f), (1, 0)),
                Swing = Curve(t, (0, 0), (.30f, -.9f), (.45f, -1), (.53f, 1), (.74f, .94f), (1, 0)),
            },
            "heavy" => new(t * 4)
            {
                Rear = Curve(t, (0, 0), (.3f, .75f), (.5f, .85f), (.6f, -.2f), (.8f, -.1f), (1, 0)), Forward = Curve(t, (0, 0), (.5f, -.1f), (.6f, .3f), (.8f, .3f), (1, 0)),
                Flat = Curve(t, (0, 1), (.3f, 1.2f), (.5f, 1.25f), (.6f, .8f), (.8f, .9f), (1, 1)), Bite = Curve(t, (0, 0), (.4f, .9f), (.56f, 1), (.64f, .2f), (1, 0)),
            },
            "shoot" or "fire" or "throw" => new(t * 4)
            {
                Glow = Curve(t, (0, 0), (.45f, 1), (.52f, .8f), (.6f, 0), (1, 0)), Forward = Curve(t, (0, 0), (.4f, -.14f), (.5f, .14f), (.62f, -.06f), (1, 0)),
                Rear = Curve(t, (0, 0), (.4f, .35f), (.5f, -.05f), (1, 0)), Bite = Curve(t, (0, 0), (.4f, .5f), (.5f, 1), (.7f, .6f), (1, 0)),
                Flat = Curve(t, (0, 1), (.42f, 1.14f), (.52f, .88f), (.75f, 1), (1, 1)),
            },
            "puff" => Of("shoot", .45f + .55f * t), // the shot has left already
            "barrage" => still with { Glow = .6f + .4f * Sin(ph), Bite = .7f + .3f * Sin(ph), Forward = -.04f * Sin(ph) },
            "cast" => new(ph)
            {
                Glow = Curve(t, (0, 0), (.5f, .9f), (.68f, 1), (.9f, .5f), (1, 0)), Rear = Curve(t, (0, 0), (.3f, -.15f), (.68f, .5f), (.88f, .5f), (1, 0)),
                Up = Curve(t, (0, 0), (.68f, .08f), (.88f, .08f), (1, 0)),
                Flat = Curve(t, (0, 1), (.3f, .88f), (.68f, 1.15f), (.88f, 1.1f), (1, 1)), Bite = Curve(t, (0, 0), (.68f, 1), (.88f, .8f), (1, 0)),
            },
            "rage" or "roar" => new(ph)
            {
                Rear = Curve(t, (0, 0), (.2f, -.2f), (.38f, .5f), (.85f, .45f), (1, 0)), Bite = Curve(t, (0, 0), (.36f, 1), (.85f, 1), (1, 0)),
                Glow = Curve(t, (0, 0), (.4f, .7f), (.85f, .7f), (1, 0)),
                Flat = Curve(t, (0, 1), (.2f, .85f), (.38f, 1.15f), (.85f, 1.1f), (1, 1)), Shake = t is > .36f and < .85f ? shiver : 0,
            },
            "leap" => new(t * 3)
            {
                Up = Curve(t, (0, 0), (.26f, 0), (.5f, .65f), (.62f, .6f), (.76f, 0), (1, 0)), Forward = Curve(t, (0, 0), (.24f, -.15f), (.5f, .1f), (.76f, .25f), (1, 0)),
                Stride = Curve(t, (0, 0), (.3f, 0), (.5f, 1), (.76f, .3f), (1, 0)),
                Rear = Curve(t, (0, 0), (.24f, -.1f), (.4f, .4f), (.7f, -.3f), (1, 0)), Flat = Curve(t, (0, 1), (.24f, .7f), (.4f, 1.25f), (.78f, .72f), (1, 1)),
                Bite = Curve(t, (0, 0), (.6f, 1), (.78f, .1f), (1, 0)), Flap = 1.6f,
            },
            "hit" => new(t * 4)
            {
                Forward = Curve(t, (0, -.14f), (.3f, -.18f), (1, 0)), Rear = Curve(t, (0, .35f), (1, 0)), Flat = Curve(t, (0, .78f), (.4f, 1.08f), (1, 1)),
                Bite = 1 - t, Shake = 1 - t
            },
            "rise" => new(ph)
            {
                Sink = Curve(t, (0, 1), (.2f, .85f), (.6f, .15f), (.75f, 0), (1, 0)), Flat = Curve(t, (0, .7f), (.6f, 1.25f), (.8f, .9f), (1, 1)),
                Bite = Curve(t, (0, .3f), (.6f, 1), (1, 0)), Flap = 1.5f
            },
            "sink" => new(ph) { Sink = Curve(t, (0, 0), (.2f, 0), (.85f, 1), (1, 1)), Flat = Curve(t, (0, 1), (.2f, 1.15f), (.9f, .7f), (1, .7f)), Flap = 1.2f },
            "still" => still with { Sink = 2 },
            "die" or "dieback" =>
                new(t * 5)
                {
                    Fall = Curve(t, (0, 0), (.15f, .05f), (.7f, 1), (1, 1)), Up = Curve(t, (0, 0), (.2f, .16f), (.5f, 0), (1, 0)), Bite = Curve(t, (0, .8f), (1, .3f)),
                    Flap = 1 - t, Shake = t < .3f ? shiver : 0
                },
            _ => still, // idle
        };
    }

    static readonly Material Gleam = new(Palette.Steel, Glow: .35f, Lift: .45f);

    /// <summary>Draws the light that a bite leaves: two lines along the jaws, which meet in front.</summary>
    public static void DrawBite(Model m, Frame head, string motion, float t, float size)
    {
        if (motion != "melee" || t is < .52f or > .62f) return;
        bool isShut = t > .57f;
        float thin = isShut ? -.008f : .012f;
        const int Steps = 5;
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 At(float u) => new Vector3(0, .02f + (isShut ? .26f : .20f) * u, side * ((isShut ? .01f : .07f) + (isShut ? .07f : .13f) * (1 - u * u))) * size;
            m.At(head).Part(.02f);
            for (int i = isShut ? 3 : 0; i < Steps; i++)
                m.Limb(At((float)i / Steps), At((i + 1f) / Steps), (thin + .005f * i) * size, (thin + .005f * (i + 1)) * size, Gleam);
        }
    }

    /// <summary>Draws the slime that splashes off a body of slime when it strikes.</summary>
    public static void DrawSplash(Model m, Frame front, string motion, float t, float size, Material slime)
    {
        if (motion != "melee" || t is < .52f or > .62f) return;
        float thick = t < .57f ? .055f : .026f; // thinner in the second picture
        const int Steps = 8;
        Vector3 At(int i) => new(0, (.06f + .22f * Sin(PI * i / Steps)) * size, (.26f - .52f * i / Steps) * size);
        m.At(front).Part(.03f);
        for (int i = 0; i < Steps; i++) m.Limb(At(i), At(i + 1), thick * size * Sin(PI * i / Steps) + .004f, thick * size * Sin(PI * (i + 1) / Steps) + .004f, slime);
        for (int i = 0; i < 4; i++) m.Part().Ball(At(2 * i + 1) * 1.25f + new Vector3(0, (t - .5f) * 2 * size, 0), (.05f - .008f * i) * size, slime);
    }

    /// <summary>Returns a value at a moment, smooth from point to point.</summary>
    public static float Curve(float t, params ReadOnlySpan<(float At, float Value)> points)
    {
        for (int i = 1; i < points.Length; i++)
            if (t <= points[i].At)
            {
                float u = (t - points[i - 1].At) / (points[i].At - points[i - 1].At);
                return points[i - 1].Value + (points[i].Value - points[i - 1].Value) * u * u * (3 - 2 * u);
            }
        return points[^1].Value;
    }
}
