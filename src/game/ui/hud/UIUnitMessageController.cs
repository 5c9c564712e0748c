namespace LanternsBelow;

/// <summary>A line over somebody's head. It goes where he goes.</summary>
public sealed class UIUnitMessage : Component
{
    /// <summary>The longest line before it breaks.</summary>
    public const float Width = 720;

    /// <summary>From the edge of the screen, and from the head.</summary>
    const float Margin = 24, OverHead = 0.35f;

    public Label textView = null!;

    SceneObject? anchor;
    float height, width;

    public static UIUnitMessage Build(SceneObject above)
    {
        var label = above.AddWords("", new() { AnchorMin = default, AnchorMax = default, Pivot = new(0.5f, 0), Size = new(Width, Font.Text.Capitals) });
        (label.Align, label.Shadow, label.TakesPointer) = (new(0.5f, 0), Tone.Ink, false);
        return label.Object.Add(new UIUnitMessage { textView = label });
    }

    public void SetText(string text, float timeShow, SceneObject anchor, Colour color)
    {
        (textView.Text, textView.Colour) = (text, color);
        this.anchor = anchor;
        width = Math.Min(Width, textView.PreferredWidth);
        var body = anchor.AllBelow<SpriteRenderer>().FirstOrDefault(it => it.SortingLayer == Sorting.Player);
        height = body != null ? body.Bounds.Max.Y - anchor.Position.Y + OverHead : 0;
        StopRoutines();
        StartRoutine(ShowText(Time.Now + timeShow));
    }

    IEnumerator<Wait> ShowText(double end)
    {
        while (Time.Now < end && anchor is { IsActiveInScene: true } && anchor.Exists())
        {
            Place();
            yield return Wait.EndOfFrame; // the camera has moved by then
        }
        Object.Active = false;
    }

    void Place()
    {
        var place = Canvas.FromWorld(anchor!.Position + new Vector2(0, height));
        float room = width / 2 + Margin, screen = Canvas.Screen.Max.X;
        textView.Rect.Offset = new(Math.Clamp(place.X, room, Math.Max(room, screen - room)), Math.Clamp(place.Y, 180, Canvas.Screen.Max.Y - textView.PreferredHeight - Margin));
    }
}

/// <summary>What people say in the world.</summary>
public sealed class UIUnitMessageController : Component
{
    public float timeShowMessage = 3;

    readonly List<UIUnitMessage> messagesPool = [];

    public static void Build(SceneObject it) => it.Add<UIUnitMessageController>();

    public void DisplayText(string text, Colour color, SceneObject anchor)
    {
        var line = messagesPool.Find(it => !it.Object.Active);
        if (line == null) messagesPool.Add(line = UIUnitMessage.Build(Object));
        line.Object.Active = true;
        line.SetText(text, timeShowMessage, anchor, color);
    }

    protected override void FirstFrame() => GameUIMessages.OnDisplayUnitText += DisplayText;
    protected override void Destroyed() => GameUIMessages.OnDisplayUnitText -= DisplayText;
}
