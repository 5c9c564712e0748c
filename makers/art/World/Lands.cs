namespace Art.World;

/// Floors and walls of the lands further away: each is known by them before anything stands there. All repeat every four tiles.
public static class Lands
{
    public static (string, Sprite)[] All() =>
    [
        ("graveyard_floor", Floor(Grass)), ("graveyard_wall", Wall(Railings)), ("innsmouth_floor", Floor(Pier)), ("innsmouth_wall", Wall(Clapboards)), ("desert_floor", Floor(Sand)), ("desert_wall", Wall(Reliefs)),
        ("jungle_floor", Floor(Overgrown)), ("jungle_wall", Wall(Vines)), ("icecity_floor", Floor(Ice)), ("icecity_wall", Wall(IceBlocks)), ("rlyeh_floor", Floor(Slabs)), ("rlyeh_wall", Wall(Wrong)),
        ("nyarlathotep_floor", Floor(BlackSand)), ("nyarlathotep_wall", Wall(Backdrop)),
    ];

    static Sprite Floor(Func<int, int, Texel> texel) => Surface.Paint(128, 128, Surface.Flat, (x, y) => texel((x + 128) % 128, (y + 128) % 128));
    static Sprite Wall(Func<int, int, Texel> texel) => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) => texel((x + 128) % 128, y));

    /// Stones of no regular shape: how far it is to the next one, and which this is. Goes on at the other side.
    static (float Rim, float Tint) Stones(int x, int y, int size, int seed)
    {
        int count = 128 / size;
        float near = 999, next = 999, tint = 0;
        for (int j = -1; j <= 1; j++)
            for (int i = -1; i <= 1; i++)
            {
                int u = (x / size + i + count) % count, v = (y / size + j + count) % count;
                float dx = x - (x / size + i + .15f + .7f * Surface.Hash(u, v, seed)) * size, dy = y - (y / size + j + .15f + .7f * Surface.Hash(u, v, seed + 1)) * size, d = Sqrt(dx * dx + dy * dy);
                if (d < near) (next, near, tint) = (near, d, Surface.Hash(u, v, seed + 2));
                else if (d < next) next = d;
            }
        return (next - near, tint);
    }

    /// Grass that is cut by nobody, and the paths of those who come at night.
    static Texel Grass(int x, int y)
    {
        float worn = Surface.Stain(x, y, 31);
        if (worn > .60f) return new(Palette.Felt, .18f + .05f * Surface.Hash(x / 2, y, 3), .3f);
        int lean = (int)(Surface.Hash(x / 3, y / 9, 5) * 3);
        bool blade = (x + lean * (y % 9) / 5) % 5 == 0 && Surface.Hash(x / 5, y / 7, 7) > .45f;
        return new(Palette.Moss, (blade ? .27f : .17f) + (worn > .56f ? -.02f : 0), blade ? .5f : 0);
    }

    /// A low wall of field stones, and iron on it. Between the bars one sees where the others lie.
    static Texel Railings(int x, int y)
    {
        if (y >= 42)
        {
            if (y < 46) return new(Palette.Stone, y == 42 ? .54f : .42f, 1);
            var (rim, tint) = Stones(x, y, 16, 12);
            return rim < 1.5f ? new(Palette.Night, .05f) : new(Palette.Stone, .24f + .14f * tint - .002f * (y - 46), Min(1.2f, rim * .3f));
        }
        bool post = x % 64 is >= 28 and < 34;
        if (post && y > 2) return new(Palette.Steel, x % 64 == 28 ? .44f : y < 6 ? .40f : .24f, 1);
        if (y is 13 or 14 or 37 or 38) return new(Palette.Steel, y is 13 or 37 ? .42f : .20f, 1);
        int bar = x % 8;
        if (y is >= 5 and < 10 && Abs(bar - 3) * 2 <= y - 5) return new(Palette.Steel, .36f, 1);
        return y >= 9 && bar is 3 or 4 ? new(Palette.Steel, bar == 3 ? .34f : .16f, 1) : default;
    }

    /// Boards of the harbour front: tar, salt, and weed where the tide reaches.
    static Texel Pier(int x, int y)
    {
        int board = y / 16, iv = y % 16, joint = (x + board * 52) % 128;
        if (iv == 0 || joint % 64 == 0) return new(Palette.Night, .03f);
        float vein = Surface.Drift(x, y * 4 % 128, 8, 40 + board), weed = Surface.Stain(x, y, 44);
        if (weed > .66f) return new(Palette.Moss, .17f, .3f);
        if (joint % 64 is 3 or 61 && iv is 4 or 11) return new(Palette.Steel, .10f);
        return new(Palette.Ooze, .30f + .07f * Surface.Hash(board, joint / 64, 6) + (vein > .64f ? -.05f : 0), iv is 1 or 15 ? .4f : .8f);
    }

    /// A front of grey boards that stands on posts; below them the ground goes on, and is wet.
    static Texel Clapboards(int x, int y)
    {
        if (y >= 60) return x % 32 is >= 12 and < 19 ? new(Palette.Ooze, x % 32 == 12 ? .34f : .16f, 1) : y < 62 ? new(Palette.Night, .03f) : default;
        if (y < 5) return new(Palette.Ooze, y == 4 ? .12f : .56f - .04f * y, 1);
        int board = (y - 5) / 9, iv = (y - 5) % 9, piece = (x + board * 41) % 128 / 43;
        bool lost = Surface.Hash(board, piece, 8) > .90f;
        if (lost) return iv < 2 ? new(Palette.Night, .10f) : new(Palette.Night, .04f, -1);
        if ((x + board * 41) % 128 % 43 == 0 || iv == 8) return new(Palette.Night, .06f);
        float peeling = Surface.Noise(x, y, 9, 15);
        return peeling > .68f ? new(Palette.Bone, .24f, .6f) : new(Palette.Ooze, .52f + .10f * Surface.Hash(board, piece, 9) - .025f * iv - .0016f * y, 1.4f - .12f * iv);
    }

    /// It has blown in through every crack, and lies in ripples on what was laid for a king.
    static Texel Sand(int x, int y)
    {
        float drift = Surface.Stain(x, y, 51);
        if (drift < .44f)
        {
            int row = y / 32, u = (x + row % 2 * 32) % 64;
            return u == 0 || y % 32 == 0 ? new(Palette.Leather, .14f) : new(Palette.Khaki, .27f + .05f * Surface.Hash((x + row % 2 * 32) / 64, row, 4), .7f);
        }
        float ripple = Sin((y + 5 * Sin(x * 2 * PI / 64) + 2 * Sin(x * 2 * PI / 32 + 1)) * 2 * PI / 16);
        return new(Palette.Khaki, .31f + (ripple > .7f ? .05f : ripple < -.8f ? -.03f : 0), .3f * ripple);
    }

    /// Blocks of sandstone with a procession cut into them: the same king, all along the wall, and each time something else where his face should be.
    static Texel Reliefs(int x, int y)
    {
        if (y < 7) return new(Palette.Khaki, y == 6 ? .16f : .60f - .04f * y, 1.2f - .1f * y);
        if (y < 11) return x % 8 < 4 ? new(Palette.Teal, .42f, .6f) : new(Palette.Blood, .46f, .6f);
        if (y is >= 14 and < 46)
        {
            if (y is 14 or 45) return new(Palette.Leather, .30f);
            int who = x / 16, u = x % 16 - 8, v = y - 16;
            bool head = v is >= 2 and < 8 && Abs(u) < 3, crown = v < 2 && Abs(u) < 2, body = v is >= 8 and < 18 && Abs(u) < (v < 10 ? 5 : 3), arm = v is >= 10 and < 12 && u is >= 3 and < 7, skirt = v is >= 18 and < 22 && Abs(u) < 4, legs = v is >= 22 and < 28 && (u is -3 or -2 or 2 or 3);
            if (head && v is 4 or 5 && Surface.Hash(who, v, 9) > .35f) return new(Palette.Night, .08f, -1);
            if (head || crown || body || arm || skirt || legs) return new(crown || skirt ? Palette.Gold : body && v % 3 == 0 ? Palette.Teal : Palette.Leather, crown || skirt ? .42f : .40f, 1.4f);
            return new(Palette.Khaki, .36f + .03f * Surface.Hash(x / 2, y / 2, 4), .4f);
        }
        int row = (y - 11) / 13, s = (x + row % 2 * 21) % 128, iu = s % 43;
        return iu == 0 || (y - 46) % 13 == 0 ? new(Palette.Leather, .16f) : new(Palette.Khaki, .38f + .07f * Surface.Hash(s / 43, row, 3) - .0016f * y, 1);
    }

    /// Flags of a temple, lifted by roots.
    static Texel Overgrown(int x, int y)
    {
        var (rim, tint) = Stones(x, y, 32, 61);
        float moss = Surface.Stain(x, y, 64);
        bool root = Abs(y - 64 - 22 * Sin(x * 2 * PI / 128 + 1) - 5 * Sin(x * 2 * PI / 32)) < 2.2f || Abs(x - 40 - 14 * Sin(y * 2 * PI / 128)) < 1.6f && y > 50;
        if (root) return new(Palette.Wood, .30f, 1.6f);
        if (rim < 2.6f) return new(Palette.Moss, .15f + (Surface.Hash(x / 2, y / 2, 3) > .7f ? .06f : 0));
        return moss > .58f ? new(Palette.Moss, .23f + .04f * Surface.Hash(x / 2, y / 2, 6), .5f) : new(Palette.Stone, .23f + .06f * tint, Min(.9f, rim * .2f));
    }

    /// Steps of a pyramid that the forest has nearly swallowed.
    static Texel Vines(int x, int y)
    {
        float hang = 16 + 34 * Surface.Hash(x / 6, 2, 70) * Surface.Hash(x / 18, 5, 71) + 3 * Sin(x * .9f);
        bool leaf = y < hang && Surface.Hash((x + y / 3) / 3, y / 4, 72) > .28f;
        if (leaf) return new(Palette.Moss, .24f + .26f * Surface.Hash((x + y / 3) / 3, y / 4, 73) - .002f * y, 1.8f);
        if (y < 6) return new(Palette.Stone, .50f - .04f * y, 1);
        int step = (y - 6) / 22, iv = (y - 6) % 22, s = (x + step * 17) % 128, iu = s % 32;
        if (iv < 3) return new(Palette.Stone, .46f - .03f * step, 1.4f);
        if (iu == 0 || iv == 21) return new(Palette.Night, .05f);
        float u = iu - 15.5f, v = iv - 12;
        bool mouth = Abs(v - 4) < 1.2f && Abs(u) < 6, eyes = v is > -5 and < -1 && Abs(Abs(u) - 5) < 2.2f;
        if (Surface.Hash(s / 32, step, 7) > .45f && (mouth || eyes)) return new(Palette.Night, .08f, -1);
        return new(Surface.Noise(x, y, 9, 16) > .66f ? Palette.Moss : Palette.Stone, .27f + .07f * Surface.Hash(s / 32, step, 4), 1);
    }

    /// So old that it is blue, swept bare in places and drifted over in others.
    static Texel Ice(int x, int y)
    {
        float snow = Surface.Stain(x, y, 81);
        if (snow > .57f) return new(Palette.Steel, .31f + (snow > .64f ? .05f : 0) + .03f * Surface.Hash(x / 2, y / 2, 3), .7f);
        var (rim, tint) = Stones(x, y, 32, 84);
        if (rim < 1.1f) return new(Palette.Night, .56f, .2f);
        return new(Palette.Night, .32f + .07f * tint + (Surface.Drift(x, y, 16, 86) > .62f ? .05f : 0), .3f);
    }

    /// Blocks cut by nobody with hands. Somebody was in the way when the water froze.
    static Texel IceBlocks(int x, int y)
    {
        int ice = 9 + (int)(9 * Surface.Hash(x / 4, 1, 90));
        if (y < 6) return new(Palette.Steel, .74f - .03f * y, 1.4f);
        if (y < ice && Abs(x % 4 - 1.5f) * 2 < ice - y) return new(Palette.Steel, .66f, 1.2f, .15f);
        int row = (y - 6) / 22, iv = (y - 6) % 22, s = (x + row % 2 * 32) % 128, block = s / 64, iu = s % 64;
        if (iu == 0 || iv == 0) return new(Palette.Night, .20f);
        float u = iu - 32, v = iv - 11;
        bool frozen = Surface.Hash(block, row, 95) > .6f && (u * u + (v + 5) * (v + 5) < 7 || Abs(u) < 3.4f - v * .12f && v is > -2 and < 11 || Abs(v + Abs(u) * 1.1f - 2) < 1.3f && Abs(u) is > 2 and < 8);
        bool glint = Abs(iu - iv * 1.4f - 12) < 1.4f || Abs(iu - iv * 1.4f - 17) < .8f;
        return new(Palette.Night, frozen ? .16f : (glint ? .66f : .46f) + .06f * Surface.Hash(block, row, 4) - .0018f * y, iu is 1 or 63 || iv is 1 or 21 ? .6f : 1.2f);
    }

    /// One stone, and one stone, and the joint between them is not where it was.
    static Texel Slabs(int x, int y)
    {
        var (rim, tint) = Stones(x, y, 64, 101);
        var (fine, _) = Stones(x, y, 16, 105);
        if (rim < 2.4f) return new(Palette.Eerie, rim < 1 ? .24f : .10f, -.5f, rim < 1 ? .35f : 0);
        return new(Palette.Teal, .20f + .07f * tint + (fine < 1 ? -.04f : 0) + (Surface.Stain(x, y, 108) > .62f ? .035f : 0), Min(1, rim * .15f));
    }

    /// Walls that lean away from whoever looks, and run with something.
    static Texel Wrong(int x, int y)
    {
        int lean = (x + y * 3 / 4 + 128) % 128, u = lean % 43, row = (y + (int)(5 * Sin(x * 2 * PI / 128))) / 27;
        float drip = 12 + 46 * Surface.Hash(x / 5, 3, 110) * Surface.Hash(x / 5, 4, 111);
        if (y < 6) return new(Palette.Teal, .58f - .05f * y, 1.2f);
        if (Surface.Hash(x / 5, 6, 112) > .66f && y < drip && x % 5 is > 0 and < 4) return new(Palette.Eerie, y > drip - 4 ? .46f : .26f, 1.4f, .3f);
        if (u == 0 || (y + (int)(5 * Sin(x * 2 * PI / 128))) % 27 == 0) return new(Palette.Night, .04f);
        float eu = u - 21, ev = (y + (int)(5 * Sin(x * 2 * PI / 128))) % 27 - 13, eye = eu * eu / 120 + ev * ev / 22;
        if (Surface.Hash(lean / 43, row, 113) > .62f && eye < 1) return eye > .72f || Abs(eu) < 1.4f ? new(Palette.Night, .08f, -1) : new(Palette.Teal, .44f, 1);
        return new(Palette.Teal, .27f + .09f * Surface.Hash(lean / 43, row, 114) - .001f * y, 1);
    }

    /// Black sand from the floor of a sky.
    static Texel BlackSand(int x, int y)
    {
        if (Surface.Hash(x, y, 121) > .9965f) return new(Palette.Gold, .66f, 0, .7f);
        float dune = Sin((y + x * .5f + 7 * Sin(x * 2 * PI / 128)) * 2 * PI / 32);
        return new(Palette.Violet, .14f + (dune > .78f ? .05f : 0) + (Surface.Stain(x, y, 124) > .6f ? .025f : 0), .3f * dune);
    }

    /// A painted night, with its seams. The stars are arranged so that they look back.
    static Texel Backdrop(int x, int y)
    {
        if (y < 5) return new(Palette.Gold, y == 4 ? .14f : .52f - .07f * y, 1.2f);
        if (y < 12) return y > 8 + 3 * Sin(x * 2 * PI / 16) ? new(Palette.Night, .05f) : new(Palette.Blood, .34f + .14f * Sin(x * 2 * PI / 16 + 1), 1.5f);
        if (x % 64 == 0) return new(Palette.Night, .06f, -.6f);
        float hills = 58 + 5 * Sin(x * 2 * PI / 128) + 3 * Sin(x * 2 * PI / 42.67f + 1);
        if (y > hills) return new(Palette.Night, y < hills + 1.5f ? .30f : .09f, .2f);
        float mx = x - 94, my = y - 28, moon = Sqrt(mx * mx + my * my);
        if (moon < 8) return new(Palette.Bone, moon > 6.8f ? .52f : .70f - (mx > 1 && my > -1 ? .12f : 0), .3f, .35f);
        foreach (int eye in (int[])[24, 38])
            if ((x - eye) * (x - eye) + (y - 27) * (y - 27) * 3 < 14) return new(Palette.Gold, x == eye ? .1f : .72f, 0, .5f);
        if (Surface.Hash(x, y, 130) > .985f) return new(Palette.Bone, .62f, 0, .6f);
        return new(Palette.Violet, .17f + .0042f * (y - 12) + (Surface.Noise(x, y, 14, 13) > .62f ? .03f : 0), .2f);
    }
}
