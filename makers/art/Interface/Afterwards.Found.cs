using Art.Creatures;

namespace Art.Interface;

/// <summary>
/// Pictures of how the heroes' stories end. Each hero chooses between two answers in his last scene, and each answer has its picture. Also the people who
/// appear under the credits.
/// </summary>
public static partial class Afterwards
{
    /// <summary>The people who appear one after the other under the credits.</summary>
    static readonly Creature[] Back =
    [
        new Detective(), Townsman.ExpeditionMage.Figure, Townsman.Boy.Figure, Townsman.Goodwife.Figure, new Tull(), new Butler(), Townsman.Porter.Figure,
        Townsman.Mother.Figure, Townsman.Caroller.Figure,
    ];

    public static readonly Sheet Found = new("found", () =>
    [
        .. from end in ((string Thing, Func<bool, Sprite> Paint)[])[("telephone", Telephone), ("page", TitlePage), ("bed", Bed), ("book", Parish), ("lectern", Reading)]
           from answer in (int[])[0, 1]
           select ($"ending_{end.Thing}_{answer}", end.Paint(answer == 1)),
        ("tilly", Nursery()), ("keeper", Person(Townsman.Ardenvell.Figure, Facing.Down, 11)),
        .. Back.Select((who, i) => ($"back_{i}", Person(who, Facing.Up, 38 / Max(1, who.Size), .4f))),
    ], "interface");

    static Sprite Person(Creature who, Facing side, float scale = 35, float dark = 0) => Remains.Standing(who, side, scale, dark);

    /// <summary>Draws the Detective, who telephones from a quay, and the woman in her kitchen whom he has called.</summary>
    /// <param name="isSold">whether she takes the second plate from her table</param>
    static Sprite Telephone(bool isSold)
    {
        const int Wall = 118, Floor = 92;
        var s = Frame((x, y) =>
        {
            float lamp = Sqrt(Sq(x - 216) + Sq(y - 30));
            if (x < Wall)
            {
                if (Abs(y - 26 + 9 * Sq((x - 70) / 50f)) < .6f) return Palette.Steel[2]; // the wire
                if (IsRain(x, y)) return Palette.Night[4];
                if (x is > 20 and < 23 && y is > 16 and < 96) return Palette.Wood[1];
                if (y > 94) return (x + y * 2) % 23 < 1 ? Palette.Wood[0] : Palette.Wood[1];
                if (y > 66) return (y * 7 + x / 7) % 9 < 2 ? Palette.Teal[2] : Palette.Teal[0];
                return Surface.Noise(x * .5f, y * 2, 15, 9) > .55f ? Palette.Dusk[1] : Palette.Dusk[0];
            }
            if (x < Wall + 4) return Palette.Wood[x == Wall ? 0 : 1];
            int near = lamp switch { < 34 => 3, < 62 => 2, < 96 => 1, _ => 0 };
            if (Abs(x - 216) < 13 && y is > 15 and < 26 && Abs(x - 216) < 2 + (y - 15) * 1.1f) return y == 25 ? Palette.Flame[5] : Palette.Gold[2];
            if (x == 216 && y < 16) return Palette.Ink;
            if (Sq(x - 150) + Sq(y - 30) < 64) // the kitchen clock
            {
                if (Sq(x - 150) + Sq(y - 30) > 42) return Palette.Gold[2];
                return x == 150 && y is > 25 and < 31 || y == 30 && x is > 149 and < 154 ? Palette.Ink : Palette.Bone[4];
            }
            if (x is > 262 and < 300 && y is > 18 and < 52) // rain on the window
            {
                if (x is 263 or 299 or 281 || y is 19 or 51 or 35) return Palette.Wood[3];
                return IsRain(x, y) ? Palette.Night[4] : Palette.Dusk[1];
            }
            if (y > Floor) return (x / 12 + (y - Floor) / 7) % 2 == 0 ? Palette.Bone[1 + near / 2] : Palette.Leather[1 + near / 2];
            if (y > 66) return x % 15 < 1 || y == 67 ? Palette.Moss[1] : Palette.Moss[1 + (near + 1) / 2];
            return x % 18 < 9 ? Palette.Ochre[1 + near] : Palette.Ochre[near];
        });
        Table(s, 196, 70, 66);
        Plate(s, 210, 72);
        if (!isSold) Plate(s, 246, 72);
        Chair(s, 186, 64);
        Chair(s, isSold ? 268 : 280, 64); // the chair has been pulled back
        s.With(Person(Townsman.Ida.Figure, Facing.Down), 166, 106);
        if (isSold) Plate(s, 168, 82);
        s.Fill(132, 54, 9, 14, Palette.Wood[1]); // hers hangs on the wall
        s.Fill(134, 56, 2, 2, Palette.Gold[4]);
        s.Fill(137, 56, 2, 2, Palette.Gold[4]);
        s.Fill(135, 62, 3, 3, Palette.Ink);
        for (int x = 141; x < 160; x++) s.Set(x, 66 + (int)(5 * Sin((x - 141) * PI / 19)) + (x - 141) / 5, Palette.Ink, 0);
        s.Fill(56, 64, 11, 14, Palette.Blood[3]);
        s.Fill(57, 65, 9, 3, Palette.Blood[4]);
        s.Fill(60, 78, 3, 20, Palette.Wood[2]);
        return s.With(Person(new Detective(), Facing.Up), 82, 106);
    }

