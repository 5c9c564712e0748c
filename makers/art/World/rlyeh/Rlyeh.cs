namespace Art.World;

/// <summary>Floors and walls of R'lyeh, a sunken city that is also a ship: leaning slabs with light between them, decks and cabins.</summary>
public static class Rlyeh
{
    public static readonly Sheet Sheet = new("rlyeh", All);

    /// <summary>The colours of the slabs, from their dark joints to their lit edges, and of the light at the horizon.</summary>
    public static readonly Ramp Abyss = new("abyss", "#0a1418 #0f2328 #17383a #2e6e66 #5fae98 #8fe0c0"), Dawn = new("dawn", "#16222c #36384f #6f5676 #b07f99 #e9b7c4 #ffecdc");

    /// <summary>The height of the sea beside a deck, in pixels.</summary>
    public const int SeaHeight = 136;

    /// <summary>The width of most pictures here, twice the usual: so one seldom sees that they repeat.</summary>
    const int Wide = 256;

    public static (string, Sprite)[] All() =>
    [
        ("floor_slabs", Floor(Slabs, Wide)), ("floor_deck", Floor(Deck, Wide)), ("floor_bath", Floor(Bath)), ("floor_sea", Floor(Sea)), ("floor_deep", Floor(Deep)),
        ("wall_sea", Wall(StandingSea, 512)), ("sea_eyes", Wall(SeaEyes, 512)), ("wall_leaning", Wall(Leaning, Wide)), ("wall_saloon", Wall(Saloon, Wide)),
        ("wall_bath", Wall(BathWall, 128)),
        .. RlyehDoors.All(), .. Edges.Tops("slabs", Abyss, Brink), .. Bulwarks(), .. RlyehThings.All(), .. RlyehRooms.All(),
    ];

    static Sprite Floor(Func<int, int, Texel> texel, int size = 128) => Surface.Paint(size, size, Surface.Flat, (x, y) => texel((x + size) % size, (y + size) % size));
    static Sprite Wall(Func<int, int, Texel> texel, int width) => Surface.Paint(width, SeaHeight, Surface.Upright, (x, y) => texel((x + width) % width, SeaHeight - 1 - y));

    /// <summary>Where a row of slabs begins, how far it leans, and where its joints are.</summary>
    static readonly (int From, float Lean, int[] Joints)[] Rows =
    [
        (0, .36f, [0, 50, 84, 141, 178, 224, Wide]), (37, -.30f, [0, 36, 96, 134, 196, Wide]), (86, .18f, [0, 62, 104, 160, 192, Wide]),
        (124, -.22f, [0, 44, 82, 146, 186, 230, Wide]), (172, .30f, [0, 58, 118, 152, 210, Wide]), (215, -.14f, [0, 34, 90, 130, 174, 222, Wide]),
    ];

    /// <summary>Returns which slab lies there, and how far away its edges are.</summary>
    static (int Slab, float Left, float Right, float Top, float Bottom) SlabAt(int x, int y)
    {
        float v = (y + .20f * Abs(x - 128) - .34f * Abs((x + 40) % 128 - 64) + Wide) % Wide;
        int row = Rows.Length - 1;
        while (Rows[row].From > v) row--;
        var (from, lean, joints) = Rows[row];
        float u = (x + 31 * row + (v - from) * lean + Wide) % Wide;
        int at = 0;
        while (joints[at + 1] <= u) at++;
        return (row * 6 + at, u - joints[at], joints[at + 1] - u, v - from, (row + 1 < Rows.Length ? Rows[row + 1].From : Wide) - v);
    }

