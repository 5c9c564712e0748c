namespace LanternsBelow;

/// <summary>Builds the floor, and the dark ground around it.</summary>
public sealed partial class Room
{
    /// <summary>The size in tiles of the pieces in which floors are laid. Their pictures, and those of walls, are as wide, or a multiple of it.</summary>
    const int PatternTiles = 4;

    Sprite GroundPicture => conf.baseStyle.ground ?? Sheet.Load("world/crypt").Sprites["floor_brick"];

    /// <summary>Builds the ground that is seen around the room.</summary>
    void BuildGround()
    {
        for (int y = -2 * PatternTiles; y < conf.area.height + 2 * PatternTiles + WallTop; y += PatternTiles)
            for (int x = -3 * PatternTiles; x < conf.area.width + 3 * PatternTiles; x += PatternTiles)
                AddGround(floorContainer, new(x, y), Part(GroundPicture, x, y, PatternTiles), Sorting.Floor);
    }

    void AddGround(SceneObject parent, Vector2 at, Sprite ground, int sortingLayer) =>
        AddPicture(parent, at, ground, sortingLayer, -1, conf.baseStyle.groundLight);

    void BuildFloor()
    {
        int beyond = conf.surroundWithFloor ? conf.surroundingTilesWidth : 0;
        int first = -(beyond + PatternTiles - 1) / PatternTiles * PatternTiles; // whole pieces: for 3 tiles beyond the room they begin at -4
        for (int y = first; y < conf.area.height + beyond; y += PatternTiles)
            for (int x = first; x < conf.area.width + beyond; x += PatternTiles) AddFloor(x, y, PatternTiles);
        foreach (var it in conf.floorSprites) AddFloorPicture(floorContainer, new(it.x, it.y), it.sprite, it.x, it.y, 1);
        if (conf.baseStyle.rim is { } rim && !conf.surroundWithFloor) AddRim(rim);
        // no ripples on other tiles, which may lie on the water
        if (defaultFloorSpriteMaterial.type == FloorType.Water) AddRipples((x, y) => !Array.Exists(conf.floorSprites, it => it.x == x && it.y == y));
        if (conf.baseStyle.shallows is { } shallows) AddShores(shallows);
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

    /// <summary>The tiles that lie under water.</summary>
    public HashSet<(int, int)> Shallows
    {
        get
        {
            HashSet<(int, int)> water = [];
            if (conf.baseStyle.shallows?.Split('/') is not [var sheet, var name]) return water;
            var picture = Sheet.Load("world/" + sheet).Sprites[name];
            foreach (var it in conf.floorSprites) // one may be laid over another
                if (it.sprite == picture) water.Add((it.x, it.y));
                else water.Remove((it.x, it.y));
            return water;
        }
    }

    /// <summary>Adds the shores where a floor under water ends, and makes it sound as water does.</summary>
    void AddShores(string shallows)
    {
        var water = Shallows;
        if (water.Count == 0) return;
        foreach (var (x, y) in water)
            foreach (var (side, right, up) in ((string, int, int)[])[("far", 0, 1), ("near", 0, -1), ("left", -1, 0), ("right", 1, 0)])
            {
                if (!conf.area.IsFloor(x + right, y + up) || water.Contains((x + right, y + up))) continue;
                var shore = DoorLooks.Picture(shallows, side);
                AddPicture(floorContainer, new(x, y), right == 0 ? Part(shore, x, 0, 1) : Part(shore, 0, y, 1), Sorting.Floor, 1);
            }
        foreach (var (x, y) in water)
            if (!water.Contains((x - 1, y)))
            {
                int width = 1;
                while (water.Contains((x + width, y))) width++;
                var splash = floorContainer.AddChild("Shallows", new(x, y));
                splash.Layer = Layers.SoundSurface;
                splash.Add(new BoxCollider { Size = new(width, 1), Offset = new(width / 2f, 0.5f), IsTrigger = true });
                splash.Add(new FloorObjectSoundHelper { floorType = FloorType.Water });
            }
        AddRipples((x, y) => water.Contains((x, y)));
    }

    void AddRipples(Func<int, int, bool> isWater)
    {
        var pictures = Enumerable.Range(0, 6).Select(i => Sheet.Load("world/inlays").Sprites[$"ripple_{i}"]).ToArray();
        int[] order = [0, 1, 2, 3, 4, .. Enumerable.Repeat(5, 27)]; // the last picture stays for a while
        for (int y = 1; y < conf.area.height; y += 2)
            for (int x = 1 + y / 2 % 4; x < conf.area.width - 1; x += 4) // each row begins one tile further on, so that no columns are seen
            {
                if (!Enumerable.Range(x - 1, 3).All(it => conf.area.IsFloor(it, y) && isWater(it, y))) continue;
                float shift = (x * 7 + y * 3) % 5 * 0.25f; // up to a tile, so that no rows are seen either
                var ripple = floorContainer.AddChild("Ripple", new(x + 0.5f, y + shift));
                ripple.Add(new SpriteRenderer { Sprite = pictures[5], SortingLayer = Sorting.Floor, Order = 1 });
                ripple.Add(new Flickering { pictures = pictures, picturesPerSecond = 7, order = order });
            }
    }

    /// <summary>Adds a piece of floor: as one where there is nothing but floor, else in four quarters.</summary>
    void AddFloor(int x, int y, int size)
    {
        int count = 0;
        for (int i = 0; i < size * size; i++)
            if (LooksLikeFloor(x + i % size, y + i / size)) count++;
        int half = size / 2;
        if (count == size * size) AddFloorPicture(floorContainer, new(x, y), x, y, size);
        else if (count > 0)
            foreach (var (right, up) in ((int, int)[])[(0, 0), (half, 0), (0, half), (half, half)]) AddFloor(x + right, y + up, half);
    }

    bool LooksLikeFloor(int x, int y)
    {
        if (conf.area.IsFloor(x, y)) return true;
        int beyond = conf.surroundingTilesWidth;
        return conf.surroundWithFloor && x >= -beyond && x < conf.area.width + beyond && y >= -beyond && y < conf.area.height + beyond
            && !IsBehindBackground(x, y);
    }

    bool IsBehindBackground(int x, int y) => conf.hasUpperBackground && conf.area.IsAboveAllFloor(x, y);
}
