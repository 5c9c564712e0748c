namespace Art.World;

/// <summary>The legs of a stone king, whose upper half is above the ceiling.</summary>
static class TombLegs
{
    public static Sprite TallestKing() => Workshop.FadeUp(Prop(m =>
    {
        Material rock = new(Palette.Midnight, Gloss: .1f, Lift: .10f, Grain: Workshop.Worn),
            pale = new(Palette.Midnight, Gloss: .1f, Lift: .20f, Grain: Workshop.Worn),
            low = new(Palette.Midnight, Lift: -.22f, Grain: Workshop.Worn),
            band = new(Palette.Ochre, Gloss: .2f, Lift: .04f),
            gold = new(Palette.Gold, Gloss: .7f, Glow: .10f, Lift: .06f),
            deal = new(Palette.Leather, Lift: .06f, Grain: Workshop.Planks),
            red = new(Palette.Blood, Lift: .04f);
        m.Part().Box(new(0, -.1f, .22f), new(4.5f, 2.9f, .44f), low, round: .04f).Part().Box(new(0, -1.53f, .22f), new(4.2f, .06f, .20f), band, round: .01f);
        for (int i = 0; i < 15; i++) m.Mark(new(-1.96f + .28f * i, -1.60f, .22f), Palette.Midnight[1], i % 3 == 0 ? 4 : 2, i % 2 == 0 ? 3 : 2);
        foreach (int side in (int[])[-1, 1])
        {
            float x = side * 1.08f;
            m.Part(.16f).Limb(new(x, .55f, .95f), new(x, .50f, 1.9f), .54f, .46f, rock).Limb(new(x, .50f, 1.9f), new(x, .62f, 3.6f), .46f, .70f, rock)
                .Limb(new(x, .62f, 3.6f), new(x, .52f, 6.4f), .70f, .62f, rock)
                .Limb(new(x, .36f, .86f), new(x + side * .06f, -.66f, .74f), .46f, .38f, rock);
            m.Part(.03f).Limb(new(x + side * .04f, .12f, 2.3f), new(x, .02f, 5.6f), .10f, .12f, pale); // a shin
            for (int i = 0; i < 5; i++) // the great toe is the inner one
            {
                float at = x - side * (.46f - .225f * i) + side * .06f,
                    r = i == 0 ? .23f : .18f - .012f * i,
                    far = -1.16f + .026f * i * i;
                bool isKissed = side < 0 && i == 0;
                m.Part(.03f).Limb(new(at, -.70f, .66f), new(at, far, .56f + r * .3f), r, r, isKissed ? gold : rock)
                    .Part().Blob(new(at, far - r * .72f, .66f + r * .3f), new(r * .62f, r * .35f, r * .4f), isKissed ? gold : pale);
            }
            m.Part(.02f).Tube([new(x - side * .26f, -.98f, .74f), new(x, -.50f, 1.14f), new(x + side * .10f, -.10f, 1.34f)], .08f, .08f, band)
                .Part(.02f).Tube([new(x - .54f, .2f, 1.0f), new(x - .24f, -.22f, 1.30f), new(x + .24f, -.22f, 1.30f), new(x + .54f, .2f, 1.0f)], .08f, .08f, band);
            m.Part().Cone(new(x, .51f, 2.05f), new(x, .53f, 2.34f), .56f, .60f, band, flat: 1, round: .03f)
                .Part().Cone(new(x, .515f, 2.13f), new(x, .525f, 2.26f), .59f, .62f, new Material(Palette.Teal, Gloss: .3f, Lift: .04f), flat: 1, round: .02f);
        }
        // a box with polish and brushes
        m.Part().Box(new(-.04f, -1.24f, .58f), new(.44f, .28f, .26f), deal, round: .02f).Part().Box(new(-.04f, -1.24f, .76f), new(.12f, .30f, .10f), deal, round: .02f)
            .Part(.02f).Box(new(-.40f, -1.36f, .47f), new(.32f, .16f, .05f), red, round: .02f);
    }, size: 460), rows: 70);
}
