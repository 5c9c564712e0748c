namespace Art.Creatures;

/// <summary>First Violin, a boss: half of him burns, half is frozen. A tailcoat, a great mane, and a violin.</summary>
public sealed class FirstViolin : Humanoid
{
    public static readonly Cast Cast = new("magiccreature", ClipNotes: "Basic Attack1(FireAttackTrigger,OnAttackEnd)=melee1 Attack2(IceAttackTrigger,OnAttackEnd)=heavy2"
        + " Attack3(FireAttackTrigger,IceAttackTrigger,OnAttackEnd)=melee3 Rage", new FirstViolin());
    static readonly Material Ember = new(Palette.Blood, Gloss: .1f, Glow: .25f, Lift: .10f), Ice = new(Palette.Frost, .4f, .25f, -.02f), Shirt = new(Palette.Bone, Lift: .14f),
        Face = new(Palette.Pale, Lift: .10f), Black = new(Palette.Night, Gloss: .2f, Lift: -.10f), Spruce = new(Palette.Gold, Gloss: .5f, Glow: .15f, Lift: -.04f),
        Ebony = new(Palette.Leather, Gloss: .3f, Lift: -.10f),
        Flame = new(Palette.Flame, Glow: 1, Lift: .12f), Frost = new(Palette.Eerie, Gloss: .5f, Glow: .7f, Lift: .14f);

    public override float Size => 1.5f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "spin";
    protected override Measures Measures { get; } = new(Leg: .80f, Torso: .48f, Arm: .64f, Shoulders: .20f, Hips: .075f, Neck: .08f);

