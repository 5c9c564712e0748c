namespace Art.World;

/// <summary>A fallen chandelier, still lit.</summary>
static class PlayhouseChandelier
{
    public static Sprite FallenChandelier() => Prop(m =>
    {
        Material gilt = new(Palette.Gold, Gloss: .6f, Lift: -.04f),
            glass = new(Palette.Frost, Gloss: .9f, Glow: .45f, Lift: .12f),
            wax = new(Palette.Bone, Gloss: .2f, Lift: .08f),
            chain = new(Palette.Gold, Gloss: .3f, Lift: -.20f);
        Frame lies = Frame.World.Move(0, 0, .62f).Turn(roll: .24f, pitch: .10f);
        Vector3 At(float x, float y, float z) => lies.Point(new(x, y, z));
        Vector3 Round(float a, float r, float z) => At(r * Cos(a), r * .62f * Sin(a), z);
        m.At(lies)
            .Part(.05f).Cone(new(0, 0, -.30f), new(0, 0, .50f), .10f, .20f, gilt).Ball(new(0, 0, .56f), .26f, gilt).Cone(new(0, 0, .7f), new(0, 0, 1.5f), .12f, .08f, gilt)
            .Ball(new(0, 0, 1.12f), .17f, gilt)
            .At(Frame.World);
        foreach (var (r, z, arms) in ((float, float, int)[])[(1.66f, .12f, 12), (.92f, .86f, 7)])
        {
            m.Part(.01f).Tube([.. Enumerable.Range(0, 33).Select(i => Round(i * Tau / 32, r * .86f, z - .06f))], .055f, .055f, gilt);
            for (int i = 0; i < arms; i++)
            {
                float a = i * Tau / arms + .2f;
                Vector3 cup = Round(a, r, z + .12f);
                m.Part(.02f).Tube([Round(a, .1f, z), Round(a, r * .5f, z - .22f), cup], .05f, .045f, gilt).Part().Limb(cup, cup + new Vector3(0, 0, .06f), .10f, .11f, gilt)
                    .Part().Limb(cup + new Vector3(0, 0, .08f), cup + new Vector3(0, 0, .26f), .048f, .045f, wax);
                if ((i * 5 + arms) % 4 != 0) m.Flame(cup + new Vector3(0, 0, .28f), size: 1.1f);
                Vector3 next = Round(a + Tau / arms, r, z + .12f);
                for (int k = 1; k < 6; k++) m.Part().Ball(Lerp(cup, next, k / 6f) - new Vector3(0, 0, .26f * (1 - (k - 3) * (k - 3) / 9f)), .045f, glass);
                m.Part().Limb(cup - new Vector3(0, .02f, .08f), cup - new Vector3(0, .04f, .34f), .055f, .012f, glass);
            }
        }
        // crystals on the floor
        for (int i = 0; i < 17; i++) m.Mark(new(-2.1f + 4.2f * Surface.Hash(i, 1), -1.1f + .5f * Surface.Hash(i, 2), 0), Palette.Frost[3 + i % 3], 1 + i % 2, 1, glow: .6f);
        for (int i = 0; i < 6; i++)
            m.Part(.005f).Tube([.. Enumerable.Range(0, 9).Select(k => At(0, 0, 1.52f)
                + new Vector3(.20f + .17f * i + .12f * Cos(k * PI / 4), -.05f * i, -.06f * i * i + .24f * i + (i % 2 == 0 ? .08f : .03f) * Sin(k * PI / 4)))], .03f, .03f, chain);
    }, size: 320, scale: 1.4f);
}
