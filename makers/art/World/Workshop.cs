namespace Art.World;

/// <summary>Tools that the makers of all zones share: how a prop is drawn, the grain of its materials, and common parts.</summary>
public static class Workshop
{
    public const int WallHeight = 72;

    /// <summary>The height that each further piece of a wall adds.</summary>
    public const int WallPiece = 64;

    static readonly Material Bone = new(Palette.Bone, Lift: -.12f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f);

    /// <summary>Returns the grain of boards along x: seams, and veins between them.</summary>
    public static float Planks(Vector3 p)
    {
        float across = (p.Y + 9) * 5.2f + (p.Z + 9) * 3.4f, vein = Surface.Noise(p.X * 22 + 400, across * 21 + 90, 7, 3);
        return across % 1 < .14f ? -.17f : vein > .68f ? -.10f : .05f * (Surface.Hash((int)across, 4) - .5f);
    }

    /// <summary>Returns the scratches and dents of long use, on stone and metal: short, slanting, and nothing between them.</summary>
    public static float Worn(Vector3 p)
    {
        float u = (p.X + p.Y * .6f + p.Z * .5f + 20) * 9, v = (p.X * .4f - p.Y - p.Z + 20) * 26;
        return Surface.Hash((int)u, (int)v, 5) > .93f && u % 1 < .8f ? -.10f : 0;
    }

    /// <summary>Returns the grain of leaves, straw or clay: the shade of `high` where a noise is above its limit, that of `low` where it is below its limit.</summary>
    public static float Mottled(float noise, (float Limit, float Shade) high, (float Limit, float Shade) low) =>
        noise > high.Limit ? high.Shade : noise < low.Limit ? low.Shade : 0;

    /// <summary>Returns how far a point is from the middle of an oval: 1 on its edge.</summary>
    public static float Oval(float x, float y, float rx, float ry) => Sqrt(x * x / (rx * rx) + y * y / (ry * ry));
    public static float Oval(float x, float y, float cx, float cy, float rx, float ry) => Oval(x - cx, y - cy, rx, ry);

