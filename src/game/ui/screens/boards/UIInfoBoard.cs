namespace LanternsBelow;

/// <summary>A place of the Register: something that was written in, or a question.</summary>
public sealed class UIInfoBoardItem : Component, ISelect
{
    public Image frame = null!, image = null!;
    public Label question = null!;
    public ItemData item = null!;

    /// <summary>Who may come across it.</summary>
    public HeroType type = HeroType.None;

    /// <summary>The chapter of his in which he may.</summary>
    public ZoneConfigResources? place;

    public static event Action<UIInfoBoardItem>? OnSelectItem;

    public bool isOpen => item.isFound;

    public static UIInfoBoardItem Build(SceneObject page, Vector2 offset, ItemData item, HeroType type, ZoneConfigResources? place)
    {
        var frame = page.AddImage("Entry", Panels.Piece("entry"), Rect.At(new(0, 1), offset, new(SlotFace.Size)));
        frame.Border = 5;
        var icon = frame.Object.AddImage("Icon", item.icon, new() { Size = new(96, 96) });
        icon.KeepsShape = true;
        icon.TakesPointer = false;
        var question = frame.Object.AddWords("?", new() { Size = new(40, Font.Text.Capitals) }, Tone.PaperEdge);
        question.Align = new(0.5f);
        var slot = new UIInfoBoardItem { frame = frame, image = icon, question = question, item = item, type = type, place = place };
        frame.Object.Add<Button>().MakeHeard();
        return frame.Object.Add(slot);
    }

    public void UpdateImageState()
    {
        (image.Enabled, question.Enabled) = (isOpen, !isOpen);
        SetSelectSlot(false);
    }

    public void SetSelectSlot(bool isActive)
    {
        frame.Sprite = Panels.Piece(isActive ? "entry_selected" : isOpen ? "entry_found" : "entry");
        if (isActive) OnSelectItem?.Invoke(this);
    }

    public void Selected(bool isSelected) => SetSelectSlot(isSelected);
}

/// <summary>What is written about the chosen place; for a question, who may find the answer, and where, if somebody has been there.</summary>
public sealed class UIInfoItemDetailWindow : Component
{
    public Label nameView = null!, textView = null!;

    public static UIInfoItemDetailWindow Build(SceneObject page)
    {
        var window = page.AddElement("Words", Rect.At(default, new(64, 56), new(784, 256)));
        window.AddLine(Rect.At(new(0, 1), default, new(784, 4)), Tone.PaperEdge);
        var words = window.AddElement("Lines", Rect.At(new(0, 1), new(0, -28), new(784, 228)));
        words.Add(new Column { Spacing = 16 });
        return window.Add(new UIInfoItemDetailWindow { nameView = words.AddParagraph("", Tone.Stamp), textView = words.AddParagraph("", Tone.Written) });
    }

    public void UpdateInfo(UIInfoBoardItem slot)
    {
        nameView.Object.Active = slot.isOpen;
        if (slot.isOpen) nameView.Text = LocalizationManager.GetText(slot.item.nameId);
        textView.Text = slot.isOpen ? LocalizationManager.GetText(slot.item.descriptionId)
            : slot.type == HeroType.None ? LocalizationManager.GetText(Texts.NobodyKnowsWhereThisIsNow)
            : Say(Texts.MayComeAcrossThis, HeroPropertyManager.GetHeroProperty(slot.type)!.specialization);
        if (!slot.isOpen && slot.place is { } place && !ZonesDatabase.IsLockZone(place)) textView.Text += "\n" + Say(Texts.ItShould, place.idLocName);
    }

    static string Say(int text, int what) => LocalizationManager.GetText(text).Fill(LocalizationManager.GetText(what));
}

/// <summary>
/// The Register. On the left the five old ones and how much is known of each, on the right every testimony and book there is.
/// </summary>
public sealed class UIInfoBoard : BoardWindow, IScreenInit
{
    /// <summary>One of the five. The count goes on from what was shown last.</summary>
    public sealed class InfoItemsGroup
    {
        public LegenderyInfoItemDatabase.BossesType bossType;
        public Label procent = null!;
        public Rect bar = null!;
        public int currentProcent = -1, targetProcent;
    }

    const int Columns = 6;
    const float Pitch = 132, BarWidth = 688;

    public LegenderyInfoItemDatabase database = LegenderyInfoItemDatabase.Asset;
    public UIInfoBoardItem[] items = [];
    public InfoItemsGroup[] groups = [];
    public UISelectionInputGroup slotsGroup = null!;
    public UIInfoItemDetailWindow infoWindow = null!;

    SceneObject page = null!;

    /// <summary>There while the words are hidden: the same key brings them back.</summary>
    SceneObject hidden = null!;
    UIInfoBoardItem? currentItem;

