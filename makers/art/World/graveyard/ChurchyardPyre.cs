namespace Art.World;

/// <summary>The great fire on the lawn: pews, coffin lids, a harmonium, and a long ladder.</summary>
public static partial class Churchyard
{
    static Sprite Pyre() => Prop(m =>
    {
        float Any(int i, int of) => Surface.Hash(i, of, 5);
        for (int i = 0; i < 26; i++)
        {
            float a = i * Tau / 26, s = .13f + .05f * Any(i, 3);
            m.Part(.01f).Blob(new(2.25f * Cos(a), .86f * Sin(a), s * .5f), new(s * 1.3f, s, s), new Material(Palette.Stone, Lift: -.06f - .05f * (i % 3)));
        }
        m.Part().Blob(new(0, 0, .02f), new(2.1f, .78f, .06f), Char);
        for (int i = 0; i < 20; i++) // beams, leaned together
        {
            float a = i * 2.4f, far = 1.9f - .2f * (i % 3);
            m.Part()
                .Limb(new(far * Cos(a), .66f * Sin(a), .06f), new(.5f * Cos(a + .4f), .2f * Sin(a), 1.9f + .7f * Any(i, 4)), .13f, .08f,
                    i % 3 == 0 ? Char : new Material(Palette.Wood, Lift: -.02f));
        }
        for (int row = 0; row < 3; row++) // flames in three rows, the farthest the highest
            for (int i = 0; i < 10 - row; i++)
            {
                float part = (i + .5f) / (10 - row),
                    x = -1.7f + 3.4f * part,
                    y = .34f - .34f * row,
                    high = (3.9f - .8f * row) * (.34f + .66f * Sin(part * PI)) + .34f * (i % 2);
                m.Part(.08f).Limb(new(x, y, .5f), new(x * .62f + .14f * Sin(i * 2.2f + row), y, high), .40f - .06f * row, .03f, row switch { 0 => Blaze, 1 => Fire, _ => Heart });
            }
        // pews
        Pew(-1.5f, -.62f, -.34f);
        Pew(1.34f, -.66f, .42f);
        m.At(Frame.World.Move(.1f, -.74f, .62f).Turn(yaw: .1f, roll: -.5f)).Part().Box(default, new(1.5f, .10f, .46f), Oak, round: .03f)
            .Part().Box(new(-.3f, -.06f, 0), new(.06f, .03f, .30f), Brass, round: 0)
            .Part().Box(new(-.3f, -.06f, .05f), new(.20f, .03f, .06f), Brass, round: 0).At(Frame.World);
        foreach (float side in (float[])[-.13f, .13f]) m.Part().Limb(new(2.1f + side, -.5f, .05f), new(.72f + side, -.1f, 3.3f), .04f, .035f, Oak);
        for (int i = 1; i < 9; i++)
            m.Part().Limb(new(2.1f - .154f * i - .13f, -.5f + .044f * i, .05f + .36f * i), new(2.1f - .154f * i + .13f, -.5f + .044f * i, .05f + .36f * i), .026f, .026f, Oak);
        for (int i = 0; i < 16; i++) m.Part(.05f).Ball(new(-1.8f + i * .24f, -.62f + .1f * Sin(i * 2), .12f + .05f * (i % 2)), .12f, Ember);

        void Pew(float x, float y, float roll) => m.At(Frame.World.Move(x, y, .5f).Turn(roll: roll)).Part().Box(new(0, .1f, .2f), new(1.15f, .07f, .5f), Oak, round: .02f)
            .Part().Box(new(0, -.08f, -.04f), new(1.15f, .30f, .07f), Oak, round: .02f).Part().Box(new(-.56f, 0, .02f), new(.07f, .40f, .74f), Oak, round: .02f)
            .Part().Box(new(.56f, 0, .02f), new(.07f, .40f, .74f), Oak, round: .02f).At(Frame.World);
    }, size: 300);
}
