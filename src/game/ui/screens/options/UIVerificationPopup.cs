namespace LanternsBelow;

/// <summary>A question of the options, as a page on the stack.</summary>
public sealed class UIVerificationPopup : UIOptionTemplate
{
    public Question question = null!;

    public static UIVerificationPopup Build(SceneObject it)
    {
        var element = it.AddElement("Popup", Rect.Fill());
        return element.Add(new UIVerificationPopup { question = Question.Build(element) });
    }

    public void Ask(Wording words, Action<bool> answered, bool isNotice = false, bool isFinal = false)
    {
        root.OpenOption(this, isDisableOldObject: false);
        question.Ask(words, isYes =>
        {
            answered(isYes);
            root.CloseCurrentOption();
        }, isNotice, isFinal);
    }

    public override void Show() => Object.Active = true;
    public override void Hide(bool isDisableOject) => question.Object.Active = Object.Active = false;
}
