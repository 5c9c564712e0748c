namespace LanternsBelow;

/// <summary>Builds walls that are, under the open sky, what stands there: a row of houses, or hills.</summary>
public partial class Room
{
    /// <summary>How many tiles the skyline goes on beyond the room, and over how many of them it fades.</summary>
    const int TilesBeyond = 6, TilesOfDusk = 3;

    /// <summary>Adds a piece of the skyline: its foot on the floor, what is seen over it, and what comes beside it.</summary>
    void AddSkyline(SceneObject piece, Sprite look, int x, int y)
    {
        AddEdge(piece, "foot", default);
        if (y < conf.area.height && DoorLooks.Find(conf.baseStyle.edges, "row") is { } row) look = row; // a further row stands behind it
        int height = look.Height - PiecePixels - EdgePixels;
        // another floor lies there
        if (Enumerable.Range(1, look.Height / TilePixels + 1).Any(up => conf.area.IsFloor(x, y + up))) AddEdge(wallsContainer, "far", new(x, y), WallTop);
        else if (height > 0) AddPicture(wallsContainer, new(x, y + WallTop), Column(look, x) with { Height = height }, Sorting.Walls);
        foreach (int beside in (int[])[-1, 1])
            if (conf.area.IsFloor(x + beside, y)) // the floor goes on beside it
            {
                // of many steps, every other one ends in a slope
                if (conf.area.IsFloor(x + beside, y + 1) || x % 2 == 0)
                    AddEdge(wallsContainer, beside < 0 ? "end_left" : "end_right", new(beside < 0 ? x : x + 1, y));
            }
            else if (!conf.area.IsFloor(x + beside, y - 1)) GoOn(look, x, y, beside);
    }

    void GoOn(Sprite look, int x, int y, int beside)
    {
        for (int next = x + beside; !conf.area.IsFloor(next, y) && !conf.area.IsFloor(next, y + 1); next += beside)
        {
            int tilesLeft = TilesBeyond - Math.Max(-next, next + 1 - conf.area.width);
            if (tilesLeft < 0) return;
            AddPicture(wallsContainer, new(next, y), Column(look, next), Sorting.Walls, -1 - y,
                Colour.White with { A = conf.baseStyle.isNoon ? 1 : Math.Min(1, (tilesLeft + 1f) / TilesOfDusk) });
            AddEdge(wallsContainer, "foot", new(next, y));
        }
    }
}
