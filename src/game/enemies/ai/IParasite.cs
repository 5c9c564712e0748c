namespace LanternsBelow;

/// <summary>Something that clings to the hero.</summary>
public interface IParasite
{
    bool isJumping { get; }

    /// <summary>It lets go, falls and dies.</summary>
    void Kill();
}
