namespace Art.World;

/// <summary>What is on deck and over the rail, and whom the water brings.</summary>
public static partial class RlyehThings
{
    static (string, Sprite)[] Deck() =>
    [
        ("dawn_gap", DawnGap(62)), ("dawn_gap_wide", DawnGap(150)), ("sunken_liner", SunkenLiner()), ("sea_shoal", Shoal()), ("deck_skylight", Skylight()),
        ("deck_prism", Prism()), ("shuffleboard", Shuffleboard()),
        ("litter_cup", Litter(0)), ("litter_star", Litter(1)), ("litter_shell", Litter(2)), ("litter_fork", Litter(3)), ("litter_hat", Litter(4)), ("litter_menu", Litter(5)),
        ("weed_drift", WeedDrift(1)), ("weed_drift2", WeedDrift(7)),
        ("clockwork_duck", Duck()), ("rising_trunk", Trunk(false)), ("rising_trunk_late", Trunk(true)), ("stone_finger", Finger(false)), ("stone_finger_down", Finger(true)),
        ("stone_finger_folded", FoldedFinger()), ("finger_shadow", FingerShadow(false)), ("thumb_shadow", FingerShadow(true)),
        ("star_cot", StarCot(false)), ("star_cot_empty", StarCot(true)), ("steward", Steward()), ("steward_asleep", StewardAsleep()),
        ("whale_shadow", WhaleShadow()),
    ];

    /// <summary>Where a slab is missing from the wall. They have built there, too, and nobody has told them about plumb lines.</summary>
    static Sprite DawnGap(int w)
    {
        const int H = 124;
        var s = Surface.Paint(w, H, Surface.Upright, (x, y) =>
        {
            int up = H - 1 - y;
            float left = 5 + up * w * .0042f, right = w - 9 - up * w * .0036f;
            if (x < left - 5 || x > right + 8 || right < left) return default;
            if (x < left) return new(Abyss, x < left - 2 ? .50f : .36f, 1.5f);
            if (x > right) return x > right + 6 ? new(Abyss, .10f) : new(Dawn, .30f - .0015f * up, .5f, .15f); // the thickness of the stone that leans there
            float u = (x - w * .5f) / w, skyline = 0, near = 0;
            foreach (var (at, wide, high, lean) in ((float, float, int, float)[])[(-.30f, .050f, 34, .0012f), (-.14f, .058f, 78, .0007f), (.02f, .040f, 50, -.0010f),
                (.13f, .062f, 62, -.0006f), (.29f, .050f, 30, -.0016f)])
                if (up < high && Abs(u - at - lean * up) < wide * (up > high - 9 ? (high - up) / 9f : up % 17 < 2 ? 1.22f : 1 - .25f * up / high))
                    skyline = up % 17 == 9 && Abs(u - at - lean * up) < .012f ? 2 : 1;
            // hills; or he lies on his side
            foreach (var (at, wide, high) in ((float, float, float)[])[(-.33f, .085f, 15), (-.19f, .17f, 23), (.03f, .20f, 14), (.20f, .15f, 19), (.38f, .14f, 8)])
                if (up < high * Sqrt(Max(0, 1 - (u - at) * (u - at) / (wide * wide)))) near = 1;
            if (near > 0) return new(Dawn, up < 7 ? .20f : .25f, 0, .15f);
            if (skyline > 0) return skyline > 1 ? new(Palette.Gold, .74f, 0, 1) : new(Dawn, up < 26 ? .46f : .38f, 0, .4f);
            float sun = Sqrt((x - w * .56f) * (x - w * .56f) + (up - 34f) * (up - 34f)), far = up + 2 * Sin(x * .16f);
            if (sun < 15) return new(Dawn, .98f, 0, .9f);
            return new(Dawn, sun < 21 ? .84f : far < 30 ? .78f : far < 54 ? .66f : far < 78 ? .54f : .40f, 0, far < 54 ? .7f : .5f);
        });
        (s.PivotX, s.PivotY) = (w / 2, H / 2);
        return s;
    }

