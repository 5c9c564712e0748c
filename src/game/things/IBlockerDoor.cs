namespace LanternsBelow;

/// <summary>While it is blocked, its room is not complete, and the doors stay shut.</summary>
public interface IBlockerDoor
{
    bool isBlocked { get; }

    /// <summary>The thing that the hero has to use first; null if it ends by itself.</summary>
    SceneObject? waitsFor => null;
}
