namespace Art;

/// <summary>How two-legged bodies throw things, put them down, and cast spells.</summary>
public static partial class Blows
{
    /// <summary>Throws with the hand that holds no weapon.</summary>
    static Pose ThrowWithFreeHand(Pose rest, float t)
    {
        var behind = rest with
        {
            HandL = V(-.36f, -.26f, .18f),
            HandR = V(.20f, .34f, -.04f),
            Twist = .75f,
            Lean = -.18f,
            Hips = V(0, -.08f, -.02f),
            FootR = V(.12f, .20f, .02f),
            FootL = V(-.13f, -.14f, 0),
        };
        var gone = rest with
        {
            HandL = V(-.02f, .52f, .04f),
            HandR = V(.34f, -.04f, -.22f),
            Aim = V(.3f, .7f, -.5f),
            Twist = -.6f,
            Lean = .35f,
            Hips = V(0, .14f, -.07f),
            FootR = V(.12f, .24f, 0),
            FootL = V(-.12f, -.18f, 0),
            Drag = V(0, -.12f, 0),
        };
        return Motions.Keys(t, (0, rest), (.36f, behind), (.48f, behind), (.60f, gone), (.76f, gone), (1, rest));
    }

    /// <summary>Bends down and sets something on the floor, gently.</summary>
    static Pose Lay(Pose rest, float t)
    {
        var stoop = rest with
        {
            HandL = V(-.04f, .40f, -.36f),
            HandR = V(.26f, .06f, -.20f),
            Aim = V(.2f, .6f, .7f),
            Lean = .75f,
            Nod = .15f,
            Hips = V(0, -.10f, -.24f),
            FootR = V(.14f, -.16f, 0),
            FootL = V(-.13f, .18f, 0),
        };
        return Motions.Keys(t, (0, rest), (.40f, stoop), (.62f, stoop), (.78f, stoop with { HandL = V(-.12f, .34f, -.22f), Lean = .5f, Hips = V(0, -.06f, -.16f) }), (1, rest));
    }

    static Pose Throw(Pose rest, float t)
    {
        var back = rest with
        {
            HandR = V(.36f, -.26f, .16f),
            HandL = V(-.20f, .42f, .06f),
            Aim = V(0, -.2f, 1),
            Twist = -.75f,
            Lean = -.18f,
            Hips = V(0, -.08f, -.02f),
            FootL = V(-.12f, .22f, .02f),
            FootR = V(.13f, -.14f, 0),
        };
        var loose = rest with
        {
            HandR = V(.02f, .52f, .02f),
            HandL = V(-.34f, -.10f, -.20f),
            Aim = V(0, 1, -.3f),
            Twist = .6f,
            Lean = .35f,
            Hips = V(0, .14f, -.07f),
            FootL = V(-.12f, .24f, 0),
            FootR = V(.12f, -.18f, 0),
            Drag = V(0, -.12f, 0),
        };
        return Motions.Keys(t, (0, rest), (.36f, back), (.48f, back), (.60f, loose), (.76f, loose), (1, rest));
    }

    static Pose Cast(Pose rest, Stance stance, float t)
    {
        var gather = rest with { HandR = V(.15f, .26f, -.18f), HandL = V(-.15f, .26f, -.18f), Lean = .30f, Nod = .3f, Hips = V(0, -.02f, -.12f), Glow = .5f };
        var release = rest with
        {
            HandR = V(.38f, .22f, .34f),
            HandL = V(-.38f, .22f, .34f),
            Lean = -.18f,
            Nod = -.25f,
            Hips = V(0, .02f, .03f),
            Glow = 1,
            Drag = V(0, -.1f, .06f),
        };
        if (stance == Stance.Staff) release = release with { HandR = V(.22f, .50f, .22f), Aim = V(0, .55f, 1) }; // the staff is thrust forward
        return Motions.Keys(t, (0, rest), (.3f, gather), (.55f, gather with { Glow = .9f, Hips = V(0, -.02f, -.14f) }), (.68f, release), (.86f, release),
            (1, rest with { Glow = .2f }));
    }
}
