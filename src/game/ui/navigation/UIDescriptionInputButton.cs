namespace LanternsBelow;

/// <summary>Clicks the button on its object when the player presses the key that the button shows.</summary>
public sealed class UIDescriptionInputButton : Component
{
    public DesciptionKey description = null!;
    public Button? button;

    InputAction? action;

    protected override void SwitchedOn()
    {
        button ??= Get<Button>();
        action = GlobalInputManager.interfaceActions.GetPlayerActionOfType(description.key);
    }

    protected override void Frame()
    {
        if (GlobalInputManager.AreScreenKeysOn && GlobalInputManager.interfaceActions.CanConfirm && action is { IsPressed: true }) button?.Click();
    }
}
