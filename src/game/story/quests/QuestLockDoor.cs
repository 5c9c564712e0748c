namespace LanternsBelow;

/// <summary>The lock of most scenes. With isLock the doors are shut from the beginning.</summary>
public sealed class QuestLockDoor : DoorBlocker
{
    public bool isLock { get => isBlocked; set => isBlocked = value; }

    public void Lock() => Set(true);
    public void Unlock() => Set(false);
}
