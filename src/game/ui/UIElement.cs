namespace LanternsBelow;

/// <summary>
/// Is told when the zone is ready, and in the menu before the choice of a new story's hero. The component has to be the first of this kind on its canvas.
/// </summary>
public interface IScreenInit
{
    void Init();
}

/// <summary>Is told each time the screen is shown. The component has to be on the object of one of its canvases.</summary>
public interface IScreenShow
{
    void StartShow();
}

/// <summary>Is told at every change of screens, even if its own screen was hidden already.</summary>
public interface IScreenDisable
{
    void Disable();
}

/// <summary>A screen: canvases that are switched together under one name. Their objects run on while they are hidden.</summary>
public readonly record struct UIElement(string name, params Canvas?[] canvases)
{
    public void SetActiveCanvases(bool isActive)
    {
        foreach (var canvas in canvases)
        {
            if (!IsThere(canvas)) return;
            canvas.Enabled = isActive;
            if (isActive) CallCanvasActivate(canvas);
            else CallCanvasDisable(canvas);
        }
    }

    public void Init(List<IScreenInit> initialised)
    {
        foreach (var canvas in canvases)
        {
            if (!IsThere(canvas)) return;
            if (canvas.Get<IScreenInit>() is not { } screen || initialised.Contains(screen)) continue;
            Log.Guard(screen.Init);
            initialised.Add(screen);
        }
    }

    public static void CallCanvasActivate(Canvas canvas)
    {
        foreach (var component in canvas.Object.Components.ToArray())
            if (component is IScreenShow screen) Log.Guard(screen.StartShow);
    }

    public static void CallCanvasDisable(Canvas canvas)
    {
        foreach (var component in canvas.Object.Components.ToArray())
            if (component is IScreenDisable screen) Log.Guard(screen.Disable);
    }

    bool IsThere([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] Canvas? canvas)
    {
        if (canvas.Exists()) return true;
        Log.Message($"Missing canvas, ui name {name}");
        return false;
    }
}
