namespace LanternsBelow;

/// <summary>Builds the floor, and the dark ground around it.</summary>
public sealed partial class Room
{
    /// <summary>The size in tiles of the pieces in which floors are laid. Their pictures, and those of walls, are as wide, or a multiple of it.</summary>
    const int PatternTiles = 4;

    Sprite GroundPicture => conf.baseStyle.ground ?? Sheet.Load("world/crypt").Sprites["floor_brick"];

    /// <summary>Builds the ground that is seen around the room, as far as the camera shows it.</summary>
    void BuildGround()
    {
        const int Beside = 3 * PatternTiles, BelowAndAbove = 2 * PatternTiles; // how far it goes on beyond the room
        for (int y = -BelowAndAbove; y < conf.area.height + BelowAndAbove + WallTop; y += PatternTiles)
            for (int x = -Beside; x < conf.area.width + Beside; x += PatternTiles)
                AddGround(floorContainer, new(x, y), Part(GroundPicture, x, y, PatternTiles), Sorting.Floor);
    }

    void AddGround(SceneObject parent, Vector2 at, Sprite ground, int sortingLayer) =>
        AddPicture(parent, at, ground, sortingLayer, -1, conf.baseStyle.groundLight);

    void BuildFloor()
    {
        int beyond = conf.surroundWithFloor ? conf.surroundingTilesWidth : 0; // tiles of floor around the room
        int first = -(beyond + PatternTiles - 1) / PatternTiles * PatternTiles; // whole pieces: for 3 tiles beyond the room they begin at -4
        for (int y = first; y < conf.area.height + beyond; y += PatternTiles)
            for (int x = first; x < conf.area.width + beyond; x += PatternTiles) AddFloor(x, y, PatternTiles);
        foreach (var it in conf.floorSprites) AddFloorPicture(floorContainer, new(it.x, it.y), it.sprite, it.x, it.y, size: 1);
        if (conf.baseStyle.rim is { } rim && !conf.surroundWithFloor) AddRim(rim);
        // no ripples on other tiles, which may lie on the water
        if (defaultFloorSpriteMaterial.type == FloorType.Water) AddRipples((x, y) => !Array.Exists(conf.floorSprites, it => it.x == x && it.y == y));
        if (conf.baseStyle.shallows is { } shallows) AddShores(shallows);
    }

    /// <summary>Adds the rim of the floor along all walls. It is made of quarters of tiles, since each corner of a tile may touch walls or none.</summary>
    void AddRim(string rim)
    {
        for (int y = 0; y < conf.area.height; y++)
            for (int x = 0; x < conf.area.width; x++)
            {
                if (!conf.area.IsFloor(x, y)) continue;
                AddQuarter(x, y, "sw", right: -1, up: -1);
                AddQuarter(x, y, "se", right: 1, up: -1);
                AddQuarter(x, y, "nw", right: -1, up: 1);
                AddQuarter(x, y, "ne", right: 1, up: 1);
            }

        void AddQuarter(int x, int y, string corner, int right, int up)
        {
            bool hasWallBeside = !conf.area.IsFloor(x + right, y);
            bool hasWallAboveOrBelow = !conf.area.IsFloor(x, y + up);
            bool hasWallAtCorner = !conf.area.IsFloor(x + right, y + up);
            if (!hasWallBeside && !hasWallAboveOrBelow && !hasWallAtCorner) return;
            string shape = (hasWallBeside, hasWallAboveOrBelow) switch
            {
                (true, true) => "in",
                (true, false) => "v", // upright
                (false, true) => "h", // level
                _ => "out",
            };
            Vector2 place = new(right > 0 ? x + 0.5f : x, up > 0 ? y + 0.5f : y);
            AddPicture(floorContainer, place, DoorLooks.Picture(rim, $"{corner}_{shape}"), Sorting.Floor);
        }
    }

    /// <summary>The tiles that lie under shallow water.</summary>
    public HashSet<(int, int)> Shallows
    {
        get
        {
            HashSet<(int, int)> water = [];
            if (conf.baseStyle.shallows?.Split('/') is not [var sheet, var name]) return water;
            var picture = Sheet.Load("world/" + sheet).Sprites[name];
            foreach (var tile in conf.floorSprites) // of several on one place, the last one covers the others
                if (tile.sprite == picture) water.Add((tile.x, tile.y));
                else water.Remove((tile.x, tile.y));
            return water;
        }
    }

