namespace Art;

/// What every two-legged body can do. A motion is a few poses in time; blows land and shots leave where ClipNotes says.
public static class Motions
{
    /// One pixel upwards on the screen: breath moves the chest by it, so that nothing shimmers.
    public const float Pixel = 1 / 32f / .8660254f;

    static Vector3 V(float x, float y, float z) => new(x, y, z);

    public static Pose Rest(Stance stance) => stance switch
    {
        Stance.Pistol => new(V(.17f, .36f, -.14f), V(-.24f, .07f, -.44f), V(0, 1, 0)) { Twist = .15f, FootR = V(.12f, -.06f, 0), FootL = V(-.12f, .08f, 0) },
        Stance.Rifle => new(V(.14f, .16f, -.26f), V(-.08f, .42f, -.16f), V(-.22f, 1, .12f)) { Twist = -.25f, FootR = V(.13f, -.08f, 0), FootL = V(-.12f, .09f, 0) },
        Stance.Claws => new(V(.29f, .28f, -.28f), V(-.29f, .32f, -.22f), V(0, 1, -.3f)) { FootR = V(.14f, -.05f, 0), FootL = V(-.14f, .07f, 0), Hips = V(0, 0, -.04f) },
        Stance.Staff => new(V(.31f, .38f, -.24f), V(-.25f, .08f, -.42f), V(.06f, .36f, 1)),
        Stance.Blade => new(V(.31f, .18f, -.28f), V(-.28f, .16f, -.32f), V(.05f, .75f, .55f)) { Twist = .1f, FootR = V(.13f, -.07f, 0), FootL = V(-.13f, .09f, 0), Hips = V(0, 0, -.02f) },
        Stance.Heavy => new(V(.20f, .12f, -.34f), V(-.02f, .26f, -.24f), V(-.5f, .45f, .75f)) { Twist = .2f, FootR = V(.15f, -.07f, 0), FootL = V(-.14f, .09f, 0), Hips = V(0, 0, -.03f) },
        _ => new(V(.27f, .06f, -.42f), V(-.27f, .06f, -.42f), V(0, 1, 0)) { FootR = V(.11f, .02f, 0), FootL = V(-.11f, -.02f, 0) },
    };

