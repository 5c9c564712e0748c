namespace LanternsBelow;

/// <summary>How a room grows out of its floor polygon and its style.</summary>
public partial class Room
{
    /// <summary>Floors are laid in pieces of so many tiles. Their pictures, and those of walls, are as wide, or a multiple of it.</summary>
    const int PatternTiles = 4;

    Sprite GroundPicture => conf.baseStyle.ground ?? Sheet.Load("world/crypt").Sprites["floor_brick"];

    public void Build(RoomConfig config, int number)
    {
        (conf, this.number) = (config, number);
        GenerateContainers();
        defaultFloorSpriteMaterial = conf.floors[ZoneGeneration.ZoneGenerator.ChooseTile("floor", conf.floors.Length)];
        defaultWallSpriteMaterial = conf.walls[ZoneGeneration.ZoneGenerator.ChooseTile("wall", conf.walls.Length)];
        BuildGround();
        BuildFloor();
        conf.baseStyle.land?.Invoke(this);
        if (conf.hasWalls) BuildWalls();
        BuildFrame();
        BuildExit();
        AddRoomObjects(conf.roomProps, roomPropsContainer);
        AddRoomObjects([.. conf.enemies.Select(MonsterSpawnPoint.Await)], enemiesContainer);
        PrepareAltars();
    }

    /// <summary>Whoever takes one offer has refused the others.</summary>
    void PrepareAltars()
    {
        var altars = roomPropsContainer.AllBelow<Altar>(inactiveToo: true);
        foreach (var altar in altars)
            altar.OnActivation += used =>
            {
                foreach (var other in altars)
                    if (other != used) other.Disable();
            };
    }

    void GenerateContainers()
    {
        (floorContainer, wallsContainer, borderContainer, doorContainer) = (Object.AddChild("Floor"), Object.AddChild("Wall"), Object.AddChild("Border"), Object.AddChild("Doors"));
        (roomPropsContainer, enemiesContainer, objectsContainer) = (Object.AddChild("Props"), Object.AddChild("Enemies"), Object.AddChild("Objects"));
        (stainsContainer, pickableItemsContainer) = (Object.AddChild("Stains"), Object.AddChild("Pickable Items"));
    }

    /// <summary>What the room was dug into, and the dark soon takes.</summary>
    void BuildGround()
    {
        for (int y = -2 * PatternTiles; y < conf.area.height + 2 * PatternTiles + WallTop; y += PatternTiles)
            for (int x = -3 * PatternTiles; x < conf.area.width + 3 * PatternTiles; x += PatternTiles)
                AddGround(floorContainer, new(x, y), Part(GroundPicture, x, y, PatternTiles), Sorting.Floor);
    }

    void AddGround(SceneObject parent, Vector2 at, Sprite ground, int sortingLayer) => AddPicture(parent, at, ground, sortingLayer, -1, conf.baseStyle.groundLight);

