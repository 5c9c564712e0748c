using System.Globalization;

namespace Sound.Music;

/// <summary>
/// Finds the moments of a piece to which the game may jump. A fight with a master (the last enemy of a land) has three phases: when the second and third begin, the music jumps to
/// the section that is nearest to a third, or two thirds, of the piece. The music of other fights may begin with any section. A section has eight bars, in a few pieces seven.
/// </summary>
public static class Sections
{
    /// <summary>Returns a line for each piece: its name, and these moments in seconds.</summary>
    public static IEnumerable<string> Lines(IEnumerable<Cast> tracks) =>
        from it in tracks
        where it.Name.Split('_')[0] is "master" or "fight" or "battle"
        let beginnings = Beginnings(it.Score, isMaster: it.Name.StartsWith("master")).Select(seconds => seconds.ToString("0.000", CultureInfo.InvariantCulture))
        select $"{it.Name} {string.Join(' ', beginnings)}";

    static IEnumerable<double> Beginnings(Score score, bool isMaster)
    {
        int length = score.Bars % 8 == 0 || score.Bars % 7 != 0 ? 8 : 7;
        var sections = isMaster ? new[] { 1, 2 }.Select(part => (int)Math.Round(part * score.Bars / 3.0 / length)) : Enumerable.Range(0, score.Bars / length);
        return sections.Select(section => score.Time(section * length * score.BeatsPerBar));
    }
}
