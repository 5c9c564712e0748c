namespace Art.Creatures;

/// <summary>The fifth hero, Mr. Tull: a ghoul with a tailcoat, a dented hat and a napkin. The coat is mustard, to stand out from the blue places where he is played.</summary>
public sealed class Tull : Humanoid
{
    public static readonly Cast Cast = new Hero("ghoulpc",
        ClipNotes: "Flip Melee(AttackTrigger,OnMeleeEnd)=rakeleft Melee:0(AttackTrigger,OnMeleeEnd)=rake "
            + "Melee:2(AttackTrigger,OnMeleeEnd)=heavy Melee:3(AttackTrigger,OnMeleeEnd)=bite Roar()",
        new Tull(), Mad: "OnTransformationEnd");
    static readonly Material Hide = new(Palette.Corpse, Lift: .02f), Claw = Palette.Bone, Coat = new(Palette.Gold, Lift: -.16f), Tail = new(Palette.Gold, Lift: -.24f),
        Hat = new(Palette.Night, Lift: -.22f), Belt = new(Palette.Gold, Lift: -.40f), Patch = new(Palette.Leather, Lift: -.20f);

    public override string Name => "Ghoul"; // what the game calls him
    protected override Stance Stance => Stance.Claws;
    protected override string Falls => "spin";
    protected override Measures Measures { get; } = new(Arm: .64f, Shoulders: .25f, Hunch: .42f, Leg: .54f);

    protected override bool LeavesScratches => false; // the game shows how far they reach

    /// <summary>Adds a blow with his other hand. His head is held so that the face is seen.</summary>
    protected override Pose? OwnPose(string motion, float t) => motion == "rakeleft"
        ? Blows.Of(Rest.Mirrored(), Stance, "rake", t)!.Value.Mirrored().Then(p => p with { Nod = p.Nod - .3f * Math.Clamp(p.Lean * 2, 0, 1) }) : null;

    protected override void Dress(Model m, Body b)
    {
        var drag = b.Pose.Drag;
        m.Legs(b, Palette.Felt, Hide, thick: .08f);
        m.Part(.05f).At(b.Chest).Blob(new(0, -.02f, -.07f), new(.25f, .19f, .20f), Coat).At(b.Hips).Blob(new(0, 0, .08f), new(.17f, .14f, .17f), Coat);
        // what is seen from behind: a velvet collar, a belt, stitches
        m.Part(.02f).At(b.Chest).Limb(new(-.10f, -.10f, .11f), new(.10f, -.10f, .11f), .06f, .06f, Hat)
            .Part().Box(new(.10f, -.175f, -.06f), new(.12f, .07f, .12f), Patch, round: .01f)
            .Part(.01f).At(b.Hips).Limb(new(-.14f, -.10f, .15f), new(0, -.155f, .15f), .03f, .03f, Belt).Limb(new(0, -.155f, .15f), new(.14f, -.10f, .15f), .03f, .03f, Belt);
        if (b.Pose.Tumble == 0)
            foreach (float s in (float[])[-1, 1]) // two tails
            {
                Vector3 seam = b.Hips.Point(new(s * .015f, -.16f, .10f)),
                    side = b.Hips.Point(new(s * .19f, -.06f, .10f)),
                    inner = b.Hips.Point(new(s * .035f + drag.X, -.21f + drag.Y, -.20f + drag.Z)),
                    outer = b.Hips.Point(new(s * .20f + drag.X, -.14f + drag.Y, -.22f + drag.Z)),
                    end = b.Hips.Point(new(s * .12f + drag.X, -.25f + drag.Y * 1.5f, -.42f + drag.Z * 2));
                m.Part(.01f).At(b.Hips).SkinWorld(seam, side, outer, Tail, thick: .03f).SkinWorld(seam, outer, inner, Tail, thick: .03f).SkinWorld(inner, outer, end, Tail, .025f)
                    .Part().Ball(new(s * .065f, -.19f, .11f), .026f, Palette.Night);
            }
        m.Part(.02f).At(b.Chest).Limb(new(0, .13f, .04f), new(0, .17f, -.16f), .10f, .035f, Palette.Bone); // the napkin
        m.Arms(b, Coat, Hide, thick: .08f, fist: .095f);
        m.Claws(b, Claw);
        // his arms hang to the floor: what he carries he holds up
        m.Held = b.Pose.Dropped > 0 ? b.Held : Frame.Look(b.HandR.O, b.HandR.Y + 1.1f * b.Root.Z + .3f * b.Root.Y, b.Chest.Z);
        m.Head(b, Hide, Palette.Flame[4], .19f, 1);
        m.Part(.04f).At(b.Head).Limb(new(0, .12f, -.07f), new(0, .26f, -.09f), .11f, .075f, Hide).Part().Ball(new(0, .335f, -.07f), .03f, Palette.Night); // muzzle
        m.Mark(new(.05f, .32f, -.15f), Palette.Bone[5], 1, 2).Mark(new(-.05f, .32f, -.15f), Palette.Bone[5], 1, 2);
        foreach (float s in (float[])[-1, 1]) m.Part().Limb(new(s * .15f, -.02f, .03f), new(s * .33f, -.10f, .09f), .065f, .012f, Hide);
        PutHat(m, b.Head.Turn(pitch: -.1f, roll: .16f));
    }

    public static void PutHat(Model m, Frame at)
    {
        m.Part().At(at).Cone(new(0, -.02f, .14f), new(0, -.02f, .165f), .225f, .22f, Hat);
        m.Part().Cone(new(0, -.02f, .17f), new(0, -.02f, .215f), .15f, .15f, Palette.Blood).Part(.03f).Cone(new(0, -.02f, .215f), new(.02f, -.02f, .40f), .15f, .165f, Hat);
    }
}
