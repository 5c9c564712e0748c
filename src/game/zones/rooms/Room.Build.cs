namespace LanternsBelow;

/// <summary>Builds a room from its configuration: first floor and walls in the style of its land, then the things that stand in it.</summary>
public sealed partial class Room
{
    int cupboards; // how many cupboards have been given a picture

    public void Build(RoomConfig config, int number)
    {
        conf = config;
        this.number = number;
        GenerateContainers();
        defaultFloorSpriteMaterial = conf.floors[ZoneGeneration.ZoneGenerator.ChooseTile("floor", conf.floors.Length)];
        defaultWallSpriteMaterial = conf.walls[ZoneGeneration.ZoneGenerator.ChooseTile("wall", conf.walls.Length)];
        BuildGround();
        BuildFloor();
        conf.baseStyle.addToRoom?.Invoke(this); // what all rooms of the land have, such as weather
        if (conf.hasWalls) BuildWalls();
        BuildFrame();
        BuildExit();
        AddRoomObjects(conf.roomProps, roomPropsContainer);
        AddRoomObjects([.. conf.enemies.Select(MonsterSpawnPoint.ToSpawnPoint)], enemiesContainer);
    }

    void GenerateContainers()
    {
        floorContainer = Object.AddChild("Floor");
        wallsContainer = Object.AddChild("Wall");
        borderContainer = Object.AddChild("Border");
        doorContainer = Object.AddChild("Doors");
        roomPropsContainer = Object.AddChild("Props");
        enemiesContainer = Object.AddChild("Enemies");
        objectsContainer = Object.AddChild("Objects");
        stainsContainer = Object.AddChild("Stains");
        pickableItemsContainer = Object.AddChild("Pickable Items");
    }

    void BuildExit()
    {
        if (roomType != RoomType.Final || conf.dontShowPortal) return;
        var template = ZoneManager.instance?.zoneConfig?.exit // "The final room has no template for its exit. It is set in ZoneConfig"
            ?? throw new InvalidOperationException("Отсутствует шаблон выхода из финальной комнаты. Настраивается в ZoneConfig");
        exitInstance = template.Instantiate(PixelHelper.SnapToPixel(GetPortalCoord()), parent: doorContainer).Get<ExitFromZone>();
    }

    /// <summary>The name of the picture for the room's next cupboard: neighbouring rooms begin with different ones.</summary>
    public string NextCupboard()
    {
        cupboards++;
        return conf.baseStyle.cupboards[(number + cupboards - 1) % conf.baseStyle.cupboards.Length];
    }

    void AddRoomObjects(RoomObject[] list, SceneObject container)
    {
        foreach (var it in list) Log.Guard(() => Add(it)); // if one thing cannot be made, the room has all others

        void Add(RoomObject it)
        {
            var placed = it.template.Instantiate(parent: container);
            placed.LocalPosition += PixelHelper.SnapToPixel(it.pos);
            placed.LocalRotation += it.rotation;
            placed.LocalScale *= it.localScale;
            foreach (var component in placed.Components.OfType<IPlaced>().ToArray()) component.PlaceIn(this); // some remove the thing again
            if (container == roomPropsContainer && !placed.IsDestroyed) AddShadow(placed);
        }
    }

    /// <summary>Adds the shadow of a thing on the floor: a sharp one beside it under a high sun, else a soft one around its foot.</summary>
    internal void AddShadow(SceneObject placed)
    {
        if (!conf.baseStyle.isNoon)
        {
            AddContactShadows(placed, conf.baseStyle.isOpenAir);
            return;
        }
        bool hasOwnShadow = placed.Find("Shadow") != null;
        bool standsUpright = placed.Get<SpriteRenderer>() is { SortingLayer: Sorting.Player };
        if (standsUpright && !hasOwnShadow) placed.Add<NoonShadow>();
    }

    /// <summary>Darkens the floor a little all around what stands on it, however bright the lamps are.</summary>
    static void AddContactShadows(SceneObject placed, bool isOpenAir)
    {
        var soft = Sheet.Load("world/effects").Sprites["contact"];
        foreach (var solid in placed.AllBelow<BoxCollider>(inactiveToo: true))
        {
            if (solid.IsTrigger || solid.Get<SpriteRenderer>() is not { SortingLayer: Sorting.Player, Sprite: { } picture }) continue;
            var size = solid.Size + new Vector2(0.35f, 0.5f);
            var shadow = solid.Object.AddChild("ContactShadow", new(solid.Offset.X + 0.05f, picture.Bounds.Min.Y + size.Y / 2 - 0.2f));
            shadow.LocalScale = size / soft.Bounds.Size;
            shadow.Add(new SpriteRenderer { Sprite = soft, SortingLayer = Sorting.Floor, Order = 90, Colour = Colour.White with { A = isOpenAir ? 0.5f : 1 } });
        }
    }
}
