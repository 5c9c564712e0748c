namespace Art.World;

/// <summary>Floors, walls and apparatus of Mr. Tillinghast's house.</summary>
public static class Illumination
{
    public static readonly Sheet Sheet = new("tillinghast", All);
    static readonly Material Mahogany = new(Palette.Wood, Gloss: .1f, Lift: .02f, Grain: Workshop.Planks), Brass = new(Palette.Gold, Gloss: .35f, Lift: -.06f),
        Copper = new(Palette.Leather, Gloss: .45f, Lift: .14f), Iron = new(Palette.Steel, Gloss: .15f, Lift: -.2f), China = new(Palette.Bone, Gloss: .3f),
        Ray = new(Palette.Violet, Glow: 1, Lift: .42f), Core = new(Palette.Bone, Glow: 1, Lift: .3f), Bulb = new(Palette.Flame, Glow: 1, Lift: .28f),
        Marble = new(Palette.Pale, Gloss: .2f, Lift: -.14f, Grain: p => Abs(Sin(p.X * 5 + p.Z * 7 + 2 * Sin(p.Z * 4))) < .10f ? -.10f : 0);

    public static (string, Sprite)[] All() =>
    [
        ("floor_waxed", WaxedFloor()), ("wall_wired", WiredWall()), ("resonator", Resonator()), ("violet_circle", Circle()), ("air_tank", Tank(0)), ("air_tank_eel", Tank(1)),
        ("air_tank_chest", Tank(2)), ("battery_jars", BatteryJars()),
        ("switchboard", Switchboard()), ("bulb_stand", BulbStand()), ("cables", Cables()), ("cable_coil", CableCoil().Centred()), ("hanging_bulbs", HangingBulbs()),
        ("tea_for_two", TeaTable(2, Palette.Violet)), ("swimmer", Swimmer()), ("lodger", Lodger()),
        .. TillinghastThings.All(),
    ];

