namespace Art.World;

/// <summary>Things that the old inhabitants of the Ice City have left in its rooms.</summary>
public static partial class IceCityRooms
{
    static readonly Ramp Stone = Palette.Steel.Under(Palette.Snow, part: .35f), Glacier = Palette.Frost.Under(Palette.Snow, part: .38f);

    static readonly Material Rock = new(Stone, Gloss: .1f, Lift: -.1f, Grain: Workshop.Worn), Pale = new(Stone, Gloss: .1f, Lift: .02f, Grain: Workshop.Worn),
        Deep = new(Stone, Gloss: .1f, Lift: -.26f, Grain: Workshop.Worn), Dark = new(Palette.Night, Lift: -.9f), Ice = new(Palette.Frost, Gloss: .5f, Glow: .1f, Lift: -.06f),
        Blue = new(Glacier, Gloss: .4f, Glow: .05f, Lift: -.1f),
        Snow = new(Palette.Snow, Lift: -.06f), Light = new(Palette.Jade, .3f, .85f, .1f), Iron = new(Palette.Steel, .2f, Lift: -.24f), Blade = new(Palette.Steel, .6f, Lift: .1f),
        Brass = new(Palette.Gold, Gloss: .3f, Lift: -.06f),
        Linen = new(Palette.Pale, Lift: -.04f), Oak = new(Palette.Wood, Lift: -.02f, Grain: Workshop.Planks), Rope = new(Palette.Khaki, Lift: -.06f),
        Wool = new(Palette.Blood, Lift: -.02f), Wax = new(Palette.Bone, Gloss: .1f, .1f), Meat = new(Palette.Blood, .3f, Lift: -.06f), Fat = new(Palette.Pale, .2f, Lift: .06f);

    public static (string, Sprite)[] All() =>
    [
        ("crevasse", Surface.Paint(84, 64, Surface.Flat, Depth).Centred()), ("ice_bridge", Surface.Paint(84, 64, Surface.Flat, (x, y) => Bridge(x, y, isIce: true)).Centred()),
        ("stone_bridge", Surface.Paint(84, 64, Surface.Flat, (x, y) => Bridge(x, y, isIce: false)).Centred()), ("clear_ice", ClearIce()),
        .. Enumerable.Range(0, 3).Select(i => ($"under_ice_{i}", UnderIce(i - 1))), ("terrace_edge", Terrace()), ("steps", Steps()),
        ("specimen_ice_empty", EmptyIce()), ("dissecting_table", Table()), ("long_scalpels", Scalpels()), ("specimen_shelf", Shelf()),
        .. ((string[])["left", "middle", "gap", "right"]).Select((name, i) => ("mural_" + name, Mural(i))), ("light_downwards", LightDownwards()), ("star_stool", Stool()),
        ("star_rota", Rota()),
        .. Household(), .. Guests(), .. Below(),
    ];

    static bool Oval(float x, float y, float cx, float cy, float rx, float ry) => (x - cx) * (x - cx) / (rx * rx) + (y - cy) * (y - cy) / (ry * ry) < 1;

    /// <summary>Paints a shaft that goes on above and below.</summary>
    static Texel Depth(int x, int y)
    {
        y = (y + 64) % 64;
        float wobble = 5 * (Surface.Drift(3, y, 16, 5, 64) - .5f),
            half = 33 + 8 * (Surface.Drift(9, y, 8, 6, 64) - .5f),
            from = x - 42 - wobble,
            into = half - Abs(from),
            ledge = 4 * Surface.Drift(40 + (from > 0 ? 9 : 0), y, 8, 8, 64);
        if (into < 0) return default;
        float lit = from > 0 ? .1f : 0; // the light comes from the left
        if (into < 2) return new(Palette.Frost, .62f, Height: .6f, Glow: .05f);
        if (into < 7 + ledge) return new(Glacier, .40f + lit - .012f * into);
        if (into < 13 + ledge) return new(Glacier, .24f + lit - (y + (int)into) % 9 / 80f);
        if (into < 19 + ledge) return new(Glacier, .10f + lit / 2);
        return (x, y) is (39 or 44, 30 or 31) ? new(Palette.Jade, .66f, Height: 0, Glow: .8f) : new(Palette.Night, .02f); // an open eye
    }

