namespace Art.World;

/// <summary>A stuffed bear on a bicycle with one high wheel.</summary>
static class PlayhouseBear
{
    public static Sprite HighWheeler() => Prop(m =>
    {
        static float Hair(Vector3 p) => Surface.Noise(p.X * 30 + 200, p.Z * 26 + 200, 5, 3) switch { > .62f => .09f, < .38f => -.08f, _ => 0 };
        Material fur = new(Palette.Fur, Lift: .04f, Grain: Hair),
            snout = new(Palette.Straw, Lift: .0f),
            steel = new(Palette.Steel, Gloss: .6f, Lift: .0f),
            tyre = new(Palette.Night, Gloss: .2f, Lift: .02f),
            red = new(Palette.Blood, Gloss: .1f, Lift: .06f),
            gold = new(Palette.Gold, Gloss: .4f, Lift: .02f),
            ruff = new(Palette.Bone, Gloss: .1f, Lift: .10f);
        Vector3 hub = new(-.2f, 0, 1.12f), small = new(1.36f, 0, .36f);
        void Wheel(Vector3 at, float r, int spokes)
        {
            m.Part(.01f).Tube([.. Enumerable.Range(0, 25).Select(i => at + new Vector3(r * Sin(i * PI / 12), 0, r * Cos(i * PI / 12)))], .065f, .065f, tyre);
            for (int i = 0; i < spokes; i++) m.Part().Limb(at, at + new Vector3(r * Sin(i * Tau / spokes), 0, r * Cos(i * Tau / spokes)), .018f, .018f, steel);
            m.Part().Ball(at - new Vector3(0, .06f, 0), .10f, gold);
        }
        Wheel(hub, 1.04f, 14);
        Wheel(small, .30f, 8);
        m.Part(.02f).Tube([new(-.2f, 0, 2.26f), new(.46f, 0, 2.14f), new(1.0f, 0, 1.5f), small], .06f, .045f, red).Part().Limb(new(-.2f, -.05f, 2.3f), hub, .045f, .045f, red)
            .Part().Limb(new(-.42f, -.40f, 2.56f), new(-.42f, .40f, 2.56f), .045f, .045f, steel).Limb(new(-.42f, 0, 2.56f), new(-.2f, 0, 2.3f), .045f, .045f, steel);
        m.Part(.02f).Blob(new(.22f, 0, 2.36f), new(.30f, .20f, .07f), tyre);
        m.Part(.12f).Blob(new(.24f, 0, 2.84f), new(.52f, .44f, .58f), fur).Blob(new(.10f, 0, 3.26f), new(.42f, .38f, .34f), fur);
        foreach (int side in (int[])[1, -1])
        {
            m.Part(.06f).Limb(new(.10f, side * .26f, 2.56f), new(-.34f, side * .30f, 2.10f), .23f, .19f, fur)
                .Limb(new(-.34f, side * .30f, 2.10f), new(-.16f + side * .10f, side * .26f, side > 0 ? 1.42f : 1.08f), .18f, .14f, fur)
                .Part(.03f).Blob(new(-.26f + side * .10f, side * .28f, side > 0 ? 1.36f : 1.0f), new(.21f, .12f, .10f), fur);
            m.Part(.06f).Limb(new(.02f, side * .32f, 3.16f), new(-.30f, side * .40f, 2.80f), .17f, .14f, fur)
                .Limb(new(-.30f, side * .40f, 2.80f), new(-.46f, side * .36f, 2.60f), .13f, .12f, fur);
        }
        for (int i = 0; i < 11; i++) m.Part(.02f).Blob(new(.02f + .40f * Cos(i * Tau / 11), .34f * Sin(i * Tau / 11), 3.50f), new(.15f, .12f, .07f), ruff);
        m.Part(.08f).Blob(new(-.04f, -.04f, 3.80f), new(.36f, .34f, .32f), fur).Part(.05f).Blob(new(-.32f, -.10f, 3.70f), new(.20f, .17f, .14f), snout)
            .Part().Ball(new(-.49f, -.14f, 3.76f), .07f, tyre);
        foreach (int side in (int[])[-1, 1]) m.Part(.03f).Ball(new(.08f, side * .26f, 4.06f), .11f, fur);
        m.Mark(new(-.22f, -.36f, 3.90f), Palette.Ink, 2, 2).Mark(new(-.24f, -.38f, 3.93f), Palette.Gold[5], 1, 1, glow: 1).Mark(new(-.30f, -.30f, 3.60f), Palette.Ink, 4, 1);
        m.Part(.02f).Cone(new(.0f, .02f, 4.06f), new(.04f, .02f, 4.36f), .20f, .15f, red)
            .Part().Limb(new(.05f, 0, 4.38f), new(.20f, -.1f, 4.20f), .02f, .02f, gold).Ball(new(.21f, -.12f, 4.14f), .05f, gold);
        foreach (float x in (float[])[-.7f, .5f]) m.Part().Limb(new(x, .5f, 0), new(-.1f, .1f, 1.1f), .05f, .04f, YellowPlayhouse.Deal); // props that hold the bicycle
    }, size: 320);
}
