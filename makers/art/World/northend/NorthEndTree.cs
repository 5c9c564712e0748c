namespace Art.World;

/// <summary>A Christmas tree with name tags and candles.</summary>
static class NorthEndTree
{
    public static Sprite TagTree() => Prop(m =>
    {
        Material needles = new(Palette.Leaf, Lift: -.10f,
                Grain: p => Surface.Noise(p.X * 34 + 300, p.Z * 40 + p.Y * 20 + 300, 4, 7) switch { > .64f => .12f, < .36f => -.09f, _ => 0 }),
            card = new(Palette.Bone, Lift: .10f),
            wax = new(Palette.Bone, Gloss: .2f, Lift: .06f),
            copper = new(Palette.Leather, Gloss: .45f, Lift: .02f),
            silver = new(Palette.Steel, Gloss: .6f, Glow: .2f, Lift: .08f);
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .50f), .40f, .56f, copper).Part().Cone(new(0, 0, .46f), new(0, 0, .54f), .60f, .60f, copper)
            .Part().Limb(new(0, 0, .4f), new(0, 0, 1.0f), .13f, .12f, new Material(Palette.Bark));
        for (int i = 0; i < 7; i++)
        {
            float low = .80f + .46f * i, r = 1.34f - .185f * i;
            m.Part(.05f).Cone(new(0, 0, low + .10f), new(0, 0, low + .74f), r * .78f, r * .24f, needles);
            for (int k = 0; k < 13; k++) // boughs, and candles and tags on those in front
            {
                float a = Tau * (k + i % 2 * .5f) / 13, at = r * (.94f + .12f * Surface.Hash(i, k, 3));
                Vector3 tip = new(at * Cos(a), at * Sin(a), low + .03f * (k % 3));
                m.Part(.05f).Limb(new(r * .5f * Cos(a), r * .5f * Sin(a), low + .30f), tip, .17f * (1 - .07f * i), .05f, needles);
                if (Sin(a) > .25f) continue;
                if ((k + i * 2) % 3 == 1)
                    m.Part().Limb(tip + new Vector3(0, -.03f, .02f), tip + new Vector3(0, -.03f, .15f), .040f, .035f, wax).Flame(tip + new Vector3(0, -.03f, .17f), size: 1.3f);
                else if ((k + i * 2) % 3 == 0) m.Part().Box(tip * new Vector3(.80f, .80f, 1) + new Vector3(0, -.12f, -.08f), new(.10f, .02f, .17f), card, round: .01f)
                    .Mark(tip * new Vector3(.80f, .80f, 1) + new Vector3(0, -.16f, -.09f), Palette.Blood[3], 1, 1);
            }
        }
        for (int i = 0; i < 5; i++) // a star of forks
        {
            Vector3 hub = new(0, -.04f, 4.26f),
                out_ = new(Sin(i * PI * .4f), 0, Cos(i * PI * .4f)),
                aside = new(out_.Z, 0, -out_.X);
            m.Part(.01f).Limb(hub, hub + out_ * .24f, .04f, .035f, silver).Limb(hub + out_ * .25f - aside * .07f, hub + out_ * .25f + aside * .07f, .035f, .035f, silver);
            foreach (int side in (int[])[-1, 0, 1]) m.Limb(hub + out_ * .25f + aside * .075f * side, hub + out_ * .44f + aside * .085f * side, .022f, .016f, silver);
        }
        m.Part().Ball(new(0, -.1f, 4.26f), .08f, new Material(Palette.Gold, Glow: 1, Lift: .3f));
    }, size: 320);
}