    static Texel Bridge(int x, int y, bool isIce)
    {
        float sag = isIce ? 3 * Sin(PI * x / 84) : 0,
            top = 9 + sag + (isIce ? 3 * (Surface.Noise(x, 4, 9, 3) - .5f) : 0),
            foot = 49 + sag;
        if (y < top || y > foot + 9) return Depth(x, y);
        if (y > foot) return y > foot + 5 - (isIce ? 5 * Surface.Hash(x / 3, 2) : 0) + (isIce ? 4 : 2) ? Depth(x, y) : new(isIce ? Glacier : Stone, y < foot + 2 ? .3f : .16f);
        if (isIce)
        {
            float crack = Abs(y - 30 - sag - 7 * Sin(x * .11f) - 4 * Surface.Noise(x, 7, 6, 5)), second = Abs(x - 50 - (y - 30) * .5f - 3 * Surface.Noise(y, 3, 5, 6));
            if (crack < 1 || second < .8f && y > 24) return new(Glacier, .08f, Height: -1);
            if (crack < 2 || y < top + 2) return new(Palette.Frost, .8f, Height: 1);
            return new(Palette.Frost, (x + y) % 27 is > 3 and < 6 ? .62f : .44f + .1f * Surface.Noise(x, y, 15, 7), Height: .5f, Glow: .04f);
        }
        int slab = (x + 2) / 16;
        if (y < top + 5 || y > foot - 5) return new(Stone, (x + 2) % 16 == 0 ? .16f : y < top + 2 || y > foot - 4 ? .56f : .42f, Height: 2); // kerbs
        if (Abs(y - 29) < 2 && (x + 2) % 16 is > 6 and < 10) return new(Palette.Jade, .5f, Height: 1, Glow: .4f);
        return new(Stone, (x + 2) % 16 == 0 || y == 29 && slab % 2 == 0 ? .12f : .30f + .07f * Surface.Hash(slab, 4));
    }

    /// <summary>Draws a man who walks under the ice, head down. His place is where his soles touch it.</summary>
    static Sprite UnderIce(int step) => Surface.Paint(40, 76, Surface.Flat, (x, y) =>
    {
        float u = x - 19.5f, v = y - 8;
        foreach (int side in (int[])[-1, 1])
        {
            float sole = 3 * side * step, on = v - sole;
            if (Oval(u, on, side * 5.5f, 0, 3.4f, 6) || Oval(u, on, side * 5, -6, 2.6f, 2.2f)) return new(Palette.Leather, on is > 1 and < 2.5f ? .2f : .62f, Height: 0, .25f);
            if (Abs(u - side * 5.5f) < 3 && v > 0 && v < 11 + sole) return new(Palette.Snow, .52f, Height: 0, Glow: .1f); // spats
            if (Abs(u - side * 5) < 3.4f && v is > 0 and < 28) return new(Palette.Night, .04f);
        }
        if (v is >= 24 and < 46 && Abs(u) < 9 + .1f * (46 - v)) return Abs(u) < 2.4f && v > 34 ? new(Palette.Pale, .6f, Height: 0, Glow: .1f) : new(Palette.Night, .04f);
        if (v is > 26 and < 45 && Abs(Abs(u) - 12) < 2.4f) return v < 29 ? new(Palette.Pale, .6f, Height: 0, Glow: .1f) : new(Palette.Night, .04f);
        if (Oval(u, v, 0, 50, 5.4f, 5.5f)) return new(Palette.Corpse, .66f, Height: 0, Glow: .1f);
        if (v is >= 53 and < 56 && Abs(u) < 11) return new(Palette.Night, .04f);
        return v is >= 55 and < 64 && Abs(u) < 6.6f ? v < 58 ? new(Palette.Pale, .4f) : new(Palette.Night, .04f) : default;
    }).PivotAt(20, 8);

