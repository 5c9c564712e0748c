namespace Art.World;

/// <summary>A tureen of soup, larger than a man, with somebody in it.</summary>
static class NorthEndTureen
{
    public static Sprite OldSoup() => Prop(m =>
    {
        Material china = new(Palette.Snow, Gloss: .5f, Lift: .0f, Grain: Willow),
            rim = new(Palette.Gold, Gloss: .5f, Lift: .0f),
            soup = new(Palette.Ochre, Gloss: .5f, Glow: .35f, Lift: -.06f),
            skin = new(Palette.Corpse, Gloss: .4f, Glow: .15f, Lift: .04f),
            eye = new(Palette.Gold, Glow: 1, Lift: .20f),
            silver = new(Palette.Steel, Gloss: .6f, Lift: .02f),
            cloth = new(Palette.Bone, Lift: -.04f);
        static float Willow(Vector3 p) => Abs((Atan2(p.Y, p.X) + 9) * 3.2f % 1 - .5f) + Abs(p.Z) * 1.6f is < .42f and > .24f or < .10f ? -.34f : 0;
        // the tureen
        m.Part(.04f).Blob(new(0, 0, .05f), new(1.7f, 1.0f, .09f), cloth).Part(.02f).Cone(new(0, 0, .04f), new(0, 0, .34f), .82f, .56f, china, flat: .66f, round: .03f)
            .Part().Cone(new(0, 0, .32f), new(0, 0, .38f), .60f, .60f, rim, flat: .66f);
        m.Part(.03f).Cone(new(0, 0, .36f), new(0, 0, .80f), .66f, 1.30f, china, flat: .66f, .06f).Cone(new(0, 0, .78f), new(0, 0, 1.26f), 1.30f, 1.36f, china, flat: .66f, .04f)
            .Part().Cone(new(0, 0, 1.24f), new(0, 0, 1.33f), 1.42f, 1.42f, rim, flat: .66f).Part().Cone(new(0, 0, 1.32f), new(0, 0, 1.36f), 1.28f, 1.28f, soup, flat: .66f);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Tube([new(side * 1.30f, 0, 1.12f), new(side * 1.66f, 0, 1.20f), new(side * 1.74f, 0, .96f), new(side * 1.50f, 0, .78f),
                new(side * 1.20f, 0, .76f)], .085f, .085f, rim);
        // a head that lifts the lid, and its fingers
        m.Part(.08f).Blob(new(-.10f, .06f, 1.46f), new(.84f, .44f, .40f), skin);
        foreach (int side in (int[])[-1, 1]) m.Part().Ball(new(-.10f + side * .34f, -.30f, 1.64f), .17f, eye).Mark(new(-.06f + side * .34f, -.50f, 1.66f), Palette.Ink, 2, 5);
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++) m.Part(.02f).Limb(new(side * .96f + .13f * i - .1f, -.66f, 1.38f), new(side * .96f + .13f * i - .1f, -.90f, 1.24f), .075f, .055f, skin);
        // the lid
        m.At(Frame.World.Move(-.04f, .34f, 2.16f).Turn(roll: -.16f, pitch: -.22f)).Part(.02f).Cone(new(0, 0, 0), new(0, 0, .09f), 1.30f, 1.30f, rim, flat: .66f)
            .Part(.06f).Cone(new(0, 0, .08f), new(0, 0, .46f), 1.22f, .66f, china, flat: .66f, .08f).Cone(new(0, 0, .44f), new(0, 0, .60f), .66f, .20f, china, flat: .66f, .06f)
            .Part().Ball(new(0, 0, .74f), .17f, rim).At(Frame.World);
        // a ladle
        m.Part().Limb(new(.86f, -.30f, 1.34f), new(1.62f, -.62f, 2.42f), .05f, .05f, silver)
            .Part(.02f).Limb(new(1.62f, -.62f, 2.42f), new(1.80f, -.66f, 2.34f), .05f, .04f, silver);
    }, size: 256);
}
