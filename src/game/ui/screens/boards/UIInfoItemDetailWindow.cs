namespace LanternsBelow;

/// <summary>The texts about the selected entry: a bubble with its name or who can find it, and below what it is or where it can be found.</summary>
public sealed class UIInfoItemDetailWindow : Component
{
    /// <summary>The distance from the middle of an entry to the edge of the bubble.</summary>
    public float space = 80;

    public Rect window = null!;
    public Label textView = null!, story = null!;

    public static UIInfoItemDetailWindow Build(SceneObject page)
    {
        var words = page.AddElement("Words", Rect.Fill());
        words.AddLine(Rect.At(default, new(64, 312), new(784, 4)), Tone.PaperEdge);
        var bubble = words.AddImage("Bubble", Panels.Piece("speech"), new() { Anchor = new(0, 1), Pivot = new(0.5f), Size = new(400, 0), FitsHeight = true });
        bubble.Border = 3;
        bubble.TakesPointer = false;
        bubble.Object.Add(new Column { Padding = new(24, 24, 24, 16) });
        var text = bubble.Object.AddParagraph("");
        return words.Add(new UIInfoItemDetailWindow
        {
            window = bubble.Rect, textView = text, story = words.AddWords("", Rect.At(default, new(64, 56), new(784, 228)), Tone.Written),
        });
    }

    public void UpdateInfo(UIInfoBoardItem slot)
    {
        UpdatePosition(slot.Get<Rect>()!);
        if (slot.isOpen)
        {
            textView.Text = LocalizationManager.GetText(slot.item.nameId);
            story.Text = LocalizationManager.GetText(slot.item.descriptionId);
            return;
        }
        textView.Text = slot.type == HeroType.None ? LocalizationManager.GetText(Texts.NobodyKnowsWhereThisIsNow)
            : Say(Texts.MayComeAcrossThis, HeroPropertyManager.GetHeroProperty(slot.type)!.specialization);
        story.Text = slot.zone is { } place && !ZonesDatabase.IsLockZone(place) ? Say(Texts.ItShould, place.idLocName) : "";
    }

    /// <summary>Places the bubble beside an entry, on the side where there is more room.</summary>
    void UpdatePosition(Rect slot)
    {
        var middle = slot.Offset + new Vector2(slot.Size.X, -slot.Size.Y) / 2;
        float distance = space + window.Size.X / 2;
        window.Offset = middle + new Vector2(middle.X >= Get<Rect>()!.Width / 2 ? -distance : distance, 0);
    }

    static string Say(int text, int what) => LocalizationManager.GetText(text).Fill(LocalizationManager.GetText(what));
}
