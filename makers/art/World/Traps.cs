namespace Art.World;

/// <summary>Traps, and the altars of the gods.</summary>
public static partial class Traps
{
    public static readonly Sheet Sheet = new("traps", All);
    static readonly Material Oak = new(Palette.Wood, Lift: -.05f), Iron = new(Palette.Steel, .15f, Lift: -.22f), Rock = new(Palette.Stone), Worn = new(Palette.Stone, Lift: .05f),
        Brass = new(Palette.Gold, Gloss: .3f, Lift: -.05f),
        Wax = new(Palette.Bone, Lift: .05f), Velvet = new(Palette.Blood, Gloss: .1f, Lift: -.05f),
        Acid = new(Palette.Moss, Gloss: .4f, Glow: .8f, Lift: .1f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("needles", Plate()), .. Clip("spikes", 10, Spikes), ("firepit", Pit()), ("firepit_hot", Pit(1)), ("stone", Stone()), ("stone_mark", Mark()), ("sandbag", Sandbag()),
        ("sand_mark", SpiltSand()),
        ("coil", Coil()), .. Clip("arcs", 8, Arcs), .. Clip("sparks", 8, Sparks), ("mine", Mine(isLit: false)), ("mine_lit", Mine(isLit: true)), ("vent", Vent()),
        ("acid_barrel", Keg(Acid, Palette.Moss)), ("powder_barrel", Keg(Velvet, Palette.Flame)), .. Enumerable.Range(0, 3).Select(i => ($"acid_{i}", Puddle(i))),
        .. from god in (string[])["cthulhu", "dagon", "nyarlathotep", "shub", "azathoth", "cushion", "napkin", "footprint"] from isSpent in (bool[])[false, true]
            select ($"altar_{god}{(isSpent ? "_spent" : "")}", Altar(god, isSpent)),
        ("beam", Beam()), .. Clip("maggots", 6, Maggots), ("candles_out", Mansion.Candles(Brass, isLit: false)),
    ];

    static IEnumerable<(string, Sprite)> Clip(string name, int frames, Action<Brush, float> draw)
    {
        for (int i = 0; i < frames; i++)
        {
            Brush b = new(96, 96, 48, 60);
            draw(b, i / (float)frames);
            yield return ($"{name}_{i}", b.Done);
        }
    }

    /// <summary>Moves the pivot to the middle, for what lies flat.</summary>
    static Sprite Flat(int w, int h, Func<float, float, Texel> paint) => Surface.Paint(w, h, Surface.Flat, (x, y) => paint(x + .5f - w / 2f, y + .5f - h / 2f)).Centred();

    static float Oval(float x, float y, float rx, float ry) => Sqrt(x * x / (rx * rx) + y * y / (ry * ry));

    /// <summary>Draws a bronze plate with holes, and old blood around some.</summary>
    static Sprite Plate() => Flat(48, 38, (x, y) =>
    {
        float ax = Abs(x), ay = Abs(y);
        if (ax > 22 && ay > 17) return default;
        if (ax > 22 || ay > 17) return new(Palette.Night, .05f);
        if (ax > 20 || ay > 15) return new(Palette.Leather, .44f, Height: 1);
        float hx = x - 11 * (Math.Clamp((int)Floor(x / 11 + 2), 0, 3) - 1.5f),
            hy = y - 10 * Math.Clamp((int)Floor(y / 10 + .5f), -1, 1),
            d = Oval(hx, hy, 2.2f, 1.8f);
        if (d < 1) return new(Palette.Night, .02f);
        if (d < 1.75f) return new(Palette.Leather, .5f, Height: .5f);
        return Surface.Noise(x + 60, y + 60, 6, 3) > .68f ? new(Palette.Blood, .22f, Height: .5f) : new(Palette.Leather, .26f + .08f * Surface.Noise(x + 50, y + 50, 3, 8), .7f);
    });

    /// <summary>Draws spikes: first the points glint in their holes; then all come at once, stand, and sink.</summary>
    static void Spikes(Brush b, float t)
    {
        float up = t switch { < .35f => 0, < .45f => .6f, < .75f => 1, < .85f => .6f, _ => .25f };
        for (int row = 1; row >= -1; row--)
            for (int i = 0; i < 4; i++)
            {
                float x = (i - 1.5f) * 11, y = row * 10, lean = (i + row) % 2 == 0 ? 1 : -1;
                if (t < .35f) b.Dot(x, y, Palette.Steel, tone: 5, t > .15f ? 1 : .6f).Dot(x - 1, y, Palette.Steel, tone: 4, glow: .4f);
                else b.Tongue(x + 1, y, 6, 16 * up, lean, Palette.Night, 0, 0).Tongue(x, y, 5, 17 * up, lean, Palette.Steel, 3, .15f)
                    .Dot(x + lean, y + 17 * up, Palette.Steel, tone: 5, glow: .7f);
            }
    }

