namespace Art.World;

public static partial class Churchyard
{
    /// <summary>Draws a sewing machine, larger than a man.</summary>
    static Sprite SewingMachine() => Prop(m =>
    {
        Material black = new(Palette.Night, Gloss: .6f, Lift: -.06f),
            gold = new(Palette.Gold, Gloss: .5f, Glow: .1f, Lift: .02f),
            steel = new(Palette.Steel, Gloss: .7f, Lift: .06f),
            iron = new(Palette.Night, Gloss: .3f, Lift: .02f),
            cloth = new(Palette.Pale, Gloss: .1f, Lift: .06f, Grain: p => Sin(p.X * 60) * Sin((p.Z - p.Y) * 60) > .55f ? -.16f : 0),
            thread = new(Palette.Blood, Gloss: .1f, Glow: .2f, Lift: .10f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).Limb(new(side * 1.30f, -.4f, 0), new(side * 1.06f, 0, 1.1f), .08f, .07f, iron)
                .Limb(new(side * 1.30f, .4f, 0), new(side * 1.06f, 0, 1.1f), .08f, .07f, iron).Limb(new(side * 1.34f, -.5f, .05f), new(side * 1.34f, .5f, .05f), .08f, .08f, iron);
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(side * 1.16f, -.30f + .20f * Sin(i * PI / 6), .62f + .20f * Cos(i * PI / 6)))], .03f, .03f, iron);
        }
        m.Part().Box(new(0, -.1f, .20f), new(1.5f, .5f, .06f), iron, round: .02f).Part().Limb(new(-1.2f, 0, .9f), new(1.2f, 0, .9f), .05f, .05f, iron);
        for (int i = 0; i < 6; i++) m.Mark(new(-.55f + .22f * i, -.34f, .24f), Palette.Night[3], 4, 1);
        m.Part().Box(new(0, 0, 1.18f), new(3.5f, 1.3f, .14f), Oak, round: .03f);
        m.Part(.05f).Box(new(.1f, 0, 1.34f), new(2.9f, .72f, .20f), black, round: .06f)
            .Part(.10f).Limb(new(1.22f, 0, 1.4f), new(1.20f, 0, 2.56f), .34f, .30f, black).Limb(new(1.20f, 0, 2.56f), new(-.9f, 0, 2.70f), .32f, .25f, black)
            .Limb(new(-1.02f, 0, 2.74f), new(-1.02f, 0, 2.10f), .27f, .25f, black);
        m.Part().Limb(new(-1.02f, -.08f, 2.1f), new(-1.02f, -.08f, 1.48f), .05f, .025f, steel).Part().Box(new(-1.02f, -.10f, 1.50f), new(.34f, .26f, .05f), steel, round: .01f)
            .Part().Cone(new(-1.02f, -.24f, 2.60f), new(-1.02f, -.32f, 2.60f), .15f, .15f, steel).Part().Limb(new(-1.02f, 0, 2.9f), new(-1.02f, 0, 3.14f), .05f, .05f, steel);
        m.Part().Cone(new(1.48f, 0, 2.36f), new(1.66f, 0, 2.36f), .62f, .62f, steel, flat: 1, round: .05f).Part().Cone(new(1.60f, 0, 2.36f), new(1.76f, 0, 2.36f), .34f, .30f, gold)
            .Part().Limb(new(1.72f, -.36f, 2.62f), new(1.96f, -.36f, 2.62f), .07f, .08f, Oak);
        for (int i = 0; i < 13; i++) // gilt flowers
        {
            float x = -.66f + .13f * i;
            m.Mark(new(x, -.36f, 2.66f + .05f * Sin(i * 1.3f)), Palette.Gold[i % 3 == 0 ? 4 : 3], i % 4 == 0 ? 3 : 2, i % 3 == 0 ? 2 : 1);
        }
        foreach (var (x, z) in ((float, float)[])[(1.10f, 2.1f), (1.30f, 2.1f)]) m.Mark(new(x, -.40f, z), Palette.Gold[5], 3, 3, .6f).Mark(new(x, -.42f, z), Palette.Ink, 1, 2);
        m.Part().Cone(new(.34f, 0, 2.96f), new(.34f, 0, 3.36f), .17f, .13f, thread).Part().Cone(new(.34f, 0, 2.92f), new(.34f, 0, 2.97f), .20f, .20f, Oak)
            .Part().Tube([new(.30f, -.1f, 3.2f), new(-.5f, -.2f, 3.1f), new(-1.0f, -.3f, 2.66f), new(-1.02f, -.2f, 1.56f)], .014f, .014f, thread);
        // lace, from the needle over the edge and across the floor
        Vector3[] way = [new(-.3f, -.1f, 1.47f), new(-1.0f, -.3f, 1.48f), new(-1.3f, -.62f, 1.34f), new(-1.36f, -.80f, .60f), new(-1.30f, -.94f, .08f), new(-.9f, -1.2f, .05f),
            new(-.2f, -1.3f, .06f), new(.6f, -1.22f, .05f), new(1.3f, -1.36f, .04f)];
        for (int i = 1; i < way.Length; i++)
        {
            Vector3 a = way[i - 1], b = way[i], half = i switch { < 3 => new(0, .30f, 0), < 5 => new(.36f, 0, 0), _ => new(.10f, .26f, 0) };
            m.Part(.001f).SkinWorld(a - half, a + half, b + half, cloth, thick: .03f).SkinWorld(a - half, b + half, b - half, cloth, thick: .03f);
            for (int k = 0; k < 4; k++) m.Part().Ball(Lerp(a - half, b - half, k / 4f), .065f, cloth).Ball(Lerp(a + half, b + half, k / 4f), .065f, cloth);
        }
    }, size: 300);
}
