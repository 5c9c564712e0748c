namespace Art;

/// <summary>Blows, shots, throws and spells of two-legged bodies, and the rages before them.</summary>
public static partial class Blows
{
    /// <summary>Returns the pose of a blow, shot, throw or spell; null for a motion that is none of these.</summary>
    public static Pose? Of(Pose rest, Stance stance, string motion, float t) => motion switch
    {
        "shoot" => Shoot(rest, stance, t),
        "fire" or "blast" => Fire(rest, stance, motion == "blast", t),
        "reload" => Reload(rest, t),
        "barrage" => Barrage(rest, stance, t),
        "melee" => Melee(rest, stance, t),
        "vanish" => Vanish(rest, t),
        "heavy" => Heavy(rest, t),
        "throw" when stance is Stance.Pistol or Stance.Rifle => ThrowWithFreeHand(rest, t),
        "lay" => Lay(rest, t),
        "throw" => Throw(rest, t),
        "cast" => Cast(rest, stance, t),
        "leap" => Leap(rest, t),
        _ => Stroke(rest, stance, motion, t) ?? Fury(rest, stance, motion, t),
    };

    /// <summary>Tells whether the thing in the hand needs both hands.</summary>
    static bool IsForBoth(Stance stance) => stance is Stance.Rifle or Stance.Heavy;

    static Pose Shoot(Pose rest, Stance stance, float t)
    {
        var aim = Aimed(rest, stance);
        return Motions.Keys(t, (0, rest), (.12f, rest with { Hips = rest.Hips + V(0, -.03f, -.05f), Lean = .1f }), (.32f, aim), (.5f, aim), (.56f, Kick(aim, stance, 1)),
            (.66f, Kick(aim, stance, .5f)), (.8f, aim), (1, rest));
    }

    /// <summary>Returns the pose of a hero's shot, which leaves at once, without drawing back.</summary>
    static Pose Fire(Pose rest, Stance stance, bool isBlast, float t)
    {
        var level = Aimed(rest, stance);
        float force = isBlast ? 1.9f : 1;
        return Motions.Keys(t, (0, Kick(level, stance, .15f * force)), (.08f, Kick(level, stance, force)), (.16f, Kick(level, stance, .8f * force)), (.42f, level),
            (.80f, level), (1, rest));
    }

    /// <summary>Loads one cartridge after another, with raised head.</summary>
    static Pose Reload(Pose rest, float t)
    {
        var open = rest with
        {
            HandR = V(.10f, .28f, -.06f),
            HandL = V(-.16f, .22f, -.22f),
            Aim = V(-.35f, .55f, .75f),
            Nod = .3f,
            Lean = .08f,
            Hips = rest.Hips + V(0, 0, -.03f),
        };
        var push = open with { HandL = V(-.04f, .33f, .02f), Nod = .36f };
        return Motions.Keys(t, (0, open), (.2f, push), (.34f, push), (.5f, open), (.7f, push), (.84f, push), (1, open));
    }

    static Pose Barrage(Pose rest, Stance stance, float t)
    {
        var firm = Aimed(rest, stance) with { Lean = .12f, Hips = V(0, -.03f, -.06f) };
        return Kick(firm, stance, t * 2 % 1 < .5f ? .45f : .1f) with { Drag = V(.03f * Sin(t * 2 * PI), .08f, 0) };
    }

    static Pose Melee(Pose rest, Stance stance, float t)
    {
        var windup = rest with
        {
            HandR = V(.34f, -.16f, .20f),
            HandL = IsForBoth(stance) ? V(.20f, -.02f, .16f) : V(-.26f, .30f, -.10f),
            Aim = V(.3f, -.55f, 1),
            Twist = -.7f,
            Look = .1f,
            Lean = -.12f,
            Hips = V(0, -.06f, -.03f),
            FootR = V(.13f, -.16f, 0),
            FootL = V(-.12f, .10f, 0),
        };
        var slash = rest with
        {
            HandR = V(.04f, .52f, -.16f),
            HandL = IsForBoth(stance) ? V(-.14f, .42f, -.16f) : V(-.36f, -.10f, -.20f),
            Aim = V(-.25f, 1, -.3f),
            Twist = .38f,
            Lean = .42f,
            Hips = V(0, .16f, -.09f),
            FootR = V(.12f, .30f, 0),
            FootL = V(-.12f, -.16f, 0),
            Drag = V(.1f, -.14f, 0),
        };
        var coiled = windup with { Lean = -.20f, Twist = -.86f, Hips = V(0, -.09f, -.07f), HandR = windup.HandR + V(.02f, -.05f, .05f) };
        var through = slash with { Lean = .50f, Twist = .50f, Hips = V(0, .19f, -.12f), HandR = slash.HandR + V(-.10f, -.08f, -.06f) };
        return Motions.Keys(t, (0, rest), (.26f, windup), (.46f, coiled), (.56f, Level(slash)), (.70f, Level(through)), (.88f, rest with { Lean = .16f, Hips = V(0, .04f, -.05f) }),
            (1, rest));
    }

