namespace LanternsBelow;

/// <summary>A room of the running zone, built from its configuration. It is complete when no enemy is left. Only the hero's room is switched on.</summary>
public sealed partial class Room : Component
{
    public int number; // the number of the room, counted from 1, in the order of the plan
    public RoomConfig conf = null!;
    public bool hasPlayer, isVisited;
    public bool isAliveMonsterInSaveData; // whether enemies were alive here when the zone was saved: then they are spawned again
    public bool wasQuietInSaveData; // whether the room was visited, and without living enemies, when the zone was saved
    public Door? enteredFrom; // the door that the hero came in by last
    public readonly List<Door> allDoors = [];
    public ExitFromZone? exitInstance;
    public readonly ShellContainer shellContainer = new();
    public event Action<Door> RoomChangeStart = _ => { }; // raised when the hero walks out through a door

    public FloorProperty defaultFloorSpriteMaterial { get; private set; } = null!;
    public Sprite defaultWallSpriteMaterial { get; private set; } = null!;
    public FloorType floorType => defaultFloorSpriteMaterial.type;

    public SceneObject floorContainer = null!, wallsContainer = null!, borderContainer = null!, doorContainer = null!, roomPropsContainer = null!,
        enemiesContainer = null!, objectsContainer = null!, stainsContainer = null!, pickableItemsContainer = null!;

    public string roomName => conf.roomName;
    public RoomType roomType => conf.type;
    public Colour AmbientLight => conf.ambientLight;
    public Bounds roomRect => conf.rect;
    public Vector2 labelPos => Position + conf.labelPos; // the place of its name on the map
    public Vector2 center => Position + roomRect.Centre;
    public Vector2 localCenter => roomRect.Centre;
    public Vector2 middle => Position + conf.middle; // a place like the centre, but always on the floor
    public Vector2? playerIniPos => Position + conf.playerIniCoord;

    public void Show() => Object.Active = true;
    public void Deactivate() => Object.Active = false;

    /// <summary>Lights the room. Under the sun, hardly anything is seen of lamps.</summary>
    public void Light()
    {
        Lamp.Ambient = AmbientLight;
        Lamp.Strength = conf.baseStyle.isNoon ? 0.05f : 1;
    }

    public void ExitDoor(Door door) => RoomChangeStart(door);
    public Vector2 GetPortalCoord() => Position + (conf.portalCoord ?? conf.middle);

    public bool IsPointWithinRoom(Vector2 point) => LineHelper.PolyContainsPoint(conf.floorVerts, point - Position);
    public Vector2 GetRandomPoint() => GetRandomPoint(center, Direction2.None);

    /// <summary>Finds a place on the floor, to one side of a place or around it; without a greatest distance, anywhere in the room.</summary>
    public Vector2 GetRandomPoint(Vector2 from, Direction2 dir, float minDistance = 0, float maxDistance = 0)
    {
        const int Tries = 21;
        if (maxDistance == 0) maxDistance = roomRect.Size.Length();
        for (int i = 0; i < Tries; i++)
        {
            float angle = dir switch { Direction2.Left => Rng.Real(90, 270), Direction2.None => Rng.Real(0, 360), _ => Rng.Real(-90, 90) };
            var point = AngleHelper.GetPos(from, angle, Rng.Real(minDistance, maxDistance));
            if (IsPointWithinRoom(point)) return point;
        }
        return middle;
    }

    /// <summary>Finds a place for a hero who comes by no door: at one of them, looking in.</summary>
    public Vector2 GetRandIniPlayerPos(out Direction4 facing)
    {
        facing = Direction4.Right;
        if (allDoors.Count == 0) return playerIniPos ?? GetRandomPoint(center, Direction2.None, minDistance: 1);
        var door = allDoors[Rng.Int(0, allDoors.Count)];
        facing = door.GetPlayerDirection();
        return door.GetPlayerPosition();
    }

    public Door? GetPlayerSpawnPointDoor() => allDoors.Find(it => it.props.area.isPlayerSpawnPoint);

    public IEnumerable<Door> GetDoorsByDirection(Direction4 direction) => direction == Direction4.None ? throw new ArgumentException("Wrong direction")
        : allDoors.Where(it => AngleHelper.Vector2Direction4(-it.Inwards) == direction);

    public RoomBounds GetBoundsForCamera() => new(Position.Y + roomRect.Max.Y + conf.wallHeight + conf.backgroundHeight + Config.cameraGap,
        Position.Y - Config.cameraGap, Position.X - Config.cameraGap, Position.X + roomRect.Max.X + Config.cameraGap);

    /// <summary>The area of the room with its walls and some space around, but without the painted background that a few rooms have above the wall.</summary>
    public Bounds Whole =>
        new(Position - new Vector2(Config.cameraGap), Position + roomRect.Max + new Vector2(Config.cameraGap, Config.cameraGap + conf.wallHeight));

    public Vector2 GetSizeForCamera() => roomRect.Size + new Vector2(2 * Config.cameraGap, 2 * Config.cameraGap + conf.wallHeight + conf.backgroundHeight);

    public IEnumerable<SceneObject> Things(string name) => roomPropsContainer.Children.Where(it => it.Name == name);

    public List<Chest> GetAllChests() => roomPropsContainer.AllBelow<Chest>(inactiveToo: true);
    public List<Chest> GetAllChests(ChestType type) => [.. GetAllChests().Where(it => it.type == type)];
    public List<RandomChest> GetAllRandomChests() => roomPropsContainer.AllBelow<RandomChest>(inactiveToo: true);

    /// <summary>Whether the hero can rest here: he has seen the room, and it is at peace.</summary>
    public bool isSafe => isVisited && enemyList.Count == 0 && !isAliveMonsterInSaveData;

    /// <summary>Whether the map takes the hero here, which it does only to safe rooms.</summary>
    public bool IsAvailForMapJump => IsAvailForJoystSelect && isSafe;
    public bool IsAvailForJoystSelect => ZoneManager.instance is { } zone && zone.actualRoom != this && isVisited;
}