    /// <summary>Paints the slabs, none of them level. Where one has sunk, light is seen.</summary>
    static Texel Slabs(int x, int y)
    {
        for (int up = 5; up >= 0; up--)
        {
            var (slab, left, right, top, bottom) = SlabAt(x, (y + up) % Wide);
            int height = (int)(6 * Surface.Hash(slab, 7));
            if (height < up) continue;
            float rim = Min(Min(left, right), Min(top, bottom));
            if (height > up) // the side of the slab
            {
                bool isLit = up == 0 && bottom < 4 && Surface.Drift(x, y, 32, 6) > .52f;
                return isLit ? new(Dawn, .50f, Height: 0, Glow: .34f) : new(Abyss, up == 0 ? .02f : .15f, Height: 0);
            }
            if (rim < 1.6f) return height == 0 && Surface.Drift(x, y, 32, 8) > .46f ? new(Dawn, .44f, Height: 0, Glow: .26f) : new(Abyss, .06f);
            if (height == 0 && slab % 3 == 0 && rim > 4 + 5 * Surface.Drift(x, y, 16, 3)) // a puddle with a reflection
                return Sin(y * 2 * PI / 8 + 2 * Sin(x * 2 * PI / 64)) > .86f && Surface.Drift(x, y, 16, 9) > .55f ? new(Dawn, .40f, Height: 0, .2f) : new(Dawn, .15f, 0, .06f);
            float lean = (slab * 5 % 3 - 1) * (left / 50 - .5f) + (slab * 7 % 3 - 1) * (top / 45 - .5f),
                damp = Surface.Stain(x, y, seed: 108) > .64f ? -.04f : 0;
            if (top < 2.6f || left < 2.4f && slab % 2 == 0) return new(Abyss, .40f + .02f * height, Height: .8f);
            return new(Abyss, .29f + .018f * height + .05f * lean + damp, .5f + lean * 2);
        }
        return new(Abyss, .04f);
    }

    /// <summary>Paints the slabs beyond the walls.</summary>
    static Texel Deep(int x, int y) => new(Abyss, Surface.Stain(x, y, seed: 61) > .6f ? .22f : Surface.Hash(x, y, 5) > .996f ? .7f : .12f);

    /// <summary>Paints a deck of scrubbed teak, with weed in some seams.</summary>
    static Texel Deck(int x, int y)
    {
        int board = y / 8, iv = y % 8, along = (x + board * 83) % Wide, piece = along / 128;
        float weed = Surface.Drift(x, y, 32, 27) + .35f * (Surface.Drift(x, board * 16 % 128, 8, 4) - .5f),
            vein = Surface.Drift(x, y * 4 % 128, 16, 40);
        if (iv == 0) return weed > .74f ? new(Abyss, .40f, Height: .6f) : new(Palette.Felt, .20f);
        if (iv == 1 && weed > .86f) return new(Palette.Moss, .30f, Height: .6f);
        if (along % 128 == 0) return new(Palette.Felt, .18f);
        if (along % 128 is 3 or 125 && iv == 4) return new(Palette.Felt, .20f);
        float tint = Surface.Hash(board, piece, 6);
        return new(Palette.Bone, (tint > .62f ? .27f : .20f) - (vein > .68f ? .06f : 0), iv is 1 or 7 ? .3f : .6f);
    }

    /// <summary>Paints the floor of the bath: white tiles with light between them.</summary>
    static Texel Bath(int x, int y)
    {
        int u = x / 16, v = y / 16, iu = x % 16, iv = y % 16;
        if (iu == 0 || iv == 0) return new(Abyss, .44f, Height: 0, Surface.Hash(u, v, 3) > .6f ? .3f : 0);
        if (Surface.Hash(u, v, 9) > .94f) return new(Abyss, .14f, Height: -.5f);
        float worn = Surface.Stain(x, y, seed: 33) > .6f ? -.06f : 0;
        return new(Surface.Hash(u, v, 2) > .8f ? Abyss : Palette.Stone, .44f + worn + .05f * Surface.Hash(u, v, 5), Height: .7f);
    }

    /// <summary>Paints the sea beyond a deck: long swell, and dawn under it.</summary>
    static Texel Sea(int x, int y)
    {
        float swell = Sin((y + 5 * Sin(x * 2 * PI / 128) + 3 * Sin(x * 2 * PI / 32)) * 2 * PI / 32);
        return swell > .95f && Surface.Drift(x, y, 32, 5) > .56f ? new(Dawn, .66f) : new(Abyss, .34f + .12f * swell, Height: .5f);
    }

