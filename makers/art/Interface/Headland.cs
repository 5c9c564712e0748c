namespace Art.Interface;

/// <summary>
/// A headland by night in cross-section: a dark lighthouse on top, rooms in the rock, and a second lighthouse that hangs upside down into a cave, its lamp lit.
/// The title and the opening show it in different sizes. All numbers are pixels of the picture.
/// </summary>
/// <param name="Axis">the x of both lighthouses</param>
/// <param name="Sea">the y of the sea</param>
/// <param name="Lamp">the y of the lower lighthouse's lamp</param>
/// <param name="Hollow">the middle of the cave, and how far it reaches to the sides and up</param>
/// <param name="Shore">how far the land goes on from the lighthouse, to the left and to the right</param>
/// <param name="Storey">how high a storey of the lower lighthouse is</param>
public sealed record Headland(int Axis, int Sea, int Lamp, (int Y, float Wide, float High) Hollow, (int Left, int Right) Shore, int Storey)
{
    /// <summary>
    /// The lit rooms in the rock: the place from the axis and the sea, the width, and what is inside. # is furniture, o a person, b a thing on the furniture,
    /// i a flame.
    /// </summary>
    static readonly (int X, int Y, int Wide, string Things)[] Rooms =
    [
        (-110, 24, 34, """
            ....o..............o....
            ...ooo.....i......ooo...
            ...ooo..b..b...b..ooo...
            ..#ooo############ooo#..
            ..##...#........#...##..
            ..#.#..#........#..#.#..
            """),
        (-118, 62, 24, """
            ......i.......i...
            ......b.......b...
            ..#############...
            ..#bbbb#bbbbbb#...
            ..#############...
            """),
        (80, 20, 28, """
            .....................
            .....o..........i....
            ....ooo.........b....
            ....ooo####...#####..
            ....ooo#..#...#...#..
            ....o.o#..#...#...#..
            """),
        (114, 52, 24, """
            #.#.#.#.#.........
            ###########.......
            #.#.#o#.#.#...i...
            #.#.ooo.#.#...b...
            #.#.ooo.#.#..###..
            #.#.ooo.#.#..#.#..
            """),
    ];

    /// <summary>Returns the colour of the sky at a pixel. Clouds are lit on the side of the moon.</summary>
    /// <param name="moon">its radius</param>
    public static uint Sky(float x, float y, float moonX, float moonY, float moon, float horizon)
    {
        static float Thick(float x, float y) => .66f * Surface.Noise(x * .42f + 90, y * 1.5f, 19, 9) + .26f * Surface.Noise(x * .8f, y * 2.6f, 11, 4)
            + .08f * Surface.Noise(x, y * 3.4f, 6, 6);
        float dx = moonX - x, dy = moonY - y, far = Sqrt(dx * dx + dy * dy), near = Max(0, 1 - far / 230);
        if (far < moon)
            return Sq(dx - .36f * moon) + Sq(dy - .26f * moon) < Sq(.3f * moon) || Sq(dx + .4f * moon) + Sq(dy + .36f * moon) < Sq(.21f * moon)
                || Sq(dx + .2f * moon) + Sq(dy - .5f * moon) < Sq(.14f * moon) ? Palette.Night[4] : Palette.Night[5];
        float thick = Thick(x, y), level = .50f - .05f * near, low = Math.Clamp((y - horizon + 34) / 34, 0, 1);
        if (thick > level)
        {
            float lit = thick - Thick(x + 7 * dx / far, y + 4 * dy / far - 1.5f); // how steeply it falls towards the moon
            return Palette.Night[Math.Clamp((int)(1.2f + 9 * lit * (.5f + near) + 1.4f * near), 1, near > .5f ? 4 : 3)];
        }
        if (far < moon * 1.9f) return Palette.Night[2];
        if (Surface.Hash((int)x, (int)y, 11) > .9965f && low < .6f) return Palette.Night[Surface.Hash((int)x, (int)y, 4) > .6f ? 5 : 3];
        if (low > .9f - .5f * thick) return Palette.Night[2];
        return low > .5f - .5f * thick || far < moon * 3.4f ? Palette.Night[1] : Palette.Night[0];
    }

