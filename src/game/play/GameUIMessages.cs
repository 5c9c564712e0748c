namespace LanternsBelow;

/// <summary>Hands texts, as words or by their numbers, to the interface.</summary>
public static class GameUIMessages
{
    public static event Action<string, Colour>? OnDisplayText;
    public static event Action<string, Vector2>? OnDisplayBubbleText;
    public static event Action<string, Colour, SceneObject>? OnDisplayUnitText;
    public static event Action<string, Colour, Vector2>? OnDisplayVFXText;

    public static void DisplayText(string text, Colour colour) => OnDisplayText?.Invoke(text, colour);
    public static void DisplayText(int text, Colour colour) => DisplayText(LocalizationManager.GetText(text), colour);

    public static void DisplayBubbleText(string text, Vector2 position) => OnDisplayBubbleText?.Invoke(text, position);
    public static void DisplayBubbleText(int text, Vector2 position) => DisplayBubbleText(LocalizationManager.GetText(text), position);

    public static void DisplayUnitText(string text, Colour colour, SceneObject anchor) => OnDisplayUnitText?.Invoke(text, colour, anchor);
    public static void DisplayUnitText(int text, Colour colour, SceneObject anchor) => DisplayUnitText(LocalizationManager.GetText(text), colour, anchor);

    /// <summary>Shows the floating text of an effect.</summary>
    public static void DisplayVFXText(string text, Colour colour, Vector2 position) => OnDisplayVFXText?.Invoke(text, colour, position);
    public static void DisplayVFXText(int text, Colour colour, Vector2 position) => DisplayVFXText(LocalizationManager.GetText(text), colour, position);
}
