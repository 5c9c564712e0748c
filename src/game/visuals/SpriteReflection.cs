namespace LanternsBelow;

/// <summary>Reflects the sprite in a shiny floor, as strongly as the floor of the present room shines.</summary>
public sealed class SpriteReflection : Component
{
    /// <summary>Whether the floor decides how strong the reflection is; otherwise <see cref="globalReflection"/> does.</summary>
    public bool isFloorReflection = true;
    public float globalReflection = 1;
    public SpriteRenderer? target;
    public Sprite? shows; // the sprite that is seen in the floor, if it is not the figure's own
    public int delay; // by how many frames the reflection is late
    readonly Queue<Sprite?> seen = []; // the sprites of the last frames that are still to be reflected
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

    /// <summary>Removes the reflection, also when a figure leaves the ground or dies.</summary>
    protected override void SwitchedOff()
    {
        target?.Reflection = 0;
        zone?.RoomChangeEnd -= RoomChangeRoom;
        seen.Clear();
    }

    protected override void LateFrame()
    {
        if (target == null) return;
        seen.Enqueue(delay > 0 ? target.Sprite : shows); // null stands for the sprite as it is now
        while (seen.Count > delay) target.Reflected = seen.Dequeue();
    }

    void Show()
    {
        bool isOnlyInPuddles = globalReflection == 0 && ReflectionMask.isAny;
        target?.Reflection = isOnlyInPuddles ? ReflectionMask.shininess : globalReflection;
        target?.IsReflectionMasked = isOnlyInPuddles;
    }
}

/// <summary>A puddle, which reflects units on a floor that does not shine.</summary>
public sealed class ReflectionMask : Component
{
    public const float shininess = 0.5f;

    static int count;
    public static bool isAny => count > 0; // whether the room has such a puddle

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
