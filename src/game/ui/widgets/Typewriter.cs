namespace LanternsBelow;

/// <summary>Writes a text letter by letter, also while the game is paused. Text in brackets or tags is written at once.</summary>
public sealed class Typewriter(string typedText, float typeSpeed)
{
    double lastLetterTime = Time.RealNow;
    int textPointer;

    public string text { get; private set; } = "";
    public bool complete => textPointer >= typedText.Length;

    /// <summary>Writes one letter more, or a whole [group]. False while it is not yet time.</summary>
    public bool Update() => Write('[', ']', closings: 1);

    /// <summary>Writes one letter more, or what stands in &lt;i&gt;tags&lt;/i&gt;, up to the end of the closing one.</summary>
    public bool DisplayChar() => Write('<', '>', closings: 2);

    bool Write(char opening, char closing, int closings)
    {
        if (complete || Time.RealNow - lastLetterTime < typeSpeed) return false;
        lastLetterTime = Time.RealNow;
        textPointer = typedText[textPointer] == opening ? FindEnd(closing, closings) : textPointer + 1;
        text = typedText[..textPointer];
        return true;
    }

    /// <summary>Finds the place behind the next closing bracket, or the second one. If there is none, that is the end of the text.</summary>
    int FindEnd(char closing, int closings)
    {
        int end = textPointer;
        for (int i = 0; i < closings; i++)
        {
            int bracket = typedText.IndexOf(closing, end);
            if (bracket < 0) return typedText.Length;
            end = bracket + 1;
        }
        return end;
    }
}
