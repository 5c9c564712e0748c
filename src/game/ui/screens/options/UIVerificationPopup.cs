namespace LanternsBelow;

/// <summary>A question in the options. It is a page on their stack, so that the keys act on it.</summary>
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
