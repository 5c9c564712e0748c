namespace LanternsBelow;

/// <summary>A thing that can keep the doors of its room shut: while it is blocked, the room is not complete.</summary>
public interface IBlockerDoor
{
    bool isBlocked { get; }

    /// <summary>The thing that the hero has to use first; null if it ends by itself.</summary>
    SceneObject? waitsFor => null;
}
