namespace LanternsBelow;

/// <summary>A dialog: the text of the other speaker page by page, and on the last page the answers of the hero.</summary>
public sealed class UIDialogWindow : Component, IScreenShow, IScreenDisable
{
    const char specailDevideSymbol = '®'; // stands in a text where the next page begins
    const float FadeSeconds = 0.5f; // in which the answers fade that were not chosen
    static readonly Vector2 HintCorner = new(-88, 60); // place of the key hints, inside the window

    public Image backImage = null!, painting = null!;
    public Image leftPortret = null!; // of the hero
    public UIAspectRatioImage rightPortret = null!; // of the other speaker
    public Label label = null!; // his name
    public Label message = null!; // what he says
    public SceneObject parentAnswers = null!;
    public UISelectionInputGroup seletionGroup = null!;
    public UITouchDialogHelper touchHelper = null!;
    public DesciptionKey useButtonDescription = new(ActionDescriptionInputType.Use, Texts.Choose);

    readonly List<UIDialogItem> answersPool = [];

    ScreenKeys skip = null!;
    Routine? running; // the answers fading in, or those that were not chosen fading out
    DialogProperty? dialogProps;
    AnswerItem[] offered = []; // the answers that the hero can give
    string[] messages = []; // the pages of what the other speaker says
    int currentMessage; // index of the page that is shown
    int textId; // number of the text that has all these pages
    bool isHeard; // whether the player has read it to the end before

    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.AddDark(0.45f);
        var back = it.AddImage("Back", null, Rect.Fill());
        back.Enabled = false;
        var painting = it.AddImage("Painting", null, Rect.At(new(0.5f, 1), new(0, -48), default));
        var panel = it.AddPanel(new() { Anchor = new(0.5f, 0), Pivot = new(0.5f, 0), Offset = new(0, 32), Size = new(1824, 0), FitsHeight = true });
        panel.Add(new Column { Padding = new(264, 124, 272, 40) });
        Image AddPhoto(float side) // 0: at the left, 1: at the right
        {
            var photo = panel.AddPiece("mind_detective_0", new(side, 1), new(side == 0 ? 32 : -32, -44));
            photo.Rect.Size = new(184, 184);
            photo.Rect.IsFree = true;
            return photo;
        }

