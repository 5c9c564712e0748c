namespace Art.World;

/// <summary>A giant pair of shears that is stuck in the floor, with cloth, chalk and a measuring tape around it.</summary>
static class PlayhouseShears
{
    public static Sprite StuckShears() => Prop(m =>
    {
        Material blade = new(Palette.Steel, Gloss: .8f, Lift: .04f, Grain: Workshop.Worn),
            dull = new(Palette.Steel, Gloss: .5f, Lift: -.12f),
            lacquer = new(Palette.Night, Gloss: .6f, Lift: .02f),
            gold = new(Palette.Gold, Gloss: .6f, Lift: .0f),
            cloth = new(Palette.Violet, Gloss: .1f, Lift: -.16f, Grain: p => .08f * Sin(p.X * 30 + p.Y * 16)),
            chalk = new(Palette.Bone, Lift: .06f);
        m.Part(.05f).Blob(new(.1f, -.1f, .02f), new(1.3f, .62f, .10f), cloth).Blob(new(-.7f, -.3f, .04f), new(.5f, .3f, .13f), cloth)
            .Blob(new(.7f, -.34f, .03f), new(.6f, .26f, .10f), cloth);
        Vector3 rivet = new(0, -.10f, 2.20f);
        foreach (int side in (int[])[1, -1])
        {
            Vector3 tip = new(side * .46f, -.02f * side, .02f);
            m.Part(.01f);
            for (int i = 0; i < 9; i++) // the blade, from the rivet to the point
            {
                float t = i / 9f, next = (i + 1) / 9f;
                Vector3 a = Lerp(rivet, tip, t), b = Lerp(rivet, tip, next);
                m.Limb(a, b, .22f * (1 - t * t) + .03f, .22f * (1 - next * next) + .03f, side > 0 ? dull : blade);
            }
            m.Part(.04f).Limb(rivet, new(-side * .42f, .0f, 2.82f), .18f, .13f, lacquer);
            m.Part(.03f)
                .Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(-side * .80f + .46f * Sin(i * PI / 8), .02f, 3.34f + .58f * Cos(i * PI / 8)))], .13f, .13f, lacquer);
            m.Part(.01f).Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(-side * .80f + .46f * Sin(i * PI / 8 - 1.4f), -.10f, 3.34f + .58f * Cos(i * PI / 8 - 1.4f)))],
                .03f, .03f, gold);
        }
        m.Part().Cone(rivet - new Vector3(0, .18f, 0), rivet - new Vector3(0, .30f, 0), .16f, .14f, gold).Mark(rivet - new Vector3(0, .36f, 0), Palette.Gold[1], 4, 1);
        for (int i = 0; i < 5; i++) m.Part().Box(new(.5f + .20f * i, -.62f + .04f * (i % 2), .05f), new(.14f, .09f, .05f), chalk, round: .01f);
        // a measuring tape
        m.Part(.02f).Tube([new(-.9f, -.5f, .12f), new(-1.4f, -.66f, .05f), new(-1.7f, -.4f, .04f), new(-1.5f, -.1f, .04f)], .05f, .05f, new Material(Palette.Straw, Lift: .06f));
    }, size: 288);
}