    /// <summary>Tells whether a pixel belongs to a passenger's outline, with his hat.</summary>
    /// <param name="dx">how far the pixel is to the right of his middle</param>
    /// <param name="up">how far it is above his chin</param>
    /// <param name="who">which of six passengers</param>
    public static bool IsPassenger(float dx, float up, int who)
    {
        if (who == 5) // a lady with a parasol
        {
            if (up is > 17 and < 27 && Abs(dx - 4) < 17 * Sqrt(Max(0, 1 - (up - 17) * (up - 17) / 110)) || up is > 26 and < 31 && Abs(dx - 4) < 1
                    || up is > -14 and < 18 && Abs(dx - 9) < 1)
                return true;
            who = 2;
        }
        if (up < -2) return Abs(dx) < Min(10.5f, 4 + Sqrt(-2 - up) * 2.6f);
        if (up < 1) return Abs(dx) < 2.6f;
        if (dx * dx * 1.2f + (up - 6) * (up - 6) < 32) return true;
        return who switch
        {
            0 => up is >= 9 and < 11 && Abs(dx) < 8.5f || up is >= 10 and < 15.5f && Abs(dx) < 5.5f - Max(0, up - 13), // bowler
            1 => up is >= 9 and < 11 && Abs(dx) < 8 || up is >= 10 and < 22 && Abs(dx) < 4.8f, // top hat
            2 => up is >= 6 and < 14 && Abs(dx) < 7 - (up - 6) * .5f, // cloche
            // a wide brim and a feather
            3 => up is >= 9 and < 11.5f && Abs(dx + 1) < 14 - (up - 9) * 2 || up is >= 10 and < 15 && Abs(dx) < 6 || up is >= 12 and < 23 && Abs(dx - 5 - (up - 12) * .5f) < 1.8f,
            _ => dx * dx + (up - 12) * (up - 12) < 9, // hair in a bun
        };
    }

    /// <summary>The two rows of passengers who stand in the sea: where each stands, how high his chin is, and which of six he is.</summary>
    static readonly (int X, int Chin, int Who)[] Near = Crowd(17, 34, 12, seed: 1), Far = Crowd(18, 52, 11, seed: 2);

    /// <summary>Returns a row of passengers, no two neighbours alike.</summary>
    /// <param name="more">how many pixels higher than `chin` a chin may be</param>
    static (int, int, int)[] Crowd(int count, int chin, int more, int seed)
    {
        List<(int, int, int)> crowd = [];
        for (int i = 0; i < count; i++)
            if (Surface.Hash(i, seed, 7) > .16f)
                crowd.Add((i * 512 / count + (int)(12 * Surface.Hash(i, seed, 3)), chin + (int)(more * Surface.Hash(i, seed, 4)), i * (seed == 1 ? 5 : 7) % 6));
        return [.. crowd];
    }

    /// <summary>Paints the sea that stands beside the deck like a wall, with a crowd in it.</summary>
    static Texel StandingSea(int x, int up)
    {
        if (up < 25 && Rail(x, up) is { Ramp: not null } rail) return rail;
        float wave = 2.2f * Sin((x + up * .5f) * 2 * PI / 64) + 1.4f * Sin(x * 2 * PI / 32 + up * .2f),
            at = up + wave;
        foreach (var (middle, chin, who) in Near)
            if (IsPassenger((x - middle + 768) % 512 - 256, up - chin, who)) return new(Abyss, (up - chin) switch { > 4 => .27f, > -8 => .22f, _ => .14f }, Height: 0, Glow: .1f);
        foreach (var (middle, chin, who) in Far)
            if (IsPassenger((x - middle + 768) % 512 - 256, up - chin, who)) return new(Dawn, up > chin ? .38f : .42f, Height: 0, Glow: .35f);
        float shaft = Sin((x + up * .35f) * 2 * PI / 42.67f) + Sin((x + up * .35f) * 2 * PI / 25.6f + 1) > 1.15f && up < 118 ? .08f : 0;
        if (at < 40) return new(Dawn, .82f, Height: 0, Glow: .7f);
        if (at < 54) return new(Dawn, .70f + shaft, Height: 0, Glow: .65f);
        if (at < 67) return new(Dawn, .60f + shaft, Height: 0, Glow: .6f);
        if (at < 79) return new(Dawn, .49f + shaft, Height: 0, Glow: .55f);
        if (at < 88) return new(Abyss, .58f + shaft, Height: 0, Glow: .5f);
        if (at < 98) return new(Abyss, .49f + shaft, Height: 0, Glow: .4f);
        if (at < 109) return new(Abyss, .40f + shaft, Height: 0, Glow: .3f);
        if (at < 121) return new(Abyss, .30f + shaft * .5f, Height: 0, Glow: .2f);
        return new(Abyss, at < 130 ? .20f : .10f);
    }