    static Sprite ClearIce()
    {
        const int W = 336, H = 150;
        return Surface.PaintWhole(W, H, Surface.Flat, (x, y) =>
        {
            float dx = (x + .5f) / W * 2 - 1,
                dy = (y + .5f) / H * 2 - 1,
                d = Sqrt(dx * dx + dy * dy) + .16f * (Surface.Noise(x, y, 31, 4) - .5f) + .05f * (Surface.Noise(x, y, 9, 5) - .5f);
            if (d > .92f) return default;
            if (d > .88f) return new(Palette.Frost, .7f, Height: 1, Glow: .08f);
            if (d > .80f) return new(Palette.Snow, .56f + .1f * Surface.Noise(x, y, 6, 3), 2 * (d - .8f) * 12);
            if (d > .77f) return new(Glacier, .12f);
            for (int i = 0; i < 26; i++) // bubbles in the ice
            {
                float bx = 30 + 276 * Surface.Hash(i, 1, 7), by = 22 + 100 * Surface.Hash(i, 2, 7), r = 2 + 5 * Surface.Hash(i, 3, 7);
                for (int k = 0; k < 3; k++)
                    if (Oval(x, y, bx + k, by + k * 5, r * (1 - k * .2f), r * .55f * (1 - k * .2f)))
                        return new(Palette.Frost, (k switch { 0 => .62f, 1 => .40f, _ => .28f }) - (Oval(x, y, bx + k, by + k * 5 + 1, r * (.7f - k * .2f), r * .3f) ? .16f : 0));
            }
            float crack = Abs(Surface.Noise(x, y * 1.6f, 62, 7) - .5f), fine = Abs(Surface.Noise(x, y * 1.6f, 27, 9) - .5f);
            if (crack < .010f) return new(Palette.Frost, .62f, Height: .5f);
            return new(Glacier, fine < .010f ? .34f : .2f - .1f * (1 - d) + ((x + y * 2) % 120 is > 4 and < 14 ? .05f : 0));
        }).Centred();
    }

    /// <summary>Draws a high step of stone.</summary>
    static Sprite Terrace() => Prop(m =>
    {
        for (int i = 0; i < 4; i++)
            m.Part().Box(new(-1.14f + i * .76f, 0, .22f), new(.74f, .4f, .44f), i % 2 == 0 ? Rock : Deep, round: .03f)
                .Part().Box(new(-1.14f + i * .76f, -.02f, .46f), new(.76f, .46f, .08f), Pale, round: .02f);
        for (int i = 0; i < 14; i++) m.Part().Limb(new(-1.45f + i * .22f, -.26f, .43f), new(-1.45f + i * .22f, -.26f, .34f - .26f * Surface.Hash(i, 3)), .04f, .006f, Ice);
        m.Part(.06f).Blob(new(-.7f, .04f, .52f), new(.6f, .18f, .07f), Snow).Blob(new(.8f, .05f, .52f), new(.4f, .16f, .06f), Snow);
    });

    static Sprite Steps() => Surface.Paint(72, 58, Surface.Flat, (x, y) =>
    {
        int step = y / 14, into = y % 14;
        if (x < 0 || y < 0 || x > 71 || y > 55) return default;
        if (x is < 4 or > 67) return new(Stone, x is 0 or 71 ? .14f : .46f, Height: 3);
        float hollow = Abs(x - 36 + 3 * Sin(step)) / 34f; // worn steps
        return into > 9 ? new(Stone, .12f + .02f * (13 - into)) : into == 0 ? new(Palette.Snow, .6f, Height: 1)
            : new(hollow > .72f + .2f * Surface.Noise(x, y, 7, 4) ? Palette.Snow : Stone, hollow > .72f ? .48f : .34f - .06f * (1 - hollow) + .03f * (3 - step), Height: .6f);
    }).Centred();

