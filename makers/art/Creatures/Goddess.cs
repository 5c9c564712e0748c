namespace Art.Creatures;

/// She fills the end of the clearing: a tree, a goat, a mother, in this order from behind. Three sheets make her, so that they can lie over one another.
public sealed class Goddess(Goddess.Layer layer) : Creature
{
    public enum Layer { All, Body, Tree, Back }

    static readonly Material Bark = new(Palette.Wood, Lift: -.04f, Grain: p => .07f * Sin(p.Y * 16 + Sin(p.Z * 10) * 2)), Hide = new(Palette.Fur, .1f, Lift: -.02f, Grain: p => .06f * Sin(p.Z * 30 + Sin(p.X * 18) * 2));
    static readonly Material Skin = new(Palette.Violet, .3f, Lift: -.04f), Horn = new(Palette.Bone, .2f, Lift: -.04f), Milk = new(Palette.Eerie, .3f, .7f, .1f), Leaf = new(Palette.Moss, Lift: -.12f), Eye = new(Palette.Flame, .3f, 1, .2f);

    public override float Size => 1.5f;
    public override int Canvas => 460;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float ph = t * 2 * PI, wake = clip switch { "rise" => Act.Curve(t, (0, 0), (.3f, .12f), (1, 1)), "still" => 0, "die" => Act.Curve(t, (0, 1), (.25f, 1.05f), (1, .1f)), _ => 1 };
        float laugh = clip == "roar" ? .5f + .5f * Sin(ph * 3) : 0, cry = clip == "rage" ? Act.Curve(t, (0, 0), (.2f, 1), (.8f, 1), (1, 0)) : 0, cast = clip == "cast" ? Sin(t * PI) : 0, breath = .03f * Sin(ph);
        Frame f = root.Move(0, 0, -(1 - wake) * 1.9f);
        if (layer is Layer.All or Layer.Back)
            for (int i = 0; i < 8; i++) // ropes behind everything
            {
                float x = (i - 3.5f) / 3.5f;
                m.Tentacle(f.Move(x * .7f, -.55f, 1.0f).Turn(pitch: -1.25f + .2f * Abs(x) - .2f * cast, yaw: -x * 1.25f), 1.7f + .2f * (i % 3), .13f, -.5f * (1 - Abs(x)) + .6f, .9f, ph + i * 1.7f, Skin, Palette.Pale);
            }
        if (layer is Layer.All or Layer.Tree)
        {
            for (int i = 0; i < 9; i++)
            {
                float a = (i - 4) * .42f;
                m.Part(.08f).At(f).Limb(new(Sin(a) * .5f, -.25f + Cos(a) * .35f, .55f), new(Sin(a) * 1.25f, -.1f + Cos(a) * .85f, .02f), .24f, .08f, Bark); // roots
            }
            foreach (float s in (float[])[-1, 1])
            {
                m.Part(.06f).At(f).Limb(new(s * .45f, -.4f, .9f), new(s * .85f, -.45f, 1.7f), .22f, .15f, Bark).Limb(new(s * .85f, -.45f, 1.7f), new(s * (1.25f + breath), -.40f, 2.35f), .14f, .05f, Bark).Limb(new(s * .85f, -.45f, 1.7f), new(s * .60f, -.45f, 2.45f + breath), .10f, .03f, Bark).Limb(new(s * .75f, -.42f, 1.45f), new(s * (1.45f + breath), -.3f, 1.65f), .10f, .03f, Bark);
                foreach (var (x, z) in new[] { (1.25f, 2.4f), (.62f, 2.5f), (1.45f, 1.7f), (1.05f, 2.05f) }) m.Part(.06f).At(f).Blob(new(s * (x + breath), -.36f, z), new(.17f, .12f, .11f), Leaf);
                m.Part().At(f).Limb(new(s * 1.1f, -.3f, 1.66f), new(s * (1.1f + breath), -.28f, 1.25f), .012f, .012f, Palette.Felt).Part().Ball(new(s * (1.1f + breath), -.28f, 1.20f), .07f, new Material(Palette.Flame, Glow: 1, Lift: .1f)); // candles for her
            }
        }
        if (layer is Layer.All or Layer.Body)
        {
            m.Part(.16f).At(f).Blob(new(0, .05f, .55f + breath), new(.74f, .55f, .60f), Hide).Blob(new(0, 0, 1.20f + breath), new(.46f, .34f, .42f), Hide);
            for (int i = 0; i < 6; i++) m.Part(.05f).Ball(new(.20f * (i % 3 - 1) + .04f * (i / 3), .50f - .04f * (i / 3) * (i % 3), .62f - .24f * (i / 3) + breath), .15f, Skin).Part().Ball(new(.20f * (i % 3 - 1) + .04f * (i / 3), .65f - .04f * (i / 3) * (i % 3), .58f - .24f * (i / 3) + breath), .035f + .03f * cast, Milk);
            foreach (float s in (float[])[-1, 1])
            {
                Vector3 hand = new(s * (.62f - .25f * cry), .62f, 1.05f + .5f * cast + .45f * cry + .06f * Sin(ph + s)), elbow = new(s * .80f, .28f, .86f + .2f * cast);
                m.Part(.06f).At(f).Limb(new(s * .42f, .05f, 1.35f), elbow, .15f, .11f, Hide).Limb(elbow, hand, .11f, .085f, Skin);
                for (int i = -1; i <= 2; i++) m.Part().Limb(hand + new Vector3(s * .03f * i, .03f, 0), hand + new Vector3(s * .07f * i, .16f, -.12f - .02f * i), .035f, .01f, Horn);
                m.Part(.05f).At(f).Limb(new(s * .35f, .35f, .35f), new(s * .62f, .62f, .25f), .20f, .15f, Hide).Limb(new(s * .62f, .62f, .25f), new(s * .55f, .70f, .05f), .13f, .09f, Skin).Part().Cone(new(s * .55f, .72f, -.02f), new(s * .55f, .72f, .10f), .14f, .10f, Palette.Night);
            }
            Frame head = f.Move(0, .22f, 1.78f + breath + .06f * laugh).Turn(pitch: .12f - .25f * laugh + .45f * cry - .2f * cast, roll: .06f * Sin(ph));
            float gape = .03f + .12f * Max(laugh, cry * .8f);
            m.Part(.07f).At(head).Blob(default, new(.23f, .24f, .26f), Hide).Limb(new(0, .12f, -.06f), new(0, .40f, -.17f), .17f, .115f, Hide).Part(.03f).Limb(new(0, .10f, -.20f), new(0, .35f, -.27f - gape), .11f, .075f, Skin).Part().Blob(new(0, .44f, -.15f), new(.06f, .04f, .04f), Palette.Night);
            m.Part(.03f).Limb(new(0, .32f, -.32f - gape), new(.03f * Sin(ph), .30f, -.60f - gape), .06f, .015f, Horn);
            foreach (float s in (float[])[-1, 1])
            {
                m.Part(.03f).At(Frame.World).Tube([head.Point(new(s * .13f, 0, .18f)), head.Point(new(s * .36f, -.10f, .36f)), head.Point(new(s * .58f, -.06f, .30f)), head.Point(new(s * .66f, .08f, .10f)), head.Point(new(s * .56f, .20f, .02f))], .11f, .025f, Horn);
                m.Part(.02f).At(head).Limb(new(s * .21f, -.02f, .05f), new(s * .46f, -.04f, -.06f), .07f, .02f, Hide);
                for (int i = 0; i < 3; i++) m.Part().Ball(new(s * (.12f + .03f * i), .20f - .05f * i, .04f + .075f * i), .045f, Eye).Mark(new(s * (.13f + .03f * i), .26f - .05f * i, .04f + .075f * i), Palette.Ink, 3, 1);
                if (cry > .3f) m.Part().Limb(new(s * .15f, .24f, .0f), new(s * .14f, .26f, -.16f), .02f, .03f, Milk);
            }
        }
    }
}
