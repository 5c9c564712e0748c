namespace Art.World;

/// <summary>Things of the morgue, the tunnels and the crypt.</summary>
public static partial class Catacombs
{
    static (string, Sprite)[] Things() =>
    [
        ("counter", Counter()), ("scale", Scale()), ("stove", Stove()), ("skulls", Skulls()), ("bones", Bones()), ("arch", Arch()), ("angel", Angel()), ("cage", Cage()),
        ("sacks", Sacks()), ("lantern", Lantern()),
        ("wall_lamp", WallLamp()), ("board", Board()), ("plaque", Plaque()), ("niche", Niche()), ("chains", Chains()), ("cobweb", Cobweb()), ("pipe", Pipe()),
        ("puddle", Puddle(4)), ("puddle2", Puddle(9)), ("soot", Soot()), ("grate", Grate()), ("papers", Papers()), ("bottle", Bottle()), ("bone", SmallBone()),
        ("skull", SmallSkull()), ("label", Label()), ("shoe", Shoe()), ("rubble", Rubble()), ("red_stone", SignStone(isAwake: true)), ("red_stone_dark", SignStone(isAwake: false)),
    ];

    static Sprite Counter() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .42f), new(2.5f, .5f, .84f), Oak, round: .02f).Part().Box(new(0, -.02f, .88f), new(2.64f, .62f, .08f), new Material(Palette.Wood, Lift: .06f), .02f);
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.9f + i * .6f, -.27f, .42f), new(.44f, .04f, .56f), new Material(Palette.Wood, Lift: -.1f), round: .02f);
        m.Part(.02f).Cone(new(.7f, -.1f, .92f), new(.7f, -.1f, 1.02f), .12f, .06f, Brass).Ball(new(.7f, -.1f, 1.04f), .03f, Brass)
            .Part().Box(new(-.5f, 0, .95f), new(.4f, .28f, .06f), Bone, round: 0);
    });

    static Sprite Scale() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .07f), new(.74f, .74f, .14f), Iron, round: .02f).Part().Box(new(0, -.03f, .15f), new(.6f, .56f, .04f),
            new Material(Palette.Felt, Lift: -.04f, Grain: p => (p.Y + 9) % .14f < .05f ? -.12f : 0), round: 0);
        m.Part(.02f).Limb(new(0, .26f, .14f), new(0, .26f, 1.1f), .07f, .05f, Brass).Part().Cone(new(0, .22f, 1.32f), new(0, .10f, 1.32f), .29f, .29f, Brass)
            .Part().Cone(new(0, .1f, 1.32f), new(0, .06f, 1.32f), .22f, .22f, Enamel);
        for (int i = 0; i < 7; i++) m.Mark(new(Cos(PI * i / 6) * .17f, .02f, 1.32f + Sin(PI * i / 6) * .17f), Palette.Ink);
        m.Mark(new(.03f, .0f, 1.36f), Palette.Blood[3], 1, 3).Mark(new(0, 0, 1.29f), Palette.Blood[2], 2, 2);
    });

    static Sprite Stove() => Prop(m =>
    {
        Workshop.Legs(m, .26f, .2f, .2f, Iron, thick: .05f);
        m.Part().Cone(new(0, 0, .18f), new(0, 0, .95f), .4f, .34f, Iron).Part().Cone(new(0, 0, .93f), new(0, 0, 1.0f), .44f, .44f, Iron)
            .Part().Limb(new(0, .1f, 1), new(0, .1f, 2.3f), .1f, .1f, Iron);
        m.Part().Box(new(0, -.36f, .5f), new(.34f, .08f, .26f), new Material(Palette.Flame, Glow: 1), round: .02f);
        for (int i = -1; i < 2; i++) m.Part().Box(new(i * .1f, -.41f, .5f), new(.03f, .04f, .28f), Iron, round: 0);
    });

    static Sprite Skulls() => Prop(m =>
    {
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 6 - row; i++)
                Workshop.SkullAt(m, new(-.62f + row * .125f + i * .25f, .04f * row + .05f * Surface.Hash(i, row), row * .2f), 1.05f, Surface.Hash(i, row, 4) * 2 - 1);
    });

    static Sprite Bones() => Prop(m =>
    {
        for (int i = 0; i < 16; i++)
        {
            float a = Surface.Hash(i, 1) * PI,
                x = (Surface.Hash(i, 2) - .5f) * .9f,
                y = (Surface.Hash(i, 3) - .5f) * .4f,
                z = .06f + .22f * Surface.Hash(i, 4) * (1 - Abs(x));
            m.Part().Limb(new(x - Cos(a) * .2f, y - Sin(a) * .12f, z), new(x + Cos(a) * .2f, y + Sin(a) * .12f, z + .04f), .04f, .035f, Bone);
        }
        Workshop.SkullAt(m, new(.1f, -.2f, .16f));
        Workshop.SkullAt(m, new(-.36f, -.12f, .1f), .9f, -1);
    });

    /// <summary>Draws a gate of bones, two tiles wide, to be walked under.</summary>
    static Sprite Arch() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 9; i++) Workshop.SkullAt(m, new(side * (1.2f + .06f * (i % 2)), 0, i * .22f), 1.15f, -side);
        for (int i = 0; i < 11; i++)
        {
            float a = PI * i / 10;
            Workshop.SkullAt(m, new(Cos(a) * 1.2f, 0, 1.9f + Sin(a) * .5f), 1.15f, -Cos(a));
        }
    }, size: 200);

    /// <summary>Draws an angel who hides her face.</summary>
    static Sprite Angel() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .2f), new(.84f, .7f, .4f), Rock, round: .03f).Mark(new(0, -.37f, .2f), Palette.Stone[1], 8, 1);
        foreach (int s in (int[])[-1, 1])
            for (int i = 0; i < 5; i++) // long feathers behind her, the outer ones longest
                m.Part(.02f).Limb(new(s * (.14f + .07f * i), .14f, 1.24f + .09f * i), new(s * (.20f + .08f * i), .17f, .62f - .02f * i), .055f, .035f,
                    new Material(Palette.Stone, Lift: -.10f + .02f * (i % 2)));
        m.Part(.05f).Cone(new(0, 0, .4f), new(0, 0, 1.2f), .27f, .15f, new Material(Palette.Stone, Grain: p => .07f * Sin(p.X * 40)))
            .Blob(new(0, 0, 1.2f), new(.17f, .11f, .12f), Rock).Part(.03f).Ball(new(0, -.05f, 1.42f), .13f, Rock);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(s * .17f, -.04f, 1.2f), new(s * .16f, -.2f, 1.06f), .05f, .045f, Rock)
                .Limb(new(s * .16f, -.2f, 1.06f), new(s * .04f, -.2f, 1.38f), .045f, .05f, Rock);
    });

    /// <summary>Draws a standing stone with a burning sign.</summary>
    static Sprite SignStone(bool isAwake) => Prop(m =>
    {
        m.Part(.06f).At(Frame.World.Turn(roll: .06f)).Box(new(0, .02f, .74f), new(.62f, .36f, 1.5f), Rock, round: .10f).Box(new(.05f, .02f, 1.4f), new(.36f, .30f, .5f), Rock, .10f)
            .At(Frame.World).Part().Blob(new(-.3f, -.1f, .06f), new(.2f, .16f, .12f), Rock).Blob(new(.34f, -.06f, .05f), new(.16f, .14f, .1f), Rock);
        Material sign = isAwake ? new(Palette.Flame, Glow: 1, Lift: -.30f) : new(Palette.Night, Lift: -.2f);
        Vector3 On(float x, float z) => new(x, -.17f, z);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 9).Select(i => On(Cos(i * PI / 4) * .15f, .98f + Sin(i * PI / 4) * .19f))], .03f, .03f, sign)
            .Limb(On(0, 1.32f), On(0, .62f), .03f, .03f, sign).Limb(On(-.16f, .66f), On(.16f, .66f), .028f, .028f, sign).Ball(On(.0f, .98f), .06f, sign);
    }, size: 128);

    static Sprite Cage() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .06f), new(1.3f, .9f, .12f), Iron, round: .02f);
        foreach (float y in (float[])[.43f, -.43f]) m.Part().Box(new(0, y, 1.5f), new(1.34f, .1f, .1f), Iron, round: .02f);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-.6f + i * .2f, .4f, 1.5f), new(-.6f + i * .2f, -.4f, 1.5f), .025f, .025f, Iron);
        for (int i = 0; i < 7; i++)
            foreach (float y in (float[])[.4f, -.4f]) m.Part().Limb(new(-.6f + i * .2f, y, .1f), new(-.6f + i * .2f, y, 1.5f), .025f, .025f, Iron);
        Workshop.SkullAt(m, new(.2f, 0, .12f));
        m.Part().Limb(new(-.3f, .1f, .15f), new(0, -.1f, .15f), .04f, .03f, Bone);
    });

    static Sprite Sacks() => Prop(m =>
    {
        void Sack(float x, float y, float z, float s, float lean, float lift)
        {
            Material jute = new(Palette.Khaki, Lift: lift, Grain: p => Abs(p.X - x - lean * .2f) < .025f ? -.10f
                : (int)((p.X + 9) * 30) % 3 == 0 && (int)((p.Z + 9) * 30) % 3 == 0 ? -.05f : 0);
            m.Part(.08f).Blob(new(x, y, z + .2f * s), new(.33f * s, .26f * s, .22f * s), jute).Blob(new(x + lean * .06f, y, z + .36f * s), new(.22f * s, .2f * s, .18f * s), jute);
            m.Part(.01f).Cone(new(x + lean * .1f, y, z + .50f * s), new(x + lean * .16f, y, z + .66f * s), .05f * s, .12f * s, jute)
                .Mark(new(x + lean * .1f, y - .1f * s, z + .52f * s), Palette.Leather[1], 3, 1);
        }
        Sack(0, .22f, .12f, 1.1f, 0, -.28f);
        Sack(-.34f, 0, 0, 1, -1, -.20f);
        Sack(.34f, -.04f, 0, .94f, 1, -.24f);
    });

    static Sprite Lantern() => Prop(m =>
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .14f, .12f, Iron).Part().Cone(new(0, 0, .08f), new(0, 0, .3f), .1f, .1f, Flame)
            .Part().Cone(new(0, 0, .3f), new(0, 0, .42f), .14f, .05f, Iron).Part().Limb(new(-.08f, 0, .4f), new(.08f, 0, .4f), .015f, .015f, Iron));

    static Sprite WallLamp() => OnWall(m => m.Part().Limb(new(0, .1f, .2f), new(0, -.16f, .3f), .04f, .03f, Iron).Part().Ball(new(0, -.2f, .46f), .11f, Green)
        .Part().Cone(new(0, -.2f, .28f), new(0, -.2f, .36f), .1f, .13f, Iron));

    static Sprite Board() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, .3f), new(1.5f, .08f, .5f), Brass, round: .02f).Part().Box(new(0, -.05f, .3f), new(1.36f, .03f, .38f), new Material(Palette.Night, Lift: .02f), 0);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 9; i++)
                if (Surface.Hash(i, row, 6) > .25f) m.Mark(new(-.56f + i * .14f, -.1f, .42f - row * .11f), Palette.Gold[3], 3, 1);
    });

    static Sprite Plaque() => OnWall(m => m.Part().Box(new(0, 0, .2f), new(.62f, .06f, .34f), Brass, round: .02f).Mark(new(0, -.06f, .26f), Palette.Gold[1], 12, 1)
        .Mark(new(0, -.06f, .16f), Palette.Gold[1], 8, 1));

    static Sprite Niche() => Surface.Paint(26, 34, Surface.Upright, (x, y) =>
    {
        int u = Math.Abs(x - 13), arch = u * u / 14;
        if (y < arch) return default;
        if (u > 10 || y < arch + 3 || y > 30) return new(Palette.Stone, y > 30 ? .62f : .48f, Height: 1.5f);
        float d = Sqrt((x - 13f) * (x - 13f) + (y - 21f) * (y - 21f) * .8f);
        if (d < 5.4f && y < 26) return new(Palette.Bone, y is 20 or 21 && u is 2 or 3 ? .05f : .40f - .03f * d, Height: 1);
        return new(Palette.Night, .04f);
    });

    static Sprite Chains() => Surface.Paint(22, 44, Surface.Upright, (x, y) =>
    {
        int end = x < 11 ? 40 : 28, u = x < 11 ? x - 4 : x - 16;
        if (y > end) return default;
        if (y > end - 7) return Abs(Sqrt(u * u + (y - end + 3.5f) * (y - end + 3.5f)) - 3.2f) < .8f ? new(Palette.Steel, .36f, Height: 1) : default;
        if (y % 5 < 3) return Abs(u) == 1 ? new(Palette.Steel, .34f, Height: 1) : default; // a link from the front, and the next from the side
        return u == 0 ? new(Palette.Steel, .5f, Height: 1) : default;
    });

    static Sprite Cobweb() => Surface.Paint(26, 22, Surface.Upright, (x, y) =>
    {
        float d = Sqrt(x * x + y * y), a = Atan2(y, x);
        bool thread = Abs(a * 5 / (PI / 2) - Round(a * 5 / (PI / 2))) * d < .75f, ring = d > 4 && Abs((d + 1.2f * Sin(a * 10)) % 6 - 3) < .45f;
        return d < 25 && (thread || ring) && Surface.Hash(x, y, 3) > .2f ? new(Palette.Steel, .45f - .008f * d) : default;
    });

    static Sprite Pipe() => OnWall(m => m.Part().Limb(new(-1, 0, .3f), new(1, 0, .3f), .08f, .08f, Rust).Part().Cone(new(-.3f, 0, .3f), new(-.2f, 0, .3f), .13f, .13f, Rust)
        .Part().Limb(new(.5f, 0, .3f), new(.5f, -.02f, .02f), .05f, .05f, Rust).Part().Cone(new(.5f, -.1f, .3f), new(.5f, -.16f, .3f), .14f, .14f, new Material(Palette.Blood)));

    /// <summary>Draws standing water: a thin rim, and light on it.</summary>
    static Sprite Puddle(int seed) => Surface.Paint(46, 22, Surface.Flat, (x, y) =>
    {
        float dx = (x - 23) / 23f, dy = (y - 11) / 11f, d = Sqrt(dx * dx + dy * dy) + .8f * (Surface.Noise(x, y * 2, 11, seed) - .5f);
        if (d > .72f) return default;
        if (d > .62f) return new(Palette.Ooze, .34f, Height: 1);
        bool shine = (y + (int)(1.5f * Sin(x * .4f + seed))) % 6 == 2 && x is > 10 and < 36 && Surface.Hash(x / 5, y / 3, seed) > .45f;
        return new(Palette.Ooze, shine ? .52f : .19f, Height: 0);
    });

    /// <summary>Draws soot, denser towards its middle, through which the floor is still seen.</summary>
    static Sprite Soot() => Surface.Paint(40, 26, Surface.Flat, (x, y) =>
    {
        float dx = (x - 20) / 20f, dy = (y - 13) / 13f, d = Sqrt(dx * dx + dy * dy), streak = Surface.Noise((Atan2(dy, dx) + 4) * 9, 3, 3, 6);
        return Surface.Hash(x / 2, y / 2, 7) * .75f + .25f * streak > 1.02f - 1.05f * d - .1f ? default : new(Palette.Night, d < .35f ? .10f : .18f);
    });

    static Sprite Grate() => Surface.Paint(32, 32, Surface.Flat, (x, y) =>
    {
        if (x is 0 or 31 || y is 0 or 31) return new(Palette.Steel, .28f, Height: 1);
        if (x is 1 or 30 || y is 1 or 30) return new(Palette.Steel, .2f, Height: 1);
        return x % 5 == 1 ? new(Palette.Steel, .3f, Height: 1) : new(Palette.Night, .02f);
    });

    /// <summary>Draws sheets that slid from a desk, one face down.</summary>
    static Sprite Papers() => Surface.Paint(34, 20, Surface.Flat, (x, y) =>
    {
        for (int i = 2; i >= 0; i--)
        {
            float a = i switch { 0 => .18f, 1 => -.35f, _ => .62f },
                dx = x - 10 - i * 7.5f,
                dy = y - 9 - i % 2 * 3,
                u = dx * Cos(a) + dy * Sin(a),
                v = -dx * Sin(a) + dy * Cos(a),
                edge = Math.Max(Abs(u) - 4.4f, Abs(v) - 5.6f);
            if (edge > 1) continue;
            if (edge > 0) return new(Palette.Night, .06f); // its shadow
            return new(Palette.Bone, i != 1 && (int)(v + 12) % 2 == 0 && Abs(v) < 4 && Abs(u) < 3.2f && Surface.Hash((int)(v + 12), i, 3) > .2f ? .26f : .44f, Height: 1);
        }
        return default;
    });

    static Sprite Bottle() => Prop(m => m.Part().Limb(new(-.1f, 0, .06f), new(.1f, .04f, .06f), .06f, .06f, Glass)
        .Part().Limb(new(.16f, .05f, .06f), new(.24f, .07f, .06f), .025f, .025f, Glass), size: 64);
    static Sprite SmallBone() => Prop(m => m.Part(.03f).Limb(new(-.14f, 0, .04f), new(.14f, .06f, .04f), .03f, .03f, Bone).Ball(new(-.16f, .03f, .04f), .045f, Bone)
        .Ball(new(.16f, .03f, .04f), .045f, Bone), size: 64);
    static Sprite SmallSkull() => Prop(m => Workshop.SkullAt(m, new(0, 0, 0), 1, .5f), size: 64);
    static Sprite Label() => Surface.Paint(9, 6, Surface.Flat, (x, y) => x is 0 or 8 || y is 0 or 5 ? new(Palette.Gold, .5f, Height: 1) : new(Palette.Gold, .34f));
    static Sprite Shoe() => Prop(m => m.Part(.04f).Blob(new(.06f, 0, .05f), new(.13f, .06f, .05f), new Material(Palette.Leather))
        .Blob(new(-.06f, 0, .09f), new(.07f, .06f, .08f), new Material(Palette.Leather)), size: 64);

    /// <summary>Draws what fell from a vault: a few large pieces, and chips around them.</summary>
    static Sprite Rubble() => Prop(m =>
    {
        for (int i = 0; i < 20; i++)
        {
            float far = i < 4 ? .16f * i : .3f + .5f * Surface.Hash(i, 1), turn = i * 2.4f, size = i < 4 ? .30f - .03f * i : .05f + .09f * Surface.Hash(i, 3);
            m.At(Frame.World.Move(far * Cos(turn), far * .5f * Sin(turn), size * .3f).Turn(Surface.Hash(i, 5) * .8f, Surface.Hash(i, 6) * .8f, Surface.Hash(i, 4) * 3));
            m.Part().Box(default, new Vector3(1.2f, .9f, .8f) * size, new Material(Palette.Stone, Lift: i % 3 == 0 ? -.16f : -.08f), round: .01f);
        }
    }, size: 96);
}
