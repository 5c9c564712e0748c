namespace LanternsBelow;

/// <summary>An animated creature on a screen, which fades in and out.</summary>
public sealed class UIFigure : Component
{
    public float fadeSeconds = 2;
    public bool isShown;

    /// <summary>-1 to see it from the front, 0 from the side.</summary>
    public int side = -1;

    Sheet sheet = null!;
    Clip clip = null!;
    Image image = null!, shadow = null!;
    double startedAt;
    float seen;

    /// <param name="x">of the feet, in pixels from the upper left corner</param>
    public static UIFigure Build(SceneObject it, string who, float x, float y)
    {
        var place = it.AddElement(who, Panels.Pixels(x, y, 0, 0));
        var sheet = Sheet.Load("creatures/" + who);
        return place.Add(new UIFigure
        {
            sheet = sheet, clip = sheet.Clips["Idle"],
            shadow = place.AddImage("Shadow", Sheet.Load("interface/front").Sprites["shadow"], Panels.Pixels(-16, -4, 32, 8)),
            image = place.AddImage("Figure", null, new() { Anchor = new(0, 1), Pivot = new(0, 1) }),
        });
    }

    /// <returns>the seconds that the clip takes</returns>
    public float Play(string name)
    {
        if (clip.Name != name)
        {
            clip = sheet.Clips[name];
            startedAt = Time.RealNow;
        }
        return clip.Frames[side].Length / clip.FramesPerSecond;
    }

    protected override void Frame()
    {
        seen = Math.Clamp(seen + (isShown ? 1 : -1) * Time.Step / fadeSeconds, 0, 1);
        image.Tint = shadow.Tint = Colour.White with { A = seen };
        var frames = clip.Frames[side];
        var sprite = frames[(int)((Time.RealNow - startedAt) * clip.FramesPerSecond) % frames.Length];
        image.Sprite = sprite;
        image.Rect.Size = Canvas.SizeOf(sprite);
        image.Rect.Offset = new Vector2(-sprite.Pivot.X, sprite.Pivot.Y) * Canvas.Pixel;
    }
}
