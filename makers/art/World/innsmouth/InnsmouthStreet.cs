namespace Art.World;

/// <summary>Innsmouth's streets: planks over black water, cobbles behind them, and a row of fronts with the fog behind their roofs.</summary>
public static partial class InnsmouthStreet
{
    /// <summary>The colours of wood that has been in the sea, and of the sea itself.</summary>
    public static readonly Ramp Drift = new("drift", "#11141a #24282b #403f3c #625a4b #8d7d61 #c2b28a"), Sea = new("sea", "#05090f #0a1720 #10262e #1b3f45 #3f7f78 #9fe0c8"),
        Fog = new("fog", "#0b1319 #16252b #2a3f43 #4b655f #7f988b #b9cabb");

    const int Tiles = 20, Width = Tiles * 32, RoofHeight = 104;

    enum Roof { Eaves, Gable, None }
    enum Pane { Dark, Lit, Watched, Boarded, Shop, Round }

    /// <summary>A house: from where to where, in tiles, its paint, its roof and how high that rises in pixels.</summary>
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
        ("street", Street()), ("quay_row", Row()),
        .. Waterfront(), .. Indoors(), .. Litter(),
    ];

    static Sprite Street()
    {
        var s = new Sprite(Width, RoofHeight + Workshop.WallHeight);
        s.Draw(Surface.Paint(Width, RoofHeight, Vector3.Normalize(new(0, .35f, .8f)), (x, y) => Above(x, RoofHeight - 1 - y)), 0, 0);
        s.Draw(Surface.Paint(Width, Workshop.WallHeight, Surface.Upright, Front), 0, RoofHeight);
        return Workshop.FadeUp(s, rows: 52);
    }

    /// <summary>Draws the same houses without the sky, for a row that has another behind it.</summary>
    static Sprite Row()
    {
        var s = new Sprite(Width, RoofHeight + Workshop.WallHeight);
        s.Draw(Surface.Paint(Width, RoofHeight, Vector3.Normalize(new(0, .35f, .8f)), (x, y) => Above(x, RoofHeight - 1 - y, isClear: true)), 0, 0);
        s.Draw(Surface.Paint(Width, Workshop.WallHeight, Surface.Upright, Front), 0, RoofHeight);
        return s;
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
        if (y >= 66) return (x + 5) % 32 < 9 ? new(Drift, .26f - .03f * (y - 66) * .4f, Height: 1) : new(Palette.Night, .04f); // it stands on posts
        if (y >= 61) return new(Drift, y == 61 ? .50f : .34f, Height: 1.4f);
        if (u < 5 || u >= w - 5) return new(Drift, (u is 0 or 1 || u == w - 5 ? .52f : .40f) + eaves, u is 0 or 4 || u == w - 1 ? .3f : 1.4f);
        if (u is 5 or 6) return new(Palette.Night, .06f);
        return Boards(house, x, y, eaves);
    }

    /// <summary>Paints clapboards with flaking paint.</summary>
    static Texel Boards(House house, int x, int y, float dark)
    {
        int line = y + 600, board = line / 7, iv = line % 7, piece = (x + board * 61) % Width / 80;
        float damp = y > 40 ? -.004f * (y - 40) : 0, tint = .05f * (Surface.Hash(board, piece, 9) - .5f);
        if (iv == 6) return new(Palette.Night, .05f);
        if ((x + board * 61) % 80 == 0) return new(Palette.Night, .08f);
        bool bare = Surface.Noise(x, y * 1.6f + 200, 11, 15) + (y > 46 ? .012f * (y - 46) : 0) > .70f;
        if (y > 50 && Surface.Noise(x, 3, 5, 8) * 11 > 62 - y + 4) return new(Palette.Moss, .20f + (iv < 2 ? .05f : 0), Height: .6f);
        return new(bare ? Drift : house.Paint, (bare ? .33f : house.Shade) + tint + dark + damp + (iv switch { 0 => .05f, > 4 => -.04f, _ => 0 }), 1.2f - .12f * iv);
    }

    static Texel Window(int u, int v, Pane what)
    {
        int w = what == Pane.Shop ? 66 : 24, h = what == Pane.Shop ? 32 : 28;
        if (u < -2 || v < -2 || u >= w + 2 || v >= h + 3) return default;
        if (v >= h) return v == h + 2 ? new(Palette.Night, .04f) : new(Drift, .62f, Height: 2); // the sill
        if (u < 0 || u >= w || v < 0) return new(Drift, v < 0 ? .56f : .46f, Height: 1.6f);
        if (what == Pane.Boarded)
        {
            int slat = (v + u / 7) / 7, iv = (v + u / 7) % 7;
            return iv == 0 ? new(Palette.Night, .02f) : u is 3 or 20 && iv == 3 ? new(Palette.Steel, .5f) : new(Drift, .34f + .1f * Surface.Hash(slat, 3, 5), Height: 1);
        }
        int pane = what == Pane.Shop ? 11 : 12, row = what == Pane.Shop ? 16 : 14;
        if (u % pane == pane - 1 && u < w - 2 || v % row == row - 1 && v < h - 2) return new(Drift, .22f, Height: 1);
        if (what == Pane.Dark)
        {
            bool gleam = (u + v) % 24 is > 13 and < 17;
            return new(Sea, gleam ? .52f : .28f - .004f * v, Height: 0, gleam ? .2f : 0);
        }
        float warm = .62f + .10f * (v / (float)h);
        if (what == Pane.Watched) // the shadow of a man with a hat
        {
            int dx = Math.Abs(u - 12);
            if (v is >= 9 and < 12 && dx < 5 || v == 12 && dx < 9 || v is > 12 and < 20 && dx < 4 || v >= 20 && dx < 5 + (v - 20)) return new(Palette.Leather, .05f, 0, Glow: .3f);
        }
        if (what == Pane.Shop)
        {
            if (v < 3 || v > 27) return new(Palette.Gold, .30f, Height: 0, Glow: .4f);
            int hook = u % 16, fish = 6 + (int)(7 * Surface.Hash(u / 16, 4, 3));
            if (hook == 7 && v < fish || Abs(hook - 7) < 3 - Abs(v - fish - 4) / 2 && v < fish + 9) return new(Palette.Leather, .10f, Height: 0, Glow: .3f);
        }
        return new(Palette.Gold, warm, Height: 0, Glow: .82f);
    }

    /// <summary>Paints the gap between two houses: planks that go down to the water, and fog.</summary>
    static Texel Alley(int u, int y)
    {
        int side = Math.Min(u, 31 - u);
        if (side < 3 + (72 - y) / 18) return new(Palette.Night, .05f);
        if (y > 50) return (y + u / 9) % 5 == 0 ? new(Palette.Night, .06f) : new(Drift, .14f + .006f * (y - 50), Height: .6f);
        return new(Fog, .46f - .004f * y + (Surface.Noise(u, y, 9, 3) > .6f ? .06f : 0), Height: 0, Glow: .16f);
    }

    /// <summary>Paints the roofs and what is behind them; up is how high above the walls.</summary>
    static Texel Above(int x, int up, bool isClear = false)
    {
        x = (x + Width) % Width;
        var house = At(x);
        int u = x - house.From * 32, w = (house.To - house.From) * 32;
        if (house.Chimney >= 0 && Abs(u - house.Chimney) < 9 && up > 12)
        {
            int top = house.Rise + 17, cx = u - house.Chimney;
            if (up < top && Abs(cx) < 7 || up >= top - 3 && up < top + 1)
                return (up % 5 == 0 || (cx + 40 + up / 5 * 4) % 8 == 0) && up < top - 3 ? new(Palette.Night, .06f) : new(Palette.Leather, cx < -3 ? .36f : .24f, Height: 1);
        }
        if (house.Roof == Roof.Gable)
        {
            float middle = (w - 1) / 2f, off = Abs(u - middle), line = house.Rise * (1 - off / (middle + 4)) + 4;
            if (up < line - 7)
            {
                float wx = u - middle, wy = up - house.Rise * .36f, eye = Sqrt(wx * wx + wy * wy);
                if (eye < 11)
                    return eye > 8.4f ? new(Drift, .56f, Height: 2) : Abs(wx) < 1 || Abs(wy) < 1 ? new(Drift, .2f) : house.From == 5 ? new(Palette.Eerie, .44f + .02f * wy, 0, .75f)
                        : new(Sea, .32f);
                return up > line - 11 ? new(Palette.Night, .05f) : Boards(house, x, -up, -.02f);
            }
            if (up < line) return up > line - 2 ? new(Fog, .56f, Height: 1) : new(Drift, .34f, Height: 1);
            return isClear ? default : Sky(x, up);
        }
        if (house.Roof == Roof.Eaves)
        {
            float ridge = house.Rise - 6 * Sin(PI * u / w) + 1.5f * Sin(u * .11f);
            if (house.Dormer >= 0 && Abs(u - house.Dormer) < 22)
            {
                int dx = u - house.Dormer, gable = 38 - Math.Abs(dx);
                if (up >= 6 && up < gable + 2 && Abs(dx) < 20)
                {
                    if (up >= gable - 3 || up > 21 && Abs(dx) > 15) return up >= gable ? new(Fog, .5f, Height: 1) : new(Drift, .30f, Height: 1);
                    if (Abs(dx) < 8 && up is > 8 and < 25)
                        return Abs(dx) == 7 || up is 9 or 24 ? new(Drift, .5f, Height: 1) : dx == 0 || up == 17 ? new(Drift, .2f) : new(Palette.Gold, .56f, Height: 0, Glow: .75f);
                    if (Abs(dx) < 16) return Boards(house, x, -up, -.04f);
                }
            }
            if (up < ridge)
            {
                if (up < 4) return new(Drift, up switch { 3 => .52f, 0 => .10f, _ => .36f }, Height: 1.4f);
                if (u < 3 || u > w - 4) return new(Drift, .38f - .002f * up, Height: 1.2f);
                int course = up / 6, iv = up % 6, tile = (x + course * 5) / 9;
                if (house.Hole >= 0 && Sqrt((u - house.Hole) * (u - house.Hole) * .5f + (up - 19) * (up - 19)) < 10 + 3 * Surface.Hash(tile, course, 2))
                    return u % 11 < 3 ? new(Drift, .18f, Height: 1) : new(Palette.Night, .02f);
                if (up > ridge - 3) return new(Fog, .50f, Height: 1);
                bool moss = Surface.Noise(x, up * 1.3f, 17, 6) > .66f, lost = Surface.Hash(tile, course, 4) > .955f;
                float shade = .33f + .07f * Surface.Hash(tile, course, 5) - .0018f * up;
                if (iv == 5 || (x + course * 5) % 9 == 0 && iv > 1) return new(Palette.Night, .07f);
                return lost ? new(Palette.Night, .08f) : moss ? new(Palette.Moss, .17f + (iv == 0 ? .05f : 0), .8f) : new(Fog, shade + (iv == 0 ? .07f : 0), 1.2f - .15f * iv);
            }
        }
        return isClear ? default : Sky(x, up);
    }

    /// <summary>Paints sea fog, brighter than what stands before it: further roofs, masts, and a steeple.</summary>
    static Texel Sky(int x, int up)
    {
        float far = 25 + 15 * Surface.Hash(x / 40, 3, 21) - Abs(x % 40 - 20) * (Surface.Hash(x / 40, 5, 22) > .4f ? .8f : .1f);
        int tower = Math.Abs(x - 272);
        if (tower < 7 && up < 74 || tower < 7 - (up - 74) / 4 && up >= 74 && up < 100)
            return tower < 3 && up is > 56 and < 64 ? new(Palette.Eerie, .50f, Height: 0, Glow: .8f) : new(Fog, .22f, Height: 0, Glow: .3f);
        if (up < far) return up is > 20 and < 24 && x % 40 is > 17 and < 21 && Surface.Hash(x / 40, 9, 4) > .5f ? new(Palette.Gold, .5f, Height: 0, .8f) : new(Fog, .27f, 0, .3f);
        foreach (int mast in (int[])[18, 250, 296, 438, 586])
            if (Abs(x - mast) < 1 && up < 82 || up is 60 or 61 && Abs(x - mast) < 12 || up < 80 && up > 24 && Abs(Abs(x - mast) - (82 - up) / 3f) < .6f)
                return new(Fog, .24f, Height: 0, Glow: .2f);
        float bank = up + 11 * Surface.Noise(x, up * 2, 40, 7) + 6 * Surface.Noise(x, up * 2, 14, 8);
        return new(Fog, Math.Clamp(.98f - .0080f * bank, .26f, .72f), Height: 0, Glow: .72f);
    }

    /// <summary>Draws the nearer edge of a quay: a beam, and the piles below it.</summary>
    public static Sprite OnPiles(Sprite beam)
    {
        var piles = Piles();
        var all = new Sprite(piles.W, beam.H + piles.H, 0, beam.H);
        for (int x = 0; x < all.W; x += beam.W) all.Draw(beam, x, beam.H);
        all.Draw(piles, 0, beam.H);
        return all;
    }

    /// <summary>Draws the posts under a quay, with a skirt of weed and shells, and the water around them.</summary>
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
                if (grown && Surface.Hash(x / 2, y / 2, 5) > .80f) return new(Palette.Bone, .54f, Height: 2);
                return grown ? new(Palette.Moss, .32f - .022f * iu, Height: 1) : new(Drift, .62f - .04f * (iu + 5) - (y < 7 ? .16f : 0), 1 - Abs(iu) * .2f);
            }
            float ring = Sqrt(iu * iu * .16f + (y - reach) * (y - reach) * .9f);
            if (ring is > 3f and < 4.1f && y > reach - 3) return new(Sea, .84f, Height: 0, Glow: .35f);
            if (Abs(y - 12 - (pile % 2 == 0 ? iu + 16 : 16 - iu) * .55f) < 2.2f) return new(Drift, .28f, Height: 1);
            return y < 30 ? new(Sea, y < 12 ? .02f : .10f) : default;
        });
        for (int i = 0; i < s.W * s.H; i++) // the shadow under the boards ends softly in the water
            if (i / s.W is >= 16 and < 30 && s.Colour[i] == Sea.Soft(.10f)) s.Colour[i] = s.Colour[i].WithAlpha(255 - (i / s.W - 15) * 16);
        return s;
    }

    public static Sprite Flat(int w, int h, Action<Sprite> draw)
    {
        var s = new Sprite(w, h, w / 2, h / 2);
        draw(s);
        return s;
    }

    public static void Dot(Sprite s, float x, float y, Ramp ramp, float shade, float glow = 0) =>
        s.Set((int)Floor(x + .5f), (int)Floor(y + .5f), ramp.Soft(shade), Sprite.PackLight(Surface.Flat, glow));

    /// <summary>Paints the beam along the edge of the quay: squared, bolted, and worn by ropes.</summary>
    public static Texel Beam(int far, int along)
    {
        int u = along == Edges.Corner ? 20 : along % 32;
        if (far >= 14) return new(Palette.Night, .03f);
        if (far == 13) return new(Drift, .16f);
        if (far < 1) return new(Drift, .66f, Height: 1);
        if (far is >= 5 and < 9 && u is >= 4 and < 8) return new(Palette.Steel, far == 5 || u == 4 ? .46f : .24f, Height: 2); // a bolt
        return new(Drift, (far < 3 ? .54f : .44f - .012f * far) - (far is 3 or 10 && u > 12 ? .05f : 0), Height: 1);
    }
}
