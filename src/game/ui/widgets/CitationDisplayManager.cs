namespace LanternsBelow;

/// <summary>A quotation that writes itself, also while the game is paused. Its lines stand still meanwhile.</summary>
public sealed class CitationDisplayManager : Component
{
    const float TypeSpeed = 0.02f;
    const int LettersInAStroke = 4; // nobody types as fast as it is written

    public Label citation = null!;

    readonly AudioClip[] keySounds = AudioClip.LoadTakes("effects/typewriter");

    public IEnumerator<Wait> ShowCitationTypewrite(string text)
    {
        citation.Text = text;
        citation.VisibleLetters = 0;
        for (var typewriter = new Typewriter(text, TypeSpeed); !typewriter.complete;)
        {
            if (typewriter.DisplayChar() && ++citation.VisibleLetters % LettersInAStroke == 0)
                UISoundsManager.Instance?.PlayUISound(UISoundClipType.None, SoundManager.GetRandomClip(keySounds));
            yield return Wait.Frame;
        }
        citation.VisibleLetters = int.MaxValue;
    }
}
