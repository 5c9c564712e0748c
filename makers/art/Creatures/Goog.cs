namespace Art.Creatures;

/// <summary>
/// The goog: as high as a door, furry, with a mouth that opens sideways. It stands with all four forearms in the air.
/// </summary>
public sealed class Goog : Humanoid
{
    public static readonly Cast Cast = new("goognormal", ClipNotes: "Basic Melee Roar Rage Defence~=idle1", new Goog());
    static readonly Material Fur = new(Palette.Fur, Lift: -.04f, Grain: p => .11f * Sin(p.Z * 44 + Sin(p.X * 30) * 2)), Palm = new(Palette.Skin, Lift: .0f),
        Pit = new(Palette.Blood, Lift: -.25f), Mane = new(Palette.Night, Lift: -.14f, Grain: p => .08f * Sin(p.X * 60)),
        Shag = new(Palette.Fur, Lift: -.14f);

    public override float Size => 1.5f;
    protected override Stance Stance => Stance.Heavy;
    protected override bool Walks => true;
    protected override string Falls => "topple";
    protected override Measures Measures { get; } = new(Arm: .66f, Shoulders: .32f, Leg: .56f, Torso: .56f, Hips: .14f, Neck: .02f);

    protected override Pose Rest => new(HandR: new(.34f, -.26f, .34f), HandL: new(-.30f, .40f, .30f), Aim: new(0, .4f, 1))
    {
        FootR = new(.17f, -.06f, 0), FootL = new(-.17f, .08f, 0), Lean = -.06f,
    };

    protected override Pose? OwnPose(string motion, float t)
    {
        var rest = Rest;
        var high = rest with { HandR = new(.20f, -.16f, .58f), HandL = new(-.20f, -.10f, .60f), Lean = -.34f, Nod = -.2f, Hips = new(0, -.10f, .04f), Glow = .7f };
        var slam = rest with
        {
            HandR = new(.16f, .54f, -.34f),
            HandL = new(-.16f, .54f, -.34f),
            Lean = .70f,
            Hips = new(0, .14f, -.16f),
            Aim = new(0, 1, -.4f),
            Drag = new(0, -.1f, 0)
        };
        var guard = rest with { HandR = new(.10f, .34f, .10f), HandL = new(-.10f, .36f, .14f), Lean = .34f, Nod = .3f, Hips = new(0, -.02f, -.16f) };
        return motion switch
        {
            "melee" => Motions.Strike(t, rest, high, slam),
            "idle1" => guard with { Rise = t is >= .25f and < .75f ? Motions.Pixel : 0 }, // behind his arms
            "walk" => Motions.Of(rest, Stance, motion, t) with { Tilt = .12f * Sin(t * 2 * PI) },
            _ => null,
        };
    }

    protected override void Dress(Model m, Body b)
    {
        m.Legs(b, Fur, Palm, thick: .13f);
        m.Part(.10f).At(b.Chest).Blob(new(0, -.03f, -.06f), new(.34f, .23f, .27f), Fur).At(b.Hips).Blob(new(0, 0, .12f), new(.23f, .19f, .24f), Fur);
        for (int i = 0; i < 11; i++) // fur that hangs in tufts
        {
            float a = i * 2 * PI / 11, x = Sin(a), y = Cos(a);
            m.Part(.02f).At(b.Hips)
                .Limb(new(x * .19f, y * .16f, .10f), new(x * .27f + b.Pose.Drag.X, y * .25f + b.Pose.Drag.Y, -.17f - .06f * (i % 3)), .10f, .02f, i % 2 == 0 ? Fur : Shag);
        }
        foreach (var (sh, el, ha) in new[] { (b.ShoulderR, b.ElbowR, b.HandR.O), (b.ShoulderL, b.ElbowL, b.HandL.O) })
        {
            m.Part(.05f).LimbWorld(sh, el, .13f, .11f, Fur);
            foreach (float s in (float[])[-1, 1]) // two forearms on each elbow
            {
                var hand = ha + b.Root.Y * s * .17f + b.Chest.X * s * .06f - Vector3.UnitZ * .05f;
                Vector3 on = Vector3.Normalize(hand - el);
                m.Part(.04f).LimbWorld(el, hand, .085f, .07f, Fur).Part().LimbWorld(hand, hand + on * .03f, .08f, .075f, Palm);
                for (int i = -1; i <= 1; i++) m.Part().LimbWorld(hand + b.Root.Y * i * .04f, hand + on * .19f + b.Root.Y * i * .08f, .026f, .006f, Palette.Bone);
            }
        }
        m.At(b.HandR).Anchor("blunt", new(0, .1f, 0));
        for (int i = 0; i < 9; i++) // a mane from the brow to the small of the back
        {
            float a = (i - 4) * .42f;
            m.Part(.03f).At(b.Chest).Limb(new(.24f * Sin(a), -.10f - .08f * Cos(a), .16f), new(.36f * Sin(a), -.20f - .14f * Cos(a), -.16f - .05f * (i % 2)), .10f, .03f, Mane);
        }
        m.Part(.03f).At(b.Head).Blob(new(0, -.07f, .12f), new(.18f, .17f, .24f), Mane);
        float open = .035f + .075f * b.Pose.Glow;
        m.Part(.06f).At(b.Head).Blob(new(0, 0, .04f), new(.17f, .18f, .27f), Fur)
            .Part().Blob(new(0, .13f, .06f), new(open + .025f, .07f, .24f), new Material(Palette.Blood, Gloss: .2f))
            .Part().Blob(new(0, .16f, .06f), new(open, .06f, .21f), Pit);
        for (int i = 0; i < 5; i++) m.Mark(new(open + .01f, .24f, -.08f + i * .07f), Palette.Bone[5], 2, 1)
            .Mark(new(-open - .01f, .24f, -.05f + i * .07f), Palette.Bone[5], 2, 1);
        // eyes on stalks
        foreach (float s in (float[])[-1, 1])
            m.Part(.01f).Limb(new(s * .13f, .05f, .10f), new(s * .26f, .12f, .12f), .045f, .045f, Fur)
                .Part().Ball(new(s * .27f, .14f, .12f), .06f, new Material(Palette.Blood, Gloss: .4f, Glow: .6f, Lift: .25f));
    }
}
