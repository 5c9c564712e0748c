namespace LanternsBelow;

/// <summary>Raises an event, at most once in a frame, when another element or none is selected.</summary>
public sealed class EventSystemSelectController : Component
{
    public static event Action<SceneObject?> OnChangedSelect = _ => { };

    public static SceneObject? currentObject { get; private set; }

    protected override void Frame()
    {
        var selected = Selection.Current?.Object;
        if (selected == currentObject) return;
        currentObject = selected;
        OnChangedSelect(selected);
    }
}
