namespace Art.World;

/// <summary>Short effects: flashes, splashes, explosions, spells. Each is a function of the pixel (x right, y up, from the pivot) and of time (0..1).</summary>
public static class Visuals
{
    public static readonly Sheet[] Sheets = [new("bits", Bits),
        new("visuals", Path.Combine("pictures", "world", "visuals.json"), content => Write(Path.Combine(content, "pictures", "world", "visuals")))];

    /// <summary>A ramp of greys for what the game tints.</summary>
    static readonly Ramp Plain = new("plain", "#4a4a4a #757575 #9a9a9a #bdbdbd #dedede #ffffff");

    public static readonly Moving[] All =
    [
        new("GunFire", 5, 30, 34, 22, (x, y, t) => Muzzle(Palette.Flame, x, y, t), End: "OnAnimationOver", Marker: (2, "OnFlashOver")),
        new("CultistGunfire", 5, 6, 34, 22, (x, y, t) => Muzzle(Palette.Flame, x, y, t), End: "OnGunFireLastFrame"),
        new("BulletImpact", 6, 24, 14, 14, Impact, End: "OnAnimationEnd"),
        new("Splash1", 6, 20, 20, 20, (x, y, t) => Splash(1, x, y, t), End: "OnHitEnd"),
        new("Splash2", 6, 20, 20, 20, (x, y, t) => Splash(2, x, y, t), End: "OnHitEnd"),
        new("Splash3", 6, 20, 20, 20, (x, y, t) => Splash(3, x, y, t), End: "OnHitEnd"),
        Explosion("", Palette.Flame), Explosion("Acid", Palette.Moss), Explosion("Poison", Palette.Jade), Explosion("Mental", Palette.Violet),
        Explosion("Electrical", Palette.Eerie), Explosion("Ice", Palette.Frost),
        new("Smoke", 9, 12, 18, 24, Smoke, End: "OnAnimationEnd"),
        new("Steam", 9, 12, 18, 24, Smoke, End: "DestroyObject", Marker: (1, "OnFirstEvent")),
        new("Flame", 8, 12, 12, 26, Fire, Loops: true),
        new("MagicExplosion", 12, 20, 44, 44, (x, y, t) => Blast(Palette.Violet, Palette.Violet, 36, x, y, t), End: "OnMagicExplosionAnimationEnded"),
        new("MagicSphere", 10, 16, 26, 26, Sphere, End: "OnMagicSphereAnimationEnded"),
        new("WitchTeleport", 14, 14, 20, 60, (x, y, t) => Column(Palette.Violet, x, y, t), End: "OnAnimationEnd", Marker: (7, "OnTeleportFrame")),
        new("EnemyTeleport", 10, 16, 20, 60, (x, y, t) => Column(Palette.Eerie, x, y, t), End: "OnAnimEnd"),
        new("TrackTile", 6, 10, 14, 10, Rune, Loops: true),
    ];

    /// <param name="kind">its damage; none for the usual fire</param>
    static Moving Explosion(string kind, Ramp fire) => new("Explosion" + kind, 13, 20, 58, 52, (x, y, t) => Blast(fire, Palette.Felt, 44, x, y, t), End: "OnAnimationEnd");

    /// <summary>Returns what stays on the floor: casings, and pools and spatters that the game tints; and the clouds' shadows that pass over it.</summary>
    public static IEnumerable<(string Name, Sprite Sprite)> Bits() => [("casing", Casing(4, Palette.Gold)), ("shell", Casing(5, Palette.Blood)), .. Stains(), ("clouds", Clouds()),
        ("rain", Draw(1, 11, (x, y) => new(Plain, .5f + y * .05f)))];

    /// <summary>Draws the shadows of some clouds. They end before the edges, so that the picture can follow itself.</summary>
    static Sprite Clouds()
    {
        (float X, float Y, float Size)[] heaps = [(-150, 20, 52), (-96, 34, 40), (-20, -58, 46), (34, -44, 34), (96, 52, 50), (150, 34, 36), (140, -70, 30)];
        return Draw(448, 256, (x, y) => heaps.Max(it => 1 - Length(x - it.X, (y - it.Y) * 1.5f) / it.Size) + .5f * Surface.Noise(x + 300, y + 300, 17, 3) > .34f
            ? new(Palette.Night, 0) : default);
    }

