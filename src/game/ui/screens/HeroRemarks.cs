namespace LanternsBelow;

/// <summary>What heroes say on the screens of the pause and of their death.</summary>
public static class HeroRemarks
{
    const int First = 1106; // number of the first text
    const int Pitch = 20; // from one hero's first remark to that of the next hero
    const int Count = 3; // for each hero

    static int last;

    /// <summary>Chooses another remark of the hero, but not by <see cref="Rng"/>: a pause must not change the rest of the game.</summary>
    public static string Next()
    {
        int hero = (int)HeroPropertyManager.GetCurrenStorytHero().heroType;
        last = (last + ShowDice.Int(1, Count)) % Count;
        return Quote(First + Pitch * hero + last);
    }

    /// <summary>Puts a sentence in quotation marks. In some languages the full stop stands behind the marks.</summary>
    public static string Quote(int sentence)
    {
        string marks = LocalizationManager.GetText(Texts.Quotation), words = LocalizationManager.GetText(sentence);
        return marks.EndsWith('.') && words.EndsWith('.') ? marks.Fill(words[..^1]) : marks.TrimEnd('.').Fill(words);
    }
}