    /// <summary>Draws a block of ice with the hollow of a dog in it.</summary>
    static Sprite EmptyIce() => Prop(m =>
    {
        Material clear = new(Palette.Frost, Gloss: .5f, Glow: .08f, Lift: -.12f, p => Oval(p.X, p.Z, .05f, -.25f, .42f, .3f) ? -.34f : Abs(p.X * .8f + p.Z - .4f) < .04f ? .2f : 0);
        m.Part().Box(new(-.1f, 0, .52f), new(1.36f, .5f, 1.04f), clear, round: .03f);
        foreach (var (x, z, r) in ((float, float, float)[])[(.5f, 1.14f, .3f), (.72f, .2f, -.5f), (-.5f, 1.12f, .2f)])
            m.At(Frame.World.Move(x, -.1f, z).Turn(roll: r)).Part().Box(default, new(.3f, .2f, .3f), Ice, round: .02f).At(Frame.World);
        m.Part().Tube([new(-.2f, -.28f, .3f), new(.1f, -.4f, .04f), new(.5f, -.5f, .03f), new(.72f, -.42f, .03f)], .028f, .028f, Wool);
        m.Part(.06f).Blob(new(-.5f, -.3f, .02f), new(.4f, .14f, .1f), Snow).Blob(new(.5f, -.26f, .02f), new(.34f, .16f, .08f), Snow);
    });

