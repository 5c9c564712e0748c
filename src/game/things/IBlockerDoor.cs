namespace LanternsBelow;

/// <summary>Something that keeps its room from being complete, and the doors closed, while it says so.</summary>
public interface IBlockerDoor
{
    bool isBlocked { get; }
}
