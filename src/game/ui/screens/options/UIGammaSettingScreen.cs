using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>The page for the brightness, with two lanterns to judge it by.</summary>
public sealed class UIGammaSettingScreen : UIOptionLines
{
    const float SLIDER_STEP = 5;

    public Slider brightness = null!;

    /// <summary>The page "Picture" if it has opened this one, else null.</summary>
    public UIGraphicWindow? grapicsWindow;

    public static UIGammaSettingScreen Build(SceneObject page)
    {
        var screen = new UIGammaSettingScreen();
        var cover = page.AddImage("Cover", null, Panels.Pixels(6, 32, 348, 152));
        cover.Colour = Tone.Lacquer;
        screen.BuildLines(page);
        screen.brightness = screen.list.AddSliderEntry(Texts.Brightness);
        screen.brightness.Step = SLIDER_STEP;
        screen.brightness.Changed += value =>
        {
            if (GraphicsSettingController.currentSetting is not { } setting || setting.brightness == value / 100) return;
            setting.brightness = value / 100;
            GraphicsSettingController.SetCurrentBrightness();
            screen.grapicsWindow?.SetSaveChanges(false);
        };
        for (int i = 0; i < 2; i++)
        {
            page.AddImage("Night", null, Panels.Pixels(96 + 96 * i, 72, 72, 56)).Colour = Colour.Black;
            var lantern = page.AddImage("Lantern", Sheet.Load("interface/front").Sprites["lantern"], Panels.Pixels(120 + 96 * i, 82, 24, 36));
            lantern.Colour = i == 0 ? new(0.11f, 0.11f, 0.12f) : new(0.035f, 0.035f, 0.04f);
        }
        var words = page.AddWords(Texts.LeftOneShouldJustBeSeen, Panels.Pixels(30, 140, 300, 19), Tone.Second);
        words.Align = new(0.5f, 1);
        page.AddButton(Texts.Apply, Rect.At(new(0.5f, 0), new(0, 52), new(400, Buttons.ButtonHeight)), screen.Close, ActionDescriptionInputType.Apply);
        return screen;
    }

    public override void Show()
    {
        brightness.Value = GraphicsSettingController.currentSetting!.brightness * 100;
        base.Show();
    }

    /// <summary>Leaves the page. For the page "Game", which never asks about changes, it saves the brightness: otherwise that would be lost.</summary>
    public override void Hide(bool isDisableOject)
    {
        base.Hide(isDisableOject);
        if (isDisableOject && grapicsWindow == null) GraphicsSettingController.SaveCurrentSetting();
    }

    void Close()
    {
        CloseCurrentOption();
        GraphicsSettingController.SaveCurrentSetting();
        grapicsWindow?.SetSaveChanges(true);
    }
}
