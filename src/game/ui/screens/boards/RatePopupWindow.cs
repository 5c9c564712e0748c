namespace LanternsBelow;

/// <summary>Asks the player once to rate the game, on phones only.</summary>
public sealed class RatePopupWindow : Component
{
    public static readonly Template Template = new("UI/RatePopup", it =>
    {
        it.Add(new Canvas { Order = CanvasOrder.CreatedScreen });
        it.AddDark();
        var window = new RatePopupWindow();
        var panel = it.AddPanel(new() { Size = new(1200, 0), FitsHeight = true });
        panel.Add(new Column { Padding = 56, Spacing = 48, Align = new(0.5f, 1) });
        panel.AddParagraph(Texts.DoYouLikeItDownHere).Align = new(0.5f, 1);
        var row = panel.AddElement("Buttons", new() { FitsWidth = true, FitsHeight = true });
        row.Add(new Row { Spacing = 24, IsEven = true });
        window.buttonsGroup = it.Add(UISelectionInputGroup.ForUseAndApply());
        window.buttonsGroup.InitSelectGroup(row.AddButton(Texts.SaySo, new(), window.RateUs), row.AddButton(Texts.Later, new(), window.Close),
            row.AddButton(Texts.NeverAsk, new(), window.DisableRate));
        it.Add(window);
    });

    UISelectionInputGroup buttonsGroup = null!;

    public void Close()
    {
        buttonsGroup.DisableGroup();
        Object.Active = false;
        UIGameCommonButtons.ReturnToButtleScreen();
    }

    public void RateUs()
    {
        RateAppController.ShowAppstore();
        Close();
    }

    public void DisableRate()
    {
        RateAppController.DisableCheckRatewindow();
        Close();
    }

    protected override void FirstFrame()
    {
        GamePlayStateManager.Inst!.DisableInput();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        buttonsGroup.EnableGroup();
    }
}
