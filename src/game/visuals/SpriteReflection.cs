namespace LanternsBelow;

/// <summary>Lets a shiny floor mirror the sprite, as strongly as the floor of the present room shines.</summary>
public sealed class SpriteReflection : Component
{
    /// <summary>Whether it is mirrored as the floor shines; otherwise it is everywhere, by <see cref="globalReflection"/>.</summary>
    public bool isFloorReflection = true;
    public float globalReflection = 1;
    public SpriteRenderer? target;

    /// <summary>The sprite that is seen in the floor, if it is not the figure's own.</summary>
    public Sprite? shows;

    /// <summary>How many frames late the mirror image does what is done above it.</summary>
    public int delay;

    readonly Queue<Sprite?> seen = [];
    ZoneManager? zone;

    public void InitSpriteReflection(Room? actualRoom)
    {
        actualRoom ??= Object.GetAbove<Room>() ?? zone?.actualRoom;
        if (isFloorReflection && actualRoom != null) globalReflection = actualRoom.defaultFloorSpriteMaterial.shininiss;
        Show();
    }

    public void RoomChangeRoom() => InitSpriteReflection(null);

    protected override void Wake() => target ??= Get<SpriteRenderer>();

    protected override void SwitchedOn()
    {
        zone = ZoneManager.instance;
        zone?.RoomChangeEnd += RoomChangeRoom;
        RoomChangeRoom();
    }

    protected override void FirstFrame() => RoomChangeRoom();

    /// <summary>Takes the picture in the floor away, also when the figure leaves the ground or falls.</summary>
    protected override void SwitchedOff()
    {
        target?.Reflection = 0;
        zone?.RoomChangeEnd -= RoomChangeRoom;
        seen.Clear();
    }

    protected override void LateFrame()
    {
        if (target == null) return;
        if (delay == 0)
        {
            target.Reflected = shows;
            return;
        }
        seen.Enqueue(target.Sprite);
        while (seen.Count > delay) target.Reflected = seen.Dequeue();
    }

    void Show()
    {
        bool isOnlyInPuddles = globalReflection == 0 && ReflectionMask.isAny;
        target?.Reflection = isOnlyInPuddles ? ReflectionMask.shininess : globalReflection;
        target?.IsReflectionMasked = isOnlyInPuddles;
    }
}

/// <summary>A puddle, which mirrors what is around it where the rest of the floor does not.</summary>
public sealed class ReflectionMask : Component
{
    public const float shininess = 0.5f;

    static int count;

    /// <summary>Whether the room has such a puddle.</summary>
    public static bool isAny => count > 0;

    /// <summary>Gives the mask the form of its object's sprite, or of the nearest above it.</summary>
    public void UpdateMask()
    {
        if (Object.GetAbove<SpriteRenderer>() is not { } source) return;
        var mask = Get<SpriteMask>() ?? Object.Add<SpriteMask>();
        mask.Sprite = source.Sprite;
        mask.Tiled = source.Tiled;
        mask.FlipX = source.FlipX;
    }

    protected override void Wake() => UpdateMask();
    protected override void SwitchedOn() => count++;
    protected override void SwitchedOff() => count--;
}