    public static void Build(SceneObject it)
    {
        it.Add<OutOfTheDark>();
        var pictures = Sheet.Load("interface/front").Sprites;
        it.AddImage("Desk", pictures["desk"], Rect.Fill());
        var left = it.AddPaper(Rect.At(new(0, 1), new(40, -32), new(912, 936)));
        var right = it.AddPaper(Rect.At(Vector2.One, new(-40, -32), new(912, 936)));
        it.AddImage("Fold", pictures["fold"], Panels.Pixels(232, 9, 16, 232)).TakesPointer = false;
        left.AddTitle(Texts.Register, Rect.At(new(0, 1), new(64, -56), new(784, Font.Title.Capitals)), Tone.Written);
        left.AddLine(Rect.At(new(0, 1), new(64, -128), new(784, 4)), Tone.Stamp);
        left.AddWords(Texts.WhatIsKnownOfTheFiveSleepers, Rect.At(new(0, 1), new(64, -800), new(784, 76)), Tone.Note);
        var board = new UIInfoBoard();
        board.groups = [.. Enum.GetValues<LegenderyInfoItemDatabase.BossesType>()
            .Select(boss => AddGod(left, boss, board.database.bossesNameOfType[(int)boss]))];
        board.page = right;
        board.infoWindow = UIInfoItemDetailWindow.Build(right);
        board.infoWindow.Object.Add(new ScreenKeys
        {
            Enabled = true, Use = board.HideDescription, Hints = { new(ActionDescriptionInputType.Use, Texts.Hide) },
        });
        board.hidden = it.AddElement("Hidden", Rect.Fill());
        board.hidden.Add(new ScreenKeys { Enabled = true, Use = board.ShowDescription, Hints = { new(ActionDescriptionInputType.Use, Texts.Choose) } });
        board.hidden.Active = false;
        board.slotsGroup = it.Add<UISelectionInputGroup>();
        it.Add(new ScreenKeys(Texts.Close, CloseWindow));
        it.Add(board);
    }

    public void Init()
    {
        items =
        [
            .. database.data.Where(it => it.Item != null).Select((info, i) =>
                UIInfoBoardItem.Build(page, new(70 + Pitch * (i % Columns), -64 - Pitch * (i / Columns)), info.Item!, info.hero, database.GetPlace(info))),
        ];
        slotsGroup.InitSelectGroup(items.Select(it => it.Get<Selectable>()!));
        database.CheckUnlockInfoForAchievment();
    }

    public override void StartShow()
    {
        base.StartShow();
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.Open);
        foreach (var item in items) item.UpdateImageState();
        infoWindow.Object.Active = false;
        UpdateProcent();
        slotsGroup.EnableGroup(slotsGroup.currentSelectable?.Object);
    }

    public override void Disable()
    {
        StopRoutines();
        slotsGroup.DisableGroup();
        infoWindow.Object.Active = hidden.Active = false;
    }

    protected override void SwitchedOn() => UIInfoBoardItem.OnSelectItem += SelectItem;
    protected override void SwitchedOff() => UIInfoBoardItem.OnSelectItem -= SelectItem;

    public void SelectItem(UIInfoBoardItem slot)
    {
        currentItem = slot;
        infoWindow.Object.Active = true;
        hidden.Active = false;
        infoWindow.UpdateInfo(slot);
    }

    public void HideDescription()
    {
        currentItem?.SetSelectSlot(false);
        (infoWindow.Object.Active, hidden.Active) = (false, true);
        Selection.Select(null);
    }

    void ShowDescription() => currentItem?.Get<Selectable>()!.Select();

    public void UpdateProcent()
    {
        foreach (var group in groups) group.targetProcent = 100 - database.GetMindPercent(group.bossType);
        StartRoutine(ViewFillProcent());
    }

    static InfoItemsGroup AddGod(SceneObject page, LegenderyInfoItemDatabase.BossesType boss, int name)
    {
        float y = -164 - 132 * (int)boss;
        page.AddPiece(LegenderyInfoItemDatabase.SignOf(boss), new(0, 1), new(64, y - 8));
        page.AddWords(name, Rect.At(new(0, 1), new(160, y), new(520, Font.Text.Capitals)), Tone.Written);
        page.AddLine(Rect.At(new(0, 1), new(160, y - 52), new(BarWidth, 12)), Tone.PaperEdge);
        return new()
        {
            bossType = boss, procent = page.AddWords("", Rect.At(Vector2.One, new(-64, y + 8), new(160, Font.Digits.Capitals)), Tone.Stamp, Font.Digits),
            bar = page.AddLine(Rect.At(new(0, 1), new(160, y - 52), new(0, 12)), Colour.FromHex(0xa32a3a)).Rect,
        };
    }

    IEnumerator<Wait> ViewFillProcent()
    {
        for (bool isCounting = true; isCounting;)
        {
            isCounting = false;
            foreach (var group in groups)
            {
                if (group.currentProcent >= group.targetProcent) continue;
                group.currentProcent++;
                isCounting = true;
                group.procent.Text = LocalizationManager.GetText(Texts.Percent).Fill(group.currentProcent);
                group.procent.Colour = group.currentProcent > 0 ? Tone.Stamp : Tone.Third;
                group.bar.Size = new(MathF.Floor(BarWidth * group.currentProcent / 100 / Canvas.Pixel) * Canvas.Pixel, 12);
            }
            yield return Wait.Frame;
        }
    }
}
