using System.Globalization;

namespace LanternsBelow;

/// <summary>How rare an item is. Shown by a colour, and by pips for players who cannot tell the colours apart.</summary>
public enum Rarity { Common, Rare, Epic, Unique }

/// <summary>Reads content/tables/items.tsv, makes its items, and tells where each is found.</summary>
public static class ItemTable
{
    /// <summary>A row of the table: an item, with its effects and its weapon in the words of NUMBERS.md.</summary>
    /// <param name="kind">such as "weapon Firearm" or "usable"</param>
    /// <param name="heroes">who can use it, by <see cref="HeroLetters"/></param>
    /// <param name="dollars">its price</param>
    /// <param name="findings">its price in the second currency</param>
    /// <param name="pack">how many lie in one slot</param>
    /// <param name="locked">whether it has to be unlocked before it can be found</param>
    /// <param name="text">the number of its name; its description is the next text</param>
    /// <param name="found">where it is found or sold, while its tier says how rare it is, partly in the same words</param>
    public sealed record Row(string id, string kind, string slots, string heroes, string tier, int dollars, int findings, int pack, bool locked, int text,
        string effects, string weapon, string found)
    {
        public string type => kind.Split(' ')[0];
        public string sort => kind[(kind.IndexOf(' ') + 1)..]; // within its type
    }

    /// <summary>The letters of the heroes in the table, in the order of <see cref="HeroType"/>.</summary>
    const string HeroLetters = "DPTWG";

    static readonly Row[] Rows = ReadRows(Assets.FullPath("tables/items.tsv"));

    public static readonly Asset[] Items = [.. Rows.Select(row => new Asset<ItemData>($"Data/{FolderOf(row)}/{row.id}", () => Make(row)))];

    /// <summary>Reads the table. The game does without a row that is damaged, or without the whole table if it is missing.</summary>
    public static Row[] ReadRows(string file)
    {
        List<Row> rows = [];
        try
        {
            foreach (var (i, line) in File.ReadLines(file).Index().Skip(1))
                try
                {
                    rows.Add(ReadRow(line));
                }
                catch (Exception e) when (e is FormatException or IndexOutOfRangeException or OverflowException)
                {
                    Log.Error($"{file}, line {i + 1}, {line.Split('\t')[0]}: {e.Message}");
                }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The table {file} cannot be read: {e.Message}");
        }
        return [.. rows];
    }

    /// <summary>Reads a line of the table, whose columns are in the order of <see cref="Row"/>.</summary>
    static Row ReadRow(string line)
    {
        string[] cells = line.Split('\t');
        int Number(int i) => int.Parse(cells[i], CultureInfo.InvariantCulture);
        return new(cells[0], cells[1], cells[2], cells[3], cells[4], Number(5), Number(6), Number(7), cells[8] == "yes", Number(9),
            cells[10], cells[11], cells[12]);
    }

    static string FolderOf(Row row) => row.type switch
    {
        "weapon" => "Weapons",
        "clothes" => "Clothes",
        "usable" => "Usable",
        "quest" => "Quest",
        "sellable" => "Valuables",
        _ => "Special",
    };

    /// <summary>Makes the item of a row. If the row is wrong, it makes an item that can only be carried and sold, so that saves keep it.</summary>
    public static ItemData Make(Row row)
    {
        try
        {
            return MakeAsWritten(row);
        }
        catch (Exception e) // the words of a table can be wrong in any way
        {
            Log.Error($"tables/items.tsv, {row.id}: {e.Message}");
            return MakeAsWritten(row with { kind = "sellable", slots = "None", effects = "", weapon = "" });
        }
    }

    static ItemData MakeAsWritten(Row row)
    {
        string[] effects = row.effects.Split("; ", StringSplitOptions.RemoveEmptyEntries);
        ItemData item = row.type switch
        {
            "weapon" => ItemWeapons.Make(Enum.Parse<WeaponType>(row.sort), row.weapon, effects),
            "clothes" => new ClothesData { subItemType = Enum.Parse<ClothesType>(row.sort), effects = ItemEffects.WhileWorn(effects) },
            "usable" => ItemEffects.MakeUsable(effects),
            "quest" =>
                new QuestItemData
                {
                    subItemType = Enum.Parse<QuestItemType>(row.sort), isUsable = effects.Length > 0,
                    usableEvents = [.. ItemEffects.EventsFor("then", effects)],
                },
            "sellable" => new SellableItemData { value = row.dollars, isSellable = true },
            _ => new SpecialItemData { isSellable = true, template = ThrownThings.Make(row.id, row.sort, row.weapon, effects) },
        };
        item.nameId = row.text;
        item.descriptionId = row.text + 1;
        item.icon = Picture(row.id);
        item.isLock = row.locked;
        item.moneySellValue = row.dollars;
        item.investigateSellValue = row.findings;
        item.limitItemsInPack = row.pack;
        item.isStackable = item.isStackable || row.pack > 1;
        item.isEquipable = row.slots != "None";
        item.slotType = 1 << (int)Enum.Parse<InventorySlotType>(row.slots);
        item.heroTypeMask = row.heroes.Sum(it => 1 << HeroLetters.IndexOf(it));
        if (item is WeaponData weapon)
        {
            var properties = weapon.GetWeaponParams();
            properties.weaponImage = item.icon;
            properties.inHand = row.id;
        }
        item.Reset();
        return item;
    }

    public static Sprite? Picture(string name) => Sheet.Load("world/items").Sprites.Find(name);

    /// <summary>The items for a hero in chests of a kind ("common", "rare", "epic") or in "furniture" of a landscape.</summary>
    public static ItemData[] Found(string list, string landscape, HeroType hero) => ItemsFor(hero, place => IsIn(place, list, landscape));

    /// <summary>The items of a seller for a hero, with those that every seller has.</summary>
    public static ItemData[] SoldBy(string seller, HeroType hero) =>
        ItemsFor(hero, place => place == seller || place.StartsWith("every seller", StringComparison.Ordinal));

    static ItemData[] ItemsFor(HeroType hero, Func<string, bool> isFoundAt) =>
        [.. from row in Rows where row.heroes.Contains(HeroLetters[(int)hero]) && Places(row).Any(isFoundAt) select DataBaseManager.GetItem(row.id)!];

    /// <summary>
    /// Returns where an item is found: in chests or furniture of all landscapes ("common") or of some ("rare @IceCity @Rlyeh"), at a seller ("Pike") and so on.
    /// </summary>
    static string[] Places(Row row) => row.found.Split([", ", "; then "], StringSplitOptions.None);

    /// <summary>Tells whether a place of <see cref="Places"/> means this list ("common", "furniture") of this landscape.</summary>
    static bool IsIn(string place, string list, string landscape)
    {
        string[] words = place.Split(" @");
        return words[0] == list && (words.Length == 1 || words.AsSpan(1).Contains(landscape));
    }

    /// <summary>"common", "rare", "epic", or "furniture" for small items; "" for items of stories.</summary>
    public static string TierOf(ItemData item) => Array.Find(Rows, it => it.id == item.Id)?.tier ?? "";

    public static Rarity RarityOf(ItemData item) => Enum.TryParse(TierOf(item), ignoreCase: true, out Rarity rarity) ? rarity : Rarity.Common;
}
