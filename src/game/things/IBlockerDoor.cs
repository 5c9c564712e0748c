namespace LanternsBelow;

/// <summary>Something that keeps its room from being complete, and the doors closed, while it says so.</summary>
public interface IBlockerDoor
{
    bool isBlocked { get; }

    /// <summary>What the hero has to see to before it lets go; null while it goes on by itself.</summary>
    SceneObject? waitsFor => null;
}
