namespace Art.World;

/// <summary>Walls that stand in more than one land. They repeat every four tiles.</summary>
public static class Lands
{
    public static readonly Sheet Sheet = new("lands", All);

    public static (string, Sprite)[] All() => [("railings", Wall(Railings)), ("backdrop", Wall(Backdrop))];

    static Sprite Wall(Func<int, int, Texel> texel) => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => texel((x + 128) % 128, y));

    /// <summary>Lays irregular stones: returns how far it is to the next one, and which this is. The pattern repeats.</summary>
    public static (float Rim, float Tint) Stones(int x, int y, int size, int seed)
    {
        int count = 128 / size;
        var nearest = new Nearest();
        for (int j = -1; j <= 1; j++)
            for (int i = -1; i <= 1; i++)
            {
                int u = (x / size + i + count) % count, v = (y / size + j + count) % count;
                float dx = x - (x / size + i + .15f + .7f * Surface.Hash(u, v, seed)) * size,
                    dy = y - (y / size + j + .15f + .7f * Surface.Hash(u, v, seed + 1)) * size,
                    d = Sqrt(dx * dx + dy * dy);
                nearest.Add(d, Surface.Hash(u, v, seed + 2));
            }
        return (nearest.Rim, nearest.Tint);
    }

    /// <summary>Paints a low wall of field stones with iron railings.</summary>
    static Texel Railings(int x, int y)
    {
        if (y >= 42)
        {
            if (y < 46) return new(Palette.Stone, y == 42 ? .54f : .42f, Height: 1);
            var (rim, tint) = Stones(x, y, 16, 12);
            return rim < 1.5f ? new(Palette.Night, .05f) : new(Palette.Stone, .24f + .14f * tint - .002f * (y - 46), Min(1.2f, rim * .3f));
        }
        bool post = x % 64 is >= 28 and < 34;
        if (post && y > 2) return new(Palette.Steel, x % 64 == 28 ? .44f : y < 6 ? .40f : .24f, Height: 1);
        if (y is 13 or 14 or 37 or 38) return new(Palette.Steel, y is 13 or 37 ? .42f : .20f, Height: 1);
        int bar = x % 8;
        if (y is >= 5 and < 10 && Abs(bar - 3) * 2 <= y - 5) return new(Palette.Steel, .36f, Height: 1);
        return y >= 9 && bar is 3 or 4 ? new(Palette.Steel, bar == 3 ? .34f : .16f, Height: 1) : default;
    }

    /// <summary>Paints a stage's backdrop: a night sky with its seams.</summary>
    static Texel Backdrop(int x, int y)
    {
        if (y < 5) return new(Palette.Gold, y == 4 ? .14f : .52f - .07f * y, Height: 1.2f);
        if (y < 12) return y > 8 + 3 * Sin(x * 2 * PI / 16) ? new(Palette.Night, .05f) : new(Palette.Blood, .34f + .14f * Sin(x * 2 * PI / 16 + 1), Height: 1.5f);
        if (x % 64 == 0) return new(Palette.Night, .06f, Height: -.6f);
        float hills = 58 + 5 * Sin(x * 2 * PI / 128) + 3 * Sin(x * 2 * PI / 42.67f + 1);
        if (y > hills) return new(Palette.Night, y < hills + 1.5f ? .30f : .09f, Height: .2f);
        float mx = x - 94, my = y - 28, moon = Sqrt(mx * mx + my * my);
        if (moon < 8) return new(Palette.Bone, moon > 6.8f ? .52f : .70f - (mx > 1 && my > -1 ? .12f : 0), Height: .3f, Glow: .35f);
        foreach (int eye in (int[])[24, 38])
            if ((x - eye) * (x - eye) + (y - 27) * (y - 27) * 3 < 14) return new(Palette.Gold, x == eye ? .1f : .72f, Height: 0, Glow: .5f);
        if (Surface.Hash(x, y, 130) > .985f) return new(Palette.Bone, .62f, Height: 0, Glow: .6f);
        return new(Palette.Violet, .17f + .0042f * (y - 12) + (Surface.Noise(x, y, 14, 13) > .62f ? .03f : 0), Height: .2f);
    }
}
