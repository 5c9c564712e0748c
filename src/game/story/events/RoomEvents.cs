namespace LanternsBelow.GamePlayEvents;

/// <summary>Applies effects to units in the room. Only the hero's room is switched on, so all units that are found are in it.</summary>
public sealed class RoomEffectEvent : GamePlayEvent
{
    public EffectContainer[] effects = [];
    public bool isUsedOnEnemies, isUsedOnItems, isUsedOnPlayer;
    public EnemyType enemyType = EnemyType.AnyType;
    public EnemyRace enemyRace = EnemyRace.AnyRace;
    public EnemyRole enemyRole;

    public override void Run(object? sender)
    {
        if (isUsedOnEnemies)
            foreach (var enemy in Scene.All<UnitEnemy>())
                if (!enemy.isDead && IsWanted(enemy)) Apply(enemy);
        if (isUsedOnItems)
        {
            var things = Scene.All<Unit>().FindAll(it => it.type == UnitType.Item);
            Log.Message($"{things.Count} things feel it");
            foreach (var it in things) Apply(it);
        }
        if (isUsedOnPlayer && PlayerManager.instancePlayer is { } player) Apply(player);
    }

    bool IsWanted(UnitEnemy it) =>
        it.monsterRole == enemyRole && IsAmong((int)it.monsterRace, (int)enemyRace) && IsAmong((int)it.monsterType, (int)enemyType);

    /// <summary>Tells whether a unit has only types, or only races, that are wanted. Both enums are flags, and in both 1 stands for any.</summary>
    static bool IsAmong(int flags, int wanted) => wanted == 1 || (flags & ~wanted) == 0;

    /// <summary>The effects start at the hero's place, so that they push units away from him.</summary>
    void Apply(Unit unit) => unit.SetEffects(effects, unit, PlayerManager.instancePlayer?.Position);
}

/// <summary>Opens the storage of the hub.</summary>
public sealed class OpenStorageEvent : GamePlayEvent
{
    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.Storage);
}

/// <summary>Saves the zone, so that it can be resumed from here, and tells the player so.</summary>
public sealed class SaveZoneProgressEvent : GamePlayEvent
{
    public override bool IsLasting => true;

    public override void Run(object? sender)
    {
        SaveWatch.IsAskedFor = true;
        GamePlayStateManager.SaveSoon();
    }
}

/// <summary>Changes the list from which later enemies are chosen.</summary>
public sealed class ChangeEnemiesEvent : GamePlayEvent
{
    public ZoneMonstersList enemies = null!;

    public override void Run(object? sender)
    {
        ZoneGeneration.ZoneGenerator.Instance!.possibleEnemies = enemies;
        foreach (var it in enemies.zonePossibleMonsters) it.Preload();
    }
}

/// <summary>Kills all enemies in the room.</summary>
public sealed class KillAllenemyInRoomEvent : GamePlayEvent
{
    public override void Run(object? sender)
    {
        foreach (var enemy in Scene.All<UnitEnemy>()) enemy.Die();
    }
}
