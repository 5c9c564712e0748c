namespace Art.World;

/// <summary>Things that others have brought into the tomb.</summary>
public static partial class TombThings
{
    static (string, Sprite)[] Finds() =>
    [
        ("mortar_trough", Prop(Trough)), ("paper_nest", Prop(Nest, size: 160)), ("survey_table", Prop(m => SurveyTable(m, hasTheodolite: true), size: 224)),
        ("survey_table_bare", Prop(m => SurveyTable(m, hasTheodolite: false), size: 224)), ("ladys_boots", Prop(Boots, size: 64)), ("stores_grave", Prop(Grave, size: 160)),
        ("stone_basin", Prop(Basin, size: 160)), ("great_sphinx", Large(Sphinx, 46, 448)), ("lamp_rack", Prop(LampRack, size: 160)),
        ("lamp_stall", Prop(m => LampStall(m, isOpen: true), size: 160)), ("lamp_stall_shut", Prop(m => LampStall(m, isOpen: false), size: 160)),
        .. Walls(),
    ];

    /// <summary>Gives a tile more pixels, for statues that are larger than life.</summary>
    static Sprite Large(Action<Model> build, float scale, int size)
    {
        var m = new Model();
        build(m);
        return new Renderer(36, scale) { GroundShade = .08f }.Render(m, size, size, size / 2, size * 3 / 4).Trim();
    }

    static void Trough(Model m)
    {
        m.Part().Box(new(0, 0, .22f), new(1.24f, .52f, .40f), Cedar, .03f).Part().Box(new(0, 0, .42f), new(1.10f, .40f, .04f), new Material(Palette.Stone, .3f, Lift: .24f), .01f)
            .Part(.04f).Blob(new(-.2f, .02f, .45f), new(.26f, .12f, .07f), new Material(Palette.Stone, Gloss: .3f, Lift: .30f));
        m.Part().Limb(new(.26f, 0, .48f), new(.50f, -.06f, .74f), .03f, .03f, Cedar).Part().SkinWorld(new(.24f, .08f, .48f), new(.26f, -.12f, .48f), new(.0f, -.04f, .46f),
            new Material(Palette.Steel, Gloss: .5f, Lift: .1f), thick: .02f);
        for (int i = 0; i < 5; i++) m.Part().Box(new(.88f + .05f * (i % 2), -.02f, .08f + (i / 2) * .17f), new(.32f, .22f, .15f), i % 2 == 0 ? Ochre : Faded, round: .02f);
    }

    /// <summary>Draws a nest of chewed paper, and three eggs.</summary>
    static void Nest(Model m)
    {
        m.Part(.10f).Blob(new(0, .04f, .14f), new(1.12f, .62f, .22f), new Material(Palette.Bone, Lift: -.18f));
        for (int i = 0; i < 34; i++)
        {
            float a = i * 2.4f, r = .74f + .30f * Surface.Hash(i, 3), h = .22f + .22f * Surface.Hash(i, 4);
            Vector3 at = new(1.08f * r * Cos(a), .58f * r * Sin(a), h);
            m.Part().SkinWorld(at + new Vector3(-.16f, .02f, -.10f), at + new Vector3(.17f, -.04f, -.03f), at + new Vector3(.04f * Cos(a), .05f, .20f),
                i % 5 == 0 ? Old : i % 7 == 0 ? Ochre : Paper, thick: .015f);
            if (i % 3 == 0) m.Mark(at + new Vector3(0, -.06f, .03f), Palette.Midnight[3], 4, 1);
        }
        m.Part().Blob(new(0, 0, .26f), new(.62f, .30f, .10f), new Material(Palette.Bone, Lift: -.34f));
        foreach (var (x, y) in ((float, float)[])[(-.30f, .06f), (.26f, .08f), (-.02f, -.12f)])
            m.Part().Blob(new(x, y, .46f), new(.21f, .19f, .28f), new Material(Palette.Jade, Gloss: .5f, Glow: .12f, Lift: .02f,
                p => Surface.Noise(p.X * 40 + 90, p.Z * 40 + 90, 5, 6) > .66f ? -.16f : 0));
    }