    /// <summary>Draws the Professor before the title page of a book, with scribbles in its margin.</summary>
    /// <param name="isHers">whether the page names only Agnes, so that there is a free line</param>
    static Sprite TitlePage(bool isHers)
    {
        var s = Frame((x, y) =>
        {
            float lamp = Sqrt(Sq(x - 262) + Sq((y - 40) * 1.3f));
            int near = lamp switch { < 50 => 3, < 104 => 2, < 168 => 1, _ => 0 };
            if (Abs(x - 262) < 22 && y is > 12 and < 30 && Abs(x - 262) < 10 + (y - 12) * .8f) return y > 27 ? Palette.Gold[4] : Palette.Moss[Abs(x - 262) < 9 ? 4 : 3];
            if (Abs(x - 262) < 2 && y is >= 30 and < 76) return Palette.Gold[3];
            if (Sq((x - 262) / 15f) + Sq((y - 77) / 4f) < 1) return Palette.Gold[2];
            if (x is > 96 and < 226 && y > 10) return x is 97 or 225 || y == 11 ? Palette.Bone[2] : Palette.Bone[near > 1 ? 5 : 4];
            return (y + (int)(4 * Surface.Noise(x * .2f, y, 5))) % 8 == 0 ? Palette.Wood[near] : Palette.Wood[1 + near / 2];
        });
        Face.Text.Draw(s, 161, 26, "BY", Palette.Bone[1], align: .5f);
        string[] by = isHers ? ["AGNES TIBBET", "&"] : ["TIBBET", "& TIBBET"];
        for (int i = 0; i < by.Length; i++) Face.Text.Draw(s, 161, 44 + 13 * i, by[i], Palette.Ink, align: .5f);
        if (isHers) s.Fill(128, 82, 66, 1, Palette.Bone[2]); // a free line
        for (int line = 0; line < 4; line++) // the scribbles
            for (int x = 0; x < 18 - 5 * (line % 3); x++)
            {
                int y = 84 - 13 * line - x / 3 + (int)Round(1.6f * Sin(x * 1.9f + line));
                s.Set(101 + x, y, Palette.Midnight[3], 0);
                if (x % 4 == 0) s.Set(101 + x, y - 1, Palette.Midnight[3], 0);
            }
        for (int i = 0; i < 26; i++) s.Fill(206 + i / 2, 92 - i, 2, 1, i switch { < 4 => Palette.Ink, < 7 => Palette.Gold[4], _ => Palette.Wood[4] }); // a pen
        return s.With(Person(new Professor(), Facing.Up, 37), 62, 108);
    }

