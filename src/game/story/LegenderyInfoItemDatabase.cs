using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The books and testimonies about the sleepers, the gods whom heroes fight last. Each one that is found protects the mind in that fight.</summary>
public sealed class LegenderyInfoItemDatabase : DataAsset
{
    public enum BossesType { Dagon, Cthulhu, Shubnigurat, Nyarlothotep, Azatoth }

    /// <summary>A testimony or a book.</summary>
    /// <param name="hero">in whose story it turns up</param>
    public sealed record ItemInfo(string item, HeroType hero, params BossInfo[] bossPerecnts)
    {
        public ItemData? Item => DataBaseManager.GetItem(item);
        public bool IsFound => Item is { isFound: true };
    }

    /// <summary>The percentage by which an item weakens a sleeper's pressure on the mind.</summary>
    public readonly record struct BossInfo(BossesType type, int percent);

    const BossesType Dagon = BossesType.Dagon, Cthulhu = BossesType.Cthulhu, Shub = BossesType.Shubnigurat, Nyarl = BossesType.Nyarlothotep,
        Azathoth = BossesType.Azatoth;

    public static readonly Asset<LegenderyInfoItemDatabase> Asset = new("Data/LegenderyInfo", () => new()
    {
        data =
        [
            new("Blessings of Dagon", HeroType.Detective, new BossInfo(Dagon, 20)),
            new("Statement of Drawer Nine", HeroType.Detective, new(Dagon, 20), new(Azathoth, 10)),
            new("Order of Service", HeroType.Detective, new(Dagon, 20), new(Shub, 10)),
            new("The Boy's Left Shoe", HeroType.Detective, new(Dagon, 20), new(Cthulhu, 10)),
            new("Revelations of Cthulhu", HeroType.Professor, new BossInfo(Cthulhu, 20)),
            new("Field Notebook, Author Unknown", HeroType.Professor, new(Cthulhu, 15), new(Nyarl, 10)),
            new("Castro's Receipt", HeroType.Professor, new(Cthulhu, 15), new(Dagon, 10)),
            new("Agnes's Thermometer", HeroType.Professor, new(Cthulhu, 15), new(Azathoth, 10)),
            new("Galley Proof, Corrected", HeroType.Professor, new(Cthulhu, 15), new(Nyarl, 10)),
            new("Book of Iod", HeroType.Thief, new BossInfo(Nyarl, 20)),
            new("Hotel Silver", HeroType.Thief, new(Nyarl, 15), new(Dagon, 10)),
            new("A Voice in a Cylinder", HeroType.Thief, new(Nyarl, 15), new(Azathoth, 10)),
            new("The Pharaoh's Visiting Card", HeroType.Thief, new(Nyarl, 15), new(Shub, 10)),
            new("Photograph of a Happy Family", HeroType.Thief, new(Nyarl, 15), new(Cthulhu, 10)),
            new("The Arcana of Osvaldrine", HeroType.Witch, new BossInfo(Shub, 20)),
            new("Parish Ledger, 1692", HeroType.Witch, new(Shub, 15), new(Cthulhu, 10)),
            new("The Alchemist's Last Bottle", HeroType.Witch, new(Shub, 15), new(Nyarl, 10)),
            new("Water from a Fallen Star", HeroType.Witch, new(Shub, 15), new(Dagon, 10)),
            new("A Page That Argues", HeroType.Witch, new(Shub, 15), new(Azathoth, 10)),
            new("The Piper's Score", HeroType.Ghoul, new BossInfo(Azathoth, 20)),
            new("His Own Headstone", HeroType.Ghoul, new(Azathoth, 15), new(Shub, 10)),
            new("The Toad's Good Manners", HeroType.Ghoul, new(Azathoth, 15), new(Nyarl, 10)),
            new("Seating Plan of the Drowned", HeroType.Ghoul, new(Azathoth, 15), new(Cthulhu, 10)),
            new("Pickman's Last Model", HeroType.Ghoul, new(Azathoth, 15), new(Dagon, 10)),
        ],
    });

    public ItemInfo[] data = [];

    /// <summary>The numbers of the sleepers' names.</summary>
    public int[] bossesNameOfType = [Texts.Dagon, Texts.Cthulhu, Texts.ShubNiggurath, Texts.Nyarlathotep, Texts.Azathoth];

    /// <summary>The picture of a sleeper's sign.</summary>
    public static string SignOf(BossesType type) => type switch
    {
        Dagon => "effect_dagon",
        Cthulhu => "effect_cthulhu",
        Shub => "effect_shubniggurath",
        Nyarl => "effect_nyarlathotep",
        _ => "effect_azathoth",
    };

    /// <summary>What is left of a sleeper's pressure on the mind, in percent: 0 when all about him is found.</summary>
    public int GetMindPercent(BossesType type)
    {
        var found = data.Where(it => it.IsFound).SelectMany(it => it.bossPerecnts);
        int known = found.Where(it => it.type == type).Sum(it => it.percent);
        return Math.Clamp(100 - known, 0, 100);
    }

    /// <summary>
    /// The zone in which an item is found. The first of a hero lies in his last chapter, the second in his first, the third in his second, and so on.
    /// </summary>
    public ZoneConfigResources GetPlace(ItemInfo info)
    {
        var zones = ZonesManager.GetDatabaseOfHero(info.hero);
        int index = data.Where(it => it.hero == info.hero).ToList().IndexOf(info);
        int chapter = index == 0 ? zones.amountZonesInMission - 1 : index;
        return zones.zonesResources[chapter - 1];
    }

    /// <summary>The names of the sleepers that an item is about.</summary>
    public int[] GetBossesNamesOfItemUnlock(ItemData itemData) =>
        Array.FindLast(data, it => it.item == itemData.Id)?.bossPerecnts.Select(it => bossesNameOfType[(int)it.type]).ToArray() ?? [];

    public void CheckUnlockInfoForAchievment()
    {
        int wellKnownBosses = Enum.GetValues<BossesType>().Count(it => GetMindPercent(it) == 0);
        if (wellKnownBosses > 0) StorePlatformManager.UnlockAchievement(AchivementsId.COMPLETE_BOSS_INFO);
        if (wellKnownBosses < bossesNameOfType.Length) return;
        StorePlatformManager.UnlockAchievement(AchivementsId.ALL_COMPLETE_BOSS_INFO);
        StorePlatformManager.UnlockAchievement(AchivementsId.COMPLETE_ALL_SECOND_QUEST);
    }
}
