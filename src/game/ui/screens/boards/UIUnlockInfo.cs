namespace LanternsBelow;

/// <summary>Shows an item that is new in the Register, with its text and the names of the sleepers (the last bosses) against whom it helps.</summary>
public sealed class UIUnlockInfo : Component, IScreenShow
{
    public Label itemName = null!, words = null!, message = null!;
    public Image ico = null!;
    public LegenderyInfoItemDatabase database = LegenderyInfoItemDatabase.Asset;

    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.AddDark();
        var tag = it.AddTag(new() { Size = new(960, 0), FitsHeight = true });
        tag.Add(new Column { Padding = new(72, 72, 72, 56), Spacing = 32 });
        var icon = tag.AddImage("Icon", null, new() { Size = new(96, 96) });
        icon.KeepsShape = true;
        var name = tag.AddParagraph("", Tone.Stamp);
        tag.AddLine(new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Size = new(0, 4) }, Tone.PaperEdge);
        var words = tag.AddParagraph("", Tone.Written);
        var screen = new UIUnlockInfo { ico = icon, itemName = name, words = words, message = tag.AddParagraph("", Tone.Note) };
        it.Add(new ScreenKeys { Use = screen.CloseWindow, Apply = screen.CloseWindow, Hints = { new(ActionDescriptionInputType.Use, Texts.GoOn) } });
        it.Add(screen);
    }

    public void StartShow()
    {
        GamePlayStateManager.Inst!.StopPlay(); // it may open in the middle of a fight
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.Open);
        GlobalInputManager.interfaceActions.IgnoreKeysForNewPage();
        FillInfoItem();
    }

    public void CloseWindow()
    {
        var next = UnlockInfoEvent.currentInfo?.nextEvent;
        UIGameCommonButtons.ReturnToButtleScreen();
        next?.Run();
    }

    public void FillInfoItem()
    {
        if (UnlockInfoEvent.currentInfo is not { item: { } item } info) return;
        ico.Sprite = item.icon;
        itemName.Text = LocalizationManager.GetText(item.nameId);
        words.Text = LocalizationManager.GetText(item.descriptionId);
        message.Text = LocalizationManager.GetText(info.messageUnlock);
        if (database.GetBossesNamesOfItemUnlock(item) is { Length: > 0 } names)
            message.Text += $"\n{LocalizationManager.List(names.Select(LocalizationManager.GetText))}{LocalizationManager.FullStop}";
        database.CheckUnlockInfoForAchievment();
    }
}
