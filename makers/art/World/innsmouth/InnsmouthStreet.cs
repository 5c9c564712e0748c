namespace Art.World;

/// What Innsmouth is built of: planks over black water, cobbles behind them, and a row of fronts that lean on each other with the fog behind their roofs.
public static class InnsmouthStreet
{
    /// Wood that has been in the sea, and the sea itself.
    public static readonly Ramp Drift = new("drift", "#11141a #24282b #403f3c #625a4b #8d7d61 #c2b28a"), Sea = new("sea", "#05090f #0a1720 #10262e #1b3f45 #3f7f78 #9fe0c8"), Fog = new("fog", "#0b1319 #16252b #2a3f43 #4b655f #7f988b #b9cabb");

    const int Tiles = 20, Width = Tiles * 32, RoofHeight = 104;

    enum Roof { Eaves, Gable, None }
    enum Pane { Dark, Lit, Watched, Boarded, Shop, Round }

    /// A house: from where to where, in tiles, its paint, its roof and how high that rises in pixels.
    sealed record House(int From, int To, Ramp Paint, float Shade, Roof Roof, int Rise, (int X, int Y, Pane What)[] Windows, int Chimney = -1, int Dormer = -1, int Hole = -1);

    static readonly House[] row =
    [
        new(0, 5, Drift, .36f, Roof.Eaves, 40, [(20, 18, Pane.Dark), (66, 18, Pane.Watched), (112, 18, Pane.Dark)], Chimney: 126, Dormer: 52),
        new(5, 8, Palette.Teal, .36f, Roof.Gable, 62, [(14, 18, Pane.Boarded), (58, 18, Pane.Lit)]),
        new(8, 9, Palette.Night, .1f, Roof.None, 0, []),
        new(9, 14, Palette.Teal, .30f, Roof.Eaves, 36, [(14, 16, Pane.Shop), (110, 18, Pane.Dark)], Chimney: 26, Hole: 104),
        new(14, 17, Drift, .42f, Roof.Gable, 70, [(36, 18, Pane.Dark)]),
        new(17, 20, Palette.Blood, .25f, Roof.Eaves, 33, [(12, 18, Pane.Lit), (58, 18, Pane.Boarded)], Chimney: 70),
    ];

    public static (string, Sprite)[] All() =>
    [
        ("street", Street()), ("planks", Planks()), ("cobbles", Cobbles()), ("sea", Waves()), ("shallows", Shallows()), ("shallows_far", Shore(0, -1)), ("shallows_near", Shore(0, 1)), ("shallows_left", Shore(-1, 0)), ("shallows_right", Shore(1, 0)), ("kerb", Kerb()), ("slip", Slip()), ("fog", FogBank()), ("chapel_floor", ChapelFloor()), ("chapel_wall", ChapelWall()), ("hall_floor", HallFloor()), ("hall_wall", HallWall()), ("loft_wall", LoftWall()), ("cellar_wall", CellarWall()), ("quay_steps", QuaySteps()),
        ("wet_boards", Wet(0)), ("wet_boards2", Wet(7)), ("weed_drift", WeedDrift(3)), ("weed_drift2", WeedDrift(8)), ("fish_bones", FishBones()), ("corks", Corks()), ("wet_shoe", WetShoe()), ("net_scrap", NetScrap()), ("gold_footprints", Footprints()), ("bubbles", Bubbles()),
    ];

    static Sprite Street()
    {
        var s = new Sprite(Width, RoofHeight + Workshop.WallHeight);
        s.Draw(Surface.Paint(Width, RoofHeight, Vector3.Normalize(new(0, .35f, .8f)), (x, y) => Above(x, RoofHeight - 1 - y)), 0, 0);
        s.Draw(Surface.Paint(Width, Workshop.WallHeight, Surface.Upright, Front), 0, RoofHeight);
        return Workshop.FadeUp(s, 52);
    }

    static House At(int x) => row.First(it => (x + Width) % Width / 32 < it.To);

    static Texel Front(int x, int y)
    {
        x = (x + Width) % Width;
        var house = At(x);
        int u = x - house.From * 32, w = (house.To - house.From) * 32;
        if (house.Roof == Roof.None) return Alley(u, y);
        if (y < 4) return new(Palette.Night, .03f);
        foreach (var (at, top, what) in house.Windows)
            if (Window(u - at, y - top, what) is { Ramp: not null } glass) return glass;
        float eaves = y < 12 ? -.012f * (12 - y) : 0;
        if (y >= 66) return (x + 5) % 32 < 9 ? new(Drift, .26f - .03f * (y - 66) * .4f, 1) : new(Palette.Night, .04f); // it stands on posts
        if (y >= 61) return new(Drift, y == 61 ? .50f : .34f, 1.4f);
        if (u < 5 || u >= w - 5) return new(Drift, (u is 0 or 1 || u == w - 5 ? .52f : .40f) + eaves, u is 0 or 4 || u == w - 1 ? .3f : 1.4f);
        if (u is 5 or 6) return new(Palette.Night, .06f);
        return Boards(house, x, y, eaves);
    }

