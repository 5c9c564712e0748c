/*
 * Enters each wanted zone once per seed without fighting, gathers what its chests hold, and prints
 * averages per zone. Run reads the items table first, then lets Open build a zone for one seed at
 * a time and works out the figures from the collected arrays. Open leaves its zone in static
 * state, so the runs must follow one another, and errors from all of them gather in one list that
 * decides the exit code.
 */
using LanternsBelow;

/// <summary>Counts the items in the chests of a hero's zones, and those that ask for another way of fighting, as the column "asks" of the items table says.</summary>
static class Finds
{
    /// <summary>
    /// From this many asking items on, a single run is counted in the first line of the report.
    /// </summary>
    const int Several = 3;

    /// <summary>
    /// Returns 0 if no preparation reported an error, else 1, so that a script can tell. The
    /// figures are printed in both cases.
    /// </summary>
    public static int Run(Plan plan)
    {
        List<string> errors = [];
        string[][] rows = [.. File.ReadLines(Assets.FullPath("tables/items.tsv")).Skip(1).Select(it => it.Split('\t'))];
        // Maps the first column, the id, to the last one, so "asks" has to stay the last column. A
        // repeated id throws here, and an item without a row throws when it is looked up.
        var asks = rows.ToDictionary(it => it[0], it => it[^1]);
        foreach (var hero in plan.IsAnyHero ? Heroes.All : [plan.Hero])
            foreach (var zone in ZonesManager.GetDatabaseOfHero(hero).zonesResources)
            {
                var config = Assets.Load<ZoneConfig>(zone.patch)!;
                bool isWanted = plan.Chapter >= 0 ? config.chapter == plan.Chapter + 1 : config.chapter is 1 or 2; // a plan counts chapters from 0, a zone from 1
                if (!isWanted) continue;
                // Made into a list at once, since each call of Open builds a whole zone and the
                // figures below go through the results many times. With seed 7 and 3 tries the
                // seeds are 7, 8 and 9.
                List<ItemData[]> found = [.. Enumerable.Range(plan.Seed, plan.Tries).Select(seed => Open(hero, config.Id, seed))];
                var all = found.SelectMany(it => it).ToArray();
                // An average for each run, not a fraction: 12 matching items in 4 runs give 3.0.
                float Share(Predicate<ItemData> isCounted) => (float)all.Count(it => isCounted(it)) / found.Count;
                bool Asks(ItemData it) => asks[it.Id] != "";
                // The pattern is tested before the rarity, so weapons too count only above common.
                static bool IsWorn(ItemData it) => it is WeaponData or ClothesData && ItemTable.RarityOf(it) > Rarity.Common;
                Console.WriteLine($"{config.Id}: {Share(_ => true):0.0} things in chests, {Share(Asks):0.0} ask for another way of fighting, {Several} or more in "
                    + $"{found.Count(it => it.Count(Asks) >= Several)} of {found.Count}; above common he wears {Share(IsWorn):0.0} of them, "
                    + $"{Share(it => IsWorn(it) && Asks(it)):0.0} ask, 2 or more in {found.Count(it => it.Count(thing => IsWorn(thing) && Asks(thing)) >= 2)}");
                if (plan.Tries == 1) Console.WriteLine(string.Concat(all.Select(it => $"    {it.Id}: {asks[it.Id]}\n")));
            }
        // The same error may come with many seeds, so it is told once.
        foreach (string error in errors.Distinct()) Console.WriteLine(error);
        return errors.Count == 0 ? 0 : 1;

        // Prepares hero and seed before the zone is entered, then reads the chests from the
        // catalogue of the zone that is now current. Nothing is opened: the items are already
        // listed in each chest. Furniture is left out.
        ItemData[] Open(HeroType hero, string zone, int seed)
        {
            Stage.Prepare(hero, seed, errors);
            Stage.Enter(zone);
            return [.. ZoneManager.instance!.roomCatalog.SelectMany(it => it.GetAllChests()).Where(it => it.type != ChestType.Furniture).SelectMany(it => it.additionalItems)];
        }
    }
}
