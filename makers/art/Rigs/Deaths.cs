namespace Art;

/// <summary>Deaths of two-legged bodies, by what killed them; and how some get up again.</summary>
public static class Deaths
{
    /// <summary>Returns the moment, from 0 to 1, in which a dying figure drops what it holds.</summary>
    public static float KneesGive(string motion) => motion switch
    {
        "dieback" or "spin" => .30f,
        "topple" or "sit" => .34f,
        "clutch" or "crumple" => .40f,
        "reach" => .20f,
        "burn" or "shock" => .54f,
        "mad" => .02f, // both hands go to the head at once
        "poison" or "dissolve" => .42f,
        "freeze" => .64f,
        _ => .26f
    };

    public static Pose Of(Pose rest, string motion, float t)
    {
        // one step back, with bent knees: a straight body in a robe would look like a board
        var stagger = rest with
        {
            Lean = -.30f,
            Nod = -.4f,
            Hips = V(0, -.14f, -.15f),
            HandR = V(.38f, .14f, .08f),
            HandL = V(-.38f, .16f, .02f),
            FootR = V(.13f, .06f, 0),
            FootL = V(-.13f, -.36f, 0),
            Drag = V(0, .04f, 0)
        };
        var struck = Pose.Mix(rest, stagger, .45f);
        var knees = rest with
        {
            Lean = .35f,
            Nod = .6f,
            Hips = V(0, 0, -.34f),
            FootR = V(.12f, -.26f, .02f),
            FootL = V(-.12f, -.2f, .02f),
            HandR = V(.28f, .06f, -.42f),
            HandL = V(-.28f, .1f, -.42f),
            Aim = V(.4f, .9f, .2f)
        };
        // on the face, with the weapon beside the body
        var face = knees with
        {
            Lean = .1f,
            Nod = .1f,
            Tumble = PI / 2 * .96f,
            Hips = V(0, 0, -.2f),
            FootR = V(.2f, -.06f, .02f),
            FootL = V(-.14f, .05f, .1f),
            HandR = V(.42f, .1f, .16f),
            HandL = V(-.40f, .1f, -.2f),
            Aim = V(.5f, -.05f, .8f)
        };
        // on the back, with one hand on the belly
        var back = face with { Tumble = -PI / 2 * .94f, Nod = -.1f, HandR = V(.46f, .04f, .06f), HandL = V(-.14f, .20f, -.20f), FootL = V(-.16f, .16f, .05f) };
        var clutch = rest with { HandR = V(.08f, .26f, -.22f), HandL = V(-.08f, .27f, -.26f), Lean = .5f, Nod = .3f, Hips = V(0, -.05f, -.12f), Aim = V(.6f, .4f, -.4f) };
        var curled = clutch with { Lean = .9f, Nod = .5f, Hips = V(0, -.06f, -.38f), FootR = V(.12f, -.2f, .02f), FootL = V(-.12f, -.16f, .02f) };
        // on one side, with the knees drawn up and the face to the viewer
        var side = rest with
        {
            Tumble = PI / 2 * .96f,
            Side = 1,
            Lean = .16f,
            Nod = .20f,
            Hips = V(0, 0, -.06f),
            HandR = V(.06f, .30f, -.16f),
            HandL = V(-.10f, .26f, -.24f),
            FootR = V(.07f, .26f, .30f),
            FootL = V(-.07f, .20f, .24f),
            Aim = V(0, .4f, .9f)
        };
        float tremble = Sin(t * 90);
        switch (motion)
        {
            case "die": return Motions.Keys(t, (0, struck), (.11f, stagger), (.30f, knees), (.46f, knees), (.74f, face), (.82f, face with { Hips = V(0, 0, -.16f) }), (1, face));
            case "dieback": // thrown on his back
                return Motions.Keys(t, (0, struck), (.20f, stagger with { Lean = -.6f, Hips = V(0, -.2f, -.16f), FootR = V(.12f, .2f, .16f) }),
                    (.55f, back with { Hips = V(0, 0, -.08f) }), (.66f, back with { Hips = V(0, 0, -.16f) }), (1, back));
            case "spin": // hit from the side: turns round once, staggers and falls
                var reel = stagger with
                {
                    Twist = -1.3f,
                    Look = -.5f,
                    Lean = -.10f,
                    HandR = V(.44f, .04f, -.02f),
                    HandL = V(-.42f, .10f, .10f),
                    FootR = V(.14f, -.16f, 0),
                    FootL = V(-.06f, .22f, 0)
                };
                return Motions.Keys(t, (0, struck), (.20f, reel), (.36f, reel with { Lean = .45f, Hips = V(.04f, .10f, -.20f) }),
                    (.60f, face with { Hips = V(0, 0, -.12f), Twist = -.5f }), (.70f, face with { Hips = V(0, 0, -.17f), Twist = -.5f }), (1, face with { Twist = -.5f }));
            case "topple": // heavy figures sway, fall like a tree, and bounce a little
                var sway = rest with { Lean = .14f, Nod = .3f, Hips = V(0, .04f, -.06f), HandR = V(.40f, .12f, -.10f), HandL = V(-.40f, .12f, -.10f), Aim = V(.5f, .6f, -.3f) };
                var tip = back with { Tumble = -PI / 2 * .3f, Hips = V(0, -.04f, -.04f), Lean = -.12f, HandR = V(.46f, .16f, .16f), HandL = V(-.46f, .16f, .16f) };
                return Motions.Keys(t, (0, struck), (.10f, stagger), (.26f, sway), (.40f, tip), (.56f, back with { Hips = V(0, 0, -.18f) }),
                    (.64f, back with { Hips = V(0, 0, -.07f), Tumble = -PI / 2 * .86f }), (.74f, back with { Hips = V(0, 0, -.18f) }), (1, back with { Hips = V(0, 0, -.18f) }));
            case "sit": // sits down hard, looks at the wound, and leans over
                var seat = rest with
                {
                    Lean = -.10f,
                    Nod = .2f,
                    Hips = V(0, -.24f, -.46f),
                    HandR = V(.32f, -.12f, -.40f),
                    HandL = V(-.32f, -.12f, -.40f),
                    Aim = V(.5f, -.2f, .5f),
                    FootR = V(.14f, .28f, .02f),
                    FootL = V(-.14f, .22f, .02f)
                };
                return Motions.Keys(t, (0, struck), (.13f, stagger), (.33f, seat), (.46f, seat with { Nod = .65f, Lean = .14f }),
                    (.60f, seat with { Nod = .75f, Lean = .18f }), (.84f, side with { Tumble = -side.Tumble }), (1, side with { Tumble = -side.Tumble }));
            case "clutch": // holds the wound, makes one more step, and falls curled up
                return Motions.Keys(t, (0, clutch with { Hips = V(0, -.12f, -.08f) }), (.22f, clutch with { Hips = V(0, .08f, -.14f), FootR = V(.12f, .22f, 0), Lean = .62f }),
                    (.46f, curled), (.58f, curled with { Nod = .8f }), (.82f, side), (1, side));
            case "crumple": // goes limp at once, like a puppet without strings
                var loose = rest with
                {
                    Lean = .30f,
                    Nod = .9f,
                    Tilt = .30f,
                    Hips = V(.04f, -.04f, -.38f),
                    HandR = V(.26f, .10f, -.48f),
                    HandL = V(-.24f, .10f, -.48f),
                    Aim = V(.4f, .6f, -.6f),
                    FootR = V(.18f, -.16f, .02f),
                    FootL = V(-.16f, .04f, .02f)
                };
                return Motions.Keys(t, (0, rest with { Nod = -.5f, Lean = -.16f, Rise = .04f }), (.20f, rest with { Nod = .2f, Lean = .1f }), (.46f, loose),
                    (.74f, side), (1, side));
            case "reach": // falls at once; then one hand reaches out
                var up = face with { Lean = -.34f, Nod = -.4f, HandR = V(.20f, .10f, .50f), HandL = V(-.30f, .30f, -.10f) };
                return Motions.Keys(t, (0, stagger with { Lean = .3f }), (.30f, face with { Hips = V(0, 0, -.12f) }), (.38f, face), (.62f, up), (.74f, up with { Lean = -.38f }),
                    (.84f, face with { HandR = V(.22f, .10f, .48f) }), (1, face with { HandR = V(.22f, .10f, .48f) }));
            case "dissolve": // sinks into the ground, the hands last
                var melt = clutch with { HandR = V(.22f, .14f, .40f), HandL = V(-.24f, .12f, .34f), Lean = .1f, Nod = -.4f };
                return Motions.Keys(t, (0, stagger), (.2f, clutch), (.45f, melt with { Sink = .7f }), (.85f, melt with { Sink = 1.9f }), (1, melt with { Sink = 2.6f }));
            case "burn": // beats at the flames, turns round and falls
                var flail = rest with { HandR = V(.40f, .10f, .30f), HandL = V(-.20f, .30f, -.20f), Lean = -.1f, Nod = -.3f, Twist = .8f };
                var other = rest with { HandR = V(.20f, .30f, -.20f), HandL = V(-.40f, .10f, .30f), Lean = .2f, Nod = .2f, Twist = -.8f };
                return Motions.Keys(t, (0, flail), (.12f, other), (.24f, flail), (.36f, other), (.5f, knees), (.78f, face), (1, face));
            case "mad": // holds the head, sinks down, rocks, and lies curled up
                var head = rest with { HandR = V(.16f, .12f, .28f), HandL = V(-.16f, .12f, .28f), Lean = .3f, Nod = .4f, Aim = V(.6f, -.4f, .5f) };
                var low = head with { Lean = .7f, Nod = .6f, Hips = V(0, -.06f, -.38f), FootR = V(.12f, -.22f, .02f), FootL = V(-.12f, -.18f, .02f) };
                var lie = side with { HandR = V(.12f, .16f, .22f), HandL = V(-.12f, .16f, .22f), Nod = .6f };
                return Motions.Keys(t, (0, rest), (.12f, head), (.3f, head with { Nod = .1f, Lean = 0, Look = .5f }), (.45f, low), (.58f, low with { Lean = .9f }), (.7f, low),
                    (.9f, lie), (1, lie)).Then(p => p with { Look = p.Look + .08f * tremble });
            case "poison":
                return Motions.Keys(t, (0, clutch), (.25f, clutch with { Lean = .7f, Nod = .7f }), (.42f, curled), (.6f, curled with { Nod = .8f }), (.85f, side), (1, side));
            case "freeze": // stands stiff, then falls over like a board
                var stiff = rest with { Lean = -.05f, HandR = rest.HandR + V(.03f, -.06f, .04f), HandL = V(-.22f, .2f, -.12f), Glow = .6f };
                var over = stiff with { Tumble = -PI / 2 * .94f };
                var cold = Motions.Keys(t, (0, rest), (.2f, stiff), (.62f, stiff), (.84f, over), (1, over));
                return t is > .2f and < .6f ? cold with { Tilt = .02f * tremble } : cold;
            case "shock":
                var spread = rest with
                {
                    HandR = V(.46f, .02f, .12f),
                    HandL = V(-.46f, .02f, .12f),
                    Lean = -.15f,
                    Nod = -.3f,
                    Hips = V(0, 0, .04f),
                    FootR = V(.2f, 0, .02f),
                    FootL = V(-.2f, 0, .02f),
                    Glow = 1
                };
                var jolt = t < .5f ? .12f * tremble : 0;
                return Motions.Keys(t, (0, spread), (.5f, spread), (.62f, stagger), (.84f, back), (1, back)) with { Tilt = jolt, Rise = Abs(jolt) * .3f };
            // lies on the back with folded hands, and breathes
            case "lie":
                return back with
                {
                    HandR = V(.10f, .20f, -.20f),
                    HandL = V(-.10f, .22f, -.22f),
                    FootL = V(-.09f, .04f, .04f),
                    FootR = V(.09f, .04f, .04f),
                    Rise = t is >= .25f and < .75f ? Motions.Pixel : 0
                };
            case "getup": return Motions.Keys(t, (0, back), (.25f, back with { Lean = .3f, Nod = .3f }), (.5f, knees with { Tumble = -.5f }), (.7f, knees), (1, rest));
            case "kneel":
                return knees with
                {
                    Lean = .55f,
                    Nod = .5f,
                    HandR = V(.07f, .30f, -.10f),
                    HandL = V(-.07f, .30f, -.10f),
                    Rise = t is >= .25f and < .75f ? Motions.Pixel : 0
                };
            case "standup":
                return Motions.Keys(t, (0, knees with { Lean = .55f, Nod = .5f, HandR = V(.07f, .30f, -.10f), HandL = V(-.07f, .30f, -.10f) }),
                (.45f, knees with { Nod = -.2f }), (1, rest));
            default: return rest;
        }
    }
}
