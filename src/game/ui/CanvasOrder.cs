namespace LanternsBelow;

/// <summary>The orders of canvases: higher ones cover lower ones. Among equals, the younger canvas covers the older one.</summary>
public static class CanvasOrder
{
    public const int World = -10, Hud = 0, Screen = 10, CreatedScreen = 20, Messages = 25, Hints = 30, Fade = 40, Loading = 50, Overlay = 60,
        Console = 70, Cursor = 1000;

    public static Canvas AddCanvas(this SceneObject it, string name, int order, Action<SceneObject>? build = null)
    {
        var canvas = it.AddChild(name).Add(new Canvas { Order = order });
        build?.Invoke(canvas.Object);
        return canvas;
    }
}
