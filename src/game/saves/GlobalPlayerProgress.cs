namespace LanternsBelow;

/// <summary>The progress over all stories.</summary>
public sealed class GlobalPlayerProgress
{
    public HeroProgress[] heroesProgress = [];
    public GameAchievements.GameAchievementsData gameAchievements = new();
    public InventoryData storage = new(); // the storage "Lost Property", which all heroes share

    public long timePlayed; // seconds of game time
    public int spentMoney, spentInfo; // dollars and findings
    public int chocolateEating; // pieces
    [UnusedButFixed] public bool isShowedIntro;

    /// <summary>When the time played was added up last. A reset makes new progress in the middle of a session, so it begins now.</summary>
    double lastSaveTime = Time.Now;

    public static GlobalPlayerProgress GetDefaultData()
    {
        GlobalPlayerProgress progress = new() { storage = GetDefaultStorage() };
        progress.AddMissingHeroes();
        return progress;
    }

    public static InventoryData GetDefaultStorage()
    {
        (string Id, int Amount)[] items =
        [
            ("AidKit_Big", 1), ("AidKit_Medium", 1), ("AidKit_Small", 1), ("Ankh", 1), ("Azatoths Eye", 1), ("Essencial Salts", 1), ("Golden Bug", 1),
            ("Ibn-Ghazi`s liquid", 1), ("Noden's Conch", 1), ("U.S. Army identification tags", 1), ("Grenade", 5), ("MineFire", 5), ("Molotov", 5), ("TNT", 5),
        ];
        return new() { items = [.. items.Select((it, i) => new ItemInventoryData { index = i, itemId = it.Id, amount = it.Amount, isOpen = true })] };
    }

    /// <summary>Adds what a save of an older version of the game lacks.</summary>
    public void BringUpToDate()
    {
        ResolveBossPortalsGAchivments();
        AddMissingHeroes();
    }

    void AddMissingHeroes() => heroesProgress =
    [
        .. heroesProgress,
        .. from hero in HeroPropertyManager.heroesConfig?.heroes ?? []
           where !Array.Exists(heroesProgress, it => it.hero == hero.heroType)
           select new HeroProgress { hero = hero.heroType, isUnlock = !hero.isLock },
    ];

    public HeroProgress? GetHeroesProgress(HeroType hero)
    {
        if (Array.Find(heroesProgress, it => it.hero == hero) is { } found) return found;
        Log.Error($"Not found hero type: {hero}");
        return null;
    }

    public bool IsUnlocked(HeroType hero) => Array.Exists(heroesProgress, it => it.hero == hero && it.isUnlock);

    public void Unlock(HeroType hero)
    {
        foreach (var it in heroesProgress) it.isUnlock |= it.hero == hero;
    }

    public void UnlockAll()
    {
        foreach (var it in heroesProgress) it.isUnlock = true;
    }

    public void ResolveTimerPlayed()
    {
        timePlayed += (long)(Time.Now - lastSaveTime);
        lastSaveTime = Time.Now;
    }

    /// <summary>
    /// Adds flags to older saves, which have only the state of the portal to each of four sleeping gods. If that says that the god is beaten, the flags of his
    /// death and of the book about him are set too.
    /// </summary>
    public void ResolveBossPortalsGAchivments()
    {
        (string Portal, string Boss, string Item)[] rows =
        [
            ("legenderyPortalState1", "BOSS_DIE_Dagon", "Blessings of DagonItem"),
            ("legenderyPortalState2", "BOSS_DIE_Cthulhu", "Revelations of CthulhuItem"),
            ("legenderyPortalState3", "BOSS_DIE_Nyarlothotep", "Book of IodItem"),
            ("legenderyPortalState4", "BOSS_DIE_Shubnigurat", "The Arcana of OsvaldrineItem"),
        ];
        foreach (var (portal, boss, item) in rows)
        {
            if (gameAchievements.GetIntValue(portal) < StorePlatfroms.StoreAchivementResolver.bossIsDead) continue;
            gameAchievements.SetIntValue(boss, 1);
            gameAchievements.SetIntValue(item, 1);
        }
    }
}