    static Sprite Casing(int length, Ramp ramp) => Draw(4, 3, (x, y) =>
        Abs(x) < length / 2f && Abs(y) < 1 ? new(x < 1 - length / 2f ? Palette.Gold : ramp, y > 0 ? .8f : .5f) : default);

    static IEnumerable<(string Name, Sprite Sprite)> Stains() => Enumerable.Range(1, 6).Select(seed => ($"stain{seed}", Draw(22, 14, (x, y) =>
    {
        float size = 5 + 2.2f * (seed % 3), flat = Sqrt(x * x + y * y * 2.6f), edge = size * (.65f + .7f * Surface.Noise(Atan2(y, x) * 3 + 20, seed, 1.1f, seed));
        bool isDrop = Surface.Hash((int)(x / 2) + 50, (int)(y / 2) + 50, seed) > .955f && flat < size * 2.2f;
        return flat < edge || isDrop ? new(Plain, flat < edge * .6f ? .18f : .34f) : default;
    })));

    static Texel Muzzle(Ramp ramp, float x, float y, float t)
    {
        if (t < .5f) // the flash itself: a tongue ahead and two to the sides
        {
            float size = t < .2f ? 1 : .62f, heat = 1 - Length(x - 2, y) / (7 * size);
            foreach (var (turn, length, width) in ((float, float, float)[])[(0, 25, 4.2f), (.8f, 12, 2.6f), (-.8f, 12, 2.6f)])
            {
                float u = x * Cos(turn) + y * Sin(turn), v = Abs(-x * Sin(turn) + y * Cos(turn));
                if (u > 0) heat = Max(heat, Min(1 - u / (length * size), 1 - v / (width * size * (1 - u / (length * size)) + .01f)));
            }
            return heat <= 0 ? default : new(ramp, .4f + 1.2f * heat, Height: 0, Glow: 1);
        }
        float drift = (t - .5f) * 22, cloud = 1 - Length(x - 6 - drift, (y - drift * .35f) * 1.4f) / (4 + 5 * t) - Surface.Noise(x + 90, y + 90, 3, 5) * (.3f + t);
        return cloud < 0 ? default : new(Palette.Felt, .35f + .25f * cloud);
    }

    static Texel Impact(float x, float y, float t)
    {
        for (int i = 0; i < 7; i++) // sparks
        {
            float angle = i * .9f + Surface.Hash(i, 3) * .8f, far = 2 + t * (7 + 5 * Surface.Hash(i, 4));
            if (t < .8f && Length(x - Cos(angle) * far, y - Sin(angle) * far + t * t * 4) < (t < .4f ? 1.1f : .72f)) return new(Palette.Flame, 1 - t * .6f, Height: 0, Glow: 1);
        }
        float dust = 1 - Length(x, y - 2 * t) / (3 + 7 * t) - Surface.Noise(x + 40, y + 40, 2.4f, 7) * (.25f + 1.1f * t);
        return dust < 0 ? default : new(Palette.Stone, .6f + .2f * dust);
    }

    /// <summary>Paints what is thrown up from a wound, and falls.</summary>
    static Texel Splash(int seed, float x, float y, float t)
    {
        for (int i = 0; i < 12; i++)
        {
            float angle = Surface.Hash(i, seed, 1) * 2 * PI,
                speed = 6 + 13 * Surface.Hash(i, seed, 2),
                size = (2.6f - 2.2f * t) * (.6f + Surface.Hash(i, seed, 3));
            float px = Cos(angle) * speed * t, py = Sin(angle) * speed * t * .8f + 9 * t - 18 * t * t;
            if (Length(x - px, y - py) < size) return new(Plain, .5f + .4f * Surface.Hash(i, seed, 4) - .2f * t);
        }
        float heart = 1 - Length(x, y) / (5 - 6 * t + .01f);
        return t < .6f && heart > 0 ? new(Plain, .6f + .3f * heart) : default;
    }

