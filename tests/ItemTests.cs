/*
 * Checks the table of items against the code that reads it and against the zones, heroes and texts
 * that depend on it. Collect loads the items before each test, so Item can then fetch one by name.
 * Some tests look at finished items, others hand ItemTable a damaged copy of the table or a
 * damaged row and read the outcome from the rows and from log. Queries that gather offenders
 * expect an empty result, so a failure lists the wrong items by name and not just the first one.
 */
using System.Text.RegularExpressions;
using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>The table of all items, content/tables/items.tsv.</summary>
public sealed class ItemTests : FreshWorld
{
    /// <summary>
    /// An item of another kind fails here with an InvalidCastException. A null from GetItem passes
    /// the cast and fails only where the test first uses it.
    /// </summary>
    static T Item<T>(string name) where T : ItemData => (T)DataBaseManager.GetItem(name)!;

    /// <summary>
    /// NUnit runs this before each test case, after any set-up of the base class.
    /// </summary>
    [SetUp]
    public void Collect() => DataBaseManager.Init();

    [Test]
    public void EveryItemOfTheTableCanBeMade()
    {
        var items = Assets.LoadAll<ItemData>("Data").ToArray();
        // The first line is the header, so a table of 101 lines must give 100 items. A row dropped
        // while reading makes the count too small.
        Assert.That(items, Has.Length.EqualTo(File.ReadAllLines(Assets.FullPath("tables/items.tsv")).Length - 1));
        // A smaller number, such as the 0 of a field that was never set, counts as no name.
        const int FirstTextOfItems = 4000;
        Assert.That(items.Where(it => it.heroTypeMask == 0), Is.Empty, "for no hero");
        Assert.That(items.Where(it => it.slotType == 0), Is.Empty, "for no slot");
        Assert.That(items.Where(it => it.nameId < FirstTextOfItems), Is.Empty, "without a name");
        Assert.That(items.Where(it => it.limitItemsInPack < 1), Is.Empty, "no piece of it can be carried");
        // Only passive effects are asked for an effect; null means that the factory made nothing
        // from its settings.
        Assert.That(items.OfType<IEquippable>().SelectMany(it => it.GetAllEffects())
            .Where(it => it.activationType == EffectActivationType.Passive && it.passiveEffectFactory.GetEffect() == null), Is.Empty);
    }

    /// <summary>
    /// The cases are a file that does not exist, a header and a row of only two columns, and a row
    /// of thirteen cells under a header of one.
    /// </summary>
    [TestCase(null)]
    [TestCase("id\tkind\nTea\tusable")]
    [TestCase("id\n" + "Tea\tusable\tNone\tD\tcommon\tcheap\t1\t1\tno\t4000\t\t\tcommon")]
    public void ATableThatCannotBeReadIsLoggedAndTheGameStartsWithoutItems(string? table)
    {
        string file = Path.GetTempFileName();
        // GetTempFileName has already created an empty file, so the case of the missing file has
        // to delete it.
        if (table == null) File.Delete(file);
        else File.WriteAllText(file, table);
        Assert.That(ItemTable.ReadRows(file), Is.Empty);
        // Exactly one entry must name the file, so the message tells which table failed.
        Assert.That(log, Has.One.Contains(file));
        log.Clear();
        // File.Delete does nothing when the file is already gone, as it is in the null case.
        File.Delete(file);
    }

    [Test]
    public void OneWrongCellCostsItsRowOrOneAbilityOfTheItem()
    {
        string file = Path.GetTempFileName();
        string[] lines = File.ReadAllLines(Assets.FullPath("tables/items.tsv"));
        // Index 0 is the header, so this spoils the second item: a cell that held 1 now holds a
        // word.
        lines[2] = lines[2].Replace("\t1\t", "\tone\t");
        File.WriteAllLines(file, lines);
        var rows = ItemTable.ReadRows(file);
        File.Delete(file);
        // Only the header and the spoiled row are missing, so 101 lines give 99 rows.
        Assert.That(rows, Has.Length.EqualTo(lines.Length - 2));
        Assert.That(log, Has.Count.EqualTo(1));

        // The changed row is a copy, in which d=20, for example, would become d=x20. The item must
        // still be made with its name and kind, although its damage cannot be read.
        var gun = rows.First(it => it.weapon.Contains("d="));
        var made = ItemTable.Make(gun with { weapon = gun.weapon.Replace("d=", "d=x") });
        Assert.That(made.nameId, Is.EqualTo(gun.text));
        Assert.That(made is SellableItemData);
        // Entry 0 is from ReadRows above, so the entry of Make is the second.
        Assert.That(log[1], Does.Contain(gun.id));
        log.Clear();
    }

