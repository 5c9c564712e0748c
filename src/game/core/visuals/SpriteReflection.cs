namespace LanternsBelow;

/// <summary>Lets a shiny floor mirror the sprite, as strongly as the floor of the present room shines.</summary>
public sealed class SpriteReflection : Component
{
    /// <summary>Otherwise it is mirrored everywhere, by <see cref="globalReflection"/>.</summary>
    public bool isFloorReflection = true;
    public float globalReflection = 1;
    public SpriteRenderer? target;

    ZoneManager? zone;
    bool isDisabled;

    public void InitSpriteReflection(Room? actualRoom)
    {
        actualRoom ??= Object.GetAbove<Room>() ?? zone?.actualRoom;
        if (isFloorReflection && actualRoom != null) globalReflection = actualRoom.defaultFloorSpriteMaterial.shininiss;
        Show();
    }

    public void RoomChangeRoom() => InitSpriteReflection(null);

    /// <summary>For whoever leaves the ground.</summary>
    public void Disable()
    {
        isDisabled = true;
        Show();
    }

    public void Enable()
    {
        isDisabled = false;
        Show();
    }

    protected override void Wake() => target ??= Get<SpriteRenderer>();

    protected override void SwitchedOn()
    {
        zone = ZoneManager.instance;
        zone?.RoomChangeEnd += RoomChangeRoom;
    }

    protected override void FirstFrame() => RoomChangeRoom();
    protected override void SwitchedOff() => zone?.RoomChangeEnd -= RoomChangeRoom;

    void Show() => target?.Reflection = isDisabled ? 0 : globalReflection;
}
