namespace LanternsBelow;

/// <summary>Clicks the selected element for the action "Use".</summary>
public sealed class InputModuleActionAdapter : Component
{
    protected override void Frame()
    {
        bool isUsed = GlobalInputManager.AreScreenKeysOn && GlobalInputManager.interfaceActions is { CanConfirm: true, use.IsPressed: true };
        if (!isUsed || Selection.Current is not { } chosen) return;
        bool isNew = chosen.Object != EventSystemSelectController.currentObject; // selected in this very frame: the same press may have opened its screen
        if (!isNew) chosen.Click();
    }
}