    /// <summary>Paints the eyes of the passengers in the sea.</summary>
    static Texel SeaEyes(int x, int up)
    {
        foreach (var (middle, chin, who) in Near)
            if (up - chin is 6 or 7 && Abs((x - middle + 768) % 512 - 256) is 2 or 3) return new(Palette.Jade, up - chin == 6 ? .98f : .80f, Height: 0, Glow: 1);
        foreach (var (middle, chin, who) in Far)
            if (up - chin == 6 && Abs((x - middle + 768) % 512 - 256) == 2 && !Near.Any(it => IsPassenger((x - it.X + 768) % 512 - 256, up - it.Chin, it.Who)))
                return new(Palette.Jade, .80f, Height: 0, Glow: 1);
        return default;
    }

    /// <summary>Paints the rail, white with a teak top.</summary>
    static Texel Rail(int x, int up)
    {
        int post = x % 32;
        if (up is >= 22 and < 25) return new(Palette.Leather, up switch { 24 => .60f, 23 => .46f, _ => .24f }, Height: 1);
        if (post is >= 14 and < 17) return new(Palette.Bone, post == 14 ? .52f : .32f, Height: 1);
        if (up is 8 or 9 or 15 or 16) return new(Palette.Bone, up is 9 or 16 ? .50f : .26f, Height: 1);
        return up < 4 ? new(Palette.Bone, up == 3 ? .48f : .26f - .05f * (3 - up), Height: 1) : default;
    }

    /// <summary>The stones of the wall: where each begins at the foot, how far it leans, and how wide the gap to its left is.</summary>
    static readonly (int At, int Lean, float Gap)[] Stones = [(4, 13, 7), (46, -8, 1), (86, -15, 5), (128, 17, 1), (154, 6, 9), (203, -12, 1.5f), (232, 9, 3)];

    /// <summary>Paints slabs that lean side by side, with light behind them.</summary>
    static Texel Leaning(int x, int up)
    {
        float left = 999, right = 999, gap = 0;
        int stone = 0;
        for (int i = 0; i < Stones.Length; i++)
        {
            float d = (x - Stones[i].At - Stones[i].Lean * up / 72f + 3 * Wide) % Wide;
            if (d < left)
            {
                left = d;
                stone = i;
                gap = Max(.9f, Stones[i].Gap * (1 - up / 84f));
            }
            right = Min(right, Wide - d);
        }
        float light = Max(0, 1 - up / 92f);
        if (left < gap)
        {
            if (light < .12f) return new(Abyss, .03f);
            return left < 1 ? new(Dawn, .22f, Height: 0, Glow: .2f) : new(Dawn, .34f + .46f * light, Height: 0, .25f + .5f * light);
        }
        if (left < gap + 3) return new(gap > 1.2f ? Dawn : Abyss, gap > 1.2f ? .20f + .18f * light : .38f, Height: 1.2f); // the side of the stone, and light on it
        if (right < 1.4f) return new(Abyss, .08f);
        int crack = 40 + stone * 17 % 26;
        float sag = 2 * Sin(left * .12f + stone);
        if (Abs(up - crack - sag) < .6f || Abs(up - crack - 46 - sag) < .6f) return new(Abyss, .12f);
        float inner = left - gap - 17, rise = up - 26 - 11 * (stone % 2), turn = Atan2(rise, inner), far = Sqrt(inner * inner + rise * rise);
        if (stone % 3 == 1 && far < 10 && (far * .34f - turn * .318f + 9) % 2 < .6f) return new(Abyss, .20f, Height: -.8f); // a carved spiral
        float weed = 3 + 26 * Surface.Hash(x / 4, 3, 110) * Surface.Hash(x / 16, 4, 111);
        if (up < weed && Surface.Hash(x / 4, 6, 112) > .5f && x % 4 < 2 + (up < weed * .5f ? 1 : 0)) return new(Palette.Moss, x % 4 == 0 ? .28f : .18f, Height: 1.2f);
        return new(Abyss, .25f + .08f * Surface.Hash(stone, 8) + .04f * light + (up > crack + sag ? .03f : 0) + (Surface.Noise(x, up, 9, 9) > .68f ? -.05f : 0), Height: .6f);
    }

