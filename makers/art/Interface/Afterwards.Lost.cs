using Art.Creatures;

namespace Art.Interface;

/// <summary>The pictures after a lost fight with each of the five sleepers: what has become of the hero.</summary>
public static partial class Afterwards
{
    /// <summary>Draws the sea, in which something that the drowned hero wore drifts.</summary>
    static Sprite Adrift(Remains who)
    {
        const int Waterline = 76;
        var s = who.Worn(76, .12f);
        int sunk = s.H / 6, left = 178 - s.W / 2;
        var sea = Sea().With(s.Crop(0, 0, s.W, s.H - sunk), 178, Waterline + sunk);
        sea.Fill(left - 3, Waterline, s.W + 6, 1, Palette.Teal[3]);
        sea.Fill(left + 4, Waterline + 1, s.W - 8, 2, Palette.Teal[0]);
        return sea;
    }

    static Sprite Sea() => Frame((x, y) =>
    {
        const int Horizon = 40;
        float wx = x - 222, wy = y - 84; // a watch
        if (Sq(wx / 6) + Sq(wy / 3.4f) < 1)
        {
            if (Sq(wx / 4.4f) + Sq(wy / 2.2f) < 1) return Abs(wx) < 1 ? Palette.Ink : Palette.Bone[5];
            return Palette.Gold[4];
        }
        if (x is > 200 and < 217 && Abs(y - 82 - 2 * Sin(x * .6f)) < 1) return Palette.Gold[3];
        if (y >= Horizon)
        {
            float ring = Sqrt(Sq((x - 178) / 2.6f) + Sq(y - 71));
            if (ring is > 12 and < 34 && ring % 9 < 1.1f) return Palette.Teal[3];
            bool dash = (y * 7 + x / 8 + (int)(9 * Surface.Noise(x, y * 5, 12, 2))) % 10 < 2;
            if (Abs(x - 92) < 6 + (y - Horizon) * .5f && dash) return Palette.Night[5];
            return dash ? Palette.Teal[2] : Palette.Teal[y + 9 * Surface.Noise(x, y * 3, 16, 4) > 84 ? 0 : 1];
        }
        if (x is > 282 and < 288 && y > 20) // an unlit candle
        {
            if (y < 25) return Palette.Ink;
            return y / 5 % 2 == 0 ? Palette.Night[3] : Palette.Night[1];
        }
        return Headland.Sky(x, y, 92, 19, 11, Horizon);
    });

    /// <summary>Draws the hero as a guest at a table of drowned people.</summary>
    static Sprite Guest(Remains who)
    {
        const int Hidden = 15; // below the table's edge
        var s = who.Standing(Facing.Down, 35);
        return Table().With(s.Crop(0, 0, s.W, s.PivotY - Hidden), 160, 80 + Hidden);
    }

    static Sprite Table()
    {
        var s = Frame((x, y) =>
        {
            for (int i = 0; i < 7; i++)
            {
                float at = 34 + 42 * i;
                if (Sq((x - at) / 12f) + Sq((y - 85) / 3f) < 1) return Sq((x - at) / 7f) + Sq((y - 85) / 1.6f) < 1 ? Palette.Gold[3] : Palette.Frost[5];
                if (Abs(x - at - 21) < 1.6f && y is > 66 and < 82) return Palette.Bone[4];
                if (Abs(x - at - 21) < 2 && y is > 59 and < 67) return Palette.Flame[y switch { < 62 => 2, < 64 => 3, _ => 4 }];
            }
            if (y >= 80)
            {
                if (y < 83) return Palette.Bone[5];
                if (y < 92) return Palette.Bone[4];
                return (x + 4 * (int)(2 * Sin(y * .4f))) % 23 < 2 ? Palette.Bone[2] : Palette.Bone[3];
            }
            foreach (int middle in (int[])[55, 160, 265]) // windows, and a town behind them
            {
                float slope = Abs(x - middle) - (y - 8) * .62f;
                if (slope < 0 && y < 66)
                {
                    if (slope > -3 || y > 63) return Palette.Violet[2];
                    if (y > 30 + 24 * Surface.Hash((x + 8) / 7, middle)) return Palette.Violet[1];
                    return y > 26 + 16 * Surface.Noise(x, 2, 22, 4) ? Palette.Violet[4] : Palette.Violet[3];
                }
            }
            if ((x + (int)(y * .35f)) % 53 < 2 || y == 66) return Palette.Ooze[0];
            return Surface.Noise(x, y * 2, 18, 5) > .56f ? Palette.Teal[0] : Palette.Ooze[1];
        });
        Cast[] guests = [Townsman.Mourner, Townsman.Caroller, Townsman.Sister, Townsman.Porter, Townsman.Mother, Townsman.Conductor];
        for (int i = 0; i < 6; i++)
        {
            var one = Drowned(Remains.Standing(guests[i].Figure, Facing.Down, 31));
            Within(s, one.Crop(0, 0, one.W, one.PivotY - 14), 34 + 42 * (i < 3 ? i : i + 1), 94);
        }
        return s;
    }

