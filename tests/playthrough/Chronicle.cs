using LanternsBelow;
using LanternsBelow.StorePlatfroms;

/// <summary>Reports what each zone of a story has cost the hero and given him, and the sums of it.</summary>
sealed class Chronicle(Plan plan)
{
    readonly HashSet<UnitEnemy> met = [];
    readonly List<string> masters = [], chapters = [];
    readonly Dictionary<string, int> sideStories = [], deaths = [];
    ZoneManager? zone;
    string name = "", wears = "", lasting = "", cameWith = "";
    int frames, metAt; // frames in this zone, and when the hero met the last master
    int died, mastersBefore, money, findings, earned, spent;
    bool isDead;

    public static int SleepersBeaten => GameAchievemntsController.data.GetIntValue(SleepersNight.Beaten);

    static string Health(UnitPlayer hero) => $"{hero.playerStatsManager.health.Value:0} of {hero.playerStatsManager.healthLimit.Value:0} health";

    /// <summary>Looks at the game after each frame.</summary>
    public void Watch()
    {
        if (ZoneManager.instance is not { actualRoom: { } room } present || PlayerManager.instancePlayer is not { } hero || GamePlayStateManager.Inst is not { isInitialize: true })
            return;
        if (present != zone) met.Clear(); // otherwise the old zone would stay in memory
        if (present != zone && present.zoneConfig.Id == name && !isDead) zone = present; // the same zone again: the game was only left and continued
        if (present != zone) FinishZone(present);
        frames++;
        if (hero.isDead && !isDead)
        {
            died++;
            if (room.enemyList.Find(met.Contains) is { } victor)
                Console.WriteLine($"      FALLEN BEFORE {victor.Object.Name} after {(frames - metAt) / 60} s, having come {cameWith}");
        }
        isDead = hero.isDead;
        foreach (var enemy in room.enemyList)
        {
            if (enemy.monsterRole != EnemyRole.BigBoss || met.Contains(enemy)) continue;
            met.Add(enemy);
            metAt = frames;
            cameWith = $"with {Health(hero)} and {Pockets.Belt(hero.inventory).Sum(it => Pockets.Heals(it.item?.data) ? it.item!.count : 0)} kits";
            enemy.OnDie += () => masters.Add($"{enemy.Object.Name} ({(frames - metAt) / 60} s, came {cameWith}, kept {Health(hero)})");
        }
        earned += Math.Max(0, hero.inventory.money - money);
        spent += Math.Max(0, money - hero.inventory.money);
        money = hero.inventory.money;
        findings = hero.inventory.investigate;
        if (frames % 60 != 0) return;
        sideStories[name] = Math.Max(sideStories.GetValueOrDefault(name), present.playStatistic.Done);
        lasting = string.Concat(hero.effectsManager.GetGlobalEffects().Select(it => $", {it.name}"));
        wears = string.Join(", ", hero.inventory.equipmentSlots.Where(it => it.slotType != InventorySlotType.Belt).Select(it => it.item?.data?.Id).OfType<string>());
    }

    public void Sum(int allFrames)
    {
        FinishZone(next: null);
        var flags = UserProfileController.profile!.globalHeroProgress!.gameAchievements;
        int testimonies = LegenderyInfoItemDatabase.Asset.Value.data.Count(it => it.bossPerecnts.Length > 1 && flags.GetIntValue(it.item + "Item") == 1);
        var free = Enum.GetValues<HeroType>().Where(UserProfileController.profile!.globalHeroProgress!.IsUnlocked);
        Console.WriteLine($"{plan.Hero}'s story: {chapters.Distinct().Count()} chapters, {masters.Count} bosses and {SleepersBeaten} sleepers beaten, "
            + $"{testimonies} testimonies, {sideStories.Values.Sum()} side stories, {StorePlatformEditor.Unlocked.Length} achievements, "
            + $"free are {string.Join(' ', free)}; {allFrames / 3600f:0} minutes of play");
    }

    /// <summary>Reports the zone that the hero leaves. It counts as finished if he leaves it alive.</summary>
    void FinishZone(ZoneManager? next)
    {
        if (frames > 0 && name != ZonesManager.getSaveZone?.name)
        {
            deaths[name] = deaths.GetValueOrDefault(name) + died;
            if (!isDead && ZonesManager.IsCommonZone(name)) chapters.Add(name);
            Console.WriteLine($"      {(isDead ? "FALLEN IN" : "THROUGH")} {name}: {frames / 3600f:0} minutes, {deaths[name]} deaths there, "
                + $"bosses {string.Join(", ", masters.Skip(mastersBefore))}; "
                + $"{money} money, {findings} findings, {earned} earned and {spent} spent, {sideStories.GetValueOrDefault(name)} side stories; wears {wears}{lasting}");
        }
        zone = next;
        name = next?.zoneConfig.Id ?? "";
        frames = 0;
        died = 0;
        mastersBefore = masters.Count;
        isDead = false;
        earned = 0;
        spent = 0;
    }
}