    /// <summary>Draws the Thief before the bed of a sleeping boy, whose laces she has tied together.</summary>
    /// <param name="hasSpoons">whether she has put spoons on the chair beside him</param>
    static Sprite Bed(bool hasSpoons)
    {
        var s = Frame((x, y) =>
        {
            float moon = Abs(x - 92 - (y - 16) * 1.15f); // moonlight from the skylight
            bool isLit = y > 40 && moon < 22 + (y - 40) * .22f;
            if (x is > 76 and < 118 && y is > 10 and < 38)
            {
                if (x is 77 or 117 or 97 || y is 11 or 37) return Palette.Wood[3];
                return Sq(x - 106) + Sq(y - 20) < 22 ? Palette.Night[5] : Palette.Midnight[2];
            }
            if (x is > 150 and < 270 && y is > 52 and < 96) // the bed
            {
                if (x < 156 || x > 264) return Palette.Wood[isLit ? 4 : 3];
                float boy = 66 - 9 * Math.Clamp(1.3f - Abs(x - 205) / 44f, 0, 1) + (x < 184 ? -1 : 0);
                if (Sq(x - 177) + Sq(y - 62) < 34) // the boy's head
                {
                    if (y < 59 || x < 174) return Palette.Leather[y < 58 ? 2 : 1];
                    return y == 62 && x is 176 or 177 or 180 or 181 ? Palette.Leather[1] : Palette.Skin[isLit ? 4 : 3];
                }
                if (x is > 158 and < 186 && y is > 56 and < 70) return y < 58 || x < 160 ? Palette.Bone[3] : Palette.Bone[4]; // the pillow
                if (y > boy && y < 90) // the quilt
                    return (((x + 4) / 13 * 7 + (y - 50) / 10 * 5) % 4) switch
                    {
                        0 => Palette.Blood[isLit ? 3 : 2],
                        1 => Palette.Canvas[isLit ? 4 : 3],
                        2 => Palette.Teal[isLit ? 3 : 2],
                        _ => Palette.Gold[isLit ? 2 : 1]
                    };
                if (y >= 90) return Palette.Wood[2];
            }
            if (y > 84) return (x + y * 2) % 31 < 1 || y % 9 == 0 ? Palette.Wood[0] : Palette.Wood[isLit ? 2 : 1];
            return x % 22 < 2 ? Palette.Night[0] : Palette.Night[isLit ? 2 : 1];
        });
        if (hasSpoons)
        {
            Chair(s, 132, 76, 20);
            for (int i = 0; i < 5; i++)
            {
                s.Fill(125 + 4 * i, 71, 1, 8, Palette.Steel[4]);
                s.Fill(124 + 4 * i, 68, 3, 4, Palette.Steel[5]);
            }
            s.Fill(160, 72, 9, 3, Palette.Skin[4]); // the boy's hand, which counts the spoons
            s.Fill(157, 71, 4, 2, Palette.Skin[4]);
        }
        foreach (int x in (int[])[196, 210]) // the boy's shoes
        {
            s.Fill(x, 97, 10, 4, Palette.Leather[3]);
            s.Fill(x, 93, 5, 4, Palette.Leather[2]);
        }
        for (int x = 199; x < 215; x++) s.Set(x, 92 - (int)(2.4f * Sin((x - 199) * PI / 15)), Palette.Bone[5], 0);
        return s.With(Person(new Thief(), Facing.Up, 37), 284, 107);
    }

