namespace LanternsBelow;

/// <summary>An enemy that clings to the hero.</summary>
public interface IParasite
{
    bool isJumping { get; }

    /// <summary>Makes it let go, fall and die.</summary>
    void Kill();
}
