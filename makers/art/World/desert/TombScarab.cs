namespace Art.World;

/// <summary>A statue of a scarab with the sun.</summary>
static class TombScarab
{
    /// <summary>Draws a scarab that holds the sun.</summary>
    public static Sprite SunKeeper() => Prop(m =>
    {
        Material shell = new(Palette.Teal, Gloss: .8f, Lift: .02f, Grain: p => Abs(p.X) < .03f ? -.30f : .05f * Sin(p.X * 40)),
            head = new(Palette.Midnight, Gloss: .6f, Lift: .10f),
            leg = new(Palette.Midnight, Gloss: .4f, Lift: .04f),
            rim = new(Palette.Gold, Gloss: .7f, Glow: .2f, Lift: .0f),
            sun = new(Palette.Flame, Glow: 1, Lift: .16f, Grain: p => Mottled(Surface.Noise(p.X * 8 + 90, p.Z * 8 + p.Y * 5 + 90, 4, 3), (.62f, .14f), (.36f, -.16f))),
            ray = new(Palette.Gold, Glow: .7f, Lift: .16f);
        for (int i = 0; i < 16; i++) // behind it
        {
            float a = i * Tau / 16;
            m.Part().Limb(new(1.20f * Cos(a), .30f, 2.46f + 1.20f * Sin(a)),
                new((i % 2 == 0 ? 1.72f : 1.48f) * Cos(a), .30f, 2.46f + (i % 2 == 0 ? 1.72f : 1.48f) * Sin(a)), .085f, .02f, ray);
        }
        m.Part(.02f).Ball(new(0, .1f, 2.46f), 1.14f, sun);
        m.Part(.10f).Blob(new(0, -.34f, .74f), new(.92f, .74f, .52f), shell).Part(.05f).Blob(new(0, -.02f, 1.14f), new(.62f, .40f, .26f), head)
            .Part(.04f).Blob(new(0, .08f, 1.32f), new(.38f, .26f, .17f), head);
        for (int i = 0; i < 5; i++) m.Part(.01f).Limb(new(-.20f + .10f * i, .06f, 1.40f), new(-.32f + .16f * i, .04f, 1.54f), .05f, .02f, rim);
        m.Part(.01f)
            .Tube([.. Enumerable.Range(0, 11).Select(i => new Vector3(-.60f + .12f * i, -.42f - .22f * (1 - (i - 5) * (i - 5) / 25f), 1.16f - .004f * i))], .035f, .035f, rim);
        foreach (int side in (int[])[-1, 1])
        {
            // its forelegs around the ball
            m.Part(.02f).Limb(new(side * .52f, .02f, 1.16f), new(side * 1.04f, -.02f, 1.30f), .10f, .08f, leg)
                .Limb(new(side * 1.04f, -.02f, 1.30f), new(side * .94f, .02f, 1.86f), .08f, .05f, leg);
            m.Part(.02f).Limb(new(side * .74f, -.34f, .84f), new(side * 1.34f, -.42f, .92f), .10f, .08f, leg)
                .Limb(new(side * 1.34f, -.42f, .92f), new(side * 1.56f, -.56f, .04f), .08f, .04f, leg);
            m.Part(.02f).Limb(new(side * .66f, -.74f, .60f), new(side * 1.12f, -.98f, .60f), .10f, .08f, leg)
                .Limb(new(side * 1.12f, -.98f, .60f), new(side * 1.20f, -1.20f, .04f), .08f, .04f, leg);
            m.Mark(new(side * .17f, -.20f, 1.34f), Palette.Gold[5], 2, 2, glow: 1);
        }
        m.Part().Limb(new(0, -1.0f, .98f), new(0, -1.08f, .52f), .02f, .02f, rim);
    }, size: 300);
}