    /// <summary>Returns how high the land is above the sea, at a distance from the axis.</summary>
    float Land(float dx)
    {
        float cliff = Math.Clamp((dx < 0 ? Shore.Left + dx : Shore.Right - dx) / 5, 0, 1);
        return cliff * (6 + 3 * Surface.Noise(dx + 500, 3, 19, 5) + 2 * Surface.Noise(dx + 500, 3, 6, 8) + 21 * Exp(-Sq(dx / 40))) - 2 * (1 - cliff);
    }

    /// <summary>Paints the land and all below it. The sky stays empty.</summary>
    public Sprite Paint(int w, int h)
    {
        var s = Interface.Paint.Box(w, h, At);
        foreach (var room in Rooms) DrawRoom(s, room.X, room.Y, room.Wide, room.Things.Split('\n', StringSplitOptions.TrimEntries));
        return s;
    }

    uint At(int x, int y)
    {
        float dx = x - Axis, side = Abs(dx), up = Sea - y, land = Land(dx);
        if (Above(dx, up - 24) is var above && above != 0) return above;
        if (House(dx + 31, up - Land(-31)) is var house && house != 0) return house;
        if (up > land && up > 0)
            return x < Axis - Shore.Left - 34 && up < 3 + 8 * Surface.Hash(x / 7, 5) * Min(1, (Axis - Shore.Left - 34 - x) / 50f)
                ? Surface.Hash(x, y, 3) > .965f ? Palette.Flame[3] : Palette.Ink : 0; // the town
        if (dx < -Shore.Left - .35f * up || dx > Shore.Right + .35f * up)
        {
            float deep = Min(side - (dx < 0 ? Shore.Left : Shore.Right), 90) * .17f;
            bool isWave = (y * 5 + x / 9 + (int)(8 * Surface.Noise(x, y * 5, 12, 2))) % 11 < 2;
            if (up >= 0 || -up < deep) return Palette.Night[up == 0 ? 3 : isWave ? 2 : 1];
        }
        if (Below(dx, y) is var below && below != 0) return below;
        float under = land - up; // how far below the grass
        if (up > -3 && under < 1) return dx > 6 ? Palette.Night[5] : Palette.Night[4];
        if (up > -3 && under < 3 + 2.4f * Surface.Hash(x, 7)) return Palette.Night[dx > 6 ? 3 : 2];
        float rim = Rim(dx, y);
        return rim < 0 ? Cave(dx, y) : Rock(x, y, rim, under);
    }

    /// <summary>Returns how far a place is from the wall of the cave; negative inside the cave.</summary>
    float Rim(float dx, float y) =>
        Hollow.High * (Sqrt(Sq(dx / Hollow.Wide) + Sq((y - Hollow.Y) / Hollow.High)) - 1 + .13f * (Surface.Noise(dx + 500, y, 21, 7) - .5f)
            + .07f * (Surface.Noise(dx + 500, y, 8, 8) - .5f));

    /// <summary>Finds the stone that a place belongs to: how near its edge is, and where the place lies in it.</summary>
    static (float Edge, float X, float Y, int Seed) Stone(float x, float y, float size)
    {
        int cx = (int)Floor(x / size), cy = (int)Floor(y / size);
        float first = 99, second = 99;
        (float, float, int) found = default;
        for (int j = cy - 1; j <= cy + 1; j++)
            for (int i = cx - 1; i <= cx + 1; i++)
            {
                float sx = (i + .15f + .7f * Surface.Hash(i, j, 21)) * size - x, sy = ((j + .15f + .7f * Surface.Hash(i, j, 22)) * size - y) * 1.5f, far = Sqrt(sx * sx + sy * sy);
                if (far < first) (first, second, found) = (far, first, (-sx, -sy, i * 31 + j));
                else if (far < second) second = far;
            }
        return (second - first, found.Item1, found.Item2, found.Item3);
    }

