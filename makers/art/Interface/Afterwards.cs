using Art.Creatures;

namespace Art.Interface;

/// <summary>
/// The pictures on the last page after a fight with one of the five sleepers, the game's last bosses. Their names are OUTCOME_SLEEPER_HERO, with the index of
/// the sleeper.
/// </summary>
public static partial class Afterwards
{
    public static readonly Sheet Sheet = new("afterwards", () =>
    [
        .. Each("after", Shore, OpenHand, Names, PaleWall, Trolley), .. Remains.All.Select(who => ($"stayed_4_{who.Name}", Encore(who))),
        .. Each("lost", Adrift, Guest, Sapling, Stairs, Silence),
    ], "interface");

    static IEnumerable<(string, Sprite)> Each(string outcome, params Func<Remains, Sprite>[] nights) =>
        Remains.All.SelectMany(who => nights.Select((paint, i) => ($"{outcome}_{i}_{who.Name}", paint(who))));

    const int W = 320, H = 112;

    /// <summary>Paints a picture with an uneven edge, as a brush would leave it.</summary>
    static Sprite Frame(Func<int, int, uint> paint) => Paint.Box(W, H, (x, y) =>
    {
        float edge = Min(Min(x, W - 1 - x) * .7f, Min(y, H - 1 - y)) - 5 * Surface.Noise(x, y, 13, 6) - 2 * Surface.Noise(x, y, 4, 2);
        return edge < 0 ? 0 : paint(x, y);
    });

    /// <summary>Draws a sprite into a picture, but not beyond the picture's uneven edge.</summary>
    static void Within(Sprite picture, Sprite s, int x, int y)
    {
        for (int j = 0; j < s.H; j++)
            for (int i = 0; i < s.W; i++)
                if (s.Solid(i, j) && picture.Solid(x + i - s.PivotX, y + j - s.PivotY)) picture.Set(x + i - s.PivotX, y + j - s.PivotY, s.Colour[j * s.W + i], 0);
    }

    /// <summary>Tells whether a pixel shows a trunk of a wood, and how far away: 1 is near, 3 far, 0 none; plus 10 on the lit side of the trunk.</summary>
    static int Trunk(int x, int y)
    {
        for (int deep = 1; deep <= 3; deep++)
        {
            int apart = deep switch { 1 => 47, 2 => 23, _ => 12 }, at = (x + 90) / apart;
            for (int i = at - 1; i <= at + 1; i++)
            {
                float middle = (i + .2f + .6f * Surface.Hash(i, deep, 5)) * apart - 90 + (y - 60) * .12f * (Surface.Hash(i, deep, 6) - .5f)
                    + 1.5f * Surface.Noise(i * 9, y, 17, deep),
                    half = (5.4f - 1.5f * deep) * (.7f + .6f * Surface.Hash(i, deep, 7)), foot = 104 - 7 * deep;
                if (y > foot - 9) half += Sq((y - foot + 9) / 9f) * 3 / deep;
                if (y < foot && Abs(x - middle) < half) return deep + (x - middle > half * .45f ? 10 : 0);
            }
        }
        return 0;
    }

    static bool IsRain(int x, int y) => (x * 3 + y + (int)(Surface.Hash(x / 2, 3) * 60)) % 61 < 5 && Surface.Hash(x, 8) > .72f;

    static Sprite With(this Sprite picture, Sprite s, int x, int y)
    {
        picture.Draw(s, x, y);
        return picture;
    }

    /// <summary>Recolours a figure in dull greens, as if it had been under water for years.</summary>
    static Sprite Drowned(Sprite s)
    {
        for (int i = 0; i < s.Colour.Length; i++)
            if (s.Colour[i] != 0 && Rgba.Vec(s.Colour[i]) is var c) s.Colour[i] = (c.X * .35f + c.Y * .5f + c.Z * .15f) switch
            {
                < .10f => Palette.Teal[0],
                < .30f => Palette.Teal[1],
                < .52f => Palette.Teal[2],
                < .74f => Palette.Jade[2],
                _ => Palette.Jade[3],
            };
        return s;
    }
}