    /// <summary>Draws waxed parquet.</summary>
    static Sprite WaxedFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        var (isSeam, board) = Mansion.Herringbone(x, y, 8, 4);
        return isSeam ? new(Palette.Felt, .19f) : new(Palette.Felt, .255f + .055f * board, Height: .3f);
    });

    /// <summary>Draws blue damask with copper wire across it.</summary>
    static Sprite WiredWall()
    {
        var s = Mansion.Wall(128, Palette.Night);
        void Put(int x, int y, Ramp ramp, float shade) => s.Set(x & 127, y, ramp.Soft(shade), Sprite.PackLight(Surface.Upright, glow: 0));
        for (int line = 0; line < 3; line++)
            for (int x = 0; x < 128; x++)
            {
                float along = (x + line * 21) % 64 / 64f;
                int y = 11 + line * 9 + (int)(3.4f * Sin(along * PI));
                Put(x, y + 2, Palette.Night, .12f);
                Put(x, y + 1, Palette.Leather, .40f);
                Put(x, y, Palette.Gold, along is > .3f and < .5f ? .74f : .50f);
            }
        for (int line = 0; line < 3; line++) // porcelain knobs that hold the wire
            for (int x = 0; x < 128; x++)
            {
                int at = (x + line * 21) % 64, top = 7 + line * 9;
                if (at is >= 3 and <= 61) continue;
                for (int y = top; y < top + 7; y++) Put(x, y, Palette.Bone, at is 62 or 63 ? .86f : .66f);
                Put(x, top + 4, Palette.Bone, .40f);
                Put(x, top + 7, Palette.Night, .1f);
            }
        return s;
    }

    /// <summary>Draws the lamp that makes invisible things visible.</summary>
    static Sprite Resonator() => Workshop.FadeUp(Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            m.Part().Tube([new(side * .38f, 0, 2.06f), new(side * .52f, 0, 2.6f), new(side * .44f, 0, 3.3f), new(side * .74f, 0, 4.3f)], .03f, .03f, Copper);
        m.Part().Box(new(0, 0, .28f), new(.86f, .62f, .52f), Mahogany, round: .03f).Part().Box(new(0, 0, .56f), new(.94f, .70f, .06f), Brass, round: .02f);
        foreach (float x in (float[])[-.24f, 0, .24f]) m.Part().Cone(new(x, -.3f, .3f), new(x, -.35f, .3f), .1f, .1f, China).Mark(new(x + .02f, -.38f, .33f), Palette.Ink, 1, 2);
        m.Part().Limb(new(0, 0, .56f), new(0, 0, 1.3f), .07f, .05f, Brass);
        for (int i = 0; i < 7; i++) m.Part().Cone(new(0, 0, .66f + i * .085f), new(0, 0, .71f + i * .085f), .25f - i * .018f, .25f - i * .018f, Copper);
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Tube([new(side * .3f, 0, .58f), new(side * .50f, 0, .96f), new(side * .52f, 0, 1.56f), new(side * .40f, 0, 1.98f)], .04f, .025f, Brass)
                .Part().Ball(new(side * .38f, 0, 2.04f), .075f, Core);
        m.Part().Cone(new(0, 0, 1.26f), new(0, 0, 1.36f), .13f, .17f, Brass).Part(.05f).Ball(new(0, 0, 1.62f), .29f, Ray).Part().Ball(new(-.04f, -.2f, 1.66f), .11f, Core);
    }, size: 288), rows: 44);

    /// <summary>Draws the circle of light on the floor around the resonator, with fish that swim in it.</summary>
    static Sprite Circle() => Veil(352, 248, (x, y) =>
    {
        float u = (x + .5f - 176) / 176,
            v = (y + .5f - 124) / 124,
            d = Sqrt(u * u + v * v),
            turn = Atan2(v, u);
        if (d >= 1) return 0;
        uint colour = Palette.Violet[4];
        uint strength = d switch { > .985f => 190, > .965f => 60, > .94f and < .948f => 120, _ => (uint)(26 + 26 * d * d) };
        for (int i = 0; i < 5; i++)
        {
            float from = i * 1.31f + .4f,
                along = ((turn - from) / (2 * PI) + 2) % 1 / (.11f + .05f * (i % 3)),
                middle = .52f + .30f * (i * .37f % 1) + .035f * Sin(along * 7 + i),
                thick = .052f * Sqrt(Max(0, along * (1.02f - along))) * (along > .8f ? 1.25f : 1);
            float side = Abs(d - middle);
            if (along < 1 && side < thick)
            {
                bool isEye = along is > .88f and < .92f && side < thick * .5f, isBack = side < thick * .45f;
                colour = Palette.Eerie[isBack ? 4 : 3];
                strength = isBack ? 120u : 84;
                if (isEye)
                {
                    colour = Palette.Violet[0];
                    strength = 150;
                }
            }
            else if (along < .75f && (int)(along * 26) % 3 == 0 && side < thick + .022f) // fins
            {
                colour = Palette.Eerie[3];
                strength = 64;
            }
        }
        return colour.WithAlpha(strength);
    }, glow: .6f);

    /// <summary>Draws a tank of air with something in it, see <see cref="Tenant"/>.</summary>
    static Sprite Tank(int tenant)
    {
        const int W = 84, H = 104, R = 38, Flat = 20, Low = 22, High = 76;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - W / 2f + .5f, v = H - 1 - y;
            if (Abs(u) > R) return default;
            float bow = Flat * Sqrt(1 - u * u / (R * R)), side = Abs(u) / R, lid = Sqrt(u * u / (R * R) + (v - High) * (v - High) / (Flat * Flat));
            if (lid < 1)
            {
                if (lid > .80f) return new(Palette.Gold, lid switch { > .95f => .30f, > .90f => .62f, _ => .46f }, Height: 2, Glow: .05f);
                if (Abs(u) < 6 && Abs(v - High - 2) < 5) return new(Palette.Gold, .70f - .03f * Abs(u), Height: 3, Glow: .1f);
                if (Abs(v - High - 2 - u * .1f) < 1.6f || Abs(u) < 1.6f) return new(Palette.Gold, .40f, Height: 2, Glow: .05f);
                return new(Palette.Violet, .30f + .24f * (1 - lid) + (Abs(lid - .55f) < .03f ? .14f : 0), Height: 0, Glow: .45f);
            }
            float foot = v - (Low - bow), top = High - bow - v;
            if (foot < 0 || top < 0) return default;
            if (foot is > 3 and < 9 && Abs(u) < 9) return new(Palette.Bone, foot is > 5 and < 7 && Abs(u) < 6 && (int)(u + 20) % 4 != 0 ? .10f : .62f, Height: 1, Glow: .1f); // AIR
            if (foot < 1.5f) return new(Palette.Wood, .14f, Height: 1);
            if (foot < 10) return new(Palette.Wood, (int)(Asin(u / R) * 7 + 20) % 3 == 0 ? .30f : .46f - .16f * side, Height: 1);
            if (foot < 13) return new(Palette.Gold, .62f - .2f * side, Height: 1);
            if (top < 4) return new(Palette.Gold, .58f - .24f * side, Height: 1);
            float strap = Abs(Abs(u) - 25);
            if (strap < 1.7f) return new(Palette.Gold, strap < .9f ? .58f : .26f, Height: 1, Glow: .05f);
            if (side > .95f) return new(Palette.Violet, .74f, Height: 0, Glow: .5f);
            if (Tenant(tenant, u, v - 44) is { Ramp: not null } it) return it;
            // light on the glass
            if (v is > 28 and < 50 && Abs(u + 17.5f - (v - 40) * .14f) < 1.6f || v is > 40 and < 50 && Abs(u + 13 - (v - 40) * .14f) < .8f)
                return new(Palette.Violet, .92f, Height: 0, Glow: .5f);
            float ray = Sin((u + v * .3f) * .35f) > .72f ? .06f : 0;
            return new(Palette.Violet, .24f + .0048f * (v - 20) + ray + (side > .8f ? .10f : 0), Height: 0, Glow: .55f);
        }).PivotAt(W / 2, H - 12);
    }

    /// <summary>Paints what is in a tank: 0 is a jellyfish, 1 an eel, 2 a chest.</summary>
    static Texel Tenant(int which, float u, float v)
    {
        if (which == 2)
        {
            v += 8;
            if (Abs(u) > 12 || v is < -7 or > 9) return default;
            if (Abs(u) < 2 && v is > -2 and < 3) return new(Palette.Night, .05f); // the lock
            bool isBand = v is > 1 and < 3 || Abs(Abs(u) - 9) < 1.4f;
            return isBand ? new(Palette.Gold, .82f, Height: 1, Glow: .5f) : new(Palette.Leather, v > 2 ? .66f : .50f, Height: 1, Glow: .35f);
        }
        if (which == 1)
        {
            float line = 9 * Sin(u * .19f + .6f), thick = 4.4f * Sqrt(Math.Clamp((19 - Abs(u)) / 19, 0, 1)) + (u > 12 ? 1 : 0);
            if (Abs(u) > 19 || Abs(v - line) > thick + 3) return default;
            if (u is > 13 and < 15.5f && Abs(v - line - 1) < 1.2f) return new(Palette.Night, .05f);
            if (Abs(v - line) < thick) return new(Palette.Eerie, v > line ? .76f : .56f, Height: 1, Glow: .8f);
            return (int)(u + 40) % 4 < 2 ? new(Palette.Eerie, .42f, Height: 0, Glow: .6f) : default; // fins
        }
        float bell = u * u / 190 + (v - 2) * (v - 2) / 130;
        if (v > 0 && bell < 1)
            return Abs(Abs(u) - 5) < 1.6f && v is > 3 and < 6.5f ? new(Palette.Night, .06f) : new(Palette.Eerie, bell > .74f ? .88f : v > 8 ? .72f : .56f, Height: 1, Glow: .8f);
        if (v is > -3 and <= 0 && Abs(u) < 13 - (int)(u + 40) % 5 * .4f) return new(Palette.Eerie, (int)(u + 40) % 5 < 2 ? .50f : .82f, Height: 1, Glow: .8f);
        for (int i = -2; i <= 2; i++)
            if (v < 0 && v > -17 + Abs(i) * 3 && Abs(u - i * 4.6f - 2.2f * Sin(v * .42f + i * 1.7f)) < 1.1f) return new(Palette.Eerie, .62f + .015f * v, Height: 0, Glow: .7f);
        return default;
    }

    /// <summary>Draws a jellyfish that swims in the air.</summary>
    static Sprite Swimmer() => Surface.Paint(44, 44, Surface.Upright, (x, y) => Tenant(0, x - 21.5f, 25 - y)).SeeThrough(176).PivotAt(22, 62);

    /// <summary>Draws a very long worm with several eyes, which floats in the air.</summary>
    static Sprite Lodger()
    {
        const int W = 300, H = 92;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float t = x / (float)W, v = y - 46 - 9 * Sin(x * .030f), half = x > 262 ? 25 * Sqrt(Max(0, 1 - (x - 262) * (x - 262) / 1400f)) : 4 + 21 * Sqrt(t * 1.14f);
            float fin = half + (x % 22 < 13 && x is > 30 and < 236 ? 13 * Sin((x % 22 + 2) * PI / 15) * (.4f + t) : 0);
            foreach (var (ex, ey, r) in ((float, float, float)[])[(270, -7, 5), (256, -12, 3.4f), (259, 1, 3), (282, 2, 3), (245, -6, 2.4f)]) // eyes
                if ((x - ex) * (x - ex) + (v - ey) * (v - ey) < r * r)
                    return (x - ex) * (x - ex) + (v - ey) * (v - ey) < r ? new(Palette.Night, .1f) : new(Palette.Eerie, .9f, Height: 0, Glow: 1);
            if (Abs(v) > fin) return default;
            if (Abs(v) > half) return new(Palette.Violet, .46f - .012f * (Abs(v) - half), Height: 0, Glow: .5f);
            if (x > 258 && Abs(v - 10 - (x - 258) * .08f) < 1.4f) return new(Palette.Night, .06f); // a shut mouth
            if (v > half - 7 && x % 14 is > 4 and < 8 && x < 250) return new(Palette.Eerie, .74f, Height: 0, Glow: 1);
            float rib = (x + .018f * v * v) % 15;
            return new(Palette.Violet, Abs(v) > half - 2 ? .70f : (rib < 3 && x < 244 ? .48f : .30f) - .003f * v, Height: 0, Glow: .55f);
        }).SeeThrough(190).Centred();
    }

    /// <summary>Draws batteries in jam jars.</summary>
    static Sprite BatteryJars() => Prop(m =>
    {
        Workshop.Legs(m, 1.2f, .26f, .9f, Mahogany, thick: .05f);
        foreach (float z in (float[])[.2f, .74f])
        {
            m.Part().Box(new(0, 0, z), new(2.6f, .66f, .08f), Mahogany, round: .02f);
            for (int i = 0; i < 6; i++)
            {
                float x = -1.04f + i * .415f;
                m.Part().Cone(new(x, -.1f, z + .04f), new(x, -.1f, z + .36f), .165f, .165f, new Material(Palette.Frost, Gloss: .5f, Glow: .30f, Lift: -.22f + .05f * (i % 2)))
                    .Part().Cone(new(x, -.1f, z + .36f), new(x, -.1f, z + .41f), .13f, .13f, Copper).Part().Ball(new(x, -.1f, z + .45f), .045f, i % 3 == 1 ? Ray : Brass);
                m.Mark(new(x, -.28f, z + .17f), Palette.Bone[4], 5, 4).Mark(new(x, -.30f, z + .18f), Palette.Ink, 3, 1);
                if (i < 5) m.Part().Limb(new(x, -.1f, z + .45f), new(x + .415f, -.1f, z + .45f), .02f, .02f, Copper);
            }
        }
    });

    static Sprite Switchboard() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .62f), new(2.3f, .1f, 1.24f), Mahogany, round: .02f).Part().Box(new(0, -.06f, .62f), new(2.14f, .06f, 1.08f), Marble, round: .01f);
        for (int i = 0; i < 3; i++)
        {
            float x = -.7f + i * .7f;
            m.Part().Cone(new(x, -.08f, .90f), new(x, -.16f, .90f), .19f, .19f, Brass).Part().Cone(new(x, -.15f, .90f), new(x, -.19f, .90f), .145f, .145f, China)
                .Mark(new(x + .03f * (i - 1), -.22f, .93f), Palette.Blood[3], 1, 4);
        }
        for (int i = 0; i < 5; i++)
        {
            float x = -.84f + i * .42f;
            m.Part().Limb(new(x, -.12f, .20f), new(x, i % 2 == 0 ? -.16f : -.34f, .52f - .14f * (i % 2)), .035f, .03f, Copper)
                .Part().Ball(new(x, i % 2 == 0 ? -.18f : -.36f, .54f - .14f * (i % 2)), .05f, new Material(Palette.Night))
                .Part().Box(new(x, -.1f, .2f), new(.14f, .05f, .07f), Copper, round: 0);
            m.Part().Ball(new(x, -.12f, 1.27f), .075f, i == 3 ? Ray : Bulb).Part().Cone(new(x, -.1f, 1.16f), new(x, -.1f, 1.21f), .05f, .06f, Brass);
        }
    }, size: 128, pitch: 8);

    static Sprite BulbStand() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .24f, .18f, Iron).Part().Limb(new(0, 0, .06f), new(0, 0, 1.5f), .035f, .03f, Iron);
        foreach (var (x, z) in ((float, float)[])[(-.34f, 1.42f), (0, 1.66f), (.34f, 1.30f)])
            m.Part(.02f).Limb(new(0, 0, z - .28f), new(x, -.04f, z - .12f), .025f, .025f, Iron).Part().Cone(new(x, -.04f, z - .14f), new(x, -.04f, z - .05f), .05f, .06f, Brass)
                .Part(.03f).Ball(new(x, -.04f, z + .06f), .105f, Bulb);
        m.Part().Tube([new(.1f, -.02f, .1f), new(.06f, -.05f, .6f), new(-.05f, -.05f, .9f), new(.05f, -.05f, 1.2f)], .022f, .022f, Copper);
    });

    /// <summary>Draws cables from the lamp: to both sides, and down.</summary>
    static Sprite Cables()
    {
        const int W = 300, H = 150, X = W / 2, Y = 16;
        var s = new Sprite(W, H, X, Y);
        foreach (var (x1, y1, bend, ramp) in ((float, float, float, Ramp)[])[(-140, -8, 40, Palette.Gold), (-126, -4, 18, Palette.Leather), (140, -8, 26, Palette.Leather),
            (126, -4, 52, Palette.Gold), (-6, 126, -18, Palette.Gold), (10, 128, 26, Palette.Leather)])
            for (int pass = 0; pass < 2; pass++)
                for (int i = 0; i <= 600; i++)
                {
                    float t = i / 600f,
                        hump = 4 * t * (1 - t),
                        wave = Sin(t * 3 * PI) * 5,
                        x = X + x1 * t + (Abs(x1) < 20 ? bend * hump + wave : 0),
                        y = Y + y1 * t + (Abs(x1) < 20 ? 0 : bend * hump * .6f + wave);
                    for (int k = 0; k < 3; k++)
                        for (int j = 0; j < 2; j++)
                            s.Set((int)x + j, (int)y + k + 2 * (1 - pass), pass == 0 ? Palette.Ink : ramp.Soft(k switch { 0 => .70f, 1 => .46f, _ => .26f }),
                                Sprite.PackLight(Surface.Flat, glow: 0));
                }
        return s;
    }

    /// <summary>Draws bulbs that hang from bare wires.</summary>
    static Sprite HangingBulbs() => Workshop.FadeUp(Prop(m =>
    {
        foreach (var (x, y, z) in ((float, float, float)[])[(-.5f, 0, 2.0f), (.05f, .1f, 1.6f), (.52f, -.1f, 2.2f)])
            m.Part().Tube([new(x, y, z + .16f), new(x + .03f, y, z + .9f), new(x - .02f, y, 4.2f)], .02f, .02f, Copper)
                .Part().Cone(new(x, y, z + .08f), new(x, y, z + .2f), .06f, .05f, Brass).Part(.03f).Ball(new(x, y, z), .12f, Bulb);
    }, size: 288), rows: 50);

    static Sprite CableCoil() => Surface.Paint(46, 32, Surface.Flat, (x, y) =>
    {
        float u = x - 22.5f, v = (y - 15) * 1.4f, d = Sqrt(u * u + v * v) + 1.2f * Sin(Atan2(v, u) * 2);
        return d is < 8 or > 21 ? default : (int)d % 4 == 0 ? new(Palette.Night, .06f) : new(Palette.Gold, (int)d % 4 == 2 ? .66f : .42f, Height: 1.2f);
    });

    /// <summary>Draws a tea table with some cups.</summary>
    public static Sprite TeaTable(int cups, Ramp cloth) => Prop(m =>
    {
        m.Part().Limb(new(0, 0, .1f), new(0, 0, .6f), .06f, .05f, Mahogany);
        for (int i = 0; i < 3; i++) m.Part().Limb(new(0, 0, .22f), new(.3f * Cos(i * 2.1f + .5f), .26f * Sin(i * 2.1f + .5f), .03f), .04f, .035f, Mahogany);
        m.Part().Cone(new(0, 0, .62f), new(0, 0, .68f), .50f, .50f, new Material(Palette.Bone, Lift: -.06f))
            .Part().Cone(new(0, 0, .48f), new(0, 0, .63f), .52f, .49f, new Material(cloth, Lift: .10f, Grain: p => Sin(Atan2(p.Y, p.X) * 14) > .2f ? .10f : -.05f));
        Material blue = new(Palette.Frost, Gloss: .4f, Lift: -.05f, Grain: p => (int)((p.X + 9) * 22) % 2 == 0 ? .25f : 0);
        for (int i = 0; i < cups; i++)
        {
            float x = cups == 1 ? -.16f : -.24f + i * .48f, y = cups == 1 ? -.16f : -.14f;
            m.Part().Cone(new(x, y, .68f), new(x, y, .70f), .14f, .15f, China).Part().Cone(new(x, y, .71f), new(x, y, .84f), .06f, .095f, blue)
                .Part().Cone(new(x, y, .835f), new(x, y, .85f), .07f, .07f, new Material(Palette.Leather, Lift: .1f));
        }
        m.Part(.02f).Blob(new(.04f, .18f, .82f), new(.16f, .14f, .13f), blue).Limb(new(.18f, .16f, .80f), new(.30f, .14f, .92f), .035f, .025f, blue)
            .Part().Ball(new(.04f, .18f, .97f), .035f, Brass);
    }, size: 96);
}
