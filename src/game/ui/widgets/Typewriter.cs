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
        int last = textPointer;
        if (typedText[last] == opening)
            for (int i = 0; i < closings && last >= 0; i++) last = typedText.IndexOf(closing, last + 1);
        textPointer = last < 0 ? typedText.Length : last + 1; // without a closing bracket, all of the rest
        text = typedText[..textPointer];
        return true;
    }
}
