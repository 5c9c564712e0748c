namespace Art.World;

/// <summary>Large things, one in each part of the churchyard, by which people find their way back.</summary>
public static partial class Churchyard
{
    static (string, Func<Sprite>, bool)[] Giants =>
    [
        ("fallen_angel", FallenAngel, false), ("hearse", Hearse, true), ("ram_skull", RamSkull, false), ("half_a_face", HalfAFace, true), ("fallen_bell", FallenBell, false),
        ("holed_stone", HoledStone, true), ("veiled_widow", VeiledWidow, true), ("hanging_oak", HangingOak, true), ("frozen_washing", FrozenWashing, true),
        ("landlords_hand", LandlordsHand, true), ("iron_apple_tree", IronAppleTree, true), ("vault_door", VaultDoor, false), ("clipped_goat", ClippedGoat, true),
        ("sewing_machine", SewingMachine, false),
    ];

    /// <summary>Draws an oak with thirteen ropes and thirteen little bells.</summary>
    static Sprite HangingOak() => Prop(m =>
    {
        Material wood = new(Palette.Fur, Lift: -.20f, Grain: p => .12f * Sin(p.X * 46 + 4 * Sin(p.Z * 7)));
        int ropes = 0;
        void Grow(Vector3 from, float way, float length, float thick, int seed)
        {
            Vector3 middle = from + new Vector3(Sin(way - .12f), .04f * (seed % 3 - 1), Cos(way - .12f)) * length * .5f,
                to = middle + new Vector3(Sin(way + .2f), 0, Cos(way + .2f)) * length * .5f;
            m.Part(.04f).Limb(from, middle, thick, thick * .84f, wood).Limb(middle, to, thick * .84f, thick * .62f, wood);
            if (Abs(Sin(way)) > .55f && thick > .05f) m.Part(.04f).Blob(middle + new Vector3(0, -.02f, thick * .9f), new(length * .34f, thick * .9f, .05f), Snow);
            if (thick > .05f && Abs(Sin(way)) > .62f && ropes < 13)
            {
                float low = Max(.9f, middle.Z - .62f - .24f * (ropes * 5 % 4));
                ropes++;
                m.Part(.01f).Limb(middle + new Vector3(0, -.08f, 0), new(middle.X, middle.Y - .08f, low), .018f, .018f, Rope)
                    .Part(.01f).Cone(new(middle.X, middle.Y - .08f, low - .13f), new(middle.X, middle.Y - .08f, low), .10f, .04f, Brass);
            }
            if (thick < .045f) return;
            Grow(to, way - .52f - .22f * Surface.Hash(seed, 1), length * .72f, thick * .60f, seed * 2 + 1);
            Grow(to, way + .46f + .30f * Surface.Hash(seed, 2), length * .76f, thick * .62f, seed * 2 + 2);
        }
        m.Part(.10f).Limb(new(0, 0, 0), new(.10f, 0, .9f), .38f, .27f, wood);
        foreach (float x in (float[])[-.6f, -.24f, .34f, .7f]) m.Part(.06f).Limb(new(x * .3f, -.1f, .4f), new(x, -.24f, 0), .17f, .06f, wood);
        Grow(new(.10f, 0, .82f), -.74f, 1.36f, .21f, 3);
        Grow(new(.12f, 0, .88f), .66f, 1.44f, .22f, 5);
        Grow(new(.10f, 0, .86f), -.05f, 1.15f, .18f, 8);
        m.Part(.06f).Blob(new(-.1f, -.28f, .02f), new(.95f, .32f, .12f), Snow);
    }, size: 300);

