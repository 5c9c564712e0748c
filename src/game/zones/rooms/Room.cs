namespace LanternsBelow;

/// <summary>
/// A room of the running zone. Other files build it from its configuration (Build, Floor, Walls, Skyline, Frame, Doors, Decoration), and tell what
/// happens in it (Enemies, Crowd, Turns, Hero, Locks, Finds). It is complete when no enemy is left. Only the hero's room is switched on.
/// </summary>
public sealed partial class Room : Component
{
    public event Action<Door> RoomChangeStart = _ => { }; // raised when the hero walks out through a door

    public int number; // counted from 1, in the order of the plan
    public RoomConfig conf = null!; // what its file says
    public bool hasPlayer; // whether the hero is here now
    public bool isVisited; // whether he has ever been here
    public bool isAliveMonsterInSaveData; // whether enemies were alive here when the zone was saved: then they are spawned again
    public bool wasQuietInSaveData; // whether the room was visited, and without living enemies, when the zone was saved
    public readonly List<Door> allDoors = [];
    public Door? enteredFrom; // the door that the hero came in by last
    public ExitFromZone? exitInstance; // in the final room
    public readonly ShellContainer shellContainer = new(); // the casings of shots that lie about

    /// <summary>The children of its object: one for each kind of things that it is built of, or that are in it.</summary>
    public SceneObject floorContainer = null!, wallsContainer = null!, borderContainer = null!, doorContainer = null!, stainsContainer = null!,
        roomPropsContainer = null!, enemiesContainer = null!, objectsContainer = null!, pickableItemsContainer = null!;

    /// <summary>The floor and the picture of the wall that it has wherever its file names no others.</summary>
    public FloorProperty defaultFloorSpriteMaterial { get; private set; } = null!;
    public Sprite defaultWallSpriteMaterial { get; private set; } = null!;
    public FloorType floorType => defaultFloorSpriteMaterial.type;

    public string roomName => conf.roomName;
    public RoomType roomType => conf.type;
    public Colour AmbientLight => conf.ambientLight;

    // Places. Position is the lower left corner of its floor; roomRect, localCenter and all places in conf are counted from there
    public Bounds roomRect => conf.rect; // the rectangle around its floor
    public Vector2 localCenter => roomRect.Centre;
    public Vector2 center => Position + localCenter; // may be in a wall, since a floor need not be a rectangle
    public Vector2 middle => Position + conf.middle; // the centre, or, if that is in a wall, the place with most floor around it
    public Vector2 labelPos => Position + conf.labelPos; // of its name on the map
    public Vector2? playerIniPos => Position + conf.playerIniCoord; // where the hero stands first, if the room names a place
    public Vector2 GetPortalCoord() => Position + (conf.portalCoord ?? conf.middle);

    /// <summary>The room with its walls and some space around, but without the painted background that a few have above the wall.</summary>
    public Bounds Whole =>
        new(Position - new Vector2(Config.cameraGap), Position + roomRect.Max + new Vector2(Config.cameraGap, Config.cameraGap + conf.wallHeight));

    /// <summary>The edges of what the camera may show: the same, and that background.</summary>
    public RoomBounds GetBoundsForCamera() => new(top: Whole.Max.Y + conf.backgroundHeight, bottom: Whole.Min.Y, left: Whole.Min.X, right: Whole.Max.X);
    public Vector2 GetSizeForCamera() => Whole.Size + new Vector2(0, conf.backgroundHeight);

    /// <summary>Whether the hero can rest here: he has seen the room, and it is at peace.</summary>
    public bool isSafe => isVisited && enemyList.Count == 0 && !isAliveMonsterInSaveData;

    /// <summary>Whether the player can choose the room on the map.</summary>
    public bool IsAvailForJoystSelect => ZoneManager.instance is { } zone && zone.actualRoom != this && isVisited;

    /// <summary>Whether the map also takes the hero there.</summary>
    public bool IsAvailForMapJump => IsAvailForJoystSelect && isSafe;

    public void Show() => Object.Active = true;
    public void Deactivate() => Object.Active = false;

    /// <summary>Lets the hero leave through a door.</summary>
    public void ExitDoor(Door door) => RoomChangeStart(door);

    /// <summary>Gives the whole screen the light of this room. Under the sun, hardly anything is seen of lamps.</summary>
    public void Light()
    {
        Lamp.Ambient = AmbientLight;
        Lamp.Strength = conf.baseStyle.isNoon ? 0.05f : 1;
    }

    public bool IsPointWithinRoom(Vector2 point) => LineHelper.PolyContainsPoint(conf.floorVerts, point - Position);
    public Vector2 GetRandomPoint() => GetRandomPoint(center, Direction2.None);

    /// <summary>Finds a random place on the floor, to one side of another place, or all around it. If there is none, it is the middle of the room.</summary>
    /// <param name="dir">the side; None for all around</param>
    /// <param name="maxDistance">0 for any distance</param>
    public Vector2 GetRandomPoint(Vector2 from, Direction2 dir, float minDistance = 0, float maxDistance = 0)
    {
        const int Tries = 21;
        if (maxDistance == 0) maxDistance = roomRect.Size.Length();
        for (int i = 0; i < Tries; i++)
        {
            float angle = dir switch
            {
                Direction2.Left => Rng.Real(90, 270),
                Direction2.None => Rng.Real(0, 360),
                _ => Rng.Real(-90, 90),
            };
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

    /// <summary>The door by which the hero enters the zone.</summary>
    public Door? GetPlayerSpawnPointDoor() => allDoors.Find(it => it.props.area.isPlayerSpawnPoint);

    /// <summary>The doors in the wall on that side.</summary>
    public IEnumerable<Door> GetDoorsByDirection(Direction4 direction)
    {
        if (direction == Direction4.None) throw new ArgumentException("Wrong direction");
        return allDoors.Where(it => AngleHelper.Vector2Direction4(-it.Inwards) == direction);
    }

    /// <summary>The things that the room file has placed here under this name.</summary>
    public IEnumerable<SceneObject> Things(string name) => roomPropsContainer.Children.Where(it => it.Name == name);

    public List<Chest> GetAllChests() => roomPropsContainer.AllBelow<Chest>(inactiveToo: true);
    public List<Chest> GetAllChests(ChestType type) => [.. GetAllChests().Where(it => it.type == type)];
    public List<RandomChest> GetAllRandomChests() => roomPropsContainer.AllBelow<RandomChest>(inactiveToo: true);
}
