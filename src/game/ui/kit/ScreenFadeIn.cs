namespace LanternsBelow;

/// <summary>Fades a screen or a window in, while its panels rise to their places. A screen that closes is gone at once.</summary>
public sealed class ScreenFadeIn : Component, IScreenShow, IScreenDisable
{
    const float Seconds = 0.15f; // from nothing to all of it
    const float Steps = 4; // on that way; each raises the panels by one pixel of the pictures

    readonly List<(Rect Panel, Vector2 Place)> rising = []; // with the places to which they rise
    Group group = null!;
    float time = Seconds; // since the screen was shown

    protected override void Wake() => group = Object.Add<Group>();

    public void StartShow()
    {
        Show(1); // puts panels that are still rising to their places
        foreach (var child in Object.Children)
            if (child.Get<Rect>() is { } panel && panel.AnchorMin == panel.AnchorMax) rising.Add((panel, panel.Offset));
        time = 0;
        Show(0);
    }

    public void Disable()
    {
        time = Seconds;
        Show(1);
    }

    protected override void Frame()
    {
        if (time >= Seconds) return;
        time += Time.Step;
        float hidden = 1 - Math.Min(1, time / Seconds);
        Show(MathF.Ceiling((1 - hidden * hidden) * Steps) / Steps);
    }

    /// <param name="part">how much of the way is done</param>
    void Show(float part)
    {
        float below = (1 - part) * Steps * Canvas.Pixel;
        group.Alpha = part;
        foreach (var (panel, place) in rising)
            if (panel.Exists()) panel.Offset = place - new Vector2(0, below);
        if (part == 1) rising.Clear();
    }
}