    void BuildFloor()
    {
        int beyond = conf.surroundWithFloor ? conf.surroundingTilesWidth : 0, first = -(beyond + PatternTiles - 1) / PatternTiles * PatternTiles;
        for (int y = first; y < conf.area.height + beyond; y += PatternTiles)
            for (int x = first; x < conf.area.width + beyond; x += PatternTiles) AddFloor(x, y, PatternTiles);
        foreach (var it in conf.floorSprites) AddFloorPicture(floorContainer, new(it.x, it.y), it.sprite, it.x, it.y, 1);
        if (conf.baseStyle.rim is { } rim && !conf.surroundWithFloor) AddRim(rim);
        // something may be laid on the water
        if (defaultFloorSpriteMaterial.type == FloorType.Water) AddRipples((x, y) => !Array.Exists(conf.floorSprites, it => it.x == x && it.y == y));
        if (conf.baseStyle.shallows is { } shallows) AddShores(shallows);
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

    /// <summary>Where a floor under water ends, and how it sounds to walk there.</summary>
    void AddShores(string shallows)
    {
        var water = Shallows;
        if (water.Count == 0) return;
        foreach (var (x, y) in water)
            foreach (var (side, right, up) in ((string, int, int)[])[("far", 0, 1), ("near", 0, -1), ("left", -1, 0), ("right", 1, 0)])
                if (conf.area.IsFloor(x + right, y + up) && !water.Contains((x + right, y + up)))
                    AddPicture(floorContainer, new(x, y), Part(DoorLooks.Picture(shallows, side), right == 0 ? x : 0, right == 0 ? 0 : y, 1), Sorting.Floor, 1);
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
        int[] order = [0, 1, 2, 3, 4, .. Enumerable.Repeat(5, 27)]; // and then it is still for a while
        for (int y = 1; y < conf.area.height; y += 2)
            for (int x = 1 + y / 2 * 5 % 4; x < conf.area.width - 1; x += 4)
            {
                if (!Enumerable.Range(x - 1, 3).All(it => conf.area.IsFloor(it, y) && isWater(it, y))) continue;
                var ripple = floorContainer.AddChild("Ripple", new(x + 0.5f, y + (x * 7 + y * 3) % 5 * 0.25f));
                ripple.Add(new SpriteRenderer { Sprite = pictures[5], SortingLayer = Sorting.Floor, Order = 1 });
                ripple.Add(new Flickering { pictures = pictures, picturesPerSecond = 7, order = order });
            }
    }

    /// <summary>As one piece where there is nothing but floor, else in four quarters.</summary>
    void AddFloor(int x, int y, int size)
    {
        int count = 0;
        for (int i = 0; i < size * size; i++) count += LooksLikeFloor(x + i % size, y + i / size) ? 1 : 0;
        if (count == 0) return;
        if (count == size * size)
        {
            AddFloorPicture(floorContainer, new(x, y), x, y, size);
            return;
        }
        size /= 2;
        for (int i = 0; i < 4; i++) AddFloor(x + i % 2 * size, y + i / 2 * size, size);
    }

    bool LooksLikeFloor(int x, int y)
    {
        if (conf.area.IsFloor(x, y)) return true;
        int beyond = conf.surroundingTilesWidth;
        return conf.surroundWithFloor && x >= -beyond && x < conf.area.width + beyond && y >= -beyond && y < conf.area.height + beyond && !IsBehindBackground(x, y);
    }

    bool IsBehindBackground(int x, int y) => conf.hasUpperBackground && conf.area.IsOverFloor(x, y);

    void BuildExit()
    {
        if (roomType != RoomType.Final || conf.dontShowPortal) return;
        var template = ZoneManager.instance?.zoneConfig?.exit ?? throw new InvalidOperationException("Отсутствует шаблон выхода из финальной комнаты. Настраивается в ZoneConfig");
        exitInstance = template.Instantiate(PixelHelper.SnapToPixel(GetPortalCoord()), parent: doorContainer).Get<ExitFromZone>();
    }

    void AddRoomObjects(RoomObject[] list, SceneObject container)
    {
        int cupboards = number;
        foreach (var it in list) Log.Guard(() => Add(it)); // a room may lack something

        void Add(RoomObject it)
        {
            var placed = it.template.Instantiate(parent: container);
            placed.LocalPosition += PixelHelper.SnapToPixel(it.pos);
            placed.LocalRotation += it.rotation;
            placed.LocalScale *= it.localScale;
            placed.Get<PropRandomSprite>()?.Choose();
            if (placed.Get<Chest>() is { type: ChestType.Furniture } cupboard) cupboard.LookLike(conf.baseStyle.cupboards[cupboards++ % conf.baseStyle.cupboards.Length]);
            if (placed.Get<RoomItem>() is { } item) item.room = this;
            placed.Get<RandomItem>()?.Initialize();
            if (container == roomPropsContainer) AddShadow(placed);
            if (conf.baseStyle.isOpenAir && placed.Get<Swaying>() != null) placed.Destroy(); // nothing hangs from the sky
        }
    }

    void AddShadow(SceneObject placed)
    {
        if (!conf.baseStyle.isNoon) AddContactShadows(placed);
        else if (placed.Find("Shadow") == null && placed.Get<SpriteRenderer>() is { SortingLayer: Sorting.Player }) placed.Add<NoonShadow>();
    }

    /// <summary>What stands on the floor darkens it a little all around, however bright the lamps are.</summary>
    static void AddContactShadows(SceneObject placed)
    {
        var soft = Sheet.Load("world/effects").Sprites["contact"];
        foreach (var solid in placed.AllBelow<BoxCollider>(inactiveToo: true))
        {
            if (solid.IsTrigger || solid.Get<SpriteRenderer>() is not { SortingLayer: Sorting.Player, Sprite: { } picture }) continue;
            var size = solid.Size + new Vector2(0.35f, 0.5f);
            var shadow = solid.Object.AddChild("ContactShadow", new(solid.Offset.X + 0.05f, picture.Bounds.Min.Y + size.Y / 2 - 0.2f));
            shadow.LocalScale = size / soft.Bounds.Size;
            shadow.Add(new SpriteRenderer { Sprite = soft, SortingLayer = Sorting.Floor, Order = 90 });
        }
    }

    /// <summary>What the room or its style has for a stretch of wall without a door: in its middle, or as near to it as other things on the wall allow.</summary>
    public void ReplaceAbsentDoorsWithTemplates(IEnumerable<DoorArea> unused)
    {
        foreach (var area in unused)
        {
            var templates = area.replaceEmptyWith is { } own ? [own] : area.replaceEmptyWithWall ? [] : conf.GetDoorReplacementTemplates(area.orientation);
            if (templates.Length == 0) continue;
            var it = templates[Rng.Int(0, templates.Length)].Instantiate(parent: roomPropsContainer);
            Bounds[] taken = [.. roomPropsContainer.Children.Where(other => other != it && !other.IsDestroyed).Select(PictureOf).OfType<Bounds>()];
            if (!FindPlace(it, area, taken)) it.Destroy();
        }
    }

    static Bounds? PictureOf(SceneObject it) =>
        it.Get<SpriteRenderer>()?.Sprite is { } picture ? new(it.LocalPosition + picture.Bounds.Min, it.LocalPosition + picture.Bounds.Max) : null;

    static bool FindPlace(SceneObject it, DoorArea area, Bounds[] taken)
    {
        const float Step = 0.5f;
        var along = area.lineDir == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        float free = (area.length - Vector2.Dot(it.Get<Furniture>()!.Area.Size, along)) / 2;
        for (float shift = 0; shift <= Math.Max(0, free); shift += Step)
            foreach (var way in (Vector2[])[along, -along])
            {
                it.LocalPosition = PixelHelper.SnapToPixel(area.Center + shift * way);
                var place = it.Get<Furniture>()!.Area;
                if (!Array.Exists(taken, other => other.Overlaps(place))) return true;
            }
        return false;
    }

    /// <summary>A door somewhere in its area.</summary>
    public Door AddDoor(DoorArea area)
    {
        int shift = RandomHelper.Int(0, Math.Max(0, area.length - conf.GetDoorPassageSize(area.orientation)));
        return AddDoor(area, area.lineDir == LineDir.Horizontal ? area.points[0] with { x = area.points[0].x + shift } : area.points[0] with { y = area.points[0].y + shift });
    }

    /// <summary>A door with its lower left tile there. It takes the place of the wall, and of plain furniture that would bar it.</summary>
    public Door AddDoor(DoorArea area, RoomCoord at)
    {
        var door = (area.template ?? conf.GetDoorTemplate(area.orientation)).Instantiate<Door>(parent: doorContainer);
        door.Init(new(this, area, at));
        foreach (var tile in door.GetFullTileset())
            foreach (var pieces in (Dictionary<RoomCoord, SceneObject>[])[wallPieces, borderPieces])
                if (pieces.Remove(tile, out var piece)) piece.Destroy();
        MakeWay(Around(door.position - Position, area.lineDir == LineDir.Horizontal ? new(2, 3.4f) : new(3.4f, 2)), area.lineDir);
        allDoors.Add(door);
        conf.baseStyle.path?.Invoke(this, door.position - Position);
        return door;
    }

    /// <summary>Furniture before a door is gone; a chest or a story is too dear and moves aside, towards the middle of the room.</summary>
    void MakeWay(Bounds way, LineDir wall)
    {
        foreach (var it in roomPropsContainer.Children)
            if (it.IsDestroyed) continue;
            else if (it.Get<Furniture>() is { } furniture)
            {
                if (furniture.Area.Overlaps(way)) it.Destroy();
            }
            else if (it.Get<UnitEnemy>() is { monsterRole: EnemyRole.Trap })
            {
                if (Around(it.LocalPosition, new(2)).Overlaps(way)) it.Destroy(); // what bursts or lashes there would do so before he has seen the room
            }
            else if ((it.Get<Chest>() != null || it.Get<RandomChest>() != null || it.Get<SmallStory>() != null) && Around(it.LocalPosition, Vector2.One).Overlaps(way))
            {
                var side = way.Size / 2 + new Vector2(0.6f);
                if (wall == LineDir.Horizontal) it.LocalPosition = it.LocalPosition with { X = way.Centre.X + (way.Centre.X < localCenter.X ? side.X : -side.X) };
                else it.LocalPosition = it.LocalPosition with { Y = way.Centre.Y + (way.Centre.Y < localCenter.Y ? side.Y : -side.Y) };
            }
    }

    /// <summary>Some tiles of a picture that covers a whole floor by repeating.</summary>
    internal static Sprite Part(Sprite all, int x, int y, int size) =>
        Column(all, x) with { Y = all.Y + all.Height - (Wrap(y, all.Height) + size) * 32, Width = 32 * size, Height = 32 * size };

    /// <summary>What is seen at that tile of a picture that goes on from tile to tile.</summary>
    static Sprite Column(Sprite all, int x) => all with { X = all.X + Wrap(x, all.Width) * 32, Width = 32 };

    static int Wrap(int tile, int pixels)
    {
        int tiles = pixels / 32;
        return (tile % tiles + tiles) % tiles;
    }

    static void AddPicture(SceneObject parent, Vector2 at, Sprite sprite, int sortingLayer, int order = 0, Colour? colour = null) =>
        parent.AddChild("Picture", at)
            .Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(0, sprite.Height) }, SortingLayer = sortingLayer, Order = order, Colour = colour ?? Colour.White });
}
