namespace LanternsBelow.StorePlatfroms;

/// <summary>Decides when an achievement is earned. It may be reported several times.</summary>
public sealed class StoreAchivementResolver
{
    internal const int muchChocolate = 100; // pieces eaten
    internal const int favouriteBosses = 5; // victories of one hero over sleeping gods
    const int muchMoney = 100_000; // dollars spent, and as many findings
    internal const int bossIsDead = 3; // the state of a boss's portal once he is beaten

    /// <summary>The flags of the side stories: the first letter of the hero, and a number.</summary>
    internal static readonly string[] secondQuestIds =
        ["d1", "d2", "d3", "p1", "p2", "p3", "p4", "t1", "t2", "t3", "t4", "w1", "w2", "w3", "w4", "g1", "g2", "g3", "g4"];
    /// <summary>What the hero has to wear at once for FIND_EASTER_EGGS.</summary>
    static readonly string[] AshItemsId = ["Ash Chainsaw", "Ash Pants", "Ash Shirt"];
    static readonly (HeroType Hero, AchivementsId Id)[] unlockedHeroes =
    [
        (HeroType.Professor, AchivementsId.UNLOCKED_PROFESSOR), (HeroType.Thief, AchivementsId.UNLOCKED_THIEF),
        (HeroType.Witch, AchivementsId.UNLOCKED_WITCH), (HeroType.Ghoul, AchivementsId.UNLOCKED_GHOUL),
    ];

    /// <summary>Achievements for beaten bosses, by the number of the portal that leads to them.</summary>
    static readonly AchivementsId[] killedBosses =
    [
        AchivementsId.KILLING_DAGON, AchivementsId.KILLING_CTHULHU, AchivementsId.KILLING_NYARLOTHOTEP, AchivementsId.KILLING_SHUB_NIGGURATH,
        AchivementsId.KILLING_AZATHOTH,
    ];

    // what was reported since the game was started
    bool isSetMoneyAchivement, isSendChocolateAchivements, isComplete75Percent, isAddedAshAchivement;

    /// <summary>The progress over all stories. Not kept in a field, since a reset replaces it.</summary>
    static GlobalPlayerProgress? Progress => UserProfileController.profile?.globalHeroProgress;

    public void CheckUnlockHeroes()
    {
        foreach (var (hero, id) in unlockedHeroes)
            if (Progress?.IsUnlocked(hero) == true) Unlock(id);
    }

    /// <summary>Looks for beaten bosses in what is saved.</summary>
    public void CheckKillBosses()
    {
        if (Progress is not { } progress) return;
        for (int i = 0; i < killedBosses.Length; i++)
            if (IsBossKilled(progress.gameAchievements, i)) Unlock(killedBosses[i]);
        CheckKillAllBosses(progress.gameAchievements);
    }

    /// <summary>Looks for beaten bosses in what the running zone knows.</summary>
    public void CheckKillAllBosses() => CheckKillAllBosses(GameAchievemntsController.data);

    static void CheckKillAllBosses(GameAchievements.GameAchievementsData flags)
    {
        if (Enumerable.Range(0, killedBosses.Length).All(i => IsBossKilled(flags, i))) Unlock(AchivementsId.KILL_ALL_BOSSES);
    }

    public void PlayerDeadOfMind(HeroType hero)
    {
        if (Find(hero) is not { } progress) return;
        if (!progress.isDeadOfMind)
        {
            progress.isDeadOfMind = true;
            Unlock(AchivementsId.MADNESS_DEAD);
            Game.SaveGlobalHeroProgress();
        }
        if (HaveAll(it => it.isDeadOfMind)) Unlock(AchivementsId.All_MADNESS_DEAD);
    }

