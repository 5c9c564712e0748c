namespace LanternsBelow;

/// <summary>The storage screen.</summary>
public sealed class UIStorage : Component
{
    /// <summary>Done once, when the screen is hidden next.</summary>
    public static Action? OnCloseWindow { get; set; }
}
