namespace Art.World;

/// <summary>Floors and walls of the chapel, the hotel, the lofts and the cellars.</summary>
public static partial class InnsmouthStreet
{
    static (string, Sprite)[] Indoors() =>
    [
        ("chapel_floor", ChapelFloor()), ("chapel_wall", ChapelWall()), ("hall_floor", HallFloor()), ("hall_wall", HallWall()), ("loft_wall", LoftWall()),
        ("cellar_wall", CellarWall()), ("quay_steps", QuaySteps()),
    ];

    /// <summary>Draws the wall under a roof: boards with gaps through which the evening shines, and a net.</summary>
    static Sprite LoftWall() => Surface.Paint(256, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 256) % 256;
        if (y < 5) return new(Drift, y is 0 or 4 ? .24f : .58f, Height: 1.4f);
        if (y > 65) return new(Drift, y == 66 ? .50f : .30f, Height: 1);
        int stud = x % 64;
        if (stud < 6) return new(Drift, stud switch { 0 => .58f, 5 => .20f, _ => .44f }, Height: 2);
        if (y is > 16 and < 20) return new(Drift, y == 17 ? .50f : .28f, Height: 1.6f);
        bool hangs = x is > 72 and < 124 && y > 18 && y < 46 + 9 * Sin((x - 72) * PI / 52);
        if (hangs && ((x + y) % 7 == 0 || (x - y + 256) % 7 == 0)) return new(Palette.Khaki, .46f, Height: 2);
        int board = x / 11, u = x % 11;
        if (u == 0) return Surface.Hash(board, 3, 44) > .6f && y > 8 + 20 * Surface.Hash(board, 5, 44) ? new(Fog, .56f, Height: 0, Glow: .3f) : new(Palette.Night, .03f);
        return new(Drift, .25f + .09f * Surface.Hash(board, 1, 44) - (y > 50 ? .004f * (y - 50) : 0) - (Surface.Noise(x * 3, y * .5f, 7, 45) > .70f ? .06f : 0),
            u is 1 or 10 ? .5f : 1);
    });

    /// <summary>Draws a cellar's wall with several lines of high water.</summary>
    static Sprite CellarWall() => Surface.Paint(256, Workshop.WallHeight + Workshop.WallPiece, Surface.Upright, (x, y) =>
    {
        (x, y) = ((x + 256) % 256, y - Workshop.WallPiece);
        int row = (y + 96) / 12,
            iv = (y + 96) % 12,
            u = (x + row % 2 * 16 + row * 64) % 256,
            stone = u / 32,
            iu = u % 32;
        float tide = y - 36 - 3 * Sin(x * 2 * PI / 128) - 2 * Sin(x * 2 * PI / 51.2f), shade = .34f + .10f * Surface.Hash(stone, row, 51);
        if (Abs(tide) < 1) return new(Palette.Bone, .46f, Height: .6f); // salt
        if (Abs(tide + 58 + 3 * Sin(x * 2 * PI / 85.3f)) < .6f && Surface.Noise(x, 9, 13, 55) > .42f) return new(Palette.Bone, .26f, Height: .4f); // an older waterline, higher up
        if (Abs(tide + 11) < .6f && Surface.Noise(x, 4, 9, 52) > .5f) return new(Palette.Bone, .32f, Height: .4f);
        if (iv == 0 || iu == 0) return new(Palette.Night, .04f);
        if (tide < 0) return new(Palette.Stone, shade + (iv == 1 ? .06f : 0), Height: 1);
        if (Surface.Hash(x / 2, y / 2, 53) > .965f) return new(Palette.Bone, .50f, Height: 1.6f); // barnacles
        return Surface.Noise(x, y * .6f, 9, 54) + .007f * tide > .66f ? new(Palette.Moss, .24f + (iv == 1 ? .06f : 0), Height: 1.3f) : new(Sea, shade + .10f, Height: 1);
    });

    /// <summary>Draws steps from one landing to the next.</summary>
    static Sprite QuaySteps() => Surface.Paint(96, 46, Surface.Flat, (x, y) =>
    {
        if (x is < 5 or > 90) return new(Palette.Stone, x switch { 0 or 91 => .60f, 4 or 95 => .10f, _ => .42f });
        int tread = y / 11, iv = y % 11;
        float shade = iv switch { 0 => .66f, < 7 => .50f - .03f * tread + (Surface.Noise(x, y, 9, 60) > .66f ? -.05f : 0), 7 => .06f, _ => .20f - .02f * tread };
        return new(iv > 6 && Surface.Noise(x, tread * 30, 8, 61) > .68f ? Palette.Moss : Palette.Stone, shade);
    }).Centred();

    /// <summary>Draws flags with a gutter every two tiles.</summary>
    static Sprite HallFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        int u = x / 32, v = y / 32, iu = x % 32, iv = y % 32;
        if (v % 2 == 1 && iv > 27) return new(Sea, iv switch { 28 => .10f, 31 => .56f, _ => .34f }, iv == 28 ? -.5f : .2f);
        if (iu == 0 || iv == 0) return new(Palette.Night, .25f);
        bool drain = iu is > 13 and < 19 && iv is > 13 and < 19 && Surface.Hash(u, v, 3) > .86f, cracked = Surface.Hash(u, v, 5) > .8f && iu == 12 + (int)(5 * Sin(iv * .3f + u));
        float wet = Surface.Drift(x, y, 32, 61);
        return new(Palette.Night, drain ? iu % 2 == 0 ? .12f : .34f : .35f + .05f * Surface.Hash(u, v, 6) + (wet > .62f ? .03f : 0) - (cracked ? .08f : 0),
            iu is 1 or 31 || iv is 1 ? .3f : .6f);
    });

    /// <summary>Draws tarred boards up to the eaves, hooks along a rail, and high windows with the fog behind them.</summary>
    static Sprite HallWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 1280) % 128;
        if (y < 5) return new(Drift, y == 4 ? .10f : .50f - .06f * y, Height: 1.2f);
        int post = x % 64;
        if (post < 7) return new(Drift, post is 0 or 1 ? .46f : .36f - .02f * post, post is 0 or 6 ? .4f : 1.4f);
        if (post < 9) return new(Palette.Night, .05f);
        int u = post - 21;
        if (u is >= -1 and < 31 && y is >= 9 and < 26)
        {
            if (u is -1 or 30 || y is 9 or 25) return new(Drift, .48f, Height: 1.4f);
            return u % 10 == 9 || y == 17 ? new(Drift, .18f) : new(Fog, .66f - .010f * (y - 9) - (u + y > 34 ? .08f : 0), Height: 0, Glow: .6f);
        }
        if (y is >= 32 and < 35) return new(Palette.Steel, y == 32 ? .46f : .22f, Height: 2);
        int hook = post % 14 - 7, drop = y - 35;
        if (hook == 0 && drop is >= 0 and < 5 || hook is 1 or 2 && drop is 4 or 5) return new(Palette.Steel, .40f, Height: 1);
        if (Surface.Hash(x / 14, 3, 6) > .55f && drop is >= 5 and < 21 && Abs(hook - .5f) < 3.4f * Sin(PI * Min(1, (drop - 4) / 15f)) + (drop > 17 ? 2.4f : 0))
            return drop is 8 && hook == 1 ? new(Palette.Night, .02f) : new(Palette.Steel, .50f - .05f * hook - .008f * drop, Height: 1.6f);
        if (y > 64) return new(Palette.Stone, y == 65 ? .44f : .24f, Height: 1);
        return (x + 3) % 9 == 0 ? new(Palette.Night, .05f) : new(y > 50 + 4 * Surface.Noise(x, 2, 9, 4) ? Sea : Fog,
            (y > 50 ? .34f : .23f) + .05f * Surface.Hash((x + 3) / 9, 4, 3), Height: .9f);
    });

    /// <summary>Draws the chapel's floor: large scales with gold in the joints.</summary>
    static Sprite ChapelFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        for (int up = 0; up < 3; up++) // the lower scale lies over the next
        {
            int row = y / 16 + up, u = (x + row % 2 * 16) % 32 - 16, v = y - row * 16 + 16;
            float d = Sqrt((u + .5f) * (u + .5f) + (v + .5f) * (v + .5f));
            if (d >= 17.5f) continue;
            int scale = (x + row % 2 * 16) / 32 % 4;
            float worn = Surface.Stain(x, y, seed: 91);
            if (d > 16) return worn > .56f ? new(Palette.Gold, .19f, Height: .4f) : new(Sea, .20f);
            return new(Surface.Hash(scale, row % 8, 4) > .66f ? Palette.Ooze : Fog, .23f + .05f * Surface.Hash(scale, row % 8, 5) + (d > 13.5f ? .02f : 0), Height: .5f);
        }
        return new(Sea, .2f);
    });

    /// <summary>Draws the chapel's wall: windows with saints who have gills, and a gilded wave under them.</summary>
    static Sprite ChapelWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 1280) % 128;
        if (y < 5) return new(Palette.Gold, y == 4 ? .10f : .50f - .07f * y, Height: 1.4f);
        int u = x % 64 - 32, side = Math.Abs(u);
        if (side > 25) // a pillar between two windows, fluted, with a shell on top
        {
            if (y < 16) return new(Palette.Gold, (side + y / 3) % 3 == 0 ? .24f : .46f - .012f * y, Height: 2);
            return y > 62 ? new(Palette.Stone, y == 63 ? .46f : .30f, Height: 1) : new(Palette.Stone, side % 3 == 0 ? .22f : .36f - .0016f * y, Height: 1.2f);
        }
        if (y > 48)
        {
            if (y < 57)
            {
                float wave = 55.5f - 5 * Abs(Sin(x * PI / 16)), curl = Abs(y - wave);
                return curl < 1 ? new(Palette.Gold, .54f, Height: 2) : y > wave ? new(Palette.Teal, .26f) : new(Palette.Teal, .17f);
            }
            return (x + 3) % 11 == 0 ? new(Palette.Night, .06f) : new(Drift, y == 57 ? .46f : .28f - .004f * (y - 57), Height: 1); // panels, swollen by some high tide
        }
        float arch = y < 22 ? Sqrt(u * u + (y - 22f) * (y - 22f) * .8f) : side;
        if (arch < 12.5f && y < 47) return Saint(x / 64, u, y);
        if (arch < 15 && y < 48) return new(Palette.Stone, .46f - .02f * (arch - 12), Height: 2);
        return new(Palette.Teal, .155f + (Surface.Noise(x, y, 13, 6) > .6f ? .03f : 0) - .0006f * y, Height: .6f);
    });

    /// <summary>Paints one of the saints in the windows; u is how far from the middle.</summary>
    static Texel Saint(int who, int u, int y)
    {
        float halo = Sqrt(u * u + (y - 20f) * (y - 20f)), head = Sqrt(u * u * 1.2f + (y - 21f) * (y - 21f));
        int side = Math.Abs(u);
        // eyes at the sides, a fin on top
        if (head < 4.3f || y is > 14 and < 18 && side == 0) return side == 3 && y is (20 or 21) ? new(Palette.Bone, .8f, 0, .9f) : new(Palette.Teal, y > 22 ? .22f : .34f, 0, .5f);
        if (halo < 7.5f) return halo > 6.4f ? new(Palette.Night, .03f) : new(Palette.Gold, .70f, Height: 0, Glow: .85f);
        bool robe = y > 24 && side < 2 + (y - 24) * .34f;
        if (robe) return side < 1 || (y - 25) % 8 == 7 ? new(Palette.Night, .03f) : new(who == 0 ? Palette.Blood : Palette.Violet, .54f - .004f * y, Height: 0, Glow: .6f);
        int staff = who == 0 ? 9 : -9;
        if (u == staff && y > 12 || y is 13 or 14 && Math.Abs(u - staff) < 3) return new(Palette.Gold, .66f, Height: 0, Glow: .8f);
        if ((u + 40 + y / 2) % 9 == 0 || (y + u / 3 + 40) % 11 == 0) return new(Palette.Night, .03f);
        return new(Palette.Eerie, .24f + .10f * Surface.Hash((u + 40 + y / 2) / 9, (y + u / 3 + 40) / 11, who + 4) + (y > 38 ? -.05f : 0), Height: 0, Glow: .62f);
    }
}
