namespace LanternsBelow;

/// <summary>Adds the pictures and shades that floors, walls and doors are built of.</summary>
public sealed partial class Room
{
    const int TilePixels = Config.pixelsPerUnit, PiecePixels = PieceHeight * TilePixels;

    /// <summary>Adds some tiles of the room's floor, as they look at a place in the room.</summary>
    public void AddFloorPicture(SceneObject parent, Vector2 at, int x, int y, int size = 1) =>
        AddFloorPicture(parent, at, defaultFloorSpriteMaterial.sprite, x, y, size);

    static void AddFloorPicture(SceneObject parent, Vector2 at, Sprite all, int x, int y, int size) =>
        AddPicture(parent, at, Part(all, x, y, size), Sorting.Floor);

    /// <summary>Adds the lower part of the room's wall, as it looks in a column of the room.</summary>
    public void AddWallPicture(SceneObject parent, Vector2 at, int x, int height) => AddWallPicture(parent, at, defaultWallSpriteMaterial, x, height);

    /// <param name="above">how many pieces it is above the floor: a picture that is so high goes on there, any other begins again</param>
    static void AddWallPicture(SceneObject parent, Vector2 at, Sprite all, int x, int height, int above = 0) =>
        AddPicture(parent, at, Column(all, x) with { Y = all.Y + Math.Max(0, all.Height - height - above * PiecePixels), Height = height }, Sorting.Walls);

    // The parts of the edges of walls, each where it is drawn: around a room, and around a block that stands in it. "left" is always to the left of floor.
    //
    //     far_left    far   far_right         FLOOR  near_out_right   near   near_out_left  FLOOR
    //     left       WALL       right         FLOOR           right   DARK   left           FLOOR
    //     left       FLOOR      right         FLOOR   far_out_right    far   far_out_left   FLOOR
    //     near_left   near near_right         FLOOR     arris_right   WALL   arris_left     FLOOR

    /// <summary>
    /// Adds a piece of the edge of a wall, drawn so high above its place that lamps light it as they light the wall. Pictures longer than a tile go on from
    /// piece to piece. A part for which the style has no picture is left out.
    /// </summary>
    /// <param name="cut">pixels that are left out at its lower end</param>
    public void AddEdge(SceneObject parent, string part, Vector2 at, float height = 0, int cut = 0)
    {
        if (DoorLooks.Find(conf.baseStyle.edges, part) is not { } picture) return;
        var place = parent.Position - Position + at;
        if (part is "far" or "near" or "foot") picture = Column(picture, (int)MathF.Floor(place.X));
        if (part is "left" or "right")
            picture = Row(picture, (int)MathF.Floor(place.Y)) with { Height = TilePixels - cut, Pivot = picture.Pivot with { Y = TilePixels } };
        parent.AddChild("Picture", at)
            .Add(new SpriteRenderer
            {
                Sprite = picture with { Pivot = picture.Pivot + new Vector2(0, height * TilePixels) }, SortingLayer = Sorting.Walls,
                Order = part switch { "far" or "near" or "left" or "right" => 1, "foot" => 2, _ => 3 },
            });
    }

    /// <summary>How far shades reach from a side wall (Wide) and an upper wall (Deep). They overlap, so it is darkest at the wall; none at noon.</summary>
    IEnumerable<(float Wide, float Deep)> ShadeSteps => conf.baseStyle.isNoon ? []
        : from step in Enumerable.Range(1, 6) let far = step * step / 36f select (far * 0.5625f, far * 1.125f);

    internal static void AddShade(SceneObject parent, Vector2 at, Vector2 size, float darkness, int sortingLayer = Sorting.Floor, int order = 1) =>
        parent.AddChild("Shade", at).Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = size, Colour = new(0, 0, 0, darkness), SortingLayer = sortingLayer, Order = order,
        });

    static void AddPicture(SceneObject parent, Vector2 at, Sprite sprite, int sortingLayer, int order = 0, Colour? colour = null) =>
        parent.AddChild("Picture", at)
            .Add(new SpriteRenderer
            {
                Sprite = sprite with { Pivot = new(0, sprite.Height) }, SortingLayer = sortingLayer, Order = order, Colour = colour ?? Colour.White,
            });

    /// <summary>Cuts the part for some tiles out of a picture that repeats over the whole floor.</summary>
    internal static Sprite Part(Sprite all, int x, int y, int size) =>
        Row(Column(all, x), y, size) with { Width = TilePixels * size };

    /// <summary>Cuts the part for one column out of a picture that repeats along a wall.</summary>
    static Sprite Column(Sprite all, int x) => all with { X = all.X + Wrap(x, all.Width) * TilePixels, Width = TilePixels };

    /// <summary>Cuts the part for some rows out of a picture that repeats upwards. Tiles are counted from below, pixels from above.</summary>
    static Sprite Row(Sprite all, int y, int size = 1) =>
        all with { Y = all.Y + all.Height - (Wrap(y, all.Height) + size) * TilePixels, Height = TilePixels * size };

    /// <summary>Which tile of a picture comes at that tile of the room, if the picture repeats: of 4 tiles, the second comes at 1, 5 and -3.</summary>
    static int Wrap(int tile, int pixels)
    {
        int tiles = pixels / TilePixels;
        return (tile % tiles + tiles) % tiles;
    }
}