    /// <summary>Draws a pit of embers under bars.</summary>
    static Sprite Pit(float heat = 0) => Flat(50, 38, (x, y) =>
    {
        float d = Oval(x, y, 24, 18);
        if (d > 1) return default;
        if (d > .86f) return new(Palette.Stone, .42f + .1f * Surface.Hash((int)(Atan2(y, x) * 4 + 20), 1, 2), Height: 1.5f);
        if (d > .8f) return new(Palette.Night, .04f);
        if ((int)(x + 48) % 6 is 0 or 1) return new(Palette.Steel, (int)(x + 48) % 6 == 0 ? .3f : .18f, Height: 1);
        float ember = Surface.Noise(x + 60, y + 60, 4, 5) + .45f * heat - .3f * d;
        return ember > .55f ? new(Palette.Flame, (ember - .5f) * (.9f + .8f * heat), Height: 0, .5f + .5f * heat) : new(Palette.Night, .05f);
    });

    /// <summary>Draws a stone that falls from the vault.</summary>
    static Sprite Stone() => Prop(m =>
    {
        Material broken = new(Palette.Stone, Lift: -.04f, Grain: p => Surface.Noise(p.X * 26 + 90, (p.Z + p.Y) * 26 + 90, 6, 4) > .6f ? -.10f : Workshop.Worn(p)),
            fresh = new(Palette.Stone, Lift: .06f);
        m.Part().At(Frame.World.Move(0, 0, .42f).Turn(pitch: .22f, roll: .28f)).Box(default, new(.92f, .66f, .66f), broken, round: .03f);
        m.Part().At(Frame.World.Move(-.28f, -.12f, .30f).Turn(pitch: -.2f, roll: -.5f)).Box(default, new(.52f, .56f, .46f), fresh, round: .03f);
        m.Part().At(Frame.World.Move(.30f, -.10f, .28f).Turn(pitch: .3f, roll: .75f)).Box(default, new(.46f, .5f, .42f), broken, round: .03f);
        m.Mark(new(.10f, -.44f, .34f), Palette.Blood[1], 4, 2).Mark(new(.13f, -.44f, .28f), Palette.Blood[1], 1, 4);
    });

    /// <summary>Draws the place where stones fall: a hollow with a pale rim, which is seen on any floor, and cracks around it.</summary>
    static Sprite Mark() => Flat(50, 36, (x, y) =>
    {
        float d = Oval(x, y, 24, 17),
            angle = Atan2(y * 1.4f, x),
            ragged = .1f * Surface.Noise(angle * 5 + 30, 9, 1, 4),
            crack = Abs(Surface.Noise(angle * 6 + 30, d * 3 + 9, 1, 4) - .5f);
        if (d > 1) return default;
        if (d < .42f + ragged) return new(Palette.Felt, .04f + .08f * Surface.Hash((int)x, (int)y, 3), -1.5f * (1 - d));
        if (d < .62f + ragged) return crack < .07f ? new(Palette.Night, .05f) : new(Palette.Stone, y < 0 ? .52f : .78f, Height: 1.5f);
        if (crack < .05f) return new(Palette.Night, .02f);
        return Surface.Hash((int)(x / 2) + 50, (int)(y / 2) + 50, 9) > .86f ? new(Palette.Stone, .66f, Height: 1) : default;
    });

    /// <summary>Draws a sandbag with a name on it.</summary>
    static Sprite Sandbag() => Prop(m =>
    {
        m.Part(.07f).Blob(new(0, 0, .32f), new(.30f, .26f, .34f), YellowPlayhouse.Sack).Blob(new(0, 0, .66f), new(.18f, .16f, .20f), YellowPlayhouse.Sack)
            .Part().Cone(new(0, 0, .80f), new(0, 0, .88f), .10f, .10f, YellowPlayhouse.Rope).Part().Limb(new(0, 0, .86f), new(.08f, 0, 1.20f), .03f, .02f, YellowPlayhouse.Rope);
        m.Mark(new(0, -.36f, .34f), Palette.Bone[4], 7, 4).Mark(new(0, -.38f, .34f), Palette.Ink, 4, 1);
    }, size: 96);

