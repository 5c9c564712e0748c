namespace Art.Interface;

/// <summary>
/// The picture of a land on the board of the chapters, or of one zone by its full name, in five tones of sepia; (x, y) run over 64 x 44. A public static field declares it, here
/// or where the land is drawn.
/// </summary>
public sealed record Place(string Name, Func<int, int, int> Tone);

/// <summary>The photographs of the places.</summary>
public static partial class Pictures
{
    static readonly Sprite Dagon = World.LongCall.Awake(.44f), Cthulhu = World.SleepersHall.Asleep(.44f);

    /// <summary>Returns the tone of a sprite's pixel, counted from its pivot; -1 where the sprite is empty.</summary>
    static int ToneOf(Sprite s, int x, int y)
    {
        (x, y) = (x + s.PivotX, y + s.PivotY);
        return s.Solid(x, y) && Rgba.Vec(s.Colour[y * s.W + x]) is var c ? Math.Min(5, (int)(8.5f * (.3f * c.X + .5f * c.Y + .2f * c.Z))) : -1;
    }

    public static readonly Place[] Places =
    [
        new("mansion", (x, y) =>
        {
            bool roof = y > 10 + Abs(x - 32) * .45f && y < 22 && Abs(x - 32) < 22, wing = y is >= 18 and < 36 && Abs(x - 32) < 20,
                chimney = x is 20 or 21 or 43 or 44 && y is > 7 and < 18;
            if (wing && y > 21)
            {
                if ((x - 13) % 7 is > 1 and < 5 && (y - 22) % 7 is > 0 and < 5) return x is > 33 and < 39 && y < 28 ? 5 : 1;
                return x % 7 == 0 ? 1 : 2;
            }
            if (roof || chimney) return 1;
            if (y > 34 + Surface.Noise(x, 1, 8) * 2) return Abs(x - 32) < (y - 32) ? 3 : 2;
            return Surface.Noise(x, y * 2, 14, 3) > .55f ? 3 : 4;
        }),
        new("catacombs", (x, y) =>
        {
            int u = x % 13, v = y % 11;
            if (x is > 26 and < 39 && y is > 11 and < 32)
            {
                if (y < 14 || y > 29) return 1;
                if (Sq(x - 32) + Sq(y - 20) < 12) return 4;
                return y > 22 && Abs(x - 32) < 5 ? 3 : 0;
            }
            if (u == 0 || v == 0) return 0;
            if (v is 4 or 5 && u is > 3 and < 10) return 4;
            if (v == 7 && u is 6 or 7) return 5;
            return u == 1 || v == 1 ? 3 : 2;
        }),
        new("annex", (x, y) =>
        {
            float lamp = Sq((x - 38) / 8f) + Sq((y - 8) / 3f); // an operating lamp
            if (lamp < 1) return 5;
            if (x > 44 && Abs(y - 4 - (x - 44) * .1f) < 1) return 0;
            if (Abs(x - 20 - (y - 14) * .45f) < 3.5f && y is > 12 and < 29 || Abs(y - 29) < 3 && x is > 23 and < 45 || Abs(x - 46 - (y - 30) * .5f) < 2 && y is > 28 and < 37
                    || Abs(x - 34) < 2 && y is > 30 and < 40)
                return y == 27 || x < 21 ? 2 : 0;
            if (y > 38) return (x + y) / 5 % 2 == 0 ? 2 : 3;
            if (Abs(x - 38) < 6 + (y - 8) * .7f && y > 8) return 4;
            return y > 24 && (x % 6 == 0 || y % 6 == 0) ? 1 : 2;
        }),
        new("secret", (x, y) =>
        {
            bool cot = x is > 13 and < 50 && y is > 20 and < 38; // a lit window
            if (cot && (y is 21 or 22 or 36 or 37 || x % 5 == 0)) return 1;
            if (cot && y is 28 && x is 27 or 28 or 33 or 34) return 5;
            if (cot) return Sq((x - 31) / 12f) + Sq((y - 32) / 8f) < 1 ? 0 : 3;
            if (x is 31 && y < 8 || y == 8 && x is > 20 and < 43 || y is > 8 and < 13 && x is 21 or 42) return 0;
            if (y > 38) return x % 9 == 0 ? 1 : 2;
            return x % 8 == 0 ? 3 : 4;
        }),
        new("graveyard", (x, y) =>
        {
            if (Sq(x - 48) + Sq(y - 10) < 26) return 5;
            foreach (var (gx, gy, k) in ((int, int, int)[])[(12, 38, 9), (28, 33, 6), (42, 40, 10), (56, 34, 6)])
                if (Abs(x - gx) <= k / 2 && y <= gy && y > gy - k * 2 + Sq(x - gx) / 3)
                {
                    if (Abs(x - gx) <= k / 4 && y == gy - k) return 2;
                    return x < gx ? 1 : 0;
                }
            if (x is 20 or 21 && y is > 6 and < 32 || Abs(x - 20 - (16 - y) * .9f) < 1 && y is > 8 and < 17 || Abs(x - 21 + (18 - y) * .8f) < 1 && y is > 7 and < 18) return 0;
            return y > 30 + 3 * Sin(x * .12f) ? 2 : Surface.Noise(x, y * 2, 12, 6) > .6f ? 4 : 3;
        }),
        new("innsmouth", (x, y) =>
        {
            int house = x / 11, top = 12 + (int)(9 * Surface.Hash(house, 4)) + Math.Abs(x % 11 - 5) / 2;
            if (x is 52 && y is > 4 and < 32 || Abs(x - 52) < 6 - Abs(y - 12) * .5f && y == 12 || Abs(x - 52) == (y - 5) / 4 && y is > 5 and < 26) return 0;
            if (y < 29)
            {
                if (y < top) return Surface.Noise(x, y * 2, 13, 8) > .5f ? 4 : 3;
                if (x > 46) return 3;
                if (x % 11 == 0) return 0;
                if (x % 11 is 3 or 7 && (y - top) % 6 is 3 or 4) return Surface.Hash(house, y / 6, 3) > .7f ? 5 : 0;
                return 1;
            }
            if (y == 29) return 0;
            if ((y + x / 5) % 4 == 0) return 3;
            return Surface.Noise(x * .5f, y, 4, 2) > .6f ? 1 : 2;
        }),
        new("dagon", (x, y) =>
        {
            int tone = ToneOf(Dagon, x - 32, y - 33);
            if (tone >= 0 && y < 35) return tone;
            if (y > 31) return (y + (int)(2 * Sin(x * .4f))) % 4 == 0 ? 4 : 2; // the sea
            return Surface.Noise(x, y * 2, 12, 5) > .5f ? 3 : 4;
        }),
        new("jungle", (x, y) =>
        {
            if (y > 33) return (y + x / 7 + (int)(3 * Surface.Noise(x, y, 9, 4))) % 4 == 0 ? 4 : 2; // a bayou, with a hut on legs
            if (x is > 33 and < 50 && y is > 18 and < 28)
            {
                if (y < 20) return 0;
                return x is > 40 and < 44 && y > 21 ? 5 : 1;
            }
            if (y > 17 - Abs(x - 41.5f) * -.35f - 6 && y < 19 && Abs(x - 41.5f) < 11 || x is 35 or 48 && y > 27) return 0;
            foreach (var (tx, lean, k) in ((int, float, int)[])[(6, .2f, 0), (17, -.12f, 1), (58, .1f, 0)])
                if (Abs(x - tx - (33 - y) * lean) < 1.6f + (y > 28 ? y - 28 : 0) * .5f) return k;
            if (y < 11 + 9 * Surface.Noise(x, 2, 5, 3) || x % 5 == 2 && y < 24 * Surface.Hash(x, 4)) return 1;
            return Surface.Noise(x, y * 2, 11, 5) > .55f ? 4 : 3;
        }),
        new("icecity", (x, y) =>
        {
            if (Abs(x - 14) < (y - 24) * .62f && y is > 24 and < 37) // one tent
            {
                if (x > 14 + (y - 24) * .2f) return 1;
                return Abs(x - 13) < 2 && y > 31 ? 5 : 2;
            }
            float peak = Math.Min(Abs(x - 44) * .9f + 5, Math.Min(Abs(x - 26) * 1.2f + 14, Abs(x - 60) * 1.3f + 11));
            if (y > peak && y < 34) // mountains with too many corners
            {
                if ((x / 4 + y / 5) % 3 == 0 && y > peak + 6) return 0;
                return x % 12 < 5 ? 2 : 1;
            }
            if (y > 33 + Sin(x * .15f)) return y % 5 == 0 && Surface.Noise(x, y, 6, 3) > .5f ? 4 : 5;
            return 3;
        }),
        new("rlyeh", (x, y) =>
        {
            foreach (var (tx, top, lean, k) in ((int, int, float, int)[])[(12, 12, .22f, 6), (30, 4, -.10f, 8), (49, 9, -.3f, 7)])
                if (y > top && y < 35 && Abs(x - tx - (35 - y) * lean) < k - (35 - y) * .1f)
                {
                    if ((y + x / 3) % 7 == 0) return 0;
                    if (x < tx + (35 - y) * lean) return 2;
                    return tx == 30 && Abs(x - 31) < 2 && y is > 24 and < 29 ? 5 : 1;
                }
            if (y > 33) return (y * 2 + x / 6) % 5 == 0 ? 4 : 1;
            return Sin((x + y * 1.7f) * .35f) > .5f ? 4 : 3;
        }),
        new("nyarlathotep", (x, y) =>
        {
            if (y > 30) // a row of houses on a stage
            {
                if (y == 31) return 0;
                return (x - 32) * 5 / (y - 22) % 3 == 0 ? 1 : 2;
            }
            if (x is < 9 or > 54) return x % 3 == 0 ? 0 : 1;
            if (y < 5 + 2 * Sin(x * .5f)) return x % 4 == 0 ? 0 : 1;
            int house = (x - 9) / 12, at = (x - 9) % 12;
            if (y > 14 + Math.Abs(at - 5) && at is > 0 and < 11)
            {
                if (at is 3 or 7 && y is 22 or 23 or 24) return 5;
                if (at is 5 or 6 && y > 26) return house == 2 ? 5 : 0;
                return 2;
            }
            return Sq(x - 46) + Sq(y - 12) < 12 ? 5 : 4;
        }),
        new("cthulhu", (x, y) => ToneOf(Cthulhu, x - 32, y - 34) is var one && one >= 0 ? one
            : y > 36 ? 2 : Sin(Sqrt(Sq(x - 32) + Sq(y - 20)) * .5f) > .3f ? 4 : 3),
        new("shubniggurath", (x, y) =>
        {
            // a tree with eyes
            if (Abs(x - 32) < 6 + Sq((y - 8) / 17f) * 5 && y is > 8 and < 40)
            {
                if (Sq(x - 29) + Sq(y - 17) < 3 || Sq(x - 36) + Sq(y - 22) < 3 || Sq(x - 30) + Sq(y - 29) < 3) return 5;
                return x % 3 == 0 ? 0 : 1;
            }
            for (int i = -3; i <= 3; i++)
                if (i != 0 && y < 18 && Abs(x - 32 - i * (18 - y) * .75f - 2 * Sin(y * .6f + i)) < 1.1f) return 0;
            if (y > 37) return 1;
            if (x % 9 < 2 && Surface.Hash(x / 9, 3) > .3f) return 2;
            return Surface.Noise(x, y, 10, 6) > .55f ? 4 : 3;
        }),
        new("azathoth", (x, y) =>
        {
            float r = Sqrt(Sq(x - 32) + Sq((y - 22) * 1.5f)), turn = Atan2((y - 22) * 1.5f, x - 32) + r * .22f; // a spiral
            if (r < 4) return 5;
            if (r < 7) return 4;
            if (Sin(turn * 2) > .35f - r * .01f && r < 36) return r < 18 ? 3 : 2;
            return Surface.Hash(x, y, 7) > .96f ? 4 : 0;
        }),
        new("lowerlight", (x, y) =>
        {
            if (Abs(x - 32) < 9 - y * .08f && y < 24) // the lighthouse that points down
            {
                if (y / 5 % 2 == 0) return x < 32 ? 4 : 3;
                return x < 32 ? 2 : 1;
            }
            float lamp = Sqrt(Sq(x - 32) + Sq(y - 29));
            if (lamp < 4) return 5;
            if (Abs(x - 32) < 6 && y is > 23 and < 35) return 2;
            if (lamp < 12) return 3;
            if (lamp < 20) return 2;
            return Surface.Noise(x, y, 8, 3) > .6f ? 1 : 0;
        }),
        new("desert", (x, y) =>
        {
            if (Sq(x - 50) + Sq(y - 11) < 22) return 5; // the sun
            if (y > 8 + Abs(x - 26) * .9f && y < 32) return x > 26 + (y - 8) * .2f ? 1 : 3; // a pyramid
            if (y <= 30 + 2 * Sin(x * .1f)) return 4;
            return (y + (int)(3 * Sin(x * .15f))) % 5 == 0 ? 3 : 2; // dunes
        }),
        new("mansion_thief_prolog", (x, y) => // a playhouse, before the doors open
        {
            int side = Math.Abs(x - 32);
            if (y is > 23 and < 28 && side < 19) // lamps under the canopy
            {
                if (y == 25 || side > 17) return 1;
                return x % 3 == 0 ? 5 : 4;
            }
            if (y > 35) return side < y - 28 ? 3 : Surface.Noise(x, y * 2, 9, 4) > .5f ? 1 : 2;
            if (y > 27 && side < 15) return side % 10 < 4 ? 5 : 0;
            if (side < 23 && y > 13)
            {
                if (y == 14) return 3;
                if (side is 8 or 9 or 17 or 18) return 3;
                return y is > 16 and < 22 && side % 9 is > 2 and < 6 ? 0 : 1;
            }
            if (y > 3 + side * .45f && side < 25)
            {
                if (Sq(x - 32) + Sq(y - 10) < 7) return 5;
                return y < 5 + side * .45f || y == 13 ? 3 : 1;
            }
            return Surface.Noise(x, y * 2, 12, 9) > .55f ? 3 : 4;
        }),
        new("mansion_professor_prolog", (x, y) => // a tall house, and what the lamp in its attic shows
        {
            int side = Math.Abs(x - 17), away = x - 20;
            if (y > 36) return Surface.Noise(x, y * 2, 9, 5) > .5f ? 1 : 2;
            if (y > 17 && side < 10)
            {
                if (y == 18 || side == 9) return 0;
                return side is > 2 and < 7 && (y - 18) % 9 is > 2 and < 7 ? 0 : 1;
            }
            if (y is > 3 and < 19 && side < (y - 3) * .85f)
            {
                if (Sq(x - 17) + Sq(y - 12) < 8) return 5;
                return (y + x / 3) % 4 == 0 ? 0 : 1;
            }
            float beam = Abs(y - 13 + away * .1f) - 2 - away * .3f, eel = Abs(y - 10 - 4 * Sin(away * .21f)), thick = Min(3.4f, (away - 6) * .16f);
            if (away < 1 || beam > 0) return Surface.Noise(x, y * 2, 12, 6) > .55f ? 2 : 3;
            if (Sq(away - 35) + Sq(y - 12) < 1.5f) return 5;
            if (eel < thick && away < 39) return eel > thick - 1 ? 2 : 1;
            if (Sq(away - 14) + Sq((y - 18) * 1.4f) < 7 && y < 20) return 3;
            return beam > -1.5f ? 4 : 5;
        }),
        new("catacombs_ghoul_prolog", (x, y) => // a tunnel under the town, and a gentleman who waits in it
        {
            float aside = Abs(x - 32), ring = Sqrt(Sq(x - 32) + Sq((38 - y) * 1.1f)), turn = Atan2(38 - y, x - 32) * 6;
            if (y is > 17 and < 23 && aside < 2.5f || y == 23 && aside < 5 || y is > 23 and < 27 && aside < 2 || y is > 26 and < 39 && aside < 4 + (y - 27) * .1f) return 0;
            if (y > 37)
            {
                if (Abs(aside - 6 - (y - 38) * 1.6f) < 1) return 4;
                return (y + 1) % 3 == 0 && aside < 10 + (y - 38) * 2 ? 0 : 2;
            }
            if (ring < 24) return ring < 19 ? 5 : 4;
            int stone = (int)(ring / 6);
            return ring % 6 < 1 || (turn + stone % 2 * .5f + 40) % 1 < .09f ? 0 : stone switch { < 5 => 3, < 6 => 2, _ => 1 };
        }),
        new("graveyard_witch_prolog", (x, y) => // a hill with a gallows, and those who have come to see
        {
            float hill = 31 - 9 * Cos((x - 33) * .075f);
            if (x is 26 or 27 && y > 6 && y < hill || y is 6 or 7 && x is > 22 and < 46 || Abs(x + y - 41) < 1.1f && y is > 6 and < 15) return 0;
            if (x == 42 && y is > 7 and < 13 || Abs(Sqrt(Sq(x - 42) + Sq((y - 15.5f) * .8f)) - 2) < .7f) return 0;
            if (y > hill)
            {
                if (y < hill + 1.5f) return 2;
                return Surface.Noise(x, y * 2, 8, 5) > .6f && y < 36 ? 2 : 1;
            }
            if (x is < 15 or > 51 && y > hill - 4 - Surface.Hash(x / 4, 6) * 2 && x % 4 is 1 or 2) return 0;
            return Sq(x - 11) + Sq(y - 10) < 22 ? 5 : Surface.Noise(x, y * 2, 12, 2) > .55f ? 3 : 4;
        }),
    ];