    /// <summary>Paints an explosion: a white star, billows that rise as smoke, and sparks that outrun them.</summary>
    public static Texel Blast(Ramp fire, Ramp smoke, float size, float x, float y, float t)
    {
        const int Billows = 15, Sparks = 11;
        float grown = 1 - (1 - t) * (1 - t) * (1 - t), far = Length(x, y);
        if (t < .06f) // the first picture
        {
            float ray = Abs(Sin(Atan2(y, x) * 4 + .4f)), reach = size * (.34f + .5f * ray * ray * ray * ray * ray * ray);
            return far < reach ? new(fire, far < reach * .72f ? 1 : .78f, Height: 0, Glow: 1) : default;
        }
        for (int i = 0; i < Sparks && t < .62f; i++)
        {
            float angle = i * 2 * PI / Sparks + Surface.Hash(i, 21) * .5f,
                at = size * (.45f + .8f * Surface.Hash(i, 22)) * grown,
                u = x * Cos(angle) + (y + size * .5f * t * t) * Sin(angle),
                v = (y + size * .5f * t * t) * Cos(angle) - x * Sin(angle);
            if (u > at - 7 * (1 - t) && u < at && Abs(v) < (t < .3f ? 1.1f : .7f)) return new(fire, .95f - .7f * t, Height: 0, Glow: 1);
        }
        float front = float.MinValue, heat = 0, light = 0;
        for (int i = 0; i < Billows; i++)
        {
            float angle = i * 2.4f, away = size * .66f * Sqrt(i / (float)Billows) * grown, late = .34f + .3f * Surface.Hash(i, 31);
            float radius = size * (.26f + .17f * Surface.Hash(i, 32)) * Min(1, .5f + 3 * t) * Min(1, 1 - (t - late) / (1.02f - late));
            float dx = x - Cos(angle) * away,
                dy = y - Sin(angle) * away * .85f - size * .34f * t * t * (1 + Surface.Hash(i, 33)),
                d = Length(dx, dy) / Max(.1f, radius) + (Surface.Noise(x + 200, y + 200 - t * 20, size / 7, i) - .5f) * .36f;
            if (d >= 1 || radius < 1.5f) continue;
            float height = Sqrt(1 - d * Max(0, d)) * radius + size * .22f * Surface.Hash(i, 34);
            if (height <= front) continue;
            front = height;
            heat = 1.06f - t * (1.5f + .6f * Surface.Hash(i, 35)) - .36f * d;
            light = (dy * .8f - dx * .5f) / radius;
        }
        if (front > float.MinValue)
            return heat > .06f ? new(fire, Min(1, .14f + heat * .92f + .22f * light), 0, 1) : heat > -.05f ? new(fire, .10f, 0, .8f) : new(smoke, .46f + .2f * light - .12f * t);
        float wave = size * (.62f + 1.25f * t); // a gust of pressure, torn already
        return t < .3f && Abs(Length(x, y * 1.5f) - wave) < 1.6f - 4 * t && Surface.Noise(Atan2(y, x) * 4 + 30, 5, 1, 6) > .42f ? new(fire, .62f - t, Height: 0, .9f) : default;
    }

    static Texel Smoke(float x, float y, float t)
    {
        float rise = 14 * t, cloud = 1 - Length(x + 2 * Sin(t * 5), y - rise - 3) / (5 + 7 * t) - Surface.Noise(x + 70, y + 70 - rise, 4, 9) * (.2f + 1.1f * t);
        return cloud < 0 ? default : new(Palette.Felt, .3f + .35f * cloud);
    }

    static Texel Fire(float x, float y, float t)
    {
        y += 1;
        float up = y / 25, sway = Sin(t * 2 * PI + up * 5) * 2.2f * up, width = 7.5f * Sqrt(Max(0, up)) * (1 - up) * 2.1f;
        float wild = Loop(t, s => Surface.Noise(x + 60, y + 60 - s * 32, 4.5f, 11)); // seamless in time
        float heat = 1 - Abs(x - sway) / (width + .01f) - up * .55f + (wild - .5f) * 1.0f;
        return up is < 0 or > 1 || heat <= 0 ? default : new(Palette.Flame, .12f + heat * 1.15f, Height: 0, Glow: 1);
    }