    /// <summary>Draws boards that sandbags have hit: a dent, splinters, and spilt sand.</summary>
    static Sprite SpiltSand() => Flat(50, 36, (x, y) =>
    {
        float d = Oval(x, y, 24, 16), ragged = .2f * Surface.Noise(y * 2 + 40, 9, 3, 5), end = Oval(x, y, 13, 8) + ragged;
        if (end < 1)
            return (int)(y + 43) % 7 == 0 || Abs(x - 4 * Sin(y)) < .6f ? new(Palette.Night, .02f)
                : new(Palette.Wood, .10f + .05f * Surface.Hash((int)(y + 43) / 7, 3), -1.5f * (1 - end));
        if (end < 1.34f && Surface.Hash((int)(y + 50), 2) > .4f) return new(Palette.Wood, y < 0 ? .46f : .74f, Height: 1.5f); // broken ends of boards
        d += .4f * (Surface.Noise(x + 60, y * 1.6f + 60, 9, 6) - .4f);
        if (d > 1 || d > .7f && Surface.Hash((int)(x + 50) / 2, (int)(y + 50) / 2, 4) > 1.8f - 1.5f * d) return default;
        return new(Palette.Canvas, .66f - .26f * d + .10f * Surface.Hash((int)(x + 50), (int)(y + 50), 7), 1.2f * (1 - d));
    });

    /// <summary>Draws a coil of copper on a board.</summary>
    static Sprite Coil() => Flat(52, 40, (x, y) =>
    {
        float d = Oval(x, y, 25, 19), turn = (d * 4.5f + Atan2(y * 1.3f, x) / (2 * PI) + 10) % 1;
        if (d > 1) return default;
        if (d > .9f) return new(Palette.Bone, (int)((Atan2(y, x) + PI) * 3.2f) % 2 == 0 ? .5f : .3f, Height: 1.5f); // insulators
        if (d < .13f) return new(Palette.Eerie, .7f, Height: 1, Glow: .6f);
        return turn < .42f ? new(Palette.Leather, .55f + .25f * (.3f - turn), Height: 1.2f) : new(Palette.Night, .08f);
    });

    /// <summary>Draws lightning from the rim to the middle, elsewhere in each picture.</summary>
    static void Arcs(Brush b, float t)
    {
        int picture = (int)(t * 8);
        for (int i = 0; i < 5; i++)
        {
            float angle = Tau * Surface.Hash(i, picture, 1),
                x = 23 * Cos(angle),
                y = 17 * Sin(angle),
                tall = 10 + 14 * Surface.Hash(i, picture, 2);
            for (int k = 1; k <= 6; k++)
            {
                float part = k / 6f,
                    nx = 23 * Cos(angle) * (1 - part) + (Surface.Hash(i, k, picture) - .5f) * 9,
                    ny = 17 * Sin(angle) * (1 - part) + tall * Sin(part * PI) + (Surface.Hash(i, k, picture + 20) - .5f) * 6;
                b.Line(x, y - 1, nx, ny - 1, Palette.Eerie, tone: 2).Line(x, y, nx, ny, Palette.Eerie, tone: 5);
                (x, y) = (nx, ny);
            }
        }
        b.Ball(0, 2, 3.5f, Palette.Eerie, tone: 4, 1);
    }

    /// <summary>Draws the sparks that warn of lightning.</summary>
    static void Sparks(Brush b, float t)
    {
        for (int i = 0; i < 5; i++)
        {
            float angle = Tau * Surface.Hash(i, (int)(t * 8), 5), x = 22 * Cos(angle), y = 16 * Sin(angle);
            b.Line(x, y, x + 5 * (Surface.Hash(i, 3) - .5f), y + 4, Palette.Eerie, tone: 4).Dot(x, y + 1, Palette.Eerie, tone: 5);
        }
    }

    /// <summary>Draws a mine with horns all round and a red eye that opens and shuts, so that it is not taken for an item.</summary>
    static Sprite Mine(bool isLit) => Prop(m =>
    {
        Material shell = new(Palette.Steel, Gloss: .2f, Lift: -.38f), eye = isLit ? new(Palette.Blood, Gloss: .3f, Glow: 1, Lift: .08f) : new(Palette.Blood, .1f, Lift: -.45f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .32f, .24f, shell);
        for (int i = 0; i < 8; i++)
        {
            var (x, y) = (Cos(i * PI / 4 + .4f), Sin(i * PI / 4 + .4f));
            m.Part().Limb(new(.25f * x, .25f * y, .07f), new(.4f * x, .4f * y, .17f), .045f, .03f, Iron);
        }
        m.Part().Cone(new(0, 0, .12f), new(0, 0, .2f), .15f, .11f, eye);
    }, size: 64);

