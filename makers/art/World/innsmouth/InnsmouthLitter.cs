namespace Art.World;

/// <summary>Things that the tide leaves on the boards.</summary>
public static partial class InnsmouthStreet
{
    static (string, Sprite)[] Litter() =>
    [
        ("wet_boards", Wet(0)), ("wet_boards2", Wet(7)), ("weed_drift", WeedDrift(3)), ("weed_drift2", WeedDrift(8)), ("fish_bones", FishBones()), ("corks", Corks()),
        ("wet_shoe", WetShoe()), ("net_scrap", NetScrap()), ("gold_footprints", Footprints()), ("bubbles", Bubbles()),
        ("small_foot", Print(
            "      ##  # ",
            " ### ####   ",
            "######### # ",
            " ### ####   ",
            "      ### ##")),
        ("small_shoe", Print(
            "     #####  ",
            "### ####### ",
            "### ########",
            "### ####### ",
            "     #####  ")),
    ];

    /// <summary>Draws standing water, with long thin lines of light on it.</summary>
    static Sprite Wet(int seed)
    {
        const int W = 92, H = 36;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x - W / 2f) / (W / 2f), dy = (y - H / 2f) / (H / 2f), rim = 1 - dx * dx * dx * dx - dy * dy + .9f * (Surface.Noise(x + 50, y * 2, 26, seed) - .55f);
            if (rim < .24f || x < 2 || y < 2 || x > W - 3 || y > H - 3) return default;
            if (rim < .31f) return new(Palette.Ooze, dy < 0 ? .26f : .60f);
            int line = y / 5, from = (int)(W * Surface.Hash(line, 2, seed)), length = 10 + (int)(26 * Surface.Hash(line, 3, seed));
            return y % 5 == 2 && x > from && x < from + length && rim > .42f ? new(Palette.Ooze, .70f) : new(Palette.Ooze, .44f - .06f * dy);
        }).Centred();
    }

    static Sprite WeedDrift(int seed) => Flat(76, 34, s =>
    {
        for (int i = 0; i < 17; i++)
        {
            float x = 6 + 62 * Surface.Hash(i, 1, seed),
                y = 17 + 12 * (Surface.Hash(i, 2, seed) - .5f),
                way = Surface.Hash(i, 3, seed) * 2 - 1;
            for (int k = 0; k < 18; k++)
            {
                float px = x + k * .9f * (way < 0 ? -1 : 1), py = y + 3.2f * Sin(k * .42f + i) + way * k * .3f;
                Dot(s, px, py + 1, Palette.Night, .04f);
                Dot(s, px, py, i % 4 == 0 ? Palette.Leather : Palette.Moss, (i % 3 == 0 ? .36f : .24f) - k * .004f);
                if (k % 5 == 2) Dot(s, px, py - 1, Palette.Moss, .44f);
            }
        }
    });

    static Sprite FishBones() => Flat(22, 12, s =>
    {
        for (int x = 3; x < 19; x++) Dot(s, x, 6, Palette.Bone, .56f);
        for (int i = 0; i < 5; i++)
            for (int k = 1; k < 4 - i / 3; k++) { Dot(s, 7 + i * 2.4f + k * .5f, 6 - k, Palette.Bone, .46f); Dot(s, 7 + i * 2.4f + k * .5f, 6 + k, Palette.Bone, .36f); }
        for (int k = -2; k <= 2; k++)
        {
            Dot(s, 4 - Abs(k), 6 + k, Palette.Bone, .58f);
            Dot(s, 5 - Abs(k) * .5f, 6 + k, Palette.Bone, .5f);
            Dot(s, 19 + (Abs(k) > 1 ? 1 : 0), 6 + k, Palette.Bone, .5f);
        }
        Dot(s, 4, 5, Palette.Night, .02f);
    });

    static Sprite Corks() => Flat(26, 14, s =>
    {
        foreach (var (x, y) in ((int, int)[])[(5, 4), (12, 8), (20, 5)])
            for (int i = 0; i < 9; i++) Dot(s, x + i % 3, y + i / 3, Palette.Leather, i < 3 ? .62f : .44f - .04f * (i / 3));
        for (int x = 6; x < 21; x++) Dot(s, x, 8 + 2 * Sin(x * .5f), Palette.Khaki, .40f);
    });

    static Sprite WetShoe() => Flat(18, 12, s =>
    {
        for (int x = 3; x < 15; x++)
            for (int y = 3; y < 9; y++)
                if (x < 7 || y > 4) Dot(s, x, y, Palette.Leather, y == 8 ? .12f : x < 7 && y < 5 ? .20f : .40f - .03f * y + (x == 12 && y == 5 ? .2f : 0));
        for (int x = 2; x < 17; x++) Dot(s, x, 9 + (x % 5 == 0 ? 1 : 0), Sea, .42f);
        Dot(s, 9, 5, Palette.Bone, .5f); Dot(s, 10, 6, Palette.Bone, .5f);
    });

    static Sprite NetScrap() => Flat(62, 34, s =>
    {
        for (int y = 0; y < 34; y++)
            for (int x = 0; x < 62; x++)
            {
                float dx = (x - 31) / 30f, dy = (y - 17) / 16f, bend = 2 * Sin(x * .2f + y * .1f);
                if (dx * dx + dy * dy + .4f * Surface.Noise(x, y, 9, 4) > 1.05f) continue;
                int a = (int)(x + y * 1.4f + bend + 90) % 7, b = (int)(x - y * 1.4f - bend + 90) % 7;
                if (a == 0 || b == 0) Dot(s, x, y, Palette.Khaki, a == b ? .52f : .34f);
            }
        for (int i = 0; i < 5; i++) for (int k = 0; k < 6; k++) Dot(s, 8 + i * 11 + k % 3, 28 - 2 * Abs(i - 2) + k / 3, Palette.Leather, k < 3 ? .6f : .42f);
    });

    /// <summary>Draws golden, webbed footprints.</summary>
    static Sprite Footprints() => Flat(150, 34, s =>
    {
        for (int i = 0; i < 6; i++)
        {
            int x = 10 + i * 25, y = i % 2 == 0 ? 10 : 24;
            for (int v = -5; v <= 5; v++)
                for (int u = -6; u <= 8; u++)
                {
                    float toe = Abs(v) is 0 or 3 or 4 ? 7.5f - Abs(v) * .45f : 5.4f - Abs(v) * .3f, heel = u * u / 30f + v * v / 8f;
                    if (u < 0 ? heel < 1 : u < toe && Abs(v) <= 1.6f + u * .55f)
                        Dot(s, x + u, y + v, Palette.Gold, (Abs(v) is 0 or 3 or 4 || u < -1 ? .74f : .50f) - .035f * i, .55f - .06f * i);
                }
        }
    });

    /// <summary>Draws a child's wet footprint, toes to the right: a pixel for each letter that is no space.</summary>
    static Sprite Print(params string[] rows) => Flat(rows[0].Length, rows.Length, s =>
    {
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (rows[y][x] != ' ') Dot(s, x, y, Palette.Ooze, .88f - .03f * y, glow: .45f);
    });

    /// <summary>Draws bubbles on water.</summary>
    static Sprite Bubbles() => Flat(64, 40, s =>
    {
        for (int y = 0; y < 40; y++)
            for (int x = 0; x < 64; x++)
            {
                float d = Sqrt((x - 32) * (x - 32) / 900f + (y - 20) * (y - 20) / 330f) + .10f * (Surface.Noise(x, y, 9, 2) - .5f);
                if (d < 1) Dot(s, x, y, Sea, d > .95f ? .52f : .14f + .10f * d);
            }
        for (int i = 0; i < 15; i++)
        {
            float a = i * 2 * PI / 15, r = 1 + 1.3f * Surface.Hash(i, 3, 5), x = 32 + 21 * Cos(a), y = 20 + 11.5f * Sin(a);
            for (int v = -3; v <= 3; v++)
                for (int u = -3; u <= 3; u++)
                {
                    float far = Sqrt(u * u + v * v);
                    if (far < r + .5f) Dot(s, x + u, y + v, Palette.Eerie, far > r - .6f ? .56f : .30f, glow: .75f);
                }
            Dot(s, x - 1, y - 1, Palette.Eerie, .9f, glow: 1);
        }
    });
}