    static Texel Sphere(float x, float y, float t)
    {
        float size = 22 * Sin(t * PI * .5f + .25f), far = Length(x, y) / size, swirl = Surface.Noise(Atan2(y, x) * 5 + 40 + t * 8, far * 6 + 40, 1.3f, 13);
        if (far > 1 || far < .25f + t * .9f) return default;
        return new(Palette.Violet, .35f + .6f * far * far + (swirl - .5f) * .7f, Height: 0, Glow: 1);
    }

    /// <summary>Paints a column of light that opens, stands, and closes upwards.</summary>
    static Texel Column(Ramp ramp, float x, float y, float t)
    {
        float open = Sin(t * PI),
            width = 15 * open * open + 1,
            from = t > .6f ? (t - .6f) * 130 : 0,
            ring = Abs(Length(x, y * 2.4f) - 16 * open);
        if (ring < 1.4f && y < 8) return new(ramp, .85f, Height: 0, Glow: 1);
        if (y < from || y > 56 * Min(1, t * 2.6f) || Abs(x) > width) return default;
        float strand = Surface.Noise(x * 2.2f + 40, y * .35f + 80 - t * 60, 2.6f, 15), side = Abs(x) / width;
        return strand < .32f + side * .3f + y / 160 ? default : new(ramp, .45f + .55f * (1 - side) + (strand - .5f) * .5f, Height: 0, Glow: 1);
    }

    static Texel Rune(float x, float y, float t)
    {
        float far = Length(x, y * 1.6f), angle = Atan2(y * 1.6f, x), pulse = .15f * Sin(t * 2 * PI);
        bool isLine = Abs(far - 11) < 1 || Abs(far - 6 - 2.5f * Cos(angle * 3 + .4f)) < .9f;
        return isLine ? new(Palette.Violet, .75f + pulse, Height: 0, Glow: 1) : default;
    }

    /// <summary>Blends a pattern with itself, so that its end meets its beginning.</summary>
    static float Loop(float t, Func<float, float> pattern) => pattern(t) * (1 - t) + pattern(t - 1) * t;

    static float Length(float x, float y) => Sqrt(x * x + y * y);

    public static Sprite Draw(int reachX, int reachY, Func<float, float, Texel> paint)
    {
        return Surface.Paint(2 * reachX, 2 * reachY, Surface.Flat, (x, y) => paint(x + .5f - reachX, reachY - y - .5f)).PivotAt(reachX, reachY).Trim();
    }

    /// <summary>A clip to paint: so many frames, so many a second, at most so far from the pivot.</summary>
    public sealed record Moving(string Name, int Frames, float Fps, int ReachX, int ReachY, Func<float, float, float, Texel> Paint, string? End = null,
        (int Frame, string Name)? Marker = null, bool Loops = false)
    {
        public Sprite[] Draw() => [.. Enumerable.Range(0, Frames).Select(i => Visuals.Draw(ReachX, ReachY, (x, y) => Paint(x, y, Loops ? (float)i / Frames : i / (Frames - .5f))))];
    }

    /// <summary>Writes the clips as the game reads them, looking the same from all sides.</summary>
    public static void Write(string file)
    {
        var drawn = All.AsParallel().AsOrdered().Select(it => it.Draw()).ToArray();
        Sprite[] sprites = [.. drawn.SelectMany(it => it)];
        var (sheet, places) = SheetWriter.Pack(sprites);
        sheet.Save(file + ".png");
        sheet.SaveLight(file + ".light.png");
        int next = 0;
        int[] Box(Sprite frame)
        {
            var place = places[next];
            next++;
            return [place.X, place.Y, frame.W, frame.H, frame.PivotX, frame.PivotY];
        }
        var clips = All.Zip(drawn, (it, frames) => (it, boxes: frames.Select(Box).ToArray())).Select(p => new
        {
            name = p.it.Name, fps = p.it.Fps, loop = p.it.Loops, end = p.it.End, holds = false,
            markers = p.it.Marker is { } marker ? new[] { new { frame = marker.Frame, name = marker.Name } } : [],
            frames = new { right = p.boxes, left = p.boxes },
            anchors = new { right = p.boxes.Select(_ => new { }), left = p.boxes.Select(_ => new { }) },
        });
        Makers.WholeFile.Write(file + ".json", System.Text.Json.JsonSerializer.Serialize(new { creature = "Visuals", pixelsPerUnit = 32, clips }));
    }
}
