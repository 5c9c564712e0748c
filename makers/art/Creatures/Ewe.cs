namespace Art.Creatures;

/// <summary>
/// The Ewe in the Yews, a boss: a cloud of wool on four thin black legs, with twigs and berries in it, and a bell.
/// </summary>
public sealed class Ewe : Quadruped
{
    public static readonly Cast Cast = new("shubniggurathavatarboss",
        ClipNotes: "Idle~ Move~ Hit Death Melee+11 Attack2Start~=run Attack2End+11(AttackTrigger,OnAttackEnd)=heavy Rage Roar", new Ewe());
    static readonly Material Wool = new(Palette.Bone, Lift: .04f, Grain: p => .09f * Sin(p.X * 34) * Sin(p.Y * 31) * Sin(p.Z * 33)),
        Face = new(Palette.Violet, Gloss: .1f, Lift: -.10f),
        Shank = new(Palette.Violet, Lift: -.12f), Horn = new(Palette.Ochre, Gloss: .3f, Lift: .06f), Yew = new(Palette.Leaf, Lift: .08f),
        Berry = new(Palette.Blood, Gloss: .5f, Glow: .35f, Lift: .16f), Bell = new(Palette.Gold, Gloss: .5f, Glow: .2f, Lift: .10f);

    public override float Size => 1.8f;
    protected override float Length => .62f;
    protected override float Leg => .74f;
    protected override float Wide => .17f;

    // she chews, and shifts from two legs to the other two
    protected override Act Moves(string motion, float t) => motion != "idle" ? base.Moves(motion, t) : base.Moves(motion, t) with
    {
        Bite = .28f * Abs(Sin(t * 2 * PI)),
        Flat = 1 + .05f * Sin(t * 2 * PI),
        Rear = -.05f - .05f * Cos(t * 2 * PI),
        Forward = .03f * Sin(t * 2 * PI)
    };

    protected override void Dress(Model m, Beast b)
    {
        for (int i = 0; i < 4; i++)
        {
            var hip = (i < 2 ? b.Chest : b.Rump).Point(new(i % 2 == 0 ? .16f : -.16f, 0, -.06f));
            m.Part(.02f).LimbWorld(hip, b.Hocks[i], .075f, .05f, Shank).LimbWorld(b.Hocks[i], b.Paws[i].O + Vector3.UnitZ * .06f, .048f, .042f, Shank)
                .Part().At(b.Paws[i]).Cone(new(0, .01f, -.01f), new(0, 0, .10f), .085f, .055f, Palette.Night);
        }
        // the cloud
        var middle = new Frame((b.Chest.O + b.Rump.O) / 2, b.Chest.X, Vector3.Normalize(b.Chest.O - b.Rump.O), b.Chest.Z);
        float puff = 1 + .08f * b.Bite;
        m.Part(.07f).At(middle).Blob(new(0, 0, .16f), new Vector3(.37f, .50f, .36f) * puff, Wool);
        for (int i = 0; i < 34; i++)
        {
            float a = i * 2.399f, z = 1 - 2 * (i + .5f) / 34, r = Sqrt(1 - z * z);
            m.Blob(new Vector3(.36f * r * Sin(a), .52f * r * Cos(a), .16f + .34f * z) * puff, new(.125f, .125f, .12f), Wool);
        }
        // what sticks in the fleece
        foreach (var (x, y, z) in new[] { (.16f, .14f, .46f), (-.14f, -.12f, .44f), (.30f, -.22f, .36f), (.34f, .10f, .14f), (-.32f, .18f, .24f), (-.30f, -.26f, .20f) })
            m.Part(.01f).Limb(new Vector3(x, y, z) * 1.1f, new(x * 1.5f, y * 1.3f - .05f, z * 1.25f), .055f, .016f, Yew)
                .Limb(new Vector3(x, y, z) * 1.1f, new(x * 1.3f, y * 1.2f + .15f, z * 1.3f), .05f, .016f, Yew)
                .Part().Ball(new Vector3(x, y, z) * 1.22f, .045f, Berry);
        m.Part(.03f).At(b.Rump).Limb(new(0, -.26f, .14f), new(.06f * b.Sway, -.42f, -.02f), .08f, .05f, Wool);
        // a long dark face between two wheels of horn
        float gape = .02f + .10f * b.Bite;
        var head = b.Head.Move(0, .24f, .22f);
        m.Part(.04f).LimbWorld(b.Chest.Point(new(0, .10f, .12f)), head.O, .17f, .13f, Wool);
        m.Part(.04f).At(head).Blob(new(0, .04f, .02f), new(.12f, .14f, .13f), Face).Limb(new(0, .10f, -.02f), new(0, .30f, -.17f), .095f, .06f, Face)
            .Part(.02f).Limb(new(0, .08f, -.11f), new(0, .24f, -.22f - gape), .055f, .04f, Face);
        m.Part(.05f).Ball(new(0, -.02f, .15f), .11f, Wool).Ball(new(.03f, .06f, .14f), .08f, Wool);
        foreach (float s in (float[])[-1, 1])
        {
            var curl = new Vector3[9];
            for (int i = 0; i < curl.Length; i++)
            {
                float a = 1.4f + i * .72f, r = .25f - .021f * i;
                curl[i] = head.Point(new(s * (.12f + .030f * i), -.06f - r * Cos(a) * 1.0f, .02f + r * Sin(a)));
            }
            m.Part(.01f).At(Frame.World).Tube(curl, .085f, .022f, Horn);
            m.At(head).Mark(new(s * .12f, .14f, .04f), Palette.Flame[3], 2, 1, glow: 1).Mark(new(s * .12f, .14f, .01f), Palette.Ink, 2, 1);
        }
        m.Part().At(b.Chest).Limb(new(0, .30f, -.04f), new(0, .32f, -.12f), .03f, .03f, Berry)
            .Part().Cone(new(0, .33f, -.30f), new(.02f * b.Sway, .33f, -.13f), .11f, .055f, Bell).Part().Ball(new(-.03f * b.Sway, .33f, -.32f), .035f, Palette.Night);
        m.At(head).Anchor("muzzle", new(0, .32f, -.16f));
    }
}
