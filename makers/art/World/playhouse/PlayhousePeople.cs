namespace Art.World;

/// <summary>The playhouse's staff, its cloakroom and its dressing rooms.</summary>
public static partial class PlayhouseThings
{
    static Sprite CostumeRack(int seed) => Prop(m =>
    {
        foreach (float x in (float[])[-1.26f, 1.26f])
            m.Part().Limb(new(x, 0, .1f), new(x, 0, 1.96f), .04f, .04f, Iron).Part().Box(new(x, 0, .09f), new(.1f, .62f, .07f), Iron, round: .02f)
                .Part().Ball(new(x, -.28f, .05f), .05f, Iron).Part().Ball(new(x, 0, 2.02f), .07f, Gilt);
        m.Part().Limb(new(-1.26f, 0, 1.92f), new(1.26f, 0, 1.92f), .035f, .035f, Iron);
        Ramp[] silks = [Palette.Gold, Palette.Blood, Palette.Teal, Palette.Violet, Palette.Bone, Palette.Frost, Palette.Moss];
        for (int i = 0; i < 7; i++)
        {
            float x = -1.0f + i * .33f,
                low = .26f + .30f * Surface.Hash(i, seed, 4),
                skirt = .17f + .06f * Surface.Hash(i, seed, 5),
                y = -.04f - .05f * (i % 2);
            var silk = silks[(i * 3 + seed) % silks.Length];
            Material cloth = new(silk, Gloss: .15f, Lift: -.16f, Grain: p => Sin((p.X - x) * 46) > .3f ? -.10f : 0);
            m.Part().Limb(new(x, 0, 1.74f), new(x, 0, 1.92f), .014f, .014f, Iron);
            if (i == 6 && seed == 1)
            {
                Material coat = new(Palette.Leather, Lift: -.06f);
                m.Part(.06f).Blob(new(x, y, 1.34f), new(.17f, .16f, .24f), coat).Limb(new(x, y - .06f, 1.26f), new(x - .06f, y - .22f, .96f), .13f, .09f, coat)
                    .Limb(new(x - .08f, y, 1.5f), new(x - .10f, y, 1.66f), .05f, .02f, coat).Limb(new(x + .08f, y, 1.5f), new(x + .10f, y, 1.66f), .05f, .02f, coat);
                m.Mark(new(x - .08f, y - .2f, 1.36f), Palette.Bone[5], 2, 2).Mark(new(x + .08f, y - .2f, 1.36f), Palette.Bone[5], 2, 2);
                continue;
            }
            m.Part(.03f).Cone(new(x, y, low), new(x, y, 1.18f), skirt, .09f, cloth).Cone(new(x, y, 1.18f), new(x, y, 1.68f), .09f, .13f, cloth)
                .Limb(new(x - .13f, y, 1.62f), new(x - .16f, y - .05f, 1.14f), .05f, .035f, cloth)
                .Limb(new(x + .13f, y, 1.62f), new(x + .16f, y - .05f, 1.14f), .05f, .035f, cloth);
            m.Part().Cone(new(x, y, low), new(x, y, low + .05f), skirt + .012f, skirt + .008f, silk == Palette.Gold ? Plush : Gilt)
                .Part().Cone(new(x, y, 1.16f), new(x, y, 1.21f), .10f, .10f, silk == Palette.Gold ? Plush : Gilt);
        }
    }, size: 176);

