namespace LanternsBelow;

/// <summary>Is told once, when the scene is ready. The component has to be the first of this kind on its canvas.</summary>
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

/// <summary>The screens of a scene.</summary>
public abstract class ScreenManager : Component
{
    public List<UIElement> elements = [];

    public void Add(Canvas screen) => elements.Add(new(screen.Object.Name, screen));

    public Canvas Add(string name, Action<SceneObject> build, int order = CanvasOrder.Screen)
    {
        var canvas = Object.AddCanvas(name, order, build);
        Add(canvas);
        return canvas;
    }

    /// <summary>Adds a screen that is built when it is first shown. PERF: for large screens that are seldom opened.</summary>
    public void AddLate(string name, Action<SceneObject> build) => Add(name, it => it.Add(new LateScreen(build)));

    public void HideAllElements()
    {
        foreach (var element in elements.ToArray()) element.SetActiveCanvases(false);
    }

    public void InitAllelements()
    {
        List<IScreenInit> initialised = new(40);
        foreach (var element in elements.ToArray()) element.Init(initialised);
    }

    /// <summary>Fades out, hides all screens, and makes a new one from a template.</summary>
    /// <param name="index">the place of the new screen among the children of its parent</param>
    protected void ShowCreatedScreen(string template, SceneObject? parent, int index) => UIFade.SimpleFadeInOut(() =>
    {
        var screen = Assets.Load<Template>(template) ?? throw new ArgumentException($"There is no template {template}");
        screen.Instantiate(parent: parent).MoveTo(index);
        HideAllElements();
    });
}

/// <summary>Builds the screen on its canvas when that screen is shown for the first time.</summary>
sealed class LateScreen(Action<SceneObject> build) : Component, IScreenShow
{
    public void StartShow()
    {
        Object.Remove(this);
        Object.Active = false; // its parts wake together
        build(Object);
        Object.Active = true;
        UIElement.CallCanvasActivate(Get<Canvas>()!);
    }
}
