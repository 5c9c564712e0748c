namespace LanternsBelow;

/// <summary>What a night changes in its arena: which enemies come and go, and what helps the hero.</summary>
public abstract partial class SleepersNight
{
    const float MindRelief = 10; // mind that the hero gets back with each step towards his victory

    List<BossEnemySpawner> bossSpawners = [];
    bool isSpawning; // whether enemies come one after another; also while the hero is dead, when they only wait

    protected static Room Room => ZoneManager.instance!.actualRoom!;

    protected void StartSpawnEnemy()
    {
        isSpawning = true;
        foreach (var it in bossSpawners) it.StartSpawn(this);
    }

    protected void StopSpawnEnemy()
    {
        isSpawning = false;
        foreach (var it in bossSpawners) it.StopSpawn();
    }

    /// <param name="sight">tiles from which the enemy sees the hero</param>
    protected static void Summon(Template kind, Vector2 at, float sight = 20) => Room.AddEnemy(kind, at).unitStatsManager.sightOverrideFromSpawner = sight;

    /// <summary>Kills all enemies, also those that are just appearing and cannot be seen yet.</summary>
    protected static void KillAllEnemyInRoom()
    {
        foreach (var it in Room.enemyList.ToArray()) it.Die();
    }

    /// <summary>Makes all dead bodies fade, or they would cover the floor.</summary>
    protected static void ClearFloor()
    {
        foreach (var it in Scene.All<UnitEnemy>())
            if (it.isDead && it.Get<FadesAway>() == null) it.Object.Add<FadesAway>();
    }

    protected static void RestoreMind() => PlayerManager.instancePlayer?.playerStatsManager.AddStatValue(UnitStat.Mind, MindRelief);

    /// <param name="at">the place in the arena, from its lower left corner</param>
    protected void Lay(string item, Vector2 at) => Room.Lay(ChestItemUtility.MakeItem(item), Position + at);
}
