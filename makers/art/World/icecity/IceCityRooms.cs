namespace Art.World;

/// What the rooms of the Ice City are for: where its tenants cut, wash, hang up, remember and receive. It is all as old as the ice, and most of it is in use.
public static class IceCityRooms
{
    static readonly Ramp Stone = Palette.Steel.Under(Palette.Snow, .35f), Glacier = Palette.Frost.Under(Palette.Snow, .38f);

    static readonly Material Rock = new(Stone, .1f, Lift: -.1f, Grain: Workshop.Worn), Pale = new(Stone, .1f, Lift: .02f, Grain: Workshop.Worn), Deep = new(Stone, .1f, Lift: -.26f, Grain: Workshop.Worn), Dark = new(Palette.Night, Lift: -.9f), Ice = new(Palette.Frost, .5f, .1f, -.06f), Blue = new(Glacier, .4f, .05f, -.1f),
        Snow = new(Palette.Snow, Lift: -.06f), Light = new(Palette.Jade, .3f, .85f, .1f), Iron = new(Palette.Steel, .2f, Lift: -.24f), Blade = new(Palette.Steel, .6f, Lift: .1f), Brass = new(Palette.Gold, .3f, Lift: -.06f),
        Linen = new(Palette.Pale, Lift: -.04f), Oak = new(Palette.Wood, Lift: -.02f, Grain: Workshop.Planks), Rope = new(Palette.Khaki, Lift: -.06f), Wool = new(Palette.Blood, Lift: -.02f), Wax = new(Palette.Bone, .1f, .1f), Meat = new(Palette.Blood, .3f, Lift: -.06f), Fat = new(Palette.Pale, .2f, Lift: .06f);

    public static (string, Sprite)[] All() =>
    [
        ("crevasse", Middle(Surface.Paint(84, 64, Surface.Flat, Depth))), ("ice_bridge", Middle(Surface.Paint(84, 64, Surface.Flat, (x, y) => Bridge(x, y, true)))), ("stone_bridge", Middle(Surface.Paint(84, 64, Surface.Flat, (x, y) => Bridge(x, y, false)))), ("clear_ice", ClearIce()), ("terrace_edge", Terrace()), ("steps", Steps()),
        ("specimen_ice_empty", EmptyIce()), ("dissecting_table", Table()), ("long_scalpels", Scalpels()), ("specimen_shelf", Shelf()),
        .. ((string[])["left", "middle", "gap", "right"]).Select((name, i) => ("mural_" + name, Mural(i))), ("light_downwards", LightDownwards()), ("star_stool", Stool()), ("star_rota", Rota()),
        ("cave", Cave()), ("penguin_nest", Nest()), ("stuck_penguin", Penguin()), ("ice_hole", IceHole()), ("crossing_sign", Sign()),
        ("vat", Vat()), ("vat_lid", Lid()), ("sheet_line", Sheets()), ("folded_pile", Folded()), ("mangle", Mangle()), ("wind_gate", WindGate()),
        ("carcass", Carcass(0)), ("carcass2", Carcass(1)), ("meat_hooks", Hooks()), ("breath_notice", Notice()),
        ("coat_pegs", Coats()), ("sweet_sign", SweetSign()), ("doormat_of_fives", Doormat()),
        ("toad_dais", Dais()), ("guest_doll", Doll()), ("guest_cushion", Cushion()), ("tea_things", Tea()), ("spent_plates", Plates(2)), ("fat_candle", Candle()), ("back_stairs", BackStairs()), ("guest_book", GuestBook()),
        ("nine_bowls", Bowls()), ("harness", Harness()), ("straw_bed", Straw()),
        ("big_grate", Grate()), ("steam_cock", Cock()), ("stone_sink", Sink()), ("dish_rack", Rack()), ("plate_stack", Plates(5)), ("apron_of_fives", Apron()),
        ("open_grave_ice", Grave()), ("cairn_named", Headstone()), ("spades", Spades()), ("sweet_tin", SweetTin()),
        ("fallen_column", FallenColumn()), ("ice_spikes", Spikes()), ("snow_path", Path()), ("corner_snow", Corner(92, 58)), ("corner_snow_low", Corner(46, 29)),
    ];

    static Sprite Prop(Action<Model> build, int size = 160, float pitch = 36) => Workshop.Prop(build, size, pitch);

    static Sprite Middle(Sprite s)
    {
        (s.PivotX, s.PivotY) = (s.W / 2, s.H / 2);
        return s;
    }

    static bool Oval(float x, float y, float cx, float cy, float rx, float ry) => (x - cx) * (x - cx) / (rx * rx) + (y - cy) * (y - cy) / (ry * ry) < 1;

    /// Nobody has heard anything arrive. It goes on above and below.
    static Texel Depth(int x, int y)
    {
        y = (y + 64) % 64;
        float wobble = 5 * (Surface.Drift(3, y, 16, 5, 64) - .5f), half = 33 + 8 * (Surface.Drift(9, y, 8, 6, 64) - .5f), from = x - 42 - wobble, into = half - Abs(from), ledge = 4 * Surface.Drift(40 + (from > 0 ? 9 : 0), y, 8, 8, 64);
        if (into < 0) return default;
        float lit = from > 0 ? .1f : 0; // the light comes from the left
        if (into < 2) return new(Palette.Frost, .62f, .6f, .05f);
        if (into < 7 + ledge) return new(Glacier, .40f + lit - .012f * into);
        if (into < 13 + ledge) return new(Glacier, .24f + lit - (y + (int)into) % 9 / 80f);
        if (into < 19 + ledge) return new(Glacier, .10f + lit / 2);
        return (x, y) is (39 or 44, 30 or 31) ? new(Palette.Jade, .66f, 0, .8f) : new(Palette.Night, .02f); // somebody is awake
    }

    static Texel Bridge(int x, int y, bool isIce)
    {
        float sag = isIce ? 3 * Sin(PI * x / 84) : 0, top = 9 + sag + (isIce ? 3 * (Surface.Noise(x, 4, 9, 3) - .5f) : 0), foot = 49 + sag;
        if (y < top || y > foot + 9) return Depth(x, y);
        if (y > foot) return y > foot + 5 - (isIce ? 5 * Surface.Hash(x / 3, 2) : 0) + (isIce ? 4 : 2) ? Depth(x, y) : new(isIce ? Glacier : Stone, y < foot + 2 ? .3f : .16f);
        if (isIce)
        {
            float crack = Abs(y - 30 - sag - 7 * Sin(x * .11f) - 4 * Surface.Noise(x, 7, 6, 5)), second = Abs(x - 50 - (y - 30) * .5f - 3 * Surface.Noise(y, 3, 5, 6));
            if (crack < 1 || second < .8f && y > 24) return new(Glacier, .08f, -1);
            if (crack < 2 || y < top + 2) return new(Palette.Frost, .8f, 1);
            return new(Palette.Frost, (x + y) % 27 is > 3 and < 6 ? .62f : .44f + .1f * Surface.Noise(x, y, 15, 7), .5f, .04f);
        }
        int slab = (x + 2) / 16;
        if (y < top + 5 || y > foot - 5) return new(Stone, (x + 2) % 16 == 0 ? .16f : y < top + 2 || y > foot - 4 ? .56f : .42f, 2); // kerbs
        if (Abs(y - 29) < 2 && (x + 2) % 16 is > 6 and < 10) return new(Palette.Jade, .5f, 1, .4f);
        return new(Stone, (x + 2) % 16 == 0 || y == 29 && slab % 2 == 0 ? .12f : .30f + .07f * Surface.Hash(slab, 4));
    }

