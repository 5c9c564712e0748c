namespace LanternsBelow;

/// <summary>Words on a plate that is as large as they are.</summary>
public abstract class SpeechPlate : Component
{
    protected const float Padding = 16;

    const float LongestWord = 100; // a line may be longer than the others by such a word

    public Label textView = null!;

    protected Rect plate = null!;
    protected Group group = null!;

    protected static T Build<T>(SceneObject above, Rect place) where T : SpeechPlate, new()
    {
        var image = above.AddImage("Speech", Panels.Piece("speech"), place);
        image.Border = 3;
        var label = image.Object.AddWords("", Rect.At(new(0.5f, 1), new(0, -Padding), default));
        return image.Object.Add(new T { textView = label, plate = image.Rect, group = image.Object.Add(new Group { TakesPointer = false }) });
    }

    /// <param name="longest">the width at which a line breaks; all lines become about equally long</param>
    protected void Write(string text, Colour colour, float longest, float padding = Padding)
    {
        textView.Text = text;
        textView.Colour = colour;
        float whole = textView.PreferredWidth, lines = MathF.Ceiling(whole / longest);
        textView.Rect.Size = new(lines > 1 ? Math.Min(longest, whole / lines + LongestWord) : whole, Font.Text.Capitals); // breaks the lines
        textView.Rect.Size = new(textView.InkWidth, Font.Text.Capitals); // as narrow as the longest of them
        textView.Rect.Offset = new(0, -padding);
        plate.Size = new Vector2(textView.InkWidth, textView.InkHeight) + new Vector2(2 * padding);
    }
}