    /// <summary>FELICITY, Boston. She went down by the head, and from here that is up.</summary>
    static Sprite SunkenLiner()
    {
        const int W = 224, H = 54;
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float v = y - x * .06f; // she hangs a little by the stern
            bool hull = v is >= 0 and < 17 && x > 6 + v * 1.1f && x < W - 8 - v * .6f, house = v is >= 17 and < 25 && x is > 54 and < 172,
                bridge = v is >= 25 and < 31 && x is > 70 and < 104;
            bool funnel = v is >= 25 and < 41 && (x - v * .2f) % 30 is > 4 and < 14 && x is > 76 and < 168,
                mast = v is >= 17 and < 44 && (Abs(x - 34 - v * .1f) < 1 || Abs(x - 196 - v * .1f) < 1);
            if (!(hull || house || bridge || funnel || mast)) return default;
            if (hull && (int)v == 11 && x % 6 < 2 && x is > 34 and < 196 && Surface.Hash(x / 6, 3) > .3f || house && (int)v == 20 && x % 5 < 2 && Surface.Hash(x / 5, 4) > .25f)
                return new(Palette.Gold, .72f, 0, 1);
            return new(Abyss, hull ? (v < 2 ? .42f : v < 6 ? .16f : .10f) : funnel && v is > 34 and < 38 ? .30f : .14f, 0, .1f);
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    static Sprite Shoal()
    {
        var s = Surface.Paint(120, 40, Surface.Upright, (x, y) =>
        {
            for (int i = 0; i < 17; i++)
            {
                float dx = x - 8 - 104 * Surface.Hash(i, 1), dy = y - 5 - 30 * Surface.Hash(i, 2);
                if (Abs(dx) < 4 && Abs(dy) < 1.8f - Abs(dx) * .4f || dx is >= 3 and < 6 && Abs(dy) < dx - 2.4f) return new(Abyss, dy < 0 ? .78f : .22f, 0, .2f);
            }
            return default;
        });
        (s.PivotX, s.PivotY) = (60, 20);
        return s;
    }

    /// <summary>Let into the deck above the dining room, where the lamps are never put out.</summary>
    static Sprite Skylight()
    {
        const int W = 92, H = 50;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y));
            if (edge < 0) return default;
            if (edge < 5) return new(Palette.Leather, edge == 4 ? .16f : edge == 0 ? .24f : .42f, edge is 1 or 2 or 3 ? 2 : 0);
            int u = (x - 5) % 21, v = (y - 5) % 20;
            if (u is 0 or 20 || v is 0 or 19) return new(Palette.Gold, u == 0 || v == 0 ? .44f : .26f, 2);
            float dx = x - 45.5f, dy = (y - 24.5f) * 1.5f, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 6; // a chandelier, from above
            if (far is > 16 and < 20 && Abs(turn % 1 - .5f) < .22f) return new(Palette.Flame, .86f, 0, 1);
            if (far is > 15 and < 17 or < 4 || far < 16 && Abs(turn % 3 - 1.5f) * far < 3) return new(Palette.Gold, .30f, 0, .3f);
            if (far is > 12 and < 25) return new(Palette.Gold, .60f, 0, .6f);
            return new(Palette.Gold, (x + y) % 21 < 2 ? .56f : .38f + .12f * Surface.Noise(x, y, 14, 3), 0, .5f);
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// <summary>A lens of glass, so that it is light below. Here it is the other way about.</summary>
    static Sprite Prism()
    {
        var s = Surface.Paint(15, 11, Surface.Flat, (x, y) =>
        {
            float dx = (x - 7) / 7f, dy = (y - 5) / 5f, d = Sqrt(dx * dx + dy * dy);
            return d > 1.04f ? default : d > .74f ? new(Palette.Gold, dy < 0 ? .34f : .20f, 1.5f) : new(Dawn, d < .35f ? .82f : .62f, 0, .6f);
        });
        (s.PivotX, s.PivotY) = (7, 5);
        return s;
    }

    static readonly string[] Digits = ["111101101101111", "010110010010111", "111001111100111", "111001111001111", "101101111001001", "111100111001111", "111100111101111",
        "111001001001001", "111101111101111", "111101111001111"];