    static Sprite Table() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .16f), .62f, .5f, Deep, flat: .7f).Cone(new(0, 0, .12f), new(0, 0, .8f), .3f, .36f, Rock, flat: .8f);
        m.Part().Box(new(0, 0, .88f), new(2.0f, .84f, .16f), Pale, round: .04f).Part().Box(new(0, 0, .965f), new(1.76f, .62f, .02f), new(Glacier, Gloss: .5f, Lift: -.1f), .01f);
        // a jersey
        m.Part(.05f).Blob(new(-.1f, .02f, 1.04f), new(.5f, .24f, .1f), new Material(Palette.Night, Lift: .12f))
            .Limb(new(-.36f, .1f, 1.03f), new(-.5f, -.24f, 1.0f), .08f, .06f, new Material(Palette.Night, Lift: .12f))
            .Limb(new(.2f, .1f, 1.03f), new(.46f, -.22f, 1.0f), .08f, .06f, new Material(Palette.Night, Lift: .12f));
        for (int i = 0; i < 4; i++) m.Mark(new(-.34f + i * .16f, -.2f, 1.1f), Palette.Bone[4], 2, 2);
        // his boots
        foreach (float x in (float[])[.66f, .8f])
            m.Part(.03f).Limb(new(x, .1f, 1.0f), new(x, .1f, 1.24f), .07f, .07f, new Material(Palette.Leather, Gloss: .2f, Lift: .06f))
                .Limb(new(x, .1f, 1.02f), new(x, -.08f, 1.02f), .065f, .06f, new Material(Palette.Leather, Gloss: .2f, Lift: .06f));
        m.Part().Box(new(-.8f, -.1f, 1.0f), new(.2f, .16f, .02f), new Material(Palette.Bone), round: 0).Mark(new(-.8f, -.14f, 1.02f), Palette.Ink, 4, 1);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.9f + i * .3f, -.42f, .84f), new(-.9f + i * .3f, -.42f, .74f - .3f * Surface.Hash(i, 5)), .04f, .006f, i == 3 ? Meat : Ice);
    });

    /// <summary>Draws scalpels for an arm with five elbows.</summary>
    static Sprite Scalpels() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .1f), new(1.5f, .4f, .2f), Rock, round: .03f).Part().Box(new(0, .1f, .74f), new(1.5f, .1f, .08f), Pale, round: .02f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .68f, .1f, .2f), new(s * .68f, .1f, .74f), .06f, .05f, Rock);
        for (int i = 0; i < 5; i++)
        {
            float x = -.5f + i * .25f, h = 1.0f + .16f * (i % 3);
            m.Part().Limb(new(x, .02f, .2f), new(x, .04f, .62f), .035f, .05f, new Material(Palette.Jade, Gloss: .2f, Glow: .1f, Lift: -.2f))
                .Part().Limb(new(x, .04f, .62f), new(x + .05f, .04f, .62f + h * .5f), .05f, .012f, Blade);
        }
        m.Part(.04f).Blob(new(-.3f, -.1f, .22f), new(.3f, .12f, .04f), Snow);
    });

    static Sprite Shelf() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .9f), new(1.9f, .1f, 1.8f), Deep, round: .02f);
        foreach (float z in (float[])[.06f, .68f, 1.28f, 1.84f]) m.Part().Box(new(0, 0, z), new(2.0f, .46f, .09f), Pale, round: .02f);
        foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .97f, 0, .92f), new(.1f, .46f, 1.8f), Rock, round: .02f);
        for (int i = 0; i < 11; i++)
        {
            float x = -.78f + i % 4 * .5f + (i > 7 ? .2f : 0), z = .73f + i / 4 * .6f - (i > 7 ? 1.82f : 0);
            bool isLit = i % 3 == 1;
            m.Part().Cone(new(x, -.06f, z), new(x, -.06f, z + .32f), .14f, .13f, isLit ? new Material(Palette.Jade, .4f, .6f, -.02f) : new Material(Glacier, .5f, .06f, -.06f))
                .Part().Cone(new(x, -.06f, z + .32f), new(x, -.06f, z + .37f), .15f, .15f, Iron).Mark(new(x, -.22f, z + .12f), isLit ? Palette.Ink : Palette.Bone[4], 3, 3)
                .Mark(new(x + .02f, -.22f, z + .22f), isLit ? Palette.Ink : Palette.Bone[4], 2, 2);
        }
        m.Part(.05f).Blob(new(-.3f, .02f, 1.92f), new(.6f, .18f, .08f), Snow).Blob(new(.6f, .02f, 1.92f), new(.3f, .16f, .06f), Snow);
    }, size: 192, pitch: 20);

    /// <summary>Draws a history in tiles, which runs from the left.</summary>
    static Sprite Mural(int which) => Surface.PaintWhole(100, 54, Surface.Upright, (x, y) =>
    {
        if (x is < 3 or > 96 || y is < 3 or > 50) return new(Stone, x is 0 or 99 || y is 0 or 53 ? .1f : .40f, Height: 2);
        int column = (x - 3) / 12, row = (y - 3) / 12;
        if ((x - 3) % 12 == 0 || (y - 3) % 12 == 0) return new(Stone, .08f);
        bool isLost = Surface.Hash(column, row, 20 + which) > .92f && which != 2, isBare = which == 3 && column > 4 && !(column == 5 && row == 3);
        if (isLost) return new(Stone, .17f + .05f * Surface.Noise(x, y, 3, 4), Height: -1.5f);
        if (isBare) return new(Palette.Bone, .40f + .04f * Surface.Hash(column, row, 3), Height: .5f); // an empty column
        float glaze = .05f * Surface.Hash(column, row, 9);
        Texel sky = new(Palette.Midnight, .42f + glaze, Height: .5f),
            gold = new(Palette.Gold, .62f, Height: .6f, Glow: .12f),
            jade = new(Palette.Jade, .56f + glaze, Height: .6f, Glow: .14f),
            white = new(Palette.Snow, .72f, Height: .6f),
            ink = new(Palette.Night, .06f, Height: .5f);
        bool Star(float cx, float cy, float size) => ToPoint(x, y, cx, cy) < size * (.45f + .55f * Abs(Cos((Atan2(x - cx, cy - y)) * 2.5f)));
        bool One(float cx, float foot, float s) => Oval(x, y, cx, foot - 6 * s, 2.6f * s, 4.6f * s) || Star(cx, foot - 13 * s, 3.4f * s)
            || Abs(y - foot + 7 * s - Abs(x - cx) * .5f) < .8f && Abs(x - cx) < 6 * s || Abs(Abs(x - cx) - (foot - y) * -.2f - 1.6f * s) < .9f && y > foot - 2 * s && y < foot;
        switch (which)
        {
            case 0: // arrival, and building
                if (Star(80, 13, 8)) return gold;
                if (One(16, 45, 1.2f) || One(36, 45, 1) || One(54, 45, .8f)) return jade;
                if (y > 45) return new(Palette.Sand, .42f + glaze, Height: .5f);
                return x > 62 && y > 45 - (x - 62) / 7 * 6 ? new(Stone, .62f - (x - 62) % 7 * .03f, 1) : Abs((y - 13) - (80 - x) * .45f) < 1 && x < 72 && x > 50 ? gold : sky;
            case 1: // a battle
                if (Oval(x, y, 38, 38, 4, 1.8f) || Oval(x, y, 60, 38, 4, 1.8f)) return gold;
                if (Abs(y - 46 + (x - 49) * (x - 49) * .012f) < .9f && Abs(x - 49) < 17) return ink;
                if (Oval(x, y, 49, 46, 36, 16) || Oval(x, y, 35, 33, 7, 6) || Oval(x, y, 63, 33, 7, 6)) return new(Palette.Moss, .44f + glaze, Height: .8f);
                if (One(12, 24, .8f) || One(30, 20, .7f) || One(70, 20, .7f) || One(88, 24, .8f)) return jade;
                return y > 24 + 3 * Sin(x * .2f) ? new(Palette.Leather, .30f + glaze, Height: .5f) : sky;
            case 2: // three lighthouses that hang down, one of which shines upwards
                if (Oval(x, y, 49, 38, 3, 3)) return gold;
                if (y < 36 && Abs(x - 49) < 2.4f + (36 - y) * .12f) return y / 6 % 2 == 0 ? white : new(Palette.Blood, .5f, Height: .6f);
                if (y < 38 && Abs(Abs(x - 49) - (38 - y) * .8f) < 1 + (38 - y) * .12f && y > 20) return new(Palette.Gold, .46f, Height: .4f, Glow: .06f);
                foreach (float cx in (float[])[18, 80])
                {
                    if (Oval(x, y, cx, 14, 3, 3)) return gold;
                    if (y is > 16 and < 42 && Abs(x - cx) < 2.4f + (y - 16) * .12f) return (y - 16) / 6 % 2 == 0 ? white : new(Palette.Blood, .5f, Height: .6f);
                    if (Abs(y - 14 + (x - cx) * .28f) < 1 + Abs(x - cx) * .12f && Abs(x - cx) < 17) return new(Palette.Gold, .46f, Height: .4f, Glow: .06f);
                }
                return y > 42 + 2 * Sin(x * .3f) ? new(Palette.Teal, .42f + (y % 4 == 0 ? .14f : 0) + glaze, Height: .5f) : sky;
            default: // small figures
                for (int i = 0; i < 4; i++)
                    if (Abs(x - 14 - i * 8) < 1.4f && y is > 39 and < 46 || Oval(x, y, 14 + i * 8, 38, 1.7f, 1.7f)) return i == 3 ? new(Palette.Blood, .6f, Height: .6f) : ink;
                if (x is > 44 and < 56 && y is > 42 and < 45) return new(Palette.Wood, .5f, Height: .6f);
                if (y > 45) return white;
                if (y > 34 + 6 * Sin(x * .09f)) return new(Palette.Frost, .5f + glaze, Height: .5f);
                return Surface.Hash(x / 2, y / 2, 31) > .975f ? white : sky;
        }
    }).Centred();

    /// <summary>Draws a lighthouse that points down.</summary>
    static Sprite LightDownwards() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .14f), .8f, .7f, Deep, flat: .7f)
            .Part().Cone(new(0, 0, .12f), new(0, 0, .18f), .46f, .4f, new Material(Palette.Gold, Gloss: .2f, Glow: .5f, Lift: -.1f), flat: .7f);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Tube([new(s * .66f, .06f, .1f), new(s * .74f, .06f, 1.3f), new(s * .5f, .06f, 2.3f), new(0, .06f, 2.56f)], .1f, .08f, Rock);
        // its island hangs above
        m.Part(.06f).Blob(new(0, 0, 2.5f), new(.46f, .3f, .2f), new Material(Palette.Moss, Lift: -.1f))
            .Blob(new(.3f, 0, 2.44f), new(.26f, .24f, .14f), new Material(Palette.Stone));
        for (int i = 0; i < 5; i++) m.Part().Cone(new(0, 0, 2.36f - i * .24f), new(0, 0, 2.12f - i * .24f), .3f - i * .028f, .272f - i * .028f, i % 2 == 0 ? Linen : Wool);
        m.Part().Cone(new(0, 0, 1.16f), new(0, 0, 1.1f), .27f, .27f, Iron).Part().Cone(new(0, 0, 1.1f), new(0, 0, .86f), .15f, .15f,
            new Material(Palette.Gold, Glow: 1, Lift: .25f)).Part().Cone(new(0, 0, .86f), new(0, 0, .7f), .2f, .03f, Wool);
        m.Part().Limb(new(.2f, -.16f, 1.1f), new(.2f, -.16f, .86f), .015f, .015f, Iron).Part().Limb(new(-.2f, -.16f, 1.1f), new(-.2f, -.16f, .86f), .015f, .015f, Iron);
    }, size: 192, pitch: 26);

    static Sprite Stool() => Prop(m =>
    {
        for (int i = 0; i < 5; i++)
            m.Part(.03f).Limb(new(Sin(Tau * i / 5) * .34f, -Cos(Tau * i / 5) * .3f, .04f), new(Sin(Tau * i / 5) * .2f, -Cos(Tau * i / 5) * .18f, .46f), .06f, .07f, Rock);
        m.Part(.05f);
        for (int i = 0; i < 5; i++) m.Limb(new(0, 0, .52f), new(Sin(Tau * i / 5) * .32f, -Cos(Tau * i / 5) * .28f, .54f), .12f, .09f, Pale);
        m.Part().Blob(new(0, 0, .62f), new(.2f, .16f, .05f), new Material(Palette.Jade, Gloss: .2f, Glow: .1f, Lift: -.1f));
    }, size: 96);

    /// <summary>Draws a rota: a dot for each, every night.</summary>
    static Sprite Rota() => Surface.PaintWhole(88, 44, Surface.Upright, (x, y) =>
    {
        if (x is < 3 or > 84 || y is < 3 or > 40) return new(Stone, .42f, Height: 2);
        int u = (x - 4) / 8, v = (y - 4) / 6;
        float dx = (x - 4) % 8 - 3.5f, dy = (y - 4) % 6 - 2.5f;
        if (v < 6 && u < 10 && dx * dx + dy * dy < 3.4f) return v * 10 + u > 51 ? new(Stone, .14f, Height: -1) : new(Palette.Jade, .6f, Height: 1, v * 10 + u > 46 ? .7f : .22f);
        if (v * 10 + u == 51 && Abs(dx - dy) < 1) return new(Palette.Bone, .7f);
        return new(Stone, (y - 4) % 6 == 5 ? .2f : .26f);
    }).Centred();
}