    /// <summary>Draws a photograph with its white edge; without a place it is dark, with nothing on it.</summary>
    public static Sprite Photograph(Place? place) => Paint.Box(72, 58, (x, y) =>
    {
        if (x is 0 or 71 || y is 0 or 57) return Palette.Ink;
        if (x is < 4 or > 67 || y is < 4 or > 47) return place != null ? Palette.Bone[y > 54 || x > 69 ? 3 : 4] : Palette.Felt[2];
        if (place == null) return Palette.Felt[(x + y) / 5 % 9 == 0 ? 1 : 0];
        int u = x - 4, v = y - 4, tone = place.Tone(u, v), beside = place.Tone(Math.Max(0, u - 1), Math.Max(0, v - 1));
        // light from the left, grain, and corners that have darkened with age
        float shade = (tone + .62f) / 6 + (beside > tone && tone is > 0 and < 3 ? .09f : beside < tone && tone is 3 or 4 ? -.05f : 0),
            air = tone >= 3 ? .10f * (.5f - v / 44f) : .05f * (v / 44f - .4f), grain = .09f * (Surface.Noise(x, y * 1.6f, 5, 3) - .5f) + .05f * (Surface.Hash(x, y, 4) - .5f),
            corner = Sq((x - 35.5f) / 36f) + Sq((y - 25.5f) / 26f);
        bool isScratched = Surface.Hash(x, 3, v / 17) > .985f && Surface.Hash(x, v / 4, 9) > .3f;
        return Palette.Leather.Soft(tone == 5 ? .94f : shade + air + grain - .17f * Max(0, corner - .75f) + (isScratched ? .10f : 0));
    });
}
