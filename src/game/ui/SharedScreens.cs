namespace LanternsBelow;

/// <summary>What every scene with screens has besides them: key hints, the fade, the cursor, and the keys that move the selection.</summary>
public static class SharedScreens
{
    public static void AddSharedScreens(this SceneObject it)
    {
        it.Add<EventSystemSelectController>();
        it.Add<InputModuleActionAdapter>();
        it.AddCanvas("Hints", CanvasOrder.Hints, UIDescriptionInputPanel.Build);
        it.AddCanvas("Fade", CanvasOrder.Fade, UIFade.Build);
        it.AddCanvas("Cursor", CanvasOrder.Cursor, UICursorView.Build).IsFine = true;
    }
}
