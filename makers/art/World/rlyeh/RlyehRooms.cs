namespace Art.World;

/// What each room of R'lyeh has for itself: a bath, a bandstand, a wall of books, a hand.
public static class RlyehRooms
{
    static readonly Ramp Abyss = Rlyeh.Abyss, Dawn = Rlyeh.Dawn;

    static readonly Material Teak = new(Palette.Leather, .1f, Lift: -.04f, Grain: Workshop.Planks), Oak = new(Palette.Wood, .1f, Lift: -.02f, Grain: Workshop.Planks), Brass = new(Palette.Gold, .35f, Lift: -.05f), Dim = new(Palette.Gold, .2f, Lift: -.26f), Linen = new(Palette.Bone, Lift: -.06f), Paper = new(Palette.Bone, Lift: .06f),
        Silver = new(Palette.Steel, .5f, Lift: .04f), Jade = new(Abyss, .3f, Lift: .0f), Rock = new(Abyss, .15f, Lift: -.14f, Grain: Workshop.Worn), Velvet = new(Palette.Blood, Lift: -.12f), Rose = new(Dawn, Lift: -.06f), Dark = new(Palette.Night, Lift: -.5f), Black = new(Palette.Night, .1f, Lift: -.1f), Weed = new(Palette.Moss, .2f, Lift: -.14f), Lamp = new(Palette.Flame, Glow: 1, Lift: .12f), Pulse = new(Palette.Eerie, Glow: 1, Lift: .1f);

    public static (string, Sprite)[] All() =>
    [
        ("tilted_stair", TiltedStair()), ("banister_down", Banister()), ("shallow_end", Basin(0, Step)), ("deep_end", Basin(Step, Long)), ("bath_rail", BathRail()), ("changing_hut", ChangingHut(false)), ("changing_hut2", ChangingHut(true)),
        ("book_wall", BookWall(3)), ("idol_shelf", BookWall(2)), ("reading_desk", ReadingDesk()), ("twin_desk", TwinDesk()), ("lectern", Lectern()), ("page_drift", PageDrift()), ("quiet_sign", Sign(true)), ("deck_notice", Sign(false)),
        ("voice_ring", VoiceRing()), ("voices", Voices()), ("star_rug", StarRug()), ("luggage_net", LuggageNet()), ("bell_rim", BellRim()), ("towel_rail", TowelRail()), ("made_bunk", Bunk()), ("ash_stand", AshStand()),
        ("band_floor", BandFloor()), ("band_chair", BandChair(0)), ("band_chair2", BandChair(1)), ("band_chair3", BandChair(2)), ("band_chair4", BandChair(3)), ("triangle", Triangle()), ("prompter_hood", PrompterHood()), ("same_corner", SameCorner()),
        ("great_door", GreatDoor()), ("stone_palm", StonePalm()), ("saloon_carpet", Carpet()), ("laid_place", LaidPlace()), ("dish_cover", DishCover()), ("hosts_chair", HostsChair()), ("serving_hatch", ServingHatch()), ("long_table", LongTable()), ("broken_table", BrokenTable()), ("dish_oysters", Oyster()), ("dish_sorbet", Sorbet()), ("dish_forks", Forks()), ("place_card", PlaceCard()),
        ("wet_prints", Prints(true)), ("wet_prints_down", Prints(false)), ("deck_lip", DeckLip()), ("deck_end", DeckEnd()),
    ];

    static Sprite Prop(Action<Model> build, int size = 160, float pitch = 36) => Workshop.Prop(build, size, pitch);

    static Sprite Flat(int w, int h, Func<int, int, Texel> texel)
    {
        var s = Surface.Paint(w, h, Surface.Flat, (x, y) => x < 0 || y < 0 || x >= w || y >= h ? default : texel(x, y));
        (s.PivotX, s.PivotY) = (w / 2, h / 2);
        return s;
    }

    static void Legs(Model m, float w, float d, float high, Material of) => Workshop.Legs(m, w, d, high, of);

    /// A lamp for reading, as there are on all good ships.
    static void DeskLamp(Model m, Vector3 at) => m.Part(.01f).Cone(at, at + new Vector3(0, 0, .04f), .11f, .09f, Brass).Limb(at, at + new Vector3(0, 0, .34f), .025f, .025f, Brass).Part().Blob(at + new Vector3(0, -.02f, .38f), new(.22f, .13f, .08f), new Material(Palette.Eerie, .3f, .35f, -.12f)).Part().Box(at + new Vector3(0, -.12f, .31f), new(.30f, .03f, .04f), Lamp, .01f);

    static void OpenBook(Model m, Vector3 at, float size = 1)
    {
        foreach (int s in (int[])[-1, 1]) m.Part().Box(at + new Vector3(s * .13f * size, 0, .03f), new(.24f * size, .30f * size, .04f), Paper, .02f).Mark(at + new Vector3(s * .13f * size, .05f, .07f), Palette.Leather[2], (int)(5 * size), 1).Mark(at + new Vector3(s * .13f * size, -.06f, .07f), Palette.Leather[2], (int)(4 * size), 1);
    }

    /// Treads that go up, whichever way one goes. Where the two ways meet, nobody has looked closely.
    static Sprite TiltedStair() => Flat(146, 92, (x, y) =>
    {
        const int High = 11;
        float lean = (46 - y) * .16f, u = x - 9 + lean * .9f, seam = 63 + 10 * (y / High % 2 == 0 ? 1 : -1);
        if (u is < 0 or > 127 || y > 89) return default;
        bool isOther = u > seam;
        int at = isOther ? High - 1 - y % High : y % High;
        float far = isOther ? y / 90f : 1 - y / 90f, worn = Surface.Noise(x, y, 9, 4) > .66f ? -.05f : 0;
        if (u < 2 || u > 125) return new(Abyss, .05f);
        if (Abs(u - seam) < 1.1f) return new(Palette.Eerie, .40f, 0, .5f);
        return at switch { 0 => new(Abyss, .66f, 1), 1 => new(Abyss, .54f, 1), < 7 => new(Abyss, .34f + .16f * far + worn, .6f), < 10 => new(Abyss, .10f + .05f * far), _ => new(Abyss, .02f) };
    });

    /// Three steps by bullet, thirty by stair.
    static Sprite Banister() => Prop(m =>
    {
        for (int i = 0; i < 9; i++)
        {
            float y = -2.4f + i * .6f;
            bool isPost = i is 0 or 4 or 8;
            m.Part(.02f).Box(new(0, y, .08f), new(.30f, .34f, .16f), Rock, .03f).Part(.02f).Cone(new(0, y, .1f), new(0, y, .42f), isPost ? .13f : .06f, isPost ? .10f : .09f, Jade).Cone(new(0, y, .42f), new(0, y, .78f), isPost ? .10f : .09f, isPost ? .12f : .05f, Jade);
            if (isPost) m.Part().Ball(new(0, y, 1.06f), .15f, Brass);
        }
        m.Part(.02f).Limb(new(0, -2.5f, .84f), new(0, 2.5f, .84f), .10f, .10f, Teak);
        for (int i = 0; i < 4; i++) m.Part(.01f).Tube([new(.1f, -1.6f + i, 0), new(.18f, -1.6f + i, .3f), new(.08f, -1.5f + i, .7f)], .04f, .012f, Weed);
    }, 208);

    const int Step = 140, Long = 333;

