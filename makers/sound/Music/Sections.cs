using System.Globalization;

namespace Sound.Music;

/// <summary>
/// Where a piece may go on, for the game. Masters have three parts, and so has their music: it goes on with the section that is nearest to a third. Common fights begin with any
/// section: of eight bars, or of seven where the music trips over the last.
/// </summary>
public static class Sections
{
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
