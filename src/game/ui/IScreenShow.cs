namespace LanternsBelow;

/// <summary>Told each time the screen is shown. Components stand on the object of one of its canvases.</summary>
public interface IScreenShow
{
    void StartShow();
}
