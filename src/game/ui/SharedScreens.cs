namespace LanternsBelow;

/// <summary>What all scenes with screens share: key hints, the fade, the cursor, and the keys that move the selection.</summary>
public static class SharedScreens
{
    public static void AddSharedScreens(this SceneObject it)
    {
        it.Add<InputModuleActionAdapter>();
        it.Add<EventSystemSelectController>();
        it.Add<KeptWindows>();
        it.AddCanvas("Hints", CanvasOrder.Hints, UIDescriptionInputPanel.Build);
        it.AddCanvas("Fade", CanvasOrder.Fade, UIFade.Build);
        it.AddCanvas("Cursor", CanvasOrder.Cursor, UICursorView.Build).AllowsHalfPixels = true;
    }

    /// <summary>Makes the windows and tools that outlive their scene, unless an earlier scene has made them.</summary>
    sealed class KeptWindows : Component
    {
        protected override void Wake()
        {
            if (UIErrorWindow.instance == null) UIErrorWindow.Template.Instantiate();
            if (UIFrameRate.Inst == null) UIFrameRate.Template.Instantiate();
            if (Quoxle.instance == null) DeveloperConsole.Template.Instantiate(); // Quoxle is the component of that console
            LoggerConsole.Template.Instantiate(); // if there is one already, the new one destroys itself
        }
    }
}