    public void MoneySpent(int amount, ShopCurrency moneyType)
    {
        if (isSetMoneyAchivement || Progress is not { } progress) return;
        if (moneyType == ShopCurrency.Money) progress.spentMoney += amount;
        else progress.spentInfo += amount;
        isSetMoneyAchivement = progress.spentMoney >= muchMoney && progress.spentInfo >= muchMoney;
        if (isSetMoneyAchivement) Unlock(AchivementsId.GOLD_INFO_100K);
    }

    public void StoryComplete(GameDifficultyType difficulty, HeroType hero)
    {
        CheckOutCurse();
        CheckUseStore();
        if (difficulty != GameDifficultyType.Hard || Find(hero) is not { } progress) return;
        if (!progress.isCompleteStoryHardMode) Unlock(AchivementsId.COMPLETE_HARD_HERO_STORY);
        progress.isCompleteStoryHardMode = true;
        if (HaveAll(it => it.isCompleteStoryHardMode)) Unlock(AchivementsId.COMPLETE_HARD_HERO_ALL_STORY);
    }

    public void CheckOutCurse()
    {
        if (StoryController.currentStory is { achivementData.isGetCurse: false }) Unlock(AchivementsId.THE_SAINT);
    }

    public void CheckUseStore()
    {
        if (StoryController.currentStory is { achivementData.isUseStore: false }) Unlock(AchivementsId.NOT_PURCHASE);
    }

    public void CheckUseItem(ItemData item)
    {
        if (item.Id != "Chocolate" || Progress is not { } progress) return;
        progress.chocolateEating++;
        if (progress.chocolateEating < muchChocolate || isSendChocolateAchivements) return;
        isSendChocolateAchivements = true;
        Unlock(AchivementsId.CHOCOLATE_100);
    }

    public void PlayerKillingBosses(HeroType hero)
    {
        if (Find(hero) is { } progress) progress.killingLegenderyBossesAmount++;
        if (Progress?.heroesProgress.Any(it => it.killingLegenderyBossesAmount >= favouriteBosses) == true) Unlock(AchivementsId.FAVORITE);
    }

    public void CheckCompleteSecondLevels()
    {
        if (secondQuestIds.All(id => GameAchievemntsController.data.GetIntValue(id) != 0)) Unlock(AchivementsId.COMPLETE_ALL_SECOND_QUEST);
    }

    public void CheckComleteMiniQuest()
    {
        if (Progress is not { } progress) return;
        if (progress.heroesProgress.All(it => it.isComplited75) && !isComplete75Percent)
        {
            isComplete75Percent = true;
            Unlock(AchivementsId.COMPLETE_75_MINIQUEST);
        }
        if (progress.heroesProgress.All(it => it.isComplited100)) Unlock(AchivementsId.COMPLETE_ALL_MINIQUEST);
    }

    public void CheckEquipItems(IEnumerable<ItemSlot> slots)
    {
        var worn = slots.Select(it => it.item?.data.Id);
        if (isAddedAshAchivement || AshItemsId.Except(worn).Any()) return;
        isAddedAshAchivement = true;
        Unlock(AchivementsId.FIND_EASTER_EGGS);
    }

    /// <summary>Does all small quests of the running zone, for developers.</summary>
    public void AnlockMiniQuestOnLevel()
    {
        if (ZoneManager.instance is not { } zone) return;
        foreach (var quest in zone.roomCatalog.Select(it => it.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)).OfType<MiniQuestHelper>().ToArray())
            quest.ActivateMiniQuest();
    }

    internal static bool IsBossKilled(GameAchievements.GameAchievementsData flags, int portal) =>
        flags.GetIntValue($"legenderyPortalState{portal + 1}") >= bossIsDead;

    static HeroProgress? Find(HeroType hero) => Progress?.heroesProgress.FirstOrDefault(it => it.hero == hero);
    static bool HaveAll(Predicate<HeroProgress> reached) => Heroes.All.All(hero => Find(hero) is { } progress && reached(progress));
    static void Unlock(AchivementsId id) => StorePlatformManager.UnlockAchievement(id);
}
