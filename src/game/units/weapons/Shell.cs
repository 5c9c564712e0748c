namespace LanternsBelow;

/// <summary>The empty casing of a shot. It spins away from the gun, bounces once and stays on the floor of the room.</summary>
public sealed class Shell : Component
{
    // The first flight, from the gun to the floor
    const float AnimTime = 0.6f; // seconds
    const float ParabolicHeight = 0.5f; // tiles that it rises
    const float MinDistance = 0.5f; // tiles along each axis
    const float MaxDistance = 1;

    // The second one, after the bounce
    const float BounceTime = 0.3f; // seconds
    const float MaxBounceHeight = 0.125f; // tiles

    const float RotationAngle = 20; // the most degrees by which it turns in a frame

    public AudioClip[] sounds = AudioClip.LoadTakes("effects/casing"); // when it falls on the floor

    SpriteOrder spriteOrder = null!;
    SpriteRenderer spriteRenderer = null!;
    bool isRotating; // whether it still flies
    bool hasBounced;
    float spin; // degrees in a frame

    // The present flight
    Vector2 from, to;
    float height; // tiles
    float time; // seconds
    double startTime;

    /// <summary>Throws a casing out of the gun of a unit.</summary>
    /// <param name="at">where the unit stands</param>
    public static void Eject(Template template, Vector2 at, Direction4 shotDirection)
    {
        if (ZoneManager.instance is not { actualRoom: { } room } zone) return;
        var shell = zone.pool.GetObject<Shell>(template);
        shell.Object.SetParent(room.Object);
        shell.Position = at;
        shell.Object.LocalRotation = 0;
        shell.Init(shotDirection);
    }

    public void Init(Direction4 shotDir)
    {
        ZoneManager.instance!.actualRoom!.shellContainer.Add(this);
        spriteOrder.sortingOrderTweak = shotDir == Direction4.Up ? -15 : 15; // behind a shooter who looks up, before all others
        spriteOrder.Enabled = true;
        isRotating = true;
        hasBounced = false;
        spriteRenderer.SortingLayer = Sorting.Player;
        spin = ShowDice.Real(-RotationAngle, RotationAngle);
        float x = ShowDice.Real(MinDistance, MaxDistance), y = ShowDice.Real(MinDistance, MaxDistance);
        Vector2 offset = shotDir switch
        {
            Direction4.Down => new(-x, y),
            Direction4.Right => new(-x, -y),
            Direction4.Up => new(x, -y),
            _ => new(x, y),
        };
        var farthest = Position + 1.3f * offset; // a little further than its bounce takes it
        bool wouldHitWall = !ZoneManager.instance.actualRoom.IsPointWithinRoom(farthest);
        if (wouldHitWall) offset = -offset;
        Fly(Position + UnitParts.Chest, Position + offset, ParabolicHeight, AnimTime);
    }

    protected override void Wake()
    {
        spriteOrder = Get<SpriteOrder>()!;
        spriteRenderer = Get<SpriteRenderer>()!;
    }

    protected override void Frame()
    {
        if (!isRotating || Time.Delta == 0) return;
        Object.LocalRotation += spin;
        float part = Math.Min(1, (float)(Time.Now - startTime) / time);
        Position = AnimHelper.ParabolicLerp(from, to, height, part);
        if (part < 1) return;
        if (!hasBounced) Bounce();
        else
        {
            isRotating = false;
            spriteOrder.Enabled = false;
        }
    }

    void Bounce()
    {
        hasBounced = true;
        spriteRenderer.SortingLayer = Sorting.EnemyBodies; // it lies on the floor from now on
        SoundManager.PlayAt(sounds, Position);
        var overFloor = to - from + UnitParts.Chest; // of the first flight, which began at the height of a chest
        Fly(to, to + overFloor / 5, ShowDice.Real(0, MaxBounceHeight), BounceTime);
    }

    void Fly(Vector2 from, Vector2 to, float height, float time)
    {
        this.from = from;
        this.to = to;
        this.height = height;
        this.time = time;
        startTime = Time.Now;
    }
}

/// <summary>The casings on the floor of a room. When there are too many, a new one replaces the oldest.</summary>
public sealed class ShellContainer
{
    const int MaxShellsInRoom = 100;

    readonly Shell?[] shellContainer = new Shell?[MaxShellsInRoom];
    int nextPlace; // in this array; after the last place comes the first again

    public void Add(Shell shell)
    {
        shellContainer[nextPlace]?.Object.Destroy();
        shellContainer[nextPlace] = shell;
        nextPlace = (nextPlace + 1) % MaxShellsInRoom;
    }
}

/// <summary>The templates of casings.</summary>
public static class Shells
{
    public static readonly Template Revolver = Casing("Revolver", "casing"), Shotgun = Casing("Shotgun", "shell");

    static Template Casing(string name, string sprite) => new("Shells/" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/bits").Sprites[sprite], SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false });
        it.Add<Shell>();
    });
}
