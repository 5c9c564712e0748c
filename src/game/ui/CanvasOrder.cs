namespace LanternsBelow;

/// <summary>The orders of canvases: higher ones cover lower ones. Among equals, the younger canvas covers the older one.</summary>
public static class CanvasOrder
{
    public const int World = -10; // words beside their speakers
    public const int Hud = 0;
    public const int Screen = 10;
    public const int CreatedScreen = 20; // made from a template when it is shown
    public const int Messages = 25;
    public const int Hints = 30; // names of keys
    public const int Fade = 40;
    public const int Loading = 50;
    public const int Overlay = 60; // errors and the frame rate
    public const int Console = 70;
    public const int Cursor = 1000;

    public static Canvas AddCanvas(this SceneObject it, string name, int order, Action<SceneObject>? build = null)
    {
        var canvas = it.AddChild(name).Add(new Canvas { Order = order });
        build?.Invoke(canvas.Object);
        return canvas;
    }
}
