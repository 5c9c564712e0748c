namespace LanternsBelow;

/// <summary>Builds the walls of a room, their tops and sides, and the shade at their feet.</summary>
public sealed partial class Room
{
    // The parts of the edges of walls, each where it is drawn: around a room, and around a block that stands in it. "left" is always to the left of floor.
    //
    //     far_left    far   far_right         FLOOR  near_out_right   near   near_out_left  FLOOR
    //     left       WALL       right         FLOOR           right   DARK   left           FLOOR
    //     left       FLOOR      right         FLOOR   far_out_right    far   far_out_left   FLOOR
    //     near_left   near near_right         FLOOR     arris_right   WALL   arris_left     FLOOR

    public const int PieceHeight = 2; // the height of one piece of a wall, in tiles
    public const float EdgeWidth = 0.5f; // how wide the top of a wall is, in tiles
    const int TilePixels = Config.pixelsPerUnit, PiecePixels = PieceHeight * TilePixels;
    const int EdgePixels = 8, UnitHeight = 2; // how high the top of a wall is drawn, in pixels; how high a unit is, in tiles

    /// <summary>What stands on the tiles around the floor, so that a door can take its place.</summary>
    readonly Dictionary<RoomCoord, SceneObject> wallPieces = [], borderPieces = [];

    int WallPieces => conf.wallHeight / PieceHeight; // how many pieces of wall stand on each other
    float WallTop => WallPieces * PieceHeight + (float)EdgePixels / TilePixels; // the height of a wall with its top, in tiles

    /// <summary>Builds a wall above every upper edge of the floor.</summary>
    void BuildWalls()
    {
        for (int x = 0; x < conf.area.width; x++)
            for (int y = 1; y <= conf.area.height; y++)
                if (conf.area.IsFloor(x, y - 1) && !conf.area.IsFloor(x, y)) wallPieces[new(x, y)] = AddWallPiece(x, y);
    }

    SceneObject AddWallPiece(int x, int y)
    {
        var piece = wallsContainer.AddChild("Wall", new(x, y));
        piece.Tag = "Wall";
        piece.Layer = Layers.Wall;
        piece.Add(new BoxCollider { Size = new(1, 2), Offset = new(0.5f, 1) });
        piece.Add(new ShadowCaster { Size = new(1, WallPieces * PieceHeight), Offset = new(0.5f, WallPieces * PieceHeight / 2f) });
        var look = Array.Find(conf.wallSprites, it => it.x == x && it.y == y)?.sprite ?? defaultWallSpriteMaterial;
        AddWallPicture(piece, default, look, x, PiecePixels + EdgePixels);
        // these pieces stay where a door is built
        for (int above = 1; above < WallPieces; above++)
            AddWallPicture(wallsContainer, new(x, y + above * PieceHeight), look, x, PiecePixels + EdgePixels, above);
        if (conf.baseStyle.hasSkyline) AddSkyline(piece, look, x, y);
        else AddEdge(wallsContainer, "far", new(x, y), WallTop);
        AddWallSide(x, y, -1);
        AddWallSide(x, y, 1);
        AddWallShades(x, y);
        AddWallEnd(x, y, -1);
        AddWallEnd(x, y, 1);
        return piece;
    }

    /// <summary>Darkens the floor before a wall, also where a door will be, and in its corners.</summary>
    void AddWallShades(int x, int y)
    {
        foreach (var (_, deep) in ShadeSteps) AddShade(wallsContainer, new(x, y - deep), new(1, deep), 0.106f);
        foreach (int beside in (int[])[-1, 1])
        {
            if (conf.area.IsFloor(x + beside, y - 1)) continue;
            foreach (var (wide, _) in ShadeSteps)
                AddShade(wallsContainer, new(beside < 0 ? x : x + 1 - wide, y), new(wide, WallTop - 0.15f), 0.083f, Sorting.Walls);
        }
    }

