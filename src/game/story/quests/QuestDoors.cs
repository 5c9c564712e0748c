namespace LanternsBelow;

/// <summary>Keeps the doors of its room shut until the story lets go.</summary>
public abstract class DoorBlocker : Component, IBlockerDoor, IKept
{
    public bool isBlocked { get; set; }

    public string[] kept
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

/// <summary>A way to another zone, by its name.</summary>
public sealed class QuestTeleportInZone : Component
{
    public string zoneOut = "";
    public AudioClip? sound;

    public void Teleporting()
    {
        GamePlayStateManager.Inst?.ZoneCompleted(NextZoneType.Concrete, zoneOut);
        this.PlayEffect(sound);
    }
}
