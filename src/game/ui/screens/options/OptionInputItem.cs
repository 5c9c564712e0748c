namespace LanternsBelow;

/// <summary>An action and the key that does it.</summary>
public sealed class OptionInputItem : Component
{
    public InputAction action = null!;
    public Label nameKey = null!;

    public bool isUnbinding { get; private set; }

    public static OptionInputItem Build(SceneObject list, InputAction action, UIInputOptionsWindow inputOptions)
    {
        var entry = list.AddEntry<Button>(LocalizationInterface.GetLocIdActionInputName(action.Name));
        var item = new OptionInputItem
        {
            action = action, nameKey = entry.Object.AddWords("", Rect.At(new(1, 0.5f), new(-32, 0), new(500, Font.Text.Capitals))),
        };
        entry.Clicked += () => inputOptions.Rebind(item);
        return entry.Object.Add(item);
    }

    public void UpdateViewKey()
    {
        string name = InputActionKeyName.GetCap(GlobalInputManager.currentInputDeviceType, action);
        isUnbinding = name == "None";
        nameKey.Text = isUnbinding ? LocalizationManager.GetText(Texts.Empty) : name;
        nameKey.Colour = isUnbinding ? new(1, 0, 0) : Tone.Words;
    }
}
