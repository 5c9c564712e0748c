namespace LanternsBelow;

/// <summary>Tells the player that something went wrong, for some seconds. It outlives its scene.</summary>
public sealed class UIErrorWindow : Component
{
    public Label message = null!;

    public static UIErrorWindow? instance { get => field.Living(); private set; }

    public static readonly Template Template = new("UI/ErrorWindow", it =>
    {
        it.OutlivesScene = true;
        it.Add(new Canvas { Order = CanvasOrder.Overlay });
        var panel = it.AddPanel(new() { Anchor = new(0.5f, 1), Pivot = new(0.5f, 1), Offset = new(0, -48), Size = new(960, 0), FitsHeight = true });
        panel.Add(new Column { Padding = new(56, 48, 56, 32) });
        it.Add(new UIErrorWindow { message = panel.AddWords("", new() { AnchorMin = default, AnchorMax = Vector2.One, FitsHeight = true }) });
    });

    /// <summary>Shows an error. A second call changes the words, but the window still closes when the time of the first is over.</summary>
    public static void ShowError(int textId, float seconds = 6) => ShowError(LocalizationManager.GetText(textId), seconds);

    public static void ShowError(string text, float seconds = 6)
    {
        if (instance is not { } window) return;
        window.message.Text = text;
        window.Get<Canvas>()!.Enabled = true;
        window.StartRoutine(window.HideAfter(seconds));
    }

    protected override void SwitchedOn()
    {
        if (instance != null && instance != this)
        {
            Object.Active = false;
            return;
        }
        instance = this;
        Get<Canvas>()!.Enabled = false;
    }

    IEnumerator<Wait> HideAfter(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        Get<Canvas>()!.Enabled = false;
    }
}
