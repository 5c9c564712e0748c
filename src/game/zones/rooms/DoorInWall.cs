namespace LanternsBelow;

/// <summary>Fits a door into its room: the room's floor goes on beyond an open one, its wall around a shut one. The wall itself hides a secret one.</summary>
public sealed class DoorInWall(Door door, SceneObject open, params SceneObject[] shut)
{
    const float SillHeight = 11 * PixelHelper.pixelSizeOfUnit; // 11 pixels, in tiles
    const float Step = 0.25f; // tiles after which it is darker
    const int TilesSeen = 2; // tiles of floor beyond an open door

    readonly Room room = door.props.room;
    readonly bool isBottom = door.props.orientation == DoorOrientation.Bottom;

    public void Fit()
    {
        if (door.props.orientation == DoorOrientation.Top) return; // its pictures show the passage and the wall around it
        var style = room.conf.baseStyle;
        bool isFence = room.conf.surroundWithFloor; // the door is a gate in it, and the land goes on behind
        bool isPassage = !isFence && !style.isOpenAir; // a dark passage begins behind the door
        AddFloor();
        if (!isFence)
            foreach (var look in shut) AddEdges(look);
        if (isFence || style.isNoon) // it is bright behind the door
        {
            foreach (var look in (SceneObject[])[open, .. shut]) AddHeaps(look);
            return;
        }
        AddDark(isPassage ? 1 : 0.8f); // as dark as the surroundings
        if (isBottom) room.AddEdge(open, "sill", new(0, -SillHeight));
        else if (isPassage) AddWallOfPassage();
    }

    /// <summary>A place outside the room: so far from the wall, and so far along it. Side doors are drawn for the left wall.</summary>
    Vector2 Outside(float far, float along) => isBottom ? new(along, -far) : new(-far, along);

    void AddFloor()
    {
        var at = door.props.localPosition;
        for (int far = 1; far <= TilesSeen; far++)
            for (int i = 0; i < 2; i++)
                room.AddFloorPicture(open, Outside(far, i), isBottom ? at.x + i : -far, isBottom ? -far : at.y + i);
    }

    void AddEdges(SceneObject look)
    {
        for (int i = 0; i < (isBottom ? Door.Width : Door.Height); i++) room.AddEdge(look, isBottom ? "near" : "left", Outside(Room.EdgeWidth, i));
    }

    /// <summary>Ends the heaps of sand along the wall on both sides of the gap, in styles that have them.</summary>
    void AddHeaps(SceneObject look)
    {
        foreach (int end in (int[])[0, isBottom ? Door.Width : Door.Height]) room.AddEdge(look, "heap", Outside(0, end));
    }

    /// <summary>Darkens the way into the passage, step by step.</summary>
    void AddDark(float darkest)
    {
        for (float far = 0; far < TilesSeen; far += Step)
            Room.AddShade(open, Outside(far + Step, 0), isBottom ? new(2, Step) : new(Step, 2), Math.Min(darkest, far * 0.5f), Sorting.Floor, order: 2);
    }

    void AddWallOfPassage()
    {
        for (int far = 1; far <= TilesSeen; far++) room.AddWallPicture(open, new(-far, DoorLooks.PassageHeight), -far, 40);
        for (float far = 0; far < TilesSeen; far += Step)
            Room.AddShade(open, new(-far - Step, DoorLooks.PassageHeight), new(Step, 1.25f), Math.Min(1, 0.15f + far * 0.6f), Sorting.Walls, order: 2);
    }
}