    /// <summary>Draws a grating that wind comes out of.</summary>
    static Sprite Vent() => Flat(40, 28, (x, y) => Abs(x) > 18 || Abs(y) > 12 ? new(Palette.Steel, .3f, Height: 1)
        : (int)(y + 40) % 5 is 0 or 1 ? new(Palette.Steel, (int)(y + 40) % 5 == 0 ? .42f : .2f, Height: 1.4f) : new(Palette.Night, .02f));

    /// <summary>Draws a keg. What is in it shines through the bung.</summary>
    static Sprite Keg(Material inside, Ramp paint) => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .45f), .30f, .37f, Oak).Cone(new(0, 0, .45f), new(0, 0, .9f), .37f, .30f, Oak);
        foreach (float z in (float[])[.14f, .76f]) m.Part().Cone(new(0, 0, z - .03f), new(0, 0, z + .03f), .35f, .35f, Iron);
        m.Part().Cone(new(0, 0, .33f), new(0, 0, .57f), .385f, .385f, new Material(paint, Lift: -.2f)).Part().Cone(new(0, 0, .89f), new(0, 0, .93f), .2f, .17f, inside);
        // a drop or a flame
        foreach (var (x, y, w, h) in ((float, float, int, int)[])[(-.02f, .53f, 1, 1), (-.02f, .5f, 3, 2), (-.02f, .44f, 5, 2), (-.02f, .38f, 3, 1)])
            m.Mark(new(x, -.42f, y), paint[5], w, h, glow: .35f);
        if (paint == Palette.Moss) m.Part(.02f).Limb(new(.18f, -.3f, .86f), new(.21f, -.34f, .62f), .04f, .03f, inside).Ball(new(.21f, -.35f, .6f), .045f, inside);
    });

    /// <summary>Draws a puddle whose bright edge shows where it begins to hurt.</summary>
    static Sprite Puddle(int seed) => Flat(52, 36, (x, y) =>
    {
        float d = Oval(x, y, 25, 17) + .5f * (Surface.Noise(x + 60, y * 1.5f + 60, 11, seed * 7 + 2) - .5f),
            bubble = Oval((x + 50) % 13 - 6, (y + 50) % 11 - 5, 2.4f, 2);
        if (d > .86f) return default;
        if (d > .76f) return new(Palette.Moss, .86f, Height: 0, Glow: .9f);
        if (bubble < 1 && Surface.Hash((int)((x + 50) / 13), (int)((y + 50) / 11), seed) > .5f) return new(Palette.Moss, bubble > .6f ? .8f : .55f, Height: 0, Glow: .7f);
        return new(Palette.Moss, .42f + .14f * Surface.Noise(x + 40, y * 2 + 40, 8, seed + 3), Height: 0, Glow: .35f);
    });

    static Sprite Beam()
    {
        var s = Surface.Paint(10, 128, Surface.Flat, (x, y) => new(Palette.Gold, .5f + .5f * (1 - Abs(x - 4.5f) / 5), Height: 0, Glow: 1));
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++) s.Colour[y * s.W + x] = s.Colour[y * s.W + x].WithAlpha(200 * (1 - Abs(x - 4.5f) / 6) * Min(1, y / 60f)); // fades upwards
        return s.PivotAt(5, 126);
    }

    /// <summary>Draws maggots: they lie still in the first picture and turn in the others.</summary>
    static void Maggots(Brush b, float t)
    {
        for (int i = 0; i < 26; i++)
        {
            float far = Sqrt(Surface.Hash(i, 1)),
                angle = Tau * Surface.Hash(i, 2),
                x = 20 * far * Cos(angle),
                y = 11 * far * Sin(angle),
                turn = Tau * Surface.Hash(i, 3) + (t == 0 ? 0 : 1.4f * Sin(Tau * t + i));
            var (dx, dy) = (2.6f * Cos(turn), 1.6f * Sin(turn));
            b.Ball(x, y - 1, 2.4f, Palette.Pale, tone: 0, 0, 0).Ball(x - dx, y - dy, 1.6f, Palette.Pale, tone: 3, 0, 0).Ball(x, y + .6f, 1.9f, Palette.Pale, tone: 3, 2, 0)
                .Ball(x + dx, y + dy, 1.4f, Palette.Pale, tone: 4, 0, 0).Dot(x + 1.5f * dx, y + 1.5f * dy, Palette.Blood, tone: 2, glow: 0);
        }
    }
}
