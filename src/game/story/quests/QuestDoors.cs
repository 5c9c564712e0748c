namespace LanternsBelow;

/// <summary>Keeps the doors of its room shut until the story lets go.</summary>
public sealed class QuestLockDoor : Component, IBlockerDoor
{
    public bool isLock;
    public bool isBlocked => isLock;

    public void Lock() => Set(true);
    public void Unlock() => Set(false);

    void Set(bool isLocked)
    {
        isLock = isLocked;
        ZoneManager.instance?.actualRoom?.CheckComplete();
    }
}

/// <summary>The same with one switch.</summary>
public sealed class QuestDoorBlockHelper : Component, IBlockerDoor
{
    public bool isBlockedDoor;
    public bool isBlocked => isBlockedDoor;

    public void SetActiveBlockDoor(bool isActive)
    {
        isBlockedDoor = isActive;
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
