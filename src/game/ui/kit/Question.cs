namespace LanternsBelow;

/// <summary>A window with a question. The key of "Apply" answers yes, the key of "Space" no; the key of "Back" does nothing.</summary>
public sealed class Question : Component
{
    Label message = null!;
    Button accept = null!, refuse = null!;
    UISelectionInputGroup group = null!;
    ScreenFadeIn appearing = null!;
    Action<bool>? answered;

    public bool IsOpen => Object.Active;

    public static Question Build(SceneObject screen)
    {
        var it = screen.AddElement("Question", Rect.Fill());
        var question = new Question();
        question.appearing = it.Add<ScreenFadeIn>();
        it.AddDark();
        var panel = it.AddPanel(new() { Size = new(960, 0), FitsHeight = true });
        panel.Add(new Column { Padding = new(56, 72, 56, 56), Spacing = 48, Align = new(0.5f, 1) });
        question.message = panel.AddParagraph("");
        question.message.Align = new(0.5f, 1);
        var answers = panel.AddElement("Answers", new() { FitsWidth = true, FitsHeight = true });
        answers.Add(new Row { Spacing = 48, IsEven = true });
        question.accept = answers.AddButton(Texts.AnswerYes, new(), question.ClickYes, ActionDescriptionInputType.Apply);
        question.refuse = answers.AddButton(Texts.AnswerNo, new(), question.ClickNo, ActionDescriptionInputType.Space);
        question.group = it.Add<UISelectionInputGroup>();
        question.group.InitSelectGroup(question.accept, question.refuse);
        it.Active = false;
        return it.Add(question);
    }

    /// <param name="answered">called once, after the window has closed</param>
    /// <param name="isNotice">whether the words only tell something, so that there is one button</param>
    /// <param name="isFinal">a yes cannot be undone, so a double press of the key that opened the window must not answer it</param>
    public void Ask(Wording words, Action<bool> answered, bool isNotice = false, bool isFinal = false)
    {
        message.SetWords(words);
        this.answered = answered;
        refuse.Object.Active = !isNotice;
        accept.SetWords(isNotice ? Texts.AllRight : Texts.AnswerYes);
        Object.Active = true;
        if (isFinal) GlobalInputManager.interfaceActions.IgnoreConfirming();
    }

    public void ClickYes() => Answer(true);
    public void ClickNo() => Answer(false);

    protected override void SwitchedOn()
    {
        group.EnableGroup();
        appearing.StartShow();
    }

    protected override void SwitchedOff() => group.DisableGroup();

    void Answer(bool isYes)
    {
        if (!IsOpen) return;
        Object.Active = false;
        answered?.Invoke(isYes);
    }
}
