namespace LanternsBelow;

/// <summary>Is told at every change of screens, even if its own screen was hidden already.</summary>
public interface IScreenDisable
{
    void Disable();
}
