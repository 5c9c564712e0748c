using LanternsBelow;

/// <summary>Counts the items in the chests of a hero's zones, and those that ask for another way of fighting, as the column "asks" of the items table says.</summary>
static class Finds
{
    const int Several = 3, SeveralWorn = 2; // items in one zone that ask for another way of fighting, all and those to wear

    public static int Run(Options options)
    {
        List<string> errors = [];
        var asks = File.ReadLines(Assets.FullPath("tables/items.tsv")).Skip(1).Select(it => it.Split('\t')).ToDictionary(columns => columns[0], columns => columns[^1]);
        foreach (var hero in options.HeroesToTry)
            foreach (var zone in ZonesManager.GetDatabaseOfHero(hero).zonesResources)
            {
                var config = Assets.Load<ZoneConfig>(zone.patch)!;
                bool isWanted = options.Chapter < 0 ? config.chapter is 1 or 2 : config.chapter == options.Chapter + 1; // the command line counts from 0, a zone from 1
                if (!isWanted) continue;
                ItemData[][] finds = [.. Enumerable.Range(options.Seed, options.Tries).Select(seed => OpenChests(hero, config.Id, seed, errors))]; // of each seed
                Print(config.Id, finds, asks);
                if (options.Tries == 1) Console.WriteLine(string.Concat(finds[0].Select(it => $"    {it.Id}: {asks[it.Id]}\n")));
            }
        return Setup.Report(errors);
    }

    static ItemData[] OpenChests(HeroType hero, string zone, int seed, List<string> errors)
    {
        Setup.Reset(hero, seed, errors);
        Setup.EnterZone(zone);
        return [.. ZoneManager.instance!.roomCatalog.SelectMany(it => it.GetAllChests()).Where(it => it.type != ChestType.Furniture).SelectMany(it => it.additionalItems)];
    }

    static void Print(string zone, ItemData[][] finds, Dictionary<string, string> asks)
    {
        Console.WriteLine($"{zone}: {Mean(_ => true):0.0} things in chests, {Mean(Asks):0.0} ask for another way of fighting, {Several} or more in "
            + $"{Zones(Several, Asks)} of {finds.Length}; above common he wears {Mean(IsWorn):0.0} of them, "
            + $"{Mean(IsWornAndAsks):0.0} ask, {SeveralWorn} or more in {Zones(SeveralWorn, IsWornAndAsks)}");

        float Mean(Func<ItemData, bool> isCounted) => (float)finds.Sum(it => it.Count(isCounted)) / finds.Length;
        int Zones(int least, Func<ItemData, bool> isCounted) => finds.Count(it => it.Count(isCounted) >= least);
        bool Asks(ItemData item) => asks[item.Id] != "";
        static bool IsWorn(ItemData item) => item is WeaponData or ClothesData && ItemTable.RarityOf(item) > Rarity.Common;
        bool IsWornAndAsks(ItemData item) => IsWorn(item) && Asks(item);
    }
}
