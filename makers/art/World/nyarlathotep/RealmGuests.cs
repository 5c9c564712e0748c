namespace Art.World;

/// <summary>Draws three landmarks of the Realm.</summary>
static class RealmGuests
{
    public static (string, Sprite)[] All() => [("tall_hat_lady", TallHatLady()), ("sprung_jack", SprungJack()), ("name_in_lights", NameInLights())];

    /// <summary>Draws a lady with a very tall hat, seated.</summary>
    static Sprite TallHatLady() => Prop(m =>
    {
        Material gown = new(Palette.Violet, Gloss: .15f, Lift: -.06f, Grain: p => .07f * Sin(p.X * 22 + p.Z * 5)),
            skin = new(Palette.Pale, Gloss: .1f, Lift: .06f),
            straw = new(Palette.Straw, Gloss: .1f, Lift: .02f, Grain: p => .06f * Sin(Sqrt(p.X * p.X + p.Y * p.Y) * 40)),
            glove = new(Palette.Bone, Gloss: .2f, Lift: .06f),
            gold = new(Palette.Gold, Gloss: .6f, Glow: .1f, Lift: .04f),
            rose = new(Palette.Blood, Gloss: .1f, Lift: .10f),
            pink = new(Palette.Skin, Gloss: .1f, Lift: .10f),
            leaf = new(Palette.Moss, Lift: .02f),
            plum = new(Palette.Violet, Gloss: .5f, Lift: .14f),
            plush = new(Palette.Blood, Gloss: .05f, Lift: -.10f);
        // two seats
        foreach (int side in (int[])[-1, 1])
            m.Part(.03f).Box(new(side * .82f, .38f, .70f), new(1.5f, .24f, 1.3f), plush, round: .10f)
                .Part().Limb(new(side * 1.62f, .1f, 0), new(side * 1.62f, .1f, .74f), .09f, .08f, gold);
        m.Part(.16f).Blob(new(0, -.10f, .56f), new(1.34f, .70f, .54f), gown).Blob(new(0, .06f, 1.30f), new(.74f, .44f, .66f), gown)
            .Part(.05f).Blob(new(0, -.16f, 1.78f), new(.52f, .32f, .22f), skin).Limb(new(0, 0, 1.8f), new(0, -.02f, 2.14f), .20f, .18f, skin);
        for (int i = 0; i < 9; i++)
            m.Part().Ball(new(-.44f + .11f * i, -.44f + .03f * Abs(i - 4), 1.84f - .12f * (1 - (i - 4) * (i - 4) / 16f)), .055f, new Material(Palette.Bone, .6f, Lift: .16f));
        m.Part(.06f).Blob(new(0, -.08f, 2.44f), new(.42f, .36f, .46f), skin).Mark(new(0, -.48f, 2.20f), Palette.Blood[3], 4, 2);
        // opera glasses
        m.Part(.04f).Limb(new(-.72f, -.02f, 1.66f), new(-1.04f, -.40f, 1.30f), .20f, .15f, gown)
            .Part(.03f).Limb(new(-1.04f, -.40f, 1.30f), new(-.40f, -.62f, 2.30f), .13f, .11f, glove).Ball(new(-.38f, -.62f, 2.38f), .13f, glove);
        foreach (int side in (int[])[-1, 1])
            m.Part().Cone(new(side * .16f, -.42f, 2.52f), new(side * .16f, -.72f, 2.50f), .11f, .15f, gold)
                .Part().Cone(new(side * .16f, -.72f, 2.50f), new(side * .16f, -.75f, 2.50f), .115f, .115f, new Material(Palette.Frost, Gloss: .8f, Glow: .6f, Lift: .20f));
        m.Part(.04f).Limb(new(.72f, -.02f, 1.66f), new(1.02f, -.36f, 1.14f), .20f, .15f, gown).Part(.03f).Limb(new(1.02f, -.36f, 1.14f), new(.44f, -.72f, .98f), .13f, .10f, glove);
        m.At(Frame.World.Move(0, 0, .20f));
        // a hat like a garden, with a bird
        m.Part(.04f).Cone(new(0, .10f, 2.86f), new(0, .10f, 2.96f), 1.70f, 1.76f, straw, flat: .66f, .04f).Part(.06f).Blob(new(0, .16f, 3.12f), new(.92f, .56f, .40f), straw);
        for (int i = 0; i < 26; i++)
        {
            float a = i * 2.4f, r = 1.18f * Sqrt((i + .5f) / 26);
            Vector3 at = new(r * Cos(a), .06f + .50f * r * Sin(a), 3.12f + .46f * (1 - r * r * .55f));
            if (i % 3 == 2) m.Part(.02f).Limb(at, at + new Vector3(.24f * Cos(a), -.12f, .05f), .10f, .02f, leaf);
            else m.Part(.02f).Ball(at, .17f + .04f * Surface.Hash(i, 3), (i % 6) switch { 0 => pink, 4 => plum, _ => rose })
                .Mark(at + new Vector3(0, -.2f, .04f), (i % 6 == 4 ? Palette.Violet : Palette.Blood)[1], 2, 1);
        }
        for (int i = 0; i < 8; i++) m.Part().Ball(new(-1.28f + .10f * (i % 3), -.46f - .05f * (i % 2), 2.94f - .12f * (i / 2)), .08f, plum); // grapes
        foreach (var (x, lean) in ((float, float)[])[(-.5f, -.5f), (-.2f, -.15f), (.1f, .2f)])
            m.Part(.05f).Tube([.. Enumerable.Range(0, 8).Select(i => i / 7f).Select(t => new Vector3(x + lean * 2.3f * t * t, .3f - .2f * t, 3.5f + 1.5f * t - .62f * t * t * t))],
                .09f, .15f, new Material(Palette.Teal, Lift: .04f, Grain: p => .10f * Sin(p.Z * 50 + p.X * 20)));
        m.Part(.06f).Blob(new(.66f, -.12f, 3.74f), new(.34f, .22f, .22f), new Material(Palette.Gold, Gloss: .2f, Lift: .04f))
            .Ball(new(.94f, -.18f, 4.0f), .15f, new Material(Palette.Gold, Gloss: .2f, Lift: .04f))
            .Part().Limb(new(1.04f, -.24f, 4.0f), new(1.20f, -.28f, 3.97f), .05f, .012f, rose)
            .Part(.02f).Limb(new(.42f, -.1f, 3.78f), new(.04f, -.06f, 4.02f), .11f, .04f, new Material(Palette.Gold, Gloss: .2f, Lift: -.08f))
            .Mark(new(.97f, -.34f, 4.04f), Palette.Ink, 2, 2);
    }, size: 320);

