namespace Art.World;

/// <summary>Things in the drawers under the city: a morgue, a dead trolley line, and old bones.</summary>
public static partial class Catacombs
{
    public static readonly Sheet Sheet = new("catacombs", All);
    static readonly Material Brass = new(Palette.Gold, Gloss: .3f, Lift: -.08f), Iron = new(Palette.Steel, Gloss: .15f, Lift: -.22f),
        Zinc = new(Palette.Steel, Gloss: .1f, Lift: -.22f, Grain: Workshop.Worn), Rust = new(Palette.Leather, Lift: -.08f, Grain: Workshop.Worn),
        Oak = new(Palette.Wood, Lift: -.05f, Grain: Workshop.Planks), Bone = new(Palette.Bone, Lift: -.12f), Shroud = new(Palette.Pale, Lift: -.1f),
        Dark = new(Palette.Night, Lift: -1), Rock = new(Palette.Stone, Lift: -.04f, Grain: Workshop.Worn),
        Glass = new(Palette.Teal, Gloss: .5f, Glow: .15f, Lift: .1f), Enamel = new(Palette.Bone, Lift: -.12f), Green = new(Palette.Eerie, Glow: 1, Lift: .1f),
        Flame = new(Palette.Flame, Glow: 1, Lift: .2f);

    public static (string, Sprite)[] All() =>
    [
        ("floor_tiles", TiledFloor()), ("floor_gravel", Gravel()), ("wall_tiles", TiledWall()), ("wall_bones", BoneWall()), ("wall_brick", BrickWall()),
        ("drawers", Drawers(-1)), ("drawers_open", Drawers(4)), ("gurney", Gurney(covered: false)), ("gurney_covered", Gurney(covered: true)), ("stall", Stall(covered: false)),
        ("stall_covered", Stall(covered: true)), ("slab", Slab(covered: false)), ("slab_covered", Slab(covered: true)),
        ("trolley", Trolley()), ("buffer", Buffer()), ("rail", Rail()), ("coffin", Coffin(open: false)), ("coffin_open", Coffin(open: true)), ("sarcophagus", Sarcophagus()),
        ("crate", Crate(1)), ("crates", Crate(3)), ("barrel", Barrel()), ("shelf", Shelf()), ("cabinet", Cabinet()), ("still", Still()), ("desk", Desk()),
        ("bench", Bench()), ("waiting", Waiting(0)),
        ("waiting2", Waiting(1)), ("waiting3", Waiting(2)),
        .. Things(), .. Giants(), .. Lost(),
    ];

    /// <summary>Draws a floor of squares, once black and white.</summary>
    static Sprite TiledFloor() => Surface.Ground(size: 128, (x, y) =>
    {
        int u = x / 16, v = y / 16, iu = x % 16, iv = y % 16;
        bool light = (u + v) % 2 == 0, gone = Surface.Hash(u, v, 12) > .97f, crack = Surface.Hash(u, v, 5) > .88f && iu == 5 + (int)(3 * Sin(iv * .5f + u));
        float grime = Surface.Stain(x, y, seed: 4);
        if (iu == 0 || iv == 0) return new(Palette.Night, .21f);
        if (gone) return new(Palette.Felt, .18f + (Surface.Drift(x, y, 4, 1) > .6f ? .06f : 0));
        float shade = (light ? .42f : .35f) - (grime switch { > .62f => .06f, > .45f => .03f, _ => 0 });
        return new(light ? Palette.Stone : Palette.Night, crack ? shade - .1f : shade, Height: .6f);
    });

