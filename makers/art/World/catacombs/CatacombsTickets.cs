namespace Art.World;

public static partial class Catacombs
{
    /// <summary>Draws a roll of tickets, larger than a man.</summary>
    static Sprite TicketRoll() => Prop(m =>
    {
        Material paper = new(Palette.Ochre, Gloss: .1f, Lift: .06f, Grain: p => Sqrt(p.X * p.X + p.Y * p.Y) * 9 % 1 < .26f ? -.16f : .02f),
            edge = new(Palette.Ochre, Gloss: .1f, Lift: -.02f, Grain: p => (Atan2(p.Y, p.X) + 9) * 5 % 1 < .08f ? -.20f : 0),
            strip = new(Palette.Ochre, Gloss: .1f, Lift: .10f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * 1.0f, .34f, 0), new(0, .34f, 1.46f), .09f, .08f, Iron).Part().Limb(new(side * 1.0f, -.42f, 0), new(0, -.42f, 1.46f), .09f, .08f, Iron)
                .Part().Box(new(side * 1.0f, 0, .05f), new(.26f, 1.2f, .10f), Iron, round: .02f);
        m.Part(.01f).Cone(new(0, .26f, 1.42f), new(0, -.28f, 1.42f), 1.30f, 1.30f, edge).Part().Cone(new(0, -.27f, 1.42f), new(0, -.34f, 1.42f), 1.27f, 1.25f, paper)
            .Part().Cone(new(0, -.33f, 1.42f), new(0, -.46f, 1.42f), .27f, .24f, Brass).Part().Ball(new(0, -.48f, 1.42f), .10f, Iron);
        Vector3[] way = [new(1.30f, 0, 1.30f), new(1.40f, 0, .62f), new(1.72f, -.06f, .10f), new(2.2f, -.16f, .03f), new(2.62f, -.46f, .03f), new(2.5f, -.92f, .03f),
            new(2.0f, -1.08f, .03f), new(1.4f, -1.02f, .03f), new(.9f, -1.16f, .03f), new(.4f, -1.34f, .03f)];
        for (int i = 1; i < way.Length; i++)
        {
            Vector3 a = way[i - 1], b = way[i], aside = i < 4 ? new(0, .25f, 0) : Vector3.Normalize(new Vector3(a.Y - b.Y, b.X - a.X, 0)) * .25f;
            m.Part().SkinWorld(a - aside, a + aside, b + aside, strip, thick: .02f).SkinWorld(a - aside, b + aside, b - aside, strip, thick: .02f);
            Vector3 middle = (a + b) / 2 + new Vector3(0, -.02f, .04f);
            m.Mark(middle, Palette.Blood[2], 5, 2).Mark(middle + new Vector3(0, 0, .08f), Palette.Blood[2], 3, 1).Mark(b + new Vector3(0, 0, .04f), Palette.Ochre[1], 1, 6);
        }
    }, size: 256);
}