    /// <summary>Makes shallow water of the tiles under it: with shores, the sound of steps in water, and ripples.</summary>
    void AddShores(string shallows)
    {
        var water = Shallows;
        if (water.Count == 0) return;
        foreach (var (x, y) in water)
            foreach (var (side, right, up) in ((string, int, int)[])[("far", 0, 1), ("near", 0, -1), ("left", -1, 0), ("right", 1, 0)])
            {
                bool isDryFloorBeside = conf.area.IsFloor(x + right, y + up) && !water.Contains((x + right, y + up));
                if (!isDryFloorBeside) continue;
                var shore = DoorLooks.Picture(shallows, side);
                var ofThisTile = right == 0 ? Part(shore, x, 0, size: 1) : Part(shore, 0, y, size: 1); // its picture is several tiles long
                AddPicture(floorContainer, new(x, y), ofThisTile, Sorting.Floor, order: 1);
            }
        foreach (var (x, y) in water)
            if (!water.Contains((x - 1, y))) AddSplashes(x, y);
        AddRipples((x, y) => water.Contains((x, y)));

        // lets steps sound like water from this tile to the right, as far as the water goes
        void AddSplashes(int x, int y)
        {
            int width = 1;
            while (water.Contains((x + width, y))) width++;
            var surface = floorContainer.AddChild("Shallows", new(x, y));
            surface.Layer = Layers.SoundSurface;
            surface.Add(new BoxCollider { Size = new(width, 1), Offset = new(width / 2f, 0.5f), IsTrigger = true });
            surface.Add(new FloorObjectSoundHelper { floorType = FloorType.Water });
        }
    }

    /// <summary>Adds ripples here and there, where three tiles of water lie side by side.</summary>
    void AddRipples(Func<int, int, bool> isWater)
    {
        var pictures = Enumerable.Range(0, 6).Select(i => Sheet.Load("world/inlays").Sprites[$"ripple_{i}"]).ToArray();
        int[] order = [0, 1, 2, 3, 4, .. Enumerable.Repeat(5, 27)]; // the last picture stays for a while
        for (int y = 1; y < conf.area.height; y += 2)
            for (int x = 1 + y / 2 % 4; x < conf.area.width - 1; x += 4) // each row begins one tile further on, so that no columns are seen
            {
                bool hasRoom = Enumerable.Range(x - 1, 3).All(it => conf.area.IsFloor(it, y) && isWater(it, y));
                if (!hasRoom) continue;
                float shift = (x * 7 + y * 3) % 5 * 0.25f; // up to a tile, so that no rows are seen either
                var ripple = floorContainer.AddChild("Ripple", new(x + 0.5f, y + shift));
                ripple.Add(new SpriteRenderer { Sprite = pictures[5], SortingLayer = Sorting.Floor, Order = 1 });
                ripple.Add(new Flickering { pictures = pictures, picturesPerSecond = 7, order = order });
            }
    }

    /// <summary>Adds a square piece of floor. If some of its tiles are no floor, it is divided into four smaller ones.</summary>
    void AddFloor(int x, int y, int size)
    {
        int floorTiles = 0;
        for (int i = 0; i < size * size; i++)
            if (LooksLikeFloor(x + i % size, y + i / size)) floorTiles++;
        if (floorTiles == 0) return;
        if (floorTiles == size * size)
        {
            AddFloorPicture(floorContainer, new(x, y), x, y, size);
            return;
        }
        int half = size / 2;
        AddFloor(x, y, half);
        AddFloor(x + half, y, half);
        AddFloor(x, y + half, half);
        AddFloor(x + half, y + half, half);
    }

    /// <summary>Tells whether floor is seen there: also where the hero cannot walk, around a room under the open sky.</summary>
    bool LooksLikeFloor(int x, int y)
    {
        if (conf.area.IsFloor(x, y)) return true;
        if (!conf.surroundWithFloor || IsBehindBackground(x, y)) return false;
        int beyond = conf.surroundingTilesWidth;
        return x >= -beyond && x < conf.area.width + beyond && y >= -beyond && y < conf.area.height + beyond;
    }

    /// <summary>Tells whether the painted background, which a few rooms have above their floor, covers this tile.</summary>
    bool IsBehindBackground(int x, int y) => conf.hasUpperBackground && conf.area.IsAboveAllFloor(x, y);
}
