using System.Globalization;
using System.Text.RegularExpressions;
using LanternsBelow;

/// <summary>The tables of docs/NUMBERS.md, by which enemies are balanced, have to say what the game does.</summary>
public sealed class NumbersTests : FreshWorld
{
    [Test]
    public void EveryEnemyHasItsNumbersInTheTables()
    {
        var kinds = Assets.LoadAll<Template>("Enemies").ToDictionary(it => it.Name, it => it.Prototype.Get<UnitEnemy>());
        HashSet<string> found = [];
        List<string> wrong = [];
        string[] columns = [];
        foreach (string line in File.ReadLines(Path.Combine(Assets.Folder, "../docs/NUMBERS.md")))
        {
            string[] cells = line.Split('|', StringSplitOptions.TrimEntries);
            if (cells.Contains("Health")) columns = cells;
            else if (!line.StartsWith('|')) columns = [];
            string[] names = columns.Length == 0 ? [] : [.. Regex.Matches(cells[1], "`(.+?)`").Select(it => it.Groups[1].Value)];
            for (int i = 0; i < names.Length; i++)
            {
                found.Add(names[i]);
                var enemy = kinds.GetValueOrDefault(names[i]) ?? kinds.Values.FirstOrDefault(it => it?.GetType().Name == names[i]);
                if (enemy == null) wrong.Add($"{names[i]} does not exist");
                else
                {
                    Compare("Health", enemy.enemyBaseStats.health);
                    Compare("Speed", enemy.enemyBaseStats.movementSpeed);
                }

                // an empty cell means the same as the one above
                void Compare(string column, float real)
                {
                    if ((Number(column, i) ?? real) != real) wrong.Add($"{names[i]}: {column} is {real}");
                }
            }

            // a row for several enemies has either one number for all of them, or one for each
            float? Number(string column, int which) =>
                Regex.Matches(cells[Array.IndexOf(columns, column)], @"[\d.]+") is { Count: > 0 } numbers
                    ? float.Parse(numbers[numbers.Count == names.Length ? which : 0].Value, CultureInfo.InvariantCulture) : null;
        }
        var inTables = found.Select(it => kinds.GetValueOrDefault(it)).OfType<UnitEnemy>().Select(Numbers).ToHashSet();
        var met = Assets.LoadAll<ZoneConfig>("Zones").SelectMany(it => it.zonePossibleMonsters).SelectMany(it => it.zonePossibleMonsters).Distinct();
        // an enemy that only looks different has the numbers of its kind, and needs no row
        wrong.AddRange(from kind in met where kind.Prototype.Get<UnitEnemy>() is { } enemy && !inTables.Contains(Numbers(enemy)) select kind.Name + " is missing");
        Assert.That(wrong, Is.Empty, string.Join('\n', wrong));
    }

    static (Type, EnemyStats) Numbers(UnitEnemy enemy) => (enemy.GetType(), enemy.enemyBaseStats);
}