    /// <summary>Draws the Witch before a page of the parish's book, or in a street whose people are afraid of her.</summary>
    static Sprite Parish(bool isFeared)
    {
        if (isFeared)
        {
            var street = Frame((x, y) =>
            {
                if (y > 90) return Surface.Noise(x, y * 2, 7, 3) > .55f ? Palette.Dusk[2] : Palette.Dusk[1];
                int house = x / 54, inside = x % 54, roof = 26 + (int)(12 * Surface.Hash(house, 12)) - (int)Max(0, 14 - Abs(inside - 27) * .55f);
                bool isHers = house == 3;
                float candle = Sqrt(Sq(x - 189) + Sq(y - 62));
                if (y < roof)
                {
                    if (Sq(x - 60) + Sq(y - 20) < 70) return Palette.Night[5];
                    return Surface.Noise(x * .5f, y * 2, 13, 5) > .56f ? Palette.Dusk[2] : Palette.Dusk[1];
                }
                if (inside is > 8 and < 46 && y is > 46 and < 76)
                {
                    if (!isHers || inside is < 16 or > 38) // shutters
                        return inside == 27 && !isHers || y % 4 == 0 ? Palette.Wood[0] : Palette.Wood[isHers ? 3 : 2];
                    if (candle < 2.6f) return Palette.Flame[5];
                    if (Abs(x - 189) < 2 && y is >= 64 and < 73) return Palette.Bone[5];
                    if (x is > 176 and < 189 && y is > 67 and < 71) return Palette.Skin[4]; // a woman's hand
                    return Palette.Flame[candle switch { < 9 => 4, < 15 => 3, _ => 2 }];
                }
                if (y < roof + 5) return Palette.Night[1];
                return y % 6 == 0 ? Palette.Wood[0] : Palette.Wood[candle switch { < 42 => 3, < 66 => 2, _ => 1 }];
            });
            return street.With(Person(new Witch(), Facing.Up, 37), 120, 108);
        }
        var s = Frame((x, y) =>
        {
            float candle = Sqrt(Sq(x - 78) + Sq(y - 30)), fold = Abs(x - 186);
            int near = candle switch { < 56 => 3, < 112 => 2, < 180 => 1, _ => 0 };
            if (Sq((x - 78) / 5f) + Sq((y - 26) / (y < 26 ? 15f : 6f)) < 1) return Palette.Flame[candle < 7 ? 5 : 4];
            if (Abs(x - 78) < 6 && y is >= 32 and < 84) return x < 76 ? Palette.Bone[5] : Palette.Bone[3];
            if (Sq((x - 78) / 18f) + Sq((y - 86) / 5f) < 1) return Palette.Gold[3];
            float top = 16 + 4 * Sin(Math.Clamp(fold / 84, 0, 1) * PI) - 4;
            if (fold < 84 && y > top && y < top + 82)
            {
                if (fold < 1.5f) return Palette.Bone[1];
                return y > top + 78 ? Palette.Bone[2] : Palette.Bone[near > 1 ? 5 : 4];
            }
            if (fold < 88 && y > top - 3 && y < top + 88) return Palette.Blood[1];
            return (y + (int)(4 * Surface.Noise(x * .2f, y, 5))) % 8 == 0 ? Palette.Wood[near / 2] : Palette.Wood[1 + near / 2];
        });
        foreach (var (text, x, y, ink) in ((string, int, int, uint)[])[("1692", 144, 24, Palette.Blood[2]), ("PRUDENCE", 144, 44, Palette.Ink), ("WICK", 144, 55, Palette.Ink),
            ("CONSTANCE", 228, 44, Palette.Midnight[2]), ("WICK", 228, 55, Palette.Midnight[2])]) Face.Text.Draw(s, x, y, text, ink, align: .5f);
        s.Veil(244, 55, 22, 7, Palette.Midnight[2], (x, y) => Surface.Hash(y, 3) > .3f ? .5f - .022f * x : 0); // smudged ink
        return s.With(Person(new Witch(), Facing.Up, 37), 288, 108);
    }

    static readonly Creature[] Listeners =
    [
        Townsman.Mourner.Figure, Townsman.Caroller.Figure, Townsman.Porter.Figure, Townsman.Mother.Figure, Townsman.Sister.Figure, Townsman.Conductor.Figure,
        Townsman.Goodman.Figure, Townsman.Ida.Figure, Townsman.Boy.Figure,
    ];

