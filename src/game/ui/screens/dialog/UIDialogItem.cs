namespace LanternsBelow;

/// <summary>An answer in a dialog, or the dots that lead to the next page.</summary>
public sealed class UIDialogItem : Component
{
    const float FadeSeconds = 0.5f;
    const float minDeltaTime = 0.03333f; // seconds by which the fading goes on in each frame

    static bool isClick; // whether the player has chosen an answer; further clicks are ignored while the other answers fade out

    public Label text = null!;
    public Button button = null!;
    public Group fade = null!;

    public AnswerItem? answer { get; private set; }

    UIDialogWindow dialogWindow = null!;

    public static UIDialogItem Build(SceneObject list, UIDialogWindow window)
    {
        var item = new UIDialogItem { dialogWindow = window };
        item.button = list.AddEntry("", item.OnClick);
        item.fade = item.button.Object.Add<Group>();
        item.text = item.button.Object.GetBelow<Label>()!;
        return item.button.Object.Add(item);
    }

    /// <param name="answer">null for the dots that lead to the next page</param>
    public void SetAnswer(AnswerItem? answer)
    {
        StopRoutines();
        SetColor(0);
        this.answer = answer;
        text.Text = LocalizationManager.GetText(answer?.answerId ?? Texts.Silence) + (answer?.inventroyCondition is { } price ? Write(price) : "");
        isClick = false;
        button.IsInteractable = false;
        button.Get<Rect>()!.Size = new(0, Lists.RowHeight + Math.Max(0, text.PreferredHeight - Font.Text.LineHeight));
    }

    /// <summary>Writes the money and the findings that an answer costs, each as what the hero has and what he needs, such as "$3/5".</summary>
    static string Write(DialogInventoryData price)
    {
        var pockets = PlayerManager.instancePlayer!.inventory;
        return Write(pockets.money, price.money, ShopCurrency.Money) + Write(pockets.investigate, price.investigate, ShopCurrency.Investigate);
    }

    static string Write(int own, int wanted, ShopCurrency currency) =>
        wanted == 0 ? "" : "  " + ColorHelper.ColorText(currency.Tint(), currency.Write($"{own}/{wanted}"));

    public void SetColor(float alpha) => fade.Alpha = alpha;

    public void OnClick()
    {
        if (isClick) return;
        isClick = true;
        dialogWindow.ClickOnAnswer(this);
    }

    /// <param name="callbackEnadShow">called when the answer has faded in</param>
    public void ShowText(Action? callbackEnadShow)
    {
        if (Object.IsActiveInScene) StartRoutine(FadeIn(callbackEnadShow));
        else callbackEnadShow?.Invoke();
    }

    IEnumerator<Wait> FadeIn(Action? callback)
    {
        for (float time = 0; time < FadeSeconds; time += minDeltaTime)
        {
            SetColor(time / FadeSeconds);
            yield return Wait.Frame;
        }
        SetColor(1);
        button.IsInteractable = true;
        callback?.Invoke();
    }
}