    /// <summary>
    /// The expected numbers repeat cells of the table, so whoever changes one of these rows must
    /// change it here too.
    /// </summary>
    [Test]
    public void TheColumnsOfTheTableAreReadIntoItems()
    {
        var gun = Item<WeaponData>("Harpoon Gun");
        Assert.That(gun.weaponParams.allDamage[0].value, Is.EqualTo(20));
        Assert.That(gun.weaponParams.reloadType, Is.EqualTo(ReloadType.Single));
        Assert.That(gun.weaponParams.specialEffects, Has.Count.EqualTo(2));
        Assert.That(gun.moneySellValue, Is.EqualTo(350));

        var spade = Item<WeaponData>("Sextons Spade");
        // Callers that ask for the weapon parameters in general must get the melee ones from a
        // melee weapon.
        Assert.That(spade.GetWeaponParams(), Is.EqualTo((WeaponParams)spade.meleeParams));
        Assert.That(spade.meleeParams.minAtkRange, Is.EqualTo(0.3f));
        Assert.That(spade.meleeParams.atkRange, Is.EqualTo(1.9f));
        Assert.That(spade.meleeParams.energyCost, Is.EqualTo(1));

        var salt = Item<ClothesData>("Salt Cellar");
        // There is one effect for each race, and their order counts, because EqualTo compares
        // sequences element by element.
        Assert.That(salt.effects.Select(it => it.effectFactory.enemyRace), Is.EqualTo(new[] { EnemyRace.Undead, EnemyRace.Zombie, EnemyRace.Skeleton, EnemyRace.Ghouls }));

        var kit = Item<UsableItemData>("AidKit_Medium");
        Assert.That(kit.effects[0].effectFactory.isPeriodic);
        Assert.That(kit.effects[0].effectFactory.duration, Is.EqualTo(4));
        Assert.That(kit.events, Has.Count.EqualTo(2));
        Assert.That(kit.limitItemsInPack, Is.EqualTo(2));
        Assert.That(Item<UsableItemData>("Ankh").isUsable, Is.False);
        Assert.That(Item<UsableItemData>("Noden's Conch").isNotDestroyOfUse);
        Assert.That(Item<UsableItemData>("Clean Slate").isUsePickUpGameplayEvents);
        Assert.That(Item<UsableItemData>("Bottled Dream").events.OfType<ChangePlayerStatsEvent>().Single().globalEffect!.name, Is.EqualTo(GlobalEffectName.CthulhuCurse));
    }

    [Test]
    public void EveryHeroFindsSomethingOfEachKindEverywhere()
    {
        foreach (var hero in Heroes.All)
            foreach (string list in (string[])["common", "rare", "epic", "furniture"])
                Assert.That(ItemTable.Found(list, "Catacombs", hero), Has.Length.AtLeast(5), $"{list} for {hero}");
        // An empty result would satisfy the second condition alone; the first one rules that out.
        Assert.That(ItemTable.Found("common", "IceCity", HeroType.Thief).Select(it => it.Id), Does.Contain("Stamp Album").And.Not.Contain("Tomb Cat"));
        Assert.That(ItemTable.SoldBy("Oddy", HeroType.Witch).Select(it => it.Id), Does.Contain("Ankh").Or.Contain("Return Ticket"));
    }