    /// <summary>Draws the Ghoul at a lectern, who reads names to rows of drowned listeners.</summary>
    /// <param name="isCalled">whether he has named all of them, so that everybody stands</param>
    static Sprite Reading(bool isCalled)
    {
        var s = Frame((x, y) =>
        {
            float lamp = Sqrt(Sq((x - 160) / 1.5f) + Sq(y - 96)) + 8 * Surface.Noise(x, y, 9, 3);
            if (y > 84) return lamp < 48 ? Palette.Teal[1] : Palette.Teal[0];
            return lamp switch { < 66 => Palette.Ooze[2], < 92 => Palette.Ooze[1], _ => Palette.Ooze[0] };
        });
        for (int row = 3; row >= 0; row--) // from the back to the front
        {
            float scale = 26 - 4.2f * row;
            int apart = 26 - 4 * row, foot = 98 - 14 * row;
            Sprite[] listeners = [.. Listeners.Select(it => Drowned(Remains.Standing(it, Facing.Down, scale, .12f * row)))];
            for (int i = -320 / apart / 2 - 1; i <= 320 / apart / 2 + 1; i++)
            {
                if (row == 0 && i is >= -1 and <= 2) continue; // a gap, so that the Ghoul is seen
                bool sits = !isCalled && Surface.Hash(i + 40, row, 2) > .3f;
                var one = listeners[(int)(Surface.Hash(i + 40, row, 5) * listeners.Length)];
                Within(s, sits ? one.Crop(0, 0, one.W, one.PivotY - (int)(scale * .34f)) : one, 160 + (int)((i + row * .5f) * apart), foot + (sits ? (int)(scale * .24f) : 0));
            }
            for (int x = 0; x < W; x++) // the back of the bench before them
                for (int y = foot - 2; y < foot + 1 && row > 0; y++) if (s.Solid(x, y)) s.Set(x, y, Palette.Wood[y == foot - 2 ? 2 : 1], 0);
        }
        Chair(s, 206, 74, 24);
        s.Fill(120, 74, 34, 3, Palette.Gold[4]); // the lectern
        s.Fill(122, 77, 30, 2, Palette.Gold[2]);
        s.Fill(134, 79, 5, 24, Palette.Gold[2]);
        s.Fill(124, 71, 26, 3, Palette.Bone[5]);
        s.Fill(136, 71, 1, 3, Palette.Bone[2]);
        return s.With(Person(new Tull(), Facing.Up, 37), 170, 110);
    }

    static void Table(Sprite s, int x, int y, int wide)
    {
        s.Fill(x, y + 4, wide, 4, Palette.Wood[3]);
        s.Fill(x - 1, y, wide + 2, 5, Palette.Bone[5]);
        s.Fill(x + 3, y + 8, 3, 24, Palette.Wood[2]);
        s.Fill(x + wide - 6, y + 8, 3, 24, Palette.Wood[2]);
    }

    static void Plate(Sprite s, int x, int y)
    {
        for (int v = -2; v <= 2; v++)
            for (int u = -8; u <= 8; u++)
                if (Sq(u / 8.4f) + Sq(v / 2.4f) < 1) s.Set(x + u, y + v, Sq(u / 5f) + Sq(v / 1.4f) < 1 ? Palette.Frost[4] : Palette.Frost[5], 0);
    }

    /// <summary>Draws a chair from behind: two posts, three rails, a seat.</summary>
    static void Chair(Sprite s, int x, int y, int high = 34)
    {
        foreach (int post in (int[])[x - 8, x + 6]) s.Fill(post, y - 10, 2, high + 8, Palette.Wood[3]);
        for (int i = 0; i < 3; i++) s.Fill(x - 8, y - 9 + 4 * i, 16, 1, Palette.Wood[4]);
        s.Fill(x - 9, y + 6, 18, 3, Palette.Wood[4]);
    }
}
