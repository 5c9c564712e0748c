namespace Art.World;

/// <summary>A dog's kennel, larger than the others.</summary>
static class IceCityKennel
{
    public static Sprite TenthKennel() => Prop(m =>
    {
        Material deal = new(Palette.Wood, Lift: .02f,
                Grain: p => (p.X + 9) * 3.1f % 1 < .09f ? -.22f : .05f * (Surface.Hash((int)((p.X + 9) * 3.1f), 4) - .5f)
                    + (Surface.Noise((p.X + 9) * 50, p.Z * 9 + 90, 7, 3) > .7f ? -.07f : 0)),
            beam = new(Palette.Wood, Lift: -.10f, Grain: Workshop.Planks),
            snow = new(Palette.Snow, Lift: .08f),
            old = new(Palette.Snow, Lift: -.08f),
            ice = new(Palette.Frost, Gloss: .5f, Glow: .12f, Lift: .02f),
            dark = new(Palette.Night, Lift: -1),
            iron = new(Palette.Steel, Gloss: .3f, Lift: -.14f),
            eye = new(Palette.Jade, Glow: 1, Lift: .10f),
            card = new(Palette.Bone, Lift: .06f);
        m.Part().Box(new(0, .5f, .96f), new(3.2f, 2.0f, 1.92f), deal, round: .02f);
        for (int i = 0; i < 7; i++) m.Part(.001f).Box(new(0, -.48f, 2.0f + .19f * i), new(3.0f - .44f * i, .08f, .20f), deal, round: 0); // the gable
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * 1.54f, -.54f, .98f), new(.18f, .12f, 1.96f), beam, round: .01f);
            m.At(Frame.World.Move(side * .94f, .4f, 2.68f).Turn(roll: side * .68f)).Part().Box(default, new(2.5f, 2.3f, .14f), beam, round: .02f)
                .Part(.08f).Box(new(0, .06f, .14f), new(2.36f, 2.1f, .16f), snow, round: .07f).At(Frame.World);
            for (int i = 0; i < 6; i++)
            {
                Vector3 at = new(side * (.34f + .30f * i), -.78f, 3.14f - .245f * i);
                m.Part(.01f).Limb(at, at - new Vector3(0, 0, .20f + .20f * (i * 5 % 3)), .06f, .012f, ice);
            }
        }
        m.Part(.08f).Limb(new(0, -.62f, 3.42f), new(0, 1.3f, 3.42f), .16f, .16f, snow);
        m.Part(.04f).Box(new(0, -.56f, .66f), new(1.56f, .14f, 1.32f), beam, round: .02f).Cone(new(0, -.49f, 1.30f), new(0, -.63f, 1.30f), .78f, .78f, beam);
        m.Part(.04f).Box(new(0, -.62f, .62f), new(1.30f, .12f, 1.26f), dark, round: 0).Cone(new(0, -.55f, 1.26f), new(0, -.68f, 1.26f), .65f, .65f, dark);
        // eyes in the dark
        foreach (int side in (int[])[-1, 1]) m.Part().Blob(new(side * .27f, -.74f, 1.30f), new(.15f, .05f, .10f), eye).Mark(new(side * .24f, -.82f, 1.30f), Palette.Ink, 2, 3);
        foreach (int side in (int[])[-1, 1])
            m.Part(.05f).Blob(new(side * .34f, -.90f, .10f), new(.26f, .30f, .14f), new Material(Palette.Night, Lift: .08f))
                .Mark(new(side * .34f - .08f, -1.18f, .08f), Palette.Bone[4], 1, 2).Mark(new(side * .34f + .08f, -1.18f, .08f), Palette.Bone[4], 1, 2);
        m.Part().Box(new(0, -.60f, 2.40f), new(1.1f, .06f, .38f), card, round: .02f);
        for (int i = 0; i < 5; i++) m.Mark(new(-.32f + .16f * i, -.66f, 2.40f), Palette.Ink, 2, i == 2 ? 5 : 3);
        for (int i = 0; i < 9; i++) // a heavy chain
        {
            Vector3 at = new(.62f + .22f * i, -1.02f - .30f * Sin(i * .55f), .07f);
            m.Part(.005f).Tube([.. Enumerable.Range(0, 9).Select(k => at + new Vector3(.16f * Cos(k * PI / 4), (i % 2 == 0 ? .11f : .03f) * Sin(k * PI / 4),
                (i % 2 == 0 ? 0 : .08f) * Sin(k * PI / 4)))], .045f, .045f, iron);
        }
        m.Part().Limb(new(2.62f, -1.0f, 0), new(2.62f, -1.0f, .55f), .09f, .07f, iron).Part(.04f).Blob(new(2.6f, -1.0f, .02f), new(.30f, .18f, .08f), old);
        m.Part(.06f).Blob(new(-1.5f, -.62f, .04f), new(.62f, .26f, .20f), snow).Blob(new(1.5f, -.58f, .03f), new(.50f, .22f, .15f), snow);
    }, size: 300);
}
