namespace Art.World;

/// <summary>
/// Edges of floors: the tops of the walls around them, and what is laid along their feet. Their pivot is the lower left corner of the half tile that a wall takes. What is longer
/// than a tile goes on from piece to piece.
/// </summary>
public static class Edges
{
    /// <summary>The width of a wall's top, before it is lost in the dark; and of the part of a floor that a rim takes.</summary>
    public const int TopWidth = 16;
    const int Half = 16;

    /// <summary>Stands for a corner where a place along a wall is asked: four pixels into a block, of any size.</summary>
    public const int Corner = 4;

    /// <summary>Draws the tops of walls, seen from above: a moulding that catches the light of the room, then a coping laid in blocks. Corners have a block of their own.</summary>
    public static IEnumerable<(string, Sprite)> Tops(string theme, Ramp ramp, int block, float rough) => Tops(theme, ramp, (far, along) => far switch
    {
        < 0 => new(ramp, .5f),
        0 => new(ramp, along % block == 0 ? .42f : .66f),
        1 => new(ramp, .42f),
        2 => new(ramp, .16f),
        >= TopWidth - 1 => new(Palette.Night, .04f),
        >= TopWidth - 3 => new(ramp, .16f),
        _ => new(ramp, along % block == 0 ? .18f : .36f + rough * (Block(along, block) - .4f) * 2 + (along % block == 1 || far == 3 ? .08f : 0) - (far > 9 ? .07f : 0)),
    });

    /// <summary>Returns the number of a block of a coping, in 0..1; corners have their own.</summary>
    public static float Block(int along, int block) => along == Corner ? .9f : Surface.Hash(along / block % (32 / block), 3, block);

    /// <summary>Draws the tops of walls of another kind.</summary>
    /// <param name="ramp">of the sill between the posts of an open door</param>
    /// <param name="at">how far it is from the floor, and how far along the wall: at a corner, always `Corner`</param>
    public static IEnumerable<(string, Sprite)> Tops(string theme, Ramp ramp, Func<int, int, Texel> at)
    {
        return
        [
            ($"{theme}_far", Top(32, TopWidth, (x, y) => TopWidth - 1 - y, (x, y) => x)), ($"{theme}_near", Top(32, TopWidth, (x, y) => y, (x, y) => x)),
            ($"{theme}_left", Top(TopWidth, 32, (x, y) => TopWidth - 1 - x, (x, y) => y)), ($"{theme}_right", Top(TopWidth, 32, (x, y) => x, (x, y) => y)),
            ($"{theme}_near_left", Angle((x, y) => Math.Max(TopWidth - 1 - x, y))), ($"{theme}_near_right", Angle((x, y) => Math.Max(x, y))),
            ($"{theme}_near_out_left", Angle((x, y) => Math.Min(TopWidth - 1 - x, y))), ($"{theme}_near_out_right", Angle((x, y) => Math.Min(x, y))),
            ($"{theme}_far_out_left", Angle((x, y) => Math.Min(TopWidth - 1 - x, TopWidth - 1 - y))), ($"{theme}_far_out_right", Angle((x, y) => Math.Min(x, TopWidth - 1 - y))),
            ($"{theme}_arris_left", Top(3, 72, (x, y) => 2 - x, (x, y) => Corner)), ($"{theme}_arris_right", Top(3, 72, (x, y) => x, (x, y) => Corner)),
            ($"{theme}_sill", Sill()),
            ($"{theme}_far_left", Angle((x, y) => Math.Max(TopWidth - 1 - x, TopWidth - 1 - y))), ($"{theme}_far_right", Angle((x, y) => Math.Max(x, TopWidth - 1 - y))),
        ];

        Sprite Top(int w, int h, Func<int, int, int> far, Func<int, int, int> along) => Surface.Paint(w, h, Surface.Flat, (x, y) => at(far(x, y), along(x, y) + 1024))
            .PivotAt(0, h);
        Sprite Angle(Func<int, int, int> far) => Surface.Paint(TopWidth, TopWidth, Surface.Flat, (x, y) => at(far(x, y), Corner)).PivotAt(0, TopWidth);

        // what one steps on between the posts of an open door, hollow in the middle
        Sprite Sill() => Surface.Paint(64, 11, Surface.Flat, (x, y) => y switch
        {
            < 0 or > 10 => default,
            0 => new(ramp, .74f, Height: 1),
            9 or 10 => new(ramp, .18f),
            _ => new(ramp, (Math.Abs(x - 32) < 17 ? .50f : .58f) - (y > 5 ? .08f : 0), Height: 1),
        }).PivotAt(0, 11);
    }

    /// <summary>
    /// Draws what runs along all walls of a floor, in quarters of a tile: each is named after its corner (sw, se, nw, ne) and after where the wall is: beside it (v),
    /// above or below it (h), on both sides (in), or only beyond the corner (out).
    /// </summary>
    public static IEnumerable<(string, Sprite)> Rims(string name, Func<int, int, Texel> at) =>
        from corner in (string[])["sw", "se", "nw", "ne"]
        from wall in (string[])["v", "h", "in", "out"]
        select ($"{name}_{corner}_{wall}", Surface.Paint(Half, Half, Surface.Flat, (x, y) =>
        {
            int dx = corner[1] == 'w' ? x : Half - 1 - x, dy = corner[0] == 'n' ? y : Half - 1 - y;
            return wall switch
            {
                "v" => at(dx, y + 64),
                "h" => at(dy, x + 64),
                "in" => at(Math.Min(dx, dy), dx < dy ? y + 64 : x + 64),
                _ => at(Math.Max(dx, dy), dx > dy ? y + 64 : x + 64)
            };
        }));

    /// <summary>Paints two dark fillets and a light one between them, as joiners end a good floor.</summary>
    public static Texel Inlaid(int far, int along) => far switch
    {
        <= 2 => new(Palette.Wood, far == 2 || along % 16 == 0 ? .20f : .30f, Height: 0),
        <= 5 => new(Palette.Leather, far == 4 && along % 8 < 4 ? .26f : .42f, Height: .4f),
        6 => new(Palette.Wood, .18f),
        _ => default,
    };

    /// <summary>Paints a course of long stones, and the gutter before it.</summary>
    public static Texel Kerb(int far, int along) => far switch
    {
        <= 4 => new(Palette.Stone, along % 16 == 0 ? .16f : far == 4 ? .46f : .36f, along % 16 == 0 ? .2f : .6f),
        <= 6 => new(Palette.Night, .10f),
        7 => new(Palette.Stone, .24f),
        _ => default,
    };
}