    static Sprite FrozenWashing() => Prop(m =>
    {
        Material sheet = new(Palette.Pale, Gloss: .1f, Lift: .06f, Grain: p => .07f * Sin(p.X * 17 + p.Z * 3)),
            gown = new(Palette.Bone, Gloss: .1f, Lift: .04f, Grain: p => .08f * Sin(p.X * 30));
        float Sags(float x) => 1.92f - .16f * (1 - x * x / 6.3f);
        foreach (float x in (float[])[-2.5f, 2.5f])
            m.Part().Limb(new(x, 0, 0), new(x, 0, 2.14f), .075f, .06f, Oak).Part().Limb(new(x, -.4f, 1.98f), new(x, .4f, 1.98f), .05f, .05f, Oak)
                .Part(.04f).Blob(new(x, 0, 2.18f), new(.11f, .10f, .05f), Snow)
                .Part(.05f).Blob(new(x, -.06f, .02f), new(.36f, .18f, .09f), Snow);
        m.Part().Tube([.. Enumerable.Range(0, 11).Select(i => -2.5f + .5f * i).Select(x => new Vector3(x, 0, Sags(x)))], .018f, .018f, Rope);
        foreach (var (x, wide, long_) in ((float, float, float)[])[(-1.72f, 1.14f, 1.26f), (1.74f, 1.10f, 1.34f)])
        {
            m.Part(.02f).Box(new(x, -.02f, Sags(x) - long_ / 2), new(wide, .05f, long_), sheet, round: .02f);
            for (int i = 0; i < 5; i++)
                m.Part(.01f).Limb(new(x - wide * .42f + wide * .21f * i, -.04f, Sags(x) - long_),
                    new(x - wide * .42f + wide * .21f * i, -.04f, Sags(x) - long_ - .10f - .07f * (i % 2)), .028f, .008f, Snow);
            m.Part().Box(new(x + wide * .32f, -.06f, Sags(x) - long_ + .16f), new(.12f, .02f, .12f), Ribbon, round: .01f);
        }
        foreach (var (x, up) in ((float, float)[])[(-.50f, -.5f), (.52f, .62f)]) // nightgowns, as stiff as boards
        {
            float top = Sags(x);
            m.Part(.02f).Cone(new(x, -.02f, top - 1.36f), new(x, -.02f, top - .04f), .40f, .17f, gown, flat: .22f, round: .01f)
                .Part(.01f).Box(new(x, -.05f, top - 1.34f), new(.80f, .10f, .07f), Pale, round: .02f);
            foreach (int side in (int[])[-1, 1]) m.Part(.03f).Limb(new(x + side * .18f, -.03f, top - .12f), new(x + side * .50f, -.05f, top - .16f + up * .55f), .06f, .085f, gown);
            for (int i = 0; i < 3; i++) m.Mark(new(x, -.12f, top - .2f - .15f * i), Palette.Blood[3]);
        }
    }, size: 260);

    /// <summary>Draws a hedge in the shape of a goat.</summary>
    static Sprite ClippedGoat() => Prop(m =>
    {
        Material yew = new(Palette.Moss, Lift: -.40f, Grain: Needles),
            light = new(Palette.Moss, Lift: -.28f, Grain: Needles),
            face = new(Palette.Moss, Lift: -.14f, Grain: Needles),
            deep = new(Palette.Moss, Lift: -.50f, Grain: Needles);
        static float Needles(Vector3 p) => Mottled(Surface.Noise(p.X * 36 + 300, p.Z * 46 + p.Y * 30 + 300, 4, 9), (.64f, .12f), (.36f, -.08f));
        m.Part(.06f).Box(new(0, .20f, .34f), new(4.3f, 1.4f, .68f), deep, round: .16f)
            .Part(.05f).Blob(new(-1.5f, .2f, .72f), new(.62f, .55f, .08f), Snow).Blob(new(1.55f, .2f, .72f), new(.58f, .55f, .08f), Snow);
        m.Part(.16f).Blob(new(0, .62f, 1.14f), new(1.30f, .60f, .62f), yew).Blob(new(0, .10f, 1.40f), new(.70f, .50f, .84f), yew)
            .Limb(new(0, .0f, 1.7f), new(0, -.06f, 2.6f), .50f, .40f, yew);
        m.Part(.06f).Blob(new(-.86f, .62f, 1.66f), new(.34f, .26f, .08f), Snow).Blob(new(.88f, .62f, 1.66f), new(.32f, .26f, .08f), Snow);
        foreach (int side in (int[])[-1, 1])
        {
            // it kneels
            m.Part(.08f).Limb(new(side * .58f, -.16f, 1.06f), new(side * .92f, -.62f, .84f), .27f, .24f, yew)
                .Limb(new(side * .92f, -.62f, .84f), new(side * .40f, -.74f, .78f), .23f, .19f, yew)
                .Part().Ball(new(side * .34f, -.78f, .78f), .17f, deep);
            m.Part(.05f).Limb(new(side * .46f, -.20f, 2.96f), new(side * 1.12f, -.26f, 2.62f), .17f, .08f, yew); // ears
            Vector3[] horn = [.. Enumerable.Range(0, 9).Select(i => i / 8f).Select(t => new Vector3(side * (.24f + .84f * Sin(t * 2.3f)), .06f + .2f * t, 3.16f + 1.86f * t))];
            m.Part(.04f).Tube(horn, .26f, .07f, light);
            for (int i = 1; i < 7; i++) m.Part(.03f).Blob(horn[i] + new Vector3(-side * .03f, .04f, .24f - .026f * i), new(.17f, .12f, .05f), Snow);
            foreach (int i in (int[])[2, 4, 5, 7]) // ribbons
                m.Part(.01f).Ball(horn[i] + new Vector3(0, -.22f + .02f * i, 0), .065f, Ribbon)
                    .Limb(horn[i] + new Vector3(0, -.22f + .02f * i, 0), horn[i] + new Vector3(side * .05f, -.24f, -.30f - .06f * (i % 3)), .035f, .045f, Ribbon);
        }
        // and its beard
        m.Part(.10f).Blob(new(0, -.16f, 2.92f), new(.56f, .42f, .42f), light).Limb(new(0, -.44f, 2.84f), new(0, -.92f, 2.34f), .42f, .29f, face)
            .Part(.04f).Limb(new(0, -.90f, 2.04f), new(0, -.84f, 1.36f), .17f, .03f, light);
        m.Part(.04f).Blob(new(0, -.06f, 3.28f), new(.38f, .30f, .09f), Snow);
        foreach (int side in (int[])[-1, 1]) // candles
        {
            m.Part(.01f).Blob(new(side * .32f, -.72f, 2.94f), new(.16f, .08f, .11f), Dark)
                .Part().Blob(new(side * .32f, -.78f, 2.94f), new(.12f, .05f, .075f), Amber).Mark(new(side * .32f, -.86f, 2.94f), Palette.Ink, 4, 1);
            m.Mark(new(side * .11f, -1.22f, 2.32f), Palette.Ink, 2, 2);
        }
        m.Part(.08f).Blob(new(0, -.60f, .02f), new(2.3f, .40f, .12f), OldSnow);
    }, size: 320);

