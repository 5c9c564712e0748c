using Art.Creatures;

namespace Art.Interface;

/// <summary>The picture of a child's room.</summary>
public static partial class Afterwards
{
    /// <summary>Draws a nursery with a child who holds a string of lanterns.</summary>
    static Sprite Nursery()
    {
        int Hangs(int i) => 24 + (int)(8 * Sin((i + .5f) * PI / 5));
        var s = Frame((x, y) =>
        {
            float near = 99;
            for (int i = 0; i < 5; i++)
            {
                float lx = x - 66 - 34 * i, ly = y - Hangs(i);
                near = Min(near, Sqrt(Sq(lx) + Sq(ly)));
                if (Abs(lx) < 8 - .09f * Sq(ly * .6f) && Abs(ly) < 10)
                {
                    bool isCut = i switch // a ship, a cat, a star and a half, a lighthouse, two people
                    {
                        0 => ly is > 2 and < 5 && Abs(lx) < 5 - (ly - 2) || Abs(lx) < 1 && ly is > -5 and <= 2 || lx is > 0 and < 4 && ly > -4 + lx && ly < 1,
                        1 => Sq(lx + 3) + Sq(ly + 2) < 4 || Abs(lx) < 4 && ly is > -1 and < 3 || ly is >= 3 and < 6 && (int)(lx + 20) % 2 == 0 && Abs(lx) < 5,
                        2 => Abs(lx) + Abs(ly) < 3 || Abs(lx) < 1 && Abs(ly) < 6 || Abs(ly) < 1 && Abs(lx) < 6,
                        3 => Abs(lx) < 1.6f + (ly + 6) * .12f && ly is > -4 and < 6 || Abs(lx) < 3 && ly is > -6 and < -4,
                        _ => Abs(lx + 2) < 1.4f && ly > -6 && ly < 6 || Abs(lx - 2.5f) < 1.2f && ly is > 0 and < 6,
                    };
                    if (Abs(ly) > 8) return Palette.Gold[2];
                    return isCut ? Palette.Flame[5] : Palette.Flame[(int)(ly + 20) % 4 == 0 ? 3 : 4];
                }
            }
            int lit = near switch { < 16 => 3, < 30 => 2, < 52 => 1, _ => 0 };
            if (x is > 40 and < 234 && Abs(y - 12 - 10 * Sin(Math.Clamp((x - 49) / 170f, 0, 1) * PI)) < .7f) return Palette.Bone[3]; // the string
            if (x is > 252 and < 296 && y is > 16 and < 62) // a lit window with a man at work
            {
                if (x is 253 or 295 or 274 || y is 17 or 61) return Palette.Wood[3];
                if (Abs(x - 284) < 2 + (y - 34) * .07f && y is > 34 and < 54) return y / 5 % 2 == 0 ? Palette.Bone[4] : Palette.Blood[3];
                if (Sq(x - 284) + Sq(y - 33) < 6) return Palette.Flame[5];
                if (x < 284 && Abs(y - 33) < (284 - x) * .22f) return Palette.Flame[3];
                return y > 52 ? Palette.Teal[1] : Palette.Dusk[1];
            }
            if (x is > 58 and < 156 && y is > 70 and < 100) // her bed
            {
                if (x < 63 || x > 151) return Palette.Wood[3];
                if (y < 77) return Palette.Bone[5];
                if (y > 94) return Palette.Wood[2];
                return (x / 8 + y / 6) % 2 == 0 ? Palette.Blood[3] : Palette.Canvas[4];
            }
            if (y > 90) return (x + y * 2) % 31 < 1 || y % 8 == 0 ? Palette.Wood[0] : Palette.Wood[1 + lit / 2];
            if ((x + y / 8 % 2 * 6) % 12 < 2 && y % 8 < 2) return Palette.Gold[1 + lit];
            return lit == 3 ? Palette.Leather[3] : Palette.Leather[lit];
        });
        return s.With(Person(Townsman.Tilly.Figure, Facing.Down, 37), 108, 85).With(Person(Townsman.Ardenvell.Figure, Facing.Down, 37), 196, 107);
    }
}
