namespace LanternsBelow;

/// <summary>An entry of the Register: an item, which is grey until a hero finds it.</summary>
public sealed class UIInfoBoardItem : Component, ISelect
{
    public Image frame = null!, image = null!;
    public ItemData item = null!;

    /// <summary>The hero who can find the item.</summary>
    public HeroType type = HeroType.None;

    /// <summary>The zone in which he can find it.</summary>
    public ZoneConfigResources? zone;

    public static event Action<UIInfoBoardItem>? OnSelectItem;

    public bool isOpen => item.isFound;

    public static UIInfoBoardItem Build(SceneObject page, Vector2 offset, ItemData item, HeroType type, ZoneConfigResources? place)
    {
        var frame = page.AddImage("Entry", Panels.Piece("entry"), Rect.At(new(0, 1), offset, new(SlotFace.Size)));
        frame.Border = 5;
        var icon = frame.Object.AddImage("Icon", item.icon, new() { Size = new(96, 96) });
        icon.KeepsShape = true;
        var slot = new UIInfoBoardItem { frame = frame, image = icon, item = item, type = type, zone = place };
        frame.Object.Add<Button>().AddSounds();
        return frame.Object.Add(slot);
    }

    public void UpdateImageState()
    {
        image.IsGrey = !isOpen;
        SetSelectSlot(false);
    }

    /// <summary>Shows the entry as selected or not. The board then shows the texts about the selected one.</summary>
    public void SetSelectSlot(bool isActive)
    {
        string piece = isOpen ? "entry_found" : "entry";
        frame.Sprite = Panels.Piece(isActive ? "entry_selected" : piece);
        if (isActive) OnSelectItem?.Invoke(this);
    }

    public void Selected(bool isSelected) => SetSelectSlot(isSelected);
}

/// <summary>The texts about the selected entry: a bubble with its name or who can find it, and below what it is or where it can be found.</summary>
public sealed class UIInfoItemDetailWindow : Component
{
    /// <summary>The distance from the middle of an entry to the edge of the bubble.</summary>
    public float space = 80;

    public Rect window = null!;
    public Label textView = null!, story = null!;

    public static UIInfoItemDetailWindow Build(SceneObject page)
    {
        var words = page.AddElement("Words", Rect.Fill());
        words.AddLine(Rect.At(default, new(64, 312), new(784, 4)), Tone.PaperEdge);
        var bubble = words.AddImage("Bubble", Panels.Piece("speech"), new() { Anchor = new(0, 1), Pivot = new(0.5f), Size = new(400, 0), FitsHeight = true });
        bubble.Border = 3;
        bubble.TakesPointer = false;
        bubble.Object.Add(new Column { Padding = new(24, 24, 24, 16) });
        var text = bubble.Object.AddParagraph("");
        return words.Add(new UIInfoItemDetailWindow
        {
            window = bubble.Rect, textView = text, story = words.AddWords("", Rect.At(default, new(64, 56), new(784, 228)), Tone.Written),
        });
    }

    public void UpdateInfo(UIInfoBoardItem slot)
    {
        UpdatePosition(slot.Get<Rect>()!);
        if (slot.isOpen)
        {
            textView.Text = LocalizationManager.GetText(slot.item.nameId);
            story.Text = LocalizationManager.GetText(slot.item.descriptionId);
            return;
        }
        textView.Text = slot.type == HeroType.None ? LocalizationManager.GetText(Texts.NobodyKnowsWhereThisIsNow)
            : Say(Texts.MayComeAcrossThis, HeroPropertyManager.GetHeroProperty(slot.type)!.specialization);
        story.Text = slot.zone is { } place && !ZonesDatabase.IsLockZone(place) ? Say(Texts.ItShould, place.idLocName) : "";
    }

    /// <summary>Places the bubble beside an entry, on the side where there is more room.</summary>
    void UpdatePosition(Rect slot)
    {
        var middle = slot.Offset + new Vector2(slot.Size.X, -slot.Size.Y) / 2;
        float distance = space + window.Size.X / 2;
        window.Offset = middle + new Vector2(middle.X >= Get<Rect>()!.Width / 2 ? -distance : distance, 0);
    }

    static string Say(int text, int what) => LocalizationManager.GetText(text).Fill(LocalizationManager.GetText(what));
}

/// <summary>The Register, a book in the hub: how much is known of the five sleepers, the last bosses, and the items that tell of them.</summary>
public sealed class UIInfoBoard : BoardWindow, IScreenInit
{
    /// <summary>How much is known of one of the five sleepers, in percent. The shown number counts up from what was shown last.</summary>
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
        foreach (var group in groups) group.targetProcent = 100 - database.GetMindPercent(group.bossType); // GetMindPercent is what is not known yet
        StartRoutine(ViewFillProcent());
    }

    static InfoItemsGroup AddSleeper(SceneObject page, LegenderyInfoItemDatabase.BossesType boss, int name)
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
