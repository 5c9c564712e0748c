namespace Art.World;

/// <summary>Landmarks of the works, the market, the square and the well.</summary>
public static partial class Innsmouth
{
    static (string, Sprite)[] Landmarks() =>
        [("twelve_in_oil", TwelveInOil()), ("late_caller", LateCaller()), ("hand_pump", FoundersPump()), ("well_bucket", WellBucket()), ("seized_idol", SeizedIdol()),
            ("arrived_bow", ArrivedBow()), ("great_kipper", GreatKipper()), ("great_trolley", GreatTrolley())];

    /// <summary>Draws an open tin as large as a bed, with men in it.</summary>
    static Sprite TwelveInOil() => Prop(m =>
    {
        Material tin = new(Palette.Steel, Gloss: .45f, Lift: -.06f, Grain: Workshop.Worn),
            oil = new(Palette.Gold, Gloss: .2f, Lift: -.34f),
            paint = new(Palette.Blood, Gloss: .2f, Lift: -.20f);
        foreach (float x in (float[])[-1.7f, 1.7f]) m.Part().Box(new(x, .5f, .14f), new(.34f, 1.5f, .28f), Drift, round: .02f);
        var face = Frame.World.Move(0, -.18f, .26f).Turn(pitch: .80f);
        // the oil and the rim of the tin
        m.At(face).Part().Box(new(0, .10f, 1.02f), new(4.30f, .10f, 2.04f), oil, round: .04f);
        m.Part(.05f).Limb(new(-2.0f, -.06f, .12f), new(2.0f, -.06f, .12f), .14f, .14f, tin).Limb(new(-2.12f, -.06f, .22f), new(-2.12f, -.06f, 1.86f), .14f, .14f, tin)
            .Limb(new(2.12f, -.06f, .22f), new(2.12f, -.06f, 1.86f), .14f, .14f, tin).Limb(new(-2.0f, -.06f, 1.96f), new(2.0f, -.06f, 1.96f), .13f, .13f, tin);
        Ramp[] coats = [Palette.Night, Palette.Leather, Palette.Teal, Palette.Felt, Palette.Violet];
        for (int i = 0; i < 5; i++)
        {
            float x = -1.56f + i * .78f, up = i % 2 == 0 ? 1 : -1;
            Vector3 At(float dx, float along, float y = -.10f) => new(x + dx, y, 1.04f + up * along);
            Material coat = new(coats[i], Gloss: .15f, Lift: -.12f), hat = new(i % 2 == 0 ? Palette.Felt : Palette.Night, Gloss: .1f, Lift: -.02f);
            m.Part(.05f).Limb(At(0, .30f), At(0, -.34f), .27f, .25f, coat).Limb(At(-.25f, .26f, -.14f), At(-.10f, -.10f, -.30f), .09f, .08f, coat)
                .Limb(At(.25f, .26f, -.14f), At(.10f, -.10f, -.30f), .09f, .08f, coat);
            m.Part(.02f).Ball(At(0, -.08f, -.38f), .08f, Palette.Pale); // folded hands
            m.Part(.02f).Ball(At(0, .58f), .17f, Palette.Pale).Part().Limb(At(-.20f, .68f, -.22f), At(.20f, .68f, -.22f), .055f, .055f, hat)
                .Part(.02f).Blob(At(0, .76f, -.16f), new(.16f, .14f, .13f), hat);
            foreach (int s in (int[])[-1, 1]) m
                .Part(.02f).Limb(At(s * .11f, -.56f), At(s * .11f, -.76f, -.24f), .09f, .10f, new Material(Palette.Leather, Gloss: .5f, Lift: -.04f));
        }
        m.Part().Limb(new(-1.98f, -.16f, 2.22f), new(1.98f, -.16f, 2.22f), .23f, .23f, paint) // the lid, rolled up
            .Part().Limb(new(-1.90f, -.34f, 2.12f), new(1.90f, -.34f, 2.12f), .05f, .05f, Gold);
        // the key that has rolled the lid up
        m.Part().Limb(new(1.9f, -.16f, 2.22f), new(2.40f, -.16f, 2.22f), .06f, .06f, Brass)
            .Part().TubeWorld([.. Enumerable.Range(0, 13).Select(i => face.Point(new(2.56f + .17f * Cos(i * PI / 6), -.16f, 2.22f + .27f * Sin(i * PI / 6))))], .06f, .06f, Brass);
    }, size: 224);

