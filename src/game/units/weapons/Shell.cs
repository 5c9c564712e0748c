namespace LanternsBelow;

/// <summary>The empty casing of a shot. It spins away from the gun, bounces once and stays on the floor of the room.</summary>
public sealed class Shell : Component
{
    const float AnimTime = 0.6f, BounceTime = 0.3f; // seconds
    const float ParabolicHeight = 0.5f, MaxBounceHeight = 0.125f, MinDistance = 0.5f, MaxDistance = 1; // tiles
    const float RotationAngle = 20; // the most degrees in a frame

    public AudioClip[] sounds = AudioClip.LoadTakes("effects/casing");

    SpriteOrder spriteOrder = null!;
    SpriteRenderer spriteRenderer = null!;
    Vector2 from, to;
    double startTime;
    float spin, height, time;
    bool isRotating, hasBounced;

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
        spriteOrder.Enabled = isRotating = true;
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
        if (!ZoneManager.instance.actualRoom.IsPointWithinRoom(farthest)) offset = -offset; // it would fly into a wall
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
        if (hasBounced)
        {
            isRotating = spriteOrder.Enabled = false;
            return;
        }
        hasBounced = true;
        spriteRenderer.SortingLayer = Sorting.EnemyBodies;
        SoundManager.PlayAt(sounds, Position);
        var overFloor = to - from + UnitParts.Chest; // its way so far, without the fall from the height of a chest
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
    int next; // the place for the next casing

    public void Add(Shell shell)
    {
        shellContainer[next]?.Object.Destroy();
        shellContainer[next] = shell;
        next = (next + 1) % MaxShellsInRoom;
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
