using System.Runtime.InteropServices;

namespace LanternsBelow;

/// <summary>Who fights in the room, and what happens when nobody does any more.</summary>
public sealed partial class Room
{
    /// <summary>From one to the next: at least so many tiles, or as much of how wide and how high they are seen; and how hard they push for it, in a fight or in peace.</summary>
    const float ElbowRoom = 1.25f, Broad = 1.6f, Tall = 0.9f, Elbows = 20, Manners = 5;

    const float HeroHalf = 0.35f;

    const float LingerSeconds = 0.4f, LastLook = 0.9f, TurnLasts = 0.2f;

    /// <summary>The registered enemies. The dying leave at once.</summary>
    public readonly List<UnitEnemy> enemyList = [];

    readonly List<(Body Body, Vector2 Place, Vector2 Half, float Push)> crowd = [];
    SecondWave? wave;
    UnitEnemy? striker, next;
    double nextBlow;

    public bool isLiveMonsters => isAliveMonsterInSaveData || wave is { isComing: true } || enemyList.Exists(it => !it.isDead || it.isLeavingSomebody);
    public bool isComplete => !isLiveMonsters;
    public bool isEnemies => isVisited ? isLiveMonsters : conf.IsEnemies;
    public bool isBoss => isVisited ? enemyList.Exists(it => it.monsterRole is EnemyRole.MiniBoss or EnemyRole.BigBoss) : conf.IsBoss;
    public bool isBlockedDoorInRoom => Object.AllBelow<IBlockerDoor>().Exists(it => it.isBlocked);

    bool IsWorthMusic => conf.EnemyCount >= SoundManager.minMonstersConfig || conf.IsBoss;

    /// <summary>In some zones one strikes after the other; the first who had to wait is next, unless he lets it pass. Masters wait for nobody.</summary>
    public bool AskForTurn(UnitEnemy enemy)
    {
        if (enemy.monsterRole != EnemyRole.Common) return true;
        if (Time.Now >= nextBlow) return next == null || next == enemy || Time.Now > nextBlow + TurnLasts;
        if (enemy != striker) next ??= enemy;
        return false;
    }

    public void TakeTurn(UnitEnemy enemy) => (striker, next, nextBlow) = (enemy, null, Time.Now + (ZoneManager.instance?.zoneConfig.blowsApart ?? 0));

    public static bool IsEnemy(EnemyRole role) => role is EnemyRole.Common or EnemyRole.MiniBoss or EnemyRole.BigBoss;

    /// <summary>From now on the room is not complete without its death.</summary>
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

    /// <summary>Whoever lives in this zone and fits.</summary>
    /// <param name="who">one of the points of MonsterSpawnPoint</param>
    public void AddTenant(Template who, Vector2 at) => who.Instantiate<MonsterSpawnPoint>(at, parent: enemiesContainer).Spawn(this);

    public void RemoveEnemy(UnitEnemy enemy)
    {
        if (enemyList.Remove(enemy)) CheckComplete();
    }

    /// <summary>The end of a fight worth its music is seen more slowly, and that of a master longer.</summary>
    public void Linger()
    {
        if (IsWorthMusic && wave is not { isComing: true }) StartRoutine(ShowSlowly(isBoss ? LastLook : LingerSeconds));
    }

    IEnumerator<Wait> ShowSlowly(float seconds)
    {
        var slowness = Get<SlowTime>() ?? Object.Add<SlowTime>();
        slowness.Activate();
        yield return Wait.RealSeconds(seconds);
        slowness.Stop();
    }

    /// <summary>They make room for each other, and for the eye, so that a crowd is seen as so many people, and not as a heap. Masters give way to nobody.</summary>
    protected override void PhysicsStep()
    {
        crowd.Clear(); // PERF: there are many pairs, so each place is asked for once
        foreach (var enemy in enemyList)
            if (enemy.body.Living() is { IsKinematic: false } body)
            {
                var seen = enemy.damageReciever is BoxCollider it ? it.Size * new Vector2(Broad, Tall) : default;
                crowd.Add((body, body.Position, Vector2.Max(new(ElbowRoom), seen) / 2,
                    enemy.monsterRole == EnemyRole.BigBoss ? 0 : body.Mass * (enemy.currentState is Heeding || !enemy.IsPlayerSeen() ? Manners : Elbows)));
            }
        var all = CollectionsMarshal.AsSpan(crowd);
        for (int i = 1; i < all.Length; i++)
            for (int k = 0; k < i; k++)
            {
                var (apart, reach) = (all[i].Place - all[k].Place, all[i].Half + all[k].Half);
                if (!Vector2.LessThanAll(Vector2.Abs(apart), reach)) continue; // most are
                var way = apart / reach;
                float distance = way.Length();
                if (distance >= 1) continue;
                if (MathF.Abs(way.X) < MathF.Abs(way.Y)) way.X = way.X < 0 ? -MathF.Abs(way.Y) : MathF.Abs(way.Y); // one above the other: they are taller than broad
                var push = distance > 0 ? way.Normalized() * (1 - distance) : Vector2.UnitX;
                all[i].Body.AddForce(push * all[i].Push);
                all[k].Body.AddForce(-push * all[k].Push);
            }
        if (crowd.Count > 1 && PlayerManager.instancePlayer is { isDead: false } hero) ClearTheView(hero.Position);
    }

