namespace Art.World;

/// <summary>Wall paintings of a queue in which everybody brings a gift and gets a receipt.</summary>
public static partial class Tomb
{
    static readonly int[] Courses = [56, 40, 48, 64, 40, 56, 32, 64, 48, 64]; // 512 in all

    /// <summary>A man who walks to the right and holds something out: o is skin, k hair, w and d what he wears.</summary>
    static readonly string[] Walker =
    [
        "......kkkk..........",
        ".....kkkkkk.........",
        ".....kkkooo.........",
        ".....kkkokoo........",
        ".....kkkoooo........",
        ".....kkkooo.........",
        ".....kk.oo..........",
        "........oo..........",
        "...oooooooooo.......",
        "..oooooooooooooo....",
        "..oo.oooooo.ooooooo.",
        "..oo.oooooo....ooooo",
        "..oo..oooo..........",
        "..oo..oooo..........",
        "..oo..oooo..........",
        "..oo..wwww..........",
        "...o.wwwwww.........",
        ".....wwwwwww........",
        ".....wwwwwwww.......",
        ".....wwwdwwww.......",
        "....wwwwdwwwww......",
        "....wwwwwdwwww......",
        "....wwwwwdwwwww.....",
        ".....ooo..ooo.......",
        ".....ooo...oo.......",
        ".....oo....ooo......",
        "....ooo.....oo......",
        "....oo......oo......",
        "....oo......oo......",
        "....oo.......oo.....",
        "....ooo......ooo....",
        "....oooo.....oooo...",
    ];

    static readonly string[][] Hats =
    [
        ["..kkkk..", "..kkkk..", ".kkkkkk."],
        ["...ww...", "..www...", "..wwww..", ".wwwwww."],
        ["..kkkk..", "..kkkk..", "..kkkk..", "kkkkkkkk"],
        ["........"],
        ["...w....", "..www...", "..dddd.."],
    ];

    static readonly string[][] Gifts =
    [
        [".kkkk.", ".kkkk.", "kkkkkk"],
        ["d.....", "dd....", "dddddd"],
        ["..w...", ".www..", ".dkd..", ".ddd.."],
        ["wwwww.", "wkkkw.", "wwkww.", "wwwww."],
        ["...k..", "..www.", ".wwkww", ".wwwww", "..www."],
        ["dddddd", ".d..d.", ".dddd."],
        ["k....k", "kk..kk", "kkkkkk", "kwkkwk", ".kkkk."],
    ];

    /// <summary>Draws one of sixteen figures; the sixteenth sits.</summary>
    static char Painted(int who, int u, int v)
    {
        if (who == 15) return Clerk(u, v);
        if (v >= 0 && v < Walker.Length && u >= 0 && u < 20 && Walker[v][u] != '.') return Walker[v][u];
        string[] hat = Hats[who * 7 % Hats.Length], gift = Gifts[who * 3 % Gifts.Length];
        int hv = v + hat.Length - 1, hu = u - 4, gv = v - 10 + gift.Length, gu = u - 17;
        if (hv >= 0 && hv < hat.Length && hu is >= 0 and < 8 && hat[hv][hu] != '.') return hat[hv][hu];
        return gv >= 0 && gv < gift.Length && gu is >= 0 and < 6 ? gift[gv][gu] : '.';
    }

    /// <summary>The clerk at his table, who takes the gifts.</summary>
    static readonly string[] ClerkRows =
    [
        "............kkkkk.......",
        "............kkkkkk......",
        "............ookkkk......",
        "...........okokkkk......",
        "...........ooookkk......",
        "............oookkk......",
        ".............oo.kk......",
        ".............oo.........",
        "..........ooooooooo.....",
        ".......oooooooooooo.....",
        "....oooooo.ooooo.oo.....",
        "..ooooo....ooooo.oo.....",
        "............oooo.oo.....",
        "............oooo.oo.....",
        "............wwwwwoo.....",
        "......wwwwwwwwwwwwk.....",
        ".....wwwwwwwwwwwwwk.....",
        ".....wwwwwwwwwwwwwk.....",
        ".....oo.kkkkkkkkkkk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kkkkkkkkkkk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        ".....oo.kk.......kk.....",
        "....ooo.kk.......kk.....",
        "..ooooo.kk.......kk.....",
    ];

    static char Clerk(int u, int v) => v >= 0 && v < ClerkRows.Length && u >= 0 && u < 24 ? ClerkRows[v][u] : '.';

    static Texel Paint(char it, int who, float old) => it switch
    {
        'o' => new(Palette.Ochre, old > .6f ? .50f : .62f, Height: .6f, Glow: .10f),
        'k' => new(Palette.Midnight, .12f, Height: .4f),
        'd' => new(Palette.Ochre, .36f, Height: .4f, Glow: .06f),
        _ => (who % 3) switch { 1 => new(Palette.Ochre, .78f, .6f, .10f), 2 => new(Palette.Midnight, .86f, .6f, .10f), _ => new(Palette.Sand, old > .6f ? .62f : .72f, .6f, .10f) },
    };

    static Texel Wall(int x, int y)
    {
        if (y < 6) return new(Palette.Midnight, y == 5 ? .20f : .84f - .04f * y, 1.2f - .1f * y);
        if (y is 8 or 9 or 10) return (x + (y - 8)) % 8 < 5 - (y - 8) ? new(Palette.Ochre, .58f, Height: .5f, Glow: .08f) : new(Palette.Midnight, .36f);
        float old = Surface.Noise(x, y, 11, 31), flake = Surface.Noise(x + 90, y, 17, 33) * .7f + Surface.Noise(x, y + 40, 5, 34) * .3f;
        if (y is >= 14 and < 57 && flake < .66f && Painted(x / 32, x % 32 - 3, y - 24) is not '.' and var it) return Paint(it, x / 32, old);
        if (y is 56 or 57) return flake < .70f ? new(Palette.Ochre, y == 56 ? .56f : .40f, Height: .4f, Glow: .06f) : new(Palette.Midnight, .40f);
        int row = y < 58 ? (y - 7) / 25 : 2, u = (x + row * 43) % 512, width = 64, iu = u % width, iv = y < 58 ? (y - 7) % 25 : y - 58;
        if (iu == 0 || iv == 0) return new(Palette.Midnight, .22f);
        return new(Palette.Midnight, (row == 2 ? .52f : .42f) + .07f * Surface.Hash(u / width, row, 6) - (flake > .70f ? .05f : 0), iu == 1 || iv == 1 ? 1 : .7f);
    }

    /// <summary>Draws the same people on white plaster, and nearer.</summary>
    static Sprite Panel()
    {
        const int W = 72, H = 50;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float chip = Surface.Noise(x + 40, y + 40, 7, 3) * 6;
            if (Min(Min(x, W - 1 - x), Min(y, H - 1 - y)) < chip - 3) return default;
            if (x < 2 || y < 2 || x > W - 3 || y > H - 3) return new(Palette.Ochre, .48f, Height: 1);
            int u = (x - 4) % 32, who = 2 + (x - 4) / 32;
            char it = Painted(who, u, y - 13);
            return it switch
            {
                '.' => new(Palette.Ochre, (y > H - 7 ? .40f : .54f) - (Surface.Noise(x, y, 9, 12) > .62f ? .09f : 0), Height: .6f, Glow: .06f),
                'o' => new(Palette.Midnight, .30f, Height: 1),
                'k' => new(Palette.Midnight, .06f, Height: 1),
                'd' => new(Palette.Blood, .56f, Height: 1),
                _ => new(Palette.Sand, .66f, Height: 1),
            };
        }).Centred();
    }
}
