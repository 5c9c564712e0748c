namespace Art.World;

/// <summary>Frost and snow, and the traces in them.</summary>
public static partial class IceCity
{
    static (string, Sprite)[] Ground() =>
    [
        ("frost_flowers", FrostFlowers()), .. Enumerable.Range(1, 5).Select(i => ($"petals_{i}", Petals(i))), ("five_door_open", Prop(m => Gate(m, true, 0), size: 200, pitch: 14)),
        ("icicle", Icicle()), ("fallen_tile", FallenTile()), ("snow_bank", SnowBank()), ("glacier_block", GlacierBlock()), ("pressure_ridge", PressureRidge(0)),
        ("pressure_ridge2", PressureRidge(40)), ("dance_floor_ice", DanceFloor()), .. Field(),
        ("drift", Drift(150, 58, 3)), ("drift2", Drift(96, 44, 8)), ("trodden_snow", Trodden()), ("boot_tracks", Tracks()), ("ice_crack", Crack()), ("snow_lump", SnowLump()),
    ];

    /// <summary>Draws feathers of ice with flowers of five petals.</summary>
    static Sprite FrostFlowers()
    {
        (float X, float Y, float Size, float Turn)[] ferns =
            [
                (50, 38, 32, .2f), (24, 30, 21, .8f), (82, 30, 23, .5f), (70, 54, 20, 0), (34, 56, 19, 1), (60, 17, 17, .7f), (98, 46, 13, .2f), (10, 46, 11, .6f)
            ],
            flowers = [(50, 37, 9, .1f), (24, 29, 7, .6f), (82, 29, 7.5f, .3f), (70, 54, 6, .9f), (34, 56, 5.5f, .2f), (61, 16, 5, .5f)];
        return Surface.Paint(112, 80, Surface.Flat, (x, y) =>
        {
            foreach (var (fx, fy, size, turn) in flowers)
                if (Flower(x - fx, (y - fy) * 1.2f, size, turn) is { Ramp: not null } flower) return flower;
            return Ferns(x, y, ferns) is { Ramp: not null } fern ? fern with { Shade = fern.Shade * .62f, Glow = .16f }
                : Array.Exists(ferns, it => Sqrt((x - it.X) * (x - it.X) + (y - it.Y) * (y - it.Y) * 1.44f) < it.Size * (.74f + .1f * Surface.Noise(x, y, 5, 3)))
                ? new(Palette.Frost, .26f, Height: 0, Glow: .12f) : default;
        }).Centred();
    }