    public static Pose Of(Stance stance, string motion, float t)
    {
        var rest = Rest(stance);
        bool gun = stance is Stance.Pistol or Stance.Rifle, both = stance is Stance.Rifle or Stance.Heavy;
        switch (motion)
        {
            case "idle": return Breathe(rest, t);
            case "special": // looks over one shoulder, then the other, and touches his hat to nobody
                var left = rest with { Look = .9f, Twist = rest.Twist + .15f, Hips = rest.Hips + V(.02f, 0, 0) };
                var right = rest with { Look = -.9f, Twist = rest.Twist - .15f, Hips = rest.Hips - V(.02f, 0, 0) };
                var greet = rest with { HandL = V(-.12f, .30f, .34f), Nod = .28f, Look = .1f, Tilt = -.05f };
                return Keys(t, (0, rest), (.10f, left), (.28f, left), (.40f, right), (.56f, right), (.70f, greet), (.88f, greet with { Nod = .12f }), (1, rest));
            case "talk": // hands that help to explain
                var say = rest with { HandR = V(.26f, .28f, -.14f), HandL = V(-.24f, .14f, -.36f), Nod = .05f, Tilt = .03f };
                return Keys(t, (0, rest), (.2f, say), (.35f, say with { HandR = V(.34f, .26f, -.06f), Nod = -.06f }), (.5f, say), (.7f, rest with { HandL = V(-.30f, .24f, -.16f), Nod = .08f }), (1, rest));
            case "run" or "sprint": return Run(rest, stance, t, 1, .22f);
            case "walk": return Run(rest, stance, t, .55f, .06f);
            case "back" or "left" or "right": // aims one way and walks another
                var steady = Run(Aimed(rest, stance), stance, t, 1, .22f);
                return steady with { Lean = motion == "back" ? -.08f : .04f, Twist = rest.Twist, HandR = Aimed(rest, stance).HandR, HandL = both ? Aimed(rest, stance).HandL : steady.HandL, Drag = -steady.Drag * .7f };
            case "shoot":
                var aim = Aimed(rest, stance);
                return Keys(t, (0, rest), (.12f, rest with { Hips = rest.Hips + V(0, -.03f, -.05f), Lean = .1f }), (.32f, aim), (.5f, aim), (.56f, Kick(aim, stance, 1)), (.66f, Kick(aim, stance, .5f)), (.8f, aim), (1, rest));
            case "fire" or "blast": // a hero's: the shot is out before he has thought about it
                var level = Aimed(rest, stance);
                float force = motion == "blast" ? 1.9f : 1;
                return Keys(t, (0, Kick(level, stance, .15f * force)), (.08f, Kick(level, stance, force)), (.16f, Kick(level, stance, .8f * force)), (.42f, level), (.80f, level), (1, rest));
            case "reload": // one after another, and an eye on the door
                var open = rest with { HandR = V(.10f, .28f, -.06f), HandL = V(-.16f, .22f, -.22f), Aim = V(-.35f, .55f, .75f), Nod = .3f, Lean = .08f, Hips = rest.Hips + V(0, 0, -.03f) };
                var push = open with { HandL = V(-.04f, .33f, .02f), Nod = .36f };
                return Keys(t, (0, open), (.2f, push), (.34f, push), (.5f, open), (.7f, push), (.84f, push), (1, open));
            case "barrage":
                return Kick(Aimed(rest, stance) with { Lean = .12f, Hips = V(0, -.03f, -.06f) }, stance, t * 2 % 1 < .5f ? .45f : .1f) with { Drag = V(.03f * Sin(t * 2 * PI), .08f, 0) };
            case "melee":
                var windup = rest with { HandR = V(.34f, -.16f, .20f), HandL = both ? V(.20f, -.02f, .16f) : V(-.26f, .30f, -.10f), Aim = V(.3f, -.55f, 1), Twist = -.7f, Look = .1f, Lean = -.12f, Hips = V(0, -.06f, -.03f), FootR = V(.13f, -.16f, 0), FootL = V(-.12f, .10f, 0) };
                var slash = rest with { HandR = V(.04f, .52f, -.16f), HandL = both ? V(-.14f, .42f, -.16f) : V(-.36f, -.10f, -.20f), Aim = V(-.25f, 1, -.3f), Twist = .38f, Lean = .42f, Hips = V(0, .16f, -.09f), FootR = V(.12f, .30f, 0), FootL = V(-.12f, -.16f, 0), Drag = V(.1f, -.14f, 0) };
                var coiled = windup with { Lean = -.20f, Twist = -.86f, Hips = V(0, -.09f, -.07f), HandR = windup.HandR + V(.02f, -.05f, .05f) };
                var through = slash with { Lean = .50f, Twist = .50f, Hips = V(0, .19f, -.12f), HandR = slash.HandR + V(-.10f, -.08f, -.06f) };
                return Keys(t, (0, rest), (.26f, windup), (.46f, coiled), (.56f, slash), (.70f, through), (.88f, rest with { Lean = .16f, Hips = V(0, .04f, -.05f) }), (1, rest));
            case "punch": // a left hook
                var cock = rest with { HandL = V(-.34f, -.10f, -.08f), HandR = V(.22f, .22f, -.10f), Aim = V(-.2f, .5f, .8f), Twist = .75f, Lean = -.05f, Hips = V(0, -.05f, -.05f), FootL = V(-.12f, -.16f, 0), FootR = V(.13f, .14f, 0) };
                var hook = rest with { HandL = V(-.38f, .50f, .06f), HandR = V(.30f, -.14f, -.14f), Aim = V(.5f, .1f, .9f), Twist = -.5f, Lean = .26f, Hips = V(0, .20f, -.09f), FootL = V(-.12f, .32f, 0), FootR = V(.13f, -.16f, 0), Drag = V(-.1f, -.14f, 0) };
                return Keys(t, (0, rest), (.30f, cock), (.44f, cock), (.56f, hook), (.74f, hook with { HandL = V(-.24f, .50f, -.02f), Twist = -.7f }), (1, rest));
            case "vanish": // throws something at his feet and is gone behind it
                var drop = rest with { HandL = V(-.20f, .40f, .20f), Twist = -.3f, Lean = -.1f, Hips = V(0, 0, .03f) };
                var low = rest with { HandR = V(.04f, .28f, .02f), HandL = V(-.10f, .30f, -.04f), Aim = V(-.6f, .2f, .8f), Lean = .7f, Nod = .4f, Hips = V(0, -.04f, -.28f), FootR = V(.14f, -.16f, 0), FootL = V(-.14f, .16f, 0), Drag = V(.12f, -.12f, .14f) };
                return Keys(t, (0, rest), (.16f, drop), (.28f, low with { HandL = V(-.14f, .38f, -.40f) }), (.45f, low), (.8f, low), (1, rest));
            case "heavy":
                var over = rest with { HandR = V(.14f, -.10f, .42f), HandL = V(-.12f, -.08f, .42f), Aim = V(0, -.9f, .6f), Lean = -.28f, Nod = -.15f, Hips = V(0, -.08f, .02f), FootR = V(.15f, -.14f, 0), FootL = V(-.14f, .10f, 0) };
                var smash = rest with { HandR = V(.10f, .46f, -.34f), HandL = V(-.10f, .46f, -.34f), Aim = V(0, .9f, -.5f), Lean = .62f, Nod = .1f, Hips = V(0, .14f, -.17f), FootR = V(.17f, .14f, 0), FootL = V(-.16f, -.12f, 0), Drag = V(0, -.16f, .06f) };
                return Keys(t, (0, rest), (.30f, over), (.50f, over with { Lean = -.34f }), (.60f, smash), (.80f, smash), (1, rest));
            case "throw" when gun: // with the hand that is free
                var behind = rest with { HandL = V(-.36f, -.26f, .18f), HandR = V(.20f, .34f, -.04f), Twist = .75f, Lean = -.18f, Hips = V(0, -.08f, -.02f), FootR = V(.12f, .20f, .02f), FootL = V(-.13f, -.14f, 0) };
                var gone = rest with { HandL = V(-.02f, .52f, .04f), HandR = V(.34f, -.04f, -.22f), Aim = V(.3f, .7f, -.5f), Twist = -.6f, Lean = .35f, Hips = V(0, .14f, -.07f), FootR = V(.12f, .24f, 0), FootL = V(-.12f, -.18f, 0), Drag = V(0, -.12f, 0) };
                return Keys(t, (0, rest), (.36f, behind), (.48f, behind), (.60f, gone), (.76f, gone), (1, rest));
            case "lay": // bends down and sets something on the floor, gently
                var stoop = rest with { HandL = V(-.04f, .40f, -.36f), HandR = V(.26f, .06f, -.20f), Aim = V(.2f, .6f, .7f), Lean = .75f, Nod = .15f, Hips = V(0, -.10f, -.24f), FootR = V(.14f, -.16f, 0), FootL = V(-.13f, .18f, 0) };
                return Keys(t, (0, rest), (.40f, stoop), (.62f, stoop), (.78f, stoop with { HandL = V(-.12f, .34f, -.22f), Lean = .5f, Hips = V(0, -.06f, -.16f) }), (1, rest));
            case "throw":
                var back = rest with { HandR = V(.36f, -.26f, .16f), HandL = V(-.20f, .42f, .06f), Aim = V(0, -.2f, 1), Twist = -.75f, Lean = -.18f, Hips = V(0, -.08f, -.02f), FootL = V(-.12f, .22f, .02f), FootR = V(.13f, -.14f, 0) };
                var loose = rest with { HandR = V(.02f, .52f, .02f), HandL = V(-.34f, -.10f, -.20f), Aim = V(0, 1, -.3f), Twist = .6f, Lean = .35f, Hips = V(0, .14f, -.07f), FootL = V(-.12f, .24f, 0), FootR = V(.12f, -.18f, 0), Drag = V(0, -.12f, 0) };
                return Keys(t, (0, rest), (.36f, back), (.48f, back), (.60f, loose), (.76f, loose), (1, rest));
            case "cast":
                var gather = rest with { HandR = V(.15f, .26f, -.18f), HandL = V(-.15f, .26f, -.18f), Lean = .30f, Nod = .3f, Hips = V(0, -.02f, -.12f), Glow = .5f };
                var release = rest with { HandR = V(.38f, .22f, .34f), HandL = V(-.38f, .22f, .34f), Lean = -.18f, Nod = -.25f, Hips = V(0, .02f, .03f), Glow = 1, Drag = V(0, -.1f, .06f) };
                if (stance == Stance.Staff) release = release with { HandR = V(.22f, .50f, .22f), Aim = V(0, .55f, 1) }; // the staff is thrust forward
                return Keys(t, (0, rest), (.3f, gather), (.55f, gather with { Glow = .9f, Hips = V(0, -.02f, -.14f) }), (.68f, release), (.86f, release), (1, rest with { Glow = .2f }));
            case "rage" or "roar":
                var coil = rest with { HandR = V(.24f, .20f, -.36f), HandL = V(-.24f, .20f, -.36f), Lean = .42f, Nod = .35f, Hips = V(0, -.03f, -.16f), Glow = .4f };
                var howl = rest with { HandR = V(.40f, .04f, -.24f), HandL = V(-.40f, .04f, -.24f), Aim = V(.5f, .5f, .6f), Lean = -.26f, Nod = -.55f, Hips = V(0, .02f, 0), Glow = 1, Drag = V(0, .1f, .05f) };
                float shake = t is > .4f and < .85f ? .05f * Sin(t * 75) : 0;
                return Keys(t, (0, rest), (.24f, coil), (.38f, howl), (.85f, howl), (1, rest)) is var cry ? cry with { Tilt = shake, Look = shake } : rest;
            case "leap":
                var crouch = rest with { HandR = V(.30f, -.10f, -.34f), HandL = V(-.30f, -.10f, -.34f), Lean = .55f, Nod = -.1f, Hips = V(0, -.06f, -.24f) };
                var fly = rest with { HandR = V(.22f, .40f, .26f), HandL = V(-.22f, .42f, .20f), Aim = V(0, .8f, .6f), Lean = .45f, Nod = -.2f, Hips = V(0, .10f, .42f), FootR = V(.12f, -.22f, .44f), FootL = V(-.12f, -.08f, .52f), Drag = V(0, -.22f, .05f) };
                var land = rest with { HandR = V(.14f, .44f, -.32f), HandL = V(-.14f, .46f, -.34f), Aim = V(0, .8f, -.6f), Lean = .6f, Hips = V(0, .10f, -.26f), FootR = V(.17f, .12f, 0), FootL = V(-.17f, .02f, 0) };
                return Keys(t, (0, rest), (.18f, crouch), (.28f, crouch), (.46f, fly), (.62f, fly), (.76f, land), (.86f, land), (1, rest));
            case "hit":
                var flinch = rest with { Lean = -.42f, Nod = -.4f, Twist = rest.Twist + .3f, Hips = V(0, -.10f, -.05f), HandR = rest.HandR + V(.10f, -.14f, .12f), HandL = V(-.40f, .16f, -.08f), FootL = V(-.13f, -.18f, 0), Drag = V(0, .16f, 0) };
                return Keys(t, (0, flinch), (.35f, flinch with { Lean = -.30f }), (1, rest));
            case "roll": return Roll(rest, t);
            case "rise" or "sink":
                float u = motion == "rise" ? t : 1 - t;
                var deep = rest with { Sink = 2.1f, HandR = V(.22f, .14f, .48f), HandL = V(-.20f, .10f, .50f), Aim = V(0, .2f, 1) };
                var reach = deep with { Sink = 1.35f };
                var climb = rest with { Sink = .55f, HandR = V(.32f, .36f, -.18f), HandL = V(-.32f, .36f, -.18f), Lean = .5f, Nod = .2f, Aim = V(.3f, .9f, 0) };
                return Keys(u, (0, deep), (.22f, reach), (.36f, reach with { HandR = V(.30f, .10f, .40f) }), (.68f, climb), (1, rest));
            case "still": return rest with { Sink = 4 };
            default: return Deaths.Of(rest, motion, t);
        }
    }

