namespace Art.Creatures;

/// <summary>What Followed the Sledges, a boss: a white beast on four legs, with two hands under its chin, in a harness with bells.</summary>
public sealed class SledgeFollower : Quadruped
{
    public static readonly Cast Cast = new("grophkeh", ClipNotes: "Basic Melee:0+11 Melee:1+11=melee1 Melee:2+11=melee2 Ranged~ AOE", new SledgeFollower());
    static readonly Material Fur = new(Palette.Fur, Lift: -.02f, Grain: p => .08f * Sin(p.Z * 36 + Sin(p.X * 24) * 2)), Rime = new(Palette.Snow, Lift: .10f),
        Skin = new(Palette.Blood, Lift: -.06f),
        Ice = new(Palette.Eerie, Gloss: .5f, Glow: .45f, Lift: .10f), Strap = new(Palette.Blood, Gloss: .1f, Lift: .08f), Bell = new(Palette.Gold, Gloss: .5f, Glow: .2f, .10f),
        Board = new(Palette.Wood, Lift: .10f);

    public override float Size => 1.95f;
    protected override float Length => .92f;
    protected override float Leg => .58f;
    protected override float Wide => .22f;

    /// <summary>Returns how it moves: at rest its hands feel around; it bites, strikes with its horn, or stands up and lets itself fall.</summary>
    protected override Act Moves(string motion, float t) => motion switch
    {
        "idle" => base.Moves(motion, t) with { Bite = .22f - .22f * Cos(t * 2 * PI), Flat = 1 + .06f * Sin(t * 2 * PI), Rear = .04f * Sin(t * 2 * PI) },
        "melee1" => new(t * 4)
        {
            Forward = Act.Curve(t, (0, 0), (.30f, -.18f), (.47f, -.26f), (.56f, .42f), (.72f, .34f), (1, 0)),
            Rear = Act.Curve(t, (0, 0), (.28f, -.30f), (.48f, -.38f), (.57f, .46f), (.72f, .38f), (1, 0)),
            Flat = Act.Curve(t, (0, 1), (.28f, .74f), (.48f, .70f), (.57f, 1.14f), (1, 1)), Bite = Act.Curve(t, (0, 0), (.45f, .1f), (.6f, .4f), (1, 0))
        },
        "melee2" => base.Moves("heavy", t < .55f ? t / .55f * .6f : .6f + (t - .55f) / .45f * .4f), // "heavy" lands at .6, but the game expects this blow at .55
        _ => base.Moves(motion, t),
    };