    /// <summary>Draws a young tree with the hero's eyes and clothes.</summary>
    static Sprite Sapling(Remains who) => Tree().With(who.Worn(48, .2f), 129, 73);

    static Sprite Tree() => Frame((x, y) =>
    {
        float stem = x - 160 - 4 * Sin(y * .06f), wide = 5 + Max(0, y - 88) * .5f;
        foreach (int side in (int[])[-1, 1])
        {
            float ex = x - 160 - 4 * Sin(3.6f) - side * 4.4f, ey = y - 60;
            if (Sq(ex / 3.4f) + Sq(ey / 2.6f) < 1) return Sq(ex) + Sq(ey) < 2.4f ? Palette.Ink : Palette.Bone[5];
        }
        if (Sq((x - 158) / 11f) + Sq((y - 61) / 13f) < 1 || Abs(stem) < wide && y > 22) return stem < -wide * .3f ? Palette.Bark[4] : Palette.Bark[stem > wide * .4f ? 2 : 3];
        foreach (var (bx, by, tx, ty) in ((float, float, float, float)[])[(160, 48, 122, 22), (162, 44, 204, 18), (158, 34, 140, 8), (162, 30, 182, 6), (160, 74, 128, 62),
            (161, 80, 196, 66)])
        {
            float u = Math.Clamp(((x - bx) * (tx - bx) + (y - by) * (ty - by)) / (Sq(tx - bx) + Sq(ty - by)), 0, 1),
                far = Sqrt(Sq(x - bx - u * (tx - bx)) + Sq(y - by - u * (ty - by)));
            if (far < 2.4f - 1.2f * u) return Palette.Bark[3];
            for (int i = 1; i < 5; i++) // blossoms
                if (Sq(x - bx - (tx - bx) * i / 4 - 5 * Surface.Hash(i, (int)tx)) + Sq(y - by - (ty - by) * i / 4 + 3) < 9) return Surface.Hash(x, y, 3) > .7f
                    ? Palette.Skin[5] : Palette.Skin[i % 2 == 0 ? 4 : 3];
        }
        if (y > 92 + 3 * Sin(x * .04f))
        {
            if (Surface.Hash(x / 2, y / 2, 5) > .97f) return Palette.Skin[4];
            return Surface.Noise(x * 2, y, 5, 3) > .55f ? Palette.Leaf[3] : Palette.Leaf[2];
        }
        int trunk = Abs(x - 160) < 40 ? 0 : Trunk(x, y);
        float light = 1.1f - Sqrt(Sq(x - 160) + Sq((y - 34) * 1.3f)) / 150 + .22f * (Surface.Noise(x, y, 9, 8) - .5f);
        if (trunk > 0) return Palette.Leaf[Math.Min(4, trunk % 10 + (trunk > 10 ? 1 : 0))];
        return Palette.Leaf[light switch { > .72f => 5, > .34f => 4, _ => 3 }];
    });

    /// <summary>Draws stairs, and the hero's double who goes up.</summary>
    static Sprite Stairs(Remains who) => WayUp().With(who.Standing(Facing.Up, 27), 210, 63).With(Remains.Board(who.Standing(Facing.Down, 34)), 62, 104);

