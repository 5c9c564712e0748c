namespace LanternsBelow;

/// <summary>Adds the pictures and shades that floors, walls and doors are built of.</summary>
public sealed partial class Room
{
    const int TilePixels = Config.pixelsPerUnit; // the width and height of a tile in pixels
    const int PiecePixels = PieceHeight * TilePixels; // the height of a piece of wall in pixels

    /// <summary>Adds a square of the room's floor. Its picture is larger than a tile, so the part is taken that belongs to tile (x, y) of the room.</summary>
    /// <param name="at">where it is drawn, seen from the parent</param>
    /// <param name="size">the side of the square in tiles</param>
    public void AddFloorPicture(SceneObject parent, Vector2 at, int x, int y, int size = 1) =>
        AddFloorPicture(parent, at, defaultFloorSpriteMaterial.sprite, x, y, size);

    static void AddFloorPicture(SceneObject parent, Vector2 at, Sprite floor, int x, int y, int size) =>
        AddPicture(parent, at, Part(floor, x, y, size), Sorting.Floor);

    /// <summary>Adds the lower part of the room's wall, one tile wide: of its picture, the part that belongs to column x of the room.</summary>
    /// <param name="height">in pixels</param>
    public void AddWallPicture(SceneObject parent, Vector2 at, int x, int height) => AddWallPicture(parent, at, defaultWallSpriteMaterial, x, height);

    /// <param name="above">how many pieces of wall are below this one: a picture that is high enough goes on, any other begins again</param>
    static void AddWallPicture(SceneObject parent, Vector2 at, Sprite wall, int x, int height, int above = 0)
    {
        int pixelsAboveIt = Math.Max(0, wall.Height - height - above * PiecePixels); // of the picture
        AddPicture(parent, at, Column(wall, x) with { Y = wall.Y + pixelsAboveIt, Height = height }, Sorting.Walls);
    }

    // The parts of the edges of walls, each where it is drawn: around a room, and around a block that stands in it. "left" is always to the left of floor.
    //
    //     far_left    far   far_right         FLOOR  near_out_right   near   near_out_left  FLOOR
    //     left       WALL       right         FLOOR           right   DARK   left           FLOOR
    //     left       FLOOR      right         FLOOR   far_out_right    far   far_out_left   FLOOR
    //     near_left   near near_right         FLOOR     arris_right   WALL   arris_left     FLOOR

    /// <summary>Adds a piece of the edge of a wall. A part for which the style has no picture is left out.</summary>
    /// <param name="part">its name in the drawing above, or another one that the style has</param>
    /// <param name="height">tiles by which it is drawn above its place: the place stays at the foot of the wall, so that lamps light both alike</param>
    /// <param name="cut">pixels that are left out at its lower end</param>
    public void AddEdge(SceneObject parent, string part, Vector2 at, float height = 0, int cut = 0)
    {
        if (DoorLooks.Find(conf.baseStyle.edges, part) is not { } picture) return;
        // some pictures are longer than a tile, and go on from one piece to the next
        var placeInRoom = parent.Position - Position + at;
        if (part is "far" or "near" or "foot") picture = Column(picture, (int)MathF.Floor(placeInRoom.X));
        if (part is "left" or "right")
            picture = Row(picture, (int)MathF.Floor(placeInRoom.Y)) with { Height = TilePixels - cut, Pivot = picture.Pivot with { Y = TilePixels } };
        int order = part switch // corners and ends cover the straight pieces
        {
            "far" or "near" or "left" or "right" => 1,
            "foot" => 2,
            _ => 3,
        };
        picture = picture with { Pivot = picture.Pivot + new Vector2(0, height * TilePixels) };
        parent.AddChild("Picture", at).Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Walls, Order = order });
    }

    /// <summary>
    /// The shade along walls is made of several that lie over each other, so that it is darkest at the wall. This is how many tiles each of them reaches from a
    /// side wall (Wide) and from an upper wall (Deep). At noon there are none.
    /// </summary>
    IEnumerable<(float Wide, float Deep)> ShadeSteps
    {
        get
        {
            const int Steps = 6;
            if (conf.baseStyle.isNoon) yield break;
            for (int step = 1; step <= Steps; step++)
            {
                float part = step * step / (float)(Steps * Steps);
                yield return (part * 0.5625f, part * 1.125f);
            }
        }
    }

    /// <param name="darkness">how much light it takes, from 0 to 1</param>
    internal static void AddShade(SceneObject parent, Vector2 at, Vector2 size, float darkness, int sortingLayer = Sorting.Floor, int order = 1) =>
        parent.AddChild("Shade", at).Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = size, Colour = new(0, 0, 0, darkness), SortingLayer = sortingLayer, Order = order,
        });

    /// <param name="at">the place of its lower left corner</param>
    static void AddPicture(SceneObject parent, Vector2 at, Sprite sprite, int sortingLayer, int order = 0, Colour? colour = null)
    {
        var fromLowerLeft = sprite with { Pivot = new(0, sprite.Height) };
        parent.AddChild("Picture", at)
            .Add(new SpriteRenderer { Sprite = fromLowerLeft, SortingLayer = sortingLayer, Order = order, Colour = colour ?? Colour.White });
    }

    /// <summary>Cuts a square of tiles out of a picture that repeats over the whole floor: what comes at tile (x, y) of the room.</summary>
    internal static Sprite Part(Sprite picture, int x, int y, int size) =>
        Row(Column(picture, x), y, size) with { Width = TilePixels * size };

    /// <summary>Cuts one column of tiles out of a picture that repeats along a wall: what comes at column x of the room.</summary>
    static Sprite Column(Sprite picture, int x) => picture with { X = picture.X + Wrap(x, picture.Width) * TilePixels, Width = TilePixels };

    /// <summary>Cuts some rows of tiles out of a picture that repeats upwards. Tiles are counted from below, pixels from above.</summary>
    static Sprite Row(Sprite picture, int y, int size = 1)
    {
        int top = Wrap(y, picture.Height) + size; // the upper end of the part, in tiles from the lower end of the picture
        return picture with { Y = picture.Y + picture.Height - top * TilePixels, Height = TilePixels * size };
    }

    /// <summary>Which tile of a picture comes at that tile of the room, if the picture repeats: of 4 tiles, the second comes at 1, 5 and -3.</summary>
    /// <param name="pixels">the length of the picture</param>
    static int Wrap(int tile, int pixels)
    {
        int tiles = pixels / TilePixels;
        return (tile % tiles + tiles) % tiles;
    }
}
