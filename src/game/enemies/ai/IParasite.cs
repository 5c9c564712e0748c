namespace LanternsBelow;

/// <summary>An enemy that clings to the hero.</summary>
public interface IParasite
{
    /// <summary>Whether it is in the air, on its way to the hero.</summary>
    bool isJumping { get; }

    /// <summary>Makes it let go, fall and die.</summary>
    void Kill();
}
