namespace Art.World;

/// <summary>Boats, nets and the catch, and the chapel's furniture.</summary>
public static partial class Innsmouth
{
    static (string, Sprite)[] Harbour() =>
    [
        ("hanging_net", HangingNet()), ("net_rack", NetRack()), ("harbour_sign", HarbourSign()), ("alley_mouth", AlleyMouth(isManThere: false)), ("alley_mouth2", AlleyMouth(true)),
        ("smack", Smack()), ("dory", Dory()), ("catch_scale", CatchScale()), ("ice_block", IceBlock(0)), ("ice_block2", IceBlock(1)), ("ice_block3", IceBlock(2)),
        ("ice_block4", IceBlock(3)), ("gutting_pit", GuttingPit()),
        ("chapel_organ", ChapelOrgan()), ("gold_font", GoldFont()), ("sea_pew", SeaPew()), ("dry_step", DryStep()),
    ];

    /// <summary>Draws a net between two poles.</summary>
    static Sprite HangingNet()
    {
        const int W = 98, H = 82;
        var s = new Sprite(W, H, W / 2, H - 5);
        void Put(float x, float y, Ramp ramp, float shade, float glow = 0) => s.Set((int)x, (int)y, ramp.Soft(shade), Sprite.PackLight(Surface.Upright, glow));
        float Top(int x) => 12 + 9 * Sin(PI * (x - 5) / (W - 11f));
        for (int x = 6; x < W - 6; x++)
        {
            float top = Top(x), low = 66 + 5 * Sin(x * .16f) - 9 * Sin(PI * x / W);
            for (int y = (int)top; y < low; y++)
            {
                float bend = 2.4f * Sin(y * .09f + x * .03f), fold = Sin(x * .21f + y * .02f);
                int a = (int)(x + bend + y * .82f + 400) % 8, b = (int)(x + bend - y * .82f + 400) % 8;
                bool gone = (x - 66) * (x - 66) * .8f + (y - 46) * (y - 46) < 60; // a hole in the net
                if (!gone && (a == 0 || b == 0)) Put(x, y, Palette.Khaki, (a == b ? .60f : .42f) + .10f * fold);
            }
            Put(x, top, Palette.Khaki, .66f);
            Put(x, top + 1, Palette.Leather, .30f);
            if (x % 13 == 5) for (int i = 0; i < 16; i++) if (i is not (0 or 3 or 12 or 15)) Put(x + i % 4, top - 1 + i / 4, Palette.Leather, i < 8 ? .72f : .48f);
        }
        foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(24, 62, Palette.Eerie), (50, 57, Palette.Teal), (78, 63, Palette.Eerie)]) // glass floats shine a little
            for (int v = -5; v <= 5; v++)
                for (int u = -5; u <= 5; u++)
                {
                    float far = Sqrt(u * u + v * v);
                    if (far < 5.2f) Put(x + u, y + v, ramp, u < -1 && v < -1 && far < 4 ? .86f : far > 4.2f ? .30f : .48f - .03f * v, .45f);
                }
        for (int side = 0; side < 2; side++)
            for (int y = 2; y < H - 2; y++)
                for (int i = 0; i < 6; i++)
                    Put((side == 0 ? 1 : W - 7) + i, y, y > 66 ? Palette.Moss : InnsmouthStreet.Drift, (y < 4 ? .7f : .56f) - .07f * i - (y % 17 == 0 ? .1f : 0));
        return s;
    }

    static Sprite NetRack() => Prop(m =>
    {
        Material net = new(Palette.Khaki, Lift: -.24f, Grain: p => ((int)((p.X + p.Z + 9) * 13) + (int)((p.X - p.Z + 9) * 13)) % 2 == 0 ? .16f : -.10f);
        // the stand
        foreach (float x in (float[])[-1.0f, 1.0f])
            m.Part().Limb(new(x, -.26f, 0), new(x, .02f, 1.26f), .055f, .045f, Drift).Part().Limb(new(x, .26f, 0), new(x, -.02f, 1.26f), .055f, .045f, Drift);
        m.Part().Limb(new(-1.16f, 0, 1.18f), new(1.16f, 0, 1.18f), .05f, .05f, Drift);
        // the net
        m.Part(.08f).Blob(new(-.46f, -.04f, 1.06f), new(.36f, .13f, .24f), net).Blob(new(-.50f, -.10f, .62f), new(.30f, .10f, .46f), net)
            .Blob(new(.30f, -.04f, 1.08f), new(.44f, .13f, .2f), net).Blob(new(.36f, -.10f, .74f), new(.36f, .10f, .36f), net)
            .Blob(new(.02f, -.02f, 1.12f), new(.3f, .12f, .14f), net);
        // its floats
        for (int i = 0; i < 7; i++) m.Part().Ball(new(-.74f + i * .24f, -.20f, .42f + .16f * Sin(i * 1.3f)), .06f, i % 3 == 1 ? Red : new Material(Palette.Leather, Lift: .12f));
        m.Part().Ball(new(.78f, -.24f, .14f), .14f, new Material(Palette.Eerie, Gloss: .6f, Glow: .5f, Lift: -.06f));
    });

    /// <summary>Draws a passage under a house, with or without a man in it.</summary>
    static Sprite AlleyMouth(bool isManThere)
    {
        const int W = 52, H = 76;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - (W - 1) / 2f, side = Abs(u), arch = y < 26 ? Sqrt(u * u + (y - 26f) * (y - 26f)) : side;
            if (x < 0 || x >= W || y < 0 || y >= H || arch > 25.5f) return default;
            if (arch > 20) return new(Palette.Stone, (y < 26 ? (int)(Atan2(y - 26f, u) * 5 + 20) % 2 == 0 : y / 7 % 2 == 0) ? .42f : .34f, Height: 1.4f);
            if (arch > 18.5f) return new(Palette.Night, .02f);
            float end = y < 34 ? Sqrt(u * u + (y - 34f) * (y - 34f)) : side; // the far end of the passage
            if (y > 60) return y % 4 == 0 ? new(Palette.Night, .05f) : new(InnsmouthStreet.Fog, .13f + .020f * (y - 60) + (side < 8 ? .06f : 0), Height: .6f);
            if (end > 10) return new(InnsmouthStreet.Sea, .16f - .006f * (arch - 10));
            int hat = (int)Abs(u - 2);
            if (isManThere && (y is 40 or 41 && hat < 5 || y is >= 36 and < 40 && hat < 3 || y is > 41 and < 46 && hat < 3 || y >= 46 && hat < 4 + (y > 48 ? 1 : 0)))
                return new(Palette.Night, .03f, Height: 0, Glow: .3f);
            return new(InnsmouthStreet.Fog, .84f - .006f * y, Height: 0, Glow: .6f);
        }).PivotAt(W / 2, H);
    }

    /// <summary>Draws a sign of white enamel, with rust around the screws.</summary>
    static Sprite HarbourSign() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .32f), new(1.24f, .05f, .64f), Rust, round: .03f).Part().Box(new(0, -.03f, .32f), new(1.16f, .03f, .56f), Enamel, round: .03f)
            .Part().Box(new(0, -.05f, .50f), new(1.06f, .02f, .12f), new Material(Palette.Teal, Lift: -.06f), round: 0);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 6 - row; i++) m.Mark(new(-.42f + i * .17f, -.08f, .37f - row * .10f), Palette.Night[1], i % 2 == 0 ? 4 : 3, 1);
        foreach (int s in (int[])[-1, 1])
            m.Mark(new(s * .52f, -.08f, .50f), Palette.Leather[2], 2, 2).Mark(new(s * .53f, -.08f, .40f), Palette.Leather[3], 1, 3)
                .Part().Limb(new(s * .40f, 0, .62f), new(s * .34f, 0, .80f), .012f, .012f, Iron);
    }, size: 96, pitch: 8);

    /// <summary>Draws a fishing smack with her sail furled.</summary>
    public static Sprite Smack(float scale = 1) => Prop(m =>
    {
        const int Ribs = 22;
        // foam round the boat
        m.Part().Blob(new(0, -.03f, .0f), new(2.08f, .70f, .05f), Foam);
        static float Half(float t) => .58f * Pow(Max(0, Sin(PI * (.06f + .86f * t))), .6f);
        static float Sheer(float t) => .52f + .34f * (2 * t - 1) * (2 * t - 1) + (t > .8f ? .12f * (t - .8f) * 5 : 0);
        // the hull, in slices from stern to bow
        for (int i = 0; i < Ribs; i++)
        {
            float t = i / (Ribs - 1f), x = (t - .5f) * 3.9f, half = Half(t), top = Sheer(t);
            m.Part().Box(new(x, 0, top * .5f - .06f), new(.21f, half * 2, top), new Material(Palette.Teal, Lift: -.25f,
                Grain: p => p.Z > top - .20f && p.Z < top - .12f ? .26f : Peeling(p)), round: .02f);
            m.Part().Box(new(x, 0, top - .05f), new(.21f, half * 2 - .16f, .04f), i % 2 == 0 ? Drift : new Material(InnsmouthStreet.Drift, Lift: -.08f), round: 0);
            foreach (int s in (int[])[-1, 1])
                m.Part().Limb(new(x - .13f, s * half, top + .02f), new(x + .13f, s * Half(Min(1, t + 1 / (Ribs - 1f))), Sheer(Min(1, t + 1 / (Ribs - 1f))) + .02f), .05f, .05f,
                    Drift);
        }
        m.Part().Limb(new(1.86f, 0, .86f), new(2.5f, 0, 1.08f), .05f, .035f, Drift); // bowsprit
        // the cabin
        m.Part().Box(new(-1.02f, 0, .80f), new(.9f, .66f, .52f), new Material(Palette.Bone, Lift: -.38f, Grain: Workshop.Planks), round: .02f)
            .Part().Box(new(-1.02f, 0, 1.09f), new(1.04f, .78f, .07f), Old, round: .02f).Part().Box(new(-.86f, -.34f, .84f), new(.20f, .03f, .18f), Kerosene, round: 0)
            .Part().Box(new(-1.24f, -.34f, .84f), new(.20f, .03f, .18f), Kerosene, round: 0);
        // the mast, the boom and the furled sail
        m.Part().Limb(new(.46f, 0, .5f), new(.50f, 0, 4.0f), .075f, .045f, Drift).Part().Limb(new(.44f, -.05f, 1.36f), new(-1.7f, -.05f, 1.56f), .05f, .04f, Drift);
        for (int i = 0; i < 9; i++) m.Part(.05f).Blob(new(.26f - i * .22f, -.06f, 1.52f + i * .018f), new(.16f, .13f, .13f + .02f * (i % 2)), Sail);
        for (int i = 0; i < 4; i++) m.Part().Cone(new(.12f - i * .56f, -.06f, 1.52f), new(.08f - i * .56f, -.06f, 1.52f), .155f, .155f, Rope);
        // ropes
        m.Part().Limb(new(.50f, 0, 3.9f), new(2.4f, 0, 1.06f), .012f, .012f, Rope).Part().Limb(new(.50f, 0, 3.9f), new(-1.9f, 0, .9f), .012f, .012f, Rope);
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(.50f, 0, 3.3f), new(.2f, s * .5f, .6f), .012f, .012f, Rope).Part().Limb(new(.50f, 0, 3.3f), new(.8f, s * .5f, .6f), .012f, .012f, Rope);
        // a lamp
        m.Part().Limb(new(.50f, -.06f, 2.62f), new(.50f, -.12f, 2.46f), .012f, .012f, Iron).Part().Cone(new(.50f, -.12f, 2.22f), new(.50f, -.12f, 2.42f), .085f, .10f, Kerosene)
            .Part().Cone(new(.50f, -.12f, 2.42f), new(.50f, -.12f, 2.52f), .13f, .03f, Rust);
        // the name, and two fenders
        for (int i = 0; i < 3; i++) m.Mark(new(1.12f + i * .17f, -.56f, .52f), Palette.Bone[4], i == 2 ? 3 : 3, 4).Mark(new(1.12f + i * .17f, -.57f, .50f), Palette.Teal[1], 1, 3);
        m.Part().Ball(new(-.2f, -.62f, .34f), .13f, Rope).Part().Ball(new(.9f, -.60f, .32f), .13f, Rope);
    }, size: 320, pitch: 30, scale);

    /// <summary>Draws a rowing boat, half full of something that shines.</summary>
    static Sprite Dory() => Prop(m =>
    {
        const int Ribs = 14;
        m.Part().Blob(new(0, -.02f, .0f), new(1.44f, .54f, .04f), Foam);
        static float Half(float t) => .44f * Pow(Max(0, Sin(PI * (.05f + .88f * t))), .7f);
        for (int i = 0; i < Ribs; i++)
        {
            float t = i / (Ribs - 1f),
                x = (t - .5f) * 2.7f,
                half = Half(t),
                next = Half(Min(1, t + 1 / (Ribs - 1f))),
                top = .30f + .20f * (2 * t - 1) * (2 * t - 1);
            m.Part().Box(new(x, 0, top * .5f - .08f), new(.23f, half * 2, top * .9f), Red, round: .02f)
                .Part().Box(new(x, 0, top * .88f), new(.23f, Max(.02f, half * 2 - .15f), .03f),
                i is > 3 and < 9 ? Phosphor with { Glow = .45f, Lift = -.24f } : Dark with { Lift = -.2f }, round: 0);
            foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x - .1f, s * half, top), new(x + .12f, s * next, top), .045f, .045f, Drift);
        }
        // benches and oars
        foreach (float x in (float[])[-.7f, .1f, .8f]) m.Part().Box(new(x, 0, .33f), new(.17f, .76f, .05f), Drift, round: .01f);
        m.Part().Limb(new(-1.0f, -.16f, .42f), new(1.2f, -.28f, .40f), .025f, .025f, Drift).Part().Blob(new(1.3f, -.29f, .40f), new(.22f, .03f, .07f), Drift)
            .Part().Limb(new(-1.1f, .20f, .42f), new(1.0f, .30f, .42f), .025f, .025f, Drift);
    }, size: 160, pitch: 44);

    /// <summary>Draws a scale with a body under a wet sheet.</summary>
    static Sprite CatchScale() => Prop(m =>
    {
        // three legs
        m.Part().Limb(new(-.92f, .3f, 0), new(-.04f, 0, 2.26f), .05f, .045f, Drift).Part().Limb(new(.92f, .3f, 0), new(.04f, 0, 2.26f), .05f, .045f, Drift)
            .Part().Limb(new(0, .62f, 0), new(0, .04f, 2.26f), .05f, .045f, Drift);
        // the dial
        m.Part().Limb(new(0, -.06f, 2.2f), new(0, -.06f, 1.96f), .018f, .018f, Iron).Part().Cone(new(0, .02f, 1.72f), new(0, -.14f, 1.72f), .27f, .27f, Brass)
            .Part().Cone(new(0, -.13f, 1.72f), new(0, -.17f, 1.72f), .22f, .22f, Enamel);
        for (int i = 0; i < 8; i++) m.Mark(new(Cos(i * PI / 4) * .17f, -.2f, 1.72f + Sin(i * PI / 4) * .17f), Palette.Ink);
        m.Mark(new(.04f, -.21f, 1.76f), Palette.Blood[3], 1, 4).Part().Limb(new(0, -.06f, 1.46f), new(0, -.06f, 1.34f), .02f, .02f, Iron);
        // the pan
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(0, -.06f, 1.34f), new(s * .78f, -.06f, .58f), .014f, .014f, Iron);
        m.Part().Box(new(0, -.06f, .54f), new(1.74f, .62f, .06f), new Material(Palette.Steel, Gloss: .3f, Lift: -.1f), round: .02f);
        // the body under the sheet
        m.Part(.09f).Blob(new(-.56f, -.08f, .70f), new(.17f, .16f, .16f), Shroud).Blob(new(-.18f, -.08f, .70f), new(.38f, .26f, .17f), Shroud)
            .Blob(new(.30f, -.08f, .66f), new(.34f, .20f, .12f), Shroud).Blob(new(-.2f, -.33f, .52f), new(.34f, .05f, .16f), Shroud);
        foreach (float y in (float[])[-.20f, .04f]) // boots
            m.Part(.03f).Limb(new(.58f, y, .66f), new(.78f, y, .66f), .07f, .07f, new Material(Palette.Leather, Gloss: .3f, Lift: -.12f))
                .Limb(new(.80f, y, .66f), new(.82f, y, .84f), .07f, .055f, new Material(Palette.Leather, Gloss: .3f, Lift: -.12f));
        // a label
        m.Part().Box(new(.84f, -.28f, .52f), new(.02f, .14f, .16f), Enamel, round: 0);
    }, size: 192);

    /// <summary>Draws a block of ice in one of four sizes. The larger two hold the skeleton of a cod, out of the others looks a hand.</summary>
    static Sprite IceBlock(int melted) => Prop(m =>
    {
        float high = .96f - .24f * melted, wide = 1.16f - .12f * melted;
        m.Part(.02f).Box(new(0, 0, high / 2), new(wide, .62f, high), Ice, round: .05f).Part(.02f).Box(new(.04f, .02f, high), new(wide - .12f, .50f, .08f), Clear, round: .04f);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.48f * wide + .2f * i, -.33f, high - .04f - .05f * (i % 3)), new(-.42f * wide + .22f * i, -.33f, high * .62f - .1f * (i % 2)), .016f, .006f,
                new Material(Palette.Frost, Gloss: .5f, Glow: .2f, Lift: .08f));
        if (melted < 2)
        {
            // the skeleton of a cod
            for (int k = 0; k < 17; k++)
                m.Mark(new(-.28f + k * .033f, -.36f, .36f + .010f * k), Palette.Frost[0], 1, k > 13 ? 2 + 2 * (k - 13) : (int)(1 + 6 * Sin(PI * Min(1, (k + 1) / 14f))));
            m.Mark(new(-.20f, -.37f, .38f), Palette.Gold[4], 1, 1, glow: .8f);
        }
        // the bones of a hand
        else for (int k = 0; k < 5; k++)
            m.Part(.02f).Limb(new(.1f + .035f * k, -.24f, high), new(.06f + .06f * k, -.24f, high + .14f - .02f * Abs(k - 2)), .02f, .014f, new Material(Palette.Corpse, .3f));
        for (int i = 0; i < 5; i++) m.Part(.02f).Ball(new((-.5f + .25f * i) * wide, -.31f - .05f * (i % 2), .04f), .06f, Clear);
    }, size: 128);

    /// <summary>Draws the pit where fish are opened.</summary>
    static Sprite GuttingPit() => Prop(m =>
    {
        // the rim
        foreach (float y in (float[])[.62f, -.62f]) m.Part().Box(new(0, y, .15f), new(4.6f, .18f, .30f), new Material(Palette.Stone, .2f, Lift: .02f, Grain: Workshop.Worn), .03f);
        foreach (float x in (float[])[-2.24f, 2.24f])
            m.Part().Box(new(x, 0, .15f), new(.18f, 1.2f, .30f), new Material(Palette.Stone, Gloss: .2f, Lift: .02f, Grain: Workshop.Worn), round: .03f);
        // blood, fish, and a tentacle
        m.Part().Box(new(0, 0, .06f), new(4.3f, 1.06f, .10f), new Material(Palette.Blood, Gloss: .4f, Lift: -.42f), round: 0);
        for (int i = 0; i < 16; i++) Cod(m, new(-1.9f + i * .25f, .3f * Sin(i * 2.1f), .16f), i * 1.7f, 1, i == 9);
        m.Part().Tube([new(1.2f, .1f, .1f), new(1.3f, .0f, .44f), new(1.52f, -.1f, .52f), new(1.62f, -.2f, .34f), new(1.54f, -.3f, .3f)], .10f, .03f,
            new Material(Palette.Violet, Gloss: .4f, Lift: .04f));
    }, size: 192);

    /// <summary>Draws an organ with eight pipes.</summary>
    static Sprite ChapelOrgan() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .30f), new(3.1f, .7f, .60f), Old, round: .03f).Part().Box(new(0, .22f, .64f), new(3.2f, .5f, .10f), Gold, round: .02f);
        for (int i = 0; i < 8; i++)
        {
            float x = -1.26f + i * .36f, off = Abs(i - 3.5f), top = 2.95f - .30f * off, wide = .165f - .006f * off;
            m.Part(.02f).Cone(new(x, .22f, .68f), new(x, .22f, .94f), .06f, wide, Gold).Cone(new(x, .22f, .94f), new(x, .22f, top), wide, wide * .94f,
                new Material(Palette.Gold, Gloss: .5f, Lift: -.06f + .04f * (i % 2), Grain: p => p.Z < 1.3f ? 0 : (p.Z + 9) * 2.4f % 1 < .08f ? -.14f : 0));
            // the mouth of the pipe, with a light in it
            m.Part().Cone(new(x, .22f, top), new(x, .22f, top + .05f), wide + .03f, wide + .03f, Verdigris).Part().Blob(new(x, .09f, 1.10f), new(.10f, .05f, .09f), Dark)
                .Part().Blob(new(x, .07f, 1.10f), new(.055f, .05f, .045f), Phosphor);
            // coral on the pipe
            for (int k = 0; k < 3; k++)
                m.Part(.01f).Limb(new(x + (k - 1) * .07f, .20f, top + .04f), new(x + (k - 1) * .16f, .16f, top + .20f + .05f * (k % 2)), .035f, .008f, i % 2 == 0 ? Red : Shell);
        }
        // the keyboard
        m.Part().Box(new(0, -.26f, .42f), new(1.3f, .34f, .84f), Drift, round: .03f).Part().Box(new(0, -.42f, .78f), new(1.16f, .24f, .06f), Enamel, round: .01f);
        for (int i = 0; i < 9; i++) m.Mark(new(-.48f + i * .12f, -.50f, .82f), Palette.Ink, 1, 3);
        foreach (int s in (int[])[-1, 1])
        {
            // a tentacle and a candle on each side
            m.Part(.04f).Tube([new(s * 1.62f, .1f, .0f), new(s * 1.74f, .04f, .7f), new(s * 1.58f, 0, 1.3f), new(s * 1.76f, 0, 1.8f), new(s * 1.62f, -.04f, 2.06f)], .13f, .03f,
                Verdigris);
            m.Part().Cone(new(s * .54f, -.28f, .86f), new(s * .54f, -.28f, 1.04f), .05f, .045f, Shell);
            m.Flame(new(s * .54f, -.28f, 1.04f), size: .9f);
        }
    }, size: 256, pitch: 22);

    static Sprite GoldFont() => Prop(m =>
    {
        // stem and bowl
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .10f), .36f, .30f, Gold).Cone(new(0, 0, .1f), new(0, 0, .52f), .12f, .10f, Gold)
            .Part(.03f).Cone(new(0, 0, .52f), new(0, 0, .80f), .16f, .48f, Gold);
        // ribs like those of a shell
        for (int i = 0; i < 11; i++)
            m.Part().Limb(new(.46f * Cos(i * 2 * PI / 11), .40f * Sin(i * 2 * PI / 11), .80f), new(.18f * Cos(i * 2 * PI / 11), .16f * Sin(i * 2 * PI / 11), .54f), .05f, .02f,
                Gold);
        // water that shines
        m.Part().Cone(new(0, 0, .80f), new(0, 0, .83f), .40f, .40f, Phosphor with { Lift = -.42f, Glow = .7f })
            .Part().Cone(new(0, 0, .82f), new(0, 0, .84f), .20f, .20f, Phosphor with { Lift = -.26f });
        // tentacles round the stem
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Tube([new(s * .2f, -.1f, .06f), new(s * .34f, -.16f, .3f), new(s * .22f, -.2f, .5f)], .06f, .02f, Verdigris);
    }, size: 128);

    /// <summary>Draws a pew that is built like a boat.</summary>
    static Sprite SeaPew() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .46f), new(2.4f, .07f, .62f), Teal, round: .02f).Part().Limb(new(-1.2f, .16f, .80f), new(1.2f, .16f, .80f), .055f, .055f, Drift)
            .Part().Box(new(0, -.02f, .32f), new(2.3f, .34f, .07f), Drift, round: .02f);
        // the two ends of the bench
        foreach (float x in (float[])[-1.2f, 1.2f])
            m.Part(.03f).Limb(new(x, .10f, .05f), new(x, .16f, .86f), .07f, .08f, Drift).Ball(new(x, .14f, .94f), .10f, Gold)
                .Part().Box(new(x, -.02f, .17f), new(.08f, .36f, .34f), Old, round: .01f);
        // a hat and a hymn book
        m.Part(.02f).Cone(new(.5f, -.04f, .36f), new(.5f, -.04f, .39f), .18f, .17f, new Material(Palette.Night, Lift: .02f))
            .Blob(new(.5f, -.04f, .44f), new(.12f, .12f, .09f), new Material(Palette.Night, Lift: .06f)).Part().Box(new(-.5f, -.05f, .37f), new(.22f, .16f, .05f), Red, .01f);
    });

    /// <summary>Draws a step with a lamp let into it.</summary>
    static Sprite DryStep() => Surface.Paint(96, 64, Surface.Flat, Step).Centred();

    static Texel Step(int x, int y)
    {
        float dx = x - 47.5f, dy = (y - 29.5f) * 1.25f, lamp = Sqrt(dx * dx + dy * dy);
        if (x is < 0 or > 95 || y is < 0 or > 63) return default;
        if (lamp < 6.5f) return lamp > 5 ? new(Palette.Gold, .3f, Height: 2) : new(Palette.Gold, .80f - .02f * lamp, Height: 0, Glow: .85f);
        if (lamp is > 6.5f and < 9.5f) return new(Palette.Steel, .40f, Height: 1);
        if (y > 54) return y > 61 ? new(InnsmouthStreet.Sea, .7f, Height: 0, Glow: .15f) : new(Palette.Stone, .20f + (x % 32 == 0 ? -.1f : 0));
        if (y is 0 or 54 || x is 0 or 95) return new(Palette.Stone, .62f, Height: 1);
        bool cut = x is 5 or 90 && y is > 4 and < 50 || y is 5 or 49 && x is > 4 and < 91;
        return new(Palette.Stone, (cut ? .24f : .44f) - (Surface.Noise(x, y, 11, 5) > .68f ? .05f : 0), cut ? 0 : 1);
    }
}
