namespace Art.Things;

/// <summary>
/// Shapes that many things share: guns, blades, bottles, clothes. All stand upright, X to the right, Z up and Y away from the viewer, about one unit large, seen
/// nearly from the front.
/// </summary>
static class Forms
{
    public static readonly Material Steel = new(Palette.Steel, Gloss: .4f), Iron = new(Palette.Steel, Gloss: .2f, Glow: 0, Lift: -.05f), Silver = new(Palette.Steel, .5f, 0, .14f),
        Brass = new(Palette.Gold, Gloss: .35f), Bronze = new(Palette.Gold, Gloss: .2f, Glow: 0, Lift: -.2f),
        Wood = Palette.Wood, Leather = Palette.Leather, Black = new(Palette.Night, .25f, 0, -.06f), Paper = new(Palette.Bone, 0, 0, .06f), White = new(Palette.Pale, 0, 0, .12f),
        Glass = new(Palette.Frost, Gloss: .6f, Glow: 0, Lift: -.14f), Fire = new(Palette.Flame, Gloss: 0, Glow: 1, Lift: .1f);

    public static Material Lit(Ramp ramp) => new(ramp, Gloss: 0, Glow: 1, Lift: .08f);
    public static Material Wet(Ramp ramp) => new(ramp, Gloss: .5f, Glow: .15f, Lift: .04f);

    /// <summary>Lays what is drawn next from the lower left to the upper right.</summary>
    public static Model Slant(this Model m, float roll = -.78f)
    {
        m.Slant = roll;
        return m.At(Frame.World.Turn(roll: roll));
    }

    public static Model Pistol(this Model m, Material metal, Material grip, float length = .45f, float thick = .06f) =>
        m.Slant(-.4f).Part().Limb(V(-.22f, 0, -.02f), V(-.32f, 0, -.34f), .09f, .10f, grip).Part(.02f).Box(V(-.10f, 0, .08f), V(.34f, .12f, .18f), metal, round: .03f)
            .Part().Limb(V(.02f, 0, .12f), V(length, 0, .12f), thick, thick * .9f, metal).Part().Cone(V(-.16f, 0, .06f), V(.03f, 0, .06f), .12f, .12f, metal);

    public static Model LongGun(this Model m, Material metal, Material stock, float length = .58f, int barrels = 1, float thick = .05f)
    {
        m.Slant().Part(.02f).Limb(V(-.60f, 0, -.14f), V(-.18f, 0, .02f), .12f, .07f, stock);
        for (int i = 0; i < barrels; i++) m.Part().Limb(V(-.22f, -.05f * i, .07f - .09f * i), V(length, -.05f * i, .09f - .09f * i), thick, thick, metal);
        return m.Part().Limb(V(-.02f, -.08f, -.05f), V(.22f, -.08f, -.03f), .06f, .06f, stock);
    }

    public static Model DrumMagazine(this Model m, Material metal) => m.Part().Cone(V(.04f, .02f, -.16f), V(.04f, -.10f, -.16f), .17f, .17f, metal);

    public static Model Blade(this Model m, Material metal, Material grip, float length = .6f, float width = .07f, Material? guard = null)
    {
        m.Slant().Part().Limb(V(-.10f, 0, 0), V(length, 0, 0), width, .014f, metal).Part().Limb(V(-.16f, 0, 0), V(-.46f, 0, 0), .055f, .065f, grip);
        return guard == null ? m : m.Part().Limb(V(-.12f, 0, -.17f), V(-.12f, 0, .17f), .045f, .045f, guard);
    }

    public static Model Bottle(this Model m, Ramp liquid, float width = .2f, float height = .44f, Material? cork = null) =>
        m.Part(.04f).Cone(V(0, 0, -.42f), V(0, 0, -.42f + height), width, width, Wet(liquid), flat: 1, round: .04f).Cone(V(0, 0, -.42f + height), V(0, 0, .28f), .09f, .07f, Glass)
            .Part().Cone(V(0, 0, .27f), V(0, 0, .40f), .08f, .09f, cork ?? Wood);

    public static Model Jar(this Model m, Material inside, Material? lid = null) =>
        m.Part().Cone(V(0, 0, -.40f), V(0, 0, .16f), .26f, .26f, inside, flat: 1, round: .05f).Part().Cone(V(0, 0, .17f), V(0, 0, .24f), .22f, .22f, Glass)
            .Part().Cone(V(0, 0, .24f), V(0, 0, .36f), .25f, .25f, lid ?? Steel);

