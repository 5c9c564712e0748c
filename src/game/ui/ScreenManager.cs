namespace LanternsBelow;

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
        foreach (var element in elements) element.SetActiveCanvases(false);
    }

    public void InitAllelements()
    {
        List<IScreenInit> initialised = new(40);
        foreach (var element in elements) element.Init(initialised);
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
