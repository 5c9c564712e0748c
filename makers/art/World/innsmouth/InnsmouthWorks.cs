namespace Art.World;

/// <summary>Things of a hotel's landing, a slipway, and the cannery behind it.</summary>
public static partial class Innsmouth
{
    static (string, Sprite)[] Works() =>
    [
        ("boots_outside", BootsOutside()), ("luggage_trolley", LuggageTrolley()), ("shed_door", ShedDoor()), ("slip_rails", SlipRails()), ("boat_cradle", BoatCradle()),
        ("capstan_brake", CapstanBrake()), ("sea_gate", SeaGate(isOpen: false)), ("sea_gate_open", SeaGate(isOpen: true)), ("sail_boat", SailBoat()),
        .. Enumerable.Range(0, 12).Select(i => (i == 0 ? "cannery_belt" : $"cannery_belt{i}", CanneryBelt(4 * i))), ("belt_drum", BeltDrum()), ("sealing_press", SealingPress()),
        ("belt_switch", BeltSwitch()), ("oil_tins", OilTins()), ("swinging_ham", SwingingHam()), ("flue_wheel", FlueWheel()), ("herring_rod", HerringRod()),
        ("gold_stack", GoldStack()),
        .. Enumerable.Range(0, 8).Select(i => (i == 0 ? "newsreel" : $"newsreel{i}", Newsreel(i))), ("masters_cap", MastersCap()),
        ("tank_fish", Prop(m => Cod(m, new(0, 0, .06f), 0, 1.7f, looks: true), size: 64)), ("pipe_light", Prop(m => m.Flame(default, 1.1f), 48)), ("porters_coat", PortersCoat()),
    ];

    static Sprite MastersCap() => Prop(m => m.Part(.02f).Cone(new(0, 0, .04f), new(0, 0, .16f), .24f, .32f, new Material(Palette.Night, Gloss: .3f, Lift: .04f))
        .Blob(new(0, 0, .17f), new(.31f, .30f, .06f), new Material(Palette.Steel, Lift: -.04f)).Part().Cone(new(0, -.02f, .05f), new(0, -.02f, .10f), .25f, .26f, Brass)
        .Part(.02f).Blob(new(0, -.25f, .04f), new(.20f, .12f, .03f), new Material(Palette.Night, .5f, Lift: -.04f)).Mark(new(0, -.30f, .13f), Palette.Gold[5], 2, 2, .4f), 64);

    static Sprite PortersCoat() => Prop(m =>
    {
        // a stand
        m.Part().Limb(new(0, .05f, 0), new(0, .05f, 1.56f), .04f, .035f, Polished).Limb(new(-.24f, .05f, 1.46f), new(.24f, .05f, 1.46f), .03f, .03f, Polished);
        foreach (int s in (int[])[-1, 0, 1]) m.Part().Limb(new(0, .05f, .12f), new(s * .26f, s == 0 ? -.22f : .16f, 0), .04f, .03f, Polished);
        var coat = new Material(Palette.Blood, Gloss: .1f, Lift: .06f);
        m.Part(.05f).Limb(new(0, 0, 1.34f), new(0, 0, .56f), .20f, .27f, coat).Limb(new(-.22f, 0, 1.34f), new(-.30f, -.02f, .78f), .09f, .08f, coat)
            .Limb(new(.22f, 0, 1.34f), new(.30f, -.02f, .78f), .09f, .08f, coat);
        for (int i = 0; i < 4; i++) m.Mark(new(-.07f, -.24f, 1.20f - .15f * i), Palette.Gold[5], 1, 1, .3f).Mark(new(.07f, -.24f, 1.20f - .15f * i), Palette.Gold[5], 1, 1, .3f);
        // the hat
        m.Part().Cone(new(0, 0, 1.54f), new(0, 0, 1.72f), .15f, .14f, coat).Part().Cone(new(0, 0, 1.54f), new(0, 0, 1.58f), .16f, .16f, Brass);
    }, size: 96);

