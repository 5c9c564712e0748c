namespace Art.World;

/// <summary>Pictures for the fight against Dagon: the reef, the sea around it, and wrecks.</summary>
public static partial class LongCall
{
    public static readonly Sheet Sheet = new("longcall", All);

    /// <summary>The width of the sea and the sky, after which they repeat, and the heights of both.</summary>
    const int Wide = 1024, Deep = 200, High = 256;

    static readonly Material Basalt = new(Palette.Ooze, Gloss: .4f, Lift: -.04f, Grain: p => .07f * Sin(p.X * 17 + p.Z * 11) * Sin(p.Z * 23 - p.Y * 7)),
        Hull = new(Palette.Steel, Gloss: .3f, Lift: -.22f, Grain: Rivets),
        RedLead = new(Palette.Blood, Gloss: .2f, Lift: -.22f, Grain: Rivets), Wet = new(Palette.Wood, Gloss: .3f, Lift: -.12f, Grain: Workshop.Planks);

    static float Rivets(Vector3 p) => (Abs((p.Z * 5 + 20) % 1) < .12f ? -.08f : 0) + (Surface.Noise(p.X * 20 + 90, p.Z * 26 + 90, 6, 3) > .66f ? -.10f : 0);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Colossus(), ("reef_rock", Rock()), ("reef_rim", Rim()), ("night_sea", Sea()), ("night_sky", Sky()), ("wash", Wash()),
        .. Enumerable.Range(0, 7).Select(i => ($"breaker{i}", Breaker(i, 250, 3))), .. Enumerable.Range(0, 7).Select(i => ($"comber{i}", Breaker(i, 150, 8))),
        ("wreck_steamer", Giants.Draw(Steamer, 420, 330, scale: 2)), ("wreck_ribs", Giants.Draw(Ribs, 330, 260, scale: 2)),
        .. Enumerable.Range(0, 4).Select(i => ($"sea_stack{i}", Giants.Draw(m => Stack(m, i), 240, 260, scale: 2))),
    ];

    /// <summary>Draws the reef: ledges, cracks with water in them, and pools.</summary>
    static Sprite Rock() => Surface.Ground(size: 512, (x, y) =>
    {
        float warpX = 26 * (Surface.Drift(x, y, 32, 1, 512) - .5f),
            warpY = 20 * (Surface.Drift(x, y, 32, 2, 512) - .5f),
            pool = Surface.Drift(x, y, 64, 5, 512) + .22f * (Surface.Drift(x, y, 16, 6, 512) - .5f);
        var (rim, tint) = Ledge(x + warpX, y + warpY);
        float grit = Surface.Drift(x, y, 4, 8, 512), crust = Surface.Drift(x, y, 16, 9, 512);
        if (pool > .76f)
            return Abs(Surface.Drift(x, y * 2, 16, 12, 512) - .5f) < .03f && pool > .79f ? new(Palette.Teal, .36f, 0, .12f) : new(Palette.Teal, pool > .775f ? .15f : .08f, -1);
        if (pool > .745f) return new(Palette.Ooze, .52f, Height: .8f);
        if (rim < 2.2f) return new(Palette.Teal, rim < 1.1f ? .06f : .13f, Height: -1);
        if (crust > .73f && grit > .52f) return new(Palette.Stone, .46f, Height: 1); // barnacles
        if (crust < .26f && grit > .38f) return new(Palette.Moss, .24f + .08f * grit, Height: .6f);
        return new(Palette.Ooze, .34f + .085f * (tint - .5f) + (grit switch { > .72f => .03f, < .24f => -.025f, _ => 0 }) + (rim < 5 ? .06f : 0), Min(1.4f, rim * .20f));
    });

    /// <summary>Lays irregular plates of about two tiles, in a picture of 512 by 512.</summary>
    static (float Rim, float Tint) Ledge(float x, float y)
    {
        const int Size = 64;
        var nearest = new Nearest();
        int cx = (int)Floor(x / Size), cy = (int)Floor(y / Size);
        for (int j = -1; j <= 1; j++)
            for (int i = -1; i <= 1; i++)
            {
                int u = (cx + i + 8) % 8, v = (cy + j + 8) % 8;
                float dx = x - (cx + i + .1f + .8f * Surface.Hash(u, v, 21)) * Size,
                    dy = 1.5f * (y - (cy + j + .1f + .8f * Surface.Hash(u, v, 22)) * Size),
                    d = Sqrt(dx * dx + dy * dy);
                nearest.Add(d, Surface.Hash(u, v, 23));
            }
        return (nearest.Rim, nearest.Tint);
    }

    /// <summary>Draws the edge of the reef: its upper rim, and its wet face with weed on it.</summary>
    static Sprite Rim() => Surface.Paint(512, 46, Surface.Upright, (x, y) =>
    {
        x = (x + 512) % 512;
        float top = 20 - 9 * Surface.Drift(x, 0, 64, 3, 512) - 7 * Surface.Drift(x, 0, 16, 4, 512),
            foot = 36 + 7 * Surface.Drift(x, 0, 32, 6, 512),
            split = Surface.Drift(x, y / 3, 8, 7, 512);
        if (y < top || y > foot) return default;
        if (y < top + 2) return new(Palette.Ooze, .72f, Height: 1.4f);
        if (y < top + 6) return new(Palette.Ooze, .50f + .05f * split, Height: 1);
        return y > foot - 5 && split > .5f ? new(Palette.Moss, .26f, Height: 1) : new(Palette.Ooze, split > .66f ? .12f : .30f - .008f * (y - top) + .06f * split, Height: 1);
    });

    /// <summary>Draws the sea: the farther away, the flatter; under the moon it shines.</summary>
    static Sprite Sea() => Surface.Paint(Wide, Deep, Surface.Flat, (x, y) =>
    {
        x = (x + Wide) % Wide;
        float near = (y + 4f) / Deep, size = .25f + 1.5f * near, v = 150 * Pow(near, .55f); // rows come closer to each other
        float swell = Sin(v * .55f + 2.4f * Sin(x * 2 * PI / 256) + 1.6f * Sin(x * 2 * PI / 102.4f + v * .11f) + 3 * Surface.Drift(x, v, 64, 4, Wide));
        float chop = Surface.Drift(x, v * 3, 16, 6, Wide), moon = Max(0, 1 - Abs(FromMoon(x) - 14 * Sin(v * .3f)) / (30 + 120 * near));
        float shade = .10f + .075f * swell * Min(1, size) + .05f * (1 - near);
        if (swell > .86f && chop > .40f) return new(Palette.Teal, .36f + .10f * chop, Height: .6f, Glow: .04f);
        if (moon > .1f && swell > .3f && chop > .86f - .42f * moon) return new(Palette.Teal, .62f + .20f * moon, Height: 0, Glow: .35f);
        return new(Palette.Teal, shade + (chop > .7f ? .03f : 0), .5f * swell);
    });

    static float FromMoon(int x) => (x - 944 + Wide * 3 / 2) % Wide - Wide / 2;

    /// <summary>Draws clouds over the horizon, and a moon.</summary>
    static Sprite Sky() => Surface.Paint(Wide, High, Surface.Upright, (x, y) =>
    {
        x = (x + Wide) % Wide;
        float up = 1 - y / (float)High,
            cloud = .55f * Surface.Drift(x + 20 * Sin(y * .05f), y * 2.4f, 128, 3, Wide) + .30f * Surface.Drift(x, y * 2.2f, 32, 4, Wide)
                + .15f * Surface.Drift(x, y * 2, 16, 5, Wide);
        float dx = FromMoon(x), dy = y - 142, moon = Sqrt(dx * dx + dy * dy), halo = Max(0, 1 - moon / 190);
        if (y > High - 3) return new(Palette.Teal, .50f, Height: 0, Glow: .2f);
        if (moon < 25 && cloud < .60f) return new(Palette.Bone, moon > 22 ? .74f : Surface.Noise(x, y, 9, 3) > .62f ? .80f : .94f, Height: 0, Glow: .9f);
        float step = Floor((cloud - .32f) * 11) / 11; // banks, one before the other
        return new(cloud > .58f ? Palette.Ooze : Palette.Teal, .10f + .30f * step * (.6f + .4f * up) + .26f * halo * halo + .10f * (1 - up) * (1 - up), Height: 0,
            .10f + .3f * halo * halo);
    });

    /// <summary>Draws the water that runs up the reef and back.</summary>
    static Sprite Wash()
    {
        var s = new Sprite(512, 44);
        for (int y = 0; y < 44; y++)
            for (int x = 0; x < 512; x++)
            {
                float edge = 34 - 14 * Surface.Drift(x, 0, 64, 3, 512) - 7 * Surface.Drift(x, 0, 16, 5, 512),
                    holes = Surface.Drift(x, y * 2, 8, 8, 512),
                    down = edge - y;
                if (down < 0) continue;
                bool foam = down < 2.5f || down < 12 && holes > .56f + .02f * down || Abs(holes - .5f) < .03f;
                bool isEdge = down < 2.5f;
                uint colour = foam ? Palette.Steel[isEdge ? 5 : 4] : Palette.Teal[3];
                int alpha = 70 - (int)down;
                if (foam) alpha = isEdge ? 235 : 170 - (int)(2.4f * down);
                s.Set(x, y, colour.WithAlpha(Math.Max(20, alpha)), Sprite.PackLight(Vector3.UnitZ, foam ? .25f : .05f));
            }
        return s;
    }

    /// <summary>Draws a wave that comes to the reef: a back that rises, a crest that thins, and its fall.</summary>
    /// <param name="age">0 is far out, 6 has broken</param>
    static Sprite Breaker(int age, int w, int seed)
    {
        float high = new[] { 4f, 8, 14, 21, 27, 24, 13 }[age], curl = new[] { 0f, 0, .04f, .20f, .46f, .74f, 1 }[age];
        const int H = 44;
        return Surface.Paint(w, H, Surface.Upright, (x, y) =>
        {
            float u = Abs(x - w / 2f) / (w / 2f), ends = Sqrt(Max(0, 1 - u * u)), rag = Surface.Noise(x, age * 9, 17, seed) - .5f;
            float crest = H - 5 - high * ends * (1 + .34f * rag) - 2 * Surface.Noise(x, 0, 5, seed + 1),
                foot = H - 3 + 2.4f * ends * Sin(x * .11f + seed),
                at = (y - crest) / Max(1, foot - crest);
            if (u >= 1 || y < crest || y > foot || high * ends < 1.6f) return default;
            float fall = curl * (.5f + 1.1f * Surface.Noise(x, age * 5, 13, seed + 2)) * ends,
                lace = Surface.Noise(x, y * 2.2f, 5, seed + age),
                streak = Surface.Noise(x, y * .24f + age * 7, 3, seed + 4);
            if (age > 4 && lace < .12f + .17f * (age - 4) + .3f * at) return default; // gaps between the foam
            if (y < crest + (age > 2 ? 2.6f : 1.4f) && age > 0 && (age > 2 || rag > -.2f)) return new(Palette.Steel, .76f + .20f * lace, Height: 1, Glow: .14f);
            if (at < fall) return streak > .46f ? new(Palette.Steel, .40f + .40f * streak, Height: 1, Glow: .06f) : new(Palette.Teal, .46f, Height: .4f);
            if (y > foot - 2 && age > 2) return lace > .4f ? new(Palette.Steel, .70f, Height: 0, Glow: .10f) : default;
            // thin water lets the light through
            return new(Palette.Teal, .46f - .34f * at + (Surface.Noise(x, y * .5f, 6, seed + 3) > .62f ? .06f : 0), 1.2f * (1 - at), at < .3f ? .10f : 0);
        }).PivotAt(w / 2, H - 4);
    }

    /// <summary>Draws a stranded steamer.</summary>
    static void Steamer(Model m)
    {
        Frame hull = Frame.World.Move(0, .1f, -.28f).Turn(roll: -.34f, yaw: .22f);
        m.At(hull).Part(.06f).Box(new(-.10f, 0, .40f), new(3.3f, .86f, .74f), Hull, round: .14f).Limb(new(1.45f, 0, .48f), new(1.98f, 0, .74f), .34f, .05f, Hull)
            .Part(.03f).Box(new(-.10f, 0, .02f), new(3.2f, .70f, .30f), RedLead, round: .12f);
        m.Part().Box(new(-.2f, 0, .80f), new(3.0f, .74f, .05f), Wet, round: .02f).Part().Box(new(-.46f, .02f, 1.02f), new(1.2f, .52f, .40f), Sailcloth with { Lift = -.22f }, .03f)
            .Part().Box(new(-.10f, .02f, 1.32f), new(.46f, .56f, .26f), Timber, round: .02f);
        for (int i = 0; i < 5; i++) m.Mark(new(-.92f + .24f * i, -.27f, 1.04f), i == 3 ? Palette.Flame[4] : Palette.Ink, 3, 3, i == 3 ? 1 : 0); // a lit porthole
        for (int i = 0; i < 7; i++) m.Mark(new(-1.4f + .42f * i, -.46f, .52f), Palette.Ink, 2, 2);
        m.Part().Cone(new(-.74f, .02f, 1.2f), new(-.88f, .02f, 1.86f), .20f, .19f, RedLead).Part().Cone(new(-.84f, .02f, 1.66f), new(-.86f, .02f, 1.76f), .205f, .205f, Sailcloth)
            .Part().Limb(new(.96f, 0, .8f), new(1.02f, 0, 2.3f), .05f, .03f, Timber).Part().Limb(new(.66f, 0, 1.86f), new(1.34f, 0, 1.9f), .026f, .026f, Timber);
        foreach (float x in (float[])[-.9f, 1.9f, .3f]) m.Part().Tube([new(1.02f, 0, 2.24f), new((1.02f + x) / 2, 0, 1.42f), new(x, 0, .9f)], .011f, .011f, Rope);
        for (int i = 0; i < 16; i++) m.Part().Limb(new(-1.4f + .2f * i, -.40f, .80f), new(-1.4f + .2f * i, -.40f, .98f), .010f, .010f, Iron);
        for (int i = 0; i < 9; i++)
            m.Part().Tube([new(-1.5f + .36f * i, -.45f, .74f), new(-1.5f + .36f * i, -.50f, .52f), new(-1.46f + .36f * i, -.50f, .36f - .12f * (i % 3))], .035f, .010f, Weed);
    }

    /// <summary>Draws the ribs of an older wreck, and a washing line.</summary>
    static void Ribs(Model m)
    {
        m.Part(.02f).Tube(Giants.Smooth([new(-1.9f, .1f, .16f), new(-.6f, .1f, .02f), new(.9f, .1f, .06f), new(1.8f, .1f, .52f), new(2.06f, .1f, 1.16f)], 5), .12f, .08f, Wet);
        for (int i = 0; i < 9; i++)
        {
            float x = -1.6f + .38f * i, wide = .62f - .05f * Abs(i - 4), high = 1.16f + .30f * Surface.Hash(i, 4) - .10f * Abs(i - 5);
            foreach (int s in (int[])[1, -1])
                if (Surface.Hash(i, s + 3) > .16f)
                    m.Part().Tube(Giants.Smooth([new(x, .1f, .08f), new(x + .03f, .1f + s * wide * .9f, .26f), new(x + .06f, .1f + s * wide, .74f),
                        new(x + .05f, .1f + s * wide * .74f, s < 0 ? high * .72f : high)], between: 4), .075f, .040f, Wet);
        }
        for (int i = 0; i < 3; i++) m.Part().Limb(new(-1.5f + .2f * i, .66f, .46f + .22f * i), new(.7f + .3f * i, .70f, .50f + .22f * i), .045f, .045f, Timber);
        for (int i = 0; i < 8; i++)
            m.Part().Tube([new(-1.5f + .42f * i, -.40f, .66f), new(-1.5f + .42f * i, -.44f, .40f), new(-1.44f + .42f * i, -.44f, .16f)], .035f, .008f, Weed);
    }

    /// <summary>Draws a rock that stands in the sea: the first two kinds are high, the others low.</summary>
    static void Stack(Model m, int kind)
    {
        float H(int i) => Surface.Hash(i, kind, 31);
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * .22f + .12f * (H(i) - .5f), high = (kind < 2 ? 1.5f : .62f) * (1 - .22f * Abs(i - 3 - (kind % 2))) * (.6f + .6f * H(i + 9));
            m.Part(.05f).Cone(new(x, .10f * (i % 3), -.06f), new(x + .12f * (H(i + 4) - .5f), .12f * (i % 3), Max(.16f, high)), .30f, .07f + .08f * H(i + 6), Basalt, .8f, .03f);
        }
        for (int i = 0; i < 8; i++)
            if (H(i + 50) > .4f)
                m.Part(.02f).Blob(new((i - 3.5f) * .20f, -.24f - .05f * (i % 2), .06f + .10f * H(i)), new(.06f + .08f * H(i + 60), .06f, .05f), Weed with { Lift = -.26f });
        for (int i = 0; i < 10; i++)
            m.Part().At(m.At(Frame.World).OnSurface(new((H(i + 20) - .5f) * 1.1f, 0, .16f + .3f * H(i + 30)), new(0, -1, .3f))).Cone(default, new(0, .03f, 0), .030f, .014f, Shell)
                .At(Frame.World);
    }
}
