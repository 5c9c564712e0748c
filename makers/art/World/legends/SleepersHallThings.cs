namespace Art.World;

/// <summary>The hall in which Cthulhu lies: its floor, the water around it, lamps, wheels and a pump.</summary>
public static partial class SleepersHall
{
    static (string, Sprite)[] Things() =>
    [
        ("hall_floor", Floor()), ("hall_kerb", Kerb()), ("hall_water", Water()), ("kneelers_lamp", Lamp(isWhole: true)), ("kneelers_lamp_cracked0", Lamp(isWhole: true, 1)),
        ("kneelers_lamp_cracked1", Lamp(isWhole: true, 2)), ("kneelers_lamp_broken", Lamp(isWhole: false)), ("lamp_dome", Dome()), ("kneelers_ray", Ray()),
        .. Enumerable.Range(0, 4).Select(i => ($"red_wheel{i}", Wheel(i * PI / 12))), ("great_pump", Pump()), ("hall_slab", Slab()), ("floor_pipe", Pipe()),
        ("sunk_pillar", Pillar(0)), ("sunk_pillar2", Pillar(1)), ("hall_pool", Pool()), ("hall_ripple", Ripple()),
    ];

    /// <summary>Draws the upper half of the floor: rings of slabs around a lamp. The lower half is the same, turned round.</summary>
    static Sprite Floor() => Surface.Paint(2 * HalfWidth, Depth, Surface.Flat, (x, y) =>
    {
        float u = (x - HalfWidth + .5f) / Tile, v = (Depth - y - .5f) / Tile;
        float edge = Min(15.6f - Abs(u), Min(11.5f - v, (21.6f - Abs(u) - v) * .72f));
        if (edge < 0) return default;
        float meet = .5f * Max(0, 1 - v / 2.5f); // where the halves meet, both look the same
        float Cloud(float size, int seed) => Surface.Noise(x, y, size, seed) * (1 - meet) + Surface.Noise(2 * HalfWidth - x, y, size, seed) * meet;
        float r = Sqrt(u * u * .54f + v * v), a = Atan2(v, u) / (2 * PI) + .5f;
        if (edge < .62f) // the kerb
        {
            float along = (Abs(u) > 14.9f ? v : Abs(u) + 40) % 2.3f;
            if (edge < .08f) return new(Palette.Teal, .42f, Height: 1);
            if (along < .07f) return new(Palette.Teal, .06f);
            return edge > .54f ? new(Palette.Teal, .02f) : new(Palette.Teal, .25f + .05f * Surface.Noise(x, y, 9, 3), Height: 2);
        }
        ReadOnlySpan<float> rings = [0, 1.35f, 3.1f, 5.3f, 8.0f, 11.2f, 20];
        ReadOnlySpan<int> slabs = [1, 8, 12, 16, 20, 26];
        int ring = 0;
        while (r > rings[ring + 1]) ring++;
        float s = ((a + .045f * r) % 1 + 1) % 1 * slabs[ring],
            across = Min(s % 1, 1 - s % 1) / slabs[ring] * 2 * PI * r * Tile,
            rim = Min(r - rings[ring], rings[ring + 1] - r) * Tile;
        if (ring == 0) across = 99;
        float joint = Min(across, rim), gap = ring == 0 ? 3 : rim < across ? 3.2f : 1.7f;
        int who = (int)s % (slabs[ring] / 2 + (ring == 0 ? 1 : 0)) + 40 * ring;
        // water stands in the joints
        if (joint < gap) return rim < across && Cloud(26, 9) > .60f && joint > gap - 1 ? new(Palette.Teal, .30f, Height: -1, Glow: .25f) : new(Palette.Teal, .03f, Height: -1);
        float lean = (Surface.Hash(who, 1) - .5f) * .09f, tint = Surface.Hash(who, 2), worn = Cloud(19, 5);
        if (rim < across && joint < gap + 1.5f) return new(Palette.Teal, .34f, Height: .6f); // wet edges
        bool sign = ring is 1 or 3 && Abs(rim - (rings[ring + 1] - rings[ring]) * Tile * .5f) < 3.2f && Surface.Hash((int)(s * 9), ring, 8) > .52f && (int)(s * 36) % 4 != 0
            && across > 7;
        bool crack = Abs(Cloud(34, who % 9) - .5f) < .012f && tint > .78f;
        if (ring == 0) return new(Palette.Teal, r < .95f && r > .82f || Abs(u * v) < .015f && r < 1.2f ? .06f : .27f, Height: 1);
        return new(Palette.Teal, sign ? .10f : crack ? .08f : .185f + lean * (.6f + .8f * Cloud(60, who % 7)) + .085f * (tint - .5f) + (worn > .74f ? .03f : 0),
            sign ? -.6f : lean * 14 * (s % 1));
    });