    /// <summary>Thirteen points to nobody, and he is winning.</summary>
    static Sprite Shuffleboard()
    {
        const int W = 150, H = 64;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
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
            {
                int u = (x - at) / 2, v = (y - down) / 2;
                if (x >= at && y >= down && u < 3 && v < 5 && Digits[number][v * 3 + u] == '1') return new(Palette.Bone, .46f);
            }
            return default;
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// <summary>Whatever slid off a tray when she turned over.</summary>
    static Sprite Litter(int what) => Prop(m =>
    {
        switch (what)
        {
            case 0:
                m.Part().Cone(new(0, 0, .01f), new(0, 0, .03f), .11f, .15f, China).At(Frame.World.Move(.12f, -.02f, .09f).Turn(roll: 1.2f))
                    .Part().Cone(new(0, 0, -.07f), new(0, 0, .07f), .05f, .085f, China);
                break;
            case 1:
                for (int i = 0; i < 5; i++)
                    m.Part(.03f).Limb(new(0, 0, .04f), new(.19f * Cos(i * 1.257f + .4f), .19f * Sin(i * 1.257f + .4f), .02f), .06f, .02f, new Material(Dawn, Lift: -.02f));
                break;
            case 2:
                m.Part(.02f).Blob(new(0, 0, .06f), new(.13f, .10f, .08f), new Material(Dawn, .2f, Lift: .04f))
                .Limb(new(.08f, 0, .06f), new(.22f, .04f, .03f), .06f, .01f, new Material(Dawn, .2f, Lift: .04f))
                .Part().Blob(new(-.04f, -.08f, .05f), new(.07f, .04f, .05f), Dark); break;
            case 3: m.Part().Limb(new(-.2f, -.04f, .03f), new(.1f, .06f, .03f), .022f, .022f, Silver).Part().Box(new(.19f, .09f, .03f), new(.16f, .10f, .03f), Silver, .01f); break;
            case 4:
                m.Part(.01f).Cone(new(0, 0, .01f), new(0, 0, .04f), .23f, .22f, Linen).Part().Cone(new(0, 0, .04f), new(0, 0, .16f), .14f, .13f, Linen)
                .Part().Cone(new(0, 0, .04f), new(0, 0, .09f), .15f, .145f, new Material(Palette.Night)); break;
            default:
                m.At(Frame.World.Turn(yaw: .4f)).Part().Box(new(0, 0, .02f), new(.26f, .34f, .02f), Linen, 0).Mark(new(0, .08f, .04f), Palette.Ink, 3, 1)
                .Mark(new(0, -.02f, .04f), Palette.Leather[2], 4, 1).Mark(new(0, -.1f, .04f), Palette.Leather[2], 3, 1); break;
        }
    }, 48, 50);

    /// <summary>Combed by a tide that goes the wrong way.</summary>
    static Sprite WeedDrift(int seed)
    {
        const int W = 108, H = 46;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            for (int i = 5; i >= 0; i--)
            {
                float from = 4 + 26 * Surface.Hash(i, seed, 1), along = (x - from) / (58 + 18 * Surface.Hash(i, seed, 2)),
                    d = y - 8 - i * 6 - 4 * Sin(x * .075f + i * 2.1f + seed), half = 4.2f * Sqrt(Max(0, Sin(PI * Math.Clamp(along, 0, 1)))) + .7f * Sin(x * .9f);
                if (along is < 0 or > 1 || Abs(d) > half) continue;
                return Abs(d) < .7f ? new(Abyss, .42f, 1) : new(i % 3 == 2 ? Palette.Moss : Abyss, d > half - 1.2f ? .10f : d < 0 ? .30f : .23f, 1);
            }
            return default;
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// <summary>Wound up, it walks. Everybody would rather look at it than at whatever else there is.</summary>
    static Sprite Duck() => Prop(m =>
    {
        Material tin = new(Palette.Gold, .5f, Lift: .06f), beak = new(Palette.Flame, .3f, Lift: -.2f), wing = new(Palette.Gold, .4f, Lift: -.12f);
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * .12f - .02f, -.06f, .03f), new(.18f, .16f, .05f), beak, .02f).Part().Limb(new(s * .1f, 0, .04f), new(s * .08f, 0, .16f), .025f, .025f, beak);
        m.Part(.05f).Blob(new(.04f, 0, .28f), new(.28f, .19f, .17f), tin).Limb(new(.24f, 0, .34f), new(.38f, 0, .44f), .07f, .03f, tin)
            .Part(.02f).Blob(new(.06f, -.17f, .30f), new(.17f, .05f, .10f), wing);
        m.Part(.04f).Ball(new(-.18f, 0, .58f), .14f, tin).Limb(new(-.14f, 0, .42f), new(-.17f, 0, .5f), .09f, .09f, tin)
            .Part(.01f).Box(new(-.35f, -.02f, .55f), new(.16f, .13f, .05f), beak, .02f).Mark(new(-.22f, -.14f, .62f), Palette.Ink, 2, 2);
        m.Part(.01f).Limb(new(.1f, 0, .44f), new(.1f, 0, .56f), .02f, .02f, Silver).Part().Ball(new(.03f, 0, .62f), .06f, Silver).Ball(new(.17f, 0, .62f), .06f, Silver); // the key
    }, 72);

