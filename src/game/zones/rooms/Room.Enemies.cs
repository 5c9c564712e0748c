namespace LanternsBelow;

/// <summary>Brings the enemies of the room when the hero comes, knows which of them are left, and lets scenes call them.</summary>
public sealed partial class Room
{
    const float LingerSeconds = 0.4f, BossLingerSeconds = 0.9f; // how long the end of a fight is seen in slow motion
    const float TruceSeconds = 1.5f; // how long nothing hurts the hero after the death of a boss
    const float DoorwayDepth = 1.5f; // tiles

    /// <summary>The enemies that have to die before the room is complete. A dead one is removed, but if others come out of it, only after them.</summary>
    public readonly List<UnitEnemy> enemyList = [];
    double wonAt = double.NegativeInfinity; // when the last boss died here

    public bool isLiveMonsters => isAliveMonsterInSaveData || enemyList.Exists(it => !it.isDead || it.hasSuccessor);
    public bool isComplete => !isLiveMonsters;

    // What the map tells: who is here, or, before the first visit, who will be
    public bool isEnemies => isVisited ? isLiveMonsters : conf.IsEnemies;
    public bool isBoss => isVisited ? enemyList.Exists(it => IsBoss(it.monsterRole)) : conf.IsBoss;

    /// <summary>Whether a boss has just died here. For a moment no shot, trap or poison that is left hurts the hero, and takes the victory from him.</summary>
    public bool isJustWon => Time.Now < wonAt + TruceSeconds;

    /// <summary>Whether the fight here is large enough for music of its own.</summary>
    bool IsWorthMusic => conf.EnemyCount >= SoundManager.minMonstersConfig || conf.IsBoss;

    public static bool IsBoss(EnemyRole role) => role is EnemyRole.MiniBoss or EnemyRole.BigBoss;
    public static bool IsEnemy(EnemyRole role) => role == EnemyRole.Common || IsBoss(role);

    /// <summary>Prepares the room for the hero, who has come in. Enemies appear the first time, and again if some were alive when the zone was saved.</summary>
    public void PrepareForPlayer()
    {
        ZoneManager.instance?.AdjustNavMaps();
        if (!isVisited) LayAidKitBeforeFinalRoom();
        if (isVisited && !isAliveMonsterInSaveData) return;
        isAliveMonsterInSaveData = false;
        SpawnMonsters();
        CheckNonSpawnedMonsters();
        SecondWave.Expect(this);
    }

    /// <summary>Lays an aid kit before the door to the final room, if this room has it.</summary>
    void LayAidKitBeforeFinalRoom()
    {
        if (allDoors.Find(it => it.connectedDoor?.props.room.roomType == RoomType.Final) is { } doorToFinalRoom)
            ItemDroperHelper.DropItem(DataBaseManager.GetItem("AidKit_Medium")!, this, doorToFinalRoom.GetPlayerPosition());
    }

    void SpawnMonsters()
    {
        foreach (var point in enemiesContainer.AllBelow<MonsterSpawnPoint>()) point.Spawn(this);
    }

    /// <summary>Registers the enemies that stood here before the hero came.</summary>
    void CheckNonSpawnedMonsters()
    {
        foreach (var enemy in enemiesContainer.AllBelow<UnitEnemy>())
            if (!enemy.isDead) AddEnemy(enemy);
    }

    /// <summary>Registers an enemy: from now on the room is not complete without its death.</summary>
    public void AddEnemy(UnitEnemy? enemy)
    {
        if (enemy == null || !IsEnemy(enemy.monsterRole) || enemyList.Contains(enemy)) return;
        enemyList.Add(enemy);
        CheckComplete();
    }

    public UnitEnemy AddEnemy(Template template, Vector2 at)
    {
        var enemy = template.Instantiate<UnitEnemy>(at, parent: enemiesContainer);
        AddEnemy(enemy);
        return enemy;
    }

    /// <summary>Adds a random enemy of the zone.</summary>
    /// <param name="point">decides of which type it is: one of the templates of MonsterSpawnPoint</param>
    public void AddRandomEnemy(Template point, Vector2 at) => point.Instantiate<MonsterSpawnPoint>(at, parent: enemiesContainer).Spawn(this);

    public void RemoveEnemy(UnitEnemy enemy)
    {
        if (!enemyList.Remove(enemy)) return;
        if (IsBoss(enemy.monsterRole))
        {
            wonAt = Time.Now;
            GamePlayStateManager.SaveSoon(afterFight: true);
        }
        CheckComplete();
    }

    /// <summary>Makes enemies stop and turn to a place for a while, as when a bell rings, or go and line up there.</summary>
    /// <param name="isCalled">tells whom it concerns; enemies that cannot be hit now never obey</param>
    /// <param name="apart">the way from each to the next in the line; null if they only turn</param>
    public void CallEnemies(Predicate<UnitEnemy> isCalled, float seconds, Vector2 place, Vector2? apart = null)
    {
        int number = 0;
        foreach (var enemy in enemyList.ToArray())
        {
            bool canObey = !enemy.isDead && enemy.currentState != null && enemy.damageReciever.Enabled;
            if (!canObey || !isCalled(enemy)) continue;
            number++;
            Vector2? placeInLine = apart is { } step ? place + number * step : null;
            Distracted.Of(enemy).TurnTo(place, placeInLine, seconds);
        }
    }

    /// <summary>Shows the end of a fight with music in slow motion, and that of a fight with a boss for longer.</summary>
    public void ShowEndSlowly()
    {
        bool areMoreComing = Get<SecondWave>() is { isBlocked: true };
        if (IsWorthMusic && !areMoreComing) StartRoutine(ShowSlowly(isBoss ? BossLingerSeconds : LingerSeconds));
    }

    IEnumerator<Wait> ShowSlowly(float seconds)
    {
        var slowness = Get<SlowTime>() ?? Object.Add<SlowTime>();
        slowness.Activate();
        yield return Wait.RealSeconds(seconds);
        slowness.Stop();
    }

    /// <summary>
    /// Puts enemies and the hero back into the room if they were pushed through a wall: an enemy out there would keep the doors locked. A hero who only stands
    /// in a doorway stays there.
    /// </summary>
    public void BringBackTheLost()
    {
        var floor = NavMapManager.Instance!.roomBoundsOnly;
        foreach (var enemy in enemyList)
            if (!enemy.isDead && !enemy.isElsewhere && !IsPointWithinRoom(enemy.Position)) enemy.Position = floor.Pull(enemy.Position);
        if (PlayerManager.instancePlayer is not { isDead: false } hero || !GamePlayStateManager.IsHeroFree) return;
        var nearestFloor = floor.Pull(hero.Position);
        if (Vector2.Distance(nearestFloor, hero.Position) > DoorwayDepth) hero.Position = nearestFloor;
    }
}
