namespace LanternsBelow;

/// <summary>The lock of most scenes: with isLock the doors are shut before anybody comes.</summary>
public sealed class QuestLockDoor : DoorBlocker
{
    public bool isLock { get => isBlocked; set => isBlocked = value; }

    public void Lock() => Set(true);
    public void Unlock() => Set(false);
}
