namespace Art.World;

/// <summary>Draws two large things: a throne of the monkeys, and the belfry of the chapel.</summary>
public static partial class Jungle
{
    /// <summary>Draws a monkey with several spectacles on a throne.</summary>
    static Sprite MonkeyThrone() => Prop(m =>
    {
        Material old = new(Palette.Stone, Gloss: .1f, Lift: .06f, Grain: Workshop.Worn),
            worn = new(Palette.Stone, Gloss: .1f, Lift: -.10f, Grain: Workshop.Worn),
            face = new(Palette.Sand, Gloss: .1f, Lift: -.16f, Grain: Workshop.Worn),
            rim = new(Palette.Gold, Gloss: .5f, Lift: .02f),
            lens = new(Palette.Frost, Gloss: .7f, Glow: .25f, Lift: -.06f);
        m.Part().Box(new(0, .20f, .16f), new(3.0f, 1.5f, .32f), worn, round: .05f);
        // the body, arms and legs
        m.Part(.14f).Blob(new(0, .30f, 1.18f), new(.96f, .60f, .96f), old).Blob(new(0, .28f, 1.90f), new(.84f, .52f, .46f), old);
        foreach (int s in (int[])[-1, 1])
            m.Part(.08f).Limb(new(s * .60f, -.10f, .52f), new(s * 1.26f, -.40f, .56f), .32f, .28f, old)
                .Limb(new(s * 1.26f, -.40f, .56f), new(s * .52f, -.74f, .46f), .24f, .20f, old)
                .Part(.07f).Limb(new(s * .84f, .16f, 2.02f), new(s * 1.24f, -.04f, 1.36f), .26f, .21f, old)
                    .Limb(new(s * 1.24f, -.04f, 1.36f), new(s * .82f, -.52f, .96f), .20f, .18f, old);
        // the head
        m.Part(.10f).Blob(new(0, .10f, 2.70f), new(.72f, .56f, .62f), old).Part(.05f).Blob(new(0, -.30f, 2.62f), new(.54f, .24f, .44f), face)
            .Blob(new(0, -.48f, 2.38f), new(.40f, .24f, .24f), face);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Cone(new(s * .78f, .06f, 2.66f), new(s * .82f, -.06f, 2.66f), .24f, .22f, old)
                .Part().Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(s * .28f + .25f * Cos(i * PI / 8), -.62f, 2.70f + .25f * Sin(i * PI / 8)))], .05f, .05f, rim)
                .Part().Cone(new(s * .28f, -.58f, 2.70f), new(s * .28f, -.61f, 2.70f), .23f, .23f, lens)
                .Part().Limb(new(s * .52f, -.62f, 2.74f), new(s * .82f, -.08f, 2.78f), .035f, .035f, rim);
            m.Mark(new(s * .08f, -.76f, 2.48f), Palette.Ink, 2, 1);
        }
        m.Part().Limb(new(-.06f, -.64f, 2.74f), new(.06f, -.64f, 2.74f), .04f, .04f, rim).Mark(new(0, -.76f, 2.30f), Palette.Ink, 13, 1);
        m.Part(.06f).Blob(new(0, -.50f, .56f), new(.66f, .34f, .20f), new Material(Palette.Bark, Lift: -.2f));
        for (int i = 0; i < 22; i++) // more spectacles in its lap
        {
            float u = Surface.Hash(i, 1, 5) * 2 - 1, v = Surface.Hash(i, 2, 5);
            Vector3 at = new(.66f * u, -.62f - .20f * v * Sqrt(1 - .8f * u * u), .60f + .24f * v * (1 - Abs(u)));
            m.Part().Cone(at, at + new Vector3(0, -.05f, .02f), .11f, .11f, i % 4 == 0 ? Iron : rim)
                .Part().Cone(at + new Vector3(0, -.05f, .01f), at + new Vector3(0, -.07f, .02f), .07f, .07f, lens);
        }
        // moss
        foreach (var (x, z, w) in ((float, float, float)[])[(-.80f, 2.30f, .34f), (.16f, 3.26f, .40f), (.92f, 2.26f, .26f), (-1.2f, .84f, .26f)]) m
            .Part(.05f).Blob(new(x, .02f, z), new(w, .28f, .08f), Moss).Limb(new(x, -.16f, z - .02f), new(x + .04f, -.20f, z - .26f), .06f, .02f, Moss);
    }, size: 224);

    /// <summary>Draws a belfry with umbrellas for a roof.</summary>
    static Sprite UmbrellaBelfry() => Prop(m =>
    {
        // four posts and their beams
        foreach (int s in (int[])[-1, 1])
            foreach (float y in (float[])[.42f, -.42f]) m.Part().Limb(new(s * .92f, y, 0), new(s * .72f, y * .8f, 2.74f), .085f, .07f, Board);
        foreach (float z in (float[])[.70f, 1.56f, 2.66f]) m.Part().Limb(new(-.92f + .05f * z, -.42f, z), new(.92f - .05f * z, -.42f, z), .06f, .06f, Board);
        m.Part().Limb(new(-.88f, -.42f, .72f), new(.80f, -.40f, 1.54f), .045f, .045f, Board).Part().Limb(new(-.74f, 0, 2.70f), new(.74f, 0, 2.70f), .07f, .07f, Board);
        // the bell and its rope
        m.Part(.05f).Cone(new(0, -.06f, 1.72f), new(0, -.06f, 1.84f), .50f, .40f, Brass).Cone(new(0, -.06f, 1.82f), new(0, -.06f, 2.34f), .39f, .24f, Brass)
            .Blob(new(0, -.06f, 2.36f), new(.25f, .25f, .14f), Brass).Part().Ball(new(.05f, -.12f, 1.64f), .11f, Iron)
            .Part().Tube([new(.05f, -.14f, 1.56f), new(.12f, -.20f, 1.1f), new(.02f, -.22f, .6f)], .03f, .03f, new Material(Palette.Khaki, Lift: -.06f));
        void Umbrella(float x, float y, float z, float lean, float r, Ramp a, Ramp b)
        {
            Vector3 foot = new(x, y, z - .9f), top = new(x + lean, y, z + .46f);
            m.Part().Limb(foot, top + new Vector3(lean * .12f, 0, .14f), .03f, .025f, Iron);
            for (int i = 0; i < 8; i++)
            {
                Vector3 Rim(int k) => top + new Vector3(r * Cos(k * PI / 4 + .2f), r * .86f * Sin(k * PI / 4 + .2f), -.44f - lean * .8f * Cos(k * PI / 4 + .2f));
                Vector3 Half(int k) => Vector3.Lerp(top, Rim(k), .56f) + new Vector3(0, 0, .13f);
                Material cloth = new(i % 2 == 0 ? a : b, Gloss: .1f, Lift: .02f);
                m.Part().SkinWorld(top, Half(i), Half(i + 1), cloth, thick: .02f).SkinWorld(Half(i), Half(i + 1), Rim(i), cloth, thick: .02f)
                    .SkinWorld(Half(i + 1), Rim(i), Rim(i + 1), cloth, thick: .02f);
            }
        }
        Umbrella(-.66f, .30f, 3.18f, -.16f, .72f, Palette.Night, Palette.Night);
        Umbrella(.70f, .32f, 3.14f, .18f, .70f, Palette.Blood, Palette.Blood);
        Umbrella(.02f, .10f, 3.56f, .02f, .80f, Palette.Gold, Palette.Bone);
        Umbrella(-.86f, -.36f, 2.84f, -.26f, .62f, Palette.Teal, Palette.Bone);
        Umbrella(.84f, -.36f, 2.80f, .28f, .62f, Palette.Violet, Palette.Violet);
    }, size: 256);
}
