namespace Art.World;

public static partial class Realm
{
    static Sprite Metronome(float lean) => Prop(m =>
    {
        Material oak = new(Palette.Wood, Gloss: .4f, Lift: .08f, Grain: Workshop.Planks), dial = new(Palette.Bone, Gloss: .1f, Lift: -.06f);
        foreach (int s in (int[])[-1, 1]) foreach (float y in (float[])[.40f, -.40f]) m.Part().Ball(new(s * .92f, y, .12f), .15f, Gilt);
        m.Part(.02f).Box(new(0, 0, .44f), new(2.20f, 1.04f, .48f), oak, round: .04f).Part().Box(new(0, -.02f, .70f), new(2.30f, 1.12f, .10f), Gilt with { Lift = -.08f }, .02f);
        for (int i = 0; i < 16; i++)
        {
            float t = i / 15f, wide = 1.92f - 1.16f * t;
            m.Part(i % 16 == 0 ? 0 : .02f).Box(new(0, .10f, .82f + t * 2.50f), new(wide, .70f - .30f * t, .19f), oak, round: .01f);
        }
        for (int i = 0; i < 15; i++) m.Part(.01f).Box(new(0, -.22f + .010f * i, .92f + i * .158f), new(1.20f - .052f * i, .10f, .17f), dial, round: 0);
        for (int i = 0; i < 13; i++) m.Mark(new((i % 2 == 0 ? -1 : 1) * (.34f - .014f * i), -.34f + .010f * i, 1.06f + i * .16f), Palette.Ink, i % 3 == 0 ? 5 : 3, 1);
        m.Part().Box(new(0, .06f, 3.46f), new(.88f, .50f, .12f), Gilt with { Lift = -.08f }, round: .02f).Part().Ball(new(0, .06f, 3.62f), .13f, Gilt);
        m.Part(.03f).Blob(new(0, -.56f, .46f), new(.30f, .06f, .15f), Gilt).Mark(new(-.10f, -.64f, .48f), Palette.Ink, 2, 2)
            .Mark(new(.10f, -.64f, .48f), Palette.Ink, 2, 2);
        m.Part().Limb(new(1.12f, 0, .46f), new(1.40f, -.02f, .46f), .05f, .05f, Gilt).Part().Blob(new(1.44f, -.02f, .46f), new(.07f, .20f, .24f), Gilt);
        Vector3 foot = new(0, -.40f, .92f), tip = foot + new Vector3(1.05f * lean, -.04f, 2.66f - .12f * lean * lean);
        m.Part().Limb(foot, tip, .05f, .04f, new Material(Palette.Steel, Gloss: .6f, Lift: .10f))
            .Part(.03f).Limb(Vector3.Lerp(foot, tip, .62f), Vector3.Lerp(foot, tip, .74f), .17f, .22f, Gilt).Part().Ball(tip, .08f, Gilt);
    }, size: 224);
}
