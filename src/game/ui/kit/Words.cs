namespace LanternsBelow;

/// <summary>Words as they stand, or the number of a text, which then follows the player's language.</summary>
public readonly record struct Wording(string Text, int Id)
{
    public static implicit operator Wording(string text) => new(text, 0);
    public static implicit operator Wording(int id) => new("", id);

    public void Show(Label label)
    {
        var words = label.Get<UILocalizationText>();
        words?.Enabled = Id != 0;
        if (Id == 0) label.Text = Text;
        else if (words == null) label.Object.Add(new UILocalizationText { id = Id });
        else
        {
            words.id = Id;
            words.LocalizeTextField();
        }
    }
}

/// <summary>Texts on screens. They keep to the side by which their rectangle is tied.</summary>
public static class Words
{
    /// <summary>Two lines of a title, in pixels: room for a name of two words.</summary>
    public const float TwoTitles = 30;

    public static Label AddWords(this SceneObject it, Wording words, Rect at, Colour? colour = null, Font? font = null)
    {
        var element = it.AddElement("Words", at);
        var label = element.Add(new Label { Align = at.Pivot, Colour = colour ?? Tone.Words, Font = font ?? Font.Text });
        words.Show(label);
        return label;
    }

    /// <summary>Adds the title, one a screen. What does not fit is set in the smaller cut.</summary>
    public static Label AddTitle(this SceneObject it, Wording words, Rect at, Colour? colour = null)
    {
        var label = it.AddWords(words, at, colour, Font.Title);
        label.ShrinksToFit = true;
        return label;
    }

    /// <summary>Places words below a name of one line, or of two.</summary>
    public static void StandBelow(this Label words, Label name) =>
        words.Rect.Offset = words.Rect.Offset with { Y = name.Rect.Offset.Y - Math.Min(name.InkHeight, name.Rect.Height) - 32 };

    /// <summary>Adds words over the world itself: edged, to be read on any floor, and never in the way of the pointer.</summary>
    public static Label AddFloatingWords(this SceneObject it, Rect at)
    {
        var label = it.AddWords("", at);
        label.Shadow = Tone.Ink;
        label.IsEdged = true;
        label.TakesPointer = false;
        return label;
    }

    /// <summary>Adds a paragraph to a column: as wide as there is room, as high as it needs.</summary>
    public static Label AddParagraph(this SceneObject column, Wording words, Colour? colour = null) =>
        column.AddWords(words, Rect.Across(), colour);
}