    /// <summary>Draws the flower at a hero's feet: the more petals, the colder he is. Those to come are outlined.</summary>
    static Sprite Petals(int grown)
    {
        const int W = 44, H = 36;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            // the first grows in front, where nobody stands before it
            float dx = x + .5f - W / 2,
                dy = (y + .5f - H / 2) * 1.25f,
                d = Sqrt(dx * dx + dy * dy),
                turn = Atan2(dx, dy) / Tau * 5 + 10.5f;
            int petal = ((int)Floor(turn) % 5) switch { 0 => 0, 1 => 1, 4 => 2, 2 => 3, _ => 4 };
            float wide = Cos((turn % 1 - .5f) * PI), reach = 20 * (.3f + .7f * Sqrt(Max(0, wide)));
            if (d > reach) return default;
            bool isRim = d > reach - 1.6f;
            return petal < grown ? new(Palette.Frost, isRim ? .72f : wide < .5f ? .66f : .96f, Height: .6f, Glow: .75f) : isRim ? new(Palette.Frost, .4f, Height: 0, .3f) : default;
        }).Centred();
    }

    static Sprite Icicle() => Prop(m =>
    {
        m.Part(.03f).Limb(new(0, 0, .05f), new(.02f, 0, 1.1f), .02f, .16f, Ice).Part(.02f).Limb(new(-.13f, 0, .55f), new(-.1f, 0, 1.1f), .015f, .08f, Blue)
            .Part(.02f).Limb(new(.14f, -.02f, .7f), new(.13f, 0, 1.1f), .015f, .07f, Blue);
    }, size: 96);

    /// <summary>Draws a fallen tile with a lighthouse that points down.</summary>
    static Sprite FallenTile() => Surface.PaintWhole(22, 18, Surface.Flat, (x, y) =>
    {
        if (x is 0 or 21 || y is 0 or 17) return new(Palette.Steel, .3f, Height: 1);
        if (x is > 8 and < 13 && y < 11) return new(y % 5 < 2 ? Palette.Blood : Palette.Bone, .66f, Height: 0, Glow: .2f); // the tower
        if (x is > 7 and < 14 && y is > 10 and < 14) return new(Palette.Gold, .85f, Height: 0, Glow: .8f); // its lamp
        if (Abs(x - 10.5f) < (y - 11) * 2) return new(Palette.Gold, .55f, Height: 0, Glow: .5f); // the beam
        return new(Palette.Midnight, .45f + .06f * Surface.Noise(x, y, 5, 3));
    }).Centred();

    /// <summary>Paints stars of ice with five arms, and arms on these.</summary>
    static Texel Ferns(int x, int y, (float X, float Y, float Size, float Turn)[] ferns)
    {
        float best = 0;
        foreach (var (fx, fy, size, turn) in ferns)
        {
            float dx = x - fx, dy = (y - fy) * 1.2f, d = Sqrt(dx * dx + dy * dy);
            if (d > size) continue;
            float a = ((Atan2(dx, -dy) + turn) / Tau * 5 + 10.5f) % 1 - .5f,
                along = d * Cos(a * Tau / 5),
                off = Abs(d * Sin(a * Tau / 5));
            if (off < .7f + .8f * (1 - along / size)) best = Max(best, .74f);
            else if ((along - off * .7f + 40) % 5 < 2.2f && off < .46f * (size - along) + 1) best = Max(best, .62f);
        }
        return best > 0 ? new(Palette.Frost, best, Height: .6f, Glow: .42f) : default;
    }

    /// <summary>Draws snow that the wind has piled up.</summary>
    static Sprite SnowBank() => Prop(m =>
    {
        m.Part(.16f);
        for (int i = 0; i < 9; i++) m.Blob(new(-1.3f + i * .325f, .05f * Sin(i * 2), .1f), new(.36f, .3f, .26f + .2f * Surface.Hash(i, 7)), Snow);
        m.Part(.06f).Blob(new(-.8f, -.3f, .03f), new(.4f, .16f, .1f), Snow).Blob(new(.7f, -.32f, .02f), new(.5f, .16f, .09f), Snow);
        m.Part().Limb(new(.5f, .05f, .4f), new(.62f, .02f, .95f), .03f, .03f, new Material(Palette.Wood))
            .Part().Box(new(.62f, .01f, .9f), new(.34f, .03f, .18f), new Material(Palette.Wood, Lift: .05f, Grain: Workshop.Planks), round: 0);
    }, size: 160);

    static void Shard(Model m, Vector3 at, Vector3 size, float yaw, float roll, Material of) => m.At(Frame.World.Move(at.X, at.Y, at.Z).Turn(yaw: yaw, roll: roll))
        .Part().Box(default, size, of, round: .02f).At(Frame.World);

    /// <summary>Draws a sawn block of clear ice.</summary>
    static Sprite GlacierBlock() => Prop(m =>
    {
        Material clear = new(Palette.Frost, Gloss: .5f, .1f, -.1f, p => Abs(p.X * .8f + p.Z - .12f) < .035f || Abs(p.X * .8f + p.Z + .02f) < .015f ? .2f : p.Z < -.2f ? -.1f : 0);
        m.Part().Box(new(-.4f, 0, .4f), new(.76f, .56f, .8f), clear, round: .03f).Part().Box(new(.42f, .02f, .34f), new(.8f, .56f, .68f), clear, round: .03f)
            .Part().Box(new(-.08f, .02f, .98f), new(.7f, .5f, .42f), clear, round: .03f);
        m.Part(.06f).Blob(new(.5f, .02f, .7f), new(.34f, .24f, .07f), Snow).Part(.05f).Blob(new(-.08f, .02f, 1.2f), new(.34f, .22f, .07f), Snow)
            .Part(.05f).Blob(new(-.6f, -.3f, .02f), new(.3f, .14f, .1f), Snow);
    });

    /// <summary>Draws the ridge where two floes have met.</summary>
    static Sprite PressureRidge(int seed) => Prop(m =>
    {
        for (int i = 0; i < 13; i++)
        {
            float x = -1.75f + i * .29f,
                h = .7f + 1.5f * Surface.Hash(i, 3, seed) * Sin(PI * (i + 1) / 14),
                lean = (i % 2 == 0 ? .5f : -.45f) * (.4f + Surface.Hash(i, 6, seed));
            Shard(m, new(x, .34f - .3f * (i % 3), h * .34f), new(.36f + .2f * Surface.Hash(i, 7, seed), .2f, h), .9f * (Surface.Hash(i, 8, seed) - .5f), lean,
                new(Glacier, Gloss: .4f, Glow: .05f, .02f + .07f * (i % 3), p => p.Z * .16f / h));
        }
        m.Part(.12f);
        for (int i = 0; i < 10; i++) m.Blob(new(-1.9f + i * .42f, -.42f, .02f), new(.34f, .18f, .10f + .12f * Surface.Hash(i, 9, seed)), Snow);
    }, size: 224);

    /// <summary>Draws a frosted floor with something below it that has five arms.</summary>
    static Sprite DanceFloor()
    {
        const int W = 416, H = 284;
        var worn = new byte[W * H];
        for (int couple = 0; couple < 5; couple++)
            for (int i = 0; i < 7000; i++)
            {
                float t = Tau * i / 7000,
                    r = .62f + (.08f + .03f * Sin(t * 3 + couple)) * Sin(t * 11 + couple * 1.3f) + .05f * Sin(t * 2 + couple * 2),
                    a = t + .1f * Cos(t * 11 + couple * 1.3f) + couple * .3f;
                if (Surface.Hash(i / 170, couple, 6) > .5f) worn[(int)(H / 2 + Sin(a) * r * H / 2) * W + (int)(W / 2 + Cos(a) * r * W / 2)] = 1;
            }
        (float, float, float, float)[] ferns = [.. Enumerable.Range(0, 46).Select(i => (i + .6f * Surface.Hash(i, 2)) * Tau / 46)
            .Select((a, i) => (W / 2 + Cos(a) * (.88f - .05f * Surface.Hash(i, 6)) * W / 2, H / 2 + Sin(a) * (.88f - .05f * Surface.Hash(i, 6)) * H / 2,
            12 + 17 * Surface.Hash(i, 3) * Surface.Hash(i, 9), 6 * Surface.Hash(i, 4)))];
        (float, float, float, float)[] between = [.. Enumerable.Range(0, 40).Select(i =>
            (A: (i % 5 + .5f * Surface.Hash(i, 4) + .25f) / 5, D: .34f + .34f * Surface.Hash(i, 8), I: i))
            .Select(it => (W / 2 + Sin((it.A - .13f * it.D * it.D) * Tau) * it.D * W / 2, H / 2 - Cos((it.A - .13f * it.D * it.D) * Tau) * it.D * H / 2,
            9 + 9 * Surface.Hash(it.I, 5), 6 * Surface.Hash(it.I, 6)))];
        return Surface.PaintWhole(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x + .5f) / W * 2 - 1,
                dy = (y + .5f) / H * 2 - 1,
                d = Sqrt(dx * dx + dy * dy),
                a = Atan2(dx, -dy) / Tau + 1,
                edge = .93f + .06f * (Surface.Noise(x, y, 13, 4) - .5f);
            if (d > .68f && Ferns(x, y, ferns) is { Ramp: not null } fern) return fern with { Shade = fern.Shade - .08f, Glow = .1f };
            if (d > edge) return default;
            if (d > edge - .05f - .05f * Surface.Noise(x, y, 9, 5)) return new(Palette.Frost, d > edge - .015f ? .5f : .42f, Height: .5f, Glow: .06f);
            if (worn[y * W + x] > 0) return new(Glacier, .42f, Height: 0, Glow: .03f);
            // five arms, slightly turned
            float turn = (a + .13f * d * d + .012f * Sin(d * 16)) * 5 % 1 - .5f,
                arm = Abs(turn) * 2,
                off = (1 - arm) * d,
                half = d < .6f ? .20f * (1 - d / .64f) + .012f : 0;
            bool body = d < .15f || off < half;
            if (body && d < .05f) return new(Palette.Jade, d < .024f ? .1f : .6f, Height: 0, Glow: .5f);
            if (body && d < .15f) return new(Sunk, Abs(turn) < .04f || d is > .09f and < .105f ? .22f : .5f, Height: 0, Glow: .3f);
            float foot = (d * 24 + 40) % 1 - .5f, beside = (off / half - .5f) * half * 24; // two rows of them along each arm
            if (body)
                return foot * foot + beside * beside < .055f && half > .03f ? new(Palette.Jade, .58f - .3f * d, Height: 0, Max(.06f, .5f - .7f * d))
                    : new(Sunk, (off < half * .14f ? .48f : off > half * .8f ? .26f : .38f) - .22f * d, Height: 0, Max(.03f, .2f - .3f * d));
            if (off < half + .03f || d < .18f) return new(Glacier, .13f);
            if (Ferns(x, y, between) is { Ramp: not null } white) return white with { Shade = white.Shade - .1f, Glow = .12f }; // untouched frost
            float deep = Abs(Surface.Noise(x, y, 46, 7) - .5f), fine = Abs(Surface.Noise(x, y, 23, 8) - .5f);
            return new(Glacier, deep < .012f ? .42f : fine < .010f ? .32f : d switch { > .74f => .28f, > .5f => .23f, _ => .19f });
        }).Centred();
    }

    static Sprite Drift(int w, int h, int seed) => Surface.Paint(w, h, Surface.Flat, (x, y) =>
    {
        float dx = (x - w / 2f) / (w / 2f),
            dy = (y - h / 2f) / (h / 2f),
            d = Sqrt(dx * dx + dy * dy) + .6f * (Surface.Noise(x + 20, y * 1.6f + 20, 21, seed) - .5f),
            high = Sqrt(Max(0, .8f - d));
        if (d > .8f) return default;
        return new(Palette.Snow, d switch { > .77f => .36f, > .64f => .48f, _ => .56f }, 4 * high);
    });

    /// <summary>Draws trodden snow, grey and flat.</summary>
    static Sprite Trodden()
    {
        const int W = 352, H = 212;
        var prints = new byte[W * H];
        void Walk(float x0, float y0, float x1, float y1, float bow)
        {
            int steps = (int)(ToPoint(x1, y1, x0, y0) / 10);
            for (int i = 0; i <= steps; i++)
            {
                float t = (float)i / steps,
                    dx = x1 - x0,
                    dy = y1 - y0,
                    length = Sqrt(dx * dx + dy * dy),
                    off = bow * Sin(t * PI) + (i % 2 == 0 ? 4 : -4);
                dx /= length; dy /= length;
                float px = x0 + (x1 - x0) * t - dy * off, py = y0 + (y1 - y0) * t + dx * off;
                for (int u = -5; u <= 5; u++)
                    for (int v = -3; v <= 3; v++)
                        if (u * u / 22f + v * v / 5f < 1 && u != -2) prints[(int)(py + dy * u + dx * v) * W + (int)(px + dx * u - dy * v)] = 1;
            }
        }
        Walk(70, 60, 250, 80, -14); Walk(80, 66, 280, 150, 18); Walk(40, 120, 150, 150, -8);
        return Surface.PaintWhole(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x - W / 2f) / (W / 2f),
                dy = (y - H / 2f) / (H / 2f),
                d = Sqrt(dx * dx + dy * dy) + .26f * (Surface.Noise(x + 9, y * 1.3f + 9, 34, 6) - .5f) + .08f * (Surface.Noise(x, y, 11, 4) - .5f);
            if (d > .9f) return default;
            if (prints[y * W + x] > 0) return new(Palette.Snow, prints[Math.Max(0, y - 1) * W + x] > 0 ? .48f : .4f);
            return new(Palette.Snow, d switch { > .84f => .45f, > .76f => .54f, _ => Surface.Noise(x, y * 1.8f, 41, 8) > .58f ? .70f : .62f }, 5 * Sqrt(Max(0, .9f - d)));
        }).Centred();
    }

    static Sprite Tracks() => Surface.Paint(128, 26, Surface.Flat, (x, y) =>
    {
        int step = x / 16;
        float dx = x % 16 - 8,
            dy = y - (step % 2 == 0 ? 8 : 17) - 1.5f * Sin(step),
            d = dx * dx / 26 + dy * dy / 7,
            heel = (dx + 6) * (dx + 6) / 4 + dy * dy / 5;
        return d < 1 || heel < 1 ? new(Palette.Snow, d > .6f && dy < 0 ? .12f : .2f, -1) : d < 1.9f && Surface.Hash(x / 2, y / 2, 4) > .35f ? new(Palette.Snow, .4f, .6f) : default;
    });

    static Sprite Crack() => Surface.Paint(110, 40, Surface.Flat, (x, y) =>
    {
        float middle = 20 + 9 * Sin(x * .06f) + 4 * (Surface.Noise(x, 2, 9, 3) - .5f) * 2,
            wide = 2.2f * Sin(PI * x / 110) * (.5f + Surface.Noise(x, 5, 13, 4)),
            branch = Abs(y - middle - (x - 50) * .6f);
        if (Abs(y - middle) < wide) return new(Palette.Frost, y < middle ? .06f : .22f, Height: -1);
        if (x is > 50 and < 74 && branch < .7f) return new(Palette.Frost, .14f);
        return Abs(y - middle) < wide + 1 ? new(Palette.Frost, .44f, Height: .6f) : default;
    });

    static Sprite SnowLump() => Prop(m => m.Part(.05f).Blob(new(0, 0, .03f), new(.2f, .14f, .09f), Snow).Blob(new(.16f, -.05f, .02f), new(.1f, .08f, .06f), Snow), size: 64);
}
