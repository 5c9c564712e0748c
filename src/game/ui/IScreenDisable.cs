namespace LanternsBelow;

/// <summary>Told at every change of screens, whether the own one was visible or not.</summary>
public interface IScreenDisable
{
    void Disable();
}