    /// <summary>Throws something at the figure's own feet, to vanish in its smoke.</summary>
    static Pose Vanish(Pose rest, float t)
    {
        var drop = rest with { HandL = V(-.20f, .40f, .20f), Twist = -.3f, Lean = -.1f, Hips = V(0, 0, .03f) };
        var low = rest with
        {
            HandR = V(.04f, .28f, .02f),
            HandL = V(-.10f, .30f, -.04f),
            Aim = V(-.6f, .2f, .8f),
            Lean = .7f,
            Nod = .4f,
            Hips = V(0, -.04f, -.28f),
            FootR = V(.14f, -.16f, 0),
            FootL = V(-.14f, .16f, 0),
            Drag = V(.12f, -.12f, .14f),
        };
        return Motions.Keys(t, (0, rest), (.16f, drop), (.28f, low with { HandL = V(-.14f, .38f, -.40f) }), (.45f, low), (.8f, low), (1, rest));
    }

    static Pose Heavy(Pose rest, float t)
    {
        var over = rest with
        {
            HandR = V(.14f, -.10f, .42f),
            HandL = V(-.12f, -.08f, .42f),
            Aim = V(0, -.9f, .6f),
            Lean = -.28f,
            Nod = -.15f,
            Hips = V(0, -.08f, .02f),
            FootR = V(.15f, -.14f, 0),
            FootL = V(-.14f, .10f, 0),
        };
        var smash = rest with
        {
            HandR = V(.10f, .46f, -.34f),
            HandL = V(-.10f, .46f, -.34f),
            Aim = V(0, .9f, -.5f),
            Lean = .62f,
            Nod = .1f,
            Hips = V(0, .14f, -.17f),
            FootR = V(.17f, .14f, 0),
            FootL = V(-.16f, -.12f, 0),
            Drag = V(0, -.16f, .06f),
        };
        return Motions.Keys(t, (0, rest), (.30f, over), (.50f, over with { Lean = -.34f }), (.60f, smash), (.80f, smash), (1, rest));
    }

    static Pose Leap(Pose rest, float t)
    {
        var crouch = rest with { HandR = V(.30f, -.10f, -.34f), HandL = V(-.30f, -.10f, -.34f), Lean = .55f, Nod = -.1f, Hips = V(0, -.06f, -.24f) };
        var fly = rest with
        {
            HandR = V(.22f, .40f, .26f),
            HandL = V(-.22f, .42f, .20f),
            Aim = V(0, .8f, .6f),
            Lean = .45f,
            Nod = -.2f,
            Hips = V(0, .10f, .42f),
            FootR = V(.12f, -.22f, .44f),
            FootL = V(-.12f, -.08f, .52f),
            Drag = V(0, -.22f, .05f),
        };
        var land = rest with
        {
            HandR = V(.14f, .44f, -.32f),
            HandL = V(-.14f, .46f, -.34f),
            Aim = V(0, .8f, -.6f),
            Lean = .6f,
            Hips = V(0, .10f, -.26f),
            FootR = V(.17f, .12f, 0),
            FootL = V(-.17f, .02f, 0),
        };
        return Motions.Keys(t, (0, rest), (.18f, crouch), (.28f, crouch), (.46f, fly), (.62f, fly), (.76f, land), (.86f, land), (1, rest));
    }

    /// <summary>Returns the pose of somebody who aims.</summary>
    public static Pose Aimed(Pose p, Stance s) => s == Stance.Rifle
        ? p with
        {
            HandR = V(.13f, .16f, -.08f),
            HandL = V(-.05f, .44f, -.04f),
            Aim = V(-.14f, 1, .02f),
            Lean = .1f,
            Nod = .12f,
            Twist = -.35f,
            Hips = V(0, 0, -.04f),
            FootR = V(.13f, -.16f, 0),
            FootL = V(-.12f, .16f, 0),
        }
        : p with
        {
            HandR = V(.10f, .48f, -.04f),
            HandL = V(-.30f, -.06f, -.32f),
            Aim = V(0, 1, 0),
            Lean = .06f,
            Twist = .35f,
            FootR = V(.13f, .12f, 0),
            FootL = V(-.12f, -.14f, 0),
        };

    /// <summary>Returns the pose after the kick of a gun.</summary>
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
}
