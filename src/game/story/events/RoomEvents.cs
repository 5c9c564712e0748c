namespace LanternsBelow.GamePlayEvents;

/// <summary>Does something to everybody in the room, or to a kind of them. Only the hero's room is switched on, so whoever is found is in it.</summary>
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
                if (!enemy.isDead && enemy.monsterRole == enemyRole && IsAmong((int)enemy.monsterRace, (int)enemyRace) && IsAmong((int)enemy.monsterType, (int)enemyType))
                    Apply(enemy);
        if (isUsedOnItems)
        {
            var things = Scene.All<Unit>().FindAll(it => it.type == UnitType.Item);
            Log.Message($"{things.Count} things feel it");
            foreach (var it in things) Apply(it);
        }
        if (isUsedOnPlayer && PlayerManager.instancePlayer is { } player) Apply(player);
    }

    /// <summary>Tells whether a unit's bits are all among the wanted ones; 1 stands for any.</summary>
    static bool IsAmong(int bits, int wanted) => wanted == 1 || (bits & ~wanted) == 0;

    void Apply(Unit unit) => unit.SetEffects(effects, unit.Position);
}

/// <summary>Takes the hero to Lost Property, wherever he is.</summary>
public sealed class OpenStorageEvent : GamePlayEvent
{
    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.Storage);
}

/// <summary>Saves the zone, so that it can be resumed from here; a hero who sat down by a light is told so in words.</summary>
public sealed class SaveZoneProgressEvent : GamePlayEvent
{
    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        GamePlayStateManager.Keep();
        SaveWatch.Tell(isAskedFor: true);
    }
}

/// <summary>Lets enemies come, at once or one after the other.</summary>
public sealed class SpawnEnemiesEvent : GamePlayEvent
{
    public sealed record EnemySpawnPoint(Vector2 position, Template? enemy);

    readonly record struct SpawnEnemyProps(Room Room, Vector2 Position, Template Enemy);

    public int amountCommonSpawnEnemies;
    public float delaySpawnTime;
    public List<Template> commonEnemies = [];

    /// <summary>Places beside the sender. Those without an enemy of their own are for the common ones.</summary>
    public List<EnemySpawnPoint> enemies = [];

    Stack<SpawnEnemyProps> stackSpawnEnemy = [];
    double tempTimer;

    public override void Run(object? sender)
    {
        if (RoomOf(sender) is not { } room) return;
        var anchor = PlaceOf(sender);
        stackSpawnEnemy = [];
        foreach (var (position, enemy) in enemies)
            if (enemy != null) stackSpawnEnemy.Push(new(room, anchor + position, enemy));
        if (commonEnemies.Count > 0 && amountCommonSpawnEnemies > 0 && enemies.Count == 0) Log.Error($"Error on spawn point name: {Id}");
        else if (commonEnemies.Count > 0)
            for (int i = 0; i < amountCommonSpawnEnemies; i++)
            {
                var enemy = commonEnemies[Rng.Int(0, commonEnemies.Count)];
                stackSpawnEnemy.Push(new(room, anchor + enemies[Rng.Int(0, enemies.Count)].position, enemy));
            }
        HardStopSpawn();
        tempTimer = 0;
        GlobalTime.onUpdate += Spawn;
        SceneLoader.OnStartChangeScene += HardStopSpawn;
    }

    public void HardStopSpawn()
    {
        GlobalTime.onUpdate -= Spawn;
        SceneLoader.OnStartChangeScene -= HardStopSpawn;
    }

    void Spawn()
    {
        if (delaySpawnTime > 0 && Time.Now <= tempTimer) return;
        tempTimer = Time.Now + delaySpawnTime;
        for (int made = 0; stackSpawnEnemy.Count > 0 && (made == 0 || delaySpawnTime == 0 && made < stackSpawnEnemy.Count); made++)
        {
            var (room, position, enemy) = stackSpawnEnemy.Pop();
            if (room.Exists()) room.AddEnemy(enemy, position);
        }
        if (stackSpawnEnemy.Count == 0) HardStopSpawn();
    }
}

/// <summary>Drops money and things.</summary>
public sealed class ItemsDropEvent : GamePlayEvent
{
    public int money, intelligence;
    public ItemData?[] items = [];

    /// <summary>Whether only what is still to be unlocked is dropped; or, when one is drawn, only what is not.</summary>
    public bool isDropLockedItem;
    public bool isRandomOneItem;

    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        if (RoomOf(sender) is not { } room) return;
        List<SceneObject> dropped = [.. Chosen().Select(it => ChestItemUtility.MakeItem(it.Id))];
        if (money > 0) dropped.Add(ChestItemUtility.MakeMoney(money));
        if (intelligence > 0) dropped.Add(ChestItemUtility.MakeIntelligence(intelligence));
        ItemDroperHelper.DropItem(dropped, room, PlaceOf(sender));
    }

    IEnumerable<ItemData> Chosen()
    {
        if (isRandomOneItem)
        {
            ItemData?[] candidates = [.. items.Where(it => !isDropLockedItem || it is not { isLocked: true })];
            if (candidates.Length > 0 && candidates[Rng.Int(0, candidates.Length)] is { } one) yield return one;
            yield break;
        }
        foreach (var item in items)
            if (item == null) Log.Error($"Slot on {Id}is empty");
            else if (!isDropLockedItem || item.isLocked) yield return item;
    }
}

/// <summary>Lets other monsters come from now on.</summary>
public sealed class ChangeEnemiesEvent : GamePlayEvent
{
    public ZoneMonstersList enemies = null!;

    public override void Run(object? sender)
    {
        ZoneGeneration.ZoneGenerator.Instance!.possibleEnemies = enemies;
        foreach (var it in enemies.zonePossibleMonsters) it.Foresee();
    }
}

public sealed class KillAllenemyInRoomEvent : GamePlayEvent
{
    public override void Run(object? sender)
    {
        foreach (var enemy in Scene.All<UnitEnemy>()) enemy.Die();
    }
}

/// <summary>Switches all copies of things on or off, by their templates or by their keys.</summary>
public sealed class SeterStatusCloneObjectEvent : GamePlayEvent
{
    public sealed record StatusIdObject(string id);

    public Template?[] sourceTemplates = [];
    public bool isActivate;
    public StatusIdObject?[] outRefTemplates = [];

    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        var status = ZoneManager.instance!.objectsStatus;
        foreach (var it in sourceTemplates)
            if (it?.Prototype.Get<ICloneSceneObject>() is { } copy) status.SetStatus(copy.getTemplateHash, isActivate);
        foreach (var it in outRefTemplates)
            if (it is { id: not "" }) status.SetStatus(it.id, isActivate);
    }
}