    /// <summary>Draws a deep-sea fish with its lantern lit, and a pair of boots before its mouth.</summary>
    static Sprite LateCaller() => Prop(m =>
    {
        Material hide = new(Palette.Ooze, Gloss: .25f, Lift: -.08f, Grain: p => Surface.Noise(p.X * 18 + 200, p.Z * 18 + p.Y * 12 + 200, 5, 4) > .72f ? -.12f : 0),
            belly = new(Palette.Corpse, Gloss: .3f, Lift: -.06f),
            gum = new(Palette.Blood, Gloss: .2f, Lift: -.30f),
            tooth = new(Palette.Bone, Gloss: .3f, Lift: .06f);
        // the body
        m.Part(.16f).Blob(new(.25f, .25f, 1.00f), new(1.70f, .92f, .98f), hide).Blob(new(-.70f, .15f, 1.34f), new(1.00f, .80f, .66f), hide)
            .Limb(new(1.5f, .3f, .92f), new(2.5f, .3f, .84f), .46f, .20f, hide);
        m.Part(.10f).Blob(new(-1.0f, .05f, .34f), new(1.20f, .78f, .36f), belly); // the lower jaw lies on the floor
        m.Part(.03f).Blob(new(-1.26f, -.42f, .84f), new(.70f, .24f, .36f), new Material(Palette.Blood, Lift: -.46f));
        m.Part(.04f).Limb(new(-1.98f, -.34f, 1.16f), new(-.62f, -.66f, 1.18f), .12f, .10f, gum)
            .Part(.04f).Limb(new(-1.84f, -.40f, .50f), new(-.58f, -.72f, .56f), .12f, .12f, gum);
        for (int i = 0; i < 8; i++)
        {
            float t = i / 7f, x = -1.98f + 1.36f * t, y = -.46f - .30f * t;
            // a row of teeth above and below
            m.Part().Limb(new(x, y, 1.14f), new(x - .03f, y - .02f, .92f - .08f * (i % 2)), .055f, .012f, tooth)
                .Part().Limb(new(x + .08f, y - .04f, .56f), new(x + .03f, y - .08f, .78f + .12f * ((i + 1) % 2)), .06f, .012f, tooth);
        }
        // an eye
        m.Part(.02f).Ball(new(-.44f, -.64f, 1.56f), .22f, new Material(Palette.Bone, Gloss: .5f, Glow: .2f, Lift: .0f)).Mark(new(-.50f, -.90f, 1.58f), Palette.Ink, 4, 4)
            .Mark(new(-.47f, -.91f, 1.62f), Palette.Bone[5], 1, 1, glow: .6f);
        for (int i = 0; i < 6; i++) // fins: rays, and the skin between them
        {
            Vector3 foot = new(.1f + i * .26f, .25f, 1.84f - .05f * i), tip = new(.34f + i * .34f, .3f, 2.42f - .10f * i - .10f * (i % 2));
            m.Part().Limb(foot, tip, .05f, .02f, hide)
                .Part().SkinWorld(foot, tip, foot + new Vector3(.28f, 0, -.06f), new Material(Palette.Violet, Gloss: .2f, Lift: -.02f), thick: .02f);
            Vector3 tail = new(2.4f, .3f, .84f), end = new(3.04f - .06f * Abs(i - 2), .3f, .22f + .26f * i);
            m.Part().Limb(tail, end, .05f, .025f, hide)
                .Part().SkinWorld(tail, end, end + new Vector3(-.02f, 0, .24f), new Material(Palette.Violet, Gloss: .2f, Lift: -.02f), thick: .02f);
        }
        m.Part(.03f).Limb(new(.18f, -.62f, .86f), new(.80f, -.86f, .50f), .10f, .04f, hide)
            .Part().SkinWorld(new(.12f, -.66f, .96f), new(.98f, -.90f, .66f), new(.72f, -.92f, .20f), new Material(Palette.Violet, Gloss: .2f, Lift: .02f), thick: .02f);
        // the lantern on its rod
        m.Part().Tube([new(-.70f, .05f, 1.92f), new(-1.10f, -.05f, 2.52f), new(-1.78f, -.14f, 2.66f), new(-2.28f, -.2f, 2.34f)], .07f, .03f, hide);
        m.Part().Cone(new(-2.28f, -.2f, 2.16f), new(-2.28f, -.2f, 2.32f), .20f, .05f, Iron)
            .Part(.02f).Cone(new(-2.28f, -.2f, 1.82f), new(-2.28f, -.2f, 2.15f), .13f, .15f, Kerosene)
            .Part().Cone(new(-2.28f, -.2f, 1.74f), new(-2.28f, -.2f, 1.82f), .17f, .17f, Iron);
        foreach (float x in (float[])[-2.62f, -2.38f]) // a pair of boots
            m.Part(.03f).Limb(new(x, -.66f, .06f), new(x - .03f, -.86f, .05f), .075f, .07f, new Material(Palette.Leather, Gloss: .5f, Lift: .02f))
                .Limb(new(x, -.64f, .08f), new(x, -.64f, .30f), .07f, .08f, new Material(Palette.Leather, Gloss: .5f, Lift: .08f));
    }, size: 256);

