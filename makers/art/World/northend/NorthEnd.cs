namespace Art.World;

/// <summary>Draws the tunnels of the North End: walls, floors and stores of ghouls who live under a trolley line.</summary>
public static class NorthEnd
{
    public static readonly Sheet Sheet = new("northend", All);
    static readonly Material Painted = new(Palette.Frost, Lift: -.40f, Grain: Workshop.Planks), Copper = new(Palette.Leather, Gloss: .45f, Lift: -.02f),
        Brass = new(Palette.Gold, Gloss: .3f, Lift: -.06f), Iron = new(Palette.Steel, .15f, Lift: -.22f), Brick = new(Palette.Leather, Lift: -.05f, Grain: p => Bricks(p, 9, .24f)),
        Linen = new(Palette.Bone, Lift: -.08f), Dripping = new(Palette.Gold, Gloss: .3f, Lift: -.36f), Oak = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Fire = new(Palette.Flame, Glow: 1, Lift: .05f), Plush = new(Palette.Blood, Gloss: .1f, Lift: -.06f);

    public static (string, Sprite)[] All() =>
    [
        ("floor_larder", Floor()), ("floor_rind", RindsFloor()), ("great_plate", GreatPlate().Centred()), ("wall_larder", Wall()), ("trolley_line", TrolleyLine()),
        ("larder_shelf", Shelf(1)), ("larder_shelf2", Shelf(2)),
        ("shelf_eighty_eight", Shelf(3, isMissing: true)), ("barred_door", BarredDoor()),
        ("reading_chair", ReadingChair()), ("tea_for_one", Illumination.TeaTable(1, Palette.Blood)), ("covered_dish", CoveredDish()), ("rendering_vat", Vat()), ("hams", Hams()),
        ("napkins", Napkins().Centred()), ("gas_lamp", GasLamp()),
        .. NorthEndThings.All(), ("tag_tree", NorthEndTree.TagTree()), ("old_soup", NorthEndTureen.OldSoup()),
    ];

    /// <summary>Returns the grain of a brick wall with so many rows, and bricks of this width.</summary>
    internal static float Bricks(Vector3 p, int rows, float width)
    {
        float up = (p.Z + p.Y * .3f + 9) * rows;
        int row = (int)up;
        float along = p.X + 9 + row % 2 * (width / 2);
        return up % 1 < .18f || along % width < .03f ? -.14f : .06f * Surface.Hash((int)(along / width), row, 3);
    }

    /// <summary>The colour of blue bricks.</summary>
    static readonly Ramp Engineering = Palette.Steel.Under(Palette.Midnight, part: .5f);

    /// <summary>Draws bricks on edge, two and two.</summary>
    static Sprite Floor() => Surface.Ground(size: 128, (x, y) =>
    {
        int u = x / 16,
            v = y / 16,
            iu = x % 16,
            iv = y % 16,
            half = (u + v) % 2 == 0 ? iv / 8 : iu / 8,
            inner = (u + v) % 2 == 0 ? iv % 8 : iu % 8,
            along = (u + v) % 2 == 0 ? iu : iv;
        if (inner == 0 || along == 0) return new(Palette.Midnight, .12f);
        float damp = Surface.Drift(x, y, 64, 31) + .25f * Surface.Drift(x, y, 16, 32);
        return new(Engineering, .27f + .05f * Surface.Hash(u * 2 + half, v, 6) + (damp switch { > .80f => .03f, < .38f => -.03f, _ => 0 }), Height: .35f);
    });