    /// They have let the water out, so that nobody drowns twice. It gets deeper towards the right.
    static Sprite Basin(int from, int to) => Flat(to - from, 164, (x, y) =>
    {
        x += from;
        const int High = 164, Kerb = 8;
        int edge = Math.Min(Math.Min(x, Long - 1 - x), Math.Min(y, High - 1 - y));
        if (edge < Kerb) return edge == 0 ? new(Abyss, .10f) : edge == Kerb - 1 ? new(Abyss, .30f) : new(Palette.Bone, (edge == x || edge == Long - 1 - x ? y : x) % 16 == 0 ? .36f : .58f, edge < 3 ? 1 : 2);
        float deep = x < Step ? 10 : 24 + (x - Step) * .12f, shade = x < Step ? .42f : .36f - (x - Step) * .0009f;
        int down = y - Kerb;
        if (down < deep) // the far wall, as far as one sees down it
        {
            if (x > 290 && x < 306 && down is > 10 and < 21 && IsDigit(x < 298 ? 1 : 3, (x - (x < 298 ? 291 : 299)) / 2, (down - 11) / 2) || x is > 66 and < 74 && down is > 1 and < 9 && IsDigit(3, (x - 67) / 2, (down - 2) / 1 * 5 / 7)) return new(Abyss, .06f);
            return x % 12 == 0 || down % 7 == 0 ? new(Abyss, .30f) : new(Palette.Stone, shade - .12f - .002f * down + (Surface.Hash(x / 12, down / 7, 8) > .8f ? .05f : 0));
        }
        if (x - Step is >= 0 and < 10) return (x - Step) % 5 == 0 ? new(Palette.Bone, .40f, 1) : new(Palette.Stone, .16f); // steps down
        if (x < Kerb + 12 && x >= Kerb) return (x - Kerb) % 6 == 0 ? new(Palette.Bone, .48f, 1) : new(Palette.Stone, .30f);
        float dx = (x - 268) / 15f, dy = (y - 116) / 10f, drain = dx * dx + dy * dy; // what goes down there comes up elsewhere
        if (drain < 1) return drain > .72f ? new(Palette.Gold, .34f, 1) : x % 4 < 2 ? new(Palette.Eerie, .58f, 0, .9f) : new(Abyss, .04f);
        float wet = Surface.Noise(x, y * 1.6f, 34, 5) + (x - Step) * .0012f;
        if (x > Step + 40 && wet > .66f) return Sin(y * .9f + 2 * Sin(x * .07f)) > .9f && Surface.Noise(x, y, 14, 7) > .5f ? new(Dawn, .60f, 0, .35f) : new(Dawn, wet > .69f ? .20f : .30f, 0, .1f);
        if (y % 16 == 0 || x % 16 == 0) return new(Abyss, .26f, 0, .08f);
        if (Abs(y - 92) < 7 && x > 28 && x < 318) return new(Abyss, shade - .18f, .5f); // the lane
        return new(Surface.Hash(x / 16, y / 16, 2) > .86f ? Palette.Stone : Abyss, shade + .08f + .05f * (Surface.Hash(x / 16, y / 16, 5) - .5f) - (Surface.Noise(x, y, 18, 9) > .68f ? .05f : 0), .6f);
    });

    static readonly string[] Digits = ["", "010110010010111", "", "111001111001111"];

    static bool IsDigit(int which, int u, int v) => u is >= 0 and < 3 && v is >= 0 and < 5 && Digits[which][v * 3 + u] == '1';

    static Sprite BathRail() => Prop(m =>
    {
        foreach (float x in (float[])[-1.4f, -.47f, .47f, 1.4f]) m.Part(.02f).Cone(new(x, 0, 0), new(x, 0, .07f), .16f, .12f, Dim).Limb(new(x, 0, .05f), new(x, 0, .70f), .05f, .05f, Brass).Ball(new(x, 0, .78f), .09f, Brass);
        m.Part().Limb(new(-1.4f, 0, .68f), new(1.4f, 0, .68f), .055f, .055f, Brass).Part().Limb(new(-1.4f, 0, .36f), new(1.4f, 0, .36f), .035f, .035f, Dim);
        m.Part(.02f).Box(new(-.92f, -.06f, .50f), new(.54f, .06f, .40f), Linen, .02f).Part().Box(new(-.92f, -.10f, .40f), new(.54f, .03f, .05f), Rose, 0); // somebody's towel
    }, 128);

    /// OCCUPIED.
    static Sprite ChangingHut(bool isTaken) => Prop(m =>
    {
        Material stripes = new(Palette.Bone, Lift: -.10f, Grain: p => (int)((p.X + 9) * 5.2f) % 2 == 0 ? -.34f : 0), roof = new(isTaken ? Palette.Blood : Abyss, .1f, Lift: isTaken ? -.14f : .0f, Grain: p => (p.X + 9) * 4 % 1 < .2f ? -.12f : 0);
        m.Part().Box(new(0, .1f, .06f), new(1.5f, 1.1f, .12f), Teak, .02f).Part().Box(new(0, .1f, .94f), new(1.3f, .9f, 1.68f), stripes, .02f);
        foreach (int s in (int[])[-1, 1]) m.At(Frame.World.Move(s * .36f, .08f, 1.98f).Turn(roll: s * -.62f)).Part().Box(default, new(.94f, 1.16f, .09f), roof, .02f);
        m.At(Frame.World).Part().Ball(new(0, -.46f, 2.30f), .11f, Brass);
        m.Part().Box(new(0, -.37f, .80f), new(.68f, .05f, 1.36f), new Material(Palette.Leather, Lift: -.16f, Grain: Workshop.Planks), .01f).Part().Ball(new(.24f, -.42f, .80f), .05f, Brass);
        m.Mark(new(0, -.42f, 1.22f), isTaken ? Palette.Flame[3] : Palette.Ink, 6, 4, isTaken ? 1 : 0).Mark(new(0, -.42f, 1.30f), isTaken ? Palette.Flame[4] : Palette.Ink, 4, 1, isTaken ? 1 : 0);
        if (isTaken) for (int i = 0; i < 2; i++) m.Part(.03f).Blob(new(-.10f + .22f * i, -.46f, .10f), new(.09f, .16f, .07f), Jade); // webbed, and in no hurry
    }, 144);

