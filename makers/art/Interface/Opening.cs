using Art.Creatures;

namespace Art.Interface;

/// <summary>The pictures of the opening: a night sky, the ground with the two lighthouses, and the five sleepers around the lower one.</summary>
public static class Opening
{
    public static readonly Sheet Sheet = new("opening", All, "interface");
    const int W = 480;

    public static List<(string, Sprite)> All() =>
    [
        ("sky", Sky()), ("earth", Earth()), ("comet", Comet()),
        ("sleeper_0", Sleeper(new DagonAvatar(), 58, Palette.Teal)), ("sleeper_1", Sleeper(new SleepingCthulhu(), 34, Palette.Moss)),
        ("sleeper_2", Sleeper(new Midwife(), 58, Palette.Violet)), ("sleeper_3", Sleeper(new NyarlathotepAvatar(mother: false), 56, Palette.Blood)),
        ("sleeper_4", Sleeper(new Azathoth(), 30, Palette.Night)),
    ];

    static Sprite Sky() => Paint.Box(W, 380, (x, y) => Headland.Sky(x, y, 372, 128, 17, 330));

    /// <summary>Draws the ground with both lighthouses, and ledges for the sleepers. The sky stays empty.</summary>
    static Sprite Earth()
    {
        var s = new Headland(240, Sea: 90, Lamp: 250, Hollow: (355, 222, 168), Shore: (128, 128), Storey: 17).Paint(W, 560);
        foreach (var (at, top, half) in ((int, int, int)[])[(104, 318, 44), (384, 331, 36), (240, 379, 92), (62, 405, 40), (414, 399, 54)])
            for (int x = at - half; x < at + half; x++)
            {
                float deep = 22 * Sqrt(1 - Sq((x + .5f - at) / half)) * (.6f + .8f * Surface.Noise(x, top, 7, 3));
                int from = top + (int)(2 * Surface.Noise(x, top, 15, 5));
                for (int y = 0; y < deep; y++) s.Set(x, from + y, Palette.Wood[y switch { 0 => 3, < 3 => 2, _ => y < deep * .5f && (x + y / 3) % 13 > 1 ? 1 : 0 }], 0);
            }
        return s;
    }

    /// <summary>Draws a sleeper in three tones of one colour, with a rim where the lamp reaches him.</summary>
    static Sprite Sleeper(Creature c, float scale, Ramp ramp)
    {
        var m = new Model { IsPortrait = true };
        c.Build(m, Frame.World.Turn(yaw: PI), c is SleepingCthulhu ? "stage0" : "idle", 0);
        var s = new Renderer(22, scale) { Ground = -.03f }.Render(m, 320, 320, 160, 240).Trim();
        for (int i = 0; i < s.Colour.Length; i++)
        {
            if (s.Colour[i] == 0) continue;
            var v = Rgba.Vec(s.Colour[i]);
            float bright = v.X * .3f + v.Y * .59f + v.Z * .11f;
            bool rim = i >= s.W && s.Colour[i - s.W] == 0;
            s.Colour[i] = Rgba.Mix(rim ? ramp[3] : bright switch { > .5f => ramp[2], > .2f => ramp[1], _ => ramp[0] }, Palette.Ink, .25f);
        }
        return s;
    }

    /// <summary>Draws a falling lantern, and its trail.</summary>
    static Sprite Comet() => Paint.Box(90, 90, (x, y) =>
    {
        float head = Sqrt(Sq(x - 10) + Sq(y - 79)), beside = Abs(x - 10 + (y - 79)), far = x - 10;
        if (head < 7)
        {
            if (head < 3) return Palette.Flame[5];
            return head < 5 ? Palette.Flame[4] : Kit.Veil(Palette.Flame[3], strength: .7f);
        }
        return far > 0 && beside < 5 * (1 - far / 80) ? Kit.Veil(Palette.Flame[far < 26 ? 4 : 3], .8f * (1 - far / 80)) : 0;
    });
}