    /// <summary>Adds the end of a wall beside which the floor goes on: its top turns the corner, and so does the dark at its foot.</summary>
    void AddWallEnd(int x, int y, int beside)
    {
        if (!conf.area.IsFloor(x + beside, y)) return;
        string side = beside > 0 ? "left" : "right"; // the wall is on this side of the floor
        bool isFloorBehind = conf.area.IsFloor(x, y + PieceHeight) || conf.area.IsFloor(x, y + PieceHeight + 1); // then its top has no room for a corner
        if (!conf.baseStyle.hasSkyline && !isFloorBehind)
            AddEdge(wallsContainer, "far_out_" + side, new(beside > 0 ? x + 1 - EdgeWidth : x, y), WallTop);
        for (int above = 0; above < WallPieces; above++)
            AddEdge(wallsContainer, "arris_" + side, new(beside > 0 ? x + 1 - 3f / TilePixels : x, y + above * PieceHeight));
        foreach (var (wide, deep) in ShadeSteps)
            AddShade(wallsContainer, new(beside > 0 ? x + 1 : x - wide, y - deep), new(wide, deep + PieceHeight), 0.08f);
    }

    /// <summary>How far shades reach from a side wall (Wide) and an upper wall (Deep). They overlap, so it is darkest at the wall; none at noon.</summary>
    IEnumerable<(float Wide, float Deep)> ShadeSteps => conf.baseStyle.isNoon ? []
        : from step in Enumerable.Range(1, 6) let far = step * step / 36f select (far * 0.5625f, far * 1.125f);

