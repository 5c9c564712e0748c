namespace Art;

/// <summary>Motions that every two-legged body can make. Each is a few poses and their moments, from 0 to 1. Blows land and shots are fired at the moments in ClipNotes.</summary>
public static class Motions
{
    /// <summary>One pixel upwards on the screen: breath moves the chest by it, so that nothing shimmers.</summary>
    public const float Pixel = 1 / 32f / .8660254f;

    /// <summary>Returns the pose of a figure that waits.</summary>
    public static Pose Rest(Stance stance) => stance switch
    {
        Stance.Pistol => new(HandR: V(.17f, .36f, -.14f), HandL: V(-.24f, .07f, -.44f), Aim: V(0, 1, 0)) { Twist = .15f, FootR = V(.12f, -.06f, 0), FootL = V(-.12f, .08f, 0) },
        Stance.Rifle => new(HandR: V(.14f, .16f, -.26f), HandL: V(-.08f, .42f, -.16f), Aim: V(-.22f, 1, .12f))
        {
            Twist = -.25f, FootR = V(.13f, -.08f, 0), FootL = V(-.12f, .09f, 0),
        },
        Stance.Claws => new(HandR: V(.29f, .28f, -.28f), HandL: V(-.29f, .32f, -.22f), Aim: V(0, 1, -.3f))
        {
            FootR = V(.14f, -.05f, 0), FootL = V(-.14f, .07f, 0), Hips = V(0, 0, -.04f),
        },
        Stance.Staff => new(HandR: V(.31f, .38f, -.24f), HandL: V(-.25f, .08f, -.42f), Aim: V(.06f, .36f, 1)),
        Stance.Blade => new(HandR: V(.31f, .18f, -.28f), HandL: V(-.28f, .16f, -.32f), Aim: V(.05f, .75f, .55f))
        {
            Twist = .1f, FootR = V(.13f, -.07f, 0), FootL = V(-.13f, .09f, 0), Hips = V(0, 0, -.02f),
        },
        Stance.Heavy => new(HandR: V(.20f, .12f, -.34f), HandL: V(-.02f, .26f, -.24f), Aim: V(-.5f, .45f, .75f))
        {
            Twist = .2f, FootR = V(.15f, -.07f, 0), FootL = V(-.14f, .09f, 0), Hips = V(0, 0, -.03f),
        },
        _ => new(HandR: V(.27f, .06f, -.42f), HandL: V(-.27f, .06f, -.42f), Aim: V(0, 1, 0)) { FootR = V(.11f, .02f, 0), FootL = V(-.11f, -.02f, 0) },
    };