    /// Ten thousand books and one gap. Somebody dusts the gap.
    static Sprite BookWall(int bays)
    {
        const int H = 92, Shelf = 17, Bay = 55;
        int W = bays * Bay + 3;
        Ramp[] cloth = [Palette.Blood, Palette.Teal, Palette.Leather, Palette.Night, Palette.Moss, Palette.Violet, Abyss, Palette.Felt];
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            if (x < 0 || y < 0 || x >= W || y >= H) return default;
            if (y < 7) return new(Palette.Wood, y == 0 ? .66f : y < 3 ? .50f : y == 6 ? .12f : .36f, 1);
            int bay = (x - 1) / Bay, u = (x - 1) % Bay, row = (y - 7) / Shelf, at = (y - 7) % Shelf;
            if (x == 0 || u < 4 || x > W - 4) return new(Palette.Wood, u is 0 or 3 ? .20f : .42f, 1);
            if (row > 4 || at > 13) return new(Palette.Wood, at == 14 ? .54f : at == 15 ? .34f : .10f, 1);
            if (bays == 3 && bay == 1 && row == 2 && u is > 24 and < 31) return u is 25 or 30 ? new(Palette.Flame, .50f, 0, .8f) : new(Palette.Flame, .86f, 0, 1);
            int left = 4, i = 0;
            for (; left + Wide(i) <= u; i++) left += Wide(i);
            int wide = Wide(i), seed = (bay * 5 + row) * 40 + i + bays * 900, top = (int)(5 * Surface.Hash(seed, 2));
            if (at < top) return new(Palette.Wood, .05f);
            var ramp = cloth[(int)(8 * Surface.Hash(seed, 3))];
            if (u == left + wide - 1) return new(ramp, .10f);
            return Surface.Hash(seed, 4) > .6f && at - top is 2 or 8 ? new(Palette.Gold, .50f) : new(ramp, u == left ? .50f : .36f, .5f);

            int Wide(int book) => 3 + (int)(4 * Surface.Hash((bay * 5 + row) * 40 + book + bays * 900, 1));
        });
        (s.PivotX, s.PivotY) = (W / 2, H - 4);
        return s;
    }

    static Sprite ReadingDesk() => Prop(m =>
    {
        Legs(m, .72f, .26f, .62f, Oak);
        m.Part().Box(new(0, 0, .66f), new(1.76f, .76f, .10f), Oak, .03f).Part().Box(new(0, -.02f, .72f), new(1.5f, .56f, .02f), new Material(Abyss, Lift: -.02f), 0);
        OpenBook(m, new(-.24f, -.06f, .72f));
        DeskLamp(m, new(.54f, .10f, .72f));
    }, 112);

    /// Two chairs at one desk. One has a cushion for a bad back.
    static Sprite TwinDesk() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
        {
            foreach (float x in (float[])[-.24f, .24f]) m.Part().Limb(new(s * .84f + x, .62f, 0), new(s * .84f + x, .68f, 1.30f), .045f, .04f, Oak);
            m.Part(.02f).Box(new(s * .84f, .62f, .96f), new(.50f, .08f, .62f), s < 0 ? Velvet : new Material(Palette.Violet, Lift: -.1f), .05f);
            if (s > 0) m.Part(.03f).Blob(new(s * .84f, .50f, .98f), new(.20f, .07f, .14f), Rose);
            m.Part().Box(new(s * 1.32f, 0, .34f), new(.60f, .80f, .66f), Oak, .02f);
            for (int i = 0; i < 3; i++) m.Part().Box(new(s * 1.32f, -.42f, .16f + .19f * i), new(.48f, .03f, .14f), new Material(Palette.Wood, Lift: .06f), .01f).Mark(new(s * 1.32f, -.45f, .17f + .19f * i), Palette.Gold[4], 2, 1);
        }
        m.Part().Box(new(0, 0, .71f), new(3.36f, .94f, .10f), Oak, .03f).Part().Box(new(0, -.02f, .77f), new(3.0f, .72f, .02f), new Material(Palette.Teal, Lift: -.12f), 0).Part().Box(new(0, -.02f, .785f), new(.05f, .74f, .02f), Brass, 0); // to the penny in the middle
        foreach (var (x, y, turn) in ((float, float, float)[])[(-1.1f, -.1f, .2f), (-.7f, .04f, -.1f), (.56f, -.12f, 0), (.62f, -.10f, 0), (.68f, -.08f, 0)]) m.At(Frame.World.Move(x, y, .80f).Turn(yaw: turn)).Part().Box(default, new(.30f, .36f, .02f), Paper, 0).Mark(new(0, .06f, .02f), Palette.Ink, 5, 1).Mark(new(0, -.04f, .02f), Palette.Leather[2], 5, 1);
        m.At(Frame.World);
        DeskLamp(m, new(-.30f, .22f, .78f));
        DeskLamp(m, new(1.16f, .22f, .78f));
        m.Part().Cone(new(1.42f, -.1f, .78f), new(1.42f, -.1f, .90f), .06f, .08f, Paper);
    }, 176);

    /// It reads one line aloud, and asks.
    static Sprite Lectern() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .06f), new(.82f, .62f, .12f), Rock, .03f).Part(.03f).Cone(new(0, 0, .1f), new(0, 0, .92f), .16f, .11f, Jade).Ball(new(0, 0, .52f), .17f, Brass);
        m.At(Frame.World.Move(0, -.04f, 1.06f).Turn(pitch: -.55f)).Part().Box(default, new(.98f, .72f, .08f), Oak, .03f).Part().Box(new(0, -.34f, .06f), new(.90f, .05f, .06f), Brass, .01f);
        OpenBook(m, new(0, 0, .04f), 1.3f);
        m.At(Frame.World).Part(.01f).Limb(new(.40f, .14f, 1.06f), new(.44f, .14f, 1.46f), .025f, .025f, Brass).Part().Blob(new(.34f, .04f, 1.50f), new(.16f, .1f, .07f), Brass).Part().Box(new(.32f, -.02f, 1.44f), new(.2f, .04f, .04f), Lamp, .01f);
    }, 112);

    /// Whoever wrote this has not finished with it.
    static Sprite PageDrift() => Prop(m =>
    {
        for (int i = 0; i < 13; i++)
        {
            float a = i * 2.4f, r = .12f + .055f * i;
            m.At(Frame.World.Move(Cos(a) * r, Sin(a) * r * .9f, .02f + .02f * (i % 4)).Turn(yaw: i * 1.1f, pitch: i % 4 == 3 ? .35f : 0)).Part().Box(default, new(.24f, .32f, .015f), i % 3 == 0 ? Linen : Paper, 0).Mark(new(0, .06f, .02f), Palette.Leather[2], 4, 1).Mark(new(0, -.04f, .02f), Palette.Leather[3], 3, 1);
        }
    }, 96, 50);

    /// On a stand, as in hotels.
    static Sprite Sign(bool isGreat) => Prop(m =>
    {
        float w = isGreat ? 1.16f : .76f, top = isGreat ? 1.34f : 1.0f;
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .08f), .26f, .20f, Dim).Limb(new(0, 0, .06f), new(0, 0, top - .2f), .04f, .04f, Brass);
        m.Part().Box(new(0, -.04f, top), new(w, .07f, isGreat ? .56f : .44f), Brass, .02f).Part().Box(new(0, -.09f, top), new(w - .12f, .03f, isGreat ? .44f : .32f), Paper, .01f);
        for (int i = 0; i < 3; i++) m.Mark(new(0, -.12f, top + .12f - .11f * i), i == 0 ? Palette.Blood[3] : Palette.Ink, (int)(w * (i == 1 ? 21 : 15)), i == 0 ? 2 : 1);
        if (isGreat) m.Part().Ball(new(0, -.02f, top + .40f), .10f, Brass).Part().Cone(new(0, -.02f, top + .30f), new(0, -.02f, top + .40f), .14f, .07f, Brass);
    }, 96);

    /// Open mouths, in mosaic. It was made by ear.
    static Sprite VoiceRing() => Flat(196, 138, (x, y) =>
    {
        float dx = (x - 97.5f) / 97, dy = (y - 68.5f) / 68, far = Sqrt(dx * dx + dy * dy);
        if (far is > 1 or < .36f) return default;
        if (far > .965f || far < .39f) return new(Palette.Gold, .20f, .5f);
        if (far > .92f || far < .44f) return (x / 4 + y / 4) % 2 == 0 ? new(Palette.Bone, .38f, 1) : new(Abyss, .16f);
        for (int i = 0; i < 12; i++)
        {
            float a = (i + .5f) * PI / 6, mx = (x - 97.5f - 66 * Cos(a)) / (i % 3 == 0 ? 11f : 13), my = (y - 68.5f - 46 * Sin(a)) / (i % 3 == 0 ? 11f : 8), open = mx * mx + my * my;
            if (open > 1) continue;
            if (open > .62f) return new(Palette.Blood, my < 0 ? .50f : .62f, 1.5f);
            if (open > .34f && Abs(my) > .34f) return x % 3 == 0 ? new(Palette.Bone, .30f) : new(Palette.Bone, .72f, 1);
            return my > .2f && open < .3f ? new(Palette.Blood, .34f) : new(Abyss, .0f, -1);
        }
        int turn = (int)((Atan2(dy, dx) / PI + 1) * 40), ring = (int)(far * 26);
        if (x % 5 == 0 || y % 5 == 0) return new(Abyss, .12f);
        return new(Surface.Hash(turn, ring, 3) > .86f ? Dawn : Abyss, .26f + .16f * Surface.Hash(x / 5, y / 5, 4), .6f);
    });

    /// They talk in their sleep. Somebody has put horns on it, so that they need not shout.
    static Sprite Voices() => Prop(m =>
    {
        for (int i = 0; i < 14; i++)
        {
            float a = i * PI / 7;
            m.At(Frame.World.Move(Cos(a) * .94f, Sin(a) * .80f, .30f + .03f * (i % 3)).Turn(yaw: a)).Part().Box(default, new(.36f, .44f, .60f), Rock, .06f);
        }
        m.At(Frame.World).Part().Cone(new(0, 0, .40f), new(0, 0, .42f), .78f, .78f, new Material(Palette.Eerie, Glow: .8f, Lift: -.22f), .86f).Part().Cone(new(0, 0, .43f), new(0, 0, .44f), .5f, .5f, new Material(Palette.Eerie, Glow: 1, Lift: .04f), .86f);
        foreach (var (x, y, tx, tz, wide) in ((float, float, float, float, float)[])[(-.42f, .2f, -1.0f, 1.42f, .34f), (.10f, .36f, .16f, 1.78f, .40f), (.50f, .1f, 1.04f, 1.26f, .30f)])
        {
            Vector3 foot = new(x, y, .40f), bend = new(x + (tx - x) * .25f, y, tz - .34f), mouth = new(tx, y - .30f, tz);
            m.Part(.02f).Tube([foot, bend, bend + (mouth - bend) * .4f], .05f, .07f, Brass).Part().Cone(bend + (mouth - bend) * .35f, mouth, .07f, wide, Brass).Part().Ball(mouth + new Vector3(0, -.02f, 0), wide * .72f, Dark);
        }
    }, 160);

    /// DO NOT WAKE BABY. On these one may stand.
    static Sprite StarRug() => Flat(72, 46, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 71 - x), Math.Min(y, 45 - y));
        if (x < 3 || x > 68) return y % 3 == 0 ? default : new(Palette.Bone, .44f);
        if (edge < 3) return new(Palette.Bone, edge == 2 ? .26f : .42f, .5f);
        if (edge < 5) return new(Palette.Gold, .36f, .5f);
        float moon = Sqrt((x - 35) * (x - 35) + (y - 22) * (y - 22)), bite = Sqrt((x - 40) * (x - 40) + (y - 20) * (y - 20));
        if (moon < 11 && bite > 9) return new(Palette.Gold, .66f, .5f);
        foreach (var (sx, sy) in ((int, int)[])[(13, 12), (20, 32), (56, 12), (60, 31), (48, 36), (26, 9)])
            if (Abs(x - sx) + Abs(y - sy) < 3 && (x == sx || y == sy || Abs(x - sx) + Abs(y - sy) < 2)) return new(Palette.Gold, .74f);
        return new(Palette.Midnight, y % 2 == 0 ? .40f : .46f, .5f);
    });

    /// Hand luggage. Something in there is holding hands.
    static Sprite LuggageNet() => Prop(m =>
    {
        static float Net(Vector3 p) => (p.X + p.Z + 9) * 3.6f % 1 < .14f || (p.X - p.Z + 9) * 3.6f % 1 < .14f ? .30f : 0;
        m.Part().Box(new(-.42f, .1f, .30f), new(.76f, .60f, .58f), new Material(Palette.Leather, Lift: -.16f, Grain: Net), .06f).Part().Box(new(.34f, .14f, .36f), new(.64f, .50f, .70f), new Material(Palette.Blood, Lift: -.20f, Grain: Net), .05f);
        m.Part(.08f).Blob(new(.0f, -.18f, .22f), new(.46f, .26f, .24f), new Material(Abyss, Lift: .0f, Grain: Net)).Part().Blob(new(.72f, -.10f, .20f), new(.26f, .22f, .22f), new Material(Palette.Khaki, Lift: -.14f, Grain: Net)).Part().Cone(new(-.36f, .06f, .60f), new(-.36f, .06f, .84f), .25f, .24f, new Material(Dawn, Lift: -.12f, Grain: Net));
        foreach (float x in (float[])[-.86f, .92f]) m.Part(.01f).Limb(new(x, -.16f, .02f), new(x * .8f, 0, .5f), .03f, .03f, Linen).Part().Ball(new(x, -.2f, .06f), .08f, Dim);
    }, 112);

    /// As one stands in a bell: iron under one's feet, and eight lenses through which the sea looks in.
    static Sprite BellRim() => Flat(200, 176, (x, y) =>
    {
        float dx = x - 99.5f, dy = (y - 87.5f) * 1.14f, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 16;
        if (far > 99) return default;
        if (far > 97) return new(Abyss, .06f);
        if (far > 84) return turn % 1 is > .40f and < .60f && far is > 88 and < 93 ? new(Palette.Gold, .62f, 3) : new(Palette.Gold, far > 95 || far < 86 ? .18f : .34f, 2);
        if (far > 82) return new(Abyss, .04f);
        for (int i = 0; i < 8; i++)
        {
            float a = (i + .5f) * PI / 4, lens = Sqrt(Sq(dx - 62 * Cos(a)) + Sq(dy - 62 * Sin(a)));
            if (lens < 7) return new(Dawn, lens < 3 ? .80f : .60f, 0, .6f);
            if (lens < 10) return new(Palette.Gold, .40f, 2);
        }
        if (far < 84 && (turn % 4 < .10f * 60 / (far + 1) || Abs(far - 40) < 1)) return new(Palette.Steel, .06f);
        if (far is > 43 and < 46 && turn % 1 < .3f) return new(Palette.Steel, .46f, 1);
        if (far < 16) return far > 14 ? new(Palette.Gold, .30f, 1) : x % 5 == 0 || y % 5 == 0 ? new(Palette.Steel, .10f) : new(Palette.Steel, .30f, 1);
        return new(Palette.Steel, .23f + (Surface.Noise(x, y, 16, 3) > .62f ? .05f : 0) - (Surface.Noise(x, y, 8, 6) > .74f ? .06f : 0), .6f);

        static float Sq(float v) => v * v;
    });

    /// Nobody has asked for anything in return.
    static Sprite TowelRail() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .10f), new(1.5f, .70f, .20f), Rock, .04f);
        foreach (float x in (float[])[-.56f, .56f]) m.Part(.01f).Limb(new(x, 0, .2f), new(x, 0, 1.06f), .05f, .05f, Brass).Ball(new(x, 0, 1.12f), .08f, Brass);
        foreach (float z in (float[])[.46f, .76f, 1.04f]) m.Part().Limb(new(-.56f, 0, z), new(.56f, 0, z), .035f, .035f, Brass);
        m.Part(.03f).Box(new(0, -.06f, .80f), new(.72f, .10f, .58f), Paper, .04f).Part().Box(new(0, -.12f, .62f), new(.72f, .04f, .07f), Rose, 0).Part().Box(new(0, -.12f, .52f), new(.72f, .04f, .03f), Rose, 0);
        m.Part(.02f).Box(new(-.2f, -.22f, .26f), new(.50f, .30f, .12f), Linen, .04f).Part(.02f).Box(new(-.2f, -.22f, .37f), new(.46f, .28f, .10f), Paper, .04f).Part().Blob(new(.36f, -.24f, .26f), new(.12f, .09f, .06f), Rose); // and soap
    }, 112);

    /// Hospital corners, a hot brick, a mint on the pillow.
    static Sprite Bunk() => Prop(m =>
    {
        Material quilt = new(Abyss, Lift: .02f, Grain: p => (p.X + 9) * 2 % 1 < .08f || (p.Y + 9) * 2 % 1 < .08f ? -.14f : 0);
        foreach (float x in (float[])[-1.16f, 1.16f]) m.Part().Box(new(x, 0, .46f), new(.10f, 1.16f, .92f), Teak, .03f).Part().Limb(new(x, -.52f, .96f), new(x, .52f, .96f), .06f, .06f, Brass);
        m.Part().Box(new(0, -.0f, .26f), new(2.24f, 1.08f, .34f), Teak, .02f).Part(.03f).Box(new(0, 0, .50f), new(2.16f, 1.02f, .18f), Paper, .06f).Part(.03f).Box(new(.34f, -.02f, .56f), new(1.48f, 1.08f, .18f), quilt, .05f).Part().Box(new(-.44f, -.02f, .62f), new(.22f, 1.08f, .10f), Linen, .03f);
        m.Part(.05f).Blob(new(-.82f, .04f, .66f), new(.24f, .36f, .11f), Paper).Part().Box(new(-.82f, -.02f, .78f), new(.09f, .09f, .04f), new Material(Palette.Eerie, Lift: .04f), .02f);
        for (int i = 0; i < 2; i++) m.Part().Box(new(-.5f + i * 1.0f, -.56f, .24f), new(.84f, .03f, .20f), new Material(Palette.Leather, Lift: .04f), .01f).Mark(new(-.5f + i * 1.0f, -.6f, .25f), Palette.Gold[4], 3, 1);
    }, 128);

    /// The smoke has nowhere to go, and has sat down.
    static Sprite AshStand() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .05f), .18f, .15f, Dim).Limb(new(0, 0, .04f), new(0, 0, .62f), .03f, .03f, Brass).Part(.01f).Cone(new(0, 0, .62f), new(0, 0, .70f), .12f, .20f, Brass).Part().Limb(new(-.05f, -.06f, .72f), new(.18f, -.08f, .76f), .03f, .03f, Paper).Mark(new(.21f, -.10f, .78f), Palette.Flame[3], 2, 2, 1);
    }, 64);

    /// Sprung, waxed, and never danced on.
    static Sprite BandFloor() => Flat(232, 140, (x, y) =>
    {
        float dx = (x - 115.5f) / 114, dy = (y - 64.5f) / 63, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 14;
        if (far > 1)
        {
            float front = Sqrt(dx * dx + Sq((y - 72.5f) / 63f)); // its side, seen from the front
            if (front > 1 || y < 64) return default;
            return turn % 1 is > .38f and < .62f ? new(Palette.Flame, .80f, 0, 1) : new(Palette.Leather, turn % 1 is < .06f or > .94f ? .10f : .24f);
        }
        if (far > .95f) return new(Palette.Gold, far > .98f ? .52f : .34f, 2);
        if (far < .20f) return far > .17f ? new(Palette.Gold, .36f, 1) : new(Dawn, Abs(dx) * 114 % 6 < 3 == Abs(dy) * 63 % 6 < 3 ? .44f : .34f, .5f);
        float board = turn * 2 % 1;
        if (board < .04f || board > .97f || far is > .56f and < .575f) return new(Palette.Leather, .14f);
        return new(far > .575f ? Palette.Leather : Palette.Wood, .33f + .10f * Surface.Hash((int)(turn * 2), far > .575f ? 1 : 2, 5) - (Surface.Noise(x, y, 10, 2) > .7f ? .03f : 0), .6f);

        static float Sq(float v) => v * v;
    });

    /// The band plays without players.
    static Sprite BandChair(int what) => Prop(m =>
    {
        foreach (float x in (float[])[-.28f, .28f]) m.Part().Limb(new(x, .22f, 0), new(x, .28f, 1.12f), .04f, .035f, Black).Part().Limb(new(x, -.22f, 0), new(x, -.22f, .44f), .04f, .04f, Black);
        m.Part(.02f).Box(new(0, 0, .46f), new(.64f, .54f, .10f), Velvet, .04f).Part(.02f).Box(new(0, .26f, .92f), new(.52f, .07f, .38f), Velvet, .04f);
        switch (what)
        {
            case 0: m.Part(.02f).Tube([new(.1f, -.1f, .60f), new(-.22f, -.14f, .66f), new(-.24f, -.14f, 1.0f), new(.06f, -.14f, 1.08f), new(.14f, -.14f, .76f), new(-.02f, -.14f, .66f)], .07f, .09f, Brass).Part().Cone(new(.04f, -.10f, .98f), new(.20f, -.12f, 1.56f), .10f, .34f, Brass).Part().Cone(new(.20f, -.12f, 1.555f), new(.205f, -.12f, 1.57f), .28f, .28f, Dark); break; // tuba
            case 1: m.Part(.05f).Blob(new(0, -.24f, .56f), new(.28f, .10f, .24f), Teak).Blob(new(0, -.24f, .92f), new(.22f, .09f, .20f), Teak).Part(.01f).Limb(new(0, -.24f, 1.0f), new(.04f, -.16f, 1.66f), .045f, .035f, Black).Ball(new(.05f, -.16f, 1.72f), .07f, Teak).Mark(new(0, -.36f, .72f), Palette.Ink, 1, 9).Part().Limb(new(-.46f, -.34f, .66f), new(.44f, -.34f, .80f), .018f, .018f, Linen); break; // cello
            case 2: m.Part().Cone(new(0, -.10f, .50f), new(0, -.10f, .86f), .34f, .34f, Velvet).Part().Cone(new(0, -.10f, .86f), new(0, -.10f, .90f), .36f, .35f, Paper).Part().Limb(new(-.24f, -.2f, .94f), new(.12f, -.06f, 1.10f), .02f, .02f, Oak).Part().Limb(new(.26f, -.2f, .94f), new(-.02f, -.06f, 1.14f), .02f, .02f, Oak); break; // drum
            default: m.Part(.04f).Blob(new(-.08f, -.14f, .62f), new(.18f, .12f, .07f), Teak).Blob(new(.12f, -.12f, .64f), new(.14f, .10f, .06f), Teak).Part().Limb(new(.2f, -.12f, .66f), new(.48f, -.06f, .74f), .03f, .025f, Black).Part().Limb(new(-.32f, -.22f, .86f), new(.28f, -.12f, .78f), .015f, .015f, Linen); break; // violin
        }
    }, 96);

    static Sprite Triangle() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .06f), .22f, .17f, Dim).Limb(new(0, 0, .05f), new(0, 0, 1.36f), .035f, .03f, Brass).Limb(new(0, 0, 1.36f), new(0, -.16f, 1.40f), .03f, .03f, Brass);
        m.Part(.01f).Tube([new(.05f, -.2f, 1.26f), new(.27f, -.2f, .84f), new(-.25f, -.2f, .84f), new(-.01f, -.2f, 1.24f)], .035f, .035f, new Material(Palette.Steel, .5f, .3f, .12f));
    }, 80);

    /// A shell, as in all good opera houses.
    static Sprite PrompterHood() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .06f), new(1.8f, .8f, .12f), Teak, .03f).Part(.03f).Blob(new(0, .06f, .12f), new(.86f, .40f, .84f), Rose);
        for (int i = 0; i < 7; i++)
        {
            float a = PI * (i + .5f) / 7;
            m.Part(.02f).Tube([new(0, -.30f, .14f), new(Cos(a) * .50f, -.30f, .14f + Sin(a) * .58f), new(Cos(a) * .84f, -.12f, .14f + Sin(a) * .86f)], .04f, .10f, new Material(Dawn, .2f, Lift: .04f));
        }
        m.Part().Blob(new(0, -.40f, .24f), new(.42f, .08f, .26f), Lamp).Part().Box(new(0, -.44f, .16f), new(.40f, .06f, .05f), Paper, 0);
    }, 112);

    /// This corner is also over there.
    static Sprite SameCorner() => Flat(56, 56, (x, y) =>
    {
        float near = Math.Min(x, y), far = x + y;
        if (far > 58 + 6 * Surface.Noise(x, y, 6, 2)) return default;
        if (near < 2) return new(Palette.Eerie, .62f, 0, 1);
        int ring = (int)(near + 3 * Sin(far * .12f)) % 9;
        return ring == 0 ? new(Palette.Eerie, .44f, 0, .7f) : ring == 1 ? new(Palette.Eerie, .20f, 0, .3f) : new(Abyss, .02f + .004f * near);
    });

    /// It opens inwards, outwards, and on Thursdays. The light comes from where its hinges are.
    static Sprite GreatDoor()
    {
        const int W = 232, H = 158;
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            if (x < 0 || y < 0 || x >= W || y >= H) return default;
            int up = (H - 1 - y) * 171 / 157;
            float left = 10 + up * .06f, right = W - 11 - up * .09f, u = (x - left) / (right - left) * 200;
            if (u is < 0 or > 200) return default;
            if (up > 148) return u is < 4 or > 196 ? default : new(Abyss, up > 168 ? .58f : up is 149 or 150 ? .06f : .34f + (Surface.Hash((int)(u / 25), 3) > .5f ? .04f : 0) - (u % 25 < 1 ? .2f : 0), 1.5f); // lintel
            if (u is < 22 or > 178) return new(Abyss, u is < 2 or > 198 ? .50f : u is > 20 and < 22 || u > 178 && u < 180 ? .08f : up % 31 < 1 ? .12f : .32f + .05f * Surface.Hash(up / 31, u < 100 ? 1 : 2), 1.2f); // posts
            float gap = 16 + (148 - up) * .22f; // ajar, on the wrong side
            if (u - 22 < gap)
            {
                if (up is > 26 and < 37 or > 108 and < 119) return new(Palette.Gold, up is 27 or 109 ? .18f : up is 36 or 118 ? .60f : .40f, 2); // the hinges hold on
                float deep = (u - 22) / gap;
                return new(Dawn, deep < .7f ? .98f : .84f, 0, 1);
            }
            if (u - 22 < gap + 5) return new(Dawn, .50f, 0, .5f);
            float dx = u - 118, dy = up - 78, far = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx);
            if (far < 9) return new(Palette.Eerie, far < 4 ? .80f : .56f, 2, .9f);
            if (far < 54)
            {
                float arm = (turn / PI * 4 + far * .075f + 16) % 1;
                if (far > 51) return new(Palette.Gold, .26f, 1);
                return arm < .30f ? new(Abyss, .44f, 2) : arm < .36f ? new(Abyss, .06f) : new(Abyss, .20f);
            }
            if (u > 174 || Abs(up - 146) < 2) return new(Abyss, .10f);
            return (int)(u + 4) % 38 < 1 ? new(Abyss, .10f) : new(Abyss, .23f + (Surface.Noise(x, y, 14, 4) > .66f ? .04f : 0), .8f);
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// As large as the room, and it has come to lie down. It has a long life line.
    static Sprite StonePalm() => Flat(452, 456, (x, y) =>
    {
        y = 455 - y; // it has come in at the door, and its fingers are at ours
        float shape = Ball(226, 176, 150, 104);
        foreach (var (at, down, r) in ((int, int, int)[])[(112, 78, 34), (186, 56, 36), (266, 56, 36), (340, 80, 32), (76, 190, 44), (54, 168, 28), (226, 290, 56), (228, 336, 40), (230, 380, 40), (232, 424, 42), (232, 472, 46)]) shape += Ball(at, down, r, r) * .8f; // where the fingers begin, the thumb, the wrist
        shape = 1 / shape + .05f * (Surface.Noise(x, y, 26, 5) - .5f);
        if (shape > 1) return default;
        if (shape > .95f) return new(Abyss, .03f);
        if (shape > .88f) return new(Abyss, y > 150 ? .56f : .20f, 2);
        foreach (var (from, to, sag, wide) in ((Vector2, Vector2, float, float)[])
            [(new(120, 122), new(214, 284), 46, 4.2f), (new(112, 128), new(342, 196), 22, 3.6f), (new(150, 100), new(350, 122), 30, 3.6f), (new(258, 112), new(240, 250), -10, 2)])
        {
            Vector2 way = to - from, at = new(x, y);
            float along = Vector2.Dot(at - from, way) / way.LengthSquared();
            if (along is < 0 or > 1) continue;
            float off = ((at.X - from.X) * way.Y - (at.Y - from.Y) * way.X) / way.Length() + sag * Sin(PI * along) + 2 * Sin(along * 31), half = wide * Sqrt(Sin(PI * along));
            if (Abs(off) < half * .5f) return new(Palette.Eerie, .44f, 0, .6f);
            if (Abs(off) < half + .6f) return new(Abyss, .08f);
            if (Abs(off) < half + 3) return new(Abyss, off > 0 ? .56f : .30f, 1);
        }
        foreach (var (at, down, r) in ((int, int, int)[])[(112, 84, 26), (186, 62, 28), (266, 62, 28), (340, 86, 24), (112, 206, 50)]) // pads, with rings as on a thumb print
        {
            float far = Sqrt((x - at) * (x - at) + (y - down) * (y - down) * 1.3f);
            if (far < r) return new(Abyss, (far + 2 * Surface.Noise(x, y, 12, 3)) % 6 < 1.4f ? .40f : .54f - .05f * far / r, .8f);
        }
        return new(Abyss, .48f + .05f * (Surface.Noise(x, y, 22, 2) - .5f) - (Surface.Noise(x + y * .4f, y * 2, 30, 8) > .72f ? .05f : 0), .8f);

        float Ball(float at, float down, float rx, float ry) => 1 / (.02f + (x - at) * (x - at) / (rx * rx) + (y - down) * (y - down) / (ry * ry));
    });

    /// Of the first-class dining saloon. It has kept its colours, and somebody else's.
    static Sprite Carpet() => Flat(320, 168, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 319 - x), Math.Min(y, 167 - y));
        if (x < 4 || x > 315) return y % 4 < 2 ? default : new(Palette.Bone, .30f);
        if (Surface.Noise(x, y, 9, 3) > .80f && edge < 26) return default; // moth, or something else that eats at night
        if (edge < 7) return new(Palette.Gold, edge is 4 or 6 ? .34f : .18f);
        if (edge < 20) return (x + y) % 16 < 8 == (x - y + 320) % 16 < 8 && edge is > 9 and < 18 ? new(Dawn, .30f) : new(Abyss, .14f);
        if (edge < 22) return new(Palette.Gold, .30f);
        float dx = (x - 159.5f) % 64, dy = y - 83.5f, far = Sqrt((x - 159.5f) * (x - 159.5f) + dy * dy * 1.6f), turn = Atan2(dy, x - 159.5f);
        if (far < 52) return far > 49 ? new(Palette.Gold, .34f) : far < 10 ? new(Palette.Gold, .40f) : (turn / PI * 4 + .9f * Sin(far * .11f) + 16) % 1 < .36f ? new(Dawn, .36f) : new(Palette.Blood, .20f); // eight arms
        return Abs(Abs(dx) - 32) * .8f + Abs(Abs(dy) - 30) < 7 ? new(Dawn, .28f) : new(Palette.Blood, y % 2 == 0 ? .25f : .22f);
    });

    static void Plate(Model m, Vector3 at, float r) => m.Part().Cone(at, at + new Vector3(0, 0, .035f), r * .8f, r, Paper).Part().Cone(at + new Vector3(0, 0, .036f), at + new Vector3(0, 0, .045f), r * .62f, r * .62f, Linen);

    /// Where a plate is laid, one is served.
    static Sprite LaidPlace() => Prop(m =>
    {
        m.Part().Cone(default, new(0, 0, .02f), .60f, .58f, new Material(Palette.Blood, Lift: .02f), .9f).Part().Cone(new(0, 0, .02f), new(0, 0, .03f), .52f, .52f, new Material(Abyss, Lift: -.22f), .9f);
        Plate(m, new(0, 0, .03f), .30f);
        foreach (float x in (float[])[-.44f, .42f]) m.Part().Limb(new(x, -.22f, .05f), new(x, .16f, .05f), .025f, .025f, Silver).Part().Box(new(x, .24f, .05f), new(.10f, .14f, .03f), Silver, .01f);
        m.Part(.01f).Cone(new(.02f, 0, .08f), new(.02f, 0, .26f), .12f, .01f, Linen);
    }, 80, 50);

    /// Soup, a mirror, or duck.
    static Sprite DishCover() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .05f), .34f, .30f, Dim).Limb(new(0, 0, .05f), new(0, 0, .42f), .06f, .06f, Brass).Part().Cone(new(0, 0, .42f), new(0, 0, .47f), .56f, .60f, Paper).Part().Cone(new(0, 0, .47f), new(0, 0, .50f), .52f, .50f, Silver).Part(.02f).Blob(new(0, 0, .50f), new(.44f, .42f, .40f), Silver).Part().Ball(new(0, 0, .95f), .07f, Brass).Mark(new(-.16f, -.32f, .74f), Palette.Bone[5], 2, 4, .4f);
        m.Part().Box(new(.2f, -.46f, .28f), new(.34f, .04f, .34f), Linen, .01f);
    }, 96);

    /// At the head of the table. One can see that he sits badly.
    static Sprite HostsChair() => Prop(m =>
    {
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(s * .62f, .26f, 0), new(s * .70f, .34f, 2.2f), .12f, .09f, Jade).Part(.03f).Tube([new(s * .70f, .34f, 2.1f), new(s * .98f, .30f, 2.5f), new(s * .78f, .26f, 2.86f), new(s * .54f, .26f, 2.66f)], .10f, .03f, Jade).Part().Limb(new(s * .62f, -.40f, 0), new(s * .62f, -.40f, .9f), .10f, .08f, Jade).Part(.03f).Limb(new(s * .64f, -.46f, .94f), new(s * .66f, .30f, 1.0f), .11f, .10f, Jade).Ball(new(s * .64f, -.50f, .94f), .14f, Brass);
        }
        m.Part(.03f).Box(new(0, .36f, 1.4f), new(1.24f, .16f, 1.7f), Rock, .08f).Part(.04f).Box(new(0, .24f, 1.46f), new(.94f, .12f, 1.3f), Velvet, .08f).Part(.04f).Box(new(0, -.06f, .58f), new(1.20f, .86f, .24f), Velvet, .06f);
        for (int i = 0; i < 6; i++) m.Mark(new(-.28f + .28f * (i % 3), .16f, 1.2f + .5f * (i / 3)), Palette.Gold[4], 2, 2);
        m.Part().Ball(new(0, .20f, 2.42f), .17f, Pulse).Part(.02f).Box(new(.64f, -.30f, .86f), new(.30f, .36f, .40f), Paper, .03f); // his napkin
    }, 144);

    static Sprite ServingHatch()
    {
        var s = Surface.Paint(56, 44, Surface.Upright, (x, y) =>
        {
            if (x < 0 || y < 0 || x > 55 || y > 43) return default;
            int edge = Math.Min(Math.Min(x, 55 - x), y);
            if (y > 37) return new(Palette.Leather, y == 38 ? .62f : .34f, 1);
            if (edge < 4) return new(Palette.Gold, edge is 0 or 3 ? .20f : .42f, 1);
            if (y < 18) return new(Abyss, y % 4 == 0 ? .12f : .34f, 1); // the shutter, half up
            float dish = Sqrt((x - 24) * (x - 24) * .6f + (y - 38) * (y - 38));
            if (dish < 10) return new(Palette.Steel, x < 22 ? .80f : .50f, 1);
            return x is > 38 and < 45 && y > 31 ? new(Palette.Gold, .66f, 1) : new(Palette.Flame, y < 22 ? .60f : .80f, 0, .9f);
        });
        (s.PivotX, s.PivotY) = (28, 22);
        return s;
    }

    /// Seventeen tiles of linen. One cannot hear the other end.
    static Sprite LongTable() => Prop(m =>
    {
        Material cloth = new(Palette.Bone, Lift: -.28f, Grain: p => p.Z < .34f ? (Sin(p.X * 15) > .3f ? -.16f : -.04f) : Abs(p.Y) < .22f ? (Abs(p.Y) > .18f ? .14f : -.12f) : (p.X + 99) % 1.42f < .03f ? -.08f : 0), soup = new(Palette.Gold, .6f, .5f, .0f), red = new(Palette.Blood, .3f, Lift: .06f);
        m.Part(.02f).Box(new(0, 0, .42f), new(17, 1.7f, .80f), cloth, .05f);
        for (int i = 0; i < 22; i++) m.Part(.02f).Limb(new(-8.3f + i * .79f, -.85f, .72f), new(-8.32f + i * .79f, -.90f, .12f), .04f, .06f, new(Palette.Bone, Lift: -.28f));
        for (int i = 0; i < 22; i++)
        {
            float x = -7.8f + i % 11 * 1.56f, y = i < 11 ? .50f : -.54f;
            Plate(m, new(x, y, .82f), .25f);
            m.Part().Box(new(x - .36f, y, .84f), new(.04f, .30f, .02f), Silver, 0).Part().Box(new(x + .36f, y, .84f), new(.04f, .30f, .02f), Silver, 0);
            if (i % 4 == 1) m.Part(.02f).Blob(new(x, y, .93f), new(.14f, .12f, .06f), red);
            else if (i % 4 == 2) m.Part().Blob(new(x, y, 1.0f), new(.15f, .13f, .05f), soup);
        }
        for (int i = 0; i < 5; i++)
        {
            float x = -6.4f + i * 3.2f;
            m.Part(.02f).Cone(new(x, 0, .82f), new(x, 0, .88f), .16f, .10f, Silver).Limb(new(x, 0, .88f), new(x, 0, 1.32f), .035f, .03f, Silver).Part(.01f).Tube([new(x - .3f, 0, 1.40f), new(x - .2f, 0, 1.24f), new(x, 0, 1.20f), new(x + .2f, 0, 1.24f), new(x + .3f, 0, 1.40f)], .03f, .03f, Silver);
            foreach (float dx in (float[])[-.3f, 0, .3f]) m.Part().Limb(new(x + dx, 0, 1.38f), new(x + dx, 0, 1.56f), .04f, .035f, Linen).Flame(new(x + dx, 0, 1.58f), .8f);
        }
        foreach (float x in (float[])[-4.8f, 1.6f]) m.Part(.02f).Blob(new(x, 0, .88f), new(.50f, .26f, .05f), Silver).Part(.02f).Blob(new(x, 0, .98f), new(.34f, .16f, .14f), Teak);
        foreach (float x in (float[])[-1.6f, 4.8f]) m.Part(.02f).Cone(new(x, 0, .82f), new(x, 0, 1.0f), .10f, .30f, Silver).Part(.04f).Ball(new(x - .1f, 0, 1.08f), .13f, red).Ball(new(x + .12f, 0, 1.08f), .12f, new(Palette.Gold, .2f)).Ball(new(x, 0, 1.2f), .12f, new(Palette.Violet, .2f));
    }, 616);

    /// The trick with the tablecloth, without its second half: one end of the boards still stands, the other lies where the middle was.
    static Sprite BrokenTable() => Prop(m =>
    {
        Material boards = new(Palette.Leather, .1f, Lift: -.06f, Grain: p => (p.Y + 9) % .42f < .04f ? -.22f : Workshop.Planks(p)), legs = new(Palette.Leather, Lift: -.22f);
        Vector3 up = new(-3.75f, -.85f, .84f), down = new(3.7f, -.85f, .12f), deep = new(0, 1.7f, 0);
        m.Part(.02f).SkinWorld(up, down, down + deep, boards, .09f).SkinWorld(up, down + deep, up + deep, boards, .09f);
        for (int i = 1; i < 4; i++) m.Part().Limb(up + i * deep / 4 + new Vector3(0, 0, .09f), down + i * deep / 4 + new Vector3(0, 0, .09f), .012f, .012f, legs); // joints
        foreach (float y in (float[])[-.7f, .7f]) m.Part(.02f).Limb(new(-3.3f, y, .74f), new(-3.35f, y, 0), .10f, .07f, legs).Part(.02f).Limb(new(-1.2f, y, .55f), new(-1.25f, y, 0), .10f, .07f, legs);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(3.7f, -.75f + i * .25f, .10f), new(4.0f + .16f * (i * 5 % 3), -.75f + i * .25f, .16f), .06f, .01f, boards); // splinters
        m.Part(.02f).SkinWorld(new(-3.7f, -.88f, .86f), new(-2.1f, -.88f, .74f), new(-2.4f, -.95f, .10f), new(Palette.Bone, Lift: -.22f));
    }, 300);

    /// Shut, more or less. Something in it has opinions.
    static Sprite Oyster() => Prop(m =>
    {
        Material shell = new(Palette.Stone, .2f, Lift: .10f, Grain: p => Sin(new Vector2(p.X, p.Y + p.Z).Length() * 42) > .2f ? -.14f : 0);
        m.Part(.03f).Blob(new(0, 0, .13f), new(.44f, .34f, .12f), shell).Part(.03f).Blob(new(0, .05f, .34f), new(.42f, .30f, .13f), shell);
        m.Part().Blob(new(0, -.16f, .22f), new(.32f, .16f, .05f), new Material(Dawn, .4f, Lift: .16f)).Part().Ball(new(.05f, -.28f, .25f), .085f, new Material(Palette.Bone, .6f, .6f, .2f));
    }, 80);

    /// Three scoops, and cold to look at.
    static Sprite Sorbet() => Prop(m =>
    {
        Material ice = new(Palette.Teal, .3f, .5f, .22f);
        m.Part().Cone(default, new(0, 0, .05f), .20f, .16f, Silver).Limb(new(0, 0, .04f), new(0, 0, .26f), .04f, .04f, Silver).Part(.02f).Cone(new(0, 0, .26f), new(0, 0, .46f), .12f, .34f, Silver);
        m.Part(.02f).Ball(new(-.15f, -.04f, .58f), .17f, ice).Ball(new(.16f, -.04f, .58f), .17f, ice).Ball(new(0, 0, .80f), .17f, ice);
    }, 80);

    /// For the fish. There is no fish.
    static Sprite Forks() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 0, 1])
        {
            float x = side * .28f, high = side == 0 ? .14f : 0;
            m.Part().Limb(new(x, 0, 0), new(x, 0, .48f + high), .045f, .04f, Silver).Part(.01f).Limb(new(x - .09f, 0, .50f + high), new(x + .09f, 0, .50f + high), .045f, .045f, Silver);
            foreach (float tine in (float[])[-.09f, 0, .09f]) m.Part().Limb(new(x + tine, 0, .50f + high), new(x + tine, 0, .80f + high), .032f, .014f, Silver);
        }
    }, 80);

    static Sprite PlaceCard() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .05f), .24f, .20f, Dim).Limb(new(0, 0, .05f), new(0, 0, .60f), .045f, .04f, Brass).Part().Cone(new(0, 0, .60f), new(0, 0, .66f), .36f, .38f, Linen).Part().Box(new(0, -.04f, .80f), new(.46f, .04f, .26f), Paper, 0).Mark(new(0, -.07f, .84f), Palette.Ink, 9, 1).Mark(new(0, -.07f, .76f), Palette.Leather[3], 6, 1);
    }, 80);

    /// Where a deck stops and the slabs begin: its thickness, and what drips from it.
    static Sprite DeckLip() => Flat(160, 22, (x, y) =>
    {
        int broken = (int)(7 * Surface.Noise(x, 3, 13, 4)) + (Surface.Hash(x / 20, 5) > .7f ? 3 : 0);
        if (y < broken) return y == broken - 1 ? new(Palette.Bone, .42f, 1) : new(Palette.Bone, .22f, .5f);
        if (y < broken + 5) return new(Palette.Leather, y == broken ? .30f : .14f, 1);
        if (Surface.Hash(x / 2, 7) > .80f && y < broken + 5 + 9 * Surface.Hash(x / 2, 8)) return new(x % 2 == 0 ? Palette.Moss : Abyss, .34f, 1);
        return y < broken + 9 ? new(Abyss, .04f) : default;
    });

    /// The same at the side, where the boards end as they like.
    static Sprite DeckEnd() => Flat(34, 96, (x, y) =>
    {
        int end = 4 + (int)(24 * Surface.Hash(y / 8, 3, 6));
        if (x < end) return y % 8 == 0 ? new(Palette.Felt, .18f) : x == end - 1 ? new(Palette.Bone, .40f, 1) : new(Palette.Bone, Surface.Hash(y / 8, 2, 6) > .6f ? .27f : .20f, .6f);
        return x < end + 4 ? new(Abyss, .05f) : default;
    });

    /// Somebody has come in and, after six steps, has not been anywhere. To the right, or down the picture; he had not the same feet all the way.
    static Sprite Prints(bool isLevel)
    {
        int w = isLevel ? 104 : 20, h = isLevel ? 16 : 84;
        var s = new Sprite(w, h, w / 2, h / 2);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
            {
                int along = isLevel ? x : y, across = isLevel ? y : x, stride = isLevel ? 17 : 14, step = along / stride, u = along % stride - 2, v = across - (step % 2 == 0 ? (isLevel ? 4 : 5) : (isLevel ? 11 : 14));
                float half = isLevel ? 2.9f : 3.2f, width = u is < 0 or > 9 ? 0 : step < 3 ? u == 3 ? 0 : half * (u is 0 or 9 ? .45f : u < 3 ? .72f : .95f) : half * (.5f + .09f * u); // a heel and a sole; then something wider
                if (width == 0 || Abs(v) > width || step > 2 && u > 6 && Abs(v) % 2 == 1) continue;
                bool isRim = Abs(v) + 1 > width && v < 0;
                s.Set(x, y, Rgba.Of(Rgba.Vec(isRim ? Abyss[5] : Abyss[3]), (isRim ? 190 : 150) - step * 20), Sprite.PackLight(Surface.Flat, isRim ? .2f : 0));
            }
        return s;
    }
}