    /// Clapboards, and what is left of their paint.
    static Texel Boards(House house, int x, int y, float dark)
    {
        int line = y + 600, board = line / 7, iv = line % 7, piece = (x + board * 61) % Width / 80;
        float damp = y > 40 ? -.004f * (y - 40) : 0, tint = .05f * (Surface.Hash(board, piece, 9) - .5f);
        if (iv == 6) return new(Palette.Night, .05f);
        if ((x + board * 61) % 80 == 0) return new(Palette.Night, .08f);
        bool bare = Surface.Noise(x, y * 1.6f + 200, 11, 15) + (y > 46 ? .012f * (y - 46) : 0) > .70f;
        if (y > 50 && Surface.Noise(x, 3, 5, 8) * 11 > 62 - y + 4) return new(Palette.Moss, .20f + (iv < 2 ? .05f : 0), .6f);
        return new(bare ? Drift : house.Paint, (bare ? .33f : house.Shade) + tint + dark + damp + (iv == 0 ? .05f : iv > 4 ? -.04f : 0), 1.2f - .12f * iv);
    }

    static Texel Window(int u, int v, Pane what)
    {
        int w = what == Pane.Shop ? 66 : 24, h = what == Pane.Shop ? 32 : 28;
        if (u < -2 || v < -2 || u >= w + 2 || v >= h + 3) return default;
        if (v >= h) return v == h + 2 ? new(Palette.Night, .04f) : new(Drift, .62f, 2); // the sill
        if (u < 0 || u >= w || v < 0) return new(Drift, v < 0 ? .56f : .46f, 1.6f);
        if (what == Pane.Boarded)
        {
            int slat = (v + u / 7) / 7, iv = (v + u / 7) % 7;
            return iv == 0 ? new(Palette.Night, .02f) : u is 3 or 20 && iv == 3 ? new(Palette.Steel, .5f) : new(Drift, .34f + .1f * Surface.Hash(slat, 3, 5), 1);
        }
        int pane = what == Pane.Shop ? 11 : 12, row = what == Pane.Shop ? 16 : 14;
        if (u % pane == pane - 1 && u < w - 2 || v % row == row - 1 && v < h - 2) return new(Drift, .22f, 1);
        if (what == Pane.Dark)
        {
            bool gleam = (u + v) % 24 is > 13 and < 17;
            return new(Sea, gleam ? .52f : .28f - .004f * v, 0, gleam ? .2f : 0);
        }
        float warm = .62f + .10f * (v / (float)h);
        if (what == Pane.Watched) // whoever it is, he keeps his hat on
        {
            int dx = Math.Abs(u - 12);
            if (v is >= 9 and < 12 && dx < 5 || v == 12 && dx < 9 || v is > 12 and < 20 && dx < 4 || v >= 20 && dx < 5 + (v - 20)) return new(Palette.Leather, .05f, 0, .3f);
        }
        if (what == Pane.Shop)
        {
            if (v < 3 || v > 27) return new(Palette.Gold, .30f, 0, .4f);
            int hook = u % 16, fish = 6 + (int)(7 * Surface.Hash(u / 16, 4, 3));
            if (hook == 7 && v < fish || Abs(hook - 7) < 3 - Abs(v - fish - 4) / 2 && v < fish + 9) return new(Palette.Leather, .10f, 0, .3f);
        }
        return new(Palette.Gold, warm, 0, .82f);
    }

    /// Between two houses: planks that go down to the water on the other side, and the fog that comes up them.
    static Texel Alley(int u, int y)
    {
        int side = Math.Min(u, 31 - u);
        if (side < 3 + (72 - y) / 18) return new(Palette.Night, .05f);
        if (y > 50) return (y + u / 9) % 5 == 0 ? new(Palette.Night, .06f) : new(Drift, .14f + .006f * (y - 50), .6f);
        return new(Fog, .46f - .004f * y + (Surface.Noise(u, y, 9, 3) > .6f ? .06f : 0), 0, .16f);
    }

    /// Up is how high above the walls.
    static Texel Above(int x, int up)
    {
        x = (x + Width) % Width;
        var house = At(x);
        int u = x - house.From * 32, w = (house.To - house.From) * 32;
        if (house.Chimney >= 0 && Abs(u - house.Chimney) < 9 && up > 12)
        {
            int top = house.Rise + 17, cx = u - house.Chimney;
            if (up < top && Abs(cx) < 7 || up >= top - 3 && up < top + 1) return (up % 5 == 0 || (cx + 40 + up / 5 * 4) % 8 == 0) && up < top - 3 ? new(Palette.Night, .06f) : new(Palette.Leather, cx < -3 ? .36f : .24f, 1);
        }
        if (house.Roof == Roof.Gable)
        {
            float middle = (w - 1) / 2f, off = Abs(u - middle), line = house.Rise * (1 - off / (middle + 4)) + 4;
            if (up < line - 7)
            {
                float wx = u - middle, wy = up - house.Rise * .36f, eye = Sqrt(wx * wx + wy * wy);
                if (eye < 11) return eye > 8.4f ? new(Drift, .56f, 2) : Abs(wx) < 1 || Abs(wy) < 1 ? new(Drift, .2f) : house.From == 5 ? new(Palette.Eerie, .44f + .02f * wy, 0, .75f) : new(Sea, .32f);
                return up > line - 11 ? new(Palette.Night, .05f) : Boards(house, x, -up, -.02f);
            }
            if (up < line) return up > line - 2 ? new(Fog, .56f, 1) : new(Drift, .34f, 1);
            return Sky(x, up);
        }
        if (house.Roof == Roof.Eaves)
        {
            float ridge = house.Rise - 6 * Sin(PI * u / w) + 1.5f * Sin(u * .11f);
            if (house.Dormer >= 0 && Abs(u - house.Dormer) < 22)
            {
                int dx = u - house.Dormer, gable = 38 - Math.Abs(dx);
                if (up >= 6 && up < gable + 2 && Abs(dx) < 20)
                {
                    if (up >= gable - 3 || up > 21 && Abs(dx) > 15) return up >= gable ? new(Fog, .5f, 1) : new(Drift, .30f, 1);
                    if (Abs(dx) < 8 && up is > 8 and < 25) return Abs(dx) == 7 || up is 9 or 24 ? new(Drift, .5f, 1) : dx == 0 || up == 17 ? new(Drift, .2f) : new(Palette.Gold, .56f, 0, .75f);
                    if (Abs(dx) < 16) return Boards(house, x, -up, -.04f);
                }
            }
            if (up < ridge)
            {
                if (up < 4) return new(Drift, up == 3 ? .52f : up == 0 ? .10f : .36f, 1.4f);
                if (u < 3 || u > w - 4) return new(Drift, .38f - .002f * up, 1.2f);
                int course = up / 6, iv = up % 6, tile = (x + course * 5) / 9;
                if (house.Hole >= 0 && Sqrt((u - house.Hole) * (u - house.Hole) * .5f + (up - 19) * (up - 19)) < 10 + 3 * Surface.Hash(tile, course, 2)) return u % 11 < 3 ? new(Drift, .18f, 1) : new(Palette.Night, .02f);
                if (up > ridge - 3) return new(Fog, .50f, 1);
                bool moss = Surface.Noise(x, up * 1.3f, 17, 6) > .66f, lost = Surface.Hash(tile, course, 4) > .955f;
                float shade = .33f + .07f * Surface.Hash(tile, course, 5) - .0018f * up;
                if (iv == 5 || (x + course * 5) % 9 == 0 && iv > 1) return new(Palette.Night, .07f);
                return lost ? new(Palette.Night, .08f) : moss ? new(Palette.Moss, .17f + (iv == 0 ? .05f : 0), .8f) : new(Fog, shade + (iv == 0 ? .07f : 0), 1.2f - .15f * iv);
            }
        }
        return Sky(x, up);
    }