    static Sprite WayUp() => Frame((x, y) =>
    {
        if (Abs(x - 62 - (106 - y) * .4f) < 1.4f && y is > 82 and < 107) return Palette.Wood[2];
        if (x is > 262 and < 292 && y is > 4 and < 33) return x is 263 or 291 || y == 5 ? Palette.Gold[3] : Palette.Flame[5];
        int step = (x - 90) / 16;
        float top = 106 - step * 6.6f;
        if (x > 90 && y > top)
        {
            if (y < top + 1.6f) return Palette.Gold[step > 6 ? 4 : 2];
            return (x - 90) % 16 < 1 && y < top + 7 ? Palette.Wood[3] : Palette.Blood[y < top + 22 ? 1 : 0];
        }
        float slope = 106 - (x - 90) / 16f * 6.6f, ray = Abs(x - 277 + (y - 18) * 1.9f) / (14 + (y - 4) * .8f) + .12f * (Surface.Noise(x, y, 9, 4) - .5f);
        int light = ray switch { < .8f => 2, < 1.3f => 1, _ => 0 };
        if (x > 86 && Abs(y - slope + 17) < 1.2f || x > 86 && x % 16 == 9 && y > slope - 17) return Palette.Gold[light]; // a banister
        bool isRose = Abs((x + y / 18 % 2 * 9) % 18 - 9) + Abs(y % 18 - 9) < 3;
        if (isRose) return Palette.Blood[light + 1];
        if (x % 18 < 9) return light == 0 ? Palette.Dusk[0] : Palette.Leather[light];
        return light == 0 ? Palette.Ink : Palette.Wood[light];
    });

    /// <summary>Draws a music stand and a candle that has just gone out.</summary>
    static Sprite Silence(Remains who) => Stand(isLit: false).With(who.Worn(60, .3f, 1), 122, 104);

    /// <summary>Draws the hero at a lit music stand: he has won, but stays to play on.</summary>
    static Sprite Encore(Remains who) => Stand(isLit: true).With(who.Standing(Facing.Up, 36), 134, 107);

    static Sprite Stand(bool isLit) => Frame((x, y) =>
    {
        float sx = x - 160, smoke = x - 206 - 5 * Sin(y * .13f) * (60 - y) / 40f;
        if (y is > 38 and < 64 && Abs(sx - (64 - y) * .2f) < 22) // most of the page is blank
            return y % 5 == 0 && Abs(sx) < 18 && (y < 52 || isLit) || isLit && (x * 7 + y * 3) % 11 == 0 && Abs(sx) < 17 && y > 41 ? Palette.Night[1]
                : Palette.Bone[(y < 40 ? 3 : 2) + (isLit ? 2 : 0)];
        if (y is >= 64 and < 67 && Abs(sx) < 25 || Abs(sx) < 1.4f && y is >= 64 and < 98 || y is >= 96 and < 104 && Abs(Abs(sx) - (y - 96) * 2) < 1.5f) return Palette.Gold[2];
        if (Abs(x - 206) < 3 && y is > 66 and < 98) return x < 206 ? Palette.Bone[3] : Palette.Bone[1];
        if (x == 206 && y is > 62 and < 67) return Palette.Flame[2];
        if (isLit && Sq((x - 206) / 3.4f) + Sq((y - 59) / (y < 59 ? 9f : 4f)) < 1) return Palette.Flame[Abs(x - 206) < 2 && y > 55 ? 5 : 4];
        if (!isLit && y is > 8 and < 62 && Abs(smoke) < 1 + (62 - y) * .04f) return y > 30 ? Palette.Night[4] : Palette.Night[3];
        if (Sq((x - 206) / 12f) + Sq((y - 99) / 2.6f) < 1) return Palette.Gold[1];
        float glow = Sqrt(Sq((x - 180) / 1.7f) + Sq(y - 84)) + 8 * Surface.Noise(x, y, 14, 3);
        if (isLit && glow >= 84) return Surface.Hash(x, y, 7) > .994f ? Palette.Violet[5] : Palette.Dusk[0];
        if (isLit)
        {
            if (glow < 34) return Palette.Violet[2];
            return glow < 58 ? Palette.Violet[1] : Palette.Dusk[1];
        }
        return glow switch { < 34 => Palette.Dusk[1], < 58 => Palette.Dusk[0], _ => Palette.Ink };
    });
}
