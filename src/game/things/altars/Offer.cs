namespace LanternsBelow;

/// <summary>A panel at the lower edge of the screen about what can be used where the hero stands: what it is, what it gives, what it costs.</summary>
public sealed class Offer : Component
{
    static readonly Vector2 Place = new(0, 40); // of the middle of its lower edge, from that of the screen
    const float Width = 680;

    public Func<(Wording Text, Colour Colour)[]> lines = () => [];

    Canvas? shown;

    public bool isShown => shown != null;

    public void Show(bool isShow)
    {
        if (isShown == isShow) return;
        if (!isShow)
        {
            shown!.Object.Destroy();
            shown = null;
            return;
        }
        shown = Object.AddCanvas("Offer", CanvasOrder.World);
        var panel = shown.Object.AddPanel(new()
        {
            AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0), Offset = Place,
            Size = new(Width, 0), FitsHeight = true
        });
        panel.Add(new Column { Padding = 32, Spacing = 8 });
        foreach (var (text, colour) in lines()) panel.AddParagraph(text, colour);
    }
}
