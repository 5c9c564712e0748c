namespace LanternsBelow;

/// <summary>Is told each time the screen is shown. The component has to be on the object of one of its canvases.</summary>
public interface IScreenShow
{
    void StartShow();
}
