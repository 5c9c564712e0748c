namespace LanternsBelow;

/// <summary>
/// A window over a screen that wants a yes or a no. The key of "Apply" takes the chosen answer, at first the yes, unless that is for good; that of "Space" is
/// always a no, and so is the way back, unless something would be lost by it.
/// </summary>
public sealed class Question : Component
{
    readonly DesciptionKey yes = new(ActionDescriptionInputType.Use, Texts.Choose), no = new(ActionDescriptionInputType.Back, Texts.AnswerNo);
    Label message = null!;
    Button accept = null!, refuse = null!;
    UISelectionInputGroup group = null!;
    OutOfTheDark appearing = null!;
    Action<bool>? answered;
    bool isYesSafe, isFinal;

    public bool IsOpen => Object.Active;

    public static Question Build(SceneObject screen)
    {
        var it = screen.AddElement("Question", Rect.Fill());
        var question = new Question();
        question.appearing = it.Add<OutOfTheDark>();
        it.AddDark();
        var panel = it.AddPanel(new() { Size = new(960, 0), FitsHeight = true });
        panel.Add(new Column { Padding = new(56, 72, 56, 56), Spacing = 48, Align = new(0.5f, 1) });
        question.message = panel.AddParagraph("");
        question.message.Align = new(0.5f, 1);
        var answers = panel.AddElement("Answers", new() { FitsWidth = true, FitsHeight = true });
        answers.Add(new Row { Spacing = 48, IsEven = true });
        question.accept = answers.AddButton(Texts.AnswerYes, new(), question.ClickYes);
        question.refuse = answers.AddButton(Texts.AnswerNo, new(), question.ClickNo);
        question.group = it.Add<UISelectionInputGroup>();
        question.group.InitSelectGroup(question.accept, question.refuse);
        it.Add(new ScreenKeys { Enabled = true, Apply = question.ClickChosen, Space = question.ClickNo, Back = question.Leave });
        it.Active = false;
        return it.Add(question);
    }

    /// <param name="answered">is told once, when the window is gone</param>
    /// <param name="isNotice">there is nothing to refuse</param>
    /// <param name="isYesSafe">whoever only wants to get out loses nothing by a yes</param>
    /// <param name="isFinal">a yes cannot be undone: two quick presses of one key must not say it</param>
    public void Ask(Wording words, Action<bool> answered, bool isNotice = false, bool isYesSafe = false, bool isFinal = false)
    {
        words.Show(message);
        this.answered = answered;
        this.isYesSafe = isYesSafe || isNotice;
        this.isFinal = isFinal;
        refuse.Object.Active = !isNotice;
        ((Wording)(isNotice ? Texts.AllRight : Texts.AnswerYes)).Show(accept.Object.GetBelow<Label>()!);
        Object.Active = true;
    }

    public void ClickYes() => Answer(true);
    public void ClickNo() => Answer(false);

    protected override void SwitchedOn()
    {
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(yes, isYesSafe ? null : no);
        group.EnableGroup((isFinal ? refuse : accept).Object);
        appearing.StartShow();
    }

    protected override void SwitchedOff()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(yes, no);
        group.DisableGroup();
    }

    void Leave() => Answer(isYesSafe);
    void ClickChosen() => Answer(Selection.Current != refuse);

    void Answer(bool isYes)
    {
        if (!IsOpen) return;
        Object.Active = false;
        answered?.Invoke(isYes);
    }
}