    uint Rock(int x, int y, float rim, float under)
    {
        float dx = x - Axis, lamp = Sqrt(dx * dx + Sq(y - Lamp)), reach = Max(0, 1 - lamp / (Hollow.High * 1.75f));
        var stone = Stone(x, y, 13);
        float towards = (stone.X * -dx + stone.Y * (Lamp - y)) / Max(1, lamp); // above 0 on the stone's side that faces the lamp
        float warm = reach * 1.9f - rim / 26 + .10f * towards;
        if (rim < 2.2f) return warm > 1.1f ? Palette.Gold[3] : warm switch { > .5f => Palette.Gold[2], > .1f => Palette.Wood[3], _ => Palette.Night[2] };
        if (stone.Edge < 1.6f && warm > -.5f) return warm > .3f ? Palette.Wood[0] : Palette.Ink;
        if (warm > .25f) return Palette.Wood[warm switch { > 1.0f => 3, > .55f => 2, _ => 1 }];
        bool isLayer = Sin(y * .40f + 4 * Surface.Noise(x, y, 46, 1) + x * .011f) > .86f;
        return Palette.Night[isLayer && under > 8 ? 1 : 0];
    }

    /// <summary>Paints the back wall of the cave, and the beam of the lamp.</summary>
    uint Cave(float dx, float y)
    {
        float lamp = Sqrt(dx * dx + Sq(y - Lamp)), glow = Max(0, 1 - lamp / (Hollow.High * 1.1f));
        var stone = Stone(dx + 900, y, 17);
        float towards = (stone.X * -dx + stone.Y * (Lamp - y)) / Max(1, lamp);
        float light = glow * 3.1f + .09f * towards - (stone.Edge < 1.5f ? .9f : 0) + .3f * (Surface.Hash(stone.Seed, 3) - .5f);
        uint wall = light switch { > 2.3f => Palette.Leather[2], > 1.5f => Palette.Leather[1], > .8f => Palette.Leather[0], _ => Palette.Ink };
        float below = y - Lamp, core = Abs(dx) / (6 + below * .8f);
        if (below < 0 || core > 1) return wall;
        float ray = .9f - .4f * core + .5f * (Surface.Noise(100 + 34 * dx / (12 + below), 1, 5, 13) - .5f);
        return Rgba.Mix(wall, Palette.Gold[2], Round(7 * ray * Max(.1f, 1 - below / (Hollow.High * 1.5f))) / 10);
    }

    /// <summary>Paints the upper lighthouse, whose lamp is out. The moon lights its right side. 0 beside it.</summary>
    static uint Above(float dx, float up)
    {
        float side = Abs(dx);
        if (up is < -1 or > 48) return 0;
        if (up > 42)
        {
            if (side <= (48 - up) * .9f) return Palette.Night[dx > 0 ? 5 : 3];
            return side < 1 ? Palette.Night[4] : 0;
        }
        if (up > 34)
        {
            if (side > 4) return 0;
            return side is 2 or 4 ? Palette.Night[dx > 0 ? 4 : 3] : Palette.Ink;
        }
        if (up > 32) return side > 7 ? 0 : up > 33 ? Palette.Night[dx > -2 ? 5 : 4] : Palette.Ink;
        if (side > 4.5f + (33 - up) * .07f) return 0;
        int lit = dx switch { > 2 => 2, > -2 => 1, _ => 0 };
        if (side < 1 && (int)up % 16 is 4 or 5 or 6) return Palette.Ink;
        return (int)(33 - up) / 8 % 2 == 0 ? Palette.Night[3 + lit] : Palette.Night[1 + lit];
    }

    /// <summary>Paints the keeper's house, with dark windows. 0 beside it.</summary>
    static uint House(float dx, float up)
    {
        float side = Abs(dx);
        if (up is < -4 or > 15) return 0;
        if (dx is >= 3 and < 6 && up is > 9 and < 15) return Palette.Night[dx > 4 ? 4 : 1]; // the chimney
        float slope = (up - 5) * .9f; // of the roof
        if (up > 5 && side >= 11 - slope) return 0;
        if (up > 5 && side > 9.4f - slope) return Palette.Night[dx > 0 ? 5 : 2];
        if (up > 5) return Palette.Night[up < 6.5f ? 3 : 1];
        if (side > 8) return 0;
        return up is > 0 and < 4 && side is > 2 and < 6 ? Palette.Ink : Palette.Night[dx > 6 ? 4 : 2];
    }