        var title = panel.AddTitle("", Rect.At(new(0, 1), new(264, -44), new(1288, Font.Title.Capitals)));
        title.Rect.IsFree = true;
        var window = new UIDialogWindow
        {
            label = title, backImage = back, painting = painting, leftPortret = AddPhoto(0), rightPortret = AddPhoto(1).Object.Add(new UIAspectRatioImage()),
            message = panel.AddParagraph("")
        };
        window.message.Rect.Size = new(0, 3 * Font.Text.LineHeight); // as high as the photographs at least
        window.message.Object.Add(new UITextLineSpacingHelper { fonts = [new(Localization.GameLanguage.Chinese, 1.25f)] });
        var rule = panel.AddElement("Rule", new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Size = new(0, 40) });
        rule.AddLine(new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Size = new(0, 4) });
        window.parentAnswers = panel.AddElement("Answers",
            new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Offset = new(-60, 0), Size = new(60, 0), FitsHeight = true });
        window.parentAnswers.Add(new Column { Spacing = 4 });
        window.seletionGroup = it.Add(new UISelectionInputGroup { isE = true, isEnterToo = true, chooseE = window.useButtonDescription });
        window.touchHelper = UITouchDialogHelper.Build(panel, window.seletionGroup);
        window.skip = panel.Add(new ScreenKeys(Texts.Skip, window.Skip));
        it.Add(window);
    }

    public void StartShow()
    {
        dialogProps = EventDialogManager.currentDialog;
        UIDescriptionInputPanel.instance?.MoveTo(HintCorner);
        FillDialogInfo();
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(useButtonDescription);
        GamePlayStateManager.Inst!.StopPlay();
    }

    public void Disable()
    {
        StopRoutines();
        skip.Enabled = false;
        DisableAllAnswer();
        if (dialogProps != null) UIDescriptionInputPanel.instance?.MoveTo(UIDescriptionInputPanel.Corner);
        dialogProps = null;
        seletionGroup.DisableGroup();
        UIDescriptionInputPanel.instance?.HideDescriptions(useButtonDescription);
    }

    protected override void Destroyed() => Disable();

    public static void Close() => UIGameCommonButtons.ReturnToButtleScreen();

    void FillDialogInfo()
    {
        if (dialogProps is not { } dialog) return;
        var hero = HeroPropertyManager.GetCurrenStorytHero();
        label.Text = LocalizationManager.GetText(dialog.labelId);
        textId = dialog.GetMessageId(hero.heroType);
        isHeard = Heard.Has(textId);
        offered = Array.FindAll(dialog.answers, it => it.IsOffered(hero.heroType, PlayerManager.instancePlayer!.inventory));
        messages = LocalizationManager.GetText(textId).Split(specailDevideSymbol, StringSplitOptions.TrimEntries);
        rightPortret.SetImage(dialog.right);
        leftPortret.Sprite = hero.dialogPortret;
        backImage.Sprite = dialog.back;
        rightPortret.Object.Active = dialog.right != null;
        backImage.Enabled = dialog.back != null || dialog.isOnBlack;
        backImage.Colour = dialog.isOnBlack ? Colour.Black : Colour.White;
        painting.Enabled = dialog.painting != null;
        if (dialog.painting is { } name) RevealPainting(name);
        ShowPage(0);
    }

    void RevealPainting(string name)
    {
        painting.Sprite = Sheet.Load("interface/found").Sprites[name];
        painting.Tint = Colour.Clear;
        painting.Rect.Size = Canvas.SizeOf(painting.Sprite);
        StartRoutine(EndingPage.Reveal(painting, wait: 0.5f, seconds: 2, sleepers: []));
    }

    public void ShowPage(int page)
    {
        DisableAllAnswer();
        currentMessage = page;
        message.Text = messages[page];
        string voice = dialogProps?.voice ?? "";
        if (voice != "") Murmur.Play(voice, Camera.Main?.Position ?? default);
        else UISoundsManager.Instance?.PlayUISound(UISoundClipType.Open);
        bool isLast = page == messages.Length - 1;
        skip.Enabled = isHeard && (offered.Length <= 1 || !isLast); // a choice between answers cannot be skipped
        if (isLast) FillAnswer();
        else FillFakeAnswer();
    }

    /// <summary>Takes a line for an answer that is not in use, or makes one. Each call gives another line.</summary>
    UIDialogItem getAnswerItem
    {
        get
        {
            var item = answersPool.FindOrAdd(it => !it.Object.Active, () => UIDialogItem.Build(parentAnswers, this));
            item.Object.Active = true;
            return item;
        }
    }

    /// <summary>Shows the dots that lead to the next page.</summary>
    void FillFakeAnswer()
    {
        var item = getAnswerItem;
        item.SetAnswer(null);
        RunInstead(WaitActivateInputAnswers([item]));
    }

    void FillAnswer()
    {
        Heard.Add(textId);
        List<UIDialogItem> shown = [];
        foreach (var answer in offered)
        {
            var item = getAnswerItem;
            item.SetAnswer(answer);
            shown.Add(item);
        }
        if (shown.Count > 0) RunInstead(WaitActivateInputAnswers(shown));
        else FillFakeAnswer();
    }

    /// <summary>Fades in the answers one after the other. The player can choose when the first one is opaque.</summary>
    IEnumerator<Wait> WaitActivateInputAnswers(List<UIDialogItem> items)
    {
        for (int i = 0; i < items.Count; i++)
        {
            yield return Wait.Frame;
            items[i].ShowText(i == 0 ? LetChoose : null);
        }

        void LetChoose()
        {
            seletionGroup.InitSelectGroup(items.Select(it => it.button));
            seletionGroup.EnableGroup();
            touchHelper.StartShow(items.Select(it => it.button));
        }
    }

    public void ClickOnAnswer(UIDialogItem answer) => RunInstead(HideAnswerAndAply(answer));

    IEnumerator<Wait> HideAnswerAndAply(UIDialogItem chosen)
    {
        foreach (var item in answersPool)
            if (item != chosen) item.button.IsInteractable = false;
        yield return Wait.Frame;
        yield return Wait.DuringReal(FadeSeconds, part =>
        {
            foreach (var item in answersPool)
                if (item != chosen) item.SetColor(1 - part);
        });
        if (chosen.answer == null && currentMessage < messages.Length - 1) ShowPage(currentMessage + 1);
        else Apply(chosen.answer);
    }

    static void Apply(AnswerItem? answer)
    {
        if (answer != null) EventDialogManager.UseAnswer(answer);
        else Close(); // a dialog without answers ends here
    }

    /// <summary>Skips a text that was shown before, to its answers. If there is no choice between answers, the dialog ends.</summary>
    void Skip()
    {
        if (offered.Length > 1) ShowPage(messages.Length - 1);
        else RunInstead(End());

        IEnumerator<Wait> End()
        {
            yield return Wait.Frame; // otherwise the same press would open the pause
            Apply(offered.FirstOrDefault());
        }
    }

    void RunInstead(IEnumerator<Wait> steps)
    {
        running?.Stop();
        running = StartRoutine(steps);
    }

    void DisableAllAnswer()
    {
        touchHelper.Object.Active = false;
        foreach (var item in answersPool)
        {
            item.SetColor(0);
            item.Object.Active = false;
        }
    }
}
