namespace LanternsBelow;

/// <summary>The developer console. While it is open, nobody plays.</summary>
public sealed class Quoxle : Component
{
    public static bool isOpen { get; private set; }
}
