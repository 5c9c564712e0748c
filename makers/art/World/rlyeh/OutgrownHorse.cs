namespace Art.World;

public static partial class RlyehRooms
{
    /// <summary>Draws a giant rocking horse.</summary>
    static Sprite OutgrownHorse() => Prop(m =>
    {
        Material rock = new(Abyss, Gloss: .3f, Lift: .08f, Grain: Workshop.Worn),
            deep = new(Abyss, Gloss: .2f, Lift: -.08f, Grain: Workshop.Worn),
            fin = new(Rlyeh.Dawn, Gloss: .2f, Glow: .10f, Lift: -.02f);
        foreach (float y in (float[])[.46f, -.46f])
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(-2.0f + i / 3f, y, .12f + .56f * (i - 6) * (i - 6) / 36f))], .13f, .13f, deep)
                .Ball(new(-2.04f, y, .72f), .20f, Brass).Ball(new(2.04f, y, .72f), .20f, Brass);
        foreach (float x in (float[])[-1.0f, 1.0f])
        {
            m.Part().Limb(new(x, -.46f, .24f), new(x, .46f, .24f), .08f, .08f, deep);
            foreach (float y in (float[])[.40f, -.40f]) m.Part(.06f).Limb(new(x * .72f, y * .7f, 1.36f), new(x * 1.18f, y, .78f), .20f, .13f, rock)
                .Limb(new(x * 1.18f, y, .78f), new(x * 1.06f, y, .26f), .13f, .12f, rock);
        }
        m.Part(.12f).Blob(new(0, 0, 1.66f), new(1.14f, .50f, .52f), rock).Limb(new(-.78f, 0, 1.84f), new(-1.30f, -.04f, 2.72f), .40f, .27f, rock)
            .Limb(new(-1.26f, -.04f, 2.84f), new(-1.56f, -.08f, 2.74f), .30f, .24f, rock).Limb(new(-1.60f, -.10f, 2.72f), new(-2.14f, -.18f, 2.40f), .19f, .14f, rock)
            .Ball(new(-2.20f, -.18f, 2.38f), .17f, rock);
        for (int i = 0; i < 7; i++) // a mane like a fin
        {
            Vector3 Root(int k) => Vector3.Lerp(new(-1.22f, .06f, 3.10f), new(-.36f, .06f, 2.04f), k / 6f);
            Vector3 tip = Root(i) + new Vector3(.46f - .02f * i, .08f, .34f - .07f * i);
            m.Part().Limb(Root(i), tip, .07f, .02f, deep).Part().SkinWorld(Root(i), tip, Root(i + 1), fin, thick: .025f);
        }
        m.Part().Tube(Giants.Smooth([new(1.02f, 0, 1.72f), new(1.56f, 0, 2.00f), new(1.94f, 0, 1.72f), new(1.86f, 0, 1.30f), new(1.52f, 0, 1.30f), new(1.50f, 0, 1.56f)], 4),
            .24f, .06f, rock);
        foreach (float x in (float[])[-.62f, .02f, .62f]) m
            .Part().Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(x, -.53f * Sin(i * PI / 8), 1.66f + .56f * Cos(i * PI / 8)))], .035f, .035f, deep);
        m.Part(.04f).Blob(new(.06f, -.02f, 2.12f), new(.50f, .40f, .14f), Velvet).Limb(new(-.40f, 0, 2.16f), new(-.46f, 0, 2.36f), .10f, .07f, Velvet)
            .Limb(new(.50f, 0, 2.16f), new(.60f, 0, 2.42f), .14f, .10f, Velvet);
        m.Part().Ball(new(-1.52f, -.34f, 2.90f), .13f, Pulse).Mark(new(-1.52f, -.48f, 2.92f), Palette.Ink, 2, 3).Mark(new(-2.26f, -.34f, 2.42f), Palette.Ink, 2, 1);
        m.Part().Tube([new(-1.78f, -.32f, 2.62f), new(-1.10f, -.42f, 2.40f), new(-.44f, -.36f, 2.28f)], .03f, .03f, Brass)
            .Part().Limb(new(-1.34f, .02f, 3.08f), new(-1.26f, .04f, 3.40f), .10f, .02f, rock);
    }, size: 256);
}
