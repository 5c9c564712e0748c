namespace LanternsBelow;

/// <summary>The Register, a book in the hub: how much is known of the five sleepers, the last bosses, and the items that tell of them.</summary>
public sealed class UIInfoBoard : BoardWindow, IScreenInit
{
    /// <summary>How much is known of one of the five sleepers, in percent. The shown number counts up from what was shown last.</summary>
    public sealed class InfoItemsGroup
    {
        public LegenderyInfoItemDatabase.BossesType bossType; // the sleeper
        public Label procent = null!;
        public Rect bar = null!; // as long as the shown number is high
        public int currentProcent = -1; // the shown number; -1 before the first time
        public int targetProcent; // up to which it counts
    }

    const int Columns = 6; // of entries
    const float Pitch = 132; // from one entry to the next, and from one sleeper to the next
    const float BarWidth = 688; // if all is known of a sleeper

    public LegenderyInfoItemDatabase database = LegenderyInfoItemDatabase.Asset;
    public InfoItemsGroup[] groups = []; // on the left page
    public UIInfoBoardItem[] items = []; // on the right page
    public UISelectionInputGroup slotsGroup = null!;
    public UIInfoItemDetailWindow infoWindow = null!;

    SceneObject page = null!; // the right one
    UIInfoBoardItem? currentItem; // the selected entry

    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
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
            .Select(boss => AddSleeper(left, boss, board.database.bossesNameOfType[(int)boss]))];
        board.page = right;
        board.infoWindow = UIInfoItemDetailWindow.Build(right);
        board.infoWindow.Object.Add(new ScreenKeys
        {
            Enabled = true, Use = board.HideDescription, Hints = { new(ActionDescriptionInputType.Use, Texts.Hide) },
        });
        board.slotsGroup = it.Add<UISelectionInputGroup>();
        it.Add(new ScreenKeys(Texts.Close, CloseWindow));
        it.Add(board);
    }

    static InfoItemsGroup AddSleeper(SceneObject page, LegenderyInfoItemDatabase.BossesType boss, int name)
    {
        float y = -164 - Pitch * (int)boss;
        page.AddPiece(LegenderyInfoItemDatabase.SignOf(boss), new(0, 1), new(64, y - 8));
        page.AddWords(name, Rect.At(new(0, 1), new(160, y), new(520, Font.Text.Capitals)), Tone.Written);
        page.AddLine(Rect.At(new(0, 1), new(160, y - 52), new(BarWidth, 12)), Tone.PaperEdge);
        return new()
        {
            bossType = boss, procent = page.AddWords("", Rect.At(Vector2.One, new(-64, y + 8), new(160, Font.Digits.Capitals)), Tone.Stamp, Font.Digits),
            bar = page.AddLine(Rect.At(new(0, 1), new(160, y - 52), new(0, 12)), Colour.FromHex(0xa32a3a)).Rect,
        };
    }

    public void Init()
    {
        items =
        [
            .. database.data.Where(it => it.Item != null).Select((info, i) =>
                UIInfoBoardItem.Build(page, new(70 + Pitch * (i % Columns), -64 - Pitch * (i / Columns)), info.Item!, info.hero, database.GetPlace(info))),
        ];
        infoWindow.Object.MoveTo(int.MaxValue); // the bubble covers the entries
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
        infoWindow.Object.Active = false;
    }

    protected override void SwitchedOn() => UIInfoBoardItem.OnSelectItem += SelectItem;
    protected override void SwitchedOff() => UIInfoBoardItem.OnSelectItem -= SelectItem;

    public void SelectItem(UIInfoBoardItem slot)
    {
        currentItem = slot;
        infoWindow.Object.Active = true;
        infoWindow.UpdateInfo(slot);
    }

    public void HideDescription()
    {
        currentItem?.SetSelectSlot(false);
        infoWindow.Object.Active = false;
        Selection.Select(null);
    }

    public void UpdateProcent()
    {
        foreach (var group in groups) group.targetProcent = 100 - database.GetMindPercent(group.bossType); // that is what is still unknown
        StartRoutine(ViewFillProcent());
    }

    IEnumerator<Wait> ViewFillProcent()
    {
        bool isCounting = true;
        while (isCounting)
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