    /// <summary>Draws the floor's side, above the water: a stretch of four tiles.</summary>
    static Sprite Kerb() => Surface.Paint(128, 30, Surface.Upright, (x, y) =>
    {
        int row = y / 11, along = (x + row * 21) % 43;
        float damp = Surface.Noise(x % 128, y, 8, 3), weed = 13 + 9 * Surface.Hash(x / 3 % 43, 4);
        if (y > 27 - (int)(2 * Surface.Hash(x / 5 % 26, 9))) return new(Palette.Eerie, .24f, Height: 0, Glow: .3f);
        if (y > 30 - weed * .6f && x / 3 % 3 != 0) return new(Palette.Moss, .20f + .06f * damp, Height: 1);
        return along < 2 || y % 11 == 0 ? new(Palette.Teal, .02f) : new(Palette.Teal, .20f - .05f * row + .05f * damp, Height: 1);
    });

    /// <summary>Draws black water with something green far below it.</summary>
    static Sprite Water() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        float a = Surface.Drift(x + 3 * Sin(y * PI / 32), y, 16, 3),
            b = Surface.Drift(x, y + 3 * Sin(x * PI / 32), 32, 5),
            line = Abs(a - .5f);
        return new(Palette.Teal, line < .018f && b > .62f ? .20f : line < .05f && b > .55f ? .09f : .035f + .05f * b, Height: 0);
    });

    static Sprite Pool() => Surface.Paint(74, 40, Surface.Flat, (x, y) =>
    {
        float dx = (x - 37) / 37f, dy = (y - 20) / 20f, d = Sqrt(dx * dx + dy * dy) + .7f * (Surface.Noise(x, y * 1.6f, 15, 2) - .5f);
        if (d > .70f) return default;
        return d > .64f ? new(Palette.Teal, .36f, Height: 1) : new(Palette.Teal, Abs(Surface.Noise(x, y * 2, 12, 4) - .5f) < .03f ? .28f : .05f, Height: 0);
    });

    /// <summary>Draws a lamp that three arms hold up out of the floor.</summary>
    static Sprite Lamp(bool isWhole, int cracks = 0) => Prop(m =>
    {
        m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .16f), .46f, .34f, Rock).Part().Cone(new(0, 0, .16f), new(0, 0, .24f), .30f, .26f, WetRock);
        for (int i = 0; i < 3; i++)
        {
            float a = i * 2 * PI / 3 + .5f, top = isWhole || i == 1 ? 1 : .45f;
            var p = Giants.Smooth([At(.24f, .2f), At(.30f, .5f), At(.13f, .82f), At(.30f, 1.12f), At(.26f, 1.36f)], between: 4);
            m.Part().Tube(p[..Math.Max(4, (int)(p.Length * top))], .085f, .035f, WetRock);

            Vector3 At(float out_, float up) => new(Cos(a + up * .8f) * out_, Sin(a + up * .8f) * out_ * .9f, up);
        }
        if (isWhole) m.Part().Ball(new(0, 0, 1.24f), .235f, Light).Part().Cone(new(0, 0, 1.50f), new(0, 0, 1.58f), .14f, .05f, WetRock).Cracks(new(0, -.25f, 1.24f), .19f, cracks);
        else for (int i = 0; i < 7; i++)
            m.Part().Box(new(-.3f + .11f * i, -.34f + .08f * Sin(i * 3f), .04f), new(.07f, .05f, .07f), new Material(Palette.Eerie, Gloss: .5f, Lift: -.1f), round: .01f);
    }, size: 128);

    /// <summary>Draws a dome of faint light, thicker towards its rim.</summary>
    static Sprite Dome()
    {
        var s = new Sprite(118, 92, 59, 74);
        for (int y = 0; y < 92; y++)
            for (int x = 0; x < 118; x++)
            {
                float dx = (x - 58.5f) / 58, up = (74 - y) / 73f, d = y <= 74 ? Sqrt(dx * dx + up * up) : Sqrt(dx * dx + (y - 74) * (y - 74) / 289f);
                if (d > 1) continue;
                float rib = Abs(Sin(Atan2(dx, up + .2f) * 8)) < .10f ? .08f : 0;
                int alpha = (int)(255 * (d > .965f ? .72f : .05f + .20f * d * d * d + rib * d));
                s.Set(x, y, (d > .965f ? Palette.Eerie[4] : Palette.Eerie[3]).WithAlpha(alpha), Sprite.PackLight(Vector3.UnitZ, 1).WithAlpha(alpha));
            }
        return s;
    }

    static Sprite Ray()
    {
        var s = new Sprite(32, 5, 0, 2);
        for (int x = 0; x < 32; x++)
            for (int y = 0; y < 5; y++)
                s.Set(x, y, Palette.Eerie[y == 2 ? 5 : 3].WithAlpha(y switch { 2 => 208, 1 or 3 => 112, _ => 40 }), Sprite.PackLight(Vector3.UnitZ, glow: 1));
        return s;
    }

    static Sprite Wheel(float turn) => Prop(m =>
    {
        m.Part().Box(new(0, .12f, .10f), new(.74f, .5f, .2f), Iron, round: .03f).Part().Limb(new(0, .16f, .1f), new(0, .16f, .84f), .13f, .11f, Copper)
            .Part().Cone(new(0, .16f, .46f), new(0, .16f, .56f), .18f, .18f, Iron).Part().Limb(new(0, .16f, .84f), new(0, -.12f, .84f), .07f, .06f, Brass);
        m.Part().Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(Cos(i * PI / 8) * .50f, -.16f, .84f + Sin(i * PI / 8) * .50f))], .062f, .062f, Red);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(0, -.16f, .84f), new(Cos(turn + i * PI / 3) * .48f, -.16f, .84f + Sin(turn + i * PI / 3) * .48f), .034f, .034f, Red);
        m.Part().Ball(new(0, -.2f, .84f), .10f, Brass);
    }, size: 128);

    /// <summary>Draws the pump that hangs over Cthulhu.</summary>
    static Sprite Pump() => Workshop.FadeUp(Prop(m =>
    {
        foreach (float x in (float[])[-1.6f, 1.6f]) m.Part().Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(x * (1 - .04f * i), 0, 2.2f + .22f * i))], .05f, .05f, Iron);
        m.Part().Limb(new(0, .2f, 2.0f), new(0, .2f, 4.2f), .26f, .26f, Copper).Part().Cone(new(0, .2f, 2.9f), new(0, .2f, 3.06f), .36f, .36f, Brass);
        m.Part(.06f).Cone(new(0, 0, 1.1f), new(0, 0, 1.9f), .96f, .84f, Copper).Blob(new(0, 0, 1.95f), new(.86f, .8f, .36f), Copper)
            .Part().Cone(new(0, 0, 1.04f), new(0, 0, 1.18f), 1.06f, 1.06f, Verdigris).Part().Cone(new(0, 0, 1.78f), new(0, 0, 1.88f), .92f, .92f, Verdigris);
        m.Part(.04f).Cone(new(0, 0, .42f), new(0, 0, 1.06f), .30f, .74f, Copper).Part().Cone(new(0, 0, .30f), new(0, 0, .44f), .40f, .40f, Brass); // a funnel
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Tube(Giants.Smooth([new(s * .8f, 0, 1.5f), new(s * 1.5f, -.1f, 1.5f), new(s * 1.9f, -.1f, 1.2f), new(s * 2.3f, 0, 1.7f), new(s * 2.4f, .1f, 2.5f)], 4),
                .15f, .13f, Copper);
            for (int i = 0; i < 2; i++) m.Part().Cone(new(s * (1.36f + .86f * i), -.1f, 1.46f - .06f * i), new(s * (1.46f + .86f * i), -.1f, 1.44f - .02f * i), .20f, .20f, Brass);
            m.Part().Limb(new(s * 1.72f, -.1f, 1.2f), new(s * 1.72f, -.1f, .86f), .03f, .03f, Iron)
                .Part().Cone(new(s * 1.72f, -.1f, .56f), new(s * 1.72f, -.1f, .84f), .13f, .16f, new Material(Palette.Flame, Gloss: .3f, Glow: 1, Lift: .1f))
                .Part().Cone(new(s * 1.72f, -.1f, .84f), new(s * 1.72f, -.1f, .92f), .2f, .08f, Brass);
        }
        for (int i = 0; i < 11; i++) m.Part().Ball(new(Sin((i - 5) * .28f) * .95f, -Cos((i - 5) * .28f) * .95f, 1.32f), .045f, Brass);
        m.Part().Cone(new(-.34f, -.86f, 1.56f), new(-.34f, -.93f, 1.56f), .17f, .17f, Brass)
            .Part().Cone(new(-.34f, -.92f, 1.56f), new(-.34f, -.95f, 1.56f), .13f, .13f, new Material(Palette.Bone, Glow: .5f))
            .Mark(new(-.31f, -.98f, 1.59f), Palette.Blood[3], 1, 3);
        m.Part().Box(new(.30f, -.90f, 1.56f), new(.56f, .04f, .22f), Brass, round: .01f).Mark(new(.30f, -.94f, 1.59f), Palette.Ink, 12, 1)
            .Mark(new(.30f, -.94f, 1.53f), Palette.Ink, 8, 1);
    }, size: 300, pitch: 14), rows: 40);

    /// <summary>Draws a leaning slab of stone with a shut eye carved into it.</summary>
    static Sprite Slab() => Prop(m =>
    {
        Frame stone = Frame.World.Turn(pitch: .14f, roll: .20f);
        m.Part(.05f).At(stone).Box(new(0, .12f, .70f), new(1.62f, .50f, 1.7f), Rock, round: .10f).Box(new(-.30f, .12f, 1.40f), new(.90f, .46f, .70f), Rock, round: .10f);
        for (int i = 0; i < 6; i++)
            m.Part().At(stone).Limb(new(-.40f + .13f * i, -.15f, .96f - .05f * Abs(i - 2.5f)), new(-.40f + .13f * i, -.15f, .76f + .05f * Abs(i - 2.5f)), .03f, .02f,
                new(Palette.Teal, Lift: -.40f));
        m.Part().At(stone).Tube([.. Enumerable.Range(0, 13).Select(k => new Vector3(-.08f + Cos(k * PI / 6) * .50f, -.15f, .86f + Sin(k * PI / 6) * .26f))], .032f, .032f,
            new(Palette.Teal, Lift: -.40f));
        m.At(Frame.World).Part(.06f).Blob(new(-.84f, -.20f, .05f), new(.26f, .18f, .13f), Rock).Blob(new(.86f, -.16f, .05f), new(.24f, .16f, .10f), Rock);
        for (int i = 0; i < 9; i++)
        {
            Frame at = m.OnSurface(new(-.30f + .13f * i, 0, 1.5f - .05f * i), new(0, -.3f, 1));
            m.At(Frame.World).Part(.02f).Limb(at.O, at.O + new Vector3(0, -.07f, -.14f - .30f * Surface.Hash(i, 3)), .055f, .014f, new Material(Palette.Moss, .2f, Lift: -.24f));
        }
    }, size: 160);

    /// <summary>Draws a pillar that stands in the water around the hall, its top out of sight.</summary>
    static Sprite Pillar(int kind) => Workshop.FadeUp(Prop(m =>
    {
        float lean = kind == 0 ? .22f : -.16f;
        m.Part().Cone(new(0, 0, 0), new(lean * 5, .2f, 6.4f), .78f, .50f, Rock);
        for (int i = 0; i < 6; i++)
            m.Part().Cone(new(lean * (.7f + i * .84f), .02f * i, .9f + i * 1.08f), new(lean * (.78f + i * .84f), .02f * i, 1.04f + i * 1.08f), .80f - .04f * i, .79f - .04f * i,
                WetRock with { Lift = -.16f });
        for (int i = 0; i < 3; i++)
            m.Part().Tube([.. Enumerable.Range(0, 12).Select(k => new Vector3(lean * .9f * (.3f + k * .42f) + .72f * Sin(i * 2.1f + k * .5f),
                -.72f * Abs(Cos(i * 2.1f + k * .5f)) + .1f, .2f + k * .46f))], .10f, .05f, new Material(Palette.Teal, Gloss: .3f, Lift: -.26f));
    }, size: 320, pitch: 24), rows: 90);

    /// <summary>Draws the ripples around a pillar in the water.</summary>
    static Sprite Ripple() => Surface.Paint(76, 38, Surface.Flat, (x, y) =>
    {
        float dx = (x - 37.5f) / 37, dy = (y - 18.5f) / 18, d = Sqrt(dx * dx + dy * dy), a = Atan2(dy, dx);
        if (d > 1) return default;
        bool isRipple = Abs(d - .74f) < .035f || Abs(d - .95f) < .025f && Sin(a * 3 + 1) > -.2f;
        if (isRipple) return new(Palette.Eerie, .30f, Height: 0, Glow: .35f);
        return d < .74f ? new(Palette.Teal, .03f) : default;
    });

    static Sprite Pipe() => Prop(m =>
    {
        m.Part().Limb(new(-1, 0, .12f), new(1, 0, .12f), .11f, .11f, Copper);
        foreach (float x in (float[])[-.94f, 0, .94f]) m.Part().Cone(new(x - .05f, 0, .12f), new(x + .05f, 0, .12f), .16f, .16f, Verdigris);
    }, size: 96);
}
