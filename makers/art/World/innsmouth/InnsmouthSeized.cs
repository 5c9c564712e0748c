namespace Art.World;

/// <summary>Draws more landmarks: an idol, a ship's bow, a kipper and a luggage trolley.</summary>
public static partial class Innsmouth
{
    /// <summary>Draws an idol with the customs' seals.</summary>
    static Sprite SeizedIdol() => Prop(m =>
    {
        Material rock = new(Palette.Teal, Gloss: .2f, Lift: -.06f, Grain: Workshop.Worn),
            deep = new(Palette.Teal, Gloss: .2f, Lift: -.20f, Grain: Workshop.Worn),
            wax = new(Palette.Blood, Gloss: .5f, Lift: .04f),
            paper = new(Palette.Bone, Lift: .02f);
        // a pallet
        for (int i = 0; i < 6; i++) m.Part().Box(new(-1.40f + i * .56f, 0, .22f), new(.48f, 1.5f, .08f), Drift, round: .01f);
        foreach (float x in (float[])[-1.3f, 0, 1.3f]) m.Part().Box(new(x, 0, .09f), new(.20f, 1.44f, .18f), Old, round: .01f);
        // the idol's body, arms and legs
        m.Part(.12f).Blob(new(0, .10f, 1.06f), new(1.06f, .62f, .86f), rock).Blob(new(0, .12f, 1.80f), new(.86f, .52f, .50f), rock);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.08f).Limb(new(s * .70f, -.20f, .58f), new(s * 1.16f, -.66f, .74f), .32f, .26f, rock)
                .Limb(new(s * 1.16f, -.66f, .74f), new(s * 1.06f, -.74f, .36f), .24f, .20f, rock);
            for (int i = 0; i < 3; i++) m.Part(.02f).Limb(new(s * (.92f + .14f * i), -.82f, .33f), new(s * (.90f + .17f * i), -1.02f, .29f), .08f, .04f, deep);
            m.Part(.06f).Limb(new(s * .84f, .05f, 1.90f), new(s * 1.18f, -.22f, 1.30f), .22f, .18f, rock)
                .Limb(new(s * 1.18f, -.22f, 1.30f), new(s * .92f, -.66f, 1.02f), .17f, .15f, rock);
        }
        // its head, and fins on it
        m.Part(.10f).Blob(new(0, -.06f, 2.52f), new(.80f, .60f, .50f), rock).Blob(new(0, -.30f, 2.34f), new(.72f, .40f, .28f), rock);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-.30f + .15f * i, .06f, 2.90f), new(-.44f + .22f * i, .12f, 3.36f - .08f * Abs(i - 2)), .07f, .015f, deep)
            .Part().SkinWorld(new(-.30f + .15f * i, .06f, 2.90f), new(-.44f + .22f * i, .12f, 3.30f - .08f * Abs(i - 2)), new(-.16f + .15f * i, .06f, 2.92f), deep, thick: .02f);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Ball(new(s * .52f, -.42f, 2.70f), .20f, rock);
        m.Part().Blob(new(.52f, -.58f, 2.70f), new(.13f, .07f, .12f), Phosphor).Mark(new(.52f, -.66f, 2.71f), Palette.Ink, 1, 4)
            .Mark(new(-.52f, -.62f, 2.69f), Palette.Ink, 7, 1); // one eye is shut
        m.Mark(new(0, -.72f, 2.28f), Palette.Ink, 26, 1).Mark(new(-.54f, -.62f, 2.33f), Palette.Ink, 2, 1).Mark(new(.56f, -.62f, 2.33f), Palette.Ink, 2, 1);
        // ropes with a seal
        foreach (var (z, rx, ry) in ((float, float, float)[])[(1.56f, 1.24f, .66f), (.98f, 1.22f, .86f)])
            m.Part().Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(rx * Cos(PI + i * PI / 16), -ry * Sin(i * PI / 16), z + .05f * Sin(i)))], .05f, .05f, Rope);
        m.Part().Limb(new(0, -.70f, 1.56f), new(0, -.88f, .98f), .05f, .05f, Rope).Part().Cone(new(0, -.80f, 1.27f), new(0, -.90f, 1.27f), .20f, .18f, wax)
            .Mark(new(0, -.94f, 1.28f), Palette.Blood[1], 3, 3);
        // labels on strings
        foreach (var (x, y, z) in ((float, float, float)[])[(-.62f, -.62f, 1.50f), (.54f, -.64f, 1.50f), (-.80f, -.72f, .92f), (.74f, -.76f, .92f), (.30f, -.86f, .92f)])
            m.Part().Limb(new(x, y, z), new(x + .03f, y - .04f, z - .12f), .015f, .015f, Rope)
                .Part().Box(new(x + .04f, y - .05f, z - .24f), new(.20f, .03f, .24f), paper, round: .01f).Mark(new(x + .04f, y - .08f, z - .20f), Palette.Night[2], 3, 1)
                .Mark(new(x + .04f, y - .08f, z - .27f), Palette.Night[2], 3, 1);
    }, size: 224);

    /// <summary>Draws the bow of a wreck.</summary>
    static Sprite ArrivedBow() => Prop(m =>
    {
        Material hull = new(Palette.Night, Gloss: .15f, Lift: .04f,
                Grain: p => (p.Z + 9) * 3.4f % 1 < .14f ? -.20f : Surface.Noise(p.X * 20 + 300, p.Z * 40 + 300, 6, 4) > .66f ? .08f : 0),
            band = new(Palette.Bone, Lift: -.14f, Grain: Peeling);
        // the place on the ship's side at this height and distance from the bow
        static Vector3 Side(float z, float back) => new((.30f + 1.30f * Pow(z / 3.3f, .55f)) * Sin(back * PI / 2), -.72f - .15f * z + back * 1.5f, z);
        foreach (int s in (int[])[-1, 1])
            for (int row = 0; row < 11; row++)
            {
                m.Part(row is 0 or 9 or 10 ? 0 : .03f);
                var paint = row == 9 ? band : hull;
                for (int i = 0; i < 5; i++)
                {
                    Vector3 At(int up, int along) => Side(.05f + (row + up) * .30f, along / 5f) * new Vector3(s, 1, 1);
                    var plank = paint with { Lift = paint.Lift + (s < 0 ? .08f : -.04f) - .03f * i };
                    m.SkinWorld(At(0, i), At(1, i), At(1, i + 1), plank, thick: .05f).SkinWorld(At(0, i), At(1, i + 1), At(0, i + 1), plank, thick: .05f);
                }
            }
        m.Part().Tube([new(0, -.74f, .0f), new(0, -.95f, 1.3f), new(0, -1.12f, 2.5f), new(0, -1.28f, 3.40f)], .11f, .13f, Drift);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Tube([.. Enumerable.Range(0, 6).Select(i => Side(3.38f, i / 5f) * new Vector3(s, 1, 1))], .10f, .10f, Drift)
                .Part().Cone(new(s * .66f, -.66f, 2.42f), new(s * .70f, -.80f, 2.42f), .21f, .21f, Verdigris)
                .Part().Blob(new(s * .70f, -.82f, 2.42f), new(.13f, .05f, .13f), Dark).Mark(new(s * .70f, -.90f, 2.44f), Palette.Eerie[4], 2, 2, glow: .9f);
            for (int i = 0; i < 5; i++) // stones of the wall through which the bow has come
                m.Part(.02f).Blob(new(s * (.62f + .27f * i), -.50f + .16f * i, .12f + .05f * (i % 3)), new(.24f, .20f, .17f),
                    new(Palette.Stone, Lift: -.06f + .05f * (i % 2), Grain: Workshop.Worn));
            for (int i = 1; i < 5; i++) m
                .Part().Limb(Side(3.34f, i / 5f) * new Vector3(s, 1, 1) - new Vector3(0, .1f, 0),
                Side(2.84f - .14f * (i % 2), i / 5f) * new Vector3(s, 1, 1) - new Vector3(0, .08f, 0), .05f, .015f, Weed);
        }
        // the anchor
        m.Part().Tube([new(.70f, -.86f, 2.36f), new(.76f, -.98f, 1.30f), new(.80f, -.96f, .70f)], .045f, .045f, Iron)
            .Part().Limb(new(.80f, -.98f, .74f), new(.84f, -1.0f, .12f), .06f, .06f, Iron)
            .Part().Tube([new(.46f, -1.02f, .36f), new(.60f, -1.04f, .12f), new(.84f, -1.04f, .05f), new(1.08f, -1.04f, .12f), new(1.20f, -1.02f, .36f)], .06f, .05f, Iron);
        // a figurehead with a lamp
        Material gown = new(Palette.Blood, Gloss: .1f, Lift: -.06f, Grain: Peeling),
            skin = new(Palette.Pale, Gloss: .1f, Lift: .02f, Grain: Peeling),
            gilt = new(Palette.Gold, Gloss: .4f, Lift: -.04f);
        m.Part(.06f).Limb(new(0, -1.24f, 1.50f), new(0, -1.50f, 2.24f), .26f, .22f, gown).Limb(new(0, -1.06f, .96f), new(0, -1.24f, 1.50f), .12f, .25f, gown)
            .Part(.04f).Limb(new(0, -1.52f, 2.26f), new(0, -1.62f, 2.50f), .12f, .09f, skin).Ball(new(0, -1.68f, 2.70f), .19f, skin)
            .Part(.04f).Blob(new(0, -1.58f, 2.80f), new(.24f, .20f, .20f), gilt).Limb(new(-.18f, -1.52f, 2.70f), new(-.26f, -1.44f, 2.24f), .10f, .05f, gilt)
                .Limb(new(.18f, -1.52f, 2.70f), new(.26f, -1.44f, 2.24f), .10f, .05f, gilt);
        m.Mark(new(-.07f, -1.88f, 2.70f), Palette.Ink, 2, 1).Mark(new(.07f, -1.88f, 2.70f), Palette.Ink, 2, 1)
            .Part(.03f).Limb(new(-.22f, -1.48f, 2.20f), new(-.40f, -1.84f, 1.98f), .08f, .06f, skin).Limb(new(-.40f, -1.84f, 1.98f), new(-.34f, -2.06f, 2.16f), .06f, .05f, skin);
        m.Part().Cone(new(-.34f, -2.10f, 1.98f), new(-.34f, -2.10f, 2.10f), .18f, .05f, Iron)
            .Part(.02f).Cone(new(-.34f, -2.10f, 1.70f), new(-.34f, -2.10f, 1.97f), .11f, .13f, Kerosene)
            .Part().Cone(new(-.34f, -2.10f, 1.62f), new(-.34f, -2.10f, 1.70f), .15f, .15f, Iron);
        m.Part().Limb(new(0, -1.30f, 3.20f), new(0, -2.20f, 3.86f), .11f, .07f, Drift);
    }, size: 288);

    /// <summary>Draws a giant kipper with a man's cuffs.</summary>
    static Sprite GreatKipper() => Prop(m =>
    {
        Material flesh = new(Palette.Ochre, Gloss: .3f, Lift: .02f, Grain: p => (p.Z * 3.4f + Abs(p.X) * 1.6f + 20) % 1 < .12f ? -.16f : 0),
            skin = new(Palette.Leather, Gloss: .4f, Lift: -.06f),
            bone = new(Palette.Bone, Gloss: .2f, Lift: -.04f);
        // the stand
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * 1.36f, .10f, 0), new(s * 1.22f, .10f, 3.66f), .09f, .08f, Drift)
                .Part().Limb(new(s * 1.36f, -.34f, 0), new(s * 1.30f, .06f, 1.2f), .06f, .06f, Old);
        m.Part().Limb(new(-1.44f, .10f, 3.52f), new(1.44f, .10f, 3.52f), .09f, .09f, Drift);
        foreach (int s in (int[])[-1, 1])
        {
            // half of the fish: skin, flesh and bones
            m.Part().Limb(new(s * .36f, .06f, 3.50f), new(s * .34f, -.02f, 3.16f), .03f, .03f, Iron);
            m.Part(.06f).Blob(new(s * .50f, .04f, 1.96f), new(.64f, .14f, 1.02f), skin).Blob(new(s * .34f, .04f, 2.94f), new(.42f, .14f, .38f), skin)
                .Limb(new(s * .20f, .04f, 1.2f), new(s * .08f, .04f, .72f), .20f, .09f, skin);
            m.Part(.05f).Blob(new(s * .47f, -.06f, 1.98f), new(.52f, .10f, .90f), flesh).Blob(new(s * .30f, -.06f, 2.88f), new(.30f, .10f, .24f), flesh);
            for (int i = 0; i < 6; i++) m
                .Part().Limb(new(s * .07f, -.18f, 2.56f - i * .22f), new(s * (.74f - .05f * Abs(i - 2)), -.19f, 2.40f - i * .22f), .028f, .018f, bone);
            m.Part().SkinWorld(new(s * .04f, 0, .84f), new(s * .58f, 0, .30f), new(s * .10f, 0, .46f), skin, thick: .04f);
            // its head
            m.Part(.02f).Ball(new(s * .56f, -.12f, 2.98f), .11f, new Material(Palette.Bone, Gloss: .5f, Lift: .04f)).Mark(new(s * .57f, -.24f, 2.98f), Palette.Ink, 2, 2);
            // an arm with a cuff
            m.Part(.04f).Limb(new(s * .98f, -.06f, 2.28f), new(s * 1.10f, -.18f, 1.74f), .11f, .09f, skin)
                .Part().Cone(new(s * 1.10f, -.18f, 1.76f), new(s * 1.10f, -.20f, 1.58f), .14f, .15f, Linen with { Lift = .04f })
                .Mark(new(s * 1.06f, -.36f, 1.67f), Palette.Gold[5], 2, 2, glow: .5f)
                .Part(.02f).Ball(new(s * 1.10f, -.20f, 1.48f), .11f, flesh);
            for (int i = 0; i < 4; i++) m
                .Part().Limb(new(s * (1.02f + .055f * i), -.24f, 1.44f), new(s * (1.01f + .065f * i), -.26f, 1.22f + .03f * Abs(i - 1)), .035f, .028f, flesh);
        }
        // spine and tail
        m.Part().Limb(new(0, -.16f, 2.80f), new(0, -.16f, .80f), .05f, .03f, bone)
            .Part().Tube([new(-.10f, -.16f, 3.20f), new(0, -.18f, 3.26f), new(.10f, -.16f, 3.20f)], .05f, .05f, skin);
        // a fire below it
        m.Part().Cone(new(0, -.10f, 0), new(0, -.10f, .10f), .44f, .50f, Iron)
            .Part().Cone(new(0, -.10f, .09f), new(0, -.10f, .12f), .42f, .42f, new Material(Palette.Flame, Glow: .9f, Lift: -.24f));
    }, size: 224);

    /// <summary>Draws a luggage trolley with a fishbowl on it.</summary>
    static Sprite GreatTrolley() => Prop(m =>
    {
        Material felt = new(Palette.Blood, Lift: -.10f);
        // wheels and floor
        foreach (float x in (float[])[-1.0f, 1.0f]) foreach (float y in (float[])[-.34f, .34f]) m
            .Part().Cone(new(x, y - .04f, .15f), new(x, y + .04f, .15f), .15f, .15f, Iron);
        m.Part().Box(new(0, 0, .32f), new(2.5f, .92f, .10f), Brass, round: .03f).Part().Box(new(0, 0, .38f), new(2.38f, .82f, .05f), felt, round: .01f);
        // the rail above it
        foreach (float y in (float[])[.38f, -.38f])
            m.Part().Tube([new(-1.14f, y, .36f), new(-1.14f, y, 2.10f),
                .. Enumerable.Range(0, 9).Select(i => new Vector3(-1.14f * Cos(i * PI / 8), y * (1 - .8f * Sin(i * PI / 8)), 2.10f + .92f * Sin(i * PI / 8))), new(1.14f, y, 2.10f),
                new(1.14f, y, .36f)], .05f, .05f, Brass);
        m.Part().Ball(new(0, 0, 3.10f), .12f, Gold);
        void Case(float x, float z, float wide, float high, Ramp ramp)
        {
            m.Part().Box(new(x, .0f, z + high / 2), new(wide, .62f, high), new Material(ramp, Gloss: .2f, Lift: -.02f, Grain: Workshop.Worn), round: .04f);
            foreach (int s in (int[])[-1, 1]) m.Part().Box(new(x + s * wide * .30f, .0f, z + high / 2), new(.07f, .65f, high + .02f), Rust, round: 0);
            m.Mark(new(x, -.33f, z + high * .62f), Palette.Gold[4], 3, 1).Mark(new(x + wide * .12f, -.33f, z + high * .3f), Palette.Bone[4], 4, 3);
        }
        Case(-.36f, .40f, 1.42f, .52f, Palette.Leather);
        Case(.76f, .40f, .70f, .78f, Palette.Teal);
        Case(-.30f, .92f, 1.20f, .40f, Palette.Violet);
        Case(-.46f, 1.32f, .80f, .30f, Palette.Night);
        // a bowl with a goldfish
        m.Part(.03f).Ball(new(.62f, -.04f, 1.56f), .40f, Clear with { Lift = -.10f, Gloss = .8f })
            .Part().Cone(new(.62f, -.04f, 1.84f), new(.62f, -.04f, 1.94f), .24f, .28f, Ice).Part().Cone(new(.62f, -.04f, 1.18f), new(.62f, -.04f, 1.24f), .30f, .26f, Brass);
        m.Part(.02f).Blob(new(.60f, -.40f, 1.52f), new(.17f, .06f, .11f), new Material(Palette.Flame, Gloss: .4f, Glow: .3f, Lift: .02f))
            .Part().SkinWorld(new(.74f, -.42f, 1.52f), new(.92f, -.40f, 1.64f), new(.92f, -.40f, 1.42f), new Material(Palette.Flame, Gloss: .3f, Glow: .3f, -.06f), thick: .02f)
            .Mark(new(.52f, -.48f, 1.55f), Palette.Ink, 2, 2);
        // a hat and an umbrella
        m.Part().Cone(new(-.46f, 0, 1.62f), new(-.46f, 0, 1.66f), .36f, .34f, new Material(Palette.Felt, Lift: .04f))
            .Part(.03f).Cone(new(-.46f, 0, 1.66f), new(-.46f, 0, 1.92f), .22f, .19f, new Material(Palette.Felt, Lift: .04f))
            .Part().Cone(new(-.46f, 0, 1.67f), new(-.46f, 0, 1.74f), .225f, .22f, Red);
        m.Part().Limb(new(-1.0f, -.30f, .42f), new(-.84f, -.34f, 1.70f), .045f, .03f, new Material(Palette.Night, Gloss: .2f, Lift: .06f));
    }, size: 176);
}