    /// <summary>Draws a sign of light bulbs with the hero's hat.</summary>
    static Sprite NameInLights() => Prop(m =>
    {
        Material gilt = new(Palette.Gold, Gloss: .5f, Lift: -.06f),
            board = new(Palette.Blood, Gloss: .2f, Lift: -.04f),
            bulb = new(Palette.Flame, Glow: 1, Lift: .30f),
            off = new(Palette.Steel, Gloss: .6f, Lift: -.06f),
            moon = new(Palette.Bone, Glow: .9f, Lift: .34f),
            figure = new(Palette.Night, Lift: -.5f);
        // the posts
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).Limb(new(side * 2.3f, 0, .1f), new(side * 2.3f, 0, 2.2f), .16f, .13f, gilt).Part().Box(new(side * 2.3f, 0, .12f), new(.52f, .50f, .24f), gilt, round: .03f)
                .Part().Ball(new(side * 2.3f, 0, 1.2f), .21f, gilt);
            m.Part(.02f).Tube([new(side * 2.3f, -.04f, 1.7f), new(side * 2.1f, -.04f, 2.0f), new(side * 1.6f, -.04f, 2.14f)], .08f, .06f, gilt)
                .Part().Ball(new(side * 2.62f, 0, 3.2f), .17f, gilt);
        }
        m.Part().Box(new(0, 0, 2.78f), new(5.3f, .34f, 1.24f), gilt, round: .05f).Part().Box(new(0, -.17f, 2.78f), new(4.9f, .06f, .90f), board, round: .02f);
        m.Part().Cone(new(0, .08f, 3.02f), new(0, -.20f, 3.02f), 1.14f, 1.14f, gilt).Part().Cone(new(0, -.20f, 3.02f), new(0, -.24f, 3.02f), .90f, .90f, moon);
        // the hero: a hat and a coat without a face
        m.Part(.06f).Limb(new(-.26f, -.27f, 2.44f), new(.26f, -.27f, 2.44f), .25f, .25f, figure).Ball(new(0, -.27f, 2.96f), .29f, figure)
            .Part(.02f).Limb(new(-.50f, -.30f, 3.20f), new(.50f, -.30f, 3.20f), .075f, .075f, figure).Limb(new(0, -.30f, 3.24f), new(0, -.30f, 3.46f), .28f, .24f, figure);
        // a ring of bulbs, one of which is out
        for (int i = 0; i < 19; i++)
        {
            float a = PI * (i + 6.5f) / 16 - PI * .9f;
            m.Part().Ball(new(1.03f * Sin(a * 1.04f), -.28f, 3.02f + 1.03f * Cos(a * 1.04f)), .075f, i == 4 ? off : bulb);
        }
        foreach (int side in (int[])[-1, 1])
        {
            for (int i = 0; i < 6; i++)
                m.Part().Ball(new(side * (1.30f + .24f * i), -.24f, 3.24f), .065f, bulb)
                    .Part().Ball(new(side * (1.30f + .24f * i), -.24f, 2.32f), .065f, i == 3 && side > 0 ? off : bulb);
            m.Part(.01f);
            for (int i = 0; i < 5; i++)
                m.Limb(new(side * 1.86f, -.24f, 2.78f), new(side * 1.86f + .30f * Sin(i * PI * .4f), -.24f, 2.78f + .30f * Cos(i * PI * .4f)), .09f, .015f, gilt);
        }
    }, size: 320);

    /// <summary>Draws a giant jack-in-the-box.</summary>
    static Sprite SprungJack() => Prop(m =>
    {
        Material red = new(Palette.Blood, Gloss: .2f, Lift: .02f, Grain: Workshop.Worn),
            blue = new(Palette.Midnight, Gloss: .2f, Lift: .12f, Grain: Workshop.Worn),
            gold = new(Palette.Gold, Gloss: .4f, Lift: -.02f),
            spring = new(Palette.Steel, Gloss: .6f, Lift: .02f),
            face = new(Palette.Pale, Gloss: .3f, Lift: .08f),
            glove = new(Palette.Bone, Gloss: .2f, Lift: .10f);
        // the box and its open lid
        m.Part().Box(new(0, .1f, .74f), new(1.9f, 1.3f, 1.44f), blue, round: .03f).Part().Box(new(0, .1f, 1.47f), new(1.7f, 1.1f, .04f), new Material(Palette.Night, Lift: -1), 0);
        m.At(Frame.World.Move(0, .80f, 1.46f).Turn(pitch: -.5f)).Part().Box(new(0, .02f, .66f), new(1.94f, .10f, 1.30f), red, round: .03f).At(Frame.World);
        foreach (float x in (float[])[-.9f, .9f]) m.Part().Box(new(x, -.56f, .74f), new(.14f, .06f, 1.46f), gold, round: .01f);
        foreach (float z in (float[])[.08f, 1.40f]) m.Part().Box(new(0, -.56f, z), new(1.94f, .06f, .14f), gold, round: .01f);
        for (int i = 0; i < 5; i++) m.Part(.01f).Limb(new(0, -.57f, .74f), new(.44f * Sin(i * PI * .4f), -.57f, .74f + .44f * Cos(i * PI * .4f)), .14f, .02f, gold); // a star
        // a crank at its side
        m.Part().Limb(new(.95f, 0, .8f), new(1.22f, 0, .8f), .05f, .05f, spring).Part().Limb(new(1.22f, 0, .8f), new(1.22f, -.2f, .46f), .05f, .05f, spring)
            .Part().Ball(new(1.24f, -.24f, .42f), .10f, red);
        Vector3 Coil(float t) => new(.36f * Cos(t * Tau * 6) + .66f * t * t, .1f + .30f * Sin(t * Tau * 6), 1.44f + 1.36f * t);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 73).Select(i => Coil(i / 72f))], .055f, .055f, spring);
        Frame chest = Frame.World.Move(.70f, .06f, 2.82f).Turn(roll: .26f);
        m.At(chest);
        m.Part(.08f).Cone(new(0, 0, -.10f), new(0, 0, .62f), .50f, .36f, red, flat: .8f, round: .05f);
        for (int i = 0; i < 3; i++) m.Part().Ball(new(0, -.42f + .05f * i, .04f + .2f * i), .07f, gold);
        for (int i = 0; i < 11; i++) m.Part(.02f).Blob(new(.50f * Cos(i * Tau / 11), .36f * Sin(i * Tau / 11), .64f), new(.17f, .14f, .07f), glove); // a ruff
        m.Part(.06f).Blob(new(0, -.02f, 1.10f), new(.46f, .40f, .48f), face).Part(.03f).Limb(new(0, -.36f, 1.14f), new(0, -.66f, 1.08f), .10f, .13f, red);
        foreach (int side in (int[])[-1, 1])
        {
            m.Mark(new(side * .17f, -.42f, 1.26f), Palette.Ink, 3, 4).Mark(new(side * .17f, -.42f, 1.29f), Palette.Gold[4], 1, 1, glow: 1);
            m.Part(.06f).TubeWorld([.. ((Vector3[])[new(side * .14f, .02f, 1.46f), new(side * .46f, .04f, 1.80f), new(side * .76f, .0f, 1.78f), new(side * .92f, -.06f, 1.52f)])
                .Select(chest.Point)], .24f, .06f, side < 0 ? blue : red).Part().Ball(new(side * .95f, -.08f, 1.44f), .11f, gold);
            m.Part(.04f).Limb(new(side * .40f, -.02f, .42f), new(side * .86f, -.22f, .20f), .14f, .12f, side < 0 ? blue : red)
                .Limb(new(side * .86f, -.22f, .20f), new(side * 1.16f, -.34f, .66f), .12f, .11f, side < 0 ? blue : red)
                .Part(.04f).Ball(new(side * 1.20f, -.36f, .80f), .17f, glove);
            foreach (int i in (int[])[-1, 0, 1]) m.Limb(new(side * 1.20f, -.38f, .84f), new(side * (1.20f + .15f * i), -.40f, 1.06f), .055f, .045f, glove);
        }
        m.Part(.06f).TubeWorld([.. ((Vector3[])[new(0, .1f, 1.5f), new(.02f, .14f, 1.92f), new(.22f, .04f, 2.10f)]).Select(chest.Point)], .22f, .06f, gold)
            .Part().Ball(new(.26f, .0f, 2.06f), .10f, red);
        for (int i = 0; i < 9; i++)
            m.Mark(new(-.24f + .06f * i, -.44f + .02f * Abs(i - 4), .88f + .012f * (i - 4) * (i - 4)), i % 2 == 0 ? Palette.Blood[2] : Palette.Bone[5], 2, 3);
        m.At(Frame.World);
    }, size: 320);
}
