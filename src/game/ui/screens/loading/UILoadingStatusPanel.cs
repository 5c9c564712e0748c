namespace LanternsBelow;

/// <summary>Says that the zone is being loaded, and then that the player can begin.</summary>
public sealed class UILoadingStatusPanel : Component
{
    public Label textLoading = null!, textLoadingComplete = null!;
    public int loadingText = Texts.Loading;
    public float timeLoadingAnim = 0.25f, speedLoadingCompleteAnimation = 1.2f;

    public static UILoadingStatusPanel Build(SceneObject it)
    {
        var panel = it.AddElement("Status", Panels.Pixels(396, 217, 80, 40));
        panel.AddFlame(new(0, 0.5f), default);
        Label Words() =>
            panel.AddWords("", new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Pivot = new(0, 0.5f), Offset = new(48, 4), Size = new(-48, 28) });
        return panel.Add(new UILoadingStatusPanel { textLoading = Words(), textLoadingComplete = Words() });
    }

    public void ShowLoaingText()
    {
        Show(isComplete: false);
        textLoading.Text = LocalizationManager.GetText(loadingText);
        StartRoutine(LoadingTextEffect());
    }

    public void ShowLoadingCompleteText()
    {
        Show(isComplete: true);
        textLoadingComplete.Text = LocalizationManager.GetText(GlobalInputManager.currentInputDeviceType switch
        {
            InputDeviceType.XJoystick => Texts.PressAnyButton,
            InputDeviceType.Touch => Texts.TapHere,
            _ => Texts.PressAnyKey,
        });
        StartRoutine(LoadingCompleteEffect());
    }

    void Show(bool isComplete)
    {
        StopRoutines();
        textLoading.Enabled = !isComplete;
        textLoadingComplete.Enabled = isComplete;
    }

    IEnumerator<Wait> LoadingTextEffect()
    {
        int letters = textLoading.LetterCount, dots = Math.Min(3, letters);
        for (int hidden = 0; ; hidden = hidden == 0 ? dots : hidden - 1)
        {
            textLoading.VisibleLetters = letters - hidden;
            yield return Wait.RealSeconds(timeLoadingAnim);
        }
    }

    IEnumerator<Wait> LoadingCompleteEffect()
    {
        for (float time = 0; ; time += Time.Step)
        {
            textLoadingComplete.Tint = Colour.White with { A = 1 - MathF.Abs(time * speedLoadingCompleteAnimation % 2 - 1) };
            yield return Wait.Frame;
        }
    }
}