    /// <summary>Draws a tall mirror with a dark figure in it.</summary>
    static Sprite TallMirror() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(new(side * .64f, 0, .1f), new(side * .64f, 0, 1.66f), .05f, .045f, Gilt).Part().Ball(new(side * .64f, 0, 1.76f), .08f, Gilt)
                .Part(.02f).Limb(new(side * .64f, 0, .16f), new(side * .70f, -.34f, .04f), .05f, .04f, Gilt)
                .Limb(new(side * .64f, 0, .16f), new(side * .70f, .3f, .04f), .05f, .04f, Gilt);
        }
        m.Part(.03f).Box(new(0, 0, 1.22f), new(1.08f, .10f, 2.0f), Gilt, round: .08f).Part().Box(new(0, -.05f, 1.22f), new(.88f, .05f, 1.80f),
            new Material(Palette.Frost, Gloss: .7f, Glow: .35f, Lift: -.26f, Grain: Reflection), round: .05f);
        for (int i = -1; i <= 1; i++) m.Part().Limb(new(i * .14f, -.02f, 2.18f), new(i * .22f, -.02f, i == 0 ? 2.52f : 2.40f), .08f, .02f, Gilt);

        static float Reflection(Vector3 p) // a person in a cap, and two streaks of light
        {
            p.Z += 1.22f;
            float x = p.X + .08f, head = x * x / .014f + (p.Z - 1.42f) * (p.Z - 1.42f) / .020f;
            if (head < 1 || p.Z is > 1.46f and < 1.56f && x is > -.20f and < .13f || p.Z < 1.28f && Abs(x) < .11f + .13f * Sqrt(Math.Clamp((1.28f - p.Z) * 3, 0, 1))) return -.34f;
            return Abs(p.X - (p.Z - 1.7f) * .5f) < .05f || Abs(p.X - .13f - (p.Z - 1.7f) * .5f) < .02f ? .26f : 0;
        }
    }, size: 176);

    /// <summary>Draws a dressing table with ten bulbs, which go out from the top.</summary>
    static Sprite DressingTable(int bulbs, bool hasJewels) => Prop(m =>
    {
        Workshop.Legs(m, 1.0f, .26f, .8f, Gilt, thick: .05f);
        m.Part().Box(new(0, 0, .80f), new(2.2f, .74f, .10f), Walnut, round: .03f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * .76f, -.02f, .58f), new(.60f, .66f, .34f), Walnut, round: .02f).Part().Ball(new(side * .76f, -.38f, .58f), .045f, Gilt);
        m.Part(.03f).Box(new(0, .28f, 1.48f), new(1.56f, .10f, 1.26f), Gilt, round: .08f).Part().Box(new(0, .20f, 1.46f), new(1.20f, .05f, .94f),
            new Material(Palette.Frost, Gloss: .7f, Glow: .4f, Lift: -.16f, Grain: p => Abs(p.X - p.Z * .6f) < .07f || Abs(p.X - .2f - p.Z * .6f) < .03f ? .24f : 0), round: .03f);
        for (int i = 0; i < 10; i++)
        {
            var (x, z) = i < 4 ? (-.54f + i * .36f, 2.02f) : ((i % 2 == 0 ? -1 : 1) * .70f, 1.02f + (i - 4) / 2 * .40f);
            m.Part(.02f).Ball(new(x, .16f, z), .085f, i < 10 - bulbs ? new Material(Palette.Felt, Gloss: .6f, Lift: -.02f) : Bulb);
        }
        m.Part().Box(new(-.12f, -.08f, .90f), new(.56f, .30f, .10f), Plush, round: .02f).Part().Box(new(-.12f, .10f, 1.04f), new(.56f, .05f, .28f), Plush, round: .02f); // the case
        for (int i = 0; hasJewels && i < 7; i++)
            m.Part().Ball(new(-.30f + i * .06f, -.16f + .014f * (i - 3) * (i - 3), .96f), .035f,
                new Material(i % 2 == 0 ? Palette.Gold : Palette.Frost, Gloss: .8f, Glow: .6f, Lift: .20f));
        m.Part().Cone(new(.44f, -.12f, .86f), new(.44f, -.12f, .98f), .05f, .08f, new Material(Palette.Bone, Gloss: .3f))
            .Part().Cone(new(.70f, .02f, .86f), new(.70f, .02f, 1.02f), .07f, .06f, new Material(Palette.Blood, Gloss: .3f, Lift: .1f))
            .Part().Cone(new(-.76f, .0f, .86f), new(-.76f, .0f, 1.06f), .05f, .04f, new Material(Palette.Teal, Gloss: .5f, Glow: .2f, Lift: .1f))
            .Part().Ball(new(-.76f, 0, 1.10f), .04f, Gilt);
        m.Part(.02f).Ball(new(.86f, -.18f, .90f), .09f, new Material(Palette.Pale, Lift: .06f)).Part().Cone(new(.86f, -.18f, .93f), new(.86f, -.18f, .97f), .06f, .03f, Paper);
    }, size: 192);

    /// <summary>Draws the cloakroom's counter with its bell.</summary>
    static Sprite CloakCounter() => Prop(m =>
    {
        m.Part().Box(new(0, .06f, .44f), new(3.3f, .60f, .88f), Walnut, round: .03f);
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(-1.28f + i * .64f, -.25f, .44f), new(.50f, .05f, .60f), Plush, round: .02f).Part().Ball(new(-1.28f + i * .64f, -.29f, .44f), .05f, Gilt);
        m.Part().Box(new(0, .02f, .92f), new(3.5f, .80f, .09f), Gilt, round: .03f).Part().Box(new(0, .04f, .97f), new(3.3f, .62f, .03f), Walnut, round: .01f);
        m.Part(.01f).Blob(new(.30f, -.08f, 1.02f), new(.15f, .13f, .12f), new Material(Palette.Gold, Gloss: .6f)).Part().Ball(new(.30f, -.08f, 1.16f), .035f, Iron);
        // tickets
        for (int i = 0; i < 6; i++)
            m.Part().Box(new(-1.30f + i * .17f, -.12f + .04f * (i % 3), 1.01f), new(.13f, .10f, .03f), i == 3 ? new Material(Palette.Blood, Lift: .14f) : Paper, round: 0);
        m.Part().Box(new(.98f, .04f, 1.02f), new(.5f, .36f, .05f), Paper, round: 0).Mark(new(.98f, -.04f, 1.06f), Palette.Felt[2], 10, 1)
            .Mark(new(.98f, -.14f, 1.06f), Palette.Felt[2], 10, 1);
        m.Part().Cone(new(-.32f, .1f, .98f), new(-.32f, .1f, 1.02f), .11f, .10f, Gilt).Part().Limb(new(-.32f, .1f, 1.0f), new(-.32f, .1f, 1.34f), .025f, .025f, Gilt)
            .Part(.02f).Cone(new(-.32f, .1f, 1.30f), new(-.32f, .1f, 1.52f), .22f, .10f, new Material(Palette.Gold, Glow: .9f, Lift: .12f));
    }, size: 192);

    static Sprite CoatRail() => Prop(m =>
    {
        foreach (float x in (float[])[-1.46f, 1.46f])
            m.Part().Limb(new(x, 0, .04f), new(x, 0, 2.1f), .05f, .045f, Walnut).Part().Box(new(x, 0, .05f), new(.12f, .56f, .09f), Walnut, round: .02f);
        m.Part().Limb(new(-1.46f, 0, 1.62f), new(1.46f, 0, 1.62f), .03f, .03f, Gilt).Part().Box(new(0, .02f, 2.04f), new(3.06f, .44f, .06f), Walnut, round: .01f);
        Ramp[] tweeds = [Palette.Night, Palette.Felt, Palette.Khaki, Palette.Leather, Palette.Fur, Palette.Stone, Palette.Violet];
        for (int i = 0; i < 9; i++)
        {
            float x = -1.24f + i * .31f, low = i == 5 ? .92f : .42f + .16f * Surface.Hash(i, 3, 8), y = -.02f - .05f * (i % 2);
            // the sixth coat is a child's
            Material cloth = i == 5 ? new(Palette.Frost, Lift: -.20f) : new(tweeds[(i * 2 + 1) % tweeds.Length], Lift: .02f, Grain: p => Abs(p.X - x) < .016f ? -.16f : 0);
            m.Part(.03f).Cone(new(x, y, low), new(x, y, 1.42f), .18f, .12f, cloth, flat: 1, round: .03f)
                .Limb(new(x - .14f, y - .04f, 1.38f), new(x - .17f, y - .08f, low + .34f), .055f, .045f, cloth)
                .Limb(new(x + .14f, y - .04f, 1.38f), new(x + .17f, y - .08f, low + .34f), .055f, .045f, cloth);
            m.Mark(new(x, y - .2f, 1.28f), Palette.Bone[5], 3, 2);
            if (i == 5 || i % 4 == 3) continue;
            Material felt = new(tweeds[(i + 2) % tweeds.Length], Lift: .10f);
            m.Part(.01f).Cone(new(x, -.02f, 2.08f), new(x, -.02f, 2.11f), .17f, .17f, felt)
                .Part().Cone(new(x, -.02f, 2.10f), new(x, -.02f, i % 3 == 0 ? 2.38f : 2.24f), .11f, .10f, felt, flat: 1, round: .03f)
                .Part().Cone(new(x, -.02f, 2.11f), new(x, -.02f, 2.15f), .115f, .115f, i % 2 == 0 ? Plush : Gilt);
        }
    }, size: 192);

    /// <summary>Draws the sleeping doorkeeper, whose cap slips.</summary>
    static Sprite Doorkeeper() => Prop(m =>
    {
        Material coat = new(Palette.Moss, Lift: -.24f), skin = new(Palette.Skin), white = new(Palette.Bone, Lift: .06f);
        Workshop.Legs(m, .28f, .26f, .44f, Walnut, thick: .045f);
        m.Part().Box(new(0, .02f, .48f), new(.72f, .66f, .08f), Plush, round: .03f).Part(.02f).Box(new(0, .32f, .92f), new(.72f, .08f, .90f), Walnut, round: .05f);
        m.Part(.06f).Blob(new(0, .10f, .80f), new(.27f, .22f, .32f), coat).Limb(new(-.13f, -.02f, .56f), new(-.15f, -.36f, .52f), .11f, .09f, Black)
            .Limb(new(.13f, -.02f, .56f), new(.15f, -.36f, .52f), .11f, .09f, Black);
        foreach (float x in (float[])[-.15f, .15f])
            m.Part(.02f).Limb(new(x, -.38f, .50f), new(x, -.40f, .10f), .08f, .07f, Black).Part().Blob(new(x, -.47f, .07f), new(.08f, .14f, .07f), Walnut);
        m.Part(.03f).Limb(new(-.26f, .02f, .98f), new(.06f, -.17f, .80f), .085f, .07f, coat).Part(.03f).Limb(new(.26f, .02f, .98f), new(-.06f, -.19f, .74f), .085f, .07f, coat)
            .Part().Ball(new(.10f, -.20f, .80f), .07f, skin);
        m.Part(.04f).Blob(new(.07f, -.02f, 1.28f), new(.17f, .18f, .19f), skin).Part(.02f).Blob(new(.08f, -.19f, 1.20f), new(.11f, .05f, .05f), white); // a face with a moustache
        m.Part(.02f).Blob(new(.10f, -.04f, 1.42f), new(.20f, .20f, .09f), coat).Blob(new(.12f, -.20f, 1.36f), new(.13f, .09f, .03f), Black)
            .Part().Ball(new(.11f, -.20f, 1.44f), .035f, Gilt);
        m.Mark(new(.02f, -.22f, 1.28f), Palette.Leather[1], 2, 1).Mark(new(.15f, -.22f, 1.28f), Palette.Leather[1], 2, 1);
    });

    /// <summary>Draws the doorkeeper while he applauds.</summary>
    /// <param name="beat">0 with his hands together, 1 with his hands apart</param>
    static Sprite Awake(int beat) => Prop(m =>
    {
        Material coat = new(Palette.Moss, Lift: -.24f), skin = new(Palette.Skin), white = new(Palette.Bone, Lift: .06f);
        float apart = beat == 0 ? .03f : .13f;
        foreach (float x in (float[])[-.11f, .11f])
            m.Part(.02f).Limb(new(x, 0, .62f), new(x, 0, .10f), .10f, .075f, Black).Part().Blob(new(x, -.07f, .06f), new(.08f, .14f, .07f), Walnut);
        m.Part(.06f).Blob(new(0, 0, .92f), new(.25f, .18f, .34f), coat);
        for (int i = 0; i < 3; i++) m.Part().Ball(new(0, -.19f, .78f + .12f * i), .028f, Gilt);
        foreach (int side in (int[])[-1, 1])
            m.Part(.03f).Limb(new(side * .24f, 0, 1.10f), new(side * .25f, -.22f, .92f), .08f, .07f, coat)
                .Limb(new(side * .25f, -.22f, .92f), new(side * apart, -.36f, 1.06f), .07f, .06f, coat).Part().Ball(new(side * apart, -.40f, 1.09f), .07f, skin);
        m.Part(.04f).Blob(new(0, -.04f, 1.42f), new(.17f, .17f, .19f), skin).Part(.02f).Blob(new(0, -.20f, 1.35f), new(.12f, .05f, .045f), white);
        m.Part(.02f).Blob(new(0, -.02f, 1.57f), new(.20f, .20f, .09f), coat).Blob(new(0, -.18f, 1.52f), new(.13f, .09f, .03f), Black)
            .Part().Ball(new(0, -.18f, 1.60f), .035f, Gilt);
        m.Mark(new(-.07f, -.22f, 1.43f), Palette.Ink, 1, 2).Mark(new(.07f, -.22f, 1.43f), Palette.Ink, 1, 2);
    });

    /// <summary>Draws the prompter on her stool.</summary>
    static Sprite Prompter() => Prop(m =>
    {
        Material wool = new(Palette.Violet, Lift: -.26f, Grain: p => Sin(Atan2(p.Y, p.X) * 11) > .5f ? -.12f : 0),
            shawl = new(Palette.Blood, Lift: -.10f, Grain: p => Abs(Sin(p.X * 26) * Sin(p.Z * 26)) > .7f ? .16f : 0),
            grey = new(Palette.Steel, Lift: -.04f),
            skin = new(Palette.Skin, Lift: -.02f),
            gold = new(Palette.Gold, Gloss: .6f, Glow: .6f, Lift: .14f);
        m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .74f), .42f, .20f, wool).Blob(new(0, .02f, .86f), new(.22f, .17f, .26f), shawl);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.24f + .08f * i, -.13f, .72f), new(-.26f + .087f * i, -.16f, .60f), .022f, .012f, shawl); // fringes
        m.Part(.03f).Limb(new(-.20f, 0, .98f), new(-.16f, -.28f, .78f), .07f, .05f, shawl).Part(.03f).Limb(new(.20f, 0, .98f), new(.16f, -.28f, .78f), .07f, .05f, shawl);
        foreach (int side in (int[])[-1, 1]) m.Part().Box(new(side * .15f, -.38f, .80f), new(.28f, .24f, .05f), Paper, round: .01f);
        m.Part().Box(new(0, -.38f, .765f), new(.62f, .28f, .04f), Plush, round: .01f);
        m.Part().Blob(new(0, -.08f, 1.24f), new(.165f, .16f, .18f), skin).Part(.02f).Blob(new(0, .06f, 1.34f), new(.20f, .16f, .17f), grey)
            .Part(.02f).Ball(new(0, .08f, 1.56f), .10f, grey);
        foreach (int side in (int[])[-1, 1]) m.Part().Ball(new(side * .085f, -.22f, 1.24f), .055f, gold);
        m.Mark(new(-.08f, -.30f, 1.24f), Palette.Frost[5], 1, 1).Mark(new(.08f, -.30f, 1.24f), Palette.Frost[5], 1, 1);
    });

    /// <summary>Draws the seats of a box from behind.</summary>
    static Sprite BoxSeats() => Prop(m =>
    {
        foreach (float x in (float[])[-.52f, .52f])
        {
            Workshop.Legs(m.At(Frame.World.Move(x, .06f, 0)), .28f, .22f, .42f, Gilt, thick: .04f);
            m.At(Frame.World).Part().Box(new(x, .04f, .48f), new(.72f, .60f, .16f), Plush, round: .05f).Part(.02f).Box(new(x, .34f, .98f), new(.76f, .10f, .92f), Gilt, round: .08f)
                .Part().Box(new(x, .27f, .98f), new(.56f, .06f, .70f), Plush, round: .06f).Part().Ball(new(x, .34f, 1.48f), .09f, Gilt);
        }
    }, size: 96);
}
