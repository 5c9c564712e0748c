namespace LanternsBelow;

/// <summary>Shows in a corner of the screen how many pictures are drawn each second. It outlives its scene.</summary>
public sealed class UIFrameRate : Component
{
    public Label frameview = null!;

    float counterSecond;
    long counterFrame;

    public static UIFrameRate? Inst { get => field.Living(); private set; }

    public static readonly Template Template = new("UI/FrameRate", it =>
    {
        it.OutlivesScene = true;
        it.Add(new Canvas { Order = CanvasOrder.Overlay });
        it.Add(new UIFrameRate { frameview = it.AddWords("", Rect.At(new(0, 1), new(8, -16), new(200, 48)), Tone.Second) });
    });

    /// <summary>Shows the number, or hides it again.</summary>
    public void SetActiveFrameView() => Get<Canvas>()!.Enabled ^= true;

    protected override void Wake()
    {
        if (Inst != null)
        {
            Object.Destroy();
            return;
        }
        Inst = this;
        Get<Canvas>()!.Enabled = false;
    }

    protected override void Frame()
    {
        counterSecond += Time.Delta;
        if (counterSecond < 1) return;
        frameview.Text = $"{Display.PicturesDrawn - counterFrame}";
        counterSecond = 0;
        counterFrame = Display.PicturesDrawn;
    }
}