    /// <summary>Paints the lower lighthouse, its foot in the rock and its lamp lit, and the stairs down to it. 0 beside them.</summary>
    uint Below(float dx, int y)
    {
        float side = Abs(dx), half = Storey + 2 - (y - Sea) * .055f;
        int under = y - Lamp, top = Sea + 4;
        if (y > Sea - 24 && y < top && side <= 3)
        {
            if (side == 3) return Palette.Night[1];
            return (y + (int)dx) % 4 == 0 ? Palette.Wood[y > Sea - 8 ? 3 : 2] : Palette.Ink;
        }
        if (y >= top && y < top + 5 && side <= half + 4) // masonry around its foot
        {
            if (y == top) return Palette.Stone[3];
            return (int)(dx + 60 + (y - top) / 2 * 3) % 7 == 0 || y == top + 4 ? Palette.Ink : Palette.Stone[side > half * .8f ? 1 : 2];
        }
        if (y >= top + 5 && y < Lamp - 17 && side <= half)
        {
            int band = (y - top - 5) / Storey, row = (y - top - 5) % Storey;
            float lit = 1 - (Lamp - 17f - y) / (Lamp - 17 - top), round = dx / half;
            float window = Sqrt(Sq(dx - (band % 2 == 0 ? 4 : -4)) + Sq((row - Storey / 2f) * .8f));
            if (window < 3 && Abs(dx - (band % 2 == 0 ? 4 : -4)) <= 1) return Palette.Flame[row < Storey / 2 - 1 ? 3 : 4];
            int tone = (int)(1.2f + 1.6f * lit + 1.3f * Sqrt(Max(0, 1 - round * round)) - (round > .45f ? 1 : 0) + (window < 4.5f ? 1 : 0));
            return row == 0 ? Palette.Ink : (band % 2 == 0 ? Palette.Bone : Palette.Blood)[row == Storey - 1 ? tone - 1 : tone];
        }
        if (under is >= -17 and < -13 && side <= 19)
        {
            if (under == -17) return Palette.Gold[1];
            return under == -14 ? Palette.Gold[4] : Palette.Gold[2];
        }
        if (under is >= -13 and < -8 && side <= 18 && (side % 4 == 2 || under == -9)) return Palette.Gold[3];
        if (under is >= -13 and < 10 && side <= 8)
            return side == 8 || side == 3 || under == -1 ? Palette.Gold[2] : Palette.Flame[Sqrt(dx * dx + under * under) switch { < 5 => 5, < 10 => 4, _ => 3 }];
        if (under is >= 10 and < 18 && side <= 11 - (under - 10) * 1.3f) return under == 10 ? Palette.Gold[4] : Palette.Gold[under < 13 ? 3 : 2];
        return under is >= 18 and < 22 && side < 1 ? Palette.Gold[3] : 0;
    }

    /// <summary>Cuts a small room out of the rock and lights it.</summary>
    void DrawRoom(Sprite s, int x, int y, int wide, string[] things)
    {
        int high = things.Length + 6, left = Axis + x - wide / 2, top = Sea + y;
        for (int j = -1; j <= high; j++)
            for (int i = -1; i <= wide; i++)
            {
                bool isEdge = i < 0 || j < 0 || i == wide || j == high;
                if ((i <= 0 || i >= wide - 1) && j <= 0 && !isEdge) continue; // a vault
                float lamp = Sqrt(Sq((i - wide / 2f) / wide) + Sq((j - high + 5f) / high));
                int row = j - high + things.Length, column = i - (wide - things[0].Length) / 2;
                char thing = row >= 0 && row < things.Length && column >= 0 && column < things[0].Length ? things[row][column] : '.';
                s.Set(left + i, top + j, isEdge ? j == high ? Palette.Wood[3] : Palette.Wood[0] : thing switch
                {
                    'i' => Palette.Flame[5],
                    '#' => Palette.Wood[1],
                    'b' => Palette.Leather[0],
                    'o' => Palette.Ink,
                    _ => lamp switch { < .25f => Palette.Gold[3], < .5f => Palette.Gold[2], _ => Palette.Gold[1] },
                }, 0);
            }
    }
}
