using Art.Creatures;

namespace Art.Interface;

/// <summary>The pictures of the opening: a night sky, the ground with the two lighthouses, and those who sleep around the lower one.</summary>
public static class Opening
{
    public static readonly Sheet Sheet = new("opening", All, "interface");
    const int W = 480, Axis = 240, Ground = 90, Lamp = 250, Depth = 560;

    public static List<(string, Sprite)> All() =>
    [
        ("sky", Sky()), ("earth", Earth()), ("comet", Comet()),
        ("sleeper_0", Sleeper(new DagonAvatar(), 58, Palette.Teal)), ("sleeper_1", Sleeper(new SleepingCthulhu(), 34, Palette.Moss)),
        ("sleeper_2", Sleeper(new Midwife(), 58, Palette.Violet)), ("sleeper_3", Sleeper(new NyarlathotepAvatar(mother: false), 56, Palette.Blood)),
        ("sleeper_4", Sleeper(new Azathoth(), 30, Palette.Night)),
    ];

    static float Sq(float v) => v * v;

    static Sprite Sky() => Paint.Box(W, 380, (x, y) =>
    {
        float moon = Sqrt(Sq(x - 372) + Sq(y - 128)), cloud = Surface.Noise(x * .4f, y * 1.8f, 15, 9) * .65f + Surface.Noise(x * .8f, y * 3, 8, 4) * .35f;
        if (moon < 17)
            return Sq(x - 366) + Sq(y - 124) < 22 || Sq(x - 379) + Sq(y - 135) < 12 || Sq(x - 376) + Sq(y - 119) < 5 ? Palette.Night[4] : moon > 15.6f ? Palette.Night[4]
                : Palette.Night[5];
        float near = Max(0, 1 - moon / 230);
        bool veiled = cloud > .52f - .05f * near;
        if (!veiled && Surface.Hash(x, y, 11) > .9965f) return Palette.Night[Surface.Hash(x, y, 4) > .7f ? 5 : 3];
        return Palette.Night[Math.Min(3, (veiled ? 1 : 0) + (near + .5f * (cloud - .5f) > .46f ? 1 : 0) + (cloud + .35f * near > .80f ? 1 : 0) + (y > 250 + 30 * cloud ? 1 : 0))];
    });