    internal static void AddShade(SceneObject parent, Vector2 at, Vector2 size, float darkness, int sortingLayer = Sorting.Floor, int order = 1) =>
        parent.AddChild("Shade", at).Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = size, Colour = new(0, 0, 0, darkness), SortingLayer = sortingLayer, Order = order,
        });

    /// <summary>Adds the side of a wall that is seen where the room ends, or where its next wall stands nearer.</summary>
    void AddWallSide(int x, int y, int beside)
    {
        bool isFloorBeside = Enumerable.Range(y - 1, 3).Any(it => conf.area.IsFloor(x + beside, it));
        if (isFloorBeside || conf.baseStyle.hasSkyline) return; // hills and rows of houses have no edge to draw
        int nearer = 1; // by how many tiles the next wall stands nearer to the camera
        while (nearer < WallTop && !conf.area.IsFloor(x + beside, y - 1 - nearer)) nearer++;
        float left = beside < 0 ? x - EdgeWidth : x + 1, highest = WallTop - 1;
        float lowest = Math.Max(0, WallTop - nearer); // the next wall hides what is below: of 2.5 tiles 0.5, if it stands 2 nearer
        string side = beside < 0 ? "left" : "right";
        for (float up = lowest; up < highest; up++) AddEdge(wallsContainer, side, new(left, y + up));
        AddEdge(wallsContainer, side, new(left, y + highest)); // ends with the wall: from 0 to 2.5, pieces stand at 0, 1 and 1.5
        AddEdge(wallsContainer, "far_" + side, new(left, y), WallTop);
    }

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

    /// <summary>Builds solid dark on everything else that touches the floor, with the top of a wall along the floor.</summary>
    void BuildFrame()
    {
        for (int y = -1; y <= conf.area.height; y++)
            for (int x = -1; x <= conf.area.width; x++)
                if (!conf.area.IsFloor(x, y) && (!conf.hasWalls || !conf.area.IsFloor(x, y - 1)) && conf.area.IsTileOccupied(x, y, 1))
                    borderPieces[new(x, y)] = AddBorder(x, y);
    }

    /// <summary>Adds one of the dark tiles around the floor, with the edges that it has towards the floor.</summary>
    SceneObject AddBorder(int x, int y)
    {
        var piece = borderContainer.AddChild("Border", new(x, y));
        piece.Layer = Layers.Border;
        piece.Add(new BoxCollider { Size = Vector2.One, Offset = new(0.5f) });
        if (conf.invisibleFrame) conf.baseStyle.fence?.Invoke(conf.area, piece, x, y);
        if (conf.invisibleFrame || IsBehindBackground(x, y)) return piece;
        piece.Add(new ShadowCaster { Offset = new(0.5f) });
        if (conf.area.IsFloor(x, y + 1) && !IsGround(x, y + 1))
        {
            AddEdge(piece, "near", new(0, 1 - EdgeWidth));
            if (defaultFloorSpriteMaterial.isShininess) HideReflections(piece, x, y);
        }
        foreach (int beside in (int[])[1, -1])
            if (conf.area.IsFloor(x + beside, y)) AddBorderSide(piece, x, y, beside);
            else if (conf.area.IsFloor(x + beside, y + 1) && !conf.area.IsFloor(x, y + 1)) AddBorderCorner(piece, x, y, beside);
        return piece;
    }

    /// <summary>Adds the edge and the shade between a border tile and the floor beside it, unless a wall that stands further down covers them.</summary>
    void AddBorderSide(SceneObject piece, int x, int y, int beside)
    {
        bool hasSkyline = conf.baseStyle.hasSkyline, isFloorAbove = conf.area.IsFloor(x, y + 1);
        int wallTiles = hasSkyline ? defaultWallSpriteMaterial.Height / TilePixels : WallPieces * PieceHeight; // the height of a wall
        bool isDesert = conf.baseStyle.isNoon; // its walls are dunes, which cover nothing
        // a wall stands on each upper end of the floor: one further down reaches up to this tile
        bool isCovered = !isDesert && Enumerable.Range(PieceHeight, Math.Max(1, wallTiles - 1)).Any(down => conf.area.IsFloor(x, y - down));
        if (isCovered) return;
        bool standsOnWallTop = !hasSkyline && conf.area.IsFloor(x, y - wallTiles - 1); // the top of a wall takes the lowest pixels of this tile
        string side = beside > 0 ? "left" : "right";
        float at = beside > 0 ? 1 - EdgeWidth : 0;
        AddEdge(piece, side, new(at, 0), cut: standsOnWallTop ? EdgePixels : 0);
        if (isFloorAbove) AddEdge(piece, "near_out_" + side, new(at, 1 - EdgeWidth));
        foreach (var (wide, deep) in ShadeSteps) // they fade towards a corner
            AddShade(piece, new(beside > 0 ? 1 : -wide, 0), new(wide, isFloorAbove ? 1 - deep / 2 : 1), 0.067f);
    }

    /// <summary>Adds the edge of a border tile that touches the floor only with an upper corner.</summary>
    void AddBorderCorner(SceneObject piece, int x, int y, int beside)
    {
        bool isStep = conf.area.IsFloor(x, y + 2); // the lower end of the floor rises by one tile here
        if (conf.baseStyle.hasSkyline && isStep && !EndsInSlope(x)) return;
        AddEdge(piece, beside > 0 ? "near_left" : "near_right", new(beside > 0 ? 1 - EdgeWidth : 0, 1 - EdgeWidth));
    }

    /// <summary>Tells whether the floor there is what lies all around, such as water: nothing marks where it ends.</summary>
    bool IsGround(int x, int y) => Array.Exists(conf.floorSprites, it => it.x == x && it.y == y && it.sprite == conf.baseStyle.ground);

    /// <summary>Covers the reflections of units at the lower edge of the floor, which would be seen below it.</summary>
    void HideReflections(SceneObject border, int x, int y)
    {
        for (int i = 0; i < UnitHeight; i++) AddGround(border, new(0, -i), Part(GroundPicture, x, y - i, 1), Sorting.Walls);
    }

    /// <summary>Adds the rim along all walls, in quarters of a tile.</summary>
    void AddRim(string rim)
    {
        for (int y = 0; y < conf.area.height; y++)
            for (int x = 0; x < conf.area.width; x++)
            {
                if (!conf.area.IsFloor(x, y)) continue;
                AddQuarter(x, y, "sw", -1, -1);
                AddQuarter(x, y, "se", 1, -1);
                AddQuarter(x, y, "nw", -1, 1);
                AddQuarter(x, y, "ne", 1, 1);
            }

        void AddQuarter(int x, int y, string corner, int right, int up)
        {
            bool isBeside = !conf.area.IsFloor(x + right, y), isAcross = !conf.area.IsFloor(x, y + up);
            if (!isBeside && !isAcross && conf.area.IsFloor(x + right, y + up)) return;
            string wall = (isBeside, isAcross) switch { (true, true) => "in", (true, false) => "v", (false, true) => "h", _ => "out" };
            AddPicture(floorContainer, new(right > 0 ? x + 0.5f : x, up > 0 ? y + 0.5f : y), DoorLooks.Picture(rim, $"{corner}_{wall}"), Sorting.Floor);
        }
    }
}
