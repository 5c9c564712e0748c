namespace LanternsBelow;

/// <summary>
/// Draws what belongs to a lower or side door but looks different in each room: the floor that goes on behind an open one, and the edges of the wall around a
/// shut one. Upper doors have all of it in their own pictures.
/// </summary>
/// <param name="open">the child that is seen while the door is open</param>
/// <param name="shut">the children that are seen while it is closed or locked</param>
public sealed class DoorInWall(Door door, SceneObject open, params SceneObject[] shut)
{
    const float SillHeight = 11 * PixelHelper.pixelSizeOfUnit; // 11 pixels, in tiles
    const float Step = 0.25f; // the passage gets darker after each such part of a tile
    const int TilesSeen = 2; // how many tiles of floor are drawn behind an open door
    const int PassageWidth = 2; // tiles

    readonly Room room = door.props.room;
    readonly bool isBottom = door.props.orientation == DoorOrientation.Bottom; // in the lower wall; else in a side wall

    public void Fit()
    {
        if (door.props.orientation == DoorOrientation.Top) return;
        var style = room.conf.baseStyle;
        bool isGateInFence = room.conf.surroundWithFloor; // the land goes on behind it
        bool leadsToPassage = !isGateInFence && !style.isOpenAir;
        bool isBrightBehind = isGateInFence || style.isNoon;
        AddFloor();
        if (!isGateInFence)
            foreach (var look in shut) AddEdges(look);
        if (isBrightBehind)
        {
            foreach (var look in (SceneObject[])[open, .. shut]) AddHeaps(look);
            return;
        }
        AddDark(darkest: leadsToPassage ? 1 : 0.8f); // the night under the open sky is less dark than a passage
        if (isBottom) room.AddEdge(open, "sill", new(0, -SillHeight));
        else if (leadsToPassage) AddWallOfPassage();
    }

    int Length => isBottom ? Door.Width : Door.Height; // the tiles of wall that the door takes

    /// <summary>A place outside the room, seen from the door. Side doors are drawn for the left wall; in the right one they are mirrored.</summary>
    /// <param name="far">tiles from the wall</param>
    /// <param name="along">tiles along the wall</param>
    Vector2 Outside(float far, float along) => isBottom ? new(along, -far) : new(-far, along);

    void AddFloor()
    {
        var at = door.props.localPosition;
        for (int far = 1; far <= TilesSeen; far++)
            for (int along = 0; along < PassageWidth; along++)
            {
                RoomCoord tile = isBottom ? new(at.x + along, -far) : new(-far, at.y + along);
                room.AddFloorPicture(open, Outside(far, along), tile.x, tile.y);
            }
    }

    /// <summary>Adds the edge of the wall, which the door has replaced.</summary>
    void AddEdges(SceneObject look)
    {
        for (int along = 0; along < Length; along++) room.AddEdge(look, isBottom ? "near" : "left", Outside(Room.EdgeWidth, along));
    }

    /// <summary>Ends the heaps of sand along the wall on both sides of the door, in styles that have them.</summary>
    void AddHeaps(SceneObject look)
    {
        room.AddEdge(look, "heap", Outside(0, along: 0));
        room.AddEdge(look, "heap", Outside(0, along: Length));
    }

    /// <summary>Darkens the floor behind the door, more with each step.</summary>
    void AddDark(float darkest)
    {
        Vector2 size = isBottom ? new(PassageWidth, Step) : new(Step, PassageWidth);
        for (float far = 0; far < TilesSeen; far += Step)
            Room.AddShade(open, Outside(far + Step, 0), size, Math.Min(darkest, far * 0.5f), Sorting.Floor, order: 2);
    }

    /// <summary>Adds the wall that is seen above the floor of a passage behind a side door. It gets darker in the same steps.</summary>
    void AddWallOfPassage()
    {
        const int Pixels = 40; // its height
        const float Tiles = Pixels * PixelHelper.pixelSizeOfUnit;
        for (int far = 1; far <= TilesSeen; far++) room.AddWallPicture(open, new(-far, DoorLooks.PassageHeight), -far, Pixels);
        for (float far = 0; far < TilesSeen; far += Step)
            Room.AddShade(open, new(-far - Step, DoorLooks.PassageHeight), new(Step, Tiles), Math.Min(1, 0.15f + far * 0.6f), Sorting.Walls, order: 2);
    }
}
