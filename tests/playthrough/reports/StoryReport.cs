using LanternsBelow;
using LanternsBelow.StorePlatfroms;

/// <summary>Reports what each zone of a story has cost the hero and given him, and the sums of it.</summary>
sealed class StoryReport(Options options)
{
    // The whole story
    readonly List<string> bosses = []; // how each was beaten
    readonly HashSet<string> chapters = [];
    readonly Dictionary<string, int> sideStories = [], deaths = []; // by zone

    // This zone
    ZoneManager? zone;
    string name = "";
    readonly HashSet<UnitEnemy> bossesMet = [];
    int frames, deathsHere, bossesBefore, earned, spent;
    bool isDead;
    string wears = "", lasting = ""; // the hero's clothes, and the effects on him

    int money, findings; // what the hero has now
    int metAt; // the frame in which he has met the last boss
    string cameWith = ""; // his health and aid kits then

    public static int SleepersBeaten => GameAchievemntsController.data.GetIntValue(SleepersNight.Beaten);

    /// <summary>Looks at the game after each frame.</summary>
    public void Watch()
    {
        if (GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (ZoneManager.instance is not { actualRoom: { } room } present || PlayerManager.instancePlayer is not { } hero) return;
        if (present != zone) Enter(present);
        frames++;
        WatchDeath(room, hero);
        foreach (var enemy in room.enemyList)
            if (enemy.monsterRole == EnemyRole.BigBoss && bossesMet.Add(enemy)) Meet(enemy, hero);
        WatchMoney(hero.inventory);
        if (frames % 60 != 0) return;
        sideStories[name] = Math.Max(sideStories.GetValueOrDefault(name), present.playStatistic.Done);
        lasting = string.Concat(hero.effectsManager.GetGlobalEffects().Select(it => $", {it.name}"));
        wears = string.Join(", ", hero.inventory.equipmentSlots.Where(it => it.slotType != InventorySlotType.Belt).Select(it => it.item?.data?.Id).OfType<string>());
    }

    void Enter(ZoneManager next)
    {
        bossesMet.Clear(); // otherwise the old zone would stay in memory
        bool isOnlyContinued = next.zoneConfig.Id == name && !isDead; // the game was left and continued
        if (!isOnlyContinued) FinishZone(next.zoneConfig.Id);
        zone = next;
    }

    void WatchDeath(Room room, UnitPlayer hero)
    {
        if (hero.isDead && !isDead)
        {
            deathsHere++;
            if (room.enemyList.Find(bossesMet.Contains) is { } victor)
                Console.WriteLine($"      FALLEN BEFORE {victor.Object.Name} after {(frames - metAt) / 60} s, having come {cameWith}");
        }
        isDead = hero.isDead;
    }

    void Meet(UnitEnemy boss, UnitPlayer hero)
    {
        metAt = frames;
        cameWith = $"with {Health(hero)} and {Medicine.Belt(hero.inventory).Sum(it => Medicine.Heals(it.item?.data) ? it.item!.count : 0)} kits";
        boss.OnDie += () => bosses.Add($"{boss.Object.Name} ({(frames - metAt) / 60} s, came {cameWith}, kept {Health(hero)})");
    }

    static string Health(UnitPlayer hero) => $"{hero.playerStatsManager.health.Value:0} of {hero.playerStatsManager.healthLimit.Value:0} health";

    void WatchMoney(Inventory inventory)
    {
        earned += Math.Max(0, inventory.money - money);
        spent += Math.Max(0, money - inventory.money);
        money = inventory.money;
        findings = inventory.investigate;
    }

    /// <summary>Reports the zone that the hero leaves, unless it is the hub. It counts as finished if he leaves it alive.</summary>
    void FinishZone(string next)
    {
        if (frames > 0 && name != ZonesManager.getSaveZone?.name)
        {
            deaths[name] = deaths.GetValueOrDefault(name) + deathsHere;
            if (!isDead && ZonesManager.IsCommonZone(name)) chapters.Add(name);
            Console.WriteLine($"      {(isDead ? "FALLEN IN" : "THROUGH")} {name}: {frames / 3600f:0} minutes, {deaths[name]} deaths there, "
                + $"bosses {string.Join(", ", bosses.Skip(bossesBefore))}; "
                + $"{money} money, {findings} findings, {earned} earned and {spent} spent, {sideStories.GetValueOrDefault(name)} side stories; wears {wears}{lasting}");
        }
        name = next;
        frames = deathsHere = earned = spent = 0;
        bossesBefore = bosses.Count;
        isDead = false;
    }

    /// <summary>Prints the last line of the story.</summary>
    public void Sum(int allFrames)
    {
        FinishZone(next: "");
        var progress = UserProfileController.profile!.globalHeroProgress!;
        int testimonies = LegenderyInfoItemDatabase.Asset.Value.data
            .Count(it => it.bossPerecnts.Length > 1 && progress.gameAchievements.GetIntValue(it.item + "Item") == 1); // those of one sleeper alone are books
        Console.WriteLine($"{options.Hero}'s story: {chapters.Count} chapters, {bosses.Count} bosses and {SleepersBeaten} sleepers beaten, "
            + $"{testimonies} testimonies, {sideStories.Values.Sum()} side stories, {StorePlatformEditor.Unlocked.Length} achievements, "
            + $"free are {string.Join(' ', Enum.GetValues<HeroType>().Where(progress.IsUnlocked))}; {allFrames / 3600f:0} minutes of play");
    }
}