    protected override void Dress(Model m, Beast b)
    {
        for (int i = 0; i < 4; i++)
        {
            var hip = (i < 2 ? b.Chest : b.Rump).Point(new(i % 2 == 0 ? .18f : -.18f, 0, i < 2 ? .08f : -.02f));
            m.Part(.06f).LimbWorld(hip, b.Hocks[i], i < 2 ? .17f : .15f, .11f, Fur).LimbWorld(b.Hocks[i], b.Paws[i].O + Vector3.UnitZ * .05f, .10f, .11f, Fur);
            for (int k = -1; k <= 1; k++) m.Part().At(b.Paws[i]).Limb(new(k * .06f, .08f, .03f), new(k * .08f, .20f, -.01f), .035f, .01f, Ice);
        }
        // high at the shoulders, low behind
        m.Part(.12f).At(b.Chest).Blob(new(0, -.04f, .16f), new(.33f, .33f, .34f), Fur).Blob(new(0, -.30f, .10f), new(.28f, .30f, .27f), Fur).At(b.Rump)
            .Blob(new(0, .04f, .04f), new(.26f, .29f, .25f), Fur);
        // snow on its back, in lumps and strips
        foreach (var (on, y, z) in new[] { (b.Chest, .06f, .46f), (b.Chest, -.16f, .45f), (b.Chest, -.36f, .34f), (b.Chest, -.52f, .28f),
            (b.Rump, .06f, .26f), (b.Rump, -.12f, .22f) })
            for (int i = -2; i <= 2; i++)
            {
                float x = .085f * i, low = z - 1.5f * x * x, jut = .05f * ((i * 3 + (int)(z * 100) + 6) % 4 - 1.5f);
                m.Part(.01f).At(on).Limb(new(x, y + jut, low), new(x * 1.5f, y + jut * 1.6f, low - .05f - .05f * (i * i % 3)), .062f, .018f, Rime);
            }
        for (int i = 0; i < 9; i++)
        {
            float y = .20f - .135f * i;
            foreach (float s in (float[])[-1, 1])
                m.Part(.02f).At(b.Chest)
                    .Limb(new(s * .24f, y, -.02f), new(s * .28f + .05f * b.Sway * .3f, y - .05f - .06f * b.Act.Stride, -.30f - .06f * (i % 2)), .075f, .014f, Fur);
        }
        // hands that grab while it bites
        float grab = b.Bite;
        foreach (float s in (float[])[-1, 1])
        {
            Vector3 shoulder = b.Chest.Point(new(s * .20f, .18f, .02f)),
                hand = b.Chest.Point(new(s * (.14f + .16f * grab), .50f + .16f * grab, -.14f + .34f * grab)),
                elbow = b.Chest.Point(new(s * .34f, .34f, -.22f + .2f * grab));
            m.Part(.03f).LimbWorld(shoulder, elbow, .08f, .055f, Fur).LimbWorld(elbow, hand, .055f, .05f, Skin);
            for (int k = -1; k <= 1; k++) m.Part().At(b.Chest with { O = hand }).Limb(default, new(k * .07f, .16f, -.04f), .028f, .008f, Ice);
        }
        // a long face, carried low, and one horn
        float gape = .03f + .12f * b.Bite;
        m.Part(.05f).At(b.Head).Blob(new(0, .20f, .02f), new(.19f, .22f, .18f), Fur).Limb(new(0, .30f, -.04f), new(0, .54f, -.12f), .12f, .08f, Skin)
            .Part(.02f).Limb(new(0, .28f, -.14f), new(0, .50f, -.20f - gape), .085f, .05f, Skin);
        m.Part(.01f).Limb(new(0, .34f, .12f), new(0, .56f, .28f), .075f, .055f, Ice).Limb(new(0, .56f, .28f), new(0, .64f, .62f), .055f, .008f, Ice);
        foreach (float s in (float[])[-1, 1])
            m.Mark(new(s * .13f, .38f, .06f), Palette.Eerie[5], 2, 2, glow: 1).Mark(new(s * .06f, .60f, -.18f), Palette.Bone[5], 1, 2)
                .Mark(new(s * .07f, .50f, -.18f), Palette.Bone[5], 1, 2);
        // a harness
        m.Part().At(b.Chest).Cone(new(0, -.20f, .12f), new(0, -.13f, .12f), .36f, .37f, Strap, flat: 1.02f);
        for (int i = -2; i <= 2; i++) m.Part().Ball(new(.36f * Sin(i * .75f), -.16f, .12f + .37f * Cos(i * .75f)), .045f, Bell);
        var sledge = b.Root.Move(0, b.Act.Forward * (1 - b.Act.Fall), b.Act.Up * .5f);
        foreach (float s in (float[])[-1, 1]) // the sledge's runners
        {
            m.Part().At(Frame.World).LimbWorld(b.Rump.Point(new(s * .26f, .12f, .08f)), sledge.Point(new(s * .20f + .08f * b.Sway, -1.02f, .22f)), .018f, .018f, Strap);
            float y = s > 0 ? 0 : .16f; // one runner is broken off
            m.At(sledge);
            m.Part(.01f).Limb(new(s * .20f, -1.00f, .24f), new(s * .20f, -1.08f, .05f), .03f, .034f, Board)
                .Limb(new(s * .20f, -1.08f, .05f), new(s * .20f, -1.62f + y * 2, .04f), .034f, .03f, Board)
                .Part().Limb(new(s * .20f, -1.22f, .05f), new(s * .20f, -1.24f, .20f), .024f, .024f, Board)
                .Part().Limb(new(s * .20f, -1.14f, .21f), new(s * .20f, -1.48f + y, .21f), .03f, .03f, Board);
        }
        m.At(b.Head).Anchor("muzzle", new(0, .60f, -.14f));
    }
}
