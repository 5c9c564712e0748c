/*
 * Turns the text output of many runs into one line of averages for each hero. Run reads each file
 * line by line: fights gather until a THROUGH line closes their chapter, and chapters gather until
 * a story's end line names the hero. Only then does Add merge them into the totals, so a story
 * without that line does not count.
 */
using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>Sums up the output of many whole stories for each hero: the health that a fight cost in each chapter, and the deaths.</summary>
static partial class Tally
{
    /// <summary>
    /// Fights has an entry for each fight, Deaths one for each story, so their indexes do not
    /// match.
    /// </summary>
    sealed record Chapter(List<int> Fights, List<int> Deaths);

    [GeneratedRegex(@"room is quiet after \d+ s, (\d+) health lost")]
    private static partial Regex Fight();

    [GeneratedRegex(@"THROUGH (\w+): \d+ minutes, (\d+) deaths")]
    private static partial Regex Through();

    [GeneratedRegex(@"^(\w+)'s story")]
    private static partial Regex End();

    /// <param name="folder">holds one file for each run of the bot</param>
    public static int Run(string folder)
    {
        SortedDictionary<string, List<Chapter>> heroes = [];
        foreach (string file in Directory.GetFiles(folder, "*.txt"))
        {
            List<(int Deaths, List<int> Fights)> story = [];
            List<int> fights = [];
            foreach (string line in File.ReadLines(file))
                if (Fight().Match(line) is { Success: true } fight) fights.Add(Number(fight.Groups[1].Value));
                else if (Through().Match(line) is { Success: true } zone)
                {
                    story.Add((Number(zone.Groups[2].Value), fights));
                    // Needs a new list, not Clear, because the story now holds the old one.
                    fights = [];
                }
                else if (End().Match(line) is { Success: true } end)
                {
                    Add(end.Groups[1].Value, story);
                    story = [];
                }
        }
        Console.WriteLine("health lost in a fight, and lives lost (the worst), in the prologue, each chapter and the night");
        // Fights of 10 and 20 with deaths of 0 and 3 give "15.0, 1.5 (3)". DefaultIfEmpty yields 0
        // for a chapter without fights, where Average would throw.
        foreach (var (hero, chapters) in heroes)
            Console.WriteLine($"{hero,-9} {chapters[0].Deaths.Count,2} stories: " + string.Join(" | ", chapters.Select(it =>
                string.Create(CultureInfo.InvariantCulture, $"{it.Fights.DefaultIfEmpty().Average():0.0}, {it.Deaths.Average():0.0} ({it.Deaths.Max()})"))));
        return heroes.Count > 0 ? 0 : 1;

        void Add(string hero, List<(int Deaths, List<int> Fights)> story)
        {
            if (!heroes.TryGetValue(hero, out var chapters)) heroes[hero] = chapters = [];
            for (int i = 0; i < story.Count; i++)
            {
                // Chapters are matched by position; a longer story than those before extends the
                // list one by one.
                if (i == chapters.Count) chapters.Add(new([], []));
                chapters[i].Fights.AddRange(story[i].Fights);
                chapters[i].Deaths.Add(story[i].Deaths);
            }
        }

        static int Number(string digits) => int.Parse(digits, CultureInfo.InvariantCulture);
    }
}
