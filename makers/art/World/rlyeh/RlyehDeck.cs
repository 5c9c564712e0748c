namespace Art.World;

/// <summary>Things on the ship's decks, what is seen beyond them, and the steward.</summary>
public static partial class RlyehThings
{
    static (string, Sprite)[] Deck() =>
    [
        ("dawn_gap", DawnGap(62)), ("dawn_gap_wide", DawnGap(150)), ("sunken_liner", SunkenLiner()), ("sea_shoal", Shoal()), ("deck_skylight", Skylight()),
        ("deck_prism", Prism()), ("shuffleboard", Shuffleboard()),
        ("litter_cup", Litter(0)), ("litter_star", Litter(1)), ("litter_shell", Litter(2)), ("litter_fork", Litter(3)), ("litter_hat", Litter(4)), ("litter_menu", Litter(5)),
        ("weed_drift", WeedDrift(1)), ("weed_drift2", WeedDrift(7)),
        ("clockwork_duck", Duck()), ("rising_trunk", Trunk(late: false)), ("rising_trunk_late", Trunk(late: true)), ("trunk_berth", TrunkBerth()), ("stone_finger", Finger(false)),
        ("stone_finger_down", Finger(down: true)), ("stone_finger_folded", FoldedFinger()), ("finger_shadow", FingerShadow(isThumb: false)), ("thumb_shadow", FingerShadow(true)),
        ("star_cot", StarCot(isEmpty: false)), ("star_cot_empty", StarCot(isEmpty: true)), ("steward", Steward()), ("steward_asleep", StewardAsleep()),
        ("whale_shadow", WhaleShadow()),
    ];

    /// <summary>Draws the marks on the deck where luggage stands.</summary>
    static Sprite TrunkBerth() => Surface.Paint(68, 40, Surface.Flat, (x, y) =>
    {
        float u = Abs(x - 33.5f), v = Abs(y - 19.5f), arrow = Abs(u - 8);
        bool isCorner = u < 32 && v < 18 && (u > 30 && v > 9 || v > 16 && u > 20);
        bool isSign = y switch { > 8 and < 16 => arrow < (y - 8) * .8f, >= 16 and < 25 => arrow < 1.6f, _ => y is 27 or 28 && u < 15 };
        return (isCorner || isSign) && Surface.Noise(x, y, 5, 31) < .74f ? new(Palette.Bone, isCorner ? .46f : .56f) : default;
    }).Centred();

    /// <summary>Draws a gap in a wall, through which one sees a city, hills and the sun.</summary>
    static Sprite DawnGap(int w)
    {
        const int H = 124;
        return Surface.Paint(w, H, Surface.Upright, (x, y) =>
        {
            int up = H - 1 - y;
            float left = 5 + up * w * .0042f, right = w - 9 - up * w * .0036f;
            if (x < left - 5 || x > right + 8 || right < left) return default;
            if (x < left) return new(Abyss, x < left - 2 ? .50f : .36f, Height: 1.5f);
            if (x > right) return x > right + 6 ? new(Abyss, .10f) : new(Dawn, .30f - .0015f * up, Height: .5f, Glow: .15f); // the side of the next stone
            float u = (x - w * .5f) / w;
            // hills, in the shape of a person who lies on his side
            foreach (var (at, wide, high) in ((float, float, float)[])[(-.33f, .085f, 15), (-.19f, .17f, 23), (.03f, .20f, 14), (.20f, .15f, 19), (.38f, .14f, 8)])
                if (up < high * Sqrt(Max(0, 1 - (u - at) * (u - at) / (wide * wide)))) return new(Dawn, up < 7 ? .20f : .25f, Height: 0, Glow: .15f);
            if (Tower(u, up) is { Ramp: not null } tower) return tower;
            float sun = Sqrt((x - w * .56f) * (x - w * .56f) + (up - 34f) * (up - 34f)), far = up + 2 * Sin(x * .16f);
            if (sun < 15) return new(Dawn, .98f, Height: 0, Glow: .9f);
            float sky = far switch { < 30 => .78f, < 54 => .66f, < 78 => .54f, _ => .40f };
            return new(Dawn, sun < 21 ? .84f : sky, Height: 0, far < 54 ? .7f : .5f);
        }).Centred();
    }