    /// <summary>Draws the ground with both lighthouses. Above it is nothing but the headland, so that the sky is seen.</summary>
    static Sprite Earth() => Paint.Box(W, Depth, (x, y) =>
    {
        float dx = x - Axis, side = Abs(dx), lamp = Sqrt(dx * dx + Sq(y - Lamp)), glow = Max(0, 1 - lamp / 150);
        float land = Ground - 26 * Exp(-Sq(dx / 52)) - 4 * Surface.Noise(x, 3, 22, 5);
        bool sea = side > 128 + 10 * Surface.Noise(y, 4, 5, 2) - (y - Ground) * 2;
        if (y is >= 16 and < 66) // the lighthouse above: cold, its lamp out
        {
            if (y < 22 && side <= (y - 15) * .9f) return Palette.Night[dx < 0 ? 4 : 2];
            if (y is >= 22 and < 29 && side <= 4) return side is 2 or 4 ? Palette.Night[3] : Palette.Ink;
            if (y is 29 or 30 && side <= 7) return y == 29 ? Palette.Night[5] : Palette.Ink;
            if (y > 30 && side <= 4.5f + (y - 31) * .07f) return (y - 31) / 8 % 2 == 0 ? Palette.Night[dx < -1 ? 5 : dx < 3 ? 4 : 2] : Palette.Night[dx < -1 ? 3 : dx < 3 ? 2 : 1];
        }
        if (y < Ground + 16 && sea)
        {
            // Salthouse
            if (y < Ground)
                return x < 112 && y > Ground - 3 - 8 * Surface.Hash(x / 7, 5) * Min(1, (112 - x) / 50f) ? Surface.Hash(x, y, 3) > .965f ? Palette.Flame[3] : Palette.Ink : 0;
            return y == Ground ? Palette.Night[3] : (y * 5 + x / 9 + (int)(8 * Surface.Noise(x, y * 5, 12, 2))) % 11 < 2 ? Palette.Night[2] : Palette.Night[1];
        }
        if (y < land) return 0;
        if (y < land + 1.5f) return Palette.Night[4];
        float half = 17 - (y - Ground) * .05f;
        if (y > Ground + 4 && y < Lamp - 19 && side <= half) // the lighthouse below
        {
            int band = (y - Ground - 5) / 17, row = (y - Ground - 5) % 17, lit = band / 2;
            if (row is > 5 and < 12 && Abs(dx - (band % 2 == 0 ? 4 : -4)) <= 1) return Palette.Flame[row == 6 ? 2 : 4];
            int column = dx < -half * .72f ? 1 : dx < half * .25f ? 2 : dx < half * .72f ? 1 : 0;
            return row == 0 ? Palette.Ink : band % 2 == 0 ? Palette.Bone[Math.Min(4, column + lit)] : Palette.Blood[Math.Min(4, column + (lit + 1) / 2)];
        }
        int under = y - Lamp;
        if (under is >= -19 and < -15 && side <= 21) return under == -19 ? Palette.Gold[1] : under == -16 ? Palette.Gold[4] : Palette.Gold[2];
        if (under is >= -15 and < -9 && side <= 20 && (side % 4 == 2 || under == -10)) return Palette.Gold[3];
        if (under is >= -15 and < 12 && side <= 9)
            return side == 9 || side == 3 || under == -2 ? Palette.Gold[2] : lamp < 6 ? Palette.Flame[5] : lamp < 11 ? Palette.Flame[4] : Palette.Flame[3];
        if (under is >= 12 and < 20 && side <= 12 - (under - 12) * 1.4f) return under == 12 ? Palette.Gold[4] : Palette.Gold[under < 15 ? 3 : 2];
        if (under is >= 20 and < 25 && side < 1) return Palette.Gold[3];
        float hollow = Sqrt(Sq(dx / 222) + Sq((y - Lamp - 105) / 168f)) + .10f * (Surface.Noise(x, y, 20, 7) - .5f) + .04f * (Surface.Noise(x, y, 5, 8) - .5f);
        if (hollow < 1)
        {
            float light = glow + .05f * (Surface.Noise(x, y, 9, 12) - .5f);
            int tone = (light > .28f ? 1 : 0) + (light > .60f ? 1 : 0) + (y > Lamp && side < 8 + (y - Lamp) * .7f ? 1 : 0);
            return tone switch { 0 => Palette.Ink, 1 => Palette.Leather[0], 2 => Palette.Leather[1], _ => Palette.Gold[1] };
        }
        bool strata = Sin(y * .40f + 4 * Surface.Noise(x, y, 46, 1) + x * .011f) > .86f;
        if (hollow < 1.03f) return glow > .10f ? Palette.Gold[2] : lamp < 220 ? Palette.Wood[2] : Palette.Night[2];
        if (lamp + 14 * Surface.Noise(x, y, 19, 6) + 8 * Surface.Noise(x, y, 5, 3) < 170 && y > land + 9) return Palette.Wood[strata ? 2 : 1];
        return Palette.Night[strata ^ y < land + 9 + 3 * Surface.Noise(x, 1, 9) ? 1 : 0];
    });

    /// <summary>Draws a sleeper in three tones of one colour, with a rim where the lamp reaches him.</summary>
    static Sprite Sleeper(Creature c, float scale, Ramp ramp)
    {
        var m = new Model { Close = true };
        c.Build(m, Frame.World.Turn(yaw: PI), c is SleepingCthulhu ? "stage0" : "idle", 0);
        var s = new Renderer(22, scale) { Ground = -.03f }.Render(m, 320, 320, 160, 240).Trim();
        for (int i = 0; i < s.Colour.Length; i++)
        {
            if (s.Colour[i] == 0) continue;
            var v = Rgba.Vec(s.Colour[i]);
            float bright = v.X * .3f + v.Y * .59f + v.Z * .11f;
            bool rim = i >= s.W && s.Colour[i - s.W] == 0;
            s.Colour[i] = Rgba.Mix(rim ? ramp[3] : bright > .5f ? ramp[2] : bright > .2f ? ramp[1] : ramp[0], Palette.Ink, .25f);
        }
        return s;
    }

    /// <summary>Draws a falling lantern, and its trail.</summary>
    static Sprite Comet() => Paint.Box(90, 90, (x, y) =>
    {
        float head = Sqrt(Sq(x - 10) + Sq(y - 79)), beside = Abs(x - 10 + (y - 79)), far = x - 10;
        if (head < 7) return head < 3 ? Palette.Flame[5] : head < 5 ? Palette.Flame[4] : Kit.Veil(Palette.Flame[3], .7f);
        return far > 0 && beside < 5 * (1 - far / 80) ? Kit.Veil(Palette.Flame[far < 26 ? 4 : 3], .8f * (1 - far / 80)) : 0;
    });
}
