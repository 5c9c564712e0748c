namespace Art.World;

public static partial class Realm
{
    /// <summary>Draws three jurors who hold up their marks.</summary>
    static Sprite Jury() => Prop(m =>
    {
        Material wood = new(Palette.Wood, Gloss: .2f, Lift: .0f, Grain: Workshop.Planks),
            glove = new(Palette.Bone, Gloss: .2f, Lift: .08f),
            sleeve = new(Palette.Night, Gloss: .2f, Lift: .0f);
        m.Part().Box(new(0, .10f, .72f), new(4.5f, .72f, 1.44f), wood, round: .04f).Part().Box(new(0, .06f, 1.50f), new(4.76f, .92f, .12f), Gilt with { Lift = -.10f }, round: .03f)
            .Part().Box(new(0, -.02f, .08f), new(4.76f, 1.0f, .16f), wood with { Lift = -.10f }, round: .03f);
        for (int i = 0; i < 3; i++)
        {
            float x = (i - 1) * 1.46f;
            m.Part().Box(new(x, -.29f, .80f), new(1.16f, .05f, .96f), Velvet with { Lift = -.16f }, round: .02f)
                .Part().Blob(new(x, -.34f, .80f), new(.26f, .05f, .30f), Gilt with { Lift = -.08f })
                .Mark(new(x - .09f, -.42f, .86f), Palette.Ink, 2, 2).Mark(new(x + .09f, -.42f, .86f), Palette.Ink, 2, 2).Mark(new(x, -.42f, .66f), Palette.Ink, 5, 1)
                    .Mark(new(x - .12f, -.42f, .62f), Palette.Ink, 1, 2).Mark(new(x + .12f, -.42f, .62f), Palette.Ink, 1, 2);
            float up = 2.32f + .12f * (i % 2);
            m.Part(.02f).Limb(new(x, .16f, 1.50f), new(x + .02f, .10f, up - .30f), .16f, .13f, sleeve)
                .Part().Cone(new(x + .02f, .11f, up - .38f), new(x + .02f, .10f, up - .24f), .16f, .17f, Gilt)
                .Part(.03f).Blob(new(x + .02f, .06f, up - .04f), new(.17f, .12f, .19f), glove);
            for (int k = 0; k < 4; k++) m.Part(.01f).Limb(new(x - .12f + .08f * k, -.02f, up + .04f), new(x - .10f + .07f * k, -.10f, up - .06f), .045f, .04f, glove);
            m.Part().Limb(new(x + .02f, -.02f, up - .16f), new(x + .02f, -.02f, up + .36f), .04f, .04f, wood)
                .Part().Cone(new(x + .02f, -.02f, up + .72f), new(x + .02f, -.08f, up + .72f), .46f, .46f, Gilt with { Lift = -.08f })
                .Part().Cone(new(x + .02f, -.08f, up + .72f), new(x + .02f, -.11f, up + .72f), .39f, .39f, glove);
            Vector3 at = new(x + .02f, -.14f, up + .72f);
            void Bar(float dx, float dz, int w, int h) => m.Mark(at + new Vector3(dx / 32, 0, dz / 32), Palette.Blood[2], w, h);
            if (i == 0) { Bar(0, 8, 7, 2); Bar(0, 0, 7, 2); Bar(0, -8, 7, 2); Bar(3, 4, 2, 3); Bar(-3, -4, 2, 3); }   // the digit 2
            if (i == 1) { Bar(0, 0, 2, 14); Bar(-2, 6, 2, 2); }                                                       // the digit 1
            if (i == 2) { Bar(0, 8, 5, 2); Bar(0, -8, 5, 2); Bar(-4, 0, 2, 11); Bar(4, 0, 2, 11); }                    // the digit 0
        }
        m.Part().Cone(new(-.72f, -.2f, 1.56f), new(-.72f, -.2f, 1.62f), .14f, .14f, Gilt)
            .Part(.03f).Cone(new(-.72f, -.2f, 1.62f), new(-.72f, -.2f, 1.74f), .12f, .04f, Gilt).Part().Box(new(.74f, -.2f, 1.58f), new(.40f, .30f, .03f), glove, round: 0);
    }, size: 224);
}