    /// <summary>Draws left shoes in a row.</summary>
    static Sprite BootsOutside() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
            m.Part(.03f).Limb(new(-.30f + i * .28f, .08f, .06f), new(-.34f + i * .28f, -.14f, .05f), .07f, .06f,
                new Material(i == 1 ? Palette.Night : Palette.Leather, Gloss: .4f, Lift: -.02f)).Limb(new(-.30f + i * .28f, .10f, .08f),
                new(-.30f + i * .28f, .10f, .26f + .06f * (i % 2)), .06f, .07f, new Material(i == 1 ? Palette.Night : Palette.Leather, Gloss: .4f, Lift: .04f));
    }, size: 64);

    static Sprite LuggageTrolley() => Prop(m =>
    {
        // wheels, floor and rail
        foreach (float x in (float[])[-.62f, .62f]) foreach (float y in (float[])[-.26f, .26f]) m.Part().Cone(new(x, y - .03f, .13f), new(x, y + .03f, .13f), .13f, .13f, Iron);
        m.Part().Box(new(0, 0, .28f), new(1.8f, .66f, .08f), Drift, round: .01f).Part().Tube([new(.86f, -.26f, .30f), new(.98f, -.26f, 1.12f), new(.98f, .26f, 1.12f),
            new(.86f, .26f, .30f)], .035f, .035f, Brass);
        // luggage
        m.Part().Box(new(-.34f, .02f, .54f), new(.94f, .50f, .42f), new Material(Palette.Leather, Gloss: .2f, Lift: .04f), round: .03f)
            .Part().Box(new(.42f, 0, .50f), new(.50f, .46f, .34f), Red, round: .03f).Part().Box(new(-.24f, .02f, .90f), new(.70f, .42f, .28f),
            new Material(Palette.Teal, Gloss: .2f, Lift: -.04f), round: .03f);
        foreach (float x in (float[])[-.62f, -.08f]) m.Part().Box(new(x, .02f, .54f), new(.05f, .53f, .44f), Brass, round: 0);
        m.Mark(new(-.34f, -.26f, .62f), Palette.Bone[4], 4, 3).Mark(new(.42f, -.26f, .54f), Palette.Gold[4], 2, 2);
    }, size: 112);

    /// <summary>Draws two leaves on rollers, and a large padlock.</summary>
    static Sprite ShedDoor() => Prop(m =>
    {
        m.Part().Box(new(0, .05f, 1.02f), new(2.5f, .04f, 2.04f), Dark, round: 0);
        // two doors and their rollers
        foreach (int s in (int[])[-1, 1])
        {
            for (int i = 0; i < 4; i++) m.Part().Box(new(s * (.15f + i * .285f), 0, .98f), new(.275f, .06f, 1.92f), new Material(Palette.Blood, Lift: -.22f, Grain: Peeling), .01f);
            foreach (float z in (float[])[.26f, 1.70f]) m.Part().Box(new(s * .58f, -.05f, z), new(1.12f, .05f, .13f), Drift, round: .01f);
            m.Part().Limb(new(s * .08f, -.05f, .32f), new(s * 1.08f, -.05f, 1.64f), .05f, .05f, Drift)
                .Part().Cone(new(s * .58f, -.10f, 2.02f), new(s * .58f, -.04f, 2.02f), .10f, .10f, Iron);
        }
        // a padlock
        m.Part().Limb(new(-1.34f, -.06f, 2.10f), new(1.34f, -.06f, 2.10f), .045f, .045f, Iron).Part().Box(new(0, -.12f, .94f), new(.24f, .08f, .22f), Brass, round: .02f)
            .Part().Tube([new(-.07f, -.12f, 1.04f), new(-.07f, -.12f, 1.16f), new(.07f, -.12f, 1.16f), new(.07f, -.12f, 1.04f)], .025f, .025f, Steel)
            .Mark(new(0, -.18f, .94f), Palette.Ink, 2, 4);
    }, size: 112, pitch: 8);

    /// <summary>Draws two rails on sleepers, which go on from piece to piece.</summary>
    static Sprite SlipRails() => Surface.Paint(96, 46, Surface.Flat, (x, y) =>
    {
        if (y is 8 or 9 or 34 or 35) return new(Palette.Steel, (y is 8 or 34 ? .80f : .56f) - (Surface.Hash(x / 5, y, 3) > .8f ? .2f : 0));
        if (y is 10 or 11 or 36 or 37) return new(Palette.Leather, .24f);
        if (y is 12 or 38) return new(Palette.Night, .02f);
        if (x % 24 is < 6 or >= 15 || y is < 2 or > 44) return default;
        if (x % 24 == 6 || y == 2) return new(Drift.Ramp, .44f); // the sleepers
        return new(Drift.Ramp, x % 24 == 14 || y == 44 ? .08f : .24f + .08f * Surface.Hash(x / 24, y / 6, 2));
    }).Centred();

    static Sprite BoatCradle() => Prop(m =>
    {
        // the cradle
        foreach (float x in (float[])[-.86f, .86f]) foreach (float y in (float[])[-.42f, .42f]) m.Part().Cone(new(x, y - .04f, .14f), new(x, y + .04f, .14f), .15f, .15f, Iron);
        foreach (float y in (float[])[-.42f, .42f]) m.Part().Box(new(0, y, .30f), new(2.5f, .12f, .14f), Rust, round: .01f);
        foreach (float x in (float[])[-.8f, .8f]) foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x, s * .46f, .30f), new(x, s * .56f, .92f), .06f, .05f, Drift);
        static float Half(float t) => .50f * Pow(Max(0, Sin(PI * (.05f + .88f * t))), .7f);
        // the boat, in slices
        for (int i = 0; i < 14; i++)
        {
            float t = i / 13f, x = (t - .5f) * 2.5f, half = Half(t), top = .92f + .22f * (2 * t - 1) * (2 * t - 1);
            m.Part().Box(new(x, 0, (top + .40f) / 2), new(.21f, half * 2, top - .40f), new Material(Palette.Teal, Lift: -.10f, Grain: Peeling), round: .02f)
                .Part().Box(new(x, 0, top - .02f), new(.21f, Max(.02f, half * 2 - .16f), .03f), Old, round: 0);
            foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x - .1f, s * half, top), new(x + .11f, s * Half(Min(1, t + 1 / 13f)), top), .04f, .04f, Enamel);
        }
        foreach (float x in (float[])[-.5f, .3f]) m.Part().Box(new(x, 0, .98f), new(.18f, .74f, .05f), Drift, round: .01f);
    }, size: 144);

    static Sprite CapstanBrake() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .46f, .44f, Stone).Part(.03f).Cone(new(0, 0, .12f), new(0, 0, .52f), .26f, .20f, Drift)
            .Cone(new(0, 0, .52f), new(0, 0, .80f), .20f, .28f, Drift).Part().Cone(new(0, 0, .80f), new(0, 0, .92f), .32f, .32f, Red);
        // rope on the drum, the levers, and a knob
        for (int i = 0; i < 3; i++) m.Part().Cone(new(0, 0, .26f + i * .09f), new(0, 0, .33f + i * .09f), .27f, .27f, Rope);
        foreach (float a in (float[])[.3f, 1.35f, 2.4f]) m.Part().Limb(new(-.66f * Cos(a), -.5f * Sin(a), .86f), new(.66f * Cos(a), .5f * Sin(a), .86f), .04f, .04f, Drift);
        m.Part().Ball(new(0, 0, .96f), .09f, Brass);
    }, size: 96);

    /// <summary>Draws two leaves of iron bars between posts, with a lock.</summary>
    static Sprite SeaGate(bool isOpen) => Prop(m =>
    {
        // posts with lamps
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Limb(new(s * 1.56f, 0, 0), new(s * 1.56f, 0, 1.96f), .13f, .12f, Drift).Part().Cone(new(s * 1.56f, 0, 1.94f), new(s * 1.56f, 0, 2.06f), .18f, .16f, Verdigris)
                .Part().Cone(new(s * 1.56f, 0, 2.10f), new(s * 1.56f, 0, 2.34f), .10f, .12f, Kerosene)
                .Part().Cone(new(s * 1.56f, 0, 2.33f), new(s * 1.56f, 0, 2.44f), .17f, .03f, Rust);
            // a place on the leaf: from the post to the middle, and up
            Vector3 At(float from, float z) => isOpen ? new(s * (1.46f - .12f * from), -.62f * from, z) : new(s * (1.46f - from), 0, z); // the leaves stand out to the sea
            // bars
            for (int i = 0; i < 6; i++)
                m.Part().Limb(At(1.32f - i * .235f, .16f), At(1.32f - i * .235f, 1.34f + .045f * i * i * .5f), .028f, .028f, Iron)
                    .Ball(At(1.32f - i * .235f, 1.40f + .045f * i * i * .5f), .045f, Gold);
            foreach (float z in (float[])[.30f, 1.18f]) m.Part().Limb(At(1.40f, z), At(0, z), .04f, .04f, Iron);
        }
        if (isOpen) return;
        // the lock
        m.Part().Box(new(0, -.06f, .78f), new(.40f, .08f, .36f), Gold, round: .03f).Mark(new(0, -.12f, .82f), Palette.Ink, 3, 3).Mark(new(0, -.12f, .74f), Palette.Ink, 1, 4);
    }, size: 144);

    static Sprite SailBoat() => Prop(m =>
    {
        const int Ribs = 16;
        m.Part().Blob(new(0, -.02f, 0), new(1.56f, .56f, .05f), Foam);
        static float Half(float t) => .46f * Pow(Max(0, Sin(PI * (.05f + .86f * t))), .65f);
        // the hull, in slices
        for (int i = 0; i < Ribs; i++)
        {
            float t = i / (Ribs - 1f), x = (t - .5f) * 2.9f, half = Half(t), top = .38f + .24f * (2 * t - 1) * (2 * t - 1);
            m.Part().Box(new(x, 0, top * .5f - .06f), new(.21f, half * 2, top), new Material(Palette.Bone, Lift: -.20f, Grain: Peeling), round: .02f)
                .Part().Box(new(x, 0, top - .05f), new(.21f, Max(.02f, half * 2 - .15f), .04f), Old, round: 0);
            foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x - .1f, s * half, top), new(x + .11f, s * Half(Min(1, t + 1 / (Ribs - 1f))), top), .045f, .045f, Red);
        }
        foreach (float x in (float[])[-.66f, -.06f]) m.Part().Box(new(x, 0, .40f), new(.18f, .74f, .05f), Drift, round: .01f);
        // mast and boom
        m.Part().Limb(new(.44f, 0, .3f), new(.46f, 0, 3.1f), .055f, .035f, Drift).Part().Limb(new(.44f, -.03f, .74f), new(-1.3f, -.03f, .86f), .04f, .03f, Drift);
        for (int i = 0; i < 9; i++) // the sail
            m.Part(.02f).SkinWorld(new(.40f, -.02f, .82f + i * .24f), new(.40f, -.02f, 1.08f + i * .24f), new(.40f - 1.62f * (1 - i / 9f), -.10f, .90f + i * .24f),
                new Material(Palette.Pale, Lift: -.04f - .03f * (i % 2)), thick: .02f).SkinWorld(new(.40f, -.02f, 1.08f + i * .24f),
                new(.40f - 1.62f * (1 - i / 9f), -.10f, .90f + i * .24f), new(.40f - 1.62f * (1 - (i + 1) / 9f), -.10f, 1.14f + i * .24f),
                new Material(Palette.Pale, Lift: -.04f - .03f * (i % 2)), thick: .02f);
        for (int i = 0; i < 3; i++) m.Mark(new(.62f + i * .14f, -.44f, .30f), Palette.Teal[2], 2, 3);
        // a lamp
        m.Part().Cone(new(1.28f, 0, .58f), new(1.28f, 0, .80f), .07f, .09f, Kerosene).Part().Cone(new(1.28f, 0, .79f), new(1.28f, 0, .88f), .12f, .03f, Rust);
    }, size: 224, pitch: 30);

    /// <summary>Draws the drum over which a belt turns, in its two bearings.</summary>
    static Sprite BeltDrum() => Surface.Paint(12, 54, Surface.Flat, (x, y) =>
    {
        bool isBearing = y is < 8 or > 45, isEdge = x is 0 or 11 || y is 0 or 53;
        if (isEdge && (x is 0 or 11 && y is 0 or 53 || !isBearing && x is not (0 or 11))) return default;
        if (isEdge || y is 7 or 46) return new(isBearing ? Palette.Steel : Palette.Night, .06f);
        if (!isBearing) return new(Palette.Night, .10f + .42f * (1 - Sq((x - 4.5f) / 7)) - (y % 9 == 2 ? .08f : 0));
        if (y is 1 or 47) return new(Palette.Steel, .66f);
        return new(Palette.Steel, x is 5 or 6 && y is 4 or 50 ? .74f : .40f);
    }).Centred();

    /// <summary>Draws a belt of slats, moved by so many pixels.</summary>
    static Sprite CanneryBelt(int offset) => Surface.Paint(144, 50, Surface.Flat, (x, y) =>
    {
        if (y is < 4 or > 44) return new(Palette.Steel, y switch { 0 or 45 => .66f, 3 or 49 => .12f, _ => x % 36 is 17 or 18 ? .70f : .38f });
        int slat = (x - offset + 48) % 12;
        bool isArrow = (x - offset + 48 + Math.Abs(y - 24)) % 48 < 5 && Math.Abs(y - 24) < 10;
        if (slat == 0) return new(isArrow ? Palette.Gold : Palette.Night, .06f);
        return isArrow ? new(Palette.Gold, .42f) : new(Palette.Night, (slat == 1 ? .46f : .32f) + .05f * (Surface.Noise(x, y, 9, 4) - .5f));
    }).Centred();

    static Sprite SealingPress() => Prop(m =>
    {
        // the table and the frame
        m.Part().Box(new(0, 0, .34f), new(1.9f, .66f, .68f), Steel, round: .03f).Part().Box(new(0, 0, .70f), new(2.0f, .74f, .07f), Iron, round: .01f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .66f, .12f, .7f), new(s * .66f, .12f, 2.1f), .09f, .09f, Steel);
        // the press and its wheel
        m.Part().Box(new(0, .12f, 2.12f), new(1.76f, .36f, .30f), new Material(Palette.Teal, Gloss: .2f, Lift: -.14f, Grain: Peeling), round: .03f)
            .Part().Limb(new(0, .06f, 2.0f), new(0, .06f, 1.46f), .09f, .09f, Brass).Part().Cone(new(0, .04f, 1.30f), new(0, .04f, 1.46f), .32f, .30f, Steel);
        m.Part().Cone(new(.94f, .12f, 2.08f), new(1.02f, .12f, 2.08f), .46f, .46f, Red).Part().Cone(new(1.0f, .12f, 2.08f), new(1.06f, .12f, 2.08f), .10f, .10f, Brass);
        // tins
        foreach (float x in (float[])[-.56f, 0, .56f])
            m.Part().Cone(new(x, -.12f, .74f), new(x, -.12f, .98f), .14f, .14f, x == 0 ? Brass : Steel).Mark(new(x, -.26f, .86f), Palette.Blood[3], 5, 3);
        m.Part().Cone(new(-.74f, -.34f, .38f), new(-.74f, -.39f, .38f), .13f, .13f, Enamel).Mark(new(-.72f, -.41f, .41f), Palette.Blood[3], 1, 3)
            .Mark(new(.6f, -.36f, .40f), Palette.Gold[4], 2, 2, glow: .9f);
    }, size: 144);

    static Sprite BeltSwitch() => Prop(m =>
    {
        // foot and box
        m.Part().Box(new(0, 0, .10f), new(.56f, .40f, .20f), Stone, round: .02f).Part().Box(new(0, .02f, .56f), new(.42f, .24f, .74f),
            new Material(Palette.Blood, Gloss: .2f, Lift: -.06f, Grain: Peeling), round: .02f);
        // the lever and two lights
        m.Part().Limb(new(0, -.12f, .56f), new(.30f, -.26f, 1.04f), .035f, .03f, Steel).Ball(new(.31f, -.27f, 1.08f), .09f, Brass)
            .Mark(new(-.12f, -.14f, .82f), Palette.Eerie[4], 2, 2, glow: 1).Mark(new(.12f, -.14f, .82f), Palette.Blood[4], 2, 2, glow: .3f);
    }, size: 80);

    static Sprite OilTins() => Prop(m =>
    {
        foreach (var (x, y, z) in ((float, float, float)[])[(-.26f, .06f, 0), (.24f, .10f, 0), (.0f, -.14f, 0), (.0f, .06f, .40f)])
            m.Part(.01f).Cone(new(x, y, z), new(x, y, z + .38f), .20f, .20f, new Material(Palette.Blood, Gloss: .4f, Lift: .04f))
                .Part().Cone(new(x, y, z + .37f), new(x, y, z + .41f), .21f, .20f, Steel).Part().Cone(new(x, y, z + .12f), new(x, y, z + .24f), .205f, .205f,
                new Material(Palette.Gold, Gloss: .2f, Lift: .04f));
    }, size: 80);

    /// <summary>Draws a ham on a long hook.</summary>
    static Sprite SwingingHam()
    {
        var s = Prop(m =>
        {
            m.Part().Limb(new(0, 0, 3.6f), new(0, 0, 1.72f), .022f, .022f, Rope).Part().Tube([new(0, 0, 1.74f), new(.07f, 0, 1.66f), new(0, 0, 1.58f)], .025f, .02f, Steel);
            m.Part(.08f).Limb(new(0, 0, 1.56f), new(0, 0, 1.36f), .06f, .09f, Shell).Blob(new(.02f, 0, .98f), new(.27f, .22f, .40f),
                new Material(Palette.Blood, Gloss: .3f, Lift: -.16f, Grain: p => (p.Z + p.X * .6f + 9) * 4.2f % 1 < .16f || (p.Z - p.X * .6f + 9) * 4.2f % 1 < .16f ? .14f : 0))
                .Blob(new(.05f, 0, .80f), new(.25f, .20f, .22f), new Material(Palette.Leather, Gloss: .3f, Lift: -.04f));
        }, size: 224, pitch: 20);
        return Workshop.FadeUp(s, rows: 34);
    }

    /// <summary>Draws a rod between two posts, with smoked herring side by side.</summary>
    static Sprite HerringRod() => Prop(m =>
    {
        Material[] fish = [new(Palette.Ochre, Gloss: .5f, Lift: .04f), new(Palette.Leather, Gloss: .5f, Lift: .10f), new(Palette.Gold, Gloss: .5f, Lift: -.10f)];
        // posts
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * 1.40f, .04f, 0), new(s * 1.40f, .04f, 1.92f), .07f, .06f, Drift)
                .Part().Limb(new(s * 1.40f, -.22f, .03f), new(s * 1.40f, .30f, .03f), .06f, .06f, Drift);
        m.Part().Limb(new(-1.50f, .04f, 1.80f), new(1.50f, .04f, 1.80f), .045f, .045f, Drift);
        for (int i = 0; i < 14; i++)
        {
            float x = -1.24f + .191f * i, low = .10f * Surface.Hash(i, 4), turn = .05f * (i % 3 - 1);
            m.Part(.03f).Limb(new(x, -.04f, 1.72f), new(x + turn, -.06f, .98f - low), .055f, .085f, fish[i * 5 % 7 % 3])
                .Limb(new(x + turn, -.06f, 1.34f), new(x + turn, -.07f, 1.06f - low), .10f, .085f, fish[i * 5 % 7 % 3])
                .Limb(new(x, -.04f, 1.72f), new(x - .05f, -.04f, 1.84f), .04f, .02f, fish[i * 5 % 7 % 3])
                .Limb(new(x, -.04f, 1.72f), new(x + .05f, -.04f, 1.84f), .04f, .02f, fish[i * 5 % 7 % 3]);
            m.Mark(new(x + turn, -.22f, 1.0f - low), Palette.Ink, 1, 1).Mark(new(x + .5f * turn - .03f, -.2f, 1.34f), Palette.Gold[5], 1, 5, glow: .2f);
        }
    }, size: 112);

    static Sprite FlueWheel() => Prop(m =>
    {
        // a pipe with a valve
        m.Part().Limb(new(-.30f, .1f, 0), new(-.30f, .1f, 1.66f), .12f, .12f, Rust).Part().Cone(new(-.30f, .1f, 1.10f), new(-.30f, .1f, 1.26f), .17f, .17f, Iron)
            .Part().Limb(new(-.30f, .1f, .86f), new(.14f, -.10f, .86f), .08f, .08f, Iron);
        // the wheel and its spokes
        for (int i = 0; i < 16; i++)
            m.Part(.02f).Limb(new(.14f + .36f * Cos(i * PI / 8), -.16f, .86f + .36f * Sin(i * PI / 8)),
                new(.14f + .36f * Cos((i + 1) * PI / 8), -.16f, .86f + .36f * Sin((i + 1) * PI / 8)), .05f, .05f, Red);
        for (int i = 0; i < 3; i++)
            m.Part().Limb(new(.14f + .34f * Cos(i * PI / 3), -.16f, .86f + .34f * Sin(i * PI / 3)),
                new(.14f - .34f * Cos(i * PI / 3), -.16f, .86f - .34f * Sin(i * PI / 3)), .03f, .03f, Red);
        m.Part().Ball(new(.14f, -.2f, .86f), .08f, Brass);
    }, size: 96);

    /// <summary>Draws bars of gold.</summary>
    static Sprite GoldStack() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .08f), new(1.7f, .8f, .10f), Drift, round: .01f);
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 4 - row; i++)
                for (int back = 0; back < 2; back++)
                    m.Part().Box(new(-.57f + .19f * row + i * .38f, -.16f + back * .34f, .22f + row * .17f), new(.35f, .31f, .15f),
                        new Material(Palette.Gold, Gloss: .5f, Glow: .22f, Lift: -.02f + .04f * ((i + row + back) % 2)), round: .03f);
        for (int i = 0; i < 4; i++) m.Mark(new(-.57f + i * .38f, -.34f, .22f), Palette.Gold[1], 4, 1);
        // two rings
        m.Part().Cone(new(.74f, -.34f, .02f), new(.74f, -.34f, .05f), .10f, .10f, Gold)
            .Part().Cone(new(-.72f, -.40f, .02f), new(-.72f, -.40f, .05f), .09f, .09f, Gold).Mark(new(-.72f, -.40f, .07f), Palette.Ink, 2, 1);
    }, size: 96);

    /// <summary>Draws a screen between two curtains. In eight pictures a man in a hat walks, and then falls over.</summary>
    static Sprite Newsreel(int picture)
    {
        const int W = 132, H = 62;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            if (x is < 0 or >= W || y is < 0 or >= H) return default;
            int side = Math.Min(x, W - 1 - x);
            if (side < 24 - (y < 40 ? y / 8 : 5 - (y - 40) / 5))
                return new(Palette.Blood, .30f + .16f * Sin(side * 1.1f + y * .03f) - (y > H - 4 ? .16f : 0), 2 * Sin(side * 1.1f));
            if (y < 7) return new(Palette.Gold, y > 4 ? .66f : .36f + .1f * Sin(x * .5f), Height: 1);
            if (y > H - 5) return new(Palette.Night, .04f);
            float dx = x - 66, dy = y - 34, fallen = .22f * Max(0, picture - 3) * Max(0, picture - 3) * .45f; // radians
            float fx = x - 44 - 5 * Math.Min(picture, 4),
                fy = y - 50 + (picture % 2 == 1 && picture < 4 ? 1 : 0),
                u = fx * Cos(fallen) + fy * Sin(fallen),
                v = fy * Cos(fallen) - fx * Sin(fallen);
            bool hat = v is > -29 and < -26 && Abs(u) < 8 || v is > -34 and <= -29 && Abs(u) < 5,
                body = v is >= -26 and < -9 && Abs(u) < 4.5f + .15f * (v + 26),
                legs = v is >= -9 and < 1 && Abs(Abs(u) - 3 - picture % 2 * .25f * (v + 9)) < 2,
                floor = dy > 14;
            return hat || body || legs ? new(Palette.Night, .06f, Height: 0, Glow: .5f) : new(Palette.Bone, (floor ? .34f : .66f) - .0035f * (dx * dx + dy * dy) * .12f
                + (Surface.Hash(x, 2, 8 + picture) > .97f ? .16f : 0) + .06f * (Surface.Hash(x, y, 3 + picture) - .5f), Height: 0, Glow: .8f);
        }).PivotAt(W / 2, H);
    }
}