    /// <summary>NOT WANTED ON VOYAGE. It hangs in the air for as long as he breathes out.</summary>
    static Sprite Trunk(bool late) => Prop(m =>
    {
        Material hide = new(late ? Palette.Blood : Palette.Leather, .1f, Lift: late ? -.16f : -.12f, Grain: Workshop.Worn), strap = new(Palette.Leather, .2f, Lift: .06f);
        m.Part().Box(new(0, 0, .50f), new(1.56f, .84f, 1.0f), hide, .05f).Part().Box(new(0, -.01f, .68f), new(1.60f, .87f, .06f), Brass, .01f);
        foreach (float x in (float[])[-.48f, .48f])
            m.Part().Box(new(x, -.01f, .50f), new(.13f, .89f, 1.04f), strap, .02f).Part().Box(new(x, -.46f, .60f), new(.16f, .04f, .12f), Brass, .01f);
        foreach (float x in (float[])[-.76f, .76f]) foreach (float z in (float[])[.04f, .97f]) m.Part().Box(new(x, -.38f, z), new(.13f, .14f, .13f), Brass, .03f);
        m.Part().Box(new(0, -.45f, .66f), new(.18f, .04f, .20f), Brass, .02f).Part().Box(new(-.2f, -.44f, .30f), new(.30f, .02f, .22f), Linen, 0)
            .Mark(new(-.2f, -.46f, .33f), Palette.Blood[3], 6, 1).Mark(new(-.2f, -.46f, .26f), Palette.Blood[3], 4, 1);
        m.Part(.01f).Cone(new(.18f, -.445f, .28f), new(.18f, -.46f, .28f), .11f, .11f, new Material(Abyss, Lift: .1f))
            .Part().Box(new(.1f, 0, 1.01f), new(.36f, .26f, .02f), Linen, 0);
    }, 128);

    /// <summary>One of five. There are rings under it, and a lifeline that goes on next door.</summary>
    static Sprite Finger(bool down) => Prop(m =>
    {
        Material skin = new(Dawn, .15f, Lift: -.06f, Grain: p => Worn(p) + .05f * Sin(p.Z * 30)), nail = new(Palette.Bone, .3f, Lift: -.16f);
        Vector3[] at = down ? [new(-2.3f, 0, .46f), new(-.7f, 0, .52f), new(.8f, 0, .48f), new(2.1f, 0, .36f)]
            : [new(0, .1f, 0), new(.05f, .05f, 1.2f), new(-.06f, -.05f, 2.2f), new(-.2f, -.34f, 3.0f)];
        for (int i = 0; i < 3; i++)
            m.Part(.05f).Limb(at[i], at[i + 1], .56f - .06f * i, .50f - .06f * i, skin).Part(.03f).Ball(at[i + 1] + (down ? new Vector3(0, 0, .06f) : new(0, .04f, 0)),
                .50f - .05f * i, skin);
        if (down) m.Part(.03f).Blob(new(2.34f, -.02f, .56f), new(.34f, .28f, .14f), nail);
        else m.Part(.03f).Blob(new(-.26f, -.60f, 3.22f), new(.26f, .12f, .30f), nail);
        for (int i = 0; i < 6; i++)
            m.Part(.02f).Ball(down ? new(-2.2f + i * .3f, -.44f, .2f) : new(-.4f + i * .15f, -.46f, .1f + .1f * (i % 2)), .08f, new Material(Palette.Bone, Lift: -.22f));
        Grow(m, new(down ? -1.6f : .3f, -.6f, 0), 5, .5f, Weed, 9);
    }, 224);

