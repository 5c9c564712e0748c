namespace LanternsBelow;

/// <summary>Builds the walls behind the floor, with their tops, their sides, and the shade at their feet.</summary>
public sealed partial class Room
{
    public const int PieceHeight = 2; // tiles: walls are built of pieces of this height
    public const float EdgeWidth = 0.5f; // tiles: how wide the top of a wall is
    const int EdgePixels = 8; // how high the top of a wall is drawn, in pixels

    readonly Dictionary<RoomCoord, SceneObject> wallPieces = []; // the lowest pieces by their places, since a door takes the place of some

    int WallPieces => conf.wallHeight / PieceHeight; // how many pieces of wall stand on each other
    float WallTop => WallPieces * PieceHeight + (float)EdgePixels / TilePixels; // the height of a wall with its top, in tiles

    /// <summary>Builds a wall above every upper edge of the floor.</summary>
    void BuildWalls()
    {
        for (int x = 0; x < conf.area.width; x++)
            for (int y = 1; y <= conf.area.height; y++)
                if (conf.area.IsFloor(x, y - 1) && !conf.area.IsFloor(x, y)) wallPieces[new(x, y)] = AddWallPiece(x, y);
    }

    /// <summary>Builds the wall on one tile, from its foot to its top.</summary>
    /// <returns>the lowest piece</returns>
    SceneObject AddWallPiece(int x, int y)
    {
        var piece = wallsContainer.AddChild("Wall", new(x, y));
        piece.Tag = "Wall";
        piece.Layer = Layers.Wall;
        piece.Add(new BoxCollider { Size = new(1, 2), Offset = new(0.5f, 1) });
        piece.Add(new ShadowCaster { Size = new(1, WallPieces * PieceHeight), Offset = new(0.5f, WallPieces * PieceHeight / 2f) });
        var look = Array.Find(conf.wallSprites, it => it.x == x && it.y == y)?.sprite ?? defaultWallSpriteMaterial;
        AddWallPicture(piece, default, look, x, PiecePixels + EdgePixels);
        // the pieces above it stay where a door is built
        for (int above = 1; above < WallPieces; above++)
            AddWallPicture(wallsContainer, new(x, y + above * PieceHeight), look, x, PiecePixels + EdgePixels, above);
        if (conf.baseStyle.hasSkyline) AddSkyline(piece, look, x, y);
        else AddEdge(wallsContainer, "far", new(x, y), WallTop);
        // of the following, "beside" is -1 for what is to the left of the tile, and 1 for what is to the right
        AddWallSide(x, y, beside: -1);
        AddWallSide(x, y, beside: 1);
        AddWallShades(x, y);
        AddWallEnd(x, y, beside: -1);
        AddWallEnd(x, y, beside: 1);
        return piece;
    }

    /// <summary>Darkens the floor before a wall, also where a door will be, and the wall itself where it ends in a corner of the room.</summary>
    void AddWallShades(int x, int y)
    {
        foreach (var (_, deep) in ShadeSteps) AddShade(wallsContainer, new(x, y - deep), new(1, deep), darkness: 0.106f);
        foreach (int beside in (int[])[-1, 1])
        {
            bool isCorner = !conf.area.IsFloor(x + beside, y - 1);
            if (!isCorner) continue;
            foreach (var (wide, _) in ShadeSteps)
                AddShade(wallsContainer, new(beside < 0 ? x : x + 1 - wide, y), new(wide, WallTop - 0.15f), darkness: 0.083f, Sorting.Walls);
        }
    }

    /// <summary>Adds the end of a wall beside which the floor goes on: its top turns the corner, and so does the dark at its foot.</summary>
    void AddWallEnd(int x, int y, int beside)
    {
        const float ArrisWidth = 3f / TilePixels; // tiles, of the upright line at which the wall ends
        if (!conf.area.IsFloor(x + beside, y)) return;
        string side = beside > 0 ? "left" : "right"; // the wall is on this side of the floor
        bool isFloorBehind = conf.area.IsFloor(x, y + PieceHeight) || conf.area.IsFloor(x, y + PieceHeight + 1); // then its top has no room for a corner
        if (!conf.baseStyle.hasSkyline && !isFloorBehind)
            AddEdge(wallsContainer, "far_out_" + side, new(beside > 0 ? x + 1 - EdgeWidth : x, y), WallTop);
        for (int above = 0; above < WallPieces; above++)
            AddEdge(wallsContainer, "arris_" + side, new(beside > 0 ? x + 1 - ArrisWidth : x, y + above * PieceHeight));
        foreach (var (wide, deep) in ShadeSteps)
            AddShade(wallsContainer, new(beside > 0 ? x + 1 : x - wide, y - deep), new(wide, deep + PieceHeight), darkness: 0.08f);
    }

    /// <summary>Adds the side of a wall that is seen where the room ends, or where its next wall stands nearer.</summary>
    void AddWallSide(int x, int y, int beside)
    {
        bool isFloorBeside = Enumerable.Range(y - 1, 3).Any(it => conf.area.IsFloor(x + beside, it));
        if (isFloorBeside || conf.baseStyle.hasSkyline) return; // hills and rows of houses have no edge to draw
        int nearer = 1; // by how many tiles the next wall stands nearer to the camera
        while (nearer < WallTop && !conf.area.IsFloor(x + beside, y - 1 - nearer)) nearer++;
        // the edge is drawn in pieces a tile high; the next wall hides what is below: of 2.5 tiles 0.5, if it stands 2 nearer
        float lowestPiece = Math.Max(0, WallTop - nearer);
        float highestPiece = WallTop - 1;
        float edgeX = beside < 0 ? x - EdgeWidth : x + 1;
        string side = beside < 0 ? "left" : "right";
        for (float up = lowestPiece; up < highestPiece; up++) AddEdge(wallsContainer, side, new(edgeX, y + up));
        AddEdge(wallsContainer, side, new(edgeX, y + highestPiece)); // ends with the wall: from 0 to 2.5, pieces stand at 0, 1 and 1.5
        AddEdge(wallsContainer, "far_" + side, new(edgeX, y), WallTop);
    }
}