    public static Model Candle(this Model m, Material wax, float height = .5f, float width = .13f, Ramp? flame = null) =>
        m.Part(.03f).Cone(V(0, 0, -.42f), V(0, 0, -.42f + height), width, width * .92f, wax, flat: 1, round: .03f).Ball(V(width, -.03f, -.5f + height), .05f, wax)
            .Part(.05f).Ball(V(0, 0, -.28f + height), .09f, Lit(flame ?? Palette.Flame))
                .Limb(V(0, 0, -.28f + height), V(.02f, 0, -.06f + height), .07f, .012f, Lit(flame ?? Palette.Flame));

    public static Model Book(this Model m, Material cover, Material? sign = null)
    {
        m.At(Frame.World.Turn(yaw: .35f, roll: .16f)).Part().Box(V(.02f, .02f, 0), V(.56f, .16f, .72f), Paper, .01f).Part().Box(V(0, -.08f, 0), V(.60f, .06f, .78f), cover, .02f);
        return sign == null ? m : m.Part().Cone(V(.02f, -.10f, .03f), V(.02f, -.15f, .03f), .15f, .15f, sign);
    }

    public static Model Case(this Model m, Material side, float width = .7f, float height = .46f, Material? band = null)
    {
        m.At(Frame.World.Turn(yaw: .3f)).Part().Box(V(0, 0, -.08f), V(width, .34f, height), side, round: .03f);
        return band == null ? m : m.Part().Box(V(0, -.18f, -.08f), V(width * .32f, .04f, height * .5f), band, round: .01f);
    }

    public static Model Note(this Model m, Material? paper = null, int lines = 4)
    {
        m.At(Frame.World.Turn(roll: .14f)).Part().Box(V(0, 0, 0), V(.56f, .05f, .76f), paper ?? Paper, round: .01f);
        for (int i = 0; i < lines; i++) m.Mark(V(-.12f + .02f * (i % 2), -.05f, .22f - .13f * i), Palette.Bone[1], 6 - i % 2, 1);
        return m;
    }

    public static Model Hat(this Model m, Material felt, Material band, float crown = .34f, float brim = .44f) =>
        m.At(Frame.World.Turn(pitch: -.25f)).Part(.02f).Cone(V(0, 0, -.22f), V(0, 0, -.16f), brim, brim, felt)
            .Part(.04f).Cone(V(0, 0, -.16f), V(0, 0, -.16f + crown), .26f, .24f, felt, flat: 1, round: .05f).Part().Cone(V(0, 0, -.13f), V(0, 0, -.05f), .28f, .275f, band);

    public static Model Cap(this Model m, Material cloth, Material peak, Material? badge = null)
    {
        m.Part(.03f).Blob(V(0, 0, .06f), V(.38f, .34f, .24f), cloth).Part().Cone(V(0, 0, -.16f), V(0, 0, -.02f), .36f, .36f, cloth)
            .Part().Blob(V(0, -.30f, -.18f), V(.30f, .22f, .06f), peak);
        return badge == null ? m : m.Part().Ball(V(0, -.36f, .06f), .10f, badge);
    }

    public static Model Helmet(this Model m, Material shell, Material trim) =>
        m.Part(.03f).Blob(V(0, 0, .06f), V(.38f, .36f, .36f), shell).Part().Cone(V(0, 0, -.22f), V(0, 0, -.12f), .44f, .40f, trim);

    /// <summary>Draws a coat that hangs, with its sleeves a little away from the body.</summary>
    public static Model Coat(this Model m, Material cloth, Material? lining = null, float length = .86f, Material? buttons = null)
    {
        float hem = .42f - length;
        m.Part(.05f).Cone(V(0, 0, .38f), V(0, 0, .02f), .22f, .20f, cloth, flat: .6f, round: .05f).Cone(V(0, 0, .04f), V(0, 0, hem), .20f, .30f, cloth, flat: .6f, round: .03f);
        foreach (float s in (float[])[-1, 1]) m.Part(.03f).Limb(V(s * .22f, 0, .32f), V(s * .40f, -.02f, -.10f), .10f, .08f, cloth);
        m.Part().Limb(V(-.12f, -.10f, .40f), V(0, -.16f, .14f), .05f, .03f, lining ?? cloth).Limb(V(.12f, -.10f, .40f), V(0, -.16f, .14f), .05f, .03f, lining ?? cloth);
        if (buttons != null)
            for (int i = 0; i < 3; i++) m.Part().Ball(V(.03f, -.17f, .06f - .14f * i), .04f, buttons);
        return m;
    }

