using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>Sums up the output of many whole stories for each hero: the health that a fight cost in each chapter, and the deaths.</summary>
static partial class Tally
{
    /// <summary>One chapter in all stories of a hero.</summary>
    /// <param name="HealthLost">in each fight</param>
    /// <param name="Deaths">in each story</param>
    sealed record Chapter(List<int> HealthLost, List<int> Deaths);

    // Lines that the journal and the report of a story have written

    [GeneratedRegex(@"room is quiet after \d+ s, (\d+) health lost")]
    private static partial Regex EndOfFight();

    [GeneratedRegex(@"THROUGH \w+: \d+ minutes, (\d+) deaths")]
    private static partial Regex EndOfZone();

    [GeneratedRegex(@"^(\w+)'s story")]
    private static partial Regex EndOfStory();

    /// <param name="folder">holds one file for each run of the bot</param>
    public static int Run(string folder)
    {
        SortedDictionary<string, List<Chapter>> chaptersByHero = [];
        foreach (string file in Directory.GetFiles(folder, "*.txt")) Read(file, chaptersByHero);
        Console.WriteLine("health lost in a fight, and lives lost (the worst), in the prologue, each chapter and the night");
        foreach (var (hero, chapters) in chaptersByHero)
        {
            var sums = chapters.Select(it =>
                string.Create(CultureInfo.InvariantCulture, $"{it.HealthLost.DefaultIfEmpty().Average():0.0}, {it.Deaths.Average():0.0} ({it.Deaths.Max()})"));
            Console.WriteLine($"{hero,-9} {chapters[0].Deaths.Count,2} stories: {string.Join(" | ", sums)}");
        }
        return chaptersByHero.Count > 0 ? 0 : 1;
    }

    /// <summary>Adds the stories of one run. Whose story it was stands in its last line.</summary>
    static void Read(string file, SortedDictionary<string, List<Chapter>> chaptersByHero)
    {
        List<(List<int> HealthLost, int Deaths)> story = []; // for each chapter
        List<int> healthLost = []; // in each fight of this chapter
        foreach (string line in File.ReadLines(file))
            if (EndOfFight().Match(line) is { Success: true } fight) healthLost.Add(Number(fight));
            else if (EndOfZone().Match(line) is { Success: true } zone)
            {
                story.Add((healthLost, Number(zone)));
                healthLost = [];
            }
            else if (EndOfStory().Match(line) is { Success: true } end)
            {
                string hero = end.Groups[1].Value;
                if (!chaptersByHero.TryGetValue(hero, out var chapters)) chaptersByHero[hero] = chapters = [];
                while (chapters.Count < story.Count) chapters.Add(new([], []));
                foreach (var (chapter, told) in chapters.Zip(story))
                {
                    chapter.HealthLost.AddRange(told.HealthLost);
                    chapter.Deaths.Add(told.Deaths);
                }
                story = [];
            }

        static int Number(Match match) => int.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture);
    }
}