    /// <summary>The same, bent over its palm: the nail looks up the arm.</summary>
    static Sprite FoldedFinger() => Prop(m =>
    {
        Material skin = new(Dawn, .15f, Lift: -.12f, Grain: p => Worn(p) + .05f * Sin(p.Y * 30)), nail = new(Palette.Bone, .3f, Lift: -.26f);
        Vector3[] at = [new(0, -2.3f, .40f), new(.05f, -.75f, .56f), new(-.05f, .75f, .54f), new(0, 2.05f, .40f)];
        for (int i = 0; i < 3; i++)
            m.Part(.05f).Limb(at[i], at[i + 1], .56f - .05f * i, .50f - .05f * i, skin).Part(.03f).Ball(at[i + 1] + new Vector3(0, 0, .06f), .52f - .05f * i, skin);
        m.Part(.03f).Blob(new(0, 2.30f, .62f), new(.27f, .34f, .14f), nail);
        Grow(m, new(.45f, -2.3f, 0), 5, .4f, Weed, 9);
    }, 352, 68);

    /// <summary>Three joints and a tip, before they come down themselves. It lies upwards, a thumb's to the right.</summary>
    static Sprite FingerShadow(bool isThumb)
    {
        const int Long = 172, Wide = 36, Round = 15;
        var s = isThumb ? new Sprite(Long, Wide, Long / 2, Wide / 2) : new Sprite(Wide, Long, Wide / 2, Long / 2);
        for (int way = 0; way < Long; way++)
            for (int side = 0; side < Wide; side++)
            {
                float joint = Abs(Cos(way * 3 * PI / Long)), end = Math.Max(0, Math.Max(Round - way, way - Long + Round + 1)) / (float)Round;
                if (Abs(side + .5f - Wide / 2f) > (15 + 3 * joint - 4f * way / Long) * Sqrt(1 - end * end)) continue;
                s.Set(isThumb ? way : side, isThumb ? side : Long - 1 - way, Palette.Ink, 0);
            }
        return s;
    }

    /// <summary>DO NOT WAKE BABY.</summary>
    static Sprite StarCot(bool isEmpty) => Prop(m =>
    {
        Material white = new(Palette.Bone, .1f, Lift: -.08f), quilt = new(Dawn, Lift: .0f, Grain: p => (int)((p.X + 9) * 5) % 2 == (int)((p.Y + 9) * 6) % 2 ? .12f : -.04f);
        foreach (float x in (float[])[-.66f, .66f])
            m.Part().Box(new(x, .02f, .50f), new(.08f, .86f, .62f), white, .03f).Part(.02f).Blob(new(x, .02f, .84f), new(.06f, .34f, .16f), white)
                .Part(.01f).Tube([new(x, -.46f, .14f), new(x, -.2f, .03f), new(x, .2f, .03f), new(x, .5f, .14f)], .05f, .05f, Teak);
        m.Part().Box(new(0, 0, .34f), new(1.26f, .72f, .26f), white, .03f).Part(.06f).Box(new(.16f, -.02f, .54f), new(.92f, .72f, .14f), quilt, .06f)
            .Part().Blob(new(-.40f, .02f, .56f), new(.22f, .26f, .09f), Linen);
        if (!isEmpty)
        {
            m.Part(.05f).Blob(new(-.26f, -.02f, .74f), new(.25f, .23f, .20f), new Material(Palette.Stone, .2f, Lift: -.06f, Grain: Worn))
                .Ball(new(-.38f, -.08f, .80f), .12f, new Material(Palette.Stone, .2f, Lift: -.06f));
            for (int i = 0; i < 6; i++) m.Mark(new(-.42f + .065f * i, -.30f, .74f + .05f * Sin(i * 2.2f)), Palette.Eerie[4], 1, 1, 1);
        }
        for (int i = 0; i < 9; i++) m.Part().Limb(new(-.56f + i * .14f, -.38f, .24f), new(-.56f + i * .14f, -.38f, .56f), .022f, .022f, white);
        m.Part().Limb(new(-.62f, -.38f, .58f), new(.62f, -.38f, .58f), .035f, .035f, white)
            .Part().Box(new(.3f, -.42f, .42f), new(.26f, .02f, .16f), Linen, 0).Mark(new(.3f, -.44f, .43f), Palette.Ink, 5, 1);
    }, 112);