    /// Sea fog, brighter than what stands before it: further roofs, masts, and the steeple of the Order.
    static Texel Sky(int x, int up)
    {
        float far = 25 + 15 * Surface.Hash(x / 40, 3, 21) - Abs(x % 40 - 20) * (Surface.Hash(x / 40, 5, 22) > .4f ? .8f : .1f);
        int tower = Math.Abs(x - 272);
        if (tower < 7 && up < 74 || tower < 7 - (up - 74) / 4 && up >= 74 && up < 100) return tower < 3 && up is > 56 and < 64 ? new(Palette.Eerie, .50f, 0, .8f) : new(Fog, .22f, 0, .3f);
        if (up < far) return up is > 20 and < 24 && x % 40 is > 17 and < 21 && Surface.Hash(x / 40, 9, 4) > .5f ? new(Palette.Gold, .5f, 0, .8f) : new(Fog, .27f, 0, .3f);
        foreach (int mast in (int[])[18, 250, 296, 438, 586])
            if (Abs(x - mast) < 1 && up < 82 || up is 60 or 61 && Abs(x - mast) < 12 || up < 80 && up > 24 && Abs(Abs(x - mast) - (82 - up) / 3f) < .6f) return new(Fog, .24f, 0, .2f);
        float bank = up + 11 * Surface.Noise(x, up * 2, 40, 7) + 6 * Surface.Noise(x, up * 2, 14, 8);
        return new(Fog, Math.Clamp(.98f - .0080f * bank, .26f, .72f), 0, .72f);
    }

