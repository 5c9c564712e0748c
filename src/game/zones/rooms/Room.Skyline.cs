namespace LanternsBelow;

/// <summary>Builds the walls of rooms under the open sky: each is a row of houses, or hills, and as high as its picture.</summary>
public sealed partial class Room
{
    const int TilesBeyond = 6; // how many tiles the skyline goes on beyond the room
    const int TilesOfDusk = 3; // over so many of them it fades

    /// <summary>Adds the houses or hills above a piece of wall.</summary>
    void AddSkyline(SceneObject piece, Sprite look, int x, int y)
    {
        AddEdge(piece, "foot", default);
        bool isFurthest = y == conf.area.height; // no other row of houses or hills stands behind it
        if (!isFurthest && DoorLooks.Find(conf.baseStyle.edges, "row") is { } nearerRow) look = nearerRow; // lower, so that the rows behind are seen
        bool wouldHideFloor = Enumerable.Range(1, look.Height / TilePixels + 1).Any(up => conf.area.IsFloor(x, y + up));
        int heightAbove = look.Height - PiecePixels - EdgePixels; // the lower part of the picture is drawn already, as with any wall
        if (wouldHideFloor) AddEdge(wallsContainer, "far", new(x, y), WallTop);
        else if (heightAbove > 0) AddPicture(wallsContainer, new(x, y + WallTop), Column(look, x) with { Height = heightAbove }, Sorting.Walls);
        // Three walls before which lies floor: the middle one ends where the left one stands further back, and goes on behind the right one
        //     ==
        //     ..==
        //     ....==
        foreach (int beside in (int[])[-1, 1])
        {
            if (conf.area.IsFloor(x + beside, y))
            {
                bool isStep = !conf.area.IsFloor(x + beside, y + 1); // the next wall is further back by a single tile
                if (!isStep || EndsInSlope(x)) AddEdge(wallsContainer, beside < 0 ? "end_left" : "end_right", new(beside < 0 ? x : x + 1, y));
            }
            else if (!conf.area.IsFloor(x + beside, y - 1)) ExtendSkyline(look, x, y, beside); // the next wall is nearer, or the room ends
        }
    }

    static bool EndsInSlope(int x) => x % 2 == 0; // a slope is several tiles wide: of single steps beside each other, only every other one has room for it

    /// <summary>Goes on with the skyline beside the room, up to the next floor, and lets it fade in the distance.</summary>
    void ExtendSkyline(Sprite look, int x, int y, int beside)
    {
        for (int next = x + beside; !conf.area.IsFloor(next, y) && !conf.area.IsFloor(next, y + 1); next += beside)
        {
            int beyond = Math.Max(-next, next + 1 - conf.area.width); // tiles outside of the room
            if (beyond > TilesBeyond) return;
            float opacity = conf.baseStyle.isNoon ? 1 : Math.Min(1, (TilesBeyond - beyond + 1f) / TilesOfDusk);
            int order = -1 - y; // behind the walls, and behind rows that stand nearer
            AddPicture(wallsContainer, new(next, y), Column(look, next), Sorting.Walls, order, Colour.White with { A = opacity });
            AddEdge(wallsContainer, "foot", new(next, y));
        }
    }
}