    /// <summary>Draws a pump with its founder in stone, down to the hips.</summary>
    static Sprite FoundersPump() => Prop(m =>
    {
        Material bronze = new(Palette.Teal, Gloss: .35f, Lift: .02f, Grain: Workshop.Worn),
            coat = new(Palette.Teal, Gloss: .3f, Lift: -.12f, Grain: Workshop.Worn),
            water = new(Palette.Frost, Gloss: .5f, Glow: .35f, Lift: -.02f);
        // the basin
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .16f), 1.32f, 1.28f, Stone, flat: .74f).Part().Cone(new(0, 0, .14f), new(0, 0, .42f), 1.16f, 1.20f, Stone, flat: .74f)
            .Part().Cone(new(0, 0, .40f), new(0, 0, .43f), 1.04f, 1.04f, Foam, flat: .70f);
        m.Part(.03f).Cone(new(0, .14f, .36f), new(0, .14f, 1.06f), .44f, .34f, Stone).Part().Cone(new(0, .14f, 1.02f), new(0, .14f, 1.16f), .46f, .44f, Stone);
        // the founder: body and arms
        m.Part(.07f).Limb(new(0, .14f, 1.16f), new(0, .12f, 1.84f), .36f, .27f, coat).Limb(new(-.30f, .14f, 1.90f), new(.30f, .14f, 1.90f), .17f, .17f, coat);
        m.Part(.04f).Limb(new(.34f, .12f, 1.92f), new(.60f, -.04f, 2.28f), .12f, .10f, coat).Limb(new(.60f, -.04f, 2.28f), new(.62f, -.10f, 2.68f), .10f, .08f, coat)
            .Ball(new(.62f, -.10f, 2.74f), .10f, bronze);
        // his lamp
        m.Part().Cone(new(.62f, -.12f, 3.14f), new(.62f, -.12f, 3.28f), .21f, .05f, Iron).Part(.02f)
            .Cone(new(.62f, -.12f, 2.88f), new(.62f, -.12f, 3.13f), .13f, .15f, Kerosene).Part().Cone(new(.62f, -.12f, 2.80f), new(.62f, -.12f, 2.88f), .17f, .17f, Iron);
        m.Part(.04f).Limb(new(-.34f, .10f, 1.90f), new(-.52f, -.14f, 1.56f), .12f, .10f, coat).Limb(new(-.52f, -.14f, 1.56f), new(-.40f, -.38f, 1.40f), .10f, .08f, coat);
        m.Part(.03f).Blob(new(-.42f, -.42f, 1.42f), new(.22f, .18f, .26f), Brass).Limb(new(-.48f, -.50f, 1.44f), new(-.62f, -.62f, 1.36f), .09f, .06f, Brass); // a jug
        // the water that runs out of it
        m.Part().Tube([new(-.64f, -.64f, 1.34f), new(-.74f, -.70f, 1.10f), new(-.76f, -.70f, .44f)], .055f, .045f, water)
            .Part().Blob(new(-.76f, -.70f, .44f), new(.20f, .13f, .04f), water);
        m.Part(.04f).Ball(new(0, .06f, 2.20f), .23f, bronze).Blob(new(0, -.10f, 2.08f), new(.19f, .14f, .12f), bronze) // his head, and a sou'wester
            .Part(.02f).Cone(new(0, .10f, 2.28f), new(0, .08f, 2.34f), .38f, .27f, coat, flat: .9f).Blob(new(0, .08f, 2.38f), new(.25f, .23f, .17f), coat);
        m.Mark(new(-.10f, -.18f, 2.20f), Palette.Gold[5], 2, 2, glow: .9f).Mark(new(.10f, -.18f, 2.20f), Palette.Gold[5], 2, 2, glow: .9f)
            .Mark(new(0, -.25f, 2.05f), Palette.Ink, 7, 1);
        m.Part().Tube([new(.36f, .0f, .90f), new(.80f, -.10f, 1.20f), new(1.20f, -.22f, .86f), new(1.24f, -.26f, .60f)], .06f, .05f, Iron)
            .Ball(new(1.24f, -.26f, .56f), .085f, Red); // the handle
        foreach (float x in (float[])[-.18f, 0, .18f]) m.Mark(new(x, -.24f, .74f), Palette.Gold[3], 3, 1, glow: .2f);
    }, size: 224);

    /// <summary>Draws a fallen bucket with a bed, a candle and a line of tins in it.</summary>
    static Sprite WellBucket() => Prop(m =>
    {
        Material stave = new(InnsmouthStreet.Drift, Lift: .02f, Grain: p => (Atan2(p.Z - 1.02f, p.X) + 9) * 3.2f % 1 < .12f ? -.18f : Workshop.Worn(p));
        // the bucket, which lies on its side
        m.Part().Cone(new(0, 1.5f, .96f), new(0, -.2f, 1.04f), .86f, 1.04f, stave);
        foreach (var (y, r) in ((float, float)[])[(.9f, .98f), (-.04f, 1.08f)]) m.Part().Cone(new(0, y + .06f, 1.02f), new(0, y - .06f, 1.02f), r, r + .01f, Rust);
        m.Part().Cone(new(0, -.18f, 1.04f), new(0, -.25f, 1.04f), .94f, .94f, new Material(Palette.Wood, Glow: .5f, Lift: -.14f, Grain: Workshop.Planks));
        // a bed
        m.Part(.05f).Blob(new(.08f, -.32f, .36f), new(.66f, .16f, .18f), new Material(Palette.Blood, Lift: .04f, Grain: p => (p.X + 9) * 5 % 1 < .4f ? .16f : 0))
            .Part(.02f).Blob(new(-.50f, -.32f, .50f), new(.22f, .12f, .13f), Linen);
        // a table with a candle
        m.Part().Box(new(.52f, -.34f, .74f), new(.26f, .12f, .22f), Drift, round: .01f).Flame(new(.52f, -.38f, .86f), size: 1.3f);
        // the handle and its rope
        m.Part().Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(1.30f * Cos(PI + i * PI / 12), -.40f - .34f * Sin(i * PI / 12), .10f + .04f * Sin(i * 2f)))],
            .045f, .045f, Iron);
        m.Part().Tube([new(.9f, -.6f, .06f), new(1.5f, -.4f, .05f), new(1.9f, -.7f, .05f), new(1.5f, -1.0f, .05f), new(1.1f, -.8f, .06f)], .07f, .06f, Rope);
        // tins on a line
        for (int i = 0; i < 4; i++) m
            .Part().Cone(new(-1.42f + i * .02f - .20f * (i % 2), -.30f - i * .13f, 0), new(-1.42f + i * .02f - .20f * (i % 2), -.30f - i * .13f, .18f), .09f, .09f,
            i == 1 ? Red : Steel);
    }, size: 192);
}