    /// <summary>Draws wet slate.</summary>
    static Sprite RindsFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        int u = x / 32, v = y / 32;
        if (x % 32 == 0 || y % 32 == 0) return new(Palette.Midnight, .10f);
        float damp = Surface.Drift(x, y, 64, 33) + .25f * Surface.Drift(x, y, 16, 34);
        return new(Palette.Midnight, ((u + v) % 2 == 0 ? .25f : .32f) + .03f * Surface.Hash(u, v, 6) + (damp switch { > .80f => .04f, < .38f => -.03f, _ => 0 }), Height: .35f);
    });

    /// <summary>Draws the plate that is the kitchen's floor: blue willows, two doves, a bridge with three people, and a knife and a fork beside it.</summary>
    static Sprite GreatPlate() => Surface.Paint(448, 246, Surface.Flat, (x, y) =>
    {
        float dx = x - 223.5f, dy = (y - 122.5f) * 1.32f, d = Sqrt(dx * dx + dy * dy) / 161;
        if (d > 1) return Cutlery(x, y);
        if (d > .985f) return new(Palette.Night, .05f);
        if (d > .965f) return new(Palette.Frost, .50f, Height: 2);
        float turn = Atan2(dy, dx) / Tau + 1;
        Texel glaze = new(Palette.Frost, d switch { > .70f and < .72f => .18f, > .72f => .37f, _ => .33f }, d > .72f ? 1.5f : 0);
        if (d > .74f) // a border of leaves and nets
        {
            float u = turn * 24 % 1 - .5f, v = (d - .85f) / .09f;
            bool isLeaf = Abs(v) < 1 - 4 * u * u && Abs(Abs(v) - .5f + 2 * u * u) > .14f,
                isNet = (int)(turn * 24) % 3 == 0 && ((int)(u * 14 + v * 4 + 40) % 3 == 0 || (int)(u * 14 - v * 4 + 40) % 3 == 0);
            return Abs(v) < 1 && (isNet || (int)(turn * 24) % 3 != 0 && isLeaf) || Abs(v) is > 1.12f and < 1.24f ? new(Palette.Midnight, .38f) : glaze;
        }
        float px = dx, py = y - 122.5f;
        float trunk = px + 58 - 9 * Sin((py + 50) * .05f); // the willow
        // the branches of the willow
        bool isTrunk = Abs(trunk) < 3.4f && py is > -34 and < 40, isHanging = false;
        for (int i = 0; i < 11; i++)
        {
            float at = -92 + i * 7, top = -40 + .030f * (at + 58) * (at + 58), low = top + 34 + 14 * Surface.Hash(i, 3);
            isHanging |= Abs(px - at - 2 * Sin(py * .13f + i)) < 1.4f + (int)(py + 90) % 4 / 2 && py > top && py < low;
        }
        float arch = 46 - .010f * (px - 6) * (px - 6) * -1 - 16; // the bridge
        // the bridge, and people on it
        bool isBridge = Abs(px - 6) < 44 && Abs(py - arch) < 3 || Abs(px - 6) < 46 && py > arch && py < 54 && (int)(px + 100) % 22 < 4,
            isCousin = false;
        foreach (int at in (int[])[-18, 6, 30])
            isCousin |= Abs(px - at) < 4.5f - Abs(py - arch + 11) * .2f && py > arch - 22 && py < arch - 2 || (px - at) * (px - at) + (py - arch + 24) * (py - arch + 24) < 12;
        bool isHouse = px is > 44 and < 88 && py is > -8 and < 26 && ((int)(px - 44) % 14 < 3 || py < -3) || Abs(px - 66) < 31 - (py + 24) * -1.1f && py is > -24 and < -8
                && (int)(py + 40) % 5 < 3,
            isDove = false,
            isWave = py > 56 && Abs((py + 2 * Sin(px * .16f)) % 8 - 4) < .9f;
        foreach (var (bx, side) in ((float, int)[])[(2, 1), (30, -1)])
        {
            float u = (px - bx) * side, v = py + 58;
            isDove |= Oval(u, v, 9, 3) < 1 || Abs(u + 2) < 4 && v < 0 && v > -11 + Abs(u + 2) * 2 || Oval(u - 9, v + 2, 3, 2.6f) < 1;
        }
        return isTrunk || isHanging || isBridge || isCousin || isHouse || isDove || isWave ? new(Palette.Midnight, .42f) : glaze;
    });

    static Texel Cutlery(int x, int y)
    {
        if (x is > 20 and < 44 && y is > 36 and < 212) // the fork
        {
            float u = x - 32, half = y switch { < 84 => 11, < 100 => 11 - (y - 84) * .5f, _ => 3 + (y - 100) * .02f };
            return Abs(u) < half && !(y < 78 && (int)(u + 30) % 6 < 2) ? new(Palette.Steel, Abs(u) > half - 1.5f ? .24f : .40f, Height: 2) : default;
        }
        if (x is < 404 or > 430 || y is < 36 or > 212) return default;
        float blade = x - 414, wide = y < 130 ? 10 * Sqrt(Min(1, (y - 36) / 40f)) : 4;
        return blade > -4 && blade < wide ? new(Palette.Steel, blade > wide - 2 ? .56f : blade < -2 ? .22f : .38f, Height: 2) : default;
    }

    /// <summary>Draws limewash over brick, and a dado of blue tiles.</summary>
    static Sprite Wall() => Surface.Paint(384, Workshop.WallHeight + Workshop.WallPiece, Surface.Upright, (x, y) =>
    {
        y -= Workshop.WallPiece;
        int row = (y + 600) / 6, u = x + 1600 + row % 2 * 6, iu = u % 12, iv = (y + 600) % 6;
        if (y >= 66) return new(Palette.Frost, y == 66 ? .30f : .16f, Height: 1); // dusty glass
        if (y >= 54)
        {
            int tu = (x + 1600) % 12 - 6, tv = y - 60;
            if (y == 54) return new(Palette.Frost, .36f, Height: 1);
            return tu == -6 || y == 65 ? new(Palette.Felt, .28f) : Abs(tu) + Abs(tv) < 3 || Abs(tu) == 5 && Abs(tv) == 4 ? new(Palette.Frost, .26f, Height: .6f)
                : new(Palette.Bone, .38f - .03f * Surface.Hash((x + 1600) / 12 % 11, 1, 4), Height: .8f);
        }
        float damp = Surface.Drift((x + 384) % 384, y + 64, 32, 4, 384) - .04f;
        bool bare = damp > .74f || Surface.Hash(u / 12 % 11, row, 8) > .95f;
        if (iu == 0 || iv == 0) return new(bare ? Palette.Night : Palette.Snow, bare ? .10f : .30f);
        return bare ? new(Engineering, .34f + .06f * Surface.Hash(u / 12 % 11, row, 5), Height: .6f)
            : new(Palette.Snow, .40f + .04f * Surface.Hash(u / 12 % 11, row, 5) - .06f * damp, Height: .5f);
    });

    /// <summary>Draws the trolley that goes by overhead, lit and full of people.</summary>
    static Sprite TrolleyLine()
    {
        const int W = 320, H = 84, Deck = 62;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            x += 16; // drawn a little further to the left
            if (y >= Deck) // an iron girder, and rivets on it
            {
                int v = y - Deck;
                if (v < 3) return new(Palette.Steel, v == 0 ? .70f : .38f, Height: 2);
                if (v > H - Deck - 4) return new(Palette.Steel, v == H - Deck - 3 ? .50f : .16f, Height: 2);
                bool rib = x % 44 < 4, rivet = x % 11 == 6 && v is 5 or 16 || rib && v % 5 == 2;
                return new(Palette.Blood, rivet ? .52f : rib ? .36f : .25f + (Surface.Noise(x, y * 2, 12, 7) > .62f ? -.05f : 0), rib ? 2 : rivet ? 1 : 0);
            }
            if (y >= Deck - 4) return (x + 4) % 14 < 8 ? new(Palette.Wood, .40f, Height: 1) : new(Palette.Night, .03f);
            if (y >= Deck - 6) return new(Palette.Steel, .72f, Height: 1, Glow: .1f);
            if (Car(x - 92, y - 12) is { Ramp: not null } car) return car;
            if (y < 5) return new(Palette.Leather, x % 8 == 0 ? .12f : .36f - .03f * y, Height: 1);
            float beam = x - 256; // the beam of the headlamp
            if (beam > 0 && Abs(y - 40) < 3.5f + beam * .18f) return new(Palette.Gold, (Abs(y - 40) < 2 + beam * .07f ? .50f : .34f) - beam * .0030f, 0, .5f - beam * .003f);
            int row = y / 6, u = x + row % 2 * 7, pier = x % 88;
            if (pier < 9) return new(Palette.Leather, pier is 0 or 8 ? .14f : (y + 2) % 6 == 0 ? .14f : .28f, Height: 2);
            return new(Palette.Wood, y % 6 == 0 || u % 14 == 0 ? .05f : .11f + .03f * Surface.Hash(u / 14, row, 3), Height: .3f);
        }).PivotAt(W / 2, H);

        static Texel Car(int x, int y)
        {
            const int Long = 164, High = 44;
            if (x < 0 || x >= Long || y < 0 || y >= High) return default;
            if (y < 4) return x is > 3 and < Long - 4 ? new(Palette.Night, y == 0 ? .50f : .32f, Height: 1) : default;
            if (x < 2 || x > Long - 3) return default;
            if (y >= High - 4) return Abs(x % 40 - 20) < 8 ? new(Palette.Night, .22f, Height: 1) : default;
            if (Sqrt((x - Long + 7f) * (x - Long + 7f) + (y - 28f) * (y - 28f)) < 3.6f) return new(Palette.Flame, .98f, Height: 1, Glow: 1);
            if (y is >= 8 and < 22 && x is > 9 and < Long - 12)
            {
                int pane = (x - 10) / 16, u = (x - 10) % 16;
                if (u < 2) return new(Palette.Bone, .42f, Height: 1, Glow: .1f);
                float head = (u - 8.5f) * (u - 8.5f) / 7 + (y - 15f) * (y - 15f) / 9;
                bool there = Surface.Hash(pane, 3, 15) > .18f,
                    hat = y is 11 or 12 && Abs(u - 8.5f) < (pane % 2 == 0 ? 4.6f : 3) || pane % 2 == 0 && y is 9 or 10 && Abs(u - 8.5f) < 2.6f;
                return there && (head < 1 || hat || y > 17 && Abs(u - 8.5f) < 5) ? new(Palette.Leather, .16f, Height: 0, .3f) : new(Palette.Gold, .92f - .012f * (y - 8), 0, .95f);
            }
            if (y < 24) return new(Palette.Bone, y is 23 or 7 ? .32f : .54f, Height: 1, Glow: .15f);
            return new(Palette.Blood, y is 26 or 35 ? .86f : .56f - .01f * (y - 24), Height: 1, Glow: .15f);
        }
    }

    /// <summary>Draws a shelf of jars with people in them.</summary>
    static Sprite Shelf(int seed, bool isMissing = false) => Prop(m =>
    {
        const float High = .70f;
        m.Part().Box(new(0, .17f, 1.1f), new(2.36f, .05f, 2.2f), new Material(Palette.Night, Lift: -.08f), round: 0);
        foreach (float x in (float[])[-1.18f, 1.18f]) m.Part().Box(new(x, 0, 1.12f), new(.08f, .40f, 2.24f), Painted, round: .01f);
        m.Part().Box(new(0, -.02f, 2.27f), new(2.56f, .50f, .09f), new Material(Palette.Frost, Lift: -.74f), round: .02f);
        Ramp[] inside = [Palette.Gold, Palette.Moss, Palette.Leather, Palette.Blood, Palette.Teal, Palette.Gold, Palette.Violet];
        for (int row = 0; row < 3; row++)
        {
            float z = .10f + row * High;
            m.Part().Box(new(0, -.02f, z), new(2.30f, .42f, .07f), Painted, round: .01f);
            for (int i = 0; i < 19; i++) m.Mark(new(-1.08f + i * .12f, -.25f, z - .02f), Palette.Bone[3], 2, i % 2 == 0 ? 2 : 1); // paper lace
            for (int i = 0; i < 5; i++)
            {
                float x = -.90f + i * .45f, h = .27f + .06f * Surface.Hash(i, row, seed), r = .155f + .02f * Surface.Hash(i, row, seed + 9);
                if (isMissing && row == 1 && i == 2) // lavender in place of the missing one
                {
                    for (int k = 0; k < 3; k++)
                        m.Part(.01f).Limb(new(x - .08f + k * .07f, -.1f, z + .05f), new(x + .10f + k * .03f, -.16f, z + .09f), .015f, .03f,
                            new Material(Palette.Violet, Lift: .3f));
                    m.Mark(new(x, -.27f, z - .03f), Palette.Bone[5], 8, 5, glow: .4f).Mark(new(x, -.30f, z - .02f), Palette.Blood[3], 4, 1, glow: .4f);
                    continue;
                }
                int kind = (int)(Surface.Hash(i, row, seed + 3) * 7);
                m.Part().Cone(new(x, -.08f, z + .04f), new(x, -.08f, z + .04f + h), r, r * .94f, new Material(inside[kind], Gloss: .5f, Glow: .30f, Lift: .02f))
                    .Part(.01f).Cone(new(x, -.08f, z + .04f + h), new(x, -.08f, z + .10f + h), r * 1.12f, r * .7f,
                    (i + row + seed) % 3 == 0 ? new Material(Palette.Blood, Lift: -.16f) : (i + row) % 3 == 1 ? new Material(Palette.Frost, Lift: -.26f)
                    : new Material(Palette.Bone, Lift: -.26f));
                m.Mark(new(x, -.08f - r - .03f, z + .14f), Palette.Bone[4], 6, 4).Mark(new(x, -.08f - r - .05f, z + .15f), Palette.Ink, 4, 1);
            }
        }
    }, size: 192);

    /// <summary>Draws a shelf that has fallen across a doorway.</summary>
    static Sprite BarredDoor() => Prop(m =>
    {
        m.At(Frame.World.Move(0, 0, .5f).Turn(roll: .20f));
        m.Part().Box(new(0, 0, 0), new(2.1f, .12f, .74f), Painted, round: .01f);
        foreach (float z in (float[])[-.36f, 0, .36f]) m.Part().Box(new(0, -.12f, z), new(2.14f, .3f, .07f), Painted, round: .01f);
        foreach (float x in (float[])[-1.04f, 1.04f]) m.Part().Box(new(x, -.1f, 0), new(.07f, .34f, .86f), Painted, round: .01f);
        foreach (float x in (float[])[-.7f, -.2f, .5f]) m.Part().Limb(new(x, -.14f, -.22f), new(x + .16f, -.14f, -.18f), .11f, .11f, new Material(Palette.Gold, Gloss: .5f, .3f));
        m.At(Frame.World).Part().Limb(new(-.5f, -.34f, .09f), new(-.24f, -.38f, .09f), .1f, .1f, new Material(Palette.Teal, Gloss: .5f, Glow: .3f));
    });

    /// <summary>Draws an armchair with a napkin.</summary>
    static Sprite ReadingChair() => Prop(m =>
    {
        m.Part(.04f).Box(new(0, .26f, .82f), new(.98f, .22f, 1.24f), Plush, round: .12f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.05f).Box(new(side * .50f, .08f, 1.02f), new(.16f, .42f, .66f), Plush, .08f).Part(.03f).Box(new(side * .50f, -.08f, .42f), new(.24f, .70f, .38f), Plush, .10f)
                .Part().Limb(new(side * .46f, -.34f, .16f), new(side * .48f, -.36f, .03f), .05f, .035f, Oak);
            m.Part().Cone(new(side * .50f, -.44f, .54f), new(side * .50f, -.47f, .54f), .09f, .09f, Brass);
        }
        m.Part().Box(new(0, -.08f, .40f), new(.78f, .66f, .24f), new Material(Palette.Blood, Gloss: .1f, Lift: .04f), round: .09f);
        m.Part().Box(new(0, .13f, 1.22f), new(.52f, .05f, .36f), Linen, round: .01f);
        for (int i = 0; i < 5; i++) m.Mark(new(-.2f + i * .1f, .08f, 1.04f), Palette.Bone[5], 2, 2);
        m.Part().Box(new(.16f, -.16f, .54f), new(.34f, .26f, .03f), Linen, round: 0).Mark(new(.16f, -.20f, .58f), Palette.Felt[2], 7, 1)
            .Mark(new(.16f, -.30f, .58f), Palette.Felt[2], 7, 1);
    });

    static Sprite CoveredDish() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, .04f), new(0, 0, .56f), .07f, .06f, Oak).Part().Cone(new(0, 0, 0), new(0, 0, .08f), .26f, .18f, Oak)
            .Part().Cone(new(0, 0, .56f), new(0, 0, .62f), .42f, .42f, Linen).Part().Cone(new(0, 0, .44f), new(0, 0, .57f), .44f, .40f, Linen);
        m.Part().Cone(new(0, 0, .62f), new(0, 0, .65f), .36f, .38f, new Material(Palette.Steel, Gloss: .5f, Lift: .04f))
            .Part(.02f).Blob(new(0, 0, .66f), new(.30f, .28f, .27f), new Material(Palette.Steel, Gloss: .7f, Lift: .06f)).Ball(new(0, 0, .96f), .05f, Brass);
    }, size: 96);

    /// <summary>Draws a vat of melted fat.</summary>
    static Sprite Vat() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .26f), new(2.0f, 1.1f, .52f), Brick, round: .03f).Part().Box(new(0, -.54f, .24f), new(.62f, .08f, .34f), Fire, round: .04f);
        for (int i = -2; i <= 2; i++) m.Part().Limb(new(i * .12f, -.60f, .08f), new(i * .12f, -.60f, .42f), .02f, .02f, Iron);
        m.Part().Cone(new(0, 0, .52f), new(0, 0, 1.12f), .70f, .82f, Copper).Part().Cone(new(0, 0, 1.10f), new(0, 0, 1.17f), .87f, .87f, Copper)
            .Part().Cone(new(0, 0, 1.15f), new(0, 0, 1.19f), .74f, .74f, Dripping);
        foreach (float x in (float[])[-.3f, .1f, .36f]) m.Part().Blob(new(x, x * .5f, 1.2f), new(.10f, .08f, .05f), Dripping);
        foreach (int side in (int[])[-1, 1])
            m.Part().Tube([new(side * .80f, -.1f, .94f), new(side * .98f, -.1f, .96f), new(side * .98f, -.1f, .78f), new(side * .78f, -.1f, .76f)], .035f, .035f, Brass);
        m.Part().Limb(new(.28f, .1f, 1.16f), new(.62f, .3f, 1.92f), .035f, .04f, Oak);
    }, size: 192);

    /// <summary>Draws hams on a girder, wrapped and tied.</summary>
    static Sprite Hams() => Prop(m =>
    {
        for (int i = 0; i < 5; i++)
        {
            float x = -.96f + i * .48f, z = .46f - .12f * (i % 2), s = .9f + .2f * Surface.Hash(i, 5);
            m.Part().Limb(new(x, 0, z + .2f), new(x, 0, 1.1f), .018f, .018f, Iron).Part(.06f).Blob(new(x, 0, z), new(.17f * s, .12f, .21f * s),
                new Material(Palette.Bone, Lift: -.12f, Grain: p => Abs(Sin((p.X - x + p.Z) * 16)) < .18f || Abs(Sin((p.X - x - p.Z) * 16)) < .18f ? -.20f : 0))
                .Limb(new(x, 0, z + .14f), new(x, 0, z + .3f), .06f, .035f, new Material(Palette.Bone, Lift: -.12f));
            m.Mark(new(x + .06f, -.16f, z - .02f), Palette.Blood[3], 3, 3);
        }
    }, size: 128, pitch: 8);

    /// <summary>Draws napkins on a line.</summary>
    static Sprite Napkins() => Surface.Paint(120, 30, Surface.Upright, (x, y) =>
    {
        float line = 3 + 5 * Sin(x / 119f * PI);
        int i = x / 20, u = x % 20 - 10;
        float v = y - line;
        if (v is >= 0 and < 1) return new(Palette.Leather, .6f);
        if (v < 1 || v > 17 - Abs(u) * .9f + (i % 2 == 0 ? 3 : 0) || Abs(u) > 8) return default;
        if (Abs(u) is 5 && v < 3) return new(Palette.Wood, .66f, Height: 1);
        bool letter = v is > 6 and < 11 && Abs(u) < 3 && Surface.Hash(u + 9, (int)v, i + 40) > .36f;
        return letter ? new(Palette.Blood, .56f) : new(Palette.Bone, .62f - .012f * v + (u switch { < -4 => .08f, > 4 => -.10f, _ => 0 }), Height: 1);
    });

    static Sprite GasLamp() => Prop(m =>
    {
        m.Part(.02f).Tube([new(0, .06f, .1f), new(0, -.14f, .12f), new(0, -.24f, .22f), new(0, -.24f, .34f)], .035f, .03f, Brass)
            .Part().Cone(new(0, 0, .12f), new(0, -.05f, .12f), .11f, .11f, Brass);
        m.Part().Cone(new(0, -.24f, .34f), new(0, -.24f, .40f), .06f, .10f, Brass).Part(.03f).Ball(new(0, -.24f, .54f), .15f, new Material(Palette.Gold, Glow: 1, Lift: .28f))
            .Part().Cone(new(0, -.24f, .68f), new(0, -.24f, .74f), .09f, .06f, Brass);
    }, size: 96, pitch: 8);
}
