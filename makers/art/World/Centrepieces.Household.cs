namespace Art.World;

/// <summary>Things of a household that are higher than a man.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Household() =>
    [
        ("wake_wreath", WakeWreath()), ("hat_house", HatHouse()), ("standing_gown", StandingGown()), ("tray_tower", TrayTower()),
        ("great_umbrella", GreatUmbrella()), ("burnt_bulb", BurntBulb()), ("late_husband", LateHusband()),
        ("broken_trays", BrokenTrays().Centred()), ("parish_register", ParishRegister()),
    ];

    static Sprite WakeWreath() => Prop(m =>
    {
        Material leaf = new(Palette.Leaf, Lift: -.06f),
            lily = new(Palette.Pale, Gloss: .1f, Lift: .10f),
            heart = new(Palette.Gold, Lift: .06f),
            ribbon = new(Palette.Violet, Gloss: .2f, Lift: .04f);
        foreach (float x in (float[])[-.62f, .62f]) m.Part().Limb(new(x, -.22f, 0), new(x * .24f, .12f, 2.7f), .055f, .045f, Oak);
        m.Part().Limb(new(0, .7f, 0), new(0, .12f, 2.6f), .05f, .045f, Oak).Part().Box(new(0, -.14f, .62f), new(1.2f, .16f, .08f), Oak, round: .01f);
        for (int i = 0; i < 34; i++)
        {
            float a = i * PI / 17, far = 1.02f + .13f * (i % 3 - 1);
            Vector3 at = new(Sin(a) * far, -.16f, 1.72f + Cos(a) * far);
            m.Part(.02f).Limb(at, at + new Vector3(Sin(a + .5f) * .26f, -.04f, Cos(a + .5f) * .26f), .10f, .03f, leaf)
                .Limb(at, at + new Vector3(Sin(a - .7f) * .24f, .02f, Cos(a - .7f) * .24f), .10f, .03f, leaf);
        }
        for (int i = 0; i < 13; i++) // lilies
        {
            float a = i * PI * 2 / 13 + .2f;
            Vector3 at = new(Sin(a) * 1.0f, -.30f, 1.72f + Cos(a) * 1.0f);
            m.Part(.02f);
            for (int k = 0; k < 5; k++) m.Limb(at, at + new Vector3(Sin(k * PI * .4f + i) * .19f, -.03f, Cos(k * PI * .4f + i) * .19f), .06f, .03f, lily);
            m.Part().Ball(at + new Vector3(0, -.08f, 0), .05f, heart);
        }
        m.At(Frame.World.Move(0, -.42f, 1.74f).Turn(roll: .29f)).Part().Box(default, new(2.24f, .05f, .34f), ribbon, round: .02f).At(Frame.World);
        for (int i = 0; i < 8; i++) m.Mark(new(-.74f + .21f * i, -.50f, 1.96f - .0625f * i), Palette.Gold[4], i % 3 == 2 ? 2 : 4, 3);
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Limb(new(side * .08f, -.40f, .66f), new(side * .34f, -.44f, .06f), .11f, .09f, ribbon);
        m.Part(.03f).Blob(new(-.13f, -.44f, .74f), new(.18f, .07f, .12f), ribbon).Blob(new(.13f, -.44f, .74f), new(.18f, .07f, .12f), ribbon);
    }, size: 224);

    /// <summary>Draws a top hat with a door and windows.</summary>
    static Sprite HatHouse() => Prop(m =>
    {
        Material silk = new(Palette.Night, Gloss: .35f, Lift: -.06f, Grain: p => .03f * Sin(p.Z * 60)),
            band = new(Palette.Blood, Gloss: .2f, Lift: -.04f),
            light = new(Palette.Gold, Glow: 1, Lift: .24f);
        m.At(Frame.World.Turn(roll: .07f)).Part(.05f).Cone(new(0, 0, .10f), new(0, 0, .20f), 1.56f, 1.62f, silk, flat: .82f, round: .05f)
            .Part(.10f).Cone(new(0, 0, .16f), new(0, 0, 1.3f), 1.04f, .94f, silk, flat: .88f, .03f).Cone(new(0, 0, 1.3f), new(0, 0, 2.36f), .94f, 1.16f, silk, flat: .88f, .05f);
        m.Part().Cone(new(0, 0, .24f), new(0, 0, .62f), 1.06f, 1.03f, band, flat: .88f, round: .02f)
            .Part(.03f).Blob(new(0, 0, 2.40f), new(1.0f, .88f, .05f), new Material(Palette.Night, Lift: -.20f));
        m.Part().Limb(new(.5f, .2f, 2.3f), new(.52f, .2f, 2.86f), .11f, .11f, Iron).Part().Cone(new(.52f, .2f, 2.84f), new(.52f, .2f, 2.98f), .20f, .06f, Iron);
        m.Part().Box(new(-.12f, -.92f, .60f), new(.62f, .10f, .92f), Oak, round: .05f).Part().Box(new(-.12f, -.97f, .56f), new(.46f, .06f, .80f), light, round: .04f)
            .Part().Box(new(.20f, -1.08f, .56f), new(.07f, .32f, .82f), Oak, round: .01f).Part().Ball(new(.24f, -1.18f, .54f), .04f, Brass);
        foreach (var (x, z) in ((float, float)[])[(-.44f, 1.62f), (.40f, 1.50f)])
        {
            m.Part().Cone(new(x, -.74f, z), new(x, -.90f, z), .23f, .23f, Brass).Part().Cone(new(x, -.88f, z), new(x, -.93f, z), .17f, .17f, light)
                .Part().Limb(new(x - .17f, -.95f, z), new(x + .17f, -.95f, z), .018f, .018f, Iron).Limb(new(x, -.95f, z - .17f), new(x, -.95f, z + .17f), .018f, .018f, Iron);
        }
        m.Part(.02f).Blob(new(.40f, -.95f, 1.46f), new(.07f, .02f, .08f), Dark).Blob(new(.40f, -.95f, 1.38f), new(.11f, .02f, .05f), Dark); // somebody is in
        m.At(Frame.World).Part().Box(new(-.14f, -1.42f, .04f), new(.56f, .26f, .07f), new Material(Palette.Leather, Lift: -.06f), round: .02f)
            .Part().Cone(new(-.72f, -1.26f, 0), new(-.72f, -1.26f, .26f), .05f, .07f, new Material(Palette.Bone, Gloss: .3f))
            .Part().Cone(new(-.90f, -1.18f, 0), new(-.90f, -1.18f, .26f), .05f, .07f, new Material(Palette.Bone, Gloss: .3f));
    }, size: 224);

    /// <summary>Draws a ball gown that stands without anybody in it, and holds up a mask.</summary>
    static Sprite StandingGown() => Prop(m =>
    {
        Material satin = new(Palette.Gold, Gloss: .3f, Lift: -.02f, Grain: p => .08f * Sin(Atan2(p.Y, p.X) * 17)),
            deep = new(Palette.Gold, Gloss: .2f, Lift: -.16f, Grain: p => .10f * Sin(Atan2(p.Y, p.X) * 23)),
            lace = new(Palette.Bone, Lift: .04f),
            velvet = new(Palette.Night, Gloss: .2f, Lift: -.14f),
            mask = new(Palette.Pale, Gloss: .3f, Glow: .25f, Lift: .14f);
        for (int i = 0; i < 4; i++)
        {
            float low = .02f + .30f * i, r = 1.24f - .24f * i;
            m.Part(.02f).Cone(new(0, 0, low), new(0, 0, low + .40f), r, r - .30f, i % 2 == 0 ? satin : deep, flat: .86f, round: .03f);
            for (int k = 0; k < 13; k++)
            {
                float a = PI * (k + .5f) / 13;
                m.Part().Blob(new(-r * Cos(a), -.86f * r * Sin(a), low + .03f), new(r * .11f, .05f, .06f), lace);
            }
        }
        m.Part(.06f).Cone(new(0, 0, 1.20f), new(0, 0, 1.48f), .44f, .24f, satin, flat: .8f, .03f).Cone(new(0, 0, 1.46f), new(0, 0, 1.98f), .24f, .40f, satin, flat: .72f, .03f);
        // empty clothes
        m.Part().Box(new(0, -.27f, 1.70f), new(.05f, .06f, .48f), velvet, round: .01f).Part().Cone(new(0, 0, 1.44f), new(0, 0, 1.52f), .27f, .27f, velvet, flat: .8f)
            .Part().Blob(new(0, -.02f, 1.99f), new(.34f, .22f, .04f), new Material(Palette.Night, Lift: -1));
        foreach (int side in (int[])[-1, 1])
            m.Part(.05f).Blob(new(side * .52f, 0, 1.90f), new(.24f, .22f, .22f), deep)
                .Part(.02f).Cone(new(side * .56f, -.02f, 1.70f), new(side * .55f, -.01f, 1.76f), .13f, .15f, lace);
        m.Part(.03f).Limb(new(-.58f, -.03f, 1.72f), new(-.84f, -.20f, 1.30f), .085f, .075f, velvet).Limb(new(-.84f, -.20f, 1.30f), new(-1.06f, -.40f, 1.44f), .075f, .06f, velvet)
            .Part(.02f).Limb(new(-1.06f, -.40f, 1.44f), new(-1.24f, -.46f, 1.38f), .07f, .03f, velvet);
        // an arm that holds up the mask
        m.Part(.03f).Limb(new(.58f, -.03f, 1.72f), new(.98f, -.24f, 1.50f), .085f, .075f, velvet).Limb(new(.98f, -.24f, 1.50f), new(1.0f, -.40f, 2.02f), .075f, .06f, velvet)
            .Part(.02f).Ball(new(.99f, -.40f, 2.06f), .08f, velvet);
        m.Part().Limb(new(1.0f, -.42f, 1.90f), new(.86f, -.40f, 2.40f), .022f, .022f, Brass)
            .Part(.05f).Blob(new(.66f, -.36f, 2.56f), new(.29f, .12f, .37f), mask).Limb(new(.66f, -.46f, 2.62f), new(.66f, -.52f, 2.46f), .035f, .05f, mask);
        m.Mark(new(.54f, -.54f, 2.62f), Palette.Ink, 3, 2).Mark(new(.79f, -.54f, 2.62f), Palette.Ink, 3, 2).Mark(new(.66f, -.54f, 2.34f), Palette.Blood[3], 3, 1);
        for (int i = 0; i < 5; i++)
            m.Part(.01f).Limb(new(.66f + .27f * Sin((i - 2) * .42f), -.32f, 2.56f + .34f * Cos((i - 2) * .42f)),
                new(.66f + .42f * Sin((i - 2) * .42f), -.32f, 2.56f + (i % 2 == 0 ? .60f : .50f) * Cos((i - 2) * .42f)), .045f, .012f, Brass);
    }, size: 224);

    /// <summary>Draws a tower of breakfast trays.</summary>
    static Sprite TrayTower() => Prop(m =>
    {
        Material silver = new(Palette.Steel, Gloss: .5f, Lift: .0f),
            china = new(Palette.Bone, Gloss: .4f, Lift: .04f),
            blue = new(Palette.Frost, Gloss: .3f, Lift: -.06f),
            toast = new(Palette.Khaki, Lift: .02f),
            jam = new(Palette.Blood, Gloss: .4f, Lift: .06f);
        Workshop.Legs(m, .62f, .30f, .66f, Oak, thick: .045f);
        m.Part().Box(new(0, 0, .70f), new(1.5f, .84f, .08f), Oak, round: .02f).Part().Box(new(0, 0, .26f), new(1.4f, .76f, .06f), Oak, round: .02f)
            .Part(.03f).Cone(new(-.3f, 0, .29f), new(-.3f, 0, .5f), .24f, .18f, china).Part(.03f).Cone(new(.3f, 0, .29f), new(.3f, 0, .42f), .20f, .26f, blue);
        float z = .76f, x = 0;
        for (int i = 0; i < 6; i++)
        {
            x = .17f * Sin(i * 1.1f) + .05f * i;
            float r = .70f - .045f * i;
            m.Part(.01f).Cone(new(x, 0, z), new(x, 0, z + .035f), r * .94f, r, silver, .7f, .01f).Cone(new(x, 0, z + .03f), new(x, 0, z + .06f), r, r * 1.03f, silver, .7f, .01f);
            z += .06f;
            if (i % 3 == 0) m.Part(.03f).Blob(new(x, 0, z + .03f), new(r * .60f, r * .44f, .38f), silver).Part().Ball(new(x, 0, z + .42f), .045f, Brass); // under a cover
            else
                foreach (var (k, at) in ((float[])[-.55f, 0, .55f]).Index())
                {
                    Vector3 foot = new(x + at * r, -.12f * (k % 2 * 2 - 1), z);
                    if ((i + k) % 4 == 2)
                        m.Part().Box(foot + new Vector3(0, 0, .13f), new(.24f, .12f, .22f), toast, round: .04f)
                            .Part().Box(foot + new Vector3(0, 0, .25f), new(.20f, .11f, .05f), jam, round: .02f);
                    else m.Part(.01f).Cone(foot, foot + new Vector3(0, 0, .34f), .12f, .20f, k == 1 ? blue : china)
                        .Part().Tube([foot + new Vector3(.14f, -.02f, .24f), foot + new Vector3(.24f, -.02f, .18f), foot + new Vector3(.13f, -.02f, .08f)], .022f, .022f, china);
                }
            z += .44f;
        }
        m.Part(.03f).Blob(new(x, 0, z + .16f), new(.24f, .20f, .20f), china).Limb(new(x + .2f, 0, z + .12f), new(x + .40f, 0, z + .28f), .05f, .03f, china)
            .Part().Ball(new(x, 0, z + .38f), .045f, blue).Part().Tube([new(x - .20f, 0, z + .26f), new(x - .36f, 0, z + .18f), new(x - .20f, 0, z + .04f)], .025f, .025f, china);
    }, size: 256);

    static Sprite GreatUmbrella() => Prop(m =>
    {
        Material cloth = new(Palette.Violet, Gloss: .1f, Lift: -.16f),
            dark = new(Palette.Violet, Gloss: .1f, Lift: -.26f),
            rib = new(Palette.Steel, Gloss: .4f, Lift: .06f),
            cane = new(Palette.Leather, Gloss: .4f, Lift: .06f),
            light = new(Palette.Gold, Glow: 1, Lift: .24f);
        Vector3 crown = new(.25f, 1.0f, 1.20f);
        Vector3 Tip(float i) => new(-.12f + 1.72f * Sin(i * PI / 4 + .2f), -.22f + .16f * Cos(i * PI / 4 + .2f), 1.42f + 1.36f * Cos(i * PI / 4 + .2f));
        for (int i = 0; i < 8; i++)
        {
            Vector3 a = Tip(i), b = Tip(i + 1), hem = Lerp((a + b) / 2, crown, .13f);
            m.Part().SkinWorld(crown, a, hem, i % 2 == 0 ? cloth : dark, thick: .03f).SkinWorld(crown, hem, b, i % 2 == 0 ? cloth : dark, thick: .03f);
            m.Part().Limb(crown, a, .030f, .024f, rib).Part().Ball(a, .05f, Brass);
        }
        m.Part().Limb(crown, new(-.62f, -1.0f, .20f), .055f, .055f, rib)
            .Part(.02f)
            .Tube([new(-.46f, -.76f, .36f), new(-.74f, -1.16f, .12f), new(-.92f, -1.24f, .10f), new(-1.08f, -1.14f, .10f), new(-1.04f, -.98f, .10f)], .095f, .085f, cane);
        // a pillow, a blanket
        m.Part(.04f).Blob(new(.72f, -.30f, .16f), new(.42f, .26f, .14f), new Material(Palette.Pale, Lift: -.04f))
            .Part(.04f).Blob(new(.62f, -.46f, .10f), new(.50f, .20f, .09f), new Material(Palette.Blood, Lift: -.06f));
        m.Part().Cone(new(.02f, -.46f, 0), new(.02f, -.46f, .07f), .14f, .14f, Iron).Part().Cone(new(.02f, -.46f, .07f), new(.02f, -.46f, .30f), .10f, .10f, light)
            .Part().Cone(new(.02f, -.46f, .30f), new(.02f, -.46f, .40f), .14f, .05f, Iron);
    }, size: 224);

    /// <summary>Draws a burnt light bulb with a large moth on it.</summary>
    static Sprite BurntBulb() => Prop(m =>
    {
        Material soot = new(Palette.Ooze, Gloss: .75f, Lift: -.06f, Grain: p => Surface.Noise(p.X * 10 + 90, p.Z * 10 + 90, 9, 3) > .6f ? -.10f : 0),
            wing = new(Palette.Bone, Lift: -.06f, Grain: p => Surface.Noise(p.X * 26 + 90, p.Z * 26 + 90, 7, 3) > .62f ? -.14f : 0),
            fur = new(Palette.Pale, Lift: .10f),
            ray = new(Palette.Violet, Glow: .9f, Lift: .18f);
        m.Part(.22f).Blob(new(-.40f, 0, 1.02f), new(1.12f, .92f, 1.04f), soot).Limb(new(.3f, 0, .86f), new(1.02f, 0, .62f), .62f, .42f, soot);
        for (int i = 0; i < 5; i++)
            m.Part(.02f).Cone(new(1.10f + .14f * i, 0, .60f - .045f * i), new(1.20f + .14f * i, 0, .57f - .045f * i), .43f - .02f * (i / 4), .43f - .03f * (i / 4), Brass);
        m.Part().Cone(new(1.80f, 0, .38f), new(1.94f, 0, .33f), .26f, .12f, Iron);
        m.Part(.02f).Blob(new(-.52f, -.80f, .84f), new(.36f, .18f, .30f), Dark); // the end where it broke, still bent
        m.Part().Tube([.. Enumerable.Range(0, 10).Select(i => new Vector3(-.80f + .062f * i, -.97f, .80f + (i % 2 == 0 ? .10f : -.04f)))], .026f, .026f, ray);
        for (int i = 0; i < 7; i++)
            m.Part().SkinWorld(new(-1.0f + .2f * i, -1.04f - .08f * (i % 3), .03f), new(-.88f + .2f * i, -1.10f - .08f * (i % 2), .03f),
                new(-.92f + .2f * i, -1.0f - .1f * (i % 2), .12f), new Material(Palette.Ooze, Gloss: .7f, Glow: .1f, Lift: .1f), thick: .012f);
        Vector3 back = new(-.34f, -.26f, 2.08f); // a moth, as large as a cat
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).SkinWorld(back, back + new Vector3(side * .95f, -.10f, .46f), back + new Vector3(side * .84f, -.28f, -.22f), wing, thick: .03f)
                .Part(.02f).SkinWorld(back, back + new Vector3(side * .78f, -.30f, -.16f), back + new Vector3(side * .34f, -.36f, -.46f), wing, thick: .03f);
            m.Mark(back + new Vector3(side * .62f, -.40f, .10f), Palette.Ink, 4, 4).Mark(back + new Vector3(side * .62f, -.42f, .10f), Palette.Violet[4], 2, 2, glow: .6f);
            m.Part()
                .Tube([back + new Vector3(side * .05f, -.1f, .22f), back + new Vector3(side * .20f, -.1f, .46f), back + new Vector3(side * .38f, -.1f, .54f)], .025f, .012f, fur);
        }
        m.Part(.06f).Limb(back + new Vector3(0, -.1f, .16f), back + new Vector3(0, -.34f, -.34f), .14f, .09f, fur).Mark(back + new Vector3(-.05f, -.3f, .20f), Palette.Ink, 2, 2)
            .Mark(back + new Vector3(.07f, -.3f, .20f), Palette.Ink, 2, 2);
    }, size: 224);

    /// <summary>Draws a mounted fish in a gentleman's clothes.</summary>
    static Sprite LateHusband() => Prop(m =>
    {
        Material back = new(Palette.Leaf, Gloss: .3f, Lift: -.02f, Grain: p => Surface.Noise(p.X * 26 + 200, p.Z * 22 + 200, 5, 3) > .70f ? .16f : p.Z < -.10f ? .20f : 0),
            fin = new(Palette.Leather, Gloss: .1f, Lift: .02f, Grain: p => Sin(p.X * 40 + p.Z * 20) > .4f ? -.12f : 0),
            pale = new(Palette.Straw, Gloss: .2f, Lift: .0f);
        m.Part(.04f).Box(new(0, .16f, .62f), new(4.0f, .10f, 1.06f), Oak, round: .16f).Part().Box(new(.1f, .08f, .19f), new(.9f, .06f, .15f), Brass, round: .01f);
        for (int i = 0; i < 3; i++) m.Mark(new(-.20f + .30f * i, .02f, .19f), Palette.Gold[1], 6, 1);
        m.Part(.12f).Blob(new(.1f, 0, .68f), new(1.30f, .20f, .33f), back).Limb(new(1.0f, 0, .68f), new(1.62f, 0, .70f), .22f, .10f, back)
            .Limb(new(-.9f, 0, .70f), new(-1.36f, -.02f, .72f), .27f, .20f, back);
        m.Part(.03f).Limb(new(-1.36f, -.04f, .80f), new(-2.02f, -.06f, .84f), .15f, .07f, back)
            .Part(.03f).Limb(new(-1.30f, -.04f, .60f), new(-1.98f, -.06f, .50f), .13f, .06f, pale);
        for (int i = 0; i < 6; i++)
            m.Part().Limb(new(-1.46f - .09f * i, -.14f, .72f), new(-1.47f - .09f * i, -.15f, .64f), .028f, .008f, Card)
                .Part().Limb(new(-1.42f - .09f * i, -.14f, .56f), new(-1.43f - .09f * i, -.15f, .63f), .026f, .008f, Card);
        m.Part().SkinWorld(new(1.58f, -.02f, .70f), new(2.06f, -.02f, 1.10f), new(1.88f, -.02f, .70f), fin, thick: .03f)
            .SkinWorld(new(1.58f, -.02f, .70f), new(2.06f, -.02f, .30f), new(1.88f, -.02f, .70f), fin, thick: .03f)
            .Part().SkinWorld(new(.86f, -.02f, .92f), new(1.36f, -.02f, .82f), new(1.30f, -.02f, 1.26f), fin, thick: .03f)
            .Part().SkinWorld(new(.92f, -.06f, .46f), new(1.34f, -.06f, .56f), new(1.30f, -.06f, .16f), fin, thick: .03f)
            .Part().SkinWorld(new(-.56f, -.20f, .52f), new(-.10f, -.22f, .44f), new(-.16f, -.24f, .20f), fin, thick: .03f);
        m.Part().Ball(new(-1.28f, -.20f, .84f), .075f, new Material(Palette.Gold, Gloss: .6f, Glow: .5f, Lift: .1f)).Mark(new(-1.27f, -.32f, .84f), Palette.Ink, 2, 2);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Limb(new(-.92f, -.27f, .40f), new(-.92f + side * .24f, -.27f, .40f + .03f * side), .04f, .13f, new Material(Palette.Blood, Gloss: .2f, Lift: .06f));
        m.Part().Ball(new(-.92f, -.31f, .40f), .06f, new Material(Palette.Blood, Lift: -.06f))
            .Part(.02f).Cone(new(-1.02f, -.02f, 1.02f), new(-1.0f, -.02f, 1.06f), .30f, .29f, new Material(Palette.Night, Gloss: .3f, Lift: -.04f))
            .Part().Cone(new(-1.0f, -.02f, 1.04f), new(-.97f, -.02f, 1.42f), .19f, .21f, new Material(Palette.Night, Gloss: .3f, Lift: -.04f));
    }, size: 224, pitch: 8);

    static Sprite BrokenTrays() => Prop(m =>
    {
        Material silver = new(Palette.Steel, Gloss: .2f, Lift: -.26f),
            china = new(Palette.Bone, Gloss: .2f, Lift: -.20f),
            blue = new(Palette.Frost, Gloss: .2f, Lift: -.26f),
            tea = new(Palette.Leather, Gloss: .6f, Lift: -.12f);
        m.Part(.05f).Blob(new(.1f, .2f, 0), new(.95f, .8f, .025f), tea).Blob(new(-.5f, -.7f, 0), new(.5f, .4f, .02f), tea);
        for (int i = 0; i < 7; i++)
        {
            float x = 1.5f * (Surface.Hash(i, 1) - .5f), y = 2.6f * (i / 6f - .5f), r = .58f - .03f * i;
            m.At(Frame.World.Move(x, y, .05f + .05f * Surface.Hash(i, 4)).Turn(roll: .3f * (Surface.Hash(i, 2) - .5f)))
                .Part(.01f).Cone(default, new(0, 0, .04f), r * .92f, r, silver, flat: .72f, .01f).Cone(new(0, 0, .03f), new(0, 0, .07f), r, r * 1.03f, silver, flat: .72f, .01f);
        }
        m.At(Frame.World);
        for (int i = 0; i < 26; i++)
        {
            Vector3 at = new(2.1f * (Surface.Hash(i, 6) - .5f), 3.1f * (Surface.Hash(i, 7) - .5f), .12f);
            float size = .06f + .08f * Surface.Hash(i, 8);
            if (i % 5 == 0) m.Part(.01f).Cone(at, at + new Vector3(.26f, .05f, .04f), .10f, .16f, i % 10 == 0 ? blue : china);
            else m.Part().SkinWorld(at, at + new Vector3(size * 2, size, 0), at + new Vector3(size * .5f, size * 1.6f, size), i % 3 == 0 ? blue : china, thick: .02f);
        }
    }, size: 224);

    static Sprite ParishRegister() => Prop(m =>
    {
        Material hide = new(Palette.Blood, Gloss: .15f, Lift: -.10f),
            page = new(Palette.Bone, Glow: .2f, Lift: .04f),
            feather = new(Palette.Pale, Lift: .14f);
        m.Part().Box(new(0, .1f, .42f), new(2.3f, .94f, .84f), Oak, round: .03f).Part().Box(new(0, .1f, .88f), new(2.5f, 1.08f, .09f), new Material(Palette.Wood, Lift: .0f), .02f);
        for (int i = 0; i < 3; i++)
            m.Part().Box(new(-.74f + .74f * i, -.39f, .44f), new(.56f, .05f, .56f), new Material(Palette.Wood, Lift: -.16f), round: .10f)
                .Part().Box(new(-.74f + .74f * i, -.43f, .44f), new(.06f, .03f, .40f), Brass, round: 0).Box(new(-.74f + .74f * i, -.43f, .52f), new(.24f, .03f, .05f), Brass, 0);
        var open = Frame.World.Move(0, .04f, 1.46f).Turn(pitch: -.62f);
        m.At(open).Part().Box(new(0, 0, -.11f), new(2.74f, 1.60f, .08f), hide, round: .03f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f);
            for (int i = 0; i < 6; i++) m.Box(new(side * (.11f + .21f * i), 0, .0f + .09f * Sin(i * .62f + .3f)), new(.23f, 1.48f, .14f), page, round: .02f);
            for (int row = 0; row < 9; row++)
                m.Mark(new(side * .66f, .58f - .135f * row, .24f), side < 0 && row > 3 ? Palette.Bone[3] : Palette.Ink, side > 0 ? 25 - row * 7 % 5 : 20 - row * 5 % 9, 1);
        }
        m.Part().Box(new(.0f, -.1f, .07f), new(.07f, 1.7f, .03f), new Material(Palette.Blood, Gloss: .2f, Lift: .16f), round: 0).At(Frame.World);
        m.Part().Limb(new(.74f, -.46f, 1.40f), new(1.0f, -.44f, 2.0f), .02f, .02f, Card)
            .Part(.05f).Limb(new(.90f, -.46f, 1.72f), new(1.32f, -.30f, 2.62f), .05f, .10f, feather).Limb(new(1.0f, -.42f, 1.98f), new(1.16f, -.30f, 2.64f), .09f, .05f, feather);
        foreach (var (i, at) in ((Vector3[])[new(-1.3f, -.4f, .82f), new(-1.42f, -.5f, .62f), new(-1.5f, -.54f, .40f), new(-1.54f, -.56f, .2f), new(-1.46f, -.62f, .06f),
                new(-1.28f, -.66f, .05f)])
            .Index())
            m.Part().Blob(at, i % 2 == 0 ? new(.10f, .04f, .12f) : new(.05f, .08f, .12f), Iron);
        m.Part().Cone(new(1.02f, -.22f, .92f), new(1.02f, -.22f, 1.08f), .12f, .09f, Dark);
    }, size: 224);
}