    protected override Pose Rest => new(HandR: new(.20f, .34f, -.12f), HandL: new(-.13f, .50f, .06f), Aim: new(-.22f, .10f, .95f))
    {
        FootR = new(.10f, -.10f, 0), FootL = new(-.10f, .14f, 0), Lean = -.10f, Nod = .12f, Look = .22f, Tilt = -.05f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var play = Rest;
        Pose Bow(float at, float force = .10f) => play with
        {
            HandR = play.HandR + Vector3.Normalize(play.Aim) * (force * at),
            Tilt = play.Tilt + .04f * at,
            Look = .22f - .05f * at
        };
        // the bow becomes a foil; the violin waits at his side
        var guard = play with
        {
            HandR = new(.34f, -.16f, .22f),
            Aim = new(-.05f, 1, .22f),
            HandL = new(-.34f, .02f, -.40f),
            Twist = -.6f,
            Look = .3f,
            Lean = -.22f,
            Nod = 0,
            Hips = new(0, -.10f, -.06f),
            FootR = new(.12f, -.24f, 0),
            FootL = new(-.10f, .20f, 0),
            Glow = .8f,
        };
        var lunge = guard with
        {
            HandR = new(.10f, .52f, .02f),
            Aim = new(0, 1, 0),
            Twist = .5f,
            Lean = .30f,
            Hips = new(0, .22f, -.18f),
            FootR = new(.12f, .42f, 0),
            FootL = new(-.10f, -.30f, 0),
            HandL = new(-.34f, -.30f, -.10f),
            Glow = 1,
            Drag = new(0, -.2f, .05f),
        };
        // a deep bow, then open arms
        var deep = play with
        {
            Lean = .75f,
            Nod = .35f,
            Hips = new(0, -.10f, -.22f),
            HandR = new(.26f, .20f, -.30f),
            Aim = new(.5f, .2f, -.6f),
            FootR = new(.16f, -.18f, 0),
            Glow = .6f
        };
        var open = play with
        {
            HandR = new(.34f, -.46f, .14f),
            HandL = new(-.20f, .52f, .20f),
            Aim = new(.2f, -1, .25f),
            Lean = -.20f,
            Nod = -.35f,
            Look = 0,
            Hips = default,
            Glow = 1,
            FootR = new(.16f, -.24f, 0),
            FootL = new(-.16f, .26f, 0),
            Drag = new(0, .1f, .08f),
        };
        // both hands high
        var high = play with
        {
            HandR = new(.20f, .04f, .52f),
            HandL = new(-.22f, .06f, .50f),
            Aim = new(.12f, .0f, 1),
            Lean = -.16f,
            Nod = -.45f,
            Look = 0,
            Hips = new(0, 0, .03f),
            Glow = 1
        };
        var down = play with
        {
            HandR = new(.26f, .44f, -.34f),
            HandL = new(-.22f, .46f, -.20f),
            Aim = new(0, .8f, -.6f),
            Lean = .45f,
            Nod = .2f,
            Look = 0,
            Hips = new(0, .06f, -.12f),
            Glow = .5f
        };
        return motion switch
        {
            "idle" => Bow(Sin(t * 2 * PI)),
            "melee1" => Motions.Strike(t, play, guard, lunge),
            "heavy2" => Motions.Strike(t, play, deep, open, lands: .6f),
            "melee3" => Motions.Strike(t, play, high, down),
            "rage" => Bow(Sin(t * 50), .16f) with { Lean = .25f * Sin(PI * t), Hips = new(0, 0, -.08f * Sin(PI * t)), Glow = Sin(PI * t), Drag = new(0, -.12f, .05f) },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        float glow = b.Pose.Glow;
        m.Legs(b, Black with { Lift = .12f }, Black with { Lift = .04f }, thick: .062f);
        m.Part(.03f).At(b.Chest).Blob(new(0, .02f, -.08f), new(.15f, .13f, .18f), Shirt).At(b.Hips).Blob(new(0, .01f, .08f), new(.13f, .12f, .16f), Shirt);
        foreach (var (s, cloth, knee, foot, hip, sh, el, ha) in new[] { (1f, Ice, b.KneeR, b.FootR.O, b.HipR, b.ShoulderR, b.ElbowR, b.HandR),
            (-1f, Ember, b.KneeL, b.FootL.O, b.HipL, b.ShoulderL, b.ElbowL, b.HandL) })
        {
            // half a tailcoat: short in front, long and pointed behind
            m.Part(.04f).At(b.Chest).Blob(new(s * .12f, -.02f, -.07f), new(.125f, .14f, .19f), cloth).At(b.Hips)
                .Blob(new(s * .09f, -.03f, .10f), new(.09f, .12f, .14f), cloth);
            Vector3 waist = b.Hips.Point(new(s * .08f, -.09f, .08f)),
                fold = Lerp(waist, b.Root.Point(new(s * .13f, -.24f, .34f)), .55f) + b.Root.Dir(b.Pose.Drag) * .8f,
                end = b.Hips.Point(new(s * .13f, -.26f, -.44f)) + b.Root.Dir(b.Pose.Drag) * 2.2f;
            m.Part(.03f).LimbWorld(waist, fold, .10f, .085f, cloth).LimbWorld(fold, end with { Z = Max(.05f, end.Z) }, .085f, .02f, cloth);
            m.Part(.04f).LimbWorld(sh, el, .075f, .062f, cloth).LimbWorld(el, Lerp(el, ha.O, .82f), .062f, .058f, cloth).Part().LimbWorld(ha.O, ha.O, .062f, .062f, Face);
            if (glow > .15f) m.Part().At(ha).Ball(new(0, .05f, .03f), .05f + .07f * glow, s > 0 ? Frost with { Glow = 1 } : Flame);
            float flicker = b.Pose.FootR.Y * 6 + b.Pose.HandR.Z * 30; // the fire moves when he does
            for (int i = 0; i < 5; i++) // ice stands in spikes, fire moves
            {
                float a = .2f + i * .42f, wave = s > 0 ? 0 : .05f * Sin(flicker + i * 2);
                m.Part(.01f).At(b.Head).Limb(new(s * (.05f + .018f * i), -.05f, .13f - .035f * i),
                    new(s * (.09f + .23f * Sin(a * .8f)), -.16f - .05f * i + b.Pose.Drag.Y * .5f,
                    .44f - .11f * i + wave), .085f, .012f, s > 0 ? Frost : Flame);
            }
            m.Part(.02f).At(b.Head).Blob(new(s * .06f, -.04f, .06f), new(.11f, .16f, .15f), s > 0 ? Frost with { Lift = -.1f } : Flame with { Lift = -.12f });
        }
        m.Part(.03f).At(b.Head).Blob(new(0, .04f, -.01f), new(.13f, .14f, .17f), Face).Limb(new(0, .17f, .02f), new(0, .22f, -.05f), .026f, .03f, Face);
        m.Mark(new(.065f, .19f, .02f), Palette.Eerie[1], 2, 1).Mark(new(-.065f, .19f, .02f), Palette.Flame[0], 2, 1);
        m.Part().At(b.Chest).Blob(new(-.055f, .15f, .06f), new(.055f, .03f, .04f), Black).Blob(new(.055f, .15f, .06f), new(.055f, .03f, .04f), Black);
        Violin(m, b);
        m.Part(.005f).At(b.HeldOrDropped(b.HandR, new(.55f, -.40f, .04f), yaw: .4f)).Limb(new(0, -.10f, 0), new(0, .45f, .055f), .022f, .02f, Ebony)
            .Limb(new(0, .45f, .055f), new(0, .98f, 0), .02f, .014f, Ebony)
            .Part().Limb(new(0, -.06f, -.035f), new(0, .96f, -.015f), .011f, .011f, new Material(Palette.Bone, Glow: .3f, Lift: .2f)).Anchor("tip", new(0, .95f, 0));
        m.At(b.HandR).Anchor("ice", new(0, .15f, .05f)).At(b.HandL).Anchor("fire", new(0, .15f, .05f)).At(b.HandR).Anchor("muzzle", new(0, .15f, .05f));
    }

    /// <summary>Draws the violin: from his left hand to his chin while he plays; it hangs from the hand when he does not.</summary>
    static void Violin(Model m, Body b)
    {
        Vector3 hand = b.HandL.O, chin = b.Chest.Point(new(-.06f, .10f, .12f));
        float isHandHigh = Math.Clamp(1 - ((hand - b.Chest.O).Z + .05f) * -8, 0, 1), isNearChin = Math.Clamp((.72f - (hand - chin).Length()) * 8, 0, 1);
        float plays = isHandHigh * isNearChin; // 1 while the violin is at his chin, 0 while it hangs
        var way = Vector3.Normalize(Lerp(b.HandL.Y, Vector3.Normalize(chin - hand), plays));
        var at = b.HeldOrDropped(Frame.Look(hand, way, Vector3.UnitZ + b.Root.X * .7f), new(.40f, .55f, .06f), yaw: -.6f);
        m.Part(.005f).At(at).Limb(new(0, -.14f, 0), new(0, .12f, .01f), .028f, .034f, Ebony).Ball(new(0, -.17f, -.02f), .045f, Ebony)
            .Part(.02f).Blob(new(0, .20f, 0), new(.125f, .11f, .05f), Spruce).Blob(new(0, .30f, 0), new(.085f, .08f, .05f), Spruce)
                .Blob(new(0, .41f, 0), new(.155f, .13f, .055f), Spruce)
            .Part().Limb(new(0, .08f, .06f), new(0, .42f, .06f), .022f, .02f, Ebony);
    }
}
