namespace LanternsBelow;

/// <summary>Types a text letter by letter, also while the game is paused.</summary>
public sealed class CitationDisplayManager : Component
{
    const float TypeSpeed = 0.02f;
    const int LettersInAStroke = 4; // letters for each sound of the typewriter

    public Label citation = null!;

    readonly AudioClip[] keySounds = AudioClip.LoadTakes("effects/typewriter");

    public IEnumerator<Wait> ShowCitationTypewrite(string text)
    {
        citation.Text = text;
        citation.VisibleLetters = 0;
        var typewriter = new Typewriter(text, TypeSpeed);
        while (!typewriter.complete)
        {
            if (typewriter.DisplayChar())
            {
                citation.VisibleLetters++;
                if (citation.VisibleLetters % LettersInAStroke == 0)
                    UISoundsManager.Instance?.PlayAny(keySounds);
            }
            yield return Wait.Frame;
        }
        citation.VisibleLetters = int.MaxValue;
    }
}
