using static LanternsBelow.StorePlatfroms.AchivementsId;
using Rules = LanternsBelow.StorePlatfroms.StoreAchivementResolver;

namespace LanternsBelow.StorePlatfroms;

/// <summary>Texts about the player's progress with an achievement: how much is done, or what is missing.</summary>
public static class AchievementProgress
{
    const int MostNames = 8; // in one text

    /// <summary>Returns the text; empty for achievements that are earned at once.</summary>
    public static string Of(AchivementsId id)
    {
        if (UserProfileController.profile?.globalHeroProgress is not { } all) return "";
        LegenderyInfoItemDatabase register = LegenderyInfoItemDatabase.Asset;
        return id switch
        {
            All_MADNESS_DEAD => MissingHeroes(it => it.isDeadOfMind),
            COMPLETE_HARD_HERO_ALL_STORY => MissingHeroes(it => it.isCompleteStoryHardMode),
            GOLD_INFO_100K => LocalizationManager.List([ShopCurrency.Money.Write($"{all.spentMoney}"), ShopCurrency.Investigate.Write($"{all.spentInfo}")]),
            CHOCOLATE_100 => $"{all.chocolateEating} / {Rules.muchChocolate}",
            FAVORITE => $"{all.heroesProgress.Max(it => it.killingLegenderyBossesAmount)} / {Rules.favouriteBosses}",
            COMPLETE_ALL_SECOND_QUEST => $"{Rules.secondQuestIds.Count(it => all.gameAchievements.GetIntValue(it) != 0)} / {Rules.secondQuestIds.Length}",
            ALL_COMPLETE_BOSS_INFO => ListMissing(
                from it in Enum.GetValues<LegenderyInfoItemDatabase.BossesType>()
                where register.GetMindPercent(it) > 0
                select register.bossesNameOfType[(int)it]),
            KILL_ALL_BOSSES => ListMissing(godsByPortal.Where((_, portal) => !Rules.IsBossKilled(all.gameAchievements, portal))),
            COMPLETE_75_MINIQUEST => MissingChapters(it => it.is75Complete),
            COMPLETE_ALL_MINIQUEST => MissingChapters(it => it.is100Complete),
            _ => "",
        };

        string MissingHeroes(Func<HeroProgress, bool> isDone) =>
            ListMissing(all.heroesProgress.Where(it => !isDone(it)).Select(it => HeroPropertyManager.GetHeroProperty(it.hero)!.specialization));

        string MissingChapters(Func<MiniQuestProgressOfLevel, bool> isDone) => ListMissing(
            from hero in all.heroesProgress
            let zones = ZonesManager.GetDatabaseOfHero(hero.hero)
            from zone in zones.zonesResources.Take(zones.amountZonesInMission - 1) // the last one is only a fight
            where !hero.miniQuestOfLevel.Exists(it => it.nameLevel == zone.name && isDone(it))
            select zone.idLocName);
    }

    /// <summary>The names of the sleeping gods, in the order of the portals that lead to them.</summary>
    static readonly int[] godsByPortal = [Texts.Dagon, Texts.Cthulhu, Texts.Nyarlathotep, Texts.ShubNiggurath, Texts.Azathoth];

    static string ListMissing(IEnumerable<int> names)
    {
        int[] missing = [.. names];
        string told = LocalizationManager.List(missing.Take(MostNames).Select(LocalizationManager.GetText));
        return missing.Length == 0 ? "" : LocalizationManager.GetText(Texts.StillMissing).Fill(missing.Length > MostNames ? told + " …" : told);
    }
}
