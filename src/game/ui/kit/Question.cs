namespace LanternsBelow;

/// <summary>A window over a screen that wants a yes or a no: by pointer, or by the keys of "Apply" and "Space".</summary>
public sealed class Question : Component
{
    readonly DesciptionKey yes = new(ActionDescriptionInputType.Apply, 17), no = new(ActionDescriptionInputType.Space, 18);
    Label message = null!;
    Action<bool>? answered;

    static InterfaceActionsKeys Keys => GlobalInputManager.interfaceActions;

    public bool IsOpen => Object.Active;

    public static Question Build(SceneObject screen)
    {
        var it = screen.AddElement("Question", Rect.Fill());
        var question = new Question();
        it.AddDark();
        var panel = it.AddPanel(new() { Size = new(960, 0), FitsHeight = true });
        panel.Add(new Column { Padding = new(56, 72, 56, 56), Spacing = 48, Align = new(0.5f, 1) });
        question.message = panel.AddParagraph("");
        question.message.Align = new(0.5f, 1);
        var answers = panel.AddElement("Answers", new() { FitsWidth = true, FitsHeight = true });
        answers.Add(new Row { Spacing = 48, IsEven = true });
        answers.AddButton(17, new(), question.ClickYes);
        answers.AddButton(18, new(), question.ClickNo);
        it.Active = false;
        return it.Add(question);
    }

    /// <param name="answered">is told once, when the window is gone</param>
    public void Ask(int textId, Action<bool> answered)
    {
        ((Wording)textId).Show(message);
        this.answered = answered;
        Object.Active = true;
    }

    public void ClickYes() => Answer(true);
    public void ClickNo() => Answer(false);

    protected override void SwitchedOn()
    {
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(yes, no);
        Keys.OnApply += ClickYes;
        Keys.OnSpace += ClickNo;
    }

    protected override void SwitchedOff()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(yes, no);
        Keys.OnApply -= ClickYes;
        Keys.OnSpace -= ClickNo;
    }

    void Answer(bool isYes)
    {
        if (!IsOpen) return;
        Object.Active = false;
        answered?.Invoke(isYes);
    }
}