    public static Pose Of(Pose rest, Stance stance, string motion, float t)
    {
        switch (motion)
        {
            case "idle": return Breathe(rest, t);
            case "special": // looks over one shoulder, then over the other, and touches the hat
                var left = rest with { Look = .9f, Twist = rest.Twist + .15f, Hips = rest.Hips + V(.02f, 0, 0) };
                var right = rest with { Look = -.9f, Twist = rest.Twist - .15f, Hips = rest.Hips - V(.02f, 0, 0) };
                var greet = rest with { HandL = V(-.12f, .30f, .34f), Nod = .28f, Look = .1f, Tilt = -.05f };
                return Keys(t, (0, rest), (.10f, left), (.28f, left), (.40f, right), (.56f, right), (.70f, greet), (.88f, greet with { Nod = .12f }), (1, rest));
            case "talk": // moves the hands far enough to be seen out of wide sleeves
                var say = rest with { HandR = V(.24f, .44f, -.16f), HandL = V(-.24f, .14f, -.36f), Lean = rest.Lean + .06f, Nod = .05f, Tilt = .03f };
                return Keys(t, (0, rest), (.2f, say), (.35f, say with { HandR = V(.36f, .44f, .10f), Lean = rest.Lean - .08f, Nod = -.10f }), (.5f, say),
                    (.7f, rest with { HandL = V(-.26f, .46f, -.06f), Lean = rest.Lean + .04f, Nod = .08f }), (1, rest));
            case "run" or "sprint": return Run(rest, stance, t, 1, .22f);
            case "walk": return Run(rest, stance, t, .55f, .06f);
            case "back" or "left" or "right": // aims one way and walks another
                var steady = Run(Blows.Aimed(rest, stance), stance, t, 1, .22f);
                return steady with
                {
                    Lean = motion == "back" ? -.08f : .04f,
                    Twist = rest.Twist,
                    HandR = Blows.Aimed(rest, stance).HandR,
                    HandL = stance is Stance.Rifle or Stance.Heavy ? Blows.Aimed(rest, stance).HandL : steady.HandL,
                    Drag = -steady.Drag * .7f,
                };
            case "hit":
                var flinch = rest with
                {
                    Lean = -.28f,
                    Nod = -.4f,
                    Twist = rest.Twist + .3f,
                    Hips = V(0, -.13f, -.13f),
                    HandR = rest.HandR + V(.10f, -.14f, .12f),
                    HandL = V(-.40f, .16f, -.08f),
                    FootR = V(.13f, .02f, 0),
                    FootL = V(-.13f, -.34f, 0),
                    Drag = V(0, .05f, 0),
                };
                return Keys(t, (0, flinch), (.35f, flinch with { Lean = -.24f, Hips = V(0, -.10f, -.10f) }), (1, rest));
            case "shrug":
                var jolt = rest with
                {
                    Lean = rest.Lean - .20f,
                    Nod = rest.Nod - .30f,
                    Tilt = rest.Tilt + .12f,
                    Twist = rest.Twist + .2f,
                    Hips = rest.Hips + V(0, -.06f, -.02f),
                    Drag = V(0, .08f, 0)
                };
                return Keys(t, (0, jolt), (.35f, jolt with { Tilt = rest.Tilt + .05f }), (1, rest));
            case "double":
                var bent = rest with
                {
                    Lean = rest.Lean + .48f,
                    Nod = .40f,
                    Twist = rest.Twist - .25f,
                    Hips = V(0, -.18f, -.11f),
                    HandR = rest.HandR * .8f,
                    HandL = V(-.10f, .26f, -.28f),
                    FootR = V(.13f, -.22f, 0),
                    FootL = V(-.13f, .10f, 0),
                    Drag = V(0, .16f, 0),
                };
                return Keys(t, (0, bent), (.35f, bent with { Lean = rest.Lean + .38f }), (1, rest));
            case "roll": return Roll(rest, t);
            case "rise" or "sink": // climbs out of the ground, or back into it
                float u = motion == "rise" ? t : 1 - t;
                var deep = rest with { Sink = 2.1f, HandR = V(.22f, .14f, .48f), HandL = V(-.20f, .10f, .50f), Aim = V(0, .2f, 1) };
                var reach = deep with { Sink = 1.35f };
                var climb = rest with { Sink = .55f, HandR = V(.32f, .36f, -.18f), HandL = V(-.32f, .36f, -.18f), Lean = .5f, Nod = .2f, Aim = V(.3f, .9f, 0) };
                return Keys(u, (0, deep), (.22f, reach), (.36f, reach with { HandR = V(.30f, .10f, .40f) }), (.68f, climb), (1, rest));
            case "still": return rest with { Sink = 4 };
            default: return Blows.Of(rest, stance, motion, t) ?? Deaths.Of(rest, motion, t);
        }
    }

    static Pose Breathe(Pose p, float t)
    {
        // head and hands follow the chest a little later
        float chest = t is >= .25f and < .75f ? Pixel : 0,
            head = t is >= .375f and < .875f ? Pixel : 0,
            hands = t is >= .375f and < .875f ? 0 : -.5f * Pixel;
        return p with { Rise = chest, Chin = head - chest, HandR = p.HandR + V(0, 0, hands), HandL = p.HandL + V(0, 0, hands) };
    }

    /// <summary>Returns the pose of a run without the feet, which Gait sets. The body is lowest while one foot carries it.</summary>
    static Pose Run(Pose p, Stance stance, float t, float swinging, float lean)
    {
        float ph = t * 2 * PI, swing = Cos(ph) * swinging, bob = -Cos(2 * ph - .8f * PI) * swinging;
        bool held = stance is Stance.Rifle or Stance.Heavy;
        return p with
        {
            Lean = p.Lean + lean,
            Twist = p.Twist * .6f - .24f * swing,
            Hips = V(p.Hips.X, p.Hips.Y, -.05f + .04f * bob),
            Nod = p.Nod + .04f * bob,
            HandR = stance is Stance.Unarmed ? FreeArm(.26f, -swing) : p.HandR + V(0, -.07f * swing, .03f * bob),
            HandL = held || stance is Stance.Claws ? p.HandL + V(0, .07f * swing, .03f * bob) : FreeArm(-.26f, swing),
            Drag = V(.05f * swing, -.15f - .03f * Cos(2 * ph + 1), .04f + .03f * Cos(2 * ph)) * swinging,
        };
    }

