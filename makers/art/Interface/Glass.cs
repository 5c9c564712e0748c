namespace Art.Interface;

/// <summary>The controls for touch screens: discs and rings of dark glass, and the signs on them.</summary>
public static class Glass
{
    static readonly Dictionary<string, string[]> Grids = Signs.Read("""
= use pause map pockets reload swap
....#.#.... ........... ..###.###.. ....###.... ...#####.+. .......+...
..#.#.#.... .+##...+##. ##+++#+++## ...#...#... ..#.....++. .......++..
..#.#.#.#.. .+##...+##. #++++#++++# .#########. .#.....+++. +++++++++#.
..#.#.#.#.. .+##...+##. #+-++#+k+k# ##+++++++## #.....++++. +++++++++##
..#######.. .+##...+##. #++-+#++k+# ########### #.......... .......++#.
#.#######.. .+##...+##. #+++-#-k+k# #####k##### #.........# ...........
##+######.. .+##...+##. #++++#++++# #####k##### #.........# .#++.......
.########.. .+##...+##. #+--+#++++# ########### .#.......#. ##+++++++++
..#######.. .+##...+##. #++++#++++# ########### ..#.....#.. .#+++++++++
...#####... .+##...+##. ##+++#+++## .#########. ...#####... ..++.......
...#####... ........... ..###.###.. ........... ........... ...+.......
= punch roll throw shot mine smoke
........... ..######... .....+..... .........+. .....+..... ...........
..######... .#+++++##.. ...#####... .......+... ..#..#..#.. ....###....
.#+#+#+##.. #+#....##.. ....+#+.... ######...+. ...#####... ..##+++##..
.#+#+#+###. ##......##. ....###.... #+++###.... ..##+####.. .#+++++###.
.#+#+#+#### ##......##. ...#####... #++++###+++ .##+######. .#++++++##.
.########## ......##### ..#######.. #+++###.... ##+######## ###+++++###
########### .......###. ..#+#####.. ######...+. ########### #+++#+++++#
.#########. ........#.. ..#+#####.. .......+... .#########. #++++++#++#
..#######.. ........... ..#+#####.. .........+. ..-------.. .#########.
...######.. -########## ..#######.. ........... ........... ...........
...######.. ........... ...#####... ........... ........... ..-..-..-..
= knife elsewhere claws roar fire ice shield
.........++ ..-......+. ..+...+...+ .......+... ......+.... .....+..... ####+#+####
........++# ..-......+. .+#..+#..+# ...+....+.. .....+#.... ..#..+..#.. #----+----#
.......++#. .-.-....+#. .+#..+#..+# ##..+....+. ....+##.+.. ...#.+.#... #----+----#
......++#.. .-.-....##+ .##..##..## ####.+...+. ...+###.#.. ....#+#.... #----+----#
.....++#... -...-..+##+ +#..+#..+#. #####.+...+ ..+####.#.. +++++#+++++ #----+----#
.-..++#.... -...-..#oo# +#..+#..+#. #####.+...+ ..########. ....#+#.... +++++++++++
..-+##..... .-.-...+oo+ ##..##..##. ####.+...+. .###+++###. ...#.+.#... #----+----#
...-#...... ..-.....++. #...#...#.. ##..+....+. .##+ooo+##. ..#..+..#.. .#---+---#.
..-.-...... ........... #...#...#.. ...+....+.. .##+ooo+##. .....+..... ..#--+--#..
.-...-..... -.-.-.-.### ........... .......+... ..##+o+##.. ........... ...#-+-#...
-.......... ........... ........... ........... ...#####... ........... ....###....
= move aim belt
.....+..... .....#..... ....###....
....+++.... .....#..... ....#.#....
...+++++... ...#####... ...##+##...
..+..#..+.. ..#.....#.. ..#+++++#..
.++..#..++. ..#.....#.. .#+++++++#.
+++#####+++ ###..+..### .#########.
.++..#..++. ..#.....#.. .#########.
..+..#..+.. ..#.....#.. .#########.
...+++++... ...#####... ..#######..
....+++.... .....#..... ...#####...
.....+..... .....#..... ...........
""");

    static Sprite Disc(int size, uint ground, uint rim) =>
        Paint.Box(size, size, (x, y) => Reach(x, y, size) switch { > 0 => 0, > -1.1f => Kit.Veil(Palette.Ink, strength: .8f), > -2.2f => rim, _ => ground });

    /// <summary>Draws a stick for a thumb: a ring with a mark on each side.</summary>
    static Sprite Ring(int size) => Paint.Box(size, size, (x, y) =>
    {
        float edge = Reach(x, y, size), dx = Abs(x - (size - 1) / 2f), dy = Abs(y - (size - 1) / 2f);
        bool isMark = edge is < -5 and > -9 && Min(dx, dy) < -edge - 4.4f;
        return edge switch
        {
            > 0 => 0,
            > -1.1f => Kit.Veil(Palette.Ink, strength: .6f),
            > -2.2f => Kit.Veil(Palette.Gold[2], strength: .8f),
            _ => isMark ? Kit.Veil(Palette.Gold[3], strength: .8f) : Kit.Veil(Palette.Ink, strength: .3f)
        };
    });

    /// <summary>Returns how far a pixel is outside of a circle that fills the picture; below 0 is inside.</summary>
    static float Reach(int x, int y, int size)
    {
        float middle = (size - 1) / 2f, dx = x - middle, dy = y - middle;
        return Sqrt(dx * dx + dy * dy) - size / 2f;
    }

    public static IEnumerable<(string, Sprite)> All =>
    [
        ("glass", Disc(32, Kit.Veil(Palette.Ink, strength: .6f), Palette.Gold[2])), ("glass_pressed", Disc(32, Kit.Veil(Palette.Gold[1], strength: .8f), Palette.Gold[4])),
        ("glass_small", Disc(22, Kit.Veil(Palette.Ink, strength: .6f), Palette.Night[3])), ("glass_small_pressed", Disc(22, Kit.Veil(Palette.Gold[1], .8f), Palette.Gold[4])),
        ("ring", Ring(72)), ("thumb", Disc(34, Kit.Veil(Palette.Night[1], strength: .85f), Palette.Gold[3])),
        ("arrow", Arrow()),
        .. Grids.Select(it =>
            ("glass_" + it.Key, Signs.Draw(it.Value,
                it.Key switch { "fire" or "elsewhere" => Palette.Flame, "ice" => Palette.Frost, "shield" => Palette.Steel, _ => Palette.Bone }))),
    ];

    /// <summary>Draws the arrow that shows where an aimed spell will go; it points to the right.</summary>
    static Sprite Arrow() => Paint.Box(13, 15, (x, y) =>
    {
        int side = Math.Abs(y - 7), tip = 12 - side;
        if (x > tip || x < tip - 6) return 0;
        return x == tip || x == tip - 6 || side == 7 ? Palette.Ink : Palette.Flame[y < 7 ? 5 : 4];
    });
}
