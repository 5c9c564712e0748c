namespace LanternsBelow;

/// <summary>Keeps the doors of its room shut until the story lets go.</summary>
public abstract class DoorBlocker : Component, IBlockerDoor, ISavedThing
{
    public bool isBlocked { get; set; }

    /// <summary>Itself, unless something else is named; a scene that nobody can see waits for nothing that could be shown.</summary>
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
        ZoneManager.instance?.actualRoom?.CheckComplete();
    }
}