    /// <summary>Draws a stone hand with a key.</summary>
    static Sprite LandlordsHand() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: .10f)).Part(.03f).Cone(new(0, 0, -.1f), new(0, 0, .62f), .74f, .62f, Stone, flat: .74f, round: .04f)
            .Part(.02f).Cone(new(0, 0, .56f), new(0, 0, .74f), .70f, .70f, Pale, flat: .74f, round: .03f);
        for (int i = 0; i < 5; i++) m.Mark(new(-.26f + .13f * i, -.54f, .32f), Palette.Ink, i == 2 ? 1 : 2, 3);
        m.Part(.10f).Limb(new(0, 0, .7f), new(0, 0, 1.04f), .40f, .46f, Pale).Blob(new(0, 0, 1.42f), new(.62f, .30f, .50f), Pale);
        for (int i = 0; i < 4; i++) // closed round it
        {
            float x = -.45f + .30f * i, z = 1.78f - .05f * Abs(i - 1.4f);
            m.Part(.05f).Limb(new(x, .04f, z - .12f), new(x, -.26f, z + .10f), .155f, .15f, Pale).Limb(new(x, -.26f, z + .10f), new(x * .96f, -.42f, z - .24f), .15f, .125f, Pale);
            m.Part(.03f).Blob(new(x, -.14f, z + .22f), new(.14f, .13f, .05f), Snow);
        }
        m.Part(.05f).Limb(new(-.58f, -.08f, 1.26f), new(-.66f, -.34f, 1.58f), .17f, .15f, Pale).Limb(new(-.66f, -.34f, 1.58f), new(-.34f, -.46f, 1.66f), .15f, .12f, Pale);
        Material old = new(Palette.Gold, Gloss: .5f, Glow: .12f, Lift: -.06f);
        m.Part(.01f).Limb(new(-.9f, -.36f, 1.44f), new(1.42f, -.36f, 1.62f), .075f, .075f, old);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(-1.16f + .28f * Sin(i * PI / 6), -.36f, 1.42f + .28f * Cos(i * PI / 6)))], .07f, .07f, old);
        foreach (float x in (float[])[1.10f, 1.34f]) m.Part(.005f).Box(new(x, -.36f, 1.40f), new(.12f, .08f, .40f), old, round: .01f);
        m.At(Frame.World).Part(.10f).Blob(new(.05f, -.26f, .03f), new(1.05f, .42f, .16f), OldSnow).Blob(new(-.5f, -.36f, .02f), new(.7f, .30f, .10f), Snow);
    }, size: 240);

    static Sprite FallenAngel() => Prop(m =>
    {
        m.At(Frame.World.Turn(roll: -.16f));
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 Arm(float t) => new(side * (.34f + 2.1f * t), .30f, 1.30f + 1.9f * Sin(t * 2.3f) - .35f * t);
            for (int i = 0; i < 10; i++) // the longest feathers are the outer ones
            {
                var from = Arm(i / 9f);
                bool isBroken = side > 0 && i > 6;
                m.Part(.02f).Limb(from, from + new Vector3(side * (.10f + .05f * i), 0, isBroken ? -.4f : -.70f - .10f * i), .17f, .08f, i % 2 == 0 ? Pale : Stone);
            }
            m.Part(.05f).Tube([Arm(0), Arm(.25f), Arm(.5f), Arm(.75f), Arm(1)], .20f, .12f, Pale);
            m.Part(.05f).Limb(new(side * .46f, -.06f, 1.32f), new(side * .50f, -.40f, .74f), .17f, .14f, Pale)
                .Limb(new(side * .50f, -.40f, .74f), new(side * .06f, -.62f, 1.06f), .14f, .10f, Pale);
        }
        m.Part(.12f).Limb(new(0, 0, 0), new(0, 0, 1.22f), .54f, .42f, Pale).Part(.04f).Ball(new(0, -.10f, 1.86f), .34f, Pale)
            .Part(.04f).Blob(new(0, .06f, 1.98f), new(.38f, .34f, .32f), Stone);
        m.Mark(new(-.13f, -.44f, 1.88f), Palette.Ink, 3, 1).Mark(new(.13f, -.44f, 1.88f), Palette.Ink, 3, 1).Mark(new(0, -.44f, 1.70f), Palette.Ink, 2, 1);
        m.Part(.05f).Blob(new(0, .06f, 2.28f), new(.28f, .24f, .07f), Snow).At(Frame.World);
        m.Part(.10f).Blob(new(-.2f, -.30f, .04f), new(1.5f, .60f, .22f), OldSnow).Blob(new(.7f, -.44f, .02f), new(1.1f, .40f, .14f), OldSnow);
    }, size: 240);

    /// <summary>Draws a hearse without horses.</summary>
    static Sprite Hearse() => Prop(m =>
    {
        Material lacquer = new(Palette.Night, Gloss: .45f, Lift: -.12f), plume = new(Palette.Night, Lift: -.24f, Grain: p => .08f * Sin(p.Z * 50 + p.X * 20));
        foreach (float x in (float[])[-1.25f, 1.2f])
        {
            float r = x < 0 ? .42f : .52f;
            m.Part(.01f).Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(x + r * Sin(i * PI / 8), -.60f, r + r * Cos(i * PI / 8)))], .055f, .055f, lacquer);
            for (int i = 0; i < 4; i++)
                m.Part().Limb(new(x + r * Sin(i * PI / 4), -.60f, r + r * Cos(i * PI / 4)), new(x - r * Sin(i * PI / 4), -.60f, r - r * Cos(i * PI / 4)), .025f, .025f, Brass);
        }
        m.Part().Box(new(0, 0, .82f), new(3.0f, 1.0f, .30f), lacquer, round: .05f).Part().Box(new(0, -.52f, .92f), new(2.9f, .04f, .05f), Brass, round: 0);
        m.Part().Box(new(.1f, .1f, 1.36f), new(2.3f, .72f, .86f), new Material(Palette.Frost, Glow: .25f, Lift: -.30f), round: .02f)
            .Part().Box(new(.1f, -.28f, 1.18f), new(1.7f, .10f, .34f), Oak, round: .06f)
            .Part().Box(new(.1f, -.34f, 1.28f), new(.5f, .05f, .05f), Brass, round: 0); // the coffin, behind glass
        foreach (float x in (float[])[-1.1f, -.3f, .5f, 1.3f]) m.Part().Limb(new(x, -.34f, .95f), new(x, -.34f, 1.84f), .05f, .05f, lacquer);
        m.Part(.03f).Box(new(.1f, 0, 1.88f), new(2.7f, 1.0f, .14f), lacquer, round: .04f).Part(.05f).Blob(new(.1f, .1f, 1.98f), new(1.25f, .40f, .07f), Snow);
        foreach (float x in (float[])[-1.1f, .1f, 1.3f])
            m.Part(.05f).Limb(new(x, -.2f, 1.95f), new(x, -.2f, 2.34f), .07f, .13f, plume).Limb(new(x, -.2f, 2.34f), new(x + .16f, -.2f, 2.62f), .14f, .05f, plume)
                .Limb(new(x, -.2f, 2.34f), new(x - .18f, -.2f, 2.56f), .12f, .05f, plume);
        m.Part().Box(new(-1.66f, -.2f, .96f), new(.50f, .56f, .24f), lacquer, round: .04f).Part().Box(new(-1.66f, -.2f, 1.12f), new(.44f, .40f, .08f), Oak, round: .04f)
            .Part().Box(new(-1.44f, -.1f, 1.34f), new(.08f, .52f, .44f), lacquer, round: .03f) // the driver's seat
            .Part().Limb(new(-1.9f, -.3f, .7f), new(-2.6f, -.5f, .08f), .05f, .05f, lacquer);
        m.Part().Ball(new(-1.36f, -.56f, 1.44f), .10f, Amber).Part().Limb(new(-1.36f, -.56f, 1.55f), new(-1.36f, -.56f, 1.60f), .05f, .05f, Brass)
            .Part().Limb(new(-1.36f, -.56f, 1.06f), new(-1.36f, -.56f, 1.34f), .03f, .05f, Brass);
    }, size: 220);

    /// <summary>Draws the skull of a giant ram.</summary>
    static Sprite RamSkull() => Prop(m =>
    {
        Material bone = new(Palette.Bone, Lift: -.10f, Grain: p => Surface.Noise(p.X * 24 + 200, p.Z * 20 + 200, 7, 3) > .66f ? -.10f : 0),
            horn = new(Palette.Felt, Gloss: .1f, Lift: .04f,
            Grain: p => Sin(Sqrt((Abs(p.X) - 1.35f) * (Abs(p.X) - 1.35f) + (p.Z - 1) * (p.Z - 1)) * 3 + Atan2(p.Z - 1, Abs(p.X) - 1.35f) * 13) > .4f ? -.12f : 0);
        m.Part(.16f).Blob(new(0, .1f, 1.12f), new(.74f, .56f, .62f), bone).Limb(new(0, -.1f, .90f), new(0, -.66f, .16f), .50f, .28f, bone);
        m.Part(.05f).Limb(new(-.56f, -.24f, 1.24f), new(-.20f, -.46f, 1.20f), .10f, .08f, bone).Limb(new(.56f, -.24f, 1.24f), new(.20f, -.46f, 1.20f), .10f, .08f, bone);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).Blob(new(side * .42f, -.44f, .96f), new(.20f, .16f, .17f), Dark).Part(.02f).Blob(new(side * .12f, -.92f, .26f), new(.07f, .08f, .14f), Dark);
            m.Part(.04f).Tube([.. Enumerable.Range(0, 12)
                .Select(i => new Vector3(side * (1.30f - (.74f - .036f * i) * Cos(i * .56f)), -.02f - .05f * i, 1.12f + (.74f - .036f * i) * Sin(i * .56f)))], .32f, .06f, horn);
        }
        m.Part(.05f).Blob(new(0, .16f, 1.72f), new(.50f, .34f, .08f), Snow).Part(.06f).Blob(new(0, -.5f, .03f), new(1.7f, .50f, .10f), OldSnow);
    }, size: 220);

    /// <summary>Draws an unfinished face of stone.</summary>
    static Sprite HalfAFace() => Prop(m =>
    {
        Material raw = new(Palette.Stone, Lift: -.08f, Grain: p => Sin(p.X * 31 + p.Z * 44) > .5f ? -.10f : .02f);
        m.Part(.05f).Box(new(.35f, .3f, 1.35f), new(2.5f, 1.1f, 2.7f), raw, round: .14f);
        m.Part(.12f).Blob(new(-.25f, -.25f, 1.40f), new(.95f, .52f, 1.22f), Pale).Limb(new(-.25f, -.72f, 1.80f), new(-.25f, -.98f, 1.26f), .10f, .17f, Pale)
            .Limb(new(-.92f, -.56f, 1.92f), new(-.30f, -.80f, 1.96f), .11f, .10f, Pale).Limb(new(-.56f, -.78f, .82f), new(.02f, -.80f, .82f), .09f, .08f, Pale)
            .Blob(new(-.25f, -.62f, .42f), new(.30f, .2f, .2f), Pale);
        m.Part(.02f).Blob(new(-.62f, -.72f, 1.66f), new(.20f, .07f, .08f), Dark)
            .Part(.01f).Blob(new(-.60f, -.78f, 1.65f), new(.07f, .04f, .06f), new Material(Palette.Bone, Glow: .3f));
        foreach (float x in (float[])[.72f, 1.12f]) m.Part().Limb(new(x, -.95f, 0), new(x - .12f, -.36f, 3.0f), .05f, .045f, Oak); // the ladder
        for (int i = 1; i < 9; i++) m.Part().Limb(new(.72f - .013f * i, -.95f + .066f * i, .33f * i), new(1.12f - .013f * i, -.95f + .066f * i, .33f * i), .035f, .035f, Oak);
        m.Part(.06f).Blob(new(.3f, .2f, 2.76f), new(1.2f, .5f, .12f), Snow);
        for (int i = 0; i < 9; i++) m.Part(.01f).Blob(new(-1.3f + .33f * i, -1.0f - .12f * (i % 3), .06f), new(.14f, .10f, .09f), raw);
    }, size: 220);

    static Sprite FallenBell() => Prop(m =>
    {
        Material bronze = new(Palette.Corpse, Gloss: .35f, Lift: -.06f, Grain: p => Surface.Noise(p.X * 20 + 200, p.Z * 20 + 200, 9, 3) > .62f ? -.09f : 0),
            rim = new(Palette.Khaki, Gloss: .4f, Lift: -.04f);
        Vector3 mouth = new(-.62f, -.30f, .86f), crown = new(1.15f, .30f, 1.18f), way = Vector3.Normalize(crown - mouth);
        m.Part(.06f).Cone(mouth, mouth + way * .5f, 1.22f, .96f, bronze).Cone(mouth + way * .5f, mouth + way * 1.5f, .96f, .74f, bronze)
            .Limb(mouth + way * 1.4f, mouth + way * 1.72f, .70f, .46f, bronze);
        foreach (float at in (float[])[.06f, .62f, 1.42f])
            m.Part().Cone(mouth + way * at, mouth + way * (at + .07f), at switch { < .1f => 1.26f, < 1 => .97f, _ => .80f }, at < .1f ? 1.24f : at < 1 ? .96f : .78f, rim);
        m.Part().Cone(mouth - way * .03f, mouth + way * .02f, 1.08f, 1.08f, Dark)
            .Part(.03f).Limb(mouth + new Vector3(.1f, -.1f, -.1f), mouth + new Vector3(-.62f, -.44f, -.56f), .07f, .09f, Iron)
            .Ball(mouth + new Vector3(-.68f, -.48f, -.62f), .20f, Iron);
        // and the beam it hung from
        m.Part().Limb(crown + new Vector3(.1f, 0, -.1f), crown + new Vector3(.42f, .1f, .06f), .14f, .14f, Iron)
            .Part().Limb(crown + new Vector3(.5f, -.9f, -.9f), crown + new Vector3(.5f, .5f, .4f), .15f, .15f, Oak);
        m.Part(.06f).Blob(new(.3f, .2f, 2.02f), new(.7f, .3f, .08f), Snow).Part(.08f).Blob(new(0, -.6f, .03f), new(1.9f, .55f, .13f), OldSnow);
    }, size: 220);

    static Sprite HoledStone() => Prop(m =>
    {
        m.Part().Cone(new(0, .20f, 2.26f), new(0, .24f, 2.26f), .66f, .66f, new Material(Palette.Frost, Glow: 1, Lift: .40f));
        m.Part(.08f).Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(.80f * Sin(i * PI / 8), 0, 2.26f + .82f * Cos(i * PI / 8)))], .25f, .25f, Stone);
        m.Part(.08f).Box(new(0, 0, .62f), new(1.7f, .52f, 1.3f), Stone, round: .16f).Limb(new(-.1f, 0, 3.12f), new(.26f, 0, 3.36f), .24f, .12f, Stone);
        m.Part(.04f).Blob(new(.05f, 0, 3.36f), new(.34f, .2f, .09f), Snow).Part(.05f).Blob(new(0, -.14f, .03f), new(1.1f, .42f, .10f), OldSnow);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-.45f + .2f * i, -.46f, .62f + .05f * (i % 2)), new(-.38f + .2f * i, -.46f, .90f), .022f, .022f, Dark);
    }, size: 180);

    static Sprite VeiledWidow() => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .20f), new(1.9f, 1.2f, .40f), Stone, round: .05f).Part().Box(new(0, .2f, .58f), new(1.3f, .8f, .40f), Stone, round: .04f);
        m.Part(.14f).Limb(new(0, .14f, 1.0f), new(0, .10f, 1.90f), .44f, .34f, Pale).Limb(new(-.30f, -.05f, 1.02f), new(-.28f, -.50f, .96f), .25f, .22f, Pale)
            .Limb(new(.30f, -.05f, 1.02f), new(.28f, -.50f, .96f), .25f, .22f, Pale)
            .Limb(new(-.28f, -.52f, .92f), new(-.34f, -.56f, .44f), .23f, .30f, Pale).Limb(new(.28f, -.52f, .92f), new(.34f, -.56f, .44f), .23f, .30f, Pale);
        m.Part(.10f).Ball(new(0, -.02f, 2.30f), .30f, Pale).Limb(new(0, .06f, 2.44f), new(-.46f, .02f, 1.34f), .28f, .12f, Pale)
            .Limb(new(0, .06f, 2.44f), new(.46f, .02f, 1.34f), .28f, .12f, Pale).Limb(new(0, -.18f, 2.42f), new(0, -.30f, 1.66f), .20f, .16f, Pale);
        for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(-.16f + .08f * i, -.34f, 2.42f), new(-.26f + .13f * i, -.44f, 1.60f), .025f, .03f, Stone);
        m.Part(.04f).Limb(new(-.42f, -.1f, 1.62f), new(-.10f, -.56f, 1.22f), .11f, .09f, Pale).Limb(new(.42f, -.1f, 1.62f), new(.10f, -.56f, 1.22f), .11f, .09f, Pale);
        // the lamp in her lap
        m.Part().Box(new(0, -.66f, 1.30f), new(.26f, .20f, .30f), Amber, round: .03f).Part().Cone(new(0, -.66f, 1.46f), new(0, -.66f, 1.60f), .18f, .04f, Iron);
        m.Part(.05f).Blob(new(0, .04f, 2.66f), new(.24f, .2f, .06f), Snow).Blob(new(0, -.36f, .42f), new(.84f, .2f, .05f), Snow);
    }, size: 190);

    static Sprite IronAppleTree() => Prop(m =>
    {
        Material apple = new(Palette.Flame, Glow: 1, Lift: -.20f);
        m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .26f), .72f, .56f, Stone);
        for (int i = 0; i < 4; i++) // four rods, twisted
            m.Part(.01f)
                .Tube([.. Enumerable.Range(0, 15).Select(k => new Vector3(.13f * Cos(i * PI / 2 + k * .5f), .13f * Sin(i * PI / 2 + k * .5f), .2f + .13f * k))], .07f, .06f, Iron);
        for (int i = 0; i < 8; i++)
        {
            int side = i % 2 * 2 - 1, tier = i / 2;
            float from = .95f + .34f * tier,
                reach = 1.82f - .36f * tier,
                high = from + .74f - .08f * tier,
                curl = .36f - .03f * tier;
            List<Vector3> arm = [new(0, 0, from), new(side * reach * .34f, -.05f, from + .08f), new(side * reach * .70f, -.08f, from + .34f), new(side * reach, -.08f, high)];
            Vector3 eye = new(side * (reach - curl), -.08f, high);
            for (int k = 1; k < 13; k++) arm.Add(eye + (1 - k * .066f) * curl * new Vector3(side * Cos(k * .58f), 0, Sin(k * .58f)));
            m.Part(.01f).Tube(arm, .062f, .032f, Iron);
            m.Part(.02f).Blob(new(eye.X, -.08f, high + curl + .04f), new(.20f, .07f, .05f), Snow)
                .Part(.02f).Blob(new(side * reach * .52f, -.08f, from + .26f), new(.24f, .08f, .05f), Snow);
            foreach (float at in tier < 3 ? (float[])[.56f, .98f] : [.9f])
            {
                Vector3 twig = new(side * reach * at, -.12f, at > .9f ? high - .12f : from + .14f);
                m.Part().Limb(twig, twig - new Vector3(0, 0, .18f), .016f, .016f, Iron).Part(.02f).Blob(twig - new Vector3(0, .02f, .30f), new(.13f, .12f, .13f), apple)
                    .Part().Limb(twig - new Vector3(0, .02f, .18f), twig + new Vector3(.06f, -.02f, -.12f), .02f, .03f, Iron);
            }
        }
        m.Part(.02f).Limb(new(0, 0, 2.1f), new(0, 0, 2.9f), .06f, .02f, Iron).Part(.02f).Ball(new(0, -.02f, 2.62f), .12f, Ribbon);
        m.Part(.08f).Blob(new(0, -.28f, .03f), new(1.0f, .36f, .12f), Snow);
    }, size: 256);

    /// <summary>Draws the heavy door of a vault.</summary>
    static Sprite VaultDoor() => Prop(m =>
    {
        Material steel = new(Palette.Steel, Gloss: .3f, Lift: -.16f, Grain: Workshop.Worn),
            bolt = new(Palette.Steel, Gloss: .5f, Lift: .08f),
            cold = new(Palette.Frost, Glow: .7f, Lift: -.16f);
        Vector3 Round(float r, float turn, float y) => new(r * Sin(turn) - .5f, y, 1.56f + r * Cos(turn));
        m.Part().Box(new(-.5f, .34f, 1.5f), new(3.5f, .4f, 3.0f), Stone, round: .06f).Part().Cone(new(-.5f, .2f, 1.56f), new(-.5f, .06f, 1.56f), 1.40f, 1.40f, cold)
            .Part().Cone(new(-.5f, .08f, 1.56f), new(-.5f, .02f, 1.56f), .98f, .98f, new Material(Palette.Frost, Glow: .9f, Lift: .04f));
        m.Part(.01f).Tube([.. Enumerable.Range(0, 33).Select(i => Round(1.44f, i * PI / 16, .04f))], .16f, .16f, steel);
        for (int i = 0; i < 16; i++) m.Mark(Round(1.45f, i * PI / 8, -.16f), Palette.Steel[4], 2, 2);
        m.Part().Box(new(-.5f, -.34f, .30f), new(1.1f, 1.2f, .10f), Iron, round: .01f).Part(.02f).Box(new(-.5f, -.30f, .60f), new(.84f, 1.3f, .44f), Oak, round: .05f)
            .Part().Box(new(-.5f, -.30f, .84f), new(.92f, 1.38f, .07f), new Material(Palette.Wood, Lift: .06f), round: .03f)
            .Part().Box(new(-.5f, -.98f, .60f), new(.30f, .04f, .20f), Pale, round: .01f).Mark(new(-.5f, -1.02f, .60f), Palette.Ink, 5, 2);
        m.At(Frame.World.Move(1.48f, -.52f, 1.50f).Turn(yaw: -.92f)).Part(.02f).Cone(new(0, .18f, 0), new(0, -.18f, 0), 1.30f, 1.36f, steel)
            .Part().Cone(new(0, -.16f, 0), new(0, -.22f, 0), 1.08f, 1.08f, new Material(Palette.Steel, Gloss: .3f, Lift: -.06f));
        for (int i = 0; i < 8; i++)
            m.Part().Limb(new(1.20f * Sin(i * PI / 4), 0, 1.20f * Cos(i * PI / 4)), new(1.54f * Sin(i * PI / 4), 0, 1.54f * Cos(i * PI / 4)), .085f, .085f, bolt);
        for (int i = 0; i < 12; i++)
            m.Part(.01f)
                .Limb(new(.46f * Sin(i * PI / 6), -.34f, .46f * Cos(i * PI / 6)), new(.46f * Sin((i + 1) * PI / 6), -.34f, .46f * Cos((i + 1) * PI / 6)), .055f, .055f, Brass);
        for (int i = 0; i < 3; i++)
            m.Part().Limb(new(.60f * Sin(i * PI / 3), -.34f, .60f * Cos(i * PI / 3)), new(-.60f * Sin(i * PI / 3), -.34f, -.60f * Cos(i * PI / 3)), .04f, .04f, Brass);
        m.At(Frame.World);
    }, size: 256);
}
