namespace Art;

/// <summary>
/// Blows that a figure chooses with `Strikes`, and rages that it chooses with `Rages`. They begin differently, so that the player knows early which enemy strikes, and how far.
/// </summary>
public static partial class Blows
{
    /// <summary>Tells whether a blow moves in an arc. Only then it leaves light in the air.</summary>
    public static bool GoesRound(string strikes) => strikes is not ("thrust" or "jab" or "butt" or "shove" or "kick" or "bite");

    /// <summary>Returns the pose of a blow by its name; null for a name that is none of these.</summary>
    static Pose? Stroke(Pose rest, Stance stance, string name, float t)
    {
        bool isForBoth = IsForBoth(stance);
        // `drawn`: the weight is on the back foot; `gone`: after a long step ahead
        var drawn = rest with { Twist = -.7f, Lean = -.12f, Hips = V(0, -.08f, -.04f), FootR = V(.13f, -.16f, 0), FootL = V(-.12f, .12f, 0) };
        var gone = rest with { Twist = .35f, Lean = .38f, Hips = V(0, .18f, -.09f), FootR = V(.12f, .34f, 0), FootL = V(-.12f, -.18f, 0), Drag = V(0, -.14f, 0) };
        // the end of a short blow, for which the body hardly bends
        var near = gone with { Lean = .16f, Hips = V(0, .10f, -.04f), FootR = V(.12f, .20f, 0), FootL = V(-.12f, -.10f, 0), Drag = V(0, -.08f, 0) };
        // a rifle that is pushed ahead is held upright, since across it would point at the viewer
        Vector3 full = isForBoth ? V(.02f, .26f, -.04f) : rest.HandL, across = stance == Stance.Rifle ? V(-.35f, .05f, 1) : V(-1, 0, .30f);
        (Pose Back, Pose Blow)? it = name switch
        {
            // over the head and down: axes, cleavers, bottles
            "chop" => (drawn with
            {
                HandR = V(.18f, -.10f, .46f),
                HandL = isForBoth ? V(-.06f, -.06f, .44f) : V(-.26f, .36f, .0f),
                Aim = V(0, -.8f, .6f),
                Twist = -.2f,
                Lean = -.26f
            },
                gone with { HandR = V(.06f, .52f, -.20f), HandL = isForBoth ? V(-.08f, .48f, -.22f) : V(-.36f, -.10f, -.20f), Aim = V(0, 1, -.35f), Lean = .50f }),
            // from the hip, straight ahead, as far as it goes: bayonets, forks, poles
            "thrust" => (drawn with { HandR = V(.38f, .12f, -.20f), HandL = isForBoth ? V(.06f, .36f, -.16f) : V(-.24f, .42f, .04f), Aim = V(-.66f, .75f, .12f), Twist = -.7f },
                gone with
                {
                    HandR = V(.10f, isForBoth ? .38f : .54f, -.08f),
                    HandL = isForBoth ? V(-.06f, .50f, -.06f) : V(-.40f, -.16f, -.06f),
                    Aim = V(-.05f, 1, .04f),
                    FootR = V(.12f, .42f, 0)
                }),
            // the stock comes round from the hip, the barrel goes back over the shoulder
            "butt" => (drawn with { HandR = V(.36f, -.10f, -.22f), HandL = V(.10f, .24f, .02f), Aim = V(.25f, .30f, .95f), Twist = -.7f },
                gone with { HandR = V(.06f, .50f, .06f), HandL = V(-.24f, .20f, .12f), Aim = V(-.60f, -.80f, .22f), Twist = .45f, Lean = .28f }),
            // a fist, from far out
            "hook" => (drawn with { HandR = V(.42f, -.14f, -.04f), HandL = V(-.16f, .30f, -.02f), Aim = V(.2f, .5f, .8f) },
                gone with { HandR = V(.10f, .50f, .08f), HandL = V(-.30f, -.08f, -.14f), Aim = V(-.7f, .7f, .1f), Twist = .65f, Lean = .24f }),
            // from the other ear, outwards
            "backhand" => (drawn with { HandR = V(-.10f, .20f, .36f), HandL = V(-.34f, .02f, -.30f), Aim = V(-.3f, -.55f, .9f), Twist = .6f, Lean = -.10f },
                gone with { HandR = V(.22f, .48f, .06f), HandL = V(-.36f, -.14f, -.10f), Aim = V(.14f, .95f, .25f), Twist = .0f, Lean = .20f }),
            // a push with both hands, or with a weapon held across
            "shove" => ((stance == Stance.Rifle // held low, or it would hide the face
                ? drawn with { HandR = V(.30f, -.10f, -.36f), HandL = V(-.02f, .24f, -.20f), Aim = V(-.20f, .80f, .60f) }
                : drawn with { HandR = V(.18f, .28f, -.10f), HandL = V(-.16f, .30f, .04f), Aim = across }) with
            { Twist = 0, Lean = -.20f, Hips = V(0, -.12f, -.08f) },
                gone with { HandR = V(.15f, .52f, -.02f), HandL = V(-.15f, .52f, .02f), Aim = across, Twist = 0, Lean = .44f }),
            // claws, down across the whole front
            "rake" => (drawn with { HandR = V(.44f, -.08f, .38f), HandL = V(-.30f, .34f, -.16f), Aim = V(.2f, .1f, 1) },
                gone with { HandR = V(-.10f, .50f, -.26f), HandL = V(-.40f, -.16f, .02f), Aim = V(-.6f, .8f, -.4f), Lean = .52f, Twist = .55f }),
            // from the elbow, short and quick
            "jab" => (drawn with
            {
                HandR = V(.38f, .08f, -.24f),
                HandL = V(-.18f, .28f, -.06f),
                Aim = V(-.40f, .90f, .10f),
                Twist = -.45f,
                Lean = .04f,
                Hips = V(0, -.03f, -.05f)
            },
                near with { HandR = V(.08f, .52f, -.04f), HandL = V(-.28f, .04f, -.22f), Aim = V(-.06f, 1, .04f) }),
            // an open hand, and a straight back
            "slap" => (drawn with { HandR = V(.48f, -.06f, .16f), HandL = V(-.24f, .16f, -.30f), Aim = V(.5f, -.2f, .9f), Twist = -.85f, Lean = -.06f, Nod = -.10f },
                near with
                {
                    HandR = V(.02f, .58f, .12f),
                    HandL = V(-.28f, -.04f, -.34f),
                    Aim = V(-.35f, .9f, .2f),
                    Twist = .40f,
                    Nod = -.06f,
                    Hips = V(0, .20f, -.05f),
                    FootR = V(.12f, .34f, 0)
                }),
            // for figures that have both hands full
            "kick" => (drawn with
            {
                HandR = V(.28f, .06f, -.12f),
                HandL = full,
                Aim = V(.1f, .3f, 1),
                Twist = 0,
                Lean = .10f,
                FootR = V(.10f, .16f, .40f),
                FootL = V(-.08f, -.02f, 0)
            },
                rest with
                {
                    HandR = V(.30f, -.02f, -.10f),
                    HandL = full,
                    Aim = V(.1f, .1f, 1),
                    Twist = 0,
                    Lean = -.40f,
                    Nod = .1f,
                    Hips = V(0, .08f, 0),
                    FootR = V(.08f, .74f, .54f),
                    FootL = V(-.08f, -.04f, 0),
                    Drag = V(0, -.10f, 0)
                }),
            // from below: spades, spoons, hooks
            "scoop" => (drawn with
            {
                HandR = V(.30f, -.20f, -.42f),
                HandL = isForBoth ? V(.10f, .14f, -.34f) : V(-.28f, .30f, -.10f),
                Aim = V(.1f, .7f, -.5f),
                Lean = .26f,
                Hips = V(0, -.06f, -.18f)
            },
                gone with
                {
                    HandR = V(.10f, .46f, .20f),
                    HandL = isForBoth ? V(-.10f, .44f, .04f) : V(-.34f, -.06f, -.26f),
                    Aim = V(0, .7f, .7f),
                    Lean = .02f,
                    Hips = V(0, .16f, .0f)
                }),
            // round at the height of the knees, with the whole weight
            "sweep" => (drawn with
            {
                HandR = V(.42f, -.16f, -.16f),
                HandL = isForBoth ? V(.14f, .18f, -.14f) : V(-.20f, .34f, -.10f),
                Aim = V(.35f, -.85f, .20f),
                Twist = -1,
                Lean = .10f
            },
                gone with
                {
                    HandR = V(-.04f, .46f, -.22f),
                    HandL = isForBoth ? V(-.26f, .30f, -.20f) : V(-.40f, -.10f, -.06f),
                    Aim = V(-.55f, .85f, -.10f),
                    Twist = .8f,
                    Lean = .34f
                }),
            // a bite, without the hands
            "bite" => (drawn with { HandR = V(.36f, -.14f, -.16f), HandL = V(-.36f, -.14f, -.16f), Twist = 0, Lean = -.26f, Nod = -.30f },
                gone with { HandR = V(.34f, -.24f, .10f), HandL = V(-.34f, -.24f, .10f), Aim = V(.3f, -.8f, .2f), Twist = 0, Lean = .70f, Nod = .05f, Hips = V(0, .28f, -.12f) }),
            _ => null,
        };
        if (it is not { } both) return null;
        bool isForFloor = name is "sweep" || name is "chop" && isForBoth;
        return Motions.Strike(t, rest, both.Back, isForFloor ? both.Blow : Level(both.Blow));
    }