    static Pose Breathe(Pose p, float t)
    {
        float chest = t is >= .25f and < .75f ? Pixel : 0, head = t is >= .375f and < .875f ? Pixel : 0, hands = t is >= .375f and < .875f ? 0 : -.5f * Pixel; // head and hands are late
        return p with { Rise = chest, Chin = head - chest, HandR = p.HandR + V(0, 0, hands), HandL = p.HandL + V(0, 0, hands) };
    }

    static Pose Aimed(Pose p, Stance s) => s == Stance.Rifle
        ? p with { HandR = V(.13f, .16f, -.08f), HandL = V(-.05f, .44f, -.04f), Aim = V(-.14f, 1, .02f), Lean = .1f, Nod = .12f, Twist = -.35f, Hips = V(0, 0, -.04f), FootR = V(.13f, -.16f, 0), FootL = V(-.12f, .16f, 0) }
        : p with { HandR = V(.10f, .48f, -.04f), HandL = V(-.30f, -.06f, -.32f), Aim = V(0, 1, 0), Lean = .06f, Twist = .35f, FootR = V(.13f, .12f, 0), FootL = V(-.12f, -.14f, 0) };

    static Pose Kick(Pose p, Stance s, float force) => p with
    {
        HandR = p.HandR + V(0, -.12f, .07f) * force,
        HandL = s == Stance.Rifle ? p.HandL + V(0, -.10f, .07f) * force : p.HandL,
        Aim = p.Aim + V(0, 0, s == Stance.Rifle ? .2f : .6f) * force,
        Lean = p.Lean - .2f * force,
        Nod = p.Nod - .1f * force,
        Hips = p.Hips + V(0, -.05f, 0) * force,
        Drag = V(0, .10f, 0) * force,
    };