    static void SurveyTable(Model m, bool hasTheodolite)
    {
        foreach (float x in (float[])[-1.05f, 0, 1.05f]) // three chairs beyond it
        {
            foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x + s * .22f, .78f, 0), new(x + s * .22f, .84f, 1.24f), .035f, .035f, CedarDark);
            m.Part().Box(new(x, .84f, 1.08f), new(.48f, .04f, .30f), new Material(Palette.Canvas, Lift: -.04f), round: .02f);
        }
        foreach (float x in (float[])[-1.36f, 1.36f]) foreach (float y in (float[])[-.34f, .34f]) m.Part().Limb(new(x, y, 0), new(x * .96f, y, .74f), .05f, .045f, CedarDark);
        m.Part().Box(new(0, 0, .78f), new(3.0f, .96f, .08f), Cedar, .02f).Part().Box(new(-.20f, 0, .83f), new(1.7f, .72f, .02f), new Material(Palette.Midnight, Lift: .24f), 0);
        foreach (var (x, y, w, h) in ((float, float, int, int)[])[(-.62f, .16f, 16, 1), (-.62f, -.16f, 16, 1), (-.86f, 0, 1, 9), (-.38f, 0, 1, 9), (.08f, .05f, 9, 1),
                (.10f, -.10f, 13, 1)])
            m.Mark(new(x, y, .85f), Palette.Bone[4], w, h);
        m.Part().Cone(new(-1.20f, .06f, .82f), new(-1.20f, .06f, .90f), .13f, .11f, Brass)
            .Part(.02f).Blob(new(-1.20f, .06f, 1.08f), new(.12f, .11f, .17f), new Material(Palette.Flame, Glow: 1, Lift: .12f))
            .Part().Cone(new(-1.20f, .06f, 1.24f), new(-1.20f, .06f, 1.34f), .13f, .05f, Brass);
        if (hasTheodolite)
            m.Part().Limb(new(.84f, -.16f, .82f), new(.94f, 0, 1.14f), .022f, .022f, Brass).Part().Limb(new(1.10f, -.14f, .82f), new(.96f, 0, 1.14f), .022f, .022f, Brass)
                .Part().Limb(new(.96f, .2f, .82f), new(.95f, 0, 1.14f), .022f, .022f, Brass).Part().Cone(new(.95f, 0, 1.14f), new(.95f, 0, 1.20f), .14f, .14f, Brass)
                .Part().Limb(new(.74f, -.04f, 1.28f), new(1.18f, .04f, 1.36f), .06f, .075f, Brass);
        foreach (float x in (float[])[-.86f, -.1f, .52f]) m.Part().Cone(new(x, -.36f, .82f), new(x, -.36f, .92f), .055f, .07f, Paper);
    }

    static void Boots(Model m)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part(.03f).Limb(new(s * .12f, .04f, .08f), new(s * .12f, .06f, .44f), .075f, .085f, new Material(Palette.Leather, Gloss: .3f, Lift: .06f))
                .Limb(new(s * .12f, .02f, .07f), new(s * .14f, -.14f, .06f), .075f, .055f, new Material(Palette.Leather, Gloss: .3f, Lift: .06f))
                .Mark(new(s * .12f, -.03f, .32f), Palette.Bone[4], 1, 4);
    }

    /// <summary>Draws a grave with gifts on it.</summary>
    static void Grave(Model m)
    {
        Material heap = new(Palette.Sand, Lift: -.06f, Grain: p => (p.X * .3f + p.Y + 9) % .22f < .05f ? -.08f : 0);
        m.Part(.08f).Blob(new(0, -.02f, .02f), new(1.06f, .50f, .28f), heap);
        m.Part(.04f).Box(new(0, .44f, .58f), new(.66f, .16f, 1.04f), Pale, round: .05f).Limb(new(-.14f, .44f, 1.08f), new(.14f, .44f, 1.08f), .17f, .17f, Pale)
            .Part().Box(new(0, .35f, .74f), new(.46f, .02f, .46f), Deep, round: 0);
        for (int i = 0; i < 4; i++) m.Mark(new(0, .32f, .92f - i * .11f), Palette.Ochre[4], 10 - i * 2, 1);
        for (int i = 0; i < 6; i++) // six tins
        {
            float r = .145f - i * .018f, x = -.72f + i * .28f;
            m.Part().Cone(new(x, -.40f, .06f), new(x, -.40f, .06f + r * 2.6f), r, r, i % 2 == 0 ? new Material(Palette.Steel, Gloss: .4f) : Ochre)
                .Part().Cone(new(x, -.40f, .06f + r * 1.0f), new(x, -.40f, .06f + r * 1.7f), r + .012f, r + .012f, Paper);
        }
        m.Part().Cone(new(.0f, .40f, 1.24f), new(.02f, .40f, 1.28f), .24f, .20f, Paper).Part(.02f).Blob(new(.01f, .40f, 1.32f), new(.17f, .15f, .14f), Paper);
    }

    /// <summary>Draws a basin of water.</summary>
    static void Basin(Model m)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .18f), .62f, .52f, Deep, flat: .8f).Part().Cone(new(0, 0, .18f), new(0, 0, .46f), .38f, .46f, Rock, flat: .8f)
            .Part().Cone(new(0, 0, .46f), new(0, 0, .80f), .62f, .92f, Pale, flat: .74f).Part().Cone(new(0, 0, .70f), new(0, 0, .76f), .92f, .94f, Ochre, flat: .74f);
        m.Part().Cone(new(0, 0, .80f), new(0, 0, .82f), .76f, .76f, new Material(Palette.Teal, Gloss: .9f, Glow: .40f, Lift: .10f), flat: .74f);
        m.Mark(new(-.28f, .1f, .84f), Palette.Frost[5], 7, 1, glow: .8f).Mark(new(.2f, -.14f, .84f), Palette.Frost[4], 10, 1, glow: .6f)
            .Mark(new(.34f, .2f, .84f), Palette.Frost[4], 4, 1, glow: .6f);
    }

    /// <summary>Draws a sphinx that fills the nave. Whoever comes in stands between her paws.</summary>
    static void Sphinx(Model m)
    {
        Material stone = new(Palette.Midnight, Lift: .12f, Grain: p => Abs(p.Z + p.Y * .2f + 9) % .46f < .03f ? -.09f : Workshop.Worn(p)),
            shade = new(Palette.Midnight, Lift: .00f, Grain: p => Abs(p.Z + 9) % .46f < .03f ? -.09f : Workshop.Worn(p)),
            face = new(Palette.Midnight, Lift: .26f, Grain: Workshop.Worn),
            cloth = new(Palette.Ochre, Lift: .00f, Grain: p => (p.Z + Abs(p.X) * .25f + 9) % .30f < .14f ? -.30f : Workshop.Worn(p));
        m.Part(.24f).Blob(new(0, 2.2f, 1.0f), new(1.35f, 1.7f, 1.15f), shade).Blob(new(-1.25f, 1.9f, .7f), new(.62f, 1.1f, .95f), shade)
            .Blob(new(1.25f, 1.9f, .7f), new(.62f, 1.1f, .95f), shade);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.14f).Box(new(s * 1.36f, -.9f, .34f), new(.94f, 3.2f, .68f), stone, round: .20f).Blob(new(s * 1.36f, -2.46f, .32f), new(.58f, .46f, .40f), stone)
                .Blob(new(s * 1.20f, .50f, .90f), new(.62f, .66f, .92f), stone);
            for (int i = -1; i <= 1; i++)
                m.Part().Limb(new(s * 1.36f + i * .32f, -2.84f, .40f), new(s * 1.36f + i * .32f, -2.92f, .12f), .045f, .035f, Deep)
                    .Part().Limb(new(s * 1.36f + i * .32f, -2.92f, .08f), new(s * 1.36f + i * .32f, -3.0f, .04f), .07f, .04f, Brass);
            foreach (var (y, w, paint) in ((float, float, Material)[])[(-1.30f, .22f, Ochre), (-1.58f, .12f, Faded), (-1.82f, .12f, Ochre)])
                m.Part().Box(new(s * 1.36f, y, .69f), new(.72f, w, .05f), paint, round: .01f);
        }
        // an inscribed stone between her paws
        m.Part().Box(new(0, -.62f, .62f), new(1.34f, .24f, 1.24f), Deep, round: .03f).Part().Box(new(0, -.76f, .66f), new(1.06f, .04f, 1.0f), Faded, round: .02f);
        for (int i = 0; i < 6; i++) m.Mark(new(.02f * (i % 2), -.80f, 1.06f - i * .15f), Palette.Midnight[1], 32 - 7 * (i % 3), 2);
        m.Part(.20f).Blob(new(0, .30f, 1.50f), new(1.20f, .60f, 1.20f), stone).Part().Cone(new(0, .02f, 1.70f), new(0, .04f, 2.08f), 1.24f, 1.06f, Ochre, flat: .64f)
            .Part().Cone(new(0, .0f, 1.80f), new(0, .0f, 1.94f), 1.22f, 1.16f, new Material(Palette.Midnight, Lift: -.04f), flat: .66f);
        m.Part(.12f).Blob(new(0, .36f, 3.40f), new(1.18f, .70f, 1.06f), cloth).Limb(new(-1.02f, .14f, 3.2f), new(-1.30f, -.06f, 1.92f), .34f, .32f, cloth)
            .Limb(new(1.02f, .14f, 3.2f), new(1.30f, -.06f, 1.92f), .34f, .32f, cloth);
        m.Part(.08f).Blob(new(0, -.10f, 3.06f), new(.74f, .48f, .86f), face).Blob(new(0, -.26f, 2.48f), new(.46f, .30f, .34f), face);
        m.Part(.04f).Blob(new(0, -.56f, 3.00f), new(.15f, .05f, .16f), Deep); // the hole of her nose
        m.Part().Box(new(0, -.38f, 3.78f), new(1.36f, .30f, .15f), Brass, round: .05f).Part(.03f).Limb(new(0, -.56f, 3.76f), new(0, -.70f, 4.12f), .08f, .13f, Brass)
            .Mark(new(0, -.84f, 4.12f), Palette.Blood[4], 2, 2);
        foreach (int s in (int[])[-1, 1])
            m.Mark(new(s * .30f, -.54f, 3.24f), Palette.Midnight[0], 18, 7).Mark(new(s * .30f, -.55f, 3.24f), Palette.Gold[5], 13, 4, glow: .9f)
                .Mark(new(s * .30f, -.56f, 3.24f), Palette.Midnight[0], 4, 4).Mark(new(s * .34f, -.54f, 3.45f), Palette.Midnight[0], 20, 3)
                .Mark(new(s * .60f, -.48f, 3.22f), Palette.Midnight[0], 9, 1);
        m.Mark(new(0, -.60f, 2.64f), Palette.Midnight[1], 24, 2).Mark(new(.27f, -.58f, 2.69f), Palette.Midnight[1], 5, 2).Mark(new(0, -.58f, 2.56f), Palette.Midnight[2], 13, 1)
            .Mark(new(-.46f, -.44f, 2.86f), Palette.Midnight[2], 1, 15).Mark(new(-.42f, -.44f, 2.60f), Palette.Midnight[2], 1, 9);
    }

    static readonly Ramp[] Lights = [Palette.Flame, Palette.Jade, Palette.Frost, Palette.Blood, Palette.Gold, Palette.Violet];

    static void Light(Model m, Vector3 at, int i, float size)
    {
        var glass = new Material(Lights[i % Lights.Length], Glow: .95f, Lift: .14f);
        m.Part().Cone(at - new Vector3(0, 0, .26f) * size, at - new Vector3(0, 0, .18f) * size, .05f * size, .11f * size, Brass);
        if (i % 3 == 0)
            m.Part().Blob(at, new Vector3(.17f, .15f, .17f) * size, glass);
        else if (i % 3 == 1) m.Part().Blob(at, new Vector3(.13f, .12f, .21f) * size, glass);
        else m.Part().Cone(at - new Vector3(0, 0, .16f) * size, at + new Vector3(0, 0, .14f) * size, .10f * size, .16f * size, glass);
        m.Part().Cone(at + new Vector3(0, 0, .15f) * size, at + new Vector3(0, 0, .27f) * size, .13f * size, .03f * size, Brass);
    }

    static void LampRack(Model m)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .86f, .22f, 0), new(s * .82f, .26f, 1.72f), .045f, .04f, CedarDark)
                .Part().Limb(new(s * .86f, -.26f, 0), new(s * .84f, -.2f, .72f), .045f, .04f, CedarDark);
        m.Part().Box(new(0, -.04f, .56f), new(1.84f, .46f, .06f), Cedar, round: .01f).Part().Box(new(0, .20f, 1.10f), new(1.76f, .30f, .06f), Cedar, round: .01f)
            .Part().Limb(new(-.9f, .26f, 1.72f), new(.9f, .26f, 1.72f), .035f, .035f, CedarDark);
        for (int i = 0; i < 5; i++) Light(m, new(-.70f + i * .35f, -.06f, .86f), i, 1);
        for (int i = 0; i < 4; i++) Light(m, new(-.56f + i * .37f, .18f, 1.38f), i * 2 + 1, .92f);
        for (int i = 0; i < 3; i++) Light(m, new(-.6f + i * .6f, -.12f, .26f), i + 4, .9f);
    }

    static void LampStall(Model m, bool isOpen)
    {
        m.Part().Box(new(0, 0, .38f), new(1.84f, .56f, .72f), new Material(Palette.Blood, Lift: -.06f, Grain: p => (p.X + 9) % .3f < .15f ? -.12f : 0), round: .02f)
            .Part().Box(new(0, 0, .76f), new(1.96f, .66f, .06f), Cedar, round: .02f);
        for (int i = 0; i < 11; i++) m.Part().Ball(new(-.92f + i * .184f, -.31f, .60f - .05f * (i % 2)), .035f, Brass);
        if (isOpen)
        {
            Light(m, new(-.80f, .12f, 1.06f), 4, .9f);
            Light(m, new(.80f, .12f, 1.06f), 0, .9f);
            return;
        }
        m.Part(.08f);
        for (int i = 0; i < 6; i++) m.Blob(new(-.75f + i * .3f, .02f, .88f + .07f * (i % 2)), new(.22f, .24f, .16f), new Material(Palette.Midnight, Lift: -.10f));
    }
}