    /// <summary>He brings beef tea to whoever moves, and has done so since 1915.</summary>
    static Sprite Steward() => Prop(m =>
    {
        Material jacket = new(Palette.Bone, .1f, Lift: -.08f), trousers = new(Palette.Night, Lift: -.02f), skin = new(Abyss, .2f, Lift: .14f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(s * .10f, 0, .60f), new(s * .12f, -.01f, .10f), .10f, .08f, trousers).Part().Box(new(s * .13f, -.06f, .05f), new(.15f, .26f, .09f), Dark, .03f);
        m.Part(.05f).Blob(new(0, 0, .86f), new(.24f, .16f, .30f), jacket).Limb(new(-.17f, 0, 1.04f), new(.17f, 0, 1.04f), .10f, .10f, jacket);
        m.Part(.02f).Limb(new(-.24f, 0, 1.02f), new(-.36f, -.14f, .86f), .08f, .07f, jacket).Limb(new(-.36f, -.14f, .86f), new(-.44f, -.34f, .98f), .07f, .06f, jacket)
            .Ball(new(-.45f, -.36f, 1.0f), .065f, Linen);
        m.Part(.02f).Limb(new(.24f, 0, 1.02f), new(.32f, .04f, .76f), .08f, .07f, jacket).Limb(new(.32f, .04f, .76f), new(.20f, .12f, .62f), .07f, .06f, jacket)
            .Part().Box(new(.33f, -.06f, .70f), new(.12f, .06f, .26f), Linen, .02f);
        m.Part(.03f).Blob(new(0, -.02f, 1.36f), new(.18f, .17f, .20f), skin).Part(.02f).Cone(new(0, .06f, 1.53f), new(0, .06f, 1.64f), .15f, .16f, trousers)
            .Part().Cone(new(0, .06f, 1.53f), new(0, .06f, 1.56f), .16f, .16f, Brass);
        m.Mark(new(-.08f, -.22f, 1.41f), Palette.Eerie[5], 2, 2, 1).Mark(new(.08f, -.22f, 1.41f), Palette.Eerie[5], 2, 2, 1).Mark(new(0, -.22f, 1.29f), Abyss[0], 4, 1);
        foreach (float z in (float[])[.74f, .86f, .98f]) foreach (float x in (float[])[-.07f, .07f]) m.Mark(new(x, -.2f, z), Palette.Gold[4], 1, 1);
        m.Part().Cone(new(-.48f, -.40f, 1.07f), new(-.48f, -.40f, 1.10f), .27f, .28f, Silver);
        Cup(m, new(-.54f, -.42f, 1.10f));
        Cup(m, new(-.36f, -.38f, 1.10f));
    }, 96);

    /// <summary>Everybody has had his tea. His cap has slipped, and the tray keeps its balance by itself.</summary>
    static Sprite StewardAsleep() => Prop(m =>
    {
        Material jacket = new(Palette.Bone, .1f, Lift: -.08f), cap = new(Palette.Night, Lift: -.02f), skin = new(Abyss, .2f, Lift: .14f);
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
    }, 128);

    /// <summary>What swims overhead, as the deck sees it.</summary>
    static Sprite WhaleShadow()
    {
        const int W = 236, H = 92;
        var s = new Sprite(W, H, W / 2, H / 2);
        for (int y = 0; y < H; y++)
            for (int x = 0; x < W; x++)
            {
                float dy = y - 46 - 4 * Sin(x * .025f), along = x / 190f, half = along < 1 ? 25 * Sqrt(Max(0, Sin(PI * Pow(along, .72f)))) : 0, tail = x - 178;
                float fin = Abs(x - 74 - (Abs(dy) - 22) * .9f) - 11 + (Abs(dy) - 22) * .35f, fluke = Abs(tail - 8 - Abs(dy) * .55f) - 7 + Abs(dy) * .14f;
                float inside = Max(half - Abs(dy), Max(Abs(dy) is > 16 and < 45 ? -fin : -9, Abs(dy) < 34 && tail > -12 ? -fluke : -9));
                inside = Max(inside, tail is > -40 and < 14 ? 5 - Abs(dy) : -9);
                if (inside > 0) s.Set(x, y, Rgba.Of(Rgba.Vec(Palette.Ink), inside > 3 ? 128 : 78), Sprite.PackLight(Surface.Flat, 0));
            }
        return s;
    }
}