    /// <summary>Returns the distance to a point.</summary>
    /// <param name="flat">how many times as much the distance counts upwards as to the side</param>
    public static float ToPoint(float x, float y, float cx, float cy, float flat = 1) => Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy) * flat * flat);

    /// <summary>Returns the distance to the line between two points.</summary>
    public static float ToLine(float x, float y, float x1, float y1, float x2, float y2)
    {
        float dx = x2 - x1, dy = y2 - y1, t = Math.Clamp(((x - x1) * dx + (y - y1) * dy) / Max(.01f, dx * dx + dy * dy), 0, 1);
        return Sqrt((x - x1 - t * dx) * (x - x1 - t * dx) + (y - y1 - t * dy) * (y - y1 - t * dy));
    }

    /// <summary>Draws a thing, with three more pictures if a flame burns in it. Its pivot is the point 0, 0, 0 of the model; a tile is 1 long.</summary>
    /// <param name="size">of the square to draw in, in pixels, before what is empty is cut off</param>
    /// <param name="pitch">how steeply it is seen, in degrees: 0 from the front, 90 from above</param>
    public static Sprite Prop(Action<Model> build, int size = 160, float pitch = 36, float scale = 1)
    {
        var m = new Model();
        build(m);
        var s = Draw(m);
        if (m.IsBurning) s.Flames = [.. Enumerable.Range(1, 3).Select(it => Draw(m.Flicker(it)))];
        return s;

        Sprite Draw(Model it) => new Renderer(pitch, 32 * scale) { GroundShade = .08f }.Render(it, size, size, size / 2, size * 3 / 4).Trim();
    }

    /// <summary>Draws a thing that hangs on a wall, almost from the front.</summary>
    public static Sprite OnWall(Action<Model> build, int size = 128) => Prop(build, size, pitch: 8);

    /// <summary>Draws the cracks of glass that was hit: dark lines that run from one place. Hit again, a piece is out.</summary>
    public static Model Cracks(this Model m, Vector3 at, float reach, int hits)
    {
        const float Pixel = 1 / 32f;
        (float X, float Up)[] ways = [(-1, .5f), (.7f, 1), (.4f, -1), (-.7f, -.9f), (1, .1f), (-.1f, 1)];
        foreach (var (x, up) in ways.AsSpan(0, Math.Min(ways.Length, 3 * hits)))
            for (float far = 0; far < reach; far += Pixel) m.Mark(at + new Vector3(x * far, 0, up * far * 1.24f), Palette.Ink);
        return hits > 1 ? m.Mark(at + new Vector3(.35f * reach, 0, .5f * reach), Palette.Ink, 4, 4) : m;
    }

    /// <summary>Draws what covers the ground without hiding it, such as light, fog or a shadow. The pivot is its middle.</summary>
    /// <param name="colour">returns the colour of a pixel, with its strength as alpha; 0 for none</param>
    /// <param name="glow">how far it shines by itself; null if it is as light as what is under it</param>
    public static Sprite Veil(int w, int h, Func<int, int, uint> colour, float? glow = null)
    {
        var s = new Sprite(w, h, w / 2, h / 2);
        uint light = glow == null ? 0 : Sprite.PackLight(Surface.Flat, glow.Value);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
                if (colour(x, y) is > 0 and var c) s.Set(x, y, c, light);
        return s;
    }

    /// <summary>Paints what covers the ground without hiding it, such as snow or sand. The pivot is its upper left corner.</summary>
    public static Sprite Veil(int w, int h, Func<int, int, (Texel Texel, float Solid)> at)
    {
        var s = Surface.Paint(w, h, Surface.Flat, (x, y) => at(x, y).Texel);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
                if (s.Solid(x, y) && at(x, y).Solid is < 1 and var solid) s.Colour[y * w + x] = s.Colour[y * w + x].WithAlpha(255 * Math.Clamp(solid, 0, 1));
        return s;
    }

    /// <summary>Adds a shadow on the ground, for a low light from the upper left.</summary>
    /// <param name="tallest">of what is higher, no shadow is seen</param>
    public static Sprite Shadow(Sprite s, uint colour, int strength, int tallest = 999)
    {
        const float Along = .95f, Down = .34f;
        int high = s.PivotY + 1, w = s.W + (int)(high * Along) + 2, h = (int)(high * Down) + 8;
        var shadow = new Sprite(w, h, s.PivotX, 3);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
            {
                float up = (y - 3) / Down;
                if (up < -4 || up > tallest || !s.Solid((int)(x - Max(0, up) * Along), s.PivotY - (int)Max(0, up))) continue;
                shadow.Set(x, y, colour.WithAlpha(up > high * .8f ? strength / 2 : strength), Sprite.PackLight(Vector3.UnitZ, glow: 0));
            }
        return shadow.Trim();
    }

    /// <summary>Darkens the uppermost rows of what hangs from the ceiling, which is not in the picture.</summary>
    public static Sprite FadeUp(Sprite s, int rows)
    {
        for (int i = 0; i < rows * s.W; i++)
            if (s.Colour[i] >> 24 != 0) s.Colour[i] = s.Colour[i].WithAlpha((i / s.W + 1) * 255 / (rows + 1));
        foreach (var other in s.Flames) FadeUp(other, rows);
        return s;
    }

    /// <summary>Draws a candle's flame on a wick at that place, wide enough to be seen from across a room.</summary>
    public static Model Flame(this Model m, Vector3 at, float size = 1) => m.Part(.02f).Ball(at + new Vector3(0, 0, .05f * size), .068f * size, Fire)
        .Limb(at + new Vector3(0, 0, .06f * size), at + new Vector3(.01f, 0, .25f * size), .056f * size, .012f, Fire);

    /// <summary>Adds four legs: `w` and `d` are half the distances between them, `h` is their height.</summary>
    public static void Legs(Model m, float w, float d, float h, Material material, float thick = .035f)
    {
        foreach (float x in (float[])[-w, w])
            foreach (float y in (float[])[-d, d]) m.Part().Limb(new(x, y, .04f), new(x, y, h), thick, thick, material);
    }

    /// <param name="look">to which side it looks: -1 left, 1 right</param>
    public static void SkullAt(Model m, Vector3 at, float s = 1, float look = 0)
    {
        m.Part(.02f).Blob(at + new Vector3(0, 0, .11f * s), new(.12f * s, .13f * s, .11f * s), Bone)
            .Blob(at + new Vector3(look * .02f, -.06f * s, .03f * s), new(.08f * s, .07f * s, .06f * s), Bone);
        m.Mark(at + new Vector3(-.05f * s + look * .03f, -.14f * s, .1f * s), Palette.Ink, 2, 2)
            .Mark(at + new Vector3(.05f * s + look * .03f, -.14f * s, .1f * s), Palette.Ink, 2, 2);
    }
}