    /// <summary>Paints the walls below decks: ivory boards over teak panels, and a picture that hangs askew.</summary>
    static Texel Saloon(int x, int up)
    {
        int panel = x % 64, board = x % 16;
        float dark = Math.Clamp((up - 44) / 60f, 0, 1) * .30f, lean = .06f * (x % 128 - 64);
        if (up < 4) return new(Palette.Leather, up == 3 ? .46f : .14f, Height: 1);
        if (up < 26)
        {
            int edge = Math.Min(Math.Min(panel, 63 - panel), Math.Min(up - 4, 25 - up));
            if (edge < 2) return new(Palette.Leather, .16f);
            if (edge == 4) return new(Palette.Leather, up > 14 ? .44f : .16f, Height: 1);
            return new(Palette.Leather, .29f + (Surface.Drift(x, up * 4 % 128, 16, 5) > .66f ? -.04f : 0), edge < 4 ? 0 : 1);
        }
        if (up < 30) return new(Palette.Gold, up switch { 29 => .50f, 26 => .14f, _ => .34f }, Height: 1);
        float crack = Abs(x - 150 - (up - 30) * .22f - 5 * Abs(up % 18 / 9f - 1) * (up / 18 % 2 == 0 ? 1 : -1)),
            gape = (76 - up) * .09f; // where the ship leans on a slab
        if (crack < gape) return new(Dawn, .86f - dark, Height: 0, Glow: .7f);
        if (up < 78 && crack < gape + 2) return new(Palette.Bone, .08f);
        if (Abs(up - 66 - lean) < 1) return new(Palette.Gold, .34f - dark);
        if (board == 0) return new(Palette.Bone, .14f);
        float weed = 32 + 22 * Surface.Hash(x / 3, 3, 210) * Surface.Hash(x / 24, 4, 211);
        if (up < weed && Surface.Hash(x / 3, 6, 212) > .6f && x % 3 < 2) return new(Abyss, x % 3 == 0 ? .44f : .30f, Height: 1);
        return new(Palette.Bone, .33f - dark * .8f + (Surface.Hash(x / 16, 9) > .6f ? .03f : 0) - (Surface.Drift(x, up * 2 % 128, 32, 8) > .64f ? .05f : 0), board == 1 ? 1 : .5f);
    }