    /// <summary>A hero with no other weapon could never beat an enemy who resists all of it.</summary>
    [Test]
    public void EveryWeaponHurtsAllEnemiesThatItsHeroesMeet()
    {
        // Each kind of damage is a row of its own, so a weapon that deals two kinds is reported
        // even if only one of them meets a resistance of 100. A resistance of 99 passes.
        var unhurt = from hero in Heroes.All
                     from zone in ZonesManager.GetDatabaseOfHero(hero).zonesResources
                     from template in Assets.Load<ZoneConfig>(zone.patch)!.zonePossibleMonsters.SelectMany(it => it.zonePossibleMonsters)
                     let enemy = template.Prototype.Get<UnitEnemy>()!
                     from item in Assets.LoadAll<WeaponData>("Data")
                     where Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, (ItemHeroType)hero)
                     from damage in item.subItemType == WeaponType.Melee ? item.meleeParams.allDamage : item.weaponParams.allDamage
                     where enemy.monsterRace.WithResists(enemy.baseDamageResists).Exists(it => it.type == damage.type && it.value >= 100)
                     select $"{item.Id} against {template.Name}";
        // The same weapon and enemy can come up for several heroes and zones; Distinct names the
        // pair once.
        Assert.That(unhurt.Distinct(), Is.Empty);
    }

    [Test]
    public void EveryItemHasItsTextsInEveryLanguage()
    {
        using var file = System.Text.Json.JsonDocument.Parse(File.ReadAllText(Assets.FullPath("texts/items.json")));
        // A missing number, a missing language, a JSON null, an empty text and a text of more than
        // 200 characters are all reported.
        var missing = from item in Assets.LoadAll<ItemData>("Data")
                      from id in (int[])[item.nameId, item.descriptionId]
                      from language in LanternsBelow.Localization.LocalizationDatabaseBase.Codes
                      where !file.RootElement.TryGetProperty(id.ToString(), out var text) || !text.TryGetProperty(language.Code, out var words)
                          || words.GetString() is not { Length: > 0 and <= 200 }
                      select $"{item.Id}, {id}, {language.Code}";
        Assert.That(missing, Is.Empty);
    }

    /// <summary>The numbers stand in the table and again in the texts, so they may differ.</summary>
    [Test]
    public void WhatADescriptionPromisesIsWhatTheThingDoes()
    {
        using var file = System.Text.Json.JsonDocument.Parse(File.ReadAllText(Assets.FullPath("texts/items.json")));
        // The description has the number after that of the name: 4000 names a thing and 4001
        // describes it. Decimal commas become points first, and a promise is kept if any number in
        // the text equals it.
        var wrong = from row in ItemTable.ReadRows(Assets.FullPath("tables/items.tsv"))
                    where file.RootElement.TryGetProperty($"{row.text + 1}", out _)
                    from promise in Promises(row)
                    from words in file.RootElement.GetProperty($"{row.text + 1}").EnumerateObject()
                    where !Regex.Matches(words.Value.GetString()!.Replace(',', '.'), @"\d+(\.\d+)?").Any(it => float.Parse(it.Value) == promise)
                    select $"{row.id}, {words.Name}: {promise}";
        Assert.That(wrong, Is.Empty);

        // the damage of a weapon, and the amounts of its other effects, multiplied by their seconds
        static IEnumerable<float> Promises(ItemTable.Row row)
        {
            if (Regex.Match(row.weapon, @"^d=([\d.]+)") is { Success: true } weapon) yield return float.Parse(weapon.Groups[1].Value);
            // Group 1 is the amount and group 2 the seconds. "use Health+2.5*4" gives 2.5 and 4,
            // hence 10, and "worn Armor-5" gives 5, without the sign. After hit or target the
            // lookahead demands a star, so "hit Fire 3*5" gives 15 but "hit Fire 3" gives nothing.
            const string Effect = @"(?:(?:worn|use|Feed) [A-Z]\w+?[+-]|(?:hit|target) \w+ (?=[\d.]+\*))([\d.]+)(?:\*(\d+))?";
            // The product is rounded to three places, because a float product can miss the number
            // parsed from the text by its last digit.
            foreach (Match effect in Regex.Matches(row.effects, Effect))
                yield return MathF.Round(float.Parse(effect.Groups[1].Value) * (effect.Groups[2].Success ? int.Parse(effect.Groups[2].Value) : 1), 3);
        }
    }

    [Test]
    public void ALockedItemIsUnlockedByItsFlagOrByTheCall()
    {
        var book = Item<QuestItemData>("Book of Iod");
        Assert.That(book.isLocked);
        // The key of the flag is the name of the item followed by "Item".
        GameAchievemntsController.data.SetIntValue("Book of IodItem", 1);
        Assert.That(book.isLocked, Is.False);
        // With the flag taken back, the last check sees the effect of Unlock alone.
        GameAchievemntsController.data.SetIntValue("Book of IodItem", 0);
        book.Unlock();
        Assert.That(book.isLocked, Is.False);
    }

    [Test]
    public void TheNextZoneLoadsTheGuns()
    {
        // The gun is fetched before Init and not again afterwards, so the test also demands that
        // Init refills this same object.
        var gun = Item<WeaponData>("Drum Gun");
        gun.weaponParams.currentAmmoCount = 0;
        DataBaseManager.Init();
        Assert.That(gun.weaponParams.currentAmmoCount, Is.EqualTo(30));
    }
}