    public static Model Vest(this Model m, Material cloth, Material buttons)
    {
        m.Part(.05f).Cone(V(0, 0, .34f), V(0, 0, -.30f), .26f, .27f, cloth, flat: .6f, round: .05f)
            .Part().Limb(V(-.14f, -.12f, .36f), V(0, -.18f, .10f), .06f, .03f, Paper).Limb(V(.14f, -.12f, .36f), V(0, -.18f, .10f), .06f, .03f, Paper);
        for (int i = 0; i < 3; i++) m.Part().Ball(V(.02f, -.18f, .02f - .13f * i), .045f, buttons);
        return m;
    }

    public static Model Boots(this Model m, Material leather, Material sole, float shaft = .5f)
    {
        foreach (float x in (float[])[.16f, -.20f])
            m.Part(.05f).Cone(V(x, -x * .3f, -.28f), V(x, -x * .3f, -.28f + shaft), .12f, .14f, leather).Limb(V(x, -.02f, -.30f), V(x + .16f, -.14f, -.32f), .11f, .10f, leather)
                .Part().Limb(V(x - .04f, -.04f, -.42f), V(x + .18f, -.14f, -.42f), .08f, .08f, sole);
        return m;
    }

    public static Model Trousers(this Model m, Material cloth, Material belt)
    {
        m.Part().Cone(V(0, 0, .40f), V(0, 0, .32f), .23f, .24f, belt, flat: .6f).Part(.04f).Cone(V(0, 0, .32f), V(0, 0, .10f), .24f, .27f, cloth, flat: .6f);
        foreach (float s in (float[])[-1, 1]) m.Part(.02f).Cone(V(s * .13f, 0, .14f), V(s * .17f, 0, -.44f), .13f, .11f, cloth, flat: .8f);
        return m;
    }

    /// <summary>Draws a chain for something small.</summary>
    public static Model Chain(this Model m, Material? chain = null) =>
        m.Part().Limb(V(-.28f, .04f, .44f), V(-.03f, .02f, .10f), .028f, .028f, chain ?? Brass).Limb(V(.28f, .04f, .44f), V(.03f, .02f, .10f), .028f, .028f, chain ?? Brass).Part();

    public static Model Disc(this Model m, Material metal, float radius = .28f, float z = -.08f) => m.Part().Cone(V(0, .05f, z), V(0, -.05f, z), radius, radius, metal);

    public static Model Ring(this Model m, Material metal, float radius = .26f, float z = -.06f, float thick = .05f)
    {
        for (int i = 0; i < 12; i++)
        {
            float a = i * Tau / 12, b = (i + 1) * Tau / 12;
            m.Limb(V(radius * Cos(a), 0, z + radius * Sin(a)), V(radius * Cos(b), 0, z + radius * Sin(b)), thick, thick, metal);
        }
        return m;
    }

    public static Model Tin(this Model m, Material metal, Material label, float radius = .3f, float height = .3f) =>
        m.Part().Cone(V(0, 0, -.30f), V(0, 0, -.30f + height), radius, radius, metal).Part().Cone(V(0, 0, -.24f), V(0, 0, -.36f + height), radius + .015f, radius + .015f, label);

    public static Model Bones(this Model m, params (Vector3 From, Vector3 To, float Thick)[] bones)
    {
        foreach (var (from, to, thick) in bones)
            m.Part(.03f).Limb(from, to, thick, thick, Palette.Bone).Ball(from, thick * 1.5f, Palette.Bone).Ball(to, thick * 1.4f, Palette.Bone);
        return m;
    }

    /// <summary>Draws a burning wick.</summary>
    public static Model Fuse(this Model m, Vector3 at) => m.Part().Limb(at, at + V(.10f, 0, .14f), .03f, .025f, Leather).Part().Ball(at + V(.12f, 0, .18f), .07f, Fire);
}