    /// <summary>Paints white tiles, with a band of waves.</summary>
    static Texel BathWall(int x, int up)
    {
        float dark = Math.Clamp((up - 40) / 60f, 0, 1) * .30f;
        int row = up / 8, u = (x + row % 2 * 6) % 12;
        if (up < 5) return new(Abyss, up == 4 ? .48f : .16f, Height: 1);
        if (up is > 35 and < 52)
        {
            if (up is 36 or 51) return new(Palette.Gold, .30f);
            float wave = 42 + 4 * Sin(x * 2 * PI / 32) + (x % 32 > 24 ? 3 : 0);
            if (up < wave) return new(Abyss, .40f - dark * .6f, Height: 1);
            return up < wave + 2 ? new(Palette.Bone, .60f) : new(Dawn, .42f - dark, Height: .5f);
        }
        float weed = 6 + 24 * Surface.Hash(x / 4, 3, 130) * Surface.Hash(x / 16, 4, 131);
        if (up < weed && Surface.Hash(x / 4, 6, 132) > .55f && x % 4 < 2) return new(Abyss, x % 4 == 0 ? .46f : .32f, Height: 1);
        if (u == 0 || up % 8 == 0) return new(Abyss, .24f - dark * .5f);
        if (Surface.Hash(x / 12, row, 14) > .95f) return new(Abyss, .08f, Height: -1);
        return new(Surface.Hash((x + row % 2 * 6) / 12, row, 15) > .88f ? Abyss : Palette.Stone, .46f - dark + .04f * Surface.Hash((x + row % 2 * 6) / 12, row, 16),
            u == 1 ? 1.4f : .8f);
    }

    const int Top = Edges.TopWidth;

    /// <summary>Paints the broken edge of the slabs.</summary>
    static Texel Brink(int beyond, int along)
    {
        along %= 32;
        bool isFirst = along < 19;
        int far = beyond - (isFirst ? 0 : 2);
        if (far < 0) return new(Abyss, .04f);
        if (along is 0 or 19) return new(Abyss, .06f);
        return far switch { 0 => new(Abyss, .46f, 1), 1 => new(Abyss, .34f, 1), < 8 => new(Abyss, isFirst ? .30f : .25f, 1), < 11 => new(Abyss, .20f), _ => new(Abyss, .08f) };
    }

    /// <summary>Draws the edge of a deck: a teak rail, seen from above, and the sea behind it.</summary>
    static IEnumerable<(string, Sprite)> Bulwarks() =>
    [
        ("promenade_far", Edge(32, Top, (x, y) => Bulwark(Top + y))), ("promenade_near", Edge(32, Top, (x, y) => Bulwark(y))),
        ("promenade_left", Edge(Top, 32, (x, y) => Bulwark(Top - 1 - x))), ("promenade_right", Edge(Top, 32, (x, y) => Bulwark(x))),
        ("promenade_near_left", Edge(Top, Top, (x, y) => Bulwark(Math.Max(Top - 1 - x, y)))), ("promenade_near_right", Edge(Top, Top, (x, y) => Bulwark(Math.Max(x, y)))),
        ("promenade_far_left", Edge(Top, Top, (x, y) => Bulwark(Top + y))), ("promenade_far_right", Edge(Top, Top, (x, y) => Bulwark(Top + y))),
        ("promenade_sill", Edge(64, 11, (x, y) => new(Palette.Leather, y switch { 0 => .62f, > 8 => .16f, _ => x % 8 == 0 ? .24f : .40f }, Height: 1))),
    ];

    static Sprite Edge(int w, int h, Func<int, int, Texel> texel) => Surface.Paint(w, h, Surface.Flat, texel).PivotAt(0, h);

    static Texel Bulwark(int beyond) => beyond switch
    {
        < 0 => new(Palette.Bone, .2f),
        0 => new(Palette.Bone, .10f),
        1 => new(Palette.Bone, .44f, Height: 1),
        2 => new(Palette.Bone, .26f),
        3 => new(Palette.Leather, .20f, Height: 1),
        4 => new(Palette.Leather, .62f, Height: 2),
        5 or 6 => new(Palette.Leather, .46f, Height: 2),
        7 => new(Palette.Leather, .26f, Height: 1),
        8 => new(Abyss, .04f),
        9 or 10 => new(Dawn, .44f, Height: 0, Glow: .25f),
        11 or 12 => new(Dawn, .30f, Height: 0, Glow: .12f),
        < Top => new(Abyss, .12f),
        _ => new(Abyss, beyond < Top + 8 ? .04f : .08f),
    };
}