    /// Boards towards the sea, grey where they are dry. Some never are, and those shine. Between them it is night.
    static Sprite Planks() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128; y = (y + 128) % 128;
        int board = x / 16, iu = x % 16, along = (y + board * 44) % 128, length = along / 64, end = Math.Min(along % 64, 63 - along % 64);
        if (iu == 0) return new(Palette.Night, .07f);
        if (along % 64 == 0) return new(Palette.Night, .12f);
        if (end == 4 && iu is 4 or 12) return new(Palette.Steel, .20f);
        float vein = Surface.Drift(x * 4 % 128, y, 16, 40 + board), shade = .36f + .045f * Surface.Hash(board, length, 6) + (vein > .72f ? -.035f : 0);
        bool wet = Surface.Hash(board, length, 9) > .70f, streak = iu is 5 or 6 && end > 9 + 3 * iu % 7 || iu == 10 && end > 20;
        return wet ? new(Palette.Ooze, shade + (streak ? .20f : .10f), .3f) : new(Drift, shade, iu is 1 or 15 ? .5f : .8f);
    });

    /// On the land side: stones from the beach, polished by carts and by what was dragged behind them.
    static Sprite Cobbles() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128; y = (y + 128) % 128;
        var (rim, tint) = Lands.Stones(x, y, 16, 71);
        float wet = Surface.Stain(x, y, 74);
        if (rim < 1.5f) return new(Palette.Ooze, .22f);
        return new(Palette.Ooze, .43f + .075f * tint + (wet > .6f ? .04f : 0), Min(1.1f, rim * .26f));
    });

    /// Black, and here and there it gives back a light that nobody has lit.
    static Sprite Waves() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        float bend = 5 * Sin(x * 2 * PI / 128) + 2.5f * Sin(x * 2 * PI / 42.667f + 1), swell = Sin((y + bend) * 2 * PI / 32);
        int line = (int)Floor((y + bend + 256) / 8) % 16, part = (x + line * 29 + 256) % 128 / 32, iu = (x + line * 29 + 256) % 32;
        float length = 34 * Surface.Hash(part, line, 4) - 12, mid = Abs(iu - 16);
        bool crest = (int)Floor(y + bend + 256) % 8 == 0 && mid < length / 2;
        if (crest) return Surface.Hash(part, line, 6) > .88f ? new(Palette.Eerie, mid < 3 ? .55f : .36f, 0, .5f) : new(Sea, mid < length / 5 ? .66f : .5f, 0, .12f);
        return new(Sea, .37f + .09f * swell, .4f * swell);
    });

    /// The same sea a hand deep: the paving it has come up over is still there.
    static Sprite Shallows() => Surface.Paint(256, 256, Surface.Flat, (x, y) =>
    {
        (x, y) = ((x + 256) % 256, (y + 256) % 256);
        float bend = 3 * Sin(x * 2 * PI / 128 + y * 2 * PI / 64), drift = Surface.Drift(x, y, 64, 21, 256);
        int u = (int)(x + 1.6f * Sin(y * 2 * PI / 32)), row = y / 32, iu = (u + row % 2 * 32 + 256) % 64, iv = y % 32, stone = (u + row % 2 * 32 + 256) % 256 / 64;
        int line = (int)Floor(y + bend + 256) % 16, part = (int)(y + bend + 256) / 16 % 16;
        float reach = 30 * Surface.Hash(part, x / 64, 31) - 9, mid = Abs(x % 64 - 32);
        if (line == 0 && mid < reach) return new(Sea, mid < reach / 2 ? .74f : .62f, 0, .10f); // light on the water
        bool seam = iu is < 2 or > 62 || iv is < 2;
        float shade = .50f + .09f * (Surface.Hash(stone, row, 23) - .5f) - .16f * drift + .03f * Sin((y + bend) * 2 * PI / 16);
        if (seam) return new(Sea, shade - .12f);
        if (Surface.Drift(x, y, 16, 25, 256) > .80f) return new(Palette.Moss, shade - .24f); // weed
        return new(Sea, shade + (iv == 2 || iu == 2 ? .05f : 0));
    });

    /// Where it ends: a stone edge with foam at its foot. Four tiles long, and laid over the water; nothing else of it is drawn.
    static Sprite Shore(int right, int down) => Surface.Paint(right == 0 ? 128 : 32, right == 0 ? 32 : 128, Surface.Flat, (x, y) =>
    {
        int along = (right == 0 ? x + 128 : y + 128) % 128, far = right < 0 ? x : right > 0 ? 31 - x : down < 0 ? y : 31 - y;
        if (x < 0 || y < 0 || far < 0) return default;
        float foam = 1.6f * Sin(along * 2 * PI / 32) + 1.2f * Sin(along * 2 * PI / 18.29f + 1);
        int stone = right == 0 && down < 0 ? 13 : 3; // the further edge shows its face
        if (far < stone)
        {
            if (stone == 3) return new(Palette.Stone, far == 0 ? .50f : far == 1 ? .34f : .10f, far == 0 ? 1 : 0);
            bool joint = along % 32 == (far < 7 ? 4 : 20) || far == 7;
            return new(far > 9 ? Palette.Moss : Palette.Stone, joint ? .08f : far == 0 ? .62f : far > 9 ? .20f : .36f - .014f * far + .05f * Surface.Hash(along / 32, far / 7, 6), joint ? 0 : 1);
        }
        float off = far - stone - 1.5f - foam * .5f;
        return Abs(off) < 1 ? new(Sea, down < 0 ? .80f : .68f, 0, .12f) : Abs(off - 5 - foam) < .8f && Surface.Noise(along, 3, 8, 12) > .45f ? new(Sea, .60f, 0, .06f) : off < -.9f ? new(Sea, .30f) : default;
    });

    /// Under the roofs: boards that have drawn apart, the evening between them, and a net somebody hung up for good.
    static Sprite LoftWall() => Surface.Paint(256, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 256) % 256;
        if (y < 5) return new(Drift, y is 0 or 4 ? .24f : .58f, 1.4f);
        if (y > 65) return new(Drift, y == 66 ? .50f : .30f, 1);
        int stud = x % 64;
        if (stud < 6) return new(Drift, stud == 0 ? .58f : stud == 5 ? .20f : .44f, 2);
        if (y is > 16 and < 20) return new(Drift, y == 17 ? .50f : .28f, 1.6f);
        bool hangs = x is > 72 and < 124 && y > 18 && y < 46 + 9 * Sin((x - 72) * PI / 52);
        if (hangs && ((x + y) % 7 == 0 || (x - y + 256) % 7 == 0)) return new(Palette.Khaki, .46f, 2);
        int board = x / 11, u = x % 11;
        if (u == 0) return Surface.Hash(board, 3, 44) > .6f && y > 8 + 20 * Surface.Hash(board, 5, 44) ? new(Fog, .56f, 0, .3f) : new(Palette.Night, .03f);
        return new(Drift, .25f + .09f * Surface.Hash(board, 1, 44) - (y > 50 ? .004f * (y - 50) : 0) - (Surface.Noise(x * 3, y * .5f, 7, 45) > .70f ? .06f : 0), u is 1 or 10 ? .5f : 1);
    });

    /// Below the street. How high the sea has been is written on it, more than once.
    static Sprite CellarWall() => Surface.Paint(256, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 256) % 256;
        int row = y / 12, iv = y % 12, u = (x + row % 2 * 16 + row * 64) % 256, stone = u / 32, iu = u % 32;
        float tide = y - 36 - 3 * Sin(x * 2 * PI / 128) - 2 * Sin(x * 2 * PI / 51.2f), shade = .34f + .10f * Surface.Hash(stone, row, 51);
        if (Abs(tide) < 1) return new(Palette.Bone, .46f, .6f); // salt
        if (Abs(tide + 11) < .6f && Surface.Noise(x, 4, 9, 52) > .5f) return new(Palette.Bone, .32f, .4f);
        if (iv == 0 || iu == 0) return new(Palette.Night, .04f);
        if (tide < 0) return new(Palette.Stone, shade + (iv == 1 ? .06f : 0), 1);
        if (Surface.Hash(x / 2, y / 2, 53) > .965f) return new(Palette.Bone, .50f, 1.6f); // barnacles
        return Surface.Noise(x, y * .6f, 9, 54) + .007f * tide > .66f ? new(Palette.Moss, .24f + (iv == 1 ? .06f : 0), 1.3f) : new(Sea, shade + .10f, 1);
    });

    /// Down from one landing to the next.
    static Sprite QuaySteps() => Flat(96, 46, s =>
    {
        for (int y = 0; y < 46; y++)
            for (int x = 0; x < 96; x++)
            {
                int tread = y / 11, iv = y % 11;
                if (x is < 5 or > 90) Dot(s, x, y, Palette.Stone, x is 0 or 91 ? .60f : x is 4 or 95 ? .10f : .42f);
                else Dot(s, x, y, iv > 6 && Surface.Noise(x, tread * 30, 8, 61) > .68f ? Palette.Moss : Palette.Stone, iv == 0 ? .66f : iv < 7 ? .50f - .03f * tread + (Surface.Noise(x, y, 9, 60) > .66f ? -.05f : 0) : iv == 7 ? .06f : .20f - .02f * tread);
            }
    });

    /// The nearer edge of a quay: a beam, and what carries it.
    public static Sprite OnPiles(Sprite beam)
    {
        var piles = Piles();
        var all = new Sprite(piles.W, beam.H + piles.H, 0, beam.H);
        for (int x = 0; x < all.W; x += beam.W) all.Draw(beam, x, beam.H);
        all.Draw(piles, 0, beam.H);
        return all;
    }

    /// What the quay stands on: posts with a skirt of weed and shells, and the water that never lies quite still around them.
    static Sprite Piles()
    {
        const int Height = 56;
        var s = Surface.Paint(128, Height, Surface.Upright, (x, y) =>
        {
            x = (x + 128) % 128;
            int pile = x / 32, iu = x % 32 - 16, reach = 40 + (int)(9 * Surface.Hash(pile, 1, 3));
            float half = 5.5f + .8f * Sin(y * .2f + pile);
            if (Abs(iu) < half && y < reach)
            {
                bool grown = y > 18 + 8 * Surface.Hash(x / 3, pile, 4);
                if (grown && Surface.Hash(x / 2, y / 2, 5) > .80f) return new(Palette.Bone, .54f, 2);
                return grown ? new(Palette.Moss, .32f - .022f * iu, 1) : new(Drift, .62f - .04f * (iu + 5) - (y < 7 ? .16f : 0), 1 - Abs(iu) * .2f);
            }
            float ring = Sqrt(iu * iu * .16f + (y - reach) * (y - reach) * .9f);
            if (ring is > 3f and < 4.1f && y > reach - 3) return new(Sea, .84f, 0, .35f);
            if (Abs(y - 12 - (pile % 2 == 0 ? iu + 16 : 16 - iu) * .55f) < 2.2f) return new(Drift, .28f, 1);
            return y < 30 ? new(Sea, y < 12 ? .02f : .10f) : default;
        });
        for (int i = 0; i < s.W * s.H; i++) // the shadow under the boards ends softly in the water
            if (i / s.W is >= 16 and < 30 && s.Colour[i] == Sea.Soft(.10f)) s.Colour[i] = s.Colour[i] & 0xffffff | (uint)(255 - (i / s.W - 15) * 16) << 24;
        return s;
    }

    /// Where the planks end and the town begins.
    static Sprite Kerb() => Surface.Paint(128, 15, Surface.Flat, (x, y) =>
    {
        int u = (x + 1280) % 64;
        if (y < 0 || y > 14) return default;
        if (y is 0 or 14) return new(Palette.Night, .1f);
        if (u == 0) return new(Palette.Night, .14f);
        if (y > 9) return new(Palette.Stone, .24f - .02f * (y - 9), 0);
        return new(Palette.Stone, (y == 1 ? .52f : .42f) + .04f * Surface.Hash((x + 1280) / 64 % 2, 1, 3) - (Surface.Noise(x, y, 7, 4) > .7f ? .07f : 0), u is 1 or 63 ? .3f : 1);
    });

    /// Planks that go down into the water, and do not say how far: four tiles wide, three long.
    static Sprite Slip() => Surface.Paint(128, 96, Surface.Flat, (x, y) =>
    {
        float shore = 44 + 4 * Sin(x * .09f) + 2 * Sin(x * .23f + 1), under = y - shore;
        bool rail = Abs(x - 64) is > 33 and < 38;
        int board = y / 9, iv = y % 9;
        if (Abs(under) < 1.3f) return new(Sea, .80f, 0, .3f);
        if (Abs(under - 7 - 2 * Sin(x * .13f)) < .8f && Surface.Noise(x, 2, 9, 3) > .42f) return new(Sea, .58f, 0, .2f);
        if (under > 0)
        {
            if (under > 36 + 5 * Sin(x * .17f)) return default;
            if (iv == 0) return new(Sea, .20f);
            return rail ? new(Sea, .42f - .005f * under, .4f) : new(Sea, .36f - .0034f * under + .03f * Surface.Hash(board, x / 40, 3));
        }
        if (rail) return new(Palette.Leather, Abs(x - 64) == 34 ? .46f : .28f, 2);
        if (iv == 0) return new(Palette.Night, .06f);
        float weed = Surface.Noise(x, y, 10, 6) + (y - 20) * .012f;
        return weed > .78f ? new(Palette.Moss, .22f + (iv == 1 ? .05f : 0), .8f) : new(Drift, .36f - .0024f * y + .05f * Surface.Hash(board, x / 50, 4), iv is 1 or 8 ? .5f : .9f);
    });

    /// A bank of it, in five steps from nothing to nearly nothing, four times as long as it is high. It goes on at its other side.
    static Sprite FogBank()
    {
        const int W = 512, H = 128;
        var s = new Sprite(W, H);
        for (int y = 0; y < H; y++)
            for (int x = 0; x < W; x++)
            {
                float at = .52f * Surface.Drift(x / 4f, y, 32, 3) + .30f * Surface.Drift(x / 4f, y, 16, 4) + .18f * Surface.Drift(x / 4f, y, 8, 5);
                int step = (int)(Math.Clamp((at - .44f) * 3.6f, 0, 1) * 5);
                if (step > 0) s.Set(x, y, Fog[5] & 0xffffff | (uint)(step * 46) << 24, 0);
            }
        return s;
    }

    /// Water that stays. What light there is lies on it in long thin lines.
    static Sprite Wet(int seed)
    {
        const int W = 92, H = 36;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x - W / 2f) / (W / 2f), dy = (y - H / 2f) / (H / 2f), rim = 1 - dx * dx * dx * dx - dy * dy + .9f * (Surface.Noise(x + 50, y * 2, 26, seed) - .55f);
            if (rim < .24f || x < 2 || y < 2 || x > W - 3 || y > H - 3) return default;
            if (rim < .31f) return new(Palette.Ooze, dy < 0 ? .26f : .60f);
            int line = y / 5, from = (int)(W * Surface.Hash(line, 2, seed)), length = 10 + (int)(26 * Surface.Hash(line, 3, seed));
            return y % 5 == 2 && x > from && x < from + length && rim > .42f ? new(Palette.Ooze, .70f) : new(Palette.Ooze, .44f - .06f * dy);
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// Left by a tide that had no business here.
    static Sprite WeedDrift(int seed) => Flat(76, 34, s =>
    {
        for (int i = 0; i < 17; i++)
        {
            float x = 6 + 62 * Surface.Hash(i, 1, seed), y = 17 + 12 * (Surface.Hash(i, 2, seed) - .5f), way = Surface.Hash(i, 3, seed) * 2 - 1;
            for (int k = 0; k < 18; k++)
            {
                float px = x + k * .9f * (way < 0 ? -1 : 1), py = y + 3.2f * Sin(k * .42f + i) + way * k * .3f;
                Dot(s, px, py + 1, Palette.Night, .04f);
                Dot(s, px, py, i % 4 == 0 ? Palette.Leather : Palette.Moss, (i % 3 == 0 ? .36f : .24f) - k * .004f);
                if (k % 5 == 2) Dot(s, px, py - 1, Palette.Moss, .44f);
            }
        }
    });

    static Sprite FishBones() => Flat(22, 12, s =>
    {
        for (int x = 3; x < 19; x++) Dot(s, x, 6, Palette.Bone, .56f);
        for (int i = 0; i < 5; i++)
            for (int k = 1; k < 4 - i / 3; k++) { Dot(s, 7 + i * 2.4f + k * .5f, 6 - k, Palette.Bone, .46f); Dot(s, 7 + i * 2.4f + k * .5f, 6 + k, Palette.Bone, .36f); }
        for (int k = -2; k <= 2; k++) { Dot(s, 4 - Abs(k), 6 + k, Palette.Bone, .58f); Dot(s, 5 - Abs(k) * .5f, 6 + k, Palette.Bone, .5f); Dot(s, 19 + (Abs(k) > 1 ? 1 : 0), 6 + k, Palette.Bone, .5f); }
        Dot(s, 4, 5, Palette.Night, .02f);
    });

    static Sprite Corks() => Flat(26, 14, s =>
    {
        foreach (var (x, y) in ((int, int)[])[(5, 4), (12, 8), (20, 5)])
            for (int i = 0; i < 9; i++) Dot(s, x + i % 3, y + i / 3, Palette.Leather, i < 3 ? .62f : .44f - .04f * (i / 3));
        for (int x = 6; x < 21; x++) Dot(s, x, 8 + 2 * Sin(x * .5f), Palette.Khaki, .40f);
    });

    /// One, of a pair that went on without it.
    static Sprite WetShoe() => Flat(18, 12, s =>
    {
        for (int x = 3; x < 15; x++)
            for (int y = 3; y < 9; y++)
                if (x < 7 || y > 4) Dot(s, x, y, Palette.Leather, y == 8 ? .12f : x < 7 && y < 5 ? .20f : .40f - .03f * y + (x == 12 && y == 5 ? .2f : 0));
        for (int x = 2; x < 17; x++) Dot(s, x, 9 + (x % 5 == 0 ? 1 : 0), Sea, .42f);
        Dot(s, 9, 5, Palette.Bone, .5f); Dot(s, 10, 6, Palette.Bone, .5f);
    });

    static Sprite NetScrap() => Flat(62, 34, s =>
    {
        for (int y = 0; y < 34; y++)
            for (int x = 0; x < 62; x++)
            {
                float dx = (x - 31) / 30f, dy = (y - 17) / 16f, bend = 2 * Sin(x * .2f + y * .1f);
                if (dx * dx + dy * dy + .4f * Surface.Noise(x, y, 9, 4) > 1.05f) continue;
                int a = (int)(x + y * 1.4f + bend + 90) % 7, b = (int)(x - y * 1.4f - bend + 90) % 7;
                if (a == 0 || b == 0) Dot(s, x, y, Palette.Khaki, a == b ? .52f : .34f);
            }
        for (int i = 0; i < 5; i++) for (int k = 0; k < 6; k++) Dot(s, 8 + i * 11 + k % 3, 28 - 2 * Abs(i - 2) + k / 3, Palette.Leather, k < 3 ? .6f : .42f);
    });

    /// Gold, wet and webbed, on their way down. None come back.
    static Sprite Footprints() => Flat(150, 34, s =>
    {
        for (int i = 0; i < 6; i++)
        {
            int x = 10 + i * 25, y = i % 2 == 0 ? 10 : 24;
            for (int v = -5; v <= 5; v++)
                for (int u = -6; u <= 8; u++)
                {
                    float toe = Abs(v) is 0 or 3 or 4 ? 7.5f - Abs(v) * .45f : 5.4f - Abs(v) * .3f, heel = u * u / 30f + v * v / 8f;
                    if (u < 0 ? heel < 1 : u < toe && Abs(v) <= 1.6f + u * .55f) Dot(s, x + u, y + v, Palette.Gold, (Abs(v) is 0 or 3 or 4 || u < -1 ? .74f : .50f) - .035f * i, .55f - .06f * i);
                }
        }
    });

    /// Something comes up here.
    static Sprite Bubbles() => Flat(64, 40, s =>
    {
        for (int y = 0; y < 40; y++)
            for (int x = 0; x < 64; x++)
            {
                float d = Sqrt((x - 32) * (x - 32) / 900f + (y - 20) * (y - 20) / 330f) + .10f * (Surface.Noise(x, y, 9, 2) - .5f);
                if (d < 1) Dot(s, x, y, Sea, d > .95f ? .52f : .14f + .10f * d);
            }
        for (int i = 0; i < 15; i++)
        {
            float a = i * 2 * PI / 15, r = 1 + 1.3f * Surface.Hash(i, 3, 5), x = 32 + 21 * Cos(a), y = 20 + 11.5f * Sin(a);
            for (int v = -3; v <= 3; v++)
                for (int u = -3; u <= 3; u++)
                    if (Sqrt(u * u + v * v) is var far && far < r + .5f) Dot(s, x + u, y + v, Palette.Eerie, far > r - .6f ? .56f : .30f, .75f);
            Dot(s, x - 1, y - 1, Palette.Eerie, .9f, 1);
        }
    });

    /// Flags with a gutter every two tiles. They are hosed down each morning, and it does not help.
    static Sprite HallFloor() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128; y = (y + 128) % 128;
        int u = x / 32, v = y / 32, iu = x % 32, iv = y % 32;
        if (v % 2 == 1 && iv > 27) return new(Sea, iv == 28 ? .10f : iv == 31 ? .56f : .34f, iv == 28 ? -.5f : .2f);
        if (iu == 0 || iv == 0) return new(Palette.Night, .25f);
        bool drain = iu is > 13 and < 19 && iv is > 13 and < 19 && Surface.Hash(u, v, 3) > .86f, cracked = Surface.Hash(u, v, 5) > .8f && iu == 12 + (int)(5 * Sin(iv * .3f + u));
        float wet = Surface.Drift(x, y, 32, 61);
        return new(Palette.Night, drain ? iu % 2 == 0 ? .12f : .34f : .35f + .05f * Surface.Hash(u, v, 6) + (wet > .62f ? .03f : 0) - (cracked ? .08f : 0), iu is 1 or 31 || iv is 1 ? .3f : .6f);
    });

    /// Tarred boards up to the eaves, hooks along a rail, and high windows through which the fog looks in.
    static Sprite HallWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 1280) % 128;
        if (y < 5) return new(Drift, y == 4 ? .10f : .50f - .06f * y, 1.2f);
        int post = x % 64;
        if (post < 7) return new(Drift, post is 0 or 1 ? .46f : .36f - .02f * post, post is 0 or 6 ? .4f : 1.4f);
        if (post < 9) return new(Palette.Night, .05f);
        int u = post - 21;
        if (u is >= -1 and < 31 && y is >= 9 and < 26)
        {
            if (u is -1 or 30 || y is 9 or 25) return new(Drift, .48f, 1.4f);
            return u % 10 == 9 || y == 17 ? new(Drift, .18f) : new(Fog, .66f - .010f * (y - 9) - (u + y > 34 ? .08f : 0), 0, .6f);
        }
        if (y is >= 32 and < 35) return new(Palette.Steel, y == 32 ? .46f : .22f, 2);
        int hook = post % 14 - 7, drop = y - 35;
        if (hook == 0 && drop is >= 0 and < 5 || hook is 1 or 2 && drop is 4 or 5) return new(Palette.Steel, .40f, 1);
        if (Surface.Hash(x / 14, 3, 6) > .55f && drop is >= 5 and < 21 && Abs(hook - .5f) < 3.4f * Sin(PI * Min(1, (drop - 4) / 15f)) + (drop > 17 ? 2.4f : 0)) return drop is 8 && hook == 1 ? new(Palette.Night, .02f) : new(Palette.Steel, .50f - .05f * hook - .008f * drop, 1.6f);
        if (y > 64) return new(Palette.Stone, y == 65 ? .44f : .24f, 1);
        return (x + 3) % 9 == 0 ? new(Palette.Night, .05f) : new(y > 50 + 4 * Surface.Noise(x, 2, 9, 4) ? Sea : Fog, (y > 50 ? .34f : .23f) + .05f * Surface.Hash((x + 3) / 9, 4, 3), .9f);
    });

    /// The floor of the Order: scales, each as wide as a man, and gold in the joints where nobody kneels.
    static Sprite ChapelFloor() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128; y = (y + 128) % 128;
        for (int up = 0; up < 3; up++) // the lower scale lies over the next
        {
            int row = y / 16 + up, u = (x + row % 2 * 16) % 32 - 16, v = y - row * 16 + 16;
            float d = Sqrt((u + .5f) * (u + .5f) + (v + .5f) * (v + .5f));
            if (d >= 17.5f) continue;
            int scale = (x + row % 2 * 16) / 32 % 4;
            float worn = Surface.Stain(x, y, 91);
            if (d > 16) return worn > .56f ? new(Palette.Gold, .19f, .4f) : new(Sea, .20f);
            return new(Surface.Hash(scale, row % 8, 4) > .66f ? Palette.Ooze : Fog, .23f + .05f * Surface.Hash(scale, row % 8, 5) + (d > 13.5f ? .02f : 0), .5f);
        }
        return new(Sea, .2f);
    });

    /// Windows in which the saints have gills, and a gilded wave that runs all along the wall under them.
    static Sprite ChapelWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        x = (x + 1280) % 128;
        if (y < 5) return new(Palette.Gold, y == 4 ? .10f : .50f - .07f * y, 1.4f);
        int u = x % 64 - 32, side = Math.Abs(u);
        if (side > 25) // a pillar between two windows, fluted, with a shell on top
        {
            if (y < 16) return new(Palette.Gold, (side + y / 3) % 3 == 0 ? .24f : .46f - .012f * y, 2);
            return y > 62 ? new(Palette.Stone, y == 63 ? .46f : .30f, 1) : new(Palette.Stone, side % 3 == 0 ? .22f : .36f - .0016f * y, 1.2f);
        }
        if (y > 48)
        {
            if (y < 57)
            {
                float wave = 55.5f - 5 * Abs(Sin(x * PI / 16)), curl = Abs(y - wave);
                return curl < 1 ? new(Palette.Gold, .54f, 2) : y > wave ? new(Palette.Teal, .26f) : new(Palette.Teal, .17f);
            }
            return (x + 3) % 11 == 0 ? new(Palette.Night, .06f) : new(Drift, y == 57 ? .46f : .28f - .004f * (y - 57), 1); // panels, swollen by some high tide
        }
        float arch = y < 22 ? Sqrt(u * u + (y - 22f) * (y - 22f) * .8f) : side;
        if (arch < 12.5f && y < 47) return Saint(x / 64, u, y);
        if (arch < 15 && y < 48) return new(Palette.Stone, .46f - .02f * (arch - 12), 2);
        return new(Palette.Teal, .155f + (Surface.Noise(x, y, 13, 6) > .6f ? .03f : 0) - .0006f * y, .6f);
    });

    static Texel Saint(int who, int u, int y)
    {
        float halo = Sqrt(u * u + (y - 20f) * (y - 20f)), head = Sqrt(u * u * 1.2f + (y - 21f) * (y - 21f));
        int side = Math.Abs(u);
        if (head < 4.3f || y is > 14 and < 18 && side == 0) return side == 3 && y is (20 or 21) ? new(Palette.Bone, .8f, 0, .9f) : new(Palette.Teal, y > 22 ? .22f : .34f, 0, .5f); // eyes at the sides, a fin on top
        if (halo < 7.5f) return halo > 6.4f ? new(Palette.Night, .03f) : new(Palette.Gold, .70f, 0, .85f);
        bool robe = y > 24 && side < 2 + (y - 24) * .34f;
        if (robe) return side < 1 || (y - 25) % 8 == 7 ? new(Palette.Night, .03f) : new(who == 0 ? Palette.Blood : Palette.Violet, .54f - .004f * y, 0, .6f);
        int staff = who == 0 ? 9 : -9;
        if (u == staff && y > 12 || y is 13 or 14 && Math.Abs(u - staff) < 3) return new(Palette.Gold, .66f, 0, .8f);
        if ((u + 40 + y / 2) % 9 == 0 || (y + u / 3 + 40) % 11 == 0) return new(Palette.Night, .03f);
        return new(Palette.Eerie, .24f + .10f * Surface.Hash((u + 40 + y / 2) / 9, (y + u / 3 + 40) / 11, who + 4) + (y > 38 ? -.05f : 0), 0, .62f);
    }

    public static Sprite Flat(int w, int h, Action<Sprite> draw)
    {
        var s = new Sprite(w, h, w / 2, h / 2);
        draw(s);
        return s;
    }

    public static void Dot(Sprite s, float x, float y, Ramp ramp, float shade, float glow = 0) => s.Set((int)Floor(x + .5f), (int)Floor(y + .5f), ramp.Soft(shade), Sprite.PackLight(Surface.Flat, glow));

    /// The beam along the edge of the quay: squared, bolted, and worn by ropes.
    public static Texel Beam(int far, int along)
    {
        int u = along == Edges.Corner ? 20 : along % 32;
        if (far >= 14) return new(Palette.Night, .03f);
        if (far == 13) return new(Drift, .16f);
        if (far < 1) return new(Drift, .66f, 1);
        if (far is >= 5 and < 9 && u is >= 4 and < 8) return new(Palette.Steel, far == 5 || u == 4 ? .46f : .24f, 2); // a bolt
        return new(Drift, (far < 3 ? .54f : .44f - .012f * far) - (far is 3 or 10 && u > 12 ? .05f : 0), 1);
    }
}