    /// All but the feet, which Gait sets: the body is lowest over the foot that carries.
    static Pose Run(Pose p, Stance stance, float t, float swinging, float lean)
    {
        float ph = t * 2 * PI, swing = Cos(ph) * swinging, bob = -Cos(2 * ph - .8f * PI) * swinging;
        bool held = stance is Stance.Rifle or Stance.Heavy;
        return p with
        {
            Lean = lean,
            Twist = p.Twist * .6f - .24f * swing,
            Hips = V(0, 0, -.05f + .04f * bob),
            Nod = .04f * bob,
            HandR = stance is Stance.Unarmed ? FreeArm(.26f, -swing) : p.HandR + V(0, -.07f * swing, .03f * bob),
            HandL = held || stance is Stance.Claws ? p.HandL + V(0, .07f * swing, .03f * bob) : FreeArm(-.26f, swing),
            Drag = V(.05f * swing, -.15f - .03f * Cos(2 * ph + 1), .04f + .03f * Cos(2 * ph)) * swinging,
        };
    }

    /// In front it comes up to the ribs, behind it stays low: a hand beside the head would be a greeting.
    static Vector3 FreeArm(float side, float swing) => V(side, .05f + (swing > 0 ? .27f : .17f) * swing, -.34f + (swing > 0 ? .09f : .04f) * swing);

