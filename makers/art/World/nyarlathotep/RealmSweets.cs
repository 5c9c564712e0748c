namespace Art.World;

public static partial class Realm
{
    /// <summary>Draws a giant jar of sweets, and a hand inside that is pressed against the glass.</summary>
    static Sprite LargeJar() => Prop(m =>
    {
        Material glass = new(Palette.Frost, Gloss: .7f, Glow: .05f, Lift: -.34f), lid = new(Palette.Blood, Gloss: .4f, Lift: -.06f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .14f), .98f, 1.02f, glass with { Lift = -.10f }).Part().Cone(new(0, 0, .12f), new(0, 0, 2.42f), 1.0f, 1.0f, glass)
            .Part(.04f).Cone(new(0, 0, 2.40f), new(0, 0, 2.74f), 1.0f, .66f, glass with { Lift = -.20f });
        Ramp[] sweets = [Palette.Blood, Palette.Gold, Palette.Teal, Palette.Violet, Palette.Bone, Palette.Flame];
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 9; i++)
            {
                float a = PI + (i + .5f + row % 2 * .5f) * PI / 9.5f, z = .26f + row * .205f + .05f * Surface.Hash(i, row, 2);
                if (row == 8 && Surface.Hash(i, 9, 4) < .5f || i is 4 or 5 && row is 2 or 3 or 4) continue;
                m.Part().Ball(new(.95f * Cos(a), .95f * Sin(a), z), .125f, new Material(sweets[(int)(Surface.Hash(i, row, 7) * 5.99f)], Gloss: .6f, Lift: -.02f));
            }
        Material hand = new(Palette.Pale, Gloss: .2f, Lift: .10f); // the hand
        m.Part(.03f).Blob(new(.02f, -1.0f, .74f), new(.15f, .06f, .15f), hand);
        for (int i = 0; i < 4; i++) m.Part(.01f).Limb(new(-.09f + .07f * i, -1.02f, .84f), new(-.15f + .11f * i, -1.02f, 1.14f - .04f * Abs(i - 1)), .04f, .035f, hand);
        m.Part(.01f).Limb(new(.14f, -1.02f, .74f), new(.28f, -1.0f, .86f), .045f, .035f, hand);
        m.Part().Cone(new(0, 0, 2.72f), new(0, 0, 2.98f), .74f, .74f, lid).Part().Ball(new(0, 0, 3.08f), .17f, Gilt);
        m.Part().Box(new(0, -1.0f, 2.22f), new(1.04f, .10f, .30f), new Material(Palette.Bone, Lift: .04f), round: .02f).Mark(new(0, -1.08f, 2.24f), Palette.Blood[2], 14, 2)
            .Mark(new(0, -1.08f, 2.13f), Palette.Felt[2], 8, 1);
        for (int i = 0; i < 5; i++) m.Mark(new(-.80f, -.62f, .70f + i * .30f), Palette.Frost[5], 1, 5, glow: .4f);
    }, size: 160);
}