    /// <summary>Raises hands and weapon as far as the body bends, so that a blow is aimed at a chest and not at the floor.</summary>
    static Pose Level(Pose p)
    {
        float angle = .8f * p.Lean;
        Vector3 Turn(Vector3 v) => new(v.X, v.Y * Cos(angle) - v.Z * Sin(angle), v.Y * Sin(angle) + v.Z * Cos(angle));
        return p with { HandR = Turn(p.HandR), HandL = Turn(p.HandL), Aim = Turn(p.Aim) };
    }

    /// <summary>Returns the pose of a rage by its name; null for a name that is none of these.</summary>
    static Pose? Fury(Pose rest, Stance stance, string name, float t)
    {
        float beat = t is > .34f and < .90f ? Sin((t - .34f) / .56f * 6 * PI) : 0; // three times up and down
        Pose Through(Pose low, Pose high) => Motions.Keys(t, (0, rest), (.22f, low), (.36f, high), (.88f, high), (1, rest));
        switch (name)
        {
            case "howl" or "rage" or "roar": // bends down, and then shouts with the head thrown back
                return Through(rest with { HandR = V(.24f, .20f, -.36f), HandL = V(-.24f, .20f, -.36f), Lean = .42f, Nod = .35f, Hips = V(0, -.03f, -.16f), Glow = .4f },
                    rest with
                    {
                        HandR = V(.42f, .04f, -.14f + .10f * beat),
                        HandL = V(-.42f, .04f, -.14f + .10f * beat),
                        Aim = V(.5f, .5f, .6f),
                        Lean = -.20f - .12f * beat,
                        Nod = -.50f,
                        Hips = V(0, .02f, -.05f + .05f * beat),
                        Glow = 1,
                        Drag = V(0, .1f, .05f),
                        Look = .12f * Sin(t * 40)
                    });
            case "brandish": // shakes the weapon in the air
                return Through(rest with { Lean = .25f, Nod = .2f, Hips = V(0, -.03f, -.12f) },
                    rest with
                    {
                        HandR = IsForBoth(stance) ? V(.20f, .26f, .16f + .12f * beat) : V(.26f, .38f, .32f + .10f * beat), // beside the face, and not before it
                        HandL = IsForBoth(stance) ? V(-.06f, .36f, .38f + .12f * beat) : V(-.36f, .16f, -.10f),
                        Aim = IsForBoth(stance) ? V(-.15f, .30f + .30f * beat, 1) : V(0, .2f + .4f * beat, 1),
                        Lean = -.14f,
                        Nod = -.3f,
                        Hips = V(0, 0, .03f * beat),
                        Glow = 1,
                        Drag = V(0, .08f, .04f)
                    });
            case "ceiling": // shoots into the air
                return Through(rest with { Lean = .12f, Nod = .2f, Hips = V(0, -.02f, -.10f) },
                    rest with
                    {
                        HandR = V(.24f, .38f, .08f - .09f * beat),
                        HandL = V(.04f, .46f, .28f - .09f * beat),
                        Aim = V(.04f, .10f, 1),
                        Lean = -.20f,
                        Nod = -.35f,
                        Twist = 0,
                        Hips = V(0, .03f, -.04f - .03f * beat),
                        FootR = V(.17f, -.04f, 0),
                        FootL = V(-.17f, .06f, 0),
                        Glow = 1
                    });
            case "stamp": // first with one foot, then with the other
                return Through(rest with { Lean = .10f, Nod = .1f, Hips = V(0, 0, -.06f) },
                    rest with
                    {
                        HandR = V(.30f, .16f, -.24f - .12f * beat),
                        HandL = V(-.30f, .16f, -.24f + .12f * beat),
                        Lean = .20f,
                        Nod = .05f,
                        Tilt = .10f * beat,
                        Hips = V(.04f * beat, 0, -.04f),
                        FootR = V(.13f, -.04f, 0) + V(0, .26f, .28f) * Max(0, -beat) - V(.14f, 0, 0) * Max(0, beat),
                        FootL = V(-.13f, -.04f, 0) + V(0, .26f, .28f) * Max(0, beat) + V(.14f, 0, 0) * Max(0, -beat),
                        Glow = 1
                    });
            case "dare": // beckons with one hand
                return Through(rest with { HandL = V(-.10f, .26f, -.10f), Lean = -.06f, Nod = .1f, Twist = .4f },
                    rest with
                    {
                        HandL = V(-.14f, .44f - .14f * Max(0, beat), .06f + .14f * Max(0, beat)),
                        Lean = .14f - .10f * beat,
                        Nod = -.10f + .12f * beat,
                        Twist = -.4f,
                        Hips = V(0, .06f, -.05f),
                        FootL = V(-.13f, .18f, 0),
                        FootR = V(.13f, -.12f, 0),
                        Glow = 1
                    });
            case "pound": // beats the chest with both fists
                return Through(rest with { HandR = V(.40f, .10f, .10f), HandL = V(-.40f, .10f, .10f), Lean = -.1f },
                    rest with
                    {
                        HandR = V(.10f, .24f, -.10f) + V(.10f, .22f, .30f) * Max(0, beat),
                        HandL = V(-.10f, .24f, -.10f) + V(-.10f, .22f, .30f) * Max(0, -beat),
                        Lean = -.16f,
                        Nod = -.30f,
                        Twist = .16f * beat,
                        Aim = V(0, .4f, 1),
                        FootR = V(.17f, 0, 0),
                        FootL = V(-.17f, 0, 0),
                        Hips = V(0, 0, -.04f),
                        Glow = 1
                    });
            case "laugh": // laughs, and points ahead
                return Through(rest with { HandL = V(-.08f, .28f, -.30f), Lean = .50f, Nod = .3f, Hips = V(0, -.08f, -.14f) },
                    rest with
                    {
                        HandR = V(.40f, -.06f, -.16f + .08f * beat),
                        HandL = V(-.14f, .52f, .16f + .12f * beat),
                        Lean = -.20f + .26f * beat,
                        Nod = -.45f + .25f * beat,
                        Hips = V(0, .04f, -.07f - .06f * beat),
                        Glow = 1
                    });
            case "chant": // sings with both hands raised
                return Through(rest with { HandR = V(.08f, .30f, -.06f), HandL = V(-.08f, .30f, -.06f), Lean = .40f, Nod = .4f, Hips = V(0, -.03f, -.10f), Glow = .5f },
                    rest with
                    {
                        HandR = V(.26f, .40f, .26f + .06f * beat),
                        HandL = V(-.26f, .40f, .26f + .06f * beat),
                        Aim = V(0, .3f, 1),
                        Lean = -.12f,
                        Nod = -.35f,
                        Tilt = .16f * beat,
                        Hips = V(.05f * beat, 0, 0),
                        Glow = 1,
                        Drag = V(.05f * beat, 0, .03f)
                    });
            default: return null;
        }
    }
}
