namespace Art.World;

/// <summary>Things of R'lyeh's bath, its reading room and its stairs.</summary>
public static partial class RlyehRooms
{
    static readonly Ramp Abyss = Rlyeh.Abyss, Dawn = Rlyeh.Dawn;

    static readonly Material Teak = new(Palette.Leather, Gloss: .1f, Lift: -.04f, Grain: Workshop.Planks), Oak = new(Palette.Wood, Gloss: .1f, Lift: -.02f, Grain: Workshop.Planks),
        Brass = new(Palette.Gold, .35f, Lift: -.05f), Dim = new(Palette.Gold, .2f, Lift: -.26f), Linen = new(Palette.Bone, Lift: -.06f), Paper = new(Palette.Bone, Lift: .06f),
        Silver = new(Palette.Steel, Gloss: .5f, Lift: .04f), Jade = new(Abyss, Gloss: .3f, Lift: .0f), Rock = new(Abyss, Gloss: .15f, Lift: -.14f, Grain: Workshop.Worn),
        Velvet = new(Palette.Blood, Lift: -.12f), Rose = new(Dawn, Lift: -.06f), Dark = new(Palette.Night, Lift: -.5f), Black = new(Palette.Night, Gloss: .1f, Lift: -.1f),
        Weed = new(Palette.Moss, Gloss: .2f, Lift: -.14f), Lamp = new(Palette.Flame, Glow: 1, Lift: .12f), Pulse = new(Palette.Eerie, Glow: 1, Lift: .1f);

    public static (string, Sprite)[] All() =>
    [
        ("tilted_stair", TiltedStair()), ("banister_down", Banister()), ("shallow_end", Basin(0, Step)), ("deep_end", Basin(Step, Long)), ("bath_rail", BathRail()),
        ("changing_hut", ChangingHut(isTaken: false)), ("changing_hut2", ChangingHut(isTaken: true)),
        ("book_wall", BookWall(3)), ("idol_shelf", BookWall(2)), ("reading_desk", ReadingDesk()), ("twin_desk", TwinDesk()), ("lectern", Lectern()), ("page_drift", PageDrift()),
        ("quiet_sign", Sign(isGreat: true)), ("deck_notice", Sign(isGreat: false)),
        ("travelling_wardrobe", TravellingWardrobe()), ("outgrown_horse", OutgrownHorse()), .. Cabins(),
        .. Table(),
    ];

    /// <summary>Paints a thing that lies on the floor.</summary>
    static Sprite Flat(int w, int h, Func<int, int, Texel> texel) =>
        Surface.PaintWhole(w, h, Surface.Flat, texel).Centred();

    /// <summary>Draws a lamp for reading.</summary>
    static void DeskLamp(Model m, Vector3 at) => m.Part(.01f).Cone(at, at + new Vector3(0, 0, .04f), .11f, .09f, Brass).Limb(at, at + new Vector3(0, 0, .34f), .025f, .025f, Brass)
        .Part().Blob(at + new Vector3(0, -.02f, .38f), new(.22f, .13f, .08f), new Material(Palette.Eerie, Gloss: .3f, Glow: .35f, Lift: -.12f))
        .Part().Box(at + new Vector3(0, -.12f, .31f), new(.30f, .03f, .04f), Lamp, round: .01f);

