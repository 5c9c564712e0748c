namespace LanternsBelow;

/// <summary>What a label says: a fixed text, or the number of a text that is shown in the player's language.</summary>
public readonly record struct Wording(string Text, int Id)
{
    public static implicit operator Wording(string text) => new(text, 0);
    public static implicit operator Wording(int id) => new("", id);
}

/// <summary>Adds texts to screens. A text is aligned to the side by which its rectangle is tied, which is where that has its pivot.</summary>
public static class Words
{
    /// <summary>The height of a title with two lines, in pixels.</summary>
    public const float TwoTitles = 30;

    public static Label AddWords(this SceneObject it, Wording words, Rect at, Colour? colour = null, Font? font = null)
    {
        var element = it.AddElement("Words", at);
        var label = element.Add(new Label { Align = at.Pivot, Colour = colour ?? Tone.Words, Font = font ?? Font.Text });
        label.SetWords(words);
        return label;
    }

    public static void SetWords(this Label label, Wording words)
    {
        var translation = label.Get<UILocalizationText>();
        translation?.Enabled = words.Id != 0;
        if (words.Id == 0) label.Text = words.Text;
        else if (translation == null) label.Object.Add(new UILocalizationText { id = words.Id });
        else
        {
            translation.id = words.Id;
            translation.LocalizeTextField();
        }
    }

    /// <summary>Adds a title. If it does not fit, it gets the smaller font.</summary>
    public static Label AddTitle(this SceneObject it, Wording words, Rect at, Colour? colour = null)
    {
        var label = it.AddWords(words, at, colour, Font.Title);
        label.ShrinksToFit = true;
        return label;
    }

    /// <summary>Adds a paragraph to a column: as wide as there is room, as high as it needs.</summary>
    public static Label AddParagraph(this SceneObject column, Wording words, Colour? colour = null) =>
        column.AddWords(words, Rect.Across(), colour);

    /// <summary>Adds a single line to a row, as wide as its words.</summary>
    public static Label AddCaption(this SceneObject row, Wording words, Colour? colour = null, Font? font = null) =>
        row.AddWords(words, new() { Size = new(0, (font ?? Font.Text).Capitals), FitsWidth = true }, colour, font);

    /// <summary>Adds a single line across an element, half way up, with some space at its sides.</summary>
    public static Label AddMiddleLine(this SceneObject it, Wording words, float left, float right = 0) => it.AddWords(words, new()
    {
        AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Pivot = new(0, 0.5f), Offset = new(left, 0), Size = new(-left - right, Font.Text.Capitals),
    });

    /// <summary>Adds words without a panel. They have an outline, so that they can be read on any floor.</summary>
    public static Label AddFloatingWords(this SceneObject it, Rect at)
    {
        var label = it.AddWords("", at);
        label.Shadow = Tone.Ink;
        label.HasOutline = true;
        return label;
    }

    /// <summary>Adds a key cap, which becomes as wide as the name of its key. Returns that name.</summary>
    public static Label AddKeyCap(this SceneObject it, Rect at)
    {
        at.Size = new(UIDescriptionInputKey.CapHeight);
        at.FitsWidth = true;
        var cap = it.AddImage("Key", Panels.Piece("key"), at);
        cap.Border = 6;
        cap.Object.Add(new Row { Padding = new(16, 0, 16, 0), Align = new(0.5f) });
        return cap.Object.AddCaption("", Colour.FromHex(0xfbf5dc));
    }

    /// <summary>Places words below a name, which may have one or two lines.</summary>
    public static void StandBelow(this Label words, Label name) =>
        words.Rect.Offset = words.Rect.Offset with { Y = name.Rect.Offset.Y - Math.Min(name.InkHeight, name.Rect.Height) - 32 };
}