    /// Somebody stands under it, and whoever stands on it has his soles on his.
    static Sprite ClearIce()
    {
        const int W = 336, H = 150;
        return Middle(Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            if (x < 0 || y < 0 || x >= W || y >= H) return default;
            float dx = (x + .5f) / W * 2 - 1, dy = (y + .5f) / H * 2 - 1, d = Sqrt(dx * dx + dy * dy) + .16f * (Surface.Noise(x, y, 31, 4) - .5f) + .05f * (Surface.Noise(x, y, 9, 5) - .5f);
            if (d > .92f) return default;
            if (d > .88f) return new(Palette.Frost, .7f, 1, .08f);
            if (d > .80f) return new(Palette.Snow, .56f + .1f * Surface.Noise(x, y, 6, 3), 2 * (d - .8f) * 12);
            if (d > .77f) return new(Glacier, .12f);
            float u = x - W / 2f, v = y - 66;
            foreach (int s in (int[])[-1, 1]) // two soles, seen from above
                if (Oval(u, v, s * 6, 0, 4, 7) || Oval(u, v, s * 5.5f, -9, 3.2f, 3.4f)) return new(Palette.Leather, v % 3 == 0 ? .1f : .32f, 0, .1f);
            bool man = v > 4 && (Abs(Abs(u) - 5) < 3.4f && v < 24 || v is >= 20 and < 46 && Abs(u) < 9 + .14f * (46 - v) || Oval(u, v, 0, 52, 6, 6.5f) || v is > 54 and < 58 && Abs(u) < 12 || v is >= 57 and < 64 && Abs(u) < 7 || v is > 24 and < 42 && Abs(Abs(u) - 12.5f) < 2.4f); // and he who stands on them, head down
            for (int i = 0; i < 26; i++) // breath of something, caught on its way up
            {
                float bx = 30 + 276 * Surface.Hash(i, 1, 7), by = 22 + 100 * Surface.Hash(i, 2, 7), r = 2 + 5 * Surface.Hash(i, 3, 7);
                if (Abs(bx - W / 2) < 26) continue;
                for (int k = 0; k < 3; k++)
                    if (Oval(x, y, bx + k, by + k * 5, r * (1 - k * .2f), r * .55f * (1 - k * .2f))) return new(Palette.Frost, (k == 0 ? .62f : k == 1 ? .40f : .28f) - (Oval(x, y, bx + k, by + k * 5 + 1, r * (.7f - k * .2f), r * .3f) ? .16f : 0));
            }
            float crack = Abs(Surface.Noise(x, y * 1.6f, 62, 7) - .5f), fine = Abs(Surface.Noise(x, y * 1.6f, 27, 9) - .5f);
            if (crack < .010f) return new(Palette.Frost, .62f, .5f);
            if (man) return new(Palette.Night, .10f);
            return new(Glacier, fine < .010f ? .34f : .2f - .1f * (1 - d) + ((x + y * 2) % 120 is > 4 and < 14 ? .05f : 0));
        }));
    }

    /// Whoever was here before had no knees.
    static Sprite Terrace() => Prop(m =>
    {
        for (int i = 0; i < 4; i++) m.Part().Box(new(-1.14f + i * .76f, 0, .22f), new(.74f, .4f, .44f), i % 2 == 0 ? Rock : Deep, .03f).Part().Box(new(-1.14f + i * .76f, -.02f, .46f), new(.76f, .46f, .08f), Pale, .02f);
        for (int i = 0; i < 14; i++) m.Part().Limb(new(-1.45f + i * .22f, -.26f, .43f), new(-1.45f + i * .22f, -.26f, .34f - .26f * Surface.Hash(i, 3)), .04f, .006f, Ice);
        m.Part(.06f).Blob(new(-.7f, .04f, .52f), new(.6f, .18f, .07f), Snow).Blob(new(.8f, .05f, .52f), new(.4f, .16f, .06f), Snow);
    });

    static Sprite Steps() => Middle(Surface.Paint(72, 58, Surface.Flat, (x, y) =>
    {
        int step = y / 14, into = y % 14;
        if (x < 0 || y < 0 || x > 71 || y > 55) return default;
        if (x is < 4 or > 67) return new(Stone, x is 0 or 71 ? .14f : .46f, 3);
        float hollow = Abs(x - 36 + 3 * Sin(step)) / 34f; // five feet have worn it
        return into > 9 ? new(Stone, .12f + .02f * (13 - into)) : into == 0 ? new(Palette.Snow, .6f, 1) : new(hollow > .72f + .2f * Surface.Noise(x, y, 7, 4) ? Palette.Snow : Stone, hollow > .72f ? .48f : .34f - .06f * (1 - hollow) + .03f * (3 - step), .6f);
    }));

    /// There was a dog in it. It has left by itself, and taken the lead.
    static Sprite EmptyIce() => Prop(m =>
    {
        Material clear = new(Palette.Frost, .5f, .08f, -.12f, p => Oval(p.X, p.Z, .05f, -.25f, .42f, .3f) ? -.34f : Abs(p.X * .8f + p.Z - .4f) < .04f ? .2f : 0);
        m.Part().Box(new(-.1f, 0, .52f), new(1.36f, .5f, 1.04f), clear, .03f);
        foreach (var (x, z, r) in ((float, float, float)[])[(.5f, 1.14f, .3f), (.72f, .2f, -.5f), (-.5f, 1.12f, .2f)]) m.At(Frame.World.Move(x, -.1f, z).Turn(roll: r)).Part().Box(default, new(.3f, .2f, .3f), Ice, .02f).At(Frame.World);
        m.Part().Tube([new(-.2f, -.28f, .3f), new(.1f, -.4f, .04f), new(.5f, -.5f, .03f), new(.72f, -.42f, .03f)], .028f, .028f, Wool);
        m.Part(.06f).Blob(new(-.5f, -.3f, .02f), new(.4f, .14f, .1f), Snow).Blob(new(.5f, -.26f, .02f), new(.34f, .16f, .08f), Snow);
    });

    /// Somebody was undressed on it with great care, and folded.
    static Sprite Table() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .16f), .62f, .5f, Deep, .7f).Cone(new(0, 0, .12f), new(0, 0, .8f), .3f, .36f, Rock, .8f);
        m.Part().Box(new(0, 0, .88f), new(2.0f, .84f, .16f), Pale, .04f).Part().Box(new(0, 0, .965f), new(1.76f, .62f, .02f), new(Glacier, .5f, Lift: -.1f), .01f);
        m.Part(.05f).Blob(new(-.1f, .02f, 1.04f), new(.5f, .24f, .1f), new Material(Palette.Night, Lift: .12f)).Limb(new(-.36f, .1f, 1.03f), new(-.5f, -.24f, 1.0f), .08f, .06f, new Material(Palette.Night, Lift: .12f)).Limb(new(.2f, .1f, 1.03f), new(.46f, -.22f, 1.0f), .08f, .06f, new Material(Palette.Night, Lift: .12f)); // a jersey
        for (int i = 0; i < 4; i++) m.Mark(new(-.34f + i * .16f, -.2f, 1.1f), Palette.Bone[4], 2, 2);
        foreach (float x in (float[])[.66f, .8f]) m.Part(.03f).Limb(new(x, .1f, 1.0f), new(x, .1f, 1.24f), .07f, .07f, new Material(Palette.Leather, .2f, Lift: .06f)).Limb(new(x, .1f, 1.02f), new(x, -.08f, 1.02f), .065f, .06f, new Material(Palette.Leather, .2f, Lift: .06f)); // his boots
        m.Part().Box(new(-.8f, -.1f, 1.0f), new(.2f, .16f, .02f), new Material(Palette.Bone), 0).Mark(new(-.8f, -.14f, 1.02f), Palette.Ink, 4, 1);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.9f + i * .3f, -.42f, .84f), new(-.9f + i * .3f, -.42f, .74f - .3f * Surface.Hash(i, 5)), .04f, .006f, i == 3 ? Meat : Ice);
    });

    /// For an arm with five elbows.
    static Sprite Scalpels() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .1f), new(1.5f, .4f, .2f), Rock, .03f).Part().Box(new(0, .1f, .74f), new(1.5f, .1f, .08f), Pale, .02f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .68f, .1f, .2f), new(s * .68f, .1f, .74f), .06f, .05f, Rock);
        for (int i = 0; i < 5; i++)
        {
            float x = -.5f + i * .25f, h = 1.0f + .16f * (i % 3);
            m.Part().Limb(new(x, .02f, .2f), new(x, .04f, .62f), .035f, .05f, new Material(Palette.Jade, .2f, .1f, -.2f)).Part().Limb(new(x, .04f, .62f), new(x + .05f, .04f, .62f + h * .5f), .05f, .012f, Blade);
        }
        m.Part(.04f).Blob(new(-.3f, -.1f, .22f), new(.3f, .12f, .04f), Snow);
    });

    static Sprite Shelf() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .9f), new(1.9f, .1f, 1.8f), Deep, .02f);
        foreach (float z in (float[])[.06f, .68f, 1.28f, 1.84f]) m.Part().Box(new(0, 0, z), new(2.0f, .46f, .09f), Pale, .02f);
        foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .97f, 0, .92f), new(.1f, .46f, 1.8f), Rock, .02f);
        for (int i = 0; i < 11; i++)
        {
            float x = -.78f + i % 4 * .5f + (i > 7 ? .2f : 0), z = .73f + i / 4 * .6f - (i > 7 ? 1.82f : 0);
            bool isLit = i % 3 == 1;
            m.Part().Cone(new(x, -.06f, z), new(x, -.06f, z + .32f), .14f, .13f, isLit ? new Material(Palette.Jade, .4f, .6f, -.02f) : new Material(Glacier, .5f, .06f, -.06f)).Part().Cone(new(x, -.06f, z + .32f), new(x, -.06f, z + .37f), .15f, .15f, Iron).Mark(new(x, -.22f, z + .12f), isLit ? Palette.Ink : Palette.Bone[4], 3, 3).Mark(new(x + .02f, -.22f, z + .22f), isLit ? Palette.Ink : Palette.Bone[4], 2, 2);
        }
        m.Part(.05f).Blob(new(-.3f, .02f, 1.92f), new(.6f, .18f, .08f), Snow).Blob(new(.6f, .02f, 1.92f), new(.3f, .16f, .06f), Snow);
    }, 192, 20);

    /// The history of everything, in tiles, from the left: how they came, who was there, three lighthouses, and whoever comes last, near the skirting board.
    static Sprite Mural(int which) => Middle(Surface.Paint(100, 54, Surface.Upright, (x, y) =>
    {
        if (x < 0 || y < 0 || x > 99 || y > 53) return default;
        if (x is < 3 or > 96 || y is < 3 or > 50) return new(Stone, x is 0 or 99 || y is 0 or 53 ? .1f : .40f, 2);
        int column = (x - 3) / 12, row = (y - 3) / 12;
        if ((x - 3) % 12 == 0 || (y - 3) % 12 == 0) return new(Stone, .08f);
        bool isLost = Surface.Hash(column, row, 20 + which) > .92f && which != 2, isBare = which == 3 && column > 4 && !(column == 5 && row == 3);
        if (isLost) return new(Stone, .17f + .05f * Surface.Noise(x, y, 3, 4), -1.5f);
        if (isBare) return new(Palette.Bone, .40f + .04f * Surface.Hash(column, row, 3), .5f); // not written yet
        float glaze = .05f * Surface.Hash(column, row, 9);
        Texel sky = new(Palette.Midnight, .42f + glaze, .5f), gold = new(Palette.Gold, .62f, .6f, .12f), jade = new(Palette.Jade, .56f + glaze, .6f, .14f), white = new(Palette.Snow, .72f, .6f), ink = new(Palette.Night, .06f, .5f);
        bool Star(float cx, float cy, float size) => Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy)) < size * (.45f + .55f * Abs(Cos((Atan2(x - cx, cy - y)) * 2.5f)));
        bool One(float cx, float foot, float s) => Oval(x, y, cx, foot - 6 * s, 2.6f * s, 4.6f * s) || Star(cx, foot - 13 * s, 3.4f * s) || Abs(y - foot + 7 * s - Abs(x - cx) * .5f) < .8f && Abs(x - cx) < 6 * s || Abs(Abs(x - cx) - (foot - y) * -.2f - 1.6f * s) < .9f && y > foot - 2 * s && y < foot;
        switch (which)
        {
            case 0: // they came down, and built at once
                if (Star(80, 13, 8)) return gold;
                if (One(16, 45, 1.2f) || One(36, 45, 1) || One(54, 45, .8f)) return jade;
                if (y > 45) return new(Palette.Sand, .42f + glaze, .5f);
                return x > 62 && y > 45 - (x - 62) / 7 * 6 ? new(Stone, .62f - (x - 62) % 7 * .03f, 1) : Abs((y - 13) - (80 - x) * .45f) < 1 && x < 72 && x > 50 ? gold : sky;
            case 1: // whoever was there already did not get up
                if (Oval(x, y, 38, 38, 4, 1.8f) || Oval(x, y, 60, 38, 4, 1.8f)) return gold;
                if (Abs(y - 46 + (x - 49) * (x - 49) * .012f) < .9f && Abs(x - 49) < 17) return ink;
                if (Oval(x, y, 49, 46, 36, 16) || Oval(x, y, 35, 33, 7, 6) || Oval(x, y, 63, 33, 7, 6)) return new(Palette.Moss, .44f + glaze, .8f);
                if (One(12, 24, .8f) || One(30, 20, .7f) || One(70, 20, .7f) || One(88, 24, .8f)) return jade;
                return y > 24 + 3 * Sin(x * .2f) ? new(Palette.Leather, .30f + glaze, .5f) : sky;
            case 2: // three lighthouses, and one of them is wrong: it hangs as it should, but it shines up
                if (Oval(x, y, 49, 38, 3, 3)) return gold;
                if (y < 36 && Abs(x - 49) < 2.4f + (36 - y) * .12f) return y / 6 % 2 == 0 ? white : new(Palette.Blood, .5f, .6f);
                if (y < 38 && Abs(Abs(x - 49) - (38 - y) * .8f) < 1 + (38 - y) * .12f && y > 20) return new(Palette.Gold, .46f, .4f, .06f);
                foreach (float cx in (float[])[18, 80])
                {
                    if (Oval(x, y, cx, 14, 3, 3)) return gold;
                    if (y is > 16 and < 42 && Abs(x - cx) < 2.4f + (y - 16) * .12f) return (y - 16) / 6 % 2 == 0 ? white : new(Palette.Blood, .5f, .6f);
                    if (Abs(y - 14 + (x - cx) * .28f) < 1 + Abs(x - cx) * .12f && Abs(x - cx) < 17) return new(Palette.Gold, .46f, .4f, .06f);
                }
                return y > 42 + 2 * Sin(x * .3f) ? new(Palette.Teal, .42f + (y % 4 == 0 ? .14f : 0) + glaze, .5f) : sky;
            default: // the last to come are very small
                for (int i = 0; i < 4; i++)
                    if (Abs(x - 14 - i * 8) < 1.4f && y is > 39 and < 46 || Oval(x, y, 14 + i * 8, 38, 1.7f, 1.7f)) return i == 3 ? new(Palette.Blood, .6f, .6f) : ink;
                if (x is > 44 and < 56 && y is > 42 and < 45) return new(Palette.Wood, .5f, .6f);
                return y > 45 ? white : y > 34 + 6 * Sin(x * .09f) ? new(Palette.Frost, .5f + glaze, .5f) : Surface.Hash(x / 2, y / 2, 31) > .975f ? white : sky;
        }
    }));

    /// Its light goes where nobody sails.
    static Sprite LightDownwards() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .14f), .8f, .7f, Deep, .7f).Part().Cone(new(0, 0, .12f), new(0, 0, .18f), .46f, .4f, new Material(Palette.Gold, .2f, .5f, -.1f), .7f);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Tube([new(s * .66f, .06f, .1f), new(s * .74f, .06f, 1.3f), new(s * .5f, .06f, 2.3f), new(0, .06f, 2.56f)], .1f, .08f, Rock);
        m.Part(.06f).Blob(new(0, 0, 2.5f), new(.46f, .3f, .2f), new Material(Palette.Moss, Lift: -.1f)).Blob(new(.3f, 0, 2.44f), new(.26f, .24f, .14f), new Material(Palette.Stone)); // its island hangs above
        for (int i = 0; i < 5; i++) m.Part().Cone(new(0, 0, 2.36f - i * .24f), new(0, 0, 2.12f - i * .24f), .3f - i * .028f, .272f - i * .028f, i % 2 == 0 ? Linen : Wool);
        m.Part().Cone(new(0, 0, 1.16f), new(0, 0, 1.1f), .27f, .27f, Iron).Part().Cone(new(0, 0, 1.1f), new(0, 0, .86f), .15f, .15f, new Material(Palette.Gold, Glow: 1, Lift: .25f)).Part().Cone(new(0, 0, .86f), new(0, 0, .7f), .2f, .03f, Wool);
        m.Part().Limb(new(.2f, -.16f, 1.1f), new(.2f, -.16f, .86f), .015f, .015f, Iron).Part().Limb(new(-.2f, -.16f, 1.1f), new(-.2f, -.16f, .86f), .015f, .015f, Iron);
    }, 192, 26);

    static Sprite Stool() => Prop(m =>
    {
        for (int i = 0; i < 5; i++) m.Part(.03f).Limb(new(Sin(Tau * i / 5) * .34f, -Cos(Tau * i / 5) * .3f, .04f), new(Sin(Tau * i / 5) * .2f, -Cos(Tau * i / 5) * .18f, .46f), .06f, .07f, Rock);
        m.Part(.05f);
        for (int i = 0; i < 5; i++) m.Limb(new(0, 0, .52f), new(Sin(Tau * i / 5) * .32f, -Cos(Tau * i / 5) * .28f, .54f), .12f, .09f, Pale);
        m.Part().Blob(new(0, 0, .62f), new(.2f, .16f, .05f), new Material(Palette.Jade, .2f, .1f, -.1f));
    }, 96);

    /// One dot for each, every night. The last tick is in pencil.
    static Sprite Rota() => Middle(Surface.Paint(88, 44, Surface.Upright, (x, y) =>
    {
        if (x < 0 || y < 0 || x > 87 || y > 43) return default;
        if (x is < 3 or > 84 || y is < 3 or > 40) return new(Stone, .42f, 2);
        int u = (x - 4) / 8, v = (y - 4) / 6;
        float dx = (x - 4) % 8 - 3.5f, dy = (y - 4) % 6 - 2.5f;
        if (v < 6 && u < 10 && dx * dx + dy * dy < 3.4f) return v * 10 + u > 51 ? new(Stone, .14f, -1) : new(Palette.Jade, .6f, 1, v * 10 + u > 46 ? .7f : .22f);
        if (v * 10 + u == 51 && Abs(dx - dy) < 1) return new(Palette.Bone, .7f);
        return new(Stone, (y - 4) % 6 == 5 ? .2f : .26f);
    }));

    /// The door of somebody who is not very tall. He has swept.
    static Sprite Cave() => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .7f), new(2.3f, .1f, 1.4f), Dark, 0);
        for (int i = 0; i < 11; i++)
        {
            float a = PI * i / 10, r = 1.02f + .1f * Surface.Hash(i, 4);
            m.At(Frame.World.Move(-Cos(a) * r, 0, .1f + Sin(a) * 1.28f).Turn(roll: a)).Part().Box(default, new(.44f, .4f, .42f + .2f * Surface.Hash(i, 6)), i % 3 == 0 ? Ice : Blue, .04f).At(Frame.World);
        }
        m.Part(.08f).Blob(new(-.2f, -.06f, 1.66f), new(.7f, .24f, .12f), Snow).Blob(new(.6f, -.06f, 1.5f), new(.4f, .22f, .1f), Snow).Part(.08f).Blob(new(-1.1f, -.2f, .04f), new(.4f, .2f, .16f), Snow).Blob(new(1.1f, -.2f, .04f), new(.36f, .2f, .18f), Snow);
        m.Mark(new(-.2f, .02f, .5f), Palette.Gold[4], 2, 2, .8f).Mark(new(.02f, .02f, .5f), Palette.Gold[4], 2, 2, .8f).Mark(new(.5f, .02f, .34f), Palette.Gold[4], 2, 1, .6f).Mark(new(.64f, .02f, .34f), Palette.Gold[4], 2, 1, .6f);
    }, 160, 14);

    /// Pebbles, a barometer, two chronometers. They are wound.
    static Sprite Nest() => Prop(m =>
    {
        for (int i = 0; i < 13; i++) m.Part().Blob(new(Cos(Tau * i / 13) * .5f, Sin(Tau * i / 13) * .36f, .08f), new(.13f, .11f, .1f), new Material(i % 4 == 0 ? Palette.Bone : Palette.Stone, Lift: .04f * (i % 3)));
        m.Part().Cone(new(-.16f, -.02f, .08f), new(-.14f, -.05f, .16f), .17f, .17f, Brass).Part().Cone(new(-.14f, -.05f, .16f), new(-.14f, -.06f, .17f), .13f, .13f, new Material(Palette.Bone, Lift: .1f)).Mark(new(-.14f, -.08f, .2f), Palette.Ink, 1, 3);
        m.Part().Cone(new(.2f, .06f, .06f), new(.2f, .04f, .14f), .13f, .13f, Brass).Part().Cone(new(.2f, .04f, .14f), new(.2f, .03f, .15f), .1f, .1f, new Material(Palette.Bone, Lift: .1f)).Part().Box(new(.08f, -.2f, .12f), new(.3f, .08f, .05f), Oak, 0);
    }, 96);

    /// He is bearing it.
    /// It has been used before: there are marks on the inside.
    static Sprite Lid() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, .02f), new(0, 0, .1f), .86f, .8f, Iron, .72f).Part(.02f).Cone(new(0, 0, .09f), new(0, 0, .14f), .6f, .5f, Brass, .72f).Part().Tube([new(-.2f, 0, .12f), new(-.14f, 0, .3f), new(.14f, 0, .3f), new(.2f, 0, .12f)], .05f, .05f, Brass);
    }, 112);

    static Sprite Penguin() => Prop(m =>
    {
        Material coat = new(Palette.Night, .2f, Lift: .02f), shirt = new(Palette.Pale, Lift: .1f), felt = new(Palette.Leather, Lift: .1f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .11f, -.06f, .03f), new(s * .14f, -.2f, .03f), .06f, .05f, new Material(Palette.Gold));
        m.Part(.06f).Blob(new(0, 0, .42f), new(.3f, .26f, .42f), coat).Part(.03f).Blob(new(.02f, -.12f, .38f), new(.22f, .18f, .33f), shirt);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .27f, 0, .62f), new(s * .42f, -.04f, .3f), .075f, .03f, coat);
        m.Part().Cone(new(0, -.02f, .74f), new(0, -.02f, .78f), .46f, .44f, felt, .85f).Part(.04f).Cone(new(0, 0, .78f), new(0, 0, 1.06f), .29f, .24f, felt, .9f).Part().Cone(new(0, 0, .79f), new(0, 0, .87f), .3f, .295f, Wool, .9f);
        m.Part(.04f).Blob(new(-.04f, 0, 1.08f), new(.2f, .16f, .05f), Snow);
    }, 96);

    /// What comes out of it is dry, and in a hurry.
    static Sprite IceHole() => Middle(Surface.Paint(76, 46, Surface.Flat, (x, y) =>
    {
        float dx = (x - 38) / 38f, dy = (y - 23) / 23f, d = Sqrt(dx * dx + dy * dy) + .2f * (Surface.Noise(x + 9, y * 1.5f + 9, 9, 4) - .5f);
        return d > .9f ? default : d > .72f ? new(Palette.Snow, d > .84f ? .46f : .62f, 4 * (.9f - d) * 5) : d > .64f ? new(Palette.Frost, y < 23 ? .3f : .6f, .5f) : new(Palette.Ooze, (x + y * 3) % 31 is > 2 and < 6 && d > .2f ? .3f : .1f);
    }));

    static Sprite Sign() => Prop(m =>
    {
        m.Part().Limb(new(0, .02f, 0), new(.03f, .02f, 1.5f), .045f, .04f, Oak);
        m.At(Frame.World.Move(.03f, -.05f, 1.42f).Turn(roll: .06f)).Part().Box(default, new(.74f, .06f, .62f), new Material(Palette.Gold, Lift: .02f, Grain: Workshop.Planks), .02f).At(Frame.World);
        m.Mark(new(0, -.1f, 1.5f), Palette.Ink, 5, 5).Mark(new(0, -.1f, 1.34f), Palette.Ink, 7, 7).Mark(new(.02f, -.12f, 1.33f), Palette.Pale[4], 3, 4).Mark(new(.14f, -.1f, 1.52f), Palette.Blood[3], 3, 1);
        m.Part(.06f).Blob(new(.03f, 0, 1.77f), new(.3f, .07f, .05f), Snow).Part(.06f).Blob(new(0, -.04f, .03f), new(.26f, .18f, .12f), Snow);
    }, 128);

    /// It has been on the boil since before there was soap.
    static Sprite Vat() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .2f), .86f, .94f, Deep, .78f).Cone(new(0, 0, .18f), new(0, 0, .86f), .94f, 1.0f, Rock, .78f).Part().Cone(new(0, 0, .84f), new(0, 0, .96f), 1.08f, 1.08f, Pale, .78f);
        m.Part().Cone(new(0, 0, .94f), new(0, 0, .975f), .9f, .9f, new Material(Palette.Jade, .4f, .35f, -.16f), .78f);
        foreach (var (x, y, r) in ((float, float, float)[])[(-.4f, .1f, .2f), (.1f, -.2f, .26f), (.46f, .16f, .17f), (-.1f, .3f, .14f)]) m.Part().Blob(new(x, y, .98f), new(r, r * .8f, r * .7f), new Material(Palette.Jade, .6f, .4f, .02f));
        m.Part(.03f).Blob(new(-.62f, -.34f, 1.0f), new(.26f, .2f, .09f), Linen).Limb(new(-.74f, -.5f, .96f), new(-.8f, -.66f, .5f), .14f, .08f, Linen);
        for (int i = 0; i < 5; i++) m.Mark(new(-.5f + i * .25f, -.8f + .04f * Abs(i - 2), .5f), Palette.Jade[3], 3, 3, .8f);
        m.Part().Limb(new(.5f, -.2f, .8f), new(.9f, -.3f, 1.7f), .04f, .04f, Oak);
    }, 192);

    /// Nobody is behind it. It has elbows all the same.
    static Sprite Sheets() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * 1.5f, .1f, 0), new(s * 1.46f, .1f, 1.9f), .05f, .04f, Oak).Part(.05f).Blob(new(s * 1.5f, .04f, .03f), new(.22f, .16f, .1f), Snow);
        Vector3 Line(float t) => new(-1.46f + 2.92f * t, .1f, 1.84f - .5f * t * (1 - t));
        for (int i = 0; i < 10; i++) m.Part().Limb(Line(i / 10f), Line((i + 1) / 10f), .016f, .016f, Rope);
        foreach (var (from, to, low, cloth) in ((float, float, float, Ramp)[])[(.04f, .36f, .34f, Palette.Pale), (.39f, .66f, .5f, Palette.Bone), (.69f, .96f, .28f, Palette.Snow)])
        {
            const int Folds = 7;
            for (int i = 0; i < Folds; i++)
            {
                Vector3 a = Line(from + (to - from) * i / Folds), b = Line(from + (to - from) * (i + 1) / Folds), down = new(0, .02f, 0);
                Material of = new(cloth, Lift: (i % 2 == 0 ? .04f : -.1f));
                Vector3 Foot(Vector3 top, int k) => new(top.X + .03f * Sin(k * 2), .1f - .09f * (k % 2), low + .05f * Sin(k * 1.7f + from * 9));
                m.Part(.02f).SkinWorld(a, b, Foot(a, i), of, .02f).SkinWorld(b, Foot(a, i), Foot(b, i + 1), of, .02f);
            }
        }
        m.Part(.08f).Blob(new(.05f, -.02f, 1.16f), new(.2f, .1f, .24f), new Material(Palette.Bone, Lift: 0)).Blob(new(.02f, .0f, 1.46f), new(.12f, .08f, .12f), new Material(Palette.Bone, Lift: .02f)); // ironed, aired and breathing
    }, 192);

    static Sprite Folded() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(.92f, .56f, .24f), Rock, .03f);
        for (int i = 0; i < 6; i++) m.Part(.02f).Box(new(.03f * Sin(i * 2), 0, .3f + i * .115f), new(.74f - .02f * i, .46f, .11f), new Material(((Ramp[])[Palette.Pale, Palette.Bone, Palette.Snow])[i % 3], Lift: .02f * (i % 2)), .05f);
        m.Part(.03f).Limb(new(.3f, -.2f, .5f), new(.42f, -.32f, .3f), .05f, .03f, Linen).Mark(new(-.1f, -.26f, .66f), Palette.Ink, 2, 1).Mark(new(.08f, -.26f, .66f), Palette.Ink, 2, 1);
    }, 96);

    /// What goes in comes out thinner, and does not mind.
    static Sprite Mangle() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Limb(new(s * .66f, -.2f, .04f), new(s * .62f, 0, 1.5f), .09f, .07f, Rock).Limb(new(s * .66f, .24f, .04f), new(s * .62f, 0, 1.2f), .08f, .07f, Rock);
        m.Part().Limb(new(-.6f, 0, 1.34f), new(.6f, 0, 1.34f), .15f, .15f, Pale).Part().Limb(new(-.6f, 0, .98f), new(.6f, 0, .98f), .15f, .15f, Pale).Part().Box(new(0, -.16f, .62f), new(1.2f, .5f, .07f), Oak, .02f);
        m.Part(.03f).SkinWorld(new(-.34f, -.12f, 1.18f), new(.3f, -.12f, 1.18f), new(-.3f, -.42f, .66f), Linen, .03f).SkinWorld(new(.3f, -.12f, 1.18f), new(-.3f, -.42f, .66f), new(.34f, -.42f, .66f), Linen, .03f);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(.8f, 0, 1.34f), new(.8f, -.02f + Sin(Tau * i / 5) * .3f, 1.34f + Cos(Tau * i / 5) * .3f), .035f, .05f, Iron);
    }, 128);

    /// Five leaves of stone. When they groan, it is too late for a hat.
    static Sprite WindGate() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .95f), new(.98f, .3f, 1.9f), Deep, .03f);
        for (int i = 0; i < 5; i++) m.At(Frame.World.Move(0, -.14f, .34f + i * .31f).Turn(pitch: .5f)).Part().Box(default, new(.76f, .08f, .24f), i == 2 ? Blue : Pale, .02f).At(Frame.World);
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Limb(new(s * .46f, -.12f, .05f), new(s * .46f, -.12f, 1.86f), .09f, .09f, Rock);
        m.Part().Ball(new(0, -.2f, 1.9f), .12f, Light).Part(.06f).Blob(new(-.1f, 0, 1.98f), new(.5f, .2f, .08f), Snow);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-.4f + i * .16f, -.26f, .06f), new(-.46f + i * .16f, -.56f - .3f * Surface.Hash(i, 4), .03f), .05f, .008f, Ice); // the wind has drawn them out
    }, 128, 30);

    /// Nobody knows of what. It is kept at the right temperature.
    static Sprite Carcass(int which) => Workshop.FadeUp(Prop(m =>
    {
        m.Part().Limb(new(0, 0, 2.1f), new(0, 0, 3.6f), .03f, .03f, Iron).Part().Tube([new(0, 0, 2.14f), new(.12f, -.04f, 2.0f), new(.08f, -.06f, 1.86f), new(-.06f, -.04f, 1.9f)], .035f, .02f, Iron);
        m.Part(.12f).Blob(new(0, 0, 1.5f), new(.27f, .22f, .44f), Meat).Blob(new(.02f, 0, .92f), new(.4f, .27f, .44f), Meat).Limb(new(-.1f, 0, 1.8f), new(-.04f, 0, 2.02f), .13f, .07f, Meat);
        m.Part(.05f).Blob(new(.16f, -.06f, 1.16f), new(.3f, .24f, .5f), Fat);
        for (int i = 0; i < 5; i++) m.Part(.02f).Tube([new(-.3f, -.14f, .84f + i * .16f), new(-.14f, -.27f, .8f + i * .16f), new(.04f, -.28f, .82f + i * .16f)], .038f, .022f, Wax);
        int limbs = which == 0 ? 5 : 3;
        for (int i = 0; i < limbs; i++) m.Part(.05f).Limb(new(-.26f + .52f * i / (limbs - 1), -.04f, .66f), new(-.34f + .68f * i / (limbs - 1), -.1f, .34f - .08f * (i % 2)), .09f, .045f, i % 2 == 0 ? Meat : Fat);
        m.Part(.05f).Blob(new(-.06f, -.02f, 1.92f), new(.17f, .13f, .07f), Snow).Blob(new(-.22f, -.08f, 1.3f), new(.12f, .1f, .14f), Snow);
        m.Part().Box(new(.26f, -.32f, .74f), new(.17f, .02f, .12f), new Material(Palette.Bone), 0).Mark(new(.26f, -.34f, .74f), Palette.Ink, 3, 1);
        if (which == 0) m.Part(.06f).Blob(new(0, -.04f, .0f), new(.34f, .2f, .03f), new Material(Palette.Blood, .3f, Lift: -.16f));
    }, 288), 30);

    static Sprite Hooks() => Prop(m =>
    {
        m.Part().Limb(new(-1.4f, -.14f, .5f), new(1.4f, -.14f, .5f), .045f, .045f, Iron);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * 1.3f, 0, .6f), new(s * 1.3f, -.14f, .5f), .05f, .05f, Rock);
        for (int i = 0; i < 6; i++)
        {
            float x = -1.1f + i * .44f;
            m.Part().Tube([new(x, -.16f, .5f), new(x, -.18f, .16f), new(x + .1f, -.2f, .04f), new(x + .18f, -.2f, .16f)], .032f, .016f, Blade);
            if (i is 1 or 4) m.Part(.05f).Blob(new(x + .06f, -.22f, -.18f), new(.15f, .1f, .26f), Meat).Blob(new(x + .1f, -.25f, -.2f), new(.08f, .07f, .2f), Fat);
        }
    }, 160, 10);

    /// HOLD YOURS, OR LOSE IT.
    static Sprite Notice() => Middle(Surface.Paint(26, 30, Surface.Upright, (x, y) =>
        x < 0 || y < 0 || x > 25 || y > 29 ? default : x is 0 or 25 || y is 0 or 29 ? new(Palette.Leather, .2f) : y == 2 && x is 3 or 22 ? new(Palette.Blood, .5f, 1) : y is 6 or 7 && x is > 3 and < 22 && x % 5 != 0 ? new(Palette.Blood, .34f) : y > 10 && y < 26 && y % 4 == 0 && x > 3 && x < 20 + y % 5 && x % 6 != 1 ? new(Palette.Leather, .16f) : new(Palette.Bone, .68f - .004f * y)));

    /// Three guests have left without them. One peg is free.
    static Sprite Coats() => Prop(m =>
    {
        m.Part().Box(new(0, 0, 1.02f), new(2.5f, .1f, .2f), Oak, .02f);
        Ramp[] cloth = [Palette.Leather, Palette.Night, Palette.Moss];
        for (int i = 0; i < 4; i++)
        {
            float x = -.96f + i * .64f;
            m.Part().Limb(new(x, -.04f, 1.04f), new(x, -.2f, 1.1f), .035f, .045f, Brass);
            if (i == 3) continue;
            Material of = new(cloth[i], Lift: .1f), lining = new(cloth[i], Lift: -.08f);
            m.Part(.05f).Cone(new(x, -.14f, .98f), new(x, -.13f, .1f), .15f, .29f, of, .5f).Blob(new(x, -.13f, .95f), new(.23f, .1f, .11f), of);
            foreach (int s in (int[])[-1, 1]) m.Part(.03f).Limb(new(x + s * .2f, -.14f, .92f), new(x + s * .29f, -.16f, .36f), .075f, .065f, of);
            m.Part().Limb(new(x, -.26f, .88f), new(x + .02f, -.28f, .16f), .018f, .022f, lining).Part().Box(new(x + .08f, -.27f, .74f), new(.16f, .02f, .12f), new Material(Palette.Bone, Lift: .08f), 0).Mark(new(x + .08f, -.3f, .74f), Palette.Ink, 3, 1);
            m.Part(.04f).Blob(new(x - .05f, -.12f, 1.06f), new(.19f, .09f, .045f), Snow);
        }
    }, 160, 10);

    /// HE IS ONLY POLITE.
    static Sprite SweetSign() => Middle(Surface.Paint(46, 28, Surface.Upright, (x, y) =>
        x < 0 || y < 0 || x > 45 || y > 27 ? default : x is < 2 or > 43 || y is < 2 or > 25 ? new(Palette.Wood, .3f, 1) : x is 4 or 41 && y is 4 or 23 ? new(Palette.Gold, .6f, 1) : y is > 6 and < 11 && x is > 7 and < 38 && (x % 6 is not 0 and not 3 || y == 8) ? new(Palette.Bone, .72f) : y is > 14 and < 18 && x is > 10 and < 34 && x % 5 != 0 ? new(Palette.Bone, .5f) : new(Palette.Wood, .46f + .05f * Surface.Noise(x, y * 4, 12, 3))));

    /// It is for five feet, and has been wiped on.
    static Sprite Doormat() => Middle(Surface.Paint(76, 40, Surface.Flat, (x, y) =>
    {
        if (x < 0 || y < 0 || x > 75 || y > 39 || (x is 0 or 75 || y is 0 or 39) && (x + y) % 2 == 0) return default;
        for (int i = 0; i < 5; i++)
            if (Oval(x, y, 14 + i * 12, 20 + (i % 2 == 0 ? 4 : -4), 4, 6)) return new(Palette.Leather, .14f, -1);
        return x is < 4 or > 71 || y is < 4 or > 35 ? new(Palette.Blood, .38f, 1) : new(Palette.Felt, .50f + ((x + y) % 3 == 0 ? .1f : 0), 1);
    }));

    static Sprite Dais() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .14f), 1.9f, 1.86f, Deep, .6f).Part(.04f).Cone(new(0, .04f, .13f), new(0, .04f, .28f), 1.66f, 1.62f, Pale, .58f);
        m.Part(.08f).Blob(new(0, .06f, .34f), new(1.46f, .78f, .15f), new Material(Palette.Violet, .1f, Lift: -.02f, Grain: p => .1f * Sin(Atan2(p.Y, p.X) * 14)));
        for (int i = 0; i < 9; i++) { float a = PI + PI * i / 8; m.Part().Ball(new(Cos(a) * 1.46f, .06f + Sin(a) * .8f, .3f), .07f, Brass); }
        for (int i = 0; i < 7; i++) { float a = PI + PI * (i + 1) / 8; m.Mark(new(Cos(a) * 1.9f, Sin(a) * 1.16f, .1f), Palette.Jade[3], 3, 2, .6f); }
    }, 192);

    /// Whoever comes next has been expected.
    static Sprite Doll() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, .1f), new(0, .02f, .42f), .2f, .12f, new Material(Palette.Leather, Lift: .1f)).Part(.02f).Blob(new(0, 0, .56f), new(.13f, .12f, .13f), new Material(Palette.Bone, Lift: .06f));
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .13f, -.02f, .36f), new(s * .22f, -.14f, .18f), .045f, .04f, new Material(Palette.Leather, Lift: .1f)).Part().Limb(new(s * .08f, -.12f, .1f), new(s * .12f, -.34f, .08f), .05f, .045f, Oak);
        m.Mark(new(-.05f, -.14f, .57f), Palette.Ink, 2, 2).Mark(new(.05f, -.14f, .57f), Palette.Ink, 2, 2).Mark(new(0, -.15f, .5f), Palette.Blood[3], 3, 1).Part(.02f).Blob(new(0, .03f, .65f), new(.13f, .11f, .07f), new Material(Palette.Pale));
    }, 96);

    static Sprite Cushion() => Prop(m =>
    {
        m.Part(.05f).Blob(new(0, 0, .08f), new(.54f, .38f, .12f), new Material(Palette.Blood, .1f, Lift: .04f, Grain: p => .08f * Sin(Atan2(p.Y, p.X) * 8)));
        foreach (var (x, y) in ((float, float)[])[(-.46f, -.2f), (.46f, -.2f), (-.4f, .26f), (.4f, .26f)]) m.Part().Ball(new(x, y, .07f), .06f, Brass);
    }, 96);

    /// It is his own spoon.
    static Sprite Tea() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, .3f), new(0, 0, .38f), .52f, .54f, Pale, .8f).Cone(new(0, 0, 0), new(0, 0, .32f), .26f, .12f, Rock);
        m.Part(.03f).Blob(new(-.12f, .06f, .54f), new(.18f, .16f, .15f), new Material(Palette.Frost, .4f, Lift: .06f)).Limb(new(-.26f, .04f, .52f), new(-.4f, .02f, .64f), .035f, .025f, new Material(Palette.Frost, .4f, Lift: .06f)).Part().Ball(new(-.12f, .06f, .71f), .04f, Brass);
        foreach (var (x, y) in ((float, float)[])[(.2f, -.12f), (.3f, .14f)]) m.Part().Cone(new(x, y, .39f), new(x, y, .5f), .06f, .09f, new Material(Palette.Pale, .4f, Lift: .1f)).Part().Cone(new(x, y, .495f), new(x, y, .505f), .07f, .07f, new Material(Palette.Leather, Lift: -.1f));
        m.Part().Limb(new(-.2f, -.28f, .4f), new(.02f, -.3f, .4f), .02f, .04f, Blade);
    }, 128);

    static Sprite Plates(int stacks) => Prop(m =>
    {
        for (int s = 0; s < (stacks > 2 ? 3 : 2); s++)
        {
            float x = stacks > 2 ? -.36f + s * .36f : -.2f + s * .42f, y = s == 1 ? .1f : -.06f;
            int high = stacks > 2 ? ((int[])[8, 11, 6])[s] : ((int[])[5, 2])[s];
            for (int i = 0; i < high; i++) m.Part().Cone(new(x + .02f * Sin(i * 2 + s), y, .03f + i * .085f), new(x + .02f * Sin(i * 2 + s), y, .075f + i * .085f), .16f, .25f, new Material(i % 4 == 2 ? Palette.Frost : Palette.Pale, .3f, Lift: .1f - (i % 2) * .05f));
            if (stacks == 2) m.Part(.03f).Limb(new(x - .1f, y - .04f, .1f + high * .085f), new(x + .12f, y + .04f, .1f + high * .085f), .04f, .04f, Wax).Ball(new(x - .12f, y - .05f, .12f + high * .085f), .055f, Wax);
        }
    }, 112);

    /// Of the last guest but one.
    static Sprite Candle() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .34f, .3f, Rock).Part(.05f).Cone(new(0, 0, .1f), new(0, 0, .66f), .22f, .18f, Wax).Blob(new(-.17f, -.06f, .3f), new(.07f, .07f, .22f), Wax).Blob(new(.14f, -.12f, .22f), new(.07f, .06f, .2f), Wax).Blob(new(.02f, -.19f, .4f), new(.05f, .05f, .2f), Wax);
        m.Flame(new(0, 0, .68f), 1.3f);
    }, 96);

    /// They come out at a lighthouse.
    static Sprite BackStairs() => Prop(m =>
    {
        m.Part().Box(new(0, .16f, .9f), new(1.5f, .1f, 1.8f), Dark, .02f);
        for (int i = 0; i < 5; i++) m.Part().Box(new(.1f * i - .1f, .1f - .02f * i, 1.06f - i * .22f), new(1.04f - .02f * i, .12f, .2f), new Material(Stone, .1f, Lift: -.42f + .07f * i), .01f);
        foreach (int s in (int[])[-1, 1]) m.Part(.03f).Limb(new(s * .7f, 0, .04f), new(s * .78f, 0, 1.2f), .12f, .12f, Rock).Limb(new(s * .78f, 0, 1.2f), new(0, 0, 1.86f), .12f, .12f, Rock);
        m.Part().Ball(new(.06f, .02f, 1.34f), .07f, new Material(Palette.Gold, Glow: 1, Lift: .2f)).Part(.05f).Blob(new(.1f, -.02f, 1.98f), new(.3f, .14f, .06f), Snow);
    }, 128, 20);

    static Sprite GuestBook() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .1f), .3f, .26f, Deep).Limb(new(0, 0, .1f), new(0, 0, .8f), .08f, .07f, Rock);
        m.At(Frame.World.Move(0, -.04f, .9f).Turn(pitch: .45f)).Part().Box(default, new(.78f, .5f, .06f), Oak, .02f).Part().Box(new(-.17f, 0, .05f), new(.33f, .42f, .05f), new Material(Palette.Bone, Lift: .06f), .02f).Part().Box(new(.17f, 0, .05f), new(.33f, .42f, .05f), new Material(Palette.Bone, Lift: .1f), .02f).At(Frame.World);
        for (int i = 0; i < 3; i++) m.Mark(new(-.17f, -.16f + i * .1f, .96f + i * .06f), Palette.Leather[1], 6, 1);
        m.Part().Limb(new(.3f, .1f, 1.02f), new(.46f, .16f, 1.4f), .015f, .05f, Linen);
    }, 112);

    /// Monday to Sunday, Holiday, Payday. One is full.
    static Sprite Bowls() => Prop(m =>
    {
        for (int i = 0; i < 9; i++)
        {
            float x = -1.32f + i * .33f, y = .08f * Sin(i * 2.1f);
            m.Part().Cone(new(x, y, 0), new(x, y, .16f), .16f, .12f, new Material(i == 8 ? Palette.Gold : Palette.Steel, .4f, Lift: .04f)).Part().Cone(new(x, y, .14f), new(x, y, .17f), .1f, .1f, i == 8 ? Meat : Dark).Mark(new(x, y - .15f, .07f), i == 8 ? Palette.Blood[3] : Palette.Bone[4], 3, 1);
        }
    });

    static Sprite Harness() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
        {
            float x = -.6f + i * .6f;
            m.Part().Limb(new(x, .02f, .62f), new(x, -.14f, .68f), .035f, .04f, Brass).Part().Tube([new(x, -.12f, .64f), new(x - .2f, -.14f, .4f), new(x - .16f, -.16f, .04f), new(x + .02f, -.18f, -.08f), new(x + .18f, -.16f, .06f), new(x + .18f, -.14f, .42f), new(x, -.12f, .62f)], .04f, .04f, new Material(i == 1 ? Palette.Blood : Palette.Leather, .2f, Lift: .12f)).Part().Ball(new(x + .02f, -.22f, -.1f), .055f, Brass);
        }
    }, 128, 10);

    static Sprite Straw() => Prop(m =>
    {
        m.Part(.1f).Blob(new(0, 0, .03f), new(.92f, .58f, .12f), new Material(Palette.Straw, Lift: -.04f, Grain: p => .12f * Sin(p.X * 41 + p.Y * 27))).Part(.06f).Blob(new(.05f, .06f, .1f), new(.5f, .3f, .06f), new Material(Palette.Straw, Lift: -.18f));
        for (int i = 0; i < 22; i++) { float a = Tau * i / 22, r = .8f + .2f * Surface.Hash(i, 3); m.Part().Limb(new(Cos(a) * r * .9f, Sin(a) * r * .56f, .06f), new(Cos(a + .3f) * r * 1.12f, Sin(a + .3f) * r * .7f, .03f), .018f, .01f, new Material(Palette.Straw, Lift: .1f * (i % 2))); }
        m.Part(.04f).Blob(new(-.42f, -.1f, .16f), new(.3f, .2f, .07f), Wool);
    }, 128);

    /// It breathes.
    static Sprite Grate() => Middle(Surface.Paint(72, 50, Surface.Flat, (x, y) =>
    {
        if (x < 0 || y < 0 || x > 71 || y > 49 || (x is < 3 or > 68) && (y is < 3 or > 46)) return default;
        if (x is < 6 or > 65 || y is < 6 or > 43) return new(Stone, x is < 2 or > 69 || y is < 2 or > 47 ? .2f : .46f, 2);
        if ((x - 6) % 10 is < 3 || Abs(y - 24.5f) < 2) return new(Palette.Steel, (x - 6) % 10 == 0 || (int)y == 23 ? .56f : .3f, 2.5f);
        float deep = Surface.Noise(x, y, 9, 5);
        return deep > .62f ? new(Palette.Jade, .24f, 0, .34f) : new(Palette.Ooze, .08f + .1f * deep);
    }));

    /// For guests who will not come off.
    static Sprite Cock() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, .06f, 0), new(0, .06f, .16f), .3f, .24f, Deep).Part().Tube([new(0, .06f, .1f), new(0, .06f, 1.12f), new(0, -.16f, 1.26f), new(0, -.36f, 1.1f)], .11f, .1f, new Material(Palette.Gold, .4f, Lift: -.14f)).Part().Cone(new(0, -.36f, 1.12f), new(0, -.4f, .98f), .13f, .16f, Brass);
        m.Part().Limb(new(0, -.06f, .78f), new(0, -.26f, .8f), .05f, .05f, Brass);
        for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(0, -.28f, .8f), new(Sin(Tau * i / 5) * .24f, -.28f, .8f + Cos(Tau * i / 5) * .24f), .04f, .055f, Wool);
        m.Part().Ball(new(0, -.3f, .8f), .06f, Brass).Mark(new(0, -.2f, .46f), Palette.Blood[4], 5, 3);
        m.Part(.06f).Blob(new(.1f, -.5f, .02f), new(.3f, .16f, .03f), new Material(Palette.Ooze, .5f, Lift: .1f));
    }, 112);

    static Sprite Sink() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .36f), new(2.3f, .66f, .72f), Rock, .04f).Part().Box(new(0, 0, .75f), new(2.44f, .76f, .1f), Pale, .03f).Part().Box(new(-.2f, -.02f, .79f), new(1.5f, .5f, .03f), new Material(Palette.Jade, .5f, .16f, -.2f), .02f);
        for (int i = 0; i < 9; i++) m.Part().Ball(new(-.8f + i * .15f, -.02f + .14f * Sin(i * 2.3f), .82f), .05f + .05f * Surface.Hash(i, 3), new Material(Palette.Snow, .5f, .04f, .04f));
        foreach (float x in (float[])[-.5f, .06f]) m.At(Frame.World.Move(x, .04f, .92f).Turn(roll: .4f)).Part().Cone(new(0, -.03f, 0), new(0, .03f, 0), .24f, .2f, new Material(Palette.Pale, .4f, Lift: .12f)).At(Frame.World);
        m.Part().Tube([new(.8f, .3f, .78f), new(.8f, .3f, 1.3f), new(.6f, .1f, 1.38f), new(.46f, .0f, 1.24f)], .06f, .05f, Brass);
        for (int i = 0; i < 5; i++) m.Mark(new(-.8f + i * .4f, -.36f, .4f), Palette.Jade[3], 3, 3, .5f);
        m.Part(.03f).Limb(new(1.0f, -.36f, .76f), new(1.0f, -.4f, .3f), .12f, .14f, Linen);
    }, 192);

    static Sprite Rack() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .8f, 0, .04f), new(s * .8f, .1f, 1.6f), .06f, .05f, Oak);
        foreach (float z in (float[])[.3f, .86f, 1.42f])
        {
            m.Part().Box(new(0, .04f, z - .02f), new(1.7f, .34f, .05f), Oak, .01f);
            for (int i = 0; i < 7 && z < 1.4f; i++) m.Part().Cone(new(-.62f + i * .2f, .02f, z + .22f), new(-.57f + i * .2f, .02f, z + .22f), .22f, .17f, new Material(i % 3 == 1 ? Palette.Frost : Palette.Pale, .4f, Lift: .1f));
        }
        foreach (float x in (float[])[-.5f, -.1f, .4f]) m.Part().Cone(new(x, .04f, 1.44f), new(x, .04f, 1.64f), .09f, .14f, new Material(Palette.Pale, .4f, Lift: .06f));
    }, 144, 28);

    /// Whoever wears it ties it twice.
    static Sprite Apron() => Prop(m =>
    {
        m.Part().Limb(new(0, .02f, .9f), new(0, -.14f, .96f), .035f, .045f, Brass).Part(.04f).Cone(new(0, -.1f, .86f), new(0, -.1f, -.1f), .14f, .4f, Linen, .3f);
        for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(-.2f + i * .1f, -.14f, .56f), new(-.5f + i * .25f, -.18f, .06f + .07f * (i % 2)), .05f, .06f, new Material(Palette.Bone, Lift: -.02f));
        m.Mark(new(.1f, -.26f, .16f), Palette.Moss[3], 3, 2).Mark(new(-.12f, -.26f, .3f), Palette.Leather[2], 2, 2);
    }, 112, 10);

    /// Dug to measure, and swept. Somebody has just got out.
    static Sprite Grave() => Middle(Surface.Paint(92, 62, Surface.Flat, (x, y) =>
    {
        if (x < 0 || y < 0 || x > 91 || y > 61) return default;
        if (x is > 14 and < 78 && y is > 14 and < 46)
        {
            if (x is 15 or 77 || y is 15 or 45) return new(Palette.Frost, .7f, 1);
            if (y < 30) return new(Glacier, .44f - .022f * (y - 15) + ((x + y) % 13 == 0 ? .06f : 0)); // the far wall of it
            return x < 21 ? new(Glacier, .1f) : new(Palette.Night, .03f + (y > 41 ? .06f : 0));
        }
        float d = Max(Abs(x - 46) / 46f, Abs(y - 30) / 31f) + .22f * (Surface.Noise(x, y, 11, 4) - .5f);
        if (d > .94f) return default;
        foreach (var (hx, hy) in ((float, float)[])[(34, 51), (56, 52)]) // where he put his hands
            if (Oval(x, y, hx, hy, 4, 3) || Abs(Abs(x - hx) - 2) < 1 && y > hy - 6 && y < hy) return new(Palette.Snow, .34f, -1);
        return new(Palette.Snow, d > .86f ? .42f : .56f + .08f * Surface.Noise(x, y, 8, 6), 6 * (.94f - d));
    }));

    /// It has a name, cut deep.
    static Sprite Headstone() => Prop(m =>
    {
        for (int i = 0; i < 11; i++)
        {
            float a = Tau * i / 7, r = i < 7 ? .52f : .26f;
            m.Part().Blob(new(Cos(a) * r, .1f + Sin(a) * r * .66f, i < 7 ? .14f : .38f), new(.23f, .19f, .15f), new Material(Palette.Steel, Lift: -.1f - .08f * Surface.Hash(i, 2)));
        }
        m.Part(.02f).Box(new(0, -.18f, .62f), new(.7f, .14f, 1.0f), Pale, .08f);
        m.Mark(new(0, -.28f, .9f), Palette.Ink, 10, 1).Mark(new(0, -.28f, .78f), Palette.Ink, 14, 1).Mark(new(0, -.28f, .58f), Palette.Ink, 8, 1).Part().Limb(new(.24f, -.34f, .02f), new(.24f, -.34f, .12f), .06f, .06f, new Material(Palette.Steel, .3f)).Mark(new(.24f, -.42f, .08f), Palette.Blood[3], 3, 2);
        m.Part(.06f).Blob(new(0, -.16f, 1.14f), new(.36f, .12f, .07f), Snow).Part(.06f).Blob(new(-.1f, -.4f, .02f), new(.56f, .18f, .1f), Snow);
    });

    /// Eight are stuck in the snow. One was hung up by its owner.
    static Sprite Spades() => Prop(m =>
    {
        m.Part(.1f).Blob(new(0, 0, .04f), new(.94f, .34f, .26f), Snow).Blob(new(.5f, .04f, .04f), new(.5f, .3f, .2f), Snow);
        for (int i = 0; i < 5; i++)
        {
            float x = -.72f + i * .34f, lean = .14f * Sin(i * 2.2f);
            m.Part().Limb(new(x, 0, .2f), new(x + lean, .04f, 1.14f + .08f * (i % 2)), .03f, .03f, Oak).Part().Limb(new(x + lean - .1f, .04f, 1.16f + .08f * (i % 2)), new(x + lean + .1f, .04f, 1.16f + .08f * (i % 2)), .035f, .035f, Oak).Part().Box(new(x, -.01f, .28f), new(.2f, .05f, .24f), Blade, .02f);
        }
    });

    /// One square a day. Somebody has obeyed.
    static Sprite SweetTin() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .15f), new(.74f, .5f, .3f), Oak, .02f).Part().Box(new(0, 0, .38f), new(.46f, .32f, .16f), new Material(Palette.Blood, .4f, Lift: .08f), .03f).Part().Box(new(.04f, .17f, .54f), new(.46f, .05f, .26f), new Material(Palette.Blood, .4f, Lift: -.02f), .02f);
        for (int i = 0; i < 3; i++) m.Part().Box(new(-.13f + i * .12f, -.03f, .47f), new(.1f, .2f, .05f), new Material(Palette.Leather, Lift: .02f * i), .01f);
        m.Mark(new(0, -.18f, .38f), Palette.Gold[4], 7, 2);
    }, 96);

    /// It came down quietly, in a winter before there were any.
    static Sprite FallenColumn() => Prop(m =>
    {
        m.Part(.06f).Limb(new(-1.3f, .04f, .24f), new(.5f, -.02f, .24f), .2f, .22f, new Material(Stone, .1f, Lift: -.14f));
        foreach (var (y, z) in ((float, float)[])[(-.16f, .16f), (-.08f, .4f), (.14f, .42f)]) m.Limb(new(-1.3f, .04f + y, z), new(.5f, -.02f + y, z), .06f, .07f, Rock);
        foreach (float x in (float[])[-.9f, .1f]) m.Part(.02f).Cone(new(x, .02f, .24f), new(x + .14f, .02f, .24f), .3f, .3f, Pale);
        m.Part(.06f).Limb(new(.92f, .02f, .2f), new(1.3f, -.1f, .2f), .2f, .2f, Rock).Part().Blob(new(.68f, -.2f, .06f), new(.12f, .09f, .08f), Rock).Blob(new(.74f, .1f, .06f), new(.1f, .08f, .07f), Deep);
        for (int k = 0; k < 5; k++) m.Mark(new(-.62f + k * .13f, -.24f, .24f), Palette.Jade[k < 2 ? 3 : 1], 3, 3, k < 2 ? .8f : 0);
        m.Part(.06f).Blob(new(-.6f, .04f, .47f), new(.5f, .14f, .06f), Snow).Blob(new(1.1f, -.02f, .4f), new(.22f, .12f, .05f), Snow).Part(.06f).Blob(new(-.4f, -.26f, .01f), new(.9f, .14f, .08f), Snow);
    });

    /// They grow where it drips, and it has dripped for a long time.
    static Sprite Spikes() => Prop(m =>
    {
        foreach (var (x, y, h, r) in ((float, float, float, float)[])[(-.1f, .1f, 1.25f, .2f), (.28f, .02f, .8f, .17f), (-.44f, -.02f, .66f, .15f), (.08f, -.2f, .46f, .13f), (.56f, -.12f, .36f, .11f), (-.62f, -.16f, .26f, .1f)])
            m.Part(.04f).Limb(new(x, y, .02f), new(x + .02f, y, h * .45f), r, r * .62f, Blue).Limb(new(x + .02f, y, h * .45f), new(x + .05f, y, h), r * .6f, .015f, Ice);
        m.Part(.08f).Blob(new(0, -.1f, 0), new(.8f, .32f, .1f), Snow);
    });

    /// People went here, one behind the other, and somebody came back.
    static Sprite Path() => Thin(Surface.Paint(176, 46, Surface.Flat, (x, y) =>
    {
        if (x < 0 || y < 0 || x > 175 || y > 45) return default;
        float bow = 4 * Sin(x * .05f), half = 13 + 13 * (Surface.Noise(x, 3, 11, 4) - .5f) - 12 * Max(0, Abs(x - 88) / 88f - .6f) / .4f, off = Abs(y - 23 - bow) + 9 * (Surface.Noise(x, y, 7, 5) - .5f);
        foreach (int way in (int[])[-1, 1])
        {
            int step = (x + (way > 0 ? 6 : 0)) / 13;
            float dx = (x + (way > 0 ? 6 : 0)) % 13 - 6.5f, dy = y - 23 - bow - way * 5.5f - (step % 2 == 0 ? 2.4f : -2.4f);
            if (dx * dx / 17 + dy * dy / 4.5f < 1 && Abs(dx + way) > .8f && Surface.Hash(step, way + 3) > .12f) return new(Palette.Snow, off > half ? .56f : dy < 0 ? .24f : .3f, -1);
        }
        return off > half ? default : new(Palette.Snow, off > half - 2 ? .46f : .54f + .06f * Surface.Noise(x, y, 13, 7));
    }));

    /// So little of it that the slabs are seen through.
    static Sprite Thin(Sprite s)
    {
        for (int i = 0; i < s.Colour.Length; i++)
            if (s.Colour[i] >> 24 != 0) s.Colour[i] = s.Colour[i] & 0xffffff | 150u << 24;
        return Middle(s);
    }

    /// What comes in by the cracks lies where nobody sweeps.
    static Sprite Corner(int w, int h)
    {
        var s = Surface.Paint(w, h, Surface.Flat, (x, y) =>
        {
            if (x < 0 || y < 0 || x >= w || y >= h) return default;
            float u = x / (float)w, v = (h - 1 - y) / (float)h, d = Sqrt(u * u + v * v) + .5f * Min(u, v) + .26f * (Surface.Noise(x, y * 1.4f, 15, 6) - .5f);
            return d > .82f ? default : new(Palette.Snow, d > .78f ? .34f : d > .6f ? .46f : .54f, 7 * Sqrt(.82f - d));
        });
        (s.PivotX, s.PivotY) = (0, s.H);
        return s;
    }
}
