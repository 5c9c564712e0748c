namespace Art.World;

/// <summary>The desert at noon: rippled ground, dunes around it and a white sky beyond. All of it repeats only after sixteen tiles.</summary>
public static class Sands
{
    public static readonly Sheet Sheet = new("desert",
        () => [.. All(), .. Afar.All(), .. Tomb.All(), .. BaseCamp.All(), .. SandThings.All(), .. TombThings.All(), .. DesertFinds.All(), .. DesertWonders.All()]);
    static readonly Material Pole = new(Palette.Leather, Lift: .08f), Cloth = new(Palette.Canvas, Lift: .06f), Ochre = new(Palette.Ochre, Lift: .04f);

    /// <summary>Draws a gate: two poles and a line of pennants, or a sheet.</summary>
    static void Gate(Model m, bool open)
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(new(side * .96f, 0, 0), new(side * .90f, 0, 2.34f), .085f, .065f, Pole);
            for (int i = 0; i < 4; i++) m.Part().Cone(new(side * .945f, 0, .5f + i * .10f), new(side * .945f, 0, .56f + i * .10f), .105f, .105f, Ochre);
            m.Part().Limb(new(side * .90f, 0, 2.2f), new(side * 1.5f, -.1f, 0), .018f, .018f, Ochre);
            if (open)
                m.Part(.03f).Limb(new(side * .78f, -.02f, 2.06f), new(side * .82f, -.02f, 1.1f), .13f, .05f, Cloth)
                    .Limb(new(side * .82f, -.02f, 1.1f), new(side * .80f, -.02f, .1f), .05f, .10f, Cloth).Part().Ball(new(side * .82f, -.08f, 1.1f), .065f, Ochre);
        }
        if (!open)
        {
            for (int i = 0; i < 4; i++)
                m.Part(.02f).Limb(new(-.60f + i * .40f, .02f * (i % 2), 2.02f), new(-.60f + i * .40f, .02f * (i % 2), .10f), .215f, .205f,
                    new Material(Palette.Canvas, Lift: i % 2 == 0 ? .08f : 0));
            m.Part().Cone(new(0, -.24f, 1.12f), new(0, -.27f, 1.12f), .36f, .36f, Ochre).Part().Cone(new(0, -.27f, 1.12f), new(0, -.29f, 1.12f), .22f, .22f, Cloth);
        }
        m.Part().Limb(new(-1.06f, 0, 2.16f), new(1.06f, 0, 2.20f), .055f, .055f, Pole);
        for (int i = 0; i < 7; i++)
            m.Part().SkinWorld(new(-.86f + i * .26f, -.08f, 2.16f), new(-.64f + i * .26f, -.08f, 2.16f), new(-.75f + i * .26f, -.10f, 1.86f),
                i % 2 == 0 ? Ochre : new Material(Palette.Blood, Lift: .10f), thick: .02f);
    }

    /// <summary>Draws a gap in a dune: two poles, and a rope with pennants.</summary>
    static void Gap(Model m, bool isSide, bool open)
    {
        foreach (float end in (float[])[0, 1])
        {
            Vector3 foot = Gates.Across(isSide, end, 0), top = Gates.Across(isSide, end, .92f);
            m.Part().Limb(foot, top, .075f, .06f, Pole).Part().Cone(top - new Vector3(0, 0, .16f), top - new Vector3(0, 0, .02f), .095f, .095f, Ochre);
            m.Part().SkinWorld(top, top - new Vector3(0, 0, .24f), top + new Vector3(.36f, -.04f, -.10f), new Material(Palette.Blood, Lift: .10f), thick: .02f);
            for (int i = 0; i < 3; i++) m.Part(.04f).Blob(foot + new Vector3(-.14f + .14f * i, -.05f - .03f * (i % 2), .05f), new(.10f, .08f, .07f), Cloth); // wedged with stones
        }
        if (open) return;
        Vector3 Rope(float t) => Gates.Across(isSide, t, .74f - .9f * t * (1 - t));
        for (int i = 0; i < 8; i++)
        {
            m.Part().Limb(Rope(i / 8f), Rope((i + 1) / 8f), .024f, .024f, Ochre);
            if (i is 0 or 7) continue;
            var at = Rope((i + .5f) / 8);
            var end = isSide ? new Vector3(.30f, .08f, -.05f) : new(.06f, -.06f, -.26f);
            m.Part().SkinWorld(Rope((i + .1f) / 8), Rope((i + .9f) / 8), at + end, i % 2 == 0 ? Cloth : new Material(Palette.Blood, Lift: .10f), thick: .02f);
        }
    }

    /// <summary>The floor's colour: cooler than the dunes around, and dark enough for people to be seen on it.</summary>
    static readonly Ramp Floor = Palette.Sand.Under(Palette.Midnight, part: .11f);

    const int Size = 512;

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Doors.Theme("sands", Gate, Gap),
        ("floor_sand", Surface.Paint(Size, Size, Surface.Flat, (x, y) => Ground(Wrap(x), Wrap(y)))),
        ("floor_beyond", Surface.Paint(Size, Size, Surface.Flat, (x, y) => Beyond(Wrap(x), Wrap(y)))),
        ("wall_dunes", Surface.Paint(Size, Workshop.WallHeight, Surface.Upright, (x, y) => Dunes(Wrap(x), y))),
        ("sands_foot", Surface.Paint(Size, Foot, Surface.Flat, (x, y) => Dunes(Wrap(x), y + Workshop.WallHeight))),
        ("sky", Surface.Paint(Size, 96, Surface.Flat, (x, y) => Sky(Wrap(x), y))),
        ("sands_end_left", One(new(3, 44, 70, 58, -10))), ("sands_end_right", One(new(5, 74, 42, 62, 12))),
        ("sands_heap", One(new(9, 21, 19, 17, 5, 8))),
        ("sand_streak", Veil(9, 1, (x, _) => (new(Palette.Sand, 1), x < 3 ? .25f : .5f))), ("sands_near_left", One(new(7, 52, 56, 30, 12), 13, 10)),
        ("sands_near_right", One(new(8, 60, 50, 34, -9), 3, 10)),
        ("sands_left", Veil(48, Size, (x, y) => Bank(31 - x, y, inner: -1, outer: .5f)).PivotAt(16, Size)),
        ("sands_right", Veil(48, Size, (x, y) => Bank(x - 16, y + 200, inner: 1, outer: -.7f)).PivotAt(16, Size)),
        ("sands_near", Veil(Size, 48, (x, y) => Bank(y - 16, x + 90, inner: .7f, outer: -1)).PivotAt(0, 32)),
    ];

    static int Wrap(int v) => (v % Size + Size) % Size;

    static float Wave(float x, int times, float shift = 0) => Sin(x * 2 * PI * times / Size + shift);

    /// <summary>Paints the sand: long waves, and ripples in the hollows between them.</summary>
    static Texel Ground(int x, int y)
    {
        float bend = 17 * Wave(x, 2, 1) + 8 * Wave(x, 3, 2 + Wave(y, 1)) + 10 * Wave(y, 2) + 3 * Wave(x, 7, Wave(y, 2));
        float line = (y + x * .25f + bend + Size) / 64,
            part = line % 1,
            mask = Surface.Drift(x, y, 128, 3, Size),
            calm = Surface.Drift(x, y, 64, 8, Size);
        float shade = .71f;
        if (mask > .46f) // the crest of a wave, and the sunny side below it
        {
            float wide = (mask - .46f) * .9f;
            if (part < wide) shade = .79f;
            else if (part > 1 - Min(.06f, wide * .25f)) shade = .63f;
        }
        float ripple = (y + x * .25f + bend + 2.4f * Wave(x, 23, Wave(y, 3) * 2) + Size) / 8 % 1;
        if (calm > .52f && part is > .34f and < .92f && ripple < (calm > .64f ? .30f : .16f)) shade -= .08f;
        if (Surface.Hash(x / 2, y, 9) > .9993f) return new(Floor, .48f);
        return new(Floor, shade);
    }

    /// <summary>Paints the sand around the hollows in which rooms lie. It is darker, so that their edges can be seen from afar.</summary>
    static Texel Beyond(int x, int y)
    {
        float lit = Ground(x, y).Shade, stones = Surface.Drift(x, y, 64, 21, Size) + .3f * Surface.Drift(x, y, 16, 22, Size);
        int cx = x / 8, cy = y / 8; // at most one pebble in eight pixels, anywhere in them
        float left = x - 8 * cx - 5 * Surface.Hash(cx, cy, 7), down = y - 8 * cy - 6 * Surface.Hash(cx, cy, 8);
        bool isPebble = left is >= 0 and < 2.5f && down is >= 0 and < 1.5f && Surface.Hash(cx, cy, 9) < (stones - .55f) * 2.2f;
        return isPebble ? new(Palette.Sand, .38f, Height: 1) : new(Palette.Sand, lit switch { > .74f => .50f, < .66f => .40f, _ => .46f });
    }

    /// <summary>The pixels by which the feet of the dunes come forward.</summary>
    const int Foot = 26;

    readonly record struct Dune(float At, float Left, float Right, float High, float Swing, float Foot = 13);

    /// <summary>The dunes of the wall: first those far away, then those before them.</summary>
    static readonly Dune[] Far =
    [
        new(70, 130, 96, 68, 30, 0), new(238, 110, 120, 58, -26, 0), new(404, 140, 90, 70, 34, 0),
        new(150, 120, 70, 42, 20, 4), new(322, 90, 110, 46, -20, 16), new(486, 96, 84, 38, 22, 5),
        new(14, 80, 96, 27, 16, 21), new(214, 96, 66, 24, 14, 11), new(392, 84, 74, 26, 13, 24),
    ];

    /// <summary>Paints a row of dunes, and a lower one before it.</summary>
    static Texel Dunes(int x, int y)
    {
        Texel seen = default;
        float up = Workshop.WallHeight - y;
        foreach (var it in Far)
            // the air is white with heat
            if (At(it, (x - it.At + Size * 1.5f) % Size - Size / 2f, up) is { Ramp: not null } dune) seen = it.High > 50 ? dune with { Shade = dune.Shade * .72f + .25f } : dune;
        return seen.Ramp == null && up is > 0 and < 18 ? new(Palette.Sand, .70f) : seen;
    }

    /// <summary>Paints one dune: one side lies in the sun and one in the shade, and the edge between them winds down from the peak.</summary>
    static Texel At(in Dune it, float u, float up)
    {
        float side = u < 0 ? -u / it.Left : u / it.Right;
        if (side >= 1) return default;
        float outline = it.High * (u < 0 ? .5f + .5f * Cos(PI * side) : (1 - side) * (1 - .2f * Sin(side * PI)));
        if (up > outline || up < -it.Foot * (1 - side * side)) return default;
        float fall = 1 - up / it.High, ridge = it.Swing * Sin(fall * 2.9f) + 5 * fall;
        if (u > ridge) // trickling sand
        {
            bool runs = Surface.Hash((int)(u - fall * 9 + 900) / 2, (int)it.At, 4) > .86f && fall > .2f + .3f * Surface.Hash((int)(u - fall * 9 + 900) / 2, (int)it.At, 5);
            return new(Palette.Sand, .48f + (runs ? .08f : 0));
        }
        if (up > outline - 1.3f || u > ridge - 2.2f + fall) return new(Palette.Sand, .96f);
        if (up < 1.2f - it.Foot * (1 - side * side) && up < 0) return new(Palette.Sand, .63f);
        float ripple = (up + u * .35f + 3 * Sin(u * .11f) + 900) % 8;
        return new(Palette.Sand, up < 2 + 3 * Sin(u * .13f) ? .71f : ripple < 1.1f && side < .8f && fall > .25f ? .71f : .80f, Height: 1);
    }

    /// <summary>Draws the end of a row of dunes, or a corner of a hollow.</summary>
    static Sprite One(Dune it, int left = 0, int up = 0)
    {
        int w = (int)(it.Left + it.Right), h = (int)it.High + 2;
        return Surface.Paint(w, h + Foot, Surface.Upright, (x, y) => At(it, x - it.Left + .5f, h - y - .5f)).PivotAt((int)it.Left - left, h - up);
    }

    /// <summary>Paints the horizon beyond the dunes: more of them, three pyramids, and a white sky.</summary>
    static Texel Sky(int x, int y)
    {
        float up = 96 - y;
        foreach (var (at, half, high) in ((int, float, float)[])[(150, 34, 50), (196, 20, 36), (420, 26, 42)])
        {
            float u = x - at, line = high - Abs(u) * high / half;
            if (up < line) return new(Palette.Sand, u > line * .16f ? .70f : .84f);
        }
        float far = 20 + 5 * Wave(x, 3, 1) + 4 * Wave(x, 7);
        // a pair of eyes
        if (up is > 70 and < 74 && (int)(Abs(x - 300) * .6f) == (int)(74 - up) || up is > 76 and < 79 && (int)(Abs(x - 330) * .6f) == (int)(79 - up))
            return new(Palette.Sand, .40f);
        if (up < far) return new(Palette.Sand, Wave(x - (int)(far - up) * 2, 7, 1.2f) > .1f ? .76f : .84f);
        return new(up > 84 + 3 * Wave(x, 2) ? Palette.Frost : Palette.Sand, up > 84 + 3 * Wave(x, 2) ? .86f : up > 62 + 4 * Wave(x, 3) ? .92f : 1);
    }

    /// <summary>Paints the rim of the hollow, seen from above: a slope into it, a sharp crest, and a slope away from it, each in the sun (1) or in the shade (-1).</summary>
    static (Texel, float) Bank(int out_, int along, float inner, float outer)
    {
        float far = out_ - 3.2f * Wave(along, 4) - 2 * Wave(along, 9, 1) - 1.4f * Wave(along, 17, 2),
            wide = 10 + 3 * Wave(along, 5, 2);
        if (far < -wide) return default;
        if (far < -1) return (new(Palette.Sand, inner > 0 ? .95f : .20f), inner > 0 ? .55f * inner : far < -wide * .55f ? .22f : .40f);
        if (far < 1.5f) return (new(Palette.Sand, .97f), 1);
        if (far < 5 + wide * .3f) return (new(Palette.Sand, outer > 0 ? .80f : .60f), 1);
        return far > 8 + wide * .8f ? default : (new(Palette.Sand, outer > 0 ? .76f : .20f), .24f);
    }
}