    /// <summary>Draws a skeleton with a number, which sits and waits. It is placed on a bench, which is a picture of its own.</summary>
    static Sprite Waiting(int which) => Prop(m =>
    {
        Material coat = new(which switch { 0 => Palette.Felt, 1 => Palette.Leather, _ => Palette.Teal }, Gloss: .1f, Lift: which == 1 ? .06f : .02f),
            hat = new(Palette.Night, Gloss: .1f, Lift: .06f);
        float lean = which switch { 0 => -.05f, 1 => .09f, _ => 0 };
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(side * .09f, -.02f, .46f), new(side * .10f, -.28f, .44f), .085f, .075f, coat)
                .Limb(new(side * .10f, -.29f, .42f), new(side * .10f, -.31f, .05f), .035f, .03f, Bone)
                .Blob(new(side * .10f, -.36f, .04f), new(.05f, .09f, .04f), hat);
        m.Part(.05f).Blob(new(lean * .5f, .02f, .66f), new(.20f, .15f, .26f), coat);
        Workshop.SkullAt(m, new(lean, -.02f, .93f), 1.25f, which == 1 ? 1 : 0);
        if (which == 2) m.Part(.03f).Blob(new(lean, .03f, 1.20f), new(.17f, .16f, .07f), coat).Ball(new(lean + .12f, -.06f, 1.24f), .045f, Shroud);
        else m.Part(.02f).Cone(new(lean, .01f, 1.19f), new(lean, .01f, 1.22f), .21f, .20f, hat).Part().Cone(new(lean, .01f, 1.21f), new(lean, .01f, 1.36f), .13f, .12f, hat);
        m.Part().Limb(new(-.19f, -.04f, .74f), new(-.15f, -.24f, .53f), .05f, .045f, coat).Limb(new(.19f, -.04f, .74f), new(.12f, -.27f, .56f), .05f, .045f, coat);
        m.Part().Box(new(.02f, -.32f, .58f), new(.13f, .02f, .09f), Enamel, round: 0); // the number
    }, size: 96);

    /// <summary>Draws the gravel between rails, and oil on it.</summary>
    static Sprite Gravel() => Surface.Ground(size: 128, (x, y) =>
    {
        float heap = Surface.Drift(x, y, 32, 5), oil = Surface.Stain(x, y, seed: 9) > .66f ? -.05f : 0;
        for (int k = 0; k < 7; k++) // a few large stones, and small ones where they were heaped up
        {
            int cell = k == 0 ? 32 : 16, u = x / cell, v = y / cell;
            float size = Surface.Hash(u, v, k + 30), r = k == 0 ? 2.4f + 2.6f * size : .9f + 1.3f * size;
            float dx = x % cell - r - (cell - 2 * r) * Surface.Hash(u, v, k + 40), dy = (y % cell - r - (cell - 2 * r) * Surface.Hash(u, v, k + 50)) * 1.25f;
            if (size > (k == 0 ? .45f : 1.05f - heap) && dx * dx + dy * dy < r * r)
                return new(size * 7 % 1 > .7f ? Palette.Stone : Crypt.Flag, (dy < -.2f * r ? .37f : .30f) + oil, Height: .9f);
        }
        return new(Crypt.Flag, (heap > .55f ? .29f : .25f) + oil);
    });

    /// <summary>Draws glazed tiles with a dark band, cracked and stained.</summary>
    static Sprite TiledWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Stone, y == 4 ? .12f : .5f - .04f * y, Height: 1);
        int row = (y - 5) / 8, u = x + 1600 + row % 2 * 6, iu = u % 12, iv = (y - 5) % 8, tile = u / 12;
        float drip = Surface.Noise(x, y * .2f, 6, 3) > .68f ? -.12f : 0, old = Surface.Noise(x, y, 19, 8) * .14f;
        bool band = row is 4 or 5, gone = Surface.Hash(tile, row, 9) > .94f;
        if (iu == 0 || iv == 0) return new(Palette.Night, .14f);
        if (gone) return new(Palette.Felt, .16f);
        return band ? new(Palette.Teal, .24f + drip * .5f + (row == 4 ? .06f : 0), Height: 1) : new(Palette.Bone, .40f + drip - old - .0016f * y, Height: 1);
    });

    /// <summary>Draws a wall of skulls in rows, and the ends of long bones between them.</summary>
    static Sprite BoneWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 6) return new(Palette.Stone, y == 5 ? .1f : .5f - .05f * y, Height: 1);
        int v = (y - 6) % 22, row = (y - 6) / 22, u = x + 1600;
        if (v < 11) // skulls
        {
            int i = (u + row * 5) % 11, s = (u + row * 5) / 11;
            float dx = i - 5, dy = v - 5, d = Sqrt(dx * dx + dy * dy * 1.1f), tint = .1f * Surface.Hash(s % 12, row, 3);
            if (v is 5 or 6 && Math.Abs(dx) is 2 or 3 || v == 8 && dx == 0) return new(Palette.Night, .02f);
            return d < 5.2f ? new(Palette.Bone, .46f + tint - .035f * d - .002f * y, 2.2f - .3f * d) : new(Palette.Night, .03f);
        }
        int k = u % 5, line = (v - 11) / 5;
        float ex = k - 2, ey = (v - 11) % 5 - 2, e = Sqrt(ex * ex + ey * ey);
        return e < 2.3f ? new(Palette.Bone, .30f + .1f * Surface.Hash(u / 5 % 25, row * 2 + line, 5) - .05f * e, 1.4f - .4f * e) : new(Palette.Night, .03f);
    });

    /// <summary>Draws the trolley tunnel's wall: sooty bricks, and cables along them.</summary>
    static Sprite BrickWall() => Surface.Paint(128, Workshop.WallHeight, Surface.Upright, (x, y) =>
    {
        if (y < 5) return new(Palette.Wood, y == 4 ? .1f : .36f - .05f * y, Height: 1);
        if (Crypt.Plinth(x, y) is { Ramp: not null } foot) return foot;
        if (y is 20 or 21 or 25) return new(Palette.Night, y == 20 ? .36f : .14f, Height: 2);
        int row = (y - 5) / 6, u = x + 1600 + row % 2 * 8, iu = u % 16, iv = (y - 5) % 6;
        float soot = Surface.Noise(x, y * .6f, 21, 2) * .13f + (y < 18 ? .05f : 0);
        return iu == 0 || iv == 0 ? new(Palette.Night, .06f) : new(Palette.Wood, .33f + .08f * Surface.Hash(u / 16 % 8, row, 5) - soot, iu == 1 || iv == 1 ? 1 : .7f);
    });

    /// <summary>Draws a wall of drawers, three by three, each with an empty label.</summary>
    static Sprite Drawers(int open) => Prop(m =>
    {
        m.Part().Box(new(0, .1f, 1.0f), new(1.96f, .5f, 2.0f), Zinc, round: .02f);
        for (int i = 0; i < 9; i++)
        {
            float x = (i % 3 - 1) * .62f, z = .34f + i / 3 * .64f;
            if (i == open)
            {
                m.Part().Box(new(x, -.16f, z), new(.54f, .04f, .54f), Dark, round: 0).Part().Box(new(x, -.62f, z - .14f), new(.50f, .9f, .12f), Iron, round: .01f)
                    .Part().Blob(new(x, -.6f, z - .04f), new(.2f, .4f, .1f), Shroud);
                m.Part().Box(new(x, -1.08f, z - .02f), new(.54f, .05f, .5f), Zinc, round: .01f);
                continue;
            }
            m.Part().Box(new(x, -.17f, z), new(.56f, .06f, .56f), new Material(Palette.Steel, Gloss: .2f, Lift: -.12f + .03f * (i * 7 % 3)), round: .02f);
            m.Part().Box(new(x, -.21f, z + .14f), new(.24f, .03f, .12f), Brass, round: 0).Mark(new(x, -.23f, z + .14f), Palette.Bone[3], 3, 1)
                .Part().Limb(new(x - .09f, -.23f, z - .08f), new(x + .09f, -.23f, z - .08f), .02f, .02f, Brass);
        }
    });

    static void Body(Model m, float z) => m.Part(.08f).Blob(new(-.52f, 0, z + .12f), new(.15f, .14f, .14f), Shroud).Blob(new(-.1f, 0, z + .1f), new(.42f, .24f, .15f), Shroud)
        .Blob(new(.5f, 0, z + .07f), new(.36f, .19f, .11f), Shroud).Blob(new(.8f, 0, z + .14f), new(.07f, .16f, .12f), Shroud);

    static Sprite Gurney(bool covered) => Prop(m =>
    {
        Workshop.Legs(m, .78f, .24f, .6f, Iron);
        foreach (float x in (float[])[-.78f, .78f]) m.Part().Ball(new(x, -.24f, .06f), .07f, Dark);
        m.Part().Box(new(0, 0, .62f), new(1.9f, .62f, .08f), Zinc, round: .02f);
        if (covered) Body(m, .66f);
        else m.Part().Box(new(-.66f, 0, .70f), new(.42f, .44f, .1f), Shroud, round: .04f).Part().Limb(new(.2f, -.1f, .68f), new(.62f, .12f, .68f), .025f, .02f, Rust);
    });

    /// <summary>Draws the pedlar's stall: a gurney with a cloth and a paper lantern. While nobody buys, a quilt lies over the goods.</summary>
    static Sprite Stall(bool covered) => Prop(m =>
    {
        Workshop.Legs(m, .78f, .24f, .6f, Iron);
        foreach (float x in (float[])[-.78f, .78f]) m.Part().Ball(new(x, -.24f, .06f), .07f, Dark);
        Material cloth = new(Palette.Blood, Lift: -.20f, Grain: p => p.Z < -.11f && p.Z > -.16f ? .22f : (p.X + 9) % .24f < .05f ? -.10f : 0),
            quilt = new(Palette.Violet, Lift: -.26f, Grain: p => ((int)((p.X + 9) * 5) + (int)((p.Y + p.Z + 9) * 6)) % 2 == 0 ? .13f : -.06f);
        m.Part().Box(new(0, 0, .65f), new(1.96f, .68f, .06f), new Material(Palette.Blood, Lift: -.26f), .02f).Part().Box(new(0, -.345f, .46f), new(1.94f, .04f, .40f), cloth, .01f);
        for (int i = 0; i < 13; i++) m.Mark(new(-.9f + i * .15f, -.38f, .25f), Palette.Gold[3], 1, 2); // a fringe
        if (covered)
            m.Part(.09f).Blob(new(-.45f, 0, .76f), new(.34f, .26f, .17f), quilt).Blob(new(.05f, .02f, .74f), new(.36f, .27f, .13f), quilt)
                .Blob(new(.52f, -.02f, .80f), new(.28f, .25f, .20f), quilt);
        m.Part().Limb(new(-.92f, .24f, .5f), new(-.92f, .24f, 1.9f), .035f, .03f, Oak).Limb(new(-.92f, .24f, 1.86f), new(-.56f, .1f, 1.94f), .03f, .025f, Oak)
            .Part().Limb(new(-.58f, .1f, 1.92f), new(-.58f, .1f, 1.74f), .012f, .012f, Iron);
        m.Part(.02f).Blob(new(-.58f, .1f, 1.56f), new(.16f, .15f, .18f), new Material(Palette.Gold, Glow: .9f, Lift: .06f, Grain: p => (p.Z + 9) % .11f < .03f ? -.16f : 0))
            .Part().Box(new(-.58f, .1f, 1.74f), new(.14f, .14f, .03f), Iron, round: 0).Part().Box(new(-.58f, .1f, 1.38f), new(.14f, .14f, .03f), Iron, round: 0);
    }, size: 192);

    static Sprite Slab(bool covered) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .30f), new(.9f, .5f, .6f), Rock, round: .03f).Part().Box(new(0, 0, .66f), new(2.0f, .84f, .14f), Enamel, round: .03f)
            .Part().Box(new(0, 0, .73f), new(1.78f, .62f, .04f), new Material(Palette.Bone, Lift: -.2f), round: .02f);
        if (covered) Body(m, .74f);
        else m.Part().Blob(new(.3f, .06f, .75f), new(.34f, .17f, .02f), new Material(Palette.Blood, Gloss: .4f, Lift: -.1f));
    });

    /// <summary>Draws a trolley car with a lamp still on.</summary>
    static Sprite Trolley() => Prop(Car, size: 224);

    static void Car(Model m)
    {
        Material paint = new(Palette.Blood, Lift: .0f, Grain: p => Abs(p.Z) is > .24f and < .29f && Abs(p.X) < 1.7f ? .20f
                : p.Z < -.32f ? -.12f
                : Surface.Noise(p.X * 30 + 200, p.Z * 8 + 40, 9, 2) > .66f ? -.10f : 0),
            cream = new(Palette.Felt, Lift: -.02f),
            roof = new(Palette.Night, Lift: -.22f, Grain: p => (p.X + 9) % .6f < .05f ? -.14f : 0);
        foreach (float x in (float[])[-1.3f, -.86f, .86f, 1.3f])
            m.Part().Cone(new(x, -.44f, .17f), new(x, -.38f, .17f), .17f, .17f, new Material(Palette.Night, Lift: -.05f)).Mark(new(x, -.5f, .17f), Palette.Steel[2], 2, 2);
        m.Part().Box(new(0, 0, .30f), new(3.3f, .86f, .12f), Dark, round: .02f).Part().Box(new(0, 0, .76f), new(3.6f, .94f, .84f), paint, round: .04f)
            .Part().Box(new(0, 0, 1.40f), new(3.5f, .88f, .52f), cream, round: .03f);
        for (int i = 0; i < 7; i++)
            m.Part().Box(new(-1.47f + i * .49f, -.45f, 1.40f), new(.34f, .03f, .36f), i == 4 ? new Material(Palette.Gold, Glow: .7f, Lift: -.1f)
                : new Material(Palette.Ooze, Gloss: .3f, Lift: .02f - .03f * (i % 3)), round: .01f);
        m.Part().Box(new(0, 0, 1.72f), new(3.74f, 1.04f, .12f), roof, .05f).Part().Box(new(0, .06f, 1.84f), new(2.9f, .5f, .14f), new Material(Palette.Night, Lift: -.12f), .04f);
        // the number plate
        m.Part().Box(new(-1.1f, -.49f, .80f), new(.3f, .03f, .24f), Enamel, 0).Mark(new(-1.15f, -.53f, .8f), Palette.Ink, 1, 4).Mark(new(-1.05f, -.53f, .8f), Palette.Ink, 2, 4);
        m.Part().Ball(new(1.72f, -.46f, .78f), .07f, Brass).Ball(new(-1.72f, -.46f, .78f), .07f, Brass);
    }

    static Sprite Buffer() => Prop(m =>
    {
        foreach (float y in (float[])[-.34f, .34f]) m.Part().Limb(new(.3f, y, 0), new(0, y, .7f), .06f, .06f, Iron).Part().Limb(new(-.3f, y, 0), new(0, y, .7f), .06f, .06f, Iron);
        m.Part().Box(new(-.05f, 0, .72f), new(.22f, 1.1f, .26f), new Material(Palette.Blood, Lift: -.1f), round: .03f);
    });

    /// <summary>Draws a tile of track, to be laid in rows.</summary>
    static Sprite Rail() => Surface.Paint(32, 32, Surface.Flat, (x, y) =>
        y is 4 or 5 or 6 or 25 or 26 or 27 ? new(Palette.Steel, y is 4 or 25 ? .62f : .26f, Height: 2)
            : (x + 4) % 16 < 7 && y is > 0 and < 31 ? new(Palette.Wood, .20f + .1f * Surface.Hash(x / 8, y / 3, 4), Height: .8f) : default);

    static Sprite Coffin(bool open) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .22f), new(1.9f, .62f, .44f), Oak, round: .05f);
        if (open)
            m.Part().Box(new(0, 0, .43f), new(1.72f, .46f, .05f), Dark, round: 0).Part().Blob(new(-.58f, 0, .46f), new(.16f, .15f, .05f), Bone)
                .Part().Box(new(.1f, -.46f, .30f), new(1.8f, .08f, .5f), new Material(Palette.Wood, Lift: -.02f, Grain: Workshop.Planks), round: .03f);
        else m.Part().Box(new(0, 0, .49f), new(1.98f, .70f, .10f), new Material(Palette.Wood, Lift: -.02f, Grain: Workshop.Planks), round: .05f)
            .Part().Box(new(-.3f, 0, .56f), new(.7f, .07f, .03f), Brass, round: 0).Part().Box(new(-.4f, 0, .56f), new(.07f, .36f, .03f), Brass, round: 0);
    });

    static Sprite Sarcophagus() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .36f), new(2.3f, .9f, .72f), Rock, round: .03f)
            .Part().Box(new(0, 0, .78f), new(2.44f, 1.04f, .14f), new Material(Palette.Stone, Grain: Workshop.Worn), round: .03f);
        m.Part(.1f).Blob(new(-.72f, 0, .90f), new(.2f, .2f, .14f), Rock).Blob(new(-.1f, 0, .88f), new(.5f, .28f, .14f), Rock).Blob(new(.66f, 0, .86f), new(.42f, .2f, .1f), Rock)
            .Part().Limb(new(-.3f, -.1f, 1.02f), new(.1f, .08f, 1.02f), .05f, .05f, Rock);
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.84f + i * .56f, -.46f, .36f), new(.34f, .04f, .42f), new Material(Palette.Stone, Lift: -.12f), round: .02f);
    });

    static Sprite Crate(int count) => Prop(m =>
    {
        void One(float x, float y, float z, float s, int leans) // boards, a frame nailed before them with one slat across, and a lid
        {
            Material boards = new(Palette.Wood, Lift: -.12f, Grain: p => (p.X + 9) % (s / 4) < .035f ? -.16f : 0),
                frame = new(Palette.Leather, Lift: -.02f),
                lid = new(Palette.Wood, Lift: .02f, Grain: p => (p.Y + 9) % (s / 3) < .04f ? -.22f : Surface.Noise(p.X * 24 + 300, p.Y * 60 + 300, 6, 4) > .66f ? -.08f : 0);
            float half = s / 2, front = y - half * .92f, low = z + .07f, high = z + s * .86f;
            m.Part().Box(new(x, y, z + s * .45f), new(s * .94f, s * .88f, s * .9f), boards, round: 0);
            m.Part().Box(new(x, front, low), new(s, .05f, .13f), frame, round: .01f).Box(new(x, front, high), new(s, .05f, .13f), frame, round: .01f)
                .Box(new(x - half + .06f, front, z + half), new(.12f, .05f, s * .9f), frame, .01f).Box(new(x + half - .06f, front, z + half), new(.12f, .05f, s * .9f), frame, .01f)
                .Limb(new(x - leans * (half - .12f), front, low + .04f), new(x + leans * (half - .12f), front, high - .04f), .045f, .045f, frame);
            m.Part().Box(new(x, y, z + s * .94f), new(s * 1.04f, s * .98f, s * .09f), lid, round: .01f);
            foreach (int side in (int[])[-1, 1])
                m.Mark(new(x + side * (half - .06f), front - .05f, low), Palette.Steel[4]).Mark(new(x + side * (half - .06f), front - .05f, high), Palette.Steel[4]);
        }
        One(count > 1 ? -.42f : 0, 0, 0, .8f, 1);
        if (count > 1) { One(.44f, .06f, 0, .72f, -1); One(-.1f, .04f, .8f, .62f, 1); }
    });

    static Sprite Barrel() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .45f), .30f, .37f, Oak).Cone(new(0, 0, .45f), new(0, 0, .9f), .37f, .30f, Oak);
        foreach (float z in (float[])[.14f, .45f, .76f]) m.Part().Cone(new(0, 0, z - .03f), new(0, 0, z + .03f), z == .45f ? .39f : .35f, z == .45f ? .39f : .35f, Iron);
    });

    static Sprite Shelf() => Prop(m =>
    {
        foreach (float x in (float[])[-.9f, .9f]) m.Part().Box(new(x, 0, .9f), new(.08f, .36f, 1.8f), Oak, round: .01f);
        for (int s = 0; s < 4; s++)
        {
            float z = .1f + s * .52f;
            m.Part().Box(new(0, 0, z), new(1.84f, .38f, .06f), Oak, round: .01f);
            if (s < 3)
                for (int i = 0; i < 6; i++)
                {
                    if (Surface.Hash(i, s, 8) < .16f) continue;
                    float x = -.72f + i * .29f, h = .2f + .14f * Surface.Hash(i, s, 3);
                    Material what = (i + s * 2) % 4 == 0 ? new(Palette.Moss, Gloss: .4f, Glow: .25f) : (i + s) % 3 == 0 ? Glass : new(Palette.Leather, Gloss: .3f);
                    m.Part().Cone(new(x, -.04f, z + .03f), new(x, -.04f, z + .03f + h), .1f, .09f, what)
                        .Part().Cone(new(x, -.04f, z + .03f + h), new(x, -.04f, z + .09f + h), .05f, .05f, Enamel);
                }
        }
    });

    static Sprite Cabinet() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .8f), new(1.1f, .46f, 1.6f), Enamel, .03f).Part().Box(new(0, -.24f, 1.05f), new(.9f, .03f, .9f), new Material(Palette.Teal, .5f, Lift: -.2f), 0);
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.26f, .72f + i * .3f), new(.9f, .03f, .04f), Zinc, round: 0);
        m.Part().Box(new(0, -.26f, 1.05f), new(.05f, .04f, .9f), Enamel, 0).Part().Box(new(0, -.25f, .3f), new(.9f, .04f, .34f), new Material(Palette.Bone, Lift: -.06f), .01f)
            .Part().Ball(new(0, -.3f, .3f), .04f, Brass);
        m.Part().Box(new(0, -.25f, 1.57f), new(.1f, .03f, .28f), new Material(Palette.Blood), round: 0)
            .Part().Box(new(0, -.25f, 1.57f), new(.28f, .03f, .1f), new Material(Palette.Blood), round: 0);
    });

    static Sprite Still() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(1.8f, .6f, .08f), Oak, round: .02f);
        Workshop.Legs(m, .8f, .22f, .3f, Oak, thick: .05f);
        m.Part().Cone(new(-.6f, 0, .36f), new(-.6f, 0, .5f), .14f, .1f, Iron).Part().Ball(new(-.6f, 0, .56f), .07f, Flame)
            .Part(.04f).Ball(new(-.6f, 0, .86f), .25f, new Material(Palette.Gold, .4f)).Limb(new(-.6f, 0, 1.05f), new(-.3f, 0, 1.35f), .07f, .05f, new Material(Palette.Gold, .4f));
        m.Part().Tube([new(-.3f, 0, 1.35f), new(.1f, 0, 1.15f), new(-.05f, -.06f, .95f), new(.2f, 0, .8f), new(.05f, -.06f, .62f), new(.4f, 0, .5f)], .045f, .04f, Brass);
        m.Part().Ball(new(.55f, 0, .52f), .17f, new Material(Palette.Moss, Gloss: .5f, Glow: .6f, .1f)).Part().Cone(new(.55f, 0, .66f), new(.55f, 0, .84f), .05f, .05f, Glass);
        m.Part().Cone(new(.82f, -.1f, .34f), new(.82f, -.1f, .62f), .09f, .07f, new Material(Palette.Blood, Gloss: .5f, Glow: .3f));
    });

    static Sprite Desk() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .62f), new(1.7f, .7f, .08f), Oak, round: .02f);
        foreach (float x in (float[])[-.6f, .6f]) m.Part().Box(new(x, 0, .3f), new(.42f, .6f, .58f), new Material(Palette.Wood, Lift: -.12f), round: .02f);
        m.Part().Box(new(-.3f, -.05f, .68f), new(.5f, .34f, .05f), new Material(Palette.Leather), round: 0).Part().Box(new(-.3f, -.05f, .72f), new(.44f, .3f, .03f), Bone, 0);
        m.Part().Cone(new(.5f, .1f, .66f), new(.5f, .1f, .7f), .1f, .08f, Brass).Limb(new(.5f, .1f, .7f), new(.5f, .1f, .95f), .02f, .02f, Brass)
            .Part().Cone(new(.5f, .1f, .92f), new(.5f, .1f, 1.08f), .2f, .1f, new Material(Palette.Moss, Glow: .7f)).Part().Ball(new(.1f, .12f, .7f), .05f, Dark);
    });

    static Sprite Bench() => Prop(m =>
    {
        Workshop.Legs(m, .8f, .14f, .36f, Iron);
        for (int i = 0; i < 3; i++) m.Part().Box(new(0, -.15f + i * .15f, .38f), new(1.8f, .12f, .05f), Oak, round: .01f);
        foreach (float z in (float[])[.6f, .78f]) m.Part().Box(new(0, .24f, z), new(1.8f, .05f, .12f), Oak, round: .01f);
        foreach (float x in (float[])[-.8f, .8f]) m.Part().Limb(new(x, .2f, .36f), new(x, .26f, .84f), .03f, .03f, Iron);
    });
}
