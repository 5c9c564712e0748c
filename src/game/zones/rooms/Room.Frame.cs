namespace LanternsBelow;

/// <summary>
/// Builds the frame of a room: a solid border tile wherever the floor ends without a wall, that is below it and at its sides. It is dark, and along the
/// floor the top of a wall is drawn on it.
/// </summary>
public sealed partial class Room
{
    readonly Dictionary<RoomCoord, SceneObject> borderPieces = []; // by their places, since a door takes the place of some

    void BuildFrame()
    {
        for (int y = -1; y <= conf.area.height; y++)
            for (int x = -1; x <= conf.area.width; x++)
            {
                bool isFloor = conf.area.IsFloor(x, y);
                bool isWall = conf.hasWalls && conf.area.IsFloor(x, y - 1);
                bool touchesFloor = conf.area.IsTileOccupied(x, y, gap: 1);
                if (touchesFloor && !isFloor && !isWall) borderPieces[new(x, y)] = AddBorder(x, y);
            }
    }

    SceneObject AddBorder(int x, int y)
    {
        var piece = borderContainer.AddChild("Border", new(x, y));
        piece.Layer = Layers.Border;
        piece.Add(new BoxCollider { Size = Vector2.One, Offset = new(0.5f) });
        if (conf.invisibleFrame) conf.baseStyle.fence?.Invoke(conf.area, piece, x, y); // a land under the open sky may have one
        if (conf.invisibleFrame || IsBehindBackground(x, y)) return piece; // it is solid, but not seen
        piece.Add(new ShadowCaster { Offset = new(0.5f) });
        if (conf.area.IsFloor(x, y + 1) && !IsGround(x, y + 1))
        {
            AddEdge(piece, "near", new(0, 1 - EdgeWidth));
            if (defaultFloorSpriteMaterial.isShininess) HideReflections(piece, x, y);
        }
        foreach (int beside in (int[])[1, -1]) // to the right and to the left
        {
            bool touchesWithCorner = conf.area.IsFloor(x + beside, y + 1) && !conf.area.IsFloor(x, y + 1);
            if (conf.area.IsFloor(x + beside, y)) AddBorderSide(piece, x, y, beside);
            else if (touchesWithCorner) AddBorderCorner(piece, x, y, beside);
        }
        return piece;
    }

    /// <summary>Adds the edge and the shade between a border tile and the floor beside it, unless a wall that stands further down covers them.</summary>
    /// <param name="beside">1 if the floor is to the right, -1 if it is to the left</param>
    void AddBorderSide(SceneObject piece, int x, int y, int beside)
    {
        bool hasSkyline = conf.baseStyle.hasSkyline;
        bool isFloorAbove = conf.area.IsFloor(x, y + 1);
        int wallTiles = hasSkyline ? defaultWallSpriteMaterial.Height / TilePixels : WallPieces * PieceHeight; // the height of a wall
        bool isDesert = conf.baseStyle.isNoon; // its walls are dunes, which cover nothing
        // a wall stands on each upper end of the floor: one further down reaches up to this tile
        bool isCovered = !isDesert && Enumerable.Range(PieceHeight, Math.Max(1, wallTiles - 1)).Any(down => conf.area.IsFloor(x, y - down));
        if (isCovered) return;
        bool standsOnWallTop = !hasSkyline && conf.area.IsFloor(x, y - wallTiles - 1); // the top of a wall takes the lowest pixels of this tile
        string side = beside > 0 ? "left" : "right"; // of the floor, where the border is
        float edgeX = beside > 0 ? 1 - EdgeWidth : 0;
        AddEdge(piece, side, new(edgeX, 0), cut: standsOnWallTop ? EdgePixels : 0);
        if (isFloorAbove) AddEdge(piece, "near_out_" + side, new(edgeX, 1 - EdgeWidth));
        foreach (var (wide, deep) in ShadeSteps)
        {
            float height = isFloorAbove ? 1 - deep / 2 : 1; // fades towards the corner
            AddShade(piece, new(beside > 0 ? 1 : -wide, 0), new(wide, height), darkness: 0.067f);
        }
    }

    /// <summary>Adds the edge of a border tile that touches the floor only with an upper corner.</summary>
    void AddBorderCorner(SceneObject piece, int x, int y, int beside)
    {
        bool isStep = conf.area.IsFloor(x, y + 2); // the lower end of the floor rises by one tile here
        if (conf.baseStyle.hasSkyline && isStep && !EndsInSlope(x)) return; // there is no room for the picture
        AddEdge(piece, beside > 0 ? "near_left" : "near_right", new(beside > 0 ? 1 - EdgeWidth : 0, 1 - EdgeWidth));
    }

    /// <summary>Tells whether the floor there is what lies all around, such as water: nothing marks where it ends.</summary>
    bool IsGround(int x, int y) => Array.Exists(conf.floorSprites, it => it.x == x && it.y == y && it.sprite == conf.baseStyle.ground);

    /// <summary>Covers the reflections of units that stand at the lower edge of a shiny floor: they would go on below it.</summary>
    void HideReflections(SceneObject border, int x, int y)
    {
        const int UnitHeight = 2; // tiles
        for (int i = 0; i < UnitHeight; i++) AddGround(border, new(0, -i), Part(GroundPicture, x, y - i, 1), Sorting.Walls);
    }
}