    /// <summary>Returns where the free hand swings: up to the ribs in front, and low behind. Higher up, it would look like a greeting.</summary>
    static Vector3 FreeArm(float side, float swing) => V(side, .05f + (swing > 0 ? .27f : .17f) * swing, -.34f + (swing > 0 ? .09f : .04f) * swing);

    /// <summary>Rolls over the shoulder and stands up again.</summary>
    static Pose Roll(Pose rest, float t)
    {
        var dive = rest with
        {
            HandR = V(.16f, .44f, -.10f),
            HandL = V(-.16f, .44f, -.10f),
            Lean = .9f,
            Nod = .3f,
            Hips = V(0, .06f, -.22f),
            FootL = V(-.1f, -.24f, .06f),
            FootR = V(.1f, .16f, 0),
        };
        var ball = rest with
        {
            HandR = V(.14f, .28f, -.34f),
            HandL = V(-.14f, .28f, -.34f),
            Lean = 1.3f,
            Nod = .8f,
            Hips = V(0, -.08f, -.32f),
            FootR = V(.1f, .14f, .12f),
            FootL = V(-.1f, .08f, .12f),
        };
        var up = rest with { Lean = .6f, Nod = .1f, Hips = V(0, -.04f, -.26f), FootR = V(.14f, .18f, 0), FootL = V(-.12f, -.16f, 0), Drag = V(0, -.2f, .05f) };
        float turn = Math.Clamp((t - .12f) / .66f, 0, 1);
        return Keys(t, (0, rest with { Lean = .3f, Hips = V(0, 0, -.1f) }), (.12f, dive), (.26f, ball), (.58f, ball), (.76f, up),
            (.86f, up with { Lean = .34f, Hips = V(0, -.02f, -.16f) }), (1, rest)) with
        { Tumble = turn is > 0 and < 1 ? 2 * PI * turn : 0 };
    }

    /// <summary>Returns the pose of a special blow: drawn back, a pause as a warning, and through. `lands` is when it hits, as in ClipNotes.</summary>
    public static Pose Strike(float t, Pose rest, Pose back, Pose blow, float lands = .55f) => Keys(t, (0, rest), (lands * .45f, back),
        (lands * .86f, back with { Lean = back.Lean * 1.15f, Hips = back.Hips * 1.15f }), (lands + .01f, blow), (lands + .2f, blow with { Hips = blow.Hips * 1.1f }), (1, rest));

    /// <summary>Straightens a bent figure for a shot.</summary>
    public static Pose Upright(this Pose pose, float hunch, string motion, float t)
        => pose with { Lean = pose.Lean - hunch * (motion == "barrage" ? 1 : Act.Curve(t, (0, 0), (.3f, 1), (.8f, 1), (1, 0))) };

    /// <summary>Returns the pose of a special leap: down, a pause, through the air, and the landing.</summary>
    public static Pose Vault(float t, Pose rest, Pose fly, Pose land)
    {
        var crouch = rest with { Lean = rest.Lean + .35f, Nod = -.1f, Hips = V(0, -.06f, -.22f) };
        return Keys(t, (0, rest), (.18f, crouch), (.28f, crouch), (.46f, fly), (.62f, fly), (.76f, land), (.86f, land), (1, rest));
    }

    /// <summary>Returns the pose at a moment between some given ones.</summary>
    public static Pose Keys(float t, params ReadOnlySpan<(float At, Pose Pose)> keys) => Between(t, keys, Pose.Mix);

    public static T Between<T>(float t, ReadOnlySpan<(float At, T Pose)> keys, Func<T, T, float, T> mix)
    {
        for (int i = 1; i < keys.Length; i++)
        {
            if (t > keys[i].At) continue;
            float u = (t - keys[i - 1].At) / (keys[i].At - keys[i - 1].At);
            return mix(keys[i - 1].Pose, keys[i].Pose, u * u * (3 - 2 * u));
        }
        return keys[^1].Pose;
    }
}