    static void OpenBook(Model m, Vector3 at, float size = 1)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(at + new Vector3(s * .13f * size, 0, .03f), new(.24f * size, .30f * size, .04f), Paper, round: .02f)
                .Mark(at + new Vector3(s * .13f * size, .05f, .07f), Palette.Leather[2], (int)(5 * size), 1)
                .Mark(at + new Vector3(s * .13f * size, -.06f, .07f), Palette.Leather[2], (int)(4 * size), 1);
    }

    /// <summary>Draws steps that go up from both sides, with a carpet where they meet.</summary>
    static Sprite TiltedStair() => Flat(146, 92, (x, y) =>
    {
        const int High = 15, Side = 9, Carpet = 17;
        float u = x - 9, beside = Min(u, 127 - u), middle = Abs(u - 63.5f), worn = Surface.Noise(x, y, 9, 4) > .66f ? -.04f : 0;
        if (u is < 0 or > 127 || y > 89) return default;
        if (beside < Side) return beside < 1 || y % 45 == 0 ? new(Abyss, .04f) : new(Abyss, beside < 3 ? .64f : beside > Side - 3 ? .16f : .44f + worn, 2); // stones on both sides
        int at = u > 63.5f ? High - 1 - (y + 7) % High : y % High;
        if (middle > Carpet - 2 && middle < Carpet) return new(Palette.Gold, at < 10 ? .34f : .18f);
        if (middle < Carpet) return new(Palette.Violet, (y % High) switch { < 9 => .30f, 9 => .42f, _ => .14f } + worn, Height: .4f);
        return at switch
        {
            < 9 => new(Abyss, .30f + .016f * at + worn, Height: .5f),
            9 => new(Abyss, .66f, Height: 1),
            < 14 => new(Abyss, .12f),
            _ => new(Abyss, .03f)
        };
    });

    static Sprite Banister() => Prop(m =>
    {
        for (int i = 0; i < 9; i++)
        {
            float y = -2.4f + i * .6f;
            bool isPost = i is 0 or 4 or 8;
            m.Part(.02f).Box(new(0, y, .08f), new(.30f, .34f, .16f), Rock, .03f).Part(.02f).Cone(new(0, y, .1f), new(0, y, .42f), isPost ? .13f : .06f, isPost ? .10f : .09f, Jade)
                .Cone(new(0, y, .42f), new(0, y, .78f), isPost ? .10f : .09f, isPost ? .12f : .05f, Jade);
            if (isPost) m.Part().Ball(new(0, y, 1.06f), .15f, Brass);
        }
        m.Part(.02f).Limb(new(0, -2.5f, .84f), new(0, 2.5f, .84f), .10f, .10f, Teak);
        for (int i = 0; i < 4; i++) m.Part(.01f).Tube([new(.1f, -1.6f + i, 0), new(.18f, -1.6f + i, .3f), new(.08f, -1.5f + i, .7f)], .04f, .012f, Weed);
    }, size: 208);

    const int Step = 140, Long = 333;

    /// <summary>Draws an empty pool that gets deeper towards the right.</summary>
    static Sprite Basin(int from, int to) => Flat(to - from, 164, (x, y) =>
    {
        x += from;
        const int High = 164, Kerb = 8;
        int edge = Math.Min(Math.Min(x, Long - 1 - x), Math.Min(y, High - 1 - y));
        if (edge == 0) return new(Abyss, .10f);
        if (edge == Kerb - 1) return new(Abyss, .30f);
        if (edge < Kerb)
        {
            int along = edge == x || edge == Long - 1 - x ? y : x;
            return new(Palette.Bone, along % 16 == 0 ? .36f : .58f, edge < 3 ? 1 : 2);
        }
        float deep = x < Step ? 10 : 24 + (x - Step) * .12f, shade = x < Step ? .42f : .36f - (x - Step) * .0009f;
        int down = y - Kerb;
        if (down < deep) // the far wall, as far as one sees down it
        {
            // the depth in feet, at both ends
            bool isThirteen = down > 10 && (x is > 290 and < 298 && Digits.Cover(1, (x - 291) / 2, (down - 11) / 2)
                || x is >= 298 and < 306 && Digits.Cover(3, (x - 299) / 2, (down - 11) / 2));
            bool isThree = x is > 66 and < 74 && down is > 1 and < 9 && Digits.Cover(3, (x - 67) / 2, (down - 2) * 5 / 7);
            if (isThirteen || isThree) return new(Abyss, .06f);
            return x % 12 == 0 || down % 7 == 0 ? new(Abyss, .30f) : new(Palette.Stone, shade - .12f - .002f * down + (Surface.Hash(x / 12, down / 7, 8) > .8f ? .05f : 0));
        }
        if (x - Step is >= 0 and < 10) return (x - Step) % 5 == 0 ? new(Palette.Bone, .40f, Height: 1) : new(Palette.Stone, .16f); // steps down
        if (x < Kerb + 12 && x >= Kerb) return (x - Kerb) % 6 == 0 ? new(Palette.Bone, .48f, Height: 1) : new(Palette.Stone, .30f);
        float dx = (x - 268) / 15f, dy = (y - 116) / 10f, drain = dx * dx + dy * dy; // a drain
        if (drain is > .72f and < 1) return new(Palette.Gold, .34f, Height: 1);
        if (drain < 1) return x % 4 < 2 ? new(Palette.Eerie, .58f, Height: 0, Glow: .9f) : new(Abyss, .04f);
        float wet = Surface.Noise(x, y * 1.6f, 34, 5) + (x - Step) * .0012f;
        if (x > Step + 40 && wet > .66f)
            return Sin(y * .9f + 2 * Sin(x * .07f)) > .9f && Surface.Noise(x, y, 14, 7) > .5f ? new(Dawn, .60f, Height: 0, .35f) : new(Dawn, wet > .69f ? .20f : .30f, 0, .1f);
        if (y % 16 == 0 || x % 16 == 0) return new(Abyss, .26f, Height: 0, Glow: .08f);
        if (Abs(y - 92) < 7 && x > 28 && x < 318) return new(Abyss, shade - .18f, Height: .5f); // the lane
        return new(Surface.Hash(x / 16, y / 16, 2) > .86f ? Palette.Stone : Abyss, shade + .08f + .05f * (Surface.Hash(x / 16, y / 16, 5) - .5f)
            - (Surface.Noise(x, y, 18, 9) > .68f ? .05f : 0), Height: .6f);
    });

    static Sprite BathRail() => Prop(m =>
    {
        foreach (float x in (float[])[-1.4f, -.47f, .47f, 1.4f])
            m.Part(.02f).Cone(new(x, 0, 0), new(x, 0, .07f), .16f, .12f, Dim).Limb(new(x, 0, .05f), new(x, 0, .70f), .05f, .05f, Brass).Ball(new(x, 0, .78f), .09f, Brass);
        m.Part().Limb(new(-1.4f, 0, .68f), new(1.4f, 0, .68f), .055f, .055f, Brass).Part().Limb(new(-1.4f, 0, .36f), new(1.4f, 0, .36f), .035f, .035f, Dim);
        m.Part(.02f).Box(new(-.92f, -.06f, .50f), new(.54f, .06f, .40f), Linen, round: .02f).Part().Box(new(-.92f, -.10f, .40f), new(.54f, .03f, .05f), Rose, round: 0); // a towel
    }, size: 128);

    static Sprite ChangingHut(bool isTaken) => Prop(m =>
    {
        Material stripes = new(Palette.Bone, Lift: -.10f, Grain: p => (int)((p.X + 9) * 5.2f) % 2 == 0 ? -.34f : 0),
            roof = new(isTaken ? Palette.Blood : Abyss, Gloss: .1f, Lift: isTaken ? -.14f : .0f, Grain: p => (p.X + 9) * 4 % 1 < .2f ? -.12f : 0);
        m.Part().Box(new(0, .1f, .06f), new(1.5f, 1.1f, .12f), Teak, round: .02f).Part().Box(new(0, .1f, .94f), new(1.3f, .9f, 1.68f), stripes, round: .02f);
        foreach (int s in (int[])[-1, 1]) m.At(Frame.World.Move(s * .36f, .08f, 1.98f).Turn(roll: s * -.62f)).Part().Box(default, new(.94f, 1.16f, .09f), roof, round: .02f);
        m.At(Frame.World).Part().Ball(new(0, -.46f, 2.30f), .11f, Brass);
        m.Part().Box(new(0, -.37f, .80f), new(.68f, .05f, 1.36f), new Material(Palette.Leather, Lift: -.16f, Grain: Workshop.Planks), round: .01f)
            .Part().Ball(new(.24f, -.42f, .80f), .05f, Brass);
        m.Mark(new(0, -.42f, 1.22f), isTaken ? Palette.Flame[3] : Palette.Ink, 6, 4, isTaken ? 1 : 0)
            .Mark(new(0, -.42f, 1.30f), isTaken ? Palette.Flame[4] : Palette.Ink, 4, 1, isTaken ? 1 : 0);
        if (isTaken) for (int i = 0; i < 2; i++) m.Part(.03f).Blob(new(-.10f + .22f * i, -.46f, .10f), new(.09f, .16f, .07f), Jade); // webbed feet
    }, size: 144);

    /// <summary>Draws a wall of books with one gap.</summary>
    static Sprite BookWall(int bays)
    {
        const int H = 92, Shelf = 17, Bay = 55;
        int W = bays * Bay + 3;
        Ramp[] cloth = [Palette.Blood, Palette.Teal, Palette.Leather, Palette.Night, Palette.Moss, Palette.Violet, Abyss, Palette.Felt];
        return Surface.PaintWhole(W, H, Surface.Upright, (x, y) =>
        {
            if (y < 7) return new(Palette.Wood, y switch { 0 => .66f, < 3 => .50f, 6 => .12f, _ => .36f }, Height: 1);
            int bay = (x - 1) / Bay, u = (x - 1) % Bay, row = (y - 7) / Shelf, at = (y - 7) % Shelf;
            if (x == 0 || u < 4 || x > W - 4) return new(Palette.Wood, u is 0 or 3 ? .20f : .42f, Height: 1);
            if (row > 4 || at > 13) return new(Palette.Wood, at switch { 14 => .54f, 15 => .34f, _ => .10f }, Height: 1);
            if (bays == 3 && bay == 1 && row == 2 && u is > 24 and < 31) return u is 25 or 30 ? new(Palette.Flame, .50f, Height: 0, Glow: .8f) : new(Palette.Flame, .86f, 0, 1);
            int left = 4, i = 0;
            for (; left + Wide(i) <= u; i++) left += Wide(i);
            int wide = Wide(i), seed = (bay * 5 + row) * 40 + i + bays * 900, top = (int)(5 * Surface.Hash(seed, 2));
            if (at < top) return new(Palette.Wood, .05f);
            var ramp = cloth[(int)(8 * Surface.Hash(seed, 3))];
            if (u == left + wide - 1) return new(ramp, .10f);
            return Surface.Hash(seed, 4) > .6f && at - top is 2 or 8 ? new(Palette.Gold, .50f) : new(ramp, u == left ? .50f : .36f, Height: .5f);

            int Wide(int book) => 3 + (int)(4 * Surface.Hash((bay * 5 + row) * 40 + book + bays * 900, 1));
        }).PivotAt(W / 2, H - 4);
    }

    static Sprite ReadingDesk() => Prop(m =>
    {
        Legs(m, .72f, .26f, .62f, Oak);
        m.Part().Box(new(0, 0, .66f), new(1.76f, .76f, .10f), Oak, round: .03f).Part().Box(new(0, -.02f, .72f), new(1.5f, .56f, .02f), new Material(Abyss, Lift: -.02f), round: 0);
        OpenBook(m, new(-.24f, -.06f, .72f));
        DeskLamp(m, new(.54f, .10f, .72f));
    }, size: 112);

    /// <summary>Draws a desk with two chairs.</summary>
    static Sprite TwinDesk() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
        {
            foreach (float x in (float[])[-.24f, .24f]) m.Part().Limb(new(s * .84f + x, .62f, 0), new(s * .84f + x, .68f, 1.30f), .045f, .04f, Oak);
            m.Part(.02f).Box(new(s * .84f, .62f, .96f), new(.50f, .08f, .62f), s < 0 ? Velvet : new Material(Palette.Violet, Lift: -.1f), round: .05f);
            if (s > 0) m.Part(.03f).Blob(new(s * .84f, .50f, .98f), new(.20f, .07f, .14f), Rose);
            m.Part().Box(new(s * 1.32f, 0, .34f), new(.60f, .80f, .66f), Oak, round: .02f);
            for (int i = 0; i < 3; i++)
                m.Part().Box(new(s * 1.32f, -.42f, .16f + .19f * i), new(.48f, .03f, .14f), new Material(Palette.Wood, Lift: .06f), round: .01f)
                    .Mark(new(s * 1.32f, -.45f, .17f + .19f * i), Palette.Gold[4], 2, 1);
        }
        m.Part().Box(new(0, 0, .71f), new(3.36f, .94f, .10f), Oak, round: .03f).Part().Box(new(0, -.02f, .77f), new(3.0f, .72f, .02f), new Material(Palette.Teal, Lift: -.12f), 0)
            .Part().Box(new(0, -.02f, .785f), new(.05f, .74f, .02f), Brass, round: 0);
        foreach (var (x, y, turn) in ((float, float, float)[])[(-1.1f, -.1f, .2f), (-.7f, .04f, -.1f), (.56f, -.12f, 0), (.62f, -.10f, 0), (.68f, -.08f, 0)])
            m.At(Frame.World.Move(x, y, .80f).Turn(yaw: turn)).Part().Box(default, new(.30f, .36f, .02f), Paper, round: 0).Mark(new(0, .06f, .02f), Palette.Ink, 5, 1)
                .Mark(new(0, -.04f, .02f), Palette.Leather[2], 5, 1);
        m.At(Frame.World);
        DeskLamp(m, new(-.30f, .22f, .78f));
        DeskLamp(m, new(1.16f, .22f, .78f));
        m.Part().Cone(new(1.42f, -.1f, .78f), new(1.42f, -.1f, .90f), .06f, .08f, Paper);
    }, size: 176);

    /// <summary>Draws a lectern with an open book.</summary>
    static Sprite Lectern() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .06f), new(.82f, .62f, .12f), Rock, .03f).Part(.03f).Cone(new(0, 0, .1f), new(0, 0, .92f), .16f, .11f, Jade).Ball(new(0, 0, .52f), .17f, Brass);
        m.At(Frame.World.Move(0, -.04f, 1.06f).Turn(pitch: -.55f)).Part().Box(default, new(.98f, .72f, .08f), Oak, round: .03f)
            .Part().Box(new(0, -.34f, .06f), new(.90f, .05f, .06f), Brass, round: .01f);
        OpenBook(m, new(0, 0, .04f), 1.3f);
        m.At(Frame.World).Part(.01f).Limb(new(.40f, .14f, 1.06f), new(.44f, .14f, 1.46f), .025f, .025f, Brass).Part().Blob(new(.34f, .04f, 1.50f), new(.16f, .1f, .07f), Brass)
            .Part().Box(new(.32f, -.02f, 1.44f), new(.2f, .04f, .04f), Lamp, round: .01f);
    }, size: 112);

    /// <summary>Draws loose pages that float.</summary>
    static Sprite PageDrift() => Prop(m =>
    {
        for (int i = 0; i < 13; i++)
        {
            float a = i * 2.4f, r = .12f + .055f * i;
            m.At(Frame.World.Move(Cos(a) * r, Sin(a) * r * .9f, .02f + .02f * (i % 4)).Turn(yaw: i * 1.1f, pitch: i % 4 == 3 ? .35f : 0))
                .Part().Box(default, new(.24f, .32f, .015f), i % 3 == 0 ? Linen : Paper, round: 0).Mark(new(0, .06f, .02f), Palette.Leather[2], 4, 1)
                .Mark(new(0, -.04f, .02f), Palette.Leather[3], 3, 1);
        }
    }, size: 96, pitch: 50);

    /// <summary>Draws a sign on a stand.</summary>
    static Sprite Sign(bool isGreat) => Prop(m =>
    {
        float w = isGreat ? 1.16f : .76f, top = isGreat ? 1.34f : 1.0f;
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .08f), .26f, .20f, Dim).Limb(new(0, 0, .06f), new(0, 0, top - .2f), .04f, .04f, Brass);
        m.Part().Box(new(0, -.04f, top), new(w, .07f, isGreat ? .56f : .44f), Brass, .02f).Part().Box(new(0, -.09f, top), new(w - .12f, .03f, isGreat ? .44f : .32f), Paper, .01f);
        for (int i = 0; i < 3; i++) m.Mark(new(0, -.12f, top + .12f - .11f * i), i == 0 ? Palette.Blood[3] : Palette.Ink, (int)(w * (i == 1 ? 21 : 15)), i == 0 ? 2 : 1);
        if (isGreat) m.Part().Ball(new(0, -.02f, top + .40f), .10f, Brass).Part().Cone(new(0, -.02f, top + .30f), new(0, -.02f, top + .40f), .14f, .07f, Brass);
    }, size: 96);
}
