namespace Art.World;

/// <summary>Large things that fill a corner of the playhouse.</summary>
static class PlayhouseGiants
{
    static readonly Material Gilt = YellowPlayhouse.Gilt, Deal = YellowPlayhouse.Deal, Plush = YellowPlayhouse.Plush, Rope = YellowPlayhouse.Rope,
        Dark = new(Palette.Night, Lift: -1),
        Red = new(Palette.Blood, Gloss: .1f, Lift: .02f, Grain: p => .10f * Sin(p.X * 44)), Box = new(Palette.Wood, Gloss: .1f, Lift: -.10f, Grain: Workshop.Planks);

    public static (string, Sprite)[] All() => [("toy_theatre", ToyTheatre()), ("unfetched_coat", UnfetchedCoat())];

    /// <summary>Draws a toy theatre with small figures.</summary>
    static Sprite ToyTheatre()
    {
        const int W = 88, H = 52;
        var scene = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - W / 2f + .5f, v = H - 1 - y; // up from the boards
            foreach (int side in (int[])[-1, 1])
            {
                float sun = Oval(u - 13 * side - 6, v - 31 - 3 * side, 6.5f, 6.5f);
                if (sun < 1) return new(Palette.Gold, sun > .7f ? .72f : .90f, Height: 0, Glow: 1);
            }
            if (v < 5) return new(Palette.Wood, v > 3 ? .62f : x % 11 == 0 ? .34f : .52f, Height: 0, Glow: .5f); // the boards
            foreach (var (tx, high, half) in ((float, float, float)[])[(-34, 27, 5), (-22, 38, 4), (-27, 22, 8), (30, 34, 4), (37, 24, 6), (23, 20, 6)]) // a town on the far shore
                if (Abs(u - tx) < (v > high - 7 ? (high - v) * half / 7 : half) && v < high)
                    return (int)(v + tx) % 8 == 4 && Abs(u - tx) < 1.2f && v < high - 8 ? new(Palette.Gold, .80f, Height: 0, Glow: 1) : new(Palette.Violet, .30f, Height: 0, .6f);
            if (v < 14) return new(Palette.Gold, (int)(v + 2 * Sin(u * .3f)) % 4 == 0 ? .62f : .40f, Height: 0, Glow: .6f); // the lake
            return new(Palette.Gold, .36f + .014f * (v - 14), Height: 0, Glow: .7f);
        });
        scene.PivotAt(W / 2, H);
        var s = new Sprite(160, 160, 80, 130);
        s.Draw(scene, 80, 130 - 30);
        s.Draw(Prop(m =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                m.Part().Box(new(side * 1.22f, .1f, .52f), new(.24f, .9f, 1.04f), Box, round: .02f).Part().Box(new(side * 1.52f, 0, 2.02f), new(.34f, .40f, 2.10f), Gilt, .03f)
                    .Part().Box(new(side * 1.52f, -.21f, 2.0f), new(.16f, .04f, 1.7f), Plush, round: .02f)
                    .Part().Ball(new(side * 1.52f, 0, 3.18f), .15f, Gilt);
                m.Part(.02f).Limb(new(side * 1.26f, -.10f, 2.94f), new(side * 1.18f, -.10f, 2.0f), .16f, .11f, Red)
                    .Limb(new(side * 1.18f, -.10f, 2.0f), new(side * 1.28f, -.10f, 1.16f), .10f, .17f, Red)
                    .Part().Ball(new(side * 1.18f, -.22f, 2.0f), .07f, Gilt);
            }
            m.Part().Box(new(0, 0, 1.0f), new(3.5f, .62f, .18f), Gilt, round: .03f).Part().Box(new(0, -.02f, .78f), new(2.3f, .50f, .30f), Box, round: .02f);
            m.Part().Box(new(0, 0, 3.02f), new(3.5f, .44f, .24f), Gilt, round: .03f);
            for (int i = 0; i < 7; i++) m.Part(.02f).Blob(new(-1.14f + .38f * i, -.20f, 2.82f), new(.20f, .08f, .15f), Red);
            for (int i = 0; i < 9; i++) // rays
            {
                float a = PI * (i - 4) / 10;
                m.Part(.01f).Limb(new(.26f * Sin(a), .02f, 3.14f + .20f * Cos(a)), new(.70f * Sin(a), .02f, 3.14f + (i % 2 == 0 ? .74f : .56f) * Cos(a)), .075f, .015f, Gilt);
            }
            m.Part(.03f).Blob(new(0, -.12f, 3.22f), new(.25f, .10f, .29f), new Material(Palette.Pale, Gloss: .2f, Lift: .08f));
            m.Mark(new(-.09f, -.24f, 3.28f), Palette.Ink, 2, 2).Mark(new(.09f, -.24f, 3.28f), Palette.Ink, 2, 2).Mark(new(0, -.24f, 3.10f), Palette.Ink, 3, 1);
            for (int i = 0; i < 7; i++) m.Part().Ball(new(-1.02f + .34f * i, -.32f, 1.11f), .045f, new Material(Palette.Flame, Glow: 1, Lift: .26f)); // gas lamps
            // figures of card on wires
            void Card(float x, float high, Ramp coat, bool hasCrown = false)
            {
                Material card = new(coat, Glow: .35f, Lift: .06f);
                m.Part().Limb(new(x, -.1f, 1.14f + high), new(x, 0, 2.86f), .010f, .010f, Rope)
                    .Part(.01f).Box(new(x, -.1f, 1.10f + high * .36f), new(.20f, .03f, high * .72f), card, round: .03f)
                    .Part(.01f).Ball(new(x, -.1f, 1.10f + high * .84f), .085f, new Material(Palette.Pale, Glow: .4f, Lift: .08f));
                if (hasCrown)
                    foreach (int i in (int[])[-1, 0, 1])
                        m.Part().Limb(new(x + .05f * i, -.1f, 1.14f + high * .92f), new(x + .08f * i, -.1f, 1.30f + high * .92f), .025f, .010f,
                            new Material(Palette.Gold, Glow: .8f, Lift: .3f));
            }
            Card(.46f, .86f, Palette.Blood, hasCrown: true);
            Card(-.52f, .62f, Palette.Night);
            Card(-.94f, .54f, Palette.Teal);
            Card(.98f, .54f, Palette.Violet);
            m.Part(.02f).Blob(new(-.38f, -.14f, 1.26f), new(.10f, .05f, .11f), new Material(Palette.Khaki, Glow: .4f, Lift: .1f));
        }, size: 260, pitch: 30), 80, 130);
        return s.Trim();
    }

    /// <summary>Draws a giant coat on its hook, with a ticket on it.</summary>
    static Sprite UnfetchedCoat() => Workshop.FadeUp(Prop(m =>
    {
        Material wool = new(Palette.Night, Gloss: .05f, Lift: -.04f, Grain: p => .06f * Sin(p.X * 24 + Sin(p.Z * 3))),
            fur = new(Palette.Fur, Lift: .10f, Grain: p => .12f * (Surface.Noise(p.X * 40 + 200, p.Z * 30 + 200, 6, 3) - .5f)),
            silk = new(Palette.Gold, Gloss: .2f, Glow: .22f, Lift: -.02f, p => .16f * Sin(p.X * 36 + 1.2f * Sin(p.Z * 4)));
        m.Part().Limb(new(.1f, .1f, 4.5f), new(.1f, .1f, 6.6f), .03f, .03f, Rope)
            .Part().Tube([new(0, .1f, 3.9f), new(0, .1f, 4.26f), new(.16f, .1f, 4.40f), new(.12f, .1f, 4.56f), new(-.04f, .1f, 4.52f)], .055f, .045f, Gilt);
        m.Part(.12f).Cone(new(0, .12f, .30f), new(0, .12f, 3.0f), 1.42f, .92f, wool, flat: .42f, .06f).Cone(new(0, .12f, 2.9f), new(0, .12f, 3.74f), .96f, .62f, wool, .44f, .08f);
        foreach (int side in (int[])[-1, 1])
            m.Part(.08f).Limb(new(side * .90f, .06f, 3.48f), new(side * 1.34f, -.06f, 2.40f), .32f, .27f, wool)
                .Limb(new(side * 1.34f, -.06f, 2.40f), new(side * 1.44f, -.18f, 1.40f), .27f, .27f, wool)
                .Part(.03f).Cone(new(side * 1.45f, -.18f, 1.20f), new(side * 1.44f, -.18f, 1.46f), .33f, .33f, fur, flat: .9f, round: .05f)
                .Part().Blob(new(side * 1.45f, -.18f, 1.18f), new(.24f, .22f, .05f), Dark);
        // the lining, which is seen where the coat is open
        m.Part(.02f).Cone(new(0, -.34f, .34f), new(0, -.26f, 3.3f), .66f, .18f, silk, flat: .40f, round: .02f);
        for (int i = 0; i < 9; i++) m.Part(.01f).Limb(new(-.58f + .145f * i, -.46f, .42f), new(-.60f + .15f * i, -.50f, .06f + .14f * (i * 5 % 3)), .075f, .02f, silk); // in rags
        foreach (int side in (int[])[-1, 1])
            m.Part(.07f).Tube([new(0, .02f, 3.86f), new(side * .34f, -.30f, 3.66f), new(side * .40f, -.48f, 3.0f), new(side * .56f, -.60f, 1.7f),
                new(side * .76f, -.62f, .36f)], .25f, .17f, fur);
        m.Part(.07f).Tube([new(-.36f, .10f, 3.74f), new(0, .24f, 3.96f), new(.36f, .10f, 3.74f)], .24f, .24f, fur);
        m.Part(.01f).Limb(new(.58f, -.76f, 2.62f), new(.60f, -.80f, 2.44f), .015f, .015f, Rope)
            .Part().Box(new(.62f, -.80f, 2.24f), new(.40f, .03f, .42f), new Material(Palette.Bone, Lift: .10f), round: .02f).Mark(new(.62f, -.84f, 2.24f), Palette.Blood[3], 2, 7)
            .Mark(new(.58f, -.84f, 2.30f), Palette.Blood[3], 2, 2);
    }, size: 420), rows: 46);
}