    /// <summary>Paints the towers of the city, which lean, with a lit window on each floor.</summary>
    static Texel Tower(float u, int up)
    {
        Texel tower = default;
        foreach (var (at, wide, high, lean) in ((float, float, int, float)[])[(-.30f, .050f, 34, .0012f), (-.14f, .058f, 78, .0007f), (.02f, .040f, 50, -.0010f),
            (.13f, .062f, 62, -.0006f), (.29f, .050f, 30, -.0016f)])
        {
            float half = wide * (1 - .25f * up / high);
            if (up % 17 < 2) half = wide * 1.22f; // a ledge
            if (up > high - 9) half = wide * ((high - up) / 9f); // the roof
            float beside = Abs(u - at - lean * up);
            if (up >= high || beside >= half) continue;
            bool isWindow = up % 17 == 9 && beside < .012f;
            tower = isWindow ? new(Palette.Gold, .74f, Height: 0, Glow: 1) : new(Dawn, up < 26 ? .46f : .38f, Height: 0, Glow: .4f);
        }
        return tower;
    }

    /// <summary>Draws a ship that hangs overhead, upside down.</summary>
    static Sprite SunkenLiner()
    {
        const int W = 224, H = 54;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float v = y - x * .06f; // the ship leans towards its stern
            bool hull = v is >= 0 and < 17 && x > 6 + v * 1.1f && x < W - 8 - v * .6f,
                house = v is >= 17 and < 25 && x is > 54 and < 172,
                bridge = v is >= 25 and < 31 && x is > 70 and < 104;
            bool funnel = v is >= 25 and < 41 && (x - v * .2f) % 30 is > 4 and < 14 && x is > 76 and < 168,
                mast = v is >= 17 and < 44 && (Abs(x - 34 - v * .1f) < 1 || Abs(x - 196 - v * .1f) < 1);
            if (!(hull || house || bridge || funnel || mast)) return default;
            bool isPorthole = hull && (int)v == 11 && x % 6 < 2 && x is > 34 and < 196 && Surface.Hash(x / 6, 3) > .3f,
                isWindow = house && (int)v == 20 && x % 5 < 2 && Surface.Hash(x / 5, 4) > .25f;
            if (isPorthole || isWindow) return new(Palette.Gold, .72f, Height: 0, Glow: 1);
            if (hull) return new(Abyss, v switch { < 2 => .42f, < 6 => .16f, _ => .10f }, Height: 0, Glow: .1f);
            return new(Abyss, funnel && v is > 34 and < 38 ? .30f : .14f, Height: 0, Glow: .1f);
        }).Centred();
    }

    static Sprite Shoal()
    {
        return Surface.Paint(120, 40, Surface.Upright, (x, y) =>
        {
            for (int i = 0; i < 17; i++)
            {
                float dx = x - 8 - 104 * Surface.Hash(i, 1), dy = y - 5 - 30 * Surface.Hash(i, 2);
                if (Abs(dx) < 4 && Abs(dy) < 1.8f - Abs(dx) * .4f || dx is >= 3 and < 6 && Abs(dy) < dx - 2.4f) return new(Abyss, dy < 0 ? .78f : .22f, Height: 0, Glow: .2f);
            }
            return default;
        }).Centred();
    }

    /// <summary>Draws a lit skylight in the deck.</summary>
    static Sprite Skylight()
    {
        const int W = 92, H = 50;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y));
            if (edge < 0) return default;
            if (edge < 5) return new(Palette.Leather, edge switch { 4 => .16f, 0 => .24f, _ => .42f }, edge is 1 or 2 or 3 ? 2 : 0);
            int u = (x - 5) % 21, v = (y - 5) % 20;
            if (u is 0 or 20 || v is 0 or 19) return new(Palette.Gold, u == 0 || v == 0 ? .44f : .26f, Height: 2);
            float dx = x - 45.5f, dy = (y - 24.5f) * 1.5f, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 6; // a chandelier, from above
            if (far is > 16 and < 20 && Abs(turn % 1 - .5f) < .22f) return new(Palette.Flame, .86f, Height: 0, Glow: 1);
            if (far is > 15 and < 17 or < 4 || far < 16 && Abs(turn % 3 - 1.5f) * far < 3) return new(Palette.Gold, .30f, Height: 0, Glow: .3f);
            if (far is > 12 and < 25) return new(Palette.Gold, .60f, Height: 0, Glow: .6f);
            return new(Palette.Gold, (x + y) % 21 < 2 ? .56f : .38f + .12f * Surface.Noise(x, y, 14, 3), Height: 0, Glow: .5f);
        }).Centred();
    }

    /// <summary>Draws a lens of glass in the deck, with light from below.</summary>
    static Sprite Prism()
    {
        return Surface.Paint(15, 11, Surface.Flat, (x, y) =>
        {
            float dx = (x - 7) / 7f, dy = (y - 5) / 5f, d = Sqrt(dx * dx + dy * dy);
            if (d > 1.04f) return default;
            return d > .74f ? new(Palette.Gold, dy < 0 ? .34f : .20f, Height: 1.5f) : new(Dawn, d < .35f ? .82f : .62f, Height: 0, Glow: .6f);
        }).Centred();
    }

    static Sprite Shuffleboard()
    {
        const int W = 150, H = 64;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            foreach (var (at, down, ramp) in ((int, int, Ramp)[])[(66, 41, Palette.Blood), (138, 25, Abyss), (126, 44, Palette.Blood)])
            {
                float disc = Sqrt((x - at) * (x - at) + (y - down) * (y - down) * 1.5f);
                if (disc < 7) return new(ramp, disc < 4 ? .40f : .56f, disc < 6 ? 2 : 0);
            }
            if (Surface.Noise(x, y, 6, 4) > .78f || Surface.Hash(x, y, 3) > .92f) return default;
            float half = 30 - x * .20f, d = Abs(y - 31.5f);
            if (x < 118 && Abs(d - half) < .8f || x is 0 or 1 or 26 or 62 or 98 or 117 && d < half || x is > 26 and < 98 && d < .8f) return new(Palette.Bone, .42f);
            foreach (var (number, at, down) in ((int, int, int)[])[(1, 7, 26), (3, 15, 26), (7, 40, 14), (8, 40, 38), (8, 76, 17), (1, 73, 37), (3, 80, 37), (9, 105, 26)])
                if (x >= at && y >= down && Digits.Cover(number, (x - at) / 2, (y - down) / 2)) return new(Palette.Bone, .46f);
            return default;
        }).Centred();
    }

    /// <summary>Draws a steward with a tray.</summary>
    static Sprite Steward() => Prop(m =>
    {
        Material jacket = new(Palette.Bone, Gloss: .1f, Lift: -.08f),
            trousers = new(Palette.Night, Lift: -.02f),
            skin = new(Abyss, Gloss: .2f, Lift: .14f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(s * .10f, 0, .60f), new(s * .12f, -.01f, .10f), .10f, .08f, trousers).Part().Box(new(s * .13f, -.06f, .05f), new(.15f, .26f, .09f), Dark, .03f);
        m.Part(.05f).Blob(new(0, 0, .86f), new(.24f, .16f, .30f), jacket).Limb(new(-.17f, 0, 1.04f), new(.17f, 0, 1.04f), .10f, .10f, jacket);
        m.Part(.02f).Limb(new(-.24f, 0, 1.02f), new(-.36f, -.14f, .86f), .08f, .07f, jacket).Limb(new(-.36f, -.14f, .86f), new(-.44f, -.34f, .98f), .07f, .06f, jacket)
            .Ball(new(-.45f, -.36f, 1.0f), .065f, Linen);
        m.Part(.02f).Limb(new(.24f, 0, 1.02f), new(.32f, .04f, .76f), .08f, .07f, jacket).Limb(new(.32f, .04f, .76f), new(.20f, .12f, .62f), .07f, .06f, jacket)
            .Part().Box(new(.33f, -.06f, .70f), new(.12f, .06f, .26f), Linen, round: .02f);
        m.Part(.03f).Blob(new(0, -.02f, 1.36f), new(.18f, .17f, .20f), skin).Part(.02f).Cone(new(0, .06f, 1.53f), new(0, .06f, 1.64f), .15f, .16f, trousers)
            .Part().Cone(new(0, .06f, 1.53f), new(0, .06f, 1.56f), .16f, .16f, Brass);
        m.Mark(new(-.08f, -.22f, 1.41f), Palette.Eerie[5], 2, 2, glow: 1).Mark(new(.08f, -.22f, 1.41f), Palette.Eerie[5], 2, 2, glow: 1).Mark(new(0, -.22f, 1.29f), Abyss[0], 4, 1);
        foreach (float z in (float[])[.74f, .86f, .98f]) foreach (float x in (float[])[-.07f, .07f]) m.Mark(new(x, -.2f, z), Palette.Gold[4], 1, 1);
        m.Part().Cone(new(-.48f, -.40f, 1.07f), new(-.48f, -.40f, 1.10f), .27f, .28f, Silver);
        Cup(m, new(-.54f, -.42f, 1.10f));
        Cup(m, new(-.36f, -.38f, 1.10f));
    }, size: 96);

    /// <summary>Draws the steward asleep, his cap slipped.</summary>
    static Sprite StewardAsleep() => Prop(m =>
    {
        Material jacket = new(Palette.Bone, Gloss: .1f, Lift: -.08f),
            cap = new(Palette.Night, Lift: -.02f),
            skin = new(Abyss, Gloss: .2f, Lift: .14f);
        Chair(m, 3);
        m.Part(.05f).Limb(new(0, .06f, .92f), new(0, -.16f, .62f), .23f, .21f, jacket);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(s * .23f, .0f, .88f), new(s * .26f, -.26f, .66f), .08f, .07f, jacket)
                .Limb(new(s * .26f, -.26f, .66f), new(s * .08f, -.42f, .62f), .07f, .06f, jacket).Ball(new(s * .06f, -.44f, .63f), .065f, Linen);
        m.Part(.03f).Blob(new(.03f, .10f, 1.20f), new(.18f, .17f, .19f), skin).Part(.02f).Cone(new(.06f, -.02f, 1.25f), new(.09f, .02f, 1.37f), .16f, .16f, cap)
            .Part().Cone(new(.06f, -.02f, 1.25f), new(.065f, -.015f, 1.28f), .17f, .17f, Brass);
        m.Mark(new(.0f, -.1f, 1.12f), Abyss[0], 3, 2);
        foreach (float x in (float[])[-.07f, .07f]) m.Mark(new(x, -.2f, .80f), Palette.Gold[4], 1, 1).Mark(new(x, -.24f, .72f), Palette.Gold[4], 1, 1);
        m.Part().Cone(new(.04f, -.56f, .56f), new(.04f, -.56f, .59f), .23f, .24f, Silver);
        Cup(m, new(.06f, -.58f, .59f));
    }, size: 128);

    /// <summary>Draws the shadow of a whale that swims overhead.</summary>
    static Sprite WhaleShadow() => Veil(236, 92, (x, y) =>
    {
        float dy = y - 46 - 4 * Sin(x * .025f),
            along = x / 190f,
            half = along < 1 ? 25 * Sqrt(Max(0, Sin(PI * Pow(along, .72f)))) : 0,
            tail = x - 178;
        float fin = Abs(x - 74 - (Abs(dy) - 22) * .9f) - 11 + (Abs(dy) - 22) * .35f, fluke = Abs(tail - 8 - Abs(dy) * .55f) - 7 + Abs(dy) * .14f;
        float inside = Max(half - Abs(dy), Max(Abs(dy) is > 16 and < 45 ? -fin : -9, Abs(dy) < 34 && tail > -12 ? -fluke : -9));
        inside = Max(inside, tail is > -40 and < 14 ? 5 - Abs(dy) : -9);
        return inside > 0 ? Palette.Ink.WithAlpha(inside > 3 ? 128 : 78) : 0;
    }, glow: 0);
}
