namespace Art.World;

/// <summary>Draws the Lower Light, the hub: a lighthouse below the ground, and lost things in it. Lever, doors, counter and lamps are in Stories.</summary>
public static class LowerLight
{
    public static readonly Sheet Sheet = new("lowerlight", All);
    static readonly Material Oak = new(Palette.Wood, Grain: Workshop.Planks), Pale = new(Palette.Wood, Lift: .04f), Brass = new(Palette.Gold, Gloss: .3f, Lift: -.05f),
        Iron = new(Palette.Steel, Gloss: .15f, Lift: -.2f),
        Rope = new(Palette.Khaki, Lift: -.08f, Grain: p => .09f * Sin((p.X + p.Y + p.Z) * 70)), Glass = new(Palette.Teal, .6f, .25f, .12f), Dark = new(Palette.Night, Lift: -.2f),
        Linen = new(Palette.Pale, Lift: -.06f), Red = new(Palette.Blood, Lift: -.04f);

    public static (string, Sprite)[] All() =>
    [
        ("floor", Floor()), ("wall", Wall()), ("ring_upper", Ring(upper: true)), ("ring_lower", Ring(upper: false)), ("threshold", Threshold()),
        ("lens", Lens()), ("umbrellas", Umbrellas()), ("lost_shelf", LostShelf(2)), ("lost_shelf2", LostShelf(9)), ("rope_coil", RopeCoil()), ("trunks", Trunks()),
        ("lost_toys", LostToys()), ("tea_table", TeaTable()),
        ("porthole", Porthole()), ("life_ring", LifeRing()), ("oilskins", Oilskins()), ("tide_board", TideBoard()), ("anchor", Anchor()), ("buoy", Buoy()),
        ("keepers_chair", KeepersChair()),
    ];

    /// <summary>Draws slabs of three sizes, worn smooth where people walk.</summary>
    static Sprite Floor() => Surface.Ground(size: 128, (x, y) =>
    {
        int row = y / 32,
            shift = row % 2 * 24,
            u = (x + shift) % 128,
            slab = u switch { < 44 => 0, < 72 => 1, _ => 2 },
            left = slab switch { 0 => 0, 1 => 44, _ => 72 },
            right = slab switch { 0 => 43, 1 => 71, _ => 127 },
            iv = y % 32;
        bool halved = Surface.Hash(row, slab, 5) > .6f && iv == 16;
        if (u == left || iv == 0 || halved) return new(Palette.Night, .19f);
        float tint = .09f * Surface.Hash(row * 2 + iv / 16, slab, 6);
        return new(Palette.Stone, .30f + tint, u == left + 1 || u == right || iv is 1 or 31 ? .4f : .8f);
    });