    /// <summary>Of several, nobody stands before the hero for long: who would cover him goes to one side.</summary>
    void ClearTheView(Vector2 hero)
    {
        foreach (var (body, place, half, push) in crowd)
        {
            var way = place - hero;
            float side = half.X + HeroHalf;
            if (push < Elbows || way.Y > 0 || way.Y < -half.Y * 2 / Tall || MathF.Abs(way.X) >= side) continue;
            float aside = Math.Min(1, 3 * (1 - MathF.Abs(way.X) / side));
            body.AddForce(new(way.X < 0 ? -push * aside : push * aside, 0));
        }
    }

    /// <summary>The hero has come in. The first time, the monsters come too.</summary>
    public void PrepareForPlayer()
    {
        ZoneManager.instance?.AdjustNavMaps();
        if (!isVisited) LayRations();
        if (isVisited && !isAliveMonsterInSaveData) return;
        isAliveMonsterInSaveData = false;
        foreach (var point in enemiesContainer.AllBelow<MonsterSpawnPoint>()) point.Spawn(this);
        foreach (var enemy in enemiesContainer.AllBelow<UnitEnemy>())
            if (!enemy.isDead) AddEnemy(enemy);
        wave = SecondWave.Expect(this);
    }

    /// <summary>Somebody has thought of whoever is about to go into the last room.</summary>
    void LayRations()
    {
        if (allDoors.Find(it => it.connectedDoor?.props.room.roomType == RoomType.Final) is { } way)
            ItemDroperHelper.DropItem(DataBaseManager.GetItem("AidKit_Medium")!, this, way.GetPlayerPosition());
    }

    /// <summary>Locks the doors while somebody fights or something blocks them; opens them, and the way out of the zone, when all is quiet.</summary>
    public void CheckComplete()
    {
        var zone = ZoneManager.instance;
        if (isLiveMonsters || isBlockedDoorInRoom)
        {
            foreach (var door in allDoors) door.SpellLock();
            if (IsWorthMusic) zone?.StartBattleMusic();
            return;
        }
        RemoveDoorLockingSpell();
        zone?.StopBattleMusic();
        if (roomType == RoomType.Final && !conf.dontShowPortal)
        {
            if (exitInstance == null) Log.Error("Уровень не может быть завершён, т.к. не был назначен шаблон выхода");
            exitInstance?.Object.Active = true;
            exitInstance?.OpenWithBlockCheck();
        }
        zone?.CallRoomComplete();
    }

    /// <summary>
    /// Something calls them: a bell, a gong, manners. They stop and turn to it; or they go there and stand, each a step further along. Who cannot be
    /// hit does not hear it either.
    /// </summary>
    /// <param name="apart">how far each stands from the one before, for those who go there</param>
    public void Heed(Predicate<UnitEnemy> who, float seconds, Vector2 place, Vector2? apart = null)
    {
        int first = 0;
        foreach (var enemy in enemyList.ToArray())
            if (!enemy.isDead && enemy.damageReciever.Enabled && who(enemy))
                ((Heeding?)enemy.states.Find(it => it is Heeding) ?? new Heeding(enemy)).Call(place, apart is { } step ? place + ++first * step : null, seconds);
    }

    /// <summary>Whoever was blown through a wall stands on the floor again. Nobody could reach him there, and the doors would stay locked.</summary>
    public void BringBackTheLost()
    {
        var floor = NavMapManager.Instance!.roomBoundsOnly;
        foreach (var enemy in enemyList)
            if (!enemy.isDead && !enemy.isElsewhere && !IsPointWithinRoom(enemy.Position)) enemy.Position = floor.Pull(enemy.Position);
    }

    /// <summary>The door behind the hero stands open again; the others wait to be used.</summary>
    public void RemoveDoorLockingSpell()
    {
        foreach (var door in allDoors)
            if (door == enteredFrom) door.Open();
            else door.RemoveLockingSpell();
    }
}
