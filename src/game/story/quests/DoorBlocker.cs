namespace LanternsBelow;

/// <summary>Keeps the doors of its room shut until a scene opens them.</summary>
public abstract class DoorBlocker : Component, IBlockerDoor, ISavedThing
{
    public bool isBlocked { get; set; }

    /// <summary>The thing that the hero has to use before the doors open. Unless one is set, it is this object, if that has a picture.</summary>
    public SceneObject? waitsFor { get => field ?? Get<SpriteRenderer>()?.Object; set; }

    public string[] savedState
    {
        get => [isBlocked ? "shut" : "free"];
        set
        {
            if (value is ["shut"] or ["free"]) isBlocked = value is ["shut"];
        }
    }

    protected void Set(bool isBlocked)
    {
        this.isBlocked = isBlocked;
        ZoneManager.instance?.actualRoom?.CheckComplete(); // locks or opens the doors
    }
}