    /// <summary>Draws whitewash over round masonry, a blue band, and a brass rail.</summary>
    static Sprite Wall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Steel, y == 4 ? .14f : .44f - .05f * y, Height: 1);
        float damp = Surface.Noise(x, y, 21, 8) * .16f;
        if (y is >= 42 and < 45) return new(Palette.Gold, .5f - .1f * (y - 42), Height: 3);
        if (y is >= 52 and < 62) return new(Palette.Teal, .36f - damp * .5f, Height: 1);
        int row = (y - 5) / 11, u = x + 1600 + row % 2 * 16;
        return (y - 5) % 11 == 0 || u % 32 == 0 ? new(Palette.Felt, .26f) : new(Palette.Bone, .46f - damp - .0018f * y, Height: 1);
    });

    /// <summary>Draws a quarter of the floor's middle: paving round a star, paths from it to the five doors, and a brass ring.</summary>
    static Sprite Ring(bool upper) => Surface.Paint(304, 214, Surface.Flat, (x, y) =>
    {
        float dx = (303 - x) / 300f,
            dy = (upper ? 213 - y : y) / 210f,
            d = Sqrt(dx * dx + dy * dy),
            a = Atan2(dy, dx) / (PI / 2) * 3,
            near = Abs(a - Round(a));
        float edge = Abs(d - .985f) * 250, inner = Abs(d - .90f) * 250;
        if (edge < 2) return new(Palette.Gold, .36f, Height: 1.5f);
        if (inner < 1.7f) return new(Palette.Gold, .26f, Height: 1);
        if (d > .985f) return default;
        if (d > .90f) return near * d < .035f ? new(Palette.Gold, .34f, Height: 1) : (int)(a * 12) % 2 == 0 ? new(Palette.Teal, .22f, Height: .5f) : new(Palette.Teal, .17f, .5f);
        foreach (float way in (float[])[0, .42f, .82f]) // radians from straight up to the middle door and to those beside it
        {
            float off = Abs(dx * Cos(way) - dy * Sin(way)) * 250;
            if (upper && off < 9 && dy > 0) return off > 6.4f ? new(Palette.Gold, .24f, Height: 1) : new(Palette.Steel, (int)(d * 16) % 2 == 0 ? .31f : .27f, Height: .6f);
        }
        float course = d * 10;
        int ring = (int)course, stones = 2 + ring;
        float along = a / 3 * stones + .25f + ring * .5f, inStone = along - Numbers.Floor(along);
        if (course - ring < .055f || inStone * d / stones < .0035f) return new(Palette.Night, .19f);
        bool isDark = ring is 6 or 3;
        return new(isDark ? Palette.Ooze : Palette.Stone, (isDark ? .33f : .34f) + .08f * Surface.Hash((int)along, ring, 7) - (Surface.Noise(x, y, 19, 4) > .66f ? .04f : 0), .7f);
    });

    /// <summary>Draws two steps of stone before a door.</summary>
    static Sprite Threshold()
    {
        const int W = 108, H = 30;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x - 53.5f) / 53, far = Sqrt(dx * dx + y * y / 784f), inner = Sqrt(dx * dx * 1.6f + y * y / 330f);
            if (far > 1) return default;
            float worn = Abs(x - 53.5f) < 13 ? .05f : 0;
            if (inner < 1) return new(Palette.Stone, (inner > .93f ? .62f : .46f) - worn, Height: 1);
            return inner < 1.10f ? new(Palette.Night, .14f) : new(Palette.Stone, (far > .95f ? .50f : .36f) - worn, Height: .6f);
        }).PivotAt(W / 2, 4);
    }

    /// <summary>Draws the glass lens of a lighthouse.</summary>
    static Sprite Lens() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.5f, 1.0f, .24f), Pale, round: .02f).Part().Box(new(0, 0, .3f), new(1.2f, .8f, .12f), Brass, round: .02f);
        for (int i = 0; i < 6; i++)
            m.Part().Cone(new(0, 0, .4f + i * .22f), new(0, 0, .58f + i * .22f), .5f - .05f * Math.Abs(i - 2.5f), .46f - .05f * Math.Abs(i - 2), i == 4 ? Dark : Glass);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.46f + i * .23f, -.2f - .28f * Cos((i - 2) * .7f), .36f), new(-.36f + i * .18f, -.16f - .24f * Cos((i - 2) * .7f), 1.74f), .022f, .022f, Brass);
        m.Part().Cone(new(0, 0, 1.72f), new(0, 0, 1.9f), .42f, .1f, Brass);
    }, size: 192);

    static Sprite Umbrellas() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(1.2f, .7f, .6f), Oak, .01f).Part().Box(new(0, -.36f, .3f), new(.5f, .03f, .24f), Linen, 0).Mark(new(0, -.4f, .3f), Palette.Ink, 7, 1);
        Ramp[] silk = [Palette.Night, Palette.Felt, Palette.Blood, Palette.Night, Palette.Teal, Palette.Night, Palette.Violet, Palette.Moss];
        for (int i = 0; i < 16; i++)
        {
            float x = -.48f + i % 8 * .137f,
                y = i / 8 * .24f - .1f,
                lean = (Surface.Hash(i, 3) - .5f) * .3f,
                tall = 1.05f + .25f * Surface.Hash(i, 5);
            m.Part().Limb(new(x, y, .5f), new(x + lean, y, tall), .06f, .025f, new Material(silk[i % 8], Lift: -.02f))
                .Part().Tube([new(x + lean, y, tall), new(x + lean, y, tall + .13f), new(x + lean + .09f, y, tall + .11f)], .02f, .02f, Pale);
        }
    });

    /// <summary>Draws a shelf of lost things with labels.</summary>
    static Sprite LostShelf(int seed) => Prop(m =>
    {
        m.Part().Box(new(0, .12f, 1.05f), new(2.4f, .1f, 2.1f), new Material(Palette.Wood, Lift: -.16f), round: .01f);
        foreach (float x in (float[])[-1.2f, 0, 1.2f]) m.Part().Box(new(x, 0, 1.05f), new(.07f, .36f, 2.1f), Oak, round: .01f);
        for (int s = 0; s < 4; s++)
        {
            float z = .08f + s * .52f;
            m.Part().Box(new(0, 0, z), new(2.4f, .38f, .06f), Oak, round: .01f);
            for (int i = 0; i < 7; i++)
            {
                float x = -1.02f + i * .34f + (i > 2 ? .02f : 0);
                int what = (int)(Surface.Hash(i, s, seed) * 8);
                Vector3 at = new(x, -.04f, z + .03f);
                // a hat
                if (what == 0)
                    m.Part(.02f).Blob(at + new Vector3(0, 0, .05f), new(.15f, .13f, .03f), new Material(Palette.Felt))
                        .Blob(at + new Vector3(0, 0, .12f), new(.09f, .09f, .09f), new Material(Palette.Felt));
                // a doll
                else if (what == 1)
                    m.Part(.02f).Limb(at + new Vector3(0, 0, .1f), at + new Vector3(0, 0, .2f), .06f, .05f, new Material(Palette.Violet))
                        .Ball(at + new Vector3(0, 0, .3f), .065f, new Material(Palette.Skin));
                // a box
                else if (what == 2)
                    m.Part().Box(at + new Vector3(0, 0, .12f), new(.22f, .16f, .22f), new Material(Palette.Leather), round: .02f)
                        .Mark(at + new Vector3(0, -.12f, .12f), Palette.Gold[3], 2, 1);
                // a bottle
                else if (what == 3) m.Part().Cone(at, at + new Vector3(0, 0, .24f), .08f, .05f, Glass);
                // a photograph
                else if (what == 4)
                    m.Part().Box(at + new Vector3(0, .02f, .15f), new(.2f, .04f, .28f), Brass, .01f).Part().Box(at + new Vector3(0, -.01f, .15f), new(.14f, .03f, .2f), Linen, 0);
                // one shoe
                else if (what == 5)
                    m.Part(.03f).Blob(at + new Vector3(.04f, 0, .05f), new(.11f, .06f, .05f), new Material(Palette.Leather))
                        .Blob(at + new Vector3(-.05f, 0, .1f), new(.06f, .06f, .09f), new Material(Palette.Leather));
                // a clock
                else if (what == 6) m.Part().Ball(at + new Vector3(0, 0, .12f), .11f, new Material(Palette.Bone, .2f)).Mark(at + new Vector3(0, -.13f, .12f), Palette.Ink, 1, 3);
                // a label
                if (what != 7) m.Mark(new(x, -.21f, z), Palette.Bone[4], 3, 1);
            }
        }
    }, size: 192);

    static Sprite RopeCoil() => Prop(m =>
    {
        for (int i = 0; i < 4; i++)
            m.Part().Tube([.. Enumerable.Range(0, 13).Select(k => new Vector3(Cos(k * PI / 6) * (.36f - .03f * i), Sin(k * PI / 6) * (.34f - .03f * i), .07f + i * .1f))],
                .06f, .06f, Rope);
        m.Part().Tube([new(.3f, -.1f, .06f), new(.55f, -.2f, .05f), new(.7f, 0, .05f)], .05f, .04f, Rope);
    }, size: 96);

    static Sprite Trunks() => Prop(m =>
    {
        m.Part().Box(new(-.1f, 0, .3f), new(1.3f, .7f, .56f), new Material(Palette.Leather, Lift: -.08f), round: .04f)
            .Part().Box(new(.08f, .02f, .76f), new(.9f, .56f, .34f), new Material(Palette.Teal, Lift: -.02f), round: .04f)
            .Part().Box(new(-.1f, .04f, 1.04f), new(.6f, .4f, .2f), new Material(Palette.Blood, Lift: -.08f), round: .03f);
        foreach (float x in (float[])[-.5f, .3f]) m.Part().Box(new(x, -.36f, .3f), new(.08f, .03f, .56f), Pale, round: 0);
        m.Part().Box(new(-.1f, -.37f, .42f), new(.14f, .04f, .1f), Brass, round: 0).Part().Box(new(.1f, -.28f, .78f), new(.22f, .03f, .14f), Linen, round: 0)
            .Mark(new(.1f, -.32f, .78f), Palette.Ink, 4, 1);
    }, size: 128);

    static Sprite LostToys() => Prop(m =>
    {
        // a chest, and a bear on it
        m.Part().Box(new(0, 0, .2f), new(.9f, .6f, .4f), Oak, round: .02f).Part(.03f).Blob(new(-.2f, 0, .46f), new(.13f, .12f, .14f), new Material(Palette.Fur))
            .Ball(new(-.2f, -.02f, .64f), .1f, new Material(Palette.Fur)).Mark(new(-.24f, -.14f, .64f), Palette.Ink).Mark(new(-.16f, -.14f, .64f), Palette.Ink);
        // a drum, a ball and a block
        m.Part().Ball(new(.12f, -.02f, .48f), .13f, Red).Part().Limb(new(.3f, .04f, .4f), new(.36f, .04f, .8f), .03f, .03f, Pale)
            .Part().Cone(new(.36f, 0, .8f), new(.36f, -.03f, .82f), .1f, .1f, new Material(Palette.Gold)).Part().Box(new(.56f, -.3f, .08f), new(.3f, .16f, .14f), Red, round: .02f);
    }, size: 96);

    static Sprite TeaTable() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .24f, .16f, Oak).Limb(new(0, 0, .06f), new(0, 0, .6f), .05f, .05f, Oak)
            .Part().Cone(new(0, 0, .6f), new(0, 0, .66f), .52f, .52f, Pale);
        // two cups
        m.Part(.02f).Ball(new(-.12f, 0, .78f), .13f, new Material(Palette.Teal, Gloss: .3f, Lift: .1f))
            .Tube([new(0, -.02f, .76f), new(.1f, -.04f, .86f)], .03f, .02f, new Material(Palette.Teal, Gloss: .3f, Lift: .1f))
            .Part().Cone(new(.26f, -.12f, .67f), new(.26f, -.12f, .76f), .05f, .07f, Linen).Part().Cone(new(.1f, -.28f, .67f), new(.1f, -.28f, .76f), .05f, .07f, Linen);
    }, size: 96);

    static Sprite Porthole() => OnWall(m =>
    {
        m.Part().Cone(new(0, 0, .6f), new(0, -.06f, .6f), .42f, .42f, Brass).Part().Cone(new(0, -.05f, .6f), new(0, -.08f, .6f), .32f, .32f,
            new Material(Palette.Teal, Glow: .55f, Lift: -.12f));
        // a swimmer behind the glass
        m.Part().Blob(new(.06f, -.1f, .56f), new(.14f, .02f, .05f), new Material(Palette.Ooze, Lift: .05f)).Mark(new(-.03f, -.13f, .57f), Palette.Gold[4]);
        for (int i = 0; i < 6; i++) m.Part().Ball(new(Cos(i * PI / 3) * .37f, -.07f, .6f + Sin(i * PI / 3) * .37f), .035f, Iron);
    });

    static Sprite LifeRing() => OnWall(m =>
    {
        for (int i = 0; i < 8; i++)
        {
            float a = i * PI / 4, b = a + PI / 4;
            m.Part().Limb(new(Cos(a) * .32f, -.05f, .6f + Sin(a) * .32f), new(Cos(b) * .32f, -.05f, .6f + Sin(b) * .32f), .1f, .1f, i % 2 == 0 ? Red : Linen);
        }
    });

    static Sprite Oilskins() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, 1.2f), new(1.7f, .06f, .1f), Oak, round: 0);
        for (int i = 0; i < 3; i++)
        {
            Material skin = new(Palette.Gold, Gloss: .2f, Lift: -.12f - .05f * i);
            m.Part(.05f).Cone(new(-.56f + i * .56f, -.08f, .2f), new(-.56f + i * .56f, -.08f, .98f), .23f, .12f, skin)
                .Part(.03f).Blob(new(-.56f + i * .56f, -.1f, 1.1f), new(.2f, .09f, .07f), skin);
        }
    });

    static Sprite TideBoard() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, .7f), new(1.5f, .07f, 1.1f), Oak, round: .02f).Part().Box(new(0, -.04f, .7f), new(1.34f, .04f, .94f), Dark, round: 0);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 4; i++)
                m.Mark(new(-.5f + i * .33f, -.09f, 1.04f - row * .17f), row == 0 ? Palette.Gold[3] : Palette.Bone[row == 3 ? 1 : 3], 3 + (int)(3 * Surface.Hash(i, row, 2)), 1);
    });

    static Sprite Anchor() => Prop(m =>
    {
        Material rust = new(Palette.Leather, Lift: -.1f);
        m.Part().Limb(new(0, 0, .2f), new(.1f, .1f, 1.6f), .07f, .06f, rust).Limb(new(-.35f, .06f, 1.3f), new(.5f, .08f, 1.36f), .05f, .05f, rust)
            .Part().Tube([new(-.7f, -.05f, .55f), new(-.4f, -.02f, .18f), new(0, 0, .1f), new(.42f, 0, .2f), new(.7f, 0, .6f)], .07f, .07f, rust);
        m.Part().Ball(new(.1f, .1f, 1.72f), .1f, rust);
    });

    static Sprite Buoy() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .5f), .42f, .4f, Red).Part().Cone(new(0, 0, .5f), new(0, 0, 1.2f), .34f, .1f, Linen);
        m.Part().Cone(new(0, 0, 1.2f), new(0, 0, 1.36f), .12f, .06f, Brass).Mark(new(0, -.42f, .3f), Palette.Bone[5], 3, 4);
    }, size: 128);

    /// <summary>Draws a chair with a hat on its seat.</summary>
    static Sprite KeepersChair() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .34f), new(.74f, .62f, .12f), Oak, round: .03f).Part().Box(new(0, .26f, .74f), new(.74f, .08f, .84f), Pale, round: .08f);
        foreach (float x in (float[])[-.34f, .34f])
            m.Part().Limb(new(x, -.26f, 0), new(x, -.26f, .58f), .04f, .04f, Oak).Part().Limb(new(x, -.28f, .58f), new(x, .24f, .6f), .045f, .045f, Pale);
        m.Part(.02f).Blob(new(0, -.04f, .45f), new(.2f, .18f, .05f), Dark).Blob(new(0, -.02f, .52f), new(.13f, .13f, .07f), Dark).Mark(new(0, -.18f, .5f), Palette.Gold[4], 3, 1);
    }, size: 96);
}