    /// A dive over the shoulder: down, once round, and up on the feet again.
    static Pose Roll(Pose rest, float t)
    {
        var dive = rest with { HandR = V(.16f, .44f, -.10f), HandL = V(-.16f, .44f, -.10f), Lean = .9f, Nod = .3f, Hips = V(0, .06f, -.22f), FootL = V(-.1f, -.24f, .06f), FootR = V(.1f, .16f, 0) };
        var ball = rest with { HandR = V(.14f, .28f, -.34f), HandL = V(-.14f, .28f, -.34f), Lean = 1.3f, Nod = .8f, Hips = V(0, -.08f, -.32f), FootR = V(.1f, .14f, .12f), FootL = V(-.1f, .08f, .12f) };
        var up = rest with { Lean = .6f, Nod = .1f, Hips = V(0, -.04f, -.26f), FootR = V(.14f, .18f, 0), FootL = V(-.12f, -.16f, 0), Drag = V(0, -.2f, .05f) };
        float turn = Math.Clamp((t - .12f) / .66f, 0, 1);
        return Keys(t, (0, rest with { Lean = .3f, Hips = V(0, 0, -.1f) }), (.12f, dive), (.26f, ball), (.58f, ball), (.76f, up), (.86f, up with { Lean = .34f, Hips = V(0, -.02f, -.16f) }), (1, rest)) with { Tumble = turn is > 0 and < 1 ? 2 * PI * turn : 0 };
    }

    public static Pose Keys(float t, params ReadOnlySpan<(float At, Pose Pose)> keys)
    {
        for (int i = 1; i < keys.Length; i++)
            if (t <= keys[i].At)
            {
                float u = (t - keys[i - 1].At) / (keys[i].At - keys[i - 1].At);
                return Pose.Mix(keys[i - 1].Pose, keys[i].Pose, u * u * (3 - 2 * u));
            }
        return keys[^1].Pose;
    }
}
