namespace Art.World;

/// <summary>Inlaid pictures by which single floors are known.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Inlaid() =>
    [
        ("great_keys", GreatKeys().Centred()), ("labyrinth", Labyrinth().Centred()), ("vault_key", VaultKey().Centred()), ("heart_and_feather", HeartAndFeather().Centred()),
        ("great_ear", GreatEar().Centred()), ("ring_of_notes", RingOfNotes().Centred()), ("leviathan", Leviathan().Centred()),
        ("great_coin", GreatCoin().Centred()),
    ];

    static readonly Texel Line = new(Palette.Night, .05f);

    /// <summary>Draws the pedals of an organ.</summary>
    static Sprite GreatKeys() => Surface.Paint(240, 132, Surface.Flat, (x, y) =>
    {
        float dx = x - 119.5f, dy = (y + 46) * 1.3f, d = Sqrt(dx * dx + dy * dy) / 232, turn = (Atan2(dx, dy) + .80f) / 1.60f;
        if (turn is < 0 or > 1 || d is > 1 or < .42f) return default;
        if (d is > .985f or < .435f || turn is < .008f or > .992f) return new(Palette.Gold, .34f, Height: 1);
        float key = turn * 15, u = key % 1;
        int which = (int)(key + .5f) % 7;
        if (Abs((key + .5f) % 1 - .5f) < .30f && d < .74f && which is not (0 or 3))
            return d > .72f ? new(Palette.Night, .02f) : new(Palette.Night, Abs((key + .5f) % 1 - .5f) > .24f ? .10f : .22f, Height: 2);
        return u is < .05f or > .95f ? Line : new(Palette.Bone, (d > .96f ? .24f : .33f) - .05f * Surface.Noise(x, y, 15, 3), Height: 1);
    });

    static Sprite Labyrinth() => Surface.Paint(188, 134, Surface.Flat, (x, y) =>
    {
        float dx = (x - 93.5f) / 93, dy = (y - 66.5f) / 66, d = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / Tau + 1.25f) % 1;
        if (d > 1) return default;
        float ring = d * 8;
        int course = (int)ring;
        if (course == 0) return new(Palette.Bone, ring < .5f ? .16f : .40f, Height: 1);
        bool isWall = ring % 1 < .30f,
            isDoor = Abs(turn - (course % 2 == 0 ? .05f : .95f) + (course % 3 - 1) * .02f) * d < .035f || course is 3 or 6 && Abs(turn - .5f) * d < .035f;
        foreach (var (at, from, to) in ((float, int, int)[])[(0, 1, 8), (.5f, 2, 3), (.5f, 5, 6), (.25f, 3, 5), (.75f, 4, 7)])
            isWall |= course >= from && course < to && Min(Abs(turn - at), 1 - Abs(turn - at)) * Tau * d < .034f;
        if (d > .975f) return Line;
        return isWall && !isDoor ? new(Palette.Bone, .38f - .08f * Surface.Noise(x, y, 13, 6), Height: 2) : new(Palette.Midnight, .16f + .04f * Surface.Noise(x, y, 9, 2));
    });

    static Sprite VaultKey() => Surface.Paint(268, 92, Surface.Flat, (x, y) =>
    {
        bool isKey = Is(x, y);
        if (!isKey) return Is(x - 1, y) || Is(x + 1, y) || Is(x, y - 1) || Is(x, y + 1) ? Line : default;
        return new(Palette.Gold, (Is(x - 2, y - 2) ? .25f : .42f) - (Is(x + 2, y + 2) ? 0 : .10f) - .08f * Surface.Noise(x, y, 14, 3), Height: 1);

        static bool Is(int x, int y)
        {
            float dy = y - 45.5f;
            foreach (var (cx, cy) in ((float, float)[])[(28, 0), (50, -22), (50, 22)]) // three rings
                if (Oval(x - cx, dy - cy, 22, 19) is > .52f and < 1) return true;
            if (x is > 66 and < 254 && Abs(dy) < (x is > 70 and < 80 or > 88 and < 94 or > 244 ? 10 : 5)) return true;
            return dy is > 0 and < 36 && x is > 196 and < 244 && !(x is > 214 and < 222 && dy > 14) && !(x is > 204 and < 236 && dy is > 22 and < 28) && !(x > 232 && dy > 26);
        }
    });

    /// <summary>Draws a pair of scales with a heart and a feather.</summary>
    static Sprite HeartAndFeather() => Surface.Paint(250, 118, Surface.Flat, (x, y) =>
    {
        float u = x - 124.5f, beam = y - 22 + u * .07f, side = u < 0 ? -1 : 1, pan = 78 - side * 6; // the beam leans
        if (Oval(u, y - 20, 11, 9) < 1) return new(Palette.Gold, Oval(u, y - 20, 11, 9) > .6f ? .46f : .20f, Height: 1);
        if (Abs(u) < 96 && Abs(beam) < 3.4f - Abs(u) * .015f) return new(Palette.Gold, beam < 0 ? .48f : .30f, Height: 1);
        float cx = u - side * 88, rim = Oval(cx, y - pan, 36, 26);
        if (Abs(Abs(cx) - (y - 16) * .5f) < .8f && y > 16 + side * -6 && rim > 1) return new(Palette.Gold, .34f);
        if (rim > 1) return default;
        if (rim > .95f) return Line;
        if (rim > .82f) return new(Palette.Gold, .42f, Height: 2);
        float v = y - pan;
        if (side < 0) // the heart
        {
            float h = cx / 15, k = -(v - 1) / 13, form = (h * h + k * k - 1) * (h * h + k * k - 1) * (h * h + k * k - 1) - h * h * k * k * k;
            return form < 0 ? new(Palette.Blood, cx < -3 && v < -2 ? .48f : .34f, Height: 2) : new(Palette.Midnight, .20f);
        }
        float along = (cx + v * .7f) / 22, off = Abs(cx * .7f - v);
        return Abs(along) < 1 && off < 7 * (1 - along * along) + .8f ? new(Palette.Bone, off < .9f ? .24f : (int)(along * 22 + off + 60) % 4 == 0 ? .30f : .46f, Height: 1)
            : new(Palette.Midnight, .20f);
    });

    static Sprite GreatEar() => Surface.Paint(150, 184, Surface.Flat, (x, y) =>
    {
        float wide = y < 70 ? 62 : 62 - (y - 70) * .26f,
            dx = x - 74 + Max(0, y - 70) * .16f,
            dy = y - 74,
            shell = Oval(dx, dy, wide, y < 74 ? 72 : 92),
            lobe = Oval(x - 52, y - 150, 29, 30);
        float form = Min(shell, lobe);
        if (form > 1) return default;
        if (form > .96f) return Line;
        float bowl = Oval(x - 62, y - 92, 27, 33), canal = Oval(x - 50, y - 98, 12, 15), ridge = Oval(x - 68, y - 82, 41, 51);
        if (canal < 1) return new(Palette.Night, .02f);
        if (Oval(x - 33, y - 98, 9, 15) < 1) return new(Palette.Pale, .40f, Height: 3); // the lid
        if (bowl < 1) return new(Palette.Violet, .10f + .10f * bowl, Height: 1);
        if (ridge < 1.04f && x > 40) return new(Palette.Pale, ridge > .96f ? .22f : .37f, Height: 2);
        if (shell < .80f && lobe > .8f && y < 142) return new(Palette.Violet, .17f + (shell > .76f ? .06f : 0), Height: 0); // the furrow inside its rim
        return new(Palette.Pale, (lobe < .8f ? .36f : .40f) - .05f * Surface.Noise(x, y, 14, 2), Height: 2);
    });

    /// <summary>Draws a line of music that runs in a ring.</summary>
    static Sprite RingOfNotes() => Surface.Paint(264, 190, Surface.Flat, (x, y) =>
    {
        float dx = (x - 131.5f) / 131, dy = (y - 94.5f) / 94, d = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / Tau + 1.25f) % 1;
        if (d is > 1 or < .50f) return default;
        if (d is > .985f or < .515f) return new(Palette.Gold, .32f, Height: 1);
        int note = (int)(turn * 30);
        float u = (turn * 30 % 1 - .5f) * Tau * d / 30 * 131,
            at = .62f + .044f * (int)(Surface.Hash(note, 4) * 7),
            v = (d - at) * 112;
        bool isRest = Surface.Hash(note, 7) > .82f, isBar = note % 6 == 0;
        if (isBar && Abs(u) < .9f && d is > .60f and < .90f) return new(Palette.Bone, .42f);
        if (!isBar && !isRest && (Oval(u, v + u * .3f, 5, 3.6f) < 1 || Abs(u - (at < .75f ? 4 : -4)) < .9f && (at < .75f ? v is > 0 and < 20 : v is < 0 and > -20)))
            return new(Palette.Bone, .52f, Height: 1);
        return d is > .60f and < .905f && (d - .60f) % .075f < .010f ? new(Palette.Gold, .36f) : new(Palette.Midnight, .17f + .05f * Surface.Noise(x, y, 17, 5), Height: .3f);
    });

    /// <summary>Draws the skeleton of a giant fish.</summary>
    static Sprite Leviathan() => Surface.Paint(352, 176, Surface.Flat, (x, y) =>
    {
        float u = x + 1.6f * Sin(y * .35f + 2 * Sin(x * .05f)),
            spine = 78 + 22 * Sin((u - 60) / 74),
            v = y - spine,
            silt = Surface.Noise(x, y, 24, 5) + .2f * Surface.Noise(x, y, 5, 7);
        if (silt > 1.02f && u > 90) return default;
        Texel Of(float shade) => new(Palette.Corpse, shade + .10f - .14f * silt, Height: 1, Glow: .26f);
        float skull = Oval(u - 52, v + 2, 46, 30), snout = Oval(u - 22, v + 6, 24, 13), jaw = Oval(u - 30, v - 27, 34, 7);
        float eye = Oval(u - 62, v + 8, 11, 9);
        if (eye < 1) return eye > .7f ? new(Palette.Night, .04f) : new(Palette.Eerie, eye < .3f ? .56f : .30f, Height: 0, Glow: .8f);
        if (Min(Min(skull, snout), jaw) < 1) return Min(Min(skull, snout), jaw) > .93f ? Line : Of(skull < 1 && v > 12 && u > 60 ? .36f : .52f);
        if (u < 56 && v is > 6 and < 22 && (int)u % 9 < 5 - Abs(v - 14) * .3f) return Of(.62f); // teeth
        if (u is < 90 or > 340) return default;
        float part = (u - 90) / 250, half = 7 * (1 - part) + 2;
        if (Abs(v) < half) return (int)(u - 90) % 11 < 2 ? Line : Of(.50f);
        if (part > .86f && Abs(v) < (part - .86f) * 300 && Abs(v) > (part - .86f) * 120) return Of(.44f); // the tail
        float reach = 62 * Sin(Min(1, part * 1.5f + .12f) * PI), bent = u + Abs(v) * -.42f + v * v * .006f; // ribs lean towards the tail
        return part < .62f && Abs(v) < reach && (bent + 220) % 19 < 4.6f - Abs(v) * .04f ? (bent + 220) % 19 < 1 ? Line : Of(v < 0 ? .50f : .42f) : default;
    });

    static Sprite GreatCoin() => Surface.Paint(416, 304, Surface.Flat, (x, y) =>
    {
        float dx = x - 207.5f,
            dy = (y - 151.5f) * 1.37f,
            d = Sqrt(dx * dx + dy * dy) / 207,
            turn = Atan2(dy, dx) / Tau + 1,
            worn = .06f * Surface.Noise(x, y, 25, 4);
        if (d > 1) return default;
        Texel Of(float shade, float high = 1) => new(Palette.Steel, shade - worn, high);
        if (d > .985f) return Line;
        if (d > .95f) return Of(turn * 120 % 1 < .5f ? .36f : .24f);
        if (d > .90f) return (turn * 72 % 1 - .5f) * (turn * 72 % 1 - .5f) * 3 + (d - .925f) * (d - .925f) * 1900 < .7f ? Of(.44f, 2) : Of(.22f, 0);
        if (d is > .70f and < .89f) // the legend, in letters of no alphabet
        {
            float u = turn * 34 % 1, v = (d - .735f) / .12f;
            int sign = (int)(turn * 34) % 34, strokes = (int)(Surface.Hash(sign, 3) * 6);
            bool isOn = v is > 0 and < 1 && u is > .2f and < .8f && sign % 9 != 0
                && (u < .34f || strokes is 0 or 3 && v > .82f || strokes is 1 or 3 or 4 && Abs(v - .5f) < .1f || strokes is 0 or 2 && v < .18f
                || strokes is 2 or 5 && u > .66f || strokes == 4 && Abs(u - .2f - .6f * v) < .1f);
            return isOn ? Of(.46f, 2) : Of(.23f, 0);
        }
        if (d > .68f) return Of(.40f, 2);
        float px = dx, py = y - 151.5f;
        bool isHat = Abs(px + 4 + py * .06f) < 34 && py is > -86 and < -34 || Oval(px + 2, py + 32, 58, 7) < 1,
            isBand = isHat && py is > -50 and < -40;
        if (isHat) return isBand ? Of(.26f, 1) : Of(px switch { < -22 => .52f, > 20 => .32f, _ => .42f }, 3);
        float glass = Oval(px - 18, py + 8, 13, 12);
        if (glass < 1.15f && glass > .74f || Abs(px - 31 - .2f * py) < 1.2f && py is > -2 and < 52) return new(Palette.Gold, .48f - worn, Height: 2);
        if (py is > 24 and < 44 && Abs(px) < 26 - (py - 24) * .5f && Abs(px) > (py - 24) * .4f) return Of(.54f, 3); // the collar
        if (py > 36 && Abs(px) < 7 + (py - 36) * .16f && py < 78) return new(Palette.Blood, .30f - worn, Height: 2);
        if (py > 38 && Abs(px) < 34 + (py - 38) * 1.7f) return Of((int)(px + py + 400) % 7 < 2 ? .26f : Abs(px) < 16 + (py - 38) * .5f ? .30f : .38f, 2);
        return Of((int)(py + 300) % 6 == 0 ? .20f : .16f, 0);
    });
}
