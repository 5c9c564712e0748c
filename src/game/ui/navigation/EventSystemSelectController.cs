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

/// <summary>Clicks the selected element for the action "Use", unless it was selected in this very frame: the same press may have opened it.</summary>
public sealed class InputModuleActionAdapter : Component
{
    protected override void Frame()
    {
        if (GlobalInputManager.AreScreenKeysOn && GlobalInputManager.interfaceActions is { CanConfirm: true, use.IsPressed: true }
            && Selection.Current is { } chosen
            && chosen.Object == EventSystemSelectController.currentObject)
            chosen.Click();
    }
}
