namespace LanternsBelow;

/// <summary>Tells once in a frame when another element is selected, or none.</summary>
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

/// <summary>
/// The action "Use" clicks the selected element, whatever keys it has; but not one that the same press has brought, as an answer to a question.
/// </summary>
public sealed class InputModuleActionAdapter : Component
{
    protected override void Frame()
    {
        if (GlobalInputManager.AreScreensOpen && GlobalInputManager.interfaceActions is { IsYesHeard: true, use.IsPressed: true }
            && Selection.Current is { } chosen
            && chosen.Object == EventSystemSelectController.currentObject)
            chosen.Click();
    }
}
